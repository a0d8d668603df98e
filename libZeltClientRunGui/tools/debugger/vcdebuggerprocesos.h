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

// The process debugger. Its window is seen only during a stop: the interpreter waits inside onStopDebug until a command has
// left its request with the processor. Between stops it points to nothing of any process. GUI thread only.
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
    // A list whose current row is shown in detail beside it.
    struct Panel
    {
        QTreeWidget *pLista = nullptr;
        VCDebugDetalle *pDetalle = nullptr;
        QString szElegida;                                // the name of the current row, from one stop to the next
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

    QPointer<VCProcesador> m_pProcesador;                 // of the last stop, and its main one; null after their end
    QPointer<VCProcesador> m_pProcesadorPrincipal;
    QList<QPointer<VCProcesador>> m_aStack;               // one for each row of that pane
    QList<VCMapCaja const *> m_aCajasRechazadas;          // got a wrong password: their stops pass
    QEventLoop *m_pLoopDebug = nullptr;                   // while a command is waited for
    bool m_bParado = false;                               // from the first to the last line of a stop
    bool m_bMaximizado = false;

    QLabel *m_pLabelIcono;                                // children from here on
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

// The program's only one, modal; a second call does nothing. Null before the first, and once its parent has deleted it.
void createDebuggerProcesos(QWidget *pParent, Qt::WindowFlags flags);
VCDebuggerProcesos *GetDebuggerProcesos();
