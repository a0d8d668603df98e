#pragma once
#include "controls/models/vclistpromodel.h"

class VCCoverFlow;
class VCMapObjeto;
class VCSelloFormulario;

// Keeps a cover flow in step with a list: an item for each record, and the pictures that it asks for, a few in each turn of
// the event loop and without waiting for the server.
class VCCoverFlowModel : public VCListProModel
{
    Q_OBJECT
public:
    explicit VCCoverFlowModel(VCCoverFlow *pVista);
    ~VCCoverFlowModel() override;

    // Takes the processor. Pictures come from the form, else from the field; without a title formula, records show their name.
    void Init(VCProcesadorListaClient *pLista, VCFormula const *pTitulo, QString const &szCampoDibujo, VCMapObjeto const *pFormulario);

private:
    QString GetTitulo(int nFila, bool bEsperar) const;
    void Rellena();
    void SirvePedidas();
    void Sirve(int nFila);

    VCCoverFlow *m_pVista;                                // not owned
    VCFormula const *m_pTitulo = nullptr;                 // its object's
    VCCampoLista m_campoDibujo;
    std::unique_ptr<VCSelloFormulario> m_pSello;
    QList<int> m_pedidas;                                 // the nearest to the front comes last
    QTimer m_servicio;
    mutable bool m_bSinServidor = false;                  // for the rest of a search, which would call it for each record
};
