/*
 * Compares, sorts, finds and reads lists of keys in memory. OrdenaPunteros() leaves the work to
 * VCOrdenClaves, which with ranges compares the numbers from GetPrefijo() first and calls
 * Compara() if they are equal and more bytes count. So both functions and GetLongitud() must treat
 * the ranges alike. VCProgresoOrden reports to the client meanwhile.
 */
#include "ordenclaves.h"
#include "flujo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <tuple>

int VCComparacionClaves::Compara(char const *a, char const *b, int nKeylen) const
{
    if (!m_bTramos)
        return memcmp(a, b, size_t(nKeylen));
    int nDesde = 0;
    for (Tramo const &tramo : m_tramos) {
        // Cuts a range at the end of the key; ranges behind it get length 0 and compare as equal.
        const int nLongitud = qMin(tramo.nLongitud, nKeylen - nDesde);
        const int nDif = memcmp(a + nDesde, b + nDesde, size_t(nLongitud));
        if (nDif)
            return (nDif < 0) == tramo.bAscendente ? -1 : 1;
        nDesde += nLongitud;
    }
    return 0;
}

int VCComparacionClaves::GetLongitud(int nKeylen) const
{
    if (!m_bTramos)
        return nKeylen;
    int nLongitud = 0;
    for (Tramo const &tramo : m_tramos)
        nLongitud += qMin(tramo.nLongitud, nKeylen - nLongitud);
    return nLongitud;
}

quint64 VCComparacionClaves::GetPrefijo(char const *pClave, int nKeylen) const
{
    uchar a[8] = {};
    const int nLongitud = qMin(8, GetLongitud(nKeylen));
    memcpy(a, pClave, size_t(nLongitud));
    if (m_bTramos) {
        int nDesde = 0;
        for (Tramo const &tramo : m_tramos) {
            const int nHasta = qMin(nLongitud, nDesde + qMin(tramo.nLongitud, nKeylen - nDesde));
            // Inverting reverses the order of a descending range: 01 and 02 become FE and FD, so
            // 02 comes first.
            for (; nDesde < nHasta; nDesde++)
                a[nDesde] = tramo.bAscendente ? a[nDesde] : uchar(~a[nDesde]);
        }
    }
    return qFromBigEndian<quint64>(a);
}

void VCProgresoOrden::operator()(int nPendientes)
{
    if (!m_pSocket || !m_nTotal)
        return;
    const int nPorHacer = int(qint64(nPendientes) * 100 / m_nTotal);
    // With 5 of 1000 entries left, the division gives 0. Sending 99 then keeps 100 for the
    // finished sort.
    const int nPorcentaje = nPendientes > 0 && nPorHacer == 0 ? 99 : 100 - nPorHacer;
    if (nPorcentaje == m_nUltimoPorcentaje)
        return;
    m_nUltimoPorcentaje = nPorcentaje;
    m_pSocket->IniciarEnvio();
    m_pSocket->AddToEnvio(2, 1);                          // a reply that makes the client go on waiting
    m_pSocket->AddToEnvio(static_cast<unsigned short>(nPorcentaje));
    m_pSocket->AddToEnvio(QString());
    m_pSocket->FinalizarEnvio();
}

void OrdenaPunteros(QList<QByteArray *> &entradas, int nKeylen, VCComparacionClaves const &comparacion, bool bDesordenar, VCKrtlBlockingSocket *pSocket)
{
    // Ordena() returns places in the old list, which the loop below overwrites, so a copy is
    // needed.
    const QList<QByteArray *> antes = entradas;
    VCOrdenClaves orden(antes.size(), nKeylen, comparacion, [&antes](int n) { return antes.at(n)->constData(); },
                        VCProgresoOrden(pSocket, antes.size()));
    int i = 0;
    for (int n : orden.Ordena(bDesordenar))
        entradas[i++] = antes.at(n);
}

int LocalizaClave(QList<QByteArray *> const &entradas, QByteArray const &buscada, int nKeylen)
{
    auto it = entradas.begin();
    auto fin = entradas.end();
    // The binary search needs entries in plain ascending byte order. If buscada is shorter than
    // the key, the whole list is searched.
    if (nKeylen >= 0 && buscada.size() >= nKeylen) {
        const auto compara = [nKeylen](QByteArray const *a, QByteArray const *b) { return memcmp(a->constData(), b->constData(), size_t(nKeylen)) < 0; };
        std::tie(it, fin) = std::equal_range(it, fin, &buscada, compara);
    }
    // Entries with the same key can differ behind it, so whole entries are compared.
    it = std::find_if(it, fin, [&buscada](QByteArray const *p) { return *p == buscada; });
    return it == fin ? -1 : int(it - entradas.begin());
}

bool LeeClaves(QDataStream &flujo, QList<QByteArray *> &entradas, int &nKeylen, int nDetras)
{
    qint32 nLongitud = 0, nCuantas = 0;
    flujo >> nLongitud >> nCuantas;
    // More than 1048576 bytes count as damage, and nKeylen then keeps its old value.
    if (nLongitud < 0 || nLongitud > 1 << 20 || nCuantas < 0)
        flujo.setStatus(QDataStream::ReadCorruptData);
    else
        nKeylen = nLongitud;
    // Entries are created with new and stay in the list after an error, so the owner of the list
    // must delete them.
    return LeeContados(flujo, quint32(qMax(0, nCuantas)), [&](QDataStream &f) {
        QByteArray entrada;
        f >> entrada;
        if (entrada.size() < nKeylen + nDetras)
            f.setStatus(QDataStream::ReadCorruptData);
        else
            entradas.append(new QByteArray(entrada));
    });
}
