#include "vcgestordispositivosserie.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/integration/dispositivoserie.h"
#include "vcrundispositivoserie.h"

// --- Devices -----------------------------------------------------------------------------------------------------------

void VCGestorDispositivosSerie::ConstruirDispositivos(VCMapCaja const *pCaja)
{
    VCMapCaja::ListaObjetos objetos;
    pCaja->GetAllObjetos(EMITipoMapObjeto::DispositivoSerie, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
        VCRunDispositivoSerie *pDispositivo = NewDispositivoSerie(pObjeto);
        if (!GetConfiguracionPOSIXDispositivoSerie(pObjeto).isEmpty())
            pDispositivo->setStringConfig(GetConfiguracionPOSIXDispositivoSerie(pObjeto));
        pDispositivo->LoadSettings();
    }
}

VCRunDispositivoSerie *VCGestorDispositivosSerie::NewDispositivoSerie(VCMapObjeto const *pObjeto)
{
    const auto pNuevo = std::make_shared<VCRunDispositivoSerie>(pObjeto);
    const QMutexLocker cierre(&m_mutex);
    m_dispositivos.insert(pObjeto->GetFullID(), pNuevo);
    return pNuevo.get();
}

std::shared_ptr<VCRunDispositivoSerie> VCGestorDispositivosSerie::GetDispositivoSerie(VCIdentificadorRef const &id) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_dispositivos.value(id);
}

void VCGestorDispositivosSerie::DeleteDispositivoSerie(VCIdentificadorRef const &id)
{
    const QMutexLocker cierre(&m_mutex);
    m_dispositivos.remove(id);
}

void VCGestorDispositivosSerie::DeleteAllDispositivosSerie()
{
    const QMutexLocker cierre(&m_mutex);
    m_dispositivos.clear();
}

// --- Choices -----------------------------------------------------------------------------------------------------------

static QStringList PuertosNumerados(QStringList const &prefijos, int nPrimero, int nUltimo)
{
    QStringList puertos;
    for (QString const &szPrefijo : prefijos) {
        for (int n = nPrimero; n <= nUltimo; n++)
            puertos.append(szPrefijo + QString::number(n));
    }
    return puertos;
}

void VCGestorDispositivosSerie::GetPortsPosix(QStringList &puertos)
{
    puertos = PuertosNumerados({"/dev/ttyS", "/dev/ttyUSB", "/dev/ttys"}, 0, 3) << "/dev/tty.usbserial";
}

void VCGestorDispositivosSerie::GetPortsWindows(QStringList &puertos) { puertos = PuertosNumerados({"COM", "\\\\.\\COM"}, 1, 256); }

static int OfreceCodigos(QList<int> &codigos, QList<int> const &ofrecidos, int nHabitual)
{
    codigos = ofrecidos;
    return ofrecidos.indexOf(nHabitual);
}

int VCGestorDispositivosSerie::GetBaudRatesPosix(QList<int> &c) { return OfreceCodigos(c, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 17, 18, 19}, 12); }
int VCGestorDispositivosSerie::GetBaudRatesWindows(QList<int> &c) { return OfreceCodigos(c, {2, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16, 17, 19, 20, 21}, 12); }
int VCGestorDispositivosSerie::GetDataBits(QList<int> &c) { return OfreceCodigos(c, {0, 1, 2, 3}, 3); }
int VCGestorDispositivosSerie::GetParitys(QList<int> &c) { return OfreceCodigos(c, {0, 2, 1, 4}, 0); }
int VCGestorDispositivosSerie::GetStopBits(QList<int> &c) { return OfreceCodigos(c, {0, 2}, 0); }
int VCGestorDispositivosSerie::GetFlowControls(QList<int> &c) { return OfreceCodigos(c, {0, 2, 1}, 0); }

QString VCGestorDispositivosSerie::GetDescripcionBaudRate(int nCodigo)
{
    return QStringList {"50", "75", "110", "134", "150", "200", "300", "600", "1200", "1800", "2400", "4800", "9600", "14400", "19200",
                        "38400", "56000", "57600", "76800", "115200", "128000", "256000"}.value(nCodigo);
}

QString VCGestorDispositivosSerie::GetDescripcionDataBits(int nCodigo) { return QStringList {"5", "6", "7", "8"}.value(nCodigo); }
QString VCGestorDispositivosSerie::GetDescripcionStopBits(int nCodigo) { return QStringList {"1", "1.5", "2"}.value(nCodigo); }

QString VCGestorDispositivosSerie::GetDescripcionParity(int nCodigo)
{
    return QStringList {tr("None"), tr("Odd"), tr("Even"), tr("Mark"), tr("Space")}.value(nCodigo);
}

QString VCGestorDispositivosSerie::GetDescripcionFlowControl(int nCodigo)
{
    return QStringList {tr("None"), tr("Hardware"), tr("Xon/Xoff")}.value(nCodigo);
}
