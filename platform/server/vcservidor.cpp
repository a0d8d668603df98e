#include "vcservidor.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include <QDeadlineTimer>
#include <QSslConfiguration>
#include <QThread>
#include <sys/socket.h>
#include <unistd.h>

VCServidor::VCServidor(VCAlmacen &almacen, VCOpcionesServidor const &opciones)
    : m_almacen(almacen), m_opciones(opciones), m_sesiones(almacen), m_soluciones(almacen), m_versiones(*this), m_fichas(*this),
      m_colas(*this), m_tareas(*this), m_aforo(*this)
{
    m_nCambiosVistos = almacen.GetCambios();
    RecargaCatalogo();
}

VCServidor::~VCServidor() = default;

bool VCServidor::Empieza(QString &szError)
{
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
    m_fichas.Recupera();
    m_repeticiones.Recupera(m_almacen);
    m_versiones.Empieza();
    TerminaCaducadas();
    const bool bSoloAqui = !TieneTls() && !m_opciones.bSinCifrar;
    if (!listen(bSoloAqui ? QHostAddress(QHostAddress::LocalHost) : QHostAddress(QHostAddress::Any),
                quint16(m_opciones.nPuerto))) {
        szError = QStringLiteral("port %1: %2").arg(m_opciones.nPuerto).arg(errorString());
        if (serverError() == QAbstractSocket::SocketAccessError)
            szError += QLatin1String("; ports below 1024 are root's, try --port 6900");
        return false;
    }
    ::listen(int(socketDescriptor()), 1024);             // many clients at once: Qt's own queue holds fifty
    m_pVigilante.reset(QThread::create([this] { Vigila(); }));
    m_pVigilante->start();
    m_colas.Empieza();
    m_tareas.Empieza();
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
    m_aforo.Admite(int(nDescriptor));
}

void VCServidor::Para()
{
    close();
    m_bParando = true;
    m_despertador.release();
    const QDeadlineTimer plazo(10000);
    if (!m_tareas.Para(plazo) || !m_aforo.Espera(plazo) || !m_colas.Para(plazo) || !m_pVigilante->wait(plazo))
        ::_exit(0);                          // a command that doesn't end: its transaction is undone at the next start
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
    if (m_sesiones.GetFamilia(pSesion->nFamilia).isEmpty()) {
        for (VCTransaccionPtr const &pTransaccion : m_fichas.m_transacciones.GetAbiertas(pSesion->nFamilia)) {
            pTransaccion->bRevocada = true;
            QMutexLocker uso(&pTransaccion->uso);        // a command of theirs may still be working
            if (pTransaccion->eFin == VCTransaccion::Abierta)
                m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
        }
    }
    if (pSesion->nInstancia != 0)            // perhaps the last one that could know a replaced picture
        m_despertador.release();
}

void VCServidor::TerminaCaducadas()
{
    for (VCSesionPtr const &pSesion : m_sesiones.GetCaducadas())
        TerminaSesion(pSesion);
}

void VCServidor::Vigila()
{
    while (!m_bParando) {
        try {
            AtiendeVerbos();
            TerminaCaducadas();
            for (VCTransaccionPtr const &pTransaccion : m_fichas.m_transacciones.GetAbiertas(0))
                m_fichas.DeshaceCallada(pTransaccion, 600);
            m_colas.OlvidaAcabadas();
            m_fichas.BarreContenidos();
        } catch (VCErrorAlmacen const &error) {          // again in a minute
            Avisa(error.m_szTexto);
        }
        m_despertador.tryAcquire(1, 60000);
        m_despertador.tryAcquire(m_despertador.available());
    }
    VCAlmacen::CierraHilo();
}

void VCServidor::Avisa(QString const &szTexto)
{
    qWarning("%s", qPrintable(szTexto));
    EscribeLog(szTexto.toUtf8() + '\n');
}

void VCServidor::EscribeLog(QByteArray const &linea)
{
    if (!m_log.isOpen())
        return;
    QMutexLocker cierre(&m_mutexLog);
    m_log.write(linea);
    m_log.flush();
}
