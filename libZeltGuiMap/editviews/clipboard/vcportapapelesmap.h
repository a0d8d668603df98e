#pragma once
#include <QList>

class VCContenedorMapObjetos;
class VCMapCaja;
class VCMapObjeto;
class VCProyectoCarpeta;

// Copies map objects and project folders to the system's clipboard and pastes them. The caller has to send the notices
// about pasted objects and to make the undo steps.
class VCPortaPapelesMap
{
public:
    // False: too large for the clipboard format. The clipboard stays unchanged then.
    bool CopiarFrom(VCMapObjeto *pObjeto) const { return CopiarFrom(QList<VCMapObjeto *> {pObjeto}); }
    bool CopiarFrom(QList<VCMapObjeto *> const &objetos) const { return CopiarFrom(objetos, {}, nullptr); }
    bool CopiarFrom(QList<VCMapObjeto *> const &objetos, QList<VCProyectoCarpeta *> const &carpetas, VCMapCaja *pCaja) const;

    // Paste behind a place in the list (-1: at the end) or behind an object, and append the pasted objects and folders to
    // the lists. The lists and pCarpeta may be null. bRenombrar: the user can replace the tables that the objects use, and
    // the pasted objects are renamed accordingly. False: nothing was pasted.
    bool PegarTo(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados, VCProyectoCarpeta *pCarpeta,
                 QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const;
    bool PegarTo(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                 VCProyectoCarpeta *pCarpeta, QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const;

    // bManual: false also for kinds that users can't create themselves.
    bool EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const;
};

VCPortaPapelesMap *GetPortaPapeles();                    // the application object's; never null
