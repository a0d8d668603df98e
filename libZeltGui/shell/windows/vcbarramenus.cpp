/*
 * Filters the events of a menu bar: double clicks are swallowed, shortcuts run under a
 * VSordinaDeFoco, and the rest go straight to QMenuBar.
 */
#include "vcbarramenus.h"
#include "campotecleado.h"

bool VCBarraMenus::event(QEvent *pEvento)
{
    if (pEvento->type() == QEvent::MouseButtonDblClick)
        return true;
    if (pEvento->type() != QEvent::Shortcut)
        return QMenuBar::event(pEvento);
    // It needs a name: an unnamed temporary would be destroyed before QMenuBar::event() runs.
    const VSordinaDeFoco sordina;
    return QMenuBar::event(pEvento);
}
