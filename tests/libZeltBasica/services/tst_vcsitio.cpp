/*
 * Checks small services of the basic library without a window: the binary image of a site, the
 * split of a locator text, the folder name made from a server, and the memory figures. Where a
 * case has several inputs, a _data slot fills a table and the slot of the same name runs once per
 * row. The slots build their own objects, so they don't depend on one another.
 */
#include "libZeltBasica/imagenes.h"
#include "services/carpetasusuario.h"
#include "services/memoria.h"
#include "services/sessions/vcsitio.h"
#include <QDir>
#include <QtTest/QTest>

class tst_VCSitio : public QObject
{
    Q_OBJECT
private slots:
    void imagen();
    void versiones_data();
    void versiones();
    void locator_data();
    void locator();
    void carpetas();
    void porcentajes();
};

void tst_VCSitio::imagen()
{
    VCSitio sitio, leido;
    sitio.m_szNombre = "Ventas";
    sitio.m_nEstilo = 0x42;                                          // unknown bits are kept
    sitio.m_szServidor = "krtl://srv";
    sitio.m_nBuild = 7;
    sitio.m_bCargado = leido.m_bCargado = true;
    QVERIFY(LeeImagen(ImagenDe(sitio), leido));
    QCOMPARE(ImagenDe(leido), ImagenDe(sitio));
    // The flag for a loaded site belongs to the object: reading an image leaves it as it was, and
    // a copy starts with false.
    QVERIFY(leido.m_bCargado && !VCSitio(sitio).m_bCargado);
    QCOMPARE(leido.GetNombreCompleto(), QString("Ventas en krtl://srv"));
}

void tst_VCSitio::versiones_data()
{
    QTest::addColumn<QByteArray>("imagen");
    QTest::addColumn<bool>("vale");
    const QString szNombre = "V";
    QTest::newRow("version 1 has no build") << ImagenDe(qint16(0x31D0), qint16(1), szNombre, qint8(3), QString()) << true;
    QTest::newRow("version 0") << ImagenDe(qint16(0x31D0), qint16(0), szNombre, qint8(3), QString()) << false;
    QTest::newRow("version 3") << ImagenDe(qint16(0x31D0), qint16(3), szNombre, qint8(3), QString()) << false;
    QTest::newRow("other magic") << ImagenDe(qint16(0x31D1), qint16(1), szNombre, qint8(3), QString()) << false;
    QTest::newRow("cut") << ImagenDe(qint16(0x31D0), qint16(1), szNombre) << false;
}

void tst_VCSitio::versiones()
{
    QFETCH(QByteArray, imagen);
    VCSitio sitio;
    sitio.m_nBuild = 5;
    VCFlujo flujo(imagen);
    QTEST(sitio.LoadBinary(flujo), "vale");
    // Holds for every row: a refused image must not touch the build, and version 1 brings none, so
    // the earlier 5 stays.
    QCOMPARE(sitio.m_nBuild, 5);
}

void tst_VCSitio::locator_data()
{
    QTest::addColumn<QString>("lumo");
    QTest::addColumn<QString>("servidor");
    QTest::addColumn<QString>("nombre");
    QTest::newRow("local") << "local///Ventas" << "" << "Ventas";
    QTest::newRow("remote") << "krtl://srv:690///Ventas" << "krtl://srv:690" << "Ventas";
    QTest::newRow("capital L is a server") << "Local///V" << "Local" << "V";
    QTest::newRow("more parts") << "a///b///c" << "a" << "b";
    // Without /// both outputs keep what the caller had in them.
    QTest::newRow("no separator") << "Ventas" << "antes" << "antes";
}

void tst_VCSitio::locator()
{
    QFETCH(QString, lumo);
    QString szServidor = "antes", szNombre = "antes";
    VCSitio::PartirLUMO(lumo, szServidor, szNombre);
    QTEST(szServidor, "servidor");
    QTEST(szNombre, "nombre");
}

void tst_VCSitio::carpetas()
{
    QString szPath;
    // The scheme is dropped and the colon becomes an underscore, so both spellings share one
    // folder.
    for (char const *psz : {"KRTLS://srv:690", "srv:690"}) {
        GetPathDirCacheCajasServer(psz, szPath);
        QCOMPARE(szPath, QDir::homePath() + "/Korlan/cacherun/srv_690/");
    }
    VCSitio sitio;
    for (char const *psz : {"", "..", "a/b"}) {
        sitio.m_szNombre = psz;
        QVERIFY(!sitio.TieneCarpeta());
    }
}

void tst_VCSitio::porcentajes()
{
    tagMEMINFO info;
    info.nLibre = 25, info.nOcupada = 975, info.nTotal = 1000;
    QCOMPARE(CalculaPorcentajeMemoriaDisponible(info), 3);           // 2.5 is rounded up
    // A total of 0 must give 0 and not a division by zero.
    QCOMPARE(CalculaPorcentajeMemoriaOcupada(tagMEMINFO()), 0);
    QVERIFY(GetMemInfo(info));
    QCOMPARE(info.nLibre + info.nOcupada, info.nTotal);
    QCOMPARE(GetSizeMemoriaTotal(), qint64(info.nTotal));
    // 65537 is 0x10001. Its low 16 bits, 1, go to the upper half, 2 goes to the lower half, and
    // true sets the top bit.
    QCOMPARE(CalculaCodigoUTL(65537, 2, true), 0x80010002u);
}

QTEST_GUILESS_MAIN(tst_VCSitio)
#include "tst_vcsitio.moc"
