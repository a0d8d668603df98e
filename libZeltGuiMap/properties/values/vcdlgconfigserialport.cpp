#include "vcdlgconfigserialport.h"
#include "editornumero.h"
#include "editviews/base/edicion.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/serial/vcrundispositivoserie.h"
#include "vcdlgtestserialport.h"
#include <QComboBox>
#include <QFormLayout>
#include <QPushButton>

namespace {
using GestorSerie = VCGestorDispositivosSerie;

struct AjusteSerie
{
    char const *pszTitulo;
    qint8 VCAjustesSerie::*pCodigo;
    QString (*Descripcion)(int nCodigo);
    int (*aCodigos[3])(QList<int> &);                        // index: EPlataforma; null: the first one is used
};

const AjusteSerie aAjustesSerie[] = {
    {QT_TRANSLATE_NOOP("VCDlgConfigSerialPort", "Baudios:"), &VCAjustesSerie::nBaudRate, GestorSerie::GetDescripcionBaudRate,
     {GestorSerie::GetBaudRates, GestorSerie::GetBaudRatesWindows, GestorSerie::GetBaudRatesPosix}},
    {QT_TRANSLATE_NOOP("VCDlgConfigSerialPort", "DataBits:"), &VCAjustesSerie::nDataBits, GestorSerie::GetDescripcionDataBits,
     {GestorSerie::GetDataBits}},
    {QT_TRANSLATE_NOOP("VCDlgConfigSerialPort", "Paridad:"), &VCAjustesSerie::nParity, GestorSerie::GetDescripcionParity,
     {GestorSerie::GetParitys}},
    {QT_TRANSLATE_NOOP("VCDlgConfigSerialPort", "StopBits:"), &VCAjustesSerie::nStopBits, GestorSerie::GetDescripcionStopBits,
     {GestorSerie::GetStopBits}},
    {QT_TRANSLATE_NOOP("VCDlgConfigSerialPort", "FlowControl:"), &VCAjustesSerie::nFlowControl,
     GestorSerie::GetDescripcionFlowControl, {GestorSerie::GetFlowControls}},
};

QComboBox *CreaComboAjusteSerie(AjusteSerie const &ajuste, int nPlataforma)
{
    QList<int> codigos;
    const int nHabitual = ajuste.aCodigos[ajuste.aCodigos[nPlataforma] ? nPlataforma : 0](codigos);
    auto *pCombo = new QComboBox;
    for (const int nCodigo : qAsConst(codigos))
        pCombo->addItem(ajuste.Descripcion(nCodigo), nCodigo);
    pCombo->setCurrentIndex(nHabitual);
    return pCombo;
}
}

VCDlgConfigSerialPort::VCDlgConfigSerialPort(int nPlataforma, VCMapObjeto const *pObjeto, QWidget *pParent)
    : VCDialog(tr("Configuración de: %1").arg(pObjeto->GetNombre()), pParent), m_nPlataforma(nPlataforma), m_pMapObjeto(pObjeto),
      m_pDispositivo(GetGestorDispositivosSerie()->GetDispositivoSerie(pObjeto->GetFullID()))
{
    setWindowIcon(GetIconoTipo(pObjeto->GetTipo()));
    Init();
    DispositivoToControles();
}

void VCDlgConfigSerialPort::Init()
{
    resetSpacingMargins();
    auto *pFilas = new QFormLayout;
    m_pMainLayout->addLayout(pFilas, 1);

    QStringList aszPuertos;
    std::array {GestorSerie::GetPorts, GestorSerie::GetPortsWindows, GestorSerie::GetPortsPosix}.at(m_nPlataforma)(aszPuertos);
    pFilas->addRow(tr("Puerto:"), m_pPuerto = new QComboBox);
    m_pPuerto->addItems(aszPuertos);
    for (AjusteSerie const &ajuste : aAjustesSerie) {
        m_aCombos.append(CreaComboAjusteSerie(ajuste, m_nPlataforma));
        pFilas->addRow(tr(ajuste.pszTitulo), m_aCombos.last());
    }
    pFilas->addRow(tr("Timeout(segs):"), m_pEspera = new VEditorReal);
    m_pEspera->setDecimals(3);
    m_pEspera->setRange(0.001, 99.99);
    m_pEspera->setValue(VCAjustesSerie().nSegundos);

    auto *pProbar = new QPushButton(tr("Test..."), this);
    connect(pProbar, &QPushButton::clicked, this, &VCDlgConfigSerialPort::testSerialPort);
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->insertWidget(0, pProbar);
    m_pLayoutBotones->setContentsMargins(0, 6, 0, 0);
    resize(sizeHint().width() * 4 / 3, sizeHint().height());
}

// Shows the settings of the device. Adds its port to the list and extends the range of the
// time-out if they aren't included.
void VCDlgConfigSerialPort::DispositivoToControles()
{
    if (!m_pDispositivo || m_pDispositivo->m_ajustes.szPuerto.isEmpty())
        return;
    VCAjustesSerie const &ajustes = m_pDispositivo->m_ajustes;
    if (m_pPuerto->findText(ajustes.szPuerto) < 0)
        m_pPuerto->insertItem(0, ajustes.szPuerto);
    m_pPuerto->setCurrentText(ajustes.szPuerto);
    for (int n = 0; n < m_aCombos.size(); n++) {
        if (const int nEntrada = m_aCombos[n]->findData(int(ajustes.*aAjustesSerie[n].pCodigo)); nEntrada >= 0)
            m_aCombos[n]->setCurrentIndex(nEntrada);
    }
    const double dEspera = ajustes.GetEspera() / 1000.0;
    m_pEspera->setRange(qMin(dEspera, m_pEspera->minimum()), qMax(dEspera, m_pEspera->maximum()));
    m_pEspera->setValue(dEspera);
}

void VCDlgConfigSerialPort::ControlesToDispositivo()
{
    if (!m_pDispositivo)
        return;
    VCAjustesSerie &ajustes = m_pDispositivo->m_ajustes;
    ajustes.szPuerto = m_pPuerto->currentText();
    for (int n = 0; n < m_aCombos.size(); n++)
        ajustes.*aAjustesSerie[n].pCodigo = qint8(m_aCombos[n]->currentData().toInt());
    const int nEspera = qRound(m_pEspera->value() * 1000);
    ajustes.nSegundos = quint32(nEspera / 1000);
    ajustes.nMilisegundos = quint32(nEspera % 1000);
}

void VCDlgConfigSerialPort::accept()
{
    ControlesToDispositivo();
    if (m_pDispositivo && m_nPlataforma == eEstaMaquina)
        m_pDispositivo->SaveSettings();
    VCDialog::accept();
}

void VCDlgConfigSerialPort::testSerialPort()
{
    ControlesToDispositivo();
    VCDlgTestSerialPort dlg(this);
    if (dlg.Init(m_pMapObjeto))
        dlg.exec();
}
