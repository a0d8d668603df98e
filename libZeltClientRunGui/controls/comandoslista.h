#pragma once
#include <functional>

class QWidget;
class VCMapObjeto;
class VCProcesadorLista;

// What the user asks of a whole list, in two steps. First the questions, which give the change, or an empty one when he gives
// up; then whoever shows the list makes it, in its own way. The change answers false when he cancels it on the way.
using VCCambioLista = std::function<bool(VCProcesadorLista &)>;

VCCambioLista PideFiltro(VCMapObjeto const *pTabla, QWidget *pParent);
VCCambioLista PideOrden(VCMapObjeto const *pTabla);
// Of the records, not of the list; in its transaction when it has one, which may be undone by an exception.
VCCambioLista PideModificarCampo(VCMapObjeto const *pTabla, bool bConCondicion, QWidget *pParent);
bool InvierteLista(VCProcesadorLista &lista);             // a change without questions
