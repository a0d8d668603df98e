/*
 * Describes the picture object type to the catalogue and gets its image, as stored or as an icon.
 * The overloads that take an identifier look the object up with the Estibador and hand the result
 * to the overload for objects, so a picture that isn't found ends in the null test there.
 */
#include "dibujo.h"
#include "boxes/registry/vcmapestibador.h"
#include <QIcon>

const VCMapinfo _MapinfoDibujo = {
    .eTipo = EMITipoMapObjeto::Dibujo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Dibujo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Dibujos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DIBUJO"),
    .szClave = "mo_dibujo",
    .nMagic = 0x0FA0,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDibujo,
    .nPropiedades = int(std::size(aFilasDibujo)),
    .anPosiciones = anPosicionesDibujo.data(),
};

VCImagen const *GetImagenDibujo(VCMapObjeto const *pDibujo)
{
    return pDibujo ? static_cast<VCImagen const *>(pDibujo->GetDataPropiedad(FilaDibujo::Imagen)) : nullptr;
}

void GetIconoDibujo(VCMapObjeto const *pDibujo, QIcon &icono)
{
    VCImagen const *pImagen = GetImagenDibujo(pDibujo);
    // Two cases leave icono as the caller set it: no image object, and one that holds no pixels.
    if (pImagen && !pImagen->isNull())
        icono = QIcon(QPixmap::fromImage(pImagen->GetImage()));
}

VCImagen const *GetImagenDibujo(VCIdentificadorRef const &id)
{
    return GetImagenDibujo(GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, id));
}

void GetIconoDibujo(VCIdentificadorRef const &id, QIcon &icono)
{
    GetIconoDibujo(GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, id), icono);
}
