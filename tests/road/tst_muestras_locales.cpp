// The examples (muestras) of tables in memory, pipes (tubos) and background work, as users run them.
#include "background/modelosmultitarea.h"
#include "background/vcgestormultitareaclient.h"
#include "model/values/vccampoobjeto.h"
#include "model/vcmapobjeto.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "road/clienteabierto.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/itemviews/vcfootview.h"
#include <QDockWidget>
#include <QImage>
#include <QLineEdit>
#include <QProgressBar>
#include <QTableView>
#include <QTreeWidget>

// Runs the menu entries for tables in memory, pipes and background jobs in one shared client, and
// answers their dialogs from handlers set beforehand. A handler works while Elige or close() is
// still waiting, so it gathers values or presses buttons, and the slot checks the outcome
// afterwards. The slots run in the order declared here. The last one must stay last, as it closes
// the window and destroys the client that the others need.
class tst_MuestrasLocales : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void tablaEnMemoria();
    void caches();
    void tuboDeLista();
    void tuboDeFicha();
    void monitor();
    void cerrarConTrabajo();
    // After cerrarConTrabajo has passed, the client is already gone and this reset does nothing.
    // If that slot failed early, jobs may still be running here, so Avisos is in place before the
    // client goes.
    void cleanupTestCase()
    {
        const Avisos avisos;
        m_cliente.m_pCliente.reset();
    }

private:
    // Asks for the current view each time. Don't keep the pointer across an Elige that opens
    // another view.
    QAbstractItemModel *Modelo() const { return m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>()->model(); }
    // Joins the cells of one row with bars, so a whole row can be compared at once: cells A, empty
    // and 12 give "A||12". The number of columns is taken from the top level, also for rows below
    // padre.
    static QString Fila(QAbstractItemModel const *pModelo, int nFila, QModelIndex const &padre = QModelIndex())
    {
        QStringList celdas;
        for (int n = 0; n < pModelo->columnCount(); n++)
            celdas.append(pModelo->index(nFila, n, padre).data().toString());
        return celdas.join('|');
    }
    // Fills in the first line editor of the dialog and accepts. selectAll makes the typed text
    // replace what was there, and Tab takes the focus out of the editor before the button is
    // pressed, since click() doesn't move the focus by itself.
    static void Responde(QWidget *pDialogo, char const *pszTexto)
    {
        QLineEdit *pEditor = pDialogo->findChild<QLineEdit *>();
        pEditor->setFocus();
        pEditor->selectAll();
        QTest::keyClicks(pEditor, pszTexto);
        QTest::keyClick(pEditor, Qt::Key_Tab);
        Boton(pDialogo, "Aceptar")->click();
    }

    ClienteAbierto m_cliente;
};

void tst_MuestrasLocales::tablaEnMemoria()
{
    for (int i = 0; i < 2; i++) {                        // the second time, the table is emptied first
        m_cliente.Elige("Ventas por artículo");
        QAbstractItemModel const *pPie = m_cliente.Ventana()->GetCurrentView()->findChild<VCFootView *>()->model();
        // The same total is expected in both rounds. If the rows of the first one remained, the
        // second would show 249.597,10.
        QTRY_COMPARE(pPie->headerData(2, Qt::Horizontal).toString(), QString("124.798,55"));
        QTRY_VERIFY(Modelo()->index(0, 0).data().toString().size() > 3);
    }
    Retrata(m_cliente.Ventana(), "ventas");
}

void tst_MuestrasLocales::caches()
{
    QStringList filas;
    bool bCaben = false;                                  // true: the tables' names fit into their column
    // Only collects here: a failed QVERIFY would return from the lambda before "Cerrar" is pressed
    // and leave the dialog open.
    AlAbrirDialogo([&](QWidget *pDialogo) {
        Retrata(pDialogo, "caches");
        QTreeView const *pVista = pDialogo->findChild<QTreeView *>();
        QAbstractItemModel const *pModelo = pVista->model();
        // sizeHintForColumn is protected in QTreeView but public in QAbstractItemView, hence the
        // cast.
        bCaben = pVista->columnWidth(0) >= static_cast<QAbstractItemView const *>(pVista)->sizeHintForColumn(0);
        // The tree has two levels: boxes at the top and their tables below. Only the tables go
        // into filas.
        for (int nCaja = 0; nCaja < pModelo->rowCount(); nCaja++) {
            for (int n = 0; n < pModelo->rowCount(pModelo->index(nCaja, 0)); n++)
                filas.append(Fila(pModelo, n, pModelo->index(nCaja, 0)));
        }
        Boton(pDialogo, "Cerrar")->click();
    });
    m_cliente.Elige("Caché de fichas");
    QVERIFY(bCaben);
    QVERIFY2(filas.contains("Ventas por artículo|0|0 KB|0|0 KB|0 KB"), qPrintable(filas.join('\n')));
    // The \1 requires the last size to repeat the first, as the one between them is 0 KB:
    // "Líneas|1.000|85 KB|0|0 KB|85 KB" matches, while a last cell of 90 KB wouldn't.
    QCOMPARE(filas.filter(QRegularExpression(R"(^Líneas\|1\.000\|([1-9]\d* KB)\|0\|0 KB\|\1$)")).size(), 1);
}

void tst_MuestrasLocales::tuboDeLista()
{
    AlAbrirDialogo([](QWidget *pCompra) {
        Retrata(pCompra, "compra");
        // The second handler is set before the first dialog is accepted, because accepting it
        // brings up the question for the quantity.
        AlAbrirDialogo([](QWidget *pCuantos) { Responde(pCuantos, "12"); });
        Responde(pCompra, "Enero");
    });
    m_cliente.Elige("Comprar todos los artículos");
    QCOMPARE(Modelo()->rowCount(), 140);
    // Row 139 is the last of the 140. The retry gives the article's name and the figure after the
    // 12 time to arrive.
    QTRY_VERIFY2(Fila(Modelo(), 139).contains(QRegularExpression(R"(^Enero\|\w.+\|12\|\d)")), qPrintable(Fila(Modelo(), 139)));
    QCOMPARE(m_cliente.OtroClienteLee({"COMPRAS", "1", "NAME"}), QString("Enero"));
}

// Stores a picture in client 1 and then runs the pipe twice, first cancelled and then accepted.
// The new contact must get number 1, which shows that the cancelled run left no record behind.
void tst_MuestrasLocales::tuboDeFicha()
{
    VCMainSucursalRunApp *pRaiz = m_cliente.Ventana()->GetRaiz();
    const auto foto = [](VCClientFicha &ficha) { return ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("FOTO")); };
    VCClientFicha cliente(pRaiz->GetSucursalDatos("tallerdat.kcd"), VCIdentificadorPrimario("CLIENTES"));
    QImage imagen(30, 20, QImage::Format_RGB32);
    imagen.fill(Qt::red);
    QVERIFY(cliente.Leer(1));
    cliente.SetCampo(foto(cliente), imagen);
    QVERIFY(cliente.ModificarNoAsegurada());

    AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Cancelar")->click(); });
    m_cliente.Elige("El primer cliente como contacto");
    QString szAviso;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        AlAvisar(szAviso);
        Responde(pDialogo, "Ana");
    });
    m_cliente.Elige("El primer cliente como contacto");
    QCOMPARE(szAviso, QString("Contacto 1: Ana"));
    VCClientFicha contacto(pRaiz->GetSucursalDatos("muestrasdat.kcd"), VCIdentificadorPrimario("CONTACTOS"));
    QVERIFY(contacto.Leer(1) && contacto.LoadCampoObjeto(VCIdentificadorPrimario("FOTO")));
    // Compares the size only, 30 by 20, not the pixels.
    QCOMPARE(contacto.m_pRegistro->GetCampoObjeto(VCIdentificadorPrimario("FOTO"))->GetImage().size(), imagen.size());
}

void tst_MuestrasLocales::monitor()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    m_cliente.Elige("Repasar los clientes");
    pVentana->closeAllViews();                           // also works without an open view
    // Two jobs go into the queue so that one has to wait behind the other. "Monitor" comes last,
    // and the models and the dock are looked up after it.
    for (char const *pszEntrada : {"Repasar los clientes", "Repasar los clientes en una cola", "Repasar los clientes en una cola",
                                   "Repasar los clientes en el servidor", "Repasar los clientes en el servidor", "Monitor"})
        m_cliente.Elige(pszEntrada);
    auto const *pProcesos = pVentana->findChild<VCMultitareaProcesosModel *>();
    auto const *pColas = pVentana->findChild<VCMultitareaColasProcesosTreeModel *>();
    auto const *pTareas = pVentana->findChild<QDockWidget *>("MULTITAREA")->findChild<QTreeWidget *>();
    QCOMPARE(pProcesos->rowCount(), 2);
    // The last cell must lie between 1 and 99, so this waits until the job has visibly advanced
    // but isn't finished; neither 0 nor 100 matches.
    QTRY_VERIFY(Fila(pProcesos, 1).contains(QRegularExpression(R"(^Repasando a \w.*\|\d+\|Normal \(en curso\)\|[1-9]\d?$)")));
    QCOMPARE(Fila(pColas, 0), QString("Repasos||Ejecutando|"));
    QVERIFY(Fila(pColas, 1, pColas->index(0, 0)).contains(QRegularExpression(R"(^Repasar los clientes\|\d+\|En espera\|0$)")));
    QTRY_COMPARE(pTareas->topLevelItemCount(), 2);
    // The first 22 characters are the 20 of the name and two bars, so the second cell must be
    // empty and the rest of the row is left open.
    QCOMPARE(Fila(pTareas->model(), 0).left(22), QString("Repasar los clientes||"));
    QVERIFY(qobject_cast<QProgressBar *>(pTareas->itemWidget(pTareas->topLevelItem(1), 3)));
    Retrata(pVentana, "monitor");

    // Remembered before row 0 is removed, because the other process then moves up from row 1 to
    // row 0.
    const QString szOtro = pProcesos->index(1, 1).data().toString();
    // The window holds several trees, so the right one is found by its model. Emitting the signal
    // stands for a right click on the first process.
    for (QTreeView *pVista : pVentana->findChildren<QTreeView *>()) {
        if (pVista->model() == pProcesos)
            emit pVista->customContextMenuRequested(pVista->visualRect(pProcesos->index(0, 0)).center());
    }
    auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
    QVERIFY(pMenu);
    // The first action of the menu has to end the process in row 0, which the row count then
    // confirms.
    QTest::mouseClick(pMenu, Qt::LeftButton, {}, pMenu->actionGeometry(pMenu->actions().first()).center());
    QTRY_COMPARE(pProcesos->rowCount(), 1);
    QCOMPARE(pProcesos->index(0, 1).data().toString(), szOtro);
    m_cliente.Elige("Procesos, colas y servicios");
    QVERIFY(!pTareas->isVisible());
}

// Closes the window with work running in three ways: the user cancels and it stays open, the work
// ends during the question and it closes without a button, or the user stops the work and leaves.
void tst_MuestrasLocales::cerrarConTrabajo()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    m_cliente.Elige("Repasar los clientes");
    AlAbrirDialogo([](QWidget *pPregunta) {
        Retrata(pPregunta, "cerrar");
        Boton(pPregunta, "Cancelar")->click();
    });
    QVERIFY(!pVentana->close());

    AlAbrirDialogo([](QWidget *) { GetGestorMultitarea()->Termina(); });     // the work ends while the user waits
    QVERIFY(pVentana->close());

    pVentana->show();
    // Termina was called above, so the queues are created again before new jobs are put into one.
    GetGestorMultitarea()->CrearAllColas();
    for (char const *pszEntrada : {"Repasar los clientes", "Repasar los clientes en una cola", "Repasar los clientes en una cola", "Monitor"})
        m_cliente.Elige(pszEntrada);
    AlAbrirDialogo([](QWidget *pPregunta) { Boton(pPregunta, "Detener y salir")->click(); });
    QVERIFY(pVentana->close());
    // The time starts before the client is destroyed and is read after it, so waiting for the jobs
    // to run to their end would fail the check.
    const QDeadlineTimer plazo(15000);                   // the processes would take much longer
    const Avisos avisos;                                 // closes the message that the server continues its work
    m_cliente.m_pCliente.reset();
    QVERIFY(!plazo.hasExpired() && !GetGestorMultitarea()->HayThreadsEjecutandose());
}

QTEST_MAIN(tst_MuestrasLocales)
#include "tst_muestras_locales.moc"
