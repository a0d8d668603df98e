/*
 * Tests the scale calculation and the gauge, thermometer, clock and thumb wheel widgets that go
 * with it. The scale and wheel cases are mostly table driven: a _data slot fills rows, and the
 * slot of the same name runs once per row. Painting is judged by comparing whole renderings or the
 * hue of chosen pixels, and input by sending events straight to widgets that are never shown.
 * Several cases feed in limits such as NaN, infinity, an empty range or a one-pixel widget, where
 * a careless division or conversion would go wrong.
 */
#include "graphics/escalamedidor.h"
#include "graphics/vclockwidget.h"
#include "graphics/vgaugewidget.h"
#include "graphics/vthermometerwidget.h"
#include "graphics/vthumbwheel.h"
#include <QApplication>
#include <QPainter>
#include <QSignalSpy>
#include <QWheelEvent>
#include <QtTest/QTest>

class tst_Instrumentos : public QObject
{
    Q_OBJECT
private slots:
    void escala_data();
    void escala();
    void escalaSinFin_data();
    void escalaSinFin();
    void rangoYValor();
    void fondoTrasCadaCambio();
    void colorDelTermometro_data();
    void colorDelTermometro();
    void reloj();
    void ruedaArrastrada_data();
    void ruedaArrastrada();
    void ruedaTeclas_data();
    void ruedaTeclas();
    void ruedaSinGama();
};

void tst_Instrumentos::escala_data()
{
    QTest::addColumn<double>("min");
    QTest::addColumn<double>("max");
    QTest::addColumn<double>("abajo");
    QTest::addColumn<double>("arriba");
    QTest::newRow("0..300") << 0.0 << 300.0 << 0.0 << 320.0;
    QTest::newRow("already even") << 0.0 << 80.0 << 0.0 << 80.0;
    QTest::newRow("0..100") << 0.0 << 100.0 << -15.0 << 105.0;
    QTest::newRow("both signs") << -50.0 << 100.0 << -60.0 << 100.0;
    QTest::newRow("negative") << -100.0 << -10.0 << -126.0 << -6.0;
    QTest::newRow("away from zero") << 20.0 << 37.0 << 17.5 << 37.5;
    QTest::newRow("0..1") << 0.0 << 1.0 << -0.15 << 1.05;
}

void tst_Instrumentos::escala()
{
    QFETCH(double, min);
    QFETCH(double, max);
    QFETCH(double, abajo);
    QFETCH(double, arriba);
    double dAbajo = min, dArriba = max;
    const bool bMovida = range(min, max, dAbajo, dArriba, 8, false, 5.0);
    // The tolerance is needed because values such as -0.15 and 1.05 have no exact binary form.
    QVERIFY2(qAbs(dAbajo - abajo) < 1e-9 && qAbs(dArriba - arriba) < 1e-9, qPrintable(QString("%1..%2").arg(dAbajo).arg(dArriba)));
    // range() must report true exactly when it moved a limit; only the "already even" row expects
    // false.
    QCOMPARE(bMovida, min != abajo || max != arriba);
}

// These spans are tiny beside their limits, or enormous. Near 1e17 neighbouring doubles are 16
// apart, so a span of 64 holds only four steps, and adding a smaller step may leave the number as
// it was.
void tst_Instrumentos::escalaSinFin_data()
{
    QTest::addColumn<double>("min");
    QTest::addColumn<double>("max");
    QTest::newRow("narrow") << 0.1 << 0.10003;
    QTest::newRow("narrow and negative") << -5000.00002 << -5000.0;
    QTest::newRow("narrow and far") << 1e9 << 1e9 + 1e-4;
    QTest::newRow("beyond whole numbers") << 1e17 << 1e17 + 64;
    QTest::newRow("huge") << -1e300 << 1e300;
}

void tst_Instrumentos::escalaSinFin()
{
    QFETCH(double, min);
    QFETCH(double, max);
    double dAbajo = min, dArriba = max;
    // Returning at all is half of the test: a loop that advances by a step too small to change the
    // number would never end. The result need only enclose the range, not be round.
    range(min, max, dAbajo, dArriba, 8, false, 5.0);
    QVERIFY(dAbajo <= min && dArriba >= max);
}

void tst_Instrumentos::rangoYValor()
{
    VGaugeWidget medidor;
    QCOMPARE(medidor.escalaMaximum(), 320.0);
    // The range starts as 0..300. A minimum equal to the maximum, a maximum equal to the minimum
    // and an infinite maximum must all leave it unchanged.
    medidor.setMinimum(300);
    medidor.setMaximum(0);
    medidor.setMaximum(qInf());
    QCOMPARE(medidor.minimum(), 0.0);
    QCOMPARE(medidor.maximum(), 300.0);
    for (const double dMinimo : {-30.0, 500.0}) {                       // completely below, then above the range before
        // Both limits have to change together. Setting the minimum first would cross them on the
        // way from -30..-10 to 500..520, and setting the maximum first would cross them on the way
        // from 0..300 to -30..-10.
        medidor.SetRango(dMinimo, dMinimo + 20);
        QCOMPARE(medidor.minimum(), dMinimo);
        QCOMPARE(medidor.maximum(), dMinimo + 20);
    }
    QSignalSpy enteros(&medidor, QOverload<int>::of(&VCMedidorWidget::valueChanged));
    QSignalSpy reales(&medidor, QOverload<double>::of(&VCMedidorWidget::valueChanged));
    medidor.setValue(2.7);
    // Setting the same value again must not emit either signal a second time.
    medidor.setValue(2.7);
    QCOMPARE(reales.count(), 1);
    QCOMPARE(reales.at(0).at(0).toDouble(), 2.7);
    QCOMPARE(enteros.count(), 1);
    // The whole-number signal cuts off the fraction, so 2.7 arrives as 2 and not as 3.
    QCOMPARE(enteros.at(0).at(0).toInt(), 2);
    QVERIFY(medidor.setProperty("value", 1e300));
    QCOMPARE(medidor.value(), 1e300);
    // Converting 1e300 to int directly is undefined in C++, so the signal must carry the largest
    // int instead. The value itself is kept, although it lies far above the maximum of 520.
    QCOMPARE(enteros.at(1).at(0).toInt(), std::numeric_limits<int>::max());
    medidor.setValue(qQNaN());
    QCOMPARE(medidor.value(), 0.0);
}

// Calls drawBackground() alone, so nothing from the foreground gets into the picture. The white
// fill matters because a new QImage holds uninitialised pixels, which would make comparisons
// random.
static QImage Fondo(VCDosCapasWidget &widget)
{
    QImage imagen(widget.size(), QImage::Format_ARGB32);
    imagen.fill(Qt::white);
    QPainter painter(&imagen);
    widget.drawBackground(painter);
    return imagen;
}

void tst_Instrumentos::fondoTrasCadaCambio()
{
    VGaugeWidget medidor;
    // Both marks start far above the scale, so that each can be brought into it by a separate step
    // below.
    medidor.setNominal(1e6);
    medidor.setCritical(1e6);
    medidor.setMaximum(80);
    QImage antes = Fondo(medidor);
    medidor.setValue(40);
    // A new value must leave the background as it was, since only the foreground shows it.
    QCOMPARE(Fondo(medidor), antes);
    // Applies one change, renders again and tells whether the picture differs from the last one.
    // The new picture becomes the next reference, so the steps build on each other: the maximum
    // must reach 160 before the critical mark at 120 falls within the range.
    const auto cambia = [&](auto cambio) {
        cambio();
        const QImage ahora = Fondo(medidor);
        const bool bCambia = ahora != antes;
        antes = ahora;
        return bCambia;
    };
    QVERIFY(cambia([&] { medidor.setMaximum(160); }));                  // the ticks stay, only their labels change
    QVERIFY(cambia([&] { medidor.setNominal(80); }));
    QVERIFY(cambia([&] { medidor.setCritical(120); }));
    QVERIFY(cambia([&] { medidor.setScaleLabelOffset(0); }));
    QVERIFY(cambia([&] { medidor.resize(200, 200); }));
    QCOMPARE(antes.size(), QSize(200, 200));
}

void tst_Instrumentos::colorDelTermometro_data()
{
    QTest::addColumn<double>("valor");
    QTest::addColumn<QColor>("color");
    QTest::newRow("below") << -500.0 << QColor(Qt::blue);
    QTest::newRow("normal") << 30.0 << QColor(0, 200, 0);
    QTest::newRow("critical") << 60.0 << QColor(Qt::red);
    QTest::newRow("above the scale") << 1e9 << QColor(Qt::red);
}

void tst_Instrumentos::colorDelTermometro()
{
    QFETCH(double, valor);
    QFETCH(QColor, color);
    VThermometerWidget termometro;
    termometro.resize(300, 307);
    termometro.setValue(valor);
    const QImage imagen = termometro.grab().toImage();
    const QColor bulbo = imagen.pixelColor(150, 267);
    // Only the hue is compared, so shading of the bulb does not matter: blue is 240, green 120 and
    // red 0.
    QCOMPARE(bulbo.hsvHue(), color.hsvHue());
    QCOMPARE(imagen.pixelColor(150, 15).hsvHue() == color.hsvHue(), false);     // never filled to the top
}

void tst_Instrumentos::reloj()
{
    VClockWidget reloj;
    QVERIFY(reloj.isRunning() && reloj.isLocal());
    reloj.setDateTime(QDateTime(QDate(2024, 2, 29), QTime(10, 10, 30)));
    // Setting a time by hand must stop the clock, otherwise the next tick would overwrite it.
    QVERIFY(!reloj.isRunning());
    reloj.setTime(QTime(9, 0));
    QCOMPARE(reloj.dateTime(), QDateTime(QDate(2024, 2, 29), QTime(9, 0)));
    const QImage alasNueve = reloj.grab().toImage();
    reloj.setTime(QTime(21, 0));
    // The dial covers twelve hours, so 9:00 and 21:00 have to look identical, while 15:00 must
    // differ.
    QCOMPARE(reloj.grab().toImage(), alasNueve);
    reloj.setTime(QTime(15, 0));
    QVERIFY(reloj.grab().toImage() != alasNueve);

    reloj.setUTC(2);
    reloj.start();
    // Calling the slot by name updates the time at once, without waiting for a timer.
    QVERIFY(QMetaObject::invokeMethod(&reloj, "updateTime"));
    const QDateTime esperada = QDateTime::currentDateTimeUtc().addSecs(7200);
    // The expected time is UTC moved on by 2 x 3600 seconds, and secsTo() compares moments. A
    // clock that only attached an offset to the present moment would therefore be 7200 seconds
    // out. The five seconds allow for a slow run.
    QVERIFY(qAbs(reloj.dateTime().secsTo(esperada)) < 5);
    QCOMPARE(reloj.time().hour(), esperada.time().hour());
}

void tst_Instrumentos::ruedaArrastrada_data()
{
    QTest::addColumn<double>("ratio");
    QTest::addColumn<bool>("sigue");
    QTest::addColumn<bool>("limitado");
    QTest::addColumn<int>("inicio");
    QTest::addColumn<int>("hasta");
    QTest::addColumn<int>("valor");
    // The wheel is 181 pixels long and has a range of 0 to 360. Beyond its edges, two pixels are one unit.
    QTest::newRow("edge to edge") << 1.0 << false << true << 0 << 180 << 180;
    // A ratio of 2 halves the movement: 180 pixels give 90 units.
    QTest::newRow("slower") << 2.0 << false << true << 0 << 180 << 90;
    QTest::newRow("beyond the edge") << 1.0 << false << true << 0 << 400 << 180;
    QTest::newRow("beyond, unlimited") << 1.0 << false << false << 0 << 200 << 200;
    // 300 + 180 = 480 lies past the end. Without wrapping the value stops at 360; with wrapping,
    // in the next row, it goes on to 480 - 360 = 120.
    QTest::newRow("past the end") << 1.0 << false << true << 300 << 180 << 360;
    QTest::newRow("past the end, on") << 1.0 << true << true << 300 << 180 << 120;
}

void tst_Instrumentos::ruedaArrastrada()
{
    QFETCH(double, ratio);
    QFETCH(bool, sigue);
    QFETCH(bool, limitado);
    QFETCH(int, inicio);
    QFETCH(int, hasta);
    QFETCH(int, valor);
    for (bool bTracking : {true, false}) {
        VThumbWheel rueda(0, 360, 10, inicio, Qt::Horizontal);
        rueda.resize(181, 20);
        rueda.setTransmissionRatio(ratio);
        rueda.setWrapsAround(sigue);
        rueda.setLimitedDrag(limitado);
        rueda.setTracking(bTracking);
        // A click with the right button must not move the wheel.
        QTest::mouseClick(&rueda, Qt::RightButton, {}, QPoint(90, 5));
        QCOMPARE(rueda.value(), inicio);
        QTest::mousePress(&rueda, Qt::LeftButton, {}, QPoint(0, 5));
        QMouseEvent mueve(QEvent::MouseMove, QPoint(hasta, 5), Qt::NoButton, Qt::LeftButton, Qt::NoModifier);
        QApplication::sendEvent(&rueda, &mueve);
        // Without tracking the value stays at its start during the drag and is only taken over on
        // release.
        QCOMPARE(rueda.value(), bTracking ? valor : inicio);
        QMouseEvent suelta(QEvent::MouseButtonRelease, QPoint(hasta, 5), Qt::LeftButton, Qt::NoButton, Qt::NoModifier);
        QApplication::sendEvent(&rueda, &suelta);
        // The release comes at the same position as the move, so it must not add any further
        // movement.
        QCOMPARE(rueda.value(), valor);
    }
}

// Arrow keys work only along the wheel's own axis, and Up and Left lower the value. The page and
// end keys work in both orientations; Page Up subtracts the 10 given to the constructor.
void tst_Instrumentos::ruedaTeclas_data()
{
    QTest::addColumn<int>("tecla");
    QTest::addColumn<int>("horizontal");
    QTest::addColumn<int>("vertical");
    QTest::newRow("Left") << int(Qt::Key_Left) << 49 << 50;
    QTest::newRow("Right") << int(Qt::Key_Right) << 51 << 50;
    QTest::newRow("Up") << int(Qt::Key_Up) << 50 << 49;
    QTest::newRow("Down") << int(Qt::Key_Down) << 50 << 51;
    QTest::newRow("Page Up") << int(Qt::Key_PageUp) << 40 << 40;
    QTest::newRow("Home") << int(Qt::Key_Home) << 0 << 0;
    QTest::newRow("End") << int(Qt::Key_End) << 100 << 100;
}

void tst_Instrumentos::ruedaTeclas()
{
    QFETCH(int, tecla);
    VThumbWheel horizontal(0, 100, 10, 50, Qt::Horizontal);
    VThumbWheel vertical(0, 100, 10, 50, Qt::Vertical);
    QTest::keyClick(&horizontal, Qt::Key(tecla));
    QTest::keyClick(&vertical, Qt::Key(tecla));
    QTEST(horizontal.value(), "horizontal");
    QTEST(vertical.value(), "vertical");

    // An angle delta of 120 is one notch of an ordinary mouse wheel. A negative one raises the
    // value, here by two units, from 50 to 52.
    QWheelEvent muesca(QPointF(5, 5), QPointF(5, 5), QPoint(), QPoint(0, -120), Qt::NoButton, Qt::NoModifier,
                       Qt::NoScrollPhase, false);
    horizontal.setValue(50);
    QApplication::sendEvent(&horizontal, &muesca);
    QCOMPARE(horizontal.value(), 52);
}

void tst_Instrumentos::ruedaSinGama()
{
    // Both limits are 7, so the range has length 0, and wrapping around must not divide by it.
    VThumbWheel rueda(7, 7, 1, 7, Qt::Vertical);
    rueda.setWrapsAround(true);
    rueda.setCogCount(0);
    // A cog count of 0 is refused and the 17 cogs stay.
    QCOMPARE(rueda.cogCount(), 17);
    // A side of one pixel leaves no length to divide by, neither when painting, which grab()
    // forces, nor when clicking.
    for (QSize const &size : {QSize(20, 100), QSize(20, 1), QSize(1, 20)}) {
        rueda.resize(size);
        rueda.grab();
        QTest::mouseClick(&rueda, Qt::LeftButton);
        QCOMPARE(rueda.value(), 7);
    }
}

QTEST_MAIN(tst_Instrumentos)
#include "tst_instrumentos.moc"
