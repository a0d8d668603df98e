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

// The branch of a data box: its tables, with a cache of records for each, its tables in memory and its global variables.
// The maps are filled while it connects and only read afterwards, by any thread.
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
    // As that of the application branch.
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

    // Plural links: a master's details may lie in a box that inherits the master's.
    void RegistralaComoHistoricoEnMaestros(VCMainSucursalRunData *pSucursal);
    void RegistrateComoHistoricoEnMaestros() { RegistralaComoHistoricoEnMaestros(this); }
    VCMainSucursalRunData *GetSucursalHistorica(QString const &szCaja) override;

    // --- Reading by number (…_lectura.cpp). A record that could not be read is empty and has the number 0 ---
    // What is shown may be as old as the last answered question for changes. What somebody decides by isn't older than what
    // this program has written itself, and what is written starts from the record as the server has it.
    enum class EPara { Mostrar, Decidir, Escribir };
    // While it lives, whatever this thread would decide by is only shown: a form or a cell fills its controls.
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
    bool ValenCaches(EPara ePara);                       // whether they may answer; asks for changes that they may lack
    VCResultado LeerRegistroPara(EPara ePara, VCRegistro *pRegistro);       // its m_nDir, as the next one, which decides
    VCResultado LeerRegistro(VCRegistro *pRegistro) override { return LeerRegistroPara(EPara::Decidir, pRegistro); }
    bool LeerRegistroFromCache(VCRegistro *pRegistro);   // never waits for the server
    VCResultado MultiLeerRegistros(VCRegistro *pRegistro, VCTabladir const *pNumeros);  // into the cache, in one request
    // Contents of object fields
    VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) override;
    bool LoadCampoObjeto(Id const &idTabla, QString const &szReferencia);        // into the cache, as the next one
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

    // --- Complex indexes of the own box (vcmainsucursalrun_ic.cpp). They lead to records of their search table ---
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

    // --- Rebuilding (…_regenera.cpp). True only when it was done; the progress dialog is for the GUI thread ---
    bool RegenerarIndicesTabla(Id const &idTabla, bool bProgreso, QWidget *pParent);
    bool RegenerarDatosTabla(Id const &idTabla, bool bProgreso, QWidget *pParent);
    bool RegenerarIndiceComplejo(Id const &idIndice, bool bProgreso, QWidget *pParent);

    // --- Changes of others, and memory (…_refresco.cpp) ---
    // Asks for them, and drops them from the caches: all that ever makes these forget what others have changed. Called by the
    // thread that asks; everybody else goes through the registry.
    bool ActualizaCaches(bool &bCaidos);
    bool RunControlRefresco(VCMultiTabladir &cambiados);
    bool RefrescaCacheRegistros(VCMultiTabladir &cambiados);         // true: a cached record was dropped
    void LiberarCache(int nPorcentaje);                  // once so much of the machine's memory is in use
    void LiberarCache();                                 // above 500 MiB a table, 600 all

    VCInstanciaDatos m_instancia;
    VCRunVariablesGlobalesClient *m_pVariablesGlobales = nullptr;    // owned; null until it is open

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
    void DescartaSiDeshecha(unsigned int nTransaccion, VCResultado const &resultado);     // by the server, as a whole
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
    QMap<QString, VCMainSucursalRunData *> m_historicas; // by box; the registry's
    std::atomic<quint32> m_nEfectosSabidos {0};          // how many of the registry's effects the caches know of …
    std::atomic<quint32> m_nEfectosPreguntados {0};      // … and have been asked for, perhaps in vain
    int m_nSinRespuesta = 0;                             // questions in a row, for whoever asks
};
