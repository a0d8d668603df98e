#pragma once
#include <QWebEnginePage>
#include <functional>

// A page that calls a function before it follows a clicked link. Links that would open a new window are also followed here,
// in the same way. Invalid certificates are refused, as in the base class.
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
    bool m_bVentanaNueva = false;                            // true: not shown, only used to get its address
};
