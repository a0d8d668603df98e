#pragma once
#include "formula/vcformula.h"
#include "model/values/vcenumlist.h"
#include "model/values/vcidentificadorprimario.h"
#include "shell/browsers/vlineeditbrowser.h"

// Base of the fields that show several formulas in a line. The owner fills the members, then calls ActualizaLineEdit.
class VCEditBrowserFormulas : public VLineEditBrowser
{
    Q_OBJECT
public:
    QString m_szTitulo;                                      // of the dialog
    VCMapObjeto const *m_pMapTabla = nullptr;
    VCMapObjeto const *m_pMapObjeto = nullptr;

protected:
    explicit VCEditBrowserFormulas(QWidget *pParent);
};

// A formula for each of some named places.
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

// A formula for any of some identifiers.
class VCEditBrowserFormulaIdentificadorList : public VCEditBrowserFormulas
{
    Q_OBJECT
public:
    explicit VCEditBrowserFormulaIdentificadorList(QWidget *pParent = nullptr) : VCEditBrowserFormulas(pParent) {}

    void ActualizaLineEdit();
    void onPressBrowser() override;

    VCEnumList m_candidatos;                                 // its values are VCIdentificadorPrimario
    QList<QPair<VCIdentificadorPrimario, VCFormula>> m_aPares;
};
