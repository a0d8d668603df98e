// A gesture lasts from a press of the mouse button to its release. Until then only rubber
// bands move. A click changes no object.
#include "geometriadiseno.h"
#include "vctrackercontenedor.h"
#include <QMouseEvent>
#include <QRubberBand>
#include <QScrollArea>

// --- Objects under the mouse -------------------------------------------------------------------------------------------

// Returns the topmost control at this point, or a control at this point that is entirely inside that one.
VCControlFantasma *VCTrackerContenedor::GetFantasmaEn(QPoint const &punto) const
{
    VCControlFantasma *pHallado = nullptr;
    // The later a control stands in the list, the higher it lies, so the search runs backwards. A
    // control further down replaces the hit only if it lies entirely inside it. With a group box
    // at 0,0 of 100x100 above a button at 10,10 of 20x20, the point 15,15 gives the button. If two
    // controls merely overlap, or have equal rectangles, the upper one stays.
    for (auto it = m_fantasmas.rbegin(); it != m_fantasmas.rend(); ++it) {
        const QRect rect = (*it)->GetRect();
        if (rect.contains(punto) && (!pHallado || (pHallado->GetRect().contains(rect) && pHallado->GetRect() != rect)))
            pHallado = it->get();
    }
    return pHallado;
}

// Returns the selected control that a drag from this point would move. A point on the frame around a control counts,
// too, unless a neighbouring control is there.
VCWidgetTracker *VCTrackerContenedor::GetTrackerEn(QPoint const &punto) const
{
    VCControlFantasma const *pFantasma = GetFantasmaEn(punto);
    if (VCWidgetTracker *pTracker = m_gestor.GetTracker(pFantasma))
        return pTracker;
    // The control under the mouse is not selected, but it may lie inside or in front of a selected
    // one, which is then the one to drag. On the frame, which reaches Margen pixels beyond the
    // control, an unselected control takes precedence unless it surrounds the selected one.
    for (VCWidgetTracker *pTracker : m_gestor.GetTrackers()) {
        const QRect rect = pTracker->GetRect();
        if (rect.contains(punto) || (pTracker->GetMarco().contains(punto) && (!pFantasma || pFantasma->GetRect().contains(rect))))
            return pTracker;
    }
    return nullptr;
}

VCWidgetTracker *VCTrackerContenedor::GetPivoteEn(QPoint const &punto) const
{
    VCWidgetTracker *pHallado = nullptr;
    for (VCWidgetTracker *pTracker : m_gestor.GetTrackers()) {
        // Handles of neighbouring controls can overlap. The leader's handle wins, otherwise that
        // of the control selected first.
        if (pTracker->GetTipoRedimension(punto) && (!pHallado || pTracker == m_gestor.GetTrackerLider()))
            pHallado = pTracker;
    }
    return EsEditable() ? pHallado : nullptr;
}

QRect VCTrackerContenedor::GetPivote(Qt::Edges bordes) const
{
    constexpr int nMargen = VCWidgetTracker::Margen, nLado = VCWidgetTracker::LadoPivote;
    return QRect(bordes & Qt::RightEdge ? width() - nMargen : width() / 2 - nMargen / 2,
                 bordes & Qt::BottomEdge ? height() - nMargen : height() / 2 - nMargen / 2, nLado, nLado);
}

Qt::Edges VCTrackerContenedor::GetTipoRedimension(QPoint const &punto) const
{
    if (!m_pArea || !EsEditable())
        return {};
    // On a small container the hit areas, each 9x9 pixels, overlap. The corner is tested first
    // because it can change both dimensions.
    for (const Qt::Edges bordes : {Qt::RightEdge | Qt::BottomEdge, Qt::Edges(Qt::BottomEdge), Qt::Edges(Qt::RightEdge)}) {
        if (GetPivote(bordes).adjusted(-2, -2, 2, 2).contains(punto))
            return bordes;
    }
    return {};
}

void VCTrackerContenedor::PonCursor(QPoint const &punto)
{
    if (m_eOperacion != eNinguna)
        return;
    VCWidgetTracker const *pTracker = GetPivoteEn(punto);
    const Qt::Edges bordes = pTracker ? pTracker->GetTipoRedimension(punto) : GetTipoRedimension(punto);
    const bool bAgarra = bordes || (EsEditable() && GetTrackerEn(punto));
    const Qt::CursorShape eForma = bAgarra ? VCWidgetTracker::GetCursorPivote(bordes) : Qt::ArrowCursor;
    if (cursor().shape() != eForma)
        setCursor(eForma);
}

// --- Gestures ----------------------------------------------------------------------------------------------------------

bool VCTrackerContenedor::OnRaton(QMouseEvent const *pEvento, QPoint const &punto)
{
    // Moves are handled first because Qt reports no button for them, and the test for the left
    // button would discard them.
    if (pEvento->type() == QEvent::MouseMove) {
        if (m_eGesto != eSinGesto)
            OnArrastra(punto);
    } else if (pEvento->button() != Qt::LeftButton) {
        return true;
    } else if (pEvento->type() == QEvent::MouseButtonRelease) {
        OnSuelta();
    } else {
        setFocus(Qt::MouseFocusReason);
        OnPulsa(punto, pEvento->modifiers() & (Qt::ShiftModifier | Qt::ControlModifier));
    }
    if (m_eGesto == eSinGesto)
        PonCursor(punto);
    return true;
}

void VCTrackerContenedor::OnPulsa(QPoint const &punto, bool bSumar)
{
    CancelaGesto();
    m_pulsado = punto;
    if (m_eOperacion == eNuevoControl) {
        m_eGesto = m_pContenedor->rect().contains(punto) ? eCrea : eSinGesto;
        m_rectGesto = QRect(punto, QSize(0, 0));
        return;
    }
    // With Shift or Ctrl the handles are ignored, so that a press there still changes the
    // selection. Otherwise the owner of the handle must become the leader, because OnArrastra
    // resizes the leader.
    if (VCWidgetTracker *pTracker = bSumar ? nullptr : GetPivoteEn(punto)) {
        m_gestor.SetTrackerLider(pTracker);
        m_bordes = pTracker->GetTipoRedimension(punto);
        m_eGesto = eRedimensiona;
    } else if (GetTipoRedimension(punto)) {
        m_gestor.BorraTrackers();
        m_bordes = GetTipoRedimension(punto);
        m_eGesto = eRedimensionaContenedor;
    } else {
        EligeEn(punto, bSumar);
    }
    AnunciaSeleccion();
}

void VCTrackerContenedor::EligeEn(QPoint const &punto, bool bSumar)
{
    VCControlFantasma *pFantasma = GetFantasmaEn(punto);
    // With Shift or Ctrl the control directly under the mouse counts, so that a control inside a
    // selected one can be added without removing the outer one.
    VCWidgetTracker *pTracker = bSumar && pFantasma ? m_gestor.GetTracker(pFantasma) : GetTrackerEn(punto);
    if (bSumar && pTracker)
        return m_gestor.QuitaTracker(pTracker);
    // A press on a selected control keeps the whole selection, so that a drag can move all of it.
    if (!bSumar && !pTracker)
        m_gestor.BorraTrackers();
    if (!pTracker && !pFantasma) {
        m_eGesto = eSelecciona;
        return;
    }
    m_gestor.SetTrackerLider(pTracker ? pTracker : m_gestor.AddTracker(pFantasma));
    m_eGesto = bSumar ? eSinGesto : eMueve;
}

void VCTrackerContenedor::OnArrastra(QPoint const &punto)
{
    constexpr int nTemblor = 3;                          // pixels: shorter movements are clicks
    const QPoint delta = punto - m_pulsado;
    // Once the threshold is reached, the gesture remains a drag even if the mouse returns to its
    // start. A movement by 2,1 has length 3 and starts a move, while 1,1 is still a click. For a
    // resize, one pixel is enough.
    m_bArrastrando |= delta.manhattanLength() >= (m_eGesto == eRedimensiona || m_eGesto == eRedimensionaContenedor ? 1 : nTemblor);
    if (!m_bArrastrando || (m_eGesto == eMueve && !EsEditable()))
        return;
    Asoma(punto, QSize(0, 0));
    switch (m_eGesto) {
    case eSelecciona:
    case eCrea:
        return PonRubberBand(GeometriaDiseno::MueveBordes(QRect(m_pulsado, QSize(0, 0)), Qt::RightEdge | Qt::BottomEdge, delta));
    case eRedimensionaContenedor: {
        const QSize mas(m_bordes & Qt::RightEdge ? delta.x() : 0, m_bordes & Qt::BottomEdge ? delta.y() : 0);
        return PonRubberBand(QRect(QPoint(), AjustaSizeContenedor(m_pContenedor->size() + mas)));
    }
    case eMueve:
        // The distance counts from the press, not from the previous event. This works because the
        // controls keep their old rectangles until the release.
        m_gestor.MoveRubberbands(delta);
        return Repinta();
    case eRedimensiona:
        m_gestor.GetTrackerLider()->ResizeRubberband(m_bordes, delta);
        return Repinta();
    case eSinGesto:
        return;
    }
}

// In a scroll area the rubber band may extend beyond this widget.
void VCTrackerContenedor::PonRubberBand(QRect const &rect)
{
    m_rectGesto = rect;
    if (!m_pRubberBand)
        m_pRubberBand = new QRubberBand(QRubberBand::Rectangle, m_pArea ? m_pArea->viewport() : this);
    // The viewport is the parent in a scroll area, so the band needs this widget's offset.
    // m_rectGesto stays in the widget's own coordinates.
    m_pRubberBand->setGeometry(m_pArea ? rect.translated(pos()) : rect);
    m_pRubberBand->show();
}

void VCTrackerContenedor::OnSuelta()
{
    const EGesto eGesto = std::exchange(m_eGesto, eSinGesto);
    const bool bArrastrado = std::exchange(m_bArrastrando, false);
    delete m_pRubberBand;
    // A click creates a control, too: OnPulsa has left a rectangle of size 0,0 at the pressed
    // point.
    if (eGesto == eCrea)
        return CreaControl(m_rectGesto);
    if (!bArrastrado) {                                  // a click in a selected control selects the control inside it
        VCControlFantasma const *pFantasma = eGesto == eMueve ? GetFantasmaEn(m_pulsado) : nullptr;
        if (pFantasma && !m_gestor.GetTracker(pFantasma))
            SeleccionaMapControles({pFantasma->GetMapObjeto()});
    } else if (eGesto == eSelecciona) {
        CreaTrackersRectSel(m_rectGesto);
    } else if (eGesto == eRedimensionaContenedor) {
        RedimensionaContenedor(m_rectGesto.size(), GetTextoRedimensionar());
    } else if (EsEditable()) {
        AbrePaso(eGesto == eMueve ? VCWidgetTrackerGestor::tr("Mover") : VCWidgetTrackerGestor::tr("Redimensionar"));
        // Only controls with a rubber band change: all selected ones after a move, the leader
        // alone after a resize.
        m_gestor.FitTrackersToRubberbands();
        CierraPaso();
    }
}

void VCTrackerContenedor::CreaTrackersRectSel(QRect const &rect)
{
    for (auto const &pFantasma : m_fantasmas) {
        // Touching the rectangle is enough. After a press with Shift or Ctrl the earlier selection
        // still exists, and AddTracker adds no control twice.
        if (pFantasma->GetRect().intersects(rect))
            m_gestor.AddTracker(pFantasma.get());
    }
    AnunciaSeleccion();
}

void VCTrackerContenedor::CancelaGesto()
{
    // Arrow keys leave their undo step open. It must end here, or the changes of the next mouse
    // gesture would fall into it.
    if (m_bPasoDeFlechas)
        CierraPaso();
    m_eGesto = eSinGesto;
    delete m_pRubberBand;
    // A rectangle left behind would be applied by the next FitTrackersToRubberbands, even to
    // controls that the new gesture does not touch.
    m_gestor.RemoveRubberbands();
    if (std::exchange(m_bArrastrando, false))
        Repinta();
}
