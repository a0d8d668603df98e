#include "vcservidor.h"
#include "verbos.h"
#include <QCoreApplication>
#include <QSocketNotifier>
#include <QTextStream>
#include <csignal>
#include <sys/socket.h>
#include <unistd.h>

static const char aUso[] =
    "haldur run DATA [--port N] [--tls FILE] [--plain] [--log FILE]   serve until interrupted\n"
    "haldur user DATA NAME [--admin] [--may THING]... [--disable]     create a user, or change one\n"
    "haldur deploy DATA SOLUTION [FOLDER]                             put a solution's boxes to work\n"
    "haldur remove DATA INSTANCE                                      delete an instance with its records\n"
    "haldur share DATA NAME [FOLDER]                                  share a folder under that name\n";

static int Uso()
{
    QTextStream(stderr) << aUso;
    return 2;
}

// Signals end the event loop: the handler may only write a byte.
static int g_aSenales[2];

static void AlRecibirSenal(int)
{
    const char c = 1;
    const ssize_t n = ::write(g_aSenales[0], &c, 1);
    Q_UNUSED(n)
}

static int VerboRun(VCAlmacen &almacen, VCOpcionesServidor const &opciones)
{
    QString szError;
    if (!almacen.ReservaServicio(szError))
        return Rechaza(szError);
    VCServidor servidor(almacen, opciones);
    if (!servidor.Empieza(szError))
        return Rechaza(szError);

    ::socketpair(AF_UNIX, SOCK_STREAM, 0, g_aSenales);
    QSocketNotifier senal(g_aSenales[1], QSocketNotifier::Read);
    QObject::connect(&senal, &QSocketNotifier::activated, qApp, &QCoreApplication::quit);
    for (int nSenal : {SIGINT, SIGTERM})
        ::signal(nSenal, AlRecibirSenal);
    ::signal(SIGPIPE, SIG_IGN);

    QTextStream(stdout) << servidor.GetDirecciones().join(QLatin1Char('\n')) << '\n';
    QCoreApplication::exec();
    servidor.Para();
    return 0;
}

int main(int argc, char **argv)
{
    QStringList sueltos;                     // verb, DATA and what follows them
    QStringList permisos;
    QMap<QString, QString> opciones;
    for (int i = 1; i < argc; i++) {
        const QString szArgumento = QString::fromLocal8Bit(argv[i]);
        const bool bConValor = QStringList {"--port", "--tls", "--log", "--may"}.contains(szArgumento);
        if (!szArgumento.startsWith(QLatin1String("--")))
            sueltos.append(szArgumento);
        else if (bConValor && ++i >= argc)
            return Uso();
        else if (szArgumento == QLatin1String("--may"))
            permisos.append(QString::fromLocal8Bit(argv[i]));
        else
            opciones.insert(szArgumento, bConValor ? QString::fromLocal8Bit(argv[i]) : QString());
    }
    struct Verbo {
        const char *pszNombre;
        int nMinimo;
        int nMaximo;
        QStringList opciones;
    };
    static const Verbo aVerbos[] = {
        {"run", 2, 2, {"--port", "--tls", "--plain", "--log"}},
        {"user", 3, 3, {"--admin", "--disable"}},
        {"deploy", 3, 4, {}},
        {"remove", 3, 3, {}},
        {"share", 3, 4, {}},
    };
    Verbo const *pVerbo = nullptr;
    for (Verbo const &verbo : aVerbos) {
        if (sueltos.value(0) == QLatin1String(verbo.pszNombre))
            pVerbo = &verbo;
    }
    const QString szVerbo = sueltos.value(0);
    if (!pVerbo || sueltos.size() < pVerbo->nMinimo || sueltos.size() > pVerbo->nMaximo
        || (!permisos.isEmpty() && szVerbo != QLatin1String("user")))
        return Uso();
    for (QString const &szOpcion : opciones.keys()) {
        if (!pVerbo->opciones.contains(szOpcion))
            return Uso();
    }
    bool bPuerto = true;
    VCOpcionesServidor servicio;
    if (opciones.contains(QStringLiteral("--port")))
        servicio.nPuerto = opciones.value(QStringLiteral("--port")).toUShort(&bPuerto);
    if (!bPuerto)
        return Uso();
    servicio.szFicheroTls = opciones.value(QStringLiteral("--tls"));
    servicio.szFicheroLog = opciones.value(QStringLiteral("--log"));
    servicio.bSinCifrar = opciones.contains(QStringLiteral("--plain"));

    VCAlmacen almacen(sueltos.at(1));
    // The library hangs its folders from the home folder: those of a client on this machine must not be shared.
    qputenv("HOME", almacen.GetSenda().toLocal8Bit());
    QCoreApplication aplicacion(argc, argv);
    QString szError;
    if (!almacen.Abre(szError))
        return Rechaza(szError);
    try {
        if (szVerbo == QLatin1String("run"))
            return VerboRun(almacen, servicio);
        if (szVerbo == QLatin1String("user"))
            return VerboUser(almacen, sueltos.at(2), opciones.contains(QStringLiteral("--admin")), permisos,
                             opciones.contains(QStringLiteral("--disable")));
        if (szVerbo == QLatin1String("deploy"))
            return VerboDeploy(almacen, sueltos.at(2), sueltos.value(3));
        if (szVerbo == QLatin1String("remove"))
            return VerboRemove(almacen, sueltos.at(2));
        return VerboShare(almacen, sueltos.at(2), sueltos.value(3));
    } catch (VCErrorAlmacen const &error) {
        return Rechaza(error.m_szTexto);
    }
}
