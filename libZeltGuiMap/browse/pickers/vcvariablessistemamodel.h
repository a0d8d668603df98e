#pragma once
#include "shell/itemviews/vcmodel.h"

// The system variables of formulas. Row n, also its Qt::EditRole, is VCCalculador::EVariableSistema n.
class VCVariablesSistemaModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCVariablesSistemaModel(QObject *pParent = nullptr);

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
