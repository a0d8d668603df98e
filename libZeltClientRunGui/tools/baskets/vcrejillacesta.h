#pragma once
#include "controls/grids/vcpvcontrolrejilla.h"

class VCMainSucursalRunApp;

// A grid that shows a basket. Changes in the grid are copied to the basket, and so to its other views.
// Changes of the basket are copied to the grid.
class VCRejillaCesta : public VCPVControlRejilla
{
    Q_OBJECT
public:
    using VCPVControlRejilla::VCPVControlRejilla;

    bool InitCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);      // false: unknown basket or no grid
    VCMapObjeto const *GetCesta() const { return m_pCesta; }
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller owns it; null: nothing is selected
    void QuitaSeleccionadas();
    void onTabladirChanged();                             // copies the grid's records, in their order, to the basket

signals:
    void mensaje(QString const &szTexto);                 // a process has sent this text to the basket

private:
    void onCestaChanged(VCIdentificadorPrimario const &idCesta);

    VCMapObjeto const *m_pCesta = nullptr;
    VCMainSucursalRunApp *m_pSucursal = nullptr;          // not owned
    bool m_bCopiando = false;                             // a change is being copied: ignore the signals that it causes
};
