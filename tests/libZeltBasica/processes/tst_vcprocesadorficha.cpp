/*
 * Runs small processes, written as text with one instruction per line and arguments split by bars,
 * against a record of a table that is built in memory. A test typically writes its process, hands
 * it to a processor bound to the table and runs it. The outcome is then read from the process's
 * local variables, from the state of the in-memory server or from the messages and signals sent.
 * Server and table are built anew before each test, so records, key values and transactions of one
 * don't reach the next.
 */
#include "catalogue/processes/proceso.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "catalogue/genericos.h"
#include "model/vcgestormensajes.h"
#include "procesadorprueba.h"
#include "processes/vcgestorprocesadores.h"
#include "records/vcmultitabladir.h"
#include "tablaprueba.h"
#include <QtTest>

// QtTest runs each private slot as a test, except init and cleanup, which it calls around every
// test and every data row, and campos_data, which supplies the rows for campos.
class tst_VCProcesadorFicha : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void campos_data();
    void campos();
    void loQueNoCabe();
    void cestas();
    void maestro();
    void salida();
    void mismaFicha();
    void cargarLista();
    void refresco();
    void refrescoQueBorra();

private:
    std::unique_ptr<TablaPrueba> m_tabla;                  // fields: COD, PRECIO, DOBLE (its initial content depends on PRECIO)
};

void tst_VCProcesadorFicha::init()
{
    // The server is reached through a static accessor, so it is replaced by a fresh one before the
    // table is built.
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    m_tabla = std::make_unique<TablaPrueba>();
    // The order of creation gives the field numbers: COD is 0, PRECIO 1 and DOBLE 2. The rows of
    // campos that address fields by number rely on this, with 3 as the first number past the end.
    m_tabla->Campo("COD", EMITipoCampo::Alfa256, 10);
    m_tabla->Campo("PRECIO", EMITipoCampo::Numerico, 4);
    m_tabla->ContenidoInicial(m_tabla->Campo("DOBLE", EMITipoCampo::Numerico, 4), "#PRECIO * 2");
}

void tst_VCProcesadorFicha::cleanup()
{
    m_tabla.reset();
    // This list is static and would otherwise carry over to the next test.
    FichaPrueba::fichas.clear();
}

// Builds a process with two text variables, T and U, and a numeric one, N. These are the names
// that the instructions in the tests write to and that Variables() reads back.
static VCMapObjeto *Proceso(TablaPrueba &tabla, QByteArray const &baTexto)
{
    VCMapObjeto *pProceso = tabla.pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    for (char const *sz : {"T", "U"})
        CreaVariable(pProceso, sz, EMITipoVariable::Alfabetico);
    CreaVariable(pProceso, "N", EMITipoVariable::Numerico);
    EscribeProceso(pProceso, baTexto);
    return pProceso;
}

// Joins T, U and N in that order. A text variable that was never written reads as empty and N as
// 0, so an untouched set gives ",,0"; a "0" in T or U therefore proves that an instruction wrote
// it.
static QString Variables(VCProcesador const &procesador)
{
    QStringList valores;
    for (char const *sz : {"T", "U", "N"})
        valores.append(procesador.m_pRunVariables->GetDato(VCIdentificadorPrimario(sz))->GetTexto());
    return valores.join(',');
}

void tst_VCProcesadorFicha::campos_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("variables");
    // PRECIO becomes 7 and DOBLE is recalculated from its formula as 7 * 2 = 14.
    QTest::newRow("what depends on it follows") << QByteArray("ModificarCampo | PRECIO | 7\nGetCampo | PRECIO | T\nGetCampo | DOBLE | U") << "7,14,0";
    // The Only variant leaves DOBLE at 0, although its formula depends on PRECIO.
    QTest::newRow("the field alone") << QByteArray("ModificarCampoOnly | PRECIO | 7\nGetCampo | PRECIO | T\nGetCampo | DOBLE | U") << "7,0,0";
    QTest::newRow("then the others") << QByteArray("ModificarCampoOnly | PRECIO | 7\nCalculaCamposDependientes\nGetCampo | DOBLE | U") << ",14,0";
    QTest::newRow("by number") << QByteArray("APIKORSetCampoPorNum | 0 | \"abc\"\nAPIKORGetCampoPorNum | 0 | T") << "abc,,0";
    // T and U start as "x", so the expected zeros show that reading a field number that doesn't
    // exist overwrites the variable instead of leaving it alone.
    QTest::newRow("numbers without a field") << QByteArray("SetVariableLocal | T | \"x\"\nSetVariableLocal | U | \"x\"\nAPIKORSetCampoPorNum | 3 | 1\n"
                                                           "APIKORGetCampoPorNum | -1 | T\nAPIKORGetCampoPorNum | 3 | U") << "0,0,0";
    // N is set to 1 first; the 0 at the end must come from HaCambiadoCampo, and it also shows that
    // the process goes on after an unknown field.
    QTest::newRow("unknown field") << QByteArray("ModificarCampo | NADA | 7\nSetVariableLocal | N | 1\nHaCambiadoCampo | NADA | N") << ",,0";
    QTest::newRow("changed") << QByteArray("HaCambiadoFicha | T\nModificarCampo | PRECIO | 7\nHaCambiadoFicha | U\nHaCambiadoCampo | PRECIO | N") << "0,1,1";
    QTest::newRow("fields in formulas") << QByteArray("ModificarCampo | PRECIO | 7\nSetVariableLocal | N | #PRECIO + 1") << ",,8";
}

void tst_VCProcesadorFicha::campos()
{
    QFETCH(QByteArray, proceso);
    VCMapObjeto *pProceso = Proceso(*m_tabla, proceso);
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.InitObjetoMain(pProceso);
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    QTEST(Variables(procesador), "variables");
}

// A single message reports all values that didn't fit into their fields.
void tst_VCProcesadorFicha::loQueNoCabe()
{
    m_tabla->Campo("DIA", EMITipoCampo::Fecha, 3);
    m_tabla->Campo("ALAS", EMITipoCampo::Hora, 3);
    QStringList avisos;
    const auto conexion = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [&](QString const &sz) { avisos.append(sz); });
    // Every call uses a new processor, hence a record without earlier changes, and empties the
    // list just before the run so that it holds the messages of that run only.
    const auto corre = [&](QByteArray const &baProceso) {
        VCMapObjeto *pProceso = Proceso(*m_tabla, baProceso);
        FichaProcesadorPrueba procesador(m_tabla->pTabla);
        procesador.InitObjetoMain(pProceso);
        avisos.clear();
        return procesador.EjecutarProceso(pProceso, nullptr, nullptr);
    };
    // Eleven characters in COD, which was created with length 10, aren't reported, and neither is
    // the ñ.
    QVERIFY(corre("ModificarCampo | COD | \"01234567890\"\nModificarCampo | COD | \"Muñoz\"\nModificarCampo | PRECIO | 7"));
    QCOMPARE(avisos, QStringList());
    // Accepted without a message: empty and zero dates, a number followed by a unit, a decimal
    // comma with only zeros after it, surrounding spaces and a lone minus sign.
    for (char const *sz : {"DIA | \"28/02/2019\"", "DIA | \"0000-00-00\"", "DIA | \"\"", "DIA | 0", "ALAS | \"10:30\"", "ALAS | \"0:00\"", "PRECIO | \"12.50 kg\"",
                           "PRECIO | \"12,00\"", "PRECIO | \" 3 \"", "PRECIO | \"-\""}) {
        QVERIFY(corre(QByteArray("ModificarCampo | ") + sz));
        QVERIFY2(avisos.isEmpty(), sz);
    }
    // 31 February is refused both as text and as the number 20190231. "12,50" is refused too,
    // while "12,00" and "12.50 kg" above pass. The process still returns true: a value that isn't
    // understood is reported but doesn't stop it.
    for (char const *sz : {"DIA | \"31/02/2019\"", "DIA | 20190231", "DIA | \"ayer\"", "ALAS | \"25:00\"", "PRECIO | \"12,50\"", "PRECIO | \"doce\""}) {
        QVERIFY(corre(QByteArray("ModificarCampo | ") + sz));
        QVERIFY2(avisos.size() == 1 && avisos.first().contains("no entiende"), sz);
    }
    // Two values fail in one run, the ř in COD and a number too large for PRECIO, so the single
    // message must give the count 2 and quote the text.
    QVERIFY(corre("ModificarCampo | COD | \"Dvořák\"\nModificarCampo | PRECIO | 99999999999"));
    disconnect(conexion);
    QCOMPARE(avisos.size(), 1);
    QVERIFY2(avisos.first().contains(": 2\n") && avisos.first().contains("«Dvořák»"), qPrintable(avisos.first()));
}

void tst_VCProcesadorFicha::cestas()
{
    // The record is added twice but removed once, and U must then be 0. As U would read empty if
    // never written, this also shows that the run continues past the instruction on X@Y.
    VCMapObjeto *pProceso = Proceso(*m_tabla, "CestaAddFicha | C\nCestaAddFicha | C\nCestaExisteFicha | C | T\nModificarVariableGlobal | X@Y | 1\n"
                                              "CestaQuitarFicha | C\nCestaExisteFicha | C | U");
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.InitObjetoMain(pProceso);
    const auto corre = [&](unsigned int nDir) {
        VCTabladir *pCesta = new VCTabladir;
        pCesta->Add(10);
        procesador.AddCestaLocal("C", m_tabla->pTabla->GetFullID(), pCesta);
        // The address is set by hand, without storing the record; 0 stands for one that isn't
        // stored and must not enter the basket.
        procesador.m_pFicha->m_pRegistro->m_nDir = nDir;
        procesador.EjecutarProceso(pProceso, nullptr, nullptr);
        return Variables(procesador);
    };
    QCOMPARE(corre(4), QString("2,0,0"));
    QCOMPARE(corre(0), QString("0,0,0"));                  // a record that was never stored
}

void tst_VCProcesadorFicha::maestro()
{
    VCMapObjeto *pMaestra = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pMaestra->SetIdentificadorOnly(VCIdentificadorPrimario("CLIENTES"), false);
    SetTipoTabla(pMaestra, EMITipoTabla::Maestro);
    CrearCampoCodigo(pMaestra, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearIndiceCodigo(pMaestra);
    // Taken before TOTAL is created, the count of existing fields equals the number that TOTAL
    // will get.
    const int nTotal = NumeroCampos(pMaestra);
    SetLongitudCampo(CrearCampo(pMaestra, EMITipoCampo::Numerico, "TOTAL"), 4);
    VCMapObjeto *pPuntero = CrearCampoPuntero(m_tabla->pTabla, pMaestra, -1);
    FichaPrueba maestro(pMaestra);
    maestro.SetCampo(0, QString("1"));
    maestro.Agregar(0);

    const QByteArray baCampo = pPuntero->GetIdentificador().GetBytes();
    // Instructions with a leading space belong to the block of the line above. The first block
    // raises TOTAL from 0 to 5 and the second reads that 5 into T.
    VCMapObjeto *pProceso = Proceso(*m_tabla, "ModificarFichaMaestro | " + baCampo + "\n ModificarCampo | TOTAL | #TOTAL + 5\n"
                                              "LeerFichaMaestro | " + baCampo + "\n GetCampo | TOTAL | T\n"
                                              "ModificarFichaMaestro | " + baCampo + "\n ModificarCampo | TOTAL | 99\n DeshacerTransaccion\n"
                                              "ModificarFichaMaestro | " + baCampo + "\n ModificarCampo | TOTAL | 98\n FinalizarProceso");
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.InitObjetoMain(pProceso);
    procesador.m_pFicha->SetCampo(m_tabla->pTabla->LocalizaObjeto(pPuntero), QString("1"));
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(Variables(procesador), QString("5,,0"));
    QVERIFY(maestro.Leer(1));
    QCOMPARE(maestro.Texto(nTotal), QString("5"));         // 99 was rolled back, 98 not written: the process had ended
    // Three blocks modify the master, yet the journal holds just two transactions, the first
    // undone and the second confirmed.
    QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,deshace 1,abre 2,confirma 2"));

    // Without a master, the instructions of the block aren't run.
    procesador.m_pFicha->SetCampo(m_tabla->pTabla->LocalizaObjeto(pPuntero), QString("7"));
    VCMapObjeto *pLee = Proceso(*m_tabla, "LeerFichaMaestro | " + baCampo + "\n SetVariableLocal | N | 1");
    procesador.InitObjetoMain(pLee);
    QVERIFY(procesador.EjecutarProceso(pLee, nullptr, nullptr));
    QCOMPARE(Variables(procesador), QString(",,0"));
}

void tst_VCProcesadorFicha::salida()
{
    VCMapObjeto *pProceso = Proceso(*m_tabla, "AddFichaSalida\nAddFichaSalida\nAddFichaObjeto | O");
    pProceso->SetDataPropiedad(FilaProceso::TablaDestino, m_tabla->pTabla->GetFullID());
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.m_pFicha->SetCampo(0, QString("abc"));
    // Storing the record gives it an address, which the list output needs to refer to it.
    procesador.m_pFicha->Agregar(0);
    for (EMIOrigenDeDatos eDestino : {EMIOrigenDeDatos::Lista, EMIOrigenDeDatos::Ficha}) {
        pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(eDestino));
        QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
        VCProcesador *pSalida = procesador.m_pProcesadorSalida.get();
        // Must come before the casts below: a failed QCOMPARE leaves the function, so static_cast
        // is reached only when the output has the expected kind.
        QCOMPARE(pSalida->m_eOrigen, eDestino);
        if (eDestino == EMIOrigenDeDatos::Lista)
            QCOMPARE(static_cast<VCProcesadorLista *>(pSalida)->GetTabladir().GetCuenta(), 1u);
        else
            QCOMPARE(static_cast<FichaPrueba *>(pSalida->GetFicha())->Texto(0), QString("abc"));
    }
}

// A process that is called directly works on the caller's record.
void tst_VCProcesadorFicha::mismaFicha()
{
    VCMapObjeto const *pLlamado = Proceso(*m_tabla, "ModificarCampo | PRECIO | 7");
    // The called process is named by its full identifier. T then reads the 7 that the callee
    // wrote, and N receives 1 as the result of the call.
    VCMapObjeto *pProceso = Proceso(*m_tabla, "EjecutarProceso | " + pLlamado->GetFullID().GetTexto().toLatin1() + " | 0 | N\n GetCampo | PRECIO | T");
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.InitObjetoMain(pProceso);
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(Variables(procesador), QString("7,,1"));
}

void tst_VCProcesadorFicha::cargarLista()
{
    const QByteArray baTabla = m_tabla->pTabla->GetFullID().GetTexto().toLatin1();
    VCMapObjeto *pProceso = Proceso(*m_tabla, "CargarLista | " + baTabla + " | I | 1 | | 3\n SetVariableLocal | T | \"x\"\n"
                                              "CargarLista | " + baTabla + " | I\n SetVariableLocal | U | \"empty\"\n"
                                              "CargarLista | A@B | I | 1\n SetVariableLocal | N | 1");
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.InitObjetoMain(pProceso);
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    // The first load passes key value 1 and the second, which gives none, is recorded as 0. The
    // third names a table that doesn't exist and adds no entry.
    QCOMPARE(ServidorEnMemoria::Actual().valoresClave, (QList<int> {1, 0}));
    // The section from index 1 drops T, leaving U and N: "empty" shows that the second block ran,
    // and 0 that the third didn't.
    QCOMPARE(Variables(procesador).section(',', 1), QString("empty,0"));
}

void tst_VCProcesadorFicha::refresco()
{
    FichaProcesadorPrueba procesador(m_tabla->pTabla);
    procesador.m_pFicha->m_pRegistro->m_nDir = 3;
    QSignalSpy avisos(&procesador, &VCProcesador::fichaChanged);
    VCTabladir cambios;
    for (unsigned int n : {1, 3, 4})
        cambios.Add(n);
    procesador.NotificacionRefresco(&cambios);
    // Three addresses changed, but only 3 is the processor's own record, so one signal is
    // expected.
    QCOMPARE(avisos.size(), 1);
    QVERIFY(procesador.EsTuTablaOrigen(m_tabla->pTabla->GetFullID()));
}

// Slots that are notified of a change may delete other processors.
void tst_VCProcesadorFicha::refrescoQueBorra()
{
    struct Procesador : FichaProcesadorPrueba
    {
        using FichaProcesadorPrueba::FichaProcesadorPrueba;
        // Accepts every notification, so that the test doesn't depend on how a processor
        // recognises the ones meant for it.
        bool EresTu(unsigned int, VCIdentificadorPrimario const &) override { return true; }
    };
    Procesador primero(m_tabla->pTabla);
    // QPointer turns null when its object is destroyed, which is how the last check knows that the
    // slot ran.
    const QPointer<Procesador> pSegundo(new Procesador(m_tabla->pTabla));
    primero.m_pFicha->m_pRegistro->m_nDir = 3;
    connect(&primero, &VCProcesador::fichaChanged, this, [&] { delete pSegundo; });
    VCMultiTabladir cambios;
    cambios.Add(m_tabla->pTabla->GetIdentificador(), 3);
    // Sent through the manager and not to one processor, because the second one has to vanish
    // while the manager is still notifying.
    GetGestorProcesadores()->NotificacionRefresco(1, cambios);
    QVERIFY(!pSegundo);
}

// Uses QCoreApplication, so no display is needed. The moc file has to be included after it because
// the Q_OBJECT class is defined in this source file and not in a header.
QTEST_GUILESS_MAIN(tst_VCProcesadorFicha)
#include "tst_vcprocesadorficha.moc"
