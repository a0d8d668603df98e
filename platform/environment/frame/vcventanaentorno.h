#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/mdi/vcmainwindowmapmdi.h"
#include "shell/windows/vcview.h"
#include <QCoreApplication>
#include <QKeySequence>
#include <functional>

class QTimer;
class VCDockWidget;
class VCHistorial;
class VCMapObjetoEditView;
class VCSolucionAbierta;
class VCVentanaEntorno;

// Translation context for texts outside classes: Drafton::tr("…").
struct Drafton
{
    Q_DECLARE_TR_FUNCTIONS(Drafton)
};

// A row of the table of views (vistas.cpp). The window connects edit views itself. Other widgets must be connected in Crea.
struct VCFilaVista
{
    EMITipoMapObjeto eTipo;
    QWidget *(*Crea)(VCMapObjeto *pObjeto, VCVentanaEntorno &ventana);
    bool (*Vale)(VCMapObjeto const *pObjeto) = nullptr;  // null: for all objects of the kind
};
std::vector<VCFilaVista> GetFilasVistas();

// A command in the menu bar.
struct VCComando
{
    enum EMenu { eServidor, eSolucion, eProyecto, eObjeto, eEditar, eVer, eHerramientas, eAyuda, NumeroMenus };
    // What the command needs. eConCaja: a current box, for which the user has entered the password, if any.
    // eCajaEditable: the same, and locks the box before the command runs.
    enum ERequisito { eSiempre, eConServidor, eConSolucion, eConCaja, eCajaEditable, eConObjeto };
    // Further places for the command: toolbar, context menus of the project's trees, of the
    // list of boxes and of tabs, and the start page.
    enum EOpcion { eEnBarra = 1, eEnArbol = 2, eEnCajas = 4, eEnPestana = 8, eEnPortada = 16 };

    EMenu eMenu;
    int nLugar;                                          // order in the menu; separators between the hundreds
    QString szTexto;
    char const *pszIcono;                                // name of the icon, or null
    QKeySequence teclas;
    ERequisito eRequiere;
    std::function<void()> ejecuta;
    std::function<bool()> sePuede = {};                  // further condition, checked after eRequiere
    int nOpciones = 0;
};

// Adds commands and docks to each new window, in the order of nOrden. Each subject has one, in its own file:
//     static const VCExtension extensionMensajes(200, AddMensajes);
struct VCExtension
{
    VCExtension(int nOrden, void (*pAnade)(VCVentanaEntorno &ventana));
};

// Base for widgets in docks that support "Cortar", "Copiar" and "Pegar" while they have the focus.
struct VCPanelEditable
{
    virtual ~VCPanelEditable() = default;
    virtual void Cortar() = 0;
    virtual void Copiar() = 0;
    virtual void Pegar(bool bRenombrar) = 0;
    virtual bool IsCortarEnabled() const = 0;
    virtual bool IsCopiarEnabled() const = 0;
    virtual bool IsPegarEnabled() const = 0;
};

// Main window of the development environment. Knows the current box, the current object and the open views. Extensions add
// the commands and docks, and react to the window's signals.
class VCVentanaEntorno : public VCMainWindowMapMDI, public VCView
{
    Q_OBJECT
public:
    VCVentanaEntorno();
    ~VCVentanaEntorno() override;

    VCSolucionAbierta &GetSolucion() const { return *m_pSolucion; }
    VCHistorial &GetHistorial() const { return *m_pHistorial; }

    // The box that docks show and commands use. Also null as long as the user hasn't entered its password.
    VCMapCaja *GetCajaActual() const;
    void SetCajaActual(VCMapCaja *pCaja);
    // The object last selected in a tree or a view, which can be a sub-object. The property grid shows it.
    VCMapObjeto *GetObjetoActual() const { return m_pObjetoActual; }
    void SetObjetoActual(VCMapObjeto *pObjeto);
    void Localiza(VCMapObjeto *pObjeto);                 // makes it and its box current, and shows it in the trees
    void Informa(QString const &szTexto);                // shows a text in the status bar for some seconds

    // --- Views (vcventanaentorno_vistas.cpp) ---
    // Tries to lock the object's box for editing. If that fails, shows why in the status bar. This may read the box again:
    // use the returned object from then on. Null if it no longer exists or the box's password is missing.
    VCMapObjeto *BloqueaObjeto(VCMapObjeto *pObjeto);
    // Calls BloqueaObjeto(), then opens or activates the object's editor and selects the object there. If it has no editor,
    // opens the script that it runs. Null if BloqueaObjeto() returns null, or if there is nothing to open.
    QWidget *AbreObjeto(VCMapObjeto *pObjeto);
    // Opens or activates the view of something else, such as a file or a diagram. The view is closed when pDe is deleted,
    // or when its box or the solution is closed.
    QWidget *AbreVista(QObject *pDe, VCMapCaja *pCaja, QIcon const &icono, QString const &szTitulo,
                       std::function<QWidget *()> const &crea);
    QWidget *GetVista(QObject const *pDe) const;         // null unless it is open
    VCMapObjetoEditView *GetEditViewActual() const;
    void CierraVistas(std::function<bool(QWidget *)> const &sobra);
    std::vector<VCFilaVista> m_aVistas = GetFilasVistas();

    // --- For extensions (vcventanaentorno_comandos.cpp) ---
    QAction *AddComando(VCComando const &comando);
    // pszNombre identifies the dock in the settings, which store its position. The dock is placed beside those on
    // that side, or as a tab behind pszDetrasDe.
    VCDockWidget *AddDock(char const *pszNombre, QString const &szTitulo, QWidget *pWidget, Qt::DockWidgetArea eLado,
                          QKeySequence const &teclas = QKeySequence(), char const *pszDetrasDe = nullptr);
    // Returns a width for docks: nAncho, or less on a small screen, to leave room for the editor. Never less
    // than nMinimo, which tabs and headers need.
    int GetAnchoDock(int nAncho, int nMinimo) const;
    void MuestraDock(QWidget *pWidget);                  // activates the widget's dock and sets the focus to the widget
    QList<QAction *> GetAcciones(VCComando::EOpcion eOpcion) const;      // data(): ERequisito
    void MuestraMenu(VCComando::EOpcion eOpcion, QPoint const &puntoGlobal);
    QWidget *GetFoco() const { return m_pFoco; }         // widget of this window that had the focus last
    bool TieneFoco(QWidget const *pWidget) const;        // also if it gets the focus back from a closed dialog
    void ActualizaComandos();                            // queued; call it if the result of a sePuede may have changed

    QString GetUrlServidorKurio() override;
    QString GetUsuarioKurio() override;
    QString GetClaveConexionKurio() override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void cajaActualCambiada(VCMapCaja *pCaja);
    void objetoActualCambiado(VCMapObjeto *pObjeto);
    void bloqueoCambiado(VCMapCaja *pCaja);              // PuedeModificarse() has changed for this box
    void localizarPedido(VCMapObjeto *pObjeto);
    void propiedadPedida(int nPropiedad);                // selects a property of the current object in the grid
    void propiedadesPedidas();                           // the current object was opened and has no editor
    void vistaActualCambiada(QWidget *pVista);
    void comandosActualizados();

protected:
    void closeEvent(QCloseEvent *pEvento) override;
    void onChangedTabMDI(int nIndex) override;
    bool onPreCloseVistaMDI(int nIndex) override;

private:
    struct Pestana
    {
        QPointer<QWidget> pVista;
        VCObjetoVivo pObjeto;                            // this or pDe is set
        QPointer<QObject> pDe;
        QPointer<VCMapCaja> pCaja;
        VCObjetoVivo pElegido;                           // object selected in an edit view
    };
    struct Entrada
    {
        VCComando comando;
        QAction *pAction;
    };

    void ConectaSolucion();
    void OnAbierta();
    void OnAntesDeCerrar();
    void OnCajasCambiadas();
    void OnAntesReleer(VCMapCaja *pCaja);
    void OnAntesDeQuitar(VCMapCaja *pCaja);
    void OnBloqueo(VCMapCaja *pCaja);
    void OnRelojHistoricos();
    void OnFoco(QWidget const *pDejado, QWidget *pNuevo);
    void TerminaEdicion();
    void PonTitulo();

    Pestana *GetPestana(QWidget const *pVista);
    void CierraPestanas(std::function<bool(Pestana const &)> const &sobra);
    QWidget *CreaVista(VCMapObjeto *pObjeto);
    void EnlazaEditView(VCMapObjetoEditView *pVista);
    void RotulaPestanas();

    void AddExtensiones();
    void CreaMenus();
    bool SePuede(VCComando const &comando) const;
    void OnActualizar();

    VCSolucionAbierta *m_pSolucion;                      // child, like the next one
    VCHistorial *m_pHistorial;
    QPointer<VCMapCaja> m_pCajaActual;
    QPointer<VCMapCaja> m_pCajaAnunciada;                // last box emitted by cajaActualCambiada
    VCObjetoVivo m_pObjetoActual;
    QPointer<QWidget> m_pFoco;
    QList<Pestana> m_aPestanas;
    QList<Entrada> m_aEntradas;                          // sorted by menu and nLugar
    QTimer *m_pRelojComandos;
    QTimer *m_pRelojHistoricos;                          // updates the plural links (históricos) after a change
};
