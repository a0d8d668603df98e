/*
 * Checks the key arrays: the order that sorting gives, searching before and after it, removing,
 * progress messages and the stored form. Clave makes keys whose byte order is their numeric order,
 * and the record numbers added with them show where each entry ended up. OrdenDeSiempre works out
 * the expected order for entries with equal keys, which a plain stable sort would not give. Each
 * test builds its own arrays, so they don't depend on each other.
 */
#include "../protocol/parconectado.h"
#include "catalogue/dictionary/indice.h"
#include "flujo.h"
#include "records/vcbigkeydirarray.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vctabladir.h"
#include <QtTest/QTest>

class tst_arraysdeclaves : public QObject
{
    Q_OBJECT
private slots:
    void ordenDeSiempre_data();
    void ordenDeSiempre();
    void ordenPorTramos();
    void buscar();
    void buscarPorPaginas();
    void quitar();
    void progreso();
    void imagenes();
};

// Writes n with the highest byte first, so that comparing bytes gives the same result as comparing
// numbers: Clave(258, 4) is 00 00 01 02. Longer keys get zeros in front; with 2 bytes only the low
// 16 bits remain. It also builds the four-byte record number that follows a key in an entry.
static QByteArray Clave(quint32 n, int nBytes)
{
    QByteArray baClave(nBytes, '\0');
    for (int i = nBytes - 1; i >= 0; i--, n >>= 8)
        baClave[i] = char(n);
    return baClave;
}

// A copy of the original sorting algorithm. Later ones must leave entries with equal keys in the same order.
struct OrdenDeSiempre
{
    QVector<QPair<quint32, int>> a;                          // key and record number
    // Swaps entries at fixed places, without looking at keys, so the result depends only on the
    // range. For 0 to 10, mid is 5 and the swaps are 0 with 9, 1 with 4, and 5 with 10.
    void Desordena(int lo, int hi)
    {
        for (;;) {
            const int d = hi - lo, mid = lo + d / 2;
            std::swap(a[lo], a[hi - 1]);
            std::swap(a[lo + 1], a[mid - 1]);
            std::swap(a[mid], a[hi]);
            // Only ranges with d of 14 or more are split. For 0 to 14 the parts are 3 to 5 and 9
            // to 11, still three entries each, so the swaps stay inside the range.
            if (d < 14)
                return;
            Desordena(lo + 3, mid - 2);
            hi -= 3;
            lo = mid + 2;
        }
    }
    // Quicksort with the last entry as pivot. It isn't stable: three equal keys with records 0, 1,
    // 2 end as 2, 1, 0, because the pivot is swapped to the front. Changing a comparison or a swap
    // here changes the order the test expects. An empty array comes in with hi = -1 and is left
    // alone.
    void QSort(int lo, int hi)
    {
        while (hi > lo) {
            // Two entries are swapped only if the first key is larger, so equal ones keep their
            // order.
            if (hi - lo == 1) {
                if (a[lo].first > a[hi].first)
                    std::swap(a[lo], a[hi]);
                return;
            }
            int i = lo, j = hi;
            // The two ends take turns: i goes up to a key not below the pivot, then j goes down to
            // one below it, and both are swapped. Keys 3, 1, 2 become 1, 3, 2; i and j meet at 1,
            // and the swap with the pivot gives 1, 2, 3.
            for (bool bBusca = true; i < j;) {
                if (bBusca) {
                    if (a[i].first < a[hi].first)
                        i++;
                    else
                        bBusca = false;
                } else if (a[--j].first < a[hi].first) {
                    std::swap(a[i++], a[j]);
                    bBusca = true;
                }
            }
            if (i != hi)
                std::swap(a[i], a[hi]);
            // Recursion takes the shorter part and the loop the longer one, which keeps the call
            // depth small even for input that divides badly.
            if (i - lo < hi - i) {
                QSort(lo, i - 1);
                lo = i + 1;
            } else {
                QSort(i + 1, hi);
                hi = i - 1;
            }
        }
    }
};

void tst_arraysdeclaves::ordenDeSiempre_data()
{
    QTest::addColumn<int>("cuantas");
    QTest::addColumn<quint32>("distintas");
    QTest::addColumn<bool>("palabras");
    // The sizes 10, 11 and 12 lie around the limit from which Desordena is used, and 27 is large
    // enough for it to split. One distinct key makes all entries equal; a million makes repeats
    // rare.
    for (int nCuantas : {0, 1, 2, 3, 10, 11, 12, 27, 1500}) {
        for (quint32 nDistintas : {1u, 2u, 7u, 1000000u}) {
            for (bool bPalabras : {false, true})
                QTest::addRow("%d of %u%s", nCuantas, nDistintas, bPalabras ? ", words" : "") << nCuantas << nDistintas << bPalabras;
        }
    }
}

void tst_arraysdeclaves::ordenDeSiempre()
{
    QFETCH(int, cuantas);
    QFETCH(quint32, distintas);
    QFETCH(bool, palabras);
    const EMITipoIndice eTipo = palabras ? EMITipoIndice::Palabras : EMITipoIndice::ClaveUnica;
    OrdenDeSiempre siempre;
    VCKeydirArray claves(eTipo, 12);                         // 12 bytes: longer than the part that is compared first
    VCBigKeydirArray muchas(eTipo, 12);
    // A fixed start value gives the same keys in each run, so a failure can be repeated.
    quint32 nAzar = 1;
    for (int i = 0; i < cuantas; i++) {
        nAzar = nAzar * 1664525 + 1013904223;
        // The low bits of such a generator repeat after few steps, hence the shift. The first step
        // gives 1015568748, shifted 3967065, which is key 4 when there are 7 distinct ones.
        const quint32 nClave = (nAzar >> 8) % distintas;
        siempre.a.append({nClave, i});
        claves.Add(Clave(nClave, 12).constData(), unsigned(i));
        muchas.Add(Clave(nClave, 12).constData(), unsigned(i));
    }
    // Must be worked out before siempre is rearranged, since it asks about the order in which the
    // entries were added.
    const bool bYaEstaba = std::is_sorted(siempre.a.begin(), siempre.a.end(), [](auto const &a, auto const &b) { return a.first < b.first; });
    // Arrays of words and those with fewer than 11 entries are sorted without scattering first,
    // which changes the order among equal keys.
    if (cuantas >= 11 && !palabras)
        siempre.Desordena(0, cuantas - 1);
    siempre.QSort(0, cuantas - 1);
    claves.Ordenar(nullptr);
    muchas.Ordenar(nullptr);
    VCTabladir unas, otras;
    claves.LlenaTabladir(&unas);
    muchas.LlenaTabladir(&otras);
    QCOMPARE(int(unas.GetCuenta()), cuantas);
    for (int i = 0; i < cuantas; i++) {
        QCOMPARE(int(unas.GetDir(unsigned(i))), siempre.a.at(i).second);
        QCOMPARE(int(otras.GetDir(unsigned(i))), bYaEstaba ? i : siempre.a.at(i).second);     // sorted entries stay as they are
    }
    QVERIFY(claves.VerSiLaHaOrdenado());
}

void tst_arraysdeclaves::ordenPorTramos()
{
    // Returns the record numbers in sorted order as one string; it is unambiguous because they
    // have one digit.
    const auto ordenadas = [](QList<QByteArray> const &claves) {
        VCBigKeydirArray muchas(EMITipoIndice::ClaveUnica, 4);
        for (int i = 0; i < claves.size(); i++)
            muchas.Add(claves.at(i).constData(), unsigned(i));
        muchas.AddTramoDeComparacion(1, true);               // entries added before, in ascending order, must be sorted again
        muchas.AddTramoDeComparacion(2, false);
        muchas.Ordenar(nullptr);
        QByteArray baOrden;
        for (unsigned int i = 0; i < muchas.GetCuenta(); i++)
            baOrden += QByteArray::number(muchas.GetDir(i));
        return baOrden;
    };
    // The first byte goes up, the next two go down: among the A keys BB (2) comes before BA (1)
    // and AA (0), and then B (3) follows. The fourth byte is in no segment.
    QCOMPARE(ordenadas({"AAAx", "ABAx", "ABBx", "BAAx"}), QByteArray("2103"));

    VCKeyArray claves(8);
    claves.Add("ABCDExyz");
    claves.Add("ABCDEabc");
    claves.AddTramoDeComparacion(2, true);
    claves.AddTramoDeComparacion(3, false);
    // The segments cover 2 + 3 = 5 bytes, and both keys start with ABCDE, so they count as equal.
    // Without segments the whole key counts, and xyz is above abc.
    QCOMPARE(claves.KeysCmp(0, 1), 0);
    claves.ClearTramosDeComparacion();
    QVERIFY(claves.KeysCmp(0, 1) > 0);
}

void tst_arraysdeclaves::buscar()
{
    VCKeydirArray claves(EMITipoIndice::AceptaRepetidas, 2);
    // The record numbers are 90, 31, 32, 73 and 14, so the two entries with key 3 can be told
    // apart.
    for (quint32 n : {9, 3, 3, 7, 1})
        claves.Add(Clave(n, 2).constData(), n * 10 + unsigned(claves.GetCuenta()));
    for (int nVuelta = 0; nVuelta < 2; nVuelta++) {          // unsorted, then sorted
        // Starts at a value that is neither found nor -1, to show that a failed search sets it.
        int nPosicion = 7;
        QVERIFY(!claves.Contiene(Clave(3, 2), &nPosicion));  // a key without its record number
        QCOMPARE(nPosicion, -1);
        for (quint32 nDir : {31, 32}) {
            QVERIFY(claves.Contiene(Clave(3, 2) + Clave(nDir, 4), &nPosicion));
            QCOMPARE(claves.GetDir(nPosicion), nDir);
        }
        QVERIFY(!claves.Contiene(Clave(3, 2) + Clave(99, 4), nullptr));
        QVERIFY(!claves.Contiene(Clave(0, 2) + Clave(0, 4), nullptr));
        claves.Ordenar(nullptr);
    }
    claves.Add(Clave(200, 2) + Clave(5, 4));                 // larger than all others: still sorted
    QVERIFY(claves.Contiene(Clave(200, 2) + Clave(5, 4), nullptr));
    // Smaller than the entries before it, so the array is no longer in order, and the search must
    // notice that.
    claves.Add(Clave(0, 2) + Clave(5, 4));
    QVERIFY(claves.Contiene(Clave(0, 2) + Clave(5, 4), nullptr));
}

void tst_arraysdeclaves::buscarPorPaginas()
{
    VCBigKeydirArray claves(EMITipoIndice::ClaveUnica, 20);
    QCOMPARE(claves.GetEntradasPorPagina(), 2730u);
    // Only odd keys, in ascending order, so even ones are sure to be missing. The 8000 entries
    // need more than two pages of 2730.
    for (quint32 n = 0; n < 8000; n++)
        claves.Add(Clave(n * 2 + 1, 20).constData(), n);
    // Takes out the entry with key 3. The second call is past the end and must do nothing.
    claves.RemoveAt(1);
    claves.RemoveAt(99999);
    QCOMPARE(claves.GetCuenta(), 7999u);
    // Entries after the removed one move down by one: 2730 is now at 2729, the last place of the
    // first page, and 2731 at 2730. Values around these limits show errors between pages.
    for (quint32 n : {0u, 2u, 2729u, 2730u, 2731u, 5460u, 7999u}) {
        unsigned int nPosicion = 0;
        QVERIFY(claves.Contiene(Clave(n * 2 + 1, 20).constData(), &nPosicion));
        QCOMPARE(nPosicion, n ? n - 1 : 0);
        QCOMPARE(claves.GetDir(nPosicion), n);
    }
    unsigned int nPosicion = 0;
    QVERIFY(!claves.Contiene(Clave(0, 20).constData(), &nPosicion));
    QCOMPARE(nPosicion, unsigned(-1));
    QVERIFY(!claves.Contiene(Clave(3, 20).constData(), nullptr));
}

void tst_arraysdeclaves::quitar()
{
    VCKeyArray claves(1), otras(1);
    for (char const *sz : {"a", "b", "a", "c"})
        claves.Add(sz);
    for (char const *sz : {"a", "x", "c"})
        otras.Add(sz);
    // Each key given removes one entry, the first that matches: a, b, a, c loses the first a and
    // the c, and x matches nothing. The rest keep their order.
    claves.RemoveKeys(otras);
    QCOMPARE(claves.GetCuenta(), 2);
    QCOMPARE(claves.GetClave(0) + claves.GetClave(1), QByteArray("ba"));
    claves.RemoveKey("b");
    claves.RemoveAt(7);
    QCOMPARE(claves.GetCuenta(), 1);
}

// A long sort sends its progress to the client that waits for it.
void tst_arraysdeclaves::progreso()
{
    for (quint32 nDistintas : {1u, 100000u}) {
        ParConectado par;
        VCKeydirArray claves(EMITipoIndice::ClaveUnica, 4);
        // 7919 has no common factor with 1000, so with the large limit the 1000 keys are all
        // different and out of order. With 1 as the limit they are all zero.
        for (quint32 n = 0; n < 1000; n++)
            claves.Add(Clave(n * 7919 % 1000 % nDistintas, 4).constData(), n);
        claves.Ordenar(&par.servidor);
        claves.Ordenar(&par.servidor);                       // already sorted: sends nothing
        int nAnterior = 0;
        // A message is a state byte, a percentage and a text, read in that order. The percentage
        // must rise each time, so the loop ends at 100 or at a failed check.
        while (nAnterior < 100) {
            char cEstado = 0;
            unsigned short nPorcentaje = 0;
            QString szTexto;
            par.cliente.ReadResponse(&cEstado, 1, 5);
            par.cliente.ReadResponse(nPorcentaje);
            par.cliente.ReadResponse(szTexto);
            QCOMPARE(int(cEstado), 2);
            QVERIFY(nPorcentaje > nAnterior && nPorcentaje <= 100);
            nAnterior = nPorcentaje;
        }
        // Anything that arrives now would come from the second Ordenar.
        QVERIFY(!par.cliente.waitForReadyRead(20));
    }
}

void tst_arraysdeclaves::imagenes()
{
    VCKeydirArray claves(EMITipoIndice::AceptaRepetidas, 2), leidas;
    claves.Add("zz", 7);
    claves.Add("aa", 9);
    QByteArray imagen;
    {
        VCFlujo flujo(&imagen, QIODevice::WriteOnly);
        claves.SaveBinary(flujo);
    }
    // After one byte come the key length and the count, four bytes each, both 2 here. Each entry
    // has its length, 6, then two key bytes and four of record number. The entries are in the
    // order they were added.
    QCOMPARE(imagen.toHex(), QByteArray("03" "00000002" "00000002" "00000006" "7a7a00000007" "00000006" "616100000009"));
    {
        VCFlujo flujo(imagen);
        QVERIFY(leidas.LoadBinary(flujo));
    }
    QCOMPARE(leidas.GetDir(1), 9u);
    QVERIFY(leidas.Contiene(leidas.GetEntrada(1), nullptr)); // found although the entries weren't stored in order
    // An image cut at any place must be refused, and the array left empty, without the entries
    // read before the cut or those from an earlier load.
    for (int n = 0; n < imagen.size(); n++) {
        VCFlujo flujo(imagen.left(n));
        QVERIFY(!leidas.LoadBinary(flujo));
        QCOMPARE(leidas.GetCuenta(), 0);
    }
    // Byte 12 is the lowest byte of the first entry's length, behind 1 + 4 + 4 bytes of header, so
    // the length goes from 6 to 2.
    imagen[12] = 2;                                          // an entry shorter than its key
    VCFlujo flujo(imagen);
    QVERIFY(!leidas.LoadBinary(flujo));

    VCKeyArray codigos(2), codigosLeidos;
    codigos.Add("zz");
    QByteArray otra;
    VCFlujo escribe(&otra, QIODevice::WriteOnly);
    codigos.SaveBinary(escribe);
    VCFlujo lee(otra);
    // The array was made without a key length and must take it from the image.
    QVERIFY(codigosLeidos.LoadBinary(lee));
    QCOMPARE(codigosLeidos.GetKeylen(), 2);
    QVERIFY(codigosLeidos.Contiene("zz", nullptr));
}

QTEST_GUILESS_MAIN(tst_arraysdeclaves)
#include "tst_arraysdeclaves.moc"
