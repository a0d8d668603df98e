#pragma once
#include "controls/runviews/vcrunviewlista.h"
#include <memory>

class VCCoverFlow;
class VCCoverFlowModel;
class VCIdentificadorPrimario;
class VCProcesadorListaClient;

// Shows a picture field of each record of a list, with the record's name.
class VCCoverFlowRunView : public VCRunViewLista
{
    Q_OBJECT
public:
    explicit VCCoverFlowRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCCoverFlowRunView() override;

    void Init(VCProcesadorListaClient *pProcesador, VCIdentificadorPrimario const &idCampoDibujo);       // takes ownership
    void Reinit();
    void Refrescar() override;

    VCModeloDeLista *GetModelo() const override;
    int GetCurrentIndex() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) const override;            // all records of the list
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void SelectRow(int nRow) override;
    VCProcesadorListaClient *onPartir(unsigned int pundir);                  // caller takes ownership; null before Init()

signals:
    void focusIn();

private:
    void onCurrentSelChanged();

    VCCoverFlow *m_pVista;
    std::unique_ptr<VCCoverFlowModel> m_pModelo;
};
