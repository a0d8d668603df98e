#pragma once
#include <QEvent>
#include <QPointer>
#include <QWidget>
class QBoxLayout;
class QIcon;
class QKeySequence;
class QMenu;
class QShortcut;
class QToolButton;

// A value editor made of an inner widget, a browse button (F4) and, after SetMenu(), a button with a menu (Shift+F4).
class VAbstractBrowser : public QWidget
{
    Q_OBJECT
public:
    // Events that a browser sends to itself when its editor gets or loses the focus, once SetCaptureAndSendTabs() was
    // called. Its container sees them with an event filter.
    static constexpr QEvent::Type EventoFocoGanado = QEvent::Type(QEvent::User + 1);
    static constexpr QEvent::Type EventoFocoPerdido = QEvent::Type(QEvent::User + 2);

    explicit VAbstractBrowser(QWidget *pParent = nullptr);

    void SetWidget(QWidget *pWidget, bool bFocoEnBoton);
    QWidget *GetWidget() const { return m_pWidget; }
    QWidget *GetWidgetFoco() const { return m_pWidgetFoco; }
    void SetIcono(QIcon const &icono);
    void ShowButton(bool bVer);
    Qt::Alignment GetAlignBoton() const;
    void SetAlignBotonMenu(Qt::Alignment alineacion);
    Qt::Alignment GetAlignBotonMenu() const;
    void SetMenu(QMenu *pMenu);
    void ShowBotonMenu(bool bVer);
    void setBotonMenuReadOnly(bool bSoloLectura);
    void SetTeclaAceleradora(QKeySequence const &tecla);
    void GetTeclaAceleradora(QKeySequence &tecla) const;

    // Places a popup below a widget, or above it if there is no room, and inside that widget's screen.
    static void PosicionaWidgetRespectoOtro(QWidget *pWidget, QWidget *pOtro);
    void PosicionaVentanaRespectoPadre(QWidget *pVentana) { PosicionaWidgetRespectoOtro(pVentana, this); }

    virtual void SetCaptureAndSendTabs();
    virtual void onPressBrowser() {}

    QSize sizeHint() const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void SetAlignBoton(Qt::Alignment alineacion);
protected slots:
    void OnClickBoton();
public slots:
    QObject *internalWidget() { return m_pWidget; }
    int buttonAlign() { return int(GetAlignBoton()); }
    void setButtonAlign(int nAlineacion) { SetAlignBoton(Qt::Alignment(nAlineacion)); }
    bool isButtonVisible();
    void showButton() { ShowButton(true); }
    void hideButton() { ShowButton(false); }
    int menuButtonAlign() { return int(GetAlignBotonMenu()); }
    void setMenuButtonAlign(int nAlineacion) { SetAlignBotonMenu(Qt::Alignment(nAlineacion)); }
    bool isMenuButtonVisible();
    void showMenuButton() { ShowBotonMenu(true); }
    void hideMenuButton() { ShowBotonMenu(false); }

protected:
    QWidget *m_pWidget = nullptr;             // child of the browser, like the next six members
    QToolButton *m_pBoton;
    QToolButton *m_pBotonMenu = nullptr;
    QBoxLayout *m_pLayout;
    QShortcut *m_pTecla = nullptr;
    QShortcut *m_pTeclaMenu = nullptr;
    QWidget *m_pWidgetFoco = nullptr;         // inner widget or browse button: has the focus and the F4 key
    QPointer<QMenu> m_pMenu;                  // not owned

private:
    void SetAnchoBoton(QToolButton *pBoton, QIcon const &icono);
    bool m_bCaptura = false;
};
