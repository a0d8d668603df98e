/*
 * Runs small processes against a live test server and compares the variables they leave behind.
 * The server and the program's own session are set up once; each data row then supplies a process
 * body, which is wrapped in a connection block and run by a fresh processor. The rows share the
 * server and the temporary folder and depend on their order: the file uploaded by the first is
 * listed, inspected, renamed and deleted by later ones.
 */
#include "../../libZeltBasica/processes/procesadorprueba.h"
#include "model/vcmapobjdetabla.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "servidorprueba.h"

// Processes that use the shared folders of a server.
class tst_Haldur_Procesos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void valores_data();
    void valores();

private:
    ServidorPrueba m_servidor;
    QTemporaryDir m_dir;
    QString m_szSesion;                                    // session of the program itself
};

void tst_Haldur_Procesos::initTestCase()
{
    qputenv("HOME", m_dir.path().toLocal8Bit());
    for (QStringList const &verbo : {QStringList {"user", "ana"}, {"share", "FACTURAS"}, {"share", "NOTAS"}})
        QCOMPARE(m_servidor.Verbo(verbo), 0);
    QVERIFY(m_servidor.Empieza());
    QCOMPARE(GetGestorEnganchesClient()->RemotoRunConectar(m_servidor.GetUrl(), "ana", "", m_szSesion, nullptr), 0);
    // The file is flushed and closed when it goes out of scope, so its four bytes are on disk
    // before the first row uploads them and expects 4 in N.
    QFile fichero(m_dir.filePath("subir"));
    QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write("hola") == 4);
}

void tst_Haldur_Procesos::valores_data()
{
    QTest::addColumn<QByteArray>("proceso");               // instructions to run in a session
    QTest::addColumn<QString>("valores");                  // values of the variables T, N and OK
    QTest::newRow("up and down") << QByteArray("SDXExportarFichero | \"@subir\" | \"FACTURAS/f\" | OK\nSDXImportarFichero | \"FACTURAS/f\" | \"@bajar\" | OK\nExisteFichero | \"@bajar\" | OK | N") << ",4,1";
    // FACTURAS must come first: N goes from 0 to 1 and the process ends there. If NOTAS came
    // before it, N would be 2.
    QTest::newRow("folders") << QByteArray("SDXRecorrerCarpetas | 1 | T\n SetVariableLocal | N | N + 1\n If | T = \"FACTURAS\"\n  FinalizarProceso") << "FACTURAS,1,0";
    QTest::newRow("entries") << QByteArray("SDXRecorrerDirectorio | \"FACTURAS\" | T | OK | N\n If | T = \"f\"\n  FinalizarProceso") << "f,0,0";
    // T is emptied at the end, so the row compares only N, the four bytes of the file, and OK.
    QTest::newRow("attributes") << QByteArray("SDXGetAtributosFichero | \"FACTURAS/f\" | T | | N | | OK\nSetVariableLocal | T | \"\"") << ",4,1";
    QTest::newRow("renamed and deleted") << QByteArray("SDXRenombrarFichero | \"FACTURAS/f\" | \"FACTURAS/g\" | N\nSDXEliminarFichero | \"FACTURAS/g\" | OK") << ",1,1";
    // N starts at 1, so the expected 0 shows that the instruction itself has written it. The row
    // before has removed FACTURAS/f.
    QTest::newRow("never updated") << QByteArray("SetVariableLocal | N | 1\nSDXActualizarFichero | \"FACTURAS/f\" | \"@f\" | OK | N") << ",0,0";
}

void tst_Haldur_Procesos::valores()
{
    QFETCH(QByteArray, proceso);
    VCMapObjDeTabla objeto(nullptr, EMITipoMapObjeto::Proceso);
    CreaVariable(&objeto, "T", EMITipoVariable::Alfabetico);
    CreaVariable(&objeto, "N", EMITipoVariable::Numerico);
    CreaVariable(&objeto, "OK", EMITipoVariable::Booleano);
    // The extra space before each line puts the body inside the SDXConectar block. The second
    // block uses an account that does not exist, so its body must not run; otherwise T would be
    // "let in".
    proceso = "SDXConectar | \"127.0.0.1:" + QByteArray::number(m_servidor.m_nPuerto) + "\" | \"ana\" | \"\"\n " + proceso.replace("\n", "\n ")
        + "\nSDXConectar | \"127.0.0.1:" + QByteArray::number(m_servidor.m_nPuerto) + "\" | \"nadie\" | \"\"\n SetVariableLocal | T | \"let in\"";
    EscribeProceso(&objeto, proceso.replace('@', m_dir.path().toUtf8() + '/'));
    SinOrigenPrueba procesador(&objeto);
    QVERIFY(procesador.EjecutarProceso(&objeto, nullptr, nullptr));
    QTEST(QStringList({procesador.Variable("T"), procesador.Variable("N"), procesador.Variable("OK")}).join(','), "valores");
    QString szServidor, szSesion;
    // The sessions of the process must not remain in use: the processor has none, and the client
    // still finds the key obtained in initTestCase.
    QVERIFY(!procesador.GetEngancheSDX(szServidor, szSesion));
    QVERIFY(GetGestorEnganchesClient()->GetClave(m_servidor.GetUrl(), szSesion));
    QCOMPARE(szSesion, m_szSesion);
}

QTEST_GUILESS_MAIN(tst_Haldur_Procesos)
#include "tst_haldur_procesos.moc"
