#pragma once
#include "vcmodeloarboldelista.h"

// Tree of the records of a list. The parent of a record is the one whose code (field ID) is the beginning of its own code:
// 01, 0101, 010102. Sorts the list by code. The columns are the code, if the map object says so, and the field NAME.
class VCArbolProModel : public VCModeloArbolDeLista
{
    Q_OBJECT
public:
    using VCModeloArbolDeLista::VCModeloArbolDeLista;

    void Reinit() override;
    void CargarNodo(VCTreeItem *pItem) const override;    // loads the whole tree for the root
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;         // every level, by character codes
    void sortAlfaSiProcede();

    unsigned int GetPundir(QModelIndex const &index) const;                  // place in the list; VCTabladir::NoEsta: none
    QModelIndex LocalizarDir(unsigned int nDir) const;
    VCFicha *GetFicha(QModelIndex const &index) const;    // valid until the next call; may be null

    void CruzarTabladir(VCTabladir *pTabladir) { cruzarTabladir(pTabladir); }
    QModelIndex AddDir(unsigned int nDir);                // adds it to its parent; invalid if it is already in the list
    // Removes the record from the list. Its children move up to its place. Returns the item to
    // select next; invalid if the list is empty.
    QModelIndex RemoveItem(QModelIndex const &index);
    bool EstaEnSuSitio(QModelIndex const &index) const;   // false: after a new code, items need other parents
    // Returns the item below pDesde that is the parent for this code. For both, null means the root.
    VCTreeItem *BuscaPadrePara(QString const &szCodigo, VCTreeItem *pDesde) const;

protected:
    void PostInit() override;

private:
    bool EsColumnaCodigo(int nColumna) const { return nColumna == 0 && headerLabels.size() == 2; }
    QString GetCodigo(unsigned int nDir) const { return GetTexto(LeeEnSilencio(*m_pLista, nDir), "ID"); }
    void sortItem(VCTreeItem *pItem, int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) const;
};
