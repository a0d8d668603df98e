#pragma once
#include "script/admin/vsysinfo.h"
#include "shell/itemviews/vctreemodel.h"

// Platforms, their groups of versions and their operating systems. With bConTodas they are below a row for all platforms.
class VCPlataformasSosModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCPlataformasSosModel(bool bConTodas, QObject *pParent = nullptr);

    VSysInfo::ePlatformSO GetPlatformSO(QModelIndex const &index) const;     // OsUnknow for the row of all platforms
    QModelIndex GetIndexPlatformSO(VSysInfo::ePlatformSO eSO) const { return BuscaSoEn(root, eSO); }

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ENodo { eNodoTodas, eNodoPlataforma, eNodoGrupo, eNodoSistema };

    QModelIndex BuscaSoEn(VCTreeItem *pItem, VSysInfo::ePlatformSO eSO) const;
    static VSysInfo::ePlatform GetPlataforma(VCTreeItem const *pItem);       // for the row of a platform and the rows below it
    static void CuelgaSistemas(VCTreeItem *pItem, int nGrupo);
};
