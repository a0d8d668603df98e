/*
 * Starts and stops the TCP servers of one protocol through VCGestorTcpServer and checks by real
 * connections whether a port answers. All tests share m_pProtocolo and the manager, which
 * initTestCase() creates. Procesador() writes the wanted port into the protocol and wraps it in a
 * processor for StartProtocolo(). The tests cover normal service, refused starts and starts from
 * another thread. Each has to leave no server running, and rechaza() also has to leave port limits
 * that the last test can work with.
 */
#include "boxes/vcmapcajadatos.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/integration/protocolotcp.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "model/vcgestormensajes.h"
#include "processes/vclatido.h"
#include "puertolibre.h"
#include "services/tcp/vcgestortcpserver.h"
#include "services/tcp/vctcpserverinfo.h"
#include <QTcpSocket>
#include <QTemporaryDir>
#include <QtTest>
#include <future>
#include <thread>

// TCP protocols of a box, which listen on ports.
class tst_VCGestorTcpServer : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void sirve();
    void rechaza();
    void desdeOtroHilo();

private:
    // True: connected, and the server has closed the connection.
    static bool Conecta(quint16 nPuerto)
    {
        // If nobody listens, the first wait runs out after a second and the result is false. Both
        // waits process events, so a server in this same thread can accept and close the
        // connection meanwhile.
        QTcpSocket socket;
        socket.connectToHost(QHostAddress::LocalHost, nPuerto);
        return QTest::qWaitFor([&] { return socket.state() == QAbstractSocket::ConnectedState; }, 1000)
            && QTest::qWaitFor([&] { return socket.state() == QAbstractSocket::UnconnectedState; }, 5000);
    }
    VCProcesador *Procesador(quint16 nPuerto)
    {
        // Overwrites the port of the shared protocol. Servers that are already running keep
        // theirs, which is how sirve() gets two ports for one protocol.
        m_pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(QString::number(nPuerto)));
        return new SinOrigenPrueba(m_pProtocolo);
    }
    QTemporaryDir m_dir;
    VCMapObjeto *m_pProtocolo = nullptr;
};

void tst_VCGestorTcpServer::initTestCase()
{
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());
    m_pProtocolo = GetEstibador()->NewCajaDatos()->NewObjeto(EMITipoMapObjeto::ProtocoloTCP);
    VCMapObjeto *pServidor = m_pProtocolo->NewObjeto(EMITipoMapObjeto::Intercomunicador);
    pServidor->SetIdentificadorOnly(VCIdentificadorPrimario("SERVER"), false);
    // Makes sure that the protocol has the server part that the tests rely on.
    QVERIFY(GetIntercomunicadorProtocoloTCP(m_pProtocolo, EMITipoIntercomunicador::Servidor));
    // Must come before the tests, which get the manager from GetGestorTcpServer().
    CreateGestorTcpServer();
}

void tst_VCGestorTcpServer::sirve()
{
    VCGestorTcpServer *pGestor = GetGestorTcpServer();
    QSignalSpy cambios(pGestor, &VCGestorTcpServer::signalUpdate);
    const quint16 nPuerto = PuertoLibre();
    QVERIFY(pGestor->StartProtocolo(Procesador(nPuerto)));
    QVERIFY(Conecta(nPuerto));
    QVERIFY(Conecta(nPuerto));
    QList<VCTcpServerInfo *> info;
    pGestor->GetInfo(info);
    QCOMPARE(info.size(), 1);
    // Both connections are closed by now, so this is a total and not the number of open ones.
    QCOMPARE(info.first()->m_nConexiones, 2);
    // The entries of GetInfo() belong to the caller.
    qDeleteAll(info);
    QVERIFY(!pGestor->StartProtocolo(Procesador(nPuerto)));          // the port is in use
    const quint16 nOtro = PuertoLibre();
    QVERIFY(pGestor->StartProtocolo(Procesador(nOtro)));
    QList<quint16> puertos;
    QVERIFY(pGestor->IsRunningProtocolo(m_pProtocolo, puertos));
    QCOMPARE(puertos.size(), 2);
    // Forgets the signals of the starts. Stopping the protocol closes two ports but sends just one
    // signal.
    cambios.clear();
    QVERIFY(pGestor->StopProtocolo(m_pProtocolo));
    QCOMPARE(cambios.size(), 1);
    QVERIFY(!pGestor->IsRunningProtocolo(m_pProtocolo, puertos));
    // This overload stops by port, and nothing listens there any more.
    QVERIFY(!pGestor->StopProtocolo(nPuerto));
    QVERIFY(!Conecta(nPuerto));
}

void tst_VCGestorTcpServer::rechaza()
{
    VCGestorTcpServer *pGestor = GetGestorTcpServer();
    pGestor->m_nPuertoMinimo = 5000;
    pGestor->m_nPuertoMaximo = 5010;
    // Other threads can still ask for the running protocols while the user reads the message.
    bool bContesta = false;
    // There is no receiver object, so this runs directly inside StartProtocolo(), in its thread.
    // If that held a lock which IsRunningProtocolo() needs, the other thread couldn't answer
    // within 5 seconds and bContesta would stay false.
    const auto aviso = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, [&] {
        // Shared, because the detached thread may still need the promise when the wait has run out
        // and this function has returned.
        const auto pregunta = std::make_shared<std::promise<void>>();
        std::thread([=] { QList<quint16> puertos; pGestor->IsRunningProtocolo(m_pProtocolo, puertos); pregunta->set_value(); }).detach();
        bContesta = pregunta->get_future().wait_for(std::chrono::seconds(5)) == std::future_status::ready;
    });
    // One above the maximum of 5010.
    QVERIFY(!pGestor->StartProtocolo(Procesador(5011)));
    disconnect(aviso);
    QVERIFY(bContesta);
    // With 0 there is no upper limit: the next test starts a server on a free port while the
    // minimum is still 5000.
    pGestor->m_nPuertoMaximo = 0;
    // The processor must be for the protocol. One for its server part is refused.
    QVERIFY(!pGestor->StartProtocolo(new SinOrigenPrueba(m_pProtocolo->GetObjeto(EMITipoMapObjeto::Intercomunicador, VCIdentificadorPrimario("SERVER")))));
}

void tst_VCGestorTcpServer::desdeOtroHilo()
{
    VCGestorTcpServer *pGestor = GetGestorTcpServer();
    const quint16 nPuerto = PuertoLibre();
    // Starts as true, so that the false after the first request really comes from
    // StartProtocolo().
    bool bPedido = true;
    const auto pide = [&](bool bSeDetiene = false) {
        VCProcesador *pProcesador = Procesador(nPuerto);
        const std::unique_ptr<QThread> pHilo(QThread::create([&] {
            // Created in the new thread, where it interrupts the wait for the application's thread
            // with an exception.
            const VCLatido latido([&] { if (bSeDetiene) throw std::runtime_error("detenido"); });
            try {
                bPedido = pGestor->StartProtocolo(pProcesador);
            } catch (std::runtime_error const &) {
            }
        }));
        pHilo->start();
        // Blocks the application's thread, so it can't handle the request before the other thread
        // has given up.
        if (bSeDetiene)
            pHilo->wait();
        // Processes events, which lets the application's thread carry out the start that the other
        // thread waits for. After a stopped request, it would also run one left in the queue.
        QTRY_VERIFY(pHilo->isFinished());
    };
    pide();
    QVERIFY(!bPedido);                       // services start in the application's thread, and no application is set yet
    pGestor->SetApp(qApp);
    pide(true);
    // The abandoned request must not open the port later.
    QVERIFY(!Conecta(nPuerto));
    // The same port again: the abandoned request must have left it free.
    pide();
    QVERIFY(bPedido);
    QTRY_VERIFY(Conecta(nPuerto));
    pGestor->StopAllProtocolos();
    QVERIFY(!Conecta(nPuerto));
}

QTEST_GUILESS_MAIN(tst_VCGestorTcpServer)
#include "tst_vcgestortcpserver.moc"
