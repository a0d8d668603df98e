#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/itemviews/vctreeitem.h"
#include <QFont>
#include <QIcon>
#include <QModelIndex>

class VCContenedorMapObjetos;
class VCMapCaja;
class VCMapObjeto;

// What the rows of all pickers share.
namespace FilasSelector {

QIcon Icono(QString const &szRecurso);                       // kept: views ask at every paint
QIcon IconoCampo(VCMapObjeto const *pCampo);
QIcon IconoCaja(VCMapCaja const *pCaja);
QString NombreYVersion(VCMapCaja const *pCaja);
QFont Fuente(bool bNegrita);
QStringList Cabeceras();                                     // identifier and name
QVariant IdentificadorONombre(VCMapObjeto const *pObjeto, int nColumna);

// Private objects are offered only in the program that edits.
bool SeOfrece(VCMapObjeto const *pObjeto);
QList<VCMapObjeto const *> Ofrecidos(QList<VCMapObjeto const *> objetos);

QList<VCMapObjeto const *> Hijos(VCContenedorMapObjetos const *pContenedor, EMITipoMapObjeto eTipo);

// The box, then those it inherits from, each once.
QList<VCMapCaja const *> CajaYHeredadas(VCMapCaja const *pCaja);

// The table whose fields a link leads to; null for other fields, static links and tables that aren't loaded.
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

// Whether a node above it shows the same: a tree that follows references stops there, or a circle would never end.
inline bool RepiteAscendiente(VCTreeItem const *pNodo)
{
    for (VCTreeItem const *pArriba = pNodo->parent; pArriba; pArriba = pArriba->parent) {
        if (pArriba->data == pNodo->data)
            return true;
    }
    return false;
}

// Nodes that hold a number in place of a pointer.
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
