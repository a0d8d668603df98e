/*
 * Keeps the selection of a container and changes its controls together. m_trackers holds them in
 * the order of selection, and m_pLider must point to one of them, or be null if there are none.
 * Complete commands run through EnUnPaso, which checks that they are allowed and encloses them in
 * an undo step. Functions for drags and arrow keys leave that step to the caller. Group movements
 * adjust the rectangle around all controls first and then shift each by the same distance, which
 * preserves their arrangement.
 */
#include "vcwidgettrackergestor.h"
#include "design/canvas/vcctrlbase.h"
#include "geometriadiseno.h"
#include "vctrackercontenedor.h"

using namespace GeometriaDiseno;

// --- The selection -----------------------------------------------------------------------------------------------------

VCWidgetTracker *VCWidgetTrackerGestor::GetTracker(VCControlFantasma const *pFantasma) const
{
    const auto it = std::find_if(m_trackers.begin(), m_trackers.end(), [=](auto const *p) { return p->GetFantasma() == pFantasma; });
    return it == m_trackers.end() ? nullptr : *it;
}

VCWidgetTracker *VCWidgetTrackerGestor::AddTracker(VCControlFantasma *pFantasma)
{
    // A control has at most one tracker, so callers may add it again without checking.
    if (VCWidgetTracker *pTracker = GetTracker(pFantasma))
        return pTracker;
    m_trackers.append(new VCWidgetTracker(pFantasma, m_pTracker));
    if (!m_pLider)
        m_pLider = m_trackers.last();
    return m_trackers.last();
}

void VCWidgetTrackerGestor::QuitaTracker(VCWidgetTracker *pTracker)
{
    m_trackers.removeOne(pTracker);
    delete pTracker;
    // The control selected last becomes the leader, even if the removed one was not the leader.
    // The caller's pointer is invalid from here on.
    m_pLider = m_trackers.isEmpty() ? nullptr : m_trackers.last();
}

void VCWidgetTrackerGestor::BorraTrackers()
{
    m_pLider = nullptr;
    qDeleteAll(std::exchange(m_trackers, {}));
}

QRect VCWidgetTrackerGestor::CalculaRectTrackers() const
{
    QList<QRect> rects;
    for (VCWidgetTracker const *pTracker : m_trackers)
        rects.append(pTracker->GetRect());
    return Union(rects);
}

// --- Moving and resizing -----------------------------------------------------------------------------------------------

void VCWidgetTrackerGestor::MoveRubberbands(QPoint const &delta)
{
    const QRect todo = CalculaRectTrackers();
    // The group is adjusted as a whole. If it begins at x 10, is dragged by -15 and is stopped at
    // 0, each control moves by -10. Adjusting them one by one would push them together at the
    // border.
    const QPoint valido = m_pTracker->AjustaPosicion(todo.translated(delta)) - todo.topLeft();
    for (VCWidgetTracker *pTracker : qAsConst(m_trackers))
        pTracker->m_rubberband = pTracker->GetRect().translated(valido);
}

void VCWidgetTrackerGestor::FitTrackersToRubberbands()
{
    for (VCWidgetTracker *pTracker : qAsConst(m_trackers))
        pTracker->FitToRubberband();
}

void VCWidgetTrackerGestor::RemoveRubberbands()
{
    for (VCWidgetTracker *pTracker : qAsConst(m_trackers))
        pTracker->m_rubberband.reset();
}

void VCWidgetTrackerGestor::Desplaza(QPoint const &delta)
{
    for (VCWidgetTracker *pTracker : qAsConst(m_trackers))
        pTracker->GetFantasma()->Coloca(pTracker->GetRect().translated(delta));
}

void VCWidgetTrackerGestor::DesplazaTrackers(Qt::Orientation o, int nPixels)
{
    const QRect todo = CalculaRectTrackers();
    // Only the component along the direction of movement is used. Otherwise an adjustment to the
    // grid could also shift the controls sideways.
    Desplaza(Avance(o, Componente(m_pTracker->AjustaPosicion(todo.translated(Avance(o, nPixels))), o) - Inicio(todo, o)));
}

void VCWidgetTrackerGestor::MeteEnContenedor()
{
    const QRect todo = CalculaRectTrackers();
    Desplaza(PosicionDentro(todo, m_pTracker->GetContenedor()->size(), false) - todo.topLeft());
}

void VCWidgetTrackerGestor::ResizeTrackers(Qt::Orientation o, int nPixels)
{
    VCContenedorControles const *pContenedor = m_pTracker->GetContenedor();
    // This is the first pixel after the group. In a container 200 wide, a group whose last pixel
    // is 189 gives 190. Enlarging it by 15 without the grid asks for 205, is limited to 200, and
    // so adds 10 to each control. No control ends beyond the group, so none can grow out of the
    // container.
    const int nBorde = Fin(CalculaRectTrackers(), o) + 1;
    const int nPedido = pContenedor->IsGridEnabled() ? RedondeaGrid(nBorde + nPixels) : nBorde + nPixels;
    const QPoint delta = Avance(o, qMin(nPedido, Fin(pContenedor->rect(), o) + 1) - nBorde);
    for (VCWidgetTracker *pTracker : qAsConst(m_trackers)) {
        const QRect rect = pTracker->GetRect();
        // Shrinking a control 5 wide by 8 gives 0, not a negative size.
        pTracker->GetFantasma()->Coloca(QRect(rect.topLeft(), (rect.size() + QSize(delta.x(), delta.y())).expandedTo(QSize(0, 0))));
    }
}

// --- Undo steps --------------------------------------------------------------------------------------------------------

template <typename Haz> void VCWidgetTrackerGestor::EnUnPaso(QString const &szTexto, Haz haz)
{
    // This check lets the commands use the leader and the first list element without testing for
    // an empty selection. A return inside haz leaves only haz, so the step is still closed.
    if (!m_pLider || !m_pTracker->EsEditable())
        return;
    m_pTracker->AbrePaso(szTexto);
    haz();
    m_pTracker->CierraPaso();
}

// Sorts the controls by position. If two begin at the same place, the one selected later comes first.
QList<VCWidgetTracker *> VCWidgetTrackerGestor::GetListaOrdenadaTrackers(Qt::Orientation o) const
{
    QList<VCWidgetTracker *> lista(m_trackers.rbegin(), m_trackers.rend());
    // The sort must be stable, because only the reversed order of the copy decides between equal
    // positions.
    std::stable_sort(lista.begin(), lista.end(), [o](auto *a, auto *b) { return Inicio(a->GetRect(), o) < Inicio(b->GetRect(), o); });
    return lista;
}

// Returns the average distance from the last pixel of a control to the first pixel of the next one. It is 1 if they touch.
int VCWidgetTrackerGestor::CalculaEspacioEntreControles(Qt::Orientation o, QList<VCWidgetTracker *> const &ordenados)
{
    int nSuma = 0;
    // Controls at 0 to 9, 20 to 29 and 36 to 45 have distances 11 and 7, which gives 9.
    // Overlapping controls contribute zero or negative values.
    for (int i = 1; i < ordenados.size(); i++)
        nSuma += Inicio(ordenados[i]->GetRect(), o) - Fin(ordenados[i - 1]->GetRect(), o);
    return nSuma / qMax(1, ordenados.size() - 1);
}

void VCWidgetTrackerGestor::AlinearControles(Qt::Alignment alineacion)
{
    EnUnPaso(tr("Alinear"), [&] {
        for (VCWidgetTracker *pTracker : qAsConst(m_trackers)) {
            if (pTracker != m_pLider)
                pTracker->MoveControl(PosicionAlineada(pTracker->GetRect(), m_pLider->GetRect(), alineacion));
        }
    });
}

void VCWidgetTrackerGestor::AdjuntarControles(Qt::Orientation o)
{
    EnUnPaso(tr("Adjuntar"), [&] {
        const QList<VCWidgetTracker *> lista = GetListaOrdenadaTrackers(o);
        QPoint posicion = PosicionAlineada(lista.first()->GetRect(), m_pLider->GetRect(), o == Qt::Horizontal ? Qt::AlignTop : Qt::AlignLeft);
        for (VCWidgetTracker *pTracker : lista) {
            pTracker->MoveControl(posicion);
            // The rectangle is read again because MoveControl may have put the control elsewhere.
            // A control that now covers 20 to 49 makes the next one start at 50.
            const QRect rect = pTracker->GetRect();
            posicion = rect.topLeft() + Avance(o, Fin(rect, o) + 1 - Inicio(rect, o));
        }
    });
}

void VCWidgetTrackerGestor::RepartirControles(Qt::Orientation o)
{
    EnUnPaso(tr("Repartir"), [&] {
        const QList<VCWidgetTracker *> lista = GetListaOrdenadaTrackers(o);
        const int nEspacio = CalculaEspacioEntreControles(o, lista);
        if (nEspacio < lista.size() - 1)
            return;
        for (int i = 1; i < lista.size(); i++) {
            const QRect rect = lista[i]->GetRect();
            // The previous control has already been moved, so its new end counts. With the
            // controls 0 to 9, 20 to 29 and 36 to 45 and no grid, the second moves to 18 and ends
            // at 27, and the third stays at 36.
            lista[i]->MoveControl(rect.topLeft() + Avance(o, Fin(lista[i - 1]->GetRect(), o) + nEspacio - Inicio(rect, o)));
        }
    });
}

void VCWidgetTrackerGestor::CentrarControles(Qt::Orientation o)
{
    EnUnPaso(tr("Centrar"), [&] {
        // In a container 200 wide the centre is 99. A group from 10 to 49 has its centre at 29 and
        // moves by 70, before any adjustment to the grid.
        DesplazaTrackers(o, Componente(m_pTracker->GetContenedor()->rect().center() - CalculaRectTrackers().center(), o));
    });
}

void VCWidgetTrackerGestor::ResizeControles(ETipoResize eTipo)
{
    EnUnPaso(tr("Redimensionar"), [&] {
        // The size is copied first, because the loop resizes the leader, too, and the grid may
        // change it.
        const QSize lider = m_pLider->GetRect().size();
        for (VCWidgetTracker *pTracker : qAsConst(m_trackers)) {
            const QSize suyo = pTracker->GetRect().size();
            // With a leader of 80x20 and a control of 50x30, eMismoAncho gives 80x30, eMismoAlto
            // 50x20 and eMismoSize 80x20.
            pTracker->ResizeControl(QSize((eTipo == eMismoAlto ? suyo : lider).width(), (eTipo == eMismoAncho ? suyo : lider).height()));
        }
    });
}

void VCWidgetTrackerGestor::ResizeControlesToContent()
{
    EnUnPaso(tr("Ajustar tamaño a contenido"), [&] {
        const int nHolgura = m_pTracker->GetContenedor()->IsGridEnabled() ? PasoGrid / 2 : 0;      // so that the grid rounds up
        // Each control gets the size of its own content, not that of the leader, and keeps its top
        // left corner as the starting point.
        for (VCWidgetTracker *pTracker : qAsConst(m_trackers))
            pTracker->ResizeControl(pTracker->GetFantasma()->m_pControl->GetSizeHint() + QSize(nHolgura, nHolgura));
    });
}

void VCWidgetTrackerGestor::RemoveAll()
{
    EnUnPaso(tr("Eliminar"), [&] { m_pTracker->DeleteMapControles(m_pTracker->GetMapObjetosSeleccionados()); });
}
