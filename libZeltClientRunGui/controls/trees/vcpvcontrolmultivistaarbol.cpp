/*
 * Shows and edits records in a tree where the level of an item decides which list, object and form
 * apply to it. Adding starts from the current item, works out the parent and level, looks up the
 * form, runs it as a dialog and puts the saved record into the tree. Editing follows the same path
 * with an existing record. Since signals and dialogs can run foreign code, the methods hold a
 * QPointer to the control and check it before they go on.
 */
#include "vcpvcontrolmultivistaarbol.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/views/multivista.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vctreeview.h"
#include "vcmultivistaarbolpromodel.h"

VCPVControlMultiVistaArbol::VCPVControlMultiVistaArbol(QWidget *pParent)
    : VCPVControlDeArbol(DataViewMultiViewTree, new VCTreeView, new VCMultiVistaArbolProModel, pParent)
{
    // No fixed forms are set, because GetFormulario finds them for each level.
    SetFormularios({}, {}, {}, eCedeAlAnfitrion);
}

bool VCPVControlMultiVistaArbol::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    if (!InitArbol(pProcesador))
        return false;
    PonToolbarDeObjeto(GetToolbarMultiVista(pObjeto), GetPosicionToolbarMultiVista(pObjeto));
    // While the control serves to choose a record, activating an item doesn't open its form.
    if (!m_bElegir)
        connect(m_pVista, &QAbstractItemView::activated, this, &VCPVControlMultiVistaArbol::onFormularioModificacionAtIndex);
    // Ins adds a record beside the current item, Ctrl+Ins one below it. The key names are
    // translated, so they are parsed as native text.
    PonTecla(QKeySequence(tr("Ins"), QKeySequence::NativeText), [this] { onFormularioAltaHermano(); });
    PonTecla(QKeySequence(tr("Ctrl+Ins"), QKeySequence::NativeText), [this] { onFormularioAltaHijo(); });
    TerminaInit(0);
    return true;
}

// The cast holds because the constructor creates exactly this type of model.
VCMultiVistaArbolProModel *VCPVControlMultiVistaArbol::GetModelo() const { return static_cast<VCMultiVistaArbolProModel *>(m_pModelo.get()); }

VCPVControlLista::Comando VCPVControlMultiVistaArbol::GetComando(int nAccion)
{
    using M = VCMenuListas;
    static const QList<int> ausentes {M::eAccionFiltrar, M::eAccionQuitar, M::eAccionPartir, M::eAccionModificarCampo, M::eAccionModificarCampoSi};
    return ausentes.contains(nAccion) ? Comando() : VCPVControlDeArbol::GetComando(nAccion);
}

// --- The list ----------------------------------------------------------------------------------------------------------

// Returns the item of the new record. Only adds one if the children of padre don't contain the
// record yet: they may just have been loaded.
QModelIndex VCPVControlMultiVistaArbol::Anade(QModelIndex const &padre, unsigned int nDir)
{
    VCMultiVistaArbolProModel *pModelo = GetModelo();
    // Only first-level records belong to the control's own list. Deeper ones just get an item
    // below their parent.
    if (!padre.isValid())
        GetLista()->AddDir(nDir);
    for (int n = pModelo->rowCount(padre) - 1; n >= 0; n--) {
        if (pModelo->GetDir(pModelo->index(n, 0, padre)) == nDir)
            return pModelo->index(n, 0, padre);
    }
    return pModelo->AddDir(padre, nDir);
}

void VCPVControlMultiVistaArbol::AddDir(unsigned int nDir)
{
    if (!nDir)
        return;
    Anade(QModelIndex(), nDir);
    emit tabladirChanged();
}

void VCPVControlMultiVistaArbol::RemoveAt(unsigned int nPosicion)
{
    // Nothing is announced when the model removed no row.
    if (GetModelo()->RemoveAt(nPosicion))
        emit tabladirChanged();
}

void VCPVControlMultiVistaArbol::SelectPundir(unsigned int nPosicion) { Elige(GetModelo()->index(int(nPosicion), 0)); }

void VCPVControlMultiVistaArbol::SelectDir(unsigned int nDir)
{
    // Searches the first level only, row by row. With records 4, 9 and 7, looking for 7 takes
    // three steps. When the rows run out the index is invalid, and Elige then clears the
    // selection.
    QModelIndex index = GetModelo()->index(0, 0);
    while (index.isValid() && GetModelo()->GetDir(index) != nDir)
        index = GetModelo()->index(index.row() + 1, 0);
    Elige(index);
}

// --- Record forms ------------------------------------------------------------------------------------------------------

VCMapObjeto const *VCPVControlMultiVistaArbol::GetFormulario(int nNivel, EFormulario eFormulario) const
{
    VCMapObjeto const *pObjeto = GetModelo()->GetObjetoDeNivel(nNivel);
    // A form needs a level that is a grid and has a list, and deleting has none at any level.
    // CreaFicha relies on this check, as it uses the level's list without testing it.
    if (!pObjeto || pObjeto->GetTipo() != EMITipoMapObjeto::Rejilla || !GetModelo()->GetListaDeNivel(nNivel) || eFormulario == eBaja)
        return nullptr;
    return (eFormulario == eAlta ? GetFormularioAltaRejilla(pObjeto) : GetFormularioModificacionRejilla(pObjeto)).GetMapObjeto();
}

bool VCPVControlMultiVistaArbol::Permite(EFormulario eFormulario) const
{
    // Without a current item the level is raised to 0, so the first level decides and a record can
    // be added to an empty tree.
    return GetFormulario(qMax(0, GetModelo()->GetNivel(m_pVista->currentIndex())), eFormulario);
}

std::unique_ptr<VCProcesadorFichaClient> VCPVControlMultiVistaArbol::CreaFicha(int nNivel, VCMapObjeto const *pFormulario) const
{
    VCProcesador *pFicha = GetModelo()->GetListaDeNivel(nNivel)->CrearProcesadorFichaMismaTabla();
    pFicha->InitObjetoMain(pFormulario);
    return std::unique_ptr<VCProcesadorFichaClient>(static_cast<VCProcesadorFichaClient *>(pFicha));
}

bool VCPVControlMultiVistaArbol::DoFormularioAlta(bool bHijo)
{
    // A handler of doInsert may delete the control, and the host may have taken over the forms. In
    // both cases nothing more is done here.
    const QPointer<VCPVControl> este(this);
    emit doInsert();
    if (!este || FormulariosCedidos())
        return false;
    // The persistent index follows its item if rows move while a dialog is open, and turns invalid
    // if the tree is rebuilt. With the current item at level 1, a sibling gets the level 0 parent
    // and nNivel 1, a child gets the current item as parent and nNivel 2.
    const QPersistentModelIndex padre = bHijo ? m_pVista->currentIndex() : m_pVista->currentIndex().parent();
    const int nNivel = GetModelo()->GetNivel(padre) + 1;
    VCMapObjeto const *pFormulario = GetFormulario(nNivel, eAlta);
    if (!pFormulario)
        return false;
    // The parent's record is read once and serves every record added in the loop. The first level
    // has no parent, and if the read fails the new records start without its data.
    const auto pMaestro = nNivel ? CreaFicha(nNivel - 1, nullptr) : nullptr;
    const bool bConMaestro = pMaestro && pMaestro->GetFicha()->Leer(GetModelo()->GetDir(padre));
    bool bCambios = false;
    // The dialog sets bOtra to ask for another round. It is cleared each time, so the loop ends
    // unless asked again, or when the control is gone.
    for (bool bOtra = true; bOtra && este;) {
        bOtra = false;
        auto pFicha = CreaFicha(nNivel, pFormulario);
        pFicha->GetFicha()->InitContenidos();
        if (bConMaestro)
            pFicha->GetFicha()->InducirMaestro(pMaestro->GetFicha());
        unsigned int nDir = 0;
        // The dialog takes over the processor. A record that wasn't saved skips the insertion, but
        // the loop can still continue.
        if (ExecPVCFichaDlg(pFicha.release(), &bOtra, &nDir) != eFichaGuardada || !este)
            continue;
        bCambios = true;
        if (nDir && (nNivel == 0 || padre.isValid()))     // otherwise the tree was built again meanwhile
            Elige(Anade(padre, nDir));
        emit tabladirChanged();
    }
    return bCambios;
}

bool VCPVControlMultiVistaArbol::onFormularioModificacion() { return onFormularioModificacionAtIndex(m_pVista->currentIndex()); }

bool VCPVControlMultiVistaArbol::onFormularioModificacionAtIndex(QModelIndex const &index)
{
    if (!index.isValid())
        return false;
    const QPointer<VCPVControl> este(this);
    // Level and number are read before the signal, because a handler may change the tree and leave
    // the index stale.
    const int nNivel = GetModelo()->GetNivel(index);
    const unsigned int nDir = GetModelo()->GetDir(index);
    emit activated(index);
    VCMapObjeto const *pFormulario = este && !FormulariosCedidos() ? GetFormulario(nNivel, eModificacion) : nullptr;
    auto pFicha = pFormulario ? CreaFicha(nNivel, pFormulario) : nullptr;
    if (!pFicha || !pFicha->GetFicha()->Leer(nDir) || ExecPVCFichaDlg(pFicha.release()) == eFichaIgual)
        return false;
    // A repaint is enough, since the item keeps its place and its record number.
    if (este)
        m_pVista->viewport()->update();
    return true;
}
