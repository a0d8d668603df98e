#include "model/values/vcdato.h"
#include "model/values/vcidentificadorprimario.h"
#include "protocol/remotorun.h"
#include "script/admin/vsysinfo.h"
#include "shell/vcsettings.h"
#include "shell/vcwaitcursor.h"
#include "vcapplicationmap.h"
#include <QCoreApplication>
#include <QFile>
#include <QProcess>
#include <QRegularExpression>

static QString GetActualizador()
{
    const QString szSenda = QCoreApplication::applicationDirPath() + QLatin1String("/Korlan-Refrey/Refrey");
    for (const char *pszFin : {"", ".exe", ".app", ".sh"}) {
        if (QFile::exists(szSenda + QLatin1String(pszFin)))
            return szSenda + QLatin1String(pszFin);
    }
    return QString();
}

// Gets the server's version by calling a remote function that the settings name. False: no
// function there, or no valid reply.
static bool GetVersionServidor(QString const &szServidor, QString &szVersion)
{
    const VCSettings settings(QStringLiteral("VersionCheck"));
    const auto lee = [&settings](const char *pszClave) { return settings.value(QLatin1String(pszClave)).toString(); };
    const QString szCaja = lee("Box");
    if (szCaja.isEmpty())
        return false;
    VCDato version;
    unsigned short nError = 0;
    if (!RemotoRunFuncionRemota(szServidor, VCIdentificadorPrimario(szCaja), VCIdentificadorPrimario(lee("Function")),
                                lee("User"), lee("Password"), {}, version, nError, nullptr))
        return false;
    szVersion = version.GetTexto();
    // The version becomes part of a command line.
    return QRegularExpression(QStringLiteral("\\A[0-9.]+\\z")).match(szVersion).hasMatch();
}

static bool MismaVersion(QString const &szUna, QString const &szOtra)
{
    unsigned char anUna[2] = {}, anOtra[2] = {};
    VSysInfo::GetNumeracionVersionKorlan(szUna, &anUna[0], &anUna[1], nullptr, nullptr);
    VSysInfo::GetNumeracionVersionKorlan(szOtra, &anOtra[0], &anOtra[1], nullptr, nullptr);
    return anUna[0] == anOtra[0] && anUna[1] == anOtra[1];
}

// Returns the command line that starts this program again. It becomes an option's value in double quotes, so its own
// quotes are written &quot;. Leaves out options that begin with "/" and have no value.
static QString GetLineaArranque(QString const &szPrograma, QStringList const &aszArgumentos)
{
    if (aszArgumentos.isEmpty())
        return szPrograma;
    const QString szComillas = QStringLiteral("&quot;");
    QString szLinea = szComillas + szPrograma + szComillas;
    for (QString const &szArgumento : aszArgumentos) {
        const int nIgual = szArgumento.indexOf(QLatin1Char('=')) + 1;
        if (!szArgumento.startsWith(QLatin1Char('/')))
            szLinea += QLatin1Char(' ') + szArgumento;
        else if (nIgual > 0)
            szLinea += QLatin1Char(' ') + szArgumento.left(nIgual) + szComillas + szArgumento.mid(nIgual) + szComillas;
    }
    return szLinea;
}

bool VCApplicationMap::CompruebaVersionExe(QString const &szServidor)
{
    if (!inherits("VCClientApplication"))
        return true;
    const QString szActualizador = GetActualizador();
    if (szActualizador.isEmpty())
        return true;
    const VCWaitCursor espera;
    const QString szVersion = QString::fromLatin1(VSysInfo::VersionKorlan);
    QString szVersionServidor;
    if (!GetVersionServidor(szServidor, szVersionServidor) || MismaVersion(szVersion, szVersionServidor))
        return true;

    const auto entreComillas = [](const char *pszOpcion, QString const &szValor) {
        return QLatin1String(pszOpcion) + QLatin1Char('"') + szValor + QLatin1Char('"');
    };
    QStringList aszArgumentos = {
        entreComillas("/dirInst=", QCoreApplication::applicationDirPath()),
        QLatin1String("/verInst=") + szVersionServidor,
        QLatin1String("/verPrev=") + szVersion,
        entreComillas("/exeFin=", GetLineaArranque(QCoreApplication::applicationFilePath(), QCoreApplication::arguments().mid(1))),
        QStringLiteral("/confirm=S"),
        QStringLiteral("/accion=ca")
    };
    const int nSinAspecto = aszArgumentos.size();
    const QPair<const char *, QString> aAspecto[] = {
        {"/pTitle=", m_szLoginTitle}, {"/pImage=", m_szLoginImage}, {"/pImagePosition=", m_szLoginImagePosition}, {"/pIcon=", m_szLoginWindowIcon}
    };
    for (auto const &opcion : aAspecto) {
        if (!opcion.second.isNull())
            aszArgumentos += entreComillas(opcion.first, opcion.second);
    }
    if (aszArgumentos.size() > nSinAspecto)
        aszArgumentos += QStringLiteral("/atribCmd=cmd_noacc");
    return QProcess::execute(szActualizador, aszArgumentos) != 1;
}
