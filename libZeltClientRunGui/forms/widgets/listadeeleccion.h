#pragma once
#include <QAbstractItemView>

// A list in which no row is selected until the user selects one. Qt would select the first
// row when the list gets the focus.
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
