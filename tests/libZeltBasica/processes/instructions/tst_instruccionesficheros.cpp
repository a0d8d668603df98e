/*
 * Runs scripts that handle files, folders, text files and downloads, and compares the script's
 * variables and what remains on disk with expected values. Corre builds a process from text and
 * runs it, and its variables can be read through Valor until the next call. Arbol lists the whole
 * current folder, so leftovers show up as well as missing files. The later tests provoke failures
 * with a limit on file size, a small or second disk and a local web server. Rollbacks come either
 * from a handler in ServidorEnMemoria or directly from VCIntento.
 */
#include "model/vcmapobjdetabla.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "processes/huellas.h"
#include "processes/vctransaccionexception.h"
#include <QDir>
#include <QDirIterator>
#include <QProcess>
#include <QScopeGuard>
#include <QStorageInfo>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTemporaryDir>
#include <QtTest>
#include <csignal>
#include <sys/resource.h>

// Each test runs in a new folder, which is the current one.
class tst_InstruccionesFicheros : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void ficheros_data();
    void ficheros();
    void atributos();
    void directorios_data();
    void directorios();
    void recorrer_data();
    void recorrer();
    void recorrerLoQueCambia();
    void texto_data();
    void texto();
    void textoRepetido();
    void discoLleno();
    void entreDiscos();
    void purga();
    void descarga_data();
    void descarga();

private:
    void Corre(QByteArray const &baProceso);
    QString Valor(char const *szID) const { return m_procesador->Variable(szID); }

    std::unique_ptr<QTemporaryDir> m_carpeta;
    std::unique_ptr<VCMapObjDeTabla> m_proceso;
    std::unique_ptr<SinOrigenPrueba> m_procesador;
    QString m_szAntes;
};

static void Escribe(QString const &szSenda, QByteArray const &bytes)
{
    QFile fichero(szSenda);
    // A failed QVERIFY returns from this helper only, and the calling test continues.
    QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(bytes) == bytes.size());
}

static QByteArray Lee(QString const &szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray("(none)");
}

static QString Arbol()                                    // returns all files and folders, sorted
{
    QStringList sendas;
    // Hidden files don't appear, as the filter lacks QDir::Hidden. The first two characters of
    // each path are "./" and are cut off.
    for (QDirIterator it(".", QDir::AllEntries | QDir::NoDotAndDotDot, QDirIterator::Subdirectories); it.hasNext();)
        sendas.append(it.next().mid(2));
    sendas.sort();
    return sendas.join(' ');
}

void tst_InstruccionesFicheros::init()
{
    // This object is shared by all tests. Resetting it removes a handler left by an earlier test,
    // whose captured local variables no longer exist.
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    m_carpeta = std::make_unique<QTemporaryDir>();
    m_szAntes = QDir::currentPath();
    QVERIFY(QDir::setCurrent(m_carpeta->path()));
}

void tst_InstruccionesFicheros::cleanup()
{
    // The processor refers to the process, so it is destroyed first.
    m_procesador.reset();
    m_proceso.reset();
    // Leaves the folder before it is deleted. A test may also have changed the current folder
    // itself.
    QDir::setCurrent(m_szAntes);
    m_carpeta.reset();
}

// Runs a process with the variables T and U (text), N (number), OK (Boolean, true at first), F (date) and H (time).
void tst_InstruccionesFicheros::Corre(QByteArray const &baProceso)
{
    // The old processor must be gone before the next statement destroys the process that it refers
    // to.
    m_procesador.reset();
    m_proceso = std::make_unique<VCMapObjDeTabla>(nullptr, EMITipoMapObjeto::Proceso);
    for (char const *sz : {"T", "U"})
        CreaVariable(m_proceso.get(), sz, EMITipoVariable::Alfabetico);
    CreaVariable(m_proceso.get(), "N", EMITipoVariable::Numerico);
    CreaVariable(m_proceso.get(), "OK", EMITipoVariable::Booleano);
    CreaVariable(m_proceso.get(), "F", EMITipoVariable::Fecha);
    CreaVariable(m_proceso.get(), "H", EMITipoVariable::Hora);
    EscribeProceso(m_proceso.get(), baProceso);
    m_procesador = std::make_unique<SinOrigenPrueba>(m_proceso.get());
    // With OK true at the start, a 0 afterwards proves that the instruction reported the failure
    // itself.
    m_procesador->m_pRunVariables->SetDato(VCIdentificadorPrimario("OK"), true);
    QVERIFY(m_procesador->EjecutarProceso(m_proceso.get(), nullptr, nullptr));
}

// --- Files -------------------------------------------------------------------------------------------------------------

void tst_InstruccionesFicheros::ficheros_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");                 // values of OK and N
    QTest::addColumn<QString>("arbol");
    QTest::newRow("copy") << QByteArray("CopiarFichero | \"a\" | \"c\" | OK") << "1 0" << "a b c";
    QTest::newRow("copy onto another") << QByteArray("CopiarFichero | \"a\" | \"b\" | OK") << "0 0" << "a b";
    QTest::newRow("rename") << QByteArray("RenombrarFichero | \"a\" | \"c\" | OK") << "1 0" << "b c";
    QTest::newRow("rename onto another") << QByteArray("RenombrarFichero | \"a\" | \"b\" | OK") << "0 0" << "a b";
    QTest::newRow("rename what isn't there") << QByteArray("RenombrarFichero | \"x\" | \"c\" | OK") << "0 0" << "a b";
    QTest::newRow("delete") << QByteArray("EliminarFichero | \"a\" | OK") << "1 0" << "b";
    QTest::newRow("delete twice") << QByteArray("EliminarFichero | \"a\"\nEliminarFichero | \"a\" | OK") << "0 0" << "b";
    // N is the size in bytes: "uno" has 3.
    QTest::newRow("exists") << QByteArray("ExisteFichero | \"a\" | OK | N") << "1 3" << "a b";
    // N starts at 7 so that the 0 for a missing file is seen to be written.
    QTest::newRow("doesn't exist") << QByteArray("SetVariableLocal | N | 7\nExisteFichero | \"x\" | OK | N") << "0 0" << "a b";
}

void tst_InstruccionesFicheros::ficheros()
{
    QFETCH(QByteArray, proceso);
    Escribe("a", "uno");
    Escribe("b", "dos");
    Corre(proceso);
    QTEST(Valor("OK") + ' ' + Valor("N"), "valores");
    QTEST(Arbol(), "arbol");
    // In all rows "b" must keep its content, above all where another file was to be copied or
    // renamed onto it.
    if (QFile::exists("b"))
        QCOMPARE(Lee("b"), QByteArray("dos"));
}

void tst_InstruccionesFicheros::atributos()
{
    Escribe("a", "uno");
    const QDateTime modificado(QDate(2020, 2, 29), QTime(13, 14, 15));
    {
        QFile fichero("a");
        // The time can be set only through an open file. The block around it closes the file
        // before the script reads the attributes.
        QVERIFY(fichero.open(QIODevice::ReadWrite) && fichero.setFileTime(modificado, QFileDevice::FileModificationTime));
    }
    Corre("GetAtributosFichero | \"a\" | F | H | N\nGetAtributosFichero | \"x\" | F | H | N");      // the second one changes nothing
    VCRunVariables const &variables = *m_procesador->m_pRunVariables;
    QCOMPARE(variables.GetDato(VCIdentificadorPrimario("F"))->GetFecha(), modificado.date());
    QCOMPARE(variables.GetDato(VCIdentificadorPrimario("H"))->GetHora(), modificado.time());
    QCOMPARE(Valor("N"), QString("3"));
}

// --- Directories -------------------------------------------------------------------------------------------------------

void tst_InstruccionesFicheros::directorios_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("ok");
    QTest::addColumn<QString>("arbol");
    QTest::newRow("create") << QByteArray("CrearDirectorio | \"d/x\" | 0 | OK") << "1" << "d d/e d/e/f d/x";
    // The flag 1 allows missing parents to be created, but it doesn't turn an existing folder into
    // a success.
    QTest::newRow("create what is there") << QByteArray("CrearDirectorio | \"d/e\" | 1 | OK") << "0" << "d d/e d/e/f";
    QTest::newRow("create without its parents") << QByteArray("CrearDirectorio | \"p/q/r\" | 0 | OK") << "0" << "d d/e d/e/f";
    QTest::newRow("create with its parents") << QByteArray("CrearDirectorio | \"p/q/r\" | 1 | OK") << "1" << "d d/e d/e/f p p/q p/q/r";
    QTest::newRow("remove") << QByteArray("EliminarDirectorio | \"d/e/f\" | 0 | OK") << "1" << "d d/e";
    QTest::newRow("remove what isn't empty") << QByteArray("EliminarDirectorio | \"d/e\" | 0 | OK") << "0" << "d d/e d/e/f";
    // The flag also removes each parent that has become empty: first f, then e, then d, until
    // nothing is left.
    QTest::newRow("remove with its parents") << QByteArray("EliminarDirectorio | \"d/e/f\" | 1 | OK") << "1" << "";
    QTest::newRow("remove what isn't there") << QByteArray("EliminarDirectorio | \"x\" | 0 | OK") << "0" << "d d/e d/e/f";
    QTest::newRow("rename") << QByteArray("RenombrarDirectorio | \"d/e\" | \"g\" | OK") << "1" << "d g g/f";
    // Arbol starts from the current folder. Once the script has entered d/e, only "f" is in sight.
    QTest::newRow("enter") << QByteArray("CambiarDirectorioPorDefecto | \"d/e\" | OK") << "1" << "f";
    QTest::newRow("enter what isn't there") << QByteArray("CambiarDirectorioPorDefecto | \"x\" | OK") << "0" << "d d/e d/e/f";
}

void tst_InstruccionesFicheros::directorios()
{
    QFETCH(QByteArray, proceso);
    QVERIFY(QDir().mkpath("d/e/f"));
    Corre(proceso);
    QTEST(Valor("OK"), "ok");
    QTEST(Arbol(), "arbol");
}

void tst_InstruccionesFicheros::recorrer_data()
{
    QTest::addColumn<QByteArray>("filtro");
    QTest::addColumn<bool>("recursivo");
    QTest::addColumn<QString>("entradas");                // found entries, folders with a D at the end
    QTest::newRow("two patterns") << QByteArray("*.txt,*.csv") << false << "a.txt b.csv d.txtD";
    // Patterns ignore case, as g.CSV matches "*.csv". Folders are matched by name like files, and
    // .oculto.txt is left out because it is hidden.
    QTest::newRow("at every depth") << QByteArray("*.txt,*.csv") << true << "a.txt b.csv d.txt/e/g.CSV d.txtD";
    // An empty filter matches nothing, unlike "*".
    QTest::newRow("no pattern") << QByteArray("") << true << "";
    // "*" also delivers the folder itself and its parent, so a script that wants files must look
    // at the flag for folders.
    QTest::newRow("all") << QByteArray("*") << false << "..D .D a.txt b.csv c d.txtD";
}

void tst_InstruccionesFicheros::recorrer()
{
    QFETCH(QByteArray, filtro);
    QFETCH(bool, recursivo);
    QVERIFY(QDir().mkpath("d.txt/e"));
    for (char const *sz : {"a.txt", "b.csv", "c", ".oculto.txt", "d.txt/e/f", "d.txt/e/g.CSV"})
        Escribe(sz, "");
    // The block appends each path to U, with a D if OK marks it as a folder. The names contain no
    // spaces, which lets the text be split afterwards.
    Corre("RecorrerDirectorio | \".\" | \"" + filtro + "\" | " + (recursivo ? "1" : "0")
          + " | T | OK\n SetVariableLocal | U | U + T + if(OK, \"D\", \"\") + \" \"");
    QStringList entradas = Valor("U").split(' ', Qt::SkipEmptyParts);
    for (QString &sz : entradas)
        sz.remove(0, 2);                                  // removes "./"
    // The file system delivers entries in no fixed order.
    entradas.sort();
    QTEST(entradas.join(' '), "entradas");
}

// The block creates and deletes files during the loop. No file may appear twice, or after its deletion.
void tst_InstruccionesFicheros::recorrerLoQueCambia()
{
    for (char c = 'a'; c <= 'e'; c++)
        Escribe(QString(QChar(c)), "");
    // The pattern "*_" would match the new copies, so a loop that read the folder as it went could
    // meet them. "?" also matches the folder ".", which the If skips. If "e" isn't first, it is
    // gone before its turn and N is 4. If it is first, it gets copied too and N is 5.
    Corre("RecorrerDirectorio | \".\" | \"?,*_\" | 0 | T | OK\n If | OK = 0\n  SetVariableLocal | N | N + 1\n  CopiarFichero | T | T + \"_\"\n  EliminarFichero | \"e\"");
    QVERIFY(Valor("N") == "4" || Valor("N") == "5");      // "e" may have been the first file
    // Only the beginning is compared, since "e_" exists when "e" was the first file.
    QVERIFY(Arbol().startsWith("a a_ b b_ c c_ d d_"));
    // Ending the process inside the block must stop the loop at once, although several files
    // match.
    Corre("RecorrerDirectorio | \".\" | \"*_\" | 0 | T\n SetVariableLocal | N | N + 1\n FinalizarProceso");
    QCOMPARE(Valor("N"), QString("1"));
}

// --- Text files --------------------------------------------------------------------------------------------------------

void tst_InstruccionesFicheros::texto_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");                 // values of OK, N, T and U
    QTest::addColumn<QByteArray>("fichero");              // content of the file f, at first "uno\n\ntres"
    // Reads one line inside the block and appends the success flag, the text and a comma to U.
    const QByteArray baLinea = "\n FicheroLeerLinea | F | T | N\n SetVariableLocal | U | U + N + T + \",\"";
    // The empty second line gives "1,", whereas the fourth read, past the end, gives "0,". Only
    // the flag tells an empty line from the end of the file. T is empty after that, hence the two
    // spaces.
    QTest::newRow("read") << "FicheroAbrir | F | \"f\" | 0 | OK" + baLinea + baLinea + baLinea + baLinea << "1 0  1uno,1,1tres,0," << QByteArray("uno\n\ntres");
    QTest::newRow("write into one for reading") << QByteArray("FicheroAbrir | F | \"f\" | 0 | OK\n FicheroGrabarLinea | F | \"x\" | N") << "1 0  " << QByteArray("uno\n\ntres");
    QTest::newRow("emptied") << QByteArray("FicheroAbrir | F | \"f\" | 2\n FicheroGrabarLinea | F | \"x\" | N\n FicheroGrabarLinea | F | \"\" | N") << "1 1  " << QByteArray("x\n\n");
    // Mode 3 appends exactly at the end. "tres" has no line break, so the new letter joins its
    // line.
    QTest::newRow("appended, in Latin-1") << QByteArray("FicheroAbrir | F | \"f\" | 3 | OK | ISO-8859-1\n FicheroGrabarLinea | F | \"ñ\" | N") << "1 1  " << QByteArray("uno\n\ntres\xF1\n");
    // The line is written with "?" in place of the euro sign, but N = 0 reports the loss.
    QTest::newRow("letters that the encoding lacks") << QByteArray("FicheroAbrir | F | \"f\" | 3 | OK | ISO-8859-1\n FicheroGrabarLinea | F | \"5 €\" | N") << "1 0  " << QByteArray("uno\n\ntres5 ?\n");
    // The file is written in Latin-1 and then read without naming an encoding. As its bytes aren't
    // valid UTF-8, the reader falls back to Latin-1.
    QTest::newRow("Latin-1 without a name") << QByteArray("FicheroAbrir | F | \"f\" | 2 | OK | ISO-8859-1\n FicheroGrabarLinea | F | \"Peña\" | N\n"
                                                          "FicheroAbrir | F | \"f\" | 0 | OK\n FicheroLeerLinea | F | T | N") << "1 1 Peña " << QByteArray("Pe\xF1""a\n");
    // An encoding that nobody knows isn't an error: the text is written as UTF-8.
    QTest::newRow("unknown encoding") << QByteArray("FicheroAbrir | F | \"f\" | 2 | OK | KLINGON\n FicheroGrabarLinea | F | \"ñ\" | N") << "1 1  " << QByteArray("ñ\n");
    // When the file can't be opened, the block is skipped and N stays 0. The file itself is
    // untouched.
    QTest::newRow("unknown mode") << QByteArray("FicheroAbrir | F | \"f\" | 7 | OK\n SetVariableLocal | N | 1") << "0 0  " << QByteArray("uno\n\ntres");
    QTest::newRow("not there") << QByteArray("FicheroAbrir | F | \"x\" | 0 | OK\n SetVariableLocal | N | 1") << "0 0  " << QByteArray("uno\n\ntres");
    // The inner instruction asks for a name that the outer block still holds. It must fail before
    // emptying "f", although mode 2 would do so.
    QTest::newRow("name in use") << QByteArray("FicheroAbrir | F | \"g\" | 2\n FicheroAbrir | F | \"f\" | 2 | OK\n  SetVariableLocal | N | 1") << "0 0  " << QByteArray("uno\n\ntres");
    QTest::newRow("two at once") << QByteArray("FicheroAbrir | F | \"f\" | 0\n FicheroAbrir | G | \"g\" | 2 | OK\n  FicheroLeerLinea | F | T | N\n  FicheroGrabarLinea | G | T | N") << "1 1 uno " << QByteArray("uno\n\ntres");
    // The name F ends with its block. The read then sets OK to 0 and leaves "x" in T, and the
    // write turns N from 1 to 0.
    QTest::newRow("after its block") << QByteArray("SetVariableLocal | T | \"x\"\nFicheroAbrir | F | \"f\" | 0\nFicheroLeerLinea | F | T | OK\nSetVariableLocal | N | 1\nFicheroGrabarLinea | F | 1 | N")
                                     << "0 0 x " << QByteArray("uno\n\ntres");
}

void tst_InstruccionesFicheros::texto()
{
    QFETCH(QByteArray, proceso);
    Escribe("f", "uno\n\ntres");
    Corre(proceso);
    QTEST(QStringList({Valor("OK"), Valor("N"), Valor("T"), Valor("U")}).join(' '), "valores");
    QTEST(Lee("f"), "fichero");
}

// The server rolls back the transaction inside the block. The second attempt opens the file again.
void tst_InstruccionesFicheros::textoRepetido()
{
    int nVeces = 0;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        // Only the first call throws. nVeces goes on counting, and 2 proves that the run was
        // repeated once.
        if (!nVeces++)
            throw VCTransaccionException(VCTransaccionException::FichasOcupadas);
    };
    Corre("ForzarTransaccion\nFicheroAbrir | F | \"f\" | 2 | OK\n FicheroGrabarLinea | F | \"x\" | N\n ModificarVariableGlobal | X@Y | 1");
    QCOMPARE(nVeces, 2);
    QCOMPARE(Valor("OK"), QString("1"));
    // One line, not two: nothing of the first attempt may remain in the file.
    QCOMPARE(Lee("f"), QByteArray("x\n"));
    // Both attempts opened a transaction, but only the second was confirmed.
    QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,abre 2,confirma 2"));
}

// --- What can't be written ---------------------------------------------------------------------------------------------

// Limits the size of all files that the program writes, as on a full disk.
class VCDiscoLleno
{
public:
    // Writing beyond the limit raises SIGXFSZ, which ends a program by default. It is ignored
    // before the limit is set, and the write then fails with an error. Limit and signal apply to
    // the whole process, so objects of this class should live briefly.
    explicit VCDiscoLleno(rlim_t nBytes)
        : m_antes(signal(SIGXFSZ, SIG_IGN))
    {
        getrlimit(RLIMIT_FSIZE, &m_limite);
        // Only the soft limit is lowered. Lowering the hard one could not be undone without
        // privileges.
        const rlimit nuevo {nBytes, m_limite.rlim_max};
        setrlimit(RLIMIT_FSIZE, &nuevo);
    }
    ~VCDiscoLleno()
    {
        // The limit is lifted before the signal gets its old handler back, the reverse of the
        // constructor.
        setrlimit(RLIMIT_FSIZE, &m_limite);
        signal(SIGXFSZ, m_antes);
    }

private:
    void (*m_antes)(int);
    rlimit m_limite;
};

void tst_InstruccionesFicheros::discoLleno()
{
    Escribe("a", QByteArray(20000, 'a'));
    {
        const VCDiscoLleno lleno(10000);
        Corre("CopiarFichero | \"a\" | \"b\" | OK");
        QCOMPARE(Valor("OK"), QString("0"));
    }
    // The first 10000 bytes fitted, yet no partial "b" may remain.
    QCOMPARE(Arbol(), QString("a"));
    {
        // If a line doesn't fit, all later lines and the end of the block report a failure, too.
        const VCDiscoLleno lleno(10);
        // "12345" and its line break take 6 of the 10 bytes. The next line needs 11 more and
        // fails. The empty line would fit by its size but must fail as well, so T collects "1",
        // "0" and "0". OK turns to 0 when the block closes the file.
        Corre("FicheroAbrir | F | \"f\" | 2 | OK\n FicheroGrabarLinea | F | \"12345\" | N\n SetVariableLocal | T | T + N\n"
              " FicheroGrabarLinea | F | \"1234567890\" | N\n SetVariableLocal | T | T + N\n FicheroGrabarLinea | F | \"\" | N\n SetVariableLocal | T | T + N");
        QCOMPARE(Valor("T"), QString("100"));
        QCOMPARE(Valor("OK"), QString("0"));
    }
    // The old content of a log stays, even if the transaction in which a line didn't fit is rolled back.
    Escribe("log", "antes\n");
    const VCDiscoLleno lleno(10);
    const unsigned int nTransaccion = 1;
    const VCIntento intento(&nTransaccion);
    VCFicheroDeRun log("log");
    QVERIFY(log.open(QIODevice::Append));
    // The log already has 6 bytes, so these 10 can't all be written. The failure stays with the
    // file, and even the single byte written later returns -1.
    log.write("1234567890");
    VCIntento::Confirma(QString(), nTransaccion);
    QCOMPARE(log.write("1"), -1);
    log.close();
    VCIntento::Deshaz();
    // Part of the new line may follow the old content, so only the beginning is compared.
    QVERIFY(Lee("log").startsWith("antes\n"));
    // A line that was only half written doesn't prevent the lines before it from being undone.
    for (bool bAbierto : {false, true}) {
        Escribe("log", "antes\n");
        QVERIFY(log.open(QIODevice::Append));
        log.write("1\n");
        // The file has 6 + 2 = 8 bytes, and 4 more would pass the limit of 10. The rollback must
        // cut it back to "antes", whether the file is already closed or still open.
        QCOMPARE(log.write("123\n"), -1);
        if (!bAbierto)
            log.close();
        VCIntento::Deshaz();
        log.close();
        QCOMPARE(Lee("log"), QByteArray("antes\n"));
    }
}

void tst_InstruccionesFicheros::entreDiscos()
{
    // On Linux /dev/shm is a file system in memory, normally separate from the temporary folder. A
    // file can't simply be renamed from one to the other: it has to be copied and then deleted.
    const QTemporaryDir otra("/dev/shm/ficherosXXXXXX");
    if (!otra.isValid() || QStorageInfo(otra.path()) == QStorageInfo(m_carpeta->path()))
        QSKIP("needs a second disk");
    const QString szDestino = otra.filePath("b");
    const QByteArray baMueve = "RenombrarFichero | \"a\" | \"" + szDestino.toUtf8() + "\" | OK", bytes(20000, 'a');
    Escribe("a", bytes);
    {
        const VCDiscoLleno lleno(19000);                  // only the last bytes don't fit
        Corre(baMueve);
        QCOMPARE(Valor("OK"), QString("0"));
        // The copy that broke off must not be left at the destination.
        QVERIFY(!QFile::exists(szDestino));
        QFile fichero("a");                               // scripts move files with this function
        QVERIFY(!MueveFichero(fichero, szDestino) && fichero.error() == QFile::RenameError);
        QVERIFY(!QFile::exists(szDestino));
    }
    // The original may be deleted only after a complete copy, so after two failed moves it is
    // still whole.
    QCOMPARE(Lee("a"), bytes);
    // The limit ended with the block above, so the same script now succeeds.
    Corre(baMueve);
    QCOMPARE(Valor("OK"), QString("1"));
    QCOMPARE(Lee(szDestino), bytes);
    QVERIFY(!QFile::exists("a"));
}

// Files that are deleted in a transaction are kept in the temporary folder until it ends. Some
// space must stay free there for other programs.
void tst_InstruccionesFicheros::purga()
{
    const QTemporaryDir otra;
    if (QProcess::execute("mount", {"-t", "tmpfs", "-o", "size=10m", "tmpfs", otra.path()}) != 0)
        QSKIP("only root makes a small disk");
    const QByteArray baAntes = qgetenv("TMPDIR");
    // Runs however the test ends, even after a failed check. It was declared after "otra", so the
    // disk is unmounted before its folder is deleted. A null value means that TMPDIR wasn't set at
    // all, which differs from an empty one.
    const auto repone = qScopeGuard([&] {
        baAntes.isNull() ? qunsetenv("TMPDIR") : qputenv("TMPDIR", baAntes);
        QProcess::execute("umount", {otra.path()});
    });
    // Makes the small disk the temporary folder, where deleted files are kept.
    qputenv("TMPDIR", otra.path().toLocal8Bit());
    // Twenty files of 1 MiB are twice what the disk holds. Names of two digits keep their order
    // when sorted as text.
    for (int i = 10; i < 30; i++)
        Escribe(QString::number(i), QByteArray(1 << 20, 'a'));
    const unsigned int nTransaccion = 1;
    // Destroyed before the guard above unmounts the disk, as it was declared later.
    const VCIntento intento(&nTransaccion);
    for (int i = 10; i < 30; i++)
        QVERIFY(EliminaFichero(QString::number(i)));
    QCOMPARE(Arbol(), QString());
    const QStorageInfo disco(otra.path());
    // A tenth of the disk must stay free, here 1 MiB of 10.
    QVERIFY2(disco.bytesAvailable() >= disco.bytesTotal() / 10, QByteArray::number(disco.bytesAvailable()));
    VCIntento::Deshaz();
    // Nine files fill the disk up to that tenth, and these come back. From "19" on there was no
    // room left, so those files were deleted for good.
    QCOMPARE(Arbol(), QString("10 11 12 13 14 15 16 17 18"));
}

// --- Downloads ---------------------------------------------------------------------------------------------------------

void tst_InstruccionesFicheros::descarga_data()
{
    QTest::addColumn<QByteArray>("respuesta");
    QTest::addColumn<QString>("ok");
    QTest::addColumn<QByteArray>("fichero");              // content of the file f, at first "antes"
    QTest::newRow("whole") << QByteArray("HTTP/1.0 200 OK\r\nContent-Length: 5\r\n\r\nnuevo") << "1" << QByteArray("nuevo");
    // Nine bytes are announced and five arrive. The download must fail and leave the old file as
    // it was, so the content can't be written straight into it.
    QTest::newRow("cut") << QByteArray("HTTP/1.0 200 OK\r\nContent-Length: 9\r\n\r\nnuevo") << "0" << QByteArray("antes");
    QTest::newRow("not found") << QByteArray("HTTP/1.0 404 No\r\nContent-Length: 5\r\n\r\nerror") << "0" << QByteArray("antes");
    // The redirection has to be followed, and the content comes from the second address.
    QTest::newRow("moved") << QByteArray("HTTP/1.0 302 Alla\r\nLocation: /alla\r\nContent-Length: 0\r\n\r\n") << "1" << QByteArray("de alla");
    // The server closes the connection without sending a byte.
    QTest::newRow("no answer") << QByteArray() << "0" << QByteArray("antes");
}

void tst_InstruccionesFicheros::descarga()
{
    QFETCH(QByteArray, respuesta);
    QTcpServer servidor;
    QVERIFY(servidor.listen(QHostAddress::LocalHost));
    // The server lives on the test's own thread. It can answer only because the instruction
    // processes events while it waits for the download.
    connect(&servidor, &QTcpServer::newConnection, [&] {
        QTcpSocket *pSocket = servidor.nextPendingConnection();
        // pSocket is copied, since the variable of the outer function is gone when the data
        // arrives.
        connect(pSocket, &QTcpSocket::readyRead, [=] {
            // Any path but /alla gets the row's answer. disconnectFromHost sends what is still
            // pending before it closes.
            pSocket->write(pSocket->readAll().startsWith("GET /alla ") ? QByteArray("HTTP/1.0 200 OK\r\nContent-Length: 7\r\n\r\nde alla") : respuesta);
            pSocket->disconnectFromHost();
        });
    });
    const QByteArray baUrl = "\"http://127.0.0.1:" + QByteArray::number(servidor.serverPort()) + "/x\"";
    Escribe("f", "antes");
    // The first download replaces an existing file, the second creates a new one. Both must end
    // alike.
    Corre("GetFicheroURL | " + baUrl + " | \"f\" | OK\nGetFicheroURL | " + baUrl + " | \"g\" | N");
    QTEST(Valor("OK"), "ok");
    QTEST(Valor("N"), "ok");
    QTEST(Lee("f"), "fichero");
    // A failed download must not leave an empty or partial "g", nor a temporary file.
    QCOMPARE(Arbol(), QString(Valor("OK") == "1" ? "f g" : "f"));
}

QTEST_MAIN(tst_InstruccionesFicheros)
#include "tst_instruccionesficheros.moc"
