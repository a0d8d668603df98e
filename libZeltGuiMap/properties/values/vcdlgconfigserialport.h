#pragma once
#include "shell/windows/vcdialog.h"
#include <memory>

class QComboBox;
class QDoubleSpinBox;
class VCMapObjeto;
class VCRunDispositivoSerie;

// Dialog to configure and test the serial device of a map object. Changes the device that
// VCGestorDispositivosSerie has for it.
class VCDlgConfigSerialPort : public VCDialog
{
    Q_OBJECT
public:
    enum EPlataforma { eEstaMaquina, eWindows, ePosix };     // user settings are stored only for eEstaMaquina

    VCDlgConfigSerialPort(VCMapObjeto const *pObjeto, QWidget *pParent) : VCDlgConfigSerialPort(eEstaMaquina, pObjeto, pParent) {}
    VCDlgConfigSerialPort(int nPlataforma, VCMapObjeto const *pObjeto, QWidget *pParent);

public slots:
    void accept() override;
    void testSerialPort();                                   // the device keeps the tested settings

private:
    void Init();
    void DispositivoToControles();
    void ControlesToDispositivo();

    const int m_nPlataforma;
    VCMapObjeto const *m_pMapObjeto;
    std::shared_ptr<VCRunDispositivoSerie> m_pDispositivo;   // null if the manager has none for the object
    QComboBox *m_pPuerto;
    QList<QComboBox *> m_aCombos;                            // one for each row of aAjustesSerie
    QDoubleSpinBox *m_pEspera;
};
