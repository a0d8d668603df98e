// The designer's toolbars of properties, and what only its complete window has: trial runs, test data, sample renderers.
#include "designer/data/verddatasourcetree.h"
#include "designer/data/verdparametereditor.h"
#include "designer/items/graph/verdgraphitemtestdialog.h"
#include "designer/items/graph/verdtestgraphrenderer.h"
#include "designer/pickers/verdfillpatterncombo.h"
#include "designer/runs/verdtestdatawindow.h"
#include "designer/toolbars/verdtextpropertymanager.h"
#include "disenadorprueba.h"
#include "libZeltGui/report/informecorrido.h"
#include "report/items/veradizographitem.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizoshapeitem.h"
#include "report/items/veradizotextitem.h"
#include "report/preview/veradizopreviewwindow.h"
#include <QFileDialog>
#include <QInputDialog>
#include <QMdiSubWindow>
#include <QPushButton>
#include <QStatusBar>
#include <QToolBar>

// Drives the report designer as a user would, with clicks, keys, menu commands and dialogs, and
// checks the outcome in item data, exported files and windows. Each test works in its own
// temporary directory with its own objects, so the files it writes there under relative names are
// the ones the designer reads. Where a command opens a dialog, the handler is armed before the
// command is sent, since the dialog opens while the command is running. Strings filled by such
// handlers are captured by reference and must outlive the dialog.
static const QString szSobreLista = "<VERadizo version='2.20.1'><datasources><datasource id='d' type='model' modelID='filas'/></datasources>"
                                    "<details><detail datasource='d' height='8'><items><field width='30' height='6'>1</field>"
                                    "<field ftype='par' posX='40' width='30' height='6'>quien</field></items></detail></details></VERadizo>";

// The file is closed, and so flushed, when fichero goes out of scope, which makes it readable as
// soon as this returns. A failed QVERIFY here marks the test as failed but leaves only this
// helper; the calling test goes on.
static void Graba(QString const &szSenda, QByteArray const &baTexto)
{
    QFile fichero(szSenda);
    QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(baTexto) == baTexto.size());
}

static QByteArray DatosDePrueba(QByteArray const &baConjuntos)
{
    return "<VERadizoTestData version='1.0'>" + baConjuntos + "</VERadizoTestData>";
}

static void Foto(QWidget *pVentana, QString const &szNombre) { Retrata(pVentana, "disenador_" + szNombre); }

// Accepts the next file dialog with the name szSenda, or if that is empty, with the proposed name. Calls luego just before.
static void AlPedirFichero(QString &szSenda, std::function<void()> const &luego = {})
{
    // szSenda is captured by reference, so the caller's string must still exist when the dialog
    // opens, while luego is copied.
    AlAbrirDialogo([&szSenda, luego](QWidget *pDialogo) {
        auto *pFicheros = qobject_cast<QFileDialog *>(pDialogo);
        QVERIFY(pFicheros);
        // The proposed name is written back, so the caller learns which file to look for.
        if (szSenda.isEmpty())
            szSenda = pFicheros->selectedFiles().first();
        // "fileNameEdit" is the object name inside Qt's own file dialog; a native system dialog
        // has no such child.
        pDialogo->findChild<QLineEdit *>("fileNameEdit")->setText(szSenda);
        // Anything that must be ready for a following dialog has to be armed here, because
        // accepting lets the command run on.
        if (luego)
            luego();
        // QFileDialog::accept() is protected. Through QDialog it is public and, being virtual,
        // still runs the file dialog's version.
        static_cast<QDialog *>(pDialogo)->accept();
    });
}

class tst_DisenadorEnsayos : public QObject
{
    Q_OBJECT
    std::unique_ptr<QTemporaryDir> m_pCarpeta;

private slots:
    // Qt Test calls this before each test function. Replacing the pointer deletes the previous
    // directory, so no test data file of an earlier test is picked up by the next one.
    void init()
    {
        m_pCarpeta = std::make_unique<QTemporaryDir>();
        QDir::setCurrent(m_pCarpeta->path());
    }

    // Shows both directions: selecting an item loads its values into the toolbars without changing
    // the document, and a toolbar change reaches just the selected items that have that property.
    void lasBarrasCambianSoloLoSuyo()
    {
        Disenador v;
        // Alignment 136 is 128 + 8, Qt::AlignVCenter with Qt::AlignJustify. Alignment 4 is
        // Qt::AlignHCenter with no vertical flag.
        VERDDocument *pDocumento = v.AbreCon("<label id='l' width='30' height='6' alignment='136' fontSize='13'>x</label>"
                                             "<text id='t' posY='20' width='30' height='6' fontSize='21'>y</text>"
                                             "<label id='s' posY='60' width='30' height='6' alignment='4'>without a vertical one</label>"
                                             "<rectangle id='r' posY='40' width='30' height='9' lineWidth='0.7' lineColor='#ff0000'/>");
        // These point at the items' live data, so later comparisons see each edit without fetching
        // the data again.
        VERadizoLabelData const *pEtiqueta = static_cast<VERadizoLabelItem *>(v.Elemento("l"))->labelData();
        VERadizoTextData const *pTexto = static_cast<VERadizoTextItem *>(v.Elemento("t"))->textData();
        VERadizoShapeData const *pForma = static_cast<VERadizoShapeItem *>(v.Elemento("r"))->shapeData();
        auto *pGrosor = v.toolBar(VERDMainWindow::ToolBar::ShapeProps)->findChild<QDoubleSpinBox *>();
        const auto clic = [&](char const *pszId, Qt::KeyboardModifiers teclas) {
            Raton(v.Detalle()).Clic(v.Elemento(pszId)->sceneBoundingRect().center(), teclas);
        };
        // With nothing selected there is no shape to edit, so the line width is disabled.
        QVERIFY(!pGrosor->isEnabled());
        clic("r", {});
        clic("l", {});
        // The label has no line width, so the box keeps the 0.7 loaded from the rectangle selected
        // before it.
        QCOMPARE(pGrosor->value(), 0.7);
        QVERIFY(Accion(&v, "Justify")->isChecked() && Accion(&v, "Middle")->isChecked());
        clic("s", {});
        // For the label with no vertical flag the toolbar shows Top.
        QVERIFY(Accion(&v, "Center")->isChecked() && Accion(&v, "Top")->isChecked());
        QVERIFY(!pDocumento->isModified());

        clic("l", {});
        // The rectangle joins the selection, so the text commands below run on a mix of items and
        // must still change the label.
        clic("r", Qt::ControlModifier);
        Accion(&v, "Top")->trigger();
        QTest::keyClick(&v, Qt::Key_B, Qt::ControlModifier);
        static_cast<VERDTextPropertyManager *>(v.propertyManager("pmtxt"))->textSize("10.5");
        QCOMPARE(pEtiqueta->alignment, Qt::AlignJustify | Qt::AlignTop);
        // pointSize() gives whole points, so the size 10.5 reads back as 11.
        QVERIFY(pEtiqueta->font.bold() && pEtiqueta->font.pointSize() == 11 && pDocumento->isModified());

        clic("t", Qt::ControlModifier);
        // A copy is needed here: pTexto->font itself would change along with the item and the
        // comparison below would prove nothing.
        const QFont fuenteDelTexto = pTexto->font;
        QTest::keyClick(pGrosor, Qt::Key_Up);
        QTest::keyClick(v.findChild<VERDFillPatternCombo *>(), Qt::Key_Down);
        // One key press is one step of the spin box, 0.05, which takes 0.7 to 0.75.
        QCOMPARE(pForma->lineWidth, 0.75);
        QCOMPARE(pForma->brush.style(), Qt::SolidPattern);
        // Changing the width and the fill must not write the other shape properties, so the line
        // stays red.
        QCOMPARE(pForma->pen.color(), QColor(Qt::red));
        QCOMPARE(pTexto->font, fuenteDelTexto);
        Foto(&v, "barras");
    }

    // The toolbar is set while nothing is selected, and a label created afterwards starts with
    // those settings.
    void unaEtiquetaNuevaTomaLaBarra()
    {
        Disenador v;
        // The document starts without items, so the first item found below is the new label.
        v.AbreCon("");
        Accion(&v, "&Italic")->trigger();
        Accion(&v, "Right")->trigger();
        v.Manda(Orden::Label);
        AlAbrirDialogo([](QWidget *pDialogo) { static_cast<QDialog *>(pDialogo)->accept(); });
        Raton(v.Detalle()).Clic({60, 60});
        VERadizoLabelData const *pEtiqueta = static_cast<VERadizoLabelItem *>(v.Detalle()->itemsBottomToTop().first())->labelData();
        // The alignment also carries a vertical flag, so only the horizontal one is tested.
        QVERIFY(pEtiqueta->font.italic() && (pEtiqueta->alignment & Qt::AlignRight));
        QCOMPARE(pEtiqueta->forecolor, QColor(Qt::black));
    }

    // A new label takes the colour last shown in the toolbar, here white from the selected label.
    // The New command must reset it, or the next report would start with white text.
    void unInformeNuevoEmpiezaEnNegro()
    {
        Disenador v;
        v.AbreCon("<label id='t' posX='0' posY='0' width='60' height='10' forecolor='#ffffff'>Blanco</label>");
        // Detalle() is asked for on every call, because after New the label has to go into the new
        // document. The new item is on top, hence last().
        const auto etiqueta = [&v] {
            v.Manda(Orden::Label);
            AlAbrirDialogo([](QWidget *pDialogo) { static_cast<QDialog *>(pDialogo)->accept(); });
            Raton(v.Detalle()).Clic({200, 30});
            return static_cast<VERadizoLabelItem *>(v.Detalle()->itemsBottomToTop().last())->labelData()->forecolor;
        };
        Raton(v.Detalle()).Clic(v.Elemento("t")->sceneBoundingRect().center());
        QCOMPARE(etiqueta(), QColor(Qt::white));
        v.Manda(Orden::New);
        QCOMPARE(etiqueta(), QColor(Qt::black));
    }

    void aPdfConDatosDePruebaYParametros()
    {
        // The tab separates columns and the empty line makes no row: two rows remain, with "uno"
        // and "dos" in column 1.
        Graba("defaulttestdata.xml", DatosDePrueba("<data id='filas' type='model' enabled='true'>a\tuno\n\nb\tdos\n</data>"));
        Disenador v;
        v.Abre(szSobreLista);
        v.addParameter("quien", "?");
        for (char const *pszNombre : {"report_result_0002.pdf", "report_result_0003.pdf"}) {
            // Declared inside the loop so that it is empty again on each pass and the proposed
            // name is taken, which counts up from 0002 to 0003.
            QString szPdf;
            // Two dialogs come in turn, first the file name and then the value of the parameter.
            // The second handler is therefore armed from within the first.
            AlPedirFichero(szPdf, [] {
                AlAbrirDialogo([](QWidget *pDialogo) {
                    static_cast<QInputDialog *>(pDialogo)->setTextValue("Ana");
                    static_cast<QDialog *>(pDialogo)->accept();
                });
            });
            v.Manda(Orden::Pdf);
            QCOMPARE(QFileInfo(szPdf).fileName(), QString(pszNombre));
            QCOMPARE(TextoDelPdf(szPdf), QString("uno Ana dos Ana"));
            // After an export the engine is gone and the wait cursor is removed.
            QVERIFY(!v.report() && !QApplication::overrideCursor());
        }
        // Closing the dialog instead of accepting it cancels the run, and no engine may stay
        // behind.
        AlAbrirDialogo([](QWidget *pDialogo) { pDialogo->close(); });
        v.Manda(Orden::Preview);
        QVERIFY(!v.report());
    }

    // Unlike an export, a preview keeps its engine: the window shares it with the designer until
    // it is closed.
    void laVistaPreviaSeQuedaElMotor()
    {
        Disenador v;
        VERDDocument *pDocumento = v.Abre(szSobreLista);
        QString szError;
        AlAvisar(szError);
        // There is no test data file yet, so the data source "filas" is not found. The run fails
        // without a window, but the engine stays and can be connected to below.
        v.Manda(Orden::Preview);
        QVERIFY2(szError.contains("filas"), qPrintable(szError));
        QVERIFY(v.report() && !v.findChild<VERadizoPreviewWindow *>());

        // During a report run nothing can be closed, and no second run starts.
        Graba("defaulttestdata.xml", DatosDePrueba("<data id='filas' type='model' enabled='true'>a\tuno</data>"));
        int nVeces = 0;
        // Starts as true so that the check also fails if the signal does not arrive.
        bool bCerrado = true;
        // The connection is to the engine left by the failed run, so a count of 1 also shows that
        // the next run uses that same engine. A nested run would raise the count to 2.
        connect(v.report(), &VERadizo::reportStarts, this, [&] {
            nVeces++;
            v.Manda(Orden::Preview);
            bCerrado = pDocumento->subWindow()->close() || v.close();
        });
        v.Manda(Orden::Preview);
        QVERIFY(nVeces == 1 && !bCerrado);
        auto *pVista = v.findChild<VERadizoPreviewWindow *>();
        QVERIFY(pVista && pVista->pageCount() == 1 && pVista->report() == v.report());
        pVista->close();
        // The engine is released through the event loop after the window closes, so the check has
        // to wait.
        QTRY_VERIFY(!v.report());
    }

    void cadaSalidaEscribeSuFichero()
    {
        Graba("defaulttestdata.xml", DatosDePrueba("<data id='filas' type='model' enabled='true'>a\tuno</data>"));
        Disenador v;
        v.Abre(szSobreLista);
        // Each entry holds the command, the file ending and a text that must occur in the output:
        // the root tag for SVG, the JPEG header's marker, or the cell value "uno".
        for (auto const &[eOrden, pszTerminacion, pszDentro] : {std::tuple {Orden::Svg, "svg", "<svg"}, {Orden::ImageFile, "jpg", "JFIF"},
                                                               {Orden::Html, "html", "uno"}, {Orden::Excel, "xls", "uno"}}) {
            QString szSenda;
            AlPedirFichero(szSenda);
            v.Manda(eOrden);
            // The wildcard also finds names with something added after the base name. If nothing
            // matches, value(0) is an empty name and opening it fails, instead of reading past the
            // list.
            QFile fichero(QDir().entryList({QFileInfo(szSenda).baseName() + "*." + pszTerminacion}).value(0));
            QVERIFY2(fichero.open(QIODevice::ReadOnly) && fichero.readAll().contains(pszDentro), pszTerminacion);
        }
    }

    void cancelarDetieneLaEjecucion()
    {
        // 2000 rows of height 8 add up to 16000, so the run is long enough to be stopped midway.
        Graba("defaulttestdata.xml",
              DatosDePrueba("<data id='filas' type='model' enabled='true'>" + QByteArray("a\tuno\n").repeated(2000) + "</data>"));
        Disenador v;
        v.Abre(szSobreLista);
        int nPaginas = 0;
        connect(v.statusBar(), &QStatusBar::messageChanged, this, [&](QString const &szMensaje) {
            // Only messages about pages are counted, and the button is clicked once, at the
            // second. Further messages still raise the count, which shows how soon the run stops.
            if (szMensaje.contains("page", Qt::CaseInsensitive) && ++nPaginas == 2)
                Boton(v.statusBar(), "Cancel")->click();
        });
        const Avisos avisos;
        v.Manda(Orden::Preview);
        QVERIFY2(nPaginas >= 2 && nPaginas < 10, qPrintable(QString::number(nPaginas)));
        // The Cancel button exists just for the duration of a run.
        QVERIFY(!QApplication::overrideCursor() && !Boton(v.statusBar(), "Cancel"));
    }

    void elDialogoEjecutaUnLote()
    {
        Disenador v;
        for (QString szTexto : {"primero", "segundo"})
            v.Abre("<VERadizo version='2.20.1'><datasources><datasource id='t' type='txt'>" + szTexto + "</datasource></datasources><details>"
                   "<detail datasource='t' height='9'><items><field width='50' height='8'>0</field></items></detail></details></VERadizo>",
                   szTexto + ".vrz");
        // The first pass runs both open reports as a batch into one PDF. The second asks for page
        // 1 without batch mode and gets the report opened last.
        for (auto const &[pszPaginas, pszTexto] : {std::pair {"", "primero | segundo"}, {"1", "segundo"}}) {
            QString szPdf;
            // The page range is copied into a named capture because C++17 lambdas cannot capture
            // structured bindings.
            AlAbrirDialogo([&, szPaginas = QString(pszPaginas)](QWidget *pDialogo) {
                pDialogo->findChild<QAbstractButton *>("rbPdf")->click();
                // A click toggles the box, so it is made only in the pass that wants a batch.
                if (szPaginas.isEmpty())
                    pDialogo->findChild<QAbstractButton *>("cbBatchMode")->click();
                pDialogo->findChild<QLineEdit *>("wPageRange")->setText(szPaginas);
                pDialogo->findChild<VERDParameterEditor *>()->addParam("quien" + szPaginas, "Ana");
                Foto(pDialogo, "ejecutar");
                AlPedirFichero(szPdf);
                Boton(pDialogo, "Run")->click();
            });
            const Avisos avisos;
            v.Manda(Orden::RunDialog);
            QCOMPARE(avisos.Textos(), QString());
            QCOMPARE(TextoDelPdf(szPdf), QString(pszTexto));
        }
        // The parameters added in the two dialogs, "quien" and "quien1", remain in the designer's
        // tree after the runs.
        QCOMPARE(v.dataSourceTree()->topLevelItem(3)->childCount(), 2);
    }

    void aTextoConPlantillaYElDialogoDeParametros()
    {
        Graba("defaulttestdata.xml", DatosDePrueba("<data id='filas' type='model' enabled='true'>a\tuno</data>"));
        // The block is written once per row of the first detail; $D{1} is column 1 of the data and
        // $P{quien} the parameter.
        Graba("p.tpl", "<!-- BEGIN {D.Detail1} -->\n$D{1} $P{quien}\n<!-- END -->\n");
        Disenador v;
        v.Abre(szSobreLista);
        v.addParameter("quien", "Ana");
        AlAbrirDialogo([](QWidget *pDialogo) {
            // Row 0, column 1 is the value of "quien". The output must show "Luis", not the "Ana"
            // it was created with.
            pDialogo->findChild<QTableWidget *>()->item(0, 1)->setText("Luis");
            Foto(pDialogo, "parametros");
            static_cast<QDialog *>(pDialogo)->accept();
        });
        v.Manda(Orden::Parameters);
        QString szSalida;
        AlAbrirDialogo([&](QWidget *pDialogo) {
            pDialogo->findChild<QLineEdit *>("wFileName")->setText("p.tpl");
            Foto(pDialogo, "plantilla");
            AlPedirFichero(szSalida);
            static_cast<QDialog *>(pDialogo)->accept();
        });
        v.Manda(Orden::TextFile);
        QCOMPARE(Contenido(szSalida).trimmed(), QByteArray("uno Luis"));
    }

    // Covers how a test data file is read into a report definition: what counts as an error, what
    // is skipped and which values win.
    void losDatosDePruebaLleganALaDefinicion()
    {
        VERadizoDef def;
        def.addParameter("fijo", "mío");
        // A file that does not exist is no error; there is simply nothing to add.
        QVERIFY(VERDTestDataWindow::generateTestData("no.xml", &def));
        Graba("mal.xml", DatosDePrueba("<data id='l' enabled='true'>a</data><data><hijo/></data>"));
        Graba("otra.xml", "<VERadizoTestData version='1.1'/>");
        // A child element inside data and the version 1.1 are both errors. The valid list before
        // the faulty element must not reach the definition either, as the empty stringLists()
        // below shows.
        QVERIFY(!VERDTestDataWindow::generateTestData("mal.xml", &def) && !VERDTestDataWindow::generateTestData("otra.xml", &def));
        // "." exists but is a directory and cannot be read as a file, which is an error, unlike a
        // missing file.
        QVERIFY(!VERDTestDataWindow::generateTestData(".", &def) && def.stringLists().isEmpty());

        // Unknown elements are skipped with all they contain, even a data element inside them. The
        // second row of "m" is longer than the first, and its third cell must survive.
        Graba("d.xml", DatosDePrueba("<data id='l' enabled='true'>a\n\nb c</data><options><x/></options><raro><data/></raro>"
                                     "<data id='m' type='model' enabled='true'>x\ty\n1\t2\t3</data>"
                                     "<data id='p' type='spar' enabled='true'>p &amp; q</data><data id='fijo' type='spar'>z</data>"));
        QVERIFY(VERDTestDataWindow::generateTestData("d.xml", &def));
        QCOMPARE(def.stringLists().value("l"), QStringList({"a", "b c"}));
        QCOMPARE(def.itemModels().value("m")->index(1, 2).data().toString(), QString("3"));
        // The text of "p" ends with a line break, which gives the "\n" between the two values.
        // "fijo" is not enabled in the file, so "mío" set at the start stays.
        QCOMPARE(def.parameter("p").toString() + def.parameter("fijo").toString(), QString("p & q\nmío"));
    }

    // Follows edits in the test data window through a cancelled New, a failed save, a real save
    // and a failed load; none of these may lose data.
    void laVentanaDeDatosNoPierdeNada()
    {
        Graba("defaulttestdata.xml", DatosDePrueba("<data id='b' type='model' enabled='true'>1\t\t3\n</data><data id='a'>x\n</data>"));
        Disenador v;
        v.Manda(Orden::TestData);
        // The QPointer turns null when the window is destroyed, which the last check relies on.
        QPointer<VERDTestDataWindow> p;
        for (QWidget *pVentana : QApplication::topLevelWidgets())
            p = p ? p.data() : qobject_cast<VERDTestDataWindow *>(pVentana);
        const auto manda = [&](char const *pszAccion) { p->findChild<QAction *>(pszAccion)->trigger(); };
        // The window begins with "a" although "b" comes first in the file.
        QCOMPARE(p->tableDataToString(), QString("x\n"));
        QTest::keyClick(p->findChild<QListView *>("listID"), Qt::Key_Down);
        // Moving to another entry is not a change, so the title gets its asterisk only after the
        // row is added.
        QCOMPARE(p->windowTitle(), QString("Test data editor [defaulttestdata.xml]"));
        manda("actAddRow");
        QCOMPARE(p->windowTitle(), QString("Test data editor [defaulttestdata.xml*]"));
        Foto(p, "datos");
        manda("actAddData");
        QTest::keyClicks(p->findChild<QLineEdit *>("id"), "c");
        p->addTableRow("<&>");
        {
            const Avisos avisos(QMessageBox::Cancel);
            manda("actNew");
            // The full disk lasts as long as this object, so the scope must end before the save
            // that has to succeed.
            const auto lleno = DiscoLleno(20);
            QVERIFY(!p->close() && !p->save("defaulttestdata.xml"));
            QVERIFY2(avisos.Textos().contains("Cannot write"), qPrintable(avisos.Textos()));
        }
        manda("actSave");
        const QByteArray baGuardado = Contenido("defaulttestdata.xml");
        // The empty middle cell of "b" is kept, and the added row of three empty cells is written
        // as two tabs. "a" gets its defaults spelled out: type list, not enabled. The characters
        // in "c" are escaped.
        QVERIFY2(baGuardado.contains("<data id=\"b\" type=\"model\" enabled=\"true\">1\t\t3\n\t\t\n</data>")
                     && baGuardado.contains("<data id=\"a\" type=\"list\" enabled=\"false\">x\n</data>")
                     && baGuardado.contains("<data id=\"c\" type=\"list\" enabled=\"true\">&lt;&amp;&gt;\n</data>"), baGuardado);

        Graba("mal.xml", DatosDePrueba("<data id='z'/><data>"));
        const Avisos avisos;
        // After a failed load the window keeps its data and its file name, so the next save writes
        // the same content to the same file.
        QVERIFY(!p->load("mal.xml") && avisos.Textos().contains("Line: 1"));
        manda("actSave");
        QCOMPARE(Contenido("defaulttestdata.xml"), baGuardado);
        QVERIFY(p->load("defaulttestdata.xml") && p->tableDataToString() == "x\n");
        p->close();
        QTRY_VERIFY(!p);
    }

    void elGraficoDeEjemploSigueASuDialogo()
    {
        // Both are declared before the designer, which is given their addresses. Locals are
        // destroyed in reverse order, so the designer goes first.
        VERDTestGraphRenderer dibujante;
        VERDTestDialogFactory fabrica;
        // The id must equal the typeId of the graph item below; it is also the number in the
        // dialog's title.
        dibujante.setId(750);
        Disenador v;
        v.addGraphItemRenderer(&dibujante);
        v.setGraphItemDialogFactory(&fabrica);
        VERDDocument *pDocumento = v.AbreCon("<graph id='g' typeId='750' width='40' height='20'/>");
        AlAbrirDialogo([](QWidget *pDialogo) {
            QCOMPARE(pDialogo->windowTitle(), QString("Dialog Type: 750"));
            pDialogo->findChild<QLineEdit *>("color1")->setText("ff0000");
            Foto(pDialogo, "grafico_de_ejemplo");
            static_cast<QDialog *>(pDialogo)->accept();
        });
        pDocumento->itemEdit(v.Elemento("g"));

        QImage imagen(60, 100, QImage::Format_RGB32);
        imagen.fill(Qt::white);
        QPainter painter(&imagen);
        // The renderer paints with the settings of the item it was given, so this has to come
        // before paintGraph().
        dibujante.setItem(static_cast<VERadizoGraphItem *>(v.Elemento("g")));
        dibujante.paintGraph(&painter, imagen.rect(), QString());
        QStringList aszColores;
        // Near the bottom, samples 10 pixels apart hit bars of different colours. At x = 35 the
        // first colour returns, and since y grows downwards, red at 22 and white at 18 put that
        // bar's top edge between them.
        for (QPoint punto : {QPoint(5, 95), {15, 95}, {25, 95}, {35, 22}, {35, 18}})
            aszColores.append(imagen.pixelColor(punto).name());
        QCOMPARE(aszColores.join(' '), QString("#ff0000 #659ec7 #8d38c9 #ff0000 #ffffff"));
    }
};

// The class is declared in this source file, so its generated moc code has to be included here for
// Q_OBJECT to link.
QTEST_MAIN(tst_DisenadorEnsayos)
#include "tst_disenadorensayos.moc"
