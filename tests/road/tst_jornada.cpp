// A day in the workshop, and what can go wrong: the whole client, operated with keys and buttons, with a real server.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/frames/action.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "controls/preview/vcpvcontrolprintpreview.h"
#include "dialogs/vcformulariodlg.h"
#include "esperaprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldedit.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "road/clienteabierto.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "teclasprueba.h"
#include <QClipboard>
#include <QHeaderView>
#include <QLineEdit>
#include <QMdiSubWindow>
#include <QScopeGuard>
#include <QStatusBar>
#include <QTabWidget>
#include <QTableView>
#include <QToolButton>
#include <private/qguiapplication_p.h>

// Drives the client's windows with simulated keys, clicks and commands, and checks the outcome in
// the widgets, in the messages and in what a second client reads from the server. The tests share
// one open client and one server, so data stored by one test is still there for the next. Qt runs
// them in the order of their declaration, and some depend on it: the first expects a certain
// number for its new order, and the last destroys the client. Abre and Elige open views, Teclea
// and Escribe type into them, and Pulsa clicks and collects messages. After each test or data row,
// cleanup closes the views that are left.
class tst_Jornada : public QObject
{
    Q_OBJECT
private slots:
    // If this fails, Qt Test runs none of the tests, so they can assume an open client.
    void initTestCase() { QVERIFY(m_cliente.AbreTaller()); }
    void cleanup();
    // Must stay ahead of the other tests that create orders, as it expects its own new order to
    // get the number 401.
    void nuevaOrdenConOtraDelante();
    void sumaDelPie();
    void sumaDelPieSinServidor();
    void nifRepetido();
    void conflicto_data();
    void conflicto();
    void bajaDeLoQueTienePlurales();
    void fichaAbiertaOtraVez();
    void preguntaSobreSuFicha();
    void clienteVehiculoArticuloYOrden();
    void imprimeLoCorregido();
    void clientesPorLoQueSeSabe();
    void cocheDeOtroCliente();
    void nombreQueNoEsDeNadie();
    void nombreConMetodo();
    void nombreConLineaLenta();
    void nuevaOrdenConListaAbierta();
    void cancelarDeshaceLasLineas();
    void teclasTrasElClic();
    void clienteNuevoCancelado_data();
    void clienteNuevoCancelado();
    void clienteNuevoConCoche_data();
    void clienteNuevoConCoche();
    void ordenNuevaAbandonada();
    void clienteQueCambiaMientras();
    void cocheVendidoMientras();
    void totalQueNoCabe();
    void copiaFilas();
    void fotoGrande();
    void subventanas();
    void cerrarTrasReinicio();
    void altaTrasReinicio();
    void lineaSinServidor();
    void cocheSinServidor();
    void lineaDeOrdenPerdida();
    void aceptarSinServidor();
    void confirmacionEnDuda();
    void usuarioSinAplicaciones();
    void argumentos_data();
    void argumentos();
    void refrescoConLaRedCallada();
    void copiaConLaRedCallada();
    // Must stay last: it destroys the client that the other tests need.
    void redCallada();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Creates the processor with new. A caller that doesn't hand it to a window has to delete it,
    // as cocheSinServidor does with a unique_ptr.
    VCProcesadorFichaClient *Ficha(char const *pszTabla, char const *pszFormulario, char const *pszCodigo) const;
    // If the record is already open, this returns the existing view, which fichaAbiertaOtraVez
    // checks.
    QWidget *Abre(char const *pszTabla, char const *pszFormulario, char const *pszCodigo);   // opens a view, as a list would
    QWidget *Orden(char const *pszCodigo) { return Abre("ORDENES", "F_ORDEN", pszCodigo); }
    // Clicks a button, answers the messages with eRespuesta, and returns their texts.
    QString Pulsa(QWidget *pEn, QString const &szBoton, QMessageBox::StandardButton eRespuesta = QMessageBox::Ok);
    // The number of open views tells whether a form was closed: after an accepted "Aceptar" it
    // falls by one, after a refused one it stays.
    int Vistas() const { return m_cliente.Ventana()->GetNumeroViews(); }

    // Shared by the tests. One that stops the server must start it again before it ends, or the
    // following tests find none.
    ClienteAbierto m_cliente;
};

// Handles pending events, then activates the window as a window manager would.
static void Activa(QWidget *pVentana)
{
    // The wait comes before the check because the events handled in it may hide the window, for
    // example a dialog that has just been accepted.
    QTest::qWait(30);
    if (pVentana->isVisible())
        QApplication::setActiveWindow(pVentana);
}

// Types a text without handling events between the keys: on the offscreen platform a list of
// matches would take the focus from its window.
static void Teclea(QString const &szTexto)
{
    // The window is remembered before the first key, because a key may open a list or move the
    // focus, and the same window must be active again at the end. A failed check here leaves this
    // helper, not the calling test.
    QWidget *pVentana = QApplication::activeWindow();
    QVERIFY(pVentana);
    for (const QChar c : szTexto) {
        // The focus is looked up again for each character, since a Tab moves it: in "ALONSO\t1",
        // the "1" goes to the next field.
        QVERIFY(QApplication::focusWidget());
        const bool bLetra = c != '\t' && c != '\n';
        // Qt's codes for letters are those of the capitals, so 'x' becomes 0x58, which is
        // Qt::Key_X. Digits keep their own code. The text of the event preserves the case that was
        // typed.
        const int nTecla = bLetra ? c.toUpper().unicode() : c == '\t' ? int(Qt::Key_Tab) : int(Qt::Key_Return);
        QKeyEvent tecla(QEvent::KeyPress, nTecla, Qt::NoModifier, bLetra ? QString(c) : QString());
        // Delivers the key at once, without the event loop, so events that the key posts wait
        // until the whole text is typed.
        QApplication::sendEvent(QApplication::focusWidget(), &tecla);
    }
    QCoreApplication::sendPostedEvents();
    Activa(pVentana);
}

// Replaces the content of a control. The end of the text decides what follows: a final tab leaves
// the field, a final newline sends Return, and without either the field stays in editing.
static void Escribe(QWidget *pFormulario, char const *pszControl, QString const &szTexto)
{
    QWidget *pControl = pFormulario->findChild<QWidget *>(pszControl);
    QVERIFY(pControl);
    // The window must be active before setFocus, as QApplication::focusWidget() reports a widget
    // of the active window.
    Activa(pControl->window());
    pControl->setFocus();
    // Sent to the widget that really has the focus, since a control may pass it on to an editor
    // inside. Ctrl+A selects the old text, so that the first character replaces it.
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    Teclea(szTexto);
}

// The grid is looked for inside the control named VISTA, so that it isn't confused with the list
// of matches of a field, which is a QTableView too. The form must have this control.
static QTableView *Lineas(QWidget *pOrden)
{
    return pOrden->findChild<QWidget *>("VISTA")->findChild<QTableView *>();
}

// Edits a cell as a user does, and ends with Return. Rows and columns count from 0. In the lines
// of an order, column 2 is the quantity.
static void CambiaCelda(QTableView *pRejilla, int nFila, int nColumna, QString const &szTexto)
{
    // A cell shows "..." until its record has been read. Editing must wait for the real value.
    QTRY_VERIFY(!pRejilla->model()->index(nFila, nColumna).data().toString().contains("..."));
    pRejilla->setFocus();
    pRejilla->setCurrentIndex(pRejilla->model()->index(nFila, nColumna));
    // F2 opens the cell's editor, which takes the focus. The next keys therefore go to the focus
    // widget and not to the grid.
    QTest::keyClick(pRejilla, Qt::Key_F2);
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    Teclea(szTexto + '\n');
}

// Returns the number in the view's title.
static QString NumeroDe(QWidget *pOrden)
{
    // Gives the form time to update its title, which gets the number when the record is stored.
    QTest::qWait(50);
    // Takes everything after the first space: "Orden 401" gives "401". If the title has no number,
    // toInt() in the caller gives 0, so comparisons such as "> 400" fail. The cast is unchecked:
    // pass a view, not a dialog.
    return static_cast<VCViewDezAzodaz *>(pOrden)->m_szTitulo.section(' ', 1);
}

// Finds the footer by its class name among the headers of the grid, and reads the last column as
// text in the Spanish format, such as "1.200,87". Returns an empty text if there is no footer.
static QString SumaDelPie(QWidget *pOrden)
{
    for (QHeaderView const *pPie : pOrden->findChild<QWidget *>("VISTA")->findChildren<QHeaderView *>())
        if (pPie->inherits("VCFootView"))
            return pPie->model()->headerData(pPie->count() - 1, Qt::Horizontal).toString();
    return QString();
}

// True: the footer has shown this sum at least once. Whenever the lines are read again, it begins at 0.
static bool LlegaSuma(QWidget *pOrden, char const *pszSuma)
{
    // Tries again until the text matches or Qt's default limit of 5 seconds has passed. A sum that
    // is still displayed from before matches at once, so after a change a test has to wait for a
    // different one.
    return QTest::qWaitFor([&] { return SumaDelPie(pOrden) == pszSuma; });
}

// Builds what a form needs: the table comes from the data map TALLERDAT, the form from the
// application map TALLER, and the record is then read by its code.
VCProcesadorFichaClient *tst_Jornada::Ficha(char const *pszTabla, char const *pszFormulario, char const *pszCodigo) const
{
    const VCIdentificadorRef tabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", pszTabla)->GetFullID();
    auto *pFicha = new VCProcesadorFichaClient(m_cliente.m_pCliente->m_pRaiz, tabla);
    pFicha->InitObjetoMain(GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "TALLER", pszFormulario));
    // The result isn't checked, so a code that doesn't exist shows up later, in the test that uses
    // the form.
    pFicha->GetClientFicha()->BuscaLeeCodigo(pszCodigo, 0);
    return pFicha;
}

QWidget *tst_Jornada::Abre(char const *pszTabla, char const *pszFormulario, char const *pszCodigo)
{
    m_cliente.Ventana()->addNewViewFormularioModificacion(Ficha(pszTabla, pszFormulario, pszCodigo), nullptr);
    QCoreApplication::processEvents();
    // Asks the window for its view instead of remembering a new one, because the call above may
    // have brought an open view to the front.
    return m_cliente.Ventana()->GetCurrentView();
}

QString tst_Jornada::Pulsa(QWidget *pEn, QString const &szBoton, QMessageBox::StandardButton eRespuesta)
{
    // Has to exist before the click, since a message box blocks inside click() until it is
    // answered.
    const Avisos avisos(eRespuesta);
    Boton(pEn, szBoton)->click();
    // Handles events while the messages are still being answered, so one that appears just after
    // the click is also in the returned text. An empty result means that the action showed no
    // message.
    Activa(m_cliente.Ventana());
    return avisos.Textos();
}

// Qt Test calls this after each test and each data row, also after a failed one, so a failure
// doesn't leave its views to the next test.
void tst_Jornada::cleanup()
{
    // There is no client after redCallada, or if the workshop couldn't be opened.
    if (!m_cliente.m_pCliente)
        return;
    // Answers No if a form with changes asks something on closing, as nobody is there to answer.
    const Avisos avisos(QMessageBox::No);
    m_cliente.Ventana()->closeAllViews();
    // Views that were scheduled with deleteLater() would otherwise live on into the next test,
    // because processing events outside the loop that scheduled them doesn't delete them.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    Activa(m_cliente.Ventana());
    // A view that refuses to close counts as a failure of the test that left it.
    QCOMPARE(Vistas(), 0);
}

// A new order is stored when it is accepted. It isn't part of the transaction of the order that was opened before.
void tst_Jornada::nuevaOrdenConOtraDelante()
{
    // Order 7 stays open behind the new one, with a transaction of its own.
    Orden("7");
    m_cliente.Elige("Nueva orden");
    QCOMPARE(Vistas(), 2);
    // The client's name, then the car's code. With a car, "Aceptar" has nothing to ask, so the
    // empty text in the next check is expected.
    Teclea("ALONSO CASTRO, Clara\t1\t");
    QCOMPARE(Pulsa(m_cliente.Ventana()->GetCurrentView(), "Aceptar"), QString());
    QCOMPARE(Vistas(), 1);
    // The other client can change the order straight away, so it is neither held by the
    // transaction of order 7 nor waiting for it. A result of 0 means success.
    QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "401", "TOTAL", "5"}), 0);
    // Killing the server discards what wasn't committed. The order must still be there after the
    // restart.
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "401", "CLIENTES.NAME"}), QString("ALONSO CASTRO, Clara"));
}

void tst_Jornada::sumaDelPie()
{
    QWidget *pOrden = Orden("360");
    QVERIFY(LlegaSuma(pOrden, "643,32"));
    // Sets the quantity of the first line to 9. The sum must follow by 557,55, from 643,32 to
    // 1.200,87, without the order being accepted.
    CambiaCelda(Lineas(pOrden), 0, 2, "9");
    QVERIFY(LlegaSuma(pOrden, "1.200,87"));
}

// If some lines can't be read, the footer must not show the sum of the others.
void tst_Jornada::sumaDelPieSinServidor()
{
    QWidget *pOrden = Orden("361");
    VCPVControlRejilla *pLineas = pOrden->findChild<VCPVControlRejilla *>();
    // Waits for the complete sum first, so that the "..." expected below can't come from the first
    // reading.
    QVERIFY(LlegaSuma(pOrden, "630,40"));
    m_cliente.m_servidor.Mata();
    VCClientFicha const *pFicha = pLineas->GetModelo()->GetLista()->GetClientFicha();
    // Without emptying the cache of this table, the lines could be shown again from memory and the
    // dead server wouldn't be noticed.
    pFicha->GetSucursal()->GetCacheRegistros(pFicha->GetIDTabla())->RemoveAll();
    pLineas->Refrescar();
    QVERIFY(LlegaSuma(pOrden, "..."));
    QVERIFY(m_cliente.m_servidor.Empieza());
    GetGestorSucursalesRun()->RunControlRefrescoSucursalRaiz();              // a poll finds the server again
    QVERIFY(LlegaSuma(pOrden, "630,40"));
}

void tst_Jornada::nifRepetido()
{
    QWidget *pCliente = Abre("CLIENTES", "F_CLIENTE", "2");
    QCOMPARE(QApplication::focusWidget()->objectName(), QString("ED_NAME"));
    // Taken from client 1 by the other client, and typed below into client 2, so that the value is
    // certain to exist already.
    const QString szNif = m_cliente.OtroClienteLee({"CLIENTES", "1", "NIF"});
    Escribe(pCliente, "ED_NIF", szNif);
    QCOMPARE(Pulsa(pCliente, "Aceptar"),
             "Error al modificar ficha de: Clientes\n\nLa clave de la ficha ya existe en el índice\nNIF: " + szNif);
    // The refused form stays open, so that the user can correct the number.
    QCOMPARE(Vistas(), 1);
}

// The second row changes a field of a separate table that extends the client, so the conflict must
// also be detected in a record other than the form's main one. szNombre is the field's name as the
// message shows it.
void tst_Jornada::conflicto_data()
{
    QTest::addColumn<QString>("szTabla");
    QTest::addColumn<QString>("szCampo");
    QTest::addColumn<QString>("szNombre");
    QTest::newRow("the form's record") << "CLIENTES" << "TELEFONO" << QString::fromUtf8("Teléfono");
    QTest::newRow("one that extends it") << "FISCALES" << "RAZON" << QString::fromUtf8("Razón social");
}

// The other user's value is shown before a second "Aceptar" replaces it, even if a poll has read it before.
void tst_Jornada::conflicto()
{
    QFETCH(QString, szTabla);
    QFETCH(QString, szCampo);
    QFETCH(QString, szNombre);
    m_cliente.m_pCliente->m_pControl.reset();             // polls only when the test makes them
    QWidget *pCliente = Abre("CLIENTES", "F_CLIENTE", "3");
    auto *pFormulario = pCliente->findChild<VCPVControlFormulario *>();
    // The client needs a record in the extension table before its fields can be edited. They are
    // on the second page, which must be in front to take the focus.
    if (szTabla == "FISCALES") {
        QVERIFY(pFormulario->AltaFichaExtensionParaTablaExtension(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "FISCALES")->GetFullID()));
        pCliente->findChild<QTabWidget *>("PAGINAS")->setCurrentIndex(1);
    }
    Escribe(pCliente, qPrintable("ED_" + szCampo), "111");
    QCOMPARE(m_cliente.OtroClienteCambia({szTabla, "3", szCampo, "222"}), 0);
    // The poll and the refresh let the form learn of the 222 before "Aceptar". The typed 111 must
    // survive this, and the warning must still come.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    pFormulario->Refrescar();
    // The first click stores nothing over the other user's value. It only shows it, and the second
    // click, which must be silent, replaces it with 111.
    const QString szAviso = Pulsa(pCliente, "Aceptar");
    QVERIFY2(szAviso.contains("Otro usuario ha modificado el mismo campo previamente\n" + szNombre + ": 222"), qPrintable(szAviso));
    QCOMPARE(Pulsa(pCliente, "Aceptar"), QString());
    QCOMPARE(m_cliente.OtroClienteLee({szTabla, "3", szCampo}), QString("111"));
}

// Deleting an order also deletes its lines. A client with orders can't be deleted.
void tst_Jornada::bajaDeLoQueTienePlurales()
{
    QVERIFY(Pulsa(Abre("CLIENTES", "B_CLIENTE", "18"), "Eliminar").contains("tiene registros plurales"));
    QCOMPARE(Pulsa(Abre("ORDENES", "B_ORDEN", "9"), "Eliminar"), QString());
    // The other client reads an empty text for a record that doesn't exist. An order that was
    // still there would give "9".
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "9", "ID"}), QString());
    QVERIFY(m_cliente.OtroClienteBorra("LINEAS", 21) != 0);                      // its first line no longer exists
}

void tst_Jornada::fichaAbiertaOtraVez()
{
    QWidget *pOrden = Orden("18");
    // Puts another view in front, so that opening order 18 again has to find its view behind it.
    m_cliente.Elige("Artículos");
    QCOMPARE(Orden("18"), pOrden);
    // The order and the articles: a second view of order 18 would make three.
    QCOMPARE(Vistas(), 2);
}

void tst_Jornada::preguntaSobreSuFicha()
{
    QWidget *pCambiada = Abre("CLIENTES", "F_CLIENTE", "4");
    // Changes client 4, whose form is then covered by that of client 5. The question on closing
    // has to bring the changed form to the front, or the user wouldn't know what it is about.
    Teclea("X");
    Abre("CLIENTES", "F_CLIENTE", "5");
    QWidget *pDetras = nullptr;
    // Prepared before close(), which doesn't return until the question is gone. The current view
    // is noted while the question is open.
    AlAbrirDialogo([&](QWidget *pPregunta) {
        pDetras = m_cliente.Ventana()->GetCurrentView();
        pPregunta->close();
    });
    // Closing the question without an answer cancels the closing of the window, so close() returns
    // false.
    QVERIFY(!m_cliente.Ventana()->close());
    QCOMPARE(pDetras, pCambiada);
}

void tst_Jornada::clienteVehiculoArticuloYOrden()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    // Fills in the dialog that "abre" opens. The handler is registered first, because "abre"
    // returns when the dialog has been closed, here by the Return at the end of szTeclas. No
    // message may appear while it is filled in.
    const auto enDialogo = [pVentana](char const *pszControl, QString const &szTeclas, std::function<void()> const &abre) {
        AlAbrirDialogo([=](QWidget *pDialogo) {
            const Avisos avisos;
            Escribe(pDialogo, pszControl, szTeclas);
            QCOMPARE(avisos.Textos(), QString());
        });
        abre();
        Activa(pVentana);
    };
    enDialogo("ED_NAME", "ZZ\n", [&] { m_cliente.Elige("Clientes"); });
    m_cliente.Elige("Alta de ficha");
    Teclea("ZAPATA, Eva\t11111111H\t");
    QWidget *pCliente = pVentana->GetCurrentView();
    // The focus decides which record the next command creates: with the list of cars focused, it
    // opens the form for a car and not for another client.
    pCliente->findChild<QWidget *>("VISTA")->setFocus();
    enDialogo("ED_MATRICULA", "0001ZZZ\tFurgoneta\n", [&] { pVentana->RunComando(EMIComandoAction::FichaFormularioDeAlta); });
    QCOMPARE(Pulsa(pCliente, "Aceptar"), QString());

    m_cliente.Elige("Artículos");
    enDialogo("ED_NAME", "Zumbador\t12,5\t\t8430000000001\tZ1\n", [&] { m_cliente.Elige("Alta de ficha"); });

    m_cliente.Elige("Nueva orden");
    VCViewDezAzodaz *pOrden = pVentana->GetCurrentView();
    // Only the number plate is typed. The car brings its owner with it, which is checked at the
    // end by the name in the stored order.
    Escribe(pOrden, "ED_MATRICULA", "0001ZZZ\t");
    Lineas(pOrden)->setFocus();
    // Opening a line stores the order, because the line has to refer to it. From here on the title
    // has a number, and it is above 400, the last one before the tests.
    QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
    const QString szOrden = NumeroDe(pOrden);
    QVERIFY(szOrden.toInt() > 400);
    // The first column, the article's code, is skipped and the article is found by its name. 2 ×
    // 12,5 gives the 25,00 of the footer.
    Teclea("\tZumbador\t2\n");
    QTRY_COMPARE(SumaDelPie(pOrden), QString("25,00"));

    int nPaginas = 0;
    // The preview blocks the click on "Imprimir" until this handler closes it, so nPaginas is
    // already set when it is compared.
    AlAbrirDialogo([&](QWidget *pDialogo) {
        nPaginas = pDialogo->findChild<VCPVControlPrintPreview *>()->pageCount();
        pDialogo->close();
    });
    Boton(pOrden, "Imprimir")->click();
    QCOMPARE(nPaginas, 1);
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", szOrden, "CLIENTES.NAME"}), QString("ZAPATA, Eva"));
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", szOrden, "TOTAL"}).toDouble(), 25.0);
}

// Printing uses the values in the form, also from a dialog over another order. "Cancelar" still undoes them.
void tst_Jornada::imprimeLoCorregido()
{
    const QStringList cliente {"ORDENES", "210", "CLIENTES.NAME"};
    const QString szAntes = m_cliente.OtroClienteLee(cliente);
    const QTemporaryDir carpeta;
    const QString szPdf = carpeta.filePath("orden.pdf");
    // Works on a view and on a dialog alike, since it receives just the widget that contains the
    // form.
    const auto imprime = [&](QWidget *pOrden) {
        // The second call must not pass with the PDF of the first.
        QFile::remove(szPdf);
        // "CASTRO A" is completed to "CASTRO ALONSO, Rosa". This name is in the form but not in
        // the database when the report is made.
        Escribe(pOrden, "ED_NAME", "CASTRO A\t");
        AlAbrirDialogo([&](QWidget *pDialogo) {
            if (auto *pInforme = pDialogo->findChild<VCPVControlPrintPreview *>())
                pInforme->printToFile(szPdf);
            pDialogo->close();
        });
        Boton(pOrden, "Imprimir")->click();
        QProcess lector;
        // "-" makes pdftotext write to its standard output. The program has to be installed:
        // without it the text is empty and the check below fails.
        lector.start("pdftotext", {szPdf, "-"});
        lector.waitForFinished();
        const QString szTexto = QString::fromUtf8(lector.readAllStandardOutput());
        QVERIFY2(szTexto.contains("Orden 210, CASTRO ALONSO, Rosa"), qPrintable(szTexto));
        QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
        // The printed name must not have been stored: the other client still reads the one from
        // the beginning.
        QCOMPARE(m_cliente.OtroClienteLee(cliente), szAntes);
    };
    imprime(Orden("210"));
    // Another order lies under the dialog. Printing from the dialog must take order 210 and not
    // the one in the view behind.
    Orden("211");
    VCFormularioDlg dialogo(m_cliente.Ventana());
    QVERIFY(dialogo.InitOrigenFicha(Ficha("ORDENES", "F_ORDEN", "210")));
    // The lambda gets the dialog as its form as soon as exec() opens it. Inside, it waits for the
    // preview as a second, nested dialog, and its "Cancelar" ends exec().
    AlAbrirDialogo(imprime);
    dialogo.exec();
}

void tst_Jornada::clientesPorLoQueSeSabe()
{
    const QString szNombre = m_cliente.OtroClienteLee({"CLIENTES", "1", "NAME"});
    const QString szNif = m_cliente.OtroClienteLee({"CLIENTES", "1", "NIF"});
    // Searches by the beginning of the name, by a piece from inside its last word and by the tax
    // number. A name like "CASTRO ALONSO, Rosa" would give "CAST" and "osa".
    for (QString const &szTexto : {szNombre.left(4), szNombre.section(' ', -1).mid(1), szNif}) {
        AlAbrirDialogo([&](QWidget *pDialogo) { Escribe(pDialogo, "ED_NAME", szTexto + '\n'); });
        m_cliente.Elige("Clientes");
        auto const *pModelo = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>()->model();
        // Column 1 holds the name. The search is repeated for a while, because the rows may show
        // their values later than the list itself.
        QTRY_VERIFY2(!pModelo->match(pModelo->index(0, 1), Qt::DisplayRole, szNombre).isEmpty(), qPrintable(szTexto));
        m_cliente.Ventana()->closeAllViews();
    }
}

// If a car gets another client, its orders also get him, provided that the user agrees.
void tst_Jornada::cocheDeOtroCliente()
{
    const QStringList orden {"ORDENES", "200", "CLIENTES.NAME"};
    const QString szAntes = m_cliente.OtroClienteLee(orden);
    // No comes first, as it must leave the car and its orders unchanged. The second round then
    // finds the same 2 orders to move.
    for (const auto eRespuesta : {QMessageBox::No, QMessageBox::Yes}) {
        m_cliente.Elige("Vehículos");
        auto *pVista = m_cliente.Ventana()->GetCurrentView()->findChild<QAbstractItemView *>();
        pVista->setCurrentIndex(pVista->model()->index(1, 0));
        QString szAviso;
        AlAbrirDialogo([&](QWidget *pCoche) {
            Escribe(pCoche, "ED_CLIENTE", "ALONSO CASTRO, Clara\t");
            szAviso = Pulsa(pCoche, "Aceptar", eRespuesta);
            // After No, the car's form is still open. It has to be cancelled, or the command that
            // opened the dialog would never return.
            if (eRespuesta == QMessageBox::No)
                Boton(pCoche, "Cancelar")->click();
        });
        m_cliente.Ventana()->RunComando(EMIComandoAction::FichaFormularioDeModificacion);
        QVERIFY2(szAviso.contains("pasarán a su nuevo cliente: 2"), qPrintable(szAviso));
        QCOMPARE(m_cliente.OtroClienteLee(orden), eRespuesta == QMessageBox::No ? szAntes : QString("ALONSO CASTRO, Clara"));
    }
}

void tst_Jornada::nombreQueNoEsDeNadie()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    // In a new order the focus begins in the client's field. If that changes, the cast gives null
    // and the test stops here.
    auto *pCliente = qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    QVERIFY(pCliente);
    pCliente->showPopup();
    auto const *pLista = pCliente->findChild<QTableView *>();
    QCOMPARE(pLista->currentIndex().row(), 0);            // Return would choose this client
    QTest::keyClicks(pCliente, "alo");
    // "alo" is the beginning of a client, so the edit could end here with a choice. The letters
    // added below make "alozzz", which matches nobody, and the list must drop its current row.
    QVERIFY(pCliente->FinalEdicion() && pLista->currentIndex().isValid());
    QTest::keyClicks(pCliente, "zzz");
    QVERIFY(!pCliente->FinalEdicion() && !pLista->currentIndex().isValid());
    QTest::keyClick(pCliente, Qt::Key_Return);
    QVERIFY(!pCliente->EsVisibleVistaDatos());
    QCOMPARE(pCliente->text(), QString());                // Return doesn't choose the first of the list
    pCliente->showPopup();
    // The click takes the first row, the same one that Return had to refuse.
    QTest::mouseClick(pLista->viewport(), Qt::LeftButton, {}, pLista->visualRect(pLista->model()->index(0, 0)).center());
    QCOMPARE(pCliente->text(), pLista->model()->index(0, 1).data().toString());      // but a click does
    Pulsa(pOrden, "Cancelar", QMessageBox::No);
}

// Text from an input method that arrives while the list opens must follow what was typed before.
// The list doesn't open during a composition.
void tst_Jornada::nombreConMetodo()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    auto *pCliente = qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    QVERIFY(pCliente);
    // The list is opened once in advance, because its native window must exist before a signal can
    // be connected to it.
    pCliente->showPopup();
    QWindow *const pVentana = pCliente->window()->windowHandle(), *const pLista = QApplication::activePopupWidget()->windowHandle();
    pCliente->hidePopup();
    Activa(m_cliente.Ventana());
    // Sends the "S" at the very moment the list appears, between the opening and the transfer of
    // the keyboard. If it were delivered out of turn, the text wouldn't begin with "cas".
    connect(pLista, &QWindow::visibleChanged, pCliente, [=](bool bVisible) {
        if (bVisible)
            ::Teclea(pVentana, 'S');
    });
    ::Teclea(pVentana, 'C');
    ::Teclea(pVentana, 'A');
    QTRY_COMPARE(pCliente->text().left(3).toLower(), QString("cas"));
    pCliente->hidePopup();
    pCliente->selectAll();
    QCoreApplication::processEvents();
    // The first event carries a composition that isn't committed yet. The second one, which is
    // empty, ends it without leaving text.
    QInputMethodEvent compone("wang", {}), nada;
    QApplication::sendEvent(pCliente, &compone);          // deletes the selected text
    QVERIFY(!pCliente->EsVisibleVistaDatos());            // the list's window would end the composition
    QApplication::sendEvent(pCliente, &nada);
    Pulsa(pOrden, "Cancelar", QMessageBox::No);
}

// Return after a name chooses the client, even if another window closes the list during the
// search, such as the notice about a slow server.
void tst_Jornada::nombreConLineaLenta()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    auto *pCliente = qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    QVERIFY(pCliente);
    // Plays the part of the other window: the list is hidden as soon as the field reports its new
    // value.
    connect(pCliente, &VBoundFieldEdit::valueChanged, pCliente, [] { QApplication::activePopupWidget()->hide(); });
    QTest::keyClicks(pCliente, "CASTRO M");
    QVERIFY(pCliente->EsVisibleVistaDatos());
    {
        const Avisos avisos(QMessageBox::No);
        // While a popup is open it receives the keys, so Return goes to it and not to the field.
        QTest::keyClick(QApplication::activePopupWidget(), Qt::Key_Return);
        QCOMPARE(avisos.Textos(), QString());             // doesn't accept the form, which would ask something
    }
    QCOMPARE(pCliente->text(), QString("CASTRO MARTIN, Pablo"));
    QVERIFY(!pCliente->EsVisibleVistaDatos());
    Pulsa(pOrden, "Cancelar", QMessageBox::No);
}

// A new order is opened while the list of clients is open. The list closes, and the first order keeps its client.
void tst_Jornada::nuevaOrdenConListaAbierta()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pPrimera = m_cliente.Ventana()->GetCurrentView();
    auto *pCliente = qobject_cast<VBoundFieldEdit *>(QApplication::focusWidget());
    QVERIFY(pCliente);
    QTest::keyClicks(pCliente, "CASTRO A");
    QVERIFY(pCliente->EsVisibleVistaDatos());
    auto const *pLista = pCliente->findChild<QTableView *>();
    // The search moves the current row down to the first match. A row above 0 shows that it has
    // finished.
    QTRY_VERIFY(pLista->currentIndex().row() > 0);
    QCOMPARE(pLista->rowAt(0), pLista->currentIndex().row());            // the clients after it are visible
    m_cliente.Elige("Nueva orden");
    QWidget *pSegunda = m_cliente.Ventana()->GetCurrentView();
    QVERIFY(pSegunda != pPrimera);
    QVERIFY(!pCliente->EsVisibleVistaDatos());
    // The name typed in part must be completed when the list is closed from outside, as if the
    // user had chosen it.
    QCOMPARE(pCliente->text(), QString("CASTRO ALONSO, Rosa"));
    // The second order goes first, as it is the one in front.
    for (QWidget *pOrden : {pSegunda, pPrimera})
        Pulsa(pOrden, "Cancelar", QMessageBox::No);
}

void tst_Jornada::cancelarDeshaceLasLineas()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    Teclea("ALONSO CASTRO, Clara\t");
    // Without a car the order asks before it is stored. The answer No keeps the form open for the
    // rest of the test.
    QVERIFY(Pulsa(pOrden, "Aceptar", QMessageBox::No).contains("no tiene vehículo"));
    Lineas(pOrden)->setFocus();
    QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
    const QString szOrden = NumeroDe(pOrden);
    QVERIFY(szOrden.toInt() > 400);
    {
        const Avisos avisos;
        // There is no article 9999, so the row can't be stored, and the message must say that it
        // needs one.
        Teclea("9999\t\t2\n");
        QVERIFY2(avisos.Textos().contains("necesita un artículo"), qPrintable(avisos.Textos()));
    }
    // Gives up the row that was refused. "Cancelar" then has to remove the order that was stored
    // when the row was opened.
    QTest::keyClick(Lineas(pOrden), Qt::Key_Escape);
    Pulsa(pOrden, "Cancelar");
    QCOMPARE(Vistas(), 0);
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", szOrden, "ID"}), QString());
}

// Users type before the cell's editor opens, as it waits for a possible double click.
void tst_Jornada::teclasTrasElClic()
{
    QWidget *pOrden = Orden("24");
    QTableView *pLineas = Lineas(pOrden);
    const QModelIndex cantidad = pLineas->model()->index(0, 2);
    QTRY_VERIFY(!cantidad.data().toString().contains("..."));
    // Two clicks, each followed by more than the double-click interval, let an editor open by
    // itself. It is closed again, so the cases below start with the cell current and closed.
    for (int i = 0; i < 2; i++) {
        QTest::mouseClick(pLineas->viewport(), Qt::LeftButton, {}, pLineas->visualRect(cantidad).center());
        QTest::qWait(QApplication::doubleClickInterval() + 50);
        if (pLineas->indexWidget(cantidad))
            QTest::keyClick(QApplication::focusWidget(), Qt::Key_Escape);
    }
    // Each pair is the key pressed after the clicks, and whether a character from an input method
    // follows it. With one, the "4" comes before the digits and the cell must read "4123"; without
    // it, "123".
    for (auto const &[eTecla, bAcento] : {std::pair(Qt::Key_Shift, false), {Qt::Key_Shift, true}, {Qt::Key_F2, false}, {Qt::Key_Return, true}}) {
        for (int i = 0; i < 2; i++)                       // a busy program gets both clicks at once
            QTest::mouseClick(pLineas->viewport(), Qt::LeftButton, {}, pLineas->visualRect(cantidad).center());
        QTest::keyClick(QApplication::focusWidget(), eTecla);                // for a capital letter, or to open the cell
        QInputMethodEvent compuesta;                      // as a letter with an accent arrives
        compuesta.setCommitString("4");
        if (bAcento)
            QApplication::sendEvent(QApplication::focusWidget(), &compuesta);
        // The focus is read again for each digit, because the first one may be what opens the
        // editor. No digit may be lost or change places with another.
        for (const char c : {'1', '2', '3'})
            QTest::keyClick(QApplication::focusWidget(), c);
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return);
        QCoreApplication::processEvents();                // closes the cell
        QTRY_COMPARE(cantidad.data().toString(), QString(bAcento ? "4123" : "123"));
    }
    QTest::mouseClick(pLineas->viewport(), Qt::LeftButton, {}, pLineas->visualRect(cantidad).center());
    for (const Qt::Key eTecla : {Qt::Key_Escape, Qt::Key_7})                 // Esc cancels the click: the cell doesn't get the 7
        QTest::keyClick(QApplication::focusWidget(), eTecla);
    // The 4123 left by the last case is still there, as the 7 must not have opened or changed the
    // cell.
    QCOMPARE(cantidad.data().toString(), QString("4123"));
    Pulsa(pOrden, "Cancelar");
}

void tst_Jornada::clienteNuevoCancelado_data()
{
    QTest::addColumn<bool>("coche");
    QTest::newRow("first car") << true;
    QTest::newRow("company") << false;
}

// Opening the form for a car, or adding tax data, already stores the new client. "Cancelar" deletes him again.
void tst_Jornada::clienteNuevoCancelado()
{
    QFETCH(bool, coche);
    // Answers the search dialog that "Clientes" shows before its list.
    AlAbrirDialogo([](QWidget *pDialogo) { Escribe(pDialogo, "ED_NAME", "ZZ\n"); });
    m_cliente.Elige("Clientes");
    Activa(m_cliente.Ventana());
    m_cliente.Elige("Alta de ficha");
    Teclea("ZARZA, Ana\t22222222J\t");
    QWidget *pCliente = m_cliente.Ventana()->GetCurrentView();
    if (coche) {
        pCliente->findChild<QWidget *>("VISTA")->setFocus();
        // The dialog for the car is left with Esc, so no car is stored, but the client already has
        // been, as the car needs an owner.
        AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClick(pDialogo, Qt::Key_Escape); });
        m_cliente.Ventana()->RunComando(EMIComandoAction::FichaFormularioDeAlta);
    } else {
        // The button in the tab bar adds the page with the tax data. This stores the client too,
        // and the number in the title shows when it has happened.
        pCliente->findChild<QTabBar *>()->findChild<QToolButton *>()->click();
        QTRY_VERIFY(NumeroDe(pCliente).toInt());
    }
    const QString szCodigo = NumeroDe(pCliente);
    // The clients that were there before the tests have codes up to 200.
    QVERIFY(szCodigo.toInt() > 200);
    QCOMPARE(Pulsa(pCliente, "Cancelar"), QString());
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", szCodigo, "ID"}), QString());
}

void tst_Jornada::clienteNuevoConCoche_data()
{
    QTest::addColumn<bool>("dialogo");                    // false: the car's form is a view
    QTest::addColumn<bool>("orden");                      // a colleague gives the client an order
    QTest::newRow("in a dialog") << true << false;
    QTest::newRow("in a view") << false << false;
    QTest::newRow("with an order") << true << true;
}

// Cancelling a new client also deletes his car. If an order refers to him, both stay, and
// accepting him adds him to the list.
void tst_Jornada::clienteNuevoConCoche()
{
    QFETCH(bool, dialogo);
    QFETCH(bool, orden);
    // This is the definition of the form that the whole program shares, not a copy for this test.
    VCMapObjeto *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "TALLER", "F_VEHICULO");
    pFormulario->GetCaja()->m_bBloqueada = true;
    SetSiempreCuadroDeDialogoFormulario(pFormulario, dialogo);
    // Restores the dialog for the following tests, even if a check returns from this one early.
    const auto repone = qScopeGuard([pFormulario] { SetSiempreCuadroDeDialogoFormulario(pFormulario, true); });
    AlAbrirDialogo([](QWidget *pDialogo) { Escribe(pDialogo, "ED_NAME", "ZZ\n"); });
    m_cliente.Elige("Clientes");
    // Kept from the start, because the list lies behind the client's form when its rows are
    // counted at the end.
    auto *pLista = qobject_cast<VCPVControlRejilla *>(m_cliente.Control());
    Activa(m_cliente.Ventana());
    m_cliente.Elige("Alta de ficha");
    Teclea("ZARZA, Ana\t");
    QWidget *pCliente = m_cliente.Ventana()->GetCurrentView();
    pCliente->findChild<QWidget *>("VISTA")->setFocus();
    // A dialog blocks the command, so its input is prepared beforehand. A view lets the command
    // return, and is then filled in below.
    if (dialogo)
        AlAbrirDialogo([](QWidget *pDialogo) { Escribe(pDialogo, "ED_MATRICULA", "2222ZZZ\n"); });
    m_cliente.Ventana()->RunComando(EMIComandoAction::FichaFormularioDeAlta);
    if (!dialogo)
        Escribe(m_cliente.Ventana()->GetCurrentView(), "ED_MATRICULA", "2222ZZZ\n");
    // Once the car is accepted, its form closes and the client must be in front again.
    QTRY_COMPARE(m_cliente.Ventana()->GetCurrentView(), pCliente);
    const QString szCodigo = NumeroDe(pCliente);
    // Order 385 now refers to the new client, which prevents his deletion and that of his car.
    if (orden)
        QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "385", "CLIENTES", szCodigo}), 0);
    const QString szAvisos = Pulsa(pCliente, "Cancelar", QMessageBox::No);
    // The question names what is already stored. The additional line about the car must appear
    // exactly when the order has prevented the deletion.
    QVERIFY2(szAvisos.contains("Cliente " + szCodigo + ", 1 Vehículo.") && szAvisos.contains("\nVehículo 1") == orden, qPrintable(szAvisos));
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", szCodigo, "ID"}), orden ? szCodigo : QString());
    if (orden)
        QCOMPARE(Pulsa(pCliente, "Aceptar"), QString());
    // The list began without rows for "ZZ". It has one now if the client was kept and accepted,
    // and none if he was deleted.
    QCOMPARE(pLista->listSize(), int(orden));
}

// The first line also stores a new order. If the user leaves the order without "Aceptar", he is asked whether to keep it.
void tst_Jornada::ordenNuevaAbandonada()
{
    // No deletes the order and its line, Yes keeps both. Each round creates its own order, so they
    // don't affect each other.
    for (const auto eRespuesta : {QMessageBox::No, QMessageBox::Yes}) {
        m_cliente.Elige("Nueva orden");
        QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
        Escribe(pOrden, "ED_MATRICULA", "1271BCK\t");
        Lineas(pOrden)->setFocus();
        QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
        const QString szOrden = NumeroDe(pOrden);
        Teclea("31\t\t2\n");
        // In place before Esc, because the question appears while the order is being left.
        const Avisos avisos(eRespuesta);
        QTest::keyClick(Lineas(pOrden), Qt::Key_Escape);
        QTRY_COMPARE(Vistas(), 0);
        // The text counts the one line that was finished with Return, and not the empty row that
        // was open afterwards.
        QCOMPARE(avisos.Textos(), QString("¿Confirma alta de Orden? Si no, se elimina lo que ya está guardado: Orden %1, 1 Línea.").arg(szOrden));
        QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", szOrden, "ID"}), eRespuesta == QMessageBox::Yes ? szOrden : QString());
    }
}

// Another user changes the client's code or deletes him while a new order is open. An order without its client would
// later belong to the next client with this code.
void tst_Jornada::clienteQueCambiaMientras()
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "CLIENTES");
    for (const bool bPreguntado : {false, true}) {        // true: refreshes the form after each change by others
        // Creates the client directly as a record, without a form, so that the test has one that
        // no order uses.
        VCClientFicha cliente(m_cliente.m_pCliente->m_pRaiz, pTabla->GetFullID());
        cliente.SetCampo(GetNumeroCampoNombre(pTabla), QString("ZUMAYA, Ada"));
        QVERIFY(cliente.Agregar(0));
        QString szCodigo;
        cliente.m_pRegistro->GetCampoCodigo(szCodigo);
        m_cliente.Elige("Nueva orden");
        QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
        // The beginning of the name is enough: leaving the field chooses the client, and the order
        // holds his old code until he is changed below.
        Teclea("ZUMAYA\t");
        const auto pregunta = [&] {
            if (bPreguntado) {
                GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
                pOrden->findChild<VCPVControlFormulario *>()->Refrescar();
            }
        };
        // The order on the screen was filled in with the old code. It must still find the client
        // under his new one, 700.
        QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", szCodigo, "ID", "700"}), 0);
        pregunta();
        Lineas(pOrden)->setFocus();
        QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);  // opening a line also stores the order
        const QString szOrden = NumeroDe(pOrden);
        QCOMPARE(Pulsa(pOrden, "Aceptar", QMessageBox::Yes), QString::fromUtf8("La orden no tiene vehículo. ¿Guardarla así?"));
        QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", szOrden, "CLIENTES.NAME"}), QString("ZUMAYA, Ada"));
        // Gives the order to client 1, because a client with orders can't be deleted and he has to
        // be deleted below.
        QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", szOrden, "CLIENTES", "1"}), 0);

        m_cliente.Elige("Nueva orden");
        pOrden = m_cliente.Ventana()->GetCurrentView();
        Teclea("ZUMAYA\t");
        // Deleted by the record's address, since szCodigo is no longer his code. This also frees
        // the 700 and the name for the second round.
        QCOMPARE(m_cliente.OtroClienteBorra("CLIENTES", cliente.GetDir()), 0);
        pregunta();
        QVERIFY(Pulsa(pOrden, "Aceptar", QMessageBox::Yes).endsWith("puede haber sido borrada\nCliente: ZUMAYA, Ada"));
        QCOMPARE(Vistas(), 1);
        // With a client that exists, the same form can be accepted. The refusal has left it
        // usable.
        Escribe(pOrden, "ED_NAME", "ALONSO CASTRO, Clara\t");
        Pulsa(pOrden, "Aceptar", QMessageBox::Yes);
        QCOMPARE(Vistas(), 0);
    }
}

// Another user sells the car while a new order is open. The order must keep its client.
void tst_Jornada::cocheVendidoMientras()
{
    const QString szCliente = m_cliente.OtroClienteLee({"CLIENTES", "3", "NAME"});
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "VEHICULOS");
    // The position of the field that refers to the owner, looked up by the name of the table it
    // points to.
    const int nDueno = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CLIENTES"));
    for (const bool bPreguntado : {false, true}) {        // true: refreshes the form after the change by others
        VCClientFicha coche(m_cliente.m_pCliente->m_pRaiz, pTabla->GetFullID());
        coche.SetCampo(nDueno, QString("3"));
        coche.SetCampo(GetNumeroCampoNombre(pTabla), QString("Zeta"));
        QVERIFY(coche.Agregar(0));
        QString szCodigo;
        coche.m_pRegistro->GetCampoCodigo(szCodigo);
        m_cliente.Elige("Nueva orden");
        QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
        Teclea(szCliente + '\t' + szCodigo + '\t');
        coche.SetCampo(nDueno, QString("4"));
        // The code changes as well as the owner, so the order can find the car neither under its
        // old code nor with its old client. The cars of both rounds remain, hence 77 for one and
        // 78 for the other.
        coche.SetCampo(GetNumeroCampoCodigo(pTabla), bPreguntado ? QString("78") : QString("77"));
        QVERIFY(coche.ModificarNoAsegurada());
        if (bPreguntado) {
            GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
            pOrden->findChild<VCPVControlFormulario *>()->Refrescar();
        }
        const QString szAviso = Pulsa(pOrden, "Aceptar", QMessageBox::Yes);
        QVERIFY2(szAviso.startsWith("Otro usuario ha modificado") && szAviso.endsWith(": Zeta"), qPrintable(szAviso));
        // The first field is the client. It must still show client 3, although the car now belongs
        // to client 4.
        QCOMPARE(pOrden->findChildren<QLineEdit *>().first()->text(), szCliente);
        Pulsa(pOrden, "Cancelar", QMessageBox::Yes);
        QCOMPARE(Vistas(), 0);
    }
}

void tst_Jornada::totalQueNoCabe()
{
    QWidget *pOrden = Orden("11");
    // Covers the changes of the cells too, so that a message shown while the line is stored is
    // answered and kept.
    const Avisos avisos;
    CambiaCelda(Lineas(pOrden), 0, 2, "999999");
    CambiaCelda(Lineas(pOrden), 0, 3, "99999");
    Pulsa(pOrden, "Aceptar");
    QVERIFY2(avisos.Textos().contains("el campo Total de Orden no admite el total"), qPrintable(avisos.Textos()));
    Pulsa(pOrden, "Cancelar");
}

void tst_Jornada::copiaFilas()
{
    m_cliente.Elige("Artículos");
    auto *pRejilla = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>();
    // Waits until the third row has its values, as the copy is meant to contain three loaded rows.
    QTRY_COMPARE(pRejilla->model()->index(2, 1).data().toString(), QString("Aceite 2"));
    pRejilla->selectRow(0);
    // Two steps down with Shift extend the selection from row 0 to row 2. Each row contributes one
    // "Aceite" to the clipboard.
    for (int n = 0; n < 2; n++)
        QTest::keyClick(pRejilla, Qt::Key_Down, Qt::ShiftModifier);
    QTest::keyClick(pRejilla, Qt::Key_C, Qt::ControlModifier);
    QTRY_COMPARE(QApplication::clipboard()->text().count("Aceite"), 3);
}

// A large photo takes no more room in the form than no photo.
void tst_Jornada::fotoGrande()
{
    const auto paginas = [](QWidget *pCliente) { return pCliente->findChild<QWidget *>("PAGINAS")->geometry(); };
    QWidget *pCliente = Abre("CLIENTES", "F_CLIENTE", "6");
    // Measured before there is a photo, as the reference for the form that is opened again at the
    // end.
    const QRect sinFoto = paginas(pCliente);
    QImage foto(2000, 1500, QImage::Format_RGB32);
    foto.fill(Qt::darkCyan);
    VCClientFicha *pFicha = static_cast<VCPVControlFormulario *>(m_cliente.Control())->GetFicha();
    pFicha->SetCampo(pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("FOTO")), foto);
    // Accepting closes the form, so the next Abre builds a new one that reads the photo from the
    // record.
    QCOMPARE(Pulsa(pCliente, "Aceptar"), QString());
    QCOMPARE(paginas(Abre("CLIENTES", "F_CLIENTE", "6")), sinFoto);
}

// A sub-window gets the size of its content. A column that stretches stays readable in a small one.
void tst_Jornada::subventanas()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    // A fixed size, because the column widths checked below depend on the room in the window.
    pVentana->resize(1100, 760);
    pVentana->changeModoMarcoToMDI();
    QWidget *pOrden = Orden("12");
    // The button exists even in a sub-window that is too small. Its visible region shows whether
    // the user can reach it.
    QVERIFY(!Boton(pOrden, "Aceptar")->visibleRegion().isEmpty());
    QApplication::setActiveWindow(pVentana);
    QWidget *pCliente = Abre("CLIENTES", "F_CLIENTE", "6");
    QCOMPARE(pCliente->focusWidget()->objectName(), QString("ED_NAME"));      // the code before it is read-only
    m_cliente.Elige("Artículos");
    auto const *pRejilla = pVentana->GetCurrentView()->findChild<QTableView *>();
    QVERIFY(pRejilla->columnWidth(1) >= 230);
    pVentana->GetMdiFrame(pVentana->GetCurrentView())->resize(300, 200);
    // In 300 pixels the column can't keep its width. It must stop shrinking at 120.
    QTRY_COMPARE(pRejilla->columnWidth(1), 120);
    // Returns to tabs for the following tests too, as the mode belongs to the shared window.
    pVentana->changeModoMarcoToTAB();
    QTRY_VERIFY(pRejilla->columnWidth(1) > 230);
}

void tst_Jornada::cerrarTrasReinicio()
{
    CambiaCelda(Lineas(Orden("13")), 0, 2, "7");
    // The restart undoes the transaction that held the changed line. Closing must tell the user
    // that the change is lost instead of closing silently.
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    const Avisos avisos;
    m_cliente.Ventana()->closeView();
    QCOMPARE(avisos.Textos(), QString("No se han podido guardar los cambios: la transacción ha sido deshecha."));
}

// The new order wasn't stored yet, so it can be accepted after the server's restart.
void tst_Jornada::altaTrasReinicio()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    // Typed after the restart, so the search for the car is the first thing the form asks of the
    // new server.
    Escribe(pOrden, "ED_MATRICULA", "1271BCK\t");
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString());
    QCOMPARE(Vistas(), 0);
}

// A row that can't be stored stays open: its editor opens again behind the message.
void tst_Jornada::lineaSinServidor()
{
    QWidget *pOrden = Orden("19");
    Lineas(pOrden)->setFocus();
    QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
    // Everything but the last tab, so the row is complete but still open when the server dies. The
    // single tab below leaves it and tries to store it.
    Teclea("8\t\t2\t\t");
    m_cliente.m_servidor.Mata();
    QString szAviso;
    // Handled here instead of by Avisos, because the message has to stay open for a while: the
    // editor opens again in the events that run behind it.
    AlAbrirDialogo([&szAviso](QWidget *pAviso) {
        szAviso = static_cast<QMessageBox *>(pAviso)->text();
        QTimer::singleShot(300, pAviso, &QWidget::close); // the user reads it first
    });
    Teclea("\t");
    QVERIFY2(szAviso.contains("El servidor no responde"), qPrintable(szAviso));
    QVERIFY(m_cliente.m_servidor.Empieza());
    // The row is still the current one and keeps the article that was typed.
    QCOMPARE(Lineas(pOrden)->currentIndex().siblingAtColumn(0).data().toString(), QString("8"));
    Boton(pOrden, "Cancelar")->click();
}

// A number plate that can't be searched for without the server stays in the field. It is
// searched for before the order is stored.
void tst_Jornada::cocheSinServidor()
{
    const QString szAviso = "El servidor no responde. Vuelva a intentarlo cuando esté disponible.";
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    auto *pMatricula = pOrden->findChild<VBoundFieldEdit *>("ED_MATRICULA");
    m_cliente.m_servidor.Mata();
    // The same plate three times: left in the field, followed by Return twice, and followed by a
    // tab. Each starts a search that fails, and none may delete the text.
    for (char const *pszTecleado : {"1271BCK", "1271BCK\n\n", "1271BCK\t"}) {
        const Avisos avisos;
        Escribe(pOrden, "ED_MATRICULA", pszTecleado);
        // Long enough for a search that starts with a delay, and for a second message if there
        // were one.
        QTest::qWait(1000);
        QCOMPARE(avisos.Textos(), szAviso);               // only one message, although the field loses the focus
        QCOMPARE(pMatricula->text(), QString("1271BCK"));
        QVERIFY(!pMatricula->PuedeGuardarse());
    }
    // "Aceptar" searches for the plate once more. As it fails again, the order isn't stored.
    QCOMPARE(Pulsa(pOrden, "Aceptar"), szAviso);
    QVERIFY(m_cliente.m_servidor.Empieza());
    // The form's event handler asks this, as the typed number plate isn't in the record yet.
    QCOMPARE(Pulsa(pOrden, "Aceptar", QMessageBox::Yes), QString("La orden no tiene vehículo. ¿Guardarla así?"));
    QCOMPARE(Vistas(), 0);
    // Opened on order 1 just to have a processor for the table, which is then moved to the last
    // order. It belongs to no window, so the test deletes it.
    const std::unique_ptr<VCProcesadorFichaClient> pGuardada(Ficha("ORDENES", "F_ORDEN", "1"));
    QVERIFY(pGuardada->GetClientFicha()->BuscaLeeCodigo(nullptr, 6));        // the last order
    VCDato matricula;
    pGuardada->GetClientFicha()->GetCampo(QString("VEHICULOS.MATRICULA"), matricula);
    QCOMPARE(matricula.GetTexto(), QString("1271BCK"));
}

// An order is lost when the server dies. The next new order gets its number, but not its line.
void tst_Jornada::lineaDeOrdenPerdida()
{
    m_cliente.Elige("Nueva orden");
    QWidget *pOrden = m_cliente.Ventana()->GetCurrentView();
    Escribe(pOrden, "ED_MATRICULA", "1271BCK\t");
    Lineas(pOrden)->setFocus();
    QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
    // No Return at the end: the row is still being edited when the server dies.
    Teclea("31\t\t6\t");
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    // The text of the message doesn't matter here, but the order must not be accepted silently,
    // since it was lost with the server.
    QVERIFY(!Pulsa(pOrden, "Aceptar").isEmpty());
    Pulsa(pOrden, "Cancelar");
    QCOMPARE(Vistas(), 0);

    m_cliente.Elige("Nueva orden");
    pOrden = m_cliente.Ventana()->GetCurrentView();
    Escribe(pOrden, "ED_MATRICULA", "1271BCK\t");
    Lineas(pOrden)->setFocus();
    QTest::keyClick(Lineas(pOrden), Qt::Key_Insert);
    // One row, the one just opened. A second one would be the line of the lost order, attached to
    // this one by the equal number.
    QCOMPARE(Lineas(pOrden)->model()->rowCount(), 1);
    Pulsa(pOrden, "Cancelar");
}

// Each action shows a single message, which says what to do. Closing doesn't wait for a commit that was never sent.
void tst_Jornada::aceptarSinServidor()
{
    // Order 15 is in front and gets a change. Order 16 stays behind without changes and is closed
    // later while the server is dead.
    QWidget *pOtra = Orden("16"), *pOrden = Orden("15");
    CambiaCelda(Lineas(pOrden), 0, 2, "7");
    pOrden->findChild<QWidget *>("ED_FECHA")->setFocus();                    // stores the line
    QTest::qWait(50);
    m_cliente.m_servidor.Mata();
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString("El servidor no responde. Vuelva a intentarlo cuando esté disponible."));
    // Besides the message, the status bar keeps showing that there is no connection. It must be
    // empty again after the restart.
    QVERIFY(!m_cliente.Ventana()->statusBar()->currentMessage().isEmpty());
    {
        const Avisos avisos;
        // Closing the unchanged order and the poll together must take less than 10 seconds,
        // although nobody answers.
        const QDeadlineTimer plazo(10000);
        m_cliente.Ventana()->closeView(static_cast<VCViewDezAzodaz *>(pOtra));
        GetGestorSucursalesRun()->RunControlRefrescoSucursalRaiz();          // a poll shows no message
        QTest::qWait(50);
        QVERIFY(!plazo.hasExpired());
        QCOMPARE(avisos.Textos(), QString());             // this order has no changes
    }
    QVERIFY(m_cliente.m_servidor.Empieza());
    // The server is back, but it no longer has the transaction with the changed line. Trying again
    // can't help, so the message now says to open the record again.
    QCOMPARE(Pulsa(pOrden, "Aceptar"), QString("La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla."));
    QCOMPARE(m_cliente.Ventana()->statusBar()->currentMessage(), QString());
    QCOMPARE(Pulsa(pOrden, "Cancelar"), QString());
}

// The server dies during a commit. The user can cancel the wait, and is told that it isn't
// known whether the changes are stored.
void tst_Jornada::confirmacionEnDuda()
{
    CambiaCelda(Lineas(Orden("17")), 0, 2, "7");
    // Lets the line reach the server, so that closing the order has something to commit.
    QTest::qWait(300);
    // A frozen server keeps the connection but doesn't reply, so the commit is sent and its result
    // never arrives.
    m_cliente.m_servidor.Congela(true);
    // A separate process does the killing, because the test itself is held in closeView() by then.
    // The half second lets the commit begin first.
    QProcess::startDetached("sh", {"-c", QString("sleep 0.5; kill -9 %1").arg(m_cliente.m_servidor.GetPid())});
    const Avisos avisos;
    {
        // Cancels after 3 seconds of waiting. The block ends this before the server is started
        // again.
        const DuranteLaEspera cancela(3000, CancelaLaEspera);
        m_cliente.Ventana()->closeView();
    }
    QVERIFY2(avisos.Textos().contains("no se sabe si están guardados"), qPrintable(avisos.Textos()));
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
}

// A user without applications gets a message. Then the login dialog opens again, with his name.
void tst_Jornada::usuarioSinAplicaciones()
{
    QCOMPARE(m_cliente.m_servidor.Verbo({"user", "luis"}), 0);
    QString szAviso, szUsuario;
    AlAbrirDialogo([&](QWidget *pAviso) {
        szAviso = qobject_cast<QMessageBox *>(pAviso)->text();
        pAviso->close();
        // Registered while the message is closing, as the login dialog opens directly after it.
        AlAbrirDialogo([&](QWidget *pEntrada) {
            // The second text field of the login dialog is the user's name. It must be filled in
            // already.
            szUsuario = pEntrada->findChildren<QLineEdit *>().at(1)->text();
            pEntrada->close();
        });
    });
    QVERIFY(!VCDestino().Entra(m_cliente.m_pCliente->m_app, QUrl(m_cliente.m_servidor.GetUrl().replace("//", "//luis:@"))));
    QVERIFY2(szAviso.contains("luis no tiene ninguna aplicación"), qPrintable(szAviso));
    QCOMPARE(szUsuario, QString("luis"));
}

void tst_Jornada::argumentos_data()
{
    QTest::addColumn<int>("codigo");
    QTest::addColumn<QString>("texto");
    QTest::newRow("--help") << 0 << "ADDRESS";
    QTest::newRow("--version") << 0 << "pellow 23.1.3.16018, Zelt ";
    QTest::newRow("--bogus") << 2 << "--bogus is neither";
    QTest::newRow("127.0.0.1:6977") << 2 << "krtl://";
}

void tst_Jornada::argumentos()
{
    QProcess pellow;
    // Joins both outputs, as the test doesn't care whether a text is printed as a result or as an
    // error.
    pellow.setProcessChannelMode(QProcess::MergedChannels);
    // The environment variable BIN must contain the directory of the program.
    pellow.start(qEnvironmentVariable("BIN") + "/pellow", {QTest::currentDataTag()});
    QVERIFY(pellow.waitForFinished());
    QTEST(pellow.exitCode(), "codigo");
    QFETCH(QString, texto);
    QVERIFY(pellow.readAll().contains(texto.toUtf8()));
}

// The network is silent: it neither refuses connections nor delivers replies. After the user has cancelled a wait, updating
// the windows must not make him wait again. They are updated when the server replies.
void tst_Jornada::refrescoConLaRedCallada()
{
    // Connects through m_pLinea, which can be silenced while the server goes on running. It has to
    // come first, as the views belong to this connection.
    QVERIFY(m_cliente.EntraPorLinea("/TALLER"));
    m_cliente.m_pCliente->m_pControl.reset();             // polls only when the test makes them
    QWidget *pCliente = Abre("CLIENTES", "F_CLIENTE", "3");
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "3", "TELEFONO", "222"}), 0);
    // The poll learns of the change while the line still works. The form therefore has something
    // to update when the network falls silent.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    m_cliente.m_pLinea->Calla(true);
    {
        // Cancels the first wait. From then on the client knows that the network doesn't answer.
        const DuranteLaEspera cancela(3000, [] { CancelaLaEspera(); });
        QVERIFY(!m_cliente.m_pCliente->m_pRaiz->IsEngancheActivo());
    }
    QElapsedTimer reloj;
    reloj.start();
    m_cliente.Ventana()->OnRefrescoCache();
    QTest::qWait(200);
    // An update that asked the server again would wait much longer than a second.
    QVERIFY2(reloj.elapsed() < 1000, qPrintable(QString::number(reloj.elapsed())));
    m_cliente.m_pLinea->Calla(false);
    // The next successful contact ends the silent state, and the value that was held back must
    // reach the form without reopening it.
    QVERIFY(m_cliente.m_pCliente->m_pRaiz->IsEngancheActivo());
    QTRY_VERIFY(pCliente->findChild<QWidget *>("ED_TELEFONO")->property("text").toString().contains("222"));
}

// Cancelling once ends the copy, even if the list was painted again during the wait.
void tst_Jornada::copiaConLaRedCallada()
{
    QVERIFY(m_cliente.EntraPorLinea("/TALLER"));
    // The orders are listed after a dialog with dates, which is accepted as it is.
    AlAbrirDialogo([](QWidget *pFechas) { Boton(pFechas, "Aceptar")->click(); });
    m_cliente.Elige("Órdenes");
    QTRY_VERIFY(m_cliente.Ventana()->GetCurrentView());
    auto *pRejilla = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>();
    // The rows that fit, and one more for a row that is cut off: 400 pixels with rows of 30 give
    // 13 + 1.
    const int nVisibles = pRejilla->viewport()->height() / pRejilla->rowHeight(0) + 1;
    for (int i = 0; i < nVisibles; i++) {                 // waits for clients and vehicles, so that painting needs no server
        // A client's name has a comma, and a number plate such as "1271BCK" has 7 characters. The
        // placeholder "..." satisfies neither check.
        QTRY_VERIFY(pRejilla->model()->index(i, 2).data().toString().contains(','));
        QTRY_COMPARE(pRejilla->model()->index(i, 3).data().toString().size(), 7);
    }
    // Selects the rows that aren't visible too. Their clients and vehicles haven't been waited
    // for, so the copy has to ask the server.
    pRejilla->selectAll();
    QApplication::clipboard()->setText("antes");
    m_cliente.m_pLinea->Calla(true);
    // Restores the line after 7 seconds from another thread, as this one is held in the copy. If
    // the cancelling at 4 seconds had no effect, the copy would then finish and the checks would
    // fail, instead of the test hanging.
    std::thread red([this] {
        std::this_thread::sleep_for(std::chrono::milliseconds(7000));
        m_cliente.m_pLinea->Calla(false);
    });
    const Avisos avisos;
    {
        const DuranteLaEspera cancela(4000, [pRejilla] {
            // Painting during the wait must not make the copy forget that it is being cancelled.
            pRejilla->viewport()->repaint();
            CancelaLaEspera();
        });
        m_cliente.Control()->onCopy();
    }
    // Joined before the checks, because a failed one returns at once, and destroying a thread that
    // is still joinable ends the program.
    red.join();
    QVERIFY2(avisos.Textos().startsWith("No se ha podido copiar"), qPrintable(avisos.Textos()));
    // A copy that is cancelled must leave the clipboard as it was, not with a part of the rows.
    QCOMPARE(QApplication::clipboard()->text(), QString("antes"));
}

void tst_Jornada::redCallada()
{
    QVERIFY(m_cliente.EntraPorLinea("/TALLER"));
    CambiaCelda(Lineas(Orden("18")), 0, 2, "7");
    QTest::qWait(300);
    m_cliente.m_pLinea->Calla(true);
    const Avisos avisos;
    QElapsedTimer reloj;
    {
        const DuranteLaEspera cancela(3000, [&] {
            // The clock starts with the cancelling, so that the 3 seconds of waiting before it
            // don't count. If the wait never began, the clock stays invalid and the check fails.
            reloj.start();
            CancelaLaEspera();
        });
        m_cliente.Ventana()->closeView();
    }
    QVERIFY2(reloj.isValid() && reloj.elapsed() < 1500, qPrintable(QString::number(reloj.elapsed())));
    m_cliente.m_pLinea->Calla(false);
    QTest::qWait(50);
    // The view may still be open after the cancelled wait. With the line restored, it must be
    // possible to close it.
    if (Vistas())
        m_cliente.Ventana()->closeView();
    QTRY_COMPARE(Vistas(), 0);

    // The client must still be usable after the interruption. If the order can't be opened, the
    // messages so far are printed.
    QVERIFY2(Orden("16"), qPrintable(avisos.Textos() + m_cliente.Ventana()->statusBar()->currentMessage()));
    m_cliente.m_pLinea->Calla(true);
    reloj.start();
    // Closes the whole client with an order open and the network silent. It may wait for the
    // server, but less than 10 seconds.
    m_cliente.m_pCliente.reset();
    QVERIFY2(reloj.elapsed() < 10000, qPrintable(QString::number(reloj.elapsed())));
}

// Creates the QApplication that the widgets need, and runs the tests.
QTEST_MAIN(tst_Jornada)
#include "tst_jornada.moc"
