#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMultiFileDirItem;

// The folders and files of an archive, under one row for the archive itself.
class VCMultiFileDirModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum { eColNombre, eColSizePack, eColSize, eColModificado };

    explicit VCMultiFileDirModel(QObject *pParent = nullptr);

    void setRootItem(VCMultiFileDirItem const *pRoot);   // not owned: set null before you delete it
    VCMultiFileDirItem *getItem(QModelIndex const &index) const;
    QModelIndex getItemIndex(QString const &szPath) const;
    QModelIndex getItemIndex(VCMultiFileDirItem const *pItem) const;
    QString FormatFileSize(unsigned long long nBytes) const;

    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    QVariant headerData(int nSeccion, Qt::Orientation eOrientacion, int nRole = Qt::DisplayRole) const override;
    void CargarNodo(VCTreeItem *pNodo) const override;

private:
    QVariant GetTexto(VCMultiFileDirItem const &item, int nColumna) const;

    VCMultiFileDirItem const *m_pRoot = nullptr;
};
