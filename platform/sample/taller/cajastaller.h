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
bool GuardaCajas(QString const &szCarpeta, QString &szError);               // all of the registry
void Bautiza(VCMapCaja *pCaja, char const *pszID, char const *pszAlias, char const *pszNombre);
void Hereda(VCMapCaja *pCaja, VCMapCaja *pHeredada);

// The halves of CreaCajasTaller.
void CreaTablas(VCMapCajaDatos *);
void CreaBusquedasYListas(VCMapCaja *);
void CreaFormularios(VCMapCaja *);
void CreaProcesos(VCMapCaja *);
void CreaInformes(VCMapCaja *);
void CreaAcciones(VCMapCaja *);
void PonIngles(VCContenedorMapObjetos *);                // beside the Spanish names that have none
