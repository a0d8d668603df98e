#pragma once
class QString;
class QWidget;
class VCMapObjeto;
class VCProcesador;
class VCPVControl;

// What a process or an event connection names by a path of identifiers joined by full stops: below the control that shows
// the processor or, with a full stop in front, what the main window shows under that name. GUI thread; null when it is not
// there.
QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, QString const &szID);
VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, QString const &szID);
QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, VCMapObjeto const *pInstr);     // that its first parameter names
VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, VCMapObjeto const *pInstr);
