#pragma once
#include <QWidget>

class QLabel;
class VCMainSucursalRunApp;
class VCMapObjeto;
class VCProcesadorListaClient;
class VCPVControl;
class VCRejillaCesta;

// A basket for a dock of the main window, with the messages that processes send to it.
class VCCestaDock : public QWidget
{
    Q_OBJECT
public:
    explicit VCCestaDock(QWidget *pParent = nullptr);

    bool Init(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal);
    VCProcesadorListaClient *CrearProcesadorListaSelect();               // the caller owns it; null: nothing is selected
    VCPVControl *GetPVControl() const;

private:
    VCRejillaCesta *m_pRejilla;
    QLabel *m_pMensaje;
};
