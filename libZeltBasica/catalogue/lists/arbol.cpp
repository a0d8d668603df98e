#include "arbol.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosArbol[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

static constexpr VCFilasLista filasArbol {
    .nFormularios = FilaArbol::FormularioAlta, .nInforme = FilaArbol::InformePorDefecto,
    .nTipoMenu = FilaArbol::TipoDeMenuDeContexto, .nToolbar = FilaArbol::Toolbar
};

static bool IsVisiblePropiedadArbol(int n, VCMapObjeto *pArbol)
{
    return filasArbol.IsVisible(n, pArbol);
}

static void PostSetPropiedadArbol(int n, VCMapObjeto *pArbol)
{
    if (n == filasArbol.nTipoMenu)
        CheckMenupopupArbol(pArbol);
}

static void GetItemsPropiedadArbol(int n, VCMapObjeto *pArbol, VCEnumList &lista)
{
    filasArbol.GetItems(n, pArbol, lista);
}

static constexpr VCLayoutAntiguo<12> layoutArbol0(aFilasArbol, {{0, 3}, {4, 6, EMITipoDeDato::Referencia}, {7, 11}});
static constexpr VCLayout aLayoutsArbol[] = {layoutArbol0};

static bool Do_MigracionArbol(VCMapObjeto const *pArbol, unsigned short nVersion, QList<void *> &antiguos,
                              QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsArbol, pArbol, nVersion, antiguos, nuevos))
        return false;
    MigraFormulariosLista(antiguos, 4, nuevos, 4);
    return true;
}

const VCMapinfo _MapinfoArbol = {
    .eTipo = EMITipoMapObjeto::Arbol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Árbol visor de tablas"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Árboles visores de tablas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ARBOL"),
    .szClave = "mo_arbol",
    .nMagic = 0x0FE6,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1FA0D,
    .aeHijos = aeHijosArbol,
    .nHijos = int(std::size(aeHijosArbol)),
    .aPropiedades = aFilasArbol,
    .nPropiedades = int(std::size(aFilasArbol)),
    .anPosiciones = anPosicionesArbol.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadArbol,
    .PostSetPropiedad = PostSetPropiedadArbol,
    .GetItemsPropiedad = GetItemsPropiedadArbol,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsArbol>,
    .Do_Migracion = Do_MigracionArbol,
};

void CheckMenupopupArbol(VCMapObjeto *pArbol)
{
    filasArbol.CheckMenupopup(pArbol);
}
