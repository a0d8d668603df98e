#pragma once
#include "controls/vcpvcontrol.h"
#include "processes/vcprocesadorpropio.h"

class VCMainSucursalRun;

// An invisible control for the application's frame. It owns the frame's processor, and runs the frame's event
// handlers for the main window and its docks.
class VCControlMarco : public VCPVControl
{
    Q_OBJECT
public:
    VCControlMarco(VCMainSucursalRun *pSucursal, VCMapObjeto const *pMarco, QWidget *pVentana);

    bool PreInicializa() { return EmpiezaInit(); }        // false: the application refuses to start
    void Inicializa();                                    // called when the window has its docks
    bool Avisa(EMISignalEventoConnect eSignal);           // false: the handler refuses

    VCProcesador *GetProcesadorInterno() override { return m_pProcesador.get(); }
    QWidget *GetWidgetMain() override { return parentWidget(); }
    void ResetModel() override {}
    void Refrescar() override {}

private:
    VCProcesadorPropio<VCProcesador> m_pProcesador;
};
