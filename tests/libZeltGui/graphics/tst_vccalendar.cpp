/*
 * Tests the calendar both as an ordinary widget and as a popup attached to a field. The tests look
 * up its child widgets by type: 42 day cells, the weekday labels, a combo box for the month and a
 * spin box for the year. They keep apart the page on show, which the spin box can change, and the
 * chosen date, which moves only by key, click or setFecha(). The signal fechaSelected stands for a
 * choice by the user, so setFecha() must not emit it.
 */
#include "graphics/vccalendar.h"
#include "graphics/vccalendaritem.h"
#include <QApplication>
#include <QComboBox>
#include <QLabel>
#include <QScreen>
#include <QSignalSpy>
#include <QSpinBox>
#include <QtTest/QTest>

class tst_VCCalendar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void paginas_data();
    void paginas();
    void teclas_data();
    void teclas();
    void fechaDesdeFuera();
    void pulsaUnDia();
    void popupEnLaPantalla();
    void popupEscape();
    void fontEscalada();
};

void tst_VCCalendar::initTestCase()
{
    // Fixes the language before any calendar exists, so that the weekday names do not depend on
    // the machine.
    QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain));
}

// Returns the day numbers in the order in which the cells were created, which the tests take as
// their order on the page. An empty cell counts as 0.
static QList<int> Dias(VCCalendar const &calendario)
{
    QList<int> dias;
    for (VCCalendarItem *pItem : calendario.findChildren<VCCalendarItem *>())
        dias << pItem->getDia();
    return dias;
}

void tst_VCCalendar::paginas_data()
{
    QTest::addColumn<QDate>("fecha");
    QTest::addColumn<bool>("domingo");
    QTest::addColumn<int>("huecos");
    QTest::addColumn<int>("dias");
    // 1 September 2024 is a Sunday. With weeks from Monday it is the seventh cell, after six empty
    // ones; with weeks from Sunday it is the first.
    QTest::newRow("starts on Sunday, weeks on Monday") << QDate(2024, 9, 5) << false << 6 << 30;
    QTest::newRow("starts on Sunday, weeks too") << QDate(2024, 9, 5) << true << 0 << 30;
    QTest::newRow("leap February") << QDate(2024, 2, 1) << false << 3 << 29;
    QTest::newRow("starts on Saturday") << QDate(2024, 6, 1) << true << 6 << 30;
}

void tst_VCCalendar::paginas()
{
    QFETCH(QDate, fecha);
    QFETCH(bool, domingo);
    QFETCH(int, huecos);
    QFETCH(int, dias);
    VCCalendar calendario(nullptr, fecha);
    calendario.setDomingoFirst(domingo);
    const QList<int> mostrados = Dias(calendario);
    QCOMPARE(mostrados.size(), 42);
    QCOMPARE(mostrados.indexOf(1), huecos);
    // With 6 empty cells and 30 days the last day is at index 6 + 30 - 1 = 35, already in the
    // sixth week. This is why the page needs 42 cells.
    QCOMPARE(mostrados.indexOf(dias), huecos + dias - 1);
    QCOMPARE(mostrados.count(0), 42 - dias);
    QCOMPARE(calendario.findChildren<QLabel *>().first()->text(), QLocale().dayName(domingo ? 7 : 1, QLocale::ShortFormat));
}

void tst_VCCalendar::teclas_data()
{
    QTest::addColumn<QDate>("antes");
    QTest::addColumn<int>("tecla");
    QTest::addColumn<QDate>("despues");
    QTest::newRow("left over the year") << QDate(2024, 1, 1) << int(Qt::Key_Left) << QDate(2023, 12, 31);
    QTest::newRow("right over the month") << QDate(2024, 2, 29) << int(Qt::Key_Right) << QDate(2024, 3, 1);
    QTest::newRow("up a week") << QDate(2024, 3, 8) << int(Qt::Key_Up) << QDate(2024, 3, 1);
    // Up goes back seven days while that stays in the month: 8 - 7 = 1 March. From 5 March it
    // would reach 27 February, so it stops at that month's last day instead. Down mirrors this,
    // from 28 December to 1 January.
    QTest::newRow("up to the month's end") << QDate(2024, 3, 5) << int(Qt::Key_Up) << QDate(2024, 2, 29);
    QTest::newRow("down a week") << QDate(2024, 12, 24) << int(Qt::Key_Down) << QDate(2024, 12, 31);
    QTest::newRow("down to the next month") << QDate(2024, 12, 28) << int(Qt::Key_Down) << QDate(2025, 1, 1);
    QTest::newRow("space") << QDate(2024, 3, 5) << int(Qt::Key_Space) << QDate(2024, 3, 5);
}

void tst_VCCalendar::teclas()
{
    QFETCH(QDate, antes);
    QFETCH(int, tecla);
    QFETCH(QDate, despues);
    VCCalendar calendario(nullptr, antes);
    QSignalSpy elegida(&calendario, &VCCalendar::fechaSelected);
    QTest::keyClick(&calendario, Qt::Key(tecla));
    QCOMPARE(calendario.getFecha(), despues);
    // A single signal is expected even when the key also changes the month and year boxes.
    QCOMPARE(elegida.count(), 1);
    QCOMPARE(elegida.at(0).at(0).toDate(), despues);
    QCOMPARE(calendario.findChild<QComboBox *>()->currentIndex(), despues.month() - 1);
    QCOMPARE(calendario.findChild<QSpinBox *>()->value(), despues.year());
}

void tst_VCCalendar::fechaDesdeFuera()
{
    VCCalendar calendario(nullptr, QDate(2024, 1, 31));
    QSignalSpy elegida(&calendario, &VCCalendar::fechaSelected);
    // An invalid date must leave the current one in place.
    calendario.setFecha(QDate());
    QCOMPARE(calendario.getFecha(), QDate(2024, 1, 31));
    calendario.setFecha(QDate(2025, 2, 3));
    QCOMPARE(calendario.findChild<QSpinBox *>()->value(), 2025);
    // February 2025 has 28 days, so 14 of the 42 cells stay empty.
    QCOMPARE(Dias(calendario).count(0), 42 - 28);
    QTest::keyClick(&calendario, Qt::Key_Shift);                        // the beginning of Shift+Tab
    QCOMPARE(elegida.count(), 0);
    // QDate knows no year 0, so the page has no days at all, but the chosen date must survive.
    calendario.findChild<QSpinBox *>()->setValue(0);                    // there is no year 0
    QCOMPARE(Dias(calendario).count(0), 42);
    QCOMPARE(calendario.getFecha(), QDate(2025, 2, 3));
}

void tst_VCCalendar::pulsaUnDia()
{
    VCCalendar calendario(nullptr, QDate(2024, 9, 5));
    calendario.resize(300, 300);
    calendario.show();
    QSignalSpy elegida(&calendario, &VCCalendar::fechaSelected);
    calendario.findChild<QSpinBox *>()->setValue(2023);                 // September 2023 starts on a Friday
    // The cells are fetched after the year has changed, so they are those of the page on show.
    // With weeks from Monday, the Friday is at index 4.
    const QList<VCCalendarItem *> items = calendario.findChildren<VCCalendarItem *>();
    QTest::mouseClick(items.at(0), Qt::LeftButton);                     // an empty cell
    QCOMPARE(elegida.count(), 0);
    QTest::mouseClick(items.at(4), Qt::LeftButton);
    QCOMPARE(elegida.count(), 1);
    QCOMPARE(calendario.getFecha(), QDate(2023, 9, 1));
    // Only a popup closes after a choice; the ordinary widget stays open.
    QVERIFY(calendario.isVisible());
}

void tst_VCCalendar::popupEnLaPantalla()
{
    const QRect pantalla = QGuiApplication::primaryScreen()->availableGeometry();
    QWidget campo;
    campo.resize(100, 20);
    campo.move(pantalla.left() + 10, pantalla.top() + 10);
    campo.show();
    VCCalendar popup(&campo, QDate(2024, 9, 5), true);
    popup.show();
    // The popup should open at the field's lower left corner. The field is 20 pixels high, so its
    // last row is 19.
    QVERIFY((popup.pos() - campo.mapToGlobal(QPoint(0, 19))).manhattanLength() < 10);   // the platform adds a frame
    popup.close();
    // In this corner there is no room below or to the right, so the popup has to open above the
    // field and still lie entirely on the screen.
    campo.move(pantalla.right() - 50, pantalla.bottom() - 30);
    popup.show();
    QVERIFY(pantalla.contains(popup.geometry()));
    QVERIFY(popup.geometry().bottom() < campo.mapToGlobal(QPoint(0, 0)).y());
    for (Qt::Key eTecla : {Qt::Key_Space, Qt::Key_Return}) {
        // Either key chooses the date and closes the popup, so it is shown again for each one.
        popup.show();
        QTest::keyClick(&popup, eTecla);
        QVERIFY(!popup.isVisible());
    }
}

void tst_VCCalendar::popupEscape()
{
    QWidget campo;
    campo.show();
    VCCalendar popup(&campo, QDate(2024, 9, 5), true);
    QSignalSpy elegida(&popup, &VCCalendar::fechaSelected);
    popup.show();
    QTest::keyClick(&popup, Qt::Key_Escape);
    QVERIFY(!popup.isVisible());
    // Escape closes the popup without choosing, so no signal may arrive.
    QCOMPARE(elegida.count(), 0);
}

void tst_VCCalendar::fontEscalada()
{
    VCCalendar calendario;
    QFont font;
    font.setPointSize(12);
    calendario.setFont(font);
    calendario.setAutoescalaFont(true);
    calendario.resize(400, 300);
    calendario.show();
    // The font grows with the widget, from the 12 points set to 15 at 400 x 300, and returns to 12
    // at 230 x 230.
    QCOMPARE(calendario.getFontItem().pointSize(), 15);
    calendario.resize(230, 230);
    QCOMPARE(calendario.getFontItem().pointSize(), 12);
}

QTEST_MAIN(tst_VCCalendar)
#include "tst_vccalendar.moc"
