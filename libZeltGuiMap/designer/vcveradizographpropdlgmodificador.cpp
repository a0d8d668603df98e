/*
 * Lets the user pick a chart through three dependent combo boxes while the graph item's source
 * type is a data source. The choices flow downwards: the data source gives a table, the table
 * gives the processes, and the table or the chosen process's destination gives the charts. After a
 * change the selections are composed into one string and written to the "text" line edit, which
 * holds the value. The constructor goes the other way: it takes that string apart to set the first
 * selections, and connects the signals only afterwards.
 */
#include "vcveradizographpropdlgmodificador.h"
#include "objetosdeinforme.h"
#include "report/items/veradizoitem.h"
#include "vcveradizodesignermap.h"
#include <QComboBox>
#include <QFormLayout>
#include <QLineEdit>

VCVERadizoGraphPropDlgModificador::VCVERadizoGraphPropDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo,
                                                                     VCMapCaja const *pCaja)
    : VCVERadizoDlgModificador(pDesigner, pDialogo), m_pCaja(pCaja), m_pColumna(pDialogo->findChild<QLineEdit *>("text")),
      m_pClase(pDialogo->findChild<QLineEdit *>("classID"))
{
    // Searches only the panel of m_pColumna: the panel for "print when" also has a form with this name.
    auto *pForm = m_pColumna ? m_pColumna->parentWidget()->findChild<QFormLayout *>("formLayout") : nullptr;
    const auto *pComboTipo = pDialogo->findChild<QComboBox *>("comboSourceType");
    // A panel without these widgets is left as it is: the three combo boxes stay null, and no
    // signal is connected to the slots that use them.
    if (!pForm || !pComboTipo || !m_pClase)
        return;
    m_pComboFuentes = AddCombo(pForm, 3, "comboFuentes", VCVERadizoDlgModificador::tr("Origen de datos"));
    m_pComboProcesos = AddCombo(pForm, 4, "comboProcesos", VCVERadizoDlgModificador::tr("Proceso"));
    m_pComboCharts = AddCombo(pForm, 5, "comboCharts", VCVERadizoDlgModificador::tr("Gráfico"));

    QString szFuente, szProceso, szChart;
    VCVERadizoDesignerMap::DescomponeDataSourceColumnChart(m_pColumna->text(), szFuente, szProceso, szChart);
    VCVERadizoDesigner::Fuentes fuentes;
    pDesigner->GetDataSourcesItemsModels(fuentes);
    for (auto const &[szId, szIdModelo] : qAsConst(fuentes))
        m_pComboFuentes->addItem(szId, szIdModelo);
    // findText() returns -1 for a data source that isn't in the list. This becomes 0, so the first
    // entry is selected.
    m_pComboFuentes->setCurrentIndex(std::max(m_pComboFuentes->findText(szFuente), 0));
    // The order matters: the processes depend on the selected data source, and the charts on the
    // selected process.
    CargaComboProcesos(szProceso);
    CargaComboCharts(szChart);
    UpdateInterfaz();

    // Connecting only now keeps the filling above from rewriting the text of m_pColumna.
    const auto cambia = qOverload<int>(&QComboBox::currentIndexChanged);
    connect(pComboTipo, cambia, this, &VCVERadizoGraphPropDlgModificador::UpdateInterfaz);
    connect(m_pComboFuentes, cambia, this, &VCVERadizoGraphPropDlgModificador::onComboDSItemModelsChanged);
    connect(m_pComboProcesos, cambia, this, &VCVERadizoGraphPropDlgModificador::onComboProcesosChanged);
    connect(m_pComboCharts, cambia, this, &VCVERadizoGraphPropDlgModificador::onComboChartsChanged);
}

QComboBox *VCVERadizoGraphPropDlgModificador::AddCombo(QFormLayout *pForm, int nFila, char const *pszNombre, QString const &szRotulo)
{
    auto *pCombo = new QComboBox;
    pCombo->setObjectName(QLatin1String(pszNombre));
    pForm->insertRow(nFila, szRotulo, pCombo);
    // The first combo box follows m_pColumna in the tab order, and each later one follows the
    // combo box before it. This works because the label is added to the list before its combo box,
    // so last() is a combo box.
    QWidget::setTabOrder(m_apPropios.isEmpty() ? m_pColumna : m_apPropios.last(), pCombo);
    m_apPropios << pForm->labelForField(pCombo) << pCombo;
    return pCombo;
}

QString VCVERadizoGraphPropDlgModificador::GetTablaDeFuente() const
{
    // The visible text is the identifier of the data source; the item data is that of its model,
    // from which the table is found.
    return ObjetosDeInforme::TablaDeModelo(m_pComboFuentes->currentData().toString());
}

void VCVERadizoGraphPropDlgModificador::CargaComboProcesos(QString const &szProceso)
{
    ObjetosDeInforme::CargaCombo(m_pComboProcesos, VCVERadizoDlgModificador::tr(".Ninguno"),
                                 ObjetosDeInforme::ProcesosDeFicha(m_pCaja, GetTablaDeFuente()), szProceso);
}

void VCVERadizoGraphPropDlgModificador::CargaComboCharts(QString const &szChart)
{
    const QString szProceso = ObjetosDeInforme::Elegido(m_pComboProcesos);
    // Without a process the charts are those for the data source's own table, otherwise those for
    // the table that the process leads to.
    const QString szTabla = szProceso.isEmpty() ? GetTablaDeFuente() : ObjetosDeInforme::DestinoDeProceso(szProceso);
    ObjetosDeInforme::CargaCombo(m_pComboCharts, VCVERadizoDlgModificador::tr(".Ninguno"),
                                 ObjetosDeInforme::ChartsDeLista(m_pCaja, szTabla), szChart);
}

void VCVERadizoGraphPropDlgModificador::UpdateInterfaz()
{
    const bool bChart = GetSourceTypeComboValue("comboSourceType") == VERadizoItem::DataSource;
    if (bChart)
        m_pClase->setText(QLatin1String(VCVERadizoDesignerMap::ClaseChart));
    m_pClase->setEnabled(!bChart);
    // Hidden widgets keep working: "text" still receives the composed value while the combo boxes
    // stand in for it.
    for (char const *pszNombre : {"label_2", "text", "label_4", "graphDef"}) {
        if (auto *pWidget = m_pColumna->parentWidget()->findChild<QWidget *>(pszNombre))
            pWidget->setVisible(!bChart);
    }
    for (QWidget *pWidget : qAsConst(m_apPropios))
        pWidget->setVisible(bChart);
}

void VCVERadizoGraphPropDlgModificador::ActualizaDataSourceColumn()
{
    QString szColumna;
    VCVERadizoDesignerMap::ComponeDataSourceColumnChart(szColumna, m_pComboFuentes->currentText(),
                                                        ObjetosDeInforme::Elegido(m_pComboProcesos),
                                                        ObjetosDeInforme::Elegido(m_pComboCharts));
    m_pColumna->setText(szColumna);
}

void VCVERadizoGraphPropDlgModificador::onComboDSItemModelsChanged(int)
{
    // The former process belongs to the former table, so none is preselected. The direct call
    // below updates the charts and the text even if the index of the process combo box stays the
    // same and it sends no signal.
    CargaComboProcesos(QString());
    onComboProcesosChanged(0);
}

void VCVERadizoGraphPropDlgModificador::onComboProcesosChanged(int)
{
    CargaComboCharts(QString());
    ActualizaDataSourceColumn();
}

void VCVERadizoGraphPropDlgModificador::onComboChartsChanged(int)
{
    ActualizaDataSourceColumn();
}
