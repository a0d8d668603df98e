#pragma once
#include "catalogue/accesores.h"
#include <QPalette>

class QIcon;

enum class EMIModoLeyendaChart : qint8 { Oculta, Visible, Interactiva };
extern const VCTextosEnum _apszMOChartModosLeyenda;
enum class EMIPosicionLeyendaChart : qint8 { Arriba, Abajo, Izquierda, Derecha };
extern const VCTextosEnum _apszMOChartPosicionesLeyenda;
enum class EMIAnimacionChart : qint8 { Ninguna, Rejilla, Series, Todas };
extern const VCTextosEnum _apszMOChartAnimaciones;
enum class EMITemaChart : qint8 {
    Ninguno, Claro, AzulCelureo, Oscuro, MarronArena, AzulNCS, AltoContraste, AzulHielo, Verde
};
extern const VCTextosEnum _apszMOChartTemas;
enum class EMIOrdenarPorChart : qint8 { Ninguno, Categorias, Valores };
extern const VCTextosEnum _apszMOChartOrdenarPor;
enum class EMIOrdenChart : qint8 { Ascendente, Descendente };
extern const VCTextosEnum _apszMOChartOrdenes;

#define ZELT_KIND Chart
#define ZELT_DEF "catalogue/graphics/chart.def"
#include "catalogue/filas.h"

void GetIconoChart(VCMapObjeto const *, QIcon &);                      // unchanged if the picture is missing
VCImagen const *GetImagenIconoChart(VCMapObjeto const *);              // null if the picture is missing
QString GetDescripcionModoLeyendaChart(VCMapObjeto const *);
QString GetDescripcionPosicionLeyendaChart(VCMapObjeto const *);
QString GetDescripcionAnimacionChart(VCMapObjeto const *);
QString GetDescripcionTemaChart(VCMapObjeto const *);
QString GetDescripcionOrdenarPorChart(VCMapObjeto const *);
QString GetDescripcionOrdenChart(VCMapObjeto const *);
bool EsVisibleLeyendaChart(VCMapObjeto const *);
bool TieneTemaChart(VCMapObjeto const *);                              // false: the chart has its own fonts and colours
bool EstaEnChartConTema(VCMapObjeto const *pSerieOEje);
void CheckMenupopupChart(VCMapObjeto *);

// Values for Qt Charts as numbers, because this library doesn't use Qt Charts.
Qt::Alignment GetPosicionLeyendaQtChart(VCMapObjeto const *);          // 0 if out of range
int GetAnimacionQtChart(VCMapObjeto const *);                          // QChart::AnimationOption
int GetTemaQtChart(VCMapObjeto const *);                               // QChart::ChartTheme
