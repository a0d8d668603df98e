#include "services/dialogs/vcmessagebox.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "teclasprueba.h"
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QSignalSpy>
#include <QTimer>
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

// Its time comes while the user is asked something: it waits for the answer, and is seen if the work goes on.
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

// What is typed while it is up reaches the window afterwards; only Escape is for it, and Return for nothing: its command works already.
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
}

// A dialog in front of it hears its user, also with a list dropped down: who prints may choose the printer.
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
