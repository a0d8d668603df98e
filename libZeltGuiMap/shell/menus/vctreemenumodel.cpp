/*
 * Presents a menu as a tree whose nodes load on demand. CargarNodo() fills one node according to
 * its tag: the root and the menus get their launchers, a stock menu gets stock action codes. While
 * loading, the model connects to the map objects it meets. A change of visibility or a deletion
 * rebuilds the tree, whereas enabling or disabling only refreshes the action nodes. Nodes hold raw
 * pointers to map objects, so they must be dropped as soon as one of these is destroyed.
 */
#include "vctreemenumodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/frames/marco.h"
#include "catalogue/frames/menu.h"
#include "model/values/vcimagen.h"
#include "shell/itemviews/vctreeitem.h"
#include "stockactions.h"
#include "shell/vcgestorrecursos.h"
#include "shell/vcmainwindowdezazodaz.h"
#include <QFont>
#include <QPixmap>
#include <QTimer>
#include <QRegularExpression>

// Removes the "&" of mnemonics, which trees don't have.
static QString SinLetraDeMenu(QString szNombre)
{
    // "&Abrir" becomes "Abrir" and "A && B" becomes "A & B", since the captured character may
    // itself be "&". In "A & B" a space follows the mark, so the text stays as it is.
    static const QRegularExpression marca(QStringLiteral("&(\\S)"));
    return szNombre.replace(marca, QStringLiteral("\\1"));
}

static VCTreeItem *GetNodo(QModelIndex const &index)
{
    return static_cast<VCTreeItem *>(index.internalPointer());
}

// Valid only for menu, action and stock menu nodes. In a stock action node the data field contains
// a number, not a pointer.
static VCMapObjeto *GetObjeto(VCTreeItem const *pItem)
{
    return static_cast<VCMapObjeto *>(pItem->data);
}

VCTreeMenuModel::VCTreeMenuModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels.append(VCMapObjeto::GetNombrePropiedadComun(VCMapObjeto::Nombre));
}

void VCTreeMenuModel::setMapMenu(VCMapObjeto const *pMenu, bool bConRaiz)
{
    m_pMenu = pMenu;
    m_bConRaiz = bConRaiz;
    Recarga();
}

void VCTreeMenuModel::Recarga()
{
    beginResetModel();
    root->ReinitRoot(nullptr);
    endResetModel();
}

// Called when a map object of the menu is deleted, perhaps with its whole project. Removes all nodes, and loads
// those that remain after the deletion has ended.
void VCTreeMenuModel::OlvidaObjetos()
{
    beginResetModel();
    root->ReinitRoot(nullptr);
    // Views may ask for rows as soon as the reset ends. A root marked as loaded keeps them from
    // calling CargarNodo() while objects are still being destroyed.
    root->loaded = true;
    endResetModel();
    QTimer::singleShot(0, this, &VCTreeMenuModel::Recarga);
}

void VCTreeMenuModel::CargarNodo(VCTreeItem *pItem) const
{
    // Set before the check for a menu, so that an empty model also counts as loaded.
    pItem->loaded = true;
    if (!m_pMenu)
        return;
    if (pItem->tag == eMenuStock) {
        const EMIMenuStockLanzadorAction eMenu = GetMenuEnStockLanzadorAction(GetObjeto(pItem));
        // The code itself is stored in the pointer field, and getStockActionCode() converts it
        // back. These nodes are leaves, so they are marked as loaded at once.
        for (int i = 0; i < GetNumeroItemsMenuStock(eMenu); i++)
            pItem->AddChild(reinterpret_cast<void *>(quintptr(GetStockActionCode(eMenu, i))), eStockAction)->loaded = true;
    } else if (pItem->tag == eMenu) {
        CargaLanzadores(pItem, GetObjeto(pItem));
    } else if (pItem->tag == eRaiz && m_bConRaiz) {
        AnadeNodo(pItem, m_pMenu, eMenu);
    } else if (pItem->tag == eRaiz) {
        // The menu gets no node here, but its deletion must still be noticed, because its
        // launchers hang directly from the root.
        AnadeNodo(nullptr, m_pMenu, eMenu);
        CargaLanzadores(pItem, m_pMenu);
    }
}

void VCTreeMenuModel::CargaLanzadores(VCTreeItem *pItem, VCMapObjeto const *pMenu) const
{
    auto const *pLanzadores = pMenu->GetSublista(EMITipoMapObjeto::LanzadorAction);
    if (!pLanzadores)
        return;
    for (VCMapObjeto const *pLanzador : *pLanzadores) {
        switch (GetEstiloLanzadorAction(pLanzador)) {
        case EMIEstiloLanzadorAction::Accion:
            if (VCMapObjeto const *pAction = GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, GetActionLanzadorAction(pLanzador))) {
                // The same action can appear in several menus and is met again on each reload.
                // Without UniqueConnection one signal would call the slot several times.
                connect(pAction, &VCMapObjeto::signalRun, this, &VCTreeMenuModel::onSignalRunMOAction, Qt::UniqueConnection);
                // A hidden action gets no node, but stays connected: when it is shown, the signal
                // reloads the tree and the node appears.
                AnadeNodo(pAction->TieneEstadoRun(VCMapObjeto::Visible) ? pItem : nullptr, pAction, eAction);
            }
            break;
        case EMIEstiloLanzadorAction::Menu:
            if (VCMapObjeto const *pSubmenu = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, GetMenuLanzadorAction(pLanzador)))
                AnadeNodo(pItem, pSubmenu, eMenu);
            break;
        case EMIEstiloLanzadorAction::MenuEnStock:
            AnadeNodo(pItem, pLanzador, eMenuStock);
            break;
        case EMIEstiloLanzadorAction::Separador:
            break;
        }
    }
}

// If pPadre is null, adds no node, but still notices when the object is deleted.
void VCTreeMenuModel::AnadeNodo(VCTreeItem *pPadre, VCMapObjeto const *pObjeto, ETipoNodo eTipo) const
{
    connect(pObjeto, &QObject::destroyed, this, &VCTreeMenuModel::OlvidaObjetos, Qt::UniqueConnection);
    // Actions have no children and count as loaded. Menus wait until they are asked for, so a menu
    // that contains itself doesn't cause endless loading.
    if (pPadre)
        pPadre->AddChild(const_cast<VCMapObjeto *>(pObjeto), eTipo)->loaded = eTipo == eAction;
}

static QVariant GetImagen(VCImagen const *pImagen)
{
    return pImagen ? QVariant(QPixmap::fromImage(pImagen->GetImage())) : QVariant();
}

// The commands for TAB, MDI and SDI show which of these modes is current.
static QIcon GetIconoStock(int nCode)
{
    constexpr int nTab = 16, nSdi = 18;
    if (nCode < nTab || nCode > nSdi)
        return GetStockActionIcon(nCode);
    auto const *pVentana = qobject_cast<VCMainWindowDezAzodaz *>(GetMainWindow());
    // The modes are numbered from 0 in the order of the codes: code 17 appears selected when
    // m_nModoMarco is 1. With another kind of main window none of the three appears selected.
    const bool bEste = pVentana && int(pVentana->m_nModoMarco) == nCode - nTab;
    return GetGestorRecursos()->GetIcono(bEste ? VCGestorRecursos::tr_selsi : VCGestorRecursos::tr_selno);
}

QVariant VCTreeMenuModel::data(QModelIndex const &index, int nRole) const
{
    const int nTipo = getTipoNodo(index);
    if (nTipo == eRaiz)
        return QVariant();
    // Comes before the column check, so the bold font applies to the whole row.
    if (nRole == Qt::FontRole && (nTipo == eMenu || nTipo == eMenuStock)) {
        QFont font;
        font.setBold(true);
        return font;
    }
    if (index.column() != 0 || (nRole != Qt::DisplayRole && nRole != Qt::DecorationRole))
        return QVariant();
    const bool bTexto = nRole == Qt::DisplayRole;
    // Null for a stock action; the default case below uses only the code.
    VCMapObjeto const *pObjeto = getMapObjeto(index);
    switch (nTipo) {
    case eMenu:
        return bTexto ? SinLetraDeMenu(pObjeto->GetNombre()) : GetImagen(GetImagenIconoMenu(pObjeto));
    case eAction:
        return bTexto ? SinLetraDeMenu(pObjeto->GetNombre()) : GetImagen(GetImagenIconoAction(pObjeto));
    case eMenuStock: {
        if (bTexto)
            return GetDescripcionMenuEnStockLanzadorAction(pObjeto);
        QString szIcono;
        VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Menu, szIcono, 0);
        return QIcon(szIcono);
    }
    default:
        return bTexto ? QVariant(GetStockActionDescripcion(getStockActionCode(index))) : QVariant(GetIconoStock(getStockActionCode(index)));
    }
}

Qt::ItemFlags VCTreeMenuModel::flags(QModelIndex const &index) const
{
    Qt::ItemFlags flags = VCTreeModel::flags(index);
    if (getTipoNodo(index) == eAction)
        flags.setFlag(Qt::ItemIsEnabled, getMapObjeto(index)->TieneEstadoRun(VCMapObjeto::Habilitado));
    return flags;
}

int VCTreeMenuModel::getTipoNodo(QModelIndex const &index) const
{
    // An invalid index counts as the root, so the other functions can be called with one and
    // needn't check it.
    return index.isValid() ? GetNodo(index)->tag : int(eRaiz);
}

VCMapObjeto *VCTreeMenuModel::getMapObjeto(QModelIndex const &index) const
{
    const int nTipo = getTipoNodo(index);
    return nTipo == eRaiz || nTipo == eStockAction ? nullptr : GetObjeto(GetNodo(index));
}

int VCTreeMenuModel::getStockActionCode(QModelIndex const &index) const
{
    return getTipoNodo(index) == eStockAction ? int(reinterpret_cast<quintptr>(GetNodo(index)->data)) : -1;
}

QModelIndex VCTreeMenuModel::GetFirstNodo() const
{
    return rowCount() > 0 ? index(0, 0) : QModelIndex();
}

void VCTreeMenuModel::onSignalRunMOAction(int nSignal)
{
    // Showing or hiding changes which nodes exist, so the whole tree is rebuilt. Enabling or
    // disabling leaves the nodes in place, and the views keep their expanded branches.
    if (nSignal == 2 || nSignal == 3)
        Recarga();
    else if (nSignal == 0 || nSignal == 1)
        AvisaActions(QModelIndex());
}

// Updates only loaded nodes: rowCount() would load the others.
void VCTreeMenuModel::AvisaActions(QModelIndex const &padre)
{
    VCTreeItem const *pItem = padre.isValid() ? GetNodo(padre) : root;
    for (int n = 0; n < pItem->children.size(); n++) {
        const QModelIndex hijo = index(n, 0, padre);
        // Actions are leaves, so the descent ends there. Other nodes only pass the call on to
        // their loaded children.
        if (getTipoNodo(hijo) == eAction)
            emit dataChanged(hijo, hijo);
        else
            AvisaActions(hijo);
    }
}
