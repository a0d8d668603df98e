// Processes in the background of the client. Pipes in the background, in the foreground and on the server.
#include "background/vcgestormultitareaclient.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reports/informe.h"
#include "catalogue/views/localizador.h"
#include "dialogosprueba.h"
#include "libZeltClientRunGui/server/ensayo.h"
#include "platform/server/lineamala.h"
#include "processes/data/tubos.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcrunvariables.h"
#include "script/marcoscript.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include <QApplication>

using T = EMITipoMapObjeto;
using O = EMIOrigenDeDatos;

// Builds the table COPIAS, the pipes that copy records into it, into DIARIO and into CUENTAS, and
// the process TUBOS that runs them. CreaFondoEnsayo calls it first, and its steps CORTA_TUBO and
// CORTA_MAESTRO use what is made here.
static void CreaTubosEnsayo(VCMapCaja *pDatos, VCMapCaja *pCaja)
{
    VCMapObjeto *pCopias = Maestra(pDatos, "COPIAS", "Copia", "Copias");
    CrearEnlace(Tabla("CUENTAS"), pCopias, false);
    // The pipe COPIA has an empty formula for PESO and asks for initial contents, so its records
    // get this 9.
    Campo(pCopias, EMITipoCampo::Numerico, "PESO", "Peso", 3)->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("9"));
    // The source names are a, b, a. The unique key refuses the second a, so a pipe over the three
    // records stores two.
    Indice(pCopias, EMITipoIndice::ClaveUnica, {"NAME"});
    // Entries without a field name fill the target's fields in order. ID becomes 11, 12 and 13 for
    // the source records 1, 2 and 3.
    Tubo(pCaja, T::TuboFicha, "POR_POSICION", "Por posición", "SIN_TRIGGER", "DIARIO", {{"", "#ID + 10"}, {"", "#NAME"}, {"", "1"}});
    // Writes the name that the trigger below refuses, so the instructions under this pipe must not
    // run.
    Tubo(pCaja, T::TuboFicha, "NEGADO", "Negado", "SIN_TRIGGER", "CUENTAS", {{"NAME", "\"niega\""}});
    // COPIAS has no field NO_HAY. The pipe must copy the other fields all the same.
    VCMapObjeto *pTubo = Tubo(pCaja, T::TuboLista, "COPIA", "Copia", "SIN_TRIGGER", "COPIAS", {{"NO_HAY", "1"}, {"PESO", ""}, {"NAME", "#NAME"}});
    pTubo->SetDataPropiedad(FilaTuboLista::UsarContenidoInicialEnDestino, true);
    pTubo->SetDataPropiedad(FilaTuboLista::CampoEnlazadoATablaMaestraEnDestino, Id("CUENTAS"));
    // Needs a new CUENTAS record as master of the copies, which a user fills in with the form set
    // below.
    pTubo = Tubo(pCaja, T::TuboLista, "CON_MAESTRO", "Con maestro", "SIN_TRIGGER", "COPIAS", {{"NAME", "#NAME"}});
    pTubo->SetDataPropiedad(FilaTuboLista::AltaDeMaestroEnDestino, true);
    pTubo->SetDataPropiedad(FilaTuboLista::CampoEnlazadoATablaMaestraEnDestino, Id("CUENTAS"));
    pTubo->SetDataPropiedad(FilaTuboLista::FormularioDeLaTablaMaestra, DeTabla(pCaja, T::Formulario, "CUENTAS", "F_CUENTA", "Cuenta")->GetFullID());
    Escribe(CrearTriggerTabla(Tabla("CUENTAS"), EMITipoTrigger::AltaAnterior), "If | #NAME = \"niega\"\n    SetRetornoProcesoNo");
    Escribe(ConVariables(Proceso(pCaja, "TUBOS", "Tubos")), R"(
        CrearNuevaFichaMemoria | cuenta | CUENTAS
            ModificarCampo | ID | 4
        AltaFicha | cuenta
        CargarLista | SIN_TRIGGER | ID
            RecorrerListaSoloLectura
                EjecutarTuboFicha | POR_POSICION
                    SetVariableLocal | I | I + #ID
                EjecutarTuboFicha | NEGADO
                    SetVariableLocal | I | 0
            EjecutarTuboLista | CON_MAESTRO
                SetVariableLocal | I | 0
            EjecutarTuboListaInducido | COPIA | cuenta
                SetVariableLocal | I | I * 10 + sysListSize)" + Anota("I"));
}

// Instructions during which the connection breaks. nCuenta: their result if the process succeeds all the same.
static const struct PasoCortado
{
    // Identifier of the process made for this step, and the name of its test rows.
    char const *pszID;
    bool bEnCache;                                       // the process has read the records before
    // Starts with a line break and twelve spaces, which puts the step beside TitularTransaccion
    // and under CargarLista in the process text.
    char const *pszPaso;
    // The source records have the IDs 1, 2, 3 and the names a, b, a. A loop counts 3, the sum is
    // 6, a script that yields 2 for three records also gives 6, the filter leaves 2, and the pipe
    // stores 2 because a repeats. The new record gets ID 4. The sum over COPIAS is 1, from its one
    // record linked to account 1.
    int nCuenta;
} aPasosCortados[] = {
    {"CORTA_BLOQUEO", true, "\n            RecorrerListaLecturaEscritura\n                SetVariableLocal | I | I + 1", 3},
    {"CORTA_TUBO", true, "\n            EjecutarTuboLista | COPIA\n                SetVariableLocal | I | sysListSize", 2},
    {"CORTA_SUMA", false, "\n            CalcularFormulaSobreLista | #ID | 0 | 0 | I", 6},
    {"CORTA_SUMA_SERVIDOR", false, "\n            CalcularFormulaSobreLista | #ID | 0 | 2 | I", 6},
    {"CORTA_SUMA_SCRIPT", false, "\n            CalcularFormulaSobreLista | JavaScript:\\nvar n = 2;\\nn | 0 | 2 | I", 6},
    {"CORTA_RECORRIDO", false, "\n            RecorrerListaSoloLectura\n                SetVariableLocal | I | I + 1", 3},
    {"CORTA_FILTRO", false, "\n            FiltrarLista | #ID > 1\n            SetVariableLocal | I | sysListSize", 2},
    {"CORTA_ORDEN", false, "\n            OrdenarLista | #NAME\n            SetVariableLocal | I | sysListSize", 3},
    {"CORTA_MAESTRO", false, "\n            CargarLista | COPIAS | ID\n                CalcularFormulaSobreLista | #CUENTAS.ID | 0 | 0 | I", 1},
    {"CORTA_ALTA", true, "\n            CrearNuevaFichaMemoria | x | SIN_TRIGGER\n            AltaFicha | x\n                SetVariableLocal | I | #ID", 4},
};

// Adds what the background tests run: the queue FILA, short processes that leave their result in
// DIARIO, one process for each row of aPasosCortados, and reports that print to a file.
static void CreaFondoEnsayo(VCMapCaja *pDatos, VCMapCaja *pCaja)
{
    CreaTubosEnsayo(pDatos, pCaja);
    Nuevo(pCaja, T::Cola, "FILA", "Fila");
    // Makes a process with its variables and its text. Without the last two arguments it has no
    // origin, so it can start without a record or a list.
    const auto proceso = [pCaja](char const *pszID, QByteArray const &baTexto, O eOrigen = O::Ninguno, char const *pszTabla = nullptr) {
        VCMapObjeto *pProceso = ConVariables(Proceso(pCaja, pszID, pszID, eOrigen, pszTabla));
        Escribe(pProceso, baTexto);
        return pProceso;
    };
    proceso("DE_FICHA", Anota("#NAME"), O::Ficha, "SIN_TRIGGER");
    proceso("DE_LISTA", Anota("\"\" + sysListPos + \"/\" + sysListSize"), O::Lista, "SIN_TRIGGER");
    // The third parameter says where the called process runs: 0 within the caller, 1 in the
    // background, 2 on the server.
    proceso("LLAMA_SIN_FIN", "EjecutarProceso | SIN_FIN | 0");
    proceso("PIDE_SIN_FIN", "ForzarTransaccion\nEjecutarProceso | SIN_FIN | 2");
    proceso("DELEGA", "EjecutarProceso | ANOTA | 1 | | | FILA\nEjecutarProceso | ANOTA | 1");
    DeTabla(pCaja, T::Localizador, "CUENTAS", "L_CUENTA", "Cuenta")
        ->SetDataPropiedad(FilaLocalizador::Rejilla, Rejilla(pCaja, "CUENTAS", "R_CUENTA", "Cuentas")->GetFullID());
    // Shows an object and notes the answer. A background process can't open a window, so
    // sinVentanas expects 0 for both.
    for (char const *pszObjeto : {"F_CUENTA", "L_CUENTA"})
        proceso(QByteArray("MUESTRA_") + pszObjeto, QByteArray("CrearManejadorObjeto | o | ") + pszObjeto + "\nDispararObjeto | o | 0 | I" + Anota("\"mostrado \" + I", -8));
    for (PasoCortado const &paso : aPasosCortados) {
        // The first note is written before the cut, so that a rollback can be told from a partial
        // result. The title corta is the signal on which redCortada breaks the line, so the loop
        // that fills the cache has to come before it. The last note holds the count.
        proceso(paso.pszID, Anota("\"a medias\"") + R"(
        CargarLista | SIN_TRIGGER | ID)" + (paso.bEnCache ? "\n            RecorrerListaSoloLectura\n                Rem" : "") + R"(
            TitularTransaccion | "corta")" + paso.pszPaso + Anota("\"\" + I"));
    }
    proceso("A_MEDIAS", Anota("\"a medias\""));
    // Here the first note comes from a called process, so a rollback must cover that one's work
    // too.
    proceso("CORTA_TRAS_OTRO", R"(
        EjecutarProceso | A_MEDIAS | 0
        CargarLista | SIN_TRIGGER | ID
            TitularTransaccion | "corta"
            RecorrerListaSoloLectura
                SetVariableLocal | I | I + 1)" + Anota("\"\" + I"));
    proceso("NADA", "");
    VCMapObjeto *pScript = proceso("DESDE_SCRIPT", "");
    pScript->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
    pScript->SetDataPropiedad(FilaProceso::FicheroScript, Fichero(pCaja, "js/fondo.js", R"(
        importClass("VProcess");
        var p = new VProcess(theRoot);
        p.setProcess("TALLER/ANOTA");
        p.setVar("TEXTO", "script");
        p.exec(VProcess.RunInNewThread);)"));
    VCMapObjeto *pInforme = DeTabla(pCaja, T::Informe, "SIN_TRIGGER", "A_FICHERO", "A fichero");
    SetSalidaInforme(pInforme, EMISalidaInforme::Fichero);
    // The path is taken from the global FRASE, which sinVentanas points into its temporary folder.
    SetPathFicheroInforme(pInforme, Formula("$tallerdat.kcd@FRASE"));
    SetSalidaInforme(DeTabla(pCaja, T::Informe, "SIN_TRIGGER", "PREGUNTA", "Pregunta"), EMISalidaInforme::Fichero);
    // PREGUNTA has no path for its file and comes first: A_FICHERO must be printed in spite of it.
    proceso("IMPRIME", "CargarLista | SIN_TRIGGER | ID\n    ImprimirInforme | PREGUNTA\n    ImprimirInforme | A_FICHERO");
}

// Runs processes, mainly in background threads, against a new test server for each test. They
// leave texts in the table DIARIO, and the tests compare these after the threads have ended.
// Messages to the user gather in m_avisos. A test that expects some must take them out, because
// cleanup fails on what is left.
class tst_FondoYTubos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void cleanup();

    void sobreLosDatosDelLlamante();
    void loQueNoSePuedeSeDice();
    void desdeOtroProceso();
    void sinVentanas();
    void colaEnOrden();
    void colaNoPierdeNinguno();
    void colaALaVistaMientrasLee();
    void interrumpidoSeDeshace_data();
    void interrumpidoSeDeshace();

    void tubos_data();
    void tubos();
    void tuboConMaestro();
    void esperaLoQueEstaEnUso();
    void detenidoPorElUsuario();
    void redCortada_data();
    void redCortada();

private:
    // The processor has no record or list behind it. The returned holder destroys it.
    VCProcesadorDestroyer Prepara(char const *pszProceso) const
    {
        return VCProcesadorDestroyer(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, pszProceso)));
    }
    // Tells whether the process was accepted, not how it ended. Without a queue it gets a thread
    // of its own.
    static bool Lanza(VCProcesador &llamante, char const *pszProceso, VCIdentificadorRef const &cola = {})
    {
        return llamante.EjecutarProcesoPlano2(Ensayo::Objeto(T::Proceso, pszProceso), cola);
    }
    // The temporary processor is gone when this returns, so the background process can't depend on
    // its caller.
    bool Lanza(char const *pszProceso, VCIdentificadorRef const &cola = {}) const { return Lanza(*Prepara(pszProceso), pszProceso, cola); }
    static VCIdentificadorRef Fila() { return Ensayo::Ref(T::Cola, "FILA"); }
    // Handles events while it waits, so messages from the threads can arrive. Gives false after 30
    // seconds.
    static bool Acaba() { return QTest::qWaitFor([] { return !GetGestorMultitarea()->HayThreadsEjecutandose(); }, 30000); }
    QString Diario() const { return m_pEnsayo->Columna("DIARIO"); }

    std::unique_ptr<Ensayo> m_pEnsayo;
    QStringList m_avisos;
};

void tst_FondoYTubos::initTestCase()
{
    RegisterMetaTypes_BasicaLib();
    RegisterMetaTypes_ClientRunGuiLib();
    CreateGestorMultitarea();
    // With this as receiver, Qt queues a message from another thread until this thread handles
    // events. Tests therefore wait for such messages with QTRY_COMPARE.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &szTexto) { m_avisos.append(szTexto); });
}

void tst_FondoYTubos::init()
{
    m_avisos.clear();
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    // The queue FILA is an object of the opened boxes, so this has to follow Abre.
    GetGestorMultitarea()->CrearAllColas();
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(m_pEnsayo->m_pRaiz, m_pEnsayo->m_pRaiz));
    // These records get the IDs 1, 2 and 3, on which many expected results rest.
    for (char const *pszNombre : {"a", "b", "a"})
        QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString(pszNombre)}}), 0);
}

void tst_FondoYTubos::cleanup()
{
    // The threads must end before the database they work on goes away, and the script object goes
    // before the root it was given. The events handled last deliver queued messages, which the
    // comparison would otherwise not see.
    QVERIFY(GetGestorMultitarea()->Termina());
    SetAppGlobalForJavaScript(nullptr);
    m_pEnsayo.reset();
    QCoreApplication::processEvents();
    QCOMPARE(m_avisos, QStringList());
}

// --- Background --------------------------------------------------------------------------------------------------------

void tst_FondoYTubos::sobreLosDatosDelLlamante()
{
    auto pFicha = std::make_unique<VCProcesadorFichaClient>(m_pEnsayo->Datos(), Id("SIN_TRIGGER"));
    std::unique_ptr<VCProcesadorListaClient> pLista(m_pEnsayo->Lista("SIN_TRIGGER", "ID", nullptr));
    // Positions start at 0, so DE_LISTA notes 2/3.
    pLista->m_nDirActual = 1;
    // LENTO waits for the global SIGUE and holds the queue meanwhile. The other two start after
    // their callers have been destroyed below, so they need data of their own from the moment they
    // are queued.
    QVERIFY(pFicha->GetFicha()->Leer(2) && Lanza("LENTO", Fila()) && Lanza(*pFicha, "DE_FICHA", Fila()) && Lanza(*pLista, "DE_LISTA", Fila()));
    pFicha.reset();
    pLista.reset();
    m_pEnsayo->PonGlobal("SIGUE", 1);
    QVERIFY(Acaba());
    QCOMPARE(Diario(), QString("uno, dos, b, 2/3"));
}

void tst_FondoYTubos::loQueNoSePuedeSeDice()
{
    VCProcesadorFichaClient nueva(m_pEnsayo->Datos(), Id("SIN_TRIGGER"));
    const VCProcesadorDestroyer pLista(m_pEnsayo->Lista("DIARIO", "ID", nullptr));
    // Three mismatches: a record that was not read from the table, a list where a record is
    // needed, and a list of another table.
    QVERIFY(!Lanza(nueva, "DE_FICHA") && !Lanza(*pLista, "DE_FICHA", Fila()) && !Lanza(*pLista, "DE_LISTA"));
    // The reference names a process and not a queue.
    QVERIFY(!Lanza("NADA", Ensayo::Ref(T::Proceso, "ANOTA")));
    QVERIFY(!GetGestorMultitarea()->HayThreadsEjecutandose());
    QCOMPARE(m_avisos.size(), 4);
    QCOMPARE(std::exchange(m_avisos, {}).last(), QString("No se ejecuta NADA: no existe la cola ANOTA"));
}

void tst_FondoYTubos::desdeOtroProceso()
{
    // Acaba between the two launches settles their order in DIARIO. The script sets TEXTO, so its
    // note differs from the two of DELEGA.
    QVERIFY(Lanza("DELEGA") && Acaba() && Lanza("DESDE_SCRIPT") && Acaba());
    QCOMPARE(Diario(), QString("de, de, script de"));
}

void tst_FondoYTubos::sinVentanas()
{
    const QTemporaryDir carpeta;
    m_pEnsayo->m_pRaiz->SetVariableGlobal(Ensayo::Ref(T::Variable, "FRASE"), VCDato(carpeta.filePath("a.pdf")));
    QVERIFY(Lanza("MUESTRA_F_CUENTA") && Lanza("MUESTRA_L_CUENTA") && Lanza("IMPRIME") && Acaba());
    QCOMPARE(Diario(), QString("mostrado 0, mostrado 0"));
    QVERIFY(QFile::exists(carpeta.filePath("a.pdf")));
}

void tst_FondoYTubos::colaEnOrden()
{
    VCGestorMultitareaClient &gestor = *GetGestorMultitarea();
    // Describes the first queue in one text: whether its thread runs, then its processes with
    // their percentages, with a star before a running one.
    const auto estado = [&gestor] {
        QList<VCThreadColaProcesosClientInfo> colas;
        gestor.GetInfoColas(colas);
        QString szEstado = colas.first().m_bEjecutando ? "on" : "off";
        for (VCThreadProcesoClientInfo const &proceso : qAsConst(colas.first().m_procesos))
            szEstado += QString(" %1%2=%3").arg(proceso.m_bEjecutando ? "*" : "", proceso.m_szTitulo).arg(proceso.m_nPorcentaje);
        return szEstado;
    };
    QVERIFY(Lanza("LENTO", Fila()) && Lanza("SIN_FIN", Fila()) && Lanza("ANOTA", Fila()));
    gestor.CrearAllColas();                              // a second time: the queue stays
    QTRY_COMPARE(estado(), QString("on *LENTO=40 SIN_FIN=0 ANOTA=0"));
    // SIN_FIN is still waiting at position 1, so it leaves the queue without having started.
    gestor.DetenerProceso(gestor.GetCola(Fila())->GetInfo().m_procesos.at(1).m_nCodigo);
    // This returns while LENTO still waits. Asking before SIGUE is set keeps the thread from going
    // on to ANOTA after LENTO. StopCola then waits for the end, so the state can be compared at
    // once.
    gestor.GetCola(Fila())->stop();
    m_pEnsayo->PonGlobal("SIGUE", 1);
    gestor.StopCola(Fila());
    QCOMPARE(estado(), QString("off ANOTA=0"));
    QCOMPARE(Diario(), QString("uno, dos"));
    gestor.StartCola(Fila());
    QVERIFY(Acaba());
    QCOMPARE(Diario(), QString("uno, dos, de"));
}

// Each process is queued while the queue's thread may be ending after the process before it.
void tst_FondoYTubos::colaNoPierdeNinguno()
{
    VCThreadColaProcesosClient const *pCola = GetGestorMultitarea()->GetCola(Fila());
    for (int i = 0; i < 500; i++) {
        QVERIFY(Lanza("NADA", Fila()));
        // Yields instead of waiting for an event, so the next process is queued as close as
        // possible to the end of this one. A process that got lost would stay in the list until
        // the deadline.
        for (const QDeadlineTimer plazo(20000); !pCola->GetInfo().m_procesos.isEmpty(); QThread::yieldCurrentThread())
            QVERIFY(!plazo.hasExpired());
    }
}

// The GUI thread can list the queues while another thread is queuing a process and waits for the server to send its record.
void tst_FondoYTubos::colaALaVistaMientrasLee()
{
    VCProcesadorFichaClient ficha(m_pEnsayo->Datos(), Id("SIN_TRIGGER"));
    ficha.GetFicha()->m_pRegistro->m_nDir = 2;            // not read yet, so the server must send it
    bool bEnCola = false;
    const std::unique_ptr<QThread> pLanza(QThread::create([&] { bEnCola = Lanza(ficha, "DE_FICHA", Fila()); }));
    // Releases the server after 3 seconds in any case, so a GetInfoColas that blocks makes a check
    // below fail and doesn't hang the test.
    const std::unique_ptr<QThread> pDespierta(QThread::create([this] {
        QThread::sleep(3);
        m_pEnsayo->m_servidor.Congela(false);
    }));
    m_pEnsayo->m_servidor.Congela(true);
    pDespierta->start();
    pLanza->start();
    // Still running after half a second: the launch waits for the record.
    QVERIFY(!pLanza->wait(500));
    QList<VCThreadColaProcesosClientInfo> colas;
    GetGestorMultitarea()->GetInfoColas(colas);
    // The server is still frozen, so GetInfoColas returned without waiting for the launch.
    QVERIFY(pDespierta->isRunning());
    QVERIFY(pDespierta->wait() && pLanza->wait() && bEnCola && Acaba());
    QCOMPARE(Diario(), QString("b"));
}

void tst_FondoYTubos::interrumpidoSeDeshace_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<bool>("enCola");
    QTest::newRow("a loop") << QByteArray("SIN_FIN") << false;
    QTest::newRow("in a called process") << QByteArray("LLAMA_SIN_FIN") << true;
    QTest::newRow("waiting for the server") << QByteArray("PIDE_SIN_FIN") << false;
    QTest::newRow("a script that catches all") << QByteArray("SIN_FIN_JS") << false;
}

void tst_FondoYTubos::interrumpidoSeDeshace()
{
    QFETCH(QByteArray, proceso);
    QFETCH(bool, enCola);
    QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"SALDO", 1}}), 0);
    // ANOTA waits behind the process in the queue and must not start after the interruption.
    QVERIFY(Lanza(proceso, enCola ? Fila() : VCIdentificadorRef()) && (!enCola || Lanza("ANOTA", Fila())));
    // The process must be in the middle of its work when it is interrupted, or there would be
    // nothing to undo.
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    QVERIFY(GetGestorMultitarea()->Termina(20000));
    QVERIFY(!Lanza("ANOTA"));
    // The account keeps its 1, and the diary adds an empty text.
    QCOMPARE(m_pEnsayo->Columna("CUENTAS", "SALDO") + Diario(), QString("1"));
    // This change would fail if the interrupted process had left the record locked.
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 1, {{"SALDO", 2}}), 0);
}

// --- Pipes -------------------------------------------------------------------------------------------------------------

void tst_FondoYTubos::tubos_data()
{
    QTest::addColumn<bool>("enServidor");
    QTest::newRow("client") << false;
    QTest::newRow("server") << true;
}

// The second pipe needs a form that nobody can fill in here. The last record of the third pipe repeats a unique key.
void tst_FondoYTubos::tubos()
{
    QFETCH(bool, enServidor);
    const VCProcesadorDestroyer p = Prepara("TUBOS");
    // The server call returns when the process has ended, while a background process has to be
    // waited for.
    QVERIFY(enServidor ? p->EjecutarProcesoPlano3(p->m_pMOMain, false) : Lanza("TUBOS") && Acaba());
    // The first pipe wrote the records 11, 12 and 13, and the final note took the next ID, 14.
    QCOMPARE(Diario() + " / " + m_pEnsayo->Columna("DIARIO", "ID"), QString("a, b, a, 362 / 11, 12, 13, 14"));
    for (auto const &[pszCampo, pszValores] : {std::pair {"NAME", "a, b"}, {"CUENTAS", "4, 4"}, {"PESO", "9, 9"}})
        QCOMPARE(m_pEnsayo->Columna("COPIAS", pszCampo), QString(pszValores));
    QCoreApplication::processEvents();
    QVERIFY(std::exchange(m_avisos, {}).size() <= 1);
}

void tst_FondoYTubos::tuboConMaestro()
{
    const VCProcesadorDestroyer pOrigen(m_pEnsayo->Lista("SIN_TRIGGER", "NAME", nullptr, {VCDato(QString("b"))}));
    // The callback takes the user's place at the master's form: it fills in the name, and an empty
    // name means cancelling. The result shows bOK, whether a list came back, the copies and the
    // names of their masters.
    const auto copia = [&](QString const &szMaestro) {
        bool bOK = true;
        const VCProcesadorDestroyer pNuevas(EjecutarTuboLista(Ensayo::Objeto(T::TuboLista, "CON_MAESTRO"), *pOrigen, bOK, [&](auto, auto &ficha) {
            ficha.GetFicha()->SetCampo(GetNumeroCampoNombre(ficha.GetMapTabla()), szMaestro);
            return !szMaestro.isEmpty();
        }));
        return QString("%1%2 %3/%4").arg(bOK).arg(pNuevas != nullptr).arg(m_pEnsayo->Columna("COPIAS"), m_pEnsayo->Columna("COPIAS", "CUENTAS.NAME"));
    };
    // First cancelled, then refused by the trigger: neither may leave a copy behind.
    QCOMPARE(copia(""), QString("00 /"));
    QCOMPARE(copia("niega"), QString("00 /"));
    m_avisos.clear();
    QCOMPARE(copia("nueva"), QString("11 b/nueva"));
}

void tst_FondoYTubos::esperaLoQueEstaEnUso()
{
    QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("caja")}}), 0);
    unsigned int nTransaccion = 0;
    QVERIFY(m_pEnsayo->m_pRaiz->IniciarTransaccion("Ensayo", &nTransaccion));
    // The open transaction holds the account, so the first SUBE waits for it and the second waits
    // behind in the queue.
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 1, {{"NAME", QString("en uso")}}, nTransaccion), 0);
    QVERIFY(Lanza("SUBE", Fila()) && Lanza("SUBE", Fila()));
    QTRY_COMPARE_WITH_TIMEOUT(m_avisos.size(), 1, 30000);
    QVERIFY2(std::exchange(m_avisos, {}).first().contains("en uso"), "not told why");
    QVERIFY(m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion));
    QVERIFY(Acaba());
    QCOMPARE(m_pEnsayo->Columna("CUENTAS", "SALDO"), QString("2"));
}

void tst_FondoYTubos::detenidoPorElUsuario()
{
    QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("caja")}}), 0);
    QWidget ventana;
    QTimer usuario;
    // EjecutarProceso blocks below but keeps handling events, so this timer can press Cancel in
    // the user's place.
    connect(&usuario, &QTimer::timeout, [] {
        if (QProgressDialog *pDialogo = Progreso())
            pDialogo->cancel();
    });
    usuario.start(50);
    for (char const *pszProceso : {"SIN_FIN", "CUENTA_SIN_FIN_JS"}) {
        const VCProcesadorDestroyer p = Prepara(pszProceso);
        QVERIFY(!p->EjecutarProceso(p->m_pMOMain, &ventana, nullptr));
        // What the stopped process had added must be rolled back.
        QCOMPARE(m_pEnsayo->Columna("CUENTAS", "SALDO"), QString("0"));
        QTRY_COMPARE(m_avisos.size(), 1);
        QVERIFY2(std::exchange(m_avisos, {}).first().contains("Lo ha detenido el usuario"), "not told why");
    }
}

void tst_FondoYTubos::redCortada_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<int>("conexiones");
    QTest::addColumn<int>("cuenta");
    QTest::addColumn<bool>("formulario");
    QTest::newRow("behind a called process, in a form") << QByteArray("CORTA_TRAS_OTRO") << 6 << 3 << true;
    for (PasoCortado const &paso : aPasosCortados) {
        for (int nConexiones : {2, 6})
            QTest::addRow("%s, %d", paso.pszID, nConexiones) << QByteArray(paso.pszID) << nConexiones << paso.nCuenta << false;
    }
}

// Some commands and their repetitions don't reach the server. The process must succeed or leave nothing behind. The server
// doesn't roll back by itself, because this program is still running.
void tst_FondoYTubos::redCortada()
{
    QFETCH(QByteArray, proceso);
    QFETCH(int, conexiones);
    QFETCH(int, cuenta);
    QFETCH(bool, formulario);
    QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("caja")}}), 0);
    QCOMPARE(m_pEnsayo->Alta("COPIAS", {{"NAME", QString("copia")}, {"CUENTAS", 1}}), 0);
    // What must be the same after a failure: the notes, the copies and the source records.
    const auto guardado = [this] { return Diario() + '|' + m_pEnsayo->Columna("COPIAS") + '|' + m_pEnsayo->Columna("SIN_TRIGGER", "ID"); };
    const QString szAntes = guardado();
    SetAppGlobalForJavaScript(nullptr);
    LineaMala linea(m_pEnsayo->m_servidor.m_nPuerto);
    // Conecta below now goes through the line. Locals are destroyed in reverse order: the
    // connection closes first, then the port is restored, and the line goes last.
    const QScopedValueRollback<int> porLaLinea(m_pEnsayo->m_servidor.m_nPuerto, linea.nPuerto);
    const auto cierra = qScopeGuard([this] { m_pEnsayo->Cierra(); });
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;            // each command opens its own connection
    QVERIFY(m_pEnsayo->Conecta());
    bool bHecho = true, bSigue = true;
    const std::unique_ptr<QThread> pHilo(QThread::create([&] {
        const VCProcesadorDestroyer p = Prepara(proceso);
        // Without a receiver object the slot runs in the emitting thread, so the line is told to
        // cut before the process sends its next command.
        connect(p.get(), &VCProcesador::titleChanged, [&](QString const &szTitulo) { linea.Corta(false, 2, szTitulo == "corta" ? conexiones : 0); });
        // Acts as a form that runs the process inside its own transaction.
        if (formulario && !m_pEnsayo->m_pRaiz->IniciarTransaccion("Formulario", &p->m_nTransaccion))
            return;
        const unsigned int nTransaccion = p->m_nTransaccion;
        try {
            bHecho = p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
        } catch (VCTransaccionException const &) {
            // After this exception the form's transaction is rolled back below and not committed.
            bHecho = bSigue = false;
        }
        if (formulario && !(bSigue && m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion)))
            m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion);
    }));
    pHilo->start();
    pHilo->wait();
    // Without a cut, the checks below would prove nothing.
    QVERIFY(linea.bCortada);
    // The process got through, so its count must be the same as over an unbroken line.
    if (bHecho) {
        QCOMPARE(Diario(), QString("a medias, %1").arg(cuenta));
        return;
    }
    QCOMPARE(guardado(), szAntes);
    if (!bSigue)                                         // the form reports the failure itself
        return;
    // The message was queued while this thread waited for pHilo, so events have to be handled
    // before it arrives.
    QTRY_COMPARE(m_avisos.size(), 1);
    QVERIFY2(m_avisos.first().contains("el servidor no responde"), qPrintable(m_avisos.first()));
    m_avisos.clear();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaFondoEnsayo);
    tst_FondoYTubos prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_fondoytubos.moc"
