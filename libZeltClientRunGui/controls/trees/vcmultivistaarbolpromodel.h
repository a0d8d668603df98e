#pragma once
#include "vcmodeloarboldelista.h"
#include <QIcon>
#include <vector>

// Tree with a level for each view of a multi-view. Each level has its own table. The children of a
// record are what the process of its view returns for it; the process runs when the children are first
// needed. The tag of an item is its level, from 0.
class VCMultiVistaArbolProModel : public VCModeloArbolDeLista
{
    Q_OBJECT
public:
    explicit VCMultiVistaArbolProModel(QObject *pParent = nullptr);
    ~VCMultiVistaArbolProModel() override;

    void CargarNodo(VCTreeItem *pItem) const override;
    bool hasChildren(QModelIndex const &parent = QModelIndex()) const override;          // doesn't run the process
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    static int GetNivel(QModelIndex const &index);        // returns -1 for an invalid index
    VCProcesadorListaClient *GetListaDeNivel(int nNivel) const;              // null if there is no such level, or if it isn't a list
    VCMapObjeto const *GetObjetoDeNivel(int nNivel) const;                   // may be null

    // Adds an item as the last child of pPadre; null: of the root. Doesn't change the list.
    QModelIndex AddDir(VCTreeItem *pPadre, unsigned int nDir);
    QModelIndex AddDir(QModelIndex const &padre, unsigned int nDir) { return AddDir(ItemDeIndex(padre), nDir); }
    // Remove a record from the list of the first level.
    bool RemoveDir(unsigned int nDir);
    bool RemoveAt(unsigned int nPosicion);

protected:
    void PostInit() override;

private:
    struct VCNivel
    {
        VCMapObjeto const *pObjeto;
        std::unique_ptr<VCProcesadorListaClient> pLista;  // null in the first level, which uses m_pLista
    };

    VCTabladir GetHijos(int nNivel, unsigned int nDir) const;

    std::vector<VCNivel> m_niveles;
    QList<QIcon> m_iconos;                                // icons of the levels; deeper levels use the last one
    unsigned int m_nReinicios = 0;
};
