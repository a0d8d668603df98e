#pragma once
#include "vcpvcontrolficha.h"
#include <QMessageBox>
#include <QVector>
#include <functional>

class QAbstractButton;
class QPushButton;
class QSplitter;
class QStackedWidget;
class QTabWidget;
class QToolBox;
class VAbstractBrowser;
class VCDato;
class VCFormularioDlg;
class VCImagen;
class VCMotivoFallo;
class VCRegistro;
class VRegister;
class VScrollArea;
enum class EMIComandosControl : qint8;
struct VCControlVivo;
struct VCTipoControlFormulario;

// A form of a running application, made of widgets. It shows one record, or none. Its controls are numbered: the number of
// a control is its place in the list of controls of the form's map object.
//
// Forms contain other forms: the pages of tabs, tool boxes, stacks and splitters, and the content of scroll areas. Those
// that show this form's record or one of its additional records, or have no record like this form, are its sub-forms. The
// topmost form reads, locks, saves and shows the record for all of them.
class VCPVControlFormulario : public VCPVControlFicha
{
    Q_OBJECT
public:
    explicit VCPVControlFormulario(QWidget *pParent = nullptr);
    ~VCPVControlFormulario() override;

    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador) override;
    VCProcesador *GetProcesadorActivo() override;
    // First copies what is still being typed into the record. The initial values of a new record don't count as changes.
    bool HayCambiosSinGuardar();
    // False also if the changes can't be saved any more, because their transaction is lost.
    bool HayCambiosPorGuardar() { return GetAvisoTransaccionPerdida().isEmpty() && HayCambiosSinGuardar(); }
    // True: a new record that is already stored, for example because a detail row needed
    // it, but that the user hasn't accepted yet.
    bool EsAltaSinAceptar() const;
    // The topmost of the forms that share a record saves it, discards it, or asks about it. Its result for ePregunta is
    // eGuardado only if this record was saved, not for changes in embedded forms and lists.
    ETrasFin TerminaEdicion(EFin eFin) override;
    // Saves everything after the user has accepted. Commits the form's own transaction if the form stays open.
    bool GuardaAceptada(bool bSinCerrar = false);
    QString GetAvisoTransaccionPerdida() const override;
    bool TienesLaFicha(VCFicha const *pFicha) const;
    bool EsSubformulario() const;
    VCPVControlFormulario *GetFormularioPrincipal();      // the topmost form of which this one is a sub-form, or itself
    QWidget *GetWidgetMain() override { return this; }

    bool SetDir(unsigned int nDir) override;
    void EmpiezaOtra();                                   // for a new record: runs the handlers of PostInicializado again
    bool GuardaFichaNueva() override;
    void AnotaFila(VCMapObjeto const *pTabla, unsigned int nDir, bool bNueva) override
    {
        if (bNueva && !m_filasAnotadas.contains({pTabla, nDir}))      // a new row can have the number of a deleted one
            m_filasAnotadas.prepend({pTabla, nDir});
        m_bFilasCambiadas = true;
        VCPVControl::AnotaFila(pTabla, nDir, bNueva);               // the forms that contain this one note the row, too
    }

    void ResetModel() override;
    void Refrescar() override;                            // keeps what the user has typed
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;

    // --- Additional records (FichaExtension) that the form's object declares: masters of its record, or records returned by
    // processes. Controls and pages show them. They are saved and deleted with the form's record, as far as the object allows
    // (vcpvcontrolformulario_extensiones.cpp) ---
    VCClientFicha *GetFichaExtension(VCMapObjeto const *pExtension) const;
    void DeleteFichasExtension();
    // Updates the views of additional records that have been replaced by others. Keeps what the user has typed in the
    // previous ones: GuardaDejadas() asks about it.
    void RefrescarFichasExtensionPendientes();
    // Extension records: records in tables that extend the form's table. Pages show them if they exist; the user adds and
    // deletes them. Null: the form's record can't have one in that table, or adding has failed.
    VCClientFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla) override;
    VCClientFicha *AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);
    bool BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);

    // --- Pages (vcpvcontrolformulario_paginas.cpp). Null: no page was created, for example because its condition hides it ---
    VCPVControlFormulario *CreaSubFormulario(QWidget *pParent, VCMapObjeto const *pSubcontrol);
    VCPVControlFormulario *CreaFormularioScrollArea(QWidget *pParent, VCMapObjeto const *pControl);
    VCPVControlFormulario *CreaFormularioHijo(QWidget *pParent, VCMapObjeto const *pFormulario);
    // Create a page, add it to its container and return its place there; -1: no page was created. bPrimero: no tab has an
    // icon yet. The first icon sets the size for all tabs.
    int AddSubFormularioTab(QTabWidget *pTabs, VCMapObjeto const *pSubcontrol, bool &bPrimero);
    int AddSubFormularioToolBox(QToolBox *pCaja, VCMapObjeto const *pSubcontrol);
    int AddSubFormularioStacked(QStackedWidget *pPila, VCMapObjeto const *pSubcontrol);
    int AddSubFormularioSplitter(QSplitter *pSplitter, VCMapObjeto const *pSubcontrol);
    VCPVControlFormulario *SetFormularioScrollArea(VScrollArea *pArea, VCMapObjeto const *pControl);
    VCPVControl *CreaControlPVC(VCMapObjeto const *pControl);
    VCPVControlFormulario *GetSubFormulario(int nControl, int nPagina) const;
    VCPVControlFormulario *GetSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const;
    VCPVControlFormulario *GetFormularioScrollArea(int nControl) const;
    VCPVControlFormulario *GetFormularioScrollArea(VCIdentificadorPrimario const &idControl) const;
    int LocalizaSubFormulario(int nControl, VCIdentificadorPrimario const &idSubcontrol) const;      // -1: not found
    void ActivateSubFormulario(int nControl, int nPagina);
    void ActivateSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol);
    bool IsActivatedSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const;
    void SetEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol, bool bActivo);
    bool IsEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const;
    QList<VCPVControlFormulario *> GetPaginas(int nControl) const { return GetPaginas(m_aControles.value(nControl)); }
    static QList<VCPVControlFormulario *> GetPaginas(QWidget *pContenedor);              // empty for other widgets
    void RecalculaControlPVC(int nControl);               // loads the data of an embedded view again
    void RecalculaControlPVC(VCIdentificadorPrimario const &idControl);
    void RecalculaControlPVC(QString const &szIDCompuesto);
    void RecalculaControlPVC(VCPVControl const *pPVC);
    void RecalculaPVCHijo(VCPVControl const *pHijo) override { RecalculaControlPVC(pHijo); }
    VCPVControl *BuscarPVCListaHijo(VCMapObjeto const *pTabla) override;
    VCPVControl *GetPVCHijoActivo() const;                // the embedded view with the focus, which gets the commands; or null
    VCPVControl *GetPVCActivo() override { return GetPVCHijoActivo(); }

    // --- Controls by identifier, or by a path through pages and views: "A.B.C" (vcpvcontrolformulario_buscar.cpp) ---
    bool TieneControles() const override { return true; }
    int GetNumeroControles() const { return m_aControles.size(); }
    QWidget *GetWidgetControl(int nControl) const { return m_aControles.value(nControl); }
    QWidget *GetControl(VCIdentificadorPrimario const &id) const { return GetWidgetControl(LocalizaControl(id)); }
    QWidget *GetControl(QString const &szIDCompuesto) override;
    VCPVControl *GetControlPVC(int nControl) const;
    VCPVControl *GetControlPVC(VCIdentificadorPrimario const &id) const { return GetControlPVC(LocalizaControl(id)); }
    VCPVControl *GetControlPVC(QString const &szIDCompuesto) override;
    VCPVControlFormulario *GetFormularioScrollArea(QString const &szIDCompuesto);
    VCPVControl *ResolverIdCompuestoControl(QString const &szIDCompuesto, VCIdentificadorPrimario &idUltimo);
    int GetControlNumber(QObject const *pWidget) const;   // also for the editor inside a control; -1: not found
    int LocalizaControl(VCIdentificadorPrimario const &id) const;
    VCMapObjeto const *GetMapControl(int nControl) const;
    QPushButton *GetFirstBotonCancelarActivo() const;

    // --- Between record and widgets (vcpvcontrolformulario_enlace.cpp) ---
    // Copies into the record what the user or a script has changed in the widgets.
    void ControlesToFicha();
    void ClearControles();
    bool EstaMostrandoFicha() const { return m_bEnFichaToControles; }    // true: widgets are being filled; ignore their signals
    // Returns the record whose fields the control shows: the form's own, or an additional one. Null: none.
    VCClientFicha *GetFichaDelControl(int nControl) const { return GetFichaDelControl(GetMapControl(nControl)); }
    VCClientFicha *GetFichaDelControl(VCMapObjeto const *pControl) const;
    VCDato GetResultContenidoControl(VCMapObjeto const *pControl);
    QString GetTextoControl(VCMapObjeto const *pControl);                // the control's name if it has no content formula
    bool HayContenidoControl(VCMapObjeto const *pControl) const;
    bool EsCampoDeLaTablaDelFormulario(VCMapObjeto const *pControl) const;
    bool CumpleCondicion(VCFormula const &formula);       // false if the formula is empty
    void ControlToFicha(VCMapObjeto const *pControl, VCDato const &dato);
    void ControlToFicha(VCMapObjeto const *pControl, QImage const &imagen);
    // Call this when the user has changed a widget. Copies the content into the record, updates the other widgets, and runs
    // the handlers of ValueChanged, unless eAviso is eSinAviso. eRetardable: if the control's object says so, they run half
    // a second after the last change. pWidget: the sender of the event.
    enum EAviso { eSinAviso, eAlMomento, eRetardable };
    void onControlCambiado(int nControl, EAviso eAviso, QWidget *pWidget);
    QObject *GetConexiones() const { return m_pConexiones.get(); }       // context of the widgets' connections; deleted first

    // --- What a control shows ---
    VCMapObjeto const *GetMapCampoControl(VCMapObjeto const *pControl) const;            // null unless the content is a single field
    bool isControlCampoPunteroMaestro(VCMapObjeto const *pControl) const;                // a pointer field, or a field of the master
    bool isControlCampoPunteroTablaEstatica(VCMapObjeto const *pControl) const;
    bool isControlCampoIconoTablaEstatica(VCMapObjeto const *pControl) const;

    // --- Buttons and menus (vcpvcontrolformulario_botones.cpp) ---
    void ConectaBotonPulsado(VCMapObjeto const *pControl, QAbstractButton *pBoton);
    QMenu *CreaMenuBoton(VCMapObjeto const *pControl, VAbstractBrowser *pBrowser);
    QMenu *CreaMenuContexto(VCMapObjeto const *pControl, QWidget *pWidget);
    void CreateShortcutEnterAceptar();

    void onMaestroAlta(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &id) override { onMaestroAlta(GetFicha(), idCampo, id); }
    void onMaestroEdicion(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &id) override { onMaestroEdicion(GetFicha(), idCampo, id); }
    void onMaestroLocalizar(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &id) override { onMaestroLocalizar(GetFicha(), idCampo, id); }
    void onMaestroAlta(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario) override;
    void onMaestroEdicion(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario) override;
    void onMaestroLocalizar(VCClientFicha *pFicha, VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador) override;

    using Guardadas = std::vector<std::unique_ptr<VCClientFicha>>;       // stored rows of a new record, then the record

    QSize sizeHint() const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    bool m_bSubformularioEnDialogo = false;               // true: neither locks nor saves its record; the opener may do that
    bool m_bDeProceso = false;                            // opened by a process, which may save the record afterwards
    bool m_bFichaModificada = false;                      // the last save found changes in a stored record

public slots:
    void FichaToControles(int nControlExcluir = -1);
    void EnDisableControles();

    // Saves the record. False: not saved; the form stays open and keeps what was typed.
    bool doAltaModificacion();
    void accept() override;
    void acceptNoClose() override;
    void cancel() override;
    void eliminate();
    void undo();                                          // cancels; also rolls back what was saved while the record was locked
    // Ask the user first, if there is something to ask. True: he has agreed, which doesn't
    // mean that the command has succeeded.
    bool acceptConfirm();
    bool cancelConfirm();
    bool eliminateConfirm();
    void undoConfirm();
    void setFocusToNext() { focusNextPrevChild(true); }
    void setFocusToPrev() { focusNextPrevChild(false); }

    // For a menu that is shown as a tree: run the selected entry.
    void onTreeMenuActivated(VCMapObjeto *pObjeto);
    void onTreeMenuActionStockActivated(int nStockActionCode);

    // --- For scripts ---
    bool getRegister(VRegister *pRegister);               // copies the form's record to pRegister
    bool setRegister(VRegister *pRegister);               // shows the content of pRegister, a record of the same table
    bool isRegisterModified() { return HaCambiadoFicha(); }
    bool isSubForm() { return EsSubformulario(); }
    bool isHardLocked() { return UsaBloqueoDuro(); }
    QWidget *control(QString szId) { return GetControl(VCIdentificadorPrimario(szId)); }
    QWidget *control(int nCtrl) { return GetWidgetControl(nCtrl); }
    int controlCount() { return m_aControles.size(); }
    QObject *mainForm();
    QObject *dataViewActive();
    void execNewMaster(QString szIdCampoMaes, QString szIdRefForm);
    void execEditMaster(QString szIdCampoMaes, QString szIdRefForm);
    void execFindMaster(QString szIdCampoMaes, QString szIdRefLoc);
    bool saveRegister() { return doAltaModificacion(); }
    void updateRegister() { ControlesToFicha(); }
    void updateControls() { FichaToControles(-1); }
    void closeForm() { emit aceptado(); }
    bool setFocusToFirst();

protected:
    bool InitBasico() override;
    bool DebeBloquear() const override;
    QString OpenBloqueoDuroFichasExtension(unsigned int nTransaccion) override;
    void FocoPerdido(QWidget *) override { FichaToControles(-1); }
    void paintEvent(QPaintEvent *pEvento) override;
    void showEvent(QShowEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override;
    void changeEvent(QEvent *pEvento) override;

private:
    bool EstaDentroDeSiMismo();                           // true: shows only an error, as the nesting would never end
    void MuestraDentroDeSiMismo();
    void CrearControles();
    QWidget *CreaControl(VCMapObjeto const *pControl, int nControl);
    VCPVControlFormulario *CreaPagina(QWidget *pParent, VCMapObjeto const *pFormulario, VCProcesador *pProcesador,
                                      VCIdentificadorPrimario const &idSubcontrol);
    // Returns a processor for objects that work on a control's record. Null: use the form's own processor.
    std::unique_ptr<VCProcesador> CreaProcesadorDeExtension(VCClientFicha *pFicha) const;
    VCPVControlFormulario *GetPadreFormulario() const;    // the form of which this one is a sub-form; null: none
    VCPVControlFormulario *GetQuienGuarda();
    bool AceptarElimina();
    VCControlVivo Control(int nControl, bool bParcial = false);
    VCTipoControlFormulario const &Tipo(int nControl) const;
    void RecogeControl(int nControl);
    void MarcaControl(int nControl);
    bool LeFaltaElCampo(VCMapObjeto const *pControl) const;
    void PonEstado(int nControl, bool bActivo);
    int GetCampoEscribible(VCMapObjeto const *pControl, VCClientFicha *&pFicha) const;
    bool PuedenDejarFicha();                              // asks the handlers of the form and its pages
    void SigueFicha();

    enum EOperacionPrincipal { eAltaPrincipal, eBajaPrincipal, eModificacionPrincipal };
    void InitFichasExtension();
    void ReinitFichasExtension();                         // call it when the record has become another one
    void onDirChangedFichaExtension_Aux(VCClientFicha const *pFicha);
    bool HanCambiadoFichasExtension();                    // true: there are changes, and saving would write them
    bool HaCambiadoAlguna();                              // true: the form's own record or an additional one has changed
    bool HayOperacionesFichasExtension(int nOperacion);
    bool doAltaModificacionFichasExtension(int nOperacion, bool bPrevio);
    struct VCBajaExtension {
        VCClientFicha *pFicha;
        unsigned int nDir;
        bool bPrevia;                                     // deleted before the form's own record
    };
    QList<VCBajaExtension> GetBajasExtension();           // to delete together with the form's record
    void EliminaExtensiones(QList<VCBajaExtension> const &bajas, bool bPrevias);
    bool PermiteCambiar(VCMapObjeto const *pExtension) const;            // false: saving ignores changes in this record
    bool GuardaDejadas();                                 // asks about each of m_dejadas. False: the form must stay open
    bool GuardaFichaExtension(VCMapObjeto const *pExtension, VCClientFicha &ficha, int nOperacion);
    std::unique_ptr<VCClientFicha> EjecutaProcesoExtension(VCMapObjeto const *pProceso);
    QList<VCClientFicha *> GetFichasExtension() const;    // also those of embedded forms
    QList<VCMapObjeto const *> GetExtensionesQueGuarda() const;
    void RecibeExtensiones(VCPVControlFormulario &otro);
    VCClientFicha *GetMaestro(VCIdentificadorPrimario const &idCampo) const;
    void EnDisabledSubFormulariosTablasExtension();
    void populateMenuTablasExtension();
    QAction *CreaActionExtension(VCClientFicha const &ficha, bool bAlta, bool bPreguntar);
    void TrasCambiarExtension(VCClientFicha const *pFicha);
    QList<VCPVControlFormulario *> GetFormulariosHijos() const;

    bool UsaBloqueoDuro() const;                          // the form's object demands a lock; false for sub-forms
    bool PuedeGuardar();
    void AvisaFallo(QString const &szTexto, VCMotivoFallo &motivo, QString const &szCual = QString());
    QString CierraExtensionesBorradas();
    QMessageBox::StandardButton PreguntaGuardar(QString const &szGuardado = QString(), QMessageBox::StandardButton eDefecto = QMessageBox::Yes);
    QString TextoCancelar() const;
    ETrasFin GuardaTodo();
    bool GuardaLaSuya();
    bool Confirma(VCRegistro const &escrito);
    bool RecogeTodo();
    bool SonValidosLosMaestros();
    ETrasFin PreguntaYTermina();
    ETrasFin DejaPerdida();                               // asks whether to discard changes whose transaction is lost
    bool SigueGuardada();
    Guardadas GetGuardadas(bool bConFilas) const;
    bool BorraAlta(Guardadas const &guardadas);
    ETrasFin Deja(bool bPregunta = false, QMessageBox::StandardButton eDefecto = QMessageBox::No);
    ETrasFin Cancela(bool bDeshace, bool bPregunta = false, QMessageBox::StandardButton eDefecto = QMessageBox::No);
    void ReponeFicha();                                   // restores the stored or initial values
    void RefrescaFicha();                                 // also refreshes its masters; keeps what the user has typed
    bool Alta();
    bool Modifica();
    bool Elimina();
    bool Guarda(QString const &szTitulo, std::function<bool(unsigned int nTransaccion)> const &escribe, bool bVarias = false);
    void AvisaEdicionPendiente();

    void EjecutaComando(EMIComandosControl eComando, int nControl);
    std::unique_ptr<VCProcesador> CreaProcesadorDeProceso(VCMapObjeto const *pProceso, VCClientFicha *pFicha) const;
    void PulsaProceso(int nControl);
    void PulsaEvento(int nControl);
    void PulsaAccion(int nControl);
    void PulsaMoverseHermano(int nControl);
    void PulsaSubFormularioModal(int nControl);
    void PulsaSubFormularioPopup(int nControl);
    void OtroMaestro(bool bEnlazado);

    VCIdentificadorPrimario m_idSubcontrol;               // of a page: the subcontrol or control that it was created for
    QList<QWidget *> m_aControles;                        // by control number; null: no widget
    QVector<QVariant> m_aContenidos;                      // content of each widget when the form last filled or read it
    QHash<int, unsigned int> m_dirs;                      // number of the record that each control has last shown
    std::unique_ptr<QObject> m_pConexiones;               // see GetConexiones()
    QPointer<VCPVControlFormulario> m_pFormularioPopup;   // the popup that a button has opened last
    QTimer *m_pTimerEdicionRetardada = nullptr;
    QPointer<QWidget> m_pControlEdicionRetardada;         // changed; its handlers haven't run yet
    QList<QPointer<VCPVControl>> m_aPVCCargaPendiente;    // embedded views that load their data when first shown
    bool m_bEnFichaToControles = false;
    bool m_bEnControlesToFicha = false;
    bool m_bContenidoCambiado = false;                    // ControlesToFicha() has changed something
    bool m_bFichaPropia = false;                          // the form has set m_bLimpiarPunterosHijos in its record
    QMap<VCIdentificadorPrimario, std::shared_ptr<VCClientFicha>> m_mapFichasExtension;  // additional records returned by processes
    QList<VCMapObjeto const *> m_extensionesRecibidas;    // declared by forms that buttons have opened; for this record only
    QMap<VCMapObjeto const *, unsigned int> m_mapDirsExtension;                          // numbers of the records last shown
    QMap<VCMapObjeto const *, std::shared_ptr<VCClientFicha>> m_tecleadas;               // additional records with changes (copies)
    QList<std::shared_ptr<VCClientFicha>> m_dejadas;      // copies of changed records that aren't shown any more
    QMap<VCIdentificadorRef, VCClientFicha *> m_mapFichasTablasExtension;                // extension records by table; not owned
    QMenu *m_pMenuAltaTablaExtension;                     // menu of buttons: adds extension records
    QMenu *m_pMenuAltaTablaExtensionControlada;           // the same menu with a question before adding
    QByteArray m_bufferInicial;                           // content of a new record before the user has typed anything
    QByteArray m_bufferVacio;                             // content of a new record before its handlers ran; see TomaEnlaces()
    QByteArray m_bufferPropuesto;                         // initial values of a new record in an embedded form
    unsigned int m_nTransaccionDeAlta = 0;                // own transaction with a new record that isn't accepted yet; 0: none
    bool m_bAltaGuardada = false;                         // true: a new record is stored elsewhere, but not accepted yet
    QList<QPair<VCMapObjeto const *, unsigned int>> m_filasAnotadas;     // rows that the user has added to the record, last one first
    bool m_bFilasCambiadas = false;                       // the user has added, changed or deleted rows
};
