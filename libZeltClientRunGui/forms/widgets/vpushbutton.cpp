#include "vpushbutton.h"
#include "boxes/registry/vcmapestibador.h"
#include "controls/vcpvcontrol.h"

void VPushButton::setMenu(QString szIdRefMenu)
{
    VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, szIdRefMenu);
    for (QWidget *p = parentWidget(); p && pMenu; p = p->parentWidget()) {
        if (auto *pControl = qobject_cast<VCPVControl *>(p)) {
            QPushButton::setMenu(pControl->CreateMenu(pMenu));
            return;
        }
    }
}
