#include "catalogue/genericos.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/widgets/vpushbutton.h"
#include "tipocontrolformulario.h"

static QWidget *CreaBoton(VCControlVivo const &c)
{
    auto *pBoton = new VPushButton(&c.formulario);
    VCMapFormularioControles().SetIconoControlBoton(c.pControl, pBoton);
    if (GetPlanoControl(c.pControl)) {
        pBoton->setFlat(true);
        pBoton->setCursor(Qt::PointingHandCursor);
    }
    pBoton->setAutoDefault(true);
    pBoton->setDefault(GetDefaultControl(c.pControl));
    c.formulario.ConectaBotonPulsado(c.pControl, pBoton);
    return pBoton;
}

static void MuestraBoton(VCControlVivo const &c)
{
    auto *pBoton = static_cast<QPushButton *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pBoton->text() != szTexto)
        pBoton->setText(szTexto);
    const int nTecla = CalculaTeclaQt(GetTeclaAceleradoraControl(c.pControl), GetCombinacionTeclaAceleradoraControl(c.pControl));
    if (nTecla && pBoton->shortcut() != QKeySequence(nTecla))
        pBoton->setShortcut(QKeySequence(nTecla));
}

static void LimpiaBoton(QWidget *p) { static_cast<QPushButton *>(p)->setText(QString()); }

const VCTipoControlFormulario _formBoton {CreaBoton, MuestraBoton, LimpiaBoton};
