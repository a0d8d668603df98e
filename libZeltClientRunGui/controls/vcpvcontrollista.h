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

// The ready-made context menu of a kind of list, and its options (VCMenuListas::EOpcion) when plain and when extended.
struct VCFormaMenu
{
    VCMenuListas::ETipoMenu eTipo = VCMenuListas::eFichaListaCestas;
    int nOpciones = 0;
    int nOpcionesExtendido = VCMenuListas::eModificarCampos;
};

// Base of the controls that show a list of records. Positions and counts are those of the list that the processor works on,
// the owning processor's; a record is told by its number, 0 for none.
//
// A kind needs no more than Init, GetProcesadorInterno, GetWidgetMain, ResetModel and Refrescar, and with a current record
// the two operations of its position. All else it overrides only to do it better.
class VCPVControlLista : public VCPVControl
{
    Q_OBJECT
public:
    VCPVControlLista(Tipo eTipo, QWidget *pParent);

    bool EsTipoLista() const override { return true; }

    virtual bool Init(VCProcesadorListaClient *pProcesador) = 0;        // takes it over, whatever it answers

    // Here they change the processor's list, and show it anew.
    virtual void SetTabladir(VCTabladir *pTabladir);                    // takes the list over; the next three don't, but change it
    virtual void AddTabladir(VCTabladir *pTabladir);
    virtual void RemoveTabladir(VCTabladir *pTabladir);
    virtual void cruzarTabladir(VCTabladir *pTabladir);
    virtual void AddDir(unsigned int nDir);
    virtual void RemoveDir(unsigned int nDir);
    virtual void RemoveAt(unsigned int nPosicion);

    // Here the current record is the only selected one. Of a control that shows others: what is selected where the user works.
    virtual void SelectDir(unsigned int nDir);
    virtual void SelectPundir(unsigned int nPosicion) { SetCurrentPundir(nPosicion); }
    virtual bool EsMultiSeleccion() const { return false; }
    virtual bool GetMultiSeleccion(VCTabladir *pTabladir);              // fills it; false when nothing is selected
    virtual void ClearMultiSeleccion() { PasaAListaActiva(&VCPVControlLista::ClearMultiSeleccion); }
    virtual void AddToMultiSeleccion(unsigned int nDir) { PasaAListaActiva(&VCPVControlLista::AddToMultiSeleccion, nDir); }
    virtual void AddTabladirToMultiSeleccion(VCTabladir const &tabladir);
    virtual void RemoveFromMultiSeleccion(unsigned int nDir) { PasaAListaActiva(&VCPVControlLista::RemoveFromMultiSeleccion, nDir); }

    VCProcesadorLista *GetLista();                                       // null before Init
    VCMapObjeto const *GetMapTabla();
    unsigned int GetDirActual();                                         // number of the selected record
    unsigned int GetPosicion(unsigned int nDir);                         // SinPosicion when the list lacks it
    // The outermost control that shows this very list, as alternators and chains do with one of their views. It is still there when
    // the user has chosen another view: who tells a list later what has become of a record, keeps this one.
    VCPVControlLista *GetDuenoDeLista();

    QToolBar *CreateToolBar(bool bArriba);
    QToolBar *CreateToolBar(VCMapObjeto const *pToolbar, bool bArriba);

    // New lists of the same table and object, the caller's; null when there would be nothing in them.
    VCProcesadorLista *CreateProcesadorMultiseleccion();                 // a copy of the selected records
    VCProcesadorLista *CreateProcesador_Partir(unsigned int nPosicion);  // takes those from there on out of this one

    enum EFormulario { eAlta, eModificacion, eBaja };
    virtual bool Permite(EFormulario eFormulario) const;                 // whether it has a form, or another way, for that
    // Who holds the control adds and deletes records: it opens no forms. Connect to doInsert and doDelete before.
    void CedeFormularios();

    // Changed in a form. bDelMaestro: it belonged to the control around before; the list is made anew when it doesn't any more.
    void FichaCambiada(unsigned int nDir, bool bDelMaestro);

    bool HayCestas() override;
    QList<VCMapObjeto const *> GetCestas();                              // of its table
    VCMapObjeto const *GetCestaDefault();                                // where records are sent; null without baskets

    // --- Ready-made menus (vcpvcontrollista_menus.cpp). They show the entries that the control has a command for ---
    using Comando = std::function<void()>;
    virtual Comando GetComando(int nAccion);                             // VCMenuListas::EAccion; empty: not here, or not now
    VCMenuListas *CreaMenuDeComandos(VCMenuListas::ETipoMenu eTipo, int nOpciones, QWidget *pParent);
    QMenu *CreateMenuCestas();

public slots:
    // A record form, or somebody else, has changed that record.
    virtual void onFichaAgregada(unsigned int) {}
    virtual void onFichaBorrada(unsigned int) {}
    virtual void onFichaModificada(unsigned int) {}

    bool onFormularioAlta() override;                                    // with the forms of SetFormularios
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

    // --- For scripts (vcpvcontrollista_scripts.cpp). Records and lists of another table are passed over ---
    int listSize();
    bool getList(VCKorlanRegisterListObjectForScript *pVRL);             // one without a table gets the control's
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
    void addToMultiSelection(VCKorlanRegisterListObjectForScript *pVRL);     // whatever its table
    void removeFromMultiSelection(VRegister *pVR);
    void removeFromMultiSelection(VCKorlanRegisterListObjectForScript *pVRL);

    // True means that the baskets are off: scripts rely on it.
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
    static constexpr int CambioFicha = 14, CambioPintado = 15;           // told by "Lista cambiada" beside the changes of the list

    // A widget with the signal iniciarDrag(QWidget *) drags the selected records.
    void SetMainWidget(QWidget *pWidget, int nStretch = 0, Qt::Alignment alineacion = {});
    void SetToolBar(QToolBar *pBarra, bool bArriba);      // one of its own, instead of the first CreateToolBar
    virtual void MuestraLista();                          // after a change of it: resets the model and says tabladirChanged
    virtual void ModificaFichas(VCCambioLista const &modifica);              // all those of the list, as the user sees it

    // As the control's object has them; empty references: none. The menu is a VCMenuListas unless it is the application's own.
    QMenu *PonMenuDeObjeto(QWidget *pVista, EMITipoDeMenupopupGeneric eTipo, VCIdentificadorRef const &menu, VCFormaMenu const &forma = {});
    void PonToolbarDeObjeto(VCIdentificadorRef const &toolbar, EMIPosicionGeneric ePosicion);
    void PonTecla(QKeySequence const &tecla, Comando const &comando);
    void PonTeclasDeFormularios();                        // those that add and delete, for want of the ready-made menu
    void ActualizaMenus();                                // GetComando answers otherwise now

    // --- Record forms (formulariosdelista.cpp). They open in a view of the main window, which tells the control later what
    // came of it, or as a dialog. True: records changed. What a deleted one leaves in the list is the caller's affair ---
    enum EOpcionFormularios {
        eAvisaBaja = 1,                                   // says doDelete before a record is deleted
        eCedeAlAnfitrion = 2                              // heeds CedeFormularios
    };
    // Before the menus.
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
    void CambiaConSeleccion(VCCambioLista const &cambio);                // another order, or fewer records: the same ones stay selected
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
    QList<VCMenuListas *> m_menus;                        // the ready-made ones; Qt's
    QMenu *m_pMenuCestas = nullptr;
    VCIdentificadorTotal m_formularios[3];
    int m_nOpcionesFormularios = 0;
    bool m_bFormulariosDelAnfitrion = false;
    bool m_bSinCestas = false;
};
