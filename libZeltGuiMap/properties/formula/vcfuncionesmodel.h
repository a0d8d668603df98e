#pragma once
#include "shell/itemviews/vctreemodel.h"

// The built-in functions of formulas, in folders or as one list. Qt::EditRole returns the number of a function.
class VCFuncionesModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCFuncionesModel(bool bConDescripcion, QObject *pParent = nullptr);

    void SetVistaLineal(bool bLineal);

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoCarpeta, eNodoFuncion };
    static QVariant GetDataFuncion(int nFuncion, int nColumna, int nRole);

    bool m_bVistaLineal = false;
};
