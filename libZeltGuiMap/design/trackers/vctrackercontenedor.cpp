/*
 * Manages the controls of one container for editing: each control gets a phantom, and each
 * selected one also a tracker in m_gestor that refers to the phantom. Input reaches this widget
 * directly or through the event filter, and goes on to the mouse and keyboard functions. Changes
 * are made between AbrePaso() and CierraPaso(), which also moves the contents of layouts.
 * Repinta() then updates the sheet that shows the selection. Trackers must be deleted before their
 * phantoms, and objects are remembered by map object when controls are created again.
 */
#include "vctrackercontenedor.h"
#include "arrastrecampos.h"
#include "catalogue/forms/control.h"
#include "catalogue/reglas.h"
#include "design/canvas/vcctrlbase.h"
#include "editviews/base/vcundocommandmo.h"
#include "geometriadiseno.h"
#include <QDropEvent>
#include <QIcon>
#include <QPainter>
#include <QRubberBand>
#include <QScrollArea>
#include <QSet>

constexpr int HuecoEntreNuevos = 6;

VCTrackerContenedor::VCTrackerContenedor(QWidget *pParent) : QWidget(pParent), m_pHoja(new QWidget(this))
{
    setFocusPolicy(Qt::StrongFocus);
    // Mouse moves are needed even when no button is pressed, for example to adapt the cursor.
    setMouseTracking(true);
    setAcceptDrops(true);
    // Mouse events pass through the sheet to this widget. The filter lets PintaHoja() paint on it
    // without a class of its own.
    m_pHoja->setAttribute(Qt::WA_TransparentForMouseEvents);
    m_pHoja->installEventFilter(this);
}

VCTrackerContenedor::~VCTrackerContenedor()
{
    // The QPointer is null if Qt has already deleted the band, so it can't be deleted twice.
    delete m_pRubberBand;
}

void VCTrackerContenedor::SetContenedor(VCContenedorControles *pContenedor)
{
    m_pContenedor = pContenedor;
    pContenedor->setParent(this);
    pContenedor->setAttribute(Qt::WA_TransparentForMouseEvents);
    // A widget that gets a new parent is placed above its siblings, so the sheet has to be raised
    // over the container again.
    m_pHoja->raise();
}

void VCTrackerContenedor::PonEnScrollArea(QScrollArea *pArea)
{
    m_pArea = pArea;
    pArea->setWidget(this);
    pArea->setFocusProxy(this);
    pArea->viewport()->installEventFilter(this);
    // This has to follow setWidget(), which turns the automatic background on.
    setAutoFillBackground(false);
}

bool VCTrackerContenedor::EsEditable() const
{
    return !m_bSoloLectura && PuedeModificarse(m_pContenedor->GetMapObjetoContenedor());
}

void VCTrackerContenedor::SetSoloLectura(bool bSoloLectura)
{
    m_bSoloLectura = bSoloLectura;
    // Ends a gesture or a pending new control, which would otherwise continue although editing is
    // no longer allowed.
    if (bSoloLectura)
        SetOperacionNinguna();
    m_pHoja->update();
}

void VCTrackerContenedor::SetMostrarDimCtrls(bool bMostrar)
{
    m_bMostrarDimCtrls = bMostrar;
    m_pHoja->update();
}

bool VCTrackerContenedor::event(QEvent *pEvento)
{
    switch (pEvento->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::MouseButtonRelease:
        return OnRaton(static_cast<QMouseEvent *>(pEvento), static_cast<QMouseEvent *>(pEvento)->pos());
    case QEvent::KeyPress:
        if (OnTecla(static_cast<QKeyEvent *>(pEvento)))
            return true;
        break;
    case QEvent::KeyRelease:
        // A key that is held down also sends repeated releases. Ignoring them makes the whole
        // movement a single step.
        if (m_bPasoDeFlechas && !static_cast<QKeyEvent *>(pEvento)->isAutoRepeat())
            CierraPaso();
        break;
    case QEvent::FocusOut:
        CancelaGesto();
        break;
    default:
        break;
    }
    return QWidget::event(pEvento);
}

bool VCTrackerContenedor::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == m_pHoja && pEvento->type() == QEvent::Paint)
        PintaHoja();
    // In a scroll area the parent is the viewport, so this handles presses next to the container.
    // The position is converted because the mouse functions expect points relative to this widget.
    auto const *pRaton = pObjeto == parent() ? dynamic_cast<QMouseEvent *>(pEvento) : nullptr;
    return pRaton && OnRaton(pRaton, mapFromParent(pRaton->pos()));
}

// --- Controls ----------------------------------------------------------------------------------------------------------

VCControlFantasma *VCTrackerContenedor::AddFantasma(VCCtrlBase *pControl)
{
    return m_fantasmas.emplace_back(std::make_unique<VCControlFantasma>(pControl, this)).get();
}

VCControlFantasma *VCTrackerContenedor::BuscaFantasma(VCMapObjeto const *pObjeto) const
{
    const auto it = std::find_if(m_fantasmas.begin(), m_fantasmas.end(), [=](auto const &p) { return p->GetMapObjeto() == pObjeto; });
    // A phantom whose map object is gone returns null, so a search for null must not find it.
    return pObjeto && it != m_fantasmas.end() ? it->get() : nullptr;
}

void VCTrackerContenedor::SetMapObjetoContenedor(VCMapObjeto *pObjeto)
{
    CancelaGesto();
    // Remember map objects, not trackers or phantoms, because both are deleted below. Objects
    // without a new control drop out of the selection, and SeleccionChanged isn't emitted for
    // that.
    const QList<VCMapObjeto *> elegidos = GetMapObjetosSeleccionados();
    VCMapObjeto const *pLider = m_gestor.GetTrackerLider() ? m_gestor.GetTrackerLider()->GetFantasma()->GetMapObjeto() : nullptr;
    m_gestor.BorraTrackers();
    m_fantasmas.clear();
    m_pContenedor->hide();                               // creating and deleting widgets is much faster if they are hidden
    m_pContenedor->SetMapObjetoContenedor(pObjeto);
    m_pContenedor->show();
    for (VCCtrlBase *pControl : m_pContenedor->GetControles())
        AddFantasma(pControl);
    for (VCMapObjeto const *pElegido : elegidos) {
        VCControlFantasma *pFantasma = BuscaFantasma(pElegido);
        // The first tracker added becomes the leader, so the earlier leader has to be set again.
        VCWidgetTracker *pTracker = pFantasma ? m_gestor.AddTracker(pFantasma) : nullptr;
        if (pTracker && pElegido == pLider)
            m_gestor.SetTrackerLider(pTracker);
    }
    ResizeToWidget();
}

void VCTrackerContenedor::ActualizaMapControles(QList<VCMapObjeto *> const &objetos)
{
    for (VCMapObjeto const *pObjeto : objetos) {
        // Only the control is replaced. The phantom stays the same object, so the trackers that
        // refer to it remain valid and the selection is kept.
        if (VCControlFantasma *pFantasma = BuscaFantasma(pObjeto))
            pFantasma->m_pControl = m_pContenedor->RenuevaControl(pFantasma->m_pControl);
    }
    m_pContenedor->OnControlesChanged();
    Repinta();
}

void VCTrackerContenedor::ResizeToWidget()
{
    // The margin makes room for the handles on the right and below, which would otherwise be
    // clipped.
    resize(m_pContenedor->size() + QSize(VCWidgetTracker::Margen, VCWidgetTracker::Margen));
    m_pHoja->resize(size());
    m_pHoja->update();
    Repinta();
}

// --- The selection -----------------------------------------------------------------------------------------------------

QList<VCMapObjeto *> VCTrackerContenedor::GetMapObjetosSeleccionados() const
{
    QList<VCMapObjeto *> objetos;
    for (VCWidgetTracker const *pTracker : m_gestor.GetTrackers())
        objetos.append(pTracker->GetFantasma()->GetMapObjeto());
    // A selected control may have lost its map object, so the list can be shorter than the list of
    // trackers.
    objetos.removeAll(nullptr);
    return objetos;
}

void VCTrackerContenedor::SeleccionaMapControles(QList<VCMapObjeto *> const &objetos)
{
    CancelaGesto();
    m_gestor.BorraTrackers();
    for (VCMapObjeto const *pObjeto : objetos) {
        // Objects without a control here are skipped. If none is left, the container is selected.
        if (VCControlFantasma *pFantasma = BuscaFantasma(pObjeto))
            m_gestor.AddTracker(pFantasma);
    }
    AsomaLider();
    AnunciaSeleccion();
}

// Call this last: a handler of the signal may end an edit, after which all controls are created again.
void VCTrackerContenedor::AnunciaSeleccion()
{
    Repinta();
    VCWidgetTracker const *pLider = m_gestor.GetTrackerLider();
    emit SeleccionChanged(pLider ? pLider->GetFantasma()->GetMapObjeto() : m_pContenedor->GetMapObjetoContenedor());
}

void VCTrackerContenedor::OlvidaSeleccion()
{
    CancelaGesto();
    m_gestor.BorraTrackers();
    Repinta();
}

std::optional<QRect> VCTrackerContenedor::GetRectLider() const
{
    VCWidgetTracker const *pLider = m_gestor.GetTrackerLider();
    return pLider ? std::optional(pLider->m_rubberband.value_or(pLider->GetRect())) : std::nullopt;
}

void VCTrackerContenedor::AsomaLider()
{
    const std::optional<QRect> rect = GetRectLider();
    // The margins are half the leader's size plus the handles, measured from its center, so they
    // cover the whole frame.
    if (rect && isVisible())
        Asoma(rect->center(), rect->size() / 2 + QSize(VCWidgetTracker::Margen, VCWidgetTracker::Margen));
}

// Scrolls only if nothing of the area is visible: a control wider than the window would jump from one end to the other.
void VCTrackerContenedor::Asoma(QPoint const &punto, QSize const &margen)
{
    for (QWidget *p = parentWidget(); p; p = p->parentWidget()) {
        if (auto *pArea = qobject_cast<QScrollArea *>(p)) {
            // The rectangles are compared in the coordinates of the scrolled widget, which may be
            // an ancestor several levels up, as with report sections. Only the innermost scroll
            // area is considered.
            const QPoint enArea = mapTo(pArea->widget(), punto), esquina(margen.width(), margen.height());
            const QRect visto(pArea->widget()->mapFrom(pArea->viewport(), QPoint()), pArea->viewport()->size());
            if (!visto.intersects({enArea - esquina, enArea + esquina}))
                pArea->ensureVisible(enArea.x(), enArea.y(), margen.width(), margen.height());
            return;
        }
    }
}

// --- Painting ----------------------------------------------------------------------------------------------------------

void VCTrackerContenedor::Repinta()
{
    // The container's handles appear or disappear when the selection becomes empty or stops being
    // so, and they lie outside the trackers' area. With m_bMostrarDimCtrls, the outline of any
    // control may have changed.
    const bool bTodo = m_bMostrarDimCtrls || m_pintado.isEmpty() != m_gestor.GetTrackers().isEmpty();
    QList<QRect> marcos, bandas;
    for (VCWidgetTracker const *pTracker : m_gestor.GetTrackers()) {
        marcos.append(pTracker->GetMarco());
        if (pTracker->m_rubberband)
            bandas.append(*pTracker->m_rubberband);
    }
    const QRegion ahora = QRegion(GeometriaDiseno::Union(marcos)) | GeometriaDiseno::Union(bandas);
    // The former area is included to erase the frames from their old positions.
    m_pHoja->update(bTodo ? QRegion(rect()) : ahora | m_pintado);
    m_pintado = ahora;
    emit TrackersChanged();
}

void VCTrackerContenedor::PintaHoja()
{
    QPainter painter(m_pHoja);
    painter.setPen(QPen(Qt::red, 1, Qt::DotLine));
    // drawRect() with a pen of width 1 covers one pixel more than the size in each direction,
    // hence the -1.
    for (size_t i = 0; m_bMostrarDimCtrls && i < m_fantasmas.size(); i++)
        painter.drawRect(m_fantasmas[i]->GetRect().adjusted(0, 0, -1, -1));

    VCWidgetTracker const *pLider = m_gestor.GetTrackerLider();
    // Handles for the container are drawn only if it can be resized here: in a scroll area,
    // editable and without a selected control. There are none on the left or at the top because
    // its origin is fixed.
    if (!pLider && m_pArea && EsEditable()) {
        painter.setPen(QPen(Qt::black, 1, Qt::DashLine));
        painter.drawRect(m_pContenedor->rect().adjusted(0, 0, -1, -1));
        painter.setPen(Qt::black);
        painter.setBrush(Qt::red);
        for (const Qt::Edges bordes : {Qt::Edges(Qt::RightEdge), Qt::Edges(Qt::BottomEdge), Qt::RightEdge | Qt::BottomEdge})
            painter.drawRect(GetPivote(bordes));
    }
    for (VCWidgetTracker const *pTracker : m_gestor.GetTrackers()) {
        if (pTracker != pLider)
            pTracker->Pinta(painter, false);
    }
    // The leader comes last so that the frames of the others don't cover it.
    if (pLider)
        pLider->Pinta(painter, true);

    QColor color = palette().color(QPalette::Highlight);
    painter.setPen(color);
    color.setAlpha(50);
    painter.setBrush(color);
    for (VCWidgetTracker const *pTracker : m_gestor.GetTrackers()) {
        if (pTracker->m_rubberband)
            painter.drawRect(pTracker->m_rubberband->adjusted(0, 0, -1, -1));
    }
}

// --- Changes -----------------------------------------------------------------------------------------------------------

void VCTrackerContenedor::AbrePaso(QString const &szTexto)
{
    // A new step is not one for arrow keys unless the flag is set after this call.
    m_bPasoDeFlechas = false;
    m_pContenedor->AbrePaso(szTexto);
    m_layouts.clear();
    // ArrastraContenidos() needs the rectangles from before the step to tell which controls were
    // inside a layout, so this must run before anything moves.
    for (VCWidgetTracker const *pTracker : m_gestor.GetTrackers()) {
        VCMapObjeto *pObjeto = pTracker->GetFantasma()->GetMapObjeto();
        if (pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Control && GetTipoControl(pObjeto) == EMITipoControl::Layout)
            m_layouts.append({pObjeto, pTracker->GetRect()});
    }
}

// Moves the controls inside a layout that was moved.
void VCTrackerContenedor::ArrastraContenidos()
{
    QSet<VCControlFantasma *> arrastrados;
    // Coloca() emits signals, so the list is emptied first and the loop runs over its own copy.
    for (auto const &[pObjeto, antes] : std::exchange(m_layouts, {})) {
        VCControlFantasma const *pLayout = BuscaFantasma(pObjeto);
        // Contents follow only a pure move. A layout that was resized, stayed in place or no
        // longer exists leaves them alone.
        if (!pLayout || pLayout->GetRect().size() != antes.size() || pLayout->GetRect() == antes)
            continue;
        for (auto const &pFantasma : m_fantasmas) {
            // Selected controls are excluded because they are moved as part of the selection. The
            // set prevents a control inside two selected layouts from moving twice.
            const bool bDentro = antes.contains(pFantasma->GetRect()) && !m_gestor.GetTracker(pFantasma.get());
            if (bDentro && !arrastrados.contains(pFantasma.get())) {
                arrastrados.insert(pFantasma.get());
                // If the layout went from (10, 10) to (40, 10), its contents move by (30, 0).
                pFantasma->Coloca(pFantasma->GetRect().translated(pLayout->GetRect().topLeft() - antes.topLeft()));
            }
        }
    }
}

void VCTrackerContenedor::CierraPaso()
{
    m_bPasoDeFlechas = false;
    // The contents move before the container closes the step, so that they belong to the same step
    // as their layout.
    ArrastraContenidos();
    m_pContenedor->CierraPaso();
    Repinta();
    emit PasoCerrado();
}

QRect VCTrackerContenedor::AjustaRectToContenedor(QRect const &rect, bool bRedimension) const
{
    return GeometriaDiseno::AjustaRectToContenedor(rect, m_pContenedor->size(), m_pContenedor->IsGridEnabled(), bRedimension);
}

QPoint VCTrackerContenedor::AjustaPosicion(QRect const &rect) const
{
    return GeometriaDiseno::PosicionDentro(rect, m_pContenedor->size(), m_pContenedor->IsGridEnabled());
}

void VCTrackerContenedor::DeleteMapControles(QList<VCMapObjeto *> const &objetos)
{
    // The trackers refer to the phantoms erased below, so they have to go first.
    OlvidaSeleccion();
    for (VCMapObjeto const *pObjeto : objetos) {
        // Each object must have a phantom here and occur only once in the list, because the result
        // of the search is used directly.
        const auto it = std::find_if(m_fantasmas.begin(), m_fantasmas.end(), [=](auto const &p) { return p->GetMapObjeto() == pObjeto; });
        m_pContenedor->DeleteControl((*it)->m_pControl);
        m_fantasmas.erase(it);
    }
    VCMapObjeto *pPadre = m_pContenedor->GetMapObjetoContenedor();
    // The map objects are deleted in a second pass, when no control or phantom refers to them any
    // more. Handlers of MapControlPreDeleted can still read the object; afterwards they only get
    // its parent.
    for (VCMapObjeto *pObjeto : objetos) {
        m_pContenedor->AnotaCambio();
        emit MapControlPreDeleted(pObjeto);
        pPadre->DeleteObjeto(pObjeto);
        emit MapControlDeleted(pPadre);
    }
    AnunciaSeleccion();
}

// Rounds the width or height to the grid only if it changes. The container can't become too small for its controls, but it
// doesn't grow to include controls that are outside of it.
QSize VCTrackerContenedor::AjustaSizeContenedor(QSize size) const
{
    constexpr int nMaximo = 0x7FFF;
    const QSize actual = m_pContenedor->size();
    if (m_pContenedor->IsGridEnabled() && size.width() != actual.width())
        size.setWidth(GeometriaDiseno::RedondeaGrid(size.width()));
    if (m_pContenedor->IsGridEnabled() && size.height() != actual.height())
        size.setHeight(GeometriaDiseno::RedondeaGrid(size.height()));
    // The lower limit is the minimum or the current size, whichever is smaller. With a current
    // width of 300 and a minimum of 120, a request for 100 gives 120; with a minimum of 350 it
    // gives 300. The upper limit is nMaximo unless the container is already larger.
    return size.boundedTo(actual.expandedTo(QSize(nMaximo, nMaximo))).expandedTo(m_pContenedor->GetSizeMinimo().boundedTo(actual));
}

void VCTrackerContenedor::PonSizeContenedor(QSize const &size)
{
    const QSize nuevo = AjustaSizeContenedor(size);
    if (nuevo == m_pContenedor->size())
        return;
    // This opens no step itself, so the caller has to put one around it, as
    // RedimensionaContenedor() does.
    m_pContenedor->Redimensiona(nuevo);
    ResizeToWidget();
    emit MapContenedorGeometryChanged(m_pContenedor->GetMapObjetoContenedor());
}

void VCTrackerContenedor::RedimensionaContenedor(QSize const &size, QString const &szPaso)
{
    if (!EsEditable())
        return;
    AbrePaso(szPaso);
    PonSizeContenedor(size);
    CierraPaso();
}

// --- New controls ------------------------------------------------------------------------------------------------------

void VCTrackerContenedor::SetOperacionNinguna()
{
    CancelaGesto();
    unsetCursor();
    // The operation is reset before the signal, so a handler that calls this again doesn't cause a
    // second signal.
    if (std::exchange(m_eOperacion, eNinguna) != eNinguna)
        emit OperacionChanged(eNinguna);
}

void VCTrackerContenedor::SetOperacionNewControl(int nTipo, VCContenedorControles::ESubtipoControl eSubtipo)
{
    if (!EsEditable())
        return;
    constexpr int nLado = 22;
    // The pixmap has physical pixels, while the painter uses logical ones: an icon of 16 with a
    // border of 3 on each side makes 22.
    QPixmap dibujo(QSize(nLado, nLado) * devicePixelRatioF());
    dibujo.setDevicePixelRatio(devicePixelRatioF());
    dibujo.fill(Qt::transparent);
    QPainter painter(&dibujo);
    m_pContenedor->GetIconoControl(nTipo, eSubtipo).paint(&painter, 3, 3, 16, 16);
    painter.setPen(Qt::DashLine);
    painter.drawRect(0, 0, nLado - 1, nLado - 1);
    painter.end();
    // The hot spot is the top left corner of the dashed frame. The painter must have ended before
    // the pixmap is used.
    setCursor(QCursor(dibujo, 0, 0));
    m_nTipoNuevo = nTipo;
    m_eSubtipoNuevo = eSubtipo;
    m_eOperacion = eNuevoControl;
    emit OperacionChanged(m_eOperacion);
}

QPoint VCTrackerContenedor::GetLugarLibre() const
{
    QList<QRect> rects;
    for (auto const &pFantasma : m_fantasmas)
        rects.append(pFantasma->GetRect());
    if (rects.isEmpty())
        return QPoint(GeometriaDiseno::PasoGrid, GeometriaDiseno::PasoGrid);
    const QRect ocupado = m_gestor.GetTrackerLider() ? m_gestor.CalculaRectTrackers() : GeometriaDiseno::Union(rects);
    // If the lowest control ends at y = 49, the place is at 56, which leaves 6 free rows.
    return ocupado.bottomLeft() + QPoint(0, 1 + HuecoEntreNuevos);
}

void VCTrackerContenedor::CreaControl(QRect const &rect)
{
    // This resets only the operation. The type and subtype of the new control stay stored and are
    // used below.
    SetOperacionNinguna();
    if (!EsEditable())
        return;
    VCMapObjeto *pPadre = m_pContenedor->GetMapObjetoContenedor();
    // Opens the step directly on the container, because creating needs another undo command than
    // AbrePaso() sets up. No layouts are recorded, so closing the step moves no contents.
    m_pContenedor->AbrePaso(new VCUndoCommandMO(pPadre, VCUndoCommandMO::eCrear, m_pContenedor->GetTipoControles()));
    VCCtrlBase *pControl = m_pContenedor->CreaNewControl(rect, m_nTipoNuevo, m_eSubtipoNuevo);
    // The control may have chosen a size other than rect, so its actual geometry is fitted into
    // the container.
    pControl->SetRect(AjustaRectToContenedor(pControl->GetWidget()->geometry(), false));
    AddFantasma(pControl);
    TerminaAlta({pControl->GetMapObjeto()});
}

void VCTrackerContenedor::TerminaAlta(QList<VCMapObjeto *> const &nuevos)
{
    // The selection comes last because its signal may cause all controls to be created again. By
    // then the step is closed and the additions have been announced.
    CierraPaso();
    for (VCMapObjeto *pNuevo : nuevos)
        emit MapControlAdded(pNuevo);
    if (!nuevos.isEmpty())
        SeleccionaMapControles(nuevos);
}

bool VCTrackerContenedor::AddCampos(QByteArrayList const &formulas, std::optional<QPoint> punto)
{
    if (!EsEditable())
        return false;
    SetOperacionNinguna();
    QPoint lugar = punto.value_or(GetLugarLibre());
    QList<VCMapObjeto *> nuevos;
    VCMapObjeto *pPadre = m_pContenedor->GetMapObjetoContenedor();
    m_pContenedor->AbrePaso(new VCUndoCommandMO(pPadre, VCUndoCommandMO::eCrear, m_pContenedor->GetTipoControles()));
    for (QByteArray const &baFormula : formulas) {
        // The size isn't known yet, so only the corner is kept inside the container. On the grid,
        // 56 becomes 60. In a container 200 high, a place at 230 becomes 199.
        const QPoint ajustado = AjustaPosicion(QRect(lugar, QSize(1, 1)));
        for (VCCtrlBase *pControl : m_pContenedor->CreaControlesDeCampo(ajustado, baFormula, formulas)) {
            nuevos.append(pControl->GetMapObjeto());
            // A field can produce several controls. The next one starts below the lowest of them,
            // while x stays the same.
            lugar.setY(qMax(lugar.y(), AddFantasma(pControl)->GetRect().bottom() + 1 + HuecoEntreNuevos));
        }
    }
    TerminaAlta(nuevos);
    return !nuevos.isEmpty();
}

void VCTrackerContenedor::dragEnterEvent(QDragEnterEvent *pEvento)
{
    // The list is empty for data of another kind, fields of another table or a container without a
    // table, and then the drag is refused.
    pEvento->setAccepted(EsEditable()
                         && !GetCamposArrastrados(pEvento->mimeData(), GetTablaAsociada(m_pContenedor->GetMapObjetoContenedor())).isEmpty());
}

void VCTrackerContenedor::dropEvent(QDropEvent *pEvento)
{
    setFocus();
    // Without a table the list of fields is empty, so nothing is added and the drop isn't
    // accepted.
    VCMapObjeto const *pTabla = EsEditable() ? GetTablaAsociada(m_pContenedor->GetMapObjetoContenedor()) : nullptr;
    pEvento->setAccepted(AddCampos(GetCamposArrastrados(pEvento->mimeData(), pTabla), pEvento->pos()));
}
