#include "vcservidor.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include <QDeadlineTimer>
#include <QSslConfiguration>
#include <QThread>
#include <QTimer>
#include <sys/socket.h>
#include <unistd.h>

namespace {
class HiloConexion : public QThread
{
public:
    HiloConexion(VCServidor &servidor, qintptr nDescriptor) : m_servidor(servidor), m_nDescriptor(nDescriptor) {}
    void run() override
    {
        VCConexion::Atiende(m_servidor, m_nDescriptor);
        VCAlmacen::CierraHilo();
    }

private:
    VCServidor &m_servidor;
    qintptr m_nDescriptor;
};
}

VCServidor::VCServidor(VCAlmacen &almacen, VCOpcionesServidor const &opciones)
    : m_almacen(almacen), m_opciones(opciones), m_sesiones(almacen), m_soluciones(almacen), m_versiones(*this), m_fichas(*this)
{
    m_nCambiosVistos = almacen.GetCambios();
    RecargaCatalogo();
}

VCServidor::~VCServidor() = default;

bool VCServidor::Empieza(QString &szError)
{
    m_fichas.Recupera();
    m_repeticiones.Recupera(m_almacen);
    if (!m_versiones.CargaTodas(szError))
        return false;
    auto *pReloj = new QTimer(this);
    connect(pReloj, &QTimer::timeout, this, &VCServidor::Vigila);
    pReloj->start(60000);
    if (!m_opciones.szFicheroTls.isEmpty()) {
        QFile fichero(m_opciones.szFicheroTls);
        const QByteArray pem = fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
        m_cadena = QSslCertificate::fromData(pem, QSsl::Pem);
        for (QSsl::KeyAlgorithm eAlgoritmo : {QSsl::Rsa, QSsl::Ec}) {
            if (m_clave.isNull())
                m_clave = QSslKey(pem, eAlgoritmo, QSsl::Pem);
        }
        if (m_cadena.isEmpty() || m_clave.isNull()) {
            szError = QStringLiteral("%1 holds no certificate with its key").arg(m_opciones.szFicheroTls);
            return false;
        }
    }
    if (!m_opciones.szFicheroLog.isEmpty()) {
        m_log.setFileName(m_opciones.szFicheroLog);
        if (!m_log.open(QIODevice::Append)) {
            szError = m_log.fileName() + QLatin1String(": ") + m_log.errorString();
            return false;
        }
    }
    const bool bSoloAqui = !TieneTls() && !m_opciones.bSinCifrar;
    if (!listen(bSoloAqui ? QHostAddress(QHostAddress::LocalHost) : QHostAddress(QHostAddress::Any),
                quint16(m_opciones.nPuerto))) {
        szError = QStringLiteral("port %1: %2").arg(m_opciones.nPuerto).arg(errorString());
        return false;
    }
    ::listen(int(socketDescriptor()), 1024);             // many clients at once: Qt's own queue holds fifty
    return true;
}

QStringList VCServidor::GetDirecciones() const
{
    QStringList direcciones;
    if (TieneTls())
        direcciones.append(QStringLiteral("krtls://%1:%2").arg(QSysInfo::machineHostName()).arg(serverPort()));
    direcciones.append(QStringLiteral("krtl://127.0.0.1:%1").arg(serverPort()));
    return direcciones;
}

void VCServidor::incomingConnection(qintptr nDescriptor)
{
    auto *pHilo = new HiloConexion(*this, nDescriptor);
    m_hilos.insert(pHilo);
    connect(pHilo, &QThread::finished, this, [this, pHilo] {
        m_hilos.erase(pHilo);
        pHilo->deleteLater();
    });
    pHilo->start();
}

void VCServidor::Para()
{
    close();
    m_bParando = true;
    const QDeadlineTimer plazo(10000);
    for (QThread *pHilo : m_hilos) {
        if (!pHilo->wait(QDeadlineTimer(qMax<qint64>(plazo.remainingTime(), 1))))
            ::_exit(0);                      // a command that doesn't end: its transaction is undone at the next start
    }
    qDeleteAll(m_hilos);
    m_hilos.clear();
}

void VCServidor::CifraConexion(VCConexion &conexion)
{
    QSslConfiguration configuracion = QSslConfiguration::defaultConfiguration();
    configuracion.setLocalCertificateChain(m_cadena);
    configuracion.setPrivateKey(m_clave);
    configuracion.setPeerVerifyMode(QSslSocket::VerifyNone);     // clients show who they are by their login
    conexion.setSslConfiguration(configuracion);
}

// --- shared data

std::shared_ptr<VCCatalogo const> VCServidor::GetCatalogo()
{
    QReadLocker cierre(&m_cerrojoCatalogo);
    return m_pCatalogo;
}

void VCServidor::RecargaCatalogo()
{
    // Read under the lock: of two reloads at once the later one must win.
    QWriteLocker cierre(&m_cerrojoCatalogo);
    m_pCatalogo = std::make_shared<VCCatalogo const>(m_almacen);
}

void VCServidor::AtiendeVerbos()
{
    const quint64 nCambios = m_almacen.GetCambios();
    if (m_nCambiosVistos == nCambios)
        return;
    RecargaCatalogo();
    m_sesiones.Recarga();
    m_nCambiosVistos = nCambios;             // last: a command that comes meanwhile reloads once more, at worst
}

void VCServidor::TerminaSesion(VCSesionPtr const &pSesion)
{
    m_sesiones.Termina(pSesion);
    const QList<VCSesionPtr> sesiones = m_sesiones.GetTodas();
    for (VCSesionPtr const &pOtra : sesiones) {
        if (pOtra->nFamilia == pSesion->nFamilia)
            return;
    }
    const QList<VCTransaccionPtr> abiertas = m_fichas.m_transacciones.GetAbiertas(pSesion->nFamilia);
    for (VCTransaccionPtr const &pTransaccion : abiertas) {
        QMutexLocker uso(&pTransaccion->uso);            // a command of theirs may still be working
        if (pTransaccion->eFin == VCTransaccion::Abierta)
            m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
    }
}

void VCServidor::Vigila()
{
    const QList<VCTransaccionPtr> abiertas = m_fichas.m_transacciones.GetAbiertas(0);
    for (VCTransaccionPtr const &pTransaccion : abiertas) {
        try {
            m_fichas.DeshaceCallada(pTransaccion, 600);
        } catch (VCErrorAlmacen const &error) {          // again in a minute
            qWarning("%s", qPrintable(error.m_szTexto));
        }
    }
}

void VCServidor::EscribeLog(QByteArray const &linea)
{
    if (!m_log.isOpen())
        return;
    QMutexLocker cierre(&m_mutexLog);
    m_log.write(linea);
    m_log.flush();
}
