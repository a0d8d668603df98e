/*
 * Creates the pages for a new solution, prepares the first one and hands out the answers. The
 * wizard sets only the first page; from there the pages choose the route. Each getter reads a
 * page's widget at the moment of the call, so the answers are available only while the wizard
 * exists. Creating the solution is left to the caller.
 */
#include "vcnuevasolucionwizard.h"
#include "browse/boxes/vccajaidiomastab.h"
#include "browse/boxes/vclistboxcheckcajas.h"
#include "paginassolucion.h"
#include <QCheckBox>
#include <QComboBox>
#include <QLineEdit>
#include <QTreeWidget>

VCNuevaSolucionWizard::VCNuevaSolucionWizard(QWidget *pParent)
    : VCComplexWizard(pParent, tr("Asistente de nueva solución"), QString()), m_pInicio(new VCNuevaSolucionInicioPage(this)),
      m_pPlantillas(new VCNuevaSolucionPlantillasPage(this)), m_pCajas(new VCNuevaSolucionCajasPage(this)),
      m_pCajasShared(new VCNuevaSolucionCajasSharedPage(this)), m_pIdiomas(new VCNuevaSolucionIdiomasPage(this)),
      m_pFin(new VCNuevaSolucionFinPage(this))
{
    SetTextoHeaderBox(windowTitle());
    m_pInicio->setMinimumSize(m_pPlantillas->sizeHint().expandedTo(m_pIdiomas->sizeHint()));     // keeps the buttons in place
    setFirstPage(m_pInicio);
    // A quarter wider than the hint: 800 becomes 1000.
    resize(sizeHint().width() * 10 / 8, sizeHint().height());
}

void VCNuevaSolucionWizard::AddServidores(QStringList const &aszServidores)
{
    m_pInicio->m_pServidor->addItems(aszServidores);
    // Filling an empty combo selects its first item. Clearing the selection makes the user choose
    // a server instead of accepting the first one unnoticed.
    m_pInicio->m_pServidor->setCurrentIndex(-1);
}

void VCNuevaSolucionWizard::SetServidor(QString const &szServidor)
{
    // An empty name clears the selection and leaves Local as it was. Any other name is added if
    // it's missing, and unticks Local, which enables the combo again through localCheck().
    QComboBox *pCombo = m_pInicio->m_pServidor;
    if (szServidor.isEmpty())
        return pCombo->setCurrentIndex(-1);
    if (pCombo->findText(szServidor) < 0)
        pCombo->addItem(szServidor);
    pCombo->setCurrentIndex(pCombo->findText(szServidor));
    m_pInicio->m_pLocal->setChecked(false);
}

void VCNuevaSolucionWizard::OfreceLocal()
{
    m_pInicio->m_pLocal->show();
    // Ticked only if no server is set at the time of this call.
    m_pInicio->m_pLocal->setChecked(GetServidor().isEmpty());
}

QString VCNuevaSolucionWizard::GetNombre() const
{
    return m_pInicio->m_pNombre->text();
}

bool VCNuevaSolucionWizard::EsLocal() const
{
    return m_pInicio->m_pLocal->isChecked();
}

bool VCNuevaSolucionWizard::EsShared() const
{
    return m_pInicio->m_pShared->isChecked();
}

QString VCNuevaSolucionWizard::GetServidor() const
{
    return m_pInicio->m_pServidor->currentText();
}

int VCNuevaSolucionWizard::GetPlantilla() const
{
    QTreeWidgetItem const *pItem = m_pPlantillas->m_pLista->currentItem();
    return pItem ? pItem->type() : eVacia;
}

QString VCNuevaSolucionWizard::GetPlantillaDescripcion() const
{
    return VCNuevaSolucionPlantillasPage::GetPlantillaDescripcion(GetPlantilla());
}

bool VCNuevaSolucionWizard::TienePlantillaConCajasDatos() const
{
    return GetPlantilla() == eDatos || GetPlantilla() == eDatosYAplicacion;
}

bool VCNuevaSolucionWizard::TienePlantillaConCajasAplicacion() const
{
    return GetPlantilla() == eAplicacion || GetPlantilla() == eDatosYAplicacion;
}

QString VCNuevaSolucionWizard::GetNombreCaja1() const
{
    // The data box if the template has one, otherwise the application box.
    return m_pCajas->m_apNombres[0]->text();
}

QString VCNuevaSolucionWizard::GetNombreCaja2() const
{
    // Has a meaning only for the template with both boxes. For another one, the hidden field may
    // still hold text typed earlier.
    return m_pCajas->m_apNombres[1]->text();
}

QString VCNuevaSolucionWizard::GetNombreCaja3() const
{
    return m_pCajas->m_apNombres[2]->text();
}

void VCNuevaSolucionWizard::GetIdiomasToCaja(VCMapCaja *pCaja)
{
    m_pIdiomas->m_pIdiomas->GetIdiomasToCaja(pCaja);
}

bool VCNuevaSolucionWizard::HayCajasShared() const
{
    return !m_pCajasShared->GetHeredables().isEmpty();
}

void VCNuevaSolucionWizard::GetCajasShared(QList<VCMapCaja *> &cajas) const
{
    // The page's resetPage() empties this list, so boxes chosen for an earlier template don't turn
    // up here.
    m_pCajasShared->m_pLista->GetCajasSelect(cajas);
}
