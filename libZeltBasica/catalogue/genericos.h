/*
 * Shared vocabulary for the properties of many kinds of object: each enumeration goes with a
 * VCTextosEnum of its texts, a function that describes one value, and in some cases a conversion
 * to Qt. The texts are found by number, so an enumerator must keep its position; new ones belong
 * at the end, with their text added in genericos.cpp.
 */
#pragma once
#include "catalogue/mapinfo.h"
#include <Qt>
#include <dibujo.h>                       // EMIAspectoDibujoGeneric

// Enumerations that several kinds of map object use for their properties, stored as signed 8-bit numbers, and their texts.

enum class EMIOrigenDeDatos : qint8 { Ninguno, Ficha, Lista };
extern const VCTextosEnum _apszMOGenericOrigenesDeDatos;
enum class EMIAlineacionHorizontalGeneric : qint8 { Izquierda, Derecha, Centrado, Justificado };
extern const VCTextosEnum _apszMOGenericAlineacionesHorizontales;
// Centrado is 2 in both directions, but the vertical enumeration has no justified value, so the
// two cannot be exchanged.
enum class EMIAlineacionVerticalGeneric : qint8 { Arriba, Abajo, Centrado };
extern const VCTextosEnum _apszMOGenericAlineacionesVerticales;
enum class EMIOrientacionGeneric : qint8 { Horizontal, Vertical };
extern const VCTextosEnum _apszMOGenericOrientaciones;
enum class EMIPosicionGeneric : qint8 { Arriba, Abajo };
extern const VCTextosEnum _apszMOGenericPosiciones;
// Only the texts are declared here, since the enumeration comes from dibujo.h.
extern const VCTextosEnum _apszMOGenericAspectosDibujo;
// Must keep the numbers of Qt::PenStyle, because the conversion is a cast.
enum class EMIEstiloLineaGeneric : qint8 { Ninguna, Solida, Guiones, Puntos, GuionPunto, GuionPuntoPunto };
extern const VCTextosEnum _apszMOGenericEstilosLinea;
enum class EMISizeIconoGeneric : qint8 { Pequeno, Grande, Original };
extern const VCTextosEnum _apszMOGenericSizeIconos;
// Only the ends of the long runs have names, and the values between them are valid too: F5 is 5.
// Digito0 follows AvPag (18) and is 19, so the digit 7 is 26; A is 29, so C is 31. The explicit
// numbers keep the runs at full length.
enum class EMITeclaAceleradoraGeneric : qint8 {
    Ninguna, F1, F12 = 12, Insertar, Suprimir, Inicio, Fin, RePag, AvPag, Digito0, Digito9 = 28, A, Z = 54
};
extern const VCTextosEnum _apszMOGenericTeclasAceleradoras;
// Used as an index into the table of modifiers in CalculaTeclaQt.
enum class EMICombinacionTeclasAceleradorasGeneric : qint8 { Tecla, ShiftTecla, ControlTecla, ControlShiftTecla };
extern const VCTextosEnum _apszMOGenericCombinacionTeclas;
enum class EMITipoDeMenupopupGeneric : qint8 { Ninguno, PorDefecto, Personalizado, PorDefectoExtendido };
extern const VCTextosEnum _apszMOGenericTiposDeMenupopup;
enum class EMITipoMenuContexto : qint8 { Ninguno, PorDefecto, Personalizado };
extern const VCTextosEnum _apszMOTiposMenuContexto;
enum class EMITipoFormatoNumerico : qint8 { Ninguno, Local, Moneda };
extern const VCTextosEnum _apszMOTiposFormatoNumerico;
enum class EMITipoBotonesSpinBox : qint8 { ArribaAbajo, SegunEstilo, Ocultos };
extern const VCTextosEnum _apszMOTipoBotonesSpinBox;
enum class EMIModoValidarEnlazado : qint8 { NoValidar, PermitiendoVacio, NoPermitiendoVacio };
extern const VCTextosEnum _apszMOModoValidarEnlazado;
enum class EMIResizeModeQML : qint8 { Original, ExpandirContraer };
extern const VCTextosEnum _apszMOQMLResizeModes;
// These texts belong to Qt::TextElideMode, so no enumeration is declared here for them.
extern const VCTextosEnum _apszMOGenericTextElideModes;

// The description functions return the translated text, or an empty string for a number without
// one.
QString GetDescripcionOrigenDeDatos(EMIOrigenDeDatos);
QString GetDescripcionAlineacionHorizontal(EMIAlineacionHorizontalGeneric);
QString GetDescripcionAlineacionVertical(EMIAlineacionVerticalGeneric);
QString GetDescripcionOrientacion(EMIOrientacionGeneric);
QString GetDescripcionPosicion(EMIPosicionGeneric);
QString GetDescripcionAspectoDibujo(EMIAspectoDibujoGeneric);
QString GetDescripcionEstiloLinea(EMIEstiloLineaGeneric);
QString GetDescripcionSizeIcono(EMISizeIconoGeneric);
QString GetDescripcionCombinacionTeclasAceleradoras(EMICombinacionTeclasAceleradorasGeneric);
QString GetDescripcionTipoDeMenupopup(EMITipoDeMenupopupGeneric);
QString GetDescripcionTipoMenuContexto(EMITipoMenuContexto);
QString GetDescripcionTipoFormatoNumerico(EMITipoFormatoNumerico);
QString GetDescripcionTipoBotonesSpinBox(EMITipoBotonesSpinBox);
QString GetDescripcionModoValidarEnlazado(EMIModoValidarEnlazado);
QString GetDescripcionResizeModeQML(EMIResizeModeQML);
QString GetDescripcionTextElideMode(Qt::TextElideMode);

// Values out of range are clamped to the nearest valid one.
Qt::Alignment AlineacionGenericToQt(EMIAlineacionHorizontalGeneric, EMIAlineacionVerticalGeneric);
Qt::Orientation OrientacionGenericToQt(EMIOrientacionGeneric);
// Values out of range give Qt::NoPen.
Qt::PenStyle EstiloLineaGenericToQt(EMIEstiloLineaGeneric);
int CalculaTeclaQt(EMITeclaAceleradoraGeneric, EMICombinacionTeclasAceleradorasGeneric);    // 0: no key
void CargaEnumConTeclasAceleradoras(VCEnumList &);
