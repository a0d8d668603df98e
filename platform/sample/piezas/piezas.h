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

// Functions for building map objects by hand. A name is "Español|English", or only Spanish. If an object can't be built,
// for example because its identifier is already used, the program ends with an error message.

// --- Any object ---
VCStringsMapIdiomas Nombres(char const *pszNombre);
VCMapObjeto *Nuevo(VCContenedorMapObjetos *pEn, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre = "");
// pszTabla null: no origin.
VCMapObjeto *DeTabla(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszTabla, char const *pszID, char const *pszNombre);
VCMapObjeto *De(EMITipoMapObjeto eTipo, char const *pszID);                  // created before, in any box
inline VCMapObjeto *Tabla(char const *pszID) { return De(EMITipoMapObjeto::Tabla, pszID); }
inline VCIdentificadorPrimario Id(char const *pszID) { return VCIdentificadorPrimario(pszID); }
inline VCFormula Formula(char const *pszFormula) { return VCFormula(QString::fromUtf8(pszFormula)); }
inline VCIdentificadorTotal IdTotal(VCMapObjeto const *pObjeto) { return {pObjeto->GetTipo(), pObjeto->GetFullID()}; }
QByteArray Bilingue(char const *pszTexto);                                   // a formula with the result "Español" or "English"

VCMapObjeto *Variable(VCContenedorMapObjetos *pEn, char const *pszID, EMITipoVariable eTipo, int nDecimales = 0);
VCMapObjeto *Dibujo(VCMapCaja *pCaja, char const *pszID, QImage const &imagen);
VCMapObjeto *Icono(VCMapCaja *pCaja, char const *pszIcono);                  // a Dibujo with an icon of the system, such as "tg_add"
// Adds a file such as "js/saludo.js" to the box. Returns the path by which objects refer to it.
QString Fichero(VCMapCaja *pCaja, char const *pszSenda, QByteArray const &baContenido, bool bEnDiscoCliente = false);
// Adds a file to the solution, which clients download with it. GuardaCajas() writes these files beside the boxes.
void Adjunto(VCMapCaja *pCaja, char const *pszID, char const *pszFichero, QByteArray const &baContenido);
QMap<QString, QByteArray> &GetAdjuntos();

// --- Tables ---
VCMapObjeto *NuevaTabla(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural,
                        EMITipoTabla eTipo = EMITipoTabla::Maestro, VCMapObjeto const *pPadre = nullptr);
VCMapObjeto *Maestra(VCMapCaja *pCaja, char const *pszID, char const *pszSingular, char const *pszPlural);   // with ID and NAME, indexed
VCMapObjeto *Campo(VCMapObjeto *pTabla, EMITipoCampo eTipo, char const *pszID, char const *pszNombre, int nBytes = 0);
VCMapObjeto *CampoImporte(VCMapObjeto *pTabla, char const *pszID, char const *pszNombre, int nBytes = 3);    // with cents
VCMapObjeto *CampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto eTipo, char const *pszID, char const *pszNombre);
VCMapObjeto *Indice(VCMapObjeto *pTabla, EMITipoIndice eTipo, std::initializer_list<char const *> campos);   // identifier: first field
// The server adds the value of a formula for each record of the table to a field of its master.
void SumaEnMaestro(VCMapObjeto *pTabla, char const *pszMaestro, char const *pszCampo, char const *pszValor);
// An index of the table's records by paths that begin there, such as "#CLIENTES.NAME".
VCMapObjeto *IndiceComplejo(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, EMITipoIndice eTipo,
                            std::initializer_list<char const *> rutas);
VCMapObjeto *Estatica(VCMapCaja *pCaja, char const *pszID, char const *pszNombre,
                      std::initializer_list<std::pair<char const *, char const *>> items);

// --- Searches and grids ---
VCMapObjeto *Busqueda(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre, char const *pszIndice,
                      EMIModoComponenteBusqueda eModo = EMIModoComponenteBusqueda::TodoElFichero);
VCMapObjeto *Rejilla(VCMapCaja *pCaja, char const *pszTabla, char const *pszID, char const *pszNombre);
VCMapObjeto *Columna(VCMapObjeto *pRejilla, char const *pszContenido, char const *pszCabecera, int nAncho, bool bDerecha = false);
// Makes a control or column that shows a master search it by this index. The formulas give the first parts of the key.
void Subindexador(VCMapObjeto *pControl, char const *pszIndice, VCListaFormulas const &resolucion = {},
                  char const *pszCondicion = "");
VCMapObjeto *Estira(VCMapObjeto *pColumna);                                  // uses the remaining width
void SumaEnPie(VCMapObjeto *pColumna);

// --- Processes, as the text of procesotexto.h. A parameter that names an object of a box is its bare identifier. ---
void Escribe(VCMapObjeto *pProceso, QByteArray const &baTexto);              // also for a function, trigger or handler
VCMapObjeto *Proceso(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Ninguno,
                     char const *pszTabla = nullptr);
VCMapObjeto *ConDestino(VCMapObjeto *pProceso, EMIOrigenDeDatos eDestino, char const *pszTabla);
// A pipe (tubo) between two tables, for a record or a list. For each field of the second table: the formula that fills it.
VCMapObjeto *Tubo(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, char const *pszID, char const *pszNombre, char const *pszDesde,
                  char const *pszHasta, std::initializer_list<std::pair<char const *, char const *>> capilares);
// Adds a handler to a form, list or frame. It runs at that signal of a control; "": of the object itself.
VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, EMISignalEventoConnect eSignal, char const *pszControl = "");
VCMapObjeto *Manejador(VCMapObjeto *pObjeto, char const *pszID, VCMapObjeto const *pAccion);  // runs when pAccion emits its signal

// --- Actions and menus ---
VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, QList<VCMapObjeto const *> const &objetos);
VCMapObjeto *Accion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIComandoAction eComando);
void Lanzador(VCMapObjeto *pMenu, VCMapObjeto const *pObjeto);               // adds an action or menu; null: a separator
