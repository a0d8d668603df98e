#pragma once
#include "processes/vcprocesadorpropio.h"
#include "shell/itemviews/vctreemodel.h"
#include <functional>

class VCMainSucursalRun;
class VCProcesadorListaClient;

// Base of the tree models that start with a list, and own its processor. The data of an item is its record number.
class VCModeloArbolDeLista : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCModeloArbolDeLista(QObject *pParent = nullptr);
    ~VCModeloArbolDeLista() override;

    // Take ownership of the list. Can be called again. False: there is no list, or no branch has the object's table.
    bool Init(VCProcesadorListaClient *pLista);
    bool Init(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
    void PreInit() { Init(nullptr); }                     // makes the tree empty, without a processor
    virtual void Reinit();                                // builds the tree again from the present list

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }     // may be null
    static unsigned int GetDir(QModelIndex const &index); // 0 for an invalid index

    void SetTabladir(VCTabladir *pTabladir);              // takes ownership; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void cruzarTabladir(VCTabladir *pTabladir);

protected:
    virtual void PostInit() = 0;                          // called when the processor has changed; it may be null. The tree is empty
    static unsigned int DirDeItem(VCTreeItem const *pItem) { return unsigned(NumeroDeItem(pItem)); }
    QModelIndex AnadeItem(VCTreeItem *pPadre, unsigned int nDir, int nTag);  // adds the item as the last child
    // Reads a record. The result is valid until the next call; null if the record can't be read. Shows no messages,
    // because views call this while they are painted.
    static VCFicha *LeeEnSilencio(VCProcesadorListaClient &lista, unsigned int nDir);
    static QString GetTexto(VCFicha *pFicha, char const *pszCampo);          // empty if there is no record

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;

private:
    void Cambia(std::function<void()> const &cambio);
};
