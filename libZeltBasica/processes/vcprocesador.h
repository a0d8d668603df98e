#pragma once
#include "model/values/vcdato.h"
#include "model/values/vcidentificadorref.h"
#include "protocol/vcresultado.h"
#include <QList>
#include <QMap>
#include <QPointer>
#include <atomic>
#include <functional>
#include <memory>

class QAction;
class QScriptEngine;
class QScriptValue;
class QTextStream;
class QWidget;
class VCCalculador;
class VCFicha;
class VCFormula;
class VCIntento;
class VCKorlanApplicationObjectForScript;
class VCKorlanRootObjectForScript;
class VCKrtlBlockingSocket;
class VCMapObjeto;
class VCRunVariables;
class VCScriptEngineDebugger;
class VCSqlDataBaseRun;
class VCTabladir;
class VCTcpBlockingSocket;
class VCValorFormula;
enum class EMIOrigenDeDatos : qint8;

// The running of processes over some data: a record, a list or nothing. Processors form chains of parents; the outermost,
// the main processor, holds what a running process keeps (marked "main" below), so that all that it creates shares it.
//
// Who owns what: the creator of a processor deletes it. A transaction belongs to the run that opened it: only that run
// commits it, and undoes it when an exception ends the run. An exception leaves nothing of the run behind.
//
// One thread at a time uses a chain; only m_bFinalizar may be set from another one.
class VCProcesador : public QObject
{
    Q_OBJECT
public:
    explicit VCProcesador(EMIOrigenDeDatos eOrigen);
    VCProcesador(VCProcesador const &otro);               // neither its parent nor its stores
    ~VCProcesador() override;
    VCProcesador &operator=(VCProcesador const &) = delete;

    VCProcesador *GetProcesadorPrincipal();
    VCProcesador const *GetProcesadorPrincipal() const;
    void SetProcesadorPadre(VCProcesador *pPadre);        // shares the main processor's local variables from then on
    void QuitaProcesadorPadre();
    void InitObjetoMain(VCMapObjeto const *pObjeto);      // with new local variables
    void ConstruyeVariablesLocales();
    void DestruyeVariablesLocales();
    void SetDatosVariablesFrom(VCProcesador const *pOtro);
    void SetCalculador(VCCalculador *pCalculador);        // takes it over, bound to the local variables
    VCProcesador *CrearProcesadorSalidaProceso(VCMapObjeto const *pProceso);
    VCProcesador *CrearProcesadorSalidaBusqueda(VCMapObjeto const *pBusqueda);
    bool GetEngancheSDX(QString &szServidor, QString &szSesion) const;

    // --- Running (vcprocesador_ejecucion.cpp) ---
    // False when the process answers no, and when its changes were undone or could not be committed. An undone transaction
    // that was open before, and every other exception, goes on to the caller.
    bool EjecutarProceso(VCMapObjeto const *pProceso, QWidget *pParent, QObject *pSender);
    // Work of the program's own as if it were a process: with a transaction if it needs one, repetitions and their question.
    bool EjecutaTrabajo(QString const &szTitulo, std::function<void()> const &trabajo);
    void EjecutarSubProceso(VCMapObjeto const *pObjeto);  // the instructions below it, on this processor
    void EjecutarSubProcesoEn(VCProcesador *pOtro, VCMapObjeto const *pObjeto);   // on another, as a child of this one; deletes it
    VCDato CalculaParametroInstruccion(VCMapObjeto const *pInstr, int n);         // 1 to 6
    VCDato CalculaParametroParaGuardar(VCMapObjeto const *pInstr, int n);         // the run ends when the formula fails: that is no value
    unsigned int ControlTransaccion();                    // opens one when there is none
    void EntretenerKrtlSocket();
    void EntretenerKrtlSocket_JS();
    void SetPorcentajeRealizado(int nPorcentaje);
    bool EjecutarEventoSlot(VCIdentificadorPrimario const &id, QObject *pSender, bool bComoProceso);
    bool EjecutarEventoSlot(VCIdentificadorPrimario const &id, QWidget *pParent, QObject *pSender, bool bComoProceso);
    void EjecutarJavaScript(VCMapObjeto const *pObjeto, QObject *pSender, QWidget *pParent);

    // What follows from a read or a write, for all that runs. True: done. False: there is no such record, or its table refuses it,
    // and the run goes on without. Anything else ends the attempt with a VCTransaccionException.
    static bool Sigue(VCResultado const &resultado);
    // A write of an instruction: Escribe(ficha, &VCFicha::Modificar, nTransaccion). Refusals are counted, and told once at the end.
    static bool Escribe(VCFicha &ficha, bool (VCFicha::*escribe)(unsigned int), unsigned int nTransaccion);
    // How the last run has ended. Well also when the process has answered no; repeatable when all of it has been undone.
    VCResultado GetFin() const { return m_fin; }
    bool DejaAlgoFirme() const { return !m_bRepetible; } // of the last run, whatever becomes of its caller's transaction

    // Processes have called one another without end: all that led there ends and is undone.
    bool EstaSinFondo() const { return m_bSinFondo; }
    void AcabaSinFondo() { m_bSinFondo = m_bFinalizar = true; }
    void AsumeFinalDe(VCProcesador const &llamado);       // between main ones, when a process that this one called returns

    // The wait cursor of a run. In front of every dialog: const auto cursor = CursorNormal();
    void CursorWaitON();
    void CursorWaitOFF();
    struct VCCursorNormal
    {
        explicit VCCursorNormal(VCProcesador *pProcesador);
        ~VCCursorNormal();
        Q_DISABLE_COPY(VCCursorNormal)
        VCProcesador *m_pProcesador;                      // null: there was none to come back
    };
    VCCursorNormal CursorNormal() { return VCCursorNormal(this); }
    bool HayInterfaz() const;                             // it may show something: not on the server, on the interface's thread

    // --- Instructions. True: handled, whatever came of it (tablainstrucciones.h) ---
    bool EjecutarInstruccionBasica(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionBasicaClientOnly(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionBasicaServerOnly(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionIntercomunicador(VCMapObjeto const *pInstr);

    // --- What a running process keeps by name, in the main processor (vcprocesador_almacenes.cpp) ---
    // Baskets. A name that no local one has is the reference of a global basket.
    void AddCestaLocal(QString const &szNombre, VCIdentificadorRef const &tabla, VCTabladir *pTabladir);    // takes the list over
    VCTabladir *GetCestaLocal(QString const &szNombre, VCIdentificadorRef &tabla) const;
    void ClearCesta(QString const &szNombre);
    void SetTabladirCesta(QString const &szNombre, VCTabladir const *pTabladir);
    VCProcesador *CrearSubProcesadorCesta(QString const &szNombre);
    void AddTabladirCesta(QString const &szNombre, VCTabladir &tabladir);
    void AddDirCesta(QString const &szNombre, unsigned int nDir);
    void QuitarTabladirDeCesta(QString const &szNombre, VCTabladir &tabladir);
    void QuitarDirDeCesta(QString const &szNombre, unsigned int nDir);
    void CruzarTabladirConCesta(QString const &szNombre, VCTabladir &tabladir);
    unsigned int LocalizarDirEnCesta(QString const &szNombre, unsigned int nDir);
    void AddCestaAlTabladir(QString const &szNombre, VCTabladir &tabladir);
    void QuitarCestaDeTabladir(QString const &szNombre, VCTabladir &tabladir);
    void CruzarCestaConTabladir(QString const &szNombre, VCTabladir &tabladir);
    void RemoveAllCestasLocales();

    // Records and objects in memory. A block that works on one shares its ownership: it may be replaced meanwhile.
    VCFicha *GetFichaMemoria(QString const &szNombre) const;
    std::shared_ptr<VCFicha> CompartirFichaMemoria(QString const &szNombre) const;
    VCFicha *PonFichaMemoria(QString const &szNombre, VCFicha *pFicha);     // takes it over, in place of one of that name
    void DeleteFichaMemoria(QString const &szNombre);
    void RemoveAllFichasMemoria();
    VCProcesador *CreaNuevoObjetoMemoria(QString const &szNombre, VCMapObjeto *pObjeto);
    VCProcesador *GetObjetoMemoria(QString const &szNombre) const;
    std::shared_ptr<VCProcesador> CompartirObjetoMemoria(QString const &szNombre) const;
    void DeleteObjetoMemoria(QString const &szNombre);
    void RemoveAllObjetosMemoria();

    // Text files stay their instruction's; the map only lends them. False: the name is taken.
    bool AddFicheroTexto(QString const &szNombre, QTextStream *pFlujo);
    QTextStream *GetFicheroTexto(QString const &szNombre) const;
    void RemoveFicheroTexto(QString const &szNombre);
    bool AddBaseDatosExterna(QString const &szNombre, std::shared_ptr<VCSqlDataBaseRun> const &pBase);
    VCSqlDataBaseRun *GetBaseDatosExterna(QString const &szNombre) const;
    void RemoveBaseDatosExterna(QString const &szNombre);
    QScriptEngine *CrearNuevoScriptEngine(QString const &szNombre);         // in place of one of that name
    QScriptEngine *GetScriptEngine(QString const &szNombre) const;

    // --- Process debugger (vcprocesador_debug.cpp), and below that of scripts (vcscriptdepurado.cpp) ---
    void DebugControl(VCMapObjeto const *pInstr);         // before an instruction: may hold the process
    void debugSetStopNext(bool bStop) { GetProcesadorPrincipal()->m_bDebugStopNext = bStop; }
    void debugSetStopNextInstruccion(VCMapObjeto const *pInstr) { GetProcesadorPrincipal()->m_pMODebugStopInstruccion = pInstr; }
    void debugSetEntrarEnOtroProceso(bool bEntrar) { GetProcesadorPrincipal()->m_bDebugEntrarEnOtroProceso = bEntrar; }
    // Around the run of another process on a main processor of its own: stepping goes into it if asked, and comes back.
    void debugEntraEn(VCProcesador &llamado);
    void debugVuelveDe(VCProcesador &llamado);
    QMapIterator<QString, VCFicha *> GetIteratorFichasMemoria() const;       // both over a copy
    QMapIterator<QString, VCProcesador *> GetIteratorObjetosMemoria() const;
    QStringList GetNombresCestasLocales() const { return GetProcesadorPrincipal()->m_mapCestasLocales.keys(); }
    static void setDebugMode();
    static void constructDebugger();
    static void destroyDebugger();
    static void hideDebugger();
    static QAction *actionDebugger(int nAccion);          // null without a debugger
    static VCScriptEngineDebugger *getDebugger();
    static bool m_bDebugMode;

    // --- What the deriving code provides ---
    virtual VCFicha *GetFicha() const { return nullptr; }
    virtual bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) = 0;
    virtual VCKrtlBlockingSocket *GetKrtlSocketEntretenedor() { return nullptr; }        // where a remote caller waits
    virtual bool CreaEngancheFantasmaForTcpServer() { return true; }
    virtual void FinalizarEngancheFantasmaForTcpServer() {}
    virtual bool GetEngancheRun(QString &, QString &) const { return false; }            // server address, session key

    // The number of the open transaction is the main processor's m_nTransaccion. Opening under an open one and ending none
    // succeed without doing anything.
    virtual bool IniciarTransaccion(QString const &szNombre) = 0;
    virtual bool FinalizarTransaccion() = 0;
    virtual bool AbortarTransaccion() = 0;                // a process orders it: files that were moved in it stay where they are
    virtual bool PierdeTransaccion() { return AbortarTransaccion(); }        // nobody has: they go back, too
    // Gives what takes back all that is written in the open one from now on; null without one. It answers false when all is undone.
    virtual std::function<bool()> MarcaTransaccion() { return nullptr; }
    // Gives what puts the record or the list that it works on back to what it is now; null without one.
    virtual std::function<void()> GuardaDatos() { return nullptr; }
    virtual bool HayTransaccionPrevia() { return GetProcesadorPrincipal()->m_nTransaccion != 0; }
    // A run that no other one has called is over: whoever waits for it may want the steps that it has left.
    virtual void DejaPasos(VCIntento &) {}

    virtual void ClearCestaGlobal(VCIdentificadorRef const &cesta) = 0;
    virtual void SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *pTabladir) = 0;
    virtual VCProcesador *CrearSubProcesadorCestaGlobal(VCIdentificadorRef const &cesta) = 0;
    virtual VCTabladir *CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta) = 0;      // the caller's, or null
    virtual void AddTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir) = 0;
    virtual void AddDirCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir) = 0;
    virtual void QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir) = 0;
    virtual void QuitarDirDeCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir) = 0;
    virtual void CruzarTabladirConCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir) = 0;
    virtual unsigned int LocalizarDirEnCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir) = 0;
    virtual void EnviaMensajeCestaGlobal(VCIdentificadorRef const &, QString const &) {}

    // Both give the new record to the main processor with PonFichaMemoria.
    virtual VCFicha *CrearNuevaFichaMemoria(QString const &szNombre, VCIdentificadorRef &tabla) = 0;
    virtual VCFicha *CrearCopiaFichaMemoria(QString const &szNombre, VCFicha const *pFicha) = 0;
    virtual void SetDatoGlobal(VCIdentificadorRef const &variable, VCDato const &dato) = 0;
    virtual bool SetDatoGlobal(VCIdentificadorRef const &variable, int nElemento, VCDato const &dato) = 0;

    virtual bool EjecutarProcesoPlano2(VCMapObjeto const *pProceso, VCIdentificadorRef const &cola);
    virtual bool EjecutarProcesoPlano3(VCMapObjeto const *pProceso, bool bVariables);    // with the changed local ones
    virtual bool EjecutarProcesoPlano4(VCMapObjeto const *pProceso, bool bVariables);
    virtual void InitProgressBar(VCMapObjeto const *) {}
    virtual void EndProgressBar() {}

    // Whoever overrides one of the two overrides both: the second does without a VCDato, for loops.
    virtual VCDato CalcularFormula(VCFormula const &formula) = 0;
    virtual VCValorFormula CalcularValor(VCFormula const &formula);

    // All new processors are the caller's.
    virtual VCProcesador *DuplicarProcesador() = 0;
    virtual VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *CrearProcesadorFicha(VCFicha const *pFicha) = 0;
    virtual VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto) = 0;
    virtual VCProcesador *CrearSubProcesadorFicha(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *CrearSubProcesadorFicha(VCFicha const *pFicha) = 0;
    virtual VCProcesador *CrearSubProcesadorLista(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores) = 0;
    virtual VCProcesador *CargarListaIndiceComplejo(VCIdentificadorRef const &indice, QList<VCDato> const &valores) = 0;

    virtual bool EjecutarInstruccion(VCMapObjeto const *pInstr) = 0;                     // those of the processor's kind
    virtual VCKorlanApplicationObjectForScript *GetAppForJavaScript();
    virtual VCKorlanRootObjectForScript *CrearRootForJavaScript() = 0;
    virtual void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &engine) = 0;
    virtual QScriptValue EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const;

    virtual void StartThreadLectorFichas() {}
    virtual void StopThreadLectorFichas() {}
    virtual void ResetThreadLectorFichas() {}
    virtual bool EresTu(unsigned int, VCIdentificadorPrimario const &) { return false; } // it works on that box's table
    virtual void NotificacionRefresco(VCTabladir const *) {}

    bool m_bEnServidor = false;                           // without an interface
    const EMIOrigenDeDatos m_eOrigen;
    const unsigned int m_nCodigo;                         // in the process manager
    VCMapObjeto const *m_pMOMain = nullptr;               // whose variables and event handlers it uses; not owned
    std::shared_ptr<VCRunVariables> m_pRunVariables;      // local ones; null without an object
    std::unique_ptr<VCCalculador> m_pCalculador;          // null until the deriving code sets it
    VCProcesador *m_pProcesadorPadre = nullptr;           // not owned
    VCMapObjeto const *m_pMOInstruccionActual = nullptr;  // null outside of a run
    std::unique_ptr<VCProcesador> m_pProcesadorSalida;    // what the running process leaves
    bool m_bObjetoMemoria = false;
    QPointer<QWidget> m_pParentWidget;                    // of dialogs
    bool m_bRetorno = true;                               // answer of EjecutarProceso
    VCDato m_datoRetorno {QString()};
    QString m_szServidorSDX;                              // session of a shared disk that this processor opened
    QString m_szSesionSDX;
    QPointer<QWidget> m_pWidgetEventos;                   // the control that shows this processor

    // --- main ---
    unsigned int m_nContadorEntretener = 0;               // instructions since the last reply to a remote caller
    bool m_bDebugStopNext = false;
    VCMapObjeto const *m_pMODebugStopInstruccion = nullptr;
    bool m_bDebugEntrarEnOtroProceso = false;
    bool m_bProcesoLlamado = false;                       // another process started this one
    bool m_bEnEventoSlot = false;                         // an event handler is running
    std::atomic<bool> m_bFinalizar {false};               // ends the run before its next instruction
    unsigned int m_nTransaccion = 0;                      // number of the open one
    QString m_szTitulo;                                   // also names the transaction
    unsigned int m_nPorcentaje = 0;
    bool m_bTransaccionFinalizada = false;                // one was committed during the run
    unsigned int m_nNivelTransaccion = 0;                 // how often one was asked for; tells nothing about an open one
    bool m_bTransaccionPrevia = false;                    // it was open before the run, and is its caller's
    VCResultado m_fin;                                    // of the last commit, and of the last run
    QStringList m_firme;                                  // what stands of the run that an exception has ended
    bool m_bCursorEspera = false;                         // the wait cursor shown now is this run's
    // Set by who shows it to scripts that can't be ended: called in place of the exception of an undone transaction.
    std::function<void()> m_alDeshacerse;
    VCTcpBlockingSocket *m_pSocketTcp = nullptr;          // the connection of a TCP protocol's process; not owned

signals:
    void fichaChanged(unsigned int nDir);
    void titleChanged(QString const &szTitulo);
    void progressChanged(int nPorcentaje);

private:
    class Ejecucion;
    bool EsDemasiadoHonda(VCMapObjeto const *pProceso);
    bool EjecutaPrincipal(VCMapObjeto const *pProceso, QWidget *pParent, std::function<void()> const &trabajo);
    bool Intenta(VCMapObjeto const *pProceso, std::function<void()> const &trabajo, bool bTransaccionPrevia, VCIntento &intento, int &nIntentos);
    void Recorre(VCMapObjeto const *pProceso, QObject *pSender);
    bool EmpiezaOtraVez(bool bDeshecha, VCIntento const &intento, int &nIntentos);
    bool PreguntaReintentar(bool bDeshecha, VCIntento const &intento);
    void EnlazaCalculador();
    void ProcesaEventos();
    static void AvisaSinFondo(VCMapObjeto const *pProceso);
    std::unique_ptr<VCTabladir> CreaCopiaCesta(QString const &szNombre);

    int m_nEjecuciones = 0;                               // main: runs under way, one inside another
    bool m_bSinFondo = false;                             // main, as the next one
    bool m_bRepetible = false;

    QMap<QString, VCTabladir *> m_mapCestasLocales;       // owned
    QMap<QString, VCIdentificadorRef> m_mapTablasCestasLocales;
    QMap<QString, std::shared_ptr<VCFicha>> m_mapFichasMemoria;
    QMap<QString, std::shared_ptr<VCProcesador>> m_mapObjetosMemoria;
    QMap<QString, QTextStream *> m_mapFicherosTexto;      // not owned
    QMap<QString, std::shared_ptr<VCSqlDataBaseRun>> m_mapBasesDatosExternas;
    QMap<QString, QScriptEngine *> m_mapScriptEngines;    // owned
};

// Deletes a processor that was made for one command.
using VCProcesadorDestroyer = std::unique_ptr<VCProcesador>;
