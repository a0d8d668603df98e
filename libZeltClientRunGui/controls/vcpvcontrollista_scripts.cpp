#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "session/cestas.h"
#include "vcpvcontrollista.h"

using ListaDeScript = VCKorlanRegisterListObjectForScript;

static unsigned int DirDeScript(VRegister const *pVR) { return pVR->GetFicha()->GetDir(); }

// Returns a copy, because adding and crossing lists changes both of them.
static VCTabladir TabladirDeScript(ListaDeScript const *pVRL)
{
    return pVRL && pVRL->GetProcesador() ? pVRL->GetProcesador()->GetTabladir() : VCTabladir();
}

bool VCPVControlLista::EsDeSuTabla(VRegister const *pVR)
{
    VCFicha const *pFicha = pVR ? pVR->GetFicha() : nullptr;
    return pFicha && pFicha->m_pRegistro && pFicha->m_pRegistro->GetMapTabla() == GetMapTabla();
}

bool VCPVControlLista::EsDeSuTabla(ListaDeScript const *pVRL) { return pVRL && GetMapTabla() && pVRL->GetMapTabla() == GetMapTabla(); }

bool VCPVControlLista::TomaSuTabla(ListaDeScript *pVRL)
{
    if (pVRL && !pVRL->GetProcesador() && GetMapTabla())
        pVRL->setTable(GetMapTabla()->GetFullID());
    return EsDeSuTabla(pVRL);
}

// --- The list ----------------------------------------------------------------------------------------------------------

bool VCPVControlLista::getList(ListaDeScript *pVRL)
{
    if (!TomaSuTabla(pVRL))
        return false;
    pVRL->GetProcesador()->SetTabladir(new VCTabladir(GetLista()->GetTabladir()));
    return true;
}

void VCPVControlLista::setList(ListaDeScript *pVRL)
{
    if (EsDeSuTabla(pVRL))
        SetTabladir(new VCTabladir(TabladirDeScript(pVRL)));
}

void VCPVControlLista::append(VRegister *pVR)
{
    if (EsDeSuTabla(pVR))
        AddDir(DirDeScript(pVR));
}

void VCPVControlLista::append(ListaDeScript *pVRL)
{
    VCTabladir tabladir = TabladirDeScript(pVRL);
    if (EsDeSuTabla(pVRL))
        AddTabladir(&tabladir);
}

void VCPVControlLista::cross(ListaDeScript *pVRL)
{
    VCTabladir tabladir = TabladirDeScript(pVRL);
    if (EsDeSuTabla(pVRL))
        cruzarTabladir(&tabladir);
}

void VCPVControlLista::remove(VRegister *pVR)
{
    if (EsDeSuTabla(pVR))
        RemoveDir(DirDeScript(pVR));
}

void VCPVControlLista::remove(ListaDeScript *pVRL)
{
    VCTabladir tabladir = TabladirDeScript(pVRL);
    if (EsDeSuTabla(pVRL))
        RemoveTabladir(&tabladir);
}

void VCPVControlLista::clear() { SetTabladir(new VCTabladir); }

// --- The selection -----------------------------------------------------------------------------------------------------

void VCPVControlLista::setCurrentSelect(QObject *pObject)
{
    auto const *pVR = qobject_cast<VRegister *>(pObject);
    if (EsDeSuTabla(pVR))
        SelectDir(DirDeScript(pVR));
}

bool VCPVControlLista::getMultiSelection(ListaDeScript *pVRL)
{
    VCPVControlLista *pActiva = GetListaActiva();
    auto pSeleccionadas = std::make_unique<VCTabladir>();
    if (!pActiva || !pActiva->TomaSuTabla(pVRL) || !pActiva->GetMultiSeleccion(pSeleccionadas.get()))
        return false;
    pVRL->GetProcesador()->SetTabladir(pSeleccionadas.release());
    return true;
}

void VCPVControlLista::addToMultiSelection(VRegister *pVR)
{
    VCPVControlLista *pActiva = GetListaActiva();
    if (pActiva && pActiva->EsDeSuTabla(pVR))
        pActiva->AddToMultiSeleccion(DirDeScript(pVR));
}

void VCPVControlLista::addToMultiSelection(ListaDeScript *pVRL) { AddTabladirToMultiSeleccion(TabladirDeScript(pVRL)); }

void VCPVControlLista::removeFromMultiSelection(VRegister *pVR)
{
    VCPVControlLista *pActiva = GetListaActiva();
    if (pActiva && pActiva->EsDeSuTabla(pVR))
        pActiva->RemoveFromMultiSeleccion(DirDeScript(pVR));
}

void VCPVControlLista::removeFromMultiSelection(ListaDeScript *pVRL)
{
    const VCTabladir tabladir = TabladirDeScript(pVRL);
    for (const unsigned int nDir : tabladir)
        RemoveFromMultiSeleccion(nDir);
}

// --- Baskets -----------------------------------------------------------------------------------------------------------

static QObject *InfoDeCesta(VCMapObjeto const *pCesta) { return pCesta ? VCInfoObjectForScript::De(pCesta) : nullptr; }
QObject *VCPVControlLista::basketObjectInfo(int nIndex) { return InfoDeCesta(GetCestas().value(nIndex)); }
QObject *VCPVControlLista::defaultBasketObjectInfo() { return InfoDeCesta(GetCestaDefault()); }

void VCPVControlLista::setDefaultBasket(int nIndex)
{
    if (VCMapObjeto const *pCesta = GetCestas().value(nIndex))
        SetCestaCurrentDeLaTabla(GetMapTabla(), pCesta);
}
