#pragma once
#include "designer/host/vcveradizofieldeditcontrol.h"

class VFormulaEditBrowser;

// The column is a formula over the table of the chosen data source: a button opens the formula editor.
class VCVERadizoFieldEditControlFormula : public VCVERadizoFieldEditControl
{
    Q_OBJECT
public:
    VCVERadizoFieldEditControlFormula(bool bEsScript, QWidget *pParent);

    void SetEditorText(QString const &szColumna) override;

public slots:
    void onComboDSItemModelsChanged(int nIndex);

private:
    VFormulaEditBrowser *m_pBrowser;
};
