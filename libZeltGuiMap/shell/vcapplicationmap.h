#pragma once
#include "shell/vcapplication.h"
#include <QLocale>
#include <memory>

class QNetworkReply;
class QUrl;
class VCMapCaja;
class VCPortaPapelesMap;
class VCSitio;
class VCTraductorApp;

// Application object of the programs that use boxes: language, appearance of the login, logins with a
// URL. Create it after Qt's application object and before any window. Then register the program's
// translations in m_pTraductor and call LoadSettings().
class VCApplicationMap : public VCApplication
{
    Q_OBJECT
public:
    explicit VCApplicationMap(QString const &szNombre, QObject *pParent = nullptr);
    ~VCApplicationMap() override;

    // --- Language
    bool SetCurrentLocale(QLocale const &locale, bool bSistema);         // false: no translation found
    void LoadSettings();
    void SaveSettings();
    void SaveSettingsIdiomas(QLocale const &locale, bool bSistema);      // stores the language for the next start
    void SetIdiomasCaja(VCMapCaja const *pCaja);                         // call it when a box is opened
    void CompruebaIdiomasCaja(VCMapCaja const *pCaja);

    // --- Logins with a URL (vcapplicationmap_conexion.cpp): krtl://user:password@host:port/INSTANCE
    // GetLumoFromArgs() finds the URL in the command line. The others log in. If the password is "*", they ask for it, and
    // for a missing user or user "*". False: the user cancelled, or the error was reported.
    bool GetLumoFromArgs(QUrl &url) const;
    bool ConectaLumoRun(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave, unsigned int &nInstancia,
                        QString &szCaja, QString &szNombre) const;
    bool ConectaLumoDev(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave, QList<VCSitio *> &aSitios) const;
    bool ConectaLumoAdmin(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave) const;
    // True if nError is 0. Sets szMensaje to the text for nError, but leaves it unchanged if there is none.
    bool CompruebaErrorConectar(unsigned short nError, QString const &szServidor, QString &szMensaje) const;

    // --- Update (vcapplicationmap_version.cpp). False: the program must end, as it is being updated
    bool CompruebaVersionExe(QString const &szServidor);

    std::unique_ptr<VCTraductorApp> m_pTraductor;
    bool m_bIsTheSystemLocale = true;                                    // true: the language follows the system's
    std::unique_ptr<VCPortaPapelesMap> m_pPortaPapeles;
    bool m_bSettingsIdiomasGuardados = false;                            // True: stored since the program began

    // Appearance of the login. Null: not set; empty: set to an empty text.
    QString m_szLoginTitle;
    QString m_szLoginImage;
    QString m_szLoginImagePosition;
    QString m_szLoginWindowIcon;
    QString m_szLoginQmlLogin2;
    QString m_szLoginLocale;

signals:
    void currentLocaleChange(const QLocale &locale);                     // locale: as requested, even without a translation

private slots:
    void OnDownloadFinishedWindowIcon(QNetworkReply *pReply);

private:
    void LeePersonalizacionLogin();                                      // vcapplicationmap_login.cpp
    void AvisaErrorConectar(unsigned short nError, QString const &szServidor) const;
};
