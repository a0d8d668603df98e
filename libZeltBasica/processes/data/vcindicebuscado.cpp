/*
 * Finds an index of a table, or a complex index, in the dictionary and passes searches by part
 * values, limits or words to the data access object. Whether m_pTabla is set decides which of two
 * parallel calls is used. One set of values can give several key prefixes or ranges, so
 * BuscaParte() and BuscaLimites() search them one by one and merge the records with Junta(). The
 * searches use m_pIndice without testing it, so Existe() must be checked first.
 */
#include "vcindicebuscado.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "model/values/vcdato.h"
#include "records/vctabladir.h"
#include "vcaccesodatos.h"
#include "vcentornodatos.h"

// Appends the records that were found with another key. If records can have several keys, some may already be in the list.
static void Junta(VCTabladir &tabladir, VCTabladir const &otras, EMITipoIndice eTipo)
{
    // An empty list takes the first result whole, so duplicates are only looked for from the
    // second result on.
    if (!tabladir.GetCuenta()) {
        tabladir = otras;
        return;
    }
    for (const quint32 nDir : otras) {
        // With MultiplesClaves, 3 and 7 joined with 7 and 9 give 3, 7, 9. Other types skip the
        // lookup.
        if (eTipo != EMITipoIndice::MultiplesClaves || tabladir.LocalizarDir(nDir) == VCTabladir::NoEsta)
            tabladir.Add(nDir);
    }
}

VCIndiceBuscado::VCIndiceBuscado(VCEntornoDatos &entorno, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice)
{
    VCIdentificadorPrimario idTabla;
    m_pDatos = entorno.GetDatos(tabla, idTabla);
    // Each pointer depends on the one before, so a failure at any step leaves m_pIndice null.
    m_pTabla = m_pDatos ? m_pDatos->GetMapTabla(idTabla) : nullptr;
    m_pIndice = m_pTabla ? m_pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
}

VCIndiceBuscado::VCIndiceBuscado(VCEntornoDatos &entorno, VCIdentificadorRef const &indiceComplejo)
{
    VCIdentificadorPrimario idIndice;
    m_pDatos = entorno.GetDatos(indiceComplejo, idIndice);
    // m_pTabla stays null here, which is what makes EsComplejo() true.
    m_pIndice = m_pDatos ? m_pDatos->GetMapIndiceComplejo(idIndice) : nullptr;
}

VCIdentificadorRef VCIndiceBuscado::GetTablaHallada() const
{
    return EsComplejo() ? GetTablaBusquedasIndiceComplejo(m_pIndice) : m_pTabla->GetFullID();
}

EMITipoIndice VCIndiceBuscado::GetTipo() const
{
    return EsComplejo() ? GetTipoIndiceComplejo(m_pIndice) : GetTipoIndice(m_pIndice);
}

bool VCIndiceBuscado::EsDePalabras() const
{
    return GetTipo() == EMITipoIndice::Palabras || GetTipo() == EMITipoIndice::TrozosDePalabras;
}

int VCIndiceBuscado::GetNumeroPartes() const
{
    return EsComplejo() ? NumeroPartesIndiceComplejo(m_pIndice) : NumeroPartesIndice(m_pIndice);
}

bool VCIndiceBuscado::CalculaClave(QList<VCDato> const &valores, E_ModoBus eModo, QByteArray &clave) const
{
    // Only unsigned(-1) means failure; a result of 0 counts as success.
    return unsigned(-1) != (EsComplejo() ? CalcularBufferClaveIC(m_pIndice, valores, clave, eModo)
                                         : CalcularBufferClave(m_pTabla, m_pIndice->GetIdentificador(), valores, clave, eModo));
}

bool VCIndiceBuscado::BuscaParte(QList<VCDato> const &valores, VCTabladir &tabladir) const
{
    const QList<QByteArray> prefijos = CalcularPrefijos(m_pIndice, valores);
    for (QByteArray const &prefijo : prefijos) {
        VCTabladir suyas;
        // One failed prefix ends the search, and tabladir may already hold records from earlier
        // prefixes.
        if (!BuscaPrefijo(prefijo, suyas))
            return false;
        Junta(tabladir, suyas, GetTipo());
    }
    return !prefijos.isEmpty();
}

bool VCIndiceBuscado::BuscaPrefijo(QByteArray const &prefijo, VCTabladir &tabladir) const
{
    VCIdentificadorPrimario const &id = m_pIndice->GetIdentificador();
    return EsComplejo() ? m_pDatos->BusTdParteIC(id, prefijo.constData(), prefijo.size(), tabladir)
                        : m_pDatos->BusTdParte(m_pTabla->GetIdentificador(), id, prefijo.constData(), prefijo.size(), tabladir);
}

bool VCIndiceBuscado::BuscaLimites(QList<VCDato> const &desde, QList<VCDato> const &hasta, VCTabladir &tabladir) const
{
    VCIdentificadorPrimario const &id = m_pIndice->GetIdentificador();
    const QList<VCTramoClaves> tramos = CalcularLimites(m_pIndice, desde, hasta);
    for (auto const &[primera, ultima] : tramos) {
        VCTabladir suyas;
        if (!(EsComplejo() ? m_pDatos->BusTdLimitesIC(id, primera.constData(), ultima.constData(), suyas)
                           : m_pDatos->BusTdLimites(m_pTabla->GetIdentificador(), id, primera.constData(), ultima.constData(), suyas)))
            return false;
        Junta(tabladir, suyas, GetTipo());
    }
    // Without any range nothing was searched, which counts as failure and not as an empty result.
    return !tramos.isEmpty();
}

bool VCIndiceBuscado::BuscaPalabras(QList<VCDato> const &valores, bool bTodas, VCTabladir &tabladir) const
{
    VCIdentificadorPrimario const &id = m_pIndice->GetIdentificador();
    QStringList palabras;
    for (VCDato const &dato : valores)
        palabras.append(dato.GetTexto());
    // The index is searched with one text: "casa" and "azul" become "casa azul".
    const QString szTexto = palabras.join(QLatin1Char(' '));
    if (GetTipo() == EMITipoIndice::Palabras) {
        return EsComplejo() ? m_pDatos->BusTdPalabrasIC(id, szTexto, bTodas, tabladir)
                            : m_pDatos->BusTdPalabras(m_pTabla->GetIdentificador(), id, szTexto, bTodas, tabladir);
    }
    // Any type other than Palabras ends here, so callers need EsDePalabras() first. bTodas has no
    // effect on this search.
    return EsComplejo() ? m_pDatos->BusTdTrozosPalabrasIC(id, szTexto, tabladir)
                        : m_pDatos->BusTdTrozosPalabras(m_pTabla->GetIdentificador(), id, szTexto, tabladir);
}
