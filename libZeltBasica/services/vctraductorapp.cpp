/*
 * Switches the program's texts between languages with one QTranslator for each registered
 * catalogue. The Add methods only create empty translators under their names. SetCurrentLocale()
 * then takes each one out of the application, loads it through CargaTraductor() and installs it
 * again if that succeeds.
 */
#include "vctraductorapp.h"
#include <QCoreApplication>
#include <QDir>
#include <QTranslator>

// Indexed by ELibreria, so the order must match the enum; the assertion below checks only the
// number. CargaTraductor() also needs the entries up to veradizo to come first.
static const char *const apszLibrerias[] = {
    "qtbase", "qtscript", "qtwebengine", "qtdeclarative", "qtquickcontrols", "qtxmlpatterns", "translations/grid/", "veradizo",
    "ZeltBasica", "ZeltGui", "ZeltGuiMap", "ZeltRun", "ZeltServer", "ZeltClientAdmin", "ZeltClientRunGui"
};
static_assert(std::size(apszLibrerias) == VCTraductorApp::eZeltClientRunGui + 1, "a name for each library");

VCTraductorApp::VCTraductorApp() : m_aIdiomas {QLocale(QLocale::Spanish), QLocale(QLocale::English)}
{
}

VCTraductorApp::~VCTraductorApp()
{
    BorraMapFicherosIdiomas();
}

void VCTraductorApp::AddLibreria(ELibreria eLibreria)
{
    AddFicheroIdiomas(QLatin1String(apszLibrerias[eLibreria]), false);
}

void VCTraductorApp::AddLibrerias(QList<ELibreria> const &aeLibrerias)
{
    for (ELibreria eLibreria : aeLibrerias)
        AddLibreria(eLibreria);
}

void VCTraductorApp::AddFicheroIdiomas(QString const &szNombre, bool bIdiomas)
{
    // For a new name take() returns null, and delete does nothing. A name that is added again gets
    // a fresh, empty translator.
    delete m_traductores.take(szNombre);
    m_traductores.insert(szNombre, new QTranslator);
    if (!bIdiomas)
        return;
    const QStringList aszFicheros = QDir(m_szPath).entryList({szNombre + QLatin1String("*.qm")}, QDir::Files, QDir::Unsorted);
    for (QString szIdioma : aszFicheros) {
        // With the name ZeltRun, ZeltRun_fr.qm becomes fr.
        szIdioma.remove(szNombre + QLatin1Char('_')).remove(QLatin1String(".qm"));
        const QLocale locale(szIdioma);
        if (!m_aIdiomas.contains(locale))
            m_aIdiomas.append(locale);
    }
}

void VCTraductorApp::AddFicherosIdiomas(QStringList const &aszNombres, bool bIdiomas)
{
    for (QString const &szNombre : aszNombres)
        AddFicheroIdiomas(szNombre, bIdiomas);
}

void VCTraductorApp::BorraMapFicherosIdiomas()
{
    qDeleteAll(m_traductores);                           // the destructor removes it from the application
    m_traductores.clear();
}

// Loads a catalogue. Also returns true if there is none for Spanish, the language of the source texts, or none for
// English from Qt, the grid or the report engine.
bool VCTraductorApp::CargaTraductor(QString const &szNombre, QTranslator *pTraductor, QLocale const &locale) const
{
    // For es_ES, ZeltGui gives ZeltGui_es_es, and translations/grid/ gives
    // translations/grid/es_es. If there is no such file, QTranslator::load() shortens the name at
    // its last underscore or dot, so ZeltGui_es.qm is found too.
    const QString szFichero = szNombre + QLatin1String(szNombre.endsWith(QLatin1Char('/')) ? "" : "_") + locale.name().toLower();
    if (pTraductor->load(szFichero, m_szPath) || pTraductor->load(QLatin1String(":/Resources/") + szFichero))
        return true;
    const auto pFinAjenas = apszLibrerias + eVeradizo + 1;
    const bool bAjena = std::find(apszLibrerias, pFinAjenas, szNombre) != pFinAjenas;
    return locale.language() == QLocale::Spanish || (bAjena && locale.language() == QLocale::English);
}

bool VCTraductorApp::SetCurrentLocale(QLocale const &locale)
{
    // Stays false if no catalogue is registered, and the current locale is then kept.
    bool bHecho = false;
    for (auto it = m_traductores.cbegin(); it != m_traductores.cend(); ++it) {
        QCoreApplication::removeTranslator(it.value());
        bHecho = CargaTraductor(it.key(), it.value(), locale);
        if (bHecho)
            QCoreApplication::installTranslator(it.value());
    }
    if (bHecho)
        m_localeCurrent = locale;
    return bHecho;
}
