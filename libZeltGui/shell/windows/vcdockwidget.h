#pragma once
#include <QDockWidget>
#include <QPointer>

class QDataStream;
class QMainWindow;
class QTabBar;
class QTimer;
class QToolBar;
class VCTitleBarWidget;

// A dock that can hide itself behind a tab at the window's edge. The docks of one side hide or stay together.
// Its state is kept by its object name: give it one that never changes.
class VCDockWidget : public QDockWidget
{
    Q_OBJECT
public:
    enum ELado { eIzquierda, eDerecha, eArriba, eAbajo, eLados };

    explicit VCDockWidget(QString const &szTitulo, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    explicit VCDockWidget(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCDockWidget() override;

    bool IsAutoOcultable() const { return m_bAutoOcultable; }
    void SetAutoOcultable(bool bAutoOcultable, bool bPropagar);
    void SetAutoOcultableSegunArea();
    void ShowDockAutoOcultable();
    void HideDockAutoOcultable();

    int GetTabToolbarMain() const;                       // this dock's tab; -1 without one
    QToolBar *GetToolbarMain(int nLado) const;
    static QToolBar *GetToolbarMain(QMainWindow const *pVentana, int nLado);
    static char const *GetNombreToolbarMain(int nLado);

    void setWindowTitle(QString const &szTitulo);        // names the tab too
    void setVisible(bool bVisible) override;

    void SaveState(QDataStream &flujo) const;
    void RestoreState(QDataStream &flujo);

    static bool TieneDocks(QMainWindow const *pVentana);
    static QByteArray SaveMainWindowState(QMainWindow const *pVentana);
    static void RestoreMainWindowState(QMainWindow *pVentana, QByteArray const &datos);

public slots:
    void onLocationChanged(Qt::DockWidgetArea area);
    void onTopLevelChanged(bool bFlotante);
    void onFloating();
    void onAutoOcultable();

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    void Init();
    void AdoptaPadre();
    void QuitaTab();
    QMainWindow *GetVentana() const;
    int GetLado() const;                                 // side of the window where it is docked; -1 when floating
    QList<VCDockWidget *> GetDocksMismaArea() const;     // the others of its side that are hidden by themselves or visible
    bool ContienePuntero(QPoint const &posGlobal) const;
    void PunteroEn(QPoint const &posGlobal);

    bool m_bAutoOcultable = false;
    VCTitleBarWidget *m_pTitleBar = nullptr;
    int m_nLado = -1;                                    // of the toolbar that holds or last held the tab
    QPointer<QTabBar> m_pTabBar;
    bool m_bPulsado = false;                             // the mouse went down on it: the user may be dragging it
    QTimer *m_pTimerOcultar = nullptr;
    QPointer<QWidget> m_pPadre;                          // the window whose events it listens to
    bool m_bCambiandoModo = false;
};
