// Compares decoding records and sorting keys with code written by hand for a single table.
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "medida.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdecimal.h"
#include "records/vcbigkeydirarray.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QCoreApplication>
#include <QDate>
#include <QtEndian>
#include <array>
#include <random>

// A record of the table as a structure with fixed fields.
struct Ficha
{
    QString szNombre, szCiudad, szReferencia;
    VCDecimal nPrecio, nCantidad, nCodigo;
    QDate alta, baja;

    static QString Texto(char const *p, int n)
    {
        // Short texts are padded with zero bytes, so the end is found from the back: five bytes
        // with "ANA" and two zeros give n = 3. A field of zeros gives an empty text.
        while (n > 0 && !p[n - 1])
            n--;
        return QString::fromLatin1(p, n);
    }
    // Three bytes, highest first, hold the day in the lowest 5 bits, the month in the next 4 and
    // the year above them. The bytes 0F A0 21 make 1,024,033: shifted by 9 that is 2000, and the
    // month and the day are both 1.
    static QDate Fecha(char const *p)
    {
        const int n = uchar(p[0]) << 16 | uchar(p[1]) << 8 | uchar(p[2]);
        return QDate(n >> 9, n >> 5 & 15, n & 31);
    }
    // The fields start at byte 1 and follow each other without gaps: 30, 20, 12, 4, 4, 3, 3 and 3
    // bytes, up to byte 80. These offsets must match the order and lengths of the fields that
    // MideRegistros() creates.
    void Lee(char const *p)
    {
        szNombre = Texto(p + 1, 30);
        szCiudad = Texto(p + 31, 20);
        szReferencia = Texto(p + 51, 12);
        // Signed numbers are stored with 0x80000000 added, and with two decimals as hundredths.
        // The price -1000.00 is stored as 2,147,383,648; subtracting 2,147,483,648 leaves
        // -100,000, and dividing by 100 gives the price back.
        nPrecio = VCDecimal(qint64(qFromBigEndian<quint32>(p + 63)) - 0x80000000LL) / VCDecimal(100);
        nCantidad = VCDecimal(qFromBigEndian<quint32>(p + 67));
        // There is no integer type of three bytes to read at once, so the number is put together
        // byte by byte.
        nCodigo = VCDecimal(uint(uchar(p[71]) << 16 | uchar(p[72]) << 8 | uchar(p[73])));
        alta = Fecha(p + 74);
        baja = Fecha(p + 77);
    }
};

static void MideRegistros(int nFichas)
{
    VCMapObjeto *pTabla = GetEstibador()->NewCajaDatos()->NewObjeto(EMITipoMapObjeto::Tabla);
    const auto campo = [pTabla](EMITipoCampo eTipo, int nLongitud, int nDecimales, bool bSigno) {
        VCMapObjeto *pCampo = CrearCampo(pTabla, eTipo);
        SetLongitudCampo(pCampo, nLongitud);
        pCampo->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(nDecimales));
        pCampo->SetDataPropiedad(FilaCampo::Signo, bSigno);
    };
    // The order of these calls sets the field numbers used below, 0 to 7.
    campo(EMITipoCampo::Alfa256, 30, 0, false);
    campo(EMITipoCampo::Alfa256, 20, 0, false);
    campo(EMITipoCampo::AlfaLatin1, 12, 0, false);
    campo(EMITipoCampo::Numerico, 4, 2, true);
    campo(EMITipoCampo::Numerico, 4, 0, false);
    campo(EMITipoCampo::Numerico, 3, 0, false);
    campo(EMITipoCampo::Fecha, 3, 0, false);
    campo(EMITipoCampo::Fecha, 3, 0, false);

    QVector<QByteArray> buffers;
    VCRegistro registro(pTabla);
    for (int i = 0; i < 1000; i++) {
        registro.SetCampo(0, QString("NOMBRE DE UN CLIENTE %1").arg(i));
        registro.SetCampo(1, QString("CIUDAD %1").arg(i % 50));
        registro.SetCampo(2, QString("REF%1").arg(i));
        // Negative up to i = 12, which gives -49.72, and positive from i = 13, which gives 29.47,
        // so both signs are decoded.
        registro.SetCampo(3, VCDecimal(i * 7919 - 100000) / VCDecimal(100));
        registro.SetCampo(4, i);
        registro.SetCampo(5, i * 3);
        registro.SetCampo(6, QDate(2000, 1, 1).addDays(i));
        registro.SetCampo(7, QDate(2024, 1, 1).addDays(i));
        buffers.append(registro.GetBuffer());
    }
    // Both loops end with the same record, so the values left in these two can be compared
    // afterwards.
    Ficha nuestra, suya;
    const auto conRegistro = [&] {
        for (int i = 0; i < nFichas; i++) {
            // Goes through the 1000 prepared records in a circle, as the other side does.
            registro.SetBuffer(buffers.at(i % 1000));
            registro.GetCampo(0, nuestra.szNombre);
            registro.GetCampo(1, nuestra.szCiudad);
            registro.GetCampo(2, nuestra.szReferencia);
            registro.GetCampo(3, nuestra.nPrecio);
            registro.GetCampo(4, nuestra.nCantidad);
            registro.GetCampo(5, nuestra.nCodigo);
            registro.GetCampo(6, nuestra.alta);
            registro.GetCampo(7, nuestra.baja);
        }
    };
    const auto aMano = [&] {
        for (int i = 0; i < nFichas; i++)
            suya.Lee(buffers.at(i % 1000).constData());
    };
    Muestra("1,000,000 records of 8 fields decoded / a structure written by hand", MideRazon(conRegistro, aMano), 2);
    if (nuestra.nPrecio != suya.nPrecio || nuestra.alta != suya.alta || nuestra.szReferencia != suya.szReferencia)
        std::printf("the two sides read different values\n");
}

static void MideClaves(int nClaves)
{
    using Entrada = std::array<char, 24>;
    // The fixed seed gives the same keys in every run.
    std::mt19937 azar(1);
    std::vector<Entrada> entradas(size_t(nClaves), Entrada {});
    for (Entrada &entrada : entradas) {
        for (char &c : entrada)
            c = char(azar());
    }
    const auto llena = [](VCBigKeydirArray &claves, std::vector<Entrada> const &de) {
        for (Entrada const &entrada : de)
            claves.Add(entrada.data());
    };
    // Fills the arrays before the measurement, so that it only includes sorting. Each round uses the next one.
    const auto prepara = [&](std::vector<Entrada> const &de) {
        std::vector<std::unique_ptr<VCBigKeydirArray>> arrays;
        // Sorting uses up an array, since a second round would find it in order. There must be at
        // least as many as the rounds of MideRazon(), because each round takes the next index.
        for (int i = 0; i < 7; i++) {
            arrays.push_back(std::make_unique<VCBigKeydirArray>(EMITipoIndice::ClaveUnica, 20));
            llena(*arrays.back(), de);
        }
        return arrays;
    };
    auto arrays = prepara(entradas);
    std::vector<std::vector<Entrada>> rivales(7, entradas);
    size_t n = 0, m = 0;
    const auto ordena = [&] { arrays[n++]->Ordenar(nullptr); };
    // Compares 20 bytes, the length given to the key arrays; the other four bytes of each entry
    // just move with it.
    const auto std_sort = [&] { std::sort(rivales[m].begin(), rivales[m].end(), [](Entrada const &a, Entrada const &b) { return memcmp(a.data(), b.data(), 20) < 0; }); m++; };
    Muestra("1,000,000 keys sorted / std::sort on records of 24 bytes", MideRazon(ordena, std_sort), 3);

    std::vector<Entrada> iguales(size_t(nClaves), Entrada {});
    // Moves one larger key to the front: otherwise the keys would already be sorted.
    iguales.back()[0] = 1;
    std::rotate(iguales.begin(), iguales.end() - 1, iguales.end());
    auto deIguales = prepara(iguales);
    // ordena() refers to the variable arrays, so it takes this new, unsorted set.
    arrays = prepara(entradas);
    // Both counters stand at the end of the last test and would point past the arrays.
    n = m = 0;
    Muestra("1,000,000 equal keys / random ones", MideRazon([&] { deIguales[m++]->Ordenar(nullptr); }, ordena), 1);
    // The comparison gives 1 about once in 100,000, so some ten of the 1,000,000 keys differ. It
    // also overwrites the 1 that was moved to the front.
    for (Entrada &entrada : iguales)
        entrada[0] = char(azar() % 100000 == 0);             // nearly all are equal
    deIguales = prepara(iguales);
    arrays = prepara(entradas);
    n = m = 0;
    Muestra("1,000,000 keys, nearly all equal / random ones", MideRazon([&] { deIguales[m++]->Ordenar(nullptr); }, ordena), 1);
}

static void MideListas(unsigned int nPosiciones)
{
    std::mt19937 azar(1);
    std::vector<quint32> unas(nPosiciones), otras(nPosiciones);
    VCTabladir una, otra;
    for (unsigned int i = 0; i < nPosiciones; i++) {
        // The assignment inside the call gives both sides the same number. Positions run from 1 to
        // twice nPosiciones, so 0 never occurs, while some positions repeat and others are
        // missing.
        una.Add(unas[i] = azar() % (nPosiciones * 2) + 1);
        otra.Add(otras[i] = azar() % (nPosiciones * 2) + 1);
    }
    unsigned int nNuestras = 0;
    const auto cruza = [&] {
        // Works on copies, so that every round starts from the same unsorted lists; the other side
        // copies its vectors too.
        VCTabladir a(una), b(otra);
        nNuestras = a.Cruzar(b);
    };
    const auto rival = [&] {
        std::vector<quint32> a(unas), b(otras), comunes;
        std::sort(a.begin(), a.end());
        std::sort(b.begin(), b.end());
        // std::set_intersection() needs both ranges sorted, so the sorting is part of the measured
        // work.
        std::set_intersection(a.begin(), a.end(), b.begin(), b.end(), std::back_inserter(comunes));
        // The common positions can't outnumber either list, so this adds 0. It is there to make
        // use of the result.
        nNuestras += comunes.size() > nPosiciones;
    };
    Muestra("two lists of 1,000,000 positions crossed / std::set_intersection", MideRazon(cruza, rival), 1);
}

static void MideTextos()
{
    std::mt19937 azar(1);
    QByteArray foto(300000, 0);
    // Random bytes stand in for a picture that is already compressed.
    for (char &c : foto)
        c = char(azar());
    // Base64 writes 4 characters for 3 bytes, so the 300,000 bytes become 400,000 characters, or
    // 800,000 bytes in UTF-16.
    const QString szTexto = "<img src='data:image/jpeg;base64," + foto.toBase64() + "'>";
    VCCampoObjeto campo;
    QByteArray rival;
    // qCompress() takes a number of bytes, which is twice the number of UTF-16 units.
    Muestra("a text with a picture stored / the same bytes by qCompress()", MideRazon([&] { campo.SetTexto(szTexto); },
            [&] { rival = qCompress(reinterpret_cast<uchar const *>(szTexto.utf16()), szTexto.size() * 2); }), 0.3);
}

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    MideRegistros(1000000);
    MideClaves(1000000);
    MideListas(1000000);
    MideTextos();
    return 0;
}
