#pragma once
#include "model/values/vcstringsmapidiomas.h"
#include "shell/browsers/vlineeditbrowser.h"

class VCEditIdiomas;
class VCMapCaja;

// Field for a text in several languages. The user edits the text of the current language in the line, which shows another
// language if that text is missing. The button opens an editor for all languages.
class VCEditBrowserIdiomas : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserIdiomas(QWidget *pParent = nullptr);

    void setIdiomas(QList<QLocale> const &idiomas);
    void setIdiomas(VCMapCaja const *pCaja);
    void setStringsMapIdiomas(VCStringsMapIdiomas const &textos);
    VCStringsMapIdiomas const &getStringsMapIdiomas();
    void copiaEditToCurrentIdioma();
    void Propone(QString const &szTexto);                    // shows a suggestion, selected so that typing replaces it
    bool SiguePropuesto() const { return !text().isEmpty() && text() == m_szPropuesto; }
    void onPressBrowser() override;

public slots:
    void setText(QString const &szTexto);
    void onIdiomasChanged(VCStringsMapIdiomas const &textos);

private:
    int GetClaveTecleada() const;

    VCEditIdiomas *m_pPopup = nullptr;                       // child; created when first used, deleted if the languages change
    VCStringsMapIdiomas m_textos;
    QList<QLocale> m_aIdiomas;
    QString m_szPropuesto;
    int m_nClaveLinea = 0;                                   // key of the language whose text the user edits
    int m_nClaveDeOtro = 0;                                  // key of the language of m_szDeOtro
    // Text of another language, shown because the edited one has none. It stays in its own language only, and is
    // deleted there if the user empties the line.
    QString m_szDeOtro;
};
