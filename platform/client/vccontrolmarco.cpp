#include "vccontrolmarco.h"
#include "catalogue/processes/eventoconnect.h"
#include "processes/vcprocesadorsinorigenclient.h"

VCControlMarco::VCControlMarco(VCMainSucursalRun *pSucursal, VCMapObjeto const *pMarco, QWidget *pVentana)
    : VCPVControl(DataViewsCount, pVentana)
{
    m_pProcesador.reset(new VCProcesadorSinOrigenClient(pSucursal, pMarco));
    hide();
}

void VCControlMarco::Inicializa()
{
    GetWidgetMain()->installEventFilter(this);
    TerminaInit(0);
}

bool VCControlMarco::Avisa(EMISignalEventoConnect eSignal)
{
    bool bOK = true;
    emit signalPVC(eSignal, GetWidgetMain(), &bOK);
    return bOK;
}
