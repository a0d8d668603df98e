#include "vcvistacliente.h"
#include "controls/vcpvcontrol.h"
#include <QScrollArea>

void VCVistaCliente::PonControl(VCPVControl *pControl)
{
    m_pControl = pControl;
    if (pControl->EsTipoLista()) {
        setCentralWidget(pControl);
    } else {
        // A form higher than the window is scrolled: the window keeps its size.
        auto *pArea = new QScrollArea(this);
        pArea->setFrameShape(QFrame::NoFrame);
        pArea->setWidgetResizable(true);
        pArea->setFocusProxy(pControl);
        pArea->setWidget(pControl);
        setCentralWidget(pArea);
    }
    // Views number the kinds of controls from 1; forms come before grids there, and charts have no number.
    const VCPVControl::Tipo eTipo = VCPVControl::Tipo(pControl->viewType());
    m_nTipo = eTipo == VCPVControl::DataViewForm ? 1 : eTipo == VCPVControl::DataViewGrid ? 2 : eTipo == VCPVControl::DataViewChart ? 0 : eTipo + 1;
}

VCProcesador *VCVistaCliente::GetProcesadorActivo() { return m_pControl ? m_pControl->GetProcesadorActivo() : nullptr; }
VCProcesador *VCVistaCliente::GetProcesadorInterno() { return m_pControl ? m_pControl->GetProcesadorInterno() : nullptr; }
