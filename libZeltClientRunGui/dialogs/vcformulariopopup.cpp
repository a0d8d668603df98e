#include "vcformulariopopup.h"
#include "forms/vcpvcontrolformulario.h"

VCFormularioPopup::VCFormularioPopup(QWidget *pParent)
    : VCEditorPopup(pParent)
    , m_pFormulario(new VCPVControlFormulario(this))
{
    setEditor(m_pFormulario);
    connect(m_pFormulario, &VCPVControlFormulario::aceptado, this, [this] { onAceptar(); }, Qt::QueuedConnection);
    connect(m_pFormulario, &VCPVControlFormulario::cancelado, this, [this] { onAceptar(); }, Qt::QueuedConnection);
}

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
