#pragma once
#include <QPointer>
#include <QWidget>
class QPushButton;
class QShortcut;
class QSizeGrip;
class QVBoxLayout;

// A popup below its parent, a browse field, to edit the field's value. Without buttons,
// closing the popup accepts the value.
class VCEditorPopup : public QWidget
{
    Q_OBJECT
public:
    explicit VCEditorPopup(QWidget *pParent = nullptr);

    void setEditor(QWidget *pEditor);
    QWidget *GetEditor() const { return m_pEditor; }
    void SetVerBotones(bool bVer);            // call it after setEditor()
    bool EstanVisiblesBotones() const { return m_bVerBotones; }
    void SetSizeGripEnabled(bool bActivo);
    // pWidget, which is in another window, keeps the keyboard focus while the popup is open. The popup opens below it.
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
    QList<QShortcut *> m_teclasTam;           // exist while the size grip does
    QPointer<QWidget> m_pMantenerFoco;
    bool m_bClicAlLado = false;               // the mouse was pressed outside and not released yet
    bool m_bMantenerFoco = false;             // false while a key is sent to m_pMantenerFoco, which may then lose the focus
};
