#pragma once
#include "controls/runviews/vcrunviewlista.h"
#include <memory>

class VCCoverFlow;
class VCCoverFlowModel;
class VCIdentificadorPrimario;
class VCProcesadorListaClient;

// A picture field of a list's records, each under its name.
class VCCoverFlowRunView : public VCRunViewLista
{
    Q_OBJECT
public:
    explicit VCCoverFlowRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCCoverFlowRunView() override;

    void Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idCampoDibujo);       // takes the processor
    void Reinit();
    void Refrescar() override;

    VCModeloDeLista *GetModelo() const override;
    int GetCurrentIndex() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) const override;            // all: a process of records runs on each
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void SelectRow(int nRow) override;
    VCProcesadorListaClient *onPartir(unsigned int pundir);                  // the caller's; null before Init

signals:
    void focusIn();

private:
    void onCurrentSelChanged();

    VCCoverFlow *m_pVista;
    std::unique_ptr<VCCoverFlowModel> m_pModelo;
};
