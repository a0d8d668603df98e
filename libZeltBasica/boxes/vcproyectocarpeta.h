/*
 * Declares the folder node of the project tree, which is itself an entry and can therefore be
 * nested. A folder owns its children and deletes them with itself, while the children only point
 * back to it. The list is private, so that insertions pass through Inserta() and the parent
 * pointers stay right. Pointers handed out by the getters remain valid only until the entry is
 * deleted.
 */
#pragma once
#include "vcproyectoitem.h"
#include <QList>

// A folder in the project tree of a box. Searches include its subfolders, depth first.
class VCProyectoCarpeta : public VCProyectoItem
{
public:
    static constexpr int NivelesMaximos = 500;                       // maximum folder depth accepted by LoadBinary()

    VCProyectoCarpeta() = default;
    // The copy has no parent and belongs to the caller until it is inserted somewhere. The
    // assignment does all the copying.
    VCProyectoCarpeta(VCProyectoCarpeta const &otra) : VCProyectoItem() { *this = otra; }
    VCProyectoCarpeta &operator=(VCProyectoCarpeta const &otra);     // deep copy
    // Deletes the children but doesn't take this folder out of its parent's list. A folder within
    // a tree is therefore deleted with DeleteCarpeta(), which removes it first.
    ~VCProyectoCarpeta() override { DeleteAllItems(); }

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    bool EsCarpeta() const override { return true; }

    int GetNumeroItems() const { return m_items.size(); }
    QList<VCProyectoItem *> const &GetItems() const { return m_items; }
    // nIndice must be within the list. The overload with kind and identifier gives null instead
    // when nothing matches.
    VCProyectoItem *GetItem(int nIndice) const { return m_items.at(nIndice); }
    VCProyectoItem *GetItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const;
    VCProyectoCarpeta *GetCarpetaDelItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id);
    bool TienesObjetos() const;

    VCProyectoCarpeta *NewCarpeta();
    // An entry without kind or identifier, which LoadBinary() then fills from the stream.
    VCProyectoItem *NewItem() { return InsertNewItem(m_items.size()); }
    VCProyectoItem *NewItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) { return InsertNewItem(m_items.size(), eTipo, id); }
    VCProyectoItem *InsertNewItem(int nPosicion) { return InsertNewItem(nPosicion, EMITipoMapObjeto::Ninguno, VCIdentificadorPrimario()); }
    VCProyectoItem *InsertNewItem(int nPosicion, EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id);

    void DeleteAllItems();
    bool DeleteItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id);
    bool DeleteItem(int nIndice);
    // Afterwards the folder has no parent, and the caller has to insert it again or delete it.
    bool RemoveCarpeta(VCProyectoCarpeta *pCarpeta);                 // removes the folder without deleting it
    bool DeleteCarpeta(VCProyectoCarpeta *pCarpeta);

    void OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &idAntes, VCIdentificadorPrimario const &idNuevo);
    // Move to pDestino, or to this folder if it is null. nPosicion -1: at the end.
    void MoveCarpetaTo(VCProyectoCarpeta *pCarpeta, VCProyectoCarpeta *pDestino, int nPosicion);
    void MoveItemTo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario id, VCProyectoCarpeta *pDestino, int nPosicion);
    void sort(bool bCarpetasPrimero);                                // only this folder, not its subfolders

    static void GetTituloIcono(unsigned short nIcono, QString &szTitulo);
    static void GetMimeSourceIcos(unsigned short nIcono, QString &szPath);

    QString m_szTitulo;
    quint16 m_nIcono = 0;

private:
    void Inserta(VCProyectoItem *pItem, int nPosicion);

    QList<VCProyectoItem *> m_items;                                 // owned
};

bool proyectoItemLessThan(VCProyectoItem const *pUno, VCProyectoItem const *pOtro);
bool proyectoItemLessThanCarpetasFirst(VCProyectoItem const *pUno, VCProyectoItem const *pOtro);
