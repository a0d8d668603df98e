#pragma once
#include "processes/data/vcentornodatos.h"
#include "protocol/users/vuser.h"
#include <QMap>
#include <QObject>
#include <QUrl>
#include <atomic>

class VCFormula;
class VCHttpRequestKorlan;
class VCHttpResponse;
class VCInstancia;
class VCKrtlClientSocket;
class VCMapCaja;
class VCMainSucursalRunApp;
class VCMainSucursalRunData;
class VCProgressModalDialog;
class VCRegistro;
class VCRunVariables;
class VCTabladir;

// A branch (sucursal) of a running application: a box that was opened on a server, with its own session. Branches form a
// tree, as their boxes inherit. If several boxes inherit from the same one, they share its branch. VCGestorSucursalesRun
// owns the open branches. Remote operations run on the calling thread, with its own connection, and report their failures.
class VCMainSucursalRun : public QObject, public VCEntornoDatos
{
    Q_OBJECT
public:
    explicit VCMainSucursalRun(VCMainSucursalRun *pRaiz);            // null for the root
    ~VCMainSucursalRun() override;                                   // ends the session

    virtual VCInstancia const *GetInstancia() const = 0;
    QUrl const &GetUrl() const { return m_url; }

    // --- The tree ---
    VCMainSucursalRunData *CreaSucursalDatosHija(unsigned int nInstancia);      // not connected and not registered yet
    VCMainSucursalRunApp *CreaSucursalAppHija(unsigned int nInstancia);
    VCMainSucursalRun *GetSucursalHija(unsigned int nInstancia);     // this branch, or one below it; null if there is none
    VCMainSucursalRun *GetSucursalHija(QString const &szCaja);
    VCMainSucursalRunData *GetSucursalDatos(QString const &szCaja);  // searches the whole tree; null if it isn't an open data box
    using VCEntornoDatos::GetDatos;
    VCAccesoDatos *GetDatos(QString const &szCaja) override;
    VCMainSucursalRun *GetRaiz() { return m_pRaiz ? m_pRaiz : this; }
    void SetUsuario(QString const &szNombre, VUser const &usuario);  // also for all branches below
    static QString GetNombreFuncion(int nFuncion);

    // --- Global variables of all data boxes in the tree. If the box isn't open: nothing, 0 or false ---
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id) override;
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id, int nElemento) override;
    void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato) override;
    bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato) override;
    int GetVariableGlobal_ArraySize(VCIdentificadorRef const &id);
    void GetAllRunVariables(QList<VCRunVariables *> &variables);
    VCMainSucursalRun *GetSucursalCesta(VCIdentificadorRef const &cesta, VCIdentificadorPrimario &idCesta);

    // --- Transactions of the server. To share one, use a VCTransaccion ---
    VCResultado IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion) override;
    // False: the transaction was rolled back. If the reply is lost, this function first finds out whether the commit was
    // done. It returns eEnDuda, which is false, if the server doesn't respond.
    VCResultado FinalizarTransaccion(unsigned int nTransaccion) override;
    bool AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros = true) override;
    std::function<bool()> MarcaTransaccion(unsigned int nTransaccion) override;
    // Call this before a write. Asks the server for the positions of this thread's marks (MarcaTransaccion()) that have
    // none yet. False: no reply. Don't write then, because it couldn't be rolled back.
    bool PonMarcas(unsigned int nTransaccion) const;
    bool HayMarcas(unsigned int nTransaccion) const;     // only marks of this thread and event loop
    unsigned int GetNumeroDataOperacionesTransaccion(unsigned int nTransaccion);
    VCResultado SigueAbierta(unsigned int nTransaccion); // asks the server; without a reply it may still be open
    // Rolls back what was written after the first nOperaciones operations. False: the whole transaction was rolled back.
    bool AbortarDesde(unsigned int nTransaccion, unsigned int nOperaciones);
    void TransaccionDeshecha(unsigned int nTransaccion);             // call this after a rollback by the server: updates the caches
    bool IsEngancheActivo();
    enum EContacto { eContesta, eDejado, eCalla };       // eDejado: the user has stopped waiting for the server
    void AvisaContacto(EContacto eContacto) const;       // called after every request
    bool Contesta() const { return (m_pRaiz ? m_pRaiz : this)->m_eContacto == eContesta; }

    // --- The client's records, calculators and processors (…_fabrica.cpp) ---
    using VCEntornoDatos::CreaFicha;
    VCFichaDatos *CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla) override;
    VCCalculadorDatos *CreaCalculador(VCFichaDatos *pFicha) override;
    VCCalculadorDatos *CreaCalculador(VCMapObjeto const *pObjeto) override;
    VCProcesadorFichaDatos *CreaProcesadorFicha(VCFichaDatos *pFicha) override;
    VCProcesadorListaDatos *CreaProcesadorLista(VCFichaDatos *pFicha) override;
    VCProcesador *CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto) override;

    // --- Complex indexes of all data boxes in the tree (vcmainsucursalrun_ic.cpp) ---
    unsigned int BusKeyIC(VCIdentificadorRef const &indice, char const *pClave);
    unsigned int BusKeyCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, QByteArray *pHallada);
    bool BusLeeIC(VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusLeeCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusLockLeeIC(unsigned int nTransaccion, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusTdLimitesIC(VCIdentificadorRef const &indice, char const *pDesde, char const *pHasta, VCTabladir &tabladir);
    bool BusTdParteIC(VCIdentificadorRef const &indice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    bool BusTdPalabrasIC(VCIdentificadorRef const &indice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir);
    bool BusTdTrozosPalabrasIC(VCIdentificadorRef const &indice, QString const &szTrozos, VCTabladir &tabladir);

    // --- Objects of this branch's box that the server runs (…_servidor.cpp). pVariables: stored local variables, which are
    //     replaced by the changed ones. pVariables and the outputs can be null ---
    VCResultado ServerRunProcesoSinOrigen(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, QByteArray *pVariables,
                                   VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    VCResultado ServerRunProcesoFicha(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCRegistro const *pFicha,
                               QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    VCResultado ServerRunProcesoLista(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCTabladir const *pLista,
                               QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    // True: the server has queued the process.
    VCResultado ServerRunProcesoSinOrigen_Asincrono(VCIdentificadorPrimario const &idProceso, QByteArray const *pVariables);
    VCResultado ServerRunProcesoFicha_Asincrono(VCIdentificadorPrimario const &idProceso, VCRegistro const *pFicha, QByteArray const *pVariables);
    VCResultado ServerRunProcesoLista_Asincrono(VCIdentificadorPrimario const &idProceso, VCTabladir const *pLista, QByteArray const *pVariables);
    VCResultado ServerRunBusqueda(VCIdentificadorPrimario const &idBusqueda, QByteArray *pVariables, VCTabladir *pLista);
    static bool PuedeCalcular(VCFormula const &formula);             // false: the next function can't send this formula
    bool ServerRunCalculaFormulaLista(VCIdentificadorPrimario const &idTabla, VCFormula const &formula, int nModo, VCTabladir const *pLista,
                                      VCDato &resultado);
    bool ServerRunProcesaHttpRequest(VCHttpRequestKorlan const &request, VCHttpResponse &response);

    QString m_szServidor;                                // krtl:// or krtls://, host and port
    QString m_szClave;                                   // session key
    QString m_szUsuario;
    VUser m_usuario;
    QString m_szIPServidor;                              // of the connection that opened the branch
    QString m_szIPLocal;
    bool m_bDatos = false;                               // true: it is a VCMainSucursalRunData
    bool m_bAbierta = false;                             // true: all branches that it inherits from are open, too
    QMap<quint32, VCMainSucursalRun *> m_hijas;          // by instance number; not owned, like the next ones
    QMap<QString, VCMainSucursalRun *> m_hijasPorCaja;
    VCMainSucursalRun *m_pRaiz = nullptr;                // null in the root

signals:
    void refrescoCache();                                // cached records were removed: views repaint
    void contactoCambiado(bool bContacto);               // emitted by the root, on any thread; true: it responds again

protected:
    // Arguments for opening a branch.
    struct Apertura {
        QString szServidor;
        QString szClave;
        quint32 nInstancia;
        QString szCaja;
        bool bNuevaClave;
        VCProgressModalDialog *pProgreso;
    };
    // Opens the branch. The virtual functions are the steps that differ between the kinds of branches.
    bool Abre(Apertura const &apertura, unsigned short &nError);
    virtual VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) = 0;    // owned by the registry
    virtual void PonCaja(VCMapCaja *pCaja) = 0;
    virtual void Registra() = 0;
    virtual void Completa() {}

private:
    VCMapCaja *AbreCaja(Apertura const &apertura, unsigned short &nError);
    VCMapCaja *PideCaja(Apertura const &apertura, int nHistoria, unsigned short &nError);
    bool AbreHeredadas(Apertura const &apertura, unsigned short &nError);
    bool AbreHeredada(QString const &szCaja, quint32 nInstancia, Apertura const &apertura, unsigned short &nError);
    void GuardaInfoIP(VCKrtlClientSocket &socket);
    void RecibeFicherosAdjuntos(VCKrtlClientSocket &socket);
    VCMainSucursalRunData *GetDuena(VCIdentificadorRef const &id, VCIdentificadorPrimario &idObjeto);
    struct ProcesoServidor;
    VCResultado EjecutaEnServidor(ProcesoServidor const &proceso, unsigned int nTransaccion, VCDato &retorno);
    void RefrescaTrasTransaccion(unsigned int nTransaccion, bool bCambios);
    enum EDesenlace { eConfirmada, eDeshecha, eDesconocido };
    EDesenlace AclaraTransaccion(unsigned int nTransaccion);

    QUrl m_url;                                          // the parsed m_szServidor
    mutable std::atomic<EContacto> m_eContacto {eContesta};          // only used in the root
};
