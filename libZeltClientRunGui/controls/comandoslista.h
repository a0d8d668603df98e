#pragma once
#include <functional>

class QWidget;
class VCIdentificadorPrimario;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorLista;

// Commands of the user on a whole list work in two steps. First a Pide...() function asks the user, and
// returns the change as a function, empty if he cancels. Then the control that shows the list runs it.
// False: cancelled, or the server doesn't respond.
using VCCambioLista = std::function<bool(VCProcesadorLista &)>;

VCCambioLista PideFiltro(VCMapObjeto const *pTabla, QWidget *pParent);
VCCambioLista PideOrden(VCMapObjeto const *pTabla);
// The returned function changes records, not the list. It uses the list's transaction, if there is one, and may
// throw an exception when that is rolled back.
VCCambioLista PideModificarCampo(VCProcesadorLista *pLista, bool bConCondicion, QWidget *pParent);
bool InvierteLista(VCProcesadorLista &lista);             // doesn't ask the user anything

unsigned int GetDirActual(VCProcesadorLista const &lista);                   // 0: there is no current record
unsigned int GetDirMostrado(VCProcesador const *pProcesador);                // of a list: the current record; 0: none
// Returns a new list with the masters of all records, by any kind of pointer field. The
// caller takes ownership. May be null.
VCProcesadorLista *CargaMaestros(VCProcesadorLista &lista, VCIdentificadorPrimario const &idCampo);
// Makes the change, and keeps the same record as the current one. If it has left the list, no record is current.
void CambiaConMismaFicha(VCProcesadorLista &lista, std::function<void()> const &cambio);
