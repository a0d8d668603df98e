/*
 * Runs processes against a server in memory that breaks off their transactions, and checks what
 * remains of them in files, folders, settings, lists and records. Most tests write a process as
 * text and install the hook alModificarGlobal, which ModificarVariableGlobal reaches in the middle
 * of a run and which throws VCTransaccionException a given number of times. They then compare the
 * state of a Mundo, or of a list, with the expected one, while Usuario answers the question that a
 * failure may raise. Others use VCIntento and VCFicheroDeRun directly, without a process. The
 * server is shared by the tests, so it has to be replaced before each one.
 */
#include "azar.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/instruinfo.h"
#include "model/vcgestormensajes.h"
#include "procesadorprueba.h"
#include "processes/huellas.h"
#include "processes/vcintento.h"
#include "processes/vctransaccionexception.h"
#include "tablaprueba.h"
#include <QDirIterator>
#include <QMessageBox>
#include <QPushButton>
#include <QSettings>
#include <QTemporaryDir>
#include <QtTest>

// Runs random processes. After any of their instructions, the server may roll back the transaction because a
// record is locked. If the run succeeds in the end, its effects must be the same as without interruptions. If
// the user answers "No", there must be none.
class tst_RunsAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void cleanup();
    // unaVez fetches a quint32 named semilla, so the rows made here must have that column.
    void unaVez_data() { AlAzar::Rondas(60); }
    void unaVez();
    void enLista();
    void loQueQueda();
    void losUltimosDeMuchos();
    void porTurnos();
    void falloDelLlamado();
    void otroMientras();
    void scriptQueFalla();
    void ficheroTrasUnFallo();
    void detener();

private:
    struct Mundo;
    VCMapObjeto *Proceso(QByteArray const &baTexto);

    std::unique_ptr<TablaPrueba> m_tabla;                  // with the field N
};

namespace {

// An instruction, or a few, for the random processes. $ is replaced by a number that differs each time.
struct Gesto
{
    // Only initTestCase reads this, to see which instructions are covered. It doesn't parse
    // szTexto, so the two must be kept in step by hand.
    EMIComandoInstruccion eComando;
    char const *szTexto;
};
using C = EMIComandoInstruccion;
// The numbers for $ can exceed the files that Mundo prepares: two processes with at most 6
// gestures each use 0 to 11, whereas Mundo has files and folders for 0 to 9. With 10 or 11 the
// gesture finds nothing to rename or delete. A line that begins with a space lies in the block of
// the instruction above it.
constexpr Gesto aGestos[] = {
    {C::ModificarCampo, "ModificarCampo | N | #N + 100"},
    {C::RenombrarFichero, "RenombrarFichero | \"fichero$\" | \"hecho$\" | OK"},
    {C::EliminarFichero, "EliminarFichero | \"fichero$\" | OK"},
    {C::RenombrarDirectorio, "RenombrarDirectorio | \"carpeta$\" | \"hecha$\" | OK"},
    {C::EliminarDirectorio, "EliminarDirectorio | \"vacia$\" | 0 | OK"},
    {C::CopiarFichero, "CopiarFichero | \"lineas\" | \"copia$\" | OK"},
    {C::CrearDirectorio, "CrearDirectorio | \"nueva$\" | 1 | OK"},
    {C::CambiarDirectorioPorDefecto, "CambiarDirectorioPorDefecto | \"dentro\" | OK"},
    {C::FicheroAbrir, "FicheroAbrir | f | \"lineas\" | 3 | OK\n FicheroGrabarLinea | f | \"linea $\""},
    {C::FicheroAbrir, "FicheroAbrir | f | \"lineas\" | 0\n FicheroLeerLinea | f | U\nFicheroAbrir | f | \"lineas\" | 2 | OK\n FicheroGrabarLinea | f | U + \"x\""},
    {C::SettingsSetInt, "SettingsGetInt | \"Azar\" | \"Runs\" | \"n\" | M\nSettingsSetInt | \"Azar\" | \"Runs\" | \"n\" | M + 1"},
    {C::SettingsSetString, "SettingsGetString | \"Azar\" | \"Runs\" | \"t\" | U\nSettingsSetString | \"Azar\" | \"Runs\" | \"t\" | U + \"x\""},
    {C::SettingsDeleteKey, "SettingsGetInt | \"Azar\" | \"Runs\" | \"suelta\" | M\nSettingsDeleteKey | \"Azar\" | \"Runs\" | \"suelta\""
                                  "\nModificarCampo | N | #N + M"},
    {C::SettingsDeleteKey, "SettingsDeleteKey | \"Azar\" | \"Runs\" | \"grupo\""},
};
constexpr int Gestos = int(std::size(aGestos));

}

// A folder, settings and a record, which processes change.
struct tst_RunsAlAzar::Mundo
{
    // Brings the folder and the settings into the same initial state each time, so that two runs
    // in two objects of this type can be compared.
    explicit Mundo(VCMapObjeto const *pTabla)
        : ficha(pTabla)
    {
        for (int i = 0; i < 10; i++) {
            const QString n = QString::number(i);
            QFile(Senda("fichero" + n)).open(QIODevice::WriteOnly);
            QDir(carpeta.path()).mkdir("carpeta" + n);
            QDir(carpeta.path()).mkdir("vacia" + n);
        }
        // The gesture with CambiarDirectorioPorDefecto goes here. Later gestures of the same
        // process then look for their relative names in this folder.
        QDir(carpeta.path()).mkdir("dentro");
        QFile lineas(Senda("lineas"));
        if (lineas.open(QIODevice::WriteOnly))
            lineas.write("primera\n");
        // The settings aren't in the temporary folder of this object and outlast it. Without
        // clear(), values from the previous run would be counted as effects of the next one.
        QSettings ajustes("Azar", "Runs");
        ajustes.clear();
        // "grupo" has a value of its own and also keys below it, so undoing its deletion has to
        // bring back whatever was removed on both levels.
        for (char const *sz : {"suelta", "grupo", "grupo/a", "grupo/b/c"})
            ajustes.setValue(sz, 7);
        // The processes use relative names such as "fichero1", which are resolved against the
        // current directory of the whole application. Therefore only one Mundo can be in use at a
        // time.
        QDir::setCurrent(carpeta.path());
    }
    // Runs before the members are destroyed, so the application has already left the folder when
    // QTemporaryDir deletes it.
    ~Mundo() { QDir::setCurrent("/"); }

    QString Senda(QString const &szNombre) const { return carpeta.filePath(szNombre); }
    // Describes as text what the processes can change, so that a plain comparison of strings shows
    // any difference. A file gives "name=content", a folder only its name, a setting "key=value";
    // the current directory and the field N come last.
    QString Estado()
    {
        QStringList partes;
        QDirIterator it(carpeta.path(), QDir::AllEntries | QDir::NoDotAndDotDot, QDirIterator::Subdirectories);
        while (it.hasNext()) {
            QFile fichero(it.next());
            partes.append(QDir(carpeta.path()).relativeFilePath(fichero.fileName()));
            if (it.fileInfo().isFile() && fichero.open(QIODevice::ReadOnly))
                partes.last() += '=' + fichero.readAll();
        }
        // QDirIterator promises no order, so two equal folders could give different texts without
        // this. Only the entries of the folder are in the list at this point.
        partes.sort();
        QSettings const ajustes("Azar", "Runs");
        for (QString const &szClave : ajustes.allKeys())
            partes.append(szClave + '=' + ajustes.value(szClave).toString());
        // Relative, because the temporary folder has a different name in each Mundo. After a
        // change to the subfolder this gives "in dentro".
        partes.append("in " + QDir(carpeta.path()).relativeFilePath(QDir::currentPath()));
        VCDato dato;
        // Field 0 is N, the only one that init adds to the table. It is read from the record in
        // memory after the run.
        ficha.m_pFicha->GetCampo(0, dato);
        return partes.join('\n') + "\nN=" + dato.GetTexto();
    }
    // Returns whether the run succeeded. The processor has to be initialised with the process
    // before it can execute it, as in the tests that do without this method.
    bool Corre(VCMapObjeto const *pProceso)
    {
        ficha.InitObjetoMain(pProceso);
        return ficha.EjecutarProceso(pProceso, nullptr, nullptr);
    }

    // Declared before ficha and therefore destroyed after it, so the folder still exists while the
    // processor is being destroyed.
    QTemporaryDir carpeta;
    FichaProcesadorPrueba ficha;
};

// Answers the question whether to try again.
class Usuario : QTimer
{
public:
    explicit Usuario(bool bSi)
    {
        // A modal box keeps the run waiting in an event loop of its own. The timer also fires in
        // that loop, finds the box and clicks, which lets the run continue. While no box is open,
        // a tick does nothing.
        callOnTimeout([=] {
            if (auto *pCaja = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
                // Read before the click, since the box may be gone afterwards. With several
                // questions the last text remains.
                szTexto = pCaja->text();
                nPreguntas++;
                pCaja->button(bSi ? QMessageBox::Yes : QMessageBox::No)->click();
            }
        });
        start(1);
    }
    int nPreguntas = 0;
    QString szTexto;
};

void tst_RunsAlAzar::initTestCase()
{
    // Static, because the path set below is used by the settings of all later tests. The folder is
    // deleted when the program ends.
    static const QTemporaryDir casa;
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, casa.path());
    // aGestos must contain all instructions that change files, folders or settings.
    QSet<int> probadas;
    for (Gesto const &gesto : aGestos)
        probadas.insert(int(gesto.eComando));
    // Goes through the whole list of commands, so a new instruction of the three groups that is
    // marked ConHuella makes this fail, with its name as the message, until aGestos has an entry
    // for it.
    for (int n = 0; n < NumeroComandosInstruccion; n++) {
        VCInstruinfo const &info = GetInstruinfo(C(n));
        const bool bDelEquipo = info.eGrupo == EINGruposInstrucciones::Ficheros || info.eGrupo == EINGruposInstrucciones::Directorios
            || info.eGrupo == EINGruposInstrucciones::Configuracion;
        if (bDelEquipo && info.eHuella == VCInstruinfo::ConHuella)
            QVERIFY2(probadas.contains(n), info.szTexto);
    }
}

// A new server has an empty log and no hook. The old hook must go, because it holds references to
// local variables of the test that installed it.
void tst_RunsAlAzar::init()
{
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    m_tabla = std::make_unique<TablaPrueba>();
    m_tabla->Campo("N", EMITipoCampo::Numerico, 4);
}

void tst_RunsAlAzar::cleanup()
{
    m_tabla.reset();
    FichaPrueba::fichas.clear();
}

// Creates a process in the catalogue of m_tabla, so that others can call it by its full ID. The
// variables come before the text because the instructions refer to them: U is text, M and OK are
// numbers.
VCMapObjeto *tst_RunsAlAzar::Proceso(QByteArray const &baTexto)
{
    VCMapObjeto *pProceso = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    CreaVariable(pProceso, "U", EMITipoVariable::Alfabetico);
    for (char const *sz : {"M", "OK"})
        CreaVariable(pProceso, sz, EMITipoVariable::Numerico);
    EscribeProceso(pProceso, baTexto);
    return pProceso;
}

// Runs one random process twice, each time in a new Mundo: first undisturbed, to learn the right
// result, then with failures. All choices come from the seed, so a failing row can be repeated
// exactly.
void tst_RunsAlAzar::unaVez()
{
    QFETCH(quint32, semilla);
    std::mt19937 azar(semilla);
    // Gives a number from 0 to n - 1. Hence hasta(3) != 0 is true in about two of three rounds.
    const auto hasta = [&azar](int n) { return int(azar() % unsigned(n)); };
    const bool bSi = hasta(3) != 0;

    // The field N counts the instructions that succeeded. After each instruction the server may report a locked record.
    int nNumero = 0;
    // Writes a process of 2 to 6 gestures, each followed by an addition to N and by an instruction
    // at which the server may fail. If baLlamada is given, it takes the place of about every
    // fourth gesture. The call may occur twice in a process; the second time, its gestures meet
    // files that are already renamed or deleted.
    const auto crea = [&](QByteArray const &baLlamada) {
        QByteArray baTexto = "ForzarTransaccion";
        for (int n = 2 + hasta(5); n > 0; n--) {
            const QByteArray baGesto = !baLlamada.isEmpty() && !hasta(4) ? baLlamada : QByteArray(aGestos[hasta(Gestos)].szTexto);
            baTexto += '\n' + QByteArray(baGesto).replace('$', QByteArray::number(nNumero++)) + "\nModificarCampo | N | #N + OK\nModificarVariableGlobal | X@Y | 1";
        }
        return Proceso(baTexto);
    };
    // Must be created first, because the text of the caller contains its ID.
    VCMapObjeto const *pLlamado = crea(QByteArray());
    VCMapObjeto const *pProceso = crea("EjecutarProceso | " + pLlamado->GetFullID().GetTexto().toLatin1() + " | 0 | OK");

    QString szAntes, szDespues;
    {
        // This object has to be gone before the second Mundo is created: its destructor sets the
        // current directory to "/", which would pull the second one out of its folder.
        Mundo mundo(m_tabla->pTabla);
        szAntes = mundo.Estado();
        QVERIFY(mundo.Corre(pProceso));
        szDespues = mundo.Estado();
    }
    // A function called by a formula has its own transaction. Committing this doesn't make
    // the effects of the run permanent.
    VCMapObjeto const *pFuncion = Proceso("ForzarTransaccion");
    // With the answer Yes the failures run out after 0 to 6, so the run must get through in the
    // end. With No there are enough that the supply doesn't decide when they stop.
    int nFallos = bSi ? hasta(7) : 1000;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        // This transaction commits just before a possible failure of the outer one, which is the
        // moment at which the two could be confused.
        if (!hasta(4)) {
            FichaProcesadorPrueba funcion(m_tabla->pTabla);
            funcion.InitObjetoMain(pFuncion);
            QVERIFY(funcion.EjecutarProceso(pFuncion, nullptr, nullptr));
        }
        if (nFallos > 0 && !hasta(3)) {
            nFallos--;
            throw VCTransaccionException(30);
        }
    };
    const Usuario usuario(bSi);
    Mundo mundo(m_tabla->pTabla);
    const bool bHecho = mundo.Corre(pProceso);
    // With the answer No both results are possible, since the first two failures with number 30
    // are repeated without a question and chance may bring no third one.
    QVERIFY(bHecho || !bSi);
    QCOMPARE(mundo.Estado(), bHecho ? szDespues : szAntes);
}

// If a run fails, the list is restored to its state at the last commit. If the process
// itself rolls back, the list stays as it is.
void tst_RunsAlAzar::enLista()
{
    // The user always answers No here, but is asked only after the third failure. With 2 failures
    // the run therefore succeeds and record 1 is gone; with 3 it fails and record 1 is back. In
    // the last case the called process commits after the first removal, so the list returns to 2 3
    // 4 and not to 1 2 3 4.
    const struct { char const *szProceso; int nFallos; char const *szQuedan; } casos[] = {
        {"ForzarTransaccion\nQuitarFichaDeLista | 1\nModificarVariableGlobal | X@Y | 1", 2, "2 3 4"},
        {"ForzarTransaccion\nQuitarFichaDeLista | 1\nModificarVariableGlobal | X@Y | 1", 3, "1 2 3 4"},
        {"ForzarTransaccion\nQuitarFichaDeLista | 1\nDeshacerTransaccion", 0, "2 3 4"},
        {"QuitarFichaDeLista | 1\nEjecutarProceso | CONFIRMA | 0\nQuitarFichaDeLista | 1\nModificarVariableGlobal | X@Y | 1", 1, "2 3 4"},
    };
    const QByteArray baConfirma = Proceso("ForzarTransaccion")->GetFullID().GetTexto().toLatin1();
    for (auto const &caso : casos) {
        int nFallos = caso.nFallos;
        // The counter belongs to one case, so the hook is installed anew for each. With 2 it
        // throws at the first two calls and lets the third pass.
        ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
            if (nFallos-- > 0)
                throw VCTransaccionException(30);
        };
        const Usuario usuario(false);
        ListaPrueba lista(m_tabla->pTabla);
        lista.m_pTabladir->Add(1, 4);
        VCMapObjeto const *pProceso = Proceso(QByteArray(caso.szProceso).replace("CONFIRMA", baConfirma));
        lista.InitObjetoMain(pProceso);
        lista.EjecutarProceso(pProceso, nullptr, nullptr);
        QStringList quedan;
        for (unsigned int nDir : lista.GetTabladir())
            quedan.append(QString::number(nDir));
        QCOMPARE(quedan.join(' '), QString(caso.szQuedan));
    }
}

// If some effects can't be undone, the user is told which ones, and the run is only repeated
// if he agrees. All other effects are undone.
void tst_RunsAlAzar::loQueQueda()
{
    const QByteArray baConfirma = Proceso("ForzarTransaccion")->GetFullID().GetTexto().toLatin1();
    // If szQueda is null, everything can be undone and the run is repeated unasked. Otherwise the
    // message must contain this text. Two deleted files of 60 MB are still restored, one of 200 MB
    // is not. In the last case "otro" is the result of a renaming after one commit and before the
    // next transaction.
    const struct { char const *szProceso, *szQueda; } casos[] = {
        {"ForzarTransaccion\nRenombrarFichero | \"fichero1\" | \"otro\"", nullptr},
        {"ForzarTransaccion\nEliminarFichero | \"mediano1\"\nEliminarFichero | \"mediano2\"\nRenombrarFichero | \"fichero1\" | \"otro\"", nullptr},
        {"ForzarTransaccion\nEliminarFichero | \"grande\"\nRenombrarFichero | \"fichero1\" | \"otro\"", "Fichero eliminado: grande"},
        {"EjecutarProceso | CONFIRMA | 0\nRenombrarFichero | \"fichero2\" | \"otro\"\nForzarTransaccion\nEliminarFichero | \"fichero1\"", "/otro"},
    };
    for (auto const &caso : casos) {
        int nFallos = 1;
        ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
            if (nFallos-- > 0)
                throw VCTransaccionException(30);
        };
        const Usuario usuario(false);
        Mundo mundo(m_tabla->pTabla);
        // The names are relative, so this works only after Mundo has changed the current
        // directory. resize sets the length without writing the content: 60 << 20 is 62,914,560
        // bytes.
        for (auto const &[szFichero, nMegas] : {std::pair("mediano1", 60), std::pair("mediano2", 60), std::pair("grande", 200)})
            QVERIFY(QFile(szFichero).open(QIODevice::WriteOnly) && QFile::resize(szFichero, nMegas << 20));
        // The user answers No, so the run succeeds exactly in those cases in which he isn't asked.
        QCOMPARE(mundo.Corre(Proceso(QByteArray(caso.szProceso).replace("CONFIRMA", baConfirma) + "\nModificarVariableGlobal | X@Y | 1")), !caso.szQueda);
        QCOMPARE(usuario.nPreguntas, int(bool(caso.szQueda)));
        QVERIFY2(usuario.szTexto.contains(caso.szQueda), qPrintable(usuario.szTexto));
        // After a refused repetition fichero1 is back under its name, even beside an effect that
        // remains. After a successful one it has been renamed.
        QCOMPARE(QFile::exists("fichero1"), bool(caso.szQueda));
    }
}

// Of many effects, the message names the last ones: they show the user where to continue.
void tst_RunsAlAzar::losUltimosDeMuchos()
{
    const VCIntento intento;
    {
        // Stands for a called run. Its effects are reported while it exists and are read from the
        // outer attempt after it has ended, so they must have been passed on.
        const VCIntento llamado;
        for (int i = 1; i <= 20; i++)
            VCIntento::NoSeDeshace(QStringLiteral("cobro %1").arg(i));
        // A repeated effect isn't listed twice but moves to the end. Of the 20 different ones the
        // last ten remain: 11, 13 to 20 and 12; the ellipsis stands for the others.
        VCIntento::NoSeDeshace("cobro 12");
    }
    QCOMPARE(intento.GetFirme().join(", "), QString("…, cobro 11, cobro 13, cobro 14, cobro 15, cobro 16, cobro 17, cobro 18, cobro 19, cobro 20, cobro 12"));
}

// Two processes append to the same file in turns.
void tst_RunsAlAzar::porTurnos()
{
    // Writes its line while the caller still has the same file open. The order uno, dos, tres only
    // results if each line is in the file before the other process writes.
    const QByteArray baLlamado = Proceso("FicheroAbrir | f | \"lineas\" | 3\n FicheroGrabarLinea | f | \"dos\"")->GetFullID().GetTexto().toLatin1();
    VCMapObjeto const *pProceso = Proceso("ForzarTransaccion\nFicheroAbrir | f | \"lineas\" | 3\n FicheroGrabarLinea | f | \"uno\"\n EjecutarProceso | "
                                          + baLlamado + " | 0\n FicheroGrabarLinea | f | \"tres\"\n ModificarVariableGlobal | X@Y | 1");
    // Two failures give three attempts without a question. Lines that weren't taken back would
    // appear repeatedly in the file.
    int nFallos = 2;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        if (nFallos-- > 0)
            throw VCTransaccionException(30);
    };
    Mundo mundo(m_tabla->pTabla);
    QVERIFY(mundo.Corre(pProceso));
    const QString szEstado = mundo.Estado();
    // The first line break at the end belongs to the last line of the file, the second separates
    // it from the next entry. Together they show that nothing follows "tres".
    QVERIFY2(szEstado.contains("lineas=primera\nuno\ndos\ntres\n\n"), qPrintable(szEstado));
}

// If the commit of a called run fails, the effects of its callers in the same transaction are also undone, but no others.
void tst_RunsAlAzar::falloDelLlamado()
{
    Mundo mundo(m_tabla->pTabla);
    // The caller and the called run share transaction 8; the run with number 7 surrounds them but
    // has nothing to do with it.
    unsigned int nAjena = 7, nDelQueLlama = 8, nDelLlamado = 8;
    const VCIntento ajeno(&nAjena);
    QVERIFY(MueveFichero(QString("fichero1"), QString("de otra")));
    const VCIntento llama(&nDelQueLlama);
    QVERIFY(MueveFichero(QString("fichero2"), QString("del que llama")));
    const VCIntento llamado(&nDelLlamado);
    // Moves the file that the caller has already moved. The way back must be taken in reverse
    // order: to "del que llama" first, then to "fichero2".
    QVERIFY(MueveFichero(QString("del que llama"), QString("del llamado")));
    VCIntento::Pierde(nDelLlamado, std::exchange(nDelLlamado, 0));
    QVERIFY(QFile::exists("de otra") && QFile::exists("fichero2"));
}

// Files and settings that others have changed in the meantime aren't restored.
void tst_RunsAlAzar::otroMientras()
{
    int nFallos = 1;
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        if (nFallos-- <= 0)
            return;
        // ReadWrite doesn't truncate. The copy had the 8 bytes of "primera" with its line break
        // and still has 8 afterwards, so its size doesn't reveal the change.
        QFile copia("copia");
        if (copia.open(QIODevice::ReadWrite))
            copia.write("PRIMERA");
        QSettings("Azar", "Runs").setValue("n", 50);
        throw VCTransaccionException(30);
    };
    Mundo mundo(m_tabla->pTabla);
    QVERIFY(mundo.Corre(Proceso("ForzarTransaccion\nCopiarFichero | \"lineas\" | \"copia\"\nSettingsGetInt | \"Azar\" | \"Runs\" | \"n\" | M"
                                "\nSettingsSetInt | \"Azar\" | \"Runs\" | \"n\" | M + 1\nModificarVariableGlobal | X@Y | 1")));
    const QString szEstado = mundo.Estado();
    // The second attempt finds the foreign 50 and writes 51; had n been restored, it would have
    // counted from the old state. The foreign content of the copy also outlasts the second
    // CopiarFichero.
    QVERIFY2(szEstado.contains("copia=PRIMERA") && szEstado.contains("\nn=51\n"), qPrintable(szEstado));
}

// If a script throws, its effects are undone with its transaction. Without a transaction they remain.
void tst_RunsAlAzar::scriptQueFalla()
{
    for (bool bEnTransaccion : {true, false}) {
        VCMapObjeto *pManejador = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Formulario)->NewObjeto(EMITipoMapObjeto::EventoSlot);
        SetLenguajeEventoSlot(pManejador, 1);
        // The script throws only if the renaming worked. If it failed, the script would end
        // normally and the check of the result below would notice.
        SetFileScriptEventoSlot(pManejador, QString(bEnTransaccion ? "theRoot.beginTrans('');" : "") + R"(
            importClass('VDir'); importClass('VTextFile');
            var lineas = new VTextFile('lineas');
            lineas.open(4);
            lineas.write('otra');
            if (new VDir('.').rename('fichero1', 'otro')) throw 'moved';)");
        Mundo mundo(m_tabla->pTabla);
        const QString szAntes = mundo.Estado();
        QVERIFY(!mundo.Corre(pManejador));
        QCOMPARE(mundo.Estado() == szAntes, bEnTransaccion);
        QCOMPARE(QFile::exists("otro"), !bEnTransaccion);
    }
}

// After a failed commit, a script may continue to write to a file that it had opened before.
void tst_RunsAlAzar::ficheroTrasUnFallo()
{
    const QTemporaryDir carpeta;
    // The text serves three purposes: part of the file name, former content, and, for "no file",
    // the value expected when the file can't be opened. The four combinations use four different
    // files.
    for (char const *szAntes : {"no file", "de ayer"}) {
        for (bool bSigue : {true, false}) {
            QFile queda(carpeta.filePath(QLatin1String(szAntes) + (bSigue ? "sigue" : "acaba")));
            QVERIFY(!qstrcmp(szAntes, "no file") || (queda.open(QIODevice::WriteOnly) && queda.write(szAntes) > 0));
            queda.close();
            const unsigned int nTransaccion = 1;
            const VCIntento intento(&nTransaccion);
            VCFicheroDeRun fichero(queda.fileName());
            QVERIFY(fichero.open(QIODevice::WriteOnly));
            fichero.write("pedido 1");
            VCIntento::Pierde(nTransaccion);
            // Restored at once: after a failure a message may stay open for hours.
            QCOMPARE(queda.size(), qstrcmp(szAntes, "no file") ? qint64(qstrlen(szAntes)) : 0);
            // What is written after the failure starts the file anew: neither "pedido 1" nor the
            // former content may precede it. If nothing more is written, the file is as before, or
            // doesn't exist if it didn't then.
            if (bSigue)
                fichero.write("ha fallado");
            fichero.close();
            QCOMPARE(queda.open(QIODevice::ReadOnly) ? queda.readAll() : "no file", QByteArray(bSigue ? "ha fallado" : szAntes));
        }
    }
}

// Stopping ends all runs up to the one that the user has started, even if each has its own transaction.
void tst_RunsAlAzar::detener()
{
    // Stops the runs instead of throwing, in the innermost of three, which is the only one with a
    // transaction.
    ServidorEnMemoria::Actual().alModificarGlobal = [](VCProcesador &) { VCIntento::Detiene(); };
    VCMapObjeto const *pLlamado = Proceso("ForzarTransaccion\nModificarVariableGlobal | X@Y | 1");
    const QByteArray baLlama = "EjecutarProceso | " + pLlamado->GetFullID().GetTexto().toLatin1() + " | 0\n";
    VCMapObjeto const *pMedio = Proceso(baLlama + "ModificarCampo | N | 2");
    QStringList avisos;
    const auto conexion = connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [&](QString const &sz) { avisos.append(sz); });
    Mundo mundo(m_tabla->pTabla);
    const QString szAntes = mundo.Estado();
    QVERIFY(!mundo.Corre(Proceso("RenombrarFichero | \"fichero1\" | \"otro\"\nEjecutarProceso | " + pMedio->GetFullID().GetTexto().toLatin1()
                                 + " | 0\nModificarCampo | N | 3")));
    disconnect(conexion);
    // The renaming is undone although the outermost process had opened no transaction, and N shows
    // that neither caller went on to its ModificarCampo.
    QCOMPARE(mundo.Estado(), szAntes);
    QCOMPARE(ServidorEnMemoria::Actual().diario.join(','), QString("abre 1,deshace 1"));
    // One message for the whole chain, not one for each run that ends.
    QCOMPARE(avisos.size(), 1);
    QVERIFY(avisos.first().contains("Lo ha detenido el usuario"));
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    tst_RunsAlAzar prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_runsalazar.moc"
