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

// The application object of the programs that know projects: language, the login's looks, sessions by address.
// Made after Qt's application object and before any window; then the program registers its catalogues with the
// translator and calls LoadSettings.
class VCApplicationMap : public VCApplication
{
    Q_OBJECT
public:
    explicit VCApplicationMap(QString const &szNombre, QObject *pParent = nullptr);
    ~VCApplicationMap() override;

    // --- Language
    bool SetCurrentLocale(QLocale const &locale, bool bSistema);         // false: texts stay as they were
    void LoadSettings();
    void SaveSettings();
    void SaveSettingsIdiomas(QLocale const &locale, bool bSistema);      // for the next start
    void SetIdiomasCaja(VCMapCaja const *pCaja);                         // when a program opens a box
    void CompruebaIdiomasCaja(VCMapCaja const *pCaja);

    // --- Sessions by address (vcapplicationmap_conexion.cpp): krtl://user:password@host:port/INSTANCE. A "*" in place
    //     of user or password is asked for. False: the user has been told why, or cancelled.
    bool GetLumoFromArgs(QUrl &url) const;
    bool ConectaLumoRun(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave, unsigned int &nInstancia,
                        QString &szCaja, QString &szNombre) const;
    bool ConectaLumoDev(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave, QList<VCSitio *> &aSitios) const;
    bool ConectaLumoAdmin(QUrl &url, QString &szServidor, QString &szUsuario, QString &szClave) const;
    // True for 0. The text is left alone for a code without one.
    bool CompruebaErrorConectar(unsigned short nError, QString const &szServidor, QString &szMensaje) const;

    // --- False: the program must end, its update is under way (vcapplicationmap_version.cpp)
    bool CompruebaVersionExe(QString const &szServidor);

    std::unique_ptr<VCTraductorApp> m_pTraductor;
    bool m_bIsTheSystemLocale = true;                                    // the interface follows the system's language
    std::unique_ptr<VCPortaPapelesMap> m_pPortaPapeles;
    bool m_bSettingsIdiomasGuardados = false;                            // in this run

    // The looks of the login. Null: nobody gave it; empty: given as empty.
    QString m_szLoginTitle;
    QString m_szLoginImage;
    QString m_szLoginImagePosition;
    QString m_szLoginWindowIcon;
    QString m_szLoginQmlLogin2;
    QString m_szLoginLocale;

signals:
    void currentLocaleChange(const QLocale &locale);                     // as it was asked for

private slots:
    void OnDownloadFinishedWindowIcon(QNetworkReply *pReply);

private:
    void LeePersonalizacionLogin();                                      // vcapplicationmap_login.cpp
    void AvisaErrorConectar(unsigned short nError, QString const &szServidor) const;
};
