#pragma once
#include <functional>

class QString;
class VCMapObjeto;
class VCProcesador;

// Runs a process ("box/process") on the data of a processor, in its transaction. From a list, a process
// for a record runs on the selected record. Shows a message if the process can't be run on this data.
// pDesde: null if the script's object has no table.
bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, QString const &szIDProceso);
bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, VCMapObjeto const *pProceso, QString const &szIDProceso);     // null: not found

// Calls opera(), which may throw a VCTransaccionException because the transaction was rolled back. If the main processor
// has an m_alDeshacerse, calls that instead of passing the exception on, and returns false.
bool EnTransaccionDeScript(VCProcesador *pProcesador, std::function<bool()> const &opera);

// Counts the writes and process runs of scripts on this thread. VRegister compares it to know when to read masters again.
unsigned int &EscriturasDeScript();
