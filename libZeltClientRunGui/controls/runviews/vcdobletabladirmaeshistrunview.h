#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "vcrunview.h"

class VCMainSucursalRunData;
class VCProcesadorListaClient;
class VCTabladir;
class VCTabladirRunView;

// A list, and beside it the records that its current one has through a plural link. With a link that its table lacks, that half
// stays without a table.
class VCDobleTabladirMaesHistRunView : public VCRunView
{
    Q_OBJECT
public:
    explicit VCDobleTabladirMaesHistRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCDobleTabladirMaesHistRunView() override;

    // Both take over the list they are given.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir,
              VCIdentificadorPrimario const &idHistorico);
    void Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idHistorico);
    void Refrescar() override;
    bool TerminaEdicion() override;

    VCTabladirRunView *GetMaestro() const { return m_pMaestro; }
    VCTabladirRunView *GetHistorico() const { return m_pHistorico; }

protected:
    void focusInEvent(QFocusEvent *pEvento) override;     // to the half that had it last

private:
    void onChangeMaestroSelect();
    void onFocusInMaestro() { m_bFocoEnHistorico = false; }
    void onFocusInHistorico() { m_bFocoEnHistorico = true; }

    VCIdentificadorPrimario m_idHistorico;
    bool m_bFocoEnHistorico = false;
    unsigned int m_nMaestro = 0;                          // the record whose plurals are shown
    VCTabladirRunView *m_pMaestro;                        // Qt's, as the next one
    VCTabladirRunView *m_pHistorico;
};
