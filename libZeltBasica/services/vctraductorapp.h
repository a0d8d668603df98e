#pragma once
#include <QList>
#include <QLocale>
#include <QMap>
#include <QString>

class QTranslator;

// Translates the user interface. Each library has a catalogue; all are switched together. GUI thread only.
class VCTraductorApp
{
public:
    enum ELibreria {
        eQtBase, eQtScript, eQtWebEngine, eQtDeclarative, eQtQuickControls, eQtXmlPatterns, eGrid, eVeradizo,
        eZeltBasica, eZeltGui, eZeltGuiMap, eZeltRun, eZeltServer, eZeltClientAdmin, eZeltClientRunGui
    };

    VCTraductorApp();
    virtual ~VCTraductorApp();
    VCTraductorApp(VCTraductorApp const &) = delete;
    VCTraductorApp &operator=(VCTraductorApp const &) = delete;

    // Sets the folder in which catalogues are searched before the resources.
    void SetPathFicherosIdiomas(QString const &szPath) { m_szPath = szPath; }
    // Register the catalogues that a program needs. The next SetCurrentLocale() loads them.
    void AddLibreria(ELibreria eLibreria);
    void AddLibrerias(QList<ELibreria> const &aeLibrerias);
    // bIdiomas: adds the languages for which the folder has this catalogue to the available ones.
    void AddFicheroIdiomas(QString const &szNombre, bool bIdiomas);
    void AddFicherosIdiomas(QStringList const &aszNombres, bool bIdiomas);
    void BorraMapFicherosIdiomas();

    // Loads the catalogues for a language. False: the last catalogue, in the order of their names, is
    // missing. GetCurrentLocale() then stays unchanged.
    bool SetCurrentLocale(QLocale const &locale);
    QLocale const &GetCurrentLocale() const { return m_localeCurrent; }

    QList<QLocale> const &GetIdiomasDisponibles() const { return m_aIdiomas; }
    void SetIdiomasDisponibles(QList<QLocale> const &aIdiomas) { m_aIdiomas = aIdiomas; }

private:
    bool CargaTraductor(QString const &szNombre, QTranslator *pTraductor, QLocale const &locale) const;

    QString m_szPath;                                    // empty: the current folder
    QMap<QString, QTranslator *> m_traductores;          // owned
    QLocale m_localeCurrent;
    QList<QLocale> m_aIdiomas;
};
