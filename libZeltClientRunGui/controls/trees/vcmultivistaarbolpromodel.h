#pragma once
#include "vcmodeloarboldelista.h"
#include <QIcon>
#include <vector>

// A tree whose levels are the views of a multi-view, each of its own table: the children of a record are what the process behind
// its view gives for it, when they are first counted. The tag of an item is its level, from 0.
class VCMultiVistaArbolProModel : public VCModeloArbolDeLista
{
    Q_OBJECT
public:
    explicit VCMultiVistaArbolProModel(QObject *pParent = nullptr);
    ~VCMultiVistaArbolProModel() override;

    void CargarNodo(VCTreeItem *pItem) const override;
    bool hasChildren(QModelIndex const &parent = QModelIndex()) const override;          // runs no process
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

    static int GetNivel(QModelIndex const &index);        // -1 for an invalid one
    VCProcesadorListaClient *GetListaDeNivel(int nNivel) const;              // null when there is no such level, or it is no list
    VCMapObjeto const *GetObjetoDeNivel(int nNivel) const;                   // may be null

    // An item alone, as the last child; of the root for a null parent.
    QModelIndex AddDir(VCTreeItem *pPadre, unsigned int nDir);
    QModelIndex AddDir(QModelIndex const &padre, unsigned int nDir) { return AddDir(ItemDeIndex(padre), nDir); }
    // Out of the list of the first level.
    bool RemoveDir(unsigned int nDir);
    bool RemoveAt(unsigned int nPosicion);

protected:
    void PostInit() override;

private:
    struct VCNivel
    {
        VCMapObjeto const *pObjeto;
        std::unique_ptr<VCProcesadorListaClient> pLista;  // null in the first one, which has the model's
    };

    VCTabladir GetHijos(int nNivel, unsigned int nDir) const;

    std::vector<VCNivel> m_niveles;
    QList<QIcon> m_iconos;                                // of the levels; the last one also of those below
    unsigned int m_nReinicios = 0;
};
