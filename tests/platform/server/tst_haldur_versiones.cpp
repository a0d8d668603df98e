/*
 * Runs a real server and checks what a newly deployed box, a cut-off box or a forgotten session
 * does to stored data. Before each test, init starts a server, deploys DATOS and stores three
 * records through the client m_ana. A test then changes the box in memory through m_pDatos,
 * deploys it and opens a new session, because a session goes on with the version it was opened
 * with. Lee turns the records into texts that are compared with m_guardados, and Sql looks
 * directly into the database of the server. Server, box and client are members shared by the
 * helpers.
 */
#include "catalogue/data/variable.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/values/vcdecimal.h"
#include "model/vcgestormensajes.h"
#include "platform/server/clientecrudo.h"
#include "platform/server/datosdesplegados.h"
#include "protocol/comprime.h"
#include "protocol/secuenciaficheros.h"
#include "services/sessions/vcsitio.h"
#include "versionesprueba.h"
#include <QSqlDatabase>
#include <QSqlQuery>

using Datos = DatosDesplegados;
using Cambio = std::function<void(Datos &)>;
// QTest::addColumn and QFETCH keep values in the meta type system of Qt, which knows nothing of
// std::function until it is declared here.
Q_DECLARE_METATYPE(Cambio)

// What happens to stored records over time: new versions of their box, replaced contents, sessions that nobody ends. Each
// test has its own server, with three records in CLIENTES.
class tst_HaldurVersiones : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls initTestCase once, but init and cleanup around each test and, where a test has
    // a _data function, around each of its rows. So no row sees the records or versions of another
    // one.
    void initTestCase();
    void init();
    void cleanup();
    void tomadas_data();
    void tomadas();
    void rechazadas_data();
    void rechazadas();
    void cajaCortada();
    void importada();
    void cajaEnMarchaRota();
    void tablaQueVuelve();
    void renombradas();
    void campoDeNuevo();
    void fechasComoTextos();
    void codigosComoTextos();
    void renombradaSinConstancia();
    void nombresReutilizadosSinConstancia();
    void vaciaDesdeAntes();
    void movidaAUnaNueva_data();
    void movidaAUnaNueva();
    // The rows come from Versiones(). They must have the columns carpeta and guarda, which the
    // test fetches.
    void deOtrasVersiones_data() { Versiones(); }
    void deOtrasVersiones();
    void copias();
    void constanteDeIndice();
    void variableDeOtroTipo();
    void ordenLarga();
    void contenidos();
    void palabrasDeContenidos();
    void sesionesOlvidadas();

private:
    // The new session gets the version that the server has now, and nHistoria of the client then
    // tells which one. Some tests call this after their own Sale, so leaving twice must also
    // succeed.
    bool Reabre() { return m_ana.Sale() && m_ana.Entra(m_pServidor->GetUrl(), "ana"); }
    // Tests that must keep the present session, or deploy two versions before a client opens the
    // box, call m_pDatos->Despliega() instead.
    bool Despliega() { return m_pDatos->Despliega() && Reabre(); }
    bool PonNotas(VCRegistro &registro, QString const &szNotas);
    QString LeeNotas(QString const &szReferencia);
    QStringList Lee(VCMapObjeto const *pTabla = nullptr);
    QList<unsigned int> ConPalabra(QString const &szPalabra);
    // A file that can't be opened gives the same empty array as an empty file.
    static QByteArray Fichero(QString const &szPath)
    {
        QFile fichero(szPath);
        return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
    }
    // entryList sorts by name. The names differ in the digits of their time, so the first one is
    // the oldest copy.
    QStringList Copias() const { return QDir(m_pServidor->GetSenda("")).entryList({"server-before*"}); }
    QVariant Sql(QString const &szSQL, QString const &szFichero = "server.db") const;

    QTemporaryDir m_dir;
    std::unique_ptr<ServidorPrueba> m_pServidor;
    // Members are destroyed in reverse order, so this one, built on *m_pServidor, goes before the
    // server.
    std::unique_ptr<Datos> m_pDatos;
    ClienteCrudo m_ana;
    // Name, city, price with two decimals and notes, in the form that Lee returns. The expected
    // results depend on these values: Soria is there twice, Guadalajara has 11 letters, and the
    // second record has no notes.
    const QStringList m_guardados {"Mar|Soria|12.60|sin prisa", "Sol|Guadalajara|0.50|", "Luna|Soria|300.00|urgente"};
};

void tst_HaldurVersiones::initTestCase()
{
    // Set before any server exists, so whatever looks for HOME during the tests finds a temporary
    // directory, which is deleted with this object.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());
}

void tst_HaldurVersiones::init()
{
    m_pServidor = std::make_unique<ServidorPrueba>();
    // Set before the start, as some tests read the warnings later with LeeAvisos.
    m_pServidor->m_bGuardaAvisos = true;
    m_pDatos = std::make_unique<Datos>(*m_pServidor);
    QCOMPARE(m_pServidor->Verbo({"user", "ana"}), 0);
    // The order matters: the user and the box are there before the server starts, and the client
    // can enter only when it runs.
    QVERIFY(m_pDatos->Despliega() && m_pServidor->Empieza() && m_ana.Entra(m_pServidor->GetUrl(), "ana"));
    for (int i = 0; i < m_guardados.size(); i++) {
        const QStringList valores = m_guardados.at(i).split('|');
        VCRegistro registro(m_pDatos->m_pClientes);
        registro.SetCampo(Datos::Nombre, valores.at(0));
        // The numbers go down, 30, 29 and 28, while the records are numbered 1, 2 and 3. So the
        // index by NIF gives 3, 2, 1, which can't be confused with the order of storage. As texts
        // of two digits they sort in the same way.
        registro.SetCampo(Datos::Nif, 30 - i);
        registro.SetCampo(Datos::Ciudad, valores.at(1));
        registro.SetCampo(Datos::Precio, valores.at(2));
        QVERIFY(m_ana.Alta(registro));
        // Notes are put in by a second call, on the record just added. Without notes there is no
        // call, and the field stays empty.
        QVERIFY(valores.at(3).isEmpty() || PonNotas(registro, valores.at(3)));
    }
    // Each test starts from this state. If it can't be reached, the failure is reported here and
    // not as a fault of the version under test.
    QCOMPARE(Lee(), m_guardados);
}

void tst_HaldurVersiones::cleanup()
{
    // A server that doesn't stop with 0 makes the test fail, even if all its own checks have
    // passed.
    QCOMPARE(m_pServidor->Para(), 0);
}

bool tst_HaldurVersiones::PonNotas(VCRegistro &registro, QString const &szNotas)
{
    // What is attached to the record is cleared before and after the change. So only the new text
    // goes with this call, and the caller can use the same record again without it.
    registro.ClearCampoObjetos();
    registro.NewCampoObjeto(VCIdentificadorPrimario("NOTAS"))->SetTexto(szNotas);
    const bool bBien = m_ana.Modifica(registro);
    registro.ClearCampoObjetos();
    return bBien;
}

QString tst_HaldurVersiones::LeeNotas(QString const &szReferencia)
{
    VCBuffer contenido;
    VCCampoObjeto notas;
    QString szNotas;
    // The table is named by its identifier. So this, and Lee for records with notes, work only
    // while the table is called CLIENTES; renombradas gives the name back before it calls Lee. The
    // word returned on failure differs from the notes in these tests, so contenidos can wait for
    // it.
    if (!m_ana.Llama(17, {"CLIENTES", szReferencia}, {}, [&](Socket &s) { s.ReadResponse(contenido); }))
        return "gone";
    notas.SetContenido(contenido);
    notas.GetTexto(szNotas);
    return szNotas;
}

// Returns all records, read in the layout of pTabla; null: of the table as the test has it now.
QStringList tst_HaldurVersiones::Lee(VCMapObjeto const *pTabla)
{
    // Without pTabla this needs m_pDatos. deOtrasVersiones has none after its reset and passes its
    // own table.
    VCRegistro registro(pTabla ? pTabla : m_pDatos->m_pClientes);
    // Fields are sought by identifier, because a test may have put another field in front of them.
    // After CampoDelante, for example, the fields from NIF on are one place further.
    const auto campo = [&](char const *pszID) { return VCFormatoTabla::De(registro.GetMapTabla()).GetNumeroCampo(VCIdentificadorPrimario(pszID)); };
    QStringList fichas;
    for (unsigned int nFicha : m_ana.Todas(registro)) {
        QString szNombre, szCiudad, szNotas;
        VCDecimal nPrecio;
        m_ana.Lee(registro, nFicha);
        registro.GetCampoNombre(szNombre);
        registro.GetCampo(campo("CIUDAD"), szCiudad);
        registro.GetCampo(campo("PRECIO"), nPrecio);
        registro.GetCampo(campo("NOTAS"), szNotas);
        // The field NOTAS has just a reference to the contents, so the text takes a second call.
        // An empty reference stays empty and asks the server nothing. A price of 12.6 becomes
        // "12.60", as in m_guardados.
        fichas.append(QStringList {szNombre, szCiudad, QString::number(nPrecio.toDouble(), 'f', 2),
                                   szNotas.isEmpty() ? szNotas : LeeNotas(szNotas)}.join('|'));
    }
    return fichas;
}

QList<unsigned int> tst_HaldurVersiones::ConPalabra(QString const &szPalabra)
{
    VCTabladir fichas;
    // The identifier of the index is taken from the box in memory, which therefore must be the
    // deployed one.
    m_ana.Llama(23, {"CLIENTES", GetIndice(m_pDatos->m_pClientes, Datos::PorPalabras)->GetIdentificador().GetTexto(), "1"},
                [&](Socket &s) { s.AddToEnvio(szPalabra); }, [&](Socket &s) { s.ReadResponse(fichas); });
    return QList<unsigned int>(fichas.begin(), fichas.end());
}

QVariant tst_HaldurVersiones::Sql(QString const &szSQL, QString const &szFichero) const
{
    // Declared first, so that it runs last: consulta and base are destroyed before it. Qt warns
    // about a connection that is removed while objects still use it. The result has been copied by
    // then.
    const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("prueba"); });
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "prueba");
    base.setDatabaseName(m_pServidor->GetSenda(szFichero));
    base.open();
    QSqlQuery consulta(base);
    // qFatal ends the whole program. Otherwise a refused statement would look like one that has no
    // rows.
    if (!consulta.exec(szSQL))
        qFatal("refused: %s", qPrintable(szSQL));
    // Statements that return no row, such as UPDATE, give an invalid QVariant, and its toInt() is
    // 0.
    return consulta.next() ? consulta.value(0) : QVariant();
}

// Puts a new date field in the place of NIF, so that NIF and the fields after it move on by one.
// This is the usual way here to make a version whose records must be converted.
static void CampoDelante(Datos &datos)
{
    datos.m_pClientes->MoverObjeto(CrearCampo(datos.m_pClientes, EMITipoCampo::Fecha, "ALTA"), Datos::Nif);
}

// --- versions

void tst_HaldurVersiones::tomadas_data()
{
    QTest::addColumn<Cambio>("cambio");
    // True if the stored records must be converted. The test sees this by the copy of the database
    // that the server makes before.
    QTest::addColumn<bool>("convierte");
    // True if the index by NIF must be rebuilt. The test sees this by a false key that disappears.
    QTest::addColumn<bool>("indexa");
    QTest::newRow("a caption") << Cambio([](Datos &d) { d.Campo(Datos::Nif)->SetNombre("Documento"); }) << false << false;
    // It is put in front of NIF like the field of CampoDelante, but no conversion is expected, as
    // its value is computed and not stored.
    QTest::newRow("a computed field") << Cambio([](Datos &d) {
        d.m_pClientes->MoverObjeto(CrearCampo(d.m_pClientes, EMITipoCampo::FormulaNumerica, "IVA"), Datos::Nif);
    }) << false << false;
    QTest::newRow("a renamed field") << Cambio([](Datos &d) {
        d.Campo(Datos::Nif)->SetIdentificador(VCIdentificadorPrimario("DOCUMENTO"), false);
    }) << false << false;
    QTest::newRow("a field in front") << Cambio(CampoDelante) << true << false;
    // "Guadalajara" has 11 letters, so this is the smallest length that is accepted. With 10,
    // rechazadas_data expects a refusal.
    QTest::newRow("a narrower text that fits") << Cambio([](Datos &d) { SetLongitudCampo(d.Campo(Datos::Ciudad), 11); }) << true << false;
    QTest::newRow("a price with sign") << Cambio([](Datos &d) { d.Campo(Datos::Precio)->SetDataPropiedad(FilaCampo::Signo, true); }) << true << false;
    QTest::newRow("a wider key") << Cambio([](Datos &d) { SetLongitudCampo(d.Campo(Datos::Nif), 5); }) << true << true;
    QTest::newRow("a number that becomes a text") << Cambio([](Datos &d) {
        SetTipoCampo(d.Campo(Datos::Nif), EMITipoCampo::AlfaLatin1);
        SetLongitudCampo(d.Campo(Datos::Nif), 9);
    }) << true << true;
    // The records stay as they are, so there is no copy, but the keys are made anew.
    QTest::newRow("an index of another type") << Cambio([](Datos &d) {
        SetTipoIndice(GetIndice(d.m_pClientes, Datos::PorNif), EMITipoIndice::AceptaRepetidas);
    }) << false << true;
}

// All records are read as before, and found by their keys. The server does no more work than the change needs.
void tst_HaldurVersiones::tomadas()
{
    QFETCH(Cambio, cambio);
    QFETCH(bool, convierte);
    QFETCH(bool, indexa);
    // These keys are found by no search, and removed when their index is rebuilt.
    Sql("INSERT INTO claves SELECT numero, x'', 99, 0 FROM indices");
    // This changes just the box in memory. The server learns of it when the box is deployed.
    cambio(*m_pDatos);
    QVERIFY(Despliega());
    // Shows that the session has the new version. Without this check, a refused version would pass
    // the rows in which the old records can be read just as well.
    QCOMPARE(m_ana.nHistoria, m_pDatos->m_pCaja->m_nHistoria);
    QCOMPARE(Lee(), m_guardados);
    VCRegistro registro(m_pDatos->m_pClientes);
    QVERIFY(m_ana.Lee(registro, 2));
    // The key is made from the record in its new layout, then used as both ends of the search. So
    // the index must have keys in the new form, and record 2 alone may have this one.
    const QByteArray clave = ClienteCrudo::Clave(registro, Datos::PorNif);
    QCOMPARE(m_ana.Busca(registro, Datos::PorNif, clave, clave), QList<unsigned int>({2}));
    QCOMPARE(m_ana.PorIndice(registro, Datos::PorNif), QList<unsigned int>({3, 2, 1}));
    QCOMPARE(Copias().size(), convierte ? 1 : 0);
    // The statement above put one false key into each index, four in all. If the index by NIF was
    // rebuilt, its false key is gone and 3 are left. Fewer would mean that the server rebuilt an
    // index without need.
    QCOMPARE(Sql("SELECT count(*) FROM claves WHERE ficha = 99").toInt(), indexa ? 3 : 4);
}

void tst_HaldurVersiones::rechazadas_data()
{
    QTest::addColumn<Cambio>("cambio");
    QTest::addColumn<QString>("aviso");
    // Of 12.60, 0.50 and 300.00, only 0.50 goes into one digit before the decimals, so 2 values
    // are counted.
    QTest::newRow("a number too narrow") << Cambio([](Datos &d) { SetLongitudCampo(d.Campo(Datos::Precio), 1); })
                                         << "table CLIENTES, field PRECIO: too narrow for 2 of its stored values";
    // 12.60 and 0.50 would lose their decimals; 300.00 loses nothing.
    QTest::newRow("fewer decimals") << Cambio([](Datos &d) { d.Campo(Datos::Precio)->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(0)); })
                                    << "table CLIENTES, field PRECIO: too narrow for 2 of its stored values";
    QTest::newRow("a text too short") << Cambio([](Datos &d) { SetLongitudCampo(d.Campo(Datos::Ciudad), 10); })
                                      << "table CLIENTES, field CIUDAD: too narrow for 1 of its stored values";
    QTest::newRow("a text that becomes a number") << Cambio([](Datos &d) { SetTipoCampo(d.Campo(Datos::Ciudad), EMITipoCampo::Numerico); })
                                                  << "table CLIENTES, field CIUDAD: too narrow for 3 of its stored values";
    // The second record has no notes, and an empty field goes into any type. So 2 are counted and
    // not 3.
    QTest::newRow("contents that become a text") << Cambio([](Datos &d) { SetTipoCampo(d.Campo(Datos::Notas), EMITipoCampo::AlfaLatin1); })
                                                 << "table CLIENTES, field NOTAS: too narrow for 2 of its stored values";
    QTest::newRow("a text that becomes a formula") << Cambio([](Datos &d) { SetTipoCampo(d.Campo(Datos::Ciudad), EMITipoCampo::FormulaAlfabetica); })
                                                   << "table CLIENTES, field CIUDAD: too narrow for 3 of its stored values";
    // Soria is the city of records 1 and 3. The first one may have the key and the other one
    // repeats it, so 1 is counted. The field in front would make a conversion necessary as well:
    // the refusal must come before any record gets the new layout.
    QTest::newRow("a unique key that repeats") << Cambio([](Datos &d) {
        VCMapObjeto *pIndice = CrearIndice(d.m_pClientes, EMITipoIndice::ClaveUnica);
        CrearParteIndiceCampoCompleto(pIndice, d.Campo(Datos::Ciudad));
        pIndice->SetIdentificadorOnly(VCIdentificadorPrimario("UNA"), false);
        CampoDelante(d);
    }) << "table CLIENTES, unique index UNA of CIUDAD: another record has the key of 1 of its records";
}

// The server continues with the old version, also after a restart, and says why, once. All records are read as before.
void tst_HaldurVersiones::rechazadas()
{
    QFETCH(Cambio, cambio);
    QFETCH(QString, aviso);
    // cambio works on the table of m_pDatos itself, so the old layout must be kept in a separate
    // object first. It is made from the image, not by reference.
    VCMapObjeto vieja(nullptr, EMITipoMapObjeto::Tabla);
    QVERIFY(LeeImagenKrtl(ImagenKrtl(*m_pDatos->m_pClientes), vieja));
    const qint32 nHistoria = m_ana.nHistoria;
    cambio(*m_pDatos);
    // Despliega has already opened a session on the refused version. The second one would bring
    // the warning again if the server gave it at each opening, and the next line compares the
    // whole text.
    QVERIFY(Despliega() && Reabre());
    QCOMPARE(m_pServidor->LeeAvisos(), "DATOS: the old version goes on: " + aviso);
    QCOMPARE(Copias(), QStringList());
    // The first pass uses the running server. The second one stops it and starts it again, which
    // must not bring the refused version into use.
    for (bool bReinicia : {false, true}) {
        QVERIFY(!bReinicia || (m_pServidor->Para() == 0 && m_pServidor->Empieza() && Reabre()));
        QCOMPARE(m_ana.nHistoria, nHistoria);
        QCOMPARE(Lee(&vieja), m_guardados);
        VCRegistro registro(&vieja);
        QCOMPARE(m_ana.PorIndice(registro, Datos::PorNif), QList<unsigned int>({3, 2, 1}));
        // The old version must also take new records. This one is deleted again, so that the next
        // pass finds the same three.
        registro.SetCampo(Datos::Nif, 77);
        registro.SetCampo(Datos::Ciudad, QString("Soria"));
        QVERIFY(m_ana.Alta(registro) && m_ana.Borra(registro));
    }
}

// An incomplete box mustn't replace a good one, whether it is deployed or saved by a developer.
void tst_HaldurVersiones::cajaCortada()
{
    const QString szCaja = m_pDatos->m_pCaja->m_szID, szGuardada = m_pServidor->GetSenda("solutions/DATOS/" + szCaja);
    const QByteArray buena = Fichero(szGuardada);
    // Makes the image a later version than the deployed one, so that its refusal can't come from
    // its number.
    m_pDatos->m_pCaja->m_nHistoria++;
    const QByteArray imagen = ImagenKrtl(*m_pDatos->m_pCaja);
    // The beginning is intact and the last tenth is missing, so just reading the start of the box
    // doesn't show the damage.
    const QByteArray cortada = imagen.left(imagen.size() * 9 / 10);
    QTemporaryDir carpeta;
    QVERIFY(EscribeFichero(carpeta.filePath(szCaja), cortada));
    QCOMPARE(m_pServidor->Verbo({"deploy", "DATOS", carpeta.path()}), 1);
    QVERIFY(m_pServidor->m_szErrores.endsWith(szCaja + " doesn't load"));

    static const VCFilaLlamada fila {"Guardar", 'D', 9, 0};
    // The client is captured by reference. After Reabre, the same lambda therefore uses the key of
    // the new session.
    const auto guarda = [&](QByteArray const &caja) {
        return VCLlamadaRemota(fila, m_ana.szUrl, m_ana.szClave).Param("DATOS").Param(szCaja).Param(true).Ejecuta(
            [&](Socket &s) { s.AddToEnvio(ComprimeKrtl(caja)); });
    };
    // After the restart the server has to take the box from disk. A cut box that had been written
    // there would show up now.
    QVERIFY(!guarda(cortada) && m_pServidor->Para() == 0 && m_pServidor->Empieza());
    QCOMPARE(Fichero(szGuardada), buena);
    QVERIFY(Reabre());
    QCOMPARE(Lee(), m_guardados);
    // The same image, this time complete, is accepted. So it was refused before because of the
    // cut.
    QVERIFY(guarda(imagen) && Reabre());
    QCOMPARE(m_ana.nHistoria, m_pDatos->m_pCaja->m_nHistoria);
}

// If the server is killed before it has put imported boxes in their place, it does so at the next start.
void tst_HaldurVersiones::importada()
{
    const QTemporaryDir carpeta;
    const QString szPendiente = m_pServidor->GetSenda("solutions/DATOS/.placing");
    // Saves the box and writes its image under its identifier, either into a folder to be sent or
    // directly into the folder of the pending import.
    const auto siguienteVersion = [&](QString const &szCarpeta) {
        return m_pDatos->Guarda() && EscribeFichero(szCarpeta + '/' + m_pDatos->m_pCaja->m_szID, ImagenKrtl(*m_pDatos->m_pCaja));
    };
    QVERIFY(siguienteVersion(carpeta.path()));
    static const VCFilaLlamada fila {"Importar", 'D', 16, 0};
    // First an ordinary import, which the running server must put in place by itself.
    QVERIFY(VCLlamadaRemota(fila, m_ana.szUrl, m_ana.szClave).Param("DATOS").Ejecuta(
        [&](Socket &s) { EnviaSecuencia(s, QDir(carpeta.path()).entryInfoList(QDir::Files), 1); }));
    QVERIFY(Reabre());
    QCOMPARE(m_ana.nHistoria, m_pDatos->m_pCaja->m_nHistoria);

    QVERIFY(m_ana.Sale() && m_pServidor->Para() == 0);
    // The server is stopped, and the folder is made by hand, as a server killed in the middle of
    // an import would leave it.
    QVERIFY(QDir().mkdir(szPendiente) && siguienteVersion(szPendiente));
    QVERIFY(m_pServidor->Empieza() && Reabre());
    QCOMPARE(m_ana.nHistoria, m_pDatos->m_pCaja->m_nHistoria);
    // The folder must be gone after the start, so that a later start finds nothing to place again.
    QVERIFY(!QFile::exists(szPendiente));
}

void tst_HaldurVersiones::cajaEnMarchaRota()
{
    QVERIFY(m_ana.Sale() && m_pServidor->Para() == 0);
    // Half of the bytes are cut from the box that belongs to the stored records, while no server
    // has the database open.
    Sql("UPDATE cajas SET bytes = substr(bytes, 1, length(bytes) / 2)");
    CampoDelante(*m_pDatos);
    qputenv("LANGUAGE", "en_GB");                        // language of the system, as the server sees it
    // Kept in a variable, because QVERIFY returns from the function when it fails, and LANGUAGE
    // would then stay set for the tests that follow.
    const bool bEmpieza = m_pDatos->Despliega() && m_pServidor->Empieza();
    qunsetenv("LANGUAGE");
    QVERIFY(bEmpieza);
    QCOMPARE(m_pServidor->m_aszDirecciones, QStringList {m_ana.szUrl});          // nothing else on standard output
    const QString szAvisos = m_pServidor->LeeAvisos();
    // The warnings are compared in English, which is why LANGUAGE was set for the start.
    QVERIFY2(szAvisos.contains("DATOS is not served") && szAvisos.contains("can't be read: it is damaged"), qPrintable(szAvisos));
    QVERIFY(Reabre());
    // Despite the warning, a client can open the box afterwards, and the records are read in the
    // new layout with ALTA.
    QCOMPARE(Lee(), m_guardados);
}

// A version of the box lacks a table. The records and contents of this table are kept as
// they are until a later version has it again.
void tst_HaldurVersiones::tablaQueVuelve()
{
    // The table isn't deleted from the box. It is declared to be in memory, and so this version
    // has no such table for the server to store.
    m_pDatos->m_pClientes->SetDataPropiedad(FilaTabla::ResideEn, static_cast<signed char>(EMIResidenciaTabla::Memoria));
    QVERIFY(Despliega() && Reabre());
    QTRY_COMPARE(Sql("SELECT count(*) FROM sueltos").toInt(), 0);                // unused contents would be gone now
    m_pDatos->m_pClientes->SetDataPropiedad(FilaTabla::ResideEn, static_cast<signed char>(EMIResidenciaTabla::Disco));
    // The returning table also has a new layout. The records must be converted from the layout of
    // the version before the last one, since the version in between had none for them.
    CampoDelante(*m_pDatos);
    QVERIFY(Despliega());
    QCOMPARE(Lee(), m_guardados);
}

// Renamed tables and fields keep their data, however often the box was saved between two deployed versions.
// New ones that get an old name begin empty.
void tst_HaldurVersiones::renombradas()
{
    // Called on pointers that the test keeps. An object stays the same when its name changes, so
    // pPrecio is the price field throughout.
    const auto renombra = [](VCMapObjeto *pObjeto, char const *pszID) { pObjeto->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), false); };
    VCMapObjeto *pPrecio = m_pDatos->Campo(Datos::Precio);
    m_pDatos->m_pClientes->SetNombre("Clientes");
    QVERIFY(Despliega());
    renombra(pPrecio, "PVP");
    renombra(m_pDatos->m_pClientes, "SOCIOS");
    // Saved but not deployed. The server never gets this version, so the new names must be traced
    // back over two saves to the last version it has.
    QVERIFY(m_pDatos->Guarda());
    pPrecio->SetNombre("Tarifa");
    m_pDatos->m_pClientes->SetNombre("Socios del club");
    SetLongitudCampo(pPrecio, 5);
    // The new field and the new table below take the names that the price and the customers have
    // just given up. A server that went by names alone would give them the old data.
    SetLongitudCampo(CrearCampo(m_pDatos->m_pClientes, EMITipoCampo::Numerico, "PRECIO"), 3);
    VCMapObjeto *pOtra = m_pDatos->m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    renombra(pOtra, "CLIENTES");
    CrearCampoNombre(pOtra);
    QVERIFY(Despliega());

    VCRegistro registro(m_pDatos->m_pClientes);
    QCOMPARE(m_ana.Todas(registro), QList<unsigned int>({1, 2, 3}));
    QVERIFY(m_ana.Lee(registro, 1));
    VCDecimal nPrecio;
    // The price is read by its place and the new PRECIO by its name. They are two fields now, one
    // with 12.6 and the other empty.
    registro.GetCampo(Datos::Precio, nPrecio);
    QCOMPARE(nPrecio.toDouble(), 12.6);
    QVERIFY(registro.IsEmpty(VCFormatoTabla::De(m_pDatos->m_pClientes).GetNumeroCampo(VCIdentificadorPrimario("PRECIO"))));
    QCOMPARE(m_ana.Cuenta(VCRegistro(pOtra)), 0);
    renombra(pOtra, "OTRA");
    renombra(m_pDatos->m_pClientes->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("PRECIO")), "MARGEN");
    // Deployed without a new session. In this version nobody has the names PRECIO and CLIENTES; in
    // the next one they go back to their first owners, and only then can Lee be used again.
    QVERIFY(m_pDatos->Despliega());
    renombra(m_pDatos->m_pClientes, "CLIENTES");
    renombra(pPrecio, "PRECIO");
    QVERIFY(Despliega());
    QCOMPARE(Lee(), m_guardados);
}

// A field that was deleted, and later made anew with another type, begins empty.
void tst_HaldurVersiones::campoDeNuevo()
{
    // Saving between the deletion and the new field makes them two steps in the history of the
    // box. The new CIUDAD isn't the old one with a changed type.
    QVERIFY(m_pDatos->m_pClientes->DeleteObjeto(m_pDatos->Campo(Datos::Ciudad)) && m_pDatos->Guarda());
    VCMapObjeto *pCiudad = CrearCampo(m_pDatos->m_pClientes, EMITipoCampo::Fecha, "CIUDAD");
    QVERIFY(Despliega());
    VCRegistro registro(m_pDatos->m_pClientes);
    QVERIFY(m_ana.Lee(registro, 1));
    // The stored record has "Soria" under this name, which mustn't appear as a date or as a
    // refused value.
    QVERIFY(registro.IsEmpty(m_pDatos->m_pClientes->LocalizaObjeto(pCiudad)));
}

// The project has no list of origins. Names, places and formats show what has been renamed.
void tst_HaldurVersiones::renombradaSinConstancia()
{
    m_pDatos->m_bConHistoria = false;
    // The caption is deployed first and stays the same in the next version, where the identifiers
    // change. So the table can be known by its caption, and the price by its place and format.
    m_pDatos->m_pClientes->SetNombre("Clientes");
    QVERIFY(Despliega());
    m_pDatos->Campo(Datos::Precio)->SetIdentificadorOnly(VCIdentificadorPrimario("PVP"), false);
    m_pDatos->m_pClientes->SetIdentificadorOnly(VCIdentificadorPrimario("SOCIOS"), false);
    QVERIFY(Despliega());
    VCRegistro registro(m_pDatos->m_pClientes);
    VCDecimal nPrecio;
    QVERIFY(m_ana.Lee(registro, 1));
    // Read by place and not with Lee, which looks for PRECIO and CLIENTES.
    registro.GetCampo(Datos::Precio, nPrecio);
    QCOMPARE(nPrecio.toDouble(), 12.6);
}

// Dates and times are converted to texts and back. They must be the same as before, also where there was none.
void tst_HaldurVersiones::fechasComoTextos()
{
    static constexpr EMITipoCampo aTipos[] = {EMITipoCampo::Fecha, EMITipoCampo::Hora, EMITipoCampo::Tiempo};
    // In the order of aTipos: a text for the date, one for the time and one for both.
    const QStringList textos {"2048-01-14", "16:05:09", "2019-12-01T07:30:15"};
    QList<VCMapObjeto *> campos;
    for (EMITipoCampo eTipo : aTipos)
        campos.append(CrearCampo(m_pDatos->m_pClientes, eTipo));
    QVERIFY(Despliega());
    // Reads the three fields of a record as texts, whatever type they have at the moment. Their
    // places are sought each time from the objects.
    const auto lee = [&](unsigned int nFicha) {
        VCRegistro registro(m_pDatos->m_pClientes);
        QStringList valores;
        m_ana.Lee(registro, nFicha);
        for (VCMapObjeto const *pCampo : qAsConst(campos)) {
            VCDato dato;
            registro.GetCampo(m_pDatos->m_pClientes->LocalizaObjeto(pCampo), dato);
            valores.append(dato.GetTexto());
        }
        return valores;
    };
    VCRegistro registro(m_pDatos->m_pClientes);
    QVERIFY(m_ana.Lee(registro, 1));
    for (int i = 0; i < campos.size(); i++)
        registro.SetCampo(m_pDatos->m_pClientes->LocalizaObjeto(campos.at(i)), textos.at(i));
    QVERIFY(m_ana.Modifica(registro));
    // The texts that the types themselves give are kept, for a filled record and for one without
    // values. Their form may differ from textos, so the end of the test compares with these.
    const QStringList con = lee(1), sin = lee(2);
    QVERIFY(!con.contains(QString()));
    for (VCMapObjeto *pCampo : qAsConst(campos)) {
        SetTipoCampo(pCampo, EMITipoCampo::AlfaLatin1);
        // The longest text, "2019-12-01T07:30:15", has 10 + 1 + 8 = 19 characters, so all three
        // just fit.
        SetLongitudCampo(pCampo, 19);
    }
    QVERIFY(Despliega());
    QCOMPARE(lee(1), textos);
    // A missing date must become an empty text, not the text of some zero date. Back as a date, it
    // must be missing again.
    QCOMPARE(lee(2).join(QString()), QString());
    for (int i = 0; i < campos.size(); i++)
        SetTipoCampo(campos.at(i), aTipos[i]);
    QVERIFY(Despliega());
    QCOMPARE(lee(1), con);
    QCOMPARE(lee(2), sin);
}

// As texts, the new codes are before the old ones: "3" stays the last code in the index. So from the second new
// record on, the code after it is already used.
void tst_HaldurVersiones::codigosComoTextos()
{
    SetTipoCampo(m_pDatos->Campo(Datos::Codigo), EMITipoCampo::Alfa256);
    QVERIFY(Despliega());
    // The code after "3" is 004, which is free for the first record. For the second one it is
    // taken, and 005 must be found; for the third one, 006. The code isn't set here: Alta gives
    // it, and it is read from the same record.
    for (char const *pszCodigo : {"004", "005", "006"}) {
        VCRegistro registro(m_pDatos->m_pClientes);
        registro.SetCampo(Datos::Nif, QString(pszCodigo));
        QVERIFY2(m_ana.Alta(registro), pszCodigo);
        QString szCodigo;
        registro.GetCampoCodigo(szCodigo);
        QCOMPARE(szCodigo, QString(pszCodigo));
    }
}

// A program without lists of origins gives old names to a new table and a new field. The renamed ones must keep their data.
void tst_HaldurVersiones::nombresReutilizadosSinConstancia()
{
    m_pDatos->Campo(Datos::Precio)->SetIdentificadorOnly(VCIdentificadorPrimario("PVP"), false);
    m_pDatos->m_pClientes->SetIdentificadorOnly(VCIdentificadorPrimario("SOCIOS"), false);
    // This renaming is still deployed with its list of origins, so the server knows under which
    // names the data goes on. The next version comes without a list.
    QVERIFY(Despliega());
    m_pDatos->m_bConHistoria = false;
    // This is the place of the new, empty field and not a price. The old price is still read at
    // Datos::Precio.
    const int nPrecio = m_pDatos->m_pClientes->LocalizaObjeto(CrearCampo(m_pDatos->m_pClientes, EMITipoCampo::Numerico, "PRECIO"));
    VCMapObjeto *pOtra = m_pDatos->m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pOtra->SetIdentificadorOnly(VCIdentificadorPrimario("CLIENTES"), false);
    CrearCampoNombre(pOtra);
    QVERIFY(Despliega());
    VCRegistro registro(m_pDatos->m_pClientes);
    VCDecimal nPvp;
    QCOMPARE(m_ana.Todas(registro).size(), 3);
    QVERIFY(m_ana.Lee(registro, 1) && registro.IsEmpty(nPrecio));
    registro.GetCampo(Datos::Precio, nPvp);
    QCOMPARE(nPvp.toDouble(), 12.6);
    QCOMPARE(m_ana.Cuenta(VCRegistro(pOtra)), 0);
}

// The table is empty. Another table with the same caption is deleted, and its record mustn't move here.
void tst_HaldurVersiones::vaciaDesdeAntes()
{
    VCRegistro registro(m_pDatos->m_pClientes);
    // The records are deleted one by one, so the table is known to the server but has nothing in
    // it.
    for (unsigned int nFicha : m_ana.Todas(registro))
        QVERIFY(m_ana.Lee(registro, nFicha) && m_ana.Borra(registro));
    VCMapObjeto *pCopia = m_pDatos->m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pCopia->SetIdentificadorOnly(VCIdentificadorPrimario("COPIA"), false);
    CrearCampoNombre(pCopia);
    // Both tables get the same caption. When COPIA disappears, it could be taken for an earlier
    // form of CLIENTES, as a caption can show a renaming.
    for (VCMapObjeto *pTabla : {pCopia, m_pDatos->m_pClientes})
        pTabla->SetNombre("Clientes");
    QVERIFY(Despliega());
    VCRegistro suya(pCopia);
    QVERIFY(m_ana.Alta(suya));
    m_pDatos->m_pCaja->DeleteObjeto(pCopia);
    QVERIFY(Despliega());
    QCOMPARE(m_ana.Cuenta(VCRegistro(m_pDatos->m_pClientes)), 0);
}

// A table moves to another box. This box is deployed while the server runs, and nobody has opened it yet.
void tst_HaldurVersiones::movidaAUnaNueva_data()
{
    QTest::addColumn<bool>("antesVacia");
    QTest::newRow("deployed empty, then the table came") << true;
    QTest::newRow("deployed with the table") << false;
}

void tst_HaldurVersiones::movidaAUnaNueva()
{
    QFETCH(bool, antesVacia);
    Datos comunes(*m_pServidor, "COMUNES");
    // COMUNES begins without a table of its own called CLIENTES, so the one that is moved in below
    // keeps its name.
    comunes.m_pCaja->DeleteObjeto(comunes.m_pClientes);
    VCMapCajaDatos *pCaja = m_pDatos->m_pCaja;
    // DATOS inherits from COMUNES, so it still reaches the table after the move. The three lists
    // get the same single entry.
    pCaja->m_aIDCajasHeredadas = pCaja->m_aNombresCajasHeredadas = pCaja->m_aVersionesCajasHeredadas = QStringList {comunes.m_pCaja->m_szID};
    QVERIFY(!antesVacia || (comunes.Despliega() && m_pDatos->Despliega()));
    pCaja->m_bBloqueada = comunes.m_pCaja->m_bBloqueada = true;
    QVERIFY(GetEstibador()->MoverMapObjeto(m_pDatos->m_pClientes, comunes.m_pCaja));
    // The box that receives the table goes first, then the one that loses it. The records must
    // outlast the time in between.
    QVERIFY(comunes.Despliega() && m_pDatos->Despliega());
    QVERIFY(m_ana.Sale());
    ClienteCrudo deDatos;
    // One client enters DATOS first, and then m_ana opens the box that has the table now.
    QVERIFY(deDatos.Entra(m_pServidor->GetUrl(), "ana") && m_ana.Conecta(m_pServidor->GetUrl(), "ana") && m_ana.Abre(2));
    // The table belongs to the other box after the move, so it is looked up there and given to
    // Lee.
    QCOMPARE(Lee(comunes.m_pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario("CLIENTES"))), m_guardados);
}

// The server can read data that another version of it has stored, and convert this data for the next version of its box.
void tst_HaldurVersiones::deOtrasVersiones()
{
    QFETCH(QString, carpeta);
    QFETCH(bool, guarda);
    const QTemporaryDir siguiente, copia;
    // In such a row, the database of the present server is first copied into the folder, with the
    // server stopped. The test then goes on with it as with the stored ones. The name is joined
    // without a separator, so carpeta must end with one.
    if (guarda) {
        QVERIFY(m_ana.Sale() && m_pServidor->Para() == 0 && m_pServidor->Verbo({"copy", copia.filePath("datos")}) == 0);
        QVERIFY(EscribeFichero(carpeta + "server.db", Fichero(copia.filePath("datos/server.db"))));
    }
    // From here on there is no m_pDatos, so Despliega and Lee without a table can't be used. It is
    // released before the server that it was built on.
    m_pDatos.reset();
    GetEstibador()->DeleteAllCajasDatos();
    m_pServidor = std::make_unique<ServidorPrueba>();
    // The database must be in place before the server starts. The user ana isn't created again, as
    // she comes with it.
    QVERIFY(EscribeFichero(m_pServidor->GetSenda("server.db"), Fichero(carpeta + "server.db")));
    QVERIFY(m_pServidor->Empieza() && m_ana.Entra(m_pServidor->GetUrl(), "ana"));
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    // The box is read from the database itself, since the box that Datos makes may differ from the
    // one stored there.
    QVERIFY(LeeImagenKrtl(Sql("SELECT bytes FROM cajas").toByteArray(), *pCaja));
    VCMapObjeto *pClientes = pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario("CLIENTES"));
    QCOMPARE(Lee(pClientes), m_guardados);

    GetCampo(pClientes, Datos::Nif)->SetIdentificador(VCIdentificadorPrimario("DOCUMENTO"), false);
    pClientes->MoverObjeto(CrearCampo(pClientes, EMITipoCampo::Fecha, "ALTA"), Datos::Nif);
    // Without Datos, the test must count the version itself and call AnotaHistoria after the
    // changes, before the image is written.
    pCaja->m_nHistoria++;
    AnotaHistoria(*pCaja);
    QVERIFY(EscribeFichero(siguiente.filePath(pCaja->m_szID), ImagenKrtl(*pCaja)));
    QVERIFY(m_pServidor->Verbo({"deploy", "DATOS", siguiente.path()}) == 0 && Reabre());
    QCOMPARE(m_ana.nHistoria, pCaja->m_nHistoria);
    QCOMPARE(Lee(pClientes), m_guardados);
    VCRegistro registro(pClientes);
    QCOMPARE(m_ana.PorIndice(registro, Datos::PorNif), QList<unsigned int>({3, 2, 1}));
}

// Data that a version of the box drops on purpose stays in the copy that was made before.
// Later copies don't replace this one, even if the number of copies to keep has become invalid.
void tst_HaldurVersiones::copias()
{
    const QString szPrimera = "SELECT buffer FROM fichas WHERE numero = 1";
    // The raw bytes are compared and not the values, so the copy must have the record exactly as
    // it was stored.
    const QByteArray conPrecio = Sql(szPrimera).toByteArray();
    QVERIFY(m_pDatos->m_pClientes->DeleteObjeto(m_pDatos->Campo(Datos::Precio)));
    // The second version changes nothing in the records and must make no copy. Otherwise there
    // would be three at the end.
    QVERIFY(Despliega() && Despliega());
    const QByteArray sinPrecio = Sql(szPrimera).toByteArray();
    CampoDelante(*m_pDatos);
    // The text after the number makes the value invalid. It mustn't be read as a number so small
    // that the first copy is deleted.
    QVERIFY(EscribeFichero(m_pServidor->GetSenda("server.ini"), "[copies]\nkeep=20 # twenty"));
    QVERIFY(Despliega());
    const QStringList copias = Copias();                 // in the order of their times
    QCOMPARE(copias.size(), 2);
    QVERIFY2(QRegularExpression("^server-before-\\d{8}-\\d{6}-\\d{3}\\.db$").match(copias.first()).hasMatch(), qPrintable(copias.first()));
    // The first copy was made before the price was dropped, and the last one before ALTA was put
    // in, when the price was already gone.
    QCOMPARE(Sql(szPrimera, copias.first()).toByteArray(), conPrecio);
    QCOMPARE(Sql(szPrimera, copias.last()).toByteArray(), sinPrecio);
}

void tst_HaldurVersiones::constanteDeIndice()
{
    VCMapObjeto *pCiudad = m_pDatos->m_pCaja->NewObjeto(EMITipoMapObjeto::Constante);
    // The condition compares the city of the record with the caption of the constant, so only
    // matching records are in the index.
    const QString szCondicion = QStringLiteral("#CIUDAD = ~%1@%2").arg(m_pDatos->m_pCaja->m_szID, pCiudad->GetIdentificador().GetTexto());
    GetIndice(m_pDatos->m_pClientes, Datos::PorNif)->SetDataPropiedad(FilaIndice::CondicionParaIndexar, VCFormula(szCondicion));
    VCRegistro registro(m_pDatos->m_pClientes);
    pCiudad->SetNombre("Soria");
    QVERIFY(Despliega());
    QCOMPARE(m_ana.PorIndice(registro, Datos::PorNif), QList<unsigned int>({3, 1}));
    // Now just the constant changes, not the index or its condition. The server must still see
    // that the keys depend on it and go from records 3 and 1 to record 2.
    pCiudad->SetNombre("Guadalajara");
    QVERIFY(Despliega());
    QCOMPARE(m_ana.PorIndice(registro, Datos::PorNif), QList<unsigned int>({2}));
}

// A global variable keeps its value when its type changes.
void tst_HaldurVersiones::variableDeOtroTipo()
{
    VCMapObjeto *pVariable = m_pDatos->m_pCaja->NewObjeto(EMITipoMapObjeto::Variable);
    const QString szVariable = pVariable->GetIdentificador().GetTexto();
    SetTipoVariable(pVariable, EMITipoVariable::Numerico);
    QVERIFY(Despliega());
    // The value is set in one session and read in another, after the new version. So it must come
    // from the server, converted from the number 12 to the text "12".
    QVERIFY(m_ana.Llama(35, {szVariable}, [](Socket &s) { s.AddToEnvio(VCDato(12)); }));
    SetTipoVariable(pVariable, EMITipoVariable::Alfabetico);
    QVERIFY(Despliega());
    VCDato dato;
    QVERIFY(m_ana.Llama(34, {szVariable}, {}, [&](Socket &s) { s.ReadResponse(dato); }));
    QCOMPARE(dato.GetTipo(), VCDato::eTexto);
    QCOMPARE(dato.GetTexto(), QString("12"));
}

// A new version can't be loaded while a long command of another instance runs. So that nobody must wait, the client gets
// the old version, and the next client the new one.
void tst_HaldurVersiones::ordenLarga()
{
    Datos otros(*m_pServidor, "OTROS");
    ClienteCrudo luis;
    VCRegistro registro(otros.m_pClientes);
    // Luis adds a record within what Inicia has begun, and doesn't end it. So the record stays
    // locked during the test.
    QVERIFY(otros.Despliega() && luis.Conecta(m_ana.szUrl, "ana") && luis.Abre(2) && luis.Alta(registro, luis.Inicia()));
    const qint32 nHistoria = m_ana.nHistoria;
    // The new version is deployed, but m_ana only connects. She opens the box later, when the
    // command is running.
    QVERIFY(m_pDatos->Despliega() && m_ana.Sale() && m_ana.Conecta(luis.szUrl, "ana"));
    Socket espera;                           // waits two seconds for the locked record
    QVERIFY(espera.Conecta(QUrl(luis.szUrl)));
    espera.EnviaComandoRun(11, luis.szClave.toLatin1(), "0", "CLIENTES");
    espera.AddToEnvio(registro.m_nDir);
    espera.FinalizarEnvio();
    // Long enough for the command to have begun, and well within the two seconds that it waits.
    QTest::qSleep(400);
    QVERIFY(m_ana.Abre());
    QCOMPARE(m_ana.nHistoria, nHistoria);
    unsigned short nError = 0;
    // The command ends with an error, as Luis never gives the record free. Once it is over, the
    // next session gets the new version.
    QVERIFY(!espera.IsOKRespuesta(11, &nError, 30) && Reabre());
    QCOMPARE(m_ana.nHistoria, nHistoria + 1);
}

// --- contents

// Replaced contents are deleted after the end of the last session that may know them,
// unless a copy of the record still uses them.
void tst_HaldurVersiones::contenidos()
{
    VCRegistro mar(m_pDatos->m_pClientes), luna(m_pDatos->m_pClientes);
    QString szDeMar, szDeLuna;
    QVERIFY(m_ana.Lee(mar, 1) && m_ana.Lee(luna, 3));
    mar.GetCampo(Datos::Notas, szDeMar);
    luna.GetCampo(Datos::Notas, szDeLuna);
    // The copy has the same reference in NOTAS, so two records use one text. NIF gets another
    // number, because its index takes no repeated keys.
    VCRegistro copia = luna;
    copia.SetCampo(Datos::Nif, 40);
    QVERIFY(m_ana.Alta(copia) && m_ana.Sale());
    // Waits until no unused contents are left from the start of the test, so that the checks below
    // see just its own changes.
    QTRY_COMPARE(Sql("SELECT count(*) FROM sueltos").toInt(), 0);

    ClienteCrudo luis;
    // Luis enters before the notes are replaced, so his session may know the old reference.
    QVERIFY(luis.Entra(m_ana.szUrl, "ana") && Reabre());
    QVERIFY(PonNotas(mar, "otra") && m_ana.Borra(luna));
    // Each check for unused contents increases this counter.
    const QString szRonda = "SELECT valor FROM contadores WHERE nombre = 'sesion'";
    const int nAntes = Sql(szRonda).toInt();
    QVERIFY(Reabre());
    // Two rounds more, because one could already have been running when the counter was read.
    // Without this wait, the old text might still be there merely because nobody had checked.
    QTRY_VERIFY(Sql(szRonda).toInt() >= nAntes + 2);
    QTest::qSleep(100);
    QCOMPARE(LeeNotas(szDeMar), QString("sin prisa"));   // Luis may have the old record
    QVERIFY(luis.Sale());
    // m_ana has opened her session after the change, so Luis was the last one who could know the
    // old text. The text of the deleted record 3 stays, as its copy uses it.
    QTRY_COMPARE(LeeNotas(szDeMar), QString("gone"));
    QCOMPARE(LeeNotas(szDeLuna), QString("urgente"));
    QCOMPARE(Lee().first(), QString("Mar|Soria|12.60|otra"));
}

// The index has the words of the present text, after a change of the text or only of its
// record, and after the index was rebuilt.
void tst_HaldurVersiones::palabrasDeContenidos()
{
    VCRegistro mar(m_pDatos->m_pClientes);
    QVERIFY(m_ana.Lee(mar, 1) && PonNotas(mar, "urgente junto al mar"));
    // This change touches the name and not the text. The word "mar" is then found only through the
    // notes, since the name is no longer Mar.
    mar.SetCampoNombre(QString("Playa"));
    QVERIFY(m_ana.Modifica(mar));
    QCOMPARE(ConPalabra("prisa"), QList<unsigned int>());
    QCOMPARE(ConPalabra("mar"), QList<unsigned int>({1}));
    // Another part in the index makes the server rebuild it, so the words of the stored texts must
    // be read again. The search below then uses a word of the notes and one of the city.
    CrearParteIndiceCampoCompleto(GetIndice(m_pDatos->m_pClientes, Datos::PorPalabras), m_pDatos->Campo(Datos::Ciudad));
    QVERIFY(Despliega());
    QCOMPARE(ConPalabra("urgente soria"), QList<unsigned int>({1, 3}));
    QVERIFY(m_ana.Borra(mar));
    QCOMPARE(ConPalabra("urgente"), QList<unsigned int>({3}));
}

// --- sessions

void tst_HaldurVersiones::sesionesOlvidadas()
{
    ClienteCrudo luis;
    QVERIFY(luis.Entra(m_ana.szUrl, "ana") && m_pServidor->Para() == 0);
    // Luis entered last, so his session has the highest number. Its last use is moved back by 90
    // days of 86400 seconds, while the server is stopped.
    Sql("UPDATE sesiones SET uso = uso - 90 * 86400 WHERE numero = (SELECT max(numero) FROM sesiones)");
    QVERIFY(m_pServidor->Empieza());
    QCOMPARE(Sql("SELECT count(*) FROM sesiones").toInt(), 1);
    // His next call fails, as the server has dropped the session at its start. Leaving must
    // succeed all the same.
    QVERIFY(!luis.Llama(45, {}) && luis.Sale());
    // The session of m_ana was used a short time ago, so the box can't be removed yet. After 200
    // seconds without use, moved back below, she no longer prevents it.
    QCOMPARE(m_pServidor->Verbo({"remove", "DATOS"}, "DATOS\n"), 1);
    Sql("UPDATE sesiones SET uso = uso - 200");
    QCOMPARE(m_pServidor->Verbo({"remove", "DATOS"}, "DATOS\n"), 0);
    QCOMPARE(m_pServidor->m_szSalida, QString("DATOS: removed, 3 records"));
    // The box was removed under her open session, so her calls must fail from now on.
    QVERIFY(!m_ana.Llama(45, {}));
}

// Makes a main function with an application that needs no display. The include after it is
// necessary because the class with Q_OBJECT is defined in a .cpp file.
QTEST_GUILESS_MAIN(tst_HaldurVersiones)
#include "tst_haldur_versiones.moc"
