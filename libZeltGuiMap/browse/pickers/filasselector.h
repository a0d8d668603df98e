#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreeitem.h"
#include <QFont>
#include <QIcon>
#include <QModelIndex>

class VCContenedorMapObjetos;
class VCMapCaja;
class VCMapObjeto;

// Functions for the rows of trees and lists in which users choose objects.
namespace FilasSelector {

QIcon Icono(QString const &szRecurso);                       // cached: views ask for it at every paint
QIcon IconoCampo(VCMapObjeto const *pCampo);
QIcon IconoCaja(VCMapCaja const *pCaja);
QString NombreYVersion(VCMapCaja const *pCaja);
QFont Fuente(bool bNegrita);
QStringList Cabeceras();                                     // titles of the columns for identifier and name
QVariant IdentificadorONombre(VCMapObjeto const *pObjeto, int nColumna);

// Private objects are only offered in the development environment.
bool SeOfrece(VCMapObjeto const *pObjeto);
QList<VCMapObjeto const *> Ofrecidos(QList<VCMapObjeto const *> objetos);

QList<VCMapObjeto const *> Hijos(VCContenedorMapObjetos const *pContenedor, EMITipoMapObjeto eTipo);

// Returns the box, then the boxes it inherits from, each once.
QList<VCMapCaja const *> CajaYHeredadas(VCMapCaja const *pCaja);

// Returns the table whose fields can be reached through a link; null for other fields, for links to static tables, and for
// tables that aren't loaded. The second function is for links to static tables.
VCMapObjeto const *TablaTrasEnlace(VCMapObjeto const *pCampo);
VCMapObjeto const *TablaEstaticaTrasEnlace(VCMapObjeto const *pCampo);

inline VCTreeItem *Nodo(QModelIndex const &index)
{
    return static_cast<VCTreeItem *>(index.internalPointer());
}

inline VCTreeItem *Cuelga(VCTreeItem *pPadre, void const *pDato, int nTag)
{
    return pPadre->AddChild(const_cast<void *>(pDato), nTag);
}

// True: a node above shows the same object. A tree that follows references must stop there, because they may form a circle.
inline bool RepiteAscendiente(VCTreeItem const *pNodo)
{
    for (VCTreeItem const *pArriba = pNodo->parent; pArriba; pArriba = pArriba->parent) {
        if (pArriba->data == pNodo->data)
            return true;
    }
    return false;
}

// For nodes that contain a number instead of a pointer.
inline VCTreeItem *CuelgaNumero(VCTreeItem *pPadre, int nNumero, int nTag)
{
    return pPadre->AddChild(reinterpret_cast<void *>(qintptr(nNumero)), nTag);
}

inline int Numero(VCTreeItem const *pNodo)
{
    return int(reinterpret_cast<qintptr>(pNodo->data));
}

inline VCMapObjeto *Objeto(VCTreeItem const *pNodo)
{
    return pNodo ? static_cast<VCMapObjeto *>(pNodo->data) : nullptr;
}

}
