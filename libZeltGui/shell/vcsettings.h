#pragma once
#include <QSettings>

// Settings of the user for this program. Create it on the stack for one operation.
class VCSettings : public QSettings
{
public:
    explicit VCSettings(QString const &szGrupo = QString());
};

// Calls QWidget::restoreGeometry(), but refuses damaged data by which the window would be far larger than all
// screens. False: the geometry wasn't restored.
bool RestauraGeometria(QWidget *pVentana, QByteArray const &baGeometria);
