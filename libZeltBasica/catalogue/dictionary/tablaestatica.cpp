/*
 * Registers the kind of object for a static table, whose single kind of child is its items, and
 * answers lookups on such a table. The first functions supply the identifiers and translated names
 * of the two columns that a static table shows. The others find an item among the children by its
 * identifier and read its name or picture, or go through the items to measure their codes.
 */
#include "tablaestatica.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include <QCoreApplication>

static constexpr EMITipoMapObjeto aeHijosTablaEstatica[] = {
    EMITipoMapObjeto::TablaEstaticaItem
};

const VCMapinfo _MapinfoTablaEstatica = {
    .eTipo = EMITipoMapObjeto::TablaEstatica,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla estática"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tablas estáticas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TABLEST"),
    .szClave = "mo_tablaestatica",
    .nMagic = 0x13CE,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTablaEstatica,
    .nHijos = int(std::size(aeHijosTablaEstatica)),
};

VCIdentificadorPrimario const &GetIdentificadorCampoNombreTablaEstatica()
{
    // Built at the first call and alive until the program ends, so a caller can keep the
    // reference.
    static const VCIdentificadorPrimario id("NAME");
    return id;
}

VCIdentificadorPrimario const &GetIdentificadorCampoIconoTablaEstatica()
{
    static const VCIdentificadorPrimario id("ICON");
    return id;
}

QString GetNombreCampoNombreTablaEstatica()
{
    return VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre);
}

QString GetNombreCampoIconoTablaEstatica()
{
    return QCoreApplication::translate("MapTablaEstatica", "Icono");
}

QString GetNombreItemTablaEstatica(VCMapObjeto const *pEstatica, VCIdentificadorPrimario const &item)
{
    VCMapObjeto const *pItem = pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, item);
    return pItem ? pItem->GetNombre() : QString();
}

VCImagen const *GetImagenItemTablaEstatica(VCMapObjeto const *pEstatica, VCIdentificadorPrimario const &item)
{
    VCMapObjeto const *pItem = pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, item);
    return pItem ? GetImagenDibujoTablaEstaticaItem(pItem) : nullptr;
}

int GetLongitudCodigoTablaEstatica(VCMapObjeto const *pEstatica)
{
    int nLongitud = 0;
    // The first null from GetHijo() ends the loop. Items 1, 2 and 10 give 2, and a table without
    // items gives 0.
    for (int i = 0; VCMapObjeto const *pItem = GetHijo(pEstatica, EMITipoMapObjeto::TablaEstaticaItem, i); i++)
        nLongitud = qMax(nLongitud, pItem->GetIdentificador().GetBytes().size());
    return nLongitud;
}
