#pragma once
#include <QDockWidget>
#include <QPointer>

class QDataStream;
class QMainWindow;
class QTabBar;
class QTimer;
class QToolBar;
class VCTitleBarWidget;

// A dock that can hide automatically behind a tab at the window's edge. The docks of one side hide or stay together. The
// state is stored under the object name, which must never change.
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

    int GetTabToolbarMain() const;                       // index of this dock's tab; -1: none
    QToolBar *GetToolbarMain(int nLado) const;
    static QToolBar *GetToolbarMain(QMainWindow const *pVentana, int nLado);
    static char const *GetNombreToolbarMain(int nLado);

    void setWindowTitle(QString const &szTitulo);        // also renames the tab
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
    int GetLado() const;                                 // side of the window where it is docked; -1: floating
    QList<VCDockWidget *> GetDocksMismaArea() const;     // other docks of this side that are visible or hide automatically
    bool ContienePuntero(QPoint const &posGlobal) const;
    void PunteroEn(QPoint const &posGlobal);

    bool m_bAutoOcultable = false;
    VCTitleBarWidget *m_pTitleBar = nullptr;
    int m_nLado = -1;                                    // side of the toolbar that has, or last had, the tab
    QPointer<QTabBar> m_pTabBar;
    bool m_bPulsado = false;                             // the mouse was pressed on the dock: the user may be dragging it
    QTimer *m_pTimerOcultar = nullptr;
    QPointer<QWidget> m_pPadre;                          // the window whose events are filtered
    bool m_bCambiandoModo = false;
};
