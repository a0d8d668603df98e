#pragma once
#include "model/values/vcidentificadorref.h"
#include "shell/wizards/vcsimplewizard.h"
#include <QPointer>

class QComboBox;
class QListWidget;
class VCComboTree;
class VCMapCaja;
class VCMapObjeto;

// Asks the user for the kind of a new chart, its table and two fields. CreateChart() creates the chart.
class VCNuevoChartWizard : public VCSimpleWizard
{
    Q_OBJECT
public:
    VCNuevoChartWizard(VCMapCaja *pCaja, QWidget *pParent);

    VCMapObjeto *CreateChart() const;                     // adds a new chart to the box at each call
    int GetTipoSerie() const;                             // -1: none selected
    // Empty before the last page exists. Fields are returned as formulas.
    VCIdentificadorRef GetIdTabla() const;
    QString GetIdCampoCategoria() const;
    QString GetIdCampoValor() const;

protected:
    QWidget *createPage(int nPaso) override;

private:
    QWidget *CreaPaginaTipos();
    QWidget *CreaPaginaCampos();
    void onTablasChanged();

    VCMapCaja *m_pCaja;
    QListWidget *m_pTipos = nullptr;
    QPointer<QComboBox> m_pTablas;                        // these three are deleted with their page
    QPointer<VCComboTree> m_pCategoria;
    QPointer<VCComboTree> m_pValor;
};
