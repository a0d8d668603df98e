#pragma once
#include "shell/itemviews/vctreemodel.h"
#include <QItemDelegate>

class VCGestorImpresorasLogicas;
class VCMapObjeto;

// Shows the registered projects, their logical printers, and the printers assigned to these. Changes are
// made in VCGestorImpresorasLogicas at once.
class VCImpresorasLogicasTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum ENodo { eCaja, eImpresora };
    enum EColumna { eNombre, eConexion, eBandeja };

    explicit VCImpresorasLogicasTreeModel(VCGestorImpresorasLogicas *pGestor, QObject *pParent = nullptr);

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    QModelIndex buddy(QModelIndex const &index) const override;          // editing the name edits the assigned printer
    void CargarNodo(VCTreeItem *pItem) const override;

    VCMapObjeto const *GetImpresora(QModelIndex const &index) const;     // null for a project
    void setDataConexion(QModelIndex const &index, QString const &szPrinter);     // empty: removes the assignment
    void setPaperSource(QModelIndex const &index, int nBandeja);
    static QString GetTextoSinConexion();
    static QStringList GetTextosBandejas();                              // by QPrinter::PaperSource

private:
    VCGestorImpresorasLogicas *m_pGestor;
};

class VCImpresorasLogicasTreeDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    using QItemDelegate::QItemDelegate;

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
};
