#pragma once
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/data/variable.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/frames/action.h"
#include "catalogue/processes/eventoconnect.h"
#include "model/vcmapobjdetabla.h"

// Short forms for whoever builds map objects by hand. A name is "Español|English", or Spanish alone. Whatever can't be
// built as asked (an identifier taken, an object unknown) ends the program with its reason.

// --- Any object ---
VCStringsMapIdiomas Nombres(char const *pszNombre);
VCMapObjeto *Nuevo(VCContenedorMapObjetos *pEn, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre = "");
// A null table: without origin.
VCMapObjeto *DeTabla(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszTabla, char const *pszID, char const *pszNombre);
VCMapObjeto *De(EMITipoMapObjeto eTipo, char const *pszID);                  // made before, in whichever box
inline VCMapObjeto *Tabla(char const *pszID) { return De(EMITipoMapObjeto::Tabla, pszID); }
inline VCIdentificadorPrimario Id(char const *pszID) { return VCIdentificadorPrimario(pszID); }
inline VCFormula Formula(char const *pszFormula) { return VCFormula(QString::fromUtf8(pszFormula)); }
inline VCIdentificadorTotal IdTotal(VCMapObjeto const *pObjeto) { return {pObjeto->GetTipo(), pObjeto->GetFullID()}; }
QByteArray Bilingue(char const *pszTexto);                                   // a formula that gives "Español|English"

VCMapObjeto *Variable(VCContenedorMapObjetos *pEn, char const *pszID, EMITipoVariable eTipo, int nDecimales = 0);
VCMapObjeto *Dibujo(VCMapCaja *pCaja, char const *pszID, QImage const &imagen);
VCMapObjeto *Icono(VCMapCaja *pCaja, char const *pszIcono);                  // a Dibujo with one of the system's icons: "tg_add"
// "js/saludo.js" in the box's bank; answers the path that objects name it by.
QString Fichero(VCMapCaja *pCaja, char const *pszSenda, QByteArray const &baContenido, bool bEnDiscoCliente = false);
// A file of the solution, which clients get with it. GuardaCajas writes them all beside the boxes.
void Adjunto(VCMapCaja *pCaja, char const *pszID, char const *pszFichero, QByteArray const &baContenido);
QMap<QString, QByteArray> &GetAdjuntos();

// --- Tables ---
VCMapObjeto *NuevaTabla(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural,
                        EMITipoTabla eTipo = EMITipoTabla::Maestro, VCMapObjeto const *pPadre = nullptr);
VCMapObjeto *Maestra(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural);   // with ID and NAME, indexed
VCMapObjeto *Campo(VCMapObjeto *pTabla, EMITipoCampo eTipo, char const *pszID, char const *pszNombre, int nBytes = 0);
VCMapObjeto *CampoImporte(VCMapObjeto *pTabla, char const *pszID, char const *pszNombre, int nBytes = 3);    // with cents
VCMapObjeto *CampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto eTipo, char const *pszID, char const *pszNombre);
VCMapObjeto *Indice(VCMapObjeto *pTabla, EMITipoIndice eTipo, std::initializer_list<char const *> campos);   // named as the first
// The server adds a formula over the table's records to a field of their master.
void SumaEnMaestro(VCMapObjeto *pTabla, char const *pszMaestro, char const *pszCampo, char const *pszValor);
// Over paths from that table, such as "#CLIENTES.NAME"; it finds that table's records.
VCMapObjeto *IndiceComplejo(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, EMITipoIndice eTipo,
                            std::initializer_list<char const *> rutas);
VCMapObjeto *Estatica(VCMapCaja *pCaja, char const *pszID, char const *pszNombre,
                      std::initializer_list<std::pair<char const *, char const *>> items);

// --- Searches and grids ---
VCMapObjeto *Busqueda(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, char const *pszIndice,
                      EMIModoComponenteBusqueda eModo = EMIModoComponenteBusqueda::TodoElFichero);
VCMapObjeto *Rejilla(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre);
VCMapObjeto *Columna(VCMapObjeto *pRejilla, char const *pszContenido, char const *pszCabecera, int nAncho, bool bDerecha = false);
// How a control or column that shows a master finds it by what is typed; the formulas give the index's first parts.
void Subindexador(VCMapObjeto *pControl, char const *pszIndice, VCListaFormulas const &resolucion = {},
                  char const *pszCondicion = "");
VCMapObjeto *Estira(VCMapObjeto *pColumna);                                  // takes what the others leave
void SumaEnPie(VCMapObjeto *pColumna);

// --- Processes, as the text of procesotexto.h. A parameter that names an object of a box is its bare identifier. ---
void Escribe(VCMapObjeto *pProceso, QByteArray const &baTexto);              // also of a function, a trigger or a handler
VCMapObjeto *Proceso(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Ninguno,
                     char const *pszTabla = nullptr);
VCMapObjeto *ConDestino(VCMapObjeto *pProceso, EMIOrigenDeDatos eDestino, char const *pszTabla);
// A pipe of either kind between two tables: each field of the second with the formula that fills it.
VCMapObjeto *Tubo(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre, char const *pszDesde,
                  char const *pszHasta, std::initializer_list<std::pair<char const *, char const *>> capilares);
// A handler of a form, list or frame, run by that signal of one of its controls; "": of the object itself.
VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, EMISignalEventoConnect eSignal, char const *pszControl = "");
VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, VCMapObjeto const *pAccion);  // by an action that "Dispara señal"

// --- Actions and menus ---
VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, QList<VCMapObjeto const *> const &objetos);
VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIComandoAction eComando);
void Lanzador(VCMapObjeto *pMenu, VCMapObjeto const *pObjeto);               // in a menu or toolbar: an action, a menu; null: a separator
