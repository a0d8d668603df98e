// Customizable reports with the workshop's records: from the client's menu, and with VCVERadizoImpresorInformes.
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/proceso.h"
#include "designer/verdmainwindow.h"
#include "libZeltGui/report/informecorrido.h"
#include "model/vcmapobjeto.h"
#include "processes/procesadorclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoutils.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"
#include "report/preview/veradizopreviewwindow.h"
#include "road/clienteabierto.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "tools/customreports/vcveradizoimpresorinformes.h"
#include "tools/customreports/vcveradizomodel.h"
#include "tools/reports/vcimpresorinformes.h"
#include <QPrintDialog>
#include <QPrintPreviewDialog>
#include <QPrintPreviewWidget>
#include <QProgressDialog>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QThread>
#include <numeric>

using Impresor = VCVERadizoImpresorInformes;

// It contains an apostrophe and everything that a template would evaluate: a data token, a
// parameter and a script. Printed as data, it must come out unchanged.
static const QString szNotas = "O'Brien $D{#ID} $P{a} <% 1 + 1 %>";                  // notes of the client of order 4

// Most tests build a list of known records, give the printer a small definition and compare the
// text it writes. Others go through the client's menu and answer the dialogs. They share one
// client and one server, and several change or delete records, so their order matters.
class tst_InformesPersonalizables : public QObject
{
    Q_OBJECT
private slots:
    // Client 69 is the client of order 4, so the reports about this order can show the notes.
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras() && m_cliente.OtroClienteCambia({"CLIENTES", "69", "NOTAS", szNotas}) == 0); }
    void facturaYEtiquetasDesdeElMenu();
    void tablaCruzadaDesdeElMenu();
    void ficherosDesdeElMenu();
    void impresoraLogicaSinAsignar();
    void valoresDelModelo();
    void expresiones_data();
    void expresiones();
    void ordenesYSubinformes();
    void importesDeFormulasYTotales();
    void graficos();
    void recienGuardadoPorUnColega();
    void borradoPorUnColega();
    void fallos();
    void ventanaDeVistaPrevia();
    void enSegundoPlano();
    void elDisenadorNoCambiaLasMuestras();
    void servidorPerdido();
    void muchasFacturas();                              // after servidorPerdido(), which needs records that aren't in the cache
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    void Escribe(Impresor &impresor, QStringList const &aszFilas);
    QString Texto(Impresor &impresor, QStringList const &aszFilas);
    QString ImpresoEnVistaPrevia(QString const &szEntrada, QString const &szFoto);

    ClienteAbierto m_cliente;
    QTemporaryDir m_carpeta;
};

// Returns a list of the given records of a table in the workshop's data. The addresses aren't
// checked here, so a test can pass one without a record, such as 99999.
static VCProcesadorListaClient *Lista(char const *pszTabla, QVector<unsigned int> const &anDirs)
{
    const VCIdentificadorRef tabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", pszTabla)->GetFullID();
    auto *pLista = new VCProcesadorListaClient(GetGestorSucursalesRun()->m_pRaiz, tabla);
    for (unsigned int nDir : anDirs)
        pLista->AddDir(nDir);
    return pLista;
}

// Returns a report definition with a detail for each data source "id=model id". A source with a
// process is a child of the first one instead.
static QString Definicion(QStringList const &aszFuentes, QString const &szItems = {})
{
    // For "o=t;;#ID" the id is "o" and the model id is "t;;#ID", all that follows the first equals
    // sign.
    QString szFuentes, szDetalles;
    for (QString const &szFuente : aszFuentes) {
        const QString szId = szFuente.section('=', 0, 0), szPadre = aszFuentes.first().section('=', 0, 0);
        szFuentes += QString("<datasource id='%1' type='model' modelID='%2'").arg(szId, szFuente.section('=', 1));
        // An @ marks a source with a process. It opens once for each record of the first source,
        // whose address it gets as $D{o.dwDir}, and it has no detail of its own. The first source
        // must therefore be one without a process.
        if (szFuente.contains('@')) {
            szFuentes += QString(" openRole='child' parentID='%1'>$D{%1.dwDir}</datasource>").arg(szPadre);
        } else {
            szFuentes += "/>";
            szDetalles += Pieza::Detalle(szItems, {}, "height='10' datasource='" + szId + "'");
        }
    }
    return "<VERadizo version='2.20.1' name='Prueba'><datasources>" + szFuentes + "</datasources><details>" + szDetalles + "</details></VERadizo>";
}

static QString Factura()
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, "MUESTRAS", "XML_FACTURA")->GetNombre();
}

// Calls responde with the next modal dialog of type Ventana. Ignores the progress dialog, which opens and closes before it.
template <class Ventana>
static auto AlVer(std::function<void(Ventana *)> const &responde)
{
    // The caller must keep the returned timer in a variable until the window has been answered. If
    // it were dropped, the timer would be destroyed at once and nobody would answer.
    auto pReloj = std::make_unique<QTimer>();
    // The handler holds the plain pointer because the unique_ptr is moved to the caller. The timer
    // itself stays at its address.
    QObject::connect(pReloj.get(), &QTimer::timeout, [responde, p = pReloj.get()] {
        if (auto *pVentana = qobject_cast<Ventana *>(QApplication::activeModalWidget())) {
            // Stopped first, because responde may print or close the window and process events
            // while doing so.
            p->stop();
            responde(pVentana);
        }
    });
    pReloj->start(10);
    return pReloj;
}

static void Foto(QWidget *pVentana, QString const &szNombre) { Retrata(pVentana, "cliente_informe_" + szNombre); }

// Writes the report to a.txt with the text output: a row of aszFilas for each detail.
void tst_InformesPersonalizables::Escribe(Impresor &impresor, QStringList const &aszFilas)
{
    // Two rows give the blocks D.Detail1 and D.Detail2, named after the report's details. Both
    // values go into a single arg() call, so a place marker inside a row's text isn't replaced.
    QString szPlantilla;
    for (int n = 0; n < aszFilas.size(); n++)
        szPlantilla += QString("<!-- BEGIN {D.Detail%1} -->\n%2\n<!-- END -->\n").arg(QString::number(n + 1), aszFilas[n]);
    impresor.RunToText(m_carpeta.filePath("a.txt"), szPlantilla, false);
}

// Returns the text that Escribe() has written, or "!" and the messages to the user. While it runs, other
// objects of class Avisos may miss their messages.
QString tst_InformesPersonalizables::Texto(Impresor &impresor, QStringList const &aszFilas)
{
    // Created before the run, so that it can answer and record each message in place of a user.
    const Avisos avisos(QMessageBox::No);               // No: doesn't try again
    Escribe(impresor, aszFilas);
    // Line breaks become single spaces, so the rows of three records read "a12 a13 a11". The file
    // isn't looked at if there were messages.
    return avisos.Textos().isEmpty() ? QString::fromUtf8(Contenido(m_carpeta.filePath("a.txt"))).simplified() : "!" + avisos.Textos();
}

QString tst_InformesPersonalizables::ImpresoEnVistaPrevia(QString const &szEntrada, QString const &szFoto)
{
    // The PDF file is kept in the folder FOTOS if that is set, else in the temporary folder.
    const QString szPdf = QDir(qEnvironmentVariable("FOTOS", m_carpeta.path())).filePath("informe_" + szFoto + ".pdf");
    // Elige() doesn't return while the preview is open, so the answer must be prepared before it.
    // The printer is pointed at a file before print(), and closing the dialog lets Elige() go on.
    const auto usuario = AlVer<QPrintPreviewDialog>([&](QPrintPreviewDialog *pDialogo) {
        Foto(pDialogo, szFoto);
        pDialogo->printer()->setOutputFileName(szPdf);
        pDialogo->findChild<QPrintPreviewWidget *>()->print();
        pDialogo->close();
    });
    m_cliente.Elige(szEntrada);
    return TextoDelPdf(szPdf);
}

void tst_InformesPersonalizables::facturaYEtiquetasDesdeElMenu()
{
    const QString szFactura = ImpresoEnVistaPrevia("Factura de la orden 4", "factura");
    QVERIFY2(szFactura.startsWith("Taller Hermanos Ruiz") && szFactura.endsWith("Total 622,40 € Página 1 de 1"), qPrintable(szFactura));
    QVERIFY(szFactura.contains("Factura 4") && szFactura.contains("FAC-4"));          // FAC-4 is below the barcode

    const QStringList aszHojas = ImpresoEnVistaPrevia("Etiquetas de los clientes", "etiquetas").split(" | ");
    // 200 labels at 24 on a sheet fill eight sheets, 192 labels, and the ninth holds the other 8.
    QCOMPARE(aszHojas.size(), 9);
    QCOMPARE(aszHojas.first().count("Tel. 6"), 24);
    QCOMPARE(aszHojas.join(' ').count("Tel. 6"), 200);
}

// Prints many invoices in one run, on small pages. Each must have its own number, barcode and tax. Its totals, one by a
// column and one by a script, must be those of its lines. The header of a further page shows the total of the pages before.
void tst_InformesPersonalizables::muchasFacturas()
{
    constexpr int nOrdenes = 100;
    QVector<unsigned int> anDirs(nOrdenes);
    std::iota(anDirs.begin(), anDirs.end(), 1);
    Impresor impresor(Lista("ORDENES", anDirs));
    // The place markers are the kind of field, its x and y, its format and its content. All five
    // values are filled in by one arg() call, so the %1 inside a format such as "anterior:%1"
    // survives for the report to fill in.
    const QString szCampo = "<field ftype='%1' type='num' formatting='true' precision='2' localized='true' posX='%2' posY='%3' width='36' height='5' arg='%4'>%5</field>";
    // Changes the sample invoice as text: a lower page, so that some invoices need a second one, a
    // variable that adds up doubled amounts in a script, and labels before the figures by which
    // they are found in the PDF text. A replacement whose pattern isn't found does nothing, and
    // the checks below would then miss their label.
    impresor.SetDefinicion(Factura()
        .replace("<pagesize>A4</pagesize>", "<pagesize width='210' height='150'>CUSTOM</pagesize>")
        .replace("</variables>", "<variable id='guion' funcType='sum' scope='group'>&lt;% $D{linea.#IMPORTE} * 2 %&gt;</variable></variables>")
        .replace("resetVariables=\"total\"", "resetVariables=\"total,guion\"")
        .replace("localized=\"true\">linea.#IMPORTE", "localized=\"true\" arg=\"l:%1\">linea.#IMPORTE")
        .replace("<groupheader height=\"45\">", "<groupheader height=\"45\">" + szCampo.arg("var", "0", "26", "anterior:%1", "total"))
        .replace("<groupfooter height=\"16\">", "<groupfooter height=\"16\">" + szCampo.arg("exp", "10", "3", "IVA:%1", "$V{total} * 0.21")
                                                 + szCampo.arg("var", "50", "3", "doble:%1", "guion")));
    const Avisos avisos;
    impresor.RunToPDF(m_carpeta.filePath("todas.pdf"));
    QCOMPARE(avisos.Textos(), QString());
    // The sum of the lines in cents, by order number, carried from page to page.
    QHash<int, qint64> sumas;
    int nSiguen = 0, nTotales = 0;
    for (QString const &szPagina : TextoDelPdf(m_carpeta.filePath("todas.pdf")).split(" | ")) {
        const int nOrden = szPagina.section("Factura ", 1).section(' ', 0, 0).toInt();
        QVERIFY2(QRegularExpression(QString("FAC-%1\\b").arg(nOrden)).match(szPagina).hasMatch(), qPrintable(szPagina));
        // Reads the amount after the n-th occurrence of a label, in cents. For "l:116,80" it gives
        // 11680.
        const auto centimos = [&szPagina](QString const &szAntes, int n = 1) {
            return qRound64(QLocale("es_ES").toDouble(szPagina.section(szAntes, n, n).section(' ', 0, 0)) * 100);
        };
        // Counts the pages that continue an invoice. This must come before the next line, where
        // operator[] adds the order to the hash.
        nSiguen += sumas.contains(nOrden);
        qint64 &nSuma = sumas[nOrden];
        // On the first page of an invoice the sum is still 0. On a further page the header must
        // repeat what the pages before have added up.
        QVERIFY2(centimos("anterior:") == nSuma, qPrintable(szPagina));
        for (int n = 1; n <= szPagina.count(" l:"); n++)
            nSuma += centimos(" l:", n);
        // Only the last page of an invoice has the footer with the totals.
        if (!szPagina.contains("Total "))
            continue;
        nTotales++;
        // The tax is 21 % rounded to the nearest cent. For 622,40 that is (62240 * 21 + 50) / 100
        // = 13070, or 130,70.
        QVERIFY2(centimos("Total ") == nSuma && centimos("doble:") == 2 * nSuma && centimos("IVA:") == (nSuma * 21 + 50) / 100, qPrintable(szPagina));
    }
    QCOMPARE(sumas.size(), nOrdenes);
    // nSiguen must not be 0, else no invoice would have gone over a page and the carried sum would
    // be untested.
    QVERIFY(nTotales == nOrdenes && nSiguen > 0);
}

void tst_InformesPersonalizables::tablaCruzadaDesdeElMenu()
{
    const QString szTabla = ImpresoEnVistaPrevia("Importes por estado y mes", "cruzada");
    // Twelve months, and the total of all orders at the end.
    QVERIFY2(szTabla.contains("Total 2024/01") && szTabla.count("2024/") == 12 && szTabla.endsWith(" 124.798,55"), qPrintable(szTabla));
}

void tst_InformesPersonalizables::ficherosDesdeElMenu()
{
    const auto escrito = [this](char const *szEntrada) {
        const Avisos avisos;
        m_cliente.Elige(szEntrada);
        // The path of the file is taken from the message that names it.
        return avisos.Textos().section("Escrito en ", 1);
    };
    QVERIFY(TextoDelPdf(escrito("Factura en PDF")).contains("622,40"));
    const QByteArrayList lineas = Contenido(escrito("Clientes en un fichero de texto")).trimmed().split('\n');
    // One row for each of the 200 clients, with three fields separated by two semicolons.
    QCOMPARE(lineas.size(), 200);
    QCOMPARE(lineas.last().count(';'), 2);
}

void tst_InformesPersonalizables::impresoraLogicaSinAsignar()
{
    // The process names a logical printer to which no real one is assigned, so the print dialog
    // must ask. It is answered with a file instead of a printer.
    const auto usuario = AlVer<QPrintDialog>([this](QPrintDialog *pDialogo) {
        pDialogo->printer()->setOutputFileName(m_carpeta.filePath("i.pdf"));
        // The qualified name calls QDialog's own done() and passes over the print dialog's
        // version.
        pDialogo->QDialog::done(QDialog::Accepted);
    });
    m_cliente.Elige("Imprimir la factura");
    QVERIFY(TextoDelPdf(m_carpeta.filePath("i.pdf")).contains("622,40"));
}

void tst_InformesPersonalizables::valoresDelModelo()
{
    VCVERadizoModel modelo;
    // A column is created by asking for its name: setHeaderData() with section -1 requests it, and
    // the loop then finds its number.
    const auto valor = [&modelo](QString const &szColumna) {
        modelo.setHeaderData(-1, Qt::Horizontal, szColumna);
        int nColumna = 0;
        while (modelo.headerData(nColumna, Qt::Horizontal) != szColumna)
            nColumna++;
        return modelo.index(0, nColumna).data(Qt::EditRole);
    };
    // Before Init() there is no record, and the value is an invalid QVariant.
    QCOMPARE(valor("#ID"), QVariant());
    modelo.Init(Lista("ORDENES", {7}), true);                           // order 7 is of client 120, who has a photo
    // A plain field keeps its type, a formula gives text ("#ID * 2" is "14"), and an unknown field
    // or an empty picture gives an empty text rather than an invalid value.
    const std::pair<char const *, QVariant> aEsperados[] = {
        {"dwDir", 7u}, {"#ID", 7.0}, {"#FECHA", QDate(2024, 2, 20)}, {"#CLIENTES.ACTIVO", true}, {"#ESTADOS", "F"},
        {"#ESTADOS.NAME", "Facturada"}, {"#CLIENTES.PROVINCIAS.NAME", "Madrid"}, {"#CLIENTES.PROVINCIAS", "0"},
        {"#ID * 2", "14"}, {"#NO_HAY", QString("")}, {"#CLIENTES.NO_HAY", QString("")}, {"#VEHICULOS.FOTO", QString("")},
    };
    // The types are compared as well, because QVariant converts before it compares and would take
    // 7 and 7.0 as equal.
    for (auto const &[szColumna, esperado] : aEsperados)
        QVERIFY2(valor(szColumna) == esperado && valor(szColumna).userType() == esperado.userType(), szColumna);
    // Each name was asked for more than once, but there is just one column for each.
    QCOMPARE(modelo.columnCount(), int(std::size(aEsperados)));
    QCOMPARE(valor("#CLIENTES.FOTO").value<QImage>().size(), QSize(96, 96));
    QCOMPARE(valor("#ESTADOS.ICON").value<QImage>().size(), QSize(32, 32));
    // Values are given only for the edit role, not for the default display role.
    QCOMPARE(modelo.index(0, 0).data(), QVariant());

    VCIdentificadorRef tabla;
    tabla.SetID("tallerdat.kcd@ORDENES");
    QVERIFY(modelo.Init(tabla, GetGestorSucursalesRun()->m_pRaiz, new VCTabladir(modelo.GetProcesador()->GetTabladir())));
    QCOMPARE(valor("#ID"), QVariant(7.0));
    tabla.SetID("otra.kcd@ORDENES");
    // A box that isn't open makes Init() fail, and the rows of the list before must be gone too.
    QVERIFY(!modelo.Init(tabla, GetGestorSucursalesRun()->m_pRaiz, new VCTabladir) && modelo.rowCount() == 0);
}

void tst_InformesPersonalizables::expresiones_data()
{
    QTest::addColumn<QString>("plantilla");
    QTest::addColumn<QString>("escrito");
    QTest::newRow("paths, with and without their source") << "$D{#CLIENTES.ID} $D{o.#CLIENTES.ID:e}" << "69 69";
    QTest::newRow("a formula with commas and full stops") << "$D{round(#ID * 1.26, 0)}" << "5";
    // The row count is 1 because the list holds just order 4.
    QTest::newRow("functions of the source") << "$D{o.rowCount()} $D{isEmpty()} $D{%CONST}" << "1 false 0";
    QTest::newRow("parameters") << "$P{a} $P{b} $P{} [$P{c}]" << "2 x:y sin []";
    // The notes contain $D{#ID}, which must be printed as it is, while the same token in the
    // template next to it becomes 4.
    QTest::newRow("data are no tokens") << "$D{#CLIENTES.NOTAS} $D{#ID}" << szNotas + " 4";
    QTest::newRow("nor after a script or a scan") << "<% '$D{#CLIENTES.NOTAS}' %> $SCAN{o}$D{#CLIENTES.NOTAS}$ENDSCAN{}" << szNotas + " " + szNotas;
}

void tst_InformesPersonalizables::expresiones()
{
    QFETCH(QString, plantilla);
    QFETCH(QString, escrito);
    Impresor impresor(Lista("ORDENES", {4}));
    impresor.SetDefinicion(Definicion({"o=t"}));
    // A name ends at the first colon, so b is "x:y". The second a replaces the first, c has no
    // value and prints nothing, and "sin" belongs to the empty name.
    impresor.SetParametros("a:1|b:x:y|c|:sin|a:2");
    QCOMPARE(Texto(impresor, {plantilla}), escrito);
}

void tst_InformesPersonalizables::ordenesYSubinformes()
{
    Impresor impresor(Lista("ORDENES", {12, 13, 11}));                  // orders of the clients 5, 22 and 188
    impresor.SetDefinicion(Definicion({"a=t;; #CLIENTES.ID", "b=t", "c=t;;#ID"}));
    // Source a sorts by client, 5 before 22 before 188, which gives 12, 13, 11. Source b names no
    // field and yet comes out as 11, 12, 13, not in the order in which the list was filled.
    QCOMPARE(Texto(impresor, {"a$D{#ID}", "b$D{#ID}", "c$D{#ID}"}), "a12 a13 a11 b11 b12 b13 c11 c12 c13");

    // The model id has three parts between semicolons: the table, the process that returns the
    // child's records, and the field to sort by.
    const QString szHija = "l=t;taller.kca@LINEAS_DE_ORDEN;#CANTIDAD";
    impresor.SetDefinicion(Definicion({"o=t;;#ID", szHija}));
    // A row is written for each line of an order, with the order's own values repeated beside it.
    QCOMPARE(Texto(impresor, {"$D{#ID}x$D{l.#CANTIDAD}"}), "11x1 11x2 12x2 12x3 12x4 13x3 13x4");

    // Two children of one parent, each with a detail of its own.
    impresor.SetDefinicion(Definicion({"o=t;;#ID", szHija, "m" + szHija.mid(1)}).replace("</details>", Pieza::Detalle({}, {}, "datasource='m'") + "</details>"));
    QCOMPARE(Texto(impresor, {"$D{o.#ID}x$D{l.#CANTIDAD}", "$D{o.#ID}m$D{m.#CANTIDAD}"}), "11x1 11x2 12x2 12x3 12x4 13x3 13x4 11m1 11m2 12m2 12m3 12m4 13m3 13m4");

    VCMapObjeto *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, "TALLER", "LINEAS_DE_ORDEN");
    // Put back at the end of the test, so that the box is left as it was found.
    const QScopedValueRollback<bool> modificable(pProceso->GetCaja()->m_bBloqueada, true);
    impresor.SetDefinicion(Definicion({"o=t;;#ID", szHija}));
    // If the script fails for an order, a message says so, and this order gets no lines.
    VCBankFile *pFichero = pProceso->GetCaja()->m_bankDir.NewItemFile("lineas.js");
    // noHay isn't defined, so the script fails for order 12 alone. For the other orders it returns
    // their lines.
    pFichero->m_baContenido = "theRegisterIn.fieldToInt('ID') == 12 ? noHay() : theRegisterListOut.append(theRegisterIn.loadPlurals('LINEAS'));";
    pProceso->SetDataPropiedad(FilaProceso::FicheroScript, pFichero->GetFullPath());
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
    QVERIFY(Texto(impresor, {"$D{#ID}:$D{l.rowCount()}[$D{l.#CANTIDAD}]"}).contains("noHay"));
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(0));
    // The run went on in spite of the message. Order 12 still has a row, with a count of 0 and no
    // quantity, and the orders around it are complete.
    QCOMPARE(Contenido(m_carpeta.filePath("a.txt")).simplified(), "11:2[1] 11:2[2] 12:0[] 13:2[3] 13:2[4]");

    // From the second order on, the process returns nothing.
    const auto repone = qScopeGuard([pProceso, nAntes = pProceso->GetEstilos()] { pProceso->SetEstilos(nAntes); });
    // The signal comes while the report runs, when order 11 already has its lines. From then on
    // the process has other styles and returns nothing, so 12 and 13 are left without lines.
    connect(impresor.GetInforme(), qOverload<int>(&VERadizo::dataRowProgress), [=] { pProceso->SetEstilos(VCMapObjeto::Privado); });
    QCOMPARE(Texto(impresor, {"$D{#ID}:$D{l.rowCount()}[$D{l.#CANTIDAD}]"}), "11:2[1] 11:2[2] 12:0[] 13:0[]");
}

// Results of formulas are formatted like the amounts beside them. A total is calculated over the list whose table
// has the field. The other list gives no error.
void tst_InformesPersonalizables::importesDeFormulasYTotales()
{
    const auto campo = [](int nX, char const *pszTexto) { return QString("<field localized='1' posX='%1' width='40' height='5'>%2</field>").arg(nX).arg(pszTexto); };
    const QString szLineas = Pieza::Detalle(campo(0, "#IMPORTE") + campo(50, "#IMPORTE * 0.5") + campo(100, "#CANTIDAD * 2"), {}, "height='5' datasource='l'");
    // The first variable adds up the field, the second the results of a script. The < of the
    // script is escaped because the definition is XML.
    const QString szTotales = "<variables><variable id='t' funcType='sum'>#IMPORTE</variable><variable id='m' funcType='sum'>&lt;% $D{#IMPORTE * 0.5} %></variable></variables>"
        + Pieza::Banda("reportfooter", "=$V{t}/$V{m}");
    const Avisos avisos;
    Impresor impresor(Lista("ORDENES", {4}));
    // The first replacement adds a detail for the lines after the one for the orders, the second
    // puts the variables and the footer before the details.
    impresor.SetDefinicion(Definicion({"o=t", "l=t;taller.kca@LINEAS_DE_ORDEN"}, campo(0, "#ID")).replace("</details>", szLineas + "</details>")
                               .replace("<details>", szTotales + "<details>"));
    impresor.RunToPDF(m_carpeta.filePath("formulas.pdf"));
    QCOMPARE(avisos.Textos(), QString());
    // The order's number comes once for each of its three lines. Then 116,80 + 201,60 + 304,00 =
    // 622,40, and half of it is 311,20. The footer's text isn't localized, hence the full stops.
    QCOMPARE(TextoDelPdf(m_carpeta.filePath("formulas.pdf")), QString("4 4 4 116,80 58,40 4 201,60 100,80 6 304,00 152,00 8 =622.4/311.2"));
}

// Charts of all records of the data source, and of the list that a process returns for each record.
void tst_InformesPersonalizables::graficos()
{
    const QStringList aszHojas = ImpresoEnVistaPrevia("Informe con gráficos", "graficos").split(" | ");
    QCOMPARE(aszHojas.size(), 2);
    QVERIFY2(aszHojas.first().contains("Nº 1 Nº 2 Nº 3 Nº 4 Nº 5 Nº 6"), qPrintable(aszHojas.first()));
    QCOMPARE(aszHojas.join(' ').count("Sus líneas"), 6);

    // Prints a report that consists of one chart and returns its text. A chart that doesn't exist,
    // or a field in place of a chart, must give an empty page and not stop the report.
    const auto texto = [this](QString const &szGrafico) {
        Impresor impresor(Lista("ORDENES", {4, 5}));
        impresor.SetDefinicion(Definicion({"o=t"}, "<graph classID='KorlanChart' resource='datasource' width='150' height='9'>" + szGrafico + "</graph>"));
        impresor.RunToPDF(m_carpeta.filePath("grafico.pdf"));
        return TextoDelPdf(m_carpeta.filePath("grafico.pdf"));
    };
    QCOMPARE(texto("$D{o.dwDir}//;muestras.kca@NO_EXISTE"), QString());
    QCOMPARE(texto("#ID"), QString());

    const QString szMuestra = GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, "MUESTRAS", "XML_GRAFICOS")->GetNombre();
    // Adds an attribute to each chart of the sample report. An empty attribute leaves the sample
    // as it is, which gives the text to compare with.
    const auto conAtributo = [&](QString const &szAtributo) {
        Impresor impresor(Lista("ORDENES", {1, 2}));
        impresor.SetDefinicion(QString(szMuestra).replace("<graph ", "<graph " + szAtributo + " "));
        impresor.RunToPDF(m_carpeta.filePath("grafico.pdf"));
        return TextoDelPdf(m_carpeta.filePath("grafico.pdf"));
    };
    QVERIFY(conAtributo({}).contains("Nº 1 Nº 2"));
    QCOMPARE(conAtributo("autoHeight='true'"), conAtributo({}));

    // Reports in another thread have no charts, and a message says so.
    const Avisos avisos;
    QString szEnFondo;
    const std::unique_ptr<QThread> pFondo(QThread::create([&] { szEnFondo = conAtributo({}); }));
    pFondo->start();
    // QTRY_VERIFY keeps processing events in this thread, so the message from the other one can
    // arrive. The text is read only after the thread has finished.
    QTRY_VERIFY(pFondo->isFinished());
    QTRY_VERIFY(avisos.Textos().contains("no dibuja sus gráficos"));
    // The rest of the report must still be written: the text isn't empty, it only lacks the labels
    // of the charts.
    QVERIFY(!szEnFondo.isEmpty() && !szEnFondo.contains("Nº 1 Nº 2"));

    // A chart of the lines in a report about orders: the name of each article appears a second time.
    Impresor impresor(Lista("ORDENES", {4}));
    impresor.SetDefinicion(GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, "MUESTRAS", "XML_FACTURA")->GetNombre().replace(
        "</groupfooter>", "<graph classID='KorlanChart' resource='datasource' width='170' height='70'>"
                          "$D{linea.dwDir}//;muestras.kca@GRA_LINEAS</graph></groupfooter>"));
    impresor.RunToPDF(m_carpeta.filePath("grafico.pdf"));
    QCOMPARE(TextoDelPdf(m_carpeta.filePath("grafico.pdf")).count("Amortiguador 10"), 2);
}

// Both kinds of report print what a colleague has just saved.
void tst_InformesPersonalizables::recienGuardadoPorUnColega()
{
    // Two rounds, because the first puts the client into the cache. The second shows that the
    // report doesn't settle for that copy.
    for (QString const &szNombre : {QString("UNO"), QString("DOS")}) {
        QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "69", "NAME", szNombre}), 0);
        Impresor impresor(Lista("ORDENES", {4}));
        impresor.SetDefinicion(Definicion({"o=t"}));
        QCOMPARE(Texto(impresor, {"$D{#CLIENTES.NAME}"}), szNombre);
    }
    const QString szPdf = m_carpeta.filePath("lineas.pdf");
    for (QString const &szNombre : {QString("TRES"), QString("CUATRO")}) {
        QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "69", "NAME", szNombre}), 0);
        VCProcesadorListaClient *pLinea = Lista("LINEAS", {8});             // a line of order 4
        pLinea->InitObjetoMain(GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, "TALLER", "INF_LINEAS"));
        VCImpresorInformes impresor(pLinea);
        // The same for the drawn report, which shows the client's name in the title of the order.
        QVERIFY(impresor.InitPrinterModeFile(szPdf) && impresor.Run());
        QVERIFY2(TextoDelPdf(szPdf).contains("Orden 4, " + szNombre), qPrintable(TextoDelPdf(szPdf)));
    }
}

// Deleted records are neither printed nor added up. A line that was deleted in a transaction is printed
// again after the transaction was rolled back.
void tst_InformesPersonalizables::borradoPorUnColega()
{
    const QVector<unsigned int> anDirs {996, 997, 998, 999};
    // This list and its printer are used for all the runs below, so it must drop a deleted record
    // and also take it back. The other reports get a new list each time.
    VCProcesadorListaClient *pLineas = Lista("LINEAS", anDirs);
    pLineas->InitObjetoMain(GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, "TALLER", "INF_LINEAS"));
    VCImpresorInformes dibujado(pLineas);
    const QString szPdf = m_carpeta.filePath("lineas.pdf");
    QVERIFY(dibujado.InitPrinterModeFile(szPdf));
    const auto texto = [&](char const *pszFuente, char const *pszFila) {
        Impresor impresor(Lista("LINEAS", anDirs));
        impresor.SetDefinicion(Definicion({pszFuente}));
        return Texto(impresor, {pszFila});
    };
    const auto imprime = [&] {
        // The messages are watched inside this function only, so that this object is gone before
        // Texto() creates its own.
        const auto dibuja = [&] {
            const Avisos avisos;
            return dibujado.Run() ? TextoDelPdf(szPdf).section("Total ", 1).section(' ', 0, 0) : avisos.Textos();
        };
        // Joins three results: the total of the drawn report, the lines printed by a sorted
        // source, and the row count that an unsorted source reports in each row.
        return QStringList {dibuja(), texto("l=t;;#ORDENES", "$D{dwDir}"), texto("l=t", "$D{rowCount()}")}.join(" / ");
    };
    const QString szTodas = "116,81 / 996 997 998 999 / 4 4 4 4";
    QCOMPARE(imprime(), szTodas);
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    unsigned int nTransaccion = 0;
    QVERIFY(pRaiz->IniciarTransaccion("Orden", &nTransaccion));
    VCClientFicha linea(*pLineas->GetClientFicha());
    // The record must be locked and read within the transaction before it can be deleted there.
    QVERIFY(linea.LockLeer(997, nTransaccion) && linea.Eliminar(nTransaccion));
    QCOMPARE(imprime(), "92,41 / 996 998 999 / 3 3 3");
    QVERIFY(pRaiz->AbortarTransaccion(nTransaccion));
    QCOMPARE(imprime(), szTodas);
    QCOMPARE(m_cliente.OtroClienteBorra("LINEAS", 998), 0);
    // Now 998 is missing, with 26,10, and 997 is back: 116,81 - 26,10 = 90,71.
    QCOMPARE(imprime(), "90,71 / 996 997 999 / 3 3 3");

    // A record may also be deleted while the preview is open, before it is printed.
    const auto usuario = AlVer<QPrintPreviewDialog>([&](QPrintPreviewDialog *pDialogo) {
        QCOMPARE(m_cliente.OtroClienteBorra("LINEAS", 999), 0);
        // Lets this client learn of the deletion before the preview is printed.
        GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
        pDialogo->printer()->setOutputFileName(szPdf);
        pDialogo->findChild<QPrintPreviewWidget *>()->print();
        pDialogo->close();
    });
    const Avisos avisos;
    Impresor enVistaPrevia(Lista("LINEAS", anDirs));
    enVistaPrevia.SetDefinicion(Definicion({"l=t"}, Pieza::Campo("x$D{dwDir}")));
    enVistaPrevia.RunToQtPreview();
    // Messages and text are joined, so this also fails if there is a message. 998 was deleted
    // further up and 999 during the preview, which leaves two lines.
    QCOMPARE(avisos.Textos() + TextoDelPdf(szPdf), "x996 x997");
    Impresor etiquetas(Lista("CLIENTES", {1, 99999, 2}));
    etiquetas.SetDefinicion(GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, "MUESTRAS", "XML_ETIQUETAS")->GetNombre());
    etiquetas.RunToPDF(szPdf);
    // The address 99999 has no record and must not leave a label, so there are two labels for
    // three addresses.
    QCOMPARE(avisos.Textos() + QString::number(TextoDelPdf(szPdf).count("Tel. ")), "2");
}

void tst_InformesPersonalizables::fallos()
{
    // One printer is used for most of the cases, so each also shows that the failure before has
    // left it usable.
    Impresor impresor(Lista("ORDENES", {1, 2, 3}));
    {                                                                   // fields that were renamed since the report was designed
        const Avisos avisos;
        impresor.SetDefinicion(Definicion({"o=t;;#VIEJO"}));
        // Escribe() and not Texto(), since Texto() would watch the messages with an object of its
        // own and this one could miss them.
        Escribe(impresor, {"$D{#TOTALES}"});
        // Each missing field is reported once, although the list has three orders.
        QTRY_COMPARE(avisos.Textos(), "Error: Campo inexistente VIEJO // Error: Campo inexistente TOTALES");
    }
    {
        const Avisos avisos;
        impresor.SetDefinicion(Definicion({"o=t", "l=t;taller.kca@VIEJO"}));
        Escribe(impresor, {"$D{#ID}"});
        QTRY_COMPARE(avisos.Textos(), "Proceso inexistente: VIEJO@Taller");
    }
    {                                                                   // the process needs orders, not clients
        const Avisos avisos;
        Impresor deClientes(Lista("CLIENTES", {1, 2}));
        deClientes.SetDefinicion(Definicion({"o=t", "l=t;taller.kca@LINEAS_DE_ORDEN"}));
        Escribe(deClientes, {"$D{#ID}"});
        // The message names the report and the table that the process expects.
        QTRY_COMPARE(avisos.Textos(), "\"Prueba\" trabaja con una lista de: ORDENES@Taller, datos");
    }
    // Cuts the definition in the middle of its XML, so that it can't be read.
    impresor.SetDefinicion(Definicion({"o=t"}).left(60));
    QVERIFY(Texto(impresor, {"x"}).startsWith('!'));

    impresor.SetDefinicion(Definicion({"o=t"}));
    {
        const Avisos avisos;
        impresor.RunToSVG(QString());
        QVERIFY2(avisos.Textos().startsWith("No se puede escribir el fichero"), qPrintable(avisos.Textos()));
    }
    // Acts as the user who cancels: when the first progress arrives, it finds the progress dialog
    // below the main window and clicks its button.
    connect(impresor.GetInforme(), qOverload<int>(&VERadizo::dataRowProgress), [this] {
        auto *pProgreso = m_cliente.Ventana()->findChild<QProgressDialog *>();
        QCOMPARE(pProgreso->windowTitle(), "Informe Prueba");
        Foto(pProgreso, "progreso");
        pProgreso->findChild<QAbstractButton *>()->click();
    });
    QCOMPARE(Texto(impresor, {"x"}), "!Se ha cancelado el informe.");
    // The progress dialog must be gone after a cancelled run as well.
    QVERIFY(!m_cliente.Ventana()->findChild<QProgressDialog *>());
}

void tst_InformesPersonalizables::ventanaDeVistaPrevia()
{
    Impresor impresor(Lista("ORDENES", {4, 5}));
    impresor.SetDefinicion(Factura());
    impresor.SetParametros("empresa:Taller Hermanos Ruiz");
    QString szVisto;
    // RunToPreview() waits for the window, so the title and the page count are noted from inside
    // the handler. Two orders make two invoices of one page each.
    const auto usuario = AlVer<VERadizoPreviewWindow>([&](VERadizoPreviewWindow *pVentana) {
        szVisto = pVentana->windowTitle() + QString(": %1").arg(pVentana->pageCount());
        Foto(pVentana, "vista_previa");
        pVentana->close();
    });
    impresor.RunToPreview();
    QCOMPARE(szVisto, "Presentación preliminar del informe Factura: 2");
    const Avisos avisos;
    impresor.SetFicheroDefinicion("/no/hay.xml");
    // A definition file that can't be read gives 0 and a message with its path, and no window
    // opens.
    QCOMPARE(impresor.RunToPreview(), 0);
    QVERIFY(avisos.Textos().contains("/no/hay.xml"));
}

void tst_InformesPersonalizables::enSegundoPlano()
{
    const Avisos avisos;
    QString szError;
    // The printer and its list are created and destroyed inside the thread. The error is therefore
    // copied out before the function ends.
    const std::unique_ptr<QThread> pHilo(QThread::create([&] {
        Impresor impresor(Lista("ORDENES", {4}));
        impresor.SetDefinicion(Definicion({"o=t", "l=t;taller.kca@LINEAS_DE_ORDEN"}, Pieza::Campo("x$D{l.#CANTIDAD}")));
        impresor.RunToPDF(m_carpeta.filePath("fondo.pdf"));
        // This run would have to open a dialog, which a thread in the background can't do. It must
        // fail with an error instead of waiting.
        impresor.RunToPrinter(1, GetEstibador()->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, "TALLER", "OFICINA"), nullptr);
        szError = impresor.GetInforme()->lastErrorMsg();
    }));
    pHilo->start();
    // Must poll and not block: events for this thread are processed meanwhile, and a printer in
    // the other thread may depend on them.
    QTRY_VERIFY_WITH_TIMEOUT(pHilo->isFinished(), 30000);
    QCOMPARE(TextoDelPdf(m_carpeta.filePath("fondo.pdf")), "x2 x3 x4");
    QCOMPARE(szError, "Un informe que se ejecuta en segundo plano no puede abrir ventanas.");
    // The message shown to the user is the one that the printer keeps as its last error.
    QTRY_COMPARE(avisos.Textos(), szError);
}

// The list's own records have been read when the server dies. What can't be read are their lines or their masters.
void tst_InformesPersonalizables::servidorPerdido()
{
    const QString szHija = "l=t;taller.kca@LINEAS_DE_ORDEN";
    // In the first case the lines that a process returns can't be read, in the second a master of
    // the order.
    for (auto const &[aszFuentes, szFila] : {std::pair(QStringList {"o=t", szHija}, "$D{l.#CANTIDAD}"), {{"o=t"}, "$D{#VEHICULOS.NAME}"}}) {
        Impresor impresor(Lista("ORDENES", {101, 102, 103}));
        impresor.SetDefinicion(Definicion(aszFuentes));
        // This first run prints only a field of the orders themselves. It reads them into the
        // cache and leaves a good file for the comparison below.
        QCOMPARE(Texto(impresor, {"$D{#ID}"}).left(3), "101");
        const QByteArray anterior = Contenido(m_carpeta.filePath("a.txt"));
        // The server is stopped when the report announces its row count, that is, after the start
        // and before the rows are written.
        connect(impresor.GetInforme(), &VERadizo::dataRowCount, [this] { m_cliente.m_servidor.Mata(); });
        const QString szAvisos = Texto(impresor, {szFila});
        QVERIFY2(szAvisos.startsWith('!') && szAvisos.contains("Error de lectura al calcular informe\n\nEl servidor no responde"), qPrintable(szAvisos));
        // The failed run must not have touched the file of the run before.
        QCOMPARE(Contenido(m_carpeta.filePath("a.txt")), anterior);
        // The server is needed again for the second case and for the test that follows.
        QVERIFY(m_cliente.m_servidor.Empieza());
    }
}

// The designer saves the sample reports unchanged. Only the ids of items without one are
// random, and zValue is numbered again.
void tst_InformesPersonalizables::elDisenadorNoCambiaLasMuestras()
{
    const auto lineas = [](QString szXml) { return szXml.remove(QRegularExpression(R"( id="\w{5}"(?= zValue)| zValue="[^"]*")")).split('\n'); };
    // One window opens all four samples in turn, so anything left over from one report would show
    // up in the next.
    VERDMainWindow ventana;
    for (char const *pszID : {"XML_FACTURA", "XML_ETIQUETAS", "XML_CRUZADA", "XML_GRAFICOS"}) {
        const QString szXml = GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, "MUESTRAS", pszID)->GetNombre();
        VERadizoDef def;
        QVERIFY(VERadizoXMLDefReader(&def).read(nullptr, szXml));
        QString szDelMotor;
        // The expected text isn't the sample itself but what the report engine writes after
        // reading it. Differences that come from the engine's own way of writing therefore don't
        // count against the designer.
        VERadizoXMLDefWriter escritor(&szDelMotor);
        escritor.setReportDef(&def);
        escritor.write();

        const QString szSenda = m_carpeta.filePath(pszID);
        QVERIFY(VERadizoUtils::stringToFile(szSenda, szXml));
        ventana.open(szSenda);
        // Lets the window finish its pending work on the opened report before it is saved over the
        // same file.
        QCoreApplication::processEvents();
        QVERIFY(ventana.save());
        QCOMPARE(lineas(Contenido(szSenda)).mid(1), lineas(szDelMotor).mid(1));    // only a file declares its encoding
    }
}

QTEST_MAIN(tst_InformesPersonalizables)
#include "tst_informespersonalizables.moc"
