/*
 * Connects the report designer's splitter of sections with the toolbar, the selection signals and
 * the update notices of the general design view. Reset hands the report to the splitter, which
 * builds or refreshes the sections. Changes to single controls take a shorter path that just lays
 * the sections out again.
 */
#include "vcmapinformeeditview.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "design/trackers/vctrackercontenedor.h"
#include "vcsplitterinforme.h"
#include <QScrollArea>
#include <QToolBar>

VCMapInformeEditView::VCMapInformeEditView(VCMapObjeto *pInforme, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapDisenoEditView(pInforme, new QToolBar, pParent, flags), m_pSplitter(new VCSplitterInforme(this))
{
    // The bound is exclusive, so SecuenciaDeEscape gets no button. The type's number travels with
    // the action and comes back as nTipo when a section creates the control.
    for (int nTipo = 0; nTipo < int(EMITipoControlInforme::SecuenciaDeEscape); nTipo++) {
        const auto eTipo = EMITipoControlInforme(nTipo);
        QString szIcono;
        GetMimeSourceIcosTipoControlInforme(eTipo, szIcono);
        m_pToolBarNuevos->addAction(CreateActionNuevoControl(QIcon(szIcono), GetDescripcionTipoControlInforme(eTipo), nTipo));
    }
    m_pScrollArea->setWidget(m_pSplitter);
    m_pSplitter->setAutoFillBackground(false);
    m_pScrollArea->setFocusPolicy(Qt::NoFocus);
    // Must be connected before the Reset below, which creates the first sections: the splitter
    // emits TrackerCreado while it builds them, and a tracker announced earlier would not be
    // passed to ConectaTracker.
    connect(m_pSplitter, &VCSplitterInforme::TrackerCreado, this, [this](VCTrackerContenedor *p) {
        ConectaTracker(p, FilaSeccionInforme::Ancho);
    });
    connect(m_pSplitter, &VCSplitterInforme::SeleccionChanged, this, [this](VCMapObjeto *pObjeto) {
        UpdateUserInterface();
        emit selectionChanged();
        emit onMapObjetoSelectChange(pObjeto);
    });
    Reset();
}

VCTrackerContenedor *VCMapInformeEditView::GetTrackerActivo() const { return m_pSplitter->GetTrackerActivo(); }
QList<VCTrackerContenedor *> VCMapInformeEditView::GetTrackers() const { return m_pSplitter->GetTrackers(); }
void VCMapInformeEditView::SelectMapObjeto(VCMapObjeto *pObjeto) { m_pSplitter->SelectMapObjeto(pObjeto); }

void VCMapInformeEditView::Reset()
{
    m_pSplitter->SetMapInforme(m_pMapObjeto);
    UpdateUserInterface();
}

// Passes the focus on, so that keys reach the active section, or the splitter if no section is
// active.
void VCMapInformeEditView::focusInEvent(QFocusEvent *)
{
    (GetTrackerActivo() ? static_cast<QWidget *>(GetTrackerActivo()) : m_pSplitter)->setFocus();
}

void VCMapInformeEditView::OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    // A change that ActualizaMapControl can handle needs just a new layout. Otherwise the splitter
    // is reset, provided that the change concerns this report.
    if (ActualizaMapControl(pObjeto, nFila, eComun))
        m_pSplitter->ActualizaSeccionesSplitter(false);
    else if (LeToca(pObjeto) || Usa(pObjeto->GetObjetoPadre()))
        Reset();
}

// If the order of groupings has changed, sorts their sections in the same way.
void VCMapInformeEditView::OnUpdateViewMOOrdenFisicoModificado(VCMapObjeto const *pContenedor)
{
    if (!EsPropio(pContenedor))
        return;
    // Keeps the order as it was before sorting. The loop walks this copy while sections may move,
    // and the comparison at the end uses it to detect a move.
    const QList<VCMapObjeto const *> secciones = FilasSelector::Hijos(m_pMapObjeto, EMITipoMapObjeto::SeccionInforme);
    for (VCMapObjeto const *pSeccion : secciones) {
        if (EsEditable() && EsSeccionAgrupamiento(GetTipoSeccionInforme(pSeccion)))
            OrdenaSeccionInforme(pSeccion);
    }
    Reset();
    // Notifies only if the order really changed; an unconditional notice could keep views
    // answering each other.
    if (FilasSelector::Hijos(m_pMapObjeto, EMITipoMapObjeto::SeccionInforme) != secciones)
        NotificaUpdate(this, eHintOrdenFisico, m_pMapObjeto.Get());          // the first notice came before the sections moved
}
