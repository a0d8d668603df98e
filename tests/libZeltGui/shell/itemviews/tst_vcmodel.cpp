/*
 * Qt Test cases for a model base class, its header and footer texts, the mapping of indexes
 * through proxy models, and the search for typed text. Small models derived from it supply fixed
 * data, so that expected rows can be worked out by hand. No widgets are involved.
 */
#include "shell/itemviews/vcmodel.h"
#include "shell/itemviews/vcmodelindex.h"
#include <QAbstractItemModelTester>
#include <QSortFilterProxyModel>
#include <QtTest/QTest>

// A flat model of four rows whose cells show 9, 8, 7 and 6, the same in each column. The values
// fall as the rows rise, so an ascending sort visibly reverses them.
class ModeloPlano : public VCModel
{
public:
    ModeloPlano() { headerLabels << "Código" << "Nombre" << "Saldo"; }
    // Cells have no children; returning 4 here too would make a tree without end.
    int rowCount(QModelIndex const &parent) const override { return parent.isValid() ? 0 : 4; }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        return nRole == Qt::DisplayRole ? QVariant(9 - index.row()) : QVariant();
    }
};

class tst_VCModel : public QObject
{
    Q_OBJECT
private slots:
    void planoValidoParaQt();
    void indices_data();
    void indices();
    void cabecerasYPie();
    void indiceBajoProxies();
    void loTecleado();
};

void tst_VCModel::planoValidoParaQt()
{
    ModeloPlano modelo;
    // Checks the model as soon as it is attached, and reports a broken rule as a failure of this
    // test.
    QAbstractItemModelTester examen(&modelo, QAbstractItemModelTester::FailureReportingMode::QtTest);
    QCOMPARE(modelo.columnCount(), 3);
}

void tst_VCModel::indices_data()
{
    QTest::addColumn<int>("fila");
    QTest::addColumn<int>("columna");
    QTest::addColumn<bool>("valido");
    QTest::newRow("last cell") << 3 << 2 << true;
    QTest::newRow("row after the last") << 4 << 0 << false;
    QTest::newRow("column after the last") << 0 << 3 << false;
    QTest::newRow("negative row") << -1 << 0 << false;
    QTest::newRow("negative column") << 0 << -1 << false;
}

void tst_VCModel::indices()
{
    QFETCH(int, fila);
    QFETCH(int, columna);
    ModeloPlano modelo;
    // QTEST compares with the column "valido" of the current data row.
    QTEST(modelo.index(fila, columna).isValid(), "valido");
}

void tst_VCModel::cabecerasYPie()
{
    ModeloPlano modelo;
    QCOMPARE(modelo.headerData(1, Qt::Horizontal), QVariant("Nombre"));
    // A section without a label shows its number as text, even a negative one, and so does the
    // vertical header.
    QCOMPARE(modelo.headerData(5, Qt::Horizontal), QVariant("5"));
    QCOMPARE(modelo.headerData(-1, Qt::Horizontal), QVariant("-1"));
    QCOMPARE(modelo.headerData(1, Qt::Vertical), QVariant("1"));
    QCOMPARE(modelo.headerData(1, Qt::Horizontal, Qt::ToolTipRole), QVariant());
    QCOMPARE(modelo.GetPieData(2), QVariant("Saldo"));
    QCOMPARE(modelo.GetPieData(3), QVariant("3"));
}

void tst_VCModel::indiceBajoProxies()
{
    ModeloPlano modelo;
    QSortFilterProxyModel orden, filtro;
    orden.setSourceModel(&modelo);
    orden.sort(0);                                                      // 6 (row 3) comes first
    filtro.setSourceModel(&orden);
    // Two proxies lie between this index and the model. GetSourceIndex() goes down one step, to
    // orden, while VCModelIndexSource goes down to the model itself: row 0 here is row 3 there. An
    // index without a proxy stays as it is.
    const QModelIndex visto = filtro.index(0, 1);
    QCOMPARE(VCModelIndex(visto).GetSourceIndex(), orden.index(0, 1));
    QCOMPARE(QModelIndex(VCModelIndexSource(visto)), modelo.index(3, 1));
    QCOMPARE(QModelIndex(VCModelIndexSource(modelo.index(1, 1))), modelo.index(1, 1));
    QVERIFY(!VCModelIndexSource(QModelIndex()).isValid());
}

// Finds the row that begins with the typed text. If there is none, accents are ignored. No row behind the result is read.
void tst_VCModel::loTecleado()
{
    struct Nombres : VCModel
    {
        Nombres() { headerLabels << "Nombre"; }
        int rowCount(QModelIndex const &) const override { return m_nombres.size(); }
        // Counts each read, so that the test can tell how far a search went.
        QVariant data(QModelIndex const &index, int) const override { return m_nLeidas++, m_nombres.at(index.row()); }
        const QStringList m_nombres {"MUÑOZ", "Cafés", "Cafetera", "García Weiß"};
        mutable int m_nLeidas = 0;
    } modelo;
    constexpr Qt::MatchFlags deLista = Qt::MatchStartsWith | Qt::MatchWrap;
    // The columns are the typed text, the starting row, the row found and the cells read. "cafe"
    // from row 1 passes "Cafés", which fits only without accents, and stops at "Cafetera" after 2
    // reads. "munoz" reads 4 cells, not 8, so the unaccented match must be noted in the same pass.
    // Each \b deletes a character: "cafx\b\bfete" becomes "cafete", and "c\b" becomes empty, which
    // finds nothing and reads nothing.
    struct { char const *pszTecleado; int nDesde, nFila, nLeidas; } const aCasos[] = {
        {"munoz", 1, 0, 4}, {"muñ", 0, 0, 1}, {"cafe", 1, 2, 2}, {"café", 2, 1, 4}, {"caféte", 3, 2, 4}, {"GARCIA", 0, 3, 4}, {"garcı", 0, 3, 4}, {"cafx\b\bfete", 0, 2, 3}, {"c\b", 1, -1, 0}, {"GARCIA WEIẞ", 0, 3, 4}, {"x", 2, -1, 4}, {"\u0301", 0, -1, 4}};
    for (auto const &caso : aCasos) {
        modelo.m_nLeidas = 0;
        // Without a match, value(0) gives an invalid index, whose row is -1.
        QCOMPARE(modelo.match(modelo.index(caso.nDesde, 0), Qt::DisplayRole, caso.pszTecleado, 1, deLista).value(0).row(), caso.nFila);
        QCOMPARE(modelo.m_nLeidas, caso.nLeidas);
    }
    // An exact search must not be loosened to beginnings or to unaccented letters.
    QVERIFY(modelo.match(modelo.index(0, 0), Qt::DisplayRole, "Garcia", 1, Qt::MatchExactly).isEmpty());
}

QTEST_GUILESS_MAIN(tst_VCModel)
#include "tst_vcmodel.moc"
