#pragma once
#include <functional>

class QWidget;
class VCIdentificadorPrimario;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorLista;

// Commands of the user on a whole list work in two steps. First a Pide...() function asks the user, and
// returns the change as a function, empty if he cancels. Then the control that shows the list runs it. The
// function returns false if the user cancels it.
using VCCambioLista = std::function<bool(VCProcesadorLista &)>;

VCCambioLista PideFiltro(VCMapObjeto const *pTabla, QWidget *pParent);
VCCambioLista PideOrden(VCMapObjeto const *pTabla);
// Changes the records, not the list. If the list has a transaction, works in it and may
// throw an exception when it is rolled back.
VCCambioLista PideModificarCampo(VCProcesadorLista *pLista, bool bConCondicion, QWidget *pParent);
bool InvierteLista(VCProcesadorLista &lista);             // has no questions

unsigned int GetDirActual(VCProcesadorLista const &lista);                   // 0: there is no current record
unsigned int GetDirMostrado(VCProcesador const *pProcesador);                // also for processors with one record
VCProcesadorLista *CargaMaestros(VCProcesadorLista &lista, VCIdentificadorPrimario const &idCampo);  // by any kind of pointer field
// Makes the change, and keeps the same record as the current one. If it isn't in the list any more, there is none.
void CambiaConMismaFicha(VCProcesadorLista &lista, std::function<void()> const &cambio);
