/*
 * Holds the browser's cookies in the base class and decides by m_reglas which ones are accepted
 * and how long they live. load() reads the file once, before the first use or change, so that a
 * change isn't made to an empty jar. A received cookie goes from Admite() through Acorta() to
 * insertCookie(). Changes are reported to m_pAutoSaver, which later calls save(). The host lists
 * are in the file, while the two policies are kept in VCWebSettings.
 */
#include "vcnetworkcookiejar.h"
#include "ficheros.h"
#include "vcwebautosaver.h"
#include "vcwebsettings.h"
#include "vcwebview.h"
#include <QCoreApplication>
#include <QDataStream>
#include <QDateTime>
#include <QDebug>
#include <QDir>
#include <QStandardPaths>

// --- Rules -------------------------------------------------------------------------------------------------------------

static bool TieneHostEnLista(QStringList const &hosts, QString const &szHost)
{
    return std::binary_search(hosts.begin(), hosts.end(), szHost);
}

static QStringList HostsOrdenados(QStringList hosts)
{
    hosts.sort();
    return hosts;
}

// The allow lists count only where the policy refuses: with AcceptNever, a host in permitidos
// passes even if it is also in bloqueados. In the other cases just bloqueados is looked at, and an
// unlisted host passes.
bool VCNetworkCookieJar::Reglas::Admite(QString const &szHost, bool bDeOtroSitio) const
{
    if (eAceptar == AcceptNever || (bDeOtroSitio && eAceptar == AcceptOnlyFromSitesNavigatedTo))
        return TieneHostEnLista(permitidos, szHost) || TieneHostEnLista(permitidosEnSesion, szHost);
    return !TieneHostEnLista(bloqueados, szHost);
}

// With KeepUntilTimeLimit, a cookie that expires in 365 days is cut to 90, and one that expires in
// 10 days keeps its date. A host in permitidosEnSesion gets session cookies whatever eGuardar is.
QNetworkCookie VCNetworkCookieJar::Reglas::Acorta(QNetworkCookie cookie, QString const &szHost) const
{
    const QDateTime ahora = QDateTime::currentDateTime();
    // Such a cookie must go on unchanged: without its past date it would become a session cookie
    // and be kept instead of deleting the old one.
    if (cookie.isSessionCookie() || cookie.expirationDate() <= ahora)        // a past date deletes the cookie
        return cookie;
    if (eGuardar == KeepUntilExit || TieneHostEnLista(permitidosEnSesion, szHost))
        cookie.setExpirationDate(QDateTime());
    else if (eGuardar == KeepUntilTimeLimit)
        cookie.setExpirationDate(qMin(cookie.expirationDate(), ahora.addDays(90)));
    return cookie;
}

VCNetworkCookieJar::Reglas const &VCNetworkCookieJar::GetReglas() const
{
    const_cast<VCNetworkCookieJar *>(this)->load();
    return m_reglas;
}

void VCNetworkCookieJar::CambiadasReglas()
{
    m_pAutoSaver->changeOccurred();
    emit reglasCambiadas();
}

// The hosts are sorted before the comparison in CambiaRegla(), so the same hosts in another order
// aren't a change.
void VCNetworkCookieJar::setBlockedCookies(QStringList const &hosts)
{
    CambiaRegla(m_reglas.bloqueados, HostsOrdenados(hosts));
}

void VCNetworkCookieJar::setAllowedCookies(QStringList const &hosts)
{
    CambiaRegla(m_reglas.permitidos, HostsOrdenados(hosts));
}

void VCNetworkCookieJar::setAllowForSessionCookies(QStringList const &hosts)
{
    CambiaRegla(m_reglas.permitidosEnSesion, HostsOrdenados(hosts));
}

QStringList VCNetworkCookieJar::getDescripcionesAcceptPolicy()
{
    return {tr("Siempre"), tr("Nunca"), tr("Solo de sitios a los que navege")};
}

QStringList VCNetworkCookieJar::getDescripcionesKeepPolicy()
{
    return {tr("Que expire"), tr("Salir de la aplicación"), tr("Tiempo límite >= 90 días")};
}

// --- Cookies -----------------------------------------------------------------------------------------------------------

VCNetworkCookieJar::VCNetworkCookieJar(QObject *pParent) : QNetworkCookieJar(pParent), m_pAutoSaver(new VCWebAutoSaver(this))
{
}

// No signal leaves the jar from here on, not even those of clear(). The last save must happen in
// this body, while save() can still be invoked on this class.
VCNetworkCookieJar::~VCNetworkCookieJar()
{
    blockSignals(true);
    if (m_reglas.eGuardar == KeepUntilExit)
        clear();
    m_pAutoSaver->saveIfNeccessary();
}

void VCNetworkCookieJar::Cambiadas()
{
    m_pAutoSaver->changeOccurred();
    emit cookiesChanged();
}

QList<QNetworkCookie> VCNetworkCookieJar::GetCookies() const
{
    GetReglas();
    return allCookies();
}

QList<QNetworkCookie> VCNetworkCookieJar::cookiesForUrl(QUrl const &url) const
{
    GetReglas();
    return VCWebView::m_bPrivateBrowsing ? QList<QNetworkCookie>() : QNetworkCookieJar::cookiesForUrl(url);
}

// Returns whether a cookie was inserted. Private browsing or a refused host leaves the jar as it
// is. Admite() is called without bDeOtroSitio, so here only AcceptNever limits the hosts to the
// allow lists.
bool VCNetworkCookieJar::setCookiesFromUrl(QList<QNetworkCookie> const &cookies, QUrl const &url)
{
    if (VCWebView::m_bPrivateBrowsing || !GetReglas().Admite(url.host()))
        return false;
    bool bAlguna = false;
    for (QNetworkCookie const &recibida : cookies) {
        QNetworkCookie cookie = m_reglas.Acorta(recibida, url.host());
        cookie.normalize(url);
        if (m_reglas.eAceptar == AcceptAlways || validateCookie(cookie, url))
            bAlguna |= insertCookie(cookie);
    }
    if (bAlguna)
        Cambiadas();
    return bAlguna;
}

// The rules aren't applied to what the engine reports. load() comes first because it replaces the
// whole list and would drop a cookie inserted before it.
void VCNetworkCookieJar::Apunta(QNetworkCookie const &cookie)
{
    load();
    insertCookie(cookie);
    Cambiadas();
}

// A cookie that is no longer in the jar, for example after Quita(), causes no save and no signal.
void VCNetworkCookieJar::Olvida(QNetworkCookie const &cookie)
{
    load();
    if (deleteCookie(cookie))
        Cambiadas();
}

// With five cookies, Quita(1, 2) keeps those at 0, 3 and 4. The local copy supplies the removed
// ones for the signals, which are emitted when the jar no longer has them.
void VCNetworkCookieJar::Quita(int nPrimera, int nCuantas)
{
    const QList<QNetworkCookie> cookies = GetCookies();
    setAllCookies(cookies.mid(0, nPrimera) + cookies.mid(nPrimera + nCuantas));
    m_pAutoSaver->changeOccurred();
    for (QNetworkCookie const &cookie : cookies.mid(nPrimera, nCuantas))
        emit cookieQuitada(cookie);
}

void VCNetworkCookieJar::clear()
{
    Quita(0, GetCookies().size());
    emit cookiesChanged();
}

// Doesn't report to m_pAutoSaver, since save() itself calls this and would otherwise schedule
// another save.
void VCNetworkCookieJar::purgeOldCookies()
{
    QList<QNetworkCookie> cookies = allCookies();
    const QDateTime ahora = QDateTime::currentDateTime();
    const auto caducadas = std::remove_if(cookies.begin(), cookies.end(), [&ahora](QNetworkCookie const &cookie) {
        return !cookie.isSessionCookie() && cookie.expirationDate() < ahora;
    });
    if (caducadas == cookies.end())
        return;
    cookies.erase(caducadas, cookies.end());
    setAllCookies(cookies);
    emit cookiesChanged();
}

// --- The file ----------------------------------------------------------------------------------------------------------

// The value "cookies" contains this number, the number of cookies, and each cookie as a Set-Cookie line.
static constexpr qint32 FormatoListaCookies = 23;

static void EscribeListaCookies(QDataStream &flujo, void const *pLista)
{
    auto const &cookies = *static_cast<QList<QNetworkCookie> const *>(pLista);
    flujo << FormatoListaCookies << qint32(cookies.size());
    for (QNetworkCookie const &cookie : cookies)
        flujo << cookie.toRawForm();
}

// Another format number leaves nCookies at 0 and so gives an empty list. atEnd() ends the loop if
// the data holds fewer cookies than announced.
static void LeeListaCookies(QDataStream &flujo, void *pLista)
{
    auto &cookies = *static_cast<QList<QNetworkCookie> *>(pLista);
    cookies.clear();
    qint32 nFormato = 0;
    quint32 nCookies = 0;
    flujo >> nFormato;
    if (nFormato == FormatoListaCookies)
        flujo >> nCookies;
    for (quint32 n = 0; n < nCookies && !flujo.atEnd(); n++) {
        QByteArray baLinea;
        flujo >> baLinea;
        const QList<QNetworkCookie> leidas = QNetworkCookie::parseCookies(baLinea);
        if (leidas.isEmpty() && !baLinea.isEmpty())
            qWarning() << "CookieJar: Unable to parse saved cookie:" << baLinea.size() << "bytes";    // its value may be a secret
        cookies += leidas;
    }
}

QString VCNetworkCookieJar::GetPathFichero()
{
    const QString szCarpeta = QStandardPaths::writableLocation(QStandardPaths::AppDataLocation);
    return (szCarpeta.isEmpty() ? QDir::homePath() + QLatin1String("/.") + QCoreApplication::applicationName() : szCarpeta)
        + QLatin1String("/cookies.ini");
}

void VCNetworkCookieJar::load()
{
    // The flag is set before reading, because LeePoliticas() may call clear(), which comes back
    // here through GetCookies().
    if (std::exchange(m_bLeido, true))
        return;
    // QSettings needs these operators to turn the stored value into a list, and save() relies on
    // the registration too.
    QMetaType::registerStreamOperators(qRegisterMetaType<QList<QNetworkCookie>>(), EscribeListaCookies, LeeListaCookies);
    const QSettings fichero(GetPathFichero(), QSettings::IniFormat);
    setAllCookies(fichero.value(QStringLiteral("cookies")).value<QList<QNetworkCookie>>());
    m_reglas.bloqueados = HostsOrdenados(fichero.value(QStringLiteral("Exceptions/block")).toStringList());
    m_reglas.permitidos = HostsOrdenados(fichero.value(QStringLiteral("Exceptions/allow")).toStringList());
    m_reglas.permitidosEnSesion = HostsOrdenados(fichero.value(QStringLiteral("Exceptions/allowForSession")).toStringList());
    // This comes last, so that a clear() in it finds the cookies just read.
    LeePoliticas();
}

// Deletes the cookies only on the change to KeepUntilExit. At the first load eGuardar still has
// its default, so a stored KeepUntilExit removes what an earlier run left; a later loadSettings()
// keeps the cookies of this session.
void VCNetworkCookieJar::LeePoliticas()
{
    const VCWebSettings settings("cookies");
    const KeepPolicy eAntes = m_reglas.eGuardar;
    m_reglas.eAceptar = settings.GetEnum("acceptCookies", AcceptOnlyFromSitesNavigatedTo);
    m_reglas.eGuardar = settings.GetEnum("keepCookiesUntil", KeepUntilExpire);
    if (m_reglas.eGuardar == KeepUntilExit && eAntes != KeepUntilExit)
        clear();
}

void VCNetworkCookieJar::loadSettings()
{
    load();
    LeePoliticas();
    emit reglasCambiadas();
    emit cookiesChanged();
}

void VCNetworkCookieJar::save()
{
    purgeOldCookies();
    VCWebSettings settings("cookies");
    settings.SetEnum("acceptCookies", m_reglas.eAceptar);
    settings.SetEnum("keepCookiesUntil", m_reglas.eGuardar);

    // QSettings keeps the permissions of an existing file. So first makes sure that the file
    // exists, and that only its owner can read it.
    const QString szPath = GetPathFichero();
    QDir().mkpath(QFileInfo(szPath).path());
    if (QFile::exists(szPath) ? !QFile::setPermissions(szPath, QFile::ReadOwner | QFile::WriteOwner)
                              : !EscribeFichero(szPath, QByteArray(), nullptr, EPermisosFichero::SoloPropietario))
        return;
    QList<QNetworkCookie> cookies = allCookies();
    cookies.erase(std::remove_if(cookies.begin(), cookies.end(), std::mem_fn(&QNetworkCookie::isSessionCookie)), cookies.end());
    QSettings fichero(szPath, QSettings::IniFormat);
    fichero.setValue(QStringLiteral("cookies"), QVariant::fromValue(cookies));
    fichero.setValue(QStringLiteral("Exceptions/block"), m_reglas.bloqueados);
    fichero.setValue(QStringLiteral("Exceptions/allow"), m_reglas.permitidos);
    fichero.setValue(QStringLiteral("Exceptions/allowForSession"), m_reglas.permitidosEnSesion);
}
