#pragma once
#include <QPointer>
#include <QToolBar>

class QToolButton;

// A toolbar whose menu buttons may open their menus when the mouse points at them.
class VCToolBar : public QToolBar
{
    Q_OBJECT
public:
    enum EOpciones : unsigned int {
        eSegunOrientacion = 1,                   // menu buttons show text only in a horizontal toolbar
        eMenusInstantaneos = 2,
    };

    VCToolBar(QWidget *pParent, unsigned int nOpciones);

    QAction *addWidget(QWidget *pWidget);

public slots:
    void OnOrientationChanged(Qt::Orientation orientacion);
    void PopUpCurrentMenuToolButton();

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    QList<QToolButton *> GetBotonesMenu() const;
    void Apunta(QToolButton *pBoton);            // null: the mouse has left all of them

    unsigned int m_nOpciones;
    QPointer<QToolButton> m_pBotonActual;
    QPoint m_posCierre;                          // the mouse when a menu last opened or closed
    bool m_bEntrando = false;                    // the mouse has entered a button and hasn't moved yet
};
