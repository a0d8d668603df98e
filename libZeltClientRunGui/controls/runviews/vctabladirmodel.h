#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include <vector>

class VCMainSucursalRunData;

// Model of a list with a column for each field of its table. Pointer fields show the name of their record or item.
class VCTabladirModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCTabladirModel(QObject *pParent = nullptr);
    ~VCTabladirModel() override;

    // Take ownership of the list. Can be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir);
    void Init(VCProcesadorListaClient *pProcesador);

    VCMapObjeto const *GetMapCampo(int nColumna) const;   // null if out of range
    bool EsEditable(int nColumna) const;

    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : int(m_columnas.size()); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;

    // Delete the record from the table. While a new record is being edited, EliminaFicha() only discards this one.
    bool EliminaFicha(QModelIndex const &index);
    bool EliminaFichaAt(unsigned int nRow);
    // Moves this record and all behind it to a new list. The caller takes ownership. Null if there is no list.
    VCProcesadorListaClient *onPartir(unsigned int nRow);

protected:
    QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const override;

private:
    struct VCColumna
    {
        VCMapObjeto const *pCampo;
        VCCampoLista campo;
        VCCampoLista nombre;                              // name of the record or item that it points to; not valid for other fields
    };

    void PostInit();
    QVariant GetTexto(QModelIndex const &index, VCClientFicha &ficha) const;
    QVariant GetAspecto(QModelIndex const &index, int nRole) const;
    void PintaCuenta();

    std::vector<VCColumna> m_columnas;
};
