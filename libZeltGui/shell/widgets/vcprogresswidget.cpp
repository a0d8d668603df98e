/*
 * Estimates the total time of a running task and, if it is long, swaps the companion for this
 * widget until the task ends. The state eIniciando starts the timer and the clock, each tick makes
 * a new estimate, and eFin stops the timer and undoes the swap. The timer needs an event loop
 * running in the widget's thread.
 */
#include "vcprogresswidget.h"
#include <QLabel>
#include <QProgressBar>
#include <QTimer>
#include <QVBoxLayout>

namespace {
constexpr int nEsperaMostrar = 1000;             // milliseconds between estimates
constexpr qint64 nTareaLarga = 4000;             // milliseconds
}

VCProgressWidget::VCProgressWidget(QWidget *pParent)
    : QWidget(pParent), m_pLabelEstado(new QLabel), m_pProgressBar(new QProgressBar)
{
    m_pProgressBar->setTextVisible(false);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(10, 10, 10, 10);
    pLayout->setSpacing(10);
    pLayout->addStretch();
    pLayout->addWidget(m_pLabelEstado);
    pLayout->addWidget(m_pProgressBar);
    pLayout->addStretch();
}

void VCProgressWidget::onProgressChanged(int nEstado)
{
    // Indexed by EEstado, so the order must match. eFin is 5, past the end, and leaves the last
    // text in place.
    static char const *const apszEstados[] = {
        QT_TR_NOOP("Iniciando..."), QT_TR_NOOP("Calculando..."), QT_TR_NOOP("Cargando..."), QT_TR_NOOP("Cancelando..."),
        QT_TR_NOOP("Finalizando...")};
    if (nEstado >= 0 && nEstado < int(std::size(apszEstados)))
        m_pLabelEstado->setText(tr(apszEstados[nEstado]));

    if (nEstado == eIniciando && !m_bMostrado) {
        if (!m_pTimerShow) {
            m_pTimerShow = new QTimer(this);
            connect(m_pTimerShow, &QTimer::timeout, this, &VCProgressWidget::onTimerShow);
        }
        m_pTimerShow->start(nEsperaMostrar);
        m_reloj.start();
    } else if ((nEstado == eIniciando || nEstado == eFin) && m_pTimerShow) {
        m_pTimerShow->stop();
    }
    if (nEstado == eFin && m_bMostrado) {
        hide();
        if (m_pCompanion)
            m_pCompanion->show();
        m_bMostrado = false;
    }
}

void VCProgressWidget::onTimerShow()
{
    const qint64 nHecho = qint64(m_pProgressBar->value()) - m_pProgressBar->minimum();
    const qint64 nTotal = qint64(m_pProgressBar->maximum()) - m_pProgressBar->minimum();
    // After 1000 ms with 20 of 100 done, 1000 * 100 / 20 = 5000 is enough to show the widget; with
    // 50 done it is 2000, and the next tick tries again. Without progress the elapsed time is the
    // estimate, which also avoids a division by zero.
    const qint64 nEstimado = nHecho > 0 ? m_reloj.elapsed() * nTotal / nHecho : m_reloj.elapsed();
    m_bMostrado = nEstimado >= nTareaLarga;
    if (!m_bMostrado)
        return;
    m_pTimerShow->stop();
    show();
    if (m_pCompanion)
        m_pCompanion->hide();
}
