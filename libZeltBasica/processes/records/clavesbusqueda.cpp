/*
 * Turns search values into the bytes of an index key, for plain and complex indexes alike. The
 * forms of the index parts that a search uses are listed first, then the values are packed one by
 * one, each in the length of its part, and joined. The result is either a full key, usable as a
 * limit of a range, or a prefix. Failures come back as unsigned(-1) or as an empty list, so
 * callers must test for them.
 */
#include "clavesbusqueda.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include <algorithm>

using EConversion = EMIConversionParteIndice;

// The length comes from the part in both cases. A part that takes its field as it is has the
// field's type, decimals and sign; a formula or a converted part has its own.
static VCFormaValor Forma(EMIModoParteIndice eModo, EConversion eConversion, VCMapObjeto const *pCampo, int nLongitud, int nDecimales, bool bSigno)
{
    if (eConversion == EConversion::Ninguna && eModo != EMIModoParteIndice::Formula && pCampo)
        return {GetTipoCampo(pCampo), nLongitud, GetDecimalesCampo(pCampo), GetSignoCampo(pCampo)};
    static constexpr EMITipoCampo aeTipos[] = {
        EMITipoCampo::AlfaLatin1, EMITipoCampo::Numerico, EMITipoCampo::Fecha, EMITipoCampo::Hora, EMITipoCampo::Tiempo,
        EMITipoCampo::Alfa256, EMITipoCampo::Alfa128, EMITipoCampo::Alfa64, EMITipoCampo::Alfa40
    };
    // The table relies on the order of the enum. A conversion outside it, also a negative one,
    // which becomes a huge size_t, gets entry 0, AlfaLatin1.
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

// formas has a form for each value. Nothing is changed when a value has no place in its part.
static unsigned int ConstruyeClave(QList<VCFormaValor> const &formas, int nLongitud, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo)
{
    QByteArray partes;
    for (int i = 0; i < formas.size(); i++) {
        QByteArray parte(qMax(0, formas.at(i).nLongitud), '\0');
        if (!EmpaquetaDato(valores.at(i), formas.at(i), parte.data(), eModo != eBusParcial))
            return unsigned(-1);
        partes += parte;
    }
    // A full key gets exactly nLongitud bytes. Parts of 4 and 3 bytes in a key of 10 leave 3
    // bytes: \xFF for an upper limit, so that in byte order no key with the same first 7 bytes
    // comes after it, otherwise zeros. A partial key stays at 7 bytes.
    if (eModo != eBusParcial) {
        partes.truncate(nLongitud);
        partes.append(nLongitud - partes.size(), eModo == eBusLimiteSuperior ? '\xFF' : '\0');
    }
    clave = partes;
    return unsigned(clave.size());
}

// Of alternative parts a search takes the first one, then come the common ones.
template <typename Parte>
static QList<VCFormaValor> FormasBuscadas(EMITipoIndice eTipo, int nClaves, int nPartes, int nValores, Parte forma)
{
    // With 3 keys and 5 parts, parts 0 to 2 are the alternatives: value 0 goes to part 0, value 1
    // to part 1 + 3 - 1 = 3, and value 2 to part 4. Other index types count one alternative, so
    // value i goes to part i.
    const int nAlternativas = eTipo == EMITipoIndice::MultiplesClaves ? qBound(1, nClaves, qMax(1, nPartes)) : 1;
    const int nBuscadas = qMin(nPartes, PartesParaBuscar(eTipo, nPartes, nClaves));
    QList<VCFormaValor> formas;
    // Fewer values than parts give a shorter list, and surplus values are ignored. ConstruyeClave
    // relies on this, as it reads a value for each form.
    for (int i = 0; i < qMin(nBuscadas, nValores); i++)
        formas.append(forma(i ? i + nAlternativas - 1 : 0));
    return formas;
}

static QList<VCFormaValor> FormasDeIndice(VCMapObjeto const *pIndice, int nValores)
{
    return FormasBuscadas(GetTipoIndice(pIndice), GetNumeroClavesIndice(pIndice), NumeroPartesIndice(pIndice), nValores,
                          [pIndice](int i) { return GetFormaParte(GetParteIndice(pIndice, i)); });
}

static QList<VCFormaValor> FormasDeIndiceComplejo(VCMapObjeto const *pIndice, int nValores)
{
    return FormasBuscadas(GetTipoIndiceComplejo(pIndice), GetNumeroClavesIndiceComplejo(pIndice), NumeroPartesIndiceComplejo(pIndice), nValores,
                          [pIndice](int i) { return GetFormaParteComplejo(GetParteIndiceComplejo(pIndice, i)); });
}

unsigned int CalcularBufferClave(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores,
                                 QByteArray &clave, E_ModoBus eModo)
{
    VCMapObjeto const *pIndice = pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice);
    return pIndice ? ConstruyeClave(FormasDeIndice(pIndice, valores.size()), GetLongitudClaveIndice(pIndice), valores, clave, eModo) : unsigned(-1);
}

unsigned int CalcularBufferClaveIC(VCMapObjeto const *pIndice, QList<VCDato> const &valores, QByteArray &clave, E_ModoBus eModo)
{
    return ConstruyeClave(FormasDeIndiceComplejo(pIndice, valores.size()), GetLongitudClaveIndiceComplejo(pIndice), valores, clave, eModo);
}

// --- Numbers that were never written -----------------------------------------------------------------------------------

static QList<QByteArray> ConSinEscribir(QList<VCFormaValor> const &formas, QList<VCDato> const &valores)
{
    QByteArray clave;
    // The length 0 isn't used for a partial key. With no values the result is one empty prefix,
    // not an empty list.
    if (ConstruyeClave(formas, 0, valores, clave, eBusParcial) == unsigned(-1))
        return {};
    QList<QByteArray> claves {clave};
    int nLugar = 0;
    for (int i = 0; i < formas.size(); i++) {
        VCFormaValor const &forma = formas.at(i);
        // A search for 0 must also find fields that still hold plain zero bytes. Each such zero
        // doubles the list: two of them give 4 prefixes.
        if (forma.eTipo == EMITipoCampo::Numerico && forma.bSigno && valores.at(i).GetValor().IsZero()) {
            // Loops over a copy, because the list grows inside. The replacement is as long as the
            // part, so later offsets still hold.
            for (QByteArray const &escrita : QList<QByteArray>(claves))
                claves.append(QByteArray(escrita).replace(nLugar, forma.nLongitud, QByteArray(forma.nLongitud, '\0')));
        }
        nLugar += qMax(0, forma.nLongitud);
    }
    return claves;
}

QList<QByteArray> CalcularPrefijos(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores)
{
    VCMapObjeto const *pIndice = pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice);
    return pIndice ? ConSinEscribir(FormasDeIndice(pIndice, valores.size()), valores) : QList<QByteArray>();
}

QList<QByteArray> CalcularPrefijosIC(VCMapObjeto const *pIndice, QList<VCDato> const &valores)
{
    return ConSinEscribir(FormasDeIndiceComplejo(pIndice, valores.size()), valores);
}
