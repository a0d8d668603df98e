#pragma once
#include "model/values/vcstringsmapidiomas.h"
#include "shell/browsers/vlineeditbrowser.h"

class VCEditIdiomas;
class VCMapCaja;

// A text per language: the line edits that of the current one, and shows another where that lacks; the button edits all of them.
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
    int GetClaveTecleada() const;

    VCEditIdiomas *m_pPopup = nullptr;                       // a child, from its first use until the languages change
    VCStringsMapIdiomas m_textos;
    QList<QLocale> m_aIdiomas;
    QString m_szPropuesto;
    int m_nClaveLinea = 0;                                   // whose text is typed
    int m_nClaveDeOtro = 0;                                  // where the text stands that is shown in its place:
    QString m_szDeOtro;                                      // it is stored only there, and goes when the line is emptied
};
