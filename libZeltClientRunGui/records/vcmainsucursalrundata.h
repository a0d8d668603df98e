#pragma once
#include "boxes/vcinstanciadatos.h"
#include "processes/data/vcaccesodatos.h"
#include "session/vcmainsucursalrun.h"
#include <atomic>
#include <functional>

class QWidget;
class VCCacheRegistrosTabla;
class VCDecimal;
class VCKeyArray;
class VCKeydirArray;
class VCKrtlBlockingSocket;
class VCMapObjeto;
class VCMultiTabladir;
class VCProgressModalDialog;
class VCRegFileInfo;
class VCRegistro;
class VCRunTablaMemClient;
class VCRunVariablesGlobalesClient;
class VCTabladir;

// The branch (sucursal) of a data box: its tables with a cache of records for each one, its tables in memory and its global
// variables. The maps are filled while the branch connects. After that they don't change, and any thread can read them.
class VCMainSucursalRunData : public VCMainSucursalRun, public VCAccesoDatos
{
    Q_OBJECT
public:
    explicit VCMainSucursalRunData(VCMainSucursalRun *pRaiz);
    ~VCMainSucursalRunData() override;

    // --- Connection and tables (vcmainsucursalrundata.cpp) ---
    VCInstanciaDatos const *GetInstancia() const override { return &m_instancia; }
    VCEntornoDatos *GetEntorno() override { return this; }
    VCMapCaja *GetCajaDatos() const override { return m_instancia.GetCaja(); }
    unsigned int GetNumeroInstancia() const override { return unsigned(m_instancia.m_nCodigo); }
    // Like VCMainSucursalRunApp::Conectar().
    bool Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                  unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso);
    void CreaCachesRegistros();
    void DestruyeCachesRegistros();
    void CreaTablasEnMemoria();
    void DestruyeTablasEnMemoria();
    void CreaVariablesGlobales();
    void DestruyeVariablesGlobales();
    bool LoadInfoTabla(Id const &idTabla, VCRegFileInfo &info);
    bool EsTablaEnMemoria(Id const &idTabla) const;
    VCRunTablaMemClient *GetTablaEnMemoria(Id const &idTabla) const { return m_tablasEnMemoria.value(idTabla); }
    VCCacheRegistrosTabla *GetCacheRegistros(Id const &idTabla) const { return m_caches.value(idTabla); }
    VCCacheRegistrosTabla *GetCacheRegistros(VCIdentificadorRef const &ref);
    QList<VCCacheRegistrosTabla *> GetCachesRegistros() const { return m_caches.values(); }

    // Plural links: the details of a master can be in a box that inherits from the master's box.
    void RegistralaComoHistoricoEnMaestros(VCMainSucursalRunData *pSucursal);
    void RegistrateComoHistoricoEnMaestros() { RegistralaComoHistoricoEnMaestros(this); }
    VCMainSucursalRunData *GetSucursalHistorica(QString const &szCaja) override;

    // --- Reading by record number (…_lectura.cpp). A record that couldn't be read is empty and has the number 0 ---
    // The purpose of reading a record. Mostrar (to show it): it can be as old as the last reply about changes.
    // Decidir (to base a decision on it): it isn't older than what this program has written itself. Escribir
    // (to write it): it is read from the server.
    enum class EPara { Mostrar, Decidir, Escribir };
    // While it exists, this thread reads records for showing where it would otherwise read them for a decision:
    // for example while a form fills its controls.
    class SoloMuestra
    {
    public:
        SoloMuestra() { s_nMuestran++; }
        ~SoloMuestra() { s_nMuestran--; }
        Q_DISABLE_COPY(SoloMuestra)

    private:
        friend class VCMainSucursalRunData;
        static thread_local int s_nMuestran;
    };
    bool ValenCaches(EPara ePara);                       // true: they can be used; asks for changes first, if necessary
    VCResultado LeerRegistroPara(EPara ePara, VCRegistro *pRegistro);       // by its m_nDir, like the next one
    VCResultado LeerRegistro(VCRegistro *pRegistro) override { return LeerRegistroPara(EPara::Decidir, pRegistro); }
    bool LeerRegistroFromCache(VCRegistro *pRegistro);   // never waits for the server
    VCResultado MultiLeerRegistros(VCRegistro *pRegistro, VCTabladir const *pNumeros);  // into the cache, in one request
    // Contents of object fields
    VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) override;
    bool LoadCampoObjeto(Id const &idTabla, QString const &szReferencia);        // into the cache, like the next one
    bool LoadMultiCampoObjeto(Id const &idTabla, QStringList const &referencias);
    bool LoadCampoObjetoFromCache(VCRegistro *pRegistro, Id const &idCampo, QString &szReferencia);

    // --- Writing (…_escritura.cpp) ---
    VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro) override;        // without a transaction: merged with others' changes
    bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices) override;

    // --- Searches (…_busquedas.cpp). Selector: 0 equal, 1 first greater, 2 last less, 3 first not less, 4 last not
    //     greater, 5 first, 6 last. Keys have the whole length of their index ---
    unsigned int BusKey(Id const &idTabla, Id const &idIndice, char const *pClave) override;
    VCResultado BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;
    VCResultado BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;
    unsigned int BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada) override;
    VCResultado BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;
    VCResultado BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) override;
    VCResultado BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) override;
    VCResultado BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) override;
    bool BusTkLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCKeydirArray &claves);
    bool BusTkParte(Id const &idTabla, Id const &idIndice, char const *pPrefijo, int nBytes, VCKeydirArray &claves);
    bool BusKeyMulti(Id const &idTabla, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir);
    VCResultado BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas) override;
    bool BusAll(Id const &idTabla, VCTabladir &tabladir);
    bool BusCampoIgual(Id const &idTabla, Id const &idCampo, QByteArray const &valor, VCTabladir &tabladir);
    bool BusCampoIgual(Id const &idTabla, Id const &idCampo, QString const &szValor, VCTabladir &tabladir);
    bool BusCampoIgual(Id const &idTabla, Id const &idCampo, VCDecimal nValor, VCTabladir &tabladir);
    bool BusCampoLimites(Id const &idTabla, Id const &idCampo, QByteArray const &desde, QByteArray const &hasta, VCTabladir &tabladir);
    bool BusCampoLimites(Id const &idTabla, Id const &idCampo, QString const &szDesde, QString const &szHasta, VCTabladir &tabladir);
    bool BusCampoLimites(Id const &idTabla, Id const &idCampo, VCDecimal nDesde, VCDecimal nHasta, VCTabladir &tabladir);

    // --- Complex indexes of this box (vcmainsucursalrun_ic.cpp). They find records of their search table ---
    using VCMainSucursalRun::BusKeyCualIC, VCMainSucursalRun::BusKeyIC, VCMainSucursalRun::BusLeeCualIC, VCMainSucursalRun::BusLeeIC,
        VCMainSucursalRun::BusLockLeeIC, VCMainSucursalRun::BusTdLimitesIC, VCMainSucursalRun::BusTdPalabrasIC,
        VCMainSucursalRun::BusTdParteIC, VCMainSucursalRun::BusTdTrozosPalabrasIC, VCAccesoDatos::BusTdParteIC;
    unsigned int BusKeyIC(Id const &idIndice, char const *pClave);
    unsigned int BusKeyCualIC(int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada);
    bool BusLeeIC(Id const &idIndice, char const *pClave, VCRegistro *pRegistro);
    bool BusLeeCualIC(int nSelector, Id const &idIndice, char const *pClave, VCRegistro *pRegistro);
    bool BusLockLeeIC(unsigned int nTransaccion, Id const &idIndice, char const *pClave, VCRegistro *pRegistro);
    VCResultado BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) override;
    VCResultado BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) override;
    VCResultado BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) override;

    // --- Rebuilding (…_regenera.cpp). False: it wasn't completed. Only the GUI thread can show progress ---
    bool RegenerarIndicesTabla(Id const &idTabla, bool bProgreso, QWidget *pParent);
    bool RegenerarDatosTabla(Id const &idTabla, bool bProgreso, QWidget *pParent);
    bool RegenerarIndiceComplejo(Id const &idIndice, bool bProgreso, QWidget *pParent);

    // --- Changes of others, and memory (…_refresco.cpp) ---
    // Asks the server for changes of others, and removes these records from the caches. Only the thread of
    // VCPreguntasCambios calls this function; others call VCGestorSucursalesRun::PreguntaCambios().
    bool ActualizaCaches(bool &bCaidos);
    bool RunControlRefresco(VCMultiTabladir &cambiados);
    bool RefrescaCacheRegistros(VCMultiTabladir &cambiados);         // true: a cached record was dropped
    void LiberarCache(int nPorcentaje);                  // only if this percentage of the machine's memory is in use
    void LiberarCache();                                 // only above 500 MiB for a table, or 600 MiB for all

    VCInstanciaDatos m_instancia;
    VCRunVariablesGlobalesClient *m_pVariablesGlobales = nullptr;    // owned; null until the branch is open

signals:
    void refrescoVariableGlobal(VCIdentificadorPrimario idVariable);

protected:
    VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) override;
    void PonCaja(VCMapCaja *pCaja) override;
    void Registra() override;
    void Completa() override;

private:
    enum EEscritura { eAlta, eModificacion, eNoAsegurada };
    VCResultado PonSobreGuardado(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado EscribeRegistro(EEscritura eEscritura, unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado BorraRegistro(unsigned int nTransaccion, VCRegistro *pRegistro, bool bDesactualizar);
    VCResultado Falla(VCRegistro *pRegistro, VCResultado const &fallo) const;
    void DescartaSiDeshecha(unsigned int nTransaccion, VCResultado const &resultado);     // after a rollback by the server
    void AvisaEscritaEnMemoria(unsigned int nTransaccion);
    struct Destino;
    unsigned int BuscaNumero(int nOperacion, int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada);
    unsigned int BuscaNumeroIC(int nOperacion, int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada);
    VCResultado LeeIC(int nOperacion, int nSelector, unsigned int nTransaccion, VCMapObjeto const *pIndice, char const *pClave,
                      VCRegistro *pRegistro);
    template <typename Salida>
    VCResultado BuscaLista(int nOperacion, Id const &idTabla, Id const &idObjeto, QByteArray const &opcion,
                           std::function<void(VCKrtlBlockingSocket &)> const &envia, Salida &salida);

    QMap<Id, VCCacheRegistrosTabla *> m_caches;          // owned, one for every table
    QMap<Id, VCRunTablaMemClient *> m_tablasEnMemoria;   // owned
    QMap<QString, VCMainSucursalRunData *> m_historicas; // by box; not owned
    std::atomic<quint32> m_nEfectosSabidos {0};          // GetEfectos() of the registry up to which the caches are up to date
    std::atomic<quint32> m_nEfectosPreguntados {0};      // GetEfectos() at the last request for changes, which may have failed
    int m_nSinRespuesta = 0;                             // failed requests in a row; for ActualizaCaches()
};
