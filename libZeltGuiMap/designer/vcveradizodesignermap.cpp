#include "vcveradizodesignermap.h"
#include "browse/pickers/filasselector.h"
#include "model/vcmapobjeto.h"
#include "objetosdeinforme.h"
#include "vcveradizodatasourcecontroltablaproceso.h"
#include "vcveradizofieldeditcontrolformula.h"
#include "vcveradizographpropdlgmodificador.h"
#include <QStandardItemModel>

VCVERadizoFieldEditControl *VCVERadizoDesignerMap::CreateFieldEditControl(bool bEsScript)
{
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

// The designer needs only the names of the columns: each is the formula of a field.
void VCVERadizoDesignerMap::CreateModelosDataSources()
{
    QHash<QString, QAbstractItemModel *> modelos;
    Fuentes fuentes;
    GetItemModels(modelos);
    GetDataSourcesItemsModels(fuentes);
    for (auto const &[szFuente, szIdModelo] : qAsConst(fuentes)) {
        if (modelos.contains(szIdModelo))
            continue;
        QStringList aszColumnas;
        if (VCMapObjeto const *pTabla = ObjetosDeInforme::Tabla(ObjetosDeInforme::TablaDeModelo(szIdModelo))) {
            for (VCMapObjeto const *pCampo : FilasSelector::Hijos(pTabla, EMITipoMapObjeto::Campo))
                aszColumnas.append(QLatin1Char('#') + pCampo->GetIdentificador().GetTexto());
        }
        auto *pModelo = new QStandardItemModel(this);
        pModelo->setHorizontalHeaderLabels(aszColumnas);
        modelos.insert(szIdModelo, pModelo);
        AddItemModel(szIdModelo, pModelo);
    }
}

void VCVERadizoDesignerMap::ComponeDataSourceColumnChart(QString &szTexto, QString const &szFuente, QString const &szProceso,
                                                         QString const &szChart)
{
    szTexto = QStringLiteral("$D{%1.dwDir}//%2;%3").arg(szFuente, szProceso, szChart);
}

void VCVERadizoDesignerMap::DescomponeDataSourceColumnChart(QString const &szTexto, QString &szFuente, QString &szProceso, QString &szChart)
{
    const QLatin1String barras("//");
    const QLatin1Char punto('.'), separador(';');
    if (szTexto.size() < 4 || !szTexto.contains(punto) || !szTexto.contains(barras) || !szTexto.contains(separador))
        return;
    const QString szObjetos = szTexto.section(barras, 1, 1);
    szFuente = szTexto.section(punto, 0, 0).mid(3);
    szProceso = szObjetos.section(separador, 0, 0);
    szChart = szObjetos.section(separador, 1, 1);
}
