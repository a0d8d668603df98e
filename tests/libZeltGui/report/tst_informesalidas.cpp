/*
 * Runs small report definitions, built as XML strings, over a model with few rows, exports them
 * through the various outputs and compares what was written with the expected result. PDFs are
 * read back as text, where pages are separated by " | " and words by spaces, while images are
 * checked by single pixels and HTML by fragments. Lengths in the definitions are millimetres, and
 * the image and HTML tests expect them as pixels at 120 dpi. The tests share only a temporary
 * folder, which init() replaces before a test or data row starts, so file lists can be compared
 * exactly.
 */
#include "dialogosprueba.h"
#include "informecorrido.h"
#include "report/outputs/veradizohtmloutput.h"
#include "report/outputs/veradizoimageoutput.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/outputs/veradizoqtpreviewoutput.h"
#include "report/outputs/veradizotextoutput.h"
#include <QBuffer>
#include <QPdfWriter>
#include <QPicture>
#include <QPrintDialog>
#include <QPrintEngine>
#include <QPrintPreviewDialog>
#include <QPrintPreviewWidget>
#include <QSettings>
#include <QTemporaryDir>
#include <QXmlStreamReader>

using namespace Pieza;

// Qt Test runs the private slots in the order of their declaration and pairs a slot with the one
// named like it plus _data. The tests don't depend on each other, because the folder is the only
// member.
class tst_InformeSalidas : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls this before each test function and again before each of its data rows.
    // Assigning the new folder destroys the previous one together with its files.
    void init() { m_pCarpeta = std::make_unique<QTemporaryDir>(); }
    void deUnaADoscientasFilas_data();
    void deUnaADoscientasFilas();
    void todasImprimenLoMismo();
    void papel_data();
    void papel();
    void elFicheroViejoQueda_data();
    void elFicheroViejoQueda();
    void impresora();
    void vistaPrevia();
    void vistaPreviaDeQt();
    void losSignosSeCopian();
    void imagenesYDibujos();
    void texto();
    void html();
    void paginasDelHtml();
    void colorDeCadaFilaEnUnLote();
    void hojaDeCalculo();
    void numerosEnCamposDeTexto();
    void ningunaFormula();
    void elTotalBajoLoQueSuma();
    void unDibujoEnHtml();
    void fotoYNotasEnHtml();

private:
    // Gives a path in the current folder. The result is valid only until the next init(), so it
    // must not be computed in a _data function, which runs before init().
    QString Senda(QString const &szNombre) const { return m_pCarpeta->filePath(szNombre); }
    QString Escribe(QString const &szNombre, QByteArray const &contenido) const;

    std::unique_ptr<QTemporaryDir> m_pCarpeta;
};

// Prints column n of the data source. The tests see it as r1, r2 and so on, and rely on the letter
// r to find and count rows.
static const QString szFila = Campo("$D{n}");
static const QString szSinFin = "<endless>true</endless>";

// Returns the full path, so that a call can stand directly where an export or a reader expects a
// file name. The file is closed when the local object is destroyed, hence the content is complete
// before the caller uses the path.
QString tst_InformeSalidas::Escribe(QString const &szNombre, QByteArray const &contenido) const
{
    QFile fichero(Senda(szNombre));
    fichero.open(QIODevice::WriteOnly);
    fichero.write(contenido);
    return fichero.fileName();
}

// Gives one letter per row, which is the row's group. The lengths of the groups are 1, 6, 11, 5,
// 10, 4, 9, 3, 8, 2, 7 and then repeat, so that group changes fall on many different places of a
// page. After z the letters start again with a, so equal letters don't mean the same group, only
// adjacent equal letters do.
static QString Grupos(int nFilas)
{
    QString szGrupos;
    for (int nGrupo = 0; szGrupos.size() < nFilas; nGrupo++)
        szGrupos += QString(1 + nGrupo * 5 % 11, QChar('a' + nGrupo % 26));
    return szGrupos.left(nFilas);
}

// Prints every part with its own initial: H page header, P page footer, G group header, S group
// footer with the group's sum, r row, T report total. The tests split the pages by these letters,
// so a new part needs another one.
static QString Lista(bool bCabecera, bool bPie, bool bGrupo, bool bTotales)
{
    const QString szGrupo = Banda("groupheader", "G$D{g}", "height='9'") + (bTotales ? Banda("groupfooter", "S$V{grupo}", "height='9'") : "");
    // The page header prints the number of pages, which is known only after the whole report has
    // been laid out, hence the double pass.
    return Informe((bCabecera ? Banda("pageheader", "H$V{pageno}/$V{pagecount}") : "") + (bPie ? Banda("pagefooter", "P$V{pagina}") : "")
                       + (bTotales ? Banda("reportfooter", "T$V{total}") : ""),
                   Detalle(szFila, bGrupo ? Grupo("g", szGrupo, "resetVariables='grupo'") : "", "height='8' datasource='d'"),
                   "<pagesize width='100' height='120'>CUSTOM</pagesize><doublePass>true</doublePass>");
}

void tst_InformeSalidas::deUnaADoscientasFilas_data()
{
    QTest::addColumn<int>("partes");
    // The four bits of n switch the parts on and off. For example 5 is 1 + 4, a report with header
    // and groups. The dot at the end of the name keeps it from being empty when n is 0.
    for (int n = 0; n < 16; n++)
        QTest::addRow("%s%s%s%s.", n & 1 ? "header " : "", n & 2 ? "footer " : "", n & 4 ? "group " : "", n & 8 ? "totals" : "") << n;
}

// Prints reports with up to 200 rows, in one batch, into one PDF.
void tst_InformeSalidas::deUnaADoscientasFilas()
{
    QFETCH(int, partes);
    const bool bCabecera = partes & 1, bPie = partes & 2, bGrupo = partes & 4, bTotales = partes & 8;
    const QString szGrupos = Grupos(200);
    QVector<int> anFilas;
    // With all the parts every length from 1 to 200 is tried. Otherwise the lengths are 1 to 30
    // and then every 17th, 47, 64 and so on, which ends exactly at 200 because 30 + 10 * 17 = 200.
    for (int n = 1; n <= 200; n += partes == 15 || n < 30 ? 1 : 17)
        anFilas.append(n);
    // The batch gets pointers to the reports. They are held by unique_ptr so that their addresses
    // don't change when the vector grows, and the vector is declared before the batch so that it
    // is destroyed after it.
    std::vector<std::unique_ptr<Corrida>> apCorridas;
    VERadizo lote;
    for (int nFilas : anFilas) {
        apCorridas.push_back(std::make_unique<Corrida>(Lista(bCabecera, bPie, bGrupo, bTotales), szGrupos.left(nFilas)));
        lote.addReportToBatch(&apCorridas.back()->informe);
    }
    lote.runReportToPdfWriter(Senda("a.pdf"));
    QCOMPARE(lote.lastErrorMsg(), "");

    // The pages of the whole batch are in one list. Each report takes its pages from the front, so
    // the reports must be checked in the order in which they were added.
    QStringList aszPaginas = TextoDelPdf(Senda("a.pdf")).split(" | ");
    for (int nFilas : anFilas) {
        QStringList aszEsperados;
        for (int n = 1, nSuma = 0; n <= nFilas; n++) {
            // Row n has the letter at index n - 1. A group header is due before the first row and
            // wherever the letter differs from that of the row before.
            if (bGrupo && (n == 1 || szGrupos[n - 1] != szGrupos[n - 2]))
                aszEsperados << "G" + szGrupos.mid(n - 1, 1);
            aszEsperados << QString("r%1").arg(n);
            nSuma += n;
            // A group footer is due after the last row or if the next row has another letter. The
            // test for the last row comes first, because at row 200 there is no letter at index n.
            // The exchange returns the group's sum and starts the next group with 0.
            if (bGrupo && bTotales && (n == nFilas || szGrupos[n - 1] != szGrupos[n]))
                aszEsperados << QString("S%1").arg(std::exchange(nSuma, 0));
        }
        if (bTotales)
            aszEsperados << QString("T%1").arg(nFilas * (nFilas + 1) / 2);
        QStringList aszLeidos, aszCabeceras;
        // Takes pages until as many texts as expected have been read. As a report begins on a new
        // page, this ends exactly at its last page. An empty list also ends the loop, and the
        // comparison below then shows what is missing.
        while (aszLeidos.size() < aszEsperados.size() && !aszPaginas.isEmpty()) {
            QStringList aszTextos = aszPaginas.takeFirst().split(' ');
            if (bCabecera)
                aszCabeceras << aszTextos.takeFirst();
            int nSuma = 0;
            // The page footer must be the sum of the rows on its own page. With rows r4 and r5 it
            // is P9. The filter also finds the group header Gr, but that adds 0 because "r" isn't
            // a number.
            for (QString const &szTexto : aszTextos.filter("r"))
                nSuma += szTexto.midRef(1).toInt();
            // Header and footer are removed from the page's texts, so that the rest can be
            // compared as one sequence that doesn't depend on where the pages break.
            if (bPie)
                QCOMPARE(aszTextos.takeLast(), QString("P%1").arg(nSuma));
            aszLeidos += aszTextos;
        }
        QCOMPARE(aszLeidos, aszEsperados);
        // Page number and page count are those of the single report, although it is printed in a
        // batch: the first header of each report is H1.
        for (int n = 0; n < aszCabeceras.size(); n++)
            QCOMPARE(aszCabeceras[n], QString("H%1/%2").arg(n + 1).arg(aszCabeceras.size()));
    }
    // Pages left over here would be empty or superfluous ones at the end of the batch.
    QVERIFY(aszPaginas.isEmpty());
}

// The text from Corre() is the reference, with two copies. The other ways to get a PDF must give
// the same texts on the same pages, whatever their resolution.
void tst_InformeSalidas::todasImprimenLoMismo()
{
    Corrida corrida(Lista(true, true, true, true), Grupos(40));
    VERadizo &informe = corrida.informe;
    informe.setForceCopies(2);
    const QString szEsperado = corrida.Corre();
    informe.runReportToPdfWriter(Senda("w.pdf"), 300);
    QCOMPARE(TextoDelPdf(Senda("w.pdf")), szEsperado);
    QVERIFY(SalidaDe("pdfinfo", {Senda("w.pdf")}).simplified().contains("Creator: VERadizo"));
    informe.runReportToPDF(Senda("p.pdf"));
    for (char const *szFichero : {"w.pdf", "p.pdf"})
        QVERIFY(SalidaDe("pdfinfo", {Senda(szFichero)}).simplified().contains("Title: Lista & más"));
    QCOMPARE(TextoDelPdf(Senda("p.pdf")), szEsperado);
    // The PDF is written to memory here. It is stored in a file afterwards only because the text
    // is read from files.
    QBuffer memoria;
    informe.runReportToPdfWriter(&memoria);
    QCOMPARE(TextoDelPdf(Escribe("m.pdf", memoria.data())), szEsperado);

    informe.runReportToPreview();
    // The test takes over the preview output and deletes it at the end. It is declared after the
    // report, so it goes first.
    const std::unique_ptr<VERadizoPreviewOutput> pVista(qobject_cast<VERadizoPreviewOutput *>(informe.output()));
    QPdfWriter pdf(Senda("v.pdf"));
    QPainter painter(&pdf);
    for (int n = 0; n < pVista->pages().size(); n++) {
        QBuffer pagina(&pVista->pages()[n]);
        QPicture dibujo;
        // A preview page is a serialized QPicture. A QPdfWriter already has its first page when
        // painting begins, so newPage() is called only from the second page on. Otherwise the PDF
        // would begin with an empty page.
        QVERIFY(pagina.open(QIODevice::ReadOnly) && dibujo.load(&pagina) && (n == 0 || pdf.newPage()));
        painter.drawPicture(0, 0, dibujo);
    }
    // The PDF is complete only after the painter has ended, so this must come before the file is
    // read.
    painter.end();
    QCOMPARE(TextoDelPdf(Senda("v.pdf")), szEsperado);
}

// Like a real printer, it can't print at the edges of the paper, and refuses layouts with smaller margins.
class ImpresoraConBordes : public QPrinter
{
public:
    // QPrinter doesn't take ownership of engines passed to setEngines(), so they live in a member.
    // The engines are set last, after the file name has been given both to this printer and to the
    // inner one that really writes the PDF.
    explicit ImpresoraConBordes(QString const &szFichero)
    {
        setOutputFileName(szFichero);
        m_motor.m_pdf.setOutputFileName(szFichero);
        setEngines(&m_motor, m_motor.m_pdf.paintEngine());
    }

private:
    // Passes everything on to the engine of an ordinary PDF printer, except for the page layouts
    // that it refuses.
    struct Motor : QPrintEngine {
        QPrintEngine *Pdf() const { return m_pdf.printEngine(); }
        // A layout whose left margin is 0 is dropped silently, and the previous one stays in
        // force. Only the left margin is looked at. All other properties get through.
        void setProperty(PrintEnginePropertyKey eCual, QVariant const &valor) override
        {
            if (eCual != PPK_QPageLayout || valor.value<QPageLayout>().margins().left() > 0)
                Pdf()->setProperty(eCual, valor);
        }
        QVariant property(PrintEnginePropertyKey eCual) const override { return Pdf()->property(eCual); }
        bool newPage() override { return Pdf()->newPage(); }
        bool abort() override { return Pdf()->abort(); }
        int metric(QPaintDevice::PaintDeviceMetric eCual) const override { return Pdf()->metric(eCual); }
        QPrinter::PrinterState printerState() const override { return Pdf()->printerState(); }

        QPrinter m_pdf;
    };

    Motor m_motor;
};

void tst_InformeSalidas::papel_data()
{
    QTest::addColumn<QString>("opciones");
    QTest::addColumn<int>("giro");
    QTest::addColumn<QSize>("milimetros");
    const QString szApaisado = "<orientation>landscape</orientation>";
    QTest::newRow("custom") << "<pagesize width='80' height='2000'>CUSTOM</pagesize>" << 0 << QSize(80, 2000);
    // A custom size is taken as it is written, landscape or not: 200 by 90 stays 200 by 90.
    QTest::newRow("custom, landscape") << szApaisado + "<pagesize width='200' height='90'>CUSTOM</pagesize>" << 0 << QSize(200, 90);
    // 182 by 257 mm is the Japanese B5, while the ISO size would be 176 by 250. Turning by 180
    // degrees doesn't change the size.
    QTest::newRow("the engine's B5") << "<pagesize>B5</pagesize>" << 180 << QSize(182, 257);
    QTest::newRow("turned") << "<pagesize>A4</pagesize>" << 90 << QSize(297, 210);
    // Landscape makes A4 297 mm wide, and the turn by 90 degrees makes it 210 mm wide again.
    QTest::newRow("landscape, turned") << szApaisado + "<pagesize>A4</pagesize>" << 90 << QSize(210, 297);
    QTest::newRow("endless, counted") << szSinFin + "<pagesize>A4</pagesize><doublePass>true</doublePass>" << 0 << QSize(210, 75);
    // The strip is 100 mm wide and 75 mm long, which is more than the 60 mm of the default paper.
    // Turned by 270 degrees, its length becomes the width.
    QTest::newRow("endless, longer than its paper") << szSinFin << 270 << QSize(75, 100);
    QTest::newRow("endless, labels") << szSinFin + "<labelColumnCount>1</labelColumnCount><labelRowCount>3</labelRowCount><labelHeight>20</labelHeight>"
                                     << 0 << QSize(100, 135);
}

void tst_InformeSalidas::papel()
{
    QFETCH(QString, opciones);
    QFETCH(int, giro);
    QFETCH(QSize, milimetros);
    Corrida corrida(Informe({}, Detalle(szFila), opciones, {}, opciones.contains("label") ? "label" : "report"), "aaaaaaa");
    corrida.informe.setRotationAngle(giro);
    corrida.informe.runReportToPdfWriter(Senda("w.pdf"));
    corrida.informe.runReportToPdf(Senda("p.pdf"));
    VERadizoPrinterOutput impresora;
    // The printer accepts no layout without a margin, so this output has to reach the right paper
    // size and keep the rows in place in another way than the two PDF exports.
    impresora.setPrinter(new ImpresoraConBordes(Senda("i.pdf")));
    impresora.setRotationAngle(giro);
    // The output is a local variable, so the report must not delete it after the run.
    impresora.setAutoDelete(false);
    corrida.informe.setOutput(&impresora);
    corrida.informe.runReport();
    for (QString const &szSenda : {Senda("w.pdf"), Senda("p.pdf"), Senda("i.pdf")}) {
        // The tool prints the size like "595 x 842 pts", so the numbers are the words 0 and 2. A
        // point is 1/72 inch: 595 * 25.4 / 72 = 209.9, which is rounded to 210 mm.
        const QStringList aszTamano = SalidaDe("pdfinfo", {szSenda}).section("Page size:", 1).simplified().split(' ');
        QCOMPARE((QSizeF(aszTamano.value(0).toDouble(), aszTamano.value(2).toDouble()) * 25.4 / 72).toSize(), milimetros);
        QCOMPARE(TextoDelPdf(szSenda).count('r'), 7);                   // pdftotext leaves out what isn't on the page
    }
}

using Exportacion = std::function<void(VERadizo &, QString const &)>;
// Lets QTest keep the export functions in a column of the data table.
Q_DECLARE_METATYPE(Exportacion)

void tst_InformeSalidas::elFicheroViejoQueda_data()
{
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<QString>("escrito");
    QTest::addColumn<Exportacion>("exporta");
    // The column "escrito" is the file that the export really writes for the given name. Some
    // exports are wrapped in lambdas, because a pointer to a member can't use default arguments
    // and an overloaded name would be ambiguous.
    const auto fila = [](char const *szCaso, char const *szNombre, char const *szEscrito, Exportacion const &exporta) {
        QTest::newRow(szCaso) << szNombre << szEscrito << exporta;
    };
    fila("PDF writer", "a.pdf", "a.pdf", [](VERadizo &i, QString const &s) { i.runReportToPdfWriter(s); });
    fila("PDF", "a.pdf", "a.pdf", &VERadizo::runReportToPdf);
    // Only the last extension is replaced, and the page number goes before it: a.b.pdf becomes
    // a.b_p1.svg.
    fila("SVG", "a.b.pdf", "a.b_p1.svg", &VERadizo::runReportToSVG);
    fila("image", "a.b.png", "a.b_p1.png", &VERadizo::runReportToImage);
    fila("HTML", "a.html", "a.html", [](VERadizo &i, QString const &s) { i.runReportToHTML(s); });
    fila("spreadsheet", "a.xls", "a.xls", &VERadizo::runReportToExcelHtml);
    // The path of the template is computed when the export runs. Here in the _data function the
    // folder for the row doesn't exist yet.
    fila("text", "a.txt", "a.txt", [this](VERadizo &i, QString const &s) { i.runReportToText(s, Senda("plantilla")); });
}

// A failed export must leave an existing file as it was, and no partial or temporary file beside
// it. The cases are a missing folder, an empty name, a full disk and a cancelled report. At the
// end the same export must succeed and replace the file.
void tst_InformeSalidas::elFicheroViejoQueda()
{
    QFETCH(QString, nombre);
    QFETCH(QString, escrito);
    QFETCH(Exportacion, exporta);
    Escribe("plantilla", "<!-- BEGIN {D.Detail1} -->\nla fila $D{n}\n<!-- END -->\n");
    Escribe(escrito, "viejo");
    Corrida corrida(Informe({}, Detalle(szFila)), QString(20, 'a'));
    VERadizo &informe = corrida.informe;
    // The two files allowed in the folder are the template and the old output. A third one would
    // be a remainder of the failed export.
    const auto falla = [&](QString const &szSenda, char const *szError) {
        exporta(informe, szSenda);
        return !informe.reportDone() && informe.lastErrorMsg().startsWith(szError) && Contenido(Senda(escrito)) == "viejo"
            && QDir(m_pCarpeta->path()).entryList(QDir::Files).size() == 2;
    };
    QVERIFY(falla(Senda("no/" + nombre), "Cannot write file"));
    QVERIFY(falla(QString(), "Cannot write file"));
    // The disk is full only while the local object exists, that is, for this one export and its
    // checks.
    const auto conElDiscoLleno = [&] {
        const auto lleno = DiscoLleno(100);
        return falla(Senda(nombre), "Cannot write file");
    };
    QVERIFY(conElDiscoLleno());
    // Cancels at row 12 of 20, when the export is under way. The connection must be cut
    // afterwards, or the last export would be cancelled too.
    const auto corte = connect(&informe, qOverload<int>(&VERadizo::dataRowProgress), [&](int nFila) {
        if (nFila == 12)
            informe.cancel();
    });
    QVERIFY(falla(Senda(nombre), "Report process cancelled."));
    disconnect(corte);
    exporta(informe, Senda(nombre));
    // After a successful export the report no longer has an output object.
    QVERIFY(informe.reportDone() && Contenido(Senda(escrito)).size() > 100 && !informe.output());
}

void tst_InformeSalidas::impresora()
{
    Corrida corrida(Informe({}, Detalle(szFila, {}, "height='50' datasource='d'")));
    VERadizo &informe = corrida.informe;
    informe.runReportToPrinterNoDialog(1, "la que no hay");
    QCOMPARE(informe.lastErrorMsg(), "Printer la que no hay is not available.");

    // The handler must be set before the report is started, because runReportToPrinter() returns
    // only after its dialog is closed. Closing the dialog means that nothing is printed, but it
    // isn't an error.
    AlAbrirDialogo([](QWidget *pDialogo) { pDialogo->close(); });
    informe.runReportToPrinter();
    QVERIFY(!informe.reportDone() && !informe.hasError());

    // One dialog for the whole batch. Page numbers continue from report to report.
    informe.setReportBatch({informe.reportDefXml(), informe.reportDefXml()});
    AlAbrirDialogo([this](QWidget *pDialogo) {
        QPrinter *pPrinter = qobject_cast<QPrintDialog *>(pDialogo)->printer();
        pPrinter->setOutputFileName(Senda("i.pdf"));
        pPrinter->setPrintRange(QPrinter::PageRange);
        pPrinter->setFromTo(3, 4);
        // The qualified call runs QDialog's own done() and not an override of the print dialog, so
        // the dialog is accepted with the settings made above.
        static_cast<QDialog *>(pDialogo)->QDialog::done(QDialog::Accepted);
    });
    informe.runReportToPrinter();
    QVERIFY(informe.reportDone());
    // A row of 50 mm fills a page of 60 mm, so each report has three pages. Pages 3 and 4 of the
    // batch are the last one of the first report and the first one of the second.
    QCOMPARE(TextoDelPdf(Senda("i.pdf")), "r3 | r1");
}

void tst_InformeSalidas::vistaPrevia()
{
    Corrida corrida;
    // With three rows on pages of 60 mm, a height of 25 needs two pages, 10 needs one and 50 needs
    // three. The reports therefore begin on the pages 1, 3 and 4 of six.
    for (int nAltura : {25, 10, 50})
        corrida.informe.addReportToBatch(Informe({}, Detalle(szFila, {}, QString("height='%1' datasource='d'").arg(nAltura))));
    corrida.informe.runReportToPreview();
    const std::unique_ptr<VERadizoPreviewOutput> pVista(qobject_cast<VERadizoPreviewOutput *>(corrida.informe.output()));
    corrida.informe.reset(true);                                        // the preview's pages remain
    QCOMPARE(pVista->startPagesOfReports(), QList<int>({1, 3, 4}));
    // pageSizeMM() counts pages from 1 and returns -1 by -1 beyond the last page, whereas page()
    // counts from 0. So 6 is the last page for the one and already past the end for the other.
    QCOMPARE(pVista->pageSizeMM(6), QSizeF(100, 60));
    QCOMPARE(pVista->pageSizeMM(7), QSizeF(-1, -1));
    QVERIFY(!pVista->page(5).isEmpty() && pVista->page(6).isEmpty());
}

void tst_InformeSalidas::vistaPreviaDeQt()
{
    // QSettings needs an organization name to store the window's geometry, which is checked below.
    QCoreApplication::setOrganizationName("Prueba");
    Corrida corrida(Informe({}, Detalle(szFila, {}, "height='50' datasource='d'")));
    int nPaginas = 0;
    bool bConTecla = false;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        // The handler for the second dialog is set while the first one is open, and before the key
        // is pressed, because the print dialog blocks until it is closed.
        AlAbrirDialogo<QPrintDialog>([&](QPrintDialog *pImprime) {
            bConTecla = true;
            pImprime->reject();
        });
        // The key press reaches the shortcut only if the window is active.
        QVERIFY(QTest::qWaitForWindowActive(pDialogo));
        QTest::keyClick(pDialogo, Qt::Key_P, Qt::ControlModifier);
        auto *pVista = pDialogo->findChild<QPrintPreviewWidget *>();
        nPaginas = pVista->pageCount();
        QPrinter *pPrinter = qobject_cast<QPrintPreviewDialog *>(pDialogo)->printer();
        pPrinter->setOutputFileName(Senda("q.pdf"));
        pPrinter->setFromTo(2, 3);
        // Prints without a dialog to the file and the page range set on the preview's printer.
        pVista->print();
        pDialogo->close();
    });
    corrida.informe.runReportToQtPreview();
    QCOMPARE(nPaginas, 3);
    QVERIFY(bConTecla);
    QCOMPARE(TextoDelPdf(Senda("q.pdf")), "r2 | r3");
    QVERIFY(QSettings().contains("geometry/qtpreviewwindow") && !corrida.informe.output());

    // After a failure the preview closes itself: it would show only the pages before the failure.
    connect(&corrida.informe, qOverload<int>(&VERadizo::dataRowProgress), &corrida.informe, &VERadizo::cancel);
    // Nothing here closes the dialog this time, so the call returns only if the preview does it
    // itself.
    corrida.informe.runReportToQtPreview();
    QCOMPARE(corrida.informe.lastErrorMsg(), "Report process cancelled.");
}

// Signs can be copied from a PDF, even with a font that has special forms of them beside digits.
void tst_InformeSalidas::losSignosSeCopian()
{
    Corrida corrida(Informe({}, Detalle("<field type='txt' width='90' height='8' fontName='Inter'>n</field>")), "a");
    // Column 2 of the model is n and column 3 is v. The other tests set values in the same way.
    corrida.modelo.item(0, 2)->setText("-5 10:30 (A=2)");
    corrida.informe.runReportToPdfWriter(Senda("a.pdf"));
    QCOMPARE(TextoDelPdf(Senda("a.pdf")), "-5 10:30 (A=2)");
}

void tst_InformeSalidas::imagenesYDibujos()
{
    const QString szBarra = "<rectangle width='10' height='5' fillStyle='solid' fillColor='#ff0000'/>";
    // Eleven rows of 25 mm fit on A4, so the twelfth is alone on the second page.
    Corrida corrida(Informe({}, Detalle(szFila + szBarra, {}, "height='25' datasource='d'"), "<pagesize>A4</pagesize>"), QString(12, 'a'));
    corrida.informe.runReportToImage(Senda("r.png"));
    corrida.informe.runReportToSVG(Senda("r.svg"));
    QCOMPARE(QDir(m_pCarpeta->path()).entryList(QDir::Files), QStringList({"r_p1.png", "r_p1.svg", "r_p2.png", "r_p2.svg"}));
    const QImage pagina(Senda("r_p2.png"));
    // A4 at 120 dpi: 210 / 25.4 * 120 = 992 and 297 / 25.4 * 120 = 1403. The SVG below uses 96 dpi
    // instead, which gives 794 by 1123.
    QCOMPARE(pagina.size(), QSize(992, 1403));
    QCOMPARE(pagina.pixelColor(60, 35), QColor(Qt::red));
    // With a margin of 5 mm, a second row's bar would be between 30 and 35 mm, and 155 pixels are
    // 32.8 mm. White means that the page has only one row.
    QCOMPARE(pagina.pixelColor(60, 155), QColor(Qt::white));
    const QByteArray dibujo = Contenido(Senda("r_p2.svg"));
    QVERIFY(dibujo.contains("viewBox=\"0 0 794 1123\"") && dibujo.contains(">r12<") && !dibujo.contains(">r11<"));
    QXmlStreamReader lector(dibujo);
    // Stops at the first desc element, or at the end or an error, so a missing element can't make
    // the loop endless. The reader decodes the escaped &.
    while (lector.readNext() != QXmlStreamReader::Invalid && lector.name() != "desc") { }
    QCOMPARE(lector.readElementText(), "Lista & más page 2");
    // The image format comes from the extension, and an unknown one is reported as a failure to
    // write.
    corrida.informe.runReportToImage(Senda("r.nada"));
    QVERIFY(corrida.informe.lastErrorMsg().startsWith("Cannot write file"));

    Corrida sinFin(Informe({}, Detalle(szBarra), szSinFin), QString(12, 'a'));
    sinFin.informe.setForceCopies(2);
    sinFin.informe.runReportToImage(Senda("e.png"));
    const QImage tira(Senda("e.png"));
    // An endless report gives one image under the given name, without a page number. The two
    // copies are below each other, each 614 pixels high, and the pixel checked next is in the
    // second one.
    QCOMPARE(tira.size(), QSize(472, 2 * 614));
    QCOMPARE(tira.pixelColor(60, 614 + 555), QColor(Qt::red));
    VERadizoImageOutput corta;
    corta.setAutoDelete(false);
    // The image would need 1228 pixels, more than this maximum, so the run has to fail.
    corta.setMaximumHeight(500);
    sinFin.informe.setOutput(&corta);
    QVERIFY(!sinFin.informe.runReport());
}

void tst_InformeSalidas::texto()
{
    const auto bloque = [](char const *szId, char const *szTexto) { return QString("<!-- BEGIN {%1} -->\n%2\n<!-- END -->\n").arg(szId, szTexto); };
    Corrida corrida(Informe("<reportfooter/>", Detalle(Campo("«$D{n}»", "id='f'"), Grupo("g", "<groupheader/><groupfooter/>"))), "ab");
    // Returns the written text with its white space reduced to single spaces, or the error message
    // after a "!", so that both outcomes can be compared in the same way.
    const auto escribe = [&](QString const &szPlantilla) {
        corrida.informe.runReportToText(Senda("t.txt"), Escribe("plantilla", szPlantilla.toUtf8()));
        return corrida.informe.reportDone() ? QString::fromUtf8(Contenido(Senda("t.txt"))).simplified() : "!" + corrida.informe.lastErrorMsg();
    };
    corrida.informe.setForceCopies(2);
    // Text outside the blocks is dropped, and of two blocks with the same name the last one
    // counts. DH and DF appear once around both copies, and the variable in DH isn't replaced. The
    // total starts again with each copy, 1 + 2 = 3. A block without an end is ignored if it is the
    // last one.
    QCOMPARE(escribe("fuera\n" + bloque("DH", "$V{total}") + bloque("GH.Detail1.g", "x") + bloque("GH.Detail1.g", "[") + bloque("D.Detail1", "$F{f}")
                     + bloque("GF.Detail1.g", "$D{g}]") + bloque("RF", "=$V{total}") + bloque("DF", "fin") + "<!-- BEGIN {PH} -->\nsin cerrar"),
             "$V{total} [ «r1» a] [ «r2» b] =3 [ «r1» a] [ «r2» b] =3 fin");
    // These templates are refused: an empty one, an end without a beginning, a block that begins
    // inside another, and a field of an unknown data source.
    for (QString const &szMala : {QString(), QString("<!-- END -->"), "<!-- BEGIN {RH} -->\n" + bloque("RF", ""), bloque("RF", "$D{nada.x}")})
        QCOMPARE(escribe(szMala), "!Invalid text output template.");
    corrida.informe.setReportDefXml(Informe({}, {}, {}, " "));
    QCOMPARE(escribe(bloque("DH", "")), "!No datasource is defined.");
}

// The label b is defined before a but is to its right and only 0.004 mm lower, so the exports must
// sort by position and treat both as one table row. Alignment 130 is Qt's AlignRight, 2, plus
// AlignVCenter, 128.
static QString ConMarcas(QString const &szOpciones = {})
{
    QImage punto(1, 1, QImage::Format_RGB32);
    punto.fill(Qt::blue);
    QBuffer png;
    punto.save(&png, "PNG");
    return Informe("<reportheader id='Mi cabecera' htmlOpt='color:red'>"
                   "<label id='b' posX='400' posY='0.004' width='20' height='5' alignment='130' fontWeight='bold' fontItalic='true' "
                   "forecolor='#ff0000' htmlOptions='x:1'>&lt;u&gt;€&lt;/u&gt;</label><line toX='9'/>"
                   "<label id='a' width='20' height='5'> uno </label><image id='i' posY='6' width='10' height='5'>" + png.data().toBase64()
                       + "</image><text id='t' posY='12' width='20' height='5'>"
                         "&lt;html&gt;&lt;body x='1'&gt;rico&lt;/body&gt;&lt;/html&gt;</text></reportheader>",
                   Detalle("<field id='n' posX='25.9' width='20' height='5'>n</field>"
                           "<field id='v' posX='50' width='20' height='5' type='num' formatting='true' precision='2'>v</field>"), szOpciones);
}

void tst_InformeSalidas::html()
{
    Corrida corrida(ConMarcas(), "aa");
    // Text from the model must be escaped, whereas the label's text in the definition may contain
    // tags, such as <u>.
    corrida.modelo.item(1, 2)->setText("a <b>&'\"");
    corrida.informe.runReportToHTML(Senda("a.html"));
    QString szHtml = QString::fromUtf8(Contenido(Senda("a.html")));
    // The widths are millimetres at 120 dpi. The page of 100 mm without its margins of 5 mm gives
    // 90 / 25.4 * 120 = 425 pixels, and an item of 20 mm gives 94. The image of one pixel keeps
    // its proportions in its box of 10 by 5 mm, so it becomes 24 by 24.
    for (char const *szTrozo : {
             "<meta charset=\"UTF-8\">\n<title>Lista &amp; más</title>\n<style type=\"text/css\">\nbody{width:425px;font-family:DejaVu Sans;"
             "font-size:9pt;margin-left:24px;margin-right:24px;margin-top:24px;margin-bottom:24px;}\ntable.vrz{width:425px;border-spacing:3px;}\n",
             ".Mi_cabecera{color:red}\n", "td.Detail1_spc_row0{width:118px;}\n",
             "td.Mi_cabecera_item_b{x:1;width:94px;text-align:right;vertical-align:middle;color:#ff0000;font-weight:bold;font-style:italic;}\n",
             "<body>\n<!-- SECTION: Mi_cabecera -->\n<div class=\"Mi_cabecera\">\n<table class=\"vrz section_Mi_cabecera\">\n"
             "<tr class=\"r_Mi_cabecera_odd\"><td class=\"Mi_cabecera_item_a\">uno</td><td class=\"Mi_cabecera_item_b\"><u>€</u></td><td></td></tr>\n",
             "<img width=\"24\" height=\"24\" src=\"data:image/png;base64,iVBOR", "<div class=\"textt\">\n<div x='1'>rico</div>\n</div>\n",
             "<tr class=\"r_Detail1_even\"><td class=\"Detail1_spc_row0\">&nbsp;</td><td class=\"Detail1_item_n\">a &lt;b&gt;&amp;'&quot;</td>"
             "<td class=\"Detail1_item_v\">2.00</td><td></td></tr>\n</table>\n</div>\n</body>\n</html>"})
        QVERIFY2(szHtml.contains(QString(szTrozo)), qPrintable(szTrozo + szHtml));

    corrida.informe.setReportDefXml(ConMarcas("<encoding>ISO-8859-1</encoding><htmlBodyStyle>margin:0</htmlBodyStyle>"));
    corrida.informe.setForceCopies(2);
    // With "@" the styles go to a file beside the HTML, named like it but with the extension css.
    corrida.informe.runReportToHtml(Senda("b.x.html"), 7, "@");
    szHtml = QString::fromLatin1(Contenido(Senda("b.x.html")));
    QVERIFY(szHtml.contains("más</title>\n<link rel=\"stylesheet\" type=\"text/css\" href=\"file:///" + Senda("b.x.css") + "\">\n</head>"));
    // ISO-8859-1 has no euro sign, so it is written as a numeric reference, while the accented
    // letter in the title stays a plain character.
    QVERIFY(szHtml.contains("<u>&#8364;</u>") && Contenido(Senda("b.x.css")).startsWith("body{margin:0}\n"));
    // The copies follow each other within one HTML document.
    QCOMPARE(szHtml.count("<html>"), 1);
    QCOMPARE(szHtml.count("</tr></table>"), 10);
    corrida.informe.runReportToHtml(Senda("c.html"), 0, "no/c.css");
    // If the style sheet can't be written, no HTML file may remain that refers to it.
    QVERIFY(corrida.informe.hasError() && !QFile::exists(Senda("c.html")));
}

// HTML is a single page, whatever the paper size.
void tst_InformeSalidas::paginasDelHtml()
{
    Corrida corrida(Lista(true, false, false, false), Grupos(60));
    corrida.informe.runReportToHTML(Senda("a.html"));
    const QByteArray html = Contenido(Senda("a.html"));
    QVERIFY2(html.count(">r") == 60 && html.count(">H") == 1 && html.contains(">H1/1<"), html);
}

void tst_InformeSalidas::colorDeCadaFilaEnUnLote()
{
    // The colour comes from a report parameter, so the same item has a different style in each
    // report of the batch. The reports must not share one class for it.
    const QString szCampo = "<field id='n' cf='1' width='20' height='8'><tr>n</tr><cf>color: $P{color}</cf></field>";
    Corrida corrida({}, "a");
    for (char const *szColor : {"#ff0000", "#0000ff", "#ff0000"})
        corrida.informe.addReportToBatch(Pieza::Informe({}, Pieza::Detalle(szCampo)), {{"color", szColor}});
    corrida.informe.runReportToHTML(Senda("a.html"));
    const QString szHtml = QString::fromUtf8(Contenido(Senda("a.html")));
    QStringList aszColores;
    // For each cell this takes its class name up to the quote, finds the rule of that class in the
    // style sheet and reads the seven characters after "color:". The first part of the split is
    // what comes before the first cell, so it is skipped.
    for (QString const &szCelda : szHtml.split("<td class=\"").mid(1))
        aszColores.append(szHtml.section("td." + szCelda.section('"', 0, 0) + '{', 1).section("color:", 1).left(7));
    QCOMPARE(aszColores.join(' '), "#ff0000 #0000ff #ff0000");
}

void tst_InformeSalidas::hojaDeCalculo()
{
    Corrida corrida(ConMarcas(), "a");
    corrida.modelo.item(0, 2)->setText(" =1<2");
    corrida.modelo.item(0, 3)->setText("1234567.891");
    corrida.informe.runReportToExcelHtml(Senda("a.xls"));
    const QString szHtml = QString::fromUtf8(Contenido(Senda("a.xls")));
    // A spreadsheet gets the number with all its digits and a format with two decimals beside it,
    // so nothing is lost by rounding. Its pictures are separate files in a folder named after the
    // spreadsheet.
    for (QString const &szTrozo : QStringList {
             "<title>Lista &amp; más</title>\n<meta content='application/vnd.ms-excel;charset=UTF-8' http-equiv=Content-type />\n",
             "<td nowrap=\"nowrap\" align=\"right\" x:1 style=\"color:#ff0000\"><b><i><u>€</u></i></b></td>\n</tr>\n",
             "<td><img width=\"24\" height=\"24\" src=\"" + Senda("a.xls_files/image0001.png") + "\"/></td>\n",
             "<table class=\"Detail1\">\n<tr>\n<td width=\"118\">&nbsp;</td>\n"
             "<td nowrap=\"nowrap\" align=\"left\" style=\"vnd.ms-excel.numberformat:@\" sdnum=\"1033;0;@\">=1&lt;2</td>\n"
             "<td nowrap=\"nowrap\" align=\"left\" x:num=\"1234567.891\" sdval=\"1234567.891\" sdnum=\"1033;0;#,##0.00\""
             " style=\"vnd.ms-excel.numberformat:#,##0.00\">1234567.891</td>\n</tr>\n</table>\n</body>"})
        QVERIFY2(szHtml.contains(szTrozo), qPrintable(szTrozo + szHtml));
    QCOMPARE(QImage(Senda("a.xls_files/image0001.png")).pixelColor(0, 0), QColor(Qt::blue));
}

// Numbers in text fields are numbers in a spreadsheet, so that they can be added up. But spreadsheets keep only 15
// digits, so longer numbers are written as texts.
void tst_InformeSalidas::numerosEnCamposDeTexto()
{
    // The second value is the number of cells marked as text. 13 digits stay a number, 18 digits
    // become a text, and so does 1e-7. The first element names std::pair so that the type of the
    // list can be deduced from it.
    for (auto const &[valor, nTextos] : {std::pair(QVariant(8412345678901LL), 0), {QVariant(123456789012345678LL), 1}, {QVariant(1e-7), 1}}) {
        Corrida corrida(Informe({}, Detalle("<field width='40' height='5'>v</field>")), "a");
        // setData() keeps the value's numeric type, which setText() would turn into a string.
        corrida.modelo.item(0, 3)->setData(valor, Qt::EditRole);
        corrida.informe.runReportToExcelHtml(Senda("a.xls"));
        QCOMPARE(Contenido(Senda("a.xls")).count("numberformat:@"), nTextos);
    }
}

// Texts like "=1+1" are marked as texts in spreadsheets. The same holds for plain HTML if the file has a spreadsheet's
// name, as in exports of the preview window.
void tst_InformeSalidas::ningunaFormula()
{
    const QString szItems = szFila + "<text resource='datasource' plain='true' posX='20' width='9' height='5'>n</text>"
                                     "<field type='num' posX='40' width='9' height='5'>v</field>";
    Corrida corrida(Informe({}, Detalle(szItems)), "a");
    corrida.modelo.item(0, 2)->setText("=1+1");
    corrida.modelo.item(0, 3)->setText("-5");
    corrida.informe.runReportToExcelHtml(Senda("a.xls"));
    corrida.informe.runReportToHtml(Senda("b.xls"));
    corrida.informe.runReportToHtml(Senda("c.html"));
    // The field and the text that contain =1+1 are marked in both spreadsheets. The third item is
    // a numeric field, so its -5 stays a number.
    for (auto [szFichero, nProtegidas] : {std::pair("a.xls", 2), {"b.xls", 2}, {"c.html", 0}})
        QCOMPARE(Contenido(Senda(szFichero)).count("numberformat:@"), nProtegidas);
    QCOMPARE(Contenido(Senda("c.html")).count("td.Detail1_item_"), 3);  // each item has its own style, although none has an id
}

// A total is in the column of the numbers that it adds up, even if its field is wider than
// theirs and the only one in its row.
void tst_InformeSalidas::elTotalBajoLoQueSuma()
{
    // The numbers are at 10 to 30, 40 to 60 and 70 to 90 mm. Both positions of the total below
    // also overlap the second field, but it belongs in the column of the third.
    const QString szItems = "<field posX='10' width='20' height='5'>n</field><field posX='40' width='20' height='5'>n</field>"
                            "<field posX='70' width='20' height='5'>v</field>";
    const QString szPie = "<reportfooter id='pie' height='10'><field ftype='tpl' %1 height='5'>TOTAL</field></reportfooter>";
    for (QString const &szSitio : {QString("posX='55' width='35'"), QString("posX='42' width='48' alignment='130'")}) {
        Corrida corrida(Informe(szPie.arg(szSitio), Detalle(szItems)), "a");
        corrida.informe.runReportToExcelHtml(Senda("a.xls"));
        corrida.informe.runReportToHtml(Senda("b.xls"));
        corrida.informe.runReportToHtml(Senda("c.html"));
        // In the spreadsheets the cells before the total are the left gap and the first two
        // fields, since the gaps between fields have no columns of their own. In plain HTML a
        // single cell takes up that space.
        for (auto [szFichero, nAntes] : {std::pair("a.xls", 3), {"b.xls", 3}, {"c.html", 1}}) {
            const QByteArray contenido = Contenido(Senda(szFichero));
            // Cuts the page off before the total and goes back to the start of its table row. The
            // cell of the total itself is already open there, hence the + 1.
            const QByteArray fila = contenido.left(contenido.lastIndexOf("TOTAL"));
            QCOMPARE(fila.mid(fila.lastIndexOf("<tr")).count("<td"), nAntes + 1);
        }
    }
    QCOMPARE(Contenido(Senda("c.html")).count("padding-right:"), 2);    // gaps between the fields
}

void tst_InformeSalidas::unDibujoEnHtml()
{
    const QString szDibujo = "<svg xmlns='http://www.w3.org/2000/svg' width='4' height='4'><rect width='4' height='4' fill='red'/></svg>";
    Corrida corrida(Informe({}, Detalle("<image format='svg' width='8' height='8'>" + szDibujo.toHtmlEscaped() + "</image>")), "a");
    corrida.informe.runReportToHtml(Senda("a.html"));
    // The picture is embedded as a PNG in base64, which begins after the first comma of the page
    // and ends at the next quote.
    const QByteArray png = QByteArray::fromBase64(Contenido(Senda("a.html")).split(',').value(1).split('"').first());
    // The drawing is only 4 by 4, so this pixel is red only if it was enlarged to its box of 8 mm.
    QCOMPARE(QImage::fromData(png).pixelColor(5, 5), QColor(Qt::red));
}

// A narrow picture doesn't make its column narrower. Line breaks in texts are <br> only in plain HTML, because in
// a spreadsheet they would begin another row.
void tst_InformeSalidas::fotoYNotasEnHtml()
{
    const QString szDibujo = "<svg xmlns='http://www.w3.org/2000/svg' width='2' height='4'/>";
    Corrida corrida(Informe({}, Detalle("<image id='foto' format='svg' aspectRatio='keep' width='20' height='8'>" + szDibujo.toHtmlEscaped()
                                        + "</image><field posX='20' width='20' height='8'>n</field>")), "a");
    corrida.modelo.item(0, 2)->setText("uno\n<dos>");
    corrida.informe.runReportToHtml(Senda("a.html"));
    corrida.informe.runReportToHtml(Senda("b.xls"));
    corrida.informe.runReportToExcelHtml(Senda("c.xls"));
    // The column keeps the item's 20 mm, which are 94 pixels. The picture is half as wide as high,
    // so at a height of 8 mm it is 4 mm wide, which are 19 pixels.
    QVERIFY2(Contenido(Senda("a.html")).contains("td.Detail1_item_foto{width:94px;}"), Contenido(Senda("a.html")));
    QVERIFY(Contenido(Senda("a.html")).contains("<img width=\"19\" "));
    for (auto [szFichero, szNotas] : {std::pair("a.html", ">uno<br>&lt;dos&gt;</td>"), {"b.xls", ">uno\n&lt;dos&gt;</td>"}, {"c.xls", ">uno\n&lt;dos&gt;</td>"}})
        QVERIFY2(Contenido(Senda(szFichero)).contains(szNotas), szFichero);
}

// The moc file is included below because a class with Q_OBJECT that is defined in a .cpp file
// needs its generated code in the same file.
QTEST_MAIN(tst_InformeSalidas)
#include "tst_informesalidas.moc"
