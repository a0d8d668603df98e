#pragma once
#include "shell/itemviews/vctreemodel.h"

class VCMapCaja;
class VCSitio;

// The boxes that a site has stored, loaded or not, each with those it inherits from below it.
class VCDirSitioModel : public VCTreeModel
{
    Q_OBJECT
public:
    enum EFiltro { eTodas, eDatos, eAplicacion };

    explicit VCDirSitioModel(QObject *pParent = nullptr);
    ~VCDirSitioModel() override;

    void SetSitio(VCSitio *pSitio, int nFiltro);
    VCMapCaja *GetCaja(QModelIndex const &index) const;  // its header, the model's; null on an inherited row
    void RemoveAllCajas();

    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    bool m_bIconosBloqueo = false;
    bool m_bMarcarCargadas = false;                      // those that aren't loaded stand out
    bool m_bMostrarHerencia = true;

private:
    enum ENodo { eCaja, eHeredada };

    QVariant GetTexto(QModelIndex const &index) const;

    int m_nFiltro = eTodas;
    QList<VCMapCaja *> m_aCajas;                         // owned
};
