/*
 * Tests helpers for text and paths: removing accents, cutting between words, checking and cleaning
 * file names, and searching and replacing in scripts. QuitarAcentos(), ValidaNombrePath() and
 * ReemplazarEnScriptText() change their argument in place, so the variable is compared after the
 * call.
 */
#include "boxes/textoyrutas.h"
#include "boxes/files/vcfoundinfile.h"
#include <QtTest/QTest>

class tst_TextoYRutas : public QObject
{
    Q_OBJECT
private slots:
    void acentos();
    void corte_data();
    void corte();
    void nombres_data();
    void nombres();
    void lineasYColumnas();
    void reemplaza();
};

void tst_TextoYRutas::acentos()
{
    QString sz = QStringLiteral(u"Ñandú Ärger Ångström ç\u01FA");
    // Must be taken before the accents are removed. U+01FA doesn't exist in Latin-1 and becomes a
    // question mark.
    QByteArray ba = sz.toLatin1();
    QuitarAcentos(sz);
    QCOMPARE(sz, QStringLiteral(u"Ñandu Arger Angstrom ç\u01FA"));
    QuitarAcentos(ba);
    // The version for bytes keeps the Å that the one for QString turns into A. Both leave ñ and ç
    // alone.
    QCOMPARE(QString::fromLatin1(ba), QStringLiteral(u"Ñandu Arger Ångstrom ç?"));
}

void tst_TextoYRutas::corte_data()
{
    QTest::addColumn<int>("posicion");
    QTest::addColumn<int>("corte");
    // The second word starts at 5. Position 7 goes back to it and 4, the space, goes on to it. 2
    // stays, as no word starts before it except at 0, and 25 and -3 are brought into the text.
    for (auto const &par : {qMakePair(7, 5), qMakePair(4, 5), qMakePair(2, 2), qMakePair(10, 10), qMakePair(25, 10), qMakePair(-3, 0)})
        QTest::addRow("at %d", par.first) << par.first << par.second;
}

void tst_TextoYRutas::corte()
{
    QFETCH(int, posicion);
    QTEST(PosicionParaCortarPalabrasEnteras("hola mundo", posicion), "corte");
}

void tst_TextoYRutas::nombres_data()
{
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<QString>("motivo");                             // a part of it; empty: valid
    QTest::addColumn<QString>("limpio");
    const auto Fila = [](char const *psz, char const *pszMotivo, char const *pszLimpio) {
        QTest::newRow(psz) << QString::fromUtf8(psz) << QString::fromUtf8(pszMotivo) << QString::fromUtf8(pszLimpio);
    };
    Fila("", "vacío", "");
    Fila(".datos", "al principio", "_datos");
    Fila("datos ", "al principio", "datos");
    Fila("a:b", "especiales", "a_b");
    Fila("a\\b", "especiales", "a_b");
    Fila("canción", "acentos", "cancion");
    Fila("com1", "reservado", "_");
    // Two reserved names in a row give a single replacement character.
    Fila("CONPRN", "reservado", "_");
    Fila("Com3.txt", "reservado", "_.txt");
    Fila("CON.txt", "reservado", "_txt");
    Fila("console", "", "console");
    Fila("año", "", "año");
}

void tst_TextoYRutas::nombres()
{
    QFETCH(QString, nombre);
    QFETCH(QString, motivo);
    QString szMensaje;
    QCOMPARE(EsNombrePathValido(nombre, &szMensaje), motivo.isEmpty());
    QVERIFY2(szMensaje.contains(motivo), qPrintable(szMensaje));
    ValidaNombrePath(nombre, '_');
    QTEST(nombre, "limpio");
}

void tst_TextoYRutas::lineasYColumnas()
{
    VCFoundInFile hallado("x");
    QVERIFY(BuscarEnScriptText("xabc\nabcABC\n\nabc", "abc", Qt::CaseInsensitive, &hallado));
    // Lines and columns count from 1, and the empty third line counts too.
    QCOMPARE(hallado.m_anLineas, (QList<int> {1, 2, 2, 4}));
    QCOMPARE(hallado.m_anColumnas, (QList<int> {2, 1, 4, 1}));
    QVERIFY(!BuscarEnScriptText("abc", "", Qt::CaseSensitive, &hallado));
}

void tst_TextoYRutas::reemplaza()
{
    QString szTexto = "aXa";
    QList<int> anPosiciones;
    QVERIFY(ReemplazarEnScriptText(szTexto, "a", anPosiciones, Qt::CaseSensitive, "aa"));
    QCOMPARE(szTexto, QString("aaXaa"));
    // The positions refer to the new text: the second match was at 2 and moved to 3. The inserted
    // "aa" isn't searched again.
    QCOMPARE(anPosiciones, (QList<int> {0, 3}));
    QVERIFY(!ReemplazarEnScriptText(szTexto, "z", anPosiciones, Qt::CaseSensitive, "y"));
}

QTEST_APPLESS_MAIN(tst_TextoYRutas)
#include "tst_textoyrutas.moc"
