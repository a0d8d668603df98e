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

// Runs processes on data: on a record, on a list or without data. Processors form chains of parents. The outermost one, the
// main processor, contains the state of a running process (marked "main" below), which the whole chain shares.
//
// Ownership: whoever creates a processor deletes it. A transaction belongs to the run that has opened it: only this run
// commits it, and rolls it back if an exception ends the run. Other effects of the run are then undone as far as possible.
//
// Only one thread at a time uses a chain, but any thread can set m_bFinalizar.
class VCProcesador : public QObject
{
    Q_OBJECT
public:
    explicit VCProcesador(EMIOrigenDeDatos eOrigen);
    // The copy has the same main object, but new local variables, no parent and none of the named objects (see below).
    VCProcesador(VCProcesador const &otro);
    ~VCProcesador() override;
    VCProcesador &operator=(VCProcesador const &) = delete;

    VCProcesador *GetProcesadorPrincipal();
    VCProcesador const *GetProcesadorPrincipal() const;
    void SetProcesadorPadre(VCProcesador *pPadre);        // from now on shares the main processor's local variables
    void QuitaProcesadorPadre();
    void InitObjetoMain(VCMapObjeto const *pObjeto);      // creates new local variables
    void ConstruyeVariablesLocales();
    void DestruyeVariablesLocales();
    void SetDatosVariablesFrom(VCProcesador const *pOtro);
    void SetCalculador(VCCalculador *pCalculador);        // takes ownership; the calculator uses the local variables
    VCProcesador *CrearProcesadorSalidaProceso(VCMapObjeto const *pProceso);
    VCProcesador *CrearProcesadorSalidaBusqueda(VCMapObjeto const *pBusqueda);
    bool GetEngancheSDX(QString &szServidor, QString &szSesion) const;

    // --- Running (vcprocesador_ejecucion.cpp) ---
    // False: the process has returned false, or its changes were rolled back or couldn't be committed. Throws a
    // VCTransaccionException if a transaction that was open before was rolled back, or if its owner must do
    // that. Other exceptions also reach the caller.
    bool EjecutarProceso(VCMapObjeto const *pProceso, QWidget *pParent, QObject *pSender);
    // Runs a function of the program like a process: with a transaction if necessary, and with repetitions after failures.
    bool EjecutaTrabajo(QString const &szTitulo, std::function<void()> const &trabajo);
    void EjecutarSubProceso(VCMapObjeto const *pObjeto);  // runs the instructions below pObjeto on this processor
    void EjecutarSubProcesoEn(VCProcesador *pOtro, VCMapObjeto const *pObjeto);   // on pOtro, as a child of this one; deletes pOtro
    VCDato CalculaParametroInstruccion(VCMapObjeto const *pInstr, int n);         // n: 1 to 6
    VCDato CalculaParametroParaGuardar(VCMapObjeto const *pInstr, int n);         // ends the run if the formula fails
    unsigned int ControlTransaccion();                    // opens a transaction if there is none; returns its number
    void EntretenerKrtlSocket();
    void EntretenerKrtlSocket_JS();
    void SetPorcentajeRealizado(int nPorcentaje);
    bool EjecutarEventoSlot(VCIdentificadorPrimario const &id, QObject *pSender, bool bComoProceso);
    bool EjecutarEventoSlot(VCIdentificadorPrimario const &id, QWidget *pParent, QObject *pSender, bool bComoProceso);
    void EjecutarJavaScript(VCMapObjeto const *pObjeto, QObject *pSender, QWidget *pParent);

    // Decides how a run continues after reading or writing a record. True: done. False: there is no such record,
    // or the write was refused, and the run continues without it. Any other failure throws a
    // VCTransaccionException, which ends the attempt.
    static bool Sigue(VCResultado const &resultado);
    // Writes a record for an instruction: Escribe(ficha, &VCFicha::Modificar, nTransaccion). Refused writes are
    // counted, and reported once at the end of the run.
    static bool Escribe(VCFicha &ficha, bool (VCFicha::*escribe)(unsigned int), unsigned int nTransaccion);
    // Returns how the last run has ended. This is also a success if the process has returned false.
    VCResultado GetFin() const { return m_fin; }
    bool DejaAlgoFirme() const { return !m_bRepetible; } // true: the last run can't be undone completely

    // True: processes have called each other endlessly. All runs in this chain of calls end and are rolled back.
    bool EstaSinFondo() const { return m_bSinFondo; }
    void AcabaSinFondo() { m_bSinFondo = m_bFinalizar = true; }
    void AsumeFinalDe(VCProcesador const &llamado);       // for main processors: takes over how a called process has ended

    // The wait cursor of a run. Before opening a dialog restore the normal one: const auto cursor = CursorNormal();
    void CursorWaitON();
    void CursorWaitOFF();
    struct VCCursorNormal
    {
        explicit VCCursorNormal(VCProcesador *pProcesador);
        ~VCCursorNormal();
        Q_DISABLE_COPY(VCCursorNormal)
        VCProcesador *m_pProcesador;                      // null: there was no wait cursor to restore
    };
    VCCursorNormal CursorNormal() { return VCCursorNormal(this); }
    bool HayInterfaz() const;                             // true: it may open windows (GUI thread of a client)

    // --- Instructions (tablainstrucciones.h). True: handled, even if it had no success ---
    bool EjecutarInstruccionBasica(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionBasicaClientOnly(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionBasicaServerOnly(VCMapObjeto const *pInstr);
    bool EjecutarInstruccionIntercomunicador(VCMapObjeto const *pInstr);

    // --- Named objects of a running process, kept in the main processor (vcprocesador_almacenes.cpp) ---
    // Baskets. If no local basket has the name, it is the reference of a global basket.
    void AddCestaLocal(QString const &szNombre, VCIdentificadorRef const &tabla, VCTabladir *pTabladir);    // takes ownership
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

    // Records and objects in memory. Instructions that run on one of them can delete or replace
    // it: hold the shared pointer while they run.
    VCFicha *GetFichaMemoria(QString const &szNombre) const;
    std::shared_ptr<VCFicha> CompartirFichaMemoria(QString const &szNombre) const;
    VCFicha *PonFichaMemoria(QString const &szNombre, VCFicha *pFicha);     // takes ownership; replaces one with the same name
    void DeleteFichaMemoria(QString const &szNombre);
    void RemoveAllFichasMemoria();
    VCProcesador *CreaNuevoObjetoMemoria(QString const &szNombre, VCMapObjeto *pObjeto);
    VCProcesador *GetObjetoMemoria(QString const &szNombre) const;
    std::shared_ptr<VCProcesador> CompartirObjetoMemoria(QString const &szNombre) const;
    void DeleteObjetoMemoria(QString const &szNombre);
    void RemoveAllObjetosMemoria();

    // Text files belong to the instruction that has opened them. False: the name is already in use.
    bool AddFicheroTexto(QString const &szNombre, QTextStream *pFlujo);
    QTextStream *GetFicheroTexto(QString const &szNombre) const;
    void RemoveFicheroTexto(QString const &szNombre);
    bool AddBaseDatosExterna(QString const &szNombre, std::shared_ptr<VCSqlDataBaseRun> const &pBase);
    VCSqlDataBaseRun *GetBaseDatosExterna(QString const &szNombre) const;
    void RemoveBaseDatosExterna(QString const &szNombre);
    QScriptEngine *CrearNuevoScriptEngine(QString const &szNombre);         // replaces one with the same name
    QScriptEngine *GetScriptEngine(QString const &szNombre) const;

    // --- Debugger of processes (vcprocesador_debug.cpp) and, below, of scripts (vcscriptdepurado.cpp) ---
    void DebugControl(VCMapObjeto const *pInstr);         // called before an instruction; may stop the process
    void debugSetStopNext(bool bStop) { GetProcesadorPrincipal()->m_bDebugStopNext = bStop; }
    void debugSetStopNextInstruccion(VCMapObjeto const *pInstr) { GetProcesadorPrincipal()->m_pMODebugStopInstruccion = pInstr; }
    void debugSetEntrarEnOtroProceso(bool bEntrar) { GetProcesadorPrincipal()->m_bDebugEntrarEnOtroProceso = bEntrar; }
    // Called before and after a process runs on another main processor: single steps can enter
    // that process, and continue here afterwards.
    void debugEntraEn(VCProcesador &llamado);
    void debugVuelveDe(VCProcesador &llamado);
    QMapIterator<QString, VCFicha *> GetIteratorFichasMemoria() const;       // both iterate over a copy
    QMapIterator<QString, VCProcesador *> GetIteratorObjetosMemoria() const;
    QStringList GetNombresCestasLocales() const { return GetProcesadorPrincipal()->m_mapCestasLocales.keys(); }
    static void setDebugMode();
    static void constructDebugger();
    static void destroyDebugger();
    static void hideDebugger();
    static QAction *actionDebugger(int nAccion);          // null without a debugger
    static VCScriptEngineDebugger *getDebugger();
    static bool m_bDebugMode;

    // --- Implemented by derived classes ---
    virtual VCFicha *GetFicha() const { return nullptr; }
    virtual bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) = 0;
    virtual VCKrtlBlockingSocket *GetKrtlSocketEntretenedor() { return nullptr; }        // connection of a waiting caller
    virtual bool CreaEngancheFantasmaForTcpServer() { return true; }
    virtual void FinalizarEngancheFantasmaForTcpServer() {}
    virtual bool GetEngancheRun(QString &, QString &) const { return false; }            // server address, session key

    // m_nTransaccion of the main processor is the number of the open transaction. Opening another one, or ending one if
    // none is open, does nothing and returns true.
    virtual bool IniciarTransaccion(QString const &szNombre) = 0;
    virtual bool FinalizarTransaccion() = 0;
    virtual bool AbortarTransaccion() = 0;                // for a process that orders it: its changes of files aren't undone
    virtual bool PierdeTransaccion() { return AbortarTransaccion(); }        // after a failure: also undoes changes of files
    // Returns a function that rolls back what is written in the open transaction from now on; null if none is open. The
    // function returns false if the whole transaction was rolled back.
    virtual std::function<bool()> MarcaTransaccion() { return nullptr; }
    // Returns a function that restores the processor's record or list to its present state; null if there is none.
    virtual std::function<void()> GuardaDatos() { return nullptr; }
    virtual bool HayTransaccionPrevia() { return GetProcesadorPrincipal()->m_nTransaccion != 0; }
    // Called at the end of a run that no other run has called. Derived classes can take over its remaining steps.
    virtual void DejaPasos(VCIntento &) {}

    virtual void ClearCestaGlobal(VCIdentificadorRef const &cesta) = 0;
    virtual void SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *pTabladir) = 0;
    virtual VCProcesador *CrearSubProcesadorCestaGlobal(VCIdentificadorRef const &cesta) = 0;
    virtual VCTabladir *CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta) = 0;      // the caller owns it; can be null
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
    virtual bool EjecutarProcesoPlano3(VCMapObjeto const *pProceso, bool bVariables);    // bVariables: sends changed local variables
    virtual bool EjecutarProcesoPlano4(VCMapObjeto const *pProceso, bool bVariables);
    virtual void InitProgressBar(VCMapObjeto const *) {}
    virtual void EndProgressBar() {}

    // A class that overrides one of these must override both. CalcularValor() is for loops: it needs no VCDato.
    virtual VCDato CalcularFormula(VCFormula const &formula) = 0;
    virtual VCValorFormula CalcularValor(VCFormula const &formula);

    // The caller owns all new processors.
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

    virtual bool EjecutarInstruccion(VCMapObjeto const *pInstr) = 0;                     // instructions for this kind of processor
    virtual VCKorlanApplicationObjectForScript *GetAppForJavaScript();
    virtual VCKorlanRootObjectForScript *CrearRootForJavaScript() = 0;
    virtual void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &engine) = 0;
    virtual QScriptValue EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const;

    virtual void StartThreadLectorFichas() {}
    virtual void StopThreadLectorFichas() {}
    virtual void ResetThreadLectorFichas() {}
    virtual bool EresTu(unsigned int, VCIdentificadorPrimario const &) { return false; } // true: works on this table of this instance
    virtual void NotificacionRefresco(VCTabladir const *) {}

    bool m_bEnServidor = false;                           // has no user interface
    const EMIOrigenDeDatos m_eOrigen;
    const unsigned int m_nCodigo;                         // number in VCGestorProcesadores
    VCMapObjeto const *m_pMOMain = nullptr;               // object with the variables and event handlers; not owned
    std::shared_ptr<VCRunVariables> m_pRunVariables;      // local ones; null without an object
    std::unique_ptr<VCCalculador> m_pCalculador;          // null until the derived class sets it
    VCProcesador *m_pProcesadorPadre = nullptr;           // not owned
    VCMapObjeto const *m_pMOInstruccionActual = nullptr;  // null outside of a run
    std::unique_ptr<VCProcesador> m_pProcesadorSalida;    // output of the running process
    bool m_bObjetoMemoria = false;
    QPointer<QWidget> m_pParentWidget;                    // parent of dialogs
    bool m_bRetorno = true;                               // return value of EjecutarProceso()
    VCDato m_datoRetorno {QString()};
    QString m_szServidorSDX;                              // session of a shared disk that this processor opened
    QString m_szSesionSDX;
    QPointer<QWidget> m_pWidgetEventos;                   // the control that shows this processor

    // --- main ---
    unsigned int m_nContadorEntretener = 0;               // instructions since the last reply to a waiting caller
    bool m_bDebugStopNext = false;
    VCMapObjeto const *m_pMODebugStopInstruccion = nullptr;
    bool m_bDebugEntrarEnOtroProceso = false;
    bool m_bProcesoLlamado = false;                       // another process started this one
    bool m_bEnEventoSlot = false;                         // an event handler is running
    std::atomic<bool> m_bFinalizar {false};               // ends the run before its next instruction
    unsigned int m_nTransaccion = 0;                      // number of the open transaction; 0: none
    QString m_szTitulo;                                   // also names the transaction
    unsigned int m_nPorcentaje = 0;
    bool m_bTransaccionFinalizada = false;                // a transaction was committed during the run
    unsigned int m_nNivelTransaccion = 0;                 // calls of ControlTransaccion(); doesn't say that a transaction is open
    bool m_bTransaccionPrevia = false;                    // the transaction was open before the run, and belongs to its caller
    VCResultado m_fin;                                    // result of the last commit and of the last run
    QStringList m_firme;                                  // effects that couldn't be undone when an exception ended the run
    bool m_bCursorEspera = false;                         // this run shows the wait cursor
    // Set by QML pages, whose scripts can't be ended by an exception. Called instead of throwing the
    // exception when the transaction was rolled back.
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

    int m_nEjecuciones = 0;                               // main: number of nested runs
    bool m_bSinFondo = false;                             // main, like the next one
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
