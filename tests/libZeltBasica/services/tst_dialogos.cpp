#include "services/dialogs/vcmessagebox.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "teclasprueba.h"
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QPushButton>
#include <QShortcut>
#include <QSignalSpy>
#include <QStackedWidget>
#include <QTimer>
#include <QVBoxLayout>
#include <QtTest/QTest>

class tst_Dialogos : public QObject
{
    Q_OBJECT
private slots:
    void cuentaAtras();
    void seCierraSola();
    void progresoConSeccion();
    void progresoTrasLaPregunta();
    void tecleadoConProgreso();
    void clicConProgreso_data();
    void clicConProgreso();
    void listaDelanteDelProgreso();
};

void tst_Dialogos::cuentaAtras()
{
    VCMessageBox box(QMessageBox::Information, "Aviso", "texto", QMessageBox::Ok, nullptr, 5);
    box.setDefaultButton(QMessageBox::Ok);
    QCOMPARE(box.windowTitle(), QString("Aviso ( Tiempo restante: 5 ) "));
    box.setWindowTitle("Otro");
    for (int i = 0; i < 4; i++)
        box.onTimerEvent();
    QCOMPARE(box.windowTitle(), QString("Otro ( Tiempo restante: 1 ) "));
    QVERIFY(!box.clickedButton());
    box.onTimerEvent();
    QCOMPARE(box.standardButton(box.clickedButton()), QMessageBox::Ok);
    box.ClearTimer();
    QCOMPARE(box.windowTitle(), QString("Otro"));
}

void tst_Dialogos::seCierraSola()
{
    QCOMPARE(VCMessageBox::question(nullptr, "", "", 1, QMessageBox::Yes | QMessageBox::No, QMessageBox::No), QMessageBox::No);
}

void tst_Dialogos::progresoConSeccion()
{
    VCProgressModalDialog dialogo("texto", "Cancelar", 10);
    auto *pTexto = dialogo.findChild<QLabel *>();
    dialogo.setDescripcion("a.txt");
    QCOMPARE(pTexto->text(), QString("a.txt"));
    dialogo.m_szSeccion = "Ficheros de datos";
    dialogo.setDescripcion("a.txt");
    QCOMPARE(pTexto->text(), QString("Ficheros de datos -> a.txt"));
}

// A progress dialog that is due while a message box is open waits until the box is closed.
// Then it appears if the work continues.
void tst_Dialogos::progresoTrasLaPregunta()
{
    VCProgressModalDialog dialogo("texto", "Cancelar", 10);
    dialogo.setMinimumDuration(10);
    dialogo.setValue(0);
    bool bVisto = false;
    VCMessageBox pregunta(QMessageBox::Question, "", "", QMessageBox::Ok, nullptr, 0);
    QTimer::singleShot(200, &pregunta, [&] {
        bVisto = dialogo.isVisible();
        pregunta.accept();
    });
    pregunta.exec();
    QVERIFY(!bVisto);
    QTRY_VERIFY(dialogo.isVisible());
}

// Keys typed while the progress dialog is shown reach the window afterwards. But Escape cancels the work, and
// Return is ignored: the command that it would start is already running. A function key or shortcut pressed
// again while its command runs is ignored, too.
void tst_Dialogos::tecleadoConProgreso()
{
    QLineEdit ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    VCProgressModalDialog progreso("texto", "Cancelar", 10);
    progreso.presentar();
    int nValor = 0;
    const auto teclea = [&](QList<Qt::Key> const &teclas) {
        QMetaObject::invokeMethod(&ventana, [&, teclas] {
            for (Qt::Key eTecla : teclas)
                Teclea(ventana.windowHandle(), eTecla);
        }, Qt::QueuedConnection);
        progreso.setValue(++nValor);
    };
    QSignalSpy entradas(&ventana, &QLineEdit::returnPressed);
    teclea({Qt::Key_Return, Qt::Key_Space, Qt::Key_5});
    QVERIFY(!progreso.wasCanceled());
    teclea({Qt::Key_Escape, Qt::Key_7});
    QVERIFY(progreso.wasCanceled());
    QCOMPARE(ventana.text(), QString());
    QTRY_COMPARE(ventana.text(), QString(" 57"));
    QVERIFY(entradas.isEmpty());

    progreso.presentar();
    QStringList ordenes;
    const auto ordena = [&](QKeySequence const &orden, QList<QPair<int, Qt::KeyboardModifiers>> const &teclas) {
        // Not limited to the window: on the offscreen platform the progress dialog is the active one.
        auto *pOrden = new QShortcut(orden, &ventana, nullptr, nullptr, Qt::ApplicationShortcut);
        connect(pOrden, &QShortcut::activated, &ventana, [&, orden, teclas] {
            ordenes.append(orden.toString());
            for (auto const &tecla : teclas)
                Teclea(ventana.windowHandle(), tecla.first, tecla.second);
            progreso.setValue(++nValor);
        });
    };
    ordena(Qt::Key_F5, {{Qt::Key_F5, {}}, {Qt::Key_F5, {}}, {Qt::Key_R, Qt::ControlModifier}});
    ordena(Qt::CTRL + Qt::Key_R, {{Qt::Key_Control, {}}, {Qt::Key_R, Qt::ControlModifier}, {Qt::Key_9, {}}});
    Teclea(ventana.windowHandle(), Qt::Key_F5);
    QTRY_COMPARE(ventana.text(), QString(" 579"));
    QCOMPARE(ordenes, QStringList({"F5", "Ctrl+R"}));
}

void tst_Dialogos::clicConProgreso_data()
{
    // Clicks: B button, F field, L list; f: on the field before the work begins; b: on the button before the progress
    // dialog is visible. The work ends at "/", or opens a form "-" or a dialog "?", which "!" closes.
    QTest::addColumn<QString>("hace");
    QTest::addColumn<QString>("escrito");
    QTest::newRow("into a field") << "BF5 5/5" << "5 55";
    QTest::newRow("into a field, before a blank") << "F 5/" << " 5";
    QTest::newRow("on a button, while its user types on") << "F5B7 7/7 7" << "5";
    QTest::newRow("on a button, before a field") << "B7/7F5" << "5";
    QTest::newRow("on a button, and then nothing") << "B/F5" << "5";
    QTest::newRow("on a button, before its user sees it") << "bF5/" << "5";
    QTest::newRow("on a list") << "L5 5/5 5" << "";
    QTest::newRow("into a field that has gone") << "F7 7-7 7" << "";
    QTest::newRow("on a button, before Return") << "B\r?" << "";
    QTest::newRow("into a field, before Return") << "F\r?" << "";
    QTest::newRow("into a field, before a dialog that opens") << "F7 7\r?!5" << "5";
    QTest::newRow("on a button, before a dialog that opens") << "B7 7\r?" << "";
    QTest::newRow("again where the last click was, before a dialog that opens") << "fF7?" << "7";
    QTest::newRow("on a button, before Return, and then into the next form") << "B\r-5 5" << "5 5";
}

// Clicks during the work only reach text fields. Keys typed after a click on anything else are dropped: they
// weren't meant for the widget that has the focus.
void tst_Dialogos::clicConProgreso()
{
    QFETCH(QString, hace);
    QWidget ventana;
    QPushButton boton;
    QStackedWidget formularios;
    QLineEdit campo, otro;
    QListWidget lista;
    boton.setAutoDefault(true);
    formularios.addWidget(&campo);
    formularios.addWidget(&otro);
    lista.addItem("5");
    lista.setEditTriggers(QAbstractItemView::NoEditTriggers);
    lista.setAttribute(Qt::WA_InputMethodEnabled);        // like the advanced grid
    QDialog pregunta(&ventana);
    QLineEdit respuesta(&pregunta);
    connect(&respuesta, &QLineEdit::returnPressed, &pregunta, &QDialog::accept);
    QVBoxLayout dentro(&ventana);
    for (QWidget *p : std::initializer_list<QWidget *> {&boton, &formularios, &lista})
        dentro.addWidget(p);
    // Gives the list and its neighbours native windows, as pages in a dialog have.
    lista.winId();
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    boton.setFocus();
    QSignalSpy pulsado(&boton, &QPushButton::clicked);
    VCProgressModalDialog progreso("texto", "Cancelar", 10);
    progreso.presentar();
    if (!hace.startsWith('b'))
        progreso.setValue(0);
    for (QChar c : hace) {
        QWidget *const pEn = c.toUpper() == 'B' ? &boton : c.toUpper() == 'F' ? &campo : c == 'L' ? lista.viewport() : static_cast<QWidget *>(nullptr);
        if (c == 'f')
            progreso.hide();
        if (pEn) {
            QWidget *const pNativo = pEn->nativeParentWidget();
            Pulsa(pNativo->windowHandle(), pEn->mapTo(pNativo, pEn->rect().center()));
            if (c == 'f') {
                QTest::qWait(50);
                progreso.show();
            }
        } else if (c == '/' || c == '-' || c == '?') {
            progreso.setValue(1);
            progreso.hide();
            if (c == '-') {
                formularios.setCurrentWidget(&otro);
                otro.setFocus();
            } else if (c == '?') {
                pregunta.open();
            }
            QTest::qWait(50);
        } else if (c == '!') {
            pregunta.reject();
        } else {
            Teclea(ventana.windowHandle(), c == '\r' ? int(Qt::Key_Return) : c.unicode());
        }
    }
    QTest::qWait(50);
    QTEST(campo.text() + otro.text() + respuesta.text(), "escrito");
    QCOMPARE(pulsado.count(), hace.count('b'));
    QCOMPARE(lista.currentRow(), -1);
    QVERIFY(pregunta.result() != QDialog::Accepted);
}

// A dialog in front of the progress dialog gets its input, also in an open combo box: users may choose a printer there.
void tst_Dialogos::listaDelanteDelProgreso()
{
    VCProgressModalDialog progreso("texto", "Cancelar", 10);
    progreso.presentar();
    progreso.setValue(1);
    QDialog dialogo;
    QComboBox impresoras(&dialogo);
    impresoras.addItems({"una", "otra"});
    connect(&impresoras, qOverload<int>(&QComboBox::activated), &dialogo, &QDialog::accept);
    QTimer::singleShot(200, &dialogo, [&] {
        impresoras.showPopup();
        for (Qt::Key eTecla : {Qt::Key_Down, Qt::Key_Return})
            Teclea(QApplication::activePopupWidget()->windowHandle(), eTecla);
    });
    QTimer::singleShot(5000, &dialogo, &QDialog::reject);
    QCOMPARE(dialogo.exec(), int(QDialog::Accepted));
    QCOMPARE(impresoras.currentText(), QString("otra"));
}

QTEST_MAIN(tst_Dialogos)
#include "tst_dialogos.moc"
