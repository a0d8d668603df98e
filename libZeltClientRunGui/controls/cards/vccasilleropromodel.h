#pragma once
#include "vcmodelodecasillas.h"

class VCMainSucursalRun;

// Model of a card view, with rows and columns as the map object defines them. The cells have no data:
// the delegate paints each of them with a form.
class VCCasilleroProModel : public VCModeloDeCasillas
{
    Q_OBJECT
public:
    using VCModeloDeCasillas::VCModeloDeCasillas;

    // Take ownership of the list. Can be called again. False: there is no list, or no branch has the object's table.
    bool Init(VCProcesadorListaClient *pLista);
    bool Init(VCMapObjeto const *pCasillero, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir);
    VCMapObjeto const *GetFormulario() const;             // form of the cards; may be null
    using VCModeloDeLista::GetFichaLeida;

    // Number of columns; of rows if the view is horizontal. Automatic: as many as fit into the size.
    int GetNumeroColsOrRows() const { return m_nLineas; }
    bool EsAutomatico() const { return m_bAutomatico; }
    bool EsHorizontal() const { return m_bHorizontal; }
    int CalculaLineas(bool bHorizontal, QSize const &size) const;            // only computes the number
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
