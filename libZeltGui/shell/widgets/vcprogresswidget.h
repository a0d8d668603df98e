#pragma once
#include <QElapsedTimer>
#include <QWidget>

class QLabel;
class QProgressBar;
class QTimer;

// Shows the progress of a task in place of a companion widget, if the task will probably take four seconds or more. The
// caller gives m_pProgressBar to the task, and connects the task's progressChanged(int).
class VCProgressWidget : public QWidget
{
    Q_OBJECT
public:
    enum EEstado { eIniciando, eCalculando, eCargando, eCancelando, eFinalizando, eFin };

    explicit VCProgressWidget(QWidget *pParent = nullptr);

    QLabel *m_pLabelEstado;
    QProgressBar *m_pProgressBar;
    QWidget *m_pCompanion = nullptr;             // not owned
    QTimer *m_pTimerShow = nullptr;
    QElapsedTimer m_reloj;
    bool m_bMostrado = false;

public slots:
    void onProgressChanged(int nEstado);
    void onTimerShow();
};
