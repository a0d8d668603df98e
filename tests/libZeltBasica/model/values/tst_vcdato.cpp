/*
 * Checks VCDato, a value that holds a number, text, date, time or date-time and converts between
 * them. In arithmetic and comparisons the left operand decides the type. Tests with a _data
 * function run once per row, the others list their cases in the body. Two tests change the default
 * locale, which the whole process shares, and set it back when they end.
 */
#include "flujo.h"
#include "model/values/vcdato.h"
#include <QVariant>
#include <QtTest>

class tst_VCDato : public QObject
{
    Q_OBJECT
private slots:
    void leidoComoNumero_data();
    void leidoComoNumero();
    void fechasDeTextos();
    void horas();
    void aritmetica_data();
    void aritmetica();
    void comparaEnLaClaseIzquierda();
    void vacios();
    void imagen_data();
    void imagen();
    void deVariant();
};

static VCDecimal N(char const *sz) { return VCDecimal(sz); }

// A date reads as 2024 * 10000 + 1 * 100 + 15 = 20240115. A time reads as whole seconds since
// midnight, 3600 + 60 + 1 = 3661. A date-time counts seconds since 1970; invalid or earlier ones
// give 4294967295, the largest unsigned 32-bit number.
void tst_VCDato::leidoComoNumero_data()
{
    QTest::addColumn<VCDato>("dato");
    QTest::addColumn<QString>("numero");
    QTest::newRow("text stops at the comma") << VCDato(QString("1,5")) << "1";
    QTest::newRow("text with a unit") << VCDato(QString("12abc")) << "12";
    QTest::newRow("true") << VCDato(true) << "1";
    QTest::newRow("date") << VCDato(QDate(2024, 1, 15)) << "20240115";
    QTest::newRow("null date") << VCDato(QDate()) << "0";
    QTest::newRow("time") << VCDato(QTime(1, 1, 1, 900)) << "3661";
    QTest::newRow("date-time") << VCDato(QDateTime(QDate(1970, 1, 2), QTime(0, 0), Qt::UTC)) << "86400";
    QTest::newRow("invalid date-time") << VCDato(QDateTime()) << "4294967295";
    QTest::newRow("before 1970") << VCDato(QDateTime(QDate(1960, 1, 2), QTime(0, 0), Qt::UTC)) << "4294967295";
}

void tst_VCDato::leidoComoNumero()
{
    QFETCH(VCDato, dato);
    const int nTipo = dato.GetTipo();
    // The cast makes this a call on a const object, and the next line calls on a non-const one.
    // Both must give the same number and leave the type alone.
    QTEST(static_cast<VCDato const &>(dato).GetValor().toString(), "numero");
    QTEST(dato.GetValor().toString(), "numero");
    QCOMPARE(dato.GetTipo(), nTipo);
}

void tst_VCDato::fechasDeTextos()
{
    QLocale::setDefault(QLocale("es_ES"));
    // The guard also runs when a failed QCOMPARE leaves the function early.
    const auto restaura = qScopeGuard([] { QLocale::setDefault(QLocale::c()); });
    for (const QDate fecha : {QDate(2024, 12, 31), QDate(1942, 12, 31), QDate(2090, 1, 1)}) {        // printed with two-digit years
        QCOMPARE(VCDato(VCDato(fecha).GetTexto()).GetFecha(), fecha);
        QCOMPARE(VCDato(VCDato(QDateTime(fecha, QTime(9, 30))).GetTexto()).GetTiempo(), QDateTime(fecha, QTime(9, 30)));
    }
    QCOMPARE(VCDato(QDate(2024, 12, 31)).GetTexto(), QString("31/12/24"));
    QCOMPARE(VCDato(QString("2024-12-31")).GetFecha(), QDate(2024, 12, 31));
    // Not the reverse of GetValor: the date reads as this number, but the number doesn't read as a
    // date.
    QVERIFY(!VCDato(20240115).GetFecha().isValid());
    QVERIFY(!VCDato(QString("mañana")).GetFecha().isValid());
}

void tst_VCDato::horas()
{
    QCOMPARE(StringToTime("8"), QTime(8, 0));
    // Hours, minutes, seconds and milliseconds; the fifth part is ignored.
    QCOMPARE(StringToTime("12:30:15:7:9"), QTime(12, 30, 15, 7));
    QVERIFY(StringToTime("").isNull() && StringToTime("8:xx").isNull() && StringToTime("25:00").isNull());
    // Numbers are seconds and wrap at 86400, one day: 90000 leaves 3600, which is 1:00, and -1 is
    // the last second of the day.
    QCOMPARE(VCDato(90000).GetHora(), QTime(1, 0));
    QCOMPARE(VCDato(-1).GetHora(), QTime(23, 59, 59));
    const auto restaura = qScopeGuard([] { QLocale::setDefault(QLocale::c()); });
    for (char const *pszIdioma : {"es_ES", "en_US", "es_MX", "fi_FI", "zh_TW", "ko_KR", "hi_IN"}) {      // different time formats
        QLocale::setDefault(QLocale(pszIdioma));
        // An hour after noon shows whether a 12-hour format loses its half of the day, as 15:00
        // would then come back as 3:00.
        QCOMPARE(VCDato(VCDato(QTime(15, 0)).GetTexto()).GetHora(), QTime(15, 0));
    }
}

// The type of a decides what b means. A text appends it and ignores subtraction, a date takes
// days, and a time takes seconds and wraps at midnight. A date-time adds seconds but subtracts
// days.
void tst_VCDato::aritmetica_data()
{
    QTest::addColumn<VCDato>("a");
    QTest::addColumn<VCDato>("b");
    QTest::addColumn<VCDato>("suma");
    QTest::addColumn<VCDato>("resta");
    const QDateTime t(QDate(2024, 1, 31), QTime(10, 0), Qt::UTC);
    QTest::newRow("numbers") << VCDato(N("1.50")) << VCDato(QString("2")) << VCDato(N("3.50")) << VCDato(N("-0.50"));
    QTest::newRow("text") << VCDato(QString("abc")) << VCDato(5) << VCDato(QString("abc5")) << VCDato(QString("abc"));
    QTest::newRow("date") << VCDato(QDate(2024, 1, 31)) << VCDato(5) << VCDato(QDate(2024, 2, 5)) << VCDato(QDate(2024, 1, 26));
    QTest::newRow("time") << VCDato(QTime(0, 0, 1)) << VCDato(2) << VCDato(QTime(0, 0, 3)) << VCDato(QTime(23, 59, 59));
    QTest::newRow("date-time") << VCDato(t) << VCDato(60) << VCDato(t.addSecs(60)) << VCDato(t.addDays(-60));
}

void tst_VCDato::aritmetica()
{
    QFETCH(VCDato, a);
    QFETCH(VCDato, b);
    QFETCH(VCDato, suma);
    QFETCH(VCDato, resta);
    VCDato mas(a), menos(a);
    mas += b;
    menos -= b;
    QCOMPARE(mas.GetTipo(), a.GetTipo());
    QVERIFY(mas == suma);
    QVERIFY(menos == resta);
    // Numbers that differ only in trailing zeros are equal, so the text is needed to tell 3.50
    // from 3.5.
    QVERIFY(mas.GetTexto() == suma.GetTexto());
}

void tst_VCDato::comparaEnLaClaseIzquierda()
{
    // As a number 10 is above 9, but as text it comes before 9, because the first character
    // decides.
    VCDato n10(10), n9(9), t10(QString("10")), t9(QString("9"));
    QVERIFY(n10 > t9 && n10 >= t9 && !(n10 < t9));
    QVERIFY(t10 < n9 && t10 <= n9 && !(t10 > n9));
}

void tst_VCDato::vacios()
{
    VCDato dato(QString("x"));
    for (int nTipo = 0; nTipo < 5; nTipo++) {
        QVERIFY(!dato.IsEmpty());
        dato.ResetTo(nTipo);
        QCOMPARE(dato.GetTipo(), nTipo);
        QVERIFY(dato.IsEmpty());
        // The next pass needs a value that isn't empty, or its reset would prove nothing.
        dato = VCDato(1);
    }
}

void tst_VCDato::imagen_data()
{
    QTest::addColumn<VCDato>("dato");
    QTest::addColumn<QByteArray>("bytes");
    QTest::newRow("new") << VCDato() << "0000000000" + QByteArray(34, '0') + "0c";
    QTest::newRow("-1.5") << VCDato(N("-1.5")) << "00ffffffff" + QByteArray(32, '0') + "015d";
    QTest::newRow("text") << VCDato(QString("A")) << QByteArray("01000000020041");
    QTest::newRow("date") << VCDato(QDate(1970, 1, 1)) << QByteArray("0200000000") + "00253d8c";
    QTest::newRow("time") << VCDato(QTime(0, 0, 1)) << QByteArray("03000003e8");
    QTest::newRow("date-time") << VCDato(QDateTime(QDate(1970, 1, 1), QTime(0, 0, 1), Qt::UTC)) << QByteArray("0400000000") + "00253d8c" + "000003e8" + "01";
}

void tst_VCDato::imagen()
{
    QFETCH(VCDato, dato);
    QFETCH(QByteArray, bytes);
    QByteArray datos;
    VCFlujo escritor(&datos, QIODevice::WriteOnly);
    escritor << dato;
    QCOMPARE(datos.toHex(), bytes);
    // Starts as text, so reading must replace both the old type and the old content.
    VCDato leido(QString("resto"));
    VCFlujo flujo(datos);
    flujo >> leido;
    QVERIFY(flujo.atEnd());
    // Checked apart, because == converts to the type on the left and could accept equal values of
    // different types.
    QCOMPARE(leido.GetTipo(), dato.GetTipo());
    QVERIFY(leido == dato);
}

void tst_VCDato::deVariant()
{
    QCOMPARE(VCDato(QVariant(-5000000000LL)).GetTexto(), QString("-5000000000"));
    QCOMPARE(VCDato(QVariant(0.1)).GetTexto(), QString("0.100000"));
    // A list has no matching type and gives 0.
    QCOMPARE(VCDato(QVariant(QStringList("x"))).GetTexto(), QString("0"));
    QVariant valor;
    VCDato(QDate(2024, 1, 15)).GetVariant(valor);
    QCOMPARE(valor, QVariant(QDate(2024, 1, 15)));
}

QTEST_GUILESS_MAIN(tst_VCDato)
#include "tst_vcdato.moc"
