#pragma once
#include "catalogue/mapinfo.h"

// The commands of process instructions. An instruction stores the code of its command. instruinfo.def describes the
// commands, parametrosinstruccion.def their parameters.

enum class EMIComandoInstruccion : qint16 {
#define COMANDO(codigo, comando, ...) comando = codigo,
#include "catalogue/processes/instruinfo.def"
#undef COMANDO
};
constexpr int NumeroComandosInstruccion = 0
#define COMANDO(...) + 1
#include "catalogue/processes/instruinfo.def"
#undef COMANDO
    ;
constexpr int MaxParametrosInstruccion = 6;

enum class EINGruposInstrucciones : qint8 {
    Ninguno, BaseDeDatos, API, BasesDeDatosExternas, Busquedas, Cestas, Fichas, Campos, Listas, FichasSeleccionadas,
    Tablas, Tubos, Comunicacion, Internet, ProtocoloTCP, PuertoSerie, SDX, Interfaz, Acciones, Formularios, Objeto,
    VistasDeDatos, Controles, Procesos, Dialogos, Localizadores, Basicos, ControlesDeFlujo, SalidaRetornos, Scripts,
    Transacciones, Variables, Ejecucion, Sistema, Configuracion, Ficheros, Directorios, Comandos, Pendientes,
    VentanaPrincipal, Debug
};
constexpr int NumeroGruposInstrucciones = 41;

// Not an enum class, so that instruinfo.def can use the names without a prefix.
namespace ParametroInstruccion {
enum EParametro : quint8 {
    Ninguno,
#define PARAMETRO(parametro, ...) parametro,
#define VARIABLE PARAMETRO
#define ENUMERADO PARAMETRO
#include "catalogue/processes/parametrosinstruccion.def"
#undef PARAMETRO
#undef VARIABLE
#undef ENUMERADO
};
}
using EMIParametroInstruccion = ParametroInstruccion::EParametro;

// The data that the nested instructions of a command work on. Mismo: the same data as the command. The others are a record
// (Ficha…) or a list (Lista…), named after the object that determines its table. For the last three, the object also
// determines whether it is a record or a list.
enum class EMICuerpoInstruccion : qint8 {
    Ninguno, Mismo,
    Ficha, FichaTabla2, FichaMemoria, FichaPuntero, FichaDestino1, FichaVista,
    Lista, ListaTabla1, ListaCesta, ListaIndiceComplejo, ListaPuntero, ListaPlural, ListaDestino1, ListaVista,
    DestinoProceso, DestinoObjeto, OrigenVista
};

struct VCParametroInstruinfo
{
    static constexpr qint8 NoDeclara = -1;

    char const *szTexto;                                   // context MapInstruccionParametros
    EMITipoDeDato eDato;
    EMITipoMapObjeto eRefiere;
    EMITipoEditor eEditor;
    VCTextosEnum const *pTextos;                           // choices that are always the same, else null
    qint8 nDeclara;                                        // EMITipoVariable of the local variable that is created for it
};

struct VCInstruinfo
{
    enum EFlag : quint8 { GUI = 1 << 5 };                  // runs only on the GUI thread
    enum EHuella : qint8 { SinHuella, ConHuella };         // ConHuella: has effects outside of records
    enum EOrigen : quint8 { SinOrigen = 1, EnFicha = 2, EnLista = 4, Todos = 7 };  // bit n: EMIOrigenDeDatos n

    char const *szTexto = "";                              // context MapInstrucciones
    EINGruposInstrucciones eGrupo = EINGruposInstrucciones::Ninguno;
    quint8 nOrigenes = Todos;
    quint8 nFlags = 0;
    EHuella eHuella = SinHuella;
    qint8 nMinimo = 0;                                     // number of required parameters; these come first
    qint8 nParametros = 0;
    EMICuerpoInstruccion eCuerpo = EMICuerpoInstruccion::Ninguno;
    EMIParametroInstruccion aeParametros[MaxParametrosInstruccion] = {};
};

extern const VCInstruinfo _apInstruinfo[NumeroComandosInstruccion];
extern const VCParametroInstruinfo _apParametrosInstruccion[];

// Returns the row of a command. If the code is unknown, the row is empty.
VCInstruinfo const &GetInstruinfo(EMIComandoInstruccion);
// Returns the type of parameter n, from 1 to 6; Ninguno if the command doesn't have it.
inline EMIParametroInstruccion GetParametroInstruinfo(EMIComandoInstruccion eComando, int n)
{
    return n >= 1 && n <= MaxParametrosInstruccion ? GetInstruinfo(eComando).aeParametros[n - 1]
                                                   : ParametroInstruccion::Ninguno;
}

// The values of some of the parameters.
enum class EMIOrdenInstruccion : qint8 { Ascendente, Descendente };
enum class EMIModoEjecucionInstruccion : qint8 {
    LocalSincrono, LocalMultitarea, ServidorSincrono, ServidorAsincrono, BusquedaServidorSincrona
};
extern const VCTextosEnum _apszMOInstruccionModosEjecucion;
extern const VCTextosEnum _apszMOInstruccionModosCalculo;  // how the values of a formula are combined over a list
