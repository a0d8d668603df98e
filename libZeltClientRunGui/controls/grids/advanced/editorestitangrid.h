#pragma once
#include <QtGlobal>

class QFont;
class VCMapObjeto;
class VCPVControlTitanGrid;
enum class EMIEditorTitalCol : qint8;
namespace GridKit {
class GridColumnBase;
}

// Which editor a column of an advanced grid gets.

int ConvertirEditorKorlanToGridKit(EMIEditorTitalCol eEditor);               // a GridKit::GridEditorType
void InitDefaultEditorColumnaParaCampo(GridKit::GridColumnBase *pColumna, QFont const &fuente, VCMapObjeto const *pCampo);

void PonEditoresDeFecha();                                                   // in all of them, dates are typed as in forms

// By its content and the editor that its object names. True: the object's way of opening that editor holds too.
bool InitEditorColumna(GridKit::GridColumnBase *pColumna, VCPVControlTitanGrid *pControl);
