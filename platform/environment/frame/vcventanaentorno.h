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

// The context of the program's texts that belong to no class: Drafton::tr("…").
struct Drafton
{
    Q_DECLARE_TR_FUNCTIONS(Drafton)
};

// A row of the table of views (vistas.cpp). An edit view is tied to the window by it; any other widget ties itself in Crea.
struct VCFilaVista
{
    EMITipoMapObjeto eTipo;
    QWidget *(*Crea)(VCMapObjeto *pObjeto, VCVentanaEntorno &ventana);
    bool (*Vale)(VCMapObjeto const *pObjeto) = nullptr;  // null: for all of the kind
};
std::vector<VCFilaVista> GetFilasVistas();

// An entry of the menu bar.
struct VCComando
{
    enum EMenu { eServidor, eSolucion, eProyecto, eObjeto, eEditar, eVer, eHerramientas, eAyuda, NumeroMenus };
    // What it needs to be enabled. eConCaja: a current box whose objects may be seen; eCajaEditable takes its lock first.
    enum ERequisito { eSiempre, eConServidor, eConSolucion, eConCaja, eCajaEditable, eConObjeto };
    // Also in the toolbar; in the menu of the project's trees, of the list of boxes, of a tab; as a button while no view is open.
    enum EOpcion { eEnBarra = 1, eEnArbol = 2, eEnCajas = 4, eEnPestana = 8, eEnPortada = 16 };

    EMenu eMenu;
    int nLugar;                                          // its order in the menu; a line parts the hundreds
    QString szTexto;
    char const *pszIcono;                                // a name of the table of icons, or null
    QKeySequence teclas;
    ERequisito eRequiere;
    std::function<void()> ejecuta;
    std::function<bool()> sePuede = {};                  // asked as well, once it has what it needs
    int nOpciones = 0;
};

// Adds commands and docks to every window that is made, those of a lower number first. One for each subject, in its file:
//     static const VCExtension extensionMensajes(200, AddMensajes);
struct VCExtension
{
    VCExtension(int nOrden, void (*pAnade)(VCVentanaEntorno &ventana));
};

// A dock's widget on which "Cortar", "Copiar" and "Pegar" act while it has the focus.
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

// The window of the development environment. It knows the current box, the current object and the open views; all that
// stands in its menus and docks comes from extensions, which follow its signals.
class VCVentanaEntorno : public VCMainWindowMapMDI, public VCView
{
    Q_OBJECT
public:
    VCVentanaEntorno();
    ~VCVentanaEntorno() override;

    VCSolucionAbierta &GetSolucion() const { return *m_pSolucion; }
    VCHistorial &GetHistorial() const { return *m_pHistorial; }

    // The project that the docks show and the commands act on; null also while it lacks its password.
    VCMapCaja *GetCajaActual() const;
    void SetCajaActual(VCMapCaja *pCaja);
    // What was last chosen in a tree or a view, main object or not: the property grid shows it.
    VCMapObjeto *GetObjetoActual() const { return m_pObjetoActual; }
    void SetObjetoActual(VCMapObjeto *pObjeto);
    void Localiza(VCMapObjeto *pObjeto);                 // makes it and its box current, and shows it in the trees
    void Informa(QString const &szTexto);                // for a moment, in the status bar

    // --- Views (vcventanaentorno_vistas.cpp) ---
    // Takes the lock of its box if it can be had, else says why in the status bar. That may read the box again: go on with
    // the object that it answers. Null when that is gone, and without the password.
    VCMapObjeto *BloqueaObjeto(VCMapObjeto *pObjeto);
    // That first; then opens the editor that holds the object or comes back to it, and selects the object there. Null for
    // one that has the property grid alone.
    QWidget *AbreObjeto(VCMapObjeto *pObjeto);
    // The view of something else, a file or a diagram: made once, closed when that dies, or its box or solution goes.
    QWidget *AbreVista(QObject *pDe, VCMapCaja *pCaja, QIcon const &icono, QString const &szTitulo,
                       std::function<QWidget *()> const &crea);
    QWidget *GetVista(QObject const *pDe) const;         // null unless it is open
    VCMapObjetoEditView *GetEditViewActual() const;
    void CierraVistas(std::function<bool(QWidget *)> const &sobra);
    std::vector<VCFilaVista> m_aVistas = GetFilasVistas();

    // --- For extensions (vcventanaentorno_comandos.cpp) ---
    QAction *AddComando(VCComando const &comando);
    // The name keeps its place from one start to the next. Beside the docks of that side, or in a tab behind the one named.
    VCDockWidget *AddDock(char const *pszNombre, QString const &szTitulo, QWidget *pWidget, Qt::DockWidgetArea eLado,
                          QKeySequence const &teclas = QKeySequence(), char const *pszDetrasDe = nullptr);
    // Less on a small screen, where most of the window is the editor's, but never what cuts its tabs and headers.
    int GetAnchoDock(int nAncho, int nMinimo) const;
    void MuestraDock(QWidget *pWidget);                  // the dock that holds it comes to the front, and it takes the focus
    QList<QAction *> GetAcciones(VCComando::EOpcion eOpcion) const;      // the data of each is what it needs
    void MuestraMenu(VCComando::EOpcion eOpcion, QPoint const &puntoGlobal);
    QWidget *GetFoco() const { return m_pFoco; }         // the last widget of this window that had it
    bool TieneFoco(QWidget const *pWidget) const;        // or gets it back from a question that has just been answered
    void ActualizaComandos();                            // soon; for whatever a command's sePuede depends on

    QString GetUrlServidorKurio() override;
    QString GetUsuarioKurio() override;
    QString GetClaveConexionKurio() override;
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

signals:
    void cajaActualCambiada(VCMapCaja *pCaja);
    void objetoActualCambiado(VCMapObjeto *pObjeto);
    void bloqueoCambiado(VCMapCaja *pCaja);              // PuedeModificarse has another answer for it
    void localizarPedido(VCMapObjeto *pObjeto);
    void propiedadPedida(int nPropiedad);                // of the current object: the property grid goes there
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
        VCObjetoVivo pObjeto;                            // this or the next
        QPointer<QObject> pDe;
        QPointer<VCMapCaja> pCaja;
        VCObjetoVivo pElegido;                           // in an edit view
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

    VCSolucionAbierta *m_pSolucion;                      // these two are children
    VCHistorial *m_pHistorial;
    QPointer<VCMapCaja> m_pCajaActual;
    QPointer<VCMapCaja> m_pCajaAnunciada;                // what cajaActualCambiada last said
    VCObjetoVivo m_pObjetoActual;
    QPointer<QWidget> m_pFoco;
    QList<Pestana> m_aPestanas;
    QList<Entrada> m_aEntradas;                          // by menu and place
    QTimer *m_pRelojComandos;
    QTimer *m_pRelojHistoricos;                          // runs while the plural links are out of date
};
