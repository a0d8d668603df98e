/*
 * Checks the formula calculator itself: values, functions, errors, variables and limits, without
 * any record. The tests driven by data pass a formula to Calcula(), which uses a new calculator
 * each time, and compare the text of the result. Tests that depend on what a calculator keeps,
 * such as the values of variables or the last error, hold one of their own. Some tests derive a
 * class from the calculator and override GetCampo(), to make a formula call itself or throw an
 * exception in the middle of a calculation.
 */
#include "catalogue/data/variable.h"
#include "formula/funcionesformula.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "model/values/vcstringsmapidiomas.h"
#include "processes/vcrunvariables.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QtTest>

class tst_VCCalculador : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void valores_data();
    void valores();
    void funciones_data();
    void funciones();
    void errores_data();
    void errores();
    void tablaDeFunciones();
    void variables();
    void textosLargos();
    void hondura();
    void recursion();
    void avisaUnaVez();
    void excepcionesDeFunciones();
    void escapes();
    void parametros();
};

// Calculates a formula that needs neither a table nor a record.
static VCDato Calcula(QString const &szFormula, QString *pError = nullptr)
{
    // A new calculator for each formula means that neither errors nor variables carry over to the
    // next one.
    VCCalculador calculador(nullptr, nullptr);
    const VCDato dato = calculador.Calcular(VCFormula(szFormula));
    // A caller that passes pError gets the error apart from the result. For the others the error
    // text replaces the result, so a failed comparison shows what went wrong.
    if (pError)
        *pError = calculador.m_szUltimoError;
    else if (!calculador.m_szUltimoError.isEmpty())
        return VCDato(calculador.m_szUltimoError);
    return dato;
}

// Expected texts such as "lunes", "1.234.567,89" and the country code ES depend on the locale, so
// both Qt's default and the calculator's current locale are fixed, whatever the machine uses.
void tst_VCCalculador::init()
{
    QLocale::setDefault(QLocale("es_ES"));
    VCStringsMapIdiomas::m_localeCurrent = QLocale("es_ES");
    QLocale::setDefault(QLocale("es_ES"));
}

// cTipo: N number, T text, F date, H time, M date and time.
static void Fila(char const *szFormula, char cTipo, char const *szTexto)
{
    // The position of the letter in "NTFHM" must equal the value of the type in VCDato, so N is 0
    // and H is 3. The empty formula gets a row name of its own, because its text can't serve as
    // one.
    QTest::newRow(*szFormula ? szFormula : "empty") << QString::fromUtf8(szFormula) << int(QByteArray("NTFHM").indexOf(cTipo)) << QString::fromUtf8(szTexto);
}

void tst_VCCalculador::valores_data()
{
    QTest::addColumn<QString>("formula");
    QTest::addColumn<int>("tipo");
    QTest::addColumn<QString>("texto");
    // An empty formula is no error; it gives the number 0.
    Fila("", 'N', "0");
    Fila("1 + 2 * 3", 'N', "7");
    Fila("(1 + 2) * 3", 'N', "9");
    // Equal operators work from left to right: (10 - 4) - 3 is 3, whereas 10 - (4 - 3) would be 9.
    Fila("10 - 4 - 3", 'N', "3");
    // * and % have the same rank: 6 % 4 is 2.
    Fila("2 * 3 % 4", 'N', "2");
    // Arithmetic comes before comparison, and comparison before &.
    Fila("1 + 1 = 2 & 3 > 2", 'N', "1");
    Fila("0 & 1 | 1", 'N', "1");
    // & binds more tightly than |. Working strictly from left to right would give 0.
    Fila("1 | 0 & 0", 'N', "1");
    Fila("--5 - -3", 'N', "8");
    Fila("-2 * -3", 'N', "6");
    // The minus sign turns a text into a number, taking the digits at its start.
    Fila("-\"4x\"", 'N', "-4");
    Fila("1.50", 'N', "1.50");
    // Decimals written in an operand are kept, even when they are zeros.
    Fila("1.50 * 2", 'N', "3.00");
    Fila("0xFF + 0b101", 'N', "260");
    // The largest unsigned number of 64 bits, which a signed one can't hold.
    Fila("0xFFFFFFFFFFFFFFFF", 'N', "18446744073709551615");
    // Division by zero is not an error. 0 / 0 in the next row is not zero either, so | takes it as
    // true.
    Fila("1 / 0", 'N', "Infinity");
    Fila("0 / 0 | 0", 'N', "1");
    Fila("\"Total: \" + 100 / 0.5", 'T', "Total: 200");
    // The result must not appear as "-0".
    Fila("0 * -5", 'N', "0");
    // the type of the left operand decides
    Fila("\"\" + 5", 'T', "5");
    Fila("5 + \"x\"", 'N', "5");
    // A text on the left knows only + among the arithmetic operators; with the others it stays as
    // it is.
    Fila("\"3\" * 2", 'T', "3");
    Fila("2 * \"3\"", 'N', "6");
    // A comma ends the number when a text is converted here: "1,5" counts as 1. parseNumber() is
    // the function that understands the comma.
    Fila("1 + \"1,5\"", 'N', "2");
    Fila("0 + \"12abc\"", 'N', "12");
    // These four rows show the same rule in comparisons. As numbers 10 is greater than 9, but as
    // texts "10" comes before "9"; likewise 1.50 equals 1.5 only as a number.
    Fila("10 > \"9\"", 'N', "1");
    Fila("\"10\" > 9", 'N', "0");
    Fila("\"1.5\" = 1.50", 'N', "0");
    Fila("1.50 = \"1.5\"", 'N', "1");
    Fila("\"abc\" - 1", 'T', "abc");
    Fila("\"a\" + 1 + 2", 'T', "a12");
    Fila("\"a\" % 2", 'T', "a");
    Fila("date(2024, 1, 31) + 5 = date(2024, 2, 5)", 'N', "1");
    // Adding to a date with time counts seconds: 60 of them lead from 23:59 to midnight.
    // Subtracting counts days, as the next row shows with 1 March back to 29 February in a leap
    // year.
    Fila("formatDateTime(dateTime(date(2024, 1, 31), time(23, 59)) + 60, \"yyyy-MM-dd hh:mm\")", 'T', "2024-02-01 00:00");
    Fila("formatDateTime(dateTime(date(2024, 3, 1), time(8, 0)) - 1, \"yyyy-MM-dd hh:mm\")", 'T', "2024-02-29 08:00");
    // The difference of two dates is an empty date, not a number of days. daysBetween() gives the
    // number.
    Fila("date(2024, 1, 2) - date(2024, 1, 1)", 'F', "");
    Fila("time(9, 30) > \"3:00 PM\"", 'N', "0");
    // Compared as texts, "15:30" would come before "3:00 PM". The result 1 proves that the right
    // side was converted to a time.
    Fila("time(15, 30) > \"3:00 PM\"", 'N', "1");
    // blanks and literals
    Fila(" left ( \"a b\\\"c\" , 5 ) ", 'T', "a b\"c");
    Fila("\"\\x41\\u00e9\\n\" = \"A\xc3\xa9\" + char(10)", 'N', "1");
    // Without a list, sysListSize is 0.
    Fila("sysListSize + 1", 'N', "1");
    // empty arguments
    Fila("mid(\"abcd\", 2, )", 'T', "cd");
    Fila("left(, 3)", 'T', "");
    Fila("concat(\"a\", \"b\", )", 'T', "ab");
    // only the needed arguments are evaluated: the unknown variable TOTAL gives no error
    Fila("if(1, \"si\", TOTAL)", 'T', "si");
    Fila("if(0, TOTAL, 2) + 1", 'N', "3");
    Fila("1 | TOTAL", 'N', "1");
    Fila("0 & TOTAL", 'N', "0");
    Fila("and(1, 0, TOTAL)", 'N', "0");
    Fila("or(0, 7, TOTAL)", 'N', "1");
    // choose() counts its options from 1.
    Fila("choose(2, \"a\", \"b\", TOTAL) + \"!\"", 'T', "b!");
    // Out of range, above or below, the result is empty and has the type of the first option: text
    // here, a date in the next row.
    Fila("choose(9, \"a\", TOTAL)", 'T', "");
    Fila("choose(0, date(2024, 1, 1), 5)", 'F', "");
    // After the first argument come pairs of value and result. A single argument left at the end
    // is the result for no match; without it, the result is an empty text.
    Fila("case(2, 1, \"uno\", 2, \"dos\", TOTAL)", 'T', "dos");
    Fila("case(7, 1, \"uno\", 2, TOTAL, \"otro\")", 'T', "otro");
    Fila("case(7, 1, \"uno\", 2, \"dos\")", 'T', "");
    // The empty argument at the end is dropped first, so "otro" is again the one without a
    // partner.
    Fila("case(7, 1, \"uno\", \"otro\", )", 'T', "otro");
    // The number 0 counts as empty, like the empty text.
    Fila("firstNotEmpty(0, \"\", \"x\", TOTAL)", 'T', "x");
    Fila("firstNotEmpty(0, \"\")", 'T', "");
    // Functions that skip arguments are nested here, and the calculation has to go on correctly
    // after them: 1 + 5 * 2 = 11.
    Fila("1 + if(1, choose(1, case(1, 1, 5), 6), 7) * 2", 'N', "11");
}

void tst_VCCalculador::valores()
{
    QFETCH(QString, formula);
    const VCDato dato = Calcula(formula);
    QTEST(dato.GetTexto(), "texto");
    QTEST(dato.GetTipo(), "tipo");
}

// The rows give only the text of the result, not its type. Many of them fix what happens at the
// edges: a negative length gives an empty text in left() but removes nothing in removeText(), a
// position past the end gives an empty text, and an impossible date gives the year 0. Functions
// without a mathematical result give NaN, not an error.
void tst_VCCalculador::funciones_data()
{
    QTest::addColumn<QString>("formula");
    QTest::addColumn<QString>("texto");
    // Examples of rules that are easy to break: round(-2.5) is -3, away from zero, while roundUp()
    // goes to the greater number, -2, and quotient(-7, 2) drops the fraction and gives -3.
    // taxBase(121, 21) is 121 / 1.21 = 100. One month after 31 January 2024 is 29 February, yet
    // monthsBetween() counts 0 full months between the two. One working day after Saturday 6
    // January is Monday 8. fromUnixTime(0) stands for an empty date, so its text is empty, but
    // secondsBetween() still counts from it.
    char const *const a[][2] = {
        {"length(\"año\")", "3"}, {"left(\"abc\", -1)", ""}, {"right(\"abc\", 2)", "bc"}, {"mid(\"abc\", 5)", ""},
        {"mid(\"abcd\", -2, 2)", "ab"}, {"trimLeft(\"  a \")", "a "}, {"trimRight(\" a  \")", " a"}, {"simplify(\" a   b \")", "a b"},
        {"find(\"abcabc\", \"c\", 3)", "5"}, {"find(\"abc\", \"x\")", "-1"}, {"find(\"abc\", \"\", 4)", "-1"}, {"findLast(\"abc\", \"\")", "3"},
        {"contains(\"abc\", \"\")", "1"}, {"countText(\"aaaa\", \"aa\")", "2"}, {"replace(\"aaa\", \"a\", \"ab\")", "ababab"},
        {"insertText(\"ad\", 1, \"bc\")", "abcd"}, {"removeText(\"abcd\", 1, 2)", "ad"}, {"removeText(\"abcd\", 1, -2)", "abcd"},
        {"repeat(\"ab\", 3)", "ababab"}, {"padLeft(7, 3, \"0\")", "007"}, {"padRight(\"abc\", 2)", "abc"},
        {"section(\"a;b;;d\", \";\", 2)", ""}, {"section(\"a;b;;d\", \";\", 3)", "d"}, {"section(\"abc\", \"\", 0)", "abc"},
        {"section(\"a;b\", \";\", 2)", ""}, {"section(\"a;b\", \";\", -1)", ""},
        {"sectionCount(\"a;b;;d\", \";\")", "4"}, {"sectionCount(\"\", \";\")", "0"}, {"sectionCount(\"ab\", \"\")", "1"},
        {"sameText(\"CAFÉ\", \"cafe\")", "1"}, {"keepChars(\"a1b2\", \"0123456789\")", "12"}, {"dropChars(\"a1b2\", \"0123456789\")", "ab"},
        {"matches(\"informe.pdf\", \"*.p?f\")", "1"}, {"matches(\"abcabd\", \"*abd\")", "1"}, {"matches(\"a\", \"a?\")", "0"}, {"matches(\"\", \"**\")", "1"},
        {"concat(1, 2, \"a\")", "12a"}, {"join(\", \", \"a\", \"\", \"b\")", "a, b"},
        {"removeAccents(\"Ángel Ñu\")", "Angel Ñu"}, {"reverseString(\"abc\")", "cba"}, {"leftWords(\"hola mundo\", 7)", "hola"},
        {"rightWords(\"hola gran mundo\", 7)", "mundo"}, {"titleStyle(\"el niño DE ávila\")", "El Niño De Ávila"},
        {"wordCount(\" uno, dos-tres \")", "3"}, {"word(\"uno, dos-tres\", 1)", "dos"}, {"word(\"uno\", 5)", ""}, {"initials(\"juan pérez\")", "JP"},
        {"firstUpper(\"éa\")", "Éa"}, {"isCharSet(\"AB-1\", 40)", "1"}, {"isCharSet(\"ab\", 40)", "0"}, {"isCharSet(\"ab\", 41)", "0"},
        {"codeAlfa40(\"A\")", "12"}, {"codeAlfa256(\"\")", "-1"}, {"charAlfa64(34)", "A"}, {"toAlfa40(\" ñandú! \")", "ÑANDU"},
        {"stripHtml(\"<b>a</b>&amp;b\")", "a&b"}, {"escapeHtml(\"<a>\")", "&lt;a&gt;"}, {"charCode(\"€\")", "8364"}, {"char(0)", ""},
        {"fromBase64(toBase64(\"año\"))", "año"}, {"urlDecode(urlEncode(\"a b/ñ\"))", "a b/ñ"},
        {"hash(\"abc\", 1)", "900150983CD24FB0D6963F7D28E17F72"}, {"left(hash(\"abc\"), 8)", "BA7816BF"}, {"hash(\"a\", 11)", ""},
        {"eanCheckDigit(\"400638133393\")", "1"}, {"eanCheckDigit(\"4x\")", ""},
        {"sign(-3)", "-1"}, {"intPart(-2.7)", "-2"}, {"fracPart(-2.75)", "-0.75"}, {"round(2.345, 2)", "2.35"}, {"round(-2.5)", "-3"},
        {"round(1250, -2)", "1300"}, {"round(2, 2)", "2.00"}, {"roundUp(-2.5)", "-2"}, {"roundUp(2.001, 2)", "2.01"}, {"roundDown(-2.5)", "-3"},
        {"round(1234567890123456789012345678901234, 3)", "1234567890123456789012345678901234"},
        {"roundTo(7.3, 0.5)", "7.5"}, {"roundTo(7, 0)", "7"}, {"quotient(-7, 2)", "-3"}, {"sqrt(-1)", "NaN"}, {"power(4, 0.5)", "2"},
        {"power(0, 0)", "NaN"}, {"power(2, -1)", "0.5"}, {"exp(0)", "1"}, {"log(243, 3)", "5"}, {"log10(0.001)", "-3"},
        {"factorial(20)", "2432902008176640000"}, {"factorial(-1)", "NaN"}, {"factorial(9999)", "Infinity"},
        {"not(random() < 0) & random() < 1", "1"}, {"between(randomBetween(3, -3), -3, 3)", "1"},
        {"round(sin(pi() / 6), 10)", "0.5000000000"}, {"sin(0.0000001)", "9.99999999999998E-8"}, {"acos(2)", "NaN"}, {"degrees(pi())", "180"},
        {"sum(1, 2.5, \"3\")", "6.5"}, {"average(1, 2)", "1.5"}, {"median(3, 1, 2)", "2"}, {"median(4, 1, 2, 3)", "2.5"},
        {"max(3, \"10\", 7)", "7"}, {"min(\"b\", \"a\")", "a"}, {"range(3, -1, 7)", "8"}, {"countValues(1, 0, \"\", \"a\")", "2"},
        {"variance(2, 4, 4, 4, 5, 5, 7, 9)", "4"}, {"deviation(2, 4, 4, 4, 5, 5, 7, 9)", "2"},
        {"percent(200, 21)", "42"}, {"addPercent(100, 21)", "121"}, {"percentShare(1, 0)", "0"}, {"percentChange(50, 75)", "50"},
        {"taxBase(121, 21)", "100"}, {"taxBase(1, -100)", "0"}, {"compoundInterest(1000, 10, 2)", "210"}, {"presentValue(121, 10, 2)", "100"},
        {"round(payment(1000, 1, 12), 2)", "88.85"}, {"payment(1200, 0, 12)", "100"}, {"netPresentValue(10, 110, 121)", "200"},
        {"depreciation(1000, 100, 9)", "100"},
        {"year(date(2024, 2, 30))", "0"}, {"weekDay(date(2024, 1, 1))", "1"}, {"week(date(2021, 1, 1))", "53"}, {"weekYear(date(2021, 1, 1))", "2020"},
        {"quarter(date(2024, 10, 1))", "4"}, {"quarter(\"x\")", "0"}, {"monthDays(date(2024, 2, 1))", "29"}, {"isLeapYear(1900)", "0"},
        {"day(addMonths(date(2024, 1, 31), 1))", "29"}, {"daysBetween(date(2024, 3, 1), date(2024, 2, 1))", "-29"},
        {"monthsBetween(date(2024, 1, 31), date(2024, 2, 29))", "0"}, {"yearsBetween(date(2000, 5, 6), date(2024, 5, 5))", "23"},
        {"monthsBetween(date(2024, 3, 1), date(2024, 1, 1))", "-2"}, {"day(monthEnd(date(2023, 2, 3)))", "28"},
        {"workDays(date(2024, 1, 1), date(2024, 1, 7))", "5"}, {"workDays(date(2024, 1, 6), date(2024, 1, 7))", "0"},
        {"day(addWorkDays(date(2024, 1, 5), 1))", "8"}, {"day(addWorkDays(date(2024, 1, 6), 1))", "8"}, {"day(addWorkDays(date(2024, 1, 8), -1))", "5"},
        {"day(addWorkDays(date(2024, 1, 7), -1))", "5"}, {"day(addWorkDays(date(2024, 1, 1), 10))", "15"}, {"day(weekStart(date(2024, 1, 7)))", "1"},
        {"dayName(date(2024, 1, 1))", "lunes"}, {"monthName(date(2024, 1, 1))", "enero"},
        {"hour(time(8, 5))", "8"}, {"hour(\"x\")", "0"}, {"hour(addSeconds(time(23, 59, 59), 1))", "0"}, {"minute(addMinutes(time(0, 0), -1))", "59"},
        {"secondsBetween(time(1, 0), time(0, 30))", "-1800"}, {"secondsBetween(date(2024, 1, 1), date(2024, 1, 2))", "86400"},
        {"decimalHours(time(1, 30))", "1.5"}, {"formatDuration(90061)", "25:01:01"}, {"formatDuration(-5)", "-00:00:05"},
        {"unixTime(fromUnixTime(1700000000))", "1700000000"}, {"toNumber(date(2024, 1, 15))", "20240115"},
        {"toDate(\"31/12/2024\") = date(2024, 12, 31)", "1"}, {"formatNumber(1234567.891, 2, 1)", "1.234.567,89"}, {"formatNumber(-1234.5, 0)", "-1235"},
        {"formatNumber(100000000000 * 100000000000 * 100000000000 * 1000, 0)", "1000000000000000000000000000000000000"},
        {"parseNumber(\" 1.234,50 \")", "1234.50"}, {"parseNumber(\"1.234\")", "1234"}, {"parseNumber(\"12.34\")", "12.34"}, {"parseNumber(\"-7,5\")", "-7.5"},
        {"formatDate(date(2024, 1, 5), \"d 'de' MMMM\")", "5 de enero"}, {"year(parseDate(\"050124\", \"ddMMyy\"))", "2024"},
        // empty date and time, as read from a record
        {"isEmpty(fromUnixTime(0))", "1"}, {"isEmpty(fromUnixTime(1))", "0"}, {"toText(fromUnixTime(0))", ""}, {"toText(fromUnixTime(1)) ! \"\"", "1"},
        {"formatDate(fromUnixTime(0), \"yyyy\")", ""}, {"formatTime(fromUnixTime(0), \"hh\")", ""}, {"formatDateTime(fromUnixTime(0), \"yyyy\")", ""},
        {"toText(toDate(fromUnixTime(0)))", ""}, {"toText(toTime(fromUnixTime(0)))", ""}, {"year(toDate(fromUnixTime(172800)))", "1970"},
        {"formatDate(fromUnixTime(172800), \"yyyy\")", "1970"}, {"formatTime(fromUnixTime(1), \"ss\")", "01"}, {"secondsBetween(fromUnixTime(0), fromUnixTime(60))", "60"},
        {"toRadix(-255, 16)", "-ff"}, {"toRadix(5, 1)", ""}, {"fromRadix(\"zz\", 36)", "1295"}, {"valueType(time(1, 1))", "3"},
        {"xor(1, 0)", "1"}, {"not(3)", "0"}, {"isEmpty(0)", "1"}, {"between(5, 1, 5)", "1"}, {"in(2, 1, 2)", "1"}, {"in(2, 1)", "0"},
        {"isNumeric(\" 1e5 \")", "1"}, {"isNumeric(\"1,5\")", "1"}, {"isNumeric(\"1,5 a\")", "0"}, {"isNumeric(\"\")", "0"},
        {"rgb(300, -1, 16)", "#ff0010"}, {"red(\"#102030\")", "16"}, {"green(\"nada\")", "0"}, {"lighter(\"nada\", 10)", ""},
        {"mixColors(\"#000000\", \"#ffffff\", 50)", "#808080"}, {"contrastColor(\"yellow\")", "#000000"}, {"isColor(\"#12\")", "0"},
        {"languageCode()", "es"}, {"countryCode()", "ES"}, {"length(uuid())", "36"}, {"serverIp()", ""},
        {"fileName(\"C:\\\\a\\\\b.tar.gz\")", "b.tar.gz"}, {"fileBaseName(\"/x/b.tar.gz\")", "b.tar"}, {"fileExtension(\"b.tar.gz\")", "gz"},
        {"folderPath(\"b.txt\")", ""}, {"folderPath(\"/a/b.txt\")", "/a"}, {"joinPath(\"/a/\", \"b/../c\")", "/a/c"}, {"joinPath(\"\", \"b\")", "b"},
        {"isValidFileName(\"a:b\")", "0"}, {"validFileName(\"a:b\")", "a_b"},
    };
    // The formula is also the name of its row, so a failure shows which one it was.
    for (auto &fila : a)
        QTest::newRow(fila[0]) << QString::fromUtf8(fila[0]) << QString::fromUtf8(fila[1]);
}

void tst_VCCalculador::funciones()
{
    QFETCH(QString, formula);
    // Without pError, a formula that fails brings its error text into this comparison.
    QTEST(Calcula(formula).GetTexto(), "texto");
}

void tst_VCCalculador::errores_data()
{
    QTest::addColumn<QString>("formula");
    QTest::addColumn<QString>("error");
    // The calculator reports the first error from the left: in the last row the unknown foo comes
    // before the open quote. Names of functions distinguish capitals, so Left is unknown. Blanks
    // don't separate operands, so "10 5" is one unknown symbol. An empty argument at the end,
    // which concat() accepts, is a missing operand in if(), because there the argument has to be
    // calculated or checked. For a wrong number of arguments the message gives the syntax of the
    // function.
    char const *const a[][2] = {
        {"1 +", "Error: Falta un operando"}, {"(1 * )", "Error: Falta un operando"}, {"1 + * 2", "Error: Falta un operando"},
        {"(1 + 2", "Error: Falta cierre de paréntesis"}, {"left(\"a\", 1", "Error: Falta cierre de paréntesis"}, {"A[1", "Error: Falta cierre de corchete"},
        {"\"abc", "Error: Falta cierre de comillas"}, {"\"abc\\", "Error: Falta cierre de comillas"}, {"\"abc\\\"", "Error: Falta cierre de comillas"},
        {"total", "Error. Símbolo desconocido: total"}, {"#total", "Error. Símbolo desconocido: #total"}, {"10 5", "Error. Símbolo desconocido: 10 5"},
        {"#A . B + 1", "Error. Símbolo desconocido: #A . B"}, {"#A..B", "Error. Símbolo desconocido: #A..B"}, {"##X", "Error. Símbolo desconocido: ##X"},
        {".5", "Error. Símbolo desconocido: .5"}, {"5.", "Error. Símbolo desconocido: 5."}, {"0x11111111111111111", "Error. Símbolo desconocido: 0x11111111111111111"},
        {"\"a\" \"b\"", "Error. Símbolo desconocido: \"b\""}, {"1)", "Error. Símbolo desconocido: )"}, {"(1, 2)", "Error. Símbolo desconocido: ,"},
        {"(1)(2)", "Error. Símbolo desconocido: (2"}, {"#A(1)", "Error. Símbolo desconocido: #A(1"}, {"noExiste(1)", "Error. Símbolo desconocido: noExiste"},
        {"Left(\"a\", 1)", "Error. Símbolo desconocido: Left"}, {"#A:nada()", "Error. Símbolo desconocido: nada"}, {"A\"x\"", "Error. Símbolo desconocido: A\"x\""},
        {"length()", "Error. Número de parámetros incorrecto: length(texto)"}, {"left(\"a\")", "Error. Número de parámetros incorrecto: left(texto, longitud)"},
        {"pi(1)", "Error. Número de parámetros incorrecto: pi()"}, {"if(1, 2)", "Error. Número de parámetros incorrecto: if(condición, valor1, valor2)"},
        {"if(1, 2, )", "Error: Falta un operando"}, {"if(1, , 2)", "Error: Falta un operando"}, {"#A:formatValue()", "Error. Número de parámetros incorrecto: formatValue(formato)"},
        {"fun:k3.kcd@F", "Error. Función sin paréntesis k3.kcd@F"}, {"dll:k3.kcd@L.F", "Error. Función de dll sin paréntesis"},
        {"dll:L.F(1)", "Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)"}, {"fun:k3.kcd@F(1)", "Error. Función inexistente k3.kcd@F"},
        {"dll:k3.kcd@L.F(1)", "Error. Dll k3.kcd@L inexistente"}, {"~k3.kcd@C", "Error: Constante inexistente k3.kcd@C"},
        {"$k3.kcd@V", "Error: Variable inexistente k3.kcd@V"}, {"$k3.kcd@V[2]", "Error: Variable inexistente k3.kcd@V[2]"},
        {"TOTAL", "Error: Variable inexistente TOTAL"}, {"TOTAL[-1]", "Error: Variable inexistente TOTAL[-1]"}, {"#CAMPO", "Error: Campo inexistente CAMPO"},
        {"#A.B:isEmpty()", "Error: Campo inexistente A.B"}, {"setVar(1, 2)", "Error. Símbolo desconocido: 1"}, {"oldValue(A)", "Error. Símbolo desconocido: A"},
        {"oldValue(#A.B)", "Error. Símbolo desconocido: #A.B"}, {"setVar(A)", "Error. Número de parámetros incorrecto: setVar(variable, valor)"},
        {"1 + foo + \"", "Error. Símbolo desconocido: foo"},
    };
    for (auto &fila : a)
        QTest::newRow(fila[0]) << QString::fromUtf8(fila[0]) << QString::fromUtf8(fila[1]);
}

// Verificar() finds the same error as the calculation, except for an index: its value is known only in the calculation.
void tst_VCCalculador::errores()
{
    QFETCH(QString, formula);
    QFETCH(QString, error);
    QString szError;
    const VCDato dato = Calcula(formula, &szError);
    QCOMPARE(szError, error);
    // After an error the result is an empty number, whatever was calculated before it.
    QVERIFY(dato.GetTipo() == VCDato::eNumero && dato.IsEmpty());
    VCCalculador calculador(nullptr, nullptr);
    QVERIFY(!calculador.Verificar(VCFormula(formula), szError));
    // Formulas with an index must fail in the check too; only the text may differ, since the
    // message of the calculation contains the index, as in TOTAL[-1].
    if (!formula.contains('['))
        QCOMPARE(szError, error);
}

void tst_VCCalculador::tablaDeFunciones()
{
    // The folders must divide the table of functions without gaps or overlaps: each one begins
    // right after the last function of the one before, and the last one ends with the table. A
    // function added in the wrong place breaks this chain.
    int nSiguiente = 0;
    for (int n = 0; n < NumeroCarpetasFunciones; n++) {
        QVERIFY(!VCCalculador::GetNameCarpeta(n).isEmpty());
        QCOMPARE(VCCalculador::GetFirstFuncionCarpeta(n), nSiguiente);
        nSiguiente = VCCalculador::GetLastFuncionCarpeta(n) + 1;
    }
    QCOMPARE(nSiguiente, GetNumeroFunciones());
    for (int n = 0; n < GetNumeroFunciones(); n++) {
        const QString szSintaxis = VCCalculador::GetSintaxFunc(n);
        // The syntax, such as "left(texto, longitud)", starts with the name, so looking it up must
        // lead back to the same index. Two functions with the same name would fail here.
        QCOMPARE(VCCalculador::AveriguaFuncion(szSintaxis.constData()), n);
        VCFuncionFormula const &funcion = FuncionFormula(n);
        // Functions that choose which arguments to calculate, or that take a name instead of a
        // value, have no function pointer. All the others must have one.
        QCOMPARE(bool(funcion.pFila->pFuncion), !funcion.pFila->EsPerezosa() && !funcion.pFila->TomaNombre());
        // szLee may not describe more arguments than the syntax shows: one comma allows two. For a
        // function without parameters this limit still lets one through.
        QVERIFY2(int(qstrlen(funcion.pFila->szLee)) <= szSintaxis.count(',') + 1, qPrintable(szSintaxis));
    }
    // Only a name directly before the parenthesis is a match; "abs" at the start is not enough.
    QCOMPARE(VCCalculador::AveriguaFuncion(QString("abs+(").constData()), -1);
    // Indexes outside the tables, one past the end or negative, give an empty text.
    QVERIFY(VCCalculador::GetSintaxFunc(GetNumeroFunciones()).isEmpty() && VCCalculador::GetNameCarpeta(-1).isEmpty());

    // In another language the names of parameters change, but never those of functions.
    QTranslator ingles;
    // The translator is a local object, and its destructor removes it from the application. Later
    // tests therefore see the Spanish texts again, even if a comparison below fails and leaves the
    // function early.
    QVERIFY(ingles.load(":/Resources/ZeltBasica_en") && QCoreApplication::installTranslator(&ingles));
    QCOMPARE(VCCalculador::GetSintaxFunc(BuscaFuncionFormula("mid")), "mid(text, position, [length])");
    QCOMPARE(VCCalculador::GetSintaxFunc(BuscaFuncionFormula("and")), "and(condition1, [...])");
    QCOMPARE(VCCalculador::GetNameCarpeta(2), "Character sets");
}

void tst_VCCalculador::variables()
{
    // The process has no parent and lives on the stack. It is declared before the calculator that
    // refers to it, so it is destroyed after it.
    VCMapObjeto proceso(nullptr, EMITipoMapObjeto::Proceso);
    const auto crea = [&proceso](char const *szID, EMITipoVariable eTipo, int nElementos) {
        VCMapObjeto *pVariable = proceso.NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
        SetTipoVariable(pVariable, eTipo);
        // nElementos is 0 for a plain variable; any other value makes it an array of that size.
        if (nElementos) {
            SetArrayVariable(pVariable, true);
            pVariable->SetDataPropiedad(FilaVariable::Dimensiones, nElementos);
        }
    };
    crea("N", EMITipoVariable::Numerico, 0);
    crea("T", EMITipoVariable::Alfabetico, 0);
    crea("LISTA", EMITipoVariable::Alfabetico, 3);
    // An identifier made of digits looks like a number in a formula. Only @ tells the variable
    // from the number.
    crea("12", EMITipoVariable::Numerico, 0);
    VCCalculador calculador(&proceso);
    // All formulas share one calculator, so the order of the lines below matters: N keeps the 7
    // that the first one stores.
    const auto calcula = [&calculador](char const *sz) {
        const VCDato dato = calculador.Calcular(VCFormula(QString(sz)));
        return calculador.m_szUltimoError.isEmpty() ? dato.GetTexto() : calculador.m_szUltimoError;
    };
    // setVar() returns the value as stored: "7x" becomes 7 in a numeric variable, and 7 * 2 is 14.
    QCOMPARE(calcula("setVar(N, \"7x\") * 2"), QString("14"));       // converted to the variable's type
    QCOMPARE(calcula("N + @N"), QString("14"));
    // setVar() gives 5, the plain 12 is the number and @12 is the variable: 5 + 12 + 5 = 22.
    QCOMPARE(calcula("setVar(@12, 5) + 12 + @12"), QString("22"));
    // T is still empty but alphabetic, so the sum is the text "7".
    QCOMPARE(calcula("T + N"), QString("7"));
    calculador.m_pRunVariables->SetDato(VCIdentificadorPrimario("LISTA"), 1, VCDato(QString("uno")));
    // Indexes count from 0 and may be calculated: N - 6 is 1, the element set in the line above.
    QCOMPARE(calcula("LISTA[N - 6] + \"!\""), QString("uno!"));
    // Outside the array the value is empty but keeps the variable's type, 1 for text.
    QCOMPARE(calcula("valueType(LISTA[2000000000])"), QString("1"));
    QCOMPARE(calcula("arraySize(LISTA)"), QString("3"));             // reading far beyond the end does not make it grow
    // An array without an index counts as unknown, and so does a plain variable with one.
    QCOMPARE(calcula("LISTA"), QString("Error: Variable inexistente LISTA"));
    QCOMPARE(calcula("N[0]"), QString("Error: Variable inexistente N[0]"));
    QString szError;
    QVERIFY(calculador.Verificar(VCFormula(QString("N + LISTA[1]")), szError));
    QVERIFY(!calculador.Verificar(VCFormula(QString("N + OTRA")), szError));
    QCOMPARE(szError, QString("Error: Variable inexistente OTRA"));
    VCMapObjeto lupa(nullptr, EMITipoMapObjeto::Lupa);
    // With a Lupa as its object, the check accepts variables that it can't find.
    QVERIFY(VCCalculador(&lupa).Verificar(VCFormula(QString("N + OTRA")), szError));
}

void tst_VCCalculador::textosLargos()
{
    // Functions that make a text longer stop at 1,000,000 characters. repeat() adds only whole
    // copies: 333,333 times 3 is 999,999.
    QCOMPARE(Calcula("length(repeat(\"abc\", 2000000000))").GetTexto(), QString("999999"));
    QCOMPARE(Calcula("length(padLeft(\"a\", 2000000000))").GetTexto(), QString("1000000"));
    // The smallest int is the hardest case for arithmetic with lengths. A width below the length
    // of the text changes nothing.
    QCOMPARE(Calcula("padLeft(\"a\", -2147483648)").GetTexto(), QString("a"));
    // In full, the result would have a thousand million characters.
    QCOMPARE(Calcula("length(replace(repeat(\"a\", 1000000), \"a\", repeat(\"b\", 1000)))").GetTexto(), QString("1000000"));
    const QString szLargo(4000000, 'x');
    // The limit does not apply to literals or to +, so a text of 4,000,000 characters grows by
    // one.
    QCOMPARE(Calcula('"' + szLargo + "\" + 1").GetTexto(), szLargo + '1');
    // Long chains are not nesting. 300,000 additions must work although only 200 levels of
    // parentheses are allowed.
    QCOMPARE(Calcula("1" + QString("+1").repeated(300000)).GetTexto(), QString("300001"));
    // An even number of minus signs cancels out.
    QCOMPARE(Calcula(QString("-").repeated(1000000) + "1").GetTexto(), QString("1"));
    QCOMPARE(Calcula("length(concat(1" + QString(",1").repeated(100000) + "))").GetTexto(), QString("100001"));
    // A million empty arguments add nothing to the text.
    QCOMPARE(Calcula("concat(1" + QString(",").repeated(1000000) + ")").GetTexto(), QString("1"));
}

void tst_VCCalculador::hondura()
{
    const auto anida = [](int n) { return Calcula(QString("(").repeated(n) + "1" + QString(")").repeated(n)).GetTexto(); };
    // 200 levels are the most that work, and one more is an error.
    QCOMPARE(anida(200), QString("1"));
    QCOMPARE(anida(201), QString("Error. Fórmula demasiado anidada"));
    // The calculator must give up at the limit instead of following the formula down, which would
    // exhaust the stack.
    QCOMPARE(anida(1000000), QString("Error. Fórmula demasiado anidada"));
    // Calls of functions count as levels too. The error for nesting comes first, although the
    // arguments and closing parentheses are also missing.
    QCOMPARE(Calcula(QString("abs(").repeated(1000000)).GetTexto(), QString("Error. Fórmula demasiado anidada"));
    // Each level keeps its operands on the stack.
    QCOMPARE(Calcula(QString("1+sysListSize+(").repeated(200) + "0" + QString(")").repeated(200)).GetTexto(), QString("200"));
}

// Two computed fields, each of which adds the other one twice.
void tst_VCCalculador::recursion()
{
    // GetCampo() starts another calculation on the same calculator, so the levels of all these
    // calculations have to be counted together for the recursion to end. The using declaration
    // keeps the base class's other overloads visible, which the override would hide.
    class Mutuo : public VCCalculador
    {
    public:
        Mutuo() : VCCalculador(nullptr, nullptr) {}
        using VCCalculador::GetCampo;
        VCDato GetCampo(QString const &szRuta) override
        {
            m_nLecturas++;
            return Calcular(VCFormula(szRuta == "A" ? QString("#B + #B") : QString("#A + #A")));
        }
        int m_nLecturas = 0;
    };
    Mutuo calculador;
    QVERIFY(calculador.Calcular(VCFormula(QString("#A"))).IsEmpty());
    QCOMPARE(calculador.m_szUltimoError, QString("Error. Fórmula recursiva"));
    // Each field reads the other one twice, so the number of readings would double at every level.
    // It stays small only if the second operand is no longer read once the first has failed.
    QVERIFY(calculador.m_nLecturas < 300);
    QCOMPARE(Calcula("1 + 1").GetTexto(), QString("2"));             // the thread can still calculate
}

// A formula with an error fails for each record of a list, but only one message appears, and only from the event loop, not
// during painting. While a formula is checked, each error gives a message at once.
void tst_VCCalculador::avisaUnaVez()
{
    // Earlier tests cause errors as well. Messages of theirs that are still waiting would be added
    // to the count.
    QCoreApplication::removePostedEvents(qApp);
    QSignalSpy avisos(GetGestorMensajes(), &VCGestorMensajes::sigOutput3);
    VCCalculador calculador(nullptr, nullptr);
    // No other test here uses this name, so its message can't have appeared before.
    const VCFormula formula(QString("noExisteAqui(1)"));
    for (int i = 0; i < 1000; i++)
        calculador.Calcular(formula);
    // Nothing may arrive before the event loop runs; processEvents() then delivers the single
    // message.
    QCOMPARE(avisos.count(), 0);
    QCoreApplication::processEvents();
    QCOMPARE(avisos.count(), 1);
    QVERIFY(avisos[0][0].toString().endsWith("noExisteAqui\n\nnoExisteAqui(1)"));     // the message contains the formula
    calculador.m_bSoloVerificar = true;
    // The same formula gives a message again, and without processEvents(), because the calculator
    // is now only checking.
    calculador.Calcular(formula);
    QCOMPARE(avisos.count(), 2);
}

// Exceptions from a function of the box reach the caller. The calculator can still be used.
void tst_VCCalculador::excepcionesDeFunciones()
{
    // Its GetCampo() throws while operands and an open parenthesis are still waiting in the
    // formula.
    class Llamador : public VCCalculador
    {
    public:
        Llamador() : VCCalculador(nullptr, nullptr) {}
        using VCCalculador::GetCampo;
        VCDato GetCampo(QString const &) override { throw VCSocketException(7, "cortado"); }
    };
    Llamador calculador;
    // If an exception left its levels counted, these rounds would use up the permitted nesting,
    // and the harmless formula after the loop would fail as nested too deeply.
    for (int i = 0; i < 200; i++)                        // more often than formulas can be nested
        QVERIFY_EXCEPTION_THROWN(calculador.Calcular(VCFormula(QString("\"a\" + (1 + #A)"))), VCSocketException);
    QCOMPARE(calculador.Calcular(VCFormula(QString("upper(\"a\")"))).GetTexto(), QString("A"));
}

void tst_VCCalculador::escapes()
{
    QCOMPARE(VCCalculador::ConvierteSecuenciasDeEscape("a\\tb\\\\c\\\"\\q\\x4\\x4G\\xG\\u12\\"), QString("a\tb\\c\"q\x04\x04GxGu12\\"));
    QCOMPARE(VCCalculador::ConvierteSecuenciasDeEscape("\\0").size(), 1);
}

void tst_VCCalculador::parametros()
{
    QList<VCFormula> formulas;
    // The list is shared by all calls, so SplitParametrosFormula() has to empty it before it adds
    // the new parts.
    const auto parte = [&formulas](char const *sz) {
        VCCalculador::SplitParametrosFormula(sz, formulas);
        QStringList asz;
        for (VCFormula const &formula : qAsConst(formulas))
            asz.append(formula.GetFormula());
        return asz.join('|');
    };
    // Commas inside quotes, parentheses, brackets or braces don't separate, and an escaped quote
    // doesn't end the text. Two commas in a row leave an empty parameter between them.
    QCOMPARE(parte("1, left(\"a,\\\"b\", 2),,X[1,2],{a,b}"), QString("1|left(\"a,\\\"b\", 2)||X[1,2]|{a,b}"));
    // A comma at the end adds no empty parameter.
    QCOMPARE(parte("1,"), QString("1"));
    QCOMPARE(parte(""), QString());
    // An empty list and a list with one empty formula both join to an empty text, so the size has
    // to be checked as well.
    QCOMPARE(formulas.size(), 0);
}

QTEST_GUILESS_MAIN(tst_VCCalculador)
#include "tst_vccalculador.moc"
