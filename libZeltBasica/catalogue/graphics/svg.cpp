/*
 * Stores an SVG image as text in a catalogue object and hands it back as bytes, using Latin-1 in
 * both directions.
 */
#include "svg.h"
#include <QByteArray>

// Hides the image, because the property grid would edit it in one line and remove its line breaks.
static bool IsVisiblePropiedadSvg(int, VCMapObjeto *)
{
    return false;
}

const VCMapinfo _MapinfoSvg = {
    .eTipo = EMITipoMapObjeto::Svg,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Imagen Svg"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Imagenes Svg"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SVG"),
    .szClave = "mo_imagensvg",
    .nMagic = 0x250F,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSvg,
    .nPropiedades = int(std::size(aFilasSvg)),
    .anPosiciones = anPosicionesSvg.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadSvg,
};

QByteArray GetImagenSvg(VCMapObjeto const *pSvg)
{
    return LeeTextoSvg(pSvg).toLatin1();
}

void SetImagenSvg(VCMapObjeto *pSvg, QByteArray const &baImagen)
{
    // Latin-1 gives each byte one character, so UTF-8 content survives the round trip: the bytes
    // C3 A9 are stored as two characters and come back as C3 A9.
    pSvg->SetDataPropiedad(FilaSvg::Svg, QString::fromLatin1(baImagen.constData()));
}
