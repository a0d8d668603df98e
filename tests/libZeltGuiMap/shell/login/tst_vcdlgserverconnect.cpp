/*
 * Tests the login dialog with a test server, with prepared result codes and with QML pages in
 * place of its widgets. accept() calls doConectar(), which DlgPrueba overrides: 0 closes the
 * dialog as accepted, another code leaves it open with a message. The server started in
 * initTestCase serves the first test, certificadoPropio starts its own with TLS, and the others
 * need none. The page tests set the page's path in a VCApplicationMap before they construct a
 * dialog, because the constructor already chooses between page and widgets.
 */
#include "dialogosprueba.h"
#include "platform/server/servidorprueba.h"
#include "script/edit/vckorlanappeditobjectforscript.h"
#include "script/marcoscript.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "shell/vcapplicationmap.h"
#include "shell/about/vcdlgacercade.h"
#include "shell/login/vcdlgserverconnect.h"
#include <QComboBox>
#include <QLabel>
#include <QPushButton>
#include <functional>

// Counts the attempts and makes some members of the dialog reachable for the tests. If m_conecta
// is set, its return value is the result of the attempt; if it is empty, the dialog really
// connects to the server in m_szServidor.
class DlgPrueba : public VCDlgServerConnect
{
public:
    DlgPrueba(QString const &szServidor, QString const &szUsuario, std::function<int()> const &conecta = {})
        : VCDlgServerConnect("Prueba", szServidor, szUsuario, nullptr), m_conecta(conecta)
    {
    }
    int doConectar() override
    {
        m_nIntentos++;
        if (m_conecta)
            return m_conecta();
        return GetGestorEnganchesClient()->RemotoRunConectar(m_szServidor, m_szUsuario, m_szPassword, m_szEnganche, m_pProgressBar);
    }
    QString Mensaje() const { return m_pLabelMensaje->text().trimmed(); }
    using VCDlgServerConnect::m_pBotonConectar;
    using VCDlgServerConnect::m_pComboServidor;
    using VCDlgServerConnect::m_pEditPassword;
    using VCDlgServerConnect::m_pLabelMensaje;
    std::function<int()> m_conecta;
    int m_nIntentos = 0;
};

class tst_VCDlgServerConnect : public QObject
{
    Q_OBJECT
    ServidorPrueba m_servidor;

private slots:
    void initTestCase()
    {
        QStandardPaths::setTestModeEnabled(true);
        QCoreApplication::setOrganizationName("Korlan");
        QCOMPARE(m_servidor.Verbo({"user", "ana"}, "secreto\n"), 0);
        QVERIFY(m_servidor.Empieza());
    }

    void entraAlSegundoIntento()
    {
        DlgPrueba dlg(m_servidor.GetUrl().mid(7), "ana");                // as users type it: without a protocol
        dlg.show();
        dlg.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&dlg));
        QCOMPARE(dlg.focusWidget(), static_cast<QWidget *>(dlg.m_pEditPassword));
        QTest::keyClicks(dlg.m_pEditPassword, "mal");
        QTest::keyClick(dlg.m_pEditPassword, Qt::Key_Return);
        QCOMPARE(dlg.Mensaje(), QString("Error: Usuario/contraseña incorrectos"));
        QVERIFY(dlg.isVisible() && dlg.m_pBotonConectar->isEnabled());
        QTest::keyClicks(dlg.m_pEditPassword, " secreto ");              // replaces the wrong password, which is selected
        // The password is "secreto", so this login succeeds only if the spaces typed around it
        // don't count. A QML page's password keeps its spaces, as paginaPropia checks.
        QTest::keyClick(dlg.m_pEditPassword, Qt::Key_Return);
        QCOMPARE(dlg.result(), int(QDialog::Accepted));
        QCOMPARE(dlg.GetServer(), m_servidor.GetUrl());
        QVERIFY(!dlg.m_szEnganche.isEmpty());
    }

    void servidorAusente()
    {
        DlgPrueba dlg("krtl://127.0.0.1:1", "ana");
        dlg.show();
        dlg.accept();
        QCOMPARE(dlg.Mensaje(), QString("Error: Conexión con servidor. No responde en esa dirección"));
        QCOMPARE(dlg.focusWidget(), static_cast<QWidget *>(dlg.m_pComboServidor));
    }

    void mensajes_data()
    {
        QTest::addColumn<int>("codigo");
        QTest::addColumn<QString>("mensaje");
        QTest::newRow("known code") << 46 << "Error: Bloqueo de contraseña. Espere y reintente";
        QTest::newRow("with the server") << 8 << "Error: Ya está conectado al servidor krtl://srv";
        QTest::newRow("the server has a full disk") << 25 << "Error: Error de escritura de disco";
        QTest::newRow("any other") << 47 << "Error: Usuario/contraseña incorrectos";
    }
    void mensajes()
    {
        QFETCH(int, codigo);
        QFETCH(QString, mensaje);
        DlgPrueba dlg("srv", "ana", [codigo] { return codigo; });
        dlg.accept();
        QCOMPARE(dlg.Mensaje(), mensaje);
    }

    // Calls accept() and reject() from inside a running attempt. Both have to be ignored: a nested
    // accept() would call the function again without end, and reject() would close the dialog
    // during the attempt.
    void unIntentoCadaVez()
    {
        // The function is made before dlg exists, so it refers to this pointer, which gets its
        // value before accept() runs.
        DlgPrueba *pDlg = nullptr;
        DlgPrueba dlg("srv", "ana", [&pDlg] {
            pDlg->accept();
            pDlg->reject();
            return 1;
        });
        pDlg = &dlg;
        dlg.show();
        dlg.accept();
        QCOMPARE(dlg.m_nIntentos, 1);
        QVERIFY(dlg.isVisible());
    }

    void certificadoPropio()
    {
        QTemporaryDir carpeta;
        const QString szFichero = carpeta.filePath("tls.pem");
        // Writes the key to tls.pem and the certificate to tls.pemc. The organisation is "<i>" so
        // that the escaping in the about dialog can be checked below.
        QCOMPARE(QProcess::execute("openssl", {"req", "-x509", "-newkey", "rsa:2048", "-nodes", "-subj", "/O=<i>/CN=127.0.0.1", "-days", "2", "-keyout", szFichero, "-out", szFichero + 'c'}), 0);
        QFile clave(szFichero), certificado(szFichero + 'c');
        QVERIFY(clave.open(QIODevice::Append) && certificado.open(QIODevice::ReadOnly));
        // The server gets a single file, so the certificate is appended to the key. close() writes
        // out what is buffered before the server is started with it.
        clave.write(certificado.readAll());
        clave.close();
        ServidorPrueba servidor({"--tls", szFichero});
        QCOMPARE(servidor.Verbo({"user", "ana"}, "secreto\n"), 0);
        QVERIFY(servidor.Empieza());

        DlgPrueba dlg(servidor.GetUrl().replace("krtl:", "krtls:"), "ana");
        dlg.show();
        dlg.m_pEditPassword->setText("secreto");
        dlg.accept();
        QVERIFY2(dlg.Mensaje().contains("<a href=\"#ErroresSsl\">"), qPrintable(dlg.Mensaje()));
        QString szPregunta;
        // szPregunta is read right after the signal, so the question is asked and answered while
        // it is being emitted. The answer has to be arranged first.
        AlAvisar(szPregunta, QMessageBox::Yes);
        emit dlg.m_pLabelMensaje->linkActivated("#ErroresSsl");
        QVERIFY2(szPregunta.contains("SHA-256"), qPrintable(szPregunta));
        // accept() isn't called again here: answering Yes repeats the attempt, and this time the
        // certificate is accepted.
        QCOMPARE(dlg.result(), int(QDialog::Accepted));

        // The about dialog also shows the certificate. Names in the certificate aren't interpreted as markup.
        VCDlgAcercaDe acercaDe("Prueba", nullptr);
        acercaDe.AddTextoSslInfo(dlg.GetServer());
        const QString szSistema = acercaDe.GetSystemInfoString();
        QVERIFY2(szSistema.contains("Sujeto: /C=/ST=/L=/O=&lt;i&gt;/OU=/CN=127.0.0.1/emailAddress=<br/>"), qPrintable(szSistema));
        QVERIFY(szSistema.contains("plena confianza:<ul><li>"));
    }

    // An installation can have its own login page, which uses theLogin and theApp.
    void paginaPropia()
    {
        QTemporaryDir carpeta;
        QFile pagina(carpeta.filePath("Login2.qml"));
        QVERIFY(pagina.open(QIODevice::WriteOnly));
        // The window title carries the page's results to the test. In JavaScript && yields its
        // last operand if the first is true, so the title becomes "Taller" once sysInfo() gives
        // something. After Return it is the code followed by its text: "46Error: ..." for a
        // failure, just "0" for a success.
        pagina.write("import QtQuick 2.6\nimport VLogin 1.0\nItem { width: 240; height: 120; focus: true\n"
                     "Component.onCompleted: theLogin.setWindowTitle(theApp.sysInfo() && theApp.stripHtml('<b>Taller</b>'))\n"
                     "Keys.onReturnPressed: { theLogin.setServer('srv'); theLogin.setUser('ana'); theLogin.setPassword(' clave ')\n"
                     "theLogin.accept(); theLogin.setWindowTitle(theLogin.errorConnect() + theLogin.errorText()) } }");
        pagina.close();
        VCApplicationMap app("Prueba");
        app.m_szLoginQmlLogin2 = pagina.fileName();
        VCKorlanAppEditObjectForScript theApp(nullptr, nullptr);
        SetAppGlobalForJavaScript(&theApp);
        // theApp lives on the stack, and a failed QVERIFY or QCOMPARE returns early. The guard
        // clears the global pointer on those ways out too, before theApp is destroyed.
        const auto retira = qScopeGuard([] { SetAppGlobalForJavaScript(nullptr); });
        int nRespuesta = 46;
        DlgPrueba dlg("krtl://uno", "eva", [&nRespuesta] { return nRespuesta; });
        QVERIFY(!dlg.m_pComboServidor);
        QCOMPARE(dlg.windowTitle(), QString("Taller"));
        QVERIFY(!(dlg.windowFlags() & Qt::FramelessWindowHint));
        dlg.show();
        dlg.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&dlg));
        auto *pPagina = dlg.findChild<QWidget *>("pagina");
        QTest::keyClick(pPagina, Qt::Key_Return);
        QCOMPARE(dlg.windowTitle(), QString("46Error: Bloqueo de contraseña. Espere y reintente"));
        QVERIFY(dlg.isVisible());
        nRespuesta = 0;
        QTest::keyClick(pPagina, Qt::Key_Return);
        QCOMPARE(dlg.windowTitle(), QString("0"));
        QCOMPARE(dlg.result(), int(QDialog::Accepted));
        QCOMPARE(dlg.GetServer() + dlg.GetUser() + dlg.GetPassword(), QString("krtl://srvana clave "));

        // The page gets the password. So it isn't loaded over the network, where somebody could change it. A
        // page that can't be loaded isn't used, either.
        for (QString const &szPagina : {QStringLiteral("http://127.0.0.1:1/Login2.qml"), carpeta.filePath("falta.qml")}) {
            app.m_szLoginQmlLogin2 = szPagina;
            // A dialog that has the server combo box was built from widgets, so the page was
            // turned down.
            QVERIFY2(DlgPrueba("krtl://uno", "eva").m_pComboServidor, qPrintable(szPagina));
        }
    }

    // The built-in login page: a connection is entered and used, and is there again the next time.
    void paginaDeConexiones()
    {
        VCApplicationMap app("Prueba");
        app.m_szLoginQmlLogin2 = "qrc:/Resources/LoginQML/Login2.qml";
        QStringList aszPasswords;
        for (int nVez = 0; nVez < 2; nVez++) {
            // The dialog is new in each round and gets no server or user, so the second one can
            // offer the connection only if the first one stored it outside itself.
            DlgPrueba dlg({}, {});
            // The function needs dlg itself, so it is set after construction. Its 0 counts as a
            // successful login.
            dlg.m_conecta = [&] { aszPasswords.append(dlg.GetServer() + ' ' + dlg.GetUser() + ' ' + dlg.GetPassword()); return 0; };
            dlg.show();
            dlg.activateWindow();
            QVERIFY(QTest::qWaitForWindowActive(&dlg));
            auto *pPagina = dlg.findChild<QWidget *>("pagina");
            QVERIFY(pPagina);
            if (nVez == 0) {
                // Insert starts a new connection. Tab leads from its name to the server, the user
                // and then the password, and Return stores it.
                QTest::keyClick(pPagina, Qt::Key_Insert);
                for (char const *pszTexto : {"Taller", "srv", "ana"}) {
                    QTest::keyClicks(pPagina, pszTexto);
                    QTest::keyClick(pPagina, Qt::Key_Tab);
                }
                QTest::keyClicks(pPagina, "clave 1");
                QTest::keyClick(pPagina, Qt::Key_Return);
            } else {
                QTest::keyClick(pPagina, Qt::Key_Home);
            }
            // Logs in with the current connection: the one just entered in the first round, the
            // one reached with Home in the second.
            QTest::keyClick(pPagina, Qt::Key_Return);
            QCOMPARE(dlg.result(), int(QDialog::Accepted));
        }
        QCOMPARE(aszPasswords, (QStringList {"krtl://srv ana clave 1", "krtl://srv ana clave 1"}));
    }
};

QTEST_MAIN(tst_VCDlgServerConnect)
#include "tst_vcdlgserverconnect.moc"
