#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCFormula;
class VCMapObjeto;

// A formula in one line; its button opens the formula editor. textChanged and textEdited name boxes as they are stored.
class VFormulaEditBrowser : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VFormulaEditBrowser(QWidget *pParent = nullptr);

    void SetLenguaje(int nLenguaje);
    void setFormula(VCFormula const &formula);
    void setFormula(QString const &szFormula);               // as it is stored
    void getFormula(VCFormula &formula) const;
    QString getFormula() const;

    void onPressBrowser() override;

    VCMapObjeto const *m_pMapTabla = nullptr;                // whose fields are offered
    VCMapObjeto const *m_pMapObjeto = nullptr;               // the formula's owner; the button needs one
    int m_nLenguaje = 0;                                     // VCFormula::ELenguaje
    bool m_bFichasExtension = true;

public slots:
    void OnTextChanged(QString const &szTexto);
    void OnTextEdited(QString const &szTexto);
    void setFormula(int nLenguaje, QString const &szFormula);        // as it is shown

private:
    QString ConIdsDeCaja(QString const &szTexto) const;
};
