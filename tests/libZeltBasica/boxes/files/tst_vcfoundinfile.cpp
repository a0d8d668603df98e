#include "boxes/files/vcfoundinfile.h"
#include <QtTest/QTest>

class tst_VCFoundInFile : public QObject
{
    Q_OBJECT
private slots:
    void lineasYColumnas();
    void reemplaza();
};

void tst_VCFoundInFile::lineasYColumnas()
{
    VCFoundInFile hallado("x");
    QVERIFY(BuscarEnScriptText("xabc\nabcABC\n\nabc", "abc", Qt::CaseInsensitive, &hallado));
    QCOMPARE(hallado.m_anLineas, (QList<int> {1, 2, 2, 4}));
    QCOMPARE(hallado.m_anColumnas, (QList<int> {2, 1, 4, 1}));
    QVERIFY(!BuscarEnScriptText("abc", "", Qt::CaseSensitive, &hallado));
}

void tst_VCFoundInFile::reemplaza()
{
    QString szTexto = "aXa";
    QList<int> anPosiciones;
    QVERIFY(ReemplazarEnScriptText(szTexto, "a", anPosiciones, Qt::CaseSensitive, "aa"));
    QCOMPARE(szTexto, QString("aaXaa"));
    QCOMPARE(anPosiciones, (QList<int> {0, 3}));
    QVERIFY(!ReemplazarEnScriptText(szTexto, "z", anPosiciones, Qt::CaseSensitive, "y"));
}

QTEST_APPLESS_MAIN(tst_VCFoundInFile)
#include "tst_vcfoundinfile.moc"
