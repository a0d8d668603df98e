/*
 * Turns values for the first parts of an index key into key bytes and finds records by them, for
 * indexes of a table and complex ones alike. GetPrefijo() and GetClave() both rely on the base
 * class's CalculaClave(), with different limits: one gives the bytes that matching keys share, the
 * other the lower bound from which BuscaDesde() starts.
 */
#include "vcindicelocalizador.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "processes/data/vcaccesodatos.h"
#include "session/vcmainsucursalrun.h"

// A complex index is found by its own full ID, any other by the ID of its parent plus its own
// identifier, so the latter must have a parent object.
VCIndiceLocalizador::VCIndiceLocalizador(VCMainSucursalRun &sucursal, VCMapObjeto const *pIndice)
    : VCIndiceBuscado(pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo
                          ? VCIndiceBuscado(sucursal, pIndice->GetFullID())
                          : VCIndiceBuscado(sucursal, pIndice->GetObjetoPadre()->GetFullID(), pIndice->GetIdentificador()))
    , m_sucursal(sucursal)
{
}

int VCIndiceLocalizador::GetPartesDeClave() const
{
    if (EsDePalabras())
        return GetNumeroPartes();
    return EsComplejo() ? PartesRealesParaBuscarIndiceComplejo(m_pIndice) : PartesRealesParaBuscarIndice(m_pIndice);
}

QByteArray VCIndiceLocalizador::GetClave(QList<VCDato> const &valores) const
{
    QByteArray clave;
    CalculaClave(valores, eBusLimiteInferior, clave);
    return clave;
}

// Returns the bytes with which the keys begin. If no key can contain one of the values, returns
// the highest key, so that no record is found.
QByteArray VCIndiceLocalizador::GetPrefijo(QList<VCDato> const &valores) const
{
    QByteArray prefijo;
    CalculaClave(valores, eBusParcial, prefijo);
    // An empty prefix fits every key, which is right only if no values were given.
    if (prefijo.isEmpty() && !valores.isEmpty())
        CalculaClave({}, eBusLimiteSuperior, prefijo);
    return prefijo;
}

unsigned int VCIndiceLocalizador::BuscaDesde(QByteArray const &clave) const
{
    constexpr int PrimeraNoMenor = 3;
    if (EsComplejo())
        return m_sucursal.BusKeyCualIC(PrimeraNoMenor, m_pIndice->GetFullID(), clave.constData(), nullptr);
    return m_pDatos->BusKeyCual(PrimeraNoMenor, m_pTabla->GetIdentificador(), m_pIndice->GetIdentificador(), clave.constData(), nullptr);
}
