/*
 * Checks how values turn into the bytes of a field and back: texts in several alphabets, dates,
 * times, numbers and truth values. Most tests pack a value into a slot of fixed size, look at the
 * bytes and unpack them again. Numbers are stored with the highest byte first, and signed ones are
 * shifted up by half the range, so that comparing bytes compares values.
 */
#include "catalogue/dictionary/campo.h"
#include "model/values/vcdato.h"
#include "records/codecscampo.h"
#include <QtTest/QTest>

class tst_codecscampo : public QObject
{
    Q_OBJECT
private slots:
    void textos_data();
    void textos();
    void restoDelHueco();
    void comparadosDondeEstan();
    void fechasYHoras();
    void numeros_data();
    void numeros();
    void numerosQueNoCaben_data();
    void numerosQueNoCaben();
    void enterosConSigno();
    void ordenDeLosBytes();
    void verdaderoYFalso_data();
    void verdaderoYFalso();
};

using ECampo = EMITipoCampo;

void tst_codecscampo::textos_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QByteArray>("bytes");
    QTest::addColumn<QString>("leido");
    const auto fila = [](char const *szNombre, ECampo eTipo, QString const &szTexto, char const *szHex, QString const &szLeido) {
        QTest::newRow(szNombre) << int(eTipo) << szTexto << QByteArray::fromHex(szHex) << szLeido;
    };
    // Three letters make one number in base 40. With A = 12, B = 13 and C = 14 it is 12 x 1600 +
    // 13 x 40 + 14 = 19734 = 0x4D16.
    fila("40: three letters in two bytes", ECampo::Alfa40, "ABC", "4D16", "ABC");
    // Six bytes hold three groups of three, so the J is lost.
    fila("40: nine letters in six", ECampo::Alfa40, "ABCDEFGHIJ", "4D1666BA79F5", "ABCDEFGHI");
    fila("40: folded", ECampo::Alfa40, QString::fromUtf8("ñandú"), "AABA6950", QString::fromUtf8("ÑANDU"));
    // Six bits for each letter: C62C26 splits into 49, 34, 48 and 38 for Ñ, A, N and D.
    fila("64: folded", ECampo::Alfa64, QString::fromUtf8("ñandú"), "C62C26E00000", QString::fromUtf8("ÑANDU"));
    fila("128: as written", ECampo::Alfa128, QString::fromUtf8("ñandú"), "AA8E9AFE000000", QString::fromUtf8("ñandú"));
    fila("256: as written", ECampo::Alfa256, QString::fromUtf8("ñandú"), "5D265B357C0000", QString::fromUtf8("ñandú"));
    fila("128: blanks at the beginning go", ECampo::Alfa128, "  AB", "3CA00000000000", "AB");
    fila("256: and stay", ECampo::Alfa256, "  AB", "00001E2E", "  AB");
    fila("40: blanks inside stay, at the end they go", ECampo::Alfa40, "A B  ", "4B0D0000", "A B");
    // The € becomes a blank. The first one then goes like any blank at the beginning, the second
    // stays between A and B.
    fila("128: a character that it doesn't have", ECampo::Alfa128, QString::fromUtf8("€A€B"), "3C014000000000", "A B");
    // Here too the € becomes a blank, and reading drops it together with the blank after it.
    fila("Latin-1", ECampo::AlfaLatin1, QString::fromUtf8("ñ€ "), "F1202000", QString::fromUtf8("ñ"));
    fila("UTF-16 keeps its blanks", ECampo::AlfaUTF16, QString::fromUtf8("€ "), "20AC00200000", QString::fromUtf8("€ "));
}

void tst_codecscampo::textos()
{
    QFETCH(int, tipo);
    QFETCH(QString, texto);
    QFETCH(QByteArray, bytes);
    // The expected bytes also set the size of the slot, and so how many letters fit.
    QByteArray hueco(bytes.size(), '\0');
    EmpaquetaTexto(ECampo(tipo), texto, hueco.data(), hueco.size());
    QCOMPARE(hueco.toHex().toUpper(), bytes.toHex().toUpper());
    QString leido("before");
    DesempaquetaTexto(ECampo(tipo), leido, hueco.constData(), hueco.size());
    QTEST(leido, "leido");
}

void tst_codecscampo::restoDelHueco()
{
    QByteArray hueco(4, 'x');
    // Four letters fill three bytes, so no group reaches the fourth, and it keeps its old value.
    // Empaqueta128 below clears its spare byte instead.
    Empaqueta64("AB", hueco.data(), 4);
    QCOMPARE(hueco.at(3), 'x');
    hueco = QByteArray(8, 'x');
    Empaqueta128("AB", hueco.data(), 8);
    QCOMPARE(hueco.at(7), '\0');
    QString szTexto;
    // 65535 = 40 x 1600 + 38 x 40 + 15. The 40 is outside the alphabet and reads as a blank, 38 is
    // Y and 15 is Ç.
    Desempaqueta40(szTexto, "\xFF\xFF", 2);                      // no three letters have this value: 40 x 40 x 40 or more
    QCOMPARE(szTexto, QString::fromUtf8(" YÇ"));
    // The units are A, 0 and B; the text ends at the 0.
    DesempaquetaUtf16(szTexto, "\0A\0\0\0B", 6);
    QCOMPARE(szTexto, QString("A"));
}

// Compares every stored text of three characters with every text of up to four, without unpacking the first one.
void tst_codecscampo::comparadosDondeEstan()
{
    const QString szLetras = QString::fromUtf8(" abñ€");
    QStringList textos {QString()};
    // The list grows while it is read: each text shorter than four gets five longer ones, which
    // makes 1 + 5 + 25 + 125 + 625 = 781. The loop ends at the first text of four.
    for (int i = 0; i < textos.size() && textos.at(i).size() < 4; i++) {
        for (QChar c : szLetras)
            textos.append(textos.at(i) + c);
    }
    // The length must be given, as the array would otherwise end at the leading 0. The € has no
    // byte here because Latin-1 lacks it.
    const QByteArray bytes("\0 ab\xF1", 5);
    for (int i = 0; i < 125; i++) {
        // The digits of i in base 5 choose the three bytes: 38 is 1, 2, 3 and gives blank, a, b.
        const char a[] = {bytes.at(i / 25), bytes.at(i / 5 % 5), bytes.at(i % 5)};
        QString szLeido;
        DesempaquetaLatin1(szLeido, a, 3);
        for (QString const &szTexto : qAsConst(textos)) {
            const int nOrden = szLeido.compare(szTexto);
            // ComparaLatin1 must return exactly -1, 0 or 1, hence the sign of nOrden.
            QCOMPARE(ComparaLatin1(a, 3, szTexto), (nOrden > 0) - (nOrden < 0));
        }
    }
}

void tst_codecscampo::fechasYHoras()
{
    char a[4];
    QDate fecha;
    EmpaquetaFecha(QDate(2024, 2, 29), a);
    // 2024 x 512 + 2 x 32 + 29 = 1036381 = 0x0FD05D.
    QCOMPARE(QByteArray(a, 3).toHex(), QByteArray("0fd05d"));
    DesempaquetaFecha(fecha, a);
    QCOMPARE(fecha, QDate(2024, 2, 29));
    EmpaquetaFecha(QDate(), a);
    DesempaquetaFecha(fecha, a);
    QCOMPARE(QByteArray(a, 3), QByteArray(3, '\0'));
    QVERIFY(fecha.isNull());

    QTime hora;
    EmpaquetaHora(QTime(23, 59, 59, 999), a);
    DesempaquetaHora(hora, a);
    QCOMPARE(hora, QTime(23, 59, 59));
    // Three zero bytes are a null date, but as a time they are midnight.
    DesempaquetaHora(hora, "\0\0\0");
    QCOMPARE(hora, QTime(0, 0));

    QDateTime tiempo;
    EmpaquetaDateTime(QDateTime(QDate(3000, 1, 1), QTime(0, 0)), a);
    DesempaquetaDateTime(tiempo, a);
    // Four bytes of seconds since 1970 end at 4294967295, which is this moment; later times are
    // stored as the highest one.
    QCOMPARE(tiempo.toUTC(), QDateTime(QDate(2106, 2, 7), QTime(6, 28, 15), Qt::UTC));
    DesempaquetaDateTime(tiempo, "\0\0\0\0");
    QCOMPARE(tiempo.toSecsSinceEpoch(), 0);
}

void tst_codecscampo::numeros_data()
{
    QTest::addColumn<QString>("numero");
    QTest::addColumn<int>("decimales");
    QTest::addColumn<bool>("signo");
    QTest::addColumn<QByteArray>("bytes");
    QTest::addColumn<QString>("leido");
    // The decimals are multiplied away and half the range is added: 150 + 32768 = 0x8096.
    QTest::newRow("two decimals") << "1.5" << 2 << true << QByteArray("8096") << "1.5";
    QTest::newRow("further decimals are cut") << "-1.239" << 2 << true << QByteArray("7f85") << "-1.23";
    // As a double, 1.15 x 100 falls just below 115 and would be cut to 114.
    QTest::newRow("no way through binary fractions") << "1.15" << 2 << false << QByteArray("73") << "1.15";
    QTest::newRow("zero lies in the middle") << "0" << 0 << true << QByteArray("800000") << "0";
    QTest::newRow("below zero") << "-1" << 0 << true << QByteArray("7fffff") << "-1";
    QTest::newRow("tens are no exponents") << "1E+2" << 0 << false << QByteArray("64") << "100";
    QTest::newRow("the highest of ten bytes") << "1208925819614629174706175" << 0 << false << QByteArray("ffffffffffffffffffff") << "1208925819614629174706175";
    QTest::newRow("the lowest of ten bytes") << "-6044629098073145873530.87" << 2 << true << QByteArray("00000000000000000001") << "-6044629098073145873530.87";
    QTest::newRow("eight bytes with a sign") << "-9223372036854775807" << 0 << true << QByteArray("0000000000000001") << "-9223372036854775807";
}

void tst_codecscampo::numeros()
{
    QFETCH(QString, numero);
    QFETCH(int, decimales);
    QFETCH(bool, signo);
    QFETCH(QByteArray, bytes);
    VCDecimal nValor;
    nValor = numero;
    QByteArray hueco(bytes.size() / 2, '\0');
    QVERIFY(EmpaquetaNumero(nValor, hueco.data(), hueco.size(), decimales, signo));
    QCOMPARE(hueco.toHex(), bytes);
    DesempaquetaNumero(nValor, hueco.constData(), hueco.size(), decimales, signo);
    QTEST(nValor.toString(), "leido");
}

void tst_codecscampo::numerosQueNoCaben_data()
{
    QTest::addColumn<QString>("numero");
    QTest::addColumn<bool>("signo");
    QTest::addColumn<QByteArray>("cercano");
    QTest::newRow("above") << "256" << false << QByteArray("ff");
    QTest::newRow("below an unsigned one") << "-1" << false << QByteArray("00");
    QTest::newRow("above with a sign") << "128" << true << QByteArray("ff");
    // -128 + 128 would give the byte 0. A signed byte therefore goes from -127 to 127, and the
    // closest value is stored as 01.
    QTest::newRow("the lowest one would read as 0") << "-128" << true << QByteArray("01");
    QTest::newRow("far above") << "1E+300" << true << QByteArray("ff");
    QTest::newRow("no number") << "abc" << true << QByteArray("01");
}

void tst_codecscampo::numerosQueNoCaben()
{
    QFETCH(QString, numero);
    QFETCH(bool, signo);
    VCDecimal nValor;
    nValor = numero;
    char c = 'x';
    QVERIFY(!EmpaquetaNumero(nValor, &c, 1, 0, signo));
    // A refused value leaves the slot as it was.
    QCOMPARE(c, 'x');
    const VCFormaValor forma {ECampo::Numerico, 1, 0, signo};
    QVERIFY(!EmpaquetaDato(nValor, forma, &c, false));
    QCOMPARE(c, 'x');
    // With true as the last argument, the closest value that fits is stored instead of refusing.
    QVERIFY(EmpaquetaDato(nValor, forma, &c, true));
    QTEST(QByteArray(1, c).toHex(), "cercano");
}

void tst_codecscampo::enterosConSigno()
{
    char a[8];
    for (int nBytes = 1; nBytes <= 8; nBytes++) {
        // Even one byte holds 100 and -100, so the same values serve for all eight lengths.
        for (long long nValor : {0LL, 1LL, -1LL, 100LL, -100LL}) {
            EmpaquetaNumero(nValor, a, nBytes);
            // 7 is none of the values, so a variable left untouched would show.
            long long nLeido = 7;
            DesempaquetaNumero(nLeido, a, nBytes);
            QCOMPARE(nLeido, nValor);
            int nCorto = 7;
            EmpaquetaNumero(int(nValor), a, nBytes);
            DesempaquetaNumero(nCorto, a, nBytes);
            QCOMPARE(nCorto, int(nValor));
        }
    }
    unsigned int nDir = 0;
    EmpaquetaNumero(0x01020304u, a, 4);
    QCOMPARE(QByteArray(a, 4).toHex(), QByteArray("01020304"));
    DesempaquetaNumero(nDir, a, 3);
    QCOMPARE(nDir, 0x010203u);
}

// Packed values are in the same order as the values. Indexes rely on this.
void tst_codecscampo::ordenDeLosBytes()
{
    // True if each value fits and its bytes are strictly above those of the one before. Equal
    // bytes fail too, as an index couldn't tell such values apart.
    const auto ordenados = [](QList<VCDato> const &datos, VCFormaValor const &forma) {
        QByteArray anterior;
        for (VCDato const &dato : datos) {
            // Packing can leave bytes at the end untouched, so every slot starts with zeros to
            // make them equal.
            QByteArray bytes(forma.nLongitud, '\0');
            if (!EmpaquetaDato(dato, forma, bytes.data(), false) || (!anterior.isEmpty() && memcmp(anterior.constData(), bytes.constData(), size_t(bytes.size())) >= 0))
                return false;
            anterior = bytes;
        }
        return true;
    };
    const auto n = [](char const *sz) { return VCDato(VCDecimal(sz)); };
    // With two decimals, -0.5, 0 and 0.5 become 7FFFFFCE, 80000000 and 80000032.
    QVERIFY(ordenados({n("-300"), n("-0.5"), n("0"), n("0.5"), n("299.99"), n("300")}, {ECampo::Numerico, 4, 2, true}));
    QVERIFY(ordenados({QDate(1, 1, 1), QDate(1999, 12, 31), QDate(2000, 1, 1), QDate(2000, 1, 2), QDate(2000, 2, 1)}, {ECampo::Fecha, 3, 0, false}));
    QVERIFY(ordenados({QTime(0, 0, 1), QTime(1, 0), QTime(23, 0)}, {ECampo::Hora, 3, 0, false}));
    // Ç must come before D, and Ñ between N and O, although their Latin-1 codes lie above all of
    // these letters.
    const QStringList palabras {"", "7", "A", "AB", "B", QString::fromUtf8("Ç"), "D", "N", QString::fromUtf8("Ñ"), "O"};
    for (ECampo eTipo : {ECampo::Alfa256, ECampo::Alfa128, ECampo::Alfa64, ECampo::Alfa40}) {
        QList<VCDato> datos;
        for (QString const &szPalabra : palabras)
            datos.append(szPalabra);
        QVERIFY(ordenados(datos, {eTipo, 10, 0, false}));            // a field of 10 bytes has room for whole groups only
    }
}

void tst_codecscampo::verdaderoYFalso_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<bool>("cierto");
    // Case and a blank at the beginning make no difference.
    for (char const *sz : {"Sí", "si", " True", "Verdadero", "yes", "1"})
        QTest::newRow(sz) << QString::fromUtf8(sz) << true;
    for (char const *sz : {"No", "0", "x", "false", " "})
        QTest::newRow(sz) << QString::fromUtf8(sz) << false;
}

void tst_codecscampo::verdaderoYFalso()
{
    QFETCH(QString, texto);
    QTEST(EsTextoCierto(texto), "cierto");
    QTEST(EsDatoCierto(texto), "cierto");
}

QTEST_GUILESS_MAIN(tst_codecscampo)
#include "tst_codecscampo.moc"
