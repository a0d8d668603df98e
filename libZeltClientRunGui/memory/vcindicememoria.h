#pragma once
#include "records/vcindiceguardado.h"
#include <vector>

// The entries of one index of a table in memory, in their order. An entry is a key and the position of its record, as
// VCKeydirArray lays them out. They lie side by side in small blocks, so that a search touches little memory. Its table guards it.
class VCIndiceMemoria final : public VCIndiceGuardado
{
public:
    explicit VCIndiceMemoria(VCMapObjeto const *pIndice);

    // A key of another length is cut, or filled with zeros.
    unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const override;
    void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const override;

    int GetEntrylen() const { return int(m_nBytes); }
    void Pon(char const *pEntrada);                       // one that is there stays single
    void Quita(char const *pEntrada);
    void Vacia() { m_bloques.clear(); }

private:
    using Bloque = std::vector<char>;
    struct Lugar {
        size_t nBloque;                                   // the number of blocks: behind the last entry
        size_t nByte;
    };
    Lugar Primera(char const *pBytes, size_t nBytes, bool bMayor) const;     // that begins with no less, or with more
    char const *En(Lugar lugar) const;                    // null behind the last one
    char const *AntesDe(Lugar lugar) const;               // null before the first one
    unsigned int GetFicha(char const *pEntrada) const;
    QByteArray Entera(QByteArray const &clave) const;

    const size_t m_nBytes;                                // of an entry
    const size_t m_nBytesBloque;                          // at most; whole entries
    std::vector<Bloque> m_bloques;                        // none is empty; each has room for an entry too many
};
