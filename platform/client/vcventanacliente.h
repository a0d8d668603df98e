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

// The client's main window, built from the frame that the application describes.
class VCVentanaCliente : public VCMainWindowDezAzodaz
{
    Q_OBJECT
public:
    explicit VCVentanaCliente(VCMainSucursalRunApp *pRaiz);
    ~VCVentanaCliente() override;
    void GuardaDisposicion() const;                       // for the next time
    bool Abre();                                          // builds and shows it; false: the application refuses to start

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
    VCPVControl *GetControlActual() const;                // null without a view, or in one that shows no data
    void AbreObjeto(VCProcesador *pProcesador);           // takes it: as a view, unless its main object wants a dialog
    void RunComando(EMIComandoAction eComando);

public slots:
    void OnRefrescoCache();                               // cached records changed
    void OnRefrescoVariableGlobal(VCIdentificadorPrimario const &idVariable);
    void OnNoticia(QString const &szTexto, int nTipo);    // what nobody has asked for doesn't interrupt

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
    bool PuedeDejarElFondo();                             // there is none, or the user gives it up

    // --- The frame (vcventanacliente_marco.cpp) ---
    void PonMarco(VCMapObjeto const *pMarco);             // null: a plain one
    bool AvisaMarco(EMISignalEventoConnect eSignal);      // false: its handler refuses
    void PonDock(VCMapObjeto const *pDock);
    void ConectaActions();                                // those that the menus and toolbars have made since

    QBasicTimer m_refresco;                               // until the views are painted anew
    bool m_bFichasCambiadas = false;                      // since it runs
    QList<VCIdentificadorPrimario> m_variablesCambiadas;
    VCViewDezAzodaz *m_pViewTerminada = nullptr;          // closes without asking
    VCMainSucursalRunApp *m_pRaiz;                        // not owned
    QMap<VCIdentificadorRef, QAction *> m_actions;        // of all menus and toolbars; owned by the window
    QActionGroup *m_pGrupoActions;
    QDockWidget *m_pDockFondo = nullptr;                  // a child; null until it is first shown
    VCControlMarco *m_pMarco = nullptr;                   // a child; null for an application without a frame
};
