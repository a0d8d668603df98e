#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCMapObjeto;
class VCRunDispositivoSerie;

// What a serial device is set to on one platform.
class VCEditBrowserSerialPort : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserSerialPort(QWidget *pParent = nullptr);

    void Init(VCMapObjeto const *pObjeto, QString const &szConfiguracion);
    void onPressBrowser() override;

    int m_nPlataforma = 0;                                   // VCDlgConfigSerialPort::EPlataforma
    QString m_szConfiguracion;                               // as the object stores it

private:
    VCRunDispositivoSerie *NuevoDispositivo() const;         // the manager's

    VCMapObjeto const *m_pMapObjeto = nullptr;
};
