// A button is pressed with its shortcut, which doesn't move the focus, while a cell of an order's line is still open.
// Tested in each view that can show an order.
#include "catalogue/frames/action.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "catalogue/forms/control.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/views/multipanel.h"
#include "catalogue/views/multivista.h"
#include "controls/formblock/vcpvcontrolblocformularios.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "forms/vcpvcontrolformulario.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "gridkit/grid.h"
#include "gridkit/gridviewbase.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorfichaclient.h"
#include "road/listasprueba.h"
#include "records/vcclientficha.h"
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QTabBar>
#include <QTextEdit>
#include <QTreeView>

using T = EMITipoMapObjeto;

// Each test opens an order with Abre(), types into its first line with Escribe(), and presses a
// button with Pulsa(), which leaves the cell open just as a shortcut does. Results are checked
// from three sides: Total() reads the form's record in memory, Cantidad() reopens the order, and a
// second client reads what is stored. All tests share one client, one server and the catalogue
// objects made in initTestCase(). So a test that stores a change, swaps a button's process or
// kills the server has to leave a state that the later tests can work with.
class tst_LineaAbierta : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs these slots in the order of their declaration, each once per row of its _data
    // slot, with cleanup() after each row. The order matters, since stored values stay for the
    // later tests.
    void initTestCase();
    void boton_data();
    void boton();
    // The same orders that boton() has already changed. reinicio() therefore writes its own
    // quantity first and compares with that.
    void reinicio_data() { boton_data(); }
    void reinicio();
    void sinServidor();
    void cambiadaTrasReinicio();
    void lineaCambiadaTrasReinicio();
    void comandosTrasReinicio();
    void lineaParaOtraOrden();
    void unaLineaTrasOtra();
    void unaCeldaTrasOtra_data() { aceptada_data(); }
    void unaCeldaTrasOtra();
    void ordenNuevaPerdida();
    void procesoEnOrdenPerdida();
    void cerradaConProceso();
    void totalAlMomento_data();
    void totalAlMomento();
    void cerradaMientras();
    void pestanaEnPaneles();
    void sinGuardar();
    void filasQueQuedan();
    void aceptada_data()
    {
        // Quedan() comes first because it adds the column that the row needs. Together they give
        // block 41, multiview 42 and panels 43.
        Quedan();
        QTest::newRow("panels") << 43;
    }
    void aceptada();
    void clienteCancelado_data() { aceptada_data(); }
    void clienteCancelado();
    // Both views have a list of orders beside the form, and the test tries to move in that list to
    // another order.
    void rechazada_data() { Quedan(); }
    void rechazada();
    void precioDeSuCliente_data() { ConFormulario(); }
    void precioDeSuCliente();
    void cancelaRechazada_data() { ConFormulario(); }
    void cancelaRechazada();
    void dejadaTrasConflicto();
    void sinOrden();
    void cleanup();
    // Drops the client before the destructor of m_cliente destroys the rest.
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    static void Quedan();                                 // test rows: views that stay open after "Aceptar"
    // The rows of aceptada_data() plus a plain form, which may be gone after "Aceptar" or
    // "Cancelar". Tests with these rows can't expect the form to exist after either button.
    void ConFormulario()
    {
        aceptada_data();
        QTest::newRow("form") << 44;
    }
    VCMapObjeto *Nuevo(T eTipo) const;
    VCPVControlFormulario *Abre(QString const &szVista, unsigned int nOrden);
    void Escribe(VCPVControlFormulario *pOrden, QString const &szCantidad) const;      // into the first line, and leaves the cell open
    QString Pulsa(VCPVControlFormulario *pOrden, QString const &szBoton) const;
    double Total(VCPVControlFormulario *pOrden) const;
    QString Cantidad(unsigned int nOrden);
    void Reinicia();

    // Window, client and server for all tests. A test that kills the server must start it again,
    // or the following ones have nothing to connect to.
    ListasPrueba m_cliente;
    // Takes an order and passes the same order on. The multiview and the panels use it to get from
    // their list to the form.
    VCMapObjeto *m_pProceso = nullptr;
    // Stands in for REJ_LINEAS in the "advanced" view. Its single column is the quantity.
    VCMapObjeto *m_pAvanzada = nullptr;
};

// Closes what a failed test has left open. Answers "No" to saving an order, and "Yes" to closing it although changes are lost.
void tst_LineaAbierta::cleanup()
{
    // Two rounds, because one answer doesn't fit both questions: "No" closes an order that could
    // be saved, and "Yes" one whose changes are lost. Each round has its own Avisos, so its answer
    // ends with that round.
    for (const auto eRespuesta : {QMessageBox::No, QMessageBox::Yes}) {
        const Avisos avisos(eRespuesta);
        m_cliente.CierraVistas();
    }
}

// Creates a catalogue object in the box of CAS_EQUIPO and ties it to the table of F_ORDEN. Callers
// that work on another table set it again afterwards. The cast isn't checked, so eTipo must be a
// type whose class derives from VCMapObjDeTabla.
VCMapObjeto *tst_LineaAbierta::Nuevo(T eTipo) const
{
    VCMapObjeto *pOrden = ListasPrueba::Objeto(T::Formulario, "F_ORDEN");
    auto *pObjeto = static_cast<VCMapObjDeTabla *>(ListasPrueba::Objeto(T::Casillero, "CAS_EQUIPO")->GetCaja()->NewObjeto(eTipo));
    pObjeto->SetTablaAsociada(GetIDTablaAsociada(pOrden));
    return pObjeto;
}

void tst_LineaAbierta::initTestCase()
{
    // If this fails, Qt Test runs none of the test functions.
    QVERIFY(m_cliente.AbreMuestras());
    // Some tests click at the centre of a cell or a tab, which has to lie in the visible part of
    // the window.
    m_cliente.Ventana()->resize(1200, 800);
    // Gives "Imprimir" a process that walks through the order's lines and changes nothing. Total()
    // depends on it: reading the lines makes the form store an open line first.
    ListasPrueba::ImprimirEjecuta("CargarHistorico | LINEAS\n RecorrerListaSoloLectura\n  Rem");
    m_pProceso = Nuevo(T::Proceso);
    // Record in, record out: AddFichaSalida hands on the order that came in, so the next view
    // shows the order selected in the list.
    m_pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    m_pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    m_pProceso->SetDataPropiedad(FilaProceso::TablaDestino, ListasPrueba::Objeto(T::Tabla, "ORDENES")->GetFullID());
    EscribeProceso(m_pProceso, "AddFichaSalida");
    m_pAvanzada = Nuevo(T::TitanGrid);
    // Nuevo() has tied the grid to the table of orders, but it shows lines.
    static_cast<VCMapObjDeTabla *>(m_pAvanzada)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "LINEAS")->GetFullID());
    VCMapObjeto *pCantidad = m_pAvanzada->NewObjeto(T::TitanCol);
    SetContenidoCuerpoTitanCol(pCantidad, VCFormula("#CANTIDAD"));
    SetEditorTitanCol(pCantidad, EMIEditorTitalCol::Auto);
    SetEditorFocusPolicyTitanCol(pCantidad, 512);         // the editor opens with F2
    // What Escribe() types must replace the old quantity and not be added to it.
    SetEditorAutoSelectTitanCol(pCantidad, true);
}

void tst_LineaAbierta::boton_data()
{
    QTest::addColumn<int>("orden");
    int nOrden = 30;
    // Gives form 30, block 31, multiview 32, panels 33 and advanced 34. With an order of its own,
    // no view finds a quantity that another one has stored.
    for (char const *pszVista : {"form", "block", "multiview", "panels", "advanced"})
        QTest::newRow(pszVista) << nOrden++;
}

// Opens the order in the view named by the test row and returns the form inside it. "form" and
// "advanced" take the same path at the end and differ in the grid for the lines. The catalogue has
// to be changed before the view opens, since the view is built from it.
VCPVControlFormulario *tst_LineaAbierta::Abre(QString const &szVista, unsigned int nOrden)
{
    VCMapObjeto *pFormulario = ListasPrueba::Objeto(T::Formulario, "F_ORDEN");
    VCMapObjeto *pVista = ListasPrueba::Objeto(T::Formulario, "S_LINEAS")->GetObjeto(T::Control, VCIdentificadorPrimario("VISTA"));
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosControl(pVista, ids);
    // The control's first id is the process that loads the lines, the second the grid that shows
    // them. It is set on each call, so that the grid of an "advanced" row doesn't remain for the
    // next test.
    ids[1] = IdTotal(szVista == "advanced" ? m_pAvanzada : ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS"));
    SetIdObjetosControl(pVista, ids);
    VCTabladir fichas;
    fichas.Add(nOrden);
    // A second order, so that views with a list have somewhere else to go. rechazada() tries to
    // select it.
    fichas.Add(100);
    if (szVista == "block") {
        VCMapObjeto *pBloc = Nuevo(T::BlocFormularios);
        SetFormularioBlocFormularios(pBloc, pFormulario->GetFullID());
        return static_cast<VCPVControlBlocFormularios *>(m_cliente.Abre(pBloc, fichas))->GetFormulario();
    }
    if (szVista == "multiview") {
        VCMapObjeto *pCadena = Nuevo(T::MultiVista);
        // Level 0 is the list of orders, level 1 the form, and the process of level 0 leads from
        // one to the other.
        SetIdObjetoMultiVista(pCadena, 0, IdTotal(ListasPrueba::Objeto(T::Rejilla, "ESL_ORDENES")));
        SetIdProcesoMultiVista(pCadena, 0, m_pProceso->GetFullID());
        SetIdObjetoMultiVista(pCadena, 1, IdTotal(pFormulario));
        return m_cliente.Abre(pCadena, fichas)->findChild<VCPVControlFormulario *>();
    }
    if (szVista == "panels") {
        VCMapObjeto *pPaneles = Nuevo(T::Multipanel);
        SetProcesoMultipanel(pPaneles, m_pProceso->GetFullID());
        SetIdObjetoPVCMultipanel(pPaneles, IdTotal(pFormulario));
        // The wanted order was added to the list first, so it is in panel 0.
        return static_cast<VCPVControlFormulario *>(static_cast<VCPVControlMultiPanel *>(m_cliente.Abre(pPaneles, fichas))->GetPVCPanel(0));
    }
    // Without a list around it, the form needs a record processor that has already read the order.
    auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, GetIDTablaAsociada(pFormulario));
    pFicha->InitObjetoMain(pFormulario);
    pFicha->GetFicha()->Leer(nOrden);
    m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
    // The view just added is the current one, so Control() returns its form.
    return static_cast<VCPVControlFormulario *>(m_cliente.Control());
}

void tst_LineaAbierta::Escribe(VCPVControlFormulario *pOrden, QString const &szCantidad) const
{
    // A widget gets the keyboard focus only in the active window. Otherwise focusWidget() could be
    // null or belong to something else.
    QApplication::setActiveWindow(m_cliente.Ventana());
    if (auto *pAvanzada = pOrden->findChild<VCPVControlTitanGrid *>()) {
        // This grid has its own focused row and column, and F2 opens the editor there. The editor
        // then has the focus, so the keys are sent to whatever widget has it.
        pAvanzada->setFocus();
        pAvanzada->GetGrid()->rootView()->setFocusedColumnIndex(0);
        pAvanzada->GetGrid()->rootView()->setFocusedRowIndex(0);
        ListasPrueba::Tecla(Qt::Key_F2);
        QTest::keyClicks(QApplication::focusWidget(), szCantidad);
        return;
    }
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    // Column 2 is the quantity, the same cell that Cantidad() reads.
    pLineas->editItem(0, 2);
    // The editor may appear only after some events have been processed, so this waits for it.
    // Nothing here ends the edit: the open cell is what the tests are about.
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), szCantidad);
}

// Presses a button and returns the text of the messages that appeared, empty if there were none.
// click() calls the button's code without moving the focus, which is the point of these tests: the
// cell gets no focus-out that would end its edit.
QString tst_LineaAbierta::Pulsa(VCPVControlFormulario *pOrden, QString const &szBoton) const
{
    // Must exist before the click, because click() runs the button's code at once and a message
    // may already open there.
    const Avisos avisos;
    Boton(pOrden, szBoton)->click();
    // Gives messages and actions that come through the event loop time to happen.
    QTest::qWait(50);
    return avisos.Textos();
}

// Returns the stored quantity of the order's first line; empty if it can't be read.
QString tst_LineaAbierta::Cantidad(unsigned int nOrden)
{
    // A newly opened form reads the line again, so the result doesn't come from a view that still
    // holds typed text.
    auto const *pLineas = Abre("form", nOrden)->findChild<VCPVControlRejilla *>()->GetModelo();
    QString szCantidad;
    // The cell shows "..." until its row has arrived. The condition also keeps the last text read,
    // which is the result once the wait succeeds.
    const bool bLeida = QTest::qWaitFor([&] { return (szCantidad = pLineas->index(0, 2).data().toString()) != "..."; });
    // Closes every view, not just the one opened here. Pointers to a form that the caller had open
    // are no longer valid after this.
    m_cliente.CierraVistas();
    if (!bLeida)
        return QString();
    return szCantidad;
}

// Runs the process of a button, which reads the lines, and returns the order's total. -1 if a message appeared.
double tst_LineaAbierta::Total(VCPVControlFormulario *pOrden) const
{
    // The process needs the lines, so the form first stores an open one in the order's
    // transaction, and the total follows from it.
    if (Pulsa(pOrden, "Imprimir") != QString())
        return -1;
    VCDato total;
    // Read from the form's own record, so the total includes changes that "Aceptar" hasn't
    // confirmed yet.
    pOrden->GetFicha()->GetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("TOTAL")), total);
    return total.GetValor().toDouble();
}

void tst_LineaAbierta::boton()
{
    QFETCH(int, orden);
    // The test row's name is also the name of the view.
    const QPointer<VCPVControlFormulario> pOrden(Abre(QTest::currentDataTag(), unsigned(orden)));
    QVERIFY(pOrden);
    const double dAntes = Total(pOrden);
    Escribe(pOrden, "31");
    const double dTotal = Total(pOrden);
    // Holds if the line had less than 31 before. It shows that the process saw the typed quantity
    // and not the stored one.
    QVERIFY(dTotal > dAntes);
    QCOMPARE(Total(pOrden), dTotal);                      // also without a cell open
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    // Another client doesn't see the order's open transaction. It reads the same total only if
    // "Aceptar" has really stored the line and the order.
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", QString::number(orden), "TOTAL"}).toDouble(), dTotal);

    VCPVControlFormulario *pOtraVez = Abre(QTest::currentDataTag(), unsigned(orden));
    // The opposite case: 77 is typed, but "Cancelar" must drop it without a message. The order
    // then still has the total for 31, read in a plain form whatever the view was.
    Escribe(pOtraVez, "77");
    QCOMPARE(Pulsa(pOtraVez, "Cancelar"), QString());
    m_cliente.CierraVistas();
    QCOMPARE(Total(Abre("form", unsigned(orden))), dTotal);
    m_cliente.CierraVistas();
}

// Changes the order itself without touching its lines, so that the form has something to save or
// to ask about.
static void Fecha(VCPVControlFormulario *pOrden, QDate const &fecha)
{
    pOrden->GetFicha()->SetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("FECHA")), QVariant(fecha));
    // The date was set in the record, behind the form's back. This copies the record into the
    // controls, so that both agree.
    pOrden->FichaToControles(-1);
}

// Ends the server and starts it again while the client and its views stay open. Whatever was in an
// open transaction is gone, but the text in an open cell isn't, as the client holds it.
void tst_LineaAbierta::Reinicia()
{
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
}

// After the server's restart, text in an open cell can still be saved. But a line that was already stored in the order's
// transaction is lost, so the order can't be saved. Closing it asks first, so that the user can still look at it.
void tst_LineaAbierta::reinicio()
{
    QFETCH(int, orden);
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    // 56 exists only in the open cell when the server goes down, so nothing is lost and "Aceptar"
    // can store it.
    Escribe(pOrden, "56");
    Reinicia();
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    QCOMPARE(Cantidad(unsigned(orden)), QString("56"));

    // Two ways to leave a lost order: with "Cancelar", or by closing the view.
    for (const bool bCancela : {true, false}) {
        pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
        Escribe(pOrden, "54");
        // Total() makes the form store 54 in the transaction. 55 is then typed but not stored, so
        // the restart loses 54 while 55 is still in the cell.
        QVERIFY(Total(pOrden) > 0);
        Escribe(pOrden, "55");
        Reinicia();
        QVERIFY(!Pulsa(pOrden, "Aceptar").isEmpty());
        // In this grid the button is only pressed, without checking for messages.
        if (bCancela && pOrden->findChild<VCPVControlTitanGrid *>()) {
            Pulsa(pOrden, "Cancelar");
        } else if (bCancela) {                            // the open cell shows no second message
            QApplication::setActiveWindow(m_cliente.Ventana());
            const Avisos avisos;
            // A real click, unlike Pulsa(): it takes the focus from the open cell, which could
            // make the cell try to store its line and complain again.
            QTest::mouseClick(Boton(pOrden, "Cancelar"), Qt::LeftButton);
            QTest::qWait(50);
            QCOMPARE(avisos.Textos(), QString());
        } else {
            // "No" to closing must leave the view open, with what the user typed still in sight.
            const Avisos avisos(QMessageBox::No);
            m_cliente.CierraVistas();
            QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 1);
        }
        const Avisos avisos(QMessageBox::Yes);
        m_cliente.CierraVistas();
        QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    }
    // Neither 54, which was in the lost transaction, nor 55 may have reached the order.
    QCOMPARE(Cantidad(unsigned(orden)), QString("56"));
}

// Without the server, an order without changes can be closed, also with "Aceptar".
void tst_LineaAbierta::sinServidor()
{
    const int nVistas = m_cliente.Ventana()->GetNumeroViews();
    for (const bool bCambia : {false, true}) {
        VCPVControlFormulario *pOrden = Abre("form", 48);
        if (bCambia)
            Fecha(pOrden, QDate(2024, 2, 4));
        m_cliente.m_servidor.Mata();
        // A message is expected exactly when there is something to store. For the unchanged order,
        // "Aceptar" has no need of the server.
        QCOMPARE(Pulsa(pOrden, "Aceptar").isEmpty(), !bCambia);
        // The unchanged order closes, so the number of views is nVistas again. The changed one
        // stays, which makes nVistas + 1, and cleanup() closes it later.
        QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), nVistas + bCambia);
        // The next round opens its order from the server, as do the later tests.
        QVERIFY(m_cliente.m_servidor.Empieza());
    }
}

// Another user has changed the order after the server's restart. The user sees that before
// he saves, and what he typed stays.
void tst_LineaAbierta::cambiadaTrasReinicio()
{
    VCPVControlFormulario *pOrden = Abre("form", 47);
    // The same field that the other user will change, so there is a real conflict. The date is
    // changed by this user alone, the total by the other one alone.
    pOrden->GetFicha()->SetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("OBSERVACIONES")), QString("Mía"));
    Fecha(pOrden, QDate(2024, 2, 3));
    Reinicia();
    QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "47", "TOTAL", "1234"}), 0);
    // A long style block before the text. The message must show "Suya", the text of the body, and
    // not be filled up by what stands in the head.
    const QString szEstilo = "<style>" + QString(300, ' ') + "</style>";
    QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "47", "OBSERVACIONES", "<html><head>" + szEstilo + "</head><body><p>Suya</p></body></html>"}), 0);
    const QString szAviso = Pulsa(pOrden, "Aceptar");
    QVERIFY2(szAviso.contains("Otro usuario ha modificado esta ficha"), qPrintable(szAviso));
    QVERIFY2(szAviso.contains("Observaciones: Suya"), qPrintable(szAviso));
    // The message has stored nothing and dropped nothing: the form still has its changes, and a
    // second "Aceptar" saves them.
    QVERIFY(pOrden->HaCambiadoFicha());
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    // Saving keeps the other user's 1234, since this user hasn't touched the total, and still
    // writes this user's date.
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "47", "TOTAL"}).toDouble(), 1234.0);
    QVERIFY(m_cliente.OtroClienteLee({"ORDENES", "47", "FECHA"}).contains("2024"));
}

// After the server's restart, the order is locked again before the line is stored. A first message says that the order's
// total has changed, a second one what another user has changed in the line.
void tst_LineaAbierta::lineaCambiadaTrasReinicio()
{
    VCPVControlFormulario *pOrden = Abre("form", 46);
    // A second record object for the order's first line. It is read before the restart and plays
    // the other user, independently of the form.
    VCClientFicha linea(m_cliente.m_pCliente->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "LINEAS")->GetFullID());
    QVERIFY(linea.Leer(pOrden->findChild<VCPVControlRejilla *>()->GetModelo()->GetLista()->GetTabladir().GetDir(0)));
    Escribe(pOrden, "61");
    Reinicia();
    // 62 is stored while the form has 61 in its open cell, so the two collide when the form stores
    // its line.
    linea.SetCampo(linea.GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CANTIDAD")), QString("62"));
    QVERIFY(linea.ModificarNoAsegurada());
    // The handler is set up first, because AseguraBloqueo() doesn't return until its message is
    // closed.
    AlAbrirDialogo([](QWidget *pDialogo) {                // while the message has the focus, the cell stays open
        QTRY_COMPARE(QApplication::activeWindow(), pDialogo);
        pDialogo->close();
    });
    // The first message, about the order: the lock isn't confirmed yet. The "Aceptar" that follows
    // gets as far as the line and reports 62.
    QVERIFY(!pOrden->AseguraBloqueo());
    const QString szAviso = Pulsa(pOrden, "Aceptar");
    QVERIFY2(szAviso.contains("Cantidad: 62"), qPrintable(szAviso));
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    // Having seen both messages, the user presses "Aceptar" again, and his 61 replaces the 62.
    QCOMPARE(Cantidad(46), QString("61"));
}

// Commands for the lines are part of the order's transaction, so "Cancelar" undoes them. If the transaction is
// lost, the commands no longer change the lines.
void tst_LineaAbierta::comandosTrasReinicio()
{
    const QString szAntes = Cantidad(49);
    for (const bool bPerdida : {false, true}) {
        VCPVControlFormulario *pOrden = Abre("form", 49);
        auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
        const int nAntes = pLineas->listSize();
        Escribe(pOrden, "41");
        // Total() puts the line into the transaction, which the restart then loses. In the other
        // round the edit is discarded, so the restart has nothing to lose and the commands must
        // still work.
        if (bPerdida)
            QVERIFY(Total(pOrden) > 0);
        else
            pLineas->TerminaEdicion(VCPVControl::eDescarta);
        Reinicia();
        AlAbrirDialogo([](QWidget *pDialogo) {
            auto *pEliminar = Boton(pDialogo, "Eliminar");
            // With the transaction intact, the dialog asks whether to delete the line. If it is
            // lost, a message without that button appears and is just closed.
            pEliminar ? pEliminar->click() : void(pDialogo->close());
        });
        QCOMPARE(pLineas->onFormularioBaja(), !bPerdida);
        QCOMPARE(pLineas->listSize(), bPerdida ? nAntes : nAntes - 1);
        // The command opens two dialogs, one to choose the field and one for its new content. The
        // inner handler must be ready before the first dialog is accepted, since that opens the
        // second.
        AlAbrirDialogo([](QWidget *pCampos) {
            AlAbrirDialogo([](QWidget *pContenido) {
                pContenido->findChild<QLineEdit *>()->setText("42");
                QMetaObject::invokeMethod(pContenido, "accept");
            });
            pCampos->findChild<QTreeView *>()->keyboardSearch("Cantidad");
            QMetaObject::invokeMethod(pCampos, "accept");
        });
        const Avisos avisos;
        pLineas->onModificarCampo();
        // Changing the field works silently in the intact order and gives a message in the lost
        // one.
        QCOMPARE(avisos.Textos().isEmpty(), !bPerdida);
        Boton(pOrden, "Cancelar")->click();
        m_cliente.CierraVistas();
        // In the first round a line was deleted and quantities were changed. "Cancelar" must bring
        // back both the quantity and the number of lines.
        QCOMPARE(Cantidad(49), szAntes);
        QCOMPARE(Abre("form", 49)->findChild<VCPVControlRejilla *>()->listSize(), nAntes);
        m_cliente.CierraVistas();
    }
}

// A line that gets another order disappears from the list, but not while the next line is being typed.
void tst_LineaAbierta::lineaParaOtraOrden()
{
    VCMapObjeto *pRejilla = ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS"), *pColumna = pRejilla->NewObjeto(T::Columna);
    // The column is added to the grid that the other tests use too, so it must go even if a check
    // fails and the test returns early.
    const auto quita = qScopeGuard([=] {
        cleanup();                                        // a failed test leaves a view that shows the column
        pRejilla->DeleteObjeto(pColumna);
    });
    SetContenidoCuerpoColumna(pColumna, VCFormula("#ORDENES"));
    SetEditableCuerpoColumna(pColumna, true);
    VCPVControlFormulario *pOrden = Abre("form", 48);
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    const int nAntes = pLineas->listSize();
    // The new column was added last, so it is the last one in the view.
    pLineas->editItem(0, pLineas->columnCount() - 1);
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "49");
    // Going to the second row stores the first one, which now belongs to order 49.
    pLineas->editItem(1, 2);
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
    // Half of the number, then a pause in which the list could drop the first line. It must wait,
    // because the edited row would move under the user's fingers.
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "5");
    QTest::qWait(50);
    QCOMPARE(pLineas->listSize(), nAntes);
    // Makes 57 out of the 5. The editor must have survived the pause with its text.
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "7");
    QCOMPARE(pLineas->TerminaEdicion(VCPVControl::eFilas), VCPVControl::eGuardado);
    // Once no line is being edited, the moved line goes. The former second line is then the first,
    // which is why Cantidad(48) returns 57.
    QTRY_COMPARE(pLineas->listSize(), nAntes - 1);
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    QCOMPARE(Cantidad(48), QString("57"));
}

// Insert in an open cell stores the line and opens a new one. If the current line is new and still empty, it stays.
void tst_LineaAbierta::unaLineaTrasOtra()
{
    VCPVControlFormulario *pOrden = Abre("form", 51);
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    const int nAntes = pLineas->listSize();
    Escribe(pOrden, "31");
    // The first Insert stores the 31 and opens a new line, which stays empty. The second finds it
    // empty and keeps it, and 3 is typed there. The third stores that line and opens another for
    // the 4.
    for (char const *pszArticulo : {"", "3", "4"}) {
        ListasPrueba::Tecla(Qt::Key_Insert);
        QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
        QTest::keyClicks(pLineas->GetCurrentControlEdicion(), pszArticulo);
    }
    // The line with article 4 is still being edited and doesn't count yet. "Aceptar" stores it,
    // which makes nAntes + 2.
    QCOMPARE(pLineas->listSize(), nAntes + 1);
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    const auto pLista = Abre("form", 51)->findChild<VCPVControlRejilla *>()->GetModelo();
    QTRY_COMPARE(pLista->index(0, 2).data().toString(), QString("31"));
    QCOMPARE(pLista->GetLista()->GetTabladir().GetCuenta(), unsigned(nAntes + 2));
    // The last two rows hold articles 3 and 4, joined to "34" so that one wait covers both cells
    // while they load.
    QTRY_COMPARE(pLista->index(nAntes, 0).data().toString() + pLista->index(nAntes + 1, 0).data().toString(), QString("34"));
    m_cliente.CierraVistas();
}

// Going to another cell with Tab or a click doesn't store the line, in panels as in tabs. Leaving the line does.
void tst_LineaAbierta::unaCeldaTrasOtra()
{
    QFETCH(int, orden);
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    VCMapRejillaTableView *pVista = pLineas->GetVista();
    Escribe(pOrden, "39");
    ListasPrueba::Tecla(Qt::Key_Tab);
    // Tab leads from column 2 to 3. The click at the end of the first round goes back to 2, which
    // the second round checks.
    for (const int nColumna : {3, 2}) {
        QCOMPARE(pVista->currentIndex().column(), nColumna);
        QVERIFY(pLineas->GetCurrentControlEdicion() && pLineas->GetCurrentControlEdicion()->hasFocus());
        // Still true after changing cells: the 39 is pending in the line and hasn't been stored.
        QVERIFY(pLineas->GetModelo()->HaCambiadoEdicion());
        QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pVista->model()->index(0, 2)).center());
    }
    QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
    m_cliente.CierraVistas();
}

// The first line has also stored the new order. After the server's restart, the message says that the order
// is lost, not that somebody has deleted it.
void tst_LineaAbierta::ordenNuevaPerdida()
{
    m_cliente.Elige("Nueva orden");
    auto *pOrden = static_cast<VCPVControlFormulario *>(m_cliente.Control());
    // Looked up by name to get the view of the lines.
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>("VISTA");
    for (char const *pszArticulo : {"3", "4"}) {
        // Nothing to end in the first round. In the second it stores the line with article 3, and
        // with it the new order. The line with article 4 stays open.
        pLineas->TerminaEdicion(VCPVControl::eFilas);
        pLineas->onFormularioAlta();
        QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
        QTest::keyClicks(pLineas->GetCurrentControlEdicion(), pszArticulo);
    }
    // Counts the stored line but not the open one.
    QCOMPARE(pLineas->listSize(), 1);
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    const QString szAviso = Pulsa(pOrden, "Aceptar");
    QVERIFY2(szAviso.contains("ha perdido esta ficha nueva") && !szAviso.contains("no existe"), qPrintable(szAviso));
    const Avisos avisos(QMessageBox::Yes);
    m_cliente.CierraVistas();
    QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
}

// Returns the first control of F_ORDEN that runs a process. There has to be one, as the result of
// the search is dereferenced unchecked. Tests that give it another process must put the old one
// back, because the change is made in the shared catalogue.
static VCMapObjeto *BotonConProceso()
{
    VCContenedorMapObjetos::Sublista const &controles = *ListasPrueba::Objeto(T::Formulario, "F_ORDEN")->GetSublista(T::Control);
    return *std::find_if(controles.begin(), controles.end(), [](VCMapObjeto const *p) { return GetComandoControl(p) == EMIComandosControl::EjecutarProceso; });
}

// If the order's transaction is lost, a process can't write: its changes would be stored without the lost
// lines. A process that only reads still runs.
void tst_LineaAbierta::procesoEnOrdenPerdida()
{
    VCMapObjeto *pEscribe = Nuevo(T::Proceso), *pLee = Nuevo(T::Proceso), *pAccion = Nuevo(T::Action);
    for (VCMapObjeto *pProceso : {pEscribe, pLee})
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    SetOrigenAction(pAccion, EMIOrigenDeDatos::Ficha);
    // The two processes differ only in how they walk through the lines. With read and write access
    // the 99 would be stored. In the read-only loop it changes just the record in memory.
    EscribeProceso(pEscribe, "CargarHistorico | LINEAS\n RecorrerListaLecturaEscritura\n  ModificarCampo | CANTIDAD | 99");
    EscribeProceso(pLee, "CargarHistorico | LINEAS\n RecorrerListaSoloLectura\n  ModificarCampo | CANTIDAD | 99");
    VCMapObjeto *pBoton = BotonConProceso();
    const VCIdentificadorTotal idProceso = GetIdObjetoComandoControl(pBoton);
    const QString szAntes = Cantidad(49);
    for (VCMapObjeto const *pProceso : {pEscribe, pLee}) {
        SetIdObjetoComandoControl(pBoton, IdTotal(pProceso));
        SetIdObjetosAction(pAccion, {IdTotal(pProceso)});
        VCPVControlFormulario *pOrden = Abre("form", 49);
        Escribe(pOrden, "63");
        // Return ends the edit and puts the 63 into the transaction, which the restart then loses.
        ListasPrueba::Tecla(Qt::Key_Return);
        Reinicia();
        QVERIFY(!Pulsa(pOrden, "Aceptar").isEmpty());
        QCOMPARE(Pulsa(pOrden, "Imprimir").isEmpty(), pProceso == pLee);
        {
            const Avisos avisos;
            // The same process again, but started by an action of the window instead of a button
            // of the form. The rule must hold on both ways.
            m_cliente.Ventana()->RunAction(pAccion);
            QCOMPARE(avisos.Textos().isEmpty(), pProceso == pLee);
        }
        Pulsa(pOrden, "Cancelar");
        // Neither the lost 63 nor the 99 of a process may be stored.
        QCOMPARE(Cantidad(49), szAntes);
    }
    // Total() needs the button's former process, which reads the lines.
    SetIdObjetoComandoControl(pBoton, idProceso);
}

// Something closes the order while a button's process works on it.
void tst_LineaAbierta::cerradaConProceso()
{
    VCMapObjeto *pProceso = Nuevo(T::Proceso), *pBoton = BotonConProceso();
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    // Sixty passes over the lines keep the process busy long enough for the close request to
    // arrive. The last command writes to the order itself, so the record must still exist at the
    // very end.
    EscribeProceso(pProceso, QByteArray("CargarHistorico | LINEAS\n RecorrerListaSoloLectura\n  ModificarCampo | CANTIDAD | 99\n").repeated(60)
                       + "ModificarCampo | TOTAL | 77");
    const VCIdentificadorTotal idProceso = GetIdObjetoComandoControl(pBoton);
    SetIdObjetoComandoControl(pBoton, IdTotal(pProceso));
    const QPointer<VCPVControlFormulario> pOrden(Abre("form", 52));
    // Queued, so it isn't carried out here but when events are next processed, which can happen
    // while the click below runs the process.
    QMetaObject::invokeMethod(pOrden, &VCPVControlFormulario::closeForm, Qt::QueuedConnection);
    Boton(pOrden, "Imprimir")->click();
    QVERIFY(pOrden);                                      // the form still exists when the process has just ended
    // The closing was only put off: the form does go once the process is over.
    QTRY_VERIFY(!pOrden);
    SetIdObjetoComandoControl(pBoton, idProceso);
}

void tst_LineaAbierta::totalAlMomento_data()
{
    // The two rows depend on each other: "free" starts with the lines and amounts that "held" has
    // stored.
    QTest::addColumn<bool>("bloqueo");
    QTest::newRow("held") << true;
    QTest::newRow("free") << false;
}

// The server adds up what a voucher's lines have spent. The voucher's form shows the new total as soon as a line is stored.
void tst_LineaAbierta::totalAlMomento()
{
    QFETCH(bool, bloqueo);
    VCMapObjeto *pRejilla = Nuevo(T::Rejilla);
    // The spendings have a table of their own, so the one set by Nuevo() is replaced here, as it
    // is for the objects tied to the voucher below.
    static_cast<VCMapObjDeTabla *>(pRejilla)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "CONSUMOS")->GetFullID());
    SetEditableRejilla(pRejilla, true);
    VCMapObjeto *pImporte = pRejilla->NewObjeto(T::Columna);
    SetContenidoCuerpoColumna(pImporte, VCFormula("#IMPORTE"));
    SetEditableCuerpoColumna(pImporte, true);
    const VCIdentificadorRef bonos = ListasPrueba::Objeto(T::Tabla, "BONOS")->GetFullID();
    VCMapObjeto *pConsumos = Nuevo(T::Proceso), *pFormulario = Nuevo(T::Formulario);
    static_cast<VCMapObjDeTabla *>(pConsumos)->SetTablaAsociada(bonos);
    pConsumos->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pConsumos->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    pConsumos->SetDataPropiedad(FilaProceso::TablaDestino, ListasPrueba::Objeto(T::Tabla, "CONSUMOS")->GetFullID());
    // Loads the voucher's spendings and returns them as a list, which the grid in the form shows.
    EscribeProceso(pConsumos, "CargarHistorico | CONSUMOS\n  AddListaSalida");
    static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(bonos);
    if (bloqueo)
        pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    // Adds a control of 300 x 100 to the form. The callers step y by 100, so the controls don't
    // overlap.
    const auto control = [&](EMITipoControl eTipo, int y) {
        VCMapObjeto *pControl = pFormulario->NewObjeto(T::Control);
        SetTipoControl(pControl, eTipo);
        SetRectControl(pControl, 0, y, 300, 100);
        return pControl;
    };
    SetContenidoControl(control(EMITipoControl::EdicionNumerica, 0), VCFormula("#GASTADO"));
    SetIdObjetosControl(control(EMITipoControl::VistaDeDatos, 100), {IdTotal(pConsumos), IdTotal(pRejilla)});
    VCMapObjeto *pAnota = Nuevo(T::Proceso), *pBoton = control(EMITipoControl::Boton, 200);
    static_cast<VCMapObjDeTabla *>(pAnota)->SetTablaAsociada(bonos);
    pAnota->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    // Copies the total that the process sees into the name, where the test can read it afterwards.
    EscribeProceso(pAnota, "ModificarCampo | NAME | formatNumber(#GASTADO, 0, 0)");
    pBoton->SetNombre("Anotar");
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    SetIdObjetoComandoControl(pBoton, IdTotal(pAnota));
    VCMapObjeto *pLee = control(EMITipoControl::Boton, 300), *pSlot = pFormulario->NewObjeto(T::EventoSlot);
    // Builds a spending of 700 for voucher 1 in memory and then stores it. That is the voucher
    // opened below, so its total must grow by 700 with each press.
    EscribeProceso(pSlot, "CrearNuevaFichaMemoria | leida | " + ListasPrueba::Objeto(T::Tabla, "CONSUMOS")->GetFullID().GetTexto().toLatin1()
                       + "\n ModificarCampo | BONOS | 1\n ModificarCampo | IMPORTE | 700\nAltaFicha | leida");
    pLee->SetNombre("Leer");
    SetComandoControl(pLee, EMIComandosControl::EjecutarManejadorDeEvento);
    SetIDEventoComandoControl(pLee, pSlot->GetIdentificador());

    auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, bonos);
    pFicha->InitObjetoMain(pFormulario);
    pFicha->GetFicha()->Leer(1);
    m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha, nullptr);
    auto *pBono = qobject_cast<VCPVControlFormulario *>(m_cliente.Control());
    auto *pGastado = pBono->findChild<QDoubleSpinBox *>();
    auto *pLineas = pBono->findChild<VCPVControlRejilla *>();
    // "held" begins with 2 lines and adds 2 more with "Leer" at the end, so "free" begins with 4.
    QCOMPARE(pLineas->listSize(), bloqueo ? 2 : 4);
    // The first row leaves 5000 + 2000 = 7000 in the first line. The second must go well above
    // that, and 15000 raises the total by 8000, more than the 4000 checked below.
    const int nImporte = bloqueo ? 5000 : 15000;
    // Types an amount into the first line and leaves the cell open.
    const auto teclea = [&](int nImporte) {
        pLineas->editItem(0, 0);
        QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
        QTest::keyClicks(pLineas->GetCurrentControlEdicion(), QString::number(nImporte));
    };
    const double dAntes = pGastado->value();
    teclea(nImporte);
    // Leaving the row stores the line. The new total comes from the server, so the check waits for
    // it.
    ListasPrueba::Tecla(Qt::Key_Down);
    QTRY_VERIFY(pGastado->value() > dAntes + 4000);

    // If a button's process stores the open line, it gets the new total too.
    const double dAhora = pGastado->value();
    // 2000 more than the line has now. The process must see dAhora + 2000 at once, without
    // waiting, as it runs within the click.
    teclea(nImporte + 2000);
    Boton(pBono, "Anotar")->click();
    VCDato anotado;
    pBono->GetFicha()->GetCampo(QStringLiteral("NAME"), anotado);
    QCOMPARE(anotado.GetTexto().toDouble(), dAhora + 2000);

    // The form also shows the new total when an event handler adds lines.
    for (int i = 1; i < 3; i++) {
        Boton(pBono, "Leer")->click();
        // With i = 1 and 2 the total rises to dAhora + 2700 and dAhora + 3400.
        QTRY_COMPARE(pGastado->value(), dAhora + 2000 + 700 * i);
    }
}

// The order is closed, as its own timer might do, while the user reads why a line can't be saved.
void tst_LineaAbierta::cerradaMientras()
{
    const QPointer<VCPVControlFormulario> pOrden(Abre("form", 44));
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    pLineas->onFormularioAlta();
    // Goes straight to the quantity and leaves the article empty, so the line can't be stored and
    // "Aceptar" shows a message.
    pLineas->EditaColumna(pLineas->GetModelo()->GetColumna(2)->GetIdentificador());
    QTRY_COMPARE(pLineas->GetVista()->currentIndex().column(), 2);
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "5");
    AlAbrirDialogo([&](QWidget *pDialogo) {
        // Called while the message is open, that is, inside the click on "Aceptar". The pause lets
        // the event loop act on it, and the code of that click must then cope with an order that
        // is closing.
        pOrden->closeForm();
        QTest::qWait(100);
        static_cast<QMessageBox *>(pDialogo)->buttons().first()->click();
    });
    Boton(pOrden, "Aceptar")->click();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    m_cliente.CierraVistas();
}

// Panels show their forms in a graphics scene, where QApplication doesn't know which field has the focus.
void tst_LineaAbierta::pestanaEnPaneles()
{
    VCPVControlFormulario *pOrden = Abre("panels", 43);
    QApplication::setActiveWindow(m_cliente.Ventana());
    auto *pPestanas = pOrden->findChild<QTabWidget *>();
    pOrden->findChild<QWidget *>("ED_FECHA")->setFocus();
    for (int i = 1; i <= 2; i++) {                        // the second click leaves the cursor where it is
        QTest::mouseClick(pPestanas->tabBar(), Qt::LeftButton, {}, pPestanas->tabBar()->tabRect(1).center());
        // Asks the form's own window for its focus widget, which also works for a form embedded in
        // a scene.
        auto *pTexto = qobject_cast<QTextEdit *>(pOrden->window()->focusWidget());
        QVERIFY(pTexto && pPestanas->widget(1)->isAncestorOf(pTexto));
        QTest::keyClicks(pTexto, "ab");
        // "ab" after the first click and "abab" after the second. If the second click selected the
        // text, typing would replace it and leave "ab".
        QCOMPARE(pTexto->toPlainText(), QString("ab").repeated(i));
    }
    Pulsa(pOrden, "Cancelar");
    m_cliente.CierraVistas();
}

// The question takes the focus from the open cell. That must not store the line.
void tst_LineaAbierta::sinGuardar()
{
    const QString szAntes = Cantidad(45);
    // Cancel comes first and must leave the form as it was, and No closes it without saving.
    for (const auto eRespuesta : {QMessageBox::Cancel, QMessageBox::No}) {
        VCPVControlFormulario *pOrden = Abre("form", 45);
        // The question appears for a change in the order itself.
        Fecha(pOrden, QDate(2024, 2, 3));
        Escribe(pOrden, "58");
        AlAbrirDialogo([&](QWidget *pDialogo) {
            auto *pPregunta = qobject_cast<QMessageBox *>(pDialogo);
            // The whole text, without the sentence about lists that filasQueQuedan() expects: no
            // line has been stored yet.
            QCOMPARE(pPregunta->text(), QString("La ficha de Orden ha cambiado. ¿Modificar?"));
            // Waits until the question really has the focus, otherwise the open cell wouldn't have
            // lost it and the test would prove nothing.
            QTRY_COMPARE(QApplication::activeWindow(), pDialogo);
            pPregunta->button(eRespuesta)->click();
        });
        m_cliente.CierraVistas();
        if (eRespuesta == QMessageBox::No)
            continue;
        // After Cancel the user can go on typing in the same cell.
        QCOMPARE(QApplication::focusWidget(), pOrden->findChild<VCPVControlRejilla *>()->GetCurrentControlEdicion());
        Pulsa(pOrden, "Cancelar");
    }
    QCOMPARE(Cantidad(45), szAntes);
}

// The user closes an order and doesn't save it. Lines that were changed, added or deleted stay so, as the question says.
void tst_LineaAbierta::filasQueQuedan()
{
    const QString szQuedan = "¿Modificar? Lo que ya ha cambiado en sus listas se queda así en todo caso.";
    VCPVControlFormulario *pOrden = Abre("form", 53);
    Escribe(pOrden, "59");
    // Stores the line before the order is closed. Anything but eSigue means that the edit has
    // ended.
    QVERIFY(pOrden->TerminaEdicion(VCPVControl::eFilas) != VCPVControl::eSigue);
    Fecha(pOrden, QDate(2024, 2, 3));
    {
        const Avisos avisos(QMessageBox::No);
        m_cliente.CierraVistas();
        QVERIFY2(avisos.Textos().endsWith(szQuedan), qPrintable(avisos.Textos()));
    }
    // "No" refers to the order's own changes. The line was already stored, so its 59 remains.
    QCOMPARE(Cantidad(53), QString("59"));

    pOrden = Abre("form", 53);
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    const int nAntes = pLineas->listSize();
    for (char const *pszArticulo : {"3", "4"}) {
        pLineas->onFormularioAlta();
        QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
        QTest::keyClicks(pLineas->GetCurrentControlEdicion(), pszArticulo);
        QVERIFY(pLineas->TerminaEdicion(VCPVControl::eFilas) != VCPVControl::eSigue);
    }
    // The new lines are at nAntes and nAntes + 1. Deleting row 0 first would shift them, so it
    // comes last.
    for (const int nFila : {nAntes, 0}) {                 // one of the new lines, and one that existed before
        pLineas->SetCurrentPundir(unsigned(nFila));
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Eliminar")->click(); });
        QVERIFY(pLineas->onFormularioBaja());
    }
    Fecha(pOrden, QDate(2024, 2, 3));
    const Avisos avisos(QMessageBox::No);
    m_cliente.CierraVistas();
    QVERIFY2(avisos.Textos().endsWith(szQuedan), qPrintable(avisos.Textos()));
}

// Adds the column as well as the rows, so it must be called before further rows are added, and
// once per test.
void tst_LineaAbierta::Quedan()
{
    QTest::addColumn<int>("orden");
    QTest::newRow("block") << 41;
    QTest::newRow("multiview") << 42;
}

// Neither a later "Cancelar" nor a restart of the server undoes what was accepted.
void tst_LineaAbierta::aceptada()
{
    QFETCH(int, orden);
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    Escribe(pOrden, "41");
    const double dTotal = Total(pOrden);
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    // The view is still open after "Aceptar". "Cancelar" must go back to the accepted 41 and not
    // to the quantity from before it.
    Escribe(pOrden, "43");
    QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
    QCOMPARE(Total(pOrden), dTotal);
    Escribe(pOrden, "42");
    const double dOtro = Total(pOrden);
    // 42 instead of 41, so the total must be higher.
    QVERIFY(dOtro > dTotal);
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    {
        // Everything was accepted before the restart, so nothing is lost and closing has no reason
        // to ask.
        const Avisos avisos;
        m_cliente.CierraVistas();
        QCOMPARE(avisos.Textos(), QString());
    }
    QCOMPARE(Total(Abre("form", unsigned(orden))), dOtro);
    m_cliente.CierraVistas();
}

// "Cancelar" is pressed with its shortcut, so the focus stays in the client's field, in which a name was typed.
// The order must keep its client and his car.
void tst_LineaAbierta::clienteCancelado()
{
    QFETCH(int, orden);
    // Read through another client, so the comparison is about what is stored and not about what
    // the form shows.
    const auto guardado = [&] {
        QStringList valores;
        for (char const *pszCampo : {"CLIENTES", "VEHICULOS"})
            valores += m_cliente.OtroClienteLee({"ORDENES", QString::number(orden), pszCampo});
        return valores;
    };
    const QStringList antes = guardado();
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    QApplication::setActiveWindow(m_cliente.Ventana());
    pOrden->findChild<QWidget *>("ED_NAME")->setFocus();
    // Selects the old name, so that the typed one replaces it.
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    // The name of an existing client, which the form could take for a new choice when the field is
    // left or read.
    QTest::keyClicks(QApplication::focusWidget(), m_cliente.OtroClienteLee({"CLIENTES", "8", "NAME"}));
    QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
    // "Aceptar" would store a client that "Cancelar" had left behind in the field or the record.
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    m_cliente.CierraVistas();
    QCOMPARE(guardado(), antes);
}

// If a line can't be stored, its order stays open.
void tst_LineaAbierta::rechazada()
{
    QFETCH(int, orden);
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    pLineas->onFormularioAlta();
    QVERIFY(pLineas->GetModelo()->EsEdicionAlta());
    // Skips the article, which every line needs, and goes to the quantity. Such a line is refused.
    pLineas->EditaColumna(pLineas->GetModelo()->GetColumna(2)->GetIdentificador());
    QTRY_COMPARE(pLineas->GetVista()->currentIndex().column(), 2);
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "5");
    {
        // "No" to discarding the line, so the user wants to keep it and can't leave the order.
        const Avisos avisos(QMessageBox::No);
        m_cliente.Lista()->SelectDir(100);
        QTest::qWait(50);
        QCOMPARE(avisos.Textos(), QString("La línea necesita un artículo que exista. // La fila no se ha guardado. ¿Desea descartarla?"));
        QCOMPARE(pOrden->GetDir(), unsigned(orden));
        // The list must go back too, or it would mark order 100 beside the form of another one.
        QCOMPARE(m_cliente.Lista()->GetDirActual(), unsigned(orden));
        QVERIFY(pLineas->GetModelo()->EsEdicionAlta());
        // Closing meets the same refusal, so the view remains.
        m_cliente.CierraVistas();
        QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 1);
    }
    // Drops the new line, and then nothing keeps the view from closing.
    pOrden->undo();
    QTest::qWait(50);
    m_cliente.CierraVistas();
    QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
}

// A new article in an existing line gets the price for the order's current client, even if that client isn't
// stored yet, or changes while the line is edited.
void tst_LineaAbierta::precioDeSuCliente()
{
    QFETCH(int, orden);
    VCMapObjeto *pPrecio = ListasPrueba::Objeto(T::Tabla, "LINEAS")->GetObjeto(T::Campo, VCIdentificadorPrimario("PRECIO"));
    const auto pon = [pPrecio](char const *pszFormula) { pPrecio->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula(pszFormula)); };
    // Other tests need the usual price, so it is put back even if a check fails.
    const auto repone = qScopeGuard([pon] { pon("#ARTICULOS.PRECIO"); });
    // A price that shows where it comes from: article 5 for client 7 costs 5 + 7 * 1000 = 7005.
    pon("#ARTICULOS + #ORDENES.CLIENTES * 1000");
    VCPVControlFormulario *pOrden = Abre(QTest::currentDataTag(), unsigned(orden));
    auto *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    for (const int nCliente : {7, 8}) {
        // Set in the open form only. The price must follow this client and not the one stored with
        // the order.
        pOrden->GetFicha()->SetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES")), QString::number(nCliente));
        pOrden->FichaToControles(-1);
        pLineas->editItem(0, 0);
        QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
        // False for client 7, as the line has just been opened. True for client 8, because Tab has
        // kept the line open with article 5 in it.
        QCOMPARE(pLineas->GetModelo()->HaCambiadoEdicion(), nCliente == 8);
        QTest::keyClicks(pLineas->GetCurrentControlEdicion(), QString::number(nCliente - 2));
        ListasPrueba::Tecla(Qt::Key_Tab);
        // Expects 7.005,00 in the first round and 8.006,00 in the second.
        QCOMPARE(pLineas->GetModelo()->index(0, 3).data().toString(), QString("%1.00%2,00").arg(nCliente).arg(nCliente - 2));
    }
    QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
    m_cliente.CierraVistas();
}

// A message has said why the line can't be stored. After that, "Cancelar" and other fields
// don't try again, but "Aceptar" does.
void tst_LineaAbierta::cancelaRechazada()
{
    QFETCH(int, orden);
    // In a plain form "Cancelar" may close the order, and then both pointers become null instead
    // of dangling.
    const QPointer<VCPVControlFormulario> pOrden(Abre(QTest::currentDataTag(), unsigned(orden)));
    const QPointer<VCPVControlRejilla> pLineas(pOrden->findChild<VCPVControlRejilla *>());
    pLineas->onFormularioAlta();
    pLineas->EditaColumna(pLineas->GetModelo()->GetColumna(2)->GetIdentificador());
    QTRY_COMPARE(pLineas->GetVista()->currentIndex().column(), 2);
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "5");
    const QString szMotivo = "La línea necesita un artículo que exista.";
    // A real mouse click, which can move the focus out of the open cell, unlike Pulsa().
    const auto pulsa = [&](QWidget *pDonde) {
        QApplication::setActiveWindow(m_cliente.Ventana());
        const Avisos avisos;
        QTest::mouseClick(pDonde, Qt::LeftButton);
        QTest::qWait(50);
        return avisos.Textos();
    };
    auto *pFecha = pOrden->findChild<QWidget *>("ED_FECHA");
    // The first click elsewhere tries to store the line and gives the reason. The second must stay
    // silent, or the user would see the message at each step.
    QCOMPARE(pulsa(pFecha), szMotivo);
    QCOMPARE(pulsa(pFecha), QString());
    // "Aceptar" is a request to store, so here the reason is due again.
    QCOMPARE(pulsa(Boton(pOrden, "Aceptar")), szMotivo);
    QVERIFY(pLineas->GetModelo()->EsEdicionAlta());
    QCOMPARE(pulsa(Boton(pOrden, "Cancelar")), QString());
    // Either the grid has gone with its form, or it is still there and the new line has been
    // dropped.
    QVERIFY(!pLineas || !pLineas->GetModelo()->EsEdicionAlta());
    m_cliente.CierraVistas();
}

// Another user has changed the row. A message says that leaving the row will store what the user has typed.
void tst_LineaAbierta::dejadaTrasConflicto()
{
    VCTabladir una;
    una.Add(130);
    auto *pLineas = static_cast<VCPVControlRejilla *>(m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS"), una));
    // Somewhere outside the grid for the focus to go. It is destroyed at the end of the test,
    // before the window that is its parent.
    QLineEdit fuera(m_cliente.Ventana());
    fuera.show();
    pLineas->editItem(0, 2);
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
    QTest::keyClicks(pLineas->GetCurrentControlEdicion(), "7");
    // Stored while the 7 is still in the open cell, so the row on the server is no longer the one
    // that the user began to edit.
    QCOMPARE(m_cliente.OtroClienteCambia({"LINEAS", "130", "CANTIDAD", "55"}), 0);
    // Moves the focus out of the grid and returns the messages that this causes.
    const auto deja = [&] {
        QApplication::setActiveWindow(m_cliente.Ventana());
        const Avisos avisos;
        fuera.setFocus();
        QTest::qWait(50);
        return avisos.Textos();
    };
    QVERIFY(deja().contains("Al dejar la fila se guardará lo que usted ha escrito"));
    // The message has stored nothing and the cell opens again, so the user can still change his
    // mind.
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());
    // Leaving a second time is the consent that the message spoke of: the 7 replaces the 55
    // without another question.
    QCOMPARE(deja(), QString());
    QCOMPARE(m_cliente.OtroClienteLee({"LINEAS", "130", "CANTIDAD"}), QString("7"));
    m_cliente.CierraVistas();
}

// No line can be added without an order.
void tst_LineaAbierta::sinOrden()
{
    VCMapObjeto *pCadena = Nuevo(T::MultiVista);
    SetIdObjetoMultiVista(pCadena, 0, IdTotal(ListasPrueba::Objeto(T::Rejilla, "ESL_ORDENES")));
    SetIdProcesoMultiVista(pCadena, 0, ListasPrueba::Objeto(T::Proceso, "LINEAS_DE_ORDEN")->GetFullID());
    SetIdObjetoMultiVista(pCadena, 1, IdTotal(ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS")));
    VCPVControlLista *pVista = m_cliente.Abre(pCadena, 1);
    auto *pLineas = qobject_cast<VCPVControlRejilla *>(static_cast<VCPVControlMultiVista *>(pVista)->GetPVCHijo("REJ_LINEAS"));
    // Empties the list of orders, so the grid of lines has no order to which a new line could
    // belong.
    pVista->clear();
    const Avisos avisos;
    pLineas->onFormularioAlta();
    QCOMPARE(avisos.Textos(), QString("Seleccione antes una ficha de Órdenes"));
    // The request is refused before a line is opened, so no edit is left behind.
    QVERIFY(!pLineas->GetModelo()->EsEdicionAlta());
    m_cliente.CierraVistas();
}

// Supplies main() with an application object for the widgets. The moc file is included below
// because the Q_OBJECT class is defined in this source file and not in a header.
QTEST_MAIN(tst_LineaAbierta)
#include "tst_lineaabierta.moc"
