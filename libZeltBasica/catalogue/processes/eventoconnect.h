/*
 * Declares the signals an EventoConnect can react to, its property rows and the functions that
 * describe a signal in words.
 */
#pragma once
#include "catalogue/accesores.h"

class QString;
class QStringList;

// The numbers are stored as 8-bit values and used as index of the texts and as bit in 64-bit
// masks. Add new signals at the end and keep them below 64.
enum class EMISignalEventoConnect : qint8 {
    GanaFoco, PierdeFoco, TeclaPulsada, TeclaSoltada, RatonDobleClick, RatonPulsado, RatonSoltado, RatonMovimiento,
    VentanaMovida, VentanaRedimensionada, ItemCambioSeleccionado, PostInicializado, Timer, BotonPulsado, AccionDisparada,
    ItemActivado, ItemSimpleClick, ItemDobleClick, DropFinalizado, EdicionIniciada, EdicionAceptada, EdicionCancelada,
    ValueChanged, PreInicializacion, LinkClicked, LoadStarted, LoadProgress, LoadFinished, UrlChanged,
    ItemPreCambioSeleccionado, ContentsChanged, OnClose, OnShow, OnHide, PreEdicionAceptada, PreEdicionCancelada,
    VistaActivada, VistaAnadida, PreVistaCerrada, VistaCerrada, ListaCambiada
};
extern const VCTextosEnum _apszMOEventoConnectSignals;

// Both macros have to be defined before filas.h, which is included once for each kind.
#define ZELT_KIND EventoConnect
#define ZELT_DEF "catalogue/processes/eventoconnect.def"
#include "catalogue/filas.h"

QString GetDescripcionSignalEventoConnect(VCMapObjeto const *);
// Returns the names of the values that handlers of the event find in EVENT_PARAMS, after the number of the event.
QStringList GetParametrosSignalEventoConnect(EMISignalEventoConnect);
