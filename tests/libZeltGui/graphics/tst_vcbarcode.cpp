/*
 * Tests bar codes by drawing them into an image and measuring the bars again. Dibuja() paints
 * through VCDrawer and Anchos() turns one pixel row into a string of run widths, which is compared
 * with known patterns, or with an empty string for data that must be refused. At 96 dots per inch
 * and 100% zoom a module is one pixel, so there the widths read directly as modules. Further cases
 * cover printer resolutions, clipping, the parsing of Code 128 data and repeated drawing from one
 * object.
 */
#include "graphics/vcbarcode.h"
#include "graphics/vcdrawer.h"
#include <QImage>
#include <QPainter>
#include <QtTest/QTest>

// Lets the enumeration be stored in a QVariant, which the test table needs for its column.
Q_DECLARE_METATYPE(EMITipoBarCode)
using T = EMITipoBarCode;

class tst_VCBarCode : public QObject
{
    Q_OBJECT
private slots:
    void barras_data();
    void barras();
    void datosQueNoDibujan_data();
    void datosQueNoDibujan();
    void altosYModulo_data();
    void altosYModulo();
    void rectanguloEstrecho();
    void valores128_data();
    void valores128();
    void dibujaDosVecesIgual();
};

static QImage Dibuja(T tipo, QString const &szDato, int nZoom = 100, int nPpp = 96, QSize const &size = {900, 60})
{
    QImage imagen(size, QImage::Format_RGB32);
    // QImage takes its resolution in dots per metre and an inch is 0.0254 m, so 96 dots per inch
    // become 3780.
    imagen.setDotsPerMeterX(qRound(nPpp / 0.0254));
    imagen.setDotsPerMeterY(qRound(nPpp / 0.0254));
    imagen.fill(Qt::white);
    QPainter painter(&imagen);
    // The 20 pixels left free on the left give Anchos() a white run before the first bar.
    VCDrawer::DrawBarCode(&painter, tipo, nZoom, szDato, imagen.rect().adjusted(20, 0, 0, 0));
    return imagen;
}

// Returns the widths of the bars and spaces along a row, from the first bar to the last.
static QString Anchos(QImage const &imagen, int nFila = 10)
{
    QString szAnchos;
    bool bBarra = false;
    int nAncho = 0;
    for (int x = 0; x < imagen.width(); x++) {
        const bool bNegro = qGray(imagen.pixel(x, nFila)) < 128;
        // A width is added only when the colour changes. The white before the first bar is skipped
        // because the string is still empty, and the white after the last bar is never added
        // because no change follows. A blank row thus gives an empty string. Widths are joined
        // without a separator, so one of 301 pixels appears as "301".
        if (bNegro != bBarra) {
            if (bBarra || !szAnchos.isEmpty())
                szAnchos += QString::number(nAncho);
            bBarra = bNegro;
            nAncho = 0;
        }
        nAncho++;
    }
    return szAnchos;
}

void tst_VCBarCode::barras_data()
{
    QTest::addColumn<T>("tipo");
    QTest::addColumn<QString>("dato");
    QTest::addColumn<QString>("anchos");
    // Widths from another encoder, whose wide elements are set to three modules.
    QTest::newRow("EAN-13") << T::Ean13 << "9788425314537" << "11113123121312111322212123111111141122211132123114111312111";
    QTest::newRow("EAN-8") << T::Ean8 << "84160652" << "1111213113222211114111113211111412312122111";
    QTest::newRow("UPC-A") << T::UPC << "042284694728" << "11132111132212221221213113211111111431121132131221221213111";
    QTest::newRow("Code 39, capitals") << T::Code39 << "a1-" << "1311313111311113113131131111311311113131131131311";
    // Extended Code 39 writes "-" as "/M" and "a" as "+A". The expected widths come from the plain
    // Code 39 drawing, so this row relies on that type being right.
    QTest::newRow("Code 39 ext") << T::Code39ext << "-a" << Anchos(Dibuja(T::Code39, "/M+A"));
    // The asterisk is the start and stop character and is not drawn as data. What remains are the
    // two outer patterns, with a space of 2 instead of the usual 1 between them.
    QTest::newRow("Code 39 skips") << T::Code39 << "*" << "131131311" "2" "131131311";
    QTest::newRow("2 of 5") << T::Interleaved25 << "2632" << "111111331311313133111113311";
    // Digits are drawn in pairs, so an odd count is filled up with a 0 at the end: the widths are
    // those of "1230".
    QTest::newRow("2 of 5, odd") << T::Interleaved25 << "123" << "111131131111333131131311311";
    // The data already ends in its two check characters. Weighted from the right by 1, 2, 3 and so
    // on, with "-" as 10, "12-1234" gives 89, and 89 mod 11 = 1; "12-12341" gives 113, and 113 mod
    // 11 = 3.
    QTest::newRow("Code 11") << T::Code11 << "12-123413" << "11331131113113113111311131113113113133111111313131113133111111331";
    QTest::newRow("Code 128 B") << T::Code128 << "BEjemplo" << "2112141321131422111122144131111112422211141341112311312331112";
    // The first letter, in either case, picks the set and is not drawn. The check value is (105 +
    // 1 x 12 + 2 x 34) mod 103 = 82.
    QTest::newRow("Code 128 C") << T::Code128 << "c1234" << "2112321122321311231212412331112";
    QTest::newRow("Codabar") << T::Codabar << "0$" << "1111133" "2" "1133111";
}

void tst_VCBarCode::barras()
{
    QFETCH(EMITipoBarCode, tipo);
    QFETCH(QString, dato);
    QTEST(Anchos(Dibuja(tipo, dato)), "anchos");
}

void tst_VCBarCode::datosQueNoDibujan_data()
{
    QTest::addColumn<T>("tipo");
    QTest::addColumn<QString>("dato");
    QTest::newRow("wrong check digit") << T::Ean13 << "9788425314538";
    // Twelve digits are refused; the missing check digit is not worked out and added.
    QTest::newRow("without check digit") << T::Ean13 << "978842531453";
    QTest::newRow("letter") << T::Ean8 << "8416O652";
    // These are the digits of the valid 84160652 in Arabic script. QChar::isDigit() accepts them,
    // so a check by that alone would let them through.
    QTest::newRow("digits of another script") << T::Ean8 << QString::fromUtf8("٨٤١٦٠٦٥٢");
    QTest::newRow("Code 39 empty") << T::Code39 << "";
    QTest::newRow("2 of 5 with a letter") << T::Interleaved25 << "12A4";
    QTest::newRow("Code 11, wrong check") << T::Code11 << "12-123414";
    QTest::newRow("Code 11, two characters") << T::Code11 << "12";
    QTest::newRow("Code 128 without set") << T::Code128 << "D123";
    QTest::newRow("Code 128 empty") << T::Code128 << "";
    QTest::newRow("unknown type") << T(9) << "123";
}

void tst_VCBarCode::datosQueNoDibujan()
{
    QFETCH(EMITipoBarCode, tipo);
    QFETCH(QString, dato);
    QCOMPARE(Anchos(Dibuja(tipo, dato)), QString());
}

void tst_VCBarCode::altosYModulo_data()
{
    QTest::addColumn<int>("zoom");
    QTest::addColumn<int>("ppp");
    QTest::addColumn<int>("modulo");
    QTest::newRow("screen") << 100 << 96 << 1;
    QTest::newRow("printer") << 100 << 600 << 7;
    QTest::newRow("half on the printer") << 50 << 600 << 4;
    // Even a zoom of 0 must give modules of one pixel, or the bars would vanish.
    QTest::newRow("none") << 0 << 600 << 1;
}

void tst_VCBarCode::altosYModulo()
{
    QFETCH(int, zoom);
    QFETCH(int, ppp);
    QFETCH(int, modulo);
    const QImage imagen = Dibuja(T::Ean13, "9788425314537", zoom, ppp, {900, 200});
    const QString szModulo = QString::number(modulo);
    QVERIFY(Anchos(imagen, 100).startsWith(szModulo.repeated(4)));
    // Only the three guard patterns reach into the lowest 1/21 inch. Between them there are 42 modules of digits.
    const QString szHueco = QString::number(43 * modulo);
    const QString szGuarda = szModulo.repeated(3);
    // ppp / 42 is half of that 1/21 inch, so the row lies in the middle of the strip: 185 at 600
    // dots per inch.
    QCOMPARE(Anchos(imagen, 199 - ppp / 42), szGuarda + szHueco + szGuarda + szHueco + szGuarda);
}

void tst_VCBarCode::rectanguloEstrecho()
{
    QImage imagen(200, 40, QImage::Format_RGB32);
    imagen.fill(Qt::white);
    QPainter painter(&imagen);
    painter.setPen(Qt::red);
    // An EAN-13 symbol is 95 modules wide and cannot fit into 50 pixels. Its bars must end at the
    // rectangle's edge, and the painter must get its red pen back.
    VCDrawer::DrawBarCode(&painter, T::Ean13, 100, "9788425314537", QRect(0, 0, 50, 40));
    for (int x = 50; x < 200; x++)
        QCOMPARE(imagen.pixel(x, 10), qRgb(255, 255, 255));
    QVERIFY(!Anchos(imagen).isEmpty());
    QCOMPARE(painter.pen().color(), QColor(Qt::red));
}

void tst_VCBarCode::valores128_data()
{
    using Valores = QList<int>;
    QTest::addColumn<QString>("dato");
    QTest::addColumn<int>("juego");
    QTest::addColumn<QList<int>>("valores");
    // "juego" is the set the data starts in, 0 to 2 for A to C, or -1 for data that is refused. In
    // that case the list must be empty, even if pairs such as the 12 of "C123" were read before
    // the error.
    QTest::newRow("pairs") << "C1234" << 2 << Valores({12, 34});
    QTest::newRow("lone digit") << "C123" << -1 << Valores();
    QTest::newRow("only the set") << "B" << 1 << Valores();
    QTest::newRow("small letter in set A") << "Aa" << -1 << Valores();
    QTest::newRow("control in set A") << "A\t" << 0 << Valores({73});
    QTest::newRow("functions") << "B#{1|#{2|#{3|#{4|" << 1 << Valores({102, 97, 96, 100});
    QTest::newRow("not in set C") << "C#{3|" << -1 << Valores();
    // In set B the value is the character code less 32, so "a" is 97 - 32 = 65. 99 changes to set
    // C, where "12" is a single value, and 101 changes to set A, where a tab is 9 + 64 = 73. The
    // result is still 1, the set at the start.
    QTest::newRow("changes set") << "Ba#{C|12#{A|\t" << 1 << Valores({65, 99, 12, 101, 73});
    QTest::newRow("same set again") << "B#{B|" << -1 << Valores();
    // 98 shifts only the next character to set B: "a" gives 65 there, then "A" is read in set A
    // again as 33.
    QTest::newRow("one small letter") << "A#{S|aA" << 0 << Valores({98, 65, 33});
    QTest::newRow("shift to set A") << "B#{S|a" << -1 << Valores();
    QTest::newRow("unknown escape") << "B#{5|" << -1 << Valores();
    QTest::newRow("plain number sign") << "B#{1" << 1 << Valores({3, 91, 17});
    QTest::newRow("beyond Latin 1") << QString::fromUtf8("B€") << -1 << Valores();
}

void tst_VCBarCode::valores128()
{
    QFETCH(QString, dato);
    QList<unsigned char> valores;
    QTEST(VCBarCode128::InterpretaDato(dato, dato.size(), valores), "juego");
    QList<int> enteros;
    for (unsigned char nValor : qAsConst(valores))
        enteros << nValor;
    QTEST(enteros, "valores");
}

void tst_VCBarCode::dibujaDosVecesIgual()
{
    // Extended Code 39 replaces characters by pairs, so drawing must not change the stored data,
    // or the second picture would be longer.
    const std::unique_ptr<VCBarCode> pBarCode = VCBarCode::Crea(T::Code39ext);
    pBarCode->SetDato("a-b");
    QImage imagenes[2];
    for (QImage &imagen : imagenes) {
        imagen = QImage(400, 40, QImage::Format_RGB32);
        imagen.fill(Qt::white);
        QPainter painter(&imagen);
        pBarCode->Draw(&painter, imagen.rect());
    }
    // Without this, two blank images would pass as equal.
    QVERIFY(!Anchos(imagenes[0]).isEmpty());
    QCOMPARE(imagenes[0], imagenes[1]);
}

QTEST_MAIN(tst_VCBarCode)
#include "tst_vcbarcode.moc"
