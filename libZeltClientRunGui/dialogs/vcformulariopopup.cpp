#include "vcformulariopopup.h"
#include "forms/vcpvcontrolformulario.h"

VCFormularioPopup::VCFormularioPopup(QWidget *pParent)
    : VCEditorPopup(pParent)
    , m_pFormulario(new VCPVControlFormulario(this))
{
    setEditor(m_pFormulario);
    connect(m_pFormulario, &VCPVControlFormulario::aceptado, this, &VCFormularioPopup::onAceptarPulsado, Qt::QueuedConnection);
    connect(m_pFormulario, &VCPVControlFormulario::cancelado, this, &VCFormularioPopup::onAceptarPulsado, Qt::QueuedConnection);
}

bool VCFormularioPopup::InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario)
{
    return m_pFormulario->InitSinOrigen(pSucursal, pFormulario);
}

bool VCFormularioPopup::InitOrigenFicha(VCProcesadorFichaClient *pProcesador) { return m_pFormulario->InitOrigenFicha(pProcesador); }

bool VCFormularioPopup::InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador)
{
    m_pFormulario->m_bSubformularioEnDialogo = true;
    return m_pFormulario->InitSubFormulario(pFormulario, pProcesador);
}

void VCFormularioPopup::onAceptar()
{
    m_pFormulario->ControlesToFicha();
    emit seHaAceptado();
    hide();
}
