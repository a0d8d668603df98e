#pragma once
#include <QMainWindow>
#include <QPointer>

class QEventLoop;
class QLabel;
class QTextEdit;
class QTreeWidget;
class VCDebugDetalle;
class VCDebugInstruccionesModel;
class VCDebugVariablesModel;
class VCInstruccionesTreeView;
class VCMapCaja;
class VCMapObjeto;
class VCProcesador;
class VCTreeView;

// The debugger for processes. Its window is only visible while a process is stopped. The process then
// waits in onStopDebug() until the user gives a command, which is stored in the processor. Between
// stops the panels are empty. GUI thread only.
class VCDebuggerProcesos : public QMainWindow
{
    Q_OBJECT
public:
    explicit VCDebuggerProcesos(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    QMenu *createPopupMenu() override;
    void LoadSettings(unsigned short nFlags);
    void SaveSettings(unsigned short nFlags);

public slots:
    void showMessageError(QString const &szTexto, int nTipo);
    void showDebugOutput(QString const &szTexto);
    void onClearErrorLog();
    void onClearDebugOutput();

    void onStopDebug(VCProcesador *pProcesador, VCMapObjeto const *pMOInstruccion);
    void onEndProcesoDebug(VCProcesador *pProcesador);
    void onRunContinuar();
    void onStepInto();
    void onStepOver();
    void onRunToCursor();
    void onRunToNewProceso();
    void onRunExitProceso();
    void onBreakPointToggle();
    void onBreakPointRemoveAll();
    void onActivaInstruccionToggle();
    void onClickedInstruccion(QModelIndex const &index);
    void onCurrentInstruccionChanged(QModelIndex const &actual);

protected:
    void closeEvent(QCloseEvent *pEvento) override;

private:
    // A list, with the details of its current row beside it.
    struct Panel
    {
        QTreeWidget *pLista = nullptr;
        VCDebugDetalle *pDetalle = nullptr;
        QString szElegida;                                // name of the current row; kept from one stop to the next
    };

    // --- Stops and commands (vcdebuggerprocesos.cpp) ---
    bool PuedeVerse(VCMapCaja const *pCaja);
    void MuestraProceso(VCMapObjeto const *pProceso);
    bool PuedeEntrarEn(VCMapObjeto const *pInstr) const;
    bool EsperaComando();
    void ParaEn(VCMapObjeto const *pInstr);

    // --- The window (vcdebuggerprocesos_ventana.cpp) ---
    void CreaCentro();
    void CreateActionsAndToolBar();
    void CreaDocks();
    QWidget *CreaPanel(Panel &panel, QStringList const &aszCabeceras, void (VCDebuggerProcesos::*pAlElegir)());
    QTextEdit *CreaErrorLog();

    // --- Inspection (vcdebuggerprocesos_paneles.cpp) ---
    void LlenaPaneles(bool bReset);
    void VaciaPaneles();
    void ResetVariablesGlobales();
    void ResetStackWindow();
    void ResetTransaccionWindow();
    void ResetFichasMemoria();
    void ResetObjetosWindow();
    void onCurrentStackChanged();
    void onCurrentFichaMemoriaChanged();
    void onCurrentObjetoChanged();

    QPointer<VCProcesador> m_pProcesador;                 // processor of the last stop; the next one is its main processor
    QPointer<VCProcesador> m_pProcesadorPrincipal;
    QList<QPointer<VCProcesador>> m_aStack;               // processors of the rows in the stack panel
    QList<VCMapCaja const *> m_aCajasRechazadas;          // boxes with a wrong password: processes don't stop there
    QEventLoop *m_pLoopDebug = nullptr;                   // null unless a stop waits for a command
    bool m_bParado = false;                               // true while onStopDebug() runs
    bool m_bMaximizado = false;

    QLabel *m_pLabelIcono;                                // children, like all the next ones
    QLabel *m_pLabelProceso;
    QToolBar *m_pToolBar;
    VCInstruccionesTreeView *m_pViewInstrucciones;
    VCDebugInstruccionesModel *m_pModeloInstrucciones;
    VCTreeView *m_pViewVariablesLocales;
    VCTreeView *m_pViewVariablesGlobales;
    VCDebugVariablesModel *m_pModeloVariablesLocales;
    VCDebugVariablesModel *m_pModeloVariablesGlobales;
    QTreeWidget *m_pTreeTransaccion;
    Panel m_stack;
    Panel m_fichas;
    Panel m_objetos;
    QTextEdit *m_pTextErrorLog;
    QTextEdit *m_pTextDebugOutput;
    QAction *m_pActEjecutarHastaSeleccionada;
    QAction *m_pActEntrarOtroProceso;
    QAction *m_pActSalirProceso;
    QAction *m_pActConmutarPunto;
    QAction *m_pActQuitarPuntos;
};

// Creates the program's only debugger, which is modal. Does nothing if there is one. GetDebuggerProcesos() returns null
// before that, and after the parent has deleted the debugger.
void createDebuggerProcesos(QWidget *pParent, Qt::WindowFlags flags);
VCDebuggerProcesos *GetDebuggerProcesos();
