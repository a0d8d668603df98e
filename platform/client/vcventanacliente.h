#pragma once
#include "shell/vcmainwindowdezazodaz.h"
#include <QBasicTimer>
#include <QList>

class QActionGroup;
class QDockWidget;
class VCControlMarco;
class VCIdentificadorTotal;
class VCMainSucursalRunApp;
class VCVistaCliente;
enum class EMIComandoAction : qint8;
enum class EMISignalEventoConnect : qint8;

// The client's main window. The application's frame (marco) describes its menus and docks.
class VCVentanaCliente : public VCMainWindowDezAzodaz
{
    Q_OBJECT
public:
    explicit VCVentanaCliente(VCMainSucursalRunApp *pRaiz);
    ~VCVentanaCliente() override;
    void GuardaDisposicion() const;                       // saves the layout for the next start
    bool Abre();                                          // builds and shows the window; false: the application refuses to start

    QString GetUrlServidorKurio() override;
    QString GetUsuarioKurio() override;
    QString GetClaveConexionKurio() override;

    QMenu *createMenu(VCMapObjeto const *pMenu, QWidget *pParent, QList<VCMapObjeto const *> &aVisitados) override;
    QMenu *getStockMenuForMenuBar(EMIMenuStockLanzadorAction eMenu) override;
    void RunAction(VCMapObjeto const *pAction) override;
    QAction *GetAction(VCIdentificadorRef const &id) const override { return m_actions.value(id); }
    QMap<VCIdentificadorRef, QAction *> const *GetActions() const override { return &m_actions; }
    void dialogChangeUserPassword() override;
    VCViewDezAzodaz *addNewViewPVC(VCProcesador *pProcesador, QString const *pszTitulo) override;
    VCViewDezAzodaz *addNewViewWeb(QUrl const &url) override { return AbreWeb(url, QString(), false); }
    VCViewDezAzodaz *addNewViewWebInspector(QUrl const &url) override { return AbreWeb(url, QString(), true); }

    void showDockBackgroundProcesses() override;
    void hideDockBackgroundProcesses() override;
    void toggleDockBackgroundProcesses() override;

    void onChangedView(VCViewDezAzodaz *) override;
    void onAddedView(VCViewDezAzodaz *) override;
    bool onPreCloseView(VCViewDezAzodaz *pView) override;
    void onPostCloseView() override;
    void addNewViewFormularioAlta(VCProcesador *pProcesador, VCPVControl *pControl) override;
    void addNewViewFormularioBaja(VCProcesador *pProcesador, VCPVControl *pControl) override;
    void addNewViewFormularioModificacion(VCProcesador *pProcesador, VCPVControl *pControl) override;

    VCMainSucursalRunApp *GetRaiz() const { return m_pRaiz; }
    VCPVControl *GetControlActual() const;                // null if there is no view, or if it shows no data
    void AbreObjeto(VCProcesador *pProcesador);           // takes ownership; opens a view or, if the object needs one, a dialog
    void RunComando(EMIComandoAction eComando);

public slots:
    void OnRefrescoCache();                               // called when cached records have changed
    void OnRefrescoVariableGlobal(VCIdentificadorPrimario const &idVariable);
    void OnNoticia(QString const &szTexto, int nTipo);    // shows a text in the status bar, without interrupting the user

protected:
    void timerEvent(QTimerEvent *pEvento) override;
    void closeEvent(QCloseEvent *pEvento) override;

private:
    QString GetGrupoDisposicion() const;
    void CargaDisposicion();
    void AtiendeControl(VCPVControl *pControl);
    void DisparaObjetos(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen);
    void AbreFormularioDeAlta(VCMapObjeto const *pAction);
    void AbreFormulario(VCProcesador *pProcesador, VCPVControl *pControl, bool bAlta);
    void CierraFormulario(VCVistaCliente *pVista);
    void PonTitulo(VCVistaCliente *pVista);

    // --- Commands (vcventanacliente_comandos.cpp) ---
    void PrestaMenus();
    QMenu *CreaMenuHerramientas();

    // --- Web pages (vcventanacliente_web.cpp) ---
    VCViewDezAzodaz *AbreWeb(QUrl const &url, QString const &szTitulo, bool bInspector);
    void AbrePaginaDeAction(VCMapObjeto const *pAction);

    // --- Background work (vcventanacliente_fondo.cpp) ---
    void LanzaAlFondo(VCMapObjeto const *pAction);
    bool PuedeDejarElFondo();                             // true: no process is running, or the user stops them

    // --- The frame (vcventanacliente_marco.cpp) ---
    void PonMarco(VCMapObjeto const *pMarco);             // null: a window with standard menus
    bool AvisaMarco(EMISignalEventoConnect eSignal);      // runs a handler of the frame; false: the handler refuses
    void PonDock(VCMapObjeto const *pDock);
    void ConectaActions();                                // connects new actions of menus and toolbars

    QBasicTimer m_refresco;                               // runs until the views are updated
    bool m_bFichasCambiadas = false;                      // true: cached records have changed
    QList<VCIdentificadorPrimario> m_variablesCambiadas;
    VCViewDezAzodaz *m_pViewTerminada = nullptr;          // this view closes without asking the user
    VCMainSucursalRunApp *m_pRaiz;                        // not owned
    QMap<VCIdentificadorRef, QAction *> m_actions;        // actions of all menus and toolbars; owned by the window
    QActionGroup *m_pGrupoActions;
    QDockWidget *m_pDockFondo = nullptr;                  // a child; null until it is first shown
    VCControlMarco *m_pMarco = nullptr;                   // a child; null for an application without a frame
};
