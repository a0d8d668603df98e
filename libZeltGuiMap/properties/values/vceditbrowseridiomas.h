#pragma once
#include "model/values/vcstringsmapidiomas.h"
#include "shell/browsers/vlineeditbrowser.h"

class VCEditIdiomas;
class VCMapCaja;

// A text per language: the line edits that of the current one, or the one shown in its place; the button all of them.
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
    void Propone(QString const &szTexto);                    // as the focus comes: what is typed next replaces it
    bool SiguePropuesto() const { return !text().isEmpty() && text() == m_szPropuesto; }
    void onPressBrowser() override;

public slots:
    void setText(QString const &szTexto);
    void onIdiomasChanged(VCStringsMapIdiomas const &textos);

private:
    VCEditIdiomas *m_pPopup = nullptr;                       // a child, from its first use until the languages change
    VCStringsMapIdiomas m_textos;
    QList<QLocale> m_aIdiomas;
    QString m_szPropuesto;
    int m_nClaveLinea = 0;                                   // whose text the line holds: emptying it empties no other
};
