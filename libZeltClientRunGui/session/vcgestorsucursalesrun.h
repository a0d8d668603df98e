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

// All branches that are open in this process; it owns them. The program opens its application before it starts the control
// thread, and stops that thread before it deletes branches: the maps have no lock.
class VCGestorSucursalesRun
{
public:
    // Each server counts its instances from 1.
    using Clave = QPair<quint32, QString>;               // instance number, server address

    VCGestorSucursalesRun() = default;
    virtual ~VCGestorSucursalesRun() = default;          // leaves the branches alone: the process ends
    VCGestorSucursalesRun(VCGestorSucursalesRun const &) = delete;
    VCGestorSucursalesRun &operator=(VCGestorSucursalesRun const &) = delete;

    void AddSucursalRunApp(VCMainSucursalRunApp *pSucursal);
    void AddSucursalRunData(VCMainSucursalRunData *pSucursal);
    VCMainSucursalRunApp *GetSucursalRunApp(quint32 nInstancia, QString const &szServidor) const;    // null when not open
    VCMainSucursalRunData *GetSucursalRunData(quint32 nInstancia, QString const &szServidor) const;
    QList<VCMainSucursalRunData *> GetSucursalesDatos() const { return m_datos.values(); }
    QList<VCMainSucursalRun *> GetSucursales() const;    // data branches first
    void Olvida(VCMainSucursalRun const *pSucursal);     // without deleting it
    bool EstaEnUso(VCMapCaja const *pCaja) const;
    void DeleteAllSucursalesRun();
    void DeleteServerSucursalesRun(QString const &szServidor);
    void DeleteArbol(VCMainSucursalRun *pRaiz);          // all branches below that root, not the root

    // Each asks the server what has changed; true when a cached record was dropped.
    bool RunControlRefrescoSucursalRaiz();
    bool RunControlRefrescoSucursalesDatos();
    void RunControlRefrescoSucursalesApp();
    // Records in the caches may have changed on the server: a write changes totals of masters, details that follow a code, what
    // triggers write; and colleagues save. From now on each branch asks before its caches answer. Also called before a user's
    // commands and reports, which work on what is stored.
    void AnotaEfectos() { m_nEfectos++; }
    quint32 GetEfectos() const { return m_nEfectos; }
    bool PreguntaCambios(VCMainSucursalRunData *pSucursal, int nMilisegundos = -1) { return m_preguntas.Pregunta(pSucursal, nMilisegundos); }
    void CierraSocketsAllSucursales();                   // the calling thread's connections
    void LiberarCache(int nPorcentaje);
    void LiberarCache();

    // Transactions that wrote into tables in memory.
    void AddTrnConTablasMemoria(unsigned int nTransaccion);
    bool CheckTrnConTablasMemoria(unsigned int nTransaccion);        // whether it is one of them; it is forgotten
    // What this program wrote, or read under a lock, in a transaction that is still open: gone from the caches with it.
    void AnotaEscrita(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    bool HaEscrito(unsigned int nTransaccion, VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir);
    bool OlvidaEscritas(unsigned int nTransaccion, bool bDeshecha);  // whether a cached record was dropped
    void AnotaCambio(unsigned int nTransaccion);         // a write, beyond a lock
    bool HaCambiadoAlgo(unsigned int nTransaccion);      // by this program, since it began; also when it has been undone
    static unsigned int GetEscriturasDelHilo();          // grows whenever this thread locks or writes in a transaction
    void AplazaAborto(VCMainSucursalRun *pSucursal, unsigned int nTransaccion, bool bConFicheros);       // until the server answers again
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

    QMap<Clave, VCMainSucursalRunData *> m_datos;        // owned, as the next ones
    QMap<Clave, VCMainSucursalRunApp *> m_apps;
    std::atomic<quint32> m_nEfectos {0};
    VCPreguntasCambios m_preguntas;
    QMutex m_mutexTransacciones;                         // guards what follows
    QList<unsigned int> m_trnConTablasMemoria;
    QMap<unsigned int, QSet<Escrita>> m_escritas;
    QSet<unsigned int> m_conCambios;                     // transactions
    QList<Aborto> m_abortos;
};

VCGestorSucursalesRun *GetGestorSucursalesRun();
