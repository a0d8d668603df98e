#pragma once
#include <QList>
#include <QMainWindow>

class QLabel;
class QProgressBar;
class QTimer;
class VCMainWindow;
class VCView;

extern VCMainWindow *g_pTheMainWindow;          // the last one constructed
extern bool g_bMultiplesMainWindows;
extern QList<VCMainWindow *> g_aMainWindows;    // in order of construction; only in multiple-window mode

// Returns the main window. If there may be several: the active one, or else the last one. Null if there is none.
VCMainWindow *GetMainWindow();
// Must be called before the first main window is constructed.
void SetMultiplesMainWindows(bool bMultiples);

// Base of the programs' main windows: their list, the notices between views, and the "Ver" menu.
class VCMainWindow : public QMainWindow
{
    Q_OBJECT
public:
    explicit VCMainWindow(QString const &szNombre, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMainWindow() override;

    // Notices (vcmainwindow_avisos.cpp)
    void UpdateAllViews(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6);
    void EntraView(VCView *pView);
    void SaleView(VCView *pView);

    // Menus (vcmainwindow_menus.cpp)
    QMenu *createMenuVer();
    QMenu *createMenuVerToolbars();
    QMenu *createMenuPersonalizar();
    QMenu *createMenuAndActionsEstilos();
    void DuplicarSubMenusVer();
    QMenu *GetMenuEstilos() const { return m_pMenuEstilos; }    // scripts choose a style by the text of its entry

    // Flags: VCSettingsMainWindow::EFlags
    void LoadSettings(unsigned short nFlags);
    void SaveSettings(unsigned short nFlags) const;
    bool ExistenSettings() const;

    void InitProgressBar(QString const &szTitulo, QString const &szSendaIcono);
    void EndProgressBar();

public slots:
    void OnEstiloChange(QAction *pAction);
    void OnFullScreen();
    void setTitleProgressBar(QString const &szTitulo);
    void setValueProgressBar(int nValor);
    void populateMenuVerToolbars();

protected:
    QString m_szNombre;
    Qt::WindowStates m_estadoAnterior = Qt::WindowMaximized;    // state before the full screen
    QSize m_sizeAnterior;
    QMenu *m_pMenuVer = nullptr;
    QAction *m_pActionFullScreen = nullptr;
    QAction *m_pSeparadorVer = nullptr;                         // the submenus stand before it
    QMenu *m_pMenuToolbars = nullptr;
    QMenu *m_pMenuPersonalizar = nullptr;
    QMenu *m_pMenuEstilos = nullptr;
    QStatusBar *m_pStatusBar = nullptr;
    QLabel *m_pIconoProgreso = nullptr;
    QLabel *m_pTituloProgreso = nullptr;
    QProgressBar *m_pBarraProgreso = nullptr;
    QTimer *m_pRelojProgreso = nullptr;                         // active: the bar was painted less than 40 ms ago
    int m_nProgreso = 0;                                        // latest value; the bar shows it when the timer ends

private:
    QList<VCView *> m_aViews;                                   // not owned; null: a view that was removed
    int m_nPasadas = 0;                                         // calls of UpdateAllViews() that are running
};
