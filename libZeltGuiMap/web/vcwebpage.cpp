#include "vcwebpage.h"

bool VCWebPage::acceptNavigationRequest(QUrl const &url, NavigationType eTipo, bool)
{
    return (eTipo != NavigationTypeLinkClicked && !m_bVentanaNueva) || m_sigue(url);
}

QWebEnginePage *VCWebPage::createWindow(WebWindowType)
{
    auto *pVentana = new VCWebPage(nullptr, this);
    pVentana->m_bVentanaNueva = true;
    pVentana->m_sigue = [this, pVentana](QUrl const &url) {
        if (m_sigue(url))
            QMetaObject::invokeMethod(this, [this, url] { load(url); }, Qt::QueuedConnection);
        pVentana->deleteLater();
        return false;
    };
    return pVentana;
}
