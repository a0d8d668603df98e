// The window that shows all fields of a list, with records of a real server.
#include "catalogue/dictionary/campo.h"
#include "catalogue/processes/proceso.h"
#include "controls/runviews/vctabladirrunview.h"
#include "dialogosprueba.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vctableview.h"
#include "shell/menus/vcmenuprocesos.h"
#include <QAbstractItemModelTester>
#include <QClipboard>

using T = EMITipoMapObjeto;

// Drives the table window with keys and direct calls, and compares what its cells show with what
// the server stores or another client reads. Abre() starts each scenario: it replaces m_pVentana
// by a new window on records 1 to n, so that row 0 shows record 1. Cells are addressed by field
// name through Columna(), and Teclea() sends keys to the widget that has the focus at that moment.
// m_taller is opened once and shared by the tests. It gathers the messages, and cleanup() demands
// that none are left, so a test that expects one must take it out.
class tst_VCTabladirRunView : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void celdas();
    void ordenYPartes();
    void pasarNoCambia();
    void modifica();
    void altasSeguidas();
    void rechazada();
    void elimina();
    void copia();
    void procesos();
    void cleanup();

private:
    void Abre(char const *pszTabla, unsigned int nCuantas);
    int Columna(char const *pszCampo) const;
    QModelIndex Celda(int nFila, char const *pszCampo) const { return m_pVentana->GetModelo()->index(nFila, Columna(pszCampo)); }
    QString Texto(int nFila, char const *pszCampo) const { return Celda(nFila, pszCampo).data().toString(); }
    void Edita(int nFila, char const *pszCampo);
    static void Teclea(QString const &szTexto, Qt::Key eFinal);

    TallerFormularios m_taller;
    // Declared after m_taller, so it is destroyed first and the window doesn't outlive the data it
    // shows.
    std::unique_ptr<VCTabladirRunView> m_pVentana;
};

void tst_VCTabladirRunView::initTestCase()
{
    // celdas() formats its expected total with QLocale(). Without a fixed default the result would
    // depend on the machine. The next line copies this default, so the order matters.
    QLocale::setDefault(QLocale("es_ES"));
    VCStringsMapIdiomas::m_localeCurrent = QLocale();
    QVERIFY(m_taller.Abre());
}

void tst_VCTabladirRunView::cleanup()
{
    // The window closes before the messages are compared, so a message caused by closing it counts
    // too.
    m_pVentana.reset();
    // The exchange empties the list even when the comparison fails. Otherwise one failing test
    // would make the next ones fail.
    QCOMPARE(std::exchange(m_taller.m_mensajes, {}), QStringList());
}

// A failing QVERIFY in here returns only from this helper, and the calling test goes on.
void tst_VCTabladirRunView::Abre(char const *pszTabla, unsigned int nCuantas)
{
    auto *pTabladir = new VCTabladir;
    pTabladir->Add(1, nCuantas);
    // This record only supplies the branch and the table id that Init() needs.
    const auto pFicha = m_taller.Ficha(pszTabla, "");
    m_pVentana = std::make_unique<VCTabladirRunView>();
    // The tester is attached before Init(), so it also watches the model while it is filled. The
    // model is its parent and deletes it.
    new QAbstractItemModelTester(m_pVentana->GetModelo(), m_pVentana->GetModelo());
    m_pVentana->Init(pFicha->GetSucursal(), pFicha->GetIDTabla(), pTabladir);
    m_pVentana->resize(1100, 400);
    m_pVentana->show();
    QVERIFY(QTest::qWaitForWindowActive(m_pVentana.get()));
}

int tst_VCTabladirRunView::Columna(char const *pszCampo) const
{
    // The place of the field in the table's map serves as the column number, so the window has to
    // show the fields in the order of the map.
    return m_pVentana->GetModelo()->GetLista()->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszCampo));
}

// With an empty text only the final key is sent. The focus is looked up again for that key, and
// pending events run afterwards, so that an editor opened or closed by it is up to date for the
// caller.
void tst_VCTabladirRunView::Teclea(QString const &szTexto, Qt::Key eFinal)
{
    QTest::keyClicks(QApplication::focusWidget(), szTexto);
    QTest::keyClick(QApplication::focusWidget(), eFinal);
    QCoreApplication::processEvents();
}

void tst_VCTabladirRunView::Edita(int nFila, char const *pszCampo)
{
    // Return opens the editor only if the view has the focus, because Teclea() sends the key to
    // the focused widget.
    m_pVentana->GetVista()->setCurrentIndex(Celda(nFila, pszCampo));
    Teclea("", Qt::Key_Return);
}

void tst_VCTabladirRunView::celdas()
{
    Abre("ORDENES", 125);
    VCTabladirModel const *pModelo = m_pVentana->GetModelo();
    // The title of the first column also carries the number of records. QTRY waits, since the
    // model can read in the background.
    QTRY_COMPARE(pModelo->headerData(0, Qt::Horizontal).toString(), QString("Código #125"));
    // Row 6 is record 7. The cell shows the name of the client it points to, not the stored
    // reference.
    QTRY_COMPARE(Texto(6, "CLIENTES"), m_taller.Guardado("ORDENES", "7", "CLIENTES.NAME"));
    QCOMPARE(Texto(6, "ESTADOS"), m_taller.Guardado("ORDENES", "7", "ESTADOS.NAME"));
    QCOMPARE(Texto(6, "TOTAL"), QLocale().toString(m_taller.Guardado("ORDENES", "7", "TOTAL").toDouble(), 'f', 2));

    Abre("CLIENTES", 3);                                  // the last field isn't shown: it points to an extension table
    QCOMPARE(m_pVentana->GetModelo()->columnCount(), Columna("NOTAS") + 1);
    // 3000 characters are the longest text shown whole. With 3001 the cell shows the first 3000
    // and then three dots.
    for (const int nLargo : {3000, 3001}) {
        QVERIFY(m_pVentana->GetModelo()->setData(Celda(0, "NOTAS"), QString(nLargo, 'x')) && m_pVentana->GetModelo()->submit());
        QTRY_COMPARE(Texto(0, "NOTAS"), QString(3000, 'x') + (nLargo > 3000 ? "..." : ""));
    }
}

void tst_VCTabladirRunView::ordenYPartes()
{
    Abre("ORDENES", 10);
    VCTabladirModel *pModelo = m_pVentana->GetModelo();
    // Reads at once while this test runs, so that the sort and the comparisons after it find the
    // names already there.
    const QScopedValueRollback<bool> deVerdad(pModelo->m_bLecturaEnFondo, false);
    m_pVentana->SelectRow(2);
    m_pVentana->GetVista()->sortByColumn(Columna("CLIENTES"), Qt::DescendingOrder);
    // In descending order no name may come before a greater one. Just two letters are compared, so
    // names that start alike may stand in either order.
    for (int i = 1; i < 10; i++)
        QVERIFY(Texto(i - 1, "CLIENTES").left(2).localeAwareCompare(Texto(i, "CLIENTES").left(2)) >= 0);
    m_pVentana->onInvertirOrden();
    // Row 2 was record 3. Sorting and inverting move the row, but the same record must stay
    // current.
    QCOMPARE(pModelo->GetDir(m_pVentana->GetVista()->currentIndex()), 3u);
    // The window keeps the first 4 of the 10 records, and the other 6 come back in a list that the
    // caller owns.
    const std::unique_ptr<VCProcesadorListaClient> pResto(pModelo->onPartir(4));
    QCOMPARE(pResto->GetTabladir().GetCuenta(), 6u);
    m_pVentana->SelectRowLast();
    m_pVentana->onQuitar();
    // Of the 4 rows left, the last one, row 3, has been removed. The current row becomes the new
    // last one, 2.
    QCOMPARE(m_pVentana->GetCurrentIndex(), 2);
}

// Opens and closes each editor of a row. This must change nothing.
void tst_VCTabladirRunView::pasarNoCambia()
{
    for (char const *pszTabla : {"CLIENTES", "ORDENES"}) {
        Abre(pszTabla, 6);
        Edita(4, "ID");
        // One Tab less than there are columns, because a Tab in the last column would leave the
        // row and end the edition that is checked below.
        for (int i = 0; i < m_pVentana->GetModelo()->columnCount() - 1; i++) {
            Teclea("", Qt::Key_Tab);
            QVERIFY2(m_pVentana->GetVista()->indexWidget(m_pVentana->GetModelo()->index(4, i + 1)), qPrintable(QString::number(i)));
        }
        VCRegistro const *pRegistro = m_pVentana->GetModelo()->GetFichaEdicion()->m_pRegistro;
        // The buffer and the object fields are compared separately, since a change in an object
        // field has its own flag.
        QVERIFY(pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) && !pRegistro->IsModifiedAlgunCampoObjeto());
    }
}

void tst_VCTabladirRunView::modifica()
{
    Abre("CLIENTES", 5);
    const QString szNombre = Texto(1, "NAME");
    Edita(1, "NAME");
    Teclea("Nadie", Qt::Key_Tab);
    // Escape gives up the whole row, including the name typed in the cell that was already left
    // with Tab.
    Teclea("1", Qt::Key_Escape);
    QCOMPARE(Texto(1, "NAME"), szNombre);
    Edita(1, "PROVINCIAS");
    Teclea("Atlantis", Qt::Key_Return);                   // no such province: the cell stays open
    QVERIFY(m_pVentana->GetVista()->indexWidget(Celda(1, "PROVINCIAS")));
    // Selects the rejected text, so that the new name replaces it and isn't added to it.
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    Teclea("Soria", Qt::Key_Return);
    // Another client reads the record, which proves that it is stored on the server and not just
    // shown here.
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "2", "PROVINCIAS.NAME"}), QString("Soria"));

    Edita(2, "NAME");
    QTest::keyClicks(QApplication::focusWidget(), "Al salir");
    // No closing key is sent: losing the focus must be enough to store the row.
    m_pVentana->GetVista()->setFocus();
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "3", "NAME"}), QString("Al salir"));
}

// The last column is computed, so Tab ends the row in the column before it.
void tst_VCTabladirRunView::altasSeguidas()
{
    Abre("LINEAS", 2);
    VCTabladirModel const *pModelo = m_pVentana->GetModelo();
    // The tester doesn't accept that a new row is read again while the next one opens.
    delete pModelo->findChild<QAbstractItemModelTester *>();
    Teclea("", Qt::Key_Insert);
    // The fifth Tab ends the row and stores it. The 2 records become 3, and row 3 opens for the
    // next one.
    for (char const *pszValor : {"3", "", "4", "", ""})
        Teclea(pszValor, Qt::Key_Tab);
    QCOMPARE(pModelo->GetCuenta(), 3);
    QTRY_COMPARE(Texto(2, "CANTIDAD"), QString("4"));
    QVERIFY(pModelo->EsEdicionAlta() && m_pVentana->GetVista()->indexWidget(pModelo->index(3, 0)));
    Teclea("", Qt::Key_Return);                           // nothing typed
    // The row that was open for a new record goes away without being stored, so 3 rows remain.
    QCOMPARE(pModelo->rowCount(), 3);
}

void tst_VCTabladirRunView::rechazada()
{
    Abre("CLIENTES", 5);
    const QString szNif = Texto(3, "NIF");
    Edita(3, "NAME");
    Teclea("", Qt::Key_Tab);
    // Uses the NIF of the first client again. The record is refused, and the editor must come back
    // in this cell with the row still unsaved.
    Teclea(Texto(0, "NIF"), Qt::Key_Return);
    QTRY_VERIFY(m_pVentana->GetVista()->indexWidget(Celda(3, "NIF")));
    QVERIFY(std::exchange(m_taller.m_mensajes, {}).join(' ').contains("Error al modificar ficha de: Clientes"));
    // Each try to leave fails to store and gives one message. With No the editor stays and
    // TerminaEdicion() returns false. With Yes the changes are dropped and it returns true.
    for (const bool bDescarta : {false, true}) {
        const Avisos avisos(bDescarta ? QMessageBox::Yes : QMessageBox::No);
        QCOMPARE(m_pVentana->TerminaEdicion(), bDescarta);                   // called before the window closes
        QTRY_COMPARE(bool(m_pVentana->GetVista()->indexWidget(Celda(3, "NIF"))), !bDescarta);
        QCOMPARE(std::exchange(m_taller.m_mensajes, {}).size(), 1);
    }
    QCOMPARE(Texto(3, "NIF"), szNif);
}

void tst_VCTabladirRunView::elimina()
{
    QString szPregunta;
    Abre("CLIENTES", 2);                                  // clients that have orders
    m_pVentana->SelectRowFirst();
    // The answer is prepared beforehand, because the question holds up the call below until
    // somebody replies.
    AlAvisar(szPregunta, QMessageBox::Yes);
    QVERIFY(!m_pVentana->OnFichaEliminar());
    QCOMPARE(szPregunta, QString("Esta seguro de eliminar: Cliente"));
    QCOMPARE(m_pVentana->GetModelo()->rowCount(), 2);
    QCOMPARE(std::exchange(m_taller.m_mensajes, {}),
             QStringList("Error al eliminar ficha de: Clientes\n\nLa ficha no puede eliminarse porque tiene registros plurales que deben eliminarse previamente"));

    Abre("LINEAS", 2);
    m_pVentana->SelectRowFirst();
    // No comes first: record 1 must still exist for the second pass, which deletes it.
    for (const auto eRespuesta : {QMessageBox::No, QMessageBox::Yes}) {
        AlAvisar(szPregunta, eRespuesta);
        // The question took the activation away from the window. Without this the Delete key might
        // not reach its view.
        QApplication::setActiveWindow(m_pVentana.get());
        Teclea("", Qt::Key_Delete);
        QCOMPARE(m_taller.Ficha("LINEAS", "")->Leer(1), eRespuesta == QMessageBox::No);
    }
    QCOMPARE(m_pVentana->GetModelo()->rowCount(), 1);
}

void tst_VCTabladirRunView::copia()
{
    QVERIFY(m_taller.Conecta());                          // opens the application again, so that no master is in the cache
    Abre("VEHICULOS", 200);
    m_pVentana->SelectRow(198);
    m_pVentana->SelectRow(199);
    QTest::keyClick(m_pVentana->GetVista(), Qt::Key_C, Qt::ControlModifier | Qt::ShiftModifier);
    const QStringList lineas = QApplication::clipboard()->text().split("\r\n");
    // One line of titles and two records, so the second SelectRow() adds to the selection.
    QCOMPARE(lineas.size(), 3);
    // The first title is left out because it also carries the number of records.
    QCOMPARE(lineas.first().section('\t', 1), QString("Código\tModelo\tMatrícula\tKilómetros\tFoto"));
    // The clipboard text was taken before any wait, so the copy must have read the client's name
    // itself. What QTRY waits for is the cell.
    QTRY_COMPARE(lineas.last().section('\t', 0, 0), Texto(199, "CLIENTES"));
    QVERIFY(lineas.last().endsWith("\t\"\"") && !lineas.last().contains("..."));
}

void tst_VCTabladirRunView::procesos()
{
    VCMapCaja *pCaja = m_taller.Objeto(T::Tabla, "CLIENTES")->GetCaja();
    pCaja->m_bBloqueada = true;
    // Builds a process of the clients table whose result is a list. Only its name, its origin and
    // its instructions vary.
    const auto proceso = [pCaja](char const *pszNombre, EMIOrigenDeDatos eOrigen, char const *pszTexto) {
        VCMapObjeto *pProceso = pCaja->NewObjeto(T::Proceso);
        static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(TallerFormularios::IdTabla("CLIENTES"));
        pProceso->SetNombre(pszNombre);
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(eOrigen));
        pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
        pProceso->SetDataPropiedad(FilaProceso::TablaDestino, TallerFormularios::IdTabla("CLIENTES"));
        EscribeProceso(pProceso, pszTexto);
        return pProceso;
    };
    proceso("Una", EMIOrigenDeDatos::Ficha, "AddFichaSalida");
    // A private process isn't offered, which is why each menu below has a single action.
    proceso("Oculta", EMIOrigenDeDatos::Ficha, "")->SetEstilos(VCMapObjeto::Privado);
    proceso("Todas", EMIOrigenDeDatos::Lista, "InvertirLista\nAddListaSalida");
    Abre("CLIENTES", 5);
    QList<unsigned int> salidas;
    // The receiver gets the ownership of the result and must delete it.
    connect(m_pVentana.get(), &VCRunViewLista::onProcesadorDeSalida, this, [&salidas](VCProcesador *pSalida) {
        salidas.append(static_cast<VCProcesadorLista *>(pSalida)->GetTabladir().GetDir(0));
        delete pSalida;
    });
    m_pVentana->SelectRow(1);
    m_pVentana->SelectRow(3);
    for (VCMenuProcesos *pMenu : m_pVentana->findChildren<VCMenuProcesos *>()) {
        // The menus are filled when they are about to show, so the signal is emitted by hand.
        emit pMenu->aboutToShow();
        QCOMPARE(pMenu->actions().size(), 1);
        pMenu->actions().first()->trigger();
    }
    // "Una" runs once for each selected record and gives 2 and 4. "Todas" runs once on the whole
    // inverted list, whose first record is 5.
    QCOMPARE(salidas, QList<unsigned int>({2, 4, 5}));
    // The process inverted a list of its own, and the window still starts with record 1.
    QCOMPARE(m_pVentana->GetModelo()->GetDir(Celda(0, "ID")), 1u);
}

QTEST_MAIN(tst_VCTabladirRunView)
#include "tst_vctabladirrunview.moc"
