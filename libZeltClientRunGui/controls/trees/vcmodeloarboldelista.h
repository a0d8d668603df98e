#pragma once
#include "processes/vcprocesadorpropio.h"
#include "shell/itemviews/vctreemodel.h"
#include <functional>

class VCMainSucursalRun;
class VCProcesadorListaClient;

// Base of the trees that grow from a list, whose processor they own. The data of an item is the number of its record.
class VCModeloArbolDeLista : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCModeloArbolDeLista(QObject *pParent = nullptr);
    ~VCModeloArbolDeLista() override;

    // Both take over the list they are given, and may be called again. False: no branch runs the object's table.
    bool Init(VCProcesadorListaClient *pLista);
    bool Init(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
    void PreInit() { Init(nullptr); }                     // empty, without a processor
    virtual void Reinit();                                // from the list, as it is now

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }     // may be null
    static unsigned int GetDir(QModelIndex const &index); // 0 for an invalid one

    void SetTabladir(VCTabladir *pTabladir);              // takes it over; the next three don't
    void AddTabladir(VCTabladir *pTabladir);
    void RemoveTabladir(VCTabladir *pTabladir);
    void cruzarTabladir(VCTabladir *pTabladir);

protected:
    virtual void PostInit() = 0;                          // there is another processor, or none; the tree is empty
    static unsigned int DirDeItem(VCTreeItem const *pItem) { return unsigned(NumeroDeItem(pItem)); }
    QModelIndex AnadeItem(VCTreeItem *pPadre, unsigned int nDir, int nTag);  // as its last child
    // The list's own record, valid until the next call; null when it can't be read. Says nothing: views ask while they paint.
    static VCFicha *LeeEnSilencio(VCProcesadorListaClient &lista, unsigned int nDir);
    static QString GetTexto(VCFicha *pFicha, char const *pszCampo);          // empty without a record

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;

private:
    void Cambia(std::function<void()> const &cambio);
};
