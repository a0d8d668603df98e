#include "vcvistacliente.h"
#include "controls/vcpvcontrol.h"

void VCVistaCliente::PonControl(VCPVControl *pControl)
{
    m_pControl = pControl;
    setCentralWidget(pControl);
    // Views number the kinds of controls from 1; forms come before grids there, and charts have no number.
    const VCPVControl::Tipo eTipo = VCPVControl::Tipo(pControl->viewType());
    m_nTipo = eTipo == VCPVControl::DataViewForm ? 1 : eTipo == VCPVControl::DataViewGrid ? 2 : eTipo == VCPVControl::DataViewChart ? 0 : eTipo + 1;
}

VCProcesador *VCVistaCliente::GetProcesadorActivo() { return m_pControl ? m_pControl->GetProcesadorActivo() : nullptr; }
VCProcesador *VCVistaCliente::GetProcesadorInterno() { return m_pControl ? m_pControl->GetProcesadorInterno() : nullptr; }
