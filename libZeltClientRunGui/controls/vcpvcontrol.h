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

// Base of everything that shows the data of a processor: grids, forms, lists, trees. What it shows is the processor's main
// object. A control owns its processor from the call of its Init on, also when that answers false; it keeps it in a
// VCProcesadorPropio, which spares those that a running process holds by name.
//
// A deriving class's Init: take the processor; EmpiezaInit(), which may refuse; its own widgets, menu and toolbar;
// TerminaInit() with the timer of its object.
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

    // Takes the processor. The control for its main object, ready; null when that kind has none, or its Init refuses.
    // bElegir: it is there to choose a record, not to work on it.
    static VCPVControl *CrearPVC(VCProcesador *pProcesador, bool bElegir, VCPVControl *pPadre, QWidget *pParent);
    VCPVControl *CrearPVCHijo(VCProcesador *pProcesador, bool bElegir) { return CrearPVC(pProcesador, bElegir, this, this); }

    // --- What each kind provides ---
    virtual bool EsTipoLista() const { return false; }
    virtual VCProcesador *GetProcesadorInterno() = 0;     // whose main object is shown; null before Init
    // What commands for that list work on: itself, or a copy without the records that a filter of the view hides.
    virtual std::shared_ptr<VCProcesador> SinOcultas(VCProcesador *pLista) { return {std::shared_ptr<VCProcesador>(), pLista}; }
    virtual void ResetModel() = 0;                        // shows the processor's data anew
    virtual void Refrescar() = 0;                         // paints what is shown anew
    virtual void RefrescarVariableGlobal(VCIdentificadorPrimario const &) { Refrescar(); }
    virtual void ResetInterfaz() {}
    virtual VCFicha *GetFichaAtPoint(QPoint const &) { return nullptr; }
    virtual VCPVControl *BuscarPVCListaHijo(VCMapObjeto const *) { return nullptr; }     // a list of that table below it
    virtual QWidget *GetWidgetMain() = 0;
    void PulsaBotonPorDefecto();                          // the one that Return means
    virtual QWidget *GetParentWidgetForDialogs() { return this; }
    virtual unsigned int GetPundir(QModelIndex const &) const { return SinPosicion; }
    virtual unsigned int GetCurrentPundir() const { return SinPosicion; }
    virtual void SetCurrentPundir(unsigned int) {}
    // A process stands in the debugger, and this control was there before: it neither saves nor closes.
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
    virtual void EditaColumna(VCIdentificadorPrimario const &) {}        // of a grid: of the current record, once events are handled
    virtual void LoadAuxModel(QString const &) {}         // these two: of QML forms and lists, for scripts
    virtual QObject *GetAuxModelFromArray(QString const &, int) { return nullptr; }
    virtual bool HayCestas() { return false; }

    // --- Which view a command means. A control that shows others hands it to the one that the user works in, and that one on.
    // Whoever takes a list from the user, its selected records or its basket, or splits it, asks GetListaActiva ---
    virtual VCPVControl *GetPVCActivo() { return this; }  // itself or one that it shows; null: then nothing happens
    VCPVControlLista *GetListaActiva();                   // where that ends; null when it is no list
    virtual VCProcesador *GetProcesadorActivo();
    virtual bool onFormularioAlta() { return PasaAlActivo(&VCPVControl::onFormularioAlta); }         // true: the data changed
    virtual bool onFormularioBaja() { return PasaAlActivo(&VCPVControl::onFormularioBaja); }
    virtual bool onFormularioModificacion() { return PasaAlActivo(&VCPVControl::onFormularioModificacion); }
    virtual void onInvertirOrden() { PasaAlActivo(&VCPVControl::onInvertirOrden); }
    virtual void onFiltrar() { PasaAlActivo(&VCPVControl::onFiltrar); }
    virtual void onOrdenar() { PasaAlActivo(&VCPVControl::onOrdenar); }
    virtual void onQuitar() { PasaAlActivo(&VCPVControl::onQuitar); }
    virtual void onModificarCampo() { PasaAlActivo(&VCPVControl::onModificarCampo); }
    virtual void onModificarCampoSi() { PasaAlActivo(&VCPVControl::onModificarCampoSi); }
    virtual void onCopy() { PasaAlActivo(&VCPVControl::onCopy); }

    // Of controls that hold named ones (forms, form blocks, multi-views). A path of identifiers joined by full stops.
    virtual bool TieneControles() const { return false; }
    virtual QWidget *GetControl(QString const &) { return nullptr; }
    virtual VCPVControl *GetControlPVC(QString const &) { return nullptr; }
    // Of controls that show one record: saves a new one whose own records are about to be added. False: it could not.
    virtual bool GuardaFichaNueva() { return true; }
    // Tells the forms around that the user has added a record, or deleted it.
    virtual void AnotaFila(VCMapObjeto const *pTabla, unsigned int nDir, bool bBorrada = false)
    {
        if (m_pPVCPadre)
            m_pPVCPadre->AnotaFila(pTabla, nDir, bBorrada);
    }
    // The control whose record is the master of that child's new records. Null: none here, further up.
    virtual VCPVControl *GetMaestroDeHijo(VCPVControl const *) { return this; }
    virtual unsigned int GetDirDeMaestro(VCPVControl const *pHijo);      // of that one's records, which the child belongs to
    virtual void RecalculaPVCHijo(VCPVControl const *) {} // that child gets its data anew from what this control shows

    // --- Place ---
    Tipo GetTipo() const { return m_eTipo; }
    VCMapObjeto const *GetObjetoMain();                   // null before Init
    VCPVControl *GetPVControlPrincipal();                 // the topmost of its parent controls, or itself
    bool EstaEnCuadroDialogo() const;                     // in a dialog or a popup
    bool EstaDentroDe(VCMapObjeto const *pObjeto) const;  // one of its parent controls shows that object
    QWidget *GetParentFrame() const;                      // the nearest dialog or view around it; may be null
    QWidget *GetParentDeFormularios();                    // of the record forms opened from here
    bool TecleaEnCelda() const;                           // the user is typing in a list here
    virtual bool TecleaFila() const;                      // a row or a card is open here or below, or isn't stored yet
    static bool SeTecleaEn(QWidget const *pCeldas);       // one of them is open: not by who only clicked it and is in another program

    // --- What somebody is typing (vcpvcontrol_edicion.cpp). Whoever saves, undoes, leaves, closes, prints or replaces what the
    // control shows calls this first, and goes no further at eSigue. All inside end with it, the innermost first. Rows are
    // written here, or when the user leaves them; a destructor never writes one ---
    enum EFin {
        eMira,                                            // ends nothing; eSigue: something isn't saved
        eFilas,                                           // writes the rows being edited; forms go on. Before a command works on records
        eGuarda,                                          // saves all of it
        ePregunta,                                        // the same, but forms ask whether to. Before they are left or closed
        eDescarta                                         // drops all of it
    };
    enum ETrasFin { eNada, eGuardado, eDescartado, eSigue };             // eSigue: the user, a handler or the server keeps it open
    virtual ETrasFin TerminaEdicion(EFin eFin) { return TerminaHijos(eFin); }
    static bool QuiereDescartar(QWidget *pLista);         // the row that can't be written
    bool TerminaFilasDeLaVentana();                       // before a user's command: in all controls around, too. False: one stays open
    bool SueltaFichas();                                  // whoever closes: forms inside commit what was accepted. False: undone, and told

    QList<VCPVControlLista *> GetListas() const;          // below
    QList<VCPVControlFicha *> GetQuienesBloquean();       // forms, here or below, that hold their record for themselves
    VCPVControlFicha *BuscaQuienBloquea(VCMapObjeto const *pTabla, unsigned int nDir);       // that record; null when none does
    // What works on a whole list would find those records busy that forms around or below it hold: they let go of them meanwhile.
    void SinBloqueos(std::function<void()> const &haz);

    // --- Transaction. One for a control and all below it: only the control that opened it commits or undoes it ---
    VCTransaccion const &GetTransaccion() const;          // the open one here or above; else a closed one
    unsigned int GetTransaccionEnCurso() const { return GetTransaccion().GetNumero(); }
    // For what a process writes. Once the server has undone what was written here it is still that one: the process can read, and
    // nothing of it stays behind without the rest.
    unsigned int GetTransaccionDeProcesos() const;
    void UneTransaccion(VCTransaccion const &transaccion) { m_transaccion = transaccion; }    // before Init
    bool IniciarTransaccion(QString const &szTitulo);     // one level more
    bool FinalizarTransaccion();                          // false: what was written is undone
    bool AbortarTransaccion(bool bConFicheros = true);   // false: somebody has ordered it, and they stay where they are
    bool TieneTransaccion() const { return m_transaccion.EstaAbierta(); }                // itself: opened or joined
    // After a write in a transaction that goes on. The server may have changed others with it, such as the total of the record
    // around: views show them. nEfectos: the registry's, before.
    void MuestraEfectos(quint32 nEfectos);
    void TransaccionDeshecha(unsigned short nError = 0);  // by the server: tells the user, and everybody who shares it
    // "Do I still hold my record?", asked before anything is written for a form here or above. A server that has restarted has let
    // go of it: it is taken again, as it was read. False: that can't be, and the user knows why.
    virtual bool AseguraBloqueo() { return !m_pPVCPadre || m_pPVCPadre->AseguraBloqueo(); }
    // When one of them has lost what it had written under its lock: nothing more may be written for it. Else empty.
    virtual QString GetAvisoTransaccionPerdida() const { return m_pPVCPadre ? m_pPVCPadre->GetAvisoTransaccionPerdida() : QString(); }

    // --- Record forms (formulariosdelista.cpp) ---
    VCFormularioDlg *CreateFormularioDlg() { return CreateFormularioDlg(GetParentDeFormularios()); }
    VCFormularioDlg *CreateFormularioDlg(QWidget *pParent);              // the caller's
    enum EResultadoFicha { eFichaIgual, eFichaGuardada, eFichaBorrada };
    // Runs the processor's form as a dialog and takes the processor. pbOtra: the user wants to add a further record.
    EResultadoFicha ExecPVCFichaDlg(VCProcesadorFichaClient *pProcesador, bool *pbOtra = nullptr, unsigned int *pnDir = nullptr);
    bool AbreFichaEnVista(VCMapObjeto const *pFormulario) const;         // else its form runs as a dialog
    // Gives a new record the masters that the controls around show. False: one of them could not be saved.
    bool InducirMaestrosTo(VCFicha *pFicha, bool bDesdeEste);
    bool EsDelMaestro(VCFicha &ficha) const;              // the record belongs to the one that the nearest control around shows
    static bool EsDe(VCFicha &ficha, VCFicha &maestro) { return GetCampoA(ficha, maestro) >= 0; }    // one of its fields points to it
    void PonMaestroMostrado(VCFicha &ficha) const;        // the one that it belongs to stands behind its link as it is shown there
    void RecalculaDesdeMaestro();                         // from that one
    QList<unsigned int> GetDirsDeMaestros() const;        // of those records: while they are the same, so is what a new one belongs to

    // --- Actions and menus (vcpvcontrol_acciones.cpp) ---
    QMenu *CreateMenu(VCMapObjeto const *pMenu);
    QMenu *CreateMenuAlternador();                        // null unless it, or its parent, has views that the user may choose
    void AddOpcionesAlternadorToMenu(QMenu *pMenu);
    void AddOpcionesAlternadorToToolbar(QToolBar *pBarra);
    bool RunAction(VCMapObjeto const *pAction);
    bool RunAction(VCClientFicha *pFicha, VCMapObjeto const *pAction);   // for one record
    void RunActionDelUsuario(VCMapObjeto const *pAction); // from a menu: the rows being edited are written first
    void EmitSignalDispararObjetos(QList<VCIdentificadorTotal> &objetos, VCProcesador *pOrigen);
    void EmitActionRun(VCMapObjeto const *pAction);
    void EmitSignalComandoRun(EMIComandoAction eComando);
    void EditaSeleccion(EMIComandoAction eComando);       // cuts, copies or pastes

    // --- Drag and drop (vcpvcontrol_arrastre.cpp). Every control whose object has rules for it takes drops ---
    QMimeData *CreaDatosArrastre();                       // the caller's; null when nothing is selected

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

    VCPVControl *m_pPVCPadre = nullptr;                   // that created this one as its child; not owned
    bool m_bElegir = false;                               // to choose a record: activating one opens no form
    bool m_bDialogosSobreVentana = false;                 // record forms stand over the main window, not over the control

public slots:
    bool isListType() const { return EsTipoLista(); }
    int viewType() const { return m_eTipo; }
    bool isInDialog() const { return EstaEnCuadroDialogo(); }
    QObject *relativeControl(QString const &szIDCompuesto);
    QObject *parentDataView() const { return m_pPVCPadre; }
    QObject *objectInfo();
    QObject *root();                                      // always the same; null before Init
    bool isTimerActive() const;
    void startTimer(int nMsecs);
    void stopTimer();
    void startDrag(QWidget *pWidgetSource);
    virtual void onExportarXml();

    void emitSignalEdicionIniciada(QWidget *pSender, bool *pbOK);
    void emitSignalEdicionAceptada(QWidget *pSender, bool *pbOK);
    void emitSignalEdicionCancelada(QWidget *pSender, bool *pbOK);

signals:
    // What happened on which widget. Handlers of the flag's forms may refuse it.
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, QEvent *pEvento, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, const VCIdentificadorPrimario &idColumna, QEvent *pEvento, bool *pbOKSlot);
    void signalPVC(EMISignalEventoConnect eSignal, QWidget *pSender, const QVariant &valor);

    // Requests to the window around, always from the topmost control.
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
    // Nothing happens when the command is for this control, or for none.
    template <typename Valor> Valor PasaAlActivo(Valor (VCPVControl::*pComando)())
    {
        VCPVControl *pActivo = GetPVCActivo();
        return pActivo && pActivo != this ? (pActivo->*pComando)() : Valor();
    }

    bool EmpiezaInit();                                   // false: the object's handler refuses
    void TerminaInit(int nTimer);                         // milliseconds; 0: none
    void ConnectActions();
    void ConMenusPropios(std::function<void()> const &construye);
    void PonMenuContexto(QWidget *pVista, QMenu *pMenu);  // the menu's entries, with their keys, as context menu of the view

    VCFicha *GetMaestroMostrado() const;                  // by the nearest control around
    virtual QList<VCPVControl *> GetHijos() const;        // that it shows
    virtual ETrasFin TerminaHijos(EFin eFin);
    ETrasFin FilaSinGuardar(EFin eFin);                   // it can't be written: whoever leaves or closes may drop it
    static ETrasFin Suma(ETrasFin eUna, ETrasFin eOtra) { return qMax(eUna, eOtra); }

    virtual QList<QAction *> GetAccionesAlternador() const { return {}; }    // that change the view; null for a separator
    virtual QAbstractItemModel *GetModeloExportado() { return nullptr; }     // of grids
    // Works in the transaction that is open around the control. No exception leaves it, for Qt calls it; the control may be
    // gone afterwards.
    void EnTransaccion(VCProcesador *pProcesador, std::function<void()> const &ejecuta);
    // What the process leaves, run in that way on a record of the processor's table. Null also when that can't be read.
    std::unique_ptr<VCProcesador> EjecutaConFicha(VCProcesador &origen, unsigned int nDir, VCMapObjeto const *pProceso);
    static bool SignalDeEvento(QEvent const *pEvento, EMISignalEventoConnect &eSignal);      // false: no handler hears of it
    static QWidget *WidgetDeEvento(QObject *pObjeto, QEvent const *pEvento, EMISignalEventoConnect &eSignal);    // whose it is, or null

    // Records that a record points to (vcpvcontrol_maestros.cpp). True: it points to another one, or that one has changed;
    // the control is still there.
    bool AltaDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent);
    bool EdicionDeMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario, QWidget *pParent);
    bool LocalizaMaestro(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador,
                         VCProcesador *pContexto, QWidget *pParent);

    virtual void FocoPerdido(QWidget *) {}                // before handlers hear of it; forms show their record again
    virtual void ContenidoCambiado() {}                   // a handler changed the record that the control shows

    void focusInEvent(QFocusEvent *pEvento) override;
    void moveEvent(QMoveEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;
    void showEvent(QShowEvent *pEvento) override;
    void hideEvent(QHideEvent *pEvento) override;
    void dragEnterEvent(QDragEnterEvent *pEvento) override;
    void dropEvent(QDropEvent *pEvento) override;

    QMap<VCIdentificadorRef, QAction *> m_actions;        // of its menu and toolbar, by action; not owned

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
    static int GetCampoA(VCFicha &ficha, VCFicha &maestro);              // -1: none points to it

    const Tipo m_eTipo;
    VCTransaccion m_transaccion;
    QString m_szTituloTransaccion;
    QTimer *m_pTimer = nullptr;
    int m_nTimer = 0;                                     // its milliseconds; it runs faster while a tick waits
    QObject *m_pRootScript = nullptr;                     // its child
    QActionGroup *m_pGrupoAcciones = nullptr;
    QMenu *m_pMenuAlternador = nullptr;
    QMap<QWidget *, QString> m_widgetsVigilados;          // with the path of their event connection; not owned
    QPointer<QWidget> m_pWidgetFocusBack;                 // a handler refused that it loses the focus
    const unsigned int m_nParadaAlNacer = VCParadaDebug::GetActual();
    bool m_bEnEvento = false;                             // a handler is running: further events count as accepted
    bool m_bMostrado = false;                             // its main widget has been seen
};
