#include "vcbigkeydirarray.h"
#include "catalogue/dictionary/indice.h"
#include "records/vctabladir.h"

VCBigKeydirArray::VCBigKeydirArray(VCMapObjeto const *pIndice)
    : VCBigKeydirArray(GetTipoIndice(pIndice), GetLongitudClaveIndice(pIndice))
{
}

VCBigKeydirArray &VCBigKeydirArray::operator=(VCBigKeydirArray const &otro)
{
    if (m_nKeylen != otro.m_nKeylen) {                       // the old entries have another length
        m_aPaginas.clear();
        m_nCuenta = 0;
    }
    m_eTipoIndice = otro.m_eTipoIndice;
    m_nKeylen = otro.m_nKeylen;
    Init();
    return *this;
}

void VCBigKeydirArray::Init()
{
    m_bOrdenado = true;
    m_bPorBytes = !m_nCuenta;
    m_comparacion.Desactiva();
}

char *VCBigKeydirArray::GetKeydir(unsigned int n) const
{
    const unsigned int nPorPagina = GetEntradasPorPagina();
    return m_aPaginas[n / nPorPagina].get() + n % nPorPagina * GetEntrylen();
}

unsigned int VCBigKeydirArray::GetDir(unsigned int n) const
{
    return qFromBigEndian<quint32>(GetKeydir(n) + m_nKeylen);
}

void VCBigKeydirArray::AsegurarPaginasParaAlta()
{
    if (m_nCuenta >= m_aPaginas.size() * GetEntradasPorPagina())
        m_aPaginas.push_back(NuevaPagina());
}

// Counts the entry that was written at the end, and checks the order.
void VCBigKeydirArray::Anota()
{
    m_nCuenta++;
    m_bOrdenado = m_bOrdenado && (m_nCuenta == 1 || KeysCmp(int(m_nCuenta) - 2, int(m_nCuenta) - 1) <= 0);
    m_bPorBytes = m_bPorBytes && !m_comparacion.HayTramos();
}

void VCBigKeydirArray::Add(char const *pClave, unsigned int nDir)
{
    AsegurarPaginasParaAlta();
    char *p = GetKeydir(m_nCuenta);
    memcpy(p, pClave, size_t(m_nKeylen));
    qToBigEndian<quint32>(nDir, p + m_nKeylen);
    Anota();
}

void VCBigKeydirArray::Add(char const *pEntrada)
{
    AsegurarPaginasParaAlta();
    memcpy(GetKeydir(m_nCuenta), pEntrada, GetEntrylen());
    Anota();
}

void VCBigKeydirArray::RemoveAt(unsigned int n)
{
    if (n >= m_nCuenta)
        return;
    // Page by page: moves the next entries down, then copies the first entry of the next page to the end of this one.
    const unsigned int nPorPagina = GetEntradasPorPagina();
    while (n < m_nCuenta - 1) {
        const unsigned int nUltima = qMin(n / nPorPagina * nPorPagina + nPorPagina, m_nCuenta) - 1;
        memmove(GetKeydir(n), GetKeydir(n) + GetEntrylen(), size_t(nUltima - n) * GetEntrylen());
        if (nUltima < m_nCuenta - 1)
            memcpy(GetKeydir(nUltima), GetKeydir(nUltima + 1), GetEntrylen());
        n = nUltima + 1;
    }
    m_nCuenta--;
}

void VCBigKeydirArray::Swaps(int a, int b)
{
    char *p = GetKeydir(unsigned(a));
    std::swap_ranges(p, p + GetEntrylen(), GetKeydir(unsigned(b)));
    m_bPorBytes = false;
}

int VCBigKeydirArray::KeysCmp(int a, int b) const
{
    return m_comparacion.Compara(GetKeydir(unsigned(a)), GetKeydir(unsigned(b)), m_nKeylen);
}

bool VCBigKeydirArray::Contiene(char const *pClave, unsigned int *pnPosicion) const
{
    unsigned int n = 0;
    if (m_bOrdenado && m_bPorBytes) {
        for (unsigned int nFin = m_nCuenta; n < nFin;) {
            const unsigned int nMedio = n + (nFin - n) / 2;
            if (memcmp(GetKeydir(nMedio), pClave, size_t(m_nKeylen)) < 0)
                n = nMedio + 1;
            else
                nFin = nMedio;
        }
        if (n < m_nCuenta && memcmp(GetKeydir(n), pClave, size_t(m_nKeylen)) != 0)
            n = m_nCuenta;
    } else {
        while (n < m_nCuenta && memcmp(GetKeydir(n), pClave, size_t(m_nKeylen)) != 0)
            n++;
    }
    if (pnPosicion)
        *pnPosicion = n < m_nCuenta ? n : unsigned(-1);
    return n < m_nCuenta;
}

void VCBigKeydirArray::Ordenar(VCKrtlBlockingSocket *pSocket)
{
    if (!m_bOrdenado) {
        const bool bPalabras = m_eTipoIndice == EMITipoIndice::Palabras || m_eTipoIndice == EMITipoIndice::TrozosDePalabras;
        VCOrdenClaves orden(int(m_nCuenta), m_nKeylen, m_comparacion, [this](int n) { return GetKeydir(unsigned(n)); },
                            VCProgresoOrden(pSocket, int(m_nCuenta)));
        std::vector<Pagina> ordenadas;
        unsigned int nSitio = GetEntradasPorPagina();
        for (int n : orden.Ordena(!bPalabras)) {
            if (nSitio == GetEntradasPorPagina()) {
                ordenadas.push_back(NuevaPagina());
                nSitio = 0;
            }
            memcpy(ordenadas.back().get() + nSitio++ * GetEntrylen(), GetKeydir(unsigned(n)), GetEntrylen());
        }
        m_aPaginas = std::move(ordenadas);
        m_bPorBytes = !m_comparacion.HayTramos();
    }
    m_bOrdenado = true;
    m_comparacion.Limpia();
}

void VCBigKeydirArray::AddTramoDeComparacion(int nLongitud, bool bAscendente)
{
    m_comparacion.AddTramo(nLongitud, bAscendente);
    m_bOrdenado = m_bOrdenado && m_nCuenta < 2;              // several entries still have the order of the old comparison
}

void VCBigKeydirArray::LlenaTabladir(VCTabladir *pTabladir) const
{
    pTabladir->LiberarAllBloques();
    for (unsigned int i = 0; i < m_nCuenta; i++)
        pTabladir->Add(GetDir(i));
}
