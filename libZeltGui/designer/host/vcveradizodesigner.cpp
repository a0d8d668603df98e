#include "vcveradizodesigner.h"
#include <QSettings>

void VCVERadizoDesigner::ComponerIdModelo(QString const &szTabla, QString const &szProceso, QString const &szOrden, QString &szId)
{
    szId = QStringList {szTabla, szProceso, szOrden}.join(QLatin1Char(';'));
}

void VCVERadizoDesigner::DescomponerIdModelo(QString const &szId, QString &szTabla, QString &szProceso, QString &szOrden)
{
    const QStringList partes = szId.split(QLatin1Char(';'));
    szTabla = partes.first();
    szProceso = partes.value(1, szProceso);
    szOrden = partes.value(2, szOrden);
}

// "ZintPath" is the key's older name.
QString VCVERadizoDesigner::GetZintPath()
{
    const QSettings ajustes(QStringLiteral("Korlan"), QStringLiteral("ExtReport"));
    const QString szCarpeta = ajustes.value(QStringLiteral("zintdir"), ajustes.value(QStringLiteral("ZintPath"))).toString();
    return szCarpeta.isEmpty() || szCarpeta.endsWith(QLatin1Char('/')) ? szCarpeta : szCarpeta + QLatin1Char('/');
}
