#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include <vector>

class VCMainSucursalRunData;

// A list with a column for each field of its table. Pointers show the name of what they point to.
class VCTabladirModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCTabladirModel(QObject *pParent = nullptr);
    ~VCTabladirModel() override;

    // Both take over the list they are given, and may be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir);
    void Init(VCProcesadorListaClient *pProcesador);

    VCMapObjeto const *GetMapCampo(int nColumna) const;   // null out of range
    bool EsEditable(int nColumna) const;

    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : int(m_columnas.size()); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;

    // From the table. While a record is being added, only that one is dropped.
    bool EliminaFicha(QModelIndex const &index);
    bool EliminaFichaAt(unsigned int nRow);
    VCProcesadorListaClient *onPartir(unsigned int nRow); // takes the records from there on; the caller's, null without a list

protected:
    QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const override;

private:
    struct VCColumna
    {
        VCMapObjeto const *pCampo;
        VCCampoLista campo;
        VCCampoLista nombre;                              // of what it points to; not valid for other fields
    };

    void PostInit();
    QVariant GetTexto(QModelIndex const &index, VCClientFicha &ficha) const;
    QVariant GetAspecto(QModelIndex const &index, int nRole) const;
    void PintaCuenta();

    std::vector<VCColumna> m_columnas;
};
