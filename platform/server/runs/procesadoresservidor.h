#pragma once
class VCEjecucion;
class VCHttpRequest;
class VCHttpResponse;
class VCMapObjeto;
class VCProcesador;

// The caller owns the returned processors.

// Creates a processor whose scripts can use theRequest and theResponse.
VCProcesador *CreaProcesadorHttp(VCEjecucion &ejecucion, VCHttpRequest &request, VCHttpResponse &response);
// Runs processes, pipes, searches and filters, without asking the user. Other objects need a window: bOK becomes false.
VCProcesador *EjecutaObjetoEnServidor(VCMapObjeto const *pObjeto, VCProcesador &contexto, bool &bOK);
