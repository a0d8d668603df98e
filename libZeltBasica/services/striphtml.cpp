/*
 * Turns HTML into plain text in a single pass, without building a tree. StripHtml() goes from one
 * "<" to the next: the text before it goes through Decodifica(), which resolves references with
 * LeeEntidad() or LeeNumerica(), and the tag itself is dropped, replaced by a line feed, or starts
 * a stretch to skip. FinalDeTag() tells where the tag ends and so where the next text begins. For
 * example, a<p>b &amp; c</p> becomes a, line feed, b & c, line feed.
 */
#include "striphtml.h"
#include <QString>
#include <QStringView>
#include <algorithm>

// The contents of these elements aren't text.
static constexpr char const *g_aszTagsSinTexto[] = {"HEAD", "SCRIPT", "NOSCRIPT", "STYLE", "NOFRAMES"};

// Opening and closing tags of these elements become line feeds.
static constexpr char const *g_aszTagsBloque[] = {
    "ADDRESS", "BLOCKQUOTE", "DIV", "DL", "FIELDSET", "FORM", "H1", "H2", "H3", "H4", "H5", "H6", "HR", "NOSCRIPT",
    "OL", "P", "PRE", "TABLE", "UL", "DD", "DT", "LI", "TBODY", "TD", "TFOOT", "TH", "THEAD", "TR", "BUTTON", "DEL",
    "INS", "MAP", "OBJECT", "SCRIPT", "BR", "IMG"};

namespace {
// The name is without & and ;. The character is a single UTF-16 unit, so the table can't hold one
// above 0xFFFF.
struct VCEntidadHtml { char const *pszNombre; ushort nCaracter; };
}

// Sorted by the bytes of the names.
static constexpr VCEntidadHtml entities[] = {
    {"AElig", 0x00C6}, {"AMP", 0x0026}, {"Aacute", 0x00C1}, {"Acirc", 0x00C2}, {"Agrave", 0x00C0}, {"Alpha", 0x0391},
    {"Aring", 0x00C5}, {"Atilde", 0x00C3}, {"Auml", 0x00C4}, {"Beta", 0x0392}, {"Ccedil", 0x00C7}, {"Chi", 0x03A7},
    {"Dagger", 0x2021}, {"Delta", 0x0394}, {"ETH", 0x00D0}, {"Eacute", 0x00C9}, {"Ecirc", 0x00CA}, {"Egrave", 0x00C8},
    {"Epsilon", 0x0395}, {"Eta", 0x0397}, {"Euml", 0x00CB}, {"GT", 0x003E}, {"Gamma", 0x0393}, {"Iacute", 0x00CD},
    {"Icirc", 0x00CE}, {"Igrave", 0x00CC}, {"Iota", 0x0399}, {"Iuml", 0x00CF}, {"Kappa", 0x039A}, {"LT", 0x003C},
    {"Lambda", 0x039B}, {"Mu", 0x039C}, {"Ntilde", 0x00D1}, {"Nu", 0x039D}, {"OElig", 0x0152}, {"Oacute", 0x00D3},
    {"Ocirc", 0x00D4}, {"Ograve", 0x00D2}, {"Omega", 0x03A9}, {"Omicron", 0x039F}, {"Oslash", 0x00D8},
    {"Otilde", 0x00D5}, {"Ouml", 0x00D6}, {"Phi", 0x03A6}, {"Pi", 0x03A0}, {"Prime", 0x2033}, {"Psi", 0x03A8},
    {"QUOT", 0x0022}, {"Rho", 0x03A1}, {"Scaron", 0x0160}, {"Sigma", 0x03A3}, {"THORN", 0x00DE}, {"Tau", 0x03A4},
    {"Theta", 0x0398}, {"Uacute", 0x00DA}, {"Ucirc", 0x00DB}, {"Ugrave", 0x00D9}, {"Upsilon", 0x03A5},
    {"Uuml", 0x00DC}, {"Xi", 0x039E}, {"Yacute", 0x00DD}, {"Yuml", 0x0178}, {"Zeta", 0x0396}, {"aacute", 0x00E1},
    {"acirc", 0x00E2}, {"acute", 0x00B4}, {"aelig", 0x00E6}, {"agrave", 0x00E0}, {"alefsym", 0x2135},
    {"alpha", 0x03B1}, {"amp", 0x0026}, {"and", 0x22A5}, {"ang", 0x2220}, {"apos", 0x0027}, {"aring", 0x00E5},
    {"asymp", 0x2248}, {"atilde", 0x00E3}, {"auml", 0x00E4}, {"bdquo", 0x201E}, {"beta", 0x03B2}, {"brvbar", 0x00A6},
    {"bull", 0x2022}, {"cap", 0x2229}, {"ccedil", 0x00E7}, {"cedil", 0x00B8}, {"cent", 0x00A2}, {"chi", 0x03C7},
    {"circ", 0x02C6}, {"clubs", 0x2663}, {"cong", 0x2245}, {"copy", 0x00A9}, {"crarr", 0x21B5}, {"cup", 0x222A},
    {"curren", 0x00A4}, {"dArr", 0x21D3}, {"dagger", 0x2020}, {"darr", 0x2193}, {"deg", 0x00B0}, {"delta", 0x03B4},
    {"diams", 0x2666}, {"divide", 0x00F7}, {"eacute", 0x00E9}, {"ecirc", 0x00EA}, {"egrave", 0x00E8},
    {"empty", 0x2205}, {"emsp", 0x2003}, {"ensp", 0x2002}, {"epsilon", 0x03B5}, {"equiv", 0x2261}, {"eta", 0x03B7},
    {"eth", 0x00F0}, {"euml", 0x00EB}, {"euro", 0x20AC}, {"exist", 0x2203}, {"fnof", 0x0192}, {"forall", 0x2200},
    {"frac12", 0x00BD}, {"frac14", 0x00BC}, {"frac34", 0x00BE}, {"frasl", 0x2044}, {"gamma", 0x03B3}, {"ge", 0x2265},
    {"gt", 0x003E}, {"hArr", 0x21D4}, {"harr", 0x2194}, {"hearts", 0x2665}, {"hellip", 0x2026}, {"iacute", 0x00ED},
    {"icirc", 0x00EE}, {"iexcl", 0x00A1}, {"igrave", 0x00EC}, {"image", 0x2111}, {"infin", 0x221E}, {"int", 0x222B},
    {"iota", 0x03B9}, {"iquest", 0x00BF}, {"isin", 0x2208}, {"iuml", 0x00EF}, {"kappa", 0x03BA}, {"lArr", 0x21D0},
    {"lambda", 0x03BB}, {"lang", 0x2329}, {"laquo", 0x00AB}, {"larr", 0x2190}, {"lceil", 0x2308}, {"ldquo", 0x201C},
    {"le", 0x2264}, {"lfloor", 0x230A}, {"lowast", 0x2217}, {"loz", 0x25CA}, {"lrm", 0x200E}, {"lsaquo", 0x2039},
    {"lsquo", 0x2018}, {"lt", 0x003C}, {"macr", 0x00AF}, {"mdash", 0x2014}, {"micro", 0x00B5}, {"middot", 0x00B7},
    {"minus", 0x2212}, {"mu", 0x03BC}, {"nabla", 0x2207}, {"nbsp", 0x00A0}, {"ndash", 0x2013}, {"ne", 0x2260},
    {"ni", 0x220B}, {"not", 0x00AC}, {"notin", 0x2209}, {"nsub", 0x2284}, {"ntilde", 0x00F1}, {"nu", 0x03BD},
    {"oacute", 0x00F3}, {"ocirc", 0x00F4}, {"oelig", 0x0153}, {"ograve", 0x00F2}, {"oline", 0x203E},
    {"omega", 0x03C9}, {"omicron", 0x03BF}, {"oplus", 0x2295}, {"or", 0x22A6}, {"ordf", 0x00AA}, {"ordm", 0x00BA},
    {"oslash", 0x00F8}, {"otilde", 0x00F5}, {"otimes", 0x2297}, {"ouml", 0x00F6}, {"para", 0x00B6}, {"part", 0x2202},
    {"percnt", 0x0025}, {"permil", 0x2030}, {"perp", 0x22A5}, {"phi", 0x03C6}, {"pi", 0x03C0}, {"piv", 0x03D6},
    {"plusmn", 0x00B1}, {"pound", 0x00A3}, {"prime", 0x2032}, {"prod", 0x220F}, {"prop", 0x221D}, {"psi", 0x03C8},
    {"quot", 0x0022}, {"rArr", 0x21D2}, {"radic", 0x221A}, {"rang", 0x232A}, {"raquo", 0x00BB}, {"rarr", 0x2192},
    {"rceil", 0x2309}, {"rdquo", 0x201D}, {"real", 0x211C}, {"reg", 0x00AE}, {"rfloor", 0x230B}, {"rho", 0x03C1},
    {"rlm", 0x200F}, {"rsaquo", 0x203A}, {"rsquo", 0x2019}, {"sbquo", 0x201A}, {"scaron", 0x0161}, {"sdot", 0x22C5},
    {"sect", 0x00A7}, {"shy", 0x00AD}, {"sigma", 0x03C3}, {"sigmaf", 0x03C2}, {"sim", 0x223C}, {"spades", 0x2660},
    {"sub", 0x2282}, {"sube", 0x2286}, {"sum", 0x2211}, {"sup", 0x2283}, {"sup1", 0x00B9}, {"sup2", 0x00B2},
    {"sup3", 0x00B3}, {"supe", 0x2287}, {"szlig", 0x00DF}, {"tau", 0x03C4}, {"there4", 0x2234}, {"theta", 0x03B8},
    {"thetasym", 0x03D1}, {"thinsp", 0x2009}, {"thorn", 0x00FE}, {"tilde", 0x02DC}, {"times", 0x00D7},
    {"trade", 0x2122}, {"uArr", 0x21D1}, {"uacute", 0x00FA}, {"uarr", 0x2191}, {"ucirc", 0x00FB}, {"ugrave", 0x00F9},
    {"uml", 0x00A8}, {"upsih", 0x03D2}, {"upsilon", 0x03C5}, {"uuml", 0x00FC}, {"weierp", 0x2118}, {"xi", 0x03BE},
    {"yacute", 0x00FD}, {"yen", 0x00A5}, {"yuml", 0x00FF}, {"zeta", 0x03B6}, {"zwj", 0x200D}, {"zwnj", 0x200C},
};

// Numeric references from 0x80 to 0x9F mean characters of the Windows code page for Latin letters.
static constexpr ushort windowsLatin1ExtendedCharacters[32] = {
    0x20AC, 0x0081, 0x201A, 0x0192, 0x201E, 0x2026, 0x2020, 0x2021, 0x02C6, 0x2030, 0x0160, 0x2039, 0x0152, 0x008D,
    0x017D, 0x008F, 0x0090, 0x2018, 0x2019, 0x201C, 0x201D, 0x2022, 0x2013, 0x2014, 0x02DC, 0x2122, 0x0161, 0x203A,
    0x0153, 0x009D, 0x017E, 0x0178};

// The comparison is exact and the lists are in capitals, so the tag name must already be in upper
// case.
template <typename Lista>
static bool Esta(Lista const &lista, QString const &szTag)
{
    return std::any_of(std::begin(lista), std::end(lista), [&](char const *psz) { return szTag == QLatin1String(psz); });
}

// Finds a named reference by binary search and appends its character; if the name is unknown,
// szTexto stays unchanged, so the caller can try another reading. Case matters: Dagger and dagger
// are different characters.
static bool LeeEntidad(QStringView nombre, QString &szTexto)
{
    // The search needs the table in byte order, where capitals come before small letters: AMP
    // stands before Aacute because M is less than a. An entry added out of order may not be found,
    // and may hide others.
    const auto it = std::lower_bound(std::begin(entities), std::end(entities), nombre,
                                     [](VCEntidadHtml const &e, QStringView v) { return QLatin1String(e.pszNombre) < v; });
    if (it == std::end(entities) || QLatin1String(it->pszNombre) != nombre)
        return false;
    szTexto += QChar(it->nCaracter);
    return true;
}

// Reads a decimal or hexadecimal reference without its & and ;. Both #65 and #x41 append A.
// Nothing is appended unless the whole name is valid.
static bool LeeNumerica(QStringView nombre, QString &szTexto)
{
    if (nombre.size() < 2 || nombre[0] != QLatin1Char('#'))
        return false;
    const bool bHexa = nombre[1] == QLatin1Char('x') || nombre[1] == QLatin1Char('X');
    const QStringView cifras = nombre.mid(bHexa ? 2 : 1);
    quint64 nValor = 0;
    for (const QChar c : cifras) {
        const ushort n = c.unicode();
        const int nCifra = n >= '0' && n <= '9' ? n - '0' : bHexa && n >= 'a' && n <= 'f' ? n - 'a' + 10
                         : bHexa && n >= 'A' && n <= 'F' ? n - 'A' + 10 : -1;
        // The value was at most 0xFFFFFFFF before this step, so 16 times it plus a digit fits in
        // 64 bits. A digit of -1 spoils the value, but the test that follows then returns before
        // it is used.
        nValor = nValor * (bHexa ? 16 : 10) + quint64(nCifra);
        if (nCifra < 0 || nValor > 0xFFFFFFFF)
            return false;
    }
    // Reached with #x alone, which passes the length test above but has no digits.
    if (cifras.isEmpty())
        return false;
    // The order of the cases matters: the Windows range is taken out first. #147 is 0x93, so index
    // 19 gives 0x201C, a left quotation mark. Values beyond the end of Unicode become the
    // replacement character. Those from 0x10000 need two units: 0x1F600 becomes 0xD83D and 0xDE00.
    if (nValor >= 0x80 && nValor <= 0x9F)
        szTexto += QChar(windowsLatin1ExtendedCharacters[nValor - 0x80]);
    else if (nValor > 0x10FFFF)
        szTexto += QChar(QChar::ReplacementCharacter);
    else if (nValor >= 0x10000)
        szTexto.append(QChar(QChar::highSurrogate(uint(nValor)))).append(QChar(QChar::lowSurrogate(uint(nValor))));
    else
        szTexto += QChar(ushort(nValor));
    return true;
}

// Appends a text and decodes its character references.
static void Decodifica(QStringView texto, QString &szTexto)
{
    constexpr int nMaximo = 10;                                      // characters from & to ;
    // nDesde is the start of the text not appended yet. nPuntoComa remembers the last semicolon
    // found, and -1 forces the first search.
    qsizetype nDesde = 0, nPuntoComa = -1;
    for (;;) {
        const qsizetype nAmp = texto.indexOf(QLatin1Char('&'), nDesde);
        if (nAmp < 0)
            break;
        szTexto.append(texto.data() + nDesde, int(nAmp - nDesde));
        nDesde = nAmp + 1;
        // A semicolon that lies after this & is still the nearest one, so it isn't searched again.
        // This keeps the work linear for a text with many & and a distant semicolon, or none.
        if (nPuntoComa < nAmp) {
            nPuntoComa = texto.indexOf(QLatin1Char(';'), nAmp);
            if (nPuntoComa < 0)
                nPuntoComa = texto.size();                           // the name is the rest of the text
        }
        // With no semicolon left, the rest is tried as a name whatever its length: a final &lt
        // still gives <, while in AT&T the name T is unknown and the & stays.
        const bool bSinFinal = nPuntoComa == texto.size();
        const QStringView nombre = texto.mid(nDesde, nPuntoComa - nDesde);
        // In a&lt;b the & is at 1 and the semicolon at 4, so the name is lt and the text goes on
        // at 5. On failure only the & is appended and nDesde stays just after it; the supposed
        // name is then treated as text, in which another & can start a reference. So &x&lt; gives
        // &x<.
        if ((bSinFinal || nPuntoComa - nAmp <= nMaximo) && (LeeEntidad(nombre, szTexto) || LeeNumerica(nombre, szTexto)))
            nDesde = qMin(nPuntoComa + 1, texto.size());
        else
            szTexto += QLatin1Char('&');
    }
    // Also does the whole job for a text without any &.
    szTexto.append(texto.data() + nDesde, int(texto.size() - nDesde));
}

// Returns the place of the ">" that ends the tag at nMenor; -1 if there is none. Skips a ">" in a
// quoted value if there was a "<" before it.
static int FinalDeTag(QString const &szHtml, int nMenor)
{
    // The state only moves forward: the first value after an equals sign decides between the last
    // two, and later attributes don't change it.
    enum { SinIgual, TrasIgual, Entrecomillado, SinComillas } eValor = SinIgual;
    bool bMenor = false;
    int nComillas = 0;
    for (int i = nMenor + 1; i < szHtml.length(); i++) {
        const QChar c = szHtml.at(i);
        // In <a title="<b>"> the first > comes after a < and one quote, an odd number, so it is
        // passed over; the last one comes after two quotes and ends the tag. Single and double
        // quotes are counted together.
        if (c == QLatin1Char('>') && !(bMenor && eValor == Entrecomillado && nComillas % 2))
            return i;
        // Blanks between the equals sign and the value must not count as the start of an unquoted
        // value.
        if (c.isSpace())
            continue;
        const bool bComilla = c == QLatin1Char('"') || c == QLatin1Char('\'');
        if (eValor == TrasIgual)
            eValor = bComilla ? Entrecomillado : SinComillas;
        else if (eValor == SinIgual && c == QLatin1Char('='))
            eValor = TrasIgual;
        nComillas += bComilla;
        bMenor = bMenor || c == QLatin1Char('<');
    }
    return -1;
}

void StripHtml(QString const &szHtml, QString &szTexto)
{
    const QString szEntrada = szHtml;                                // a copy: szTexto can be the same object
    szTexto.clear();
    QString szSaltando;                                              // element whose contents are being skipped
    int nBusca = 0, nPendiente = 0;                                  // nPendiente: start of the text not appended yet
    for (;;) {
        // nBusca can run ahead of nPendiente only while contents are being skipped.
        const int nMenor = szEntrada.indexOf(QLatin1Char('<'), nBusca);
        if (nMenor < 0) {
            // If the skipped element was never closed, everything after its opening tag is left
            // out.
            if (szSaltando.isEmpty())
                Decodifica(QStringView(szEntrada).mid(nPendiente), szTexto);
            return;
        }
        // Gets the name from the first 10 characters after the <. From "br>Hello w" come "BR HELLO
        // W" and then BR. Turning > into a blank separates the name from the text that follows the
        // tag.
        QString szTag = szEntrada.mid(nMenor + 1, 10).simplified().toUpper().replace(QLatin1Char('>'), QLatin1Char(' '));
        szTag = szTag.section(QLatin1Char(' '), 0, 0);
        // The slash can be on either side of the name, so <br/> counts as closing too; for a block
        // element this makes no difference.
        const bool bCierra = szTag.contains(QLatin1Char('/'));
        szTag.remove(QLatin1Char('/'));
        const bool bFinSalto = !szSaltando.isEmpty() && bCierra && szTag == szSaltando;
        if (!szSaltando.isEmpty() && !bFinSalto) {
            // Inside a skipped element, a < that doesn't begin its closing tag is passed by one
            // character only. So a comparison or a comment mark in a script can't swallow the
            // closing tag.
            nBusca = nMenor + 1;
            continue;
        }
        if (szSaltando.isEmpty())
            Decodifica(QStringView(szEntrada).mid(nPendiente, nMenor - nPendiente), szTexto);

        // A comment may contain >, so it ends at --> and not at the first >.
        const bool bComentario = szEntrada.midRef(nMenor, 4) == QLatin1String("<!--");
        int nFinal = bComentario ? szEntrada.indexOf(QLatin1String("-->"), nMenor) : FinalDeTag(szEntrada, nMenor);
        // An unfinished tag or comment drops the rest of the input; the text before it has already
        // been appended.
        if (nFinal < 0)
            return;
        // Moves from the first hyphen to the >, so that both kinds of end can be followed by the
        // same step below.
        if (bComentario)
            nFinal += 2;
        // The end of a skip is tested first, so it adds no line feed. SCRIPT and NOSCRIPT are in
        // both lists: their opening tags start a skip, and the block list counts only for one with
        // a slash that ends no skip.
        if (bFinSalto)
            szSaltando.clear();
        else if (!bCierra && Esta(g_aszTagsSinTexto, szTag))
            szSaltando = szTag;
        else if (Esta(g_aszTagsBloque, szTag))
            szTexto += QLatin1Char('\n');
        nBusca = nPendiente = nFinal + 1;
    }
}
