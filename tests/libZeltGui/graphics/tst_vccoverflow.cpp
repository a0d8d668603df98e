/*
 * Checks that the cover flow asks for pictures only when they are needed, finds titles by their
 * beginning, and keeps the same item current when others come and go. Pictures are requested with
 * needImage while painting, so the first test grabs the widget to trigger the requests.
 */
#include "graphics/vccoverflow.h"
#include <QSignalSpy>
#include <QTest>

class tst_VCCoverFlow : public QObject
{
    Q_OBJECT
private slots:
    void pideSoloLoQueSeVe();
    void buscaPorElPrincipio_data();
    void buscaPorElPrincipio();
    void elMismoSigueDelante();
};

void tst_VCCoverFlow::pideSoloLoQueSeVe()
{
    VCCoverFlow flow;
    flow.resize(flow.sizeHint());
    flow.AddItems(1000000);
    QImage roja(10, 10, QImage::Format_RGB32);
    roja.fill(Qt::red);
    // Odd pictures arrive null and must still count as delivered: the second grab may not ask for
    // them again.
    connect(&flow, &VCCoverFlow::needImage, [&](int n) { flow.SetImageItem(n, n % 2 ? QImage() : roja); });
    QSignalSpy pedidas(&flow, &VCCoverFlow::needImage);
    flow.SelectAtIndex(500);
    flow.grab();
    QCOMPARE(flow.grab().toImage().pixelColor(flow.width() / 2, 200), QColor(Qt::red));
    QCOMPARE(pedidas.size(), 19);
    for (const int nIndex : {2000000, 500}) {             // pictures far from the current one are released
        flow.SelectAtIndex(nIndex);
        flow.grab();
    }
    // Around 500 there are 19 pictures, 9 on each side. Index 2000000 is limited to the last item,
    // which has neighbours on one side only, hence 10.
    QCOMPARE(pedidas.size(), 19 + 10 + 19);
    flow.RemoveAllItems();
    flow.SetImageItem(500, roja);                         // arrives too late
    QCOMPARE(flow.grab().toImage().pixelColor(flow.width() / 2, 200), QColor(Qt::black));
}

void tst_VCCoverFlow::buscaPorElPrincipio_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<int>("hallado");
    QTest::newRow("accents and case") << "AR" << 3;
    QTest::newRow("typed with its accent") << "ár" << 3;
    QTest::newRow("round the end") << "n" << 0;
    QTest::newRow("ñ is no n") << "ñ" << 2;
    QTest::newRow("none") << "z" << 1;
}

void tst_VCCoverFlow::buscaPorElPrincipio()
{
    QFETCH(QString, texto);
    VCCoverFlow flow;
    for (char const *pszTitulo : {"Nube", "Arco", "Ñu", "Árbol"})
        flow.AddItem(pszTitulo, QImage());
    // Moves to Arco, so the search for "AR" starts behind it and finds Árbol.
    QTest::keyClick(&flow, Qt::Key_Right);
    flow.Buscar(texto);
    QTEST(flow.GetActual(), "hallado");
}

void tst_VCCoverFlow::elMismoSigueDelante()
{
    VCCoverFlow flow;
    flow.AddItems(5);
    flow.SelectAtIndex(3);
    flow.RemoveItemAt(0);
    QCOMPARE(flow.GetActual(), 2);
    flow.InsertItems(1, 2);
    QCOMPARE(flow.GetActual(), 4);
    // Removes the current item twice: the next one takes its place at 4, then the list ends at 3.
    flow.RemoveItemAt(4);
    flow.RemoveItemAt(4);
    QCOMPARE(flow.GetActual(), 3);
}

QTEST_MAIN(tst_VCCoverFlow)
#include "tst_vccoverflow.moc"
