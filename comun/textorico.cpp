/*
 * Loads the pictures and other resources that rich text names, and prepares such text for pasting
 * and display. GetSenda() turns an address into a path, and EsDispositivo() tests that path before
 * VCDocumentoRico::loadResource() lets anything be opened. NombraDispositivos() runs the same test
 * on a document that loads nothing.
 */
#include "textorico.h"
#include "lecturadibujo.h"
#include <QBuffer>
#include <QCache>
#include <QFileInfo>
#include <QPainter>
#include <QRegularExpression>
#include <QTextFormat>
#include <QUrl>

// Returns the path of a local file or of one in the program's resources. Empty for other addresses.
static QString GetSenda(QUrl url)
{
    if (url.scheme() == QLatin1String("qrc"))
        return QLatin1Char(':') + url.path();
    // QUrl takes the C of "C:/a.png" for a scheme, so here the whole address is the path.
    if (url.scheme().size() == 1)                            // a Windows drive
        return url.toString();
    // toLocalFile() gives an empty path for addresses without the scheme "file".
    if (url.isRelative())
        url.setScheme(QStringLiteral("file"));
    return url.toLocalFile();
}

static bool EsDispositivo(QUrl const &url)
{
    const QFileInfo info(GetSenda(url));
    // Folders count as devices, too. The empty path of a data: address doesn't exist, so it gives
    // false.
    return info.exists() && !info.isFile();
}

// Shown in place of a picture that can't be read: with a null image Qt would open the file itself.
static QImage Hueco()
{
    QImage hueco(16, 16, QImage::Format_RGB32);
    hueco.fill(Qt::lightGray);
    return hueco;
}

// Returns the data of a picture that its address contains: "data:image/png;base64,…".
static QByteArray GetDatosPropios(QUrl const &url)
{
    const QByteArray texto = QByteArray::fromPercentEncoding(url.toEncoded());
    const int nComa = texto.indexOf(',');
    const QByteArray datos = texto.mid(nComa + 1);
    return texto.left(nComa).endsWith(";base64") ? QByteArray::fromBase64(datos) : datos;
}

QVariant VCDocumentoRico::loadResource(int nTipo, QUrl const &url)
{
    const QString szSenda = GetSenda(url);
    // Must come before the reads below, as both of them open the path.
    if (EsDispositivo(url))
        return nTipo == ImageResource ? Hueco() : QVariant();
    if (nTipo != ImageResource)
        return QTextDocument::loadResource(nTipo, url);
    thread_local QCache<QUrl, QImage> propios(200 << 20);    // Qt asks for a picture again at each letter typed beside it
    if (QImage const *pLeido = propios.object(url))
        return *pLeido;
    const QImage imagen = szSenda.isEmpty() ? LeeDibujo(GetDatosPropios(url)) : LeeFicheroDibujo(szSenda);
    // The cost is in bytes, up to 200 MiB. The cache gets a copy because insert() deletes at once
    // an object that exceeds the limit. Files stay out, as their contents can change under the
    // same address.
    if (szSenda.isEmpty() && !imagen.isNull())
        propios.insert(url, new QImage(imagen), int(imagen.sizeInBytes()));
    return imagen.isNull() ? Hueco() : imagen;
}

static QByteArray EnJpg(QImage const &imagen)
{
    // Shrinks but doesn't enlarge: 2400 x 1000 is bounded to 1200 x 1000, and its proportions then
    // make it 1200 x 500.
    const QImage vista = imagen.scaled(imagen.size().boundedTo({1200, 1200}), Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QImage hoja(vista.size(), QImage::Format_RGB32);
    // JPG has no transparency, and a new QImage holds undefined pixels.
    hoja.fill(Qt::white);
    QPainter(&hoja).drawImage(0, 0, vista);
    QBuffer fichero;
    hoja.save(&fichero, "JPG", 90);
    return fichero.data();
}

QString ConSusDibujos(QString const &szHtml)
{
    // \K drops the tag from the match, so captured() is the address with its quotes and
    // captured(2) the address alone.
    static const QRegularExpression direccion(QStringLiteral("<img[^>]*\\ssrc=\\K([\"'])(file:.+?)\\1"), QRegularExpression::CaseInsensitiveOption);
    QString szCompleto = szHtml;
    // Searches szHtml while szCompleto changes, so replacements don't disturb the search. Pictures
    // that can't be read keep their address.
    for (auto hallados = direccion.globalMatch(szHtml); hallados.hasNext();) {
        const QRegularExpressionMatch hallado = hallados.next();
        const QUrl url(hallado.captured(2).replace(QLatin1String("&amp;"), QLatin1String("&")));
        if (const QImage imagen = LeeFicheroDibujo(url.toLocalFile()); !imagen.isNull())
            szCompleto.replace(hallado.captured(), "\"data:image/jpeg;base64," + EnJpg(imagen).toBase64() + '"');
    }
    return szCompleto;
}

namespace {
struct VCDocumentoMirado : QTextDocument
{
    QVariant loadResource(int nTipo, QUrl const &url) override
    {
        m_bDispositivos = m_bDispositivos || EsDispositivo(url);
        return nTipo == ImageResource ? Hueco() : QVariant();
    }
    bool m_bDispositivos = false;
};
}

bool NombraDispositivos(QString const &szHtml)
{
    if (!Qt::mightBeRichText(szHtml))
        return false;
    VCDocumentoMirado documento;
    documento.setHtml(szHtml);                               // calls loadResource() for backgrounds and styles
    const QVector<QTextFormat> formatos = documento.allFormats();
    // setHtml() doesn't ask for the pictures of img tags, so this loop does.
    for (QTextFormat const &formato : formatos)
        if (formato.isImageFormat())
            documento.resource(QTextDocument::ImageResource, QUrl(formato.toImageFormat().name()));
    return documento.m_bDispositivos;
}

QString TalCual(QString const &szTexto)
{
    // pre-wrap keeps the line breaks and repeated spaces that HTML would merge.
    const QString szHtml = QStringLiteral("<span style='white-space:pre-wrap'>%1</span>");
    return Qt::mightBeRichText(szTexto) ? szHtml.arg(szTexto.toHtmlEscaped()) : szTexto;
}
