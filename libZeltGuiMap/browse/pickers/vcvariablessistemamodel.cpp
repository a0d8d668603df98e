/*
 * Offers the system variables of VCCalculador as a flat table with their identifier and
 * description, where the row number is the variable's number.
 */
#include "vcvariablessistemamodel.h"
#include "formula/vccalculador.h"

VCVariablesSistemaModel::VCVariablesSistemaModel(QObject *pParent) : VCModel(pParent)
{
    headerLabels = QStringList {tr("Variable"), tr("Descripción")};
}

int VCVariablesSistemaModel::rowCount(QModelIndex const &parent) const
{
    // The + 1 counts eSerieTotal itself as the last row. Valid parents have no rows, which keeps
    // the table flat.
    return parent.isValid() ? 0 : VCCalculador::eSerieTotal + 1;
}

QVariant VCVariablesSistemaModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    const int nVariable = index.row();
    switch (nRole) {
    case Qt::DisplayRole:
        return index.column() == 0 ? VCCalculador::GetIDVariableSistema(nVariable)
                                   : VCCalculador::GetDescripcionVariableSistema(nVariable);
    case Qt::EditRole:
        return nVariable;
    case Qt::TextAlignmentRole:
        return int(Qt::AlignLeft | Qt::AlignVCenter);
    default:
        return QVariant();
    }
}
