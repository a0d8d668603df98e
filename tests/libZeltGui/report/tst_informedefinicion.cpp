/*
 * Checks how a report definition is read from XML, kept in memory and written back, along with the
 * parts that live in it: data sources, groups, paper options and variables. The document tests
 * read a text into a definition, through InformePrueba or the helpers LeeBytes and Carga, and then
 * compare either its objects or the text that Escrito makes of it. A VERadizoSource stands between
 * a definition and a file, a string or a database record, and its errors are read from the
 * definition. The variable tests need no document and feed values straight to a VERadizoVariable.
 * Some tests change settings of the whole application, such as properties of qApp.
 */
#include "datosprueba.h"
#include "informeprueba.h"
#include "report/data/veradizosqldatasource.h"
#include "report/data/veradizostringlistdatasource.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizovariable.h"
#include "report/files/veradizosource.h"
#include <QBuffer>
#include <QPageSize>
#include <QSqlQuery>
#include <QTemporaryDir>
#include <QThread>
#include <QTranslator>
#include <QtTest/QTest>

// Qt Test calls the private slots in the order of their declaration. A slot whose name ends in
// _data isn't a test: it fills the rows for the slot of the same name without that ending.
class tst_InformeDefinicion : public QObject
{
    Q_OBJECT
private slots:
    void seEscribeLoQueSeLeyo();
    void codigosGraficosYTablas();
    void formasAntiguas_data();
    void formasAntiguas();
    void loQueNoSeEscribe();
    void documentosRechazados_data();
    void documentosRechazados();
    void cortadoODanado();
    void loDesconocidoSeSalta();
    void papel();
    void ordenDeLasSecciones();
    void deQuienSonLasFuentes();
    void fuentesDelProveedor();
    void variables_data();
    void variables();
    void correccionDeVariables();
    void sumaDeCentimos();
    void guardadoEnFichero_data();
    void guardadoEnFichero();
    void guardadoQueFalla();
    void enBaseDeDatos();
    void parametrosEnElTexto();
    void nombresDeFichero();
    void variosHilosALaVez();
    void enEspanol();
};

// A file that can't be opened gives the same empty array as an empty file.
static QByteArray Contenido(QString const &szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
}

static QByteArray Completo()
{
    return Contenido(DatosPrueba("libZeltGui/report/completo.xml"));
}

// The array is taken by value because QBuffer works on a pointer to a non-const array. It reads
// this local copy, which outlives the buffer, and the caller's bytes stay as they are.
static bool LeeBytes(VERadizoDef &def, QByteArray bytes)
{
    QBuffer buffer(&bytes);
    buffer.open(QIODevice::ReadOnly);
    return VERadizoXMLDefReader(&def).read(&buffer);
}

// Binds the source to def again on each call, since a test may save from one definition and load
// into another with the same source. The message of a failed load is read from def.error().
static bool Carga(VERadizoSource &origen, VERadizoDef &def)
{
    VERadizoXMLDefReader reader(&def);
    origen.setReportDef(&def);
    return origen.load(reader);
}

static bool Guarda(VERadizoSource &origen, VERadizoDef &def)
{
    VERadizoXMLDefWriter writer;
    writer.setReportDef(&def);
    origen.setReportDef(&def);
    return origen.save(writer);
}

// The file gives every attribute another value than its default.
void tst_InformeDefinicion::seEscribeLoQueSeLeyo()
{
    VERadizoDef def;
    QVERIFY(LeeBytes(def, Completo()));
    // The first line of both texts is left out. Comparing lists of lines makes Qt Test report the
    // index of the first line that differs.
    QCOMPARE(Escrito(def).split('\n').mid(1), QString::fromUtf8(Completo()).split('\n').mid(1));
    // Ids in the text become pointers between objects, so the detail must point to the very source
    // that the definition returns for that id.
    QCOMPARE(def.details().at(0)->dataSource, def.dataSource("pedidos"));
    QCOMPARE(def.dataSource("lineas")->parentDataSource(), def.dataSource("pedidos"));
    QCOMPARE(def.reportHeader()->breakRole, VERadizoSection::OrphanedTolerance);
    QCOMPARE(def.option()->pageSizeMM(), QSizeF(200, 90.5));
    QCOMPARE(def.fieldItems().size(), 2);
    QCOMPARE(def.dynamicItems().size(), 4);
}

void tst_InformeDefinicion::codigosGraficosYTablas()
{
    const QString szPie = QString::fromUtf8(Contenido(DatosPrueba("libZeltGui/report/codigosytablas.xml")));
    InformePrueba informe;
    QVERIFY(informe.Lee("<datasources><datasource id='d' type='txt'/></datasources>" + szPie));
    const QString szEscrito = Escrito(informe.def);
    // The fragment begins with the report footer, so the written text is cut from there, as long
    // as the fragment, and what follows is ignored. The length counts characters, which is why the
    // bytes were decoded first.
    QCOMPARE(szEscrito.mid(szEscrito.indexOf("    <reportfooter"), szPie.size()).split('\n'), szPie.split('\n'));
    // A deleted source must also vanish from the items that use it. A pointer left behind would be
    // followed when the definition is written.
    delete informe.def.dataSource("d");
    QVERIFY(!Escrito(informe.def).contains("datasource=\"d\""));
}

void tst_InformeDefinicion::formasAntiguas_data()
{
    QTest::addColumn<QString>("leido");
    QTest::addColumn<QString>("escrito");
    const auto item = [](char const *szNombre, QString const &szItem, char const *szEscrito) {
        QTest::newRow(szNombre) << "<pageheader>" + szItem + "</pageheader>" << szEscrito;
    };
    item("tfile", "<label resource='tfile'/>", "resource=\"file\" template=\"true\"");
    item("tpl without template", "<label resource='tpl' template='false'/>", "resource=\"tpl\" fontName");
    item("custom", "<label resource='custom'/>", "resource=\"internal\"");
    item("ftype over resource", "<field resource='param' ftype='var'/>", "resource=\"var\"");
    item("unknown ftype", "<field resource='param' ftype='sql'/>", "ftype=\"ds\"");
    // The words win over the number, each for its own direction. 132 is centred both ways (128 + 4
    // in Qt's flags); right replaces the 4 by 2, and center keeps the 128, which gives 130.
    item("alignment words", "<label alignment='132' alignmentH='right' alignmentV='center'/>", "alignment=\"130\"");
    item("default font", "<label fontName='' fontSize='10.5' fontWeight='Bold' fontItalic='yes'/>",
         "fontName=\"Arial\" fontSize=\"11\" alignment");
    item("pen words", "<line lineStyle='none'/>", "lineStyle=\"nopen\" lineWidth=\"0.000\"");
    // Values that aren't plain finite numbers become 0. That includes 1,5 with a decimal comma,
    // and 2.5 where a whole number is needed.
    item("no numbers", "<label posX='nan' posY='inf' width='1,5' zValue='2.5'/>",
         "zValue=\"0\" posX=\"0.000\" posY=\"0.000\" width=\"0.000\"");
    item("picture of an unknown format", "<image format='bin'>bm8=</image>", ">bm8=</image>");
    QTest::newRow("group 0") << "<details><detail><groups><group id='a' groupExp='0'><groupheader/></group></groups></detail></details>"
                             << "groupExp=\"%CONST\"";
    QTest::newRow("emptyIsForbidden") << "<datasources><datasource type='txt' emptyIsForbidden='1'/></datasources>"
        << "allowEmpty=\"false\"";
    // A detail without a source gets the first one in the order of the document, z, not the first
    // by name.
    QTest::newRow("first source") << "<datasources><datasource id='z' type='txt'/><datasource id='a' type='txt'/></datasources>"
                                     "<details><detail/></details>"
                                  << "id=\"Detail1\" height=\"0.000\" datasource=\"z\"";
    QTest::newRow("flag in capitals") << "<options><x><y/></x><endless>TRUE</endless></options>" << "<endless>true<";
    QTest::newRow("named paper") << "<options><orientation>x</orientation><pagesize>a5</pagesize></options>"
                                 << "width=\"210.000\" height=\"148.000\">A5<";
}

void tst_InformeDefinicion::formasAntiguas()
{
    QFETCH(QString, leido);
    QFETCH(QString, escrito);
    InformePrueba informe;
    QVERIFY(informe.Lee(leido));
    QVERIFY2(Escrito(informe.def).contains(escrito), qPrintable(Escrito(informe.def)));
}

void tst_InformeDefinicion::loQueNoSeEscribe()
{
    InformePrueba informe;
    // With source='parameter' the text q names the parameter that holds the query. The source
    // works with the value, SELECT 1, but the name is what must be written back. The password is
    // readable in memory and must not reach the XML.
    QVERIFY(informe.Lee("<parameters><par id='q'>SELECT 1</par><parameter id='n' type='longlong'>5000000000</parameter></parameters>"
                        "<datasources><datasource id='a' type='sql' source='parameter' connection='external' password='secreta'>q"
                        "</datasource></datasources>"));
    // 5000000000 is above 4294967295, the largest unsigned 32-bit number, so it survives only if
    // it is read in 64 bits.
    QCOMPARE(informe.def.parameter("n"), QVariant(5000000000LL));
    QCOMPARE(informe.def.dataSource("a")->specText(), QString("SELECT 1"));
    QCOMPARE(static_cast<VERadizoSQLDataSource *>(informe.def.dataSource("a"))->dbPassword(), QString("secreta"));
    const QString szXml = Escrito(informe.def);
    QVERIFY(szXml.contains(">q</datasource>") && !szXml.contains("secreta") && !szXml.contains("SELECT"));
}

void tst_InformeDefinicion::documentosRechazados_data()
{
    QTest::addColumn<QString>("documento");
    QTest::addColumn<QString>("error");
    for (char const *szVersion : {"2", "10.0", "1.9", ""})
        QTest::addRow("version %s", szVersion) << QString("<VERadizo version='%1'/>").arg(szVersion)
            << "Uncompatible VERadizo file version.";
    QTest::newRow("other root") << "<html version='3'/>" << "Uncompatible VERadizo file version.";
    QTest::newRow("empty") << "" << "Report definition XML string is undefined.";
    // Type names are case-sensitive: the same source with type='sql' is accepted in other tests.
    QTest::newRow("source type") << Documento("<datasources><datasource type='SQL'/></datasources>") << "Invalid datasource type: SQL";
    QTest::newRow("child in a text") << Documento("\n<scripts><script><a/></script></scripts>") << "at line 2";
    // The document is cut off with 200000 elements still open. Reading has to end with an error
    // however deep the nesting is.
    QTest::newRow("cut deep inside") << "<VERadizo version='2.0'>" + QString("<a>").repeated(200000) << "Parse error";
    // Each entity from e1 to e11 repeats the one before it ten times, and e0 has 10 characters.
    // Fully expanded, e11 would have 10 to the power of 12 characters, so the reader has to give
    // up before that.
    QString szEntidades = "<!DOCTYPE a [<!ENTITY e0 'jajajajaja'>";
    for (int i = 1; i < 12; i++)
        szEntidades += QString("<!ENTITY e%1 '%2'>").arg(i).arg(QString("&e%1;").arg(i - 1).repeated(10));
    QTest::newRow("entities that multiply") << szEntidades + "]>" + Documento("<scripts><script>&e11;</script></scripts>") << "Parse error";
}

void tst_InformeDefinicion::documentosRechazados()
{
    QFETCH(QString, documento);
    QFETCH(QString, error);
    VERadizoDef def;
    VERadizoSource origen;
    origen.setSourceType(VERadizoSource::String);
    origen.setReportDefXML(documento);
    QVERIFY(!Carga(origen, def));
    QVERIFY2(def.error()->errorMsg().contains(error), qPrintable(def.error()->errorMsg()));
}

void tst_InformeDefinicion::cortadoODanado()
{
    // Line ends after the root element don't belong to the document. Without trimming them, a cut
    // that removes nothing else would leave a complete definition, which is rightly accepted.
    const QByteArray completo = Completo().trimmed();
    for (int n = 0; n < completo.size(); n += 7) {
        VERadizoDef def;
        QVERIFY2(!LeeBytes(def, completo.left(n)), qPrintable(QString::number(n)));
    }
    // If a damaged definition can still be read, it can also be written and read again.
    for (int n = 0; n < completo.size(); n += 11) {
        QByteArray danado = completo;
        // Puts a digit, a minus sign, a tag opener or a letter over one byte. As n grows by 11, n
        // % 4 runs through 0, 3, 2, 1, so the four characters take turns.
        danado[n] = "9-<x"[n % 4];
        VERadizoDef def, otra;
        if (LeeBytes(def, danado))
            QVERIFY2(VERadizoXMLDefReader(&otra).read(nullptr, Escrito(def)), qPrintable(QString::number(n)));
    }
}

void tst_InformeDefinicion::loDesconocidoSeSalta()
{
    InformePrueba informe;
    // An unknown element is skipped with its contents: the detail inside htmltext and the label
    // inside chart don't count. A label counts only within items, so fuera is dropped and the
    // text, the line and dentro remain. The second page header replaces the first.
    QVERIFY(informe.Lee("<htmltext><details><detail/></details></htmltext><pageheader><field id='viejo'>a</field></pageheader>"
                        "<pageheader height='3'/><details><detail><label>fuera</label><items><chart><label/></chart>"
                        "<text resource='var'><b/></text><line><x/></line><label>dentro</label></items></detail></details>"));
    QCOMPARE(informe.def.details().size(), 1);
    QCOMPARE(informe.currentDetail()->items.size(), 3);
    QCOMPARE(informe.Elemento(2)->text(), QString("dentro"));
    QCOMPARE(informe.def.pageHeader()->height, 3.0);
    QVERIFY(informe.def.fieldItems().isEmpty());                        // the first header was deleted with its item
    QVERIFY(informe.def.dynamicItems().isEmpty());
}

void tst_InformeDefinicion::papel()
{
    VERadizoPageOption pagina;
    pagina.swapOrientation();
    QCOMPARE(pagina.pageSizeMM(), QSizeF(297, 210));
    // The default margins take 40 mm from the width and 30 mm from the height: 297 - 40 = 257 and
    // 210 - 30 = 180.
    QCOMPARE(pagina.purePageSize(), QSizeF(257, 180));
    // An unknown paper name makes the size a custom one, taken as given although the page was in
    // landscape before. Landscape then turns 100 x 50 into 50 x 100, so the orientation doesn't
    // depend on which side is longer.
    pagina.setPaperSize("servilleta", {100, 50});
    QCOMPARE(pagina.paperSize(), VERadizoPrinter::Custom);
    QCOMPARE(pagina.pageSizeMM(), QSizeF(100, 50));
    pagina.setOrientation(VERadizoPrinter::Landscape);
    QCOMPARE(pagina.pageSizeMM(), QSizeF(50, 100));

    QVector<VERadizoPageOption::PageData> aPapeles;
    VERadizoPageOption::loadPageDataVector(aPapeles);
    for (auto const &papel : aPapeles.mid(0, 30)) {                     // ids as in QPageSize
        // The names aren't spelled alike, so it is enough that one contains the other. A wrong id
        // would give the key of another paper.
        const QString szQt = QPageSize::key(QPageSize::PageSizeId(papel.id)).toUpper().remove("ISO").remove("ENV");
        QVERIFY2(papel.name.contains(szQt) || szQt.contains(papel.name), qPrintable(papel.name + " " + szQt));
    }

    pagina.setCurrentLanguage("hu");
    pagina.setLanguages("en,hu");
    QCOMPARE(pagina.currentLanguage(), QString("hu"));
    // The current language isn't in the new list, so the first language of the list takes its
    // place.
    pagina.setLanguages("en,de");
    QCOMPARE(pagina.currentLanguage(), QString("en"));
}

void tst_InformeDefinicion::ordenDeLasSecciones()
{
    VERadizoDef def;
    def.addDetail()->id = "propio";
    VERadizoSection *pDetalle = def.addDetail();
    VERadizoGroup *pFuera = def.addGroup(pDetalle);
    VERadizoGroup *pDentro = def.addGroup(pDetalle);
    pDentro->setId("g");
    const auto indices = [&] {
        QList<int> anIndices;
        for (VERadizoSection *pSeccion : def.groupSections())
            anIndices.append(pSeccion->layoutIndex);
        return anIndices;
    };
    for (VERadizoGroup *pGrupo : {pFuera, pDentro}) {
        def.addGroupHeader(pGrupo);
        def.addGroupFooter(pGrupo);
    }
    // Headers count up from 201 and footers down from 299, so the inner group, 202 and 298, lies
    // between the outer group's sections.
    QCOMPARE(indices(), QList<int>({201, 299, 202, 298}));
    QCOMPARE(pDentro->footer()->caption(), QString("Group footer [Detail2.g]"));
    pFuera->setNestedLevel(1);
    def.sortGroups(pDetalle);
    QCOMPARE(pDetalle->groups.first(), pFuera);
    // Level 0 puts this group before the other, but the sections change places only when
    // sortGroups runs. The list keeps the order in which they were created, and just the numbers
    // are exchanged.
    pDentro->setNestedLevel(0);
    def.sortGroups(pDetalle);
    QCOMPARE(indices(), QList<int>({202, 298, 201, 299}));
    def.removeDetail(pDetalle);
    // Removing a detail must also delete the headers and footers of its groups, which are sections
    // of the definition too.
    QCOMPARE(def.findChildren<VERadizoSection *>(), def.details());
    QCOMPARE(def.details().first()->id, QString("propio"));
}

void tst_InformeDefinicion::deQuienSonLasFuentes()
{
    // The parent owns the source. The QPointer turns null when the source is deleted, which shows
    // who deleted what without touching freed memory.
    const auto fuente = [](char const *szId, QObject *pPadre) {
        auto *pFuente = new VERadizoStringListDataSource(pPadre);
        pFuente->setID(szId);
        return QPointer<VERadizoDataSource>(pFuente);
    };
    VERadizoDef anfitrion;
    const auto prestada = fuente("prestada", &anfitrion);
    anfitrion.addDataSource(prestada);
    InformePrueba informe;
    const auto propia = fuente("propia", &informe.def);
    const auto deLaAplicacion = fuente("api", &anfitrion);
    deLaAplicacion->setUseApiOnly(true);
    informe.def.addDataSources(anfitrion.dataSources());
    informe.def.addDataSources(QList<VERadizoDataSource *> {propia, deLaAplicacion});

    // Only the source that belongs to this definition is deleted; the two whose parent is the
    // other definition stay in the list.
    informe.def.reset(false);
    QVERIFY(!propia);
    QCOMPARE(informe.def.dataSourceIdList(), QStringList({"prestada", "api"}));
    // The document describes a source that the application reserved for itself. The existing
    // object is kept and takes no query text from the document.
    QVERIFY(informe.Lee("<datasources><datasource id='api' type='sql'>x</datasource></datasources>"
                        "<details><detail datasource='api'/></details>"));
    QVERIFY(!deLaAplicacion->isEnabled() && deLaAplicacion->specText().isEmpty());

    // The detail's pointer must be cleared together with the list, or it would point to a deleted
    // source.
    informe.def.removeDataSources(false);
    QVERIFY(prestada && !deLaAplicacion && informe.def.dataSources().isEmpty());
    QVERIFY(!informe.currentDetail()->dataSource);
    informe.def.setDataSources(anfitrion.dataSources());
    anfitrion.reset(true);
    QVERIFY(informe.def.dataSources().isEmpty());                       // deleted by its owner
}

void tst_InformeDefinicion::fuentesDelProveedor()
{
    // Returning null declines the request. Without a provider, or if the provider declines, a
    // source of type custom can't be created, so b is missing, while a still comes from its
    // declared type.
    struct Proveedor : VERadizoCustomDSProvider {
        VERadizoDataSource *createCustomDataSource(QString const &id, VERadizoDataSource::DataSourceType, QObject *parent) override
        {
            return id == "a" ? new VERadizoStringListDataSource(parent) : nullptr;
        }
    } proveedor;
    const QString szFuentes = "<datasources><datasource id='b' type='custom'/><datasource id='a' type='sql'/></datasources>";
    InformePrueba sin, con;
    con.def.setCustomDSProvider(&proveedor);
    con.def.setConnectionID("general");
    QVERIFY(sin.Lee(szFuentes) && con.Lee(szFuentes));
    QCOMPARE(sin.def.dataSourceIdList(), QStringList("a"));
    QCOMPARE(sin.def.dataSource("a")->dataSourceType(), VERadizoDataSource::SQL);
    QCOMPARE(con.def.dataSource("a")->dataSourceType(), VERadizoDataSource::StringList);
    QCOMPARE(con.def.dataSource("a")->connectionID(), QString("general"));
}

void tst_InformeDefinicion::variables_data()
{
    QTest::addColumn<QString>("funcion");
    QTest::addColumn<QVariantList>("entradas");
    QTest::addColumn<double>("resultado");
    QTest::addColumn<double>("sinLaUltima");
    using V = QVariantList;
    QTest::newRow("count") << "count" << V {7, 7} << 2.0 << 1.0;
    // Texts are read with a dot for thousands and a comma for decimals, and n/a adds nothing:
    // 1234.5 - 0.5 + 2 = 1236.
    QTest::newRow("sum of texts from a spreadsheet") << "Sum" << V {"1.234,50", "-0,5", "n/a", "2"} << 1236.0 << 1234.0;
    // Subtracting 1e9 from the rounded sum would leave about 0.10000002, so a withdrawal has to
    // restore the earlier state more exactly than that.
    QTest::newRow("sum, no rounding left") << "Sum" << V {0.1, 1e9} << 1e9 + 0.1 << 0.1;
    QTest::newRow("average") << "average" << V {2, 4, 9} << 5.0 << 3.0;
    QTest::newRow("average of one") << "average" << V {4} << 4.0 << 0.0;
    // The squared distances from the mean 5 add up to 32, and 32 / 8 = 4 has the root 2, so the
    // sum is divided by the number of values, not by one less.
    QTest::newRow("std") << "std" << V {2, 4, 4, 4, 5, 5, 7, 9} << 2.0 << VERadizoUtils::standardDeviation({2, 4, 4, 4, 5, 5, 7});
    // The squares are near 1e18, where a double can't tell neighbouring whole numbers apart. A
    // formula that subtracts sums of squares would lose the deviation of 1.
    QTest::newRow("std far from zero") << "std" << V {1e9 + 1, 1e9 + 3} << 1.0 << 0.0;
    // The first value replaces the initial 0, or the minimum would be 0. A maximum, in contrast,
    // starts from the initial value, so -3 alone gives 0.
    QTest::newRow("min") << "min" << V {7, 3} << 3.0 << 7.0;
    QTest::newRow("min of one") << "min" << V {7} << 7.0 << 0.0;
    QTest::newRow("max") << "max" << V {3, 7} << 7.0 << 3.0;
    QTest::newRow("max starts at its initial value") << "max" << V {-3} << 0.0 << 0.0;
}

void tst_InformeDefinicion::variables()
{
    QFETCH(QString, funcion);
    QFETCH(QVariantList, entradas);
    VERadizoVariable variable;
    variable.setFunction(funcion);
    variable.reset();
    for (QVariant const &entrada : entradas)
        variable.update(entrada);
    // The second round shows that withdrawing and reapplying leaves the variable just as it was.
    for (int i = 0; i < 2; i++) {
        QTEST(variable.value().toDouble(), "resultado");
        variable.correction(VERadizoVariable::Withdraw);
        QTEST(variable.value().toDouble(), "sinLaUltima");
        variable.correction(VERadizoVariable::Reapply);
    }
}

void tst_InformeDefinicion::correccionDeVariables()
{
    VERadizoVariable suma;
    suma.setFunction("sum");
    suma.setInitValue(100);
    suma.reset();
    suma.correction(VERadizoVariable::Withdraw);                        // no record yet: does nothing
    suma.correction(VERadizoVariable::Reapply);
    suma.update(5);
    suma.update(7);
    // 100 + 5 + 7 = 112, and the script's change makes it 1112. Withdrawing takes away the 7 alone
    // and keeps the change: 1105.
    suma.modifyValue(suma.value().toDouble() + 1000);
    suma.correction(VERadizoVariable::Withdraw);
    QCOMPARE(suma.value().toDouble(), 1105.0);
    suma.reset();                                                       // the record moves to the next page
    suma.correction(VERadizoVariable::Reapply);
    QCOMPARE(suma.value().toDouble(), 107.0);
    suma.reset();
    // The last record isn't in the total since the reset, so nothing is taken from the initial
    // 100.
    suma.correction(VERadizoVariable::Withdraw);
    QCOMPARE(suma.value().toDouble(), 100.0);
}

void tst_InformeDefinicion::sumaDeCentimos()
{
    VERadizoVariable suma;
    suma.setFunction("sum");
    suma.reset();
    // The whole number of cents is the exact reference. The first amounts are 0, 1.41 and 2.82,
    // and the text must be 4.23 after them, without the noise that adding doubles leaves in the
    // last digits.
    for (int i = 0, nCentimos = 0; i < 1000; i++) {
        const int nImporte = i * 7919 % 3889;
        nCentimos += nImporte;
        suma.update(nImporte / 100.0);
        QCOMPARE(VERadizoData::plainText(suma.value()), QString::number(nCentimos / 100.0, 'g', 15));
    }
}

void tst_InformeDefinicion::guardadoEnFichero_data()
{
    QTest::addColumn<QString>("codificacion");
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<QByteArray>("bytes");
    QTest::newRow("latin-1") << "Latin1" << "año" << QByteArray("name=\"a\xf1o\"");
    QTest::newRow("latin-1 cannot hold it") << "Latin1" << "año €" << QByteArray("encoding=\"UTF-8\"");
    // The length is given because the array holds zero bytes, where a C string would end.
    QTest::newRow("utf-16") << "UTF-16" << "年" << QByteArray("<\0?\0", 4);
    QTest::newRow("unknown") << "marciano" << "año" << QByteArray("encoding=\"UTF-8\"");
    // XML can't hold these characters as they are: the vertical tab becomes a line break, the
    // control character is dropped, and half a surrogate pair becomes a question mark.
    QTest::newRow("pasted from a word processor") << "UTF-8" << QString("a\vb\1c") + QChar(0xd800) << QByteArray("name=\"a&#10;bc?\"");
}

void tst_InformeDefinicion::guardadoEnFichero()
{
    QFETCH(QString, codificacion);
    QFETCH(QString, nombre);
    QFETCH(QByteArray, bytes);
    const QTemporaryDir carpeta;
    VERadizoDef def, leida;
    def.option()->setEncoding(codificacion);
    def.option()->setReportName(nombre);
    VERadizoSource origen;
    origen.setFileName(carpeta.filePath("a.vrz"));
    QVERIFY(Guarda(origen, def));
    QVERIFY(Contenido(origen.fileName()).contains(bytes));
    QVERIFY2(Carga(origen, leida), qPrintable(leida.error()->errorMsg()));
    QCOMPARE(Escrito(leida), Escrito(def));
}

void tst_InformeDefinicion::guardadoQueFalla()
{
    const QTemporaryDir carpeta;
    VERadizoDef def;
    VERadizoSource origen;
    origen.setFileName(carpeta.filePath("a.vrz"));
    QVERIFY(!Carga(origen, def));
    QCOMPARE(def.error()->errorMsg(), "Cannot open file " + origen.fileName());
    QVERIFY(Guarda(origen, def));
    // On Linux this device can be opened, but writing to it fails for lack of space, so the error
    // appears only once the data is flushed.
    origen.setFileName("/dev/full");
    QVERIFY(!Guarda(origen, def));
    QVERIFY(def.error()->errorMsg().startsWith("Cannot write file /dev/full:\n"));
    QVERIFY(!VERadizoUtils::stringToFile("/dev/full", "a"));
}

void tst_InformeDefinicion::enBaseDeDatos()
{
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "informes");
    base.setDatabaseName(":memory:");
    QVERIFY(base.open());
    QSqlQuery consulta(base);
    // The table's name is a reserved word of SQL, so the queries of the source must quote it.
    QVERIFY(consulta.exec("CREATE TABLE \"order\" (clave, xml)"));
    QVERIFY(consulta.exec("INSERT INTO \"order\" VALUES ('otro', ''), ('O''Brien', '<VERadizo version=\"2.0\" name=\"uno\"/>')"));
    VERadizoSource origen;
    origen.setSourceType(VERadizoSource::Database);
    origen.setConnectionID("informes");
    VERadizoDef def, leida;
    const auto error = [&](QString const &szClave) {
        origen.keyValue = szClave;
        return Carga(origen, def) ? QString() : def.error()->errorMsg();
    };
    QCOMPARE(error(""), QString("Report load sql query is undefined."));
    origen.table = "order";
    origen.reportColumn = "xml";
    origen.keyColumn = "clave";
    // Pasted into the query as text, this key would match all records. As a value it matches none.
    QCOMPARE(error("x' OR '1'='1"), QString("No report definition found!"));
    QCOMPARE(error("otro"), QString("Report definition is empty!"));
    QCOMPARE(error("O'Brien"), QString());

    // The column holds text, so the encoding meant for files must not damage the ñ on its way
    // through the database.
    def.option()->setEncoding("Latin1");
    def.option()->setReportName("año");
    QVERIFY(Guarda(origen, def) && Carga(origen, leida));
    QCOMPARE(leida.option()->reportName(), QString("año"));
    QVERIFY(consulta.exec("DELETE FROM \"order\""));
    QVERIFY(!Guarda(origen, def));                                      // the record no longer exists
    origen.setConnectionID("ninguna");
    QCOMPARE(error("otro"), QString("Database is not connected."));
}

void tst_InformeDefinicion::parametrosEnElTexto()
{
    VERadizoDef def;
    VERadizoSource origen;
    origen.setSourceType(VERadizoSource::String);
    origen.setReportDefXML("<VERadizo version='2.0' name='{{a}}, $P{a}'/>");
    // The value consists of characters that have a meaning in XML, so it comes back whole only if
    // it is escaped when it is put into the document.
    origen.addParameter("a", "<'\"&");
    QVERIFY(Carga(origen, def));
    QCOMPARE(def.option()->reportName(), QString("{{a}}, $P{a}"));
    QVERIFY(Carga(origen, def));
    QCOMPARE(def.option()->reportName(), QString("<'\"&, <'\"&"));
}

void tst_InformeDefinicion::nombresDeFichero()
{
    using U = VERadizoUtils;
    QCOMPARE(U::evaluatedFileName(" %TEMP%/a "), QDir::tempPath() + "/a");
    QCOMPARE(U::evaluatedFileName("http://a/{TEMP} "), QString("http://a/{TEMP} "));
    QCOMPARE(U::evaluatedFileName("$P{f}.txt"), QString("$P{f}.txt"));
    // The folder outlives this temporary object: relative names are resolved against the last
    // report file, until the property REPORT_PATH names another folder.
    VERadizoSource().setFileName("/informes/a.vrz");
    QCOMPARE(U::evaluatedFileName("logo.png"), QString("/informes/logo.png"));
    qApp->setProperty("REPORT_PATH", "/otra");
    QCOMPARE(U::evaluatedFileName("logo.png"), QString("/otra/logo.png"));
    // An invalid value removes the property, so it doesn't affect the tests that follow.
    qApp->setProperty("REPORT_PATH", QVariant());

    const QTemporaryDir carpeta;
    qApp->setProperty("VERADIZO_ROOT_DIR", carpeta.path());
    QVERIFY(U::stringToFile(carpeta.filePath("a"), "k=1=2\n\nb"));
    QString szTexto;
    QVERIFY(U::fileToString("{ROOT}/a", szTexto));
    // Reading drops the empty line and ends the last line with a line break. The setting ends at
    // its second equals sign, so k is 1.
    QCOMPARE(szTexto, QString("k=1=2\nb\n"));
    QCOMPARE(U::readIniSetting(szTexto, "k"), QString("1"));
}

// Each section is a QGraphicsScene, and Qt keeps a single list of all scenes for all threads.
void tst_InformeDefinicion::variosHilosALaVez()
{
    const QByteArray completo = Completo();
    // The four threads add to one counter, so it must be atomic. Each successful reading adds 1,
    // and 4 x 50 = 200.
    std::atomic<int> nLeidas {0};
    std::vector<std::unique_ptr<QThread>> hilos;
    for (int i = 0; i < 4; i++) {
        hilos.emplace_back(QThread::create([&] {
            for (int n = 0; n < 50; n++) {
                VERadizoDef def;
                nLeidas += LeeBytes(def, completo);
            }
        }));
        hilos.back()->start();
    }
    // The threads use the local variables by reference, so they must have ended before the
    // function returns.
    for (auto const &pHilo : hilos)
        pHilo->wait();
    QCOMPARE(nLeidas.load(), 200);
}

void tst_InformeDefinicion::enEspanol()
{
    QTranslator traductor;
    QVERIFY(traductor.load(":/Resources/veradizo_es_es") && qApp->installTranslator(&traductor));
    VERadizoDef def;
    VERadizoXMLDefReader reader(&def);
    QVERIFY(!reader.read(nullptr, Documento("<datasources><datasource type='x'/></datasources>")));
    QCOMPARE(reader.errorString(), QString("Tipo de origen de datos no válido: x"));
}

QTEST_MAIN(tst_InformeDefinicion)
#include "tst_informedefinicion.moc"
