/*
 * Tests the window's notice of new messages and the mail dialog without a server: messages are put
 * directly into the client that GetGestorKurioClient() returns and are read back from it. The
 * tests share this client and depend on their order: avisaDeLoQueLlega leaves two read messages,
 * and escribeYResponde answers one of them. Dialogs block the call that opens them, so a timer
 * that operates the dialog is started before each such call.
 */
#include "catalogue/frames/marco.h"
#include "libZeltGuiMap/shell/ventanaprueba.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "shell/mail/vcmaildlg.h"
#include <QAction>
#include <QMenu>
#include <QMessageBox>
#include <QPushButton>
#include <QStatusBar>
#include <QTabWidget>
#include <QTableView>
#include <QToolBar>
#include <QtTest>

class tst_VCMailDlg : public QObject
{
    Q_OBJECT
    static VCKrtlMail *Recibido(char const *pszRemitente, char const *pszAsunto, VCKrtlMail::ETipo eTipo = VCKrtlMail::eNormal)
    {
        auto *pMail = new VCKrtlMail;
        pMail->m_remitente.m_szUsuario = pszRemitente;
        pMail->m_szAsunto = pszAsunto;
        pMail->m_nTipo = eTipo;
        return pMail;
    }
    static QString Asuntos(QTableView const *pTabla)
    {
        QString szAsuntos;
        for (int n = 0; n < pTabla->model()->rowCount(); n++)
            szAsuntos += pTabla->model()->index(n, 1).data().toString() + ' ';
        return szAsuntos.trimmed();
    }

private slots:
    void initTestCase() { GetGestorKurioClient()->m_bUsuariosCargados = true; }      // there is no server to ask for them

    void avisaDeLoQueLlega()
    {
        VentanaPrueba ventana {EMIModoArranqueMarco::Tab};
        ventana.show();
        QVERIFY(ventana.createMenuVer()->actions().contains(ventana.createActionKurio()));
        // Looks the button up again on each call, since it may not exist yet, and treats a hidden
        // one as absent.
        const auto aviso = [&ventana]() -> QPushButton * {
            auto *pBoton = ventana.statusBar()->findChild<QPushButton *>();
            return pBoton && pBoton->isVisible() ? pBoton : nullptr;
        };
        QVERIFY(!aviso());
        // Messages arrive on another thread, as in the client.
        QThread *pHilo = QThread::create([] {
            GetGestorKurioClient()->SetKuriosRecibidos({Recibido("ana", "uno"), Recibido("luis", "dos", VCKrtlMail::eAlerta)});
        });
        pHilo->start();
        // QTRY_VERIFY runs the event loop while it waits, so the window can react to what the
        // other thread delivered. One alert among the two messages is enough for this text.
        QTRY_VERIFY(aviso() && aviso()->text() == "Alerta recibida");
        // A QThread must not be deleted while it runs, so the wait comes first.
        QVERIFY(pHilo->wait());
        delete pHilo;

        // After the messages were shown once, they are read, and the button disappears.
        QString szRecibidos;
        QTimer::singleShot(0, &ventana, [&szRecibidos] {
            auto *pDlg = qobject_cast<VCMailDlg *>(QApplication::activeModalWidget());
            szRecibidos = Asuntos(pDlg->GetCurrentTablaView());
            pDlg->reject();
        });
        aviso()->click();
        QCOMPARE(szRecibidos, QString("dos uno"));
        QVERIFY(!aviso());
        QList<VCKrtlMail *> recibidos, leidos;
        GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
        GetGestorKurioClient()->GetKuriosLeidos(leidos);
        QCOMPARE(recibidos.size(), 0);
        QCOMPARE(leidos.size(), 2);
    }

    void escribeYResponde()
    {
        VCMailDlg dlg("krtl://localhost", "eva", "clave", nullptr);
        dlg.show();
        auto *pTabs = dlg.findChild<QTabWidget *>();
        const QList<QAction *> ordenes = dlg.findChild<QToolBar *>()->actions();
        QAction *pNuevo = ordenes.at(0), *pResponder = ordenes.at(1);
        QVERIFY(!pResponder->isEnabled());
        pTabs->setCurrentIndex(1);
        // The read messages are listed as "dos uno", so row 1 is the one from ana, and the reply
        // has to go to her.
        dlg.GetCurrentTablaView()->selectRow(1);
        QVERIFY(pResponder->isEnabled());

        // Arranges how the next message is written, so it has to be called before trigger(). The
        // inner function copies the texts, because it runs after this call has returned. An empty
        // recipient means a reply, where the focus is already on the subject.
        const auto escribe = [&dlg](QString const &szDestinatario, QString const &szAsunto) {
            QTimer::singleShot(0, &dlg, [=] {
                QWidget *pEditor = QApplication::activeModalWidget();
                auto *pAceptar = pEditor->findChild<QPushButton *>();
                if (!szDestinatario.isEmpty()) {
                    QVERIFY2(!pAceptar->isEnabled(), "nobody would get it");
                    QTest::keyClicks(pEditor->focusWidget(), szDestinatario);
                    QTest::keyClick(pEditor->focusWidget(), Qt::Key_Tab);
                }
                QTest::keyClicks(pEditor->focusWidget(), szAsunto);
                QTest::keyClick(pEditor->focusWidget(), Qt::Key_Return);
            });
        };
        escribe(QString(), "respuesta");
        pResponder->trigger();
        VCUsuariosEntry luis;
        luis.m_szNombre = "luis";
        GetGestorKurioClient()->m_usuarios.AddUsuario(luis);
        QString szAviso;
        escribe("pepe", "a nadie");
        // The timer in escribe fires once, so this one handles what follows the refusal. While
        // szAviso is empty it leaves the editor alone; otherwise it could close it before "a
        // nadie" is written.
        QTimer vigila;
        connect(&vigila, &QTimer::timeout, [&szAviso] {
            QWidget *pModal = QApplication::activeModalWidget();
            if (auto *pAviso = qobject_cast<QMessageBox *>(pModal)) {
                szAviso = pAviso->text();
                pAviso->close();
            } else if (pModal && !szAviso.isEmpty()) {    // the message's dialog, which opens again with the written text
                static_cast<QDialog *>(pModal)->reject();
            }
        });
        vigila.start(10);
        pNuevo->trigger();
        // Stopped before the next message: szAviso stays set, so the timer would reject that
        // editor too.
        vigila.stop();
        QVERIFY2(szAviso.contains("pepe"), qPrintable(szAviso));
        escribe("luis", "nuevo");
        pNuevo->trigger();
        pTabs->setCurrentIndex(2);
        QVERIFY(!pResponder->isEnabled());
        QCOMPARE(Asuntos(dlg.GetCurrentTablaView()), QString("nuevo respuesta"));
        QList<VCKrtlMail *> salen;
        GetGestorKurioClient()->GetKuriosEnviar(salen);
        // The message to pepe wasn't queued. The queue keeps the order of writing, while the table
        // shows the newest first.
        QCOMPARE(salen.size(), 2);
        QCOMPARE(salen.first()->m_destinatario.m_szUsuario, QString("ana"));
        QCOMPARE(salen.last()->m_destinatario.m_szUsuario, QString("luis"));
        QCOMPARE(salen.last()->m_remitente.m_szUsuario, QString("eva"));
    }
};

QTEST_MAIN(tst_VCMailDlg)
#include "tst_vcmaildlg.moc"
