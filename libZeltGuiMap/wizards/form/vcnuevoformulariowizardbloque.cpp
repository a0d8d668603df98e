/*
 * Implements the tabs where the user chooses the fields of a block and the buttons of the form.
 * The base class deletes and moves rows and enables its actions; it asks GetPadreFilas() which
 * item holds the rows, so the same code serves fields under a table's row and buttons at the top
 * level. The rows are themselves the stored state: adding one writes its values into the item, and
 * GetInfo() and GetInfoBotones() read them back in the order shown. Derived constructors must call
 * AddAccionesFilas() before a row is added, because selecting a row updates those actions.
 */
#include "vcnuevoformulariowizardbloque.h"
#include "browse/pickers/vccampostreeselectormodel.h"
#include "editviews/base/barravista.h"
#include "editviews/base/edicion.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/windows/acciones.h"
#include "vcnuevoformulariowizard.h"
#include <QCheckBox>
#include <QComboBox>
#include <QGridLayout>
#include <QGroupBox>
#include <QHeaderView>
#include <QKeyEvent>
#include <QLabel>
#include <QMenu>
#include <QToolButton>
#include <QTreeWidget>

// --- The list ----------------------------------------------------------------------------------------------------------

VCNuevoFormularioWizardLista::VCNuevoFormularioWizardLista(VCNuevoFormularioWizard *pWizard, QString const &szTitulo,
                                                           QStringList const &cabeceras)
    : m_pWizard(pWizard), m_pOpciones(new QGridLayout), m_pDibujo(new QLabel), m_pBarra(new QToolBar), m_pLista(new QTreeWidget)
{
    m_pLista->setHeaderLabels(cabeceras);
    m_pLista->setRootIsDecorated(false);
    // The user can't close the table's row, which would hide the fields. Code can still expand it.
    m_pLista->setItemsExpandable(false);
    m_pLista->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    m_pBarra->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
    m_pBarra->setIconSize(QSize(16, 16));
    m_pDibujo->setAlignment(Qt::AlignRight | Qt::AlignVCenter);
    auto *pGrupo = new QGroupBox(szTitulo);
    pGrupo->setFlat(true);
    auto *pEnGrupo = new QVBoxLayout(pGrupo);
    pEnGrupo->setContentsMargins(0, 4, 0, 0);
    pEnGrupo->addWidget(m_pBarra);
    pEnGrupo->addWidget(m_pLista);
    auto *pLayout = new QVBoxLayout(this);
    // Still empty here; the derived constructors fill this grid.
    pLayout->addLayout(m_pOpciones);
    pLayout->addWidget(pGrupo, 1);
    // The slot uses the actions and the virtual GetPadreFilas(), neither of which is ready in this
    // constructor. No row may be added until the derived class has called AddAccionesFilas().
    connect(m_pLista, &QTreeWidget::currentItemChanged, this, &VCNuevoFormularioWizardLista::UpdateUserInterface);
}

void VCNuevoFormularioWizardLista::AddAccionesFilas()
{
    using R = VCGestorRecursos;
    m_pActionBorrar = AddAccionDeVista(m_pBarra, R::tg_delete, tr("Borrar"), QKeySequence::Delete, [this] { OnBorrar(); });
    m_pActionSubir = AddAccionDeVista(m_pBarra, R::tg_arrow_up, tr("Subir"), {}, [this] { Mueve(-1); });
    m_pActionBajar = AddAccionDeVista(m_pBarra, R::tg_arrow_down, tr("Bajar"), {}, [this] { Mueve(1); });
    // A toolbar gives its buttons no focus by default, so the keyboard couldn't reach them. With
    // TabFocus a click still leaves the focus in the list. The loop covers the actions added so
    // far, including those of the derived class, so this method must be called after them.
    for (QAction *pAction : m_pBarra->actions())
        m_pBarra->widgetForAction(pAction)->setFocusPolicy(Qt::TabFocus);
    PonMenuDeBarra(m_pLista, m_pBarra);
}

// Returns -1 if there is no parent row, if nothing is selected, or if the table's own row is
// selected, since that is not a child of itself. The table's row therefore can't be moved or
// deleted.
int VCNuevoFormularioWizardLista::GetFilaActual() const
{
    return GetPadreFilas() ? GetPadreFilas()->indexOfChild(m_pLista->currentItem()) : -1;
}

void VCNuevoFormularioWizardLista::Elige(QTreeWidgetItem *pFila)
{
    m_pLista->setCurrentItem(pFila);
    // setCurrentItem() emits no signal if the row is already current, yet its place among the rows
    // may have changed.
    UpdateUserInterface();
}

// With three rows, the first can go down, the last can go up, and the middle one can do both. A
// single row can only be deleted.
void VCNuevoFormularioWizardLista::UpdateUserInterface()
{
    const int nFila = GetFilaActual();
    m_pActionBorrar->setEnabled(nFila >= 0);
    m_pActionSubir->setEnabled(nFila > 0);
    // The first test also protects the second: a row number of 0 or more means that the parent
    // exists.
    m_pActionBajar->setEnabled(nFila >= 0 && nFila < GetPadreFilas()->childCount() - 1);
}

// Relies on the action being disabled without a current row, because GetPadreFilas() may then be
// null.
void VCNuevoFormularioWizardLista::OnBorrar()
{
    // takeChild() hands the row over to the caller, so it must be deleted here.
    delete GetPadreFilas()->takeChild(GetFilaActual());
    // Removing a row can change the current item while the old row is still counted, so the state
    // is worked out again afterwards.
    UpdateUserInterface();
}

// nFilas is -1 for up and 1 for down. The target index applies after the row has been taken out:
// in A, B, C, moving A down leaves B, C and inserts A at 1, which gives B, A, C. The same item is
// inserted again, so its stored values survive.
void VCNuevoFormularioWizardLista::Mueve(int nFilas)
{
    const int nFila = GetFilaActual();
    QTreeWidgetItem *pFila = GetPadreFilas()->takeChild(nFila);
    // An index out of range would insert nothing and lose the row. UpdateUserInterface() prevents
    // this by disabling the moves at both ends.
    GetPadreFilas()->insertChild(nFila + nFilas, pFila);
    Elige(pFila);
}

// --- Fields ------------------------------------------------------------------------------------------------------------

namespace {
// The asterisk key opens only one level, because links between tables may form a circle.
struct ArbolDeCampos : QTreeView
{
    void keyPressEvent(QKeyEvent *pEvento) override
    {
        if (pEvento->key() == Qt::Key_Asterisk)
            expand(currentIndex());
        else
            QTreeView::keyPressEvent(pEvento);
    }
};
}

VCNuevoFormularioWizardBloque::VCNuevoFormularioWizardBloque(VCNuevoFormularioWizard *pWizard, VCCamposTreeSelectorModel *pSelector)
    : VCNuevoFormularioWizardLista(pWizard, tr("Campos y controles"), {tr("Campo"), tr("Controles")})
    , m_pSelector(pSelector)
    , m_pDistribucion(new QComboBox)
    , m_pEstirar(new QCheckBox(tr("Estirar controles")))
    , m_pArbol(new ArbolDeCampos)
{
    using namespace PlantillasFormulario;
    using B = VCNuevoFormularioWizardBloque;
    m_pDistribucion->setIconSize(QSize(32, 16));
    // The index in the combo is the number of the distribution, which GetInfo() passes on.
    for (int n = 0; n < NumeroDistribuciones; n++)
        m_pDistribucion->addItem(QIcon(GetMimeSourceDistribucion(n)), GetDescripcionDistribucion(n));
    m_pOpciones->addWidget(new QLabel(tr("Distribución")), 0, 0);
    m_pOpciones->addWidget(m_pDistribucion, 1, 0);
    m_pOpciones->addWidget(m_pEstirar, 2, 0);
    // The picture stands to the right of the options and spans their three rows.
    m_pOpciones->addWidget(m_pDibujo, 0, 1, 3, 1);
    m_pOpciones->setColumnStretch(1, 100);

    QAction *pAnadir = AddAccionDeVista(m_pBarra, GetIconoTipo(EMITipoMapObjeto::Campo), tr("Añadir campo"), Qt::Key_Insert,
                                        [this] { OnMostrarCampos(); });
    // The tab gets the action as well as the toolbar, so that its shortcut belongs to the tab too.
    addAction(pAnadir);
    AddAccionDeVista(m_pBarra, GetIconoTipo(EMITipoMapObjeto::Tabla), tr("Añadir toda la tabla"), {}, [this] { OnAddTabla(); });
    AddAccionesFilas();

    // Each block has its own tree and popup, but they show the same model.
    m_pArbol->setModel(pSelector);
    m_pArbol->setColumnWidth(0, 240);
    // The toolbar creates the button when the action is added, so the popup can be attached to it
    // from here on.
    m_pPopup = new VCEditorPopup(m_pBarra->widgetForAction(pAnadir));
    m_pPopup->setEditor(m_pArbol);
    m_pPopup->SetSizeGripEnabled(true);
    m_pPopup->resize(420, 320);
    // Both the mouse and the keyboard can choose a field. Some styles send both signals for one
    // click; OnAddCampo() deals with the second.
    connect(m_pArbol, &QTreeView::clicked, this, &B::OnAddCampo);
    connect(m_pArbol, &QTreeView::activated, this, &B::OnAddCampo);
    connect(m_pPopup, &VCEditorPopup::accepted, this, &B::OnAddCamposChecked);
    // The first tick switches the popup from adding one field by a click to adding all ticked
    // fields with its button. The model is shared, so the other blocks' popups react as well;
    // OnMostrarCampos() sets the buttons back before a popup opens.
    connect(pSelector, &QAbstractItemModel::dataChanged, this, [this] {
        if (m_pSelector->HayChecks())
            m_pPopup->SetVerBotones(true);
    });
}

QTreeWidgetItem *VCNuevoFormularioWizardBloque::GetPadreFilas() const
{
    return m_pLista->topLevelItem(0);                    // the table's row; null before the first field is added
}

// The page calls this each time it is shown, after giving the selector the current table.
void VCNuevoFormularioWizardBloque::reset(int nBloque)
{
    using namespace PlantillasFormulario;
    // exchange() stores the new table and returns the old one for the comparison. The rows hold
    // paths and pointers that belong to the old table, so they can't be kept for another.
    if (std::exchange(m_pTabla, m_pWizard->GetMapTabla()) != m_pWizard->GetMapTabla())
        m_pLista->clear();
    m_pArbol->expand(m_pSelector->GetIndexTabla());
    m_pDibujo->setPixmap(QIcon(GetMimeSourceIcosPlantillaBloques(m_pWizard->GetPlantillaBloques(), nBloque)).pixmap(64));
    m_pEstirar->setChecked(GetNumBloqueEstirar(m_pWizard->GetPlantillaBloques()) == nBloque);
    // The constructor adds no rows and so leaves the actions in their initial state. The first
    // call of reset() disables them for the empty list.
    UpdateUserInterface();
}

ConstructorFormulario::tagInfoBloque VCNuevoFormularioWizardBloque::GetInfo() const
{
    ConstructorFormulario::tagInfoBloque info {m_pDistribucion->currentIndex(), m_pEstirar->isChecked(), {}};
    // The parent is null until a field has been added, and the block then has an empty list of
    // fields.
    for (int i = 0; GetPadreFilas() && i < GetPadreFilas()->childCount(); i++) {
        QTreeWidgetItem const *pFila = GetPadreFilas()->child(i);
        // The path was made from Latin-1 in AddCampo(), so converting it back gives the same
        // bytes.
        info.aCampos.append({static_cast<VCMapObjeto const *>(pFila->data(0, Qt::UserRole).value<void *>()), pFila->text(0).toLatin1(),
                             pFila->data(1, Qt::UserRole).toInt()});
    }
    return info;
}

// Appends a field to the block. An index without a path, or a field for which there is no default
// template, is ignored, so the callers needn't filter their indexes.
void VCNuevoFormularioWizardBloque::AddCampo(QModelIndex const &index)
{
    VCMapObjeto *pCampo = m_pSelector->getMapObjeto(index);
    const QByteArray baSenda = m_pSelector->getIdCampo(index, true);
    const int nPlantilla = baSenda.isEmpty() ? -1 : PlantillasFormulario::GetDefaultPlantillaCampo(pCampo, baSenda);
    if (nPlantilla < 0)
        return;
    // The first field also creates the table's row. From then on GetPadreFilas() returns that row.
    if (!GetPadreFilas())
        (new QTreeWidgetItem(m_pLista, {m_pTabla->GetIdentificador().GetTexto()}))->setIcon(0, GetIconoTipo(EMITipoMapObjeto::Tabla));
    auto *pFila = new QTreeWidgetItem(GetPadreFilas(), {QString::fromLatin1(baSenda),
                                                        PlantillasFormulario::GetDescripcionPlantillaControles(nPlantilla)});
    pFila->setData(0, Qt::DecorationRole, index.siblingAtColumn(0).data(Qt::DecorationRole));
    // Stored as void *, which a QVariant can hold without registering a type. GetInfo() casts it
    // back, so both places must agree on the type.
    pFila->setData(0, Qt::UserRole, QVariant::fromValue<void *>(pCampo));
    // The column shows the description, but the number is what GetInfo() returns.
    pFila->setData(1, Qt::UserRole, nPlantilla);
    // Needed because the user can't open the row.
    GetPadreFilas()->setExpanded(true);
    Elige(pFila);
}

// Prepares the shared model before showing it. Ticks may remain from another block's popup, and
// the marks must reflect the present rows.
void VCNuevoFormularioWizardBloque::OnMostrarCampos()
{
    m_pSelector->LimpiaChecks();
    m_pSelector->LimpiaYaSeleccionados();
    // Goes through the wizard, so that fields used in the other blocks are marked as well as those
    // of this one.
    for (auto const &bloque : m_pWizard->GetInfoBloques()) {
        for (auto const &campo : bloque.aCampos)
            m_pSelector->AddYaSeleccionado(campo.idCampo);
    }
    m_pPopup->SetVerBotones(false);
    m_pPopup->show();
}

// If no field is ticked, a click adds a field. Otherwise a button in the popup adds all ticked fields.
void VCNuevoFormularioWizardBloque::OnAddCampo(QModelIndex const &index)
{
    // The second test drops a signal that arrives after the popup has been hidden, such as the
    // activation that follows a click. Without it the field would be added twice.
    if (m_pPopup->EstanVisiblesBotones() || !m_pPopup->isVisible())
        return;
    AddCampo(index);
    m_pPopup->hide();
}

void VCNuevoFormularioWizardBloque::OnAddCamposChecked()
{
    for (int i = 0; i < m_pSelector->GetNumIndicesChecked(); i++)
        AddCampo(m_pSelector->GetIndexChecked(i));
    // The ticks are cleared after the loop, since the loop reads its indexes from them.
    m_pSelector->LimpiaChecks();
}

// Takes the direct children of the table's node, and not the fields of linked tables further down.
void VCNuevoFormularioWizardBloque::OnAddTabla()
{
    const QModelIndex tabla = m_pSelector->GetIndexTabla();
    for (int i = 0; i < m_pSelector->rowCount(tabla); i++)
        AddCampo(m_pSelector->index(i, 0, tabla));
}

// --- Buttons -----------------------------------------------------------------------------------------------------------

static constexpr EMIComandosControl eSinComando = EMIComandosControl(-1);

// The commands, each with the command whose name is the button's text.
static constexpr std::pair<EMIComandosControl, EMIComandosControl> _apnBotonesComando[] = {
    {eSinComando, eSinComando},
    {EMIComandosControl::Aceptar, EMIComandosControl::Aceptar},
    {EMIComandosControl::Cancelar, EMIComandosControl::Cancelar},
    {EMIComandosControl::Eliminar, EMIComandosControl::Eliminar},
    {EMIComandosControl::AceptarControlado, EMIComandosControl::Aceptar},
    {EMIComandosControl::CancelarControlado, EMIComandosControl::Cancelar},
    {EMIComandosControl::EliminarControlado, EMIComandosControl::Eliminar},
};

VCNuevoFormularioWizardBloqueBotones::VCNuevoFormularioWizardBloqueBotones(VCNuevoFormularioWizard *pWizard)
    : VCNuevoFormularioWizardLista(pWizard, tr("Botones"), {tr("Comando"), tr("Texto")})
    , m_pRotulo(new QLabel)
    , m_pHorizontal(new QComboBox)
    , m_pVertical(new QComboBox)
    , m_pMenu(new QMenu(this))
{
    // The loops run from 0 to the last alignment, so that the index in each combo equals the value
    // of the enumeration. GetAlineacionHBotones() and GetAlineacionVBotones() cast it straight
    // back.
    for (int n = 0; n <= int(EMIAlineacionHorizontalGeneric::Justificado); n++)
        m_pHorizontal->addItem(GetDescripcionAlineacionHorizontal(EMIAlineacionHorizontalGeneric(n)));
    for (int n = 0; n <= int(EMIAlineacionVerticalGeneric::Centrado); n++)
        m_pVertical->addItem(GetDescripcionAlineacionVertical(EMIAlineacionVerticalGeneric(n)));
    m_pOpciones->addWidget(m_pRotulo, 0, 0);
    // The two combos share one cell of the grid; reset() shows one and hides the other.
    m_pOpciones->addWidget(m_pHorizontal, 0, 1);
    m_pOpciones->addWidget(m_pVertical, 0, 1);
    m_pOpciones->addWidget(m_pDibujo, 0, 2);
    m_pOpciones->setColumnStretch(2, 100);

    QString szIcono;
    GetMimeSourceIcosTipoControl(EMITipoControl::Boton, szIcono);
    // The menu's icon is also the store from which the action and the menu entries take theirs.
    m_pMenu->setIcon(QIcon(szIcono));
    AddAccionDeVista(m_pBarra, m_pMenu->icon(), tr("Añadir botón"), {}, [this] { OnAddBoton(0); });
    // The toolbar was empty before, so the first action is the one just added. This must stay
    // ahead of any other action. The cast holds because a toolbar shows an ordinary action as a
    // QToolButton.
    auto *pBoton = static_cast<QToolButton *>(m_pBarra->widgetForAction(m_pBarra->actions().first()));
    pBoton->setMenu(m_pMenu);
    // A click on the button adds a button without a command, while its arrow opens the menu of
    // commands.
    pBoton->setPopupMode(QToolButton::MenuButtonPopup);
    AbreMenuConTecla(pBoton);
    // The entries depend on the rows present, so the menu is filled each time it opens.
    connect(m_pMenu, &QMenu::aboutToShow, this, &VCNuevoFormularioWizardBloqueBotones::OnCreaMenuBotones);
    AddAccionesFilas();
    // Starts with Aceptar and Cancelar, which are entries 1 and 2 of the table. Adding a row
    // selects it, so the row actions must already exist.
    OnAddBoton(1);
    OnAddBoton(2);
}

// The top-level rows are children of this hidden item, so the base class can treat them like the
// fields under a table. It is not null even when the list is empty.
QTreeWidgetItem *VCNuevoFormularioWizardBloqueBotones::GetPadreFilas() const
{
    return m_pLista->invisibleRootItem();
}

// The position is chosen on the first page and may have changed since the last visit. A column of
// buttons is aligned vertically, a row of them horizontally.
void VCNuevoFormularioWizardBloqueBotones::reset()
{
    const bool bColumna = PlantillasFormulario::EsColumnaDeBotones(m_pWizard->GetPosicionBotones());
    m_pRotulo->setText(bColumna ? tr("Alineación vertical:") : tr("Alineación horizontal:"));
    m_pVertical->setVisible(bColumna);
    m_pHorizontal->setVisible(!bColumna);
    m_pDibujo->setPixmap(QIcon(PlantillasFormulario::GetMimeSourcePosicionBotones(m_pWizard->GetPosicionBotones())).pixmap(64));
}

// Rows without a command are included, with the value eSinComando.
QList<ConstructorFormulario::tagInfoBotones> VCNuevoFormularioWizardBloqueBotones::GetInfoBotones() const
{
    QList<ConstructorFormulario::tagInfoBotones> botones;
    for (int i = 0; i < m_pLista->topLevelItemCount(); i++)
        botones.append({EMIComandosControl(m_pLista->topLevelItem(i)->data(0, Qt::UserRole).toInt()), m_pLista->topLevelItem(i)->text(1)});
    return botones;
}

EMIAlineacionHorizontalGeneric VCNuevoFormularioWizardBloqueBotones::GetAlineacionHBotones() const
{
    return EMIAlineacionHorizontalGeneric(m_pHorizontal->currentIndex());
}

EMIAlineacionVerticalGeneric VCNuevoFormularioWizardBloqueBotones::GetAlineacionVBotones() const
{
    return EMIAlineacionVerticalGeneric(m_pVertical->currentIndex());
}

QString VCNuevoFormularioWizardBloqueBotones::GetTextoComando(EMIComandosControl eComando)
{
    return eComando == eSinComando ? tr("Sin especificar") : GetDescripcionComando(eComando);
}

// Offers a button without a command, and the commands that no button has yet.
void VCNuevoFormularioWizardBloqueBotones::OnCreaMenuBotones()
{
    const auto botones = GetInfoBotones();
    m_pMenu->clear();
    for (int n = 0; n < int(std::size(_apnBotonesComando)); n++) {
        const EMIComandosControl eComando = _apnBotonesComando[n].first;
        // Compares commands and not texts. At the start, Aceptar and Cancelar are left out and
        // five of the seven entries remain, among them AceptarControlado, although its text is the
        // same as that of Aceptar.
        if (eComando == eSinComando || std::none_of(botones.begin(), botones.end(), [=](auto const &b) { return b.nComando == eComando; }))
            m_pMenu->addAction(m_pMenu->icon(), GetTextoComando(eComando), this, [this, n] { OnAddBoton(n); });
    }
}

// nBoton is an index into _apnBotonesComando. Entry 4, for example, stores AceptarControlado but
// shows the text of Aceptar in the second column. Entry 0 gets an empty text.
void VCNuevoFormularioWizardBloqueBotones::OnAddBoton(int nBoton)
{
    const auto [eComando, eTexto] = _apnBotonesComando[nBoton];
    auto *pFila = new QTreeWidgetItem(m_pLista, {GetTextoComando(eComando), eTexto == eSinComando ? QString() : GetDescripcionComando(eTexto)});
    pFila->setData(0, Qt::UserRole, int(eComando));
    Elige(pFila);
}
