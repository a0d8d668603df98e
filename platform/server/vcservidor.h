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
    bool bSinCifrar = false;                 // plain connections from other machines too
    QString szFicheroLog;
};

// What all connections share: the data, the catalogue, the sessions, the replies kept for repetitions.
class VCServidor : public QTcpServer
{
    Q_OBJECT
public:
    VCServidor(VCAlmacen &almacen, VCOpcionesServidor const &opciones);
    ~VCServidor() override;

    bool Empieza(QString &szError);
    QStringList GetDirecciones() const;
    void Para();                             // lets running commands end, ten seconds at most

    // --- any thread
    std::shared_ptr<VCCatalogo const> GetCatalogo();
    void RecargaCatalogo();                  // after a change by this process
    void AtiendeVerbos();                    // after one by another; costs nothing while there is none
    bool TieneLog() const { return m_log.isOpen(); }
    void TerminaSesion(VCSesionPtr const &pSesion);      // with its family's last one go their open transactions
    void Despierta() { m_despertador.release(); }        // Vigila(), for something that must not wait a minute
    void EscribeLog(QString const &szLinea);             // with the time
    void Avisa(QString const &szTexto);      // what the server's keeper must know: on standard error and in the log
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
    // Run commands hold it for reading; for writing it is alone with the boxes and records of all instances.
    QReadWriteLock m_cerrojoVersiones;
    VCColas m_colas;
    VCTareas m_tareas;

protected:
    void incomingConnection(qintptr nDescriptor) override;

private:
    void TerminaImportaciones();
    void TerminaCaducadas();
    void Vigila();                           // a thread of its own: what dead programs and ended sessions have left

    bool LeeTls(QString &szError);

    QMutex m_mutexTls;                       // the next three, while it serves
    QDateTime m_dtTls;                       // of the file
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
    QSemaphore m_despertador;                // for a round before its minute is over
};
