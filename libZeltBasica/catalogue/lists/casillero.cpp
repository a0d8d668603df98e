#include "casillero.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

static constexpr char const *aszComandos[] = {
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Ninguno"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Editar sobre el casillero"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Ejecutar proceso"),
    QT_TRANSLATE_NOOP("MapCasilleroComandos", "Abrir formulario de modificación")
};
const VCTextosEnum _apszMOCasilleroComandos("MapCasilleroComandos", aszComandos);

static constexpr char const *aszBarrasScroll[] = {
    QT_TRANSLATE_NOOP("MapCasilleroBarrasScroll", "Vertical"),
    QT_TRANSLATE_NOOP("MapCasilleroBarrasScroll", "Horizontal")
};
const VCTextosEnum _apszMOCasilleroBarrasScroll("MapCasilleroBarrasScroll", aszBarrasScroll);

static constexpr EMITipoMapObjeto aeHijosCasillero[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::Drop
};

static constexpr VCFilasLista filasCasillero {
    .nFormularios = FilaCasillero::FormularioDeAlta,
    .nTipoMenu = FilaCasillero::TipoDeMenuDeContexto, .nToolbar = FilaCasillero::Toolbar
};

static bool IsVisiblePropiedadCasillero(int n, VCMapObjeto *pCasillero)
{
    if (n == FilaCasillero::Proceso)
        return GetComandoCasillero(pCasillero) == EMIComandoCasillero::EjecutarProceso;
    return filasCasillero.IsVisible(n, pCasillero);
}

static void PostSetPropiedadCasillero(int n, VCMapObjeto *pCasillero)
{
    if (n == filasCasillero.nTipoMenu)
        CheckMenupopupCasillero(pCasillero);
    else if (n == FilaCasillero::Comando && GetComandoCasillero(pCasillero) != EMIComandoCasillero::EjecutarProceso)
        SetProcesoCasillero(pCasillero, VCIdentificadorRef());
}

static void GetItemsPropiedadCasillero(int n, VCMapObjeto *pCasillero, VCEnumList &lista)
{
    switch (n) {
    case FilaCasillero::Formulario:
        AddItemsObjetosCaja(pCasillero, EMITipoMapObjeto::Formulario, lista, DeLaTabla(GetIDTablaAsociada(pCasillero)),
                            false);
        break;
    case FilaCasillero::Proceso:
        if (VCMapCaja const *pCaja = pCasillero->GetCaja())
            pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Proceso, EMIOrigenDeDatos::Ficha,
                                            GetIDTablaAsociada(pCasillero), lista, false);
        break;
    default:
        filasCasillero.GetItems(n, pCasillero, lista);
    }
}

static constexpr VCLayoutAntiguo<8> layoutCasillero0(aFilasCasillero, {{0, 0}, {1, 1, EMITipoDeDato::Natural16}, {2, 7}});
static constexpr VCLayoutAntiguo<13> layoutCasillero1(aFilasCasillero, {{0, 7}, {8, 10, EMITipoDeDato::Referencia}, {11, 12}});
static constexpr VCLayout aLayoutsCasillero[] = {layoutCasillero0, layoutCasillero1};

static bool Do_MigracionCasillero(VCMapObjeto const *pCasillero, unsigned short nVersion, QList<void *> &antiguos,
                                  QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsCasillero, pCasillero, nVersion, antiguos, nuevos))
        return false;
    if (nVersion == 0)                             // the number of columns wasn't a formula yet
        ValorMigracion<VCFormula>(nuevos, 1).SetFormula(QString::number(ValorMigracion<unsigned short>(antiguos, 1)));
    else
        MigraFormulariosLista(antiguos, 8, nuevos, 8);
    return true;
}

const VCMapinfo _MapinfoCasillero = {
    .eTipo = EMITipoMapObjeto::Casillero,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Casillero"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Casilleros"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CASILLERO"),
    .szClave = "mo_casillero",
    .nMagic = 0x0FDC,
    .nVersion = 2,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F20D,
    .aeHijos = aeHijosCasillero,
    .nHijos = int(std::size(aeHijosCasillero)),
    .aPropiedades = aFilasCasillero,
    .nPropiedades = int(std::size(aFilasCasillero)),
    .anPosiciones = anPosicionesCasillero.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadCasillero,
    .PostSetPropiedad = PostSetPropiedadCasillero,
    .GetItemsPropiedad = GetItemsPropiedadCasillero,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsCasillero>,
    .Do_Migracion = Do_MigracionCasillero,
};

QString GetDescripcionComandoCasillero(EMIComandoCasillero eComando)
{
    return _apszMOCasilleroComandos.Texto(int(eComando));
}

QString GetDescripcionBarraScrollCasillero(EMIBarraScrollCasillero eBarra)
{
    return _apszMOCasilleroBarrasScroll.Texto(int(eBarra));
}

bool TieneFormulaColumnasCasillero(VCMapObjeto const *pCasillero)
{
    return !GetFormulaColumnasCasillero(pCasillero).IsEmpty();
}

void CheckMenupopupCasillero(VCMapObjeto *pCasillero)
{
    filasCasillero.CheckMenupopup(pCasillero);
}
