#pragma once
#include <QList>
#include <functional>

class QWidget;
class VCDato;
class VCEntornoDatos;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaDatos;

// Run objects of the application without a window, on the data of a processor. The caller owns
// the returned processor, which can be null.

// Runs a search. Its values are computed by formulas, or taken from a question record that pregunta can let the user fill
// in (false: cancel). If the search is the context's main object, the search works with a copy of the context's
// variables, and copies them back at the end.
VCProcesador *EjecutarBusqueda(VCMapObjeto const *pBusqueda, VCProcesador &contexto,
                               std::function<bool(VCProcesadorFichaDatos &)> const &pregunta = {});
VCProcesador *EjecutarObjetoProceso(VCMapObjeto const *pProceso, VCProcesador &contexto, bool &bOK, QWidget *pParent);
VCProcesador *PreparaFuncion(VCEntornoDatos &entorno, VCMapObjeto const *pFuncion, QList<VCDato> const &argumentos);   // not started yet
VCProcesador *SueltaSalida(VCProcesador &contexto);       // output of the last run
