/*
 * Opens the settings stored under the application's name, and tests a saved geometry before a
 * window receives it.
 */
#include "vcsettings.h"
#include <QCoreApplication>
#include <QScreen>
#include <QWidget>

VCSettings::VCSettings(QString const &szGrupo)
    : QSettings(QStringLiteral("Korlan"), QCoreApplication::applicationName())
{
    if (!szGrupo.isEmpty())
        beginGroup(szGrupo);
}

bool RestauraGeometria(QWidget *pVentana, QByteArray const &baGeometria)
{
    // Never shown: it takes the data first, so that its sizes can be checked.
    QWidget medida;                                      // only Qt can read the stored data
    if (!medida.restoreGeometry(baGeometria))
        return false;
    // The larger of the current and the normal size in both directions, so one excessive value is
    // enough to refuse.
    const QSize tamano = medida.size().expandedTo(medida.normalGeometry().size());
    return tamano == tamano.boundedTo(pVentana->screen()->virtualSize() * 2) && pVentana->restoreGeometry(baGeometria);
}
