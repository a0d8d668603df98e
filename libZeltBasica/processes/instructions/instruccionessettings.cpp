// Instructions for values in the user's settings. Parameters 1 to 3: organisation, application and entry.
#include "model/values/vcdato.h"
#include "processes/huellas.h"
#include "tablainstrucciones.h"
#include <QSettings>

// Calls usa(settings, entry). Does nothing if one of the parameters 1 to 3 is empty.
template <typename Usa>
static void ConEntrada(VCProcesador &proceso, VCMapObjeto const *pInstr, Usa usa)
{
    QString aszDireccion[3];
    for (int n = 0; n < 3; n++) {
        aszDireccion[n] = CalculaTexto(proceso, pInstr, n + 1);
        if (aszDireccion[n].isEmpty())
            return;
    }
    QSettings settings(aszDireccion[0], aszDireccion[1]);
    usa(settings, aszDireccion[2]);
}

static void EjecutaSettingsDeleteKey(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConEntrada(proceso, pInstr, [](QSettings &settings, QString const &szEntrada) { CambiaAjuste(settings, szEntrada, std::nullopt); });
}

static void EjecutaSettingsGetInt(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConEntrada(proceso, pInstr, [&](QSettings &settings, QString const &szEntrada) { GuardaRetorno(proceso, pInstr, 4, settings.value(szEntrada).toInt()); });
}

static void EjecutaSettingsGetString(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConEntrada(proceso, pInstr, [&](QSettings &settings, QString const &szEntrada) { GuardaRetorno(proceso, pInstr, 4, settings.value(szEntrada).toString()); });
}

static void EjecutaSettingsSetInt(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConEntrada(proceso, pInstr, [&](QSettings &settings, QString const &szEntrada) { CambiaAjuste(settings, szEntrada, CalculaEntero(proceso, pInstr, 4)); });
}

static void EjecutaSettingsSetString(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    ConEntrada(proceso, pInstr, [&](QSettings &settings, QString const &szEntrada) { CambiaAjuste(settings, szEntrada, CalculaTexto(proceso, pInstr, 4)); });
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesSettings[] = {
    {EMIComandoInstruccion::SettingsDeleteKey, EjecutaSettingsDeleteKey},
    {EMIComandoInstruccion::SettingsGetInt, EjecutaSettingsGetInt},
    {EMIComandoInstruccion::SettingsGetString, EjecutaSettingsGetString},
    {EMIComandoInstruccion::SettingsSetInt, EjecutaSettingsSetInt},
    {EMIComandoInstruccion::SettingsSetString, EjecutaSettingsSetString},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesSettings(aInstruccionesSettings);
