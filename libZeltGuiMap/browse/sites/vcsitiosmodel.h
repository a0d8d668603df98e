#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCSitio;

// The solutions that the registry knows when the model is created, below their servers or below "Local".
class VCSitiosModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EFiltro { eTodas, eCargadas, eSinCargar };

    explicit VCSitiosModel(int nFiltro, QObject *pParent = nullptr);

    VCSitio *GetSitioAt(QModelIndex const &index) const;                 // null for the row of a server or "Local"
    bool HaySoluciones() const;

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    enum ETag { eServidor, eLocal, eSolucion };
    void AddGrupo(void *pDato, ETag eTag, QList<VCSitio *> const &sitios) const;

    int m_nFiltro;
};
