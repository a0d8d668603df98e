#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCFormula;
class VCMapObjeto;

// Field for a formula in one line. Its button opens the formula editor. The text in textChanged and textEdited contains the
// identifiers of boxes instead of their names.
class VFormulaEditBrowser : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VFormulaEditBrowser(QWidget *pParent = nullptr);

    void SetLenguaje(int nLenguaje);
    void setFormula(VCFormula const &formula);
    void setFormula(QString const &szFormula);               // text as stored
    void getFormula(VCFormula &formula) const;
    QString getFormula() const;

    void onPressBrowser() override;

    VCMapObjeto const *m_pMapTabla = nullptr;                // table whose fields are offered
    VCMapObjeto const *m_pMapObjeto = nullptr;               // owner of the formula; null: the button does nothing
    int m_nLenguaje = 0;                                     // VCFormula::ELenguaje
    bool m_bFichasExtension = true;

public slots:
    void OnTextChanged(QString const &szTexto);
    void OnTextEdited(QString const &szTexto);
    void setFormula(int nLenguaje, QString const &szFormula);        // text as shown

private:
    QString ConIdsDeCaja(QString const &szTexto) const;
};
