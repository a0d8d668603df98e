#pragma once
#include <QSettings>

// The user's preferences of this program. Made on the stack for one operation.
class VCSettings : public QSettings
{
public:
    explicit VCSettings(QString const &szGrupo = QString());
};

// As QWidget::restoreGeometry(), which takes what is stored at its word: a damaged one, far larger than all screens, is refused.
bool RestauraGeometria(QWidget *pVentana, QByteArray const &baGeometria);
