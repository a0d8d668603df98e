// Compares the time from the end of a run to its first page on the screen with Qt's
// preview. Also measures a large pivot table.
#include "../tests/libZeltGui/report/informecorrido.h"
#include "medida.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/preview/veradizopreviewwindow.h"
#include <QAction>
#include <QApplication>
#include <QPainter>
#include <QPrintPreviewWidget>

// Measures how soon a finished report of 1,000 pages appears in the preview window, compared with
// QPrintPreviewWidget, in single and in continuous view. Producing the pages is left out on both
// sides: the report runs before the clock starts, and the time of Qt's painting is subtracted. Two
// more measurements check how changes of the view and a pivot table grow with four times the data.
static constexpr int nPaginas = 1000;
static constexpr int nFilasPorPagina = 25;
static constexpr int nColumnas = 5;

static double NuestraVista(Corrida &corrida, bool bContinua)
{
    // Creates the output that the window gets below, so it must come first; it also gives each
    // round a new one.
    corrida.informe.runReportToPreview();
    VERadizoPreviewWindow ventana;
    return Milisegundos([&] {
        // The mode is chosen before the output is set, so that the pages are not first arranged
        // for the other view.
        if (bContinua)
            ventana.actionViewContinousMode()->trigger();
        ventana.setOutput(static_cast<VERadizoPreviewOutput *>(corrida.informe.output()));
        ventana.show();
        // Forces the window to be painted within the measured time.
        ventana.grab();
    });
}

// Measures Qt's preview without the time for painting the pages, which corresponds to the report's run.
static double VistaDeQt(bool bContinua)
{
    QPrintPreviewWidget vista;
    std::clock_t nPintando = 0;
    QObject::connect(&vista, &QPrintPreviewWidget::paintRequested, [&](QPrinter *pImpresora) {
        // Starts with the negative clock and adds the clock at the end: -200 and then +950 leave
        // 750 ticks of painting.
        nPintando = -std::clock();
        QPainter painter(pImpresora);
        for (int n = 0; n < nPaginas * nFilasPorPagina; n++) {
            if (n > 0 && n % nFilasPorPagina == 0)
                pImpresora->newPage();
            for (int nColumna = 0; nColumna < nColumnas; nColumna++)
                painter.drawText(QRectF(nColumna * 1500, n % nFilasPorPagina * 300, 1500, 300), QString("r%1").arg(n));
        }
        // Ended before the clock is read, so that finishing the pages counts as painting.
        painter.end();
        nPintando += std::clock();
    });
    const double dTodo = Milisegundos([&] {
        vista.setViewMode(bContinua ? QPrintPreviewWidget::AllPagesView : QPrintPreviewWidget::SinglePageView);
        vista.resize(800, 600);
        vista.show();
        vista.grab();
    });
    // Converts the ticks of std::clock to milliseconds before subtracting them.
    return dTodo - 1000.0 * double(nPintando) / CLOCKS_PER_SEC;
}

// Switches to the continuous view, zooms in, and switches back to single pages.
static double CambiosDeVista(int nHojas)
{
    Corrida corrida(Pieza::Informe({}, Pieza::Detalle(Pieza::Campo("$D{n}"), {}, "height='50' datasource='d'")), QString(nHojas, 'a'));
    corrida.informe.runReportToPreview();
    VERadizoPreviewWindow ventana;
    ventana.setOutput(static_cast<VERadizoPreviewOutput *>(corrida.informe.output()));
    ventana.zoomPlus();
    ventana.show();
    // Lets the window finish its first display before the actions are timed.
    QCoreApplication::processEvents();
    double dTodo = 0;
    // The order matters: the zoom is applied while the continuous view is active. Only the actions
    // themselves are timed, not the report's run.
    for (QAction *pAccion : {ventana.actionViewContinousMode(), ventana.actionZoomIn(), ventana.actionViewSingleMode()})
        dTodo += Milisegundos([pAccion] { pAccion->trigger(); });
    return dTodo;
}

static double Pivote(int nRegistros)
{
    const QString szTabla = "<reportheader><crosstab datasource='d' isPivot='1' ptRow='g' ptColumn='n' ptValue='v'/></reportheader>";
    Corrida corrida(Pieza::Informe(szTabla, {}), QString(nRegistros, 'a'));
    const auto corre = [&] { corrida.Corre(); };
    // The least of three runs is the one that other work on the machine disturbed least.
    return std::min({Milisegundos(corre), Milisegundos(corre), Milisegundos(corre)});
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    QString szCampos;
    for (int n = 0; n < nColumnas; n++)
        szCampos += Pieza::Campo("$D{n}", QString("posX='%1'").arg(n * 18));
    Corrida corrida(Pieza::Informe({}, Pieza::Detalle(szCampos, {}, "height='2' datasource='d'")), QString(nPaginas * nFilasPorPagina, 'a'));
    for (bool bContinua : {false, true}) {
        // Starts at infinity, so the first round always replaces it. The rounds alternate between
        // both previews, so that a slow phase of the machine affects both.
        double dNuestra = qInf();
        double dDeQt = qInf();
        for (int n = 0; n < 5; n++) {
            dNuestra = qMin(dNuestra, NuestraVista(corrida, bContinua));
            dDeQt = qMin(dDeQt, VistaDeQt(bContinua));
        }
        Muestra(bContinua ? "1,000 pages, continuous: first page / Qt's preview" : "1,000 pages, single: first page / Qt's preview",
                dNuestra / dDeQt, bContinua ? 2 : 1);
        std::printf("    %.1f ms and %.1f ms\n", dNuestra, dDeQt);
    }
    // Four times the records give 4 if the time grows linearly; a quadratic step would approach
    // 16.
    Muestra("changing view and zoom of 10,000 pages / of 2,500", CambiosDeVista(10000) / CambiosDeVista(2500), 6);
    Muestra("pivot table of 40,000 keys / of 10,000", Pivote(40000) / Pivote(10000), 4.5);
}
