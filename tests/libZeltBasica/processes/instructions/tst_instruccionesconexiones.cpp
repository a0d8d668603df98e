// Instructions for TCP connections, serial ports, script interpreters, and objects that are kept by name.
#include "catalogue/integration/dispositivoserie.h"
#include "catalogue/integration/protocolotcp.h"
#include "catalogue/processes/funcion.h"
#include "dialogosprueba.h"
#include "libZeltBasica/script/scriptsprueba.h"
#include "catalogue/integration/intercomunicador.h"
#include "ficheros.h"
#include "flujo.h"
#include "model/values/vcidentificadortotal.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/serial/vcrundispositivoserie.h"
#include "services/tcp/vcgestortcpserver.h"
#include "processes/vclatido.h"
#include "processes/vctransaccionexception.h"
#include "protocol/sockets/vctcpserver.h"
#include "puertolibre.h"
#include <QTcpSocket>
#include <future>
#include <poll.h>
#include <pty.h>
#include <sys/socket.h>
#include <unistd.h>

// Each test creates objects in the box of a test table, gives them scripts as text and runs a
// process that uses them. The other side is real: a shell behind a socket, a service on a local
// port or a pseudo-terminal. Variables live as long as one call of Ejecuta, whereas services and
// opened serial ports outlast it, and several tests build on that.
class tst_InstruccionesConexiones : public ScriptsPrueba
{
    Q_OBJECT
private slots:
    void init();
    void cleanup() { Recoge(); }
    void conexion_data();
    void conexion();
    void conexionRepetida();
    void servicio();
    void interpretes_data();
    void interpretes();
    void interpreteSinFinSePara();
    void manejadores();
    void ajustesSerie();
    void lineaSerie();

private:
    VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *szID);
    VCMapObjeto *Funcion(VCMapObjeto *pProtocolo, char const *szID, QByteArray const &baTexto);
    QString Ejecuta(QByteArray baTexto);                  // returns the final values "OK|N|T"; @ begins a reference

    // One folder serves all tests and rows. Files stay from row to row, so conexion writes "f"
    // anew each time.
    QTemporaryDir m_carpeta;
};

void tst_InstruccionesConexiones::init()
{
    Prepara();
    // The scripts and the shell name their files by relative paths, so both depend on this current
    // folder.
    QDir::setCurrent(m_carpeta.path());
    // servicio later looks for leftover servers among the children of qApp.
    CreateGestorTcpServer()->SetApp(qApp);
}

VCMapObjeto *tst_InstruccionesConexiones::Objeto(EMITipoMapObjeto eTipo, char const *szID)
{
    VCMapObjeto *pObjeto = m_tabla->pCaja->NewObjeto(eTipo);
    pObjeto->SetIdentificadorOnly(VCIdentificadorPrimario(szID), true);
    // The same names exist in processes, protocols and thus in the functions' scripts, so rows can
    // use them without declarations. A is an array.
    if (eTipo != EMITipoMapObjeto::DispositivoSerie) {
        CreaVariable(pObjeto, "OK", EMITipoVariable::Booleano);
        CreaVariable(pObjeto, "N", EMITipoVariable::Numerico);
        CreaVariable(pObjeto, "T", EMITipoVariable::Alfabetico);
        CreaVariable(pObjeto, "A", EMITipoVariable::Numerico, true);
        CreaVariable(pObjeto, "H", EMITipoVariable::Hora);
    }
    return pObjeto;
}

VCMapObjeto *tst_InstruccionesConexiones::Funcion(VCMapObjeto *pProtocolo, char const *szID, QByteArray const &baTexto)
{
    // The function is created as a child of its protocol, and its script can use the protocol's
    // variables.
    VCMapObjeto *pFuncion = pProtocolo->NewObjeto(EMITipoMapObjeto::Intercomunicador);
    pFuncion->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    EscribeProceso(pFuncion, baTexto);
    return pFuncion;
}

QString tst_InstruccionesConexiones::Ejecuta(QByteArray baTexto)
{
    VCMapObjeto *pProceso = Objeto(EMITipoMapObjeto::Proceso, "P");
    // Each @ gets the box's ID in front of it, so "@TCP" refers to the object TCP of this box.
    EscribeProceso(pProceso, baTexto.replace("@", m_tabla->pCaja->m_szID.toUtf8() + '@'));
    SinOrigenPrueba procesador(pProceso);
    // The return value is ignored, since the rows judge a run by its variables. An exception
    // passes through to the test, which interpreteSinFinSePara needs.
    procesador.EjecutarProceso(pProceso, nullptr, nullptr);
    return QStringList {procesador.Variable("OK"), procesador.Variable("N"), procesador.Variable("T")}.join('|');
}

// --- TCP ---------------------------------------------------------------------------------------------------------------

void tst_InstruccionesConexiones::conexion_data()
{
    QTest::addColumn<QByteArray>("funcion");
    QTest::addColumn<QByteArray>("dice");                 // sent by the other end, in the syntax of printf; |: a pause
    QTest::addColumn<QByteArray>("oye");
    QTest::addColumn<bool>("ok");
    QTest::addColumn<QByteArray>("fichero");              // content of the file f, at first "viejo"
    const auto fila = [](char const *szNombre, char const *szFuncion, char const *szDice, QByteArray const &baOye, bool bOk = true, char const *szFichero = "viejo") {
        QTest::newRow(szNombre) << QByteArray(szFuncion) << QByteArray(szDice) << baOye << bOk << QByteArray(szFichero);
    };
    const auto hex = QByteArray::fromHex;
    // The call passes only "añ", so T is "añ" and N stays 0, and the text leaves in Latin-1. The
    // expected literal is split because the 0 would otherwise extend the hexadecimal escape.
    fila("parameters and lines", "TCPEnviarLinea | T + N | 5\nTCPEnviarLinea | \"\" | 5", "", "a\xF1" "0\n\n");
    // The number is the exact count of bytes: "abc" is cut to 2, and "a" is filled up with nulls
    // to 3.
    fila("padded", "TCPEnviarBuffer | \"abc\" | 2 | 5\nTCPEnviarBuffer | \"a\" | 3 | 5", "", hex("6162610000"));
    // 258 is 0x0102: one byte keeps 02, and the flag 1 puts the low byte first, giving 02 01. With
    // 0 the high byte comes first. The last number is 2^64 - 2, which a double couldn't hold
    // exactly.
    fila("numbers sent", "TCPEnviarByte | 258 | 5\nTCPEnviarUInt16 | 258 | 1 | 5\nTCPEnviarUInt32 | 4294967294 | 0 | 5\nTCPEnviarUInt16 | -2 | 0 | 5\n"
                         "TCPEnviarUInt64 | 18446744073709551614 | 0 | 5", "", hex("02 0201 fffffffe fffe fffffffffffffffe"));
    // The four bytes arrive in two pieces, low byte first: 1 + 1 × 2^24 = 16777217. The
    // instruction must wait for the second piece rather than use half a number.
    fila("numbers in pieces", "TCPRecibirUInt32 | N | 1 | 5\nTCPEnviarLinea | N | 5\nTCPRecibirByte | N | 5\nTCPEnviarLinea | N | 5", R"(\1\0|\0\1\377)", "16777217\n255\n");
    // The first read stops after ";". The next takes the five bytes c, d, e, null and f, but the
    // text ends at the null, so only "cde" comes back. The line then holds the remaining "g" with
    // its carriage return.
    fila("texts", "TCPRecibirHasta | T | \";\" | 5\nTCPEnviarLinea | T | 5\nTCPRecibirBuffer | T | 5 | 5\nTCPEnviarLinea | T | 5\nTCPRecibirLinea | T | 5\nTCPEnviarLinea | T | 5",
         R"(ab;c|de\0fg\r\n)", "ab;\ncde\ng\r\n");
    // A file travels as an eight-byte length, high byte first, and then its content. One that
    // can't be read is announced with length 0, which keeps the receiver in step.
    fila("files sent", "TCPEnviarFichero | \"f\" | 5\nTCPEnviarFichero | \"no\" | 5", "", hex("0000000000000005") + "viejo" + hex("0000000000000000"));
    fila("file received", "TCPRecibirFichero | \"f\" | 5", R"(\0\0\0\0\0\0\0\5nu|evo)", "", true, "nuevo");
    // Neither file can be written, yet their 2 and 1 bytes must be taken off the connection.
    // Otherwise the line read next would begin with them instead of being "sigue".
    fila("full disk", "TCPRecibirFichero | \"/dev/full\" | 5\nTCPRecibirFichero | \"no/f\" | 5\nTCPRecibirLinea | T | 5\nTCPEnviarLinea | T | 5",
         R"(\0\0\0\0\0\0\0\2ab\0\0\0\0\0\0\0\1csigue\n)", "sigue\n");
    // The length says 2^40 bytes and only five come. The function must fail without sending its
    // line, and the old file must survive.
    fila("gigabytes announced, then silence", "TCPRecibirFichero | \"f\" | 1\nTCPEnviarLinea | T | 5", R"(\0\0\1\0\0\0\0\0nuevo)", "", false);
    // Two thousand million bytes are requested and one arrives. The call has to end as a failure
    // rather than wait for the rest.
    fila("gigabytes asked for", "TCPRecibirBuffer | T | 2000000000 | 1", "a", "", false);
}

// Accepts the next connection and passes it to a shell. The shell sends baDice and writes
// what it receives into the file "oido".
static std::future<int> OtroExtremo(QTcpServer const &escucha, QByteArray baDice)
{
    // "ab|cd" becomes two printf commands with a short sleep between them, so the pieces tend to
    // arrive separately. The text stands in single quotes and serves as a format, so it must
    // contain neither a quote nor a plain %. The closing cat reads until the client hangs up.
    const QByteArray baGuion = "printf '" + baDice.replace("|", "'; sleep 0.05; printf '") + "'; cat > oido 2> /dev/null";
    // The thread gets the bare descriptor and its own copy of the script and never touches the
    // QTcpServer object. The caller must keep that server open until the connection is accepted.
    return std::async(std::launch::async, [nEscucha = int(escucha.socketDescriptor()), baGuion] {
        // Qt's listening sockets don't block, so accept would return at once without this wait.
        // Ten seconds is the limit if nobody connects.
        pollfd espera {nEscucha, POLLIN, 0};
        ::poll(&espera, 1, 10000);
        const int nSocket = ::accept(nEscucha, nullptr, nullptr);
        const QString szSocket = QString::number(nSocket);
        // The accepted descriptor is inherited by bash, which makes it its standard input and
        // output. execute returns when the shell has ended.
        const int nSalida = QProcess::execute("bash", {"-c", "exec <&" + szSocket + " >&" + szSocket + "; " + baGuion});
        ::close(nSocket);
        return nSalida;
    });
}

static QByteArray Contenido(char const *szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : "?";
}

void tst_InstruccionesConexiones::conexion()
{
    QFETCH(QByteArray, funcion);
    QFETCH(QByteArray, dice);
    QVERIFY(EscribeFichero("f", QByteArray("viejo")));
    VCMapObjeto *pProtocolo = Objeto(EMITipoMapObjeto::ProtocoloTCP, "TCP");
    // The protocol's own port is 1, but the call names another after the colon. The connection
    // only works if the port in the call wins.
    pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(QString("1")));
    VCMapObjeto *pFuncion = Funcion(pProtocolo, "CLIENT", funcion);
    pFuncion->SetDataPropiedad(FilaFuncion::Parametro2, VCIdentificadorPrimario("T"));
    pFuncion->SetDataPropiedad(FilaFuncion::Parametro3, VCIdentificadorPrimario("N"));

    QTcpServer escucha;
    QVERIFY(escucha.listen(QHostAddress::LocalHost));
    // The server would otherwise accept the connection itself as soon as events are processed, and
    // the thread would wait in vain.
    escucha.pauseAccepting();
    // The other end has to be waiting before Ejecuta starts, because Ejecuta returns only when the
    // function is over.
    auto otro = OtroExtremo(escucha, dice);
    const QString szFin = Ejecuta("TCPEjecutarFuncionCliente | @TCP | \"127.0.0.1:" + QByteArray::number(escucha.serverPort()) + "\" | \"añ\" | OK");
    // "oido" is complete only once the shell has ended, so it must not be read earlier.
    otro.wait();
    QTEST(szFin.startsWith('1'), "ok");
    QTEST(Contenido("oido"), "oye");
    QTEST(Contenido("f"), "fichero");
    // Just "f" and "oido" may exist: a transfer that broke off must leave no partial or temporary
    // file.
    QCOMPARE(QDir().entryList(QDir::Files).size(), 2);
}

// When the calling run is repeated, the socket of the first attempt is closed. The function must connect again.
void tst_InstruccionesConexiones::conexionRepetida()
{
    VCMapObjeto *pProtocolo = Objeto(EMITipoMapObjeto::ProtocoloTCP, "TCP");
    pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(QString("1")));
    Funcion(pProtocolo, "CLIENT", "TCPRecibirLinea | T | 5");
    QTcpServer escucha;
    QVERIFY(escucha.listen(QHostAddress::LocalHost));
    escucha.pauseAccepting();
    // The second connection is accepted after the first shell has ended. The sum of both exit
    // codes is 0 only if both ran through.
    auto otro = std::async(std::launch::async, [&] { return OtroExtremo(escucha, "uno\\n").get() + OtroExtremo(escucha, "dos\\n").get(); });
    int nFallos = 1;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        // The first call finds 1 and throws, the second finds 0 and lets the run finish.
        if (nFallos-- > 0)
            throw VCTransaccionException(30);
    };
    // N is 1 because its line comes after the global variable and is reached only in the second
    // attempt.
    QCOMPARE(Ejecuta("ForzarTransaccion\nTCPEjecutarFuncionCliente | @TCP | \"127.0.0.1:" + QByteArray::number(escucha.serverPort())
                     + "\" | | OK\nModificarVariableGlobal | X@Y | 1\nSetVariableLocal | N | N + 1"), QString("1|1|"));
    QCOMPARE(otro.get(), 0);
    // The handler refers to the local nFallos and must not outlive this function.
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
}

void tst_InstruccionesConexiones::servicio()
{
    const QString szPuerto = QString::number(PuertoLibre());
    VCMapObjeto *pProtocolo = Objeto(EMITipoMapObjeto::ProtocoloTCP, "TCP");
    pProtocolo->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(szPuerto));
    Funcion(pProtocolo, "SERVER", "TCPRecibirLinea | T | 60\nTCPEnviarLinea | \"eco \" + T | 5");
    // The nine characters expected are the eight of "eco hola" and the line break. With any other
    // length the function returns No and OK becomes 0.
    Funcion(pProtocolo, "CLIENT", "TCPEnviarLinea | \"hola\" | 5\nTCPRecibirLinea | T | 5\nIf | len(T) ! 9\n SetRetornoProcesoNo");
    // A receives the ports of the service, and N shows the first one, or 0 when the service is
    // stopped.
    const QByteArray baEstado = "TCPServicioEsIniciado | @TCP | OK | A\nSetVariableLocal | N | A[0]";
    // "x" isn't a port number, so the call has to use the port from the protocol's formula.
    const QByteArray baLlama = "TCPEjecutarFuncionCliente | @TCP | \"localhost:x\" | | OK";

    QCOMPARE(Ejecuta("TCPIniciarServicio | @NADA | OK"), QString("0|0|"));
    QCOMPARE(Ejecuta("TCPIniciarServicio | @TCP\n" + baEstado), "1|" + szPuerto + "|");
    QCOMPARE(Ejecuta(baLlama), QString("1|0|"));          // called on the thread that accepts the connections
    // A list builds each socket in place. QTcpSocket can be neither copied nor moved, which a
    // growing vector would need.
    std::list<QTcpSocket> callados;
    const auto cerrados = [&] { return std::count_if(callados.begin(), callados.end(), [](auto &s) { return s.state() == s.UnconnectedState; }); };
    // These clients send nothing, so the server's function keeps waiting for their line and their
    // places stay taken. With ten connections more than the maximum, at least ten must be closed
    // by the server.
    while (callados.size() < VCTcpServer::MaximoDeConexiones + 10) {
        callados.emplace_back().connectToHost(QHostAddress::LocalHost, szPuerto.toUShort());
        QCoreApplication::processEvents();
    }
    QTRY_VERIFY(cerrados() >= 10);
    QCOMPARE(Ejecuta("TCPTerminarTodosLosServicios\n" + baEstado), QString("0|0|"));
    QCOMPARE(Ejecuta(baLlama), QString("0|0|"));
    GetGestorTcpServer()->EsperaConexiones(5000);
    QVERIFY(qApp->findChildren<QTcpServer *>().isEmpty());
}

// --- Interpreters and handlers -----------------------------------------------------------------------------------------

void tst_InstruccionesConexiones::interpretes_data()
{
    Columnas();
    // m is 2 × 2.5 = 5, the true of instanceof adds 1, and the type name is appended:
    // "6undefined". The date therefore arrives as a real Date object.
    Fila("values", "JSSetProperty | a | \"n\" | 2.5\nJSSetProperty | a | \"d\" | today()\nJSEvaluarInterprete | a | \"var m = 2 * n\"\n"
                   "JSEvaluarInterprete | a | \"m + (d instanceof Date) + typeof theRoot\" | T | OK", "1|0|6undefined");
    // setMinutes returns a number, so the script ends with h to give back the time. 8:45 as a
    // number is 8 × 3600 + 45 × 60 = 31500 seconds.
    Fila("a time", "SetVariableLocal | H | time(8, 30)\nJSSetProperty | a | \"h\" | H\nJSEvaluarInterprete | a | \"h.setMinutes(45); h\" | H\n"
                   "SetVariableLocal | N | H", "0|31500|");
    // H is filled with 8:30 in between, so the empty T proves that the script returned an empty
    // time.
    Fila("an empty time", "JSSetProperty | a | \"h\" | H\nSetVariableLocal | H | time(8, 30)\nJSEvaluarInterprete | a | \"h\" | H | OK\n"
                          "SetVariableLocal | T | H", "1|0|");
    // Creating an interpreter under a name in use discards the old one with its properties. The
    // message of the failed script goes to the last parameter.
    Fila("made again", "JSSetProperty | a | \"n\" | 1\nJSCrearInterprete | a\nJSEvaluarInterprete | a | \"n\" | | OK | T",
         "0|0|Error en script: ReferenceError: Can't find variable: n\n<global>() at 1");
    // An object has no counterpart among the variables. The script counts as successful, but N
    // keeps its 7.
    Fila("no value", "SetVariableLocal | N | 7\nJSEvaluarInterprete | a | \"({})\" | N | OK", "1|7|");
    // Names of interpreters distinguish upper and lower case: "A" doesn't find "a".
    Fila("another name", "JSEvaluarInterprete | A | \"1\" | N | OK | T", "0|0|");
    Fila("file", "JSEvaluarInterprete_FileScript | a | (CurrentProject)/a.js | N\nJSEvaluarInterprete_FileScript | a | no/hay | | OK", "1|42|");
}

void tst_InstruccionesConexiones::interpretes()
{
    QFETCH(QByteArray, script);
    m_tabla->pCaja->m_bankDir.NewItemFile("a.js")->m_baContenido = "6 * 7";
    QTEST(Ejecuta("JSCrearInterprete | a\n" + script), "retorno");
}

void tst_InstruccionesConexiones::interpreteSinFinSePara()
{
    QElapsedTimer reloj;
    reloj.start();
    // The callback runs while the script loops and throws after 300 milliseconds. The exception
    // has to leave the script engine and reach the caller of Ejecuta unchanged.
    const VCLatido latido([&] {
        if (reloj.hasExpired(300))
            throw std::runtime_error("stop");
    });
    QVERIFY_EXCEPTION_THROWN(Ejecuta("JSCrearInterprete | a\nJSEvaluarInterprete | a | \"for (;;);\""), std::runtime_error);
}

void tst_InstruccionesConexiones::manejadores()
{
    VCMapObjeto const *pOtro = Objeto(EMITipoMapObjeto::Proceso, "OTRO");
    QString szOtro;
    VCIdentificadorTotal(pOtro->GetTipo(), pOtro->GetFullID()).GetIDCompuesto(szOtro);
    // Ejecuta inserts the box's ID before each @, so just the first four characters of the
    // compound ID are written here.
    const QByteArray baCrea = "CrearManejadorObjeto | h | " + szOtro.left(4).toUtf8() + "@OTRO\n";
    const QByteArray baLlena = baCrea + "SetVariableLocalObjeto | h | T | \"suya\"\nSetVariableLocalObjeto_ItemArray | h | A | 2 | 9\n";
    const QByteArray baLee = "GetVariableLocalObjeto | h | T | T\nGetVariableLocalObjeto_ItemArray | h | A | 2 | N\n";
    // The handler's object has variables of its own: setting its T and A doesn't touch those of
    // the process.
    QCOMPARE(Ejecuta(baLlena), QString("0|0|"));
    // An unknown handler and a negative index leave the target alone, so N still holds the 9 read
    // before.
    QCOMPARE(Ejecuta(baLlena + baLee + "GetVariableLocalObjeto | x | N | N\nGetVariableLocalObjeto_ItemArray | h | A | -1 | N"), QString("0|9|suya"));
    // Creating the handler again replaces its object. The second reading overwrites 9 and "suya"
    // with empty values.
    QCOMPARE(Ejecuta(baLlena + baLee + baCrea + baLee), QString("0|0|"));
}

// --- Serial ports ------------------------------------------------------------------------------------------------------

void tst_InstruccionesConexiones::ajustesSerie()
{
    QCOMPARE(VCRunDispositivoSerie().getStringConfig(), QString("/dev/ttyS0,12,3,0,0,0,10,0"));
    VCMapObjeto *pObjeto = Objeto(EMITipoMapObjeto::DispositivoSerie, "SERIE");
    pObjeto->SetDataPropiedad(FilaDispositivoSerie::ConfiguracionPOSIX, QString("/dev/a,19,2,2,2,2"));
    // The devices are built anew on each call, so settings saved in between take effect.
    const auto construido = [&] {
        GetGestorDispositivosSerie()->ConstruirDispositivos(m_tabla->pCaja);
        return GetGestorDispositivosSerie()->GetDispositivoSerie(pObjeto->GetFullID());
    };
    // The numbers in the configuration are codes: 19,2,2,2,2 reads as 115200, 7, Even, 2 and
    // Xon/Xoff.
    QCOMPARE(construido()->getDescripcion(), QString("/dev/a, 115200, 7, Even, 2, Xon/Xoff"));

    VCRunDispositivoSerie delUsuario(pObjeto), leido;
    // Values out of range are tamed on reading: the comparison below shows 511 as 255 and "x" as
    // 0.
    delUsuario.setStringConfig("/dev/b,511,x,9,0,0,1,2");
    delUsuario.SaveSettings();
    QByteArray baImagen;
    VCFlujo escritura(&baImagen, QIODevice::WriteOnly);
    // The rebuilt device carries the settings that the user saved, not those of the object's
    // property, and passes them on in binary form.
    construido()->SaveBinary(escritura);
    VCFlujo cortada(baImagen.chopped(1)), entera(baImagen);
    // An image that lacks its last byte must be refused, and the failed attempt must not spoil the
    // following load.
    QVERIFY(!leido.LoadBinary(cortada) && leido.LoadBinary(entera));
    QCOMPARE(leido.getStringConfig(), QString("/dev/b,255,0,9,0,0,1,2"));
    QVERIFY(!leido.open());
}

void tst_InstruccionesConexiones::lineaSerie()
{
    // nAparato plays the device at the far end of the cable, and nLinea is the side that the port
    // opens by its name. nLinea stays open until the end, so closing the port doesn't hang up the
    // terminal.
    int nAparato = -1, nLinea = -1;
    if (::openpty(&nAparato, &nLinea, nullptr, nullptr, nullptr) != 0)
        QSKIP("This machine has no pseudo-terminals");
    QFile aparato;
    QVERIFY(aparato.open(nAparato, QIODevice::ReadWrite | QIODevice::Unbuffered, QFile::AutoCloseHandle));
    Objeto(EMITipoMapObjeto::DispositivoSerie, "SERIE")->SetDataPropiedad(FilaDispositivoSerie::ConfiguracionPOSIX, QString(::ttyname(nLinea)) + ",12,3,0,0,0,0,100");
    GetGestorDispositivosSerie()->ConstruirDispositivos(m_tabla->pCaja);
    const QByteArray baRecibe = "SetVariableLocal | T | \"antes\"\nSerialPortRecibir | @SERIE | T | OK";

    // The port isn't open yet: OK is 0, and the old text in T is removed.
    QCOMPARE(Ejecuta(baRecibe), QString("0|0|"));
    QCOMPARE(Ejecuta("SerialPortAbrir | @SERIE\nSerialPortEnviar | @SERIE | \"ñ\" | OK"), QString("1|0|"));
    QCOMPARE(aparato.read(2), QByteArray("ñ"));
    // Silence on an open port isn't an error: OK is 1 and T is empty.
    QCOMPARE(Ejecuta(baRecibe), QString("1|0|"));

    // A process on another thread can read from the port that this one has opened.
    aparato.write("\xF1\0b", 3);
    const auto pDispositivo = GetGestorDispositivosSerie()->GetDispositivoSerie(GetEstibador()->GetObjeto(EMITipoMapObjeto::DispositivoSerie, "DATOS/SERIE")->GetFullID());
    const std::unique_ptr<QThread> pHilo(QThread::create([&] { pDispositivo->receiveDataSincrono(); }));
    pHilo->start();
    // The data is fetched only after the thread has finished, so the two threads never use the
    // device at the same time.
    pHilo->wait();
    QString szRecibido;
    pDispositivo->getDataReceived(szRecibido);
    // F1 isn't valid UTF-8 here and is read as Latin-1. The text ends at the null byte, so "b" is
    // missing.
    QCOMPARE(szRecibido, QString("ñ"));

    QCOMPARE(Ejecuta("SerialPortAbrir | @SERIE | OK | UTF-8"), QString("1|0|"));
    aparato.write("ñ");
    QCOMPARE(Ejecuta(baRecibe), QString("1|0|ñ"));

    // Received data can't be read a second time, so the run isn't repeated without asking the user.
    aparato.write("peso");
    int nFallos = 1;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        if (nFallos-- > 0)
            throw VCTransaccionException(30);
    };
    const Avisos avisos(QMessageBox::Yes);
    // The first attempt consumes "peso". After the user's Yes the second one finds nothing to
    // read, which leaves T empty.
    QCOMPARE(Ejecuta("ForzarTransaccion\n" + baRecibe + "\nModificarVariableGlobal | X@Y | 1"), QString("1|0|"));
    QVERIFY2(avisos.Textos().contains("Puerto serie"), qPrintable(avisos.Textos()));
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    // A mebibyte exceeds what the terminal can buffer. sendData must give up and return false
    // instead of blocking for good.
    QVERIFY(!pDispositivo->sendData(QByteArray(1 << 20, 'x')));              // the other end reads nothing
    QCOMPARE(Ejecuta("SerialPortCerrar | @SERIE\nSerialPortEnviar | @SERIE | \"a\" | OK"), QString("0|0|"));
    ::close(nLinea);
}

QTEST_MAIN(tst_InstruccionesConexiones)
#include "tst_instruccionesconexiones.moc"
