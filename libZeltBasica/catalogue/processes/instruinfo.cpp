/*
 * Builds the constant tables that describe the commands of instructions and their parameters. The
 * .def files are included with macros defined just before, so the same entries give enum values in
 * the header and table rows here. A command's row lists parameter types, each of which is an index
 * into the parameter table; a parameter's row may in turn point to one of the choice lists at the
 * top. Only position ties a code to its row, so the order of the command codes is checked at
 * compile time. Lookups by command go through GetInstruinfo(), which also accepts codes outside
 * the table.
 */
#include "instruinfo.h"
#include "catalogue/data/variable.h"

// --- Choices -----------------------------------------------------------------------------------------------------------

#define TEXTOS(nombre, contexto, ...) \
    static constexpr char const *apsz##nombre[] = {__VA_ARGS__}; \
    static constexpr VCTextosEnum asz##nombre(contexto, apsz##nombre);

// QT_TRANSLATE_NOOP only marks a text for extraction, so the arrays hold the untranslated texts
// and the context is kept beside them for the later translation. It must equal the context inside
// the markers, or no translation is found. For a plain choice, the position of a text is its
// value: in Icono, 0 is "Información" and 2 is "Stop". Reordering texts would therefore change the
// meaning of stored values. Carpetas begins with an empty text so that its choices start at 1.
TEXTOS(Icono, "MapInstruccionIconos", QT_TRANSLATE_NOOP("MapInstruccionIconos", "Información"),
       QT_TRANSLATE_NOOP("MapInstruccionIconos", "Exclamación"), QT_TRANSLATE_NOOP("MapInstruccionIconos", "Stop"))
TEXTOS(TipoDato, "MapInstruccionTiposDato", QT_TRANSLATE_NOOP("MapInstruccionTiposDato", "Número"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposDato", "Texto"), QT_TRANSLATE_NOOP("MapInstruccionTiposDato", "Fecha"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposDato", "Hora"))
TEXTOS(Orden, "MapInstruccionOrdenes", QT_TRANSLATE_NOOP("MapInstruccionOrdenes", "Ascendente"),
       QT_TRANSLATE_NOOP("MapInstruccionOrdenes", "Descendente"))
TEXTOS(Apertura, "MapInstruccionModosAperturaFichero",
       QT_TRANSLATE_NOOP("MapInstruccionModosAperturaFichero", "Solo lectura"),
       QT_TRANSLATE_NOOP("MapInstruccionModosAperturaFichero", "Lectura/escritura"),
       QT_TRANSLATE_NOOP("MapInstruccionModosAperturaFichero", "Lectura/escritura (Crea o limpia)"),
       QT_TRANSLATE_NOOP("MapInstruccionModosAperturaFichero", "Lectura/escritura (Crea o agrega)"))
TEXTOS(SendaCompleta, "MapInstruccionSendaCompleta", QT_TRANSLATE_NOOP("MapInstruccionSendaCompleta", "No"),
       QT_TRANSLATE_NOOP("MapInstruccionSendaCompleta", "Sí"))
TEXTOS(Recursivo, "MapInstruccionRecursivo", QT_TRANSLATE_NOOP("MapInstruccionRecursivo", "No"),
       QT_TRANSLATE_NOOP("MapInstruccionRecursivo", "Sí"))
TEXTOS(OrdenBytes, "MapInstruccionOrdenBytes", QT_TRANSLATE_NOOP("MapInstruccionOrdenBytes", "BigEndian"),
       QT_TRANSLATE_NOOP("MapInstruccionOrdenBytes", "LittleEndian"))
TEXTOS(Ejecucion, "MapInstruccionModosEjecucion",
       QT_TRANSLATE_NOOP("MapInstruccionModosEjecucion", "1º plano: Local (síncrono)"),
       QT_TRANSLATE_NOOP("MapInstruccionModosEjecucion", "2º plano: Local multitarea (asíncrono)"),
       QT_TRANSLATE_NOOP("MapInstruccionModosEjecucion", "3º plano: Servidor (síncrono)"),
       QT_TRANSLATE_NOOP("MapInstruccionModosEjecucion", "4º plano: Servidor (asíncrono)"),
       QT_TRANSLATE_NOOP("MapInstruccionModosEjecucion", "3º plano: Búsqueda servidor (síncrono)"))
TEXTOS(Lanzar, "MapInstruccionModosLanzarAplicacion",
       QT_TRANSLATE_NOOP("MapInstruccionModosLanzarAplicacion", "Esperar"),
       QT_TRANSLATE_NOOP("MapInstruccionModosLanzarAplicacion", "No esperar"))
TEXTOS(Carpetas, "MapInstruccionTiposCarpetas", "",                        // values 1 to 3
       QT_TRANSLATE_NOOP("MapInstruccionTiposCarpetas", "Normales"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposCarpetas", "Datos Instancias"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposCarpetas", "Todas"))
TEXTOS(Fichas, "MapInstruccionFichasProcesar", QT_TRANSLATE_NOOP("MapInstruccionFichasProcesar", "Todas"),
       QT_TRANSLATE_NOOP("MapInstruccionFichasProcesar", "Seleccionadas"))
TEXTOS(Calculo, "VCProcesadorLista", QT_TRANSLATE_NOOP("VCProcesadorLista", "Suma"),
       QT_TRANSLATE_NOOP("VCProcesadorLista", "Media"), QT_TRANSLATE_NOOP("VCProcesadorLista", "Máximo"),
       QT_TRANSLATE_NOOP("VCProcesadorLista", "Mínimo"))
TEXTOS(OrigenTexto, "MapInstruccionOrigenes", QT_TRANSLATE_NOOP("MapInstruccionOrigenes", "Texto"),
       QT_TRANSLATE_NOOP("MapInstruccionOrigenes", "Fichero"))
TEXTOS(TipoFichero, "MapInstruccionTiposFichero", QT_TRANSLATE_NOOP("MapInstruccionTiposFichero", "PDF"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposFichero", "SVG"), QT_TRANSLATE_NOOP("MapInstruccionTiposFichero", "Imagen"),
       QT_TRANSLATE_NOOP("MapInstruccionTiposFichero", "HTML"))
TEXTOS(Dock, "MapInstruccionDockFeatures", QT_TRANSLATE_NOOP("MapInstruccionDockFeatures", "Cerrable"),  // text n: bit n
       QT_TRANSLATE_NOOP("MapInstruccionDockFeatures", "Movible"),
       QT_TRANSLATE_NOOP("MapInstruccionDockFeatures", "Flotable"),
       QT_TRANSLATE_NOOP("MapInstruccionDockFeatures", "Barra de título vertical"))
#undef TEXTOS

const VCTextosEnum _apszMOInstruccionModosEjecucion = aszEjecucion;
// The extern declarations in the header give these const objects external linkage; without them,
// each would be private to this source file, like the static originals.
const VCTextosEnum _apszMOInstruccionModosCalculo = aszCalculo;

// --- Parameters --------------------------------------------------------------------------------------------------------

#define PARAMETRO(parametro, dato, refiere, editor, texto) \
    {texto, EMITipoDeDato::dato, EMITipoMapObjeto::refiere, EMITipoEditor::editor, nullptr, VCParametroInstruinfo::NoDeclara},
#define VARIABLE(parametro, declara, texto) \
    {texto, EMITipoDeDato::Identificador, EMITipoMapObjeto::Variable, EMITipoEditor::IdentificadorLibre, nullptr, declara},
// The row keeps the address of the choice list, not a copy, so textos must name an object with
// static storage, such as aszIcono.
#define ENUMERADO(parametro, dato, editor, textos, texto) \
    {texto, EMITipoDeDato::dato, EMITipoMapObjeto::Ninguno, EMITipoEditor::editor, &textos, VCParametroInstruinfo::NoDeclara},

static constexpr qint8 NoDeclara = VCParametroInstruinfo::NoDeclara;
// The casts are needed because a scoped enum doesn't convert to qint8, the type of nDeclara, by
// itself.
static constexpr qint8 Alfabetico = qint8(EMITipoVariable::Alfabetico);
static constexpr qint8 Numerico = qint8(EMITipoVariable::Numerico);
static constexpr qint8 Fecha = qint8(EMITipoVariable::Fecha);
static constexpr qint8 Hora = qint8(EMITipoVariable::Hora);
static constexpr qint8 Booleano = qint8(EMITipoVariable::Booleano);

// Row 0 belongs to ParametroInstruccion::Ninguno, which the header places before the .def entries.
// The first entry thus has the enum value 1 and row 1, and a parameter type can serve directly as
// index. Without this row, each parameter would get the description of the next one.
const VCParametroInstruinfo _apParametrosInstruccion[] = {
    {"", EMITipoDeDato::Ninguno, EMITipoMapObjeto::Ninguno, EMITipoEditor::PorTipo, nullptr, NoDeclara},
#include "catalogue/processes/parametrosinstruccion.def"
};
#undef PARAMETRO
#undef VARIABLE
#undef ENUMERADO

// --- Commands ----------------------------------------------------------------------------------------------------------

template <typename... Parametros>
static constexpr VCInstruinfo Fila(char const *szTexto, EINGruposInstrucciones eGrupo, int nOrigenes, int nFlags,
                                   VCInstruinfo::EHuella eHuella, int nMinimo, EMICuerpoInstruccion eCuerpo, Parametros... parametros)
{
    static_assert(sizeof...(parametros) <= MaxParametrosInstruccion, "an instruction stores six parameters");
    // nParametros is counted from the arguments, so it can't disagree with the list. Places that
    // aren't filled become 0, which is Ninguno: with two parameters, places 3 to 6 read as "no
    // parameter". The values are positional and must follow the member order of VCInstruinfo; the
    // casts are there because braces forbid narrowing from int.
    return {szTexto, eGrupo, quint8(nOrigenes), quint8(nFlags), eHuella, qint8(nMinimo), qint8(sizeof...(parametros)), eCuerpo,
            {parametros...}};
}

static constexpr int SinFlags = 0;
static constexpr int GUI = VCInstruinfo::GUI;
static constexpr auto SinHuella = VCInstruinfo::SinHuella;
static constexpr auto ConHuella = VCInstruinfo::ConHuella;
static constexpr int Todos = VCInstruinfo::Todos;
// The origins are bits and can be combined: EnFicha | EnLista is 2 | 4 = 6, which leaves out
// SinOrigen (1).
static constexpr int EnFicha = VCInstruinfo::EnFicha;
static constexpr int EnLista = VCInstruinfo::EnLista;
using namespace ParametroInstruccion;

// __VA_OPT__ writes the comma only if parameters follow, so that a command without parameters
// doesn't end in a stray one. Neither codigo nor comando enters the row, so the row itself can't
// tell which command it describes.
#define COMANDO(codigo, comando, texto, grupo, origenes, flags, huella, minimo, cuerpo, ...) \
    Fila(texto, EINGruposInstrucciones::grupo, origenes, flags, huella, minimo, EMICuerpoInstruccion::cuerpo __VA_OPT__(,) __VA_ARGS__),
const VCInstruinfo _apInstruinfo[NumeroComandosInstruccion] = {
#include "catalogue/processes/instruinfo.def"
};
#undef COMANDO

// A second pass over the same entries keeps only the codes, in the order of the rows.
#define COMANDO(codigo, ...) codigo,
static constexpr int anCodigos[] = {
#include "catalogue/processes/instruinfo.def"
};
// Each code must equal its row number, because GetInstruinfo() uses it as index. With the codes 0,
// 2, 1, two commands would swap their descriptions; with 0, 1, 3, the last would count as unknown.
static_assert(FilasEnOrden(anCodigos), "codes 0, 1, 2 ...");
#undef COMANDO

VCInstruinfo const &GetInstruinfo(EMIComandoInstruccion eComando)
{
    static const VCInstruinfo desconocido;
    // The code is signed and may come from a stored instruction, so both ends are tested: -1 and
    // NumeroComandosInstruccion both give the empty row.
    return int(eComando) >= 0 && int(eComando) < NumeroComandosInstruccion ? _apInstruinfo[int(eComando)] : desconocido;
}
