/*
 * Feeds the grid of the edit view with the columns of the grid object, repeating the same content
 * in each sample row. The view asks for counts, cells and headers, and all of them reach the
 * object through GetColumna, which checks the range. Nothing is cached, so a changed property
 * shows as soon as the view asks again.
 */
#include "vctitangrideditviewmodel.h"
#include "aspectotitangrid.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "formula/vcformula.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"

int VCTitanGridEditViewModel::columnCount(QModelIndex const &parent) const
{
    // The table is flat, so a valid parent has no columns. A missing grid object also counts as
    // zero columns.
    return parent.isValid() || !m_pMapTitanGrid ? 0 : NumeroColumnasTitanGrid(m_pMapTitanGrid);
}

VCMapObjeto *VCTitanGridEditViewModel::GetColumna(int nColumna) const
{
    // With three columns, 0 to 2 are accepted. Without a grid object the count is 0, so the test
    // fails before the object is used.
    return nColumna >= 0 && nColumna < columnCount() ? GetColumnaTitanGrid(m_pMapTitanGrid, nColumna) : nullptr;
}

QVariant VCTitanGridEditViewModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pColumna = GetColumna(index.column());
    // Without a column the role is replaced by -1, which matches no case and ends in the default.
    switch (pColumna ? nRole : -1) {
    case Qt::DisplayRole:
    case Qt::EditRole: return GetContenidoCuerpoTitanCol(pColumna).GetFormula();
    case Qt::FontRole: return GetFuenteCuerpoTitanCol(pColumna).getFont();
    case Qt::ForegroundRole: return GetColorTextoTitan(GetColorTextoCuerpoTitanCol(pColumna));
    default: return QVariant();
    }
}

QVariant VCTitanGridEditViewModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    VCMapObjeto const *pColumna = orientacion == Qt::Horizontal && nRole == Qt::DisplayRole ? GetColumna(nSeccion) : nullptr;
    return pColumna ? pColumna->GetNombre() : QVariant();
}
