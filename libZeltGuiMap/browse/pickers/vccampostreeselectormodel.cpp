/*
 * Adds check boxes to the tree of fields. The checks are kept in m_aChecked rather than in the
 * nodes: setData() changes them through Marca(), which tells the views, and data() reads them.
 */
#include "vccampostreeselectormodel.h"
#include <QColor>

VCCamposTreeSelectorModel::VCCamposTreeSelectorModel(QObject *pParent) : VCCamposTreeModel(pParent)
{
    // The indexes point to nodes that the reset replaces, so they must go before it starts.
    connect(this, &QAbstractItemModel::modelAboutToBeReset, this, [this] { m_aChecked.clear(); });
}

void VCCamposTreeSelectorModel::LimpiaChecks()
{
    // The copy is needed: Marca() takes a reference, removes that element from the list and then
    // still uses the index for dataChanged().
    while (HayChecks())
        Marca(QModelIndex(m_aChecked.first()), false);
}

void VCCamposTreeSelectorModel::Marca(QModelIndex const &index, bool bChecked)
{
    if (!bChecked)
        m_aChecked.removeOne(index);
    else if (!m_aChecked.contains(index))
        m_aChecked.append(index);
    emit dataChanged(index, index);
}

QVariant VCCamposTreeSelectorModel::data(QModelIndex const &index, int nRole) const
{
    if (index.isValid() && nRole == Qt::ForegroundRole && m_yaSeleccionados.contains(getIdCampo(index, true)))
        return QColor(Qt::darkGray);
    if (index.isValid() && nRole == Qt::CheckStateRole && index.column() == 0)
        return m_aChecked.contains(index) ? Qt::Checked : Qt::Unchecked;
    return VCCamposTreeModel::data(index, nRole);
}

bool VCCamposTreeSelectorModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    if (!index.isValid() || nRole != Qt::CheckStateRole)
        return false;
    const bool bChecked = valor.toInt() != Qt::Unchecked;
    // Unchecking the table clears every check, also those below links. Checking it marks only its
    // direct fields, then the table itself.
    if (index == GetIndexTabla() && !bChecked)
        LimpiaChecks();
    if (index == GetIndexTabla() && bChecked) {
        for (int n = 0; n < rowCount(index); n++)
            Marca(this->index(n, 0, index), true);
    }
    Marca(index, bChecked);
    return true;
}

Qt::ItemFlags VCCamposTreeSelectorModel::flags(QModelIndex const &index) const
{
    return index.isValid() ? VCCamposTreeModel::flags(index) | Qt::ItemIsUserCheckable : Qt::ItemIsEnabled;
}
