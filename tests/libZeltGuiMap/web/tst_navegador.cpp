/*
 * Tests the browser part with a real web engine against a small local server: navigation, links,
 * login, permissions, certificates, crashes, settings, proxy, downloads and cookies. A test
 * usually tells ServidorWeb what to serve, loads it in m_pWeb and reads the page's title, which
 * scripts in the page change to report what happened. The requests that the server recorded show
 * what the engine really sent. The engine works in other processes, so most results are polled.
 * The view is new for each test, but the server, the settings, the cookie jar and the download
 * manager are shared.
 */
#include "datosprueba.h"
#include "dialogosprueba.h"
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "protocol/sockets/vctcpblockingsocket.h"
#include "servidorweb.h"
#include "shell/vcapplicationmap.h"
#include "web/vccookiedlg.h"
#include "web/vccookiemodel.h"
#include "web/vcdownloadmanagerdlg.h"
#include "web/vcdownloadwidget.h"
#include "web/vcnetworkcookiejar.h"
#include "web/vcwebconfigdlg.h"
#include "web/vcwebfeaturepermissionbar.h"
#include "web/vcwebnetworkaccessmanager.h"
#include "web/vcwebsettings.h"
#include "web/vcwebview.h"
#include <QAbstractItemModelTester>
#include <QAction>
#include <QDockWidget>
#include <QLabel>
#include <QLineEdit>
#include <QMainWindow>
#include <QNetworkProxy>
#include <QNetworkReply>
#include <QSignalSpy>
#include <QTabWidget>
#include <QTableView>
#include <QTemporaryDir>
#include <QWebEngineProfile>
#include <QWebEngineSettings>
#include <QWebEngineView>
#include <QWindow>
#include <csignal>

using Jar = VCNetworkCookieJar;

class tst_Navegador : public QObject
{
    Q_OBJECT

    bool Carga(QUrl const &url)
    {
        // The spy has to exist before the load starts, or a quick end could be missed. The result
        // is true only if the page ended within 30 seconds and its last signal reported success.
        QSignalSpy fin(m_pWeb.get(), &VCWebView::loadFinished);
        m_pWeb->load(url);
        return fin.wait(30000) && fin.last().first().toBool();
    }
    // Returns before the script has run, so callers wait for its effect.
    void Ejecuta(QString const &szScript) { m_pWeb->GetEngineView()->page()->runJavaScript(szScript); }
    QByteArray CookiesEnviadas()
    {
        Carga(m_servidor.Sirve("/eco", "eco"));
        // Takes the header from the request that the server recorded, up to the end of its line.
        // Without a Cookie header the capture is empty.
        return QRegularExpression("Cookie: ([^\r]*)").match(m_servidor.m_peticiones["/eco"]).captured(1).toLatin1();
    }
    // Starts a download and returns its row in the manager, or null if none appears in 30 seconds.
    // A length above the size of the body announces more bytes than the server sends.
    VCDownloadWidget *Descarga(QByteArray const &baNombre, QByteArray const &baCuerpo, int nLongitud = -1)
    {
        VCDownloadManagerDlg const *pManager = VCWebView::GetDownloadManager();
        // The number of rows serves twice: it makes the path different for a new download, and its
        // growth shows that the row has arrived.
        const int nAntes = pManager->GetDescargas().size();
        const QByteArray baCabeceras = "Content-Type: application/pdf\r\nContent-Disposition: attachment; filename=\"" + baNombre + "\"\r\n";
        m_pWeb->load(m_servidor.Sirve("/baja" + QByteArray::number(nAntes), baCuerpo, baCabeceras, nLongitud));
        return QTest::qWaitFor([&] { return pManager->GetDescargas().size() > nAntes; }, 30000) ? pManager->GetDescargas().last() : nullptr;
    }
    static QByteArray Lee(QString const &szPath)
    {
        QFile fichero(szPath);
        // A missing file gives a text of its own, so it can't be mistaken for an empty one.
        return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : "(none)";
    }
    static Jar *ElJar() { return VCWebView::GetNetworkAccessManager()->GetCookieJar(); }
    static void Foto(QWidget *pWidget, char const *pszNombre) { Retrata(pWidget, pszNombre, 500); }

    // Members are destroyed in reverse order, so the view goes before the server and the
    // application object goes last.
    VCApplicationMap m_app {"Prueba"};
    ServidorWeb m_servidor;
    std::unique_ptr<VCWebView> m_pWeb;
    QString m_szEstado;

private slots:
    void initTestCase()
    {
        // The tests look for buttons and messages by their Spanish text.
        m_app.SetCurrentLocale(QLocale("es_ES"), false);
        connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput2, this, [this](QString const &szTexto) { m_szEstado = szTexto; });
        // The web engine reads the proxy's settings when it starts, but doesn't use the proxy for loopback addresses.
        VCWebSettings settings("proxy");
        settings.setValue("enabled", true);
        settings.setValue("type", 2);
        settings.setValue("hostName", "127.0.0.1");
        // The test server is also the proxy, which lets it answer for a host that doesn't exist.
        settings.setValue("port", m_servidor.serverPort());
    }
    void init()
    {
        m_pWeb = std::make_unique<VCWebView>(true);
        m_pWeb->resize(720, 300);
        m_pWeb->show();
    }
    void cleanup()
    {
        m_pWeb.reset();
        // Cleanup also runs after a failed check, so a test that turned this off can't leave it
        // off for the next one.
        m_servidor.m_bCierra = true;
    }

    void direcciones_data();
    void direcciones();
    void barraDeDirecciones();
    void enlaces_data();
    void enlaces();
    void altConLetraEnUnCampo();
    void ventanaEscrita();
    void paginaDemasiadoLarga();
    void autenticacion();
    void permiso();
    void certificadoMalo();
    void caidaDePagina();
    void configuracion();
    void proxySoloDelNavegador();
    void descargas();
    void descargaSinCarpetaElegida();
    void descargaCortada();
    void descargasDejanLosDocksEnSuVentana();
    void textosDeDescarga();
    void cookiesDePaginas();
    void reglasDeCookies_data();
    void reglasDeCookies();
    void ficheroDeCookies();
    void excepciones();
};

// The name of a row is the address as typed. One without a scheme gets http, including
// localhost:8080/a, where a plain QUrl would read "localhost" as the scheme.
void tst_Navegador::direcciones_data()
{
    QTest::addColumn<QString>("url");
    QTest::newRow("example.org/a?b") << "http://example.org/a?b";
    QTest::newRow("localhost:8080/a") << "http://localhost:8080/a";
    QTest::newRow("https://example.org") << "https://example.org";
    QTest::newRow("file:///tmp/a.html") << "file:///tmp/a.html";
    QTest::newRow("about:blank") << "about:blank";
}

void tst_Navegador::direcciones()
{
    QTEST(VCWebView::GeneraUrlOk(QTest::currentDataTag()).toString(), "url");
}

void tst_Navegador::barraDeDirecciones()
{
    // The script adds to the title, so the full title proves that the page was loaded and its
    // script ran.
    const QUrl url = m_servidor.Sirve("/hola", "<title>Hola</title><h1>Taller</h1><script>document.title += ' y adios'</script>");
    auto *pLinea = m_pWeb->findChild<QLineEdit *>();
    // Types the address without its scheme; the field shows the whole URL once the page is there.
    QTest::keyClicks(pLinea, url.authority() + url.path());
    QTest::keyClick(pLinea, Qt::Key_Return);
    QTRY_COMPARE_WITH_TIMEOUT(m_pWeb->title(), "Hola y adios", 30000);
    QTRY_COMPARE(pLinea->text(), url.toString());
    QVERIFY(m_pWeb->sourceCode().contains("<h1>Taller</h1>"));
    QCOMPARE(m_szEstado, "");

    QSignalSpy zoom(m_pWeb.get(), &VCWebView::zoomFactorChanged);
    for (QAction *pAction : m_pWeb->findChildren<QAction *>()) {
        if (pAction->text() == "Aumentar zoom")
            pAction->trigger();
    }
    // One signal, so a single action bears that text and it takes one step, from 1 to 1.1.
    QCOMPARE(zoom.size(), 1);
    QVERIFY(qAbs(zoom.first().first().toDouble() - 1.1) < 0.001);
    // Nothing is served at this path, so the load fails and the status text says so.
    QVERIFY(!Carga(m_servidor.Url("/nada")));
    QVERIFY(m_szEstado.startsWith("Error al cargar: "));
}

void tst_Navegador::enlaces_data()
{
    QTest::addColumn<int>("politica");
    QTest::addColumn<QByteArray>("destino");
    QTest::addColumn<bool>("delegado");
    QTest::newRow("followed") << int(VCWebView::DontDelegateLinks) << QByteArray("_self") << false;
    // The link leads to another page of the same server, and even so this policy delegates it.
    QTest::newRow("external") << int(VCWebView::DelegateExternalLinks) << QByteArray("_self") << true;
    QTest::newRow("new window, followed here") << int(VCWebView::DontDelegateLinks) << QByteArray("_blank") << false;
    QTest::newRow("new window, delegated") << int(VCWebView::DelegateAllLinks) << QByteArray("_blank") << true;
}

void tst_Navegador::enlaces()
{
    QFETCH(int, politica);
    QFETCH(QByteArray, destino);
    QFETCH(bool, delegado);
    const QUrl otra = m_servidor.Sirve("/otra", "<title>Otra</title>");
    m_pWeb->setLinkDelegationPolicy(politica);
    // The link fills the whole page, so a click in the middle always hits it.
    QVERIFY(Carga(m_servidor.Sirve("/una", "<title>Una</title><a href=/otra target=" + destino + " style='position:fixed;top:0;left:0;width:100%;height:100%'>ir</a>")));
    QSignalSpy pulsado(m_pWeb.get(), &VCWebView::linkClicked);
    // A page ignores clicks before its first frame.
    for (int n = 0; n < 60 && pulsado.isEmpty() && m_pWeb->url() != otra.toString(); n++) {
        // The engine's input goes to the focus proxy, not to the view around it.
        QTest::mouseClick(m_pWeb->GetWidgetPagina()->focusProxy(), Qt::LeftButton);
        QTest::qWait(300);
    }
    QTRY_COMPARE(m_pWeb->title(), delegado ? "Una" : "Otra");
    // value(0) of an empty spy gives an invalid QVariant and so an empty QUrl, which lets the same
    // line check that no link was reported.
    QCOMPARE(pulsado.value(0).value(0).toUrl(), delegado ? otra : QUrl());
}

// Alt with a letter has to reach the page's field and not be taken by the widgets around it.
void tst_Navegador::altConLetraEnUnCampo()
{
    QVERIFY(Carga(m_servidor.Sirve("/alt", "<title>Una</title><input id=c onkeydown='if (event.altKey) document.title = event.key'>")));
    QWidget *pPagina = m_pWeb->GetWidgetPagina()->focusProxy();
    pPagina->setFocus();
    Ejecuta("c.focus()");
    // The engine sets this attribute when an editable field has the focus. The script runs later
    // than the call, and a key sent too early would miss the field.
    QTRY_VERIFY(pPagina->testAttribute(Qt::WA_InputMethodEnabled));
    QTest::keyClick(pPagina, 'k', Qt::AltModifier);
    QTRY_COMPARE(m_pWeb->title(), "k");
}

// A window without an address: a page writes its content.
void tst_Navegador::ventanaEscrita()
{
    // The page opens its window without a click, which the engine blocks unless this is set.
    m_pWeb->GetEngineView()->settings()->setAttribute(QWebEngineSettings::JavascriptCanOpenWindows, true);
    QVERIFY(Carga(m_servidor.Sirve("/una", "<title>Una</title><script>var v = open(''); v.document.write('<title>Factura</title>1');"
                                           "v.document.close();</script>")));
    // The new window's view hangs below the page widget, so finding it there tells that it exists,
    // and null tells that it has gone.
    const auto escrita = [this] { return m_pWeb->GetWidgetPagina()->findChild<QWebEngineView *>(); };
    QTRY_VERIFY(escrita() && escrita()->isVisible() && escrita()->windowTitle() == "Factura");
    QCOMPARE(m_pWeb->title(), "Una");
    Ejecuta("v.close()");
    QTRY_VERIFY(!escrita());
}

// If a page is too long, the previous one doesn't stay: it belongs to another record.
void tst_Navegador::paginaDemasiadoLarga()
{
    QSignalSpy cargada(m_pWeb.get(), &VCWebView::loadFinished);
    for (const bool bCabe : {true, false, true}) {
        // The engine turns the text into a percent-encoded data URL, limited to 2 MB. Each ñ
        // becomes six characters (%C3%B1), so 400000 of them take 2.4 MB, although they are only
        // 800 kB in UTF-8.
        m_pWeb->setHtml("<title>Una</title>" + QString(bCabe ? 1 : 400000, QChar(u'ñ')));
        QVERIFY(cargada.wait(30000));
        QTRY_COMPARE(m_pWeb->title() == "Una", bCabe);
        QCOMPARE(cargada.last().first().toBool(), bCabe);
        QCOMPARE(m_szEstado.startsWith("Error al cargar: "), !bCabe);
    }
    // One end of load for each call, also for the page that didn't fit.
    QCOMPARE(cargada.size(), 3);
    for (char const *pszHtml : {"", "<title>Una</title>"}) {
        m_pWeb->setHtml(pszHtml);
        QVERIFY(cargada.wait(30000));
    }
    m_pWeb->back();                                          // back to the empty page
    QVERIFY(cargada.wait(30000) && cargada.last().first().toBool());
}

void tst_Navegador::autenticacion()
{
    const QUrl url = m_servidor.Sirve("/privada", "no", "WWW-Authenticate: Basic realm=\"R\"\r\n", -1, "401 Unauthorized");
    // Set before the load, because the dialog opens while Carga is waiting. By then the server has
    // refused the first request, so the page can be replaced with one that lets the second
    // through.
    AlAbrirDialogo([this](QWidget *pDialogo) {
        m_servidor.Sirve("/privada", "sí");
        pDialogo->findChildren<QLineEdit *>().at(0)->setText("ana");
        pDialogo->findChildren<QLineEdit *>().at(1)->setText("clave");
        Boton(pDialogo, "Conectar")->click();
    });
    QVERIFY(Carga(url));
    QVERIFY(m_servidor.m_peticiones["/privada"].contains("Authorization: Basic " + QByteArray("ana:clave").toBase64()));
    // The key keeps user, host, port and realm, and drops the password, path, query and fragment.
    QCOMPARE(VCWebView::authenticationKey(QUrl("http://u:p@h:81/a?b#c"), "R"), "auth:http://u@h:81#R");
}

void tst_Navegador::permiso()
{
    QVERIFY(Carga(m_servidor.Sirve("/mapa", "<h1>Mapa</h1>")));
    Ejecuta("Notification.requestPermission().then(r => document.title = r)");
    VCWebFeaturePermissionBar *pBarra = nullptr;
    // The assignment is repeated with each poll until the bar exists, and leaves the pointer ready
    // for use.
    QTRY_VERIFY_WITH_TIMEOUT((pBarra = m_pWeb->findChild<VCWebFeaturePermissionBar *>()), 30000);
    QCOMPARE(pBarra->findChild<QLabel *>()->text(), "127.0.0.1 quiere usar notificaciones de escritorio.");
    Foto(m_pWeb.get(), "VCWebView");
    Boton(pBarra, "Denegar")->click();
    // The page's promise gets the answer and writes it in the title; by then the bar has gone.
    QTRY_COMPARE(m_pWeb->title(), "denied");
    QVERIFY(!m_pWeb->findChild<VCWebFeaturePermissionBar *>());
}

void tst_Navegador::certificadoMalo()
{
    ServidorWeb impostor;
    impostor.m_baPem = Lee(DatosPrueba("libZeltBasica/protocol/data/servidor_uno.pem"));
    const QUrl url = impostor.Sirve("/banco", "<title>Banco</title>");
    QVERIFY(!Carga(url));
    // The connection ended before any HTTP request, so not even the path was sent.
    QVERIFY(impostor.m_peticiones.isEmpty());

    QNetworkAccessManager credulo;                           // a client that doesn't check certificates gets a reply
    credulo.get(QNetworkRequest(url))->ignoreSslErrors();
    // Shows that the server does answer, so the empty list above was due to the engine's refusal.
    QTRY_VERIFY(!impostor.m_peticiones.isEmpty());
}

void tst_Navegador::caidaDePagina()
{
    const QUrl url = m_servidor.Sirve("/fragil", "<p>aquí</p>");
    QVERIFY(Carga(url));
    // A second view, to see that it survives the death of the first one's process.
    VCWebView otra(false);
    otra.setHtml("<title>Sigo</title>");
    QTRY_COMPARE_WITH_TIMEOUT(otra.title(), "Sigo", 30000);

    const qint64 nProceso = m_pWeb->GetEngineView()->page()->renderProcessPid();
    // kill() with 0 or a negative number would signal whole groups of processes, and 1 is the
    // system's first.
    QVERIFY(nProceso > 1);
    kill(pid_t(nProceso), SIGKILL);
    // Asked right after the kill, the source comes back empty instead of waiting for a process
    // that can't reply.
    QCOMPARE(m_pWeb->sourceCode(), "");
    QTRY_VERIFY(m_szEstado.startsWith("Error al cargar: "));
    QVERIFY(otra.sourceCode().contains("Sigo"));
    // The same view can load again after the crash.
    QVERIFY(Carga(url));
}

void tst_Navegador::configuracion()
{
    const QUrl url = m_servidor.Sirve("/script", "<title>Sin</title><script>document.title = 'Con'</script>");
    // The box is a toggle: the first round turns Javascript off and the title stays "Sin"; the
    // second turns it on again and the script writes "Con".
    for (QString szTitulo : {"Sin", "Con"}) {
        VCWebConfigDlg dlg(url);
        dlg.show();
        Boton(&dlg, "Usar página actual")->click();
        Foto(&dlg, "VCWebConfigDlg");
        dlg.findChild<QTabWidget *>()->setCurrentIndex(2);
        Foto(&dlg, "VCWebConfigDlg_privacidad");
        Boton(&dlg, "Javascript permitido")->click();
        Boton(&dlg, "Aceptar")->click();
        QTest::qWait(50);                                    // the engine applies its settings from a timer
        QVERIFY(Carga(url));
        QTRY_COMPARE(m_pWeb->title(), szTitulo);
    }
    QCOMPARE(VCWebView::m_urlHome, url);
    // The policy is stored as the name of its value, not as a number.
    QCOMPARE(VCWebSettings("cookies").value("acceptCookies"), "AcceptOnlyFromSitesNavigatedTo");
}

void tst_Navegador::proxySoloDelNavegador()
{
    // A browser asks a proxy for the complete URL, so that is the path to serve. Names under
    // .invalid never resolve, so the page can only come through the proxy.
    m_servidor.Sirve("http://lejos.invalid/", "<title>Lejos</title>");
    QVERIFY(Carga(QUrl("http://lejos.invalid/")));
    VCNetworkAccessManager red;
    // The application's other connections must not inherit the browser's proxy: neither its
    // network manager nor its sockets.
    const QList<QNetworkProxy> deLaRed = red.proxyFactory()->queryProxy(QNetworkProxyQuery(QUrl("http://lejos.invalid/")));
    QVERIFY(deLaRed.first().port() != m_servidor.serverPort());
    QCOMPARE(VCTcpBlockingSocket().proxy().type(), QNetworkProxy::NoProxy);
}

void tst_Navegador::descargas()
{
    const QTemporaryDir raiz;
    const QDir carpeta(raiz.filePath("descargas"));
    VCWebSettings("downloadmanager").setValue("downloadDirectory", carpeta.path());
    carpeta.mkpath(".");
    EscribeFichero(carpeta.filePath("factura.pdf"), "mía");
    // The first name is already taken, so the new file becomes "factura (1).pdf" and the old one
    // keeps its content. The second tries to leave the folder and has to end up inside it.
    for (char const *pszNombre : {"factura.pdf", "../fuera.pdf"}) {
        VCDownloadWidget const *pDescarga = Descarga(pszNombre, "nueva");
        QVERIFY(pDescarga);
        QTRY_VERIFY(pDescarga->downloadedSuccessfully());
        QCOMPARE(pDescarga->GetFichero().dir(), carpeta);
        QCOMPARE(Lee(pDescarga->GetFichero().filePath()), "nueva");
    }
    QCOMPARE(Lee(carpeta.filePath("factura.pdf")), "mía");
    QCOMPARE(Lee(carpeta.filePath("factura (1).pdf")), "nueva");

    // The server now keeps the connection open, so the download below stays halfway instead of
    // being cut.
    m_servidor.m_bCierra = false;
    // The window of downloads also works while a modal form is open.
    QDialog formulario;
    formulario.setModal(true);
    formulario.show();
    // Sends 2 MB of the 5 MB announced.
    VCDownloadWidget *pLarga = Descarga("catalogo.pdf", QByteArray(2 << 20, 'x'), 5 << 20);
    QTRY_VERIFY(pLarga->GetInfo().contains(" de 5 MB"));
    VCDownloadManagerDlg *pManager = VCWebView::GetDownloadManager();
    Foto(pManager, "VCDownloadManagerDlg");
    pManager->save();
    QCOMPARE(VCDownloadManagerDlg().GetDescargas().size(), 2);       // the next start lists only completed downloads
    QAbstractButton const *pLimpiar = Boton(pManager, "Limpiar");
    // The click goes to the native window, so Qt applies the modal form's block as it would for a
    // real one. Sent straight to the button, it would arrive in any case.
    QTest::mouseClick(pManager->windowHandle(), Qt::LeftButton, {}, pLimpiar->mapTo(pManager, pLimpiar->rect().center()));
    // Cleaning removes the finished rows and leaves the one in progress.
    QTRY_COMPARE(pManager->GetDescargas(), QList<VCDownloadWidget *>({pLarga}));

    Boton(pLarga, "Parar")->click();
    QVERIFY(!pLarga->downloadedSuccessfully());
    // Stopping also removes the partial file.
    QTRY_COMPARE(carpeta.entryList({"catalogo*"}), QStringList());
    Boton(pManager, "Limpiar")->click();
    QCOMPARE(pManager->findChild<QLabel *>("itemCount")->text(), "0 Descargas");
}

void tst_Navegador::descargaSinCarpetaElegida()
{
    const QTemporaryDir raiz;
    const QDir carpeta(raiz.filePath("descargas"));
    carpeta.mkpath(".");
    // Without a chosen folder the downloads go to the profile's own path, set below.
    VCWebSettings("downloadmanager").remove("downloadDirectory");
    QWebEngineProfile::defaultProfile()->setDownloadPath(carpeta.path());
    // The first name loses its path and its leading dot. The repeated one gets its number before
    // the whole suffix: "copia (1).tar.gz", not "copia.tar (1).gz".
    for (char const *pszNombre : {"../.profile", "copia.tar.gz", "copia.tar.gz"}) {
        VCDownloadWidget const *pDescarga = Descarga(pszNombre, "nueva");
        QVERIFY(pDescarga);
        QTRY_VERIFY(pDescarga->downloadedSuccessfully());
    }
    QCOMPARE(carpeta.entryList(QDir::Files | QDir::Hidden), QStringList({"copia (1).tar.gz", "copia.tar.gz", "profile"}));
    // Looks for hidden files too, or a .profile written one level up would go unnoticed.
    QCOMPARE(QDir(raiz.path()).entryList(QDir::Files | QDir::Hidden), QStringList());
}

void tst_Navegador::descargaCortada()
{
    const QTemporaryDir carpeta;
    VCWebSettings("downloadmanager").setValue("downloadDirectory", carpeta.path());
    // The connection closes after 3000 of 9000 bytes, so the download can't complete and its
    // partial file has to go.
    VCDownloadWidget const *pDescarga = Descarga("copia.pdf", QByteArray(3000, 'x'), 9000);
    QVERIFY(pDescarga);
    QTRY_COMPARE(pDescarga->GetInfo(), "Download interrupted");
    QVERIFY(!pDescarga->downloadedSuccessfully());
    QCOMPARE(VCWebView::GetDownloadManager()->GetDescargas().last(), pDescarga);     // a single row for all attempts
    QTRY_COMPARE(QDir(carpeta.path()).entryList(QDir::Files), QStringList());
    // The manager is shared, so its window would otherwise stay open during the next tests.
    VCWebView::GetDownloadManager()->hide();
}

// The window of downloads must not give the docks native windows. On a real screen they would then be saved as hidden.
void tst_Navegador::descargasDejanLosDocksEnSuVentana()
{
    QMainWindow ventana;
    ventana.addDockWidget(Qt::LeftDockWidgetArea, new QDockWidget("Solucion", &ventana));
    ventana.show();
    VCDownloadManagerDlg descargas(&ventana);
    descargas.Muestra();
    // A dock without a native window of its own has no window handle.
    QVERIFY(!ventana.findChild<QDockWidget *>()->windowHandle());
}

void tst_Navegador::textosDeDescarga()
{
    // A total of 0 is unknown and shown as "?". 1023 is the last amount given in bytes; the third
    // argument is the time in milliseconds.
    QCOMPARE(VCDownloadWidget::GetTextoProgreso(1023, 0, 1000), "1023 bytes de ? (1023 bytes/segs) ");
    // 150 kB remain at 1 kB per second: 150 seconds, shown as 2 whole minutes.
    QCOMPARE(VCDownloadWidget::GetTextoProgreso(1024, 1024 * 151, 1000), "1 kB de 151 kB (1 kB/segs) - 2 minutos restante");
    // 5 GB in 5 seconds are 1024 MB per second, and large amounts stay in MB. The one byte left
    // takes far less than a second but is shown as 1. The ll suffix is needed because 5 << 30
    // doesn't fit in an int.
    QCOMPARE(VCDownloadWidget::GetTextoProgreso(5ll << 30, (5ll << 30) + 1, 5000), "5120 MB de 5120 MB (1024 MB/segs) - 1 segundos restante");
}

// The dialogs show and control the cookies that pages really get.
void tst_Navegador::cookiesDePaginas()
{
    const QUrl url = m_servidor.Sirve("/entra", "hola", "Content-Type: text/html\r\nSet-Cookie: sesion=1; Max-Age=31536000\r\n");
    QVERIFY(Carga(url));
    QCOMPARE(CookiesEnviadas(), "sesion=1");
    VCCookieDlg dlg(ElJar());
    dlg.show();
    auto *pTabla = dlg.findChild<QTableView *>();
    QTRY_COMPARE(pTabla->model()->rowCount(), 1);
    pTabla->selectRow(0);
    Foto(&dlg, "VCCookieDlg");
    Boton(&dlg, "Borrar la seleccionada")->click();
    QVERIFY(!Boton(&dlg, "Borrar todas")->isEnabled());
    QCOMPARE(CookiesEnviadas(), "");

    ElJar()->setBlockedCookies({"127.0.0.1"});
    QVERIFY(Carga(url));
    // Unblocked before asking, so that an empty answer means that the cookie was never stored, not
    // just that it was held back.
    ElJar()->setBlockedCookies({});
    QCOMPARE(CookiesEnviadas(), "");

    // The cookie is still accepted and sent, but loses its year of life and becomes a session
    // cookie.
    ElJar()->setKeepPolicy(Jar::KeepUntilExit);
    QVERIFY(Carga(url));
    QCOMPARE(CookiesEnviadas(), "sesion=1");
    // The jar learns of the engine's cookies later than the page ends, hence the wait.
    QTRY_COMPARE(ElJar()->GetCookies().size(), 1);
    QVERIFY(ElJar()->GetCookies().first().isSessionCookie());
    // The jar is shared by all the views, so its policy and content are put back.
    ElJar()->setKeepPolicy(Jar::KeepUntilExpire);
    ElJar()->clear();
}

void tst_Navegador::reglasDeCookies_data()
{
    QTest::addColumn<Jar::AcceptPolicy>("aceptar");
    QTest::addColumn<QString>("host");
    QTest::addColumn<QByteArray>("cookie");
    // Days that the cookie will live: -1 if the jar refuses it, 0 if it lasts for the session.
    QTest::addColumn<int>("dias");
    const QByteArray baAnual = "a=1; Max-Age=31536000";
    // 31536000 seconds are 365 days, which the time limit cuts to 90.
    QTest::newRow("cut to the limit") << Jar::AcceptAlways << "otro.org" << baAnual << 90;
    QTest::newRow("blocked") << Jar::AcceptAlways << "malo.org" << baAnual << -1;
    QTest::newRow("below a blocked one") << Jar::AcceptAlways << "www.malo.org" << QByteArray("a=1") << 0;
    QTest::newRow("never") << Jar::AcceptNever << "otro.org" << baAnual << -1;
    QTest::newRow("never, but allowed") << Jar::AcceptNever << "bueno.org" << baAnual << 90;
    QTest::newRow("never, but for the session") << Jar::AcceptNever << "breve.org" << baAnual << 0;
    QTest::newRow("foreign domain") << Jar::AcceptOnlyFromSitesNavigatedTo << "otro.org" << QByteArray("a=1; Domain=x.org") << -1;
    QTest::newRow("foreign domain, always") << Jar::AcceptAlways << "otro.org" << QByteArray("a=1; Domain=x.org") << 0;
}

void tst_Navegador::reglasDeCookies()
{
    QFETCH(Jar::AcceptPolicy, aceptar);
    QFETCH(QString, host);
    QFETCH(QByteArray, cookie);
    // Starts without cookies saved by another test, as the check below reads the first one in the
    // jar.
    QFile::remove(Jar::GetPathFichero());
    Jar jar;
    jar.setAcceptPolicy(aceptar);
    jar.setKeepPolicy(Jar::KeepUntilTimeLimit);
    // The names are given out of order on purpose of the check: malo.org has to be found although
    // it comes after zeta.org.
    jar.setBlockedCookies({"zeta.org", "malo.org"});
    jar.setAllowedCookies({"bueno.org"});
    jar.setAllowForSessionCookies({"breve.org"});
    const bool bTomada = jar.setCookiesFromUrl(QNetworkCookie::parseCookies(cookie), QUrl("http://" + host));
    // A session cookie has no valid expiration date, and secsTo() then returns 0, which gives 0
    // days. Rounding absorbs the moment that passes between storing and asking.
    QTEST(bTomada ? qRound(QDateTime::currentDateTime().secsTo(jar.GetCookies().first().expirationDate()) / 86400.0) : -1, "dias");
}

void tst_Navegador::ficheroDeCookies()
{
    QFile::remove(Jar::GetPathFichero());
    const QUrl url("http://example.org/");
    {
        // The block destroys this jar before the file is read, so the second jar knows only what
        // was saved.
        Jar jar;
        jar.setBlockedCookies({"malo.org"});
        jar.setCookiesFromUrl(QNetworkCookie::parseCookies("dura=1; Max-Age=1000\npasa=2"), url);
    }
    // The mask covers the permissions of group and others; only the owner may have any.
    QCOMPARE(QFile::permissions(Jar::GetPathFichero()) & 0xff, QFile::Permissions());
    QVERIFY(Lee(Jar::GetPathFichero()).contains("dura"));
    Jar jar;
    jar.loadSettings();
    // Only "dura" comes back; "pasa" has no Max-Age, so it ends with its session.
    QCOMPARE(jar.cookiesForUrl(url).size(), 1);
    QCOMPARE(jar.blockedCookies(), QStringList {"malo.org"});
}

void tst_Navegador::excepciones()
{
    Jar jar;
    jar.setAllowedCookies({"a.org", "b.com"});
    jar.setBlockedCookies({"c.org", "d.com"});
    VCCookieExceptionsDlg dlg(&jar);
    dlg.show();
    // Checks that the model stays consistent while rows are added and removed below.
    const QAbstractItemModelTester tester(dlg.findChild<VCCookieExceptionsModel *>());
    const QList<QLineEdit *> lineas = dlg.findChildren<QLineEdit *>();
    lineas.first()->setText("e.org");
    Boton(&dlg, "Permitir en esta sesión")->click();
    QCOMPARE(jar.allowForSessionCookies(), QStringList {"e.org"});
    Foto(&dlg, "VCCookieExceptionsDlg");
    // The last field filters the list. With ".org" in it, deleting all takes only the rows shown,
    // a.org, c.org and e.org, and the two .com entries stay.
    lineas.last()->setText(".org");
    Boton(&dlg, "Borrar todas")->click();
    QCOMPARE(jar.allowedCookies() + jar.blockedCookies() + jar.allowForSessionCookies(), (QStringList {"b.com", "d.com"}));
}

QTEST_MAIN(tst_Navegador)
#include "tst_navegador.moc"
