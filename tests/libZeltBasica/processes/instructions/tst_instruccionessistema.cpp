/*
 * Runs short processes that have no source data and compares the variables T, N and M they leave
 * behind. initTestCase() first sends the settings to a temporary folder and names the two fields
 * of the table, which all rows share. Corre() builds a new process and processor for each call, so
 * variables never pass from one row to the next, though files and settings in the folder do.
 */
#include "model/vcgestormensajes.h"
#include "model/vcmapobjdetabla.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "libZeltBasica/processes/tablaprueba.h"
#include <QScopedValueRollback>
#include <QSettings>
#include <QTemporaryDir>
#include <QtTest>

// Instructions for the system, settings and fields of tables.
class tst_InstruccionesSistema : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void valores_data();
    void valores();
    void depurador();

private:
    QString Corre(QByteArray const &baProceso);            // returns T, N and M, which is 7 at first

    QTemporaryDir m_carpeta;
    TablaPrueba m_tabla;
};

void tst_InstruccionesSistema::initTestCase()
{
    // Must come before any settings are opened, so that the tests don't touch those of the user.
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_carpeta.path());
    ::GetCampo(m_tabla.pTabla, m_tabla.Campo("COD", EMITipoCampo::Alfa256, 10))->SetNombre("Código");
    ::GetCampo(m_tabla.pTabla, m_tabla.Campo("N", EMITipoCampo::Numerico, 4))->SetNombre("Número");
}

QString tst_InstruccionesSistema::Corre(QByteArray const &baProceso)
{
    VCMapObjDeTabla proceso(nullptr, EMITipoMapObjeto::Proceso);
    CreaVariable(&proceso, "T", EMITipoVariable::Alfabetico);
    CreaVariable(&proceso, "N", EMITipoVariable::Numerico);
    CreaVariable(&proceso, "M", EMITipoVariable::Numerico);
    // Works on a copy, since replace() changes the array itself. Every @ in a row becomes the path
    // of the temporary folder with a slash, and TABLA the ID of the table.
    EscribeProceso(&proceso, QByteArray(baProceso).replace('@', m_carpeta.path().toUtf8() + '/').replace("TABLA", m_tabla.pTabla->GetFullID().GetTexto().toLatin1()));
    SinOrigenPrueba procesador(&proceso);
    // Starting at 7 tells a variable that was set to 0 from one that was never written.
    procesador.m_pRunVariables->SetDato(VCIdentificadorPrimario("M"), 7);
    procesador.EjecutarProceso(&proceso, nullptr, nullptr);
    return QStringList({procesador.Variable("T"), procesador.Variable("N"), procesador.Variable("M")}).join(',');
}

void tst_InstruccionesSistema::valores_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");
    const auto caso = [](char const *szNombre, QByteArray const &baProceso, char const *szValores) { QTest::newRow(szNombre) << baProceso << QString::fromUtf8(szValores); };
    // Appended to a row, it reads the first line of the file back into T.
    const QByteArray baLee = "\nFicheroAbrir | F | \"@f\" | 0 | M | UTF-8\n FicheroLeerLinea | F | T | M";

    // The exit code comes back in the high byte of the status: 3 * 256 = 768.
    caso("shell", "EjecutarComandoSistema | \"printf %s 'año €' > @f; exit 3\" | N" + baLee, "año €,768,1");
    // 55296 is half a surrogate pair and no character by itself. The -1 instead of 768 shows that
    // the command wasn't run.
    caso("shell: no such character", "EjecutarComandoSistema | \"exit 3 #\" + char(55296) | N", ",-1,7");
    // With 0 the exit code is returned, 1 for the false comparison and 0 for the true one.
    // Arguments may be given apart or with the program.
    caso("program", "LanzarAplicacion | 0 | \"test\" | \"1 = 2\" | N\nLanzarAplicacion | 0 | \"test 1 = 1\" | | M", ",1,0");
    // A program that can't be started gives -2 with 0 as the first argument, but 0 with 1.
    caso("program that isn't there", "LanzarAplicacion | 0 | \"/no/hay\" | | N\nLanzarAplicacion | 1 | \"/no/hay\" | | M", ",-2,0");
    caso("no program", "LanzarAplicacion | 0 | \"\" | | N\nLanzarAplicacion | 1 | \"\" | | M", ",-2,0");
    caso("program of its own", "LanzarAplicacion | 1 | \"true\" | \"a b\" | N", ",1,7");
    // The figures depend on the machine, so they are reduced to comparisons. T and N are worked
    // out before the variables they use are overwritten.
    caso("memory", "GetEstadoMemoria | M | N | T\nSetVariableLocal | T | N > T\nSetVariableLocal | N | M > 0\nSetVariableLocal | M | M < 101", "1,1,1");
    caso("screen", "GetInfoPantalla | N | M | T\nSetVariableLocal | N | N * M * T > 0\nSetVariableLocal | M | 0\nSetVariableLocal | T | \"\"", ",1,0");
    caso("clock and sound", "SetFechaHora | 1 | 2\nReproducirSonido | \"\"", ",0,7");

    const QByteArray baClave = " | \"Org\" | \"App\" | \"grupo/uno\" | ";
    // A number can also be read back as text.
    caso("settings", "SettingsSetInt" + baClave + "42\nSettingsGetString" + baClave + "T\nSettingsGetInt" + baClave + "N", "42,42,7");
    caso("settings: text", "SettingsSetString" + baClave + "\"año\"\nSettingsGetString" + baClave + "T\nSettingsGetInt" + baClave + "M", "año,0,0");
    // The key lies in the group "grupo" and goes with it, so M changes from 7 to 0.
    caso("settings: group deleted", "SettingsSetInt" + baClave + "42\nSettingsDeleteKey | \"Org\" | \"App\" | \"grupo\"\nSettingsGetInt" + baClave + "M", ",0,0");
    caso("settings: no section", "SettingsGetInt | \"Org\" | \"\" | \"uno\" | M", ",0,7");

    caso("field names", "APIKORGetCampoNombrePorID | TABLA | N | T\nAPIKORGetNumeroCampos | TABLA | M", "Número,0,2");
    caso("field names by number", "APIKORGetCampoNombrePorNum | TABLA | 0 | T", "Código,0,7");
    // Fields count from 0, so 2 is past the last one and T is emptied; an unknown ID gives -1.
    caso("beyond the fields", "SetVariableLocal | T | \"x\"\nAPIKORGetCampoNombrePorNum | TABLA | 2 | T\nAPIKORGetNumeroCampoPorID | TABLA | X | M", ",0,-1");
    caso("field numbers", "APIKORGetNumeroCampoPorID | TABLA | N | M", ",0,1");
    caso("unknown table", "SetVariableLocal | T | \"x\"\nAPIKORGetCampoNombrePorNum | A@B | 0 | T\nAPIKORGetNumeroCampos | A@B | M", ",0,0");
}

void tst_InstruccionesSistema::valores()
{
    QFETCH(QByteArray, proceso);
    QTEST(Corre(proceso), "valores");
}

void tst_InstruccionesSistema::depurador()
{
    QSignalSpy avisos(GetGestorMensajes(), &VCGestorMensajes::sigOutputDebug);
    Corre("MensajeToDebugOutput | \"antes\"");
    // Restores the static flag on leaving, even if a check below fails and returns early.
    const QScopedValueRollback<bool> modo(VCProcesador::m_bDebugMode, true);
    Corre("MensajeToDebugOutput | \"ahora\"");
    // Only the second message may arrive, as the first was sent with debug mode off.
    QCOMPARE(avisos.size(), 1);
    QVERIFY(avisos.first().first().toString().contains("ahora"));
}

QTEST_MAIN(tst_InstruccionesSistema)
#include "tst_instruccionessistema.moc"
