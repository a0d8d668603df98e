/*
 * Holds keys as owned byte arrays and remembers what is known about their order. m_bOrdenado marks
 * the list as sorted, m_bPorBytes says that the order is that of plain bytes; Contiene() relies on
 * the order only when both are set. For another order, AddTramoDeComparacion() has to be called
 * before Ordenar(), which uses the ranges once and then deletes them.
 */
#include "vckeyarray.h"
#include "flujo.h"
#include <QHash>

VCKeyArray &VCKeyArray::operator=(VCKeyArray const &otro)
{
    m_nKeylen = otro.m_nKeylen;
    Init();
    return *this;
}

void VCKeyArray::Init()
{
    m_bOrdenado = m_bPorBytes = false;
    m_comparacion.Desactiva();
}

void VCKeyArray::RemoveAll()
{
    qDeleteAll(m_aClaves);
    m_aClaves.clear();
}

QByteArray *VCKeyArray::Add()
{
    m_aClaves.append(new QByteArray(m_nKeylen, '\0'));
    // The caller writes the key afterwards, so its place in the order isn't known yet.
    m_bOrdenado = false;
    return m_aClaves.last();
}

void VCKeyArray::Add(QByteArray const &clave)
{
    auto pClave = new QByteArray(clave);
    if (pClave->size() < m_nKeylen)
        pClave->append(m_nKeylen - pClave->size(), '\0');
    m_aClaves.append(pClave);
    const int n = m_aClaves.size() - 1;
    // A sorted list "A", "C" stays sorted when another "C" is added, but not with "B". Once false,
    // the flag stays false until Ordenar().
    m_bOrdenado = m_bOrdenado && (n == 0 || KeysCmp(n - 1, n) <= 0);
    m_bPorBytes = m_bPorBytes && !m_comparacion.HayTramos();
}

void VCKeyArray::RemoveAt(int n)
{
    if (n >= 0 && n < m_aClaves.size())
        delete m_aClaves.takeAt(n);
}

void VCKeyArray::RemoveKey(QByteArray const &clave)
{
    int n;
    if (Contiene(clave, &n))
        RemoveAt(n);
}

void VCKeyArray::RemoveKeys(VCKeyArray const &otro)
{
    if (this == &otro) {
        RemoveAll();
        return;
    }
    // Counts the keys to remove. With A, A, B here and A, C in otro, the first A uses up the count
    // of 1, the second finds 0 and stays: A, B remain.
    QHash<QByteArray, int> quitar;
    for (QByteArray const *pClave : otro.m_aClaves)
        quitar[*pClave]++;
    const auto sobra = [&quitar](QByteArray *pClave) {
        const auto it = quitar.find(*pClave);
        if (it == quitar.end() || !*it)
            return false;
        --*it;
        // The key must be deleted here, because remove_if() leaves unspecified pointers behind the
        // new end.
        delete pClave;
        return true;
    };
    m_aClaves.erase(std::remove_if(m_aClaves.begin(), m_aClaves.end(), sobra), m_aClaves.end());
}

void VCKeyArray::Swaps(int a, int b)
{
    qSwap(m_aClaves[a], m_aClaves[b]);
    m_bPorBytes = false;
}

int VCKeyArray::KeysCmp(int a, int b) const
{
    return m_comparacion.Compara(m_aClaves.at(a)->constData(), m_aClaves.at(b)->constData(), m_nKeylen);
}

bool VCKeyArray::Contiene(QByteArray const &clave, int *pnPosicion) const
{
    const int n = LocalizaClave(m_aClaves, clave, m_bOrdenado && m_bPorBytes ? m_nKeylen : -1);
    if (pnPosicion)
        *pnPosicion = n;
    return n >= 0;
}

void VCKeyArray::Ordenar()
{
    if (!m_bOrdenado) {
        OrdenaPunteros(m_aClaves, m_nKeylen, m_comparacion, true, nullptr);
        // Has to be determined before Limpia() deletes the ranges.
        m_bPorBytes = !m_comparacion.HayTramos();
    }
    m_bOrdenado = true;
    m_comparacion.Limpia();
}

bool VCKeyArray::VerSiLaHaOrdenado() const
{
    // Compares the neighbours again instead of using m_bOrdenado; fewer than two keys count as
    // sorted.
    for (int i = 1; i < m_aClaves.size(); i++) {
        if (KeysCmp(i - 1, i) > 0)
            return false;
    }
    return true;
}

void VCKeyArray::AddTramoDeComparacion(int nLongitud, bool bAscendente)
{
    m_comparacion.AddTramo(nLongitud, bAscendente);
    m_bOrdenado = m_bOrdenado && m_aClaves.size() < 2;       // several keys still have the order of the old comparison
}

bool VCKeyArray::LoadBinary(QDataStream &flujo)
{
    RemoveAll();
    Init();
    const bool bLeido = LeeClaves(flujo, m_aClaves, m_nKeylen, 0);
    if (!bLeido)
        RemoveAll();
    return bLeido;
}

void VCKeyArray::SaveBinary(QDataStream &flujo) const
{
    flujo << qint32(m_nKeylen) << qint32(m_aClaves.size());
    for (QByteArray const *pClave : m_aClaves)
        flujo << *pClave;
}
