#pragma once

class QString;
class VCMapCaja;
class VCMapCajaAplicacion;
class VCMapCajaDatos;
class VCContenedorMapObjetos;

// The two boxes of the car workshop, made new and known to the registry. Their identifiers are always the same, so that
// boxes made again replace those of a server.
struct VCCajasTaller
{
    VCMapCajaDatos *pDatos;
    VCMapCajaAplicacion *pAplicacion;
};

VCCajasTaller CreaCajasTaller();
bool GuardaCajasTaller(VCCajasTaller const &, QString const &szCarpeta, QString &szError);

// The halves of CreaCajasTaller.
void CreaTablas(VCMapCajaDatos *);
void CreaBusquedasYListas(VCMapCaja *);
void CreaFormularios(VCMapCaja *);
void CreaProcesos(VCMapCaja *);
void CreaInforme(VCMapCaja *);
void CreaAcciones(VCMapCaja *);
void PonIngles(VCContenedorMapObjetos *);                // beside the Spanish names of everything in it
