/*
 * Checks the values that describe appearance: colours, fonts, palettes, pictures and the object
 * fields that hold pictures or texts. Most tests write a value with ImagenDe and read it back with
 * LeeImagen, which also fails if bytes are left over. Others feed damaged or oversized data, which
 * must end in an error, a default or a reduced picture. The system font is the one global setting
 * changed here, and its test puts it back.
 */
#include "catalogue/dictionary/campo.h"
#include "libZeltBasica/imagenes.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/values/vcgestorpaletas.h"
#include "model/values/vcimagen.h"
#include <QScriptEngine>
#include <QTemporaryDir>
#include <QtTest/QTest>

class tst_Aspecto : public QObject
{
    Q_OBJECT
private slots:
    void colores_data();
    void colores();
    void colorPorRol();
    void varianteAjena();
    void fuenteDelSistema();
    void fuenteImagen();
    void paletas();
    void paletaDanada();
    void imagenConservaSuFormato();
    void dibujoDesmesurado();
    void imagenEnScript();
    void imagenEnFichero();
    void campoObjeto_data();
    void campoObjeto();
    void campoObjetoDanado();
};

void tst_Aspecto::colores_data()
{
    QTest::addColumn<VCColor>("uno");
    QTest::addColumn<VCColor>("otro");
    QTest::addColumn<bool>("iguales");
    // Sets the fields directly, so that a row can hold combinations that a constructor might not
    // give.
    const auto Rol = [](int nTipo, int nGrupo, int nRol, QVariant const &valor = QVariant()) {
        VCColor color;
        color.m_nTipo = quint8(nTipo);
        color.m_nGrupo = quint8(nGrupo);
        color.m_nRol = quint8(nRol);
        color.m_valor = valor;
        return color;
    };
    QTest::newRow("new ones") << VCColor() << VCColor(Qt::black) << true;
    QTest::newRow("fixed") << VCColor(Qt::red) << VCColor(Qt::blue) << false;
    // The group tells two colours apart for type 1 but is ignored for type 2, as the next row
    // shows.
    QTest::newRow("application role, other group") << Rol(1, 0, 3) << Rol(1, 1, 3) << false;
    QTest::newRow("box palette, other group") << Rol(2, 0, 3, "A:B") << Rol(2, 1, 3, "A:B") << true;
    QTest::newRow("box palette, other role") << Rol(2, 0, 3, "A:B") << Rol(2, 0, 4, "A:B") << false;
}

void tst_Aspecto::colores()
{
    QFETCH(VCColor, uno);
    QFETCH(VCColor, otro);
    QTEST(uno == otro, "iguales");
    // The colour must survive storing in each row, including those with a palette name as value.
    VCColor leido;
    QVERIFY(LeeImagen(ImagenDe(uno), leido));
    QCOMPARE(leido, uno);
}

void tst_Aspecto::colorPorRol()
{
    VCColor color;
    QCOMPARE(color.getColor(QPalette::Active), QColor(0, 0, 0, 255));
    QCOMPARE(color.GetDescripcion(), QString("#000000"));
    color.m_nTipo = VCColor::RolAplicacion;
    color.m_nRol = QPalette::Highlight;
    // Asked for Disabled, it still gives the Active colour of the application's palette: here the
    // group stored in the colour decides, not the argument.
    QCOMPARE(color.getColor(QPalette::Disabled), QPalette().color(QPalette::Active, QPalette::Highlight));
    QCOMPARE(color.GetDescripcion(), QString("Resaltado"));
    color.m_nRol = 250;                                              // as read from a damaged file
    // 250 is beyond the roles of QPalette, so the answer must be an invalid colour and not a
    // lookup with that number.
    QVERIFY(!color.getColor(QPalette::Active).isValid());
    color.m_nTipo = VCColor::RolPaleta;
    color.m_valor = "NADIE:Corporativa";
    // No palette has this name: the colour falls back to white, while getDefine still gives the
    // name, so it isn't lost.
    QCOMPARE(color.getColor(QPalette::Active), QColor(Qt::white));
    QCOMPARE(color.getDefine(), QString("NADIE:Corporativa"));
}

void tst_Aspecto::varianteAjena()
{
    // Wraps the number 1 in 50 lists, one inside the other. A reader that follows nested variants
    // calls itself for each level, so the depth in the data must not be accepted blindly.
    QVariant anidada = 1;
    for (int i = 0; i < 50; i++)
        anidada = QVariantList {anidada};
    VCColor color;
    // Builds the stored form of a colour by hand, three bytes and a variant, because the value is
    // one that a colour doesn't hold itself.
    VCFlujo flujo(ImagenDe(quint8(0), quint8(0), quint8(0), anidada));
    flujo >> color;
    QCOMPARE(flujo.status(), QDataStream::ReadCorruptData);
}

void tst_Aspecto::fuenteDelSistema()
{
    // The application font is shared by the whole program, so it is kept here and set again at the
    // end for the tests that follow.
    QFont fontAntes = QGuiApplication::font();
    QFont base("Arial", 13);
    QGuiApplication::setFont(base);
    VCFont font;
    // The size is given as a difference from the system font: 13 + 2 = 15. The flags and the
    // difference are kept as text, so a later change of the system font can still take effect.
    font.setSistemaFont(true, false, false, true, 2);
    QCOMPARE(font.m_valor.toString(), QString("1,0,0,1,2"));
    QCOMPARE(font.getFont().pointSize(), 15);
    QVERIFY(font.getFont().bold() && font.getFont().underline() && !font.getFont().italic());
    QCOMPARE(font.getDescripcion(), QString("Sistema,+2, negrita, subrayado"));
    VCFont otra(QFont("Arial", 10));
    // Without arguments it drops Arial 10 and the description shows no difference and no style.
    otra.setSistemaFont();
    QCOMPARE(otra.getDescripcion(), QString("Sistema"));
    // 13 - 1.5 is 11.5, expected as 11 whole points, while the description keeps the exact
    // difference.
    font.setSistemaFont(false, false, false, false, -1.5);
    QCOMPARE(font.getFont().pointSize(), 11);
    QCOMPARE(font.getDescripcion(), QString("Sistema,-1.5"));
    QGuiApplication::setFont(fontAntes);
}

void tst_Aspecto::fuenteImagen()
{
    VCFont font, leida;
    font.m_nTipo = VCFont::Fija;                                     // has no value: the system's font is stored
    // So the type read back differs from the one written: Fija goes in and Sistema comes out. Only
    // after setFont is there a value, and then the image gives back an equal font.
    QVERIFY(LeeImagen(ImagenDe(font), leida));
    QCOMPARE(int(leida.m_nTipo), int(VCFont::Sistema));
    font.setFont(QFont("Arial", 10, QFont::Bold));
    QVERIFY(LeeImagen(ImagenDe(font), leida));
    QCOMPARE(leida, font);
    QCOMPARE(leida.getDescripcion(), QString("Arial,10, negrita"));
}

void tst_Aspecto::paletas()
{
    VCGestorPaletas gestor, leido;
    gestor.m_mapPaletas["A"] = QPalette(Qt::red);
    gestor.m_mapPaletas["B"] = QPalette(Qt::blue);
    QVERIFY(LeeImagen(ImagenDe(gestor), leido));
    QCOMPARE(leido.m_mapPaletas.keys(), (QStringList {"A", "B"}));
    QCOMPARE(leido.getPaleta("B")->color(QPalette::Button), QColor(Qt::blue));
    // Qt stores more palette roles from version 4.4 on, and again from 5.12. The two pairs lie on
    // both sides of these changes.
    for (const int nVersion : {QDataStream::Qt_4_3, QDataStream::Qt_4_4, QDataStream::Qt_5_11, QDataStream::Qt_5_12}) {
        QByteArray ba;
        VCFlujo escrito(&ba, QIODevice::WriteOnly);
        escrito.setVersion(nVersion);
        escrito << gestor;
        VCFlujo lectura(ba);
        // Reader and writer need the same version, or the number of roles doesn't match and bytes
        // are missing or left over.
        lectura.setVersion(nVersion);
        lectura >> leido;
        QVERIFY2(lectura.status() == QDataStream::Ok && lectura.atEnd(), qPrintable(QString::number(nVersion)));
    }
    // A second removal finds nothing and says so, and getPaleta then gives a null pointer.
    QVERIFY(leido.delPaleta("B") && !leido.delPaleta("B") && !leido.getPaleta("B"));
}

// Damaged data must not end the program, for instance a number of gradient stops that are not in the data.
void tst_Aspecto::paletaDanada()
{
    // A gradient brush is used because its stored form has more structure than a plain colour: a
    // pattern, a number of stops and the coordinates.
    QRadialGradient degradado(5, 5, 9);
    degradado.setStops({{0, Qt::red}, {0.5, Qt::green}, {1, Qt::blue}});
    VCGestorPaletas gestor, leido;
    gestor.m_mapPaletas["A"].setBrush(QPalette::Active, QPalette::Base, degradado);
    const QByteArray baBuena = ImagenDe(gestor);
    QVERIFY(LeeImagen(baBuena, leido));
    QCOMPARE(leido.getPaleta("A")->brush(QPalette::Active, QPalette::Base), QBrush(degradado));
    for (int i = 0; i < baBuena.size(); i++) {
        // The conical pattern, put in place of the radial one, makes the reader expect other
        // coordinates than those stored. 0x7F and 0xFF make counts and lengths very large,
        // positive or negative.
        for (const int nOtro : {int(Qt::ConicalGradientPattern), 0x7F, 0xFF}) {
            QByteArray baMala = baBuena;
            baMala[i] = char(nOtro);
            // The result is ignored, since some changes still give a valid palette, such as
            // another colour. What counts is that the call returns.
            LeeImagen(baMala, leido);
        }
    }
}

// A picture of less than 100,000 bytes that would need half a gigabyte in memory: it is reduced.
void tst_Aspecto::dibujoDesmesurado()
{
    // At one bit per pixel it takes 18,000,000 bytes; at 32 bits it would take 576,000,000. With a
    // single colour the PNG is tiny, so the size of the data gives no hint of this.
    QImage enorme(12000, 12000, QImage::Format_Mono);
    enorme.fill(1);
    VCCampoObjeto campo;
    campo.SetImage(enorme, "PNG");
    QVERIFY(campo.GetContenido().GetBytes().size() < 100000);
    // Both sides are reduced alike, so the proportions stay.
    QCOMPARE(campo.GetImage().size(), QSize(5000, 5000));
}

void tst_Aspecto::imagenConservaSuFormato()
{
    QImage qimagen(3, 2, QImage::Format_Indexed8);
    // The third colour is fully transparent. Pixel 0,0 uses it and the others use the second, so
    // both the table and the indexes must be stored correctly.
    qimagen.setColorTable({qRgb(0, 0, 0), qRgb(200, 100, 50), qRgba(255, 255, 255, 0)});
    qimagen.fill(1);
    qimagen.setPixel(0, 0, 2);
    VCImagen imagen(qimagen), leida;
    // Texts attached to the picture are not part of its stored form; the check further down
    // expects none.
    imagen.GetImage().setText("Autor", "nadie");
    // Preparing the picture for painting must not change the format that is kept, which the next
    // line checks.
    imagen.GetImageForPainter();
    QCOMPARE(imagen.getFormato(), VCImagen::Paleta8);
    int nDetras = 0;                                                 // the value behind the picture must still be readable
    QVERIFY(LeeImagen(ImagenDe(imagen, 7), leida, nDetras));
    QCOMPARE(nDetras, 7);
    QCOMPARE(leida.GetImage().format(), QImage::Format_Indexed8);
    QCOMPARE(leida.pixel(2, 1), qRgb(200, 100, 50));
    QCOMPARE(qAlpha(leida.pixel(0, 0)), 0);
    QCOMPARE(leida.text("Autor"), QString());
    const VCImagen copia(imagen);
    QCOMPARE(copia.GetPaleta(), qimagen.colorTable());
}

void tst_Aspecto::imagenEnScript()
{
    QScriptEngine engine;
    registerVCImagenClass(&engine);
    VCImagen imagen(QImage(4, 4, QImage::Format_RGB32));
    // newQObject leaves ownership with C++ by default, which is needed because the picture is a
    // local variable that the engine must not delete.
    engine.globalObject().setProperty("img", engine.newQObject(&imagen));
    QVERIFY(engine.evaluate("new VImage().isNull()").toBool());
    // scaled ignores the proportions, so 4 by 4 becomes 2 by 8. Inverting turns 10, 20, 30 into
    // ef, df, cf and leaves the alpha at ff. setPixel at -1, 9 is outside and must have no effect.
    QCOMPARE(engine.evaluate("img.fill(0xff102030); var c = img.scaled(2, 8).copy(); c.invertPixels(0); "
                             "c.setPixel(-1, 9, 5); c.width() + ',' + c.height() + ',' + c.pixel(0, 0).toString(16)")
                 .toString(), QString("2,8,ffefdfcf"));
    // Assigning the scaled picture to foto leaves the loaded one without a reference, and the loop
    // makes more garbage for the collector.
    engine.evaluate("var foto = new VImage; foto.loadFromData(img.saveToData('PNG'), 'PNG'); foto = foto.scaled(3, 3);"
                    "for (var i = 0; i < 1000; i++) ({a: 'b' + i});");
    engine.collectGarbage();                                         // deletes the unscaled picture, not the scaled one
    // The scaled picture must not depend on data of the one that was deleted.
    QCOMPARE(engine.evaluate("foto.width()").toInt32(), 3);
}

void tst_Aspecto::imagenEnFichero()
{
    QTemporaryDir carpeta;
    const QString szSenda = carpeta.filePath("foto.png");
    VCImagen imagen(QImage(4, 4, QImage::Format_RGB32)), leida;
    QVERIFY(imagen.save(szSenda));
    QVERIFY(!imagen.save(szSenda, "NADIE"));                         // the existing file stays
    QVERIFY(leida.load(szSenda));
    QCOMPARE(leida.width(), 4);
    // On Linux this device opens normally but refuses writes as if the disk were full, so save
    // must notice errors that come only when writing.
    QVERIFY(!imagen.save("/dev/full", "PNG"));
}

void tst_Aspecto::campoObjeto_data()
{
    QTest::addColumn<int>("ancho");
    QTest::addColumn<QByteArray>("formato");
    QTest::addColumn<int>("numero");
    QTest::addColumn<QString>("prefijo");
    QTest::newRow("none given") << 5 << QByteArray() << 0 << "JPG";
    // The JPEG library takes at most 65500 pixels per side, so one more makes the field choose PNG
    // when no format is given.
    QTest::newRow("too long for a jpg") << 65501 << QByteArray() << 1 << "PNG";
    QTest::newRow("png") << 5 << QByteArray("PNG") << 1 << "PNG";
    // An unknown format gives 255 and the general prefix, but the picture must still be stored and
    // read back.
    QTest::newRow("lower case is unknown") << 5 << QByteArray("jpg") << 255 << "IMG";
}

void tst_Aspecto::campoObjeto()
{
    QFETCH(int, ancho);
    QFETCH(QByteArray, formato);
    QImage qimagen(ancho, 6, QImage::Format_RGB32);
    qimagen.fill(Qt::green);
    VCCampoObjeto campo(EMITipoCampoObjeto::Dibujo, VCIdentificadorPrimario("FOTO")), leido;
    // constData() of a null QByteArray points to an empty string and isn't null, so the case
    // without a format needs its own branch.
    campo.SetImage(qimagen, formato.isNull() ? nullptr : formato.constData());
    QTEST(campo.GetFormatoImagen(), "numero");
    QString szPrefijo;
    VCCampoObjeto::CalculaPrefijo(0, campo.GetFormatoImagen(), szPrefijo);
    QTEST(szPrefijo, "prefijo");
    // The mark for changes belongs to the object that was changed; a copy starts without it.
    QVERIFY(campo.HaCambiado() && !VCCampoObjeto(campo).HaCambiado());
    QVERIFY(LeeImagen(ImagenDe(campo), leido));
    // Even the row of 65501 pixels keeps its size, as it has only six lines.
    QCOMPARE(leido.GetImage().size(), QSize(ancho, 6));
    QCOMPARE(leido.GetIdCampo().GetTexto(), QString("FOTO"));
}

void tst_Aspecto::campoObjetoDanado()
{
    VCCampoObjeto campo(EMITipoCampoObjeto::Texto, VCIdentificadorPrimario("NOTA"));
    // Holds a text beforehand, to show that reading an empty one overwrites it.
    QString szTexto = "antes";
    campo.SetTexto(QString());
    // Storing a null text still gives the field a content, so IsEmpty is false although the text
    // read back is empty.
    QVERIFY(!campo.IsEmpty());
    campo.GetTexto(szTexto);
    QCOMPARE(szTexto, QString());
    campo.SetTexto(QStringLiteral(u"a\u00f1o"));
    campo.GetTexto(szTexto);
    QCOMPARE(szTexto, QStringLiteral(u"a\u00f1o"));
    // The first four bytes are the length in qCompress form, highest byte first, and then only the
    // two bytes of a zlib header follow. Reading must give an empty text, not the one read before.
    campo.SetContenido(VCBuffer(QByteArray::fromHex("7fffffff789c")));   // announces two gigabytes
    campo.GetTexto(szTexto);
    QCOMPARE(szTexto, QString());
    QVERIFY(campo.GetImage().isNull());
}

// Fonts and palettes need a GUI application object, which this macro creates before the tests run.
QTEST_MAIN(tst_Aspecto)
#include "tst_aspecto.moc"
