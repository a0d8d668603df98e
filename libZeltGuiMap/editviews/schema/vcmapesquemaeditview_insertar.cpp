/*
 * Offers the tables, drawings, svg images and processes that can go into the schema, adds the
 * chosen one as an item, and also deletes and restacks items. The menus and the table tree carry
 * only a reference to each object; on activation GetOfrecido() looks the object up again.
 * NuevoItem() then creates the item with its common properties, the caller stores the reference in
 * it, the scene makes the graphic, and MuestraNuevo() announces and selects it. Successive items
 * share a running insertion point, so that they do not cover each other.
 */
#include "vcmapesquemaeditview.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/barravista.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/windows/vcaction.h"
#include "vcesquemaflecha.h"
#include "vcesquemaitems.h"
#include "vcesquemascene.h"
#include "vcesquematablanode.h"
#include "wizards/table/vcnuevatablawizard.h"
#include <QGraphicsView>
#include <QMenu>
#include <QToolButton>
#include <QTreeWidget>

void VCMapEsquemaEditView::AddAccionesInsertar(QToolBar *pBarra)
{
    using T = EMITipoMapObjeto;
    using V = VCMapEsquemaEditView;
    const auto submenu = [this](T eTipo, QString const &szTitulo, void (V::*pLlena)(), void (V::*pAnade)(QAction *)) {
        auto *pMenu = new QMenu(szTitulo, this);
        pMenu->setIcon(GetIconoTipo(eTipo));
        // Filled each time it is about to open, so that it reflects what the schema contains at
        // that moment.
        connect(pMenu, &QMenu::aboutToShow, this, pLlena);
        // QMenu also emits triggered() on the parent menu for actions of its submenus, so one
        // connection serves the groups by box as well.
        connect(pMenu, &QMenu::triggered, this, pAnade);
        return pMenu;
    };
    m_pMenuTablas = submenu(T::Tabla, tr("Añadir nodo tabla"), &V::onUpdateMenuAddItemTabla, &V::onAddItemTabla);
    m_pMenuDibujos = submenu(T::Dibujo, tr("Añadir dibujo"), &V::onUpdateMenuAddItemDibujo, &V::onAddItemDibujo);
    m_pMenuSvgs = submenu(T::Svg, tr("Añadir imagen svg"), &V::onUpdateMenuAddItemSvg, &V::onAddItemSvg);
    m_pMenuProcesos = submenu(T::Proceso, tr("Añadir proceso"), &V::onUpdateMenuAddItemProceso, &V::onAddItemProceso);

    // The cast requires AddAccionDeVista() to create a VCAction, whose popup shows the tree.
    m_pActionTabla = static_cast<VCAction *>(AddAccionDeVista(pBarra, m_pMenuTablas->icon(), m_pMenuTablas->title(), {},
                                                              [this] { onAddItemTabla(); }));
    m_pArbolTablas = new QTreeWidget;
    m_pArbolTablas->setHeaderHidden(true);
    m_pActionTabla->SetWidgetPopup(m_pArbolTablas, pBarra);
    connect(m_pArbolTablas, &QTreeWidget::itemActivated, this, &V::onAddItemTabla_ItemSel);
    m_pActionTexto = AddAccionDeVista(pBarra, VCGestorRecursos::tl_insert, tr("Añadir texto"), {}, [this] { onAddItemTexto(); });
    for (QMenu const *pMenu : {m_pMenuDibujos, m_pMenuSvgs, m_pMenuProcesos}) {
        pBarra->addAction(pMenu->menuAction());
        // widgetForAction() finds the button only once the action is in the toolbar. A click has
        // to open the menu directly, as the menu action has no command of its own.
        static_cast<QToolButton *>(pBarra->widgetForAction(pMenu->menuAction()))->setPopupMode(QToolButton::InstantPopup);
    }
}

// --- What can be added ---------------------------------------------------------------------------------------------------

QList<VCMapObjeto const *> VCMapEsquemaEditView::GetOfrecidos(EMITipoMapObjeto eTipo) const
{
    // Drawings and svg images are returned unfiltered, so the same one can be added several times.
    // Tables and processes are offered only while they have no item in the schema.
    QList<VCMapObjeto const *> objetos;
    m_pMapObjeto->GetCaja()->GetAllObjetos(eTipo, objetos);
    if (eTipo == EMITipoMapObjeto::Tabla) {
        for (VCEsquemaTablaNode const *pNodo : m_pEscena->GetNodosTabla())
            objetos.removeOne(pNodo->GetTabla());
        // RecorreOfrecidos() needs the objects of a box to stand together.
        SortMapObjetosByIdRef(objetos);
    } else if (eTipo == EMITipoMapObjeto::Proceso) {
        // A process can be drawn only between two table nodes, so it is left out unless both are
        // in the scene. The nodes themselves are not used here; onAddItemProceso() looks them up
        // again.
        objetos.erase(std::remove_if(objetos.begin(), objetos.end(), [this](VCMapObjeto const *pProceso) {
            VCEsquemaTablaNode *pOrigen, *pDestino;
            return !m_pEscena->GetNodosProceso(pProceso, pOrigen, pDestino) || m_pEscena->HayItemProceso(pProceso);
        }), objetos.end());
    }
    return objetos;
}

using AddOfrecido = std::function<void(QIcon const &icono, QString const &szTexto, QVariant const &referencia)>;

// Calls anade for each object. If they belong to several boxes, also calls it for each box
// before its objects, without a reference.
static void RecorreOfrecidos(QList<VCMapObjeto const *> const &objetos, VCMapCaja const *pPropia, AddOfrecido const &anade)
{
    // Comparing the two ends is enough as long as the objects of a box are adjacent. For boxes A,
    // A, B the calls are: heading A, two objects, heading B, one object.
    const bool bGrupos = !objetos.isEmpty() && objetos.first()->GetCaja() != objetos.last()->GetCaja();
    VCMapCaja const *pCaja = nullptr;
    for (VCMapObjeto const *pObjeto : objetos) {
        // exchange() stores the new box and returns the previous one. It stands before the test of
        // bGrupos because pCaja must be current in both cases: the text below depends on it. The
        // initial null makes the first object count as a change of box.
        if (std::exchange(pCaja, pObjeto->GetCaja()) != pObjeto->GetCaja() && bGrupos) {
            QString szIcono, szCaja;
            pCaja->GetNameMimeSourceCajaTipo(szIcono, 0);
            pCaja->GetNombreAndVersion(szCaja);
            anade(QIcon(szIcono), szCaja, QVariant());
        }
        QString szTexto = pObjeto->GetIdentificador().GetTexto();
        // Without headings nothing would show that the objects come from another box, so their
        // text becomes the full descriptor.
        if (!bGrupos && pCaja != pPropia)
            pObjeto->GetFullDescriptor(szTexto);
        anade(GetIconoTipo(pObjeto->GetTipo()), szTexto, QVariant::fromValue(pObjeto->GetFullID()));
    }
}

void VCMapEsquemaEditView::LlenaMenu(QMenu *pMenu, EMITipoMapObjeto eTipo)
{
    // clear() removes the actions, but submenus made by addMenu() are children of the menu and
    // would pile up with each opening. Only direct children are deleted here, as each one deletes
    // its own.
    qDeleteAll(pMenu->findChildren<QMenu *>(QString(), Qt::FindDirectChildrenOnly));
    pMenu->clear();
    QMenu *pGrupo = pMenu;
    RecorreOfrecidos(GetOfrecidos(eTipo), m_pMapObjeto->GetCaja(), [&](QIcon const &icono, QString const &szTexto, QVariant const &referencia) {
        // A valid reference is an object and goes into the current group; an invalid one is a
        // heading and starts a new submenu. Without headings everything lands in the menu itself.
        if (referencia.isValid())
            pGrupo->addAction(icono, szTexto)->setData(referencia);
        else
            pGrupo = pMenu->addMenu(icono, szTexto);
    });
}

// Adds nothing yet: it refills the tree and shows it in the popup. The choice arrives later in
// onAddItemTabla_ItemSel().
void VCMapEsquemaEditView::onAddItemTabla()
{
    m_pArbolTablas->clear();
    QTreeWidgetItem *pRaiz = m_pArbolTablas->invisibleRootItem(), *pGrupo = pRaiz;
    RecorreOfrecidos(GetOfrecidos(EMITipoMapObjeto::Tabla), m_pMapObjeto->GetCaja(),
                     [&](QIcon const &icono, QString const &szTexto, QVariant const &referencia) {
        auto *pFila = new QTreeWidgetItem(referencia.isValid() ? pGrupo : pRaiz, {szTexto});
        pFila->setIcon(0, icono);
        pFila->setData(0, Qt::UserRole, referencia);
        if (!referencia.isValid())
            pGrupo = pFila;
    });
    // The expansion marks are shown only if at least one heading was made, which is when pGrupo
    // has left the root.
    m_pArbolTablas->setRootIsDecorated(pGrupo != pRaiz);
    m_pArbolTablas->expandAll();
    m_pActionTabla->GetEditorPopup()->show();
}

// --- Adding --------------------------------------------------------------------------------------------------------------

static VCMapObjeto *GetOfrecido(EMITipoMapObjeto eTipo, QVariant const &referencia)
{
    // The lookup goes by identifier and not by a kept pointer, since the object may have gone
    // after the list was filled.
    return GetEstibador()->GetObjeto(eTipo, referencia.value<VCIdentificadorRef>());
}

QPointF &VCMapEsquemaEditView::GetNextPointNuevoItem()
{
    // Each call moves the point, so it must be called once per item. With a wide scene of height
    // 1000 the limit for y is 800: from (132, 70) ten steps lead to (452, 770), and the next, at y
    // = 840, starts a new column at the top, 100 further right than the previous one.
    m_puntoNuevo += QPointF(32, 70);
    if (m_puntoNuevo.x() > m_pEscena->width() - 200 || m_puntoNuevo.y() > m_pEscena->height() - 200)
        m_puntoNuevo = QPointF(++m_nColumna * 100 + 32, 70);
    return m_puntoNuevo;
}

VCMapObjeto *VCMapEsquemaEditView::NuevoItem(EMITipoEsquemaItem eTipo, VCIdentificadorPrimario const &id)
{
    // Indexed by the item type, so the entries must follow the order of EMITipoEsquemaItem.
    static constexpr int anGraficos[] = {eItemEsquemaTexto, eItemEsquemaDibujo, eItemEsquemaTabla, eItemEsquemaProceso, eItemEsquemaSvg};
    VCMapObjeto *pItem = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::EsquemaItem);
    pItem->SetIdentificadorOnly(id, true);
    SetTipoEsquemaItem(pItem, eTipo);
    SetPointEsquemaItem(pItem, GetNextPointNuevoItem());
    // The new item goes on top of the graphics of its own kind.
    SetZEsquemaItem(pItem, m_pEscena->GetNextZMax(anGraficos[int(eTipo)]));
    // The same kinds that LlevaTextoEnEsquema() accepts start with the font and colour shown in
    // the toolbar.
    if (eTipo == EMITipoEsquemaItem::Texto || eTipo == EMITipoEsquemaItem::Tabla) {
        SetFuenteEsquemaItem(pItem, GetFontInToolBar());
        SetColorFuenteEsquemaItem(pItem, m_colorTexto);
    }
    return pItem;
}

// The graphic must belong to a schema element, because its object is what the notification
// carries. The other views hear of the item before it is selected.
void VCMapEsquemaEditView::MuestraNuevo(QGraphicsItem *pGrafico)
{
    m_pEscena->AjustaRectFromItems();
    NotificaUpdate(this, eHintInsertado, VCEsquemaElemento::De(pGrafico)->GetItem());
    Elige(pGrafico);
}

void VCMapEsquemaEditView::AddItemTabla(VCMapObjeto *pTabla)
{
    VCMapObjeto *pItem = NuevoItem(EMITipoEsquemaItem::Tabla, pTabla->GetIdentificador());
    SetTablaEsquemaItem(pItem, pTabla->GetFullID());
    SetColorFondoEsquemaItem(pItem, m_colorFondo);
    MuestraNuevo(m_pEscena->NewItemTabla(pItem));
    // Done once the node is in the scene, so that links between the new table and those already
    // present can be drawn.
    m_pEscena->ResetAllEnlaces();
}

// Menu and tree both end here. A table that is no longer found ends the command before a step is
// opened.
void VCMapEsquemaEditView::AddTablaElegida(QVariant const &referencia)
{
    VCMapObjeto *pTabla = GetOfrecido(EMITipoMapObjeto::Tabla, referencia);
    if (!pTabla)
        return;
    m_pActionTabla->GetEditorPopup()->hide();
    EnPaso(m_pMenuTablas->title(), [&] { AddItemTabla(pTabla); });
}

void VCMapEsquemaEditView::onAddItemTabla(QAction *pAction) { AddTablaElegida(pAction->data()); }
void VCMapEsquemaEditView::onAddItemTabla_ItemSel(QTreeWidgetItem *pItem, int) { AddTablaElegida(pItem->data(0, Qt::UserRole)); }

void VCMapEsquemaEditView::onAddItemTexto()
{
    EnPaso(m_pActionTexto->text(), [this] {
        VCEsquemaTextItem *pTexto = m_pEscena->NewItemTexto(NuevoItem(EMITipoEsquemaItem::Texto, VCIdentificadorPrimario("TXT")));
        MuestraNuevo(pTexto);
        // The view needs the keyboard focus before editing begins, or the keys would go to
        // whichever widget had it.
        m_pVista->setFocus(Qt::OtherFocusReason);
        pTexto->EmpiezaEdicion();
    });
}

void VCMapEsquemaEditView::onAddItemDibujo(QAction *pAction)
{
    VCMapObjeto const *pDibujo = GetOfrecido(EMITipoMapObjeto::Dibujo, pAction->data());
    if (!pDibujo)
        return;
    EnPaso(m_pMenuDibujos->title(), [&] {
        VCMapObjeto *pItem = NuevoItem(EMITipoEsquemaItem::Dibujo, pDibujo->GetIdentificador());
        SetDibujoEsquemaItem(pItem, pDibujo->GetFullID());
        MuestraNuevo(m_pEscena->NewItemDibujo(pItem));
    });
}

void VCMapEsquemaEditView::onAddItemSvg(QAction *pAction)
{
    VCMapObjeto const *pSvg = GetOfrecido(EMITipoMapObjeto::Svg, pAction->data());
    if (!pSvg)
        return;
    EnPaso(m_pMenuSvgs->title(), [&] {
        VCMapObjeto *pItem = NuevoItem(EMITipoEsquemaItem::ImagenSvg, pSvg->GetIdentificador());
        SetSvgEsquemaItem(pItem, pSvg->GetFullID());
        MuestraNuevo(m_pEscena->NewItemSvg(pItem));
    });
}

void VCMapEsquemaEditView::onAddItemProceso(QAction *pAction)
{
    VCMapObjeto const *pProceso = GetOfrecido(EMITipoMapObjeto::Proceso, pAction->data());
    VCEsquemaTablaNode *pOrigen, *pDestino;
    // The nodes may have been removed since the menu was filled, so they are looked up again; they
    // become the two ends of the new graphic.
    if (!m_pEscena->GetNodosProceso(pProceso, pOrigen, pDestino))
        return;
    EnPaso(m_pMenuProcesos->title(), [&] {
        VCMapObjeto *pItem = NuevoItem(EMITipoEsquemaItem::Proceso, pProceso->GetIdentificador());
        SetProcesoEsquemaItem(pItem, pProceso->GetFullID());
        SetColorLineaEsquemaItem(pItem, QColor(32, 128, 32));
        MuestraNuevo(m_pEscena->NewItemProceso(pItem, pOrigen, pDestino));
    });
}

void VCMapEsquemaEditView::onCrearTabla()
{
    // Tested twice, because the wizard runs its own event loop and the conditions may change while
    // it is open.
    const auto sePuede = [this] { return CreaTablas() && EsEditable() && PuedeModificarse(m_pCajaTablas); };
    if (!sePuede())
        return;
    VCNuevaTablaWizard asistente(m_pCajaTablas, this);
    if (asistente.exec() != QDialog::Accepted || !sePuede())
        return;
    // Receives the further objects that the wizard creates along with the table. They are
    // announced after it, once its node is in the schema.
    QList<VCMapObjeto *> otros;
    VCMapObjeto *pTabla = asistente.CreateTabla(otros);
    CrearHistoricosEnLosMaestrosDe(pTabla);
    AddItemTabla(pTabla);
    emit objetoNuevo(pTabla);
    for (VCMapObjeto *pOtro : qAsConst(otros))
        emit objetoNuevo(pOtro);
}

// --- Deleting and stacking -----------------------------------------------------------------------------------------------

void VCMapEsquemaEditView::onDeleteItemSel()
{
    EnPaso(m_pActionEliminar->text(), [this] {
        QList<VCMapObjeto *> items = GetElegidos();
        for (QGraphicsItem *pGrafico : m_pEscena->selectedItems()) {
            auto const *pNodo = qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico);
            // A process item cannot stay without one of its tables, so the processes on the arrows
            // of a chosen node are deleted too. An arrow that is no schema element gives null and
            // is skipped. The contains() test avoids a double deletion: a process between two
            // chosen tables is found twice but added once.
            for (VCEsquemaFlecha *pFlecha : pNodo ? pNodo->GetFlechas() : QList<VCEsquemaFlecha *>()) {
                if (auto const *pProceso = VCEsquemaElemento::De(pFlecha); pProceso && !items.contains(pProceso->GetItem()))
                    items.append(pProceso->GetItem());
            }
        }
        for (VCMapObjeto *pItem : qAsConst(items)) {
            // The first notice goes out while the item still exists; the second names the schema,
            // as the item is gone by then.
            NotificaUpdate(this, eHintAntesEliminar, pItem);
            m_pMapObjeto->DeleteObjeto(pItem);
            NotificaUpdate(this, eHintEliminado, m_pMapObjeto.Get());
        }
        // Runs once after the loop, when no object to be deleted is left, and the selection
        // handler follows so that it sees the final state.
        Reset();
        onSceneSelectionChanged();
    });
}

void VCMapEsquemaEditView::onZMoveToFront()
{
    // All chosen graphics move within a single step.
    EnPaso(m_pActionLevantar->text(), [this] {
        for (QGraphicsItem *pGrafico : m_pEscena->selectedItems())
            m_pEscena->ZMoveToFront(pGrafico);
    });
}

void VCMapEsquemaEditView::onZMoveToBack()
{
    EnPaso(m_pActionHundir->text(), [this] {
        for (QGraphicsItem *pGrafico : m_pEscena->selectedItems())
            m_pEscena->ZMoveToBack(pGrafico);
    });
}
