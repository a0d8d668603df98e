#pragma once
#include <QSettings>

class QScriptEngine;

// The user's settings under an organisation and an application that the script names.
class VSettings : public QObject
{
    Q_OBJECT
public:
    VSettings(QString const &szOrganizacion, QString const &szAplicacion, QObject *pParent = nullptr);

public slots:
    void setValue(QString const &szKey, QVariant const &value);
    QVariant value(QString const &szKey, QVariant const &defaultValue = QVariant()) const { return m_settings.value(szKey, defaultValue); }

private:
    QSettings m_settings;
};

void registerVSettingsClass(QScriptEngine *pMotor);
