/*
 * Ties numeric widgets to the record of an open form: boxes for typing, sliders and dials for
 * dragging, and indicators that show a value without taking one. Each kind is a table of plain
 * functions that work on the widget they are given. An edit goes from the widget's change signal
 * to Cambiado(), and the table's pRecoge function writes the value into the record. In the other
 * direction, pMuestra brings the record's value to the widget; the editors compare first, so that
 * showing an unchanged record doesn't disturb the user.
 */
#include "catalogue/dictionary/campo.h"
#include "controls/models/limitesdecampo.h"
#include "graphics/vclockwidget.h"
#include "graphics/vgaugewidget.h"
#include "graphics/vthermometerwidget.h"
#include "graphics/vthumbwheel.h"
#include "shell/editors/vdial.h"
#include "shell/browsers/vnumberspinboxbrowser.h"
#include "shell/editors/vprogressbar.h"
#include "shell/editors/vslider.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

// --- Number fields -----------------------------------------------------------------------------------------------------

static VNumberSpinBox *Numero(QWidget *p) { return GetEditor<VNumberSpinBox>(p); }

static QWidget *CreaNumero(VCControlVivo const &c)
{
    // A pointer field gets a lookup widget from Enlazado instead of a plain spin box. That is why
    // the other functions of this kind ask Enlazado::Es() before they use Numero().
    if (c.formulario.isControlCampoPunteroMaestro(c.pControl))
        return Enlazado::Crea(c);
    QWidget *pWidget;
    VNumberSpinBox *pNumero = c.Viste(CreaEditor<VNumberSpinBox, VNumberSpinBoxBrowser>(c, pWidget));
    // This formula is calculated once, at creation, while those for prefix and suffix are
    // calculated again whenever the number is shown. A result above MaxDecimales is cut to that
    // limit.
    if (TieneFormulaDecimalesControl(c.pControl)) {
        const int nDecimales = c.formulario.GetProcesadorInterno()->CalcularFormula(GetDecimalesControl(c.pControl)).GetValor().toInt32();
        pNumero->setDecimals(qMin(nDecimales, VCMapFormularioControles::MaxDecimales));
    }
    PonSoloLectura<VNumberSpinBox, VNumberSpinBoxBrowser>(pWidget, c.EsSoloLectura());
    // Connected last, because setting a range or decimals can change the value, which would then
    // be reported as an edit. The lambda keeps a copy of c in which pWidget is still null, so it
    // passes pNumero.
    QObject::connect(pNumero, QOverload<double>::of(&QDoubleSpinBox::valueChanged), c.formulario.GetConexiones(),
                     [c, pNumero] { c.Cambiado(F::eRetardable, pNumero); });
    return pWidget;
}

static void MuestraNumero(VCControlVivo const &c)
{
    if (Enlazado::Es(c.pWidget)) {
        Enlazado::Muestra(c);
        return;
    }
    VNumberSpinBox *pNumero = Numero(c.pWidget);
    const double dCalculado = c.Valor().GetValor().toDouble();
    // NaN is unequal to every number, itself included, so the comparison below would find a
    // difference at each call. An infinite result becomes 0, too.
    const double dValor = qIsFinite(dCalculado) ? dCalculado : 0;        // 0 / 0, for example in a new record
    if (pNumero->value() != dValor) {
        pNumero->setValue(dValor);
        // With the whole new value selected, the next digit typed replaces it instead of being
        // inserted into it.
        if (pNumero->hasFocus())
            pNumero->selectAll();
    }
    VCProcesador *pProcesador = c.formulario.GetProcesadorInterno();
    if (TieneFormulaPrefijoControl(c.pControl)) {
        const QString szPrefijo = pProcesador->CalcularFormula(GetPrefijoControl(c.pControl)).GetTexto();
        if (pNumero->prefix() != szPrefijo)
            pNumero->setPrefix(szPrefijo);
    }
    if (TieneFormulaSufijoControl(c.pControl)) {
        const QString szSufijo = pProcesador->CalcularFormula(GetSufijoControl(c.pControl)).GetTexto();
        if (pNumero->suffix() != szSufijo)
            pNumero->setSuffix(szSufijo);
    }
}

static void LimpiaNumero(QWidget *p)
{
    if (Enlazado::Es(p))
        Enlazado::Limpia(p);
    else
        Numero(p)->setValue(0);
}

static QVariant ContenidoNumero(QWidget *p) { return Enlazado::Es(p) ? Enlazado::Contenido(p) : Numero(p)->value(); }

static void RecogeNumero(VCControlVivo const &c)
{
    if (Enlazado::Es(c.pWidget)) {
        Enlazado::Recoge(c);
        return;
    }
    const VCDecimal nValor = VCDecimal(Numero(c.pWidget)->value()).Redondea(Numero(c.pWidget)->decimals(), VCDecimal::MitadPar);      // as shown
    VCMapObjeto const *pCampo = c.formulario.GetMapCampoControl(c.pControl);
    // Without a field, or if the field isn't a text field, the value is stored as a number and
    // needs no format.
    if (!pCampo || !EsCampoAlfabetico(GetTipoCampo(pCampo))) {
        c.Escribe(nValor);
        return;
    }
    // A text field may contain a code, which additional decimals would change: "12.50" isn't "12.5".
    const int nDecimales = TieneFormulaDecimalesControl(c.pControl) ? Numero(c.pWidget)->decimals() : int(QLocale::FloatingPointShortest);
    // The C locale gives a decimal point and no group separators, whatever the user's language.
    // 1234.5 becomes "1234.50" if the formula asks for two decimals, and "1234.5" if there is no
    // formula.
    const QString szValor = QLocale::c().toString(nValor.toDouble(), 'f', nDecimales);
    const QString szMotivo = MotivoSinSitio(pCampo, szValor);
    if (szMotivo.isEmpty()) {
        c.Escribe(szValor);
    } else {
        // The refused text isn't written. The box returns to the record's number before the
        // message appears, so that both agree.
        MuestraNumero(c);
        AvisaSinSitio(Numero(c.pWidget), szMotivo);
    }
}

static void SoloLecturaNumero(QWidget *p, bool bSoloLectura)
{
    if (Enlazado::Es(p))
        Enlazado::SoloLectura(p, bSoloLectura);
    else
        PonSoloLectura<VNumberSpinBox, VNumberSpinBoxBrowser>(p, bSoloLectura);
}

static void TerminaNumero(QWidget *p) { Enlazado::Es(p) ? Enlazado::Termina(p) : TerminaEdicionTecleada(p); }

const VCTipoControlFormulario _formEdicionNumerica {CreaNumero, MuestraNumero, LimpiaNumero, ContenidoNumero, RecogeNumero, SoloLecturaNumero, TerminaNumero};

// --- Sliders, dials, wheels and progress -------------------------------------------------------------------------------

template <typename Widget> static QWidget *CreaIndicador(VCControlVivo const &c) { return c.Viste(new Widget(&c.formulario)); }

// Barra must derive from QAbstractSlider, which the connection and the functions for reading rely
// on. Viste() has to come before the connection: a range from 10 to 20 moves a new slider from 0
// to 10, and that isn't an edit.
template <typename Barra> static QWidget *CreaDeslizador(VCControlVivo const &c)
{
    Barra *pBarra = c.Viste(new Barra(&c.formulario));
    QObject::connect(pBarra, &QAbstractSlider::valueChanged, c.formulario.GetConexiones(), [c, pBarra] { c.Cambiado(F::eRetardable, pBarra); });
    return pBarra;
}

// Barra is the Qt class that declares value() and setValue(). QProgressBar and QAbstractSlider
// have no common base with these methods, hence a template. The content is shown as a whole
// number.
template <typename Barra> static void MuestraBarra(VCControlVivo const &c)
{
    auto *pBarra = static_cast<Barra *>(c.pWidget);
    const int nValor = c.Valor().GetValor().toInt32();
    if (pBarra->value() != nValor)
        pBarra->setValue(nValor);
}

template <typename Barra> static void LimpiaBarra(QWidget *p) { static_cast<Barra *>(p)->setValue(0); }
static QVariant ContenidoDeslizador(QWidget *p) { return static_cast<QAbstractSlider *>(p)->value(); }
static void RecogeDeslizador(VCControlVivo const &c) { c.Escribe(static_cast<QAbstractSlider *>(c.pWidget)->value()); }

// A progress bar has no functions for reading, so it doesn't write to the record.
const VCTipoControlFormulario _formBarraDeProgreso {CreaIndicador<VProgressBar>, MuestraBarra<QProgressBar>, LimpiaBarra<QProgressBar>};
const VCTipoControlFormulario _formDeslizador {CreaDeslizador<VSlider>, MuestraBarra<QAbstractSlider>, LimpiaBarra<QAbstractSlider>, ContenidoDeslizador, RecogeDeslizador};
const VCTipoControlFormulario _formDial {CreaDeslizador<VDial>, MuestraBarra<QAbstractSlider>, LimpiaBarra<QAbstractSlider>, ContenidoDeslizador, RecogeDeslizador};
const VCTipoControlFormulario _formRueda {CreaDeslizador<VThumbWheel>, MuestraBarra<QAbstractSlider>, LimpiaBarra<QAbstractSlider>, ContenidoDeslizador, RecogeDeslizador};

// --- Instruments -------------------------------------------------------------------------------------------------------

static void MuestraReloj(VCControlVivo const &c)
{
    auto *pReloj = static_cast<VClockWidget *>(c.pWidget);
    // Without content there is no value to pass on, and the clock is set to local time instead.
    if (c.formulario.HayContenidoControl(c.pControl))
        pReloj->setUTC(c.Valor().GetValor().toInt32());
    else
        pReloj->setLocal();
}

static void MuestraMedidor(VCControlVivo const &c)
{
    // Without content the instrument keeps the value it has.
    if (c.formulario.HayContenidoControl(c.pControl))
        static_cast<VCMedidorWidget *>(c.pWidget)->setValue(c.Valor().GetValor().toDouble());
}

static void LimpiaMedidor(QWidget *p) { static_cast<VCMedidorWidget *>(p)->setValue(0.0); }

// There is no function for clearing, so the clock keeps its setting until the next MuestraReloj().
const VCTipoControlFormulario _formReloj {CreaIndicador<VClockWidget>, MuestraReloj};
const VCTipoControlFormulario _formManometro {CreaIndicador<VGaugeWidget>, MuestraMedidor, LimpiaMedidor};
const VCTipoControlFormulario _formTermometro {CreaIndicador<VThermometerWidget>, MuestraMedidor, LimpiaMedidor};
