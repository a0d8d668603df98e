// Compares the evaluator and the items for each row of a customizable report with a bare painter and the same texts.
#include "../tests/libZeltGui/report/informeprueba.h"
#include "medida.h"
#include "report/definition/veradizogroup.h"
#include <QApplication>
#include <QPdfWriter>
#include <QTemporaryDir>

// Prints 10,000 rows with the evaluator and the items of a report, and compares this with a bare
// painter that draws the same texts. Imprime steps through the records and starts the pages
// itself, so the engine's own layout of pages isn't part of the time. The comparison is repeated
// for plain columns, templates and scripts, and for evaluating without any output.
static constexpr int nFilas = 10000;
static constexpr int nFilasPorPagina = 25;
static constexpr int nColumnas = 5;

// szCampo holds the end of the opening tag and the content, with %1 for the column. For column 2,
// ">col%1" becomes a field at posX 68 with the content col2.
static QString Lista(char const *szCampo)
{
    QString szItems;
    for (int n = 0; n < nColumnas; n++)
        szItems += QString("<field posX='%1' width='33' height='6' ").arg(n * 34) + QString(szCampo).arg(n) + "</field>";
    return "<datasources><datasource id='d' type='list' listID='l'/></datasources>"
           "<variables><variable id='suma' funcType='sum'>col4</variable><variable id='std' funcType='std'>col4</variable></variables>"
           "<details><detail datasource='d'><items>" + szItems + "</items><groups><group groupExp='col1'/></groups></detail></details>";
}

// szSenda empty: the rows are only evaluated, as for counting pages.
static void Imprime(QStringList const &aszFilas, char const *szCampo, QString const &szSenda)
{
    InformePrueba informe;
    informe.def.addStringList("l", aszFilas);
    informe.Abre(Lista(szCampo));
    QPdfWriter pdf(szSenda);
    pdf.setResolution(600);
    SalidaImagen salida(1);
    salida.setResolution(600);
    salida.setOutput(szSenda.isEmpty() ? VERadizoOutput::Null : VERadizoOutput::PdfWriter);
    // Without a path there is no painter, and the PDF writer stays unused.
    salida.setPainter(szSenda.isEmpty() ? nullptr : new QPainter(&pdf));
    do {
        // The null output has no painter, so it never asks for a page.
        if (salida.painter() && informe.nFila > 0 && informe.nFila % nFilasPorPagina == 0)
            pdf.newPage();
        // Relies on the group that Lista defines; without one, first() would fail. The group and
        // the variables are brought up to date before the row is painted, and only then does the
        // loop go on to the next record.
        informe.evaluador.evaluateGroup(informe.currentDetail()->groups.first());
        informe.updateVariables();
        // Rows are 6 apart and start again at the top of each page: row 27 is the third on its
        // page and is painted at 12.
        informe.Pinta(informe.currentDetail(), &salida, QPointF(0, informe.nFila % nFilasPorPagina * 6));
    } while (informe.nextRecord(nullptr));
    // Called while pdf still exists, because the painter draws on it.
    salida.deletePainter();
}

static void PintaSinMas(QVector<QStringList> const &aTextos, QString const &szSenda)
{
    QPdfWriter pdf(szSenda);
    pdf.setResolution(600);
    QPainter painter(&pdf);
    // Takes the default font of the report, so that both sides draw alike.
    painter.setFont(VERadizoPageOption().defaultFont());
    for (int nFila = 0; nFila < aTextos.size(); nFila++) {
        if (nFila > 0 && nFila % nFilasPorPagina == 0)
            pdf.newPage();
        // 142 dots at 600 per inch are the 6 mm of a row in the report.
        for (int n = 0; n < nColumnas; n++)
            painter.drawText(QRectF(n * 803, nFila % nFilasPorPagina * 142, 780, 142), Qt::AlignLeft, aTextos[nFila][n]);
    }
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    const QTemporaryDir carpeta;
    const QString szPdf = carpeta.filePath("lista.pdf");
    QStringList aszFilas;
    QVector<QStringList> aTextos;
    for (int n = 0; n < nFilas; n++) {
        aszFilas.append(QString("%1\tGrupo %2\tCliente %1\t2024-01-31\t%1.25").arg(n).arg(n / 40));
        // Split in advance, so that the bare painter spends no time on it.
        aTextos.append(aszFilas.last().split('\t'));
    }
    const auto mide = [&](char const *szQue, char const *szCampo, QString const &szSenda, double dLimite) {
        // The bare painter writes its PDF in each case, also when szSenda is empty. The last
        // limit, 0.25, therefore compares evaluation alone with complete painting.
        Muestra(szQue, MideRazon([&] { Imprime(aszFilas, szCampo, szSenda); }, [&] { PintaSinMas(aTextos, szPdf); }, 5), dLimite);
    };
    mide("columns to PDF / bare painter", ">col%1", szPdf, 1.5);
    mide("templates to PDF / bare painter", "ftype='tpl'>$D{d.col%1}", szPdf, 2);
    mide("scripts to PDF / bare painter", "ftype='exp'>'$D{col%1}'", szPdf, 3);
    mide("columns only evaluated / bare painter", ">col%1", {}, 0.25);
}
