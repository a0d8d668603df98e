/*
 * Packs data as a 4-byte length followed by zlib data, and expands it again. The classes keep
 * their libdeflate object and work on reusable buffers, for many chunks; the functions for byte
 * arrays create and free one per call. In both, LeeLongitud() checks the claimed length before
 * memory is allocated for it, and Expande() then accepts only data of exactly that length.
 */
#include "comprime.h"
#include <QtEndian>
#include <libdeflate.h>

static constexpr size_t nCabecera = 4;       // the length of the data, most significant byte first

// False: the length is impossible. The format compresses data to about a thousandth at best.
static bool LeeLongitud(const char *pComprimidos, size_t nComprimidos, quint32 nMaximo, quint32 &nTam)
{
    if (nComprimidos < nCabecera)
        return false;
    nTam = qFromBigEndian<quint32>(pComprimidos);
    // Keeps a few bytes from causing a huge allocation: 10 bytes can claim up to 12099, but 12100
    // / 1100 is 11 and is refused.
    return nTam <= nMaximo && nTam / 1100 <= nComprimidos;
}

// False: the data doesn't expand to exactly nTam bytes. libdeflate checks this if its last argument is null.
static bool Expande(libdeflate_decompressor *pExpansor, const char *pComprimidos, size_t nComprimidos, char *pDatos, quint32 nTam)
{
    // For length 0 the header is enough, so any bytes after it aren't looked at.
    return nTam == 0 || libdeflate_zlib_decompress(pExpansor, pComprimidos + nCabecera, nComprimidos - nCabecera, pDatos, nTam, nullptr) == LIBDEFLATE_SUCCESS;
}

// --- chunk by chunk

char *VCEspacio::Asegura(size_t nBytes)
{
    // The buffer never shrinks: after a request for 1000 bytes, one for 500 returns the same
    // memory.
    if (nCapacidad < nBytes) {
        pDatos.reset(new char[nBytes]);
        nCapacidad = nBytes;
    }
    return pDatos.get();
}

VCCompresor::VCCompresor(int nNivel)
    : m_pCompresor(libdeflate_alloc_compressor(nNivel))
{
}

VCCompresor::~VCCompresor()
{
    libdeflate_free_compressor(m_pCompresor);
}

void VCCompresor::Comprime(VCEspacio const &datos, VCEspacio &comprimidos)
{
    // The bound covers the worst case, so the compression can't run out of room, which libdeflate
    // would report as 0 bytes.
    const size_t nMaximo = libdeflate_zlib_compress_bound(m_pCompresor, datos.nUsados);
    char *pDestino = comprimidos.Asegura(nMaximo + nCabecera);
    qToBigEndian(quint32(datos.nUsados), pDestino);
    comprimidos.nUsados = nCabecera + libdeflate_zlib_compress(m_pCompresor, datos.pDatos.get(), datos.nUsados,
                                                               pDestino + nCabecera, nMaximo);
}

VCExpansor::VCExpansor()
    : m_pExpansor(libdeflate_alloc_decompressor())
{
}

VCExpansor::~VCExpansor()
{
    libdeflate_free_decompressor(m_pExpansor);
}

bool VCExpansor::Expande(VCEspacio const &comprimidos, VCEspacio &datos, quint32 nMaximo)
{
    quint32 nTam = 0;
    if (!LeeLongitud(comprimidos.pDatos.get(), comprimidos.nUsados, nMaximo, nTam))
        return false;
    // Set before the expansion, so datos is meaningful only if the result is true.
    datos.nUsados = nTam;
    // Without the :: the name would find this method and not the static function.
    return ::Expande(m_pExpansor, comprimidos.pDatos.get(), comprimidos.nUsados, datos.Asegura(nTam), nTam);
}

// --- whole byte arrays

QByteArray ComprimeKrtl(QByteArray const &datos, int nNivel)
{
    // Length 0 without zlib data, which ExpandeKrtl() turns back into an empty array.
    if (datos.isEmpty())
        return QByteArray(int(nCabecera), 0);
    const std::unique_ptr<libdeflate_compressor, decltype(&libdeflate_free_compressor)> pCompresor(
        libdeflate_alloc_compressor(nNivel), libdeflate_free_compressor);
    const size_t nMaximo = libdeflate_zlib_compress_bound(pCompresor.get(), size_t(datos.size()));
    QByteArray comprimidos(int(nMaximo + nCabecera), Qt::Uninitialized);
    qToBigEndian(quint32(datos.size()), comprimidos.data());
    const size_t nTam = libdeflate_zlib_compress(pCompresor.get(), datos.constData(), size_t(datos.size()),
                                                 comprimidos.data() + nCabecera, nMaximo);
    // The array was allocated for the worst case; this cuts it to the header and the real data.
    comprimidos.resize(int(nTam + nCabecera));
    return comprimidos;
}

bool ExpandeKrtl(QByteArray const &comprimidos, QByteArray &datos, quint32 nMaximo)
{
    quint32 nTam = 0;
    // Leaves datos empty on an early false. It mustn't be the same array as comprimidos, which is
    // read after this.
    datos.clear();
    if (!LeeLongitud(comprimidos.constData(), size_t(comprimidos.size()), nMaximo, nTam))
        return false;
    const std::unique_ptr<libdeflate_decompressor, decltype(&libdeflate_free_decompressor)> pExpansor(
        libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    datos = QByteArray(int(nTam), Qt::Uninitialized);
    if (Expande(pExpansor.get(), comprimidos.constData(), size_t(comprimidos.size()), datos.data(), nTam))
        return true;
    datos.clear();
    return false;
}
