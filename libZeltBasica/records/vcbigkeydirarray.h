#pragma once
#include "model/vcobjeto.h"
#include "records/ordenclaves.h"
#include <memory>
#include <vector>

class VCKrtlBlockingSocket;
class VCMapObjeto;
class VCTabladir;
enum class EMITipoIndice : qint8;

// Like VCKeydirArray, but for long lists: the entries are stored in pages, so that adding one doesn't move the others.
class VCBigKeydirArray : public VCObjeto
{
public:
    static constexpr unsigned int TamPagina = 65536;      // bytes; a longer entry has its own page

    VCBigKeydirArray() = default;
    VCBigKeydirArray(EMITipoIndice eTipoIndice, int nKeylen) : m_eTipoIndice(eTipoIndice), m_nKeylen(qMax(0, nKeylen)) {}
    explicit VCBigKeydirArray(VCMapObjeto const *pIndice);
    VCBigKeydirArray(VCBigKeydirArray const &otro) : VCObjeto(), m_eTipoIndice(otro.m_eTipoIndice), m_nKeylen(otro.m_nKeylen) {}
    using VCObjeto::operator=;
    // Copies only type and key length; deletes the entries if the length changes.
    VCBigKeydirArray &operator=(VCBigKeydirArray const &otro);

    void Init();
    int GetKeylen() const { return m_nKeylen; }
    unsigned int GetEntrylen() const { return unsigned(m_nKeylen) + 4; }
    unsigned int GetEntradasPorPagina() const { return qMax(1u, TamPagina / GetEntrylen()); }
    unsigned int GetCuenta() const { return m_nCuenta; }
    char *GetKeydir(unsigned int n) const;                // address of the entry in its page
    unsigned int GetDir(unsigned int n) const;

    void Add(char const *pClave, unsigned int nDir);
    void Add(char const *pEntrada);
    void AsegurarPaginasParaAlta();                       // the next Add() won't allocate memory
    void RemoveAt(unsigned int n);
    void Swaps(int a, int b);

    int KeysCmp(int a, int b) const;
    bool Contiene(char const *pClave, unsigned int *pnPosicion) const;      // *pnPosicion: all bits set if not found
    void Ordenar(VCKrtlBlockingSocket *pSocket);
    void AddTramoDeComparacion(int nLongitud, bool bAscendente);
    void ClearTramosDeComparacion() { m_comparacion.Limpia(); }
    void LlenaTabladir(VCTabladir *pTabladir) const;

private:
    using Pagina = std::unique_ptr<char[]>;
    Pagina NuevaPagina() const { return Pagina(new char[qMax(TamPagina, GetEntrylen())]); }
    void Anota();

    EMITipoIndice m_eTipoIndice {};
    int m_nKeylen = 0;
    unsigned int m_nCuenta = 0;
    std::vector<Pagina> m_aPaginas;
    bool m_bOrdenado = true;
    bool m_bPorBytes = true;
    VCComparacionClaves m_comparacion;
};
