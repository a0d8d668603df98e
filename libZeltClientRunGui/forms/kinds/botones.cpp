/*
 * Supplies the function tables with which a form builds and refreshes push buttons and tree-shaped
 * menus. Creating either one also connects its signals to the form. A button takes its text and
 * then its shortcut from the control at every update, while the menu is set up once, on creation.
 */
#include "catalogue/genericos.h"
#include "forms/widgets/vpushbutton.h"
#include "shell/menus/vtreemenu.h"
#include "tipocontrolformulario.h"

static QWidget *CreaBoton(VCControlVivo const &c)
{
    auto *pBoton = c.Viste(new VPushButton(&c.formulario));
    c.formulario.ConectaBotonPulsado(c.pControl, pBoton);
    return pBoton;
}

// Shared with the SVG button, whose table uses it as the whole show step. The cast requires a
// widget derived from QPushButton.
void PonTeclaBoton(VCControlVivo const &c)
{
    auto *pBoton = static_cast<QPushButton *>(c.pWidget);
    const int nTecla = CalculaTeclaQt(GetTeclaAceleradoraControl(c.pControl), GetCombinacionTeclaAceleradoraControl(c.pControl));
    // A zero key means that there is nothing to set, and the button's present shortcut is then
    // left alone.
    if (nTecla && pBoton->shortcut() != QKeySequence(nTecla))
        pBoton->setShortcut(QKeySequence(nTecla));
}

static void MuestraBoton(VCControlVivo const &c)
{
    auto *pBoton = static_cast<QPushButton *>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pBoton->text() != szTexto)
        pBoton->setText(szTexto);                         // also replaces the shortcut, which is set below
    PonTeclaBoton(c);
}

static void LimpiaBoton(QWidget *p) { static_cast<QPushButton *>(p)->setText(QString()); }

const VCTipoControlFormulario _formBoton {CreaBoton, MuestraBoton, LimpiaBoton};

// --- Menu shown as a tree -----------------------------------------------------------------------------------------------

static QWidget *CreaMenuArbolado(VCControlVivo const &c)
{
    auto *pArbol = c.Viste(new VTreeMenu(&c.formulario));
    // With this object as the context, Qt drops both connections when it is destroyed.
    QObject *pConexiones = c.formulario.GetConexiones();
    VCPVControlFormulario *pFormulario = &c.formulario;
    QObject::connect(pArbol, &VTreeMenu::objetoActivated, pConexiones, [pFormulario](VCMapObjeto *p) { pFormulario->onTreeMenuActivated(p); });
    QObject::connect(pArbol, &VTreeMenu::actionStockActivated, pConexiones, [pFormulario](int n) { pFormulario->onTreeMenuActionStockActivated(n); });
    return pArbol;
}

const VCTipoControlFormulario _formMenuArbolado {CreaMenuArbolado};
