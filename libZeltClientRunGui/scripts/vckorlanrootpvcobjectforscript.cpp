#include "vckorlanrootpvcobjectforscript.h"
#include "controls/vcpvcontrol.h"

using RaizDeVista = VCKorlanRootPVCObjectForScript;

VCPVControl *RaizDeVista::Control() const { return qobject_cast<VCPVControl *>(dataView()); }
int RaizDeVista::viewType() const { return Control() ? Control()->viewType() : -1; }

void RaizDeVista::accept()
{
    if (VCPVControl *pControl = Control())
        pControl->accept();
}

void RaizDeVista::acceptNoClose()
{
    if (VCPVControl *pControl = Control())
        pControl->acceptNoClose();
}

void RaizDeVista::cancel()
{
    if (VCPVControl *pControl = Control())
        pControl->cancel();
}

void RaizDeVista::LoadAuxModel(QString const &szNameModel)
{
    if (VCPVControl *pControl = Control())
        pControl->LoadAuxModel(szNameModel);
}

QObject *RaizDeVista::GetAuxModelFromArray(QString const &szNameModel, int nIndex)
{
    return Control() ? Control()->GetAuxModelFromArray(szNameModel, nIndex) : nullptr;
}
