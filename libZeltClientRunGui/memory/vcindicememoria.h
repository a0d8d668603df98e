#pragma once
#include "records/vcindiceguardado.h"
#include <vector>

// The sorted entries of an index of a table in memory. An entry consists of a key and a record number, in
// the format of VCKeydirArray. Entries are stored in small blocks, so that a search accesses little
// memory. The table's mutex guards the index.
class VCIndiceMemoria final : public VCIndiceGuardado
{
public:
    explicit VCIndiceMemoria(VCMapObjeto const *pIndice);

    // Keys of another length are cut or filled with zeros.
    unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const override;
    void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const override;

    int GetEntrylen() const { return int(m_nBytes); }
    void Pon(char const *pEntrada);                       // does nothing if the entry exists
    void Quita(char const *pEntrada);
    void Vacia() { m_bloques.clear(); }

private:
    using Bloque = std::vector<char>;
    struct Lugar {
        size_t nBloque;                                   // equal to the number of blocks: after the last entry
        size_t nByte;
    };
    Lugar Primera(char const *pBytes, size_t nBytes, bool bMayor) const;     // first entry >= pBytes; bMayor: > pBytes
    char const *En(Lugar lugar) const;                    // null after the last entry
    char const *AntesDe(Lugar lugar) const;               // the previous entry; null: none
    unsigned int GetFicha(char const *pEntrada) const;
    QByteArray Entera(QByteArray const &clave) const;

    const size_t m_nBytes;                                // size of an entry
    const size_t m_nBytesBloque;                          // maximum size of a block, in whole entries
    std::vector<Bloque> m_bloques;                        // none is empty; each has room for one more than the maximum
};
