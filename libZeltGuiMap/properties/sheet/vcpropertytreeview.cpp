#include "vcpropertytreeview.h"
#include "vcpropertymodel.h"
#include <QApplication>
#include <QHeaderView>
#include <QKeyEvent>
#include <QPainter>

// Returns the colour of folders and lines: that of buttons, or a darker window colour if
// buttons are nearly as light as the rows.
static QColor GetColorRejilla(QPalette const &paleta)
{
    const QColor boton = paleta.color(QPalette::Button);
    return qAbs(boton.lightness() - paleta.color(QPalette::Base).lightness()) >= 12 ? boton : paleta.color(QPalette::Window).darker(104);
}

static void TrazaRejilla(QPainter *pPintor, QPalette const &paleta, QPoint const &desde, QPoint const &hasta)
{
    pPintor->fillRect(QRect(desde, hasta), GetColorRejilla(paleta));
}

// Returns the number of lines for the name of a property: up to three if the column is too narrow for one.
static int GetLineasDescripcion(QStyleOptionViewItem const &opcion, QModelIndex const &index)
{
    auto const *pVista = qobject_cast<QTreeView const *>(opcion.widget);
    if (!pVista || VCPropertyModel::GetTag(index) == VCPropertyModel::eCarpeta)
        return 1;
    int nAncho = pVista->columnWidth(index.column()) - 2 * (pVista->style()->pixelMetric(QStyle::PM_FocusFrameHMargin) + 1);
    for (QModelIndex nivel = pVista->rootIsDecorated() ? index : index.parent(); nivel.isValid(); nivel = nivel.parent())
        nAncho -= pVista->indentation();
    const QRect texto = opcion.fontMetrics.boundingRect(QRect(0, 0, nAncho, 0), Qt::TextWordWrap, index.data().toString());
    return qBound(1, qRound(double(texto.height()) / opcion.fontMetrics.lineSpacing()), 3);
}

// --- Delegate ------------------------------------------------------------------------------------------------------------

void VCPropertyDelegate::paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    const bool bValor = index.column() == VCPropertyModel::eValor;
    if (VCPropertyModel::GetTag(index) == VCPropertyModel::eCarpeta)
        pPintor->fillRect(opcion.rect, GetColorRejilla(opcion.palette));
    if (bValor)
        drawValor(pPintor, opcion, index);
    else
        drawDescripcion(pPintor, opcion, index);
    if (bValor || hayLineaSeparadora(index))
        TrazaRejilla(pPintor, opcion.palette, opcion.rect.topRight(), opcion.rect.bottomRight());
    TrazaRejilla(pPintor, opcion.palette, opcion.rect.bottomLeft(), opcion.rect.bottomRight());
}

void VCPropertyDelegate::drawDescripcion(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    QStyleOptionViewItem enLineas = opcion;
    enLineas.features.setFlag(QStyleOptionViewItem::WrapText, GetLineasDescripcion(opcion, index) > 1);
    QItemDelegate::paint(pPintor, enLineas, index);
}

void VCPropertyDelegate::drawValor(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    QStyleOptionViewItem negrita = opcion;
    negrita.font.setWeight(QFont::Bold);
    VCMapDelegate::paint(pPintor, negrita, index);
}

bool VCPropertyDelegate::hayLineaSeparadora(QModelIndex const &index) const
{
    return VCPropertyModel::GetTag(index) == VCPropertyModel::ePropiedad;
}

QSize VCPropertyDelegate::sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    const int nLineas = index.column() == VCPropertyModel::eValor ? 1 : GetLineasDescripcion(opcion, index);
    const int nAlto = opcion.fontMetrics.height() + (nLineas - 1) * opcion.fontMetrics.lineSpacing();
    return QSize(VCMapDelegate::sizeHint(opcion, index).width(), nAlto + 6);
}

// Leaves the grid lines visible.
void VCPropertyDelegate::updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCMapDelegate::updateEditorGeometry(pEditor, opcion, index);
    pEditor->setGeometry(pEditor->geometry().adjusted(0, 0, -1, -1));
}

// --- View ----------------------------------------------------------------------------------------------------------------

VCPropertyTreeView::VCPropertyTreeView(QWidget *pParent) : VCTreeView(pParent)
{
    setItemDelegate(new VCPropertyDelegate(this));
    setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOn);
    setSelectionMode(SingleSelection);
    setSelectionBehavior(SelectRows);
    setUniformRowHeights(false);
    connect(header(), &QHeaderView::sectionResized, this, [this](int nColumna) {
        if (nColumna != VCPropertyModel::eValor)
            scheduleDelayedItemsLayout();
    });
    setEditTriggers(defaultEditTriggers);
    // Opens the editor again after Escape has closed it.
    connect(this, &QTreeView::activated, this, [this](QModelIndex const &index) { edit(index, AllEditTriggers, nullptr); });
}

// Opens the editor at once if the user clicks the current row. Qt would wait in case of a double click.
bool VCPropertyTreeView::edit(QModelIndex const &index, EditTrigger eDisparo, QEvent *pEvento)
{
    if (eDisparo == SelectedClicked && (editTriggers() & SelectedClicked))
        return VCTreeView::edit(index, AllEditTriggers, nullptr);
    return VCTreeView::edit(index, eDisparo, pEvento);
}

// Typing edits the current property. Qt would use the first key to find another property by
// name, and the next keys to change its value.
void VCPropertyTreeView::keyboardSearch(QString const &szLetras)
{
    const bool bAbre = editTriggers() != NoEditTriggers && szLetras.at(0).isPrint() && edit(currentIndex(), AllEditTriggers, nullptr);
    QWidget *pEditor = QApplication::focusWidget();
    if (!bAbre || !pEditor || pEditor == this)
        return;
    QKeyEvent tecla(QEvent::KeyPress, 0, Qt::NoModifier, szLetras);
    QApplication::sendEvent(pEditor, &tecla);
}

void VCPropertyTreeView::drawBranches(QPainter *pPintor, QRect const &rect, QModelIndex const &index) const
{
    const bool bCarpeta = VCPropertyModel::GetTag(index) == VCPropertyModel::eCarpeta;
    pPintor->fillRect(bCarpeta ? rect : QRect(rect.topLeft(), QSize(indentation(), rect.height())), GetColorRejilla(palette()));
    TrazaRejilla(pPintor, palette(), rect.bottomLeft(), rect.bottomRight());
    VCTreeView::drawBranches(pPintor, rect, index);
}
