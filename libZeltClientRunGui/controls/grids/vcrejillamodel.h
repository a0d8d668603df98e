#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include "model/values/vcdecimal.h"
#include <vector>

class VCMainSucursalRun;
class VCPVControlRejilla;
enum class EMITipoEditorColumna : qint8;

// Model of a grid: a row for each record of the list, a column for each column of the map object.
class VCRejillaModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCRejillaModel(QObject *pParent = nullptr);
    ~VCRejillaModel() override;

    // Take ownership of the list, also if they return false.
    bool Init(VCMapObjeto const *pRejilla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir, VCPVControlRejilla *pControl);
    bool Init(VCProcesadorListaClient *pLista, VCPVControlRejilla *pControl);

    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;

    // --- Columns ---
    VCMapObjeto *GetColumna(int nColumna) const;          // null if out of range
    EMITipoEditorColumna GetTipoEditor(int nColumna) const;
    int dataType(int nColumna) const;                     // VCPVControlRejilla::DataType
    int GetFirstEditableCol(int nFila, QList<int> const &saltadas) const;    // returns -1 if the row has none
    VCCampoLista const *GetCampoContenido(int nColumna) const;               // null if the content is computed
    VCMapObjeto const *GetCampoEdicion(int nColumna) const;                  // the content's first field; may be null
    QString FormateaDatoParaColumna(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCMapObjeto const *pCampo, VCDecimal nValor) const;
    QVariant pieData(int nColumna, int nRole) const;      // text or format of the total below the column

protected:
    QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const override;

private:
    struct VCColumna
    {
        VCColumna(VCMapObjeto *pColumna, VCMapObjeto const *pTabla);
        VCMapObjeto *pColumna;
        VCContenido contenido;
        VCContenido icono;
        VCMapObjeto const *pCampoEdicion;                 // null: the content isn't a field
        int nCampoEdicion, nCampoModificable;             // places of the fields that editors read and write; -1: none
        bool bEditable;
    };

    void PostInit();
    VCMapObjeto const *GetRejilla() const;                // null: there is no list
    VCColumna const *Columna(int nColumna) const;
    QVariant GetData(QModelIndex const &index, VCClientFicha *pFicha, VCContenido const &contenido, bool bIcono) const;
    QVariant GetDataCabeceraVertical(int nSeccion, int nRole) const;

    std::vector<VCColumna> m_columnas;
};

// Model for the line of totals below the grid, which is a header view.
class VCRejillaModel_Pie : public VCModel
{
    Q_OBJECT
public:
    VCRejillaModel_Pie(VCRejillaModel *pModelo, QObject *pParent) : VCModel(pParent), m_pModelo(pModelo) {}

    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return m_pModelo->rowCount(parent); }
    int columnCount(QModelIndex const &parent = QModelIndex()) const override { return m_pModelo->columnCount(parent) + m_bPrimeraVacia; }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override { return m_pModelo->data(index, nRole); }
    QVariant headerData(int nSeccion, Qt::Orientation, int nRole = Qt::DisplayRole) const override
    {
        return m_pModelo->pieData(nSeccion - m_bPrimeraVacia, nRole);
    }

    bool m_bPrimeraVacia = false;                         // true: there is an empty section below the row headers

private:
    VCRejillaModel *m_pModelo;                            // not owned
};
