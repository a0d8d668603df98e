#pragma once

class QString;
class VCMapCaja;
class VCMapCajaAplicacion;
class VCMapCajaDatos;
class VCContenedorMapObjetos;

// The two boxes of the car workshop, newly created in the registry. Their identifiers are always the same,
// so that new boxes replace those on a server.
struct VCCajasTaller
{
    VCMapCajaDatos *pDatos;
    VCMapCajaAplicacion *pAplicacion;
};

VCCajasTaller CreaCajasTaller();
bool GuardaCajas(QString const &szCarpeta, QString &szError);               // saves all boxes of the registry
void Bautiza(VCMapCaja *pCaja, char const *pszID, char const *pszAlias, char const *pszNombre);
void Hereda(VCMapCaja *pCaja, VCMapCaja *pHeredada);

// The steps of CreaCajasTaller().
void CreaTablas(VCMapCajaDatos *);
void CreaBusquedasYListas(VCMapCaja *);
void CreaFormularios(VCMapCaja *);
void CreaProcesos(VCMapCaja *);
void CreaInformes(VCMapCaja *);
void CreaAcciones(VCMapCaja *);
void PonIngles(VCContenedorMapObjetos *);                // adds missing English names
