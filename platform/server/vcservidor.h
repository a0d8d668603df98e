#pragma once
#include "vcaforo.h"
#include "vcalmacen.h"
#include "records/vcfichas.h"
#include "runs/vccolas.h"
#include "runs/vcindicescomplejos.h"
#include "runs/vctareas.h"
#include "vcrepeticiones.h"
#include "vcsesiones.h"
#include "versions/vcsoluciones.h"
#include "versions/vcversiones.h"
#include <QFile>
#include <QReadWriteLock>
#include <QSemaphore>
#include <QSslCertificate>
#include <QSslKey>
#include <QTcpServer>

class VCConexion;

struct VCOpcionesServidor {
    int nPuerto = 690;
    QString szFicheroTls;                    // certificate chain and key, PEM
    bool bSinCifrar = false;                 // accepts plain connections from other machines, too
    QString szFicheroLog;
};

// Everything that the connections share: the data, the catalogue, the sessions, the replies for repeated commands.
class VCServidor : public QTcpServer
{
    Q_OBJECT
public:
    VCServidor(VCAlmacen &almacen, VCOpcionesServidor const &opciones);
    ~VCServidor() override;

    bool Empieza(QString &szError);
    QStringList GetDirecciones() const;
    void Para();                             // waits for running commands, ten seconds at most

    // --- any thread
    std::shared_ptr<VCCatalogo const> GetCatalogo();
    void RecargaCatalogo();                  // reads the catalogue again; call after changing solutions
    void AtiendeVerbos();                    // reloads catalogue and sessions if VCAlmacen::AnotaCambio() was called
    bool TieneLog() const { return m_log.isOpen(); }
    void TerminaSesion(VCSesionPtr const &pSesion);      // the last one of its family: also rolls back their transactions
    void Despierta() { m_despertador.release(); }        // makes Vigila() run now, not after a minute
    void EscribeLog(QString const &szLinea);             // adds the time
    void Avisa(QString const &szTexto);      // writes a message for the administrator to standard error and log
    bool EstaParando() const { return m_bParando; }
    bool TieneTls() const { return !m_opciones.szFicheroTls.isEmpty(); }
    void CifraConexion(VCConexion &conexion);

    VCAlmacen &m_almacen;
    const VCOpcionesServidor m_opciones;
    VCSesiones m_sesiones;
    VCRepeticiones m_repeticiones;
    VCSoluciones m_soluciones;
    VCVersiones m_versiones;
    VCIndicesComplejos m_complejos;
    VCFichas m_fichas;
    // Commands of applications lock it for reading. Locked for writing while the deployed
    // boxes or the layout of records change.
    QReadWriteLock m_cerrojoVersiones;
    VCColas m_colas;
    VCTareas m_tareas;

protected:
    void incomingConnection(qintptr nDescriptor) override;

private:
    void TerminaImportaciones();
    void TerminaCaducadas();
    void Vigila();                           // has its own thread: cleans up after crashed programs and ended sessions

    bool LeeTls(QString &szError);

    QMutex m_mutexTls;                       // guards the next three members while the server runs
    QDateTime m_dtTls;                       // modification time of the TLS file
    QList<QSslCertificate> m_cadena;
    QSslKey m_clave;
    QFile m_log;
    QMutex m_mutexLog;
    QReadWriteLock m_cerrojoCatalogo;
    std::shared_ptr<VCCatalogo const> m_pCatalogo;
    std::atomic<quint64> m_nCambiosVistos {0};
    std::atomic<bool> m_bParando {false};
    VCAforo m_aforo;
    std::unique_ptr<QThread> m_pVigilante;
    QSemaphore m_despertador;                // wakes up Vigila()
};
