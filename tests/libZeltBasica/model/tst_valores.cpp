/*
 * Checks three kinds of values on their own, without an application object: a list of texts with
 * their values, a byte buffer that can be compared, resized and streamed, and a set of texts by
 * language. The tests build their own data and can run in any order; the one shared value, the
 * current locale, is put back by idiomas().
 */
#include "libZeltBasica/imagenes.h"
#include "model/values/vcbuffer.h"
#include "model/values/vcenumlist.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QScopedValueRollback>
#include <QtTest/QTest>

class tst_Valores : public QObject
{
    Q_OBJECT
private slots:
    void listaOrdenada();
    void bufferOrden();
    void bufferCrece();
    void bufferImagen();
    void idiomas_data();
    void idiomas();
    void idiomasSuma();
};

void tst_Valores::listaOrdenada()
{
    VCEnumList lista;
    lista.addItem("B", 2);
    lista.addItem("A", 1);
    lista.addItem("A", 10);
    lista.addItemNinguno(0);
    // Texts and values must move together. The two equal texts come out as 10 and 1, the reverse
    // of the order in which they were added, and the dot puts ".Ninguno" before the letters.
    lista.Sort();
    QCOMPARE(lista.m_aszTextos, (QStringList {".Ninguno", "A", "A", "B"}));
    QCOMPARE(lista.m_aValores, (QList<QVariant> {0, 10, 1, 2}));
}

void tst_Valores::bufferOrden()
{
    // Bytes decide first and length only breaks a tie: "xxx" is above "xx" but below "y". Bytes
    // count as unsigned, so 0x80 (128) is above 'y' (121).
    QVERIFY(VCBuffer(3, 'x') > VCBuffer(2, 'x'));
    QVERIFY(VCBuffer(3, 'x') < VCBuffer(1, 'y'));
    QVERIFY(VCBuffer(1, char(0x80)) > VCBuffer(1, 'y'));
    QVERIFY(VCBuffer() < VCBuffer(1, 0));
    QCOMPARE(VCBuffer().memcmp(VCBuffer(0, 'x')), 0);
}

void tst_Valores::bufferCrece()
{
    VCBuffer buffer(2, 'x');
    const VCBuffer copia = buffer;
    // New bytes are zero and the copy keeps its two. A negative size counts as zero.
    buffer.resize(5);
    QCOMPARE(buffer.GetBytes(), QByteArray("xx\0\0\0", 5));
    QCOMPARE(copia.size(), 2);
    buffer.resize(-3);
    QVERIFY(buffer.isEmpty());
}

void tst_Valores::bufferImagen()
{
    const VCBuffer original(QByteArray(2500000, 'z'));
    const QByteArray ba = ImagenDe(original, VCBuffer());
    // Each buffer is preceded by its length in four bytes, and the second one is empty: 4 +
    // 2500000 + 4 + 0.
    QCOMPARE(ba.size(), 4 + 2500000 + 4);
    VCBuffer leido, vacio(1, 'x');
    QVERIFY(LeeImagen(ba, leido, vacio));
    QCOMPARE(leido, original);
    QVERIFY(vacio.isEmpty());

    VCFlujo cortado(QByteArray::fromHex("7fffffff414243"));            // announces two gigabytes, contains three bytes
    cortado >> leido;
    QCOMPARE(cortado.status(), QDataStream::ReadPastEnd);
    QVERIFY(leido.isEmpty());
}

void tst_Valores::idiomas_data()
{
    QTest::addColumn<QLocale>("actual");
    QTest::addColumn<QString>("exacto");
    QTest::addColumn<QString>("aproximado");
    QTest::newRow("held") << QLocale("es_ES") << "hola" << "hola";
    QTest::newRow("other country") << QLocale("es_MX") << "" << "hola";
    QTest::newRow("other language: smallest key") << QLocale("fr_FR") << "" << "hello";
}

void tst_Valores::idiomas()
{
    QFETCH(QLocale, actual);
    // The current locale is static; this restores it at the end of each row, even if a check
    // fails.
    QScopedValueRollback<QLocale> idioma(VCStringsMapIdiomas::m_localeCurrent, actual);
    VCStringsMapIdiomas textos;
    textos.m_aszTextos = {{7274693, "hola"}, {2031841, "hello"}};
    QTEST(textos.GetCurrentString(false), "exacto");
    QTEST(textos.GetCurrentString(true), "aproximado");
    QCOMPARE(VCStringsMapIdiomas("x").GetString(actual), QString("x"));
}

void tst_Valores::idiomasSuma()
{
    VCStringsMapIdiomas uno, dos;
    uno.m_aszTextos = {{7274693, "ab"}};
    dos.m_aszTextos = {{7274693, "cd"}, {2031841, "efgh"}};
    uno += dos;
    // Texts with the same key are joined, and a key missing on the left is added.
    QCOMPARE(uno.m_aszTextos, (QMap<int, QString> {{7274693, "abcd"}, {2031841, "efgh"}}));
    QCOMPARE(uno.GetLongestString(), QString("efgh"));                 // of two equally long texts, the one with the smaller key
    uno += QString("!");
    QCOMPARE(uno.m_aszTextos.value(7274693), QString("abcd!"));
}

QTEST_APPLESS_MAIN(tst_Valores)
#include "tst_valores.moc"
