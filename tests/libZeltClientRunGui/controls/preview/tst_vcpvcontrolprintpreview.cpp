/*
 * Runs the print preview on a list in memory and checks its page count, zoom, toolbar and dialogs.
 * Most tests fill a list with Llena, pass it to a preview and trigger toolbar entries that Entrada
 * finds by their text. Two of them also print to a PDF file and compare its pages with those on
 * the screen. Where a modal dialog blocks the test, a timer started beforehand operates it. The
 * last test uses no list: it makes a print job fail inside Qt's own preview widget.
 */
#include "controls/preview/vcpvcontrolprintpreview.h"
#include "controls/preview/vcprintpreviewdlg.h"
#include "libZeltClientRunGui/tools/reports/listaenmemoria.h"
#include "model/vcgestormensajes.h"
#include "tools/reports/vcprintoutput.h"
#include <QAction>
#include <QApplication>
#include <QComboBox>
#include <QLineEdit>
#include <QPageSetupDialog>
#include <QPainter>
#include <QPrintPreviewWidget>
#include <QToolBar>
#include <QtTest>

class tst_VCPVControlPrintPreview : public QObject
{
    Q_OBJECT
private slots:
    void paginas();
    void laHojaElegidaSeImprime();
    void zoom();
    void listaVacia();
    void enDialogo();
    void unaImpresionAbandonada();

private:
    // Searches the first toolbar below the widget for an exact text, and returns null if there is
    // none. The callers use the result directly, so a text changed in the toolbar must be changed
    // here too.
    static QAction *Entrada(QWidget const *pEn, QString const &szTexto)
    {
        const QList<QAction *> entradas = pEn->findChild<QToolBar *>()->actions();
        for (QAction *pEntrada : entradas)
            if (pEntrada->text() == szTexto)
                return pEntrada;
        return nullptr;
    }
    // Counts the pages with the external program pdfinfo. If it can't be started or its output has
    // no such line, the captured text is empty and the result is 0, which makes the comparison
    // fail.
    static int PaginasDePdf(QString const &szFichero)
    {
        QProcess lector;
        lector.start("pdfinfo", {szFichero});
        lector.waitForFinished();
        return QRegularExpression("Pages:\\s+(\\d+)").match(QString::fromUtf8(lector.readAllStandardOutput())).captured(1).toInt();
    }
};

static void Llena(ListaEnMemoria &lista)
{
    for (int i = 0; i < 60; i++)
        lista.Add(i, 0, 0);
    lista.Texto(lista.pDetalle, "#A");
    // The number of pages depends on the paper, and paginas expects exactly four.
    SetPaperSizeInforme(lista.pInforme, EMIPaperSizeInforme::A4);
}

// Printing uses the orientation of the preview, and doesn't change the preview.
void tst_VCPVControlPrintPreview::paginas()
{
    ListaEnMemoria lista;
    Llena(lista);
    const std::unique_ptr<VCPVControl> pControl(VCPVControl::CrearPVC(lista.Lista(), false, nullptr, nullptr));
    auto *pVista = qobject_cast<VCPVControlPrintPreview *>(pControl.get());
    QVERIFY(pVista);
    pVista->resize(900, 600);
    pVista->show();
    const int nVerticales = pVista->pageCount();
    QVERIFY2(nVerticales == 4, qPrintable(QString::number(nVerticales)));
    QVERIFY(!Entrada(pVista, "Página anterior")->isEnabled());
    Entrada(pVista, "Página siguiente")->trigger();
    QCOMPARE(pVista->currentPage(), 2);
    pVista->setCurrentPage(99);
    // A page number beyond the last one is ignored, not reduced to the last page.
    QCOMPARE(pVista->currentPage(), 2);

    Entrada(pVista, "Orientación horizontal")->trigger();
    const int nHorizontales = pVista->pageCount();
    // A page on its side has less height for records, so the same list needs more pages.
    QVERIFY(nHorizontales > nVerticales);
    const QTemporaryDir carpeta;
    pVista->printToFile(carpeta.filePath("vista.pdf"));
    QCOMPARE(PaginasDePdf(carpeta.filePath("vista.pdf")), nHorizontales);
    // Neither a refresh nor the inverted order may return the preview to vertical pages.
    pVista->Refrescar();
    QCOMPARE(pVista->pageCount(), nHorizontales);
    pVista->onInvertirOrden();
    QCOMPARE(pVista->pageCount(), nHorizontales);
}

void tst_VCPVControlPrintPreview::laHojaElegidaSeImprime()
{
    ListaEnMemoria lista;
    Llena(lista);
    VCPVControlPrintPreview vista(nullptr);
    QVERIFY(vista.Init(lista.Lista()));
    const int nEnA4 = vista.pageCount();
    // The page setup dialog blocks trigger() below, so its answer is queued first.
    QTimer::singleShot(0, [] {
        auto *pDialogo = qobject_cast<QPageSetupDialog *>(QApplication::activeModalWidget());
        // The name belongs to the inside of Qt's dialog, not to its public interface.
        auto *pPapel = pDialogo->findChild<QComboBox *>("pageSizeCombo");
        pPapel->setCurrentIndex(pPapel->findText("A5"));
        pDialogo->accept();
    });
    Entrada(&vista, "Configurar página")->trigger();
    // A5 has half the area of A4. The PDF must follow the chosen paper too, not the A4 of the
    // report.
    QVERIFY(vista.pageCount() > nEnA4);
    const QTemporaryDir carpeta;
    vista.printToFile(carpeta.filePath("vista.pdf"));
    QCOMPARE(PaginasDePdf(carpeta.filePath("vista.pdf")), vista.pageCount());
}

void tst_VCPVControlPrintPreview::zoom()
{
    ListaEnMemoria lista;
    Llena(lista);
    VCPVControlPrintPreview vista(nullptr);
    QVERIFY(vista.Init(lista.Lista()));
    vista.resize(900, 600);
    vista.show();
    // The zoom box gets its focus and keys as in a window that the user is working in.
    QApplication::setActiveWindow(&vista);
    QVERIFY(vista.isFitting());
    auto *pZoom = vista.findChild<QComboBox *>()->lineEdit();
    // Replaces the whole content of the zoom box and confirms it with Return. The percent sign is
    // optional: "150" gives 1.5 and "75%" gives 0.75.
    const auto escribe = [pZoom](char const *pszTexto) {
        pZoom->setFocus();
        pZoom->selectAll();
        QTest::keyClicks(pZoom, pszTexto);
        QTest::keyClick(pZoom, Qt::Key_Return);
    };
    escribe("150");
    QCOMPARE(vista.zoomFactor(), 1.5);
    QVERIFY(!vista.isFitting());
    escribe("75%");
    QCOMPARE(vista.zoomFactor(), 0.75);
    escribe("80");                                          // mustn't be completed to "800%" from the list
    QCOMPARE(vista.zoomFactor(), 0.8);
    vista.setZoomFactor(0.5);
    QCOMPARE(vista.zoomFactor(), 0.01);
    vista.fitToWidth();
    QVERIFY(vista.isFitting() && Entrada(&vista, "Ajustar ancho")->isChecked());
    // With all pages in view, fitting and page steps are switched off. Going back to a single page
    // must restore the fitting that was active before.
    vista.setViewMode(VCPVControlPrintPreview::AllPagesView);
    QVERIFY(!vista.isFitting() && !Entrada(&vista, "Ajustar ancho")->isEnabled() && !Entrada(&vista, "Página siguiente")->isEnabled());
    vista.setViewMode(VCPVControlPrintPreview::SinglePageView);
    QVERIFY(vista.isFitting() && Entrada(&vista, "Página siguiente")->isEnabled());
    pZoom->setFocus();
    pZoom->selectAll();
    QTest::keyClicks(pZoom, "33");                           // the window closes with unfinished input
}

// The preview of an empty list is one page, without a message box. So is the preview of a
// list whose records have all been deleted.
void tst_VCPVControlPrintPreview::listaVacia()
{
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "prueba");
    // Must exist before the preview is built, so that it also counts messages from Init.
    const QSignalSpy mensajes(GetGestorMensajes(), &VCGestorMensajes::sigOutput3);
    ListaEnMemoria lista;
    Llena(lista);
    VCPVControlPrintPreview vista(nullptr);
    QVERIFY(vista.Init(lista.Lista()));
    QVERIFY(vista.pageCount() > 1);
    vista.SetTabladir(new VCTabladir);
    QCOMPARE(vista.pageCount(), 1);
    auto *pBorradas = new VCTabladir;
    // The list has 60 records, so number 1000 matches none of them. The entry still counts in
    // listSize, yet the preview is a single page as for an empty list.
    pBorradas->Add(1000);
    vista.SetTabladir(pBorradas);
    QCOMPARE(vista.pageCount(), 1);
    QCOMPARE(vista.listSize(), 1);
    QCOMPARE(mensajes.size(), 0);
}

void tst_VCPVControlPrintPreview::enDialogo()
{
    ListaEnMemoria lista;
    Llena(lista);
    VCPrintPreviewDlg dialogo;
    QVERIFY(dialogo.Init(lista.Lista()));
    // exec() returns after the dialog closes, so the click on the entry has to be queued before
    // it.
    QTimer::singleShot(0, &dialogo, [&] { Entrada(&dialogo, "Cerrar")->trigger(); });
    QCOMPARE(dialogo.exec(), int(QDialog::Rejected));
}

// Printing is aborted, as if the server had failed while the pages are drawn.
void tst_VCPVControlPrintPreview::unaImpresionAbandonada()
{
    VCPrintOutputPrinter salida(QPrinter::ScreenResolution);
    QPrintPreviewWidget vista(salida.GetPrinter());
    connect(&vista, &QPrintPreviewWidget::paintRequested, this, [&] {
        QString szError;
        // The function draws something and then returns false to abandon the job. Imprime must
        // pass the failure on.
        QVERIFY(!salida.Imprime([](QPainter &painter) { painter.drawText(9, 9, "1"); return false; }, szError));
    });
    vista.updatePreview();
    // The second round shows that the printer can start a new job after an abandoned one. The page
    // that was begun still counts as one.
    vista.updatePreview();
    QCOMPARE(vista.pageCount(), 1);
}

QTEST_MAIN(tst_VCPVControlPrintPreview)
#include "tst_vcpvcontrolprintpreview.moc"
