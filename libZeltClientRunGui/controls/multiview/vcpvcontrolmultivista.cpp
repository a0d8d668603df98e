/*
 * Shows several views in a splitter or as pages, where the current record of one view determines
 * the contents of the next. Sigue() compares a view's record with the one in m_seguidas, and
 * onSelectChanged() then goes forward from that view. For each step Alimenta() runs a process with
 * the record and puts its output into the next view. m_bSincronizando and m_nPorSeguir make calls
 * that arrive meanwhile part of the same pass. Processes and handlers may delete the control, so a
 * QPointer is checked before members are used again.
 */
#include "vcpvcontrolmultivista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "catalogue/views/multivista.h"
#include "controls/rutascontrol.h"
#include "forms/vcpvcontrolficha.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "script/admin/vsysinfo.h"
#include "shell/widgets/vcscroller.h"
#include <QModelIndex>
#include <QSplitter>
#include <QStackedWidget>
#include <QTimer>

VCPVControlMultiVista::VCPVControlMultiVista(QWidget *pParent)
    : VCPVControlCompuesto(DataViewMultiView, pParent)
{
}

VCPVControlMultiVista::~VCPVControlMultiVista()
{
    // The member is emptied and the views are disconnected before they are deleted, so that
    // signals from their destruction don't reach a control that is being destroyed itself.
    const QList<VCPVControl *> hijos = std::exchange(m_hijos, {});
    for (VCPVControl *pHijo : hijos)
        pHijo->disconnect(this);
    qDeleteAll(hijos);
}

// --- Start -------------------------------------------------------------------------------------------------------------

bool VCPVControlMultiVista::Init(VCProcesadorListaClient *pProcesador)
{
    m_pProcesador.reset(pProcesador);
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    if (EstaDentroDe(pObjeto) || !EmpiezaInit())          // otherwise the multi-view would contain itself endlessly
        return false;
    QWidget *pContenedor = CreaContenedor(pObjeto);
    SetMainWidget(pContenedor, 1);
    PonToolbarDeObjeto(GetToolbarMultiVista(pObjeto), GetPosicionToolbarMultiVista(pObjeto));
    for (int i = 0; i < NumeroObjetosMultiVista; i++) {
        VCPVControl *pHijo = CreaHijo(GetIdObjetoMultiVista(pObjeto, i).GetMapObjeto());
        // The views end at the first one that can't be created. Their indexes therefore have no
        // gaps and match the numbers of the processes between them.
        if (!pHijo)
            break;
        AnadeHijo(pHijo, pContenedor);
    }
    pProcesador->GetPropietario()->m_nDirActual = listSize() ? 0 : -1;
    if (listSize())
        SetCurrentPundir(0);
    // Lets updates through from here on. The next call then feeds the views behind the first one
    // in a single pass.
    m_bSincronizando = false;
    onSelectChanged(0);
    ActualizaMenus();
    TerminaInit(0);
    return true;
}

// Sets m_pPaginas only for a wizard. Elsewhere in this class, a null m_pPaginas means that the
// views share a splitter.
QWidget *VCPVControlMultiVista::CreaContenedor(VCMapObjeto const *pObjeto)
{
    if (GetModoMultiVista(pObjeto) == EMIModoMultiVista::Wizard)
        return m_pPaginas = new QStackedWidget(this);
    auto *pDivisor = new QSplitter(pObjeto->TieneEstilo(VCMapObjeto::Vertical) ? Qt::Vertical : Qt::Horizontal, this);
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(pDivisor);
    return pDivisor;
}

VCPVControl *VCPVControlMultiVista::CreaHijo(VCMapObjeto const *pObjeto)
{
    if (!pObjeto)
        return nullptr;
    if (m_hijos.isEmpty())
        return CreaHijoConLista(pObjeto);
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pObjeto->GetOrigen(tabla);
    // Later views get a processor of their own, for a record or a list depending on the object's
    // origin. Any other origin yields no view.
    VCProcesador *pProcesador = eOrigen == EMIOrigenDeDatos::Ficha ? m_pProcesador->CrearProcesadorFicha(tabla)
        : eOrigen == EMIOrigenDeDatos::Lista                       ? m_pProcesador->CrearProcesadorLista(tabla)
                                                                   : nullptr;
    if (!pProcesador)
        return nullptr;
    pProcesador->InitObjetoMain(pObjeto);
    return CrearPVCHijo(pProcesador, m_bElegir);
}

void VCPVControlMultiVista::AnadeHijo(VCPVControl *pHijo, QWidget *pContenedor)
{
    const int nVista = m_hijos.size();
    m_hijos.append(pHijo);
    // Runs parallel to m_hijos: the record with which the next view was last fed. 0 means none.
    m_seguidas.append(0);
    if (nVista)
        connect(pHijo, &VCPVControl::currentChanged, this, [this, nVista] { Sigue(nVista); });
    auto *pLista = qobject_cast<VCPVControlLista *>(pHijo);
    // A change of the list may remove its current record.
    if (pLista)
        connect(pLista, &VCPVControlLista::tabladirChanged, this, [this, nVista] { Sigue(nVista); });
    if (!m_pPaginas) {
        static_cast<QSplitter *>(pContenedor)->addWidget(pHijo);
        return;
    }
    m_pPaginas->addWidget(pHijo);
    // Activating a record turns to the next page. On the last page there is none, so the owner is
    // told instead.
    connect(pHijo, &VCPVControl::activated, this, [this] {
        if (isLastPage())
            emit ultimaPaginaActivada();
        else
            nextPage();
    });
    if (pLista)
        pLista->CedeFormularios();
}

// --- The views ---------------------------------------------------------------------------------------------------------

void VCPVControlMultiVista::Refrescar()
{
    // Refreshing a view may run handlers that delete this control. The loop then ends without
    // touching m_hijos.
    const QPointer<VCPVControl> este(this);
    for (int i = 0; este && i < m_hijos.size(); i++)
        m_hijos.at(i)->Refrescar();
}

void VCPVControlMultiVista::RefrescarVariableGlobal(VCIdentificadorPrimario const &id)
{
    const QPointer<VCPVControl> este(this);
    for (int i = 0; este && i < m_hijos.size(); i++)
        m_hijos.at(i)->RefrescarVariableGlobal(id);
}

VCPVControl *VCPVControlMultiVista::GetPVCHijoActivo() const
{
    // Without a current page the index is -1, for which value() returns null. In a splitter, the
    // view that contains the focus counts.
    if (m_pPaginas)
        return m_hijos.value(m_pPaginas->currentIndex());
    QWidget const *pFoco = focusWidget();
    const auto it = std::find_if(m_hijos.begin(), m_hijos.end(), [pFoco](QWidget const *p) { return p == pFoco || p->isAncestorOf(pFoco); });
    return it == m_hijos.end() ? nullptr : *it;
}

// Searches the direct views first, so a list there is preferred to one nested inside an earlier
// view.
VCPVControl *VCPVControlMultiVista::BuscarPVCListaHijo(VCMapObjeto const *pTabla)
{
    for (VCPVControl *pHijo : qAsConst(m_hijos)) {
        if (auto *pLista = qobject_cast<VCPVControlLista *>(pHijo); pLista && pLista->GetMapTabla() == pTabla)
            return pLista;
    }
    for (VCPVControl *pHijo : qAsConst(m_hijos)) {
        if (VCPVControl *pHallada = pHijo->BuscarPVCListaHijo(pTabla))
            return pHallada;
    }
    return nullptr;
}

// The first view has index 0 and asks for -1, an unknown one asks for -2. value() returns null for
// both.
VCPVControl *VCPVControlMultiVista::GetMaestroDeHijo(VCPVControl const *pHijo) { return m_hijos.value(int(LocalizarPVCHijo(pHijo)) - 1); }

unsigned int VCPVControlMultiVista::LocalizarPVCHijo(VCPVControl const *pHijo) const
{
    return unsigned(m_hijos.indexOf(const_cast<VCPVControl *>(pHijo)));
}

unsigned int VCPVControlMultiVista::LocalizarIdPVCHijo(QString const &szID) const
{
    const auto it = std::find_if(m_hijos.begin(), m_hijos.end(), [&szID](VCPVControl *p) {
        return p->GetObjetoMain()->GetIdentificador().GetTexto() == szID;
    });
    return it == m_hijos.end() ? SinPosicion : unsigned(it - m_hijos.begin());
}

VCPVControl *VCPVControlMultiVista::ResolverIdCompuestoControl(QString const &szIDCompuesto, VCIdentificadorPrimario &idUltimo)
{
    return ResolverRutaControl(this, szIDCompuesto, idUltimo);
}

QWidget *VCPVControlMultiVista::GetControl(QString const &szIDCompuesto) { return GetControlDeRuta(this, szIDCompuesto); }
VCPVControl *VCPVControlMultiVista::GetControlPVC(QString const &szIDCompuesto) { return GetControlPVCDeRuta(this, szIDCompuesto); }

// --- Updating the views behind -----------------------------------------------------------------------------------------

unsigned int VCPVControlMultiVista::GetDirDeVista(int nVista) const { return GetDirMostrado(m_hijos.at(nVista)->GetProcesadorInterno()); }

// Updates the views behind only if the current record is another one. The processes needn't run again when the user selects
// another cell of the same record, or sorts the list.
void VCPVControlMultiVista::Sigue(int nVista)
{
    const QPointer<VCPVControl> este(this);
    if (nVista < m_hijos.size() && GetDirDeVista(nVista) != m_seguidas.at(nVista))
        onSelectChanged(nVista);
    // Emitted even if the record is the same, as a selection may have come or gone without a
    // change of record.
    if (este)
        emit seleccionCambiada();
}

// Called again during an update, by the updated views and by the user while a process
// runs. These calls only set m_nPorSeguir.
void VCPVControlMultiVista::onSelectChanged(int nVista)
{
    // INT_MAX means that nothing is to be done. If view 0 changes while view 2 is being fed, this
    // becomes 0, and the running loop starts again from there.
    m_nPorSeguir = qMin(m_nPorSeguir, nVista);
    if (m_bSincronizando)
        return;
    m_bSincronizando = true;
    const QPointer<VCPVControl> este(this);
    const bool bSiguen = PuedenSeguir(m_nPorSeguir);
    // The user continues to edit, so requests that came in during the question are dropped as
    // well.
    if (este && !bSiguen)
        m_nPorSeguir = INT_MAX;
    // The number is raised before Alimenta() runs. While view 1 feeds view 2 it is already 2, so a
    // report from view 2 itself adds no work, whereas one from view 0 lowers it. The last view has
    // nothing behind it to feed.
    while (este && m_nPorSeguir < m_hijos.size() - 1)
        Alimenta(m_nPorSeguir++);
    // The members are gone together with the control, so they can't be reset here.
    if (!este)
        return;
    m_nPorSeguir = INT_MAX;
    m_bSincronizando = false;
}

void VCPVControlMultiVista::RecalculaPVCHijo(VCPVControl const *pHijo)
{
    const int nVista = int(LocalizarPVCHijo(pHijo));
    // A view is computed from the one before it. The first view has none, and an unknown one gives
    // -1. During a pass nothing is started.
    if (nVista > 0 && !m_bSincronizando)
        onSelectChanged(nVista - 1);
}

VCProcesadorDestroyer VCPVControlMultiVista::RunSincronizador(int nVista)
{
    // Process nVista belongs between this view and the next one.
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetIdProcesoMultiVista(GetObjetoMain(), nVista));
    return EjecutaConFicha(*m_hijos.at(nVista)->GetProcesadorInterno(), GetDirDeVista(nVista), pProceso);
}

// Views behind this one may have unsaved changes: ends editing there. If the user continues to edit,
// selects the previous record of nVista again.
bool VCPVControlMultiVista::PuedenSeguir(int nVista)
{
    // Still the old record, because Alimenta() replaces it only after this check. Selecting it
    // again therefore looks like no change to Sigue(), and no process runs.
    const unsigned int nAntes = m_seguidas.value(nVista);
    const QPointer<VCPVControl> este(this);
    ETrasFin eFinal = eNada;
    // Asks from the last view forwards to the one behind nVista and stops when the user wants to
    // continue. The records are compared again each time, so there are no more questions once the
    // former record is current again.
    for (int i = m_hijos.size() - 1; este && i > nVista && eFinal != eSigue && GetDirDeVista(nVista) != nAntes; i--)
        eFinal = m_hijos.at(i)->TerminaEdicion(ePregunta);
    if (!este || eFinal != eSigue)
        return este;
    if (auto *pLista = qobject_cast<VCPVControlLista *>(m_hijos.at(nVista)))
        // Queued, because the view is still processing the click that has selected another record.
        QTimer::singleShot(0, pLista, [pLista, nAntes] { pLista->SelectDir(nAntes); });
    return false;
}

// Updates the view behind nVista. Empties it if nVista has no record. Leaves it unchanged
// if the process returns nothing suitable.
void VCPVControlMultiVista::Alimenta(int nVista)
{
    // Noted before the process runs, so that signals about the same record don't count as a change
    // meanwhile.
    const unsigned int nDir = m_seguidas[nVista] = GetDirDeVista(nVista);
    const QPointer<VCPVControl> pSiguiente(m_hijos.at(nVista + 1));
    const VCProcesadorDestroyer pSalida = RunSincronizador(nVista);
    // Without a record the method goes on even if there is no output, and the next view is
    // emptied. With a record, the output must be of the same kind as the next view: a list doesn't
    // fill a form.
    if (!pSiguiente || (nDir && (!pSalida || pSalida->m_eOrigen != pSiguiente->GetProcesadorInterno()->m_eOrigen)))
        return;
    auto const *pLista = qobject_cast<VCProcesadorLista *>(pSalida.get());
    // Hands over a copy, because pSalida is destroyed at the end of this method.
    if (auto *pControl = qobject_cast<VCPVControlLista *>(pSiguiente))
        pControl->SetTabladir(pLista ? new VCTabladir(pLista->GetTabladir()) : new VCTabladir);
    else if (auto *pFormulario = qobject_cast<VCPVControlFicha *>(pSiguiente))
        pFormulario->SetDir(GetDirMostrado(pSalida.get()));
}

// --- Pages -------------------------------------------------------------------------------------------------------------

bool VCPVControlMultiVista::isFirstPage() const { return m_pPaginas && m_pPaginas->currentIndex() < 1; }
// Both queries are false in a splitter. With no pages the index is -1 and both are true, so
// neither nextPage() nor prevPage() tries to show a page.
bool VCPVControlMultiVista::isLastPage() const { return m_pPaginas && m_pPaginas->currentIndex() == m_pPaginas->count() - 1; }

bool VCPVControlMultiVista::hayItemSelectEnCurrentPage() const
{
    // A page that isn't a list has no selection in this sense, and neither has a splitter.
    auto *pLista = qobject_cast<VCPVControlLista *>(m_pPaginas ? GetPVCHijoActivo() : nullptr);
    return pLista && pLista->GetDirActual();
}

// Needs pages and a valid number; nextPage() and prevPage() check both beforehand.
void VCPVControlMultiVista::MuestraPagina(int nPagina)
{
    m_pPaginas->setCurrentIndex(nPagina);
    VCPVControl *pHijo = m_hijos.at(nPagina);
    pHijo->setFocus(Qt::OtherFocusReason);
    // A view that gets the focus makes its first record current, but doesn't select it. This selects it.
    pHijo->SetCurrentPundir(pHijo->GetCurrentPundir());
    ActualizaMenus();
}

void VCPVControlMultiVista::nextPage()
{
    if (!m_pPaginas || isLastPage())
        return;
    MuestraPagina(m_pPaginas->currentIndex() + 1);
    // The invalid index says that no cell was activated. The signal lets a surrounding wizard
    // update its buttons after the page has changed.
    emit activated(QModelIndex());
}

void VCPVControlMultiVista::prevPage()
{
    if (m_pPaginas && !isFirstPage())
        MuestraPagina(m_pPaginas->currentIndex() - 1);
}
