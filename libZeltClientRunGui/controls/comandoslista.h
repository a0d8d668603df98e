#pragma once
#include <functional>

class QWidget;
class VCIdentificadorPrimario;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorLista;

// What the user asks of a whole list, in two steps. First the questions, which give the change, or an empty one when he gives
// up; then whoever shows the list makes it, in its own way. The change answers false when he cancels it on the way.
using VCCambioLista = std::function<bool(VCProcesadorLista &)>;

VCCambioLista PideFiltro(VCMapObjeto const *pTabla, QWidget *pParent);
VCCambioLista PideOrden(VCMapObjeto const *pTabla);
// Of the records, not of the list; in its transaction when it has one, which may be undone by an exception.
VCCambioLista PideModificarCampo(VCProcesadorLista *pLista, bool bConCondicion, QWidget *pParent);
bool InvierteLista(VCProcesadorLista &lista);             // a change without questions

unsigned int GetDirActual(VCProcesadorLista const &lista);                   // 0 without a current record
unsigned int GetDirMostrado(VCProcesador const *pProcesador);                // that, or the record of one that has no list
VCProcesadorLista *CargaMaestros(VCProcesadorLista &lista, VCIdentificadorPrimario const &idCampo);  // by any kind of pointer
// After the change the same record is the current one, wherever it stands; none when it has left the list.
void CambiaConMismaFicha(VCProcesadorLista &lista, std::function<void()> const &cambio);
