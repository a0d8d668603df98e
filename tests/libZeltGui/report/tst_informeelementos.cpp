/*
 * Checks how report items are read from XML, computed and drawn: their place, text, pictures,
 * barcodes, graphs, page breaks and behaviour in the designer. Most tests put one item into a
 * small XML report, read it with InformePrueba, paint it on a SalidaImagen and compare the painted
 * pixels, converted back to millimetres, with the expected rectangle. Tests that need a whole run
 * over several records use Corrida and compare the printed texts as one string. Designer tests
 * send mouse events to a section shown in a view, then look at the item in the scene and at what
 * would be saved.
 */
#include "informecorrido.h"
#include "informeprueba.h"
#include "report/definition/veradizouserfunction.h"
#include "report/items/veradizobarcodeitem.h"
#include "report/items/veradizobarcoderenderer.h"
#include "report/items/veradizographitem.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizolineitem.h"
#include "report/items/veradizotextitem.h"
#include "report/items/veradizowidgetrenderer.h"
#include <QBuffer>
#include <QGraphicsView>
#include <QPdfWriter>
#include <QProcess>
#include <QStandardItemModel>
#include <QTemporaryDir>
#include <QTextDocument>
#include <QtTest/QSignalSpy>
#include <QtTest/QTest>

// Qt Test runs the private slots in the order in which they are declared, and before a slot it
// calls the one with the same name plus _data to fill its table. Each test builds its own report,
// so none relies on what another has left behind.
class tst_InformeElementos : public QObject
{
    Q_OBJECT
private slots:
    void dondeSePinta_data();
    void dondeSePinta();
    void dibujoAmpliado();
    void alturaAutomatica();
    void sitioDinamico();
    void estiloDeCadaEtiqueta();
    void textosLargos();
    void idiomas();
    void funcionDeUsuario();
    void dibujosPorRegistro();
    void dibujoEstatico();
    void textoPartido();
    void letraDeLaVistaPrevia();
    void paginasElegidas_data();
    void paginasElegidas();
    void giroDeLaPagina();
    void guardarNoMueve();
    void arrastres_data();
    void arrastres();
    void lineaEnElDisenador();
    void codigoLegible();
    void barrasEnUnTrazo();
    void textosDelCodigo_data();
    void textosDelCodigo();
    void sitioDelCodigo_data();
    void sitioDelCodigo();
    void argumentosDeZint();
    void sinZintNoHayCodigo();
    void graficoPorRegistro();
    void widgetImpreso_data();
    void widgetImpreso();
};

// Gives the bytes of a PNG file with a single colour. The fill is needed because a new QImage has
// undefined pixels. The buffer needn't be opened here, since QImage::save() opens a closed device
// for writing.
static QByteArray Png(QSize const &size, QColor const &color)
{
    QImage imagen(size, QImage::Format_RGB32);
    imagen.fill(color);
    QBuffer png;
    imagen.save(&png, "PNG");
    return png.data();
}

// Wraps items in a detail section 30 mm high. Its data source is called 'd', so tests that need
// records must define a source with this id.
static QString Detalle(QString const &szItems)
{
    return "<details><detail height='30' datasource='d'><items>" + szItems + "</items></detail></details>";
}

// Each row has an item and the rectangle its ink must cover, in whole millimetres of the page. The
// parameter n in the expressions is 3, set by dondeSePinta().
void tst_InformeElementos::dondeSePinta_data()
{
    QTest::addColumn<QString>("item");
    QTest::addColumn<QRect>("milimetros");                              // the section is at (20, 50), the right margin at 190
    // Without other attributes this place gives x = 20 + 10 = 30 and y = 50 + 5 = 55.
    const QString szSitio = " posX='10' posY='5' width='40' height='10' ";
    const auto caja = [&](char const *szMas, QRect const &rect) {
        QTest::addRow("rectangle %s", szMas) << "<rectangle lineStyle='nopen' fillStyle='solid'" + szSitio + szMas + "/>" << rect;
    };
    caja("", {30, 55, 40, 10});
    // If one coordinate is an expression, both fixed ones are dropped: x = 20 + 3 = 23, and y = 50
    // because dynPosY is missing.
    caja("dynPosX='$P{n}'", {23, 50, 40, 10});
    // With dynOffset the results are added to the fixed values: x = 20 + 10 + 3 = 33, y stays at
    // 55, and the height is 10 + 2 = 12.
    caja("dynPosX='$P{n}' dynHeight='2' dynOffset='1'", {33, 55, 40, 12});
    // A dynamic width of 0 keeps the fixed 40, while the height becomes 2 * 3 = 6.
    caja("dynWidth='0' dynHeight='&lt;% 2 * $P{n} %>'", {30, 55, 40, 6});
    // Pinning moves one edge and leaves the other where it was. To the left, the box runs from 20
    // to 70, so it is 50 wide. To the right, it runs from 30 to 190, so it is 160 wide.
    caja("pinToLeft='1'", {20, 55, 50, 10});
    caja("pinToRight='1'", {30, 55, 160, 10});
    // The section ends at 50 + 30 = 80, which leaves 80 - 55 = 25 for the height. Without
    // autoHeight, as in the last of these rows, fitTo has no effect.
    caja("autoHeight='1' fitTo='section'", {30, 55, 40, 25});
    caja("autoHeight='1' fitTo='pfooter'", {30, 55, 40, 45});
    caja("fitTo='section'", {30, 55, 40, 10});
    // The pen is centred on the outline, so a width of 2 adds 1 on each side: 40 x 10 becomes 42 x
    // 12, starting at (29, 54).
    QTest::newRow("ellipse") << "<ellipse lineWidth='2'" + szSitio + "/>" << QRect(29, 54, 42, 12);
    QTest::newRow("label's background") << "<label bgMode='fb' backcolor='red'" + szSitio + ">a</label>" << QRect(30, 55, 40, 10);
    // A label without text prints nothing, not even its background. The expected null rectangle is
    // also what an untouched page gives.
    QTest::newRow("empty label") << "<label bgMode='fb' backcolor='red'" + szSitio + "/>" << QRect();
    QTest::newRow("label pinned to the left")           // its height is that of the text
        << "<label bgMode='fb' backcolor='red' fontName='DejaVu Sans' fontSize='12' pinToLeft='1'" + szSitio + ">a</label>" << QRect(20, 55, 50, 6);
    // The line runs from right to left, yet pinning moves its right end to 190. With 1 for half
    // the pen at both ends it covers 29 to 191, which is 162.
    QTest::newRow("line pinned") << "<line lineWidth='2' fromX='50' fromY='5' toX='10' toY='5' pinToRight='1'/>" << QRect(29, 54, 162, 2);
    // dynLineWidth replaces the fixed width, so the stroke is 4 wide, from 18 to 22. Of the 29
    // painted in height, 4 belong to the pen, 2 at each end.
    QTest::newRow("line upwards to its section")
        << "<line lineWidth='2' dynLineWidth='4' fromY='5' toY='2' autoHeight='1' fitTo='section'/>"
        << QRect(18, 50, 4, 29);
    // The picture has 20 x 10 pixels and the box is 40 x 10 mm. If the aspect ratio is kept, the
    // picture fills only half of the width, so its alignment shows.
    const auto dibujo = [&](char const *szMas, QRect const &rect) {
        QTest::addRow("image %s", szMas) << "<image" + szSitio + szMas + ">" + Png({20, 10}, Qt::blue).toBase64() + "</image>" << rect;
    };
    dibujo("", {30, 55, 20, 10});
    // 66 is Qt::AlignRight (2) plus Qt::AlignBottom (64). The 20 mm of picture then start at 30 +
    // 40 - 20 = 50.
    dibujo("alignment='66' transformMode='smooth'", {50, 55, 20, 10});
    dibujo("aspectRatio='ignore'", {30, 55, 40, 10});
    // Expanding fills the whole width, so the height grows to 40 / 2 = 20, more than the box has.
    // The picture still starts at the top of the box, although 132 means centred both ways.
    dibujo("aspectRatio='expand' alignment='132'", {30, 55, 40, 20});
    // The box now ends at 190, and the picture goes to its right end without any alignment: 190 -
    // 20 = 170.
    dibujo("pinToRight='1'", {170, 55, 20, 10});
    dibujo("dynPosX='$P{n}' dynPosY='1'", {23, 51, 20, 10});
    // The square drawing is limited by the height of the box, 10 mm, and so is also 10 wide.
    QTest::newRow("svg") << "<image format='svg'" + szSitio
        + "><![CDATA[<svg width='4' height='4'><rect width='4' height='4'/></svg>]]></image>" << QRect(30, 55, 10, 10);
}

// At a printer's resolution an enlarged picture isn't smoothed for every dot, but it still fills its place.
void tst_InformeElementos::dibujoAmpliado()
{
    InformePrueba informe;
    QVERIFY(informe.Lee(Detalle("<image posX='10' posY='5' width='40' height='10' transformMode='smooth'>" + Png({20, 10}, Qt::blue).toBase64() + "</image>")));
    // 635 dpi are 635 / 25.4 = 25 pixels per millimetre, hence the division by 25 below.
    SalidaImagen salida(635);
    informe.Pinta(informe.currentDetail(), &salida, {20, 50});
    const QRect pintado = salida.Pintado();
    QCOMPARE(QRect(pintado.topLeft() / 25.0, pintado.size() / 25.0), QRect(30, 55, 20, 10));
}

void tst_InformeElementos::dondeSePinta()
{
    QFETCH(QString, item);
    InformePrueba informe;
    // The parameter must exist before the item is painted, since the expressions of several rows
    // use it.
    informe.def.addParameter("n", 3);
    QVERIFY(informe.Lee(Detalle(item)));
    SalidaImagen salida(127);
    informe.Pinta(informe.currentDetail(), &salida, {20, 50});
    // 127 dpi are 5 pixels per millimetre. Dividing a QPoint or QSize by a double rounds to the
    // nearest integer, so an edge that is one or two pixels off still gives the same millimetre.
    const QRect pintado = salida.Pintado();
    QTEST(QRect(pintado.topLeft() / 5.0, pintado.size() / 5.0), "milimetros");

    SalidaImagen html(127);
    html.setOutput(VERadizoOutput::Html);                               // gets the item, but draws nothing
    informe.Pinta(informe.currentDetail(), &html, {20, 50});
    QCOMPARE(html.aEntregados, salida.aEntregados);
    QVERIFY(html.Pintado().isNull());
}

// The automatic height is the same when the item is measured and when it is painted. It is computed again for each record.
void tst_InformeElementos::alturaAutomatica()
{
    // The first word is the tag. section(' ', 0, 0) takes it out again for the closing tag, so
    // "field wordbreak='1'" ends with "field". The content 0 is the column of the data source.
    for (QString szItem : {"field wordbreak='1'", "text resource='datasource'"}) {
        InformePrueba informe;
        // Two lines of text are two records: "Ag", which fits on one line, and forty words, which
        // need many lines at a width of 40 mm. The fixed height of 1 mm is too low for both, so it
        // can't be mistaken for a computed one.
        QVERIFY(informe.Abre("<datasources><datasource id='d' type='txt'>Ag\n" + QString("Agua ").repeated(40)
                             + "</datasource></datasources>"
                             + Detalle("<" + szItem + " autoHeight='1' width='40' height='1'>0</" + szItem.section(' ', 0, 0) + ">")));
        SalidaImagen salida;
        // Measures with the properties of salida but without drawing, as when pages are counted
        // before they are printed.
        VERadizoNullOutput cuenta(&salida);
        QVector<double> adAlturas;
        do {
            informe.Pinta(informe.currentDetail(), &cuenta);
            const double dContada = informe.Elemento()->realMetricSize().height();
            informe.Pinta(informe.currentDetail(), &salida);
            adAlturas.append(informe.Elemento()->realMetricSize().height());
            QCOMPARE(adAlturas.last(), dContada);
            // The space between the lowest ink and the bottom of the item, in millimetres. If it
            // is negative, the text is cut off. If it is large, the height was computed for
            // another text or width.
            const double dHueco = adAlturas.last() - salida.Pintado().bottom() / 10.0;
            QVERIFY2(dHueco > 0.5 && dHueco < 3, qPrintable(QString::number(dHueco)));
        } while (informe.nextRecord(nullptr));
        // One line must be 4 to 8 mm high. The second record must exceed 35 mm, which shows that
        // the height of the first one wasn't kept.
        QVERIFY(adAlturas[0] > 4 && adAlturas[0] < 8 && adAlturas[1] > 35);
    }
}

// If expressions give the position and width of an item, it is printed like one with these values.
void tst_InformeElementos::sitioDinamico()
{
    const QString szTexto = QString("Agua ").repeated(20);
    for (QString szItem : {"label autoHeight='1' wordbreak='1'", "text autoHeight='1'", "barcode code='1' barcodeType='20'"}) {
        QVector<QRectF> aSitios;
        // Three ways to say x = 7 and width = 30: fixed values, expressions that replace other
        // fixed values, and expressions added to them (4 + 3 and 20 + 10).
        for (char const *szSitio : {"posX='7' width='30'", "width='50' dynPosX='7' dynWidth='30'",
                                    "posX='4' width='20' dynPosX='3' dynWidth='10' dynOffset='1'"}) {
            InformePrueba informe;
            QVERIFY(informe.Lee(Detalle("<" + szItem + " height='9' " + szSitio + ">" + szTexto + "</" + szItem.section(' ', 0, 0) + ">")));
            SalidaImagen salida;
            informe.Pinta(informe.currentDetail(), &salida);
            // value(0) gives a null rectangle if nothing was delivered. The test then fails at the
            // comparison with 70 instead of reading past the end.
            aSitios.append(salida.aEntregados.value(0));
        }
        // 7 mm are 70 at 10 pixels per millimetre. The whole rectangles are compared, so a height
        // computed with the old width is noticed too: the text would wrap differently.
        QVERIFY2(aSitios[0].left() == 70 && aSitios[1] == aSitios[0] && aSitios[2] == aSitios[0], qPrintable(szItem));
    }
}

// A label sets only what it needs in the painter. So it must look the same whatever was painted before.
void tst_InformeElementos::estiloDeCadaEtiqueta()
{
    // Paints szAntes and then the same label, and returns only the label's part of the page.
    const auto ultimo = [](QString const &szAntes) {
        InformePrueba informe;
        informe.Lee(Detalle(szAntes + "<label posY='20' width='40' height='10' fontUnderline='1'>Texto</label>"));
        SalidaImagen salida(127);
        informe.Pinta(informe.currentDetail(), &salida);
        // At 5 pixels per millimetre the label's place, y = 20 and 40 x 10 mm, is the area from y
        // = 100 with 200 x 50 pixels.
        return salida.imagen.copy(0, 100, 200, 50);
    };
    // Each of these leaves the painter with something different, such as another font size, pen
    // colour, rotation, missing pen or wide pen. The reference is the label painted with nothing
    // before it.
    for (char const *szAntes : {"<label width='9' height='9' fontSize='20' fontUnderline='1'>a</label>", "<label forecolor='red'>a</label>",
                                "<label rotation='90' fontUnderline='1'>a</label>", "<rectangle lineStyle='nopen'/>",
                                "<line lineWidth='3'/>"})
        QVERIFY2(ultimo(szAntes) == ultimo({}), szAntes);
}

// A text that is too long is cut at its end, however it is aligned.
void tst_InformeElementos::textosLargos()
{
    // One text runs from left to right, the other from right to left. The end to be cut is
    // therefore on opposite sides.
    for (QString szTexto : {QString("Bartholomew Featherstonehaugh"), QString::fromUtf8("محمد علي الحسن بن يوسف الطويل")}) {
        QList<QImage> imagenes;
        // Left, right and centred in Qt's numbers. Because the text is wider than the 20 mm of the
        // label, no free space is left to distribute and the three images must be identical.
        for (int nAlineado : {1, 2, 4}) {
            InformePrueba informe;
            QVERIFY(informe.Lee(Detalle(QString("<label width='20' height='5' alignment='%1'>%2</label>").arg(nAlineado).arg(szTexto))));
            SalidaImagen salida;
            informe.Pinta(informe.currentDetail(), &salida);
            imagenes.append(salida.imagen);
        }
        QVERIFY(imagenes[0] == imagenes[1] && imagenes[0] == imagenes[2]);
    }
}

void tst_InformeElementos::idiomas()
{
    InformePrueba informe;
    // The first language in the list is the default. There is no German translation, so "de" falls
    // back to the Spanish text until LeaveBlank turns this off.
    QVERIFY(informe.Lee("<options><language>es,en,de</language></options>"
                        + Detalle("<label tr='1'><tr lang='es'>Hola</tr><tr lang='en'>Hello</tr></label>")));
    QCOMPARE(informe.Impreso(), QString("Hola"));
    informe.def.option()->setCurrentLanguage("en");
    QCOMPARE(informe.Impreso(), QString("Hello"));
    informe.def.option()->setCurrentLanguage("de");
    QCOMPARE(informe.Impreso(), QString("Hola"));
    informe.def.option()->setLanguageRole(VERadizoPageOption::LeaveBlank);
    QCOMPARE(informe.Impreso(), QString("-"));
}

void tst_InformeElementos::funcionDeUsuario()
{
    // Changes the text of the field after it has been computed. The cast is valid because only a
    // field refers to this function. The object is declared before the report, so it is destroyed
    // after it.
    struct Mayusculas : VERadizoUserFunction {
        void updateValue(VERadizoItem *item, VERadizoOutput *, VERadizoEvaluator *) override
        {
            auto *pCampo = static_cast<VERadizoFieldItem *>(item);
            pCampo->setDisplayValue(pCampo->printableText().toUpper());
        }
    } mayusculas;
    InformePrueba informe;
    informe.def.addUserFunction("m", &mayusculas);
    // The second field names a function that isn't registered. It must print its text unchanged,
    // which gives "A" and "a".
    QVERIFY(informe.Lee(Detalle("<field ftype='tpl' funcID='m'>a</field><field ftype='tpl' funcID='otra'>a</field>")));
    QCOMPARE(informe.Impreso(0) + informe.Impreso(1), QString("Aa"));
}

void tst_InformeElementos::dibujosPorRegistro()
{
    const QTemporaryDir carpeta;
    // One row for each record and one column for each way to supply a picture: PNG bytes, base64
    // text, QImage, file path, file URL and SVG text.
    QStandardItemModel modelo(4, 6);
    for (int nFila : {0, 1, 3}) {                                       // the third record has no picture
        const QColor color = nFila == 3 ? Qt::blue : Qt::red;
        const QByteArray png = Png({4, 4}, color);
        const QString szSenda = carpeta.filePath(color.name().mid(1) + ".png");
        QVERIFY(QImage::fromData(png).save(szSenda));
        const QString szSvg = QString("<svg width='1' height='1'><rect width='1' height='1' fill='%1'/></svg>").arg(color.name());
        const QVariantList valores = {png, QString(png.toBase64()), QImage::fromData(png), szSenda, "file://" + szSenda, szSvg};
        for (int n = 0; n < valores.size(); n++)
            modelo.setData(modelo.index(nFila, n), valores.at(n));
    }
    // The number after each '>' is the column that holds the picture. In the one with
    // resource='file' the content is an expression that gives the path.
    for (QString szImagen : {"resource='datasource'>0", "resource='datasource' format='b64'>1", "resource='datasource'>2",
                             "resource='filefromds'>3",
                             "resource='file'>$D{3}", "resource='urlfromds'>4", "resource='datasource' format='svg'>5"}) {
        InformePrueba informe;
        informe.def.addItemModel("m", &modelo);
        QVERIFY(informe.Abre("<datasources><datasource id='d' type='model' modelID='m'/></datasources>"
                             + Detalle("<image width='9' height='9' " + szImagen + "</image>")));
        SalidaImagen salida(25);
        QVector<qint64> anDibujos;
        // The attributes are put before both strings so that a failure shows which variant it was.
        // The expected colours are red, red, white and blue: a record without a picture must not
        // repeat the one before.
        QCOMPARE(szImagen + informe.EnCadaFila([&] {
            // Each record gets its own page. Otherwise the red of the second one would still be
            // there when the third paints nothing.
            salida.newPage();
            informe.Pinta(informe.currentDetail(), &salida);
            anDibujos.append(informe.Elemento<VERadizoImageItem>()->imageData()->pixmap.cacheKey());
            return salida.imagen.pixelColor(4, 4).name();
        }).join(' '), szImagen + "#ff0000 #ff0000 #ffffff #0000ff");
        // The first two records have equal pictures, so the pixmap must be the same object and not
        // a second decoding. The variant with an expression is exempt.
        QVERIFY2(anDibujos[0] == anDibujos[1] || szImagen.contains('$'), "decoded again");
    }
}

void tst_InformeElementos::dibujoEstatico()
{
    InformePrueba informe, copia;
    // The second image has no content. Its HTML must be a comment with its id instead of a broken
    // picture.
    QVERIFY(informe.Lee(Detalle("<image htmlWidth='50%' alignment='4'>" + Png({3, 2}, Qt::red).toBase64() + "</image><image id='no'/>")));
    auto *pDibujo = informe.Elemento<VERadizoImageItem>();
    pDibujo->updateContent();                                           // the pixmap is now the only copy
    pDibujo->resetImage();
    // Writes the definition and reads it into another report. The 3 x 2 pixels must survive,
    // although the pixmap has to be encoded again for this.
    QVERIFY(VERadizoXMLDefReader(&copia.def).read(nullptr, Escrito(informe.def)));
    QCOMPARE(copia.Elemento<VERadizoImageItem>()->imageData()->pixmap.size(), QSize(3, 2));
    QCOMPARE(pDibujo->toHtml(), "<div style=\"margin-top: 10px; margin-bottom: 10px;\" align=\"center\"><img src=\"data:image/png;base64,"
                 + pDibujo->toBase64() + "\" width=\"50%\" /></div>");
    QCOMPARE(informe.Elemento<VERadizoImageItem>(1)->toHtml(), QByteArray("<!-- Invalid image. Item ID: no -->"));
}

// A text that continues on several pages. The PDF must contain every word once and in
// order, and no part may be higher than its room.
void tst_InformeElementos::textoPartido()
{
    // aszPalabras collects the words in the order in which they must be found in the PDF, while
    // szHtml gets the same words with markup. The tags are written with &lt; because they are text
    // inside the XML.
    QStringList aszPalabras;
    QString szHtml;
    for (int i = 0; i < 300; i++) {
        aszPalabras.append(QString("w%1").arg(i));
        // A new paragraph starts at the words 0, 70, 140, 210 and 280, so there are page breaks
        // within paragraphs as well as near their ends.
        szHtml += (i % 70 ? " " : "&lt;p>") + aszPalabras.last();
    }
    szHtml += "&lt;ol>";
    for (int i = 1; i <= 9; i++) {
        // The number of a list item isn't in the HTML. It is drawn by the text layout, but
        // pdftotext finds it as a word of its own.
        aszPalabras << QString("%1.").arg(i) << "item";
        szHtml += "&lt;li>item";
    }
    szHtml += "&lt;/ol>&lt;table>";
    for (int i = 0; i < 20; i++) {
        aszPalabras << QString("a%1").arg(i) << QString("b%1").arg(i);
        szHtml += QString("&lt;tr>&lt;td>a%1&lt;td>b%1").arg(i);
    }
    szHtml += "&lt;/table>";
    InformePrueba informe;
    QVERIFY(informe.Lee(Detalle("<text autoHeight='1' canBreak='1' width='60' height='5'>" + szHtml + "</text>")));
    const QTemporaryDir carpeta;
    QPdfWriter pdf(carpeta.filePath("a.pdf"));
    // 254 dpi are 10 dots per millimetre, the scale used in the comparisons and in the arguments
    // of pdftotext below.
    pdf.setResolution(254);
    SalidaImagen salida;
    salida.setPainter(new QPainter(&pdf));
    auto *pTexto = informe.Elemento<VERadizoTextItem>();
    pTexto->adjustSize(&salida);
    // Not even one line fits in 1 mm. Then breakTo() returns -1 and must leave the text whole, so
    // that it can be tried again on the next page.
    QCOMPARE(pTexto->breakTo(1, &salida), -1.0);
    QVERIFY(!pTexto->isBroken());
    int nPaginas = 0;
    do {
        // Takes as much of the remaining text as fits in 30 mm and returns the height used.
        // paint() draws this part, and isBroken() tells whether more follows. The limit of 20
        // pages ends the loop if the text doesn't advance.
        const double dUsado = pTexto->breakTo(30, &salida);
        QVERIFY(dUsado > 0 && dUsado <= 30 && nPaginas++ < 20);
        pTexto->paint(&salida, {10, 10});
        // The part lies at (10, 10) mm and is 60 mm wide, times 10. Its height is the one returned
        // by breakTo(), not the 30 mm available.
        QCOMPARE(pTexto->itemData()->partRect, QRectF(100, 100, 600, dUsado * 10));
        pdf.newPage();
    } while (pTexto->isBroken());
    // The PDF is completed when its painter ends, so this must happen before pdftotext reads the
    // file.
    salida.deletePainter();
    QProcess pdftotext;
    // Reads only the upper 450 dots, 45 mm, of each page. A part starts at 10 mm and ends at 40 mm
    // at the latest, so text that runs further down is missing from the words.
    pdftotext.start("pdftotext", {"-layout", "-r", "254", "-x", "0", "-y", "0", "-W", "2000", "-H", "450", carpeta.filePath("a.pdf"), "-"});
    QVERIFY(pdftotext.waitForFinished());
    // simplified() turns line breaks and form feeds into single spaces, so the empty last page
    // doesn't matter.
    QCOMPARE(QString(pdftotext.readAllStandardOutput()).simplified().split(' '), aszPalabras);

    int nContadas = 0;                                                  // without printing, the text must have as many parts
    // After the last part isBroken() is false, hence the extra condition to enter the loop. The
    // next breakTo() starts again with the beginning of the text.
    for (; nContadas == 0 || pTexto->isBroken(); nContadas++) {
        pTexto->breakTo(30, &salida);
        pTexto->dummyPaint(&salida, {});
    }
    QVERIFY(nPaginas > 3 && nContadas == nPaginas);
}

// A text has the same height in the preview as on paper. Otherwise the preview would have other page breaks.
void tst_InformeElementos::letraDeLaVistaPrevia()
{
    InformePrueba informe;
    // At 120 dpi this font is 20.25 * 120 / 72 = 33.75 pixels high. The fraction matters: if only
    // one of the two outputs rounded it, their heights would differ.
    QVERIFY(informe.Lee(Detalle("<text width='60' height='9' autoHeight='1'>&lt;span style='font-size:20.25pt'>a&lt;/span></text>")));
    SalidaImagen salida(120);
    informe.Pinta(informe.currentDetail(), &salida);
    const QSizeF enPapel = informe.Elemento()->realMetricSize();
    salida.setOutput(VERadizoOutput::Preview);
    informe.Pinta(informe.currentDetail(), &salida);
    // 20.25 pt are about 7.1 mm. A lower item would mean that the size in the HTML was ignored.
    QVERIFY(enPapel.height() > 7);
    QCOMPARE(informe.Elemento()->realMetricSize(), enPapel);
}

void tst_InformeElementos::paginasElegidas_data()
{
    QTest::addColumn<QString>("seleccion");
    QTest::addColumn<QString>("paginas");                               // selected pages of 1 to 8
    // An empty selection means all pages. The rows that expect "" check that a selection without
    // any valid page isn't taken for an empty one.
    QTest::newRow("none given") << "" << "12345678";
    QTest::newRow("list") << "1,3-5,,8" << "13458";
    QTest::newRow("no number") << "x" << "";
    // A range whose end is before its start adds nothing, but the entries after it still count.
    QTest::newRow("backwards") << "5-3,2" << "2";
    QTest::newRow("without end") << "7-2000000000" << "78";
    QTest::newRow("all beyond the last") << "100000-100001" << "";
}

void tst_InformeElementos::paginasElegidas()
{
    QFETCH(QString, seleccion);
    SalidaImagen salida(10);
    salida.setPageRanges(seleccion);
    QString szPaginas;
    for (int n = 1; n <= 8; n++)
        szPaginas += salida.isPageInRange(n) ? QString::number(n) : QString();
    QTEST(szPaginas, "paginas");
    // The range up to 2000000000 must not be stored page by page, which would take gigabytes.
    QVERIFY(salida.pageRangeList().size() < 100000);
    QVERIFY(!VERadizoNullOutput(&salida).isPageInRange(0));
}

void tst_InformeElementos::giroDeLaPagina()
{
    SalidaImagen salida;
    // One output serves for all angles, so a rotation must replace the one before. If 180 were
    // added to the 90 before it, the page would be turned by 270 and have its sides swapped.
    for (int nGrados : {45, 90, 180, 270, -90}) {
        salida.setRotationAngle(nGrados);
        salida.rotatePainter(salida.painter());
        const QRect pagina = salida.painter()->transform().mapRect(QRect(0, 0, 2100, 2970));
        // The turned page must lie at the origin again, with its sides swapped after a quarter
        // turn in either direction. 45 degrees isn't accepted and leaves the page upright.
        QCOMPARE(pagina, nGrados % 180 && nGrados != 45 ? QRect(0, 0, 2970, 2100) : QRect(0, 0, 2100, 2970));
    }
}

namespace {

// A section of the designer with one item. The view shows a pixel for each unit of the scene, from (-50, -50).
struct Disenador {
    // Puts the item into the section, which is itself the scene, and selects it. The grid is 10
    // units wide in both directions, and the drag tests depend on this.
    explicit Disenador(QString const &szItem)
    {
        informe.Lee(Detalle(szItem));
        pItem = informe.Elemento();
        pItem->updateForEditor();
        pSeccion = informe.currentDetail();
        pSeccion->addItem(pItem);
        pSeccion->gridX = pSeccion->gridY = 10;
        pSeccion->snapToGridX = pSeccion->snapToGridY = true;
        pItem->setSelected(true);
        vista.setScene(pSeccion);
        vista.setSceneRect(-50, -50, 400, 300);
        // Larger than the scene rectangle, so everything is visible without scrolling. The view
        // centres the scene, so points must be converted with mapFromScene() before they are sent.
        vista.resize(500, 400);
        vista.show();
    }

    // Drags with the left button from one scene point to another. sendEvent() returns after the
    // event has been handled, so the result can be checked at once.
    void Arrastra(QPoint const &desde, QPoint const &hasta, Qt::KeyboardModifiers teclas = {})
    {
        const auto envia = [&](QEvent::Type tipo, QPoint const &punto, Qt::MouseButton boton, Qt::MouseButtons botones) {
            const QPoint local = vista.mapFromScene(punto);
            // The keys are given only with the moves. Qt would take Ctrl in a press as a request
            // to toggle the selection, and the item would no longer be selected.
            QMouseEvent evento(tipo, local, vista.viewport()->mapToGlobal(local), boton, botones,
                               tipo == QEvent::MouseMove ? teclas : Qt::NoModifier);
            QApplication::sendEvent(vista.viewport(), &evento);
        };
        // A move without a button comes first, as with a real mouse, so the item sees the pointer
        // over a handle or its body before the press.
        envia(QEvent::MouseMove, desde, Qt::NoButton, Qt::NoButton);
        envia(QEvent::MouseButtonPress, desde, Qt::LeftButton, Qt::LeftButton);
        envia(QEvent::MouseMove, hasta, Qt::NoButton, Qt::LeftButton);
        envia(QEvent::MouseButtonRelease, hasta, Qt::LeftButton, Qt::NoButton);
    }

    // pItem and pSeccion point into this report. The view is declared last and so destroyed first,
    // while the scene it shows still exists.
    InformePrueba informe;
    VERadizoItem *pItem;
    VERadizoSection *pSeccion;
    QGraphicsView vista;
};

}

void tst_InformeElementos::guardarNoMueve()
{
    // Values such as 3.3 mm and 0.5 mm don't fall on the grid, so snapping or rounding to whole
    // units would change what is saved. The reference is a report that has not been in the
    // designer.
    for (QString szItem : {"<label id='a' posX='25' posY='3.3' width='25' height='0.5'>a</label>",
                           "<line id='a' fromX='25' toX='3.3' toY='1'/>"}) {
        InformePrueba motor;
        QVERIFY(motor.Lee(Detalle(szItem)));
        Disenador disenador(szItem);
        disenador.pItem->updateForEditor();                             // must not move the item to the grid
        QCOMPARE(Escrito(disenador.informe.def), Escrito(motor.def));
        // Shows that the comparison notices a move: after this one, the saved texts must differ.
        disenador.pItem->offsetPastePos();
        QVERIFY(Escrito(disenador.informe.def) != Escrito(motor.def));
    }
}

void tst_InformeElementos::arrastres_data()
{
    QTest::addColumn<QPoint>("desde");                                  // the item is (20, 20) to (120, 60)
    QTest::addColumn<QPoint>("hasta");
    QTest::addColumn<bool>("bloqueado");
    QTest::addColumn<QRectF>("resultado");
    // The drag is (16, 5), so the body would go to (36, 25). With a grid of 10, 36 becomes 40 and
    // the half in 25 goes down to 20.
    QTest::newRow("body snaps, a half toward zero") << QPoint(50, 40) << QPoint(66, 45) << false << QRectF(40, 20, 100, 40);
    // The corner goes to (1, 30) and snaps to (0, 30). The opposite corner stays at (120, 60),
    // which gives 120 x 30.
    QTest::newRow("top left, from inside") << QPoint(21, 21) << QPoint(2, 31) << false << QRectF(0, 30, 120, 30);
    // Only the vertical part counts at this handle. The top goes to 0, and the bottom stays at 60.
    QTest::newRow("top") << QPoint(70, 19) << QPoint(0, 0) << false << QRectF(20, 0, 100, 60);
    // The corner (120, 60) moves by (26, 32) to (146, 92) and snaps to (150, 90), so the size is
    // 130 x 70.
    QTest::newRow("bottom right") << QPoint(121, 61) << QPoint(147, 93) << false << QRectF(20, 20, 130, 70);
    // An item can't be turned inside out. It keeps a width of 12, and the left edge stays at 20.
    QTest::newRow("right, past the left") << QPoint(120, 40) << QPoint(-30, 0) << false << QRectF(20, 20, 12, 40);
    // The left edge stops at 120, where the right one was, and the width is again 12.
    QTest::newRow("left, past the right") << QPoint(20, 40) << QPoint(150, 0) << false << QRectF(120, 20, 12, 40);
    QTest::newRow("locked body") << QPoint(50, 40) << QPoint(90, 90) << true << QRectF(20, 20, 100, 40);
    QTest::newRow("locked handle") << QPoint(120, 60) << QPoint(190, 90) << true << QRectF(20, 20, 100, 40);
}

void tst_InformeElementos::arrastres()
{
    QFETCH(QPoint, desde);
    QFETCH(QPoint, hasta);
    QFETCH(bool, bloqueado);
    Disenador disenador("<rectangle/>");
    VERadizoItem *pItem = disenador.pItem;
    pItem->resize({100, 40});
    pItem->setPos(20, 20);
    pItem->itemData()->locked = bloqueado;
    disenador.Arrastra(desde, hasta);
    QTEST(QRectF(pItem->pos(), pItem->currentSize()), "resultado");
    // Converts the position and size on the screen to millimetres. Turned back into units of the
    // scene, they must give the same rectangle.
    pItem->updateForSave();
    QTEST(QRectF(VERadizoScale().mmToPoint(pItem->itemData()->metricPos), VERadizoScale().mmToSize(pItem->itemData()->metricSize)),
          "resultado");
}

void tst_InformeElementos::lineaEnElDisenador()
{
    Disenador disenador("<line/>");
    auto *pLinea = static_cast<VERadizoLineItem *>(disenador.pItem);
    const auto enEscena = [&] { return pLinea->line().translated(pLinea->pos()); };
    // A new line has no length, so there is nothing to click on.
    QVERIFY(pLinea->shape().isEmpty());
    pLinea->setLine({100, 10, 10, 100});
    // The line satisfies x + y = 110. Both accepted points are about 2.8 units away from it, one
    // on each side. (20, 20) is inside the bounding rectangle but far from the line, and a click
    // there must not hit it.
    QVERIFY(pLinea->contains({57, 57}) && pLinea->contains({53, 53}) && !pLinea->contains({20, 20}));
    // Moves one end only: (32, 79) snaps to (30, 80), and the other end stays.
    disenador.Arrastra({10, 100}, {32, 79});
    QCOMPARE(enEscena(), QLineF(100, 10, 30, 80));
    // With Ctrl the whole line follows. The end goes from (100, 10) to (110, 30), and the same
    // (10, 20) brings the other end from (30, 80) to (40, 100).
    disenador.Arrastra({100, 10}, {110, 30}, Qt::ControlModifier);
    QCOMPARE(enEscena(), QLineF(110, 30, 40, 100));
    pLinea->updateForSave();
    pLinea->updateForEditor();                                          // must not move the line again
    QCOMPARE(enEscena(), QLineF(110, 30, 40, 100));
}

// Reads the bars as a scanner does: 95 modules from the first bar to the last.
void tst_InformeElementos::codigoLegible()
{
    InformePrueba informe;
    // Twelve digits are given. The thirteenth, the check digit 1, is added when the code is made.
    QVERIFY(informe.Lee(Detalle("<barcode barcodeType='EAN13' code='400638133393' posX='10' width='80' height='50'/>")));
    SalidaImagen salida;
    informe.Pinta(informe.currentDetail(), &salida);
    QString szLinea;
    // Reads one row of pixels, 10 mm below the top, as dark and light. The margins are then cut
    // off at the first and last bar.
    for (int x = 0; x < salida.imagen.width(); x++)
        szLinea += qGray(salida.imagen.pixel(x, 100)) < 128 ? '1' : '0';
    szLinea = szLinea.mid(szLinea.indexOf('1'), szLinea.lastIndexOf('1') - szLinea.indexOf('1') + 1);
    QString szModulos;
    for (int n = 0; n < 95; n++)
        szModulos += szLinea.at(int((n + 0.5) * szLinea.size() / 95));
    // 3 + 6 * 7 + 5 + 6 * 7 + 3 = 95 modules. The first digit, 4, has no bars of its own: it
    // decides which of two patterns each of the six left digits uses, so the two zeros look
    // different.
    QCOMPARE(szModulos, "101" "0001101" "0100111" "0101111" "0111101" "0001001" "0110011" "01010"
                        "1000010" "1000010" "1000010" "1110100" "1000010" "1100110" "101");

    // On a screen a module isn't a whole number of pixels. But together the bars must be
    // as wide as in a drawing ten times as large.
    const auto tinta = [&informe](int nAumento) {
        const QImage imagen = informe.Elemento<VERadizoBarcodeItem>(0)->toImage(QSize(170, 100) * nAumento);
        double dTotal = 0;
        // Adds up the darkness of one row, where a grey pixel counts in part. Divided by the
        // enlargement, the sums can be compared. Bars rounded to whole pixels would make them
        // differ.
        for (int x = 0; x < imagen.width(); x++)
            dTotal += 1 - qGray(imagen.pixel(x, 20 * nAumento)) / 255.0;
        return dTotal / nAumento;
    };
    QVERIFY2(qAbs(tinta(1) - tinta(10)) < 0.5, qPrintable(QString("%1 %2").arg(tinta(1)).arg(tinta(10))));

    // Four white modules separate the border from the 21 modules of the QR code.
    InformePrueba conMarco;
    QVERIFY(conMarco.Lee(Detalle("<barcode barcodeType='58' code='hola' borderType='2' borderWidth='2' width='80' height='50'/>")));
    // The side has 21 + 2 * (4 + 2) = 33 modules, so each is 10 pixels wide. x = 65 is the middle
    // of the seventh module, the first column of the QR code.
    const QImage marco = conMarco.Elemento<VERadizoBarcodeItem>(0)->toImage({330, 330});
    QString szColumna;
    for (int y = 5; y < 165; y += 10)
        szColumna += qGray(marco.pixel(65, y)) < 128 ? '1' : '0';
    // From the top: border, white, the edge of the corner square and its white separator. The last
    // 2 of the 16 modules depend on the content, so they are taken from the result itself.
    QCOMPARE(szColumna, "11" "0000" "1111111" "0" + szColumna.right(2));
}

// Some versions of zint write a rectangle for each bar, others one path for all.
void tst_InformeElementos::barrasEnUnTrazo()
{
    const auto dibuja = [](QByteArray const &baBarras) {
        SalidaImagen salida;
        VERadizoBarcodeRenderer(salida.painter(), "<svg width='60' height='50'><g fill='#FF0000'><rect width='60' height='50' fill='#00FF00'/>"
            + baBarras + "<text x='30' y='45' text-anchor='middle' font-size='14'>hola</text></g></svg>", {0, 0, 600, 500}).render(true, false);
        return salida.imagen;
    };
    // The path uses relative commands without separators, such as "h2v30.5h-2Z", and two closed
    // figures in one attribute. Its first figure is a bar of 2 x 30.5 at (4, 0), like the first
    // rectangle.
    QCOMPARE(dibuja("<path d='M4 0h2v30.5h-2ZM12 2h6.5v9h-6.5Z'/>"),
             dibuja("<rect x='4' y='0' width='2' height='30.5'/><rect x='12' y='2' width='6.5' height='9'/>"));
}

void tst_InformeElementos::textosDelCodigo_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("contenido");
    QTest::addColumn<QString>("impreso");
    QTest::newRow("static") << "code='400638133393'" << "" << "4 006381 333931";
    QTest::newRow("without text") << "code='400638133393' showText='false'" << "" << "";
    // The code of each record comes from the column n. The fixed code X must not be printed.
    QTest::newRow("each record its own") << "barcodeType='20' code='X' resource='datasource'" << "n" << "r1 r2 r3";
    // The text starts with dashes and has a space, quotes and a semicolon. It must reach zint as a
    // single argument and not be split or read as an option.
    QTest::newRow("one argument") << "barcodeType='20' resource='tpl'" << "--$D{g} \"'; &lt;" << "--a \"'; < --a \"'; < --b \"'; <";
    QTest::newRow("Code 93 keeps its data") << "barcodeType='25' resource='exp'" << "'AB' + $D{v}" << "AB1 AB2 AB3";
    // Only the first record has digits, and 1234567 gets the check digit 0. The 'x' of the others
    // is refused, and then the bars of the first record must not appear again.
    QTest::newRow("refused: none, nor the one before") << "resource='exp'" << "$D{v} == 1 ? '1234567' : 'x'" << "1234 5670";
}

void tst_InformeElementos::textosDelCodigo()
{
    QFETCH(QString, atributos);
    QFETCH(QString, contenido);
    const QString szCodigo = "<barcode width='80' height='9' " + atributos + ">" + contenido + "</barcode>";
    // Each letter of the last argument is a record with this letter as its group. A fixed code
    // needs one record, the others three.
    Corrida corrida(Pieza::Informe({}, Pieza::Detalle(szCodigo)), contenido.isEmpty() ? "a" : "aab");
    QTEST(corrida.Corre(), "impreso");
}

void tst_InformeElementos::sitioDelCodigo_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QRect>("milimetros");
    // The code is square, so the height of 20 mm limits it, and it stays at the left of the 40 mm.
    QTest::newRow("as large as fits") << "barcodeType='58'" << QRect(50, 50, 20, 20);
    // Turned about the centre of the box, at x = 70, the square at 50 to 70 lands at 70 to 90.
    QTest::newRow("turned once") << "barcodeType='58' rotation='180'" << QRect(70, 50, 20, 20);
    QTest::newRow("a quarter turn") << "barcodeType='58' rotation='90'" << QRect(40, 50, 20, 20);
    QTest::newRow("Maxicode") << "barcodeType='57' backColor='yellow'" << QRect(50, 50, 21, 20);
}

void tst_InformeElementos::sitioDelCodigo()
{
    QFETCH(QString, atributos);
    InformePrueba informe;
    QVERIFY(informe.Lee(Detalle("<barcode code='hola' posX='50' posY='50' width='40' height='20' " + atributos + "/>")));
    SalidaImagen salida;
    informe.Pinta(informe.currentDetail(), &salida);
    const QRect pintado = salida.Pintado();
    QTEST(QRect(pintado.topLeft() / 10.0, pintado.size() / 10.0), "milimetros");
}

void tst_InformeElementos::argumentosDeZint()
{
    const QTemporaryDir carpeta;
    QFile programa(carpeta.filePath("zint"));
    // Stands in for zint: a shell script that prints its arguments, each after a space. The first
    // word makes the output look like an error message, not an SVG.
    QVERIFY(programa.open(QIODevice::WriteOnly) && programa.write("#!/bin/sh\nprintf 'Error:'; printf ' %s' \"$@\"\n") > 0);
    programa.setPermissions(programa.permissions() | QFile::ExeOwner);
    // Must be closed before it is run. The text has to be written out, and Linux refuses to
    // execute a file that is open for writing.
    programa.close();
    InformePrueba informe;
    informe.def.setZintPath(carpeta.path());
    // The %1 in the code must arrive unchanged, so arguments can't be inserted into a text that
    // already contains the data. For the first type, scale and rotation aren't passed to zint. For
    // the second, 57, they are.
    QVERIFY(informe.Lee(Detalle("<barcode barcodeType='55' code='%1' heightFactor='9' whiteSpace='2' borderType='1' borderWidth='3'"
                                " foreColor='red' backColor='#00ff00' scale='2' rotation='90' cols='4' vers='5' secure='6' primary='p'"
                                " mode='7'/><barcode barcodeType='57' code='m' rotation='90' borderType='3'/>")));
    QCOMPARE(informe.Elemento<VERadizoBarcodeItem>(0)->barcodeData()->svgData,
             "Error: --barcode=55 --direct --filetype=SVG --height=9 --whitesp=2 --bind --border=3 --fg=ff0000 --bg=00ff00"
             " --cols=4 --vers=5 --secure=6 --primary=p --mode=7 --data=%1");
    const QByteArray baQueja = informe.Elemento<VERadizoBarcodeItem>(1)->barcodeData()->svgData;
    QCOMPARE(baQueja, "Error: --barcode=57 --direct --filetype=SVG --border=0 --scale=10 --rotate=90 --data=m");
    QVERIFY(programa.remove());                         // printing after a preview doesn't start zint again
    QVERIFY(informe.Elemento<VERadizoBarcodeItem>(1)->update_barcode());
    QCOMPARE(informe.Elemento<VERadizoBarcodeItem>(1)->barcodeData()->svgData, baQueja);

    SalidaImagen salida;                                // the error message is drawn only if requested
    QVERIFY(!VERadizoBarcodeRenderer(salida.painter(), baQueja, {0, 0, 900, 900}).render(true, false));
    QVERIFY(salida.Pintado().isNull());
    QVERIFY(!VERadizoBarcodeRenderer(salida.painter(), baQueja, {0, 0, 900, 900}).render(true, true));
    QVERIFY(!salida.Pintado().isNull());
}

void tst_InformeElementos::sinZintNoHayCodigo()
{
    // The test data has three records, r1 to r3, and each needs its own call of zint because its
    // code differs.
    Corrida corrida(Pieza::Informe({}, Pieza::Detalle("<barcode barcodeType='20' resource='datasource' width='80' height='9'>n</barcode>")));
    QSignalSpy falta(corrida.informe.reportDef(), &VERadizoDef::zintNotFound);
    int nDetalles = 0;
    // The path is wrong only while the second detail is handled. The signal arrives before the
    // code is made, so r2 is missing, and r3 works again after the path has been reset.
    connect(&corrida.informe, &VERadizo::sectionProgress, [&] { corrida.informe.setZintPath(++nDetalles == 2 ? "/nada" : ""); });
    QCOMPARE(corrida.Corre(), "r1 r3");
    QCOMPARE(falta.size(), 1);
}

void tst_InformeElementos::graficoPorRegistro()
{
    // Writes what the renderer has been given instead of a graph: its id, the definition, the
    // parameter p and the data source. The comparisons below read these texts.
    struct Pintor : VERadizoAbstractItemRendering {
        void paintItem(QPainter *pPainter, VERadizoOutput *, QRectF const &rect, QString const &szDefinicion) override
        {
            pPainter->drawText(rect.topLeft(), id() + ":" + szDefinicion + item()->parameter("p").toString() + ":" + dataSource()->id());
        }
        QString dataSourceID() const override { return "d"; }
        // Used if the section has automatic height. It is more than the 9 mm of the item, so it
        // changes how many records fit on a page.
        double calculateHeightMM(VERadizoOutput *) const override { return 20; }
    } porClase, porTipo;
    porClase.setId("c");
    porTipo.setId(5);
    // Runs a new report with both renderers. szGrafico brings the rest of the start tag with its
    // '>', followed by the content.
    const auto impreso = [&](QString const &szGrafico, QString const &szDetalle = "height='10' datasource='d'") {
        Corrida corrida(Pieza::Informe({}, Pieza::Detalle("<graph width='9' height='9' " + szGrafico + "</graph>", {}, szDetalle)));
        corrida.informe.addGraphItemRenderer(&porClase);
        corrida.informe.addGraphItemRenderer(&porTipo);
        return corrida.Corre();
    };
    QCOMPARE(impreso("classID='c' resource='datasource'>n"), "c:r1:d c:r2:d c:r3:d");
    // Both ids match a renderer here, and the one found by its type is used. The parameter is
    // evaluated for each record: a1, a2, b3.
    QCOMPARE(impreso("classID='c' typeId='5' hasParameters='1'><par id='p'>$D{g}$D{v}</par>"), "5:a1:d 5:a2:d 5:b3:d");
    // At 20 mm each, two details fit on the page and the third goes to the next one, after the
    // '|'.
    QCOMPARE(impreso("classID='c' autoHeight='1'>x", "autoHeight='1' datasource='d'"), "c:x:d c:x:d | c:x:d");
    // An unknown class without a type prints nothing, and the report still runs to its end.
    QCOMPARE(impreso("classID='otra'>x"), "");
}

void tst_InformeElementos::widgetImpreso_data()
{
    QTest::addColumn<int>("dpi");
    QTest::newRow("finer than the screen") << 254;
    QTest::newRow("coarser") << 72;
}

void tst_InformeElementos::widgetImpreso()
{
    QFETCH(int, dpi);
    struct Rojo : QWidget {
        // Fills the whole widget, so the painted area shows its exact place and size.
        void paintEvent(QPaintEvent *) override { QPainter(this).fillRect(rect(), Qt::red); }
    } widget;
    widget.resize(200, 50);
    VERadizoWidgetRenderer pintor;
    pintor.setId("w");
    pintor.setWidget(&widget);
    // The widget is 200 x 50, four times as wide as high. In a box of 100 x 50 mm it therefore
    // takes 100 x 25, at the top.
    pintor.setScaleMode(Qt::KeepAspectRatio);
    InformePrueba informe;
    informe.def.addGraphItemRenderer(&pintor);
    QVERIFY(informe.Lee(Detalle("<graph classID='w' posX='10' posY='20' width='100' height='50'/>")));
    SalidaImagen salida(dpi);
    informe.Pinta(informe.currentDetail(), &salida);
    const QRect pintado = salida.Pintado();
    // 10 pixels at 254 dpi, but about 2.83 at 72 dpi. The division below rounds, so both rows can
    // expect the same millimetres.
    const double pixelesPorMM = dpi / 25.4;
    QCOMPARE(QRect(pintado.topLeft() / pixelesPorMM, pintado.size() / pixelesPorMM), QRect(10, 20, 100, 25));
    // Scaling for the print must not leave the user's widget with another size.
    QCOMPARE(widget.size(), QSize(200, 50));
}

// Creates the QApplication that widgets and pixmaps need. The .moc file has to be included because
// the class with Q_OBJECT is declared in a .cpp file.
QTEST_MAIN(tst_InformeElementos)
#include "tst_informeelementos.moc"
