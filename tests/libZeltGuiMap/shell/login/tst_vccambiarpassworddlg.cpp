/*
 * Changes a password through the real dialog against a test server that knows the user ana. The
 * rows of cambia_data share that server, and cambia logs in with "vieja" at the start of each one,
 * so the row that changes the password has to stay last. A timer plays the user while the dialog
 * call blocks, and a second login at the end shows which password the server now accepts.
 */
#include "platform/server/servidorprueba.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "shell/login/vccambiarpassworddlg.h"
#include <QLineEdit>
#include <QMessageBox>

class tst_VCCambiarPasswordDlg : public QObject
{
    Q_OBJECT
    ServidorPrueba m_servidor;

private slots:
    void initTestCase()
    {
        QStandardPaths::setTestModeEnabled(true);
        QCOMPARE(m_servidor.Verbo({"user", "ana"}, "vieja\n"), 0);
        QVERIFY(m_servidor.Empieza());
    }

    void cambia_data()
    {
        QTest::addColumn<QStringList>("textos");         // present, new and repeated password
        QTest::addColumn<QString>("patron");
        QTest::addColumn<QString>("mensaje");
        QTest::addColumn<bool>("cambiada");
        QTest::newRow("wrong present one") << QStringList {"otra", "nueva1", "nueva1"} << "" << "verifique que introduce la contraseña actual correcta" << false;
        // The pattern has to match the whole password: "nueva1" contains a digit but doesn't
        // consist of digits, so it is refused.
        QTest::newRow("against the policy") << QStringList {"vieja", "nueva1", "nueva1"} << "[0-9]+" << "políticas de seguridad" << false;
        QTest::newRow("not repeated") << QStringList {"vieja", "nueva1", "nueva2"} << "" << "Error de confirmación" << false;
        QTest::newRow("the same") << QStringList {"vieja", "vieja", "vieja"} << "" << "idéntica a la actual" << false;
        QTest::newRow("not in Latin-1") << QStringList {"vieja", "密码", "密码"} << "" << "letras latinas" << false;
        // Spaces around the password are dropped: " nueva1 " equals the repeated "nueva1", and
        // cambia then logs in without them.
        QTest::newRow("changed") << QStringList {"vieja", " nueva1 ", "nueva1"} << "[a-z]+[0-9]" << "ha sido modificada" << true;
    }
    void cambia()
    {
        QFETCH(QStringList, textos);
        QFETCH(QString, patron);
        QFETCH(QString, mensaje);
        QFETCH(bool, cambiada);
        QString szServidor = m_servidor.GetUrl(), szClave;
        QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szServidor, "ana", "vieja", szClave, nullptr)), 0);

        QStringList aszMensajes;
        QTimer usuario;
        bool bEscrito = false;
        // Queued, because the dialog opens others: a timer doesn't emit again while its slot is running.
        connect(&usuario, &QTimer::timeout, &usuario, [&] {
            QWidget *pDialogo = QApplication::activeModalWidget();
            if (auto *pAviso = qobject_cast<QMessageBox *>(pDialogo)) {
                aszMensajes.append(pAviso->text());
                pAviso->accept();
            } else if (pDialogo && !bEscrito) {
                // Set before the key press, which can open a message box and let this slot run
                // again before it returns.
                bEscrito = true;
                const auto aEdits = pDialogo->findChildren<QLineEdit *>();
                for (int n = 0; n < 3; n++)
                    aEdits.at(n)->setText(textos.at(n));
                QTest::keyClick(aEdits.last(), Qt::Key_Return);
            } else if (pDialogo) {
                // After a refusal the dialog is still open. Closing it lets the blocked call
                // return false.
                pDialogo->close();
            }
        }, Qt::QueuedConnection);
        usuario.start(10);
        bool bCumple = false;
        QCOMPARE(DoCambiarContrasenaUsuario(QString(), szServidor, szClave, true, nullptr, patron, &bCumple), cambiada);
        usuario.stop();
        // value(0) gives an empty text if no message came, so the check fails instead of reading
        // outside the list.
        QVERIFY2(aszMensajes.value(0).contains(mensaje), qPrintable(aszMensajes.join('\n')));
        QString szOtra;
        QCOMPARE(int(GetGestorEnganchesClient()->RemotoAdminConectar(szServidor, "ana", cambiada ? "nueva1" : "vieja", szOtra, nullptr)), 0);
    }
};

QTEST_MAIN(tst_VCCambiarPasswordDlg)
#include "tst_vccambiarpassworddlg.moc"
