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

// Thrown through whatever runs when it must stop. Its transactions are undone on the way.
struct VCEjecucionDetenida {};

// The triggers, processes and formulas of one command or one entry of a queue, and the data as they see them. It lives on
// the stack of the thread that runs them, within the read side of the versions' lock.
//
// Nothing limits its time: it holds only its thread and its records. It is stopped when the server stops, when its session or
// a transaction that it was lent is ended from outside, and when its caller has gone and that program is silent.
class VCEjecucion final : public VCEntornoDatos, VCIntento::Testigo
{
public:
    explicit VCEjecucion(VCPeticion &peticion);
    // Without a connection nobody waits for it.
    VCEjecucion(VCServidor &servidor, VCSesionPtr const &pSesion, QByteArray const &clave, VCConexion *pConexion);
    ~VCEjecucion();                          // undoes what it has left open

    // --- for whoever starts it
    VCMapObjeto const *GetObjeto(EMITipoMapObjeto eTipo, QString const &szID) const;     // of the session's box
    void Presta(VCTransaccionPtr const &pTransaccion);   // within its use; it is never committed here
    void Empieza();                          // before the first process; long work lets new versions of other boxes pass
    VCAccesoDatos &PreparaTrigger(VCTransaccionPtr const &pTransaccion, qint32 nInstancia);
    VCFichas::Avance GetAvance(QString const &szObjeto);             // of a rebuilding, as its caller hears of it
    [[nodiscard]] unsigned short RegeneraIndices(VCTablaServidor const &tabla);    // each of them whole, or not at all
    void RegeneraDatos(VCTablaServidor const &tabla);
    // What goes in front of the reply. bFirme: some of what it has done stands, whatever becomes of the client's transaction.
    unsigned short Explica(unsigned short nError, bool bFirme);      // the last message of a trigger or a process that refuses
    void CuentaMensajes(bool bFirme);                    // all those of a run that has ended well
    QString const &GetMensaje() const { return m_szMensaje; }        // the last one of what it has run
    static bool HayEnEsteHilo();
    static void AnotaMensaje(QString const &szTexto);    // for the one that runs on this thread
    static bool PuedeIniciarProgramas();     // the same one: not for what only a client has thought up, unless server.ini allows it

    bool LaQuiereLaAplicacion();             // its objects send it here themselves, or it is a task or a trigger

    VCMapObjeto const *m_pPedido = nullptr;  // the process or search that a client has named
    // marca writes that it must not begin again behind a restart: with all that it does and that stands, be it a commit of its own,
    // work for a queue, a message or a program. Before it moves a file, too: desmarca is for when that is back.
    void MarcaLoFirme(std::function<void()> const &marca, std::function<void()> const &desmarca);
    std::function<void()> m_conCadaEncargo;  // the same, only with messages and work for a queue
    void DejaFirme();                        // once that is written: its caller hears so, however the rest ends
    std::function<void(int)> m_alAvanzar;    // the percentage of its process
    unsigned short m_nFinTransaccion = eBien;            // why the last transaction of its own was lost
    bool m_bConfirmada = false;                          // one of its own that has written something, or moved a file
    bool m_bFirme = false;                               // it is marked for good

    // --- for its data and its processors
    QString GetNombreUsuario() const;
    bool EsAdministrador() const;
    VCAppServidor *GetApp();
    void SetPorcentaje(int nPorcentaje);
    bool EsPrestada(unsigned int nTransaccion) const { return m_prestadas.contains(nTransaccion); }
    void DejaPasos(VCIntento &intento);      // to the transaction that it was lent; without one they stand
    // haz(transaction) within its use; the number 0 gets one for that alone.
    [[nodiscard]] unsigned short EnTransaccion(unsigned int nTransaccion, std::function<unsigned short(VCTransaccionPtr const &)> const &haz);
    VCDatosServidor *GetDatosDe(qint32 nInstancia);      // null for what is no data instance at work
    bool Alcanza(QString const &szCaja);     // one of the program's, or inherited by one of them or of the data in use
    VCDatosServidor *GetDatosDeCualquiera(QString const &szCaja);
    QList<qint32> const &GetInstancias();    // that the session's program has open: object fields may come from any of them

    // While one lives, nothing of any box may change: the versions' lock is kept.
    struct SinCeder {
        explicit SinCeder(VCEjecucion &ejecucion) : m_nVivos(++ejecucion.m_nSinCeder) {}
        ~SinCeder() { m_nVivos--; }
        int &m_nVivos;
    };
    std::function<void(quint32 nTabla, quint32 nFicha)> m_alLeer;    // what an answer depends on; record 0: all of the table

    // --- VCEntornoDatos (the last group in procesadoresservidor.cpp)
    using VCEntornoDatos::CreaFicha, VCEntornoDatos::GetDatos;
    VCAccesoDatos *GetDatos(QString const &szCaja) override;         // within its reach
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
    QHash<quint32, VCTransaccionPtr> m_propias;          // by number; their use is this one's until they end
    QHash<quint32, VCTransaccionPtr> m_prestadas;
    std::unique_ptr<VCAppServidor> m_pApp;
    std::optional<VCLatido> m_latido;
    std::optional<IdiomaDelHilo> m_idioma;
    std::optional<bool> m_bLaEnvian;         // m_pPedido
    VCEjecucion *const m_pExterior;          // on the same thread
    std::function<void()> m_conCadaFin;      // written together with each commit of its own
    std::function<void()> m_desmarca;
    std::weak_ptr<void> m_pPorAhora;
    QScopedValueRollback<VCIntento::Testigo *> m_testigo;
    int m_nSinCeder = 0;
    QString m_szMensaje;
    QStringList m_mensajes;                              // of its processes, without those of triggers

    int m_nPorcentaje = 0;
    QString m_szAvance;
    int m_nAvisado = 0;                      // the percentage that the caller has heard …
    QElapsedTimer m_desdeAviso;              // … and when
};
