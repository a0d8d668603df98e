/*
 * Checks VCDecimal, a decimal number of up to 34 digits: reading texts, arithmetic, conversions,
 * comparison and the binary image. Many results are compared as text, because == takes 1.50 and
 * 1.5 as equal. Texts come in by two ways with different rules: D assigns them and gives NaN for
 * what isn't a number, while setFromString takes the number at the start.
 */
#include "flujo.h"
#include "model/values/vcdecimal.h"
#include <QtTest>
#include <random>

class tst_VCDecimal : public QObject
{
    Q_OBJECT
private slots:
    void leeTextos_data();
    void leeTextos();
    void opera_data();
    void opera();
    void divideComoMultiplica();
    void enteros();
    void decimales_data();
    void decimales();
    void comparaConNaN();
    void imagen_data();
    void imagen();
    void imagenDudosa();
};

static VCDecimal D(char const *sz)
{
    VCDecimal d;
    d = QString::fromLatin1(sz);         // NaN if the text isn't a number
    return d;
}

// Without a number at the start the result is 0, also for the text NaN. 1e5 is read with its
// exponent, but 1.5e3x stops at 1.5. Digits past 34 are rounded: the row of 35 digits ends in 45,
// a tie, and stays at the even 4.
void tst_VCDecimal::leeTextos_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("leido");
    const char *a[][2] = {{"12abc", "12"}, {"-3.5kg", "-3.5"}, {"1,5", "1"}, {"12.34.56", "12.34"}, {"5-3", "5"},
        {".5", "0.5"}, {"1.5e3x", "1.5"}, {"abc", "0"}, {"", "0"}, {"NaN", "0"}, {"-", "0"}, {".", "0"}, {"  7", "7"},
        {"1e5", "1E+5"}, {"Infinity", "Infinity"}, {"1.234,56", "1.234"}, {"+4", "4"}, {"1.50", "1.50"}, {"007", "7"},
        {"12345678901234567890123456789012345", "1.234567890123456789012345678901234E+34"},
        {"0.0000001", "1E-7"}, {"1€", "1"},
        {"99999999999999999999999999999999999999999999999999x", "1.000000000000000000000000000000000E+50"}};
    for (auto &fila : a)
        QTest::newRow(*fila[0] ? fila[0] : "empty") << QString::fromUtf8(fila[0]) << QString(fila[1]);
}

void tst_VCDecimal::leeTextos()
{
    QFETCH(QString, texto);
    VCDecimal d;
    d.setFromString(texto);
    QTEST(d.toString(), "leido");
}

// The values are calculated while the rows are built; opera only compares their texts.
void tst_VCDecimal::opera_data()
{
    QTest::addColumn<VCDecimal>("valor");
    QTest::addColumn<QString>("texto");
    QTest::newRow("double has six decimals") << VCDecimal(2.5) << "2.500000";
    QTest::newRow("small double") << VCDecimal(1e-7) << "0.000000";
    QTest::newRow("quotient") << VCDecimal(5) / VCDecimal(2) << "2.5";
    QTest::newRow("third") << VCDecimal(2) / VCDecimal(3) << "0.6666666666666666666666666666666667";
    // An exact quotient keeps the decimals of its operands, so 10.00 / 5 is 2.00, while 5 / 2
    // needs one more digit and gives 2.5.
    QTest::newRow("exact to its exponent") << D("10.00") / VCDecimal(5) << "2.00";
    QTest::newRow("division by zero") << VCDecimal(-1) / VCDecimal(0) << "-Infinity";
    QTest::newRow("zero by zero") << VCDecimal(0) / VCDecimal(0) << "NaN";
    QTest::newRow("remainder") << VCDecimal(-7) % VCDecimal(2) << "-1";
    QTest::newRow("unsigned") << VCDecimal(4294967295u) << "4294967295";
    QTest::newRow("smallest integer") << VCDecimal(std::numeric_limits<long long>::min()) << "-9223372036854775808";
    QTest::newRow("cents stay exact") << D("0.10") + D("0.20") << "0.30";
    QTest::newRow("cancelled") << D("1.50") - D("1.5") << "0.00";
    QTest::newRow("far apart") << D("1E+40") + D("1") << "1.000000000000000000000000000000000E+40";
    // The exact sum needs 35 digits. The 0.5 is a tie, and as the last 9 is odd, it rounds up to
    // 1E+34.
    QTest::newRow("rounded half-even") << D("9999999999999999999999999999999999") + D("0.5") << "1.000000000000000000000000000000000E+34";
    QTest::newRow("overflow") << D("1E+6000") * D("1E+6000") << "Infinity";
    QTest::newRow("underflow") << D("1E-6000") * D("1E-6000") << "0E-6176";
    QTest::newRow("power") << pow(VCDecimal(2), VCDecimal(10)) << "1024";
    QTest::newRow("root") << sqrt(VCDecimal(2)) << "1.414213562373095048801688724209698";
    QTest::newRow("logarithm") << log10(VCDecimal(1000)) << "3";
    QTest::newRow("exponent of zero") << logB(VCDecimal(0)) << "-Infinity";
    VCDecimal entero;
    // modf writes the whole part through the pointer, so the row that shows entero must come after
    // this one.
    QTest::newRow("fraction") << modf(D("-3.75"), &entero) << "-0.75";
    QTest::newRow("whole part") << entero << "-3";
}

void tst_VCDecimal::opera()
{
    QFETCH(VCDecimal, valor);
    QTEST(valor.toString(), "texto");
}

// Small numbers are calculated without the decimal library. The results must be the same as with operands
// above 64 bits, which the library calculates.
void tst_VCDecimal::divideComoMultiplica()
{
    // The fixed seed gives the same numbers on each run.
    std::mt19937_64 azar(7);
    for (int i = 0; i < 20000; i++) {
        // Shifts of 9 to 58 bits leave at most 55 bits, so small and large numbers are mixed. The
        // + 1 keeps b from being zero.
        const VCDecimal a((long long)(azar() >> (azar() % 50 + 9))), b((long long)(azar() >> (azar() % 50 + 9)) + 1);
        const VCDecimal q = a / b, grande = D("1000000000000000");
        // Scaling both operands by 1E+15 leaves the quotient unchanged. The products stay below
        // 4E+31, within 34 digits, so they are exact.
        const VCDecimal largo = (a * grande) / (b * grande);
        QCOMPARE(q, largo);
        // The quotient and the product are both rounded, so q * b may miss a by a tiny share of a.
        QVERIFY(abs(q * b - a) <= abs(a) * D("1E-33"));
        // Must be exact, as a * b stays below 2^110, about 1.3E+33, which fits in 34 digits.
        QCOMPARE((a * b) / b, a);
        QCOMPARE((a + b) - b, a);
        QCOMPARE(a < b, a - b < VCDecimal(0));
        // The remainder grows with the scale, so it is divided by grande again.
        QCOMPARE(a % b, (a * grande) % (b * grande) / grande);
        QVERIFY(qAbs(a.toDouble() - a.toString().toDouble()) == 0);
    }
}

void tst_VCDecimal::enteros()
{
    // Decimals are cut toward zero. A value out of range gives 0, not the nearest limit:
    // 2147483648 is one above the largest int, while -2147483648 still fits.
    QCOMPARE(D("-2.7").toInt32(), -2);
    QCOMPARE(D("2147483648").toInt32(), 0);
    QCOMPARE(D("-2147483648").toInt32(), std::numeric_limits<int>::min());
    QCOMPARE(D("2147483648").toInt64(), 2147483648LL);
    QCOMPARE(D("1.5E+10").toInt64(), 15000000000LL);
    QCOMPARE(D("1E+10").toInt64(), 10000000000LL);
    QCOMPARE(D("1E+30").toInt64(), 0LL);
    QCOMPARE(D("-1").toUInt32(), 0u);
    QCOMPARE(D("18446744073709551615").toUInt64(), 18446744073709551615ULL);
    QCOMPARE(D("Infinity").toInt64(), 0LL);
}

// Ties go to the even digit, and -0.5 becomes a zero that keeps its sign. The row with 34 digits
// has no room for more zeros, so asking for 6 decimals leaves it as it is.
void tst_VCDecimal::decimales_data()
{
    QTest::addColumn<QString>("numero");
    QTest::addColumn<int>("decimales");
    QTest::addColumn<QString>("texto");
    QTest::newRow("padded") << "1234.5" << 2 << "1234.50";
    QTest::newRow("half to even, down") << "2.345" << 2 << "2.34";
    QTest::newRow("half to even, up") << "2.355" << 2 << "2.36";
    QTest::newRow("carries") << "99.999" << 2 << "100.00";
    QTest::newRow("negative half") << "-0.5" << 0 << "-0";
    QTest::newRow("no more than 34 digits") << "12345678901234567890123456789012.55" << 6 << "12345678901234567890123456789012.55";
    QTest::newRow("NaN") << "x" << 2 << "NaN";
}

void tst_VCDecimal::decimales()
{
    QFETCH(QString, numero);
    QFETCH(int, decimales);
    QTEST(D(numero.toLatin1()).toString(decimales, false), "texto");
}

void tst_VCDecimal::comparaConNaN()
{
    const VCDecimal nan = D("x"), uno(1);
    // With NaN, !=, <= and >= are true, as the opposites of ==, > and <.
    QVERIFY(!(nan == uno) && !(nan < uno) && !(nan > uno) && nan != uno && nan <= uno && nan >= uno);
    QVERIFY(D("1.50") == D("1.5") && D("-Infinity") < D("-1E+6000") && D("0") == D("-0.00"));
}

void tst_VCDecimal::imagen_data()
{
    QTest::addColumn<QString>("numero");
    QTest::addColumn<QByteArray>("bytes");
    const QByteArray ceros(32, '0');
    QTest::newRow("zero") << "0" << "00000000" + ceros + "000c";
    QTest::newRow("-1.5") << "-1.5" << "ffffffff" + ceros + "015d";
    QTest::newRow("1.50") << "1.50" << "fffffffe" + ceros + "150c";
    // The two literals join before the +, which gives 9 + 34 + 1 = 44 hexadecimal digits, as in
    // the other rows.
    QTest::newRow("longest") << "9999999999999999999999999999999999" << "00000000" "0" + QByteArray(34, '9') + "c";
    QTest::newRow("infinity") << "-Infinity" << "78000000" + ceros + "000d";
    QTest::newRow("nan") << "NaN" << "7c000000" + ceros + "000c";
}

void tst_VCDecimal::imagen()
{
    QFETCH(QString, numero);
    QFETCH(QByteArray, bytes);
    QByteArray datos;
    VCFlujo escritor(&datos, QIODevice::WriteOnly);
    escritor << D(numero.toLatin1());
    QCOMPARE(datos.toHex(), bytes);
    VCDecimal leido(7);
    VCFlujo flujo(datos);
    flujo >> leido;
    QVERIFY(flujo.atEnd());
    // Compared as text, since == wouldn't accept NaN or notice a lost trailing zero.
    QCOMPARE(leido.toString(), numero);
}

void tst_VCDecimal::imagenDudosa()
{
    const auto lee = [](QByteArray const &hex) {
        VCDecimal d;
        VCFlujo flujo(QByteArray::fromHex(hex));
        flujo >> d;
        return d.toString();
    };
    // Malformed digits give NaN instead of a wrong number.
    QCOMPARE(lee("00000000" + QByteArray(32, '0') + "0a1c"), QString("NaN"));
    QCOMPARE(lee("00000000" + QByteArray(32, '0') + "0015"), QString("NaN"));
    QCOMPARE(lee("7fffffff" + QByteArray(32, '0') + "001c"), QString("Infinity"));
    // Hexadecimal 1800 is 6144, the exponent in the result; the 1 is filled up with zeros to 34
    // digits.
    QCOMPARE(lee("00001800" + QByteArray(32, '0') + "001c"), QString("1.000000000000000000000000000000000E+6144"));
    // The stream ends too early here, and the result is 0, not NaN.
    QCOMPARE(lee("0000"), QString("0"));
}

QTEST_GUILESS_MAIN(tst_VCDecimal)
#include "tst_vcdecimal.moc"
