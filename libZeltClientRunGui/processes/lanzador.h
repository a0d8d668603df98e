#pragma once
#include <QList>

class QWidget;
class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaClient;
enum class EMIOrigenDeDatos : qint8;

// Run an object of the application on the data of a processor: searches, processes, pipes, reports. Objects that show data
// are opened in a dialog. These functions don't take ownership of pContexto. The caller owns the returned processor, which
// has the result; it can be null. bOK: true if the user has accepted, or the work was done; always false for printed
// reports. Outside the GUI thread views, locators, baskets and searches with a form do nothing.
VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoBusqueda(VCMapObjeto const *pBusqueda, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoLocalizador(VCMapObjeto const *pLocalizador, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
// Let the user select records in baskets (cestas) and return them. The caller owns the list, which can be null.
VCProcesador *EjecutarObjetoCesta(VCMapObjeto const *pCesta, bool &bOK, QWidget *pParent);
VCProcesador *EjecutarObjetoCesta(QList<VCMapObjeto const *> const &cestas, bool &bOK, QWidget *pParent);
bool EsObjetoMostrado(VCMapObjeto const *pObjeto);        // false: the object is run instead

// Lets the user fill in the record of pregunta in a dialog, which doesn't store it. False: cancelled. The variables that
// the form has set are copied to pregunta in any case.
bool PreguntaConFormulario(VCMapObjeto const *pFormulario, VCProcesadorFichaClient &pregunta, QWidget *pParent);

// Shows the processor's main object in a dialog. Takes ownership of the processor. True: accepted.
bool LanzarObjetoPVC(VCProcesador *pProcesador, QWidget *pParent);

// Shows the user that this program can neither run nor show objects of this kind.
void AvisaNoOfrecido(VCMapObjeto const *pObjeto);

// Returns true if the first object of the action can work on the data of pOrigen (null: no view is open). Otherwise calls
// AvisaOtrosDatos(), which shows the user what data the action needs.
bool AdmiteDatos(VCMapObjeto const *pAction, VCProcesador *pOrigen);
void AvisaOtrosDatos(VCMapObjeto const *pAction, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla);
