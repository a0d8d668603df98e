#pragma once
#include "controls/models/vclistpromodel.h"

class VCCoverFlow;
class VCMapObjeto;
class VCSelloFormulario;

// Gives a cover flow an item for each record of a list, and the pictures that it requests. Draws only a few pictures
// at a time, and doesn't wait for the server.
class VCCoverFlowModel : public VCListProModel
{
    Q_OBJECT
public:
    explicit VCCoverFlowModel(VCCoverFlow *pVista);
    ~VCCoverFlowModel() override;

    // Takes ownership of the processor. Pictures are drawn with the form, if there is one, otherwise read from the field.
    // pTitulo null: the title is the record's name.
    void Init(VCProcesadorListaClient *pLista, VCFormula const *pTitulo, QString const &szCampoDibujo, VCMapObjeto const *pFormulario);

private:
    QString GetTitulo(int nFila, bool bEsperar) const;
    void Rellena();
    void SirvePedidas();
    void Sirve(int nFila);

    VCCoverFlow *m_pVista;                                // not owned
    VCFormula const *m_pTitulo = nullptr;                 // owned by the map object
    VCCampoLista m_campoDibujo;
    std::unique_ptr<VCSelloFormulario> m_pSello;
    QList<int> m_pedidas;                                 // the item nearest to the front is the last one
    QTimer m_servicio;
    mutable bool m_bSinServidor = false;                  // true: no reply; the rest of the search doesn't call the server
};
