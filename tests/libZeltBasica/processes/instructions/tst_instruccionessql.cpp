/*
 * Runs small database processes written as text and checks the variables they leave behind, then
 * tests the connection class VCSqlDataBaseRun directly. procesos_data() supplies process texts
 * with their expected results; procesos() writes a text into a process object, runs it with a
 * SinOrigenPrueba and joins T, M and N with commas for the comparison. One more leading space puts
 * a command inside the block of the command above it. The databases that get opened are SQLite
 * ones in memory, so they start empty and leave no file behind.
 */
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "script/io/vcsqldatabaserun.h"
#include <QtTest>

class tst_InstruccionesSql : public QObject
{
    Q_OBJECT
private slots:
    void procesos_data();
    void procesos();
    void conexiones();
    void catalogo();
    void drivers();
};

void tst_InstruccionesSql::procesos_data()
{
    QTest::addColumn<QString>("proceso");
    QTest::addColumn<QString>("valores");                 // values of T, M and N
    // Otra names a path that is never opened: creating a handle does not connect, and BDConectar
    // picks Base by its name. The driver name in small letters must be found too. The insert sets
    // N to 3, which stays in the rows that do not write N again.
    const QString szAbre = "BDCrearManejador | Otra | QSQLITE | \"nowhere/at/all\"\n"
                           "BDCrearManejador | Base | qsqlite | \":memory:\"\n"
                           "BDConectar | Base | | | OK | M\n"
                           " BDSql | Base | \"create table t (nombre text, n integer)\"\n"
                           " BDSql | Base | \"insert into t values ('uno', 1), ('dos', 2), (null, null)\" | N\n";
    QTest::newRow("changed rows") << szAbre + "  SetVariableLocal | T | \"\" + N" << "3,Conectado correctamente,3";
    const QString szLee = "  BDRecorrerLista | Base\n"
                          "   BDGetColumnaPorNombre | Base | \"nombre\" | C\n"
                          "   SetVariableLocal | T | T + \"<\" + C + \">\"\n";
    // T grows by "<uno><dos><>" in both walks, so the second BDRecorrerLista has to start again at
    // the first record.
    QTest::newRow("walked twice, NULL is empty") << szAbre + " BDSql | Base | \"select * from t\"\n" + szLee + szLee << "<uno><dos><><uno><dos><>,Conectado correctamente,3";
    // The extra 1 asks for a result that cannot go back, so the second walk adds nothing to T.
    QTest::newRow("forward only: once") << szAbre + " BDSql | Base | \"select * from t\" | | 1\n" + szLee + szLee << "<uno><dos><>,Conectado correctamente,3";
    QTest::newRow("ended by the block") << szAbre + " BDSql | Base | \"select * from t\"\n" + szLee + "   BDFinalizarRecorrerLista | Base\n" << "<uno>,Conectado correctamente,3";
    // Columns count from 0, so 1 is "nombre". Column -1 must leave C empty: if C kept its old
    // value, T would end as "nombre1122".
    QTest::newRow("columns") << szAbre + " BDSql | Base | \"select n, nombre from t\"\n"
                                         "  BDGetNumColumnas | Base | N\n"
                                         "  BDGetNombreColumnaPorNum | Base | 1 | T\n"
                                         "  BDRecorrerLista | Base\n"
                                         "   BDGetColumnaPorNum | Base | 0 | C\n"
                                         "   SetVariableLocal | T | T + C\n"
                                         "   BDGetColumnaPorNum | Base | -1 | C\n"
                                         "   SetVariableLocal | T | T + C\n" << "nombre12,Conectado correctamente,2";
    // The failed command sets N to -1 and skips its block, so T stays empty. M ends with the
    // driver's error in place of the connection message.
    QTest::newRow("a wrong command runs no block") << szAbre + " BDSql | Base | \"selec\" | N\n  SetVariableLocal | T | \"run\""
                                                   << ",near \"selec\": syntax error Unable to execute statement,-1";
    // The inner select uses the same handle in the middle of the walk. The outer result must
    // survive it: three passes, each adding its record and one dot.
    QTest::newRow("another query in each pass") << szAbre + " BDSql | Base | \"select * from t\" | N\n" + szLee
                                                       + "   BDSql | Base | \"select 7\"\n    BDRecorrerLista | Base\n     SetVariableLocal | T | T + \".\"\n"
                                                << "<uno>.<dos>.<>.,Conectado correctamente,3";
    // BDFinalizarRecorrerLista stands in the pass of the outer walk and must end that walk,
    // although "select 7" was the last query on the handle.
    QTest::newRow("ended behind another query") << szAbre + " BDSql | Base | \"select * from t\"\n" + szLee
                                                       + "   BDSql | Base | \"select 7\"\n   BDFinalizarRecorrerLista | Base\n"
                                                << "<uno>,Conectado correctamente,3";
    QTest::newRow("no such name") << "BDConectar | Nada | | | OK | M\n SetVariableLocal | T | \"run\"" << ",El manejador de base de datos 'Nada' no ha sido inicializado,0";
    // An unknown driver is only reported on connecting, and the block of BDConectar is then
    // skipped.
    QTest::newRow("no such driver") << "BDCrearManejador | Base | QNADA | \"x\"\nBDConectar | Base | | | OK | M\n SetVariableLocal | T | \"run\""
                                    << ",El driver de base de datos especificado no está disponible,0";
}

void tst_InstruccionesSql::procesos()
{
    QFETCH(QString, proceso);
    VCMapObjDeTabla objeto(nullptr, EMITipoMapObjeto::Proceso);
    for (char const *sz : {"T", "M", "C"})
        CreaVariable(&objeto, sz, EMITipoVariable::Alfabetico);
    CreaVariable(&objeto, "N", EMITipoVariable::Numerico);
    CreaVariable(&objeto, "OK", EMITipoVariable::Booleano);
    EscribeProceso(&objeto, proceso.toUtf8().constData());
    SinOrigenPrueba procesador(&objeto);
    QVERIFY(procesador.EjecutarProceso(&objeto, nullptr, nullptr));
    QTEST(procesador.Variable("T") + ',' + procesador.Variable("M") + ',' + procesador.Variable("N"), "valores");
    // Null is accepted because the row "no such name" creates no handle called Base.
    VCSqlDataBaseRun const *pBase = procesador.GetBaseDatosExterna("Base");
    QVERIFY(!pBase || !pBase->isOpen());                  // the database is only open during its block
}

void tst_InstruccionesSql::conexiones()
{
    // Both objects have the same configuration but must keep separate connections. Before open() a
    // command fails with a message, and a second open() on an open connection still succeeds.
    VCSqlDataBaseRun a, b;
    for (VCSqlDataBaseRun *p : {&a, &b}) {
        QVERIFY(!p->executeSQL("select 1"));
        QCOMPARE(p->getLastError(), QString::fromUtf8("No existe conexión activa a ninguna base de datos"));
        p->configure("QSQLITE", ":memory:");
        QVERIFY(p->open(QString(), QString()) && p->open(QString(), QString()));
    }
    a.close();
    // With true as second argument the result only goes forward, which is why
    // goBeforeFirstRecord() has to fail below. Column names are found without regard to case.
    QVERIFY(b.executeSQL("select 7 as siete", true) && b.nextRegister());
    QCOMPARE(b.getColumn("SIETE").toInt(), 7);
    QVERIFY(!b.goBeforeFirstRecord());
    // A failed command also drops the earlier result: nothing is active and the row count is -1,
    // not 0.
    QVERIFY(!b.executeSQL("select") && !b.isActive());
    QCOMPARE(b.numRows(), -1);
}

void tst_InstruccionesSql::catalogo()
{
    VCSqlDataBaseRun base;
    // Without a connection the length is -1, so it cannot be taken for a real one.
    QCOMPARE(base.fieldLength("t", 0), -1);
    base.configure("QSQLITE", ":memory:");
    QVERIFY(base.open(QString(), QString()) && base.executeSQL("create table t (id integer primary key, precio real default 5)"));
    QCOMPARE(base.tables(), QStringList("t"));
    QCOMPARE(base.fieldCount("t"), 2);
    QCOMPARE(base.fieldName("t", 1), QString("precio"));
    QCOMPARE(base.fieldType("t", 1), int(VCSqlDataBaseRun::Double));
    QCOMPARE(base.fieldType("t", 0), int(VCSqlDataBaseRun::Int));
    QCOMPARE(base.primaryIndexFieldName("t", 0), QString("id"));
    // A place behind the last field gives an empty name.
    QCOMPARE(base.fieldName("t", 5), QString());
}

void tst_InstruccionesSql::drivers()
{
    VCEnumList lista;
    VCSqlDataBaseRun::GetAllDriverList(lista);
    // Values and texts run in parallel, so text 2 belongs to QSQLITE. Only the first three are
    // compared, and other drivers may follow.
    QCOMPARE(lista.m_aValores.mid(0, 3), QList<QVariant>({"QODBC", "QPSQL", "QSQLITE"}));
    QCOMPARE(lista.m_aszTextos.at(2), QString::fromUtf8("SQLite versión 3"));
    QCOMPARE(VCSqlDataBaseRun::GetDescriptionDriverSql("QNADA"), QString("QNADA [plugin no disponible]"));
}

QTEST_MAIN(tst_InstruccionesSql)
#include "tst_instruccionessql.moc"
