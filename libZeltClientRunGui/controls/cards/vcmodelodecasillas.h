#pragma once
#include "controls/models/vcmodelodelista.h"

// Base of the models with a cell for each record of a list. Fills the cells row by row, with a fixed number of columns, or
// column by column, with a fixed number of rows. The last row or column may end with cells without a record.
class VCModeloDeCasillas : public VCModeloDeLista
{
    Q_OBJECT
public:
    using VCModeloDeLista::VCModeloDeLista;

    void PreInit() { TomaLista(nullptr, [] {}); }         // makes the model empty, without a processor

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return GetCeldas(parent, m_bHorizontal); }
    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return GetCeldas(parent, !m_bHorizontal); }
    int GetLugar(QModelIndex const &index) const override;
    unsigned int GetPundir(QModelIndex const &index) const;                  // VCTabladir::NoEsta: the cell has no record
    QModelIndex GetIndex(unsigned int nPosicion) const;                      // invalid if the place is behind the end of the list
    VCClientFicha *GetFicha(QModelIndex const &index) const { return GetFichaAt(index); }
    bool GetFichas(QItemSelection const &celdas, VCTabladir &tabladir) const;            // their records; false: there are none
    QItemSelection GetCeldasDe(VCTabladir const &tabladir) const;            // cells of these records, in few ranges

    unsigned int AddDir(unsigned int nDir) override;
    bool RemoveAt(unsigned int nPosicion) override;

public slots:
    // Moves the record at this place and all behind it to a new list. The caller takes ownership. Null
    // if there is no list or the index is invalid.
    VCProcesadorListaClient *onPartir(unsigned int pundir);
    VCProcesadorListaClient *onPartir(QModelIndex const &index) { return index.isValid() ? onPartir(GetPundir(index)) : nullptr; }
    void onQuitar(unsigned int pundir) { RemoveAt(pundir); }
    void onQuitar(QModelIndex const &index) { RemoveAt(GetPundir(index)); }

protected:
    void PintaFilas(int nPrimera, int nUltima) override;

    int m_nLineas = 1;                                    // columns; rows if the model is horizontal
    bool m_bHorizontal = false;

private:
    int GetCeldas(QModelIndex const &parent, bool bFijas) const;
};
