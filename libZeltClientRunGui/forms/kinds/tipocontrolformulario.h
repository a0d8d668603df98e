#pragma once
#include "campotecleado.h"
#include "catalogue/forms/control.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/values/vcdato.h"
#include "shell/browsers/vabstractbrowser.h"

// A control of an open form: the parameter of the functions of its kind.
struct VCControlVivo
{
    VCPVControlFormulario &formulario;
    VCMapObjeto const *pControl;
    int nControl;
    QWidget *pWidget;                                     // null while it is being created
    bool bParcial;                                        // true: another control was edited; the record is the same

    VCDato Valor() const { return formulario.GetResultContenidoControl(pControl); }
    QString Texto() const { return formulario.GetTextoControl(pControl); }
    bool EsSoloLectura() const { return formulario.CumpleCondicion(GetSoloLecturaControl(pControl)); }
    void Escribe(VCDato const &dato) const { formulario.ControlToFicha(pControl, dato); }
    void Cambiado(VCPVControlFormulario::EAviso eAviso, QWidget *pDonde) const { formulario.onControlCambiado(nControl, eAviso, pDonde); }

    // Applies the attributes of the control's kind to a new widget: range, mask, border, picture.
    template <typename Widget> Widget *Viste(Widget *pNuevo) const
    {
        VCMapFormularioControles().AplicaAtributosTipo(pControl, pNuevo);
        return pNuevo;
    }
};

// The functions of one kind of control. Null: nothing to do.
struct VCTipoControlFormulario
{
    QWidget *(*pCrea)(VCControlVivo const &) = nullptr;   // creates and connects the widget; see GetConexiones()
    void (*pMuestra)(VCControlVivo const &) = nullptr;    // shows the present content; changes the widget only if necessary
    void (*pLimpia)(QWidget *) = nullptr;
    // Returns the widget's content, or a value that changes with it. The form notes it, to
    // find out whether the widget was edited later.
    QVariant (*pContenido)(QWidget *) = nullptr;
    void (*pRecoge)(VCControlVivo const &) = nullptr;     // copies the content of an edited widget into the record
    void (*pSoloLectura)(QWidget *, bool) = nullptr;
    void (*pTermina)(QWidget *) = nullptr;                // ends typing: reads the text, or looks it up
    bool bAspectoPropio = false;                          // the widget keeps the font, colours and tip of its class
};

VCTipoControlFormulario const &GetTipoControlFormulario(EMITipoControl eTipo);

// --- For the kinds' own functions ---

extern const VCTipoControlFormulario _formDibujo, _formCajaDeGrupo, _formTextoEstatico, _formNombreDeCampo, _formEdicionAlfabetica,
    _formBoton, _formBotonDeRadio, _formBotonDeCheck, _formEdicionNumerica, _formCalendario, _formBarraDeProgreso, _formDeslizador,
    _formDial, _formSeparadorDeFormularios, _formComboBox, _formListBox, _formVistaDeDatos, _formCajaDeFormularios, _formCajaDeTexto,
    _formPelicula, _formObjetoDibujo, _formEdicionFechaHora, _formEdicionFecha, _formEdicionHora, _formCajaDeTextoEnriquecido,
    _formPilaDeFormularios, _formReloj, _formManometro, _formTermometro, _formRueda, _formImagenSvg, _formEdicionSendaDeFichero,
    _formEdicionSendaDeDirectorio, _formSplitter, _formAreaDeScroll, _formMenuArbolado,
    _formBotonSvg, _formInterruptorSvg, _formSwitchSvg, _formRelojIndicadorSvg, _formVisorHtml, _formEdicionFormula,
    _formDataCatcherEdit, _formTreeWidget;

void PonTeclaBoton(VCControlVivo const &);                // sets the shortcut of a button

// Returns the widget, or the editor inside it if it is a browser (an editor with buttons). Null: another class.
template <typename Editor> Editor *GetEditor(QWidget *pWidget)
{
    auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget);
    return qobject_cast<Editor *>(pBrowser ? pBrowser->GetWidget() : pWidget);
}

// Creates an editor, inside a browser if the control has a menu button. pWidget gets the outer one of the two.
template <typename Editor, typename Browser> Editor *CreaEditor(VCControlVivo const &control, QWidget *&pWidget)
{
    if (GetTipoMenuBotonControl(control.pControl) == EMITipoMenuBotonControl::Ninguno) {
        auto *pEditor = new Editor(&control.formulario);
        pWidget = pEditor;
        return pEditor;
    }
    auto *pBrowser = new Browser(&control.formulario, false);
    pBrowser->ShowButton(false);
    control.formulario.CreaMenuBoton(control.pControl, pBrowser);
    pBrowser->GetWidget()->installEventFilter(&control.formulario);
    pWidget = pBrowser;
    return static_cast<Editor *>(pBrowser->GetWidget());
}

template <typename Editor, typename Browser> void PonSoloLectura(QWidget *pWidget, bool bSoloLectura)
{
    if (auto *pBrowser = qobject_cast<Browser *>(pWidget))
        pBrowser->setReadOnly(bSoloLectura);
    else if (auto *pEditor = qobject_cast<Editor *>(pWidget))
        pEditor->setReadOnly(bSoloLectura);
}

// Converts a typed date or number, such as "2/3/24", into its value before the form is read.
inline void TerminaEdicionTecleada(QWidget *pWidget) { TerminaDeTeclear(GetEditor<QAbstractSpinBox>(pWidget)); }

// Text and number fields for a pointer field, in which the user looks up a record (enlazados.cpp).
namespace Enlazado {
QWidget *Crea(VCControlVivo const &);
bool Es(QWidget *);
void Muestra(VCControlVivo const &);
void Limpia(QWidget *);
QVariant Contenido(QWidget *);
void Recoge(VCControlVivo const &);
void SoloLectura(QWidget *, bool);
void Termina(QWidget *);
}
