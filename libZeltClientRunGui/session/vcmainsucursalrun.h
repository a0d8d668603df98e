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

// A branch of a running application: one box of one server, opened through a session of its own. Branches hang from one
// another as their boxes inherit; a shared box is one branch below several others. The registry owns those that are open.
// Remote operations run on the calling thread, over its own connection, report their failures and throw nothing.
class VCMainSucursalRun : public QObject, public VCEntornoDatos
{
    Q_OBJECT
public:
    explicit VCMainSucursalRun(VCMainSucursalRun *pRaiz);            // null for the root itself
    ~VCMainSucursalRun() override;                                   // ends the session

    virtual VCInstancia const *GetInstancia() const = 0;
    QUrl const &GetUrl() const { return m_url; }

    // --- The tree ---
    VCMainSucursalRunData *CreaSucursalDatosHija(unsigned int nInstancia);      // neither connected nor registered
    VCMainSucursalRunApp *CreaSucursalAppHija(unsigned int nInstancia);
    VCMainSucursalRun *GetSucursalHija(unsigned int nInstancia);     // this one, or below it; null when there is none
    VCMainSucursalRun *GetSucursalHija(QString const &szCaja);
    VCMainSucursalRunData *GetSucursalDatos(QString const &szCaja);  // anywhere in the tree; null when it is no data box
    using VCEntornoDatos::GetDatos;
    VCAccesoDatos *GetDatos(QString const &szCaja) override;
    VCMainSucursalRun *GetRaiz() { return m_pRaiz ? m_pRaiz : this; }
    void SetUsuario(QString const &szNombre, VUser const &usuario);  // of the whole subtree
    static QString GetNombreFuncion(int nFuncion);

    // --- Global variables, wherever in the tree their box runs; nothing, 0 and false when it doesn't ---
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id) override;
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id, int nElemento) override;
    void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato) override;
    bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato) override;
    int GetVariableGlobal_ArraySize(VCIdentificadorRef const &id);
    void GetAllRunVariables(QList<VCRunVariables *> &variables);
    VCMainSucursalRun *GetSucursalCesta(VCIdentificadorRef const &cesta, VCIdentificadorPrimario &idCesta);

    // --- Transactions of the server. Whoever shares one does so through a VCTransaccion ---
    VCResultado IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion) override;
    // False: all of it is undone. A commit whose reply was lost is cleared up before this answers; when the server stays
    // away, the answer is false and the user is told that nobody knows.
    VCResultado FinalizarTransaccion(unsigned int nTransaccion) override;
    bool AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros = true) override;
    std::function<bool()> MarcaTransaccion(unsigned int nTransaccion) override;
    // Before a write: asks the server where in the transaction the marks stand that have no place yet. False: it doesn't answer, and
    // what is written couldn't be taken back.
    bool PonMarcas(unsigned int nTransaccion) const;
    bool HayMarcas(unsigned int nTransaccion) const;     // on this thread
    unsigned int GetNumeroDataOperacionesTransaccion(unsigned int nTransaccion);
    VCResultado SigueAbierta(unsigned int nTransaccion); // or the server has lost it; one that doesn't answer may have it still
    // What was written since it had that number of operations, which was asked for then. False: all of it is undone.
    bool AbortarDesde(unsigned int nTransaccion, unsigned int nOperaciones);
    void TransaccionDeshecha(unsigned int nTransaccion);             // by the server: caches forget what was written in it
    bool IsEngancheActivo();
    enum EContacto { eContesta, eDejado, eCalla };       // eDejado: the user has given up waiting for it
    void AvisaContacto(EContacto eContacto) const;       // after every call
    bool Contesta() const { return (m_pRaiz ? m_pRaiz : this)->m_eContacto == eContesta; }

    // --- The client's holders, calculators and processors (…_fabrica.cpp) ---
    using VCEntornoDatos::CreaFicha;
    VCFichaDatos *CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla) override;
    VCCalculadorDatos *CreaCalculador(VCFichaDatos *pFicha) override;
    VCCalculadorDatos *CreaCalculador(VCMapObjeto const *pObjeto) override;
    VCProcesadorFichaDatos *CreaProcesadorFicha(VCFichaDatos *pFicha) override;
    VCProcesadorListaDatos *CreaProcesadorLista(VCFichaDatos *pFicha) override;
    VCProcesador *CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto) override;

    // --- Complex indexes of any data box of the tree, as that branch searches them (vcmainsucursalrun_ic.cpp) ---
    unsigned int BusKeyIC(VCIdentificadorRef const &indice, char const *pClave);
    unsigned int BusKeyCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, QByteArray *pHallada);
    bool BusLeeIC(VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusLeeCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusLockLeeIC(unsigned int nTransaccion, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro);
    bool BusTdLimitesIC(VCIdentificadorRef const &indice, char const *pDesde, char const *pHasta, VCTabladir &tabladir);
    bool BusTdParteIC(VCIdentificadorRef const &indice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    bool BusTdPalabrasIC(VCIdentificadorRef const &indice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir);
    bool BusTdTrozosPalabrasIC(VCIdentificadorRef const &indice, QString const &szTrozos, VCTabladir &tabladir);

    // --- Objects of this branch's box, run by the server (…_servidor.cpp). pVariables, an image of local variables, comes
    //     back as they were left; it may be null, as the outputs ---
    VCResultado ServerRunProcesoSinOrigen(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, QByteArray *pVariables,
                                   VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    VCResultado ServerRunProcesoFicha(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCRegistro const *pFicha,
                               QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    VCResultado ServerRunProcesoLista(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCTabladir const *pLista,
                               QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida);
    // True: the server has queued it.
    VCResultado ServerRunProcesoSinOrigen_Asincrono(VCIdentificadorPrimario const &idProceso, QByteArray const *pVariables);
    VCResultado ServerRunProcesoFicha_Asincrono(VCIdentificadorPrimario const &idProceso, VCRegistro const *pFicha, QByteArray const *pVariables);
    VCResultado ServerRunProcesoLista_Asincrono(VCIdentificadorPrimario const &idProceso, VCTabladir const *pLista, QByteArray const *pVariables);
    VCResultado ServerRunBusqueda(VCIdentificadorPrimario const &idBusqueda, QByteArray *pVariables, VCTabladir *pLista);
    static bool PuedeCalcular(VCFormula const &formula);             // the next one; others don't get there
    bool ServerRunCalculaFormulaLista(VCIdentificadorPrimario const &idTabla, VCFormula const &formula, int nModo, VCTabladir const *pLista,
                                      VCDato &resultado);
    bool ServerRunProcesaHttpRequest(VCHttpRequestKorlan const &request, VCHttpResponse &response);

    QString m_szServidor;                                // krtl:// or krtls://, host and port
    QString m_szClave;                                   // session key
    QString m_szUsuario;
    VUser m_usuario;
    QString m_szIPServidor;                              // of the connection that opened the branch
    QString m_szIPLocal;
    bool m_bDatos = false;                               // a VCMainSucursalRunData
    bool m_bAbierta = false;                             // whole, with all that its box inherits
    QMap<quint32, VCMainSucursalRun *> m_hijas;          // by instance number; not owned, as the next ones
    QMap<QString, VCMainSucursalRun *> m_hijasPorCaja;
    VCMainSucursalRun *m_pRaiz = nullptr;                // null in the root

signals:
    void refrescoCache();                                // records dropped from the caches: views repaint
    void contactoCambiado(bool bContacto);               // of the root, from any thread: it answers again, or no longer

protected:
    // What an opening asks for, and gets.
    struct Apertura {
        QString szServidor;
        QString szClave;
        quint32 nInstancia;
        QString szCaja;
        bool bNuevaClave;
        VCProgressModalDialog *pProgreso;
    };
    // The whole opening, but for what each kind of branch does before its boxes are linked and after.
    bool Abre(Apertura const &apertura, unsigned short &nError);
    virtual VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) = 0;    // the box is the box registry's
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

    QUrl m_url;                                          // m_szServidor, taken apart once
    mutable std::atomic<EContacto> m_eContacto {eContesta};          // of the root
};
