// The client's windows with a real server and the sample application, operated with mouse and keys. FOTOS=FOLDER saves a
// picture of each step, in the language of IDIOMA.
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/reports/informe.h"
#include "catalogue/processes/eventoconnect.h"
#include "controls/vcpvcontrol.h"
#include "controls/preview/vcpvcontrolprintpreview.h"
#include "controls/vcviewpvc.h"
#include "dialogosprueba.h"
#include "model/values/vcdecimal.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "platform/server/servidorprueba.h"
#include "records/vcregistro.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "protocol/mail/vckrtlmail.h"
#include "services/tcp/vcgestortcpserver.h"
#include "services/vctraductorapp.h"
#include "sesioncliente.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include "shell/vcviewdezazodaz.h"
#include "vccliente.h"
#include "vcventanacliente.h"
#include <QAbstractButton>
#include <QApplication>
#include <QComboBox>
#include <QDateTimeEdit>
#include <QDir>
#include <QLineEdit>
#include <QListView>
#include <QMenuBar>
#include <QMessageBox>
#include <QPushButton>
#include <QStatusBar>
#include <QTableView>
#include <QToolBar>
#include <QtTest>

// Drives the client's main window through one long session against a server process that works on
// freshly generated sample data. The slots depend on their order: entrada logs in and opens the
// window, the next three open views, and later ones find those views by position and compare exact
// counts, so a new or moved slot shifts the numbers that follow. AlAbrirDialogo receives the
// answer to a dialog before the command that opens it. The client, its window and the server are
// shared; servidorPerdido kills the server and starts it again.
class tst_Cliente : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void entradaRechazada();
    void entrada();
    void lista();
    void clientes();
    void ordenes();
    void procesoSinDatos();
    void menus();
    void noticias();
    void mensajes();
    void cerrarConCambios();
    void subventanas();
    void informe();
    void vistaPreliminar();
    void servidorPerdido();
    void cleanupTestCase() { m_pCliente.reset(); }

private:
    void Foto(char const *pszNombre, QWidget *pWidget = nullptr);
    QAction *Entrada(QString const &szTexto) const;      // entry of a toolbar

    // Members are destroyed in reverse order: the client goes before the server, and the folder
    // that holds the home directory goes last.
    QTemporaryDir m_casa;
    ServidorPrueba m_servidor;
    std::unique_ptr<VCCliente> m_pCliente;
    // Belongs to m_pCliente and is null until entrada has opened the window. It must not be used
    // after cleanupTestCase.
    VCVentanaCliente *m_pVentana = nullptr;
    int m_nFoto = 0;
};

void tst_Cliente::Foto(char const *pszNombre, QWidget *pWidget)
{
    // The number is raised first and padded to two digits, so the first call, from
    // entradaRechazada, gives cliente_01_rechazada and the files sort in the order of the steps.
    Retrata(pWidget ? pWidget : m_pVentana, QStringLiteral("cliente_%1_%2").arg(++m_nFoto, 2, 10, QLatin1Char('0')).arg(pszNombre), 100);
}

// True: this is one of the object's names, in any language.
static bool TieneNombre(VCMapObjeto const *pObjeto, QString const &szTexto)
{
    // Works on a copy of the names, from which the accelerator marks are removed, so "&Clientes"
    // matches "Clientes" and the object stays unchanged. A null object, as in an action without
    // data, gives false.
    return pObjeto && QStringList(pObjeto->GetNombres().m_aszTextos.values()).replaceInStrings("&", "").contains(szTexto);
}

// Looks at the object behind an action rather than its visible text, so the Spanish names in the
// tests work with any IDIOMA. The search covers toolbars at any depth, also those of a list inside
// the window, and returns the first match or null.
QAction *tst_Cliente::Entrada(QString const &szTexto) const
{
    const QList<QToolBar *> barras = m_pVentana->findChildren<QToolBar *>();
    for (QToolBar const *pBarra : barras) {
        const QList<QAction *> entradas = pBarra->actions();
        for (QAction *pEntrada : entradas)
            if (TieneNombre(pEntrada->data().value<VCMapObjeto const *>(), szTexto))
                return pEntrada;
    }
    return nullptr;
}

void tst_Cliente::initTestCase()
{
    QStandardPaths::setTestModeEnabled(true);
    // HOME has to be changed before the programs below are started, since child processes inherit
    // the environment.
    qputenv("HOME", m_casa.path().toLocal8Bit());
    // The program taller fills the server's folder and must have finished before the server
    // starts; execute() waits for it and returns its exit code.
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"data", m_servidor.GetSenda("")}), 0);
    QVERIFY(m_servidor.Empieza());

    m_pCliente = std::make_unique<VCCliente>();
    m_pCliente->m_app.SetCurrentLocale(QLocale(qEnvironmentVariable("IDIOMA", "es_ES")), false);
}

// Finds a button by its Spanish text, even if IDIOMA is English.
static QAbstractButton *BotonTraducido(QWidget const *pEn, QString const &szTexto)
{
    // Texts without an entry here are known in Spanish alone, so a test that clicks another button
    // with IDIOMA in English needs a new pair.
    static const QMap<QString, QString> ingles {{"Aceptar", "OK"}};
    QAbstractButton *const pBoton = Boton(pEn, szTexto);
    return pBoton ? pBoton : Boton(pEn, ingles.value(szTexto));
}

void tst_Cliente::entradaRechazada()
{
    QString szMensaje;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        if (auto *pAviso = qobject_cast<QMessageBox *>(pDialogo))
            szMensaje = pAviso->text();
        Foto("rechazada", pDialogo);
        pDialogo->close();
    });
    VCDestino destino;
    // User and password are inserted behind the scheme of the server's address, so this call tries
    // them directly instead of asking.
    QVERIFY(!destino.Entra(m_pCliente->m_app, QUrl(m_servidor.GetUrl().replace("krtl://", "krtl://ana:mala@") + "/TALLER")));
    QCOMPARE(szMensaje, QString::fromUtf8("Usuario/contraseña incorrectos"));
}

// Without an address the program asks for it, and again after a wrong password.
void tst_Cliente::entrada()
{
    AlAbrirDialogo([&](QWidget *pDialogo) {
        const QList<QLineEdit *> editores = pDialogo->findChildren<QLineEdit *>();
        QCOMPARE(editores.size(), 3);
        const auto escribe = [](QLineEdit *pEditor, QString const &szTexto) {
            pEditor->selectAll();
            QTest::keyClicks(pEditor, szTexto);
        };
        escribe(editores[0], m_servidor.GetUrl());
        escribe(editores[1], "ana");
        escribe(editores[2], "mala");
        // The wrong password must leave the dialog open, so the same handler can correct it and
        // press Return again.
        QTest::keyClick(editores[2], Qt::Key_Return);
        QVERIFY(pDialogo->isVisible());
        Foto("entrada", pDialogo);
        // Typing an empty text only selects the old password; the Backspace on the next line
        // deletes the selection. This user has an empty password.
        escribe(editores[2], QString());
        QTest::keyClick(editores[2], Qt::Key_Backspace);
        QTest::keyClick(editores[2], Qt::Key_Return);
        QVERIFY(!pDialogo->isVisible());
    });
    VCDestino destino;
    QVERIFY(destino.Entra(m_pCliente->m_app));
    QCOMPARE(destino.szNombre, QString("Taller"));
    QVERIFY(m_pCliente->Abre(destino));
    m_pCliente->m_pControl.reset();                      // stops polling, which could disturb any step
    m_pVentana = m_pCliente->m_pVentana.get();
    m_pVentana->resize(1100, 700);
    // Key events and focusWidget() need an active window, so nothing is typed into it before this.
    QVERIFY(QTest::qWaitForWindowActive(m_pVentana));
    QVERIFY(Entrada("Clientes"));
    Foto("ventana");
}

void tst_Cliente::lista()
{
    Entrada("Vehículos")->trigger();
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 1);
    auto *pLista = m_pVentana->findChild<QListView *>();
    QVERIFY(pLista);
    // The number of rows is known as soon as the view is open, whereas texts arrive later from the
    // server. That is why the first text is waited for and the count isn't.
    QCOMPARE(pLista->model()->rowCount(), 260);
    QTRY_VERIFY(!pLista->model()->index(0, 0).data().toString().isEmpty());
    Foto("vehiculos");
}

// The search asks for the beginning of a name. An empty one finds all clients.
void tst_Cliente::clientes()
{
    AlAbrirDialogo([&](QWidget *pDialogo) {
        Foto("pregunta", pDialogo);
        // Return in the focused field may already accept the dialog; the button is clicked only if
        // it is still open.
        QTest::keyClick(pDialogo->focusWidget(), Qt::Key_Return);
        if (pDialogo->isVisible())
            BotonTraducido(pDialogo, "Aceptar")->click();
    });
    Entrada("Clientes")->trigger();
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 2);
    auto *pRejilla = m_pVentana->GetCurrentView()->findChild<QTableView *>();
    QVERIFY(pRejilla);
    QCOMPARE(pRejilla->model()->rowCount(), 200);
    QTRY_COMPARE(pRejilla->model()->index(0, 1).data().toString(), QString("ALONSO CASTRO, Clara"));
    QTest::qWait(500);
    Foto("clientes");

    // Opens the third client as a form. It becomes view 2, which menus and cerrarConCambios use by
    // that position.
    pRejilla->setCurrentIndex(pRejilla->model()->index(2, 1));
    QTest::keyClick(pRejilla, Qt::Key_Return);
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 3);
    QTest::qWait(500);
    Foto("cliente");
}

void tst_Cliente::ordenes()
{
    AlAbrirDialogo([&](QWidget *pDialogo) {
        const QList<QDateTimeEdit *> fechas = pDialogo->findChildren<QDateTimeEdit *>();
        QCOMPARE(fechas.size(), 2);
        fechas[0]->setDate(QDate(2024, 1, 1));
        fechas[1]->setDate(QDate(2024, 12, 31));
        Foto("fechas", pDialogo);
        BotonTraducido(pDialogo, "Aceptar")->click();
    });
    Entrada("Órdenes")->trigger();
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 4);
    auto *pRejilla = m_pVentana->GetCurrentView()->findChild<QTableView *>();
    QVERIFY(pRejilla);
    QCOMPARE(pRejilla->model()->rowCount(), 400);
    QTest::qWait(500);
    Foto("ordenes");
    pRejilla->setCurrentIndex(pRejilla->model()->index(3, 1));
    QTest::keyClick(pRejilla, Qt::Key_Return);
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 5);
    QTest::qWait(500);
    Foto("orden");

    // The list shows the new total once the order is saved.
    VCViewDezAzodaz *pOrden = m_pVentana->GetCurrentView();
    auto *pLineas = pOrden->findChild<QWidget *>("VISTA")->findChild<QTableView *>();
    // F2 opens the cell's editor, which takes the focus, so the digit goes to focusWidget() and
    // not to the table. The editor is still open when the button is clicked, as click() moves no
    // focus; saving has to include its content.
    pLineas->setCurrentIndex(pLineas->model()->index(0, 2));
    QTest::keyClick(pLineas, Qt::Key_F2);
    QTest::keyClicks(QApplication::focusWidget(), "9");
    BotonTraducido(pOrden, "Aceptar")->click();
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), 4);
    // The grid is the list opened above, still showing the same row 3, whose sixth column must get
    // the recalculated total without reopening the list.
    QTRY_COMPARE(pRejilla->model()->index(3, 5).data().toString(), QString("458,40"));

    // A command in the list's toolbar closes all open orders.
    QString szMensaje;
    AlAbrirDialogo([&](QWidget *pPregunta) {
        // The question comes first and the result second. The handler for the result is registered
        // before this one returns, because the command may go on and open it right afterwards.
        qobject_cast<QMessageBox *>(pPregunta)->button(QMessageBox::Yes)->click();
        AlAbrirDialogo([&](QWidget *pDialogo) {
            if (auto *pAviso = qobject_cast<QMessageBox *>(pDialogo))
                szMensaje = pAviso->text();
            Foto("cerradas", pDialogo);
            pDialogo->close();
        });
    });
    Entrada("Cerrar órdenes")->trigger();
    QTRY_VERIFY_WITH_TIMEOUT(!szMensaje.isEmpty(), 20000);
    // Takes the number behind the label, so "Órdenes cerradas: 137" gives 137. A different message
    // gives 0 and fails.
    QVERIFY2(szMensaje.section(QString::fromUtf8("Órdenes cerradas: "), 1).toInt() > 100, qPrintable(szMensaje));
    QTRY_COMPARE(pRejilla->model()->index(0, 4).data().toString(), QString("Terminada"));
    Foto("ordenescerradas");
}

// Lists that show a record are updated at once when the program itself changes it.
void tst_Cliente::procesoSinDatos()
{
    VCPVControl *pControl = static_cast<VCViewPVC *>(m_pVentana->GetCurrentView())->GetPVControl();
    QVERIFY(pControl);
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCClientFicha cliente(pRaiz, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "CLIENTES")->GetFullID());
    QVERIFY(cliente.BuscaLeeCodigo("1", 0));
    QTest::qWait(200);
    int nPintada = 0;
    connect(pControl, QOverload<EMISignalEventoConnect, QWidget *, QVariant const &>::of(&VCPVControl::signalPVC), this,
            [&nPintada](EMISignalEventoConnect eSignal) { nPintada += eSignal == EMISignalEventoConnect::ListaCambiada; });
    unsigned int nTransaccion = 0;
    QVERIFY(pRaiz->IniciarTransaccion("proceso", &nTransaccion));
    // The record is locked and read again inside the transaction before a field is set, so the
    // change is applied to its current content. Modificar needs the same transaction number, and
    // FinalizarTransaccion completes the change.
    QVERIFY(cliente.LockLeer(cliente.GetDir(), nTransaccion));
    cliente.SetCampo(cliente.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("LIMITE")), VCDecimal(12345));
    QVERIFY(cliente.Modificar(nTransaccion));
    QVERIFY(pRaiz->FinalizarTransaccion(nTransaccion));
    // entrada has stopped the polling, so the signal must come from this client's own change and
    // not from a later query of the server.
    QTRY_VERIFY_WITH_TIMEOUT(nPintada > 0, 2000);
    // The lambda refers to a local variable, so the connection must end with this function.
    disconnect(pControl, nullptr, this, nullptr);
}

// The menus for records enable the commands that the current view supports.
void tst_Cliente::menus()
{
    const auto disponibles = [this](int nMenu) {
        QMenu *pMenu = m_pVentana->menuBar()->actions().at(nMenu)->menu();
        // popup() returns at once, unlike exec(), so the entries can be counted while the menu is
        // open. Separators are left out of the count.
        pMenu->popup(m_pVentana->mapToGlobal(QPoint(0, 30)));
        Foto("menu", pMenu);
        int n = 0;
        const QList<QAction *> entradas = pMenu->actions();
        for (QAction const *pEntrada : entradas)
            n += pEntrada->isEnabled() && !pEntrada->isSeparator();
        pMenu->close();
        return n;
    };
    QCOMPARE(disponibles(0), 3);
    QCOMPARE(disponibles(1), 11);
    m_pVentana->SetCurrentView(m_pVentana->GetView(2));  // a form
    QCOMPARE(disponibles(0), 0);
    m_pVentana->SetCurrentView(m_pVentana->GetView(0));
    QCOMPARE(disponibles(1), 11);
}

// Messages about a lost server appear in the status bar. Otherwise repeated attempts would open many message boxes.
void tst_Cliente::noticias()
{
    GetGestorMensajes()->Send(VCGestorMensajes::Salida2, "Sin\nservidor", VCGestorMensajes::Aviso, 0);
    QTRY_COMPARE(m_pVentana->statusBar()->currentMessage(), QString("Sin servidor"));
    QVERIFY(!QApplication::activeModalWidget());
}

// A user sends a message to himself. It arrives through the server, and the status bar announces it.
void tst_Cliente::mensajes()
{
    AlAbrirDialogo([&](QWidget *pDialogo) {
        // Runs inside the message window. The inner handler must exist before the first toolbar
        // action opens the editor, where the focus starts in the recipient; Tab leads on to the
        // subject and Return sends.
        AlAbrirDialogo([&](QWidget *pEditor) {
            auto *pDestinatario = qobject_cast<QComboBox *>(pEditor->focusWidget());
            QVERIFY(pDestinatario);
            QTest::keyClicks(pDestinatario, "ana");
            QTest::keyClick(pDestinatario, Qt::Key_Tab);
            QTest::keyClicks(pEditor->focusWidget(), "Aceite");
            QTest::keyClick(pEditor->focusWidget(), Qt::Key_Return);
        });
        pDialogo->findChild<QToolBar *>()->actions().first()->trigger();
        Foto("mensajes", pDialogo);
        pDialogo->close();
    });
    m_pVentana->createActionKurio()->trigger();
    QCOMPARE(GetGestorKurioClient()->m_usuarios.m_aPorNombre.keys(), QStringList("ana"));
    for (int n = 0; n < 2; n++)                          // sends the message, then receives it
        QCOMPARE(RemotoAdminSendReceiveKurio(m_pVentana->GetUrlServidorKurio(), m_pVentana->GetClaveConexionKurio()), 0);
    QList<VCKrtlMail *> recibidos;
    GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
    QCOMPARE(recibidos.size(), 1);
    QCOMPARE(recibidos.first()->m_szAsunto, QString("Aceite"));
    QVERIFY(m_pVentana->statusBar()->findChild<QPushButton *>()->isVisible());
    Foto("aviso");
}

// Closing a changed form asks whether to save it. After saving, the view must be closed at once. Otherwise the window
// wouldn't close, as if the user had cancelled.
void tst_Cliente::cerrarConCambios()
{
    VCViewDezAzodaz *pView = m_pVentana->GetView(2);
    m_pVentana->SetCurrentView(pView);
    QLineEdit *pNombre = nullptr;
    for (QLineEdit *pEditor : pView->findChildren<QLineEdit *>())
        if (pEditor->text() == QString("ALONSO GIL, Pedro"))
            pNombre = pEditor;
    QVERIFY(pNombre);
    QTest::keyClicks(pNombre, "X");
    const auto responde = [&](QMessageBox::StandardButton eBoton) {
        AlAbrirDialogo([this, eBoton](QWidget *pDialogo) {
            Foto("cambios", pDialogo);
            qobject_cast<QMessageBox *>(pDialogo)->button(eBoton)->click();
        });
    };
    responde(QMessageBox::Cancel);
    m_pVentana->closeView(pView);
    QCOMPARE(m_pVentana->GetNumeroViews(), 4);
    responde(QMessageBox::Cancel);
    QVERIFY(!m_pVentana->close());                        // the window stays open too, and keeps its lists
    QCOMPARE(m_pVentana->GetNumeroViews(), 4);
    responde(QMessageBox::Yes);
    m_pVentana->closeView(pView);
    // Without the form, three views remain: vehicles, clients and orders. The X must then reach
    // row 2 of the client list by the list's own refresh.
    QCOMPARE(m_pVentana->GetNumeroViews(), 3);
    QAbstractItemModel const *pClientes = m_pVentana->GetView(1)->findChild<QTableView *>()->model();
    QTRY_VERIFY(pClientes->index(2, 1).data().toString().contains('X'));
}

// Views keep their content when the window changes from tabs to sub-windows and back.
void tst_Cliente::subventanas()
{
    m_pVentana->changeModoMarcoToMDI();
    m_pVentana->arreglarMdiMosaico();
    QCOMPARE(m_pVentana->GetNumeroViews(), 3);
    QCOMPARE(m_pVentana->GetView(1)->findChild<QTableView *>()->model()->rowCount(), 200);
    Foto("subventanas");
    m_pVentana->changeModoMarcoToTAB();
    QCOMPARE(m_pVentana->GetNumeroViews(), 3);
}

void tst_Cliente::informe()
{
    const QString szCarpeta = qEnvironmentVariable("FOTOS", m_casa.path()), szPdf = szCarpeta + "/lineas.pdf";
    // A file left by an earlier run could satisfy the size check below.
    QFile::remove(szPdf);
    AlAbrirDialogo([&](QWidget *pDialogo) {
        auto *pNombre = pDialogo->findChild<QLineEdit *>("fileNameEdit");
        QVERIFY(pNombre);
        pNombre->setText(szPdf);
        Foto("imprimir", pDialogo);
        QTest::keyClick(pNombre, Qt::Key_Return);
    });
    m_pVentana->GetAction(GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, "TALLER", "A_FICHERO")->GetFullID())->trigger();
    // The expression is evaluated on each try with a new QFileInfo, so a size cached by Qt can't
    // hide that the file grows.
    QTRY_VERIFY_WITH_TIMEOUT(QFileInfo(szPdf).size() > 10000, 20000);
}

void tst_Cliente::vistaPreliminar()
{
    const int nViews = m_pVentana->GetNumeroViews();
    Entrada("Imprimir líneas")->trigger();
    QTRY_COMPARE(m_pVentana->GetNumeroViews(), nViews + 1);
    auto *pVista = m_pVentana->GetCurrentView()->findChild<VCPVControlPrintPreview *>();
    QVERIFY(pVista && pVista->pageCount() > 10);
    Foto("preliminar");
}

// Without the server, lists can't read the records that aren't in the cache. They must not show a message for each.
void tst_Cliente::servidorPerdido()
{
    m_servidor.Mata();
    // With the caches of both tables empty, the lists must ask the server, which is gone.
    const QList<VCMainSucursalRunData *> datos = GetGestorSucursalesRun()->GetSucursalesDatos();
    for (VCMainSucursalRunData *pDatos : datos)
        for (char const *pszTabla : {"VEHICULOS", "CLIENTES"})
            pDatos->GetCacheRegistros(VCIdentificadorPrimario(pszTabla))->RemoveAll();
    int nAvisos = 0;
    QTimer cierra;
    // A modal box runs its own event loop, in which this timer still fires. It closes the box, so
    // the test can't hang on it, and counts it.
    connect(&cierra, &QTimer::timeout, this, [&nAvisos] {
        if (QWidget *pAviso = QApplication::activeModalWidget()) {
            nAvisos++;
            pAviso->close();
        }
    });
    cierra.start(20);
    const auto refresca = [this](int nVista) {
        m_pVentana->SetCurrentView(m_pVentana->GetView(nVista));
        static_cast<VCViewPVC *>(m_pVentana->GetView(nVista))->GetPVControl()->Refrescar();
        QTest::qWait(1000);
    };
    refresca(0);
    refresca(1);
    QCOMPARE(nAvisos, 0);

    // After a restart the same list must fill itself again by an ordinary refresh, without a new
    // login.
    QVERIFY(m_servidor.Empieza());
    refresca(1);
    QTRY_COMPARE(m_pVentana->GetView(1)->findChild<QTableView *>()->model()->index(0, 1).data().toString(), QString("ALONSO CASTRO, Clara"));
}

QTEST_MAIN(tst_Cliente)
#include "tst_cliente.moc"
