#pragma once
#include "model/values/vcidentificadorref.h"
#include "processes/vcparadadebug.h"
#include "records/vctransaccion.h"
#include <QFrame>
#include <QMap>
#include <QPointer>
#include <QVariant>
#include <functional>
#include <memory>

class QAbstractItemModel;
class QAction;
class QActionGroup;
class QMenu;
class QMimeData;
class QModelIndex;
class QTimer;
class QToolBar;
class VCClientFicha;
class VCFicha;
class VCFormularioDlg;
class VCIdentificadorTotal;
class VCMapObjeto;
class VCPVControlFicha;
class VCPVControlLista;
class VCProcesador;
class VCProcesadorFichaClient;
class VCProcesadorLista;
enum class EMIComandoAction : qint8;
enum class EMISignalEventoConnect : qint8;

// Base of all views that show the data of a processor: grids, forms, lists, trees. The processor's main object is the map
// object that defines the view. Init() takes ownership of the processor, also if it returns false. The control keeps it in
// a VCProcesadorPropio, which doesn't delete processors that a running process keeps.
//
// Init() of a derived class stores the processor, calls EmpiezaInit(), creates the widgets, menu and toolbar, and calls
// TerminaInit() with the timer interval of the map object. It stops if EmpiezaInit() returns false.
class VCPVControl : public QFrame
{
    Q_OBJECT
public:
    enum DataViewType {
        DataViewGrid, DataViewForm, DataViewSlot, DataViewTree, DataViewMultiView, DataViewMultiViewTree, DataViewFormBlock,
        DataViewPrintPreview, DataViewMultiPanel, DataViewViewFlow, DataViewListAlternator, DataViewComboView, DataViewListView,
        DataViewQmlList, DataViewAdvancedGrid, DataViewQmlForm, DataViewChart, DataViewsCount
    };
    Q_ENUM(DataViewType)
    using Tipo = DataViewType;
    static constexpr unsigned int SinPosicion = 0xFFFFFFFF;

    VCPVControl(Tipo eTipo, QWidget *pParent);
    ~VCPVControl() override;

    // Creates the control for the processor's main object, and takes ownership of the processor. Null if
    // there is no control for such an object, or if its Init() refuses. bElegir: the control is only
    // used to choose a record, not to work on it.
    static VCPVControl *CrearPVC(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent);
    VCPVControl *CrearPVCHijo(VCProcesador *pProcesador, bool bElegir) { return CrearPVC(pProcesador, bElegir, this, this); }

    // --- Implemented by the kinds of controls ---
    virtual bool EsTipoLista() const { return false; }
    virtual VCProcesador *GetProcesadorInterno() = 0;     // null before Init()
    // Returns the processor that commands work on: pLista itself, or a copy of it without
    // the records that a filter of the view hides.
    virtual std::shared_ptr<VCProcesador> SinOcultas(VCProcesador *pLista) { return {std::shared_ptr<VCProcesador>(), pLista}; }
    virtual void ResetModel() = 0;                        // shows the processor's data again from scratch
    virtual void Refrescar() = 0;                         // repaints the data; forms read their record again
    virtual void RefrescarVariableGlobal(VCIdentificadorPrimario const &) { Refrescar(); }
    virtual void ResetInterfaz() {}
    virtual VCFicha *GetFichaAtPoint(QPoint const &) { return nullptr; }
    virtual VCPVControl *BuscarPVCListaHijo(VCMapObjeto const *) { return nullptr; }     // list of this table inside; may be null
    virtual QWidget *GetWidgetMain() = 0;
    void PulsaBotonPorDefecto();                          // clicks the default button, as Return does
    virtual QWidget *GetParentWidgetForDialogs() { return this; }
    virtual unsigned int GetPundir(QModelIndex const &) const { return SinPosicion; }
    virtual unsigned int GetCurrentPundir() const { return SinPosicion; }
    virtual void SetCurrentPundir(unsigned int) {}
    // True: a debugger has stopped a process, and this control already existed before. It must neither save nor close.
    bool EstaRetenido() const { return VCParadaDebug::GetActual() && VCParadaDebug::GetActual() != m_nParadaAlNacer; }
    virtual void accept() {}
    virtual void acceptNoClose() {}
    virtual void cancel() {}
    virtual void onMaestroAlta(VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void onMaestroEdicion(VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void onMaestroLocalizar(VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void onMaestroAlta(VCClientFicha *, VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void onMaestroEdicion(VCClientFicha *, VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void onMaestroLocalizar(VCClientFicha *, VCIdentificadorPrimario const &, VCIdentificadorTotal const &) {}
    virtual void EditaColumna(VCIdentificadorPrimario const &) {}        // grids: opens the editor of this column (queued)
    virtual void LoadAuxModel(QString const &) {}         // this and the next one: for scripts in QML forms and lists
    virtual QObject *GetAuxModelFromArray(QString const &, int) { return nullptr; }
    virtual bool HayCestas() { return false; }

    // --- Active view. A control that shows other controls passes commands on to the one in which the user works.
    // Call GetListaActiva() to get the list that the user means: to use its selected
    // records or its basket, or to split it ---
    virtual VCPVControl *GetPVCActivo() { return this; }  // this control or one inside; null: commands do nothing
    VCPVControlLista *GetListaActiva();                   // the innermost active view; null if it isn't a list
    virtual VCProcesador *GetProcesadorActivo();
    virtual bool onFormularioAlta() { return PasaAlActivo(&VCPVControl::onFormularioAlta); }         // true: data has changed
    virtual bool onFormularioBaja() { return PasaAlActivo(&VCPVControl::onFormularioBaja); }
    virtual bool onFormularioModificacion() { return PasaAlActivo(&VCPVControl::onFormularioModificacion); }
    virtual void onInvertirOrden() { PasaAlActivo(&VCPVControl::onInvertirOrden); }
    virtual void onFiltrar() { PasaAlActivo(&VCPVControl::onFiltrar); }
    virtual void onOrdenar() { PasaAlActivo(&VCPVControl::onOrdenar); }
    virtual void onQuitar() { PasaAlActivo(&VCPVControl::onQuitar); }
    virtual void onModificarCampo() { PasaAlActivo(&VCPVControl::onModificarCampo); }
    virtual void onModificarCampoSi() { PasaAlActivo(&VCPVControl::onModificarCampoSi); }
    virtual void onCopy() { PasaAlActivo(&VCPVControl::onCopy); }

    // For controls that contain named controls: forms, form blocks, multi-views. The text is a
    // path: identifiers separated by full stops.
    virtual bool TieneControles() const { return false; }
    virtual QWidget *GetControl(QString const &) { return nullptr; }
    virtual VCPVControl *GetControlPVC(QString const &) { return nullptr; }
    // Called before the user adds details to the shown record: saves the record if it is new. False: it couldn't be saved.
    virtual bool GuardaFichaNueva() { return true; }
    // Informs the forms around this control that the user has added a record, or else changed or deleted one.
    virtual void AnotaFila(VCMapObjeto const *pTabla, unsigned int nDir, bool bNueva = true)
    {
        if (m_pPVCPadre)
            m_pPVCPadre->AnotaFila(pTabla, nDir, bNueva);
    }
    // Returns the control whose record is the master of new records in this child. Null:
    // none here; look in the next control around.
    virtual VCPVControl *GetMaestroDeHijo(VCPVControl const *) { return this; }
    virtual unsigned int GetDirDeMaestro(VCPVControl const *pHijo);      // record number of that master; 0: none
    virtual void RecalculaPVCHijo(VCPVControl const *) {} // reloads the child's data, which depend on this control's record

    // --- Windows and controls around ---
    Tipo GetTipo() const { return m_eTipo; }
    VCMapObjeto const *GetObjetoMain();                   // null before Init
    VCPVControl *GetPVControlPrincipal();                 // the outermost control around, or this one
    bool EstaEnCuadroDialogo() const;                     // in a dialog or a popup
    bool EstaDentroDe(VCMapObjeto const *pObjeto) const;  // true: a control around this one shows the object
    QWidget *GetParentFrame() const;                      // the nearest dialog or view around it; may be null
    QWidget *GetParentDeFormularios();                    // parent widget for record forms that are opened from here
    bool TecleaEnCelda() const;                           // true: the focus is inside a list of this control, in a cell editor
    virtual bool TecleaFila() const;                      // true: a row or card is being edited here or inside
    // For a list with an open editor. False: the user has only clicked the cell, and now works in another program.
    static bool SeTecleaEn(QWidget const *pCeldas);

    // --- End of editing (vcpvcontrol_edicion.cpp). Call TerminaEdicion() before you save, undo, leave, close, print or replace
    // the data of a control, and stop if it returns eSigue. It also ends editing in the controls inside. Rows are only
    // written here or when the user leaves them, never in a destructor ---
    enum EFin {
        eMira,                                            // only checks; eSigue: there are unsaved changes
        eFilas,                                           // writes edited rows, not the records of forms; before commands on records
        eGuarda,                                          // saves everything
        ePregunta,                                        // like eGuarda, but forms ask first; before leaving or closing them
        eDescarta                                         // discards all changes
    };
    enum ETrasFin { eNada, eGuardado, eDescartado, eSigue };             // eSigue: not ended, for example because the server refused
    virtual ETrasFin TerminaEdicion(EFin eFin) { return TerminaHijos(eFin); }
    static bool QuiereDescartar(QWidget *pLista);         // asks about a row that can't be written; true: discard it
    // Called before commands of the user: writes the edited rows of this control, and of all controls around
    // and inside. False: the command must not run.
    bool TerminaFilasDeLaVentana();
    // Called before closing: forms here and inside commit what they have saved while they locked their records. False:
    // saved changes are lost, or may be; the user has been informed.
    bool SueltaFichas();

    QList<VCPVControlLista *> GetListas() const;          // inside this control, at any depth
    QList<VCPVControlFicha *> GetQuienesBloquean();       // forms here or inside that have locked their record
    // Returns the form, here or inside, that has locked this record. May be null.
    VCPVControlFicha *BuscaQuienBloquea(VCMapObjeto const *pTabla, unsigned int nDir);
    // Calls haz, which works on a whole list. Meanwhile the forms in the outermost control unlock their records, so that
    // haz doesn't find them locked. Doesn't call haz if one of these forms can't be left.
    void SinBloqueos(std::function<void()> const &haz);

    // --- Transaction. Controls share it with all controls inside. Only the one that opened it commits or rolls it back ---
    VCTransaccion const &GetTransaccion() const;          // the open one of this control or of one around; else a closed one
    unsigned int GetTransaccionEnCurso() const { return GetTransaccion().GetNumero(); }
    // Returns the transaction for processes. If a form here or around has lost its transaction, returns the number of
    // the lost one: a process can still read, but the server refuses its writes. Otherwise these would be stored
    // without the lost changes.
    unsigned int GetTransaccionDeProcesos() const;
    void UneTransaccion(VCTransaccion const &transaccion) { m_transaccion = transaccion; }    // joins it; before Init()
    bool IniciarTransaccion(QString const &szTitulo);     // opens one, or a further level of it
    bool FinalizarTransaccion();                          // false: rolled back, or the commit has failed
    bool AbortarTransaccion(bool bConFicheros = true);   // bConFicheros: also undoes changes of files
    bool TieneTransaccion() const { return m_transaccion.EstaAbierta(); }                // true: opened or joined
    // Call this after a write in a transaction that stays open. The server may have changed other records,
    // such as totals of the master: updates the views if it has. nEfectos: GetEfectos() of the registry of
    // branches (VCGestorSucursalesRun) before the write.
    void MuestraEfectos(quint32 nEfectos);
    void TransaccionDeshecha(unsigned short nError = 0);  // the server has rolled it back: informs the user and all who share it
    // Called before something is written for a form here or around. Checks that the form still has its record
    // locked, since a restarted server has lost all locks, and locks it again if necessary. False: nothing may
    // be written now; the user has been told why.
    virtual bool AseguraBloqueo() { return !m_pPVCPadre || m_pPVCPadre->AseguraBloqueo(); }
    // If a form here or around has lost the changes that it had saved while it locked its record: returns a message that
    // says so. Nothing more may be written for this form. Otherwise empty.
    virtual QString GetAvisoTransaccionPerdida() const { return m_pPVCPadre ? m_pPVCPadre->GetAvisoTransaccionPerdida() : QString(); }

    // --- Record forms (formulariosdelista.cpp) ---
    VCFormularioDlg *CreateFormularioDlg() { return CreateFormularioDlg(GetParentDeFormularios()); }
    VCFormularioDlg *CreateFormularioDlg(QWidget *pParent);              // caller takes ownership
    enum EResultadoFicha { eFichaIgual, eFichaGuardada, eFichaBorrada };
    // Runs the processor's form as a dialog, and takes ownership of the processor. *pbOtra = true: the user wants to add
    // another record. pnDir: only for new records; gets the record number.
    EResultadoFicha ExecPVCFichaDlg(VCProcesadorFichaClient *pProcesador, bool *pbOtra = nullptr, unsigned int *pnDir = nullptr);
    bool AbreFichaEnVista(VCMapObjeto const *pFormulario) const;         // false: open it as a dialog
    // Links a new record to the masters that the controls around show, and with bDesdeEste also to the record of this
    // control. False: no master is selected, or it couldn't be saved.
    bool InducirMaestrosTo(VCFicha *pFicha, bool bDesdeEste);
    bool EsDelMaestro(VCFicha &ficha) const;              // true: the nearest control around shows a master of this record
    // True: a field of ficha points to maestro.
    static bool EsDe(VCFicha &ficha, VCFicha &maestro) { return GetCampoA(ficha, maestro) >= 0; }
    // Replaces the record's master by the copy that the nearest control around shows, which may have unsaved changes.
    void PonMaestroMostrado(VCFicha &ficha) const;
    void RecalculaDesdeMaestro();                         // reloads the data that depend on the master
    QList<unsigned int> GetDirsDeMaestros() const;        // numbers of the masters that a new record would get here

    // --- Actions and menus (vcpvcontrol_acciones.cpp) ---
    QMenu *CreateMenu(VCMapObjeto const *pMenu);
    QMenu *CreateMenuAlternador();                        // null if there are no alternative views to choose from
    void AddOpcionesAlternadorToMenu(QMenu *pMenu);
    void AddOpcionesAlternadorToToolbar(QToolBar *pBarra);
    bool RunAction(VCMapObjeto const *pAction);
    bool RunAction(VCClientFicha *pFicha, VCMapObjeto const *pAction);
    void RunActionDelUsuario(VCMapObjeto const *pAction); // for menus: first writes edited rows if the command uses records
    void EmitSignalDispararObjetos(QList<VCIdentificadorTotal> &objetos, VCProcesador *pOrigen);
    void EmitActionRun(VCMapObjeto const *pAction);
    void EmitSignalComandoRun(EMIComandoAction eComando);
    void EditaSeleccion(EMIComandoAction eComando);       // cuts, copies or pastes

    // --- Drag and drop (vcpvcontrol_arrastre.cpp). Controls accept drops if their map object has rules for them ---
    QMimeData *CreaDatosArrastre();                       // caller takes ownership; null if no record is selected

    // --- Events (vcpvcontrol_eventos.cpp) ---
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    bool EjecutarEventoSlot(VCMapObjeto const *pSlot, QWidget *pWidget, bool bColumna);
    void emitSignalCurrentChanged(QObject *pSender, int nPosicion);
    void emitSignalCurrentChanged(QObject *pSender, QModelIndex const &actual, QModelIndex const &anterior);
    void emitSignalItemActivated(QObject *pSender, int nPosicion);
    void emitSignalItemActivated(QObject *pSender, QModelIndex const &index);
    void emitSignalItemClicked(QObject *pSender, int nPosicion);
    void emitSignalItemClicked(QObject *pSender, QModelIndex const &index);
    void emitSignalItemDoubleClicked(QObject *pSender, int nPosicion);
    void emitSignalItemDoubleClicked(QObject *pSender, QModelIndex const &index);
    void emitSignalPreCurrentChanged(QObject *pSender, bool *pbOK);
    void emitSignalFocusIn(QWidget *pSender);

    VCPVControl *m_pPVCPadre = nullptr;                   // the control that has created this one; not owned
    bool m_bElegir = false;                               // true: for choosing a record. Activating one opens no form
    bool m_bDialogosSobreVentana = false;                 // true: the main window is the parent of record forms

public slots:
    bool isListType() const { return EsTipoLista(); }
    int viewType() const { return m_eTipo; }
    bool isInDialog() const { return EstaEnCuadroDialogo(); }
    QObject *relativeControl(QString const &szIDCompuesto);
    QObject *parentDataView() const { return m_pPVCPadre; }
    QObject *objectInfo();
    QObject *root();                                      // always the same object; null before Init()
    bool isTimerActive() const;
    void startTimer(int nMsecs);
    void stopTimer();
    void startDrag(QWidget *pWidgetSource);
    virtual void onExportarXml();

    void emitSignalEdicionIniciada(QWidget *pSender, bool *pbOK);
    void emitSignalEdicionAceptada(QWidget *pSender, bool *pbOK);
    void emitSignalEdicionCancelada(QWidget *pSender, bool *pbOK);

signals:
    // An event, and the widget on which it happened. If there is a pbOKSlot, handlers can
    // refuse the event: they set it to false.
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, QEvent *pEvento, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, const VCIdentificadorPrimario &idColumna, QEvent *pEvento, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, const QVariant &valor);

    // Requests to the window around. Only the outermost control emits them.
    void signalDispararObjetos(QList<VCIdentificadorTotal> &objetos, VCProcesador *pOrigen);
    void signalActionRun(const VCMapObjeto *pAction);
    void signalComandoRun(EMIComandoAction eComando);

    void currentChanged(const QModelIndex &actual, const QModelIndex &anterior);
    void activated(const QModelIndex &index);
    void itemClicked(const QModelIndex &index);
    void itemDoubleClicked(const QModelIndex &index);
    void doInsert();
    void doDelete(const QModelIndex &index);

protected:
    // Calls the command on the active view. Does nothing if there is none, or if it is this control.
    template <typename Valor> Valor PasaAlActivo(Valor (VCPVControl::*pComando)())
    {
        VCPVControl *pActivo = GetPVCActivo();
        return pActivo && pActivo != this ? (pActivo->*pComando)() : Valor();
    }

    bool EmpiezaInit();                                   // false: an event handler refuses to open the control
    void TerminaInit(int nTimer);                         // milliseconds; 0: no timer
    void ConnectActions();
    void ConMenusPropios(std::function<void()> const &construye);
    // Makes the menu's entries the context menu of the view. Their keys only work there.
    void PonMenuContexto(QWidget *pVista, QMenu *pMenu);

    VCFicha *GetMaestroMostrado() const;                  // the record of the nearest control around; may be null
    virtual QList<VCPVControl *> GetHijos() const;        // child controls
    virtual ETrasFin TerminaHijos(EFin eFin);
    ETrasFin FilaSinGuardar(EFin eFin);                   // for a row that can't be written; ePregunta: asks whether to discard it
    static ETrasFin Suma(ETrasFin eUna, ETrasFin eOtra) { return qMax(eUna, eOtra); }

    virtual QList<QAction *> GetAccionesAlternador() const { return {}; }    // actions that change the view; null: separator
    virtual QAbstractItemModel *GetModeloExportado() { return nullptr; }     // only grids have one
    // Calls ejecuta in the transaction that is open here or around. Catches its exceptions, because Qt calls the callers.
    // Afterwards the control may have been deleted.
    void EnTransaccion(VCProcesador *pProcesador, std::function<void()> const &ejecuta);
    // Runs the process in EnTransaccion() on a record of origen's table, and returns its output. Null if
    // there is none, or if the record can't be read.
    std::unique_ptr<VCProcesador> EjecutaConFicha(VCProcesador &origen, unsigned int nDir, VCMapObjeto const *pProceso);
    static bool SignalDeEvento(QEvent const *pEvento, EMISignalEventoConnect &eSignal);      // false: no handlers for such events
    static QWidget *WidgetDeEvento(QObject *pObjeto, QEvent const *pEvento, EMISignalEventoConnect &eSignal);    // null: ignore it

    // The user adds, edits or finds the master that a field of pFicha points to (vcpvcontrol_maestros.cpp). True: there is
    // another master, or he has edited it, and this control still exists.
    bool AltaDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent);
    bool EdicionDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent);
    bool LocalizaMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador,
                         VCProcesador *pContexto, QWidget *pParent);

    virtual void FocoPerdido(QWidget *) {}                // called before the handlers; forms show their record again
    virtual void ContenidoCambiado() {}                   // called after a handler has changed the shown record

    void focusInEvent(QFocusEvent *pEvento) override;
    void moveEvent(QMoveEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;
    void showEvent(QShowEvent *pEvento) override;
    void hideEvent(QHideEvent *pEvento) override;
    void dragEnterEvent(QDragEnterEvent *pEvento) override;
    void dropEvent(QDropEvent *pEvento) override;

    QMap<VCIdentificadorRef, QAction *> m_actions;        // of the menu and toolbar, by map object; not owned

protected slots:
    virtual void onActionRun(QAction *pAction);
    bool emitSignalInitPVC();
    void emitSignalTimerEvent();
    void emitSignalDropFinalizado(QWidget *pSender);
    void emitSignalButtonClicked();
    void emitSignalListaCambiada(int nCambio);
    void emitSignalPreCurrentChanged(bool *pbOK) { emitSignalPreCurrentChanged(sender(), pbOK); }
    void emitSignalCurrentChanged(int nPosicion) { emitSignalCurrentChanged(sender(), nPosicion); }
    void emitSignalCurrentChanged(const QModelIndex &actual, const QModelIndex &anterior) { emitSignalCurrentChanged(sender(), actual, anterior); }
    void emitSignalItemActivated(const QModelIndex &index) { emitSignalItemActivated(sender(), index); }
    void emitSignalItemClicked(const QModelIndex &index) { emitSignalItemClicked(sender(), index); }
    void emitSignalItemDoubleClicked(const QModelIndex &index) { emitSignalItemDoubleClicked(sender(), index); }

    void onEventoSignalEmited(EMISignalEventoConnect eSignal, QWidget *pSender);
    void onEventoSignalEmited(EMISignalEventoConnect eSignal, QWidget *pSender, bool *pbOKSlot);
    void onEventoSignalEmited(EMISignalEventoConnect eSignal, QWidget *pSender, QEvent *pEvento, bool *pbOKSlot);
    void onEventoSignalEmited(EMISignalEventoConnect eSignal, QWidget *pSender, const VCIdentificadorPrimario &idColumna, QEvent *pEvento, bool *pbOKSlot);
    void onEventoSignalEmited(EMISignalEventoConnect eSignal, QWidget *pSender, const QVariant &valor);

private:
    struct VCEvento;
    bool runPreInitPVC();
    bool RunAccionDisparada(VCMapObjeto const *pAction);
    bool EjecutaAction(VCMapObjeto const *pAction, VCProcesador *pOrigen, VCClientFicha *pFicha);
    void RunComandoMaestro(EMIComandoAction eComando, VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &objeto);
    void DisparaObjetos(VCMapObjeto const *pAction, VCProcesador *pOrigen);
    void AbreFormularioDeAlta(VCMapObjeto const *pAction);
    void InitTimer(int nMsecs);
    void InitEventoConnect();
    void AtiendeEvento(VCEvento const &evento);
    bool EjecutaSlot(VCMapObjeto const *pSlot, QWidget *pWidget, bool bColumna);
    bool MuestraLoQueDejo(VCProcesadorLista &lista, int nActual, unsigned int nDir);
    void EjecutaDrop(VCMapObjeto const *pProceso, VCProcesadorLista &soltadas, QPoint const &punto);
    void setFocusBack();
    static int GetCampoA(VCFicha &ficha, VCFicha &maestro);              // -1: no field points to it

    const Tipo m_eTipo;
    VCTransaccion m_transaccion;
    QString m_szTituloTransaccion;
    QTimer *m_pTimer = nullptr;
    int m_nTimer = 0;                                     // normal interval in milliseconds; delayed ticks are retried sooner
    QObject *m_pRootScript = nullptr;                     // child of this control
    QActionGroup *m_pGrupoAcciones = nullptr;
    QMenu *m_pMenuAlternador = nullptr;
    QMap<QWidget *, QString> m_widgetsVigilados;          // widgets with handlers, and their paths; not owned
    QPointer<QWidget> m_pWidgetFocusBack;                 // gets the focus back: a handler refused to let it go
    const unsigned int m_nParadaAlNacer = VCParadaDebug::GetActual();
    bool m_bEnEvento = false;                             // true: a handler is running. Other events call no handlers
    bool m_bMostrado = false;                             // true: the main widget has been shown
};
