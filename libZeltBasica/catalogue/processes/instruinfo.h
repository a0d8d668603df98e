#pragma once
#include "catalogue/mapinfo.h"

// The commands of process instructions. An instruction stores the code; what the command is stands in its row of
// instruinfo.def, and of each of its parameters in parametrosinstruccion.def.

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

// Unscoped, for the rows to name them.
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

// Over which data the nested instructions of a command run. Mismo: those in force at the command. Then a record or a
// list, named after where its table comes from; last those where even that depends on an object.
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
    VCTextosEnum const *pTextos;                           // its choices when they are always the same
    qint8 nDeclara;                                        // EMITipoVariable of the variable made for it
};

struct VCInstruinfo
{
    enum EFlag : quint8 { GUI = 1 << 5 };                  // runs in the interface's thread alone
    enum EHuella : qint8 { SinHuella, ConHuella };         // beside the records
    enum EOrigen : quint8 { SinOrigen = 1, EnFicha = 2, EnLista = 4, Todos = 7 };  // bit n: EMIOrigenDeDatos n

    char const *szTexto = "";                              // context MapInstrucciones
    EINGruposInstrucciones eGrupo = EINGruposInstrucciones::Ninguno;
    quint8 nOrigenes = Todos;
    quint8 nFlags = 0;
    EHuella eHuella = SinHuella;
    qint8 nMinimo = 0;                                     // parameters that must be given, the first ones
    qint8 nParametros = 0;
    EMICuerpoInstruccion eCuerpo = EMICuerpoInstruccion::Ninguno;
    EMIParametroInstruccion aeParametros[MaxParametrosInstruccion] = {};
};

extern const VCInstruinfo _apInstruinfo[NumeroComandosInstruccion];
extern const VCParametroInstruinfo _apParametrosInstruccion[];

// The command's row; one that says nothing for a stored code that isn't known.
VCInstruinfo const &GetInstruinfo(EMIComandoInstruccion);
// Parameter 1 to 6 of a command; Ninguno when it has no such one.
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
extern const VCTextosEnum _apszMOInstruccionModosCalculo;  // of a formula over a list
