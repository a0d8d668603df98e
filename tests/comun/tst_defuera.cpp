/*
 * Checks how foreign text is decoded and how rich text and pictures are loaded without opening
 * devices, blocking or unpacking huge data. The tables for rich text use the text itself as the
 * row name, and the test gets it back with currentDataTag(), so such a row holds only the expected
 * answer. The picture tests build their files in memory and pass them both as bytes and, through a
 * temporary folder, as files, because the two ways in must agree.
 */
#include "codificacion.h"
#include "ficheros.h"
#include "lecturadibujo.h"
#include "textorico.h"
#include <QBuffer>
#include <QLabel>
#include <QPainter>
#include <QTemporaryDir>
#include <QTextDocumentFragment>
#include <QtTest/QTest>
#include <libdeflate.h>

// Texts and pictures that come from records, files and other programs.
class tst_DeFuera : public QObject
{
    Q_OBJECT
private slots:
    void codificacion_data();
    void codificacion();
    void dispositivos_data();
    void dispositivos();
    void dibujoDeTextoRico();
    void talCual_data();
    void talCual();
    void fotoDeLado();
    void sinFichero();
    void svgComprimido();
};

void tst_DeFuera::codificacion_data()
{
    QTest::addColumn<QByteArray>("datos");
    QTest::addColumn<QString>("texto");
    QTest::newRow("UTF-8") << QByteArray("Peña €") << "Peña €";
    // The literal is split because the "a" would otherwise be read as another hexadecimal digit of
    // the escape.
    QTest::newRow("Latin-1") << QByteArray("Pe\xF1""a") << "Peña";
    // Bytes 0x96 and 0x80 are control characters in Latin-1, but a dash and the euro sign in
    // Windows-1252.
    QTest::newRow("Windows") << QByteArray("Pe\xF1""a \x96 5 \x80") << "Peña – 5 €";
    // The two bytes of the ñ lie at 65535 and 65536, so a reader that takes 64 KiB at a time sees
    // half a letter at the end of its first piece. That must not count as invalid UTF-8.
    QTest::newRow("a letter across two pieces") << QByteArray(65535, 'a') + "ñ" << QString(65535, 'a') + "ñ";
    // Here the half letter is at the real end of the data. So this isn't UTF-8, and the byte is
    // read as a letter of its own.
    QTest::newRow("cut") << QByteArray("a\xC3") << "aÃ";
}

void tst_DeFuera::codificacion()
{
    QFETCH(QByteArray, datos);
    QBuffer buffer(&datos);
    QVERIFY(buffer.open(QIODevice::ReadOnly));
    QTextCodec const *pCodificacion = CodificacionDe(buffer, QTextCodec::codecForName("UTF-8"));
    // Reads from the current position, so CodificacionDe() must leave the buffer at its start
    // after looking at the data.
    QTEST(pCodificacion->toUnicode(buffer.readAll()), "texto");
    QVERIFY(CabeEnCodificacion("Peña", pCodificacion));
    QCOMPARE(CabeEnCodificacion("Ω", pCodificacion), pCodificacion->name() == "UTF-8");
}

// --- Rich text ---------------------------------------------------------------------------------------------------------

void tst_DeFuera::dispositivos_data()
{
    QTest::addColumn<bool>("dispositivo");
    for (char const *sz : {"<img src=/dev/ptmx>", "<img src='/dev/ptmx' width=3 height=3>", "<img src=file:///dev/ptmx>", "<img src='/dev/pt%6dx'>",
                           "<p style='background-image:url(/dev/ptmx)'>x", "<table background=/dev/ptmx><tr><td>x</table>",
                           "<link rel=stylesheet type='text/css' href='/dev/ptmx'><b>x", "<style>@import url(/dev/ptmx);</style><p>x"})
        QTest::newRow(sz) << true;
    // Naming the device isn't enough: the first text has no markup that loads it, and in the last
    // one the path belongs to a web server.
    for (char const *sz : {"/dev/ptmx", "<b>x</b>", "<img src='/nada.png'>", "<img src=':/nada'>", "<img src='http://localhost/dev/ptmx'>"})
        QTest::newRow(sz) << false;
}

void tst_DeFuera::dispositivos()
{
    QFETCH(bool, dispositivo);
    const QString szTexto = QTest::currentDataTag();
    QCOMPARE(NombraDispositivos(szTexto), dispositivo);
    VCDocumentoRico documento;                               // must not open the device, which would block
    documento.setHtml(szTexto);
    // Parsing alone doesn't ask for every picture, some are fetched at layout or drawing, so the
    // text is also drawn. The image is declared before the painter because it must outlive it.
    QImage hoja(50, 50, QImage::Format_RGB32);
    QPainter pintor(&hoja);
    documento.drawContents(&pintor);
}

void tst_DeFuera::dibujoDeTextoRico()
{
    QTemporaryDir carpeta;
    QImage rojo(20, 10, QImage::Format_RGB32);
    rojo.fill(Qt::red);
    QVERIFY(rojo.save(carpeta.filePath("rojo.png")));
    QBuffer datos;
    QVERIFY(rojo.save(&datos, "PNG"));
    for (QString const &szUrl : {carpeta.filePath("rojo.png"), "data:image/png;base64," + QString::fromLatin1(datos.data().toBase64())}) {
        VCDocumentoRico documento;
        documento.setDocumentMargin(0);
        documento.setHtml("<img src='" + szUrl + "'>");
        QImage hoja(20, 10, QImage::Format_RGB32);
        hoja.fill(Qt::white);
        QPainter pintor(&hoja);
        documento.drawContents(&pintor);
        QCOMPARE(hoja.pixelColor(10, 5), QColor(Qt::red));
        // Each newly decoded QImage gets its own cacheKey(). Two equal keys mean that the second
        // call returned the stored picture, different ones that the file was read again.
        const auto leido = [&] { return documento.resource(QTextDocument::ImageResource, szUrl).value<QImage>().cacheKey(); };
        QCOMPARE(leido() == leido(), szUrl.startsWith("data:"));       // only embedded pictures are cached
    }
    for (char const *pszUrl : {":/qt-project.org/styles/commonstyle/images/up-32.png", "qrc:/qt-project.org/styles/commonstyle/images/up-32.png"}) {
        VCDocumentoRico documento;
        // With the default margin of 4 on both sides the width would be 40 instead of the 32 of
        // the picture.
        documento.setDocumentMargin(0);
        documento.setHtml(QStringLiteral("<img src='%1'>").arg(pszUrl));
        QCOMPARE(documento.size().width(), 32);
    }
}

void tst_DeFuera::talCual_data()
{
    QTest::addColumn<bool>("cambia");
    for (char const *sz : {"<img src=/dev/ptmx>", "Perfil <A> 20", "a &lt; b", "<!DOCTYPE html><p>x", "<?xml version='1'?><b>x</b>", "&amp; &lt;x <b>"})
        QTest::newRow(sz) << true;
    for (char const *sz : {"", "Pérez & Hijos", "x < y > z"})
        QTest::newRow(sz) << false;
}

void tst_DeFuera::talCual()
{
    const QString szTexto = QTest::currentDataTag();
    const QString szCambiado = TalCual(szTexto);
    QTEST(szCambiado != szTexto, "cambia");
    // The second label keeps the automatic text format, so it decides by itself whether the text
    // is HTML, as labels in a program do. The first is forced to plain text and serves as the
    // model.
    QLabel llano, visto(szCambiado);
    llano.setTextFormat(Qt::PlainText);
    llano.setText(szTexto);
    QCOMPARE(visto.grab().toImage(), llano.grab().toImage());          // looks like the plain text
    // Plain results are left out, since fromHtml() would interpret them as markup and could change
    // their spaces.
    if (Qt::mightBeRichText(szCambiado))
        QCOMPARE(QTextDocumentFragment::fromHtml(szCambiado).toPlainText(), szTexto);      // copying it gives the original text
}

// --- Pictures ----------------------------------------------------------------------------------------------------------

void tst_DeFuera::fotoDeLado()
{
    QTemporaryDir carpeta;
    QBuffer foto;
    QVERIFY(QImage(40, 30, QImage::Format_RGB32).save(&foto, "JPG"));
    static const char exif[] = "\xFF\xE1\0\x22" "Exif\0\0" "MM\0*\0\0\0\x08" "\0\x01" "\x01\x12\0\x03\0\0\0\x01\0\x06\0\0" "\0\0\0";     // orientation 6
    // The block goes right behind the two bytes that start a JPEG. Its length comes from sizeof,
    // because it contains zeros at which a plain C string would end.
    const QByteArray deLado = QByteArray(foto.data()).insert(2, QByteArray(exif, sizeof exif));
    QVERIFY(EscribeFichero(carpeta.filePath("foto.jpg"), deLado));
    // Orientation 6 means a quarter turn, so 40 x 30 becomes 30 x 40.
    QCOMPARE(LeeDibujo(deLado).size(), QSize(30, 40));
    QCOMPARE(LeeFicheroDibujo(carpeta.filePath("foto.jpg")).size(), QSize(30, 40));
    QVERIFY(LeeFicheroDibujo("/dev/ptmx").isNull());
}

void tst_DeFuera::sinFichero()
{
    // Static because a lambda used as a message handler can't capture anything.
    static QString szAvisos;
    const QtMessageHandler pAntes = qInstallMessageHandler([](QtMsgType, QMessageLogContext const &, QString const &sz) { szAvisos += sz; });
    const bool bNada = LeeFicheroDibujo(QString()).isNull();
    // Put back before the checks: a failed QVERIFY leaves the function at once, and the handler
    // would stay installed for the following tests.
    qInstallMessageHandler(pAntes);
    QVERIFY(bNada);
    QCOMPARE(szAvisos, QString());
}

// Packs the data as gzip. The bound is the largest size the result can have, so the compression
// can't run out of room, and the array is then cut to the size really used.
static QByteArray Comprime(QByteArray const &datos)
{
    libdeflate_compressor *pCompresor = libdeflate_alloc_compressor(6);
    QByteArray comprimidos(int(libdeflate_gzip_compress_bound(pCompresor, size_t(datos.size()))), Qt::Uninitialized);
    comprimidos.truncate(int(libdeflate_gzip_compress(pCompresor, datos.constData(), size_t(datos.size()), comprimidos.data(), size_t(comprimidos.size()))));
    libdeflate_free_compressor(pCompresor);
    return comprimidos;
}

void tst_DeFuera::svgComprimido()
{
    const QByteArray svg = "<svg xmlns='http://www.w3.org/2000/svg' width='10' height='20'><rect width='10' height='10'/></svg>";
    QCOMPARE(LeeDibujo(Comprime(svg)).size(), QSize(10, 20));
    // Position 5 is right after "<svg ", where extra spaces are still valid XML. The 100 MiB of
    // spaces shrink to roughly 100 KB, so neither the syntax nor the packed size gives a reason to
    // refuse the picture, only the unpacked size.
    const QByteArray enorme = Comprime(QByteArray(svg).insert(5, QByteArray(100 << 20, ' ')));
    QVERIFY(LeeDibujo(enorme).isNull());
    QTemporaryDir carpeta;
    QVERIFY(EscribeFichero(carpeta.filePath("enorme.svgz"), enorme));
    QVERIFY(LeeFicheroDibujo(carpeta.filePath("enorme.svgz")).isNull());
}

// Creates a full QApplication, which the labels need. The other tests of this kind that show
// nothing can do without it.
QTEST_MAIN(tst_DeFuera)
#include "tst_defuera.moc"
