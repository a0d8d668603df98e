#pragma once
#include "idioma.h"
#include "processes/data/vcentornodatos.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "records/vcfichas.h"
#include "vcsesiones.h"
#include <QScopedValueRollback>
#include <map>

class VCAppServidor;
class VCCatalogo;
class VCConexion;
class VCDatosServidor;
enum class EMITipoMapObjeto : qint32;
struct VCPeticion;

// Thrown to stop a run. Its own open transactions are rolled back.
struct VCEjecucionDetenida {};

// Runs the triggers, processes and formulas of a command or of a queue entry, and gives them access to the data. Exists on
// the stack of the thread that runs them. This thread has locked m_cerrojoVersiones for reading.
//
// There is no time limit. The run is stopped when the server stops, when its session or a transaction that it was lent is
// ended from outside, and when its client has disconnected and the client's program is silent.
class VCEjecucion final : public VCEntornoDatos, VCIntento::Testigo
{
public:
    explicit VCEjecucion(VCPeticion &peticion);
    // pConexion: null if no client waits for the result.
    VCEjecucion(VCServidor &servidor, VCSesionPtr const &pSesion, QByteArray const &clave, VCConexion *pConexion);
    ~VCEjecucion();                          // rolls back its open transactions

    // --- for the caller
    VCMapObjeto const *GetObjeto(EMITipoMapObjeto eTipo, QString const &szID) const;     // from the session's box
    void Presta(VCTransaccionPtr const &pTransaccion);   // lends it to the run, which can't commit it; uso must be locked
    void Empieza();                          // call before the first process: prepares the thread
    VCAccesoDatos &PreparaTrigger(VCTransaccionPtr const &pTransaccion, qint32 nInstancia);
    VCFichas::Avance GetAvance(QString const &szObjeto);             // reports the progress of a rebuild to the client
    [[nodiscard]] unsigned short RegeneraIndices(VCTablaServidor const &tabla);    // rebuilds each in one SQL transaction
    void RegeneraDatos(VCTablaServidor const &tabla);
    // Explica() and CuentaMensajes() put messages before the reply. bFirme: the run has effects that can't be undone, even
    // if the client's transaction is rolled back.
    unsigned short Explica(unsigned short nError, bool bFirme);      // after a failure: the last message; returns nError
    void CuentaMensajes(bool bFirme);                    // after a success: the last messages
    QString const &GetMensaje() const { return m_szMensaje; }        // the last message
    static bool HayEnEsteHilo();
    static void AnotaMensaje(QString const &szTexto);    // adds the message to the run on this thread, if there is one
    // True: the run on this thread may start programs, or there is no run. If only a client has chosen to run the process
    // on the server, and no object of the application, this needs a setting in server.ini.
    static bool PuedeIniciarProgramas();

    // False: only a client has chosen to run the process or search on the server. No object of the application sends
    // it here, and it isn't a task or a trigger.
    bool LaQuiereLaAplicacion();

    VCMapObjeto const *m_pPedido = nullptr;  // process or search that a client has requested
    // marca stores that the run must not be repeated after a restart of the server. It is called together with each effect
    // that can't be undone, such as a commit, a queued process, a message or a program. It is also called before a file is
    // moved, and desmarca after the file was moved back.
    void MarcaLoFirme(std::function<void()> const &marca, std::function<void()> const &desmarca);
    std::function<void()> m_conCadaEncargo;  // like marca, but only for messages and queued processes
    void DejaFirme();                        // call after such an effect: the reply will report it
    std::function<void(int)> m_alAvanzar;    // called with the percentage of the process
    unsigned short m_nFinTransaccion = eBien;            // why the last transaction has failed
    bool m_bConfirmada = false;                          // true: has committed records or a moved file
    bool m_bFirme = false;                               // true: has effects that can't be undone

    // --- for its data and its processors
    QString GetNombreUsuario() const;
    bool EsAdministrador() const;
    VCAppServidor *GetApp();
    void SetPorcentaje(int nPorcentaje);
    bool EsPrestada(unsigned int nTransaccion) const { return m_prestadas.contains(nTransaccion); }
    void DejaPasos(VCIntento &intento);      // gives the steps to the lent transaction, or makes them permanent
    // Calls haz with the transaction, if it is open. Its uso is locked. nTransaccion 0:
    // starts a transaction only for this call.
    [[nodiscard]] unsigned short EnTransaccion(unsigned int nTransaccion, std::function<unsigned short(VCTransaccionPtr const &)> const &haz);
    VCDatosServidor *GetDatosDe(qint32 nInstancia);      // null: not a data instance, or not loaded
    // True: the box belongs to an instance that the program or this run has open, or one of these inherits it.
    bool Alcanza(QString const &szCaja);
    VCDatosServidor *GetDatosDeCualquiera(QString const &szCaja);
    QList<qint32> const &GetInstancias();    // instances open in the program; contents of object fields may be in any

    // While such an object exists, Late() doesn't unlock m_cerrojoVersiones, so no box can change.
    struct SinCeder {
        explicit SinCeder(VCEjecucion &ejecucion) : m_nVivos(++ejecucion.m_nSinCeder) {}
        ~SinCeder() { m_nVivos--; }
        int &m_nVivos;
    };
    // Called for each record that a result depends on. nFicha 0: the result depends on all records of the table.
    std::function<void(quint32 nTabla, quint32 nFicha)> m_alLeer;

    // --- VCEntornoDatos (the last group in procesadoresservidor.cpp)
    using VCEntornoDatos::CreaFicha, VCEntornoDatos::GetDatos;
    VCAccesoDatos *GetDatos(QString const &szCaja) override;         // null if the run has no access to the box
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id) override;
    std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id, int nElemento) override;
    void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato) override;
    bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato) override;
    VCResultado IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion) override;
    VCResultado FinalizarTransaccion(unsigned int nTransaccion) override;
    bool AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros) override;
    std::function<bool()> MarcaTransaccion(unsigned int nTransaccion) override;

    VCFichaDatos *CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla) override;
    VCCalculadorDatos *CreaCalculador(VCFichaDatos *pFicha) override;
    VCCalculadorDatos *CreaCalculador(VCMapObjeto const *pObjeto) override;
    VCProcesadorFichaDatos *CreaProcesadorFicha(VCFichaDatos *pFicha) override;
    VCProcesadorListaDatos *CreaProcesadorLista(VCFichaDatos *pFicha) override;
    VCProcesador *CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto) override;

    VCServidor &m_servidor;
    const std::shared_ptr<VCCatalogo const> m_pCatalogo;
    const VCSesionPtr m_pSesion;
    const QByteArray m_clave;
    VCConexion *const m_pConexion;

private:
    void AntesDeLoFirme() override;
    std::shared_ptr<void> MarcaPorAhora() override;
    void Anota(std::function<void()> const &marca);
    void Late();
    void ExigeSeguir() const;
    void Avanza(bool bYa);
    void PonIdioma();
    bool Hereda(qint32 nInstancia, qint32 nHeredada) const;
    VCDatosServidor *GetDuena(VCIdentificadorRef const &variable, VCIdentificadorPrimario &id);

    std::map<qint32, std::unique_ptr<VCDatosServidor>> m_datos;      // by instance
    QList<qint32> m_instancias;
    QHash<quint32, VCTransaccionPtr> m_propias;          // started by this run, by number; uso is locked until they end
    QHash<quint32, VCTransaccionPtr> m_prestadas;
    std::unique_ptr<VCAppServidor> m_pApp;
    std::optional<VCLatido> m_latido;
    std::optional<IdiomaDelHilo> m_idioma;
    std::optional<bool> m_bLaEnvian;         // true: objects of the application send m_pPedido here
    VCEjecucion *const m_pExterior;          // outer run on the same thread, or null
    std::function<void()> m_conCadaFin;      // marca of MarcaLoFirme(): this run mustn't be repeated
    std::function<void()> m_desmarca;
    std::weak_ptr<void> m_pPorAhora;
    QScopedValueRollback<VCIntento::Testigo *> m_testigo;
    int m_nSinCeder = 0;
    QString m_szMensaje;
    QStringList m_mensajes;                              // messages of processes, without those of triggers

    int m_nPorcentaje = 0;
    QString m_szAvance;
    int m_nAvisado = 0;                      // percentage last sent to the client
    QElapsedTimer m_desdeAviso;              // time since then
};
