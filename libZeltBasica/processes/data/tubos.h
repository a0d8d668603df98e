#pragma once
#include <functional>

class VCFicha;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaDatos;

// Pipes (tubos) copy the data of a processor into new records of another table. They use the processor's open transaction,
// or else their own. The caller owns the returned processor, which contains the new records; it can be null.

// Lets the user fill in a record that isn't stored yet. False: cancel the pipe. Without such a
// function, pipes that have a form are cancelled.
using VCPreguntaTubo = std::function<bool(VCMapObjeto const *pFormulario, VCProcesadorFichaDatos &ficha)>;

VCProcesador *EjecutarTuboFicha(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta = {});
// Skips records that the table refuses: bOK only means that the pipe has run.
VCProcesador *EjecutarTuboLista(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta = {});
VCProcesador *EjecutarObjetoTuboListaInducido(VCMapObjeto const *pTubo, VCProcesador *pContexto, VCFicha *pMaestro);     // pMaestro can be null
