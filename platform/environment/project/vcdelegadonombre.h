#pragma once
#include "campotecleado.h"
#include <QStyledItemDelegate>

// For names that are changed in their row. Whoever looks something up in another program comes back to what he was typing.
class VCDelegadoNombre : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;

    bool eventFilter(QObject *pEditor, QEvent *pEvento) override
    {
        const bool bVuelve = pEvento->type() == QEvent::FocusOut && SaleAOtroPrograma(pEvento);
        return !bVuelve && QStyledItemDelegate::eventFilter(pEditor, pEvento);
    }
};
