#pragma once
#include <QByteArray>
#include <memory>

struct libdeflate_compressor;
struct libdeflate_decompressor;

// Compression for the protocol: the length, then zlib data. This is the format of
// qCompress(), but two to three times as fast.

QByteArray ComprimeKrtl(QByteArray const &datos, int nNivel = 6);    // nNivel: 1 (fast) to 12 (small)

// Expands data from outside. False: it is longer than nMaximo bytes, or doesn't expand to the length that it claims.
bool ExpandeKrtl(QByteArray const &comprimidos, QByteArray &datos, quint32 nMaximo = 512u << 20);

// A buffer that is used again: allocating new memory for every chunk of a file takes as long as compressing it.
struct VCEspacio {
    char *Asegura(size_t nBytes);            // returns the buffer; growing loses its contents
    std::unique_ptr<char[]> pDatos;
    size_t nCapacidad = 0;
    size_t nUsados = 0;
};

// Compress and expand chunk by chunk in the same format. Not thread-safe.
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
