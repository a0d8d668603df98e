#pragma once
class QString;
class QWidget;
class VCMapObjeto;
class VCProcesador;
class VCPVControl;

// Return the widget or control for a path: identifiers separated by full stops. The path begins at the
// control that shows the processor. With a full stop in front, it begins at the views of the main
// window. GUI thread only. Null if it isn't found.
QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, QString const &szID);
VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, QString const &szID);
QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, VCMapObjeto const *pInstr);     // uses its first parameter
VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, VCMapObjeto const *pInstr);
