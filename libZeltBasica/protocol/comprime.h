#pragma once
#include <QByteArray>
#include <memory>

struct libdeflate_compressor;
struct libdeflate_decompressor;

// What travels compressed: zlib data behind their length, the form of qCompress(), at two to three times its speed.

QByteArray ComprimeKrtl(QByteArray const &datos, int nNivel = 6);    // 1 fast to 12 small

// For data from outside. Both lengths are the sender's word: what claims or holds more than nMaximo bytes, or doesn't
// expand to what it claims, is refused.
bool ExpandeKrtl(QByteArray const &comprimidos, QByteArray &datos, quint32 nMaximo = 512u << 20);

// Room that is taken once and used again: fresh memory for every piece of a file costs as much as compressing it.
struct VCEspacio {
    char *Asegura(size_t nBytes);            // what it held is lost when it grows
    std::unique_ptr<char[]> pDatos;
    size_t nCapacidad = 0;
    size_t nUsados = 0;
};

// The same, piece after piece; one thread at a time.
class VCCompresor
{
public:
    explicit VCCompresor(int nNivel);
    ~VCCompresor();
    void Comprime(VCEspacio const &datos, VCEspacio &comprimidos);

private:
    libdeflate_compressor *m_pCompresor;
};

class VCExpansor
{
public:
    VCExpansor();
    ~VCExpansor();
    bool Expande(VCEspacio const &comprimidos, VCEspacio &datos, quint32 nMaximo);

private:
    libdeflate_decompressor *m_pExpansor;
};
