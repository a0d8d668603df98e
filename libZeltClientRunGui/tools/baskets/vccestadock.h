#pragma once
#include <QWidget>

class QLabel;
class VCMainSucursalRunApp;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCPVControl;
class VCRejillaCesta;

// One basket, and what processes have to say of it, for a dock of the main window.
class VCCestaDock : public QWidget
{
    Q_OBJECT
public:
    explicit VCCestaDock(QWidget *pParent = nullptr);

    bool Init(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller's; null when nothing is selected
    VCPVControl *GetPVControl() const;

private:
    VCRejillaCesta *m_pRejilla;
    QLabel *m_pMensaje;
};
