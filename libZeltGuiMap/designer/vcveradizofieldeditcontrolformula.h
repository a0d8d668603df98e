#pragma once
#include "designer/host/vcveradizofieldeditcontrol.h"

class VFormulaEditBrowser;

// Edits a column that is a formula for the table of the selected data source. A button opens the formula editor.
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
