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

// A form of the application that runs: shows one record, or none, in widgets, a widget for each control of its object. A
// control is told by its number, its place in the object's list of controls.
//
// Forms hold others: the pages of tabs, tool boxes, stacks and splitters, and what scroll areas show. Those that work on
// this form's very record, or like it on none, are its sub-forms: the topmost one reads, locks, saves and fills for all.
class VCPVControlFormulario : public VCPVControlFicha
{
    Q_OBJECT
public:
    explicit VCPVControlFormulario(QWidget *pParent = nullptr);
    ~VCPVControlFormulario() override;

    bool InitOrigenFicha(VCProcesadorFichaClient *pProcesador) override;
    VCProcesador *GetProcesadorActivo() override;
    bool HayCambiosSinGuardar();                          // takes up what is still being typed; not what a new record starts with
    bool HayCambiosPorGuardar() { return GetAvisoTransaccionPerdida().isEmpty() && HayCambiosSinGuardar(); }     // and the server would take them
    bool EsAltaSinAceptar() const;                        // a new record that is stored: left, it must not stay unasked
    // The form's own record is asked for, written or dropped once, by the topmost one of those that share it. eGuardado: it was
    // written; what changed below it alone counts as nothing.
    ETrasFin TerminaEdicion(EFin eFin) override;
    bool GuardaAceptada(bool bSinCerrar = false);         // all of it, on the user's word; for good where the form stays open
    QString GetAvisoTransaccionPerdida() const override;
    bool TienesLaFicha(VCFicha const *pFicha) const;
    bool EsSubformulario() const;
    VCPVControlFormulario *GetFormularioPrincipal();      // the topmost of the chain of sub-forms
    QWidget *GetWidgetMain() override { return this; }

    bool SetDir(unsigned int nDir) override;
    void EmpiezaOtra();                                   // a new record, for which its handlers run again as at the start
    bool GuardaFichaNueva() override;
    void AnotaFila(VCMapObjeto const *pTabla, unsigned int nDir, bool bBorrada) override
    {
        if (!bBorrada)
            m_filasAnotadas.prepend({pTabla, nDir});
        else if (!m_filasAnotadas.removeOne({pTabla, nDir}))
            m_nFilasBorradas++;
        VCPVControl::AnotaFila(pTabla, nDir, bBorrada);             // the form around shows another record, or is the one that deletes
    }

    void ResetModel() override;
    void Refrescar() override;                            // keeps what the user has typed
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &id) override;

    // --- Further records that the form's object names: masters of its record, or what a process gives. They are shown by
    // controls and pages, and saved and deleted with it as far as the object allows (vcpvcontrolformulario_extensiones.cpp) ---
    VCClientFicha *GetFichaExtension(VCMapObjeto const *pExtension) const;
    void DeleteFichasExtension();
    void RefrescarFichasExtensionPendientes();            // views of those that have become another record. What was typed there is kept
    // Pages show the record of a table that extends the form's once it exists, which is up to the user. Null: it doesn't.
    VCClientFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla) override;
    VCClientFicha *AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);
    bool BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);

    // --- Pages (vcpvcontrolformulario_paginas.cpp). Null: it has none, or its condition hides it ---
    VCPVControlFormulario *CreaSubFormulario(QWidget *pParent, VCMapObjeto const *pSubcontrol);
    VCPVControlFormulario *CreaFormularioScrollArea(QWidget *pParent, VCMapObjeto const *pControl);
    VCPVControlFormulario *CreaFormularioHijo(QWidget *pParent, VCMapObjeto const *pFormulario);
    // These put it in its container, too, and answer its place there; -1 for none. bPrimero: no tab has had a picture yet.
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
    int LocalizaSubFormulario(int nControl, VCIdentificadorPrimario const &idSubcontrol) const;      // -1 when none
    void ActivateSubFormulario(int nControl, int nPagina);
    void ActivateSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol);
    bool IsActivatedSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const;
    void SetEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol, bool bActivo);
    bool IsEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const;
    QList<VCPVControlFormulario *> GetPaginas(int nControl) const { return GetPaginas(m_aControles.value(nControl)); }
    static QList<VCPVControlFormulario *> GetPaginas(QWidget *pContenedor);              // or of a scroll area; of others none
    void RecalculaControlPVC(int nControl);               // an embedded view gets its data anew
    void RecalculaControlPVC(VCIdentificadorPrimario const &idControl);
    void RecalculaControlPVC(QString const &szIDCompuesto);
    void RecalculaControlPVC(VCPVControl const *pPVC);
    void RecalculaPVCHijo(VCPVControl const *pHijo) override { RecalculaControlPVC(pHijo); }
    VCPVControl *BuscarPVCListaHijo(VCMapObjeto const *pTabla) override;
    VCPVControl *GetPVCHijoActivo() const;                // the embedded view that has the focus; commands are for that one alone
    VCPVControl *GetPVCActivo() override { return GetPVCHijoActivo(); }

    // --- Controls by name: identifiers joined by full stops lead through pages and views (vcpvcontrolformulario_buscar.cpp) ---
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
    int GetControlNumber(QObject const *pWidget) const;   // also by its inner editor; -1 when it is none
    int LocalizaControl(VCIdentificadorPrimario const &id) const;
    VCMapObjeto const *GetMapControl(int nControl) const;
    QPushButton *GetFirstBotonCancelarActivo() const;

    // --- Between record and widgets (vcpvcontrolformulario_enlace.cpp) ---
    // What the user or a script has changed in the widgets goes into the record; nothing else does.
    void ControlesToFicha();
    void ClearControles();
    bool EstaMostrandoFicha() const { return m_bEnFichaToControles; }    // what the widgets tell meanwhile is no news
    // Whose fields it shows: the form's record, or one of the further ones. Null without a record.
    VCClientFicha *GetFichaDelControl(int nControl) const { return GetFichaDelControl(GetMapControl(nControl)); }
    VCClientFicha *GetFichaDelControl(VCMapObjeto const *pControl) const;
    VCDato GetResultContenidoControl(VCMapObjeto const *pControl);
    QString GetTextoControl(VCMapObjeto const *pControl);                // its name when it has no content
    bool HayContenidoControl(VCMapObjeto const *pControl) const;
    bool EsCampoDeLaTablaDelFormulario(VCMapObjeto const *pControl) const;
    bool CumpleCondicion(VCFormula const &formula);       // false for an empty one
    void ControlToFicha(VCMapObjeto const *pControl, VCDato const &dato);
    void ControlToFicha(VCMapObjeto const *pControl, QImage const &imagen);
    // From a widget: its content goes into the record and the other widgets follow. Then handlers hear of it, of a control
    // whose object says so when nothing more was changed for half a second. pWidget: where it happened.
    enum EAviso { eSinAviso, eAlMomento, eRetardable };
    void onControlCambiado(int nControl, EAviso eAviso, QWidget *pWidget);
    QObject *GetConexiones() const { return m_pConexiones.get(); }       // context of the widgets' connections: goes before they do

    // --- What a control is about ---
    VCMapObjeto const *GetMapCampoControl(VCMapObjeto const *pControl) const;            // of a content that is one field
    bool isControlCampoPunteroMaestro(VCMapObjeto const *pControl) const;                // or one of the record it points to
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

    using Guardadas = std::vector<std::unique_ptr<VCClientFicha>>;       // of a new record that its first line has stored

    QSize sizeHint() const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    bool m_bSubformularioEnDialogo = false;               // opened by a button of another form, which saves
    bool m_bDeProceso = false;                            // so by a process, which may save the record as it is accepted
    bool m_bFichaModificada = false;                      // the last save had changes to write in a stored record

public slots:
    void FichaToControles(int nControlExcluir = -1);
    void EnDisableControles();

    // False: nothing was written, or all of it is undone. What was typed stays, and so does the form.
    bool doAltaModificacion();
    void accept() override;
    void acceptNoClose() override;
    void cancel() override;
    void eliminate();
    void undo();                                          // also of what was saved while the record was locked
    // Ask first. True: the user said yes.
    bool acceptConfirm();
    bool cancelConfirm();
    bool eliminateConfirm();
    void undoConfirm();
    void setFocusToNext() { focusNextPrevChild(true); }
    void setFocusToPrev() { focusNextPrevChild(false); }

    // What a tree shows as a menu.
    void onTreeMenuActivated(VCMapObjeto *pObjeto);
    void onTreeMenuActionStockActivated(int nStockActionCode);

    // --- For scripts ---
    bool getRegister(VRegister *pRegister);               // a copy of the record
    bool setRegister(VRegister *pRegister);               // shows that one, as it is, instead; of the same table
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
    bool EstaDentroDeSiMismo();                           // it would never end: only a message is shown
    void MuestraDentroDeSiMismo();
    void CrearControles();
    QWidget *CreaControl(VCMapObjeto const *pControl, int nControl);
    VCPVControlFormulario *CreaPagina(QWidget *pParent, VCMapObjeto const *pFormulario, VCProcesador *pProcesador,
                                      VCIdentificadorPrimario const &idSubcontrol);
    // For objects that work on the record of a control: null when that is the form's own.
    std::unique_ptr<VCProcesador> CreaProcesadorDeExtension(VCClientFicha *pFicha) const;
    VCPVControlFormulario *GetPadreFormulario() const;    // whose sub-form this is
    VCPVControlFormulario *GetQuienGuarda();
    bool AceptarElimina();
    VCControlVivo Control(int nControl, bool bParcial = false);
    VCTipoControlFormulario const &Tipo(int nControl) const;
    void RecogeControl(int nControl);
    void MarcaControl(int nControl);
    bool LeFaltaElCampo(VCMapObjeto const *pControl) const;
    void PonEstado(int nControl, bool bActivo);
    int GetCampoEscribible(VCMapObjeto const *pControl, VCClientFicha *&pFicha) const;
    bool PuedenDejarFicha();                              // the form and its pages
    void SigueFicha();

    enum EOperacionPrincipal { eAltaPrincipal, eBajaPrincipal, eModificacionPrincipal };
    void InitFichasExtension();
    void ReinitFichasExtension();                         // after the record has become another one
    void onDirChangedFichaExtension_Aux(VCClientFicha const *pFicha);
    bool HanCambiadoFichasExtension();                    // and a save would write something
    bool HaCambiadoAlguna();                              // the form's own record or one of those
    bool HayOperacionesFichasExtension(int nOperacion);
    bool doAltaModificacionFichasExtension(int nOperacion, bool bPrevio);
    struct VCBajaExtension {
        VCClientFicha *pFicha;
        unsigned int nDir;
        bool bPrevia;                                     // before the form's own record
    };
    QList<VCBajaExtension> GetBajasExtension();           // that go with the form's record
    void EliminaExtensiones(QList<VCBajaExtension> const &bajas, bool bPrevias);
    bool PermiteCambiar(VCMapObjeto const *pExtension) const;            // else a save drops what is typed there
    bool GuardaDejadas();                                 // asks about each. False: the user or the server keeps the form open
    bool GuardaFichaExtension(VCMapObjeto const *pExtension, VCClientFicha &ficha, int nOperacion);
    std::unique_ptr<VCClientFicha> EjecutaProcesoExtension(VCMapObjeto const *pProceso);
    QList<VCClientFicha *> GetFichasExtension() const;    // with those of the forms below
    QList<VCMapObjeto const *> GetExtensionesQueGuarda() const;
    void RecibeExtensiones(VCPVControlFormulario &otro);
    VCClientFicha *GetMaestro(VCIdentificadorPrimario const &idCampo) const;
    void EnDisabledSubFormulariosTablasExtension();
    void populateMenuTablasExtension();
    QAction *CreaActionExtension(VCClientFicha const &ficha, bool bAlta, bool bPreguntar);
    void TrasCambiarExtension(VCClientFicha const *pFicha);
    QList<VCPVControlFormulario *> GetFormulariosHijos() const;

    bool UsaBloqueoDuro() const;                          // its object says so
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
    ETrasFin DejaPerdida();                               // asks whether it may go with its transaction
    bool SigueGuardada();
    Guardadas GetGuardadas(bool bConFilas) const;
    bool BorraAlta(Guardadas const &guardadas);
    ETrasFin Deja(bool bPregunta = false, QMessageBox::StandardButton eDefecto = QMessageBox::No);
    ETrasFin Cancela(bool bDeshace, bool bPregunta = false, QMessageBox::StandardButton eDefecto = QMessageBox::No);
    void ReponeFicha();                                   // as it is stored, or began
    void RefrescaFicha();                                 // and those that it points to; keeps what the user has typed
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

    VCIdentificadorPrimario m_idSubcontrol;               // of a page: what it was made for
    QList<QWidget *> m_aControles;                        // null for those without a widget
    QVector<QVariant> m_aContenidos;                      // what each widget held when it was last filled or written away
    QHash<int, unsigned int> m_dirs;                      // of the record that each widget showed last
    std::unique_ptr<QObject> m_pConexiones;               // of the widgets: they end before the widgets do
    QPointer<VCPVControlFormulario> m_pFormularioPopup;   // that a button opened last
    QTimer *m_pTimerEdicionRetardada = nullptr;
    QPointer<QWidget> m_pControlEdicionRetardada;         // its handlers have still to hear of a change
    QList<QPointer<VCPVControl>> m_aPVCCargaPendiente;    // embedded views without data until they are first shown
    bool m_bEnFichaToControles = false;
    bool m_bEnControlesToFicha = false;
    bool m_bContenidoCambiado = false;                    // during that
    bool m_bFichaPropia = false;                          // it has put its record into edit mode
    QMap<VCIdentificadorPrimario, std::shared_ptr<VCClientFicha>> m_mapFichasExtension;  // those that processes gave
    QList<VCMapObjeto const *> m_extensionesRecibidas;    // besides those that its object declares; until the record is another one
    QMap<VCMapObjeto const *, unsigned int> m_mapDirsExtension;                          // the record that views last saw in each
    QMap<VCMapObjeto const *, std::shared_ptr<VCClientFicha>> m_tecleadas;               // a copy of each that the user has changed …
    QList<std::shared_ptr<VCClientFicha>> m_dejadas;      // … and of those that the form's record no longer points to
    QMap<VCIdentificadorRef, VCClientFicha *> m_mapFichasTablasExtension;                // by their table; the record's masters
    QMenu *m_pMenuAltaTablaExtension;                     // of buttons: the tables that the record isn't in yet
    QMenu *m_pMenuAltaTablaExtensionControlada;           // the same, with a question
    QByteArray m_bufferInicial;                           // of a new record, before anybody typed …
    QByteArray m_bufferVacio;                             // … and before its handlers: a link that they have chosen stays, too
    QByteArray m_bufferPropuesto;                         // the initial contents of one inside another form
    unsigned int m_nTransaccionDeAlta = 0;                // the form's own, in which a new record is stored that nobody has accepted yet …
    bool m_bAltaGuardada = false;                         // … or it is stored without such a transaction
    QList<QPair<VCMapObjeto const *, unsigned int>> m_filasAnotadas;     // that its user has added, the last one first
    int m_nFilasBorradas = 0;                             // by the user, without those that he had added
};
