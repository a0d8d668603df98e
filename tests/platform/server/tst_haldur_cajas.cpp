/*
 * Runs one server for the whole test and plays two developers, ana and luis, who edit the solution
 * Taller, and a user, eva, who opens it. The slots run in the order of their declaration, and
 * later ones build on what earlier ones left: guardaYLee creates the solution and its data box,
 * directorio adds the application box, and despliega deploys both. Developers work through the
 * estibador, programs through a VCGestorEnganchesClient of their own and AbreAplicacion. A slot
 * that is added or moved must leave the names, locks and objects that the next ones expect.
 */
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "flujo.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjeto.h"
#include "platform/server/sesionesviejas.h"
#include "protocol/cargaskrtl.h"
#include "protocol/llamadaremota.h"
#include "protocol/remotorun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/users/vuser.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include <QTcpSocket>

// Two developers edit boxes on the server. These are then deployed and opened.
class tst_HaldurCajas : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void guardaYLee();
    void bloqueos();
    void reparaBloqueos();
    void bloqueosAbandonados();
    void directorio();
    void despliega();
    void abre();
    void versiones();
    void derechoQuitado();
    void borradaMientrasLlega();
    void cleanupTestCase();

private:
    QString Entra(QString const &szHost, QString const &szUsuario);
    // Returns false if the call fails. nEnCache is the m_nHistoria of the box that the client
    // already holds, or 0 if it holds none. The files received are added to adjuntos, which isn't
    // cleared first.
    bool AbreAplicacion(QString const &szClave, int nCodigo, int nEnCache, VCInstanciaApp &instancia,
                        VCMapCajaAplicacion &caja, QMap<QString, QByteArray> &adjuntos, bool bNueva = true);

    ServidorPrueba m_servidor;
    // Becomes HOME in initTestCase. Backups of unsaved changes are looked for below it, in
    // Korlan/cajas.
    QTemporaryDir m_dir;
    // Both point to the solution Taller, but through different sessions. A lock taken through one
    // is therefore foreign to the other.
    VCSitio *m_pDeAna = nullptr;
    VCSitio *m_pDeLuis = nullptr;
    // Ana's copy of the data box. It lives through several slots, so its name and number of tables
    // at the end of one are the start of the next. Luis works on local copies, loaded by its
    // m_szID.
    VCMapCajaDatos *m_pDatos = nullptr;
    QString m_szAplicacion;
};

// Logs a developer in. The two use different names of the server (szHost), because the
// registry keeps one session for each address.
QString tst_HaldurCajas::Entra(QString const &szHost, QString const &szUsuario)
{
    const QString szUrl = QStringLiteral("krtl://%1:%2").arg(szHost).arg(m_servidor.m_nPuerto);
    QString szClave;
    QList<VCSitio *> sitios;
    // QVERIFY can't be used in a function that returns a value, so a failed login ends the whole
    // program. Without the two sessions no later slot could work.
    if (GetGestorEnganchesClient()->RemotoDevConectar(szUrl, szUsuario, QString(), szClave, sitios, nullptr) != 0)
        qFatal("no login");
    // bloqueos relies on this step when it asks GetSitioRemoto for Taller by the same address.
    GetEstibador()->AddSitios(sitios);
    return szUrl;
}

void tst_HaldurCajas::initTestCase()
{
    // This comes first, so that files written below HOME land in the temporary directory and not
    // in the real one.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--admin"}), 0);
    QVERIFY(m_servidor.Empieza());
}

void tst_HaldurCajas::guardaYLee()
{
    const QString szUrl = Entra("127.0.0.1", "ana");
    m_pDeAna = GetEstibador()->NewSitioRemoto(szUrl, "Taller", false, QString());
    QVERIFY(m_pDeAna);
    m_pDatos = GetEstibador()->NewCajaDatos(m_pDeAna);
    m_pDatos->m_szNombre = "Datos";
    m_pDatos->m_szAlias = "DATOS";
    m_pDatos->NewObjeto(EMITipoMapObjeto::Tabla);
    // The second argument says whether the lock is given back after saving. With false Ana can
    // save again at once, and with true others can lock the box, as bloqueos shows.
    QVERIFY(GetEstibador()->SaveCaja(m_pDatos, false));
    QVERIFY(!m_pDatos->IsModified());
    // m_nHistoria grows by one with each save: 1 here and 2 after the next one.
    QCOMPARE(m_pDatos->m_nHistoria, 1);
    QCOMPARE(m_pDeAna->m_nBuild, 1);
    QVERIFY(GetEstibador()->SaveCaja(m_pDatos, true));
    QCOMPARE(m_pDatos->m_nHistoria, 2);

    // A fresh object shows what the server has stored. m_pDatos would only show what is in memory.
    VCMapCajaDatos leida;
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerencia(m_pDeAna, m_pDatos->m_szID, QString(), &leida, nullptr));
    QCOMPARE(leida.m_szNombre, QStringLiteral("Datos"));
    QCOMPARE(leida.GetNumeroObjetos(EMITipoMapObjeto::Tabla), 1);
    // An ID that is really a path, here two folders up to server.db, must not load anything.
    QVERIFY(!GetEstibador()->LoadCajaDatosSinHerencia(m_pDeAna, "../../server.db", QString(), &leida, nullptr));
}

void tst_HaldurCajas::bloqueos()
{
    Entra("localhost", "luis");
    m_pDeLuis = GetEstibador()->GetSitioRemoto(QStringLiteral("krtl://localhost:%1").arg(m_servidor.m_nPuerto), "Taller");
    QVERIFY(m_pDeLuis);
    VCMapCajaDatos deLuis;
    // Luis reads the box before Ana changes it. His copy is therefore out of date when he gets the
    // lock below, and that is what sets bReleida.
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerencia(m_pDeLuis, m_pDatos->m_szID, QString(), &deLuis, nullptr));
    bool bReleida = false;
    // The second argument allows taking over an abandoned lock, see bloqueosAbandonados. bReleida
    // reports whether the box had to be read again to bring this copy up to date.
    QVERIFY(GetEstibador()->BloquearCaja(m_pDatos, false, bReleida));
    QVERIFY(!bReleida);
    QVERIFY(!GetEstibador()->BloquearCaja(&deLuis, false, bReleida));        // ana has locked it
    // Without the lock Luis can neither save the box nor delete the solution that contains it.
    QVERIFY(!GetEstibador()->SaveCaja(&deLuis, false));
    QVERIFY(!GetEstibador()->DeleteSitio(m_pDeLuis));
    m_pDatos->m_szNombre = "Datos nuevos";
    QVERIFY(GetEstibador()->SaveCaja(m_pDatos, true));
    QVERIFY(GetEstibador()->BloquearCaja(&deLuis, false, bReleida));
    QVERIFY(bReleida);                       // the server had a newer version
    QCOMPARE(deLuis.m_szNombre, QStringLiteral("Datos nuevos"));
    // Ana's copy learns of the new lock by this refresh, so it must come before GetUsuarioBloqueo.
    QVERIFY(GetEstibador()->RefrescarDrafton(m_pDeAna));
    QCOMPARE(m_pDatos->GetUsuarioBloqueo(), QStringLiteral("luis"));
    QVERIFY(GetEstibador()->DesbloquearCaja(&deLuis));
    QVERIFY(GetEstibador()->DesbloquearCaja(&deLuis));                       // unlocking it twice is no error
}

// Ana has lost her lock with her session, and Luis has saved the box before she came back.
void tst_HaldurCajas::reparaBloqueos()
{
    bool bReleida = false;
    VCMapCajaDatos deLuis, otraDeAna;
    QVERIFY(GetEstibador()->BloquearCaja(m_pDatos, false, bReleida));
    // This table is never saved by her: m_pDatos now has 2 tables, while the server still has 1.
    // The counts below tell the two versions apart.
    m_pDatos->NewObjeto(EMITipoMapObjeto::Tabla);
    // The lock is released through a second copy in Ana's own session. m_pDatos takes no part in
    // that and keeps its unsaved table, as if the session had been lost.
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerencia(m_pDeAna, m_pDatos->m_szID, QString(), &otraDeAna, nullptr));
    QVERIFY(GetEstibador()->DesbloquearCaja(&otraDeAna));
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerencia(m_pDeLuis, m_pDatos->m_szID, QString(), &deLuis, nullptr));
    QVERIFY(GetEstibador()->BloquearCaja(&deLuis, false, bReleida));
    deLuis.m_szNombre = "De Luis";
    QVERIFY(GetEstibador()->SaveCaja(&deLuis, true));

    const QString szCopia = m_dir.filePath("Korlan/cajas/" + m_pDatos->m_szID + ".bak");
    // A folder with the name of the file to be written makes the backup fail. mkpath also creates
    // the folders above it, and these stay when rmdir removes the last one.
    QVERIFY(QDir().mkpath(szCopia + ".new"));                                // without a backup her changes aren't replaced
    QVERIFY(!GetEstibador()->RepararBloqueosCajas(m_pDeAna->m_szServidor));
    // The failed repair has left her work alone: 1 saved table and 1 unsaved table.
    QCOMPARE(m_pDatos->GetNumeroObjetos(EMITipoMapObjeto::Tabla), 2);
    QVERIFY(QDir().rmdir(szCopia + ".new"));
    QVERIFY(GetEstibador()->RepararBloqueosCajas(m_pDeAna->m_szServidor));
    // The repair takes the lock again and replaces her version by the one on the server, which has
    // Luis's name and 1 table. Her 2 tables are now only in the backup.
    QVERIFY(m_pDatos->m_bBloqueada);
    QCOMPARE(m_pDatos->m_szNombre, QStringLiteral("De Luis"));
    QCOMPARE(m_pDatos->GetNumeroObjetos(EMITipoMapObjeto::Tabla), 1);
    QFile cambios(szCopia);
    QVERIFY(cambios.open(QIODevice::ReadOnly));                              // backup of Ana's changes
    VCFlujo flujo(&cambios);
    VCMapCajaDatos rescatada;
    QVERIFY(rescatada.LoadBinary(flujo));
    QCOMPARE(rescatada.GetNumeroObjetos(EMITipoMapObjeto::Tabla), 2);
    // despliega expects this name in the output of the server. Saving with true also gives back
    // the lock that the repair has taken. The backup file stays, because bloqueosAbandonados needs
    // an older one.
    m_pDatos->m_szNombre = "Datos nuevos";
    QVERIFY(GetEstibador()->SaveCaja(m_pDatos, true));
}

void tst_HaldurCajas::bloqueosAbandonados()
{
    VCMapCajaDatos deLuis;
    bool bReleida = false;
    QVERIFY(GetEstibador()->LoadCajaDatosSinHerencia(m_pDeLuis, m_pDatos->m_szID, QString(), &deLuis, nullptr));
    QVERIFY(GetEstibador()->BloquearCaja(m_pDatos, false, bReleida));
    // Asking to take over isn't enough: as long as Ana's session is active, Luis is refused even
    // with true.
    QVERIFY(!EstaBloqueoAbandonado(&deLuis) && !GetEstibador()->BloquearCaja(&deLuis, true, bReleida));

    QVERIFY(Enmudece(m_servidor, 200));
    // An abandoned lock isn't taken by accident. With false the call still fails, and only the
    // next one, with true, succeeds.
    QVERIFY(EstaBloqueoAbandonado(&deLuis) && !GetEstibador()->BloquearCaja(&deLuis, false, bReleida));
    QVERIFY(GetEstibador()->BloquearCaja(&deLuis, true, bReleida));
    // Ana's copy hasn't been refreshed yet, so it is the server that must refuse to save over
    // Luis's lock.
    QVERIFY(!GetEstibador()->SaveCaja(m_pDatos, false));
    // Gives her an unsaved change, so that the refresh has something to back up.
    m_pDatos->NewObjeto(EMITipoMapObjeto::Tabla);
    const QString szCopia = m_dir.filePath("Korlan/cajas/" + m_pDatos->m_szID + ".bak");
    QFile anterior(szCopia);                                                 // backup that nobody has looked at yet
    // Opened before the refresh, this handle still reads the old contents after the file has been
    // renamed.
    QVERIFY(anterior.open(QIODevice::ReadOnly));
    GetEstibador()->RefrescarDrafton(m_pDeAna);                              // called each minute
    // The new backup takes the plain name and the older one moves aside: chopped(4) removes
    // ".bak", so "x.bak" becomes "x.1.bak".
    QFile apartada(szCopia.chopped(4) + ".1.bak");
    QVERIFY(!m_pDatos->m_bBloqueada && QFile::exists(szCopia) && apartada.open(QIODevice::ReadOnly));
    QCOMPARE(apartada.readAll(), anterior.readAll());
    QCOMPARE(m_pDatos->GetUsuarioBloqueo(), QStringLiteral("luis"));

    QString szClave;                         // any command of luis keeps his lock
    // Enmudece would make Luis's lock abandoned too, if he didn't send a command with his key
    // afterwards. Ana then tries in vain to take it over.
    QVERIFY(Enmudece(m_servidor, 200) && GetGestorEnganchesClient()->GetClave(m_pDeLuis->m_szServidor, szClave));
    QVERIFY(GetGestorEnganchesClient()->RemotoDevEsValidoEnganche(m_pDeLuis->m_szServidor, "luis", szClave));
    QVERIFY(!EstaBloqueoAbandonado(m_pDatos) && !GetEstibador()->BloquearCaja(m_pDatos, true, bReleida));
    QVERIFY(GetEstibador()->DesbloquearCaja(&deLuis) && GetEstibador()->DesbloquearCaja(m_pDatos));
}

void tst_HaldurCajas::directorio()
{
    VCMapCajaAplicacion *pAplicacion = GetEstibador()->NewCajaAplicacion(m_pDeAna);
    pAplicacion->m_szNombre = "Taller";
    // The three lists run in parallel: index 0 of each describes the same inherited box. This
    // inheritance is why the server later refuses to remove DATOS.
    pAplicacion->m_aIDCajasHeredadas = QStringList {m_pDatos->m_szID};
    pAplicacion->m_aNombresCajasHeredadas = QStringList {"Datos"};
    pAplicacion->m_aVersionesCajasHeredadas = QStringList {""};
    VCMapObjeto *pAdjunto = pAplicacion->NewObjeto(EMITipoMapObjeto::FicheroAdjunto);
    // The object holds only the name of the file. Its contents are put on the server by despliega.
    QVERIFY(pAdjunto->SetDataPropiedad(FilaFicheroAdjunto::NombreDelFichero, QStringLiteral("logo.png")));
    m_szAplicacion = pAplicacion->m_szID;
    QVERIFY(GetEstibador()->SaveCaja(pAplicacion, true));
    QVERIFY(GetEstibador()->LoadDirSitioCurrent(m_pDeAna));
    QCOMPARE(GetEstibador()->m_cajasDirectorio.size(), 2);
    QVERIFY(m_pDeAna->m_bPuedeCrearProyectos);
}

void tst_HaldurCajas::despliega()
{
    QCOMPARE(m_servidor.Verbo({"deploy", "Nada"}), 1);
    QCOMPARE(m_servidor.Verbo({"deploy", "Taller"}), 0);
    // The number in front is the one by which clients open the box: abre asks for 2. A second
    // deployment without a save in between must keep the numbers and report "same".
    QCOMPARE(m_servidor.m_szSalida, QStringLiteral("1 DATOS data \"Datos nuevos\" new\n2 TALLER application \"Taller\" new"));
    QCOMPARE(m_servidor.Verbo({"deploy", "Taller"}), 0);
    QCOMPARE(m_servidor.m_szSalida, QStringLiteral("1 DATOS data \"Datos nuevos\" same\n2 TALLER application \"Taller\" same"));
    QCOMPARE(m_servidor.Verbo({"user", "eva", "--may", "TALLER"}), 0);
    QCOMPARE(m_servidor.Verbo({"remove", "DATOS"}, "DATOS\n"), 1);           // TALLER inherits it
    // Written straight into the folder of the server. The file is closed at the end of this
    // function, so its three bytes are on disk before abre asks for them.
    QFile logo(m_servidor.GetSenda("solutions/Taller/attached/logo.png"));
    QVERIFY(logo.open(QIODevice::WriteOnly) && logo.write("PNG") == 3);
}

bool tst_HaldurCajas::AbreAplicacion(QString const &szClave, int nCodigo, int nEnCache, VCInstanciaApp &instancia,
                                     VCMapCajaAplicacion &caja, QMap<QString, QByteArray> &adjuntos, bool bNueva)
{
    static const VCFilaLlamada fila {"Abrir", 'R', 4, eFormaCallada};
    VCLlamadaRemota llamada(fila, m_servidor.GetUrl(), szClave);
    llamada.Param(nCodigo, 16).Param(bNueva).Param(nEnCache, 16);
    // The empty first argument means that no payload follows the parameters. The second one reads
    // the reply, and must do so in exactly the order in which the server writes it.
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        // Nobody uses this text, but it must be read if bNueva is set. Otherwise its bytes would
        // be taken for the instance.
        QString szNueva;
        if (bNueva)
            socket.ReadResponse(szNueva);
        socket.ReadResponse(instancia);
        socket.ReadResponse(caja);
        // The comma operator reads a marker before each test. A 1 announces another file, as in 1,
        // "logo.png", 3, "PNG", and any other value ends the list.
        for (char cSigue = 0; socket.ReadResponse(&cSigue, 1, 5), cSigue == 1;) {
            QString szNombre;
            unsigned long long nTam = 0;
            socket.ReadResponse(szNombre);
            socket.ReadResponse(nTam);
            QByteArray datos(int(nTam), 0);
            socket.ReadResponse(datos.data(), datos.size(), 5);
            adjuntos.insert(szNombre, datos);
        }
    });
}

void tst_HaldurCajas::abre()
{
    VCGestorEnganchesClient gestor;
    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    // The address carries the user, an empty password and the alias of the application, here in
    // small letters although it is TALLER. RemotoRunConectar takes it apart and fills in the other
    // arguments.
    const QUrl url(QStringLiteral("krtl://eva:@127.0.0.1:%1/taller").arg(m_servidor.m_nPuerto));
    QCOMPARE(gestor.RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr), 0);
    QCOMPARE(szServidor, m_servidor.GetUrl());
    QCOMPARE(nInstancia, 2u);
    QCOMPARE(szCaja, m_szAplicacion);
    VUser eva;
    QVERIFY(RemotoRunGetCurrentUser(szServidor, szClave, eva));
    QCOMPARE(eva.name(), QStringLiteral("eva"));
    QCOMPARE(eva.m_szPassword, QString(40, '0'));        // with the digest others could log in as eva
    QList<VCInstanciaApp> instancias;
    QVERIFY(RemotoRunGetInstanciasApp(szServidor, szClave, instancias));
    // Two boxes are deployed, but only the application is listed for her.
    QCOMPARE(instancias.size(), 1);

    VCInstanciaApp instancia;
    VCMapCajaAplicacion caja;
    QMap<QString, QByteArray> adjuntos;
    QVERIFY(AbreAplicacion(szClave, 2, 0, instancia, caja, adjuntos));
    QCOMPARE(caja.m_szNombre, QStringLiteral("Taller"));
    // The inherited box is found by its ID, and 1 is the number that the deployment printed for
    // DATOS.
    QCOMPARE(instancia.m_herencias.value(m_pDatos->m_szID), 1u);
    QCOMPARE(adjuntos.value("logo.png"), QByteArray("PNG"));
    VCMapCajaAplicacion enCache;
    QVERIFY(AbreAplicacion(szClave, 2, caja.m_nHistoria, instancia, enCache, adjuntos));
    QCOMPARE(enCache.m_nHistoria, 0);        // the client's cached box is up to date
    QVERIFY(!AbreAplicacion(szClave, 1, 0, instancia, caja, adjuntos));      // 1 is a data box
    QVERIFY(!AbreAplicacion(szClave, 77, 0, instancia, caja, adjuntos));
    QCOMPARE(gestor.RemotoRunDesconectar(szServidor, szClave, false), 0);
}

// While a client has the application open, all clients get its version. The next one after that gets the new version.
void tst_HaldurCajas::versiones()
{
    VCGestorEnganchesClient gestor;
    QString szDeEva, szDeAna;
    QCOMPARE(m_servidor.Verbo({"user", "eva"}), 0);      // a new password ends the sessions she left open
    QCOMPARE(gestor.RemotoRunConectar(m_servidor.GetUrl(), "eva", "", szDeEva, nullptr), 0);
    VCInstanciaApp instancia;
    QMap<QString, QByteArray> adjuntos;
    // Each call uses an empty box and claims no cached one, so the history comes from the server.
    // A failed opening gives -1. If all of them failed, the last comparison would still notice it:
    // -1 against 0.
    const auto historia = [&](QString const &szClave) {
        VCMapCajaAplicacion caja;
        return AbreAplicacion(szClave, 2, 0, instancia, caja, adjuntos, false) ? caja.m_nHistoria : -1;
    };
    const int nAntes = historia(szDeEva);
    VCMapCajaAplicacion *pAplicacion = GetEstibador()->GetCajaAplicacion(m_szAplicacion);
    bool bReleida = false;
    // directorio gave the lock back when it saved, so it is needed again before this save. No
    // deployment follows: saving is enough to offer the new version.
    QVERIFY(GetEstibador()->BloquearCaja(pAplicacion, false, bReleida));
    QVERIFY(GetEstibador()->SaveCaja(pAplicacion, true));
    QCOMPARE(gestor.RemotoRunConectar(m_servidor.GetUrl(), "ana", "", szDeAna, nullptr), 0);
    QCOMPARE(historia(szDeAna), nAntes);
    // Ana has the old version open as well, so both must leave before it can be replaced.
    QCOMPARE(gestor.RemotoRunDesconectar(m_servidor.GetUrl(), szDeEva, false), 0);
    QCOMPARE(gestor.RemotoRunDesconectar(m_servidor.GetUrl(), szDeAna, false), 0);
    QCOMPARE(gestor.RemotoRunConectar(m_servidor.GetUrl(), "ana", "", szDeAna, nullptr), 0);
    QCOMPARE(historia(szDeAna), nAntes + 1);
}

// Taking back the right to an application ends the programs that have it open, but no other session of the user.
void tst_HaldurCajas::derechoQuitado()
{
    VCGestorEnganchesClient gestor;
    const QString szUrl = m_servidor.GetUrl();
    QString szAbierta, szOtra;
    QCOMPARE(gestor.RemotoRunConectar(szUrl, "eva", "", szAbierta, nullptr), 0);
    // Only the first of these two sessions opens the application. The other one shows that the
    // user isn't logged out everywhere.
    QCOMPARE(gestor.RemotoRunConectar(szUrl, "eva", "", szOtra, nullptr), 0);
    VCInstanciaApp instancia;
    VCMapCajaAplicacion caja;
    QMap<QString, QByteArray> adjuntos;
    QVERIFY(AbreAplicacion(szAbierta, 2, 0, instancia, caja, adjuntos));
    QCOMPARE(m_servidor.Verbo({"user", "eva", "--may-not", "TALLER"}), 0);
    VUser eva;
    QVERIFY(!RemotoRunGetCurrentUser(szUrl, szAbierta, eva));
    QVERIFY(RemotoRunGetCurrentUser(szUrl, szOtra, eva));
}

// A developer deletes the solution while the server is receiving another developer's change to it.
void tst_HaldurCajas::borradaMientrasLlega()
{
    // Logs in with a manager of its own and returns only the key. The list of solutions belongs to
    // the caller, who must delete it.
    const auto entra = [this](QString const &szUsuario) {
        QString szClave;
        QList<VCSitio *> sitios;
        VCGestorEnganchesClient().RemotoDevConectar(m_pDeAna->m_szServidor, szUsuario, QString(), szClave, sitios, nullptr);
        qDeleteAll(sitios);
        return szClave.toLatin1();
    };
    // The replies compared here have three bytes, which are six hex digits. If the connection ends
    // or nothing comes, the loop stops and the comparison fails with a shorter text.
    const auto pide = [](QTcpSocket &socket, QByteArray const &bytes) {
        socket.write(bytes);
        while (socket.bytesAvailable() < 3 && socket.waitForReadyRead()) { }
        return socket.readAll().toHex();
    };
    QTcpSocket deAna, deLuis;
    deAna.connectToHost(QHostAddress::LocalHost, quint16(m_servidor.m_nPuerto));
    deLuis.connectToHost(QHostAddress::LocalHost, quint16(m_servidor.m_nPuerto));
    QVERIFY(deAna.waitForConnected() && deLuis.waitForConnected());
    const QByteArray claveAna = entra("ana");
    // The first byte is 01 for success and the next two repeat the command: VD02 gives 010002, and
    // VD0d below gives 01000d.
    QCOMPARE(pide(deAna, "VD02 " + claveAna + " Breve 0\n"), "010002");
    // Only the command line is sent, without its payload, so the server has to wait for the rest.
    // waitForBytesWritten sends it now, as no event loop runs here to do it before Luis deletes
    // the solution.
    deAna.write("VD0e " + claveAna + "\n");
    QVERIFY(deAna.waitForBytesWritten());
    QCOMPARE(pide(deLuis, "VD0d " + entra("luis") + " Breve\n"), "01000d");

    VCSitio sitio;
    sitio.m_szNombre = "Breve";
    QCOMPARE(pide(deAna, ImagenKrtl(ImagenKrtl(sitio))), "000006");          // no such solution; the server still runs
}

void tst_HaldurCajas::cleanupTestCase()
{
    // The developers log out while the server can still answer, and only then is it stopped.
    GetGestorEnganchesClient()->RemotoDevDesconectarAll();
    QCOMPARE(m_servidor.Para(), 0);
}

QTEST_GUILESS_MAIN(tst_HaldurCajas)
#include "tst_haldur_cajas.moc"
