/*
 * Supplies the tree behind the table editors and decides which keys belong to a cell editor and
 * which to its row. edit() opens an editor and remembers the focused widget inside it as
 * untouched, in m_pSinTocar. From then on eventFilter() sees that widget's events first: Delete
 * goes to the tree's own action, and the first other key or click clears the mark.
 * EsCeldaSinTocar() lets other code ask about the same state.
 */
#include "vcceldastreeview.h"
#include "properties/sheet/vcmapdelegate.h"
#include <QAction>
#include <QApplication>
#include <QKeyEvent>
#include <QScopedValueRollback>

namespace {
// An editor needs more height than a line of text.
class DelegadoDeCeldasAltas : public VCMapDelegate
{
public:
    using VCMapDelegate::VCMapDelegate;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override
    {
        // The width of 0 leaves the column width alone and raises just the height: with a font 15
        // pixels high, a row gets at least 23.
        return VCMapDelegate::sizeHint(opcion, index).expandedTo(QSize(0, opcion.fontMetrics.height() + 8));
    }
};
}

VCCeldasTreeView::VCCeldasTreeView(QWidget *pParent) : VCTreeView(pParent)
{
    setItemDelegate(new DelegadoDeCeldasAltas(this));
    SetSoloLectura(false);
}

void VCCeldasTreeView::AjustaColumna(int nColumna, int nLetrasMinimas)
{
    // Widths are counted in digits. With digits 8 pixels wide and a minimum of 14, contents of 60
    // pixels give max(84, 112) = 112, and contents of 100 give 124.
    const int nLetra = fontMetrics().horizontalAdvance(QLatin1Char('0'));
    setColumnWidth(nColumna, qMax(sizeHintForColumn(nColumna) + 3 * nLetra, nLetrasMinimas * nLetra));
}

void VCCeldasTreeView::EditaActual()
{
    // The override below hides Qt's edit(index), so this passes the same arguments as that slot
    // does. AllEditTriggers opens the editor whatever triggers the view has set.
    edit(currentIndex(), AllEditTriggers, nullptr);
}

// With Shift or Ctrl the user extends the selection: no editor opens then, so that keys apply to the rows.
static bool ExtiendeSeleccion(QInputEvent const *pEvento)
{
    return pEvento->modifiers() & (Qt::ShiftModifier | Qt::ControlModifier);
}

void VCCeldasTreeView::keyPressEvent(QKeyEvent *pEvento)
{
    // The base class may move the current cell and call edit() during this event. The flag is
    // restored on return, so it holds for this one event.
    const QScopedValueRollback<bool> extiende(m_bExtiende, ExtiendeSeleccion(pEvento));
    VCTreeView::keyPressEvent(pEvento);
}

void VCCeldasTreeView::mousePressEvent(QMouseEvent *pEvento)
{
    const QScopedValueRollback<bool> extiende(m_bExtiende, ExtiendeSeleccion(pEvento));
    VCTreeView::mousePressEvent(pEvento);
}

bool VCCeldasTreeView::edit(QModelIndex const &index, EditTrigger trigger, QEvent *pEvento)
{
    if (m_bExtiende || !VCTreeView::edit(index, trigger, pEvento))
        return false;
    // The focus widget may be a child of the editor or lie outside the tree; just one inside the
    // viewport counts. A filter installed last runs first, so this one comes before the
    // delegate's.
    QWidget *pFoco = QApplication::focusWidget();
    m_pSinTocar = viewport()->isAncestorOf(pFoco) ? pFoco : nullptr;
    if (m_pSinTocar)
        m_pSinTocar->installEventFilter(this);
    return true;
}

bool VCCeldasTreeView::EsCeldaSinTocar(QWidget const *pFoco)
{
    // Climbs to the nearest tree of this class, since the caller has just the focus widget. Null,
    // or a widget outside such a tree, gives false.
    for (QWidget const *p = pFoco; p; p = p->parentWidget()) {
        if (auto const *pCeldas = qobject_cast<VCCeldasTreeView const *>(p))
            return pCeldas->m_pSinTocar == pFoco;
    }
    return false;
}

static bool EsModificadora(int nTecla)
{
    // Pressing Shift or Ctrl alone types nothing, so it must not count as using the editor;
    // otherwise Ctrl+C could no longer reach the row.
    return (nTecla >= Qt::Key_Shift && nTecla <= Qt::Key_ScrollLock) || nTecla == Qt::Key_AltGr;
}

bool VCCeldasTreeView::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const QEvent::Type eTipo = pEvento->type();
    // Editors that were used or replaced keep the filter, but their events pass through here
    // unchanged.
    if (pObjeto != m_pSinTocar)
        return VCTreeView::eventFilter(pObjeto, pEvento);
    if (eTipo == QEvent::KeyPress || eTipo == QEvent::ShortcutOverride) {
        auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
        // Delete on the keypad counts too; with Ctrl, Shift or Alt the key stays with the editor.
        const bool bBorra = pTecla->key() == Qt::Key_Delete && !(pTecla->modifiers() & ~Qt::KeypadModifier);
        for (QAction *pAction : bBorra ? actions() : QList<QAction *>()) {
            if (!pAction->isEnabled() || !pAction->shortcuts().contains(QKeySequence(QKeySequence::Delete)))
                continue;
            // Accepting the ShortcutOverride makes Qt send the key as a KeyPress, and that second
            // event triggers the action. Without this split the action could run on the wrong
            // event.
            pEvento->accept();
            if (eTipo == QEvent::KeyPress)
                pAction->trigger();
            return true;
        }
        if (eTipo == QEvent::KeyPress && !EsModificadora(pTecla->key()))
            m_pSinTocar = nullptr;
    } else if (eTipo == QEvent::MouseButtonPress || eTipo == QEvent::InputMethod) {
        m_pSinTocar = nullptr;
    }
    return VCTreeView::eventFilter(pObjeto, pEvento);
}

void VCCeldasTreeView::rowsInserted(QModelIndex const &padre, int nPrimera, int nUltima)
{
    // The base class must know the new rows before their parent is expanded.
    VCTreeView::rowsInserted(padre, nPrimera, nUltima);
    expand(padre);
}
