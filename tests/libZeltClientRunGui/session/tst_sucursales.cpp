// Branches with a real server. This program contains two clients, ana and luis, and the connection of luis
// can be cut. Others are separate processes.
#include "boxes/files/vcbankfile.h"
#include "catalogue/dictionary/indice.h"
#include "clienteprueba.h"
#include "controls/runviews/vctabladirmodel.h"
#include "model/values/vcdato.h"
#include "model/values/vcidentificadorref.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "platform/server/lineamala.h"
#include "records/vcregfileinfo.h"
#include "records/vctabladir.h"
#include "processes/vcprocesadorlistaclient.h"
#include "script/puentescript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "services/carpetasusuario.h"
#include "session/cachecajas.h"
#include "records/vcclientficha.h"
#include "records/vctransaccion.h"
#include <QRandomGenerator>

// Drives two clients in this process, and in the last test eight more processes, against one real
// server, and checks what each reads, caches, locks and commits. The test functions run in the
// order of their declaration and share the same client records, so a test relies on the state that
// the earlier ones leave. Ana connects directly and luis through a line that can cut or alter the
// traffic. Whether a cache was used is judged by counting commands in the server's log. Errors
// shown to the user are collected in one list, which a test empties before it checks it.
class tst_Sucursales : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void cajaEnCache();
    void lecturas();
    void busquedas();
    void maestrosPorDelante();
    void fichaOcupada();
    void leidaSinBloquear();
    void deshacerSinRastro();
    void vueltaQueElServidorNoConoce();
    void transaccionCompartida();
    void otroCliente();
    void respuestasPerdidas();
    void variablesGlobales();
    void tablaEnMemoria();
    void corteAlAgregar_data();
    void corteAlAgregar();
    void corteAlFinalizar();
    void muereElServidor();
    void muchosClientes();

private:
    int CuentaComandos(int nComando);

    // The log lies in m_log, which is static so that the directory already exists when this
    // initializer asks for its path.
    ServidorTaller m_servidor {{"--log", m_log.filePath("log")}};
    // Created in initTestCase, because it takes the port of the prepared server.
    std::unique_ptr<LineaMala> m_pLinea;
    ClientePrueba m_ana, m_luis;                         // luis is connected through m_pLinea
    // Filled by the lambda that initTestCase connects. It keeps growing, so clear it before the
    // action whose messages are to be checked.
    QStringList m_mensajes;
    static QTemporaryDir m_log;
};
QTemporaryDir tst_Sucursales::m_log;

// Client records have the numbers 1 to nClientes, and record n starts with the name "Cliente n"
// and a limit of 100.
static constexpr int nClientes = 200;

void tst_Sucursales::initTestCase()
{
    QVERIFY(m_servidor.Prepara());
    // With a direct connection the lambda runs during the emission, so a message is in the list as
    // soon as the call that caused it returns.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutputDebugErrorLog, this, [this](QString const &sz) { m_mensajes.append(sz); }, Qt::DirectConnection);
    QCOMPARE(int(m_ana.Abre(m_servidor.GetUrl())), 0);
    m_pLinea = std::make_unique<LineaMala>(m_servidor.m_nPuerto);
    QCOMPARE(int(m_luis.Abre(m_pLinea->GetUrl())), 0);
    // Both clients live in one process but use different URLs. If they shared their data, they
    // would share a cache too, and comparing ana with luis would prove nothing.
    QVERIFY(m_ana.pDatos != m_luis.pDatos);
    QVERIFY(m_ana.Llena(nClientes));
}

void tst_Sucursales::cleanupTestCase()
{
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
    VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_servidor.GetUrl()));
    // initTestCase may have failed before it created the line, and cleanup still runs. The line
    // must outlive this call, which asks it for its URL.
    if (m_pLinea)
        VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_pLinea->GetUrl()));
    m_pLinea.reset();
}

// Returns how often the server has logged a command since it started, or -1 if the log can't be
// read. Commands of every client count, so tests compare the difference between two calls. The
// tabs on both sides keep 8 from matching 18 or 80.
int tst_Sucursales::CuentaComandos(int nComando)
{
    m_ana.pRaiz->IsEngancheActivo();                     // after this command, all earlier ones are in the log
    QFile fichero(m_log.filePath("log"));
    if (!fichero.open(QIODevice::ReadOnly))
        return -1;
    return fichero.readAll().count("\tR" + QByteArray::number(nComando) + '\t');
}

// Returns the number of fields without derived ones: two boxes with the same name are open
// here, and only the first one gets those.
static int CamposGuardados(VCMapObjeto const *pTabla)
{
    QList<VCMapObjeto const *> campos;
    pTabla->GetObjetos(EMITipoMapObjeto::Campo, campos);
    // Derived fields are left out because their number depends on which box was opened first, so
    // the count can be compared before and after opening again.
    return int(std::count_if(campos.begin(), campos.end(), [](VCMapObjeto const *p) { return !p->EsObjetoAuto(); }));
}

// When the application is opened again, its boxes come from the cache, or from the server if the cached files are damaged.
void tst_Sucursales::cajaEnCache()
{
    QString szCarpeta;
    GetPathDirCacheCajasServer(m_servidor.GetUrl(), szCarpeta);
    const QStringList cajas = QDir(szCarpeta).entryList({"*.kh?"}, QDir::Files);
    QCOMPARE(cajas.size(), 2);
    const int nCampos = CamposGuardados(m_ana.pTabla);
    VCTransaccion huerfana;                              // its branch is deleted before the transaction
    QVERIFY(huerfana.Inicia(m_ana.pRaiz, "Huérfana"));
    for (bool bDanada : {false, true}) {
        // Must come before the branches are deleted, since CuentaComandos itself uses m_ana.pRaiz.
        const int nAntes = CuentaComandos(3);
        // Without this, Abre could go on using the boxes in memory, and the cached files wouldn't
        // be tested.
        GetGestorSucursalesRun()->DeleteServerSucursalesRun(m_servidor.GetUrl());
        for (QString const &szCaja : cajas) {
            QFile fichero(szCarpeta + szCaja);
            if (!bDanada)
                continue;
            QVERIFY(fichero.open(QIODevice::ReadWrite));
            QByteArray imagen = qUncompress(fichero.readAll());      // the header isn't damaged
            // The shortened image is compressed again, so unpacking still works and the damage
            // shows only when the contents are read: an image of 1000 bytes comes back as 500.
            imagen.truncate(imagen.size() / 2);
            // readAll has left the position at the end. Without emptying the file, the damaged
            // image would be appended to the good one.
            fichero.resize(0);
            fichero.write(qCompress(imagen));
        }
        QCOMPARE(int(m_ana.Abre(m_servidor.GetUrl())), 0);
        // Opening with good files logs command 3 once, and with damaged files once more, for the
        // request that replaces them.
        QCOMPARE(CuentaComandos(3) - nAntes, bDanada ? 2 : 1);
        QCOMPARE(CamposGuardados(m_ana.pTabla), nCampos);
        QCOMPARE(m_ana.Nombre(1), QString("Cliente 1"));
        VCMapCajaDatos caja;                             // the cached file is complete again
        QVERIFY(LoadCajaFromCache(m_servidor.GetUrl(), m_ana.pDatos->GetInstancia()->m_szCaja, &caja));
    }
    // The transaction's branch went away in the first pass above. The object must notice this,
    // refuse to commit and report itself as rolled back.
    QVERIFY(!huerfana.Finaliza() && huerfana.EstaDeshecha());

    // The server was restored from an old copy. The next version of the box then got the same number as a lost
    // version, which the client still has in its cache.
    const QString szCaja = m_ana.pDatos->GetInstancia()->m_szCaja;
    GetGestorSucursalesRun()->DeleteServerSucursalesRun(m_servidor.GetUrl());
    VCMapCajaDatos perdida;
    QVERIFY(LoadCajaFromCache(m_servidor.GetUrl(), szCaja, &perdida));
    const QString szNombre = perdida.m_szNombre;
    perdida.m_szNombre = "Perdida";
    // The version number stays as it is, so the time of saving has to tell the two versions apart.
    // The changed name shows which of them Abre has used.
    perdida.m_dtGuardada = perdida.m_dtGuardada.addSecs(-60);
    QVERIFY(SaveCajaToCache(m_servidor.GetUrl(), &perdida));
    QCOMPARE(int(m_ana.Abre(m_servidor.GetUrl())), 0);
    QCOMPARE(m_ana.pDatos->GetInstancia()->GetCaja()->m_szNombre, szNombre);

    // If a page of the box can't be written beside it, the box doesn't count as cached, and is requested again.
    VCMapCajaDatos incompleta;
    QVERIFY(LoadCajaFromCache(m_servidor.GetUrl(), szCaja, &incompleta));
    incompleta.m_bBloqueada = true;
    VCBankFile *pPagina = incompleta.m_bankDir.NewItemFile("grande.qml");
    // This flag makes the page a file of its own in the directory of the box, which is where its
    // time is read below.
    pPagina->m_nFlags |= VCBankItem::EnDiscoCliente;
    // Writing 20 MB takes a while, so a box written before its page would get an earlier time than
    // the page. Equal times are accepted.
    pPagina->m_baContenido = QByteArray(20000000, ' ');
    // The box is written after its pages: a client that is killed in between leaves no box without its pages.
    QVERIFY(SaveCajaToCache(m_servidor.GetUrl(), &incompleta));
    QString szImagen, szPaginas;
    GetPathFileCajaEnCache(m_servidor.GetUrl(), szCaja, szImagen);
    GetPathDirQML(m_servidor.GetUrl(), szPaginas);
    QVERIFY(QFileInfo(szImagen).lastModified() >= QFileInfo(szPaginas + szCaja + "/grande.qml").lastModified());
    // With its ending the name has 304 characters, more than the 255 that common file systems
    // allow, so writing this page fails.
    incompleta.m_bankDir.NewItemFile(QString(300, 'y') + ".qml");    // too long for a file name
    QVERIFY(!SaveCajaToCache(m_servidor.GetUrl(), &incompleta));
    // The box was saved successfully a moment ago. The failed attempt must also invalidate that
    // copy, or it would be loaded with pages that don't belong to it.
    QVERIFY(!LoadInfoDirCajaFromCache(m_servidor.GetUrl(), szCaja, &incompleta));
}

void tst_Sucursales::lecturas()
{
    VCCacheRegistrosTabla *pCache = m_ana.pDatos->GetCacheRegistros(m_ana.idClientes);
    // Starts with an empty cache, so that the first read of record 7 must reach the server and the
    // second mustn't.
    pCache->RemoveAll();
    const int nAntes = CuentaComandos(8);
    QCOMPARE(m_ana.Nombre(7), QString("Cliente 7"));
    QCOMPARE(m_ana.Nombre(7), QString("Cliente 7"));
    QCOMPARE(CuentaComandos(8), nAntes + 1);

    m_mensajes.clear();
    VCRegistro registro = m_ana.Lee(9999);               // requested and reported only once
    QCOMPARE(int(registro.m_nError), 22);
    QCOMPARE(registro.m_nDir, 0u);
    m_ana.Lee(9999);
    // One command was for record 7 and one for 9999. The second attempt at 9999 adds none, so the
    // client also remembers that a record doesn't exist.
    QCOMPARE(CuentaComandos(8), nAntes + 2);
    QCOMPARE(m_mensajes.size(), 1);
    QVERIFY2(m_mensajes.first().startsWith("CLIENTES. Función: LeerRegistro. Error 22"), qPrintable(m_mensajes.first()));

    VCTabladir todos;
    QVERIFY(m_ana.pDatos->BusAll(m_ana.idClientes, todos));
    QCOMPARE(int(todos.GetCuenta()), nClientes);
    // Reads the whole list into the cache without using command 8, as the unchanged count below
    // shows. The cache then holds exactly 200 records, so the missing 9999 isn't counted among
    // them.
    QVERIFY(m_ana.pDatos->MultiLeerRegistros(&registro, &todos));
    QCOMPARE(pCache->GetCuenta(), nClientes);
    QCOMPARE(m_ana.Nombre(200), QString("Cliente 200"));
    QCOMPARE(CuentaComandos(8), nAntes + 2);

    VCRegFileInfo info;
    QVERIFY(m_ana.pDatos->LoadInfoTabla(m_ana.idClientes, info));
    QCOMPARE(info.m_nFichas, nClientes);
}

void tst_Sucursales::busquedas()
{
    const VCIdentificadorPrimario idNif("NIF"), idNombre("NAME"), idWords("WORDS");
    VCMainSucursalRunData &datos = *m_ana.pDatos;
    VCRegistro registro = m_ana.Lee(42);
    const int nNif = m_ana.pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idNif);
    QVERIFY(registro.CalcularClaves(nNif) == 1);
    // The key is computed from record 42 itself, so the searches below needn't know how a key is
    // built.
    const QByteArray clave = registro.GetKeydirArray(nNif)->GetEntrada(0);
    // An entry can be longer than its key. It is cut to this length where the key alone is
    // compared or passed on.
    const int nKeylen = registro.GetKeylenIndice(nNif);

    QCOMPARE(datos.BusKey(m_ana.idClientes, idNif, clave.constData()), 42u);
    const int nAntes = CuentaComandos(19);
    // Record 42 is still in the cache from the read above, so command 19 isn't sent. After
    // RemoveAll the same call must get it from the server.
    QVERIFY(datos.BusLee(m_ana.idClientes, idNif, clave.constData(), &registro));        // read from the cache
    QCOMPARE(CuentaComandos(19), nAntes);
    datos.GetCacheRegistros(m_ana.idClientes)->RemoveAll();
    QVERIFY(datos.BusLee(m_ana.idClientes, idNif, clave.constData(), &registro));
    QCOMPARE(registro.m_nDir, 42u);

    QByteArray hallada;
    // Selector 1 looks for the next greater key, so it must pass over record 42 itself. After a
    // key made of the highest byte value nothing can follow, and the result is 0.
    QVERIFY(datos.BusKeyCual(1, m_ana.idClientes, idNif, clave.constData(), &hallada) != 42);
    QVERIFY(hallada > clave.left(nKeylen));
    QVERIFY(datos.BusLeeCual(6, m_ana.idClientes, idNif, nullptr, &registro));
    QCOMPARE(datos.BusKeyCual(1, m_ana.idClientes, idNif, QByteArray(nKeylen, '\xFF').constData(), nullptr), 0u);

    VCTabladir lista;
    // An empty part matches every key, so the whole index comes back. A part of full length, as in
    // the search by NIF below, leaves a single record.
    QVERIFY(datos.BusTdParte(m_ana.idClientes, idNombre, nullptr, 0, lista));
    QCOMPARE(int(lista.GetCuenta()), nClientes);
    VCKeydirArray claves;
    QVERIFY(datos.BusTkParte(m_ana.idClientes, idNif, clave.constData(), nKeylen, claves));
    QCOMPARE(claves.GetCuenta(), 1);
    QCOMPARE(claves.GetDir(0), 42u);
    // Words are compared whole: "Cliente 117" and "Cliente 170" contain 17 within a longer number
    // and mustn't be found.
    QVERIFY(datos.BusTdPalabras(m_ana.idClientes, idWords, "cliente 17", true, lista));
    QCOMPARE(QVector<quint32>(lista.begin(), lista.end()), (QVector<quint32> {17}));
    // Holds only as long as no earlier test has changed a limit, so tests that do so must stay
    // after this one.
    QVERIFY(datos.BusCampoIgual(m_ana.idClientes, VCIdentificadorPrimario("LIMITE"), VCDecimal(100), lista));
    QCOMPARE(int(lista.GetCuenta()), nClientes);

    // Records in the cache come first, then those from the server. perdidas gets the keys that weren't found.
    datos.GetCacheRegistros(m_ana.idClientes)->RemoveAll();
    m_ana.Lee(42);
    VCKeyArray pedidas(nKeylen), perdidas;
    pedidas.Add(QByteArray(nKeylen, '\x7F'));
    // The order asked for is an unknown key, then 3, 42 and 5. Only 42 is in the cache, so the
    // list becomes 42, 3, 5, and the unknown key ends up in perdidas.
    for (unsigned int nDir : {3u, 42u, 5u}) {
        VCRegistro uno(m_ana.pTabla);
        uno.SetCampo(m_ana.nNif, QString::number(nDir));
        uno.CalcularClaves(nNif);
        pedidas.Add(uno.GetKeydirArray(nNif)->GetEntrada(0).left(nKeylen));
    }
    QVERIFY(datos.BusKeyMultiLeerRegistros(&registro, idNif, pedidas, lista, perdidas));
    QCOMPARE(QVector<quint32>(lista.begin(), lista.end()), (QVector<quint32> {42, 3, 5}));
    QCOMPARE(perdidas.GetCuenta(), 1);

    m_mensajes.clear();                                  // unknown names: no message, no command
    QVERIFY(!datos.BusAll(VCIdentificadorPrimario("NADA"), lista));
    QCOMPARE(datos.BusKey(m_ana.idClientes, VCIdentificadorPrimario("NADA"), clave.constData()), 0u);
    QVERIFY(m_mensajes.isEmpty());
}

// Masters are read ahead: going through a list mustn't need a request for each record.
void tst_Sucursales::maestrosPorDelante()
{
    const VCIdentificadorPrimario idVehiculos("VEHICULOS");
    VCClientFicha vehiculo(m_ana.pDatos, idVehiculos);
    // Sets a field by its name. An object's position in the table is looked up on each call.
    const auto pon = [&vehiculo](char const *pszCampo, int n) {
        vehiculo.SetCampo(vehiculo.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(pszCampo)), QString::number(n));
    };
    unsigned int nTransaccion = 0;
    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Vehículos", &nTransaccion));
    for (int i = 1; i <= nClientes; i++) {
        vehiculo.Init();
        // Vehicle i belongs to client i, so no two vehicles share a master. Reading masters one at
        // a time would need 200 requests, far above the limit of 6 that is checked below.
        pon("CLIENTES", i);
        pon("MATRICULA", i);
        QVERIFY(vehiculo.Agregar(nTransaccion));
    }
    QVERIFY(m_ana.pRaiz->FinalizarTransaccion(nTransaccion));

    // Three commands are added up, so that a single read can't escape the limit by going through
    // another of them.
    const auto peticiones = [this] { return CuentaComandos(8) + CuentaComandos(19) + CuentaComandos(21); };
    // Empties the caches of both tables and returns the count from which the next check starts.
    const auto enfria = [&] {
        for (VCIdentificadorPrimario const &idTabla : {idVehiculos, m_ana.idClientes})
            m_ana.pDatos->GetCacheRegistros(idTabla)->RemoveAll();
        return peticiones();
    };
    VCProcesadorListaClient lista(m_ana.pDatos, idVehiculos);
    auto *pTodos = new VCTabladir;
    pTodos->Add(1, nClientes);
    lista.SetTabladir(pTodos);
    int nAntes = enfria();
    VCDato suma;
    lista.CalcularFormulaLista(VCFormula("#CLIENTES.LIMITE"), VCProcesadorLista::eSuma, suma);
    // Each of the 200 masters contributes 100, which gives 20000. A master that was skipped or
    // misread would change the sum.
    QCOMPARE(suma.GetValor().toInt32(), 100 * nClientes);
    QVERIFY2(peticiones() <= nAntes + 6, qPrintable(QString::number(peticiones() - nAntes)));

    QScriptEngine motor;
    VCKorlanRegisterListObjectForScript paraScript(&lista, nullptr);
    PonGlobalScript(motor, "lista", &paraScript);
    nAntes = enfria();
    // The script goes through the records one by one, as a user's script would, so it is the list
    // that has to read ahead.
    const QScriptValue suyas = motor.evaluate("var n = 0; for (var i = 0; i < lista.size(); i++) n += parseFloat(lista.readAt(i).fieldToString(\"CLIENTES.LIMITE\")); n");
    QCOMPARE(suyas.toInt32(), 100 * nClientes);
    QVERIFY2(peticiones() <= nAntes + 6, qPrintable(QString::number(peticiones() - nAntes)));

    // A list is copied while the cache contains its own records, but only 30 of their clients.
    VCTabladirModel modelo;
    modelo.Init(m_ana.pDatos, idVehiculos, new VCTabladir(lista.GetTabladir()));
    // The text is compared right after data() is called, so the model has to have read it by then.
    modelo.m_bLecturaEnFondo = false;
    const int nColumna = vehiculo.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CLIENTES"));
    // The second pass empties the caches under the same model. Masters that it read ahead in the
    // first pass are gone and must be requested again.
    for (int nVez = 0; nVez < 2; nVez++) {
        enfria();
        QVERIFY(m_ana.pDatos->MultiLeerRegistros(vehiculo.m_pRegistro, &lista.GetTabladir()));
        for (unsigned int n = 1; n <= 30; n++)
            m_ana.Lee(n);
        // Counted after the preparation, so the 30 single reads above don't use up the allowance.
        nAntes = peticiones();
        for (int i = 0; i < nClientes; i++) {
            modelo.AdelantaMaestros(i);
            // Rows start at 0 and records at 1: row 0 shows "Cliente 1".
            QCOMPARE(modelo.index(i, nColumna).data().toString(), QString("Cliente %1").arg(i + 1));
        }
        QVERIFY2(peticiones() <= nAntes + 6, qPrintable(QString::number(peticiones() - nAntes)));
    }

    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Sin vehículos", &nTransaccion));          // later tests delete their clients
    for (unsigned int n = 1; n <= nClientes; n++)
        QVERIFY(vehiculo.LockLeer(n, nTransaccion) && vehiculo.Eliminar(nTransaccion));
    QVERIFY(m_ana.pRaiz->FinalizarTransaccion(nTransaccion));
}

void tst_Sucursales::fichaOcupada()
{
    unsigned int nAna = 0, nLuis = 0;
    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Ana", &nAna) && m_luis.pRaiz->IniciarTransaccion("Luis", &nLuis));
    VCRegistro deAna = m_ana.Lee(5), deLuis = m_luis.Lee(5), otra = m_luis.Lee(6);
    QVERIFY(m_ana.pDatos->LockLeerRegistro(nAna, &deAna));
    otra.SetCampo(m_luis.nLimite, 7);
    // Luis changes record 6 first, so that his transaction has something to lose when locking
    // record 5 fails.
    QVERIFY(m_luis.pDatos->ModificarRegistro(nLuis, &otra));

    m_mensajes.clear();
    QVERIFY(!m_luis.pDatos->LockLeerRegistro(nLuis, &deLuis));
    QCOMPARE(int(deLuis.m_nError), 30);
    QCOMPARE(deLuis.m_nDir, 0u);
    QCOMPARE(m_mensajes, QStringList("CLIENTES. Función: LockLeerRegistro. Error 30: Se ha deshecho la transacción por encontrar una ficha bloqueada previamente"));
    QCOMPARE(m_luis.Limite(6), 100);                     // all is rolled back, also in the cache
    QVERIFY(!m_luis.pRaiz->FinalizarTransaccion(nLuis));
    QVERIFY(m_ana.pRaiz->FinalizarTransaccion(nAna));
    // The failed lock has set the number to 0, so it must be restored before the record can be
    // requested again. Ana's commit has released it meanwhile.
    deLuis.m_nDir = 5;
    QVERIFY(m_luis.pRaiz->IniciarTransaccion("Luis", &nLuis) && m_luis.pDatos->LockLeerRegistro(nLuis, &deLuis));
    QCOMPARE(int(deLuis.m_nError), 0);
    QVERIFY(m_luis.pRaiz->FinalizarTransaccion(nLuis));
}

// Scripts change records that they have read from the cache, without a lock. Changes that
// another client has made since must stay.
void tst_Sucursales::leidaSinBloquear()
{
    // Both copies are read before either change, so ana's still has the old name when she writes
    // it.
    VCRegistro deAna = m_ana.Lee(7), deLuis = m_luis.Lee(7);
    deLuis.SetCampo(m_luis.nNombre, QString("De Luis"));
    // Transaction number 0 stands for a change on its own, which takes effect without a commit.
    QVERIFY(m_luis.pDatos->ModificarRegistro(0, &deLuis));
    unsigned int nTransaccion = 0;
    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Ana", &nTransaccion));
    deAna.SetCampo(m_ana.nLimite, 70);
    QVERIFY(m_ana.pDatos->ModificarRegistro(nTransaccion, &deAna));
    QVERIFY(m_ana.pRaiz->FinalizarTransaccion(nTransaccion));
    QCOMPARE(m_ana.Nombre(7), QString("De Luis"));
    // Ana's copy contained "Cliente 7" and 70. The result is "De Luis" and 70, because just the
    // field that she changed was taken over.
    QCOMPARE(m_ana.Limite(7), 70);
}

void tst_Sucursales::deshacerSinRastro()
{
    unsigned int nTransaccion = 0;
    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Deshacer", &nTransaccion));
    VCRegistro cambiado = m_ana.Lee(11), borrado = m_ana.Lee(12), nuevo = m_ana.Nuevo("Nunca", 5000);
    cambiado.SetCampo(m_ana.nLimite, 1);
    QVERIFY(m_ana.pDatos->ModificarRegistro(nTransaccion, &cambiado));
    QVERIFY(m_ana.pDatos->BorrarRegistro(nTransaccion, &borrado));
    QVERIFY(m_ana.pDatos->AgregarRegistro(nTransaccion, &nuevo));
    QCOMPARE(m_ana.Limite(11), 1);
    QCOMPARE(m_luis.Limite(11), 1);                      // other clients read the uncommitted value, too, and cache it
    // One change, one deletion and one new record make three operations.
    QCOMPARE(m_ana.pRaiz->GetNumeroDataOperacionesTransaccion(nTransaccion), 3u);
    QVERIFY(m_ana.pRaiz->AbortarTransaccion(nTransaccion));
    // Luis has cached the uncommitted 1 above, so the rollback must reach his cache as well as
    // that of ana, who made the change.
    for (ClientePrueba *pCliente : {&m_ana, &m_luis}) {
        QCOMPARE(pCliente->Limite(11), 100);
        QCOMPARE(pCliente->Nombre(12), QString("Cliente 12"));
        // AgregarRegistro gave the new record its number. After the rollback this number must lead
        // to no record.
        QCOMPARE(pCliente->Lee(nuevo.m_nDir).m_nDir, 0u);
    }
}

// A server may not know how to roll back only the end of a transaction, and rolls back all of it. It then counts no
// operations in the transaction. So the client notices that the transaction is lost, and reports it.
void tst_Sucursales::vueltaQueElServidorNoConoce()
{
    unsigned int nTransaccion = 0;
    QVERIFY(m_luis.pRaiz->IniciarTransaccion("Vuelta", &nTransaccion));
    VCRegistro cliente = m_luis.Lee(11);
    cliente.SetCampo(m_luis.nLimite, 1);
    QVERIFY(m_luis.pDatos->ModificarRegistro(nTransaccion, &cliente));
    const unsigned int nOperaciones = m_luis.pRaiz->GetNumeroDataOperacionesTransaccion(nTransaccion);
    // Going back to the present number of operations undoes nothing, and succeeds while the server
    // understands the request.
    QVERIFY(m_luis.pRaiz->AbortarDesde(nTransaccion, nOperaciones));
    // Runs for requests and replies in turn. bCuenta remembers that the last request was VR3a, so
    // that the reply after it is replaced. A VR1b request with three arguments loses the last one:
    // "VR1b x y z" becomes "VR1b x y", and the server then rolls back everything.
    m_pLinea->pAltera = [](bool bRespuesta, std::string &datos) {
        static bool bCuenta = false;
        if (bRespuesta && bCuenta)
            datos = std::string("\x01\0\x3a\0\0\0\0", 7);
        else if (!bRespuesta && datos.compare(0, 4, "VR1b") == 0 && std::count(datos.begin(), datos.end(), ' ') == 3)
            datos.replace(datos.rfind(' '), std::string::npos, "\n");
        bCuenta = !bRespuesta && datos.compare(0, 4, "VR3a") == 0;
    };
    QVERIFY(!m_luis.pRaiz->AbortarDesde(nTransaccion, nOperaciones));
    m_pLinea->pAltera = nullptr;
    QCOMPARE(m_ana.Limite(11), 100);
}

void tst_Sucursales::transaccionCompartida()
{
    VCTransaccion propia;
    QVERIFY(propia.Inicia(m_ana.pRaiz, "Compartida"));
    QVERIFY(propia.Inicia(m_ana.pRaiz, "Compartida"));   // a nested level
    VCRegistro registro = m_ana.Lee(20);
    {
        // A copy joins the transaction without owning it. Its Finaliza succeeds but leaves the
        // commit to propia.
        VCTransaccion unida = propia;
        QVERIFY(!unida.EsPropia());
        registro.SetCampo(m_ana.nLimite, 300);
        QVERIFY(m_ana.pDatos->ModificarRegistro(unida.GetNumero(), &registro));
        QVERIFY(unida.Finaliza());                       // doesn't commit
    }
    // Inicia was called twice, so this ends the inner level and the transaction stays open. The
    // second Finaliza commits, and the copy made in between must then see it as closed but not as
    // rolled back.
    QVERIFY(propia.Finaliza());
    QVERIFY(propia.EstaAbierta());
    VCTransaccion unida = propia;
    QVERIFY(propia.Finaliza());
    QVERIFY(!unida.EstaAbierta());
    QVERIFY(!unida.EstaDeshecha());
    QCOMPARE(m_ana.Limite(20), 300);
    {
        VCTransaccion olvidada;                          // deleted without being ended
        QVERIFY(olvidada.Inicia(m_ana.pRaiz, "Olvidada"));
        // The copy outlives the owner. When olvidada is destroyed without Finaliza, the
        // transaction is rolled back, the limit stays 300, and unida must know about it.
        unida = olvidada;
        registro.SetCampo(m_ana.nLimite, 400);
        QVERIFY(m_ana.pDatos->ModificarRegistro(olvidada.GetNumero(), &registro));
    }
    QVERIFY(unida.EstaDeshecha());
    QVERIFY(!unida.Finaliza());
    QCOMPARE(m_ana.Limite(20), 300);
}

// Two clients change a record without a lock. Changes to different fields are merged. The
// second change to the same field is refused.
void tst_Sucursales::otroCliente()
{
    // All three copies are read before the first change, so each has the original values to
    // compare with.
    VCRegistro deAna = m_ana.Lee(30), deLuis = m_luis.Lee(30), tarde = m_luis.Lee(30);
    QSignalSpy refresco(m_ana.pDatos, &VCMainSucursalRun::refrescoCache);
    deAna.SetCampo(m_ana.nLimite, 31);
    QVERIFY(m_ana.pDatos->ModificarRegistroNoAsegurado(&deAna));
    deLuis.SetCampo(m_luis.nNombre, QString("Treinta"));
    QVERIFY(m_luis.pDatos->ModificarRegistroNoAsegurado(&deLuis));
    // His copy was read with another limit. Saving has brought ana's 31 into it, together with his
    // own new name.
    QCOMPARE(m_luis.Limite(deLuis), 31);
    // The news of the change may already have arrived with an earlier reply. In that case the run
    // finds nothing new, but the signal was emitted.
    QVERIFY(GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos() || !refresco.isEmpty());
    QCOMPARE(m_ana.Nombre(30), QString("Treinta"));
    tarde.SetCampo(m_luis.nLimite, 32);
    m_mensajes.clear();
    // This copy still has the old limit, while ana has set 31. Writing 32 would silently discard
    // her change, so error 23 is returned.
    QVERIFY(!m_luis.pDatos->ModificarRegistroNoAsegurado(&tarde));
    QCOMPARE(int(tarde.m_nError), 23);
    QCOMPARE(m_mensajes.size(), 1);
}

// The server reports each change in two replies only. If both get lost, the client mustn't use the old record in its cache.
void tst_Sucursales::respuestasPerdidas()
{
    // Two runs use up both replies in which earlier changes are reported, so the ones cut below
    // belong to the change made here.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    // Puts the old value 100 into luis's cache, which he must no longer trust at the end.
    QCOMPARE(m_luis.Limite(60), 100);
    VCRegistro deAna = m_ana.Lee(60);
    deAna.SetCampo(m_ana.nLimite, 61);
    QVERIFY(m_ana.pDatos->ModificarRegistroNoAsegurado(&deAna));
    constexpr int nRespuestaMultiOn = 3;
    // Replies are cut after 3 + 2 = 5 bytes, and this happens twice, once for each pass of the
    // loop.
    m_pLinea->Corta(true, nRespuestaMultiOn + 2, 2);
    for (int i = 0; i < 2; i++) {
        m_pLinea->CierraAbiertas();
        QTest::qSleep(50);
        QVERIFY(!GetGestorSucursalesRun()->PreguntaCambios(m_luis.pDatos));
    }
    QVERIFY(GetGestorSucursalesRun()->PreguntaCambios(m_luis.pDatos));
    QCOMPARE(m_luis.Limite(60), 61);
}

void tst_Sucursales::corteAlAgregar_data()
{
    // respuesta selects whether the reply or the request is cut. With veces = 1 the client's own
    // repetition gets through. With 2 it is cut as well, and the call may fail.
    QTest::addColumn<bool>("respuesta");
    QTest::addColumn<int>("veces");
    QTest::newRow("request") << false << 1;
    QTest::newRow("reply") << true << 1;
    QTest::newRow("request and repetition") << false << 2;
    QTest::newRow("reply and repetition") << true << 2;
}

static VCIdentificadorRef Ref(QString const &szCaja, char const *pszObjeto)
{
    VCIdentificadorRef ref;
    ref.Componer(szCaja, VCIdentificadorPrimario(pszObjeto));
    return ref;
}

void tst_Sucursales::variablesGlobales()
{
    const QString szCaja = m_ana.pDatos->GetInstancia()->m_szCaja;
    const VCIdentificadorRef contador = Ref(szCaja, "CONTADOR"), lista = Ref(szCaja, "LISTA");
    QSignalSpy avisos(m_ana.pDatos, &VCMainSucursalRunData::refrescoVariableGlobal);
    QVERIFY(m_ana.pRaiz->GetVariableGlobal(contador));
    QVERIFY(m_ana.pRaiz->GetVariableGlobal(contador)->GetValor().IsZero());
    m_ana.pRaiz->SetVariableGlobal(contador, VCDato(7));
    // Element 3 of a list variable is set and read on its own, and causes one signal, like the
    // plain variable before it.
    QVERIFY(m_ana.pRaiz->SetVariableGlobal(lista, 3, VCDato(33)));
    QCOMPARE(avisos.size(), 2);
    QCOMPARE(m_luis.pRaiz->GetVariableGlobal(contador)->GetValor().toInt32(), 7);
    QCOMPARE(m_luis.pRaiz->GetVariableGlobal(lista, 3)->GetValor().toInt32(), 33);
    QVERIFY(!m_ana.pRaiz->GetVariableGlobal(Ref(szCaja, "NADA")));
    QVERIFY(!m_ana.pRaiz->GetVariableGlobal(Ref("otra.kcd", "CONTADOR")));
}

void tst_Sucursales::tablaEnMemoria()
{
    const VCIdentificadorPrimario idNotas("NOTAS");
    QVERIFY(m_ana.pDatos->EsTablaEnMemoria(idNotas));
    VCRegistro nota(m_ana.pDatos->GetMapTabla(idNotas));
    VCTabladir lista;
    // The entry is there to show that BusAll empties the list even when the table has no records.
    lista.Add(1);
    QVERIFY(m_ana.pDatos->BusAll(idNotas, lista));
    QCOMPARE(lista.GetCuenta(), 0u);
    nota.m_nDir = 1;
    QVERIFY(!m_ana.pDatos->LeerRegistro(&nota));
    QCOMPARE(int(nota.m_nError), 22);
    QVERIFY(m_ana.pDatos->AgregarRegistro(0, &nota));
    QCOMPARE(nota.m_nDir, 1u);
}

// The connection breaks after more and more bytes. The record must be stored exactly once,
// also if the user has to try again.
void tst_Sucursales::corteAlAgregar()
{
    QFETCH(bool, respuesta);
    QFETCH(int, veces);
    m_mensajes.clear();
    VCTabladir antes, despues;
    QVERIFY(m_ana.pDatos->BusAll(m_ana.idClientes, antes));
    int nAgregados = 0;
    for (int nBytes = 0; nBytes < 400; nBytes += 7) {
        // The old connection is dropped, so that the bytes are counted from the start of a new
        // one.
        VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_pLinea->GetUrl()));
        m_pLinea->Corta(respuesta, nBytes, veces);
        // The second argument differs in every pass and data row: for two cuts of the reply after
        // 14 bytes it is 5000 + 2000 + 14 + 1 = 7015. Since nBytes is a multiple of 7 below 400,
        // no two sums are equal.
        VCRegistro registro = m_luis.Nuevo("Cortado", 5000 + 1000 * veces + nBytes + respuesta);
        const bool bHecho = m_luis.pDatos->AgregarRegistro(0, &registro), bCortada = m_pLinea->bCortada;
        m_pLinea->Corta(false, 0, 0);
        // After one cut the client must succeed by itself. After two, the same record object is
        // added again, as a user would do. If the first attempt was stored and just its reply was
        // lost, this mustn't store a second one.
        QVERIFY2(bHecho || (veces > 1 && m_luis.pDatos->AgregarRegistro(0, &registro)), qPrintable(QString::number(nBytes)));
        QVERIFY(registro.m_nDir != 0);
        nAgregados++;
        // The exchange was complete before the limit was reached, so a higher limit wouldn't cut
        // it either.
        if (!bCortada)
            break;
    }
    QVERIFY(m_ana.pDatos->BusAll(m_ana.idClientes, despues));
    // Each pass counts as one record however often it was sent, so both a lost record and a
    // duplicate make this fail.
    QCOMPARE(int(despues.GetCuenta()), int(antes.GetCuenta()) + nAgregados);
}

// The connection breaks during a commit. The client must still report correctly whether the transaction was committed.
void tst_Sucursales::corteAlFinalizar()
{
    int nHechas = 0;
    for (bool bRespuesta : {false, true}) {
        for (int nBytes = 1; nBytes < 60; nBytes += 3) {
            unsigned int nTransaccion = 0;
            QVERIFY(m_luis.pRaiz->IniciarTransaccion("Corte", &nTransaccion));
            VCRegistro registro = m_luis.Lee(40);
            const int nAntes = m_luis.Limite(registro);
            registro.SetCampo(m_luis.nLimite, nAntes + 1);
            QVERIFY(m_luis.pDatos->ModificarRegistro(nTransaccion, &registro));
            VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_pLinea->GetUrl()));
            m_pLinea->Corta(bRespuesta, nBytes, 2);   // the repetition is cut too
            const bool bHecha = m_luis.pRaiz->FinalizarTransaccion(nTransaccion);
            m_pLinea->Corta(false, 0, 0);
            // bHecha counts as 0 or 1: if the commit is reported, the limit must have risen by 1,
            // otherwise it must be unchanged.
            QCOMPARE(m_luis.Limite(40), nAntes + bHecha);
            nHechas += bHecha;
        }
    }
    // If every commit had failed, the comparison above would have held without testing a
    // successful one.
    QVERIFY(nHechas > 0);
}

// The server crashes in the middle of a transaction that changes all records.
void tst_Sucursales::muereElServidor()
{
    unsigned int nTransaccion = 0;
    QVERIFY(m_ana.pRaiz->IniciarTransaccion("Todos", &nTransaccion));
    QVector<int> antes;
    for (unsigned int nDir = 1; nDir <= nClientes; nDir++)
        antes.append(m_ana.Limite(nDir));
    for (unsigned int nDir = 1; nDir <= 120; nDir++) {
        VCRegistro registro = m_ana.Lee(nDir);
        registro.SetCampo(m_ana.nLimite, 9999);
        QVERIFY2(m_ana.pDatos->ModificarRegistro(nTransaccion, &registro), qPrintable(QString("%1: %2").arg(nDir).arg(registro.m_nError)));
    }
    // By now 120 records have uncommitted changes, both on the server and in ana's cache.
    m_servidor.Mata();
    QVERIFY(m_servidor.Empieza());
    VCRegistro siguiente = m_ana.Lee(121);
    siguiente.SetCampo(m_ana.nLimite, 9999);
    // The restarted server no longer has this transaction. Continuing must fail with error 51, or
    // the rest would be stored without the first 120 changes.
    QVERIFY(!m_ana.pDatos->ModificarRegistro(nTransaccion, &siguiente));
    QCOMPARE(int(siguiente.m_nError), 51);
    for (ClientePrueba *pCliente : {&m_ana, &m_luis}) {
        QVector<int> despues;
        for (unsigned int nDir = 1; nDir <= nClientes; nDir++)
            despues.append(pCliente->Limite(nDir));
        QCOMPARE(despues, antes);
    }
    QVERIFY(!m_ana.pRaiz->FinalizarTransaccion(nTransaccion));
}

// --- Programs that move amounts between the same 50 records --------------------------------------------------------------

static constexpr int nDisputadas = 50;

// Body of the extra processes. It moves random amounts until the time is up, and its result is the
// exit code: 1 if the server can't be opened, 2 if no transfer was committed, otherwise 0. The
// seed gives each process a different sequence.
static int Traspasa(QString const &szServidor, int nSemilla, int nSegundos)
{
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    ClientePrueba cliente;
    if (cliente.Abre(szServidor))
        return 1;
    QRandomGenerator azar(static_cast<quint32>(nSemilla));
    int nHechos = 0;
    for (QDeadlineTimer plazo(nSegundos * 1000); !plazo.hasExpired();) {
        unsigned int nTransaccion = 0;
        // Starting can fail, for instance while the server is being restarted. The loop tries
        // again until the deadline.
        if (!cliente.pRaiz->IniciarTransaccion("Traspaso", &nTransaccion))
            continue;
        const int nImporte = azar.bounded(1, 50);
        VCRegistro de(cliente.pTabla), a(cliente.pTabla);
        const int nDe = azar.bounded(1, nDisputadas + 1);
        de.m_nDir = unsigned(nDe);
        // The next record in a ring, never the same one: 7 is followed by 8, and 50 by 50 % 50 + 1
        // = 1.
        a.m_nDir = unsigned(nDe % nDisputadas + 1);
        // Both records are locked before their limits are read, so no other program can change
        // them in between. As in fichaOcupada, a lock held by someone else makes the call fail, so
        // two programs can't wait for each other forever.
        bool bBien = cliente.pDatos->LockLeerRegistro(nTransaccion, &de) && cliente.pDatos->LockLeerRegistro(nTransaccion, &a);
        if (bBien) {
            de.SetCampo(cliente.nLimite, cliente.Limite(de) - nImporte);
            a.SetCampo(cliente.nLimite, cliente.Limite(a) + nImporte);
            bBien = cliente.pDatos->ModificarRegistro(nTransaccion, &de) && cliente.pDatos->ModificarRegistro(nTransaccion, &a);
        }
        if (!bBien)
            cliente.pRaiz->AbortarTransaccion(nTransaccion);
        else if (azar.bounded(10) == 0)
            cliente.pRaiz->AbortarTransaccion(nTransaccion);
        else
            nHechos += bool(cliente.pRaiz->FinalizarTransaccion(nTransaccion));
    }
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
    return nHechos > 0 ? 0 : 2;
}

void tst_Sucursales::muchosClientes()
{
    // If the variable is unset, zero or not a number, the test lasts 4 seconds.
    const int nSegundos = qEnvironmentVariableIntValue("SEGUNDOS") ? qEnvironmentVariableIntValue("SEGUNDOS") : 4;
    int nAntes = 0, nDespues = 0;
    // The limits become 10001 to 10050, 501275 in total. Transfers take from one record what they
    // add to another, so this total must still be there at the end.
    for (int i = 1; i <= nDisputadas; i++) {
        VCRegistro registro = m_ana.Lee(unsigned(i));
        registro.SetCampo(m_ana.nLimite, 10000 + i);
        QVERIFY(m_ana.pDatos->ModificarRegistro(0, &registro));
        nAntes += 10000 + i;
    }
    std::vector<std::unique_ptr<QProcess>> clientes;
    for (int i = 0; i < 8; i++) {
        clientes.push_back(std::make_unique<QProcess>());
        clientes.back()->setStandardOutputFile(QProcess::nullDevice());
        clientes.back()->start(QCoreApplication::applicationFilePath(),
                               {"traspasa", m_servidor.GetUrl(), QString::number(i), QString::number(nSegundos)});
    }
    if (nSegundos > 10) {                                // in a long test the server is also killed
        // 300 ms per second is 30% of the duration: in a test of 20 seconds the server is killed
        // after 6, while the programs are still working.
        QTest::qWait(nSegundos * 300);
        m_servidor.Mata();
        QVERIFY(m_servidor.Empieza());
    }
    for (auto const &pCliente : clientes) {
        QVERIFY(pCliente->waitForFinished((nSegundos + 120) * 1000));
        QCOMPARE(pCliente->exitCode(), 0);
    }
    // Ana's cache may contain limits from before the transfers, so she must learn of the changes
    // before the total is computed.
    QVERIFY(GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos());
    for (int i = 1; i <= nDisputadas; i++)
        nDespues += m_ana.Limite(unsigned(i));
    QCOMPARE(nDespues, nAntes);
}

int main(int argc, char **argv)
{
    QCoreApplication aplicacion(argc, argv);
    // The program name and four arguments, as muchosClientes passes them, start a transfer program
    // instead of the tests. Other arguments go to Qt Test.
    if (argc == 5 && !strcmp(argv[1], "traspasa"))
        return Traspasa(QString::fromLatin1(argv[2]), atoi(argv[3]), atoi(argv[4]));
    tst_Sucursales prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_sucursales.moc"
