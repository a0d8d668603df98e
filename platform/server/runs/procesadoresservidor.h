#pragma once
class VCEjecucion;
class VCHttpRequest;
class VCHttpResponse;
class VCMapObjeto;
class VCProcesador;

// What comes out of these is the caller's.

// A processor whose scripts see theRequest and theResponse.
VCProcesador *CreaProcesadorHttp(VCEjecucion &ejecucion, VCHttpRequest &request, VCHttpResponse &response);
// Processes, searches and filters, without their questions; anything else needs a window, and is not done.
VCProcesador *EjecutaObjetoEnServidor(VCMapObjeto const *pObjeto, VCProcesador &contexto, bool &bOK);
