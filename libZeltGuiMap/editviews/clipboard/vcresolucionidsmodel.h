#pragma once
#include "shell/itemviews/vctreemodel.h"
#include "vcmimedatamap.h"
#include <QItemDelegate>

class VCMapCaja;

// Lists objects that pasted objects refer to and that the user can replace: mostly those that the destination
// can't access. Their users are below them, and their replacements in the second column.
class VCResolucionIdsModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCResolucionIdsModel(QObject *pParent = nullptr);

    // The arguments must outlive the model. Only setData() writes replacements.
    void Init(VCMimeDataMap::Usuarios const *pUsuarios, VCMimeDataMap::Sustituciones *pSustituciones,
              VCContenedorMapObjetos *pContenedor);
    VCIdentificadorTotal const *GetIdTotal(QModelIndex const &index) const;
    VCMapCaja const *GetCaja() const;

    // Qt::EditRole of the second column is invalid until a replacement is chosen. "None" is a choice, too.
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    QModelIndex buddy(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

private:
    enum ETag { eSinResolver, eUsuario };
    bool EsSustitucion(QModelIndex const &index) const;

    VCMimeDataMap::Usuarios const *m_pUsuarios = nullptr;
    VCMimeDataMap::Sustituciones *m_pSustituciones = nullptr;
    VCContenedorMapObjetos *m_pContenedor = nullptr;
    QList<VCIdentificadorTotal> m_aIds;                  // in the order of the rows
};

// Offers the objects of the same kind that the destination can access.
class VCResolucionIdsDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;

public slots:
    void emitCommitData(QWidget *pEditor = nullptr);
};
