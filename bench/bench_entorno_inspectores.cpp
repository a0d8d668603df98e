// Measures how long the inspectors and the diagram take with a large solution.
#include "browse/diagram/vcsolucionscene.h"
#include "editviews/base/edicion.h"
#include "frame/vcentorno.h"
#include "frame/vchistorial.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "medida.h"
#include "project/vcarbolproyecto.h"
#include "soluciongrande.h"
#include <QAction>
#include <QDockWidget>
#include <QLineEdit>
#include <QTemporaryDir>

static void MideInspectores(VCVentanaEntorno &v)
{
    // Triggers the first action with this text and returns how long it took. By default iconText
    // is the text of the action without its mnemonic mark and final dots, so the plain name
    // matches.
    const auto elige = [&v](char const *pszEntrada) {
        // Handles what earlier steps left waiting, so that it isn't charged to this one.
        QCoreApplication::processEvents();
        for (QAction *pAction : v.findChildren<QAction *>()) {
            if (pAction->iconText() == QString::fromUtf8(pszEntrada))
                return Milisegundos([pAction] { pAction->trigger(); });
        }
        // qFatal ends the program, so no value is returned here.
        qFatal("no entry %s", pszEntrada);
    };
    const auto busca = [&v](char const *pszTexto) {
        auto *pTexto = v.findChild<QDockWidget *>("BuscarEnObjetos")->findChild<QLineEdit *>();
        pTexto->setText(pszTexto);
        // Emits the signal of the Enter key directly, which starts the search. The text was set
        // before, outside the measurement.
        return Milisegundos([pTexto] { emit pTexto->returnPressed(); });
    };
    // The first project holds the tables, and the last one the forms.
    VCMapCaja const *pDatos = GetEstibador()->GetAllCajas().first(), *pAplicacion = GetEstibador()->GetAllCajas().last();
    VCMapObjeto *pTabla = pDatos->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario("T100"));
    Muestra("errors of the solution, ms", elige("Buscar errores"), 1000);
    v.Localiza(pTabla);
    Muestra("uses of a table, ms", elige("Dónde se usa"), 1000);
    // The same menu entry now looks for the uses of this field instead of the table.
    v.SetObjetoActual(pTabla->GetSublista(EMITipoMapObjeto::Campo)->at(5));
    Muestra("uses of a field, ms", elige("Dónde se usa"), 1000);
    Muestra("a rare text, ms", busca("F100_3"), 1000);
    Muestra("a text in every table and form, ms", busca("NAME"), 1000);
    // Selects the form in the project, because Cortar acts on the selection.
    v.Localiza(pAplicacion->GetObjeto(EMITipoMapObjeto::Formulario, VCIdentificadorPrimario("F100_0")));
    Muestra("cutting a form while those are shown, ms", Milisegundos([&v] { v.findChild<VCArbolProyecto *>()->Cortar(); }), 100);
    Muestra("    undone", Milisegundos([&v] { v.GetHistorial().Deshacer(); }), 100);
    Muestra("a text in every control, ms", busca("C"), 2000);
}

// Creates ten rows of ten boxes. Each box inherits three of the row before.
static void MideDiagrama()
{
    QList<VCMapCaja *> cajas;
    for (int n = 0; n < 100; n++) {
        cajas.append(GetEstibador()->NewCajaDatos());
        // The first row inherits nothing. Box 23 inherits 11, 14 and 17: its row before starts at
        // 10, and 161, 164 and 167 leave 1, 4 and 7. The steps of 3 keep the three different.
        for (int i = 0; n >= 10 && i < 3; i++)
            cajas.last()->AddCajaHeredada(cajas.at((n / 10 - 1) * 10 + (n * 7 + i * 3) % 10));
    }
    VCSolucionScene escena;
    Muestra("the diagram of 100 projects, ms", Milisegundos([&] { escena.InitFromEstibadorEnMemoria(VCSolucionScene::eTodos); }), 100);
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    // The entries of the menus are searched by their Spanish names, so the language is set before
    // the application starts.
    qputenv("LC_ALL", "es_ES.UTF-8");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;
    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    // A temporary is enough: the projects it creates stay with GetEstibador, which saves them
    // next.
    SolucionGrande {pSitio};
    GetEstibador()->SaveAllCajasModificadas(true);
    GetEstibador()->DeleteAllCajasSitio(pSitio);
    entorno.m_pVentana->GetSolucion().Abre(pSitio);
    MideInspectores(*entorno.m_pVentana);
    // Runs after the inspectors, because the projects it adds would change which one is the last.
    MideDiagrama();
}
