/*
 * Checks four SVG-drawn controls by feeding them plain coloured rectangles and reading back single
 * pixels. Because each state gets its own colour, the pixel tells which image the control painted.
 * Svg() builds the pictures and Color() renders the widget off screen, so no test needs a visible
 * window. The tests drive the controls through setters or simulated mouse events, and each one
 * builds its own widget.
 */
#include "graphics/vcsvgbutton.h"
#include "graphics/vcsvgdialgauge.h"
#include "graphics/vcsvgslideswitch.h"
#include "graphics/vcsvgtoggleswitch.h"
#include <QtTest>

class tst_ControlesSvg : public QObject
{
    Q_OBJECT
    static QByteArray Svg(int nAncho, int nAlto, char const *pszColor)
    {
        return QString("<svg xmlns='http://www.w3.org/2000/svg' width='%1' height='%2'><rect width='%1' height='%2' fill='%3'/></svg>")
            .arg(nAncho).arg(nAlto).arg(pszColor).toLatin1();
    }
    static QColor Color(QWidget &widget, int x, int y) { return widget.grab().toImage().pixelColor(x, y); }

private slots:
    void boton()
    {
        VCSvgButton boton;
        QCOMPARE(boton.sizeHint(), QSize(100, 24));
        boton.SetSvg(Svg(60, 30, "red"), Svg(60, 30, "blue"), "no image");
        QCOMPARE(boton.sizeHint(), QSize(60, 30));
        boton.resize(60, 30);
        QCOMPARE(Color(boton, 30, 15), QColor(Qt::red));
        boton.setDown(true);
        QCOMPARE(Color(boton, 30, 15), QColor(Qt::blue));
    }

    void interruptor()
    {
        VCSvgToggleSwitch interruptor;
        interruptor.SetSvg(Svg(40, 20, "red"), Svg(40, 20, "lime"));
        interruptor.resize(40, 20);
        QCOMPARE(Color(interruptor, 20, 10), QColor(Qt::red));
        QTest::mouseClick(&interruptor, Qt::LeftButton);
        // SVG's "lime" is pure green (0, 255, 0), the same as Qt::green; SVG's "green" would be
        // (0, 128, 0) and fail here.
        QCOMPARE(Color(interruptor, 20, 10), QColor(Qt::green));
    }

    void mandoDeslizante()
    {
        VCSvgSlideSwitch mando;
        mando.SetSvg(Svg(100, 20, "white"), QByteArray(), Svg(20, 20, "red"), Svg(20, 20, "lime"));
        mando.resize(100, 20);
        QSignalSpy pulsado(&mando, &QAbstractButton::clicked);
        const auto arrastra = [&mando](QPoint const &desde, QList<int> const &aX) {
            QTest::mousePress(&mando, Qt::LeftButton, {}, desde);
            for (int x : aX) {
                QMouseEvent mueve(QEvent::MouseMove, QPoint(x, 10), Qt::NoButton, Qt::LeftButton, Qt::NoModifier);
                QApplication::sendEvent(&mando, &mueve);
            }
            QTest::mouseRelease(&mando, Qt::LeftButton, {}, QPoint(aX.last(), 10));
        };
        // The knob is 20 pixels wide and rests at the left, so a press at x = 60 misses it and the
        // drag must do nothing.
        arrastra(QPoint(60, 10), {90});
        QVERIFY2(!mando.isChecked(), "not by its knob");
        arrastra(QPoint(10, 10), {50, 95, 120, 150});
        QVERIFY(mando.isChecked());
        QCOMPARE(pulsado.size(), 1);                     // a single click, although the end was reached several times
        QCOMPARE(mando.knobRect(), QRect(80, 0, 20, 20));
        // The knob can travel 100 - 20 = 80 pixels. QTRY_VERIFY keeps the event loop running,
        // which the knob needs to finish its way after the release.
        arrastra(QPoint(90, 10), {60});
        QTRY_VERIFY(!mando.isChecked());                 // released halfway, the knob continues by itself
        QCOMPARE(pulsado.size(), 2);
        QCOMPARE(mando.knobRect().left(), 0);
        mando.resize(20, 20);
        arrastra(QPoint(10, 10), {15});                  // no room to move
    }

    void esfera()
    {
        VCSvgDialGauge esfera;
        // The needle covers x 48 to 52 from the top edge to the centre, so it points up until it
        // is rotated.
        esfera.SetSvg(Svg(100, 100, "white"), QByteArray(), "<svg xmlns='http://www.w3.org/2000/svg' width='100' height='100'><rect x='48' width='4' height='50' fill='red'/></svg>", QByteArray());
        esfera.setAnguloFin(180);
        esfera.resize(100, 100);
        QCOMPARE(Color(esfera, 50, 20), QColor(Qt::red));
        // Half of the 180 degrees is 90, so the needle points right, at (80, 50).
        esfera.setValor(50);
        QCOMPARE(Color(esfera, 80, 50), QColor(Qt::red));
        esfera.setValor(150);
        QCOMPARE(esfera.getValor(), 100);
        QCOMPARE(Color(esfera, 50, 80), QColor(Qt::red));
        esfera.setMaximo(0);
        QCOMPARE(Color(esfera, 50, 20), QColor(Qt::red));
    }
};

QTEST_MAIN(tst_ControlesSvg)
#include "tst_controlessvg.moc"
