/*
 * Builds the pages of the new table wizard and decides the path through them. The first page asks
 * for names and type; a history table goes from there to the optional fields, the others first to
 * the page for their kind of key. After the key comes the description, except for an extension,
 * which uses its parent's. The page of masters is shown if there are tables to offer, and the last
 * page sums up. Pages keep the input in their widgets, where the wizard reads it when it creates
 * the table.
 */
#include "paginasnuevatabla.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "constructortabla.h"
#include "editviews/base/edicion.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/itemviews/vclistboxcheck.h"
#include <QButtonGroup>
#include <QCheckBox>
#include <QComboBox>
#include <QGridLayout>
#include <QGroupBox>
#include <QRadioButton>

static QString DescriptorDeTabla(VCMapObjeto const *pTabla)
{
    QString szDescriptor;
    pTabla->GetFullDescriptor(szDescriptor);
    return szDescriptor;
}

static QCheckBox *AddCasillaMarcada(QLayout *pLayout, QString const &szTexto, bool bMarcada = true)
{
    // Created without a parent: the widget that holds the layout becomes its owner.
    auto *pCasilla = new QCheckBox(szTexto);
    pCasilla->setChecked(bMarcada);
    pLayout->addWidget(pCasilla);
    return pCasilla;
}

static QVBoxLayout *AddGrupoDePagina(QLayout *pLayout, QGroupBox *pGrupo)
{
    pLayout->addWidget(pGrupo);
    // The returned layout belongs to the group, so what is added to it appears inside the frame.
    return new QVBoxLayout(pGrupo);
}

static QCheckBox *AddIndiceDelNombre(QLayout *pLayout, int nIndice)
{
    // Same order as VCPlanTabla::EIndiceNombre, since the index number picks the text.
    const QString aszTextos[] = {VCNuevaTablaWizard::tr("Índice alfabético"), VCNuevaTablaWizard::tr("Índice de palabras"),
                                 VCNuevaTablaWizard::tr("Índice de trozos de palabras")};
    // Without an argument EscribeEnLatin() judges the user's language alone. With Russian, for
    // example, the alphabetical index starts ticked and the two indexes of words don't.
    return AddCasillaMarcada(pLayout, aszTextos[nIndice], nIndice == VCPlanTabla::eAlfabetico || EscribeEnLatin());
}

VCNuevaTablaWizardPage::VCNuevaTablaWizardPage(VCNuevaTablaWizard *pWizard)
    : VCWizardPage(pWizard), m_pWizard(pWizard), m_pLayout(new QVBoxLayout(this))
{
}

VCEditBrowserIdiomas *VCNuevaTablaWizardPage::Obligatorio(VCEditBrowserIdiomas *pEdit)
{
    // Typing in the edit makes the wizard ask isComplete() again. The edit is returned so that
    // constructors can register it while they initialise their members.
    connect(pEdit, &VCEditBrowserIdiomas::textChanged, this, &VCWizardPage::completeStateChanged);
    m_obligatorios.append(pEdit);
    return pEdit;
}

bool VCNuevaTablaWizardPage::isComplete()
{
    // A page without required edits is complete, because none_of() is true for an empty list.
    return std::none_of(m_obligatorios.cbegin(), m_obligatorios.cend(), [](VCEditBrowserIdiomas *pEdit) {
        return pEdit->getStringsMapIdiomas().GetCurrentString(true).isEmpty();
    });
}

// --- Names and kind ------------------------------------------------------------------------------------------------------

VCNuevaTablaInicioPage::VCNuevaTablaInicioPage(VCNuevaTablaWizard *pWizard)
    : VCNuevaTablaWizardPage(pWizard)
    , m_pPlural(Obligatorio(pWizard->createEdit({})))
    , m_pSingular(Obligatorio(pWizard->createEdit({})))
    , m_pTipos(new QListWidget)
{
    auto *pNombres = new QGridLayout;
    m_pLayout->addLayout(pNombres);
    pNombres->addWidget(new QLabel(VCNuevaTablaWizard::tr("Nombre plural:")), 0, 0);
    pNombres->addWidget(new QLabel(VCNuevaTablaWizard::tr("Nombre singular:")), 0, 1);
    pNombres->addWidget(m_pPlural, 1, 0);
    pNombres->addWidget(m_pSingular, 1, 1);
    m_pLayout->addWidget(new QLabel(VCNuevaTablaWizard::tr("Tipo de tabla:")));
    m_pLayout->addWidget(m_pTipos, 1);
    // The row number is the type: GetTipo() returns it, and CreateTabla() translates it by
    // position. Keep the rows in the same order as the wizard's enum and the list in
    // CreateTabla().
    m_pTipos->addItems({VCNuevaTablaWizard::tr("Maestro normal con clave numérica"), VCNuevaTablaWizard::tr("Submaestro"),
                        VCNuevaTablaWizard::tr("Maestro con clave arbolada"), VCNuevaTablaWizard::tr("Histórico"),
                        VCNuevaTablaWizard::tr("Maestro de extensión")});
    m_pTipos->setSpacing(2);
    connect(m_pTipos, &QListWidget::itemSelectionChanged, this, &VCWizardPage::completeStateChanged);
    // The Tab key makes a row current without selecting it.
    connect(m_pTipos, &QListWidget::currentRowChanged, this, [this](int nFila) {
        // The row is current by now, so this call changes the selection without emitting
        // currentRowChanged again.
        m_pTipos->setCurrentRow(nFila, QItemSelectionModel::ClearAndSelect);
    });
}

// -1 while no row is current, which keeps the page incomplete.
int VCNuevaTablaInicioPage::GetTipo() const { return m_pTipos->currentRow(); }
bool VCNuevaTablaInicioPage::isComplete() { return GetTipo() >= 0 && VCNuevaTablaWizardPage::isComplete(); }
void VCNuevaTablaInicioPage::onPostActivatedPage() { m_pPlural->setFocus(); }

QString VCNuevaTablaInicioPage::GetNombreAsistente() const
{
    // currentItem() is null without a current row, so that case has to return first.
    return GetTipo() < 0 ? QString() : VCNuevaTablaWizard::tr("Tipo de tabla:") + QLatin1Char(' ') + m_pTipos->currentItem()->text();
}

VCWizardPage *VCNuevaTablaInicioPage::nextPage()
{
    if (GetTipo() == VCNuevaTablaWizard::eSinTipo)
        return m_pWizard->m_pFin;
    // A history table has no key and no description, so both pages are skipped.
    if (GetTipo() == VCNuevaTablaWizard::eHistorico)
        return m_pWizard->m_pCampos;
    return m_pWizard->GetPaginaClave();
}

// --- Keys ----------------------------------------------------------------------------------------------------------------

VCNuevaTablaClavePage::VCNuevaTablaClavePage(VCNuevaTablaWizard *pWizard, bool bConPadre)
    : VCNuevaTablaWizardPage(pWizard)
    , m_pCampo(Obligatorio(pWizard->createEditCodigo()))
    , m_pIndice(Obligatorio(pWizard->createEditCodigo()))
    , m_pDatos(AddGrupoDePagina(m_pLayout, pWizard->createGroupBoxDatosClave()))
{
    // The combo exists just for the kinds of key that refer to a parent. The other code tests
    // m_pPadre for null to tell them apart.
    if (bConPadre) {
        m_pPadre = new QComboBox;
        LlenaComboTablasPadre();
        m_pDatos->addWidget(new QLabel(VCNuevaTablaWizard::tr("Tabla de datos padre:")));
        m_pDatos->addWidget(m_pPadre);
    }
    m_pDatos->addWidget(pWizard->createLabelNombreCampo());
    m_pDatos->addWidget(m_pCampo);
    m_pDatos->addWidget(pWizard->createLabelNombreIndice());
    m_pDatos->addWidget(m_pIndice);
    m_pLayout->addStretch();
}

void VCNuevaTablaClavePage::LlenaComboTablasPadre()
{
    // The full identifier travels as item data. It is what the wizard and onTablaPadreChanged()
    // read back, so the visible text can change freely.
    for (VCMapObjeto const *pTabla : m_pWizard->GetTablasMaestras())
        m_pPadre->addItem(GetIconoTipo(EMITipoMapObjeto::Tabla), DescriptorDeTabla(pTabla), QVariant::fromValue(pTabla->GetFullID()));
}

void VCNuevaTablaClavePage::AddLongitudes(QMap<int, QString> const &textos, int nElegida)
{
    QVBoxLayout *pLayout = AddGrupoDePagina(m_pDatos, new QGroupBox(VCNuevaTablaWizard::tr("Longitud / Rango")));
    m_pLongitudes = new QButtonGroup(this);
    // QMap iterates by ascending key, so the buttons go from the shortest length to the longest.
    // The key becomes the button's id, from which the wizard gets the bytes.
    for (auto it = textos.begin(); it != textos.end(); ++it) {
        m_pLongitudes->addButton(new QRadioButton(it.value()), it.key());
        pLayout->addWidget(m_pLongitudes->button(it.key()));
    }
    // nElegida must be one of the keys, as button() returns null for an unknown id. With one
    // button checked from the start, checkedId() gives a real length.
    m_pLongitudes->button(nElegida)->setChecked(true);
}

void VCNuevaTablaClavePage::AddLongitudesNumericas(int nMaxima, int nElegida)
{
    m_pNumeracion = AddCasillaMarcada(m_pDatos, VCNuevaTablaWizard::tr("&Numeración automática"));
    // The limits are those of unsigned integers: two bytes reach 65,535 and three reach
    // 16,777,215.
    QMap<int, QString> textos {{1, VCNuevaTablaWizard::tr("1 bytes - 255")},
                               {2, VCNuevaTablaWizard::tr("2 bytes - 65.535")},
                               {3, VCNuevaTablaWizard::tr("3 bytes - 16,7 millones")}};
    // The fourth length is added for a maximum of exactly 4; any other value leaves the three
    // above.
    if (nMaxima == 4)
        textos.insert(4, VCNuevaTablaWizard::tr("4 bytes - 4.000 millones"));
    AddLongitudes(textos, nElegida);
}

VCWizardPage *VCNuevaTablaClavePage::nextPage() { return m_pWizard->m_pDescripcion; }
// A combo with items has a current one from the start. The test fails if there are no master
// tables, and then a sub-master or extension can't be completed.
bool VCNuevaTablaClavePage::isComplete() { return (!m_pPadre || m_pPadre->currentIndex() >= 0) && VCNuevaTablaWizardPage::isComplete(); }

VCNuevaTablaClaveMaestroPage::VCNuevaTablaClaveMaestroPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaClavePage(pWizard, false)
{
    // Up to 4 bytes, with 3 chosen at first.
    AddLongitudesNumericas(4, 3);
}

VCNuevaTablaClaveSubmaestroPage::VCNuevaTablaClaveSubmaestroPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaClavePage(pWizard, true)
{
    // A sub-master offers at most 3 bytes and starts with 2, room for 65,535 codes.
    AddLongitudesNumericas(3, 2);
}

VCNuevaTablaClaveArbolPage::VCNuevaTablaClaveArbolPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaClavePage(pWizard, false)
{
    // Each pair of bytes holds three characters, so 4 bytes give 6. There is no box for automatic
    // numbering, and m_pNumeracion stays null.
    AddLongitudes({{2, VCNuevaTablaWizard::tr("2 bytes - 1 a 3 caracteres")}, {4, VCNuevaTablaWizard::tr("4 bytes - 1 a 6")},
                   {6, VCNuevaTablaWizard::tr("6 bytes - 1 a 9")}, {8, VCNuevaTablaWizard::tr("8 bytes - 1 a 12")}}, 4);
}

VCNuevaTablaMaestroExtensionPage::VCNuevaTablaMaestroExtensionPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaClavePage(pWizard, true)
{
    QVBoxLayout *pLayout = AddGrupoDePagina(m_pLayout, new QGroupBox(VCNuevaTablaWizard::tr("Otros índices")));
    // The list must be filled before onTablaPadreChanged() runs, since that method takes its first
    // element.
    for (int n = 0; n < VCPlanTabla::NumeroIndicesNombre; n++)
        m_indices.append(AddIndiceDelNombre(pLayout, n));
    // The base constructor filled the combo before the signal was connected, so the first parent
    // has to be handled by hand.
    if (m_pPadre->count())
        onTablaPadreChanged(0);
    connect(m_pPadre, QOverload<int>::of(&QComboBox::currentIndexChanged), this, &VCNuevaTablaMaestroExtensionPage::onTablaPadreChanged);
}

// The description page is left out: the name is a field of the parent.
VCWizardPage *VCNuevaTablaMaestroExtensionPage::nextPage() { return m_pWizard->m_pCampos; }

void VCNuevaTablaMaestroExtensionPage::onTablaPadreChanged(int nIndex)
{
    VCMapObjeto const *pPadre = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, m_pPadre->itemData(nIndex).value<VCIdentificadorRef>());
    // The key field takes the parent's singular name, which replaces whatever the user had written
    // for the previous parent.
    m_pCampo->setStringsMapIdiomas(pPadre ? GetNombreSingularTabla(pPadre) : VCStringsMapIdiomas());
    // Disabling the group disables its check boxes but keeps their ticks.
    // HayQueCrearIndiceComplejo() looks at isEnabled(), so those ticks don't count until a parent
    // with a name field is chosen.
    m_indices.first()->parentWidget()->setEnabled(pPadre && GetCampoNombre(pPadre));
    emit completeStateChanged();
}

// --- Description and optional fields -------------------------------------------------------------------------------------

VCNuevaTablaDescripcionPage::VCNuevaTablaDescripcionPage(VCNuevaTablaWizard *pWizard)
    : VCNuevaTablaWizardPage(pWizard), m_pCampo(pWizard->createEdit(VCNuevaTablaWizard::tr("Nombre")))
{
    // None of the edits here is registered with Obligatorio(), so this page doesn't hold the user
    // back.
    const QStringList aszNombres {VCNuevaTablaWizard::tr("Alfabético"), VCNuevaTablaWizard::tr("Palabras"),
                                  VCNuevaTablaWizard::tr("Trozos de palabras")};
    QVBoxLayout *pLayout = AddGrupoDePagina(m_pLayout, new QGroupBox(VCNuevaTablaWizard::tr("Datos de la descripción")));
    pLayout->addWidget(pWizard->createLabelNombreCampo());
    pLayout->addWidget(m_pCampo);
    // Check boxes and name edits are two parallel lists, both indexed by
    // VCPlanTabla::EIndiceNombre.
    for (int n = 0; n < aszNombres.size(); n++) {
        pLayout->addSpacing(8);
        m_indices.append(AddIndiceDelNombre(pLayout, n));
        m_nombres.append(pWizard->createEdit(aszNombres.at(n)));
        pLayout->addWidget(pWizard->createLabelNombreIndice());
        pLayout->addWidget(m_nombres.last());
    }
    m_pLayout->addStretch();
}

VCWizardPage *VCNuevaTablaDescripcionPage::nextPage() { return m_pWizard->m_pCampos; }

VCNuevaTablaCamposPage::VCNuevaTablaCamposPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaWizardPage(pWizard)
{
    auto *pGrupo = new QGroupBox(VCNuevaTablaWizard::tr("Campos a crear"));
    auto *pRejilla = new QGridLayout(pGrupo);
    const auto casilla = [this, pRejilla](QString const &szTexto, int nFila, int nColumna) {
        auto *pCasilla = new QCheckBox(szTexto);
        pRejilla->addWidget(pCasilla, nFila, nColumna);
        // All the boxes share one handler, which recomputes both dependencies whichever box
        // changed.
        connect(pCasilla, &QCheckBox::stateChanged, this, &VCNuevaTablaCamposPage::EnDisableControles);
        return pCasilla;
    };
    m_pFecha = casilla(VCNuevaTablaWizard::tr("Fecha"), 0, 0);
    m_pIndiceFecha = casilla(VCNuevaTablaWizard::tr("Índice"), 0, 1);
    m_pObservaciones = casilla(VCNuevaTablaWizard::tr("Observaciones"), 1, 0);
    m_pFoto = casilla(VCNuevaTablaWizard::tr("Foto"), 2, 0);
    m_pTelefono = casilla(VCNuevaTablaWizard::tr("Teléfono"), 3, 0);
    m_pIndiceTelefono = casilla(VCNuevaTablaWizard::tr("Índice"), 3, 1);
    m_pLayout->addWidget(pGrupo);
    m_pLayout->addStretch();
    // The signal comes with changes, so the initial state, with both index boxes disabled, has to
    // be set here.
    EnDisableControles();
}

void VCNuevaTablaCamposPage::EnDisableControles()
{
    // An index box keeps its tick while disabled. That does no harm because CampoOpcionalElegido()
    // looks at the field's box first.
    m_pIndiceFecha->setEnabled(m_pFecha->isChecked());
    m_pIndiceTelefono->setEnabled(m_pTelefono->isChecked());
}

VCWizardPage *VCNuevaTablaCamposPage::nextPage()
{
    // This call has a side effect: it fills the list anew, as the tables to leave out depend on
    // the parent chosen earlier. Ticks from an earlier visit are gone.
    if (m_pWizard->LlenaListMaestros())
        return m_pWizard->m_pEnlaces;
    return m_pWizard->m_pFin;
}

// --- Masters and summary -------------------------------------------------------------------------------------------------

VCNuevaTablaEnlacesPage::VCNuevaTablaEnlacesPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaWizardPage(pWizard), m_pMaestros(new VCListBoxCheck)
{
    m_pLayout->addWidget(new QLabel(VCNuevaTablaWizard::tr("Tablas maestras:")));
    m_pLayout->addWidget(m_pMaestros, 1);
}

VCWizardPage *VCNuevaTablaEnlacesPage::nextPage() { return m_pWizard->m_pFin; }

// Lists the master tables, without those that the key refers to already.
bool VCNuevaTablaEnlacesPage::LlenaListMaestros()
{
    QList<VCMapObjeto const *> ascendientes;
    VCMapObjeto const *pPadre = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, m_pWizard->GetIdTablaPadre());
    // Climbs from parent to grandparent. If the new table hangs from B and B from A, both A and B
    // are left out of the list. The contains() test ends the loop if the parents form a circle.
    while (pPadre && !ascendientes.contains(pPadre)) {
        ascendientes.append(pPadre);
        pPadre = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaDatosPadre(pPadre));
    }
    m_pMaestros->clear();
    for (VCMapObjeto const *pTabla : m_pWizard->GetTablasMaestras()) {
        // Compares pointers, so it relies on the registry and the box giving the same object for a
        // table.
        if (!ascendientes.contains(pTabla))
            m_pMaestros->addItem(GetIconoTipo(EMITipoMapObjeto::Tabla), DescriptorDeTabla(pTabla), false, QVariant::fromValue(pTabla->GetFullID()));
    }
    return m_pMaestros->count() > 0;
}

QList<VCIdentificadorRef> VCNuevaTablaEnlacesPage::GetMarcados() const
{
    // Empty if the page was skipped for lack of masters, since the list has no items then.
    QList<VCIdentificadorRef> marcados;
    for (int i = 0; i < m_pMaestros->count(); i++) {
        if (m_pMaestros->item(i)->checkState() == Qt::Checked)
            marcados.append(m_pMaestros->item(i)->data(Qt::UserRole).value<VCIdentificadorRef>());
    }
    return marcados;
}

VCNuevaTablaFinPage::VCNuevaTablaFinPage(VCNuevaTablaWizard *pWizard) : VCNuevaTablaWizardPage(pWizard), m_pTabla(new VCLabelTextIcon)
{
    m_pTabla->setIcono(GetIconoTipo(EMITipoMapObjeto::Tabla, 1).pixmap(32));
    m_pTabla->setBold(true);
    m_pLayout->addWidget(new QLabel(VCNuevaTablaWizard::tr("Pulse finalizar para crear la tabla:")));
    m_pLayout->addWidget(m_pTabla);
    // The labels show text written by the user. As plain text, a name such as "<b>" is shown
    // literally instead of being taken for markup.
    for (QLabel **ppTexto : {&m_pPlural, &m_pSingular, &m_pTipo}) {
        *ppTexto = new QLabel;
        (*ppTexto)->setTextFormat(Qt::PlainText);
        m_pLayout->addWidget(*ppTexto);
    }
    m_pLayout->addStretch();
}

void VCNuevaTablaFinPage::resetPage()
{
    // The identifier comes from the plural name. If it is taken, the table gets a number added on
    // creation, so this text can differ from the final one.
    m_pTabla->setTexto(m_pWizard->GetIdentificadorTabla().GetTexto());
    m_pPlural->setText(m_pWizard->m_pInicio->m_pPlural->getStringsMapIdiomas().GetCurrentString(true));
    m_pSingular->setText(m_pWizard->m_pInicio->m_pSingular->getStringsMapIdiomas().GetCurrentString(true));
    m_pTipo->setText(m_pWizard->GetNombreAsistente());
}
