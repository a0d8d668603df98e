// From the end of a run to its first page on the screen, against Qt's preview of the same pages; and a large pivot table.
#include "../tests/libZeltGui/report/informecorrido.h"
#include "medida.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/preview/veradizopreviewwindow.h"
#include <QAction>
#include <QApplication>
#include <QPainter>
#include <QPrintPreviewWidget>

static constexpr int nPaginas = 1000;
static constexpr int nFilasPorPagina = 25;
static constexpr int nColumnas = 5;

static double NuestraVista(Corrida &corrida, bool bContinua)
{
    corrida.informe.runReportToPreview();
    VERadizoPreviewWindow ventana;
    return Milisegundos([&] {
        if (bContinua)
            ventana.actionViewContinousMode()->trigger();
        ventana.setOutput(static_cast<VERadizoPreviewOutput *>(corrida.informe.output()));
        ventana.show();
        ventana.grab();
    });
}

// Less the time of the painting, which is its run.
static double VistaDeQt(bool bContinua)
{
    QPrintPreviewWidget vista;
    std::clock_t nPintando = 0;
    QObject::connect(&vista, &QPrintPreviewWidget::paintRequested, [&](QPrinter *pImpresora) {
        nPintando = -std::clock();
        QPainter painter(pImpresora);
        for (int n = 0; n < nPaginas * nFilasPorPagina; n++) {
            if (n > 0 && n % nFilasPorPagina == 0)
                pImpresora->newPage();
            for (int nColumna = 0; nColumna < nColumnas; nColumna++)
                painter.drawText(QRectF(nColumna * 1500, n % nFilasPorPagina * 300, 1500, 300), QString("r%1").arg(n));
        }
        painter.end();
        nPintando += std::clock();
    });
    const double dTodo = Milisegundos([&] {
        vista.setViewMode(bContinua ? QPrintPreviewWidget::AllPagesView : QPrintPreviewWidget::SinglePageView);
        vista.resize(800, 600);
        vista.show();
        vista.grab();
    });
    return dTodo - 1000.0 * double(nPintando) / CLOCKS_PER_SEC;
}

static double Pivote(int nRegistros)
{
    const QString szTabla = "<reportheader><crosstab datasource='d' isPivot='1' ptRow='g' ptColumn='n' ptValue='v'/></reportheader>";
    Corrida corrida(Pieza::Informe(szTabla, {}), QString(nRegistros, 'a'));
    const auto corre = [&] { corrida.Corre(); };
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
        QVector<double> aRazones;
        for (int n = 0; n < 5; n++)
            aRazones.append(NuestraVista(corrida, bContinua) / VistaDeQt(bContinua));
        std::sort(aRazones.begin(), aRazones.end());
        Muestra(bContinua ? "1,000 pages, continuous: first page / Qt's preview" : "1,000 pages, single: first page / Qt's preview",
                aRazones[2], 1);
    }
    Muestra("pivot table of 40,000 keys / of 10,000", Pivote(40000) / Pivote(10000), 4.5);
}
