/*
 * Checks a colour grid that works directly on a list owned by the caller, so the tests change the
 * palette and then look at their own QList. Cells are found as child widgets: the enabled ones
 * hold colours and come first, the disabled ones are free. The tests go from the shape of the grid
 * to adding colours, moving with the keyboard, choosing in a popup and removing a colour from
 * within the signal that reports the choice.
 */
#include "shell/widgets/vcpaletawidget.h"
#include "shell/widgets/vcpaletawidgetitem.h"
#include <QApplication>
#include <QGridLayout>
#include <QSignalSpy>
#include <QtTest/QTest>

class tst_VCPaletaWidget : public QObject
{
    Q_OBJECT
private slots:
    void rejilla_data();
    void rejilla();
    void anade();
    void teclado();
    void popup();
    void quitaAlElegir();
};

// The red component equals the index, so a colour tells where it stood in the list: Colores(4)
// ends with red 3.
static QList<QColor> Colores(int n)
{
    QList<QColor> colores;
    for (int i = 0; i < n; i++)
        colores.append(QColor(i, 0, 0));
    return colores;
}

static QList<VCPaletaWidgetItem *> Celdas(VCPaletaWidget const &paleta)
{
    return paleta.findChildren<VCPaletaWidgetItem *>();
}

void tst_VCPaletaWidget::rejilla_data()
{
    QTest::addColumn<int>("nColores");
    QTest::addColumn<int>("nColumnas");
    QTest::addColumn<int>("nFilas");
    QTest::addColumn<QSize>("rejilla");
    // Ten colours in 4 columns need 3 rows, which makes 12 cells with 2 of them free.
    QTest::newRow("four columns") << 10 << 4 << -1 << QSize(4, 3);
    QTest::newRow("square") << 9 << 0 << 0 << QSize(3, 3);
    // With neither number given, 7 colours get 4 x 2 cells, one of them free.
    QTest::newRow("nearly square") << 7 << 0 << 0 << QSize(4, 2);
    QTest::newRow("rows given") << 7 << 0 << 3 << QSize(3, 3);
    QTest::newRow("empty") << 0 << 4 << -1 << QSize(0, 0);
    // When both numbers are given the grid keeps its 6 cells, even without colours.
    QTest::newRow("empty, both given") << 0 << 3 << 2 << QSize(3, 2);
}

void tst_VCPaletaWidget::rejilla()
{
    QFETCH(int, nColores);
    QFETCH(int, nColumnas);
    QFETCH(int, nFilas);
    QFETCH(QSize, rejilla);
    QList<QColor> colores = Colores(nColores);
    VCPaletaWidget paleta(&colores, nullptr, false, false);
    // setVertical takes the number of columns and setHorizontal the number of rows.
    paleta.setVertical(nColumnas);
    paleta.setHorizontal(nFilas);
    const auto celdas = Celdas(paleta);
    QCOMPARE(celdas.size(), rejilla.width() * rejilla.height());
    if (!celdas.isEmpty())
        QCOMPARE(static_cast<QGridLayout *>(paleta.layout())->columnCount(), rejilla.width());
    for (int i = 0; i < celdas.size(); i++)
        QCOMPARE(celdas.at(i)->isEnabled(), i < nColores);
}

void tst_VCPaletaWidget::anade()
{
    QList<QColor> colores = Colores(7);
    VCPaletaWidget paleta(&colores, nullptr, false, false);       // 4 x 2: one free cell
    // This colour is already in the list at index 3, so it is selected and not added again.
    paleta.addColor(QColor(3, 0, 0));
    QCOMPARE(paleta.getIndexItemSelected(), 3);
    QCOMPARE(colores.size(), 7);
    paleta.addColor(Qt::white);                                   // looks like a free cell
    QCOMPARE(colores.size(), 8);
    // Whether a cell is free must not be decided by its colour, or white would be lost here.
    QVERIFY(Celdas(paleta).last()->isEnabled());
    paleta.addColor(Qt::green);                                   // full: replaces the selected colour
    QCOMPARE(colores.size(), 8);
    QCOMPARE(colores.at(3), QColor(Qt::green));
    // The grid is full and no cell is selected, so there is nothing to replace and blue is
    // dropped.
    paleta.setItemSelected(nullptr);
    paleta.addColor(Qt::blue);
    QVERIFY(!colores.contains(Qt::blue));
}

void tst_VCPaletaWidget::teclado()
{
    QList<QColor> colores = Colores(11);                          // 4 x 3, the last cell free
    VCPaletaWidget paleta(&colores, nullptr, false, true);
    paleta.show();
    QSignalSpy focos(&paleta, &VCPaletaWidget::colorFoco), elegidos(&paleta, &VCPaletaWidget::colorSelected);
    // The index is row * 4 + column. Down from 9 (row 2, column 1) wraps to 1, and Up from 2 wraps
    // to 10. Up from 3 would wrap to 11, the free cell, so it stays. Left from 0 doesn't wrap.
    struct { int nDesde; Qt::Key tecla; int nHasta; } const pasos[] = {
        {0, Qt::Key_Right, 1}, {0, Qt::Key_Down, 4}, {9, Qt::Key_Down, 1}, {2, Qt::Key_Up, 10}, {6, Qt::Key_Up, 2},
        {5, Qt::Key_Left, 4}, {0, Qt::Key_Left, 0}, {3, Qt::Key_Up, 3}, {10, Qt::Key_Right, 10},    // can't move to the free cell
    };
    for (auto const &paso : pasos) {
        paleta.situaFocoByIndex(paso.nDesde);
        // Placing the focus may signal as well. Clearing here leaves just the signals of the key.
        focos.clear();
        QTest::keyClick(&paleta, paso.tecla);
        QCOMPARE(paleta.getIndexItemSelected(), paso.nHasta);
        QCOMPARE(focos.count(), paso.nDesde == paso.nHasta ? 0 : 1);
    }
    QTest::keyClick(&paleta, Qt::Key_Space);
    QCOMPARE(elegidos.count(), 1);
}

void tst_VCPaletaWidget::popup()
{
    QList<QColor> colores = Colores(4);
    // Declared before the palette and so destroyed after it. Otherwise the parent would delete a
    // child that lives on the stack.
    QWidget boton;
    boton.show();
    VCPaletaWidget paleta(&colores, nullptr, true, false);
    // QWidget::setParent drops the window type, yet the palette must still open as a popup.
    paleta.setParent(&boton);
    paleta.show();
    QCOMPARE(QApplication::activePopupWidget(), &paleta);
    QSignalSpy elegidos(&paleta, &VCPaletaWidget::colorSelected);
    QTest::mouseClick(Celdas(paleta).at(2), Qt::LeftButton);
    QCOMPARE(elegidos.count(), 1);
    QCOMPARE(elegidos.at(0).at(0).value<QColor>(), colores.at(2));
    QVERIFY(!paleta.isVisible());
}

// A slot may remove the colour that was just clicked.
void tst_VCPaletaWidget::quitaAlElegir()
{
    QList<QColor> colores = Colores(4);
    VCPaletaWidget paleta(&colores, nullptr, false, false);
    paleta.show();
    // The slot runs inside the mouse handling of the clicked cell, so that cell must survive until
    // the handler returns.
    connect(&paleta, &VCPaletaWidget::colorSelected, &paleta, [&] { paleta.removeColorItem(paleta.getItemSelected()); });
    QTest::mouseClick(Celdas(paleta).at(1), Qt::LeftButton);
    QCOMPARE(colores, QList<QColor>({QColor(0, 0, 0), QColor(2, 0, 0), QColor(3, 0, 0)}));
    // Three colours remain in four cells, so one is free again.
    QCOMPARE(Celdas(paleta).size(), 4);
    QVERIFY(!paleta.getItemSelected());
}

QTEST_MAIN(tst_VCPaletaWidget)
#include "tst_vcpaletawidget.moc"
