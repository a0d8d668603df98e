/*
 * Checks that transaction and data file information survives a trip through its binary image, that
 * damaged images are refused, and that names and descriptions are looked up properly. Imagen turns
 * an object into bytes, and the tests compare those bytes instead of single members.
 */
#include "flujo.h"
#include "processes/vctransaccioninfocompleta.h"
#include "records/vcregfileinfo.h"
#include <QtTest/QTest>

// Information that the server sends about its transactions and data files.
class tst_vctransaccioninfo : public QObject
{
    Q_OBJECT
private slots:
    void imagen();
    void imagenesMalas();
    void nombres();
    void ficheros();
};

template <typename T>
static QByteArray Imagen(T const &objeto)
{
    QByteArray imagen;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    objeto.SaveBinary(flujo);
    return imagen;
}

// The three operations share the number 20. Two of them have type 1 with different names, the
// third has type 5.
static VCTransaccionInfoCompleta Ejemplo()
{
    VCTransaccionInfoCompleta info;
    info.SetInfo(7, "uno", "dos", QDateTime(QDate(2024, 2, 29), QTime(10, 0)), QDateTime(), VCTransaccionInfo::eAbortada, 3);
    info.AddOperacion(1, 20, "CLIENTES", 100);
    info.AddOperacion(1, 20, "OTRO", 101);
    info.AddOperacion(5, 20, "VENTAS", 102);
    return info;
}

void tst_vctransaccioninfo::imagen()
{
    const VCTransaccionInfoCompleta info = Ejemplo();
    VCTransaccionInfoCompleta leida;
    VCFlujo flujo(Imagen(info));
    QVERIFY(leida.LoadBinary(flujo));
    // LoadBinary must consume exactly what SaveBinary wrote, or the next object in a stream would
    // be read from the wrong place.
    QVERIFY(flujo.atEnd());
    QCOMPARE(Imagen(leida), Imagen(info));
    QCOMPARE(leida.m_dtFecha1, info.m_dtFecha1);
    QCOMPARE(leida.m_aOperaciones.size(), 3);
    QCOMPARE(leida.m_aOperaciones.at(1).m_nValor, 101u);
}

void tst_vctransaccioninfo::imagenesMalas()
{
    const QByteArray imagen = Imagen(Ejemplo());
    // Cuts the image at each possible length, from empty to one byte short.
    for (int n = 0; n < imagen.size(); n++) {
        VCTransaccionInfoCompleta leida;
        VCFlujo flujo(imagen.left(n));
        QVERIFY(!leida.LoadBinary(flujo));
    }
    QByteArray otraVersion = imagen;
    // Changes just the first byte; the rest is still a complete image.
    otraVersion[0] = 1;
    VCTransaccionInfoCompleta leida;
    VCFlujo flujo(otraVersion);
    QVERIFY(!leida.LoadBinary(flujo));
    QVERIFY(leida.m_aOperaciones.isEmpty());
}

void tst_vctransaccioninfo::nombres()
{
    const VCTransaccionInfoCompleta info = Ejemplo();
    // The first name given for type 1 and number 20 stays, so "OTRO" isn't stored. Type 5 has its
    // own map, where the same number doesn't collide.
    QCOMPARE(info.m_mapNombres.values(), QList<QString>({"CLIENTES"}));
    QCOMPARE(info.m_mapNombresTipo56.values(), QList<QString>({"VENTAS"}));
    QString szIcono;
    VCTransaccionInfo::GetMimeSourceIcos(7, szIcono);
    QCOMPARE(szIcono, QString(":/Resources/gt_normal.png"));
    QCOMPARE(VCTransaccionInfo::GetDescripcionEstado(4), QString("Deshaciendo"));
    // An unknown state gives an empty text.
    QVERIFY(VCTransaccionInfo::GetDescripcionEstado(200).isEmpty());
}

void tst_vctransaccioninfo::ficheros()
{
    QCOMPARE(Imagen(VCRegFileInfo()).left(4).toHex(), QByteArray("0100ffff"));
    QString szFichero, szViejo;
    VCRegFileInfo::CalculaFilename(9, "CLIENTES", szFichero);
    QCOMPARE(szFichero, QString("CLIENTES.kzz"));
    VCRegFileInfo::CalculaFilename(VCRegFileInfo::eDatos, "CLIENTES", szFichero);
    // Replaces the extension of the data file's name instead of appending to it.
    VCRegFileInfo::CalculaFilenameDatOld(szFichero, szViejo);
    QCOMPARE(szViejo, QString("CLIENTES.old"));

    VCRegFileInfo info, leida;
    info.m_szFichero = szFichero;
    info.m_nFichas = 12;
    VCFlujo flujo(Imagen(info));
    QVERIFY(leida.LoadBinary(flujo));
    QCOMPARE(Imagen(leida), Imagen(info));
    // Twenty bytes end before the image does, so the load must fail.
    VCFlujo cortado(Imagen(info).left(20));
    QVERIFY(!leida.LoadBinary(cortado));
}

QTEST_GUILESS_MAIN(tst_vctransaccioninfo)
#include "tst_vctransaccioninfo.moc"
