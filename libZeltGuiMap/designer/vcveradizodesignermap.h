#pragma once
#include <QString>

// What the designer of an application's reports and the client's runs agree on.
class VCVERadizoDesignerMap
{
public:
    static constexpr char ClaseChart[] = "KorlanChart";  // of the graph items that draw one of the application's charts

    // The text of such an item: "$D{source.dwDir}//process;chart". It is stored in report files. The process may be empty.
    static void ComponeDataSourceColumnChart(QString &szTexto, QString const &szFuente, QString const &szProceso, QString const &szChart);
    // Any other text leaves the three untouched.
    static void DescomponeDataSourceColumnChart(QString const &szTexto, QString &szFuente, QString &szProceso, QString &szChart);
};
