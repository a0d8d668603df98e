/*
 * Gathers record numbers or whole entries from an index into the caller's lists. The stored keys
 * are reached only through the virtual Busca() and Recorre(); the methods here prepare the limits
 * and decide what to keep. A phrase is first split into word keys, and each of them becomes a
 * range search through BuscaLimites(). VCFiltroCampo works apart from this: it compares bytes in a
 * record buffer, without an index.
 */
#include "vcindiceguardado.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "vcclavespalabras.h"
#include "vctabladir.h"
#include <unordered_set>

// The type and key length are chosen with m_bComplejo, so the class must keep declaring it before
// them.
VCIndiceGuardado::VCIndiceGuardado(VCMapObjeto const *pIndice)
    : m_pIndice(pIndice)
    , m_bComplejo(pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo)
    , m_eTipo(m_bComplejo ? GetTipoIndiceComplejo(pIndice) : GetTipoIndice(pIndice))
    , m_nKeylen(m_bComplejo ? GetLongitudClaveIndiceComplejo(pIndice) : GetLongitudClaveIndice(pIndice))
{
}

// In a complex index, or one with several keys, a record can have many entries: adds it once, at the place of the first.
void VCIndiceGuardado::BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCTabladir &fichas) const
{
    const bool bVarias = m_bComplejo || m_eTipo == EMITipoIndice::MultiplesClaves;
    std::unordered_set<unsigned int> vistas;
    Recorre(baja, alta, [&](char const *, unsigned int nFicha) {
        if (!bVarias || vistas.insert(nFicha).second)
            fichas.Add(nFicha);
    });
}

void VCIndiceGuardado::BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCKeydirArray &claves) const
{
    Recorre(baja, alta, [&claves](char const *pClave, unsigned int nFicha) { claves.Add(pClave, nFicha); });
}

void VCIndiceGuardado::BuscaClaves(VCKeyArray const &claves, VCTabladir &fichas, VCKeyArray &noHalladas) const
{
    for (int i = 0; i < claves.GetCuenta(); i++) {
        if (const unsigned int nFicha = Busca(VCClavesGuardadas::Igual, claves.GetClave(i), nullptr))
            fichas.Add(nFicha);
        else
            noHalladas.Add(claves.GetClave(i));
    }
}

// The key of a word consists of a few packed characters and the record number.
void VCIndiceGuardado::BuscaFrase(QString const &szFrase, bool bTodas, VCTabladir &fichas) const
{
    VCKeydirArray palabras(m_eTipo, m_nKeylen);
    if (m_eTipo == EMITipoIndice::Palabras || m_eTipo == EMITipoIndice::TrozosDePalabras)
        VCClavesPalabras(m_pIndice, palabras, 0).Pon(szFrase);
    for (int i = 0; i < palabras.GetCuenta(); i++) {
        // With key length 10 an entry has 14 bytes: left(6) drops both the record number inside
        // the key and the one appended to it.
        const QByteArray palabra = palabras.GetEntrada(i).left(m_nKeylen - 4);
        VCTabladir deUna;
        // Filling up with 00 and FF makes the range cover every record number that can follow the
        // word.
        BuscaLimites(palabra.leftJustified(m_nKeylen, '\0'), palabra.leftJustified(m_nKeylen, '\xFF'), i == 0 ? fichas : deUna);
        if (i > 0 && bTodas)
            fichas.Cruzar(deUna);
        else if (i > 0)
            fichas.Anadir(deUna, false);
        // With no record left, further words can't bring any back.
        if (bTodas && fichas.GetCuenta() == 0)
            return;
    }
}

VCFiltroCampo::VCFiltroCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idCampo, QByteArray const &bajo, QByteArray const &alto)
    : m_bajo(bajo), m_alto(alto)
{
    VCFormatoTabla const &formato = VCFormatoTabla::De(pTabla);
    const int nCampo = formato.GetNumeroCampo(idCampo);
    // m_nLongitud stays -1. Cumple() needs Existe() to be true, because there a negative length
    // would turn into a huge size_t.
    if (nCampo < 0)
        return;
    m_nPosicion = formato.GetCampo(nCampo).nPosicion;
    m_nLongitud = formato.GetCampo(nCampo).nLongitud;
}

bool VCFiltroCampo::Cumple(char const *pBuffer) const
{
    const auto compara = [&](QByteArray const &valor) {
        // Only the shorter of field and limit is compared, so a limit acts as a prefix: "CZ" lies
        // within "B" to "C", and an empty limit fits any value.
        return memcmp(pBuffer + m_nPosicion, valor.constData(), size_t(qMin(m_nLongitud, valor.size())));
    };
    return compara(m_bajo) >= 0 && compara(m_alto) <= 0;
}
