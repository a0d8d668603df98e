#pragma once
#include "formula/vcformula.h"
#include "model/values/vcenumlist.h"
#include "model/values/vcidentificadorprimario.h"
#include "shell/browsers/vlineeditbrowser.h"

// Base of the fields that show several formulas in one line. The owner sets the members, then calls ActualizaLineEdit().
class VCEditBrowserFormulas : public VLineEditBrowser
{
    Q_OBJECT
public:
    QString m_szTitulo;                                      // title of the dialog
    VCMapObjeto const *m_pMapTabla = nullptr;
    VCMapObjeto const *m_pMapObjeto = nullptr;

protected:
    explicit VCEditBrowserFormulas(QWidget *pParent);
};

// Field with one formula for each name in m_aszNombres.
class VCEditBrowserFormulaList : public VCEditBrowserFormulas
{
    Q_OBJECT
public:
    explicit VCEditBrowserFormulaList(QWidget *pParent = nullptr) : VCEditBrowserFormulas(pParent) {}

    void ActualizaLineEdit();
    void onPressBrowser() override;

    QStringList m_aszNombres;
    QList<VCFormula> m_aFormulas;
};

// Field with pairs of an identifier and its formula.
class VCEditBrowserFormulaIdentificadorList : public VCEditBrowserFormulas
{
    Q_OBJECT
public:
    explicit VCEditBrowserFormulaIdentificadorList(QWidget *pParent = nullptr) : VCEditBrowserFormulas(pParent) {}

    void ActualizaLineEdit();
    void onPressBrowser() override;

    VCEnumList m_candidatos;                                 // identifiers to choose from, as VCIdentificadorPrimario
    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aPares;
};
