#pragma once
#include <QNetworkCookie>
#include <QNetworkCookieJar>

class VCWebAutoSaver;

// The browser's cookies and the user's rules for them. Both are stored in cookies.ini, which is read at the first use.
class VCNetworkCookieJar : public QNetworkCookieJar
{
    Q_OBJECT
    Q_PROPERTY(AcceptPolicy acceptPolicy READ acceptPolicy WRITE setAcceptPolicy)
    Q_PROPERTY(KeepPolicy keepPolicy READ keepPolicy WRITE setKeepPolicy)
    Q_PROPERTY(QStringList blockedCookies READ blockedCookies WRITE setBlockedCookies)
    Q_PROPERTY(QStringList allowedCookies READ allowedCookies WRITE setAllowedCookies)
    Q_PROPERTY(QStringList allowForSessionCookies READ allowForSessionCookies WRITE setAllowForSessionCookies)
public:
    enum AcceptPolicy { AcceptAlways, AcceptNever, AcceptOnlyFromSitesNavigatedTo };
    Q_ENUM(AcceptPolicy)
    enum KeepPolicy { KeepUntilExpire, KeepUntilExit, KeepUntilTimeLimit };
    Q_ENUM(KeepPolicy)

    // The lists contain exact host names and are sorted.
    struct Reglas
    {
        bool Admite(QString const &szHost, bool bDeOtroSitio = false) const;         // bDeOtroSitio: not the site of the page
        QNetworkCookie Acorta(QNetworkCookie cookie, QString const &szHost) const;   // limits the cookie's lifetime by the rules

        AcceptPolicy eAceptar = AcceptOnlyFromSitesNavigatedTo;
        KeepPolicy eGuardar = KeepUntilExpire;
        QStringList bloqueados, permitidos, permitidosEnSesion;
    };

    explicit VCNetworkCookieJar(QObject *pParent = nullptr);
    ~VCNetworkCookieJar() override;

    Reglas const &GetReglas() const;
    AcceptPolicy acceptPolicy() const { return GetReglas().eAceptar; }
    KeepPolicy keepPolicy() const { return GetReglas().eGuardar; }
    QStringList blockedCookies() const { return GetReglas().bloqueados; }
    QStringList allowedCookies() const { return GetReglas().permitidos; }
    QStringList allowForSessionCookies() const { return GetReglas().permitidosEnSesion; }
    void setAcceptPolicy(AcceptPolicy ePolicy) { CambiaRegla(m_reglas.eAceptar, ePolicy); }
    void setKeepPolicy(KeepPolicy ePolicy) { CambiaRegla(m_reglas.eGuardar, ePolicy); }
    void setBlockedCookies(QStringList const &hosts);
    void setAllowedCookies(QStringList const &hosts);
    void setAllowForSessionCookies(QStringList const &hosts);
    static QStringList getDescripcionesAcceptPolicy();       // these two: in the order of the enumeration
    static QStringList getDescripcionesKeepPolicy();
    static QString GetPathFichero();

    QList<QNetworkCookie> GetCookies() const;
    QList<QNetworkCookie> cookiesForUrl(QUrl const &url) const override;
    bool setCookiesFromUrl(QList<QNetworkCookie> const &cookies, QUrl const &url) override;
    void Quita(int nPrimera, int nCuantas);                  // places in GetCookies(); doesn't emit cookiesChanged()

    // Call these after the engine has added or deleted one of its own cookies.
    void Apunta(QNetworkCookie const &cookie);
    void Olvida(QNetworkCookie const &cookie);

signals:
    void cookiesChanged();
    void cookieQuitada(QNetworkCookie const &cookie);        // the user or a rule has deleted it
    void reglasCambiadas();

public slots:
    void clear();
    void loadSettings();

private slots:
    void save();

private:
    void load();
    void LeePoliticas();
    void purgeOldCookies();
    void Cambiadas();
    template <typename Valor> void CambiaRegla(Valor &regla, Valor const &valor)
    {
        load();
        if (std::exchange(regla, valor) != valor)
            CambiadasReglas();
    }
    void CambiadasReglas();

    bool m_bLeido = false;
    VCWebAutoSaver *m_pAutoSaver;
    Reglas m_reglas;
};
