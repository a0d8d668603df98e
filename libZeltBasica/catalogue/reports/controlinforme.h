#pragma once
#include "catalogue/accesores.h"
#include <QPalette>
#include <QRect>
#include <dibujo.h>                                                    // types of figures and barcodes

enum class EMITipoControlInforme : qint8 {
    Texto, TextoEnriquecido, DibujoEstatico, CampoObjetoDibujo, Figura, SubInforme, CodigoDeBarras, SecuenciaDeEscape
};
extern const VCTextosEnum _apszMOControlInformeTipos;
extern const VCTextosEnum _apszMOControlInformeTiposDeFigura;
extern const VCTextosEnum _apszMOControlInformeTiposBarCode;

#define ZELT_KIND ControlInforme
#define ZELT_DEF "catalogue/reports/controlinforme.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoControlInforme(EMITipoControlInforme);
void GetMimeSourceIcosTipoControlInforme(EMITipoControlInforme, QString &);        // empty if not in the enumeration
QString GetDescripcionTipoDeFiguraControlInforme(VCMapObjeto const *);
QString GetDescripcionTipoBarCodeControlInforme(EMITipoBarCode);
bool TieneContenidoControlInforme(VCMapObjeto const *);
bool TieneCampoObjetoTextoControlInforme(VCMapObjeto const *);
bool TieneCampoDibujoControlInforme(VCMapObjeto const *);
bool TieneCondicionVisibleControlInforme(VCMapObjeto const *);
VCImagen const *GetImagenDibujoControlInforme(VCMapObjeto const *);    // null if the picture is missing
int GetAlineamientoQtControlInforme(VCMapObjeto const *);              // Qt::Alignment; for a text also its Qt::TextFlag
Qt::Orientation GetOrientacionQtControlInforme(VCMapObjeto const *);

// --- Geometry, in hundredths of an inch, or in pixels of a device with nPorPulgada pixels per inch ---
QRect GetRectControlInforme(VCMapObjeto const *);
QRect GetRectPixelsControlInforme(VCMapObjeto const *, int nPorPulgada);
int GetXPixelsControlInforme(VCMapObjeto const *, int nPorPulgada);
int GetYPixelsControlInforme(VCMapObjeto const *, int nPorPulgada);
int GetAnchoPixelsControlInforme(VCMapObjeto const *, int nPorPulgada);
int GetAltoPixelsControlInforme(VCMapObjeto const *, int nPorPulgada);
void SetXPixelsControlInforme(VCMapObjeto *, int nPixels, int nPorPulgada);
void SetYPixelsControlInforme(VCMapObjeto *, int nPixels, int nPorPulgada);
void SetAnchoPixelsControlInforme(VCMapObjeto *, int nPixels, int nPorPulgada);
void SetAltoPixelsControlInforme(VCMapObjeto *, int nPixels, int nPorPulgada);

// --- Objects that find the records of a sub-report, beginning with those of the report; the last one is the sub-report ---
constexpr int NumeroObjetosControlInforme = 5;
VCIdentificadorTotal const &GetIdObjetoControlInforme(VCMapObjeto const *, int n);
bool SetIdObjetoControlInforme(VCMapObjeto *, int n, VCIdentificadorTotal const &);
void GetIdObjetosControlInforme(VCMapObjeto const *, QList<VCIdentificadorTotal> &);   // up to the first empty one
void SetIdObjetosControlInforme(VCMapObjeto *, QList<VCIdentificadorTotal> const &);
VCMapObjeto *GetMapObjetoInformeFinalControlInforme(VCMapObjeto const *);  // null if there is none
