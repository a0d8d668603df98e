#pragma once
#include <QPointer>
#include <QWidget>
class QPushButton;
class QShortcut;
class QSizeGrip;
class QVBoxLayout;

// A window that drops below its parent, a browse field, to edit its value. Without buttons, closing it commits.
class VCEditorPopup : public QWidget
{
    Q_OBJECT
public:
    explicit VCEditorPopup(QWidget *pParent = nullptr);

    void setEditor(QWidget *pEditor);
    QWidget *GetEditor() const { return m_pEditor; }
    void SetVerBotones(bool bVer);            // after setEditor
    bool EstanVisiblesBotones() const { return m_bVerBotones; }
    void SetSizeGripEnabled(bool bActivo);
    // The widget, of another window, keeps the keyboard while the popup is open, and is what it opens under.
    void SetWidgetMantenerFoco(QWidget *pWidget);

    void setVisible(bool bVisible) override;
    virtual void onAceptar() {}
    virtual void onCancelar() {}

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

signals:
    void accepted();

protected:
    bool event(QEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;
    void closeEvent(QCloseEvent *pEvento) override;
    void showEvent(QShowEvent *pEvento) override;
    void hideEvent(QHideEvent *pEvento) override;

protected slots:
    void onClickAceptar();
    void onClickCancelar();

private slots:
    void onIncrementaAncho() { resize(width() + 3, height()); }
    void onIncrementaAlto() { resize(width(), height() + 3); }
    void onDecrementaAncho() { resize(width() - 3, height()); }
    void onDecrementaAlto() { resize(width(), height() - 3); }

private:
    void ColocaSizeGrip();
    bool PasaClic(QMouseEvent const &clic);

    QVBoxLayout *m_pLayout = nullptr;
    QWidget *m_pEditor = nullptr;
    QPushButton *m_pBotonAceptar = nullptr;
    QPushButton *m_pBotonCancelar = nullptr;
    bool m_bVerBotones = false;
    QSizeGrip *m_pSizeGrip = nullptr;
    QList<QShortcut *> m_teclasTam;           // present with the grip
    QPointer<QWidget> m_pMantenerFoco;
    bool m_bClicAlLado = false;               // until its release
    bool m_bMantenerFoco = false;             // off while a key is handed to that widget: it may give up the focus
};
