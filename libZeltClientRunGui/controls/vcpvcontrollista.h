#pragma once
#include "comandoslista.h"
#include "model/values/vcidentificadortotal.h"
#include "shell/menus/vcmenulistas.h"
#include "vcpvcontrol.h"
#include <memory>

class QVBoxLayout;
class VCKorlanRegisterListObjectForScript;
class VCProcesadorListaClient;
class VCTabladir;
class VRegister;
enum class EMIPosicionGeneric : qint8;
enum class EMITipoDeMenupopupGeneric : qint8;

// The ready-made context menu for a kind of list. The options (VCMenuListas::EOpcion) are
// for the plain and the extended menu.
struct VCFormaMenu
{
    VCMenuListas::ETipoMenu eTipo = VCMenuListas::eFichaListaCestas;
    int nOpciones = 0;
    int nOpcionesExtendido = VCMenuListas::eModificarCampos;
};

// Base of the controls that show a list of records. Places and counts refer to the list of the owning processor
// (GetPropietario()). A record is identified by its number; 0 means no record.
//
// A derived class must implement Init(), GetProcesadorInterno(), GetWidgetMain(), ResetModel() and Refrescar(). If it has a
// current record, also GetCurrentPundir() and SetCurrentPundir(). The other functions then work without being overridden.
class VCPVControlLista : public VCPVControl
{
    Q_OBJECT
public:
    VCPVControlLista(Tipo eTipo, QWidget *pParent);

    bool EsTipoLista() const override { return true; }

    virtual bool Init(VCProcesadorListaClient *pProcesador) = 0;        // takes ownership, also if it returns false

    // These functions change the processor's list, and then show it again from scratch.
    virtual void SetTabladir(VCTabladir *pTabladir);                    // takes ownership; the next three don't, but change pTabladir
    virtual void AddTabladir(VCTabladir *pTabladir);
    virtual void RemoveTabladir(VCTabladir *pTabladir);
    virtual void cruzarTabladir(VCTabladir *pTabladir);
    virtual void AddDir(unsigned int nDir);
    virtual void RemoveDir(unsigned int nDir);
    virtual void RemoveAt(unsigned int nPosicion);

    // By default only the current record is selected. Controls that show other controls
    // return the selection of the active one.
    virtual void SelectDir(unsigned int nDir);
    virtual void SelectPundir(unsigned int nPosicion) { SetCurrentPundir(nPosicion); }
    virtual bool EsMultiSeleccion() const { return false; }
    virtual bool GetMultiSeleccion(VCTabladir *pTabladir);              // fills pTabladir; false: nothing is selected
    virtual void ClearMultiSeleccion() { PasaAListaActiva(&VCPVControlLista::ClearMultiSeleccion); }
    virtual void AddToMultiSeleccion(unsigned int nDir) { PasaAListaActiva(&VCPVControlLista::AddToMultiSeleccion, nDir); }
    virtual void AddTabladirToMultiSeleccion(VCTabladir const &tabladir);
    virtual void RemoveFromMultiSeleccion(unsigned int nDir) { PasaAListaActiva(&VCPVControlLista::RemoveFromMultiSeleccion, nDir); }

    VCProcesadorLista *GetLista();                                       // null before Init
    VCMapObjeto const *GetMapTabla();
    unsigned int GetDirActual();                                         // the current record; 0: none
    unsigned int GetPosicion(unsigned int nDir);                         // SinPosicion if it isn't in the list
    // Returns the outermost control that shows the same list: for example an alternator, for one of its views. It still
    // exists after the user has chosen another view. So code that later reports changes of records must keep this control.
    VCPVControlLista *GetDuenoDeLista();

    QToolBar *CreateToolBar(bool bArriba);
    QToolBar *CreateToolBar(VCMapObjeto const *pToolbar, bool bArriba);

    // Return new lists with the same table and map object. The caller takes ownership. Null if there are no
    // records for them, or if an edit can't be ended.
    VCProcesadorLista *CreateProcesadorMultiseleccion();                 // a copy of the selected records
    VCProcesadorLista *CreateProcesador_Partir(unsigned int nPosicion);  // moves this record and all behind it

    enum EFormulario { eAlta, eModificacion, eBaja };
    virtual bool Permite(EFormulario eFormulario) const;                 // true: there is a form, or another way, to do this
    // The widget that contains this control adds and deletes the records. The control doesn't open record forms any
    // more. Connect to doInsert and doDelete before.
    void CedeFormularios();

    // Called after a form has changed the record. bDelMaestro: it belonged to the master around before. If
    // it doesn't any more, the list is reloaded.
    void FichaCambiada(unsigned int nDir, bool bDelMaestro);

    bool HayCestas() override;
    QList<VCMapObjeto const *> GetCestas();                              // baskets of the list's table
    VCMapObjeto const *GetCestaDefault();                                // basket to which records are sent; null: none

    // --- Ready-made menus (vcpvcontrollista_menus.cpp). They show an entry if the control has a command for it ---
    using Comando = std::function<void()>;
    virtual Comando GetComando(int nAccion);                             // VCMenuListas::EAccion; empty: not available here or now
    VCMenuListas *CreaMenuDeComandos(VCMenuListas::ETipoMenu eTipo, int nOpciones, QWidget *pParent);
    QMenu *CreateMenuCestas();

public slots:
    // Called after a record form or another part of the program has added, deleted or changed a record.
    virtual void onFichaAgregada(unsigned int) {}
    virtual void onFichaBorrada(unsigned int) {}
    virtual void onFichaModificada(unsigned int) {}

    bool onFormularioAlta() override;                                    // uses the forms of SetFormularios()
    bool onFormularioBaja() override;
    bool onFormularioModificacion() override;
    void onInvertirOrden() override;
    void onFiltrar() override;
    void onOrdenar() override;
    void onQuitar() override;
    void onModificarCampo() override { ModificaCampo(false); }
    void onModificarCampoSi() override { ModificaCampo(true); }
    void selectedToBasket();
    void allToBasket();
    void openBasket();

    // --- For scripts (vcpvcontrollista_scripts.cpp). Most ignore records and lists of other tables ---
    int listSize();
    bool getList(VCKorlanRegisterListObjectForScript *pVRL);             // a list without a table gets the table of the control
    void setList(VCKorlanRegisterListObjectForScript *pVRL);
    void append(VRegister *pVR);
    void append(VCKorlanRegisterListObjectForScript *pVRL);
    void cross(VCKorlanRegisterListObjectForScript *pVRL);
    void remove(VRegister *pVR);
    void remove(VCKorlanRegisterListObjectForScript *pVRL);
    void removeAt(int nIndex) { RemoveAt(unsigned(nIndex)); }
    void clear();
    void invert() { onInvertirOrden(); }
    void filter() { onFiltrar(); }
    void order() { onOrdenar(); }
    void modifyField() { onModificarCampo(); }
    void modifyFieldIf() { onModificarCampoSi(); }
    void removeSelItem() { onQuitar(); }

    int currentSelect() const { return int(GetCurrentPundir()); }
    void setCurrentSelect(int nIndex) { SelectPundir(unsigned(nIndex)); }
    void setCurrentSelect(QObject *pObject);
    void nextCurrentSelect();
    void prevCurrentSelect();
    void nextPageCurrentSelect();
    void prevPageCurrentSelect();
    bool getMultiSelection(VCKorlanRegisterListObjectForScript *pVRL);
    void clearMultiSelection() { ClearMultiSeleccion(); }
    virtual void selectAll() { PasaAListaActiva(&VCPVControlLista::selectAll); }
    void addToMultiSelection(VRegister *pVR);
    void addToMultiSelection(VCKorlanRegisterListObjectForScript *pVRL);     // doesn't check the table
    void removeFromMultiSelection(VRegister *pVR);
    void removeFromMultiSelection(VCKorlanRegisterListObjectForScript *pVRL);

    // True: the baskets are off. Stored scripts rely on this reversed meaning.
    bool isBasketEnabled() const { return m_bSinCestas; }
    void setBasketEnabled(bool bEnabled);
    int basketCount() { return GetCestas().size(); }
    QObject *basketObjectInfo(int nIndex);
    QObject *defaultBasketObjectInfo();
    void setDefaultBasket(int nIndex);

    bool execNewRecordForm() { return onFormularioAlta(); }
    bool execDeleteForm() { return onFormularioBaja(); }
    bool execEditForm() { return onFormularioModificacion(); }

signals:
    void tabladirChanged();

protected:
    static constexpr int CambioFicha = 14, CambioPintado = 15;           // for "Lista cambiada"; continue ECambioTabladir

    // If the widget has the signal iniciarDrag(QWidget *), the user can drag the selected records.
    void SetMainWidget(QWidget *pWidget, int nStretch = 0, Qt::Alignment alineacion = {});
    void SetToolBar(QToolBar *pBarra, bool bArriba);      // uses this toolbar instead of a new one; before CreateToolBar()
    virtual void MuestraLista();                          // after a change of the list: resets the model, emits tabladirChanged
    virtual void ModificaFichas(VCCambioLista const &modifica);              // changes all records that the list shows

    // Add the context menu and the toolbar of the map object, if it has any. The menu is a
    // VCMenuListas unless the object has a menu of its own.
    QMenu *PonMenuDeObjeto(QWidget *pVista, EMITipoDeMenupopupGeneric eTipo, VCIdentificadorRef const &menu, VCFormaMenu const &forma = {});
    void PonToolbarDeObjeto(VCIdentificadorRef const &toolbar, EMIPosicionGeneric ePosicion);
    void PonTecla(QKeySequence const &tecla, Comando const &comando);
    void PonTeclasDeFormularios();                        // keys to add and delete records, for lists without the ready-made menu
    void ActualizaMenus();                                // call it when GetComando() returns other commands than before

    // --- Record forms (formulariosdelista.cpp). They open in a view of the main window, which later calls
    // onFichaAgregada() etc., or as a dialog. True: records have changed. The caller must
    // remove a deleted record from the list ---
    enum EOpcionFormularios {
        eAvisaBaja = 1,                                   // emits doDelete before a record is deleted
        eCedeAlAnfitrion = 2                              // CedeFormularios() has an effect
    };
    // Call this before you create menus.
    void SetFormularios(VCIdentificadorTotal const &alta, VCIdentificadorTotal const &modificacion, VCIdentificadorTotal const &baja, int nOpciones = 0);
    bool FormulariosCedidos() const { return m_bFormulariosDelAnfitrion && (m_nOpcionesFormularios & eCedeAlAnfitrion); }
    bool ModificaConFormulario(unsigned int nDir);
    bool BorraConFormulario(unsigned int nDir, QModelIndex const &index);

private:
    template <typename... Parametros, typename... Argumentos>
    void PasaAListaActiva(void (VCPVControlLista::*pOperacion)(Parametros...), Argumentos... argumentos)
    {
        VCPVControlLista *pActiva = GetListaActiva();
        if (pActiva && pActiva != this)
            (pActiva->*pOperacion)(argumentos...);
    }
    Comando GetComandoActivo(int nAccion);
    std::unique_ptr<VCProcesadorFichaClient> CreaProcesadorFormulario(EFormulario eFormulario, unsigned int nDir);
    void CambiaConSeleccion(VCCambioLista const &cambio);                // sorts or filters the list, and keeps the selection
    void ModificaCampo(bool bConCondicion);
    void EnviaACesta(VCTabladir &tabladir);
    void ActualizaMenu(VCMenuListas *pMenu);
    bool EsDeSuTabla(VRegister const *pVR);
    bool EsDeSuTabla(VCKorlanRegisterListObjectForScript const *pVRL);
    bool TomaSuTabla(VCKorlanRegisterListObjectForScript *pVRL);

    QVBoxLayout *m_pLayout;
    QPointer<QWidget> m_pWidgetMain;
    QToolBar *m_pToolBar = nullptr;
    bool m_bToolBarArriba = false;
    QList<VCMenuListas *> m_menus;                        // the ready-made menus; owned by their parents
    QMenu *m_pMenuCestas = nullptr;
    VCIdentificadorTotal m_formularios[3];
    int m_nOpcionesFormularios = 0;
    bool m_bFormulariosDelAnfitrion = false;
    bool m_bSinCestas = false;
};
