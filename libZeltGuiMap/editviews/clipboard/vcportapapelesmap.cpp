/*
 * Carries map objects and project folders through the system's clipboard, with VCMimeDataMap as
 * the format. CopiarFrom() gathers the objects, including those inside the folders, and hands one
 * filled VCMimeDataMap to the clipboard. Both PegarTo() overloads end in PegaPortaPapeles(), which
 * loads the objects first, because the folders are then loaded with the pasted objects and their
 * identifiers. VCPortaPapelesMap itself holds no data.
 */
#include "vcportapapelesmap.h"
#include "boxes/vcmapcajadatos.h"
#include "editviews/base/edicion.h"
#include "shell/vcapplicationmap.h"
#include "vcmimedatamap.h"
#include <QClipboard>
#include <QGuiApplication>
#include <QSet>

VCPortaPapelesMap *GetPortaPapeles()
{
    // Fallback for an application object that isn't a VCApplicationMap.
    static VCPortaPapelesMap sinAplicacion;
    auto const *pApp = qobject_cast<VCApplicationMap *>(GetApplication());
    return pApp ? pApp->m_pPortaPapeles.get() : &sinAplicacion;
}

bool VCPortaPapelesMap::CopiarFrom(QList<VCMapObjeto *> const &objetos, QList<VCProyectoCarpeta *> const &carpetas,
                                   VCMapCaja *pCaja) const
{
    QList<VCMapObjeto *> todos = objetos, enCarpetas;
    for (VCProyectoCarpeta *pCarpeta : carpetas)
        pCaja->GetAllObjetosCarpetaProyecto(pCarpeta, enCarpetas);
    QSet<VCMapObjeto *> vistos(todos.cbegin(), todos.cend());
    for (VCMapObjeto *pObjeto : qAsConst(enCarpetas)) {
        if (!vistos.contains(pObjeto))
            todos.append(*vistos.insert(pObjeto));
    }
    auto pDatos = std::make_unique<VCMimeDataMap>();
    if (!pDatos->SetMapObjetos(todos) || (pCaja && !pDatos->SetCarpetas(carpetas)))
        return false;
    // The clipboard takes ownership, hence release(). Until here a failure frees the data by
    // itself.
    QGuiApplication::clipboard()->setMimeData(pDatos.release());
    return true;
}

static bool PegaPortaPapeles(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> &pegados,
                             VCProyectoCarpeta *pCarpeta, QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar)
{
    const VCMimeDataMap datos(QGuiApplication::clipboard()->mimeData());
    QList<VCIdentificadorRef> ids;
    QStringList aszViejos, aszNuevos;
    // Besides the objects this yields ids, aszViejos and aszNuevos, which the folder steps below
    // need.
    if (!datos.CargaMapObjetos(pContenedor, nPosicion, &pegados, &ids, bRenombrar, &aszViejos, &aszNuevos))
        return false;
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(GetCajaDe(pContenedor)))
        pDatos->ArreglaInfoTablas(false);                // keys may have changed since the fields that point to them were copied
    QList<VCProyectoCarpeta *> carpetas;
    if (pCarpeta && datos.CargaCarpetas(pCarpeta, pegados, ids, &carpetas)) {
        pContenedor->SetModified();
        VCMimeDataMap::CambiaNombresCarpetas(carpetas, aszViejos, aszNuevos);
    }
    if (pCarpetas)
        *pCarpetas += carpetas;
    return true;
}

bool VCPortaPapelesMap::PegarTo(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados,
                                VCProyectoCarpeta *pCarpeta, QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const
{
    auto *pCaja = qobject_cast<VCMapCaja *>(pContenedor);
    if (pCaja && pCarpeta) {
        // Makes the target folder the current project item of the box before anything is loaded.
        pCaja->m_pItemProyectoActual = pCarpeta;
        pCaja->m_bItemProyectoActualEsObjeto = false;
    }
    // A local list, so that the check for tables sees only the objects of this paste and not what
    // the caller's list already contained.
    QList<VCMapObjeto *> pegados;
    const bool bPegado = PegaPortaPapeles(pContenedor, nPosicion, pegados, pCarpeta, pCarpetas, bRenombrar);
    if (std::any_of(pegados.cbegin(), pegados.cend(), [](VCMapObjeto const *p) { return p->GetTipo() == EMITipoMapObjeto::Tabla; }))
        RenuevaHistoricos();
    if (pPegados)
        *pPegados += pegados;
    return bPegado;
}

bool VCPortaPapelesMap::PegarTo(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                                VCProyectoCarpeta *pCarpeta, QList<VCProyectoCarpeta *> *pCarpetas, bool bRenombrar) const
{
    QList<VCMapObjeto *> pegados;
    // The position of the object is looked up before the paste changes the list.
    const bool bPegado = PegaPortaPapeles(pContenedor, pContenedor->LocalizaObjeto(&anterior), pegados, pCarpeta, pCarpetas, bRenombrar);
    if (pPegados)
        *pPegados += pegados;
    return bPegado;
}

bool VCPortaPapelesMap::EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const
{
    // The clipboard is only read if the container can be modified.
    return PuedeModificarse(pContenedor)
        && VCMimeDataMap(QGuiApplication::clipboard()->mimeData()).EsValidoParaContenedor(pContenedor, bManual);
}
