#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "records/caches/vcpreguntascambios.h"
#include <QList>
#include <QMap>
#include <QMutex>
#include <QPair>
#include <QSet>
#include <QString>
#include <atomic>

class VCMainSucursalRun;
class VCMainSucursalRunApp;
class VCMainSucursalRunData;
class VCMapCaja;

// Owns all branches (sucursales) that are open in this program. Its maps have no lock. So the program opens its application
// before it starts VCThreadControlClient, and stops that thread before it deletes branches.
class VCGestorSucursalesRun
{
public:
    // Instance numbers are only unique on one server.
    using Clave = QPair<quint32, QString>;               // instance number, server address

    VCGestorSucursalesRun() = default;
    virtual ~VCGestorSucursalesRun() = default;          // doesn't delete the branches: the program ends
    VCGestorSucursalesRun(VCGestorSucursalesRun const &) = delete;
    VCGestorSucursalesRun &operator=(VCGestorSucursalesRun const &) = delete;

    void AddSucursalRunApp(VCMainSucursalRunApp *pSucursal);
    void AddSucursalRunData(VCMainSucursalRunData *pSucursal);
    VCMainSucursalRunApp *GetSucursalRunApp(quint32 nInstancia, QString const &szServidor) const;    // null if it isn't open
    VCMainSucursalRunData *GetSucursalRunData(quint32 nInstancia, QString const &szServidor) const;
    QList<VCMainSucursalRunData *> GetSucursalesDatos() const { return m_datos.values(); }
    QList<VCMainSucursalRun *> GetSucursales() const;    // data branches first
    void Olvida(VCMainSucursalRun const *pSucursal);     // removes the branch without deleting it
    bool EstaEnUso(VCMapCaja const *pCaja) const;
    void DeleteAllSucursalesRun();
    void DeleteServerSucursalesRun(QString const &szServidor);
    void DeleteArbol(VCMainSucursalRun *pRaiz);          // all branches below that root, not the root

    // Ask the servers for the user's messages, and for changes in the records of data
    // branches. True: cached records were removed.
    bool RunControlRefrescoSucursalRaiz();
    bool RunControlRefrescoSucursalesDatos();
    void RunControlRefrescoSucursalesApp();
    // Call this when cached records may have changed on the server: a write can change totals of masters, details, and what
    // triggers write; and other users save records. From now on each branch asks for changes before it uses its caches.
    // Also called before commands and reports of the user, which need the data as stored.
    void AnotaEfectos() { m_nEfectos++; }
    quint32 GetEfectos() const { return m_nEfectos; }
    bool PreguntaCambios(VCMainSucursalRunData *pSucursal, int nMilisegundos = -1) { return m_preguntas.Pregunta(pSucursal, nMilisegundos); }
    void CierraSocketsAllSucursales();                   // closes only those of the calling thread
    void LiberarCache(int nPorcentaje);
    void LiberarCache();

    // Transactions that have written to tables in memory.
    void AddTrnConTablasMemoria(unsigned int nTransaccion);
    bool CheckTrnConTablasMemoria(unsigned int nTransaccion);        // true: it is one of them; removes it
    // Records that this program has written or locked in an open transaction. If it is
    // rolled back, they are removed from the caches.
    void AnotaEscrita(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    bool HaEscrito(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    bool OlvidaEscritas(unsigned int nTransaccion, bool bDeshecha);  // true: cached records were removed
    void AnotaCambio(unsigned int nTransaccion);         // called for writes, but not for locks
    bool HaCambiadoAlgo(unsigned int nTransaccion);      // true: this program has changed something in it; also after a rollback
    static unsigned int GetEscriturasDelHilo();          // counts what this thread has locked or written in transactions
    void AplazaAborto(VCMainSucursalRun *pSucursal, unsigned int nTransaccion, bool bConFicheros);       // for RepiteAbortos()
    void RepiteAbortos();

    VCMainSucursalRun *m_pRaiz = nullptr;                // set by the program once its root branch is open

private:
    struct Escrita {
        VCMainSucursalRunData *pSucursal;
        VCIdentificadorPrimario idTabla;
        unsigned int nDir;
        bool operator==(Escrita const &otra) const { return pSucursal == otra.pSucursal && nDir == otra.nDir && idTabla == otra.idTabla; }
        friend uint qHash(Escrita const &escrita, uint nSemilla = 0) { return qHash(escrita.idTabla, nSemilla) ^ ::qHash(escrita.nDir, nSemilla); }
    };
    struct Aborto {
        VCMainSucursalRun *pSucursal;
        unsigned int nTransaccion;
        bool bConFicheros;
    };

    QMap<Clave, VCMainSucursalRunData *> m_datos;        // owned, like the next ones
    QMap<Clave, VCMainSucursalRunApp *> m_apps;
    std::atomic<quint32> m_nEfectos {0};
    VCPreguntasCambios m_preguntas;
    QMutex m_mutexTransacciones;                         // guards what follows
    QList<unsigned int> m_trnConTablasMemoria;
    QMap<unsigned int, QSet<Escrita>> m_escritas;
    QSet<unsigned int> m_conCambios;                     // numbers of transactions
    QList<Aborto> m_abortos;
};

VCGestorSucursalesRun *GetGestorSucursalesRun();
