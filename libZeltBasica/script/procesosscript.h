#pragma once
class QString;
class VCProcesador;

// Runs a process ("box/process") over the data of a processor, in its transaction: a record, a list or the selected record
// of a list. Says why when it can't be run. pDesde: null for an object without a table.
bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, QString const &szIDProceso);
