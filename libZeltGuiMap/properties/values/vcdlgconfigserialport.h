#pragma once
#include "shell/windows/vcdialog.h"
#include <memory>

class QComboBox;
class QDoubleSpinBox;
class VCMapObjeto;
class VCRunDispositivoSerie;

// Sets and tries the device that the manager of serial devices holds for an object.
class VCDlgConfigSerialPort : public VCDialog
{
    Q_OBJECT
public:
    enum EPlataforma { eEstaMaquina, eWindows, ePosix };     // only for the first are the settings kept as the user's own

    VCDlgConfigSerialPort(VCMapObjeto const *pObjeto, QWidget *pParent) : VCDlgConfigSerialPort(eEstaMaquina, pObjeto, pParent) {}
    VCDlgConfigSerialPort(int nPlataforma, VCMapObjeto const *pObjeto, QWidget *pParent);

public slots:
    void accept() override;
    void testSerialPort();                                   // what it tries stays in the device

private:
    void Init();
    void DispositivoToControles();
    void ControlesToDispositivo();

    const int m_nPlataforma;
    VCMapObjeto const *m_pMapObjeto;
    std::shared_ptr<VCRunDispositivoSerie> m_pDispositivo;   // null when the manager has none
    QComboBox *m_pPuerto;
    QList<QComboBox *> m_aCombos;                            // one for each setting that is a code
    QDoubleSpinBox *m_pEspera;
};
