/*
 * Wraps the creation or deletion of objects and folders in a single undo step and tells the views
 * about it. CreaObjetos() lets the caller's function do the creating and then finds out what
 * changed; CreaYAbre() uses it for one object and opens the result. BorraObjetos() replaces
 * folders by the objects in them, deletes those one at a time and then the folders. Views hear of
 * a new object once it exists, and of a deletion while the object is still there. If a table was
 * involved, RenuevaHistoricos() runs at the end.
 */
#include "objetosproyecto.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "frame/vchistorial.h"
#include "frame/vcventanaentorno.h"
#include "shell/vcwaitcursor.h"

static bool HayTablas(QList<VCMapObjeto *> const &objetos)
{
    return std::any_of(objetos.begin(), objetos.end(), [](VCMapObjeto const *p) { return p->GetTipo() == EMITipoMapObjeto::Tabla; });
}

void AvisaCarpetasNuevas(VCMapCaja *pCaja)
{
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerProyecto, pCaja);
    VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoProyecto, pCaja);
}

static int CuentaCarpetas(VCProyectoCarpeta const &carpeta)
{
    // The folder counts itself: a root with one folder that holds another gives 3, and an empty
    // root gives 1.
    int nCarpetas = 1;
    for (VCProyectoItem const *pItem : carpeta.GetItems())
        nCarpetas += pItem->EsCarpeta() ? CuentaCarpetas(*static_cast<VCProyectoCarpeta const *>(pItem)) : 0;
    return nCarpetas;
}

QList<VCMapObjeto *> CreaObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, std::function<QList<VCMapObjeto *>()> const &crea,
                                 VCUndoCommandProyecto::EOperacion eOperacion)
{
    // Held by a unique_ptr so that the step is destroyed, without reaching the stack, if nothing
    // gets created.
    auto pPaso = std::make_unique<VCUndoCommandProyecto>(pCaja, eOperacion);
    const int nCarpetas = CuentaCarpetas(pCaja->m_carpetaProyecto);
    const QList<VCMapObjeto *> objetos = crea();
    // The returned list says nothing about folders. Pasting only empty folders gives an empty
    // list, yet it needs an undo step.
    const bool bCarpetas = CuentaCarpetas(pCaja->m_carpetaProyecto) != nCarpetas;
    if (objetos.isEmpty() && !bCarpetas)
        return objetos;
    const VCWaitCursor espera;
    pPaso->AddMOCreados(objetos);
    ventana.m_pUndoStackProyecto->push(pPaso.release());
    if (bCarpetas)
        AvisaCarpetasNuevas(pCaja);
    for (VCMapObjeto *pObjeto : objetos)
        VCView::NotificaUpdate(&ventana.GetHistorial(), VCView::eHintInsertado, pObjeto);
    if (HayTablas(objetos))
        RenuevaHistoricos();
    return objetos;
}

void CreaYAbre(VCVentanaEntorno &ventana, std::function<VCMapObjeto *(VCMapCaja *)> const &crea)
{
    VCMapCaja *pCaja = ventana.GetCajaActual();
    VCMapObjeto *pNuevo = nullptr;
    CreaObjetos(ventana, pCaja, [&] {
        pNuevo = crea(pCaja);
        // A list with a null pointer in it wouldn't be empty, and CreaObjetos() would notify the
        // views of a null object.
        return pNuevo ? QList<VCMapObjeto *> {pNuevo} : QList<VCMapObjeto *>();
    });
    if (!pNuevo)
        return;
    // The trees get their row for the object from the notices in CreaObjetos(), so it can't be
    // located earlier.
    ventana.Localiza(pNuevo);
    ventana.AbreObjeto(pNuevo);
}

void BorraObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, QList<VCMapObjeto *> const &objetos,
                  QList<VCProyectoCarpeta *> const &carpetas, VCUndoCommandProyecto::EOperacion eOperacion)
{
    const VCWaitCursor espera;
    // An object chosen together with its folder would end up twice in this list, and be deleted
    // twice.
    QList<VCMapObjeto *> todos = objetos;
    for (VCProyectoCarpeta *pCarpeta : carpetas)
        pCaja->GetAllObjetosCarpetaProyecto(pCarpeta, todos);
    // Found out now, because after the loop the objects can no longer be asked for their type.
    const bool bTablas = HayTablas(todos);
    auto *pPaso = new VCUndoCommandProyecto(pCaja, eOperacion);
    const VCUndoStacker paso(ventana.m_pUndoStackProyecto, pPaso);
    pPaso->AddMOBorrados(todos);
    for (VCMapObjeto *pObjeto : qAsConst(todos)) {
        VCView::NotificaUpdate(&ventana.GetHistorial(), VCView::eHintAntesEliminar, pObjeto);
        pCaja->DeleteObjeto(pObjeto);
        VCView::NotificaUpdate(&ventana.GetHistorial(), VCView::eHintEliminado);
    }
    // The folders go once their objects are deleted. The trees are told before and after, so that
    // they don't keep pointers to deleted folders.
    if (!carpetas.isEmpty()) {
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerProyecto, pCaja);
        for (VCProyectoCarpeta *pCarpeta : carpetas)
            pCaja->m_carpetaProyecto.DeleteCarpeta(pCarpeta);
        pCaja->SetModified();
        VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoProyecto, pCaja);
    }
    if (bTablas)
        RenuevaHistoricos();
}
