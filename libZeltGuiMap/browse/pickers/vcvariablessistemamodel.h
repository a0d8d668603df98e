#pragma once
#include "shell/itemviews/vcmodel.h"

// The system variables of formulas. Row n is VCCalculador::EVariableSistema n; Qt::EditRole returns n.
class VCVariablesSistemaModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCVariablesSistemaModel(QObject *pParent = nullptr);

    int rowCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
};
