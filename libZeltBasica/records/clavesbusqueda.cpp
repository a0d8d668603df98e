/*
 * Turns the values of a search into the bytes of an index key. The index, simple or complex,
 * supplies the format of each part; ConstruyeClave packs the values and joins them, as a prefix or
 * filled up to the key's full length. CalcularPrefijos and CalcularLimites then let
 * AnadeSinEscribir add the keys in which a signed number is still zero bytes, so a search needs
 * every element of the list they return.
 */
#include "clavesbusqueda.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include <algorithm>

using EConversion = EMIConversionParteIndice;

// If the part takes a field as it is, type, decimals and sign are the field's; otherwise the
// conversion selects the type, and decimals and sign are the part's own. The length is the part's
// in both cases.
static VCFormaValor Forma(EMIModoParteIndice eModo, EConversion eConversion, VCMapObjeto const *pCampo, int nLongitud, int nDecimales, bool bSigno)
{
    if (eConversion == EConversion::Ninguna && eModo != EMIModoParteIndice::Formula && pCampo)
        return {GetTipoCampo(pCampo), nLongitud, GetDecimalesCampo(pCampo), GetSignoCampo(pCampo)};
    // The conversion's number is the index here, so the order must follow
    // EMIConversionParteIndice. Numbers from 9 up give the first type.
    static constexpr EMITipoCampo aeTipos[] = {
        EMITipoCampo::AlfaLatin1, EMITipoCampo::Numerico, EMITipoCampo::Fecha, EMITipoCampo::Hora, EMITipoCampo::Tiempo,
        EMITipoCampo::Alfa256, EMITipoCampo::Alfa128, EMITipoCampo::Alfa64, EMITipoCampo::Alfa40
    };
    const size_t nConversion = size_t(eConversion);
    return {aeTipos[nConversion < std::size(aeTipos) ? nConversion : 0], nLongitud, nDecimales, bSigno};
}

VCFormaValor GetFormaParte(VCMapObjeto const *pParte)
{
    return Forma(GetModoParteIndice(pParte), GetConversionParteIndice(pParte), GetMapCampoParte(pParte), GetLongitudRealParte(pParte),
                 GetDecimalesParteIndice(pParte), GetSignoParteIndice(pParte));
}

VCFormaValor GetFormaParteComplejo(VCMapObjeto const *pParte)
{
    return Forma(GetModoParteIndiceComplejo(pParte), GetConversionParteIndiceComplejo(pParte), GetMapCampoParteIndiceComplejo(pParte),
                 GetLongitudRealParteIndiceComplejo(pParte), GetDecimalesParteIndiceComplejo(pParte), GetSignoParteIndiceComplejo(pParte));
}

// formas has an element for each value. Returns -1 and leaves clave unchanged if a value can't be stored in its part.
static unsigned int ConstruyeClave(QList<VCFormaValor> const &formas, int nLongitud, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo)
{
    // Collected apart, so that clave is still unchanged if a later value fails.
    QByteArray partes;
    for (int i = 0; i < formas.size(); i++) {
        QByteArray parte(qMax(0, formas.at(i).nLongitud), '\0');
        if (!EmpaquetaDato(valores.at(i), formas.at(i), parte.data(), eModo != eBusParcial))
            return unsigned(-1);
        partes += parte;
    }
    // A prefix ends with the last value given. Other keys are cut or filled to nLongitud: 6 bytes
    // of parts in a key of 10 are followed by four 0xFF for the upper limit, otherwise by four
    // zeros.
    if (eModo != eBusParcial) {
        partes.truncate(nLongitud);
        partes.append(nLongitud - partes.size(), eModo == eBusLimiteSuperior ? '\xFF' : '\0');
    }
    clave = partes;
    return unsigned(clave.size());
}

// Returns the formats of the parts that a search uses. If an index has alternative first parts (MultiplesClaves), these are
// the first alternative and the common parts.
template <typename Parte>
static QList<VCFormaValor> FormasBuscadas(EMITipoIndice eTipo, int nClaves, int nPartes, int nValores, Parte forma)
{
    const int nAlternativas = eTipo == EMITipoIndice::MultiplesClaves ? qBound(1, nClaves, qMax(1, nPartes)) : 1;
    const int nBuscadas = qMin(nPartes, PartesParaBuscar(eTipo, nPartes, nClaves));
    QList<VCFormaValor> formas;
    // The first value uses part 0 and the next ones skip the other alternatives: with 3
    // alternatives and 5 parts, values 0, 1, 2 use parts 0, 3, 4. Values beyond the searched parts
    // get no format, and ConstruyeClave ignores them.
    for (int i = 0; i < qMin(nBuscadas, nValores); i++)
        formas.append(forma(i ? i + nAlternativas - 1 : 0));
    return formas;
}

static bool EsComplejo(VCMapObjeto const *pIndice) { return pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo; }

static QList<VCFormaValor> FormasBuscadas(VCMapObjeto const *pIndice, int nValores)
{
    return EsComplejo(pIndice)
        ? FormasBuscadas(GetTipoIndiceComplejo(pIndice), GetNumeroClavesIndiceComplejo(pIndice), NumeroPartesIndiceComplejo(pIndice), nValores,
                         [pIndice](int i) { return GetFormaParteComplejo(GetParteIndiceComplejo(pIndice, i)); })
        : FormasBuscadas(GetTipoIndice(pIndice), GetNumeroClavesIndice(pIndice), NumeroPartesIndice(pIndice), nValores,
                         [pIndice](int i) { return GetFormaParte(GetParteIndice(pIndice, i)); });
}

static unsigned int ConstruyeClave(VCMapObjeto const *pIndice, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo)
{
    const int nLongitud = EsComplejo(pIndice) ? GetLongitudClaveIndiceComplejo(pIndice) : GetLongitudClaveIndice(pIndice);
    return ConstruyeClave(FormasBuscadas(pIndice, valores.size()), nLongitud, valores, clave, eModo);
}

unsigned int CalcularBufferClave(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores,
                                 QByteArray &clave, E_ModoBus eModo)
{
    VCMapObjeto const *pIndice = pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice);
    return pIndice ? ConstruyeClave(pIndice, valores, clave, eModo) : unsigned(-1);
}

unsigned int CalcularBufferClaveIC(VCMapObjeto const *pIndice, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo)
{
    return ConstruyeClave(pIndice, valores, clave, eModo);
}

// --- Signed numbers that were never set --------------------------------------------------------------------------------

// For each signed number: if the ranges include the value 0, adds ranges with zero bytes in its place.
static void AnadeSinEscribir(QList<VCFormaValor> const &formas, QList<VCTramoClaves> &tramos)
{
    int nLugar = 0;
    for (VCFormaValor const &forma : formas) {
        const int nParte = qMax(0, forma.nLongitud);
        const QByteArray sinEscribir(nParte, '\0');
        QByteArray cero(sinEscribir);
        if (forma.eTipo == EMITipoCampo::Numerico && forma.bSigno && EmpaquetaDato(VCDato(0), forma, cero.data(), true)) {
            // Writes zero bytes over the number in one limit. If the limit was exactly 0 there,
            // the parts behind it still bind and stay. Otherwise the range includes all values
            // behind: from (-5, 7) to (0, 4), the new lower limit goes on with zero bytes and the
            // new upper one keeps 4.
            const auto pon = [&](QByteArray &clave, char cResto) {
                const bool bEnElLimite = clave.mid(nLugar, nParte) == cero;
                clave.replace(nLugar, nParte, sinEscribir);
                if (!bEnElLimite)
                    std::fill(clave.begin() + nLugar + nParte, clave.end(), cResto);
            };
            // Goes through a copy, because the loop appends. Ranges added for earlier numbers are
            // included, so a prefix with two signed zeros grows to 4.
            for (VCTramoClaves otros : QList<VCTramoClaves>(tramos)) {
                const QByteArray desde = otros.first.mid(nLugar, nParte);
                // Nothing to add if the range already begins with the zero bytes, or if 0 lies
                // outside it.
                if (desde == sinEscribir || desde > cero || otros.second.mid(nLugar, nParte) < cero)
                    continue;
                pon(otros.first, '\0');
                pon(otros.second, '\xFF');
                tramos.append(otros);
            }
        }
        nLugar += nParte;
        // The first range is still the one given, since new ones go to the end.
        if (tramos.first().first.left(nLugar) != tramos.first().second.left(nLugar))
            return;                                       // the range contains all values of the next parts
    }
}

QList<QByteArray> CalcularPrefijos(VCMapObjeto const *pIndice, QList<VCDato> const &valores)
{
    QByteArray clave;
    if (ConstruyeClave(pIndice, valores, clave, eBusParcial) == unsigned(-1))
        return {};
    // A prefix is treated as a range with equal limits. Both get the same changes, so the first of
    // each pair is enough below. Without values the result is one empty prefix, not an empty list.
    QList<VCTramoClaves> tramos {{clave, clave}};
    AnadeSinEscribir(FormasBuscadas(pIndice, valores.size()), tramos);
    QList<QByteArray> prefijos;
    for (VCTramoClaves const &par : qAsConst(tramos))
        prefijos.append(par.first);
    return prefijos;
}

QList<VCTramoClaves> CalcularLimites(VCMapObjeto const *pIndice, QList<VCDato> const &desde, QList<VCDato> const &hasta)
{
    VCTramoClaves suyos;
    // The lists may differ in length: parts without a value are zero bytes below and 0xFF above,
    // so {5} to {5} covers every key that starts with 5.
    if (ConstruyeClave(pIndice, desde, suyos.first, eBusLimiteInferior) == unsigned(-1)
        || ConstruyeClave(pIndice, hasta, suyos.second, eBusLimiteSuperior) == unsigned(-1))
        return {};
    QList<VCTramoClaves> tramos {suyos};
    AnadeSinEscribir(FormasBuscadas(pIndice, qMax(desde.size(), hasta.size())), tramos);
    return tramos;
}
