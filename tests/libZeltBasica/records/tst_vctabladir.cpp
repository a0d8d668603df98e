/*
 * Checks VCTabladir, a list of 32-bit record numbers stored in blocks, and VCMultiTabladir, which
 * keeps one such list per table. Hecha() builds a list from literal numbers and Contenido() turns
 * it back into a QVector, so a test compares plain lists before and after an operation. The cases
 * fix the resulting order, the treatment of repeated numbers and what an operation leaves in the
 * list passed to it. Images written by SaveBinary are compared byte by byte, loaded again, and cut
 * at every length to see that loading fails properly.
 */
#include "flujo.h"
#include "records/vcmultitabladir.h"
#include "records/vctabladir.h"
#include <QtTest/QTest>

using Lista = QVector<quint32>;

class tst_vctabladir : public QObject
{
    Q_OBJECT
private slots:
    void ordenada();
    void buscar();
    void capacidad();
    void entreListas_data();
    void entreListas();
    void quedaEnLaOtra();
    void comunesDelante();
    void recortar();
    void duplicidades();
    void imagen();
    void imagenesCortadas();
    void porTablas();
    void porTablasCortadas();
};

// Adds the numbers one by one without asking for order, so the list keeps them as written.
static VCTabladir Hecha(Lista const &posiciones)
{
    VCTabladir tabladir;
    for (quint32 nDir : posiciones)
        tabladir.Add(nDir);
    return tabladir;
}

static Lista Contenido(VCTabladir const &tabladir)
{
    Lista lista;
    std::copy(tabladir.begin(), tabladir.end(), std::back_inserter(lista));
    return lista;
}

// A template because both the single list and the list per table have a SaveBinary.
template <typename T>
static QByteArray Imagen(T const &objeto)
{
    QByteArray imagen;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    objeto.SaveBinary(flujo);
    return imagen;
}

void tst_vctabladir::ordenada()
{
    VCTabladir tabladir;
    tabladir.SetOrdenada(true);
    Lista sitios;
    // Add returns the place where the number went: 5 at 0, 3 before it at 0, 9 at 2, and the
    // second 3 at 0, in front of its equal.
    for (quint32 nDir : {5, 3, 9, 3})
        sitios.append(tabladir.Add(nDir));
    QCOMPARE(sitios, Lista({0, 0, 2, 0}));
    QCOMPARE(Contenido(tabladir), Lista({3, 3, 5, 9}));
    // With a count, Add inserts a run of consecutive numbers, here 6 and 7 at places 3 and 4, and
    // returns the place after the run, 5.
    QCOMPARE(tabladir.Add(6, 2), 5u);
    QCOMPARE(Contenido(tabladir), Lista({3, 3, 5, 6, 7, 9}));

    VCTabladir desordenada = Hecha({4, 1, 3});
    // Asking for order on a filled list sorts what it already holds, and a copy gets it sorted.
    desordenada.SetOrdenada(true);
    QCOMPARE(Contenido(VCTabladir(desordenada)), Lista({1, 3, 4}));
}

void tst_vctabladir::buscar()
{
    VCTabladir tabladir = Hecha({5, 3, 9});
    QCOMPARE(tabladir.LocalizarDir(5), 0u);
    // The list hasn't been set to be ordered, and then DondeLaTienes doesn't find even the 5 that
    // LocalizarDir has at place 0.
    QCOMPARE(tabladir.DondeLaTienes(5), VCTabladir::NoEsta);
    // After many searches the list caches the place of each record number. It must not use
    // cached places once they have changed.
    for (quint32 i = 10; i < 3000; i++) {
        if (tabladir.LocalizarDir(i % 1000 + 10) == VCTabladir::NoEsta)
            tabladir.Add(i % 1000 + 10);
    }
    // The loop adds the 1000 numbers from 10 to 1009 once each, behind the three already there.
    QCOMPARE(tabladir.GetCuenta(), 1003u);
    QCOMPARE(tabladir.LocalizarDir(9), 2u);
    tabladir.Invertir();
    // Place 2 of 1003 becomes 1002 - 2 = 1000 when the list is turned round.
    QCOMPARE(tabladir.LocalizarDir(9), 1000u);
    // Takes out all the numbers added by the loop and leaves 9, 3 and 5, so a stale cached place
    // for 9 or 500 would show here.
    tabladir.RemoveAt(0, 1000);
    QCOMPARE(tabladir.LocalizarDir(9), 0u);
    QCOMPARE(tabladir.LocalizarDir(500), VCTabladir::NoEsta);
}

void tst_vctabladir::capacidad()
{
    VCTabladir tabladir;
    // Room comes in blocks of 1024: the first 1024 numbers fill one block exactly, and the next
    // number needs a second.
    QCOMPARE(tabladir.Add(1, 1024), 1024u);
    QCOMPARE(tabladir.GetCapacidad(), 1024u);
    tabladir.Add(7);
    QCOMPARE(tabladir.GetCapacidad(), 2048u);
    // Makes room ahead for 1024 more. With 1025 in the list that is 2049, one more than two blocks
    // hold, so a third is added.
    QVERIFY(tabladir.ControlOverflow(1024));
    QCOMPARE(tabladir.GetCapacidad(), 3072u);
    // Only the third block is still empty, so it can go.
    tabladir.LiberarBloque(2);
    tabladir.LiberarBloque(0);                               // does nothing: this block isn't empty
    QCOMPARE(tabladir.GetCapacidad(), 2048u);
    tabladir.LiberarAllBloques();
    QCOMPARE(tabladir.GetCapacidad(), 0u);
}

Q_DECLARE_METATYPE(Lista)

void tst_vctabladir::entreListas_data()
{
    // The operations are c for Cruzar, a for Anadir and q for Quitar.
    QTest::addColumn<char>("operacion");
    QTest::addColumn<Lista>("una");
    QTest::addColumn<Lista>("otra");
    QTest::addColumn<Lista>("resultado");
    QTest::newRow("cross: the order of the longer one") << 'c' << Lista {7, 2, 9, 4} << Lista {7, 4} << Lista {7, 4};
    QTest::newRow("cross: also when it is the other") << 'c' << Lista {4, 7} << Lista {9, 7, 2, 4} << Lista {7, 4};
    QTest::newRow("cross: repeated ones stay") << 'c' << Lista {5} << Lista {5, 1, 5} << Lista {5, 5};
    QTest::newRow("cross: far apart") << 'c' << Lista {4000000000, 1, 3} << Lista {4000000000, 3} << Lista {4000000000, 3};
    QTest::newRow("add those not there") << 'a' << Lista {5, 1} << Lista {1, 8, 8} << Lista {5, 1, 8, 8};
    // The 1 in the first list cancels a single 1 in the other. The 1 and 2 left over are added in
    // ascending order, whereas an empty first list takes the other as it stands.
    QTest::newRow("add: one takes out one") << 'a' << Lista {1} << Lista {2, 1, 1} << Lista {1, 1, 2};
    QTest::newRow("add to nothing keeps the order") << 'a' << Lista {} << Lista {8, 1} << Lista {8, 1};
    QTest::newRow("take out") << 'q' << Lista {5, 1, 9, 1} << Lista {1} << Lista {5, 9};
    QTest::newRow("take out nothing") << 'q' << Lista {5, 1} << Lista {} << Lista {5, 1};
}

void tst_vctabladir::entreListas()
{
    QFETCH(char, operacion);
    QFETCH(Lista, una);
    QFETCH(Lista, otra);
    VCTabladir a = Hecha(una), b = Hecha(otra);
    // All three return the number of elements left in the list they are called on.
    const unsigned int n = operacion == 'c' ? a.Cruzar(b) : operacion == 'a' ? a.Anadir(b, false) : a.Quitar(b);
    QTEST(Contenido(a), "resultado");
    QCOMPARE(n, a.GetCuenta());
}

void tst_vctabladir::quedaEnLaOtra()
{
    VCTabladir otra = Hecha({7, 4});
    Hecha({7, 2, 9, 4}).Cruzar(otra);
    // The operations use the other list as working space, so a caller can't count on it
    // afterwards. When it is the shorter one, Cruzar leaves it sorted.
    QCOMPARE(Contenido(otra), Lista({4, 7}));
    otra = Hecha({9, 7, 2, 4});
    Hecha({4, 7}).Cruzar(otra);
    // When it is the longer one, the common numbers are moved to its front and the tail isn't cut:
    // 7 and 4 overwrite places 0 and 1 of 9, 7, 2, 4.
    QCOMPARE(Contenido(otra), Lista({7, 4, 2, 4}));
    otra = Hecha({1, 8, 8});
    Hecha({5, 1}).Anadir(otra, false);
    // Anadir leaves in it only the numbers that were added.
    QCOMPARE(Contenido(otra), Lista({8, 8}));
}

void tst_vctabladir::comunesDelante()
{
    VCTabladir una = Hecha({1, 2, 3, 4}), otra = Hecha({4, 3, 5});
    // With true the common numbers come first, then the rest of this list, then the new ones: 3
    // and 4, 1 and 2, 5.
    una.Anadir(otra, true);
    QCOMPARE(Contenido(una), Lista({3, 4, 1, 2, 5}));
}

void tst_vctabladir::recortar()
{
    const auto recortada = [](unsigned int nDesde, unsigned int nCuantas) {
        VCTabladir tabladir = Hecha({1, 2, 3});
        tabladir.Recortar(nDesde, nCuantas);
        return Contenido(tabladir);
    };
    QCOMPARE(recortada(0, 2), Lista({1, 2}));
    // A count that runs past the end is cut to what is there, and a start past the end goes back
    // to the last element.
    QCOMPARE(recortada(1, 5), Lista({2, 3}));
    QCOMPARE(recortada(7, 1), Lista({3}));
    QCOMPARE(recortada(7, 0), Lista());
}

void tst_vctabladir::duplicidades()
{
    VCTabladir tabladir = Hecha({3, 0, 3, 1});
    // Sorts the list and takes out repeated numbers and also 0. The result tells whether anything
    // was removed, so a second call returns false.
    QVERIFY(tabladir.EliminarDuplicidades());
    QCOMPARE(Contenido(tabladir), Lista({1, 3}));
    QVERIFY(!tabladir.EliminarDuplicidades());
}

void tst_vctabladir::imagen()
{
    QCOMPARE(Imagen(VCTabladir()), QByteArray::fromHex("0000000000"));
    // The count in four bytes, one more byte, and then four bytes per number, the highest byte
    // first.
    QCOMPARE(Imagen(Hecha({0x01020304, 5})), QByteArray::fromHex("00000002000102030400000005"));
    VCTabladir larga, leida;
    larga.Add(1, 200000);                                    // several blocks
    // In descending order, so a load that sorted the numbers would be noticed.
    larga.Invertir();
    VCFlujo flujo(Imagen(larga));
    QVERIFY(leida.LoadBinary(flujo));
    QVERIFY(flujo.atEnd());
    QCOMPARE(Contenido(leida), Contenido(larga));
}

void tst_vctabladir::imagenesCortadas()
{
    const QByteArray imagen = Imagen(Hecha({1, 2, 3}));
    for (int n = 0; n < imagen.size(); n++) {
        VCTabladir tabladir = Hecha({9});
        VCFlujo flujo(imagen.left(n));
        QVERIFY(!tabladir.LoadBinary(flujo));
        // Unlike a record, which a failed load empties, the list keeps its former contents.
        QCOMPARE(Contenido(tabladir), Lista({9}));
    }
    VCTabladir tabladir;
    // Only one number follows the count, so loading has to fail for want of data and can't rely on
    // the count to reserve memory.
    VCFlujo flujo(QByteArray::fromHex("FFFFFFFF0000000001"));        // announces 16 GB
    QVERIFY(!tabladir.LoadBinary(flujo));
}

void tst_vctabladir::porTablas()
{
    const VCIdentificadorPrimario idA("A"), idB("B");
    VCMultiTabladir cambios;
    // Asking for the list of a table not seen yet gives an empty one. It doesn't count as contents
    // and isn't written to the image.
    QVERIFY(cambios.GetTabladir(idB));
    QVERIFY(cambios.IsEmpty());
    QCOMPARE(Imagen(cambios), QByteArray::fromHex("00FF"));
    cambios.Add(idB, 7);
    cambios.Add(idB, 2);
    cambios.Add(idA, 4);

    VCMultiTabladir todos;
    todos.Add(idB, 2);
    // Merging adds the numbers not there yet, so 2 isn't repeated. Unlike Anadir it leaves the
    // source as it was.
    todos.Add(&cambios);
    QCOMPARE(Contenido(*todos.GetTabladir(idB)), Lista({2, 7}));
    QCOMPARE(Contenido(*cambios.GetTabladir(idB)), Lista({7, 2}));
    QVERIFY(todos.GetFlagNotified(idA));

    VCMultiTabladir leidos;
    // Loading must replace this number, not add to it.
    leidos.Add(idA, 99);
    VCFlujo flujo(Imagen(cambios));
    QVERIFY(leidos.LoadBinary(flujo));
    QCOMPARE(Contenido(*leidos.GetTabladir(idA)), Lista({4}));
    QCOMPARE(Contenido(*leidos.GetTabladir(idB)), Lista({7, 2}));
    leidos.Add(idB, 7);
    QVERIFY(leidos.EliminarDuplicidades());
    QVERIFY(!leidos.EliminarDuplicidades());
}

void tst_vctabladir::porTablasCortadas()
{
    VCMultiTabladir cambios;
    cambios.Add(VCIdentificadorPrimario("A"), 7);
    cambios.Add(VCIdentificadorPrimario("B"), 7);
    const QByteArray imagen = Imagen(cambios);
    for (int n = 0; n < imagen.size(); n++) {
        VCMultiTabladir leidos;
        VCFlujo flujo(imagen.left(n));
        QVERIFY(!leidos.LoadBinary(flujo));                  // a missing marker is read as 0, which announces a table
        // Tables read whole before the cut are dropped as well, so a failed load leaves none of
        // them behind.
        QVERIFY(leidos.GetTabladirs().isEmpty());
    }
}

QTEST_GUILESS_MAIN(tst_vctabladir)
#include "tst_vctabladir.moc"
