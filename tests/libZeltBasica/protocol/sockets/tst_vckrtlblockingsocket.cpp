/*
 * Checks the blocking socket over real loopback connections: command lines, typed values, replies,
 * time-outs, disconnections and keepalive probes. In most tests one thread plays both ends, so one
 * side sends a small amount first and the other reads it afterwards. Enviado captures the bytes of
 * a value and Vuelve sends them back to be read, which together check each format in both
 * directions. Where one end must act while the other is waiting, a second thread is started.
 */
#include "libZeltBasica/protocol/parconectado.h"
#include "model/values/vcdato.h"
#include "model/values/vcidentificadortotal.h"
#include "protocol/sockets/vcsocketexception.h"
#include "script/admin/vsysinfo.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include <QDateTime>
#include <QElapsedTimer>
#include <QtTest>
#include <future>
#include <sys/socket.h>

class tst_VCKrtlBlockingSocket : public QObject
{
    Q_OBJECT
private slots:
    void lineaComando_data();
    void lineaComando();
    void saltoEnParametro();
    void recibeComando_data();
    void recibeComando();
    void cargas_data();
    void cargas();
    void bufferSalida();
    void longitudesImposibles();
    void respuestas();
    void integers();
    void recibeHasta();
    void conexionCortada();
    void conexionSondeada();
    void textos();
    void hiloInterrumpido_data();
    void hiloInterrumpido();
    void puertoDeOtro();
};

// The bytes sent for a command with this group letter, number and parameters. "-": no parameter.
void tst_VCKrtlBlockingSocket::lineaComando_data()
{
    QTest::addColumn<char>("grupo");
    QTest::addColumn<int>("comando");
    QTest::addColumn<QList<QByteArray>>("parametros");
    QTest::addColumn<QByteArray>("hexa");
    using L = QList<QByteArray>;
    // The line reads VR05 ABC x, tab, y and a newline. A blank separates parameters, so one inside
    // a parameter has to travel as something else.
    QTest::newRow("blanks travel as tabs") << 'R' << 5 << L {"ABC", "x y"} << QByteArray("565230352041424320780979" "0a");
    // 63 is written as 3f, always with two digits as in the other rows.
    QTest::newRow("letters in lower case") << 'A' << 63 << L {} << QByteArray("564133660a");
    // The absent parameter leaves no trace, not even a blank: the line is "VI00 a".
    QTest::newRow("absent, then present") << 'I' << 0 << L {"-", "a"} << QByteArray("5649303020610a");
    // The blank before the newline tells an empty parameter from an absent one.
    QTest::newRow("present but empty") << 'S' << 0 << L {""} << QByteArray("56533030200a");
}

void tst_VCKrtlBlockingSocket::lineaComando()
{
    QFETCH(char, grupo);
    QFETCH(int, comando);
    QFETCH(QList<QByteArray>, parametros);
    QFETCH(QByteArray, hexa);
    ParConectado par;
    // The entries behind the given parameters stay null and so count as absent.
    const char *p[6] = {};
    for (int i = 0; i < parametros.size(); i++)
        p[i] = parametros[i] == "-" ? nullptr : parametros[i].constData();
    par.cliente.EnviaComando(grupo, comando, p, 6);
    par.cliente.FinalizarEnvio();
    // Two hexadecimal digits stand for one byte.
    QCOMPARE(par.Recibido(hexa.size() / 2).toHex(), hexa);
}

void tst_VCKrtlBlockingSocket::saltoEnParametro()
{
    ParConectado par;
    const QByteArray largo(6000, 'x');       // more than the send buffer holds
    // The newline would end the command, and "VI07 b" would arrive as another one. The long
    // parameter in front would overflow the send buffer, so the check has to come before anything
    // is written.
    QVERIFY_EXCEPTION_THROWN(par.cliente.EnviaComandoRun(46, largo.constData(), "a\nVI07 b"), VCSocketException);
    par.cliente.FinalizarEnvio();
    // Gives bytes sent by mistake the time to arrive before they are counted.
    QTest::qWait(20);
    QCOMPARE(par.servidor.bytesAvailable(), 0);
}

void tst_VCKrtlBlockingSocket::recibeComando_data()
{
    QTest::addColumn<QByteArray>("linea");
    QTest::addColumn<bool>("aceptado");
    QTest::addColumn<int>("comando");
    QTest::addColumn<QStringList>("parametros");
    // The number is hexadecimal, so 10 is 16. The tab comes back as a blank.
    QTest::newRow("two parameters") << QByteArray("VR10 k 5\t6\n") << true << 16 << QStringList {"k", "5 6"};
    QTest::newRow("an empty one counts") << QByteArray("VR08 k \n") << true << 8 << QStringList {"k", ""};
    QTest::newRow("too few") << QByteArray("VR08 k\n") << false << 8 << QStringList {"k"};
    QTest::newRow("no hexadecimal number") << QByteArray("VRzz k\n") << false << 0 << QStringList {"k"};
    // The number is read and reported as 255, but the command is refused.
    QTest::newRow("number beyond the table") << QByteArray("VSff k\n") << false << 255 << QStringList {"k"};
    // -1 is the value the test starts with: these lines are refused before a number is read.
    QTest::newRow("unknown group") << QByteArray("VX00 k\n") << false << -1 << QStringList {};
    QTest::newRow("not the protocol") << QByteArray("GET / HTTP/1.1\n") << false << -1 << QStringList {};
    QTest::newRow("short") << QByteArray("V\n") << false << -1 << QStringList {};
}

void tst_VCKrtlBlockingSocket::recibeComando()
{
    QFETCH(QByteArray, linea);
    QFETCH(bool, aceptado);
    QFETCH(int, comando);
    QFETCH(QStringList, parametros);
    ParConectado par;
    // The line is followed by more data even when it is refused. RecibeComando must stop right
    // after the newline, or the read of "rest" below would fail.
    par.Responde(linea + "rest");
    int nGrupo = -1;
    int nComando = -1;
    QStringList leidos;
    QCOMPARE(par.cliente.RecibeComando(nGrupo, nComando, leidos), aceptado);
    QCOMPARE(nComando, comando);
    QCOMPARE(leidos, parametros);
    char resto[4];
    par.cliente.ReadResponse(resto, 4, 5);   // the data behind the command line
    QCOMPARE(QByteArray(resto, 4), QByteArray("rest"));
}

// Returns the bytes that AddToEnvio produces for the value, or an empty array if none arrive
// within two seconds, which then fails the comparison.
template <typename T> static QByteArray Enviado(T const &valor)
{
    ParConectado par;
    par.cliente.IniciarEnvio();
    par.cliente.AddToEnvio(valor);
    par.cliente.FinalizarEnvio();
    if (!QTest::qWaitFor([&] { return par.servidor.bytesAvailable() > 0; }, 2000))
        return QByteArray();
    return par.Recibido(int(par.servidor.bytesAvailable()));
}

// Besides the equal value it requires that no byte is left, so a reader that consumes too little
// is noticed.
template <typename T> static bool Vuelve(T const &valor)
{
    ParConectado par;
    par.Responde(Enviado(valor));
    T leido {};
    par.cliente.ReadResponse(leido);
    return leido == valor && par.cliente.bytesAvailable() == 0;
}

void tst_VCKrtlBlockingSocket::cargas_data()
{
    QTest::addColumn<QByteArray>("enviado");
    QTest::addColumn<QByteArray>("hexa");
    QTest::addColumn<bool>("vuelve");
    // The values have different types, which one test column can't hold. So the transfers happen
    // here, while the rows are built, and cargas only compares the results.
    const auto fila = [](const char *pszNombre, auto const &valor, const char *pszHexa) {
        QTest::newRow(pszNombre) << Enviado(valor).toHex() << QByteArray(pszHexa) << Vuelve(valor);
    };
    fila("16 bits", static_cast<unsigned short>(258), "0102");
    fila("32 bits", 0x01020304u, "01020304");
    fila("64 bits", 0x0102030405060708ull, "0102030405060708");
    fila("double", 1.5, "3ff8000000000000");
    // Four bytes of length come before the data.
    fila("bytes", QByteArray("ab"), "000000026162");
    fila("no bytes", QByteArray(""), "00000000");
    // The outer length 8 covers the inner length field of 4 bytes and two UTF-16 characters of 2
    // bytes each.
    fila("text", QStringLiteral("k7"), "0000000800000004006b0037");
    // The length 10 is 4 bytes of count, 4 of text length and 2 for the one character.
    fila("texts", QStringList {"a"}, "0000000a00000001000000020061");
    fila("booleans", QList<bool> {true, false}, "000000020100");
    fila("numbers", QList<unsigned int> {1, 2}, "000000020000000100000002");
    // Eight bytes hold the Julian day: 0x258aa5 is 2460325.
    fila("date", QDate(2024, 1, 15), "000000080000000000258aa5");
    // Identifiers carry a length of two bytes and one byte per character, unlike the texts above.
    fila("identifier", VCIdentificadorPrimario("CLIENTE"), "0007434c49454e5445");
    VCIdentificadorRef id;
    id.SetID("CAJA@CLIENTE");
    fila("reference", id, "000c43414a4140434c49454e5445");
    fila("kind before reference", VCIdentificadorTotal(EMITipoMapObjeto(18), id), "0012000c43414a4140434c49454e5445");
}

void tst_VCKrtlBlockingSocket::cargas()
{
    QFETCH(QByteArray, enviado);
    QFETCH(QByteArray, hexa);
    QFETCH(bool, vuelve);
    QCOMPARE(enviado, hexa);
    QVERIFY(vuelve);
}

// Small pieces are sent together, a block larger than the buffer separately, and all in order.
void tst_VCKrtlBlockingSocket::bufferSalida()
{
    // Overrides the output step to note the size and content of each block, so no connection is
    // needed.
    struct Contador : VCKrtlBlockingSocket {
        void Vuelca(const char *pDatos, int nBytes) override
        {
            envios.append(nBytes);
            todo.append(pDatos, nBytes);
        }
        QList<int> envios;
        QByteArray todo;
    } socket;
    const QByteArray grande(5121, 'g');
    socket.IniciarEnvio();
    // The buffer holds 5120 bytes. The ten bytes of 'a' have to leave before the 5121 of 'g',
    // which don't fit and go out in one piece, or the order would be lost.
    socket.AddToEnvio('a', 10);
    socket.AddToEnvio(grande.constData(), grande.size());
    socket.AddToEnvio('b', 5120);
    socket.FinalizarEnvio();
    // The buffer is empty by now, so the second call must send nothing.
    socket.FinalizarEnvio();
    // 12000 bytes leave as 5120 + 5120 + 1760.
    socket.AddToEnvio('c', 12000);
    socket.FinalizarEnvio();
    QCOMPARE(socket.envios, (QList<int> {10, 5121, 5120, 5120, 5120, 1760}));
    QCOMPARE(socket.todo, QByteArray(10, 'a') + grande + QByteArray(5120, 'b') + QByteArray(12000, 'c'));
}

void tst_VCKrtlBlockingSocket::longitudesImposibles()
{
    QByteArray datos;
    {
        ParConectado par;
        par.Responde(QByteArray::fromHex("ffffffff"));
        QVERIFY_EXCEPTION_THROWN(par.cliente.ReadResponse(datos), VCSocketException);
    }
    {
        // Announces 2 GB, sends three bytes and disconnects: no memory may be allocated for the rest.
        ParConectado par;
        par.Responde(QByteArray::fromHex("7f000000616263"));
        // Without the disconnection the read would wait for the announced rest.
        par.servidor.Cierra();
        QVERIFY_EXCEPTION_THROWN(par.cliente.ReadResponse(datos), VCSocketException);
        // The capacity stays below 4 MB, although 0x7f000000 bytes were announced.
        QVERIFY(datos.capacity() < (4 << 20));
    }
    // A length of 256 is accepted, and the result 260 includes the four bytes of the length
    // itself. One byte more is refused.
    for (int nTam : {256, 257}) {
        ParConectado par;
        VSysInfo info;
        par.Responde(QByteArray::fromHex(nTam == 256 ? "00000100" : "00000101") + QByteArray(nTam, 0));
        if (nTam == 256)
            QCOMPARE(par.cliente.ReadResponse(info), 260);
        else
            QVERIFY_EXCEPTION_THROWN(par.cliente.ReadResponse(info), VCSocketException);
    }
}

void tst_VCKrtlBlockingSocket::respuestas()
{
    unsigned short nError = 99;
    unsigned short nPorcentaje = 0;
    QString szTexto;
    ParConectado par;
    // Two replies of three bytes: 01 with the command number 0x0011 = 17 means success, 00 with
    // 0x000b = 11 carries an error number.
    par.Responde(QByteArray::fromHex("01001100000b"));
    QVERIFY(par.cliente.IsOKRespuesta(17, &nError, 5));
    QCOMPARE(nError, 0);
    QVERIFY(!par.cliente.IsOKRespuesta(17, &nError, 5));
    QCOMPARE(nError, 11);
    // The first reply reports progress: 02, then 0x0028 = 40 percent and a text. The second, 01
    // with 0x001f = 31, ends the command, for which the call returns 2 and sets 100 percent.
    par.Responde(QByteArray::fromHex("0200280000000c000000080030002000490044" "01001f"));
    QCOMPARE(par.cliente.EsperarEntretenedor(31, &nError, &nPorcentaje, szTexto), 1);
    QCOMPARE(nPorcentaje, 40);
    QCOMPARE(szTexto, QStringLiteral("0 ID"));
    QCOMPARE(par.cliente.EsperarEntretenedor(31, &nError, &nPorcentaje, szTexto), 2);
    QCOMPARE(nPorcentaje, 100);
    // A reply to another command: the socket disconnects, so that the data behind it can't be read as the next reply.
    par.Responde(QByteArray::fromHex("010012" "010011"));
    QVERIFY(!par.cliente.IsOKRespuesta(17, &nError, 5));
    QCOMPARE(nError, 2);
    QCOMPARE(par.cliente.state(), QAbstractSocket::UnconnectedState);
}

void tst_VCKrtlBlockingSocket::integers()
{
    ParConectado par;
    // 258 is 0x0102, so it travels as 01 02 in big-endian and as 02 01 in little-endian order.
    par.cliente.Send(static_cast<unsigned short>(258), QSysInfo::BigEndian, 5);
    par.cliente.Send(static_cast<unsigned short>(258), QSysInfo::LittleEndian, 5);
    QCOMPARE(par.Recibido(4).toHex(), QByteArray("01020201"));
    par.Responde(QByteArray::fromHex("0102030401020304"));
    unsigned int nGrande = 0;
    unsigned int nPeque = 0;
    QCOMPARE(par.cliente.Receive(nGrande, QSysInfo::BigEndian, 5), 4);
    QCOMPARE(par.cliente.Receive(nPeque, QSysInfo::LittleEndian, 5), 4);
    QCOMPARE(nGrande, 0x01020304u);
    QCOMPARE(nPeque, 0x04030201u);
}

void tst_VCKrtlBlockingSocket::recibeHasta()
{
    ParConectado par;
    par.Responde(QByteArray(8999, 'x') + '\r' + "abc");
    QByteArray texto;
    QCOMPARE(par.cliente.ReceiveHasta(texto, '\r', 5), 9000);
    // The array grows in blocks of 8192 bytes and isn't cut to the data. The valid length is the
    // returned 9000, which includes the '\r'.
    QCOMPARE(texto.size(), 2 * 8192);
    QCOMPARE(texto.left(9000), QByteArray(8999, 'x') + '\r');
    char aResto[10];
    QCOMPARE(par.cliente.Receive(aResto, 10, 5), 3);         // returns what has arrived, without waiting for 10 bytes
    // No '\r' is among these bytes, so the limit of 10000 has to end the search.
    par.Responde(QByteArray(20000, 'y'));
    QVERIFY_EXCEPTION_THROWN(par.cliente.ReceiveHasta(texto, '\r', 5, 10000), VCSocketException);
}

void tst_VCKrtlBlockingSocket::conexionCortada()
{
    ParConectado par;
    char c;
    QElapsedTimer reloj;
    reloj.start();
    QVERIFY_EXCEPTION_THROWN(par.cliente.Receive(&c, 1, 1), VCSocketException);      // no data arrive
    // The lower bound allows for a timer that fires slightly early, the upper one for a slow
    // machine.
    QVERIFY(reloj.elapsed() >= 950 && reloj.elapsed() < 3000);
    // A time-out alone doesn't make the connection unusable.
    QVERIFY(par.cliente.SigueLibre());
    par.Responde("z");
    par.servidor.Cierra();
    // There is an unread byte and the other end has closed, so the connection can't be taken for a
    // free one.
    QVERIFY(!par.cliente.SigueLibre());
    QCOMPARE(par.cliente.Receive(&c, 1, 5), 1);              // data from before the disconnection can still be read
    QVERIFY_EXCEPTION_THROWN(par.cliente.Receive(&c, 1, 5), VCSocketException);
    const QByteArray mucho(1 << 20, 'm');
    QVERIFY_EXCEPTION_THROWN(par.cliente.Send(mucho.constData(), mucho.size(), 5), VCSocketException);
    VCKrtlBlockingSocket nadie;
    // A failed connection is reported by the result, not by an exception.
    QVERIFY(!nadie.Conecta(QUrl(QStringLiteral("krtl://127.0.0.1:1"))));
    QVERIFY(!nadie.Conecta(QUrl(QStringLiteral("krtl://255.255.255.255:1"))));       // unreachable address
}

// Keepalive probes are on while the connection is idle, and off during a command: it may take longer than they allow.
void tst_VCKrtlBlockingSocket::conexionSondeada()
{
    ParConectado par;
    const auto sonda = [](int nDescriptor) {
        // Stays -1 if the option can't be read, so that a failure differs from both on and off.
        int nActiva = -1;
        socklen_t nTam = sizeof nActiva;
        ::getsockopt(nDescriptor, SOL_SOCKET, SO_KEEPALIVE, &nActiva, &nTam);
        return nActiva;
    };
    const int nCliente = int(par.cliente.socketDescriptor()), nServidor = int(par.servidor.socketDescriptor());
    QCOMPARE(sonda(nCliente), 1);
    // The main thread is blocked in Receive below, so another one has to look at the option and
    // then send the byte that ends the wait. It uses the bare descriptors, as the Qt sockets
    // belong to the main thread.
    auto enEspera = std::async(std::launch::async, [=] {
        // Gives the main thread time to enter Receive, or the idle state would be measured.
        QThread::msleep(400);
        const int nActiva = sonda(nCliente);
        return ::send(nServidor, "x", 1, 0) == 1 ? nActiva : -1;
    });
    char c;
    QCOMPARE(par.cliente.Receive(&c, 1, 5), 1);
    QCOMPARE(enEspera.get(), 0);
    QCOMPARE(sonda(nCliente), 1);
    // The server's end took over an accepted descriptor instead of calling Conecta, and has no
    // probes.
    QCOMPARE(sonda(nServidor), 0);
}

void tst_VCKrtlBlockingSocket::textos()
{
    QCOMPARE(VCKrtlBlockingSocket::GetMensajeError(57), QStringLiteral("Tarea en ejecución"));
    QCOMPARE(VCKrtlBlockingSocket::GetMensajeError(58), QStringLiteral("Desconocido"));
    QCOMPARE(VCKrtlBlockingSocket::GetDescripcionComando(0, 64), QStringLiteral("Procesar request http"));
    QCOMPARE(VCKrtlBlockingSocket::GetDescripcionComando(0, 65), QStringLiteral("?"));
    // The protocol is recognized in any case, but only with both slashes.
    QVERIFY(VCKrtlBlockingSocket::IsServerConProtocolo(QStringLiteral("KRTLS://srv")));
    QVERIFY(!VCKrtlBlockingSocket::IsServerConProtocolo(QStringLiteral("krtl:/srv")));
    QString szServidor;
    // The port stays part of the server's name.
    VCKrtlBlockingSocket::GetServerSinProtocolo(QStringLiteral("KRTLS://srv:7000"), szServidor);
    QCOMPARE(szServidor, QStringLiteral("srv:7000"));
}

void tst_VCKrtlBlockingSocket::hiloInterrumpido_data()
{
    QTest::addColumn<bool>("ssl");
    QTest::newRow("plain") << false;
    QTest::newRow("in the middle of a handshake") << true;
}

// A thread that must stop doesn't wait for a server that doesn't reply, and its call isn't repeated.
void tst_VCKrtlBlockingSocket::hiloInterrumpido()
{
    QFETCH(bool, ssl);
    // The system completes the connection while nobody answers on it. The plain case then waits in
    // Receive, the other one in the handshake.
    QTcpServer servidor;
    QVERIFY(servidor.listen(QHostAddress::LocalHost));
    // Starts as true, so the test fails unless the thread sets it to false by one of the two ways
    // below.
    bool bSeRepite = true;
    const std::unique_ptr<QThread> pHilo(QThread::create([&, nPuerto = servidor.serverPort()] {
        VCKrtlBlockingSocket socket;
        char c = 0;
        try {
            if (socket.Conecta(QStringLiteral("127.0.0.1"), nPuerto, nullptr, ssl, false))
                socket.Receive(&c, 1, 60);
            bSeRepite = socket.state() != QAbstractSocket::UnconnectedState;         // disconnected: can't be used for the next call
        } catch (VCSocketException const &error) {
            bSeRepite = error.SeRepite();
        }
    }));
    pHilo->start();
    // The interruption should meet a client that is already connected and waiting, not one that
    // hasn't started.
    QVERIFY(servidor.waitForNewConnection(5000));
    pHilo->requestInterruption();
    // Far less than the 60 seconds that Receive would wait. The thread must also have ended before
    // bSeRepite is read.
    QVERIFY(pHilo->wait(3000));
    QVERIFY(!bSeRepite);
}

// A web server is listening on the port. Its reply isn't one to a login.
void tst_VCKrtlBlockingSocket::puertoDeOtro()
{
    QTcpServer servidor;
    QVERIFY(servidor.listen(QHostAddress::LocalHost));
    int nError = 0;
    // The login blocks until a reply arrives, so it runs in its own thread while this one plays
    // the web server. The URL is built beforehand and captured by value.
    const std::unique_ptr<QThread> pHilo(QThread::create([&, szUrl = QStringLiteral("krtl://127.0.0.1:%1").arg(servidor.serverPort())] {
        QString szClave;
        nError = VCGestorEnganchesClient().RemotoDiscoConectar(szUrl, "ana", "", szClave, nullptr);
    }));
    pHilo->start();
    QVERIFY(servidor.waitForNewConnection(5000));
    QTcpSocket *const pSocket = servidor.nextPendingConnection();
    pSocket->write("HTTP/1.1 400 Bad Request\r\n\r\n");
    // The reply must leave this thread first, then the login has five seconds to give up.
    QVERIFY(pSocket->waitForBytesWritten(5000) && pHilo->wait(5000));
    QCOMPARE(nError, 1);
}

QTEST_GUILESS_MAIN(tst_VCKrtlBlockingSocket)
#include "tst_vckrtlblockingsocket.moc"
