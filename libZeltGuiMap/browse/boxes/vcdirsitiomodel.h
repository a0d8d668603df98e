#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;
class VCSitio;

// The boxes that are stored at a site, whether loaded or not. Below each box: those it inherits from.
class VCDirSitioModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EFiltro { eTodas, eDatos, eAplicacion };

    explicit VCDirSitioModel(QObject *pParent = nullptr);
    ~VCDirSitioModel() override;

    void SetSitio(VCSitio *pSitio, int nFiltro);
    VCMapCaja *GetCaja(QModelIndex const &index) const;  // has only its header; owned by the model; null for an inherited box
    void RemoveAllCajas();

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    bool m_bIconosBloqueo = false;
    bool m_bMarcarCargadas = false;                      // true: highlights boxes that aren't loaded
    bool m_bMostrarHerencia = true;

private:
    enum ENodo { eCaja, eHeredada };

    QVariant GetTexto(QModelIndex const &index) const;

    int m_nFiltro = eTodas;
    QList<VCMapCaja *> m_aCajas;                         // owned
};
