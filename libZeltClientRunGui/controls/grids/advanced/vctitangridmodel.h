#pragma once
#include "controls/models/vcmodelodeceldas.h"
#include <QPointer>
#include <map>
#include <optional>

class VCProgressModalDialog;
namespace GridKit {
class GridViewBase;
}

// The records of an advanced grid: a row for each of its list, a column for each of its object, and values of their own
// type, which the grid compares and writes as texts. Before the grid goes over all rows, they are read in batches.
class VCTitanGridModel : public VCModeloDeCeldas
{
    Q_OBJECT
public:
    explicit VCTitanGridModel(QObject *pParent = nullptr);
    ~VCTitanGridModel() override;

    void Init(VCProcesadorListaClient *pProcesador, VCPVControl *pControl);  // takes the processor
    void SetVista(GridKit::GridViewBase *pVista);         // whose passes it prepares

    VCMapObjeto const *GetColumna(int nColumna) const;    // null out of range
    VCCampoLista const &GetCampoColumna(int nColumna) const { return m_columnas[size_t(nColumna)].contenido.campo; }
    VCMapObjeto const *GetCampoEditado(int nColumna) const;                  // of the table itself: the pointer, for a master's; may be null
    VCClientFicha *GetFicha(int nFila) const { return GetFichaAt(index(nFila, 0)); }
    void FichaModificada(unsigned int nDir);
    bool LeeMostradas(QString &szError) const;            // what the grid shows of them, into the caches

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
        int nCampoEditado;                                // in the table; -1: none
        bool bEditable;
    };

    QVariant GetCelda(QModelIndex const &index) const;
    std::optional<QVariant> LeeCelda(QModelIndex const &index) const;        // at once; none when the server doesn't give it
    QVariant GetValor(QModelIndex const &index) const;
    QVariant GetValorEdicion(QModelIndex const &index) const;
    QVariant GetEstilo(QModelIndex const &index, int nRole) const;
    bool ControlEstadoEdicion(QModelIndex const &index);  // false: the row isn't the edited one, and can't be
    QString GetErrorLectura() const;
    bool CreaCache(QString const &szTitulo);              // false: cancelled
    void Reagrupa(int nFila);

    std::vector<VCColumna> m_columnas;
    QPointer<GridKit::GridViewBase> m_pVista;
    std::map<int, std::vector<QVariant>> m_cache;         // by column and row, from before a pass until its end
    QPointer<VCProgressModalDialog> m_pProgreso;          // likewise
    bool m_bListaCambiada = false;                        // since the cache was begun
    bool m_bAvisando = false;                             // a handler of the edit runs
};
