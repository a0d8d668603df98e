#pragma once
#include <QWidget>

// Corner that resizes its parent, with the mouse or, while the parent has the focus, with the arrow keys.
class VCSizeGrip : public QWidget
{
public:
    explicit VCSizeGrip(QWidget *pParent);

    QSize sizeHint() const override;

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void mouseMoveEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;

private:
    void Coloca();

    QRect m_rectPadre;                           // the parent when the mouse was last pressed
    QPoint m_posPantalla;                        // the mouse at its last press or release
    int m_nSize;
};
