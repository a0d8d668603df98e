#include "boxes/vcmapcaja.h"
#include "datosprueba.h"
#include "dialogosprueba.h"
#include "model/values/vcstringsmapidiomas.h"
#include "platform/server/servidorprueba.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "services/vctraductorapp.h"
#include "shell/vcapplicationmap.h"
#include "shell/login/vcuserpassworddlg.h"
#include <QLabel>
#include <QSettings>

// Only a class with this name can run the updater.
class VCClientApplication : public VCApplicationMap
{
    Q_OBJECT
public:
    VCClientApplication() : VCApplicationMap("Pellow") {}
};

class tst_VCApplicationMap : public QObject
{
    Q_OBJECT
    ServidorPrueba m_servidor;
    QUrl Direccion(QString const &szCredenciales) const
    {
        return QUrl(m_servidor.GetUrl().replace("://", "://" + szCredenciales + '@'));
    }

private slots:
    void initTestCase()
    {
        QStandardPaths::setTestModeEnabled(true);
        QCOMPARE(m_servidor.Verbo({"user", "ana", "--admin"}, "secreto\n"), 0);
        QVERIFY(m_servidor.Empieza());
    }
    void cleanup()
    {
        QCoreApplication::setOrganizationName("Korlan");
        for (const char *pszPrograma : {"Pellow", "Drafton"})
            QSettings("Korlan", pszPrograma).clear();
    }

    void personalizacionDelLogin()
    {
        {
            QSettings settings("Korlan", "Pellow");
            settings.setValue("Login/Title", "De la instalación");
            settings.setValue("Login/ImagePosition", "right");
        }
        VCApplicationMap app("Pellow");
        QCOMPARE(app.m_szLoginTitle, QString("Taller de Ana"));          // from the last switch, not from the settings
        QVERIFY(app.m_szLoginImage.isEmpty() && !app.m_szLoginImage.isNull());
        QCOMPARE(app.m_szLoginImagePosition, QString("right"));
        QVERIFY(app.m_szLoginWindowIcon.isNull());
        QCOMPARE(app.m_szLoginLocale, QString("en_GB"));
    }
    void otrosProgramasNoSePersonalizan()
    {
        const VCApplicationMap app("Drafton");
        QVERIFY(app.m_szLoginTitle.isNull() && app.m_szLoginLocale.isNull());
    }

    void idioma()
    {
        {
            VCApplicationMap app("Drafton");
            QSignalSpy avisos(&app, &VCApplicationMap::currentLocaleChange);
            app.LoadSettings();
            QVERIFY(app.m_bIsTheSystemLocale);
            QCOMPARE(avisos.takeFirst().first().toLocale(), QLocale::system());
            app.SaveSettingsIdiomas(QLocale("fr_FR"), false);
            QCOMPARE(QLocale(), QLocale::system());                      // unchanged until the next start
        }
        VCApplicationMap app("Drafton");
        app.m_pTraductor->AddLibreria(VCTraductorApp::eZeltGuiMap);
        app.LoadSettings();
        QVERIFY(!app.m_bIsTheSystemLocale);
        QCOMPARE(VCStringsMapIdiomas::m_localeCurrent, QLocale("fr_FR"));
        QVERIFY(app.m_pTraductor->GetCurrentLocale().language() != QLocale::French);
    }
    void idiomaDeLaCaja_data()
    {
        QTest::addColumn<QString>("enUso");
        QTest::addColumn<QStringList>("deLaCaja");
        QTest::addColumn<QString>("resultado");
        QTest::newRow("same language, other country") << "en_GB" << QStringList {"es_ES", "en_US"} << "en_GB";
        QTest::newRow("box without languages") << "fr_FR" << QStringList {} << "fr_FR";
        QTest::newRow("neither ours nor the system's") << "fr_FR" << QStringList {"zh_CN", "es_ES"} << "zh_CN";
    }
    void idiomaDeLaCaja()
    {
        QFETCH(QString, enUso);
        QFETCH(QStringList, deLaCaja);
        QFETCH(QString, resultado);
        VCApplicationMap app("Drafton");
        VCMapCaja caja;
        for (QString const &szIdioma : deLaCaja)
            caja.m_aIdiomas.append(QLocale(szIdioma));
        VCStringsMapIdiomas::m_localeCurrent = QLocale(enUso);
        app.SetIdiomasCaja(&caja);
        QCOMPARE(VCStringsMapIdiomas::m_localeCurrent, QLocale(resultado));
        QCOMPARE(app.m_pTraductor->GetIdiomasDisponibles().size(), deLaCaja.size());
    }

    void elIdiomaDelUsuarioVuelveConLaCajaQueLoTiene()
    {
        VCApplicationMap app("Drafton");
        app.SetCurrentLocale(QLocale("zh_CN"), false);
        VCMapCaja sinChino, conChino;
        sinChino.m_aIdiomas = {QLocale("es_ES")};
        conChino.m_aIdiomas = {QLocale("es_ES"), QLocale("zh_CN")};
        app.SetIdiomasCaja(&sinChino);
        QCOMPARE(VCStringsMapIdiomas::m_localeCurrent, QLocale("es_ES"));
        app.SetIdiomasCaja(&conChino);                       // texts typed now are Chinese
        QCOMPARE(VCStringsMapIdiomas::m_localeCurrent, QLocale("zh_CN"));
    }

    void direccionEnLosArgumentos()
    {
        const VCApplicationMap app("Pellow");
        QUrl url;
        QVERIFY(app.GetLumoFromArgs(url));
        QCOMPARE(url.userName(), QString("ana"));
        QCOMPARE(url.path(), QString("/TIENDA"));
    }
    void direccionImposible()
    {
        const VCApplicationMap app("Pellow");
        QUrl url("http://localhost");
        QString szServidor, szUsuario, szClave, szMensaje;
        AlAvisar(szMensaje);
        QVERIFY(!app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szMensaje, QString("Dirección krtl incorrecta"));
    }
    // A user who opens an application by its address can accept the server's certificate at once.
    void certificadoAutofirmado()
    {
        QSettings("Korlan", "SslExceptions").clear();
        ServidorPrueba servidor({"--tls", DatosPrueba("libZeltBasica/protocol/data/servidor_uno.pem")});
        QCOMPARE(servidor.Verbo({"user", "ana"}, "secreto\n"), 0);
        QVERIFY(servidor.Empieza());
        const VCApplicationMap app("Pellow");
        QString szServidor, szUsuario, szClave, szPregunta, szMensaje;
        QUrl url(QStringLiteral("krtls://ana:secreto@127.0.0.1:%1").arg(servidor.m_nPuerto));
        const auto responde = [&](QMessageBox::StandardButton eBoton) {
            return [&, eBoton](QMessageBox *pAviso) {
                szPregunta = pAviso->text();
                pAviso->button(eBoton)->click();
                if (eBoton == QMessageBox::No)
                    AlAvisar(szMensaje);
            };
        };
        AlAbrirDialogo<QMessageBox>(responde(QMessageBox::No));
        QVERIFY(!app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szMensaje, QString("Conexión con servidor"));
        AlAbrirDialogo<QMessageBox>(responde(QMessageBox::Yes));
        QVERIFY(app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QVERIFY2(szPregunta.contains("SHA-256"), qPrintable(szPregunta));
        QCOMPARE(servidor.Para(), 0);
        AlAvisar(szMensaje);
        QVERIFY(!app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szMensaje, "Conexión con servidor " + szServidor + ". No responde en esa dirección");
    }
    void passwordEnLaDireccion()
    {
        const VCApplicationMap app("Quorn");
        QString szServidor, szUsuario, szClave, szMensaje;
        QUrl url = Direccion("ana:secreto");
        QVERIFY(app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szServidor, m_servidor.GetUrl());
        QVERIFY(!szClave.isEmpty());
        url = Direccion("ana:otra");
        AlAvisar(szMensaje);
        QVERIFY(!app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szMensaje, QString("Usuario/contraseña incorrectos"));
    }
    void preguntaHastaQueEsCorrecta()
    {
        const VCApplicationMap app("Quorn");
        QString szServidor, szUsuario, szClave, szTextos;
        QUrl url = Direccion("*:*");
        AlAbrirDialogo<VCUserPasswordDlg>([&](VCUserPasswordDlg *pPrimera) {
            QCOMPARE(pPrimera->windowTitle(), QString("127.0.0.1"));
            QVERIFY(pPrimera->m_pEditUsuario->isEnabled() && pPrimera->m_pEditUsuario->text().isEmpty());
            pPrimera->m_pEditUsuario->setText(" ana ");
            pPrimera->m_pEditPassword->setText("mal");
            pPrimera->accept();
            AlAbrirDialogo<VCUserPasswordDlg>([&](VCUserPasswordDlg *pSegunda) {
                for (QLabel *pTexto : pSegunda->findChildren<QLabel *>())
                    szTextos += pTexto->text() + '\n';
                QCOMPARE(pSegunda->m_pEditUsuario->text(), QString("ana"));
                pSegunda->m_pEditPassword->setText("secreto");
                pSegunda->accept();
            });
        });
        QVERIFY(app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
        QCOMPARE(szUsuario, QString("ana"));
        QVERIFY2(szTextos.contains("Usuario/contraseña incorrectos"), "the second question says why it is asked again");

        url = QUrl(m_servidor.GetUrl());                  // an address without a user
        AlAbrirDialogo<VCUserPasswordDlg>([](VCUserPasswordDlg *pDialogo) {
            QVERIFY(pDialogo->m_pEditUsuario->isEnabled());
            pDialogo->m_pEditUsuario->setText("ana");
            pDialogo->m_pEditPassword->setText("secreto");
            pDialogo->accept();
        });
        QVERIFY(app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));

        url = Direccion("ana:*");
        AlAbrirDialogo<VCUserPasswordDlg>([](VCUserPasswordDlg *pDialogo) {
            QVERIFY(!pDialogo->m_pEditUsuario->isEnabled());
            pDialogo->reject();
        });
        QVERIFY2(!app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave), "and a cancel needs no message");

        url = Direccion("ana");                           // an address without a password: the user is asked for it
        AlAbrirDialogo<VCUserPasswordDlg>([](VCUserPasswordDlg *pDialogo) {
            pDialogo->m_pEditPassword->setText("secreto");
            pDialogo->accept();
        });
        QVERIFY(app.ConectaLumoAdmin(url, szServidor, szUsuario, szClave));
    }
    void segundaSesionDeDesarrollo()
    {
        const VCApplicationMap app("Drafton");
        QString szServidor, szUsuario, szClave, szMensaje;
        QList<VCSitio *> aSitios;
        QUrl url = Direccion("ana:secreto");
        QVERIFY(app.ConectaLumoDev(url, szServidor, szUsuario, szClave, aSitios));
        const QString szPrimera = szClave;
        szClave.clear();
        AlAvisar(szMensaje);
        QVERIFY(!app.ConectaLumoDev(url, szServidor, szUsuario, szClave, aSitios));
        QCOMPARE(szMensaje, "Ya está conectado al servidor " + szServidor);
        QCOMPARE(szClave, szPrimera);
        GetGestorEnganchesClient()->GetEnganche(szServidor)->m_szClave = "0";        // unknown session
        QVERIFY(app.ConectaLumoDev(url, szServidor, szUsuario, szClave, aSitios));
        qDeleteAll(aSitios);
    }

    void actualizador()
    {
        VCClientApplication app;
        const QString szServidor = m_servidor.GetUrl();
        QVERIFY2(app.CompruebaVersionExe(szServidor), "no updater beside the program");

        const QDir carpeta(QCoreApplication::applicationDirPath() + "/Korlan-Refrey");
        QVERIFY(carpeta.mkpath("."));
        const auto limpia = qScopeGuard([carpeta] { QDir(carpeta).removeRecursively(); });
        QFile guion(carpeta.filePath("Refrey.sh"));
        QVERIFY(guion.open(QIODevice::WriteOnly));
        guion.write("#!/bin/sh\nprintf '%s\\n' \"$@\" > \"$(dirname \"$0\")/linea\"\nexit 1\n");
        guion.close();
        guion.setPermissions(guion.permissions() | QFile::ExeOwner);
        QVERIFY2(app.CompruebaVersionExe(szServidor), "nobody has said how to ask the server");

        QSettings settings("Korlan", "Pellow");
        for (auto const &par : QList<QPair<QString, QString>> {{"Box", "AA"}, {"Function", "BB"}, {"User", "CC"}, {"Password", "D"}})
            settings.setValue("VersionCheck/" + par.first, par.second);
        settings.sync();
        QSettings servidor(m_servidor.GetSenda("server.ini"), QSettings::IniFormat);
        for (auto const &par : QList<QPair<QString, QString>> {{"instance", "AA"}, {"function", "BB"}, {"user", "CC"}, {"password", "D"}, {"answer", "23.2"}})
            servidor.setValue("version/" + par.first, par.second);
        servidor.sync();
        QVERIFY(!app.CompruebaVersionExe(szServidor));
        QFile linea(carpeta.filePath("linea"));
        QVERIFY(linea.open(QIODevice::ReadOnly));
        const QStringList aszLinea = QString::fromUtf8(linea.readAll()).split('\n', Qt::SkipEmptyParts);
        QCOMPARE(aszLinea.at(1), QString("/verInst=23.2"));
        QCOMPARE(aszLinea.at(2), QString("/verPrev=23.1.3.16018"));
        QCOMPARE(aszLinea.at(3), "/exeFin=\"&quot;" + QCoreApplication::applicationFilePath()
                 + "&quot; /lt=&quot;Otro&quot; /loginTitle=&quot;\"Taller de Ana\"&quot; /li=&quot;&quot; /llo=&quot;en_GB&quot; krtl://ana@localhost/TIENDA\"");
        QCOMPARE(aszLinea.last(), QString("/atribCmd=cmd_noacc"));
    }
};

// Defines main(). The application gets these arguments.
#define QTEST_MAIN_CON(Clase, ...) \
    int main(int argc, char **argv) \
    { \
        const char *const aFijos[] = {argv[0], __VA_ARGS__}; \
        int nFijos = int(std::size(aFijos)); \
        QApplication app(nFijos, const_cast<char **>(aFijos)); \
        Clase prueba; \
        return QTest::qExec(&prueba, argc, argv); \
    }
QTEST_MAIN_CON(tst_VCApplicationMap, "/lt=Otro", "/loginTitle=\"Taller de Ana\"", "/li=", "/verde", "/llo=en_GB", "krtl://ana@localhost/TIENDA")
#include "tst_vcapplicationmap.moc"
