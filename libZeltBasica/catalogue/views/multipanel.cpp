/*
 * Describes the Multipanel kind: its VCMapinfo table, its mode texts and the handlers for its
 * properties. The mode steers them: Normal takes the data of the panels from a process,
 * Multipartir from a split of the list. It decides whether the process or the field is visible,
 * and which origin and table the objects offered for a panel must accept. Rows with no rule of
 * their own go to the shared filasMultipanel.
 */
#include "multipanel.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/lists/lista.h"
#include "catalogue/reglas.h"

// Looked up by the numeric value of EMIModoMultipanel, so the order must match: 0 is Normal, 1 is
// Multipartir.
static constexpr char const *aszModosMultipanel[] = {
    QT_TRANSLATE_NOOP("MapMultipanelModos", "Normal"), QT_TRANSLATE_NOOP("MapMultipanelModos", "Multipartir")
};
const VCTextosEnum _apszMOMultipanelModos("MapMultipanelModos", aszModosMultipanel);

static constexpr EMITipoMapObjeto aeHijosMultipanel[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filasMultipanel {.nToolbar = FilaMultipanel::Toolbar};

// Gives a new object a white background through SetDataPropiedadOnly.
static void OnInitMultipanel(VCMapObjeto *pMultipanel)
{
    pMultipanel->SetDataPropiedadOnly(FilaMultipanel::ColorDeFondo, VCColor(QColor(Qt::white)));
}

// The process and the field belong to one mode each, so at most one of them is visible.
static bool IsVisiblePropiedadMultipanel(int n, VCMapObjeto *pMultipanel)
{
    switch (n) {
    case FilaMultipanel::Proceso: return GetModoMultipanel(pMultipanel) == EMIModoMultipanel::Normal;
    case FilaMultipanel::Campo: return GetModoMultipanel(pMultipanel) == EMIModoMultipanel::Multipartir;
    default: return filasMultipanel.IsVisible(n, pMultipanel);
    }
}

// Names the table whose fields the split formula can use; other rows leave tabla alone.
static void GetTablaPropiedadMultipanel(int n, VCMapObjeto *pMultipanel, VCIdentificadorRef &tabla)
{
    if (n == FilaMultipanel::Campo)
        tabla = GetIDTablaAsociada(pMultipanel);
}

// Lists the objects that a panel can show. They work on a part of the list, or on the result of the process.
static void GetItemsObjetoMultipanel(VCMapObjeto const *pMultipanel, VCEnumList &lista)
{
    VCIdentificadorRef tabla;
    EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Lista;
    // A split list still has the rows of the associated table, so the origin stays Lista. Without
    // a table there is nothing to match and the list stays as it is.
    if (GetModoMultipanel(pMultipanel) == EMIModoMultipanel::Multipartir) {
        tabla = GetIDTablaAsociada(pMultipanel);
        if (tabla.IsEmpty())
            return;
    } else {
        // In Normal mode the process decides both values: GetDestino returns the kind of origin
        // and fills in tabla. No process means no objects to offer.
        VCMapObjeto const *pProceso
            = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoMultipanel(pMultipanel));
        if (GetModoMultipanel(pMultipanel) != EMIModoMultipanel::Normal || !pProceso)
            return;
        eOrigen = pProceso->GetDestino(tabla);
    }
    // An object outside a box has no candidates.
    if (VCMapCaja const *pCaja = pMultipanel->GetCaja())
        pCaja->GetAllObjetosAparcablesSegunOrigen(eOrigen, tabla, lista, false);
}

static void GetItemsPropiedadMultipanel(int n, VCMapObjeto *pMultipanel, VCEnumList &lista)
{
    VCIdentificadorRef const &tabla = GetIDTablaAsociada(pMultipanel);
    VCMapCaja const *pCaja = pMultipanel->GetCaja();
    switch (n) {
    case FilaMultipanel::Proceso:
        // The process runs for a record of the associated table, so only processes with origin
        // Ficha on that table are offered.
        if (pCaja && !tabla.IsEmpty())
            pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Proceso, EMIOrigenDeDatos::Ficha, tabla, lista, false);
        break;
    case FilaMultipanel::Objeto:
        GetItemsObjetoMultipanel(pMultipanel, lista);
        break;
    // Any drawing can be the background, so no filter by table is given.
    case FilaMultipanel::ImagenDeFondo:
        AddItemsObjetosCaja(pMultipanel, EMITipoMapObjeto::Dibujo, lista);
        break;
    default:
        filasMultipanel.GetItems(n, pMultipanel, lista);
    }
}

const VCMapinfo _MapinfoMultipanel = {
    .eTipo = EMITipoMapObjeto::Multipanel,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Multipanel"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Multipaneles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MULTIPANEL"),
    .szClave = "mo_multipanel",
    .nMagic = 0xCC6F,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::ImpedirAltaManual
        | VCMapinfo::Disparable | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijosMultipanel,
    .nHijos = int(std::size(aeHijosMultipanel)),
    .aPropiedades = aFilasMultipanel,
    .nPropiedades = int(std::size(aFilasMultipanel)),
    .anPosiciones = anPosicionesMultipanel.data(),
    .OnInit = OnInitMultipanel,
    .IsVisiblePropiedad = IsVisiblePropiedadMultipanel,
    .GetTablaPropiedad = GetTablaPropiedadMultipanel,
    .GetItemsPropiedad = GetItemsPropiedadMultipanel,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

// Gives the text of the current mode from _apszMOMultipanelModos.
QString GetDescripcionModoMultipanel(VCMapObjeto const *pMultipanel)
{
    return _apszMOMultipanelModos.Texto(int(GetModoMultipanel(pMultipanel)));
}

bool TieneFormulaCampoMultipanel(VCMapObjeto const *pMultipanel)
{
    return !GetFormulaCampoMultipanel(pMultipanel).IsEmpty();
}

bool TieneFormulaColumnasMultipanel(VCMapObjeto const *pMultipanel)
{
    return !GetFormulaColumnasMultipanel(pMultipanel).IsEmpty();
}

// Goes from the stored identifier to the drawing's picture; callers must check for null before
// they use it.
VCImagen const *GetImagenFondoMultipanel(VCMapObjeto const *pMultipanel)
{
    return GetImagenDibujo(GetIDImagenFondoMultipanel(pMultipanel));
}
