/*
 * Checks the shared helpers that write files, judge file names, read numbers, dates and times,
 * load lists from a stream, strip accents and cut text between words. Qt Test runs the private
 * slots in the order of their declaration. Where a slot has a partner ending in _data, that one
 * fills a table first, and the slot then runs once per row. The tests share no state, so they can
 * also be run one by one.
 */
#include "fechas.h"
#include "ficheros.h"
#include "flujo.h"
#include "palabras.h"
#include <QTemporaryDir>
#include <QtTest/QTest>

class tst_Comun : public QObject
{
    Q_OBJECT
private slots:
    void ficheroEnteroOAntiguo();
    void discoLleno();
    void carpetaCerrada();
    void nombrePlano_data();
    void nombrePlano();
    void fecha_data();
    void fecha();
    void deVuelta();
    void listaConCuentaFalsa();
    void acentos();
    void corte_data();
    void corte();
};

// Gives an empty array both for an empty file and for one that can't be opened. So the tests
// compare the result with contents that aren't empty.
static QByteArray Lee(QString const &szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
}

void tst_Comun::ficheroEnteroOAntiguo()
{
    QTemporaryDir carpeta;
    const QString szSenda = carpeta.filePath("datos");
    QVERIFY(EscribeFichero(szSenda, "antiguo"));
    // The writer has already put out three bytes when it reports failure. They must not reach the
    // file: the next line still expects the old content.
    QVERIFY(!EscribeFichero(szSenda, [](QIODevice &f) { f.write("nue"); return false; }));
    QCOMPARE(Lee(szSenda), QByteArray("antiguo"));
    QVERIFY(EscribeFichero(szSenda, "nuevo"));
    QCOMPARE(Lee(szSenda), QByteArray("nuevo"));
    QCOMPARE(QDir(carpeta.path()).entryList(QDir::Files), QStringList("datos"));    // no temporary file is left
    QString szError;
    QVERIFY(!EscribeFichero(carpeta.filePath("no/existe"), "x", &szError));
    QVERIFY(!szError.isEmpty());
}

void tst_Comun::discoLleno()
{
    if (!QFileInfo::exists("/dev/full"))
        QSKIP("needs /dev/full");
    // Linux lets this device be opened, but writing to it fails as on a full disk. The failure
    // must reach the caller even if it shows up late, when buffered bytes are flushed.
    QVERIFY(!EscribeFichero("/dev/full", QByteArray(100000, 'x')));
}

// /proc/self/comm can be written, but its folder accepts no new files. So the file is written in place.
void tst_Comun::carpetaCerrada()
{
    const QString szSenda = "/proc/self/comm";
    if (!QFileInfo::exists(szSenda))
        QSKIP("needs /proc");
    QVERIFY(EscribeFichero(szSenda, "nuevo"));
    // The kernel adds the newline when the name is read. It keeps at most 15 characters, so a
    // longer test name would come back cut.
    QCOMPARE(Lee(szSenda), QByteArray("nuevo\n"));
    QVERIFY(!EscribeFichero(szSenda, [](QIODevice &) { return false; }));
    QCOMPARE(Lee(szSenda), QByteArray("nuevo\n"));
}

void tst_Comun::nombrePlano_data()
{
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<bool>("plano");
    QTest::newRow("plain") << "CLIENTES.kcd" << true;
    QTest::newRow("dots inside") << "a..b" << true;
    QTest::newRow("parent") << ".." << false;
    QTest::newRow("climbs") << "../x" << false;
    // Refused on every platform, also where a backslash is an ordinary character in a file name.
    QTest::newRow("backslash") << "..\\x" << false;
    QTest::newRow("empty") << "" << false;
}

void tst_Comun::nombrePlano()
{
    QFETCH(QString, nombre);
    QTEST(EsNombrePlano(nombre), "plano");
}

void tst_Comun::fecha_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QDate>("leida");
    QTest::newRow("two digits, this century") << "15/1/24" << QDate(2024, 1, 15);
    QTest::newRow("two digits, last century") << "15/1/65" << QDate(1965, 1, 15);
    // Valid only if 00 means 2000, because 1900 was no leap year.
    QTest::newRow("leap day of 2000") << "29/2/00" << QDate(2000, 2, 29);
    QTest::newRow("no leap year") << "29/2/01" << QDate();
    QTest::newRow("four digits") << "31/12/2024" << QDate(2024, 12, 31);
    QTest::newRow("ISO") << "2024-12-31" << QDate(2024, 12, 31);
    // The day is taken as written. Converted to Spanish time, this moment would already be 1
    // January 2025.
    QTest::newRow("with a time zone") << "2024-12-31T23:30:00Z" << QDate(2024, 12, 31);
    QTest::newRow("a day with one") << "2024-12-31+01:00" << QDate(2024, 12, 31);
    QTest::newRow("no date") << "31/31/31" << QDate();
    QTest::newRow("more than one") << "2024-12-31 y 2025-12-31" << QDate();
    QTest::newRow("no year") << "31/12" << QDate();
}

void tst_Comun::fecha()
{
    QFETCH(QString, texto);
    QTEST(LeeFecha(texto, QLocale(QLocale::Spanish, QLocale::Spain)), "leida");
}

// Numbers, dates and times that Qt writes in the short format of a country can be read there. Not tested: times
// in languages that write words around them.
void tst_Comun::deVuelta()
{
    QCOMPARE(LeeHora("10:30:15Z"), QTime(10, 30, 15));
    QCOMPARE(LeeHora("8:30-12:00"), QTime());
    QCOMPARE(LeeFecha("5 helmikuuta 2026", QLocale(QLocale::Finnish)), QDate(2026, 2, 5));         // the "h" isn't the hour
    // Day 17 can't pass for a month, so swapping day and month can't go unnoticed. 16:01 shows
    // whether the afternoon mark of a 12-hour format is understood. There are no seconds, since
    // short formats may drop them.
    const QDateTime momento(QDate(2026, 11, 17), QTime(16, 1));
    QStringList malos;
    const QList<QLocale> idiomas = QLocale::matchingLocales(QLocale::AnyLanguage, QLocale::AnyScript, QLocale::AnyCountry);
    for (QLocale const &idioma : idiomas) {
        const QString szFecha = idioma.toString(momento.date(), QLocale::ShortFormat), szHora = idioma.toString(momento.time(), QLocale::ShortFormat);
        double dImporte;
        // The number needs a minus sign, a decimal separator and, in many countries, a group
        // separator. dImporte is looked at only after a successful read. Comparing exactly is
        // fine, because 1234.5 has an exact binary form.
        if (!LeeNumero(idioma.toString(-1234.5, 'f', 2), idioma, dImporte) || dImporte != -1234.5)
            malos << idioma.name() + ' ' + idioma.toString(-1234.5, 'f', 2);
        if (LeeFecha(szFecha, idioma) != momento.date())
            malos << idioma.name() + ' ' + szFecha;
        if (LeeHora(szHora, idioma) != momento.time() && !QStringList({"dz", "my", "nds"}).contains(idioma.name().section('_', 0, 0)))
            malos << idioma.name() + ' ' + szHora;
    }
    QCOMPARE(malos.join("; "), QString());
}

void tst_Comun::listaConCuentaFalsa()
{
    QByteArray datos;
    // The count announces 4294967280 numbers, about 16 GiB, but a single one follows. The reader
    // must report failure without reserving that room first, and keep the 7 that it did read.
    VCFlujo(&datos, QIODevice::WriteOnly) << quint32(0xFFFFFFF0) << qint32(7);
    VCFlujo flujo(datos);
    QVector<qint32> lista;
    QVERIFY(!LeeLista(flujo, lista));
    QCOMPARE(lista, QVector<qint32>() << 7);
}

void tst_Comun::acentos()
{
    QString sz = QStringLiteral(u"Ñandú Ärger Ångström ç\u01FA");
    // Taken before sz is changed. U+01FA doesn't exist in Latin-1 and becomes a question mark
    // here.
    QByteArray ba = sz.toLatin1();
    QuitarAcentos(sz);
    QCOMPARE(sz, QStringLiteral(u"Ñandu Arger Angstrom ç\u01FA"));
    QuitarAcentos(ba);
    // Unlike the text version, the one for bytes leaves the ring on Å. Both keep Ñ and ç.
    QCOMPARE(QString::fromLatin1(ba), QStringLiteral(u"Ñandu Arger Ångstrom ç?"));
}

void tst_Comun::corte_data()
{
    QTest::addColumn<int>("posicion");
    QTest::addColumn<int>("corte");
    // In "hola mundo" the second word starts at 5. Position 7 is inside it and goes back to 5, and
    // 4 moves past the space. Position 2 stays, since going back to the start of the first word
    // would leave an empty piece. Positions outside the text end up at 0 or 10.
    for (auto const &par : {qMakePair(7, 5), qMakePair(4, 5), qMakePair(2, 2), qMakePair(10, 10), qMakePair(25, 10), qMakePair(-3, 0)})
        QTest::addRow("at %d", par.first) << par.first << par.second;
}

void tst_Comun::corte()
{
    QFETCH(int, posicion);
    QTEST(PosicionParaCortarPalabrasEnteras("hola mundo", posicion), "corte");
}

QTEST_GUILESS_MAIN(tst_Comun)
#include "tst_comun.moc"
