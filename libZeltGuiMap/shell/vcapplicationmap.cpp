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
    // The location of the settings depends on these names. Settings must not be read or written before.
    QCoreApplication::setOrganizationName(QStringLiteral("Korlan"));
    QCoreApplication::setApplicationName(szNombre);
    QCoreApplication::setApplicationVersion(QStringLiteral(ZELT_VERSION));
    LeePersonalizacionLogin();
    if (::geteuid() == 0)
        qputenv("QTWEBENGINE_DISABLE_SANDBOX", "1");      // otherwise the web engine ends a program run by root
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

// Selects the language for the texts of a box: the user's if the box has it, otherwise the current
// one, the system's or the first one of the box.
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
