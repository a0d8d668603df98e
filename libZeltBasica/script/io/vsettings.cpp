#include "vsettings.h"
#include "script/registraclase.h"

static QScriptValue mySpecialVSettingsConstructor(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return CedeAlScript(*pMotor, new VSettings(TextoDeArgumento(pContexto, 0), TextoDeArgumento(pContexto, 1)));
}

void registerVSettingsClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VSettings", VSettings::staticMetaObject, mySpecialVSettingsConstructor);
}

VSettings::VSettings(QString const &szOrganizacion, QString const &szAplicacion, QObject *pParent)
    : QObject(pParent)
    , m_settings(szOrganizacion, szAplicacion)
{
}

// An object can't be stored, and its address would be handed out again after its death.
void VSettings::setValue(QString const &szKey, QVariant const &value)
{
    m_settings.setValue(szKey, value.userType() == QMetaType::QObjectStar ? QVariant() : value);
}
