#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "vcrunview.h"

class VCMainSucursalRunData;
class VCProcesadorListaClient;
class VCTabladir;
class VCTabladirRunView;

// Shows a list, and beside it the records that point to its current record through a plural link. If the table doesn't
// have this link, the second half has no table.
class VCDobleTabladirMaesHistRunView : public VCRunView
{
    Q_OBJECT
public:
    explicit VCDobleTabladirMaesHistRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCDobleTabladirMaesHistRunView() override;

    // Take ownership of the list.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir,
              VCIdentificadorPrimario const &idHistorico);
    void Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idHistorico);
    void Refrescar() override;
    bool TerminaEdicion() override;

    VCTabladirRunView *GetMaestro() const { return m_pMaestro; }
    VCTabladirRunView *GetHistorico() const { return m_pHistorico; }

protected:
    void focusInEvent(QFocusEvent *pEvento) override;     // passes it on to the half that had it last

private:
    void onChangeMaestroSelect();
    void onFocusInMaestro() { m_bFocoEnHistorico = false; }
    void onFocusInHistorico() { m_bFocoEnHistorico = true; }

    VCIdentificadorPrimario m_idHistorico;
    bool m_bFocoEnHistorico = false;
    unsigned int m_nMaestro = 0;                          // master whose details are shown
    VCTabladirRunView *m_pMaestro;                        // child of this view, like the next one
    VCTabladirRunView *m_pHistorico;
};
