#pragma once
#include "shell/itemviews/vcmodel.h"
#include "vcprocesadorpropio.h"

class VCProcesadorListaClient;
class VCTabladir;

// Base of item models that show a processor's list. Rows can be dragged away as a list of records.
class VCProcesadorListaModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCProcesadorListaModel(QObject *pParent = nullptr);
    ~VCProcesadorListaModel() override;

    virtual unsigned int GetPosTabladir(QModelIndex const &index) const = 0;    // the item's place in the list

    void SetTabladir(VCTabladir *pTabladir);              // takes ownership
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    Qt::DropActions supportedDropActions() const override { return Qt::CopyAction | Qt::MoveAction; }
    QStringList mimeTypes() const override;
    QMimeData *mimeData(QModelIndexList const &indexes) const override;
    bool dropMimeData(QMimeData const *pDatos, Qt::DropAction eAccion, int nFila, int nColumna, QModelIndex const &parent) override;

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista; // null until the deriving class sets it
};
