/*
 * Shows a tree in the popup of a combo box and keeps the choice in chosenIndex, apart from the
 * current row of QComboBox. A click or activation in the tree ends in onSeleccionado(), which
 * either expands the node or stores it, closes the popup and emits modelIndexSelected().
 * paintEvent() takes its text from chosenIndex. A letter typed on the closed box opens the tree,
 * expands headings and goes to keyboardSearch(). Call setModel() first, as the other methods work
 * on its nodes.
 */
#include "vccombotree.h"
#include "letrastecleadas.h"
#include "vctreeview.h"
#include <QEvent>
#include <QHeaderView>
#include <QKeyEvent>
#include <QStylePainter>

namespace {
// Typed text finds nodes that can be chosen, before headings that begin with the same letters.
class ArbolDeCombo : public VCTreeView
{
public:
    explicit ArbolDeCombo(VCComboTree *pCombo) : VCTreeView(pCombo), m_pCombo(pCombo) {}
    void keyboardSearch(QString const &szLetras) override
    {
        // Not added to m_letras, so the next letter begins the search text.
        if (!m_letras.Siguen() && szLetras == QLatin1String("#"))        // in formulas, field names begin so
            return;
        m_letras.Suma(szLetras);
        const QModelIndex primera = model()->index(0, 0);
        const QModelIndex inicio = currentIndex().isValid() ? currentIndex().siblingAtColumn(0) : primera;
        // Starts at the current row itself, so that a longer text can keep the row already found,
        // and goes on from the last visible row to the first. With visible rows A, B, C and B
        // current, the order is B, C, A.
        for (QModelIndex fila = inicio; fila.isValid();) {
            if (m_pCombo->EsSeleccionable(fila) && m_letras.Empieza(fila.data().toString()))
                return setCurrentIndex(fila);
            const QModelIndex siguiente = indexBelow(fila).isValid() ? indexBelow(fila) : primera;
            fila = siguiente == inicio ? QModelIndex() : siguiente;
        }
        VCTreeView::keyboardSearch(szLetras);
    }

private:
    VCComboTree *m_pCombo;
    VCLetrasTecleadas m_letras;
};
}

VCComboTree::VCComboTree(QWidget *pParent)
    : QComboBox(pParent), treeView(new ArbolDeCombo(this))
{
    treeView->setSelectionBehavior(QAbstractItemView::SelectRows);
    treeView->setExpandsOnDoubleClick(false);            // the first click has already expanded the node
    setView(treeView);
    // The popup's own event filter chooses a node at any mouse release, and changes the current node when the mouse moves.
    for (QObject *pObject : {static_cast<QObject *>(treeView), static_cast<QObject *>(treeView->viewport())}) {
        // setView() has made the popup container the tree's parent. Before that call,
        // parentWidget() would be this combo box, and the container's filter would stay installed.
        pObject->removeEventFilter(treeView->parentWidget());
        pObject->installEventFilter(this);
    }
    connect(treeView, &QAbstractItemView::clicked, this, &VCComboTree::onSeleccionado);
    // For the keyboard: Return on a node emits activated(), not clicked().
    connect(treeView, &QAbstractItemView::activated, this, &VCComboTree::onSeleccionado);
    connect(treeView, &QTreeView::expanded, this, [this] {
        // A hidden tree can wait, since showPopup() fits the column itself.
        if (treeView->isVisible())
            treeView->resizeColumnToContents(0);
    });
}

void VCComboTree::setModel(QAbstractItemModel *pModel)
{
    if (!pModel)
        return;
    QComboBox::setModel(pModel);
    // The index is persistent: it follows its node when rows move, and becomes invalid if the node
    // is removed or the model is reset.
    chosenIndex = pModel->rowCount() > 0 ? pModel->index(0, 0) : QModelIndex();     // rowCount() also loads the root's children
    treeView->setMinimumHeight(200);
    update();
}

// Call this after setModel(), because a view creates a new selection model whenever it gets a
// model.
void VCComboTree::setSelectionModel(QItemSelectionModel *pSelectionModel)
{
    treeView->setSelectionModel(pSelectionModel);
    connect(pSelectionModel, &QItemSelectionModel::currentChanged, this, &VCComboTree::onCurrentChanged);
}

// Counts the top level and its direct children, not rows open further down. Three roots with 2, 0
// and 4 children give 3 + 6 = 9.
int VCComboTree::expandRootsOnly() const
{
    const int nRaices = model()->rowCount();
    int nFilas = nRaices;
    for (int n = 0; n < nRaices; n++) {
        const QModelIndex raiz = model()->index(n, 0);
        treeView->expand(raiz);
        nFilas += model()->rowCount(raiz);
    }
    return nFilas;
}

void VCComboTree::expandRoots() const
{
    const int nFilas = expandRootsOnly();
    // Takes the height of the first row for all. Nine rows of 20 pixels and a header of 25 give
    // 205, which replaces the 200 set in setModel().
    treeView->setMinimumHeight(nFilas * treeView->sizeHintForRow(0) + treeView->header()->height());
}

void VCComboTree::showPopup()
{
    QComboBox::showPopup();
    // Must follow QComboBox::showPopup(), which makes its own current row the current one in the
    // tree.
    treeView->setCurrentIndex(chosenIndex);
    if (std::exchange(expandRootsOnPopup, false))
        expandRootsOnly();
    treeView->resizeColumnToContents(0);
}

QModelIndex VCComboTree::getCurrentModelIndexFirstCol() const
{
    const QModelIndex actual = treeView->currentIndex();
    return actual.column() == 0 ? actual : actual.sibling(actual.row(), 0);
}

bool VCComboTree::EsSeleccionable(QModelIndex const &index) const
{
    // By Qt convention children hang from column 0, so hasChildren() is asked there, whatever
    // column the index is in.
    return index.isValid() && index.flags().testFlag(Qt::ItemIsSelectable)
        && (parentsSelectable || !index.model()->hasChildren(index.siblingAtColumn(0)));
}

void VCComboTree::onCurrentChanged(QModelIndex const &)
{
    update();
}

void VCComboTree::onSeleccionado(QModelIndex const &index)
{
    // The popup stays open, so the user can go on to a child.
    if (!EsSeleccionable(index))
        return treeView->expand(index.siblingAtColumn(0));
    chosenIndex = index.siblingAtColumn(0);                  // the click may be on another column
    if (isEditable())
        setEditText(chosenIndex.data().toString());
    hidePopup();
    update();
    // Sent last, so that receivers find chosenIndex set and the popup closed.
    emit modelIndexSelected(chosenIndex);
}

bool VCComboTree::eventFilter(QObject *pObject, QEvent *pEvent)
{
    if (pEvent->type() == QEvent::MouseMove && (pObject == treeView || pObject == treeView->viewport()))
        return true;
    return QComboBox::eventFilter(pObject, pEvent);
}

// Expands headings, since a search only finds visible rows. If a heading contains only headings, these are expanded too.
static void AbreTitulos(VCComboTree const *pCombo, QModelIndex const &padre, int nNiveles)
{
    QAbstractItemModel const *pModel = pCombo->model();
    QList<QModelIndex> titulos;
    for (int n = 0; n < pModel->rowCount(padre); n++) {
        const QModelIndex fila = pModel->index(n, 0, padre);
        // Below the top level, one choosable row ends the work for this heading, and the headings
        // collected so far stay as they are. That is why nothing is expanded within this loop.
        if (padre.isValid() && pCombo->EsSeleccionable(fila))
            return;
        if (pModel->hasChildren(fila))
            titulos.append(fila);
    }
    for (QModelIndex const &titulo : qAsConst(titulos)) {
        pCombo->treeView->expand(titulo);
        // With headings A, B and C nested and a count of 3, A opens at 3, B at 2 and C at 1.
        // Headings inside C are left alone.
        if (nNiveles > 1)
            AbreTitulos(pCombo, titulo, nNiveles - 1);
    }
}

// Opens the tree and searches it for typed text. QComboBox would only search its own rows, those of the top level.
void VCComboTree::keyPressEvent(QKeyEvent *pEvent)
{
    const QString szTexto = pEvent->text();
    const bool bBusca = !isEditable() && !szTexto.isEmpty() && szTexto.at(0).isPrint() && !szTexto.at(0).isSpace()
        && !(pEvent->modifiers() & (Qt::ControlModifier | Qt::AltModifier));
    if (!bBusca)
        return QComboBox::keyPressEvent(pEvent);
    // Comes before the search because it makes chosenIndex the current node, where the search
    // begins.
    showPopup();
    AbreTitulos(this, QModelIndex(), 3);
    treeView->keyboardSearch(szTexto);
}

void VCComboTree::paintEvent(QPaintEvent *)
{
    // Top-level nodes are headings or the empty choice: they show no text.
    QString szTexto = chosenIndex.isValid() ? QString() : placeholderText();
    if (chosenIndex.parent().isValid()) {
        // A value under Qt::UserRole, even an empty text, takes precedence over the text shown in
        // the tree.
        const QVariant propio = chosenIndex.data(Qt::UserRole);
        szTexto = (propio.isValid() ? propio : chosenIndex.data()).toString();
    }
    QStylePainter painter(this);
    QStyleOptionComboBox opcion;
    initStyleOption(&opcion);
    // initStyleOption() has filled in the text and icon of QComboBox's own row, so both are
    // replaced.
    opcion.currentText = szTexto;
    opcion.currentIcon = QIcon();
    painter.drawComplexControl(QStyle::CC_ComboBox, opcion);
    painter.drawControl(QStyle::CE_ComboBoxLabel, opcion);
}
