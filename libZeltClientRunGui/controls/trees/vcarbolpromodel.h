#pragma once
#include "vcmodeloarboldelista.h"

// The records of a list under those whose code, the field ID, is the beginning of theirs: 01, 0101, 010102. It keeps the list in
// the order of the codes. Columns: the code, when its object says so, and the field NAME.
class VCArbolProModel : public VCModeloArbolDeLista
{
    Q_OBJECT
public:
    using VCModeloArbolDeLista::VCModeloArbolDeLista;

    void Reinit() override;
    void CargarNodo(VCTreeItem *pItem) const override;    // the root gets the whole tree
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;         // every level, by the units of its texts
    void sortAlfaSiProcede();

    unsigned int GetPundir(QModelIndex const &index) const;                  // in the list; all bits set for none
    QModelIndex LocalizarDir(unsigned int nDir) const;
    VCFicha *GetFicha(QModelIndex const &index) const;    // valid until the next call; may be null

    void CruzarTabladir(VCTabladir *pTabladir) { cruzarTabladir(pTabladir); }
    QModelIndex AddDir(unsigned int nDir);                // the last child of its parent; invalid when the list has it
    // Out of the list; its branches take its place. Answers what to select next, invalid when nothing is left.
    QModelIndex RemoveItem(QModelIndex const &index);
    bool EstaEnSuSitio(QModelIndex const &index) const;   // false when its new code leads elsewhere, or others to or from it
    VCTreeItem *BuscaPadrePara(QString const &szCodigo, VCTreeItem *pDesde) const;       // both null for the root

protected:
    void PostInit() override;

private:
    bool EsColumnaCodigo(int nColumna) const { return nColumna == 0 && headerLabels.size() == 2; }
    QString GetCodigo(unsigned int nDir) const { return GetTexto(LeeEnSilencio(*m_pLista, nDir), "ID"); }
    void sortItem(VCTreeItem *pItem, int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) const;
};
