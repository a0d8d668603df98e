#pragma once
#include "vccampostreemodel.h"
#include <QSet>

// Tree of fields with check boxes, to choose several fields. Fields that were chosen before are grey.
class VCCamposTreeSelectorModel : public VCCamposTreeModel
{
    Q_OBJECT
public:
    explicit VCCamposTreeSelectorModel(QObject *pParent = nullptr);

    // Checked nodes, in the order in which they were checked. Checking the table checks
    // its fields. setMapTabla() unchecks all.
    int GetNumIndicesChecked() const { return m_aChecked.size(); }
    QModelIndex GetIndexChecked(int nPosicion) const { return m_aChecked.at(nPosicion); }
    bool HayChecks() const { return !m_aChecked.isEmpty(); }
    void LimpiaChecks();

    void AddYaSeleccionado(QByteArray const &baFormula) { m_yaSeleccionados.insert(baFormula); }
    void LimpiaYaSeleccionados() { m_yaSeleccionados.clear(); }

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;

private:
    void Marca(QModelIndex const &index, bool bChecked);

    QModelIndexList m_aChecked;                              // remain valid: rows only change when the model is reset
    QSet<QByteArray> m_yaSeleccionados;
};
