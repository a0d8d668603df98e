#pragma once
#include "controls/grids/vcpvcontrolrejilla.h"

class VCMainSucursalRunApp;

// A basket in its grid. The two stay in step: what is done here goes to the basket, and so to its other views.
class VCRejillaCesta : public VCPVControlRejilla
{
    Q_OBJECT
public:
    using VCPVControlRejilla::VCPVControlRejilla;

    bool InitCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);      // false: the branch lacks it, or the grid refuses
    VCMapObjeto const *GetCesta() const { return m_pCesta; }
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller's; null when nothing is selected
    void QuitaSeleccionadas();
    void onTabladirChanged();                             // gives its records, in their order, to the basket

signals:
    void mensaje(QString const &szTexto);                 // that a process has sent to the basket

private:
    void onCestaChanged(VCIdentificadorPrimario const &idCesta);

    VCMapObjeto const *m_pCesta = nullptr;
    VCMainSucursalRunApp *m_pSucursal = nullptr;          // not owned
    bool m_bCopiando = false;                             // from one to the other: that is no news to either
};
