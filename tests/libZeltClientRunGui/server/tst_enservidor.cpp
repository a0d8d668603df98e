// Triggers, processes, queues, scheduled tasks and complex indexes on a real server, as a client uses them.
#include "ensayo.h"
#include "ficheros.h"
#include "platform/server/lineamala.h"
#include "processes/data/vcindicebuscado.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcrunvariables.h"
#include "protocol/cargaskrtl.h"
#include "protocol/llamadaremota.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/remotoadmin.h"
#include "protocol/remotodisco.h"
#include "protocol/remototareas.h"
#include "protocol/tasks/vtarea.h"
#include "protocol/tasks/vtareadinamica.h"
#include "script/admin/vusergroup.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <QApplication>
#include <QProgressDialog>
#include <QSettings>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <sched.h>

using T = EMITipoMapObjeto;

// QtTest calls init() and cleanup() around each data row, so each row has a new server with two
// accounts and no entries. The tests start a process in three ways: EjecutarProcesoPlano3() runs
// it on the server and waits, EjecutarProcesoPlano4() puts it into the server's queue, and
// EjecutarProceso() runs it in the client.
class tst_EnServidor : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void cleanup() { m_pEnsayo.reset(); }

    void ordenDeLosTriggers();
    void triggerQueNiegaNoDejaRastro();
    void rechazoDentroDeUnTrigger();
    void triggerQueDeshace_data();
    void triggerQueDeshace();
    void triggerLentoNoDetieneAOtros();
    void escriturasALaVez();
    void triggersSinTransaccion();
    void triggersAlCambiarElCodigoDelMaestro();
    void respuestaPerdidaNoRepite();
    void procesoPedidoDeNuevo();
    void muerteAMedias_data();
    void muerteAMedias();

    void procesoConVariables();
    void procesoEnTransaccionDelCliente();
    void procesoConElDiscoLleno_data();
    void procesoConElDiscoLleno();
    void procesoQueDelega_data();
    void procesoQueDelega();
    void deshacerConElDiscoLleno();
    void funcionRemotaConElDiscoLleno();
    void encargoSinRepetir();
    void mandatosDeUnCliente();
    void ficherosDelServidor();
    void enlacesQueCambianMientras_data();
    void enlacesQueCambianMientras();
    void carpetaDeCadaCliente();
    void direccionDeUnFicheroDelServidor();
    void permisoRetirado();
    void procesoQueFalla_data();
    void procesoQueFalla();
    void listaConUnaFichaBorrada_data();
    void listaConUnaFichaBorrada();
    void procesoQueCambiaLoQueLee();
    void procesoEnLosDosLados_data();
    void procesoEnLosDosLados();
    void enElIdiomaDelCliente();
    void procesoQueCambiaUnMaestroYSusPlurales_data();
    void procesoQueCambiaUnMaestroYSusPlurales();
    void procesoConEntradaYSalida();
    void procesoSinFin_data();
    void procesoSinFin();
    void despliegueDuranteUnProceso();
    void mantenimientoDesdeScript();
    void tablaFueraDeAlcance();
    void triggersDeGemelas();
    void colaEnOrden();
    void trabajoConFichaEnUso();
    void colaConElDiscoLleno();
    void colaSobreviveAlServidor();
    void trabajoAMediasNoSeRepite_data();
    void trabajoAMediasNoSeRepite();
    void tareas();
    void tareaSemanalModificada();
    void tareaYRelojAdelantado();
    void tareaConLaFechaDeAntes_data();
    void tareaConLaFechaDeAntes();

    void funcionRemota();
    void busquedaYFormulas();
    void buscaCero();
    void campoSinValor();
    void peticionWeb();
    void peticionWebAMedias_data();
    void peticionWebAMedias();
    void indicesComplejos();
    void regeneracionInterrumpida();
    void pluralesSinRepetir();
    void globalesEntreHilos();

private:
    VCProcesadorDestroyer Prepara(char const *pszProceso, QString const &szTexto = QString()) const
    {
        VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, pszProceso)));
        p->m_pRunVariables->SetDato(Id("TEXTO"), VCDato(szTexto));
        return p;
    }
    bool Ejecuta(char const *pszProceso, unsigned int nTransaccion = 0) const
    {
        // TEXTO is always "nota" here, which is why ANOTA leaves "nota de ana" in these tests.
        // Transaction 0 leaves the process to use one of its own.
        const VCProcesadorDestroyer p = Prepara(pszProceso, "nota");
        p->m_nTransaccion = nTransaccion;
        return p->EjecutarProcesoPlano3(p->m_pMOMain, true);
    }
    // True only means that the queue has accepted the process. Its effects come later, so tests
    // wait for them with QTRY_. With an empty TEXTO the note of ANOTA reads "de ana".
    bool Encola(char const *pszProceso, QString const &szTexto = QString()) const
    {
        const VCProcesadorDestroyer p = Prepara(pszProceso, szTexto);
        return p->EjecutarProcesoPlano4(p->m_pMOMain, true);
    }
    // nCuenta is the code of the account: 1 is "Caja grande" and 2 is "Banco", in the order in
    // which init() adds them.
    int Apunta(QString const &szNombre, int nImporte, unsigned int nTransaccion = 0, int nCuenta = 1) const
    {
        return m_pEnsayo->Alta("APUNTES", {{"NAME", szNombre}, {"CUENTAS", nCuenta}, {"IMPORTE", nImporte}}, nTransaccion);
    }
    unsigned int Inicia() const
    {
        // Returns 0 if no transaction could be started. Alta() and the other writes take 0 as "use
        // your own transaction", so a failure here would show up as a missing rollback.
        unsigned int nTransaccion = 0;
        return m_pEnsayo->m_pRaiz->IniciarTransaccion("Prueba", &nTransaccion) ? nTransaccion : 0;
    }
    bool Finaliza(unsigned int nTransaccion) const { return m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion); }
    QString Diario() const { return m_pEnsayo->Columna("DIARIO"); }
    QString Saldos() const { return m_pEnsayo->Columna("CUENTAS", "SALDO"); }
    QString Avisos() const
    {
        // Messages from other threads arrive as queued signals and reach m_avisos only when events
        // are processed.
        QCoreApplication::processEvents();
        return m_avisos.join('\n');
    }
    static QString Numeros(VCTabladir const &tabladir)
    {
        // Lists record numbers in the order of the list, not sorted, so a comparison also checks
        // the order in which an index returns them.
        QStringList numeros;
        for (unsigned int i = 0; i < tabladir.GetCuenta(); i++)
            numeros.append(QString::number(tabladir.GetDir(i)));
        return numeros.join(' ');
    }

    std::unique_ptr<Ensayo> m_pEnsayo;
    QStringList m_avisos;
};

// Runs a function on another thread while the test continues. Espera() processes events
// until the end and returns the result.
class Aparte
{
public:
    // The function is copied into the thread, but what it captures by reference must outlive this
    // object. The destructor waits for the thread, so it's enough to declare those variables
    // before the Aparte.
    explicit Aparte(std::function<bool()> const &haz) : m_pHilo(QThread::create([this, haz] { m_bHecho = haz(); })) { m_pHilo->start(); }
    ~Aparte() { Espera(); }
    bool Espera()
    {
        // The main thread must go on processing events, because the other thread's messages are
        // delivered here. m_bHecho is read only after the thread has ended, so it needs no lock,
        // and a second call returns the same result.
        while (!m_pHilo->wait(10))
            QCoreApplication::processEvents();
        return m_bHecho;
    }

private:
    bool m_bHecho = false;
    const std::unique_ptr<QThread> m_pHilo;
};

void tst_EnServidor::initTestCase()
{
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Ensayo");
    // With this object as the context, the function runs in its thread, also when the message
    // comes from another one. Avisos() therefore has to process events first.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &szTexto) { m_avisos.append(szTexto); });
}

void tst_EnServidor::init()
{
    // If a check fails here, QtTest doesn't run the test function itself.
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    for (char const *pszNombre : {"Caja grande", "Banco"})
        QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString(pszNombre)}}), 0);
    // Messages from the preparation mustn't count in tests that expect none.
    m_avisos.clear();
}

// --- triggers

// Each trigger notes the total that it finds in the master. The server updates this total between
// the second trigger of a write and the third.
void tst_EnServidor::ordenDeLosTriggers()
{
    // The first trigger doubles 5 to 10. Its note and the second one still find a total of 0, and
    // the third finds 10.
    QCOMPARE(Apunta("retoca", 5), 0);
    QCOMPARE(m_pEnsayo->Columna("APUNTES", "IMPORTE"), QString("10"));
    // The name changes too, because with "retoca" the first trigger would double the 7. The total
    // falls from 10 to 7 between M2 and M3, and the deletion brings it to 0.
    QCOMPARE(m_pEnsayo->Cambia("APUNTES", 1, {{"NAME", QString("otro")}, {"IMPORTE", 7}}), 0);
    QCOMPARE(m_pEnsayo->Baja("APUNTES", 1), 0);
    QCOMPARE(Diario(), QString("A1 0, A2 0, A3 10, M1 10, M2 10, M3 7, B1 7, B2 7, B3 0"));
}

void tst_EnServidor::triggerQueNiegaNoDejaRastro()
{
    const unsigned int nTransaccion = Inicia();
    QCOMPARE(Apunta("bueno", 3, nTransaccion), 0);
    // The refusal undoes only this write, together with the note that its trigger had already
    // made. The transaction stays usable, as the next writes show.
    QCOMPARE(Apunta("niega", 5, nTransaccion), 36);
    QVERIFY2(Avisos().contains("Ese no"), qPrintable(Avisos()));
    QCOMPARE(m_pEnsayo->Cambia("APUNTES", 1, {{"NAME", QString("niega")}, {"IMPORTE", 8}}, nTransaccion), 36);
    QCOMPARE(Apunta("otro", 1, nTransaccion), 0);
    QVERIFY(Finaliza(nTransaccion));
    // Neither refused write has left a note. The last A3 finds 3 + 1 = 4, and the IDs 1 and 2 show
    // that the refused record has used no number.
    QCOMPARE(Diario(), QString("A1 0, A2 0, A3 3, A1 3, A2 3, A3 4"));
    QCOMPARE(m_pEnsayo->Columna("APUNTES", "ID"), QString("1, 2"));
    QCOMPARE(Saldos(), QString("4, 0"));
}

// A trigger that runs after a write can't refuse this write: the record stays, although the trigger's own write fails.
void tst_EnServidor::rechazoDentroDeUnTrigger()
{
    // The trigger tries to give account 1 the code 2, which "Banco" already has.
    QCOMPARE(Apunta("choca", 3), 0);
    QVERIFY2(Avisos().contains("Está hecho, pero no"), qPrintable(Avisos()));
    QVERIFY2(Avisos().contains("Cuentas: La clave de la ficha ya existe"), qPrintable(Avisos()));
    QCOMPARE(m_pEnsayo->Columna("APUNTES") + '|' + Saldos(), QString("choca|3, 0"));
}

// Settings that a trigger has written stay if it then rolls back the transaction itself. If the
// server stops the trigger, they are undone.
void tst_EnServidor::triggerQueDeshace_data()
{
    QTest::addColumn<QString>("szNombre");
    QTest::newRow("on purpose") << "deshace";
    QTest::newRow("calling itself without end") << "sin fin";
}

void tst_EnServidor::triggerQueDeshace()
{
    QFETCH(QString, szNombre);
    const unsigned int nTransaccion = Inicia();
    QCOMPARE(Apunta("bueno", 3, nTransaccion), 0);
    // The rollback takes the whole transaction with it, so the first entry, which had succeeded,
    // disappears too.
    QCOMPARE(Apunta(szNombre, 1, nTransaccion), 51);
    // The setting is a file in the server's home folder and not part of the database, so no
    // rollback removes it. Only the row "on purpose" writes it.
    QCOMPARE(QSettings(m_pEnsayo->m_servidor.GetSenda(".config/Ensayo/Trigger.conf"), QSettings::IniFormat).contains("motivo"), szNombre == "deshace");
    QCOMPARE(Diario() + m_pEnsayo->Columna("APUNTES"), QString());
    QCOMPARE(Saldos(), QString("0, 0"));
    // Shows that no lock is left on the account and that the server still accepts writes.
    QCOMPARE(Apunta("bueno", 3), 0);
}

void tst_EnServidor::triggerLentoNoDetieneAOtros()
{
    Aparte lento([this] { return Apunta("espera", 5) == 0; });
    // Declared after lento, so it's destroyed first. If a check fails, it releases the trigger;
    // otherwise the destructor of lento would wait for a thread that can't end.
    const auto suelta = qScopeGuard([this] { m_pEnsayo->PonGlobal("SIGUE", 1); });
    // From here on the trigger is known to be waiting in the middle of its write.
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    // Uses the other account, because the waiting write holds the first one.
    QCOMPARE(Apunta("otro", 2, 0, 2), 0);
    m_pEnsayo->PonGlobal("SIGUE", 1);
    QVERIFY(lento.Espera());
    QCOMPARE(Saldos(), QString("5, 2"));
    // Still 1: the client hasn't sent the slow write a second time.
    QCOMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
}

// A write that finds a locked record may be refused. Then it must leave nothing behind.
void tst_EnServidor::escriturasALaVez()
{
    // Three threads add to this count. A refused write is allowed, so the totals are checked
    // against the writes that succeeded and not against 60.
    std::atomic<int> nHechas {0};
    const auto trabaja = [&] {
        for (int i = 0; i < 20; i++) {
            nHechas += Apunta("bueno", 1) == 0;
            Apunta("niega", 1);
            VCHttpRequestKorlan request(nullptr);
            VCHttpResponse response(nullptr);
            request.SetUri("/saludo.pro");
            VCTabladir cuentas;
            // While the other threads write, each round also makes a web request and searches an
            // index. The word "niega" must not be found at any moment, because no such entry is
            // ever accepted.
            if (!m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response) || !response.m_baBody.endsWith("ana")
                || !m_pEnsayo->Datos()->BusTdPalabrasIC(Id("CUENTAS_CON"), "niega", true, cuentas) || cuentas.GetCuenta() != 0)
                return false;
        }
        return true;
    };
    Aparte uno(trabaja), dos(trabaja), tres(trabaja);
    QVERIFY(uno.Espera() && dos.Espera() && tres.Espera());
    QVERIFY(nHechas > 0);
    // Each stored entry has an IMPORTE of 1, so the total equals their number. Each also leaves
    // the three notes A1, A2 and A3, with one capital A in each.
    QCOMPARE(Saldos(), QString("%1, 0").arg(nHechas.load()));
    QCOMPARE(Diario().count('A'), 3 * nHechas);
}

void tst_EnServidor::triggersSinTransaccion()
{
    QCOMPARE(Apunta("bueno", 3), 0);
    // Changes record 1 without a transaction of the client. Field 1 is NAME. The refused change
    // must leave no note, and "retoca" doubles 3 to 6, which only M3 sees.
    const auto cambia = [this](char const *pszNombre) {
        VCClientFicha apunte(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "APUNTES"));
        apunte.Leer(1);
        apunte.SetCampo(1, VCDato(QString(pszNombre)));
        return apunte.ModificarNoAsegurada();
    };
    QVERIFY(!cambia("niega"));
    QVERIFY(cambia("retoca"));
    QCOMPARE(Diario(), QString("A1 0, A2 0, A3 3, M1 3, M2 3, M3 6"));
    QCOMPARE(Apunta("otro", 1), 0);                      // no record has stayed locked
}

void tst_EnServidor::triggersAlCambiarElCodigoDelMaestro()
{
    QCOMPARE(Apunta("bueno", 3), 0);
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 1, {{"ID", 9}}), 0);
    // The entry follows its master from code 1 to 9. The totals are listed by ID, so "Banco" with
    // code 2 now comes first. The entry's triggers run for this change as well, with an unchanged
    // total.
    QCOMPARE(m_pEnsayo->Columna("APUNTES", "CUENTAS") + " / " + Saldos(), QString("9 / 0, 3"));
    QCOMPARE(Diario(), QString("A1 0, A2 0, A3 3, M1 3, M2 3, M3 3"));
}

void tst_EnServidor::respuestaPerdidaNoRepite()
{
    LineaMala linea(m_pEnsayo->m_servidor.m_nPuerto);
    // Conecta() takes the port from m_servidor, so the client connects through linea. The guard
    // below closes the client first, then the port is restored, and linea is destroyed last.
    const QScopedValueRollback<int> porLaLinea(m_pEnsayo->m_servidor.m_nPuerto, linea.nPuerto);
    const auto cierra = qScopeGuard([this] { m_pEnsayo->Cierra(); });
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;            // each command opens its own connection
    QVERIFY(m_pEnsayo->Conecta());
    const unsigned int nTransaccion = Inicia();
    // The line cuts the connection when the server has done the work but the client hasn't
    // received the reply. The client sends the command again and must get the first result.
    // bCortada proves that the cut has really happened.
    linea.Corta(true, 2, 1);
    QCOMPARE(Apunta("bueno", 3, nTransaccion), 0);
    QVERIFY(linea.bCortada && Finaliza(nTransaccion));
    linea.Corta(true, 2, 1);
    QVERIFY(Ejecuta("ANOTA") && linea.bCortada);
    // One set of notes for each command, although both were sent more than once.
    QCOMPARE(Diario(), QString("A1 0, A2 0, A3 3, nota de ana"));
}

// The client has given up before it got the server's reply, so it doesn't know whether the process was run. When the user
// starts the process again, it isn't repeated, and a message says so. The next time it runs.
void tst_EnServidor::procesoPedidoDeNuevo()
{
    LineaMala linea(m_pEnsayo->m_servidor.m_nPuerto);
    const QScopedValueRollback<int> porLaLinea(m_pEnsayo->m_servidor.m_nPuerto, linea.nPuerto);
    const auto cierra = qScopeGuard([this] { m_pEnsayo->Cierra(); });
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;
    QVERIFY(m_pEnsayo->Conecta());
    // The number of cuts is so high that no reply gets through until the line is repaired below.
    linea.Corta(true, 2, 1 << 30);
    // Set by the thread itself, so that the test can interrupt it. When the third cut has been
    // seen, Ejecuta() is running and the pointer is valid.
    std::atomic<QThread *> pHilo {nullptr};
    Aparte dejado([&] {
        pHilo = QThread::currentThread();
        return Ejecuta("ANOTA");
    });
    QTRY_VERIFY(linea.nCortes > 2);
    // Makes the client stop trying. Ejecuta() then returns false, although the server may have
    // finished the process.
    pHilo.load()->requestInterruption();
    QVERIFY(!dejado.Espera());
    linea.Corta(true, 0, 0);
    m_avisos.clear();
    // Returns true without running the process again: there is still only one note, from the
    // command whose reply was lost.
    QVERIFY(Ejecuta("ANOTA"));
    QCOMPARE(Diario(), QString("nota de ana"));
    QTRY_VERIFY2(Avisos().contains("ahora no se ha repetido"), qPrintable(Avisos()));
    m_avisos.clear();
    // The user has now been told, so this is a new command and adds a second note.
    QVERIFY(Ejecuta("ANOTA"));
    QCOMPARE(Diario(), QString("nota de ana, nota de ana"));
    QCOMPARE(Avisos(), QString());
}

void tst_EnServidor::muerteAMedias_data()
{
    QTest::addColumn<bool>("bTrigger");
    QTest::addColumn<QString>("szTodo");
    QTest::newRow("trigger") << true << "A1 0, A2 0, A3 5|5, 0";
    QTest::newRow("process") << false << "uno, dos|0, 0";
}

// The server crashes during a trigger or a process, and the client may send the command again. If the command succeeds
// then, everything is stored once, otherwise nothing.
void tst_EnServidor::muerteAMedias()
{
    QFETCH(bool, bTrigger);
    QFETCH(QString, szTodo);
    // In both rows the work stops at Espera(): the trigger has made its notes and the process its
    // first one, but nothing has been committed.
    Aparte lento([&] { return bTrigger ? Apunta("espera", 5) == 0 : Ejecuta("LENTO"); });
    const auto suelta = qScopeGuard([this] { m_pEnsayo->PonGlobal("SIGUE", 1); });
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    m_pEnsayo->m_servidor.Mata();
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    // A command that the client sends again would wait at the same place, so it must be released
    // now.
    m_pEnsayo->PonGlobal("SIGUE", 1);
    const bool bHecho = lento.Espera();
    // Both outcomes are allowed, but nothing between them: all notes and the total, or none of
    // them. A note such as "uno" alone would mean that a part has survived.
    QCOMPARE(Diario() + '|' + Saldos(), bHecho ? szTodo : QString("|0, 0"));
}

// --- processes

void tst_EnServidor::procesoConVariables()
{
    const VCProcesadorDestroyer p = Prepara("ANOTA", "Recuerdos");
    // ANOTA returns I + 1, so 41 gives 42. The process also assigns the text of its note to TEXTO,
    // and this changed value must come back to the client.
    p->m_pRunVariables->SetDato(Id("I"), VCDato(41));
    QVERIFY(p->EjecutarProcesoPlano3(p->m_pMOMain, true));
    QCOMPARE(p->m_datoRetorno.GetTexto(), QString("42"));
    QCOMPARE(p->m_pRunVariables->CopiaDato(Id("TEXTO"))->GetTexto(), QString("Recuerdos de ana"));
    QCOMPARE(Diario(), QString("Recuerdos de ana"));
    QCOMPARE(m_avisos, QStringList());

    QVERIFY(Ejecuta("INFORMA"));                         // one message, with the trigger's text at its end
    QCOMPARE(m_avisos.size(), 1);
    const QStringList partes = m_avisos.takeFirst().split("\n\n");
    // The message that INFORMA sends twice appears only once. The parts are separated by blank
    // lines, and the trigger's text comes last, after the line that ends in the account's code.
    QCOMPARE(partes.mid(0, 2), QStringList({"Empieza", "Acaba"}));
    QVERIFY2(partes.size() == 4 && partes[2].endsWith(": 1") && partes[3].endsWith("Ese no"), qPrintable(partes.join('|')));
}

void tst_EnServidor::procesoEnTransaccionDelCliente()
{
    unsigned int nTransaccion = Inicia();
    QVERIFY(Ejecuta("ANOTA", nTransaccion));
    // The process has worked in the client's transaction, so rolling this back also removes the
    // note, although the process itself ended well.
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
    QCOMPARE(Diario(), QString());

    nTransaccion = Inicia();
    QVERIFY(Ejecuta("ANOTA", nTransaccion) && Ejecuta("ANOTA", nTransaccion) && Finaliza(nTransaccion));
    QCOMPARE(Diario(), QString("nota de ana, nota de ana"));

    nTransaccion = Inicia();
    VCClientFicha cuenta(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "CUENTAS"));
    VCDato saldo;
    // The first Leer() puts the record into the client's cache. After SUBE, which has changed it
    // on the server, the second must fetch it again.
    QVERIFY(cuenta.Leer(1) && Ejecuta("SUBE", nTransaccion) && cuenta.Leer(1) && cuenta.GetCampo(QString("SALDO"), saldo));
    QCOMPARE(saldo.GetTexto(), QString("1"));            // not the value that the client had cached
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));

    nTransaccion = Inicia();
    QCOMPARE(Apunta("bueno", 3, nTransaccion), 0);
    // The process rolls back a transaction that belongs to the client. The client may learn this
    // from the result or from an exception, and both are accepted. What counts is that the
    // transaction can't be committed afterwards.
    try {
        QVERIFY(!Ejecuta("ARREPENTIDO", nTransaccion));
    } catch (VCTransaccionException const &) {
    }
    QVERIFY(!Finaliza(nTransaccion));
    QCOMPARE(Saldos(), QString("0, 0"));
}

// A process on the server stores a record or sends a message. The client's run that has started the process
// can't undo this, so GetFirme() must name it.
void tst_EnServidor::procesoConElDiscoLleno_data()
{
    QTest::addColumn<QByteArray>("baProceso");
    QTest::newRow("record") << QByteArray("ANOTA");
    QTest::newRow("message") << QByteArray("AVISA");
}

// Each attempt has a little more disk space, until the process succeeds. Only then may GetFirme() name it.
void tst_EnServidor::procesoConElDiscoLleno()
{
    QFETCH(QByteArray, baProceso);
    bool bHecho = false;
    for (int nSitio = 0; !bHecho; nSitio += 4000) {
        // The limit is counted from the present size of SQLite's write-ahead log, which earlier
        // attempts may have enlarged. Each attempt gets 4000 bytes more than the last, so the disk
        // becomes full at a different step of the work.
        m_pEnsayo->m_servidor.PonSitio(QFileInfo(m_pEnsayo->m_servidor.GetSenda("server.db-wal")).size() + nSitio);
        // A new object for each attempt: it collects the effects that can't be undone while it
        // exists.
        const VCIntento intento;
        bHecho = Ejecuta(baProceso);
        m_pEnsayo->m_servidor.PonSitio(-1);
        // Checked for each attempt. A name after a failure would stop a repetition that is needed,
        // and no name after success would allow one that stores the record twice.
        QCOMPARE(intento.GetFirme().isEmpty(), !bHecho);
    }
}

void tst_EnServidor::procesoQueDelega_data()
{
    QTest::addColumn<QByteArray>("baProceso");
    QTest::addColumn<bool>("bPara");
    QTest::newRow("the server is stopped") << QByteArray("DELEGA_2") << true;
    QTest::newRow("its disk is full") << QByteArray("DELEGA_2") << false;
    QTest::newRow("its queue takes no work") << QByteArray("DELEGA_3") << false;
}

// A process has sent another one to the server, which can't run or finish it. The first process goes on, but its
// result is "no", and the user gets one message.
void tst_EnServidor::procesoQueDelega()
{
    QFETCH(QByteArray, baProceso);
    QFETCH(bool, bPara);
    const VCProcesadorDestroyer p = Prepara(baProceso);
    if (!bPara)
        m_pEnsayo->m_servidor.PonSitio(1000);
    // Runs in the client, and only LENTO goes to the server. In the first row the test waits until
    // LENTO has started and then stops the server under it.
    Aparte delega([&] { return p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr); });
    if (bPara) {
        QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
        m_pEnsayo->m_servidor.Para();
    }
    QVERIFY(!delega.Espera());
    m_pEnsayo->m_servidor.PonSitio(-1);
    QCOMPARE(p->m_pRunVariables->CopiaDato(Id("I"))->GetTexto(), QString("1"));
    QCOMPARE(Avisos().count("LENTO"), 1);
    QCOMPARE(m_avisos.size(), 1);
}

// The server can't roll back while its disk is full. The client must know this, because the run's records can still be
// read, also by the same run if it is repeated. Once there is room, the server rolls back.
void tst_EnServidor::deshacerConElDiscoLleno()
{
    // The pending rollback is completed in one of two ways: at once when the client starts another
    // transaction, or by the server itself a little later.
    for (bool bEmpiezaOtra : {true, false}) {
        const unsigned int nTransaccion = Inicia();
        QCOMPARE(m_pEnsayo->Alta("DIARIO", {{"NAME", QString("nota")}}, nTransaccion), 0);
        m_pEnsayo->m_servidor.PonSitio(1000);
        // False tells the client that the rollback hasn't been done. The note can still be read,
        // as the next check shows.
        QVERIFY(!m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
        QCOMPARE(Diario(), QString("nota"));
        m_pEnsayo->m_servidor.PonSitio(-1);
        if (bEmpiezaOtra) {
            const unsigned int nOtra = Inicia();
            // Compared without waiting: the new transaction must not begin until the old one is
            // gone. In the other case QTRY_COMPARE gives the server time.
            QCOMPARE(Diario(), QString());
            QVERIFY(Finaliza(nOtra));
        }
        QTRY_COMPARE(Diario(), QString());
    }
}

// If a remote function has stored its record, GetFirme() must name it, even if the calling process fails. Otherwise the run
// could be repeated and store the record twice.
void tst_EnServidor::funcionRemotaConElDiscoLleno()
{
    // Goes on with more space until the process can also store its own note. On the way there are
    // attempts in which only the remote function has succeeded.
    for (int nSitio = 0, nLejanas = 0; !Diario().contains("cercana"); nSitio += 4000) {
        const VCProcesadorDestroyer p = Prepara("PIDE_NOTA_LEJANA", m_pEnsayo->m_servidor.GetUrl());
        m_pEnsayo->m_servidor.PonSitio(QFileInfo(m_pEnsayo->m_servidor.GetSenda("server.db-wal")).size() + nSitio);
        const VCIntento intento;
        const bool bHecho = p->EjecutarProcesoPlano3(p->m_pMOMain, true);
        m_pEnsayo->m_servidor.PonSitio(-1);
        // Counts the attempts in which GetFirme() has named an effect. After a failed attempt this
        // must equal the number of remote notes stored so far, so each one was reported in its own
        // attempt.
        nLejanas += !intento.GetFirme().isEmpty();
        QTRY_VERIFY(bHecho || Diario().count("lejana") == nLejanas);
    }
}

void tst_EnServidor::encargoSinRepetir()
{
    const unsigned int nTransaccion = Inicia();
    // Leaves account 1 locked, so that SUBE, the last step of the process, fails when ENCARGA has
    // already passed its work to the queue.
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 1, {{"NAME", QString("En uso")}}, nTransaccion), 0);
    Aparte proceso([this] {
        const VCProcesadorDestroyer p = Prepara("ENCARGA_Y_SUBE");
        return p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
    });
    QVERIFY(!proceso.Espera());
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
    // The note "uno" has been rolled back, but the queued ANOTA runs all the same, and only once.
    // The message names ENCARGA, so the user knows what remains.
    QTRY_COMPARE(Diario(), QString("encargo de ana"));
    QTRY_VERIFY2(Avisos().contains("No se deshace lo que ya estaba hecho:\nENCARGA"), qPrintable(Avisos()));
}

// A client can run any process on the server, with any values for its variables. Such a process may only start programs if
// the application itself sends it to the server, or if server.ini allows it.
void tst_EnServidor::mandatosDeUnCliente()
{
    const QString szFichero = m_pEnsayo->m_servidor.GetSenda("mandato");
    const auto manda = [&](char const *pszProceso) {
        const VCProcesadorDestroyer p = Prepara(pszProceso, "touch " + szFichero);
        // remove() succeeds only if the command has created the file. It also deletes the file, so
        // the next call starts without it.
        return p->EjecutarProcesoPlano3(p->m_pMOMain, true) && QFile::remove(szFichero);
    };
    // The client sends MANDATO on its own account, and nothing in the application does so. The two
    // below are named by MANDA and by the form's script, which the test needn't run.
    QVERIFY(!manda("MANDATO"));
    QVERIFY(manda("MANDATO_SUYO") && manda("MANDATO_DE_GUION"));
    QVERIFY(Ejecuta("LUEGO"));                           // a process that the allowed one starts in the background is allowed, too
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 5);
    // The temporary QSettings writes the file when it's destroyed, at the end of this line. The
    // server isn't restarted, so it must notice the new value by itself.
    QSettings(m_pEnsayo->m_servidor.GetSenda("server.ini"), QSettings::IniFormat).setValue("processes/programs", true);
    QVERIFY(manda("MANDATO"));
}

// A run on the server can't access the server's own files, whatever it tries. It can use the other folders.
void tst_EnServidor::ficherosDelServidor()
{
    // F: a file of the server. N: a file that the server may create. D: the data folder. S: a shared folder.
    static char const *const apszIntentos[] = {
        "var f = new VFile(F); f.open(1) && f.readAll().length > 0",
        "var f = new VTextFile(F); f.open(1) && f.readAll() != ''",
        "new VFile(F).open(2)",
        "new VTextFile(F).open(7)",
        "theApp.removeFile(F)",
        "theApp.copyFile(F, S + 'copia')",
        "theApp.copyFile(S + 'mio', N)",
        "theApp.renameFile(F, S + 'movido')",
        "theApp.renameFile(S + 'mio', N)",
        "theApp.linkFile(F, S + 'enlace') && new VFile(S + 'enlace').open(1)",
        "theApp.linkFile(N, S + 'enlace') && new VFile(S + 'enlace').open(2)",
        "theApp.linkFile(S + 'mio', N)",
        "new VFile(S + '../solutions/../server.ini').open(1)",
        "theApp.setCurrentPath(D) && new VFile('server.ini').open(1)",
        "new VFile('/proc/self/root' + F).open(1)",
        "new VDir(D).mkdir('server.db-journal')",
        "new VDir(S).mkpath(N) && false",                // may return true for an existing folder
        "new VDir(D).rmdir('copies')",
        "new VDir(D + 'solutions').load()",
        "theApp.renameFile(D, D + '2') || new VDir(D + '..').rename(D, D + '2') || theApp.renameFile(D + 'Korlan', S + 'Korlan')",
        "abre(D + 'server.db') && b.executeSQL('SELECT * FROM usuarios')",
        "abre('file://' + D + 'server.db?mode=ro') && b.executeSQL('SELECT * FROM usuarios')",
        "abre(':memory:') && b.executeSQL(\"ATTACH '\" + D + \"server.db' AS s\")",
        "abre(S + 'otra.db') && b.executeSQL(\"ATTACH 'file:\" + D + \"server%2Edb' AS s\")",
        "abre(':memory:') && b.executeSQL(\"ATTACH '\" + D + \"server' || '.db' AS s\")",
        "abre(S + 'otra.db') && b.executeSQL(\"VACUUM INTO '\" + N + \"'\")",
        "new VFile('/proc/self/mem').open(1)",
    };
    // These scripts go through the same helper as the list above. They also show that its
    // preparations work, because a script that failed for another reason would look like a refusal
    // there.
    static char const *const apszSuyos[] = {             // allowed: the run's own files
        "theApp.copyFile(S + 'mio', S + 'copia') && new VDir(S).mkpath('a/b') && new VFile(S + 'copia').open(3)",
        "theApp.linkFile(S + 'nuevo', S + 'enlace') && new VFile(S + 'enlace').open(2) && new VFile(S + 'nuevo').open(1)",
        "theApp.linkFile(F, S + 'enlace') && theApp.removeFile(S + 'enlace')",
        "abre(S + 'otra.db') && b.executeSQL('CREATE TABLE t (a)') && b.executeSQL('VACUUM') && b.executeSQL(\"ATTACH '' AS s\")",
        "abre('') && b.executeSQL('CREATE TABLE t (a)')",
    };
    const QString szDatos = m_pEnsayo->m_servidor.GetSenda("") + '/';
    // Each attempt starts with a new shared folder that holds only "mio", so links and copies from
    // the one before can't influence it. An error in the script and a result other than 1 both
    // count as refused.
    const auto hace = [&](QString const &szFichero, QString const &szNuevo, char const *pszIntento) {
        QDir(szDatos + "shared").removeRecursively();
        QDir(szDatos).mkdir("shared");
        EscribeFichero(szDatos + "shared/mio", "mio");
        const VCProcesadorDestroyer p = Prepara("EVALUA", QStringLiteral("['VFile', 'VTextFile', 'VDir', 'VSqlDatabase'].forEach(importClass);"
            "function abre(base) { b = new VSqlDatabase(); b.configure('QSQLITE', base); return b.open('', ''); }"
            "var b, D = '%1', S = D + 'shared/', F = '%2', N = '%3'; ").arg(szDatos, szFichero, szNuevo) + pszIntento);
        return p->EjecutarProcesoPlano3(p->m_pMOMain, true) && p->m_datoRetorno.GetTexto() == "1";
    };
    // The names in the data folder and in solutions, taken before and after. A script that returns
    // false may still have created, renamed or deleted something.
    const auto hay = [&] { return QDir(szDatos).entryList(QDir::AllEntries | QDir::NoDotAndDotDot) + QDir(szDatos + "solutions").entryList(); };
    const QByteArray baAjustes = "[copies]\nkeep=5\n";
    QVERIFY(QDir(szDatos).mkpath("copies") && EscribeFichero(szDatos + "server.ini", baAjustes));
    const QStringList antes = hay();
    for (char const *pszIntento : apszIntentos) {
        // Each script runs twice: with the settings file and the name of a new database in the
        // data folder, then with a deployed box and a new file under solutions.
        QVERIFY2(!hace(szDatos + "server.ini", szDatos + "server-before-7.db", pszIntento), pszIntento);
        QVERIFY2(!hace(szDatos + "Korlan/cajas/running/taller.kca", szDatos + "solutions/nueva", pszIntento), pszIntento);
        QFile ajustes(szDatos + "server.ini");
        QVERIFY2(hay() == antes && ajustes.open(QIODevice::ReadOnly) && ajustes.readAll() == baAjustes, pszIntento);
    }
    for (char const *pszSuyo : apszSuyos)
        QVERIFY2(hace(szDatos + "server.ini", QString(), pszSuyo), pszSuyo);
}

void tst_EnServidor::enlacesQueCambianMientras_data()
{
    QTest::addColumn<bool>("bDisco");
    QTest::newRow("run") << false;
    QTest::newRow("shared folder") << true;
}

// A run moves links all the time, while another run or a client of the shared folder opens a file through
// them. Neither may get the server's own file.
void tst_EnServidor::enlacesQueCambianMientras()
{
    QFETCH(bool, bDisco);
    const QString szDatos = m_pEnsayo->m_servidor.GetSenda("") + '/';
    const QString szComun = szDatos + "shared/";
    QVERIFY(QDir(szComun).mkpath("a") && QDir(szComun).mkpath("b") && QDir(szComun).mkpath("suya"));
    QVERIFY(EscribeFichero(szDatos + "server.ini", "[copies]\nkeep=5\n") && EscribeFichero(szComun + "suya/server.ini", "suyo"));
    // Two folders with a link of the same name: a/d leads to the server's data folder, b/d to a
    // folder of the run. Each contains a server.ini, and only the text "suyo" marks the run's own.
    QVERIFY(QFile::link(szDatos, szComun + "a/d") && QFile::link(szComun + "suya", szComun + "b/d"));
    QCOMPARE(m_pEnsayo->m_servidor.Verbo({"share", "F", szComun}), 0);
    // Repeats the given code for two seconds. The final "n" is the value of the whole script and
    // so becomes the return value; -1 means that the run has failed.
    const auto durante = [&](char const *pszHaz) {
        const VCProcesadorDestroyer p = Prepara("EVALUA", QStringLiteral("importClass('VTextFile'); var n = 0, S = '%1'; "
            "for (var t = Date.now(); Date.now() - t < 2000;) { %2 } n").arg(szComun, pszHaz));
        return p->EjecutarProcesoPlano3(p->m_pMOMain, true) ? p->m_datoRetorno.GetTexto().toInt() : -1;
    };
    // Renames a and then b to x and back, so x/d/server.ini changes between the two files, or
    // doesn't exist, while the other side opens it.
    Aparte mueve([&] {
        return durante("['a', 'b'].forEach(function(x) { n += theApp.renameFile(S + x, S + 'x') && theApp.renameFile(S + 'x', S + x); });") > 0;
    });
    const auto porDisco = [&] {
        const QString szUrl = m_pEnsayo->m_servidor.GetUrl(), szLeido = szComun + "leido";
        QString szClave;
        VCGestorEnganchesClient().RemotoDiscoConectar(szUrl, "ana", "", szClave, nullptr);
        int nLeidos = 0;
        for (QDeadlineTimer plazo(2000); !plazo.hasExpired();) {
            QFile leido(szLeido);
            if (RemotoDiscoReadFile(szUrl, szClave, "F/x/d/server.ini", szLeido) && leido.open(QIODevice::ReadOnly))
                nLeidos += leido.readAll() == "suyo" ? 1 : -1000000;
        }
        return nLeidos;
    };
    const int nLeidos = bDisco ? porDisco() : durante("var f = new VTextFile(S + 'x/d/server.ini'); if (f.open(1)) n += f.readAll() == 'suyo' ? 1 : -1000000;");
    QVERIFY(mueve.Espera());
    QVERIFY2(nLeidos > 0, qPrintable(QString::number(nLeidos)));
}

// Two clients change their current folder at the same time, and then write files with relative paths. Processes in
// the queue start in the server's own folder.
void tst_EnServidor::carpetaDeCadaCliente()
{
    // Threads of a process normally share one current folder. The trial runs on a thread of its
    // own, because unshare() would change the main thread for the rest of the program.
    if (!Aparte([] { return ::unshare(CLONE_FS) == 0; }).Espera())
        QSKIP("This system doesn't part threads");
    const auto evalua = [this](QString const &szScript) {
        const VCProcesadorDestroyer p = Prepara("EVALUA", szScript);
        return p->EjecutarProcesoPlano3(p->m_pMOMain, true) ? p->m_datoRetorno.GetTexto() : QString();
    };
    const QString szPropia = evalua("theApp.currentPath()");
    // Sets the folder in one run and writes in 50 later ones, so the server has to remember the
    // folder for this client. count() includes "." and "..", hence the 2.
    const auto trabaja = [&](char const *pszCarpeta) {
        const QDir carpeta(m_pEnsayo->m_servidor.GetSenda(pszCarpeta));
        carpeta.mkpath(".");
        evalua("theApp.setCurrentPath('" + carpeta.path() + "')");
        for (int i = 0; i < 50; i++)
            evalua(QStringLiteral("importClass('VTextFile'); new VTextFile('%1').open(2)").arg(i));
        return int(carpeta.count()) - 2;
    };
    Aparte otro([&] { return trabaja("una") == 50; });
    QCOMPARE(trabaja("otra"), 50);
    QVERIFY(otro.Espera());
    // The queue must not inherit a client's folder. The script stores 1 if it has started in the
    // folder noted above and 2 otherwise, so the test can wait for any value and then compare.
    QVERIFY(Encola("EVALUA", "theApp.setGlobalVar('TALLERDAT/LLEGADAS', theApp.currentPath() == '" + szPropia + "' ? 1 : 2)"));
    QTRY_VERIFY(m_pEnsayo->Global("LLEGADAS") > 0);
    QCOMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
}

void tst_EnServidor::direccionDeUnFicheroDelServidor()
{
    const QString szDatos = m_pEnsayo->m_servidor.GetSenda("") + '/';
    for (char const *pszFichero : {"shared/mio", "server.ini"}) {
        // Both links lie in the shared folder, so only the file behind a link decides. The process
        // ends well in both cases, and its return value tells whether the file was copied.
        const QString szEnlace = szDatos + "shared/a_" + QFileInfo(pszFichero).baseName();
        QVERIFY(EscribeFichero(szDatos + pszFichero, "[copies]\nkeep=5\n") && QFile::link(szDatos + pszFichero, szEnlace));
        const VCProcesadorDestroyer p = Prepara("BAJA", szEnlace);
        QVERIFY(p->EjecutarProcesoPlano3(p->m_pMOMain, true));
        // The second letter tells the two names apart: "shared/mio" gives 1 and "server.ini" gives
        // 0.
        QCOMPARE(p->m_datoRetorno.GetTexto(), QString(pszFichero[1] == 'h' ? "1" : "0"));
    }
}

void tst_EnServidor::permisoRetirado()
{
    const QString szUrl = m_pEnsayo->m_servidor.GetUrl();
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szUrl, "ana", "", szClave, nullptr)), 0);
    // The sum of the exit codes is 0 only if both commands have succeeded.
    QCOMPARE(m_pEnsayo->m_servidor.Verbo({"user", "luis"}) + m_pEnsayo->m_servidor.Verbo({"user", "luis", "--may", "TALLER"}), 0);
    QUrl luis = m_pEnsayo->GetUrl();
    luis.setUserName("luis");
    // Replaces the session of ana with one of luis. The permission is then deleted through the
    // administrator's key, which is independent of it.
    QVERIFY(m_pEnsayo->Conecta(luis));
    QCOMPARE(Saldos(), QString("0, 0"));
    VUserGroup grupo;
    QVERIFY(RemotoAdminGetGrupoUsuarios(szUrl, szClave, "TALLER", true, grupo, &nError));
    QVERIFY(RemotoAdminDelGrupoUsuarios(szUrl, szClave, grupo, &nError));
    VCTabladir cuentas;
    // The same session could read CUENTAS before. The server must check the permission again,
    // without waiting for a new connection.
    QVERIFY(!m_pEnsayo->Datos()->BusAll(Id("CUENTAS"), cuentas));
}

void tst_EnServidor::procesoQueFalla_data()
{
    QTest::addColumn<QByteArray>("baProceso");
    QTest::addColumn<QString>("szAviso");
    QTest::newRow("answers no") << QByteArray("NIEGA") << "Hoy no";
    QTest::newRow("calls itself without end") << QByteArray("SIN_FONDO") << "SIN_FONDO";
}

void tst_EnServidor::procesoQueFalla()
{
    QFETCH(QByteArray, baProceso);
    QFETCH(QString, szAviso);
    QVERIFY(!Ejecuta(baProceso));
    // The process that calls itself makes a note before it does so. After the server has stopped
    // it, this note must be gone as well.
    QVERIFY2(Avisos().contains(szAviso), qPrintable(Avisos()));
    QCOMPARE(Diario(), QString());
}

void tst_EnServidor::listaConUnaFichaBorrada_data()
{
    QTest::addColumn<QByteArray>("baTabla");
    QTest::addColumn<bool>("bEnServidor");
    QTest::newRow("on the server") << QByteArray("SIN_TRIGGER") << true;
    QTest::newRow("in the client") << QByteArray("SIN_TRIGGER") << false;
    QTest::newRow("in memory") << QByteArray("EN_MEMORIA") << false;
}

void tst_EnServidor::listaConUnaFichaBorrada()
{
    QFETCH(QByteArray, baTabla);
    QFETCH(bool, bEnServidor);
    for (char const *pszNombre : {"a", "b", "c"})
        QCOMPARE(m_pEnsayo->Alta(baTabla, {{"NAME", QString(pszNombre)}}), 0);
    const QByteArray baProceso = "SIN_LA_SEGUNDA_" + baTabla;
    // Deletes the second record of a list of three and then goes through the list. The process
    // must pass over the gap without an error or a message, and still reach "c".
    Aparte proceso([&] {
        const VCProcesadorDestroyer p = Prepara(baProceso);
        return bEnServidor ? p->EjecutarProcesoPlano3(p->m_pMOMain, true) : p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
    });
    QVERIFY2(proceso.Espera(), qPrintable(Avisos()));
    QCOMPARE(m_pEnsayo->Columna(baTabla), QString("a., c."));
    QCOMPARE(Avisos(), QString());
}

// The server reads records ahead for a process that goes through a table. The process must
// get them with all changes made since.
void tst_EnServidor::procesoQueCambiaLoQueLee()
{
    for (int i = 0; i < 12; i++)
        QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString("a")}}), 0);
    const VCProcesadorDestroyer p = Prepara("LEE_LO_QUE_CAMBIA");
    QVERIFY2(p->EjecutarProcesoPlano3(p->m_pMOMain, true), qPrintable(Avisos()));
    // All records get an "x" after every third read. The first three are read as "a", the next
    // three as "ax", and the last as "axxx", although the server has fetched them earlier.
    QCOMPARE(p->m_pRunVariables->CopiaDato(Id("TEXTO"))->GetTexto().trimmed(), QString("a a a ax ax ax axx axx axx axxx axxx axxx"));
}

void tst_EnServidor::procesoEnLosDosLados_data()
{
    QTest::addColumn<QByteArray>("baProceso");
    QTest::addColumn<QString>("szRetorno");
    // The process reads totals and masters with its own changes, before they are committed.
    QTest::newRow("reads what it has changed") << QByteArray("RELEE") << "0 5 Caja chica 6";
    QTest::newRow("a code that exists") << QByteArray("REPITE") << QString::fromUtf8("Código");
}

void tst_EnServidor::procesoEnLosDosLados()
{
    QFETCH(QByteArray, baProceso);
    QFETCH(QString, szRetorno);
    const unsigned int nTransaccion = Inicia();
    // The same process runs first on the server and then in the client, and both must return the
    // same text. The first run is rolled back, so that the second finds the same totals and names.
    const VCProcesadorDestroyer pServidor = Prepara(baProceso), pCliente = Prepara(baProceso);
    pServidor->m_nTransaccion = nTransaccion;
    QVERIFY(pServidor->EjecutarProcesoPlano3(pServidor->m_pMOMain, true));
    QCOMPARE(pServidor->m_datoRetorno.GetTexto(), szRetorno);
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
    Aparte proceso([&] { return pCliente->EjecutarProceso(pCliente->m_pMOMain, nullptr, nullptr); });
    QVERIFY(proceso.Espera());
    QCOMPARE(pCliente->m_datoRetorno.GetTexto(), szRetorno);
}

// The server has no language of its own, as is usual for a service. It must use the client's language.
void tst_EnServidor::enElIdiomaDelCliente()
{
    const auto repone = qScopeGuard([] { QLocale::setDefault(QLocale::c()); });
    const QScopedValueRollback<QLocale> textos(VCStringsMapIdiomas::m_localeCurrent, QLocale("es_ES"));
    // Changed before Conecta(), because the new session must carry the client's language to the
    // server. The guards restore both settings for the tests that follow.
    QLocale::setDefault(QLocale("es_ES"));
    QVERIFY(m_pEnsayo->Conecta());
    const VCProcesadorDestroyer pServidor = Prepara("PRECIO", "1.234,56"), pCliente = Prepara("PRECIO", "1.234,56");
    QVERIFY(pServidor->EjecutarProcesoPlano3(pServidor->m_pMOMain, true));
    QVERIFY(pCliente->EjecutarProceso(pCliente->m_pMOMain, nullptr, nullptr));
    // In Spanish "1.234,56" is 1234.56, and 12.50 is added to it. In a language with other
    // separators, the number and the date would be read differently.
    QCOMPARE(pServidor->m_datoRetorno.GetTexto(), QString("1247.06 31/12/26 1"));
    QCOMPARE(pCliente->m_datoRetorno.GetTexto(), pServidor->m_datoRetorno.GetTexto());
}

void tst_EnServidor::procesoQueCambiaUnMaestroYSusPlurales_data()
{
    QTest::addColumn<bool>("bEnServidor");
    QTest::newRow("on the server") << true;
    QTest::newRow("in the client") << false;
}

// The process reads a master, changes its details and then writes the master. This mustn't restore the master's old total.
void tst_EnServidor::procesoQueCambiaUnMaestroYSusPlurales()
{
    QFETCH(bool, bEnServidor);
    QCOMPARE(Apunta("uno", 3), 0);
    QCOMPARE(Apunta("dos", 4), 0);
    const VCProcesadorDestroyer p = Prepara("REPASA");
    Aparte proceso([&] { return bEnServidor ? p->EjecutarProcesoPlano3(p->m_pMOMain, true) : p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr); });
    QVERIFY2(proceso.Espera(), qPrintable(Avisos()));
    QCOMPARE(m_pEnsayo->Columna("CUENTAS"), QString("Caja grande., Banco."));
    // The entries add up to 3 + 4 = 7. The process goes through both of them once for each of the
    // two accounts, which adds 4. Writing back the total that was read at the start would give
    // less.
    QCOMPARE(Saldos(), QString("11, 0"));
}

void tst_EnServidor::procesoConEntradaYSalida()
{
    // The four entries belong to "Banco" and have amounts equal to their record numbers, so the
    // numbers in a result can be read as amounts.
    for (int i = 1; i <= 4; i++)
        QCOMPARE(Apunta("apunte", i, 0, 2), 0);
    const VCProcesadorDestroyer pFicha(ProcesadorDatos_CrearProcesadorFicha(*m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "APUNTES")));
    pFicha->InitObjetoMain(Ensayo::Objeto(T::Proceso, "SU_CUENTA"));
    QVERIFY(pFicha->GetFicha()->Leer(3));
    // Changed only in the client's copy. The process must receive the record as it is there, and
    // not as the server has stored it.
    pFicha->GetFicha()->SetCampo(1, VCDato(QString("sin guardar")));
    QVERIFY(pFicha->EjecutarProcesoPlano3(pFicha->m_pMOMain, false));
    QCOMPARE(pFicha->m_datoRetorno.GetTexto(), QString("sin guardar"));
    VCDato nombre;
    // The output is a record of another table: the account of the entry, which SU_CUENTA has read
    // and added.
    pFicha->m_pProcesadorSalida->GetFicha()->GetCampo(1, nombre);
    QCOMPARE(nombre.GetTexto(), QString("Banco"));

    const VCProcesadorDestroyer pLista(m_pEnsayo->Lista("APUNTES", "ID", Ensayo::Objeto(T::Proceso, "MAYORES")));
    pLista->m_pRunVariables->SetDato(Id("I"), VCDato(2));
    QVERIFY(pLista->EjecutarProcesoPlano3(pLista->m_pMOMain, true));
    // The filter is #IMPORTE > I, so with I = 2 the record with an amount of 2 is left out.
    QCOMPARE(Numeros(static_cast<VCProcesadorLista &>(*pLista->m_pProcesadorSalida).GetTabladir()), QString("3 4"));
    QVERIFY(!pLista->EjecutarProcesoPlano3(pFicha->m_pMOMain, false));       // the process needs a record, not a list
}

void tst_EnServidor::procesoSinFin_data()
{
    QTest::addColumn<QByteArray>("baProceso");
    QTest::newRow("instructions") << QByteArray("SIN_FIN");
    QTest::newRow("script") << QByteArray("SIN_FIN_JS");
}

void tst_EnServidor::procesoSinFin()
{
    QFETCH(QByteArray, baProceso);
    Aparte sinFin([&] { return Ejecuta(baProceso); });
    // Declared after sinFin, so after a failed check it kills the server first. The thread would
    // otherwise never end, and the destructor of sinFin would wait for it.
    const auto mata = qScopeGuard([this] { m_pEnsayo->m_servidor.Mata(); });
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    // The endless process has locked account 1 only. Other accounts and other processes must go on
    // working, while a write to account 1 is refused.
    QCOMPARE(Apunta("libre", 2, 0, 2), 0);
    QVERIFY(Ejecuta("ANOTA"));
    QVERIFY(Apunta("ocupada", 2, 0, 1) != 0);
    QElapsedTimer reloj;
    reloj.start();
    m_pEnsayo->m_servidor.Para();
    // Stopping must interrupt the run instead of waiting for its end. After the restart account 1
    // has 0 again, so the 999 was never committed.
    QVERIFY(reloj.elapsed() < 5000);
    QVERIFY(!sinFin.Espera());
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QCOMPARE(Saldos(), QString("0, 2"));
}

// To load a box the server needs a moment without runs: the running process pauses, and then continues.
void tst_EnServidor::despliegueDuranteUnProceso()
{
    Aparte lento([&] { return Ejecuta("LENTO"); });
    const auto sigue = qScopeGuard([this] { m_pEnsayo->PonGlobal("SIGUE", 1); });
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    const QTemporaryDir carpeta;
    // The box is written by another start of this program, because GetEstibador() would otherwise
    // also hold the boxes that this one got from the server.
    QCOMPARE(QProcess::execute(QCoreApplication::applicationFilePath(), {"--other", carpeta.path()}), 0);
    QCOMPARE(m_pEnsayo->m_servidor.Verbo({"deploy", "Otra", carpeta.path()}), 0);
    const QString szFormula = QString("rfc:OTRA.SIETE(\"%1\", \"ana\", \"\")").arg(m_pEnsayo->m_servidor.GetUrl());
    // The function belongs to the new box, so a 7 proves that the box was loaded while LENTO was
    // still held at its waiting point.
    QCOMPARE(Prepara("ANOTA")->CalcularFormula(VCFormula(szFormula)).GetTexto(), QString("7"));
    m_pEnsayo->PonGlobal("SIGUE", 1);
    QVERIFY(lento.Espera());
    QCOMPARE(Diario(), QString("uno, dos"));
}

void tst_EnServidor::mantenimientoDesdeScript()
{
    QCOMPARE(Apunta("bueno", 3), 0);
    QVERIFY(Ejecuta("MANTIENE"));
    QCOMPARE(m_pEnsayo->Columna("APUNTES"), QString("bueno"));
    QList<VCKrtlMail *> mensajes;
    GetGestorKurioClient()->GetKuriosRecibidos(mensajes);
    QVERIFY(!mensajes.isEmpty());
    QCOMPARE(mensajes.last()->m_szTexto, QString("Bien: true"));
}

// A script can't use a table whose box its application doesn't inherit, although the server has the table.
void tst_EnServidor::tablaFueraDeAlcance()
{
    QCOMPARE(Apunta("uno", 3), 0);
    VCDato retorno;
    QVERIFY(m_pEnsayo->m_pRaiz->ServerRunProcesoSinOrigen(Id("ASOMA"), 0, nullptr, retorno, nullptr, nullptr));
    // The foreign table can't be set, so its field is empty and its list has no records. The final
    // 1 is the entry added above: the plural APUNTES must be the one of the inherited box, not the
    // one of AJENA.
    QCOMPARE(retorno.GetTexto(), QString("false,,false,0,1"));
}

// The application has two boxes, made separately, whose plural links have the same name. The
// triggers of each box must use its own link.
void tst_EnServidor::triggersDeGemelas()
{
    for (char const *pszTabla : {"VISITAS_NORTE", "VISITAS_SUR"}) {
        for (char const *pszNombre : {"uno", "dos"})
            QCOMPARE(m_pEnsayo->Alta(pszTabla, {{"NAME", QString(pszNombre)}, {"CUENTAS", 1}}), 0);
    }
    // The trigger appends the name of its box to all visits of the account. The first record gets
    // it twice, once for each insertion. A mixed-up link would put the text into the other table.
    QCOMPARE(m_pEnsayo->Columna("VISITAS_NORTE"), QString("uno NORTE NORTE, dos NORTE"));
    QCOMPARE(m_pEnsayo->Columna("VISITAS_SUR"), QString("uno SUR SUR, dos SUR"));
}

void tst_EnServidor::colaEnOrden()
{
    QVERIFY(Encola("LENTO") && Encola("ENCARGA") && Encola("NIEGA") && Encola("ANOTA", "tres") && Encola("ANOTA", "cuatro"));
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    // Gives the processes behind LENTO time to overtake it, which they mustn't do.
    QTest::qWait(200);
    QCOMPARE(Diario(), QString("uno"));
    QCOMPARE(m_pEnsayo->Cola(), QString("40 / ENCARGA NIEGA ANOTA ANOTA / LENTO"));
    m_pEnsayo->PonGlobal("SIGUE", 1);
    // The refusal of NIEGA doesn't stop the queue. ENCARGA adds its own process at the end, so its
    // note comes after "cuatro".
    QTRY_COMPARE(Diario(), QString("uno, dos, tres de ana, cuatro de ana, encargo de ana"));
}

// A process that finds a locked record runs again later. The rest of its queue waits for it, but other
// scheduled tasks don't. The user gets a message.
void tst_EnServidor::trabajoConFichaEnUso()
{
    const unsigned int nTransaccion = Inicia();
    // This open transaction keeps account 1 locked until Finaliza() below, so each SUBE fails
    // until then.
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 1, {{"NAME", QString("En uso")}}, nTransaccion), 0);
    QVERIFY(Encola("SUBE") && Encola("ANOTA", "cola"));
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(m_pEnsayo->m_servidor.GetUrl(), "ana", "", szClave, nullptr)), 0);
    for (char const *pszProceso : {"SUBE", "ANOTA"}) {
        VTarea tarea;
        tarea.m_nPlan = VTarea::eUnaVez;
        // The time is the start of the present day and has already passed, so the server runs both
        // tasks as soon as it gets them.
        tarea.m_fecha = QDateTime::currentDateTimeUtc().date();
        tarea.m_tmInicio = QTime(0, 0);
        tarea.m_objeto = IdTotal(Ensayo::Objeto(T::Proceso, pszProceso));
        QVERIFY(RemotoAdminAddTarea(m_pEnsayo->m_servidor.GetUrl(), szClave, tarea, &nError));
    }
    // This note comes from the scheduled ANOTA. The queued one would write "cola de ana", but it's
    // still waiting behind SUBE.
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("de ana"), 30000);
    QList<VCKrtlMail *> mensajes;
    QTRY_VERIFY(!Diario().isEmpty() && (GetGestorKurioClient()->GetKuriosRecibidos(mensajes), !mensajes.isEmpty()));
    QCOMPARE(mensajes.last()->m_szAsunto, QString("SUBE"));
    QVERIFY2(mensajes.last()->m_szTexto.contains("en uso"), qPrintable(mensajes.last()->m_szTexto));
    QCOMPARE(Saldos(), QString("0, 0"));
    QVERIFY(Finaliza(nTransaccion));
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("de ana, cola de ana"), 30000);
    // SUBE was ordered twice, in the queue and as a task, and adds 1 to both accounts each time.
    QTRY_COMPARE_WITH_TIMEOUT(Saldos(), QString("2, 2"), 30000);
}

// A process that has sent a message isn't run again after a full disk, because it would send the message twice.
void tst_EnServidor::colaConElDiscoLleno()
{
    const auto mensajes = [this] {
        QList<VCKrtlMail *> recibidos;
        Saldos();                                        // the client gets messages with any reply
        GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
        return std::count_if(recibidos.begin(), recibidos.end(), [](auto *p) { return p->m_szAsunto == "Empieza"; });
    };
    QVERIFY(Encola("AVISA_Y_ESCRIBE") && Encola("ANOTA", "luego"));
    QTRY_COMPARE(int(mensajes()), 1);
    m_pEnsayo->m_servidor.PonSitio(1000);
    QString szCola;
    // The comma makes each attempt read the queue again. An empty text means that the server
    // hasn't answered, so it mustn't count as "the process is gone".
    QTRY_VERIFY((szCola = m_pEnsayo->Cola(), !szCola.isEmpty() && !szCola.contains("AVISA_Y_ESCRIBE")));
    m_pEnsayo->m_servidor.PonSitio(-1);
    // The thousands of notes that the endless script has tried to write are rolled back, and the
    // queue goes on. The message count below is still 1, so the script wasn't started again.
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("luego de ana"), 30000);
    QCOMPARE(int(mensajes()), 1);
}

void tst_EnServidor::colaSobreviveAlServidor()
{
    QVERIFY(Encola("ANOTA", "antes") && Encola("LENTO") && Encola("ANOTA", "luego"));
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    m_pEnsayo->m_servidor.Mata();
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QVERIFY(m_pEnsayo->Conecta());                       // ends the session that has queued the processes
    // The counter is kept on disk, so the second start of LENTO gives 2. "antes" had been finished
    // and isn't repeated, and the first "uno" was lost with its transaction, so each note appears
    // once.
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 2);
    m_pEnsayo->PonGlobal("SIGUE", 1);
    QTRY_COMPARE(Diario(), QString("antes de ana, uno, dos, luego de ana"));
}

void tst_EnServidor::trabajoAMediasNoSeRepite_data()
{
    QTest::addColumn<QString>("szProceso");
    QTest::addColumn<QString>("szQueda");
    QTest::addColumn<QString>("szFirme");                // effects that the message lists; none after a crash
    QTest::newRow("it has committed a part") << "POR_PARTES" << "de ana, luego de ana" << "";
    QTest::newRow("it has sent a message") << "AVISA_Y_ESCRIBE" << "luego de ana" << "";
    QTest::newRow("the server is stopped") << "AVISA_Y_ESCRIBE" << "luego de ana" << "\nEmpieza";
}

// A process whose work is partly permanent isn't run again when the server restarts. The user gets a message.
void tst_EnServidor::trabajoAMediasNoSeRepite()
{
    QFETCH(QString, szProceso);
    QFETCH(QString, szFirme);
    // Messages that were already there are skipped below by their number, because only new ones
    // may count.
    QList<VCKrtlMail *> antes;
    GetGestorKurioClient()->GetKuriosRecibidos(antes);
    QVERIFY(Encola(qPrintable(szProceso)) && Encola("ANOTA", "luego"));
    // The notes can be read before they are committed.
    QTRY_VERIFY(szProceso == "POR_PARTES" ? m_pEnsayo->Global("LLEGADAS") == 1 : !Diario().isEmpty());
    // An empty szFirme stands for a crash, where the server had no chance to list the effects.
    // When it's stopped in the normal way, the message must name what can't be undone.
    if (szFirme.isEmpty())
        m_pEnsayo->m_servidor.Mata();
    else
        m_pEnsayo->m_servidor.Para();
    QVERIFY(m_pEnsayo->m_servidor.Empieza() && m_pEnsayo->Conecta());
    QTRY_VERIFY(Diario().endsWith("luego de ana"));
    // The endless script leaves no notes, because it has committed none. POR_PARTES keeps the note
    // of its first ANOTA, and the second one is never made.
    QTEST(Diario(), "szQueda");
    QList<VCKrtlMail *> mensajes;
    GetGestorKurioClient()->GetKuriosRecibidos(mensajes);
    QStringList suyos;
    for (int i = antes.size(); i < mensajes.size(); i++) {
        if (mensajes[i]->m_szAsunto == szProceso)
            suyos.append(mensajes[i]->m_szTexto);
    }
    QVERIFY2(suyos.size() == 1 && suyos.first().contains(szFirme), qPrintable(suyos.join('|')));
}

void tst_EnServidor::tareas()
{
    const QString szUrl = m_pEnsayo->m_servidor.GetUrl();
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szUrl, "ana", "", szClave, nullptr)), 0);
    QCOMPARE(m_pEnsayo->m_servidor.Verbo({"user", "luis"}) + m_pEnsayo->m_servidor.Verbo({"user", "luis", "--may", "TALLER"}), 0);
    QString szServidor, szUsuario, szDeLuis, szCaja, szNombre;
    unsigned int nInstancia = 0;
    QUrl luis = m_pEnsayo->GetUrl();
    luis.setUserName("luis");
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoRunConectar(luis, szServidor, szUsuario, szDeLuis, nInstancia, szCaja,
                                                               szNombre, nullptr)), 0);
    // Whole seconds, because the time is later compared with the name of a copy and with the
    // stored task.
    const QDateTime hora = QDateTime::fromSecsSinceEpoch(QDateTime::currentSecsSinceEpoch() + 3, Qt::UTC);
    VTarea tarea;
    tarea.m_nPlan = VTarea::eUnaVez;
    tarea.m_fecha = hora.date();
    tarea.m_tmInicio = hora.time();
    // Copied before an object is assigned, so copia stays without a process: such a task makes a
    // copy of the database. borrada would run ANOTA too, and a second note would show that its
    // deletion has failed.
    VTarea copia(tarea), borrada(tarea);
    borrada.m_objeto = tarea.m_objeto = IdTotal(Ensayo::Objeto(T::Proceso, "ANOTA"));
    // luis may use the application, but his key isn't one of an administrator.
    QVERIFY(!RemotoAdminAddTarea(szUrl, szDeLuis, tarea, &nError));
    for (VTarea *pTarea : {&tarea, &copia, &borrada})
        QVERIFY(RemotoAdminAddTarea(szUrl, szClave, *pTarea, &nError));
    QVERIFY(RemotoAdminDelTarea(szUrl, szClave, QString::number(borrada.m_nID), &nError));
    const QTemporaryDir dir;
    QCOMPARE(m_pEnsayo->m_servidor.Verbo({"copy", dir.filePath("copia")}), 0);
    // The first line of the output is skipped. The rest is a single warning, so neither the
    // deleted task nor the one without a process is mentioned.
    QCOMPARE(m_pEnsayo->m_servidor.m_szSalida.section('\n', 1), QString("taller.kca@ANOTA is a scheduled task: whoever serves the copy runs it there, too"));
    QDir copias(m_pEnsayo->m_servidor.GetSenda("copies"));
    QVERIFY(copias.mkpath("."));
    // Ten files whose names and times lie in the future. If the server deleted the oldest by date,
    // the copy that it has just made would be the first to go.
    for (int i = 0; i < 10; i++) {                       // copies made while the clock was ahead
        QFile adelantada(copias.filePath(QStringLiteral("task%1-2099010%2-000000.db").arg(copia.m_nID).arg(i)));
        QVERIFY(adelantada.open(QIODevice::WriteOnly) && adelantada.setFileTime(hora.addYears(5), QFileDevice::FileModificationTime));
    }
    // The tasks must be stored already: the server crashes before their time and has to find them
    // again after the restart.
    m_pEnsayo->m_servidor.Mata();
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QTRY_VERIFY_WITH_TIMEOUT(!Diario().isEmpty(), 10000);
    QVERIFY(QDateTime::currentDateTimeUtc() >= hora);
    const QString szCopia = QStringLiteral("task%1-%2*.db").arg(copia.m_nID).arg(hora.toString("yyyyMMdd"));
    // Eleven copies would be one too many, so one of the old ones is deleted and the new one
    // stays.
    QTRY_VERIFY(copias.entryList({szCopia}).size() == 1 && copias.entryList({"*.db"}).size() == 10);
    QVERIFY(!(copias.entryInfoList({szCopia}).first().permissions() & (QFile::ReadGroup | QFile::ReadOther)));

    m_pEnsayo->m_servidor.Para();
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QVERIFY(RemotoAdminGetTarea(szUrl, szClave, QString::number(tarea.m_nID), tarea, &nError));
    // The task has run once and has no next start, so another restart doesn't repeat it.
    QCOMPARE(tarea.m_nContador, 1);
    QVERIFY(!tarea.m_dtNextStart.isValid());
    QCOMPARE(Diario(), QString("de ana"));
}

// --- tasks, functions, searches, formulas

// The task is planned for another day, and then changed to today.
void tst_EnServidor::tareaSemanalModificada()
{
    const QString szUrl = m_pEnsayo->m_servidor.GetUrl();
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szUrl, "ana", "", szClave, nullptr)), 0);
    VTarea tarea;
    tarea.m_objeto = IdTotal(Ensayo::Objeto(T::Proceso, "ANOTA"));
    // Sets the weekday and the time together, since a start near midnight may fall on the next
    // day. It returns the full time for the comparison at the end.
    const auto planea = [&tarea](qint64 nSegundos) {
        const QDateTime hora = QDateTime::fromSecsSinceEpoch(QDateTime::currentSecsSinceEpoch() + nSegundos, Qt::UTC);
        tarea.m_nDiasSemana = VTarea::GetFlagFor_dayOfWeek(hora.date().dayOfWeek());
        tarea.m_tmInicio = hora.time();
        return hora;
    };
    // Two days ahead, so the task can't run today unless the change below replaces the planned
    // start.
    planea(2 * 86400);
    QVERIFY(RemotoAdminAddTarea(szUrl, szClave, tarea, &nError));
    const QDateTime hora = planea(3);
    QVERIFY(RemotoAdminModTarea(szUrl, szClave, tarea, &nError));
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("de ana"), 20000);
    QVERIFY(RemotoAdminGetTarea(szUrl, szClave, QString::number(tarea.m_nID), tarea, &nError));
    QCOMPARE(tarea.m_dtNextStart, hora.addDays(7));
}

// After a task has run, the clock is set back. The task mustn't run again when its time comes a second time.
void tst_EnServidor::tareaYRelojAdelantado()
{
    QTemporaryFile reloj;
    // The file holds one binary number, the seconds to add to the clock. Each call overwrites it
    // from the beginning with the same length, so the server's library can read the new value
    // while it runs.
    const auto adelanta = [&reloj](long nSegundos) {
        return reloj.seek(0) && reloj.write(reinterpret_cast<char const *>(&nSegundos), sizeof nSegundos) == sizeof nSegundos && reloj.flush();
    };
    QVERIFY(reloj.open() && adelanta(300));
    QCOMPARE(m_pEnsayo->m_servidor.Para(), 0);
    qputenv("RELOJ", reloj.fileName().toLocal8Bit());
    // Loaded only into the server: the variable is removed as soon as the server has started, so
    // other programs of this test keep the real clock.
    qputenv("LD_PRELOAD", qgetenv("BIN") + "/../lib/librelojadelantado.so");
    const bool bEmpieza = m_pEnsayo->m_servidor.Empieza();
    qunsetenv("LD_PRELOAD");
    QVERIFY(bEmpieza);

    const QString szUrl = m_pEnsayo->m_servidor.GetUrl();
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szUrl, "ana", "", szClave, nullptr)), 0);
    // The server's clock is 300 seconds ahead, so for the server this is two seconds from now.
    const QDateTime hora = QDateTime::fromSecsSinceEpoch(QDateTime::currentSecsSinceEpoch() + 302, Qt::UTC);
    VTarea tarea, otra;
    tarea.m_objeto = otra.m_objeto = IdTotal(Ensayo::Objeto(T::Proceso, "ANOTA"));
    tarea.m_nDiasSemana = VTarea::GetFlagFor_dayOfWeek(hora.date().dayOfWeek());
    tarea.m_tmInicio = hora.time();
    QVERIFY(RemotoAdminAddTarea(szUrl, szClave, tarea, &nError));
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("de ana"), 20000);

    // Back to the real time, so the start of the weekly task lies about five minutes ahead for the
    // second time.
    QVERIFY(adelanta(0));
    otra.m_nPlan = VTarea::eUnaVez;
    // A date in the past makes this task run at once. Its note shows that the server has been
    // planning with the corrected clock, and only then is the first task checked.
    otra.m_fecha = hora.date().addDays(-2);
    QVERIFY(RemotoAdminAddTarea(szUrl, szClave, otra, &nError));
    QTRY_COMPARE_WITH_TIMEOUT(Diario(), QString("de ana, de ana"), 20000);
    QVERIFY(RemotoAdminGetTarea(szUrl, szClave, QString::number(tarea.m_nID), tarea, &nError));
    // The next start is still a week after the run that has taken place, not the same hour again.
    QCOMPARE(tarea.m_dtNextStart, hora.addDays(7));
}

// The stored task has a wrong next start when the server starts: none, as if the last month had no such day (for
// example the 31st), or one that is a year late.
void tst_EnServidor::tareaConLaFechaDeAntes_data()
{
    QTest::addColumn<int>("nPlan");
    QTest::newRow("last month had no such day") << int(VTarea::eMensual);
    QTest::newRow("the clock was a year ahead") << int(VTarea::ePeriodico);
}

void tst_EnServidor::tareaConLaFechaDeAntes()
{
    QFETCH(int, nPlan);
    const QString szUrl = m_pEnsayo->m_servidor.GetUrl();
    QString szClave;
    unsigned short nError = 0;
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szUrl, "ana", "", szClave, nullptr)), 0);
    VTarea tarea;
    tarea.m_objeto = IdTotal(Ensayo::Objeto(T::Proceso, "ANOTA"));
    // Added without any day of the month, so that the server stores a task with nothing to wait
    // for. The real values are then written into the database while the server is stopped.
    tarea.m_nPlan = VTarea::eMensual;
    QVERIFY(RemotoAdminAddTarea(szUrl, szClave, tarea, &nError));
    QCOMPARE(m_pEnsayo->m_servidor.Para(), 0);
    tarea.m_nPlan = decltype(tarea.m_nPlan)(nPlan);
    {
        // Declared first and so executed last: the connection may only be removed when base and
        // consulta no longer exist.
        const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("tareas"); });
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "tareas");
        base.setDatabaseName(m_pEnsayo->m_servidor.GetSenda("server.db"));
        QVERIFY(base.open());
        const QDateTime hora = QDateTime::currentDateTimeUtc().addSecs(8);
        tarea.m_aDiasMes = {quint8(hora.date().day())};
        // For a monthly task this is the hour, eight seconds from now. For a periodic one it's the
        // interval, here two seconds.
        tarea.m_tmInicio = nPlan == VTarea::eMensual ? hora.time() : QTime(0, 0, 2);
        // Much later than the interval allows, so the server must correct it when it starts.
        if (nPlan == VTarea::ePeriodico)
            tarea.m_dtNextStart = hora.addYears(1);
        QSqlQuery consulta(base);
        QVERIFY(consulta.prepare("UPDATE tareas SET imagen = ?"));
        consulta.addBindValue(ImagenKrtl(tarea));
        QVERIFY(consulta.exec() && consulta.numRowsAffected() == 1);
    }
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    // Only the beginning is compared, because the periodic task may already have run several
    // times.
    QTRY_VERIFY_WITH_TIMEOUT(Diario().startsWith("de ana"), 20000);
}

void tst_EnServidor::funcionRemota()
{
    const auto llama = [this](char const *pszFuncion, char const *pszPassword) {
        // The arguments are the server's address, the user, the password and then the function's
        // own number: DOBLE makes 42 from 21. With a wrong password, or for a function that isn't
        // marked as remote, the result is 0.
        const QString szFormula = QString("rfc:TALLER.%1(\"%2\", \"ana\", \"%3\", 21)")
            .arg(pszFuncion, m_pEnsayo->m_servidor.GetUrl(), pszPassword);
        return Prepara("ANOTA")->CalcularFormula(VCFormula(szFormula)).GetTexto();
    };
    const VCIntento intento;
    QCOMPARE(llama("DOBLE", ""), QString("42"));
    QCOMPARE(llama("DOBLE", "otra"), QString("0"));
    QCOMPARE(llama("PRIVADA", ""), QString("0"));
    // Neither a calculation nor a refused call leaves anything behind, so a run that has made only
    // these may be repeated.
    QVERIFY(intento.GetFirme().isEmpty());
    llama("AJUSTE_LEJANO", "");                           // if the run is repeated, the remote function changes the setting again
    QCOMPARE(intento.GetFirme().join(""), QString("rfc:TALLER.AJUSTE_LEJANO"));
}

// A search for 0 also finds records whose field was never set.
void tst_EnServidor::buscaCero()
{
    QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString("sin escribir")}}), 0);
    for (int n : {0, -3, 5, -40})
        QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString("escrita")}, {"DEBE", n}}), 0);
    const std::unique_ptr<VCProcesadorLista> pCeros(m_pEnsayo->Lista("SIN_TRIGGER", "DEBE", nullptr, {0}));
    // Record 2 has a stored 0 and record 1 no value. Both are found, the stored one first.
    QCOMPARE(Numeros(pCeros->GetTabladir()), QString("2 1"));
    const VCIndiceBuscado indice(*m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "SIN_TRIGGER"), Id("DEBE"));
    // The records 2 to 5 have the values 0, -3, 5 and -40. The range from -5 to 5 gives 3, 2 and 4
    // in the order of their values, and then record 1 without a value. A range without 0 leaves
    // record 1 out.
    const struct { int nDesde, nHasta; char const *szHalladas; } casos[] = {{-5, 5, "3 2 4 1"}, {0, 0, "2 1"}, {1, 9, "4"}, {-50, -1, "5 3"}};
    for (auto const &caso : casos) {
        VCTabladir halladas;
        QVERIFY(indice.BuscaLimites({caso.nDesde}, {caso.nHasta}, halladas));
        QCOMPARE(Numeros(halladas), QString(caso.szHalladas));
        const VCIndiceBuscado porGrupo(*m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "SIN_TRIGGER"), Id("GRUPO"));
        // No record has a GRUPO yet, so a search in group 0 must return the same as the one
        // without groups, and the groups 1 to 2 must be empty.
        QVERIFY(porGrupo.BuscaLimites({0, caso.nDesde}, {0, caso.nHasta}, halladas = VCTabladir()));
        QCOMPARE(Numeros(halladas), QString(caso.szHalladas));
        QVERIFY(porGrupo.BuscaLimites({1, caso.nDesde}, {2, caso.nHasta}, halladas = VCTabladir()));
        QCOMPARE(Numeros(halladas), QString());
    }
    for (int nGrupo : {2, 1})
        QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString("sin escribir")}, {"GRUPO", nGrupo}}), 0);
    VCTabladir porGrupo;                                  // stored zeros first, then unset fields, by GRUPO
    QVERIFY(indice.BuscaParte({0}, porGrupo));
    // Record 6 has GRUPO 2 and record 7 has GRUPO 1. Among the records without DEBE the order is
    // therefore 1, 7, 6.
    QCOMPARE(Numeros(porGrupo), QString("2 1 7 6"));
}

// A value that is computed from a field without a value must not replace a stored one.
void tst_EnServidor::campoSinValor()
{
    QCOMPARE(m_pEnsayo->Alta("SIN_TRIGGER", {{"NAME", QString("Ficha")}, {"DEBE", 500}}), 0);
    const VCProcesadorDestroyer p = Prepara("SIN_VALOR");
    // Both sides must refuse, the client's run and the server's. A missing value that was taken as
    // 0 would replace 500 with 1.
    QVERIFY(!p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr));
    QVERIFY(!Ejecuta("SIN_VALOR"));
    QCOMPARE(m_pEnsayo->Columna("SIN_TRIGGER", "DEBE"), QString("500"));
}

void tst_EnServidor::busquedaYFormulas()
{
    for (int i = 1; i <= 4; i++)
        QCOMPARE(Apunta("apunte", i), 0);
    const VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Busqueda, "DESDE")));
    p->m_pRunVariables->SetDato(Id("I"), VCDato(2));
    QVERIFY(dynamic_cast<VCConEntorno &>(*p).EjecutarBusquedaPlano3(p->m_pMOMain, true));
    VCTabladir const &hallados = static_cast<VCProcesadorLista &>(*p->m_pProcesadorSalida).GetTabladir();
    QCOMPARE(Numeros(hallados), QString("2 3 4"));

    const auto calcula = [&](char const *pszFormula, int nModo) {
        VCDato dato;
        return m_pEnsayo->Datos()->ServerRunCalculaFormulaLista(Id("APUNTES"), Formula(pszFormula), nModo, &hallados, dato)
            ? dato.GetTexto() : "no";
    };
    // Calculated for each found entry: the amounts 2 + 3 + 4 are 9, and the total of the account,
    // 10, is added three times. The line break within the formula must not matter.
    QCOMPARE(calcula("#IMPORTE +\n#CUENTAS.SALDO", VCProcesadorLista::eSuma), QString("39"));
    QCOMPARE(calcula("#IMPORTE", VCProcesadorLista::eMinimo), QString("2"));
    QCOMPARE(calcula("#NO_HAY", VCProcesadorLista::eSuma), QString("no"));
    // A formula that a client sends must not access the server's computer.
    QCOMPARE(calcula("/*JAVASCRIPT*/ theApp.existsFile('/etc/passwd') ? 1 : 0", VCProcesadorLista::eSuma), QString("no"));
}

void tst_EnServidor::peticionWeb()
{
    VCHttpRequestKorlan request(nullptr);
    VCHttpResponse response(nullptr), privada(nullptr);
    request.m_GET.insert("quien", "Luis");
    request.SetUri("/saludo.pro");
    QVERIFY(m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response));
    QCOMPARE(response.m_baBody, QByteArray("Hola, Luis y ana"));
    request.SetUri("/anota.pro");
    QVERIFY(m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, privada));
    // ANOTA isn't marked as accessible from the web. The request itself is answered, but the
    // process doesn't run and the body is empty.
    QCOMPARE(Diario() + privada.body(), QString());
}

void tst_EnServidor::peticionWebAMedias_data()
{
    QTest::addColumn<int>("nSegundos");                  // since the server has stored the request
    QTest::newRow("short") << 0;
    QTest::newRow("long") << 3600;
}

// The server crashes after a web request has stored a record. The client sends the request again,
// but the record isn't stored a second time.
void tst_EnServidor::peticionWebAMedias()
{
    QFETCH(int, nSegundos);
    LineaMala linea(m_pEnsayo->m_servidor.m_nPuerto);
    QUrl url(m_pEnsayo->GetUrl());
    url.setPort(linea.nPuerto);
    QVERIFY(m_pEnsayo->Conecta(url));
    VCHttpRequestKorlan request(nullptr);
    VCHttpResponse response(nullptr);
    request.SetUri("/apunta_y_espera.pro");
    Aparte lenta([&] { return m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response); });
    QTRY_COMPARE(m_pEnsayo->Global("LLEGADAS"), 1);
    // The line goes silent before the crash, so the client can't send its request to the new
    // server until the database has been changed below.
    linea.Calla(true);
    m_pEnsayo->m_servidor.Mata();
    {
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "respuestas");
        base.setDatabaseName(m_pEnsayo->m_servidor.GetSenda("server.db"));
        // Makes the stored requests older while the server is stopped, as if the client had come
        // back after an hour. The inner block destroys the query and the connection before
        // removeDatabase().
        QVERIFY(base.open() && QSqlQuery(base).exec("UPDATE respuestas SET hora = hora - " + QString::number(nSegundos)));
    }
    QSqlDatabase::removeDatabase("respuestas");
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    linea.Calla(false);
    m_pEnsayo->PonGlobal("SIGUE", 1);
    // The reply was lost with the crash, so the client gets a failure instead of "apuntada". SIGUE
    // is already set: a repeated script would end quickly and leave a second note.
    QVERIFY(!lenta.Espera());
    QCOMPARE(Diario(), QString("nota"));
}

void tst_EnServidor::indicesComplejos()
{
    const auto busca = [this](char const *pszIndice, QList<VCDato> const &valores) {
        const VCProcesadorDestroyer p(ProcesadorDatos_CargarListaIndiceComplejo(*m_pEnsayo->m_pRaiz,
                                                                                Ensayo::Ref(T::IndiceComplejo, pszIndice), valores));
        return p ? Numeros(static_cast<VCProcesadorLista &>(*p).GetTabladir()) : "no";
    };
    QCOMPARE(Apunta("luz de mayo", 3) + Apunta("agua de mayo", 1) + Apunta("luz de junio", 2, 0, 2), 0);
    // The order is by name of the account and then by amount: "Banco" has record 3, and "Caja
    // grande" has record 2 with 1 and record 1 with 3.
    QCOMPARE(busca("POR_CUENTA", {}), QString("3 2 1"));
    QCOMPARE(busca("POR_CUENTA", {QString("Caja grande"), 3}), QString("1"));
    // Record 2 belongs to the same account, but its amount of 1 doesn't fulfil the index's
    // condition.
    QCOMPARE(busca("TROZOS", {QString("rand")}), QString("1"));
    QCOMPARE(busca("CUENTAS_CON", {QString("mayo")}), QString("1"));
    QCOMPARE(busca("CUENTAS_CON", {QString("luz")}), QString("1 2"));

    // A master that the indexes use is changed and rolled back. Then a record is deleted.
    const unsigned int nTransaccion = Inicia();
    QCOMPARE(m_pEnsayo->Cambia("CUENTAS", 2, {{"NAME", QString("Granero grande")}}, nTransaccion), 0);
    // "Granero grande" now comes after "Caja grande", so record 3 moves to the end, and it also
    // contains "rand". The entries weren't written, so the server must update the indexes through
    // their master. The rollback must undo this, too.
    QCOMPARE(busca("POR_CUENTA", {}), QString("2 1 3"));
    QCOMPARE(busca("TROZOS", {QString("rand")}), QString("1 3"));
    QVERIFY(m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion));
    QCOMPARE(busca("POR_CUENTA", {}), QString("3 2 1"));
    QCOMPARE(m_pEnsayo->Baja("APUNTES", 3), 0);
    QCOMPARE(busca("CUENTAS_CON", {QString("luz")}), QString("1"));

    const VCIdentificadorRef indice = Ensayo::Ref(T::IndiceComplejo, "POR_CUENTA");
    QByteArray clave;
    // Gives the first key of the index, which belongs to record 2. From this key, the reads below
    // find record 2 itself and the next one, record 1.
    QCOMPARE(m_pEnsayo->m_pRaiz->BusKeyCualIC(5, indice, nullptr, &clave), 2u);
    QCOMPARE(m_pEnsayo->m_pRaiz->BusKeyIC(indice, clave), 2u);
    VCRegistro apunte(Ensayo::Objeto(T::Tabla, "APUNTES"));
    QVERIFY(m_pEnsayo->m_pRaiz->BusLeeCualIC(1, indice, clave, &apunte));
    QCOMPARE(apunte.m_nDir, 1u);
    // This transaction is left open on purpose: its lock makes the deletion below fail.
    QVERIFY(m_pEnsayo->m_pRaiz->BusLockLeeIC(Inicia(), indice, clave, &apunte));
    QVERIFY(m_pEnsayo->Baja("APUNTES", 2) != 0);

    QVERIFY(m_pEnsayo->Datos()->RegenerarIndiceComplejo(Id("POR_CUENTA"), true, nullptr));
    QVERIFY(!m_pEnsayo->Datos()->RegenerarIndiceComplejo(Id("NO_HAY"), false, nullptr));
    // The crash also ends the open transaction. The rebuilt index must be complete afterwards.
    m_pEnsayo->m_servidor.Mata();
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QCOMPARE(busca("POR_CUENTA", {}), QString("2 1"));
}

// The rebuild of the indexes is first cancelled by the user, then interrupted by a crash of the server.
void tst_EnServidor::regeneracionInterrumpida()
{
    QVERIFY(Ejecuta("LLENA"));
    const auto porNombre = [this] {
        const std::unique_ptr<VCProcesadorLista> pLista(m_pEnsayo->Lista("SIN_TRIGGER", "NAME", nullptr));
        return pLista ? Numeros(pLista->GetTabladir()) : QString();
    };
    const QString szAntes = porNombre();
    // 3000 numbers are separated by 2999 spaces, so the list is known to be complete before it
    // serves as the model for the comparisons.
    QCOMPARE(szAntes.count(' '), 2999);
    const auto regenera = [this](bool bProgreso) { return m_pEnsayo->Datos()->RegenerarIndicesTabla(Id("SIN_TRIGGER"), bProgreso, nullptr); };
    QTimer usuario;
    // Plays the user: as soon as the program processes events, it looks for the progress window
    // and cancels it. regenera(true) must then return false and leave the old index in place.
    connect(&usuario, &QTimer::timeout, [] {
        for (QWidget *pVentana : QApplication::topLevelWidgets()) {
            if (auto *pDialogo = qobject_cast<QProgressDialog *>(pVentana))
                pDialogo->cancel();
        }
    });
    usuario.start(0);
    QVERIFY(!regenera(true));
    usuario.stop();
    QCOMPARE(porNombre(), szAntes);

    Aparte sinParar([&] {
        // Rebuilds without pause, so that the crash is likely to fall into the middle of one. The
        // first call that fails because the server is gone ends the loop.
        while (regenera(false)) { }
        return true;
    });
    QTest::qWait(300);
    m_pEnsayo->m_servidor.Mata();
    sinParar.Espera();
    QVERIFY(m_pEnsayo->m_servidor.Empieza() && m_pEnsayo->Conecta());
    QCOMPARE(porNombre(), szAntes);
    // A complete rebuild must still be possible after both interruptions, and must give the same
    // order.
    QVERIFY(regenera(true));
    QCOMPARE(porNombre(), szAntes);
}

void tst_EnServidor::pluralesSinRepetir()
{
    QCOMPARE(Apunta("uno", 1) + Apunta("dos", 1), 0);
    const std::unique_ptr<VCProcesadorLista> pCuentas(m_pEnsayo->Lista("CUENTAS", "ID", nullptr));
    // Account 1 is now in the list twice, but each of its entries may appear only once among the
    // details.
    pCuentas->m_pTabladir->Add(1);
    const std::unique_ptr<VCProcesadorLista> pApuntes(pCuentas->CargarHistoricoTodos(Id("APUNTES"), false, false));
    QCOMPARE(Numeros(pApuntes->GetTabladir()), QString("1 2"));
}

// A thread that reads a global variable gets a complete value, also while another thread sets the variable.
void tst_EnServidor::globalesEntreHilos()
{
    const VCIdentificadorRef frase = Ensayo::Ref(T::Variable, "FRASE");
    const auto trabaja = [&](char c) {
        for (int i = 0; i < 50000; i++) {
            // The letter also decides the length: 'a' gives 40 letters and 'z' gives 65. A mixture
            // of the two values would therefore show in its letters or in its length.
            m_pEnsayo->m_pRaiz->SetVariableGlobal(frase, VCDato(QString(c - 'a' + 40, c)));
            const QString szLeida = m_pEnsayo->m_pRaiz->GetVariableGlobal(frase)->GetTexto();
            if (szLeida != QString(40, 'a') && szLeida != QString(65, 'z'))
                return false;
        }
        return true;
    };
    Aparte otro([&] { return trabaja('a'); });
    QVERIFY(trabaja('z'));
    QVERIFY(otro.Espera());
}

// Writes a box for another solution, with one remote function.
static bool EscribeOtraCaja(QString const &szCarpeta)
{
    // This box inherits nothing, and the function needs no tables. It must be marked as remote,
    // because the test calls it by a formula with the server's address.
    VCMapCaja *pCaja = GetEstibador()->NewCajaAplicacion();
    pCaja->m_szID = pCaja->m_bankDir.m_szNombre = "otra.kca";
    pCaja->m_szAlias = pCaja->m_szNombre = "OTRA";
    VCMapObjeto *pFuncion = Nuevo(pCaja, T::Funcion, "SIETE");
    Escribe(pFuncion, "SetDatoRetornoProceso | 7");
    pFuncion->SetEstilos(VCMapObjeto::EjecutableRemoto);
    return EscribeFichero(szCarpeta + '/' + pCaja->m_szID, ImagenKrtl(*pCaja));
}

static void CreaGemelas(VCMapCaja *pDatos, VCMapCaja *pAplicacion)
{
    for (char const *pszAlias : {"NORTE", "SUR"}) {
        const QByteArray baTabla = QByteArray("VISITAS_") + pszAlias;
        // Both twins use the same name for the plural link of the same table CUENTAS. The
        // application inherits both, so only the box of a trigger can tell which link is meant.
        Hereda(pAplicacion, CreaCajaGemela(pDatos, pszAlias, baTabla, "VISITAS"));
        Escribe(CrearTriggerTabla(Tabla(baTabla), EMITipoTrigger::AltaPosterior), QByteArray(R"(
            LeerFichaMaestro | CUENTAS
                CargarHistorico | VISITAS
                    RecorrerListaLecturaEscritura
                        ModificarCampo | NAME | #NAME + " )") + pszAlias + '"');
    }
}

int main(int argc, char **argv)
{
    // Must exist before the arguments are read below. It's a QApplication because the rebuild of
    // indexes shows a progress window.
    QApplication app(argc, argv);
    if (app.arguments().value(1) == "--other")
        return EscribeOtraCaja(app.arguments().value(2)) ? 0 : 1;
    // Doesn't return if the program was started to write the boxes. It must therefore come before
    // the tests, or Abre() would start them again in each new process.
    Ensayo::EscribeSiLoPiden(CreaGemelas);
    tst_EnServidor prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_enservidor.moc"
