/*
 * Decides which navigations a page may follow, and turns requests for new windows into navigations
 * of the page itself. createWindow() gives the engine a hidden page, whose address goes to the
 * m_sigue of the page that opened it. If a load finishes without any address having been asked
 * for, the window was written by a script, and MuestraEscrita() shows it.
 */
#include "vcwebpage.h"
#include <QWebEngineView>

bool VCWebPage::acceptNavigationRequest(QUrl const &url, NavigationType eTipo, bool)
{
    return (eTipo != NavigationTypeLinkClicked && !m_bVentanaNueva) || m_sigue(url);
}

QWebEnginePage *VCWebPage::createWindow(WebWindowType)
{
    auto *pVentana = new VCWebPage(nullptr, this);
    pVentana->m_bVentanaNueva = true;
    // Refuses the address for the hidden page in any case. load() is queued and the page deleted
    // later, so that both happen after the engine's call has returned.
    pVentana->m_sigue = [this, pVentana](QUrl const &url) {
        if (m_sigue(url))
            QMetaObject::invokeMethod(this, [this, url] { load(url); }, Qt::QueuedConnection);
        pVentana->deleteLater();
        return false;
    };
    connect(pVentana, &QWebEnginePage::loadFinished, this, [this, pVentana](bool bOK) {
        if (bOK && pVentana->m_bVentanaNueva)
            MuestraEscrita(pVentana);
    });
    return pVentana;
}

// Shows a new window that has no address, because this page writes its contents.
void VCWebPage::MuestraEscrita(VCWebPage *pVentana)
{
    auto *pVista = new QWebEngineView(view());
    pVista->setWindowFlags(Qt::Window);
    pVista->setAttribute(Qt::WA_DeleteOnClose);
    pVista->setWindowTitle(pVentana->title());
    pVista->resize(640, 480);
    pVentana->setParent(pVista);
    pVentana->m_bVentanaNueva = false;
    pVentana->m_sigue = m_sigue;
    pVista->setPage(pVentana);
    connect(pVentana, &QWebEnginePage::titleChanged, pVista, &QWidget::setWindowTitle);
    connect(pVentana, &QWebEnginePage::windowCloseRequested, pVista, &QWidget::close);
    pVista->show();
}
