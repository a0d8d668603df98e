/*
 * Looks up the names, descriptions and syntax of what a formula can contain, and offers small text
 * routines for reading formulas. System variables, functions, field functions and operators are
 * each known by a number, which is the position in a table, so reordering a table changes what the
 * numbers mean. A number out of range gives an empty text or a null character instead of an error.
 * Descriptions are stored in their source language and translated on each request. The text
 * routines don't evaluate anything: they recognise a function before its "(", resolve escapes and
 * split parameter lists.
 */
#include "vccalculador.h"
#include "funcionesformula.h"
#include "vcformula.h"
#include "vclexicoformula.h"
#include "idiomaformula.h"
#include <QCoreApplication>
#include <QRegularExpression>

namespace {

// The array's size is deduced from its type, so the range check follows the table when rows are
// added. A negative or too large n gives nullptr.
template <typename T, std::size_t N>
T const *En(T const (&a)[N], int n)
{
    return n >= 0 && n < int(N) ? &a[n] : nullptr;
}

// QT_TRANSLATE_NOOP only marks the description for translation; the row keeps the source text, and
// Traduce must be called when it is used.
struct VariableDeSistema
{
    char const *szDescripcion;
    char const *szJavaScript;
};
// The order must match _aszIDVariablesSistema, because GetIDVariableSistema checks n against this
// table but reads the name from the other one.
const VariableDeSistema aVariables[] = {
    {QT_TRANSLATE_NOOP("VCCalculador", "Tamaño de la lista"), "listSize"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Posición en la lista"), "listPos"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Página actual"), "currentPage"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Nº total de páginas"), "lastPage"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Nombre del usuario"), "userName"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Directorio caché cliente"), "clientCachePath"},
    {QT_TRANSLATE_NOOP("VCCalculador", "El usuario es supervisor?"), "isAdministrator"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Dato de traspaso"), "interchangeDat"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Valor elemento de la serie"), "serieValue"},
    {QT_TRANSLATE_NOOP("VCCalculador", "Valor total de la serie"), "serieTotal"},
};

// The position is the function number that EvaluaFuncionCampo receives. The text up to "(" is
// compared with formulas and is never translated; the words behind it are parameter names, which
// TraduceSintaxis translates.
const char *const aFuncionesCampo[] = {"formatValue(formato)", "isEmpty()", "isModified()", "getID()", "getDiskLen()",
    "getMemLen()", "isAlpha()", "isNumber()", "isFormula()", "isObject()", "isImage()", "isRichText()", "isSigned()",
    "decimales()", "minValue()", "maxValue()", "calcDynamicFormula()", "getName([idioma], [país])"};
// This catches a missing or surplus row, but not two rows in the wrong order.
static_assert(std::size(aFuncionesCampo) == VCCalculador::eGetName + 1, "field functions 0 to 17");

struct FilaOperador
{
    char c;
    char const *szDescripcion;
};
const FilaOperador aFilasOperador[] = {
    {'+', QT_TRANSLATE_NOOP("VCCalculador", "Suma")},
    {'-', QT_TRANSLATE_NOOP("VCCalculador", "Resta")},
    {'*', QT_TRANSLATE_NOOP("VCCalculador", "Multiplicación")},
    {'/', QT_TRANSLATE_NOOP("VCCalculador", "División")},
    {'%', QT_TRANSLATE_NOOP("VCCalculador", "Resto o módulo")},
    {'=', QT_TRANSLATE_NOOP("VCCalculador", "Igual que")},
    {'!', QT_TRANSLATE_NOOP("VCCalculador", "Distinto de")},
    {'>', QT_TRANSLATE_NOOP("VCCalculador", "Mayor que")},
    {'<', QT_TRANSLATE_NOOP("VCCalculador", "Menor que")},
    {'&', QT_TRANSLATE_NOOP("VCCalculador", "Operador Y")},
    {'|', QT_TRANSLATE_NOOP("VCCalculador", "Operador O")},
};

// Returns the name from p up to "(", without blanks before the "(". Empty: no "(" follows the name.
QString NombreAntesDeAbre(QChar const *p)
{
    QChar const *pFin = p;
    // The text must end in a null character, which stops the search. A delimiter before the "("
    // means that no function name starts at p.
    while (!pFin->isNull() && *pFin != QLatin1Char('(') && !VCLexicoFormula::EsDelimitador(*pFin))
        pFin++;
    if (*pFin != QLatin1Char('('))
        return QString();
    while (pFin > p && VCLexicoFormula::EsBlanco(pFin[-1]))
        pFin--;
    return QString(p, int(pFin - p));
}

// Reads a character code of nMinimo to nMaximo hexadecimal digits at n, and moves n behind them. False:
// there are fewer digits; n and c stay unchanged.
bool LeeHexadecimal(QString const &sz, int &n, int nMinimo, int nMaximo, QChar &c)
{
    int nDigitos = 0;
    ushort nCodigo = 0;
    for (; nDigitos < nMaximo && n + nDigitos < sz.size(); nDigitos++) {
        const ushort u = sz[n + nDigitos].unicode();
        // Setting bit 32 turns "A" to "F" into lower case, so both spellings share one test.
        const int nValor = u >= '0' && u <= '9' ? u - '0' : (u | 32) >= 'a' && (u | 32) <= 'f' ? (u | 32) - 'a' + 10 : -1;
        if (nValor < 0 || u > 'f')
            break;
        // Example: for "41" the code goes from 4 to 4 * 16 + 1 = 65, the letter "A". Four digits
        // just fill a ushort, so nMaximo must not be larger.
        nCodigo = ushort(nCodigo * 16 + nValor);
    }
    if (nDigitos < nMinimo)
        return false;
    n += nDigitos;
    c = QChar(nCodigo);
    return true;
}

}

// Translates the parameter names and copies all the rest. In "formatValue(formato)" the search
// starts at 12, behind the "(", so only "formato" is replaced; the final ")" is added by the last
// line. Without a "(" the search starts at 0. The keys are looked up in UTF-8, which matters for
// names such as "país".
QString TraduceSintaxis(char const *szSintaxis)
{
    static const QRegularExpression parametro(QStringLiteral("\\p{L}+"));
    const QString szOriginal = QString::fromUtf8(szSintaxis);
    QString szTraducida;
    int nCopiado = 0;
    for (auto it = parametro.globalMatch(szOriginal, szOriginal.indexOf(QLatin1Char('(')) + 1); it.hasNext();) {
        const QRegularExpressionMatch nombre = it.next();
        szTraducida += szOriginal.midRef(nCopiado, nombre.capturedStart() - nCopiado);
        szTraducida += QCoreApplication::translate("ParametrosFormula", nombre.captured().toUtf8());
        nCopiado = nombre.capturedEnd();
    }
    return szTraducida + szOriginal.mid(nCopiado);
}

QString VCCalculador::GetIDVariableSistema(int n)
{
    return En(aVariables, n) ? QString::fromLatin1(_aszIDVariablesSistema[n]) : QString();
}

QString VCCalculador::GetDescripcionVariableSistema(int n)
{
    VariableDeSistema const *p = En(aVariables, n);
    return p ? Traduce(p->szDescripcion) : QString();
}

QString VCCalculador::GetNombreFuncionJavaScriptVariableSistema(int n)
{
    VariableDeSistema const *p = En(aVariables, n);
    return p ? QString::fromLatin1(p->szJavaScript) : QString();
}

QString VCCalculador::GetNameFunc(int n)
{
    return n >= 0 && n < GetNumeroFunciones() ? FuncionFormula(n).szNombre : QString();
}

QString VCCalculador::GetDescripcionFunc(int n)
{
    return n >= 0 && n < GetNumeroFunciones() ? Traduce(FuncionFormula(n).pFila->szDescripcion) : QString();
}

QString VCCalculador::GetSintaxFunc(int n)
{
    return n >= 0 && n < GetNumeroFunciones() ? TraduceSintaxis(FuncionFormula(n).pFila->szSintaxis) : QString();
}

QString VCCalculador::GetNameCarpeta(int n)
{
    return n >= 0 && n < NumeroCarpetasFunciones ? Traduce(apCarpetasFunciones[n]->szNombre) : QString();
}

// Functions are numbered through all folders in sequence, so a folder starts at the sum of the
// rows before it. With folders of 5 and 3 rows, folder 1 goes from 5 to 7.
int VCCalculador::GetFirstFuncionCarpeta(int n)
{
    int nPrimera = 0;
    for (int i = 0; i < n && i < NumeroCarpetasFunciones; i++)
        nPrimera += apCarpetasFunciones[i]->nFilas;
    return nPrimera;
}

int VCCalculador::GetLastFuncionCarpeta(int n)
{
    // For a folder without rows this is one less than its first function, so a loop from first to
    // last does nothing.
    return GetFirstFuncionCarpeta(n + 1) - 1;
}

QString VCCalculador::GetSintaxFuncCampo(int n)
{
    char const *const *p = En(aFuncionesCampo, n);
    return p ? TraduceSintaxis(*p) : QString();
}

QChar VCCalculador::GetUnicodeOperador(int n)
{
    FilaOperador const *p = En(aFilasOperador, n);
    return p ? QLatin1Char(p->c) : QChar();
}

QString VCCalculador::GetDescripcionOperador(int n)
{
    FilaOperador const *p = En(aFilasOperador, n);
    return p ? Traduce(p->szDescripcion) : QString();
}

bool VCCalculador::EsDelimitador(QChar c)
{
    return VCLexicoFormula::EsDelimitador(c);
}

QString VCCalculador::ConvierteSecuenciasDeEscape(QString const &sz)
{
    // Most texts without a backslash are returned as they are, without building a new one.
    int n = sz.indexOf(QLatin1Char('\\'));
    if (n < 0)
        return sz;
    QString szTexto = sz.left(n);
    szTexto.reserve(sz.size());
    while (n < sz.size()) {
        const QChar c = sz[n++];
        // A single backslash at the very end has nothing to escape and is kept.
        if (c != QLatin1Char('\\') || n == sz.size()) {
            szTexto += c;
            continue;
        }
        QChar cEscape = sz[n++];
        switch (cEscape.unicode()) {
        case 'n': cEscape = QLatin1Char('\n'); break;
        case 'r': cEscape = QLatin1Char('\r'); break;
        case 't': cEscape = QLatin1Char('\t'); break;
        case '0': cEscape = QChar(0); break;
        // If there are too few digits, n doesn't move and cEscape keeps its letter: "\xZZ" gives
        // "xZZ". At most two digits are taken, so "\x414" gives "A4". Other unknown escapes also
        // stand for the character itself, which covers the quote and the backslash.
        case 'x': LeeHexadecimal(sz, n, 1, 2, cEscape); break;
        case 'u': LeeHexadecimal(sz, n, 4, 4, cEscape); break;
        default: break;
        }
        szTexto += cEscape;
    }
    return szTexto;
}

int VCCalculador::AveriguaFuncion(QChar const *p)
{
    const QString szNombre = NombreAntesDeAbre(p);
    return szNombre.isEmpty() ? -1 : BuscaFuncionFormula(szNombre);
}

int VCCalculador::AveriguaFuncionCampo(QChar const *p)
{
    const QByteArray nombre = NombreAntesDeAbre(p).toUtf8();
    for (int i = 0; i < int(std::size(aFuncionesCampo)) && !nombre.isEmpty(); i++) {
        // The "(" right behind the compared part rules out mere beginnings: "is" fits the start of
        // "isEmpty()", but "E" follows. Equal characters also guarantee that this position lies
        // inside the row's text.
        if (qstrncmp(aFuncionesCampo[i], nombre.constData(), uint(nombre.size())) == 0 && aFuncionesCampo[i][nombre.size()] == '(')
            return i;
    }
    return -1;
}

// Splits at the commas that are outside quotes and brackets: f(1,2),"a,b",3 gives three formulas.
// The kinds of bracket share one counter and aren't matched with each other.
void VCCalculador::SplitParametrosFormula(QString const &sz, QList<VCFormula> &formulas)
{
    formulas.clear();
    int nInicio = 0, nAbiertos = 0;
    bool bComillas = false;
    for (int i = 0; i < sz.size(); i++) {
        const ushort c = sz[i].unicode();
        if (bComillas) {
            // The character behind a backslash is skipped, so that an escaped quote doesn't end
            // the text.
            if (c == '\\')
                i++;
            else if (c == '"')
                bComillas = false;
        } else if (c == '"') {
            bComillas = true;
        } else if (c == '(' || c == '[' || c == '{') {
            nAbiertos++;
        } else if (c == ')' || c == ']' || c == '}') {
            nAbiertos--;
        } else if (c == ',' && nAbiertos <= 0) {
            formulas.append(VCFormula(sz.mid(nInicio, i - nInicio)));
            nInicio = i + 1;
        }
    }
    // An empty text gives no formula, and a comma at the end adds none, whereas "a,,b" gives an
    // empty one in the middle.
    if (nInicio < sz.size())
        formulas.append(VCFormula(sz.mid(nInicio)));
}
