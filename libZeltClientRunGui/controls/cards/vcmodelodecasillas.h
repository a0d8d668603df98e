#pragma once
#include "controls/models/vcmodelodelista.h"

// Base of the models with a cell for each record of a list: row by row in so many columns, or column by column in so many rows.
// The last row, or column, may end in cells without a record.
class VCModeloDeCasillas : public VCModeloDeLista
{
    Q_OBJECT
public:
    using VCModeloDeLista::VCModeloDeLista;

    void PreInit() { TomaLista(nullptr, [] {}); }         // empty, without a processor

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return GetCeldas(parent, m_bHorizontal); }
    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return GetCeldas(parent, !m_bHorizontal); }
    int GetLugar(QModelIndex const &index) const override;
    unsigned int GetPundir(QModelIndex const &index) const;                  // all bits set without a record
    QModelIndex GetIndex(unsigned int nPosicion) const;                      // invalid beyond the list
    VCClientFicha *GetFicha(QModelIndex const &index) const { return GetFichaAt(index); }
    bool GetFichas(QItemSelection const &celdas, VCTabladir &tabladir) const;            // fills it; false: there are none
    QItemSelection GetCeldasDe(VCTabladir const &tabladir) const;            // the other way round, in few ranges

    unsigned int AddDir(unsigned int nDir) override;
    bool RemoveAt(unsigned int nPosicion) override;

public slots:
    // Takes the records from there on; the caller's. Null without a list, and for an invalid index.
    VCProcesadorListaClient *onPartir(unsigned int pundir);
    VCProcesadorListaClient *onPartir(QModelIndex const &index) { return index.isValid() ? onPartir(GetPundir(index)) : nullptr; }
    void onQuitar(unsigned int pundir) { RemoveAt(pundir); }
    void onQuitar(QModelIndex const &index) { RemoveAt(GetPundir(index)); }

protected:
    void PintaFilas(int nPrimera, int nUltima) override;

    int m_nLineas = 1;                                    // the columns; of a horizontal one, the rows
    bool m_bHorizontal = false;

private:
    int GetCeldas(QModelIndex const &parent, bool bFijas) const;
};
