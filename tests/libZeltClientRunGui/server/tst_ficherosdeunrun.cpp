// Runs import files and export lines, while another client locks a record that they need. Their changes to files belong to
// the same transaction as their records, so nothing is imported or exported twice, and nothing is left out.
#include "dialogosprueba.h"
#include "ensayo.h"
#include "processes/vcrunvariables.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "script/marcoscript.h"
#include "scripts/vckorlanappclientobjectforscript.h"

using T = EMITipoMapObjeto;

// Each row of the test names a process, a record for the other client to lock and the time of the
// lock, or -1 for a crash of the server. The test first fills the tables or the folder, takes the
// lock, and starts the process directly or in the queue. When the queue is empty, it writes what
// is left in tables and folder as one string and compares it with that of the row. The processes
// and scripts below are texts that CreaProcesosConFicheros puts into a box before the tests run.
// Their loops have the 5 of Ficheros written out, so both must change together.
static constexpr int Ficheros = 5, Pedidos = 60;

// Adds an order for each file in the folder, and adds 1 to the account with the same number.
static constexpr char szImportaGuion[] = R"(
var carpeta = theRoot.varToString('CARPETA'), cuentas = new VRegisterList(theRoot);
cuentas.setTable('TALLERDAT/CUENTAS');
for (var i = 1; i <= 5; i++) {
    if (!theApp.existsFile(carpeta + 'pedido' + i))
        continue;
    theRoot.beginTrans('Pedido ' + i);
    var pedido = new VRegister(theRoot);
    pedido.setTable('TALLERDAT/PEDIDOS');
    pedido.setField('NAME', 'pedido' + i);
    pedido.addRegister();
    cuentas.load('ID', [i]);
    var cuenta = cuentas.readLockingAt(0);
    cuenta.setField('SALDO', cuenta.fieldToInt('SALDO') + 1);
    cuenta.modifyRegister();
    if (theRoot.commitTrans())
        theApp.renameFile(carpeta + 'pedido' + i, carpeta + 'hecho' + i);
})";

// The file moves first. If account 3 is locked, pedido3 has already been renamed and its order
// added when the run reaches the lock, so both have to be undone before another attempt. Two more
// processes are made from this text by appending and replacing, so its indentation and instruction
// names matter there too.
static constexpr char szImporta[] = R"(
        For | I | 1 | I < 6 | 1
            RenombrarFichero | CARPETA + "pedido" + I | CARPETA + "hecho" + I | OK
            If | OK
                CrearNuevaFichaMemoria | pedido | PEDIDOS
                    ModificarCampo | NAME | "pedido" + I
                AltaFicha | pedido
                CargarLista | CUENTAS | ID | I
                    RecorrerListaLecturaEscritura
                        ModificarCampo | SALDO | #SALDO + 1)";

// Account 7 comes after the call, so a lock on it is met when the server has already moved all
// five files for this caller.
static constexpr char szImportaAlli[] = R"(
        CargarLista | CUENTAS | ID | 6
            RecorrerListaLecturaEscritura
                ModificarCampo | SALDO | #SALDO + 1
        CrearManejadorObjeto | m | IMPORTA
        SetVariableLocalObjeto | m | CARPETA | CARPETA
        DispararObjeto | m | 2
        CargarLista | CUENTAS | ID | 7
            RecorrerListaLecturaEscritura
                ModificarCampo | SALDO | #SALDO + 1)";

// This process and the next one run on the server, in the transaction of their caller. The
// second one renames the same files again.
static constexpr char szAnotaPedidos[] = R"(
        For | I | 1 | I < 6 | 1
            RenombrarFichero | CARPETA + "pedido" + I | CARPETA + "anotado" + I | OK
            If | OK
                CrearNuevaFichaMemoria | pedido | PEDIDOS
                    ModificarCampo | NAME | "pedido" + I
                AltaFicha | pedido)";

// Each file has now been moved twice, as from pedido3 to anotado3 to hecho3. It gets back to
// pedido3 only if the later move is undone first.
static constexpr char szCuentaPedidos[] = R"(
        For | I | 1 | I < 6 | 1
            RenombrarFichero | CARPETA + "anotado" + I | CARPETA + "hecho" + I
            CargarLista | CUENTAS | ID | I
                RecorrerListaLecturaEscritura
                    ModificarCampo | SALDO | #SALDO + 1)";

// This process changes no record itself. ForzarTransaccion comes before the calls so that both
// work in one transaction.
static constexpr char szImportaPorTurnos[] = R"(
        ForzarTransaccion
        CrearManejadorObjeto | m | ANOTA_PEDIDOS
        SetVariableLocalObjeto | m | CARPETA | CARPETA
        DispararObjeto | m | 2
        CrearManejadorObjeto | n | CUENTA_PEDIDOS
        SetVariableLocalObjeto | n | CARPETA | CARPETA
        DispararObjeto | n | 2)";

// Only reads. It is called between the move of a file and the first record of its order, and must
// not separate the two.
static constexpr char szPregunta[] = R"(
        CargarLista | CUENTAS | ID | 1)";

// Moves a file without touching any record, so the file is the only trace of this transaction.
static constexpr char szMueveUno[] = R"(
        ForzarTransaccion
        RenombrarFichero | CARPETA + "pedido1" | CARPETA + "hecho1")";

// The wait is appended after the call, so the server dies when MUEVE_UNO has ended but its caller
// hasn't.
static constexpr char szMueveAntes[] = R"(
        CrearManejadorObjeto | m | MUEVE_UNO
        SetVariableLocalObjeto | m | CARPETA | CARPETA
        DispararObjeto | m | 0)";

static constexpr char szHaceCarpeta[] = R"(
        CrearDirectorio | CARPETA + "hechos" | 0)";

// Each order has its own transaction, so those before the locked one are already committed when
// the run reaches it. In this raw string the \n stays an escape for the script to read.
static constexpr char szExportaGuion[] = R"(
importClass('VTextFile');
var pedidos = new VRegisterList(theRoot), fichero = new VTextFile(theRoot.varToString('CARPETA') + 'lineas');
pedidos.setTable('TALLERDAT/PEDIDOS');
pedidos.load('HECHO', [0]);
fichero.open(6);
for (var i = 0; i < pedidos.size(); i++) {
    theRoot.beginTrans('Pedido');
    var pedido = pedidos.readLockingAt(i);
    fichero.write(pedido.fieldToString('NAME') + '\n');
    pedido.setField('HECHO', 1);
    pedido.modifyRegister();
    theRoot.commitTrans();
})";

// The line is written before its order gets HECHO = 1. If a locked order stops the loop, the lines
// written so far must go as well, or the next attempt would write them again.
static constexpr char szExporta[] = R"(
        FicheroAbrir | f | CARPETA + "lineas" | 3
            CargarLista | PEDIDOS | HECHO | 0
                RecorrerListaLecturaEscritura
                    FicheroGrabarLinea | f | #NAME
                    ModificarCampo | HECHO | 1)";

static constexpr char szAnota[] = R"(
        FicheroAbrir | f | CARPETA + "lineas" | 3
            FicheroGrabarLinea | f | NOTA)";

// The called process opens the same file while this one still has it open. The ending " llamado"
// makes the two lines of an order different, so 60 orders give 120 different lines.
static constexpr char szExportaPorTurnos[] = R"(
        CrearManejadorObjeto | m | ANOTA_LINEA
        SetVariableLocalObjeto | m | CARPETA | CARPETA
        FicheroAbrir | f | CARPETA + "lineas" | 3
            CargarLista | PEDIDOS | HECHO | 0
                RecorrerListaLecturaEscritura
                    FicheroGrabarLinea | f | #NAME
                    SetVariableLocalObjeto | m | NOTA | #NAME + " llamado"
                    DispararObjeto | m | 0
                    ModificarCampo | HECHO | 1)";

static void CreaProcesosConFicheros(VCMapCaja *pDatos, VCMapCaja *pCaja)
{
    VCMapObjeto *pPedidos = Maestra(pDatos, "PEDIDOS", "Pedido", "Pedidos");
    // New orders get only a NAME, and the exports look for HECHO = 0, so a field that was never
    // set has to count as 0.
    Campo(pPedidos, EMITipoCampo::Numerico, "HECHO", "Hecho", 1);
    // The exports load by this key. It must accept duplicates, because all 60 orders start with
    // the same value.
    Indice(pPedidos, EMITipoIndice::AceptaRepetidas, {"HECHO"});
    // The added If stands at the level of the loop over the account, so the run waits in the round
    // of the third file, with pedido4 and pedido5 still in place.
    const QByteArray baAMedias = QByteArray(szImporta) + R"(
                    If | I = 3)" + Espera(16);
    // The first new instruction takes over the indentation of the replaced name. The others bring
    // their own 16 spaces, to stay inside the If.
    const QByteArray baPregunta = QByteArray(szImporta).replace("CrearNuevaFichaMemoria", "CrearManejadorObjeto | q | PREGUNTA\n"
                                                                "                DispararObjeto | q | 2\n                CrearNuevaFichaMemoria");
    // The first element spells out std::pair and QByteArray, which fixes the type that the braced
    // ones convert to.
    for (auto const &[pszID, baTexto] : {std::pair("IMPORTA_GUION", QByteArray(szImportaGuion)), {"IMPORTA", szImporta}, {"IMPORTA_ALLI", szImportaAlli},
                                         {"IMPORTA_A_MEDIAS", baAMedias}, {"MUEVE_UNO", szMueveUno},
                                         {"MUEVE_ANTES", szMueveAntes + Espera()}, {"HACE_CARPETA", szHaceCarpeta + Espera()},
                                         {"EXPORTA_GUION", szExportaGuion}, {"EXPORTA", szExporta},
                                         {"ANOTA_PEDIDOS", szAnotaPedidos}, {"CUENTA_PEDIDOS", szCuentaPedidos}, {"IMPORTA_POR_TURNOS", szImportaPorTurnos},
                                         {"PREGUNTA", szPregunta}, {"IMPORTA_Y_PREGUNTA", baPregunta},
                                         {"ANOTA_LINEA", szAnota}, {"EXPORTA_POR_TURNOS", szExportaPorTurnos}}) {
        VCMapObjeto *pProceso = ConVariables(Proceso(pCaja, pszID, pszID));
        // All processes get the same variables, whether they use them or not, so the test can set
        // CARPETA in whichever one a row names.
        for (char const *pszVariable : {"CARPETA", "NOTA"})
            Variable(pProceso, pszVariable, EMITipoVariable::Alfabetico);
        Variable(pProceso, "OK", EMITipoVariable::Booleano);
        // The ending of the ID decides the kind: with _GUION the text becomes a script file,
        // otherwise instructions of the process.
        if (!QByteArray(pszID).endsWith("_GUION")) {
            Escribe(pProceso, baTexto);
            continue;
        }
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        QString szFichero = Fichero(pCaja, QByteArray("js/") + pszID + ".js", baTexto);
        // The path goes through this call before it is stored in the process below, so keep this
        // order.
        pCaja->PonerMacrosJavaScript_Path(szFichero);
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    }
}

class tst_FicherosDeUnRun : public QObject
{
    Q_OBJECT
private slots:
    void unaVezCadaUno_data();
    void unaVezCadaUno();
};

void tst_FicherosDeUnRun::unaVezCadaUno_data()
{
    // Names of the stored orders, then the files in the folder. A missing, repeated or
    // half-imported order changes one side or the other.
    const QString szImportados = "pedido1, pedido2, pedido3, pedido4, pedido5 / hecho1, hecho2, hecho3, hecho4, hecho5";
    // Orders marked as exported, then different lines out of all lines. A line written twice would
    // give "60 of 61".
    const QString szExportados = "60 of 60 / lineas: 60 of 60";
    QTest::addColumn<QByteArray>("baProceso");
    QTest::addColumn<bool>("bEnCola");
    QTest::addColumn<QByteArray>("baTabla");             // table of the record that the other client locks
    QTest::addColumn<int>("nFicha");
    QTest::addColumn<int>("nRetenida");                  // milliseconds of the lock; -1: the server crashes
    QTest::addColumn<QString>("szQueda");
    QTest::newRow("a script commits an order and then moves its file") << QByteArray("IMPORTA_GUION") << false << QByteArray("CUENTAS") << 3 << 3000 << szImportados;
    QTest::newRow("a process moves a file and then adds its order") << QByteArray("IMPORTA") << false << QByteArray("CUENTAS") << 3 << 3000 << szImportados;
    QTest::newRow("the server imports in its caller's transaction") << QByteArray("IMPORTA_ALLI") << false << QByteArray("CUENTAS") << 7 << 3000 << szImportados;
    QTest::newRow("two processes of the server in turn") << QByteArray("IMPORTA_POR_TURNOS") << false << QByteArray("CUENTAS") << 3 << 3000 << szImportados;
    QTest::newRow("a question to the server between move and order") << QByteArray("IMPORTA_Y_PREGUNTA") << false << QByteArray("CUENTAS") << 3 << 3000 << szImportados;
    QTest::newRow("lines by two processes in turn") << QByteArray("EXPORTA_POR_TURNOS") << false << QByteArray("PEDIDOS") << 30 << 3000
                                               << QString("60 of 60 / lineas: 120 of 120");
    QTest::newRow("a line, its order and a commit") << QByteArray("EXPORTA_GUION") << false << QByteArray("PEDIDOS") << 30 << 3000 << szExportados;
    QTest::newRow("all lines at once, in the queue") << QByteArray("EXPORTA") << true << QByteArray("PEDIDOS") << 30 << 9000 << szExportados;
    // The rows with a crash name account 7, which their processes don't use, so only the crash
    // disturbs them. No order may be stored, hence nothing before the first slash.
    QTest::newRow("a queue whose server dies") << QByteArray("IMPORTA_A_MEDIAS") << true << QByteArray("CUENTAS") << 7 << -1
                                               << " / hecho1, hecho2, hecho3, pedido4, pedido5 / told";
    QTest::newRow("a queue whose server dies when only a file has been moved for good") << QByteArray("MUEVE_ANTES") << true << QByteArray("CUENTAS") << 7 << -1
                                               << " / hecho1, pedido2, pedido3, pedido4, pedido5 / told";
    QTest::newRow("a queue whose server dies when it has made a folder") << QByteArray("HACE_CARPETA") << true << QByteArray("CUENTAS") << 7 << -1
                                               << " / pedido1, pedido2, pedido3, pedido4, pedido5 / told";
}

void tst_FicherosDeUnRun::unaVezCadaUno()
{
    QFETCH(QByteArray, baProceso);
    QFETCH(bool, bEnCola);
    QFETCH(int, nRetenida);
    // The prefix of the ID chooses both the preparation and the way the result is read, so a new
    // export process must keep it.
    const bool bExporta = baProceso.startsWith("EXPORTA");
    const QTemporaryDir carpeta;
    Ensayo ensayo;
    QVERIFY(ensayo.Abre());
    // Accounts 1 to 5 belong to the files, and IMPORTA_ALLI also needs 6 and 7.
    for (int i = 1; i <= 7; i++)
        QCOMPARE(ensayo.Alta("CUENTAS", {{"NAME", QString("Cuenta")}}), 0);
    for (int i = 1; bExporta && i <= Pedidos; i++)
        QCOMPARE(ensayo.Alta("PEDIDOS", {{"NAME", QStringLiteral("pedido%1").arg(i)}}), 0);
    // Opening for writing creates an empty file, and the temporary QFile closes it at once.
    for (int i = 1; !bExporta && i <= Ficheros; i++)
        QVERIFY(QFile(carpeta.filePath(QStringLiteral("pedido%1").arg(i))).open(QIODevice::WriteOnly));
    // The branch owns the new object.
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(ensayo.m_pRaiz, ensayo.m_pRaiz));
    // Declared after ensayo, so it runs first at the end and the global pointer is cleared before
    // the branch goes.
    const auto retira = qScopeGuard([] { SetAppGlobalForJavaScript(nullptr); });
    QList<VCKrtlMail *> antes, ahora;
    // Messages from before the run, so that only newer ones count below.
    GetGestorKurioClient()->GetKuriosRecibidos(antes);

    unsigned int nTransaccion = 0;
    QFETCH(QByteArray, baTabla);
    QFETCH(int, nFicha);
    QVERIFY(ensayo.m_pRaiz->IniciarTransaccion("Colega", &nTransaccion));
    // The change holds the lock for as long as its transaction is open. Since that is aborted
    // later, the new name never stays.
    QCOMPARE(ensayo.Cambia(baTabla, unsigned(nFicha), {{"NAME", QString("En uso")}}, nTransaccion), 0);
    const std::unique_ptr<QThread> pColega(QThread::create([&] {
        // For a crash, -1 becomes 0 and the lock ends at once. Without qMax the conversion to
        // unsigned would give a sleep of about 49 days.
        QThread::msleep(unsigned(qMax(0, nRetenida)));
        ensayo.m_pRaiz->AbortarTransaccion(nTransaccion);
    }));
    pColega->start();

    const Avisos si(QMessageBox::Yes);                   // the user always lets the run begin again
    const VCProcesadorDestroyer p(ensayo.m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, baProceso)));
    // The processes join CARPETA and the file name directly, so the path needs its final slash.
    p->m_pRunVariables->SetDato(Id("CARPETA"), VCDato(carpeta.path() + '/'));
    const bool bHecho = bEnCola ? p->EjecutarProcesoPlano4(p->m_pMOMain, true) : p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
    if (nRetenida < 0) {
        // The server may die only after the run has reached its wait. Earlier, the files might not
        // have been changed yet.
        QTRY_COMPARE(ensayo.Global("LLEGADAS"), 1);
        ensayo.m_servidor.Mata();
        QVERIFY(ensayo.m_servidor.Empieza() && ensayo.Conecta());
        ensayo.PonGlobal("SIGUE", 1);
    }
    // A queued run goes on after the call above has returned, so tables and folder may be read
    // only when the queue is empty.
    QTRY_COMPARE_WITH_TIMEOUT(ensayo.Cola(), QString("0 / /"), 60000);
    // The thread uses ensayo and nTransaccion by reference, so it has to end before they do.
    pColega->wait();
    QVERIFY(bHecho);

    QString szQueda;
    if (bExporta) {
        QFile lineas(carpeta.filePath("lineas"));
        // If the file is missing the list is empty, which gives "0 of 0" and a clear difference.
        const QStringList exportadas = lineas.open(QIODevice::ReadOnly) ? QString(lineas.readAll()).split('\n', Qt::SkipEmptyParts) : QStringList();
        // Counting the character 1 in the whole column works because HECHO has a single digit. The
        // set drops repeated lines, so its size shows duplicates.
        szQueda = QStringLiteral("%1 of %2 / lineas: %3 of %4").arg(ensayo.Columna("PEDIDOS", "HECHO").count('1')).arg(Pedidos)
                      .arg(QSet<QString>(exportadas.begin(), exportadas.end()).size()).arg(exportadas.size());
    } else {
        // Only files are listed, so the folder made by HACE_CARPETA doesn't appear in the result.
        szQueda = ensayo.Columna("PEDIDOS") + " / " + QDir(carpeta.path()).entryList(QDir::Files).join(", ");
    }
    GetGestorKurioClient()->GetKuriosRecibidos(ahora);
    // Skips as many messages as there were before, which relies on new ones being at the end of
    // the list. The message wanted has the ID of the process as its subject.
    if (nRetenida < 0 && std::any_of(ahora.begin() + antes.size(), ahora.end(), [&](auto *pAviso) { return pAviso->m_szAsunto == baProceso; }))
        szQueda += " / told";
    QTEST(szQueda, "szQueda");
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    // Comes before the tests, because they need the boxes with these processes.
    Ensayo::EscribeSiLoPiden(CreaProcesosConFicheros);
    tst_FicherosDeUnRun prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_ficherosdeunrun.moc"
