/*
 * Drives a running client with real clicks and key presses and checks what its grids show, what
 * they store and which messages appear. Abre opens one of two sample grids and fills the pointers
 * that the helpers and tests use, and Cierra closes the views again after each test. Guardado
 * reads through another client, so it shows what has reached the server and not what this client
 * holds in memory. The client, the server and the sample records are shared by the whole run, so a
 * change made by one test is still there for the next. The tests run in the order of their
 * declaration, and the last one leaves no server behind.
 */
#include "catalogue/forms/control.h"
#include "catalogue/grids/titancol.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/advanced/vctitangridmodel.h"
#include "controls/vcmodelxmlwriter.h"
#include "forms/vcpvcontrolformulario.h"
#include "gridkit/grid.h"
#include "gridkit/gridcolumnbase.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "road/listasprueba.h"
#include "session/vcgestorsucursalesrun.h"
#include "teclasprueba.h"
#include <QClipboard>
#include <QComboBox>
#include <QLabel>
#include <QPushButton>
#include <QTextEdit>
#include <QTreeView>

class tst_RejillaAvanzada : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs no test at all if this check fails, so the tests can rely on an open client.
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    // Also runs after a test that failed halfway, so an editor or a view left open there doesn't
    // disturb the next test.
    void cleanup() { Cierra(); }
    void cleanupTestCase()
    {
        // The server is dead by now. Avisos has to exist before the client closes, as it gathers
        // the messages shown meanwhile, and there must be none.
        const Avisos sinServidor;
        m_cliente.m_pCliente->Cierra();
        QCOMPARE(sinServidor.Textos(), QString());
    }
    void gruposYSumas();
    void abreLaFichaQueSeVe();
    void recuerdaSuConfiguracion();
    void copiaEImprime();
    void editoresSinTocarNoEscriben();
    void editaEnSuSitio();
    void siONoComoTexto();
    void fichaEnUnaCelda();
    void filaRechazadaSigueEnEdicion();
    void modificarCampoNoTocaLasOcultas();
    void filaQueOtroBorra();
    void cierraOQuitaLaFilaEscrita();
    void relojQuitaFilas();
    void dejaLaFilaPorOtraRejilla();
    void sinServidorSigueElMaestro();
    void sinServidorNadaQuedaAMedias();                   // last, as it kills the server

private:
    // Column numbers of the grid of orders. Abre recognises this grid by its six columns, so a new
    // column there has to be added both here and to that test.
    enum { Orden, Cliente, Matricula, Fecha, Estado, Total };
    // Column numbers of the editable grid, from Nombre = 0 to Aviso = 9. Both enums put their
    // names in the scope of the class, where Cliente and Estado are already taken, hence
    // RevCliente and RevEstado.
    enum { Nombre, RevCliente, Articulo, RevEstado, Dia, Hecha, Coste, Avance, Medidor, Aviso };

    // Must run before a test uses m_pControl, m_pGrid or m_pVista, and again after Cierra, as
    // these point into the view that was opened last.
    void Abre(char const *pszEntrada = "Rejilla avanzada")
    {
        // Some tests make no window active, and a widget only gets the keyboard focus in an active
        // window.
        QApplication::setActiveWindow(m_cliente.Ventana());
        m_cliente.Elige(pszEntrada);
        m_pControl = qobject_cast<VCPVControlTitanGrid *>(m_cliente.Control());
        QVERIFY(m_pControl);
        m_pGrid = m_pControl->GetGrid();
        m_pVista = m_pGrid->rootView();
        m_pGrid->setFocus();
        // Waits until the sum over the whole grid is valid, so that tests start with loaded rows.
        // The cast gives both branches a common type, as Total and Coste belong to different
        // enums.
        QTRY_VERIFY(m_pVista->order().summary(m_pVista->columnCount() == 6 ? int(Total) : Coste, GridKit::Sum, -1).isValid());
    }
    void Cierra()
    {
        while (auto *pVista = m_cliente.Ventana()->GetCurrentView())
            m_cliente.Ventana()->closeView(pVista);
        // Objects passed to deleteLater are otherwise only deleted when control is back in the
        // event loop. Sending these events now removes the old views before the next one opens.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    }
    void Foto(char const *pszNombre) const
    {
        // Pictures are only taken if the environment variable FOTOS is set, whatever its value.
        // The fixed window size below makes them comparable between runs.
        if (!qEnvironmentVariableIsSet("FOTOS"))
            return;
        m_cliente.Ventana()->resize(1000, 640);
        Retrata(m_cliente.Ventana(), QString("cliente_") + pszNombre, 400);
    }
    // Rows are counted from 0 and the codes of the records from 1, so row 4 of the editable grid
    // is the record that Guardado("5", ...) reads. Moving to another row also stores the row that
    // was being edited. In the Hecha column with its usual editor, F2 changes the value at once.
    void Edita(int nFila, int nColumna) const
    {
        m_pVista->setFocusedColumnIndex(nColumna);
        m_pVista->setFocusedRowIndex(nFila);
        Pulsa(Qt::Key_F2);
    }
    // Looks up the focus at each call, as the keys go to the cell's editor while one is open and
    // to the grid otherwise. The short wait lets queued events run before the caller checks
    // anything.
    static void Pulsa(Qt::Key eTecla)
    {
        QTest::keyClick(QApplication::focusWidget(), eTecla);
        QTest::qWait(20);
    }
    // Gives the stored form of a value: an amount typed as 110,25 is read back as 110.25, and a
    // yes/no field as 1 or 0.
    QString Guardado(char const *pszCodigo, char const *pszCampo) const { return m_cliente.OtroClienteLee({"REVISIONES", pszCodigo, pszCampo}); }
    // Group -1 stands for the whole grid.
    double Suma(int nColumna, int nGrupo = -1) const { return m_pVista->order().summary(nColumna, GridKit::Sum, nGrupo).toDouble(); }

    ClienteAbierto m_cliente;
    // Valid from Abre until Cierra. If a test opens a second view without Abre, these still point
    // to the first one.
    VCPVControlTitanGrid *m_pControl = nullptr;
    GridKit::Grid *m_pGrid = nullptr;
    GridKit::GridViewBase *m_pVista = nullptr;
};

void tst_RejillaAvanzada::gruposYSumas()
{
    Abre();
    QMap<QString, double> sumas;
    // The sums are kept by the value of their group, so the checks below don't depend on the order
    // in which the groups appear.
    for (int nGrupo = 0; nGrupo < 4; nGrupo++) {
        QCOMPARE(m_pVista->order().group(nGrupo).count, 100);
        sumas[m_pVista->order().groupValue(nGrupo).toString()] = Suma(Total, nGrupo);
        // Leaves only the last group open. The sums have to be right for closed groups too.
        m_pVista->setGroupOpen(nGrupo, nGrupo == 3);
    }
    QCOMPARE(sumas["Terminada"], 33668.50);
    QCOMPARE(sumas["Facturada"], 14227.75);
    QCOMPARE(Suma(Total), 124798.55);
    Foto("rejilla_avanzada");

    // The other client gets 0 as its result if the change was stored.
    QVERIFY(m_cliente.OtroClienteCambia({"ORDENES", "3", "TOTAL", "0"}) == 0);
    // Asks for the changes of other clients now instead of waiting for the next regular check.
    // Only then can Refrescar show the new amount.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    m_pControl->Refrescar();
    // The total was 124798.55, so it falls below 124798 as soon as more than 0.55 has gone from
    // order 3.
    QTRY_VERIFY(Suma(Total) < 124798);
}

void tst_RejillaAvanzada::abreLaFichaQueSeVe()
{
    Abre();
    // Sorting by client makes the order on the screen differ from the order in the model. Without
    // this, a mix-up of line and row numbers could go unnoticed.
    QTest::mouseClick(m_pGrid->viewport(), Qt::LeftButton, {}, m_pGrid->titleRect(Cliente).center());
    QTest::qWait(50);
    QTest::mouseClick(m_pGrid->viewport(), Qt::LeftButton, {}, m_pGrid->lineRect(5).center());
    // A line is a position on the screen and its index is the row in the model. The line that
    // follows on the screen can be any other row of the model.
    const int nFila = m_pVista->order().lineAt(5).index, nSiguiente = m_pVista->order().lineAt(6).index;
    const auto orden = [this](int n) { return m_pControl->GetModelo()->index(n, Orden).data(VCModeloDeCeldas::RolTextoSinFormato).toString(); };
    // Both numbers are read before anything is removed, as removing a row moves the model rows
    // behind it.
    const QString szOrden = orden(nFila), szSiguiente = orden(nSiguiente);
    Pulsa(Qt::Key_Return);
    QTRY_VERIFY(m_cliente.Control() != m_pControl);
    QString szAbierta;
    // Field 0 of the opened record is compared with the order number of the clicked line, so the
    // form must show that very order.
    m_cliente.Control()->GetProcesadorInterno()->GetFicha()->GetCampo(0, szAbierta);
    QCOMPARE(szAbierta, szOrden);

    // After a removal the selection goes to the next line on the screen, not to the next row of
    // the model. The list's owner has to follow to the same position.
    m_pControl->onQuitar();
    QCOMPARE(orden(int(m_pControl->GetCurrentPundir())), szSiguiente);
    QCOMPARE(m_pControl->GetLista()->GetPropietario()->m_nDirActual, int(m_pControl->GetCurrentPundir()));
}

void tst_RejillaAvanzada::recuerdaSuConfiguracion()
{
    Abre();
    // The grid opens grouped by Estado at level 0, so level 1 puts Fecha inside it. The check
    // after reopening expects both, in this order.
    m_pVista->groupBy(Fecha, 1);
    m_pVista->getColumn(Cliente)->setWidth(333);
    m_pControl->GetComando(VCMenuListas::eAccionGuardarConfiguracion)();
    // The path is read while the control still exists, as Cierra deletes it.
    const QString szSenda = m_pControl->GetPathLayoutFile();
    Cierra();
    Abre();
    QCOMPARE(m_pVista->modelController()->groupedColumns(), std::vector<int>({Estado, Fecha}));
    QCOMPARE(m_pVista->getColumn(Cliente)->width(), 333);
    // Going back to the defaults must act on the open grid, with width 220 and no group by Fecha,
    // and must also delete the file. Otherwise the saved layout would come back at the next
    // opening.
    m_pControl->GetComando(VCMenuListas::eAccionRestaurarConfiguracion)();
    QCOMPARE(m_pVista->getColumn(Cliente)->width(), 220);
    QCOMPARE(m_pVista->getColumn(Fecha)->groupIndex(), -1);
    QVERIFY(!QFile::exists(szSenda));
}

void tst_RejillaAvanzada::copiaEImprime()
{
    Abre("Rejilla avanzada editable");
    // Six of the ten columns stay visible. The copied text below has exactly those, so hidden
    // columns aren't copied.
    for (const int nColumna : {RevCliente, Articulo, Avance, Medidor})
        m_pVista->getColumn(nColumna)->setVisible(false);
    m_pVista->setFocusedRowIndex(2);
    QTest::keySequence(m_pGrid, QKeySequence::Copy);
    // Cells are separated by tabs and rows by CR LF, with the titles first. The empty Aviso cell
    // is written as a pair of quotes, so the row still ends with a sixth cell.
    QCOMPARE(QApplication::clipboard()->text(), QString("Revisión\tEstado\tDía\tHecha\tCoste\tAviso\r\nDirección\tAbierta\t3/3/25\tSí\t30,75\t\"\""));

    const QTemporaryDir carpeta;
    m_pControl->printToFile(carpeta.filePath("revisiones.pdf"));
    QProcess lector;
    // Needs the program pdftotext on the machine. The last argument makes it write the text to its
    // standard output.
    lector.start("pdftotext", {"-layout", carpeta.filePath("revisiones.pdf"), "-"});
    QVERIFY(lector.waitForFinished());
    // Runs of spaces become one, so the check doesn't depend on where the columns are on the page.
    // The expected row has no word for Hecha between the date and the amount.
    const QString szPagina = QString::fromUtf8(lector.readAll()).simplified();
    QVERIFY2(szPagina.contains("Dirección Abierta 3/3/25 30,75") && szPagina.contains("799,50"), qPrintable(szPagina));
    QString szAviso;
    // Has to be set up before printing, as the message is shown and closed while printToFile is
    // still running.
    AlAvisar(szAviso);
    m_pControl->printToFile(carpeta.filePath("no/existe.pdf"));
    QVERIFY2(szAviso.startsWith("No se ha podido imprimir"), qPrintable(szAviso));
}

void tst_RejillaAvanzada::editoresSinTocarNoEscriben()
{
    Abre("Rejilla avanzada editable");
    // Counts how often the model starts to edit a record. Opening an editor must not do so, since
    // that would lead to a write of an unchanged row.
    QSignalSpy inicios(m_pControl->GetModelo(), &VCModeloDeCeldas::signalIniciadaEdicionFicha);
    // Hecha is left out because F2 changes its value at once.
    for (const int nColumna : {Nombre, RevCliente, Articulo, RevEstado, Dia, Coste, Avance, Medidor, Aviso}) {
        Edita(4, nColumna);
        QVERIFY2(m_pVista->isEditing(), QByteArray::number(nColumna));
        QVERIFY(m_pControl->TecleaFila());
        QApplication::setActiveWindow(nullptr);           // in another program: a cell that was only opened doesn't count
        QVERIFY2(!m_pControl->TecleaFila(), QByteArray::number(nColumna));
        QApplication::setActiveWindow(m_pGrid->window());
        m_pVista->closeEditor();
        QVERIFY2(inicios.isEmpty(), QByteArray::number(nColumna));
    }
}

void tst_RejillaAvanzada::editaEnSuSitio()
{
    Abre("Rejilla avanzada editable");
    Edita(0, Coste);
    QTest::keyClicks(QApplication::focusWidget(), "110,25");
    // Return comes first and has to win: the Escape behind it must not undo a value that was
    // already accepted.
    for (const Qt::Key eTecla : {Qt::Key_Return, Qt::Key_Escape})            // both keys at once
        Teclea(m_cliente.Ventana()->windowHandle(), eTecla);
    QTRY_VERIFY(!m_pVista->isEditing());
    QCOMPARE(Guardado("1", "COSTE"), QString("110.25"));
    // The printed total in copiaEImprime was 799,50. It is now 100 more, as the first row went
    // from 10,25 to 110,25.
    QCOMPARE(Suma(Coste), 899.5);

    // Escape alone drops the 5 that was typed, and the sum stays as it was.
    Edita(0, Coste);
    QTest::keyClicks(QApplication::focusWidget(), "5");
    Pulsa(Qt::Key_Escape);
    QCOMPARE(Suma(Coste), 899.5);

    Edita(1, Coste);                                      // then the user changes to another program and back
    QTest::keyClicks(QApplication::focusWidget(), "12");
    QApplication::setActiveWindow(nullptr);
    QApplication::setActiveWindow(m_pGrid->window());
    QTest::keyClicks(QApplication::focusWidget(), "5");
    Pulsa(Qt::Key_Return);
    // The editor must still hold the 12, with the cursor behind it, so that the 5 makes 125. If
    // the text were selected on return, the 5 would replace it.
    QCOMPARE(m_pControl->GetModelo()->index(1, Coste).data().toDouble(), 125.);

    Edita(0, Dia);
    QTest::keyClicks(QApplication::focusWidget(), "30/6/05");
    Pulsa(Qt::Key_Return);
    // A year of two digits is taken from this century: 05 becomes 2005.
    QCOMPARE(m_pControl->GetModelo()->index(0, Dia).data().toDate(), QDate(2005, 6, 30));

    Edita(0, Hecha);
    QCOMPARE(Guardado("1", "HECHA"), QString("1"));
    for (const int nColumna : {Articulo, RevEstado}) {
        Edita(0, nColumna);
        auto *pCombo = qobject_cast<QComboBox *>(QApplication::focusWidget());
        QVERIFY(pCombo);
        QCOMPARE(pCombo->currentText(), m_pControl->GetModelo()->index(0, nColumna).data().toString());
        // Picks a neighbour of the current entry. The first entry has none above it, so there the
        // key is Down.
        Pulsa(pCombo->currentIndex() ? Qt::Key_Up : Qt::Key_Down);
        const QString szElegido = pCombo->currentText();
        // Leaving the row stores it, and no record may remain in edition afterwards.
        m_pVista->setFocusedRowIndex(1);
        QVERIFY(!m_pControl->GetModelo()->GetFichaEdicion());
        QTRY_COMPARE(m_pControl->GetModelo()->index(0, nColumna).data().toString(), szElegido);
    }
    // The list shows names, but the record keeps codes. Both codes must have changed from 1 and A.
    QVERIFY(Guardado("1", "ARTICULOS") != "1" && Guardado("1", "ESTADOS") != "A");
    Edita(0, Articulo);
    // Typing a whole name in the list selects its entry, here article 12.
    QTest::keyClicks(QApplication::focusWidget(), "filtro de aire 2");
    m_pVista->setFocusedRowIndex(1);
    QTRY_COMPARE(Guardado("1", "ARTICULOS"), QString("12"));

    Edita(0, RevCliente);
    QTest::keyClicks(QApplication::focusWidget(), m_cliente.OtroClienteLee({"CLIENTES", "20", "NAME"}).left(5));
    // The search starts some time after the last key. Return must come when its result is there.
    QTest::qWait(600);
    Pulsa(Qt::Key_Return);
    m_pVista->setFocusedRowIndex(1);
    // Only the first five letters are compared, as the search was made with these and several
    // clients may share them.
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", Guardado("1", "CLIENTES"), "NAME"}).left(5), m_cliente.OtroClienteLee({"CLIENTES", "20", "NAME"}).left(5));

    // Arrow keys go to another record, unless the input is invalid. They store a typed amount,
    // and don't change a client that wasn't edited.
    for (const int nColumna : {Dia, Coste}) {
        Edita(1, nColumna);
        // The text is neither a date nor an amount, so the Down key has to stay in row 1 for both
        // columns.
        QTest::keyClicks(QApplication::focusWidget(), "7x");
        Pulsa(Qt::Key_Down);
        QCOMPARE(m_pVista->focusedRowIndex(), 1);
        Pulsa(Qt::Key_Escape);
    }
    const QString szCliente = Guardado("2", "CLIENTES");
    for (const int nColumna : {Coste, RevCliente}) {
        Edita(1, nColumna);
        if (nColumna == Coste)
            QTest::keyClicks(QApplication::focusWidget(), "7");
        Pulsa(Qt::Key_Down);
        QCOMPARE(m_pVista->focusedRowIndex(), 2);
    }
    QCOMPARE(Guardado("2", "COSTE"), QString("7"));
    QCOMPARE(Guardado("2", "CLIENTES"), szCliente);

    // Grouping works on the screen order only. Row 0 of the model is still record 1, so Edita(0,
    // Hecha) finds it inside its group.
    m_pVista->groupBy(Hecha, 0);
    QTRY_COMPARE(m_pVista->order().lineAt(0).kind, GridKit::GridOrder::Line::GroupTitle);
    const int nSinHacer = m_pVista->order().group(0).count;
    Edita(0, Hecha);
    QCOMPARE(Guardado("1", "HECHA"), QString("0"));
    // Record 1 changed from done to not done, so it has to move to the first group, which grows by
    // one.
    QTRY_COMPARE(m_pVista->order().group(0).count, nSinHacer + 1);
}

// A yes/no field with a text editor. Clicking it doesn't change the value, invalid input isn't
// stored, and Return without input changes nothing.
void tst_RejillaAvanzada::siONoComoTexto()
{
    VCMapObjeto *pHecha = ListasPrueba::Objeto(EMITipoMapObjeto::TitanGrid, "AVZ_REVISIONES")->GetObjeto(EMITipoMapObjeto::TitanCol, VCIdentificadorPrimario("HECHA"));
    // The column definition is shared by the views opened later. The guard puts its editor back
    // even if a check below leaves the test early.
    const auto repone = qScopeGuard([pHecha] { SetEditorTitanCol(pHecha, EMIEditorTitalCol::Auto); });
    for (const auto eEditor : {EMIEditorTitalCol::String, EMIEditorTitalCol::Memo}) {
        SetEditorTitanCol(pHecha, eEditor);
        Abre("Rejilla avanzada editable");
        // Types into the cell of record 9, presses Return and gives back what is stored by then.
        const auto teclea = [this](char const *pszTexto) {
            Edita(8, Hecha);
            QTest::keyClicks(QApplication::focusWidget(), pszTexto);
            Pulsa(Qt::Key_Return);
            return Guardado("9", "HECHA");
        };
        QTest::mouseClick(m_pGrid->viewport(), Qt::LeftButton, {}, m_pGrid->visualRect(m_pGrid->model()->index(8, Hecha)).center());
        QVERIFY(!m_pControl->GetModelo()->GetFichaEdicion());
        QCOMPARE(teclea(""), QString("1"));
        QCOMPARE(teclea("quiz"), QString("1"));
        // The refused text stays in the open cell. Escape has to close it before the next call
        // types something else.
        QVERIFY(m_pVista->isEditing());
        Pulsa(Qt::Key_Escape);
        QCOMPARE(teclea("no"), QString("0"));
        QTRY_COMPARE(m_pVista->getColumn(Hecha)->editorRepository()->valueToText(m_pControl->GetModelo()->index(8, Hecha).data()), QString("No"));
        // Leaves the record at 1, the value with which the next pass begins.
        QCOMPARE(teclea("yes"), QString("1"));
        Cierra();
    }
}

// A form as the editor of a cell. Leaving the cell stores the input, Esc drops it. If "Aceptar"
// in the form is refused, the form stays open.
void tst_RejillaAvanzada::fichaEnUnaCelda()
{
    VCMapObjeto *pAviso = ListasPrueba::Objeto(EMITipoMapObjeto::TitanGrid, "AVZ_REVISIONES")->GetObjeto(EMITipoMapObjeto::TitanCol, VCIdentificadorPrimario("AVISO"));
    VCMapObjeto *pFormulario = pAviso->GetCaja()->NewObjeto(EMITipoMapObjeto::Formulario), *pCoste = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    // The form needs the table of the grid's records, so that #COSTE refers to the field of the
    // edited row.
    static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(ListasPrueba::Objeto(EMITipoMapObjeto::Tabla, "REVISIONES")->GetFullID());
    SetTipoControl(pCoste, EMITipoControl::EdicionNumerica);
    SetRectControl(pCoste, 0, 0, 100, 26);
    SetContenidoControl(pCoste, VCFormula("#COSTE"));
    SetTipoControl(pFormulario->NewObjeto(EMITipoMapObjeto::Control), EMITipoControl::Boton);            // "Aceptar"
    SetIdObjetoTitanCol(pAviso, 0, IdTotal(pFormulario));
    SetEditorTitanCol(pAviso, EMIEditorTitalCol::VistaDeDatos);
    const auto repone = qScopeGuard([pAviso] { SetEditorTitanCol(pAviso, EMIEditorTitalCol::Auto); });
    Abre("Rejilla avanzada editable");
    for (const bool bDeja : {false, true}) {
        // The other user writes 5 in the first pass and 6 in the second, so each pass really
        // changes the stored value under the open form.
        const QString szDeOtro = bDeja ? "6" : "5";
        m_pGrid->setFocus();
        Edita(10, Aviso);
        QVERIFY(m_cliente.OtroClienteCambia({"REVISIONES", "11", "COSTE", szDeOtro}) == 0);
        m_pGrid->findChild<VCPVControlFormulario *>()->setFocusToFirst();
        QTest::keyClicks(QApplication::focusWidget(), "77");
        QString szAviso;
        AlAvisar(szAviso);
        m_pGrid->findChild<QPushButton *>()->click();
        // The message box has taken the activation. The window needs it back before keys are sent
        // again.
        QApplication::setActiveWindow(m_cliente.Ventana());
        QVERIFY2(m_pVista->isEditing() && szAviso.contains("Otro usuario"), qPrintable(szAviso));
        QCOMPARE(Guardado("11", "COSTE"), szDeOtro);
        if (bDeja)
            m_pVista->setFocusedRowIndex(1);
        else
            Pulsa(Qt::Key_Escape);
        QVERIFY(!m_pVista->isEditing());
        // Leaving the cell stores the user's 77 over the 6. After Escape, the other user's 5
        // remains.
        QCOMPARE(Guardado("11", "COSTE"), bDeja ? "77" : szDeOtro);
    }
}

// Another user has changed the value meanwhile. After the message, the user can drop his own value or store it.
void tst_RejillaAvanzada::filaRechazadaSigueEnEdicion()
{
    Abre("Rejilla avanzada editable");
    for (const bool bInsiste : {false, true}) {
        QApplication::setActiveWindow(m_cliente.Ventana());
        m_pGrid->setFocus();
        Edita(5, Coste);
        QTest::keyClicks(QApplication::focusWidget(), "1");
        // The first pass ends with 2 in the record, so the second one writes 3 to make a new
        // conflict.
        QVERIFY(m_cliente.OtroClienteCambia({"REVISIONES", "6", "COSTE", bInsiste ? "3" : "2"}) == 0);
        QString szAviso;
        AlAvisar(szAviso);
        Pulsa(Qt::Key_Return);
        QTRY_VERIFY(!szAviso.isEmpty());
        QVERIFY2(szAviso.contains(bInsiste ? "Coste: 3" : "Coste: 2"), qPrintable(szAviso));
        QVERIFY(m_pControl->GetModelo()->GetFichaEdicion());
        // Leaving the row after the message means that the user insists, and his 1 replaces the 3.
        // Escape gives up, and the 2 remains.
        if (bInsiste)
            m_pVista->setFocusedRowIndex(1);
        else
            QTest::keyClick(m_pGrid, Qt::Key_Escape);
        QVERIFY(!m_pControl->GetModelo()->GetFichaEdicion());
        QCOMPARE(Guardado("6", "COSTE").toDouble(), bInsiste ? 1.0 : 2.0);
    }
}

// Removing a row, or closing the view, stores the row if one of its cells is still open.
void tst_RejillaAvanzada::cierraOQuitaLaFilaEscrita()
{
    Abre("Rejilla avanzada editable");
    Edita(7, 0);
    QTest::keyClicks(QApplication::focusWidget(), "Escrita");
    // This takes the row out of the list but doesn't delete the record, so its name can still be
    // read afterwards.
    m_cliente.Elige("Quitar de la lista el seleccionado");
    QCOMPARE(Guardado("8", "NAME"), QString("Escrita"));

    QApplication::setActiveWindow(m_cliente.Ventana());
    m_pGrid->setFocus();
    // Row 6 lies before the removed row 7, so it still holds record 7.
    Edita(6, Coste);
    QTest::keyClicks(QApplication::focusWidget(), "55");
    QVERIFY(m_cliente.OtroClienteCambia({"REVISIONES", "7", "COSTE", "2"}) == 0);
    // The first attempt to close meets the other user's change. It shows a message, and the view
    // stays. The second attempt stores the 55 and closes without repeating it.
    for (const int nVistas : {1, 0}) {
        const Avisos avisos(QMessageBox::No);
        m_cliente.Ventana()->closeView();
        QCOMPARE(avisos.Textos().contains("se guardará lo que usted ha escrito"), nVistas == 1);
        QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), nVistas);
    }
    QCOMPARE(Guardado("7", "COSTE").toDouble(), 55.0);
}

// A timer removes rows only after the user has finished typing a row. Without a timer,
// removing the row first stores what was typed.
void tst_RejillaAvanzada::relojQuitaFilas()
{
    for (const int nColumna : {Coste, Nombre}) {
        Abre("Rejilla avanzada editable");
        const int nFilas = m_pControl->listSize();
        Edita(4, nColumna);
        const unsigned int nOtra = m_pControl->GetLista()->GetTabladir().GetDir(1), nEscrita = m_pControl->GetDirActual();
        QTest::keyClicks(QApplication::focusWidget(), "12");
        // The handler removes the row that is being typed and another one. Both positions are
        // copied into it, as the current row may change before it runs.
        connect(m_pControl, qOverload<EMISignalEventoConnect, QWidget *>(&VCPVControl::signalPVC), m_pControl, [=] {
            m_pControl->RemoveDir(nEscrita);
            m_pControl->RemoveDir(nOtra);
        });
        m_pControl->startTimer(5);
        QTest::qWait(100);
        // The timer has had time to run, but no row may go while a cell is open. The typing then
        // goes on, and 12 and 3 are stored as 123.
        QCOMPARE(m_pControl->listSize(), nFilas);
        QTest::keyClicks(QApplication::focusWidget(), "3");
        Pulsa(Qt::Key_Return);
        QTRY_COMPARE(m_pControl->listSize(), nFilas - 2);
        QCOMPARE(Guardado("5", nColumna == Coste ? "COSTE" : "NAME").toDouble(), 123.0);
        Cierra();

        // The rows were only removed from the list of the closed view. In the new view, row 4 is
        // record 5 again.
        Abre("Rejilla avanzada editable");
        Edita(4, nColumna);
        QTest::keyClicks(QApplication::focusWidget(), "45");
        m_pControl->RemoveDir(m_pControl->GetDirActual());
        QCOMPARE(Guardado("5", nColumna == Coste ? "COSTE" : "NAME").toDouble(), 45.0);
        Cierra();
    }
}

// A row can't be stored when the user goes to another grid. Both grids notice that the focus
// has changed, but there is only one message.
void tst_RejillaAvanzada::dejaLaFilaPorOtraRejilla()
{
    Abre("Rejilla avanzada editable");
    auto *pPrimera = m_cliente.Ventana()->GetCurrentView();
    // Opens a second view of the same grid without Abre, so m_pGrid and m_pVista still belong to
    // the first.
    m_cliente.Elige("Rejilla avanzada editable");
    auto *pSegunda = m_cliente.Ventana()->GetCurrentView();
    QVERIFY(pSegunda != pPrimera);
    m_cliente.Ventana()->SetCurrentView(pPrimera);
    m_pGrid->setFocus();
    Edita(8, Coste);
    QTest::keyClicks(QApplication::focusWidget(), "66");
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    // Locks the record of row 8 in a transaction of its own, so the grid can't store that row
    // until the transaction ends.
    VCClientFicha ocupada(pRaiz, m_pControl->GetLista()->GetMapTabla()->GetFullID());
    unsigned int nTransaccion = 0;
    QVERIFY(pRaiz->IniciarTransaccion("otra", &nTransaccion));
    QVERIFY(ocupada.BuscaLeeCodigo("9", 0) && ocupada.LockLeer(ocupada.GetDir(), nTransaccion));
    {
        const Avisos avisos(QMessageBox::No);
        m_cliente.Ventana()->SetCurrentView(pSegunda);
        // An exact comparison, as a second message would make the text longer.
        QCOMPARE(avisos.Textos(), QString("La ficha de Revisiones está ocupada"));
    }
    QVERIFY(pRaiz->FinalizarTransaccion(nTransaccion));
    QVERIFY(m_pControl->GetModelo()->GetFichaEdicion());
    // The row is still in edition. It is dropped here, so that closing the views afterwards has
    // nothing to store.
    m_pControl->TerminaEdicion(VCPVControl::eDescarta);
}

void tst_RejillaAvanzada::modificarCampoNoTocaLasOcultas()
{
    Abre("Rejilla avanzada editable");
    GridKit::GridFilter filtro;
    filtro.push_back({Nombre, GridKit::GridFilterCondition::Equal, "Frenos"});
    m_pVista->modelController()->setFilter(filtro);
    QTRY_COMPARE(m_pVista->order().shownCount(), 3);
    // Four dialogs follow one another: field, condition, new content and confirmation. Each one
    // blocks its caller, so the handler for the next has to be set before the current dialog is
    // accepted.
    AlAbrirDialogo([](QWidget *pCampos) {
        AlAbrirDialogo([](QWidget *pCondicion) {
            AlAbrirDialogo([](QWidget *pContenido) {
                AlAbrirDialogo<QMessageBox>([](QMessageBox *pPregunta) { pPregunta->button(QMessageBox::Yes)->click(); });
                QCOMPARE(pContenido->findChild<QLabel *>()->text(), QString("Nuevo contenido para 3 Revisiones:"));
                pContenido->findChild<QLineEdit *>()->setText("Ruedas");
                QMetaObject::invokeMethod(pContenido, "accept");
            });
            // Holds for each record with a positive ID, so only the filter of the grid limits the
            // change to three rows.
            pCondicion->findChild<QTextEdit *>()->setPlainText("#ID > 0");
            QMetaObject::invokeMethod(pCondicion, "accept");
        });
        auto *pVista = pCampos->findChild<QTreeView *>();
        pVista->keyboardSearch("Nombre");
        QMetaObject::invokeMethod(pCampos, "accept");
    });
    m_pControl->onModificarCampoSi();
    // Record 4 was shown and has changed. Record 2 was hidden by the filter and keeps its name.
    QCOMPARE(Guardado("4", "NAME") + ' ' + Guardado("2", "NAME"), QString("Ruedas Luces"));
    // None of the rows is called Frenos any more, so the filter hides them all, while the list
    // keeps its 12 records.
    QTRY_COMPARE(m_pVista->order().shownCount(), 0);
    QCOMPARE(m_pControl->listSize(), 12);

    Abre();                                               // a process doesn't change hidden rows either
    filtro.front() = {Orden, GridKit::GridFilterCondition::Equal, 4};
    m_pVista->modelController()->setFilter(filtro);
    QTRY_COMPARE(m_pVista->order().shownCount(), 1);
    const Avisos avisos(QMessageBox::Yes);
    m_cliente.Ventana()->RunAction(ListasPrueba::Objeto(EMITipoMapObjeto::Action, "CERRAR"));
    QVERIFY2(avisos.Textos().endsWith("cerradas: 1"), qPrintable(avisos.Textos()));
}

void tst_RejillaAvanzada::filaQueOtroBorra()
{
    Abre("Rejilla avanzada editable");
    Edita(9, Coste);
    QTest::keyClicks(QApplication::focusWidget(), "1");
    QVERIFY(m_cliente.OtroClienteBorra("REVISIONES", 10) == 0);
    QString szAviso;
    AlAvisar(szAviso);
    Pulsa(Qt::Key_Return);
    QTRY_VERIFY(!szAviso.isEmpty());
    QVERIFY(!m_pControl->GetModelo()->GetFichaEdicion());            // dropped, as it could never be stored
}

// A single message says that the typed name can't be searched for. The cell keeps the old
// client, although that can't be read again either.
void tst_RejillaAvanzada::sinServidorSigueElMaestro()
{
    Abre("Rejilla avanzada editable");
    const auto cliente = [this] { return m_pControl->GetModelo()->index(0, RevCliente).data().toString(); };
    // An unread name is shown as three dots, so a text longer than three characters means that the
    // name has arrived.
    QTRY_VERIFY(cliente().size() > 3);
    const QString szCliente = cliente();
    Edita(0, RevCliente);
    m_cliente.m_servidor.Mata();
    // The tests that follow need the server, so it is started again even if a check fails.
    const auto vuelve = qScopeGuard([this] { m_cliente.m_servidor.Empieza(); });
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();           // as the client does now and then
    {
        const Avisos avisos;
        QTest::keyClicks(QApplication::focusWidget(), "PER");
        QTRY_VERIFY(!avisos.Textos().isEmpty());
        // Leaves time for a second message, which would make the comparison below fail.
        QTest::qWait(100);
        QCOMPARE(avisos.Textos(), QString("El servidor no responde. Vuelva a intentarlo cuando esté disponible."));
        QCOMPARE(cliente(), szCliente);
        // Drops the typed text while there is no server, so that nothing is left to store when the
        // view closes.
        m_pControl->GetModelo()->revert();
    }
}

// All orders were read for the sums, but their vehicles aren't in the cache. Without the server, sorting, printing,
// exporting and copying must fail as a whole.
void tst_RejillaAvanzada::sinServidorNadaQuedaAMedias()
{
    Abre();
    // With the cache of vehicles empty, the Matricula column can only be filled from the server.
    for (VCCacheRegistrosTabla *pCache : m_pControl->GetModelo()->GetLista()->GetClientFicha()->GetSucursal()->GetCachesRegistros()) {
        if (pCache->GetMapTabla()->GetIdentificador().GetTexto() == "VEHICULOS")
            pCache->RemoveAll();
    }
    m_cliente.m_servidor.Mata();
    {
        const Avisos avisos;
        m_pVista->getColumn(Matricula)->setSortOrder(GridKit::Ascending);
        // Sorts now instead of later from the event loop, so the message appears while avisos is
        // there to catch it.
        m_pVista->modelController()->runPendingPass();
        QVERIFY2(avisos.Textos().startsWith("No se han podido leer las fichas"), qPrintable(avisos.Textos()));
        // The column must not show a sort mark for an order that could not be made.
        QCOMPARE(m_pVista->getColumn(Matricula)->sortOrder(), int(GridKit::Unsorted));
    }
    // Cells are painted while the message is open, and must not ask the server.
    QString szAviso, szMatricula;
    const auto avisa = [&](QMessageBox *pAviso) {
        szAviso = pAviso->text();
        szMatricula = m_pControl->GetModelo()->index(0, Matricula).data().toString();
        pAviso->close();
    };
    const QTemporaryDir carpeta;
    AlAbrirDialogo<QMessageBox>(avisa);
    m_pControl->printToFile(carpeta.filePath("ordenes.pdf"));
    QVERIFY(szAviso.startsWith("No se ha podido imprimir") && !QFile::exists(carpeta.filePath("ordenes.pdf")));
    // The exchange also empties the text, so the check after copying can't pass with the result of
    // printing.
    QCOMPARE(std::exchange(szMatricula, QString()), QString("..."));

    QBuffer xml;
    QVERIFY(xml.open(QIODevice::WriteOnly) && !VCModelXmlWriter(m_pControl->GetModelo()).writeFile(&xml, 0));

    // A failed copy must leave the clipboard as it was, and this text shows whether it did.
    QApplication::clipboard()->setText("antes");
    m_pVista->options().setSelectionPolicy(GridKit::MultiRows);
    m_pControl->selectAll();
    AlAbrirDialogo<QMessageBox>(avisa);
    m_pControl->onCopy();
    QVERIFY(szAviso.startsWith("No se ha podido copiar"));
    QCOMPARE(szMatricula, QString("..."));
    QCOMPARE(QApplication::clipboard()->text(), QString("antes"));
}

// The class with Q_OBJECT is declared in a .cpp, so its generated moc code has to be included
// below it.
QTEST_MAIN(tst_RejillaAvanzada)
#include "tst_rejillaavanzada.moc"
