/*
 * Runs the gallery, a window of pages that register themselves through static objects before
 * main() starts. Their constructors fill one shared list, which GetPaginas() sorts on request. The
 * program then either saves pictures of the pages in three languages and ends, or shows the window
 * until it is closed. In both cases the language is set before a window is built, and a change of
 * language builds a new window.
 */
#include "galeria.h"
#include "shell/vcapplication.h"
#include "ventanagaleria.h"
#include <QApplication>
#include <QCommandLineParser>
#include <QDir>
#include <QTranslator>
#include <memory>

static QList<VCPaginaGaleria const *> &Registro()
{
    // Local to the function so that it exists at the first call: the static pages live in other
    // source files, and the order in which those are initialised isn't fixed.
    static QList<VCPaginaGaleria const *> aPaginas;
    return aPaginas;
}

VCPaginaGaleria::VCPaginaGaleria(int nOrden, char const *pszTitulo, QWidget *(*crea)())
    : m_nOrden(nOrden), m_pszTitulo(pszTitulo), m_crea(crea)
{
    Registro().append(this);
}

QList<VCPaginaGaleria const *> VCPaginaGaleria::GetPaginas()
{
    // Sorts the shared list itself. Pages with equal numbers have no guaranteed order among
    // themselves.
    std::sort(Registro().begin(), Registro().end(), [](auto const *p1, auto const *p2) { return p1->m_nOrden < p2->m_nOrden; });
    return Registro();
}

// Spanish is the language of the source texts: only Qt's own need a catalogue.
static void PonIdioma(QString const &szIdioma)
{
    // Static because Qt keeps only a pointer to an installed translator, which must stay alive
    // while in use. Clearing the list destroys the old ones, and each removes itself from the
    // application.
    static std::vector<std::unique_ptr<QTranslator>> aTraductores;
    aTraductores.clear();
    QLocale::setDefault(QLocale(szIdioma == "es" ? "es_ES" : szIdioma == "en" ? "en_US" : "zh_CN"));
    const QStringList aCatalogos = {":/Resources/qtbase_", ":/Resources/ZeltGui_", ":/Resources/ZeltGuiMap_", ":/Resources/Galeria_"};
    for (QString const &szCatalogo : aCatalogos) {
        auto pTraductor = std::make_unique<QTranslator>();
        // A catalogue that doesn't exist for the language is passed over. Qt searches the last one
        // installed first, so the gallery's own texts win over those of Qt.
        if (pTraductor->load(szCatalogo + szIdioma)) {
            QCoreApplication::installTranslator(pTraductor.get());
            aTraductores.push_back(std::move(pTraductor));
        }
    }
}

int main(int argc, char *argv[])
{
    VCApplication::OnInitMain();
    QApplication qtApp(argc, argv);
    VCApplication app("Galeria");
    app.LoadSettings();
    QCommandLineParser opciones;
    opciones.addHelpOption();
    opciones.addOption({"fotos", "Save a picture of each page, in Spanish, English and Chinese, and end.", "folder"});
    opciones.addOption({"idioma", "Language of the texts: es, en or zh_cn.", "language", "es"});
    opciones.process(qtApp);

    if (opciones.isSet("fotos")) {
        if (!QDir().mkpath(opciones.value("fotos")))
            return 1;
        for (QString const &szIdioma : {QStringLiteral("es"), QStringLiteral("en"), QStringLiteral("zh_cn")}) {
            PonIdioma(szIdioma);
            // A new window for each language, since it must be built after PonIdioma(). The first
            // failure ends the program with code 1.
            if (!VCVentanaGaleria().GuardaFotos(opciones.value("fotos"), szIdioma))
                return 1;
        }
        return 0;
    }

    // Declared after qtApp and therefore destroyed before it, as widgets must be.
    std::unique_ptr<VCVentanaGaleria> pVentana;
    // A std::function and not a plain lambda variable, because the body passes the function itself
    // to connect().
    const std::function<void(QString const &)> abre = [&](QString const &szIdioma) {
        PonIdioma(szIdioma);
        // Read before the old window is replaced, so the new one appears in the same place. The
        // first time there is no window, the rectangle is invalid and the default position stays.
        const QRect rect = pVentana ? pVentana->geometry() : QRect();
        pVentana = std::make_unique<VCVentanaGaleria>();
        if (rect.isValid())
            pVentana->setGeometry(rect);
        // Queued: the menu that chose the language belongs to the window that goes.
        QObject::connect(pVentana.get(), &VCVentanaGaleria::idiomaElegido, &qtApp, abre, Qt::QueuedConnection);
        pVentana->show();
    };
    abre(opciones.value("idioma"));
    const int nResultado = qtApp.exec();
    app.SaveSettings();
    return nResultado;
}
