/*
 * Drives the report designer's main window from Qt Test and checks what ends up in documents,
 * files, settings and a database row. A test builds its own window, opens or creates a report,
 * triggers actions as the menus would, and then compares the saved text or the state of the
 * window. Message boxes and file dialogs get their answer set up before the action that opens
 * them, because these dialogs would otherwise wait for a user. The helpers at the top read files,
 * menus and band titles in forms that can be compared directly. Settings are shared between
 * windows, so several tests write them with one window and read them with another.
 */
#include "credenciales.h"
#include "datosprueba.h"
#include "designer/verdformgeometry.h"
#include "disenadorprueba.h"
#include "libZeltGui/report/informecorrido.h"
#include "report/definition/veradizogroup.h"
#include "report/files/veradizosource.h"
#include <QDialog>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenu>
#include <QRegularExpression>
#include <QSignalSpy>
#include <QSplitter>
#include <QSqlDatabase>
#include <QSqlQuery>

namespace {

// Gives the whole file as text. A file that can't be opened gives an empty string, not an error.
QString Leido(QString const &szSenda)
{
    QFile fichero(szSenda);
    fichero.open(QIODevice::ReadOnly);
    return QString::fromUtf8(fichero.readAll());
}

// Removes the zValues. The designer numbers the items of a section anew, in the same order.
QString SinZ(QString szXml)
{
    return szXml.remove(QRegularExpression(" zValue=\"[^\"]*\""));
}

// Lists the band titles from top to bottom. The map sorts them by their y position, so the result
// shows the order on screen and not the order in designSections(). Pending events run first so
// that the positions are up to date. Two bands at the same y would share one key, and only the
// later one would be listed.
QStringList Titulos(VERDDocument const *pDocumento)
{
    QCoreApplication::processEvents();
    QMap<int, QString> porAltura;
    for (VERDDesignSection *pBanda : pDocumento->designSections())
        porAltura.insert(pBanda->y(), pBanda->title()->text());
    return porAltura.values();
}

// Gives the texts of the visible entries, with "|" for a separator. Hidden actions are left out,
// so an empty list means that the user sees no entry.
QStringList Entradas(QWidget const *pMenu)
{
    QStringList textos;
    for (QAction *pAccion : pMenu->actions()) {
        if (pAccion->isVisible())
            textos.append(pAccion->isSeparator() ? "|" : pAccion->text());
    }
    return textos;
}

}

// Drags the resizer bar of a band by nPixeles, downwards if positive. The move event is built by
// hand so that it reports the left button as held down during the move.
static void ArrastraPie(VERDDesignSection const *pBanda, int nPixeles)
{
    auto *pBarra = pBanda->findChild<VERDResizerBar *>();
    QTest::mousePress(pBarra, Qt::LeftButton, {}, {50, 5});
    QMouseEvent mueve(QEvent::MouseMove, QPoint(50, 5 + nPixeles), Qt::NoButton, Qt::LeftButton, {});
    QApplication::sendEvent(pBarra, &mueve);
    QTest::mouseRelease(pBarra, Qt::LeftButton, {}, {50, 5});
}

// Qt Test runs the private slots as tests. The slot ending in _data is not a test itself: it
// supplies the rows for the slot with the same name before the suffix.
class tst_DisenadorVentana : public QObject
{
    Q_OBJECT

private slots:
    void abrirYGuardarNoCambiaNada_data()
    {
        QTest::addColumn<QString>("xml");
        const QString szCompleto = Leido(DatosPrueba("libZeltGui/report/completo.xml"));
        const QString szPie = Leido(DatosPrueba("libZeltGui/report/codigosytablas.xml"));
        // The dot has to match line breaks too, as the report footer spans many lines.
        const QRegularExpression pie("    <reportfooter.*</reportfooter>\n", QRegularExpression::DotMatchesEverythingOption);
        QTest::newRow("every attribute") << szCompleto;
        // The second row is the first report with its footer exchanged for the one with barcodes
        // and tables, and with parameters and a custom data source put in. The inserted lines must
        // have the exact indentation and attribute order that the designer writes, since the texts
        // are compared line by line.
        QTest::newRow("parameters, a custom source, barcodes and tables")
            << QString(szCompleto).replace(pie, szPie).replace("    <datasources>\n", R"(    <parameters>
        <par id="tope" type="double">1.50</par>
    </parameters>
    <datasources>
        <datasource id="d" allowEmpty="true" enabled="true" type="custom" openRole="begin" source="static">x</datasource>
)");
    }
    void abrirYGuardarNoCambiaNada()
    {
        QFETCH(QString, xml);
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(xml);
        // A parameter added by the program must neither mark the report as modified nor turn up in
        // the saved file. The same holds for the zoom that follows.
        pDocumento->reportDef()->addParameter("deUnaPrueba", 1);
        ventana.Manda(Orden::ZoomIn);
        for (VERadizoSection *pSeccion : pDocumento->reportDef()->sections()) {
            for (VERadizoItem *pElemento : pSeccion->itemsBottomToTop()) {
                pElemento->setSelected(true);
                // Handles the events while the item is still selected, so that whatever reacts to
                // a selection gets its chance to change the item.
                QCoreApplication::processEvents();
                pElemento->setSelected(false);
            }
        }
        QVERIFY(!pDocumento->isModified());
        QVERIFY(ventana.save(pDocumento, ventana.Senda("copia.xml")));
        // Comparing lists of lines makes a failure name the first line that differs instead of
        // printing two whole reports.
        QCOMPARE(SinZ(Leido(ventana.Senda("copia.xml"))).split('\n'), SinZ(xml).split('\n'));
    }

    void unFicheroMaloNoDejaNada()
    {
        Disenador ventana;
        Avisos avisos;
        // The text breaks off inside a tag, after a complete label. The part that could be read
        // must not stay behind as a document, nor may the file get into the recent reports.
        QVERIFY(!ventana.Abre("<VERadizo version='2.20.1'><pageheader height='5'><label id='a'>x</label></pageheader><det"));
        QVERIFY(avisos.Textos().startsWith("Parse error"));
        QVERIFY(ventana.findChildren<VERDDocument *>().isEmpty());
        QVERIFY(Entradas(ventana.menu(VERDBaseWindow::Menu::Recent)).isEmpty());
    }

    void guardarQueFallaLoDiceYConservaElFichero()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon("<label id='a'>antes</label>");
        const QString szNombre = pDocumento->fileName();
        const QString szAntes = Leido(szNombre);
        // Nothing in the report is changed; the flag alone makes it count as modified, so that
        // there is something to save.
        pDocumento->setDocumentModified();
        {
            // This block limits the life of avisos and lleno, so both are gone before the save
            // below, which has to succeed.
            Avisos avisos;
            const auto lleno = DiscoLleno(100);
            ventana.Manda(Orden::Save);
            QVERIFY(avisos.Textos().startsWith("Cannot write file"));
            QVERIFY(!ventana.save(pDocumento, ventana.Senda("no/hay.vrz")));
        }
        QCOMPARE(Leido(szNombre), szAntes);
        QCOMPARE(pDocumento->fileName(), szNombre);
        QVERIFY(pDocumento->isModified());
        ventana.Manda(Orden::Save);
        QVERIFY(!ventana.action(Orden::Save)->isEnabled());
        // The opened text was not written by the designer, so a successful save gives a different
        // text even for an unchanged report. This proves that the file was really written.
        QVERIFY(Leido(szNombre) != szAntes);
    }

    // Closes twice. With Cancel the window stays open, does not emit aboutToClose and writes no
    // settings. With Save it asks for a file name, writes the report and then does both.
    void alCerrarUnInformeSinNombreSePideUno()
    {
        Disenador ventana;
        const QSignalSpy cerrada(&ventana, &VERDMainWindow::aboutToClose);
        ventana.Manda(Orden::New);
        ventana.activeDocument()->setDocumentModified();
        QString szPregunta;
        AlAvisar(szPregunta, QMessageBox::Cancel);
        QVERIFY(!ventana.close());
        QVERIFY(szPregunta.contains(".vrz' has been modified."));
        QVERIFY(cerrada.isEmpty() && !VCSettings().contains("state"));

        AlAbrirDialogo([&](QWidget *pAviso) {
            // The file has to be chosen before the click on Save, because that click leads to the
            // file dialog. The name is given without an ending, and the report is saved as
            // nuevo.vrz.
            EligeFichero(ventana.Senda("nuevo"));
            static_cast<QMessageBox *>(pAviso)->button(QMessageBox::Save)->click();
        });
        QVERIFY(ventana.close());
        QVERIFY(Leido(ventana.Senda("nuevo.vrz")).contains("<pageheader"));
        QVERIFY(cerrada.size() == 1 && VCSettings().contains("state"));
    }

    void cancelarAlCerrarNoPreguntaPorElSiguiente()
    {
        Disenador ventana;
        for (int n = 0; n < 2; n++) {
            ventana.Manda(Orden::New);
            ventana.activeDocument()->setDocumentModified();
        }
        const Avisos avisos(QMessageBox::Cancel);
        QVERIFY(!ventana.close());
        ventana.Manda(Orden::CloseAll);
        // Two modified reports and two attempts to close give two questions, one for each attempt.
        // If Cancel did not end the attempt, the second report would be asked about as well and
        // the count would be 4.
        QCOMPARE(avisos.Textos().count("has been modified"), 2);
        QCOMPARE(ventana.openedDocuments().size(), 2);
    }

    void unInformeNoSeGuardaSobreOtroAbierto()
    {
        Disenador ventana;
        const QString szOtro = ventana.AbreCon("<label id='a'>otro</label>")->fileName();
        const QString szAntes = Leido(szOtro);
        ventana.Manda(Orden::New);
        // Even the answer Yes must not lead to overwriting a file that is open in another document
        // of this window.
        const Avisos avisos(QMessageBox::Yes);
        EligeFichero(szOtro);
        QVERIFY(!ventana.saveAs());
        QVERIFY(avisos.Textos().contains(szOtro + " is open."));
        QCOMPARE(Leido(szOtro), szAntes);
        QVERIFY(ventana.activeDocument()->isUntitled());
    }

    void laTerminacionAnadidaNoPisaOtroFichero()
    {
        Disenador ventana;
        // Holds the contents of the file, not its name, for the comparison at the end.
        const QString szOtro = Leido(ventana.AbreCon("")->fileName());
        ventana.Manda(Orden::New);
        Avisos avisos(QMessageBox::No);
        // The chosen name "informe" doesn't exist, but "informe.vrz" does. The designer must ask
        // again after adding the ending, and the answer No leaves the existing file alone.
        EligeFichero(ventana.Senda("informe"));
        QVERIFY(!ventana.saveAs());
        QVERIFY(avisos.Textos().startsWith("informe.vrz already exists"));
        QCOMPARE(Leido(ventana.Senda("informe.vrz")), szOtro);
    }

    void recientesYVentanas()
    {
        Disenador ventana;
        QVERIFY(!ventana.action(Orden::Label)->isEnabled() && !ventana.action(Orden::Paste)->isEnabled());
        for (int n = 1; n <= 6; n++)
            ventana.Abre("<VERadizo version='2.20.1'/>", QString("%1.xml").arg(n));
        QVERIFY(ventana.action(Orden::Label)->isEnabled() && ventana.action(Orden::Paste)->isEnabled());
        const QMenu *pRecientes = ventana.menu(VERDBaseWindow::Menu::Recent);
        // The list keeps the last five of the six reports, newest first: 6, 5, 4, 3, 2. Index 2 is
        // therefore 4.xml.
        QCOMPARE(Entradas(pRecientes).size(), 5);
        pRecientes->actions().at(2)->trigger();
        // Choosing a report that is already open activates its document instead of opening it
        // again. It doesn't move up in the list either: 6.xml is still the first entry.
        QCOMPARE(ventana.openedDocuments().size(), 6);
        QVERIFY(ventana.activeDocument()->fileName().endsWith("/4.xml"));
        QCOMPARE(Entradas(pRecientes).first(), "&1 " + ventana.Senda("6.xml"));

        QMenu *pVentanas = ventana.menu(VERDBaseWindow::Menu::Window);
        // The menu is never shown here, so the signal that brings its entries up to date is
        // emitted by hand.
        emit pVentanas->aboutToShow();
        // The reports start at index 9 in the order in which they were opened. Index 9 + 3 is the
        // fourth one, 4.xml, which is the active one.
        QVERIFY(pVentanas->actions().at(9 + 3)->isChecked());
        pVentanas->actions().at(9)->trigger();
        QVERIFY(ventana.activeDocument()->fileName().endsWith("/1.xml"));
        ventana.Manda(Orden::CloseAll);
        QVERIFY(!ventana.activeDocument() && !ventana.action(Orden::SaveAs)->isEnabled());
        pVentanas->actions().at(9)->trigger();          // the report of this entry is closed
    }

    void losInformesNuevosQuedanALaVista()
    {
        Disenador ventana;
        for (int n = 0; n < 4; n++) {
            ventana.Manda(Orden::New);
            QVERIFY(ventana.mdiArea()->viewport()->rect().contains(ventana.activeDocument()->subWindow()->geometry()));
        }
    }

    // Two windows have the same file open. After one has saved it, the other must notice that the
    // file is newer than what it has loaded, and ask before it writes.
    void loQueOtroHaGuardadoNoSePierde()
    {
        Disenador una, otra;
        const QString szNombre = una.AbreCon("<label id='a' width='9' height='5'>uno</label>")->fileName();
        otra.load(szNombre);
        otra.Elemento("a")->setText("dos");
        otra.activeDocument()->setDocumentModified();
        otra.Manda(Orden::Save);
        const auto contenido = [&szNombre] {
            QFile fichero(szNombre);
            return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
        };
        const QByteArray guardado = contenido();
        QVERIFY(guardado.contains(">dos<"));

        una.activeDocument()->setDocumentModified();
        const Avisos avisos(QMessageBox::No);
        una.Manda(Orden::Save);
        QVERIFY(avisos.Textos().contains("changed elsewhere") && una.activeDocument()->isModified());
        QCOMPARE(contenido(), guardado);
        // Without the modified flag, loading the file again takes over the contents on disk,
        // although the report is already open in this window.
        una.activeDocument()->setModified(false);
        una.load(szNombre);
        QCOMPARE(una.Elemento("a")->text(), "dos");
    }

    void unaVentanaOcultaTieneDocumentoActivo()
    {
        Disenador otra;
        const QString szNombre = otra.AbreCon("")->fileName();
        // The second window reads these settings when it is created, so they must be written
        // before that.
        otra.writeSettings();
        VERDMainWindow ventana;
        QVERIFY(!ventana.isVisible());
        ventana.load(szNombre);
        // The active document has to be known before the window is shown, not only once a
        // subwindow gets the focus.
        QVERIFY(ventana.activeDocument());
        ventana.resize(800, 700);                       // smaller than the report, as a dialog is before it is maximized
        ventana.show();
        QCOMPARE(ventana.activeDocument()->subWindow()->pos(), QPoint(0, 0));
    }

    void informeDeUnaBaseDeDatos()
    {
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "informes");
        // The database exists in memory only as long as this connection is open. The designer
        // finds it by the connection name "informes", given below as the connection ID.
        base.setDatabaseName(":memory:");
        QVERIFY(base.open());
        base.exec("create table t (k, x)");
        base.exec("insert into t values ('a', '<VERadizo version=\"2.20.1\" name=\"uno\"/>')");
        // Reads the report back from the table with its own query, so that the check doesn't
        // depend on what the designer holds in memory.
        const auto fila = [&] {
            QSqlQuery consulta("select x from t", base);
            return consulta.next() ? consulta.value(0).toString() : QString();
        };
        VERadizoSource origen;
        origen.setSourceType(VERadizoSource::Database);
        origen.setConnectionID("informes");
        origen.setFileName("DB:a");
        std::tie(origen.table, origen.reportColumn, origen.keyColumn, origen.keyValue) = std::make_tuple("t", "x", "k", "a");

        Disenador ventana;
        ventana.loadFromDatabase(&origen);
        // Loading the same source a second time must not open a second document.
        ventana.loadFromDatabase(&origen);
        QCOMPARE(ventana.openedDocuments().size(), 1);
        VERadizoPageOption *pOpciones = ventana.activeDocument()->reportDef()->option();
        pOpciones->setReportName("dos");
        QVERIFY(ventana.save() && fila().contains("name=\"dos\""));
        pOpciones->setReportName("tres");
        // Saving to a named file leaves the row in the database alone: the row still has "dos"
        // while the file gets "tres".
        QVERIFY(ventana.save(ventana.activeDocument(), ventana.Senda("f.vrz")));
        QVERIFY(fila().contains("name=\"dos\"") && Leido(ventana.Senda("f.vrz")).contains("name=\"tres\""));
    }

    void lasFuentesPrestadasSobrevivenAlDocumento()
    {
        Disenador ventana;
        // A QPointer becomes null when its object is deleted, so it can tell afterwards whether
        // the data source has outlived the document. The source has no parent, and the test
        // deletes it at the end.
        const QPointer<VERadizoDataSource> pFuente = VERadizoDataSource::create(VERadizoDataSource::StringList, nullptr);
        pFuente->setID("prestada");
        ventana.addDataSource(pFuente);
        ventana.Manda(Orden::New);
        QCOMPARE(ventana.activeDocument()->reportDef()->dataSource("prestada"), pFuente.data());
        ventana.deleteDocument(ventana.activeDocument());
        QVERIFY(pFuente && ventana.mdiArea()->subWindowList().isEmpty());
        delete pFuente;
    }

    void lasBandasSiguenElOrdenDelInforme()
    {
        Disenador ventana;
        ventana.Manda(Orden::New);
        VERDDocument *pDocumento = ventana.activeDocument();
        VERadizoDef *pDef = pDocumento->reportDef();
        ventana.Manda(Orden::ZoomIn);
        // The sections are added in an order other than that of the printed page: the report
        // footer before the groups, and each group footer before its header. The expected titles
        // come out right only if the bands follow the report definition.
        pDef->addReportFooter();
        for (char const *szId : {"a", "b"}) {
            VERadizoGroup *pGrupo = pDef->addGroup(ventana.Detalle());
            pGrupo->setId(szId);
            pDef->addGroupFooter(pGrupo);
            pDef->addGroupHeader(pGrupo);
        }
        pDef->addDetail();
        pDocumento->updateSectionsByReportDef();
        // Group a is added first and encloses b, so the headers run a, b and the footers run b, a.
        QCOMPARE(Titulos(pDocumento).join(", "),
                 "Page header, Group header [Detail1.a], Group header [Detail1.b], Detail [Detail1], Group footer [Detail1.b], "
                 "Group footer [Detail1.a], Detail [Detail2], Report footer, Page footer");
        QCOMPARE(pDocumento->designSections().last()->designArea()->zoomLevel(), 1);
        // Removing the detail takes its groups with it, along with their headers and footers.
        pDef->removeDetail(ventana.Detalle());
        pDocumento->updateSectionsByReportDef();
        QCOMPARE(Titulos(pDocumento).join(", "), "Page header, Detail [Detail2], Report footer, Page footer");
    }

    void arrastrarElPieDeUnaBandaCambiaSuAltura()
    {
        Disenador ventana;
        ventana.Manda(Orden::New);
        VERDDesignSection *pBanda = ventana.activeDocument()->designSection(ventana.Detalle());
        QCOMPARE(pBanda->height(), 75);
        ventana.activeDocument()->zoom(VERDDocument::ZoomFull);
        QVERIFY(!ventana.activeDocument()->isModified());
        ArrastraPie(pBanda, 20);
        // A band of 75 pixels has 28 pixels that don't belong to its area, which leaves 47. At
        // this zoom 20 pixels of dragging count as 20 / 4 = 5. That makes 52 * 25.4 / 120 =
        // 11.0067, compared as 1101 hundredths.
        QCOMPARE(qRound(ventana.Detalle()->height * 100), qRound((47 + 20 / 4) * 25.4 / 120 * 100));
        QVERIFY(ventana.action(Orden::Save)->isEnabled());
        // Dragging far beyond the upper edge stops at height 0, where the band keeps just its 28
        // pixels.
        ArrastraPie(pBanda, -500);
        QCOMPARE(pBanda->height(), 28);
        QCOMPARE(ventana.Detalle()->height, 0.0);
    }

    // The lower edge of a band can't be moved above the end of a label. The label would
    // still be printed, but it couldn't be seen here.
    void elPieDeUnaBandaNoPasaDeSusElementos()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon("<label id='l' posY='20' width='30' height='10'>A</label>"
                                                   "<rectangle posY='20' width='30' height='200'/>");
        ventana.Elemento("l")->setSelected(true);
        pDocumento->zoom(VERDDocument::ZoomIn);
        QVERIFY(ventana.Elemento("l")->isSelected());
        // The label ends at 20 + 10 = 30 and stops the edge there. The rectangle reaches down to
        // 220 but does not hold the edge, so the height is 30 and not 220.
        ArrastraPie(pDocumento->designSection(ventana.Detalle()), -500);
        QCOMPARE(qRound(ventana.Detalle()->height), 30);
    }

    void elMenuDeIdiomasEsElDelInformeActivo()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon("");
        pDocumento->reportDef()->option()->setLanguages("en,es");
        pDocumento->updatePageSettings();
        // The new report becomes the active one and has a single language, so the menu shrinks to
        // one entry. Going on to the next document brings back the menu of the first report, and
        // the choice must reach that report.
        ventana.Manda(Orden::New);
        QCOMPARE(ventana.languageMenu()->actions().size(), 1);
        ventana.Manda(Orden::Next);
        ventana.languageMenu()->actions().last()->trigger();
        QCOMPARE(pDocumento->currentLanguage(), "es");
    }

    void herramientasPropias()
    {
        Disenador ventana;
        ventana.Manda(Orden::New);
        const QSignalSpy cambios(&ventana, &VERDMainWindow::currentToolChanged);
        QAction propia("Propia");
        ventana.addCustomToolAction(5, &propia, nullptr, ventana.menuTools(), "f");
        ventana.Manda(Orden::Graph);
        // The custom tool replaces the built-in one: Graph is no longer checked, and the two steps
        // together emit currentToolChanged once.
        propia.trigger();
        QVERIFY(!ventana.action(Orden::Graph)->isChecked() && cambios.size() == 1 && ventana.currentItemTypeID() == 5);
        QCOMPARE(ventana.userFunctionIdByCustomToolId(5), "f");
        ventana.activateCustomAction(1000);
        // The type stays at 1000 after this call, so the second number doesn't replace the first.
        ventana.activateCustomAction(2000);
        QVERIFY(ventana.currentTool() == VERadizoItem::Field && ventana.currentItemTypeID() == 1000);
        ventana.activate_Arrow();
        QVERIFY(ventana.action(Orden::Selection)->isChecked() && !propia.isChecked());
    }

    void losAjustesVuelven()
    {
        Disenador ventana;
        QVERIFY(ventana.isSnapGrid() && ventana.action(Orden::SnapToGrid)->isChecked());
        ventana.Manda(Orden::New);
        VERDPreferences preferencias = ventana.preferences();
        // A grid step of 0 is not taken over: the detail ends up with 1.
        preferencias.gridX = 0;
        preferencias.gridvisible = true;
        preferencias.customSettings = "a=1\nb=2=3";
        ventana.setPreferences(preferencias);
        QVERIFY(ventana.Detalle()->showGrid && ventana.Detalle()->gridX == 1);
        ventana.addParameter("fuera", 1);
        // This first write puts "fuera" into the settings, so that the second one has something to
        // remove. "repuesto" is also listed as removed but is added again afterwards, and must
        // survive.
        ventana.writeSettings();
        ventana.dummyReportDef()->removeParameter("fuera");
        ventana.removedReportParameters() << "fuera" << "repuesto";
        ventana.addParameter("repuesto", 2);
        ventana.setDefaultDBTable("tabla");
        ventana.writeSettings();

        const VERDMainWindow otra;
        QVERIFY(otra.action(Orden::ShowGrid)->isChecked());
        // The value of "b=2=3" ends at the second equals sign, so it is "2".
        QCOMPARE(otra.customSetting("b"), "2");
        QCOMPARE(otra.parameterIDList(), QStringList {"repuesto"});
        QCOMPARE(otra.defaultDBTable(), "tabla");
    }

    void lasContrasenasNoVanALosAjustes()
    {
        // Gives the stored value of each key that contains "pwd", to show which passwords are
        // still in the settings.
        const auto guardadas = [] {
            const VCSettings ajustes;
            QStringList valores;
            for (QString const &szClave : ajustes.allKeys().filter("pwd"))
                valores << ajustes.value(szClave).toString();
            return valores;
        };
        // Connections as they look with the passwords kept in the settings. They must be stored
        // before the window is created, because it reads them then.
        const QVariantMap antiguos {{"bpa", true}, {"connections/size", 2}, {"connections/1/name", "a"}, {"connections/1/pwd", "dW5v"},
                                    {"connections/2/name", "b"}, {"connections/2/pwd", "ZG9z"}};
        for (auto it = antiguos.begin(); it != antiguos.end(); ++it)
            VCSettings().setValue(it.key(), it.value());
        Disenador ventana;
        QCOMPARE(Entradas(ventana.menu(VERDBaseWindow::Menu::Connections)).join(' '), "a b");
        QCOMPARE(ventana.sqlConnections()["a"].pwd, "uno");
        ventana.sqlConnections()["a"].pwd = "nueva";
        ventana.writeSettings();
        // Writing a probe tells whether credentials can be stored on this system. If so, no
        // password may remain in the settings. If not, the unchanged one of b stays as it was, but
        // the new one of a must not be written there.
        QCOMPARE(guardadas(), GuardaCredencial("sonda", "") ? QStringList() : QStringList {"ZG9z"});
        ventana.readSettings();
        // Reading the settings again must give both passwords, wherever they are kept.
        QCOMPARE(ventana.sqlConnections()["a"].pwd + ventana.sqlConnections()["b"].pwd, "nuevados");

        // Dropping the connections must also delete their passwords, both from the settings and
        // from the credential store.
        ventana.sqlConnections().clear();
        ventana.writeSettings();
        QVERIFY(guardadas().isEmpty() && LeeCredencial("ExtReport/connections/a").isEmpty());
    }

    void unDialogoRecuerdaSuTamanoYSuDivision()
    {
        const auto abre = [](bool bCambia) {
            QDialog dialogo;
            dialogo.setObjectName("Uno");
            dialogo.resize(300, 200);
            // Declared after the dialog, so it is destroyed first. Otherwise the dialog, as its
            // parent, would try to delete an object on the stack.
            QSplitter division(&dialogo);
            division.addWidget(new QWidget);
            division.addWidget(new QWidget);
            // With the handle added to the width, the two panes share exactly 550 pixels. The
            // sizes 250 and 300 set below then fit without being scaled.
            division.resize(550 + division.handleWidth(), 100);
            VERDFormGeometry::keep(&dialogo, &division);
            dialogo.show();
            // Taken after show() and before any change, so it holds what was restored from the
            // previous call and not what this call sets.
            const QList<int> visto {dialogo.width(), division.sizes().first()};
            if (bCambia) {
                dialogo.resize(400, 200);
                division.setSizes({250, 300});
            }
            // The size and division must be kept even if the dialog is cancelled.
            dialogo.reject();
            return visto;
        };
        QCOMPARE(abre(true), QList<int>({300, 150}));
        QCOMPARE(abre(false), QList<int>({400, 250}));
        QVERIFY(VCSettings().contains("geometry/splitter/Uno"));
    }
};

// The moc output is included below because the class with Q_OBJECT is declared in a source file
// and not in a header.
QTEST_MAIN(tst_DisenadorVentana)
#include "tst_disenadorventana.moc"
