/*
 * Holds index entries, each a key followed by its record number, and passes them on as a record
 * list or a stream. An empty list counts as sorted by bytes, and appending whole entries in
 * ascending order keeps it so; Contiene() can then use the order without a call of Ordenar(). The
 * other two ways to add an entry clear m_bOrdenado until the next Ordenar(). Init() looks at
 * whether the list is empty, so its place among the calls matters.
 */
#include "vckeydirarray.h"
#include "catalogue/dictionary/indice.h"
#include "records/vctabladir.h"
#include <QDataStream>
#include <QHash>

VCKeydirArray::VCKeydirArray(VCMapObjeto const *pIndice)
    : VCKeydirArray(::GetTipoIndice(pIndice), GetLongitudClaveIndice(pIndice))
{
}

VCKeydirArray &VCKeydirArray::operator=(VCKeydirArray const &otro)
{
    m_eTipoIndice = otro.m_eTipoIndice;
    m_nKeylen = otro.m_nKeylen;
    Init();
    return *this;
}

void VCKeydirArray::Init()
{
    m_bOrdenado = true;
    // Entries that are already there count as sorted, but not as sorted by bytes. Ordenar()
    // therefore leaves them in their order unless new ranges are added, and Contiene() doesn't
    // rely on that order.
    m_bPorBytes = m_aEntradas.isEmpty();
    m_comparacion.Desactiva();
}

void VCKeydirArray::RemoveAll()
{
    qDeleteAll(m_aEntradas);
    m_aEntradas.clear();
}

void VCKeydirArray::Renueva(VCMapObjeto const *pIndice)
{
    // Must come before Init(), which sets m_bPorBytes only for an empty list. The old entries also
    // have the length of the old index.
    RemoveAll();
    m_eTipoIndice = ::GetTipoIndice(pIndice);
    m_nKeylen = qMax(0, GetLongitudClaveIndice(pIndice));
    Init();
}

unsigned int VCKeydirArray::GetDir(int n) const
{
    return qFromBigEndian<quint32>(m_aEntradas.at(n)->constData() + m_nKeylen);
}

QByteArray *VCKeydirArray::Add()
{
    m_aEntradas.append(new QByteArray(GetEntrylen(), '\0'));
    m_bOrdenado = false;
    return m_aEntradas.last();
}

void VCKeydirArray::Add(char const *pClave, unsigned int nDir)
{
    char *p = Add()->data();
    // Copies exactly m_nKeylen bytes, so pClave must point to at least that many.
    memcpy(p, pClave, size_t(m_nKeylen));
    // With key length 6, record number 258 fills bytes 6 to 9 with 00 00 01 02.
    qToBigEndian<quint32>(nDir, p + m_nKeylen);
}

void VCKeydirArray::Add(QByteArray const &entrada)
{
    auto pEntrada = new QByteArray(entrada);
    if (pEntrada->size() < GetEntrylen())
        pEntrada->append(GetEntrylen() - pEntrada->size(), '\0');
    m_aEntradas.append(pEntrada);
    const int n = m_aEntradas.size() - 1;
    // KeysCmp() looks only at the keys, so entries with equal keys count as sorted whatever their
    // record numbers are.
    m_bOrdenado = m_bOrdenado && (n == 0 || KeysCmp(n - 1, n) <= 0);
    m_bPorBytes = m_bPorBytes && !m_comparacion.HayTramos();
}

void VCKeydirArray::RemoveAt(int n)
{
    if (n >= 0 && n < m_aEntradas.size())
        delete m_aEntradas.takeAt(n);
}

void VCKeydirArray::QuitaComunes(VCKeydirArray &otro)
{
    // With X, X, Y here and X, Z in otro, the first pass removes one X here and notes it in
    // comunes; the second pass removes one X from otro. X, Y and Z remain, so both lists lose the
    // same number of entries.
    QHash<QByteArray, int> otras;
    for (QByteArray const *pEntrada : qAsConst(otro.m_aEntradas))
        otras[*pEntrada]++;
    QHash<QByteArray, int> comunes;
    const auto quita = [](QList<QByteArray *> &entradas, auto sobra) {
        const auto it = std::remove_if(entradas.begin(), entradas.end(), [&](QByteArray *pEntrada) {
            // Decided before the delete, since sobra() reads the bytes of the entry.
            const bool bSobra = sobra(*pEntrada);
            if (bSobra)
                delete pEntrada;
            return bSobra;
        });
        entradas.erase(it, entradas.end());
    };
    quita(m_aEntradas, [&](QByteArray const &entrada) {
        const auto it = otras.find(entrada);
        if (it == otras.end() || !*it)
            return false;
        --*it;
        comunes[entrada]++;
        return true;
    });
    quita(otro.m_aEntradas, [&](QByteArray const &entrada) {
        const auto it = comunes.find(entrada);
        // The count may fall below zero for further equal entries; they stay, as they do at zero.
        return it != comunes.end() && (*it)-- > 0;
    });
}

void VCKeydirArray::Swaps(int a, int b)
{
    qSwap(m_aEntradas[a], m_aEntradas[b]);
    m_bPorBytes = false;
}

int VCKeydirArray::KeysCmp(int a, int b) const
{
    return m_comparacion.Compara(m_aEntradas.at(a)->constData(), m_aEntradas.at(b)->constData(), m_nKeylen);
}

bool VCKeydirArray::Contiene(QByteArray const &entrada, int *pnPosicion) const
{
    const int n = LocalizaClave(m_aEntradas, entrada, m_bOrdenado && m_bPorBytes ? m_nKeylen : -1);
    if (pnPosicion)
        *pnPosicion = n;
    return n >= 0;
}

void VCKeydirArray::Ordenar(VCKrtlBlockingSocket *pSocket)
{
    if (!m_bOrdenado) {
        const bool bPalabras = m_eTipoIndice == EMITipoIndice::Palabras || m_eTipoIndice == EMITipoIndice::TrozosDePalabras;
        OrdenaPunteros(m_aEntradas, m_nKeylen, m_comparacion, !bPalabras, pSocket);
        m_bPorBytes = !m_comparacion.HayTramos();
    }
    m_bOrdenado = true;
    m_comparacion.Limpia();
}

bool VCKeydirArray::VerSiLaHaOrdenado() const
{
    for (int i = 1; i < m_aEntradas.size(); i++) {
        if (KeysCmp(i - 1, i) > 0)
            return false;
    }
    return true;
}

void VCKeydirArray::AddTramoDeComparacion(int nLongitud, bool bAscendente)
{
    m_comparacion.AddTramo(nLongitud, bAscendente);
    m_bOrdenado = m_bOrdenado && m_aEntradas.size() < 2;     // several entries still have the order of the old comparison
}

void VCKeydirArray::LlenaTabladir(VCTabladir *pTabladir) const
{
    // The previous contents are replaced, not extended; the record numbers follow in the order of
    // the entries.
    pTabladir->LiberarAllBloques();
    for (int i = 0; i < m_aEntradas.size(); i++)
        pTabladir->Add(GetDir(i));
}

bool VCKeydirArray::LoadBinary(QDataStream &flujo)
{
    RemoveAll();
    qint8 nTipo = 0;
    flujo >> nTipo;
    // The type is taken over even if reading the entries fails afterwards.
    m_eTipoIndice = EMITipoIndice(nTipo);
    const bool bLeido = LeeClaves(flujo, m_aEntradas, m_nKeylen, 4);
    if (!bLeido)
        RemoveAll();
    // Runs after reading, unlike in VCKeyArray: with a list that is still empty, Init() would set
    // m_bPorBytes, and Contiene() would rely on an order that the received entries may not have.
    Init();
    return bLeido;
}

void VCKeydirArray::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(m_eTipoIndice) << qint32(m_nKeylen) << qint32(m_aEntradas.size());
    for (QByteArray const *pEntrada : m_aEntradas)
        flujo << *pEntrada;
}
