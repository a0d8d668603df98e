#pragma once
#include <QtGlobal>

class QFont;
class VCMapObjeto;
class VCPVControlTitanGrid;
enum class EMIEditorTitalCol : qint8;
namespace GridKit {
class GridColumnBase;
}

// Editors for the columns of an advanced grid.

int ConvertirEditorKorlanToGridKit(EMIEditorTitalCol eEditor);               // returns a GridKit::GridEditorType
void InitDefaultEditorColumnaParaCampo(GridKit::GridColumnBase *pColumna, QFont const &fuente, VCMapObjeto const *pCampo);

void PonEditoresDeFecha();                                                   // for all advanced grids: dates are typed as in forms

// Chooses the editor by the column's content and by the one that its map object names. True: the column should also open
// the editor in the way that its map object defines.
bool InitEditorColumna(GridKit::GridColumnBase *pColumna, VCPVControlTitanGrid *pControl);
