#include "vcpvcontrollista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/genericos.h"
#include "processes/vcprocesadorlista.h"
#include "processes/records/vctabladir.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "shell/menus/menusmap.h"
#include "shell/menus/vcmenulistas.h"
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
    VCProcesadorLista const *pLista = GetLista();
    const unsigned int n = pLista ? unsigned(pLista->GetPropietario()->m_nDirActual) : SinPosicion;
    return n < unsigned(listSize()) ? pLista->GetTabladir().GetDir(n) : 0;
}

// --- Layout ------------------------------------------------------------------------------------------------------------

void VCPVControlLista::SetMainWidget(QWidget *pWidget, int nStretch, Qt::Alignment alineacion)
{
    m_pWidgetMain = pWidget;
    m_pLayout->insertWidget(m_pToolBar && !m_bToolBarArriba ? 0 : -1, pWidget, nStretch, alineacion);
}

QToolBar *VCPVControlLista::CreateToolBar(bool bArriba)
{
    if (m_pToolBar) {
        m_pToolBar->addSeparator();
        return m_pToolBar;
    }
    m_bToolBarArriba = bArriba;
    m_pToolBar = new QToolBar(this);
    m_pLayout->insertWidget(m_pWidgetMain && bArriba ? 0 : -1, m_pToolBar);
    return m_pToolBar;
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

void VCPVControlLista::PonMenuDeObjeto(QWidget *pVista, EMITipoDeMenupopupGeneric eTipo, VCIdentificadorRef const &menu)
{
    if (eTipo == EMITipoDeMenupopupGeneric::Personalizado) {
        if (VCMapObjeto const *pMenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, menu))
            PonMenuContexto(pVista, CreateMenu(pMenu));
    } else if (eTipo != EMITipoDeMenupopupGeneric::Ninguno) {
        PonMenuContexto(pVista, CreaMenuDeComandos(VCMenuListas::eFichaLista, 0, pVista));
    }
}

QMenu *VCPVControlLista::CreaMenuDeComandos(int eTipo, int nOpciones, QWidget *pParent)
{
    using M = VCMenuListas;
    using Comando = std::function<void()>;
    auto *pMenu = new M(M::ETipoMenu(eTipo), static_cast<unsigned char>(nOpciones), pParent);
    // The window around splits the list that fills one of its views.
    const bool bEnVista = !m_pPVCPadre && !EstaEnCuadroDialogo();
    const auto aLaVentana = [&](EMIComandoAction eComando) {
        return bEnVista ? [this, eComando] { EmitSignalComandoRun(eComando); } : Comando();
    };
    const std::pair<int, Comando> aComandos[] = {
        {M::eAccionAlta, Permite(eAlta) ? [this] { onFormularioAlta(); } : Comando()},
        {M::eAccionModificacion, Permite(eModificacion) ? [this] { onFormularioModificacion(); } : Comando()},
        {M::eAccionBaja, Permite(eBaja) ? [this] { onFormularioBaja(); } : Comando()},
        {M::eAccionInvertir, [this] { onInvertirOrden(); }},
        {M::eAccionPartir, aLaVentana(EMIComandoAction::ListaPartir)},
        {M::eAccionQuitar, [this] { onQuitar(); }},
        {M::eAccionGenerarVista, aLaVentana(EMIComandoAction::ListaGenerarConSeleccionados)},
        {M::eAccionCopiar, [this] { onCopy(); }},
    };
    // An entry stays when the control has its command.
    for (int n = 0; n < M::NumeroAcciones; n++) {
        QAction *pAction = pMenu->GetAction(n);
        const auto it = std::find_if(std::begin(aComandos), std::end(aComandos), [n](auto const &comando) { return comando.first == n; });
        if (!pAction)
            continue;
        if (it != std::end(aComandos) && it->second)
            connect(pAction, &QAction::triggered, this, it->second, Qt::QueuedConnection);
        else
            pMenu->removeAction(pAction);
    }
    return pMenu;
}

// --- Commands ----------------------------------------------------------------------------------------------------------

// Around a new order: the same records stay selected.
template <typename Cambio> void VCPVControlLista::CambiaConSeleccion(Cambio cambio)
{
    const unsigned int nDir = GetDirActual();
    VCTabladir seleccionadas;
    if (EsMultiSeleccion()) {
        GetMultiSeleccion(&seleccionadas);
        ClearMultiSeleccion();
    }
    if (cambio()) {
        ResetModel();
        SelectDir(nDir);
        emit tabladirChanged();
    }
    if (EsMultiSeleccion()) {
        ClearMultiSeleccion();
        for (const unsigned int n : seleccionadas)
            AddToMultiSeleccion(n);
    }
}

void VCPVControlLista::onInvertirOrden()
{
    VCProcesadorLista *pLista = GetLista();
    if (!pLista)
        return;
    CambiaConSeleccion([pLista] {
        pLista->InvertirOrden();
        return true;
    });
}

void VCPVControlLista::onQuitar()
{
    VCProcesadorLista *pLista = GetLista();
    const unsigned int n = pLista ? unsigned(pLista->GetPropietario()->m_nDirActual) : SinPosicion;
    if (n >= unsigned(listSize()))
        return;
    pLista->RemoveDirAt(n, 1);
    ResetModel();
    emit tabladirChanged();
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
    if (nPosicion >= unsigned(listSize()))
        return nullptr;
    VCProcesadorLista *pNueva = CreaListaComo(pLista, pLista->Partir(nPosicion));
    ResetModel();
    emit tabladirChanged();
    return pNueva;
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void VCPVControlLista::nextCurrentSelect()
{
    const unsigned int n = GetCurrentPundir() + 1;        // without a current record: the first one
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
