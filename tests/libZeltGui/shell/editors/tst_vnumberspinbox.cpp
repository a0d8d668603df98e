/*
 * Drives a number field much as a user does, with keys, clipboard, wheel, mouse and input-method
 * events, and checks both the text it shows and the value it holds. Most tests build a Ventana,
 * enter the field by Tab from the line edit before it, type or paste, and leave it by another Tab,
 * because the text is read and reformatted around changes of focus. The _data functions fill
 * tables whose columns QFETCH and QTEST look up by name, so names and types must agree on both
 * sides. Real windows and the shared clipboard are used, so the tests need a desktop on which a
 * window can become active.
 */
#include "shell/browsers/vnumberspinboxbrowser.h"
#include <QClipboard>
#include <QLineEdit>
#include <QMdiArea>
#include <QMenu>
#include <QMdiSubWindow>
#include <QScrollArea>
#include <QScrollBar>
#include <QSignalSpy>
#include <QStyleOptionSpinBox>
#include <QTimer>
#include <QVBoxLayout>
#include <QtTest/QTest>

// The expected texts in the tables rest on this locale's point for groups and comma for decimals:
// 12345.5 reads 12.345,50.
static const QLocale espanol(QLocale::Spanish, QLocale::Spain);

// Qt Test runs the private slots as tests, except those ending in _data: these fill the table for
// the slot of the same name, which then runs once per row.
class tst_VNumberSpinBox : public QObject
{
    Q_OBJECT
private slots:
    void formato_data();
    void formato();
    void importeNegativo();
    void elFocoNoCambiaNada_data();
    void elFocoNoCambiaNada();
    void tecleado_data();
    void tecleado();
    void comaDelTecladoNumerico();
    void importes_data();
    void importes();
    void noCabe();
    void composiciones();
    void pegaPorElMenu();
    void ventanaQueSeCierra();
    void ruedaSinFoco();
    void flechaSinVentana();
    void ventanaMinimizada();
    void navegador();
};

struct Ventana : QWidget        // a field between two others, shown and active
{
    Ventana() : antes(*new QLineEdit(this)), numero(*new VNumberSpinBox(this)), despues(*new QLineEdit(this))
    {
        auto *pLayout = new QVBoxLayout(this);
        for (QWidget *p : {static_cast<QWidget *>(&antes), static_cast<QWidget *>(&numero), static_cast<QWidget *>(&despues)})
            pLayout->addWidget(p);
        numero.setLocale(espanol);
        // A plain QDoubleSpinBox ends at 99.99 and would clamp values such as 12345.5.
        numero.setRange(-1e9, 1e9);
        show();
        activateWindow();
        // Without an active window hasFocus() stays false and the Tab steps mean nothing, so the
        // run aborts here instead of failing later in confusing ways.
        if (!QTest::qWaitForWindowActive(this))
            qFatal("no active window");
        // Starting one widget earlier lets a test enter the number field by Tab, which also
        // selects its text.
        antes.setFocus();
    }
    // Members are initialised in this order, whatever the initialiser list says, and Qt's default
    // Tab chain follows the order of creation. Reordering them would change where Tab leads. The
    // widgets belong to the window, so the references live as long as it does.
    QLineEdit &antes;
    VNumberSpinBox &numero;
    QLineEdit &despues;
};

void tst_VNumberSpinBox::formato_data()
{
    QTest::addColumn<int>("nFormato");
    QTest::addColumn<QString>("szTexto");
    QTest::newRow("plain") << int(VNumberSpinBox::NFormatNone) << "12345,50";
    QTest::newRow("local") << int(VNumberSpinBox::NFormatLocal) << "12.345,50";
    QTest::newRow("amount without symbol") << int(VNumberSpinBox::NFormatLocalCurrency) << "12.345,50";
    // An unknown format number must give an empty text, not fall back to another format.
    QTest::newRow("unknown") << 7 << "";
}

void tst_VNumberSpinBox::formato()
{
    QFETCH(int, nFormato);
    VNumberSpinBox numero;
    numero.setLocale(espanol);
    numero.setNumericFormat(nFormato);
    // The number is passed in directly and not set as the value, so the range needs no widening
    // here.
    QTEST(numero.textFromValue(12345.5), "szTexto");
}

// Accountants write negative amounts in parentheses. They can still be read and stepped.
void tst_VNumberSpinBox::importeNegativo()
{
    VNumberSpinBox numero;
    numero.setLocale(QLocale(QLocale::English, QLocale::UnitedStates));
    numero.setRange(-1e9, 1e9);
    numero.setNumericFormat(VNumberSpinBox::NFormatLocalCurrency);
    numero.setValue(-12345.5);
    QCOMPARE(numero.text(), QString("(12,345.50)"));
    // Reads the displayed "(12,345.50)" back. If the parentheses weren't understood as a minus
    // sign, the step of 1 wouldn't lead from -12345.5 to -12344.5.
    numero.interpretText();
    numero.stepUp();
    QCOMPARE(numero.value(), -12344.5);
}

void tst_VNumberSpinBox::elFocoNoCambiaNada_data()
{
    QTest::addColumn<int>("nFormato");
    QTest::addColumn<int>("nDecimales");
    QTest::addColumn<QString>("szSinFoco");
    QTest::addColumn<QString>("szConFoco");
    QTest::newRow("local") << int(VNumberSpinBox::NFormatLocal) << 2 << "12.345,50" << "12345,50";
    QTest::newRow("amount") << int(VNumberSpinBox::NFormatLocalCurrency) << 2 << "12.345,50" << "12345,50";
    // Here the text without focus shows less than the value holds. If leaving the field read that
    // short text back, 12345.5042 would turn into 12345.50.
    QTest::newRow("more decimals than the currency") << int(VNumberSpinBox::NFormatLocalCurrency) << 4 << "12.345,50" << "12345,5042";
}

void tst_VNumberSpinBox::elFocoNoCambiaNada()
{
    QFETCH(int, nFormato);
    QFETCH(int, nDecimales);
    Ventana ventana;
    VNumberSpinBox &numero = ventana.numero;
    // The decimals come before the value, because setValue() rounds to them: with two, 12345.5042
    // would be stored as 12345.5.
    numero.setDecimals(nDecimales);
    numero.setNumericFormat(nFormato);
    numero.setValue(nDecimales > 2 ? 12345.5042 : 12345.5);
    const double dValor = numero.value();
    QTEST(numero.text(), "szSinFoco");

    // Created after setValue(), so that it counts only changes caused by moving the focus or
    // reading the text.
    QSignalSpy cambios(&numero, QOverload<double>::of(&QDoubleSpinBox::valueChanged));
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    QVERIFY(numero.hasFocus());
    QTEST(numero.text(), "szConFoco");
    // Entering by Tab must leave the whole text selected, even though it has just been rewritten
    // without group signs.
    QCOMPARE(numero.findChild<QLineEdit *>()->selectedText(), numero.text());
    numero.interpretText();
    QTest::keyClick(&numero, Qt::Key_Tab);
    QVERIFY(ventana.despues.hasFocus());
    QTEST(numero.text(), "szSinFoco");
    // Reading was forced once with the editing text and is now forced with the display text.
    // Neither may alter the value or emit a signal.
    numero.interpretText();
    QCOMPARE(numero.value(), dValor);
    QCOMPARE(cambios.count(), 0);
}

void tst_VNumberSpinBox::tecleado_data()
{
    QTest::addColumn<QString>("szTeclas");      // "." is the keypad's key, "^" pastes what follows
    QTest::addColumn<double>("dValor");
    QTest::addColumn<QString>("szTexto");
    QTest::newRow("comma") << "1234,5" << 1234.5 << "1.234,50";
    QTest::newRow("keypad's decimal point") << "1234.5" << 1234.5 << "1.234,50";
    QTest::newRow("pasted with groups and blanks") << "^ 1.234,5 " << 1234.5 << "1.234,50";
    // Only two rows tell a lone point's meaning apart: one digit follows in "3.5", so it is a
    // decimal sign, while three follow in "1.234", where it parts thousands.
    QTest::newRow("a point that parts no thousands") << "^3.5" << 3.5 << "3,50";
    QTest::newRow("a point that does") << "^1.234" << 1234.0 << "1.234,00";
    // Backspace deletes the text that Tab selected. The empty field then counts as 0 and doesn't
    // return to 99.
    QTest::newRow("erased") << "\b" << 0.0 << "0,00";
}

void tst_VNumberSpinBox::tecleado()
{
    QFETCH(QString, szTeclas);
    Ventana ventana;
    VNumberSpinBox &numero = ventana.numero;
    numero.setNumericFormat(VNumberSpinBox::NFormatLocal);
    // None of the rows expects 99, so input that is ignored can't pass.
    numero.setValue(99);
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    if (szTeclas.startsWith('^')) {
        QGuiApplication::clipboard()->setText(szTeclas.mid(1));
        QTest::keySequence(&numero, QKeySequence::Paste);
        // The paste has replaced the selected text. With no keys left, the loop below does
        // nothing.
        szTeclas.clear();
    }
    for (QChar c : szTeclas) {
        // The modifier is what distinguishes the keypad's point from the one on the main keys.
        if (c == '.')
            QTest::keyClick(&numero, Qt::Key_Period, Qt::KeypadModifier);
        else if (c == '\b')
            QTest::keyClick(&numero, Qt::Key_Backspace);
        else
            QTest::keyClick(&numero, c.toLatin1());
    }
    QTest::keyClick(&numero, Qt::Key_Tab);
    QTEST(numero.value(), "dValor");
    QTEST(numero.text(), "szTexto");
}

// The decimal key of the keypad types the decimal sign of the keyboard's country, which may differ from the field's.
void tst_VNumberSpinBox::comaDelTecladoNumerico()
{
    Ventana ventana;
    ventana.numero.setLocale(QLocale("en_US"));
    // With two decimals, 1.234 would be rounded.
    ventana.numero.setDecimals(3);
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    QTest::keyClicks(&ventana.numero, "1");
    // The keypad's comma must arrive as this field's decimal point. Three digits follow on
    // purpose: taken as a group sign, the comma would give 1234.
    QTest::keyClick(&ventana.numero, Qt::Key_Comma, Qt::KeypadModifier);
    QTest::keyClicks(&ventana.numero, "234");
    QTest::keyClick(&ventana.numero, Qt::Key_Tab);
    QCOMPARE(ventana.numero.value(), 1.234);
}

// The two value columns differ only for "12.345" and "12,345": a single sign before exactly three
// digits is ambiguous, so the locale decides. A leading zero settles it, as in "0.125". With both
// signs present the last one is the decimal sign, as in "1.500,50", and a repeated sign parts
// groups, as in "1.234.567".
void tst_VNumberSpinBox::importes_data()
{
    // The values with a decimal comma, and with a decimal point.
    struct { char const *pszTexto; double dComa, dPunto; } const casos[] = {
        {"7", 7, 7}, {".5", .5, .5}, {",5", .5, .5}, {"0.125", .125, .125}, {"0,125", .125, .125}, {"7.5", 7.5, 7.5}, {"7,5", 7.5, 7.5},
        {"12.345", 12345, 12.345}, {"12,345", 12.345, 12345}, {"1234.5", 1234.5, 1234.5}, {"1234,5", 1234.5, 1234.5},
        {"1.500,50", 1500.5, 1500.5}, {"1,500.50", 1500.5, 1500.5}, {"1.234.567", 1234567, 1234567}, {"1,234,567.25", 1234567.25, 1234567.25},
        {"-3.5", -3.5, -3.5}, {"12.00", 12, 12},
    };
    QTest::addColumn<QLocale>("idioma");
    QTest::addColumn<QString>("szTexto");
    QTest::addColumn<double>("dValor");
    for (char const *pszIdioma : {"es_ES", "en_US", "zh_CN", "C", "de_DE"})
        for (auto const &caso : casos)
            QTest::addRow("%s %s", pszIdioma, caso.pszTexto)
                << QLocale(pszIdioma) << caso.pszTexto << (QLocale(pszIdioma).decimalPoint() == ',' ? caso.dComa : caso.dPunto);
}

// Pasted into a plain field, and typed into one whose unit contains a digit.
void tst_VNumberSpinBox::importes()
{
    QFETCH(QLocale, idioma);
    QFETCH(QString, szTexto);
    for (bool bPegado : {false, true}) {
        Ventana ventana;
        VNumberSpinBox &numero = ventana.numero;
        numero.setLocale(idioma);
        // Three decimals keep .125 and 12.345 exact enough to compare.
        numero.setDecimals(3);
        // The digit of the unit must not run into the number: 7 followed by " m2" is 7, not 72.
        numero.setSuffix(bPegado ? "" : " m2");
        numero.setValue(99);
        QTest::keyClick(&ventana.antes, Qt::Key_Tab);
        if (bPegado) {
            QGuiApplication::clipboard()->setText(szTexto);
            QTest::keySequence(&numero, QKeySequence::Paste);
        } else {
            QTest::keyClicks(&numero, szTexto);
        }
        QTest::keyClick(&numero, Qt::Key_Tab);
        QTEST(numero.value(), "dValor");
    }
}

// A number that the field can't hold stays visible. The field keeps the focus and its old value.
void tst_VNumberSpinBox::noCabe()
{
    // In the range 0 to 1000 the first is too low and the second too high. The third has more
    // decimals than the field takes, and the fourth is no number.
    for (char const *pszTexto : {"-20", "99999999999", "7,1234", "1.5.2"}) {
        Ventana ventana;
        ventana.numero.setRange(0, 1000);
        ventana.numero.setValue(99);
        QTest::keyClick(&ventana.antes, Qt::Key_Tab);
        QTest::keyClicks(&ventana.numero, pszTexto);
        QTest::keyClick(&ventana.numero, Qt::Key_Tab);
        // Moves the focus by program as well, since the field must win it back from more than the
        // Tab key.
        ventana.despues.setFocus();
        // Waits, because the focus may come back only after events have been processed.
        QTRY_VERIFY(ventana.numero.hasFocus());
        QCOMPARE(ventana.numero.text(), QString(pszTexto));
        QCOMPARE(ventana.numero.value(), 99.0);
    }
    Ventana otra;                                         // another record is shown while the user types
    QTest::keyClicks(&otra.numero, "12");
    // Setting a value discards the typed "12". The letter that follows must not bring it back.
    otra.numero.setValue(5);
    QTest::keyClicks(&otra.numero, "x");
    QCOMPARE(otra.numero.value(), 5.0);
    VEditorEntero entero;
    entero.setLocale(espanol);
    entero.setMaximum(100000);
    // Selects everything, so that the keys replace the old text.
    QTest::keyClick(&entero, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(&entero, "7.5");
    // An integer field refuses "7.5" because of its fraction, but reads the point in "7.500" as a
    // group sign and gets 7500.
    QVERIFY(!entero.LeeLoTecleado());
    QTest::keyClick(&entero, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(&entero, "7.500");
    QVERIFY(entero.LeeLoTecleado());
    QCOMPARE(entero.value(), 7500);
    // The name comes from the meta-object, so adding Q_OBJECT to the class would break this check.
    QCOMPARE(entero.metaObject()->className(), "QSpinBox");
}

void tst_VNumberSpinBox::composiciones()
{
    for (char const *pszAdorno : {"", " €"}) {
        Ventana ventana;
        ventana.numero.setSuffix(QString::fromUtf8(pszAdorno));
        ventana.numero.setValue(12.5);
        QTest::keyClick(&ventana.antes, Qt::Key_Tab);
        auto *pLinea = ventana.numero.findChild<QLineEdit *>();
        pLinea->selectAll();                              // as a triple click does
        // The composition starts, grows and ends empty without committing anything, like one that
        // is cancelled. The text and its selection must then be as before.
        for (char const *psz : {"y", "yue", ""}) {
            QInputMethodEvent compone(psz, {});
            QCoreApplication::sendEvent(&ventana.numero, &compone);
        }
        QCOMPARE(pLinea->selectedText(), "12,50" + QString::fromUtf8(pszAdorno));
        QTest::keyClick(&ventana.numero, Qt::Key_Tab);
        QCOMPARE(ventana.numero.value(), 12.5);

        ventana.numero.setFocus();
        pLinea->selectAll();
        for (char const *psz : {"5", "6", ""}) {          // each composition commits the one before
            QInputMethodEvent compone(psz, {});
            // The three events commit nothing, then "5", then "6". Together they replace the
            // selected text, suffix included, with 56.
            compone.setCommitString(*psz == '5' ? "" : *psz ? "5" : "6");
            QCoreApplication::sendEvent(&ventana.numero, &compone);
        }
        QTest::keyClick(&ventana.numero, Qt::Key_Tab);
        QCOMPARE(ventana.numero.value(), 56.);
    }
}

void tst_VNumberSpinBox::pegaPorElMenu()
{
    Ventana ventana;
    ventana.numero.setValue(12.5);
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    QTest::keyClick(&ventana.numero, Qt::Key_Delete);
    QGuiApplication::clipboard()->setText("250,75");
    // An open context menu runs its own event loop inside sendEvent(), so the choice has to be
    // queued before the menu opens.
    QTimer::singleShot(0, [] {
        auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
        for (QAction *pAccion : pMenu->actions()) {
            // Compares only the beginning, since the shortcut may follow the name in the action's
            // text.
            if (pAccion->text().startsWith("&Paste")) {
                pMenu->setActiveAction(pAccion);
                QTest::keyClick(pMenu, Qt::Key_Return);
                return;
            }
        }
        // Without a matching action the menu would stay open and block the test.
        pMenu->close();
    });
    QContextMenuEvent menu(QContextMenuEvent::Keyboard, QPoint(5, 5), ventana.numero.mapToGlobal(QPoint(5, 5)));
    QCoreApplication::sendEvent(&ventana.numero, &menu);
    QTest::keyClick(&ventana.numero, Qt::Key_Tab);
    QCOMPARE(ventana.numero.value(), 250.75);
}

// A text that can't be read keeps the focus in its field, but the window around the form can be closed.
void tst_VNumberSpinBox::ventanaQueSeCierra()
{
    QMdiArea area;
    area.resize(400, 300);
    area.show();
    QVERIFY(QTest::qWaitForWindowActive(&area));
    auto *pNumero = new VNumberSpinBox;
    // Closing may delete the frame. The QPointer then becomes null, which the loop and the last
    // check rely on.
    const QPointer<QMdiSubWindow> pMarco(area.addSubWindow(pNumero));
    pMarco->resize(300, 100);
    pNumero->show();
    pNumero->setFocus();
    QTest::keyClicks(pNumero, "1,2,3");
    // Tries x from 296 down to 272 in steps of 4 and stops once the frame is hidden or gone, so no
    // click goes to a deleted widget.
    for (int x = 296; pMarco && pMarco->isVisible() && x > 270; x -= 4)      // the close button is somewhere there
        QTest::mouseClick(pMarco, Qt::LeftButton, {}, QPoint(x, 10));
    QVERIFY(!pMarco || !pMarco->isVisible());
}

void tst_VNumberSpinBox::ruedaSinFoco()
{
    QScrollArea zona;
    auto *pDentro = new QWidget;
    // Far taller than the view of 200, so that the scroll bar has room to move.
    pDentro->resize(100, 2000);
    auto *pNumero = new VNumberSpinBox(pDentro);
    pNumero->setValue(5);
    zona.setWidget(pDentro);
    zona.resize(120, 200);
    zona.show();
    zona.activateWindow();
    QVERIFY(QTest::qWaitForWindowActive(&zona));
    const auto gira = [&] {
        QWheelEvent rueda(QPointF(5, 5), pNumero->mapToGlobal(QPoint(5, 5)), QPoint(), QPoint(0, -120), Qt::NoButton,
                          Qt::NoModifier, Qt::NoScrollPhase, false);
        QSpontaneKeyEvent::setSpontaneous(&rueda);        // Qt passes only spontaneous events on to the parents
        // sendEvent() would clear the spontaneous flag again, so notify() is called directly.
        qApp->notify(pNumero, &rueda);
    };
    // Without the focus the field must leave the wheel to the scroll area. With it, the same turn
    // of one notch steps from 5 to 4.
    zona.setFocus();
    gira();
    QCOMPARE(pNumero->value(), 5.0);
    QVERIFY(zona.verticalScrollBar()->value() > 0);
    pNumero->setFocus();
    gira();
    QCOMPARE(pNumero->value(), 4.0);
}

// If another window takes the focus, it may also get the release of the mouse button. The arrow must stop then.
void tst_VNumberSpinBox::flechaSinVentana()
{
    Ventana ventana;
    ventana.numero.setFocus();
    QStyleOptionSpinBox opcion;
    opcion.initFrom(&ventana.numero);
    opcion.subControls = QStyle::SC_All;
    const QRect flecha = ventana.numero.style()->subControlRect(QStyle::CC_SpinBox, &opcion, QStyle::SC_SpinBoxUp, &ventana.numero);
    // Pressed and not released, so the arrow steps at once from 0 to 1 and would go on repeating.
    QTest::mousePress(&ventana.numero, Qt::LeftButton, {}, flecha.center());
    QCOMPARE(ventana.numero.value(), 1.);
    QApplication::setActiveWindow(nullptr);
    // Long enough for the automatic repeat to begin, which would push the value above 1.
    QTest::qWait(1000);
    QCOMPARE(ventana.numero.value(), 1.);
}

// After minimizing the window, the user continues behind the text that he has typed.
void tst_VNumberSpinBox::ventanaMinimizada()
{
    Ventana ventana;
    ventana.numero.setFocus();
    ventana.numero.selectAll();
    QTest::keyClicks(&ventana.numero, "60");
    // The window system sends such spontaneous events when a window is minimized and restored.
    // Calling hide() and show() would not set the flag.
    for (QEvent *pEvento : {static_cast<QEvent *>(new QHideEvent), static_cast<QEvent *>(new QShowEvent)}) {
        const std::unique_ptr<QEvent> evento(pEvento);
        QSpontaneKeyEvent::setSpontaneous(pEvento);
        qApp->notify(&ventana.numero, pEvento);
    }
    // If showing the field selected its text again, these keys would replace the "60" instead of
    // following it.
    QTest::keyClicks(&ventana.numero, ",79");
    QCOMPARE(ventana.numero.text(), QString("60,79"));
}

void tst_VNumberSpinBox::navegador()
{
    VNumberSpinBoxBrowser navegador(nullptr, false);
    QSignalSpy cambios(&navegador, &VNumberSpinBoxBrowser::valueChanged);
    // Properties and methods are looked up by name at run time, so a renamed one shows up only as
    // a false result here. The maximum is raised first, so that 1500.25 fits.
    QVERIFY(navegador.setProperty("maximum", 5000));
    QVERIFY(navegador.setProperty("value", 1500.25));
    QVERIFY(QMetaObject::invokeMethod(&navegador, "stepUp"));
    QCOMPARE(navegador.property("value").toDouble(), 1501.25);
    // One signal for 1500.25 and one for the step to 1501.25. Raising the maximum changes no value
    // and must emit nothing.
    QCOMPARE(cambios.count(), 2);
    QVERIFY(navegador.setProperty("readOnly", true));
    QVERIFY(navegador.GetEditor()->isReadOnly());
    // Also shows that a call on the internal widget reaches the field that GetEditor() returns.
    QVERIFY(QMetaObject::invokeMethod(navegador.internalWidget(), "setNumericFormat", Q_ARG(int, 2)));
    QCOMPARE(navegador.GetEditor()->numericFormat(), 2);
}

// Supplies main() with a QApplication. The moc output is included below because the Q_OBJECT class
// is declared in a source file, not in a header.
QTEST_MAIN(tst_VNumberSpinBox)
#include "tst_vnumberspinbox.moc"
