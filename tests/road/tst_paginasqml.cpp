// QML forms and lists in the client with a real server. Tests for all kinds of lists are in tst_tiposdelista.
#include "../platform/sample/piezas/procesotexto.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formularioqml.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/eventoconnect.h"
#include "ficheros.h"
#include "forms/qml/vckorlanimageprovider.h"
#include "forms/qml/vcpvcontrolformularioqml.h"
#include "forms/vcpvcontrolformulario.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "road/listasprueba.h"
#include "services/carpetasusuario.h"
#include <QLineEdit>
#include <QQmlExpression>
#include <QQuickItem>
#include <QQuickWidget>
#include <QQmlEngine>

using T = EMITipoMapObjeto;
using L = ListasPrueba;

// The tests share one client, one server and its data. What one test saves stays for the next, so
// expected names are mostly read from the server with Guardado() instead of being written here.
// Most tests run expressions inside the page with Evalua() and then compare the stored record, as
// another client sees it.
class tst_PaginasQML : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void cleanup();
    void objetosDeScript();
    void relojes();
    void cambiaUnCliente();
    void cambiadoTrasReinicio();
    void cierraSinGuardar();
    void fichaOcupada();
    void transaccionDeLaPagina();
    void transaccionDeshecha();
    void transaccionAjena();
    void clienteQueYaNoEsta();
    void dentroDeUnFormulario();
    void paginaQueFalta();
    void modelo_data();
    void modelo();
    void modelosAuxiliares();
    void modelosDeFilasPasadas();
    void imagenes_data();
    void imagenes();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Makes a processor that has already read the record nDir, for the given form or for the QML
    // page of clients. Callers pass the raw pointer on to InitOrigenFicha() or LanzarObjetoPVC().
    // imagenes_data() does neither and so keeps it in a unique_ptr.
    VCProcesadorFichaClient *Cliente(unsigned int nDir, VCMapObjeto const *pFormulario = L::Objeto(T::FormularioQML, "QML_CLIENTE")) const
    {
        auto *pProcesador = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, TallerFormularios::IdTabla("CLIENTES"));
        pProcesador->InitObjetoMain(pFormulario);
        pProcesador->GetFicha()->Leer(nDir);
        return pProcesador;
    }
    VCPVControlLista *AbreLista(unsigned int nCuantas) const { return m_cliente.Abre(L::Objeto(T::PVCListaQML, "QML_CLIENTES"), nCuantas); }
    // Asks through another client, so changes that a page hasn't saved, or a transaction hasn't
    // committed, don't show up here.
    QString Guardado(char const *pszCodigo, char const *pszCampo) const { return m_cliente.OtroClienteLee({"CLIENTES", pszCodigo, pszCampo}); }

    ListasPrueba m_cliente;
};

// Qt calls this after each test and each data row, even after a failure. Otherwise an open form
// would keep its record locked for the tests that follow.
void tst_PaginasQML::cleanup() { m_cliente.CierraVistas(); }

// Evaluates expressions as the page itself would. Returns their values, separated by commas, or an error.
static QString Evalua(QWidget const *pEn, QString const &szScript)
{
    // The search goes down through all children, so a list, a form or a dialog can be passed, as
    // long as a page is somewhere inside it.
    QObject *pRaiz = pEn->findChild<QQuickWidget *>()->rootObject();
    // The context of the root object makes the ids of the page known, such as nombre or clientes.
    // The expressions become one array and so run from left to right. join() turns undefined and
    // null into nothing: a call without a result leaves an empty place, as in "666,,true,true".
    // Arrays inside the array are joined with commas too.
    QQmlExpression expresion(qmlContext(pRaiz), pRaiz, "[" + szScript + "].join()");
    const QString szValor = expresion.evaluate().toString();
    return expresion.hasError() ? expresion.error().toString() : szValor;
}

// The first test: a script that has run before would register types that a page alone doesn't have.
void tst_PaginasQML::objetosDeScript()
{
    // The two progress bar calls return nothing, hence the two leading commas. A field that
    // doesn't exist counts as empty.
    QCOMPARE(Evalua(AbreLista(3), "theRoot.initProgressBar(), theRoot.endProgressBar(), theRoot.objectName(), theRoot.content().multiSplit('ID').length, theRoot.content().readAt(0).isFieldEmpty('NADA')"),
             QString(",,Clientes en QML,3,true"));
}

// Timers of the list and of its page don't run between the instructions of a process, but again as soon as it has ended.
// They do run while a dialog of the process is open, and when a script handles events, as it may wait for a timer.
void tst_PaginasQML::relojes()
{
    VCPVControlLista *pLista = AbreLista(3);
    Evalua(pLista, "Qt.createQmlObject('import QtQuick 2.0; Timer { objectName: \"reloj\"; property int n: 0; interval: 5; repeat: true; running: true; "
                   "onTriggered: n++ }', clientes)");
    QObject const *pReloj = pLista->findChild<QQuickWidget *>()->rootObject()->findChild<QObject *>("reloj");
    QVERIFY(pReloj);
    int nTicks = 0;
    // Counts the ticks that the list itself signals. Those of the page are counted by the property
    // n of its own timer.
    connect(pLista, QOverload<EMISignalEventoConnect, QWidget *>::of(&VCPVControl::signalPVC), this, [&](EMISignalEventoConnect eSignal) {
        nTicks += eSignal == EMISignalEventoConnect::Timer;
    });
    pLista->startTimer(5);
    // The lower of the two counts, so a wait for it ends only when both timers have got that far.
    // corre() below uses the higher one instead, and returns how far it rose during the process.
    const auto cuenta = [&] { return qMin(nTicks, pReloj->property("n").toInt()); };
    const auto corre = [&](char const *szTexto) {
        // The process is built in memory with one numeric variable I, which the loops and the
        // question in the texts below use.
        const std::unique_ptr<VCMapObjeto> pProceso(new VCMapObjDeTabla(nullptr, T::Proceso));
        CreaVariable(pProceso.get(), "I", EMITipoVariable::Numerico);
        EscribeProceso(pProceso.get(), szTexto);
        VCProcesadorSinOrigenClient procesador(m_cliente.m_pCliente->m_pRaiz, pProceso.get());
        const int nAntes = qMax(nTicks, pReloj->property("n").toInt());
        procesador.EjecutarProceso(pProceso.get(), m_cliente.Ventana(), nullptr);
        return qMax(nTicks, pReloj->property("n").toInt()) - nAntes;
    };
    QTRY_VERIFY(cuenta() > 3);
    nTicks = 0;
    // 40 waits of 5 ms last about 200 ms, long enough for many ticks of timers with an interval of
    // 5 ms. None may come through.
    QCOMPARE(corre("For | I | 0 | I < 40 | 1\n Esperar | 5"), 0);
    QVERIFY(corre("SetVariableLocal | I | /*JAVASCRIPT*/ for (var i = 0; i < 40; i++) { theApp.wait(5); theApp.processEvents(); } i") > 3);
    const int nAntes = cuenta();
    QTRY_VERIFY(cuenta() > nAntes + 3);
    // Has to be scheduled before the process starts, because the question blocks until its dialog
    // is closed.
    QTimer::singleShot(200, [] { QApplication::activeModalWidget()->close(); });
    QVERIFY(corre("Pregunta | \"?\" | I") > 3);

    pLista->startTimer(1000);
    nTicks = 0;
    // The process takes about 40 * 30 = 1200 ms, so the tick due after 1000 ms falls inside it and
    // must be held back. It then has to come within 500 ms: a timer that started again from zero
    // would need 1000 and fail.
    QCOMPARE(corre("For | I | 0 | I < 40 | 1\n Esperar | 30"), 0);
    QTRY_COMPARE_WITH_TIMEOUT(nTicks, 1, 500);
}

// --- Forms -------------------------------------------------------------------------------------------------------------

void tst_PaginasQML::cambiaUnCliente()
{
    // Down moves from client 1 to client 2, and Return opens its form. The keys typed later go to
    // whichever field has the focus, so the page must give it to the name.
    VCPVControlLista *pLista = AbreLista(20);
    L::Tecla(Qt::Key_Down);
    L::Tecla(Qt::Key_Return);
    QVERIFY(qobject_cast<VCPVControlFormularioQML *>(m_cliente.Control()));
    QCOMPARE(Evalua(m_cliente.Control(), "nombre.text, vehiculos.Count()"), Guardado("2", "NAME") + ",2");
    QVERIFY(m_cliente.OtroClienteCambia({"CLIENTES", "2", "NAME", "Otro"}) != 0);        // the form has locked the client
    // The title above shows the name as plain text, not as HTML.
    QCOMPARE(Evalua(m_cliente.Control(), "nombre.text = '<b>I</b>', nombre.parent.children[0].children[1].children[0].implicitWidth > 40"), QString("<b>I</b>,true"));
    L::Tecla(Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), "Desde QML");
    L::Tecla(Qt::Key_Return);
    QTRY_COMPARE(m_cliente.Lista(), pLista);
    QCOMPARE(Guardado("2", "NAME"), QString("Desde QML"));
    // The list keeps its place, index 1, and shows the new name without being opened again.
    QCOMPARE(Evalua(pLista, "clientes.currentIndex, clientes.currentItem.children[1].text"), QString("1,Desde QML"));
}

// After the server's restart the record isn't locked any more. Saving locks it again, and shows what another
// user has changed before it is overwritten.
void tst_PaginasQML::cambiadoTrasReinicio()
{
    VCPVControlLista *pLista = AbreLista(20);
    L::Tecla(Qt::Key_Down);
    L::Tecla(Qt::Key_Return);
    L::Tecla(Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), "Mio");
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    // This succeeds only because the restart has dropped the lock. In cambiaUnCliente() the same
    // change is refused while the form is open.
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "2", "NAME", "Suyo"}), 0);
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "2", "TELEFONO", "222"}), 0);
    {
        // The braces end the life of avisos before the second attempt to save.
        const Avisos avisos;
        // This first attempt doesn't store anything yet: it warns that the name is now Suyo.
        L::Tecla(Qt::Key_Return);
        QVERIFY2(avisos.Textos().contains("Nombre: Suyo"), qPrintable(avisos.Textos()));
    }
    // The two versions are merged by field. The name typed here stays, while the telephone, which
    // this user hasn't touched, takes the other user's 222. Saving once more then stores both.
    QCOMPARE(Evalua(m_cliente.Control(), "nombre.text, telefono.text"), QString("Mio,222"));
    Evalua(m_cliente.Control(), "guarda()");
    QTRY_COMPARE(m_cliente.Lista(), pLista);
    QCOMPARE(Guardado("2", "NAME") + Guardado("2", "TELEFONO"), QString("Mio222"));
}

// Only the page itself can save the record. So closing asks whether to drop the changes.
void tst_PaginasQML::cierraSinGuardar()
{
    VCPVControlLista *pLista = AbreLista(20);
    L::Tecla(Qt::Key_Return);
    VCPVControl const *pFormulario = m_cliente.Control();
    const QString szNombre = Guardado("1", "NAME");
    // The answer No must keep the same form open, and Yes must close it. The pointer to the form
    // is only compared and never followed, as the form may be gone after Yes.
    for (const auto eRespuesta : {QMessageBox::No, QMessageBox::Yes}) {
        L::Tecla(Qt::Key_X);
        const Avisos avisos(eRespuesta);
        m_cliente.Ventana()->closeView();
        QVERIFY2(avisos.Textos().contains("Cliente en QML"), qPrintable(avisos.Textos()));
        QCOMPARE(m_cliente.Control() == pFormulario, eRespuesta == QMessageBox::No);
    }
    QCOMPARE(m_cliente.Lista(), pLista);
    QCOMPARE(Guardado("1", "NAME"), szNombre);
}

void tst_PaginasQML::fichaOcupada()
{
    // The first form locks client 3, so the second one can't open it. Moving the first form to
    // client 4 must also release client 3, which the last line proves by changing it from another
    // client.
    VCPVControlFormularioQML primero, segundo;
    QVERIFY(primero.InitOrigenFicha(Cliente(3)));
    const Avisos avisos;
    QVERIFY(!segundo.InitOrigenFicha(Cliente(3)));
    QVERIFY(avisos.Textos().endsWith("Ficha ocupada"));
    QVERIFY(primero.SetDir(4));
    QCOMPARE(Evalua(&primero, "nombre.text, vehiculos.Count()"), Guardado("4", "NAME") + ",1");
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "3", "TELEFONO", "3"}), 0);
}

void tst_PaginasQML::transaccionDeLaPagina()
{
    const Avisos avisos;
    const QString szEscribe = "theRegisterIn.setField('TELEFONO', '%1'), theRegisterIn.modifyRegister()";
    // The first round commits 111. The second writes 222 and rolls it back, so 111 is expected
    // after both.
    for (auto const &[pszFin, pszValor] : {std::pair("commitTrans", "111"), {"rollbackTrans", "222"}}) {
        VCPVControlFormularioQML formulario;
        QVERIFY(formulario.InitOrigenFicha(Cliente(5)));
        // beginTrans() returns false because the form already has a transaction from opening the
        // record. Once the page has ended that one, existTrans() is false and a new one can begin,
        // but not a second inside it.
        QCOMPARE(Evalua(&formulario, "theRoot.beginTrans('otra'), " + szEscribe.arg(pszValor)), QString("false,,true"));
        QCOMPARE(Evalua(&formulario, QString("theRoot.%1(), theRoot.dataView().existTrans(), theRoot.dataView().%1()").arg(pszFin)), QString("true,false,false"));
        QCOMPARE(Guardado("5", "TELEFONO"), QString("111"));
        // A transaction that the page leaves open is rolled back.
        QCOMPARE(Evalua(&formulario, "theRoot.beginTrans('otra'), theRoot.beginTrans('más')"), QString("true,false"));
        // The earlier transaction has ended, so the client is read again with a lock in the new
        // one before 333 is written. SueltaFicha() then lets go of the record with that
        // transaction still open, and 333 must not be stored.
        QVERIFY(formulario.GetFicha()->LockLeer(5, formulario.GetTransaccionEnCurso()));
        QCOMPARE(Evalua(&formulario, szEscribe.arg("333")), QString(",true"));
        QVERIFY(formulario.SueltaFicha());
    }
    QCOMPARE(Guardado("5", "TELEFONO"), QString("111"));
    QCOMPARE(avisos.Textos(), QString());
}

// A locked record rolls back the transaction. The page can still be used.
void tst_PaginasQML::transaccionDeshecha()
{
    VCPVControlFormularioQML ocupa;
    QVERIFY(ocupa.InitOrigenFicha(Cliente(1)));
    VCPVControlLista *pLista = AbreLista(3);
    // Both ways to read with a lock, through the model and through the content, run into the
    // client that the other form holds. existTrans() has to be false afterwards, so the page knows
    // that its earlier work is undone.
    for (char const *pszLlamada : {"theListModel.GetRegisterAt(0, true).isOK()", "theRoot.content().readLockingAt(0).isOK()"}) {
        const Avisos avisos;
        const QString szScript = QString("theRoot.beginTrans('Prueba'), %1, theRoot.existTrans()").arg(pszLlamada);
        QVERIFY2(Evalua(pLista, szScript) == "true,false,false", pszLlamada);
        QVERIFY2(avisos.Textos().contains("La transacción Prueba ha sido deshecha"), pszLlamada);
    }
}

// A form that a process has opened uses the process's transaction, and doesn't end it.
void tst_PaginasQML::transaccionAjena()
{
    VCTransaccion transaccion;
    QVERIFY(transaccion.Inicia(m_cliente.m_pCliente->m_pRaiz, "Proceso"));
    VCProcesadorFichaClient *pCliente = Cliente(6);
    // With this number the form joins the transaction of the process. That is why commitTrans() in
    // the page returns true and yet existTrans() stays true: the decision is left to the process,
    // whose Aborta() undoes the saved 666.
    pCliente->m_nTransaccion = transaccion.GetNumero();
    const QString szAntes = Guardado("6", "TELEFONO");
    // The handler must be in place before LanzarObjetoPVC(), which opens the form as a dialog and
    // returns when it is closed.
    AlAbrirDialogo([](QWidget *pDialogo) {
        QCOMPARE(pDialogo->windowTitle(), QString("Cliente en QML"));
        QCOMPARE(Evalua(pDialogo, "telefono.text = '666', guarda(), theRoot.commitTrans(), theRoot.existTrans()"), QString("666,,true,true"));
    });
    QVERIFY(LanzarObjetoPVC(pCliente, nullptr));
    QVERIFY(transaccion.Aborta());
    QCOMPARE(Guardado("6", "TELEFONO"), szAntes);
}

// The car's client is deleted before the page saves the car. Stored nevertheless, the car
// would belong to the next client with this code.
void tst_PaginasQML::clienteQueYaNoEsta()
{
    VCMainSucursalRunApp *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    VCClientFicha cliente(pRaiz, TallerFormularios::IdTabla("CLIENTES"));
    VCTransaccion alta;
    QVERIFY(alta.Inicia(pRaiz, "Alta"));
    cliente.m_pRegistro->SetCampoNombre(QString("De paso"));
    // Finaliza() is reached only if the record could be added. The client has to be committed, as
    // another client deletes it below.
    QVERIFY(cliente.Agregar(alta.GetNumero()) && alta.Finaliza());

    QString szCarpeta, szCodigo;
    GetPathDirQML(pRaiz->m_szServidor, szCarpeta);
    // The page is empty because the test works only with theRegisterIn. It still needs a real file
    // in the QML folder of this server.
    QVERIFY(EscribeFichero(szCarpeta + "coche.qml", "import QtQuick 2.15\nItem {}"));
    VCMapObjeto *pPagina = L::Objeto(T::FormularioQML, "QML_CLIENTE")->GetCaja()->NewObjeto(T::FormularioQML);
    static_cast<VCMapObjDeTabla *>(pPagina)->SetTablaAsociada(TallerFormularios::IdTabla("VEHICULOS"));
    SetPathFileScriptFormularioQML(pPagina, "coche.qml");
    // Unlike Cliente(), this reads no record, so the form starts with a new car, which
    // addRegister() later tries to add.
    auto *pProcesador = new VCProcesadorFichaClient(pRaiz, TallerFormularios::IdTabla("VEHICULOS"));
    pProcesador->InitObjetoMain(pPagina);
    VCPVControlFormularioQML formulario;
    QVERIFY(formulario.InitOrigenFicha(pProcesador));
    cliente.m_pRegistro->GetCampoCodigo(szCodigo);
    // Sets the client of the car and reads its name through the car's record. The message at the
    // end can still name De paso although that client has been deleted by then.
    const QString szElige = "theRegisterIn.setField('CLIENTES', %1), theRegisterIn.readMaster('CLIENTES').fieldToString('NAME')";
    QCOMPARE(Evalua(&formulario, szElige.arg(szCodigo)), QString(",De paso"));
    QCOMPARE(m_cliente.OtroClienteBorra("CLIENTES", cliente.GetDir()), 0);

    const Avisos avisos;
    // The refused car leaves the transaction open, so the page can roll it back itself and gets
    // true. This differs from a locked record, which ends the transaction at once, as in
    // transaccionDeshecha().
    QCOMPARE(Evalua(&formulario, "theRoot.beginTrans('Alta'), theRegisterIn.addRegister(), theRoot.rollbackTrans()"), QString("true,false,true"));
    QVERIFY2(avisos.Textos().endsWith("borrada\nCliente: De paso"), qPrintable(avisos.Textos()));
}

void tst_PaginasQML::dentroDeUnFormulario()
{
    // Builds an ordinary form on the clients with one data view, whose content is the QML page.
    // Nothing is stored on disk for this.
    VCMapObjeto *pPagina = L::Objeto(T::FormularioQML, "QML_CLIENTE"), *pObjeto = pPagina->GetCaja()->NewObjeto(T::Formulario);
    static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(TallerFormularios::IdTabla("CLIENTES"));
    VCMapObjeto *pVista = pObjeto->NewObjeto(T::Control);
    SetTipoControl(pVista, EMITipoControl::VistaDeDatos);
    SetIdObjetosControl(pVista, {VCIdentificadorTotal(T::FormularioQML, pPagina->GetFullID())});
    VCPVControlFormulario formulario;
    QVERIFY(formulario.InitOrigenFicha(Cliente(7, pObjeto)));
    // The page must follow the form from client 7 to client 8. Both use one record: the page sets
    // the telephone, and saveRegister() of the form stores it.
    QVERIFY(formulario.SetDir(8));
    QCOMPARE(Evalua(&formulario, "nombre.text, theRegisterIn.setField('TELEFONO', '888')"), Guardado("8", "NAME") + ",");
    formulario.RecalculaControlPVC(0);                    // leaves the shared record as it is
    QVERIFY(formulario.saveRegister());
    QCOMPARE(Guardado("8", "TELEFONO"), QString("888"));
}

void tst_PaginasQML::paginaQueFalta()
{
    VCMapObjeto *pObjeto = L::Objeto(T::FormularioQML, "QML_CLIENTE")->GetCaja()->NewObjeto(T::FormularioQML);
    pObjeto->SetNombre("Rota");
    SetPathFileScriptFormularioQML(pObjeto, "nada.qml");
    QString szAviso;
    // The error appears in a modal box while the form is being opened, so the handler has to be
    // set up first and close it. A page that can't be loaded doesn't make InitSinOrigen() fail.
    AlAbrirDialogo([&szAviso](QWidget *pAviso) {
        szAviso = pAviso->windowTitle() + "|" + static_cast<QMessageBox *>(pAviso)->text();
        pAviso->close();
    });
    VCPVControlFormularioQML formulario;
    QVERIFY(formulario.InitSinOrigen(m_cliente.m_pCliente->m_pRaiz, pObjeto));
    QVERIFY2(szAviso.startsWith("Errores en Formulario QML: Rota|") && szAviso.contains("nada.qml"), qPrintable(szAviso));
}

// --- Lists -------------------------------------------------------------------------------------------------------------

void tst_PaginasQML::modelo_data()
{
    QTest::addColumn<QString>("script");                  // for clients 1 to 5; m: the list's model
    QTest::addColumn<QString>("valor");
    QTest::addColumn<QString>("aviso");
    // A row without its own pszAviso expects that no message appears at all.
    const auto fila = [](char const *pszQue, char const *pszScript, char const *pszValor, char const *pszAviso = "") {
        QTest::newRow(pszQue) << pszScript << pszValor << pszAviso;
    };
    // Five clients have the indexes 0 to 4, so selecting 5 leaves nothing selected, which is -1.
    fila("selection", "m.GetIndexSelect(), m.SetIndexSelect(5), m.GetIndexSelect()", "0,,-1");
    // Client 2 is already in the list and isn't added twice, hence -1. Client 9 gets index 5, and
    // index 6 lies past the end and gives 0.
    fila("add", "m.AddItem(2), m.AddItem(9), m.GetItem(5), m.GetItem(6), clientes.count", "-1,5,9,0,6");
    // Index -1 is ignored. Removing index 1 takes out client 2, so client 3 moves into its place
    // and 4 remain.
    fila("remove", "m.RemoveAtIndex(-1), m.RemoveAtIndex(1), m.GetItem(1), m.Count()", ",,3,4");
    // Index 5 is past the end, so the second call changes nothing and adds nothing.
    fila("replace", "m.SetItemAt(1, 9), m.SetItemAt(5, 9), m.GetItem(1), m.Count()", ",,9,5");
    fila("clear", "m.Clear(), clientes.count, ordenes.Count()", ",0,0");
    // An empty field name is refused. Sorting by ID with true puts client 5 first, and the current
    // client 1 moves from index 0 to index 4.
    fila("sort keeps the current record", "m.Sort('', true), m.Sort('ID', true), m.GetItem(0), clientes.currentIndex", "false,true,5,4");
    // Clients 4 and 5 remain. The current client 1 is filtered out, so there is no current index.
    fila("filter", "m.SetFilter('theRegister.fieldToInt(\"ID\") > 3'), m.Count(), clientes.currentIndex", "true,2,-1");
    fila("records", "m.GetRegisterAt(2, false).fieldToInt('ID'), m.GetRegisterAt(-1, false).errorNumber()", "3,2");
    fila("roles", "m.data(m.index(0, 0), 257).split(' ')[0], m.data(m.index(0, 0), 258)", "Toledo,");
    fila("process", "m.runProcess('MUESTRAS/QML_ORDENES')", "true");
    fila("process without a record", "m.SetIndexSelect(-1), m.runProcess('MUESTRAS/QML_ORDENES')", ",false", "No hay ficha seleccionada");
    fila("process of another table", "m.runProcess('TALLER/CERRAR_ORDENES')", "false", "La tabla origen del proceso no es la actual");
    fila("no such process", "m.RunProcess('X@Y')", "false", "Proceso inexistente");
}

void tst_PaginasQML::modelo()
{
    QFETCH(QString, script);
    QFETCH(QString, valor);
    QFETCH(QString, aviso);
    const Avisos avisos;
    // Each data row opens its own list, since cleanup() has closed the previous one. The model's
    // changes therefore don't carry over from row to row.
    QCOMPARE(Evalua(AbreLista(5), "(m => [" + script + "])(theListModel)"), valor);
    // Only the text before the first full stop is compared, so further sentences of a message may
    // change.
    QCOMPARE(avisos.Textos().section('.', 0, 0), aviso);
}

void tst_PaginasQML::modelosAuxiliares()
{
    VCPVControlLista *pLista = AbreLista(5);
    // Gives the client to whom the first car in the row's model belongs, or nada if there is no
    // such row. Row 3 gives client 4, while rows -1 and 5 have no model.
    const auto deFila = [pLista](int nFila) {
        return Evalua(pLista, QString("(m => m ? m.GetRegisterAt(0, false).fieldToInt('CLIENTES') : 'nada')(theRoot.GetAuxModelFromArray('vehiculos', %1))").arg(nFila));
    };
    const auto deActual = [pLista] { return Evalua(pLista, "ordenes.GetRegisterAt(0, false).fieldToInt('CLIENTES'), clientes.currentIndex"); };
    QCOMPARE(deFila(-1) + deFila(3) + deFila(5), QString("nada4nada"));
    L::Tecla(Qt::Key_Down);
    QCOMPARE(deActual(), QString("2,1"));
    // Clients 1, 3, 4 and 5 remain. The current index is still 1 but now means client 3, so the
    // models can't rely on a change of index to know that they are out of date.
    pLista->removeSelItem();                              // another record in the same place
    QCOMPARE(deActual(), QString("3,1"));
    QCOMPARE(deFila(1), QString("3"));
    // The order becomes 5, 4, 3, 1. Client 3 stays current and is now at index 2, and row 0
    // belongs to client 5.
    pLista->invert();
    QCOMPARE(deActual(), QString("3,2"));
    QCOMPARE(deFila(0), QString("5"));
}

// Models of rows that were scrolled out of sight are deleted. Those of visible rows stay.
void tst_PaginasQML::modelosDeFilasPasadas()
{
    VCClientFicha nueva(m_cliente.m_pCliente->m_pRaiz, TallerFormularios::IdTabla("CLIENTES"));
    VCTransaccion transaccion;
    QVERIFY(transaccion.Inicia(m_cliente.m_pCliente->m_pRaiz, "Clientes"));
    for (int i = 0; i < 100; i++) {
        // One object adds all the clients, so it is emptied before each. The NIF runs from N0 to
        // N99, different for each client.
        nueva.Init();
        nueva.SetCampo(nueva.GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("NIF")), QString("N%1").arg(i));
        QVERIFY(nueva.Agregar(transaccion.GetNumero()));
    }
    QVERIFY(transaccion.Finaliza());
    VCPVControlLista *pLista = AbreLista(300);
    // A QPointer becomes null when its object is deleted, so the test can see which models are
    // gone. Row 0 is in sight, and row 30 stands for those that aren't.
    const QPointer<QObject> pVisto(pLista->GetAuxModelFromArray("vehiculos", 0)), pPasado(pLista->GetAuxModelFromArray("vehiculos", 30));
    for (int nFila = 31; nFila < 300; nFila++)
        QVERIFY(pLista->GetAuxModelFromArray("vehiculos", nFila));
    // Asking for the models of rows 31 to 299 has to push out that of row 30. The deletion may
    // come a little later, so the test waits for it.
    QTRY_VERIFY(!pPasado);
    QVERIFY(pVisto);
}

void tst_PaginasQML::imagenes_data()
{
    QTest::addColumn<QString>("id");
    QTest::addColumn<bool>("hay");
    const std::unique_ptr<VCProcesadorFichaClient> pCliente(Cliente(10));
    const QString szFoto = pCliente->CalcularFormula(VCFormula("#FOTO")).GetTexto();
    // Parts after the name of an image, such as /y/más, are ignored. The name of the photo comes
    // from the data of client 10, so it isn't fixed here.
    for (QString const &szID : {QString("D/TALLERDAT/ESTADO_A"), QString("D/TALLERDAT/ESTADO_A/y/más"), QString("I/TALLERDAT/ESTADOS/C"),
                                "C/TALLERDAT/CLIENTES/" + szFoto})
        QTest::newRow(qPrintable(szID)) << szID << true;
    // The first letter is case sensitive, and every part has to exist and fit the others: the same
    // photo isn't found under another table or another box.
    for (QString const &szID : {QString("D"), QString("D/TALLERDAT"), QString("D/TALLERDAT/NADA"), QString("d/TALLERDAT/ESTADO_A"),
                                QString("I/TALLERDAT/ESTADOS"), QString("I/TALLERDAT/ESTADOS/Z"), QString("C/TALLERDAT/CLIENTES/"),
                                "C/TALLERDAT/NADA/" + szFoto, "C/TALLER/CLIENTES/" + szFoto})
        QTest::newRow(qPrintable(szID)) << szID << false;
}

void tst_PaginasQML::imagenes()
{
    QFETCH(QString, id);
    QFETCH(bool, hay);
    QCOMPARE(!VCKorlanImageProvider().requestImage(id, nullptr, QSize(1, 1)).isNull(), hay);
}

QTEST_MAIN(tst_PaginasQML)
#include "tst_paginasqml.moc"
