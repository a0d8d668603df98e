/*
 * Converts the variables and system values that a script reads into the types it asks for.
 * VCVariablesScript gets each variable from BuscaVariable, and VCValoresScript gets system values
 * from the calculator that GetEvaluador returns; derived classes decide where both come from.
 * Neither a missing variable nor a missing calculator is an error: the script gets a default or a
 * converted empty text.
 */
#include "vcvariablesscript.h"
#include "formula/vccalculador.h"

// Valor can't be deduced from the arguments, so each call names it. A null pDato never reaches the
// lambda and gives Valor(): 0 for numbers, an empty string, or an invalid date or time.
template <typename Valor, typename Lee>
static Valor LeeVariable(VCDato const *pDato, Lee lee)
{
    return pDato ? lee(*pDato) : Valor();
}

QString VCVariablesScript::varToString(QString szID) const { return LeeVariable<QString>(BuscaVariable(szID), [](VCDato const &d) { return d.GetTexto(); }); }
double VCVariablesScript::varToDouble(QString szID) const { return LeeVariable<double>(BuscaVariable(szID), [](VCDato const &d) { return d.GetValor().toDouble(); }); }
qint64 VCVariablesScript::varToInt(QString szID) const { return LeeVariable<qint64>(BuscaVariable(szID), [](VCDato const &d) { return d.GetValor().toInt64(); }); }
// Follows varToInt, so a missing variable is 0 and therefore false.
bool VCVariablesScript::varToBool(QString szID) const { return varToInt(szID) != 0; }
QDateTime VCVariablesScript::varToDateTime(QString szID) const { return LeeVariable<QDateTime>(BuscaVariable(szID), [](VCDato const &d) { return d.GetTiempo(); }); }
QDate VCVariablesScript::varToDate(QString szID) const { return LeeVariable<QDate>(BuscaVariable(szID), [](VCDato const &d) { return d.GetFecha(); }); }
QTime VCVariablesScript::varToTime(QString szID) const { return LeeVariable<QTime>(BuscaVariable(szID), [](VCDato const &d) { return d.GetHora(); }); }

VCDato VCValoresScript::ValorSistema(int n) const
{
    VCCalculador *pEvaluador = GetEvaluador();
    // Returns a copy of the system value. The result of GetVariableSistema is dereferenced without
    // a test, so n must be one of the constants of VCCalculador, as in the functions below.
    return pEvaluador ? *pEvaluador->GetVariableSistema(n) : VCDato(QString());
}

// This function and listPos are the general versions; the object theRoot overrides both and asks
// its processor instead.
int VCValoresScript::listSize() const { return ValorSistema(VCCalculador::eListSize).GetValor().toInt32(); }
int VCValoresScript::listPos() const { return ValorSistema(VCCalculador::eListPos).GetValor().toInt32(); }
int VCValoresScript::currentPage() const { return ValorSistema(VCCalculador::ePageCurrent).GetValor().toInt32(); }
int VCValoresScript::lastPage() const { return ValorSistema(VCCalculador::ePageLast).GetValor().toInt32(); }
QString VCValoresScript::userName() const { return ValorSistema(VCCalculador::eUserName).GetTexto(); }
QString VCValoresScript::clientCachePath() const { return ValorSistema(VCCalculador::eCacheClientPath).GetTexto(); }
// Any number other than zero counts as true, not just 1.
bool VCValoresScript::isAdministrator() const { return !ValorSistema(VCCalculador::eIsAdministrator).GetValor().IsZero(); }
double VCValoresScript::serieValue() const { return ValorSistema(VCCalculador::eSerieValue).GetValor().toDouble(); }
double VCValoresScript::serieTotal() const { return ValorSistema(VCCalculador::eSerieTotal).GetValor().toDouble(); }

QVariant VCValoresScript::interchangeDat() const
{
    QVariant valor;
    // GetVariant writes into its argument, so the variant has to exist first. It lets the script
    // receive the value without a fixed type, unlike the functions above.
    ValorSistema(VCCalculador::eInterchangeDat).GetVariant(valor);
    return valor;
}
