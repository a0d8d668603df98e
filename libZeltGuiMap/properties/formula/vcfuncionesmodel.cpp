/*
 * Offers the functions known to VCCalculador as a tree of folders or as a flat list. A node holds
 * only a number and a tag, which tells whether the number means a folder or a function.
 * CargarNodo() creates the nodes of one level, and data() looks at the tag and then asks
 * VCCalculador for the texts.
 */
#include "vcfuncionesmodel.h"
#include "browse/pickers/filasselector.h"
#include "formula/funcionesformula.h"
#include "formula/vccalculador.h"
#include "shell/vcgestorrecursos.h"

VCFuncionesModel::VCFuncionesModel(bool bConDescripcion, QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels.append(tr("Función"));
    if (bConDescripcion)
        headerLabels.append(tr("Descripción-"));
    CargarNodo(root);
}

void VCFuncionesModel::SetVistaLineal(bool bLineal)
{
    beginResetModel();
    // This must be set before CargarNodo(), which reads it to choose between folders and functions
    // below the root.
    m_bVistaLineal = bLineal;
    root->ReinitRoot(nullptr);
    CargarNodo(root);
    endResetModel();
}

void VCFuncionesModel::CargarNodo(VCTreeItem *pItem) const
{
    const auto cuelga = [pItem](int nPrimero, int nUltimo, ENodo eNodo) {
        // Both limits are included, so callers pass a count minus 1. A range that ends before its
        // start adds nothing.
        for (int n = nPrimero; n <= nUltimo; n++)
            FilasSelector::CuelgaNumero(pItem, n, eNodo);
    };
    const int nCarpeta = FilasSelector::Numero(pItem);
    if (pItem == root && m_bVistaLineal)
        cuelga(0, GetNumeroFunciones() - 1, eNodoFuncion);
    else if (pItem == root)
        cuelga(0, NumeroCarpetasFunciones - 1, eNodoCarpeta);
    else if (pItem->tag == eNodoCarpeta)
        cuelga(VCCalculador::GetFirstFuncionCarpeta(nCarpeta), VCCalculador::GetLastFuncionCarpeta(nCarpeta), eNodoFuncion);
    pItem->loaded = true;
}

QVariant VCFuncionesModel::GetDataFuncion(int nFuncion, int nColumna, int nRole)
{
    switch (nRole) {
    case Qt::DisplayRole: return nColumna == 0 ? VCCalculador::GetNameFunc(nFuncion) : VCCalculador::GetDescripcionFunc(nFuncion);
    case Qt::EditRole: return nFuncion;
    case Qt::ToolTipRole:
        return VCCalculador::GetSintaxFunc(nFuncion) + QLatin1Char('\n') + VCCalculador::GetDescripcionFunc(nFuncion);
    case Qt::TextAlignmentRole: return int(Qt::AlignLeft | Qt::AlignVCenter);
    default: return QVariant();
    }
}

QVariant VCFuncionesModel::data(QModelIndex const &index, int nRole) const
{
    VCTreeItem const *pItem = FilasSelector::Nodo(index);
    if (!pItem)
        return QVariant();
    if (pItem->tag == eNodoFuncion)
        return GetDataFuncion(FilasSelector::Numero(pItem), index.column(), nRole);
    // A folder has only a name and an icon, both in column 0.
    if (index.column() == 0 && nRole == Qt::DisplayRole)
        return VCCalculador::GetNameCarpeta(FilasSelector::Numero(pItem));
    if (index.column() == 0 && nRole == Qt::DecorationRole)
        return GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_carpeta);
    return QVariant();
}
