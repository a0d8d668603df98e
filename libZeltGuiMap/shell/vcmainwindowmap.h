#pragma once
#include "model/values/vcidentificadorref.h"
#include "shell/windows/vcmainwindow.h"
#include <QMap>

class QActionGroup;
class QDockWidget;
class QPushButton;
class QToolBar;
class QUndoStack;
class QUrl;
class VCKrtlMail;
class VCMapObjeto;
class VCProcesador;
class VCViewDezAzodaz;
enum class EMIMenuStockLanzadorAction : qint8;

// Common base of the main windows of client and development environment. Other parts of the system call the window through
// the virtual functions. Those that a program doesn't implement do nothing.
class VCMainWindowMap : public VCMainWindow
{
    Q_OBJECT
public:
    explicit VCMainWindowMap(QString const &szNombre, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMainWindowMap() override;

    // Server, user and session key for internal messages (kurios).
    virtual QString GetUrlServidorKurio() = 0;
    virtual QString GetUsuarioKurio() = 0;
    virtual QString GetClaveConexionKurio() = 0;

    virtual QMenu *createMenu(VCMapObjeto const *, QWidget *, QList<VCMapObjeto const *> &) { return nullptr; }
    virtual QMenu *getStockMenuForMenuBar(EMIMenuStockLanzadorAction) { return nullptr; }
    virtual void RunAction(VCMapObjeto const *) {}
    virtual QAction *GetAction(VCIdentificadorRef const &) const { return nullptr; }
    virtual QMap<VCIdentificadorRef, QAction *> const *GetActions() const { return nullptr; }
    virtual VCViewDezAzodaz *addNewViewPVC(VCProcesador *, QString const *) { return nullptr; }       // takes ownership
    virtual VCViewDezAzodaz *addNewViewWeb(QUrl const &) { return nullptr; }
    virtual VCViewDezAzodaz *addNewViewWebInspector(QUrl const &) { return nullptr; }
    virtual void setCurrentView(QWidget *) {}
    virtual void showDockBackgroundProcesses() {}
    virtual void hideDockBackgroundProcesses() {}
    virtual void toggleDockBackgroundProcesses() {}
    virtual void dialogChangeUserPassword() {}

    QMenu *createMenuVer();
    QMenu *createMenuVerOffline();                       // without the entries that need a server
    QAction *createActionKurio();                        // opens the internal messages
    QMenu *createMenuAndActionsIdiomas();                // fills the menu again at each call
    void DuplicarSubMenusVer();

    // Views, docks and toolbars by the identifiers that scripts use. Not owned.
    QMap<VCIdentificadorPrimario, QWidget *> m_mapVistasDock;
    QMap<VCIdentificadorPrimario, QDockWidget *> m_mapDocks;
    QMap<VCIdentificadorPrimario, QToolBar *> m_mapToolbars;
    QUndoStack *m_pUndoStackProyecto = nullptr;          // not owned; null unless the program edits a project

public slots:
    void OnIdiomaChange(QAction *pAction);
    void OnCurrentLocaleChange(const QLocale &locale);
    void OnNuevaInstanciaEjecutable();
    void ShowAvisoKurioRecibidos();
    void ShowAvisoKurioAlertRecibido(VCKrtlMail *pKurio);
    void HideAvisoKurioRecibidos();
    void onKurio();

protected:
    QMenu *m_pMenuIdiomas = nullptr;
    QAction *m_pActionIdiomaSistema = nullptr;
    QActionGroup *m_pGrupoIdiomas = nullptr;
    QAction *m_pActionKurio = nullptr;
    QPushButton *m_pAvisoKurio = nullptr;                // in the status bar while there are new messages
};
