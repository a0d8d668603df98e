// Compares scripts with a bare QScriptEngine, and the instructions for files over TCP with a bare socket.
#include "boxes/files/vcbankfile.h"
#include "catalogue/processes/proceso.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "protocol/sockets/vctcpblockingsocket.h"
#include "script/marcoscript.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include <QApplication>
#include <QScriptEngine>
#include <QTcpServer>
#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

// Measures what scripts and the TCP file instructions cost above the libraries below them.
// CreaScript() wraps JavaScript in a process, and Corre() runs a process, over a socket if one is
// given, and returns its result as text. MideScripts() sets this against a bare QScriptEngine, and
// MideTcp() against plain read() and write() calls. The object declared here is what the bare
// engine calls, so that its side also pays for crossing from script to C++.
class Desnudo : public QObject
{
    Q_OBJECT
public slots:
    // Qt offers public slots to scripts, so this is reached as o.valor(). It does almost nothing,
    // which leaves the call itself as the cost.
    double valor(QString const &szCampo) const { return szCampo.size(); }
};

// The script is stored as a file in the box, and the process refers to it by its full path.
static VCMapObjeto *CreaScript(VCMapCaja *pCaja, QByteArray const &baScript)
{
    VCBankFile *pFichero = pCaja->m_bankDir.NewItemFile("medida.js");
    pFichero->m_baContenido = baScript;
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
    pProceso->SetDataPropiedad(FilaProceso::FicheroScript, pFichero->GetFullPath());
    return pProceso;
}

// The text is taken before the processor is destroyed on return. The socket still belongs to the
// caller and must be set before the process runs.
static QString Corre(TallerPrueba const &taller, VCMapObjeto const *pProceso, VCTcpBlockingSocket *pSocket = nullptr)
{
    const VCProcesadorDestroyer pProcesador(taller.m_pRaiz->CreaProcesadorSinOrigen(pProceso));
    pProcesador->m_pSocketTcp = pSocket;
    pProcesador->EjecutarProceso(pProceso, nullptr, nullptr);
    return pProcesador->m_datoRetorno.GetTexto();
}

static void CorreDesnudo(char const *szScript)
{
    // Declared before the engine, so it outlives it. newQObject() leaves ownership with C++ by
    // default, so the engine doesn't delete this local object.
    Desnudo desnudo;
    QScriptEngine motor;
    motor.globalObject().setProperty("o", motor.newQObject(&desnudo));
    motor.evaluate(szScript);
}

static void MideScripts(TallerPrueba const &taller, VCMapCaja *pCaja)
{
    VCMapObjeto const *pVacio = CreaScript(pCaja, "");
    // One start is too short to time, so this makes a function that repeats it 300 times.
    const auto veces = [](auto hace) { return [hace] { for (int i = 0; i < 300; i++) hace(); }; };
    Muestra("empty script process / bare engine made and run",
            MideRazon(veces([&] { Corre(taller, pVacio); }), veces([] { QScriptEngine().evaluate(QString()); })), 3);

    // Starts at 5 so that, with the suppliers already there, the list comes to about 100,000, the
    // number of turns of the bare loop.
    Corre(taller, CreaScript(pCaja, "var r = new VRegister(theRoot); theRoot.beginTrans('Llena');"
                                    "for (var i = 5; i <= 100000; i++) { r.setTable('MUESTRASDAT/PROVEEDORES'); r.setField('NAME', 'P' + i);"
                                    "r.setField('SALDO', i % 999); r.addRegister(); } theRoot.commitTrans()"));
    // readAt and three fields are four calls for each record, matched by four calls of valor().
    // The final n is the value of the script, which Corre() returns.
    VCMapObjeto const *pLee = CreaScript(pCaja, "var l = new VRegisterList(theRoot), s = 0; l.setTable('MUESTRASDAT/PROVEEDORES'); l.load('ID', []);"
                                                "for (var i = 0, n = l.size(); i < n; i++) { var r = l.readAt(i);"
                                                "s += r.fieldToInt('ID') + r.fieldToDouble('SALDO') + r.fieldToString('NAME').length; } n");
    std::printf("%s records\n", qPrintable(Corre(taller, pLee)));
    Muestra("readAt and three fields of each record / four calls of a bare slot", MideRazon([&] { Corre(taller, pLee); }, [] {
        CorreDesnudo("for (var i = 0, s = 0; i < 100000; i++) s += o.valor('') + o.valor('ID') + o.valor('SALDO') + o.valor('NAME');");
    }), 3);
}

// Both sides write the copy to the disk before they end.
static void MideTcp(TallerPrueba const &taller, VCMapCaja *pCaja)
{
    const QTemporaryDir carpeta;
    // Both the instructions and the bare copy use relative file names, so the current folder has
    // to be the temporary one.
    QDir::setCurrent(carpeta.path());
    QFile origen("origen");
    // Without a buffer the 100 MiB are in the file at once, for the process that opens it by name.
    // It stays open because the bare sender reads from its handle.
    origen.open(QIODevice::ReadWrite | QIODevice::Unbuffered);
    origen.write(QByteArray(100 << 20, 'x'));
    VCMapObjeto *pEnvia = pCaja->NewObjeto(EMITipoMapObjeto::Proceso), *pRecibe = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    EscribeProceso(pEnvia, "TCPEnviarFichero | \"origen\" | 30");
    EscribeProceso(pRecibe, "TCPRecibirFichero | \"copia\" | 30");

    using Extremo = std::function<void(VCTcpBlockingSocket &)>;
    const auto copia = [](Extremo const &envia, Extremo const &recibe) {
        QFile::remove("copia");
        QTcpServer escucha;
        escucha.listen(QHostAddress::LocalHost);
        // Keeps QTcpServer from taking the connection, which ::accept() takes below as a plain
        // descriptor.
        escucha.pauseAccepting();
        VCTcpBlockingSocket receptor;
        // The system completes the connection while it waits in the queue, so one thread can
        // connect first and accept afterwards.
        receptor.Conecta("127.0.0.1", escucha.serverPort(), nullptr, false, false);
        // The descriptor is accepted in this thread, but the socket object is created in the
        // thread that uses it. Its destruction closes the connection, and that ends the read loop
        // of recibeDesnudo().
        const std::unique_ptr<QThread> pHilo(QThread::create([&, nSocket = ::accept(int(escucha.socketDescriptor()), nullptr, nullptr)] {
            VCTcpBlockingSocket emisor;
            emisor.setSocketDescriptor(nSocket);
            envia(emisor);
        }));
        pHilo->start();
        recibe(receptor);
        // The thread holds references to local variables, so it must end before they do.
        pHilo->wait();
    };
    // Copies until the end of the data, an error or a short write. Sender and receiver run at the
    // same time, so each thread needs its own block.
    const auto bombea = [](int nDe, int nA) {
        static thread_local char bloque[64 * 1024];
        for (ssize_t n; (n = ::read(nDe, bloque, sizeof bloque)) > 0 && ::write(nA, bloque, size_t(n)) == n;) {}
    };
    // Qt makes its sockets non-blocking. Clearing the flags makes read() wait; otherwise it would
    // fail while no data is there, and bombea() would end early.
    const auto bloqueante = [](VCTcpBlockingSocket &socket) {
        ::fcntl(int(socket.socketDescriptor()), F_SETFL, 0);
        return int(socket.socketDescriptor());
    };
    // The previous run left the position at the end of the file, so it goes back to the start.
    const auto enviaDesnudo = [&](VCTcpBlockingSocket &socket) {
        ::lseek(origen.handle(), 0, SEEK_SET);
        bombea(origen.handle(), bloqueante(socket));
    };
    const auto recibeDesnudo = [&](VCTcpBlockingSocket &socket) {
        QFile destino("copia");
        destino.open(QIODevice::WriteOnly);
        bombea(bloqueante(socket), destino.handle());
        ::fdatasync(destino.handle());
    };
    Muestra("100 MiB by the TCP file instructions / bare socket copy",
            MideRazon([&] { copia([&](auto &s) { Corre(taller, pEnvia, &s); }, [&](auto &s) { Corre(taller, pRecibe, &s); }); },
                      [&] { copia(enviaDesnudo, recibeDesnudo); }), 1.5);
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.AbreMuestras())
        return 1;
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(taller.m_pRaiz, taller.m_pRaiz));
    VCMapCaja *pCaja = GetEstibador()->GetCajaByAlias("MUESTRAS");
    pCaja->m_bBloqueada = true;
    MideScripts(taller, pCaja);
    MideTcp(taller, pCaja);
}

#include "bench_client_scripts.moc"
