/*
 * Keeps the entries of an index sorted in a list of blocks and searches them with memcmp. Primera
 * finds a place by binary search, first among the blocks and then inside one; En and AntesDe turn
 * it into a pointer to the entry there or before it. Searches compare only the key, whereas Pon
 * and Quita compare the whole entry, so several records can share a key. The pointers are valid
 * only until the next change of the index.
 */
#include "vcindicememoria.h"
#include <QtEndian>
#include <algorithm>
#include <cstring>

// An entry is the key and four bytes for the record number. With a key of 12 bytes it has 16, and
// a block takes 2048 / 16 = 128 entries. With a key of 200 bytes only 10 would fit, so the minimum
// of 16 applies and a block has 3264 bytes.
VCIndiceMemoria::VCIndiceMemoria(VCMapObjeto const *pIndice)
    : VCIndiceGuardado(pIndice)
    , m_nBytes(size_t(GetKeylen()) + sizeof(quint32))
    , m_nBytesBloque(std::max<size_t>(16, 2048 / m_nBytes) * m_nBytes)
{
}

// --- Places ------------------------------------------------------------------------------------------------------------

VCIndiceMemoria::Lugar VCIndiceMemoria::Primera(char const *pBytes, size_t nBytes, bool bMayor) const
{
    // With bMayor, equal entries also count as lying before the place, because a result of 0 is
    // less than 1.
    const auto vaAntes = [=](char const *pEntrada) { return memcmp(pEntrada, pBytes, nBytes) < (bMayor ? 1 : 0); };
    const auto acabaAntes = [&](Bloque const &bloque) { return vaAntes(bloque.data() + bloque.size() - m_nBytes); };
    if (m_bloques.empty() || acabaAntes(m_bloques.back()))                   // frequent, because new codes are the highest
        return {m_bloques.size(), 0};
    const auto itBloque = std::partition_point(m_bloques.begin(), m_bloques.end(), acabaAntes);
    // The last entry of this block doesn't lie before the place, so the search ends at an existing
    // entry.
    size_t nDesde = 0, nHasta = itBloque->size() / m_nBytes;
    while (nDesde < nHasta) {
        const size_t nMedio = (nDesde + nHasta) / 2;
        if (vaAntes(itBloque->data() + nMedio * m_nBytes))
            nDesde = nMedio + 1;
        else
            nHasta = nMedio;
    }
    return {size_t(itBloque - m_bloques.begin()), nDesde * m_nBytes};
}

char const *VCIndiceMemoria::En(Lugar lugar) const
{
    return lugar.nBloque < m_bloques.size() ? m_bloques[lugar.nBloque].data() + lugar.nByte : nullptr;
}

char const *VCIndiceMemoria::AntesDe(Lugar lugar) const
{
    if (lugar.nByte > 0)
        return En(lugar) - m_nBytes;
    // Relies on no block being empty. For the place after the last entry this gives the last
    // entry, and in an empty index null.
    return lugar.nBloque > 0 ? En({lugar.nBloque - 1, m_bloques[lugar.nBloque - 1].size() - m_nBytes}) : nullptr;
}

unsigned int VCIndiceMemoria::GetFicha(char const *pEntrada) const
{
    // Big-endian, so that memcmp sorts entries with the same key by record number: 1 comes before
    // 256.
    return qFromBigEndian<quint32>(pEntrada + GetKeylen());
}

QByteArray VCIndiceMemoria::Entera(QByteArray const &clave) const
{
    return clave.size() < GetKeylen() ? clave.leftJustified(GetKeylen(), '\0') : clave;
}

// --- Searching ---------------------------------------------------------------------------------------------------------

unsigned int VCIndiceMemoria::Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const
{
    using M = VCClavesGuardadas;
    const size_t nKeylen = size_t(GetKeylen());
    const auto primera = [&](bool bMayor) { return Primera(Entera(clave).constData(), nKeylen, bMayor); };
    char const *pEntrada = nullptr;
    // With the keys 10, 20, 20, 30 and a search for 20, Menor gives 10, IgualOMenor the second 20,
    // IgualOMayor the first 20 and Mayor 30. Igual uses the place of IgualOMayor and is checked
    // afterwards.
    switch (eModo) {
    case M::Igual:
    case M::IgualOMayor: pEntrada = En(primera(false)); break;
    case M::Mayor: pEntrada = En(primera(true)); break;
    case M::Menor: pEntrada = AntesDe(primera(false)); break;
    case M::IgualOMenor: pEntrada = AntesDe(primera(true)); break;
    case M::Primera: pEntrada = En({0, 0}); break;
    case M::Ultima: pEntrada = AntesDe({m_bloques.size(), 0}); break;
    }
    if (!pEntrada || (eModo == M::Igual && memcmp(pEntrada, Entera(clave).constData(), nKeylen) != 0))
        return 0;
    if (pHallada)
        *pHallada = QByteArray(pEntrada, GetKeylen());
    return GetFicha(pEntrada);
}

// Both limits are included. toma mustn't change this index, because the loop goes on from the same
// place.
void VCIndiceMemoria::Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const
{
    const size_t nKeylen = size_t(GetKeylen());
    const QByteArray ultima = Entera(alta);
    Lugar lugar = Primera(Entera(baja).constData(), nKeylen, false);
    for (char const *pEntrada; (pEntrada = En(lugar)) && memcmp(pEntrada, ultima.constData(), nKeylen) <= 0;) {
        toma(pEntrada, GetFicha(pEntrada));
        lugar.nByte += m_nBytes;
        if (lugar.nByte == m_bloques[lugar.nBloque].size())
            lugar = {lugar.nBloque + 1, 0};
    }
}

// --- Changing ----------------------------------------------------------------------------------------------------------

void VCIndiceMemoria::Pon(char const *pEntrada)
{
    const Lugar lugar = Primera(pEntrada, m_nBytes, false);
    if (!En(lugar)) {                                     // new blocks are only begun when the last one is full
        if (m_bloques.empty() || m_bloques.back().size() >= m_nBytesBloque)
            m_bloques.emplace_back().reserve(m_nBytesBloque + m_nBytes);
        m_bloques.back().insert(m_bloques.back().end(), pEntrada, pEntrada + m_nBytes);
        return;
    }
    // Same key and same record number: the entry exists already.
    if (memcmp(En(lugar), pEntrada, m_nBytes) == 0)
        return;
    Bloque &bloque = m_bloques[lugar.nBloque];
    bloque.insert(bloque.begin() + ptrdiff_t(lugar.nByte), pEntrada, pEntrada + m_nBytes);
    if (bloque.size() <= m_nBytesBloque)
        return;
    // Halved in whole entries: of 129 entries with 16 bytes, 64 stay and 65 move to the new block.
    const auto itMitad = bloque.begin() + ptrdiff_t(bloque.size() / m_nBytes / 2 * m_nBytes);
    Bloque segundo;
    segundo.reserve(bloque.size());
    segundo.assign(itMitad, bloque.end());
    bloque.erase(itMitad, bloque.end());
    // Must come last, because inserting a block can move the others and make the reference bloque
    // invalid.
    m_bloques.insert(m_bloques.begin() + ptrdiff_t(lugar.nBloque + 1), std::move(segundo));
}

void VCIndiceMemoria::Quita(char const *pEntrada)
{
    const Lugar lugar = Primera(pEntrada, m_nBytes, false);
    if (!En(lugar) || memcmp(En(lugar), pEntrada, m_nBytes) != 0)
        return;
    Bloque &bloque = m_bloques[lugar.nBloque];
    bloque.erase(bloque.begin() + ptrdiff_t(lugar.nByte), bloque.begin() + ptrdiff_t(lugar.nByte + m_nBytes));
    // An empty block would break Primera and AntesDe, which read the last entry of a block without
    // checking its size.
    if (bloque.empty())
        m_bloques.erase(m_bloques.begin() + ptrdiff_t(lugar.nBloque));
}
