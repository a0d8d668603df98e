/*
 * Command-line tool that writes the workshop's boxes, makes a server's data folder, and fills,
 * reads or changes records of a running server. main chooses a function by the verb and the exact
 * number of arguments. Those that talk to a server open a session of their own from the URL, and
 * && chains stop at the first step that fails, whose error text goes to Rechaza. The exit code is
 * 0 for success, 1 for a failed command and 2 when the arguments fit no command.
 */
#include "model/values/vcstringsmapidiomas.h"
#include "muestras/muestra.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "servidortaller.h"
#include "sesiontaller.h"
#include "taller/cajastaller.h"
#include <QGuiApplication>
#include <QTemporaryDir>
#include <QTextStream>

static const char aUso[] =
    "taller boxes FOLDER                     write the application's boxes, for 'haldur deploy'\n"
    "taller data DATA                        make a server's data folder with the application and its records\n"
    "taller fill URL                         add the records to a running server's application\n"
    "taller set URL TABLE CODE FIELD VALUE   change a field of a record; a line of an order has its number for a code\n"
    "taller get URL TABLE CODE FIELD         say what a field of a record holds, or one of the records it points to\n"
    "taller delete URL TABLE NUMBER          delete the record with that number\n"
    "taller task URL PROCESS SECONDS         let the server run a process of the application every so many seconds\n"
    "boxes, data and fill take --specimens: also the application MUESTRAS, the workshop with a specimen of everything\n"
    "URL: krtl://ana:@127.0.0.1:6900/TALLER\n";

// Returns the exit code as well, so that a caller can report and leave in one expression. Errors
// go to stderr and values to stdout through Di, which keeps the output of "get" usable in a pipe.
static int Rechaza(QString const &szTexto)
{
    QTextStream(stderr) << szTexto << '\n';
    return 1;
}

static void Di(QString const &szTexto)
{
    QTextStream(stdout) << szTexto << '\n';
}

static int Cajas(QString const &szCarpeta, bool bMuestras)
{
    VCStringsMapIdiomas::m_localeCurrent = QLocale::c();                     // Spanish for languages that the boxes don't have
    // The specimens are built on the workshop's boxes, so these must exist first.
    const VCCajasTaller taller = CreaCajasTaller();
    if (bMuestras)
        CreaCajasMuestras(taller);
    QString szError;
    return GuardaCajas(szCarpeta, szError) ? 0 : Rechaza(szError);
}

static int Llena(QUrl url, bool bMuestras)
{
    VCSesionTaller sesion;
    if (bMuestras)
        url.setPath(QStringLiteral("/MUESTRAS"));
    return sesion.Abre(url) && sesion.Llena(GetTablasTaller()) && (!bMuestras || sesion.Llena(GetTablasMuestras()))
        ? 0 : Rechaza(sesion.m_szError);
}

static int Datos(QString const &szDatos, bool bMuestras)
{
    VCServidorTaller servidor(szDatos);
    // The server has to be deployed and started before it is asked for its URL. Llena reports its
    // own errors, so only those of the first two steps are taken from servidor.
    return servidor.Despliega(bMuestras) && servidor.Empieza() ? Llena(servidor.GetUrl(), bMuestras) : Rechaza(servidor.m_szError);
}

// cambio holds TABLE, CODE, FIELD and VALUE in that order. at() needs all four to be there, which
// main ensures by its count of arguments.
static int Cambia(QUrl const &url, QStringList const &cambio)
{
    VCSesionTaller sesion;
    return sesion.Abre(url) && sesion.Cambia(cambio.at(0), cambio.at(1), cambio.at(2), cambio.at(3)) ? 0 : Rechaza(sesion.m_szError);
}

static int Borra(QUrl const &url, QString const &szTabla, unsigned int nDir)
{
    VCSesionTaller sesion;
    return sesion.Abre(url) && sesion.Borra(szTabla, nDir) ? 0 : Rechaza(sesion.m_szError);
}

static int Lee(QUrl const &url, QStringList const &campo)
{
    VCSesionTaller sesion;
    QString szValor;
    if (!sesion.Abre(url) || !sesion.Lee(campo.at(0), campo.at(1), campo.at(2), szValor))
        return Rechaza(sesion.m_szError);
    Di(szValor);
    return 0;
}

static int Tarea(QUrl const &url, QString const &szProceso, int nSegundos)
{
    VCSesionTaller sesion;
    return sesion.Abre(url) && sesion.ProgramaTarea(url, szProceso, nSegundos) ? 0 : Rechaza(sesion.m_szError);
}

int main(int argc, char **argv)
{
    // Must come before the QGuiApplication, which chooses its platform plugin while it is
    // constructed.
    qputenv("QT_QPA_PLATFORM", "offscreen");                                 // draws pictures without showing windows
    QGuiApplication aplicacion(argc, argv);
    // The folder is deleted when main ends, so casa has to outlive every command. HOME is changed
    // before a command can open a session.
    const QTemporaryDir casa;                                                // for the client's copies of boxes
    qputenv("HOME", casa.path().toLocal8Bit());
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    QStringList argumentos = aplicacion.arguments().mid(1);
    // removeAll returns how many it took out, so the option may stand anywhere, and the counts of
    // arguments below don't include it.
    const bool bMuestras = argumentos.removeAll(QStringLiteral("--specimens"));
    // value() gives an empty string for a missing argument, so a call without arguments reaches
    // the usage text.
    const QString szVerbo = argumentos.value(0), szDonde = argumentos.value(1);
    if (szVerbo == QLatin1String("boxes") && argumentos.size() == 2)
        return Cajas(szDonde, bMuestras);
    if (szVerbo == QLatin1String("data") && argumentos.size() == 2)
        return Datos(szDonde, bMuestras);
    if (szVerbo == QLatin1String("fill") && argumentos.size() == 2)
        return Llena(QUrl(szDonde), bMuestras);
    // "get URL LINEAS 3 IMPORTE" makes five arguments; mid(2) leaves LINEAS, 3 and IMPORTE, which
    // Lee takes as 0, 1 and 2.
    if (szVerbo == QLatin1String("get") && argumentos.size() == 5)
        return Lee(QUrl(szDonde), argumentos.mid(2));
    if (szVerbo == QLatin1String("set") && argumentos.size() == 6)
        return Cambia(QUrl(szDonde), argumentos.mid(2));
    if (szVerbo == QLatin1String("delete") && argumentos.size() == 4)
        return Borra(QUrl(szDonde), argumentos.at(2), argumentos.at(3).toUInt());
    if (szVerbo == QLatin1String("task") && argumentos.size() == 4)
        return Tarea(QUrl(szDonde), argumentos.at(2), argumentos.at(3).toInt());
    QTextStream(stderr) << aUso;
    return 2;
}
