#include "vclexicoformula.h"

char const *const _aszIDVariablesSistema[] = {"sysListSize", "sysListPos", "sysPageCurrent", "sysPageLast", "sysUserName",
    "sysCacheClientPath", "sysIsAdministrator", "sysInterchangeDat", "sysSerieValue", "sysSerieTotal", nullptr};

int BuscaVariableSistema(QStringRef const &sz)
{
    if (!sz.startsWith(QLatin1String("sys")))
        return -1;
    for (int i = 0; _aszIDVariablesSistema[i]; i++) {
        if (sz == QLatin1String(_aszIDVariablesSistema[i]))
            return i;
    }
    return -1;
}

bool VCLexicoFormula::EsDelimitador(QChar c)
{
    switch (c.unicode()) {
    case '!': case '%': case '&': case ')': case '*': case '+': case ',': case '-':
    case '/': case ':': case '<': case '=': case '>': case '[': case ']': case '|':
        return true;
    default:
        return false;
    }
}

// Returns the end (exclusive) of the word that begins at n. It ends at a delimiter or a quote, and a quote sets bRota. A
// "(" ends it if bHastaAbre; otherwise the "(" is part of the word and sets bRota.
int VCLexicoFormula::Corrida(int n, bool &bRota, bool bHastaAbre) const
{
    for (; n < m_nLargo && !EsDelimitador(m_p[n]); n++) {
        if (m_p[n] == QLatin1Char('"')) {
            bRota = true;
            break;
        }
        if (m_p[n] == QLatin1Char('(')) {
            if (bHastaAbre)
                break;
            bRota = true;
        }
    }
    return n;
}

VCLexicoFormula::Palabra VCLexicoFormula::Siguiente()
{
    while (m_n < m_nLargo && EsBlanco(m_p[m_n]))
        m_n++;
    Palabra palabra;
    palabra.nInicio = palabra.nNombre = palabra.nFin = m_n;
    if (m_n >= m_nLargo)
        return palabra;

    const auto marca = [&](EPalabra ePalabra, int nMarca, bool bHastaAbre) {
        palabra.ePalabra = ePalabra;
        palabra.nNombre = m_n + nMarca;
        palabra.nFin = Corrida(palabra.nNombre, palabra.bRota, bHastaAbre);
    };
    switch (m_p[m_n].unicode()) {
    case '"': {
        int n = m_n + 1;
        while (n < m_nLargo && m_p[n] != QLatin1Char('"'))
            n += m_p[n] == QLatin1Char('\\') ? 2 : 1;
        palabra.ePalabra = eTexto;
        palabra.nNombre = m_n + 1;
        palabra.bRota = n >= m_nLargo;
        m_bFaltaComilla |= palabra.bRota;
        palabra.nFin = qMin(n + 1, m_nLargo);
        break;
    }
    case '(':
        palabra.ePalabra = eAbre;
        palabra.nFin = m_n + 1;
        break;
    case '#':
        if (m_n + 1 < m_nLargo && m_p[m_n + 1] == QLatin1Char('#'))
            marca(eCampoExtension, 2, false);
        else
            marca(eCampo, 1, false);
        break;
    case '$': marca(eVariableGlobal, 1, false); break;
    case '~': marca(eConstante, 1, false); break;
    case '@': marca(eVariableLocal, 1, false); break;
    default:
        if (EsDelimitador(m_p[m_n])) {
            palabra.ePalabra = eDelimitador;
            palabra.cDelimitador = m_p[m_n].unicode();
            palabra.nFin = m_n + 1;
            break;
        }
        marca(eNombre, 0, true);
        if (palabra.nFin < m_nLargo && m_p[palabra.nFin] == QLatin1Char('(')) {
            palabra.ePalabra = eLlamada;
        } else if (palabra.nFin == m_n + 3 && palabra.nFin < m_nLargo && m_p[palabra.nFin] == QLatin1Char(':')) {
            const QStringRef szMarca = m_szTexto.midRef(m_n, 3);
            const EPalabra eMarca = szMarca == QLatin1String("fun") ? eFuncion
                : szMarca == QLatin1String("dll")                   ? eLibreria
                : szMarca == QLatin1String("rfc")                   ? eRemota
                                                                    : eNombre;
            if (eMarca != eNombre) {
                marca(eMarca, 4, true);
                palabra.bLlama = palabra.nFin < m_nLargo && m_p[palabra.nFin] == QLatin1Char('(');
            }
        }
        break;
    }
    m_n = palabra.nFin;
    return palabra;
}

QStringRef VCLexicoFormula::Recorta(int nInicio, int nFin) const
{
    while (nInicio < nFin && EsBlanco(m_p[nInicio]))
        nInicio++;
    while (nFin > nInicio && EsBlanco(m_p[nFin - 1]))
        nFin--;
    return QStringRef(&m_szTexto, nInicio, nFin - nInicio);
}

QString VCLexicoFormula::SimboloDesconocido(Palabra const &palabra) const
{
    int nFin = palabra.nFin;
    if (palabra.bRota || palabra.ePalabra == eAbre) {
        while (nFin < m_nLargo && !EsDelimitador(m_p[nFin]))
            nFin++;
    }
    return Recorta(palabra.nInicio, nFin).toString();
}

bool VCLexicoFormula::EsIdentificador(QStringRef const &sz)
{
    for (QChar c : sz) {
        const ushort n = c.unicode();
        if (!((n >= 'A' && n <= 'Z') || (n >= '0' && n <= '9') || n == '_' || n == 0xC7 || n == 0xD1))
            return false;
    }
    return !sz.isEmpty();
}

bool VCLexicoFormula::EsReferencia(QStringRef const &sz)
{
    const int nArroba = sz.indexOf(QLatin1Char('@'));
    for (int i = 0; i < nArroba; i++) {
        const QChar c = sz.at(i);
        if (!c.isLetterOrNumber() && c != QLatin1Char('.') && c != QLatin1Char('_'))
            return false;
    }
    return nArroba != 0 && EsIdentificador(sz.mid(nArroba + 1));
}

VCLexicoFormula::EClaseNombre VCLexicoFormula::ClaseNombre(QStringRef const &sz)
{
    if (sz.isEmpty())
        return eDesconocido;
    const auto digitos = [&sz](int n, int nBase) {
        for (; n < sz.size(); n++) {
            const ushort c = sz.at(n).unicode();
            const int nDigito = c >= '0' && c <= '9' ? c - '0' : c >= 'a' && c <= 'f' ? c - 'a' + 10 : c >= 'A' && c <= 'F' ? c - 'A' + 10 : 99;
            if (nDigito >= nBase)
                break;
        }
        return n;
    };
    if (sz.at(0) >= QLatin1Char('0') && sz.at(0) <= QLatin1Char('9')) {
        const int nEntero = digitos(0, 10);
        if (nEntero == sz.size())
            return eNumero;
        if (sz.at(nEntero) == QLatin1Char('.') && nEntero + 1 < sz.size() && digitos(nEntero + 1, 10) == sz.size())
            return eNumero;
        if (sz.size() > 2 && sz.startsWith(QLatin1String("0x")) && digitos(2, 16) == sz.size())
            return eHexadecimal;
        if (sz.size() > 2 && sz.startsWith(QLatin1String("0b")) && digitos(2, 2) == sz.size())
            return eBinario;
    }
    if (BuscaVariableSistema(sz) >= 0)
        return eSistema;
    return EsIdentificador(sz) ? eLocal : eDesconocido;
}
