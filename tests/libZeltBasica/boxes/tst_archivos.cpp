// Archives of many files, and the description of a package.
#include "boxes/packages/vcinstalacioninfo.h"
#include "boxes/packages/vcmultifilerun.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include <QRandomGenerator>
#include <QTemporaryDir>
#include <QtEndian>
#include <QtTest>
#include <csignal>
#include <sys/resource.h>

class tst_Archivos : public QObject
{
    Q_OBJECT
    std::unique_ptr<QTemporaryDir> m_pCarpeta;

    QString Senda(char const *pszNombre = "a.kcs") const { return m_pCarpeta->filePath(pszNombre); }
    static QByteArray Lee(QString const &szSenda)
    {
        // The "?" keeps a file that can't be opened from passing for an empty one, which matters
        // in the row with 0 bytes.
        QFile fichero(szSenda);
        return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : "?";
    }
    // Returns an item of an archive as another program would write it.
    static QByteArray Item(QByteArray const &baPath, quint16 nEstilos, qint64 nSizePack, QByteArray const &baDatos)
    {
        QByteArray baItem;
        // The header takes 2 + 2 + 8 + 8 + 4 = 24 bytes, big-endian as QDataStream writes by
        // default. The path and the data follow without a length of their own.
        QDataStream(&baItem, QIODevice::WriteOnly) << qint16(baPath.size()) << nEstilos << nSizePack << qint64(7) << quint32(86400);
        return baItem + baPath + baDatos;
    }
    static QByteArray Trozo(QByteArray const &baCuerpo)
    {
        QByteArray baTrozo;
        QDataStream flujo(&baTrozo, QIODevice::WriteOnly);
        // QDataStream writes the length in four bytes before the array. A chunk is therefore this
        // length and then the output of qCompress(), which itself begins with the unpacked size in
        // four bytes.
        flujo << baCuerpo;
        return baTrozo;
    }

private slots:
    // Assigning the new folder destroys the one of the test before, and QTemporaryDir removes its
    // files with it.
    void init() { m_pCarpeta = std::make_unique<QTemporaryDir>(); }

    void unFicheroVaYVuelve_data()
    {
        QTest::addColumn<int>("nBytes");
        QTest::addColumn<int>("nNivel");
        QTest::addColumn<int>("nTrozos");                // compressed chunks; 0: stored as it is
        QTest::newRow("empty") << 0 << 9 << 0;
        QTest::newRow("too short to compress") << 15 << 9 << 0;
        // 16 bytes are the least that is compressed. With 15 the item is stored, even at level 9.
        QTest::newRow("just long enough") << 16 << 9 << 1;
        QTest::newRow("stored") << 3000000 << 0 << 0;
        // A chunk holds up to 16 MiB of unpacked data, so a single byte more needs a second chunk.
        QTest::newRow("one full chunk") << (16 << 20) << -1 << 1;
        QTest::newRow("and one byte") << (16 << 20) + 1 << 1 << 2;
    }
    void unFicheroVaYVuelve()
    {
        QFETCH(int, nBytes);
        QFETCH(int, nNivel);
        QFETCH(int, nTrozos);
        // The pattern has 11 characters. 16 bytes need 16 / 11 + 1 = 2 copies, cut from 22 to 16,
        // and 0 bytes still give a valid empty array.
        const QByteArray baDatos = QByteArray("0123456789 ").repeated(nBytes / 11 + 1).left(nBytes);
        QVERIFY(EscribeFichero(Senda("origen"), baDatos));
        VCMultiFileRun escrito(Senda());
        // The second item is found only if the size of the first one was written correctly.
        QVERIFY(escrito.AgregarFile(Senda("origen"), "año//b", nNivel) && escrito.AgregarFile(QByteArray("tras él"), "z", 9));

        // A new object knows nothing but the file, so all that follows comes from the disk.
        VCMultiFileRun leido(Senda());
        // Extracting into an array appends to it, so the "y " has to remain in front.
        QByteArray baOtro = "y ";
        QVERIFY(leido.LoadDir() && leido.ExtractFile("año//b", Senda("copia")) && leido.ExtractFile("z", baOtro));
        QVERIFY(Lee(Senda("copia")) == baDatos);
        QCOMPARE(baOtro, QByteArray("y tras él"));

        VCMultiFileDirItem const *pItem = leido.m_root.GetItemFromPath("año//b");
        // The data of the first item begin after the 24 bytes of the header and the 6 characters
        // of the path. The ñ takes one byte, as in UTF-8 the path would have 7.
        QCOMPARE(pItem->m_nPosicion, 24 + 6);
        QCOMPARE(pItem->m_dtModificado.toSecsSinceEpoch(), QFileInfo(Senda("origen")).lastModified().toSecsSinceEpoch());
        QCOMPARE(bool(pItem->m_nEstilos & VCMultiFileDirItem::Comprimido), nTrozos > 0);
        // The chunks are read here with Qt alone, without ExtractFile(), so an error that writer
        // and reader share would show up.
        QDataStream trozos(Lee(Senda()).mid(int(pItem->m_nPosicion), int(pItem->m_nSizePack)));
        QByteArray baTrozo, baSegunQt;
        // The comma operator reads the next chunk before qUncompress() gets it.
        for (int n = 0; n < nTrozos; n++)
            baSegunQt += qUncompress((trozos >> baTrozo, baTrozo));
        QVERIFY(nTrozos == 0 || (trozos.atEnd() && baSegunQt == baDatos));
    }

    void unaCarpetaEntraOrdenadaYSinOcultos()
    {
        QVERIFY(QDir().mkpath(Senda("d/a")) && QDir().mkpath(Senda("d/vacia")) && QFile::link(Senda("d/z"), Senda("d/enlace")));
        for (char const *pszNombre : {"d/z", "d/b", "d/.oculto", "d/a/x"})
            QVERIFY(EscribeFichero(Senda(pszNombre), QByteArray(pszNombre)));
        VCMultiFileRun archivo(Senda());
        archivo.AgregarDir(Senda("d"), "p", -1);
        QStringList aszNombres;
        for (VCMultiFileDirItem const *pItem : qAsConst(archivo.m_root.GetItemCarpeta("p")->m_items))
            aszNombres.append(pItem->m_szNombre);
        // Files come first and then folders, each sorted by name. The hidden file, the link and
        // the empty folder are left out.
        QCOMPARE(aszNombres, QStringList({"b", "z", "a"}));

        // The tree is saved without the data of the files. An item of the loaded copy still has
        // its position, so the archive can extract with it.
        QByteArray baArbol;
        QDataStream salida(&baArbol, QIODevice::WriteOnly);
        archivo.m_root.SaveBinary(salida);
        QDataStream entrada(baArbol);
        VCMultiFileDirItem copia(nullptr);
        copia.LoadBinary(entrada);
        // Each file contains its own path and is too short to compress: 3 bytes for d/b, 3 for d/z
        // and 5 for d/a/x, which lies one folder deeper.
        QCOMPARE(copia.CalculaSizePackItems(true), 3 + 3 + 5);
        QByteArray baX;
        QVERIFY(archivo.ExtractFile(copia.GetItemFromPath("p/a/x"), baX, nullptr) && baX == "d/a/x");
    }

    void loDanadoNoPasaPorEntero_data()
    {
        QTest::addColumn<QByteArray>("baArchivo");
        QTest::addColumn<bool>("bListado");
        QTest::addColumn<QByteArray>("baSalvado");
        // Bytes 0 to 3 hold the unpacked size and 4 and 5 the zlib header. The change at 6 damages
        // only the compressed data, and the length stays right.
        const QByteArray baBueno = Trozo(qCompress("bueno")), baMalo = Trozo(qCompress("malo").replace(6, 2, "xx"));
        // Announces 0x7fffffff unpacked bytes, almost 2 GiB, although the data unpack to a single
        // one.
        const QByteArray baBomba = Trozo(QByteArray::fromHex("7fffffff") + qCompress("x").mid(4));
        QTest::newRow("cut data") << Item("a", 0, 10, "abc") << true << QByteArray("abc");
        // Adding this size to the position of the data would overflow a qint64.
        QTest::newRow("endless data") << Item("a", 0, INT64_MAX, "abc") << true << QByteArray("abc");
        // Header and path take 24 + 1 = 25 bytes. Going back 25 from the data leads to the same
        // item again, so a reader that followed this size would never end.
        QTest::newRow("negative size") << Item("a", 0, -25, "abc") << false << QByteArray();
        QTest::newRow("cut header") << Item("a", 0, 3, "abc").left(20) << false << QByteArray();
        QTest::newRow("cut path") << Item("abcdef", 0, 0, "").chopped(2) << false << QByteArray();
        // The first chunk is lost, but its length is intact, so the second one is found and saved.
        QTest::newRow("damaged chunk") << Item("a", 8, (baMalo + baBueno).size(), baMalo + baBueno) << true << QByteArray("bueno");
        QTest::newRow("chunk past its item") << Item("a", 8, 6, QByteArray::fromHex("ffffffff0000")) << true << QByteArray();
        QTest::newRow("chunk that lies") << Item("a", 8, baBomba.size(), baBomba) << true << QByteArray();
    }
    void loDanadoNoPasaPorEntero()
    {
        QFETCH(QByteArray, baArchivo);
        QVERIFY(EscribeFichero(Senda(), baArchivo));
        VCMultiFileRun archivo(Senda());
        QTEST(archivo.LoadDir(), "bListado");
        QByteArray baDatos;
        // Extraction reports failure in every row, while baDatos keeps what could be saved.
        QVERIFY(!archivo.ExtractFile("a", baDatos));
        QTEST(baDatos, "baSalvado");
    }

    void loQueCambioAlEmpaquetarloSaleComoEntro()
    {
        const QByteArray baTrozo = Trozo(qCompress("ha crecido"));
        // Item() writes the same 7 in each header, but the texts have 10 and 8 bytes. Both must
        // come out whole all the same.
        QVERIFY(EscribeFichero(Senda(), Item("a", 8, baTrozo.size(), baTrozo) + Item("b", 0, 8, "menguado")));
        VCMultiFileRun archivo(Senda());
        QByteArray baDatos;
        QVERIFY(archivo.LoadDir() && archivo.ExtractFile("a", baDatos) && archivo.ExtractFile("b", baDatos));
        QCOMPARE(baDatos, QByteArray("ha crecidomenguado"));
    }

    void unArchivoPequenoNoLlenaLaMemoria()
    {
        // Unpacked this would be 40 * 16 = 640 MiB, from an archive of less than 1 MiB. Extraction
        // into memory has to be refused.
        const QByteArray baTrozos = Trozo(qCompress(QByteArray(16 << 20, 0))).repeated(40);
        QVERIFY(EscribeFichero(Senda(), Item("a", 8, baTrozos.size(), baTrozos)));
        VCMultiFileRun archivo(Senda());
        QByteArray baDatos;
        QVERIFY(archivo.LoadDir() && !archivo.ExtractFile("a", baDatos));
    }

    void loQueNoCabeNoDejaRastro()
    {
        VCMultiFileRun archivo(Senda());
        QVERIFY(archivo.AgregarFile(QByteArray("uno"), "a", 0));
        const QByteArray baAntes = Lee(Senda());
        // The first path can't be written with one byte for each character. The second is longer
        // than 32767, the largest length that fits in the qint16 of the header.
        QVERIFY(!archivo.AgregarFile(QByteArray("x"), "汉字", 0) && !archivo.AgregarFile(QByteArray("x"), QString(40000, 'a'), 0));

        QByteArray baAzar(100000, 0);
        // The fixed seed gives the same bytes in each run. Random data hardly shrink, so the
        // compressed attempt passes the limit too.
        QRandomGenerator(1).fillRange(reinterpret_cast<quint32 *>(baAzar.data()), baAzar.size() / 4);
        // A write past the file size limit raises SIGXFSZ, which ends the process by default. When
        // the signal is ignored, the write fails with EFBIG instead.
        std::signal(SIGXFSZ, SIG_IGN);
        rlimit antes {};
        getrlimit(RLIMIT_FSIZE, &antes);
        // Only the soft limit is lowered. The hard one stays, so the old limit can be set again.
        const rlimit lleno {50000, antes.rlim_max};
        setrlimit(RLIMIT_FSIZE, &lleno);
        const bool bAgregado = archivo.AgregarFile(baAzar, "b", 0) || archivo.AgregarFile(baAzar, "b", 6);
        QString szMotivo;
        const bool bEscrito = EscribeFichero(Senda(), baAzar, &szMotivo);
        // Restored before the checks, because a failed check leaves the function at once and the
        // limit would stay for the rest of the process.
        setrlimit(RLIMIT_FSIZE, &antes);
        QVERIFY(!bEscrito);
        QCOMPARE(szMotivo, qt_error_string(EFBIG));
        QVERIFY(!bAgregado && Lee(Senda()) == baAntes && archivo.m_root.m_items.size() == 1);
    }

    void unaDescripcionSeGuardaYSeLee()
    {
        VCInstalacionInfo info;
        const QByteArray baNueva = ImagenKrtl(info);
        // A null string is written as ffffffff. The nine bytes before the first of them are the
        // magic number, the version 0x11 in four bytes and the format 1.
        QCOMPARE(baNueva.toHex(), "51b00ff00000001101" + QByteArray(40, 'f') + "00000000" + QByteArray(16, 'f') + "00000000");
        info.SetNombre("Taller");
        info.AddDataFile("docs/Tarifa.csv");
        // Differs from the first path only in case, so it isn't added and the first spelling
        // stays.
        info.AddDataFile("docs/tarifa.CSV");
        // No path has been given yet, so saving without one fails. Saving with a path clears the
        // modified state.
        QVERIFY(!VCInstalacionInfo(info).SaveFile() && info.SaveFile(Senda()) && !info.IsModified());

        VCInstalacionInfo leida;
        QVERIFY(leida.LoadFile(Senda()));
        QCOMPARE(leida.GetDataFiles(), QStringList("docs/Tarifa.csv"));
        // Byte 7 is the lowest of the version: 6 is refused as well as 99, while 17 is what a new
        // description contains.
        for (auto const &[nLugar, cValor] : {std::pair(0, 0), {7, 6}, {7, 99}, {8, 2}}) {     // wrong magic number, version or format
            QByteArray baOtra = baNueva;
            baOtra[nLugar] = char(cValor);
            QVERIFY(EscribeFichero(Senda(), baOtra) && !leida.LoadFile(Senda()));
        }
        // None of the refused files has changed what was loaded before.
        QCOMPARE(leida.GetNombre(), QString("Taller"));
    }
};

QTEST_GUILESS_MAIN(tst_Archivos)
#include "tst_archivos.moc"
