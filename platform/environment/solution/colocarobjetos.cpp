// Commands for the properties of a project folder, and to move objects to another folder or to an inherited box.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/sendasscript.h"
#include "boxes/usuarios.h"
#include "boxes/vcmapcaja.h"
#include "browse/boxes/vcdlgproyectocarpetapropiedades.h"
#include "browse/boxes/vcmapcajaherenciadlg.h"
#include "browse/boxes/vcmapcajaherenciamodel.h"
#include "browse/projecttree/vcproyectomodel.h"
#include "editviews/base/edicion.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "project/objetosproyecto.h"
#include "project/vcarbolproyecto.h"
#include "shell/vcwaitcursor.h"
#include <QMessageBox>
#include <QUndoStack>

namespace {

// Returns the current folder. Null if the current row is the box or an object.
VCProyectoCarpeta *GetCarpetaSenalada(VCArbolProyecto const *pArbol)
{
    VCProyectoCarpeta *pCarpeta = pArbol->GetCarpetaDeFila(pArbol->currentIndex());
    // The top folder has no m_pParent, and stands for the box rather than for a folder that the
    // user can edit.
    return pCarpeta && pCarpeta->m_pParent ? pCarpeta : nullptr;
}

void PropiedadesCarpeta(VCVentanaEntorno &v, VCArbolProyecto *pArbol)
{
    VCProyectoCarpeta *pCarpeta = GetCarpetaSenalada(pArbol);
    // The null test protects the dialog, and the row in the tree is updated only if the user
    // accepts.
    if (pCarpeta && VCDlgProyectoCarpetaPropiedades(&v, pCarpeta, v.GetCajaActual()).exec() == QDialog::Accepted)
        pArbol->GetModel()->UpdateCarpeta(pCarpeta);
}

void MueveACarpeta(VCVentanaEntorno &v, VCArbolProyecto *pArbol)
{
    VCMapCajaHerenciaDlg dialogo(VCMapCajaHerenciaModel::ePropia, v.GetCajaActual(), &v);
    // Only the box is required. The chosen folder is passed on as it is, even if null.
    if (dialogo.exec() == QDialog::Accepted && dialogo.m_pCajaSelect)
        pArbol->MueveSeleccion(dialogo.m_pCarpetaSelect, nullptr);
}

using Objetos = QList<VCObjetoVivo>;

// Compares addresses, so the caller must pass the main object and not a part of it.
bool Va(Objetos const &objetos, VCMapObjeto const *pObjeto)
{
    return std::any_of(objetos.begin(), objetos.end(), [pObjeto](VCObjetoVivo const &p) { return p == pObjeto; });
}

// Returns why an object can't be moved; empty if it can.
QString GetMotivoNoMover(VCMapObjeto const *pObjeto, Objetos const &objetos, VCMapCaja *pDestino)
{
    const QString szID = pObjeto->GetIdentificador().GetTexto();
    // The cheap tests on the object itself come first, then those on everything it uses. Only the
    // first reason found is returned.
    if (!pDestino->EsTipoValidoParaContenerlo(pObjeto->GetTipo()))
        return Drafton::tr("El proyecto %1 no admite objetos de tipo %2.").arg(pDestino->m_szNombre, GetNombreTipo(pObjeto->GetTipo()));
    // Type and identifier together make an object unique in a box, so the same identifier with
    // another type is no obstacle.
    if (pDestino->GetObjeto(pObjeto->GetTipo(), pObjeto->GetIdentificador()))
        return Drafton::tr("El proyecto %1 ya tiene un objeto %2.").arg(pDestino->m_szNombre, szID);
    const auto noSeVe = [&](QString const &szUsado) {
        return Drafton::tr("%1 usa %2, que no se ve desde el proyecto %3.").arg(szID, szUsado, pDestino->m_szNombre);
    };
    QList<VCIdentificadorTotalConUsos> usados;
    pObjeto->GetObjetosQueUsas(usados);
    for (VCIdentificadorTotalConUsos const &usado : qAsConst(usados)) {
        VCMapObjeto const *pUsado = usado.GetMapObjeto();
        VCMapCaja const *pSuya = GetCajaDe(pUsado);
        // A used object stands in the way only if it is in a third box or stays behind, the
        // destination doesn't inherit its box, and the use isn't just by derived objects. Say T in
        // box A uses U, also in A, and T moves to B, which A inherits. B doesn't see A, so T is
        // refused; if U is selected too, Va finds it and T may go.
        if (pSuya && pSuya != pDestino && !Va(objetos, pUsado->GetObjetoPrincipal()) && !SoloLoUsanDerivados(usado)
            && !pDestino->HeredasDeLaCaja_Recursivo(pSuya->m_szID))
            return noSeVe(usado.ObtenerIDLegible());
    }
    // Scripts are checked apart from the objects in the list above, and the message names only the
    // first one lost.
    const QStringList aszScripts = GetScriptsPerdidosEn(pObjeto, pDestino);
    return aszScripts.isEmpty() ? QString() : noSeVe(aszScripts.first());
}

// Locks all boxes that will change before anything is changed.
bool BloqueaParaMover(VCSolucionAbierta &solucion, Objetos const &objetos, VCMapCaja *pDestino)
{
    // Whatever uses a moved object refers to its old place, so the boxes of those users change as
    // well as the destination.
    QSet<VCIdentificadorTotal> ids;
    for (VCMapObjeto const *pObjeto : objetos)
        ids.insert(GetIdTotal(pObjeto));
    const QList<VCIdentificadorTotal> usuarios = GetObjetosQueUsanAlguno(ids);
    // The destination is locked first, and the first lock refused ends the search, so no further
    // boxes are locked in vain.
    return solucion.Bloquea(pDestino) && std::all_of(usuarios.cbegin(), usuarios.cend(), [&solucion](VCIdentificadorTotal const &id) {
        VCMapCaja *pCaja = GetCajaDe(id.GetMapObjeto());
        // A user with no box found in memory has nothing to lock and doesn't prevent the move.
        return !pCaja || solucion.Bloquea(pCaja);
    });
}

// Clears all undo steps: they contain objects that refer to the old place.
void MueveObjetos(VCVentanaEntorno &v, Objetos const &objetos, VCMapCaja *pDestino, VCProyectoCarpeta *pCarpeta)
{
    const VCWaitCursor espera;
    // Assumes that all the objects come from one box, and that the list isn't empty.
    VCMapCaja *pOrigen = objetos.first()->GetCaja();
    // Kept as an identifier and not as a pointer, because it is needed after the move to find the
    // object again.
    const VCIdentificadorTotal ultimo = GetIdTotal(objetos.last());
    // Editors are closed before the move, while the objects they show are still in their old
    // place.
    v.CierraVistas([](QWidget *pVista) { return qobject_cast<VCMapObjetoEditView *>(pVista); });
    v.m_pUndoStackProyecto->clear();
    QList<VCIdentificadorTotal> seVan;
    for (VCMapObjeto const *pObjeto : objetos)
        seVan.append(GetIdTotal(pObjeto));
    // Views are told before and after with the same pair of hints as when a project step is
    // undone. The identifiers in seVan are collected beforehand, since they include the old box.
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerProyecto, pOrigen, &seVan);
    // MoverMapObjeto receives no folder, so the box is told first which one is current.
    pDestino->m_pItemProyectoActual = pCarpeta;
    for (VCMapObjeto *pObjeto : objetos)
        GetEstibador()->MoverMapObjeto(pObjeto, pDestino);
    VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoProyecto, pOrigen);
    AvisaCarpetasNuevas(pDestino);
    RenuevaHistoricos();
    QString szCaja;
    VCIdentificadorPrimario id;
    // The old box part is discarded and only the rest is looked up in the destination. If nothing
    // is found there, the selection is left alone.
    ultimo.Partir(szCaja, id);
    if (VCMapObjeto *pMovido = pDestino->GetObjeto(ultimo.GetTipo(), id))
        v.Localiza(pMovido);
}

// Returns the objects selected in the tree that has the focus, otherwise the main object of the
// current object. Empty if that is in another box.
Objetos GetElegidos(VCVentanaEntorno const &v)
{
    Objetos objetos;
    // The cast gives null if the focus is elsewhere or nowhere, and then the current object is
    // used.
    if (auto const *pArbol = dynamic_cast<VCArbolCaja const *>(v.GetFoco())) {
        for (VCMapObjeto *pObjeto : pArbol->GetElegidos())
            objetos.append(pObjeto);
    }
    // The last test is needed: with no current object and no current box, the comparison could
    // hold between two nulls.
    if (objetos.isEmpty() && GetCajaDe(v.GetObjetoActual()) == v.GetCajaActual() && v.GetObjetoActual())
        objetos.append(v.GetObjetoActual()->GetObjetoPrincipal());
    return objetos;
}

void MueveAHeredada(VCVentanaEntorno &v)
{
    // Taken before the dialog opens, because the dialog takes the focus that GetElegidos depends
    // on.
    const Objetos objetos = GetElegidos(v);
    VCMapCajaHerenciaDlg dialogo(v.GetCajaActual(), false, true, &v);
    dialogo.setWindowTitle(Drafton::tr("Mover al proyecto"));
    if (objetos.isEmpty() || dialogo.exec() != QDialog::Accepted || !dialogo.m_pCajaSelect)
        return;
    VCMapCaja *pDestino = dialogo.m_pCajaSelect;
    const QPointer<VCProyectoCarpeta> pCarpeta = dialogo.m_pCarpetaSelect;       // null if the box is read again
    // Runs twice. The first time spares the user a question about a move that can't be made; the
    // second, after locking, finds what has changed meanwhile, since locking may read boxes again
    // and leave null entries in the list.
    const auto sePuede = [&] {
        return std::all_of(objetos.begin(), objetos.end(), [&](VCMapObjeto const *pObjeto) {
            const QString szMotivo = pObjeto ? GetMotivoNoMover(pObjeto, objetos, pDestino) : Drafton::tr("Otro usuario lo ha cambiado.");
            // all_of stops at the first object with a reason, so the user gets one warning and not
            // one for each object.
            if (!szMotivo.isEmpty())
                Avisa(szMotivo);
            return szMotivo.isEmpty();
        });
    };
    const QString szQue = objetos.size() > 1 ? Drafton::tr("%1 objetos").arg(objetos.size()) : objetos.first()->GetIdentificador().GetTexto();
    const QString szPregunta =
        Drafton::tr("¿Mover %1 al proyecto %2? Se cerrarán los editores y no se podrá deshacer nada de lo anterior.").arg(szQue, pDestino->m_szNombre);
    // The order matters: nothing is locked until the user agrees, and nothing is moved until every
    // lock is held and the second check has passed.
    if (sePuede() && QMessageBox::question(&v, Drafton::tr("Mover objeto"), szPregunta) == QMessageBox::Yes
        && BloqueaParaMover(v.GetSolucion(), objetos, pDestino) && sePuede())
        MueveObjetos(v, objetos, pDestino, pCarpeta);
}

void AddComandosColocar(VCVentanaEntorno &v)
{
    using C = VCComando;
    auto *pArbol = v.findChild<VCArbolProyecto *>();
    // Needs the focus in the project tree, as MueveSeleccion works on the rows of that tree alone.
    v.AddComando({C::eObjeto, 250, Drafton::tr("&Mover a otra carpeta..."), nullptr, {}, C::eCajaEditable,
                  [&v, pArbol] { MueveACarpeta(v, pArbol); },
                  [&v, pArbol] { return v.GetFoco() == pArbol && pArbol->IsCopiarEnabled(); }, C::eEnArbol});
    // Doesn't need the tree, since GetElegidos can fall back on the current object. Without
    // inherited boxes there would be no destination to choose.
    v.AddComando({C::eObjeto, 260, Drafton::tr("Mover a un proyecto &heredado..."), nullptr, {}, C::eCajaEditable,
                  [&v] { MueveAHeredada(v); },
                  [&v] { return !GetElegidos(v).isEmpty() && !v.GetCajaActual()->m_aIDCajasHeredadas.isEmpty(); }, C::eEnArbol});
    v.AddComando({C::eObjeto, 270, Drafton::tr("Propieda&des de la carpeta..."), "cp_propiedades", {}, C::eCajaEditable,
                  [&v, pArbol] { PropiedadesCarpeta(v, pArbol); }, [pArbol] { return GetCarpetaSenalada(pArbol) != nullptr; },
                  C::eEnArbol});
}

const VCExtension extensionColocarObjetos(530, AddComandosColocar);
}
