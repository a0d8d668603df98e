#include "vcdlgtestserialport.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "formula/vccalculador.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/serial/vcrundispositivoserie.h"
#include "shell/vcwaitcursor.h"
#include <QComboBox>
#include <QFormLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QRegularExpression>
#include <QTextCodec>
#include <QTextEdit>

VCDlgTestSerialPort::VCDlgTestSerialPort(QWidget *pParent) : VCDialog(QString(), pParent)
{
    resetSpacingMargins();
    m_pMainLayout->addWidget(m_pEstado = new QLabel);
    m_pEstado->setFont(FilasSelector::Fuente(true));

    auto *pEnvio = new QGroupBox(tr("Enviar"));
    auto *pFilaEnvio = new QHBoxLayout(pEnvio);
    auto *pBotonEnviar = new QPushButton(tr("Enviar"));
    pFilaEnvio->addWidget(m_pEnviar = new QLineEdit);
    pFilaEnvio->addWidget(pBotonEnviar);
    m_pMainLayout->addWidget(pEnvio);

    auto *pRecepcion = new QGroupBox(tr("Recibido"));
    auto *pFilasRecepcion = new QFormLayout(pRecepcion);
    pFilasRecepcion->addRow(m_pRecibido = new QTextEdit);
    pFilasRecepcion->addRow(tr("Codecs:"), m_pCodecs = new QComboBox);
    m_pRecibido->setReadOnly(true);
    RellenaCodecs();
    m_pMainLayout->addWidget(pRecepcion, 1);

    auto *pCerrar = new QPushButton(tr("Cerrar"));
    m_pMainLayout->addWidget(pCerrar, 0, Qt::AlignRight);
    pCerrar->setDefault(true);
    m_pEnviar->setFocus();

    connect(pBotonEnviar, &QPushButton::clicked, this, &VCDlgTestSerialPort::slot_send);
    connect(m_pCodecs, qOverload<int>(&QComboBox::activated), this, &VCDlgTestSerialPort::updatetextEditReceive);
    connect(pCerrar, &QPushButton::clicked, this, &QDialog::reject);
}

VCDlgTestSerialPort::~VCDlgTestSerialPort()
{
    if (m_pDispositivo)
        m_pDispositivo->close();
}

// Returns a key for sorting: Unicode first, then ISO 8859 by number, then the others.
static QString ClaveDeCodec(QTextCodec const *pCodec)
{
    static const QRegularExpression iso(QStringLiteral("^ISO[- ]8859-([0-9]+)"));
    const QString szNombre = QString::fromLatin1(pCodec->name()).toUpper();
    const int nCifras = iso.match(szNombre).capturedLength(1);
    const int nGrupo = szNombre.startsWith(QLatin1String("UTF-8")) ? 1
        : szNombre.startsWith(QLatin1String("UTF-16"))             ? 2
        : nCifras == 1                                             ? 3
        : nCifras > 1                                              ? 4
                                                                   : 5;
    return QString::number(nGrupo) + szNombre;
}

void VCDlgTestSerialPort::RellenaCodecs()
{
    QMap<QString, QTextCodec const *> codecs;
    for (const int nMib : QTextCodec::availableMibs()) {
        if (QTextCodec const *pCodec = QTextCodec::codecForMib(nMib))
            codecs.insert(ClaveDeCodec(pCodec), pCodec);
    }
    for (QTextCodec const *pCodec : qAsConst(codecs))
        m_pCodecs->addItem(QString::fromLatin1(pCodec->name()), pCodec->mibEnum());
    // Selects the codec of the locale by its MIB number: few builds of Qt have a codec named "System".
    m_pCodecs->setCurrentIndex(m_pCodecs->findData(QTextCodec::codecForLocale()->mibEnum()));
}

bool VCDlgTestSerialPort::Init(VCMapObjeto const *pObjeto)
{
    setWindowIcon(GetIconoTipo(pObjeto->GetTipo()));
    setWindowTitle(tr("Dispositivo: %1").arg(pObjeto->GetNombre()));
    m_pDispositivo = GetGestorDispositivosSerie()->GetDispositivoSerie(pObjeto->GetFullID());
    if (!m_pDispositivo || !m_pDispositivo->open()) {
        SendMensajeError(tr("No se ha podido abrir el dispositivo serie: %1").arg(pObjeto->GetNombre()), VCGestorMensajes::Critico);
        return false;
    }
    m_pEstado->setText(tr("Puerto abierto: %1").arg(m_pDispositivo->getDescripcion()));
    return true;
}

QString VCDlgTestSerialPort::GetTextoRecibido() const
{
    QTextCodec const *pCodec = m_pCodecs->currentIndex() < 0 ? nullptr : QTextCodec::codecForMib(m_pCodecs->currentData().toInt());
    return (pCodec ? pCodec : QTextCodec::codecForLocale())->toUnicode(m_baRecibido);
}

void VCDlgTestSerialPort::slot_send()
{
    if (!m_pDispositivo)
        return;
    const VCWaitCursor espera;
    m_pDispositivo->sendData(VCCalculador::ConvierteSecuenciasDeEscape(m_pEnviar->text()).toUtf8());
    m_pEnviar->clear();
    if (!m_pDispositivo->receiveDataSincrono())
        return;
    m_baRecibido = m_pDispositivo->m_baRecibido;
    m_pRecibido->moveCursor(QTextCursor::End);
    m_pRecibido->insertPlainText(GetTextoRecibido());
}

void VCDlgTestSerialPort::updatetextEditReceive()
{
    m_pRecibido->setPlainText(GetTextoRecibido());
}
