/*
 * Starts and stops the network server and looks after the data that its connections share.
 * Empieza() opens the log, reads the TLS file, recovers what the last run left unfinished, and
 * only then listens; incomingConnection() hands each new socket to m_aforo. Vigila() cleans up in
 * its own thread, once a minute or when m_despertador is released. The catalogue is replaced as a
 * whole and never changed, so readers can go on using the one they hold.
 */
#include "vcservidor.h"
#include "correo.h"
#include "runs/vcficheroscerrados.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include <QDateTime>
#include <QDeadlineTimer>
#include <QDir>
#include <QSslConfiguration>
#include <QThread>
#include <openssl/pem.h>
#include <openssl/x509.h>
#include <sys/socket.h>
#include <unistd.h>

static constexpr qint64 nMaximoLog = 256ll << 20;
static constexpr int nMilisegundosDiscoLleno = 200;

VCServidor::VCServidor(VCAlmacen &almacen, VCOpcionesServidor const &opciones)
    : m_almacen(almacen), m_opciones(opciones), m_sesiones(almacen), m_soluciones(almacen), m_versiones(*this), m_fichas(*this),
      m_colas(*this), m_tareas(*this), m_aforo(*this)
{
    // Read before the catalogue: a change counted while it loads then makes AtiendeVerbos() load
    // it again.
    m_nCambiosVistos = almacen.GetCambios();
    RecargaCatalogo();
}

VCServidor::~VCServidor() = default;

// True: the key belongs to the first certificate in the file. Qt doesn't check this, and then no client could connect.
static bool SonPareja(QByteArray const &pem)
{
    const auto lee = [&pem](auto *pLectora) {
        // A new BIO for each call, so both searches start at the top and the order of certificate
        // and key in the file doesn't matter.
        BIO *pBytes = BIO_new_mem_buf(pem.constData(), pem.size());
        auto *pLeido = pLectora(pBytes, nullptr, nullptr, nullptr);
        BIO_free(pBytes);
        return pLeido;
    };
    X509 *pCertificado = lee(PEM_read_bio_X509);
    EVP_PKEY *pClave = lee(PEM_read_bio_PrivateKey);
    const bool bPareja = X509_check_private_key(pCertificado, pClave) == 1;
    X509_free(pCertificado);
    EVP_PKEY_free(pClave);
    return bPareja;
}

bool VCServidor::LeeTls(QString &szError)
{
    // Taken before the file is read: if it is replaced meanwhile, the times differ and
    // CifraConexion() reads it again. It is also kept on failure, so a bad file is tried once, not
    // for each connection.
    m_dtTls = QFileInfo(m_opciones.szFicheroTls).lastModified();
    QFile fichero(m_opciones.szFicheroTls);
    if (!fichero.open(QIODevice::ReadOnly)) {
        szError = fichero.fileName() + QLatin1String(": ") + fichero.errorString();
        return false;
    }
    const QByteArray pem = fichero.readAll();
    const QList<QSslCertificate> cadena = QSslCertificate::fromData(pem, QSsl::Pem);
    QSslKey clave;
    // QSslKey must be told the algorithm, so both are tried; the wrong one gives a null key.
    for (QSsl::KeyAlgorithm eAlgoritmo : {QSsl::Rsa, QSsl::Ec}) {
        if (clave.isNull())
            clave = QSslKey(pem, eAlgoritmo, QSsl::Pem);
    }
    if (cadena.isEmpty() || clave.isNull()) {
        szError = QStringLiteral("%1 holds no certificate with its key, or the key has a password").arg(m_opciones.szFicheroTls);
        return false;
    }
    if (!SonPareja(pem)) {
        szError = QStringLiteral("%1: the key is not that of its first certificate").arg(m_opciones.szFicheroTls);
        return false;
    }
    if (cadena.first().expiryDate() < QDateTime::currentDateTime())
        Avisa(QStringLiteral("%1: the certificate has expired, clients will be warned").arg(m_opciones.szFicheroTls));
    // Set only after all checks, so a failed reload leaves the former pair in use.
    m_cadena = cadena;
    m_clave = clave;
    return true;
}

// Completes the imports that the end of the server has interrupted, if all files were
// received. Deletes the files of the others.
void VCServidor::TerminaImportaciones()
{
    for (auto const &pSolucion : qAsConst(m_pCatalogo->m_soluciones)) {
        m_soluciones.ColocaPendientes(pSolucion->sitio);
        // The names start with a dot, so they wouldn't be listed without QDir::Hidden.
        for (QFileInfo const &resto : QDir(m_soluciones.GetSenda(pSolucion->sitio.m_szNombre)).entryInfoList({QStringLiteral(".import-*")}, QDir::Dirs | QDir::Hidden))
            QDir(resto.filePath()).removeRecursively();
    }
    RecargaCatalogo();
}

bool VCServidor::Empieza(QString &szError)
{
    if (!m_opciones.szFicheroLog.isEmpty()) {
        m_log.setFileName(m_opciones.szFicheroLog);
        if (!m_log.open(QIODevice::Append)) {
            szError = m_log.fileName() + QLatin1String(": ") + m_log.errorString();
            return false;
        }
    }
    if (!m_opciones.szFicheroTls.isEmpty() && !LeeTls(szError))
        return false;
    // The recovery comes before listen(), so that a client that repeats its command right after a
    // restart already finds the stored reply.
    TerminaImportaciones();
    m_fichas.Recupera();
    m_repeticiones.Recupera(m_almacen);
    m_versiones.Empieza();
    TerminaCaducadas();
    // Without TLS and without bSinCifrar, only programs on this machine can connect.
    const bool bSoloAqui = !TieneTls() && !m_opciones.bSinCifrar;
    if (!listen(bSoloAqui ? QHostAddress(QHostAddress::LocalHost) : QHostAddress(QHostAddress::Any),
                quint16(m_opciones.nPuerto))) {
        szError = QStringLiteral("port %1: %2").arg(m_opciones.nPuerto).arg(errorString());
        if (serverError() == QAbstractSocket::SocketAccessError)
            szError += QLatin1String("; ports below 1024 are root's, try --port 6900");
        return false;
    }
    ::listen(int(socketDescriptor()), 1024);             // many clients at once: Qt's queue only has 50 places
    // Created only after listen() has succeeded, so the failed returns above leave no Vigila()
    // running.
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
    if (m_opciones.bSinCifrar)
        direcciones.append(QStringLiteral("krtl://%1:%2").arg(QSysInfo::machineHostName()).arg(serverPort()));
    direcciones.append(QStringLiteral("krtl://127.0.0.1:%1").arg(serverPort()));
    return direcciones;
}

void VCServidor::incomingConnection(qintptr nDescriptor)
{
    // Replaces Qt's own handling, which would create a QTcpSocket here and queue it for
    // nextPendingConnection().
    m_aforo.Admite(int(nDescriptor));
}

void VCServidor::Para()
{
    close();
    // Set before the release: Vigila() empties the semaphore and then checks the flag, so in the
    // opposite order it could lose the wake-up and sleep for another minute.
    m_bParando = true;
    m_despertador.release();
    // One deadline for all four waits: if the tasks take 7 seconds, the others have 3 left.
    const QDeadlineTimer plazo(10000);
    if (!m_tareas.Para(plazo) || !m_aforo.Espera(plazo) || !m_colas.Para(plazo) || !m_pVigilante->wait(plazo))
        ::_exit(0);                          // a command doesn't end; the next start rolls back its transaction
}

void VCServidor::CifraConexion(VCConexion &conexion)
{
    QMutexLocker cierre(&m_mutexTls);
    QString szError;
    if (QFileInfo(m_opciones.szFicheroTls).lastModified() != m_dtTls && !LeeTls(szError))       // uses a renewed file at once
        Avisa(szError + QLatin1String("; the old one goes on"));
    QSslConfiguration configuracion = QSslConfiguration::defaultConfiguration();
    configuracion.setLocalCertificateChain(m_cadena);
    configuracion.setPrivateKey(m_clave);
    // configuracion has its own copies now, so the rest needs no lock.
    cierre.unlock();
    configuracion.setPeerVerifyMode(QSslSocket::VerifyNone);     // clients log in by user and password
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
    // Locks before reading, so that of two simultaneous reloads the later one stays.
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
    m_nCambiosVistos = nCambios;             // last: until then other commands also reload
}

void VCServidor::TerminaSesion(VCSesionPtr const &pSesion)
{
    m_sesiones.Termina(pSesion);
    // The open transactions belong to the family, so they are rolled back only when its last
    // session has gone.
    if (m_sesiones.GetFamilia(pSesion->nFamilia).isEmpty()) {
        for (VCTransaccionPtr const &pTransaccion : m_fichas.m_transacciones.GetAbiertas(pSesion->nFamilia)) {
            pTransaccion->bRevocada = true;
            QMutexLocker uso(&pTransaccion->uso);        // one of its commands may still be running
            // That command may have ended the transaction while this thread waited for uso.
            if (pTransaccion->eFin == VCTransaccion::Abierta)
                m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
        }
        DevuelveCorreo(m_almacen, pSesion->nFamilia, pSesion->nUso);
    }
    if (pSesion->nInstancia != 0)            // contents that only this session used can be deleted
        m_despertador.release();
}

void VCServidor::TerminaCaducadas()
{
    // GetCaducadas() returns its own list, so TerminaSesion() can remove sessions during the loop.
    for (VCSesionPtr const &pSesion : m_sesiones.GetCaducadas())
        TerminaSesion(pSesion);
}

void VCServidor::Vigila()
{
    while (!m_bParando) {
        try {
            AtiendeVerbos();
            TerminaCaducadas();
            // Rolls back the transactions of silent programs, because others see their changes.
            for (VCTransaccionPtr const &pTransaccion : m_fichas.m_transacciones.GetAbiertas(0))
                m_fichas.DeshaceCallada(pTransaccion, m_sesiones.HaColgado(pTransaccion->nFamilia) ? VCSesiones::nSegundosCallada : 600);
            m_colas.OlvidaAcabadas();
            m_fichas.OlvidaTerminadas();
            m_fichas.BarreContenidos();
            m_repeticiones.BorraViejas(m_almacen);
        } catch (VCErrorAlmacen const &error) {          // tries again in a minute
            Avisa(error.m_szTexto);
        }
        // Retries interrupted rollbacks several times a second, because others can read the remaining changes.
        for (QDeadlineTimer plazo(60000); !m_bParando && !plazo.hasExpired() && !m_fichas.AcabaRotas(0);)
            QThread::msleep(nMilisegundosDiscoLleno);
        m_despertador.tryAcquire(1, 60000);
        // Merges several releases into one pass: after three, one is taken above and two here.
        // Those that come during a pass stay and start the next one without a wait.
        m_despertador.tryAcquire(m_despertador.available());
    }
    VCAlmacen::CierraHilo();
}

void VCServidor::Avisa(QString const &szTexto)
{
    // Passed through "%s", because a percent sign in the text would otherwise be taken for a
    // format.
    qWarning("%s", qPrintable(szTexto));
    EscribeLog(szTexto);
}

void VCServidor::EscribeLog(QString const &szLinea)
{
    if (!m_log.isOpen())
        return;
    QMutexLocker cierre(&m_mutexLog);
    const VCFicherosCerrados::Salvo salvo;
    // Checked before writing, so a file can exceed 256 MiB by its last line.
    if (m_log.pos() > nMaximoLog) {                      // keeps this log and starts a new one
        m_log.close();
        // QFile::rename() doesn't overwrite, so the previous .old file goes first and only one is
        // kept. m_log keeps its name, so open() creates a new file.
        QFile::remove(m_log.fileName() + QLatin1String(".old"));
        QFile::rename(m_log.fileName(), m_log.fileName() + QLatin1String(".old"));
        m_log.open(QIODevice::Append);
    }
    m_log.write((QDateTime::currentDateTime().toString(Qt::ISODateWithMs) + QLatin1Char('\t') + szLinea + QLatin1Char('\n')).toUtf8());
    // Without this, the last lines could still be in QFile's buffer and get lost in a crash.
    m_log.flush();
}
