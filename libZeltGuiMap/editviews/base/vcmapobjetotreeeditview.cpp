/*
 * Shows the sub-objects of a map object in a tree and keeps the user's place there when the model
 * is filled again. Reset() notes the current row, selection, collapsed branches and scroll
 * position, lets the model rebuild its rows and puts the state back, by object pointer or, if the
 * current object is gone, by row number. Changes of the current row made by the code run in
 * EnSilencio(), so that onChangeSelection() can follow once at the end. Around an undo,
 * OnUpdateView() notes the state before the objects change, and Reset() uses that instead.
 */
#include "vcmapobjetotreeeditview.h"
#include "barravista.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/windows/vcaction.h"
#include "vcmapobjetomodel.h"
#include "vcundocommandmo.h"
#include <QApplication>
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QScrollBar>
#include <QToolBar>

VCMapObjetoTreeEditView::VCMapObjetoTreeEditView(VCMapObjeto *pMapObjeto, VCTreeView *pTreeView, VCMapObjetoModel *pModel,
                                                 QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pMapObjeto, pParent, flags), m_pTreeView(pTreeView), m_pModeloObjetos(pModel)
{
    setCentralWidget(m_pTreeView);
    pModel->setParent(this);
    // setModel() gives the view a new selection model, so the connections to selectionModel()
    // below must come after it.
    m_pTreeView->setModel(pModel);
    m_pTreeView->setFrameShape(QFrame::NoFrame);
    m_pTreeView->setUniformRowHeights(true);
    // With this policy the context menu consists of the tree's own actions, which AddAccion() and
    // AddSeparador() fill.
    m_pTreeView->setContextMenuPolicy(Qt::ActionsContextMenu);
    connect(m_pTreeView->selectionModel(), &QItemSelectionModel::currentChanged, this, [this] {
        if (!m_bEnSilencio)
            onChangeSelection();
    });
    // Not subject to m_bEnSilencio: this signal also goes out while EnSilencio() runs.
    connect(m_pTreeView->selectionModel(), &QItemSelectionModel::selectionChanged, this, &VCMapObjetoEditView::selectionChanged);
}

void VCMapObjetoTreeEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    MuestraActual();
}

void VCMapObjetoTreeEditView::focusInEvent(QFocusEvent *pEvento)
{
    VCMapObjetoEditView::focusInEvent(pEvento);
    m_pTreeView->setFocus(Qt::OtherFocusReason);
}

// --- Actions -------------------------------------------------------------------------------------------------------------

void VCMapObjetoTreeEditView::CreaToolbar(QString const &szTitulo, char const *pszNombre)
{
    // Must run before AddAccion() and AddSeparador(), which use m_pToolBar without checking it.
    m_pToolBar = CreaBarraDeVista(this, szTitulo, pszNombre);
}

VCAction *VCMapObjetoTreeEditView::AddAccion(QIcon const &icono, QString const &szTexto, std::function<void()> const &ejecuta)
{
    auto *pAction = new VCAction(icono, szTexto, this);
    connect(pAction, &QAction::triggered, this, ejecuta);
    // Toolbar and tree share one action object, so enabling or disabling it takes effect in both
    // places.
    m_pToolBar->addAction(pAction);
    m_pTreeView->addAction(pAction);
    AnteponTeclas(pAction, m_pTreeView);
    return pAction;
}

void VCMapObjetoTreeEditView::AddSeparador()
{
    m_pTreeView->addAction(m_pToolBar->addSeparator());
}

// --- Selection -----------------------------------------------------------------------------------------------------------

void VCMapObjetoTreeEditView::onChangeSelection()
{
    MuestraActual();
    emit onMapObjetoSelectChange(GetObjetoActual());
}

VCMapObjeto *VCMapObjetoTreeEditView::GetObjetoActual() const
{
    VCMapObjeto *pObjeto = m_pModeloObjetos->GetMapObjeto(m_pTreeView->currentIndex());
    return pObjeto ? pObjeto : GetMapObjeto();
}

// Returns column 0 of the rows in each range, also if the range begins at another column. A range
// over rows 2 to 4 gives three indexes.
static QModelIndexList FilasSeleccionadas(QItemSelectionModel const *pSeleccion)
{
    QModelIndexList filas;                               // selectedRows() is slow: it compares every row with every range
    for (QItemSelectionRange const &rango : pSeleccion->selection()) {
        for (int n = rango.top(); n <= rango.bottom(); n++)
            filas.append(rango.model()->index(n, 0, rango.parent()));
    }
    return filas;
}

QList<VCMapObjeto *> VCMapObjetoTreeEditView::GetSeleccionados() const
{
    QList<VCMapObjeto *> objetos;
    m_pModeloObjetos->GetMapObjetos(FilasSeleccionadas(m_pTreeView->selectionModel()), objetos, false);
    return objetos;
}

QModelIndex VCMapObjetoTreeEditView::GetIndex(VCMapObjeto const *pObjeto) const
{
    return m_pModeloObjetos->GetIndexObjeto(pObjeto);
}

// Runs a change of the current row or selection without opening an editor and without calling onChangeSelection().
void VCMapObjetoTreeEditView::EnSilencio(std::function<void()> const &cambio)
{
    // Puts back the previous value, not false, so an inner call doesn't end the silence of an
    // outer one.
    const QScopedValueRollback<bool> silencio(m_bEnSilencio, true);
    const QAbstractItemView::EditTriggers triggers = m_pTreeView->editTriggers();
    // With the trigger CurrentChanged, the view would open an editor as soon as another cell
    // becomes current.
    m_pTreeView->setEditTriggers(QAbstractItemView::NoEditTriggers);
    cambio();
    m_pTreeView->setEditTriggers(triggers);
}

// Joins neighbouring rows into one range: a selection of thousands of ranges is painted slowly.
void VCMapObjetoTreeEditView::ReuneFilas(QModelIndex const &padre, Objetos const &objetos, QItemSelection &seleccion) const
{
    // Index in seleccion of the range that the next row may extend, or -1. An index is needed
    // because the recursion below appends the ranges of child rows, so the range of this level
    // needn't be the last one. With rows 1, 2 and 4 selected, the result is the ranges 1-2 and
    // 4-4.
    int nRango = -1;
    for (int n = 0; n < m_pModeloObjetos->rowCount(padre); n++) {
        const QModelIndex fila = m_pModeloObjetos->index(n, 0, padre);
        const QModelIndex fin = m_pModeloObjetos->index(n, m_pModeloObjetos->columnCount() - 1, padre);
        if (!objetos.contains(m_pModeloObjetos->GetMapObjeto(fila))) {
            nRango = -1;
        } else if (nRango >= 0) {
            seleccion[nRango] = QItemSelectionRange(seleccion.at(nRango).topLeft(), fin);
        } else {
            nRango = seleccion.size();
            seleccion.append(QItemSelectionRange(fila, fin));
        }
        ReuneFilas(fila, objetos, seleccion);
    }
}

void VCMapObjetoTreeEditView::PonSeleccion(Objetos const &objetos, QModelIndex const &actual)
{
    QItemSelectionModel *pSeleccion = m_pTreeView->selectionModel();
    pSeleccion->setCurrentIndex(actual, QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    // setCurrentIndex() has dealt with the current row, so for that row alone the walk through the
    // whole tree is left out.
    if (objetos.isEmpty() || objetos == Objetos {m_pModeloObjetos->GetMapObjeto(actual)})
        return;
    QItemSelection seleccion;
    ReuneFilas(QModelIndex(), objetos, seleccion);
    // Needs no Rows flag: the ranges from ReuneFilas() already reach from the first to the last
    // column.
    pSeleccion->select(seleccion, QItemSelectionModel::ClearAndSelect);
}

void VCMapObjetoTreeEditView::Select(QList<VCMapObjeto *> const &objetos)
{
    const QModelIndex ultimo = objetos.isEmpty() ? QModelIndex() : GetIndex(objetos.last());
    if (!ultimo.isValid())
        return;
    const QModelIndex actual = m_pTreeView->currentIndex();
    // If the row stays the same, keeps the column, too, so that an editor in the cell stays open.
    const bool bMismaFila = actual.siblingAtColumn(0) == ultimo;
    EnSilencio([&] { PonSeleccion(Objetos(objetos.begin(), objetos.end()), bMismaFila ? actual : ultimo); });
    m_pTreeView->scrollTo(ultimo);
    // Called here because EnSilencio() held it back. It also runs if the current row stayed the
    // same.
    onChangeSelection();
}

// --- Resetting -----------------------------------------------------------------------------------------------------------

void VCMapObjetoTreeEditView::AnotaContraidos(QModelIndex const &padre, Estado &estado) const
{
    for (int n = 0; n < m_pModeloObjetos->rowCount(padre); n++) {
        const QModelIndex fila = m_pModeloObjetos->index(n, 0, padre);
        // A row without children has nothing to collapse, so it isn't noted.
        if (m_pModeloObjetos->rowCount(fila) == 0)
            continue;
        if (!m_pTreeView->isExpanded(fila)) {
            VCMapObjeto const *pObjeto = m_pModeloObjetos->GetMapObjeto(fila);
            // Folder rows yield the edited object itself, so the pointer can't tell one folder
            // from another. Their row number is noted instead.
            if (pObjeto == m_pMapObjeto)
                estado.anCarpetasContraidas.append(n);
            else
                estado.contraidos.append(pObjeto);
        }
        // Also goes below collapsed rows, because the branches in there have an expanded state of
        // their own.
        AnotaContraidos(fila, estado);
    }
}

VCMapObjetoTreeEditView::Estado VCMapObjetoTreeEditView::AnotaEstado() const
{
    Estado estado;
    const QModelIndex actual = m_pTreeView->currentIndex();
    estado.pActual = m_pModeloObjetos->GetMapObjeto(actual);
    estado.nColumna = actual.column();
    // Collects the path from the current row up to the root. For the third child of the second top
    // row this gives {1, 2}; without a current row it stays empty.
    for (QModelIndex index = actual; index.isValid(); index = index.parent())
        estado.anFilasActual.prepend(index.row());
    for (QModelIndex const &fila : FilasSeleccionadas(m_pTreeView->selectionModel()))
        estado.seleccionados.append(m_pModeloObjetos->GetMapObjeto(fila));
    AnotaContraidos(QModelIndex(), estado);
    estado.nScroll = m_pTreeView->verticalScrollBar()->value();
    return estado;
}

// Opens each row with children unless it was noted as collapsed, so branches that are new since
// then appear open.
void VCMapObjetoTreeEditView::Expande(QModelIndex const &padre, Objetos const &contraidos, QList<int> const &anCarpetas)
{
    for (int n = 0; n < m_pModeloObjetos->rowCount(padre); n++) {
        const QModelIndex fila = m_pModeloObjetos->index(n, 0, padre);
        if (m_pModeloObjetos->rowCount(fila) == 0)
            continue;
        if (!anCarpetas.contains(n) && !contraidos.contains(m_pModeloObjetos->GetMapObjeto(fila)))
            m_pTreeView->expand(fila);
        // The row numbers of folders apply to the top level only, so the levels below get an empty
        // list.
        Expande(fila, contraidos, {});
    }
}

// Removes null entries and the edited object. The latter stands for the folder rows, so keeping it
// would make all folders count as selected or collapsed.
VCMapObjetoTreeEditView::Objetos VCMapObjetoTreeEditView::GetVivos(QList<VCObjetoVivo> const &lista) const
{
    return Objetos(lista.begin(), lista.end()) - Objetos {nullptr, m_pMapObjeto};
}

void VCMapObjetoTreeEditView::AbreRamas(Estado const &estado)
{
    Expande(QModelIndex(), GetVivos(estado.contraidos), estado.anCarpetasContraidas);
    // The scroll bar limits a value to its range, so the layout with the open branches must be
    // done before the old position is set.
    m_pTreeView->doItemsLayout();
    m_pTreeView->verticalScrollBar()->setValue(estado.nScroll);
}

// False if the current object no longer exists. The row nearest to its old place is current then.
bool VCMapObjetoTreeEditView::RestauraEstado(Estado const &estado)
{
    AbreRamas(estado);
    QModelIndex actual = GetIndex(estado.pActual);
    // If a folder was current, its object is the edited one, which still exists although it may
    // have no row. The row is then found by the path below.
    const bool bSigue = actual.isValid() || estado.pActual == m_pMapObjeto;
    if (!actual.isValid()) {
        // Follows the old path as far as it goes. With the path {1, 4} and only four rows left in
        // folder 1, row 3 becomes current; if the folder is empty now, the folder itself does.
        for (int nFila : estado.anFilasActual) {
            if (const int nFilas = m_pModeloObjetos->rowCount(actual))
                actual = m_pModeloObjetos->index(qMin(nFila, nFilas - 1), 0, actual);
        }
    }
    m_pTreeView->setAutoScroll(false);                   // else the view would expand the branches above the row
    PonSeleccion(GetVivos(estado.seleccionados), actual.siblingAtColumn(estado.nColumna));
    m_pTreeView->setAutoScroll(true);
    m_pTreeView->verticalScrollBar()->setValue(estado.nScroll);
    return bSigue;
}

void VCMapObjetoTreeEditView::Reset()
{
    const Estado estado = m_estadoPrevio ? *m_estadoPrevio : AnotaEstado();
    // True if a cell editor is open, because it is a child of the viewport. The rebuild of the
    // model closes it.
    const bool bEditando = m_pTreeView->viewport()->isAncestorOf(QApplication::focusWidget());
    bool bSigue = true;
    EnSilencio([&] {
        m_pModeloObjetos->SetMapObjeto(m_pMapObjeto);
        if (bEditando)
            m_pTreeView->setFocus(Qt::OtherFocusReason);
        bSigue = RestauraEstado(estado);
    });
    // If the current object is still the same, its panels are refreshed without a signal to
    // others. Only if another object has taken its place does onChangeSelection() announce it.
    if (bSigue || estado.anFilasActual.isEmpty())
        MuestraActual();
    else
        onChangeSelection();
    // Reopens the editor only for the object that was being edited, not for the neighbour that
    // replaced a deleted one.
    if (bEditando && bSigue && m_pTreeView->currentIndex().flags().testFlag(Qt::ItemIsEditable))
        m_pTreeView->edit(m_pTreeView->currentIndex());
}

void VCMapObjetoTreeEditView::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    // Also applies if an ancestor of the edited object is restored, as that replaces the edited
    // object's sub-objects, too.
    if (nHint == eHintAntesDeshacerObjeto && m_pMapObjeto
        && (EsPropio(GetObjetoAviso(p1)) || m_pMapObjeto->EsDescendienteDe(GetObjetoAviso(p1))))
        m_estadoPrevio = AnotaEstado();
    // The base class may cause the deletion of this view while handling the notice, so the members
    // are used afterwards only if the view is still there.
    const QPointer<QObject> pViva(this);
    VCMapObjetoEditView::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    // The order of the conditions matters: exchange() discards the noted state only at the end of
    // the undo, so each Reset() before that still finds it. A view that noted nothing returns
    // here.
    if (!pViva || nHint != eHintDeshechoObjeto || !std::exchange(m_estadoPrevio, std::nullopt))
        return;
    if (isAncestorOf(QApplication::focusWidget()))       // the user is working in this view: show its current row elsewhere, too
        emit onMapObjetoSelectChange(GetObjetoActual());
}

// --- Changes -------------------------------------------------------------------------------------------------------------

bool VCMapObjetoTreeEditView::EmpiezaCambio()
{
    m_pTreeView->setFocus(Qt::OtherFocusReason);
    return EsEditable();
}

// False for an empty list, without asking. A single object gets the question of
// PreguntaEliminar().
bool VCMapObjetoTreeEditView::PreguntaBorrar(QList<VCMapObjeto *> const &objetos)
{
    if (objetos.size() > 1)
        return QMessageBox::question(this, QString(), tr("Esta seguro de eliminar los objetos") + GetParrafoUsuarios(objetos)) == QMessageBox::Yes;
    return !objetos.isEmpty() && PreguntaEliminar(objetos.first(), this);
}

void VCMapObjetoTreeEditView::DeleteObjetos(QList<VCMapObjeto *> const &objetos, QAction const *pAction)
{
    if (objetos.isEmpty() || !EsEditable())
        return;
    // The constructor of the command takes the snapshot, so it must run before the first deletion.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, pAction));
    // Persistent, because each deletion moves the rows below it.
    QPersistentModelIndex siguiente, anterior;
    EnSilencio([&] {
        m_pTreeView->selectionModel()->clear();          // deleting the current row would lay out the whole tree again
        const Estado estado = AnotaEstado();
        m_pTreeView->collapseAll();                      // else each deletion would check all expanded branches
        // The copy with QPointer is needed because deleting one object may delete a later one of
        // the list. That entry is null when its turn comes.
        for (VCMapObjeto *pObjeto : QList<QPointer<VCMapObjeto>>(objetos.begin(), objetos.end())) {
            const QPersistentModelIndex fila = GetIndex(pObjeto);
            if (!fila.isValid())
                continue;
            // Each turn overwrites both candidates, so the last deleted row decides. If it was the
            // last of its siblings, the one before becomes current, and if it was the only one,
            // its parent.
            siguiente = fila.sibling(fila.row() + 1, 0);
            anterior = fila.row() > 0 ? fila.sibling(fila.row() - 1, 0) : fila.parent();
            if (pObjeto->EsSubObjetoVIP())
                emit deletedSubObjetoVIP(pObjeto);
            NotificaUpdate(this, eHintAntesEliminar, pObjeto);
            // The row wasn't deleted, so it becomes current itself.
            if (!m_pModeloObjetos->DeleteMapObjeto(fila))
                siguiente = fila;
        }
        NotificaUpdate(this, eHintEliminado, m_pMapObjeto.Get());            // one notice for all: each notice resets the views
        AbreRamas(estado);
        // The empty set means that only this row is selected.
        PonSeleccion({}, siguiente.isValid() ? siguiente : anterior);
    });
    onChangeSelection();
}
