/*
 * Keeps a list of record numbers that several processors can share. GetPropietario follows the
 * external processors to the one whose m_pTabladir counts, and the methods that change the list
 * work on that one, whichever processor they are called on. They hold a VCCambio during the
 * change: its constructor announces the change and stops the reader thread, its destructor starts
 * the thread again and reports the change. GuardaDatos returns a function that can later put back
 * the list and the selected place.
 */
#include "vcprocesadorlista.h"
#include "catalogue/genericos.h"
#include "formula/vccalculador.h"
#include "model/vcmapobjeto.h"
#include "processes/instructions/tablainstrucciones.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"

VCProcesadorLista::VCProcesadorLista()
    : VCProcesador(EMIOrigenDeDatos::Lista)
    , m_pTabladir(new VCTabladir)
{
}

VCProcesadorLista::VCProcesadorLista(VCProcesadorLista const &otro)
    : VCProcesador(otro)
    , m_pTabladir(new VCTabladir)
{
}

VCProcesadorLista::~VCProcesadorLista()
{
    // The pointers are cleared directly, because SetProcesadorExterno(nullptr) would call
    // desRegistrarHijo and change m_aHijos during the loop.
    for (VCProcesadorLista *pHijo : qAsConst(m_aHijos))
        pHijo->m_pProcesadorExterno = nullptr;
    // Removes this processor from its external processor's m_aHijos, where a dangling pointer
    // would remain otherwise.
    SetProcesadorExterno(nullptr);
}

// --- Owner of the list -------------------------------------------------------------------------------------------------

VCProcesadorLista const *VCProcesadorLista::GetPropietario() const
{
    // With A using B and B using C, all three get C. The chain must not contain a cycle, or this
    // loop would never end.
    VCProcesadorLista const *p = this;
    while (p->m_pProcesadorExterno)
        p = p->m_pProcesadorExterno;
    return p;
}

VCProcesadorLista *VCProcesadorLista::GetPropietario()
{
    return const_cast<VCProcesadorLista *>(std::as_const(*this).GetPropietario());
}

void VCProcesadorLista::SetProcesadorExterno(VCProcesadorLista *pExterno)
{
    // Leaves the old external processor before joining the new one, so that a processor is
    // registered with one at most.
    if (m_pProcesadorExterno)
        m_pProcesadorExterno->desRegistrarHijo(this);
    m_pProcesadorExterno = pExterno;
    if (pExterno)
        pExterno->registrarHijo(this);
}

void VCProcesadorLista::registrarHijo(VCProcesadorLista *pHijo)
{
    if (!m_aHijos.contains(pHijo))
        m_aHijos.append(pHijo);
}

VCMapObjeto const *VCProcesadorLista::GetMapTabla() const
{
    return m_pCalculador ? m_pCalculador->m_pMapTabla : nullptr;
}

bool VCProcesadorLista::EsTuTablaOrigen(VCIdentificadorRef const &tabla)
{
    return GetMapTabla() && GetMapTabla()->GetFullID() == tabla;
}

bool VCProcesadorLista::EjecutarInstruccion(VCMapObjeto const *pInstr)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    if (plan.m_pLista)
        plan.m_pLista(*this, pInstr);
    return plan.m_pLista;
}

void VCProcesadorLista::NotificacionRefresco(VCTabladir const *pCambios)
{
    const VCTabladir tabladir = GetTabladir();            // a copy: slots may change the list
    for (unsigned int nDir : tabladir) {
        if (pCambios->DondeLaTienes(nDir) != VCTabladir::NoEsta)
            emit fichaChanged(nDir);
    }
}

std::function<void()> VCProcesadorLista::GuardaDatos()
{
    // The function may be called after the owner has been destroyed; the QPointer is null then,
    // and nothing is restored.
    const QPointer<VCProcesadorLista> pPropietario(GetPropietario());
    return [pPropietario, tabladir = GetTabladir(), nActual = pPropietario->m_nDirActual] {
        if (!pPropietario)
            return;
        VCTabladir const &actual = pPropietario->GetTabladir();
        // An unchanged list isn't set again, which spares the slots two signals and the reader
        // thread a reset.
        if (!std::equal(actual.begin(), actual.end(), tabladir.begin(), tabladir.end()))
            pPropietario->SetTabladir(new VCTabladir(tabladir));
        // Has to come after SetTabladir, which sets the place to -1.
        pPropietario->m_nDirActual = nActual;
    };
}

bool VCProcesadorLista::LockLeerEn(unsigned int n, VCFicha &ficha, unsigned int nTransaccion)
{
    const unsigned int nDir = GetTabladir().GetDir(n);
    return Sigue(ficha.Lee(nDir)) && ficha.LockLeer(nDir, nTransaccion);
}

// --- Changes -----------------------------------------------------------------------------------------------------------

VCProcesadorLista::VCCambio::VCCambio(VCProcesadorLista *pPropietario, int nCambio)
    : m_pPropietario(pPropietario)
    , m_nCambio(nCambio)
{
    // Emitted before anything is touched, so slots still find the old list.
    if (nCambio != eSinAviso)
        emit pPropietario->tabladirAboutToChange(nCambio);
    pPropietario->m_bTabladirModificado = true;
    pPropietario->StopThreadLectorFichas();
}

VCProcesadorLista::VCCambio::~VCCambio()
{
    // The thread is started before the signal, so slots of tabladirChanged already find the new
    // list and a restarted reader.
    m_pPropietario->StartThreadLectorFichas();
    if (m_nCambio != eSinAviso)
        emit m_pPropietario->tabladirChanged(m_nCambio);
}

void VCProcesadorLista::SetTabladir(VCTabladir *pTabladir)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eSet);
    p->ResetThreadLectorFichas();
    // Deletes the old list. pTabladir must be neither null nor the list already held here, which
    // would be deleted while still in use.
    p->m_pTabladir.reset(pTabladir);
    p->m_nDirActual = -1;
}

void VCProcesadorLista::ClearTabladir()
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eClear);
    p->ResetThreadLectorFichas();
    p->m_pTabladir->LiberarAllBloques();
    p->m_nDirActual = -1;
}

VCTabladir *VCProcesadorLista::CapturaTabladir()
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eCaptura);
    p->ResetThreadLectorFichas();
    p->m_nDirActual = -1;
    // release() leaves a null pointer, so a new empty list must follow at once to keep m_pTabladir
    // from being null.
    VCTabladir *pCapturada = p->m_pTabladir.release();
    p->m_pTabladir.reset(new VCTabladir);
    return pCapturada;
}

unsigned int VCProcesadorLista::AddDir(unsigned int nDir)
{
    VCProcesadorLista *p = GetPropietario();
    // Tested before the VCCambio is created, so that a number already in the list causes no
    // signals and doesn't mark the list as modified.
    if (p->m_pTabladir->LocalizarDir(nDir) != VCTabladir::NoEsta)
        return VCTabladir::NoEsta;
    const VCCambio cambio(p, eAdd);
    const unsigned int nLugar = p->m_pTabladir->Add(nDir);
    p->ResetThreadLectorFichas();
    return nLugar;
}

void VCProcesadorLista::RemoveDirAt(unsigned int n, unsigned int nCuantas)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eRemove);
    p->m_pTabladir->RemoveAt(n, nCuantas);
    p->ResetThreadLectorFichas();
}

void VCProcesadorLista::SetDirAt(unsigned int n, unsigned int nDir)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eSetDir);
    // A replacement is a removal and an insertion under one VCCambio, so slots see a single
    // eSetDir.
    p->m_pTabladir->RemoveAt(n, 1);
    p->m_pTabladir->InsertAt(n, nDir);
    p->ResetThreadLectorFichas();
}

void VCProcesadorLista::InvertirOrden()
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eInvertir);
    p->m_pTabladir->Invertir();
}

VCTabladir *VCProcesadorLista::Partir(unsigned int n)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, ePartir);
    VCTabladir *pResto = new VCTabladir;
    // With 5 records and n = 3, places 3 and 4 go to pResto and places 0 to 2 stay. If n isn't
    // below the count, the result is an empty list, not null.
    for (unsigned int i = n; i < p->m_pTabladir->GetCuenta(); i++)
        pResto->Add(p->m_pTabladir->GetDir(i));
    p->m_pTabladir->Recortar(0, n);
    p->ResetThreadLectorFichas();
    return pResto;
}

unsigned int VCProcesadorLista::Cruzar(VCTabladir &tabladir)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eCruzar);
    const unsigned int nCuenta = p->m_pTabladir->Cruzar(tabladir);
    p->ResetThreadLectorFichas();
    return nCuenta;
}

unsigned int VCProcesadorLista::Anadir(VCTabladir &tabladir, bool bComunesDelante)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eAnadir);
    const unsigned int nCuenta = p->m_pTabladir->Anadir(tabladir, bComunesDelante);
    p->ResetThreadLectorFichas();
    return nCuenta;
}

unsigned int VCProcesadorLista::Quitar(VCTabladir &tabladir)
{
    VCProcesadorLista *p = GetPropietario();
    const VCCambio cambio(p, eQuitar);
    const unsigned int nCuenta = p->m_pTabladir->Quitar(tabladir);
    p->ResetThreadLectorFichas();
    return nCuenta;
}
