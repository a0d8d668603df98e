/*
 * Describes the Instruccion kind of map object and answers questions about instructions, commands
 * and command groups. An instruction holds a command and parameters stored as text; what a
 * parameter means follows from the command, through GetParametroInstruinfo and the table
 * _apParametrosInstruccion. Visibility, data type and readable text of a parameter therefore all
 * start from the command. Instructions can contain instructions, so some functions walk up or down
 * that tree. The last part sorts the commands into numbered groups with a text and an icon each.
 */
#include "instruccion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/instruccion_reglas.h"
#include "catalogue/reglas.h"
#include <QCoreApplication>

static constexpr EMITipoMapObjeto aeHijosInstruccion[] = {
    EMITipoMapObjeto::Instruccion
};

static bool IsVisiblePropiedadInstruccion(int n, VCMapObjeto *pInstr)
{
    // Parameter n is stored in row n. Rows outside the parameters show at all times, parameters
    // only up to the number the command takes: with two, rows 1 and 2 show and row 3 is hidden.
    return n < FilaInstruccion::Parametro1 || n > MaxParametrosInstruccion || n <= GetNumeroParametrosComandoInstruccion(pInstr);
}

// The parameter rows have no fixed type. This looks up what the current command expects at
// position n and also reports the kind of object it refers to and the editor. Both pointers are
// written without a check, so they must not be null.
static EMITipoDeDato ResuelvePropiedadVariable_Instruccion(int n, VCMapObjeto const *pInstr, EMITipoMapObjeto *peRefiere, EMITipoEditor *peEditor)
{
    VCParametroInstruinfo const &info = _apParametrosInstruccion[GetParametroInstruinfo(GetComandoInstruccion(pInstr), n)];
    *peRefiere = info.eRefiere;
    *peEditor = info.eEditor;
    return info.eDato;
}

const VCMapinfo _MapinfoInstruccion = {
    .eTipo = EMITipoMapObjeto::Instruccion,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Instrucción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Instrucciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_instruccion",
    .nMagic = 0x940C,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico
        | VCMapinfo::OcultarEnPropertyTree,
    .nEstiloMask = 0x401,
    .aeHijos = aeHijosInstruccion,
    .nHijos = int(std::size(aeHijosInstruccion)),
    .aPropiedades = aFilasInstruccion,
    .nPropiedades = int(std::size(aFilasInstruccion)),
    .anPosiciones = anPosicionesInstruccion.data(),
    .OnDelete = OnDeleteInstruccion,
    .IsVisiblePropiedad = IsVisiblePropiedadInstruccion,
    .PostSetPropiedad = PostSetPropiedadInstruccion,
    .GetTablaPropiedad = GetTablaPropiedadInstruccion,
    .GetItemsPropiedad = GetItemsPropiedadInstruccion,
    .ResuelvePropiedadVariable = ResuelvePropiedadVariable_Instruccion,
    .GetOrigen = GetOrigenInstruccion,
    .GetDestino = GetDestinoInstruccion,
    .GetObjetoPropiedad = GetObjetoPropiedadInstruccion,
};

// --- Instructions ------------------------------------------------------------------------------------------------------

bool SetParamInstruccion(VCMapObjeto *pInstr, int n, QString const &szValor)
{
    // The range check comes first, so that a wrong n can't write to a row that isn't a parameter.
    // False means either such an n or that the property wasn't set.
    return n >= 1 && n <= MaxParametrosInstruccion && pInstr->SetDataPropiedad(n, szValor);
}

void SetDesactivadaInstruccion(VCMapObjeto *pInstr, bool bDesactivada)
{
    // Passes the same state down the whole subtree. Enabling a block thus also enables nested
    // instructions that had been disabled on their own. The loop ends at the first index without a
    // child.
    pInstr->SetDataPropiedad(FilaInstruccion::Desactivada, bDesactivada);
    for (int i = 0; VCMapObjeto *pHija = GetHijo(pInstr, EMITipoMapObjeto::Instruccion, i); i++)
        SetDesactivadaInstruccion(pHija, bDesactivada);
}

VCMapObjeto *GetInstruccionPadreInstruccion(VCMapObjeto const *pInstr)
{
    VCMapObjeto *pPadre = pInstr->GetObjetoPadre();
    // Null for an instruction at the top level, whose parent is of another kind, and for one
    // without a parent.
    return pPadre && pPadre->GetTipo() == EMITipoMapObjeto::Instruccion ? pPadre : nullptr;
}

// Climbs through the nested instructions to the first object of another kind, which may be a
// process but also another kind that holds instructions. An instruction without a parent is
// returned itself, so check the type of the result.
VCMapObjeto *GetProcesoInstruccion(VCMapObjeto *pInstr)
{
    while (pInstr->GetTipo() == EMITipoMapObjeto::Instruccion && pInstr->GetObjetoPadre())
        pInstr = pInstr->GetObjetoPadre();
    return pInstr;
}

// Turns the stored text of parameter n into what a reader of the instruction should see, depending
// on the parameter's type. Where a conversion has a fallback, it's the stored text.
static QString GetTextoLegible(VCMapObjeto const *pInstr, int n)
{
    const EMIParametroInstruccion eParametro = GetParametroInstruinfo(GetComandoInstruccion(pInstr), n);
    VCParametroInstruinfo const &info = _apParametrosInstruccion[eParametro];
    QString const &szValor = GetParamInstruccion(pInstr, n);
    VCIdentificadorTotal id;
    // Leaves early, so the conversions below don't have to deal with empty text.
    if (szValor.isEmpty())
        return szValor;
    switch (info.eDato) {
    case EMITipoDeDato::Referencia: return GetEstibador()->ObtenerIDLegible(szValor);
    // Text that can't be split into a complete identifier is shown as stored.
    case EMITipoDeDato::IdentificadorTotal: return id.SetIDCompuesto(szValor) ? id.ObtenerIDLegibleConTipoObjeto() : szValor;
    case EMITipoDeDato::SendaScript: return GetEstibador()->ObtenerPathLegibleFileScript(szValor);
    case EMITipoDeDato::Entero8: {
        // Parameters of this type need pTextos in their table entry, since it's used without a
        // check. A number without a text is shown as a number.
        const QString szTexto = info.pTextos->Texto(szValor.toInt());
        return szTexto.isEmpty() ? szValor : szTexto;
    }
    // Shown in binary: a stored "5" becomes "101".
    case EMITipoDeDato::Natural8: return QString::number(szValor.toUInt(), 2);
    // hCesta has a type without a case of its own, but its value is an identifier to be made
    // readable too; so the parameter is tested here instead of the type.
    default: return eParametro == ParametroInstruccion::hCesta ? GetEstibador()->ObtenerIDLegible(szValor) : szValor;
    }
}

QString GetDescripcionInstruccion(VCMapObjeto const *pInstr)
{
    QStringList aszParametros;
    // Parameters count from 1. An empty one keeps its place, so the result can look like "Command
    // ( a, , c )"; a command without parameters gives its name alone, without brackets.
    for (int n = 1; n <= GetNumeroParametrosComandoInstruccion(pInstr); n++)
        aszParametros.append(GetTextoLegible(pInstr, n));
    const QString szComando = GetDescripcionComandoInstruccion(pInstr);
    return aszParametros.isEmpty() ? szComando : szComando + QLatin1String(" ( ") + aszParametros.join(QLatin1String(", ")) + QLatin1String(" )");
}

// --- Commands ----------------------------------------------------------------------------------------------------------

static QString Traduce(char const *szContexto, char const *sz)
{
    // Tables use "" for entries without text; these give an empty string without a lookup. The
    // pointer itself must not be null.
    return *sz ? QCoreApplication::translate(szContexto, sz) : QString();
}

QString GetDescripcionComandoInstruccion(EMIComandoInstruccion eComando)
{
    // The context has to be the one under which the texts of the command table were marked for
    // translation, or the lookup returns the source text.
    return Traduce("MapInstrucciones", GetInstruinfo(eComando).szTexto);
}

QString GetDescripcionParamInstruccion(EMIComandoInstruccion eComando, int n)
{
    return Traduce("MapInstruccionParametros", _apParametrosInstruccion[GetParametroInstruinfo(eComando, n)].szTexto);
}

EMITipoDeDato GetTipoDeDatoParamInstruccion(EMIComandoInstruccion eComando, int n)
{
    // Reads the same table entry as ResuelvePropiedadVariable_Instruccion, but needs no
    // instruction, only the command.
    return _apParametrosInstruccion[GetParametroInstruinfo(eComando, n)].eDato;
}

bool AceptaOrigenComandoInstruccion(EMIComandoInstruccion eComando, EMIOrigenDeDatos eOrigen)
{
    // nOrigenes has one bit for each origin, and the value of eOrigen is the number of its bit.
    return EnMascara(int(eOrigen), GetInstruinfo(eComando).nOrigenes);
}

// --- Groups ------------------------------------------------------------------------------------------------------------

static constexpr char const *apszGrupos[] = {
    "",
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Base de datos"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "API"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Bases de datos externas"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Búsquedas"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Cestas"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Fichas"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Campos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Listas"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Fichas seleccionadas"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Tablas"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Tubos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Comunicación"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Internet"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Protocolo TCP"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Puerto serie"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "SDX"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Interfaz"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Acciones"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Formularios"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Objeto"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Vistas de datos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Controles"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Procesos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Diálogos"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Localizadores"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Básicos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Controles de flujo"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Salida/Retornos"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Scripts"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Transacciones"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Variables"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Ejecución"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Sistema"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Configuración"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Ficheros"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Directorios"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Comandos"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Pendientes"),
    QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Ventana principal"), QT_TRANSLATE_NOOP("MapGruposInstrucciones", "Debug")
};
// The index is the number of the group. The empty text at 0 holds the place of Ninguno, so that
// Base de datos is 1.
static constexpr VCTextosEnum aszGrupos("MapGruposInstrucciones", apszGrupos);

// The icons for the commands of each group.
static constexpr char const *aszIconos[] = {
    "", "mc_db", "tg_numeric", "tg_conexion", "tg_buscar", "tl_enviaracesta", "tg_fichaentrada", "tf_campos",
    "tg_listaentrada", "tg_seleccionartodo", "tl_partir", "tl_navegarhistoricosuno", "tm_mensajeria", "a_web_home",
    "ms_inicioserver", "tj_config", "tg_abrir", "tv_pantalla", "tr_selboton", "tg_edit", "tg_objeto", "ta_lineal",
    "te_cursor", "", "tg_info_outline", "tg_lupa", "tg_propiedades", "td_pasosubniveles", "tg_fichasalida", "sf_js",
    "gt_normal", "tf_varlocal", "tg_ejecutar", "mi_app", "tg_llave", "tg_txt", "tg_carpeta", "td_depurar", "sf_defecto",
    "tw_mosaico", "td_depurar"
};
// Checks the lengths only. The order of both arrays still has to follow EINGruposInstrucciones: a
// new group needs its text and its icon at the same index. Entry 23, Procesos, has an empty icon
// name.
static_assert(std::size(apszGrupos) == NumeroGruposInstrucciones && std::size(aszIconos) == NumeroGruposInstrucciones,
              "groups 0 to 40");

void GetMimeSourceIcosComandoInstruccion(EMIComandoInstruccion eComando, QString &szPath)
{
    const EINGruposInstrucciones eGrupo = GetGrupoInstrucciones(eComando);
    // Cleared before the test, so a command without a group gives an empty path and not the
    // caller's old value.
    szPath.clear();
    if (eGrupo != EINGruposInstrucciones::Ninguno)
        PonIconoRecurso(aszIconos, int(eGrupo), szPath);
}

QString GetDescripcionGrupoInstrucciones(EINGruposInstrucciones eGrupo)
{
    return eGrupo == EINGruposInstrucciones::Ninguno ? QString() : aszGrupos.Texto(int(eGrupo));
}

// Gives the next level of a tree with two levels. Ninguno stands for the root and gives the five
// main groups; each of these gives its subgroups, and a subgroup gives an empty list. The order of
// the lists is the order of the result.
void GetSubgruposDelGrupoInstruccion(EINGruposInstrucciones eGrupo, QList<int> &subgrupos)
{
    using G = EINGruposInstrucciones;
    // Returns void, which allows "return da(...)" below: it fills the list and leaves the
    // function, so the cases need no break.
    const auto da = [&subgrupos](std::initializer_list<G> grupos) {
        for (G eSubgrupo : grupos)
            subgrupos.append(int(eSubgrupo));
    };
    // Replaces what the caller had in the list, also when the group has no subgroups.
    subgrupos.clear();
    switch (eGrupo) {
    case G::Ninguno: return da({G::BaseDeDatos, G::Comunicacion, G::Interfaz, G::Basicos, G::Sistema});
    case G::BaseDeDatos:
        return da({G::API, G::BasesDeDatosExternas, G::Busquedas, G::Cestas, G::Fichas, G::Campos, G::Listas, G::FichasSeleccionadas, G::Tablas, G::Tubos});
    case G::Comunicacion: return da({G::Internet, G::ProtocoloTCP, G::PuertoSerie, G::SDX});
    case G::Interfaz:
        return da({G::Acciones, G::Formularios, G::Objeto, G::VistasDeDatos, G::Controles, G::Dialogos, G::Localizadores, G::VentanaPrincipal});
    case G::Basicos:
        return da({G::ControlesDeFlujo, G::SalidaRetornos, G::Scripts, G::Transacciones, G::Variables, G::Ejecucion, G::Debug});
    case G::Sistema: return da({G::Configuracion, G::Ficheros, G::Directorios, G::Comandos});
    default: break;
    }
}
