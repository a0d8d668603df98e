/*
 * Draws pictures, figures and text with VCDrawer and checks the resulting pixels. Lienzo runs a
 * drawing function on a white canvas, and Pintado measures which part of it was touched, so most
 * tests only compare rectangles. The same table of aspects serves the screen and the paper tests,
 * where paper is an image with four times the resolution. Other tests look at single pixels, at
 * sizes after scaling, and at the state in which the painter is left.
 */
#include "graphics/vcdrawer.h"
#include <QApplication>
#include <QBuffer>
#include <QImage>
#include <QPainter>
#include <QPdfWriter>
#include <QPixmap>
#include <QtTest/QTest>

// Lets the enum be stored in a QVariant, which the test table needs for its columns.
Q_DECLARE_METATYPE(EMIAspectoDibujoGeneric)
using A = EMIAspectoDibujoGeneric;
using F = ETipoDeFigura;
Q_DECLARE_METATYPE(F)

class tst_VCDrawer : public QObject
{
    Q_OBJECT
private slots:
    void aspectos_data();
    void aspectos();
    void enPapel_data() { aspectos_data(); }
    void enPapel();
    void parteVisible();
    void mosaico();
    void mosaicoMenudoEnPapel();
    void escalas();
    void figuras_data();
    void figuras();
    void clipNoQuedaPuesto();
    void textoDentroDelRectangulo();
};

// Returns the smallest rectangle that contains everything painted on the white background.
static QRect Pintado(QImage const &imagen)
{
    // Starts as a null rectangle, which uniting ignores, so the first painted pixel sets the
    // position. An untouched canvas returns it still null.
    QRect pintado;
    for (int y = 0; y < imagen.height(); y++) {
        for (int x = 0; x < imagen.width(); x++) {
            if (imagen.pixel(x, y) != qRgb(255, 255, 255))
                pintado |= QRect(x, y, 1, 1);
        }
    }
    return pintado;
}

template <class Dibuja> static QImage Lienzo(Dibuja dibuja)
{
    QImage imagen(500, 500, QImage::Format_RGB32);
    imagen.fill(Qt::white);
    QPainter painter(&imagen);
    dibuja(&painter);
    return imagen;
}

void tst_VCDrawer::aspectos_data()
{
    QTest::addColumn<A>("aspecto");
    // Images have their own column because they go to the top left corner in the two proportional
    // aspects, where pixmaps are centred.
    QTest::addColumn<QRect>("pixmap");
    QTest::addColumn<QRect>("image");
    // A picture of 100 x 50 in a square of 400 at (10, 20).
    QTest::newRow("centred") << A::OriginalCentrado << QRect(160, 195, 100, 50) << QRect(160, 195, 100, 50);
    QTest::newRow("stretched") << A::Estirar << QRect(10, 20, 400, 400) << QRect(10, 20, 400, 400);
    QTest::newRow("never larger") << A::ProporcionarSinAmpliar << QRect(160, 195, 100, 50) << QRect(10, 20, 100, 50);
    // The width allows a factor of 4 and the height 8; the smaller one gives 400 x 200. The pixmap
    // leaves 200 free rows, 100 of them above it, so it starts at 120.
    QTest::newRow("proportional") << A::Proporcionar << QRect(10, 120, 400, 200) << QRect(10, 20, 400, 200);
    QTest::newRow("tiles") << A::Mosaico << QRect(10, 20, 400, 400) << QRect(10, 20, 400, 400);
    QTest::newRow("top left") << A::Original << QRect(10, 20, 100, 50) << QRect(10, 20, 100, 50);
    // A value outside the enum must draw nothing.
    QTest::newRow("unknown") << A(6) << QRect() << QRect();
}

void tst_VCDrawer::aspectos()
{
    QFETCH(A, aspecto);
    const QRect rect(10, 20, 400, 400);
    QPixmap pixmap(100, 50);
    pixmap.fill(Qt::blue);
    const QImage image = pixmap.toImage();
    const QImage conPixmap = Lienzo([&](QPainter *p) { VCDrawer::DrawPixmap(p, rect, aspecto, pixmap); });
    QTEST(Pintado(conPixmap), "pixmap");
    QCOMPARE(Lienzo([&](QPainter *p) { VCDrawer::DrawPixmapHdpi(p, rect, aspecto, pixmap); }), conPixmap);
    QTEST(Pintado(Lienzo([&](QPainter *p) { VCDrawer::DrawImage(p, rect, aspecto, image); })), "image");
}

// The same result as on the screen, with four dots for each pixel.
void tst_VCDrawer::enPapel()
{
    QFETCH(A, aspecto);
    QFETCH(QRect, image);
    QImage papel(2000, 2000, QImage::Format_RGB32);
    // A screen has 96 dots per inch here and an inch is 0.0254 m, so this is four times as fine.
    papel.setDotsPerMeterX(qRound(4 * 96 / 0.0254));
    papel.fill(Qt::white);
    QImage dibujo(100, 50, QImage::Format_RGB32);
    dibujo.fill(Qt::blue);
    QPainter painter(&papel);
    // This is the rectangle of the table, (10, 20) with 400 x 400, multiplied by 4. The expected
    // result is the image column multiplied in the same way.
    VCDrawer::DrawImage(&painter, QRect(40, 80, 1600, 1600), aspecto, dibujo);
    painter.end();
    QCOMPARE(Pintado(papel), image.isNull() ? QRect() : QRect(image.topLeft() * 4, image.size() * 4));
}

void tst_VCDrawer::parteVisible()
{
    QImage grande(300, 300, QImage::Format_RGB32);                      // its middle is red
    grande.fill(Qt::blue);
    QPainter(&grande).fillRect(100, 100, 100, 100, Qt::red);
    const QRect rect(50, 50, 100, 100);
    const QPixmap pixmap = QPixmap::fromImage(grande);
    // The picture is larger than the rectangle, so only 100 x 100 of it can be seen: the red
    // middle when centred, the blue corner when placed at the top left. Nothing may be painted
    // outside.
    for (A aspecto : {A::OriginalCentrado, A::Original}) {
        const QRgb esperado = aspecto == A::Original ? qRgb(0, 0, 255) : qRgb(255, 0, 0);
        const QImage conPixmap = Lienzo([&](QPainter *p) { VCDrawer::DrawPixmap(p, rect, aspecto, pixmap); });
        const QImage conImage = Lienzo([&](QPainter *p) { VCDrawer::DrawImage(p, rect, aspecto, grande); });
        QCOMPARE(conPixmap, conImage);
        QCOMPARE(Pintado(conImage), rect);
        // These two pixels lie just inside opposite corners, so the whole visible part has the
        // expected colour.
        QCOMPARE(conImage.pixel(51, 51), esperado);
        QCOMPARE(conImage.pixel(148, 148), esperado);
    }
    QVERIFY(Pintado(Lienzo([&](QPainter *p) { VCDrawer::DrawImage(p, QRect(9, 9, 0, 0), A::Original, grande); })).isNull());
}

void tst_VCDrawer::mosaico()
{
    QImage ficha(10, 10, QImage::Format_RGB32);
    ficha.fill(Qt::blue);
    ficha.setPixel(0, 0, qRgb(255, 0, 0));
    const QImage imagen = Lienzo([&](QPainter *p) { VCDrawer::DrawImage(p, QRect(5, 5, 100, 100), A::Mosaico, ficha); });
    QCOMPARE(imagen.pixel(5, 5), qRgb(0, 0, 255));                      // tiles start at the painter's origin
    // Both coordinates are multiples of 10, so this is the red pixel (0, 0) of a tile.
    QCOMPARE(imagen.pixel(10, 20), qRgb(255, 0, 0));
}

void tst_VCDrawer::mosaicoMenudoEnPapel()
{
    QImage ficha(3, 2, QImage::Format_RGB32);
    ficha.fill(Qt::blue);
    ficha.setPixel(0, 0, qRgb(255, 0, 0));
    QImage papel(2000, 2000, QImage::Format_RGB32);
    papel.setDotsPerMeterX(qRound(4 * 96 / 0.0254));
    QPainter enPapel(&papel);
    VCDrawer::DrawImage(&enPapel, papel.rect(), A::Mosaico, ficha);
    // The 12 x 12 pixels hold whole tiles of 3 x 2. They lie more than 80 tiles from the origin,
    // where a small error in the tile size would have added up. Each pixel covers 4 x 4 dots, and
    // the + 2 reads near its centre.
    for (int x = 250; x < 262; x++) {
        for (int y = 250; y < 262; y++)
            QCOMPARE(papel.pixel(4 * x + 2, 4 * y + 2), x % 3 || y % 2 ? qRgb(0, 0, 255) : qRgb(255, 0, 0));
    }

    QBuffer fichero;
    fichero.open(QIODevice::WriteOnly);
    QPdfWriter pdf(&fichero);
    QPainter enPdf(&pdf);
    VCDrawer::DrawImage(&enPdf, QRect(0, 0, pdf.width(), pdf.height()), A::Mosaico, ficha);
    // Ending the painter completes the PDF, so its size is only final after this.
    enPdf.end();
    QVERIFY2(fichero.size() < 50000, qPrintable(QString::number(fichero.size())));
}

void tst_VCDrawer::escalas()
{
    QPixmap pixmap(33, 20);
    VCDrawer::ScalePixmapKorlan(pixmap, Qt::IgnoreAspectRatio, false);
    // Half of 33 is 16.5, which is rounded up to 17.
    QCOMPARE(pixmap.size(), QSize(17, 10));
    QImage image(100, 50, QImage::Format_RGB32), escalada;
    VCDrawer::ScaleImageHdpi(image, escalada, QSize(400, 30), Qt::KeepAspectRatio, true);
    // The height is the tighter limit: 30 / 50 is 0.6, and 0.6 of 100 is 60.
    QCOMPARE(escalada.size(), QSize(60, 30));
    const qint64 nAntes = image.cacheKey();
    VCDrawer::ScaleImageHdpi(image, image, QSize(100, 50), Qt::KeepAspectRatio, false);
    // Source and target are the same image and the size already fits, so the unchanged key shows
    // that the pixels weren't replaced.
    QCOMPARE(image.cacheKey(), nAntes);
}

void tst_VCDrawer::figuras_data()
{
    QTest::addColumn<F>("figura");
    QTest::addColumn<int>("ancho");
    QTest::addColumn<QRect>("pintado");
    // In the rectangle (10, 10) 101 x 5 or, for closed figures, 101 x 51.
    QTest::newRow("horizontal") << F::LineaHorizontal << 1 << QRect(10, 12, 101, 1);
    // Lines run through the middle of the rectangle: 10 + 101 / 2 = 60 across, and 10 + 5 / 2 = 12
    // down for the horizontal one.
    QTest::newRow("vertical") << F::LineaVertical << 1 << QRect(60, 10, 1, 5);
    // Without an outline the fill is one pixel smaller each way, as the outline would cover the
    // last row and column.
    QTest::newRow("no outline") << F::Rectangulo << 0 << QRect(10, 10, 100, 50);
    QTest::newRow("thin") << F::Rectangulo << 1 << QRect(10, 10, 101, 51);
    // A thicker outline must grow inwards: the painted area is the same as with a width of 1.
    QTest::newRow("thick") << F::Rectangulo << 4 << QRect(10, 10, 101, 51);
    QTest::newRow("round") << F::RectanguloRedondeado << 1 << QRect(10, 10, 101, 51);
    QTest::newRow("ellipse") << F::Elipse << 1 << QRect(10, 10, 101, 51);
    QTest::newRow("unknown") << F(5) << 1 << QRect();
}

void tst_VCDrawer::figuras()
{
    QFETCH(F, figura);
    QFETCH(int, ancho);
    // Counts on the two lines having the lowest values in the enum.
    const bool bLinea = figura <= F::LineaVertical;
    const QRect rect(10, 10, 101, bLinea ? 5 : 51);
    const QImage imagen = Lienzo([&](QPainter *p) { VCDrawer::DrawFigura(p, figura, rect, Qt::black, Qt::yellow, ancho); });
    QTEST(Pintado(imagen), "pintado");
}

void tst_VCDrawer::clipNoQuedaPuesto()
{
    const QRectF clip(0, 0, 30, 30);
    const QImage imagen = Lienzo([&](QPainter *p) {
        p->setPen(Qt::red);
        VCDrawer::DrawFigura(p, F::Rectangulo, QRect(10, 10, 100, 100), Qt::black, Qt::yellow, 1, &clip);
        QCOMPARE(p->pen().color(), QColor(Qt::red));
        QVERIFY(!p->hasClipping());
    });
    // The clip ends at pixel 29 and the figure starts at 10, which leaves 20 pixels each way.
    QCOMPARE(Pintado(imagen), QRect(10, 10, 20, 20));
}

void tst_VCDrawer::textoDentroDelRectangulo()
{
    const QRect rect(100, 100, 60, 12);
    const QImage texto = Lienzo([&](QPainter *p) {
        p->setClipRect(0, 0, 5, 5);                                     // replaced while the text is drawn, then restored
        VCDrawer::DrawText(p, QString(50, 'M'), rect, Qt::AlignLeft | Qt::AlignTop);
        // If the small clip weren't back in place, this would wipe out the text and the check for
        // painted pixels would fail.
        p->fillRect(0, 0, 500, 500, Qt::white);
    });
    QVERIFY(!Pintado(texto).isNull());
    QVERIFY(rect.contains(Pintado(texto)));
    const QImage rico = Lienzo([&](QPainter *p) {
        VCDrawer::DrawTextDocument(p, "<b>" + QString("MMM ").repeated(50) + "</b>", rect);
    });
    QVERIFY(!Pintado(rico).isNull());
    QVERIFY(rect.contains(Pintado(rico)));
}

QTEST_MAIN(tst_VCDrawer)
#include "tst_vcdrawer.moc"
