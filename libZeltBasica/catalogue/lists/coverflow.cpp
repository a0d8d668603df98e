/*
 * Describes the CoverFlow kind, whose items are drawn either from an image field or by a form. The
 * mode property decides which of these two rows is visible, and GetItemsPropiedadCoverFlow() fills
 * the choices for each from the list's table. Forms, menu and toolbar follow the common rules in
 * filasCoverFlow. _MapinfoCoverFlow hands all these handlers to the catalogue, together with the
 * conversion of version 0 objects.
 */
#include "coverflow.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"

// Same order as EMIModoCoverFlow, whose value is the index: 1 gives "Formulario". The context in
// each macro must equal the one passed to _apszMOCoverFlowModos, or the translation isn't found.
static constexpr char const *aszModosCoverFlow[] = {
    QT_TRANSLATE_NOOP("MapCoverFlowModos", "Campo objeto dibujo"),
    QT_TRANSLATE_NOOP("MapCoverFlowModos", "Formulario")
};
const VCTextosEnum _apszMOCoverFlowModos("MapCoverFlowModos", aszModosCoverFlow);

static constexpr EMITipoMapObjeto aeHijosCoverFlow[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

static constexpr VCFilasLista filasCoverFlow {
    .nFormularios = FilaCoverFlow::FormularioDeAlta,
    .nTipoMenu = FilaCoverFlow::TipoDeMenuDeContexto, .nToolbar = FilaCoverFlow::Toolbar
};

// The default of a colour row names a palette role (see RolPaleta()), so it can't express a fixed
// colour. White is therefore set in each new object here.
static void OnInitCoverFlow(VCMapObjeto *pCoverFlow)
{
    pCoverFlow->SetDataPropiedadOnly(FilaCoverFlow::ColorDeTexto, VCColor(QColor(Qt::white)));
}

static bool IsVisiblePropiedadCoverFlow(int n, VCMapObjeto *pCoverFlow)
{
    // A change of mode only hides the other row. Its value stays in the object, since
    // PostSetPropiedadCoverFlow() reacts to the menu type alone.
    switch (n) {
    case FilaCoverFlow::Formulario: return GetModoCoverFlow(pCoverFlow) == EMIModoCoverFlow::Formulario;
    case FilaCoverFlow::CampoObjetoDibujo: return GetModoCoverFlow(pCoverFlow) == EMIModoCoverFlow::CampoObjetoDibujo;
    case FilaCoverFlow::EstilosAvanzados: return false;
    default: return filasCoverFlow.IsVisible(n, pCoverFlow);
    }
}

static void PostSetPropiedadCoverFlow(int n, VCMapObjeto *pCoverFlow)
{
    if (n == filasCoverFlow.nTipoMenu)
        CheckMenupopupCoverFlow(pCoverFlow);
}

// For other rows, tabla keeps what the caller passed.
static void GetTablaPropiedadCoverFlow(int n, VCMapObjeto *pCoverFlow, VCIdentificadorRef &tabla)
{
    if (n == FilaCoverFlow::CampoObjetoDibujo || n == FilaCoverFlow::Titulo)
        tabla = GetIDTablaAsociada(pCoverFlow);
}

static void GetItemsPropiedadCoverFlow(int n, VCMapObjeto *pCoverFlow, VCEnumList &lista)
{
    switch (n) {
    case FilaCoverFlow::Formulario:
        AddItemsObjetosCaja(pCoverFlow, EMITipoMapObjeto::Formulario, lista, DeLaTabla(GetIDTablaAsociada(pCoverFlow)));
        break;
    case FilaCoverFlow::CampoObjetoDibujo:
        // A list without a table has no fields to offer, so nothing is added.
        if (VCMapObjeto const *pTabla = GetTablaAsociada(pCoverFlow))
            GetCamposObjetoPorTipo(pTabla, EMITipoCampoObjeto::Dibujo, lista);
        break;
    default:
        filasCoverFlow.GetItems(n, pCoverFlow, lista);
    }
}

// The ranges count current rows with both ends included, 8 + 3 + 6 = 17 old values. The middle one
// overrides the type of the form rows, which were plain Referencia values in version 0; with the
// current type the old values would be read wrongly.
static constexpr VCLayoutAntiguo<17> layoutCoverFlow0(aFilasCoverFlow, {{0, 7}, {8, 10, EMITipoDeDato::Referencia}, {11, 16}});
static constexpr VCLayout aLayoutsCoverFlow[] = {layoutCoverFlow0};

static bool Do_MigracionCoverFlow(VCMapObjeto const *pCoverFlow, unsigned short nVersion, QList<void *> &antiguos,
                                  QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsCoverFlow, pCoverFlow, nVersion, antiguos, nuevos))
        return false;
    // Only reached when MigraFilas() succeeds. The two 8s are the place of the first form in the
    // old and new values; they must follow the ranges of layoutCoverFlow0 if rows are moved.
    MigraFormulariosLista(antiguos, 8, nuevos, 8);
    return true;
}

const VCMapinfo _MapinfoCoverFlow = {
    .eTipo = EMITipoMapObjeto::CoverFlow,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "ViewFlow"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "ViewFlows"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FLOW"),
    .szClave = "mo_coverflow",
    .nMagic = 0xB77C,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijosCoverFlow,
    .nHijos = int(std::size(aeHijosCoverFlow)),
    .aPropiedades = aFilasCoverFlow,
    .nPropiedades = int(std::size(aFilasCoverFlow)),
    .anPosiciones = anPosicionesCoverFlow.data(),
    .OnInit = OnInitCoverFlow,
    .IsVisiblePropiedad = IsVisiblePropiedadCoverFlow,
    .PostSetPropiedad = PostSetPropiedadCoverFlow,
    .GetTablaPropiedad = GetTablaPropiedadCoverFlow,
    .GetItemsPropiedad = GetItemsPropiedadCoverFlow,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsCoverFlow>,
    .Do_Migracion = Do_MigracionCoverFlow,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionModoCoverFlow(VCMapObjeto const *pCoverFlow)
{
    return _apszMOCoverFlowModos.Texto(int(GetModoCoverFlow(pCoverFlow)));
}

bool TieneFormulaTituloCoverFlow(VCMapObjeto const *pCoverFlow)
{
    return !GetFormulaTituloCoverFlow(pCoverFlow).IsEmpty();
}

void CheckMenupopupCoverFlow(VCMapObjeto *pCoverFlow)
{
    filasCoverFlow.CheckMenupopup(pCoverFlow);
}
