// Controls that show records of a real server: their commands, event handlers and transactions.
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/grids/columna.h"
#include "catalogue/lists/combobox.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/genericos.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/lists/listview.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reports/informe.h"
#include "catalogue/views/lupa.h"
#include "controls/vcpvcontrollista.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "libZeltClientRunGui/session/clienteprueba.h"
#include "model/vcmapobjdetabla.h"
#include "processes/lanzador.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vcfootview.h"
#include "shell/menus/menusmap.h"
#include "temaprueba.h"
#include <QListView>
#include <QMenu>
#include <QTableView>

using Signal = EMISignalEventoConnect;

// Opens list, combo and grid views on records 1 to 20 of a test server and checks their commands,
// handlers, transactions, searches and chains of objects. init() makes a new list object in the
// shared box for each test or data row. EligeClase() can replace it and Maneja() can add handlers
// to it; the tests do both before Abre() builds a control from it. Variable() and Textos() read
// back what happened. The records on the server outlive a test, while m_avisos gathers messages
// and must be empty at the end of each one.
class tst_VCPVControl : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void cleanup();
    void cleanupTestCase();
    void orden_data() { ClasesYRejilla(); }
    void orden();
    void pasos_data() { Clases(); }
    void pasos();
    void borrada_data() { ClasesYRejilla(); }
    void borrada();
    void temaOscuro_data() { ClasesYRejilla(); }
    void temaOscuro();
    void parametros();
    void veto();
    void manejadorMueveYCambia();
    void manejadorCierra();
    void preInicializacion();
    void instrucciones_data();
    void instrucciones();
    void lupa();
    void noOfrecidos();
    void menuPropio();
    void partir();
    void transaccion();
    void transaccionDeshecha();
    void accionEnTransaccion();
    void busqueda_data();
    void busqueda();
    void cadena();

private:
    void Clases();
    void ClasesYRejilla();
    void EligeClase();
    VCMapObjeto *Nuevo(EMITipoMapObjeto eTipo);
    void Maneja(Signal eSignal, char const *szProceso);
    std::unique_ptr<VCPVControlLista> Abre();
    QString Variable(VCPVControl &control, char const *szID, int nElemento = -1);
    static QStringList Textos(VCPVControlLista &control);

    // Declared before m_cliente, so the client is destroyed while its server still exists.
    ServidorTaller m_servidor;
    ClientePrueba m_cliente;
    VCMapCaja *m_pCaja = nullptr;                         // box of the objects that the tests create
    // Lives in m_pCaja. Lists of earlier tests stay there, but nothing opens them again.
    VCMapObjeto *m_pLista = nullptr;
    QStringList m_avisos;
};

void tst_VCPVControl::initTestCase()
{
    // Sends the standard paths to test folders, so that the run doesn't touch the user's own
    // settings. It must come before anything that asks for these paths.
    QStandardPaths::setTestModeEnabled(true);
    QVERIFY(m_servidor.Prepara());
    QCOMPARE(m_cliente.Abre(m_servidor.GetUrl()), 0);
    // Objects that look up their branch through the global manager must find the root of this
    // client.
    GetGestorSucursalesRun()->m_pRaiz = m_cliente.pRaiz;
    // Creates "Cliente 1" to "Cliente 20". The expected texts and counts below rely on these
    // names.
    QVERIFY(m_cliente.Llena(20));
    m_pCaja = GetEstibador()->NewCajaAplicacion();
    m_pCaja->m_szID = "prueba.kca";
    // Messages go to a signal instead of a window, so they can't stop the run, and the connection
    // below stores them.
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Prueba");
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_avisos.append(sz); });
}

void tst_VCPVControl::cleanupTestCase()
{
    // Runs before the members are destroyed, so the server and the client still exist while the
    // branches are deleted.
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

// The cast holds only for types that derive from VCMapObjDeTabla. Without a check here, another
// type would corrupt memory, so create such objects from the box directly.
VCMapObjeto *tst_VCPVControl::Nuevo(EMITipoMapObjeto eTipo)
{
    VCMapObjeto *pObjeto = m_pCaja->NewObjeto(eTipo);
    static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(m_cliente.pTabla->GetFullID());
    return pObjeto;
}

void tst_VCPVControl::init()
{
    m_pLista = Nuevo(EMITipoMapObjeto::ListView);
    // The list shows the name field, so its texts are "Cliente 1" and so on.
    SetFormulaContenidoListView(m_pLista, VCFormula("#NAME"));
    // The last argument makes it an array. The parameters of an event are read from it one by one
    // with Variable().
    CreaVariable(m_pLista, "EVENT_PARAMS", EMITipoVariable::Alfabetico, true);
    // A counter that starts at 0. Handlers add different amounts to it, so its value tells which
    // of them ran.
    CreaVariable(m_pLista, "N", EMITipoVariable::Numerico);
    m_avisos.clear();
}

void tst_VCPVControl::cleanup()
{
    // Runs after each data row too. A test that expects a message has to empty m_avisos first.
    QCOMPARE(m_avisos, QStringList());
}

// Each call adds a slot with the instructions and a connection that leads the signal to it. The
// slot is created first because the connection refers to it by its identifier.
void tst_VCPVControl::Maneja(Signal eSignal, char const *szProceso)
{
    VCMapObjeto *pSlot = m_pLista->NewObjeto(EMITipoMapObjeto::EventoSlot);
    EscribeProceso(pSlot, szProceso);
    VCMapObjeto *pConexion = m_pLista->NewObjeto(EMITipoMapObjeto::EventoConnect);
    pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSignal));
    pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, pSlot->GetIdentificador());
}

// Returns an empty pointer if the control refuses to open or its window doesn't become active. The
// first case is a valid result, which preInicializacion() expects.
std::unique_ptr<VCPVControlLista> tst_VCPVControl::Abre()
{
    auto *pProcesador = new VCProcesadorListaClient(m_cliente.pDatos, m_cliente.idClientes);
    auto *pTabladir = new VCTabladir;
    // The list is fixed to records 1 to 20, so a record that another test has added doesn't appear
    // in the control.
    pTabladir->Add(1, 20);
    pProcesador->SetTabladir(pTabladir);
    pProcesador->InitObjetoMain(m_pLista);
    // There is no parent, so the returned pointer is the only owner of the control.
    std::unique_ptr<VCPVControlLista> pControl(static_cast<VCPVControlLista *>(VCPVControl::CrearPVC(pProcesador, false, nullptr, nullptr)));
    if (pControl) {
        pControl->resize(300, 400);
        pControl->show();
        pControl->activateWindow();
        if (!QTest::qWaitForWindowActive(pControl.get()))
            return nullptr;
    }
    return pControl;
}

// A negative element reads the variable itself, and 0 or more reads that element of an array. A
// missing value gives an empty text and so looks the same as an empty one.
QString tst_VCPVControl::Variable(VCPVControl &control, char const *szID, int nElemento)
{
    VCRunVariables const &variables = *control.GetProcesadorInterno()->m_pRunVariables;
    VCDato const *pDato = nElemento < 0 ? variables.GetDato(VCIdentificadorPrimario(szID)) : variables.LeeElemento(VCIdentificadorPrimario(szID), nElemento);
    return pDato ? pDato->GetTexto() : QString();
}

QStringList tst_VCPVControl::Textos(VCPVControlLista &control)
{
    auto const *pVista = qobject_cast<QAbstractItemView *>(control.GetWidgetMain());
    // In a combo view the main widget isn't an item view, so the texts come from the list view
    // inside the control.
    QAbstractItemModel const *pModelo = pVista ? pVista->model() : control.findChild<QListView *>()->model();
    QStringList textos;
    for (int i = 0; i < pModelo->rowCount(); i++)
        textos.append(pModelo->index(i, 0).data().toString());
    return textos;
}

// Adds test rows for two kinds of lists. ClasesYRejilla() also adds one for grids.
void tst_VCPVControl::Clases()
{
    QTest::addColumn<int>("clase");
    // The type travels as an int, which needs no registered metatype. EligeClase() turns it back.
    QTest::newRow("list view") << int(EMITipoMapObjeto::ListView);
    QTest::newRow("combo view") << int(EMITipoMapObjeto::ComboBox);
}

void tst_VCPVControl::ClasesYRejilla()
{
    Clases();
    QTest::newRow("grid") << int(EMITipoMapObjeto::Rejilla);
}

// Needs a data row with "clase". For a list view it does nothing, because init() has already made
// one. The objects made here don't have the variables N and EVENT_PARAMS, so tests that use it
// can't read them.
void tst_VCPVControl::EligeClase()
{
    QFETCH(int, clase);
    if (EMITipoMapObjeto(clase) == EMITipoMapObjeto::ComboBox) {
        m_pLista = Nuevo(EMITipoMapObjeto::ComboBox);
        SetFormulaContenidoComboBox(m_pLista, VCFormula("#NAME"));
    } else if (EMITipoMapObjeto(clase) == EMITipoMapObjeto::Rejilla) {
        m_pLista = Nuevo(EMITipoMapObjeto::Rejilla);
        SetMultiseleccionRejilla(m_pLista, true);
        // The name is in column 0, where Textos() looks for it.
        SetContenidoCuerpoColumna(m_pLista->NewObjeto(EMITipoMapObjeto::Columna), VCFormula("#NAME"));
    }
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void tst_VCPVControl::orden()
{
    EligeClase();
    const auto pControl = Abre();
    QCOMPARE(Textos(*pControl).first(), QString("Cliente 1"));
    pControl->SelectDir(3);
    pControl->onInvertirOrden();
    QCOMPARE(Textos(*pControl).first(), QString("Cliente 20"));
    // The selection follows the record and not the position: record 3 moves from row 2 to row 17.
    QCOMPARE(pControl->GetDirActual(), 3u);
    pControl->onQuitar();
    // Only the selected record leaves the list: 20 - 1 = 19.
    QCOMPARE(pControl->listSize(), 19);
    QVERIFY(!Textos(*pControl).contains("Cliente 3"));
}

void tst_VCPVControl::pasos()
{
    EligeClase();
    const auto pControl = Abre();
    // With no current record, the step forward must go to the first one and not skip it.
    pControl->SetCurrentPundir(VCPVControl::SinPosicion);
    pControl->nextCurrentSelect();
    QCOMPARE(pControl->currentSelect(), 0);
    pControl->prevCurrentSelect();
    // There is nothing before row 0, so the step back stays there and doesn't wrap to the end.
    QCOMPARE(pControl->currentSelect(), 0);
    pControl->SetCurrentPundir(17);
    pControl->nextPageCurrentSelect();
    // A page from row 17 would pass the end, so it stops at the last row, 19. This needs a window
    // that shows more than a few rows.
    QCOMPARE(pControl->currentSelect(), 19);
    pControl->SetCurrentPundir(5);
    pControl->prevPageCurrentSelect();
    QCOMPARE(pControl->currentSelect(), 0);
}

void tst_VCPVControl::borrada()
{
    EligeClase();
    const auto pControl = Abre();
    pControl->SelectDir(20);
    // Only tells the control that a record is gone. Nothing is deleted on the server.
    pControl->onFichaBorrada(20);
    QCOMPARE(pControl->GetDirActual(), 19u);              // now the last record
    pControl->onFichaBorrada(4);
    // Record 4 was above the current one, so the positions move up by one but the current record
    // stays the same.
    QCOMPARE(pControl->GetDirActual(), 19u);
    pControl->onFichaAgregada(0);                          // 0: the form has stored only other records
    pControl->onFichaAgregada(4);
    QCOMPARE(pControl->GetDirActual(), 4u);
    // 20 records less two removed and one added again. The call with 0 adds nothing.
    QCOMPARE(pControl->listSize(), 19);
}

// A list that is open when the desktop changes to a dark theme stays readable: its names,
// or the cells, titles and totals of a grid.
void tst_VCPVControl::temaOscuro()
{
    EligeClase();
    const bool bRejilla = m_pLista->GetTipo() == EMITipoMapObjeto::Rejilla;
    if (bRejilla) {
        SetPieActivoRejilla(m_pLista, true);
        // Dark colours of the application's own, which would be hard to read on a dark background
        // if they were used as they are.
        SetColorCuerpoColumna(GetColumnaRejilla(m_pLista, 0), VCColor(QColor(Qt::darkRed)));
        SetColorTextoCabeceraColumna(GetColumnaRejilla(m_pLista, 0), VCColor(QColor(Qt::darkBlue)));
    }
    const auto pControl = Abre();
    // Created after the control, because the change of theme has to reach a list that is already
    // open. The events that follow let the control adapt.
    const TemaOscuro tema;
    QCoreApplication::processEvents();
    QWidget const *pVista = pControl->GetWidgetMain();
    // Read after the change, so it is the new background and not the light one.
    const QColor fondo = pVista->palette().color(QPalette::Base);
    QVERIFY(SeLee(pVista->palette().color(QPalette::Text), fondo));
    if (!bRejilla)
        return;
    auto const *pRejilla = static_cast<QTableView const *>(pVista);
    auto const *pPie = pControl->findChild<VCFootView *>();
    const auto tinta = [](QVariant const &valor) { return valor.value<QColor>(); };
    QVERIFY(SeLee(tinta(pRejilla->model()->index(0, 0).data(Qt::ForegroundRole)), fondo));
    // Titles and totals are painted on the button colour, so they are compared with that and not
    // with the background of the cells.
    QVERIFY(SeLee(tinta(pRejilla->model()->headerData(0, Qt::Horizontal, Qt::ForegroundRole)), pRejilla->horizontalHeader()->palette().color(QPalette::Button)));
    QVERIFY(SeLee(tinta(pPie->model()->headerData(pPie->count() - 1, Qt::Horizontal, Qt::ForegroundRole)), pPie->palette().color(QPalette::Button)));
}

// --- Events ------------------------------------------------------------------------------------------------------------

void tst_VCPVControl::parametros()
{
    Maneja(Signal::TeclaPulsada, "SetVariableLocal | N | N + 1");
    // Adds 10 where the key handler adds 1, so the sum shows how often each one ran.
    Maneja(Signal::ItemCambioSeleccionado, "SetVariableLocal | N | N + 10");
    const auto pControl = Abre();
    auto *pVista = pControl->findChild<QListView *>();
    QVERIFY(pVista->hasFocus());
    const int nAntes = Variable(*pControl, "N").toInt();  // getting the focus selects the first record
    QKeyEvent tecla(QEvent::KeyPress, Qt::Key_F9, Qt::ShiftModifier);
    // Delivered directly to the view, and the handler has run when the call returns.
    QCoreApplication::sendEvent(pVista, &tecla);
    QCOMPARE(Variable(*pControl, "N").toInt(), nAntes + 1);
    QStringList elementos;
    for (int i = 0; i < 6; i++)
        elementos.append(Variable(*pControl, "EVENT_PARAMS", i));
    // The second element is the key code. With only Shift held, the third is 1 and the next two
    // are 0. The sixth is empty, so the joined text ends with a comma.
    QCOMPARE(elementos.join(','), QString("2,%1,1,0,0,").arg(int(Qt::Key_F9)));
    pControl->SetCurrentPundir(7);
    // One key and one change of selection since nAntes: 1 + 10 = 11.
    QCOMPARE(Variable(*pControl, "N").toInt(), nAntes + 11);
    // The new event has replaced the parameters of the key, and this element is now the new
    // position.
    QCOMPARE(Variable(*pControl, "EVENT_PARAMS", 1), QString("7"));
}

void tst_VCPVControl::veto()
{
    // A handler that returns No stops the key before the view uses it. Otherwise Down would move
    // from row 2 to row 3.
    Maneja(Signal::TeclaPulsada, "SetRetornoProcesoNo");
    const auto pControl = Abre();
    pControl->SetCurrentPundir(2);
    QTest::keyClick(pControl->findChild<QListView *>(), Qt::Key_Down);
    QCOMPARE(pControl->currentSelect(), 2);
}

// Changes that a handler makes to the list are shown. The events that these changes cause call no handler.
void tst_VCPVControl::manejadorMueveYCambia()
{
    Maneja(Signal::TeclaPulsada, "SetVariableLocal | N | N + 1\nInvertirLista");
    Maneja(Signal::ListaCambiada, "SetVariableLocal | N | N + 100");
    const auto pControl = Abre();
    // Opening the list may already have called a handler, so the value is compared with the one
    // before the key.
    const QString szAntes = Variable(*pControl, "N");
    QTest::keyClick(pControl->findChild<QListView *>(), Qt::Key_F9);
    QCOMPARE(Textos(*pControl).first(), QString("Cliente 20"));
    // InvertirLista changes the list while a handler runs, so the second handler isn't called. If
    // it were, N would grow by 101 instead of 1.
    QCOMPARE(Variable(*pControl, "N").toInt(), szAntes.toInt() + 1);
}

void tst_VCPVControl::manejadorCierra()
{
    const auto pControl = Abre();
    QPointer<QListView> pVista = pControl->findChild<QListView *>();
    // The handler deletes this control itself, so the unique pointer gives it up. The other
    // control stays open meanwhile.
    auto *pOtro = Abre().release();
    pVista = pOtro->findChild<QListView *>();
    connect(pOtro, QOverload<Signal, QWidget *, QEvent *, bool *>::of(&VCPVControl::signalPVC), this, [&](Signal eSignal) {
        // The control is destroyed in the middle of its own event. Code that runs after the signal
        // must not touch its members or its view.
        if (eSignal == Signal::TeclaPulsada)
            delete std::exchange(pOtro, nullptr);
    });
    QKeyEvent tecla(QEvent::KeyPress, Qt::Key_F9, Qt::NoModifier);
    // Only the press is sent. A full key click would also send a release to a view that no longer
    // exists.
    QCoreApplication::sendEvent(pVista, &tecla);
    // The view is a child of the control, so its QPointer must have become null as well.
    QVERIFY(!pOtro && !pVista);
}

void tst_VCPVControl::preInicializacion()
{
    // A No before the control is set up cancels the opening, and Abre() gets no control.
    Maneja(Signal::PreInicializacion, "SetRetornoProcesoNo");
    QVERIFY(!Abre());
}

// Instructions in a view's handler work on this view.
void tst_VCPVControl::instrucciones_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("primero");                 // first record in the list afterwards
    QTest::addColumn<QString>("n");
    QTest::addColumn<bool>("habilitado");
    // The empty name means the view of the handler itself. With 0 the block works on the view's
    // own list, so the inversion is seen there.
    QTest::newRow("records of the view") << QByteArray("InterfazProcesar | | 0\n  InvertirLista") << "Cliente 20" << "0" << true;
    // With 1 the block gets a separate list of the selected records. It has one record, so N is 1,
    // and the view keeps its order.
    QTest::newRow("selected records") << QByteArray("InterfazProcesar | | 1\n  InvertirLista\n  SetVariableLocal | N | sysListSize") << "Cliente 1" << "1" << true;
    QTest::newRow("selection") << QByteArray("InterfazObtenerMultiSeleccion | \n  SetVariableLocal | N | sysListSize") << "Cliente 1" << "1" << true;
    // N starts at 5 so that the 0 must come from the question whether the view is enabled.
    QTest::newRow("disabled, and asked") << QByteArray("SetVariableLocal | N | 5\nInterfazDeshabilitar | \nInterfazEstaHabilitado | | N") << "Cliente 1" << "0" << false;
    QTest::newRow("its variables") << QByteArray("InterfazSetVariableLocal | | N | 7") << "Cliente 1" << "7" << true;
    // No control has these names, so the block is skipped and N stays 0. cleanup() also proves
    // that no message is given.
    QTest::newRow("nobody there") << QByteArray("InterfazOcultar | NADA\nInterfazProcesar | .A.NADA | 0\n  SetVariableLocal | N | 9") << "Cliente 1" << "0" << true;
}

void tst_VCPVControl::instrucciones()
{
    QFETCH(QByteArray, proceso);
    Maneja(Signal::TeclaPulsada, proceso);
    const auto pControl = Abre();
    // Selects exactly one record, which the rows about selected records count on.
    pControl->SetCurrentPundir(0);
    QTest::keyClick(pControl->GetWidgetMain(), Qt::Key_F9);
    // Waits until the view has all its records again before the first one is read.
    QTRY_COMPARE(Textos(*pControl).size(), 20);
    QTEST(Textos(*pControl).first(), "primero");
    QTEST(Variable(*pControl, "N"), "n");
    QTEST(pControl->GetWidgetMain()->isEnabled(), "habilitado");
}

void tst_VCPVControl::lupa()
{
    const auto pControl = Abre();
    VCMapObjeto *pLupa = Nuevo(EMITipoMapObjeto::Lupa);
    // In a filter "|" means or, so two of the twenty names match.
    pLupa->SetDataPropiedad(FilaLupa::FormulaFiltro, VCFormula("#NAME = \"Cliente 5\" | #NAME = \"Cliente 6\""));
    bool bOK = false;
    const std::unique_ptr<VCProcesador> pSalida(EjecutarObjeto(pLupa, pControl->GetProcesadorInterno(), bOK, nullptr));
    QVERIFY(bOK);
    QCOMPARE(static_cast<VCProcesadorLista *>(pSalida.get())->GetTabladir().GetCuenta(), 2u);
    // The result is a new list, and the control goes on showing its 20 records.
    QCOMPARE(pControl->listSize(), 20);
}

// An object that can't be shown here causes a message. Nothing else opens in its place.
void tst_VCPVControl::noOfrecidos()
{
    const auto pControl = Abre();
    // A form can't show a list.
    for (const EMITipoMapObjeto eTipo : {EMITipoMapObjeto::Constante, EMITipoMapObjeto::Formulario}) {
        VCMapObjeto *pObjeto = m_pCaja->NewObjeto(eTipo);
        // Works on a copy, because making the form its main object would otherwise change the data
        // of the open control.
        const std::unique_ptr<VCProcesador> pContexto(pControl->GetProcesadorInterno()->DuplicarProcesador());
        if (eTipo == EMITipoMapObjeto::Formulario)
            pContexto->InitObjetoMain(pObjeto);
        // Starts as true, so the check fails if the call forgets to report the error.
        bool bOK = true;
        QVERIFY(!EjecutarObjeto(pObjeto, pContexto.get(), bOK, nullptr) && !bOK);
        QCOMPARE(m_avisos.size(), 1);
        m_avisos.clear();
    }
    // These commands need a main window.
    for (const EMIComandoAction eComando : {EMIComandoAction::PaginaWeb, EMIComandoAction::VentanaCascada}) {
        VCMapObjeto *pAccion = Nuevo(EMITipoMapObjeto::Action);
        SetComandoAction(pAccion, eComando);
        // The action returns true although the command can't work here, so the message is the only
        // sign of it.
        QVERIFY(pControl->RunAction(pAccion));
        QCOMPARE(std::exchange(m_avisos, {}).size(), 1);
    }
    // There is no table with this name, so no control can be created.
    auto *pSinTabla = new VCProcesadorListaClient(m_cliente.pDatos, VCIdentificadorPrimario("NADIE"));
    pSinTabla->InitObjetoMain(m_pLista);
    QVERIFY(!VCPVControl::CrearPVC(pSinTabla, false, nullptr, nullptr));
    QCOMPARE(std::exchange(m_avisos, {}).size(), 1);
}

// A stock menu inside an application's menu works on the list that shows it.
void tst_VCPVControl::menuPropio()
{
    VCMapObjeto *pMenu = m_pCaja->NewObjeto(EMITipoMapObjeto::Menu), *pLanzador = pMenu->NewObjeto(EMITipoMapObjeto::LanzadorAction);
    SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::MenuEnStock);
    pLanzador->SetDataPropiedad(FilaLanzadorAction::MenuEnStock, static_cast<signed char>(EMIMenuStockLanzadorAction::Lista));
    const auto pControl = Abre();
    QMenu ajeno;
    // Stands for the stock menu of another window. The control must put its own menu into the new
    // one and leave the registered one in place.
    SetMenuEnStock(EMIMenuStockLanzadorAction::Lista, &ajeno);
    QMenu const *pStock = pControl->CreateMenu(pMenu)->actions().first()->menu();
    QCOMPARE(GetMenuEnStock(EMIMenuStockLanzadorAction::Lista), &ajeno);
    QVERIFY(pStock && pStock != &ajeno);
    // The first command of the list menu inverts the order, so "Cliente 20" comes first if the
    // menu works on this control.
    pStock->actions().first()->trigger();
    QTRY_COMPARE(Textos(*pControl).first(), QString("Cliente 20"));
}

void tst_VCPVControl::partir()
{
    const auto pControl = Abre();
    // All 20 records would stay in the view and none would be left for a second list, so there is
    // no result.
    QVERIFY(!pControl->CreateProcesador_Partir(20));
    const std::unique_ptr<VCProcesadorLista> pResto(pControl->CreateProcesador_Partir(15));
    // The view keeps 15 records and the other 5 go to the new list, which the caller owns.
    QCOMPARE(int(pResto->GetTabladir().GetCuenta()), 5);
    // The rest keeps the same list object, so it can be shown in the same way.
    QCOMPARE(pResto->m_pMOMain, m_pLista);
    QCOMPARE(Textos(*pControl).last(), QString("Cliente 15"));
    pControl->SelectDir(3);
    const std::unique_ptr<VCProcesadorLista> pElegidos(pControl->CreateProcesadorMultiseleccion());
    QCOMPARE(pElegidos->GetTabladir().GetDir(0), 3u);
}

// --- Transaction -------------------------------------------------------------------------------------------------------

void tst_VCPVControl::transaccion()
{
    // Declared in this order because the child is destroyed first and so doesn't hold a pointer to
    // a dead parent.
    const auto pPadre = Abre(), pHijo = Abre();
    // This link is what lets the child join the transaction of its parent instead of opening its
    // own.
    pHijo->m_pPVCPadre = pPadre.get();
    // The second call only opens a nested level. Both levels share one transaction number.
    QVERIFY(pPadre->IniciarTransaccion("una") && pPadre->IniciarTransaccion("dos"));
    const unsigned int nTransaccion = pPadre->GetTransaccionEnCurso();
    QVERIFY(nTransaccion && pHijo->GetTransaccionEnCurso() == nTransaccion);
    VCRegistro registro = m_cliente.Nuevo("En transacción", 500);
    QVERIFY(m_cliente.pDatos->AgregarRegistro(nTransaccion, &registro));

    // The transaction isn't ended by a child control that has joined it, nor by the end of a nested level.
    QVERIFY(pHijo->IniciarTransaccion("tres") && pHijo->FinalizarTransaccion() && pHijo->AbortarTransaccion());
    // Closes "dos". The level "una" is still open, so nothing is committed yet.
    QVERIFY(pPadre->FinalizarTransaccion());
    QCOMPARE(pPadre->GetTransaccionEnCurso(), nTransaccion);
    // An abort ends all levels at once and rolls the record back, unlike an end, which closes one
    // level.
    QVERIFY(pPadre->AbortarTransaccion());
    QCOMPARE(pHijo->GetTransaccionEnCurso(), 0u);
    QVERIFY(m_cliente.Nombre(registro.m_nDir).isEmpty());

    // After the rollback no nested level is left over, so the next transaction is committed at its end.
    QVERIFY(pPadre->IniciarTransaccion("cuatro"));
    registro = m_cliente.Nuevo("Confirmado", 501);
    QVERIFY(m_cliente.pDatos->AgregarRegistro(pPadre->GetTransaccionEnCurso(), &registro));
    QVERIFY(pPadre->FinalizarTransaccion());
    QCOMPARE(pPadre->GetTransaccionEnCurso(), 0u);
    // This record stays on the server after the test, and cadena() counts it.
    QCOMPARE(m_cliente.Nombre(registro.m_nDir), QString("Confirmado"));
}

void tst_VCPVControl::transaccionDeshecha()
{
    const auto pPadre = Abre(), pHijo = Abre();
    pHijo->m_pPVCPadre = pPadre.get();
    QVERIFY(pPadre->IniciarTransaccion("Alta ficha") && pHijo->IniciarTransaccion("otra"));
    // The child is told, but the message must name the transaction that the parent opened first,
    // not the child's own level.
    pHijo->TransaccionDeshecha();
    QCOMPARE(m_avisos, QStringList {QString::fromUtf8("La transacción Alta ficha ha sido deshecha")});
    m_avisos.clear();
    // The transaction is already gone, yet each control still closes the level it opened. The
    // result false tells it that nothing was stored.
    QVERIFY(!pHijo->FinalizarTransaccion());
    QVERIFY(!pPadre->FinalizarTransaccion());
    // After both levels are closed, the parent can open and commit a new transaction.
    QVERIFY(pPadre->IniciarTransaccion("de nuevo") && pPadre->FinalizarTransaccion());
}

// A process that an action starts can write a record that the control has locked. It is
// rolled back with the control's transaction.
void tst_VCPVControl::accionEnTransaccion()
{
    const auto pControl = Abre();
    VCMapObjeto *pProceso = Nuevo(EMITipoMapObjeto::Proceso), *pAccion = Nuevo(EMITipoMapObjeto::Action);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    EscribeProceso(pProceso, "RecorrerListaLecturaEscritura\n  ModificarCampo | LIMITE | 777");
    // The action refers to the process by its full identifier, so the process has to be complete
    // only when the action runs.
    SetIdObjetosAction(pAccion, {VCIdentificadorTotal(EMITipoMapObjeto::Proceso, pProceso->GetFullID())});
    QVERIFY(pControl->IniciarTransaccion("una"));
    VCRegistro registro(m_cliente.pTabla);
    registro.m_nDir = 5;
    // The record is locked by the control's transaction. A process with a transaction of its own
    // couldn't write it.
    QVERIFY(m_cliente.pDatos->LockLeerRegistro(pControl->GetTransaccionEnCurso(), &registro));
    QVERIFY(pControl->RunAction(pAccion));
    QCOMPARE(m_cliente.Limite(5), 777);
    QVERIFY(pControl->AbortarTransaccion());
    // The change made by the process has gone with the rollback, and the limit is again the 100 it
    // had before.
    QCOMPARE(m_cliente.Limite(5), 100);

    // A process that needs other data causes a message.
    QCOMPARE(m_avisos, QStringList());
    // The control offers a list, but the process now wants a single record, so it can't run.
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pControl->RunAction(pAccion);
    QVERIFY2(m_avisos.size() == 1 && m_avisos.first().contains("trabaja con una ficha"), qPrintable(m_avisos.join('/')));
    m_avisos.clear();
}

// --- Searches and lists of objects -------------------------------------------------------------------------------------

struct Componente
{
    char const *szIndice;
    EMIModoComponenteBusqueda eModo;
    // Each limit is the text of a formula. A constant text therefore needs its own quotes inside
    // the string.
    QStringList desde, hasta;
    // Cruzar keeps only the records that are also in the result so far.
    EMIMezclaComponenteBusqueda eMezcla = EMIMezclaComponenteBusqueda::Cruzar;
};
// Needed to put the list into a data column and to fetch it again.
Q_DECLARE_METATYPE(QList<Componente>)

void tst_VCPVControl::busqueda_data()
{
    using M = EMIModoComponenteBusqueda;
    using Z = EMIMezclaComponenteBusqueda;
    QTest::addColumn<QList<Componente>>("componentes");
    QTest::addColumn<QString>("filtro");
    QTest::addColumn<int>("halladas");                    // -1: the search fails
    // The limits are compared as text and both are included: "Cliente 1" and "Cliente 10" to
    // "Cliente 19" make 11. "Cliente 2" comes after them all.
    const Componente todos {"ID", M::TodoElFichero, {}, {}}, unos {"NAME", M::EntreLimites, {"\"Cliente 1\""}, {"\"Cliente 19\""}};
    // A search without components succeeds with an empty list, which isn't the same as a failure.
    QTest::newRow("without components") << QList<Componente>() << "" << 0;
    QTest::newRow("between limits") << QList<Componente> {unos} << "" << 11;
    // The value must equal a whole part of the key. No name is just "Cliente", so nothing is
    // found, while "Cliente 7" in the next row finds one.
    QTest::newRow("left part of a key is a whole part") << QList<Componente> {{"NAME", M::ParteIzquierdaClave, {"\"Cliente\""}, {}}} << "" << 0;
    QTest::newRow("left part") << QList<Componente> {{"NAME", M::ParteIzquierdaClave, {"\"Cliente 7\""}, {}}} << "" << 1;
    QTest::newRow("both") << QList<Componente> {todos, unos} << "" << 11;
    // "Cliente 12" is among the 11 found first, so taking it away leaves 10.
    QTest::newRow("the first but the second") << QList<Componente> {unos, {"NAME", M::ParteIzquierdaClave, {"\"Cliente 12\""}, {}, Z::Quitar}} << "" << 10;
    // "Cliente 7" is outside the limits, so it is added to the 11.
    QTest::newRow("either") << QList<Componente> {unos, {"NAME", M::ParteIzquierdaClave, {"\"Cliente 7\""}, {}, Z::Anadir}} << "" << 12;
    // The filter works on the 11 records that the component has found.
    QTest::newRow("filtered") << QList<Componente> {unos} << "#NAME = \"Cliente 11\"" << 1;
    QTest::newRow("unknown index") << QList<Componente> {{"NADA", M::TodoElFichero, {}, {}}} << "" << -1;
}

// Keeps the order of the texts, and an empty list gives no limits at all.
static VCListaFormulas Formulas(QStringList const &textos)
{
    VCListaFormulas formulas;
    for (QString const &szTexto : textos)
        formulas.append(VCFormula(szTexto));
    return formulas;
}

void tst_VCPVControl::busqueda()
{
    QFETCH(QList<Componente>, componentes);
    QFETCH(QString, filtro);
    VCMapObjeto *pBusqueda = Nuevo(EMITipoMapObjeto::Busqueda);
    pBusqueda->SetDataPropiedad(FilaBusqueda::FormulaFiltro, VCFormula(filtro));
    for (Componente const &componente : qAsConst(componentes)) {
        VCMapObjeto *pComponente = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
        SetIndiceComponenteBusqueda(pComponente, VCIdentificadorPrimario(componente.szIndice));
        SetModoComponenteBusqueda(pComponente, componente.eModo);
        SetMezclaComponenteBusqueda(pComponente, componente.eMezcla);
        pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteInicial, Formulas(componente.desde));
        pComponente->SetDataPropiedad(FilaComponenteBusqueda::LimiteFinal, Formulas(componente.hasta));
    }
    // A search finds its records itself, so the context only needs the root and has no data of its
    // own.
    VCProcesadorSinOrigenClient contexto(m_cliente.pRaiz, pBusqueda);
    bool bOK = false;
    const std::unique_ptr<VCProcesador> pSalida(EjecutarObjeto(pBusqueda, &contexto, bOK, nullptr));
    // The flag and the result must agree: a failed search gives no list, and a good one gives a
    // list even if it is empty.
    QCOMPARE(bOK, bool(pSalida));
    QTEST(pSalida ? int(static_cast<VCProcesadorLista *>(pSalida.get())->GetTabladir().GetCuenta()) : -1, "halladas");
}

// Each object gets the result of the one before it.
void tst_VCPVControl::cadena()
{
    struct Metralleta : VCMetralleta
    {
        using VCMetralleta::VCMetralleta;
        // Takes the place of opening a window: it notes how many records would be shown, or -1 if
        // it isn't a list. It owns the data it gets and so deletes it.
        void LanzarPVC(VCProcesador *pProcesador) override
        {
            auto const *pLista = qobject_cast<VCProcesadorLista *>(pProcesador);
            lanzados.append(pLista ? int(pLista->GetTabladir().GetCuenta()) : -1);
            delete pProcesador;
        }
        QList<int> lanzados;
    };
    VCMapObjeto *pBusqueda = Nuevo(EMITipoMapObjeto::Busqueda), *pComponente = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
    SetIndiceComponenteBusqueda(pComponente, VCIdentificadorPrimario("ID"));
    const VCIdentificadorTotal busqueda(EMITipoMapObjeto::Busqueda, pBusqueda->GetFullID()), lista(EMITipoMapObjeto::ListView, m_pLista->GetFullID());
    const VCIdentificadorTotal nada(EMITipoMapObjeto::ListView, VCIdentificadorRef());
    // The 20 clients of initTestCase() and the one that transaccion() has committed. The count
    // relies on that test having run before this one.
    const int nTodos = int(m_cliente.pRaiz ? 21 : 0);
    Metralleta metralleta(nullptr, m_cliente.pRaiz);
    // The search passes its records to the first list, and that list passes them on to the second,
    // so two windows get the same 21.
    metralleta.DispararObjetos({busqueda, lista, lista}, nullptr);
    QCOMPARE(metralleta.lanzados, QList<int>({nTodos, nTodos}));
    metralleta.DispararObjetos({lista}, nullptr);         // there are no records to show
    // The middle reference is empty and the chain stops there, so the last list isn't opened and
    // the count stays at 2.
    metralleta.DispararObjetos({busqueda, nada, lista}, nullptr);
    QCOMPARE(metralleta.lanzados.size(), 2);
    // Without windows the last result comes back to the caller, who owns it, instead of going to
    // LanzarPVC().
    const std::unique_ptr<VCProcesador> pSalida(metralleta.DispararObjetosSinWidgets({busqueda, lista}, nullptr));
    QVERIFY(qobject_cast<VCProcesadorLista *>(pSalida.get()));
    VCMapObjeto *pInforme = Nuevo(EMITipoMapObjeto::Informe);                // printing it would end the run
    SetSalidaInforme(pInforme, EMISalidaInforme::ImpresoraPorDefecto);
    const VCIdentificadorTotal informe(EMITipoMapObjeto::Informe, pInforme->GetFullID());
    // The data for the report comes back and nothing is printed.
    QVERIFY(std::unique_ptr<VCProcesador>(metralleta.DispararObjetosSinWidgets({busqueda, informe}, nullptr)));
    QCOMPARE(metralleta.lanzados.size(), 2);
}

QTEST_MAIN(tst_VCPVControl)
#include "tst_vcpvcontrol.moc"
