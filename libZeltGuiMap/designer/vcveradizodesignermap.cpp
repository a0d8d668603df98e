#include "vcveradizodesignermap.h"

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
