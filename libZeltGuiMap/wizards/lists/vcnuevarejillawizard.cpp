/*
 * Creates a grid in a box in four steps: table, name and forms; fields; colours; confirmation. The
 * grid is a real object of the box from the constructor on, and the steps write into it. The first
 * two pages are saved when the user goes on, while the colours are applied at once, so the preview
 * can show the grid itself. Unless the wizard is accepted, the destructor removes the grid and
 * restores the box's unmodified state.
 */
#include "vcnuevarejillawizard.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "combosasistente.h"
#include "editviews/base/edicion.h"
#include "editviews/grid/vcmaprejillaedicion.h"
#include "model/values/vccolor.h"
#include "model/values/vcgestorpaletas.h"
#include "model/vcmapobjdetabla.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "shell/widgets/vclabeltexticon.h"
#include "vcnuevarejillacampospage.h"
#include <QComboBox>
#include <QEvent>
#include <QFormLayout>
#include <QGroupBox>

namespace {
// The values are positions in paginas as well as the steps given to createPage(). PasosRejilla is
// the number of pages and must stay last.
enum EPasoRejilla { ePasoInicio, ePasoCampos, ePasoEstilos, ePasoFin, PasosRejilla };
}

// IsModified() has to be read before NewObjeto() changes the box, or the destructor couldn't
// restore the earlier state. The declaration order of the members decides this, not the order of
// this list.
VCNuevaRejillaWizard::VCNuevaRejillaWizard(VCMapCaja *pCaja, VCIdentificadorRef const &tabla, bool bOtraTabla, QWidget *pParent)
    : VCSimpleWizard(pParent), m_pCaja(pCaja), m_bCajaModificada(pCaja->IsModified()), m_pRejilla(pCaja->NewObjeto(EMITipoMapObjeto::Rejilla))
{
    titulo = tr("Asistente de nueva rejilla");
    SetTextoHeaderBox(titulo);
    setWindowTitle(titulo);
    // The first page must exist after this call, because the next lines use the combo box that
    // CreaPaginaInicio() creates.
    setNumPages(PasosRejilla);
    // Choosing another table here also refills the forms through currentIndexChanged. If no item
    // matches, the current table stays.
    for (int n = 0; n < m_pTablas->count(); n++) {
        if (m_pTablas->itemData(n).value<VCIdentificadorRef>() == tabla)
            m_pTablas->setCurrentIndex(n);
    }
    m_pTablas->setEnabled(bOtraTabla);
    // The button stays disabled until textChanged reports a name that isn't empty.
    setButtonEnabled(false);
    resize(640, 580);
}

VCNuevaRejillaWizard::~VCNuevaRejillaWizard()
{
    if (result() == Accepted)
        return;
    // With all four pages created, this deletes those at positions 3 and 2 and leaves the first
    // two.
    while (paginas.size() > ePasoEstilos)                 // deletes the preview before the grid that it shows
        delete paginas.takeLast();
    m_pCaja->DeleteObjeto(m_pRejilla);
    // If the box already had changes before the wizard opened, it must stay marked as modified.
    if (!m_bCajaModificada)
        m_pCaja->SetUnModified();
}

QWidget *VCNuevaRejillaWizard::createPage(int nPaso)
{
    switch (nPaso) {
    case ePasoInicio: return CreaPaginaInicio();
    // The page is built for the table that is selected at this moment.
    case ePasoCampos: return m_pCampos = new VCNuevaRejillaCamposPage(GetTabla(), this);
    case ePasoEstilos: return CreaPaginaEstilos();
    case ePasoFin: return CreaPaginaFin();
    default: return nullptr;
    }
}

void VCNuevaRejillaWizard::nextButtonClicked()
{
    // The page being left is saved before the base class goes on, because later pages read the
    // grid: the colours are set on the columns that ModificaMapInfo() creates, and the last page
    // shows the identifier set by GuardaInicio().
    if (paginas.size() - 1 == ePasoInicio)
        GuardaInicio();
    else if (paginas.size() - 1 == ePasoCampos)
        m_pCampos->ModificaMapInfo(m_pRejilla);
    VCSimpleWizard::nextButtonClicked();
}

VCIdentificadorPrimario VCNuevaRejillaWizard::GetIdentificadorRejilla() const
{
    // The identifier is derived from the name typed by the user; there is no separate editor for
    // it.
    return VCIdentificadorPrimario(GetNombresRejilla().GetCurrentString(true));
}

VCStringsMapIdiomas VCNuevaRejillaWizard::GetNombresRejilla() const { return m_pNombre->getStringsMapIdiomas(); }
VCIdentificadorRef VCNuevaRejillaWizard::GetIdTablaRejilla() const { return GetReferenciaDeCombo(m_pTablas); }
// The result is tested for null before its name is read, and the fields page accepts a null table.
VCMapObjeto const *VCNuevaRejillaWizard::GetTabla() const { return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIdTablaRejilla()); }
VCMapObjeto const *VCNuevaRejillaWizard::GetMapObjetoCampo(int nLugar) const { return m_pCampos ? m_pCampos->GetMapObjetoCampo(nLugar) : nullptr; }

// --- Table, name and forms ---------------------------------------------------------------------------------------------

QWidget *VCNuevaRejillaWizard::CreaPaginaInicio()
{
    auto *pPagina = new QWidget(this);
    auto *pGrupo = new QGroupBox(tr("Formularios"));
    auto *pLayout = new QFormLayout(pPagina), *pFormularios = new QFormLayout(pGrupo);
    pLayout->setRowWrapPolicy(QFormLayout::WrapAllRows);
    pFormularios->setRowWrapPolicy(QFormLayout::WrapAllRows);
    pLayout->addRow(tr("Tabla:"), m_pTablas = new QComboBox);
    pLayout->addRow(tr("Nombre:"), m_pNombre = new VCEditBrowserIdiomas);
    pLayout->addRow(pGrupo);
    pFormularios->addRow(tr("Alta:"), m_apFormularios[0] = new QComboBox);
    pFormularios->addRow(tr("Modificación:"), m_apFormularios[1] = new QComboBox);
    pFormularios->addRow(tr("Baja:"), m_apFormularios[2] = new QComboBox);

    AddObjetosACombo(m_pTablas, m_pCaja, EMITipoMapObjeto::Tabla);
    // Needs the tables in their combo box and the name editor already created, since it reads
    // both.
    FillComboForms();
    m_pNombre->setIdiomas(m_pCaja);
    m_pNombre->GetEditor()->installEventFilter(this);
    // Connected only after the first filling. Adding the first table already changes the current
    // index and would run FillComboForms() too early.
    connect(m_pTablas, QOverload<int>::of(&QComboBox::currentIndexChanged), this, &VCNuevaRejillaWizard::FillComboForms);
    connect(m_pNombre->GetEditor(), &QLineEdit::textChanged, this, [this](QString const &szNombre) { setButtonEnabled(!szNombre.isEmpty()); });
    return pPagina;
}

void VCNuevaRejillaWizard::FillComboForms()
{
    const VCIdentificadorRef tabla = GetIdTablaRejilla();
    for (QComboBox *pCombo : m_apFormularios) {
        pCombo->clear();
        // The first item added to an empty combo box becomes current, so a change of table sets
        // all three forms back to none.
        pCombo->addItem(tr(".Ninguno"), QVariant::fromValue(VCIdentificadorRef()));
        AddObjetosACombo(pCombo, m_pCaja, EMITipoMapObjeto::Formulario, &tabla);
    }
    if (GetTabla() && m_pNombre->SiguePropuesto())
        m_pNombre->Propone(GetTabla()->GetNombre());
}

// Proposes the table's name if the name is empty. The proposal follows the table until the user changes it.
bool VCNuevaRejillaWizard::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::FocusIn && pObjeto == m_pNombre->GetEditor() && m_pNombre->GetEditor()->text().isEmpty() && GetTabla())
        m_pNombre->Propone(GetTabla()->GetNombre());
    // The event continues in both cases, so the editor still handles the focus itself.
    return VCSimpleWizard::eventFilter(pObjeto, pEvento);
}

void VCNuevaRejillaWizard::GuardaInicio()
{
    // The numbers follow the order in CreaPaginaInicio(): 0 for Alta, 1 for Modificación, 2 for
    // Baja. With ".Ninguno" the reference inside is empty.
    const auto formulario = [this](int n) { return VCIdentificadorTotal(EMITipoMapObjeto::Formulario, GetReferenciaDeCombo(m_apFormularios[n])); };
    // With an empty identifier the grid keeps the one it already has.
    if (!GetIdentificadorRejilla().IsEmpty())
        m_pRejilla->SetIdentificador(GetIdentificadorRejilla(), true);
    m_pRejilla->SetNombres(GetNombresRejilla());
    // static_cast checks nothing at run time, so the object created for Rejilla must really be a
    // VCMapObjDeTabla.
    static_cast<VCMapObjDeTabla *>(m_pRejilla)->SetTablaAsociada(GetIdTablaRejilla());
    SetFormularioAltaRejilla(m_pRejilla, formulario(0));
    SetFormularioModificacionRejilla(m_pRejilla, formulario(1));
    SetFormularioBajaRejilla(m_pRejilla, formulario(2));
}

// --- Colours -----------------------------------------------------------------------------------------------------------

QWidget *VCNuevaRejillaWizard::CreaPaginaEstilos()
{
    auto *pPaletas = new QComboBox;
    const std::pair<QString, QPalette::ColorGroup> aDelSistema[] = {
        {tr("Paleta del sistema (colores activos)"), QPalette::Active},
        {tr("Paleta del sistema (colores deshabilitados)"), QPalette::Disabled},
        {tr("Paleta del sistema (colores inactivos)"), QPalette::Inactive}};
    for (auto const &[szNombre, eGrupo] : aDelSistema) {
        // Only the group matters in these items, because SetPaletaColores() replaces the role for
        // each part of the grid.
        VCColor color(QPalette::Window);
        color.m_nGrupo = eGrupo;
        pPaletas->addItem(szNombre, QVariant::fromValue(color));
    }
    VCGestorPaletas deCajas;
    m_pCaja->CargaGestorAllPaletasUid(deCajas);
    // The box's own palettes are identified by their key, which goes into the colour as its value.
    for (QString const &szClave : deCajas.m_mapPaletas.keys()) {
        VCColor color;
        color.m_nTipo = VCColor::RolPaleta;
        color.m_valor = szClave;
        pPaletas->addItem(VCGestorPaletas::GetDescripcionPaleta(szClave), QVariant::fromValue(color));
    }

    auto *pPrevia = new VCMapRejillaEdicionTableView;
    auto *pModelo = new VCMapRejillaEdicionModel(pPrevia);
    pPrevia->setModel(pModelo);
    pPrevia->horizontalHeader()->setSectionResizeMode(QHeaderView::Fixed);
    // Captures by value because it runs long after this function has returned, when references to
    // its local variables would be invalid.
    const auto aplica = [=] {
        SetPaletaColores(pPaletas->currentData().value<VCColor>());
        pModelo->SetMapRejilla(m_pRejilla);
    };
    // With pPrevia as context, the connection ends when the preview is deleted, so the lambda
    // can't use its model afterwards.
    connect(pPaletas, QOverload<int>::of(&QComboBox::currentIndexChanged), pPrevia, aplica);
    // The first palette is already current and sends no signal, so it is applied here. The grid
    // therefore gets its colours even if the user changes nothing.
    aplica();

    auto *pPagina = new QWidget(this);
    auto *pEstilos = new QGroupBox(tr("Estilos")), *pVista = new QGroupBox(tr("Vista previa"));
    (new QFormLayout(pEstilos))->addRow(tr("Colores"), pPaletas);
    (new QVBoxLayout(pVista))->addWidget(pPrevia);
    auto *pLayout = new QVBoxLayout(pPagina);
    pLayout->addWidget(pEstilos);
    pLayout->addWidget(pVista, 1);
    return pPagina;
}

// Sets roles of a palette, not fixed colours, so that the grid follows changes of the palette.
void VCNuevaRejillaWizard::SetPaletaColores(VCColor color)
{
    // Changes only the role in the local copy and returns it, so each part keeps the chosen group
    // or palette. With the disabled system palette, the heading gets Window, Light and Shadow of
    // the Disabled group.
    const auto rol = [&color](QPalette::ColorRole eRol) {
        color.m_nRol = quint8(eRol);
        return color;
    };
    SetColorCaraCabeceraRejilla(m_pRejilla, rol(QPalette::Window));
    SetColorLuzCabeceraRejilla(m_pRejilla, rol(QPalette::Light));
    SetColorSombraCabeceraRejilla(m_pRejilla, rol(QPalette::Shadow));
    SetColorFondoCuerpoRejilla(m_pRejilla, rol(QPalette::Base));
    SetColorFondoParCuerpoRejilla(m_pRejilla, rol(QPalette::AlternateBase));
    SetColorLineasRejilla(m_pRejilla, rol(QPalette::WindowText));
    SetColorFondoPieRejilla(m_pRejilla, rol(QPalette::Base));
    // Reaches only columns that exist now, so the fields must have been saved first.
    for (int n = 0; n < NumeroColumnasRejilla(m_pRejilla); n++) {
        SetColorTextoCabeceraColumna(GetColumnaRejilla(m_pRejilla, n), rol(QPalette::Text));
        SetColorCuerpoColumna(GetColumnaRejilla(m_pRejilla, n), rol(QPalette::Text));
    }
}

QWidget *VCNuevaRejillaWizard::CreaPaginaFin()
{
    auto *pRejilla = new VCLabelTextIcon;
    pRejilla->setIcono(GetIconoTipo(EMITipoMapObjeto::Rejilla, 1).pixmap(32));
    // Shows the identifier that the grid really has, not the text in the name editor. The local
    // pRejilla is only the label.
    pRejilla->setTexto(m_pRejilla->GetIdentificador().GetTexto());
    auto *pPagina = new QWidget(this);
    auto *pLayout = new QVBoxLayout(pPagina);
    pLayout->addWidget(new QLabel(tr("Pulse finalizar para crear la rejilla:")));
    pLayout->addWidget(pRejilla);
    pLayout->addStretch();
    return pPagina;
}
