/*
 * Previews a grid for editing: cells and footers show formulas, headers show column names, and one
 * row shows the column widths. When the view scrolls vertically, it tells the model which row is
 * now the first visible one, so the widths stay at the top. A reset of the model also runs the
 * view's reset(), which reads the appearance from the grid's object again.
 */
#include "vcmaprejillaedicion.h"
#include "catalogue/grids/columna.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"

QVariant VCMapRejillaEdicionModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pColumna = GetColumna(index.column());
    if (!pColumna || nRole != Qt::DisplayRole)
        return VCMapRejillaModel::data(index, nRole);
    if (index.row() != m_nFilaAnchoColumnas)
        return GetContenidoCuerpoColumna(pColumna).GetFormula();
    // The width is padded to four characters: 80 gives two spaces, then "80 - " and the
    // description.
    return QStringLiteral("%1 - %2").arg(GetAnchoColumna(pColumna), 4).arg(GetDescripcionTipoAnchoColumna(GetTipoAnchoColumna(pColumna)));
}

QVariant VCMapRejillaEdicionModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    VCMapObjeto const *pColumna = orientacion == Qt::Horizontal && nRole == Qt::DisplayRole ? GetColumna(nSeccion) : nullptr;
    return pColumna ? pColumna->GetNombre() : VCMapRejillaModel::headerData(nSeccion, orientacion, nRole);
}

QVariant VCMapRejillaEdicionModel::GetPieData(int nSeccion, int nRole) const
{
    VCMapObjeto const *pColumna = nRole == Qt::DisplayRole ? GetColumna(nSeccion) : nullptr;
    return pColumna ? GetContenidoPieColumna(pColumna).GetFormula() : VCMapRejillaModel::GetPieData(nSeccion, nRole);
}

void VCMapRejillaEdicionModel::SetFilaAnchoColumnas(int nFila)
{
    // std::exchange() stores the new row before the first signal. Both rows must be repainted: the
    // old one shows formulas again, the new one widths.
    for (const int n : {std::exchange(m_nFilaAnchoColumnas, nFila), nFila}) {
        if (n >= 0 && columnCount())
            emit dataChanged(index(n, 0), index(n, columnCount() - 1));
    }
}

VCMapRejillaEdicionTableView::VCMapRejillaEdicionTableView(QWidget *pParent)
    : VCMapRejillaTableView(pParent)
{
    // The base class selects rows, but here a cell stands for its column.
    setSelectionBehavior(SelectItems);
}

void VCMapRejillaEdicionTableView::reset()
{
    auto const *pModelo = qobject_cast<VCMapRejillaModel *>(model());
    VCMapRejillaTableView::reset();
    horizontalHeader()->reset();
    // Init() sets a height only if the grid's object has one above 0. Without this, the previous
    // height would remain.
    verticalHeader()->resetDefaultSectionSize();
    verticalHeader()->setDefaultSectionSize(verticalHeader()->defaultSectionSize());      // also resizes the existing rows
    Init(pModelo ? pModelo->GetMapRejilla() : nullptr);
    // Must follow Init(), which sets the mode that the grid's object asks for.
    setSelectionMode(ExtendedSelection);
    RedimensionaColumnas(false);
}

// Without a current cell Qt would make the first one current, and its column would seem selected.
void VCMapRejillaEdicionTableView::focusInEvent(QFocusEvent *pEvento)
{
    const bool bNinguna = !currentIndex().isValid();
    // Neither the cell that Qt makes current nor its removal may reach the slots that select a
    // column.
    const QSignalBlocker callada(selectionModel());
    VCMapRejillaTableView::focusInEvent(pEvento);
    if (bNinguna && selectionModel())
        selectionModel()->clearCurrentIndex();
}

void VCMapRejillaEdicionTableView::scrollContentsBy(int dx, int dy)
{
    VCMapRejillaTableView::scrollContentsBy(dx, dy);
    if (auto *pModelo = qobject_cast<VCMapRejillaEdicionModel *>(model()); pModelo && dy)
        pModelo->SetFilaAnchoColumnas(rowAt(0));
}
