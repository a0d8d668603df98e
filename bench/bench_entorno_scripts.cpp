// Measures the pickers, the formula editor and the script editor with a large solution.
#include "boxes/files/vcbankfile.h"
#include "browse/filebank/vcfoundinfilesmodel.h"
#include "browse/pickers/vcselectmapdlg.h"
#include "editviews/base/edicion.h"
#include "frame/vcentorno.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "medida.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "properties/script/vceditscript.h"
#include "scripts/editoresscript.h"
#include "soluciongrande.h"
#include <QTemporaryDir>
#include <QTest>

// Times the object picker, the formula editor and the script editor, and shows each result beside
// its limit. The dialogs run on a large solution built in a local site; the main window then opens
// the same site for the scripts. Keys go to whichever widget has the focus, so each typing step
// depends on the step before it having left the right editor open and focused.
static void Teclea(QString const &szTexto)
{
    QTest::keyClicks(QApplication::focusWidget(), szTexto);
}

static void MideSelector(SolucionGrande const &grande)
{
    const SolucionGrande pequena(nullptr, 10);
    const auto abre = [](SolucionGrande const &solucion) {
        // The dialog is built, shown and destroyed in each run, and the events are processed
        // inside the timed part, so that its first display counts too.
        VCSelectMapObjetoDlg dlg(solucion.pAplicacion, true);
        dlg.SetMapObjetoSelect(solucion.formularios.last());
        dlg.show();
        QCoreApplication::processEvents();
    };
    Muestra("the object picker on a form / in a tenth of the solution", MideRazon([&] { abre(grande); }, [&] { abre(pequena); }), 3);
}

static void MideFormulas(SolucionGrande const &solucion)
{
    // Declared outside the timed lambda, so that the dialog stays open for the "#" typed next.
    std::unique_ptr<VCEditorFormulasDlg> pDialogo;
    Muestra("opening the formula editor, ms", Milisegundos([&] {
        pDialogo = std::make_unique<VCEditorFormulasDlg>();
        pDialogo->SetOrigen(solucion.formularios.last(), solucion.tablas.last());
        pDialogo->show();
    }), 1000);
    Muestra("    offering the fields, ms", Milisegundos([] { Teclea(QStringLiteral("#")); }), 100);
    // Without a popup the time above would be that of a key which offered nothing, so the run
    // ends.
    if (!QApplication::activePopupWidget())
        qFatal("no fields were offered");
}

static void MideScripts(VCVentanaEntorno &v, VCMapCaja *pCaja)
{
    const QByteArray baCinco("function suma(a, b)\n{\n\tvar total = a + b; // both\n\treturn total;\n}\n");
    VCBankFile *pFichero = nullptr;
    for (int n = 0; n < 200; n++) {
        pFichero = pCaja->m_bankDir.NewItemFile(QStringLiteral("s%1.js").arg(n));
        // The text has 5 lines and contains "total" twice. 199 scripts get 200 lines each; the
        // last gets 5,000, and pFichero still points to it after the loop.
        pFichero->m_baContenido = baCinco.repeated(n < 199 ? 40 : 1000);
    }
    Muestra("opening a script of 5,000 lines, ms", Milisegundos([&] { AbreFichero(v, pFichero->GetFullPath()); }), 1000);
    Muestra("    a key in it, ms", Milisegundos([] { Teclea(QStringLiteral(";")); }), 100);
    Muestra("    typing \"theRoot.\", with its lists, ms", Milisegundos([] { Teclea(QStringLiteral("theRoot.")); }), 100);
    // Looks in the bank file and not in the editor. The generated text never contains ";theRoot.",
    // so a match proves that both typing steps arrived.
    if (!pFichero->m_baContenido.contains(";theRoot."))
        qFatal("the keys did not reach the script");

    VCMapObjeto *pProceso = pCaja->GetObjeto(EMITipoMapObjeto::Proceso, VCIdentificadorPrimario("P1"));
    Muestra("    a process's styles changed meanwhile, ms", Milisegundos([pProceso] {
        // The change is enclosed by its two notifications while the script is still open, so the
        // time includes what the open views do in response.
        NotificaAntesModificar(nullptr, pProceso, -1, VCMapObjeto::Estilos);
        pProceso->SetEstilos(pProceso->GetEstilos() ^ VCMapObjeto::PuntoInterrupcion);
        NotificaModificado(nullptr, pProceso, -1, VCMapObjeto::Estilos);
    }), 100);

    VCFoundInFilesModel hallados;
    hallados.SetCaja(pCaja);
    Muestra("finding a word in 200 scripts, ms",
            Milisegundos([&] { hallados.BuscarEnContenidoFiles(QStringLiteral("total"), Qt::CaseInsensitive, true); }), 1000);
    Muestra("replacing it, ms", Milisegundos([&] {
        hallados.ReemplazarEnContenidoFiles(QStringLiteral("total"), Qt::CaseInsensitive, QStringLiteral("resultado"));
    }), 100);
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    // Both variables must be set before QApplication is created, because Qt reads them from then
    // on.
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;

    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    {
        const SolucionGrande solucion(pSitio);
        MideSelector(solucion);
        MideFormulas(solucion);
        // Saved before the boxes are deleted, since the window below opens the same site again.
        GetEstibador()->SaveAllCajasModificadas(true);
        GetEstibador()->DeleteAllCajasSitio(pSitio);
    }
    VCVentanaEntorno &ventana = *entorno.m_pVentana;
    ventana.GetSolucion().Abre(pSitio);
    ventana.activateWindow();
    QCoreApplication::processEvents();
    MideScripts(ventana, ventana.GetCajaActual());
}
