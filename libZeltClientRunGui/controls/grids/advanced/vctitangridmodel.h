#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include <QPointer>
#include <map>
#include <optional>

class VCProgressModalDialog;
namespace GridKit {
class GridViewBase;
}

// Model of an advanced grid: a row for each record of the list, a column for each column of the map object. Values have
// their own types, so that the grid can compare them. Before the grid processes all rows, the model reads them in batches.
class VCTitanGridModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCTitanGridModel(QObject *pParent = nullptr);
    ~VCTitanGridModel() override;

    void Init(VCProcesadorListaClient *pProcesador, VCPVControl *pControl);  // takes ownership of the processor
    // Before this view sorts, filters or sums up, the model reads the values that it needs.
    void SetVista(GridKit::GridViewBase *pVista);

    VCMapObjeto const *GetColumna(int nColumna) const;    // null if out of range
    VCCampoLista const &GetCampoColumna(int nColumna) const { return m_columnas[size_t(nColumna)].contenido.campo; }
    // Returns the field of the list's table that is edited: for a master's field, the pointer to the master. May be null.
    VCMapObjeto const *GetCampoEditado(int nColumna) const;
    VCClientFicha *GetFicha(int nFila) const { return GetFichaAt(index(nFila, 0)); }
    void FichaModificada(unsigned int nDir);
    bool LeeMostradas(QString &szError) const;            // reads all shown cells into the caches

    int columnCount(QModelIndex const &parent = QModelIndex()) const override;
    QVariant headerData(int nSeccion, Qt::Orientation orientacion, int nRole = Qt::DisplayRole) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRole = Qt::EditRole) override;

public slots:
    void revert() override;
    void onAboutToBeChanged();
    void onChanged();

protected:
    QVariant FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const override;
    QString TextoCopiado(QModelIndex const &index) const override;

private:
    struct VCColumna
    {
        VCMapObjeto const *pObjeto;
        VCContenido contenido;
        int nCampoEditado;                                // place in the list's table; -1: none
        bool bEditable;
    };

    QVariant GetCelda(QModelIndex const &index) const;
    std::optional<QVariant> LeeCelda(QModelIndex const &index) const;        // reads it at once; no value: failed
    QVariant GetValor(QModelIndex const &index) const;
    QVariant GetValorEdicion(QModelIndex const &index) const;
    QVariant GetEstilo(QModelIndex const &index, int nRole) const;
    bool ControlEstadoEdicion(QModelIndex const &index);  // false: the row can't be edited
    QString GetErrorLectura() const;
    bool CreaCache(QString const &szTitulo);              // false: cancelled or failed
    void Reagrupa(int nFila);

    std::vector<VCColumna> m_columnas;
    QPointer<GridKit::GridViewBase> m_pVista;
    std::map<int, std::vector<QVariant>> m_cache;         // values by column and row; only while the grid processes all rows
    QPointer<VCProgressModalDialog> m_pProgreso;          // progress of reading these values; may be null
    bool m_bListaCambiada = false;                        // true: the list has changed since CreaCache() began
    bool m_bAvisando = false;                             // true: a handler of the edit is running
};
