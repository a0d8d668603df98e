// The client's sessions and records without windows: with a real server, the sample application and a second client.
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "platform/server/servidorprueba.h"
#include "processes/procesadorclient.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorhttpclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vcthreadlectorclientlista.h"
#include "processes/vctransaccionexception.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/http/vchttprequest.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include <QScriptEngine>
#include <QSignalSpy>

// Runs a real server in a child environment and drives the client's records, lists, reader thread
// and processes against it. initTestCase makes the data, starts the server and opens the one root
// session that the tests share. Tests get their lists and records through Lista and Ficha, compare
// fields as text through Texto, and let a second process write through OtroCliente. Qt Test runs
// the slots in the order they are declared, and what one test writes to the server is still there
// for the next, so a new test that changes data can upset the counts checked after it.
class tst_camino : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void clientesPorNombre();
    void rutas_data();
    void rutas();
    void maestroDesdeCache();
    void enlacesPlurales();
    void lecturaFallida();
    void otroClienteCambia();
    void fichaOcupada();
    void lector();
    void lectorAtascado();
    void campoDeTodas();
    void cerrarOrdenes();
    void peticionWeb();

private:
    VCIdentificadorRef IdTabla(char const *pszTabla) const;
    // The index picks both the order of the list and, when valores is given, which records it
    // holds.
    std::unique_ptr<VCProcesadorListaClient> Lista(char const *pszTabla, char const *pszIndice, QList<VCDato> const &valores = {});
    std::unique_ptr<VCClientFicha> Ficha(char const *pszTabla, char const *pszCodigo);
    int OtroCliente(QStringList const &argumentos);
    static QString Texto(VCClientFicha &ficha, char const *pszRuta);

    // Declared before m_servidor, so it is destroyed after it: members go in reverse order.
    QTemporaryDir m_casa;
    ServidorPrueba m_servidor;
    // Complete address with user and box, used for the session here and passed to the second
    // client too.
    QString m_szUrl;
    // Handed to the session manager in initTestCase. cleanupTestCase ends the sessions through
    // that manager, so nothing here deletes this pointer.
    VCMainSucursalRunApp *m_pRaiz = nullptr;
    QStringList m_mensajes;
};

// BIN must hold the directory of the built programs, as the path is made from it without a check.
static QString Taller() { return qEnvironmentVariable("BIN") + "/taller"; }

void tst_camino::initTestCase()
{
    // Must come before the session is opened, since HOME is only of use to code that reads it
    // afterwards.
    qputenv("HOME", m_casa.path().toLocal8Bit());            // for the client's copies of boxes
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    // The data has to be in the server's directory before the server starts. execute waits for the
    // program to end and returns its exit code, so 0 means that the data was made.
    QCOMPARE(QProcess::execute(Taller(), {"data", m_servidor.GetSenda("")}), 0);
    QVERIFY(m_servidor.Empieza());
    // The user goes into the address between scheme and host, and the box at its end, so that
    // RemotoRunConectar can take the parts out again.
    m_szUrl = QString(m_servidor.GetUrl()).replace("krtl://", "krtl://ana:@") + "/TALLER";

    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    // Splits the address into server, user, key, instance and box, and returns 0 on success.
    // Conectar below needs these results, so the order of the two calls is fixed.
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoRunConectar(QUrl(m_szUrl), szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr)), 0);
    m_pRaiz = new VCMainSucursalRunApp(nullptr);
    unsigned short nError = 0;
    QVERIFY(m_pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr));
    // The refresh control that tests call on the manager, and the deletion at the end, work on the
    // manager's sessions, so the root is registered as soon as it is connected.
    GetGestorSucursalesRun()->m_pRaiz = m_pRaiz;
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "tst_camino");
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
}

void tst_camino::cleanupTestCase()
{
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

VCIdentificadorRef tst_camino::IdTabla(char const *pszTabla) const
{
    // The table must exist in TALLERDAT, because the object found is used directly. Tests name
    // tables by their short names and this gives the full identifier that lists and records ask
    // for.
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", pszTabla)->GetFullID();
}

std::unique_ptr<VCProcesadorListaClient> tst_camino::Lista(char const *pszTabla, char const *pszIndice, QList<VCDato> const &valores)
{
    VCProcesador *pLista = ProcesadorClient_CargarLista(m_pRaiz, IdTabla(pszTabla), VCIdentificadorPrimario(pszIndice), valores);
    // The cast is unchecked and relies on CargarLista making a client list. A null result stays
    // null, which callers test with QVERIFY. The caller owns the list.
    return std::unique_ptr<VCProcesadorListaClient>(static_cast<VCProcesadorListaClient *>(pLista));
}

std::unique_ptr<VCClientFicha> tst_camino::Ficha(char const *pszTabla, char const *pszCodigo)
{
    auto pFicha = std::make_unique<VCClientFicha>(m_pRaiz, IdTabla(pszTabla));
    // A record that isn't found gives null rather than an empty record. The move is needed because
    // a unique_ptr can't be copied out of the conditional expression.
    return pFicha->BuscaLeeCodigo(pszCodigo, 0) ? std::move(pFicha) : nullptr;
}

int tst_camino::OtroCliente(QStringList const &argumentos)
{
    // Blocks until the other process ends, so its change is either stored or refused when this
    // returns. The tests see 0 for a stored change and 1 for a record locked by someone else.
    return QProcess::execute(Taller(), QStringList {"set", m_szUrl} + argumentos);
}

QString tst_camino::Texto(VCClientFicha &ficha, char const *pszRuta)
{
    VCDato dato;
    // A path that can't be resolved gives "-", which keeps it apart from a field that exists but
    // is empty.
    return ficha.GetCampo(QString(pszRuta), dato) ? dato.GetTexto() : QStringLiteral("-");
}

void tst_camino::clientesPorNombre()
{
    const auto pLista = Lista("CLIENTES", "NAME");
    QVERIFY(pLista);
    QCOMPARE(pLista->GetTabladir().GetCuenta(), 200u);
    // The list holds only record positions. LeerFicha loads one of them into the list's own
    // record, which GetClientFicha then returns. Position 0 is the first by name, and its ID of
    // 181 shows that the order isn't that of the IDs.
    QVERIFY(pLista->LeerFicha(pLista->GetTabladir().GetDir(0)));
    QCOMPARE(Texto(*pLista->GetClientFicha(), "NAME"), QString("ALONSO CASTRO, Clara"));
    QCOMPARE(Texto(*pLista->GetClientFicha(), "ID"), QString("181"));
}

// Paths of fields, from a line of an order through its masters.
void tst_camino::rutas_data()
{
    QTest::addColumn<QString>("valor");
    // The tag of a row is the path itself and the column is the expected text. A path that ends at
    // a link gives the master's code, here 7, and one that goes on reads from that master. The
    // client is reached both directly and through the vehicle, and both ways must give 120.
    QTest::newRow("ORDENES") << "7";
    QTest::newRow("ORDENES.CLIENTES") << "120";
    QTest::newRow("ORDENES.CLIENTES.NAME") << "GARCIA TORRES, Diego";
    QTest::newRow("ORDENES.VEHICULOS.CLIENTES") << "120";
    QTest::newRow("ORDENES.ESTADOS.NAME") << "Facturada";
    QTest::newRow("ARTICULOS.NAME") << "Correa 1";
    QTest::newRow("IMPORTE") << "91.70";
    QTest::newRow("NO_EXISTE") << "-";
}

void tst_camino::rutas()
{
    // The value 7 for the index ORDENES limits the list to the lines of order 7, of which there
    // are two. The paths are read from the first.
    const auto pLista = Lista("LINEAS", "ORDENES", {VCDato(7)});
    QVERIFY(pLista);
    QCOMPARE(pLista->GetTabladir().GetCuenta(), 2u);
    QVERIFY(pLista->LeerFicha(pLista->GetTabladir().GetDir(0)));
    QTEST(Texto(*pLista->GetClientFicha(), QTest::currentDataTag()), "valor");
}

void tst_camino::maestroDesdeCache()
{
    const auto pOrden = Ficha("ORDENES", "11");
    QVERIFY(pOrden);
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    QByteArray clave;
    bool bHallada = false;
    VCCacheRegistrosTabla *pCache = pOrden->GetSucursal()->GetCacheRegistros(VCIdentificadorPrimario("CLIENTES"));
    // With the cache emptied, the next lookup has to miss. It still returns the record object and
    // fills in the key, with bHallada false, so a caller can have the master read later.
    pCache->RemoveAll();
    VCFicha *pCliente = pOrden->TicarMaestroFromCache(VCIdentificadorPrimario("CLIENTES"), clave, bHallada);
    QVERIFY(pCliente && !bHallada && !clave.isEmpty());
    // TicarMaestro reads the master into the same object, so a pointer taken before the read stays
    // good.
    QVERIFY(pOrden->TicarMaestro(VCIdentificadorPrimario("CLIENTES")) == pCliente);
    pOrden->InitAllFichasMaestros();
    // After the masters are reset the lookup hits, as the read above has put the record in the
    // cache, and the object is still the same one.
    QVERIFY(pOrden->TicarMaestroFromCache(VCIdentificadorPrimario("CLIENTES"), clave, bHallada) == pCliente && bHallada);

    // Clearing the link must also clear the master: TicarMaestro gives null, and the old object is
    // left at position 0, so it can't show the former client.
    pOrden->SetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CLIENTES")), QString());
    QVERIFY(!pOrden->TicarMaestro(VCIdentificadorPrimario("CLIENTES")));
    QCOMPARE(pCliente->GetDir(), 0u);
}

void tst_camino::enlacesPlurales()
{
    const auto pCliente = Ficha("CLIENTES", "2");
    QVERIFY(pCliente);
    VCProcesadorFichaClient procesador(pCliente.get());
    procesador.SetFichaDeTrabajo(pCliente.get());
    const std::unique_ptr<VCProcesador> pVehiculos(procesador.CargarHistorico(VCIdentificadorPrimario("VEHICULOS"), true));
    QVERIFY(pVehiculos);
    QCOMPARE(static_cast<VCProcesadorLista *>(pVehiculos.get())->GetTabladir().GetCuenta(), 2u);
    // An unknown plural link gives null, not an empty list.
    QVERIFY(!procesador.CargarHistorico(VCIdentificadorPrimario("NO_EXISTE"), true));

    const auto pTodos = Lista("CLIENTES", "ID");
    const std::unique_ptr<VCProcesadorLista> pSuyos(pTodos->CargarHistoricoTodos(VCIdentificadorPrimario("VEHICULOS"), true, false));
    QCOMPARE(pSuyos->GetTabladir().GetCuenta(), 260u);
    // Goes from the vehicles back to their owners. The 260 vehicles lead to 200 clients, so an
    // owner with several vehicles appears once.
    const std::unique_ptr<VCProcesadorLista> pDuenos(pSuyos->CargarMaestros(VCIdentificadorPrimario("CLIENTES"), false));
    QCOMPARE(pDuenos->GetTabladir().GetCuenta(), 200u);
}

// After a failed read nothing is left that could be saved as a new record. A failed refresh changes nothing.
void tst_camino::lecturaFallida()
{
    const auto pCliente = Ficha("CLIENTES", "5");
    QVERIFY(pCliente);
    const QString szNombre = Texto(*pCliente, "NAME");
    const unsigned int nPosicion = pCliente->GetDir();
    // Counts the change signals, to show that a refresh without news doesn't make views redraw.
    QSignalSpy avisos(pCliente.get(), &VCClientFicha::dirChanged);
    QVERIFY(!pCliente->Refresh());                           // nothing has changed
    QCOMPARE(avisos.count(), 0);

    // Works on a copy, so that the failed reads leave pCliente alone.
    VCClientFicha otra(*pCliente);
    QVERIFY(!otra.Leer(99999));
    QCOMPARE(otra.GetDir(), 0u);
    // Sets position and name by hand to get a record that claims a place the server doesn't have.
    // The failed Refresh must keep both, unlike the failed Leer above, which goes back to position
    // 0.
    otra.m_pRegistro->m_nDir = 99999;
    otra.m_pRegistro->SetCampoNombre(QString("nobody"));
    QVERIFY(!otra.Refresh());
    QCOMPARE(otra.GetDir(), 99999u);
    QCOMPARE(Texto(otra, "NAME"), QString("nobody"));
    QVERIFY(pCliente->Leer(nPosicion));
    QCOMPARE(Texto(*pCliente, "NAME"), szNombre);
}

void tst_camino::otroClienteCambia()
{
    const auto pOrden = Ficha("ORDENES", "7");
    QVERIFY(pOrden);
    QCOMPARE(OtroCliente({"ORDENES", "7", "FECHA", "2024-12-24"}), 0);
    QVERIFY(!pOrden->Refresh());                             // the cache still has the old one
    // Brings in the changes made by other clients and returns true when there were some. Only
    // after this can Refresh on the record see the new date.
    QVERIFY(GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos());
    QVERIFY(pOrden->Refresh());
    VCDato fecha;
    pOrden->GetCampo("FECHA", fecha);
    QCOMPARE(fecha.GetFecha(), QDate(2024, 12, 24));
}

void tst_camino::fichaOcupada()
{
    const auto pOrden = Ficha("ORDENES", "8");
    unsigned int nTransaccion = 0;
    QVERIFY(m_pRaiz->IniciarTransaccion("prueba", &nTransaccion));
    // The lock belongs to the transaction, so it lasts until that ends. The other client gets 1
    // while it is held and 0 for the very same command after the abort, so the lock is the only
    // difference.
    QVERIFY(pOrden->LockLeer(pOrden->GetDir(), nTransaccion));
    QCOMPARE(OtroCliente({"ORDENES", "8", "FECHA", "2024-12-24"}), 1);
    QVERIFY(m_pRaiz->AbortarTransaccion(nTransaccion));
    QCOMPARE(OtroCliente({"ORDENES", "8", "FECHA", "2024-12-24"}), 0);
}

void tst_camino::lector()
{
    const VCFormula limite("#LIMITE");
    const auto pLista = Lista("CLIENTES", "ID");
    // Empties the cache so that the reader has to fetch the clients from the server.
    pLista->GetClientFicha()->GetSucursal()->GetCacheRegistros(VCIdentificadorPrimario("CLIENTES"))->RemoveAll();
    // The accumulator is registered before the reader starts, so that it counts from the first
    // record.
    pLista->AddAcumulador(1, &limite);
    pLista->InitThreadLectorFichas();
    VCThreadLectorClientLista *pLector = pLista->GetThreadLectorFichas();
    QList<QPair<int, int>> leidas;
    // The queued connection runs the lambda in the test's thread, so leidas needs no lock. It only
    // runs while events are processed, which QTRY_VERIFY does as it waits.
    connect(pLector, &VCThreadLectorClientLista::fichasLeidas, this, [&](int a, int b) { leidas.append({a, b}); }, Qt::QueuedConnection);
    pLista->StartThreadLectorFichas();
    // The pairs are first and last row of a block, counted from 0, so 199 ends the list of 200.
    QTRY_VERIFY(!leidas.isEmpty() && leidas.last().second == 199);
    QCOMPARE(leidas.first().first, 0);
    double dSuma = 0;
    for (int n = 1; n <= 200; n++)
        dSuma += 300 + 100 * (37 * n % 50);
    QCOMPARE(pLista->GetAcumulado(1).toDouble(), dSuma);
    // Numbers without an accumulator give zero.
    QVERIFY(pLista->GetAcumulado(0).IsZero() && pLista->GetAcumulado(9).IsZero());

    // Three cells wait for the same master. Each gets its own signal.
    const auto pOrden = Ficha("ORDENES", "11");
    VCCacheRegistrosTabla *pCache = pOrden->GetSucursal()->GetCacheRegistros(VCIdentificadorPrimario("CLIENTES"));
    // Waits for the first reading to end, or the reader could fill the cache again after
    // RemoveAll.
    QTRY_VERIFY(pLector->isFinished());
    pCache->RemoveAll();
    QSignalSpy celdas(pLector, &VCThreadLectorClient::celdillaLeida), grupos(pLector, &VCThreadLectorClient::celdillasLeidas);
    QByteArray clave;
    bool bHallada = false;
    auto *pCliente = static_cast<VCClientFicha *>(pOrden->TicarMaestroFromCache(VCIdentificadorPrimario("CLIENTES"), clave, bHallada));
    pLista->StopThreadLectorFichas();
    // The same record and key are queued for rows 4, 2 and 9. One read can serve the three, but
    // each row needs its own celdillaLeida to be repainted. celdillasLeidas may cover several
    // cells, so only a minimum of one is checked.
    for (int nFila : {4, 2, 9})
        pLista->AddColaThreadLectorFichasMaestras(pCliente, clave, nFila, 3);
    QTRY_COMPARE(celdas.count(), 3);
    QVERIFY(grupos.count() >= 1);
    QVERIFY(pOrden->TicarMaestroFromCache(VCIdentificadorPrimario("CLIENTES"), clave, bHallada) && bHallada);
}

// A list can be changed at once, even if the thread that reads its records waits for a server that doesn't reply.
void tst_camino::lectorAtascado()
{
    const auto pLista = Lista("CLIENTES", "ID");
    pLista->GetClientFicha()->GetSucursal()->GetCacheRegistros(VCIdentificadorPrimario("CLIENTES"))->RemoveAll();
    pLista->InitThreadLectorFichas();
    // Frozen before the reader starts, and with the cache empty, so that the reader can't finish
    // from local data. The wait of 100 ms gives it time to send its request and get stuck.
    m_servidor.Congela(true);
    pLista->StartThreadLectorFichas();
    QTest::qWait(100);
    QElapsedTimer reloj;
    reloj.start();
    // Must not wait for the reader's reply. The limit of 3 seconds is wide enough for a slow
    // machine but still shows a call that hangs.
    pLista->ClearTabladir();
    QVERIFY2(reloj.elapsed() < 3000, qPrintable(QString::number(reloj.elapsed())));
    m_servidor.Congela(false);
    QCOMPARE(pLista->GetTabladir().GetCuenta(), 0u);
}

void tst_camino::campoDeTodas()
{
    const auto pLista = Lista("ARTICULOS", "ID");
    VCDato referencia(QString("NUEVA"));
    // The condition is evaluated for the records of the list, and only those with an ID from 1 to
    // 10 get the new value.
    pLista->AllFichasModificarCampoSi(VCFormula("#ID < 11"), VCIdentificadorPrimario("REFPROV"), referencia);
    int nNuevas = 0;
    // Reads the whole list again, so the count of 10 also shows that no other record was changed.
    for (unsigned int nDir : pLista->GetTabladir()) {
        QVERIFY(pLista->LeerFicha(nDir));
        nNuevas += Texto(*pLista->GetClientFicha(), "REFPROV") == "NUEVA";
    }
    QCOMPARE(nNuevas, 10);
}

void tst_camino::cerrarOrdenes()
{
    const auto pLista = Lista("ORDENES", "ID");
    QCOMPARE(pLista->GetTabladir().GetCuenta(), 400u);
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, "TALLER", "CERRAR_ORDENES");
    // Prepares the list for the process object before EjecutarProceso runs it.
    pLista->InitObjetoMain(pProceso);
    // The process runs twice on the same list. The first run closes 200 of the 400 orders and puts
    // them in the output list. The second finds none left to close, and its output must be empty
    // rather than still hold the first result.
    for (const unsigned int nCerradas : {200u, 0u}) {
        QVERIFY(pLista->EjecutarProceso(pProceso, nullptr, nullptr));
        QCOMPARE(static_cast<VCProcesadorLista *>(pLista->m_pProcesadorSalida.get())->GetTabladir().GetCuenta(), nCerradas);
    }
    const auto pOrden = Ficha("ORDENES", "8");               // this order was open before
    QCOMPARE(Texto(*pOrden, "ESTADOS.NAME"), QString("Terminada"));
}

void tst_camino::peticionWeb()
{
    VCHttpRequest peticion(nullptr);
    peticion.m_szMethod = "GET";
    // Only the request is given; the other pointers are null, so a script must run without a
    // response object.
    const VCProcesadorHttpClient procesador(m_pRaiz, nullptr, &peticion, nullptr);
    QScriptEngine engine;
    // typeof on a name that doesn't exist gives "undefined" instead of an error, so the text joins
    // to "GETundefined" when theRequest is there and theResponse isn't.
    QCOMPARE(procesador.EjecutaScript(engine, "theRequest.method() + typeof theResponse", "prueba").toString(), QString("GETundefined"));
}

// Makes a QCoreApplication, which needs no display but still has the event loop that the queued
// signals depend on.
QTEST_GUILESS_MAIN(tst_camino)
#include "tst_camino.moc"
