// Fields in which the user looks up a record. Some set a pointer field. Data catchers only take a value from the record.
#include "forms/widgets/vboundfieldeditbrowser.h"
#include "forms/widgets/vdatacatchereditbrowser.h"
#include "formula/vccalculador.h"
#include "records/vcclientficha.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

static VBoundFieldEdit *Edit(QWidget *p) { return GetEditor<VBoundFieldEdit>(p); }

QWidget *Enlazado::Crea(VCControlVivo const &c)
{
    QWidget *pWidget;
    // CreaEditor() returns the editor and sets pWidget, the widget that goes into the form. The
    // two can differ, so the other functions go through Edit() to reach the editor.
    VBoundFieldEdit *pEdit = CreaEditor<VBoundFieldEdit, VBoundFieldEditBrowser>(c, pWidget);
    pEdit->Init(c.pControl, c.formulario.GetProcesadorInterno());
    QObject::connect(pEdit, &VBoundFieldEdit::valueChanged, c.formulario.GetConexiones(), [c, pEdit] { c.Cambiado(F::eRetardable, pEdit); });
    return pWidget;
}

// GetEditor() yields null for a widget of another kind, and the pointer then converts to false.
bool Enlazado::Es(QWidget *pWidget) { return Edit(pWidget); }

void Enlazado::Muestra(VCControlVivo const &c)
{
    // While the user is typing, an update would replace the unfinished text, so it is skipped.
    if (!Edit(c.pWidget)->EstaTecleando())
        Edit(c.pWidget)->SetFicha(c.formulario.GetFichaDelControl(c.nControl));
}

void Enlazado::Limpia(QWidget *pWidget) { Edit(pWidget)->SetFicha(nullptr); }

QVariant Enlazado::Contenido(QWidget *pWidget)
{
    QVariant valor;
    Edit(pWidget)->GetDatoCampoFicha(valor);
    return valor;
}

void Enlazado::Recoge(VCControlVivo const &c)
{
    // A link to a static table is written as a plain value. For other pointers the editor itself
    // works on pFicha, which bypasses c.Escribe(), so the signal has to be emitted here. Without a
    // record nothing happens.
    if (c.formulario.isControlCampoPunteroTablaEstatica(c.pControl)) {
        VCDato dato;
        Edit(c.pWidget)->GetDatoCampoFicha(dato);
        c.Escribe(dato);
    } else if (VCClientFicha *pFicha = c.formulario.GetFichaDelControl(c.nControl)) {
        Edit(c.pWidget)->GetFichaMaestro(pFicha);
        emit c.formulario.contenidoChanged();
    }
}

void Enlazado::SoloLectura(QWidget *pWidget, bool bSoloLectura) { PonSoloLectura<VBoundFieldEdit, VBoundFieldEditBrowser>(pWidget, bSoloLectura); }

void Enlazado::Termina(QWidget *pWidget)
{
    // Looks for VCEdicionBuscadora and not for VBoundFieldEdit, because the table of the data
    // catchers uses this function too.
    if (auto *pEdit = GetEditor<VCEdicionBuscadora>(pWidget))
        pEdit->onEditingFinished();
}

// --- Data catchers. A formula computes their content from the record that was found --------------------------------------

static VDataCatcherEdit *Cazador(QWidget *p) { return GetEditor<VDataCatcherEdit>(p); }

static QWidget *CreaCazador(VCControlVivo const &c)
{
    QWidget *pWidget;
    VDataCatcherEdit *pEdit = CreaEditor<VDataCatcherEdit, VDataCatcherEditBrowser>(c, pWidget);
    pEdit->Init(c.pControl, c.formulario.GetProcesadorInterno());
    // Without a result formula there is nothing to write, as RecogeCazador() returns early, so a
    // change isn't reported.
    if (TieneFormulaResultTablaApuntadaControl(c.pControl))
        QObject::connect(pEdit, &VDataCatcherEdit::valueChanged, c.formulario.GetConexiones(), [c, pEdit] { c.Cambiado(F::eRetardable, pEdit); });
    return pWidget;
}

static void MuestraCazador(VCControlVivo const &c)
{
    // Just a control with a formula for its initial content is refreshed; in others an update
    // leaves the record that the user has found.
    if (TieneFormulaContenidoInicialControl(c.pControl) && !Cazador(c.pWidget)->EstaTecleando())
        Cazador(c.pWidget)->SetFichaInicial(GetContenidoInicialControl(c.pControl), c.formulario.GetFichaDelControl(c.nControl));
}

static void LimpiaCazador(QWidget *p) { Cazador(p)->clear(); }
static QVariant ContenidoCazador(QWidget *p) { return Cazador(p)->GetDirElegido(); }

static void RecogeCazador(VCControlVivo const &c)
{
    VCClientFicha *pCazada = Cazador(c.pWidget)->GetFicha();
    if (!pCazada || !TieneFormulaResultTablaApuntadaControl(c.pControl))
        return;
    // The calculator belongs to the record that was found, so the formula is computed from that
    // record and not from the form's own.
    c.Escribe(pCazada->m_pCalculador->Calcular(GetFormulaResultTablaApuntadaControl(c.pControl)));
    if (VCMapObjeto const *pCampo = c.formulario.GetMapCampoControl(c.pControl))         // loads the selected master
        c.formulario.GetFichaDelControl(c.nControl)->TicarMaestro(pCampo->GetIdentificador());
}

const VCTipoControlFormulario _formDataCatcherEdit {CreaCazador, MuestraCazador, LimpiaCazador, ContenidoCazador, RecogeCazador,
                                                    PonSoloLectura<VDataCatcherEdit, VDataCatcherEditBrowser>, Enlazado::Termina};
