// TCP services of a client store what others send. Many connect at once: some break off, fall silent or send garbage.
// Meanwhile another client locks accounts, and the server is killed at times. What a service has confirmed must be stored
// once. Everything else that is stored must have arrived completely.
#include "azar.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/integration/protocolotcp.h"
#include "ensayo.h"
#include "puertolibre.h"
#include "services/tcp/vcgestortcpserver.h"
#include <QApplication>
#include <QTcpSocket>
#include <atomic>

using T = EMITipoMapObjeto;

// Bombards two services from eight client threads, then compares the tables with what each client
// was told. CreaServicios builds the application, Arranca starts its services, and each thread
// runs Pide, which appends a Pedido to m_pedidos for each connection it made. Meanwhile Estorba
// disturbs them from the main thread and decides how long the round lasts. When it returns, m_bFin
// ends the threads and the services are stopped. The tables are read only after that.
static constexpr int Cuentas = 4;

// --- The service -------------------------------------------------------------------------------------------------------

// Receives the number of orders, and then for each order an account number and a line with the order's name.
static char const szRecibe[] = R"(
        TCPRecibirByte | N | 2
        For | I | 0 | I < N | 1
            TCPRecibirByte | CUENTA | 2
            TCPRecibirLinea | MARCA | 2)";

static void CreaServicio(VCMapCaja *pCaja, char const *pszID, int nPuerto, QByteArray const &baTexto)
{
    VCMapObjeto *pProtocolo = Nuevo(pCaja, T::ProtocoloTCP, pszID);
    pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(QString::number(nPuerto)));
    for (char const *pszNumero : {"N", "I", "CUENTA", "OK"})
        Variable(pProtocolo, pszNumero, EMITipoVariable::Numerico);
    Variable(pProtocolo, "MARCA", EMITipoVariable::Alfabetico);
    Escribe(Nuevo(pProtocolo, T::Intercomunicador, "SERVER"), baTexto);
}

static void CreaServicios(VCMapCaja *, VCMapCaja *pCaja)
{
    const QByteArray baApunta = R"(
            CargarLista | CUENTAS | ID | CUENTA
                RecorrerListaLecturaEscritura
                    ModificarCampo | VECES | #VECES + 1
                    CrearNuevaFichaMemoria | nota | DIARIO
                        ModificarCampo | NAME | MARCA
                    AltaFicha | nota)";
    Campo(Tabla("CUENTAS"), EMITipoCampo::Numerico, "VECES", "Veces", 5);
    VCMapObjeto *pApunta = Proceso(pCaja, "APUNTA", "Apunta");
    Variable(pApunta, "CUENTA", EMITipoVariable::Numerico);
    Variable(pApunta, "MARCA", EMITipoVariable::Alfabetico);
    Escribe(pApunta, baApunta);
    const int nPuerto = qEnvironmentVariableIntValue("PUERTO");
    CreaServicio(pCaja, "UNO_A_UNO", nPuerto, QByteArray(szRecibe) + R"(
            CrearManejadorObjeto | m | APUNTA
            SetVariableLocalObjeto | m | MARCA | MARCA
            SetVariableLocalObjeto | m | CUENTA | CUENTA
            DispararObjeto | m | 0 | OK
            TCPEnviarByte | OK | 2)");
    // szRecibe ends inside the For, and baApunta begins with a line break and has the same
    // indentation, so its commands run for every order.
    CreaServicio(pCaja, "TODOS_JUNTOS", nPuerto + 1, szRecibe + baApunta);
}

// --- The test ----------------------------------------------------------------------------------------------------------

class tst_ServiciosAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void loDichoEstaHecho_data() { AlAzar::Rondas(1); }
    void loDichoEstaHecho();

private:
    enum EFin { eEntero, eCortado, eCallado, eBasura, eNinguno };
    struct Pedido
    {
        QStringList marcas;
        bool bJuntos, bEntero;
        QSet<QString> dichos;                             // orders that the service has confirmed
    };
    void Pide(quint32 nSemilla, int nHilo);
    void Estorba(quint32 nSemilla);
    void Arranca();

    std::unique_ptr<Ensayo> m_pEnsayo;
    const quint16 m_nPuerto = PuertoLibre();
    std::atomic<bool> m_bFin {false};
    std::atomic<int> m_nDichos {0};
    QMutex m_mutex;
    QList<Pedido> m_pedidos;
};

void tst_ServiciosAlAzar::initTestCase()
{
    qputenv("PUERTO", QByteArray::number(m_nPuerto));
    CreateGestorTcpServer()->SetApp(qApp);
}

void tst_ServiciosAlAzar::Arranca()
{
    for (char const *pszServicio : {"UNO_A_UNO", "TODOS_JUNTOS"}) {
        VCMapObjeto const *pProtocolo = Ensayo::Objeto(T::ProtocoloTCP, pszServicio);
        VCProcesador *pProcesador = m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(pProtocolo);
        QVERIFY(GetGestorTcpServer()->StartProtocolo(pProcesador));
    }
}

// Simulates one client of the services after another.
void tst_ServiciosAlAzar::Pide(quint32 nSemilla, int nHilo)
{
    std::mt19937 azar(nSemilla * 100 + quint32(nHilo));
    const auto hasta = [&azar](int n) { return int(azar() % quint32(n)); };
    for (int i = 0; !m_bFin; i++) {
        // hasta(8) gives 0 to 7. After the subtraction 0 to 3 all become eEntero, and 4 to 7
        // become eCortado, eCallado, eBasura and eNinguno, so about half of the clients send
        // everything. eEntero must stay the first value and eNinguno the last.
        const EFin eFin = EFin(qMax(0, hasta(eNinguno + 4) - 3));
        Pedido pedido;
        pedido.bJuntos = hasta(2);
        pedido.bEntero = eFin == eEntero;
        const int nPedidos = 1 + hasta(4);
        QByteArray baPedido(1, char(nPedidos));
        for (int n = 0; n < nPedidos; n++) {
            // No two orders of a round share a name, since i also grows after a failed connection.
            // Otherwise a name found twice in DIARIO wouldn't prove that an order was stored
            // twice.
            pedido.marcas.append(QStringLiteral("%1-%2-%3-%4").arg(nSemilla).arg(nHilo).arg(i).arg(n));
            baPedido += char(1 + hasta(Cuentas)) + pedido.marcas.last().toLatin1() + '\n';
        }
        if (eFin == eBasura) {
            baPedido = QByteArray(1 + hasta(300000), Qt::Uninitialized);
            std::generate(baPedido.begin(), baPedido.end(), [&] { return char(azar()); });
        } else if (eFin != eEntero) {
            baPedido.truncate(eFin == eNinguno ? 0 : hasta(baPedido.size()));
        }
        QTcpSocket socket;
        socket.connectToHost(QHostAddress::LocalHost, quint16(m_nPuerto + pedido.bJuntos));
        if (!socket.waitForConnected(2000))
            continue;
        for (int n = 0; n < baPedido.size() && socket.state() == QAbstractSocket::ConnectedState;) {          // in pieces
            n += int(socket.write(baPedido.mid(n, hasta(4) ? 100000 : 1 + hasta(20))));
            socket.waitForBytesWritten(2000);
        }
        // A silent client keeps the connection open after its incomplete message. The loop ends
        // early when the service closes the connection or sends nothing for 30 seconds. Replies
        // received until then still count.
        if (eFin == eEntero || eFin == eCallado) {
            QByteArray baDicho;
            while (baDicho.size() < nPedidos && socket.waitForReadyRead(30000))
                baDicho += socket.readAll();
            // Reply n belongs to order n. After the replies 1, 0, 1 the orders 0 and 2 are
            // confirmed, while order 1 may be stored or not.
            for (int n = 0; n < baDicho.size(); n++) {
                if (baDicho[n])
                    pedido.dichos.insert(pedido.marcas.value(n));
            }
            m_nDichos += pedido.dichos.size();
        } else if (hasta(2)) {
            socket.abort();
        }
        const QMutexLocker cierre(&m_mutex);
        m_pedidos.append(pedido);
    }
}

// Locks accounts, restarts the services and kills the server.
void tst_ServiciosAlAzar::Estorba(quint32 nSemilla)
{
    std::mt19937 azar(nSemilla);
    QElapsedTimer reloj;
    reloj.start();
    const int nMilisegundos = AlAzar::Veces(3000);
    // Goes on beyond the planned time until 10 orders are confirmed, because the test demands that
    // many, but no longer than about a minute.
    for (int i = 1; reloj.elapsed() < nMilisegundos || (m_nDichos < 10 && !reloj.hasExpired(60000)); i++) {
        unsigned int nTransaccion = 0;
        if (m_pEnsayo->m_pRaiz->IniciarTransaccion("Estorbo", &nTransaccion)) {
            m_pEnsayo->Cambia("CUENTAS", azar() % Cuentas + 1, {{"NAME", QString::number(i)}}, nTransaccion);
            QTest::qWait(int(azar() % 150));
            // In rounds 7, 15, 23 and so on the server dies while this transaction is open. The
            // services restart in rounds 3, 11, 19, so the two never coincide.
            if (i % 8 == 7) {
                m_pEnsayo->m_servidor.Mata();
                QVERIFY(m_pEnsayo->m_servidor.Empieza());
            }
            (void) m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion);
        }
        if (i % 8 == 3) {
            GetGestorTcpServer()->StopAllProtocolos();
            QTest::qWait(int(azar() % 50));
            Arranca();
        }
        QTest::qWait(int(azar() % 100));
    }
}

void tst_ServiciosAlAzar::loDichoEstaHecho()
{
    QFETCH(quint32, semilla);
    // The same object serves every data row, so the previous round's state must go. If m_bFin were
    // still true, the threads would end at once.
    m_pedidos.clear();
    m_nDichos = 0;
    m_bFin = false;
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    for (int i = 0; i < Cuentas; i++)
        QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("Cuenta")}}), 0);
    Arranca();

    std::vector<std::unique_ptr<QThread>> hilos;
    for (int i = 0; i < 8; i++) {
        hilos.emplace_back(QThread::create([=] { Pide(semilla, i); }));
        hilos.back()->start();
    }
    Estorba(semilla);
    m_bFin = true;
    for (auto const &pHilo : hilos)
        QTRY_VERIFY_WITH_TIMEOUT(pHilo->isFinished(), 60000);
    // Must come before the tables are read. An order stored between reading DIARIO and VECES would
    // upset the comparison of the two.
    GetGestorTcpServer()->StopAllProtocolos();
    GetGestorTcpServer()->EsperaConexiones(30000);
    QVERIFY(qApp->findChildren<QTcpServer *>().isEmpty());

    QHash<QString, int> notas;
    for (QString const &szNota : m_pEnsayo->Columna("DIARIO").split(", "))
        notas[szNota]++;
    int nVeces = 0;
    for (Pedido const &pedido : qAsConst(m_pedidos)) {
        const int nPrimera = notas.value(pedido.marcas.first());
        for (QString const &szMarca : pedido.marcas) {
            const int n = notas.value(szMarca);
            const QString szDice = QStringLiteral("%1: %2 times, told %3, together %4").arg(szMarca).arg(n).arg(pedido.dichos.contains(szMarca)).arg(pedido.bJuntos);
            QVERIFY2(n <= 1 && (n == 1 || !pedido.dichos.contains(szMarca)), qPrintable(szDice));
            QVERIFY2(!pedido.bJuntos || n == (pedido.bEntero ? nPrimera : 0), qPrintable(szDice));
        }
    }
    for (QString const &szVeces : m_pEnsayo->Columna("CUENTAS", "VECES").split(", "))
        nVeces += szVeces.toInt();
    QVERIFY(m_nDichos >= 10);
    // Counts codes, not names, because garbage names can contain commas.
    QCOMPARE(nVeces, m_pEnsayo->Columna("DIARIO", "ID").split(", ").size());
    // Without this, the assignment in the next round would create the new Ensayo before it deletes
    // the old one.
    m_pEnsayo.reset();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaServicios);
    tst_ServiciosAlAzar prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_serviciosalazar.moc"
