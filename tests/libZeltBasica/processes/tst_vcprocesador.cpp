/*
 * Runs small processes with VCProcesador and checks their control flow, variables, transactions,
 * nested runs, events, debugger stops, shared objects and dialogs. ProcesoPrueba turns a text into
 * a process, SinOrigenPrueba executes it, and the tests then read the variables and the log
 * diario, in which ServidorEnMemoria notes transactions in their order. The hook alModificarGlobal
 * is called when a process reaches ModificarVariableGlobal and lets a test act in the middle of a
 * run. Dialogs and message boxes are answered by timers, since they hold up the run until they are
 * closed. The server is shared, so init replaces it before each test.
 */
#include "catalogue/data/variable.h"
#include "datosprueba.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "procesadorprueba.h"
#include "processes/vcgestorprocesadores.h"
#include "processes/vctransaccionexception.h"
#include <QDateEdit>
#include <QDialogButtonBox>
#include <QDoubleSpinBox>
#include <QFileDialog>
#include <QInputDialog>
#include <QMessageBox>
#include <QPushButton>
#include <QtTest>
#include <thread>

class tst_VCProcesador : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cadenaIf_data();
    void cadenaIf();
    void variables_data();
    void variables();
    void cadenaDePadres();
    void transaccion_data();
    void transaccion();
    void fichasOcupadas_data();
    void fichasOcupadas();
    void excepcion();
    void enOtroHilo();
    void dentroDeOtro();
    void procesoLlamado();
    void llamadoQueDeshace();
    void sinFin_data();
    void sinFin();
    void bucleInfinito();
    void eventos();
    void depurador();
    void almacenes();
    void comandoDesconocido();
    void dialogos_data();
    void dialogos();
    void salirDeLaAplicacion();
};

// A process with the variables T (text), N (number), M (number), OK (Boolean) and A (array of numbers).
struct ProcesoPrueba
{
    // Creates the process and takes ownership of it. The other constructor has finished at this
    // point, so pProceso is already set.
    explicit ProcesoPrueba(char const *szTexto) : ProcesoPrueba(new VCMapObjDeTabla(nullptr, EMITipoMapObjeto::Proceso), szTexto) { propio.reset(pProceso); }
    // Leaves the ownership with the caller, so p must live as long as the test uses it. sinFin
    // needs this form: its process must have an ID before a text that calls it can be written.
    ProcesoPrueba(VCMapObjeto *p, char const *szTexto)
        : pProceso(p)
    {
        CreaVariable(p, "T", EMITipoVariable::Alfabetico);
        CreaVariable(p, "N", EMITipoVariable::Numerico);
        CreaVariable(p, "M", EMITipoVariable::Numerico);
        CreaVariable(p, "OK", EMITipoVariable::Booleano);
        CreaVariable(p, "A", EMITipoVariable::Numerico, true);
        EscribeProceso(p, szTexto);
    }
    VCMapObjeto *pProceso;
    // Empty if the process was passed in from outside.
    std::unique_ptr<VCMapObjeto> propio;
};

// Discards the log, the numbering of the transactions and the hook, which refers to local
// variables of the previous test. procesoLlamado also calls it between its cases.
void tst_VCProcesador::init()
{
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
}

void tst_VCProcesador::cadenaIf_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("traza");
    // Each branch appends its letter instead of assigning it, so a second branch that ran by
    // mistake would be visible, as in "bc.". The final point shows that the run continued after
    // the chain.
    const auto cadena = [](char const *szIf, char const *szElse1, char const *szElse2) {
        return QByteArray("If | ") + szIf + "\n SetVariableLocal | T | T + \"a\"\nElseIf | " + szElse1 + "\n SetVariableLocal | T | T + \"b\"\nElseIf | " + szElse2
            + "\n SetVariableLocal | T | T + \"c\"\nElse\n SetVariableLocal | T | T + \"d\"\nSetVariableLocal | T | T + \".\"";
    };
    QTest::newRow("only the first else if that holds") << cadena("0", "1", "1") << "b.";
    QTest::newRow("only the if") << cadena("1", "1", "0") << "a.";
    QTest::newRow("none: else") << cadena("0", "0", "0") << "d.";
    // The remark stands between If and Else on the same level, so the Else no longer has an If to
    // belong to and is skipped.
    QTest::newRow("a remark closes the chain") << QByteArray("If | 0\nRem | x\nElse\n SetVariableLocal | T | \"d\"") << "";
    // The minus sign marks a disabled instruction. It is treated as if it weren't there, so the
    // Else still follows the If.
    QTest::newRow("a disabled one doesn't") << QByteArray("If | 0\n-Mensaje | 1 | 0\nElse\n SetVariableLocal | T | \"d\"") << "d";
    // Without an If before it, the Else is skipped, and so is the ElseIf that follows, although
    // its condition holds.
    QTest::newRow("else alone") << QByteArray("Else\n SetVariableLocal | T | \"d\"\nElseIf | 1\n SetVariableLocal | T | \"e\"") << "";
    // The result of the inner If must not be taken for that of the outer one: the inner Else runs,
    // the outer one doesn't.
    QTest::newRow("nested chain") << QByteArray("If | 1\n If | 0\n Else\n  SetVariableLocal | T | T + \"x\"\nElse\n SetVariableLocal | T | T + \"y\"") << "x";
    // Ends the process and not only the block, so neither "2" nor "3" is assigned.
    QTest::newRow("the end inside a block") << QByteArray("If | 1\n SetVariableLocal | T | \"1\"\n FinalizarProceso\n SetVariableLocal | T | \"2\"\nSetVariableLocal | T | \"3\"") << "1";
}

void tst_VCProcesador::cadenaIf()
{
    QFETCH(QByteArray, proceso);
    const ProcesoPrueba prueba(proceso);
    SinOrigenPrueba procesador(prueba.pProceso);
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    QTEST(procesador.Variable("T"), "traza");
    // A finished run may not keep pointing at an instruction.
    QVERIFY(!procesador.m_pMOInstruccionActual);
}

void tst_VCProcesador::variables_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");                 // values of T, N, M and OK, and the elements of A
    // N is appended while it is 1, 2 and 3. It is 4 when the condition fails, and it keeps that
    // value after the loop.
    QTest::newRow("for") << QByteArray("For | N | 1 | N < 4 | 1\n SetVariableLocal | T | T + N") << "123 4 0 0 :";
    // The initial value is assigned before the condition is examined, so N is 7 although the block
    // never runs.
    QTest::newRow("for without a pass") << QByteArray("For | N | 7 | 0 | 1\n SetVariableLocal | T | \"x\"") << " 7 0 0 :";
    // Without an increment the block itself must move the variable on: 0, 2, 4, and 4 ends the
    // loop.
    QTest::newRow("for without an increment") << QByteArray("For | N | 0 | N < 3 |\n SetVariableLocal | N | N + 2") << " 4 0 0 :";
    // The condition always holds, so only FinalizarProceso ends this loop. N isn't incremented
    // once more and stays 5.
    QTest::newRow("for ended inside") << QByteArray("For | N | 1 | 1 | 1\n If | N = 5\n  FinalizarProceso") << " 5 0 0 :";
    // Each pass appends the length of T as a digit to M: 1, 11, 111. A buffer split into bytes
    // would give more passes, because ñ takes two bytes in UTF-8. T keeps the last character.
    QTest::newRow("characters") << QByteArray("RecorrerBuffer | \"año\" | T\n SetVariableLocal | M | M * 10 + length(T)") << QString::fromUtf8("o 0 111 0 :");
    // The conversion takes the leading digits and ignores the rest.
    QTest::newRow("text into a number") << QByteArray("SetVariableLocal | N | \"12x\"") << " 12 0 0 :";
    // Index 3 makes the array grow to four elements, and the new ones before it are 0.
    QTest::newRow("array set beyond its end") << QByteArray("ArraySet | A | 3 | 9 | OK") << " 0 0 1 :0,0,0,9";
    // OK is 1 at first, so the 0 at the end must come from the failed instruction.
    QTest::newRow("array set below 0") << QByteArray("SetVariableLocal | OK | 1\nArraySet | A | -1 | 9 | OK") << " 0 0 0 :";
    // The steps are 5, then 4,5, then 4,5,6, and without index 1 finally 4,6. Inserting at an
    // index equal to the size appends.
    QTest::newRow("array insert, delete, size") << QByteArray("ArrayInsertarItem | A | 0 | 5\nArrayInsertarItem | A | 0 | 4\nArrayInsertarItem | A | 2 | 6\n"
                                                              "ArrayEliminarItem | A | 1 | OK\nArrayGetSize | A | N") << " 2 0 1 :4,6";
    // The array has one element, so index 1 is just behind the last one. The insertion sets OK to
    // 1, the failed deletion sets it back to 0.
    QTest::newRow("array delete at its end") << QByteArray("ArrayInsertarItem | A | 0 | 5 | OK\nArrayEliminarItem | A | 1 | OK") << " 0 0 0 :5";
    // The values are compared as numbers. As texts they would be in the order 3, 2, 10.
    QTest::newRow("array sorted") << QByteArray("ArraySet | A | 0 | 2\nArraySet | A | 1 | 10\nArraySet | A | 2 | 3\nArrayOrdenar | A | 7 | OK") << " 0 0 1 :10,3,2";
    // N isn't an array: sorting it reports failure, and its size is 0, which replaces the 3 in M.
    QTest::newRow("what is no array") << QByteArray("SetVariableLocal | M | 3\nArrayOrdenar | N | 0 | OK\nArrayGetSize | N | M") << " 0 0 0 :";
}

void tst_VCProcesador::variables()
{
    QFETCH(QByteArray, proceso);
    const ProcesoPrueba prueba(proceso);
    SinOrigenPrueba procesador(prueba.pProceso);
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    QStringList elementos;
    const VCIdentificadorPrimario idA("A");
    for (int i = 0; i < procesador.m_pRunVariables->GetSizeArray(idA); i++)
        elementos.append(procesador.m_pRunVariables->GetDato(idA, i)->GetTexto());
    // An empty T leaves only the space behind it, which is why many expected strings begin with a
    // space.
    QTEST(QStringList({procesador.Variable("T"), procesador.Variable("N"), procesador.Variable("M"), procesador.Variable("OK"), ":" + elementos.join(',')}).join(' '), "valores");
}

void tst_VCProcesador::cadenaDePadres()
{
    const ProcesoPrueba prueba("");
    SinOrigenPrueba principal(prueba.pProceso), hijo(prueba.pProceso);
    // The codes are given out in the order of creation, and principal is declared first.
    QCOMPARE(hijo.m_nCodigo, principal.m_nCodigo + 1);
    principal.m_pRunVariables->SetDato(VCIdentificadorPrimario("N"), 5);
    // From here on the child works with the variables of its parent, in formulas as well, and
    // finds the parent's SDX connection.
    hijo.SetProcesadorPadre(&principal);
    QCOMPARE(hijo.Variable("N"), QString("5"));
    QCOMPARE(hijo.CalcularFormula(VCFormula("N + 1")).GetTexto(), QString("6"));
    principal.m_szServidorSDX = "krtl://a";
    principal.m_szSesionSDX = "clave";
    QString szServidor, szSesion;
    QVERIFY(hijo.GetEngancheSDX(szServidor, szSesion));
    QCOMPARE(szServidor + szSesion, QString("krtl://aclave"));
    hijo.QuitaProcesadorPadre();
    // The variables were those of the parent, so the child has none left after the separation. The
    // questions that follow must get an answer nevertheless.
    QVERIFY(!hijo.m_pRunVariables);
    QVERIFY(!hijo.GetEngancheSDX(szServidor, szSesion));
    QVERIFY(hijo.EsTuTablaOrigen(VCIdentificadorRef()));
}

// --- Transactions ------------------------------------------------------------------------------------------------------

// Answers each message box with the next letter of respuestas: S yes, N no.
class Preguntado : QTimer
{
public:
    // Takes the answers by reference, so that a test can see afterwards whether all of them were
    // used. The array must therefore outlive this object.
    explicit Preguntado(QByteArray &respuestas)
    {
        callOnTimeout([&respuestas] {
            if (QMessageBox *pCaja = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
                // The text goes into the same log as the transactions, so the expected strings
                // also show when the user was asked.
                ServidorEnMemoria::Actual().diario.append(pCaja->text());
                // The wait cursor of the run must be gone while the user has to answer.
                QVERIFY(!QGuiApplication::overrideCursor());
                // When the letters are used up, the answer is No, so a run that keeps asking comes
                // to an end.
                const bool bSi = respuestas.startsWith('S');
                respuestas.remove(0, 1);
                pCaja->button(bSi ? QMessageBox::Yes : QMessageBox::No)->click();
            }
        });
        start(1);
    }
};

void tst_VCProcesador::transaccion_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<bool>("confirma");
    QTest::addColumn<bool>("retorno");
    QTest::addColumn<QString>("diario");
    // The second ForzarTransaccion finds a transaction open and doesn't open another.
    QTest::newRow("opened once, committed at the end") << QByteArray("ForzarTransaccion\nForzarTransaccion") << true << true << "abre 1,confirma 1";
    QTest::newRow("none") << QByteArray("Libre") << true << true << "";
    // The failure appears only at the commit, after the last instruction. The user is asked all
    // the same, and his No makes the run fail.
    QTest::newRow("the commit fails") << QByteArray("ForzarTransaccion") << false << false
                                      << QString::fromUtf8("abre 1,falla 1,La transacción PROCESO ha sido deshecha\n\n¿Reintentar?");
    QTest::newRow("undone by the process itself") << QByteArray("ForzarTransaccion\nDeshacerTransaccion") << true << true << "abre 1,deshace 1";
    QTest::newRow("another one after an undone one") << QByteArray("ForzarTransaccion\nDeshacerTransaccion\nForzarTransaccion") << true << true
                                                     << "abre 1,deshace 1,abre 2,confirma 2";
    // A process that answers no has still ended properly: its return value is false, but its
    // changes are committed.
    QTest::newRow("answer no commits") << QByteArray("ForzarTransaccion\nSetRetornoProcesoNo") << true << false << "abre 1,confirma 1";
}

void tst_VCProcesador::transaccion()
{
    QFETCH(QByteArray, proceso);
    QFETCH(bool, confirma);
    ServidorEnMemoria::Actual().bConfirma = confirma;
    // Only the row with the failing commit uses this letter; the others show no box.
    QByteArray respuestas("N");
    const Preguntado usuario(respuestas);
    const ProcesoPrueba prueba(proceso);
    prueba.pProceso->SetNombre("PROCESO");
    SinOrigenPrueba procesador(prueba.pProceso);
    QTEST(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr), "retorno");
    QTEST(ServidorEnMemoria::Actual().diario.join(','), "diario");
    // Whatever the outcome, the processor may not hold a transaction number after the run.
    QCOMPARE(procesador.m_nTransaccion, 0u);
}

void tst_VCProcesador::fichasOcupadas_data()
{
    QTest::addColumn<int>("error");
    QTest::addColumn<int>("veces");                       // number of times that the server rolls back
    QTest::addColumn<QByteArray>("respuestas");           // answers to the message boxes: S yes, N no
    QTest::addColumn<bool>("retorno");
    QTest::addColumn<QString>("diario");
    const QString szOcupadas = QString::fromUtf8("La transacción PROCESO ha sido deshecha\n\nMotivo: fichas ocupadas por otra transacción\n\n¿Reintentar?");
    const QString szOtra = QString::fromUtf8("La transacción PROCESO ha sido deshecha\n\n¿Reintentar?");
    // With number 30 the first two failures are repeated silently. The third attempt succeeds,
    // hence three transactions in the log.
    QTest::newRow("held twice: nobody is asked") << 30 << 2 << QByteArray() << true << "abre 1,abre 2,abre 3,confirma 3";
    QTest::newRow("held three times: asked, no") << 30 << 3 << QByteArray("N") << false << "abre 1,abre 2,abre 3," + szOcupadas;
    // After the third failure the user is asked each time. Two Yes lead to a fourth and a fifth
    // attempt, and the fifth commits.
    QTest::newRow("held four times: asked twice") << 30 << 4 << QByteArray("SS") << true << "abre 1,abre 2,abre 3," + szOcupadas + ",abre 4," + szOcupadas + ",abre 5,confirma 5";
    // With number 35 the log also has a "deshace" after each failure; with 30 and 51 there is
    // none.
    QTest::newRow("a new record that is taken back while it is waited for") << 35 << 2 << QByteArray() << true << "abre 1,deshace 1,abre 2,deshace 2,abre 3,confirma 3";
    // This number isn't treated as an occupied record: there is no silent repetition, and the
    // message gives no reason.
    QTest::newRow("another reason: asked at once") << 51 << 1 << QByteArray("S") << true << "abre 1," + szOtra + ",abre 2,confirma 2";
    QTest::newRow("another reason: no") << 51 << 1 << QByteArray("N") << false << "abre 1," + szOtra;
}

void tst_VCProcesador::fichasOcupadas()
{
    QFETCH(int, error);
    QFETCH(int, veces);
    QFETCH(QByteArray, respuestas);
    ServidorEnMemoria &servidor = ServidorEnMemoria::Actual();
    // Throws at the first calls and lets the later ones pass. Since each attempt gets here once,
    // veces is also the number of failed attempts.
    servidor.alModificarGlobal = [&](VCProcesador &) {
        if (veces-- > 0)
            throw VCTransaccionException(static_cast<unsigned short>(error));
    };
    const Preguntado usuario(respuestas);

    // Each attempt begins with the original values of the variables.
    const ProcesoPrueba prueba("SetVariableLocal | N | N + 1\nArrayInsertarItem | A | 0 | N\nForzarTransaccion\nModificarVariableGlobal | X@Y | N");
    prueba.pProceso->SetNombre("PROCESO");
    SinOrigenPrueba procesador(prueba.pProceso);
    QTEST(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr), "retorno");
    QTEST(servidor.diario.join(','), "diario");
    // No answer is left over, so the user was asked exactly as often as the row says.
    QCOMPARE(respuestas, QByteArray());
    // In the row with five attempts N would be 5, and the array would have five elements, if the
    // attempts didn't start from the original values.
    QCOMPARE(procesador.Variable("N"), QString("1"));
    QCOMPARE(procesador.m_pRunVariables->GetSizeArray(VCIdentificadorPrimario("A")), 1);
    QCOMPARE(procesador.m_nTransaccion, 0u);
    QVERIFY(!QGuiApplication::overrideCursor());
}

// After an exception, the run leaves no transaction, basket, wait cursor or event state behind.
void tst_VCProcesador::excepcion()
{
    ServidorEnMemoria &servidor = ServidorEnMemoria::Actual();
    // The int stands for an exception that the processor doesn't know. The basket is created
    // first, so that there is something to clean up.
    servidor.alModificarGlobal = [](VCProcesador &proceso) {
        proceso.AddCestaLocal("cesta", VCIdentificadorRef(), new VCTabladir);
        throw 7;
    };
    const ProcesoPrueba prueba("ForzarTransaccion\nModificarVariableGlobal | X@Y | 1");
    VCMapObjeto *pEvento = prueba.pProceso->NewObjeto(EMITipoMapObjeto::EventoSlot);
    EscribeProceso(pEvento, "ForzarTransaccion\nModificarVariableGlobal | X@Y | 1");
    SinOrigenPrueba procesador(prueba.pProceso);
    // The exception must reach the caller, but only after the run has cleaned up. The event
    // handler below is checked in the same way.
    QVERIFY_EXCEPTION_THROWN(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr), int);
    QVERIFY_EXCEPTION_THROWN(procesador.EjecutarEventoSlot(pEvento->GetIdentificador(), nullptr, true), int);
    // Each of the two runs opened a transaction and rolled it back before the exception left it.
    QCOMPARE(servidor.diario.join(','), QString("abre 1,deshace 1,abre 2,deshace 2"));
    VCIdentificadorRef tabla;
    QVERIFY(!procesador.GetCestaLocal("cesta", tabla));
    QVERIFY(!QGuiApplication::overrideCursor());
    QVERIFY(!procesador.m_bEnEventoSlot && !GetGestorProcesadores()->EstaEnEventoSlot());
    QVERIFY(!procesador.m_pMOInstruccionActual);

    // A transaction that was open before the run belongs to the caller: it stays open.
    servidor.alModificarGlobal = [](VCProcesador &) { throw VCTransaccionException(30); };
    // Simulates a caller that has opened transaction 9. The exception is passed on to it, with no
    // question and no new attempt, because only the caller can repeat the whole transaction.
    procesador.m_nTransaccion = 9;
    QVERIFY_EXCEPTION_THROWN(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr), VCTransaccionException);
    QCOMPARE(procesador.m_nTransaccion, 9u);
    // The server knows no transaction 9, so the number is removed before the processor is
    // destroyed.
    procesador.m_nTransaccion = 0;
}

// On other threads than the GUI thread, the run asks no questions.
void tst_VCProcesador::enOtroHilo()
{
    ServidorEnMemoria::Actual().alModificarGlobal = [](VCProcesador &) { throw VCTransaccionException(51); };
    QStringList avisos;
    // Direct, because the GUI thread is blocked in join() and its event loop couldn't deliver a
    // queued signal. avisos is thus filled on the other thread and read only after join().
    const auto conexion = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [&](QString const &sz) { avisos.append(sz); }, Qt::DirectConnection);
    // Pregunta comes first and must not open a box either: nobody would answer it, and join()
    // would wait for ever.
    const ProcesoPrueba prueba("Pregunta | \"?\" | OK\nForzarTransaccion\nModificarVariableGlobal | X@Y | 1");
    bool bRetorno = true;
    std::thread([&] {
        SinOrigenPrueba procesador(prueba.pProceso);
        bRetorno = procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr);
    }).join();
    disconnect(conexion);
    QVERIFY(!bRetorno);
    // Instead of a question there is one message, which reports the rollback without offering
    // another attempt.
    QCOMPARE(avisos.size(), 1);
    QVERIFY(avisos.first().contains(QString::fromUtf8("ha sido deshecha")));
    QVERIFY(!avisos.first().contains(QString::fromUtf8("¿Reintentar?")));
}

// --- Runs inside runs --------------------------------------------------------------------------------------------------

// An event handler that starts during a run is a process of its own on the same processor.
// The outer run continues unchanged.
void tst_VCProcesador::dentroDeOtro()
{
    // The handler runs during the second instruction. The first sets a return value that the
    // handler must not replace, the third shows that the run continues.
    const ProcesoPrueba prueba("SetDatoRetornoProceso | \"exterior\"\nModificarVariableGlobal | X@Y | 1\nSetVariableLocal | T | \"sigue\"");
    prueba.pProceso->SetNombre("EXTERIOR");
    VCMapObjeto *pEvento = prueba.pProceso->NewObjeto(EMITipoMapObjeto::EventoSlot);
    // Changes just what could spill over to the outer run: transaction, return value, answer and
    // the request to end.
    EscribeProceso(pEvento, "ForzarTransaccion\nSetDatoRetornoProceso | \"interior\"\nSetRetornoProcesoNo\nFinalizarProceso");
    SinOrigenPrueba procesador(prueba.pProceso);
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &proceso) {
        VCTabladir *pCesta = new VCTabladir;
        proceso.AddCestaLocal("cesta", VCIdentificadorRef(), pCesta);
        // False comes from SetRetornoProcesoNo in the handler. The outer run, checked below, still
        // returns true.
        QVERIFY(!proceso.EjecutarEventoSlot(pEvento->GetIdentificador(), nullptr, true));
        VCIdentificadorRef tabla;
        // The basket of the outer run is still there with the same address, although the handler's
        // own run has ended and cleaned up.
        QCOMPARE(proceso.GetCestaLocal("cesta", tabla), pCesta);
        QCOMPARE(proceso.m_szTitulo, QString("EXTERIOR"));
        // The handler's transaction is already committed here, while the outer process is still in
        // its second instruction.
        QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,confirma 1"));
    };
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    QCOMPARE(procesador.Variable("T"), QString("sigue"));
    QCOMPARE(procesador.m_datoRetorno.GetTexto(), QString("exterior"));
    // The only transaction was that of the handler, so its commit has to be visible on the shared
    // processor after the outer run too.
    QVERIFY(procesador.m_bTransaccionFinalizada);
}

void tst_VCProcesador::procesoLlamado()
{
    SolucionPrueba solucion;
    VCMapObjeto *pTabla = solucion.Tabla("T1");
    VCMapObjeto *pLlamado = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    pLlamado->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    pLlamado->SetDataPropiedad(FilaProceso::TablaDestino, pTabla->GetFullID());
    EscribeProceso(pLlamado, "ForzarTransaccion");
    VCMapObjeto *pQueNo = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    EscribeProceso(pQueNo, "SetRetornoProcesoNo");
    // The two indented instructions are in the block of the call, so they run only if the called
    // process ran and answered yes.
    const auto llama = [](VCMapObjeto const *p, char const *szModo) {
        return "EjecutarProceso | " + p->GetFullID().GetTexto().toLatin1() + " | " + szModo + " | OK\n SetVariableLocal | T | T + \"x\"\n SetVariableLocal | M | 1\n";
    };
    // szValores is T followed by OK: "x1" means that the block ran and OK is 1, "0" that T stayed
    // empty and OK is 0. In the first case the called process finds the transaction of its caller
    // and opens no second one. In the last one no process has the given ID, and OK, set to 1
    // before, must become 0.
    const struct { QByteArray baLlamada; char const *szValores; char const *szDiario; } casos[] = {
        {"ForzarTransaccion\n" + llama(pLlamado, "0"), "x1", "abre 1,confirma 1"},         // in the caller's transaction
        {llama(pLlamado, "0"), "x1", "abre 1,confirma 1"},
        {llama(pLlamado, "1"), "x1", "abre 1,confirma 1"},
        {llama(pLlamado, "5"), "0", ""},
        {llama(pQueNo, "0"), "0", ""},
        {"SetVariableLocal | OK | 1\nEjecutarProceso | A@B | 0 | OK\n SetVariableLocal | T | \"x\"", "0", ""},
    };
    for (auto const &caso : casos) {
        // Each case needs an empty log in which the numbers begin again at 1.
        init();
        const ProcesoPrueba prueba(caso.baLlamada);
        SinOrigenPrueba procesador(prueba.pProceso);
        QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
        QCOMPARE(procesador.Variable("T") + procesador.Variable("OK"), QString(caso.szValores));
        QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString(caso.szDiario));
    }
}

// After a called process has rolled back the transaction, the caller continues without one, and can open another.
void tst_VCProcesador::llamadoQueDeshace()
{
    SolucionPrueba solucion;
    VCMapObjeto *pLlamado = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    EscribeProceso(pLlamado, "DeshacerTransaccion");
    const QByteArray baLlama = "EjecutarProceso | " + pLlamado->GetFullID().GetTexto().toLatin1() + " | 0 | OK\n";
    // The process called here rolls back transaction 1, which its caller opened. The second
    // ForzarTransaccion must then open number 2 instead of relying on the first, and the end of
    // the run commits it.
    const ProcesoPrueba prueba("ForzarTransaccion\n" + baLlama + "SetVariableLocal | N | 1\nForzarTransaccion");
    SinOrigenPrueba procesador(prueba.pProceso);
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,deshace 1,abre 2,confirma 2"));
}

void tst_VCProcesador::sinFin_data()
{
    QTest::addColumn<QByteArray>("modo");
    QTest::newRow("here") << QByteArray("0");
    QTest::newRow("on the server") << QByteArray("2");
}

void tst_VCProcesador::sinFin()
{
    QFETCH(QByteArray, modo);
    SolucionPrueba solucion;
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    // The process calls itself, so the ID must exist before the text. There are two calls, because
    // a single one wouldn't show whether the error ends the whole chain: if each level went on to
    // its second call, the number of runs would double with every level.
    const QByteArray baLlama = "EjecutarProceso | " + pProceso->GetFullID().GetTexto().toLatin1() + " | " + modo + " | OK\n";
    const ProcesoPrueba prueba(pProceso, "ForzarTransaccion\n" + baLlama + baLlama);
    QStringList avisos;
    const auto conexion = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [&](QString const &sz) { avisos.append(sz); });
    SinOrigenPrueba procesador(pProceso);
    QVERIFY(!procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    // All levels share the transaction of the first, which is rolled back once.
    QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,deshace 1"));
    // Waits for the message, which may arrive only when the event loop runs. One is expected,
    // however many levels were open.
    QTRY_COMPARE(avisos.size(), 1);
    disconnect(conexion);
}

void tst_VCProcesador::bucleInfinito()
{
    // The condition is always true and the block is empty, so the run ends only if the loop itself
    // looks at m_bFinalizar.
    const ProcesoPrueba prueba("For | N | 0 | 1 | 1");
    SinOrigenPrueba procesador(prueba.pProceso);
    // Stands for a user who stops the run from outside. The thread must be joined before
    // procesador goes out of scope, since it refers to it.
    std::thread usuario([&] {
        QThread::msleep(50);
        procesador.m_bFinalizar = true;
    });
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    usuario.join();
}

// The event loop runs between the instructions of a process, but not between those of an event handler.
void tst_VCProcesador::eventos()
{
    QWidget ventana;
    const ProcesoPrueba prueba("ModificarVariableGlobal | X@Y | 1\nSetVariableLocal | M | N");
    VCMapObjeto *pEvento = prueba.pProceso->NewObjeto(EMITipoMapObjeto::EventoSlot);
    EscribeProceso(pEvento, "ModificarVariableGlobal | X@Y | 1\nSetVariableLocal | M | N");
    SinOrigenPrueba procesador(prueba.pProceso);
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        // The change of N is queued, not made at once. It happens before the next instruction only
        // if the processor lets the event loop run between the two.
        QMetaObject::invokeMethod(&procesador, [&] { procesador.m_pRunVariables->SetDato(VCIdentificadorPrimario("N"), 8); }, Qt::QueuedConnection);
    };
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, &ventana, nullptr));
    // The second instruction copied the new value, so the queue was processed in between. In the
    // handler below, M gets the old 0.
    QCOMPARE(procesador.Variable("M"), QString("8"));
    procesador.m_pRunVariables->SetDato(VCIdentificadorPrimario("N"), 0);
    QVERIFY(procesador.EjecutarEventoSlot(pEvento->GetIdentificador(), &ventana, nullptr, false));
    QCOMPARE(procesador.Variable("M"), QString("0"));
    // Delivers the change that is still queued from the handler, so that it can't disturb the
    // values checked later.
    QCoreApplication::processEvents();
    // A handler that doesn't exist counts as success: nothing had to be done.
    QVERIFY(procesador.EjecutarEventoSlot(VCIdentificadorPrimario("NINGUNO"), nullptr, true));

    // FinalizarProceso in an event handler doesn't end later handlers.
    VCMapObjeto *pAcaba = prueba.pProceso->NewObjeto(EMITipoMapObjeto::EventoSlot);
    EscribeProceso(pAcaba, "SetVariableLocal | N | N + 1\nFinalizarProceso");
    procesador.m_pRunVariables->SetDato(VCIdentificadorPrimario("N"), 0);
    // Both runs must reach the first instruction. If the request to end remained set after the
    // first, N would stay at 1.
    for (int i = 0; i < 2; i++)
        QVERIFY(procesador.EjecutarEventoSlot(pAcaba->GetIdentificador(), nullptr, false));
    QCOMPARE(procesador.Variable("N"), QString("2"));

    // The values are limited to 0 to 100, and only a change is reported. 150 gives 100, then 100
    // and 200 change nothing; -5 gives 0, and the last 0 changes nothing. That makes two signals.
    QSignalSpy progreso(&procesador, &VCProcesador::progressChanged);
    for (int n : {150, 100, 200, -5, 0})
        procesador.SetPorcentajeRealizado(n);
    QCOMPARE(progreso.size(), 2);
}

void tst_VCProcesador::depurador()
{
    // The positions 0 to 4 in this text are the numbers that the test collects in paradas.
    const ProcesoPrueba prueba("SetVariableLocal | N | 1\nDebugAssert | N = 1\nDebugAssert | N = 2\nSetVariableLocal | N | 5\nSetVariableLocal | N | 6");
    VCContenedorMapObjetos::Sublista const &instrucciones = *prueba.pProceso->GetSublista(EMITipoMapObjeto::Instruccion);
    SinOrigenPrueba procesador(prueba.pProceso);
    QList<int> paradas;
    // Is called while the run is stopped and prepares what comes next: at 2 it sets a stop at 4,
    // and at 4 it disables that very instruction.
    const auto conexion = connect(GetGestorProcesadores(), &VCGestorProcesadores::signalStopDebug, [&](VCProcesador *pProcesador, VCMapObjeto const *pInstr) {
        paradas.append(instrucciones.indexOf(const_cast<VCMapObjeto *>(pInstr)));
        if (paradas.last() == 2)
            pProcesador->debugSetStopNextInstruccion(instrucciones.at(4));
        if (paradas.last() == 4)
            SetDesactivadaInstruccion(instrucciones.at(4), true);
    });
    // Causes the stop at 0. The assertion at 1 holds and is passed; the one at 2 doesn't and stops
    // the run.
    procesador.debugSetStopNext(true);
    // Static and therefore valid for all processors, so it has to be switched off again before the
    // next test.
    VCProcesador::m_bDebugMode = true;
    procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr);
    VCProcesador::m_bDebugMode = false;
    disconnect(conexion);
    QCOMPARE(paradas, (QList<int> {0, 2, 4}));
    QCOMPARE(procesador.Variable("N"), QString("5"));      // the last instruction was disabled while the run was stopped at it
}

// --- Baskets, objects and files that processes share -------------------------------------------------------------------

void tst_VCProcesador::almacenes()
{
    SolucionPrueba solucion;
    VCMapObjeto *pTabla = solucion.Tabla("T1");
    const ProcesoPrueba prueba("");
    SinOrigenPrueba principal(prueba.pProceso), hijo(prueba.pProceso);
    hijo.SetProcesadorPadre(&principal);
    VCTabladir *pCesta = new VCTabladir;
    // Created through the child but found through the parent below: the processors of a chain
    // share their baskets.
    hijo.AddCestaLocal("C", pTabla->GetFullID(), pCesta);
    // The second 7 is already in the basket and isn't added again, which leaves 7, 3 and 5.
    for (unsigned int n : {7, 3, 7, 5})
        principal.AddDirCesta("C", n);
    QCOMPARE(pCesta->GetCuenta(), 3u);
    VCTabladir lista;
    lista.Add(5);
    lista.Add(9);
    // The list has 5 and 9, the basket 7, 3 and 5. The common 5 counts once, so the list has four
    // records.
    hijo.AddCestaAlTabladir("C", lista);
    QCOMPARE(lista.GetCuenta(), 4u);
    QCOMPARE(pCesta->GetDir(0), 7u);                       // the basket is unchanged
    const VCProcesadorDestroyer pLista(hijo.CrearSubProcesadorCesta("C"));
    QCOMPARE(static_cast<VCProcesadorLista *>(pLista.get())->GetTabladir().GetCuenta(), 3u);
    // The call on the child doesn't take the shared basket away. ClearCesta then empties it but
    // keeps the object and its table.
    hijo.RemoveAllCestasLocales();
    hijo.ClearCesta("C");
    VCIdentificadorRef tabla;
    QCOMPARE(hijo.GetCestaLocal("C", tabla), pCesta);
    QCOMPARE(tabla, pTabla->GetFullID());
    QCOMPARE(pCesta->GetCuenta(), 0u);

    // A block keeps its object even if another object gets the same name.
    VCProcesador *pObjeto = hijo.CreaNuevoObjetoMemoria("O", prueba.pProceso);
    // Holds a share of the object, as a block does that works with it.
    const std::shared_ptr<VCProcesador> pDelBloque = principal.CompartirObjetoMemoria("O");
    // The first object is still alive thanks to pDelBloque, so the new one can't have the same
    // address by chance.
    QVERIFY(principal.CreaNuevoObjetoMemoria("O", prueba.pProceso) != pObjeto);
    QVERIFY(pDelBloque->m_pRunVariables);

    QTextStream flujo1, flujo2;
    // The name is already taken through the child, so the parent's attempt is refused and the
    // first stream stays registered.
    QVERIFY(hijo.AddFicheroTexto("F", &flujo1) && !principal.AddFicheroTexto("F", &flujo2));
    QCOMPARE(principal.GetFicheroTexto("F"), &flujo1);
}

void tst_VCProcesador::comandoDesconocido()
{
    QStringList avisos;
    const auto conexion = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput1, this, [&](QString const &sz) { avisos.append(sz); });
    // Directs the messages to the output whose signal is connected above. The standard output is
    // restored after the run, because the message manager is shared.
    GetGestorMensajes()->Init(VCGestorMensajes::Salida1, "Prueba");
    const ProcesoPrueba prueba("FiltrarLista | 1\nSetVariableLocal | N | 1");
    SinOrigenPrueba procesador(prueba.pProceso);
    // A command that this processor doesn't execute is reported but isn't an error: the run goes
    // on to the next instruction and succeeds.
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaEstandar, "Prueba");
    disconnect(conexion);
    QCOMPARE(procesador.Variable("N"), QString("1"));
    QCOMPARE(avisos.size(), 1);
    QVERIFY(avisos.first().startsWith(QString::fromUtf8("El comando de instrucción no se ejecuta en este contexto: ")));
}

// --- Questions to the user ---------------------------------------------------------------------------------------------

using Usuario = std::function<void(QDialog *)>;
// Allows QtTest to keep the function in a data column. The macro must stand outside any function
// or class.
Q_DECLARE_METATYPE(Usuario)

void tst_VCProcesador::dialogos_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<Usuario>("usuario");
    QTest::addColumn<QString>("valores");                 // values of T, N and OK
    const auto botones = [](QDialog *p, QDialogButtonBox::StandardButton eBoton) { p->findChild<QDialogButtonBox *>()->button(eBoton)->click(); };
    // The function plays the user and checks the dialog on the way. It must close the dialog, or
    // the timer in dialogos calls it again.
    QTest::newRow("number in the variable's range") << QByteArray("SetVariableLocal | N | 7\nPedirDato | \"Importe\" | N | 0 | | OK") << Usuario([](QDialog *p) {
        auto *pNumero = p->findChild<QDoubleSpinBox *>();
        QCOMPARE(p->windowTitle(), QString("Introducir dato"));
        QCOMPARE(pNumero->minimum(), 0.0);
        QCOMPARE(pNumero->value(), 7.0);
        QTest::keyClicks(pNumero, "1.155");               // the variable has two decimals
        QTest::keyClick(pNumero, Qt::Key_Return);
        // With two decimals 1.155 isn't acceptable, so Return must leave the dialog open.
        // Backspace turns it into 1.15, and the second Return closes it.
        QVERIFY(p->isVisible());
        QTest::keyClick(pNumero, Qt::Key_Backspace);
        QTest::keyClick(pNumero, Qt::Key_Return);
    }) << ",1.15,1";
    // On a refusal the variable keeps its old value, although another text was already typed, and
    // OK is 0.
    QTest::newRow("cancelled text") << QByteArray("SetVariableLocal | T | \"a\"\nPedirDato | \"?\" | T | 1 | \"Nombre\" | OK") << Usuario([](QDialog *p) {
        QCOMPARE(p->windowTitle(), QString("Nombre"));
        qobject_cast<QInputDialog *>(p)->setTextValue("b");
        p->reject();
    }) << "a,0,0";
    QTest::newRow("date, today at first") << QByteArray("PedirDato | \"?\" | F | 2 | | OK\nSetVariableLocal | N | year(F)") << Usuario([=](QDialog *p) {
        QDateEdit *pEditor = p->findChild<QDateEdit *>();
        QCOMPARE(pEditor->date(), QDate::currentDate());
        // The order of day and month depends on the system's locale. Both texts mean 7 May 2031,
        // and the result is checked by its year.
        QTest::keyClicks(pEditor, pEditor->displayFormat().startsWith('M') ? "5/7/31" : "7/5/31");
        botones(p, QDialogButtonBox::Ok);
    }) << ",2031,1";
    // An empty function means that no dialog may appear. OK keeps the 1 it had, whereas the
    // unknown kind in the next row sets it to 0.
    QTest::newRow("an array isn't asked for") << QByteArray("SetVariableLocal | OK | 1\nPedirDato | \"?\" | A | 0 | | OK") << Usuario() << ",0,1";
    QTest::newRow("unknown kind of datum") << QByteArray("SetVariableLocal | OK | 1\nPedirDato | \"?\" | N | 4 | | OK") << Usuario() << ",0,0";
    QTest::newRow("question: yes") << QByteArray("Pregunta | \"Seguro\" | OK") << Usuario([](QDialog *p) { qobject_cast<QMessageBox *>(p)->button(QMessageBox::Yes)->click(); }) << ",0,1";
    QTest::newRow("question: no") << QByteArray("SetVariableLocal | OK | 1\nPregunta | \"Seguro\" | OK") << Usuario([](QDialog *p) { qobject_cast<QMessageBox *>(p)->button(QMessageBox::No)->click(); }) << ",0,0";
    // The dialog proposes the given path, and accepting it returns that path. Its beginning
    // depends on the machine, so only the last 20 characters are compared, exactly the length of
    // the file name.
    QTest::newRow("file") << QByteArray("VentanaSeleccionFichero | T | OK | | \"" + DatosPrueba("libZeltBasica/processes/tst_vcprocesador.cpp").toUtf8() + "\"\nSetVariableLocal | T | right(T, 20)")
                          << Usuario([](QDialog *p) { p->accept(); }) << "tst_vcprocesador.cpp,0,1";
    QTest::newRow("no folder") << QByteArray("SetVariableLocal | T | \"a\"\nVentanaSeleccionDirectorio | T | OK") << Usuario([](QDialog *p) { p->reject(); }) << "a,0,0";
}

void tst_VCProcesador::dialogos()
{
    QFETCH(QByteArray, proceso);
    QFETCH(Usuario, usuario);
    // Native dialogs aren't Qt widgets: activeModalWidget couldn't find their contents, and the
    // test would hang.
    QApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
    const ProcesoPrueba prueba("");
    // The rows need a date variable and two decimals for N. The process is therefore created
    // empty, and its text is written only when the variables are ready.
    CreaVariable(prueba.pProceso, "F", EMITipoVariable::Fecha);
    prueba.pProceso->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario("N"))->SetDataPropiedad(FilaVariable::Decimales, static_cast<unsigned char>(2));
    EscribeProceso(prueba.pProceso, proceso);
    SinOrigenPrueba procesador(prueba.pProceso);
    int nDialogos = 0;
    QTimer reloj;
    connect(&reloj, &QTimer::timeout, [&] {
        if (QDialog *pDialogo = qobject_cast<QDialog *>(QApplication::activeModalWidget())) {
            // Counts ticks with an open dialog. The expected 1 thus also shows that the first
            // answer closed it.
            nDialogos++;
            QVERIFY(!QGuiApplication::overrideCursor());
            usuario(pDialogo);
        }
    });
    reloj.start(1);
    QVERIFY(procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr));
    QCOMPARE(nDialogos, usuario ? 1 : 0);
    QTEST(QStringList({procesador.Variable("T"), procesador.Variable("N"), procesador.Variable("OK")}).join(','), "valores");
}

void tst_VCProcesador::salirDeLaAplicacion()
{
    const ProcesoPrueba prueba("AplicacionSalir | 3 + 4\nSetVariableLocal | N | 1");
    SinOrigenPrueba procesador(prueba.pProceso);
    bool bRetorno = true;
    // Starts the process from inside the event loop, because leaving the application has an effect
    // only on a loop that is already running.
    QTimer::singleShot(0, [&] { bRetorno = procesador.EjecutarProceso(prueba.pProceso, nullptr, nullptr); });
    // The formula 3 + 4 is calculated and becomes the exit code. The instruction also ends the run
    // with false, so N is never set.
    QCOMPARE(QCoreApplication::exec(), 7);
    QVERIFY(!bRetorno);
    QCOMPARE(procesador.m_datoRetorno.GetTexto(), QString("7"));
    QCOMPARE(procesador.Variable("N"), QString("0"));
}

QTEST_MAIN(tst_VCProcesador)
#include "tst_vcprocesador.moc"
