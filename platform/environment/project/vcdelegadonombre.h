#pragma once
#include "campotecleado.h"
#include <QStyledItemDelegate>

// Delegate for names that are edited in their row. Leaves the editor open if the user switches to another program.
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
