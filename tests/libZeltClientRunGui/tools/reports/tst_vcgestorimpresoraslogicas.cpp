/*
 * Checks how the logical printers of a project are loaded from and saved to one file per server.
 * Fichero() builds the expected bytes in the old or the current layout, and Senda() gives the
 * place where the manager keeps them. The tests share one temporary home and one box, so files
 * stay from one test to the next, but each test makes its own managers.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "ficheros.h"
#include "flujo.h"
#include "model/vcmapobjeto.h"
#include "tools/reports/vcgestorimpresoraslogicas.h"
#include <QtTest>

class tst_VCGestorImpresorasLogicas : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void ficheroAntiguo();
    void dosServidores();
    void ficheroDanado();

private:
    static QByteArray Fichero(std::initializer_list<QPair<char const *, int>> impresoras, bool bAntiguo);
    QString Senda(char const *pszServidor) const;
    VCIdentificadorRef Id(char const *pszID) const;

    QTemporaryDir m_casa;
    VCMapCajaAplicacion *m_pCaja = nullptr;
};

void tst_VCGestorImpresorasLogicas::initTestCase()
{
    // Must come before the first manager, so that its files land in the folder that Senda() uses.
    qputenv("HOME", m_casa.path().toLocal8Bit());
    m_pCaja = GetEstibador()->NewCajaAplicacion();
    for (char const *pszID : {"ALMACEN", "OFICINA"})
        m_pCaja->NewObjeto(EMITipoMapObjeto::ImpresoraLogica)->SetIdentificador(VCIdentificadorPrimario(pszID), true);
}

VCIdentificadorRef tst_VCGestorImpresorasLogicas::Id(char const *pszID) const
{
    // The result of the search is used without a check, so pszID must be one of the two names made
    // in initTestCase().
    return m_pCaja->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, VCIdentificadorPrimario(pszID))->GetFullID();
}

QString tst_VCGestorImpresorasLogicas::Senda(char const *pszServidor) const
{
    // The server folder is passed in its stored form: "servidor:7000" in the URL becomes
    // "servidor_7000" here.
    return m_casa.path() + "/Korlan/printers/" + pszServidor + '/' + m_pCaja->m_szID.chopped(4) + ".kil";
}

QByteArray tst_VCGestorImpresorasLogicas::Fichero(std::initializer_list<QPair<char const *, int>> impresoras, bool bAntiguo)
{
    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    // The current layout starts with -1, which can't be a count, while the old one starts with the
    // count itself. The last value of an entry takes one byte in the old layout and 32 bits in the
    // current one.
    if (!bAntiguo)
        flujo << qint32(-1);
    flujo << qint32(impresoras.size());
    for (auto const &impresora : impresoras) {
        flujo << QByteArray(impresora.first) << QString("No está aquí");
        if (bAntiguo)
            flujo << quint8(impresora.second);
        else
            flujo << qint32(impresora.second);
    }
    return datos;
}

// Printers that aren't installed stay in the file. The file is only written after a change by the user.
void tst_VCGestorImpresorasLogicas::ficheroAntiguo()
{
    QVERIFY(QDir().mkpath(QFileInfo(Senda("servidor_7000")).path()));
    // 255 is the largest value that fits in the single byte, and would turn into -1 if it were
    // read as signed.
    const QByteArray antes = Fichero({{"ALMACEN", 3}, {"OFICINA", 255}}, true);
    QVERIFY(EscribeFichero(Senda("servidor_7000"), antes));
    const auto lee = [this] {
        QFile fichero(Senda("servidor_7000"));
        return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
    };
    VCGestorImpresorasLogicas gestor;
    gestor.RegistrarProyecto("krtls://servidor:7000", m_pCaja);
    QCOMPARE(gestor.GetNumeroPrintersProyecto(m_pCaja->m_szID), 2);
    QCOMPARE(int(gestor.GetPaperSource(Id("OFICINA"))), 255);
    QVERIFY(!gestor.GetPrinter(Id("OFICINA")));
    gestor.SaveAll();
    // Had SaveAll() written here, the file would now begin with -1 and differ.
    QCOMPARE(lee(), antes);
    gestor.RemovePrinter(Id("ALMACEN"));
    gestor.SaveAll();
    // The first change rewrites the whole file in the current layout, including the entry that was
    // not touched.
    QCOMPARE(lee(), Fichero({{"OFICINA", 255}}, false));
    gestor.RemovePrinter(Id("OFICINA"));
    gestor.SaveAll();
    // Removing the last entry leaves a file with a count of 0, not a missing file.
    QCOMPARE(lee(), Fichero({}, false));
}

void tst_VCGestorImpresorasLogicas::dosServidores()
{
    VCGestorImpresorasLogicas gestor;
    gestor.RegistrarProyecto("krtl://uno", m_pCaja);
    gestor.RegistrarProyecto("krtl://uno", m_pCaja);         // registers the project again, as when it is opened again
    gestor.RegistrarProyecto("KRTL://dos", m_pCaja);
    QCOMPARE(gestor.GetCajas().size(), 2);
    gestor.AddPrinter(Id("OFICINA"), QPrinterInfo(), QPrinter::Lower);
    gestor.SaveAll();
    // AddPrinter() names no server, yet the files of both must appear.
    QVERIFY(QFile::exists(Senda("uno")) && QFile::exists(Senda("dos")));
    QStringList aszCajas;
    gestor.CalculaListaProyectos(aszCajas);
    QCOMPARE(aszCajas, QStringList(m_pCaja->m_szID));
}

void tst_VCGestorImpresorasLogicas::ficheroDanado()
{
    const QByteArray entero = Fichero({{"ALMACEN", 3}, {"OFICINA", 1}}, false);
    // Tries each length from 0 to one byte short of the whole file. The folder exists by now,
    // since dosServidores() saved there.
    for (int n = 0; n < entero.size(); n++) {
        QVERIFY(EscribeFichero(Senda("uno"), entero.left(n)));
        VCGestorImpresorasLogicas gestor;
        gestor.RegistrarProyecto("krtl://uno", m_pCaja);
        QVERIFY(gestor.GetNumeroPrintersProyecto(m_pCaja->m_szID) < 2);
    }
}

QTEST_MAIN(tst_VCGestorImpresorasLogicas)
#include "tst_vcgestorimpresoraslogicas.moc"
