/*
 * Runs the new table wizard: creates its pages, gives them shared helpers and gathers their input
 * into a plan for ConstruyeTabla(). The getters ask the key page of the chosen type, and return an
 * empty or zero value where that type has no such page or widget. Input left on pages of other
 * types can reach the plan, but ConstruyeTabla() ignores what the type doesn't use. Nothing is
 * created in the box until CreateTabla() is called.
 */
#include "vcnuevatablawizard.h"
#include "boxes/vcmapcaja.h"
#include "constructortabla.h"
#include "paginasnuevatabla.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "shell/vcwaitcursor.h"
#include "wizards/lists/combosasistente.h"
#include <QButtonGroup>
#include <QCheckBox>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>

VCNuevaTablaWizard::VCNuevaTablaWizard(VCMapCaja *pCaja, QWidget *pParent) : VCComplexWizard(pParent, QString(), QString()), m_pCaja(pCaja)
{
    // The page constructors call back into this object for edits and master tables, which need
    // m_pCaja. It is set in the initialiser list for that reason.
    m_pInicio = new VCNuevaTablaInicioPage(this);
    m_clave[eMaestro] = new VCNuevaTablaClaveMaestroPage(this);
    m_clave[eSubmaestro] = new VCNuevaTablaClaveSubmaestroPage(this);
    m_clave[eArbol] = new VCNuevaTablaClaveArbolPage(this);
    // The same page under two names: m_pExtension gives access to its index boxes, which the base
    // of the key pages doesn't have.
    m_clave[eExtension] = m_pExtension = new VCNuevaTablaMaestroExtensionPage(this);
    m_pDescripcion = new VCNuevaTablaDescripcionPage(this);
    m_pCampos = new VCNuevaTablaCamposPage(this);
    m_pEnlaces = new VCNuevaTablaEnlacesPage(this);
    m_pFin = new VCNuevaTablaFinPage(this);
    setFirstPage(m_pInicio);
    SetTextoHeaderBox(tr("Asistente de nueva tabla"));
    setWindowTitle(tr("Asistente de nueva tabla"));
    // If the description page wants 420 pixels and the first page 300, the window starts 120
    // taller. A negative difference is ignored.
    const int nCrece = m_pDescripcion->sizeHint().height() - m_pInicio->sizeHint().height();       // keeps the buttons in place
    // A quarter wider than the hint: 800 becomes 1000.
    resize(sizeHint().width() * 10 / 8, sizeHint().height() + qMax(0, nCrece));
}

// --- Functions for the pages ---------------------------------------------------------------------------------------------

VCEditBrowserIdiomas *VCNuevaTablaWizard::createEdit(QString const &szTexto) const
{
    auto *pEdit = new VCEditBrowserIdiomas;
    // The edit takes its languages from the box, so it has to know them before it receives a text.
    pEdit->setIdiomas(m_pCaja);
    if (!szTexto.isEmpty())
        pEdit->setStringsMapIdiomas(VCStringsMapIdiomas(szTexto));
    pEdit->GetEditor()->deselect();
    return pEdit;
}

QGroupBox *VCNuevaTablaWizard::createGroupBoxDatosClave() const { return new QGroupBox(tr("Datos de la clave")); }
QLabel *VCNuevaTablaWizard::createLabelNombreCampo() const { return new QLabel(tr("Nombre del campo:")); }
QLabel *VCNuevaTablaWizard::createLabelNombreIndice() const { return new QLabel(tr("Nombre del indice:")); }
bool VCNuevaTablaWizard::LlenaListMaestros() { return m_pEnlaces->LlenaListMaestros(); }

QList<VCMapObjeto const *> VCNuevaTablaWizard::GetTablasMaestras() const
{
    QList<VCMapObjeto const *> tablas;
    m_pCaja->GetAllObjetos(EMITipoMapObjeto::Tabla, tablas);
    // Leaves just the tables that can be a parent or be linked as a master; the sort gives the
    // combos and the list the same order.
    tablas.erase(std::remove_if(tablas.begin(), tablas.end(), std::not_fn(EsTablaMaestra)), tablas.end());
    SortMapObjetosById(tablas);
    return tablas;
}

// --- The user's input ----------------------------------------------------------------------------------------------------

int VCNuevaTablaWizard::GetTipoAsistente() const { return m_pInicio->GetTipo(); }
QString VCNuevaTablaWizard::GetNombreAsistente() const { return m_pInicio->GetNombreAsistente(); }

VCIdentificadorPrimario VCNuevaTablaWizard::GetIdentificadorTabla() const
{
    // The last page and CreateTabla() both use this, so the summary shows the identifier that is
    // requested.
    return VCIdentificadorPrimario(m_pInicio->m_pPlural->getStringsMapIdiomas().GetCurrentString(true));
}

VCIdentificadorRef VCNuevaTablaWizard::GetIdTablaPadre() const
{
    // A history table has no key page, and the pages of normal masters and trees have no parent
    // combo. All of these pass null.
    return GetReferenciaDeCombo(GetPaginaClave() ? GetPaginaClave()->m_pPadre : nullptr);
}

bool VCNuevaTablaWizard::GetModoGenerarClaves() const
{
    // False without a key page, without the check box, as for trees and extensions, or with the
    // box unticked.
    return GetPaginaClave() && GetPaginaClave()->m_pNumeracion && GetPaginaClave()->m_pNumeracion->isChecked();
}

VCStringsMapIdiomas VCNuevaTablaWizard::GetNombresCampoCodigo() const
{
    return GetPaginaClave() ? GetPaginaClave()->m_pCampo->getStringsMapIdiomas() : VCStringsMapIdiomas();
}

VCStringsMapIdiomas VCNuevaTablaWizard::GetNombresIndiceCodigo() const
{
    return GetPaginaClave() ? GetPaginaClave()->m_pIndice->getStringsMapIdiomas() : VCStringsMapIdiomas();
}

int VCNuevaTablaWizard::GetLongitudClave() const
{
    // 0 means that the type offers no choice of length. ConstruyeClave() doesn't apply it to an
    // extension.
    return GetPaginaClave() && GetPaginaClave()->m_pLongitudes ? GetPaginaClave()->m_pLongitudes->checkedId() : 0;
}

VCStringsMapIdiomas VCNuevaTablaWizard::GetNombresCampoNombre() const
{
    return TieneDescripcion() ? m_pDescripcion->m_pCampo->getStringsMapIdiomas() : VCStringsMapIdiomas();
}

VCStringsMapIdiomas VCNuevaTablaWizard::GetNombresIndiceNombre(int n) const
{
    return TieneDescripcion() ? m_pDescripcion->m_nombres.at(n)->getStringsMapIdiomas() : VCStringsMapIdiomas();
}

bool VCNuevaTablaWizard::HayQueCrearIndiceComplejo(int n) const
{
    // value() gives null for a number out of range. A disabled box counts as unticked: the parent
    // then has no name field to index.
    QCheckBox const *pIndice = m_pExtension->m_indices.value(n);
    return pIndice && pIndice->isEnabled() && pIndice->isChecked();
}

static VCPlanTabla::ECampoOpcional CampoOpcionalElegido(QCheckBox const *pCampo, QCheckBox const *pIndice)
{
    // The index box can still be ticked after its field was unticked, so the field decides first.
    if (!pCampo->isChecked())
        return VCPlanTabla::eSinCampo;
    return pIndice->isChecked() ? VCPlanTabla::eCampoEIndice : VCPlanTabla::eCampo;
}

// Appends the complex indexes of an extension to objetos and returns the table. The box must be
// locked by then, as ConstruyeTabla() requires.
VCMapObjeto *VCNuevaTablaWizard::CreateTabla(QList<VCMapObjeto *> &objetos)
{
    using T = EMITipoTabla;
    // Same order as the rows of the first page: row 2 is the tree. A row outside the list, such as
    // -1, gives a history table.
    static const QList<T> aeTipos {T::Maestro, T::SubMaestro, T::MaestroClaveArbolada, T::Historico, T::MaestroExtension};
    VCPlanTabla plan;
    plan.eTipo = aeTipos.value(GetTipoAsistente(), T::Historico);
    plan.id = GetIdentificadorTabla();
    plan.plural = m_pInicio->m_pPlural->getStringsMapIdiomas();
    plan.singular = m_pInicio->m_pSingular->getStringsMapIdiomas();
    plan.padre = GetIdTablaPadre();
    plan.campoCodigo = GetNombresCampoCodigo();
    plan.indiceCodigo = GetNombresIndiceCodigo();
    plan.bNumeracionAutomatica = GetModoGenerarClaves();
    plan.nLongitudClave = GetLongitudClave();
    plan.campoNombre = GetNombresCampoNombre();
    for (int n = 0; n < VCPlanTabla::NumeroIndicesNombre; n++) {
        // Assigning a value is what requests the index, even if the names are empty. That is the
        // case for an extension, whose indexes get their names in ConstruyeTabla().
        if (TieneDescripcion() ? m_pDescripcion->m_indices.at(n)->isChecked() : HayQueCrearIndiceComplejo(n))
            plan.aIndicesNombre[n] = GetNombresIndiceNombre(n);
    }
    plan.eFecha = CampoOpcionalElegido(m_pCampos->m_pFecha, m_pCampos->m_pIndiceFecha);
    plan.bObservaciones = m_pCampos->m_pObservaciones->isChecked();
    plan.bFoto = m_pCampos->m_pFoto->isChecked();
    plan.eTelefono = CampoOpcionalElegido(m_pCampos->m_pTelefono, m_pCampos->m_pIndiceTelefono);
    plan.maestros = m_pEnlaces->GetMarcados();
    // Lives until the return, so it covers the whole construction.
    const VCWaitCursor espera;
    return ConstruyeTabla(m_pCaja, plan, objetos);
}
