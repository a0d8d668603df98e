#pragma once
#include "campotecleado.h"
#include "catalogue/forms/control.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/values/vcdato.h"
#include "shell/browsers/vabstractbrowser.h"

// A control of an open form, as the functions of its kind get it.
struct VCControlVivo
{
    VCPVControlFormulario &formulario;
    VCMapObjeto const *pControl;
    int nControl;
    QWidget *pWidget;                                     // null while it is being made
    bool bParcial;                                        // another control was edited: the record is the same

    VCDato Valor() const { return formulario.GetResultContenidoControl(pControl); }
    QString Texto() const { return formulario.GetTextoControl(pControl); }
    bool EsSoloLectura() const { return formulario.CumpleCondicion(GetSoloLecturaControl(pControl)); }
    void Escribe(VCDato const &dato) const { formulario.ControlToFicha(pControl, dato); }
    void Cambiado(VCPVControlFormulario::EAviso eAviso, QWidget *pDonde) const { formulario.onControlCambiado(nControl, eAviso, pDonde); }

    // Gives a new widget what the designer shows of its kind: ranges, masks, borders, pictures.
    template <typename Widget> Widget *Viste(Widget *pNuevo) const
    {
        VCMapFormularioControles().AplicaAtributosTipo(pControl, pNuevo);
        return pNuevo;
    }
};

// What forms do with the controls of one kind. A null function: there is nothing to do.
struct VCTipoControlFormulario
{
    QWidget *(*pCrea)(VCControlVivo const &) = nullptr;   // connects it, too, with the form's connections as context
    void (*pMuestra)(VCControlVivo const &) = nullptr;    // what its content is now; touches the widget only when that differs
    void (*pLimpia)(QWidget *) = nullptr;
    // The mark of an edited widget: this is no longer what it was when the form last filled it.
    QVariant (*pContenido)(QWidget *) = nullptr;
    void (*pRecoge)(VCControlVivo const &) = nullptr;     // into the record, of an edited widget
    void (*pSoloLectura)(QWidget *, bool) = nullptr;
    void (*pTermina)(QWidget *) = nullptr;                // looks up what is still being typed
    bool bAspectoPropio = false;                          // keeps the font, colours and tip of its class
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

void PonTeclaBoton(VCControlVivo const &);                // the shortcut of a push button

// The editor, also the one inside a browser; null when the widget is of another class.
template <typename Editor> Editor *GetEditor(QWidget *pWidget)
{
    auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget);
    return qobject_cast<Editor *>(pBrowser ? pBrowser->GetWidget() : pWidget);
}

// An editor, inside a browser when the control has a menu button. pWidget: which of the two stands in the form.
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

// A date or a number that is being typed, as "2/3/24", becomes the value before the form is read.
inline void TerminaEdicionTecleada(QWidget *pWidget) { TerminaDeTeclear(GetEditor<QAbstractSpinBox>(pWidget)); }

// Text and number edits of a pointer field look its record up (enlazados.cpp).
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
