/*
 * Draws on a canvas with two pixels for each point and checks that no detail of a pixmap is lost,
 * and that reducing one to half keeps its pixels and only changes its ratio. QT_SCALE_FACTOR is
 * set while static variables are initialised, which happens before main creates the application.
 */
#include "graphics/vcdrawer.h"
#include <QApplication>
#include <QPainter>
#include <QPixmap>
#include <QtTest/QTest>

// Tests a screen with two pixels for each point. The scale must be set before the application is created.
static const bool bDoble = qputenv("QT_SCALE_FACTOR", "2");
using A = EMIAspectoDibujoGeneric;

class tst_VCDrawerDoble : public QObject
{
    Q_OBJECT
private slots:
    void todosLosPixeles();
    void mitadDelSize();
};

void tst_VCDrawerDoble::todosLosPixeles()
{
    QVERIFY(bDoble && qFuzzyCompare(qApp->devicePixelRatio(), 2.0));
    QImage rayas(100, 100, QImage::Format_RGB32);                       // any scaling would destroy these stripes
    for (int x = 0; x < 100; x++) {
        for (int y = 0; y < 100; y++)
            rayas.setPixel(x, y, x % 2 ? qRgb(0, 0, 0) : qRgb(255, 255, 255));
    }
    for (A aspecto : {A::OriginalCentrado, A::Estirar, A::ProporcionarSinAmpliar, A::Proporcionar, A::Mosaico, A::Original}) {
        // The canvas of 100 pixels measures 50 points, the same as the rectangle below. The
        // picture of 100 pixels therefore fits one to one, and all six aspects must give the same
        // stripes.
        QPixmap lienzo(100, 100);
        lienzo.setDevicePixelRatio(2);
        QPainter painter(&lienzo);
        VCDrawer::DrawPixmapHdpi(&painter, QRect(0, 0, 50, 50), aspecto, QPixmap::fromImage(rayas));
        painter.end();
        const QImage imagen = lienzo.toImage();
        for (int x = 0; x < 100; x++)
            QCOMPARE(qGray(imagen.pixel(x, 50)), qGray(rayas.pixel(x, 50)));
    }
}

void tst_VCDrawerDoble::mitadDelSize()
{
    QPixmap pixmap(32, 20);
    VCDrawer::ScalePixmapKorlan(pixmap, Qt::KeepAspectRatio, false);
    // With a ratio of 2, these 32 x 20 pixels cover 16 x 10 points, half of the original size.
    QCOMPARE(pixmap.size(), QSize(32, 20));
    QCOMPARE(pixmap.devicePixelRatio(), 2.0);
}

QTEST_MAIN(tst_VCDrawerDoble)
#include "tst_vcdrawerdoble.moc"
