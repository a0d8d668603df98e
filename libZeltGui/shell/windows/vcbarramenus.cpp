#include "vcbarramenus.h"
#include <QApplication>
#include <QFocusEvent>

namespace {
struct VCSordinaDeFoco : QObject
{
    bool eventFilter(QObject *, QEvent *pEvento) override
    {
        return pEvento->type() == QEvent::FocusOut && static_cast<QFocusEvent *>(pEvento)->reason() == Qt::PopupFocusReason;
    }
};
}

bool VCBarraMenus::event(QEvent *pEvento)
{
    if (pEvento->type() == QEvent::MouseButtonDblClick)
        return true;
    if (pEvento->type() != QEvent::Shortcut)
        return QMenuBar::event(pEvento);
    VCSordinaDeFoco sordina;
    qApp->installEventFilter(&sordina);
    return QMenuBar::event(pEvento);
}
