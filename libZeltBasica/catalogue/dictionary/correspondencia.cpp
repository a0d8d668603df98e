/*
 * Pairs the tables and fields of a new version with the stored ones that they continue, and checks
 * whether old values fit into a new format. Both pairings give Reparte() a list of rules, from the
 * most certain to the weakest. It returns the index of the old item for each new one, or -1. The
 * rules read only VCFormatoTabla objects, so tables are first collected with their formats.
 */
#include "correspondencia.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include <cmath>

// Assigns to each new item the first unused old one that matches. Applies the first rule
// to all new items, then the next rule.
template <typename... Reglas>
static QVector<int> Reparte(int nNuevos, int nViejos, Reglas const &...reglas)
{
    // An old item is given away once at most. Example: the old fields are A, B and the new ones B,
    // X. If a first rule gives old 1 to new 0, a later rule by place can't give it to new 1, which
    // keeps -1.
    QVector<int> origenes(nNuevos, -1);
    const auto aplica = [&](auto const &esElMismo) {
        for (int i = 0; i < nNuevos; i++) {
            for (int j = 0; j < nViejos && origenes.at(i) < 0; j++) {
                if (esElMismo(j, i) && !origenes.contains(j))
                    origenes[i] = j;
            }
        }
    };
    (aplica(reglas), ...);
    return origenes;
}

QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva)
{
    const auto mismoOrigen = [&](int nViejo, int nNuevo) { return vieja.m_origenes.at(nViejo) == nueva.m_origenes.at(nNuevo); };
    // Reverses m_numeros, because the rules get field numbers and need the identifier of the new
    // field.
    QVector<VCIdentificadorPrimario> ids(nueva.m_campos.size());
    for (auto campo = nueva.m_numeros.cbegin(); campo != nueva.m_numeros.cend(); ++campo)
        ids[campo.value()] = campo.key();
    const auto mismoId = [&](int nViejo, int nNuevo) {
        // An identifier that the old table lacks gives -1, which equals no old number.
        return !EsOrigenConocido(nueva.m_origenes.at(nNuevo)) && vieja.GetNumeroCampo(ids.at(nNuevo)) == nViejo;
    };
    // The length may differ here, but not the type. Empty names don't match, otherwise unnamed
    // fields would be paired with each other.
    const auto mismoNombre = [&](int nViejo, int nNuevo) {
        return !EsOrigenConocido(nueva.m_origenes.at(nNuevo)) && !nueva.m_nombres.at(nNuevo).IsEmpty()
            && vieja.m_nombres.at(nViejo) == nueva.m_nombres.at(nNuevo) && vieja.GetCampo(nViejo).eTipo == nueva.GetCampo(nNuevo).eTipo;
    };
    const auto mismoLugar = [&](int nViejo, int nNuevo) {
        return !EsOrigenConocido(nueva.m_origenes.at(nNuevo)) && nViejo == nNuevo
            && MismoFormato(vieja.GetCampo(nViejo), nueva.GetCampo(nNuevo));
    };
    return Reparte(nueva.m_campos.size(), vieja.m_campos.size(), mismoOrigen, mismoId, mismoNombre, mismoLugar);
}

// --- Comparing ranges of values

static double GetMaximo(VCFormatoCampo const &campo)
{
    // This is the first value too large for the field. Two signed bytes with two decimals give
    // 65536 / 2 / 100 = 327.68. The calculation uses double because 256 to the power of 8 doesn't
    // fit into a 64-bit integer.
    return std::pow(256.0, campo.nLongitud) / (campo.bSigno ? 2 : 1) / std::pow(10.0, campo.nDecimales);
}

// Ranks the alphabets in which texts are stored by how many characters they have.
static int GetAlfabeto(EMITipoCampo eTipo)
{
    switch (eTipo) {
    case EMITipoCampo::Alfa40: return 0;
    case EMITipoCampo::Alfa64: return 1;
    case EMITipoCampo::Alfa128: return 2;
    case EMITipoCampo::AlfaUTF16: return 4;
    default: return 3;
    }
}

bool CabenTodos(VCFormatoCampo const &viejo, VCFormatoCampo const &nuevo)
{
    // A field without bytes has no stored values that could be lost.
    if (viejo.nLongitud == 0 || MismoFormato(viejo, nuevo))
        return true;
    // Texts are compared by characters, not bytes, because alphabets differ in the bytes they need
    // for a character.
    if (EsCampoAlfabetico(viejo.eTipo) && EsCampoAlfabetico(nuevo.eTipo))
        return GetAlfabeto(nuevo.eTipo) >= GetAlfabeto(viejo.eTipo)
            && GetCaracteresCampo(nuevo.eTipo, nuevo.nLongitud) >= GetCaracteresCampo(viejo.eTipo, viejo.nLongitud);
    // An unsigned byte (limit 256) doesn't fit into a signed one (128), but fits into two signed
    // bytes (32768). More decimals reduce the limit: two unsigned bytes drop from 65536 to 655.36
    // with two decimals.
    return viejo.eTipo == nuevo.eTipo && nuevo.nDecimales >= viejo.nDecimales && (nuevo.bSigno || !viejo.bSigno)
        && GetMaximo(nuevo) >= GetMaximo(viejo);
}

// --- Tables

VCTablasDeCajas GetTablasGuardables(VCMapCaja const &caja)
{
    VCTablasDeCajas tablas;
    if (VCContenedorMapObjetos::Subcaja const *pTablas = caja.GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto const *pTabla : *pTablas) {
            if (GetResidenciaTabla(pTabla) != EMIResidenciaTabla::Memoria)
                tablas.append({caja.m_szID, pTabla->GetIdentificador(),
                               QExplicitlySharedDataPointer<VCFormatoTabla const>(&VCFormatoTabla::De(pTabla))});
        }
    }
    return tablas;
}

QVector<int> GetTablasDeOrigen(VCTablasDeCajas const &viejas, VCTablasDeCajas const &nuevas)
{
    const auto mismoOrigen = [&](int nVieja, int nNueva) {
        return viejas.at(nVieja).pFormato->m_szOrigen == nuevas.at(nNueva).pFormato->m_szOrigen;
    };
    // Comes before mismoOrigen so that, if tables in several boxes have the same origin, each
    // first gets the records from its own box.
    const auto enSuCaja = [&](int nVieja, int nNueva) {
        return viejas.at(nVieja).szCaja == nuevas.at(nNueva).szCaja && mismoOrigen(nVieja, nNueva);
    };
    const auto mismoId = [&](int nVieja, int nNueva) {
        VCTablaDeCaja const &vieja = viejas.at(nVieja), &nueva = nuevas.at(nNueva);
        return !EsOrigenConocido(nueva.pFormato->m_szOrigen) && vieja.szCaja == nueva.szCaja && vieja.id == nueva.id;
    };
    // Without this test, a new table could take the records of an old one that still exists and
    // merely has the same name.
    const auto haDesaparecido = [&](VCTablaDeCaja const &vieja) {
        return std::none_of(nuevas.begin(), nuevas.end(), [&](auto const &nueva) { return nueva.szCaja == vieja.szCaja && nueva.id == vieja.id; });
    };
    const auto mismoNombre = [&](int nVieja, int nNueva) {
        VCTablaDeCaja const &vieja = viejas.at(nVieja), &nueva = nuevas.at(nNueva);
        return !EsOrigenConocido(nueva.pFormato->m_szOrigen) && !nueva.pFormato->m_nombre.IsEmpty()
            && (vieja.szCaja == nueva.szCaja || vieja.id == nueva.id) && vieja.pFormato->m_nombre == nueva.pFormato->m_nombre
            && haDesaparecido(vieja);
    };
    return Reparte(nuevas.size(), viejas.size(), enSuCaja, mismoOrigen, mismoId, mismoNombre);
}
