#include "azar.h"
#include "dialogosprueba.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "services/dialogs/vcmessagebox.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "teclasprueba.h"
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QMainWindow>
#include <QMenuBar>
#include <QPushButton>
#include <QShortcut>
#include <QSignalSpy>
#include <QTimer>
#include <QVBoxLayout>
#include <QtTest/QTest>

class tst_Dialogos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { VCEsperaServidor::Pausa(0); }   // from the first wait on, the program keeps input while it works
    void cuentaAtras();
    void seCierraSola();
    void progresoConSeccion();
    void progresoTrasLaPregunta();
    void tecleadoMientrasTrabaja_data();
    void tecleadoMientrasTrabaja();
    void tecleadoAntesDeIrse();
    void pulsadoOtraVez_data();
    void pulsadoOtraVez();
    void altOtraVez();
    void buscaYAbre();
    void mensajeMientrasTeclea();
    void tecleadoConProgreso();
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

void tst_Dialogos::tecleadoMientrasTrabaja_data()
{
    // Keys are letters. Clicks: 1 and 2 on the fields, 3 where a button appears in the meantime.
    QTest::addColumn<QString>("hace");
    QTest::addColumn<bool>("abreDialogo");
    QTest::addColumn<QString>("escrito");
    QTest::newRow("keys and clicks in their order") << "a2b1c" << false << "ac|b|";
    QTest::newRow("keys for the dialog that opens") << "abc" << true << "||abc";
    QTest::newRow("a click on what the dialog covers") << "2bc" << true << "||bc";
    QTest::newRow("a click where a button appears") << "a3b" << false << "ab||";
}

// What the user types and clicks during some work waits for its end. The work itself queues a call, as commands
// do that open or close a form.
void tst_Dialogos::tecleadoMientrasTrabaja()
{
    QFETCH(QString, hace);
    QFETCH(bool, abreDialogo);
    QWidget ventana;
    QLineEdit uno, otro;
    QPushButton orden, aparece;
    QVBoxLayout dentro(&ventana);
    for (QWidget *p : std::initializer_list<QWidget *> {&uno, &otro, &aparece, &orden})
        dentro.addWidget(p);
    QSizePolicy sitio = aparece.sizePolicy();
    sitio.setRetainSizeWhenHidden(true);
    aparece.setSizePolicy(sitio);
    aparece.hide();
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    uno.setFocus();
    orden.setFocusPolicy(Qt::NoFocus);
    QDialog dialogo(&ventana);
    QLineEdit suyo(&dialogo);
    QSignalSpy pulsado(&aparece, &QPushButton::clicked);
    const auto pulsa = [&](QWidget const &donde) { Pulsa(ventana.windowHandle(), donde.geometry().center()); };
    connect(&orden, &QPushButton::clicked, &ventana, [&] {
        for (const QChar c : hace) {
            if (c.isLetter())
                Teclea(ventana.windowHandle(), c.toUpper().unicode());
            else
                pulsa(c == '1' ? static_cast<QWidget &>(uno) : c == '2' ? static_cast<QWidget &>(otro) : aparece);
        }
        VCEsperaServidor::DejaPasarEventos(QEventLoop::AllEvents);
    });
    VCEsperaServidor::ConectaDespues(&orden, &QPushButton::clicked, &ventana, [&](bool) {
        VCEsperaServidor::DejaPasarEventos(QEventLoop::AllEvents);
        aparece.show();
        if (abreDialogo)
            dialogo.open();
    });
    pulsa(orden);
    QTRY_VERIFY(aparece.isVisible());
    QTest::qWait(100);
    QTEST(uno.text() + '|' + otro.text() + '|' + suyo.text(), "escrito");
    QVERIFY(pulsado.isEmpty());
}

// Keys that are typed before the user goes to another program wait until he is back. If he clicks a window of this program
// without making it active, the click works all the same.
void tst_Dialogos::tecleadoAntesDeIrse()
{
    QWidget ventana;
    QLineEdit campo(&ventana);
    QPushButton boton(&ventana);
    boton.move(0, 50);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    const auto seVa = [&](char cTecla) {
        QTimer::singleShot(0, &ventana, [&] {
            Teclea(ventana.windowHandle(), cTecla);
            QWindowSystemInterface::handleWindowActivated(nullptr);
            VCEsperaServidor::DejaPasarEventos(QEventLoop::AllEvents);
        });
        QTest::qWait(100);
    };
    seVa('A');
    QCOMPARE(campo.text(), QString());
    QWindowSystemInterface::handleWindowActivated(ventana.windowHandle());
    QTRY_COMPARE(campo.text(), QString("a"));
    seVa('B');
    QSignalSpy pulsado(&boton, &QPushButton::clicked);
    Pulsa(ventana.windowHandle(), boton.geometry().center());
    QTRY_COMPARE(pulsado.size(), 1);
    QCOMPARE(campo.text(), QString("a"));
}

void tst_Dialogos::pulsadoOtraVez_data() { AlAzar::Rondas(3); }

// The user presses buttons and shortcuts quickly. If a command takes more than 1.5 seconds, presses that only repeat the command
// don't count. Otherwise each press counts.
void tst_Dialogos::pulsadoOtraVez()
{
    QFETCH(quint32, semilla);
    std::mt19937 azar(semilla);
    QWidget ventana;
    QVBoxLayout dentro(&ventana);
    const char aOrdenes[] = "cCaAfF";                     // a click, Alt with a letter, a function key; capitals: a slow command
    QPushButton aBotones[4];
    QString hecho, pulsado, esperado;
    const auto haz = [&](int i) {
        return [&, i] {
            hecho += aOrdenes[i];
            VCEsperaServidor::Pausa(i % 2 ? 1700 : 50);
        };
    };
    for (int i = 0; i < 4; i++) {
        dentro.addWidget(&aBotones[i]);
        connect(&aBotones[i], &QPushButton::clicked, &ventana, haz(i));
    }
    aBotones[2].setText("&X");
    aBotones[3].setText("&Y");
    const QShortcut rapida(Qt::Key_F4, &ventana), lenta(Qt::Key_F5, &ventana);
    connect(&rapida, &QShortcut::activated, &ventana, haz(4));
    connect(&lenta, &QShortcut::activated, &ventana, haz(5));
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));

    for (int n = AlAzar::Veces(6); n > 0; n--) {
        const int i = int(azar() % 6);
        for (int nVeces = 1 + int(azar() % 4); nVeces > 0; nVeces--) {
            if (i < 2)
                Pulsa(ventana.windowHandle(), aBotones[i].geometry().center());
            else
                Teclea(ventana.windowHandle(), i == 2 ? 'X' : i == 3 ? 'Y' : i == 4 ? int(Qt::Key_F4) : int(Qt::Key_F5), i < 4 ? Qt::AltModifier : Qt::NoModifier);
            if (i % 2 == 0 || !esperado.endsWith(aOrdenes[i]))
                esperado += aOrdenes[i];
            pulsado += aOrdenes[i];
        }
    }
    QTRY_COMPARE_WITH_TIMEOUT(hecho.size(), esperado.size(), 60000);
    QTest::qWait(300);
    QVERIFY2(hecho == esperado, qPrintable(pulsado + ": " + hecho));
}

// If the user presses Alt with a letter again, Alt is dropped with the letter. Otherwise the menu bar would get the next letters.
void tst_Dialogos::altOtraVez()
{
    QMainWindow ventana;
    ventana.menuBar()->addMenu("&F")->addAction("&F");
    auto *pCampo = new QLineEdit;
    ventana.setCentralWidget(pCampo);
    const QShortcut orden(Qt::ALT + Qt::Key_X, &ventana);
    connect(&orden, &QShortcut::activated, &ventana, [&] {
        Teclea(ventana.windowHandle(), Qt::Key_Alt);
        Teclea(ventana.windowHandle(), 'X', Qt::AltModifier);
        VCEsperaServidor::Pausa(1700);
    });
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    pCampo->setFocus();
    Teclea(ventana.windowHandle(), 'X', Qt::AltModifier);
    QTest::qWait(1800);
    Teclea(ventana.windowHandle(), 'F');
    QTRY_COMPARE(pCampo->text(), QString("f"));
}

// The user types a name, Return for the search and Return for the record that it finds. The search dialog has closed when he
// releases the first Return. So the window behind gets this release, but the second Return isn't a repetition.
void tst_Dialogos::buscaYAbre()
{
    QLineEdit ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QSignalSpy abre(&ventana, &QLineEdit::returnPressed);
    QTimer::singleShot(0, &ventana, [&] {
        using Sistema = QWindowSystemInterface;
        Sistema::handleKeyEvent<Sistema::AsynchronousDelivery>(ventana.windowHandle(), HoraDeEntrada(), QEvent::KeyRelease, Qt::Key_Return, {});
        Sistema::sendWindowSystemEvents(QEventLoop::AllEvents);
        Teclea(ventana.windowHandle(), Qt::Key_Return);
        VCEsperaServidor::Pausa(1700);
    });
    QTRY_COMPARE(abre.size(), 1);
}

// A message box isn't answered by what the user types for another window, nor by the end of it. But whoever has seen it, and
// only presses Return, closes it. After a click, the next window gets what he types.
void tst_Dialogos::mensajeMientrasTeclea()
{
    QLineEdit ventana;
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    for (const bool bTeclea : {true, false}) {
        QMessageBox mensaje(QMessageBox::Question, "", "", QMessageBox::Yes | QMessageBox::No);
        QTimer::singleShot(0, &ventana, [&] {             // the window gets these keys before the message opens
            if (bTeclea)
                Teclea(ventana.windowHandle(), '5');
            Teclea(ventana.windowHandle(), Qt::Key_Return);
            VCEsperaServidor::DejaPasarEventos(QEventLoop::AllEvents);
            mensaje.open();
        });
        QTest::qWait(100);
        QVERIFY(mensaje.isVisible());
        if (bTeclea)
            Teclea(mensaje.windowHandle(), 'S');
        Teclea(mensaje.windowHandle(), Qt::Key_Return);
        QTest::qWait(100);
        QCOMPARE(mensaje.isVisible(), bTeclea);
        HoraDeEntrada(1000);                              // a pause
        if (bTeclea)
            Teclea(mensaje.windowHandle(), Qt::Key_Return);
        QTRY_VERIFY(!mensaje.isVisible());
        QTest::qWait(50);
        QCOMPARE(ventana.text(), QString());
    }
    QMessageBox mensaje(QMessageBox::Question, "", "", QMessageBox::Yes, &ventana);
    mensaje.open();
    QVERIFY(QTest::qWaitForWindowActive(&mensaje));
    Teclea(mensaje.windowHandle(), 'S');
    QWidget const *const pSi = mensaje.button(QMessageBox::Yes);
    Pulsa(mensaje.windowHandle(), pSi->mapTo(&mensaje, pSi->rect().center()), 1, 1);
    QTRY_VERIFY(!mensaje.isVisible());
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    Teclea(ventana.windowHandle(), '5');
    QTRY_COMPARE(ventana.text(), QString("5"));
}

// What is typed and clicked while a progress dialog is shown is dropped, and also what follows without a pause. Escape cancels
// the work.
void tst_Dialogos::tecleadoConProgreso()
{
    QWidget ventana;
    QLineEdit campo(&ventana);
    QPushButton boton(&ventana);
    boton.move(0, 50);
    ventana.show();
    QVERIFY(QTest::qWaitForWindowActive(&ventana));
    QSignalSpy pulsado(&boton, &QPushButton::clicked);
    VCProgressModalDialog progreso("texto", "Cancelar", 10);
    progreso.presentar();
    Teclea(ventana.windowHandle(), '0');                  // typed before the user sees the dialog
    progreso.setValue(1);
    Pulsa(ventana.windowHandle(), boton.geometry().center());
    Teclea(ventana.windowHandle(), '1');
    progreso.setValue(2);
    progreso.hide();
    Teclea(ventana.windowHandle(), '2');
    QTest::qWait(50);
    HoraDeEntrada(1000);
    Teclea(ventana.windowHandle(), '3');
    QTRY_COMPARE(campo.text(), QString("03"));
    QVERIFY(pulsado.isEmpty() && !progreso.wasCanceled());
    progreso.show();
    progreso.setValue(3);
    Teclea(ventana.windowHandle(), Qt::Key_Escape);
    progreso.setValue(4);
    QVERIFY(progreso.wasCanceled());
    HoraDeEntrada(1000);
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
