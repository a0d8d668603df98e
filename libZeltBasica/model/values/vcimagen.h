#pragma once
#include "model/vcobjeto.h"
#include <QImage>
#include <QVector>

class QScriptEngine;

// A picture. It is saved in the format that it had when it was set, even if it has been converted for drawing. Its
// slots are the functions of the script class VImage. The pictures that they return are children of this one; those
// returned to a script are owned by the script.
class VCImagen : public VCObjeto
{
    Q_OBJECT
public:
    enum EFormatoImagen { SinFormato = -1, Monocromo, Paleta8, Rgb32, Argb32 };

    VCImagen() = default;
    explicit VCImagen(QImage const &imagen) { SetImage(imagen); }
    VCImagen(VCImagen const &otra) : VCObjeto() { *this = otra; }
    VCImagen &operator=(VCImagen const &otra);

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QImage &GetImage() { return m_imagen; }
    QImage const &GetImage() const { return m_imagen; }
    void SetImage(QImage const &imagen);
    QVector<QRgb> const &GetPaleta() const { return m_aPaleta; }
    bool TienePaleta() const { return !m_aPaleta.isEmpty(); }
    bool TieneTransparencia() const { return m_bAlfa; }              // at the time when the picture was set
    QImage &GetImageForPainter();

    void setFormato(EFormatoImagen eFormato);
    EFormatoImagen getFormato() const;
    static QString getNombreFormato(EFormatoImagen eFormato);

    void Resize(int nAncho, int nAlto, Qt::AspectRatioMode eModo);
    void Recortar(int nX, int nY, int nAncho, int nAlto);
    void EliminaComentarios();
    void InicializaAtributos();

public slots:
    bool isNull() const { return m_imagen.isNull(); }
    int width() const { return m_imagen.width(); }
    int height() const { return m_imagen.height(); }
    int depth() const { return m_imagen.depth(); }
    int bitPlaneCount() const { return m_imagen.bitPlaneCount(); }
    bool hasAlphaChannel() const { return m_imagen.hasAlphaChannel(); }
    int dotsPerMeterX() const { return m_imagen.dotsPerMeterX(); }
    int dotsPerMeterY() const { return m_imagen.dotsPerMeterY(); }
    int byteCount() const { return int(m_imagen.sizeInBytes()); }
    void setDotsPerMeterX(int x) { m_imagen.setDotsPerMeterX(x); }
    void setDotsPerMeterY(int y) { m_imagen.setDotsPerMeterY(y); }
    bool loadResource(QString szIdRefDibujo);                        // BOX/PICTURE, the box by alias or identifier
    bool load(QString szPath) { return load(szPath, QString()); }
    bool load(QString szPath, QString szFormat);
    bool save(QString szPath) { return save(szPath, QString()); }
    bool save(QString szPath, QString szFormat, int nCalidad = -1);
    bool loadFromData(QByteArray baBuffer, QString szFormat);
    QByteArray saveToData(QString szFormat, int nCalidad = -1);      // empty if the picture can't be encoded
    QObject *copy() { return Nueva(m_imagen.copy()); }
    QObject *copy(int x, int y, int nWidth, int nHeight) { return Nueva(m_imagen.copy(x, y, nWidth, nHeight)); }
    QObject *mirrored(bool bHorizontal = false, bool bVertical = true) { return Nueva(m_imagen.mirrored(bHorizontal, bVertical)); }
    QObject *scaled(int nWidth, int nHeight, int nAspectRatioMode = 0, int nTransformMode = 0);
    QObject *scaledToHeight(int nHeight, int nTransformMode = 0);
    QObject *scaledToWidth(int nWidth, int nTransformMode = 0);
    uint pixel(int x, int y) { return m_imagen.pixel(x, y); }
    int pixelIndex(int x, int y);
    void setPixel(int x, int y, int nIndexOrRgb);
    void fill(uint pixelValue) { m_imagen.fill(pixelValue); }
    void invertPixels(QImage::InvertMode mode = QImage::InvertRgb) { m_imagen.invertPixels(mode); }
    QString text(QString szKey) { return m_imagen.text(szKey); }
    void setText(QString szKey, QString szText) { m_imagen.setText(szKey, szText); }

private:
    QObject *Nueva(QImage const &imagen);

    QImage m_imagen;
    QVector<QRgb> m_aPaleta;
    QImage::Format m_eFormato = QImage::Format_Invalid;              // the format for saving
    bool m_bAlfa = false;
};
Q_DECLARE_METATYPE(QImage::InvertMode)

QDataStream &operator<<(QDataStream &flujo, VCImagen const &imagen);
QDataStream &operator>>(QDataStream &flujo, VCImagen &imagen);

void registerVCImagenClass(QScriptEngine *pEngine);
QString GetFilterStringForImageFiles();                              // for file dialogs
