#include "shell/itemviews/vcmodel.h"
#include "shell/itemviews/vctableview.h"
#include "shell/vcapplication.h"
#include "shell/vcproxystyle.h"
#include "shell/vcsettings.h"
#include <QAbstractEventDispatcher>
#include <QAccessible>
#include <QApplication>
#include <QGraphicsProxyWidget>
#include <QGraphicsView>
#include <QInputDialog>
#include <QLineEdit>
#include <QPainter>
#include <QPushButton>
#include <QScrollArea>
#include <QSessionManager>
#include <QSpinBox>
#include <QStyleOption>
#include <QTabBar>
#include <QTabWidget>
#include <QTemporaryDir>
#include <QtTest/QTest>

class tst_VCApplication : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void estiloGuardado();
    void eleccionDelUsuario();
    void estiloDesconocido();
    void soloLectura();
    void tituloDePregunta();
    void altConLetra();
    void dobleClic();
    void pausaEnUnNumero();
    void hijosDeUnMarco();
    void preguntaAQuienSeHaIdo();
    void iconoDesactivado();
    void argumento_data();
    void argumento();
    void geometriaGuardada();
    void plataforma();
    void sesionDelEscritorio();

private:
    static QString EstiloActual(VCApplication const &app)
    {
        QString szEstilo;
        app.GetNombreCurrentEstilo(szEstilo);
        return szEstilo;
    }
    static bool TieneAspectoPropio() { return QApplication::palette().color(QPalette::Highlight) == QColor(0x2f6fde); }

    QTemporaryDir m_carpeta;
};

void tst_VCApplication::init()
{
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_carpeta.path());
    QCoreApplication::setApplicationName("tst_VCApplication");
    VCSettings().clear();
    QApplication::setStyle("fusion");
}

// The program looks the same after a restart. The platform's plain Fusion style is also replaced by our version.
void tst_VCApplication::estiloGuardado()
{
    for (int nArranque = 0; nArranque < 2; nArranque++) {
        QApplication::setStyle("fusion");
        QVERIFY(!GetApplication());
        VCApplication app("tst_VCApplication");
        QCOMPARE(GetApplication(), &app);
        app.LoadSettings();
        QCOMPARE(EstiloActual(app), QString("Fusion"));
        QVERIFY(!app.m_bEstiloSistema);
        QVERIFY(TieneAspectoPropio());
        QStyle const *pInstalado = QApplication::style();
        QVERIFY(!app.SetCurrentEstilo("Fusion", false));     // already active
        QCOMPARE(QApplication::style(), pInstalado);
        app.SaveSettings();
    }
    QVERIFY(!GetApplication());
}

void tst_VCApplication::eleccionDelUsuario()
{
    const QFont fontPlataforma = QApplication::font();
    {
        VCApplication app("tst_VCApplication");
        app.LoadSettings();
        QVERIFY(app.SetCurrentEstilo("Windows", false));
        QVERIFY(!TieneAspectoPropio());
        QCOMPARE(QApplication::font(), fontPlataforma);
        app.SaveSettings();
    }
    {
        VCApplication app("tst_VCApplication");
        app.LoadSettings();
        QCOMPARE(EstiloActual(app), QString("Windows"));
        app.SetCurrentEstiloSistema();
        app.SaveSettings();
    }
    VCApplication app("tst_VCApplication");
    app.LoadSettings();
    QVERIFY(app.m_bEstiloSistema);
}

void tst_VCApplication::estiloDesconocido()
{
    VCApplication app("tst_VCApplication");
    app.LoadSettings();
    QStyle const *pInstalado = QApplication::style();
    QVERIFY(!app.SetCurrentEstilo("Motif", false));
    QCOMPARE(QApplication::style(), pInstalado);
    QVERIFY(!app.m_bEstiloSistema);
    QVERIFY(!app.SetCurrentEstilo("Motif", true));
    QVERIFY(app.m_bEstiloSistema);
}

// A read-only field has no arrows, so its text gets the whole width, also if this changes while the field is visible.
void tst_VCApplication::soloLectura()
{
    VCApplication app("tst_VCApplication");
    app.LoadSettings();
    QSpinBox numero;
    numero.resize(120, 24);
    numero.show();
    const int nAncho = numero.findChild<QLineEdit *>()->width();
    numero.setReadOnly(true);
    QVERIFY(numero.findChild<QLineEdit *>()->width() > nAncho + 10);
    numero.setReadOnly(false);
    QCOMPARE(numero.findChild<QLineEdit *>()->width(), nAncho);
}

// A dialog with a short question is still wide enough for its title.
void tst_VCApplication::tituloDePregunta()
{
    VCApplication app("tst_VCApplication");
    app.LoadSettings();
    QInputDialog pregunta;
    pregunta.setWindowTitle(QStringLiteral("Nuevo manejador de evento de la conexión"));
    pregunta.setLabelText(QStringLiteral("Sí"));
    pregunta.setComboBoxItems({QStringLiteral("a"), QStringLiteral("b")});
    pregunta.show();
    QVERIFY(pregunta.width() > pregunta.fontMetrics().horizontalAdvance(pregunta.windowTitle()));
}

// Alt with a letter is meant for a menu, so it doesn't replace the selected text.
void tst_VCApplication::altConLetra()
{
    VCApplication app("tst_VCApplication");
    QLineEdit nombre("ALONSO ROMERO, Javier");
    nombre.selectAll();
    QTest::keyClick(&nombre, 'm', Qt::AltModifier);
    QCOMPARE(nombre.text(), QString("ALONSO ROMERO, Javier"));
    QTest::keyClick(&nombre, 'm', Qt::AltModifier | Qt::ControlModifier);       // the same as AltGr
    QCOMPARE(nombre.text(), QString("m"));
}

// A double click on a button that closes a form must not press the same button of the next form. But quick clicks
// on the crosses of tabs close one tab each.
void tst_VCApplication::dobleClic()
{
    const VCApplication app("tst_VCApplication");
    QTabWidget pedidos;
    pedidos.setTabsClosable(true);
    connect(&pedidos, &QTabWidget::tabCloseRequested, &pedidos, &QTabWidget::removeTab);
    for (int i = 0; i < 5; i++) {
        auto *pPedido = new QWidget;
        connect(new QPushButton("Aceptar", pPedido), &QPushButton::clicked, pPedido, [&] {
            pedidos.removeTab(pedidos.currentIndex());
            pedidos.setFocus();
        });
        pedidos.addTab(pPedido, "Pedido");
    }
    pedidos.show();
    QVERIFY(QTest::qWaitForWindowActive(&pedidos));
    const auto pulsaDosVeces = [&](QWidget *p) { QTest::mouseDClick(pedidos.windowHandle(), Qt::LeftButton, {}, p->mapTo(&pedidos, p->rect().center())); };
    pulsaDosVeces(pedidos.currentWidget()->findChild<QPushButton *>());
    QCOMPARE(pedidos.count(), 4);
    QVERIFY(pedidos.hasFocus());
    pulsaDosVeces(pedidos.findChild<QTabBar *>()->tabButton(0, QTabBar::RightSide));
    QCOMPARE(pedidos.count(), 2);

    // A window itself gets double clicks, also while a drop-down list is open beside it. On X11 only the list gets the first click.
    struct Suelta : QWidget
    {
        int nDobles = 0;
        void mouseDoubleClickEvent(QMouseEvent *) override { nDobles++; }
    } suelta;
    pedidos.hide();
    suelta.resize(200, 100);
    suelta.show();
    QVERIFY(QTest::qWaitForWindowActive(&suelta));
    QTest::mouseDClick(suelta.windowHandle(), Qt::LeftButton, {}, {50, 50});
    QCOMPARE(suelta.nDobles, 1);
    QWidget lista(&suelta, Qt::Popup);
    QPushButton flecha(&lista);
    lista.setAttribute(Qt::WA_NoMouseReplay);
    lista.move(suelta.mapToGlobal({0, 100}));
    lista.show();
    QTest::mouseClick(lista.windowHandle(), Qt::LeftButton, {}, flecha.geometry().center());
    QTest::mouseDClick(suelta.windowHandle(), Qt::LeftButton, {}, {50, 50});
    QCOMPARE(suelta.nDobles, 2);
}

// After a short pause, the next digit still belongs to the same search. But Return, Tab and arrows end a search, so
// that the next scanned code begins another one.
void tst_VCApplication::pausaEnUnNumero()
{
    const VCApplication app("tst_VCApplication");
    struct Filas : VCModel
    {
        Filas() { headerLabels << "Nombre"; }
        int rowCount(QModelIndex const &) const override { return m_filas.size(); }
        QVariant data(QModelIndex const &index, int nRole) const override { return nRole == Qt::DisplayRole ? m_filas.at(index.row()) : QVariant(); }
        const QStringList m_filas {"", "43", "243", "gil ana", "gil a b", "águila", "gálvez"};
    } modelo;
    VCTableView lista;
    lista.setModel(&modelo);
    lista.setEditTriggers(QAbstractItemView::NoEditTriggers);
    int nAbiertas = 0;
    connect(&lista, &QAbstractItemView::activated, &lista, [&] { nAbiertas++; });
    // ".": a pause of half a second; "|": the program is busy for a second.
    struct { char const *pszTecleado, *pszHallado; int nAbiertas; } const aCasos[] = {
        {"2.43", "243", 0}, {"243\r43", "43", 1}, {"243\t43", "43", 0}, {"gil. .a b", "gil a b", 0}, {"243.. ", "243", 1}, {"g.á", "gálvez", 0},
        {"2|43", "243", 0}, {"2.|43", "243", 0}, {"gil| a b", "gil a b", 0}, {"2..|43", "43", 0}, {"243|\r43", "43", 1},
        {"24\b43\r", "243", 1}, {"2437\b\r", "243", 1}, {"243\r\b", "243", 1}, {"2\b\b43", "43", 0}};
    for (auto const &[pszTecleado, pszHallado, nEsperadas] : aCasos) {
        QTest::keyClick(&lista, Qt::Key_Home);
        nAbiertas = 0;
        ulong nHora = 1;
        for (const QChar c : QString(pszTecleado)) {
            QInputMethodEvent compuesta;
            compuesta.setCommitString(c);
            QKeyEvent tecla(QEvent::KeyPress, c == '\r' ? int(Qt::Key_Return) : c == '\t' ? int(Qt::Key_Tab) : c == '\b' ? int(Qt::Key_Backspace) : c.toUpper().unicode(), {}, c);
            tecla.setTimestamp(nHora += c == '.' ? 550 : 5);
            QTest::qWait(c == '.' ? 550 : c == '|' ? 1050 : 5);
            if (c == '.' || c == '|')
                continue;
            QApplication::sendEvent(&lista, c.unicode() < 0x80 ? static_cast<QEvent *>(&tecla) : &compuesta);
        }
        QCOMPARE(lista.currentIndex().data().toString(), QString(pszHallado));
        QCOMPARE(nAbiertas, nEsperadas);
    }

    // Keys from the accessibility bus arrive like events that a program sends.
    QTest::keyClick(&lista, Qt::Key_Home);
    for (const char c : {'2', '4', '3'}) {
        QTest::qWait(550);
        QKeyEvent tecla(QEvent::KeyPress, c, {}, QString(c));
        QApplication::sendEvent(&lista, &tecla);
    }
    QCOMPARE(lista.currentIndex().data().toString(), QString("243"));

    auto *pEnPanel = new VCTableView;
    pEnPanel->setModel(&modelo);
    pEnPanel->setEditTriggers(QAbstractItemView::NoEditTriggers);
    QGraphicsScene escena;
    QGraphicsView panel(&escena);
    escena.addWidget(pEnPanel)->setFocus();
    panel.show();
    QApplication::setActiveWindow(&panel);
    for (const Qt::Key eTecla : {Qt::Key_2, Qt::Key_Up, Qt::Key_G})
        QTest::keyClick(&panel, eTecla, {}, 5);
    QCOMPARE(pEnPanel->currentIndex().data().toString(), QString("gil ana"));
}

// Screen readers may ask for children that don't exist, which crashes Qt's own implementation.
void tst_VCApplication::hijosDeUnMarco()
{
    const VCApplication app("tst_VCApplication");
    QScrollArea marco;
    marco.setWidget(new QLineEdit);
    QAccessibleInterface const *const pMarco = QAccessible::queryAccessibleInterface(&marco);
    QVERIFY(pMarco->child(0));
    QVERIFY(!pMarco->child(pMarco->childCount()));
}

// While the user is in another program, a new dialog leaves the keyboard there. It accepts the keyboard when
// he is back, or a moment after it has opened.
void tst_VCApplication::preguntaAQuienSeHaIdo()
{
    const VCApplication app("tst_VCApplication");
    const auto dice = [](quint8 nTipo) {                  // simulates the X11 event for a gained or lost keyboard focus
        quint8 evento[32] = {nTipo};
        long nNada = 0;
        QAbstractEventDispatcher::instance()->filterNativeEvent("xcb_generic_event_t", evento, &nNada);
    };
    const auto pideTeclado = [](QDialog const &pregunta) { return !(pregunta.windowHandle()->flags() & Qt::WindowDoesNotAcceptFocus); };
    constexpr quint8 nVuelve = 9, nSeVa = 10;
    dice(nSeVa);
    QDialog eleccion;
    eleccion.setModal(true);
    eleccion.show();
    QVERIFY(pideTeclado(eleccion));                       // the program has only just started
    eleccion.hide();
    QWidget ventana;
    ventana.show();
    for (const bool bVuelve : {true, false}) {
        QDialog pregunta(&ventana);
        pregunta.open();
        QVERIFY(!pideTeclado(pregunta));
        if (bVuelve)
            dice(nVuelve);
        QTRY_VERIFY_WITH_TIMEOUT(pideTeclado(pregunta), bVuelve ? 0 : 1000);
        dice(nSeVa);
    }
    {
        // A busy desktop shows the dialog late, and only then decides who gets the keyboard.
        struct Tarda : QObject
        {
            bool eventFilter(QObject *p, QEvent *pEvento) override { return pEvento->type() == QEvent::Expose && p == QGuiApplication::modalWindow(); }
        } tarda;
        QVERIFY(QTest::qWaitForWindowExposed(&ventana));
        qApp->installEventFilter(&tarda);
        QDialog pregunta(&ventana);
        pregunta.open();
        QTest::qWait(300);
        QVERIFY(!pideTeclado(pregunta));
    }
    dice(nVuelve);
    QDialog pregunta(&ventana);
    pregunta.open();
    QVERIFY(pideTeclado(pregunta));
}

void tst_VCApplication::iconoDesactivado()
{
    QPixmap icono(4, 4);
    icono.fill(Qt::red);
    QStyleOption opcion;
    opcion.palette = QApplication::palette();
    const VCProxyStyle estilo;
    const QImage desactivado = estilo.generatedIconPixmap(QIcon::Disabled, icono, &opcion).toImage();
    QCOMPARE(qAlpha(desactivado.pixel(1, 1)), 127);
    QCOMPARE(estilo.generatedIconPixmap(QIcon::Normal, icono, &opcion).toImage().pixel(1, 1), QColor(Qt::red).rgba());
}

void tst_VCApplication::argumento_data()
{
    QTest::addColumn<QString>("argumento");
    QTest::addColumn<QString>("valor");              // "-": another switch, the old value stays
    QTest::newRow("plain") << "-title=Ventas" << "Ventas";
    QTest::newRow("quoted") << "-title=\"Ventas \"norte\"\"" << "Ventas norte";
    QTest::newRow("without value") << "-title=" << "";
    QTest::newRow("other case") << "-Title=Ventas" << "-";
    QTest::newRow("shorter") << "-tit" << "-";
}

void tst_VCApplication::argumento()
{
    QFETCH(QString, argumento);
    QFETCH(QString, valor);
    QString szValor = "-";
    QCOMPARE(VCApplication::CheckArg("-title=", argumento, szValor), valor != "-");
    QCOMPARE(szValor, valor);
}

// A window gets its saved size back, but not from damaged settings that would make it larger than any screen.
void tst_VCApplication::geometriaGuardada()
{
    for (const bool bMaximizada : {false, true}) {
        for (const QSize tamano : {QSize(420, 310), QSize(70000, 310)}) {
            QWidget dejada, nueva;
            dejada.resize(tamano);
            if (bMaximizada)
                dejada.setWindowState(Qt::WindowMaximized);
            nueva.resize(300, 200);
            const bool bCabe = tamano.width() < 1000;
            QCOMPARE(RestauraGeometria(&nueva, dejada.saveGeometry()), bCabe);
            QCOMPARE(nueva.normalGeometry().size(), bCabe ? tamano : QSize(300, 200));
            QCOMPARE(nueva.isMaximized(), bCabe && bMaximizada);
        }
    }
    QWidget ventana;
    QVERIFY(!RestauraGeometria(&ventana, QByteArray()));
}

// On a Wayland desktop the programs use X11, unless the user has chosen a platform.
void tst_VCApplication::plataforma()
{
    const QByteArray baAntes = qgetenv("QT_QPA_PLATFORM");
    for (auto const &[pszWayland, pszElegida, pszQueda] : {std::make_tuple("wayland-0", "", "xcb;wayland"), std::make_tuple("wayland-0", "wayland", "wayland"),
                                                           std::make_tuple("", "", "")}) {
        qputenv("WAYLAND_DISPLAY", pszWayland);
        qputenv("QT_QPA_PLATFORM", pszElegida);
        VCApplication::OnInitMain();
        QCOMPARE(qgetenv("QT_QPA_PLATFORM"), QByteArray(pszQueda));
    }
    qputenv("QT_QPA_PLATFORM", baAntes);
    qunsetenv("WAYLAND_DISPLAY");
}

// The next desktop session must not start the program: it would have no address of a server.
void tst_VCApplication::sesionDelEscritorio()
{
    const VCApplication app("tst_VCApplication");
    auto *pSesion = qApp->findChild<QSessionManager *>();
    QVERIFY(pSesion);
    emit qApp->saveStateRequest(*pSesion);
    QCOMPARE(pSesion->restartHint(), QSessionManager::RestartNever);
}

QTEST_MAIN(tst_VCApplication)
#include "tst_vcapplication.moc"
