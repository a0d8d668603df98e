/*
 * Decides which control or dialog shows the object of a processor. CrearPVC() makes a control to
 * embed and LanzarObjetoPVC() runs a dialog; both get a row of aTiposDeVista from
 * BuscaTipoDeVista() and call its function, an instance of one of the templates for lists or
 * forms. The processor is given away in either call: to the row's function, or to be released when
 * no row fits. Callers must not use it afterwards.
 */
#include "tiposdevista.h"
#include "alternator/vcalternadorlistadlg.h"
#include "cards/vccasillerodlg.h"
#include "catalogue/genericos.h"
#include "chart/vcchartdlg.h"
#include "catalogue/views/multivista.h"
#include "combo/vccomboboxdlg.h"
#include "coverflow/vccoverflowdlg.h"
#include "dialogs/vcformulariodlg.h"
#include "formblock/vcblocformulariosdlg.h"
#include "dialogs/vcformularioqmldlg.h"
#include "forms/qml/vclistaqmldlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "controls/grids/advanced/vctitangriddlg.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejilladlg.h"
#include "listview/vclistviewdlg.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "multiview/vcmultivistadlg.h"
#include "multiview/vcmultivistawizard.h"
#include "panels/vcmultipaneldlg.h"
#include "preview/vcprintpreviewdlg.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorpropio.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "protocol/codigos.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "session/vcmotivofallo.h"
#include "shell/windows/vcmainwindow.h"
#include "trees/vcarboldlg.h"
#include "trees/vcmultivistaarboldlg.h"

// The cast isn't checked: it holds because the rows that use this function require a list as
// origin. The parent view and bElegir are set before Init(), so that they are in place while it
// runs. If Init() refuses, the unique_ptr deletes the control and the result is null.
template <typename Control> static VCPVControl *CreaLista(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    auto pControl = std::make_unique<Control>(pParent);
    pControl->m_pPVCPadre = pPadre;
    pControl->m_bElegir = bElegir;
    return pControl->Init(static_cast<VCProcesadorListaClient *>(pProcesador)) ? pControl.release() : nullptr;
}

// False both if Init() refuses, in which case the dialog doesn't open, and if the user cancels.
template <typename Dialogo> static bool LanzaLista(VCProcesador *pProcesador, QWidget *pParent)
{
    Dialogo dialogo(pParent);
    return dialogo.Init(static_cast<VCProcesadorListaClient *>(pProcesador)) && dialogo.exec() == QDialog::Accepted;
}

// Initializes a form or its dialog, with a record or without data. False: there is nothing to show, for example
// because another user has locked the record.
template <typename Formulario> static bool InitSegunOrigen(Formulario &formulario, VCProcesador *pProcesador)
{
    // The cast tells the two origins apart. Whatever isn't a record processor is taken for one
    // without origin, so a form must not get a table row with a list as origin.
    auto *pFicha = qobject_cast<VCProcesadorFichaClient *>(pProcesador);
    return pFicha ? formulario.InitOrigenFicha(pFicha) : formulario.InitSinOrigen(static_cast<VCProcesadorSinOrigenClient *>(pProcesador));
}

// The unnamed bool is the bElegir of pCrea, which forms don't use. It has to stay for the
// signature to fit the table.
template <typename Control> static VCPVControl *CreaFormulario(VCProcesador *pProcesador, bool, VCPVControl *pPadre, QWidget *pParent)
{
    auto pControl = std::make_unique<Control>(pParent);
    pControl->m_pPVCPadre = pPadre;
    if (!InitSegunOrigen(*pControl, pProcesador))
        return nullptr;
    // A form beside other views stays open when the user cancels or deletes the record. It then shows the stored record, or
    // a new one. ConectaDespues(): the form is still working when it emits the signal.
    const auto vuelve = [p = pControl.get()](auto...) { p->SetDir(p->GetDir()); };
    // Without a parent view nothing is connected, and whoever created the form has to react to
    // these signals. The control is also the context of the connections, so they end with it and
    // the captured pointer can't outlive it.
    if (pPadre) {
        VCEsperaServidor::ConectaDespues(pControl.get(), &VCPVControlFicha::cancelado, pControl.get(), vuelve);
        VCEsperaServidor::ConectaDespues(pControl.get(), &VCPVControlFicha::signalEliminado, pControl.get(), vuelve);
    }
    return pControl.release();
}

// Cierra() runs only after the user has accepted, and its result counts too: an accepted dialog
// still gives false if Cierra() does.
template <typename Dialogo> static bool LanzaFormulario(VCProcesador *pProcesador, QWidget *pParent)
{
    Dialogo dialogo(pParent);
    return InitSegunOrigen(dialogo, pProcesador) && dialogo.exec() == QDialog::Accepted && dialogo.Cierra();
}

// The mode is a template argument because pVale is a plain function pointer, which can't carry a
// value of its own.
template <EMIModoMultiVista eModo> static bool EsMultiVistaEnModo(VCMapObjeto const *p) { return GetModoMultiVista(p) == eModo; }

namespace {
// pCrea and pLanza take ownership of the processor.
struct VCTipoDeVista
{
    EMITipoMapObjeto eTipo;
    EMIOrigenDeDatos eOrigen;
    VCPVControl *(*pCrea)(VCProcesador *, bool bElegir, VCPVControl *pPadre, QWidget *pParent);      // null: Init() refuses
    bool (*pLanza)(VCProcesador *, QWidget *pParent);                        // runs a dialog; true: accepted
    bool (*pVale)(VCMapObjeto const *) = nullptr;                            // true: this row is for the object; null: for all
};

using Objeto = EMITipoMapObjeto;
using Origen = EMIOrigenDeDatos;
using Modo = EMIModoMultiVista;
// The first row that fits wins. A type has several rows if its origin or mode matters: forms have
// one for a record and one for no data, multi-views one for each of three modes. A multi-view in
// wizard mode, for example, fails the first two conditions and gets the third row, with the same
// control as MultiObjeto but a different dialog. In a mode without a row it can't be shown.
const VCTipoDeVista aTiposDeVista[] = {
    {Objeto::AlternadorLista, Origen::Lista, CreaLista<VCPVControlAlternadorLista>, LanzaLista<VCAlternadorListaDlg>},
    {Objeto::Chart, Origen::Lista, CreaLista<VCPVControlChart>, LanzaLista<VCChartDlg>},
    {Objeto::Arbol, Origen::Lista, CreaLista<VCPVControlArbol>, LanzaLista<VCArbolDlg>},
    {Objeto::BlocFormularios, Origen::Lista, CreaLista<VCPVControlBlocFormularios>, LanzaLista<VCBlocFormulariosDlg>},
    {Objeto::Casillero, Origen::Lista, CreaLista<VCPVControlCasillero>, LanzaLista<VCCasilleroDlg>},
    {Objeto::ComboBox, Origen::Lista, CreaLista<VCPVControlComboBox>, LanzaLista<VCComboBoxDlg>},
    {Objeto::Formulario, Origen::Ficha, CreaFormulario<VCPVControlFormulario>, LanzaFormulario<VCFormularioDlg>},
    {Objeto::Formulario, Origen::Ninguno, CreaFormulario<VCPVControlFormulario>, LanzaFormulario<VCFormularioDlg>},
    {Objeto::FormularioQML, Origen::Ficha, CreaFormulario<VCPVControlFormularioQML>, LanzaFormulario<VCFormularioQMLDlg>},
    {Objeto::FormularioQML, Origen::Ninguno, CreaFormulario<VCPVControlFormularioQML>, LanzaFormulario<VCFormularioQMLDlg>},
    {Objeto::CoverFlow, Origen::Lista, CreaLista<VCPVControlCoverFlow>, LanzaLista<VCCoverFlowDlg>},
    {Objeto::Informe, Origen::Lista, CreaLista<VCPVControlPrintPreview>, LanzaLista<VCPrintPreviewDlg>},
    {Objeto::ListView, Origen::Lista, CreaLista<VCPVControlListView>, LanzaLista<VCListViewDlg>},
    {Objeto::Multipanel, Origen::Lista, CreaLista<VCPVControlMultiPanel>, LanzaLista<VCMultiPanelDlg>},
    {Objeto::MultiVista, Origen::Lista, CreaLista<VCPVControlMultiVista>, LanzaLista<VCMultiVistaDlg>,
     EsMultiVistaEnModo<Modo::MultiObjeto>},
    {Objeto::MultiVista, Origen::Lista, CreaLista<VCPVControlMultiVistaArbol>, LanzaLista<VCMultiVistaArbolDlg>,
     EsMultiVistaEnModo<Modo::Arbol>},
    {Objeto::MultiVista, Origen::Lista, CreaLista<VCPVControlMultiVista>, LanzaLista<VCMultiVistaWizard>,
     EsMultiVistaEnModo<Modo::Wizard>},
    {Objeto::PVCListaQML, Origen::Lista, CreaLista<VCPVControlListaQML>, LanzaLista<VCListaQMLDlg>},
    {Objeto::Rejilla, Origen::Lista, CreaLista<VCPVControlRejilla>, LanzaLista<VCRejillaDlg>},
    {Objeto::TitanGrid, Origen::Lista, CreaLista<VCPVControlTitanGrid>, LanzaLista<VCTitanGridDlg>},
};
}

// Looks at the type alone. True doesn't promise a row for a given processor: a form counts as a
// view, but with a list as origin BuscaTipoDeVista() finds nothing for it.
bool EsTipoDeVista(EMITipoMapObjeto eTipo)
{
    return std::any_of(std::begin(aTiposDeVista), std::end(aTiposDeVista), [eTipo](auto const &fila) { return fila.eTipo == eTipo; });
}

// Returns the row for the processor's object. If there is none, deletes the processor and returns null.
static VCTipoDeVista const *BuscaTipoDeVista(VCProcesador *pProcesador)
{
    // Data from a record or list needs a table, so this is checked before the object is looked at.
    // Only processors without origin may lack one.
    if (pProcesador->m_eOrigen != Origen::Ninguno && !ProcesadorClient_GetMapTabla(pProcesador)) {
        VCSueltaProcesador()(pProcesador);
        SendMensajeError(VCMotivoFallo::GetTexto(eTablaDesconocida), VCGestorMensajes::Aviso);
        return nullptr;
    }
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    for (VCTipoDeVista const &fila : aTiposDeVista) {
        if (pObjeto && fila.eTipo == pObjeto->GetTipo() && fila.eOrigen == pProcesador->m_eOrigen && (!fila.pVale || fila.pVale(pObjeto)))
            return &fila;
    }
    // pObjeto was read before this point because the processor can't be used after it. If there is
    // no object, null is returned without a message.
    VCSueltaProcesador()(pProcesador);
    if (pObjeto)
        AvisaNoOfrecido(pObjeto);
    return nullptr;
}

// Null if no row fits or if Init() refuses.
VCPVControl *VCPVControl::CrearPVC(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent)
{
    VCTipoDeVista const *pTipo = BuscaTipoDeVista(pProcesador);
    return pTipo ? pTipo->pCrea(pProcesador, bElegir, pPadre, pParent) : nullptr;
}

bool LanzarObjetoPVC(VCProcesador *pProcesador, QWidget *pParent)
{
    // A dialog without a parent is attached to the main window, but only while that is visible.
    if (!pParent && GetMainWindow() && GetMainWindow()->isVisible())
        pParent = GetMainWindow();
    VCTipoDeVista const *pTipo = BuscaTipoDeVista(pProcesador);
    // False can mean that no row fits, that there was nothing to show or that the user cancelled;
    // the caller can't tell which.
    return pTipo && pTipo->pLanza(pProcesador, pParent);
}
