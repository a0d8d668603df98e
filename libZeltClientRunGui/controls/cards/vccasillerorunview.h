#pragma once
#include "controls/runviews/vcrunviewlista.h"
#include "vccasilleromodel.h"

class VCTableView;

// Shows a picture or text field of each record of a list as a card.
class VCCasilleroRunView : public VCRunViewLista
{
    Q_OBJECT
public:
    explicit VCCasilleroRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCCasilleroRunView() override;

    // Take ownership of the list. Can be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCIdentificadorPrimario const &idCampo,
              VCTabladir *pTabladir, int nColumnas);
    void Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idCampo, int nColumnas);
    void Refrescar() override;

    VCCasilleroModel *GetModelo() const override { return m_pModelo.get(); }
    int GetCurrentIndex() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) const override;

public slots:
    void SelectRow(int nRow) override { SelectFicha(unsigned(nRow)); }
    void SelectFicha(unsigned int nPundir);               // keeps the cards selected that already are
    void SelectFichaFirst() { SelectRowFirst(); }
    void SelectFichaLast() { SelectRowLast(); }
    void OnResizeRow(int nRow);

private:
    std::unique_ptr<VCCasilleroModel> m_pModelo;
    VCTableView *m_pVista;                                // child of this view
};
