/*
 * Runs a message box with an optional countdown. The constructors end in Init, which prepares the
 * title suffix and starts the timer through SetTimer. A timer tick then lowers m_nSegundos and
 * rebuilds the title, and the last one ends the dialog. The static functions go through
 * MessageBoxModal, which owns the box while it is open and turns the outcome into a button.
 */
#include "vcmessagebox.h"
#include <QPointer>
#include <QPushButton>
#include <QScopeGuard>
#include <QTimer>

VCMessageBox::VCMessageBox(QWidget *pParent, unsigned int nSegundos) : QMessageBox(pParent), m_nSegundos(nSegundos)
{
    Init();
}

// The title is kept in m_szTitulo as well as passed to the base class, because Init rebuilds the
// window title from the member and would otherwise erase it.
VCMessageBox::VCMessageBox(QMessageBox::Icon eIcono, QString const &szTitulo, QString const &szTexto,
                           QMessageBox::StandardButtons botones, QWidget *pParent, unsigned int nSegundos,
                           Qt::WindowFlags flags)
    : QMessageBox(eIcono, szTitulo, szTexto, botones, pParent, flags), m_nSegundos(nSegundos), m_szTitulo(szTitulo)
{
    Init();
}

void VCMessageBox::Init()
{
    // Must be set before SetTimer, which already uses it to build the first title.
    m_szCuentaAtras = tr(" ( Tiempo restante: %1 ) ");
    SetTimer(m_nSegundos);
}

void VCMessageBox::SetTimer(unsigned int nSegundos)
{
    // Removing the old timer first lets SetTimer restart a running countdown without leaving two
    // timers that both subtract seconds. It also restores the plain title, so 0 needs no further
    // work.
    ClearTimer();
    m_nSegundos = nSegundos;
    if (nSegundos == 0)
        return;
    m_pTimer = new QTimer(this);
    connect(m_pTimer, &QTimer::timeout, this, &VCMessageBox::onTimerEvent);
    m_pTimer->start(1000);
    SetCustomTitle();
}

void VCMessageBox::ClearTimer()
{
    delete m_pTimer;
    m_pTimer = nullptr;
    SetCustomTitle();
}

void VCMessageBox::setWindowTitle(QString const &szTitulo)
{
    m_szTitulo = szTitulo;
    SetCustomTitle();
}

void VCMessageBox::SetCustomTitle()
{
    // With the title "Aviso" and 5 seconds left this gives "Aviso ( Tiempo restante: 5 ) ". arg()
    // is applied to the suffix alone, so a "%1" within the title is left as it is.
    QMessageBox::setWindowTitle(m_pTimer ? m_szTitulo + m_szCuentaAtras.arg(m_nSegundos) : m_szTitulo);
}

void VCMessageBox::onTimerEvent()
{
    // The timer isn't stopped at 0. Without this test a later tick would wrap the unsigned counter
    // round and the countdown would begin again.
    if (m_nSegundos == 0)
        return;
    m_nSegundos--;
    SetCustomTitle();
    if (m_nSegundos > 0)
        return;
    // With 3 seconds, the ticks leave 2, 1 and 0, and the third one gets here. Clicking the button
    // records it as the clicked one; accept() closes the box without any, which MessageBoxModal
    // returns as NoButton.
    if (QPushButton *pBoton = defaultButton())
        pBoton->click();
    else
        accept();
}

QMessageBox::StandardButton VCMessageBox::MessageBoxModal(Icon eIcono, QWidget *pParent, QString const &szTitulo,
                                                          QString const &szTexto, StandardButtons botones,
                                                          StandardButton eDefecto, unsigned int nSegundos)
{
    // Not on the stack: the parent may be a window that has just closed, and it deletes the box when it is deleted.
    const QPointer<VCMessageBox> pBox = new VCMessageBox(eIcono, szTitulo, szTexto, botones, pParent, nSegundos);
    // If the parent has already deleted the box, the QPointer is null and the delete does nothing.
    const auto borra = qScopeGuard([&pBox] { delete pBox.data(); });
    pBox->setDefaultButton(eDefecto);
    // exec() has to be evaluated before pBox is tested, since the box can disappear while it runs.
    // In that case the result is Cancel, even if botones doesn't contain it.
    return pBox->exec() == -1 || !pBox ? Cancel : pBox->standardButton(pBox->clickedButton());
}

QMessageBox::StandardButton VCMessageBox::information(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                                      unsigned int nSegundos, StandardButtons botones, StandardButton eDefecto)
{
    return MessageBoxModal(Information, pParent, szTitulo, szTexto, botones, eDefecto, nSegundos);
}

QMessageBox::StandardButton VCMessageBox::warning(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                                  unsigned int nSegundos, StandardButtons botones, StandardButton eDefecto)
{
    return MessageBoxModal(Warning, pParent, szTitulo, szTexto, botones, eDefecto, nSegundos);
}

QMessageBox::StandardButton VCMessageBox::critical(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                                   unsigned int nSegundos, StandardButtons botones, StandardButton eDefecto)
{
    return MessageBoxModal(Critical, pParent, szTitulo, szTexto, botones, eDefecto, nSegundos);
}

QMessageBox::StandardButton VCMessageBox::question(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                                   unsigned int nSegundos, StandardButtons botones, StandardButton eDefecto)
{
    return MessageBoxModal(Question, pParent, szTitulo, szTexto, botones, eDefecto, nSegundos);
}
