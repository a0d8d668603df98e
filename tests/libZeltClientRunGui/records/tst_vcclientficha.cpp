/*
 * Tests client records against a real server: initTestCase builds two boxes, deploys them,
 * connects as a user and adds a few sensors and readings that the tests share. The tests then
 * follow pointer fields by path, lock and search masters, move from one master to the next, show
 * masters in a list that a thread fills, and evaluate formulas. Expected values rest on the codes
 * and values given in initTestCase, so a change there reaches most of the tests. The boxes are
 * removed from memory once they are saved, because the client has to load them from the server.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "libZeltClientRunGui/session/clienteprueba.h"
#include "controls/models/vccampolista.h"
#include "ficheros.h"
#include "flujo.h"
#include "model/values/vcdato.h"
#include "processes/procesadorclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "processes/vcthreadlectorclientlista.h"
#include "processes/vctransaccionexception.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientcalculador.h"
#include "records/vcclientficha.h"

// All kinds of pointer fields, with a real server. A sensor points to some of its readings, by place or by an index, and to
// another sensor through an index. A reading points to the next one. An extension table belongs to the sensors.
class tst_VCClientFicha : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void sinTabla();
    void punteros_data();
    void punteros();
    void punteroBloqueado();
    void porValor();
    void moverseAlVecino();
    void columnas_data();
    void columnas();
    void calculador();

private:
    void EscribeCajas(QString const &szCarpeta);
    VCIdentificadorRef Tabla(char const *pszID) const { return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "DATOS", pszID)->GetFullID(); }
    // Adds one record within m_nTransaccion, which must be open.
    bool Anade(char const *pszTabla, QList<QPair<char const *, QVariant>> const &valores);
    std::unique_ptr<VCClientFicha> Sensor(char const *pszCodigo);
    static QString Texto(VCClientFicha &ficha, QString const &szRuta);

    QTemporaryDir m_casa;
    // Lives as long as the test object, so the server is still there when cleanupTestCase closes
    // the client's side.
    ServidorPrueba m_servidor;
    VCMainSucursalRunApp *m_pRaiz = nullptr;
    unsigned int m_nTransaccion = 0;
};

static VCIdentificadorPrimario Id(char const *psz) { return VCIdentificadorPrimario(psz); }

// Creates a table with its code field and the index on it. pPadre is given for an extension table,
// which belongs to the records of another table.
static VCMapObjeto *Maestra(VCMapCaja *pCaja, char const *pszID, EMITipoTabla eTipo = EMITipoTabla::Maestro, VCMapObjeto const *pPadre = nullptr)
{
    VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificadorOnly(Id(pszID), false);
    SetTipoTabla(pTabla, eTipo);
    if (pPadre)
        pTabla->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, pPadre->GetFullID());
    // The code is created first, so in SENSORES it is field 0 and SERIE is field 1; calculador()
    // relies on that. New records get the code after the last one, hence 1, 2 and 3 for the
    // sensors.
    CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearIndiceCodigo(pTabla);
    return pTabla;
}

// Sets what the kinds of pointer have in common. The caller adds the properties that say how the
// master is found.
static VCMapObjeto *Puntero(VCMapObjeto *pTabla, char const *pszID, EMITipoCampoPuntero eTipo, VCMapObjeto const *pEnlazada)
{
    VCMapObjeto *pCampo = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    pCampo->SetIdentificadorOnly(Id(pszID), false);
    pCampo->SetDataPropiedad(FilaCampo::TablaEnlazada, pEnlazada->GetFullID());
    pCampo->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(eTipo));
    return pCampo;
}

static VCMapObjeto *Campo(VCMapObjeto *pTabla, EMITipoCampo eTipo, char const *pszID)
{
    VCMapObjeto *pCampo = CrearCampo(pTabla, eTipo);
    pCampo->SetIdentificadorOnly(Id(pszID), false);
    return pCampo;
}

void tst_VCClientFicha::EscribeCajas(QString const &szCarpeta)
{
    using E = EMITipoCampoPuntero;
    VCMapCajaDatos *pDatos = GetEstibador()->NewCajaDatos();
    VCMapCajaAplicacion *pAplicacion = GetEstibador()->NewCajaAplicacion();
    pDatos->m_szAlias = "DATOS";
    pAplicacion->m_szAlias = "SENSORES";
    // Three lists that go together: an inherited box has its entry at the same place in each of
    // them.
    pAplicacion->m_aIDCajasHeredadas.append(pDatos->m_szID);
    pAplicacion->m_aNombresCajasHeredadas.append("");
    pAplicacion->m_aVersionesCajasHeredadas.append("");

    VCMapObjeto *pSensores = Maestra(pDatos, "SENSORES");
    Campo(pSensores, EMITipoCampo::Alfa40, "SERIE");
    // The serial number needs an index of its own: GEMELO looks up its sensor in it.
    VCMapObjeto *pIndice = CrearIndice(pSensores, EMITipoIndice::ClaveUnica);
    pIndice->SetIdentificadorOnly(Id("SERIE"), false);
    CrearParteIndiceCampoCompleto(pIndice, GetCampoByIDPrimario(pSensores, Id("SERIE")));

    VCMapObjeto *pMedidas = Maestra(pDatos, "MEDIDAS", EMITipoTabla::Historico);
    // This link also gives the sensors their plural link MEDIDAS. So it has to exist before the
    // index and the singular pointers below, which name the two.
    CrearCampoPuntero(pMedidas, pSensores, -1);
    Campo(pMedidas, EMITipoCampo::Fecha, "DIA");
    Campo(pMedidas, EMITipoCampo::Numerico, "VALOR");
    pIndice = CrearIndice(pMedidas, EMITipoIndice::AceptaRepetidas);
    pIndice->SetIdentificadorOnly(Id("POR_DIA"), false);
    // The order of the parts matters: first the sensor, then the day, so that the readings of one
    // sensor stand together, sorted by date.
    for (char const *psz : {"SENSORES", "DIA"})
        CrearParteIndiceCampoCompleto(pIndice, GetCampoByIDPrimario(pMedidas, Id(psz)));
    VCMapObjeto *pSiguiente = Puntero(pMedidas, "SIGUIENTE", E::Hermano, pMedidas);
    pSiguiente->SetDataPropiedad(FilaCampo::IndiceHermano, Id("POR_DIA"));
    // One common part keeps the search within the sensor. After the April reading of sensor 1 the
    // index goes on with sensor 2, and that must count as no next one.
    pSiguiente->SetDataPropiedad(FilaCampo::PartesComunes, static_cast<unsigned char>(1));         // the sensor is the same
    pSiguiente->SetDataPropiedad(FilaCampo::Direccion, static_cast<signed char>(EMIDireccionHermanoCampo::Siguiente));

    // MEDIDAS is the plural link from a sensor to its readings.
    VCMapObjeto *pSegunda = Puntero(pSensores, "SEGUNDA", E::SingularPorPosicion, pMedidas);
    // Positions count from 1 and follow the dates, not the order in which the readings were added:
    // February, March, April, so 2 is March.
    pSegunda->SetDataPropiedad(FilaCampo::Formula, VCFormula("2"));
    VCMapObjeto *pUltima = Puntero(pSensores, "ULTIMA", E::SingularPorIndice, pMedidas);
    pUltima->SetDataPropiedad(FilaCampo::ModoDeBuscar, static_cast<signed char>(EMIModoBuscarCampo::Ultimo));
    VCMapObjeto *pDesde = Puntero(pSensores, "DESDE_MARZO", E::SingularPorIndice, pMedidas);
    pDesde->SetDataPropiedad(FilaCampo::ModoDeBuscar, static_cast<signed char>(EMIModoBuscarCampo::IgualOMayor));
    // The sensor is known from the plural link, so the formula gives just the day. The first
    // reading from 1 March on is the one of 10 March.
    pDesde->SetDataPropiedad(FilaCampo::Resolucion, VCListaFormulas {VCFormula("date(2024,3,1)")});
    // All three go through the same plural link, which limits them to the readings of their own
    // sensor.
    for (VCMapObjeto *pCampo : {pSegunda, pUltima, pDesde}) {
        pCampo->SetDataPropiedadOnly(FilaCampo::EnlacePlural, Id("MEDIDAS"));
        pCampo->SetDataPropiedadOnly(FilaCampo::TablaEnlazada, pMedidas->GetFullID());
    }
    VCMapObjeto *pGemelo = Puntero(pSensores, "GEMELO", E::IndirectoVirtual, pSensores);
    pGemelo->SetDataPropiedad(FilaCampo::IndiceIndirecto, Id("SERIE"));
    // Nothing is stored for this pointer: its key is calculated. Sensor A1 finds A1B, while A1B
    // and C3 look for A1BB and C3B, which don't exist.
    pGemelo->SetDataPropiedad(FilaCampo::Resolucion, VCListaFormulas {VCFormula("#SERIE + \"B\"")});

    VCMapObjeto *pFichas = Maestra(pDatos, "CALIBRADOS", EMITipoTabla::MaestroExtension, pSensores);
    Campo(pFichas, EMITipoCampo::Numerico, "FACTOR");

    // The file name is the ID of the box. The folder with both files is what gets deployed.
    for (VCMapCaja *pCaja : {static_cast<VCMapCaja *>(pDatos), static_cast<VCMapCaja *>(pAplicacion)}) {
        QByteArray baImagen;
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        pCaja->SaveBinary(flujo);
        QVERIFY(EscribeFichero(szCarpeta + '/' + pCaja->m_szID, baImagen));
    }
    GetEstibador()->DeleteAllCajasAplicacion();              // the client gets them from the server later
    GetEstibador()->LimpiarHistoricos();
    GetEstibador()->DeleteAllCajasDatos();
}

// Fields are given by name and looked up in the table's map. A code that isn't given is generated,
// as for the sensors.
bool tst_VCClientFicha::Anade(char const *pszTabla, QList<QPair<char const *, QVariant>> const &valores)
{
    VCClientFicha ficha(m_pRaiz, Tabla(pszTabla));
    ficha.InitContenidos();
    for (auto const &valor : valores)
        ficha.SetCampo(ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id(valor.first)), VCDato(valor.second));
    return ficha.Agregar(m_nTransaccion);
}

void tst_VCClientFicha::initTestCase()
{
    // Set before the client and the server start, so that what they look up under HOME is in the
    // temporary folder.
    qputenv("HOME", m_casa.path().toLocal8Bit());
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    // The folder disappears when this function ends. It is needed until the deployment is done.
    const QTemporaryDir cajas;
    EscribeCajas(cajas.path());
    QVERIFY2(m_servidor.Verbo({"deploy", "Sensores", cajas.path()}) == 0, qPrintable(m_servidor.m_szErrores));
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(m_servidor.Empieza());
    QString szServidor, szUsuario, szClave, szCaja, szNombre;
    unsigned int nInstancia = 0;
    // The user that was just created is put into the address. RemotoRunConectar takes the address
    // apart and fills the variables that Conectar needs.
    const QUrl url(m_servidor.GetUrl().replace("krtl://", "krtl://ana:@") + "/SENSORES");
    QCOMPARE(int(GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr)), 0);
    m_pRaiz = new VCMainSucursalRunApp(nullptr);
    unsigned short nError = 0;
    QVERIFY(m_pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr));

    QVERIFY(m_pRaiz->IniciarTransaccion("Sensores", &m_nTransaccion));
    // The order gives the codes: A1 is 1, A1B is 2 and C3 is 3. The tests use these numbers.
    for (char const *psz : {"A1", "A1B", "C3"})
        QVERIFY(Anade("SENSORES", {{"SERIE", psz}}));
    // Two sensors with readings in February, March and April; the third has none.
    for (int nSensor : {2, 1}) {
        for (int nMes : {4, 2, 3})
            QVERIFY(Anade("MEDIDAS", {{"SENSORES", nSensor}, {"DIA", QDate(2024, nMes, 10)}, {"VALOR", nSensor * 100 + nMes}}));
    }
    // An extension record has the code of the record it extends, so the ID is given here and not
    // generated. Sensors 1 and 3 have no extension.
    QVERIFY(Anade("CALIBRADOS", {{"ID", 2}, {"FACTOR", 7}}));
    QVERIFY(m_pRaiz->FinalizarTransaccion(m_nTransaccion));
}

void tst_VCClientFicha::cleanupTestCase()
{
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
}

// Reads a sensor by its code into a record of its own, so that no test sees the masters or changes
// of another. Gives null if there is none; the callers don't check this, so they must ask for 1, 2
// or 3.
std::unique_ptr<VCClientFicha> tst_VCClientFicha::Sensor(char const *pszCodigo)
{
    auto pFicha = std::make_unique<VCClientFicha>(m_pRaiz, Tabla("SENSORES"));
    return pFicha->BuscaLeeCodigo(pszCodigo, 0) ? std::move(pFicha) : nullptr;
}

// Gives "-" if the path leads nowhere, for example when a pointer on the way has no master. A
// field that is found but empty gives an empty text instead.
QString tst_VCClientFicha::Texto(VCClientFicha &ficha, QString const &szRuta)
{
    VCDato dato;
    return ficha.GetCampo(szRuta, dato) ? dato.GetTexto() : QStringLiteral("-");
}

// A record of an unknown table or box is empty, and can't be read or written.
void tst_VCClientFicha::sinTabla()
{
    // First a known branch with an unknown table, then a branch that doesn't exist. The record
    // that Sensor returns is gone when the loop body runs; its branch is still there.
    for (VCMainSucursalRunData *pDatos : {Sensor("1")->GetSucursal(), m_pRaiz->GetSucursalDatos("NADIE")}) {
        VCClientFicha ficha(pDatos, Id("NADIE"));
        ficha.Init();
        ficha.SetCampo(0, QString("1"));
        QVERIFY(ficha.IsEmpty(0) && !ficha.Leer(1) && !ficha.BuscaLeeCodigo("1", 0) && !ficha.BuscaLeeKey(Id("ID"), "", 5));
        QVERIFY(!ficha.Agregar(m_nTransaccion) && !ficha.Eliminar(m_nTransaccion));
        // Reading and writing return false, but a lock that can't be had throws.
        QVERIFY_EXCEPTION_THROWN(ficha.LockLeer(1, m_nTransaccion), VCTransaccionException);
        QCOMPARE(Texto(ficha, "SERIE") + Texto(ficha, "ULTIMA.VALOR"), QString("--"));
    }
}

void tst_VCClientFicha::punteros_data()
{
    QTest::addColumn<QString>("ruta");
    QTest::addColumn<QStringList>("valores");                                // one for each sensor
    QTest::newRow("the last of its readings") << "ULTIMA.VALOR" << QStringList {"104", "204", "-"};
    QTest::newRow("the first from a date on") << "DESDE_MARZO.VALOR" << QStringList {"103", "203", "-"};
    QTest::newRow("the second one") << "SEGUNDA.VALOR" << QStringList {"103", "203", "-"};
    // Two pointers in one path: from March, found by the index, to April, found as its neighbour.
    QTest::newRow("the next reading of the same sensor") << "DESDE_MARZO.SIGUIENTE.VALOR" << QStringList {"104", "204", "-"};
    QTest::newRow("there is no next one") << "ULTIMA.SIGUIENTE.VALOR" << QStringList {"-", "-", "-"};
    QTest::newRow("by an index of its own") << "GEMELO.ID" << QStringList {"2", "-", "-"};
    QTest::newRow("its extension") << "CALIBRADOS.FACTOR" << QStringList {"-", "7", "-"};
    // The code of an extension is also its pointer to the sensor, so the path can return to where
    // it began.
    QTest::newRow("and back") << "CALIBRADOS.ID.SERIE" << QStringList {"-", "A1B", "-"};
}

void tst_VCClientFicha::punteros()
{
    QFETCH(QString, ruta);
    QStringList valores;
    // The three texts are compared as one list, so a failure of one sensor doesn't hide the
    // others.
    for (char const *pszCodigo : {"1", "2", "3"})
        valores.append(Texto(*Sensor(pszCodigo), ruta));
    QTEST(valores, "valores");
}

// A master can be locked through each kind of pointer, and then others can't lock it.
void tst_VCClientFicha::punteroBloqueado()
{
    unsigned int nTransaccion = 0;
    const auto pSensor = Sensor("2");
    QVERIFY(m_pRaiz->IniciarTransaccion("bloqueo", &nTransaccion));
    // Keeps the last master, the April reading of sensor 2, for the attempt from the other
    // transaction.
    VCFicha *pMaestro = nullptr;
    for (char const *pszCampo : {"SEGUNDA", "CALIBRADOS", "ULTIMA"}) {
        pMaestro = pSensor->LockTicarMaestro(Id(pszCampo), nTransaccion);
        QVERIFY2(pMaestro && pMaestro->GetDir(), pszCampo);
    }
    unsigned int nOtra = 0;
    QVERIFY(m_pRaiz->IniciarTransaccion("otra", &nOtra));
    // A record of the same table, but separate from the one that holds the lock.
    VCClientFicha otra(*static_cast<VCClientFicha *>(pMaestro));
    QVERIFY_EXCEPTION_THROWN(otra.LockLeer(pMaestro->GetDir(), nOtra), VCTransaccionException);
    // A failed lock must not leave the record's number behind, or the record would look as if it
    // had been read.
    QCOMPARE(otra.GetDir(), 0u);
    QVERIFY(m_pRaiz->AbortarTransaccion(nTransaccion));
    const auto pSinMedidas = Sensor("3");
    QVERIFY(m_pRaiz->IniciarTransaccion("bloqueo", &nTransaccion));
    // Sensor 3 has no readings. That isn't an error: the result is null and nothing is thrown.
    QVERIFY(!pSinMedidas->LockTicarMaestro(Id("ULTIMA"), nTransaccion));
    QVERIFY(m_pRaiz->AbortarTransaccion(nTransaccion));
}

// A reading gets the sensor with the typed serial number.
void tst_VCClientFicha::porValor()
{
    VCClientFicha medida(m_pRaiz, Tabla("MEDIDAS"));
    const QString szSerie("A1B"), szNinguna("ZZ");
    // Looks up the typed text in the index of SERIE and writes the code of the sensor, 2, into the
    // field SENSORES.
    VCFicha *pSensor = medida.TicarMaestroOC("SENSORES.SERIE", &szSerie, 0, nullptr);
    QVERIFY(pSensor);
    QCOMPARE(Texto(medida, "SENSORES"), QString("2"));
    QVERIFY(!medida.TicarMaestroOC("SENSORES.SERIE", &szNinguna, 0, nullptr));
    // A search that finds nothing must leave the earlier link as it was.
    QCOMPARE(Texto(medida, "SENSORES"), QString("2"));
    QVERIFY(medida.TicarMaestroOC("SENSORES.SERIE", &szNinguna, 4, nullptr));                    // 4: finds the last one up to "ZZ"
    QCOMPARE(Texto(medida, "SENSORES.SERIE"), QString("C3"));
}

void tst_VCClientFicha::moverseAlVecino()
{
    VCClientFicha medida(m_pRaiz, Tabla("MEDIDAS"));
    // The field is still empty, and without a mode there is no code to look for.
    QVERIFY(!medida.TicarMaestro(Id("SENSORES")));
    QStringList codigos;
    // 5 goes to the first sensor, 1 to the next, 2 to the one before and 6 to the last. Each step
    // starts from the code that the step before has left in the field: 1, 2, 3, 2, 3.
    for (int nModo : {5, 1, 1, 2, 6})
        codigos.append(medida.TicarMaestro(Id("SENSORES"), nModo) ? Texto(medida, "SENSORES") : "-");
    QCOMPARE(codigos, QStringList({"1", "2", "3", "2", "3"}));
    QVERIFY(!medida.TicarMaestro(Id("SENSORES"), 1));                        // nothing after the last
    QCOMPARE(Texto(medida, "SENSORES"), QString("3"));
}

void tst_VCClientFicha::columnas_data()
{
    QTest::addColumn<QString>("ruta");
    QTest::addColumn<QStringList>("valores");                                // one for each sensor
    QTest::newRow("its extension") << "CALIBRADOS.FACTOR" << QStringList {"", "7", ""};
    QTest::newRow("by an index of its own") << "GEMELO.SERIE" << QStringList {"A1B", "", ""};
}

// A list shows "..." while a master is being read. If there is no master, the cell must become empty.
void tst_VCClientFicha::columnas()
{
    QFETCH(QString, ruta);
    // The sensors in the order of their code, so row 0 is sensor 1.
    const std::unique_ptr<VCProcesador> pProcesador(ProcesadorClient_CargarLista(m_pRaiz, Tabla("SENSORES"), Id("ID"), {}));
    auto *pLista = static_cast<VCProcesadorListaClient *>(pProcesador.get());
    QVERIFY(pLista);
    QCOMPARE(pLista->GetTabladir().GetCuenta(), 3u);
    pLista->InitThreadLectorFichas();
    // Earlier tests have read sensors. If they stayed in the cache, the twin could be found at
    // once and no cell would show "...".
    pLista->GetClientFicha()->GetSucursal()->GetCacheRegistros(Tabla("SENSORES"))->RemoveAll();
    const VCCampoLista columna(pLista->GetClientFicha()->GetMapTabla(), ruta);
    // Does what a view does when it paints: it reads the record of the row, then asks the column
    // for its text. A master that isn't there yet is requested from the thread on the way.
    const auto pinta = [&] {
        QStringList textos;
        for (int nFila = 0; nFila < 3; nFila++) {
            pLista->LeerFicha(pLista->GetTabladir().GetDir(unsigned(nFila)));
            textos.append(columna.GetTexto(*pLista, nFila, 0));
        }
        return textos;
    };
    // Connected before the first painting, so that no early signal is missed.
    QSignalSpy celdas(pLista->GetThreadLectorFichas(), &VCThreadLectorClient::celdillaLeida);
    QVERIFY(pinta().contains("..."));
    // In both rows of data one sensor has a master and two have none, so both kinds of cell have
    // to be reported.
    QTRY_VERIFY(celdas.count() >= 2);                                        // also emitted for cells without a master
    QFETCH(QStringList, valores);
    // Paints again until the texts match or the time is up, as a view would after the signals.
    QTRY_COMPARE(pinta(), valores);
}

void tst_VCClientFicha::calculador()
{
    const auto pSensor = Sensor("1");
    // Works on the record through a pointer, so the change to pSensor further down is visible to
    // it.
    VCClientCalculador calculador(pSensor.get());
    VCClientFicha extension(*Sensor("2"));
    extension.BuscaLeeCodigo("2", 0);
    // The readings of sensor 1: 104 from April and 103 from March.
    QCOMPARE(calculador.Calcular(VCFormula("#ULTIMA.VALOR + #SEGUNDA.VALOR")).GetValor().toInt32(), 207);
    // A name that isn't known yet gives an empty value. After AddFichaExtension the same call
    // reads the other record.
    QCOMPARE(calculador.GetCampo(Id("OTRA"), "SERIE").GetTexto(), VCDato().GetTexto());
    calculador.AddFichaExtension(Id("OTRA"), &extension);
    QCOMPARE(calculador.GetCampo(Id("OTRA"), "SERIE").GetTexto(), QString("A1B"));
    // The comment at the beginning marks the formula as a script. It reads the added record by
    // path; joined to the text, the boolean becomes "false".
    const VCFormula script("/*JAVASCRIPT*/theRegister.fieldToString('OTRA.SERIE') + theRegister.isFieldEmpty('OTRA.SERIE')");
    QCOMPARE(calculador.Calcular(script).GetTexto(), QString("A1Bfalse"));
    QVERIFY(!calculador.IsEmptyCampo("SERIE") && calculador.IsEmptyCampo("CALIBRADOS.FACTOR"));
    // Unlike GetCampo above, this throws for an unknown name, so that a wrong path isn't taken for
    // an empty field.
    QVERIFY_EXCEPTION_THROWN(calculador.IsEmptyCampo("NADIE.SERIE"), QString);
    // Field 1 is SERIE. The change stays in memory; the old value, A1, must remain available
    // beside the new one.
    pSensor->SetCampo(1, QString("X9"));
    QVERIFY(calculador.HaCambiadoCampo("SERIE") && !calculador.HaCambiadoCampo("ULTIMA.VALOR"));
    QCOMPARE(calculador.GetOldCampo("SERIE").GetTexto(), QString("A1"));
    // A field number of -1, as for a field that wasn't found, must give an empty value.
    QCOMPARE(calculador.GetOldCampo(-1).GetTexto(), VCDato().GetTexto());
    QCOMPARE(calculador.GetIPServidor(), QString("127.0.0.1"));
}

QTEST_GUILESS_MAIN(tst_VCClientFicha)
#include "tst_vcclientficha.moc"
