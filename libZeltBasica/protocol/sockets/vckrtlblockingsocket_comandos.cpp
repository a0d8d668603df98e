/*
 * Writes and splits command lines, and looks up the properties of commands in the tables of
 * krtltablas.h. A line consists of 'V', the group letter, two hexadecimal digits, the parameters
 * with a space before each, and a line feed. EnviaComando() builds it in the output buffer with
 * IniciaComando() and AddParamToComando(); PartirComando() is the reverse and must change together
 * with them. The line carries the letter of a group, while the lookups use its index, which
 * GrupoDeLetra() finds.
 */
#include "protocol/sockets/krtltablas.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "model/vcgestormensajes.h"
#include "services/memoria.h"
#include <cstring>

// Atomic, because threads with connections of their own may read it while it is being changed.
std::atomic<bool> VCKrtlBlockingSocket::m_bLogComandos {false};

static int GrupoDeLetra(char cLetra)
{
    for (int i = 0; i < nGruposKrtl; i++) {
        if (_aGruposKrtl[i].cLetra == cLetra)
            return i;
    }
    return -1;
}

// Must be true before the tables of a group are indexed with nComando. The group is checked first,
// because the number of its commands is itself read from the table.
static bool EsComando(int nGrupo, int nComando)
{
    return nGrupo >= 0 && nGrupo < nGruposKrtl && nComando >= 0 && nComando < _aGruposKrtl[nGrupo].nComandos;
}

// --- writing

// Throws if a parameter contains a line feed: it would end the command, and the sender could so begin another one.
static void AseguraSinSalto(const char *pszParametro)
{
    if (pszParametro && strchr(pszParametro, '\n'))
        throw VCSocketException(QAbstractSocket::OperationError, "Un parámetro de comando contiene un salto de línea");
}

// Starts at the beginning of the buffer, so bytes of an earlier message that are still waiting
// there are dropped. The number is written as two lower-case digits: command 46 of group 'R'
// begins with "VR2e". Numbers above 255 don't fit.
void VCKrtlBlockingSocket::IniciaComando(char cGrupo, int nComando)
{
    static const char aDigitos[] = "0123456789abcdef";
    m_nSalida = 0;
    char *pCabecera = HuecoSalida(4);
    pCabecera[0] = 'V';
    pCabecera[1] = cGrupo;
    pCabecera[2] = aDigitos[(nComando >> 4) & 15];
    pCabecera[3] = aDigitos[nComando & 15];
}

// Returns false for null and writes nothing then. An empty string still writes its space, so the
// receiver gets an empty parameter.
bool VCKrtlBlockingSocket::AddParamToComando(const char *pszParametro)
{
    if (!pszParametro)
        return false;
    AseguraSinSalto(pszParametro);
    *HuecoSalida(1) = ' ';
    // A space would end the parameter, so it travels as a tab and PartirComando() turns it back. A
    // tab in the original text therefore arrives as a space.
    for (; *pszParametro; pszParametro++)
        *HuecoSalida(1) = *pszParametro == ' ' ? '\t' : *pszParametro;
    return true;
}

void VCKrtlBlockingSocket::EnviaComando(char cGrupo, int nComando, const char *const *ppParametros, int nParametros)
{
    for (int i = 0; i < nParametros; i++)
        AseguraSinSalto(ppParametros[i]);    // checked first: a long line is sent in parts
    IniciaComando(cGrupo, nComando);
    for (int i = 0; i < nParametros; i++)
        AddParamToComando(ppParametros[i]);
    *HuecoSalida(1) = '\n';
    if (cGrupo == 'R' && m_bLogComandos) {
        // LogComando() takes six parameters, so missing ones stay null and further ones aren't
        // logged. It expects the index of the group, not the letter, hence the 0.
        const char *p[6] = {};
        for (int i = 0; i < qMin(nParametros, 6); i++)
            p[i] = ppParametros[i];
        LogComando(0, nComando, p[0], p[1], p[2], p[3], p[4], p[5]);
    }
}

#define ZELT_ENVIA_COMANDO(Grupo, cLetra)                                                                              \
    void VCKrtlBlockingSocket::EnviaComando##Grupo(int nComando, const char *p1, const char *p2, const char *p3,       \
                                                   const char *p4, const char *p5, const char *p6)                     \
    {                                                                                                                  \
        const char *const p[] = {p1, p2, p3, p4, p5, p6};                                                              \
        EnviaComando(cLetra, nComando, p, 6);                                                                          \
    }
ZELT_ENVIA_COMANDO(Run, 'R')
ZELT_ENVIA_COMANDO(Dev, 'D')
ZELT_ENVIA_COMANDO(Admin, 'A')
ZELT_ENVIA_COMANDO(Disco, 'I')
ZELT_ENVIA_COMANDO(Sys, 'S')
#undef ZELT_ENVIA_COMANDO

// The log contains no secrets: of a session key only the last four characters, of a login no password hash.
void VCKrtlBlockingSocket::LogComando(int nGrupo, int nComando, const char *p1, const char *p2, const char *, const char *,
                                      const char *, const char *)
{
    // Checked here as well, because this function is public and can be called without
    // EnviaComando().
    if (!m_bLogComandos)
        return;
    QString szLinea;
    const VCGestorMensajes *pGestor = GetGestorMensajes();
    pGestor->AddToMsgLog(szLinea, tr("Comando"), GetDescripcionComando(nGrupo, nComando));
    pGestor->AddToMsgLog(szLinea, tr("Gui"), isGuiThread() ? tr("Si") : tr("No"));
    const bool bClave = EsFirstParamEnganche(nGrupo, nComando);
    if (p1)
        pGestor->AddToMsgLog(szLinea, tr("Param1"), bClave ? QStringLiteral("…") + QString::fromLatin1(p1).right(4)
                                                           : QString::fromLatin1(p1));
    if (p2 && bClave)
        pGestor->AddToMsgLog(szLinea, tr("Param2"), QString::fromLatin1(p2));
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaFichero, szLinea, tr("KRTL"), VCGestorMensajes::Informacion, 0);
}

// --- reading

bool VCKrtlBlockingSocket::RecibeComando(int &nGrupo, int &nComando, QStringList &parametros)
{
    char linea[512];
    const int nTam = ReadHeaderLine(linea, sizeof linea, 16);
    // fromRawData() doesn't copy the line. That is enough, because PartirComando() copies the
    // parameters into strings before the array goes out of scope.
    return PartirComando(QByteArray::fromRawData(linea, nTam), nGrupo, nComando, parametros);
}

// Only a space or the line feed ends a parameter, so the last one of a truncated line is left out.
bool VCKrtlBlockingSocket::PartirComando(QByteArray const &linea, int &nGrupo, int &nComando, QStringList &parametros)
{
    if (linea.size() < 4 || linea.at(0) != 'V')
        return false;
    // A separate variable, so that nGrupo keeps its value if the letter is unknown.
    const int nGrupoLinea = GrupoDeLetra(linea.at(1));
    if (nGrupoLinea < 0)
        return false;
    nGrupo = nGrupoLinea;
    bool bNumero = false;
    nComando = linea.mid(2, 2).toInt(&bNumero, 16);
    parametros.clear();
    // Start of the current parameter, or -1 before the first separator. In "VR05 ab c\n" the space
    // at 4 sets it to 5, the space at 7 yields "ab" and sets it to 8, and the line feed at 9
    // yields "c". In "VR05\n" the line feed comes first and yields nothing.
    int nIni = -1;
    for (int i = 4; i < linea.size(); i++) {
        if (linea.at(i) != ' ' && linea.at(i) != '\n')
            continue;
        if (nIni >= 0)
            parametros.append(QString::fromLatin1(linea.constData() + nIni, i - nIni)
                                  .replace(QLatin1Char('\t'), QLatin1Char(' ')));
        nIni = i + 1;
    }
    // Checked last, so a line with too few parameters still leaves the group, the number and the
    // parameters found in the output arguments.
    return bNumero && EsComando(nGrupo, nComando)
        && parametros.size() >= GetNumeroMinimoParametrosComando(nGrupo, nComando);
}

// --- properties of a command

int VCKrtlBlockingSocket::GetNumeroMinimoParametrosComando(int nGrupo, int nComando)
{
    // An unknown command also gives 0, so the result doesn't tell whether the command exists.
    return EsComando(nGrupo, nComando) ? int(_aGruposKrtl[nGrupo].panParametrosMinimos[nComando]) : 0;
}

bool VCKrtlBlockingSocket::EsFirstParamEnganche(int nGrupo, int nComando)
{
    // The cases are table indexes. In group 0, for example, command 2 gives false, 3 gives true
    // and 46 gives false. The number isn't checked against the tables.
    switch (nGrupo) {
    case 0: return nComando > 2 && nComando != 46;
    case 1: return nComando != 0 && nComando != 21;
    case 2: return nComando != 0 && nComando != 55;
    case 3: return nComando != 0;
    case 4: return true;
    default: return false;
    }
}

QString VCKrtlBlockingSocket::GetDescripcionGrupo(int nGrupo)
{
    return nGrupo >= 0 && nGrupo < nGruposKrtl ? tr(_aszDescGruposKrtl[nGrupo]) : QStringLiteral("?");
}

QString VCKrtlBlockingSocket::GetDescripcionComando(int nGrupo, int nComando)
{
    return EsComando(nGrupo, nComando) ? tr(_aGruposKrtl[nGrupo].paszDescripciones[nComando]) : QStringLiteral("?");
}
