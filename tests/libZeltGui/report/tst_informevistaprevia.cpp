/*
 * Opens recorded reports in the preview window, operates it with keys and actions, and checks
 * which pages are visible and what is exported or printed. Previa runs a report, passes its output
 * to the window and waits until that is active, as the simulated keys go to the focused widget.
 * Visibles() translates the page widgets on the screen back into page numbers. Exports open a
 * modal dialog, so its handler has to be registered before the action is triggered. The settings
 * are cleared before each test, so that no test sees the view saved by another.
 */
#include "dialogosprueba.h"
#include "informecorrido.h"
#include "report/outputs/veradizopreviewoutput.h"
#include "report/preview/veradizopreviewpage.h"
#include "report/preview/veradizopreviewwindow.h"
#include <QAction>
#include <QComboBox>
#include <QLineEdit>
#include <QFileDialog>
#include <QScrollArea>
#include <QScrollBar>
#include <QSettings>
#include <QSpinBox>
#include <QStatusBar>
#include <QTemporaryDir>
#include <QtTest/QSignalSpy>

using namespace Pieza;

class tst_InformeVistaPrevia : public QObject
{
    Q_OBJECT
private slots:
    // QSettings without arguments takes its location from the application's names, so this must be
    // set before init() uses it.
    void initTestCase() { QCoreApplication::setOrganizationName("Korlan"); }
    void init() { QSettings().clear(); }
    void teclas();
    void dosPaginasYContinua();
    void muchasPaginas();
    void informesDeUnLote();
    void recuerdaLaVista();
    void modalHastaQueSeCierra();
    void exportaConElInforme();
    void imprimeLoGrabado();
};

// Each page has one record, and a black square at (15, 15) mm.
static QString Lista(QString const &szOpciones = {})
{
    // A detail of 50 mm fills the printable height, which gives one page per record. The margin of
    // 5 mm moves the square from 10 to 15 mm.
    return Informe({}, Detalle(Campo("$D{n}") + "<rectangle posX='10' posY='10' width='10' height='10' fillStyle='solid'/>", {},
                               "height='50' datasource='d'"), szOpciones);
}

struct Previa : Corrida {
    explicit Previa(int nPaginas) : Corrida(Lista(), QString(nPaginas, 'a')) { Abre(); }

    // May be called again after another run, which replaces the output. The window gets a fixed
    // size, after its state is reset, because the tests depend on how much of a page it shows.
    void Abre()
    {
        informe.runReportToPreview();
        pSalida = static_cast<VERadizoPreviewOutput *>(informe.output());
        ventana.setOutput(pSalida);
        ventana.setWindowState(Qt::WindowNoState);
        ventana.resize(700, 300);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
    }
    void Pulsa(char const *szTeclas)
    {
        // The number combines the key with its modifiers, and keyClick() wants them separately.
        const int nTecla = QKeySequence(szTeclas)[0];
        QTest::keyClick(QApplication::focusWidget(), Qt::Key(nTecla & ~Qt::KeyboardModifierMask),
                        Qt::KeyboardModifiers(nTecla & Qt::KeyboardModifierMask));
    }
    QScrollBar *Barra() const { return ventana.findChild<QScrollArea *>()->verticalScrollBar(); }
    QString Zoom() const { return ventana.findChild<QComboBox *>()->currentText(); }
    VERadizoPreviewPageContainer *Hojas() const { return ventana.findChild<VERadizoPreviewPageContainer *>(); }

    // Returns the numbers of the visible pages.
    QString Visibles() const
    {
        QStringList aszNumeros;
        for (int n = 0; n < Hojas()->numPagesOnScreen(); n++) {
            // A page widget may exist but be scrolled out of sight, and then its visible region is
            // empty. The number comes from the position of its content in the output, counted from
            // 1.
            if (!Hojas()->page(n)->visibleRegion().isEmpty())
                aszNumeros.append(QString::number(pSalida->pages().indexOf(Hojas()->page(n)->content()) + 1));
        }
        return aszNumeros.join(' ');
    }

    VERadizoPreviewWindow ventana;
    VERadizoPreviewOutput *pSalida = nullptr;
};

static void Exporta(QAction *pAccion, QString const &szSenda)
{
    // trigger() does not return until the dialog is closed, so the handler is set up first.
    // accept() is protected in QFileDialog but public in QDialog, hence the second cast; being
    // virtual, it still runs the file dialog's own version.
    AlAbrirDialogo([szSenda](QWidget *pDialogo) {
        static_cast<QFileDialog *>(pDialogo)->findChild<QLineEdit *>()->setText(szSenda);
        static_cast<QDialog *>(pDialogo)->accept();
    });
    pAccion->trigger();
}

void tst_InformeVistaPrevia::teclas()
{
    Previa previa(5);
    const QImage hoja = previa.Hojas()->page(0)->grab().toImage();
    const VERadizoScale escala;
    QCOMPARE(hoja.size(), escala.mmToSize({100, 60}).toSize() + QSize(5, 5));
    QCOMPARE(hoja.pixelColor(escala.mmToPoint({24, 24}).toPoint()), Qt::black);
    QCOMPARE(hoja.pixelColor(escala.mmToPoint({26, 26}).toPoint()), Qt::white);
    QVERIFY(!previa.ventana.actionPreviousPage()->isEnabled());

    // Each step has the key and the page expected after it. PgDown first scrolls within page 2 and
    // turns to page 3 only from its end. At the last page Ctrl+Right changes nothing.
    const std::pair<char const *, char const *> pasos[] = {
        {"Ctrl+Left", "1"}, {"Ctrl+Right", "2"}, {"PgDown", "2"}, {"End", "2"}, {"PgDown", "3"}, {"PgUp", "2"}, {"PgDown", "3"},
        {"Ctrl+End", "5"}, {"Ctrl+Right", "5"}, {"Ctrl+Home", "1"},
    };
    for (auto [szTeclas, szPagina] : pasos) {
        previa.Pulsa(szTeclas);
        QCOMPARE(previa.Visibles(), szPagina);
        QCOMPARE(previa.ventana.statusBar()->currentMessage(), QString("Page: %1/5").arg(szPagina));
        QCOMPARE(previa.ventana.findChild<QSpinBox *>()->text(), QString("Page: %1/5").arg(szPagina));
    }
    for (int n = 0; n < 10; n++)
        previa.Pulsa("+");
    QCOMPARE(previa.Zoom(), "200 %");
    QCOMPARE(previa.Hojas()->page(0)->width(), escala.mmToPixel(200) + 5);
    // A scale above 200 % is possible but has no entry in the list, so the box is empty.
    previa.Pulsa("+");
    QCOMPARE(previa.Zoom(), "");
    for (int n = 0; n < 30; n++)
        previa.Pulsa("-");
    QCOMPARE(previa.Zoom(), "10 %");
    previa.Pulsa("0");
    QCOMPARE(previa.Zoom(), "100 %");
    previa.Pulsa("Esc");
    QVERIFY(!previa.ventana.isVisible());
}

void tst_InformeVistaPrevia::dosPaginasYContinua()
{
    Previa previa(5);
    previa.ventana.zoomChanged("50 %");
    previa.ventana.findChild<QSpinBox *>()->setValue(4);
    previa.ventana.actionViewDoubleMode()->trigger();
    QCOMPARE(previa.Visibles(), "4 5");
    // With two pages side by side this still advances by one page, from 4 5 to 5.
    previa.ventana.actionNextPage()->trigger();
    QCOMPARE(previa.Visibles(), "5");
    QVERIFY(!previa.ventana.actionNextPage()->isEnabled());

    previa.ventana.gotoPage(3);
    previa.ventana.actionViewContinousMode()->trigger();
    QCOMPARE(previa.Hojas()->currentScaleFactor(), 0.5);
    QCOMPARE(previa.ventana.currentPage(), 3);
    QVERIFY(previa.Visibles().contains('3'));
    // The page is now higher than the window. Page 3 must stay in place although all the pages
    // above it have grown.
    previa.ventana.zoomChanged(300);
    QCOMPARE(previa.Visibles(), "3");
    previa.Pulsa("End");
    QCOMPARE(previa.Visibles(), "5");
    QCOMPARE(previa.ventana.currentPage(), 5);
}

void tst_InformeVistaPrevia::muchasPaginas()
{
    Previa previa(1500);
    previa.ventana.zoom(7);
    previa.ventana.actionViewContinousMode()->trigger();
    // 0.9003 * 1500 = 1350.45, so the position is well inside page 1351. At seven times its size a
    // page is much higher than the window, so no other page is visible.
    previa.Barra()->setValue(previa.Barra()->maximum() * 0.9003);
    QCoreApplication::processEvents();
    QVERIFY(previa.Hojas()->findChildren<VERadizoPreviewPage *>().size() < 10);        // only pages that have been visible
    QCOMPARE(previa.Visibles(), "1351");
    QCOMPARE(previa.ventana.currentPage(), 1351);
}

void tst_InformeVistaPrevia::informesDeUnLote()
{
    Previa previa(2);
    const QPointer<QObject> pAnterior = previa.pSalida;
    // Each report has two pages, so they begin at pages 1, 3 and 5. The second is wider, and the
    // container must grow with it.
    previa.informe.setReportBatch({Lista(), Lista().replace("width='100'", "width='150'"), Lista()});
    previa.Abre();
    QVERIFY(!pAnterior);
    previa.ventana.actionNextReport()->trigger();
    QCOMPARE(previa.ventana.currentPage(), 3);
    QVERIFY(previa.Hojas()->width() > VERadizoScale().mmToPixel(150));
    previa.ventana.actionNextReport()->trigger();
    QCOMPARE(previa.ventana.currentPage(), 5);
    QVERIFY(!previa.ventana.actionNextReport()->isEnabled());
    previa.ventana.actionPreviousReport()->trigger();
    QCOMPARE(previa.ventana.currentPage(), 3);
}

void tst_InformeVistaPrevia::recuerdaLaVista()
{
    Previa primera(3);
    QCOMPARE(primera.ventana.genOutputFileName("pdf"), "./report.pdf");
    primera.ventana.actionViewDoubleMode()->trigger();
    primera.ventana.zoomChanged(40);
    primera.ventana.setDefaultOutputDir("/a");
    // This window exists until the end of the function, so whatever the next one finds must have
    // been saved by the time close() returns.
    primera.ventana.close();
    Previa segunda(3);
    QCOMPARE(segunda.Visibles(), "1 2");
    QCOMPARE(segunda.Zoom(), "40 %");
    QVERIFY(segunda.ventana.actionViewDoubleMode()->isChecked());
    QCOMPARE(segunda.ventana.genOutputFileName("svg"), "/a/report.svg");
    // Settings belong to one application name, so another name gets the default folder.
    QCOMPARE(VERadizoPreviewWindow(nullptr, {}, "Korlan", "otra").defaultOutputDir(), ".");
}

void tst_InformeVistaPrevia::modalHastaQueSeCierra()
{
    Corrida corrida(Lista());
    int nPaginas = 0;
    AlAbrirDialogo([&](QWidget *pVentana) {
        nPaginas = qobject_cast<VERadizoPreviewWindow *>(pVentana)->pageCount();
        // The call is queued so that the window closes after this handler has returned.
        QMetaObject::invokeMethod(pVentana, "close", Qt::QueuedConnection);
    });
    const QPointer<VERadizoPreviewWindow> pVentana = corrida.informe.runReportToShowPreview();
    QCOMPARE(nPaginas, 3);
    QVERIFY(pVentana && !pVentana->donePrint());
    // The window outlives the call, so its result can still be read, and is deleted later by the
    // event loop. The output goes with it.
    QTRY_VERIFY(!pVentana);
    QVERIFY(!corrida.informe.output());

    corrida.informe.setReportDefXml("<otro/>");
    QVERIFY(!corrida.informe.runReportToShowPreviewDonePrint());
    QVERIFY(corrida.informe.hasError() && !corrida.informe.output());
}

void tst_InformeVistaPrevia::exportaConElInforme()
{
    const QTemporaryDir carpeta;
    Previa previa(3);
    VERadizoPreviewWindow &ventana = previa.ventana;
    ventana.setReport(&previa.informe);
    // The window must refuse to close during an export.
    connect(&previa.informe, &VERadizo::reportStarts, &ventana, &QWidget::close);
    QSignalSpy hecho(&ventana, &VERadizoPreviewWindow::runPdfDone);
    Exporta(ventana.actionPdf(), carpeta.filePath("a.pdf"));
    Exporta(ventana.actionSvg(), carpeta.filePath("a.svg"));
    Exporta(ventana.actionXls(), carpeta.filePath("a.xls"));
    QVERIFY(ventana.donePDF() && ventana.doneSVG() && ventana.doneXLS());
    QCOMPARE(TextoDelPdf(carpeta.filePath("a.pdf")), "r1 | r2 | r3");
    QVERIFY(Contenido(carpeta.filePath("a_p3.svg")).contains("r3") && Contenido(carpeta.filePath("a.xls")).contains("r3"));
    QCOMPARE(ventana.defaultOutputDir(), carpeta.path());

    const Avisos avisos;
    ventana.setUsePrintDialog(false);
    ventana.setPrinterName("ninguna");
    ventana.actionPrint()->trigger();
    QCOMPARE(avisos.Textos(), "Printer ninguna is not available.");
    QVERIFY(!ventana.donePrint());
    {
        // The braces end the life of this object before the checks that follow.
        const auto lleno = DiscoLleno(500);
        Exporta(ventana.actionPdf(), carpeta.filePath("b.pdf"));
    }
    QVERIFY(avisos.Textos().contains("Cannot write file") && !ventana.donePDF());
    // The failed export sends no signal, so the count is still that of the first one.
    QCOMPARE(hecho.size(), 1);
    QVERIFY(ventana.isVisible() && ventana.isEnabled());
    QCOMPARE(previa.Visibles(), "1");
}

void tst_InformeVistaPrevia::imprimeLoGrabado()
{
    const QTemporaryDir carpeta;
    const QString szSenda = carpeta.filePath("a.pdf");
    Previa previa(4);
    Exporta(previa.ventana.actionPdf(), szSenda);
    QVERIFY(previa.ventana.donePDF());
    QCOMPARE(TextoDelPdf(szSenda), "r1 | r2 | r3 | r4");
    // 254 dpi are 10 pixels per millimetre, so the page of 100 mm is 1000 pixels wide. The square
    // reaches from 150 to 250: 155 is inside it and 256 outside.
    SalidaDe("pdftoppm", {"-r", "254", "-singlefile", szSenda, szSenda});
    const QImage hoja(szSenda + ".ppm");                // the page in its real size
    QVERIFY(qAbs(hoja.width() - 1000) < 5);
    QCOMPARE(hoja.pixelColor(155, 155), Qt::black);
    QCOMPARE(hoja.pixelColor(256, 256), Qt::white);

    QPrinter impresora(QPrinter::HighResolution);
    impresora.setOutputFileName(szSenda);
    previa.ventana.initPrinter(&impresora);
    // The range is set after initPrinter(), so that it is the last setting before printing. It
    // counts from 1 and includes both ends.
    impresora.setPrintRange(QPrinter::PageRange);
    impresora.setFromTo(2, 3);
    QVERIFY(previa.ventana.printPicturePages(&impresora));
    QCOMPARE(TextoDelPdf(szSenda), "r2 | r3");

    const Avisos avisos;
    const auto lleno = DiscoLleno(500);
    Exporta(previa.ventana.actionPdf(), carpeta.filePath("b.pdf"));
    // A failed export must not leave an incomplete file behind.
    QVERIFY(!previa.ventana.donePDF() && avisos.Textos().startsWith("Cannot write file") && !QFile::exists(carpeta.filePath("b.pdf")));
}

QTEST_MAIN(tst_InformeVistaPrevia)
#include "tst_informevistaprevia.moc"
