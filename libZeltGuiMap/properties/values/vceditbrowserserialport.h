#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCMapObjeto;
class VCRunDispositivoSerie;

// Field for the settings of a serial device on one platform.
class VCEditBrowserSerialPort : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserSerialPort(QWidget *pParent = nullptr);

    void Init(VCMapObjeto const *pObjeto, QString const &szConfiguracion);
    void onPressBrowser() override;

    int m_nPlataforma = 0;                                   // VCDlgConfigSerialPort::EPlataforma
    QString m_szConfiguracion;                               // settings as stored in the map object

private:
    VCRunDispositivoSerie *NuevoDispositivo() const;         // owned by the manager

    VCMapObjeto const *m_pMapObjeto = nullptr;
};
