/*
 * Keeps a list of record numbers with or without a fixed order, and combines lists by
 * intersection, union and difference. A list flagged as sorted is searched by halving; an unsorted
 * one is scanned until the scans have cost enough to pay for a hash of places. Methods that move
 * or remove numbers finish with CambiaOrden(), because the cached places would otherwise point to
 * the wrong entries. Cruzar(), Anadir() and Quitar() sort one of the two lists as a lookup set and
 * walk through the other. The block count is only bookkeeping on top of the vector, kept high
 * enough for the numbers held.
 */
#include "vctabladir.h"
#include <QDataStream>
#include <QtEndian>
#include <algorithm>
#include <vector>

namespace {

// The set of record numbers in a sorted list. These are usually close together: then one bit for each is enough.
class Conjunto
{
public:
    // The list must be in ascending order, since last() is taken as the highest number and Tiene()
    // may search by halving.
    explicit Conjunto(QVector<quint32> const &ordenadas)
        : m_ordenadas(ordenadas)
    {
        // With 1000 numbers the bits are used up to record 129599 (129599 / 64 = 2024 = 1000 +
        // 1024); above that they would take too much memory for so few numbers.
        if (ordenadas.isEmpty() || ordenadas.last() / 64 > quint32(ordenadas.size()) + 1024)
            return;
        m_bits.resize(size_t(ordenadas.last()) + 1);
        for (quint32 nDir : ordenadas)
            m_bits[nDir] = true;
    }
    bool Tiene(quint32 nDir) const
    {
        // Without bits the list is either empty or too spread out, and the binary search handles
        // both. With bits, a number above the last one must be rejected before indexing.
        return m_bits.empty() ? std::binary_search(m_ordenadas.begin(), m_ordenadas.end(), nDir) : nDir < m_bits.size() && m_bits[nDir];
    }

private:
    // Shares the vector's memory, so the set stays complete even if the caller then clears or
    // changes its own list.
    QVector<quint32> m_ordenadas;
    std::vector<bool> m_bits;
};

}

// The base starts afresh; the assignment copies the list, and the search caches begin empty.
VCTabladir::VCTabladir(VCTabladir const &otra)
    : VCObjeto()
{
    *this = otra;
}

VCTabladir &VCTabladir::operator=(VCTabladir const &otra)
{
    if (this == &otra)
        return *this;
    m_posiciones = otra.m_posiciones;
    m_bOrdenada = otra.m_bOrdenada;
    // AseguraBloques() only ever raises the count, so without this reset the copy would keep the
    // capacity of its former contents.
    m_nBloques = 0;
    if (m_bOrdenada)
        Ordenar();
    CambiaOrden();
    return *this;
}

// Deletes what LocalizarDir() has cached. Not necessary after adding at the end.
void VCTabladir::CambiaOrden()
{
    m_lugares.clear();
    m_nLocalizadas = 0;
    m_nBuscadas = 0;
    AseguraBloques();
}

void VCTabladir::AseguraBloques()
{
    // Rounds up: 1024 numbers need one block, 1025 need two. Blocks reserved in advance are kept.
    m_nBloques = qMax(m_nBloques, (GetCuenta() + TamBloque - 1) / TamBloque);
}

void VCTabladir::LiberarAllBloques()
{
    m_posiciones = {};
    m_nBloques = 0;
    CambiaOrden();
}

unsigned int VCTabladir::Add(unsigned int nDir)
{
    // Numbers added to a sorted list are usually higher than the last one, and are appended.
    if (m_bOrdenada && !m_posiciones.isEmpty() && m_posiciones.last() >= nDir) {
        // The place is before any equal numbers: adding 5 to 3, 5, 5 returns 1. Inserting shifts
        // the later places, so InsertAt() drops the caches, which appending can leave alone.
        const unsigned int n = BuscarPosInsertSort(nDir);
        InsertAt(n, nDir);
        return n;
    }
    m_posiciones.append(nDir);
    AseguraBloques();
    return GetCuenta() - 1;
}

unsigned int VCTabladir::Add(unsigned int nPrimera, unsigned int nCuantas)
{
    const int n = m_bOrdenada ? int(BuscarPosInsertSort(nPrimera)) : m_posiciones.size();
    // Opens the whole gap at once, so that the numbers behind it move a single time, and then
    // fills it.
    m_posiciones.insert(n, int(nCuantas), 0);
    for (unsigned int i = 0; i < nCuantas; i++)
        m_posiciones[n + int(i)] = nPrimera + i;
    CambiaOrden();
    return unsigned(n) + nCuantas;
}

void VCTabladir::InsertAt(unsigned int n, unsigned int nDir)
{
    // A place beyond the end appends. The order isn't checked, even if the list is flagged as
    // sorted.
    m_posiciones.insert(int(qMin(n, GetCuenta())), nDir);
    CambiaOrden();
}

void VCTabladir::RemoveAt(unsigned int n, unsigned int nCuantas)
{
    // Also keeps the subtraction below from wrapping around. A count that is too large removes up
    // to the end.
    if (n >= GetCuenta())
        return;
    m_posiciones.remove(int(n), int(qMin(nCuantas, GetCuenta() - n)));
    CambiaOrden();
}

unsigned int VCTabladir::BuscarPosInsertSort(unsigned int nDir) const
{
    // First place whose number isn't lower than nDir, or GetCuenta() if all are lower. Relies on
    // ascending order whatever the flag says.
    return unsigned(std::lower_bound(begin(), end(), nDir) - begin());
}

unsigned int VCTabladir::DondeLaTienes(unsigned int nDir) const
{
    const unsigned int n = BuscarPosInsertSort(nDir);
    return n < GetCuenta() && GetDir(n) == nDir ? n : NoEsta;
}

unsigned int VCTabladir::LocalizarDir(unsigned int nDir)
{
    if (m_bOrdenada)
        return DondeLaTienes(nDir);
    // Scans until about 64 passes over the list have been spent. With 1000 numbers the limit is
    // 65024 comparisons, so the hash is built after 66 searches that find nothing.
    if (m_nBuscadas < 64 * quint64(GetCuenta()) + 1024) {
        quint32 const *p = std::find(begin(), end(), nDir);
        m_nBuscadas += quint64(p - begin());
        return p == end() ? NoEsta : unsigned(p - begin());
    }
    // Continues where the last call stopped, so numbers appended since then are added without
    // rebuilding the hash. The first place of a repeated number wins, as in the scan above.
    for (; m_nLocalizadas < GetCuenta(); m_nLocalizadas++) {
        if (!m_lugares.contains(GetDir(m_nLocalizadas)))
            m_lugares.insert(GetDir(m_nLocalizadas), m_nLocalizadas);
    }
    return m_lugares.value(nDir, NoEsta);
}

bool VCTabladir::EliminaDirSiLaTienes(unsigned int nDir)
{
    const unsigned int n = DondeLaTienes(nDir);
    if (n == NoEsta)
        return false;
    // Removes a single entry; further copies of the number stay.
    RemoveAt(n, 1);
    return true;
}

void VCTabladir::Invertir()
{
    std::reverse(m_posiciones.begin(), m_posiciones.end());
    CambiaOrden();
}

void VCTabladir::Recortar(unsigned int nDesde, unsigned int nCuantas)
{
    // An empty list has no last entry to keep, and GetCuenta() - 1 would wrap around.
    if (m_posiciones.isEmpty())
        return;
    if (nDesde >= GetCuenta()) {                 // beyond the end: keeps the last one
        nDesde = GetCuenta() - 1;
        nCuantas = qMin(nCuantas, 1u);
    }
    m_posiciones = m_posiciones.mid(int(nDesde), int(qMin(nCuantas, GetCuenta() - nDesde)));
    CambiaOrden();
}

void VCTabladir::Ordenar()
{
    // The check reads through const pointers, so a list already in order neither loses its cached
    // places nor stops sharing memory with its copies.
    if (std::is_sorted(begin(), end()))
        return;
    std::sort(m_posiciones.begin(), m_posiciones.end());
    CambiaOrden();
}

bool VCTabladir::EliminarDuplicidades()
{
    const unsigned int nAntes = GetCuenta();
    if (!m_bOrdenada)
        Ordenar();
    // unique() only drops neighbours that are equal, hence the sorting before. 7, 0, 3, 7 becomes
    // 0, 3, 7, and the 0 is then certain to be first.
    m_posiciones.erase(std::unique(m_posiciones.begin(), m_posiciones.end()), m_posiciones.end());
    if (!m_posiciones.isEmpty() && m_posiciones.first() == 0)
        m_posiciones.removeFirst();
    CambiaOrden();
    return GetCuenta() != nAntes;
}

unsigned int VCTabladir::Cruzar(VCTabladir &otra)
{
    if (this == &otra)
        return GetCuenta();
    // Searches in the shorter list, which is sorted for that. The result has the order of the longer one.
    if (GetCuenta() >= otra.GetCuenta()) {
        otra.Ordenar();
        const Conjunto conjunto(otra.m_posiciones);
        m_posiciones.erase(std::remove_if(m_posiciones.begin(), m_posiciones.end(), [&](quint32 nDir) { return !conjunto.Tiene(nDir); }),
                           m_posiciones.end());
    } else {
        Ordenar();
        // The set holds on to the sorted numbers, which allows this list to be cleared and
        // refilled in the order of the other.
        const Conjunto conjunto(m_posiciones);
        m_posiciones.clear();
        for (quint32 nDir : qAsConst(otra.m_posiciones)) {
            if (conjunto.Tiene(nDir))
                m_posiciones.append(nDir);
        }
        std::copy(begin(), end(), otra.m_posiciones.begin());
        otra.CambiaOrden();
    }
    CambiaOrden();
    return GetCuenta();
}

unsigned int VCTabladir::Anadir(VCTabladir &otra, bool bComunesDelante)
{
    if (this == &otra)
        return GetCuenta();
    // If this list is empty, nothing can cancel, and the other list is left as it is.
    if (!m_posiciones.isEmpty()) {
        otra.Ordenar();
        // Each number here cancels one equal number in the other list. anComunes counts the
        // cancelled ones, at the place of the first.
        QVector<quint32> &otras = otra.m_posiciones;
        std::vector<quint32> anComunes(size_t(otras.size()));
        int nDelante = 0;
        for (int i = 0; i < m_posiciones.size(); i++) {
            const quint32 nDir = m_posiciones.at(i);
            const int n = int(otra.BuscarPosInsertSort(nDir));
            if (n >= otras.size())
                continue;
            // Skips the copies already cancelled. If the other list is 5, 5, 7, the first two 5s
            // here cancel places 0 and 1; a third one meets the 7 and cancels nothing.
            const int nSiguiente = n + int(anComunes[size_t(n)]);
            if (nSiguiente >= otras.size() || otras.at(nSiguiente) != nDir)
                continue;
            anComunes[size_t(n)]++;
            if (bComunesDelante && i > nDelante)
                std::swap(m_posiciones[nDelante++], m_posiciones[i]);
        }
        int nQuedan = 0;
        // Goes through the runs of equal numbers and keeps what wasn't cancelled. Writing in place
        // works because nQuedan never gets ahead of i. 5, 5, 7 with one 5 cancelled becomes 5, 7.
        for (int i = 0, nFin; i < otras.size(); i = nFin) {
            const quint32 nDir = otras.at(i);
            for (nFin = i; nFin < otras.size() && otras.at(nFin) == nDir;)
                nFin++;
            for (int n = i + int(anComunes[size_t(i)]); n < nFin; n++)
                otras[nQuedan++] = nDir;
        }
        otras.resize(nQuedan);
        otra.CambiaOrden();
    }
    const int nPropias = m_posiciones.size();
    m_posiciones += otra.m_posiciones;
    if (m_bOrdenada) {
        // The tail may still be unsorted: the other list wasn't sorted above if this one was
        // empty. The merge needs both parts in order.
        std::sort(m_posiciones.begin() + nPropias, m_posiciones.end());
        std::inplace_merge(m_posiciones.begin(), m_posiciones.begin() + nPropias, m_posiciones.end());
    }
    CambiaOrden();
    return GetCuenta();
}

unsigned int VCTabladir::Quitar(VCTabladir &otra)
{
    // The other list keeps all its numbers. Unlike in Anadir(), one number there removes every
    // copy here; passing the list itself empties it.
    otra.Ordenar();
    const Conjunto conjunto(otra.m_posiciones);
    m_posiciones.erase(std::remove_if(m_posiciones.begin(), m_posiciones.end(), [&](quint32 nDir) { return conjunto.Tiene(nDir); }),
                       m_posiciones.end());
    CambiaOrden();
    return GetCuenta();
}

// Only counts the blocks: the vector allocates its memory itself.
bool VCTabladir::ControlOverflow(unsigned int nCuantas)
{
    // With 1000 numbers and 100 more to come, 1100 is rounded up to two blocks, a capacity of
    // 2048.
    m_nBloques = qMax(m_nBloques, (GetCuenta() + nCuantas + TamBloque - 1) / TamBloque);
    return true;
}

bool VCTabladir::ReservarBloque()
{
    m_nBloques++;
    return true;
}

void VCTabladir::LiberarBloque(int nBloque)
{
    // With 1500 numbers in three blocks, block 2 starts at 2048 and can go, but block 1 starts at
    // 1024 and is in use.
    if (nBloque >= 0 && unsigned(nBloque) < m_nBloques && unsigned(nBloque) * TamBloque >= GetCuenta())
        m_nBloques--;
}

// --- Binary format: count, sorted flag, record numbers -----------------------------------------------------------------

static constexpr quint32 nTrozo = 1 << 16;                   // record numbers read or written at a time

void VCTabladir::SaveBinary(QDataStream &flujo) const
{
    flujo << quint32(GetCuenta()) << m_bOrdenada;
    QVector<quint32> trozo(int(qMin(nTrozo, GetCuenta())));
    for (quint32 i = 0; i < GetCuenta(); i += nTrozo) {
        const quint32 n = qMin(nTrozo, GetCuenta() - i);
        // Raw data bypasses the stream's byte order, so the numbers are converted here;
        // LoadBinary() does the reverse. 100000 numbers go out as 65536 and then 34464.
        qToBigEndian<quint32>(begin() + i, n, trozo.data());
        flujo.writeRawData(reinterpret_cast<char const *>(trozo.constData()), int(n * 4));
    }
}

bool VCTabladir::LoadBinary(QDataStream &flujo)
{
    quint32 nCuantas = 0;
    bool bOrdenada = false;
    flujo >> nCuantas >> bOrdenada;
    // The limit is 1 GiB of numbers. The error status keeps the loop below from starting.
    if (nCuantas > 1u << 28)
        flujo.setStatus(QDataStream::ReadCorruptData);
    QVector<quint32> posiciones;                             // grows as data arrives: the count may be wrong
    for (quint32 i = 0; i < nCuantas && flujo.status() == QDataStream::Ok; i += nTrozo) {
        const quint32 n = qMin(nTrozo, nCuantas - i);
        posiciones.resize(int(i + n));
        quint32 *pTrozo = posiciones.data() + i;
        if (flujo.readRawData(reinterpret_cast<char *>(pTrozo), int(n * 4)) != int(n * 4))
            flujo.setStatus(QDataStream::ReadPastEnd);
        qFromBigEndian<quint32>(pTrozo, n, pTrozo);
    }
    if (flujo.status() != QDataStream::Ok)
        return false;
    // Members are touched only from here on, after everything has been read, so a failed load
    // leaves them unchanged.
    m_posiciones = posiciones;
    m_bOrdenada = bOrdenada;
    // The flag comes from the stream and doesn't prove the order on which the binary searches
    // depend.
    if (m_bOrdenada)
        Ordenar();
    CambiaOrden();
    return true;
}
