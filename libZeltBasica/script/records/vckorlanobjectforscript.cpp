#include "vckorlanobjectforscript.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include "model/vcgestormensajes.h"
#include "script/info/vcinfotableobjectforscript.h"

// Splits a path that begins with an additional record of a form (FichaExtension) into the identifier of that record and the
// rest. If the table has a field with this identifier, the path begins with the field.
static std::pair<VCIdentificadorPrimario, QString> SeparaExtension(VCCalculador &calculador, QString const &szRuta)
{
    const int nPunto = szRuta.indexOf(QLatin1Char('.'));
    const VCIdentificadorPrimario id(szRuta.left(nPunto));
    VCMapObjeto const *pTabla = calculador.m_pMapTabla;
    if (nPunto <= 0 || (pTabla && pTabla->GetObjeto(EMITipoMapObjeto::Campo, id)) || !calculador.GetMapTabla(id))
        return {VCIdentificadorPrimario(), szRuta};
    return {id, szRuta.mid(nPunto + 1)};
}

// Without a calculator, returns an empty text, which converts to the empty value of every type.
VCDato VCKorlanObjectForScript::Lee(QString const &szRuta) const
{
    if (!m_pCalculador)
        return QString();
    PreparaLectura();
    const auto [idExtension, szCampo] = SeparaExtension(*m_pCalculador, szRuta);
    return m_pCalculador->GetCampo(idExtension, szCampo);
}

template <typename Campo>
VCDato VCKorlanObjectForScript::LeeViejo(Campo const &campo) const
{
    return m_pCalculador ? m_pCalculador->GetOldCampo(campo) : VCDato(QString());
}

template <typename Valor>
Valor VCKorlanObjectForScript::LeePosicion(int nCampo) const
{
    Valor valor {};
    if (m_pCalculador) {
        PreparaLectura();
        m_pCalculador->GetCampo(nCampo, valor);
    }
    return valor;
}

VCMapObjeto const *VCKorlanObjectForScript::GetMapTabla() const { return m_pCalculador ? m_pCalculador->m_pMapTabla : nullptr; }
QObject *VCKorlanObjectForScript::tableInfo() const { return VCInfoTableObjectForScript::De(GetMapTabla()); }

VCDato const *VCKorlanObjectForScript::BuscaVariable(QString const &szID) const
{
    return m_pCalculador ? m_pCalculador->GetVariableLocal(VCIdentificadorPrimario(szID)) : nullptr;
}

QString VCKorlanObjectForScript::fieldToString(QString sz) const { return Lee(sz).GetTexto(); }
double VCKorlanObjectForScript::fieldToDouble(QString sz) const { return Lee(sz).GetValor().toDouble(); }
qint64 VCKorlanObjectForScript::fieldToInt(QString sz) const { return Lee(sz).GetValor().toInt64(); }
bool VCKorlanObjectForScript::fieldToBool(QString sz) const { return fieldToInt(sz) != 0; }
QDateTime VCKorlanObjectForScript::fieldToDateTime(QString sz) const { return Lee(sz).GetTiempo(); }
QDate VCKorlanObjectForScript::fieldToDate(QString sz) const { return Lee(sz).GetFecha(); }
QTime VCKorlanObjectForScript::fieldToTime(QString sz) const { return Lee(sz).GetHora(); }

// Calls pregunta for a field. If the field doesn't exist, a formula gets the exception and reports it. Otherwise the error
// is only logged, because other callers, such as QML pages, can't catch exceptions.
template <typename Pregunta>
bool VCKorlanObjectForScript::SobreCampo(QString const &szRuta, bool bSinCampo, Pregunta pregunta) const
{
    if (!m_pCalculador)
        return bSinCampo;
    PreparaLectura();
    try {
        const auto [idExtension, szCampo] = SeparaExtension(*m_pCalculador, szRuta);
        return (m_pCalculador->*pregunta)(idExtension, szCampo);
    } catch (QString const &szError) {
        if (EsDeFormula())
            throw;
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaErrorLog, szError, QStringLiteral("JavaScript"), VCGestorMensajes::Aviso, 0);
        return bSinCampo;
    }
}

bool VCKorlanObjectForScript::isFieldEmpty(QString sz) const
{
    return SobreCampo(sz, true, qOverload<VCIdentificadorPrimario const &, QString const &>(&VCCalculador::IsEmptyCampo));
}

bool VCKorlanObjectForScript::isFieldModified(QString sz) const
{
    return SobreCampo(sz, false, qOverload<VCIdentificadorPrimario const &, QString const &>(&VCCalculador::HaCambiadoCampo));
}

QString VCKorlanObjectForScript::fieldToString(int n) const { return LeePosicion<QString>(n); }
double VCKorlanObjectForScript::fieldToDouble(int n) const { return LeePosicion<VCDecimal>(n).toDouble(); }
qint64 VCKorlanObjectForScript::fieldToInt(int n) const { return LeePosicion<VCDecimal>(n).toInt64(); }
bool VCKorlanObjectForScript::fieldToBool(int n) const { return fieldToInt(n) != 0; }
QDateTime VCKorlanObjectForScript::fieldToDateTime(int n) const { return LeePosicion<QDateTime>(n); }
QDate VCKorlanObjectForScript::fieldToDate(int n) const { return LeePosicion<QDate>(n); }
QTime VCKorlanObjectForScript::fieldToTime(int n) const { return LeePosicion<QTime>(n); }
bool VCKorlanObjectForScript::isFieldEmpty(int n) const { return !m_pCalculador || m_pCalculador->IsEmptyCampo(n); }
bool VCKorlanObjectForScript::isFieldModified(int n) const { return m_pCalculador && m_pCalculador->HaCambiadoCampo(n); }

QVariant VCKorlanObjectForScript::calcDynamicFormula(QString szCampo) const
{
    QVariant valor;
    int nColumna = 0;
    VCMapObjeto const *pTabla = GetMapTabla();
    VCMapObjeto const *pCampo = pTabla ? GetCampoByIDCompuesto(pTabla, szCampo, nColumna) : nullptr;
    if (pCampo && GetIDTablaEnlazada(pCampo) == pTabla->GetFullID())
        m_pCalculador->Calcular(VCFormula(fieldToString(szCampo))).GetVariant(valor);
    return valor;
}

QString VCKorlanObjectForScript::oldFieldToString(QString sz) const { return LeeViejo(sz).GetTexto(); }
double VCKorlanObjectForScript::oldFieldToDouble(QString sz) const { return LeeViejo(sz).GetValor().toDouble(); }
qint64 VCKorlanObjectForScript::oldFieldToInt(QString sz) const { return LeeViejo(sz).GetValor().toInt64(); }
bool VCKorlanObjectForScript::oldFieldToBool(QString sz) const { return oldFieldToInt(sz) != 0; }
QDateTime VCKorlanObjectForScript::oldFieldToDateTime(QString sz) const { return LeeViejo(sz).GetTiempo(); }
QDate VCKorlanObjectForScript::oldFieldToDate(QString sz) const { return LeeViejo(sz).GetFecha(); }
QTime VCKorlanObjectForScript::oldFieldToTime(QString sz) const { return LeeViejo(sz).GetHora(); }
QString VCKorlanObjectForScript::oldFieldToString(int n) const { return LeeViejo(n).GetTexto(); }
double VCKorlanObjectForScript::oldFieldToDouble(int n) const { return LeeViejo(n).GetValor().toDouble(); }
qint64 VCKorlanObjectForScript::oldFieldToInt(int n) const { return LeeViejo(n).GetValor().toInt64(); }
bool VCKorlanObjectForScript::oldFieldToBool(int n) const { return oldFieldToInt(n) != 0; }
QDateTime VCKorlanObjectForScript::oldFieldToDateTime(int n) const { return LeeViejo(n).GetTiempo(); }
QDate VCKorlanObjectForScript::oldFieldToDate(int n) const { return LeeViejo(n).GetFecha(); }
QTime VCKorlanObjectForScript::oldFieldToTime(int n) const { return LeeViejo(n).GetHora(); }
