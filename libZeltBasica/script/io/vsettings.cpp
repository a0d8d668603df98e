#include "vsettings.h"
#include "processes/huellas.h"
#include "script/registraclase.h"
#include <algorithm>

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

// Replaces objects by empty values. QSettings can't save objects, and would return their
// pointers even after they are deleted.
static QVariant SinObjetos(QVariant const &valor)
{
    if (valor.userType() == QMetaType::QVariantList) {
        QVariantList lista = valor.toList();
        std::transform(lista.begin(), lista.end(), lista.begin(), SinObjetos);
        return lista;
    }
    if (valor.userType() == QMetaType::QVariantMap) {
        QVariantMap mapa = valor.toMap();
        std::transform(mapa.begin(), mapa.end(), mapa.begin(), SinObjetos);
        return mapa;
    }
    return valor.canConvert<QObject *>() ? QVariant() : valor;
}

void VSettings::setValue(QString const &szKey, QVariant const &value)
{
    CambiaAjuste(m_settings, szKey, SinObjetos(value));
}
