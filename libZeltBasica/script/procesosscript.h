#pragma once
#include <functional>

class QString;
class VCMapObjeto;
class VCProcesador;

// Runs a process ("box/process") over the data of a processor, in its transaction: a record, a list or the selected record
// of a list. Says why when it can't be run. pDesde: null for an object without a table.
bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, QString const &szIDProceso);
bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, VCMapObjeto const *pProceso, QString const &szIDProceso);     // looked up already

// Around what a script asks for that may find its transaction undone. That is thrown on, unless the main processor has
// m_alDeshacerse: then the answer is false.
bool EnTransaccionDeScript(VCProcesador *pProcesador, std::function<bool()> const &opera);

// How often scripts of this thread have written records, or had them written by a process.
unsigned int &EscriturasDeScript();
