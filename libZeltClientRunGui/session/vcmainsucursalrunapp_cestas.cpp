// Baskets (cestas): lists of records that all windows and processes of the program share.
// They belong to the branch of their box.
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/views/cesta.h"
#include "cestas.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"

void VCMainSucursalRunApp::CreaCestas()
{
    // If the baskets already exist, this list stays empty and the first loop does nothing, so a
    // second call doesn't create them twice. The call still goes on to the child branches.
    QList<VCMapObjeto const *> cestas;
    if (m_cestas.isEmpty())
        m_instancia.GetCaja()->GetObjetos(EMITipoMapObjeto::Cesta, cestas);
    for (VCMapObjeto const *pCesta : qAsConst(cestas)) {
        VCIdentificadorRef const &tabla = static_cast<VCMapObjDeTabla const *>(pCesta)->GetTablaAsociada();
        // A basket gets a processor only if both its grid and its table are found. One that is
        // skipped here is later treated like an unknown basket.
        VCMapObjeto const *pRejilla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Rejilla, GetRejillaCesta(pCesta));
        if (!pRejilla || !GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla))
            continue;
        auto *pLista = new VCProcesadorListaClient(this, tabla);
        pLista->InitObjetoMain(pRejilla);
        pLista->m_bObjetoMemoria = true;                  // controls that show it don't delete it
        m_cestas.insert(pCesta->GetIdentificador(), pLista);
    }
    for (VCMainSucursalRun *pHija : qAsConst(m_hijas)) {
        // The static_cast is valid for application branches only, so children with m_bDatos are
        // left out.
        if (!pHija->m_bDatos)
            static_cast<VCMainSucursalRunApp *>(pHija)->CreaCestas();
    }
}

void VCMainSucursalRunApp::DestruyeCestas()
{
    // The map owns the processors but holds plain pointers, so they are deleted explicitly. The
    // map is then emptied so that no lookup finds a deleted processor.
    qDeleteAll(m_cestas);
    m_cestas.clear();
}

// Calls funcion with the basket's processor while the baskets are locked. Changes are signalled afterwards.
template <typename Valor, typename Funcion>
Valor VCMainSucursalRunApp::EnCesta(VCIdentificadorPrimario const &idCesta, Valor ninguno, Funcion funcion) const
{
    // The lock lasts until funcion has returned. funcion must therefore not call another basket
    // method of this branch: QMutex isn't recursive by default, and the thread would wait for
    // itself. The type of ninguno sets the return type, which is why callers cast their nullptr.
    QMutexLocker cierre(&m_mutexCestas);
    VCProcesadorListaClient *pLista = m_cestas.value(idCesta);
    return pLista ? funcion(*pLista) : ninguno;
}

template <typename Funcion>
void VCMainSucursalRunApp::CambiaCesta(VCIdentificadorPrimario const &idCesta, Funcion funcion)
{
    // EnCesta() has released the mutex when the signal is emitted, so a directly connected slot
    // can read the basket without a deadlock. An unknown basket gives false, and so no signal.
    if (EnCesta(idCesta, false, funcion))
        emit cestaChanged(idCesta);
}

// Undoes the change of a basket if the run is rolled back: removes the records that the run has
// added, and adds those that it has removed.
void VCMainSucursalRunApp::AnotaCambio(VCIdentificadorPrimario const &idCesta, VCTabladir const &metidas, VCTabladir const &sacadas)
{
    if (!metidas.GetCuenta() && !sacadas.GetCuenta())
        return;
    // The lambda may run much later, so it holds its own copies of the lists and a QPointer, which
    // becomes null if the branch is deleted before the rollback.
    VCIntento::AlDeshacer(idCesta.GetTexto(), [este = QPointer<VCMainSucursalRunApp>(this), idCesta, metidas, sacadas] {
        // The captured lists are const inside the lambda, but the two methods below take non-const
        // references, so they work on local copies.
        VCTabladir salen(metidas), vuelven(sacadas);
        if (!este)
            return;
        // Undoing goes through the public methods, so it takes the lock and emits cestaChanged
        // like any other change.
        este->QuitarTabladirDeCesta(idCesta, salen);
        este->AddTabladirToCesta(idCesta, vuelven);
    });
}

template <typename Funcion>
void VCMainSucursalRunApp::CambiaLista(VCIdentificadorPrimario const &idCesta, Funcion cambia)
{
    // Finds what a change did by comparing the list before and after it, so cambia can be any
    // operation and needn't report what it added or removed.
    VCTabladir metidas, sacadas;
    CambiaCesta(idCesta, [&](VCProcesadorLista &lista) {
        sacadas = lista.GetTabladir();
        cambia(lista);
        metidas = lista.GetTabladir();
        // Always true, so cestaChanged is emitted for a known basket even if its list ends up the
        // same. AnotaCambio() then gets two empty lists and notes nothing.
        return true;
    });
    // Example: with {1, 2, 3} before and {2, 3, 4} after, sacadas becomes {1} and metidas becomes
    // {4}. The copy habia is needed because sacadas has already been reduced when metidas is
    // compared with the old list.
    VCTabladir habia(sacadas), hay(metidas);
    sacadas.Quitar(hay);
    metidas.Quitar(habia);
    AnotaCambio(idCesta, metidas, sacadas);
}

VCMapObjeto const *VCMainSucursalRunApp::GetMapTablaCesta(VCIdentificadorPrimario const &idCesta) const
{
    return EnCesta(idCesta, static_cast<VCMapObjeto const *>(nullptr), [](VCProcesadorLista &lista) { return lista.GetMapTabla(); });
}

VCIdentificadorRef VCMainSucursalRunApp::GetIDTablaCesta(VCIdentificadorPrimario const &idCesta) const
{
    VCMapObjeto const *pTabla = GetMapTablaCesta(idCesta);
    // An unknown basket gives a default-constructed reference.
    return pTabla ? pTabla->GetFullID() : VCIdentificadorRef();
}

VCProcesadorListaClient *VCMainSucursalRunApp::CreaCopiaProcesadorCesta(VCIdentificadorPrimario const &idCesta) const
{
    return EnCesta(idCesta, static_cast<VCProcesadorListaClient *>(nullptr), [](VCProcesadorListaClient &lista) {
        auto *pCopia = new VCProcesadorListaClient(lista);
        // The copy gets a new list of its own, so the caller can change it outside the lock
        // without touching the basket.
        pCopia->SetTabladir(new VCTabladir(lista.GetTabladir()));
        return pCopia;
    });
}

VCTabladir *VCMainSucursalRunApp::CreaCopiaTabladirCesta(VCIdentificadorPrimario const &idCesta) const
{
    return EnCesta(idCesta, static_cast<VCTabladir *>(nullptr), [](VCProcesadorLista &lista) { return new VCTabladir(lista.GetTabladir()); });
}

unsigned int VCMainSucursalRunApp::LocalizarDirEnCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir) const
{
    // NoEsta has two causes that the caller can't tell apart: the basket is unknown, or the record
    // isn't in it.
    return EnCesta(idCesta, VCTabladir::NoEsta, [nDir](VCProcesadorLista &lista) { return lista.GetPropietario()->m_pTabladir->LocalizarDir(nDir); });
}

void VCMainSucursalRunApp::SetTabladirCesta(VCIdentificadorPrimario const &idCesta, VCTabladir const *pTabladir)
{
    // The basket receives a copy, so the caller keeps pTabladir, which must not be null if the
    // basket exists.
    CambiaLista(idCesta, [pTabladir](VCProcesadorLista &lista) { lista.SetTabladir(new VCTabladir(*pTabladir)); });
}

void VCMainSucursalRunApp::AddTabladirToCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir)
{
    CambiaLista(idCesta, [&tabladir](VCProcesadorLista &lista) { lista.Anadir(tabladir, false); });
}

void VCMainSucursalRunApp::AddDirToCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir)
{
    // A single record doesn't need the full comparison of CambiaLista(). metida stays empty if
    // AddDir() returns NoEsta or the basket is unknown; then there is no signal and nothing to
    // undo.
    VCTabladir metida;
    CambiaCesta(idCesta, [&](VCProcesadorLista &lista) {
        if (lista.AddDir(nDir) != VCTabladir::NoEsta)
            metida.Add(nDir);
        return metida.GetCuenta() > 0;
    });
    AnotaCambio(idCesta, metida, VCTabladir());
}

void VCMainSucursalRunApp::QuitarTabladirDeCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir)
{
    CambiaLista(idCesta, [&tabladir](VCProcesadorLista &lista) { lista.Quitar(tabladir); });
}

void VCMainSucursalRunApp::QuitarDirDeCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir)
{
    VCTabladir sacada;
    CambiaCesta(idCesta, [&](VCProcesadorLista &lista) {
        // The search and the removal happen under one lock, so position n still belongs to nDir
        // when RemoveDirAt() uses it.
        const unsigned int n = lista.GetPropietario()->m_pTabladir->LocalizarDir(nDir);
        if (n == VCTabladir::NoEsta)
            return false;
        lista.RemoveDirAt(n, 1);
        sacada.Add(nDir);
        return true;
    });
    AnotaCambio(idCesta, VCTabladir(), sacada);
}

void VCMainSucursalRunApp::CruzarTabladirConCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir)
{
    CambiaLista(idCesta, [&tabladir](VCProcesadorLista &lista) { lista.Cruzar(tabladir); });
}

void VCMainSucursalRunApp::ClearTabladirCesta(VCIdentificadorPrimario const &idCesta)
{
    CambiaLista(idCesta, [](VCProcesadorLista &lista) { lista.ClearTabladir(); });
}

// --- The baskets of a table --------------------------------------------------------------------------------------------

static QMutex g_mutexCestas;
// Guarded by g_mutexCestas. It holds only explicit choices; the default basket of a table is
// worked out on each request and not stored.
static QMap<VCMapObjeto const *, VCMapObjeto const *> g_mapCurrentCestaPorTabla;     // selected by the user, by table

void GetCestasDeLaTabla(VCMapObjeto const *pTabla, QList<VCMapObjeto const *> &cestas)
{
    VCMainSucursalRun const *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCMapCaja const *pCaja = pRaiz ? pRaiz->GetInstancia()->GetCaja() : nullptr;
    if (!pCaja)
        return;
    pCaja->GetAllObjetos(EMITipoMapObjeto::Cesta, pTabla->GetFullID(), cestas);
    // Private baskets are dropped from the whole list, including any that the caller had put in it
    // before the call.
    cestas.erase(std::remove_if(cestas.begin(), cestas.end(), [](VCMapObjeto const *p) { return p->TieneEstilo(VCMapObjeto::Privado); }), cestas.end());
}

VCMapObjeto const *GetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla)
{
    QMutexLocker cierre(&g_mutexCestas);
    if (VCMapObjeto const *pCesta = g_mapCurrentCestaPorTabla.value(pTabla))
        return pCesta;
    QList<VCMapObjeto const *> cestas;
    GetCestasDeLaTabla(pTabla, cestas);
    // value(0) returns null for an empty list, so a table without baskets gives null.
    return cestas.value(0);
}

void SetCestaCurrentDeLaTabla(VCMapObjeto const *pTabla, VCMapObjeto const *pCesta)
{
    QMutexLocker cierre(&g_mutexCestas);
    // A null pCesta cancels the choice: GetCestaCurrentDeLaTabla() treats a stored null like a
    // missing entry and returns the first basket again.
    g_mapCurrentCestaPorTabla.insert(pTabla, pCesta);
}

VCMainSucursalRunApp *GetSucursalDeCesta(VCMapObjeto const *pCesta)
{
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCIdentificadorPrimario idCesta;
    // Null if there is no root branch, if no branch is found for the basket, or if the branch
    // found isn't an application branch, because qobject_cast then gives null.
    return pRaiz ? qobject_cast<VCMainSucursalRunApp *>(pRaiz->GetSucursalCesta(pCesta->GetFullID(), idCesta)) : nullptr;
}
