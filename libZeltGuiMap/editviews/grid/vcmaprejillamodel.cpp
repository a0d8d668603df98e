/*
 * Presents the columns of a grid's object as a Qt model, with their fonts, colours and alignments
 * for titles, cells and footers. Values are read from the object at each request and not cached,
 * so a repaint is enough to show a changed attribute. A different number of columns needs
 * SetMapRejilla() again, which also resets the model if the pointer is the same.
 */
#include "vcmaprejillamodel.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"

void VCMapRejillaModel::SetMapRejilla(VCMapObjeto const *pRejilla)
{
    beginResetModel();
    m_pMapRejilla = pRejilla;
    endResetModel();
}

int VCMapRejillaModel::rowCount(QModelIndex const &) const
{
    return 0;
}

int VCMapRejillaModel::columnCount(QModelIndex const &) const
{
    // Without a grid there are no columns, so GetColumna() returns null before it would use the
    // pointer.
    return m_pMapRejilla ? NumeroColumnasRejilla(m_pMapRejilla) : 0;
}

VCMapObjeto const *VCMapRejillaModel::GetColumna(int nColumna) const
{
    return nColumna >= 0 && nColumna < columnCount() ? GetColumnaRejilla(m_pMapRejilla, nColumna) : nullptr;
}

QVariant VCMapRejillaModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pColumna = index.isValid() ? GetColumna(index.column()) : nullptr;
    if (!pColumna)
        return QVariant();
    switch (nRole) {
    case Qt::ForegroundRole: return GetColorCuerpoColumna(pColumna).getColor(QPalette::Active);
    // Qt's delegates read the alignment as an int, hence the conversion here and below.
    case Qt::TextAlignmentRole: return int(GetAlineamientoTextoCuerpo(pColumna));
    case Qt::FontRole: return GetFuenteCuerpoColumna(pColumna).getFont();
    default: return QVariant();
    }
}

QVariant VCMapRejillaModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (orientacion == Qt::Vertical && nRole == Qt::DisplayRole)
        return QString::number(nSeccion);
    VCMapObjeto const *pColumna = orientacion == Qt::Horizontal ? GetColumna(nSeccion) : nullptr;
    if (pColumna && nRole == Qt::ForegroundRole)
        return GetColorTextoCabeceraColumna(pColumna).getColor(QPalette::Active);
    if (pColumna && nRole == Qt::TextAlignmentRole)
        return int(GetAlineamientoTextoCabecera(pColumna));
    if (pColumna && nRole == Qt::FontRole)
        return GetFuenteCabeceraColumna(pColumna).getFont();
    // Also handles titles of columns in the display role: this class supplies only their
    // appearance.
    return VCModel::headerData(nSeccion, orientacion, nRole);
}

QVariant VCMapRejillaModel::GetPieData(int nSeccion, int nRole) const
{
    VCMapObjeto const *pColumna = GetColumna(nSeccion);
    if (!pColumna)
        return QVariant();
    switch (nRole) {
    // The background comes from the grid and is the same for the whole footer; alignment and font
    // come from the column.
    case Qt::BackgroundRole: return GetColorFondoPieRejilla(m_pMapRejilla).getColor(QPalette::Active);
    case Qt::TextAlignmentRole: return int(GetAlineamientoTextoPie(pColumna));
    case Qt::FontRole: return GetFuentePieColumna(pColumna).getFont();
    default: return QVariant();
    }
}
