/*
 * Asks for the properties of a new form on up to three pages and turns the answers into a request
 * for ConstructorFormulario. The answers stay in the widgets: the wizard's getters read them at
 * the moment of the call, so nothing is copied from page to page. The first page chooses the path,
 * and nextPage() skips the fields and buttons if there is nothing to ask there. The later pages
 * bring themselves up to date when they are shown, because the user can go back and change the
 * table or the template. CreateFormulario() must run while the wizard still exists.
 */
#include "vcnuevoformulariowizard.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/vccampostreeselectormodel.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/base/edicion.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/wizards/vcwizardpage.h"
#include "vcnuevoformulariowizardbloque.h"
#include "wizards/lists/combosasistente.h"
#include <QCheckBox>
#include <QComboBox>
#include <QFormLayout>
#include <QGroupBox>
#include <QListWidget>

// --- Table, name and template ------------------------------------------------------------------------------------------

class VCNuevoFormularioInicioPage : public VCWizardPage
{
    // The class has no Q_OBJECT, so without this macro tr() would look up the texts under the name
    // of a base class.
    Q_DECLARE_TR_FUNCTIONS(VCNuevoFormularioInicioPage)
public:
    explicit VCNuevoFormularioInicioPage(VCNuevoFormularioWizard *pWizard);

    VCWizardPage *nextPage() override;
    // The empty template needs no further answers. OnPlantillaChanged() and nextPage() rely on
    // this test too.
    bool isLastPage() override { return m_pPlantillas->currentRow() == PlantillasFormulario::eVacia; }
    // The name is the one required answer; a form without a table is allowed.
    bool isComplete() override { return !m_pWizard->GetNombres().GetCurrentString(true).isEmpty(); }
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    QComboBox *m_pTablas = new QComboBox;
    VCEditBrowserIdiomas *m_pNombre = new VCEditBrowserIdiomas;
    QListWidget *m_pPlantillas = new QListWidget;
    QCheckBox *m_pLayouts = new QCheckBox(tr("Generar layouts"));
    QCheckBox *m_pBotones = new QCheckBox(tr("Bloque de botones"));
    QComboBox *m_pPosicion = new QComboBox;

private:
    void CreaPlantillas();
    QWidget *CreaGrupoBotones();
    void OnPlantillaChanged();
    void ProponeNombre();

    VCNuevoFormularioWizard *m_pWizard;
};

VCNuevoFormularioInicioPage::VCNuevoFormularioInicioPage(VCNuevoFormularioWizard *pWizard) : VCWizardPage(pWizard), m_pWizard(pWizard)
{
    // A default reference stands for "no table". The combo selects the first item it gets, so this
    // is the choice until another one is made.
    m_pTablas->addItem(tr(".Ninguna"), QVariant::fromValue(VCIdentificadorRef()));
    // The wizard is still being constructed here. Its m_pCaja is already set because the header
    // declares it before the pages, and that order must stay.
    AddObjetosACombo(m_pTablas, pWizard->m_pCaja, EMITipoMapObjeto::Tabla);
    m_pNombre->setIdiomas(pWizard->m_pCaja);
    m_pNombre->GetEditor()->installEventFilter(this);
    m_pLayouts->setChecked(true);
    CreaPlantillas();

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Tabla:")));
    pLayout->addWidget(m_pTablas);
    pLayout->addSpacing(8);
    pLayout->addWidget(new QLabel(tr("Nombre (requerido):")));
    pLayout->addWidget(m_pNombre);
    pLayout->addSpacing(8);
    pLayout->addWidget(m_pPlantillas, 1);
    pLayout->addWidget(m_pLayouts);
    pLayout->addSpacing(8);
    pLayout->addWidget(CreaGrupoBotones());

    // SiguePropuesto() protects a name that the user has typed from being replaced when the table
    // changes.
    connect(m_pTablas, QOverload<int>::of(&QComboBox::currentIndexChanged), this, [this] {
        if (m_pNombre->SiguePropuesto())
            ProponeNombre();
    });
    connect(m_pNombre->GetEditor(), &QLineEdit::textChanged, this, &VCWizardPage::completeStateChanged);
    connect(m_pPlantillas, &QListWidget::currentRowChanged, this, &VCNuevoFormularioInicioPage::OnPlantillaChanged);
    connect(m_pBotones, &QCheckBox::toggled, this, &VCNuevoFormularioInicioPage::OnPlantillaChanged);
    // Selected after the connections, so that OnPlantillaChanged() runs once and sets the initial
    // state of the options. That slot must use this page's own widgets: the wizard's getters go
    // through m_pInicio, which is not set until this constructor returns.
    m_pPlantillas->setCurrentRow(PlantillasFormulario::eVacia);
}

// Adds the templates in the order of their numbers, so that the current row is also the template
// number that GetPlantillaBloques() returns.
void VCNuevoFormularioInicioPage::CreaPlantillas()
{
    using namespace PlantillasFormulario;
    m_pPlantillas->setViewMode(QListView::IconMode);
    m_pPlantillas->setIconSize(QSize(64, 64));
    m_pPlantillas->setSpacing(5);
    // Icon mode would otherwise let the user drag the templates about.
    m_pPlantillas->setMovement(QListView::Static);
    m_pPlantillas->setResizeMode(QListView::Adjust);
    for (int n = 0; n < NumeroPlantillasBloques; n++) {
        auto *pItem = new QListWidgetItem(QIcon(GetMimeSourceIcosPlantillaBloques(n)), GetDescripcionPlantillaBloques(n), m_pPlantillas);
        // A fixed size keeps the grid regular, however long the descriptions are.
        pItem->setSizeHint(QSize(124, 92));
    }
}

QWidget *VCNuevoFormularioInicioPage::CreaGrupoBotones()
{
    using namespace PlantillasFormulario;
    // The index in the combo is the position number that GetPosicionBotones() returns, so the
    // items must keep this order.
    for (int n = 0; n < NumeroPosiciones; n++)
        m_pPosicion->addItem(QIcon(GetMimeSourcePosicionBotones(n)), GetDescripcionPosicionBotones(n));
    m_pBotones->setChecked(true);
    auto *pGrupo = new QGroupBox(tr("Botones"));
    pGrupo->setFlat(true);
    auto *pFila = new QHBoxLayout(pGrupo);
    pFila->setContentsMargins(0, 4, 0, 0);
    pFila->addWidget(m_pBotones);
    pFila->addSpacing(8);
    pFila->addWidget(new QLabel(tr("Posición:")));
    pFila->addWidget(m_pPosicion, 100);
    return pGrupo;
}

// Serves both the template list and the buttons check box. Disabling a check box doesn't untick
// it, so the user's choices come back when a template with blocks is chosen again.
void VCNuevoFormularioInicioPage::OnPlantillaChanged()
{
    m_pLayouts->setEnabled(!isLastPage());
    m_pBotones->setEnabled(!isLastPage());
    m_pPosicion->setEnabled(!isLastPage() && m_pBotones->isChecked());
    // The change can alter the answers of isLastPage() and nextPage(), though not that of
    // isComplete().
    emit completeStateChanged();
}

// Proposes the table's singular name if the name is empty. The proposal follows the table until the user changes it.
void VCNuevoFormularioInicioPage::ProponeNombre()
{
    // Without a table nothing is proposed, and an earlier proposal stays in the field.
    if (VCMapObjeto const *pTabla = m_pWizard->GetMapTabla())
        m_pNombre->Propone(GetNombreSingularTabla(pTabla).GetCurrentString(true));
}

// Watches the name's editor, where the constructor has installed it. A user who empties the name
// and later returns to the field gets the proposal again. The event is not consumed here.
bool VCNuevoFormularioInicioPage::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::FocusIn && m_pNombre->GetEditor()->text().isEmpty())
        ProponeNombre();
    return VCWizardPage::eventFilter(pObjeto, pEvento);
}

// --- Fields and buttons ------------------------------------------------------------------------------------------------

class VCNuevoFormularioControlesPage : public VCWizardPage
{
    Q_DECLARE_TR_FUNCTIONS(VCNuevoFormularioControlesPage)
public:
    explicit VCNuevoFormularioControlesPage(VCNuevoFormularioWizard *pWizard);

    VCWizardPage *nextPage() override { return m_pWizard->m_pFin; }
    void onActivatedPage() override;

    QList<VCNuevoFormularioWizardBloque *> m_bloques;    // tabs of the blocks, in their order
    // Null until this page is first shown with buttons chosen, and again once it is shown without
    // them.
    VCNuevoFormularioWizardBloqueBotones *m_pBotones = nullptr;

private:
    VCNuevoFormularioWizard *m_pWizard;
    QTabWidget *m_pTabs = new QTabWidget;
    // One model serves the trees of all the blocks, so its ticks and marks are shared and have to
    // be renewed whenever a block opens its popup.
    VCCamposTreeSelectorModel *m_pSelector = new VCCamposTreeSelectorModel(this);
};

VCNuevoFormularioControlesPage::VCNuevoFormularioControlesPage(VCNuevoFormularioWizard *pWizard) : VCWizardPage(pWizard), m_pWizard(pWizard)
{
    (new QVBoxLayout(this))->addWidget(m_pTabs);
}

// Keeps earlier choices, except those for blocks that the first page has removed, or for another table.
void VCNuevoFormularioControlesPage::onActivatedPage()
{
    // Remembered first, because adding and removing tabs below can move the current one.
    const int nActual = m_pTabs->currentIndex();
    VCMapObjeto const *pTabla = m_pWizard->GetMapTabla();
    // Must come before the blocks are reset, since they expand the table's node in this model.
    m_pSelector->setMapTabla(pTabla);
    // Deleting the widget also removes its tab. The exchange leaves null behind, which
    // CreateFormulario() tests for.
    if (!m_pWizard->TieneBotones())
        delete std::exchange(m_pBotones, nullptr);
    else if (!m_pBotones)
        m_pTabs->addTab(m_pBotones = new VCNuevoFormularioWizardBloqueBotones(m_pWizard), tr("Botones"));
    if (m_pBotones)
        m_pBotones->reset();

    // Blocks consist of the table's fields, so without a table there are no block tabs, whatever
    // the template.
    const int nBloques = pTabla ? PlantillasFormulario::GetNumBloquesPlantillaBloques(m_pWizard->GetPlantillaBloques()) : 0;
    // Removes blocks from the end, so that the others keep their number and fields. Going from
    // three blocks to two deletes the third and leaves the first two as they were.
    while (m_bloques.size() > nBloques)
        delete m_bloques.takeLast();
    for (int n = 0; n < nBloques; n++) {
        // Blocks that exist are reused. A new one is inserted at its own number, which keeps the
        // buttons tab last: with two blocks, [Botones] becomes [1, Botones] and then [1, 2,
        // Botones].
        if (n == m_bloques.size()) {
            m_bloques.append(new VCNuevoFormularioWizardBloque(m_pWizard, m_pSelector));
            m_pTabs->insertTab(n, m_bloques.last(), tr("Bloque %1").arg(n + 1));
        }
        m_bloques[n]->reset(n + 1);
    }
    // Returns to the tab that was open, if there still is one at that index. On the first visit
    // nActual is -1, and the first tab opens.
    m_pTabs->setCurrentIndex(nActual >= 0 && nActual < m_pTabs->count() ? nActual : 0);
}

// Defined down here because converting m_pControles to VCWizardPage * needs the complete class.
// With a template other than the empty one, a table or the buttons are enough to show the page of
// fields and buttons; with neither, the page would have no tabs.
VCWizardPage *VCNuevoFormularioInicioPage::nextPage()
{
    return !isLastPage() && (m_pWizard->GetMapTabla() || m_pBotones->isChecked()) ? m_pWizard->m_pControles : m_pWizard->m_pFin;
}

// --- Summary -----------------------------------------------------------------------------------------------------------

namespace {
class VCNuevoFormularioFinPage : public VCWizardPage
{
    // The class is local to this file, so the wizard knows this page as a plain VCWizardPage. It
    // gets its data from the wizard's public getters.
    Q_DECLARE_TR_FUNCTIONS(VCNuevoFormularioFinPage)
public:
    explicit VCNuevoFormularioFinPage(VCNuevoFormularioWizard *pWizard);

    void resetPage() override;
    bool isLastPage() override { return true; }

private:
    void AddFila(QString const &szTitulo, QIcon const &icono, QString const &szTexto);

    VCNuevoFormularioWizard *m_pWizard;
    VCLabelTextIcon *m_pFormulario = new VCLabelTextIcon;
    QFormLayout *m_pFilas = new QFormLayout;
};
}

VCNuevoFormularioFinPage::VCNuevoFormularioFinPage(VCNuevoFormularioWizard *pWizard) : VCWizardPage(pWizard), m_pWizard(pWizard)
{
    m_pFormulario->setIcono(GetIconoTipo(EMITipoMapObjeto::Formulario, 2).pixmap(64));
    m_pFormulario->setBold(true);
    m_pFilas->setLabelAlignment(Qt::AlignRight | Qt::AlignVCenter);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Pulse finalizar para crear el formulario:")));
    pLayout->addWidget(m_pFormulario);
    pLayout->addLayout(m_pFilas);
    pLayout->addStretch();
}

// Adds a row to the summary. The values include a name typed by the user, so they are set as plain
// text and not read as tags.
void VCNuevoFormularioFinPage::AddFila(QString const &szTitulo, QIcon const &icono, QString const &szTexto)
{
    auto *pValor = new VCLabelTextIcon;
    pValor->labelTexto.setTextFormat(Qt::PlainText);
    pValor->setTexto(szTexto);
    pValor->setIcono(icono.pixmap(16));
    m_pFilas->addRow(szTitulo, pValor);
}

// Builds the rows afresh on each call, because the answers may have changed and the rows for the
// table and the buttons are optional.
void VCNuevoFormularioFinPage::resetPage()
{
    using namespace PlantillasFormulario;
    const int nPlantilla = m_pWizard->GetPlantillaBloques(), nPosicion = m_pWizard->GetPosicionBotones();
    m_pFormulario->setTexto(m_pWizard->GetIdentificadorFormulario().GetTexto());
    // removeRow() also deletes the label and the value of the row, so nothing is left over from
    // the last visit.
    while (m_pFilas->rowCount())
        m_pFilas->removeRow(0);
    AddFila(tr("Nombre del formulario:"), GetIconoTipo(EMITipoMapObjeto::Formulario), m_pWizard->GetNombres().GetCurrentString(true));
    if (m_pWizard->GetMapTabla())
        AddFila(tr("Tabla:"), GetIconoTipo(EMITipoMapObjeto::Tabla), m_pWizard->GetIdTabla().ObtenerIDLegible());
    AddFila(tr("Plantilla:"), QIcon(GetMimeSourceIcosPlantillaBloques(nPlantilla)), GetDescripcionPlantillaBloques(nPlantilla));
    if (m_pWizard->TieneBotones())
        AddFila(tr("Posición botones:"), QIcon(GetMimeSourcePosicionBotones(nPosicion)), GetDescripcionPosicionBotones(nPosicion));
}

// --- The wizard --------------------------------------------------------------------------------------------------------

VCNuevoFormularioWizard::VCNuevoFormularioWizard(VCMapCaja *pCaja, VCIdentificadorRef const &tabla, bool bOtraTabla, QWidget *pParent)
    : VCComplexWizard(pParent, QString(), QString())
    , m_pCaja(pCaja)
    , m_pInicio(new VCNuevoFormularioInicioPage(this))
    , m_pControles(new VCNuevoFormularioControlesPage(this))
    , m_pFin(new VCNuevoFormularioFinPage(this))
{
    // Changing the index triggers the first page's handler, which may ask the wizard for the
    // table. This works because m_pInicio is set by now. If no item matches, the entry without a
    // table stays selected.
    for (int n = 0; n < m_pInicio->m_pTablas->count(); n++) {
        if (m_pInicio->m_pTablas->itemData(n).value<VCIdentificadorRef>() == tabla)
            m_pInicio->m_pTablas->setCurrentIndex(n);
    }
    // If bOtraTabla is false, the caller's table can't be changed.
    m_pInicio->m_pTablas->setEnabled(bOtraTabla);
    setWindowTitle(tr("Asistente de nuevo formulario"));
    SetTextoHeaderBox(windowTitle());
    setFirstPage(m_pInicio);
    // Takes the larger value in each direction: a hint of 700 x 400 gives 700 x 580.
    resize(sizeHint().expandedTo(QSize(640, 580)));
}

VCStringsMapIdiomas VCNuevoFormularioWizard::GetNombres() const { return m_pInicio->m_pNombre->getStringsMapIdiomas(); }
VCIdentificadorRef VCNuevoFormularioWizard::GetIdTabla() const { return GetReferenciaDeCombo(m_pInicio->m_pTablas); }
// Looks the table up on each call. The result is null if the reference leads to no table, and
// callers must test for that.
VCMapObjeto const *VCNuevoFormularioWizard::GetMapTabla() const { return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIdTabla()); }
int VCNuevoFormularioWizard::GetPlantillaBloques() const { return m_pInicio->m_pPlantillas->currentRow(); }
bool VCNuevoFormularioWizard::GetGenerarLayouts() const { return m_pInicio->m_pLayouts->isChecked(); }
bool VCNuevoFormularioWizard::TieneBotones() const { return m_pInicio->m_pBotones->isChecked(); }
int VCNuevoFormularioWizard::GetPosicionBotones() const { return m_pInicio->m_pPosicion->currentIndex(); }

VCIdentificadorPrimario VCNuevoFormularioWizard::GetIdentificadorFormulario() const
{
    return VCIdentificadorPrimario(GetNombres().GetCurrentString(true));
}

// Returns one entry for each block of the template, even if the block has no tab. The block tabs
// call this too, to learn which fields are taken.
QList<ConstructorFormulario::tagInfoBloque> VCNuevoFormularioWizard::GetInfoBloques() const
{
    QList<ConstructorFormulario::tagInfoBloque> bloques;
    for (int n = 0; n < PlantillasFormulario::GetNumBloquesPlantillaBloques(GetPlantillaBloques()); n++) {
        // Tabs can remain from an earlier table if the user has since chosen none, hence the test.
        // value(n) gives null past the end of the list, and the block then gets a default entry.
        VCNuevoFormularioWizardBloque const *pBloque = GetMapTabla() ? m_pControles->m_bloques.value(n) : nullptr;
        bloques.append(pBloque ? pBloque->GetInfo() : ConstructorFormulario::tagInfoBloque());
    }
    return bloques;
}

// Reads the answers anew and passes them on in one request.
VCMapObjeto *VCNuevoFormularioWizard::CreateFormulario() const
{
    ConstructorFormulario::Pedido pedido;
    pedido.id = GetIdentificadorFormulario();
    pedido.nombres = GetNombres();
    pedido.tabla = GetIdTabla();
    pedido.nPlantilla = GetPlantillaBloques();
    pedido.bLayouts = GetGenerarLayouts();
    pedido.aBloques = GetInfoBloques();
    pedido.nPosicionBotones = GetPosicionBotones();
    VCNuevoFormularioWizardBloqueBotones const *pBotones = m_pControles->m_pBotones;
    // The buttons tab can outlive the choice of buttons, because the page that deletes it may have
    // been skipped. The check box also stays ticked, though disabled, for the empty template. Both
    // cases leave the buttons out of the request.
    if (pBotones && TieneBotones() && pedido.nPlantilla != PlantillasFormulario::eVacia) {
        pedido.aBotones = pBotones->GetInfoBotones();
        pedido.eAlineacionH = pBotones->GetAlineacionHBotones();
        pedido.eAlineacionV = pBotones->GetAlineacionVBotones();
    }
    return ConstructorFormulario::mapwizard_CreateFormulario(m_pCaja, pedido);
}
