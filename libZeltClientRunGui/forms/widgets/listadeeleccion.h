#pragma once
#include <QAbstractItemView>

// A list without a choice has none until the user makes it: Qt would take the first row when the focus comes.
template <typename Vista> class VListaDeEleccion : public Vista
{
public:
    using Vista::Vista;

protected:
    void focusInEvent(QFocusEvent *pEvento) override
    {
        if (!Vista::currentIndex().isValid())
            Vista::setCurrentIndex(QModelIndex());
        Vista::focusInEvent(pEvento);
    }
};
