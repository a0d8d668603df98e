// Buttons, switches and dials made of SVG images. An object of the application lists the images.
#include "forms/widgets/controlessvg.h"
#include "graphics/vcsvgdialgauge.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

static QWidget *CreaBotonSvg(VCControlVivo const &c)
{
    auto *pBoton = c.Viste(new VSvgButton(&c.formulario));
    c.formulario.ConectaBotonPulsado(c.pControl, pBoton);
    return pBoton;
}

template <typename Interruptor> static QWidget *CreaInterruptor(VCControlVivo const &c)
{
    auto *pInterruptor = c.Viste(new Interruptor(&c.formulario));
    // Listens to clicked, which Qt emits for clicks but not for setChecked(), so
    // MuestraInterruptor() can set the state without reporting a change to the form.
    QObject::connect(pInterruptor, &QAbstractButton::clicked, c.formulario.GetConexiones(), [c, pInterruptor] { c.Cambiado(F::eAlMomento, pInterruptor); });
    return pInterruptor;
}

static void MuestraInterruptor(VCControlVivo const &c)
{
    // Without content the switch is off and c.Valor() isn't evaluated. Otherwise any value that
    // differs from a default VCDecimal turns it on, not just 1.
    static_cast<QAbstractButton *>(c.pWidget)->setChecked(c.formulario.HayContenidoControl(c.pControl) && c.Valor().GetValor() != VCDecimal());
}

static void LimpiaInterruptor(QWidget *p) { static_cast<QAbstractButton *>(p)->setChecked(false); }
static QVariant ContenidoInterruptor(QWidget *p) { return static_cast<QAbstractButton *>(p)->isChecked(); }
static void RecogeInterruptor(VCControlVivo const &c) { c.Escribe(static_cast<QAbstractButton *>(c.pWidget)->isChecked()); }

static QWidget *CreaRelojIndicador(VCControlVivo const &c) { return c.Viste(new VCSvgDialGauge(&c.formulario)); }

static void MuestraRelojIndicador(VCControlVivo const &c)
{
    auto *pReloj = static_cast<VCSvgDialGauge *>(c.pWidget);
    // The gauge works in whole numbers, so the value is converted first and the comparison is made
    // between integers.
    const int nValor = c.Valor().GetValor().toInt32();
    if (pReloj->getValor() != nValor)
        pReloj->setValor(nValor);
}

static void LimpiaRelojIndicador(QWidget *p) { static_cast<VCSvgDialGauge *>(p)->setValor(0); }

// PonTeclaBoton() is the whole show step: the button displays images, so no text is set and just
// the shortcut follows the control.
const VCTipoControlFormulario _formBotonSvg {CreaBotonSvg, PonTeclaBoton};
const VCTipoControlFormulario _formInterruptorSvg {CreaInterruptor<VSvgToggleSwitch>, MuestraInterruptor, LimpiaInterruptor, ContenidoInterruptor, RecogeInterruptor};
const VCTipoControlFormulario _formSwitchSvg {CreaInterruptor<VSvgSlideSwitch>, MuestraInterruptor, LimpiaInterruptor, ContenidoInterruptor, RecogeInterruptor};
// The table has no function to read the gauge back, so it displays a value without writing one to
// the record.
const VCTipoControlFormulario _formRelojIndicadorSvg {CreaRelojIndicador, MuestraRelojIndicador, LimpiaRelojIndicador};
