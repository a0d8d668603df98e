#pragma once
#include <functional>

class VCFicha;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaDatos;

// Pipes copy the data of a processor into new records of another table, in its transaction or else in one of their own. The
// processor that comes out, over the new records, is the caller's; null when the pipe was given up or undone.

// Lets the user fill in a record that is not stored; false gives the pipe up. So does a pipe's form where nobody can be asked.
using VCPreguntaTubo = std::function<bool(VCMapObjeto const *pFormulario, VCProcesadorFichaDatos &ficha)>;

VCProcesador *EjecutarTuboFicha(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta = {});
// A record that the table refuses is left out; bOK only says that the pipe has run.
VCProcesador *EjecutarTuboLista(VCMapObjeto const *pTubo, VCProcesador &contexto, bool &bOK, VCPreguntaTubo const &pregunta = {});
VCProcesador *EjecutarObjetoTuboListaInducido(VCMapObjeto const *pTubo, VCProcesador *pContexto, VCFicha *pMaestro);     // or a null one
