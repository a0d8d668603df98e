/*
 * Shows a diagram's scene in a QGraphicsView and turns what the user does there into undo steps
 * and notices for other views. Commands run through EnPaso(), while a drag has its own undo
 * command, created when the scene reports its start and pushed at its end. In the other direction,
 * notices from elsewhere are sorted by what they touch: some rebuild the links, some go to the
 * base class, and some only refresh the toolbar. The selection is handed on as map objects, not
 * graphics, since a reset of the scene replaces the graphics.
 */
#include "vcmapesquemaeditview.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcavisotablas.h"
#include "editviews/base/vcundocommandmo.h"
#include "shell/windows/vcaction.h"
#include "vcesquemaitems.h"
#include "vcesquemascene.h"
#include "vcesquematablanode.h"
#include <QButtonGroup>
#include <QGraphicsView>
#include <QMenu>
#include <QToolButton>

VCMapEsquemaEditView::VCMapEsquemaEditView(VCMapObjeto *pEsquema, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pEsquema, pParent, flags), m_pEscena(new VCEsquemaScene(this)), m_pVista(new QGraphicsView(m_pEscena, this))
{
    m_pEscena->Init(pEsquema);
    m_pVista->setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    m_pVista->setRubberBandSelectionMode(Qt::IntersectsItemShape);
    m_pVista->setDragMode(QGraphicsView::RubberBandDrag);
    m_pVista->setContextMenuPolicy(Qt::CustomContextMenu);
    m_pVista->setFrameShape(QFrame::NoFrame);
    m_pAviso = new VCAvisoTablas(this, m_pVista);
    AvisaDeTablas();
    setFocusProxy(m_pVista);
    CreaBarraTablas();
    CreaBarraEsquema();
    // Has to follow the creation of the toolbars, whose font boxes it sets.
    SetFontInToolBar(m_pEscena->font());

    // The signals are connected last, so that filling the scene doesn't call slots of a half-built
    // view.
    connect(m_pVista, &QWidget::customContextMenuRequested, this, &VCMapEsquemaEditView::onShowContextMenu);
    connect(m_pEscena, &QGraphicsScene::selectionChanged, this, &VCMapEsquemaEditView::onSceneSelectionChanged);
    connect(m_pEscena, &VCEsquemaScene::tablaActivada, this, &VCMapEsquemaEditView::onTablaActivada);
    connect(m_pEscena, &VCEsquemaScene::arrastreTerminado, this, &VCMapEsquemaEditView::OnArrastreTerminado);
    // While this command is held, EnPaso() refuses other changes, so no other step can get in
    // between the start and the end of a drag.
    connect(m_pEscena, &VCEsquemaScene::arrastreIniciado, this, [this] {
        m_pArrastre = std::make_unique<VCUndoCommandMO>(m_pMapObjeto, tr("Mover"));
    });
}

VCMapEsquemaEditView::~VCMapEsquemaEditView()
{
    // Otherwise a text that is being edited would lose the focus while the base class is
    // destroyed, and would be stored then.
    delete m_pEscena;
}

// False as long as no box is set, so a view without one offers no tools for tables.
bool VCMapEsquemaEditView::CreaTablas() const
{
    return m_pCajaTablas && m_pCajaTablas->m_eTipoCaja == VCMapCaja::CajaDatos;
}

// Warns of missing tables: the scene has no nodes for them.
void VCMapEsquemaEditView::AvisaDeTablas()
{
    QList<VCIdentificadorRef> tablas;
    for (VCMapObjeto const *pItem : FilasSelector::Hijos(m_pMapObjeto, EMITipoMapObjeto::EsquemaItem)) {
        if (GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla)
            tablas.append(GetTablaEsquemaItem(pItem));
    }
    m_pAviso->Comprueba(tablas);
}

void VCMapEsquemaEditView::OnViewCreated()
{
    VCMapObjetoEditView::OnViewCreated();
    m_pVista->ensureVisible(10, 10, 10, 10, 10, 10);
    // Decided here and not in the constructor, because m_pCajaTablas is set between the two. The
    // toggle action is hidden as well, or the user could bring the toolbar back from a menu of
    // toolbars.
    m_pBarraTablas->setVisible(CreaTablas());
    m_pBarraTablas->toggleViewAction()->setVisible(CreaTablas());
}

// --- Toolbars and menu ---------------------------------------------------------------------------------------------------

void VCMapEsquemaEditView::CreaBarraTablas()
{
    using R = VCGestorRecursos;
    m_pBarraTablas = CreaBarraDeVista(this, tr("Edición de tablas"), "TbarEdTablas");
    addToolBar(Qt::RightToolBarArea, m_pBarraTablas);
    AddAccionDeVista(m_pBarraTablas, GetIconoTipo(EMITipoMapObjeto::Tabla), tr("Crear tabla"), {}, [this] { onCrearTabla(); });
    m_pBarraTablas->addSeparator();
    // The order matters: a button's id is its position, and onPointerGroupClicked() passes that id
    // to the scene as the mode. An entry put elsewhere would shift the modes of those after it.
    const std::pair<R::EIdIcono, QString> aPunteros[] = {{R::te_cursor, tr("Normal")},
                                                         {R::tg_mano, tr("Mano")},
                                                         {R::tee_enlaceplural, tr("Crear enlace plural")},
                                                         {R::tee_enlacesingular, tr("Crear enlace singular")}};
    auto *pGrupo = new QButtonGroup(this);
    for (auto const &[eIcono, szNombre] : aPunteros) {
        auto *pBoton = new QToolButton;
        pBoton->setIcon(GetGestorRecursos()->GetIcono(eIcono));
        pBoton->setToolTip(tr("Puntero ratón: %1").arg(szNombre));
        pBoton->setCheckable(true);
        // The size is read before the button is added, so the ids run from 0 to 3.
        pGrupo->addButton(pBoton, pGrupo->buttons().size());
        m_pBarraTablas->addWidget(pBoton);
    }
    pGrupo->button(VCEsquemaScene::eModoNormal)->setChecked(true);
    connect(pGrupo, &QButtonGroup::idClicked, this, &VCMapEsquemaEditView::onPointerGroupClicked);
    m_pBarraTablas->addSeparator();
    // Stays hidden until OnViewCreated() knows whether tables can be created.
    m_pBarraTablas->hide();
}

// The actions that change the diagram are kept in members, because the context menu shows the same
// ones and SetSoloLectura() disables them.
void VCMapEsquemaEditView::CreaBarraEsquema()
{
    using R = VCGestorRecursos;
    QToolBar *pBarra = CreaBarraDeVista(this, tr("Esquemas"), "TbarEsquemas");
    AddAccionesInsertar(pBarra);
    pBarra->addSeparator();
    m_pActionEliminar = AddAccionDeVista(pBarra, R::tg_delete, tr("Eliminar item"), QKeySequence::Delete, [this] { onDeleteItemSel(); });
    pBarra->addSeparator();
    m_pActionLevantar = AddAccionDeVista(pBarra, R::tg_levantar, tr("Levantar al frente"), tr("Home"), [this] { onZMoveToFront(); });
    m_pActionHundir = AddAccionDeVista(pBarra, R::tg_hundir, tr("Hundir al fondo"), tr("End"), [this] { onZMoveToBack(); });
    pBarra->addSeparator();
    AddAccionesFormato(pBarra);
    pBarra->addSeparator();
    AddAccionesSalida(pBarra);
}

void VCMapEsquemaEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    // A new action that changes the diagram belongs in this list too. Disabling it also stops its
    // shortcut, which hiding a button in the toolbar would not do.
    const QList<QAction *> acciones {m_pActionTabla, m_pActionTexto, m_pMenuDibujos->menuAction(), m_pMenuSvgs->menuAction(),
                                     m_pMenuProcesos->menuAction(), m_pActionEliminar, m_pActionLevantar, m_pActionHundir,
                                     m_pActionNegrita, m_pActionSubrayado, m_pActionItalica, m_pActionColorTexto, m_pActionColorFondo};
    for (QAction *pAction : acciones)
        pAction->setEnabled(!bSoloLectura);
    // A view that isn't interactive passes no mouse or key events to the scene, so selecting,
    // dragging and opening a table by double click stop as well.
    m_pVista->setInteractive(!bSoloLectura);
}

void VCMapEsquemaEditView::onShowContextMenu(QPoint const &point)
{
    // The point (0, 0) counts as null and opens no menu.
    if (point.isNull() || !EsEditable())
        return;
    QMenu menu;
    if (!m_pEscena->selectedItems().isEmpty()) {
        menu.addActions({m_pActionLevantar, m_pActionHundir});
        menu.addSeparator();
        menu.addActions({m_pActionNegrita, m_pActionSubrayado, m_pActionItalica, m_pActionColorTexto, m_pActionColorFondo});
        menu.addSeparator();
        menu.addAction(m_pActionEliminar);
        menu.addSeparator();
    }
    // Each submenu is filled before isEmpty() is asked, or the answer would concern its content
    // from the last time. The action for texts follows the tables even when that submenu is left
    // out.
    for (QMenu *pSubmenu : {m_pMenuTablas, m_pMenuDibujos, m_pMenuSvgs, m_pMenuProcesos}) {
        emit pSubmenu->aboutToShow();                    // fills the submenu
        if (!pSubmenu->isEmpty())
            menu.addMenu(pSubmenu);
        if (pSubmenu == m_pMenuTablas)
            menu.addAction(m_pActionTexto);
    }
    menu.exec(m_pVista->viewport()->mapToGlobal(point));
}

void VCMapEsquemaEditView::onPointerGroupClicked(int nPointerType)
{
    // Indexed by the mode. In both link modes the view must not drag by itself, or its selection
    // frame would appear along with the line that the scene draws.
    static constexpr QGraphicsView::DragMode aeArrastres[] = {QGraphicsView::RubberBandDrag, QGraphicsView::ScrollHandDrag,
                                                              QGraphicsView::NoDrag, QGraphicsView::NoDrag};
    // An id outside the table falls back to the normal mode: -1 and 4 both give 0.
    const int nModo = nPointerType > 0 && nPointerType < int(std::size(aeArrastres)) ? nPointerType : 0;
    m_pVista->setDragMode(aeArrastres[nModo]);
    m_pEscena->SetModo(nModo);
}

// --- Selection -----------------------------------------------------------------------------------------------------------

QList<VCMapObjeto *> VCMapEsquemaEditView::GetElegidos() const
{
    QList<VCMapObjeto *> items;
    // The result of De() is used directly, so whatever can be selected in this scene has to be a
    // VCEsquemaElemento.
    for (QGraphicsItem *pGrafico : m_pEscena->selectedItems())
        items.append(VCEsquemaElemento::De(pGrafico)->GetItem());
    // An element may have no item behind it; callers get a list without nulls.
    items.removeAll(nullptr);
    return items;
}

void VCMapEsquemaEditView::Elige(QGraphicsItem *pGrafico)
{
    {
        // Without the block, listeners would first hear of an empty selection and be given the
        // diagram itself. The block ends before the new selection, so that one is reported.
        const QSignalBlocker callada(m_pEscena);
        m_pEscena->clearSelection();
    }
    pGrafico->setSelected(true);
    m_pVista->ensureVisible(pGrafico, 50, 50);
}

void VCMapEsquemaEditView::SelectMapObjeto(VCMapObjeto *pObjeto)
{
    // An object that has no graphic here leaves the selection as it is.
    if (QGraphicsItem *pGrafico = m_pEscena->GetGrafico(pObjeto))
        Elige(pGrafico);
}

// pGrafico may be null, as when nothing is selected: both casts then give null and the font of the
// scene is returned.
static QFont GetFontDeGrafico(QGraphicsItem *pGrafico, QFont const &deLaEscena)
{
    if (auto const *pTexto = qgraphicsitem_cast<VCEsquemaTextItem *>(pGrafico))
        return pTexto->font();
    auto const *pNodo = qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico);
    return pNodo ? pNodo->GetFont() : deLaEscena;
}

void VCMapEsquemaEditView::onSceneSelectionChanged()
{
    // value(0) gives null for an empty selection. Qt returns the selected items in no fixed order,
    // so with several of them the font and the reported object come from an arbitrary one.
    QGraphicsItem *pPrimero = m_pEscena->selectedItems().value(0);
    SetFontInToolBar(GetFontDeGrafico(pPrimero, m_pEscena->font()));
    emit onMapObjetoSelectChange(pPrimero ? VCEsquemaElemento::De(pPrimero)->GetItem() : m_pMapObjeto.Get());
}

void VCMapEsquemaEditView::onTablaActivada(VCMapObjeto *pMOTabla)
{
    emit objetoPropiedades(pMOTabla);
}

// --- Changes by this view and by others ----------------------------------------------------------------------------------

void VCMapEsquemaEditView::EnPaso(QString const &szTexto, std::function<void()> const &cambia)
{
    if (!EsEditable() || m_pArrastre)
        return;
    if (auto *pTexto = qgraphicsitem_cast<VCEsquemaTextItem *>(m_pEscena->focusItem()))
        pTexto->TerminaEdicion();
    // Has to be a named object: a temporary would be destroyed before cambia() runs.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szTexto));
    cambia();
}

// Sends one notice per item and row: two selected items with the rows X and Y make four.
void VCMapEsquemaEditView::AvisaElegidos(std::initializer_list<int> filas)
{
    for (VCMapObjeto *pItem : GetElegidos()) {
        for (const int nFila : filas)
            NotificaModificado(this, pItem, nFila, VCMapObjeto::NingunaComun);
    }
}

void VCMapEsquemaEditView::OnArrastreTerminado()
{
    // Reset() drops the command, so a drag that was cut short by it ends here without an undo
    // step.
    if (!m_pArrastre)
        return;
    // release() hands the command to the stack and empties m_pArrastre, which lets EnPaso() work
    // again.
    m_pUndoStack->push(m_pArrastre.release());
    AvisaElegidos({FilaEsquemaItem::PosicionX, FilaEsquemaItem::PosicionY});
}

void VCMapEsquemaEditView::Reset()
{
    // Taken before the scene is reset, because the graphics are made anew and only the items can
    // lead to the new ones.
    const QList<VCMapObjeto *> elegidos = GetElegidos();
    const QSignalBlocker callada(m_pEscena);
    // The graphics being dragged don't outlive the reset, so their pending step is given up.
    m_pArrastre.reset();
    m_pEscena->Reset();
    // The diagram itself may be gone by now, and then there are no items to check.
    if (m_pMapObjeto)
        AvisaDeTablas();
    for (VCMapObjeto const *pItem : elegidos) {
        if (QGraphicsItem *pGrafico = m_pEscena->GetGrafico(pItem))
            pGrafico->setSelected(true);
    }
}

// A change of an item resets the scene only if the item now shows another object. The scene updates the appearance of its
// items itself, and a reset would delete a text item that is just sending this notice.
void VCMapEsquemaEditView::OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    using F = FilaEsquemaItem;
    // The range test counts on the rows from Tabla to Objeto lying together in the enumeration,
    // with only references to other objects between them.
    const bool bOtroObjeto = nFila == F::Tipo || (nFila >= F::Tabla && nFila <= F::Objeto);
    if (!EsPropio(pObjeto) || bOtroObjeto)
        VCMapObjetoEditView::OnUpdateViewMOModificado(pObjeto, nFila, eComun);
    // Done in either case, since the change may concern the font of the selected item.
    SetFontInToolBar(GetFontDeGrafico(m_pEscena->selectedItems().value(0), m_pEscena->font()));
}

// The links depend on fields and indexes of the tables. The base class ignores changes
// there, as the diagram doesn't refer to them.
void VCMapEsquemaEditView::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    VCMapObjetoEditView::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    const bool bCambio = nHint == eHintInsertado || nHint == eHintModificado || nHint == eHintEliminado;
    // p1 is read only for the hints listed here; with others it stays untouched, as it may hold
    // something else.
    VCMapObjeto const *pObjeto = bCambio || nHint == eHintDeshechoObjeto ? GetObjetoAviso(p1) : nullptr;
    // A field or an index leads through GetObjetoPrincipal() to its table, so changes in its parts
    // rebuild the links too. Undoing an object of this diagram only refreshes the font shown and
    // the reported selection.
    if (nHint == eHintHistoricos || (pObjeto && pObjeto->GetObjetoPrincipal()->GetTipo() == EMITipoMapObjeto::Tabla))
        m_pEscena->ResetAllEnlaces();
    else if (nHint == eHintDeshechoObjeto && EsPropio(pObjeto))
        onSceneSelectionChanged();
}
