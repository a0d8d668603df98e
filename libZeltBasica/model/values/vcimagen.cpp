/*
 * Keeps a QImage together with the palette, format and transparency it had when it was set.
 * SetImage(), LoadBinary(), load() and loadFromData() take these attributes from the new pixels
 * with InicializaAtributos(); GetImageForPainter(), Resize() and Recortar() replace the pixels but
 * leave the attributes alone, and SaveBinary() converts back to the remembered format. The script
 * functions that return a picture build it with Nueva(), and registerVCImagenClass() makes the
 * class known to the script engine.
 */
#include "vcimagen.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "ficheros.h"
#include "lecturadibujo.h"
#include "script/registraclase.h"
#include <QBuffer>
#include <QCoreApplication>
#include <QDataStream>
#include <QImageReader>
#include <QScriptEngine>

// EFormatoImagen is the index here, so the rows must keep the order of the enum: Paleta8 is 1 and
// finds Format_Indexed8.
static const struct { QImage::Format eFormato; char const *pszNombre; } aFormatos[] = {
    {QImage::Format_Mono, QT_TRANSLATE_NOOP("VCImagen", "Monocromo (1bpp)")},
    {QImage::Format_Indexed8, QT_TRANSLATE_NOOP("VCImagen", "Paleta personalizada (8bpp)")},
    {QImage::Format_RGB32, QT_TRANSLATE_NOOP("VCImagen", "RGB (32bpp)")},
    {QImage::Format_ARGB32, QT_TRANSLATE_NOOP("VCImagen", "RGB con transparencia (32bpp)")},
};

// Returns the format's name for Qt; null: Qt detects the format.
static char const *NombreQt(QByteArray const &baFormato)
{
    // The pointer leads into the caller's array. The callers pass a temporary, which lives until
    // the end of their whole expression, so don't store the result.
    return baFormato.isEmpty() ? nullptr : baFormato.constData();
}

VCImagen &VCImagen::operator=(VCImagen const &otra)
{
    m_imagen = otra.m_imagen;
    // Copied rather than read from the pixels: a picture already converted for drawing would
    // otherwise pass on the drawing format as its format for saving.
    m_aPaleta = otra.m_aPaleta;
    m_eFormato = otra.m_eFormato;
    m_bAlfa = otra.m_bAlfa;
    if (m_imagen.depth() <= 8 && !m_aPaleta.isEmpty() && m_imagen.colorTable() != m_aPaleta)
        m_imagen.setColorTable(m_aPaleta);
    return *this;
}

bool VCImagen::LoadBinary(QDataStream &flujo)
{
    flujo >> m_imagen;
    EliminaComentarios();
    InicializaAtributos();
    return flujo.status() == QDataStream::Ok;
}

// Converts a picture to a format with this palette. Qt compares pixels with palette colours as plain
// numbers, and transparent pixels are 0 if premultiplied. So the palette is premultiplied, too: otherwise
// transparent white would become opaque black.
static QImage ConPaleta(QImage const &imagen, QImage::Format eFormato, QVector<QRgb> const &aPaleta)
{
    QVector<QRgb> aPixeles;
    for (const QRgb color : aPaleta)
        aPixeles.append(qPremultiply(color));
    // Entry i of aPixeles stands for entry i of aPaleta, so the indexes found with the
    // premultiplied colours stay right when the real palette is put back.
    QImage indexada = imagen.convertToFormat(QImage::Format_ARGB32_Premultiplied).convertToFormat(eFormato, aPixeles);
    indexada.setColorTable(aPaleta);
    return indexada;
}

void VCImagen::SaveBinary(QDataStream &flujo) const
{
    // A picture still in its format, or a null one, is written as it is. An Indexed8 picture that
    // was converted for drawing goes through ConPaleta() to get its indexes and palette back.
    if (m_imagen.format() == m_eFormato || m_imagen.isNull())
        flujo << m_imagen;
    else
        flujo << (TienePaleta() ? ConPaleta(m_imagen, m_eFormato, m_aPaleta) : m_imagen.convertToFormat(m_eFormato));
}

void VCImagen::SetImage(QImage const &imagen)
{
    m_imagen = imagen;
    InicializaAtributos();
}

void VCImagen::InicializaAtributos()
{
    m_aPaleta = m_imagen.colorTable();
    m_eFormato = m_imagen.format();
    m_bAlfa = m_imagen.hasAlphaChannel();
}

QImage &VCImagen::GetImageForPainter()
{
    // Converts once and keeps the result, so that drawing again needs no second conversion.
    // m_eFormato stays, which is how SaveBinary() knows the format to return to.
    if (!m_imagen.isNull() && m_imagen.format() != QImage::Format_ARGB32_Premultiplied)
        m_imagen = m_imagen.convertToFormat(QImage::Format_ARGB32_Premultiplied);
    return m_imagen;
}

void VCImagen::setFormato(EFormatoImagen eFormato)
{
    const bool bConocido = eFormato >= 0 && eFormato < int(std::size(aFormatos));
    SetImage(bConocido ? m_imagen.convertToFormat(aFormatos[eFormato].eFormato) : QImage());
}

VCImagen::EFormatoImagen VCImagen::getFormato() const
{
    // Looks at the remembered format, not at the pixels: an Indexed8 picture converted for drawing
    // still answers Paleta8.
    switch (m_eFormato) {
    case QImage::Format_Mono:
    case QImage::Format_MonoLSB:
        return Monocromo;
    case QImage::Format_Indexed8:
        return Paleta8;
    case QImage::Format_RGB32:
        return Rgb32;
    case QImage::Format_ARGB32:
    case QImage::Format_ARGB32_Premultiplied:
        return Argb32;
    default:
        return SinFormato;
    }
}

QString VCImagen::getNombreFormato(EFormatoImagen eFormato)
{
    return eFormato >= 0 && eFormato < int(std::size(aFormatos)) ? tr(aFormatos[eFormato].pszNombre) : QString();
}

void VCImagen::Resize(int nAncho, int nAlto, Qt::AspectRatioMode eModo)
{
    m_imagen = m_imagen.scaled(nAncho, nAlto, eModo, Qt::FastTransformation);
}

void VCImagen::Recortar(int nX, int nY, int nAncho, int nAlto)
{
    m_imagen = m_imagen.copy(nX, nY, nAncho, nAlto);
}

void VCImagen::EliminaComentarios()
{
    for (QString const &szKey : m_imagen.textKeys())
        m_imagen.setText(szKey, QString());
}

bool VCImagen::loadResource(QString szIdRefDibujo)
{
    // If the object or its picture isn't found, this picture stays as it was; load() and
    // loadFromData() overwrite it even if they fail.
    VCMapObjeto const *pDibujo = GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, szIdRefDibujo);
    VCImagen const *pImagen = pDibujo ? GetImagenDibujo(pDibujo) : nullptr;
    if (!pImagen)
        return false;
    *this = *pImagen;
    return true;
}

bool VCImagen::load(QString szPath, QString szFormat)
{
    m_imagen = LeeFicheroDibujo(szPath, NombreQt(szFormat.toLatin1()));
    InicializaAtributos();
    return !m_imagen.isNull();
}

bool VCImagen::save(QString szPath, QString szFormat, int nCalidad)
{
    // Encodes in memory first, so that the file isn't touched if the encoding fails. Without a
    // format, the suffix decides: foto.png gives png.
    const QByteArray baFichero = saveToData(szFormat.isEmpty() ? QFileInfo(szPath).suffix() : szFormat, nCalidad);
    return !baFichero.isEmpty() && EscribeFichero(szPath, baFichero);
}

bool VCImagen::loadFromData(QByteArray baBuffer, QString szFormat)
{
    m_imagen = LeeDibujo(baBuffer, NombreQt(szFormat.toLatin1()));
    InicializaAtributos();
    return !m_imagen.isNull();
}

QByteArray VCImagen::saveToData(QString szFormat, int nCalidad)
{
    QBuffer buffer;
    buffer.open(QIODevice::WriteOnly);
    return m_imagen.save(&buffer, NombreQt(szFormat.toLatin1()), nCalidad) ? buffer.data() : QByteArray();
}

QObject *VCImagen::Nueva(QImage const &imagen)
{
    auto *pNueva = new VCImagen(imagen);
    pNueva->setParent(this);
    return pNueva;
}

QObject *VCImagen::scaled(int nWidth, int nHeight, int nAspectRatioMode, int nTransformMode)
{
    return Nueva(m_imagen.scaled(nWidth, nHeight, Qt::AspectRatioMode(nAspectRatioMode), Qt::TransformationMode(nTransformMode)));
}

QObject *VCImagen::scaledToHeight(int nHeight, int nTransformMode)
{
    return Nueva(m_imagen.scaledToHeight(nHeight, Qt::TransformationMode(nTransformMode)));
}

QObject *VCImagen::scaledToWidth(int nWidth, int nTransformMode)
{
    return Nueva(m_imagen.scaledToWidth(nWidth, Qt::TransformationMode(nTransformMode)));
}

int VCImagen::pixelIndex(int x, int y)
{
    // The answer 0 is also a real index: outside the picture, or with more than 8 bits per pixel,
    // it only means that there is none.
    return m_imagen.valid(x, y) && m_imagen.depth() <= 8 ? m_imagen.pixelIndex(x, y) : 0;
}

void VCImagen::setPixel(int x, int y, int nIndexOrRgb)
{
    // The number is a palette index up to 8 bits per pixel, else a colour. An opaque colour
    // arrives negative: -65536 is 0xFFFF0000, opaque red.
    if (m_imagen.valid(x, y))
        m_imagen.setPixel(x, y, uint(nIndexOrRgb));
}

QDataStream &operator<<(QDataStream &flujo, VCImagen const &imagen)
{
    imagen.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCImagen &imagen)
{
    imagen.LoadBinary(flujo);
    return flujo;
}

static QScriptValue ModoAScript(QScriptEngine *, QImage::InvertMode const &eModo)
{
    return QScriptValue(int(eModo));
}

static void ModoDeScript(QScriptValue const &valor, QImage::InvertMode &eModo)
{
    // Any number other than InvertRgba becomes InvertRgb, so that a script can't produce an
    // undefined mode.
    eModo = valor.toInt32() == QImage::InvertRgba ? QImage::InvertRgba : QImage::InvertRgb;
}

void registerVCImagenClass(QScriptEngine *pEngine)
{
    RegistraConversionScript<QImage::InvertMode, ModoAScript, ModoDeScript>(pEngine);
    RegistraClaseScript(pEngine, "VImage", VCImagen::staticMetaObject, ConstructorScript<VCImagen>);
}

QString GetFilterStringForImageFiles()
{
    QString szFiltro = QCoreApplication::translate("VCImagen", "Imágenes") + QLatin1String(" ( ");
    for (QByteArray const &baFormato : QImageReader::supportedImageFormats())
        szFiltro += QStringLiteral("*.%1 ").arg(QString::fromLatin1(baFormato));
    return szFiltro + QLatin1Char(')');
}
