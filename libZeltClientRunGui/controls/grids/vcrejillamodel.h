#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include "model/values/vcdecimal.h"
#include <vector>

class VCMainSucursalRun;
class VCPVControlRejilla;
enum class EMITipoEditorColumna : qint8;

// The rows of a grid: a list's records, with one column for each formula of the grid.
class VCRejillaModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCRejillaModel(QObject *pParent = nullptr);
    ~VCRejillaModel() override;

    // Both take over the list they are given, whatever they answer.
    bool Init(VCMapObjeto const *pRejilla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir, VCPVControlRejilla *pControl);
    bool Init(VCProcesadorListaClient *pLista, VCPVControlRejilla *pControl);

    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void sort(int nColumna, Qt::SortOrder eOrden = Qt::AscendingOrder) override;

    // --- Columns ---
    VCMapObjeto *GetColumna(int nColumna) const;          // null out of range
    EMITipoEditorColumna GetTipoEditor(int nColumna) const;
    int dataType(int nColumna) const;                     // VCPVControlRejilla::DataType
    int GetFirstEditableCol(int nFila, QList<int> const &saltadas) const;    // -1 when the row has none
    VCCampoLista const *GetCampoContenido(int nColumna) const;               // null when the content is computed
    VCMapObjeto const *GetCampoEdicion(int nColumna) const;                  // of the list's table, that the content begins with
    QString FormateaDatoParaColumna(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCMapObjeto const *pCampo, VCDecimal nValor) const;
    QVariant pieData(int nColumna, int nRole) const;      // of the footer

protected:
    QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const override;

private:
    struct VCColumna
    {
        VCColumna(VCMapObjeto *pColumna, VCMapObjeto const *pTabla);
        VCMapObjeto *pColumna;
        VCContenido contenido;
        VCContenido icono;
        VCMapObjeto const *pCampoEdicion;                 // null when the content is no field
        int nCampoEdicion, nCampoModificable;             // what editors read and write; -1 for none
        bool bEditable;
    };

    void PostInit();
    VCMapObjeto const *GetRejilla() const;                // null without a list
    VCColumna const *Columna(int nColumna) const;
    QVariant GetData(QModelIndex const &index, VCClientFicha *pFicha, VCContenido const &contenido, bool bIcono) const;
    QVariant GetDataCabeceraVertical(int nSeccion, int nRole) const;

    std::vector<VCColumna> m_columnas;
};

// The line of totals below the grid, as header texts.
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

    bool m_bPrimeraVacia = false;                         // a section stands under the row headers

private:
    VCRejillaModel *m_pModelo;                            // not owned
};
