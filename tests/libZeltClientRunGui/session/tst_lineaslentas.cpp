// The client on a slow line, and while it waits for a server that doesn't reply.
#include "dialogosprueba.h"
#include "esperaprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "platform/server/lineamala.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "teclasprueba.h"
#include <QAction>
#include <QLineEdit>
#include <QPushButton>
#include <QScopeGuard>
#include <QSignalSpy>
#include <QTimer>
#include <QTouchDevice>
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
    void fichasSeguidas();
    void clicsMientrasEspera();
    void toqueMientrasEspera();
    void acentoSinCampo();
    void listaCerradaMientrasEspera();
    void cierraEnOtroPrograma();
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

void tst_LineasLentas::tecleadoMientrasEspera_data()
{
    QTest::addColumn<bool>("conLector");
    QTest::newRow("plain") << false;
    QTest::newRow("with a screen reader") << true;
}

// Keys and clicks during a wait are delivered afterwards, in their order. Escape cancels the wait, and drops those before.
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
    const auto espera = [&](QList<int> const &teclas) {
        m_pLinea->Calla(true);
        const DuranteLaEspera usuario(2000, [&] {
            Teclea(ventana.windowHandle(), 'A');
            Pulsa(ventana.windowHandle(), otro.geometry().center());
            for (const int nTecla : teclas)
                Teclea(ventana.windowHandle(), nTecla);
            m_pLinea->Calla(false);
        });
        return m_taller.m_pRaiz->IsEngancheActivo();
    };
    QVERIFY(espera({'B'}));
    QCOMPARE(uno.text() + '|' + otro.text(), QString("|"));
    QTRY_COMPARE(uno.text() + '|' + otro.text(), QString("a|b"));
    QVERIFY(!espera({Qt::Key_Escape, 'C'}));
    QTRY_COMPARE(uno.text() + '|' + otro.text(), QString("a|bc"));

    otro.clear();
    for (int i = 0; i < 60; i++)                          // fast typing loses no keys
        Teclea(ventana.windowHandle(), '0');
    QTRY_COMPARE(otro.text(), QString(60, '0'));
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
        QTest::qWait(50);                                 // or the next wait would belong to this click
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
        QTest::qSleep(3000);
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
