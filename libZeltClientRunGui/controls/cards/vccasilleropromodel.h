#pragma once
#include "vcmodelodecasillas.h"

class VCMainSucursalRun;

// The cells of a card view, as its object lays them out. They have no data: the delegate paints each through a form.
class VCCasilleroProModel : public VCModeloDeCasillas
{
    Q_OBJECT
public:
    using VCModeloDeCasillas::VCModeloDeCasillas;

    // Both take over the list they are given, and may be called again. False: no branch runs the object's table.
    bool Init(VCProcesadorListaClient *pLista);
    bool Init(VCMapObjeto const *pCasillero, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
    VCMapObjeto const *GetFormulario() const;             // of the cards; may be null
    using VCModeloDeLista::GetFichaLeida;

    // The number of columns, or of rows when it is horizontal. An automatic one is what fits into the size.
    int GetNumeroColsOrRows() const { return m_nLineas; }
    bool EsAutomatico() const { return m_bAutomatico; }
    bool EsHorizontal() const { return m_bHorizontal; }
    int CalculaLineas(bool bHorizontal, QSize const &size) const;            // changes nothing
    int RecalcularFilasColumnas(QSize const &size);
    void SetHorizontal(bool bHorizontal, QSize const &size);
    void SetNumeroColsOrRows(int nLineas);                // 0: automatic

    QVariant data(QModelIndex const &, int = Qt::DisplayRole) const override { return QVariant(); }
    Qt::ItemFlags flags(QModelIndex const &index) const override;

private:
    void InitFilasColumnas();
    void Reparte(bool bHorizontal, int nLineas);

    bool m_bAutomatico = true;
};
