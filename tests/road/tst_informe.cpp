// The sample application's report, with a real server. FOTOS=FOLDER keeps the PDF file.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "platform/server/servidorprueba.h"
#include "processes/procesadorclient.h"
#include "records/vctabladir.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include "tools/reports/vcimpresorinformes.h"
#include <QApplication>
#include <QFileDialog>
#include <QLineEdit>
#include <QtTest>

// The tests share one server, one session and the list of messages. The last test stops the server
// for good, so tests that need it must be declared before it.
class tst_Informe : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void imprimir();
    void dialogoCancelado();
    void sinServidorHayUnSoloAviso();

private:
    void DisparaImprimir(std::function<void(QFileDialog &)> const &responde);

    QTemporaryDir m_casa;
    ServidorPrueba m_servidor;
    VCMainSucursalRunApp *m_pRaiz = nullptr;
    QStringList m_mensajes;
};

void tst_Informe::initTestCase()
{
    // Must come first: the programs started below inherit this folder as their home, and so does
    // the client in this process.
    qputenv("HOME", m_casa.path().toLocal8Bit());
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    // The program in the folder BIN creates the sample data in the server's folder. It must have
    // finished before the server starts.
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"data", m_servidor.GetSenda("")}), 0);
    QVERIFY(m_servidor.Empieza());
    // Puts the user's name into the server's address and appends the application to open.
    const QUrl url(QString(m_servidor.GetUrl()).replace("krtl://", "krtl://ana:@") + "/TALLER");
    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    // Fills in the server, key, instance and box that Conectar() needs below.
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr)), 0);
    m_pRaiz = new VCMainSucursalRunApp(nullptr);
    unsigned short nError = 0;
    QVERIFY(m_pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr));
    GetGestorSucursalesRun()->m_pRaiz = m_pRaiz;
    // The amounts in the PDF file are written in this locale, as in 124.798,55, and imprimir()
    // reads them back with the same one.
    VCStringsMapIdiomas::m_localeCurrent = QLocale("es_ES");
    QLocale::setDefault(QLocale("es_ES"));
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "tst_informe");
    // Collects the messages, so that the tests can demand none at all, or exactly one.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
}

void tst_Informe::cleanupTestCase()
{
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

// Runs the objects of the menu's action: a search for the lines, then the report, which asks for a file.
void tst_Informe::DisparaImprimir(std::function<void(QFileDialog &)> const &responde)
{
    QList<VCIdentificadorTotal> objetos;
    GetIdObjetosAction(GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, "TALLER", "A_FICHERO"), objetos);
    bool bPreguntado = false;
    QTimer reloj;
    // DispararObjetos() blocks while the file dialog is open, but the dialog's own event loop
    // still serves this timer. It looks for the dialog every 10 ms.
    connect(&reloj, &QTimer::timeout, this, [&] {
        if (auto *pDialogo = qobject_cast<QFileDialog *>(QApplication::activeModalWidget())) {
            // Stopped before the answer, which may process events itself. Otherwise the same
            // dialog could be answered twice.
            reloj.stop();
            bPreguntado = true;
            responde(*pDialogo);
        }
    });
    reloj.start(10);
    VCMetralletaLanzaDialogos(nullptr, m_pRaiz).DispararObjetos(objetos, nullptr);
    // Without this check, a run that ended before it asked for a file would go unnoticed.
    QVERIFY(bPreguntado);
}

// The report must contain each line once. The totals of each order and of all pages so far
// must be those of the lines above.
void tst_Informe::imprimir()
{
    const QDir carpeta(qEnvironmentVariable("FOTOS", m_casa.path()));
    carpeta.mkpath(".");
    const QString szFichero = carpeta.filePath("informe.pdf");
    // The file may be left from an earlier run if FOTOS names a folder. What is read below must
    // come from this one.
    QFile::remove(szFichero);
    DisparaImprimir([&](QFileDialog &dialogo) {
        dialogo.setDirectory(carpeta);
        // Only the base name is typed in. The file is expected as informe.pdf, so the dialog must
        // add the suffix.
        dialogo.findChild<QLineEdit *>("fileNameEdit")->setText("informe");
        // accept() is protected in QFileDialog but public in QDialog. The call is virtual, so the
        // file dialog's own version still runs.
        static_cast<QDialog &>(dialogo).accept();
    });
    QCOMPARE(m_mensajes, QStringList());

    QProcess lector;
    // -layout keeps the columns side by side, which the patterns below rely on, and "-" writes to
    // the standard output. Each page ends in a form feed, hence the split and the skipped empty
    // part after the last page.
    lector.start("pdftotext", {"-layout", szFichero, "-"});
    QVERIFY(lector.waitForFinished());
    const QStringList paginas = QString::fromUtf8(lector.readAllStandardOutput()).split('\f', Qt::SkipEmptyParts);
    QCOMPARE(paginas.size(), 44);
    // A line of an order starts at the margin and ends in four columns of numbers, the last being
    // its amount. An order's total is an indented amount with nothing else in its row.
    const QRegularExpression linea("^\\S.*\\s(\\d+)\\s+([\\d.,]+)\\s+(\\d+)\\s+([\\d.,]+)$"), orden("^Orden (\\d+), "), total("^\\s+([\\d.,]+)$");
    int nLineas = 0, nOrden = 0;
    qint64 nDeOrden = 0, nTodas = 0;                         // cents
    // Whole cents can be added without rounding errors: "124.798,55" becomes 12479855.
    const auto centimos = [](QString const &sz) { return qRound64(QLocale("es_ES").toDouble(sz) * 100); };
    for (int n = 0; n < paginas.size(); n++) {
        const QStringList lineas = paginas[n].split('\n', Qt::SkipEmptyParts);
        for (QString const &sz : lineas) {
            if (const auto m = orden.match(sz); m.hasMatch()) {
                // The orders must come in sequence from 1, with none left out or repeated.
                QCOMPARE(m.captured(1).toInt(), ++nOrden);
            } else if (const auto m = linea.match(sz); m.hasMatch()) {
                nLineas++;
                nDeOrden += centimos(m.captured(4));
                nTodas += centimos(m.captured(4));
            } else if (const auto m = total.match(sz); m.hasMatch()) {
                // Compares the total with the lines since the last one and sets the sum back to 0
                // for the next order. The sum lives outside the loop over the pages, since an
                // order may continue on a further page.
                QCOMPARE(centimos(m.captured(1)), std::exchange(nDeOrden, 0));
            }
        }
        // The title and the total of an order must be on a page with lines of it.
        QVERIFY(!orden.match(lineas.value(lineas.size() - 2)).hasMatch() && !total.match(lineas.first()).hasMatch());
        const QString szPie = lineas.last().simplified(), szPagina = QString("Página %1 de 44").arg(n + 1);
        // Each page but the last, index 43, ends in the sum carried forward, which covers all
        // lines from the first page on.
        QCOMPARE(szPie, n == 43 ? szPagina : "Suma y sigue " + QLocale("es_ES").toString(double(nTodas) / 100, 'f', 2) + ' ' + szPagina);
    }
    QCOMPARE(nOrden, 400);
    QCOMPARE(nLineas, 1000);
    QCOMPARE(nTodas, 12479855);
    QVERIFY(paginas.last().contains("Total 124.798,55"));
}

void tst_Informe::dialogoCancelado()
{
    // A cancelled dialog must leave the folder as it was, without even an empty file.
    const QStringList antes = QDir(m_casa.path()).entryList();
    DisparaImprimir([](QFileDialog &dialogo) { dialogo.reject(); });
    QCOMPARE(QDir(m_casa.path()).entryList(), antes);
    QCOMPARE(m_mensajes, QStringList());
}

// The lines are in the cache, but not their masters. Without the server, the report must
// fail with a single message and leave no file.
void tst_Informe::sinServidorHayUnSoloAviso()
{
    auto *pLista = static_cast<VCProcesadorListaClient *>(ProcesadorClient_CargarLista(
        m_pRaiz, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS")->GetFullID(), VCIdentificadorPrimario("ORDENES"), {}));
    QVERIFY(pLista);
    pLista->InitObjetoMain(GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, "TALLER", "INF_LINEAS"));
    VCImpresorInformes impresor(pLista);
    const unsigned int nLineas = pLista->GetTabladir().GetCuenta();
    // Brings each line into the cache while the server still runs. Their masters are then dropped
    // from the caches, so the report can get the lines but has to ask the server for the rest.
    for (unsigned int n = 0; n < nLineas; n++)
        QVERIFY(pLista->LeerFicha(pLista->GetTabladir().GetDir(n)));
    for (char const *pszMaestro : {"ORDENES", "CLIENTES", "ARTICULOS"})
        m_pRaiz->GetSucursalDatos("tallerdat.kcd")->GetCacheRegistros(VCIdentificadorPrimario(pszMaestro))->RemoveAll();
    // The printer is prepared before the server goes, so that the failure happens in Run() and
    // nowhere earlier.
    QVERIFY(impresor.InitPrinterModeFile(m_casa.filePath("sin.pdf")));
    m_servidor.Mata();
    QVERIFY(!impresor.Run());
    QCOMPARE(m_mensajes, QStringList("Error de lectura al calcular informe\n\nEl servidor no responde. Vuelva a intentarlo cuando esté disponible."));
    // Records that can't be read must stay in the list: a lost server isn't the same as deleted
    // records.
    QCOMPARE(pLista->GetTabladir().GetCuenta(), nLineas);
    QVERIFY(!QFile::exists(m_casa.filePath("sin.pdf")));
}

QTEST_MAIN(tst_Informe)
#include "tst_informe.moc"
