#pragma once
#include <QList>
#include <QtEndian>
#include <algorithm>
#include <cstring>
#include <functional>
#include <vector>

class VCKrtlBlockingSocket;

// Compares keys as unsigned bytes, or by ranges of bytes, each in ascending or descending order.
class VCComparacionClaves
{
public:
    void AddTramo(int nLongitud, bool bAscendente)
    {
        m_tramos.append({qMax(0, nLongitud), bAscendente});
        m_bTramos = true;
    }
    void Limpia() { *this = VCComparacionClaves(); }
    void Desactiva() { m_bTramos = false; }               // ignores the ranges until the next AddTramo()
    bool HayTramos() const { return m_bTramos; }

    int Compara(char const *a, char const *b, int nKeylen) const;
    int GetLongitud(int nKeylen) const;                   // number of bytes that are compared
    // Returns a number made of the first eight bytes that are compared. These numbers have the same order as the keys.
    quint64 GetPrefijo(char const *pClave, int nKeylen) const;

private:
    struct Tramo
    {
        int nLongitud;
        bool bAscendente;
    };
    QList<Tramo> m_tramos;
    bool m_bTramos = false;
};

// Sends the progress of a sort to the client that waits for it, whenever the percentage changes.
class VCProgresoOrden
{
public:
    VCProgresoOrden(VCKrtlBlockingSocket *pSocket, int nTotal) : m_pSocket(pSocket), m_nTotal(nTotal) {}
    void operator()(int nPendientes);

private:
    VCKrtlBlockingSocket *m_pSocket;                      // null: no client waits
    int m_nTotal;
    int m_nUltimoPorcentaje = 0;
};

// Sorts entries, but doesn't move them: Ordena() returns their numbers in the new order. Clave(n) returns the address of
// the key of entry n. Entries with equal keys must come out in the order that lists have always had: hence the fixed
// shuffle and the plain quicksort with the last entry as pivot.
template <typename Clave>
class VCOrdenClaves
{
public:
    VCOrdenClaves(int nCuantas, int nKeylen, VCComparacionClaves const &comparacion, Clave clave, VCProgresoOrden progreso)
        : m_nKeylen(nKeylen)
        , m_comparacion(comparacion)
        , m_clave(clave)
        , m_progreso(progreso)
        , m_bMasDeUnPrefijo(comparacion.GetLongitud(nKeylen) > 8)
        , m_nPendientes(nCuantas)
    {
        if (!comparacion.HayTramos())
            EligeBytes(nCuantas);
        m_entradas.reserve(size_t(nCuantas));
        for (int i = 0; i < nCuantas; i++)
            m_entradas.push_back({GetPrefijo(clave(i)), i});
        for (qint64 n = nCuantas; n; n /= 2)
            m_nPresupuesto += 8 * qint64(nCuantas);
    }

    std::vector<int> Ordena(bool bDesordenar)
    {
        const int nCuantas = int(m_entradas.size());
        if (bDesordenar && nCuantas >= 11)
            Desordena(0, nCuantas - 1);
        QSort(0, nCuantas - 1);
        std::vector<int> orden;
        orden.reserve(m_entradas.size());
        for (Entrada const &entrada : m_entradas)
            orden.push_back(entrada.nNumero);
        return orden;
    }

private:
    struct Entrada
    {
        quint64 nPrefijo;
        int nNumero;
    };

    // Chooses the bytes for the prefix: the first eight that aren't the same in all keys.
    void EligeBytes(int nCuantas)
    {
        std::vector<uchar> diferencias(size_t(m_nKeylen), 0);
        for (int i = 1; i < nCuantas; i++) {
            char const *const pPrimera = m_clave(0), *const pClave = m_clave(i);
            for (int n = 0; n < m_nKeylen; n++)
                diferencias[size_t(n)] |= uchar(pPrimera[n] ^ pClave[n]);
        }
        m_bMasDeUnPrefijo = false;
        for (int n = 0; n < m_nKeylen && !m_bMasDeUnPrefijo; n++) {
            if (!diferencias[size_t(n)])
                continue;
            if (m_nBytes == 8)
                m_bMasDeUnPrefijo = true;
            else
                m_anBytes[m_nBytes++] = n;
        }
        m_nDetras = m_nBytes ? m_anBytes[m_nBytes - 1] + 1 : 0;
    }
    quint64 GetPrefijo(char const *pClave) const
    {
        if (m_comparacion.HayTramos())
            return m_comparacion.GetPrefijo(pClave, m_nKeylen);
        quint64 nPrefijo = 0;
        for (int n = 0; n < m_nBytes; n++)
            nPrefijo = nPrefijo << 8 | uchar(pClave[m_anBytes[n]]);
        return nPrefijo;
    }
    int Compara(Entrada const &a, Entrada const &b) const
    {
        if (a.nPrefijo != b.nPrefijo)
            return a.nPrefijo < b.nPrefijo ? -1 : 1;
        if (!m_bMasDeUnPrefijo)
            return 0;
        char const *const pA = m_clave(a.nNumero), *const pB = m_clave(b.nNumero);
        return m_nDetras ? memcmp(pA + m_nDetras, pB + m_nDetras, size_t(m_nKeylen - m_nDetras)) : m_comparacion.Compara(pA, pB, m_nKeylen);
    }
    void Cambia(int a, int b) { std::swap(m_entradas[size_t(a)], m_entradas[size_t(b)]); }

    void Desordena(int nBajo, int nAlto)
    {
        for (;;) {
            const int nDif = nAlto - nBajo, nMedio = nBajo + nDif / 2;
            Cambia(nBajo, nAlto - 1);
            Cambia(nBajo + 1, nMedio - 1);
            Cambia(nMedio, nAlto);
            if (nDif < 14)
                return;
            Desordena(nBajo + 3, nMedio - 2);
            nAlto -= 3;
            nBajo = nMedio + 2;
        }
    }

    // Partitions the entries by the last one, the pivot, and returns the place where the caller must put the
    // pivot. If that is nBajo, no entry has moved yet.
    int Parte(int nBajo, int nAlto)
    {
        const Entrada pivote = m_entradas[size_t(nAlto)];
        Entrada *i = m_entradas.data() + nBajo, *j = m_entradas.data() + nAlto;
        for (;;) {
            while (i < j && Compara(*i, pivote) < 0)
                i++;
            do {
                if (i >= --j)
                    return int(i - m_entradas.data());
            } while (Compara(*j, pivote) >= 0);
            std::swap(*i++, *j);
        }
    }

    void QSort(int nBajo, int nAlto)
    {
        while (nBajo < nAlto) {
            if (nAlto - nBajo == 1) {
                m_nPendientes -= 2;
                if (Compara(m_entradas[size_t(nBajo)], m_entradas[size_t(nAlto)]) > 0)
                    Cambia(nBajo, nAlto);
                m_progreso(m_nPendientes);
                return;
            }
            // Quicksort is quadratic for some inputs: after too many comparisons std::stable_sort() finishes the work.
            m_nPresupuesto -= nAlto - nBajo;
            if (m_nPresupuesto < 0) {
                std::stable_sort(m_entradas.begin() + nBajo, m_entradas.begin() + nAlto + 1,
                                 [this](Entrada const &a, Entrada const &b) { return Compara(a, b) < 0; });
                m_nPendientes -= nAlto - nBajo + 1;
                m_progreso(m_nPendientes);
                return;
            }
            const int i = Parte(nBajo, nAlto);
            m_nPendientes--;
            if (i != nAlto)
                Cambia(i, nAlto);
            if (i == nBajo) {
                // No entry is below the pivot. So none is below the next pivots either, as long as they
                // are equal to it: no need to compare again.
                const Entrada menor = m_entradas[size_t(nBajo++)];
                for (; nAlto - nBajo > 1 && Compara(m_entradas[size_t(nAlto)], menor) == 0; nBajo++) {
                    Cambia(nBajo, nAlto);
                    m_nPendientes--;
                }
            } else if (i - nBajo < nAlto - i) {
                QSort(nBajo, i - 1);
                nBajo = i + 1;
            } else {
                QSort(i + 1, nAlto);
                nAlto = i - 1;
            }
        }
        if (nBajo == nAlto)
            m_nPendientes--;
        m_progreso(m_nPendientes);
    }

    int m_nKeylen;
    VCComparacionClaves const &m_comparacion;
    Clave m_clave;
    VCProgresoOrden m_progreso;
    bool m_bMasDeUnPrefijo;                               // keys with the same prefix can differ
    int m_anBytes[8];                                     // places of the prefix bytes in the key; only used without ranges
    int m_nBytes = 0;
    int m_nDetras = 0;                                    // place after the last prefix byte; 0: compare whole keys
    std::vector<Entrada> m_entradas;
    int m_nPendientes;
    qint64 m_nPresupuesto = 0;                            // comparisons left for quicksort
};

// Sorts the entries of a VCKeyArray or VCKeydirArray.
void OrdenaPunteros(QList<QByteArray *> &entradas, int nKeylen, VCComparacionClaves const &comparacion, bool bDesordenar, VCKrtlBlockingSocket *pSocket);
// Returns the place of the first entry with exactly these bytes, or -1. nKeylen: the entries are sorted by so many bytes,
// which allows a binary search; -1: they aren't sorted.
int LocalizaClave(QList<QByteArray *> const &entradas, QByteArray const &buscada, int nKeylen);
// Reads key length, count and entries. False: damaged data, for example an entry without nDetras bytes after its key.
bool LeeClaves(QDataStream &flujo, QList<QByteArray *> &entradas, int &nKeylen, int nDetras);
