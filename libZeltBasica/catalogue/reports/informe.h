#pragma once
#include "catalogue/accesores.h"
#include "catalogue/reports/seccioninforme.h"
#include <QPageLayout>
#include <QPagedPaintDevice>

// Widths, heights, positions and fixed margins of reports are in hundredths of an inch.

enum class EMISalidaInforme : qint8 {
    CuadroDeSeleccionDeImpresora, ImpresoraPorDefecto, ImpresoraLogica, PresentacionPreliminar, Fichero
};
extern const VCTextosEnum _apszMOInformeSalidas;
enum class EMIResolucionInforme : qint8 { Alta, Pantalla };
extern const VCTextosEnum _apszMOInformeResoluciones;
enum class EMIOrientacionInforme : qint8 { Vertical, Horizontal };
extern const VCTextosEnum _apszMOInformeOrientaciones;
enum class EMIPaperSizeInforme : qint8 {
    PorDefecto = -1, A0, A1, A2, A3, A4, A5, A6, A7, A8, A9, B0, B1, B10, B2, B3, B4, B5, B6, B7, B8, B9, C5E,
    Comm10E, DLE, Executive, Folio, Ledger, Legal, Letter, Tabloid
};
extern const VCTextosEnum _apszMOInformePaperSizes;                      // without PorDefecto, the printer's default size
enum class EMIMargenInforme : qint8 { Ninguno, PorDefecto, Fijo };
extern const VCTextosEnum _apszMOInformeMargenes;
enum class EMIModoPrintPreviewInforme : qint8 { UnaPagina, DosPaginas, TodasLasPaginas };
extern const VCTextosEnum _apszMOInformeModosPrintPreview;
enum class EMIZoomPrintPreviewInforme : qint8 { PaginaCompleta, AnchoDePagina };
extern const VCTextosEnum _apszMOInformeZoomsPrintPreview;

#define ZELT_KIND Informe
#define ZELT_DEF "catalogue/reports/informe.def"
#include "catalogue/filas.h"

QString GetDescripcionSalidaInforme(VCMapObjeto const *);
QString GetDescripcionResolucionInforme(VCMapObjeto const *);
QString GetDescripcionOrientacionInforme(VCMapObjeto const *);
QString GetDescripcionPaperSizeInforme(VCMapObjeto const *);
QString GetDescripcionMargenInforme(VCMapObjeto const *);
QString GetDescripcionModoPrintPreviewInforme(VCMapObjeto const *);
QString GetDescripcionZoomPrintPreviewInforme(VCMapObjeto const *);
bool TienePathFicheroInforme(VCMapObjeto const *);
VCImagen const *GetImagenDibujoFondoInforme(VCMapObjeto const *);      // null if the picture is missing

int GetResolucionQtInforme(VCMapObjeto const *);                       // QPrinter::PrinterMode
QPageLayout::Orientation GetOrientacionQtInforme(VCMapObjeto const *);
QPageLayout::Orientation GetOrientacionQtInformePdf(VCMapObjeto const *);
QPagedPaintDevice::PageSize GetPaperSizeQtInforme(VCMapObjeto const *);    // check for PorDefecto first: the result is A0
QPagedPaintDevice::PageSize GetPaperSizeQtInformePdf(VCMapObjeto const *);
int GetModoPrintPreviewQtInforme(VCMapObjeto const *);                 // QPrintPreviewWidget::ViewMode
int GetZoomPrintPreviewQtInforme(VCMapObjeto const *);                 // QPrintPreviewWidget::ZoomMode

// --- Sections and groupings ---
VCMapObjeto *CreaSeccionInforme(VCMapObjeto *pInforme, EMITipoSeccionInforme, VCIdentificadorPrimario const &agrupamiento);
int CalculaAnchoInforme(VCMapObjeto const *);
// Return true if there are any sections. If agrupamiento is empty, those of all groupings are returned.
bool BuscaSeccionesInforme(VCMapObjeto const *pInforme, EMITipoSeccionInforme, QList<VCMapObjeto *> &secciones,
                           VCIdentificadorPrimario const &agrupamiento);
bool GetSeccionesInforme(VCMapObjeto const *pInforme, EMITipoSeccionInforme, QList<VCMapObjeto *> &secciones, int nAgrupamiento);
int NumeroAgrupamientosInforme(VCMapObjeto const *);
VCMapObjeto *GetAgrupamientoInforme(VCMapObjeto const *, int n);       // 0: the outermost; null if out of range
