/*
 * Describes a grouping of a report to the catalogue and answers two questions about one: whether
 * it has a field, and how its order reads in words. The descriptor is plain data except for
 * GetTablaPropiedadFormulas, a callback it shares with calculations, controls and reports.
 */
#include "agrupamientoinforme.h"
#include "catalogue/reglas.h"

// The position in the table is the value of EMIOrdenAgrupamientoInforme, 0 for Ascendente and 1
// for Descendente, so both must change together.
static constexpr char const *aszOrdenes[] = {
    QT_TRANSLATE_NOOP("MapAgrupamientoInformeOrdenes", "Ascendente"),
    QT_TRANSLATE_NOOP("MapAgrupamientoInformeOrdenes", "Descendente")
};
const VCTextosEnum _apszMOAgrupamientoInformeOrdenes("MapAgrupamientoInformeOrdenes", aszOrdenes);

const VCMapinfo _MapinfoAgrupamientoInforme = {
    .eTipo = EMITipoMapObjeto::AgrupamientoInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Agrupamiento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Agrupamientos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "AGRUPAMIENTO"),
    .szClave = "mo_agrupamientoinforme",
    .nMagic = 0x0F1F,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasAgrupamientoInforme,
    .nPropiedades = int(std::size(aFilasAgrupamientoInforme)),
    .anPosiciones = anPosicionesAgrupamientoInforme.data(),
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
};

bool TieneCampoAgrupamientoInforme(VCMapObjeto const *pAgrupamiento) { return !GetCampoAgrupamientoInforme(pAgrupamiento).IsEmpty(); }

QString GetDescripcionOrdenAgrupamientoInforme(VCMapObjeto const *pAgrupamiento)
{
    return _apszMOAgrupamientoInformeOrdenes.Texto(int(GetOrdenAgrupamientoInforme(pAgrupamiento)));
}
