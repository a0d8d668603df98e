#pragma once
#include <QList>
#include <functional>

class QWidget;
class VCDato;
class VCEntornoDatos;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaDatos;

// Objects of the application that run without a window, over the data of a processor. What comes out is the caller's, or null.

// The values that a search looks for come from formulas and from a question record, which pregunta may fill in; its false
// gives the search up. A context whose main object is the search lends it its variables, and gets them back in any case.
VCProcesador *EjecutarBusqueda(VCMapObjeto const *pBusqueda, VCProcesador &contexto,
                               std::function<bool(VCProcesadorFichaDatos &)> const &pregunta = {});
VCProcesador *EjecutarObjetoProceso(VCMapObjeto const *pProceso, VCProcesador &contexto, bool &bOK, QWidget *pParent);
VCProcesador *PreparaFuncion(VCEntornoDatos &entorno, VCMapObjeto const *pFuncion, QList<VCDato> const &argumentos);   // ready to run it
VCProcesador *SueltaSalida(VCProcesador &contexto);       // what its last run has left
