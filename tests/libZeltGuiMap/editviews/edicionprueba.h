#pragma once
#include "editviews/base/edicion.h"
#include "flujo.h"
#include "model/vcmapobjdetabla.h"

// Returns what an object stores. Equal objects give equal data: copying turns values that were never set into empty ones.
inline QByteArray Contenido(VCMapObjeto const *pObjeto)
{
    const auto imagen = [](VCMapObjeto const &objeto) {
        QByteArray baImagen;
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        objeto.SaveBinary(flujo);
        return baImagen;
    };
    const std::unique_ptr<VCMapObjeto> pLeido = NuevoObjetoSuelto(pObjeto->GetTipo());
    VCFlujo flujo(imagen(*pObjeto));
    pLeido->LoadBinary(flujo);
    QByteArray baContenido = imagen(VCMapObjeto(*pLeido));
    if (auto *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(pObjeto))
        baContenido += pDeTabla->GetTablaAsociada().GetBytes();
    return baContenido;
}
