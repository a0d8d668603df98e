/*
 * Puts the designer's main window into a dialog and refuses to close while a report is open. Both
 * ways to close, done() and closeEvent(), ask Termina(), which saves settings and geometry once
 * the reports are closed.
 */
#include "vcveradizodialog.h"
#include "designer/verdmainwindow.h"
#include "shell/vcsettings.h"
#include <QCloseEvent>
#include <QCoreApplication>
#include <QVBoxLayout>

VCVERadizoDialog::VCVERadizoDialog(QWidget *pParent, VERDMainWindow *pMainWindow) : QDialog(pParent), m_pMainWindow(pMainWindow)
{
    // Read before addWidget(), which makes the window a child whose size the layout sets.
    const bool bMaximizada = pMainWindow->isMaximized();
    const QSize tamano = pMainWindow->size();
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pMainWindow);
    connect(pMainWindow, &VERDMainWindow::aboutToClose, this, &QWidget::close);
    setWindowTitle(tr("Editor de informes"));
    setWindowFlags((windowFlags() & ~Qt::WindowContextHelpButtonHint) | Qt::WindowMaximizeButtonHint);
    if (bMaximizada)
        setWindowState(windowState() | Qt::WindowMaximized);
    else
        resize(tamano);
}

bool VCVERadizoDialog::CierraVentanas()
{
    m_pMainWindow->closeAllSubWindows();
    QCoreApplication::processEvents();
    return m_pMainWindow->openedDocuments().isEmpty();
}

bool VCVERadizoDialog::Termina()
{
    if (!CierraVentanas())
        return false;
    m_pMainWindow->writeSettings();
    VCSettings().setValue("geometry", saveGeometry());  // the dialog's: the window inside is never maximized itself
    return true;
}

void VCVERadizoDialog::done(int nResultado)
{
    if (Termina())
        QDialog::done(nResultado);
}

void VCVERadizoDialog::closeEvent(QCloseEvent *pEvento)
{
    // The base method isn't called: it would call reject() and so run Termina() again through
    // done().
    pEvento->setAccepted(Termina());
}
