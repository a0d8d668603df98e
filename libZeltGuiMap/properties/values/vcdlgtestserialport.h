#pragma once
#include "shell/windows/vcdialog.h"
#include <memory>

class QComboBox;
class QLabel;
class QLineEdit;
class QTextEdit;
class VCMapObjeto;
class VCRunDispositivoSerie;

// Sends lines to a serial device and shows its answers. The port is open from Init until the dialog ends.
class VCDlgTestSerialPort : public VCDialog
{
    Q_OBJECT
public:
    explicit VCDlgTestSerialPort(QWidget *pParent = nullptr);
    ~VCDlgTestSerialPort() override;

    bool Init(VCMapObjeto const *pObjeto);                   // false, after saying so, when the port can't be opened

public slots:
    void slot_send();
    void updatetextEditReceive();

private:
    void RellenaCodecs();
    QString GetTextoRecibido() const;

    std::shared_ptr<VCRunDispositivoSerie> m_pDispositivo;
    QByteArray m_baRecibido;                                 // the last answer
    QLabel *m_pEstado;
    QLineEdit *m_pEnviar;
    QTextEdit *m_pRecibido;
    QComboBox *m_pCodecs;                                    // their data is the codec's MIB
};
