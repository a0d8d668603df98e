/*
 * Reads the command line, opens the data folder and runs one verb on it. Orden::Lee() checks the
 * arguments against the table aVerbos, and main() then calls the function of that row with the
 * opened store. VerboRun() is the one that stays: it starts the server and waits in the event loop
 * until a signal ends it. The other verbs do their work and return an exit code.
 */
#include "formula/vccalculador.h"
#include "model/vcgestormensajes.h"
#include "processes/programas.h"
#include "runs/vcejecucion.h"
#include "runs/vcficheroscerrados.h"
#include "script/admin/vsysinfo.h"
#include "services/vctraductorapp.h"
#include "vcservidor.h"
#include "verbos.h"
#include <QCoreApplication>
#include <QSocketNotifier>
#include <QTextStream>
#include <csignal>
#include <fcntl.h>
#include <malloc.h>
#include <sys/socket.h>
#include <unistd.h>

// Printed for --help and after a wrong command line. The options that are really accepted stand in
// aVerbos, so change both together.
static const char aUso[] =
    "haldur run DATA [--port N] [--tls FILE] [--plain] [--log FILE]   serve until interrupted\n"
    "    --port N      690 unless named, which only root may use; 0 takes a free one\n"
    "    --tls FILE    certificate chain and key in one PEM file: lets other machines in, encrypted\n"
    "    --plain       lets other machines in unencrypted: whoever listens on the network can log in as they do\n"
    "    --log FILE    a line for each command and each warning; it may be emptied at any time\n"
    "haldur user DATA                                                 who there is, and what they may\n"
    "haldur user DATA NAME [--admin] [--may THING]... [--disable]     create a user, or change one\n"
    "    --admin       may do everything, as the first user does\n"
    "    --may THING   may open that application (its instance, such as TALLER) or that shared folder; --may-not takes it back\n"
    "    --disable     can't log in until a new password is set; without any option it asks for one\n"
    "haldur deploy DATA SOLUTION [FOLDER]                             put a solution's boxes to work\n"
    "haldur remove DATA INSTANCE                                      delete an instance with its records\n"
    "haldur share DATA NAME [FOLDER]                                  share a folder under that name\n"
    "haldur copy DATA FOLDER                                          a copy of all that, which haldur run can serve\n"
    "haldur --version\n"
    "\n"
    "DATA is the server's data folder, made by user NAME, deploy or share. All verbs but run also work beside a running server.\n";

namespace {
struct Orden {
    QString Lee(int argc, char **argv);      // returns an error message, or an empty text

    QString szVerbo;
    QStringList sueltos;                     // DATA and what follows it
    QMultiMap<QString, QString> opciones;    // if an option is repeated, its last value comes first
};

struct Verbo {
    const char *pszNombre;
    // Names of the required arguments, DATA included. Their number is the minimum, and the names
    // serve for the error message.
    QStringList exigidos;
    // Counts DATA too.
    int nMaximo;
    QStringList opciones;
    int (*pEjecuta)(VCAlmacen &, Orden const &);
    bool bSoloDatosHechos = false;           // true: DATA must exist; it may be mistyped
};
}

// Signals end the event loop. The handler only writes a byte, because few functions are allowed in it.
static int g_aSenales[2];

static void AlRecibirSenal(int)
{
    // The byte goes into one end of a socket pair, and the notifier at the other end calls quit()
    // in the event loop, where ordinary code may run. Its value doesn't matter.
    const char c = 1;
    const ssize_t n = ::write(g_aSenales[0], &c, 1);
    Q_UNUSED(n)
}

// Returns a copy of standard output, for the addresses. All other output then goes to standard error.
static int ReservaSalida()
{
    // Must precede dup2(), which replaces the original. Programs started with exec don't inherit
    // the copy, so whoever reads the addresses up to the end of the output needn't wait for those
    // programs too.
    const int nSalida = ::fcntl(STDOUT_FILENO, F_DUPFD_CLOEXEC, 0);
    ::dup2(STDERR_FILENO, STDOUT_FILENO);
    return nSalida;
}

static int VerboRun(VCAlmacen &almacen, Orden const &orden)
{
    QFile salida;
    salida.open(ReservaSalida(), QIODevice::WriteOnly, QFileDevice::AutoCloseHandle);
    QString szError;
    if (!almacen.ReservaServicio(szError))
        return Rechaza(szError);
    if (almacen.GetCopiasQueQuedan() == 0)
        return Rechaza(almacen.GetSenda(QStringLiteral("server.ini: keep must be a number above 0, with nothing behind it")));
    VCOpcionesServidor opciones;
    // Without --port the default of VCOpcionesServidor remains. Orden::Lee() has already refused
    // anything but a number from 0 to 65535, so toInt() gets valid text.
    opciones.nPuerto = orden.opciones.value(QStringLiteral("--port"), QString::number(opciones.nPuerto)).toInt();
    opciones.szFicheroTls = orden.opciones.value(QStringLiteral("--tls"));
    opciones.szFicheroLog = orden.opciones.value(QStringLiteral("--log"));
    opciones.bSinCifrar = orden.opciones.contains(QStringLiteral("--plain"));
    // Returns large blocks of memory to the system at once. Otherwise each of the many threads would keep some.
    mallopt(M_MMAP_THRESHOLD, 1 << 20);
    // Blocks from 1 MiB on get their own mapping, which free() gives back; the heap shrinks when
    // more than 4 MiB are free at its top. Setting these values also stops glibc from raising the
    // thresholds by itself.
    mallopt(M_TRIM_THRESHOLD, 4 << 20);
    VCCalculador::Init();
    g_pPuedeIniciarProgramas = VCEjecucion::PuedeIniciarProgramas;
    VCFicherosCerrados::Cierra(almacen.GetSenda());
    VCServidor servidor(almacen, opciones);
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, QString());
    // The direct connection runs the lambda in the thread that emits the message, before the
    // emitter continues. A queued one would call AnotaMensaje() later and in the server's thread.
    QObject::connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, &servidor,
                     [&servidor](QString const &szTexto) {
                         servidor.Avisa(szTexto.trimmed());
                         VCEjecucion::AnotaMensaje(szTexto);
                     }, Qt::DirectConnection);
    // The signal handlers are installed after this, so an interruption during the start still ends
    // the process in the default way.
    if (!servidor.Empieza(szError))
        return Rechaza(szError);

    ::socketpair(AF_UNIX, SOCK_STREAM, 0, g_aSenales);
    // The socket pair and this notifier must exist before the handlers are set, because a signal
    // may arrive right after that.
    QSocketNotifier senal(g_aSenales[1], QSocketNotifier::Read);
    QObject::connect(&senal, &QSocketNotifier::activated, qApp, &QCoreApplication::quit);
    for (int nSenal : {SIGINT, SIGTERM, SIGHUP})
        ::signal(nSenal, AlRecibirSenal);
    for (int nSenal : {SIGPIPE, SIGXFSZ})    // makes them normal errors: client gone, file too large
        ::signal(nSenal, SIG_IGN);

    // Written only when the server has started, so a program that waits for this line can connect
    // at once. flush() is needed because exec() doesn't return until the end, and the text would
    // stay in the buffer.
    salida.write(servidor.GetDirecciones().join(QLatin1Char('\n')).toUtf8() + '\n');
    salida.flush();
    QCoreApplication::exec();
    servidor.Para();
    return 0;
}

static const Verbo aVerbos[] = {
    {"run", {"DATA"}, 1, {"--port", "--tls", "--plain", "--log"}, VerboRun},
    {"user", {"DATA"}, 2, {"--admin", "--may", "--may-not", "--disable"}, [](VCAlmacen &almacen, Orden const &orden) {
         // Without a name the verb only lists the users. An option would then have nobody to apply
         // to, so it is refused instead of ignored.
         if (orden.sueltos.size() == 1)
             return orden.opciones.isEmpty() ? VerboUsers(almacen) : Rechaza(QStringLiteral("Whose? A name is missing"));
         const auto cosas = [&orden](const char *pszOpcion) {
             const QStringList valores = orden.opciones.values(QLatin1String(pszOpcion));
             // values() gives the last one first. For --may A --may B it returns B, A, and this
             // restores the order of the command line.
             return QStringList(valores.rbegin(), valores.rend());
         };
         return VerboUser(almacen, orden.sueltos.at(1), {orden.opciones.contains(QStringLiteral("--admin")),
                                                         orden.opciones.contains(QStringLiteral("--disable")), cosas("--may"), cosas("--may-not")});
     }},
    {"deploy", {"DATA", "SOLUTION"}, 3, {}, [](VCAlmacen &almacen, Orden const &orden) {
         // at(1) exists because Orden::Lee() has checked the minimum. value(2) gives an empty text
         // if the folder was left out.
         return VerboDeploy(almacen, orden.sueltos.at(1), orden.sueltos.value(2));
     }},
    {"remove", {"DATA", "INSTANCE"}, 2, {}, [](VCAlmacen &almacen, Orden const &orden) {
         return VerboRemove(almacen, orden.sueltos.at(1));
     }, true},
    {"share", {"DATA", "NAME"}, 3, {}, [](VCAlmacen &almacen, Orden const &orden) {
         return VerboShare(almacen, orden.sueltos.at(1), orden.sueltos.value(2));
     }},
    {"copy", {"DATA", "FOLDER"}, 2, {}, [](VCAlmacen &almacen, Orden const &orden) {
         return VerboCopy(almacen, orden.sueltos.at(1));
     }, true},
};

static Verbo const *BuscaVerbo(QString const &szVerbo)
{
    // A linear search is enough for these few rows. The result is null for an unknown verb, and
    // Orden::Lee() relies on that.
    const auto pVerbo = std::find_if(std::begin(aVerbos), std::end(aVerbos),
                                     [&szVerbo](Verbo const &verbo) { return szVerbo == QLatin1String(verbo.pszNombre); });
    return pVerbo != std::end(aVerbos) ? pVerbo : nullptr;
}

QString Orden::Lee(int argc, char **argv)
{
    // Options may stand anywhere, even before the verb: what isn't an option or its value goes to
    // sueltos in order, and the first of these is the verb.
    for (int i = 1; i < argc; i++) {
        const QString szArgumento = QString::fromLocal8Bit(argv[i]);
        // Such an option takes the next argument whatever it looks like: after --log, even --plain
        // is a file name. At the end of the line there is none left, which is an error.
        const bool bConValor = QStringList {"--port", "--tls", "--log", "--may", "--may-not"}.contains(szArgumento);
        if (!szArgumento.startsWith(QLatin1String("--")) && szArgumento != QLatin1String("-h"))
            sueltos.append(szArgumento);
        else if (bConValor && ++i >= argc)
            return QStringLiteral("%1 needs a value").arg(szArgumento);
        else
            opciones.insert(szArgumento, bConValor ? QString::fromLocal8Bit(argv[i]) : QString());
    }
    if (sueltos.isEmpty())
        return QStringLiteral("A verb is missing");
    szVerbo = sueltos.takeFirst();
    Verbo const *pVerbo = BuscaVerbo(szVerbo);
    if (!pVerbo)
        return QStringLiteral("%1: no such verb").arg(szVerbo);
    for (auto it = opciones.cbegin(); it != opciones.cend(); ++it) {
        bool bNumero = false;
        // toUShort() also fails for 65536 and -1, so it checks the range of a port. The result
        // only matters for --port.
        it.value().toUShort(&bNumero);
        if (!pVerbo->opciones.contains(it.key()))
            return QStringLiteral("%1: no such option of %2").arg(it.key(), szVerbo);
        if (it.key() == QLatin1String("--port") && !bNumero)
            return QStringLiteral("--port %1: a port is a number from 0 to 65535").arg(it.value());
    }
    // The number of arguments present is also the index of the first missing one: "deploy DATA"
    // has one, so the message names SOLUTION.
    if (sueltos.size() < pVerbo->exigidos.size())
        return QStringLiteral("%1 needs %2").arg(szVerbo, pVerbo->exigidos.at(sueltos.size()));
    // In the same way, "run A B" has a maximum of 1, and index 1 is B, the first argument too
    // many.
    if (sueltos.size() > pVerbo->nMaximo)
        return QStringLiteral("%1: one argument too many for %2").arg(sueltos.at(pVerbo->nMaximo), szVerbo);
    return QString();
}

// Some daemons are started without standard output or error. Opens these, because otherwise a file with data
// could get their descriptors, and the messages.
static void OcupaDescriptores()
{
    int nNulo = 0;
    // open() returns the lowest free descriptor, so the loop fills the gaps from 0 to 2. If only 1
    // is missing, it gets 1 and then a number above 2, which ends the loop and is closed again. A
    // failed open() ends it too.
    while (nNulo >= 0 && nNulo <= STDERR_FILENO)
        nNulo = ::open("/dev/null", O_RDWR | O_CLOEXEC);
    ::close(nNulo);
}

int main(int argc, char **argv)
{
    // Comes before anything that opens a file, because the first one opened would otherwise take a
    // missing descriptor.
    OcupaDescriptores();
    Orden orden;
    QString szError = orden.Lee(argc, argv);
    // Examined before szError, because "haldur --help" has no verb and so makes Lee() report an
    // error.
    if (orden.opciones.contains(QStringLiteral("--help")) || orden.opciones.contains(QStringLiteral("-h"))) {
        QTextStream(stdout) << aUso;
        return 0;
    }
    if (orden.opciones.contains(QStringLiteral("--version"))) {
        QTextStream(stdout) << "haldur " << VSysInfo::GetVersiones() << '\n';
        return 0;
    }
    if (!szError.isEmpty()) {
        QTextStream(stderr) << szError << "\n\n" << aUso;
        return 2;
    }
    // first() is DATA: Lee() has taken the verb out, and each row of aVerbos requires DATA.
    VCAlmacen almacen(orden.sueltos.first());
    // The library has its folders in the home folder. The server needs its own, separate
    // from those of a client on this machine.
    qputenv("HOME", almacen.GetSenda().toLocal8Bit());
    QCoreApplication aplicacion(argc, argv);
    VCTraductorApp traductor;
    traductor.AddLibreria(VCTraductorApp::eZeltBasica);
    traductor.SetCurrentLocale(QLocale::system());
    // Can't be null here, since Lee() has already found the same verb.
    Verbo const *pVerbo = BuscaVerbo(orden.szVerbo);
    const bool bSoloDatosHechos = pVerbo->bSoloDatosHechos || orden.sueltos.size() == 1;         // "run", and "user" without a name
    // Checked before Abre(), so that a mistyped folder is reported and not taken for a new one.
    // Verbs such as deploy skip this, because they may start a data folder.
    if (bSoloDatosHechos && !QFile::exists(almacen.GetSenda(QStringLiteral("server.db"))))
        return Rechaza(QStringLiteral("%1 is no data folder").arg(almacen.GetSenda()));
    if (!almacen.Abre(szError))
        return Rechaza(szError);
    if (almacen.EsNuevo())
        QTextStream(stderr) << almacen.GetSenda() << " is a new data folder\n";
    // Verbs let errors of the store pass through as exceptions. Here they become a message and an
    // exit code, like the errors that Abre() reports in szError.
    try {
        return pVerbo->pEjecuta(almacen, orden);
    } catch (VCErrorAlmacen const &error) {
        return Rechaza(error.m_szTexto);
    }
}
