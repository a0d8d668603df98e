/*
 * Takes each name of a table through two functions: EsNombrePathValido() has to accept it or give
 * a message with the expected word, and then ValidaNombrePath() has to turn it into the expected
 * name in place.
 */
#include "boxes/nombrepath.h"
#include <QtTest/QTest>

class tst_NombrePath : public QObject
{
    Q_OBJECT
private slots:
    void nombres_data();
    void nombres();
};

void tst_NombrePath::nombres_data()
{
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<QString>("motivo");                             // part of the message; empty: valid name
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
    Fila("CONPRN", "reservado", "_");
    Fila("Com3.txt", "reservado", "_.txt");
    // The dot goes together with CON, while Com3.txt keeps its dot.
    Fila("CON.txt", "reservado", "_txt");
    Fila("console", "", "console");
    Fila("año", "", "año");
}

void tst_NombrePath::nombres()
{
    QFETCH(QString, nombre);
    QFETCH(QString, motivo);
    QString szMensaje;
    QCOMPARE(EsNombrePathValido(nombre, &szMensaje), motivo.isEmpty());
    // Each text contains the empty one, so this says nothing about the message for a valid name.
    QVERIFY2(szMensaje.contains(motivo), qPrintable(szMensaje));
    ValidaNombrePath(nombre, '_');
    QTEST(nombre, "limpio");
}

QTEST_APPLESS_MAIN(tst_NombrePath)
#include "tst_nombrepath.moc"
