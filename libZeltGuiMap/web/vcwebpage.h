#pragma once
#include <QWebEnginePage>
#include <functional>

// A page that asks before it follows a clicked link. What wants a window of its own opens here in the same way.
// Certificates that don't verify are refused, as by its base.
class VCWebPage : public QWebEnginePage
{
    Q_OBJECT
public:
    using SigueEnlace = std::function<bool(QUrl const &)>;

    VCWebPage(SigueEnlace sigue, QObject *pParent) : QWebEnginePage(pParent), m_sigue(std::move(sigue)) {}

protected:
    bool acceptNavigationRequest(QUrl const &url, NavigationType eTipo, bool bIsMainFrame) override;
    QWebEnginePage *createWindow(WebWindowType eTipo) override;

private:
    void MuestraEscrita(VCWebPage *pVentana);

    SigueEnlace m_sigue;
    bool m_bVentanaNueva = false;                            // not shown: only learns its address
};
