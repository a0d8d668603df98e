/*
 * Keeps a progress dialog usable while an operation runs, even when other modal dialogs are open.
 * Showing goes through setVisible, which opens the dialog, ties it to the modal dialog in front or
 * tries again later by timer. The event loop level stored on construction decides between these,
 * so the object must be created at the level where the operation runs.
 */
#include "vcprogressmodaldialog.h"
#include "processes/vcintento.h"
#include <QApplication>
#include <QThread>
#include <QTimerEvent>
#include <QWindow>

VCProgressModalDialog::VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo,
                                             QWidget *pParent, Qt::WindowFlags flags)
    : QProgressDialog(szTexto, szBotonCancelar, 0, nMaximo, pParent, flags | Qt::WindowDoesNotAcceptFocus)
    , m_nMaximo(nMaximo)
    , m_nBucle(QThread::currentThread()->loopLevel())
{
    setAttribute(Qt::WA_ShowWithoutActivating);
    resize(sizeHint().width() * 4 / 3, sizeHint().height());
}

void VCProgressModalDialog::presentar()
{
    setMinimumDuration(0);
    // Otherwise the dialog would reset itself on reaching the maximum.
    setAutoReset(false);
    forceShow();
}

void VCProgressModalDialog::setDescripcion(QString const &szTexto)
{
    setLabelText(m_szSeccion.isEmpty() ? szTexto : QStringLiteral("%1 -> %2").arg(m_szSeccion, szTexto));
}

void VCProgressModalDialog::setValue(int nValor)
{
    QProgressDialog::setValue(nValor);
    if (isVisible())
        VCIntento::AtiendeEventos(QEventLoop::AllEvents);
}

void VCProgressModalDialog::setVisible(bool bVisible)
{
    constexpr int nMilisegundos = 100;
    // Hiding the dialog thus also cancels a showing that was put off.
    m_despues.stop();
    QWidget const *pModal = bVisible ? QApplication::activeModalWidget() : nullptr;
    // A deeper loop means that the operation itself has opened a dialog. If the progress was
    // created at level 2, within a modal dialog, a message raises the level to 3 and the showing
    // waits; back at 2 it goes ahead.
    if (pModal && QThread::currentThread()->loopLevel() > m_nBucle) {
        m_despues.start(nMilisegundos, this);
        return;
    }
    if (pModal) {                                                    // behind the modal dialog its button couldn't be clicked
        // Creates the native window, without which windowHandle() would be null.
        winId();
        windowHandle()->setTransientParent(pModal->windowHandle());
    }
    QProgressDialog::setVisible(bVisible);
}

void VCProgressModalDialog::timerEvent(QTimerEvent *pEvento)
{
    if (pEvento->timerId() == m_despues.timerId())
        setVisible(true);
    else
        QProgressDialog::timerEvent(pEvento);
}
