/*
 * Connects the report designer to the application's objects. It creates the controls that edit
 * fields and data sources, passing on the box where they need it, and gives the data sources
 * models that describe the columns of their tables. It also converts between the parts of a chart
 * reference and the single text that a report stores for it.
 */
#include "vcveradizodesignermap.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/campo.h"
#include "designer/data/verddatasourcetree.h"
#include "model/vcmapobjeto.h"
#include "objetosdeinforme.h"
#include "vcveradizodatasourcecontroltablaproceso.h"
#include "vcveradizofieldeditcontrolformula.h"
#include "vcveradizographpropdlgmodificador.h"
#include <QStandardItemModel>

VCVERadizoFieldEditControl *VCVERadizoDesignerMap::CreateFieldEditControl(bool bEsScript)
{
    // Created without a parent, so the caller has to give it one or delete it.
    return new VCVERadizoFieldEditControlFormula(bEsScript, nullptr);
}

VCVERadizoDatasourceControl *VCVERadizoDesignerMap::CreateDatasourceControl()
{
    return new VCVERadizoDatasourceControlTablaProceso(m_pCaja, nullptr);
}

void VCVERadizoDesignerMap::ModificaGraphPropDialog(QWidget *pDialogo)
{
    new VCVERadizoGraphPropDlgModificador(this, pDialogo, m_pCaja);
}

static VERadizoData::DataType TipoDeColumna(VCMapObjeto const *pCampo)
{
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Numerico:
    case EMITipoCampo::FormulaNumerica:
        return VERadizoData::Numeric;
    case EMITipoCampo::Fecha:
    case EMITipoCampo::FormulaFecha:
        return VERadizoData::Date;
    case EMITipoCampo::Tiempo:
    case EMITipoCampo::FormulaTiempo:
        return VERadizoData::DateTime;
    case EMITipoCampo::Hora:
        return VERadizoData::Time;
    case EMITipoCampo::Booleano:
        return VERadizoData::Boolean;
    // Types not listed above become text columns.
    default:
        return VERadizoData::Text;
    }
}

// Creates models without rows. The designer only needs the names of the columns, which are
// formulas of fields, their data types and decimals.
void VCVERadizoDesignerMap::CreateModelosDataSources()
{
    QHash<QString, QAbstractItemModel *> modelos;
    Fuentes fuentes;
    GetItemModels(modelos);
    GetDataSourcesItemsModels(fuentes);
    for (auto const &[szFuente, szIdModelo] : qAsConst(fuentes)) {
        // Sources with the same id share one model, since the insert below makes the second one
        // skip. Models that the designer already has are kept.
        if (modelos.contains(szIdModelo))
            continue;
        auto *pModelo = new QStandardItemModel(this);
        // If the table isn't loaded, the model is still registered, but without columns.
        if (VCMapObjeto const *pTabla = ObjetosDeInforme::Tabla(ObjetosDeInforme::TablaDeModelo(szIdModelo))) {
            for (VCMapObjeto const *pCampo : FilasSelector::Hijos(pTabla, EMITipoMapObjeto::Campo)) {
                auto *pColumna = new QStandardItem(QLatin1Char('#') + pCampo->GetIdentificador().GetTexto());
                pColumna->setData(TipoDeColumna(pCampo), VERDDataSourceTree::DataTypeRole);
                pColumna->setData(int(GetDecimalesCampo(pCampo)), VERDDataSourceTree::DecimalsRole);
                // The column count is the next free index, and setting the header raises it by
                // one: the first field goes to 0, the second to 1.
                pModelo->setHorizontalHeaderItem(pModelo->columnCount(), pColumna);
            }
        }
        modelos.insert(szIdModelo, pModelo);
        AddItemModel(szIdModelo, pModelo);
    }
}

void VCVERadizoDesignerMap::ComponeDataSourceColumnChart(QString &szTexto, QString const &szFuente, QString const &szProceso,
                                                         QString const &szChart)
{
    // Source "Ventas", process "P1" and chart "C1" give "$D{Ventas.dwDir}//P1;C1". Without a
    // process the end is "//;C1".
    szTexto = QStringLiteral("$D{%1.dwDir}//%2;%3").arg(szFuente, szProceso, szChart);
}

void VCVERadizoDesignerMap::DescomponeDataSourceColumnChart(QString const &szTexto, QString &szFuente, QString &szProceso, QString &szChart)
{
    const QLatin1String barras("//");
    const QLatin1Char punto('.'), separador(';');
    if (szTexto.size() < 4 || !szTexto.contains(punto) || !szTexto.contains(barras) || !szTexto.contains(separador))
        return;
    const QString szObjetos = szTexto.section(barras, 1, 1);
    // For "$D{Ventas.dwDir}//P1;C1" the part before the first dot is "$D{Ventas", and mid(3) drops
    // the "$D{". The part after the slashes, "P1;C1", is then split at the semicolon.
    szFuente = szTexto.section(punto, 0, 0).mid(3);
    szProceso = szObjetos.section(separador, 0, 0);
    szChart = szObjetos.section(separador, 1, 1);
}
