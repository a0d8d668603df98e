/*
 * Stacks the sections of a report in a vertical splitter, with a filler below them, and keeps
 * track of the active one. SetMapInforme rebuilds the section widgets if the list of sections has
 * changed, and ActualizaSeccionesSplitter then computes the layout. Moved handles go through
 * Redimensiona to the section's tracker and back to the layout. Selections made by mouse, key or
 * another view meet in OnChangeSelection, which activates a section before it emits
 * SeleccionChanged.
 */
#include "vcsplitterinforme.h"
#include "browse/pickers/filasselector.h"
#include "design/trackers/vctrackercontenedor.h"
#include "editviews/base/edicion.h"
#include "vcwidgetseccioninforme.h"
#include <QKeyEvent>

constexpr int SitioParaCrecerInforme = 480;              // pixels, on the right and at the bottom

VCSplitterInforme::VCSplitterInforme(QWidget *pParent) : VCSplitter(Qt::Vertical, eCreciente, pParent), m_pRelleno(new QWidget(this))
{
    // The handle moves the sections on release, so one drag leads to one change of size and not to
    // one per mouse move.
    setOpaqueResize(false);
    setChildrenCollapsible(false);
    setFocusPolicy(Qt::StrongFocus);
    addWidget(m_pRelleno);
    // Connected after the base class's own slot, which updates m_aSizes.
    connect(this, &QSplitter::splitterMoved, this, [this](int, int nIndice) {
        // Handle n lies below section n - 1. The value() call returns null for an index outside
        // the list, and the move is then ignored.
        if (VCWidgetSeccionInforme *pSeccion = m_secciones.value(nIndice - 1))
            Redimensiona(pSeccion, QSize(pSeccion->CalculaSizeContenido().width(), m_aSizes.at(nIndice - 1)));
    });
}

QList<VCTrackerContenedor *> VCSplitterInforme::GetTrackers() const
{
    QList<VCTrackerContenedor *> trackers;
    for (VCWidgetSeccionInforme const *pSeccion : m_secciones)
        trackers.append(pSeccion->GetTracker());
    return trackers;
}

VCTrackerContenedor *VCSplitterInforme::GetTrackerActivo() const
{
    return m_pActiva ? m_pActiva->GetTracker() : nullptr;
}

// --- Sections ----------------------------------------------------------------------------------------------------------

static QList<VCMapObjeto const *> SeccionesDeInforme(VCMapObjeto const *pInforme)
{
    return pInforme ? FilasSelector::Hijos(pInforme, EMITipoMapObjeto::SeccionInforme) : QList<VCMapObjeto const *>();
}

void VCSplitterInforme::SetMapInforme(VCMapObjeto *pInforme)
{
    m_pInforme = pInforme;
    const bool bOtras = NecesitaLimpiarSplitter();
    if (bOtras)
        CreaSeccionesSplitter();
    // Asks for the controls to be recreated only if the section widgets were kept; new ones have
    // just been built from their map objects.
    ActualizaSeccionesSplitter(!bOtras);
}

bool VCSplitterInforme::NecesitaLimpiarSplitter() const
{
    const QList<VCMapObjeto const *> secciones = SeccionesDeInforme(m_pInforme);
    // The comparison with four iterators also fails if the lengths differ, so added, removed and
    // reordered sections are all noticed.
    return !std::equal(secciones.begin(), secciones.end(), m_secciones.begin(), m_secciones.end(),
                       [](VCMapObjeto const *pSeccion, auto const *pWidget) { return pSeccion == pWidget->GetSeccion(); });
}

void VCSplitterInforme::CreaSeccionesSplitter()
{
    VCMapObjeto const *pActiva = m_pActiva ? m_pActiva->GetSeccion() : nullptr;
    // Parks the focus on the splitter before the widget that holds it is deleted. Activa finds it
    // there at the end and moves it to the new tracker; otherwise the focus would leave the
    // designer.
    if (isAncestorOf(window()->focusWidget()))
        setFocus();
    // Cleared before the deletion, so that Activa doesn't call the old widget. The list is emptied
    // first for the same reason: nothing can reach a deleted section through it.
    m_pActiva = nullptr;
    qDeleteAll(std::exchange(m_secciones, {}));
    for (VCMapObjeto const *pObjeto : SeccionesDeInforme(m_pInforme)) {
        auto *pSeccion = new VCWidgetSeccionInforme(const_cast<VCMapObjeto *>(pObjeto), m_secciones.isEmpty(), nullptr);
        // Inserts at the number of sections made so far, which keeps the filler last.
        insertWidget(m_secciones.size(), pSeccion);
        m_secciones.append(pSeccion);
        VCTrackerContenedor *pTracker = pSeccion->GetTracker();
        connect(pSeccion, &QSplitter::splitterMoved, this, [this, pSeccion] {
            // The section is a splitter too, and its first size is the new width of the content;
            // the height stays as it was.
            Redimensiona(pSeccion, QSize(pSeccion->sizes().first(), pSeccion->CalculaSizeContenido().height()));
        });
        connect(pTracker, &VCTrackerContenedor::SeleccionChanged, this, &VCSplitterInforme::OnChangeSelection);
        connect(pTracker, &VCTrackerContenedor::MapContenedorGeometryChanged, this, [this, pTracker] {
            VCContenedorControles *pCambiada = pTracker->GetContenedor();    // grows to the width that the other sections need
            pCambiada->Redimensiona(pCambiada->size().expandedTo({pCambiada->GetSizeMinimo().width(), 0}));
            ActualizaSeccionesSplitter(false);
        });
        // The section's controls limit how far its handles can be moved.
        connect(pTracker, &VCTrackerContenedor::PasoCerrado, this, [this] { ActualizaSeccionesSplitter(false); });
        emit TrackerCreado(pTracker);
    }
    // Looks the section up by its map object, since the widget is new. If it is no longer in the
    // report, no section is active.
    Activa(BuscaWidgetSeccionInforme(pActiva));
}

void VCSplitterInforme::ActualizaSeccionesSplitter(bool bRecrear)
{
    int nAncho = 0;
    m_aSizes.clear();
    for (VCWidgetSeccionInforme *pSeccion : qAsConst(m_secciones)) {
        pSeccion->ActualizaSeccion(bRecrear);
        nAncho = qMax(nAncho, pSeccion->CalculaSizeContenido().width() + handleWidth());
        m_aSizes.append(pSeccion->CalculaSizeContenido().height());
    }
    m_aSizes.append(SitioParaCrecerInforme);
    // There are as many visible handles as sections, because the filler comes last. Heights of 100
    // and 200 with handles of 5 pixels give 100 + 200 + 480 + 10 = 790. The total must match, or
    // setSizes would stretch or shrink the sections to fit.
    resize(nAncho + SitioParaCrecerInforme, std::accumulate(m_aSizes.cbegin(), m_aSizes.cend(), m_secciones.size() * handleWidth()));
    setSizes(m_aSizes);
    for (int i = 0; i < m_secciones.size(); i++) {
        m_secciones[i]->PonAncho(width());
        // Qt's handle 0 is hidden, so the handle under section i is i + 1. Its length leaves out
        // the extra room on the right.
        static_cast<VCSplitterHandle *>(handle(i + 1))->m_nLongitud = nAncho;
    }
}

// Called when a handle is released. If nothing may be changed, the handle returns to its old place.
void VCSplitterInforme::Redimensiona(VCWidgetSeccionInforme *pSeccion, QSize const &contenido)
{
    VCTrackerContenedor *pTracker = pSeccion->GetTracker();
    // Applies the difference, because the content may be larger than the container itself. With a
    // container 600 x 100 and content 620 x 100, a request for 620 x 150 gives 600 x 150.
    pTracker->RedimensionaContenedor(pTracker->GetContenedor()->size() + contenido - pSeccion->CalculaSizeContenido(),
                                     tr("Redimensionar %1").arg(GetNombreTipo(EMITipoMapObjeto::SeccionInforme)));
    ActualizaSeccionesSplitter(false);
    pTracker->setFocus();
    pTracker->SeleccionaMapControles({});
}

// --- The selection -----------------------------------------------------------------------------------------------------

VCWidgetSeccionInforme *VCSplitterInforme::BuscaWidgetSeccionInforme(VCMapObjeto const *pObjeto) const
{
    for (VCWidgetSeccionInforme *pSeccion : m_secciones) {
        // Accepts a section or a control directly inside one. Null, or the report itself, finds no
        // widget, which callers take as no active section.
        if (pObjeto && (pSeccion->GetSeccion() == pObjeto || pSeccion->GetSeccion() == pObjeto->GetObjetoPadre()))
            return pSeccion;
    }
    return nullptr;
}

void VCSplitterInforme::Activa(VCWidgetSeccionInforme *pSeccion)
{
    if (pSeccion == m_pActiva)
        return;
    // The member already holds the new section when the old one drops its selection, so a call
    // that returns here sees the new state.
    if (VCWidgetSeccionInforme *pAnterior = std::exchange(m_pActiva, pSeccion)) {
        pAnterior->MuestraFoco(false);
        pAnterior->GetTracker()->OlvidaSeleccion();
    }
    if (pSeccion)
        pSeccion->MuestraFoco(true);
    // The top ruler belongs to the first section but measures whichever section is active.
    m_secciones.first()->GetReglaArriba()->SetTrackerContenedor(GetTrackerActivo());
    // Moves the focus only if it is already inside the splitter, so that a selection made in
    // another view doesn't take it away from there.
    if (isAncestorOf(window()->focusWidget()))
        (pSeccion ? static_cast<QWidget *>(pSeccion->GetTracker()) : this)->setFocus();
}

void VCSplitterInforme::OnChangeSelection(VCMapObjeto *pObjeto)
{
    Activa(BuscaWidgetSeccionInforme(pObjeto));
    // A null object stands for the report, so listeners get the report instead.
    emit SeleccionChanged(pObjeto ? pObjeto : m_pInforme.Get());
}

void VCSplitterInforme::SelectMapObjeto(VCMapObjeto *pObjeto)
{
    VCWidgetSeccionInforme const *pSeccion = BuscaWidgetSeccionInforme(pObjeto);
    // A control is selected through its tracker, whose signal leads back to OnChangeSelection.
    // Sections and the report have no control to select and go there directly.
    if (pSeccion && pObjeto != pSeccion->GetSeccion())
        pSeccion->GetTracker()->SeleccionaMapControles({pObjeto});
    else
        OnChangeSelection(pObjeto);
}

void VCSplitterInforme::mousePressEvent(QMouseEvent *)
{
    setFocus();
    OnChangeSelection(m_pInforme);
}

// Handles keys that the active section ignores: Up and Down select the section above or below, Escape selects the report.
void VCSplitterInforme::keyPressEvent(QKeyEvent *pEvento)
{
    const int nSentido = pEvento->key() == Qt::Key_Down ? 1 : pEvento->key() == Qt::Key_Up ? -1 : 0;
    // Without an active section indexOf gives -1, so Down selects section 0, while Up asks for -2
    // and finds nothing. Past either end the key goes to the base class.
    VCWidgetSeccionInforme const *pOtra = nSentido ? m_secciones.value(m_secciones.indexOf(m_pActiva) + nSentido) : nullptr;
    if (pOtra)
        OnChangeSelection(pOtra->GetSeccion());
    else if (pEvento->key() == Qt::Key_Escape && m_pActiva)
        OnChangeSelection(m_pInforme);
    else
        VCSplitter::keyPressEvent(pEvento);
}
