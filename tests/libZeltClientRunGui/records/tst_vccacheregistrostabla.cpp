/*
 * Tests a cache that keeps the records of one table by number and by unique key, remembers which
 * numbers are free, and stores the contents of object fields apart from them. Each test builds its
 * own table and cache, fills the cache through small helpers and checks what is left after
 * replacements, partial sweeps and late replies. Readers announce themselves with a Lectura before
 * they ask, so that the cache can tell which replies have become outdated. The last test reads
 * from several threads while another one writes and clears.
 */
#include "libZeltBasica/processes/tablaprueba.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdecimal.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QtTest>
#include <thread>

class tst_VCCacheRegistrosTabla : public QObject
{
    Q_OBJECT
private slots:
    void porNumeroYClave();
    void claveQueCambiaDeManos();
    void barridos();
    void noLeidos();
    void respuestaAtrasada();
    void contenidos();
    void variosHilos();
};

namespace {
// A table with a numeric code, a name and a unique index on the code, together with a cache for
// it.
struct Tabla : TablaPrueba
{
    Tabla()
        : nCodigo(Campo("ID", EMITipoCampo::Numerico, 4))
        , nNombre(Campo("NAME", EMITipoCampo::AlfaLatin1, 20))
        , pIndice(Indice(EMITipoIndice::ClaveUnica, {nCodigo}))
        , cache(pTabla)
    {
    }
    VCRegistro Registro(unsigned int nDir, int nCode, char const *pszNombre = "")
    {
        VCRegistro registro(pTabla);
        registro.SetCampo(nCodigo, nCode);
        registro.SetCampo(nNombre, QString(pszNombre));
        registro.m_nDir = nDir;
        return registro;
    }
    void Pon(unsigned int nDir, int nCode, char const *pszNombre = "")
    {
        VCRegistro registro = Registro(nDir, nCode, pszNombre);
        cache.AddRegistro(registro);
    }
    // The key as the index has it: four bytes, the highest first. 500 is 1f4 in hexadecimal,
    // padded to 000001f4, which gives the bytes 00 00 01 f4.
    QByteArray Clave(int nCode) { return QByteArray::fromHex(QByteArray::number(nCode, 16).rightJustified(8, '0')); }
    // Gives "-" for a record that isn't in the cache, so that it differs from a record with an
    // empty name.
    QString Nombre(unsigned int nDir)
    {
        VCRegistro registro(pTabla);
        QString szNombre = "-";
        if (cache.GetRegistro(nDir, registro) && registro.m_nDir == nDir)
            registro.GetCampo(nNombre, szNombre);
        return szNombre;
    }
    // Members are initialized in this order. The index needs nCodigo, and the cache must come
    // last, when the table has its fields and its index.
    int nCodigo, nNombre;
    VCMapObjeto *pIndice;
    VCCacheRegistrosTabla cache;
};
}

void tst_VCCacheRegistrosTabla::porNumeroYClave()
{
    Tabla t;
    VCIdentificadorPrimario const &idIndice = t.pIndice->GetIdentificador();
    // Number 7 starts as a free one, to check that adding a record takes that mark away.
    t.cache.AddRegistroLibre(7);
    t.Pon(7, 500, "siete");
    // This number is above 2147483647, so it would turn negative if it were kept as a signed int.
    t.Pon(4000000000u, 501, "el último");
    QVERIFY(!t.cache.EsRegistroLibre(7));
    QCOMPARE(t.Nombre(7), QString("siete"));
    QCOMPARE(t.Nombre(4000000000u), QString("el último"));
    QCOMPARE(t.cache.GetDir(idIndice, t.Clave(500)), 7u);

    VCRegistro registro = t.Registro(7, 1, "otro");
    QVERIFY(!t.cache.GetRegistro(8, registro));          // not found: registro is emptied
    QCOMPARE(registro.m_nDir, 0u);
    QVERIFY(registro.IsEmpty());

    // The same number with another code: the entry for 500 must go, or a search by the old key
    // would find this record.
    t.Pon(7, 600, "cambiado");
    QCOMPARE(t.cache.GetDir(idIndice, t.Clave(500)), 0u);
    QVERIFY(t.cache.GetRegistro(idIndice, t.Clave(600), registro));
    // Values that come from the cache count as read, not as edited.
    QVERIFY(!registro.HaCambiado(t.nNombre));
    QVERIFY(t.cache.RemoveRegistro(7));
    QVERIFY(!t.cache.RemoveRegistro(7));
    t.cache.AddRegistroLibre(7);
    QVERIFY(t.cache.RemoveRegistro(7));                   // true: lists must read the record again
    QCOMPARE(t.cache.GetDir(idIndice, t.Clave(600)), 0u);
    // Record 4000000000 is still there.
    QCOMPARE(t.cache.GetCuenta(), 1);
}

// Two records swap their codes. The cache gets one change after the other.
void tst_VCCacheRegistrosTabla::claveQueCambiaDeManos()
{
    Tabla t;
    VCIdentificadorPrimario const &idIndice = t.pIndice->GetIdentificador();
    t.Pon(1, 10);
    t.Pon(2, 20);
    t.Pon(1, 20);
    // Record 2 gives up code 20, but since the line before that key belongs to record 1. Removing
    // the old key must not take away the entry of its new owner.
    t.Pon(2, 10);
    QCOMPARE(t.cache.GetDir(idIndice, t.Clave(10)), 2u);
    QCOMPARE(t.cache.GetDir(idIndice, t.Clave(20)), 1u);
}

void tst_VCCacheRegistrosTabla::barridos()
{
    Tabla t;
    for (int i = 1; i <= 100; i++)
        t.Pon(unsigned(i * 700), i, "x");
    // One character for each record, in the order of their numbers: "x" if it is still there, "-"
    // if not.
    const auto quedan = [&t] {
        QString szQuedan;
        for (int i = 1; i <= 100; i++)
            szQuedan += t.Nombre(unsigned(i * 700));
        return szQuedan;
    };
    // A sweep removes as many records as it is told and goes on where the last one stopped: 10,
    // then 85 more, which leaves 5.
    t.cache.RemoveAlgunosRegistros(10);
    QCOMPARE(quedan(), QString(10, '-') + QString(90, 'x'));
    t.cache.RemoveAlgunosRegistros(85);
    QCOMPARE(quedan(), QString(95, '-') + QString(5, 'x'));
    // Record 700 comes back behind the point that the sweep has reached, so the next call must
    // pass it by.
    t.Pon(700, 1, "x");
    t.cache.RemoveAlgunosRegistros(5);                   // removes the last five records, and would continue with the first
    QCOMPARE(quedan(), QString("x") + QString(99, '-'));
    t.cache.AddRegistroLibre(3);
    // Record 700 was the last one left. Free marks must go in a sweep too, and the size falls to
    // 0.
    t.cache.RemoveAlgunosRegistros(1);
    QVERIFY(!t.cache.EsRegistroLibre(3));
    QCOMPARE(t.cache.GetSizeMemoriaAreaRegistros(), 0);
}

void tst_VCCacheRegistrosTabla::noLeidos()
{
    Tabla t;
    t.Pon(2, 2);
    t.cache.AddRegistroLibre(3);
    VCTabladir lista, pedidos;
    lista.Add(1, 10);
    // Looks at positions 0 to 9 and stops after three numbers. 2 is in the cache and 3 is free, so
    // it takes 1, 4 and 5 and returns 5, the position to continue from.
    QCOMPARE(t.cache.BuscaNoLeidos(lista, 0, 10, 3, pedidos), 5u);
    QCOMPARE(QVector<quint32>(pedidos.begin(), pedidos.end()), (QVector<quint32> {1, 4, 5}));
    pedidos.LiberarAllBloques();
    // The end, 8, isn't included: positions 5, 6 and 7 hold the numbers 6, 7 and 8. The limit
    // isn't reached, so the end is returned.
    QCOMPARE(t.cache.BuscaNoLeidos(lista, 5, 8, 100, pedidos), 8u);
    QCOMPARE(pedidos.GetCuenta(), 3u);
}

// A change was announced while a reply with the old record was on its way. The cache mustn't keep the old record.
void tst_VCCacheRegistrosTabla::respuestaAtrasada()
{
    Tabla t;
    {
        // Must exist before RemoveRegistro, as the removal has to be noticed by the reads that are
        // open. It concerns number 5, so the reply for 6 is still kept.
        VCCacheRegistrosTabla::Lectura lectura(&t.cache);
        t.cache.RemoveRegistro(5);
        VCRegistro viejo = t.Registro(5, 1, "viejo"), otro = t.Registro(6, 2, "otro");
        lectura.Archiva(viejo);
        lectura.Archiva(otro);
    }
    QCOMPARE(t.Nombre(5), QString("-"));
    QCOMPARE(t.Nombre(6), QString("otro"));

    VCCacheRegistrosTabla::Lectura lectura(&t.cache);    // a read that began before this program's own write
    {
        VCCacheRegistrosTabla::Lectura escritura(&t.cache);
        VCRegistro nuevo = t.Registro(6, 2, "nuevo");
        // Replaces "otro" and also makes the older read outdated for this record, so that its late
        // reply can't bring back "viejo".
        escritura.ArchivaEscrita(nuevo);
    }
    VCRegistro viejo = t.Registro(6, 2, "viejo");
    lectura.Archiva(viejo);
    QCOMPARE(t.Nombre(6), QString("nuevo"));
}

void tst_VCCacheRegistrosTabla::contenidos()
{
    Tabla t;
    VCCampoObjeto campo;
    // 32 << 20 is 33554432 bytes, the largest content that is kept. One byte more, as in B, is
    // refused.
    campo.SetContenido(VCBuffer(32 << 20, 'x'));
    t.cache.AddCampoObjeto("A", campo);
    campo.SetContenido(VCBuffer((32 << 20) + 1, 'x'));
    t.cache.AddCampoObjeto("B", campo);
    QVERIFY(t.cache.HayCampoObjeto("A"));
    QVERIFY(!t.cache.HayCampoObjeto("B"));
    campo.SetContenido(VCBuffer(3, 'y'));
    // With A there are now 250 contents. Three are removed, and 247 remain.
    for (int i = 0; i < 249; i++)
        t.cache.AddCampoObjeto("R" + QString::number(i), campo);
    t.cache.RemoveAlgunCampoObjeto();
    QCOMPARE(t.cache.GetSizeMemoriaAreaObjetos(), 247 * 20);         // A and two others were removed
    t.cache.RemoveAllCampoObjetos();
    QCOMPARE(t.cache.GetSizeMemoriaAreaObjetos(), 0);
}

// Each record that a thread reads must be complete: its name belongs to its code.
void tst_VCCacheRegistrosTabla::variosHilos()
{
    Tabla t;
    // Atomic, because the threads share them. The readers just set bRoto, and the check waits
    // until they have ended, since QVERIFY would return from the lambda and not from the test.
    std::atomic<bool> bSigue {true}, bRoto {false};
    std::vector<std::thread> hilos;
    for (int h = 0; h < 3; h++) {
        hilos.emplace_back([&] {
            VCRegistro registro(t.pTabla);
            for (unsigned int n = 0; bSigue; n = (n + 1) % 2000) {
                VCDecimal nCodigo;
                QString szNombre;
                if (!t.cache.GetRegistro(n, registro))
                    continue;
                registro.GetCampo(t.nCodigo, nCodigo);
                registro.GetCampo(t.nNombre, szNombre);
                if (szNombre.toInt() != nCodigo.toInt32())
                    bRoto = true;
            }
        });
    }
    for (int i = 1; i < 6000; i++) {
        // The name is the code in digits, so a mixture of two versions shows. Record 700 gets the
        // codes 699, 2699 and 4699 in turn.
        t.Pon(unsigned(i % 2000 + 1), i, QByteArray::number(i));
        if (i % 1000 == 0)
            t.cache.RemoveAllRegistros();
        t.cache.RemoveAlgunosRegistros(1);
    }
    // Must come before join, or the readers would go on for ever. They hold references to the
    // locals of this function, so it can't return before they end.
    bSigue = false;
    for (std::thread &hilo : hilos)
        hilo.join();
    QVERIFY(!bRoto);
}

QTEST_GUILESS_MAIN(tst_VCCacheRegistrosTabla)
#include "tst_vccacheregistrostabla.moc"
