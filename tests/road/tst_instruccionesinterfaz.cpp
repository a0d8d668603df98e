// Instructions of processes that control the user interface. They are executed in the client's real window.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "../../platform/sample/piezas/procesotexto.h"
#include "catalogue/processes/proceso.h"
#include "controls/vcpvcontrollista.h"
#include "model/vcmapobjdetabla.h"
#include "model/values/vcdato.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "dialogosprueba.h"
#include "road/clienteabierto.h"
#include "records/vcclientficha.h"
#include "session/vcmainsucursalrunapp.h"
#include "servidorweb.h"
#include <QDesktopServices>
#include <QPushButton>
#include <QTemporaryDir>
#include <thread>

// Runs process instructions on views of an open client window and checks the value that each
// process returns, together with the messages it shows. One client is opened for the whole run and
// its views are given variables. Each test then opens a form or a grid, passes process text to
// Corre, and compares the answer. All views are closed after every data row, but the client and
// its data stay, so rows that save, add or delete records affect those that run later.
class tst_InstruccionesInterfaz : public QObject
{
    Q_OBJECT
public slots:
    // Qt finds this slot by the name "abre" once documento registers it as URL handler. The URLs
    // are only collected, so no outside program starts.
    void abre(QUrl const &url) { m_abiertos.append(url); }

private slots:
    void initTestCase();
    void formulario_data();
    void formulario();
    void lista_data();
    void lista();
    void fichas_data();
    void fichas();
    void documento();
    void cestaVaciada();
    void descargaSinFin();
    void preguntaTardia();
    void cleanup();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    bool AbreRejilla(char const *pszTabla, char const *pszRejilla);
    QString Corre(QByteArray const &baProceso);           // for the open view; returns result and messages
    static VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *pszID) { return GetEstibador()->GetObjeto(eTipo, "TALLER", pszID); }
    // Tables come from the box TALLERDAT, while views are looked up in TALLER. The result is
    // dereferenced at once, so the table must exist.
    static VCIdentificadorRef Tabla(char const *pszID) { return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", pszID)->GetFullID(); }

    ClienteAbierto m_cliente;
    // Real ID of the box TALLER, which Corre puts in place of the alias in process texts.
    QByteArray m_baCaja;
    QList<QUrl> m_abiertos;
};

void tst_InstruccionesInterfaz::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
    GetEstibador()->GetCajaByAlias("TALLER")->m_bBloqueada = true;
    for (VCMapObjeto *pVista : {Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE"), Objeto(EMITipoMapObjeto::Rejilla, "REJ_CLIENTES"),
                                Objeto(EMITipoMapObjeto::Rejilla, "REJ_ARTICULOS")}) {
        // These are text variables, so a formula such as A + B joins the answers instead of adding
        // them: "0" and "1" give "01", not 1.
        for (char const *pszVariable : {"A", "B", "C", "D"})
            CreaVariable(pVista, pszVariable, EMITipoVariable::Alfabetico);
        CreaVariable(pVista, "V", EMITipoVariable::Numerico);
        // W is the variable that the "variables" row addresses by item, at index 2.
        CreaVariable(pVista, "W", EMITipoVariable::Alfabetico, true);
    }
    m_baCaja = GetEstibador()->GetCajaByAlias("TALLER")->m_szID.toUtf8();
}

void tst_InstruccionesInterfaz::cleanup()
{
    m_cliente.Ventana()->closeAllViews();
}

// The grid is set as main object before the list goes to the window, because the view is built
// from it. Returns false if the view can't be added, so callers wrap it in QVERIFY.
bool tst_InstruccionesInterfaz::AbreRejilla(char const *pszTabla, char const *pszRejilla)
{
    VCProcesador *pLista = ProcesadorClient_CargarLista(m_cliente.m_pCliente->m_pRaiz, Tabla(pszTabla), VCIdentificadorPrimario("ID"), {});
    pLista->InitObjetoMain(Objeto(EMITipoMapObjeto::Rejilla, pszRejilla));
    return m_cliente.Ventana()->addNewViewPVC(pLista, nullptr);
}

// Builds a new process in the box for each call and runs it on the processor of the current view,
// so a view must already be open. The messages follow the return value without a separator: a
// return value of 1 and a message "x" give "1x".
QString tst_InstruccionesInterfaz::Corre(QByteArray const &baProceso)
{
    VCProcesador *pProcesador = m_cliente.Control()->GetProcesadorInterno();
    VCMapObjeto *pProceso = GetEstibador()->GetCajaByAlias("TALLER")->NewObjeto(EMITipoMapObjeto::Proceso);
    // Table and origin are copied from the view's processor, so the same function serves a form
    // with one record and a grid with a list.
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(ProcesadorClient_GetMapTabla(pProcesador)->GetFullID());
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(pProcesador->m_eOrigen));
    // The replacement works on a copy, because replace changes its object. "TALLER@SALIR" becomes
    // the box ID followed by "@SALIR"; references that begin with "muestras.kca@" stay as they
    // are.
    EscribeProceso(pProceso, QByteArray(baProceso).replace("TALLER@", m_baCaja + "@"));
    // Must exist before the run, since it gathers the messages shown during it.
    const Avisos avisos;
    pProcesador->EjecutarProceso(pProceso, m_cliente.Ventana(), nullptr);
    return pProcesador->GetProcesadorPrincipal()->m_datoRetorno.GetTexto() + avisos.Textos();
}

// Adds a test row. After its instructions, the process returns the value of pszFormula, which must be pszDice.
static void Fila(char const *pszNombre, QByteArray const &baProceso, char const *pszFormula, char const *pszDice)
{
    // The return instruction starts at column 0, to the left of the row's instructions, so it
    // stays outside any nested block with which the row ends.
    QTest::newRow(pszNombre) << baProceso + "\nSetDatoRetornoProceso | " + pszFormula << QString(pszDice);
}

void tst_InstruccionesInterfaz::formulario_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("dice");
    Fila("shown and hidden", R"(
        InterfazOcultar | ED_NAME
        InterfazEstaVisible | ED_NAME | A
        InterfazMostrar | ED_NAME
        InterfazEstaVisible | ED_NAME | B)", "A + B", "01");
    Fila("enabled", R"(
        InterfazDeshabilitar | ED_NAME
        InterfazEstaHabilitado | ED_NAME | A
        InterfazHabilitar | ED_NAME
        InterfazEstaHabilitado | ED_NAME | B)", "A + B", "01");
    Fila("focus", R"(
        InterfazEstablecerFoco | ED_NIF
        InterfazTieneFoco | ED_NIF | A
        InterfazQuitarFoco | ED_NIF
        InterfazTieneFoco | ED_NIF | B)", "A + B", "10");
    // The phone number is kept in A and written back at the end. The leading "1" of the expected
    // text is the return value; the rest is the message, with the angle brackets of the field
    // escaped.
    Fila("a record's text has no tags", R"(
        SetVariableLocal | A | #TELEFONO
        ModificarCampo | TELEFONO | "Perfil <A> 20"
        Mensaje | #TELEFONO
        ModificarCampo | TELEFONO | A)", "1", "1<span style='white-space:pre-wrap'>Perfil &lt;A&gt; 20</span>");
    // The expected text is exactly "0", so hiding an unknown control must not show a message
    // either.
    Fila("no such control", R"(
        InterfazOcultar | NADA
        InterfazEstaVisible | NADA | A)", "A", "0");
    // Notes is active (1), vehicles isn't (0), notes is disabled (0) and then enabled again (1),
    // which gives "1001".
    Fila("pages", R"(
        InterfazActivarSubcontrol | PAGINAS | S_NOTAS
        InterfazEstaActivoSubcontrol | PAGINAS | S_NOTAS | A
        InterfazEstaActivoSubcontrol | PAGINAS | S_VEHICULOS | B
        InterfazHabilitarSubcontrol | PAGINAS | S_NOTAS | 0
        InterfazEstaHabilitadoSubcontrol | PAGINAS | S_NOTAS | C
        InterfazHabilitarSubcontrol | PAGINAS | S_NOTAS | 1
        InterfazEstaHabilitadoSubcontrol | PAGINAS | S_NOTAS | D)", "A + B + C + D", "1001");
    Fila("docks", R"(
        InterfazEsVisibleDock | POR_LLAMAR | A
        InterfazMostrarDock | POR_LLAMAR
        InterfazEsVisibleDock | POR_LLAMAR | B
        InterfazSetDockFlotante | POR_LLAMAR | 1
        InterfazEstaFlotandoDock | POR_LLAMAR | C
        InterfazSetDockFlotante | POR_LLAMAR | 0
        InterfazOcultarDock | POR_LLAMAR
        InterfazEsVisibleDock | POR_LLAMAR | D)", "A + B + C + D", "0110");
    Fila("variables", R"(
        InterfazSetVariableLocal | | V | 7
        InterfazGetVariableLocal | | V | A
        InterfazSetVariableLocal_ItemArray | | W | 2 | "x"
        InterfazGetVariableLocal_ItemArray | | W | 2 | B)", "A + B", "7x");
    Fila("saved", R"(
        ModificarCampo | NAME | "GUARDADO"
        InterfazGuardarFicha)", "#NAME", "GUARDADO");
}

void tst_InstruccionesInterfaz::formulario()
{
    auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, Tabla("CLIENTES"));
    pFicha->InitObjetoMain(Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE"));
    QVERIFY(pFicha->GetClientFicha()->BuscaLeeCodigo("20", 0));
    QVERIFY(m_cliente.Ventana()->addNewViewPVC(pFicha, nullptr));
    // Lets the window handle its pending events before the rows ask about visibility and focus.
    QCoreApplication::processEvents();
    QFETCH(QByteArray, proceso);
    QFETCH(QString, dice);
    QCOMPARE(Corre(proceso), dice);
    // Compares two conditions: another client must read the new name after the "saved" row, and
    // must not read it after the others. Record 20 keeps that name, so "saved" has to remain the
    // last row.
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", "20", "NAME"}) == "GUARDADO", dice == "GUARDADO");
}

void tst_InstruccionesInterfaz::lista_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("dice");
    // F is a copy in memory of the record at position 3. It stays usable for later instructions of
    // the same process, which is how "multi-selection less one" removes it again.
    const QByteArray elige = R"(
        SeleccionarFichaPorPosicion | 3
        LeerFichaSeleccionada
            CrearCopiaFichaMemoria | F
        InterfazAddFichaMultiSeleccion | | F)";
    // The nested line isn't run for an empty selection. A then keeps its empty text, so the rows
    // without a selection expect "" and not "0".
    const QByteArray cuenta = R"(
        InterfazObtenerMultiSeleccion |
            SetVariableLocal | A | sysListSize)";
    Fila("multi-selection", elige + cuenta, "A", "1");
    Fila("multi-selection less one", elige + "\n        InterfazQuitarFichaMultiSeleccion | | F" + cuenta, "A", "");
    Fila("multi-selection emptied", elige + "\n        InterfazLimpiarMultiSeleccion |" + cuenta, "A", "");
    // The action is also run while disabled, and the process must still carry on to the later
    // answers. Disabled, enabled, hidden and shown give "0101".
    Fila("actions", R"(
        InterfazDeshabilitarAccion | TALLER@SALIR
        InterfazEstaHabilitadaAccion | TALLER@SALIR | A
        InterfazEjecutarAccion | TALLER@SALIR
        InterfazHabilitarAccion | TALLER@SALIR
        InterfazEstaHabilitadaAccion | TALLER@SALIR | B
        InterfazOcultarAccion | TALLER@SALIR
        InterfazEstaVisibleAccion | TALLER@SALIR | C
        InterfazMostrarAccion | TALLER@SALIR
        InterfazEstaVisibleAccion | TALLER@SALIR | D)", "A + B + C + D", "0101");
    Fila("search", R"(
        EjecutarBusqueda | TALLER@BUS_VEHICULOS
            SetVariableLocal | A | sysListSize)", "A", "260");
}

void tst_InstruccionesInterfaz::lista()
{
    QVERIFY(AbreRejilla("CLIENTES", "REJ_CLIENTES"));
    QFETCH(QByteArray, proceso);
    QTEST(Corre(proceso), "dice");
}

// A process opens the record forms of a view. The process's list changes with the view's.
void tst_InstruccionesInterfaz::fichas_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("dice");
    QTest::addColumn<QString>("boton");
    // The expected text is the form's result, a comma and the list size. The rows share one table
    // and depend on their order: adding makes 141 records, cancelling and changing leave 141, and
    // deleting leaves 140.
    const auto fila = [](char const *pszNombre, QByteArray const &baComando, char const *pszBoton, char const *pszDice) {
        QTest::newRow(pszNombre) << baComando + " | | A\nSetDatoRetornoProceso | A + \",\" + sysListSize" << QString(pszDice) << QString(pszBoton);
    };
    fila("added", "InterfazFormularioAlta", "Aceptar", "1,141");
    fila("not added", "InterfazFormularioAlta", "Cancelar", "0,141");
    fila("changed", "InterfazFormularioModificacion", "Aceptar", "1,141");
    fila("deleted", "InterfazFormularioBaja", "Eliminar", "1,140");
}

void tst_InstruccionesInterfaz::fichas()
{
    QVERIFY(AbreRejilla("ARTICULOS", "REJ_ARTICULOS"));
    auto *pVista = static_cast<VCPVControlLista *>(m_cliente.Control());
    VCTabladir const &articulos = static_cast<VCProcesadorLista *>(pVista->GetProcesadorInterno())->GetTabladir();
    // Positions count from 0, so with 141 records the last is 140. The change and the deletion act
    // on this selected record.
    pVista->SelectDir(articulos.GetDir(articulos.GetCuenta() - 1));
    QFETCH(QByteArray, proceso);
    QFETCH(QString, boton);
    // Registered before Corre, which doesn't return until the dialog is closed. The row's name is
    // typed into the first line edit; a dialog without one just gets the click.
    AlAbrirDialogo([boton](QWidget *pDialogo) {
        if (auto *pNombre = pDialogo->findChild<QLineEdit *>())
            QTest::keyClicks(pNombre, QTest::currentDataTag());
        Boton(pDialogo, boton)->click();
    });
    QTEST(Corre(proceso), "dice");
}

// File names may contain characters that have a special meaning in a URL.
void tst_InstruccionesInterfaz::documento()
{
    QTemporaryDir carpeta;
    // Read as a URL, this name would be cut at "#" and its "%20" would turn into a space.
    const QString szSenda = carpeta.filePath("Presupuesto nº 7 #100%20.txt");
    QVERIFY(QFile(szSenda).open(QIODevice::WriteOnly));
    for (char const *pszEsquema : {"file", "https"})
        QDesktopServices::setUrlHandler(pszEsquema, this, "abre");
    QVERIFY(AbreRejilla("CLIENTES", "REJ_CLIENTES"));
    QCOMPARE(Corre("EjecutarDocumento | \"" + szSenda.toUtf8() + "\" | A\n"
                   "EjecutarDocumento | \"https://example.org/a%20b#c\" | B\n"
                   "SetDatoRetornoProceso | A + B"), QString("11"));
    // The path must arrive encoded as a file URL, while the web address keeps its own "%20" and
    // its fragment "#c".
    QCOMPARE(m_abiertos, QList<QUrl>({QUrl::fromLocalFile(szSenda), QUrl("https://example.org/a%20b#c")}));
}

// A run that finds a locked record starts again. The basket that it had emptied must then be full again.
void tst_InstruccionesInterfaz::cestaVaciada()
{
    QVERIFY(AbreRejilla("CLIENTES", "REJ_CLIENTES"));
    QCOMPARE(Corre("CortarLista | 4\nCestaAddLista | muestras.kca@CES_LLAMAR"), QString());
    VCMainSucursalRun *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    VCClientFicha cliente(pRaiz, Tabla("CLIENTES"));
    unsigned int nTransaccion = 0;
    // Another transaction locks record 1, which the process below tries to modify.
    QVERIFY(pRaiz->IniciarTransaccion("Otro", &nTransaccion) && cliente.LockLeer(1, nTransaccion));
    // The lock is released from a second thread because Corre keeps this one busy until the
    // process ends.
    std::thread otro([=] {
        QThread::msleep(2500);                            // long enough for the server to report the lock once
        (void) pRaiz->AbortarTransaccion(nTransaccion);
    });
    // V is read from the basket before it is emptied. If the restarted run found the basket still
    // empty, the answer would be 0 instead of 4.
    QCOMPARE(Corre("CestaProcesar | muestras.kca@CES_LLAMAR\n SetVariableLocal | V | sysListSize\nCestaLimpiar | muestras.kca@CES_LLAMAR\nSeleccionarFichaPorPosicion | 1"
                   "\nModificarFichaSeleccionada\n ModificarCampo | TELEFONO | \"555\"\nSetDatoRetornoProceso | V"), QString("4"));
    otro.join();
    // Once the run has succeeded, the emptying holds.
    QCOMPARE(Corre("CestaProcesar | muestras.kca@CES_LLAMAR\n SetVariableLocal | V | sysListSize\nSetDatoRetornoProceso | V"), QString("0"));
}

// An endless download isn't kept in memory, and ends when the user stops it.
void tst_InstruccionesInterfaz::descargaSinFin()
{
    ServidorWeb servidor;
    const QByteArray baUrl = servidor.SirveSinFin("/x").toEncoded();
    QTemporaryDir carpeta;
    QVERIFY(AbreRejilla("CLIENTES", "REJ_CLIENTES"));
    QTimer usuario;
    // Corre blocks while downloading, so a repeating timer looks for the progress dialog every 100
    // ms and presses its button once it is there.
    connect(&usuario, &QTimer::timeout, [] {
        if (QProgressDialog *pEspera = Progreso())
            pEspera->findChild<QPushButton *>()->click();
    });
    usuario.start(100);
    const QString szDice = Corre("GetFicheroURL | \"" + baUrl + "\" | \"" + carpeta.filePath("f").toUtf8() + "\" | V\nSetDatoRetornoProceso | \"sigue\"");
    // "sigue" would show that the process went on after the download was stopped.
    QVERIFY2(!szDice.contains("sigue") && szDice.contains("Lo ha detenido el usuario"), qPrintable(szDice));
    // No partial file may remain in the folder.
    QVERIFY(servidor.m_nSinFin > 0 && QDir(carpeta.path()).isEmpty());
}

// The run takes so long that a dialog offers to end it. When the process asks for a value, this
// dialog closes, and the question stays open.
void tst_InstruccionesInterfaz::preguntaTardia()
{
    QVERIFY(AbreRejilla("CLIENTES", "REJ_CLIENTES"));
    AlAbrirDialogo([](QWidget *pDialogo) {
        // Becomes null if the question is destroyed during the wait. Text is typed only if the
        // question survived and the progress dialog has gone; the final "\r" confirms it.
        const QPointer<QWidget> pregunta(pDialogo);
        QTest::qWait(500);
        if (pregunta && !Progreso())
            QTest::keyClicks(pregunta->findChild<QLineEdit *>(), "tarde\r");
    });
    // The loop makes 80 turns with a wait of 50 ms each, about 4 seconds, so that the progress
    // dialog is open when PedirDato asks.
    QCOMPARE(Corre("For | V | 0 | V < 80 | 1\n    Esperar | 50\nPedirDato | \"?\" | A | 1\nSetDatoRetornoProceso | A"), QString("tarde"));
}

QTEST_MAIN(tst_InstruccionesInterfaz)
#include "tst_instruccionesinterfaz.moc"
