#pragma once
#include <QList>

class QWidget;
class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaClient;
enum class EMIOrigenDeDatos : qint8;

// Runs an object of the application over the data of a processor, which stays the caller's: searches, processes, pipes, reports;
// what shows data, as a dialog. The answer is a processor with what came out of it, the caller's too, or null. bOK: the user
// accepted, or the work was done. Off the GUI thread what would show or ask something is given up.
VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoBusqueda(VCMapObjeto const *pBusqueda, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoLocalizador(VCMapObjeto const *pLocalizador, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
// The records that the user takes out of baskets.
VCProcesador *EjecutarObjetoCesta(VCMapObjeto const *pCesta, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoCesta(QList<VCMapObjeto const *> const &cestas, bool &bOK, QWidget *pParent);
bool EsObjetoMostrado(VCMapObjeto const *pObjeto);        // else it is run

// Lets the user fill in a record that is not stored. False: he gave up. What the form put into variables is kept in any case.
bool PreguntaConFormulario(VCMapObjeto const *pFormulario, VCProcesadorFichaClient &pregunta, QWidget *pParent);

// Shows the processor's main object as a dialog and takes the processor. True: accepted.
bool LanzarObjetoPVC(VCProcesador *pProcesador, QWidget *pParent);

// Of objects whose kind this program neither runs nor shows.
void AvisaNoOfrecido(VCMapObjeto const *pObjeto);

// Whether the objects of an action can begin over these data; null: no view is open. Else the user is told what it works on.
bool AdmiteDatos(VCMapObjeto const *pAction, VCProcesador *pOrigen);
void AvisaOtrosDatos(VCMapObjeto const *pAction, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla);
