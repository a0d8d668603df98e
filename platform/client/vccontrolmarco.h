#pragma once
#include "controls/vcpvcontrol.h"
#include "processes/vcprocesadorpropio.h"

class VCMainSucursalRun;

// The application's frame as a control that is never seen: it keeps the frame's processor and runs its handlers, for the
// main window and for what stands in its docks.
class VCControlMarco : public VCPVControl
{
    Q_OBJECT
public:
    VCControlMarco(VCMainSucursalRun *pSucursal, VCMapObjeto const *pMarco, QWidget *pVentana);

    bool PreInicializa() { return EmpiezaInit(); }        // false: the application refuses to start
    void Inicializa();                                    // once the window has its docks
    bool Avisa(EMISignalEventoConnect eSignal);           // false: the handler refuses it

    VCProcesador *GetProcesadorInterno() override { return m_pProcesador.get(); }
    QWidget *GetWidgetMain() override { return parentWidget(); }
    void ResetModel() override {}
    void Refrescar() override {}

private:
    VCProcesadorPropio<VCProcesador> m_pProcesador;
};
