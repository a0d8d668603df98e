#include "vcprogressmodaldialog.h"
#include <QApplication>
#include <QThread>
#include <QTimerEvent>

VCProgressModalDialog::VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo,
                                             QWidget *pParent, Qt::WindowFlags flags)
    : QProgressDialog(szTexto, szBotonCancelar, 0, nMaximo, pParent, flags), m_nMaximo(nMaximo), m_nBucle(QThread::currentThread()->loopLevel())
{
    setWindowModality(Qt::WindowModal);
    resize(sizeHint().width() * 4 / 3, sizeHint().height());
}

void VCProgressModalDialog::presentar()
{
    setMinimumDuration(0);
    setAutoReset(false);
    forceShow();
}

void VCProgressModalDialog::setDescripcion(QString const &szTexto)
{
    setLabelText(m_szSeccion.isEmpty() ? szTexto : QStringLiteral("%1 -> %2").arg(m_szSeccion, szTexto));
}

void VCProgressModalDialog::setVisible(bool bVisible)
{
    constexpr int nMilisegundos = 100;
    m_despues.stop();
    if (bVisible && QApplication::activeModalWidget() && QThread::currentThread()->loopLevel() > m_nBucle)
        m_despues.start(nMilisegundos, this);
    else
        QProgressDialog::setVisible(bVisible);
}

void VCProgressModalDialog::timerEvent(QTimerEvent *pEvento)
{
    if (pEvento->timerId() == m_despues.timerId())
        setVisible(true);
    else
        QProgressDialog::timerEvent(pEvento);
}
