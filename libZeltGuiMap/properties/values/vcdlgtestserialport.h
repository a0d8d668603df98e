#pragma once
#include "shell/windows/vcdialog.h"
#include <memory>

class QComboBox;
class QLabel;
class QLineEdit;
class QTextEdit;
class VCMapObjeto;
class VCRunDispositivoSerie;

// Dialog that sends text to a serial device and shows its replies. The port is open from
// Init() until the dialog is destroyed.
class VCDlgTestSerialPort : public VCDialog
{
    Q_OBJECT
public:
    explicit VCDlgTestSerialPort(QWidget *pParent = nullptr);
    ~VCDlgTestSerialPort() override;

    bool Init(VCMapObjeto const *pObjeto);                   // false: can't open the port; has reported the error

public slots:
    void slot_send();
    void updatetextEditReceive();

private:
    void RellenaCodecs();
    QString GetTextoRecibido() const;

    std::shared_ptr<VCRunDispositivoSerie> m_pDispositivo;
    QByteArray m_baRecibido;                                 // last reply
    QLabel *m_pEstado;
    QLineEdit *m_pEnviar;
    QTextEdit *m_pRecibido;
    QComboBox *m_pCodecs;                                    // item data: MIB number of the codec
};
