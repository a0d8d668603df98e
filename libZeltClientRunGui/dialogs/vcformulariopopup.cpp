/*
 * Embeds a form in a popup editor and leads both of the form's endings, accepted and cancelled, to
 * onAceptar. The Init functions pass their arguments on to the form.
 */
#include "vcformulariopopup.h"
#include "forms/vcpvcontrolformulario.h"
#include "protocol/sockets/vcesperaservidor.h"

VCFormularioPopup::VCFormularioPopup(QWidget *pParent)
    : VCEditorPopup(pParent)
    , m_pFormulario(new VCPVControlFormulario(this))
{
    setEditor(m_pFormulario);
    VCEsperaServidor::ConectaDespues(m_pFormulario, &VCPVControlFormulario::aceptado, this, [this] { onAceptarPulsado(); });
    VCEsperaServidor::ConectaDespues(m_pFormulario, &VCPVControlFormulario::cancelado, this, [this] { onAceptarPulsado(); });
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
    // The record must receive the typed values before the signal goes out, since a handler may
    // read the shared record at once. The popup is hidden last.
    m_pFormulario->ControlesToFicha();
    emit seHaAceptado();
    hide();
}
