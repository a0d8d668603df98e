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

// Runs a search and returns the list of the records found. pregunta lets the user fill in the question record, from which
// the search takes the values that no formula computes; false cancels the search. If the search is the context's main
// object, it uses the context's variables and can change them.
VCProcesador *EjecutarBusqueda(VCMapObjeto const *pBusqueda, VCProcesador &contexto,
                               std::function<bool(VCProcesadorFichaDatos &)> const &pregunta = {});
VCProcesador *EjecutarObjetoProceso(VCMapObjeto const *pProceso, VCProcesador &contexto, bool &bOK, QWidget *pParent);
VCProcesador *PreparaFuncion(VCEntornoDatos &entorno, VCMapObjeto const *pFuncion, QList<VCDato> const &argumentos);   // not started yet
VCProcesador *SueltaSalida(VCProcesador &contexto);       // output of the last run
