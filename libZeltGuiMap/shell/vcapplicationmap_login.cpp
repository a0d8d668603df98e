#include "shell/vcsettings.h"
#include "lecturadibujo.h"
#include "vcapplicationmap.h"
#include <QApplication>
#include <QFile>
#include <QIcon>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QUrl>

// Texts for the login. Each is read from its command line option, long or short, otherwise from the "Login" settings. The
// QML page can also be a file beside the program, which comes before the settings.
static const struct {
    QString VCApplicationMap::*pszTexto;
    const char *pszLargo;
    const char *pszCorto;
    const char *pszSetting;                              // null: none
} aPersonalizacion[] = {
    {&VCApplicationMap::m_szLoginTitle, "/loginTitle=", "/lt=", "Title"},
    {&VCApplicationMap::m_szLoginImage, "/loginImage=", "/li=", "Image"},
    {&VCApplicationMap::m_szLoginImagePosition, "/loginImagePosition=", "/lip=", "ImagePosition"},
    {&VCApplicationMap::m_szLoginWindowIcon, "/loginWindowIcon=", "/lwi=", "WindowIcon"},
    {&VCApplicationMap::m_szLoginQmlLogin2, "/loginQmlLogin2=", "/lql2=", "QmlLogin2"},
    {&VCApplicationMap::m_szLoginLocale, "/loginLocale=", "/llo=", nullptr},
};

void VCApplicationMap::LeePersonalizacionLogin()
{
    const QString szPrograma = QCoreApplication::applicationName();
    if (szPrograma != QLatin1String("Pellow") && szPrograma != QLatin1String("Lintow"))
        return;

    const QStringList aszArgumentos = QCoreApplication::arguments();
    for (QString const &szArgumento : aszArgumentos) {
        for (auto const &fila : aPersonalizacion) {
            QString szValor;
            if (CheckArg(QLatin1String(fila.pszLargo), szArgumento, szValor) || CheckArg(QLatin1String(fila.pszCorto), szArgumento, szValor))
                this->*fila.pszTexto = QLatin1String("") + szValor;
        }
    }
    if (m_szLoginQmlLogin2.isNull()) {
        const QString szCarpeta = QCoreApplication::applicationDirPath();
        if (QFile::exists(szCarpeta + QLatin1String("/Login2.qml")))
            m_szLoginQmlLogin2 = szCarpeta + QLatin1String("/Login2.qml");
        else if (QFile::exists(szCarpeta + QLatin1String("/Login.json")))
            m_szLoginQmlLogin2 = QStringLiteral("qrc:/Resources/LoginQML/Login2.qml");
    }
    const VCSettings settings(QStringLiteral("Login"));
    for (auto const &fila : aPersonalizacion) {
        if (fila.pszSetting && (this->*fila.pszTexto).isNull() && settings.contains(QLatin1String(fila.pszSetting)))
            this->*fila.pszTexto = QLatin1String("") + settings.value(QLatin1String(fila.pszSetting)).toString();
    }

    if (m_szLoginWindowIcon.isNull())
        return;
    auto *pRed = new QNetworkAccessManager(this);
    connect(pRed, &QNetworkAccessManager::finished, this, &VCApplicationMap::OnDownloadFinishedWindowIcon);
    pRed->get(QNetworkRequest(QUrl::fromUserInput(m_szLoginWindowIcon)));
}

void VCApplicationMap::OnDownloadFinishedWindowIcon(QNetworkReply *pReply)
{
    pReply->deleteLater();
    if (pReply->error() != QNetworkReply::NoError)
        return;
    QApplication::setWindowIcon(QPixmap::fromImage(LeeDibujo(pReply->readAll())));
}
