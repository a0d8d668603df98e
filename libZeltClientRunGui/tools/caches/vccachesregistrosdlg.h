#pragma once
#include "shell/itemviews/vctreemodel.h"
#include <QDialog>

// Shows the open data branches and the caches of their tables, with the number of records and the memory that they use.
class VCCachesRegistrosModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCCachesRegistrosModel(QObject *pParent = nullptr);

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ETag { eSucursal, eCache };
};

class VCCachesRegistrosDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCCachesRegistrosDlg(QWidget *pParent = nullptr);
};
