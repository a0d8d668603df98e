#pragma once
#include <QList>
#include <QLocale>
#include <QMap>
#include <QString>

class QTranslator;

// The translations of the interface: a catalogue for each library, all switched together. GUI thread only.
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

    // The folder that is searched before the libraries' resources.
    void SetPathFicherosIdiomas(QString const &szPath) { m_szPath = szPath; }
    // What a program translates is registered first; the next SetCurrentLocale loads it.
    void AddLibreria(ELibreria eLibreria);
    void AddLibrerias(QList<ELibreria> const &aeLibrerias);
    // bIdiomas: the languages that the folder has it in join those on offer.
    void AddFicheroIdiomas(QString const &szNombre, bool bIdiomas);
    void AddFicherosIdiomas(QStringList const &aszNombres, bool bIdiomas);
    void BorraMapFicherosIdiomas();

    // Answers for the catalogue that is last by name, and only then changes GetCurrentLocale.
    bool SetCurrentLocale(QLocale const &locale);
    QLocale const &GetCurrentLocale() const { return m_localeCurrent; }

    QList<QLocale> const &GetIdiomasDisponibles() const { return m_aIdiomas; }
    void SetIdiomasDisponibles(QList<QLocale> const &aIdiomas) { m_aIdiomas = aIdiomas; }

private:
    bool CargaTraductor(QString const &szNombre, QTranslator *pTraductor, QLocale const &locale) const;

    QString m_szPath;                                    // empty: the working folder
    QMap<QString, QTranslator *> m_traductores;          // owned
    QLocale m_localeCurrent;
    QList<QLocale> m_aIdiomas;
};
