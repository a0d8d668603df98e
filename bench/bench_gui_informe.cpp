// Compares a customizable report (a list in groups, to PDF) with Qt's own means, and
// measures how it grows with groups and pages.
#include "medida.h"
#include "report/run/veradizo.h"
#include <QAbstractTableModel>
#include <QApplication>
#include <QPainter>
#include <QPdfWriter>
#include <QProcess>
#include <QTemporaryDir>
#include <QTextDocument>
#include <sys/resource.h>

// Prints a list in groups with the report engine, with a bare painter and with QTextDocument, and
// compares their times and the engine's growth. All sides take their texts from the same model,
// which computes them on request. For the peak memory the program starts itself again with a
// number of pages as its argument; that process prints one report and writes nothing but its peak,
// which the first process reads.
static constexpr int nColumnas = 5;
static constexpr int nFilasPorPagina = 25;

// Creates the rows when they are read, so that they need no memory.
class Filas : public QAbstractTableModel
{
public:
    Filas(int nFilas, int nPorGrupo) : m_nFilas(nFilas), m_nPorGrupo(nPorGrupo) { }
    int rowCount(QModelIndex const & = {}) const override { return m_nFilas; }
    int columnCount(QModelIndex const & = {}) const override { return nColumnas; }
    // Ignores the role, so any role gets the text of the cell.
    QVariant data(QModelIndex const &celda, int) const override { return Texto(celda.row(), celda.column()); }
    QString Texto(int nFila, int nColumna) const
    {
        // The index must be below nColumnas, which is the size of this array. With groups of 40,
        // row 85 gives "85", "Grupo 2", "Cliente 85", "R-85" and "85.25".
        static const QString aszFormas[] = {"%1", "Grupo %1", "Cliente %1", "R-%1", "%1.25"};
        return aszFormas[nColumna].arg(nColumna == 1 ? nFila / m_nPorGrupo : nFila);
    }

private:
    int m_nFilas, m_nPorGrupo;
};

// The groups follow the text of col1, and the sum of col4 restarts with each of them. The footer
// shows the page count in both modes; bConCuenta only switches the double pass.
static QString Lista(bool bConCuenta)
{
    // szResto has to finish the opening tag, so it starts with ">" or with more attributes and
    // then ">".
    const auto campo = [](int nColumna, QString const &szResto) {
        return QString("<field posX='%1' width='33' height='6' %2</field>").arg(nColumna * 34).arg(szResto);
    };
    QString szItems;
    for (int n = 0; n < nColumnas; n++)
        szItems += campo(n, QString(">col%1").arg(n));
    return QString("<VERadizo version='2.20.1'><options><doublePass>%1</doublePass></options>").arg(bConCuenta ? "true" : "false")
        + "<datasources><datasource id='d' type='model' modelID='m'/></datasources>"
          "<variables><variable id='suma' funcType='sum' scope='group'>col4</variable></variables>"
          "<pagefooter height='7'>" + campo(0, "ftype='tpl'>$V{pageno}/$V{pagecount}") + "</pagefooter>"
          "<details><detail datasource='d' height='10'><items>" + szItems + "</items><groups><group groupExp='col1' resetVariables='suma'>"
          "<groupheader height='10'>" + campo(0, ">col1") + "</groupheader><groupfooter height='10'>" + campo(0, ">col1")
        + campo(4, "ftype='var'>suma") + "</groupfooter></group></groups></detail></details></VERadizo>";
}

// Takes an rvalue, so that callers can write {40000, 40}. The rows outlive the report, which gets
// only their address. The name "m" must match the modelID in Lista.
static void Imprime(Filas &&filas, bool bConCuenta, QString const &szSenda)
{
    VERadizo informe;
    informe.addItemModel("m", &filas);
    informe.setReportDefXml(Lista(bConCuenta));
    informe.runReportToPdfWriter(szSenda);
    if (!informe.reportDone())
        qFatal("%s", qPrintable(informe.lastErrorMsg()));
}

static void PintaSinMas(Filas const &filas, QString const &szSenda)
{
    QPdfWriter pdf(szSenda);
    // At 600 dots per inch the numbers below repeat the report's millimetres: 34 mm between
    // columns are 803 dots, a width of 33 mm is 780, a band of 10 mm is 236 and a field of 6 mm is
    // 142.
    pdf.setResolution(600);
    QPainter painter(&pdf);
    painter.setFont(QFont("Arial", 10));
    for (int nFila = 0; nFila < filas.rowCount(); nFila++) {
        // The writer already starts with a page, so row 0 must not add another.
        if (nFila > 0 && nFila % nFilasPorPagina == 0)
            pdf.newPage();
        for (int n = 0; n < nColumnas; n++)
            painter.drawText(QRectF(n * 803, nFila % nFilasPorPagina * 236, 780, 142), Qt::AlignLeft, filas.Texto(nFila, n));
    }
}

static void ImprimeDocumento(Filas const &filas, QString const &szSenda)
{
    QString szHtml = "<table width='100%'>";
    for (int nFila = 0; nFila < filas.rowCount(); nFila++) {
        szHtml += "<tr>";
        for (int n = 0; n < nColumnas; n++)
            szHtml += "<td>" + filas.Texto(nFila, n) + "</td>";
        szHtml += "</tr>";
    }
    QPdfWriter pdf(szSenda);
    pdf.setResolution(600);
    QTextDocument documento;
    documento.setDefaultFont(QFont("Arial", 10));
    documento.setHtml(szHtml + "</table>");
    documento.print(&pdf);
}

// Returns the peak memory of a separate process. A page has 26 bands: 24 rows, and the header and footer of their group.
static double MemoriaPara(int nPaginas)
{
    QProcess programa;
    programa.start(QCoreApplication::applicationFilePath(), {QString::number(nPaginas)});
    // Waits without a time limit, since 10,000 pages can take longer than the default of 30
    // seconds.
    programa.waitForFinished(-1);
    return programa.readAllStandardOutput().toDouble();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    const QTemporaryDir carpeta;
    const QString szPdf = carpeta.filePath("lista.pdf");
    if (argc > 1) {
        // Groups of 24 rows fill one page each with their header and footer, so the argument is
        // the number of pages.
        Imprime({24 * atoi(argv[1]), 24}, true, szPdf);
        rusage uso {};
        getrusage(RUSAGE_SELF, &uso);
        // The output must be the bare number, as MemoriaPara converts all of it. printf returns a
        // negative value only on an error, so the exit code is 0 on success.
        return std::printf("%ld", uso.ru_maxrss) < 0;
    }
    // Measured first, because the peak of a child process includes our memory at its start.
    Muestra("peak memory, 10,000 pages / 100", MemoriaPara(10000) / MemoriaPara(100), 1.2);
    const auto lista = [&] { Imprime({40000, 40}, false, szPdf); };
    Muestra("40,000 rows in groups to PDF / bare painter", MideRazon(lista, [&] { PintaSinMas({40000, 40}, szPdf); }, 3), 3);
    Muestra("with page counts / single pass", MideRazon([&] { Imprime({40000, 40}, true, szPdf); }, lista, 3), 1.5);
    // Two rows per group make the headers and footers the main load. Four times as many groups
    // should take about four times as long.
    Muestra("8,000 groups / 2,000", MideRazon([&] { Imprime({16000, 2}, true, szPdf); }, [&] { Imprime({4000, 2}, true, szPdf); }, 5), 4.5);
    // Here the report is the divisor, unlike in the comparisons above.
    Muestra("QTextDocument::print / the report", MideRazon([&] { ImprimeDocumento({40000, 40}, szPdf); }, lista, 1), 10, true);
}
