#pragma once
#include <QList>

class VCContenedorMapObjetos;
class VCMapCaja;
class VCMapObjeto;
class VCProyectoCarpeta;

// Copies map objects and project folders to the system's clipboard and pastes them. It sends no notices and makes no undo
// steps: the caller does.
class VCPortaPapelesMap
{
public:
    // False, and the clipboard as it was, for more objects than its format can count.
    bool CopiarFrom(VCMapObjeto *pObjeto) const { return CopiarFrom(QList<VCMapObjeto *> {pObjeto}); }
    bool CopiarFrom(QList<VCMapObjeto *> const &objetos) const { return CopiarFrom(objetos, {}, nullptr); }
    bool CopiarFrom(QList<VCMapObjeto *> const &objetos, QList<VCProyectoCarpeta *> const &carpetas, VCMapCaja *pCaja) const;

    // Behind a position (-1: at the end) or behind an object. The lists get what was made; they and the folder may be null.
    // bRenombrar offers other tables, after which the copies are then named. False: nothing has been pasted.
    bool PegarTo(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados, VCProyectoCarpeta *pCarpeta,
                 QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const;
    bool PegarTo(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                 VCProyectoCarpeta *pCarpeta, QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const;

    // bManual also refuses the kinds that nobody makes by hand.
    bool EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const;
};

VCPortaPapelesMap *GetPortaPapeles();                    // the application object's; never null
