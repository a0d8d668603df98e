/*
 * Calls functions of libm and libc through the catalogue: initTestCase() declares them as objects
 * of a box, and GetGestorRunDll() builds its table of libraries from these. llama() goes the whole
 * way from the text of a formula through VCCalculador to the C function. The next two tests call
 * RunFuncion() directly, to check simultaneous first calls and a reload of the table.
 * cleanupTestCase() deletes the box and is itself the last check. All tests share the box, whose
 * ID is in m_szCaja.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/integration/dllfuncion.h"
#include "catalogue/integration/dllfuncionparam.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "services/libraries/vcdllrun.h"
#include "services/libraries/vcgestordllrun.h"
#include <QtTest>
#include <atomic>
#include <thread>

using Tipo = EMITipoDatoDllFuncion;

// Formulas call functions of the C library.
class tst_VCDllRun : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void llama_data();
    void llama();
    void variosHilosALaVez();
    void tablaLlenadaDeNuevo();
    void cleanupTestCase();

private:
    void Declara(VCMapObjeto *pLibreria, char const *szFuncion, Tipo eRetorno, QList<Tipo> const &parametros);
    QString m_szCaja;
};

void tst_VCDllRun::Declara(VCMapObjeto *pLibreria, char const *szFuncion, Tipo eRetorno, QList<Tipo> const &parametros)
{
    VCMapObjeto *pFuncion = pLibreria->NewObjeto(EMITipoMapObjeto::DllFuncion);
    // Formulas find the function by this identifier in capitals, while the name keeps the spelling
    // of the C symbol: M.SQRTF calls sqrtf.
    pFuncion->SetIdentificadorOnly(VCIdentificadorPrimario(QString(szFuncion).toUpper()), false);
    pFuncion->SetNombre(szFuncion);
    pFuncion->SetDataPropiedad(FilaDllFuncion::Retorno, static_cast<signed char>(eRetorno));
    // The parameters are added in the order of the C arguments.
    for (Tipo eTipo : parametros)
        pFuncion->NewObjeto(EMITipoMapObjeto::DllFuncionParam)->SetDataPropiedad(FilaDllFuncionParam::Tipo, static_cast<signed char>(eTipo));
}

void tst_VCDllRun::initTestCase()
{
    VCMapCajaAplicacion *pCaja = GetEstibador()->NewCajaAplicacion();
    pCaja->m_bBloqueada = true;
    m_szCaja = pCaja->m_szID;
    // The first argument is the name in formulas, the second the file to load.
    const auto libreria = [pCaja](char const *szID, char const *szFichero) {
        VCMapObjeto *pLibreria = pCaja->NewObjeto(EMITipoMapObjeto::Dll);
        pLibreria->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
        pLibreria->SetNombre(szFichero);
        return pLibreria;
    };
    VCMapObjeto *pMatematicas = libreria("M", "libm.so.6");
    Declara(pMatematicas, "pow", Tipo::Double, {Tipo::Double, Tipo::Double});
    Declara(pMatematicas, "sqrtf", Tipo::Float, {Tipo::Float});
    VCMapObjeto *pC = libreria("C", "libc.so.6");
    Declara(pC, "strlen", Tipo::ULong, {Tipo::PChar});
    Declara(pC, "llabs", Tipo::LongLong, {Tipo::LongLong});
    Declara(pC, "toupper", Tipo::Int, {Tipo::Int});
    Declara(pC, "htons", Tipo::UShort, {Tipo::UShort});
    Declara(pC, "strstr", Tipo::PChar, {Tipo::PChar, Tipo::PChar});
    // The C library has no such function. The row C.NOHAY() expects 0 for it.
    Declara(pC, "nohay", Tipo::Int, {});
    // Comes after all declarations, because the table is filled from what the boxes contain at
    // this moment.
    GetGestorRunDll()->InitFromEstibador(QString());
}

void tst_VCDllRun::llama_data()
{
    QTest::addColumn<QString>("resultado");
    QTest::newRow("M.POW(2, 10)") << "1024.000000";
    // The argument is a text and has to be converted to float.
    QTest::newRow("M.SQRTF(\"2.25\")") << "1.500000";
    QTest::newRow("C.STRLEN(\"hola\")") << "4";
    QTest::newRow("C.LLABS(-8589934592)") << "8589934592";           // more than 32 bits
    QTest::newRow("C.TOUPPER(97)") << "65";
    // Both bytes are 255, so the result is the same on machines of either byte order. It would be
    // -1 if the value were taken as signed.
    QTest::newRow("C.HTONS(65535)") << "65535";
    // strstr returns a pointer into its first argument, so the result must be read while that
    // buffer still exists.
    QTest::newRow("C.STRSTR(\"uno dos\", \"d\")") << "dos";
    QTest::newRow("C.NOHAY()") << "0";
    QTest::newRow("M.POW(2)") << "0";                                // not called: wrong number of arguments
}

void tst_VCDllRun::llama()
{
    VCCalculador calculador(nullptr, nullptr);
    const VCFormula formula("dll:" + m_szCaja + "@" + QTest::currentDataTag());
    QTEST(calculador.Calcular(formula).GetTexto(), "resultado");
    // Holds for the rows with result 0 too: neither a missing function nor a wrong number of
    // arguments sets an error.
    QCOMPARE(calculador.m_szUltimoError, QString());
    // With this flag Calcular() gives an empty value instead of the result.
    calculador.m_bSoloVerificar = true;
    QVERIFY(calculador.Calcular(formula).IsEmpty());
    QString szError;
    QVERIFY2(calculador.Verificar(formula, szError), qPrintable(szError));
}

// Several queued processes may be the first to call a library, at the same time.
void tst_VCDllRun::variosHilosALaVez()
{
    VCMapObjeto const *pLibreria = GetEstibador()->GetCaja(m_szCaja)->GetObjeto(EMITipoMapObjeto::Dll, VCIdentificadorPrimario("C"));
    QVERIFY(pLibreria);
    constexpr int nHilos = 8;
    for (int nVez = 0; nVez < 50; nVez++) {
        // A new object in each round, so that the threads compete for its first call 50 times and
        // not just once.
        VCDllRun dll(pLibreria, QString());
        std::atomic<int> nListos {0}, nBien {0};
        std::vector<std::thread> hilos;
        for (int i = 0; i < nHilos; i++) {
            hilos.emplace_back([&] {
                nListos++;
                // Holds every thread back until all eight have started, to bring their calls as
                // close together as possible.
                while (nListos < nHilos)
                    std::this_thread::yield();
                // Adds 1 for a correct result. The comparison with QCOMPARE is left to the main
                // thread.
                nBien += dll.RunFuncion(VCIdentificadorPrimario("STRLEN"), {VCDato(QString("hola"))}).GetValor().toInt32() == 4;
            });
        }
        // The threads use dll and the counters by reference, so they must end before these go out
        // of scope.
        for (std::thread &hilo : hilos)
            hilo.join();
        QCOMPARE(nBien.load(), nHilos);
    }
}

// When the list of libraries is loaded again, a library that is in use can still be called.
void tst_VCDllRun::tablaLlenadaDeNuevo()
{
    const auto pDll = GetGestorRunDll()->GetDll(m_szCaja + "@C");
    QVERIFY(pDll);
    GetGestorRunDll()->InitFromEstibador(QString());
    // The reload makes a new object for the same library. The old one, still held in pDll, must go
    // on working.
    QVERIFY(GetGestorRunDll()->GetDll(m_szCaja + "@C") != pDll);
    QCOMPARE(pDll->RunFuncion(VCIdentificadorPrimario("STRLEN"), {VCDato(QString("hola"))}).GetValor().toInt32(), 4);
}

void tst_VCDllRun::cleanupTestCase()
{
    // The table isn't filled again after this. Deleting the boxes must be enough to make the
    // library unknown to formulas.
    GetEstibador()->DeleteAllCajasAplicacion();
    VCCalculador calculador(nullptr, nullptr);
    calculador.Calcular(VCFormula("dll:" + m_szCaja + "@M.POW(2, 10)"));
    QVERIFY(calculador.m_szUltimoError.contains("inexistente"));     // deleted with its box
}

QTEST_GUILESS_MAIN(tst_VCDllRun)
#include "tst_vcdllrun.moc"
