#include "vccampoobjeto.h"
#include "compresion.h"
#include "flujo.h"
#include "lecturadibujo.h"
#include "protocol/comprime.h"
#include "services/striphtml.h"
#include <QBuffer>
#include <QImage>
#include <algorithm>

VCCampoObjeto &VCCampoObjeto::operator=(VCCampoObjeto const &otro)
{
    m_eTipo = otro.m_eTipo;
    m_idCampo = otro.m_idCampo;
    m_nFormatoImagen = otro.m_nFormatoImagen;
    m_contenido = otro.m_contenido;
    m_bCambiado = false;
    return *this;
}

bool VCCampoObjeto::LoadBinary(QDataStream &flujo)
{
    qint8 nTipo = 0;
    flujo >> nTipo >> m_idCampo >> m_nFormatoImagen >> m_contenido;
    m_eTipo = EMITipoCampoObjeto(nTipo);
    return flujo.status() == QDataStream::Ok;
}

void VCCampoObjeto::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(m_eTipo) << m_idCampo << m_nFormatoImagen << m_contenido;
}

void VCCampoObjeto::SetContenido(VCBuffer const &contenido)
{
    m_contenido = contenido;
    m_bCambiado = true;
}

static bool TienePixelesTranslucidos(QImage const &imagen)
{
    const QImage alfa = imagen.hasAlphaChannel() ? imagen.convertToFormat(QImage::Format_Alpha8) : QImage();
    for (int y = 0; y < alfa.height(); y++) {
        if (std::any_of(alfa.scanLine(y), alfa.scanLine(y) + alfa.width(), [](uchar nAlfa) { return nAlfa < 255; }))
            return true;
    }
    return false;
}

// False: the picture is too large for JPG, or has transparent pixels, which JPG would make black.
static bool CabeEnJpg(QImage const &imagen)
{
    constexpr int nMaximoLado = 65500;
    return qMax(imagen.width(), imagen.height()) <= nMaximoLado && !TienePixelesTranslucidos(imagen);
}

void VCCampoObjeto::SetImage(QImage const &imagen, char const *pszFormato)
{
    if (!pszFormato)
        pszFormato = CabeEnJpg(imagen) ? "JPG" : "PNG";
    QBuffer buffer;
    buffer.open(QIODevice::WriteOnly);
    imagen.save(&buffer, pszFormato, 100);
    SetImage(buffer.data(), pszFormato);
}

void VCCampoObjeto::SetImage(QByteArray const &baFichero, char const *pszFormato)
{
    m_nFormatoImagen = quint8(CalculaFormatoImagen(QString::fromLatin1(pszFormato)));
    SetContenido(VCBuffer(qCompress(baFichero)));
}

QImage VCCampoObjeto::GetImage() const
{
    return LeeDibujo(Descomprime(m_contenido.GetBytes()));
}

void VCCampoObjeto::SetTexto(QString const &szTexto)
{
    QByteArray baTexto;
    VCFlujo flujo(&baTexto, QIODevice::WriteOnly);
    flujo << szTexto;
    SetContenido(VCBuffer(ComprimeKrtl(baTexto, 1)));         // fast: runs at each letter typed, and the text may contain pictures
}

void VCCampoObjeto::GetTexto(QString &szTexto) const
{
    szTexto.clear();
    VCFlujo flujo(Descomprime(m_contenido.GetBytes()));
    flujo >> szTexto;
}

void VCCampoObjeto::GetTextoPlano(QString &szTexto) const
{
    GetTexto(szTexto);
    StripHtml(szTexto, szTexto);
}

// By kind of content. JPG and PNG pictures have other prefixes.
static char const *const apszPrefijos[] = {"IMG", "TXT", "RTF", "BIN", "FOR"};

void VCCampoObjeto::CalculaPrefijo(int nTipo, int nFormatoImagen, QString &szPrefijo)
{
    if (nTipo > 0 && nTipo < int(std::size(apszPrefijos)))
        szPrefijo = QLatin1String(apszPrefijos[nTipo]);
    else if (nTipo == 0 && nFormatoImagen == Jpg)
        szPrefijo = QStringLiteral("JPG");
    else if (nTipo == 0 && nFormatoImagen == Png)
        szPrefijo = QStringLiteral("PNG");
    else if (nTipo == 0 && nFormatoImagen == OtroFormato)
        szPrefijo = QLatin1String(apszPrefijos[0]);
}

int VCCampoObjeto::CalculaTipoObjeto(QString const &szPrefijo)
{
    if (szPrefijo == QLatin1String("JPG") || szPrefijo == QLatin1String("PNG"))
        return 0;
    for (int i = 0; i < int(std::size(apszPrefijos)); i++)
        if (szPrefijo == QLatin1String(apszPrefijos[i]))
            return i;
    return -1;
}

int VCCampoObjeto::CalculaFormatoImagen(QString const &szPrefijo)
{
    return szPrefijo == QLatin1String("JPG") ? Jpg : szPrefijo == QLatin1String("PNG") ? Png : OtroFormato;
}

QDataStream &operator<<(QDataStream &flujo, VCCampoObjeto const &campo)
{
    campo.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCCampoObjeto &campo)
{
    campo.LoadBinary(flujo);
    return flujo;
}
