#pragma once
#include "model/values/vcidentificadorref.h"
#include "shell/wizards/vcsimplewizard.h"
#include <QPointer>

class QComboBox;
class QListWidget;
class VCComboTree;
class VCMapCaja;
class VCMapObjeto;

// Asks for a kind of chart, then for its table and two fields. Nothing is made before CreateChart.
class VCNuevoChartWizard : public VCSimpleWizard
{
    Q_OBJECT
public:
    VCNuevoChartWizard(VCMapCaja *pCaja, QWidget *pParent);

    VCMapObjeto *CreateChart() const;                     // a new one in the box at each call
    int GetTipoSerie() const;                             // -1 while none is chosen
    // Empty while the last page doesn't exist. The fields come as formulas.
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
    QPointer<QComboBox> m_pTablas;                        // these go with their page
    QPointer<VCComboTree> m_pCategoria;
    QPointer<VCComboTree> m_pValor;
};
