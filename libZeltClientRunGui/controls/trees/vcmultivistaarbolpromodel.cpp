/*
 * Shows records of several tables as one tree, running a process to find the children of a record.
 * PostInit() prepares a list processor for each level; the first level uses m_pLista itself. When
 * an item is loaded, CargarNodo() asks GetHijos() for record numbers and stores them with the next
 * level as tag, and data() uses that tag to choose the processor that reads the name. The root has
 * level -1, so its children get level 0. Processes can reset the model while they run, which
 * m_nReinicios makes visible.
 */
#include "vcmultivistaarbolpromodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "catalogue/views/multivista.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "processes/data/objetosdatos.h"
#include "processes/vcgestorprocesadores.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vctreeitem.h"
#include <QScopeGuard>
#include <QScopedValueRollback>

VCMultiVistaArbolProModel::VCMultiVistaArbolProModel(QObject *pParent)
    : VCModeloArbolDeLista(pParent)
{
    headerLabels.append(tr("Nombre"));
    for (const EMITipoMapObjeto eTipo : {EMITipoMapObjeto::Tabla, EMITipoMapObjeto::Indice, EMITipoMapObjeto::Historico}) {
        QString szIcono;
        VCMapObjeto::GetMapInfoMimeSourceIcos(eTipo, szIcono, 0);
        m_iconos.append(QIcon(szIcono));
    }
    // CargarNodo() compares this counter before and after a process to learn whether its item
    // still exists.
    connect(this, &QAbstractItemModel::modelAboutToBeReset, this, [this] { m_nReinicios++; });
}

VCMultiVistaArbolProModel::~VCMultiVistaArbolProModel() = default;

// The main object of the first list is still the multi-view, because the control uses its variables and handlers.
void VCMultiVistaArbolProModel::PostInit()
{
    m_niveles.clear();
    if (!m_pLista || !m_pLista->m_pMOMain)
        return;
    m_niveles.push_back({GetIdObjetoMultiVista(m_pLista->m_pMOMain, 0).GetMapObjeto(), nullptr});
    for (int i = 1; i < NumeroObjetosMultiVista; i++) {
        VCMapObjeto const *pObjeto = GetIdObjetoMultiVista(m_pLista->m_pMOMain, i).GetMapObjeto();
        if (!pObjeto)
            continue;
        VCIdentificadorRef tabla;
        // An object that doesn't start with a list keeps its level but gets no processor, so the
        // branches end above it.
        VCProcesador *pLista = pObjeto->GetOrigen(tabla) == EMIOrigenDeDatos::Lista ? m_pLista->CrearProcesadorLista(tabla) : nullptr;
        m_niveles.push_back({pObjeto, std::unique_ptr<VCProcesadorListaClient>(static_cast<VCProcesadorListaClient *>(pLista))});
    }
    m_pLista->PrecargaPrimeraPagina();
    m_pLista->InitThreadLectorFichas();
    m_pLista->StartThreadLectorFichas();
}

// --- Levels ------------------------------------------------------------------------------------------------------------

int VCMultiVistaArbolProModel::GetNivel(QModelIndex const &index) { return index.isValid() ? ItemDeIndex(index)->tag : -1; }

VCProcesadorListaClient *VCMultiVistaArbolProModel::GetListaDeNivel(int nNivel) const
{
    // The cast turns -1 into a huge number, so one comparison rejects negative and too deep
    // levels.
    if (size_t(nNivel) >= m_niveles.size())
        return nullptr;
    return nNivel ? m_niveles[size_t(nNivel)].pLista.get() : m_pLista.get();
}

VCMapObjeto const *VCMultiVistaArbolProModel::GetObjetoDeNivel(int nNivel) const
{
    return size_t(nNivel) < m_niveles.size() ? m_niveles[size_t(nNivel)].pObjeto : nullptr;
}

// Returns the children of a record in this level.
VCTabladir VCMultiVistaArbolProModel::GetHijos(int nNivel, unsigned int nDir) const
{
    VCProcesadorListaClient const *pHijos = GetListaDeNivel(nNivel + 1);
    // Below the root there is no process to run: its children are the records of the first list.
    if (!pHijos || nNivel < 0)
        return pHijos ? pHijos->GetTabladir() : VCTabladir();
    VCMapObjeto const *pTabla = pHijos->GetMapTabla();
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetIdProcesoMultiVista(m_pLista->m_pMOMain, nNivel));
    // Reads the parent record in a processor of its own, so the current record of the level's list
    // stays as it is.
    const VCProcesadorDestroyer pFicha(GetListaDeNivel(nNivel)->CrearProcesadorFichaMismaTabla());
    if (!pProceso || !pFicha->GetFicha()->Leer(nDir))
        return VCTabladir();
    // Keeps the process from handling events, because a view is just counting its rows.
    GetGestorProcesadores()->m_nEventosSlot++;
    // Lowers the counter on each way out. pSalida is declared later, so it is destroyed while the
    // counter is still raised.
    const auto fin = qScopeGuard([] { GetGestorProcesadores()->m_nEventosSlot--; });
    pFicha->InitObjetoMain(pProceso);
    bool bOK = false;
    const VCProcesadorDestroyer pSalida(EjecutarObjetoProceso(pProceso, *pFicha, bOK, nullptr));
    auto *pLista = qobject_cast<VCProcesadorListaClient *>(pSalida.get());
    // The numbers are only meaningful in the table of the next level. A result from another table
    // would make data() read unrelated records, so it counts as no children.
    if (!pLista || pLista->GetMapTabla() != pTabla)
        return VCTabladir();
    pLista->PrecargaPrimeraPagina();
    return pLista->GetTabladir();
}

void VCMultiVistaArbolProModel::CargarNodo(VCTreeItem *pItem) const
{
    // Set before the process runs, so that hasChildren() doesn't report the item as still to be
    // loaded meanwhile.
    pItem->loaded = true;
    const unsigned int nReinicios = m_nReinicios;
    const VCTabladir hijos = GetHijos(pItem->tag, DirDeItem(pItem));
    if (nReinicios != m_nReinicios)
        return;                                           // the process has caused a reset, which has deleted the item
    for (const unsigned int nDir : hijos)
        pItem->AddChild(DatoDeNumero(int(nDir)), pItem->tag + 1);
}

bool VCMultiVistaArbolProModel::hasChildren(QModelIndex const &parent) const
{
    VCTreeItem const *pItem = parent.isValid() ? ItemDeIndex(parent) : root;
    // Before loading, this only says that a next level with a list exists. An item can therefore
    // look as if it had children and turn out empty once its process has run.
    return pItem->loaded ? !pItem->children.isEmpty() : GetListaDeNivel(pItem->tag + 1) != nullptr;
}

QVariant VCMultiVistaArbolProModel::data(QModelIndex const &index, int nRole) const
{
    const int nNivel = GetNivel(index);
    VCProcesadorListaClient *pLista = index.column() == 0 ? GetListaDeNivel(nNivel) : nullptr;
    if (pLista && nRole == Qt::DecorationRole)
        return m_iconos.value(nNivel, m_iconos.last());
    if (!pLista || nRole != Qt::DisplayRole)
        return QVariant();
    const unsigned int nFila = unsigned(index.row());
    // In the first level the row is also the position in the list, because CargarNodo() keeps its
    // order. An item appended by AddDir() isn't in the list, so its row is past the end and it is
    // only read singly below.
    if (nFila < pLista->GetTabladir().GetCuenta() && !pLista->EstaLeida(nFila)) {        // the view will also need the next rows
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
        pLista->OptimizaLecturas(nFila);
    }
    VCFicha *pFicha = LeeEnSilencio(*pLista, GetDir(index));
    return pFicha ? GetTexto(pFicha, "NAME") : QVariant();
}

// --- Changes -----------------------------------------------------------------------------------------------------------

QModelIndex VCMultiVistaArbolProModel::AddDir(VCTreeItem *pPadre, unsigned int nDir)
{
    VCTreeItem *pEn = pPadre ? pPadre : root;
    // With the root at -1, a new item there gets level 0, and a child of a level 0 item gets level
    // 1.
    return AnadeItem(pEn, nDir, pEn->tag + 1);
}

bool VCMultiVistaArbolProModel::RemoveDir(unsigned int nDir)
{
    // Leaves it to the range check in RemoveAt() to refuse a record that isn't in the list.
    return m_pLista && RemoveAt(m_pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir));
}

bool VCMultiVistaArbolProModel::RemoveAt(unsigned int nPosicion)
{
    if (!m_pLista || nPosicion >= m_pLista->GetTabladir().GetCuenta())
        return false;
    m_pLista->RemoveDirAt(nPosicion, 1);
    // Rebuilds the whole tree, so loaded branches are dropped and their processes run again when
    // next needed.
    Reinit();
    return true;
}
