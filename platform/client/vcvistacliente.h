#pragma once
#include "controls/vcviewpvc.h"

// A view of the main window with one control.
class VCVistaCliente : public VCViewPVC
{
    Q_OBJECT
public:
    using VCViewPVC::VCViewPVC;

    void PonControl(VCPVControl *pControl);               // takes it
    VCPVControl *GetPVControl() override { return m_pControl; }
    VCProcesador *GetProcesadorActivo() override;
    VCProcesador *GetProcesadorInterno() override;

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;      // as in a dialog: Return accepts a form, Escape leaves it

private:
    VCPVControl *m_pControl = nullptr;                    // below its central widget
};
