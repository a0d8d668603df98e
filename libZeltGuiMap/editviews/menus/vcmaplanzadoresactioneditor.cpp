/*
 * Builds the content of a menu or toolbar by moving choices from a catalogue on the left to an
 * ordered list on the right. FillActions fills the catalogue and has to be called again when the
 * available objects change; the constructor leaves it empty. Each catalogue row carries a style
 * and a value, from which AddSelectedItem makes new entries in m_pContenedor. Moving and deleting
 * are left to the list view on the right. Additions are put on the undo stack here, and deletions
 * are joined there into one step.
 */
#include "vcmaplanzadoresactioneditor.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/frames/lanzadoraction.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/order/vcordenfisicomodel.h"
#include "editviews/order/vcordenfisicoview.h"
#include "model/values/vcenumlist.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "shell/windows/vckeysequence.h"
#include <QBoxLayout>
#include <QGroupBox>
#include <QScrollBar>
#include <QToolButton>
#include <QTreeWidget>

using EstiloLanzador = EMIEstiloLanzadorAction;
// The value depends on the style: a VCIdentificadorRef for an action or a menu, a number for a
// stock menu, and nothing for a separator.
constexpr int RolValorLanzador = Qt::UserRole, RolEstiloLanzador = Qt::UserRole + 1;

VCMapLanzadoresActionEditor::VCMapLanzadoresActionEditor(VCMapObjeto *pContenedor, QUndoStack *pUndoStack, QWidget *pParent)
    : QWidget(pParent)
    , m_pContenedor(pContenedor)
    , m_pUndoStack(pUndoStack)
    , m_pCatalogo(new QTreeWidget)
    , m_pLanzadores(new VCOrdenFisicoView)
{
    using R = VCGestorRecursos;
    m_pLanzadores->setModel(new VCOrdenFisicoLanzadoresActionModel(this));
    m_pLanzadores->GetModel()->SetMapObjeto(pContenedor, EMITipoMapObjeto::LanzadorAction);
    for (QTreeView *pLista : std::initializer_list<QTreeView *> {m_pCatalogo, m_pLanzadores}) {
        pLista->setSelectionMode(QAbstractItemView::ExtendedSelection);
        pLista->setRootIsDecorated(false);
        pLista->setHeaderHidden(true);
        pLista->setFrameShape(QFrame::StyledPanel);
    }
    // Makes the handler for a move by nLugares places: -1 is up, 1 is down. The number is captured
    // by value because the handler runs long after this call has ended.
    const auto desplaza = [this](int nLugares) { return [this, nLugares] { m_pLanzadores->DesplazaSubobjetosSelect(nLugares); }; };
    m_pBotonAnadir = CreaBoton(R::tg_arrow_right, tr("Añadir"), Qt::Key_Insert, [this] { AddSelectedItem(); });
    m_pBotonQuitar = CreaBoton(R::tg_arrow_left, tr("Quitar"), Qt::Key_Delete, [this] { DelSelectedItem(); });
    m_pBotonSubir = CreaBoton(R::tg_arrow_up, tr("Subir"), VCKeySequence(VCKeySequence::eKeySubir), desplaza(-1));
    m_pBotonBajar = CreaBoton(R::tg_arrow_down, tr("Bajar"), VCKeySequence(VCKeySequence::eKeyBajar), desplaza(1));
    // The lists and buttons were made without a parent and get one from the layouts, so they must
    // exist by now.
    CreaLayout();
    setFocusProxy(m_pCatalogo);

    using E = VCMapLanzadoresActionEditor;
    // Queued, so that the view has finished with the click or key before the lists change. This
    // matters most for the next connection, which deletes the very entry that was activated.
    connect(m_pCatalogo, &QAbstractItemView::activated, this, &E::AddSelectedItem, Qt::QueuedConnection);
    connect(m_pLanzadores, &QAbstractItemView::activated, this, &E::DelSelectedItem, Qt::QueuedConnection);
    connect(m_pLanzadores, &QAbstractItemView::pressed, this, [this] { emit SeleccionChanged(m_pContenedor); });
    // Must come after setModel(), which gives the view a new selection model.
    connect(m_pLanzadores->selectionModel(), &QItemSelectionModel::selectionChanged, this, &E::UpdateUserInterface);
    // Queued, because a selection can be empty for a moment while it changes. OnLanzadorChanged
    // should see only the final state.
    connect(m_pLanzadores->selectionModel(), &QItemSelectionModel::selectionChanged, this, &E::OnLanzadorChanged, Qt::QueuedConnection);
}

// Selects the current entry again if no entry is selected.
void VCMapLanzadoresActionEditor::OnLanzadorChanged()
{
    // For example, Ctrl+click on the only selected entry clears the selection but leaves that
    // entry current, so it is selected again. In an empty list the current index is invalid and
    // nothing happens.
    if (!m_pLanzadores->selectionModel()->hasSelection() && m_pLanzadores->currentIndex().isValid())
        m_pLanzadores->Elige(m_pLanzadores->GetModel()->GetSubobjeto(m_pLanzadores->currentIndex()));
}

// Uses small margins, because identifiers are long.
void VCMapLanzadoresActionEditor::CreaLayout()
{
    // Returns the layout with its own type, so that calls can be chained.
    const auto justo = [](auto *pLayout, int nMargen) {
        pLayout->setContentsMargins(nMargen, nMargen, nMargen, nMargen);
        pLayout->setSpacing(2);
        return pLayout;
    };
    const auto columna = [&justo](QWidget *pArriba, QWidget *pAbajo) {
        auto *pColumna = justo(new QVBoxLayout, 1);
        // The stretches above and below keep the two buttons together at half height.
        pColumna->addStretch();
        pColumna->addWidget(pArriba);
        pColumna->addWidget(pAbajo);
        pColumna->addStretch();
        return pColumna;
    };
    auto *pDisponibles = new QGroupBox(tr("Acciones disponibles")), *pElegidas = new QGroupBox(tr("Acciones seleccionadas"));
    justo(new QHBoxLayout(pDisponibles), 1)->addWidget(m_pCatalogo);
    auto *pDerecha = justo(new QHBoxLayout(pElegidas), 1);
    pDerecha->addWidget(m_pLanzadores);
    pDerecha->addLayout(columna(m_pBotonSubir, m_pBotonBajar));
    auto *pLayout = justo(new QHBoxLayout(this), 5);
    // Both group boxes have stretch 1 and share the extra width equally; the buttons between them
    // keep theirs.
    pLayout->addWidget(pDisponibles, 1);
    pLayout->addLayout(columna(m_pBotonAnadir, m_pBotonQuitar));
    pLayout->addWidget(pElegidas, 1);
}

QAbstractButton *VCMapLanzadoresActionEditor::CreaBoton(int nIcono, QString const &szTexto, QKeySequence const &teclas,
                                                        std::function<void()> const &ejecuta)
{
    auto *pAction = new VCAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::EIdIcono(nIcono)), szTexto, this);
    // The shortcut works with the focus in either list, since both are children of this widget.
    pAction->SetShortcut(teclas, Qt::WidgetWithChildrenShortcut, true);
    addAction(pAction);
    auto *pBoton = new QToolButton;
    pBoton->setIcon(pAction->icon());
    pBoton->setToolTip(pAction->toolTip());
    // The shortcut goes through the button instead of calling ejecuta directly. click() does
    // nothing on a disabled button, so UpdateUserInterface needs to disable only the buttons.
    connect(pAction, &QAction::triggered, pBoton, &QAbstractButton::click);
    connect(pBoton, &QAbstractButton::clicked, this, ejecuta);
    return pBoton;
}

// Lists the available actions and menus; those already in use have another colour. Keeps
// the current row and the scroll position.
void VCMapLanzadoresActionEditor::FillActions()
{
    // Must be read before clear(), which loses both. Without a current entry the row is -1.
    const int nActual = m_pCatalogo->currentIndex().row(), nScroll = m_pCatalogo->verticalScrollBar()->value();
    const auto clave = [](QTreeWidgetItem const *pItem) {
        // The style is part of the key because an action and a menu may have the same text. No row
        // has an empty key, so without a current entry nothing matches later.
        return pItem ? pItem->data(0, RolEstiloLanzador).toString() + pItem->text(0) : QString();
    };
    const QString szActual = clave(m_pCatalogo->currentItem());
    const auto anade = [this](QString const &szTexto, QIcon const &icono, EstiloLanzador eEstilo, QVariant const &valor, bool bUsado) {
        auto *pItem = new QTreeWidgetItem(m_pCatalogo, {szTexto});
        pItem->setIcon(0, icono);
        pItem->setData(0, RolValorLanzador, valor);
        pItem->setData(0, RolEstiloLanzador, int(eEstilo));
        if (bUsado)
            pItem->setForeground(0, Qt::darkCyan);
    };
    m_pCatalogo->clear();
    anade(tr("Separador"), QIcon(), EstiloLanzador::Separador, {}, false);
    for (const EstiloLanzador eEstilo : {EstiloLanzador::Accion, EstiloLanzador::Menu}) {
        const EMITipoMapObjeto eTipo = eEstilo == EstiloLanzador::Menu ? EMITipoMapObjeto::Menu : EMITipoMapObjeto::Action;
        QList<VCMapObjeto const *> objetos;
        m_pContenedor->GetCaja()->GetAllObjetos(eTipo, objetos);
        // A menu must not be offered as an entry of itself. For actions this finds nothing to
        // remove.
        objetos.removeOne(m_pContenedor);
        const QIcon icono = GetIconoTipo(eTipo);
        for (VCMapObjeto const *pObjeto : qAsConst(objetos))
            anade(pObjeto->GetFullID().ObtenerIDLegible(), icono, eEstilo, QVariant::fromValue(pObjeto->GetFullID()),
                  TienesMapObjetoEnAlgunLanzadorAction(m_pContenedor, pObjeto));
    }
    VCEnumList hechos;
    GetMenusEnStockLanzadorAction(hechos);
    // Texts and values are parallel lists, read below with the same index, so sorting has to be
    // done before the loop.
    hechos.Sort();
    for (int n = 0; n < hechos.m_aValores.size(); n++)
        anade(hechos.m_aszTextos.at(n), GetIconoTipo(EMITipoMapObjeto::Menu), EstiloLanzador::MenuEnStock, hechos.m_aValores.at(n),
              TienesMenuStockEnAlgunLanzadorAction(m_pContenedor, EMIMenuStockLanzadorAction(hechos.m_aValores.at(n).toInt())));
    // If the current entry was deleted or renamed, the one that is now in its place becomes current.
    QTreeWidgetItem *pActual = m_pCatalogo->topLevelItem(nActual);
    // Say the rows are Separador, A and B, and A in row 1 is current. If a new action pushes A to
    // row 2, the key finds it there. If A is deleted, B moves up to row 1 and becomes current. If
    // the last row was current and is deleted, topLevelItem() gives null and no row is current.
    for (int n = 0; n < m_pCatalogo->topLevelItemCount(); n++) {
        if (clave(m_pCatalogo->topLevelItem(n)) == szActual)
            pActual = m_pCatalogo->topLevelItem(n);
    }
    m_pCatalogo->setCurrentItem(pActual);
    // Comes after setCurrentItem(), which may scroll to make the row visible.
    m_pCatalogo->verticalScrollBar()->setValue(nScroll);
    m_pLanzadores->GetModel()->SetMapObjeto(m_pContenedor, EMITipoMapObjeto::LanzadorAction);
    UpdateUserInterface();
}

void VCMapLanzadoresActionEditor::SelectMapObjeto(VCMapObjeto const *pObjeto)
{
    // An object that isn't an entry of this list leaves the selection alone.
    if (m_pLanzadores->GetModel()->GetIndex(pObjeto).isValid())
        m_pLanzadores->Elige(pObjeto);
}

// PuedeModificarse is asked only when entries are about to be added or deleted, and only if the
// editor isn't read-only. The state of the buttons doesn't depend on it.
bool VCMapLanzadoresActionEditor::EsEditable() const { return !m_bSoloLectura && PuedeModificarse(m_pContenedor); }

void VCMapLanzadoresActionEditor::SetSoloLectura(bool bSoloLectura)
{
    m_bSoloLectura = bSoloLectura;
    UpdateUserInterface();
}

void VCMapLanzadoresActionEditor::UpdateUserInterface()
{
    m_pBotonAnadir->setEnabled(!m_bSoloLectura);
    m_pBotonQuitar->setEnabled(!m_bSoloLectura);
    // Moving also depends on the selection, which is why each change of selection calls this
    // method.
    m_pBotonSubir->setEnabled(!m_bSoloLectura && m_pLanzadores->PermiteDesplazar(VCOrdenFisicoView::eArriba));
    m_pBotonBajar->setEnabled(!m_bSoloLectura && m_pLanzadores->PermiteDesplazar(VCOrdenFisicoView::eAbajo));
}

void VCMapLanzadoresActionEditor::AddSelectedItem()
{
    const QList<QTreeWidgetItem *> elegidos = m_pCatalogo->selectedItems();
    // The selection is checked first, so that EsEditable isn't asked when there is nothing to add.
    if (elegidos.isEmpty() || !EsEditable())
        return;
    // One command serves all the chosen rows. It is made before the first new entry.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pContenedor, VCUndoCommandMO::eCrear, EMITipoMapObjeto::LanzadorAction));
    VCMapObjeto *pLanzador = nullptr;
    for (QTreeWidgetItem const *pItem : elegidos) {
        const auto eEstilo = EstiloLanzador(pItem->data(0, RolEstiloLanzador).toInt());
        const QVariant valor = pItem->data(0, RolValorLanzador);
        pLanzador = m_pContenedor->NewObjeto(EMITipoMapObjeto::LanzadorAction);
        // Each entry gets its style, and then the target that fits it. With a separator and a menu
        // chosen, the first entry gets only its style, the second also a reference to the menu.
        SetEstiloLanzadorAction(pLanzador, eEstilo);
        if (eEstilo == EstiloLanzador::Accion)
            SetActionLanzadorAction(pLanzador, valor.value<VCIdentificadorRef>());
        else if (eEstilo == EstiloLanzador::Menu)
            SetMenuLanzadorAction(pLanzador, valor.value<VCIdentificadorRef>());
        else if (eEstilo == EstiloLanzador::MenuEnStock)
            SetMenuEnStockLanzadorAction(pLanzador, EMIMenuStockLanzadorAction(valor.toInt()));
    }
    // Sent once, after all the entries are complete, so that receivers don't see one without its
    // target.
    emit MapObjetoModified();
    // Selects the last entry added. It can't be null, because at least one row was chosen.
    m_pLanzadores->Elige(pLanzador);
}

// Each deletion sends notices, from which the view makes an undo step. The macro joins these steps.
void VCMapLanzadoresActionEditor::DelSelectedItem()
{
    if (m_pLanzadores->GetSubobjetosSelect().isEmpty() || !EsEditable())
        return;
    // The command is made only for its text and isn't put on the stack. Deleting three entries
    // thus appears as one step with the usual wording, and one undo brings all three back.
    // endMacro() has to follow, or later steps would fall into the same macro.
    m_pUndoStack->beginMacro(VCUndoCommandMO(m_pContenedor, VCUndoCommandMO::eBorrar, EMITipoMapObjeto::LanzadorAction).text());
    m_pLanzadores->BorraSubobjetosSelect();
    m_pUndoStack->endMacro();
}
