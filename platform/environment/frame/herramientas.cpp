// Menus "Herramientas" and "Ayuda".
#include "designer/vcveradizodesignermap.h"
#include "shell/about/vcdlgacercade.h"
#include "shell/calculator/vccalculadorawidget.h"
#include "vcsolucionabierta.h"
#include "vcventanaentorno.h"
#include <QVBoxLayout>

// Shows the calculator. There is only one, which keeps its numbers while it is closed.
static void AbreCalculadora(VCVentanaEntorno &v)
{
    // The search goes through all levels of children, so it finds the calculator inside its
    // dialog. Closing that dialog only hides it, and the next call finds it again.
    auto *pCalculadora = v.findChild<VCCalculadoraWidget *>();
    if (!pCalculadora) {
        auto *pMarco = new QDialog(&v);                  // the window's shortcuts don't work in a dialog
        pMarco->setWindowTitle(Drafton::tr("Calculadora"));
        // Created without a parent. The layout of the dialog takes it over, and the dialog belongs
        // to the window.
        pCalculadora = new VCCalculadoraWidget;
        (new QVBoxLayout(pMarco))->addWidget(pCalculadora);
        pMarco->layout()->setContentsMargins(0, 0, 0, 0);
    }
    // window() is the dialog, whether just created or found. It must be visible before it can be
    // activated and take the focus.
    pCalculadora->window()->show();
    pCalculadora->activateWindow();
    pCalculadora->setFocus();
}

static void AbreAcercaDe(VCVentanaEntorno &v)
{
    VCDlgAcercaDe dialogo(QCoreApplication::applicationName(), &v);
    // Without a server, both the server line and its SSL details are left out.
    if (QString const &szServidor = v.GetSolucion().GetServidor(); !szServidor.isEmpty()) {
        // The name goes into HTML, so characters such as < must be escaped to appear as they are.
        dialogo.AddTexto(Drafton::tr("Servidor: <b>%1</b>").arg(szServidor.toHtmlEscaped()));
        dialogo.AddTextoSslInfo(szServidor);
    }
    dialogo.exec();
}

static void AddHerramientas(VCVentanaEntorno &v)
{
    using C = VCComando;
    // The designer is a temporary object that lives until ExecDialog() returns. The box is the one
    // that is current when the command runs.
    v.AddComando({C::eHerramientas, 80, Drafton::tr("Editor de &informes..."), "mo_informe", {}, C::eConCaja,
                  [&v] { VCVERadizoDesignerMap(v.GetCajaActual()).ExecDialog(&v); }});
    v.AddComando({C::eHerramientas, 90, Drafton::tr("&Calculadora"), "tg_numeric", {}, C::eSiempre, [&v] { AbreCalculadora(v); }});
    v.AddComando({C::eAyuda, 900, Drafton::tr("&Acerca de..."), "tg_info_outline", {}, C::eSiempre, [&v] { AbreAcercaDe(v); }});
}

static const VCExtension extensionHerramientas(30, AddHerramientas);
