/*
 * Shows the sub-objects of an object in tabs, one list for each kind, with a toolbar to move, add
 * and delete them. A tab is identified by its container and kind, the pair that GetLista() reads
 * from its model. SetMapObjeto() chooses the object, and ActualizaTabs() compares the tabs with
 * the lists wanted by GetListas(), so only the differences are rebuilt. UpdateUserInterface() then
 * enables the actions to match. Changes are framed by notices, and notices received lead back to
 * ActualizaTabs().
 */
#include "vcordenfisicotabview.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/reports/controlinforme.h"
#include "design/views/vcmapdisenoeditview.h"
#include "editviews/base/edicion.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "formula/vcformula.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "shell/windows/vckeysequence.h"
#include "vcordenfisicomodel.h"
#include "vcordenfisicoview.h"
#include <QApplication>
#include <QHeaderView>
#include <QInputDialog>
#include <QMenu>
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QTabWidget>
#include <QToolBar>

// Shared by all these views. A switch changes the tabs of its own view at once; in the others it
// applies to tabs added later.
bool VCOrdenFisicoTabView::m_bVerTexto = true;
static constexpr char pszEnElPadre[] = "enElPadre";           // property of actions that add to the parent

namespace {
// The list in a tab. Its first column gets the width that the others leave, until the user resizes it.
class PaginaOrden : public VCOrdenFisicoView
{
public:
    PaginaOrden(VCMapObjeto *pObjeto, EMITipoMapObjeto eTipo)
    {
        auto *pModel = new VCOrdenFisicoModel(this);
        pModel->SetMapObjeto(pObjeto, eTipo);
        setModel(pModel);
        setRootIsDecorated(false);
        setSelectionMode(ExtendedSelection);
        // Otherwise the last column would take the spare width that ReparteAncho() gives to the
        // first.
        header()->setStretchLastSection(false);
        // Limits how many rows are measured to fit a column, so that long lists stay quick.
        header()->setResizeContentsPrecision(50);
        // New rows or a reset only mark the widths as outdated; the next paint event shares them
        // out, once for several changes and with the real width of the viewport. Deleted rows
        // leave the columns as they are.
        connect(pModel, &QAbstractItemModel::rowsInserted, this, [this] { m_bRepartido = false; });
        connect(pModel, &QAbstractItemModel::modelReset, this, [this] { m_bRepartido = false; });
    }

private:
    void paintEvent(QPaintEvent *pEvento) override
    {
        if (!std::exchange(m_bRepartido, true))
            ReparteAncho();
        VCOrdenFisicoView::paintEvent(pEvento);
    }
    void resizeEvent(QResizeEvent *pEvento) override                         // a scroll bar may have appeared or gone
    {
        VCOrdenFisicoView::resizeEvent(pEvento);
        // A first column that no longer has the width set here was resized by the user and is left
        // alone.
        if (m_bRepartido && columnWidth(0) == m_nAnchoPrimera)
            ReparteAncho();
    }

    void ReparteAncho()
    {
        for (int n = 1; n < header()->count(); n++) {
            if (GetModel()->GetColumnas().at(size_t(n)).bAjustada)
                resizeColumnToContents(n);
            else
                setColumnWidth(n, qMax(columnWidth(n), header()->sectionSizeHint(n)));
        }
        // With a viewport of 400, a total of 450 and a first column of 200, the others take 250,
        // which leaves 150.
        const int nLibre = viewport()->width() - (header()->length() - columnWidth(0));
        // The first column never gets narrower than its contents or its heading. If 150 are free
        // but the contents need 180, it gets 180 and the list scrolls sideways.
        m_nAnchoPrimera = qMax(nLibre, qMax(sizeHintForColumn(0), header()->sectionSizeHint(0)));
        setColumnWidth(0, m_nAnchoPrimera);
    }

    bool m_bRepartido = false;
    int m_nAnchoPrimera = 0;
};
}

VCOrdenFisicoTabView::VCOrdenFisicoTabView(QWidget *pParent, Qt::WindowFlags flags)
    : QMainWindow(pParent, flags), m_pTabs(new QTabWidget(this)), m_pMenuNuevos(new QMenu(this))
{
    m_pTabs->setDocumentMode(true);
    setCentralWidget(m_pTabs);
    setFocusPolicy(Qt::StrongFocus);
    setContextMenuPolicy(Qt::NoContextMenu);                 // else the user could hide the toolbar
    // Has to come before UpdateUserInterface(), and before a signal can call it, since that uses
    // the action pointers set here.
    CreateActionsAndToolbar();
    // Gives the tabs a context menu with the same entries. It also lets the shortcuts work while a
    // list has the focus, as their context covers the children of each widget that has the action.
    m_pTabs->addActions(m_pToolBar->actions());
    m_pTabs->setContextMenuPolicy(Qt::ActionsContextMenu);
    connect(m_pTabs, &QTabWidget::currentChanged, this, &VCOrdenFisicoTabView::UpdateUserInterface);
    connect(m_pMenuNuevos, &QMenu::triggered, this, &VCOrdenFisicoTabView::OnSubobjetoNuevo);
    UpdateUserInterface();
}

void VCOrdenFisicoTabView::CreateActionsAndToolbar()
{
    using R = VCGestorRecursos;
    using T = VCOrdenFisicoTabView;
    m_pToolBar = new QToolBar(tr("Main"), this);
    m_pToolBar->setObjectName(QStringLiteral("TbarMain"));
    m_pToolBar->setIconSize(QSize(16, 16));
    m_pToolBar->setMovable(false);
    addToolBar(Qt::RightToolBarArea, m_pToolBar);
    // Creates an action, connects it and appends it to the toolbar, so the order of the calls
    // below is the order of the buttons. ejecuta may be a member function or a lambda.
    const auto anade = [this](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas, auto ejecuta) {
        auto *pAction = new VCAction(GetGestorRecursos()->GetIcono(eIcono), szTexto, this);
        pAction->SetShortcut(teclas, Qt::WidgetWithChildrenShortcut, !teclas.isEmpty());
        connect(pAction, &QAction::triggered, this, ejecuta);
        m_pToolBar->addAction(pAction);
        return pAction;
    };
    m_pActionPadre = anade(R::tl_navegarmaestros, tr("Ir al padre"), {}, &T::OnPadreSubobjeto);
    m_pActionPadre->setVisible(false);
    m_pActionSubir = anade(R::tg_arrow_up, tr("Subir en la lista"), VCKeySequence(VCKeySequence::eKeySubir),
                           &T::OnSubirSubobjetosSelect);
    m_pActionBajar = anade(R::tg_arrow_down, tr("Bajar en la lista"), VCKeySequence(VCKeySequence::eKeyBajar),
                           &T::OnBajarSubobjetosSelect);
    m_pToolBar->addSeparator();
    m_pActionAnyadir = anade(R::tg_add, tr("Añadir subobjeto"), QKeySequence::New, &T::OnAnyadirSubobjeto);
    // A lambda, because the deletion has to be told to ask first; Cortar() passes false.
    m_pActionBorrar = anade(R::tg_delete, tr("Borrar subobjeto"), QKeySequence::Delete, [this] { OnBorrarSubobjeto(true); });
    m_pToolBar->addSeparator();
    QAction *pTextos = anade(R::tg_txt, tr("Ver textos"), {}, &T::onVerTabText);
    pTextos->setCheckable(true);
    // Sets the check mark without calling onVerTabText(), since setChecked() doesn't emit
    // triggered().
    pTextos->setChecked(m_bVerTexto);
}

bool VCOrdenFisicoTabView::EsEditable() const
{
    return !m_bSoloLectura && PuedeModificarse(m_pMapObjeto);
}

void VCOrdenFisicoTabView::SetSoloLectura(bool bSoloLectura)
{
    m_bSoloLectura = bSoloLectura;
    UpdateUserInterface();
}

void VCOrdenFisicoTabView::UpdateUserInterface()
{
    // A null view stands for "nothing may be changed" as well as "no tab", and disables moving and
    // deleting in one go.
    VCOrdenFisicoView const *pVista = EsEditable() ? GetVistaActual() : nullptr;
    m_pActionPadre->setEnabled(!m_bSoloLectura && m_pPadre);
    m_pActionSubir->setEnabled(pVista && pVista->PermiteDesplazar(VCOrdenFisicoView::eArriba));
    m_pActionBajar->setEnabled(pVista && pVista->PermiteDesplazar(VCOrdenFisicoView::eAbajo));
    // Doesn't depend on a view: an object without sub-objects has no tab for them, yet its first
    // one must be possible to add.
    m_pActionAnyadir->setEnabled(EsEditable() && !GetAltas().isEmpty());
    m_pActionBorrar->setEnabled(pVista && EsSubObjetoSeleccionadoBorrable());
    setFocusProxy(GetVistaActual());
}

// --- Tabs ----------------------------------------------------------------------------------------------------------------

VCOrdenFisicoView *VCOrdenFisicoTabView::GetVista(int nTab) const
{
    // The cast holds because AddTab() alone inserts pages, and these are PaginaOrden objects. For
    // index -1 the result is null, which the callers of GetVistaActual() test.
    return static_cast<VCOrdenFisicoView *>(m_pTabs->widget(nTab));
}

VCOrdenFisicoView *VCOrdenFisicoTabView::GetVistaActual() const
{
    return GetVista(m_pTabs->currentIndex());
}

VCOrdenFisicoTabView::Lista VCOrdenFisicoTabView::GetLista(int nTab) const
{
    VCOrdenFisicoModel const *pModel = GetVista(nTab)->GetModel();
    return {pModel->GetMapObjeto(), pModel->GetTipo()};
}

QList<VCOrdenFisicoTabView::Lista> VCOrdenFisicoTabView::GetListas() const
{
    QList<Lista> listas;
    // The first tab lists the object among its siblings of the same kind; the tabs after it list
    // its own sub-objects.
    if (m_pPadre)
        listas.append({m_pPadre, m_pMapObjeto->GetTipo()});
    for (int n = 0; m_pMapObjeto && n < VCMapObjeto::GetNumeroTiposSubObjetos(m_pMapObjeto->GetTipo()); n++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(m_pMapObjeto->GetTipo(), n);
        // Kinds without objects get no tab. The first object of a kind therefore makes a tab
        // appear, and deleting the last one removes it.
        if (!VCMapObjeto::EsOcultarEnPropertyTree(eTipo) && m_pMapObjeto->GetNumeroObjetos(eTipo) > 0)
            listas.append({m_pMapObjeto, eTipo});
    }
    return listas;
}

int VCOrdenFisicoTabView::AddTab(VCMapObjeto *pObjeto, EMITipoMapObjeto eTipo, int nPosicion)
{
    auto *pVista = new PaginaOrden(pObjeto, eTipo);
    connect(pVista, &QTreeView::activated, this, [this, pVista](QModelIndex const &index) {
        emit Activated(pVista->GetModel()->GetSubobjeto(index));
    });
    // These connections rely on the constructor of PaginaOrden having set the model, since that
    // creates the selection model.
    connect(pVista->selectionModel(), &QItemSelectionModel::selectionChanged, this, &VCOrdenFisicoTabView::UpdateUserInterface);
    connect(pVista->selectionModel(), &QItemSelectionModel::selectionChanged, this, &VCOrdenFisicoTabView::SelectionChanged);
    connect(pVista->selectionModel(), &QItemSelectionModel::selectionChanged, this, [this, pVista] {
        // Clearing another tab's selection emits this signal there too. The test ends the chain,
        // as that tab then has no selection.
        if (pVista->selectionModel()->hasSelection())
            OlvidaOtrasSelecciones(pVista);
    });
    const int nTab = m_pTabs->insertTab(nPosicion, pVista, GetIconoTipo(eTipo), m_bVerTexto ? GetNombreTipos(eTipo) : QString());
    // The tool tip holds the name even if the text is hidden; onVerTabText() takes it from here to
    // show it again.
    m_pTabs->setTabToolTip(nTab, GetNombreTipos(eTipo));
    return nTab;
}

// Tabs that still apply are kept, with their selection and column widths.
void VCOrdenFisicoTabView::ActualizaTabs()
{
    // If the object is gone, its parent from the last call takes over. So m_pPadre may be renewed
    // only after this step.
    if (!m_pMapObjeto)
        m_pMapObjeto = m_pPadre;
    m_pPadre = m_pMapObjeto ? m_pMapObjeto->GetObjetoPadre() : nullptr;
    const QList<Lista> listas = GetListas();
    // Not hasFocus(): after a message box the window gets the focus back late.
    const bool bConFoco = isAncestorOf(window()->focusWidget());
    // Runs backwards, so that removing a tab doesn't shift those still to be checked.
    for (int n = m_pTabs->count() - 1; n >= 0; n--) {
        if (listas.contains(GetLista(n)))
            continue;
        VCOrdenFisicoView *pVista = GetVista(n);
        if (pVista == window()->focusWidget()) {             // else the focus would move to the next widget of the window
            // Without this, setFocus() would pass the focus on to the proxy, which may be the very
            // list that is going away.
            setFocusProxy(nullptr);
            setFocus();
        }
        m_pTabs->removeTab(n);
        // The list lives on until the event loop deletes it; its selection must no longer clear
        // those of the remaining tabs.
        pVista->selectionModel()->disconnect(this);
        pVista->hide();
        pVista->deleteLater();                               // not delete: it may be deleting objects right now
    }
    for (int n = 0; n < listas.size(); n++) {
        // The remaining tabs are in the same order as listas, so a mismatch means that a list is
        // missing at this place. With tabs A and C and lists A, B and C, position 1 holds C; B is
        // inserted there and C moves to 2.
        if (n == m_pTabs->count() || GetLista(n) != listas.at(n))
            AddTab(listas.at(n).first, listas.at(n).second, n);
        // Tabs that were kept may show rows that changed without a notice.
        GetVista(n)->GetModel()->PonAlDia();
    }
    UpdateUserInterface();
    if (bConFoco && GetVistaActual())
        GetVistaActual()->setFocus();
}

void VCOrdenFisicoTabView::SetMapObjeto(VCMapObjeto *pMapObjeto)
{
    // Building the tabs and selecting rows emit signals that may lead back here; such nested calls
    // are ignored. The rollback below clears the flag on every way out.
    if (m_bMostrando)
        return;
    const QScopedValueRollback<bool> mostrando(m_bMostrando, true);
    // An object whose kind can't have sub-objects would give no tabs of its own, so its parent is
    // shown with the object selected.
    const bool bEnSuPadre = pMapObjeto && pMapObjeto->GetObjetoPadre()
        && VCMapObjeto::GetNumeroTiposSubObjetos(pMapObjeto->GetTipo()) == 0;
    m_pMapObjeto = bEnSuPadre ? pMapObjeto->GetObjetoPadre() : pMapObjeto;
    // Otherwise a null pMapObjeto would make ActualizaTabs() fall back to the parent of the
    // previous object.
    m_pPadre = nullptr;
    ActualizaTabs();
    PosicionaObjetoEnVista(pMapObjeto);
}

bool VCOrdenFisicoTabView::PosicionaObjetoEnVista(VCMapObjeto const *pObjeto)
{
    if (!pObjeto || m_pTabs->count() == 0)
        return false;
    // Searches from the last tab to the first and ends at tab 0 if no list fits. The result is
    // false only for a null object or if there are no tabs.
    int nTab = m_pTabs->count() - 1;
    while (nTab > 0 && GetLista(nTab) != Lista(pObjeto->GetObjetoPadre(), pObjeto->GetTipo()))
        nTab--;
    m_pTabs->setCurrentIndex(nTab);
    GetVista(nTab)->Elige(pObjeto);
    OlvidaOtrasSelecciones(GetVista(nTab));
    return true;
}

// A row that is still selected on another tab couldn't be selected there by a click, so
// clears the selections of the other tabs.
void VCOrdenFisicoTabView::OlvidaOtrasSelecciones(VCOrdenFisicoView const *pVista)
{
    for (int n = 0; n < m_pTabs->count(); n++) {
        if (GetVista(n) != pVista)
            GetVista(n)->selectionModel()->clear();
    }
}

void VCOrdenFisicoTabView::OnPadreSubobjeto()
{
    // Kept because SetMapObjeto() replaces m_pMapObjeto. The object just left is then selected
    // among the parent's sub-objects.
    VCMapObjeto const *pHijo = m_pMapObjeto;
    if (!m_pPadre)
        return;
    SetMapObjeto(m_pPadre);
    PosicionaObjetoEnVista(pHijo);
}

void VCOrdenFisicoTabView::onVerTabText(bool bVer)
{
    m_bVerTexto = bVer;
    for (int n = 0; n < m_pTabs->count(); n++)
        m_pTabs->setTabText(n, bVer ? m_pTabs->tabToolTip(n) : QString());
}

void VCOrdenFisicoTabView::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    // Notices with an even number come before a change, while the tree is still the old one; the
    // tabs follow once the change is done.
    const bool bAntes = nHint % 2 == 0;
    if (bAntes || m_bMostrando)
        return;
    ActualizaTabs();
    VCMapObjeto const *pNuevo = nHint == eHintInsertado ? GetObjetoAviso(p1) : nullptr;
    // A new object directly below the one shown gets selected, whoever inserted it.
    if (pNuevo && m_pMapObjeto && pNuevo->GetObjetoPadre() == m_pMapObjeto)
        PosicionaObjetoEnVista(pNuevo);
}

// --- Selection -----------------------------------------------------------------------------------------------------------

bool VCOrdenFisicoTabView::HayMapObjetosSeleccionados() const
{
    return GetVistaActual() && GetVistaActual()->selectionModel()->hasSelection();
}

bool VCOrdenFisicoTabView::GetMapObjetosSeleccionados(QList<VCMapObjeto *> &objetos) const
{
    objetos = GetVistaActual() ? GetVistaActual()->GetSubobjetosSelect() : QList<VCMapObjeto *>();
    return !objetos.isEmpty();
}

bool VCOrdenFisicoTabView::EsSubObjetoSeleccionadoBorrable() const
{
    VCOrdenFisicoView const *pVista = GetVistaActual();
    // Looks at the current row only, which is enough to enable the action.
    // DeleteSubobjetosEnLista() checks every selected object again.
    VCMapObjeto const *pActual = HayMapObjetosSeleccionados() ? pVista->GetModel()->GetSubobjeto(pVista->currentIndex()) : nullptr;
    return pActual && !pActual->EsObjetoAuto();
}

// --- Changes -------------------------------------------------------------------------------------------------------------

void VCOrdenFisicoTabView::OnSubirSubobjetosSelect()
{
    if (EsEditable() && GetVistaActual())
        GetVistaActual()->DesplazaSubobjetosSelect(-1);
}

void VCOrdenFisicoTabView::OnBajarSubobjetosSelect()
{
    if (EsEditable() && GetVistaActual())
        GetVistaActual()->DesplazaSubobjetosSelect(1);
}

// Returns what the user can add: first another object for the visible tab, if that lists the parent's sub-objects, then the
// kinds of sub-objects of the object itself.
QList<VCOrdenFisicoTabView::Lista> VCOrdenFisicoTabView::GetAltas() const
{
    QList<Lista> altas;
    if (m_pPadre && GetVistaActual()) {
        // The visible tab lists siblings if its container is the parent; adding then creates
        // another sibling.
        const Lista visible = GetLista(m_pTabs->currentIndex());
        if (visible.first == m_pPadre && m_pPadre->IsEnableAltaTipoSubObjeto(visible.second))
            altas.append(visible);
    }
    for (int n = 0; m_pMapObjeto && n < VCMapObjeto::GetNumeroTiposSubObjetos(m_pMapObjeto->GetTipo()); n++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(m_pMapObjeto->GetTipo(), n);
        // Unlike GetListas(), this includes kinds that have no objects yet.
        if (m_pMapObjeto->IsEnableAltaTipoSubObjeto(eTipo))
            altas.append({m_pMapObjeto, eTipo});
    }
    return altas;
}

void VCOrdenFisicoTabView::OnAnyadirSubobjeto()
{
    m_pMenuNuevos->clear();
    for (auto const &[pPadre, eTipo] : GetAltas()) {
        QAction *pAction = m_pMenuNuevos->addAction(GetIconoTipo(eTipo), GetNombreTipo(eTipo));
        pAction->setToolTip(tr("Nuevo sub-objeto:") + QLatin1Char(' ') + GetNombreTipo(eTipo));
        pAction->setStatusTip(tr("Crea un sub-objeto nuevo en el objeto en curso"));
        pAction->setData(int(eTipo));
        // Stores which of the two containers is meant instead of a pointer, so OnSubobjetoNuevo()
        // uses the objects that are current when the entry is chosen.
        pAction->setProperty(pszEnElPadre, pPadre != m_pMapObjeto.Get());
    }
    // After a keyboard shortcut the mouse pointer may be outside: the menu then opens in the centre.
    const bool bRaton = rect().contains(mapFromGlobal(QCursor::pos()));
    m_pMenuNuevos->popup(bRaton ? QCursor::pos() : m_pTabs->mapToGlobal(m_pTabs->rect().center()));
}

// Without a size, a new control would be invisible in its report.
static void DaTamano(VCMapObjeto *pNuevo)
{
    if (pNuevo->GetTipo() != EMITipoMapObjeto::ControlInforme)
        return;
    SetAnchoControlInforme(pNuevo, 100);
    SetAltoControlInforme(pNuevo, 20);
}

bool VCOrdenFisicoTabView::PideLenguaje(int &nLenguaje)
{
    const QStringList aszLenguajes {VCFormula::GetDescripcionLenguaje(VCFormula::eKorlan),
                                    VCFormula::GetDescripcionLenguaje(VCFormula::eJavaScript)};
    bool bAceptado = false;
    // The position in the list is passed on to SetLenguajeEventoSlot() as the language, so the
    // order of aszLenguajes matters.
    nLenguaje = aszLenguajes.indexOf(QInputDialog::getItem(this, tr("Nuevo manejador de evento"), tr("Lenguaje"), aszLenguajes, 0,
                                                           false, &bAceptado));
    return bAceptado && nLenguaje >= 0;
}

void VCOrdenFisicoTabView::OnSubobjetoNuevo(QAction *pAction)
{
    auto eTipo = EMITipoMapObjeto(pAction->data().toInt());
    VCMapObjeto *pPadre = pAction->property(pszEnElPadre).toBool() ? m_pPadre : m_pMapObjeto;
    const bool bManejador = eTipo == EMITipoMapObjeto::EventoSlot;
    int nLenguaje = 0;
    // Checks again, as things may have changed while the menu was open. The language comes last,
    // so the user is asked only if the object can be added, and cancelling creates nothing.
    if (!EsEditable() || !GetAltas().contains({pPadre, eTipo}) || (bManejador && !PideLenguaje(nLenguaje)))
        return;
    NotificaUpdate(this, eHintAntesInsertar, pPadre, &eTipo);
    VCMapObjeto *pNuevo = pPadre->NewObjeto(eTipo);
    // Language and size are set before the second notice, so its receivers see the finished
    // object.
    if (bManejador)
        SetLenguajeEventoSlot(pNuevo, nLenguaje);
    DaTamano(pNuevo);
    NotificaUpdate(this, eHintInsertado, pNuevo);
    SetMapObjeto(pNuevo);
    emit Activated(pNuevo);
}

void VCOrdenFisicoTabView::OnBorrarSubobjeto(bool bPedirConfirmacion)
{
    setFocus(Qt::OtherFocusReason);                          // ends input elsewhere, which may change the list
    QList<VCMapObjeto *> elegidos, siguen;
    if (!EsEditable() || !GetMapObjetosSeleccionados(elegidos))
        return;
    const QString szPregunta = tr("¿Esta seguro de eliminar los subobjetos seleccionados?");
    if (bPedirConfirmacion && QMessageBox::question(this, QString(), szPregunta) != QMessageBox::Yes)
        return;
    // Events go on while the question is open, so the selection may have changed. The answer
    // covers only the objects selected before, hence nothing is deleted if they differ. The old
    // pointers are just compared, never followed.
    if (GetMapObjetosSeleccionados(siguen) && siguen == elegidos)
        GetVistaActual()->BorraSubobjetosSelect();
}

// --- Clipboard -----------------------------------------------------------------------------------------------------------

void VCOrdenFisicoTabView::Copiar() const
{
    if (QList<VCMapObjeto *> objetos; GetMapObjetosSeleccionados(objetos))
        GetPortaPapeles()->CopiarFrom(objetos);
}

void VCOrdenFisicoTabView::Cortar()
{
    // Deletes only if the copy succeeded, so a failed one loses nothing.
    if (QList<VCMapObjeto *> objetos; GetMapObjetosSeleccionados(objetos) && GetPortaPapeles()->CopiarFrom(objetos))
        OnBorrarSubobjeto(false);
}

VCMapObjeto *VCOrdenFisicoTabView::GetDestinoPegar() const
{
    // The object shown comes first. If it can't hold the contents of the clipboard, its parent
    // may, so a copied object can be pasted beside its siblings.
    for (VCMapObjeto *pDestino : {m_pMapObjeto.Get(), m_pPadre.Get()}) {
        if (pDestino && EsEditable() && GetPortaPapeles()->EsValidoParaContenedor(pDestino, true))
            return pDestino;
    }
    return nullptr;
}

void VCOrdenFisicoTabView::Pegar(bool bRenombrar)
{
    VCMapObjeto *pDestino = GetDestinoPegar();
    if (!pDestino)
        return;
    QList<VCMapObjeto *> pegados;
    NotificaAntesModificar(this, pDestino, -1, VCMapObjeto::NingunaComun);
    GetPortaPapeles()->PegarTo(pDestino, -1, &pegados, nullptr, nullptr, bRenombrar);
    // Placed before the closing notice, so that other views get the objects in their final
    // position.
    VCMapDisenoEditView::ColocaPegados(pegados);
    NotificaModificado(this, pDestino, -1, VCMapObjeto::NingunaComun);
    // The pasted objects may need a tab that doesn't exist yet; only then can the last of them be
    // selected.
    ActualizaTabs();
    if (!pegados.isEmpty())
        PosicionaObjetoEnVista(pegados.last());
    if (pegados.size() == 1) {
        emit Activated(pegados.first());
        // Takes the focus back, as a receiver of Activated may have moved it.
        setFocus(Qt::OtherFocusReason);
    }
}
