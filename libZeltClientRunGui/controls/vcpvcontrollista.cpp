#include "vcpvcontrollista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "forms/vcpvcontrolficha.h"
#include "model/vcmapobjeto.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorlista.h"
#include "records/vctabladir.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "session/cestas.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/menus/menusmap.h"
#include <QScopedValueRollback>
#include <QToolBar>
#include <QVBoxLayout>

constexpr unsigned int PasoPagina = 8;                    // records

VCPVControlLista::VCPVControlLista(Tipo eTipo, QWidget *pParent)
    : VCPVControl(eTipo, pParent)
    , m_pLayout(new QVBoxLayout(this))
{
    m_pLayout->setContentsMargins(0, 0, 0, 0);
    m_pLayout->setSpacing(0);
}

VCProcesadorLista *VCPVControlLista::GetLista()
{
    return qobject_cast<VCProcesadorLista *>(GetProcesadorInterno());
}

int VCPVControlLista::listSize()
{
    VCProcesadorLista const *pLista = GetLista();
    return pLista ? int(pLista->GetTabladir().GetCuenta()) : 0;
}

unsigned int VCPVControlLista::GetDirActual()
{
    return GetLista() ? ::GetDirActual(*GetLista()) : 0;
}

unsigned int VCPVControlLista::GetPosicion(unsigned int nDir)
{
    VCProcesadorLista *pLista = GetLista();
    return pLista ? pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir) : SinPosicion;
}

VCMapObjeto const *VCPVControlLista::GetMapTabla()
{
    VCProcesadorLista const *pLista = GetLista();
    return pLista ? pLista->GetMapTabla() : nullptr;
}

VCPVControlLista *VCPVControlLista::GetDuenoDeLista()
{
    auto *pPadre = qobject_cast<VCPVControlLista *>(m_pPVCPadre);
    const bool bLaMisma = pPadre && GetLista() && pPadre->GetLista() && pPadre->GetLista()->GetPropietario() == GetLista()->GetPropietario();
    return bLaMisma ? pPadre->GetDuenoDeLista() : this;
}

// --- Layout ------------------------------------------------------------------------------------------------------------

void VCPVControlLista::SetMainWidget(QWidget *pWidget, int nStretch, Qt::Alignment alineacion)
{
    m_pWidgetMain = pWidget;
    if (pWidget->metaObject()->indexOfSignal("iniciarDrag(QWidget*)") >= 0)
        connect(pWidget, SIGNAL(iniciarDrag(QWidget*)), this, SLOT(startDrag(QWidget*)));
    m_pLayout->insertWidget(m_pToolBar && !m_bToolBarArriba ? 0 : -1, pWidget, nStretch, alineacion);
}

QToolBar *VCPVControlLista::CreateToolBar(bool bArriba)
{
    if (m_pToolBar) {
        m_pToolBar->addSeparator();
        return m_pToolBar;
    }
    SetToolBar(new QToolBar(this), bArriba);
    return m_pToolBar;
}

void VCPVControlLista::SetToolBar(QToolBar *pBarra, bool bArriba)
{
    m_bToolBarArriba = bArriba;
    m_pToolBar = pBarra;
    m_pLayout->insertWidget(m_pWidgetMain && bArriba ? 0 : -1, m_pToolBar);
}

QToolBar *VCPVControlLista::CreateToolBar(VCMapObjeto const *pToolbar, bool bArriba)
{
    QToolBar *pBarra = CreateToolBar(bArriba);
    ConMenusPropios([&] { populateToolbar(pBarra, pToolbar, this, m_actions); });
    return pBarra;
}

void VCPVControlLista::PonToolbarDeObjeto(VCIdentificadorRef const &toolbar, EMIPosicionGeneric ePosicion)
{
    if (VCMapObjeto const *pToolbar = GetEstibador()->GetObjeto(EMITipoMapObjeto::Toolbar, toolbar))
        CreateToolBar(pToolbar, ePosicion == EMIPosicionGeneric::Arriba);
}

// --- The list ----------------------------------------------------------------------------------------------------------

void VCPVControlLista::MuestraLista()
{
    const QPointer<VCPVControl> este(this);
    ResetModel();
    if (este)
        emit tabladirChanged();
}

void VCPVControlLista::SetTabladir(VCTabladir *pTabladir)
{
    GetLista()->SetTabladir(pTabladir);
    MuestraLista();
}

void VCPVControlLista::AddTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(*GetLista(), [&] { GetLista()->Anadir(*pTabladir, false); });
    MuestraLista();
}

void VCPVControlLista::RemoveTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(*GetLista(), [&] { GetLista()->Quitar(*pTabladir); });
    MuestraLista();
}

void VCPVControlLista::cruzarTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(*GetLista(), [&] { GetLista()->Cruzar(*pTabladir); });
    MuestraLista();
}

void VCPVControlLista::AddDir(unsigned int nDir)
{
    if (!nDir || GetPosicion(nDir) != SinPosicion)
        return;
    CambiaConMismaFicha(*GetLista(), [&] { GetLista()->AddDir(nDir); });
    MuestraLista();
}

void VCPVControlLista::RemoveDir(unsigned int nDir) { RemoveAt(GetPosicion(nDir)); }

void VCPVControlLista::RemoveAt(unsigned int nPosicion)
{
    if (nPosicion >= unsigned(listSize()))
        return;
    GetLista()->RemoveDirAt(nPosicion, 1);
    // If the current record was removed, the next one becomes the current one.
    int &nActual = GetLista()->GetPropietario()->m_nDirActual;
    nActual = qMin(nActual - (nActual > int(nPosicion)), listSize() - 1);
    MuestraLista();
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void VCPVControlLista::CambiaConSeleccion(VCCambioLista const &cambio)
{
    VCProcesadorLista *pLista = GetLista();
    if (!pLista || !cambio || TerminaEdicion(ePregunta) == eSigue)
        return;
    const unsigned int nDir = GetDirActual();
    VCTabladir seleccionadas;
    if (EsMultiSeleccion())
        GetMultiSeleccion(&seleccionadas);
    const QPointer<VCPVControl> este(this);
    if (!cambio(*pLista) || !este)
        return;
    pLista->GetPropietario()->m_nDirActual = int(GetPosicion(nDir));
    MuestraLista();
    SelectDir(nDir);
    if (este && EsMultiSeleccion()) {
        ClearMultiSeleccion();
        AddTabladirToMultiSeleccion(seleccionadas);
    }
}

void VCPVControlLista::onInvertirOrden()
{
    if (GetPVCActivo() != this)
        VCPVControl::onInvertirOrden();
    else
        CambiaConSeleccion(InvierteLista);
}

void VCPVControlLista::onFiltrar()
{
    if (GetPVCActivo() != this)
        return VCPVControl::onFiltrar();
    const QPointer<VCPVControl> este(this);
    const VCCambioLista filtra = PideFiltro(GetMapTabla(), this);
    if (este)
        CambiaConSeleccion(filtra);
}

void VCPVControlLista::onOrdenar()
{
    if (GetPVCActivo() != this)
        return VCPVControl::onOrdenar();
    const QPointer<VCPVControl> este(this);
    const VCCambioLista ordena = PideOrden(GetMapTabla());
    if (este)
        CambiaConSeleccion(ordena);
}

// Returns whether the list has records without the master that the nearest control around shows. Ignores
// records that can't be read, such as deleted ones.
static bool HayDeOtroMaestro(VCPVControlLista &control)
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    VCClientFicha ficha(*static_cast<VCProcesadorListaClient *>(control.GetLista())->GetClientFicha());
    VCTabladir const &fichas = control.GetLista()->GetTabladir();
    return std::any_of(fichas.begin(), fichas.end(), [&](unsigned int nDir) { return ficha.Leer(nDir) && !control.EsDelMaestro(ficha); });
}

void VCPVControlLista::ModificaCampo(bool bConCondicion)
{
    if (GetPVCActivo() != this)
        return bConCondicion ? VCPVControl::onModificarCampoSi() : VCPVControl::onModificarCampo();
    const QPointer<VCPVControl> este(this);
    const std::shared_ptr<VCProcesador> pMostradas = SinOcultas(GetLista());
    const VCCambioLista modifica = PideModificarCampo(static_cast<VCProcesadorLista *>(pMostradas.get()), bConCondicion, this);
    if (!este || !modifica || TerminaEdicion(ePregunta) == eSigue || !este || !AseguraBloqueo())
        return;
    const bool bDeOtro = HayDeOtroMaestro(*this);
    ModificaFichas(modifica);
    if (este && !bDeOtro && HayDeOtroMaestro(*this))
        RecalculaDesdeMaestro();
}

void VCPVControlLista::ModificaFichas(VCCambioLista const &modifica)
{
    const QPointer<VCPVControl> este(this);
    const std::shared_ptr<VCProcesador> pMostradas = SinOcultas(GetLista());
    SinBloqueos([&] { EnTransaccion(pMostradas.get(), [&] { modifica(static_cast<VCProcesadorLista &>(*pMostradas)); }); });
    if (este)
        Refrescar();
}

void VCPVControlLista::onQuitar()
{
    if (GetPVCActivo() != this)
        return VCPVControl::onQuitar();
    const QPointer<VCPVControl> este(this);
    const unsigned int nDir = GetDirActual();
    if (nDir && TerminaEdicion(ePregunta) != eSigue && este)
        RemoveDir(nDir);
}

static VCProcesadorLista *CreaListaComo(VCProcesadorLista *pLista, VCTabladir *pTabladir)
{
    auto *pNueva = new VCProcesadorListaClient(*static_cast<VCProcesadorListaClient *>(pLista));
    pNueva->SetTabladir(pTabladir);
    return pNueva;
}

VCProcesadorLista *VCPVControlLista::CreateProcesadorMultiseleccion()
{
    auto *pLista = qobject_cast<VCProcesadorLista *>(GetProcesadorActivo());
    auto pTabladir = std::make_unique<VCTabladir>();
    return pLista && GetMultiSeleccion(pTabladir.get()) ? CreaListaComo(pLista, pTabladir.release()) : nullptr;
}

VCProcesadorLista *VCPVControlLista::CreateProcesador_Partir(unsigned int nPosicion)
{
    VCProcesadorLista *pLista = GetLista();
    if (nPosicion >= unsigned(listSize()) || TerminaEdicion(ePregunta) == eSigue)
        return nullptr;
    VCProcesadorLista *pNueva = CreaListaComo(pLista, pLista->Partir(nPosicion));
    MuestraLista();
    return pNueva;
}

// --- Baskets -----------------------------------------------------------------------------------------------------------

QList<VCMapObjeto const *> VCPVControlLista::GetCestas()
{
    QList<VCMapObjeto const *> cestas;
    if (VCMapObjeto const *pTabla = GetMapTabla())
        GetCestasDeLaTabla(pTabla, cestas);
    return cestas;
}

bool VCPVControlLista::HayCestas() { return !m_bSinCestas && !GetCestas().isEmpty(); }

VCMapObjeto const *VCPVControlLista::GetCestaDefault() { return GetMapTabla() ? GetCestaCurrentDeLaTabla(GetMapTabla()) : nullptr; }

void VCPVControlLista::setBasketEnabled(bool bEnabled)
{
    m_bSinCestas = bEnabled;
    ActualizaMenus();
}

void VCPVControlLista::EnviaACesta(VCTabladir &tabladir)
{
    VCMapObjeto const *pCesta = m_bSinCestas ? nullptr : GetCestaDefault();
    if (VCMainSucursalRunApp *pSucursal = pCesta ? GetSucursalDeCesta(pCesta) : nullptr)
        pSucursal->AddTabladirToCesta(pCesta->GetIdentificador(), tabladir);
}

void VCPVControlLista::selectedToBasket()
{
    VCPVControlLista *pActiva = m_bSinCestas ? nullptr : GetListaActiva();
    VCTabladir seleccionadas;
    if (pActiva && pActiva->GetMultiSeleccion(&seleccionadas))
        pActiva->EnviaACesta(seleccionadas);
}

void VCPVControlLista::allToBasket()
{
    if (!GetLista())
        return;
    VCTabladir todas = GetLista()->GetTabladir();
    EnviaACesta(todas);
}

void VCPVControlLista::openBasket()
{
    if (!HayCestas() || TerminaEdicion(ePregunta) == eSigue)
        return;
    const QPointer<VCPVControl> este(this);
    bool bOK = false;
    const VCProcesadorDestroyer pSacadas(EjecutarObjetoCesta(GetCestas(), bOK, this));
    if (este && pSacadas)
        AddTabladir(static_cast<VCProcesadorLista *>(pSacadas.get())->m_pTabladir.get());
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void VCPVControlLista::SelectDir(unsigned int nDir)
{
    const unsigned int nPosicion = GetPosicion(nDir);
    if (nPosicion != SinPosicion)
        SetCurrentPundir(nPosicion);
}

bool VCPVControlLista::GetMultiSeleccion(VCTabladir *pTabladir)
{
    if (GetPVCActivo() != this) {
        VCPVControlLista *pActiva = GetListaActiva();
        return pActiva && pActiva->GetMultiSeleccion(pTabladir);
    }
    pTabladir->LiberarAllBloques();
    const unsigned int nDir = GetDirActual();
    if (nDir)
        pTabladir->Add(nDir);
    return nDir;
}

void VCPVControlLista::AddTabladirToMultiSeleccion(VCTabladir const &tabladir)
{
    VCPVControlLista *pActiva = GetListaActiva();
    if (pActiva && pActiva != this)
        return pActiva->AddTabladirToMultiSeleccion(tabladir);
    for (const unsigned int nDir : tabladir)
        AddToMultiSeleccion(nDir);
}

void VCPVControlLista::nextCurrentSelect()
{
    const unsigned int n = GetCurrentPundir() + 1;        // without a current record: 0, the first one
    if (n < unsigned(listSize()))
        SelectPundir(n);
}

void VCPVControlLista::prevCurrentSelect()
{
    const unsigned int nActual = GetCurrentPundir(), n = nActual == SinPosicion ? 0 : nActual - 1;
    if (n < unsigned(listSize()))
        SelectPundir(n);
}

void VCPVControlLista::nextPageCurrentSelect()
{
    const unsigned int nActual = GetCurrentPundir(), nCuenta = unsigned(listSize());
    const unsigned int n = nActual == SinPosicion ? 0 : qMin(nActual + PasoPagina, nCuenta - 1);
    if (n < nCuenta)
        SelectPundir(n);
}

void VCPVControlLista::prevPageCurrentSelect()
{
    const unsigned int nActual = GetCurrentPundir(), n = nActual != SinPosicion && nActual >= PasoPagina ? nActual - PasoPagina : 0;
    if (n < unsigned(listSize()))
        SelectPundir(n);
}
