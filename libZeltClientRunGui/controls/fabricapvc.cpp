/*
 * Creates the control that fits a processor, by looking up its kind of map object and its data
 * source in a table. The row found supplies a function that builds the control, sets its parent
 * control and initialises it. If that fails, the control is deleted and the caller gets null. A
 * new kind of control needs its own row here, with a data source that matches the processor class
 * its function casts to.
 */
#include "catalogue/genericos.h"
#include "forms/vcpvcontrolformulario.h"
#include "grids/vcpvcontrolrejilla.h"
#include "model/vcmapobjeto.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorpropio.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "controls/combo/vcpvcontrolcombobox.h"
#include "controls/listview/vcpvcontrollistview.h"
#include "controls/preview/vcpvcontrolprintpreview.h"

static VCPVControl *InitLista(VCPVControlLista *pControl, VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre)
{
    // Both members are set before Init(), so that they are already valid while it runs.
    pControl->m_pPVCPadre = pPadre;
    pControl->m_bElegir = bElegir;
    // The cast is unchecked. It relies on the table listing these functions with the source Lista
    // only.
    if (pControl->Init(static_cast<VCProcesadorListaClient *>(pProcesador)))
        return pControl;
    delete pControl;
    return nullptr;
}

template <typename Control>
static VCPVControl *CreaLista(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    return InitLista(new Control(pParent), pProcesador, bElegir, pPadre);
}

static VCPVControl *CreaFormulario(VCProcesador *pProcesador, bool, VCPVControl *pPadre, QWidget *pParent)
{
    auto pControl = std::make_unique<VCPVControlFormulario>(pParent);
    pControl->m_pPVCPadre = pPadre;
    // Anything other than Ficha is taken as having no source, which holds because the table has
    // just these two rows for forms.
    const bool bOK = pProcesador->m_eOrigen == EMIOrigenDeDatos::Ficha
        ? pControl->InitOrigenFicha(static_cast<VCProcesadorFichaClient *>(pProcesador))
        : pControl->InitSinOrigen(static_cast<VCProcesadorSinOrigenClient *>(pProcesador));
    return bOK ? pControl.release() : nullptr;            // somebody else has its record: there is nothing to show
}

// A row for each kind of object that a control shows. The row's function takes the processor.
static const struct
{
    EMITipoMapObjeto eTipo;
    EMIOrigenDeDatos eOrigen;
    VCPVControl *(*pCrea)(VCProcesador *, bool, VCPVControl *, QWidget *);
} aControles[] = {
    {EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ficha, CreaFormulario},
    {EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ninguno, CreaFormulario},
    {EMITipoMapObjeto::Rejilla, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlRejilla>},
    {EMITipoMapObjeto::ComboBox, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlComboBox>},
    {EMITipoMapObjeto::ListView, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlListView>},
    {EMITipoMapObjeto::Informe, EMIOrigenDeDatos::Lista, CreaLista<VCPVControlPrintPreview>},
};

VCPVControl *VCPVControl::CrearPVC(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    // Holds the processor until a row is found; release() then passes it on to the function of
    // that row. The pointer must not be null, as the loop reads it.
    VCProcesadorPropio<VCProcesador> propio(pProcesador);
    for (auto const &fila : aControles) {
        // Kind and source must both match. A Formulario with the source Lista finds no row, for
        // example, and neither does a processor without a map object.
        if (pProcesador->m_pMOMain && fila.eTipo == pProcesador->m_pMOMain->GetTipo() && fila.eOrigen == pProcesador->m_eOrigen)
            return fila.pCrea(propio.release(), bElegir, pPadre, pParent);
    }
    if (pProcesador->m_pMOMain && !pPadre)                // inside a form its place stays empty
        AvisaNoOfrecido(pProcesador->m_pMOMain);
    return nullptr;
}
