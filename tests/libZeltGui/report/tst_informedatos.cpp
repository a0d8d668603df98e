/*
 * Tests the data sources of a report: SQL, text, string list, item model and XML, read from the
 * definition, a parameter, a file or HTTP. The same three rows are prepared once in every form by
 * initTestCase, so that one test can demand equal behaviour from all of them. Most tests build a
 * small definition with Fuente and ConDetalle, open it through an InformePrueba, walk its records
 * and compare the evaluated text. The HTTP server lives on the test's own thread and answers only
 * while an event loop runs there. The SQL sources that name no connection share the default one,
 * which is opened first.
 */
#include "informeprueba.h"
#include "report/data/veradizosqldatasource.h"
#include "report/definition/veradizovariable.h"
#include "report/files/veradizohttpclient.h"
#include "servidorweb.h"
#include <QSqlQuery>
#include <QSqlQueryModel>
#include <QStandardItemModel>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTemporaryDir>
#include <QtTest/QSignalSpy>
#include <QtTest/QTest>

// An HTTP server with a reply for each path. For unknown paths it doesn't reply at all.
class ServidorHttp : public QTcpServer
{
public:
    // Listens from construction on, so Url() already has a port when the data functions build
    // their rows.
    ServidorHttp()
    {
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, this, [this] {
            QTcpSocket *pSocket = nextPendingConnection();
            connect(pSocket, &QTcpSocket::readyRead, this, [=] {
                // The second word of a request such as "GET /xml HTTP/1.1" is the path.
                const QByteArray respuesta = respuestas.value(pSocket->readAll().split(' ').value(1));
                // An unknown path gives an empty reply, of which write() sends 0 bytes. The
                // connection then stays open and silent, which is what "/mudo" relies on.
                // Otherwise disconnectFromHost() closes only after the reply has gone out.
                if (pSocket->write(respuesta) > 0)
                    pSocket->disconnectFromHost();
            });
        });
    }
    // With nFaltan the header promises that many bytes more than are sent, so the download looks
    // cut off. The status may carry further header lines, since it is put in front of them
    // unchanged.
    void Responde(QByteArray const &senda, QByteArray const &estado, QByteArray const &cuerpo = {}, int nFaltan = 0)
    {
        respuestas[senda] = "HTTP/1.1 " + estado + "\r\nConnection: close\r\nContent-Length: " + QByteArray::number(cuerpo.size() + nFaltan)
            + "\r\n\r\n" + cuerpo;
    }
    QString Url(QString const &szSenda) const { return QString("http://127.0.0.1:%1").arg(serverPort()) + szSenda; }

private:
    QHash<QByteArray, QByteArray> respuestas;
};

class tst_InformeDatos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void mismasFilas_data();
    void mismasFilas();
    void sinFilas_data();
    void sinFilas();
    void noSeAbre_data();
    void noSeAbre();
    void columnasDeTexto();
    void loEscritoEnElInforme();
    void documentoCompartido();
    void modelos();
    void valoresEnSql_data();
    void valoresEnSql();
    void errorAMediaConsulta();
    void soloHaciaDelante();
    void conexionPropia();
    void padresEHijos();
    void hijosSinSitio();
    void descargas_data();
    void descargas();

private:
    // Opens a report whose single source "d" has these attributes and this text, with the lists,
    // models and parameters that the rows of the data functions refer to.
    bool Abre(InformePrueba &informe, QString const &szAtributos, QString const &szTexto);

    QTemporaryDir m_carpeta;
    ServidorHttp m_http;
    QStandardItemModel m_modelo, m_modeloVacio;
};

// The rows are chosen for their trouble: letters outside ASCII, an apostrophe, and a value of one
// letter.
static const QString szDocumentoXml = "<datasources><datasource id='d'><columns><column>n</column><column>nombre</column></columns>"
                                      "<row><d>1</d><d>Íñigo</d></row><row><d>2</d><d>O'Brien</d></row><row><d>3</d><d>c</d></row>"
                                      "</datasource></datasources>";
static const QString szLineas = "1;Íñigo\n2;O'Brien\n3;c";

// Only the text is escaped. Attributes go in as they are, so their values must not contain an
// apostrophe or a markup character.
static QString Fuente(QString const &szId, QString const &szAtributos, QString const &szTexto)
{
    return "<datasource id='" + szId + "' " + szAtributos + ">" + szTexto.toHtmlEscaped() + "</datasource>";
}

// The detail is bound to "d". Other sources in szFuentes take part only as its relatives.
static QString ConDetalle(QString const &szFuentes)
{
    return "<datasources>" + szFuentes + "</datasources><details><detail datasource='d'/></details>";
}

bool tst_InformeDatos::Abre(InformePrueba &informe, QString const &szAtributos, QString const &szTexto)
{
    informe.def.addStringList("l", szLineas.split('\n'));
    informe.def.addItemModel("m", &m_modelo);
    informe.def.addItemModel("vacio", &m_modeloVacio);
    informe.def.addParameters(QHash<QString, QVariant> {{"lineas", szLineas}, {"carpeta", m_carpeta.path()}}, false);
    return informe.Abre(ConDetalle(Fuente("d", szAtributos, szTexto)));
}

void tst_InformeDatos::initTestCase()
{
    // Has no name, so it is the default connection, which QSqlQuery and the sources without connID
    // use.
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE");
    base.setDatabaseName(m_carpeta.filePath("a.db"));
    QVERIFY(base.open());
    // In table h the first row of t has two children, the second none and the third one. The tests
    // of parents and children count on this.
    for (char const *szSql : {"CREATE TABLE t (n INTEGER, nombre)", "INSERT INTO t VALUES (1, 'Íñigo'), (2, 'O''Brien'), (3, 'c')",
                              "CREATE TABLE h (t INTEGER, x)", "INSERT INTO h VALUES (1, 'a'), (1, 'b'), (3, 'z')"})
        QVERIFY(QSqlQuery().exec(szSql));
    for (QString const &szLinea : szLineas.split('\n'))
        m_modelo.appendRow({new QStandardItem(szLinea.section(';', 0, 0)), new QStandardItem(szLinea.section(';', 1))});
    m_modelo.setHorizontalHeaderLabels({"n", "nombre"});
    // The header ends in CRLF and the other lines in LF, and the line end after the last row must
    // not become a fourth row.
    QVERIFY(VERadizoUtils::stringToFile(m_carpeta.filePath("a.csv"), "n;nombre\r\n" + szLineas + "\n", "Latin1"));
    QVERIFY(VERadizoUtils::stringToFile(m_carpeta.filePath("a.xml"), szDocumentoXml));
    m_http.Responde("/utf8", "200 OK", szLineas.toUtf8());
    m_http.Responde("/latin1", "200 OK", szLineas.toLatin1());
    m_http.Responde("/xml", "200 OK", szDocumentoXml.toUtf8());
    m_http.Responde("/cortado", "200 OK", szLineas.toUtf8(), 100);
    // The body would pass for a valid row, so a source that ignored the status would open.
    m_http.Responde("/falta", "404 Not Found", "1;no");
    m_http.Responde("/clave", "401 Unauthorized\r\nWWW-Authenticate: Basic realm=\"casa\"");
    // Here too the body must be ignored, and the relative address resolved against the server.
    m_http.Responde("/mudado", "302 Found\r\nLocation: /utf8", "ver");
    m_http.Responde("/circulo", "302 Found\r\nLocation: /circulo");
    // Points to a file that exists, so a client that followed it would get content instead of an
    // error.
    m_http.Responde("/afichero", "302 Found\r\nLocation: file://" + m_carpeta.filePath("a.csv").toUtf8());
}

void tst_InformeDatos::mismasFilas_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("texto");
    // The name by which the test asks for the second column. It differs between rows to cover the
    // ways of naming it: its own name, in another case too, "col1", or the index 1, counted from
    // 0.
    QTest::addColumn<QString>("columna");
    const QString szTexto = "type='txt' columnDelimiter='semicolon' ";
    QTest::newRow("sql") << "type='sql'" << "SELECT * FROM t" << "NOMBRE";
    QTest::newRow("sql, forward only") << "type='sql' fwOnly='1'" << "SELECT * FROM t" << "nombre";
    QTest::newRow("text") << szTexto << szLineas << "col1";
    QTest::newRow("text in a parameter") << szTexto + "source='parameter'" << "lineas" << "1";
    QTest::newRow("text file") << szTexto + "source='file' hasColumnHeader='1' encoding='Latin1'" << "$P{carpeta}/a.csv" << "nombre";
    QTest::newRow("text by http") << szTexto + "source='http'" << m_http.Url("/mudado") << "1";
    // These bytes are not valid UTF-8 and no encoding is given, yet the names must come out right.
    QTest::newRow("text by http, not in its encoding") << szTexto + "source='http'" << m_http.Url("/latin1") << "1";
    QTest::newRow("list") << "type='list' listID='l' columnDelimiter='custom' customDelimChar=';'" << "" << "col1";
    QTest::newRow("model") << "type='model' modelID='m'" << "" << "nombre";
    QTest::newRow("xml") << "type='xml'" << szDocumentoXml << "nombre";
    QTest::newRow("xml file") << "type='xml' source='file'" << "$P{carpeta}/a.xml" << "col1";
    QTest::newRow("xml by http") << "type='xml' source='http'" << m_http.Url("/xml") << "nombre";
}

void tst_InformeDatos::mismasFilas()
{
    QFETCH(QString, atributos);
    QFETCH(QString, texto);
    QFETCH(QString, columna);
    InformePrueba informe;
    QVERIFY2(Abre(informe, atributos, texto), qPrintable(informe.Error()));
    VERadizoDataSource *pFuente = informe.currentDataSource();
    pFuente->keywordList();                                             // mustn't skip a row
    QCOMPARE(pFuente->columnCount(), 2);
    // Opening leaves the source on its first row, so there is nothing before it.
    QVERIFY(!pFuente->previous());

    // Row selectors and scan blocks must not change the current record of the detail.
    const QString szFila = QString("$D{%1} $D{%1,2} $D{d.%1,0} $SCAN{d}$D{%1.LEFT(1)}$ENDSCAN{} $D{isNotEmpty()} $D{rowCount()}").arg(columna);
    // The first record must give "Íñigo c Íñigo ÍOc true 3". Only the first word changes from
    // record to record.
    QStringList aszEsperadas;
    for (char const *szNombre : {"Íñigo", "O'Brien", "c"})
        aszEsperadas.append(szNombre + QString(" c Íñigo ÍOc true 3"));
    QCOMPARE(informe.EnCadaFila([&] { return informe.Evaluado(szFila); }), aszEsperadas);

    // The walk ends on the last row, not behind it, so stepping back once leads to the second,
    // which has index 1 and key 2.
    QVERIFY(!pFuente->hasNext() && !pFuente->next());
    QCOMPARE(pFuente->value(columna).toString(), QString("c"));         // the report footer shows the last record
    QVERIFY(pFuente->previous() && pFuente->hasNext());
    QCOMPARE(pFuente->primaryKeyValue(), QString("2"));
    QCOMPARE(pFuente->currentRow(), 1);

    // A source that was closed must start again from its first row.
    QVERIFY(pFuente->close() && informe.openDataSource(pFuente));
    QCOMPARE(informe.EnCadaFila([&] { return pFuente->value(0).toString(); }), QStringList({"1", "2", "3"}));
    QCOMPARE(informe.Error(), QString());
}

void tst_InformeDatos::sinFilas_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("texto");
    QTest::newRow("sql") << "type='sql'" << "SELECT * FROM t WHERE 0";
    QTest::newRow("sql, forward only") << "type='sql' fwOnly='1'" << "SELECT * FROM t WHERE 0";
    QTest::newRow("text") << "type='txt'" << "";
    // The only line is taken as the header, so no row is left.
    QTest::newRow("text with only its header") << "type='txt' hasColumnHeader='1'" << "a";
    QTest::newRow("model") << "type='model' modelID='vacio'" << "";
    // Well-formed XML without any data source in it counts as empty, not as an error.
    QTest::newRow("xml") << "type='xml'" << "<a/>";
}

void tst_InformeDatos::sinFilas()
{
    QFETCH(QString, atributos);
    QFETCH(QString, texto);
    InformePrueba informe;
    QVERIFY(Abre(informe, atributos, texto));
    // No rows is not a failure: the source opens, and the scan block between the brackets gives
    // nothing.
    QCOMPARE(informe.Evaluado("$D{isEmpty()} $D{isNotEmpty()} $D{isValid()} $D{rowCount()} [$SCAN{d}x$ENDSCAN{}]"), QString("true false false 0 []"));
    QVERIFY(!informe.nextRecord(nullptr));
    QVERIFY(!informe.currentDataSource()->value(0).isValid());
    VERadizoVariable cuenta;
    // Only the SQL sources are asked for their column's name. The others use the generic name for
    // the first column.
    cuenta.setExpression(atributos.contains("sql") ? informe.currentDataSource()->columnName(0) : "col0");
    informe.evaluador.evaluateVariable(&cuenta);
    // Evaluating a variable without any record must neither report an error nor give a number
    // other than 0.
    QCOMPARE(cuenta.value().toInt(), 0);
    QCOMPARE(informe.Error(), QString());
}

void tst_InformeDatos::noSeAbre_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("error");
    // Neither the leading blank nor the lower case may hide the kind of statement. The message
    // shows it trimmed.
    QTest::newRow("sql that writes") << "type='sql'" << " delete FROM t" << "Not a valid SQL statement: delete FROM t";
    QTest::newRow("sql that fails") << "type='sql'" << "SELECT * FROM nada" << "\nSELECT * FROM nada";
    QTest::newRow("no connection") << "type='sql' connID='no'" << "SELECT 1"
        << "Database is not connected or invalid in \"d\" data source.";
    QTest::newRow("no driver") << "type='sql' connection='external' driver='QX'" << "SELECT 1" << "Could not load database driver: QX";
    // SQLite would create the missing file by default. Opening fails only if the read-only option
    // is set before the connection is opened. The text of the error is left open; it just has to
    // contain a blank.
    QTest::newRow("options count when it opens")
        << "type='sql' connection='external' driver='QSQLITE' connOpt='QSQLITE_OPEN_READONLY' database='"
            + m_carpeta.filePath("no.db") + "'"
        << "SELECT 1" << " ";
    QTest::newRow("text file") << "type='txt' source='file'" << "/no/hay" << "Cannot open file /no/hay";
    QTest::newRow("text by http") << "type='txt' source='http'" << m_http.Url("/falta") << "Download failed: ";
    QTest::newRow("text by http, cut") << "type='txt' source='http'" << m_http.Url("/cortado") << "Download failed: ";
    QTest::newRow("xml by http") << "type='xml' source='http'" << m_http.Url("/falta") << "Download failed: ";
    // The two closing tags at the end have 27 characters, so 30 fewer also cut into the last
    // </row>, leaving "</r".
    QTest::newRow("xml, cut") << "type='xml'" << szDocumentoXml.chopped(30) << "Premature end";
    QTest::newRow("list") << "type='list' listID='no'" << "" << "No StringList added to datasource";
    QTest::newRow("model") << "type='model' modelID='no'" << "" << "Item model not found. Data source ID: d Model ID: no";
}

void tst_InformeDatos::noSeAbre()
{
    QFETCH(QString, atributos);
    QFETCH(QString, texto);
    QFETCH(QString, error);
    InformePrueba informe;
    QVERIFY(!Abre(informe, atributos, texto));
    QVERIFY2(informe.Error().contains(error), qPrintable(informe.Error()));
    QVERIFY(!informe.currentDataSource()->isOpened());
    // Only the default connection may remain. A failed external one must be removed again.
    QCOMPARE(QSqlDatabase::connectionNames().size(), 1);
}

void tst_InformeDatos::columnasDeTexto()
{
    InformePrueba informe;
    // Quotes have no special meaning here: the first line gives four cells, a, an empty one, "c
    // and d", the quotes being part of the last two. The second line has only one cell.
    QVERIFY(informe.Lee(ConDetalle(Fuente("d", "type='txt' columnDelimiter='comma'", "a,,\"c,d\"\ne"))));
    VERadizoDataSource *pFuente = informe.currentDataSource();
    QCOMPARE(pFuente->columnNames(), QStringList({"col0", "col1", "col2", "col3"}));
    QCOMPARE(pFuente->keywordList().mid(0, 3), QStringList({"col0", "d.col0", "col1"}));
    QVERIFY(informe.Abre());                                            // listing the columns mustn't repeat the first row
    // The unknown name x falls back to the first column. Cells that the short second line lacks
    // are empty.
    QCOMPARE(informe.EnCadaFila([&] { return informe.Evaluado("$D{x}|$D{1}|$D{col2}"); }), QStringList({"a||\"c", "e||"}));
}

// Empty cells at both ends of a line are kept. After its query was edited, a source has other columns.
void tst_InformeDatos::loEscritoEnElInforme()
{
    InformePrueba informe;
    // The empty line at the start and the blank one at the end belong to the layout of the
    // definition and are dropped. The tabs are data: the first line has four cells, the outer ones
    // empty, so a and b are at 1 and 2.
    QVERIFY(Abre(informe, "type='txt' columnDelimiter='tab'", "\n\ta\tb\t\n1\t2\t3\t\n  "));
    VERadizoDataSource *pTexto = informe.def.dataSource("d");
    QCOMPARE(pTexto->value(1).toString() + pTexto->value(2).toString(), QString("ab"));
    QCOMPARE(pTexto->specText(), QString("\ta\tb\t\n1\t2\t3\t"));

    // Works without a report, on the default connection. The second query names parameters that
    // have no value here, and must open all the same to show its columns.
    VERadizoSQLDataSource sql;
    for (auto const &[szSql, szColumnas] : {std::pair("select n from t", "n"), {"select n, nombre from t where n > $P{min} and nombre <> '$P{otro}'", "n nombre"}}) {
        sql.setSpecText(szSql);
        QVERIFY(sql.open());
        QStringList aszColumnas;
        // The names of the first query must be gone when the second is opened in the same object.
        for (int n = 0; n < sql.columnCount(); n++)
            aszColumnas += sql.columnName(n);
        QCOMPARE(aszColumnas.join(' '), QString(szColumnas));
        sql.close();
    }
}

void tst_InformeDatos::documentoCompartido()
{
    // The document holds parameters and two sources. Rows must come from the one whose id is that
    // of the report's source, though it is the second, and its rows have too few and too many
    // cells for the two columns.
    const QString szXml = "<a><parameters><d id='p'>7</d></parameters><datasources><datasource id='otra'><columns><column>z</column>"
                          "</columns><row><d>no</d></row></datasource><datasource id='d'><columns><column>a</column><column>b</column>"
                          "</columns><row><d>1</d></row><row><d>2</d><d>3</d><d>4</d></row></datasource></datasources></a>";
    InformePrueba informe;
    QVERIFY(Abre(informe, "type='xml'", szXml));
    QCOMPARE(informe.currentDataSource()->parameters().value("p"), QVariant("7"));
    // A missing cell gives N/A, as does z, a column of the other source. The 4 in the second row
    // has no column, so it can't be reached as col2 either.
    QCOMPARE(informe.EnCadaFila([&] { return informe.Evaluado("$D{a} $D{b} $D{col2} $D{z}"); }),
             QStringList({"1 N/A N/A N/A", "2 3 N/A N/A"}));
}

void tst_InformeDatos::modelos()
{
    // SQLite doesn't tell the size of a result, so this model loads its rows in blocks. The source
    // must fetch them all before it can count 700. Both models are declared before the report, so
    // they outlive it.
    QSqlQueryModel perezoso;
    perezoso.setQuery("WITH RECURSIVE r(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM r WHERE n < 700) SELECT n FROM r");
    QStandardItemModel hijo(1, 1);
    hijo.setHorizontalHeaderLabels({"x"});
    hijo.setHeaderData(0, Qt::Horizontal, "ayuda", Qt::ToolTipRole);
    hijo.setData(hijo.index(0, 0), "oculto", Qt::UserRole);
    InformePrueba informe;
    informe.def.addItemModel("p", &perezoso);
    informe.def.addItemModel("h", &hijo);
    // The child's text is a request: for each parent row it is evaluated and handed out by
    // updateRequest, and whoever owns the model fills it.
    QVERIFY(informe.Lee(ConDetalle(Fuente("d", "type='model' modelID='p'", "")
                                   + Fuente("h", "type='model' modelID='h' openRole='child' parentID='d'", "de $D{d.0}"))));
    // Both connections are made before opening, as the first request comes with the first parent
    // row.
    QSignalSpy claves(informe.def.dataSource("h"), &VERadizoDataSource::updateRequestFKey);
    connect(informe.def.dataSource("h"), &VERadizoDataSource::updateRequest,
            [&](QString const &, QString const &szDato) { hijo.setData(hijo.index(0, 0), szDato); });
    QVERIFY(informe.Abre());
    // After the colon, u reads the cell's user role, h the header's text and ht the header's tool
    // tip.
    QCOMPARE(informe.Evaluado("$D{rowCount()} $D{h.x:u} $D{h.x:ht} $D{h.x:h}"), QString("700 oculto ayuda x"));
    // Index 699 is the last of the 700 records, whose request was "de 700".
    QCOMPARE(informe.EnCadaFila([&] { return informe.Evaluado("$D{h.x}"); }).value(699), QString("de 700"));
    QCOMPARE(claves.last(), QVariantList({"h", "700"}));
}

void tst_InformeDatos::valoresEnSql_data()
{
    QTest::addColumn<QString>("sql");
    QTest::addColumn<QString>("resultado");
    QTest::newRow("bare") << "SELECT n FROM t WHERE nombre = $P{nombre}" << "2";
    QTest::newRow("quoted") << "SELECT n FROM t WHERE nombre = '$P{nombre}'" << "2";
    // The value becomes part of a longer literal: O'%ien, which matches O'Brien. The doubled
    // apostrophe before it must not be taken for the end of the string.
    QTest::newRow("inside a pattern") << "SELECT n FROM t WHERE nombre LIKE 'O''%$P{fin}' AND n > $P{n}" << "2";
    // Without quotes the number stays an integer. Within quotes it is text, and so is a parameter
    // that doesn't exist.
    QTest::newRow("keeps its type") << "SELECT typeof($P{n}) || typeof('$P{n}') || typeof('$P{no}')" << "integertexttext";
    // The apostrophes in the value stay part of it. No name is equal to it, so the count is 0; if
    // they ended the literal, all three rows would count.
    QTest::newRow("attack") << "SELECT count(*) FROM t WHERE nombre = '$P{ataque}' OR nombre = $P{ataque}" << "0";
    // The value looks like placeholders itself and must come out unchanged, so the text may not be
    // searched again after values are put in.
    QTest::newRow("a value is not searched") << "SELECT $P{marcas}" << "{ID} ? $P{n}";
    // Apostrophes within comments don't open a string, and the question mark in quotes is no place
    // for a value.
    QTest::newRow("comments") << "-- it's $P{n}\nSELECT /* don't */ '?' || $P{fin}" << "?ien";
}

void tst_InformeDatos::valoresEnSql()
{
    QFETCH(QString, sql);
    InformePrueba informe;
    informe.def.setParameters({{"nombre", "O'Brien"}, {"fin", "ien"}, {"n", 1}, {"ataque", "x' OR '1'='1"}, {"marcas", "{ID} ? $P{n}"}});
    QVERIFY2(Abre(informe, "type='sql'", sql), qPrintable(informe.Error()));
    QTEST(informe.currentDataSource()->value(0).toString(), "resultado");
}

void tst_InformeDatos::errorAMediaConsulta()
{
    for (char const *szAtributos : {"type='sql'", "type='sql' fwOnly='1'"}) {
        InformePrueba informe;
        // abs() can't turn the lowest 64-bit integer, -9223372036854775808, into a positive one.
        // With n = 1 and 2 the argument ends in 806 and 807 and works; n = 3 reaches 808 and
        // fails. So opening succeeds, two records come, and the error must then be reported
        // instead of passing for the normal end.
        QVERIFY(Abre(informe, szAtributos, "SELECT abs(-9223372036854775805 - n) FROM t"));
        QCOMPARE(informe.EnCadaFila([] { return QString(); }).size(), 2);
        QVERIFY2(informe.Error().contains("overflow"), qPrintable(informe.Error()));
    }
}

void tst_InformeDatos::soloHaciaDelante()
{
    InformePrueba informe;
    QVERIFY(Abre(informe, "type='sql' fwOnly='1'", "SELECT n AS numero, 10 * n FROM t"));
    VERadizoDataSource *pFuente = informe.currentDataSource();
    // This list is not in the order of the query: numero, its first column, comes second, while
    // value(1) still reads 10 * n.
    QCOMPARE(pFuente->columnNames(), QStringList({"n", "numero"}));
    // From the first row to the second, a look at the third, and back to the first, hence the 10.
    QVERIFY(pFuente->next() && pFuente->hasNext() && pFuente->previous());     // looking ahead keeps the previous row
    QCOMPARE(pFuente->value(1).toInt(), 10);
    // Goes on to the second and third rows and back to the second. Only one row behind is kept, so
    // a further step back fails, as does first(), and the source stays where it is, at 20.
    QVERIFY(pFuente->next() && pFuente->next() && pFuente->previous() && !pFuente->previous() && !pFuente->first());
    QCOMPARE(pFuente->value(1).toInt(), 20);
    // update() runs the query again, which makes the first row reachable.
    QVERIFY(pFuente->update() && pFuente->first());
    QCOMPARE(pFuente->value(1).toInt(), 10);
    // Must be announced before the call that prints it. The test also fails if the warning doesn't
    // come.
    QTest::ignoreMessage(QtWarningMsg, "Column 'x' not found in d");
    QVERIFY(!pFuente->value("x").isValid());

    InformePrueba largo;
    // Three tables of three rows joined without a condition give 27 rows. The total must be known
    // on each of them, even though the query can't be wound back to count.
    QVERIFY(Abre(largo, "type='sql' fwOnly='1'", "SELECT a.n * b.n * c.n FROM t a, t b, t c"));
    QCOMPARE(largo.EnCadaFila([&] { return largo.Evaluado("$D{rowCount()}"); }).count("27"), 27);
}

void tst_InformeDatos::conexionPropia()
{
    // The connection's name is made of connID and the id of the source, here c_d, so two reports
    // with this definition compete for it.
    const QString szAtributos = "type='sql' connection='external' connID='c' driver='QSQLITE' database='{FILE}"
        + m_carpeta.filePath("a.db") + "'";
    InformePrueba primero;
    QVERIFY(Abre(primero, szAtributos, "SELECT * FROM t"));
    {
        // The inner block destroys the second report before the first goes on reading.
        InformePrueba segundo;
        QVERIFY(!Abre(segundo, szAtributos, "SELECT * FROM t"));
        QCOMPARE(segundo.Error(), QString("Database connection ID c_d is already used."));
    }
    QCOMPARE(primero.EnCadaFila([] { return QString(); }).size(), 3);   // the other report didn't close the connection
    // Resetting the definition must remove the connection it opened.
    primero.def.reset(false);
    QVERIFY(!QSqlDatabase::contains("c_d"));
}

void tst_InformeDatos::padresEHijos()
{
    const QString szHijo = "type='sql' openRole='child' parentID='d'";
    InformePrueba informe;
    // One child stands before its parent and one after it, as the order in the definition must not
    // matter. {ID} and {PK} both stand for the key of the parent's current row.
    QVERIFY(informe.Abre(ConDetalle(Fuente("z", szHijo, "SELECT x FROM h WHERE t = '{ID}'") + Fuente("d", "type='sql'", "SELECT * FROM t")
                                    + Fuente("a", szHijo, "SELECT count(*) AS c FROM h WHERE t = $D{d.n} AND t = {PK}"))));
    const auto fila = [&] { return informe.Evaluado("$D{n}$D{z.x}/$D{a.c}"); };
    // The parent repeats for each row of z: n = 1 has a and b and gives two records. n = 2 has no
    // children but still gives one, with z.x empty.
    QCOMPARE(informe.EnCadaFila(fila), QStringList({"1a/2", "1b/2", "2/0", "3z/1"}));
    QStringList aszAtras;
    // Starts from the last record, 3z. Going back into parent 1 must land on its last child, b,
    // before a.
    while (informe.relacion.previousRecord(informe.currentDataSource()))
        aszAtras.append(fila());
    QCOMPARE(aszAtras, QStringList({"2/0", "1b/2", "1a/2"}));
    QCOMPARE(informe.Error(), QString());
}

void tst_InformeDatos::hijosSinSitio()
{
    // Gives the message of the relation, or nothing if the report opens.
    const auto error = [](QString const &szFuentes) {
        InformePrueba informe;
        return informe.Abre(ConDetalle(szFuentes)) ? QString() : informe.relacion.errorMsg();
    };
    const auto hijo = [](QString const &szId, QString const &szPadre) {
        return Fuente(szId, "type='txt' openRole='child' parentID='" + szPadre + "'", "");
    };
    QCOMPARE(error(hijo("a", "nadie")), QString("Invalid child data source, \"nadie\" parent id not found"));
    // The parent exists but is disabled, so the failure is reported at the child that needs it.
    QCOMPARE(error(hijo("a", "d") + Fuente("d", "type='txt' enabled='0'", "")),
             QString("Could not open data source relation at data source a"));
    // Two sources that are each other's parent must not lead to endless opening, and give no
    // message.
    QCOMPARE(error(hijo("a", "b") + hijo("b", "a")), QString());
}

void tst_InformeDatos::descargas_data()
{
    QTest::addColumn<QString>("senda");
    // The codes tell the causes apart: -3 for a password wanted, -2 for a canceled download and -1
    // for other failures.
    QTest::addColumn<int>("error");
    QTest::addColumn<QString>("mensaje");
    QTest::newRow("wants a password") << "/clave" << -3 << "Authentication required: casa at 127.0.0.1";
    // No reply was prepared for this path, so only the time limit can end the wait.
    QTest::newRow("never answers") << "/mudo" << -2 << "Download canceled.";
    QTest::newRow("never ends") << "/sinfin" << -1 << "Download failed";
    QTest::newRow("redirects for ever") << "/circulo" << -1 << "refused";
    QTest::newRow("redirects to a file") << "/afichero" << -1 << "refused";
}

void tst_InformeDatos::descargas()
{
    QFETCH(QString, senda);
    QFETCH(QString, mensaje);
    VERadizoHttpClient cliente;
    cliente.cancelDownload();                                           // does nothing without a download
    QCOMPARE(cliente.error(), 0);
    // Only this row gets a short limit, so that the others fail for their own reason and not for
    // slowness.
    if (senda == "/mudo")
        cliente.setTimeLimit(100);
    // One mebibyte, far more than the prepared replies have, so it stops only the download without
    // end.
    cliente.setMostBytes(1 << 20);
    ServidorWeb otro;
    cliente.waitForDownloadContent(senda == "/sinfin" ? otro.SirveSinFin("/sinfin").toString() : m_http.Url(senda));
    QTEST(cliente.error(), "error");
    // After a failure no part of what had arrived may be left as content.
    QVERIFY2(cliente.errorMessage().contains(mensaje) && cliente.content().isEmpty(), qPrintable(cliente.errorMessage()));

    QSignalSpy fin(&cliente, &VERadizoHttpClient::finished);
    // The first download would never finish. The second must replace it, and the same client must
    // work again after its failure, with the error back to 0.
    cliente.downloadContent(m_http.Url("/mudo"));
    cliente.downloadContent(m_http.Url("/utf8"));
    QVERIFY(fin.wait(30000));
    QCOMPARE(cliente.error(), 0);
    QCOMPARE(cliente.content(), szLineas.toUtf8());
}

QTEST_MAIN(tst_InformeDatos)
#include "tst_informedatos.moc"
