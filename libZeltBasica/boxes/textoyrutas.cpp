#include "textoyrutas.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/carpetasusuario.h"
#include "boxes/files/vcfoundinfile.h"
#include <QCoreApplication>
#include <QDir>
#include <QRegularExpression>
#include <algorithm>
#include <cstring>

// --- Accents and words ------------------------------------------------------------------------------------------------

static ushort SinAcento(ushort c, bool bTexto)
{
    const ushort nMinuscula = c >= 0xE0 && c <= 0xFC ? 0x20 : 0;
    switch (c - nMinuscula) {
    case 0xC3: case 0xC5:
        if (!bTexto)
            return c;
        Q_FALLTHROUGH();
    case 0xC0: case 0xC1: case 0xC2: case 0xC4:
        return ushort('A' + nMinuscula);
    case 0xC8: case 0xC9: case 0xCA: case 0xCB:
        return ushort('E' + nMinuscula);
    case 0xCC: case 0xCD: case 0xCE: case 0xCF:
        return ushort('I' + nMinuscula);
    case 0xD5:
        if (!bTexto)
            return c;
        Q_FALLTHROUGH();
    case 0xD2: case 0xD3: case 0xD4: case 0xD6:
        return ushort('O' + nMinuscula);
    case 0xD9: case 0xDA: case 0xDB: case 0xDC:
        return ushort('U' + nMinuscula);
    default:
        return c;
    }
}

char QuitarAcentos(char c)
{
    return char(SinAcento(uchar(c), false));
}

QChar QuitarAcentos(QChar c)
{
    return QChar(SinAcento(c.unicode(), true));
}

void QuitarAcentos(QByteArray &ba)
{
    for (char &c : ba)
        c = QuitarAcentos(c);
}

void QuitarAcentos(QString &sz)
{
    for (QChar &c : sz)
        c = QuitarAcentos(c);
}

void MakeReverse(QString &sz)
{
    std::reverse(sz.begin(), sz.end());
}

int PosicionParaCortarPalabrasEnteras(QString const &szTexto, int nPosicion)
{
    if (nPosicion < 0)
        return 0;
    if (nPosicion >= szTexto.length())
        return szTexto.length();
    for (int i = nPosicion; i >= 0; i--) {
        const QChar c = szTexto.at(i);
        if (!c.isLetterOrNumber())
            return i + 1;
    }
    return nPosicion;
}

bool IsCharValidoPalabra(QChar c)
{
    const ushort n = c.unicode();
    return (n >= 'A' && n <= 'Z') || (n >= 'a' && n <= 'z') || (n >= '0' && n <= '9')
        || n == 0xC7 || n == 0xD1 || n == 0xE7 || n == 0xF1;
}

// --- Names of files and folders ---------------------------------------------------------------------------------------

static QRegularExpression const &Especiales()
{
    static const QRegularExpression expresion(QStringLiteral("[<>:\"/\\\\|?*\\x01-\\x1F]"));
    return expresion;
}

static QRegularExpression const &ReservadoEntero()
{
    static const QRegularExpression expresion(QStringLiteral("^(CON|PRN|AUX|CLOCK\\$|NUL|COM[1-9]|LPT[1-9])*$"),
                                              QRegularExpression::CaseInsensitiveOption);
    return expresion;
}

static QRegularExpression const &ReservadoAlPrincipio()
{
    static const QRegularExpression expresion(QStringLiteral("^(CON[.]|PRN[.]|AUX[.]|NUL[.]|COM[1-9,.]|LPT[1-9,.])"),
                                              QRegularExpression::CaseInsensitiveOption);
    return expresion;
}

// The vowels with acute, grave, dieresis or circumflex.
static bool EsVocalAcentuada(QChar c)
{
    return SinAcento(c.unicode(), false) != c.unicode();
}

bool EsNombrePathValido(QString const &szNombre, QString *pszMensaje)
{
    char const *pszError = nullptr;
    const QString szBordes = QStringLiteral(".- ");
    if (szNombre.isEmpty())
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede estar vacío");
    else if (szBordes.contains(szNombre.at(0)) || szNombre.endsWith(QLatin1Char(' ')) || szNombre.endsWith(QLatin1Char('.')))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido",
                                     "El nombre no puede contener los caracteres .,-,' ' al principio ni .,' ' al final");
    else if (szNombre.contains(Especiales()))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede contener caracteres especiales (<>:\"/\\|?]*)");
    else if (std::any_of(szNombre.begin(), szNombre.end(), EsVocalAcentuada))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre no puede contener acentos");
    else if (szNombre.contains(ReservadoEntero()) || szNombre.contains(ReservadoAlPrincipio()))
        pszError = QT_TRANSLATE_NOOP("EsNombrePathValido", "El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))");
    if (pszError && pszMensaje)
        *pszMensaje = QCoreApplication::translate("EsNombrePathValido", pszError);
    return !pszError;
}

void ValidaNombrePath(QString &szNombre, QChar cReemplazo)
{
    szNombre = szNombre.trimmed();
    if (szNombre.isEmpty())
        return;
    if (szNombre.startsWith(QLatin1Char('.')) || szNombre.startsWith(QLatin1Char('-')))
        szNombre[0] = cReemplazo;
    if (szNombre.endsWith(QLatin1Char('.')))
        szNombre[szNombre.length() - 1] = cReemplazo;
    szNombre.replace(Especiales(), cReemplazo);
    for (QChar &c : szNombre)
        c = QChar(SinAcento(c.unicode(), false));
    szNombre.replace(ReservadoEntero(), cReemplazo);
    szNombre.replace(ReservadoAlPrincipio(), cReemplazo);
}

// --- Server folders ---------------------------------------------------------------------------------------------------

void GetPathDirQML(QString const &szServidor, QString &szPath)
{
    QString szDireccion;
    VCKrtlBlockingSocket::GetServerSinProtocolo(szServidor, szDireccion);
    GetPathDirKorlan(szPath);
    szPath += QLatin1String("scripts/") + szDireccion.replace(QLatin1Char(':'), QLatin1Char('_')) + QLatin1Char('/');
}

void AseguraDirQML(QString const &szServidor)
{
    QString szPath;
    GetPathDirQML(szServidor, szPath);
    QDir().mkpath(szPath);
}

// --- Finding and replacing --------------------------------------------------------------------------------------------

bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas)
{
    anPosiciones.clear();
    if (szBuscado.isEmpty())
        return false;
    for (int n = szTexto.indexOf(szBuscado, 0, eMayusculas); n >= 0;
         n = szTexto.indexOf(szBuscado, n + szBuscado.length(), eMayusculas))
        anPosiciones.append(n);
    return !anPosiciones.isEmpty();
}

void ApuntaLineas(QString const &szTexto, QList<int> const &anPosiciones, VCFoundInFile *pHallado)
{
    int nLinea = 1, nInicio = 0;
    for (const int nPosicion : anPosiciones) {
        for (int n; (n = szTexto.indexOf(QLatin1Char('\n'), nInicio)) >= 0 && n < nPosicion; nLinea++)
            nInicio = n + 1;
        pHallado->addItem(nLinea, nPosicion + 1 - nInicio);
    }
}

bool BuscarEnScriptText(QString const &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas, VCFoundInFile *pHallado)
{
    QList<int> anPosiciones;
    if (!BuscarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas))
        return false;
    ApuntaLineas(szTexto, anPosiciones, pHallado);
    return true;
}

bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, QList<int> &anPosiciones,
                            Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    if (!BuscarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas))
        return false;
    const int nCrece = szNuevo.length() - szBuscado.length();
    QString szFinal;
    int nDesde = 0;
    for (int i = 0; i < anPosiciones.size(); i++) {
        szFinal += szTexto.midRef(nDesde, anPosiciones.at(i) - nDesde) + szNuevo;
        nDesde = anPosiciones.at(i) + szBuscado.length();
        anPosiciones[i] += i * nCrece;                               // where it begins in the new text
    }
    szTexto = szFinal + szTexto.midRef(nDesde);
    return true;
}

bool ReemplazarEnScriptText(QString &szTexto, QString const &szBuscado, Qt::CaseSensitivity eMayusculas,
                            QString const &szNuevo, VCFoundInFile *pHallado)
{
    QList<int> anPosiciones;
    if (!ReemplazarEnScriptText(szTexto, szBuscado, anPosiciones, eMayusculas, szNuevo))
        return false;
    ApuntaLineas(szTexto, anPosiciones, pHallado);
    return true;
}

int saltarComentariosScript(char const *pTexto, int nDesde)
{
    char const *p = pTexto + nDesde;
    for (;;) {
        while (*p == ' ' || *p == '\n')
            p++;
        if (p[0] == '/' && p[1] == '/') {
            while (*p && *p != '\n')
                p++;
        } else if (p[0] == '/' && p[1] == '*') {
            char const *pFin = strstr(p + 2, "*/");
            p = pFin ? pFin + 2 : p + strlen(p);
        } else {
            return int(p - pTexto);
        }
    }
}
