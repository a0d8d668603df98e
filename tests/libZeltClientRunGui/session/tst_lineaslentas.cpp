// The client on a slow line, and while it waits for a server that doesn't reply.
#include "esperaprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "platform/server/lineamala.h"
#include "properties/script/vceditorcodigo.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "teclasprueba.h"
#include <QAction>
#include <QClipboard>
#include <QLineEdit>
#include <QMenu>
#include <QMessageBox>
#include <QPushButton>
#include <QScopeGuard>
#include <QShortcut>
#include <QSignalSpy>
#include <QTimer>
#include <QTouchDevice>
#include <QVBoxLayout>
#include <private/qguiapplication_p.h>
#include <private/qinputmethod_p.h>
#include <qpa/qplatformaccessibility.h>
#include <qpa/qplatforminputcontext.h>
#include <qpa/qplatformintegration.h>

class tst_LineasLentas : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void totalTrasLosDetalles();
    void totalDeUnaListaSinServidor();
    void lectorParado();
    void cancelar();
    void cancelarAlVolver();
    void fotoCancelada();
    void tecleadoMientrasEspera_data();
    void tecleadoMientrasEspera();
    void tecleadoAntesDeIrse_data();
    void tecleadoAntesDeIrse();
    void clicDeMas();
    void clicRepetido();
    void otraVezTrasUnDialogo_data();
    void otraVezTrasUnDialogo();
    void fichasSeguidas();
    void clicsMientrasEspera();
    void toqueMientrasEspera();
    void clicMientrasCompone();
    void acentoSinCampo();
    void compuestoTrasTeclas();
    void listaCerradaMientrasEspera();
    void tecleadoTrasUnaOrden();
    void clicTrasUnaOrden();
    void clicAntesDelDialogo();
    void cierraEnOtroPrograma();
    void cajaPorLoTecleado();
    void cajaTrasLoTecleado_data();
    void cajaTrasLoTecleado();
    void cajaMientrasTeclea();
    void cajaEnMedioDeLaEspera();
    void preguntaDentroDeOtra();
    void salirDesdeOtroPrograma();
    void salir();

private:
    VCClientFicha Ficha(char const *pszTabla) const { return {m_taller.m_pRaiz, TallerPrueba::Objeto(EMITipoMapObjeto::Tabla, pszTabla)->GetFullID()}; }
    static int Campo(VCClientFicha const &ficha, char const *pszCampo)
    {
        return ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(pszCampo));
    }
    static int Gastado(VCClientFicha &bono)
    {
        VCDato dato;
        bono.GetCampo(Campo(bono, "GASTADO"), dato);
        return dato.GetValor().toInt32();
    }
    TallerPrueba m_taller;
    std::unique_ptr<LineaMala> m_pLinea;
};

void tst_LineasLentas::initTestCase()
{
    QVERIFY(m_taller.AbreMuestras());
    m_pLinea = std::make_unique<LineaMala>(m_taller.m_servidor.m_nPuerto);
    QUrl url = m_taller.GetUrl();
    url.setPort(m_pLinea->nPuerto);
    QVERIFY(m_taller.Conecta(url));
}

void tst_LineasLentas::cleanupTestCase()
{
    m_taller.Cierra();
}

// Refreshing a list stops its reader thread, which may just be reading the voucher that a new detail has changed. The
// client must get the voucher's new total all the same.
void tst_LineasLentas::totalTrasLosDetalles()
{
    m_pLinea->Retrasa(70);
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_taller.Lista("CONSUMOS", "BONOS", nullptr));
    pLista->InitThreadLectorFichas();
    VCClientFicha bono = Ficha("BONOS"), consumo = Ficha("CONSUMOS");
    QVERIFY(bono.Leer(1));
    int nEsperado = Gastado(bono);
    for (int i = 1; i <= 2; i++) {
        unsigned int nTransaccion = 0;
        QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Bono", &nTransaccion));
        QVERIFY(bono.LockLeer(1, nTransaccion));
        consumo.Init();
        consumo.SetCampo(Campo(consumo, "BONOS"), VCDato(1));
        consumo.SetCampo(Campo(consumo, "IMPORTE"), VCDato(1000));
        QVERIFY(consumo.Agregar(nTransaccion));
        nEsperado += 1000;
        for (int nVeces = 0; nVeces < 3; nVeces++) {
            pLista->ResetThreadLectorFichas();
            pLista->StartThreadLectorFichas();
            QTest::qSleep(20);
            pLista->StopThreadLectorFichas();
        }
        bono.SetCampo(Campo(bono, "NAME"), QString("Bono %1").arg(i));
        QVERIFY(bono.Modificar(nTransaccion));
        QVERIFY(m_taller.m_pRaiz->FinalizarTransaccion(nTransaccion));
        QVERIFY(bono.Leer(1));
        QCOMPARE(Gastado(bono), nEsperado);
    }
    m_pLinea->Retrasa(0);
}

// Without the server the total of a list is that of the records in the cache, and not 0.
void tst_LineasLentas::totalDeUnaListaSinServidor()
{
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_taller.Lista("CONSUMOS", "BONOS", nullptr));
    pLista->InitThreadLectorFichas();
    const VCFormula importe("#IMPORTE");
    pLista->AddAcumulador(0, &importe, false);
    const auto suma = [&] {
        pLista->StopThreadLectorFichas();
        pLista->ResetThreadLectorFichas();
        pLista->ResetAcumulados();
        pLista->StartThreadLectorFichas();
        return QTest::qWaitFor([&] { return pLista->EstanAcumulados(); }, 20000) ? pLista->GetAcumulado(0).toInt32() : -1;
    };
    const int nSuma = suma();
    QVERIFY(nSuma > 0);
    GetGestorSucursalesRun()->AnotaEfectos();
    m_taller.m_servidor.Para();
    QCOMPARE(suma(), nSuma);
    QVERIFY(m_taller.m_servidor.Empieza());
}

void tst_LineasLentas::lectorParado()
{
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_taller.Lista("CONSUMOS", "BONOS", nullptr));
    pLista->InitThreadLectorFichas();
    QSignalSpy contacto(m_taller.m_pRaiz, &VCMainSucursalRun::contactoCambiado);
    for (bool bCalla : {false, true}) {
        m_pLinea->Retrasa(bCalla ? 0 : 150);
        m_pLinea->Calla(bCalla);
        m_taller.m_pRaiz->GetSucursalDatos(TallerPrueba::Objeto(EMITipoMapObjeto::Tabla, "CONSUMOS")->GetCaja()->m_szID)
            ->GetCacheRegistros(VCIdentificadorPrimario("CONSUMOS"))->RemoveAll();
        pLista->ResetThreadLectorFichas();
        pLista->StartThreadLectorFichas();
        QTest::qSleep(300);
        QElapsedTimer reloj;
        reloj.start();
        pLista->StopThreadLectorFichas();
        QVERIFY2(reloj.elapsed() < 1000, qPrintable(QString::number(reloj.elapsed())));
    }
    m_pLinea->Calla(false);
    m_pLinea->Retrasa(0);
    QVERIFY(contacto.isEmpty());                          // a stopped reader hasn't lost the server
}

// Cancelling once ends all waits of the user's action. The next action waits for the server again.
void tst_LineasLentas::cancelar()
{
    unsigned int nTransaccion = 0;
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Orden", &nTransaccion));
    VCClientFicha bono = Ficha("BONOS");
    QVERIFY(bono.LockLeer(2, nTransaccion));
    QElapsedTimer cancelado;
    m_pLinea->Calla(true);
    const DuranteLaEspera usuario(2000, [&] {
        QVERIFY(AvisoDeEspera());
        cancelado.start();
        CancelaLaEspera();
    });
    QVERIFY(!m_taller.m_pRaiz->FinalizarTransaccion(nTransaccion));
    for (unsigned int n = 1; n <= 3; n++)
        QVERIFY(!Ficha("CLIENTES").Leer(1000 + n));
    QVERIFY2(cancelado.isValid() && cancelado.elapsed() < 1000, qPrintable(QString::number(cancelado.elapsed())));
    m_pLinea->Calla(false);
    QTRY_VERIFY(!VCEsperaServidor::CanceloElUsuario());
    QVERIFY(!AvisoDeEspera());
    QVERIFY(Ficha("CLIENTES").Leer(1));
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Otra", &nTransaccion));      // the first transaction's lock is gone
    QVERIFY(bono.LockLeer(2, nTransaccion));
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
}

// The user clicks "Cancelar" while a run is already being rolled back. What was written before the run must stay.
void tst_LineasLentas::cancelarAlVolver()
{
    unsigned int nTransaccion = 0;
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Orden", &nTransaccion));
    const auto agrega = [&] {
        VCClientFicha consumo = Ficha("CONSUMOS");
        consumo.SetCampo(Campo(consumo, "BONOS"), VCDato(3));
        return consumo.Agregar(nTransaccion);
    };
    QVERIFY(agrega());
    const std::function<bool()> vuelve = m_taller.m_pRaiz->MarcaTransaccion(nTransaccion);
    QVERIFY(agrega());
    m_pLinea->Retrasa(150);
    QVERIFY(VCEsperaServidor::Pausa(1800) && AvisoDeEspera());
    QMetaObject::invokeMethod(qApp, CancelaLaEspera, Qt::QueuedConnection);
    QVERIFY(vuelve());
    m_pLinea->Retrasa(0);
    QTRY_VERIFY(!AvisoDeEspera() && !VCEsperaServidor::CanceloElUsuario());
    QCOMPARE(m_taller.m_pRaiz->GetNumeroDataOperacionesTransaccion(nTransaccion), 1u);
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
}

// The user cancels while a photo is still being received. The form doesn't open, and its record isn't locked any more.
void tst_LineasLentas::fotoCancelada()
{
    VCClientFicha cliente = Ficha("CLIENTES");
    QVERIFY(cliente.Leer(3));
    QByteArray ruido(12 << 20, 0);
    QRandomGenerator(1).fillRange(reinterpret_cast<quint32 *>(ruido.data()), ruido.size() / 4);
    cliente.SetCampo(Campo(cliente, "FOTO"), QImage(reinterpret_cast<uchar const *>(ruido.constData()), 2048, 2048, QImage::Format_RGB888));
    QVERIFY(cliente.Modificar(0));
    cliente.GetSucursal()->GetCacheRegistros(VCIdentificadorPrimario("CLIENTES"))->RemoveAll();
    VCMapObjeto *pObjeto = TallerPrueba::Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE");
    pObjeto->GetCaja()->m_bBloqueada = true;
    pObjeto->SetEstilos(pObjeto->GetEstilos() | VCMapObjeto::BloqueoDuro);
    auto *pProcesador = new VCProcesadorFichaClient(m_taller.m_pRaiz, cliente.GetMapTabla()->GetFullID());
    pProcesador->InitObjetoMain(pObjeto);
    QVERIFY(pProcesador->GetClientFicha()->Leer(3));
    m_pLinea->pAltera = [](bool, std::string &) { std::this_thread::sleep_for(std::chrono::milliseconds(30)); };
    auto pFormulario = std::make_unique<VCPVControlFormulario>();
    QElapsedTimer reloj;
    reloj.start();
    {
        const DuranteLaEspera usuario(2000, CancelaLaEspera);
        QVERIFY(!pFormulario->InitOrigenFicha(pProcesador));
    }
    QVERIFY2(reloj.elapsed() < 4000, qPrintable(QString::number(reloj.elapsed())));
    pFormulario.reset();
    m_pLinea->pAltera = nullptr;
    unsigned int nTransaccion = 0;
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Otra", &nTransaccion));
    QVERIFY(cliente.LockLeer(3, nTransaccion));
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
}

// Simulates an input method like GNOME's, which sends keys to the window itself, with a delay.
static void TecleaElMetodo(QWindow *pWindow, int nTecla, ulong nHora)
{
    QWindowSystemInterfacePrivate::KeyEvent tecla(pWindow, nHora, QEvent::KeyPress, nTecla, {}, 0, 0, 0, QString(QChar(nTecla)).toLower());
    QGuiApplicationPrivate::processWindowSystemEvent(&tecla);
}

void tst_LineasLentas::tecleadoMientrasEspera_data()
{
    QTest::addColumn<bool>("conLector");
    QTest::newRow("plain") << false;
    QTest::newRow("with a screen reader") << true;
}

// Keys and clicks during a wait are delivered afterwards, in their order, also keys that an input method has sent itself.
// Ctrl+V pastes what the clipboard contained when it was pressed.
void tst_LineasLentas::tecleadoMientrasEspera()
{
    QFETCH(bool, conLector);
    struct Lector : QObject                               // simulates a screen reader: it delays each key
    {
        bool eventFilter(QObject *pReceptor, QEvent *pEvento) override
        {
            auto const *p = static_cast<QKeyEvent *>(pEvento);
            if (!pEvento->spontaneous() || (pEvento->type() != QEvent::KeyPress && pEvento->type() != QEvent::KeyRelease))
                return false;
            const int nTarda = p->type() == QEvent::KeyPress ? 5 : 1000;
            QTimer::singleShot(nTarda, pReceptor, [pReceptor, tecla = QKeyEvent(p->type(), p->key(), p->modifiers(), p->text())]() mutable {
                QCoreApplication::sendEvent(pReceptor, &tecla);
            });
            return true;
        }
    } lector;
    QPlatformAccessibility *const pAccesibilidad = QGuiApplicationPrivate::platformIntegration()->accessibility();
    const QScopeGuard sinLector([=] { pAccesibilidad->setActive(false); });
    pAccesibilidad->setActive(conLector);
    if (conLector)
        qApp->installEventFilter(&lector);
    QWidget ventana;
    QLineEdit uno(&ventana), otro(&ventana);
    otro.move(0, 40);
    ventana.resize(200, 80);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    uno.setFocus();
    m_pLinea->Calla(true);
    QString szMientras;
    const DuranteLaEspera usuario(2000, [&] {
        QWindow *pWindow = ventana.windowHandle();
        const ulong nHora = HoraDeEntrada();
        Teclea(pWindow, 'B');                             // doesn't pass through the input method
        Pulsa(pWindow, otro.geometry().center());
        TecleaElMetodo(pWindow, 'A', nHora);
        Teclea(pWindow, 'C');
        QGuiApplication::clipboard()->setText("14");
        Teclea(pWindow, 'V', Qt::ControlModifier);
        Teclea(pWindow, 'D');
        szMientras = uno.text() + otro.text();
        m_pLinea->Calla(false);
    });
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    for (int i = 0; i < 3; i++)
        VCIntento::AtiendeEventos();                      // the run continues after its wait
    QGuiApplication::clipboard()->setText("1050");        // copied by another program
    QEventLoop respuesta;
    QTimer::singleShot(100, &respuesta, &QEventLoop::quit);
    VCEsperaServidor::Ejecuta(respuesta);                 // now the run waits for a web server
    szMientras += uno.text() + otro.text();
    QTRY_COMPARE(uno.text() + '|' + otro.text(), QString("ab|c14d"));
    QCOMPARE(szMientras, QString());

    uno.setFocus();
    m_pLinea->Calla(true);
    const DuranteLaEspera cancela(2000, [&] {
        Teclea(ventana.windowHandle(), 'D');
        Pulsa(ventana.windowHandle(), otro.geometry().center());
        Teclea(ventana.windowHandle(), Qt::Key_Escape);
    });
    QVERIFY(!m_taller.m_pRaiz->IsEngancheActivo());
    m_pLinea->Calla(false);
    QTRY_COMPARE(ventana.focusWidget(), &otro);           // the next keys are for this field
    QCOMPARE(uno.text() + '|' + otro.text(), QString("ab|c14d"));

    // With a screen reader fast typing loses no keys, and a held arrow key stops when it is released. Qt marks
    // the second 0 of a fast "1100" as repeated.
    otro.clear();
    for (int i = 0; i < 60; i++)
        Teclea(ventana.windowHandle(), '0', {}, {}, i % 2);
    QTRY_COMPARE(otro.text(), QString(60, '0'));
    QTest::qWait(50);                                     // for the release of the last key
    for (int i = 0; i < 60; i++)
        Teclea(ventana.windowHandle(), Qt::Key_Left, {}, {}, i > 0);
    QTest::qWait(500);
    QCOMPARE(otro.cursorPosition(), conLector ? 59 : 0);
}

void tst_LineasLentas::tecleadoAntesDeIrse_data()
{
    QTest::addColumn<int>("tecla");                       // each row has its own: a repeated key counts once
    QTest::addColumn<bool>("abreMenu");
    QTest::addColumn<bool>("vuelve");
    QTest::newRow("a command") << int(Qt::Key_Insert) << false << false;
    QTest::newRow("a menu, which would take the keyboard from the other program") << int(Qt::Key_F10) << true << false;
    QTest::newRow("a menu stays open if he is back, or only a dialog has closed") << int(Qt::Key_F9) << true << true;
}

// The user presses a key during a wait, and then goes to another program. The key works as if the user were still here.
// Only then does Qt notice that the program isn't active any more.
void tst_LineasLentas::tecleadoAntesDeIrse()
{
    QFETCH(int, tecla);
    QFETCH(bool, abreMenu);
    QFETCH(bool, vuelve);
    QWidget ventana;
    QAction nueva;
    nueva.setShortcut(tecla);
    ventana.addAction(&nueva);
    const QShortcut antes(Qt::Key_F2, &ventana);
    connect(&antes, &QShortcut::activated, &ventana, [&] {
        QWindowSystemInterface::handleWindowActivated<QWindowSystemInterface::SynchronousDelivery>(ventana.windowHandle());
    });
    QMenu menu(&ventana);
    if (abreMenu)
        connect(&nueva, &QAction::triggered, &menu, [&] { menu.popup({}); });
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QSignalSpy oida(&nueva, &QAction::triggered);
    m_pLinea->Calla(true);
    const DuranteLaEspera usuario(2000, [&] {
        if (vuelve)
            Teclea(ventana.windowHandle(), Qt::Key_F2);
        Teclea(ventana.windowHandle(), tecla);
        QWindowSystemInterface::handleWindowActivated(nullptr);
        m_pLinea->Calla(false);
    });
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    QTRY_COMPARE(oida.size(), 1);
    if (vuelve)
        QTest::qWait(200);
    QTRY_VERIFY(abreMenu ? menu.isVisible() == vuelve : !QApplication::activeWindow());
}

// An impatient user clicks or presses a key again. This is meant for the form that closes, and not for the form behind it.
void tst_LineasLentas::clicDeMas()
{
    enum Con { eRaton, eLetra, eReturn };
    for (Con eCon : {eRaton, eLetra, eReturn}) {
        QWidget ventana;
        ventana.resize(200, 100);
        QPushButton detras("&Aceptar", &ventana), delante("&Aceptar", &ventana);
        detras.hide();
        delante.setDefault(true);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        connect(&delante, &QPushButton::clicked, &delante, [&] {
            QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
            delante.hide();
            detras.show();
            detras.setFocus();
            detras.setAutoDefault(true);                  // Return presses it
        });
        int nDetras = 0;
        connect(&detras, &QPushButton::clicked, &detras, [&] { nDetras++; });
        const auto pulsa = [&] {
            QApplication::setActiveWindow(&ventana);
            if (eCon == eRaton)
                Pulsa(ventana.windowHandle(), delante.geometry().center());
            else
                Teclea(ventana.windowHandle(), eCon == eLetra ? Qt::Key_A : Qt::Key_Return, eCon == eLetra ? Qt::AltModifier : Qt::NoModifier);
        };
        m_pLinea->Calla(true);
        const DuranteLaEspera usuario(2000, [&] {
            pulsa();
            pulsa();
            Teclea(ventana.windowHandle(), Qt::Key_Return);
            m_pLinea->Calla(false);
        });
        pulsa();
        QTRY_VERIFY(delante.isHidden());
        QTest::qWait(200);
        QCOMPARE(nDetras, 0);
        pulsa();
        QTRY_COMPARE(nDetras, 1);
    }
}

// A click on a button while its own command runs is dropped, although the button is still there afterwards.
void tst_LineasLentas::clicRepetido()
{
    QWidget ventana;
    QPushButton orden(&ventana);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    int nVeces = 0;
    connect(&orden, &QPushButton::clicked, &orden, [&] {
        nVeces++;
        QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    });
    m_pLinea->Calla(true);
    const DuranteLaEspera usuario(2000, [&] {
        Pulsa(AvisoDeEspera()->windowHandle(), QPoint(1, 1));
        Pulsa(ventana.windowHandle(), orden.geometry().center());
        m_pLinea->Calla(false);
    });
    Pulsa(ventana.windowHandle(), orden.geometry().center());
    QTRY_COMPARE(nVeces, 1);
    QTest::qWait(100);
    QCOMPARE(nVeces, 1);
    Pulsa(ventana.windowHandle(), orden.geometry().center());
    QTRY_COMPARE(nVeces, 2);

    // A repeated key is dropped, too. But without a notice each press counts, as at a till.
    // Not only for its window: on the offscreen platform, the notice is the active window.
    const QShortcut tecla(Qt::Key_F4, &ventana, nullptr, nullptr, Qt::ApplicationShortcut);
    int nPausa = 2500;
    connect(&tecla, &QShortcut::activated, &ventana, [&] {
        nVeces++;
        VCEsperaServidor::Pausa(nPausa);
    });
    {
        const DuranteLaEspera otraVez(2000, [&] { Teclea(ventana.windowHandle(), Qt::Key_F4); });
        Teclea(ventana.windowHandle(), Qt::Key_F4);
        QTRY_COMPARE(nVeces, 3);
    }
    QTest::qWait(100);
    QCOMPARE(nVeces, 3);

    // A button that is pressed twice while the command of a key runs counts once. So does
    // a key during the command of a button.
    connect(&orden, &QPushButton::clicked, &orden, [&] { VCEsperaServidor::Pausa(nPausa); });
    const std::function<void()> aPulsa[] {[&] { Pulsa(ventana.windowHandle(), orden.geometry().center()); }, [&] { Teclea(ventana.windowHandle(), Qt::Key_F4); }};
    for (int i : {0, 1}) {
        nVeces = 0;
        const DuranteLaEspera dosVeces(2000, [&] {
            aPulsa[i]();
            aPulsa[i]();
        });
        aPulsa[1 - i]();
        QTRY_COMPARE(nVeces, 2);
        QTest::qWait(100);
        QCOMPARE(nVeces, 2);
    }
    nVeces = 3;
    nPausa = 500;
    for (int i = 0; i < 5; i++)
        Teclea(ventana.windowHandle(), Qt::Key_F4);
    QTRY_COMPARE(nVeces, 8);

    // A key isn't a repetition if a command was chosen from a menu since it was last pressed.
    QMenu menu;
    menu.addAction("otra", [] { VCEsperaServidor::Pausa(2500); });
    menu.popup(ventana.pos());
    const DuranteLaEspera trasElMenu(2000, aPulsa[1]);
    Pulsa(menu.windowHandle(), menu.rect().center());
    QTRY_COMPARE(nVeces, 9);

    // A field may wait for the server when it loses the focus. If the user clicks "Aceptar" or presses Return again during
    // this wait, the button's command still runs once.
    for (const bool bReturn : {false, true}) {
        QDialog dialogo;
        QLineEdit campo;
        QPushButton aceptar;
        QVBoxLayout dentro(&dialogo);
        dentro.addWidget(&campo);
        dentro.addWidget(&aceptar);
        connect(&campo, &QLineEdit::editingFinished, &dialogo, [&] {
            campo.blockSignals(true);                     // offscreen, the notice makes the field lose the focus again
            VCEsperaServidor::Pausa(2500);
        });
        nVeces = 0;
        connect(&aceptar, &QPushButton::clicked, &dialogo, [&] {
            nVeces++;
            QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
        });
        dialogo.show();
        QVERIFY(QTest::qWaitForWindowActive(&dialogo));
        campo.setFocus();
        QTest::keyClick(&campo, '1');
        const auto acepta = [&] {
            if (bReturn)
                Teclea(dialogo.windowHandle(), Qt::Key_Return);
            else
                Pulsa(dialogo.windowHandle(), aceptar.geometry().center());
        };
        const DuranteLaEspera otraVez(2000, acepta);
        acepta();
        QTRY_COMPARE(nVeces, 1);
        QTest::qWait(100);
        QCOMPARE(nVeces, 1);
    }
}

enum BotonDetras { eNinguno, eSeQueda, eSeEsconde, eSeBorra, eViene };

void tst_LineasLentas::otraVezTrasUnDialogo_data()
{
    QTest::addColumn<bool>("enCampo");
    QTest::addColumn<int>("botonDetras");
    QTest::addColumn<int>("tecla");
    QTest::addColumn<int>("oidas");
    QTest::newRow("Return behind a search opens what that has found") << true << int(eNinguno) << int(Qt::Key_Return) << 1;
    QTest::newRow("also where it began in an open order, and the next one doesn't accept what has opened") << true << int(eSeEsconde) << int(Qt::Key_Return) << 1;
    QTest::newRow("behind a question's button it is impatience") << false << int(eNinguno) << int(Qt::Key_Return) << 0;
    QTest::newRow("nor does it accept a form half done") << true << int(eSeQueda) << int(Qt::Key_Return) << 0;
    QTest::newRow("nor one that has come since") << true << int(eViene) << int(Qt::Key_Return) << 0;
    QTest::newRow("nor open a row of the list behind a record that has closed") << true << int(eSeBorra) << int(Qt::Key_Return) << 0;
    QTest::newRow("a button's letter is for that button alone") << true << int(eNinguno) << int(Qt::ALT | Qt::Key_A) << 0;
}

// The key that has closed a dialog is pressed again, under the notice of the work that it has started.
void tst_LineasLentas::otraVezTrasUnDialogo()
{
    QFETCH(bool, enCampo);
    QFETCH(int, botonDetras);
    QFETCH(int, tecla);
    QFETCH(int, oidas);
    QWidget ventana;
    const QShortcut detras(tecla, &ventana);
    const QPointer<QPushButton> pBoton(new QPushButton(&ventana));
    pBoton->setVisible(botonDetras != eNinguno && botonDetras != eViene);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QDialog dialogo(&ventana);
    dialogo.setModal(true);
    QVBoxLayout dentro(&dialogo);
    QLineEdit campo;
    QPushButton aceptar("&Aceptar");
    dentro.addWidget(&campo);
    dentro.addWidget(&aceptar);
    connect(&aceptar, &QPushButton::clicked, &dialogo, &QDialog::accept);
    connect(&dialogo, &QDialog::accepted, &ventana, [&] {
        VCEsperaServidor::Pausa(2500);
        if (botonDetras == eSeBorra)
            delete pBoton;
        else
            pBoton->setVisible(botonDetras == eSeQueda || botonDetras == eViene);
    });
    dialogo.show();
    QVERIFY(QTest::qWaitForWindowActive(&dialogo));
    (enCampo ? static_cast<QWidget *>(&campo) : &aceptar)->setFocus();
    QSignalSpy oida(&detras, &QShortcut::activated), cerrado(&dialogo, &QDialog::accepted);
    if (botonDetras == eSeEsconde)
        connect(&detras, &QShortcut::activated, pBoton, &QWidget::show);
    const auto pulsa = [&](QWidget const &donde) { Teclea(donde.windowHandle(), tecla & ~Qt::ALT, Qt::KeyboardModifiers(tecla & Qt::ALT)); };
    const DuranteLaEspera otraVez(2000, [&] {             // the window system sends this key to the window behind
        pulsa(ventana);
        if (botonDetras == eSeEsconde)
            pulsa(ventana);
    });
    pulsa(dialogo);
    QTRY_COMPARE(cerrado.size(), 1);
    QTest::qWait(200);
    QCOMPARE(oida.size(), oidas);
}

// A user who adds several records continues to type while one form is stored and closed
// and the next one opens. No key may get lost.
void tst_LineasLentas::fichasSeguidas()
{
    QWidget ventana;
    QAction nueva;
    nueva.setShortcut(Qt::Key_Insert);
    ventana.addAction(&nueva);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QStringList guardadas;
    VCEsperaServidor::ConectaDespues(&nueva, &QAction::triggered, &ventana, [&](bool) {
        QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
        QDialog ficha(&ventana);
        QLineEdit nombre(&ficha);
        VCEsperaServidor::ConectaDespues(&nombre, &QLineEdit::returnPressed, &ficha, [&] {
            QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
            guardadas += nombre.text();
            ficha.accept();
        });
        QTimer::singleShot(5000, &ficha, &QDialog::reject);                  // in case a key gets lost
        ficha.exec();
        QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    });
    m_pLinea->Retrasa(5);
    QList<int> teclas;
    for (int nTecla : {Qt::Key_A, Qt::Key_B, Qt::Key_C, Qt::Key_D, Qt::Key_E, Qt::Key_F})
        teclas << Qt::Key_Insert << nTecla << nTecla << Qt::Key_Return;
    QTimer teclado;
    connect(&teclado, &QTimer::timeout, &teclado, [&] {
        QWindow *const pDelante = QGuiApplication::focusWindow();
        if (!teclas.isEmpty())
            Teclea(pDelante ? pDelante : ventana.windowHandle(), teclas.takeFirst());
    });
    teclado.start(7);
    QTRY_COMPARE(guardadas.join(' '), QString("aa bb cc dd ee ff"));
    m_pLinea->Retrasa(0);
}

// A click during a wait is delivered as one click, and a double click as a double click.
void tst_LineasLentas::clicsMientrasEspera()
{
    struct Oyente : QWidget
    {
        void mousePressEvent(QMouseEvent *) override { szOido += '1'; }
        void mouseDoubleClickEvent(QMouseEvent *) override { szOido += '2'; }
        QString szOido;
    } ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    for (bool bDoble : {false, true}) {
        m_pLinea->Calla(true);
        const DuranteLaEspera usuario(2000, [&] {
            Pulsa(ventana.windowHandle(), QPoint(10, 10), bDoble ? 2 : 1);
            m_pLinea->Calla(false);
        });
        QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
        QTRY_COMPARE(ventana.szOido, QString(bDoble ? "112" : "1"));
    }
}

// Touches during a wait are treated like clicks. Qt turns them into clicks only when it delivers them.
void tst_LineasLentas::toqueMientrasEspera()
{
    using Sistema = QWindowSystemInterface;
    auto *pPantalla = new QTouchDevice;                   // Qt deletes it
    pPantalla->setType(QTouchDevice::TouchScreen);
    Sistema::registerTouchDevice(pPantalla);
    QPushButton boton;
    boton.show();
    QVERIFY(QTest::qWaitForWindowActive(&boton));
    int nPulsado = 0;
    connect(&boton, &QPushButton::clicked, &boton, [&] {
        nPulsado++;
        VCEsperaServidor::Pausa(2500);
    });
    m_pLinea->Calla(true);
    const auto toca = [&] {
        Sistema::TouchPoint dedo;
        dedo.area = QRectF(boton.mapToGlobal(boton.rect().center()), QSizeF(1, 1));
        for (const auto eEstado : {Qt::TouchPointPressed, Qt::TouchPointReleased}) {
            dedo.state = eEstado;
            Sistema::handleTouchEvent<Sistema::AsynchronousDelivery>(boton.windowHandle(), pPantalla, {dedo});
        }
        m_pLinea->Calla(false);
    };
    const DuranteLaEspera usuario(2000, toca), otraVez(4000, toca);          // the second touch comes while the button's command runs
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    QCOMPARE(nPulsado, 0);
    QTRY_COMPARE(nPulsado, 1);
    QTest::qWait(100);
    QCOMPARE(nPulsado, 1);
}

// If the user clicks another field while an input method is composing text, this text
// belongs to the field that loses the focus.
void tst_LineasLentas::clicMientrasCompone()
{
    struct Metodo : QPlatformInputContext
    {
        bool isValid() const override { return true; }
        void commit() override
        {
            QInputMethodEvent compuesto;
            compuesto.setCommitString(std::exchange(szCompone, {}));
            QCoreApplication::sendEvent(QGuiApplication::focusObject(), &compuesto);
        }
        QString szCompone = "ni";
    } metodo;
    QWidget ventana;
    QLineEdit uno(&ventana), otro(&ventana);
    otro.move(0, 40);
    ventana.resize(200, 80);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    uno.setFocus();
    const QScopedValueRollback<QPlatformInputContext *> suyo(QInputMethodPrivate::get(QGuiApplication::inputMethod())->testContext, &metodo);
    Pulsa(ventana.windowHandle(), otro.geometry().center());
    QTRY_VERIFY(otro.hasFocus());
    QTest::qWait(50);
    QCOMPARE(uno.text() + '|' + otro.text(), QString("ni|"));
    metodo.szCompone = "hao";
    metodo.commit();
    // The text isn't inserted at once: if it opened a window, the input method would commit it again.
    QCOMPARE(otro.text(), QString());
    QTRY_COMPARE(otro.text(), QString("hao"));

    // A click doesn't overtake keys that an input method sends with a delay.
    TecleaElMetodo(ventana.windowHandle(), 'A', HoraDeEntrada());
    QTRY_COMPARE(otro.text(), QString("haoa"));
    const ulong nHora = HoraDeEntrada();
    Pulsa(ventana.windowHandle(), uno.geometry().center());
    QCoreApplication::processEvents();
    TecleaElMetodo(ventana.windowHandle(), 'B', nHora);
    QTRY_VERIFY(uno.hasFocus());
    QCOMPARE(uno.text() + '|' + otro.text(), QString("ni|haoab"));
}

// An accent and its letter are combined in the field that gets them, even if no field had the focus when they were typed.
void tst_LineasLentas::acentoSinCampo()
{
    using Sistema = QWindowSystemInterface;
    constexpr quint32 nAcento = 0xfe51;
    struct Metodo : QPlatformInputContext                 // like Qt's own input method
    {
        Metodo() { setObjectName("QComposeInputContext"); }
        bool isValid() const override { return true; }
        bool filterEvent(QEvent const *pEvento) override
        {
            const bool bEsAcento = static_cast<QKeyEvent const *>(pEvento)->nativeVirtualKey() == nAcento;
            if (!inputMethodAccepted() || (!bEsAcento && !std::exchange(bAcento, false)))
                return false;
            bAcento = bEsAcento;
            QInputMethodEvent compuesto;
            compuesto.setCommitString("ó");
            return bEsAcento || QCoreApplication::sendEvent(QGuiApplication::focusObject(), &compuesto);
        }
        bool bAcento = false;
    } metodo;
    const QScopedValueRollback<QPlatformInputContext *> suyo(QInputMethodPrivate::get(QGuiApplication::inputMethod())->testContext, &metodo);
    for (const auto eModo : {QLineEdit::Normal, QLineEdit::Password}) {
        QWidget ventana;
        QPushButton orden(&ventana);
        QLineEdit abierto(&ventana);
        abierto.setEchoMode(eModo);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        orden.setFocus();
        VCEsperaServidor::ConectaDespues(&orden, &QPushButton::clicked, &ventana, [&](bool) { abierto.setFocus(); });
        connect(&orden, &QPushButton::clicked, &ventana, [&] {
            for (const quint32 nTecla : {nAcento, quint32('o')}) {
                const QString szTexto = nTecla == 'o' ? "o" : "";
                if (!metodo.filterEvent(std::make_unique<QKeyEvent>(QEvent::KeyPress, 0, Qt::NoModifier, 0, nTecla, 0, szTexto).get()))
                    Sistema::handleExtendedKeyEvent(ventana.windowHandle(), QEvent::KeyPress, 0, Qt::NoModifier, 0, nTecla, 0, szTexto);
            }
        });
        orden.click();
        QTRY_COMPARE(abierto.text(), QString(eModo == QLineEdit::Normal ? "ó" : "o"));
    }
}

// Characters that are composed while keys are waiting are inserted after these keys. The next
// composition mustn't remove what was typed since.
void tst_LineasLentas::compuestoTrasTeclas()
{
    VCEditorCodigo guion("js");
    guion.show();
    QVERIFY(QTest::qWaitForWindowActive(&guion));
    QString szEsperado;
    for (char const *pszLetra : {"á", "é"}) {
        QInputMethodEvent compone("´", {}), compuesto;
        QCoreApplication::sendEvent(&guion, &compone);
        compuesto.setCommitString(pszLetra);
        Teclea(guion.windowHandle(), 'X');                // this key is still waiting
        QCoreApplication::sendEvent(&guion, &compuesto);
        Teclea(guion.windowHandle(), 'Y');
        szEsperado += QString("x%1y").arg(pszLetra);
        QTRY_COMPARE(guion.text(), szEsperado);
    }
}

// During a wait the drop-down list of a field is open. Keys for this field and a click beside the list mustn't get
// lost, even if the list has been closed by then.
void tst_LineasLentas::listaCerradaMientrasEspera()
{
    for (bool bSeCierra : {true, false}) {
        QWidget ventana;
        QLineEdit campo(&ventana);
        QPushButton boton(&ventana);
        boton.move(0, 100);
        boton.setFocusPolicy(Qt::NoFocus);
        ventana.resize(300, 200);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        campo.setFocus();
        int nPulsado = 0;
        QString szAlPulsar;
        connect(&boton, &QPushButton::clicked, &boton, [&] {
            nPulsado++;
            szAlPulsar = campo.text();
        });
        auto pLista = std::make_unique<QWidget>(&ventana, Qt::Popup);
        pLista->setFocusProxy(&campo);
        pLista->setGeometry(QRect(ventana.mapToGlobal(QPoint(0, 40)), QSize(100, 40)));
        pLista->show();
        // Qt tries to grab the mouse again, because the wait has released it.
        QTest::ignoreMessage(QtWarningMsg, "This plugin does not support grabbing the mouse");
        m_pLinea->Calla(true);
        const DuranteLaEspera usuario(2000, [&] {
            QWindow *pWindow = pLista->windowHandle();
            if (bSeCierra)
                Teclea(pWindow, 'A');
            Pulsa(pWindow, pWindow->mapFromGlobal(boton.mapToGlobal(boton.rect().center())));
            Teclea(ventana.windowHandle(), 'B');
            m_pLinea->Calla(false);
        });
        QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
        if (bSeCierra)
            pLista.reset();
        QTRY_COMPARE(nPulsado, 1);
        QCOMPARE(szAlPulsar, QString(bSeCierra ? "a" : ""));
        QTRY_COMPARE(campo.text(), QString(bSeCierra ? "ab" : "b"));
        QTest::qWait(50);                                 // or the next window would get the key's release
    }
}

// Keys that are typed right after a command are for what it opens, also if no notice was shown.
void tst_LineasLentas::tecleadoTrasUnaOrden()
{
    QWidget ventana;
    QLineEdit antes(&ventana), abierto(&ventana);
    QPushButton orden(&ventana);
    orden.move(0, 100);
    ventana.resize(300, 200);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    antes.setFocus();
    orden.setFocusPolicy(Qt::NoFocus);
    VCEsperaServidor::ConectaDespues(&orden, &QPushButton::clicked, &ventana, [&](bool) { abierto.setFocus(); });
    // This key is already in the queue when the field gets the focus.
    connect(&orden, &QPushButton::clicked, &ventana, [&] { Teclea(ventana.windowHandle(), 'X'); });
    Pulsa(ventana.windowHandle(), orden.geometry().center());
    QTRY_COMPARE(abierto.text(), QString("x"));
    QCOMPARE(antes.text(), QString());
}

// While a command is opening a dialog, the user clicks a field and types. These keys aren't for the dialog.
void tst_LineasLentas::clicAntesDelDialogo()
{
    QWidget ventana;
    QPushButton orden(&ventana);
    QLineEdit campo(&ventana);
    campo.move(0, 100);
    ventana.resize(300, 200);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QDialog ficha(&ventana);
    const QLineEdit nombre(&ficha);
    connect(&orden, &QPushButton::clicked, &ventana, [&] {
        VCEsperaServidor::Pausa(200);
        // The dialog is already open when the program gets this input.
        QMetaObject::invokeMethod(&ventana, [&] {
            Pulsa(ventana.windowHandle(), campo.geometry().center());
            Teclea(ventana.windowHandle(), 'X');
        }, Qt::QueuedConnection);
        QTimer::singleShot(100, &ficha, &QDialog::reject);
        ficha.exec();
    });
    QSignalSpy cerrada(&ficha, &QDialog::rejected);
    Pulsa(ventana.windowHandle(), orden.geometry().center());
    QVERIFY(cerrada.wait());
    QTRY_VERIFY(campo.hasFocus());
    QCOMPARE(nombre.text() + campo.text(), QString());
}

// A dialog that closes doesn't bring the user back from another program.
void tst_LineasLentas::cierraEnOtroPrograma()
{
    VCEsperaServidor::Pausa(0);
    const QScopeGuard aqui([] { qApp->setProperty("enOtroPrograma", false); });
    for (const bool bFuera : {false, true}) {
        QWidget ventana;
        ventana.show();
        QDialog ficha(&ventana);
        ficha.open();
        QTRY_COMPARE(QGuiApplication::focusWindow(), ficha.windowHandle());
        qApp->setProperty("enOtroPrograma", bFuera);      // the window system knows it before Qt
        ficha.close();
        QTest::qWait(50);
        QCOMPARE(QGuiApplication::focusWindow() == ventana.windowHandle(), !bFuera);
    }
}

// A click right after a command is for what was visible. A button that appears there afterwards isn't pressed.
void tst_LineasLentas::clicTrasUnaOrden()
{
    QWidget ventana;
    QPushButton orden(&ventana), abierto(&ventana);
    abierto.move(0, 100);
    abierto.hide();
    ventana.resize(300, 200);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    const auto pulsa = [&](QWidget const &donde) { Pulsa(ventana.windowHandle(), donde.geometry().center()); };
    int nPulsado = 0;
    connect(&abierto, &QPushButton::clicked, &abierto, [&] { nPulsado++; });
    VCEsperaServidor::ConectaDespues(&orden, &QPushButton::clicked, &ventana, [&](bool) { abierto.show(); });
    // This click is already in the queue when the button appears.
    const auto vez = connect(&orden, &QPushButton::clicked, &ventana, [&] { pulsa(abierto); });
    pulsa(orden);
    QTRY_VERIFY(abierto.isVisible());
    QTest::qWait(100);
    QCOMPARE(nPulsado, 0);
    disconnect(vez);
    pulsa(abierto);
    QTRY_COMPARE(nPulsado, 1);
}

// A key that was typed ahead opens a dialog. The dialog gets the next keys typed ahead, and those that the user types now.
void tst_LineasLentas::cajaPorLoTecleado()
{
    QLineEdit ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QString szEscrito;
    connect(&ventana, &QLineEdit::returnPressed, &ventana, [&] {
        QDialog caja;
        QLineEdit linea(&caja);
        QTimer::singleShot(500, &caja, [&] {
            Teclea(caja.windowHandle(), 'X');
            QTest::qWait(100);
            szEscrito = linea.text();
            caja.accept();
        });
        caja.exec();
    });
    m_pLinea->Calla(true);
    const DuranteLaEspera usuario(2000, [&] {
        Teclea(ventana.windowHandle(), Qt::Key_Return);
        Teclea(ventana.windowHandle(), 'B');
        m_pLinea->Calla(false);
    });
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    QTRY_COMPARE(szEscrito, QString("bx"));
}

void tst_LineasLentas::cajaTrasLoTecleado_data()
{
    QTest::addColumn<bool>("seEscribe");
    QTest::addColumn<int>("sinTeclado");
    QTest::addColumn<QString>("tecleado");
    QTest::addColumn<int>("intentos");                    // times that Return is needed; 2: more than once
    QTest::newRow("a question hears it from the first key on") << true << 0 << "1250" << 0;
    QTest::newRow("also one that gets the keyboard late") << true << 800 << "1250" << 0;
    QTest::newRow("a message isn't closed by it, nor does the window behind get it later") << false << 0 << "1250" << 2;
    QTest::newRow("whoever has seen the message closes it at once") << false << 0 << "1" << 1;
}

// Keys are waiting in Qt's queue when a dialog opens. Their window is then behind the dialog.
void tst_LineasLentas::cajaTrasLoTecleado()
{
    QFETCH(bool, seEscribe);
    QFETCH(int, sinTeclado);
    QFETCH(QString, tecleado);
    QFETCH(int, intentos);
    QLineEdit ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QDialog caja;
    QVBoxLayout dentro(&caja);
    QLineEdit linea;
    QPushButton boton("Aceptar");
    dentro.addWidget(&linea);
    dentro.addWidget(&boton);
    linea.setVisible(seEscribe);
    boton.setDefault(true);
    connect(&boton, &QPushButton::clicked, &caja, &QDialog::accept);
    caja.winId();                                         // creates the window now: offscreen, this delivers queued keys
    for (const QChar c : tecleado)
        Teclea(ventana.windowHandle(), c.unicode());
    Teclea(ventana.windowHandle(), Qt::Key_Return);
    if (sinTeclado) {
        caja.setModal(true);
        caja.show();
        QWindowSystemInterface::handleWindowActivated(ventana.windowHandle());
        QTimer::singleShot(sinTeclado, &caja, [&caja] { QWindowSystemInterface::handleWindowActivated(caja.windowHandle()); });
    }
    QTimer sigue;
    int nIntentos = 0;
    connect(&sigue, &QTimer::timeout, &caja, [&] {
        if (!nIntentos++)
            Teclea(caja.windowHandle(), '6');
        Teclea(caja.windowHandle(), Qt::Key_Return);
    });
    sigue.start(sinTeclado + 300);
    QTimer::singleShot(10000, &caja, &QDialog::reject);
    QCOMPARE(caja.exec(), int(QDialog::Accepted));
    sigue.stop();
    QCOMPARE(qMin(nIntentos, 2), intentos);
    QCOMPARE(linea.text(), seEscribe ? tecleado : QString());
    QTest::qWait(50);
    QCOMPARE(ventana.text(), QString());
}

// A message opens while the user is typing. Return at the end of the line mustn't close it.
void tst_LineasLentas::cajaMientrasTeclea()
{
    VCEsperaServidor::Pausa(0);
    QMessageBox caja(QMessageBox::Warning, QString(), "No se ha guardado", QMessageBox::Ok);
    QTimer::singleShot(100, &caja, [&caja] {
        for (const char c : {'F', 'R', 'E', 'N', 'O', ' ', '4'})
            Teclea(caja.windowHandle(), c);
        Teclea(caja.windowHandle(), Qt::Key_Return);
    });
    bool bSigue = false;
    QTimer::singleShot(1500, &caja, [&] {
        bSigue = caja.isVisible();
        Teclea(caja.windowHandle(), Qt::Key_Return);
    });
    QCOMPARE(caja.exec(), int(QMessageBox::Ok));
    QVERIFY(bSigue);
}

// A dialog opens during a wait, and asks the server itself. This inner wait shows its own notice. Functions passed to
// Despues() still run only after the outer wait.
void tst_LineasLentas::cajaEnMedioDeLaEspera()
{
    bool bEsperando = true, bAviso = false, bHecho = false, bEnMedio = false;
    QObject contexto;
    m_pLinea->Calla(true);
    const DuranteLaEspera usuario(2000, [&] {
        VCEsperaServidor::Despues(&contexto, [&] {
            bHecho = true;
            bEnMedio = bEsperando;
        });
        QDialog caja;
        QTimer::singleShot(200, &caja, [&] {
            const DuranteLaEspera otro(2000, [&] {
                bAviso = AvisoDeEspera();
                m_pLinea->Calla(false);
            });
            QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
            caja.accept();
        });
        caja.exec();
    });
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    bEsperando = false;
    QVERIFY(bAviso);
    QTRY_VERIFY(bHecho);
    QVERIFY(!bEnMedio);
}

// After many short waits the next one handles events as soon as it begins. The function called by such an
// event can ask the server the same question.
void tst_LineasLentas::preguntaDentroDeOtra()
{
    VCMainSucursalRunData *pDatos = m_taller.m_pRaiz->GetSucursalDatos(TallerPrueba::Objeto(EMITipoMapObjeto::Tabla, "BONOS")->GetCaja()->m_szID);
    bool bDentro = false;
    QMetaObject::invokeMethod(qApp, [&] { bDentro = GetGestorSucursalesRun()->PreguntaCambios(pDatos); }, Qt::QueuedConnection);
    {
        const VCEsperaServidor espera;
        QTest::qSleep(2000);
    }
    QVERIFY(GetGestorSucursalesRun()->PreguntaCambios(pDatos));
    QVERIFY(bDentro);
}

// The notice mustn't keep the program running, even if no window of the program was active when it was shown.
void tst_LineasLentas::salirDesdeOtroPrograma()
{
    QWidget ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QApplication::setActiveWindow(nullptr);
    QTimer::singleShot(0, &ventana, [&] {
        QVERIFY(VCEsperaServidor::Pausa(1800) && AvisoDeEspera());
        ventana.close();
    });
    QTimer::singleShot(5000, &ventana, [] { QCoreApplication::exit(1); });
    QCOMPARE(QApplication::exec(), 0);
}

void tst_LineasLentas::salir()
{
    QVERIFY(m_taller.m_pRaiz->IsEngancheActivo());
    m_pLinea->Calla(true);
    QElapsedTimer reloj;
    reloj.start();
    const VCEsperaServidor::ConPrisa prisa;
    m_taller.Cierra();
    QVERIFY2(reloj.elapsed() < 6000, qPrintable(QString::number(reloj.elapsed())));
}

QTEST_MAIN(tst_LineasLentas)
#include "tst_lineaslentas.moc"
