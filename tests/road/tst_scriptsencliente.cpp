// Scripts and connections in the whole client: the examples (muestras) as users run them, and the client's objects.
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/integration/protocolotcp.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/proceso.h"
#include "controls/vcpvcontrollista.h"
#include "formula/vcformula.h"
#include "model/tiposdedato.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "puertolibre.h"
#include "road/clienteabierto.h"
#include "road/listasprueba.h"
#include "servidorweb.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include <QComboBox>
#include <QLineEdit>
#include <QSettings>
#include <QTcpServer>
#include <QTcpSocket>

// The tests share one client, one server and the sample records, and run in the order of the
// slots. Errors reported by the client are collected in m_errores, and cleanup fails if any is
// left. A test that expects an error therefore has to take it out with std::exchange.
class tst_ScriptsEnCliente : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void muestras_data();
    void muestras();
    void formularioFiltrado();
    void manejadores();
    void manejadorOcupado();
    void cestaQueCrece();
    void protocoloTcp();
    void ajustarLaBascula();
    void objetos_data();
    void objetos();
    void menus();
    void mensajes();
    void dialogo();
    void vistaQueSeCierra();
    void manejadorAMedias_data();
    void manejadorAMedias();
    void servicioMudo();
    void enviadoPorManejador();
    void xmlSinServidor();
    void cleanup();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // The address 2 is the supplier that most tests open. The handler behind the button "Repartir"
    // is REPARTE, which Reparte and ReparteConScript replace.
    VCPVControl *AbreProveedor(unsigned int nDir = 2);    // opens the form, which locks the record
    void Reparte(QByteArray const &baInstrucciones);      // sets what the button of that form does
    static VCMapObjeto *ReparteConScript(QByteArray const &baScript);
    QString Aviso(QString const &szEntrada);
    QString Corre(QByteArray const &baScript, VCProcesador *pEn = nullptr);

    ClienteAbierto m_cliente;
    // Where Corre creates its scripts. It has to be fetched again after another login, as
    // manejadorAMedias does.
    VCMapCaja *m_pCaja = nullptr;
    QStringList m_errores;
};

void tst_ScriptsEnCliente::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
    m_pCaja = GetEstibador()->GetCajaByAlias("MUESTRAS");
    m_pCaja->m_bBloqueada = true;                         // scripts are added to it
    // Errors arrive as they are reported, also in the middle of a script, so a test can look at
    // the state of that moment.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_errores.append(sz); });
}

void tst_ScriptsEnCliente::cleanup()
{
    // Views are closed first, so errors raised by closing them count too.
    m_cliente.Ventana()->closeAllViews();
    // Empties the list while comparing, so an error is charged only to the test in which it was
    // found.
    QCOMPARE(std::exchange(m_errores, {}).join('|'), QString());
}

QString tst_ScriptsEnCliente::Aviso(QString const &szEntrada)
{
    QString szAviso;
    // The message blocks Elige until it is closed, so it has to be expected before the entry is
    // chosen.
    AlAvisar(szAviso);
    m_cliente.Elige(szEntrada);
    return szAviso;
}

// Runs a script as a process of the box and returns its result as text. By default it gets a
// processor without a record. With pEn it runs in that processor, such as the one of an open form,
// and theRoot then refers to it.
QString tst_ScriptsEnCliente::Corre(QByteArray const &baScript, VCProcesador *pEn)
{
    VCBankFile *pFichero = m_pCaja->m_bankDir.NewItemFile("prueba.js");
    // The scripts of the tests can count on this prelude. fallo runs a function and returns the
    // name of the exception, or undefined if there was none.
    pFichero->m_baContenido = "#include \"" + m_pCaja->m_szID.toUtf8() + "/js/comun.js\"\n"
                              "var w = theMainWindow, O = VObjectInfo; function fallo(f) { try { f(); } catch (e) { return e.name; } }\n" + baScript;
    VCMapObjeto *pProceso = m_pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    // Language 1 means that the process takes its code from a script file. Event handlers use the
    // same number, and 0 for instructions.
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
    pProceso->SetDataPropiedad(FilaProceso::FicheroScript, pFichero->GetFullPath());
    // Destroyed when Corre ends, so the result below is copied out before that.
    const VCProcesadorDestroyer pPropio(m_cliente.m_pCliente->m_pRaiz->CreaProcesadorSinOrigen(pProceso));
    VCProcesador *pProcesador = pEn ? pEn : pPropio.get();
    pProcesador->EjecutarProceso(pProceso, m_cliente.Ventana(), nullptr);
    return pProcesador->m_datoRetorno.GetTexto();
}

// --- Examples ----------------------------------------------------------------------------------------------------------

void tst_ScriptsEnCliente::muestras_data()
{
    // The name of each row is the menu entry that muestras chooses, and the column holds a part of
    // the message it must show.
    QTest::addColumn<QString>("aviso");
    QTest::newRow("Sumar los importes") << "1000 líneas suman 124798.55";
    QTest::newRow("Campos de los clientes") << "TELEFONO: Teléfono";
    QTest::newRow("Clientes a XML y de vuelta") << "200 clientes leídos";
    QTest::newRow("Raíz de 144 en otro proceso") << "12";
    QTest::newRow("Pesar en la báscula") << "no está conectada";
}

void tst_ScriptsEnCliente::muestras()
{
    QFETCH(QString, aviso);
    // The names have accents, and the entry is only found if they are decoded as UTF-8.
    const QString szAviso = Aviso(QString::fromUtf8(QTest::currentDataTag()));
    QVERIFY2(szAviso.contains(aviso), qPrintable(szAviso));
}

void tst_ScriptsEnCliente::formularioFiltrado()
{
    m_cliente.Elige("Clientes por provincia");
    QWidget *pVista = m_cliente.Ventana()->GetCurrentView();
    auto *pCombo = pVista->findChild<QComboBox *>("PROVINCIA");
    QVERIFY(pCombo && pCombo->count() > 2);
    QCOMPARE(pCombo->currentText(), QString("Todas"));
    QTRY_VERIFY(pCombo->font().bold());                   // from a style sheet in the box's files
    // Looks up the list at each call and reads its current size, so it can be used again after
    // each change of province.
    const auto clientes = [pVista] { return pVista->findChild<VCPVControlLista *>()->listSize(); };
    QCOMPARE(clientes(), 200);
    int nDeTodas = 0;
    // Goes through the provinces with the keyboard. The count is read right after each key, so the
    // list must be filtered before the key press returns.
    while (pCombo->currentIndex() < pCombo->count() - 1) {
        QTest::keyClick(pCombo, Qt::Key_Down);
        QVERIFY(clientes() < 200);
        nDeTodas += clientes();
    }
    // The provinces together must give the 200 clients again. A client missing from its province,
    // or shown in two, would change the sum.
    QCOMPARE(nDeTodas, 200);
}

VCPVControl *tst_ScriptsEnCliente::AbreProveedor(unsigned int nDir)
{
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "MUESTRAS/F_JS_PROVEEDOR");
    // The form knows which table it belongs to, and the processor has to be made for that table.
    VCIdentificadorRef tabla;
    pFormulario->GetOrigen(tabla);
    auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, tabla);
    pFicha->InitObjetoMain(pFormulario);
    // The record is read before the view opens, as the form is opened to modify an existing
    // supplier.
    pFicha->GetFicha()->Leer(nDir);
    m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
    return m_cliente.Control();
}

// The new instructions stay in the form for the tests that follow. manejadores needs the handler
// that comes with the examples, so it has to run before the tests that call this.
void tst_ScriptsEnCliente::Reparte(QByteArray const &baInstrucciones)
{
    VCMapObjeto *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "MUESTRAS/F_JS_PROVEEDOR");
    VCMapObjeto *pManejador = pFormulario->GetObjeto(EMITipoMapObjeto::EventoSlot, VCIdentificadorPrimario("REPARTE"));
    // Removes the old instructions one by one from the front until none is left. Otherwise the new
    // ones would be added to them.
    while (pManejador->GetSublista(EMITipoMapObjeto::Instruccion) && !pManejador->GetSublista(EMITipoMapObjeto::Instruccion)->isEmpty())
        pManejador->DeleteObjeto(pManejador->GetSublista(EMITipoMapObjeto::Instruccion)->first());
    SetLenguajeEventoSlot(pManejador, 0);
    EscribeProceso(pManejador, baInstrucciones);
}

// Gives back the handler, so that a caller can reach its form and add a connection to it, as
// servicioMudo does.
VCMapObjeto *tst_ScriptsEnCliente::ReparteConScript(QByteArray const &baScript)
{
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "MUESTRAS/F_JS_PROVEEDOR");
    VCMapObjeto *pManejador = pFormulario->GetObjeto(EMITipoMapObjeto::EventoSlot, VCIdentificadorPrimario("REPARTE"));
    SetLenguajeEventoSlot(pManejador, 1);
    SetFileScriptEventoSlot(pManejador, baScript);
    return pManejador;
}

// The event handler fails for the third supplier, and is rolled back. Others never see what the first two got.
void tst_ScriptsEnCliente::manejadores()
{
    // Reads the balances of the first four suppliers through another client, which doesn't see
    // what is written in an open transaction.
    const auto saldos = [this] {
        QStringList leidos;
        for (char const *pszCodigo : {"1", "2", "3", "4"})
            leidos.append(m_cliente.OtroClienteLee({"PROVEEDORES", pszCodigo, "SALDO"}));
        return leidos.join(' ');
    };
    const QString szAntes = saldos();
    auto *pNombre = AbreProveedor()->findChild<QLineEdit *>("ED_NAME");
    QApplication::setActiveWindow(m_cliente.Ventana());
    pNombre->setFocus();
    // The cursor has to be at the start, so that the typed text comes before the name. The field
    // turns it into capitals: "gran " gives GRAN FRENOS CASTILLA.
    QTest::keyClick(pNombre, Qt::Key_Home);
    QTest::keyClicks(pNombre, "gran ");
    QCOMPARE(pNombre->text(), QString("GRAN FRENOS CASTILLA"));

    QString szMientras;
    // The connection refers to local variables. It ends with this object, when the test is left.
    QObject hasta;
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, &hasta, [&] { szMientras = saldos(); });
    Boton(m_cliente.Control(), "Repartir")->click();
    // These errors are expected, so they are taken out before cleanup looks for any.
    const QString szError = std::exchange(m_errores, {}).join('|');
    QVERIFY2(szError.contains("No queda para") && szError.contains("Se han deshecho"), qPrintable(szError));
    // szMientras was read while the error was being reported, and it must equal the balances from
    // before the click.
    QCOMPARE(szMientras, szAntes);
    Boton(m_cliente.Control(), "Cancelar")->click();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    QCOMPARE(saldos(), szAntes);

    // From supplier 4 the handler succeeds, and the form shows the new balance before it is
    // accepted.
    QWidget const *pSaldo = AbreProveedor(4)->findChild<QWidget *>("ED_SALDO");
    Boton(m_cliente.Control(), "Repartir")->click();
    QCOMPARE(pSaldo->property("text").toString(), QString("202,00"));
    Boton(m_cliente.Control(), "Aceptar")->click();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
}

// An event handler adds a line to an order that is being deleted. A message says that this
// failed, and the form can still be used.
void tst_ScriptsEnCliente::manejadorOcupado()
{
    VCMapObjeto const *pOrdenes = ListasPrueba::Objeto(EMITipoMapObjeto::Tabla, "ORDENES");
    // Creates an order line in memory, assigns it to order 5 and stores it. The last step fails
    // because another transaction holds that order.
    Reparte("CrearNuevaFichaMemoria | l | " + ListasPrueba::Objeto(EMITipoMapObjeto::Tabla, "LINEAS")->GetFullID().GetTexto().toLatin1()
            + "\n    ModificarCampo | ORDENES | 5\nAltaFicha | l");
    VCPVControl *pControl = AbreProveedor();
    VCMainSucursalRunApp *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    VCProcesadorFichaClient otro(pRaiz, pOrdenes->GetFullID());
    unsigned int nTransaccion = 0;
    QVERIFY(pRaiz->IniciarTransaccion("otro", &nTransaccion));
    // Order 5 is locked and deleted, but the transaction stays open, so the handler meets a record
    // whose fate isn't decided yet.
    QVERIFY(otro.GetFicha()->LockLeer(5, nTransaccion) && otro.GetFicha()->Eliminar(nTransaccion));

    // Answers No to the messages, so the handler isn't started again.
    const Avisos avisos(QMessageBox::No);
    Boton(pControl, "Repartir")->click();
    QVERIFY2(avisos.Textos().contains("REPARTE ha sido deshecha"), qPrintable(avisos.Textos()));
    // Undoes the deletion. enviadoPorManejador needs order 5 later on.
    QVERIFY(pRaiz->AbortarTransaccion(nTransaccion));
    QTest::keyClicks(pControl->findChild<QLineEdit *>("ED_NAME"), "!");
    Boton(pControl, "Aceptar")->click();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    QVERIFY(m_cliente.OtroClienteLee({"PROVEEDORES", "2", "NAME"}).contains('!'));
}

void tst_ScriptsEnCliente::cestaQueCrece()
{
    // The basket is kept from one run of the script to the next, so the list has one client after
    // the first run and two after the second.
    for (int n = 1; n <= 2; n++) {
        m_cliente.Elige("Apartar otro cliente");
        QCOMPARE(qobject_cast<VCPVControlLista *>(m_cliente.Control())->listSize(), n);
    }
}

void tst_ScriptsEnCliente::protocoloTcp()
{
    // A free port avoids a clash with a program that is already listening. Both the answering and
    // the asking example must use it.
    const quint16 nPuerto = PuertoLibre();
    GetEstibador()->GetObjeto(EMITipoMapObjeto::ProtocoloTCP, "MUESTRAS/CONSULTAS")->SetDataPropiedad(FilaProtocoloTCP::FormulaPuertoDeEscucha, VCFormula(QString::number(nPuerto)));
    const QString szNombre = m_cliente.OtroClienteLee({"CLIENTES", "20", "NAME"});

    QVERIFY(Aviso("Atender consultas por TCP").contains("responde"));
    QProcess extrano;
    // A plain connection from outside the client. The shell sends the code and then reads until
    // the other side closes, so the process only ends if the client hangs up after its answer.
    extrano.start("bash", {"-c", QString("exec 3<>/dev/tcp/127.0.0.1/%1; echo 20 >&3; cat <&3").arg(nPuerto)});
    QTRY_COMPARE(extrano.state(), QProcess::NotRunning);
    // The name comes back in Latin-1 with a line end, and must equal the one stored for client 20.
    QCOMPARE(QString::fromLatin1(extrano.readAll()), szNombre + '\n');
    QCOMPARE(Aviso("Consultar el cliente 20"), szNombre + '\n');
    m_cliente.Elige("Dejar de atender consultas");
    // Once the service has stopped, the question gets a message of its own and no longer a name.
    QVERIFY(Aviso("Consultar el cliente 20").startsWith("Nadie"));
}

// --- The client's objects ----------------------------------------------------------------------------------------------

void tst_ScriptsEnCliente::ajustarLaBascula()
{
    QString szAviso;
    // The dialog blocks Elige, so its answers are prepared first. The message that follows
    // "Aceptar" is likewise expected before the button is pressed.
    AlAbrirDialogo([&szAviso](QWidget *pDialogo) {
        QCOMPARE(pDialogo->findChild<QComboBox *>()->currentText(), QString("/dev/ttyUSB0"));
        pDialogo->findChild<QComboBox *>()->setCurrentText("/dev/ttyS2");
        AlAvisar(szAviso);
        Boton(pDialogo, "Aceptar")->click();
    });
    m_cliente.Elige("Ajustar la báscula");
    QCOMPARE(szAviso, QString("Los ajustes valen para este equipo"));
    // The settings are kept on this machine under the ID of the box. Only the port differs from
    // the defaults of the dialog.
    QCOMPARE(QSettings("Korlan", "SerialPorts").value(m_pCaja->m_szID + "/BASCULA").toString(), QString("/dev/ttyS2,12,3,0,0,0,0,500"));
}

void tst_ScriptsEnCliente::objetos_data()
{
    QTest::addColumn<QByteArray>("script");
    QTest::addColumn<QString>("retorno");
    // Most scripts join their results with commas. An absent object gives an empty text there, so
    // two commas in a row in the expected value mean that null or undefined came back.
    const auto fila = [](char const *szNombre, char const *szScript, char const *szRetorno) { QTest::newRow(szNombre) << QByteArray(szScript) << QString(szRetorno); };
    // A line edit can't be created by a script, hence the TypeError. The root of a process without
    // a view has no viewType.
    fila("classes", "[VMainWindow.WTypeLineEdit, VMainWindow.WTypeScrollArea, VMdiView.TypeGrid, VGridListDataView.DataViewForm, fallo(function () { new VLineEdit; }), typeof theRoot.viewType].join()",
         "3,49,2,1,TypeError,undefined");
    // An unknown style is refused, and the one set before stays. The empty name is accepted.
    fila("application", "[theApp.userName(), theApp.mainProjectInfo().alias(), theApp.sslInfo(), theApp.screen() === theApp.screen(), theApp.screen().width() > 0,"
                        "theApp.setStyle('Windows') && theApp.style(), theApp.setStyle('none'), theApp.setStyle('')].join()", "ana,MUESTRAS,,true,true,Windows,false,true");
    // Writing to an unknown variable, or to an element of one that isn't an array, changes
    // nothing: the value is still 2.5. Without the name of its box, the variable isn't found and
    // reads as 0.
    fila("global variables", "theApp.setGlobalVar('MUESTRASDAT/JS_CUENTA', 2.5); theApp.setGlobalVar('X/Y', 1); theApp.setGlobalVarArray('MUESTRASDAT/JS_CUENTA', 1, 9);"
                             "[theApp.globalVarToDouble('MUESTRASDAT/JS_CUENTA'), theApp.isGlobalVarEmpty('MUESTRASDAT/JS_CUENTA'), theApp.globalVarToInt('JS_CUENTA'), theApp.isGlobalVarEmpty('X/Y')].join()", "2.5,false,0,true");
    // A basket of clients refuses a list of orders and ignores a single order. After one removal
    // from 200 clients it has 199. Removing the whole list and adding one client leaves 1.
    fila("baskets", "var c = 'MUESTRAS/JS_CESTA', l = todos('CLIENTES', 'ID'), n = new VRegisterList(theRoot), o = todos('ORDENES', 'ID'), r = [theApp.setBasket(c, l), theApp.setBasket(c, o)];"
                    "theApp.removeFromBasket(c, l.readAt(0)); theApp.appendToBasket(c, o.readAt(300)); r.push(theApp.getBasket(c, n), n.size(), theApp.getBasket(c, o), theApp.getBasket(c, null));"
                    "theApp.removeFromBasket(c, l); theApp.appendToBasket(c, l.readAt(5)); theApp.getBasket(c, n); r.concat(n.size()).join()", "true,false,true,199,false,false,1");
    // The report belongs to order lines. A list of clients writes no file, so the first check
    // gives false, and the second one, with lines, gives true.
    fila("report", "var f = theApp.clientCachePath() + '/a.pdf'; theApp.printReportToFile(todos('CLIENTES', 'ID'), 'TALLER/INF_LINEAS', f); var antes = theApp.existsFile(f);"
                   "theApp.printReportToFile(todos('LINEAS', 'ORDENES'), 'TALLER/INF_LINEAS', f); '' + antes + theApp.existsFile(f)", "falsetrue");
    // The two empty results in the middle are views that can't be opened: a list of another table,
    // and a single record for a grid. Boot mode 3 isn't accepted and stays 0, and there is no view
    // at position 9.
    fila("views", "var l = todos('CLIENTES', 'ID'), g = w.addDataView(O.TypeGrid, 'TALLER/REJ_CLIENTES', l), f = w.addDataView(O.TypeForm, 'TALLER/F_CLIENTE', l.readAt(0));"
                  "var r = [w.viewsCount(), g.type(), g.root().content().size(), g.root() === g.root(), f.root().viewType(), f.root().dataView().objectInfo().id(), w.widgetType(g.root().dataView()),"
                  "w.addDataView(O.TypeGrid, 'TALLER/REJ_ORDENES', l), w.addDataView(O.TypeGrid, 'TALLER/REJ_CLIENTES', l.readAt(0))];"
                  "w.setCurrentView(g); w.setBootMode(3); r.concat(w.currentView() === g, w.bootMode(), w.widgetType(w), w.getViewAt(9)).join()", "2,2,200,true,1,F_CLIENTE,0,,,true,0,-1,");
    // Removing the first of 200 clients leaves 199, and orders aren't added. The fifth client is
    // then at position 3, so the next one gives 4. Crossing with the two selected clients leaves
    // 2, and inverting them puts ID 10 first. A null list changes nothing.
    fila("lists", "var l = todos('CLIENTES', 'ID'), n = new VRegisterList(theRoot), v = w.addDataView(O.TypeGrid, 'MUESTRAS/REJ_CARTERA', l).root().dataView();"
                  "v.remove(l.readAt(0)); v.append(todos('ORDENES', 'ID')); v.setCurrentSelect(l.readAt(4)); v.nextCurrentSelect(); v.addToMultiSelection(l.readAt(9));"
                  "var r = [v.listSize(), v.currentSelect(), v.getMultiSelection(n), n.size()]; v.cross(n); v.invert(); v.getList(n); v.setList(null);"
                  "r.concat(n.readAt(0).fieldToInt('ID'), v.listSize(), v.basketObjectInfo(v.basketCount()), v.defaultBasketObjectInfo() === v.basketObjectInfo(0)).join()",
         "199,4,true,2,10,2,,true");
    // Fixing the number of rows or columns turns off the automatic choice. Positions -1 and 3 are
    // outside the three views and give nothing. Selecting position 2 shows the client with ID 3,
    // as positions start at 0.
    fila("trees, cards and views of views",
         "function v(t, id, tabla) { return w.addDataView(t, 'MUESTRAS/' + id, todos(tabla, 'ID', tabla == 'CLIENTES' ? '' : 'MUESTRASDAT')).root().dataView(); }"
         "var a = v(O.TypeTree, 'ARB_CUENTAS', 'CUENTAS'), c = v(O.TypeCasillero, 'CAS_EQUIPO', 'EQUIPO'), m = v(O.TypeMultiView, 'MV_ORDENES', 'CLIENTES'),"
         "b = v(O.TypeFormBlock, 'BLOC_CLIENTES', 'CLIENTES'), t = v(O.TypeMultiView, 'MV_ARBOL', 'CLIENTES');"
         "a.setIndentation(7); t.setHeaderHidden(true); c.setRowsOrCols(2); c.setHorizontalScroll(); b.setCurrentSelect(2);"
         "[a.indentation(), t.isHeaderHidden(), c.getRowsOrCols(), c.isAutoRowsOrCols(), c.isHorizontalScroll(), m.viewCount(), m.viewAt(1).listSize(),"
         "m.viewAt(-1), m.viewAt(3), b.form().root().content().fieldToInt('ID'), t.viewType() == VTreeMultiTableListDataView.DataViewMultiViewTree].join()",
         "7,true,2,false,true,3,2,,,3,true");
    // The events have to run once, so that the new view is there before its control is used.
    // Adding an entry doesn't signal a change. Only the new index does, so cambios is exactly 1.
    fila("widgets", "w.runAction('MUESTRAS/JS_PROVINCIAS'); theApp.processEvents(); var c = w.currentView().root().dataView().control('PROVINCIA'), f = c.font, cambios = '';"
                    "importClass('VImage'); c.addItem(new VImage, 'otra', 'X'); c['currentIndexChanged(int)'].connect(function (n) { cambios += n; }); c.currentIndex = 1;"
                    "f.setPointSize(31); c.font = f; [w.widgetType(c), c.findData('X') == c.count - 1, cambios, c.font.pointSize()].join()", "27,true,1,31");
    // Works only for a table that exists in the named box, and not for a path with too many parts.
    fila("regeneration", "[theApp.regenIndexes('MUESTRASDAT/PROVEEDORES', false), theApp.regenDataArea('MUESTRAS/PROVEEDORES', false), theApp.regenIndexes('a/b/c', false)].join()", "true,false,false");
    // Unknown docks and menus are ignored without an error, as cleanup would notice one. The
    // action opens the only view.
    fila("window", "w.setTitle('T'); w.showMessageStatusBar('m'); w.showDock('NADA'); w.insertMenuToMenuBar(0, 'X/Y'); w.addStockMenuToMenuBar(99); w.runAction('TALLER/VER_VEHICULOS');"
                   "theApp.processEvents(); [w.title(), w.isDockVisible('NADA'), w.dockDataView('NADA'), w.viewsCount()].join()", "T,false,,1");
    // Shows everything again at the end, as the tests that follow use the same window.
    fila("bars and docks", "var d = 'POR_LLAMAR', r = []; w.hideMenuBar(); w.hideStatusBar(); w.showDock(d); w.setDockFloating(d, true); r.push(w.isMenuBarVisible(), w.isStatusBarVisible(),"
                           "w.isDockVisible(d), w.isDockFloating(d)); w.showMenuBar(); w.showStatusBar(); w.setDockFloating(d, false); w.hideDock(d);"
                           "r.concat(w.isMenuBarVisible(), w.isStatusBarVisible(), w.isDockVisible(d), w.isDockFloating(d)).join()", "false,false,true,true,true,true,false,false");
    // The second attempt to add the same user fails with code 3, the wrong password with 6 and the
    // search for the deleted user with 2. The user is deleted within the script, so it can be run
    // again.
    fila("administration", "importApi('AdminApi'); var a = theServerAdmin, u = new VUser, v = new VUser, l = new VUserList; u.setName('luis'); u.changePassword('clave de luis');"
                           "[a.addUser(u), a.addUser(u), a.getLastErrorCode(), a.getUserByName('luis', v), v.id() == u.id(), a.getAllUsers(l), l.size() > 1, a.checkUserPassword('luis', 'x'),"
                           "a.getLastErrorCode(), a.delUser(u), a.getUserById(0, v), a.getLastErrorCode()].join()", "true,false,3,true,true,true,true,false,6,true,false,2");
    // A repeated group fails with code 5, and deleting a missing one with 4. The user goes first,
    // then the group.
    fila("user groups", "importApi('AdminApi'); var a = theServerAdmin, g = new VUserGroup, h = new VUserGroup, u = new VUser, l = new VUserList; g.setName('taller');"
                        "var r = [a.addUserGroup(g), a.addUserGroup(g), a.getLastErrorCode(), a.getUserGroupByName('taller', h), h.id() == g.id()]; u.setName('eva'); u.addGroup(g.id());"
                        "r.concat(a.addUser(u), a.getUsersByGroup(g, l), l.size(), a.delUser(u), a.delUserGroup(g), a.delUserGroup(g), a.getLastErrorCode()).join()",
         "true,false,5,true,true,true,true,1,true,true,false,4");
}

void tst_ScriptsEnCliente::objetos()
{
    QFETCH(QByteArray, script);
    // Compares the result with the column "retorno" of the current row.
    QTEST(Corre(script), "retorno");
}

void tst_ScriptsEnCliente::menus()
{
    QMenuBar *pBarra = m_cliente.Ventana()->menuBar();
    // The original entries are kept and put back before the comparison, as a failed check would
    // leave the test at once.
    const QList<QAction *> antes = pBarra->actions();
    // Position 9 is past the end, so that entry is added last. The other two are inserted before
    // it, at 0 and 1.
    Corre("w.clearMenuBar(); w.insertActionToMenuBar(9, 'TALLER/SALIR'); w.insertStockMenuToMenuBar(0, VMainWindow.StockMenuWindow); w.insertMenuToMenuBar(1, 'TALLER/TALLER')");
    QStringList textos;
    for (QAction const *pEntrada : pBarra->actions())
        textos.append(pEntrada->text().remove('&'));
    pBarra->clear();
    pBarra->addActions(antes);
    QCOMPARE(textos.join(' '), QString("Ventana Taller Salir"));
}

void tst_ScriptsEnCliente::mensajes()
{
    // Sent to the user who is signed in, so the same client receives them again.
    Corre("theApp.sendUserMessage('ana', 'a', 'uno'); theApp.sendUserWarning('ana', 'b', 'dos')");
    VCMainSucursalRun const *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    for (int i = 0; i < 2; i++)                           // send, then receive
        RemotoAdminSendReceiveKurio(pRaiz->m_szServidor, pRaiz->m_szClave);
    // Each message has its sender, title and text on separate lines, and a row of 50 dashes
    // separates the two.
    QCOMPARE(Corre("theApp.getUserMessages()"), "ana\na\nuno\n" + QString(50, '-') + "\nana\nb\ndos");
}

void tst_ScriptsEnCliente::dialogo()
{
    // The first exec has no view to show and gives false without opening a dialog, so the prepared
    // answer is kept for the last one. A client's record is refused by the suppliers' form.
    const QByteArray baScript = "var r = todos('PROVEEDORES', 'ID', 'MUESTRASDAT').readAt(0), d = new VDataViewDialog(theRoot), antes = d.exec();"
                                "d.setDataView(O.TypeForm, 'MUESTRAS/F_PROVEEDOR');"
                                "[antes, d.setRegister(todos('CLIENTES', 'ID').readAt(0)), d.setRegister(r), d.exec(), r.fieldToString('NAME')].join()";
    const auto responde = [](char const *szBoton) {
        AlAbrirDialogo([szBoton](QWidget *pDialogo) {
            // Something is typed in both cases. After "Cancelar" the name must be unchanged, and
            // after "Aceptar" the script's own record must have it.
            QTest::keyClicks(pDialogo->findChild<QLineEdit *>(), "!");
            Boton(pDialogo, szBoton)->click();
        });
    };
    responde("Cancelar");
    QCOMPARE(Corre(baScript), QString("false,false,true,false,Recambios del Norte"));
    responde("Aceptar");
    const QString szAceptado = Corre(baScript);
    QVERIFY2(szAceptado.startsWith("false,false,true,true,") && szAceptado.contains('!'), qPrintable(szAceptado));
}

// If a script uses an object of a closed view, that is an error. The view in which the
// script runs is only deleted after the script.
void tst_ScriptsEnCliente::vistaQueSeCierra()
{
    // Takes hold of the view, its root, its data view and a record made from that root, and then
    // closes the view. The synchronous request that follows lets events run while the script is
    // still going.
    const QByteArray baCierra = "var v = w.currentView(), raiz = v.root(), c = raiz.dataView(), r = new VRegister(raiz); r.setTable('TALLERDAT/CLIENTES'); v.close();"
                                "importClass('XMLHttpRequest'); var x = new XMLHttpRequest; x.open('GET', 'http://127.0.0.1:1', false); x.send();";
    m_cliente.Elige("Proveedores");
    // Runs during that request and deletes the closed view in the middle of the script. The four
    // objects must then give an error when used, and not bring the program down.
    QTimer::singleShot(0, this, [] { QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete); });
    QCOMPARE(Corre(baCierra + "[v, raiz, c, r].map(function (o) { return fallo(function () { o.objectName; }); }).join()"), QString("Error,Error,Error,Error"));

    m_cliente.Elige("Proveedores");
    const QPointer<VCPVControl> pControl = m_cliente.Control();
    QString szRetorno;
    // This time the script runs in the processor of the closed view, which must last until the
    // end. Its list still has 4 suppliers while no view is left, so the three numbers give 040.
    QTimer::singleShot(0, this, [&] { szRetorno = Corre(baCierra + "'' + theRoot.viewType() + theRoot.listSize() + w.viewsCount()", pControl->GetProcesadorInterno()); });
    // The pointer becomes null once the control has been deleted, which must happen after the
    // script.
    QTRY_VERIFY(!pControl);
    QCOMPARE(szRetorno, QString("040"));
}

// An event handler runs in a form's transaction, and fails or gets no reply. What it has written, or may have written, is
// undone before it starts again or ends. A reply that only comes late undoes nothing.
void tst_ScriptsEnCliente::manejadorAMedias_data()
{
    const auto id = [](EMITipoMapObjeto eTipo, char const *psz) { return GetEstibador()->GetObjeto(eTipo, psz)->GetFullID().GetTexto().toLatin1(); };
    // A stock movement of 5 pieces of spare part 2. The progress is set to 50 just before the
    // record is stored, and that is the moment at which the test cuts the line.
    const QByteArray baAlta = "CrearNuevaFichaMemoria | e | " + id(EMITipoMapObjeto::Tabla, "MUESTRASDAT/MOV_ALMACEN")
                              + "\n    ModificarCampo | REPUESTOS | 2\n    ModificarCampo | CANTIDAD | 5\n    SetPorcentajeHecho | 50\nAltaFicha | e";
    QTest::addColumn<QByteArray>("instrucciones");
    // Whether the user agrees to start again, followed by how much the stock must have grown in
    // the end.
    QTest::addColumn<bool>("otraVez");
    QTest::addColumn<int>("repuestos");
    // The process on the server has already added stock when the next instruction fails, so all of
    // it must be undone.
    QTest::newRow("the server has run a process") << "EjecutarProceso | " + id(EMITipoMapObjeto::Proceso, "MUESTRAS/REPONER") + " | 2\nModificarCampo | NAME | noHay(1)" << false << 0;
    QTest::newRow("the server has run a process, whose answer comes late")
        << "SetPorcentajeHecho | 50\nEjecutarProceso | " + id(EMITipoMapObjeto::Proceso, "MUESTRAS/REPONER") + " | 2" << false << 5;
    QTest::newRow("no answer") << baAlta << false << 0;
    // The first attempt may have been written although no reply came. The result must be 5 and not
    // 10, so that attempt was undone before the second.
    QTest::newRow("no answer, once more") << baAlta << true << 5;
}

void tst_ScriptsEnCliente::manejadorAMedias()
{
    QFETCH(QByteArray, instrucciones);
    QFETCH(bool, otraVez);
    // The connection that can be cut needs a login of its own, made only once for all rows. The
    // box is then fetched and marked again, as in initTestCase.
    if (!m_cliente.m_pLinea) {
        QVERIFY(m_cliente.EntraPorLinea("/MUESTRAS"));
        m_cliente.Ventana()->closeAllViews();
        m_pCaja = GetEstibador()->GetCajaByAlias("MUESTRAS");
        m_pCaja->m_bBloqueada = true;
    }
    Reparte(instrucciones);
    const auto existencias = [this] { return m_cliente.OtroClienteLee({"REPUESTOS", "2", "EXISTENCIAS"}).toInt(); };
    const int nAntes = existencias();
    // The progress signal serves as a hook inside the running handler. A row that never reaches 50
    // keeps its connection.
    connect(AbreProveedor()->GetProcesadorInterno(), &VCProcesador::progressChanged, this, [this](int nPorcentaje) {
        if (nPorcentaje != 50)
            return;
        // After 16 bytes: the reply with the transaction's number of operations arrives, but
        // those to the write and to its repetition don't.
        m_cliente.m_pLinea->Corta(true, 16, 2);
        m_cliente.m_pLinea->CierraAbiertas();
        QThread::msleep(50);
    });
    const Avisos avisos(otraVez ? QMessageBox::Yes : QMessageBox::No);
    Boton(m_cliente.Control(), "Repartir")->click();
    QFETCH(int, repuestos);
    // The message about undoing must appear if the handler was repeated or if nothing remains.
    // Only the late answer, with 5 pieces and no repetition, must do without it.
    QCOMPARE((avisos.Textos() + std::exchange(m_errores, {}).join('|')).contains("ha sido deshecha"), otraVez || !repuestos);
    Boton(m_cliente.Control(), "Aceptar")->click();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    // The difference is used because the stock grows from one row to the next.
    QCOMPARE(existencias() - nAntes, repuestos);
}

// If a web service doesn't reply, the user can stop the process or the handler of a form's button. For a handler that a
// timer has started, this is offered later, as the user may be typing.
void tst_ScriptsEnCliente::servicioMudo()
{
    // Listens but never answers, so a request to it lasts until its own timeout or until someone
    // stops it.
    QTcpServer mudo;
    QVERIFY(mudo.listen(QHostAddress::LocalHost));
    const QByteArray baPide = "importClass('XMLHttpRequest'); var x = new XMLHttpRequest; x.timeout = 10000;"
                              "x.open('GET', 'http://127.0.0.1:" + QByteArray::number(mudo.serverPort()) + "', false); x.send();";
    // Connects the timer signal of the form to the same handler that the button starts.
    VCMapObjeto *pConexion = ReparteConScript(baPide)->GetObjetoPadre()->NewObjeto(EMITipoMapObjeto::EventoConnect);
    pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(EMISignalEventoConnect::Timer));
    pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, VCIdentificadorPrimario("REPARTE"));
    AbreProveedor();
    // Plays the user, who presses "Detener" as soon as the progress dialog is there. The scripts
    // block the test itself, so this has to come from a timer.
    QTimer usuario;
    connect(&usuario, &QTimer::timeout, &usuario, [] {
        if (QProgressDialog const *pProgreso = Progreso())
            Boton(pProgreso, "Detener")->click();
    });
    usuario.start(100);
    Corre(baPide);
    QVERIFY(std::exchange(m_errores, {}).join('|').contains("Lo ha detenido el usuario"));
    Boton(m_cliente.Control(), "Repartir")->click();
    QVERIFY(std::exchange(m_errores, {}).join('|').contains("Lo ha detenido el usuario"));
    // The timeout is shortened to 4.5 seconds. Running for more than 4 shows that the handler
    // wasn't stopped by then, although the simulated user was ready to press the button.
    ReparteConScript(QByteArray(baPide).replace("10000", "4500"));
    QElapsedTimer desde;
    desde.start();
    // Sends the timer signal directly, so the test doesn't depend on the form's interval.
    QMetaObject::invokeMethod(m_cliente.Control(), "emitSignalTimerEvent");
    QVERIFY(desde.elapsed() > 4000);
}

// A run that finds a locked record starts again. It must not repeat a request that another request's handler has sent,
// unless the user agrees. A double click sends a request only once.
void tst_ScriptsEnCliente::enviadoPorManejador()
{
    ServidorWeb web;
    const QByteArray baUrl = web.Sirve("/pedido", "").toEncoded();
    VCMainSucursalRunApp *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    VCProcesadorFichaClient otro(pRaiz, ListasPrueba::Objeto(EMITipoMapObjeto::Tabla, "ORDENES")->GetFullID());
    unsigned int nTransaccion = 0;
    QVERIFY(pRaiz->IniciarTransaccion("otro", &nTransaccion));
    QVERIFY(otro.GetFicha()->LockLeer(5, nTransaccion));
    const Avisos avisos(QMessageBox::No);
    // When the GET is complete, its handler sends a POST. The script then tries to lock position 4
    // of the orders, which is order 5 and already taken. Starting again would send the POST twice.
    Corre("importClass('XMLHttpRequest'); function pide(metodo) { var x = new XMLHttpRequest; x.open(metodo, '" + baUrl + "', false); return x; }"
          "var x = pide('GET'); x.onreadystatechange = function () { if (x.readyState == 4) pide('POST').send(); }; x.send();"
          "theRoot.beginTrans('T'); todos('ORDENES', 'ID').readLockingAt(4)");
    // The question has to name the request that would be repeated.
    QVERIFY2(avisos.Textos().contains("POST " + baUrl), qPrintable(avisos.Textos()));
    QVERIFY(pRaiz->AbortarTransaccion(nTransaccion));

    int nPeticiones = 0;
    // Connected only now, so the requests of the first part aren't counted.
    connect(&web, &QTcpServer::newConnection, [&nPeticiones] { nPeticiones++; });
    ReparteConScript("importClass('XMLHttpRequest'); var x = new XMLHttpRequest; x.open('GET', '" + baUrl + "', false); x.send();");
    QWidget *pBoton = Boton(AbreProveedor(), "Repartir");
    QTest::mouseClick(pBoton, Qt::LeftButton);
    // The second press arrives after the handler of the first has finished or while it is running.
    // In both cases the server must see one connection only.
    QTest::mouseDClick(pBoton, Qt::LeftButton);
    QTest::mouseRelease(pBoton, Qt::LeftButton);
    QCOMPARE(nPeticiones, 1);
}

// The last test. After the list is loaded and before its records are read, the session
// ends. The second time, the server dies.
void tst_ScriptsEnCliente::xmlSinServidor()
{
    const QTemporaryDir carpeta;
    VCMainSucursalRunData *pDatos = m_cliente.m_pCliente->m_pRaiz->GetSucursalDatos(GetEstibador()->GetCajaByAlias("TALLERDAT")->m_szID);
    // Kept so that the session can be mended after the first pass.
    const QString szClave = pDatos->m_szClave;
    // The change of the title marks the point between loading the list and reading its records.
    // Its text says what goes wrong there.
    const QByteArray baScript = "importClass('VXmlWriter'); var l = new VRegisterList(theRoot); l.setTable('TALLERDAT/ORDENES'); l.load('ID', []); w.setTitle('%1');"
                                "var x = new VXmlWriter(l); x.addField('id', 'ID'); [l.size() > 0, x.writeFile('" + carpeta.filePath("v.xml").toUtf8() + "')].join()";
    connect(m_cliente.Ventana(), &QWidget::windowTitleChanged, this, [&](QString const &szTitulo) {
        // Without this, the records could come from memory and the writer would never ask the
        // server.
        pDatos->GetCacheRegistros(VCIdentificadorPrimario("ORDENES"))->RemoveAll();
        if (szTitulo == "session")
            pDatos->m_szClave = QStringLiteral("0");      // static text: the reading thread may copy it meanwhile
        else
            m_cliente.m_servidor.Mata();
    });
    // The session has to come first, as nothing can be read any more once the server is dead.
    for (auto const &[pszFalta, pszMotivo] : {std::pair("session", "El testigo del enganche es incorrecto"), std::pair("server", "el servidor no responde")}) {
        const Avisos avisos(QMessageBox::No);
        // The script is broken off by the failed reading, so it returns nothing, not even the
        // result of writeFile.
        QCOMPARE(Corre(QByteArray(baScript).replace("%1", pszFalta)), QString());
        QVERIFY2(avisos.Textos().contains(pszMotivo), qPrintable(avisos.Textos()));
        // A file with only some of the records must not be left behind.
        QVERIFY2(QDir(carpeta.path()).isEmpty(), pszFalta);
        pDatos->m_szClave = szClave;
    }
}

QTEST_MAIN(tst_ScriptsEnCliente)
#include "tst_scriptsencliente.moc"
