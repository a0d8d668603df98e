#include "vcapplicationmap.h"
#include "boxes/vcmapcaja.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "formula/vccalculador.h"
#include "model/values/vcstringsmapidiomas.h"
#include "processes/vcprocesador.h"
#include "services/vctraductorapp.h"
#include "shell/vcsettings.h"
#include <QCoreApplication>
#include <unistd.h>

VCApplicationMap::VCApplicationMap(QString const &szNombre, QObject *pParent)
    : VCApplication(szNombre, pParent), m_pTraductor(std::make_unique<VCTraductorApp>()),
      m_pPortaPapeles(std::make_unique<VCPortaPapelesMap>())
{
    m_pTraductor->SetPathFicherosIdiomas(QCoreApplication::applicationDirPath());
    VCCalculador::Init();
    // What is stored before this lies under another name.
    QCoreApplication::setOrganizationName(QStringLiteral("Korlan"));
    QCoreApplication::setApplicationName(szNombre);
    QCoreApplication::setApplicationVersion(QStringLiteral(ZELT_VERSION));
    LeePersonalizacionLogin();
    if (::geteuid() == 0)
        qputenv("QTWEBENGINE_DISABLE_SANDBOX", "1");      // with it on, the web engine ends root's program
}

VCApplicationMap::~VCApplicationMap()
{
    VCProcesador::destroyDebugger();
}

bool VCApplicationMap::SetCurrentLocale(QLocale const &locale, bool bSistema)
{
    m_bIsTheSystemLocale = bSistema;
    const bool bHecho = m_pTraductor->SetCurrentLocale(locale)
        || (!bSistema && m_pTraductor->SetCurrentLocale(QLocale::system()))
        || m_pTraductor->SetCurrentLocale(QLocale(QLocale::Spanish, QLocale::AnyCountry));
    QLocale::setDefault(locale);
    VCStringsMapIdiomas::m_localeCurrent = locale;
    emit currentLocaleChange(locale);
    return bHecho;
}

void VCApplicationMap::LoadSettings()
{
    VCApplication::LoadSettings();
    QString szLocale = m_szLoginLocale;
    if (!szLocale.isNull()) {
        m_bIsTheSystemLocale = szLocale.isEmpty();
    } else {
        const VCSettings settings;
        szLocale = settings.value(QStringLiteral("Locale")).toString();
        m_bIsTheSystemLocale = settings.value(QStringLiteral("IsTheSystemLocale"), m_bIsTheSystemLocale).toBool();
    }
    SetCurrentLocale(m_bIsTheSystemLocale ? QLocale::system() : QLocale(szLocale), m_bIsTheSystemLocale);
}

void VCApplicationMap::SaveSettings()
{
    VCApplication::SaveSettings();
}

void VCApplicationMap::SaveSettingsIdiomas(QLocale const &locale, bool bSistema)
{
    VCSettings settings;
    settings.setValue(QStringLiteral("Locale"), locale.name());
    settings.setValue(QStringLiteral("IsTheSystemLocale"), bSistema);
    m_bSettingsIdiomasGuardados = true;
}

void VCApplicationMap::SetIdiomasCaja(VCMapCaja const *pCaja)
{
    if (!pCaja)
        return;
    m_pTraductor->SetIdiomasDisponibles(pCaja->m_aIdiomas);
    CompruebaIdiomasCaja(pCaja);
}

// The texts of the box stay in the language in use where it has it, else they take the system's, else its first one. The user's
// own comes back with the first box that has it.
void VCApplicationMap::CompruebaIdiomasCaja(VCMapCaja const *pCaja)
{
    if (!pCaja || pCaja->m_aIdiomas.isEmpty())
        return;
    const auto tiene = [pCaja](QLocale const &locale) {
        return std::any_of(pCaja->m_aIdiomas.cbegin(), pCaja->m_aIdiomas.cend(),
                           [&locale](QLocale const &otro) { return otro.language() == locale.language(); });
    };
    if (QLocale().language() != VCStringsMapIdiomas::m_localeCurrent.language() && tiene(QLocale()))
        VCStringsMapIdiomas::m_localeCurrent = QLocale();
    else if (!tiene(VCStringsMapIdiomas::m_localeCurrent))
        VCStringsMapIdiomas::m_localeCurrent = tiene(QLocale::system()) ? QLocale::system() : pCaja->m_aIdiomas.first();
}
