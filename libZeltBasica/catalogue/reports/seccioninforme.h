#pragma once
#include "catalogue/accesores.h"

// A band of a report.
enum class EMITipoSeccionInforme : qint8 {
    CabeceraDeInforme, CabeceraDePagina, CabeceraDeAgrupamiento, Detalle, PieDeAgrupamiento, PieDePagina, PieDeInforme
};
extern const VCTextosEnum _apszMOSeccionInformeTipos;
constexpr int AnchoMaximoInforme = 0xFFFF;                             // hundredths of an inch are stored in 16 bits

#define ZELT_KIND SeccionInforme
#define ZELT_DEF "catalogue/reports/seccioninforme.def"
#include "catalogue/filas.h"

bool EsSeccionAgrupamiento(EMITipoSeccionInforme);
QString GetDescripcionTipoSeccionInforme(VCMapObjeto const *);         // with the name of its grouping, or its own name
bool TieneCondicionVisibleSeccionInforme(VCMapObjeto const *);
bool TieneSaltoDePaginaSeccionInforme(VCMapObjeto const *);
VCMapObjeto *GetInformeSeccionInforme(VCMapObjeto const *);            // null if not in a report
int GetPosAgrupamientoSeccionInforme(VCMapObjeto const *);             // 0: the outermost; -1: none
// Moves the section to its place in the report. The order is: headers, headers of the groupings from the outermost to the
// innermost, details, footers of the groupings from the innermost to the outermost, footers.
void OrdenaSeccionInforme(VCMapObjeto const *);

// Convert hundredths of an inch to pixels of a device with nPorPulgada pixels per inch, and back.
int PixelsInforme(int nCentesimas, int nPorPulgada);
int CentesimasInforme(int nPixels, int nPorPulgada);
int GetAnchoPixelsSeccionInforme(VCMapObjeto const *, int nPorPulgada);
int GetAltoPixelsSeccionInforme(VCMapObjeto const *, int nPorPulgada);
void SetAnchoPixelsSeccionInforme(VCMapObjeto *, int nPixels, int nPorPulgada);
void SetAltoPixelsSeccionInforme(VCMapObjeto *, int nPixels, int nPorPulgada);
