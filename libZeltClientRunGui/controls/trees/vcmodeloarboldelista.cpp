/*
 * Owns the list processor of a tree model and rebuilds the tree from it. Init() empties the tree,
 * changes the processor, lets PostInit() prepare the subclass, and then calls the virtual
 * Reinit(), which fills the root through CargarNodo(). Both virtual functions also run without a
 * list, so subclasses must accept a null m_pLista. The functions that change the whole list end in
 * Reinit(), so items and indexes from before are no longer valid.
 */
#include "vcmodeloarboldelista.h"
#include "controls/comandoslista.h"
#include "controls/models/listadeobjeto.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "shell/itemviews/vctreeitem.h"
#include <QScopedValueRollback>

VCModeloArbolDeLista::VCModeloArbolDeLista(QObject *pParent)
    : VCTreeModel(pParent)
{
    // An empty root counts as loaded, so nothing is loaded before Init() supplies a list.
    root->loaded = true;
}

VCModeloArbolDeLista::~VCModeloArbolDeLista() = default;

bool VCModeloArbolDeLista::Init(VCProcesadorListaClient *pLista)
{
    beginResetModel();
    root->DeleteAllChilds();
    root->loaded = true;
    // Passing the present list again keeps the processor and only renews the columns and the tree.
    if (pLista != m_pLista.get())
        m_pLista.reset(pLista);
    PostInit();
    endResetModel();
    Reinit();
    return pLista;
}

bool VCModeloArbolDeLista::Init(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir)
{
    return Init(CreaListaDeObjeto(pObjeto, pSucursal, pTabladir));
}

void VCModeloArbolDeLista::Reinit()
{
    beginResetModel();
    root->DeleteAllChilds();
    CargarNodo(root);
    endResetModel();
}

unsigned int VCModeloArbolDeLista::GetDir(QModelIndex const &index) { return index.isValid() ? DirDeItem(ItemDeIndex(index)) : 0; }

QModelIndex VCModeloArbolDeLista::AnadeItem(VCTreeItem *pPadre, unsigned int nDir, int nTag)
{
    const int nFila = pPadre->children.size();
    beginInsertRows(GetIndexItem(pPadre), nFila, nFila);
    VCTreeItem const *pItem = pPadre->AddChild(DatoDeNumero(int(nDir)), nTag);
    endInsertRows();
    return GetIndexItem(pItem);
}

VCFicha *VCModeloArbolDeLista::LeeEnSilencio(VCProcesadorListaClient &lista, unsigned int nDir)
{
    // Restores the previous value on return, so calls inside another silent section don't end it.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const VCMainSucursalRunData::SoloMuestra muestra;
    return nDir && lista.LeerFicha(nDir) ? lista.GetFicha() : nullptr;
}

QString VCModeloArbolDeLista::GetTexto(VCFicha *pFicha, char const *pszCampo)
{
    const VCIdentificadorPrimario idCampo(pszCampo);
    // Looks the field up in the record's own table, so the same name works for lists of different
    // tables. A table without the field gives an empty text.
    const int nCampo = pFicha ? pFicha->m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo) : -1;
    QString szTexto;
    if (nCampo >= 0)
        pFicha->GetCampo(nCampo, szTexto);
    return szTexto;
}

// --- Changes of the list -----------------------------------------------------------------------------------------------

void VCModeloArbolDeLista::Cambia(std::function<void()> const &cambio)
{
    // Uses m_pLista without a test, so Init() must have received a list before.
    CambiaConMismaFicha(*m_pLista, cambio);
    Reinit();
}

void VCModeloArbolDeLista::SetTabladir(VCTabladir *pTabladir)
{
    m_pLista->SetTabladir(pTabladir);
    Reinit();
}

void VCModeloArbolDeLista::AddTabladir(VCTabladir *pTabladir) { Cambia([&] { m_pLista->Anadir(*pTabladir, false); }); }
void VCModeloArbolDeLista::RemoveTabladir(VCTabladir *pTabladir) { Cambia([&] { m_pLista->Quitar(*pTabladir); }); }
void VCModeloArbolDeLista::cruzarTabladir(VCTabladir *pTabladir) { Cambia([&] { m_pLista->Cruzar(*pTabladir); }); }
