// Random reports over known records. They are printed to every output, and the result is read and checked.
#include "azar.h"
#include "informecorrido.h"
#include <QRegularExpression>
#include <QSqlDatabase>
#include <QSqlError>
#include <QSqlQuery>
#include <QTemporaryDir>
#include <QTextDocumentFragment>
#include <QtTest/QTest>
#include <array>
#include <map>
#include <optional>

using namespace Pieza;

namespace {

// One record as the test knows it. The amount is kept in whole cents, so that expected sums are
// exact. Without a value it is NULL in the data, which is not the same as zero.
struct Fila {
    QString szGrupo, szSerie, szNombre, szCodigo, szTexto;
    std::optional<int> centimos;
};

// Writes the sign by itself, because a value such as -5 has no whole units that could carry it: n
// / 100 is 0 and n % 100 is padded to "05", which gives "-0.05".
QString Decimales(qint64 nCentimos)
{
    const qint64 n = qAbs(nCentimos);
    return QString("%1%2.%3").arg(nCentimos < 0 ? "-" : "").arg(n / 100).arg(n % 100, 2, 10, QChar('0'));
}

QString Pelado(qint64 nCentimos)                                        // as a report prints $D{v}
{
    QString szNumero = Decimales(nCentimos);
    // The point ends the loop, so zeros of the whole part stay: 1000 becomes "10.00", then "10."
    // and at last "10", while 1250 becomes "12.5".
    while (szNumero.endsWith('0'))
        szNumero.chop(1);
    return szNumero.endsWith('.') ? szNumero.chopped(1) : szNumero;
}

QString EnEspanol(qint64 nCentimos)
{
    return QLocale(QLocale::Spanish, QLocale::Spain).toString(nCentimos / 100.0, 'f', 2);
}

// Rounds half a cent away from zero.
qint64 TantoPorCiento(qint64 nCentimos, int nTanto)
{
    // Works on the absolute value, since integer division cuts towards zero: 50 cents at 21 % are
    // 1050, and (1050 + 50) / 100 gives 11. So -50 gives -11 and not -10.
    const qint64 n = qAbs(nCentimos) * nTanto;
    return (n + 50) / 100 * (nCentimos < 0 ? -1 : 1);
}

// A column of the detail: its item, and the text that it must print for each record. If
// this is empty, the column stays empty.
struct Columna {
    QString szElemento;
    std::function<QString(Fila const &)> impreso;
    // true: the item shows an amount, and may print # signs where it is too narrow
    bool bCifras = false;
    bool bNumero = false;                               // true: the column's values are numbers
    double dAncho = 0;
    // mm from the left margin
    double dX = 0;
    bool bDerecha = false;
};

using Importe = std::function<QString(qint64)>;

// A random report and its records, both fixed by the seed. All choices come from one generator, so
// adding, removing or moving a call of Azar() changes the later choices of the same seed.
// Definicion() describes the report, Llena() stores the records, and the functions in columnas
// tell what each cell must print.
struct Caso {
    explicit Caso(quint32 nSemilla) : azar(nSemilla)
    {
        const int nFilas = Azar(2, 60);
        int nGrupo = 0;
        for (int n = 1; n <= nFilas; n++) {
            // The number never falls, and the first row is in g0, so the rows of a group are
            // always together.
            nGrupo += n > 1 && Azar(0, 4) == 0;
            const int nTipo = Azar(0, 9);
            // Of ten equally likely kinds one is NULL, one is zero, one goes from 1000.00 to
            // 999999.99 and one is negative. The other six lie between 0.01 and 999.99.
            const std::optional<int> importe = nTipo == 0 ? std::nullopt
                : std::optional<int>(nTipo == 1 ? 0 : nTipo == 2 ? Azar(100000, 99999999) : nTipo == 3 ? -Azar(1, 99999) : Azar(1, 99999));
            // Up to twelve words, numbered downwards and marked with their row: row 3 may have
            // "p3.2 p3.1".
            QStringList aszPalabras;
            for (int i = Azar(0, 12); i > 0; i--)
                aszPalabras += QString("p%1.%2").arg(n).arg(i);
            // The code begins with a zero, which is lost if an output takes it for a number.
            filas.push_back({QString("g%1").arg(nGrupo), QString::number(Azar(1, 12)), QString("r%1").arg(n), QString("0%1").arg(Azar(1000, 9999)),
                             aszPalabras.join(' '), importe});
        }
        bCrece = Azar(0, 2) == 0;
        bGrupo = Azar(0, 1);
        // The right side is drawn only if there is a group. Without one, this and bRepite are
        // false.
        bPaginaPorGrupo = bGrupo && Azar(0, 1);
        bRepite = bGrupo && Azar(0, 1);
        bCruzada = Azar(0, 3) == 0;
        bSql = Azar(0, 1);
        nAlto = Azar(8, 14);
        nPorPagina = Azar(0, 2) == 0 ? Azar(2, 7) : 0;
        // Must come last, because Columnas() reads bCrece.
        Columnas();
    }

    int Azar(int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(azar); }

    // Adds a column to the right of the others. szAtributos goes into the XML as it is, while
    // szTexto is escaped. The parameter impreso gives the text without regard to a printWhen
    // condition; the function that is stored in the column applies the condition too.
    void Pon(QString const &szAtributos, QString const &szTexto, bool bCifras, std::function<QString(Fila const &)> impreso)
    {
        Columna columna;
        columna.bCifras = bCifras;
        // A text with a colon, such as "Importe:$D{v}", contains an amount but is no number.
        columna.bNumero = bCifras && !szTexto.contains(':');
        // A width of 3 mm is tight enough to bring out the # signs that EsElMismo() accepts. Other
        // texts have 50 mm.
        columna.dAncho = bCifras ? std::array<double, 4> {30, 30, 14, 3}[size_t(Azar(0, 3))] : 50;
        // 4 mm stay free between columns: after a first column at 4 with a width of 50, the next
        // begins at 58.
        columna.dX = columnas.empty() ? Azar(0, 1) * 4 : columnas.back().dX + columnas.back().dAncho + 4;
        columna.bDerecha = bCifras && Azar(0, 1);
        // 0 to 3 choose one of the conditions below, and 4 to 7 none, so about half of the other
        // columns have no condition.
        const int nCondicion = columnas.empty() ? 9 : Azar(0, 7);       // the first column always prints
        static char const *const condiciones[] = {"$D{v} > 100", "@EVEN", "$D{v} != 0", "!$D{v} || 0 != $D{v} * 2 - 10"};
        columna.szElemento = QString("<field id='c%1' posX='%2' width='%3' height='7' alignment='%4' ")
                                 .arg(columnas.size()).arg(columna.dX).arg(columna.dAncho).arg(columna.bDerecha ? 34 : 33)
            + szAtributos + (nCondicion < 4 ? " printWhen='" + QString(condiciones[nCondicion]).toHtmlEscaped() + "'" : QString()) + '>'
            + szTexto.toHtmlEscaped() + "</field>";
        columna.impreso = [this, impreso, nCondicion](Fila const &fila) {
            const int n = fila.centimos.value_or(0);
            // The same conditions as in condiciones and in the same order, but in cents: 100 is
            // 10000 here, and the last one is false only for v = 5, that is, n = 500. NULL counts
            // as 0.
            const bool abSale[] = {n > 10000, fila.szNombre.mid(1).toInt() % 2 == 0, n != 0, n != 500};
            return nCondicion >= 4 || abSale[nCondicion] ? impreso(fila) : QString();
        };
        columnas.push_back(columna);
    }

    void Columnas()
    {
        // Wraps a format so that NULL prints nothing.
        const auto siHay = [](Importe const &escribe) {
            return [escribe](Fila const &fila) { return fila.centimos ? escribe(*fila.centimos) : QString(); };
        };
        // The name of the row is in the column without a condition, so no printed row is without
        // text.
        Pon("", "n", false, [](Fila const &fila) { return fila.szNombre; });
        const int nColumnas = Azar(1, 5);
        for (int n = 0; n < nColumnas; n++) {
            switch (Azar(0, 12)) {
            case 0:
                Pon("", "c", false, [](Fila const &fila) { return fila.szCodigo; });
                break;
            case 1:
                Pon("type='num' formatting='1' precision='2'", "v", true, siHay(Decimales));
                break;
            case 2:
                Pon("type='num' formatting='1' precision='2' localized='1'", "v", true, siHay(EnEspanol));
                break;
            case 3:
                // Zero leaves the cell blank, without the unit, instead of "0.00€".
                Pon("type='num' formatting='1' precision='2' blankifzero='1' arg='%1€'", "v", true,
                    siHay([](qint64 n) { return n ? Decimales(n) + "€" : QString(); }));
                break;
            case 4:
                // The product can have more than two decimals and must be rounded: 0.50 * 21 / 100
                // is 0.105 and has to print as 0.11.
                Pon("type='num' ftype='exp' formatting='1' precision='2'", "$D{v} * 21 / 100", true,
                    siHay([](qint64 n) { return Decimales(TantoPorCiento(n, 21)); }));
                break;
            case 5:
                // The colons always print, while the parts between them can be empty. Row 3 with
                // 62.50 and the code 01234 gives "r3:62.5:alto:01234"; with 50.00 or less the word
                // is missing.
                Pon("ftype='tpl'", "$D{n}:$D{v}:<% if ($D{v} > 50) 'alto' %>:$D{c}", false, [](Fila const &fila) {
                    const int nCentimos = fila.centimos.value_or(0);
                    return fila.szNombre + ":" + (fila.centimos ? Pelado(nCentimos) : "") + (nCentimos > 5000 ? ":alto:" : "::") + fila.szCodigo;
                });
                break;
            case 6:
                // Without an else, amounts that are not negative must print an empty text.
                Pon("ftype='exp'", "if ($D{v} < 0) 'resta'", false, siHay([](qint64 n) { return n < 0 ? QString("resta") : QString(); }));
                break;
            case 7:
                // Whole amounts have no decimals and others have two: 1200 cents give "=12" and
                // 1250 give "=12,50".
                Pon("ftype='tpl' localized='1'", "=$D{v}", false, [](Fila const &fila) {
                    const int n = fila.centimos.value_or(0);
                    return "=" + (!fila.centimos ? QString() : n % 100 ? EnEspanol(n) : QString::number(n / 100));
                });
                break;
            case 8:
                Pon("localized='1'", "v", true, siHay([](qint64 n) { return n % 100 ? EnEspanol(n) : QString::number(n / 100); }));
                break;
            case 9:
                // Label and amount share a column that may be too narrow, so the printed text can
                // end within the label.
                Pon("ftype='tpl' localized='1'", "Importe:$D{v}", true, [](Fila const &fila) {
                    const int n = fila.centimos.value_or(0);
                    return "Importe:" + (!fila.centimos ? QString() : n % 100 ? EnEspanol(n) : QString::number(n / 100));
                });
                break;
            case 10:
                // The value follows the minus sign directly. For v = -5 the result must still be
                // 105.00, although two minus signs would then stand side by side.
                Pon("type='num' ftype='exp' formatting='1' precision='2'", "100-$D{v}", true, siHay([](qint64 n) { return Decimales(10000 - n); }));
                break;
            case 11:
                // The quoted comparison comes first, because NULL leaves nothing on which
                // toFixed() could be called.
                Pon("ftype='exp'", "'$D{v}' == '' ? '' : $D{v}.toFixed(2).replace('.', ',')", false,
                    siHay([](qint64 n) { return Decimales(n).replace('.', ','); }));
                break;
            default:
                // Without bCrece the detail doesn't grow for a long text, so this choice then adds
                // no column.
                if (bCrece)
                    Pon("wordbreak='1' autoHeight='1'", "t", false, [](Fila const &fila) { return fila.szTexto; });
            }
        }
    }

    // The marks in the bands tell Paginas() what it is reading: H and P for the page, [ and ] for
    // a group, T for the total.
    QString Definicion() const
    {
        QString szItems;
        for (Columna const &columna : columnas)
            szItems += columna.szElemento;
        const QString szGrupo = bGrupo ? Grupo("g", Banda("groupheader", "[$D{g}", "height='9'") + Banda("groupfooter", "$D{g}=$V{grupo}]", "height='9'"),
                                               QString("resetVariables='grupo' startsOnNewPage='%1' reprintHeader='%2'").arg(bPaginaPorGrupo).arg(bRepite))
                                       : QString();
        // It stands below the total in the report footer, whose field is 8 mm high. Its own totals
        // are headed T, on which TablaCruzada() relies.
        const QString szCruzada = bCruzada ? "<crosstab id='x' posY='10' width='200' height='20' datasource='d' isPivot='1' ptRow='g' ptColumn='h' ptValue='v' "
                                             "ptSort='1' ptAgg='1' colWidth='16' breakTable='1'><cell ct='2'><text>T</text></cell><cell ct='6'><text>T</text></cell>"
                                             "<cell ct='4' dt='1' formatting='1' precision='2' blankIfZero='1'/></crosstab>"
                                           : QString();
        // The break condition takes the number out of the name: with nPorPagina = 5, "r10" gives
        // 10 % 5 == 0. For 0 the attribute stays empty. At most six columns of 50 mm with five
        // gaps of 4, from 4 mm on, need 324 mm, for which a page of 400 mm has room. Without bSql
        // the text of the sources is empty, and Informe() then uses the model m.
        return Informe(Banda("pageheader", "H$D{n}") + Banda("pagefooter", "P$D{n}=$V{pagina}")
                           + "<reportfooter height='10'>" + Campo("T$V{total}") + szCruzada + "</reportfooter>",
                       Detalle(szItems, szGrupo, QString("height='%1' datasource='d' autoHeight='%2' pageBreakExp='%3'").arg(nAlto).arg(bCrece)
                                               .arg(nPorPagina ? QString("\"$D{n}\".substr(1) % %1 == 0").arg(nPorPagina) : QString())),
                       "<pagesize width='400' height='150'>CUSTOM</pagesize>",
                       bSql ? "<datasource id='d' type='sql' connection='internal' connID='azar'>select g, h, n, c, t, v from filas order by orden</datasource>" : "");
    }

    // Stores the same records in the model and in the table, so that the expected texts hold for
    // either source. The table is made anew, because all cases share the database.
    void Llena(QStandardItemModel &modelo) const
    {
        modelo.setHorizontalHeaderLabels({"g", "h", "n", "c", "t", "v"});
        QSqlQuery consulta(QSqlDatabase::database("azar"));
        consulta.exec("drop table if exists filas");
        consulta.exec("create table filas (orden integer, g text, h text, n text, c text, t text, v real)");
        int nOrden = 0;
        for (Fila const &fila : filas) {
            QList<QStandardItem *> celdas;
            for (QString const &szTexto : {fila.szGrupo, fila.szSerie, fila.szNombre, fila.szCodigo, fila.szTexto})
                celdas += new QStandardItem(szTexto);
            // The null QVariant becomes NULL in the table and so stays different from an amount of
            // zero.
            const QVariant importe = fila.centimos ? QVariant(*fila.centimos / 100.0) : QVariant(QVariant::Double);
            celdas += new QStandardItem;
            // setData() keeps the double, where the constructor that takes a text would store a
            // string.
            celdas.last()->setData(importe, Qt::EditRole);
            modelo.appendRow(celdas);
            consulta.prepare("insert into filas values (?, ?, ?, ?, ?, ?, ?)");
            // The order is that of the table's columns. nOrden comes first and keeps the rows in
            // sequence for the query in Definicion().
            for (QVariant const &valor : {QVariant(nOrden++), QVariant(fila.szGrupo), QVariant(fila.szSerie), QVariant(fila.szNombre), QVariant(fila.szCodigo),
                                          QVariant(fila.szTexto), importe})
                consulta.addBindValue(valor);
            consulta.exec();
        }
    }

    std::mt19937 azar;
    std::vector<Fila> filas;
    std::vector<Columna> columnas;
    bool bCrece, bGrupo, bPaginaPorGrupo, bRepite, bCruzada, bSql;
    int nAlto, nPorPagina;                              // page break before each nPorPagina-th row; 0: none
};

// Compares a cell with its expected text. An amount may be replaced by # signs or, behind a label,
// be cut off: for "Importe:12,50" also "Importe:##" and "Imp" pass. "Importe:12" doesn't, since a
// number that lacks digits reads like another number.
bool EsElMismo(QString const &szImpreso, QString const &szEsperado, bool bCifras)
{
    static const QRegularExpression noCabe("^#+$");
    const bool bSinImporte = szEsperado.contains(':') && (szEsperado.section(':', 0, 0) + ":####").startsWith(szImpreso);
    return szImpreso == szEsperado || (bCifras && (szImpreso.contains(noCabe) || bSinImporte));
}

QStringList Palabras(QString const &szTexto)
{
    return szTexto.split(' ', Qt::SkipEmptyParts);
}

}

// Each test takes a seed and makes from it the records, the report and the expected texts. The
// tests share the connection azar and the default locale, both set in initTestCase(), and drop the
// tables they need before they fill them, so none depends on what another has left.
class tst_InformeAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void informes_data() { AlAzar::Rondas(60); }
    void informes();
    void listas_data() { informes_data(); }
    void listas();
    void padresConLineas_data() { informes_data(); }
    void padresConLineas();
    void totales_data() { informes_data(); }
    void totales();
    void etiquetas_data() { informes_data(); }
    void etiquetas();

private:
    // QCOMPARE and QVERIFY leave only the function in which they stand. After calling one of these
    // three, a caller that goes on has to look at QTest::currentTestFailed().
    void Paginas(Caso const &caso, QVector<QVector<Grabadora::Texto>> const &paginas);
    void Celdas(Caso const &caso, QString const &szHtml, bool bHoja);
    void TablaCruzada(Caso const &caso, QString const &szTabla);
};

void tst_InformeAzar::initTestCase()
{
    // Celdas() reads Spanish numbers with QLocale(), which is this default.
    QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain));
    QSqlDatabase db = QSqlDatabase::addDatabase("QSQLITE", "azar");
    // The database exists only as long as this connection is open. The reports reach it through
    // connID='azar'.
    db.setDatabaseName(":memory:");
    QVERIFY2(db.open(), qPrintable(db.lastError().text()));
}

// Checks the texts of page headers and footers. The page header shows the last record of the previous page, or the first of
// the group that begins the page. The page footer shows the last record printed, even if only the header of its group was,
// and the total of the page. At a page break by condition, both show the row before which it is made.
void tst_InformeAzar::Paginas(Caso const &caso, QVector<QVector<Grabadora::Texto>> const &paginas)
{
    constexpr double margen = 5;
    // Sum of the rows from nDe up to, but without, nA, with NULL as 0. Variables print without
    // trailing zeros, hence Pelado().
    const auto total = [&](int nDe, int nA) {
        qint64 nSuma = 0;
        for (int n = nDe; n < nA; n++)
            nSuma += caso.filas[size_t(n)].centimos.value_or(0);
        return Pelado(nSuma);
    };
    const int nFilas = int(caso.filas.size());
    // Rows outside the list have an empty group.
    const auto grupo = [&](int n) { return n >= 0 && n < nFilas ? caso.filas[size_t(n)].szGrupo : QString(); };
    // The band that must come next. The texts of all pages are read as one sequence: header, rows
    // and footer of each group, and then the report footer. Without groups it begins with the
    // rows.
    enum { Cabecera, Detalle, Pie, Final, Acabado } ePaso = caso.bGrupo ? Cabecera : Detalle;
    int nFila = 0, nInicioGrupo = 0;
    // Rows count from 0 here and their names from 1: with nPorPagina = 5 the break comes before
    // row 4, which is r5. It matters only while a row or a group footer is due.
    const auto saltaAntesDe = [&](int n) { return (ePaso == Detalle || ePaso == Pie) && n < nFilas && caso.nPorPagina && (n + 1) % caso.nPorPagina == 0; };
    for (QVector<Grabadora::Texto> textos : paginas) {
        const int nPrimera = nFila;
        QVERIFY(textos.size() >= 2);
        // The page header is drawn first and the page footer last. What remains are the bands
        // between them.
        const QString szCabecera = textos.takeFirst().szTexto, szPie = textos.takeLast().szTexto;
        // Also true if the group's header was the last band of the previous page and its first row
        // is still to come.
        const bool bEmpiezaGrupo = ePaso == Cabecera || (ePaso == Detalle && nInicioGrupo == nFila);
        // If only the group footer is left, row nFila is already in the next group or past the
        // end, so the repeated header belongs to row nFila - 1.
        if (nFila > 0 && caso.bRepite && (ePaso == Detalle || ePaso == Pie))
            QCOMPARE(textos.takeFirst().szTexto, "[" + grupo(ePaso == Pie ? nFila - 1 : nFila));
        // With seven rows printed this is Hr7 while a group goes on, and Hr8 if the page begins a
        // group or a break by condition comes before r8. It isn't compared once only the report
        // footer is due.
        if (ePaso != Acabado && ePaso != Final)
            QCOMPARE(szCabecera, QString("Hr%1").arg(nFila == 0 || bEmpiezaGrupo || saltaAntesDe(nFila) ? nFila + 1 : nFila));
        while (!textos.isEmpty() && ePaso != Acabado) {
            if (ePaso == Cabecera) {
                QCOMPARE(textos.takeFirst().szTexto, "[" + grupo(nFila));
                nInicioGrupo = nFila;
                ePaso = Detalle;
            } else if (ePaso == Detalle) {
                for (Columna const &columna : caso.columnas) {
                    const QString szEsperado = columna.impreso(caso.filas[size_t(nFila)]);
                    QString szImpreso;
                    // A wrapped text arrives in several items, which are joined until there are as
                    // many words as expected. An empty expectation takes no item, so a text that
                    // was printed all the same fails in the next column or band.
                    while (Palabras(szImpreso).size() < Palabras(szEsperado).size() && !textos.isEmpty()) {
                        const Grabadora::Texto texto = textos.takeFirst();
                        szImpreso += (szImpreso.isEmpty() ? "" : " ") + texto.szTexto.simplified();
                        // Distance from the left edge of the column, in mm.
                        const double dX = texto.base.x() - margen - columna.dX;
                        // A number with a separator must not reach more than 0.5 mm beyond its
                        // column, because digits that are cut off there would go unnoticed by the
                        // reader.
                        const bool bCortado = columna.bCifras && texto.szTexto.contains(QRegularExpression("[.,]")) && dX + texto.dAncho > columna.dAncho + 0.5;
                        QVERIFY2(!bCortado, qPrintable(texto.szTexto));
                        QVERIFY2(dX > -1 && dX < columna.dAncho && (columna.bDerecha || dX < 1), qPrintable(QString("%1 at %2").arg(szImpreso).arg(dX)));
                    }
                    QVERIFY2(EsElMismo(szImpreso, szEsperado, columna.bCifras), qPrintable(szImpreso + " in place of " + szEsperado));
                }
                nFila++;
                const bool bFin = nFila == nFilas;
                // nFila is already the next row. A group ends at the last row or where the next
                // row has another group, and then its footer is due first.
                ePaso = caso.bGrupo && (bFin || grupo(nFila) != grupo(nFila - 1)) ? Pie : bFin ? Final : Detalle;
            } else if (ePaso == Pie) {
                QCOMPARE(textos.takeFirst().szTexto, QString("%1=%2]").arg(grupo(nFila - 1), total(nInicioGrupo, nFila)));
                ePaso = nFila == nFilas ? Final : Cabecera;
            } else {
                QCOMPARE(textos.takeFirst().szTexto, "T" + total(0, nFilas));
                ePaso = Acabado;
            }
        }
        // A group header at the end of the page, or a break by condition, has already moved the
        // report to the next row. With seven rows printed the footer then shows Pr8 instead of
        // Pr7.
        const int nDeCabecera = (ePaso == Detalle && caso.bGrupo && nInicioGrupo == nFila) || saltaAntesDe(nFila);
        // The total takes only the rows from nPrimera on. A page without rows isn't compared.
        if (nFila > nPrimera)
            QCOMPARE(szPie, QString("Pr%1=%2").arg(nFila + nDeCabecera).arg(total(nPrimera, nFila)));
    }
    // If the pages end too early, another step is left here.
    QCOMPARE(int(ePaso), int(Acabado));
}

// Checks an HTML table: each row has a cell for each column, in their order.
void tst_InformeAzar::Celdas(Caso const &caso, QString const &szHtml, bool bHoja)
{
    // The quantifiers are lazy, so that each match ends at the nearest closing tag, and the option
    // lets it run over line breaks.
    static const QRegularExpression fila("<tr[^>]*>(.*?)</tr>", QRegularExpression::DotMatchesEverythingOption);
    static const QRegularExpression celda("<td([^>]*)>(.*?)</td>", QRegularExpression::DotMatchesEverythingOption);
    // Counts on through all sections, since the rows may be spread over several tables.
    size_t nFila = 0;
    // What stands before the first section mark is dropped. Only sections of the first detail hold
    // records.
    for (QString const &szTabla : szHtml.split("<!-- SECTION: ").mid(1)) {
        if (!szTabla.startsWith("Detail1 "))
            continue;
        for (auto filas = fila.globalMatch(szTabla); filas.hasNext(); nFila++) {
            QVERIFY(nFila < caso.filas.size());
            QVector<QPair<QString, QString>> celdas;
            for (auto c = celda.globalMatch(filas.next().captured(1)); c.hasNext();) {
                const QRegularExpressionMatch una = c.next();
                // fromHtml() resolves entities and inner tags, so that plain texts are compared.
                // The attributes are kept for the number format.
                celdas.append({QTextDocumentFragment::fromHtml(una.captured(2)).toPlainText().trimmed(), una.captured(1)});
            }
            // A first column at 4 mm has a cell before it that fills the gap.
            if (caso.columnas.front().dX > 0)
                celdas.removeFirst();
            if (!bHoja)
                celdas.removeLast();                    // the last cell only fills the rest of the width
            QCOMPARE(celdas.size(), int(caso.columnas.size()));
            for (size_t n = 0; n < caso.columnas.size(); n++) {
                const QString szEsperado = caso.columnas[n].impreso(caso.filas[nFila]);
                auto const &[szTexto, szAtributos] = celdas[int(n)];
                if (bHoja && caso.columnas[n].bCifras && !szEsperado.isEmpty())
                    QVERIFY2(qAbs(szTexto.toDouble() * 100 - szEsperado.toDouble() * 100) < 1 || szEsperado.contains(',') || szEsperado.contains(QChar(0x20ac)),
                             qPrintable(szTexto + " in place of " + szEsperado));
                else
                    QCOMPARE(szTexto, szEsperado);
                // The format @ marks a cell as text, which keeps the zero of a code such as 01234.
                if (bHoja && !caso.columnas[n].bNumero)
                    QVERIFY(szAtributos.contains("numberformat:@"));
                if (bHoja && caso.columnas[n].bNumero && !szEsperado.isEmpty()) {
                    const QString szNumero = QString(szEsperado).remove(QChar(0x20ac));
                    // A comma shows that the text is in the Spanish format: "12,50" is read by the
                    // default locale and "12.50" without one. The tolerance of 0.006 covers
                    // amounts that are rounded to cents when they are printed.
                    const double dNumero = szNumero.contains(',') ? QLocale().toDouble(szNumero) : szNumero.toDouble();
                    QVERIFY2(qAbs(szAtributos.section("sdval=\"", 1).section('"', 0, 0).toDouble() - dNumero) < 0.006, qPrintable(szAtributos));
                }
            }
        }
    }
    // Every record must have had its row. This also fails if no table was found.
    QCOMPARE(nFila, caso.filas.size());
    if (caso.bCruzada && !bHoja)
        TablaCruzada(caso, szHtml.section("<table class=\"x\">", 1).section("</table>", 0, 0));
}

// Checks a cross table: each cell is the sum of the records of its row and column, and the headings are in order.
void tst_InformeAzar::TablaCruzada(Caso const &caso, QString const &szTabla)
{
    // The text of a cell is what stands between its first > and the next <.
    QVector<QStringList> filas;
    for (QString const &szFila : szTabla.split("<tr>").mid(1)) {
        filas.append(QStringList());
        for (QString const &szCelda : szFila.split("<td").mid(1))
            filas.last().append(szCelda.section('>', 1).section('<', 0, 0));
    }
    QVERIFY2(filas.size() > 2 && filas.last().first() == "T" && filas.first().last() == "T", qPrintable(szTabla));
    // A heading is a group such as g3, a number from the column h, or T, which takes in all
    // records. The first two can't be equal, so it doesn't matter which of them is the row.
    const auto suma = [&caso](QString const &szUno, QString const &szOtro) {
        qint64 nSuma = 0;
        for (Fila const &fila : caso.filas) {
            const auto es = [&fila](QString const &sz) { return sz == "T" || sz == fila.szGrupo || sz == fila.szSerie; };
            nSuma += es(szUno) && es(szOtro) ? fila.centimos.value_or(0) : 0;
        }
        return nSuma;
    };
    for (int n = 1; n < filas.size(); n++) {
        for (int i = 1; i < filas[n].size(); i++) {
            const QString szFila = filas[n].first(), szColumna = filas.first()[i];
            const qint64 nSuma = suma(szFila, szColumna);
            const bool bTotal = szFila == "T" || szColumna == "T";
            // Totals print plain, and other cells with two decimals or, if the sum is zero, blank:
            // 1250 cents are 12.5 under T and 12.50 elsewhere.
            QCOMPARE(filas[n][i], bTotal ? Pelado(nSuma) : nSuma ? Decimales(nSuma) : QString());
        }
        // Neighbouring headings are compared, without the T at the end. Groups may be in the order
        // of their numbers or of their texts, with g10 after or before g2. Numbers from h must
        // rise as numbers.
        const QString szAntes = filas[n - 1].first();
        if (n > 1 && n < filas.size() - 1)
            QVERIFY(szAntes.startsWith('g') ? szAntes.midRef(1).toInt() < filas[n].first().midRef(1).toInt() || szAntes < filas[n].first()
                                            : szAntes.toInt() < filas[n].first().toInt());
    }
}

void tst_InformeAzar::informes()
{
    QFETCH(quint32, semilla);
    const Caso caso {semilla};
    // Corrida begins without rows. Its model is then cleared of the four usual columns and filled
    // again, and remains the object that the report knows as m.
    Corrida corrida(caso.Definicion(), "");
    corrida.modelo.clear();
    caso.Llena(corrida.modelo);
    const QString szTodo = corrida.Corre();
    QVERIFY2(!szTodo.startsWith('!'), qPrintable(szTodo));
    // Warnings may only concern the variable libre, whose source nada isn't defined in Informe().
    QVERIFY2(corrida.informe.warnings().filter("libre").size() == corrida.informe.warnings().size(), qPrintable(corrida.informe.warnings().join('\n')));
    // With VER in the environment the definition and the texts are shown, with one page on each
    // line.
    if (qEnvironmentVariableIsSet("VER"))
        qInfo().noquote() << caso.Definicion() << '\n' << QString(szTodo).replace(" | ", "\n");
    QVector<QVector<Grabadora::Texto>> paginas = corrida.pGrabadora->Paginas();
    // The cross table adds texts that the sequence in Paginas() doesn't know.
    if (!caso.bCruzada)
        Paginas(caso, paginas);
    if (QTest::currentTestFailed())
        return;

    const QTemporaryDir carpeta;
    const auto letras = [](QString szPagina) {          // pdftotext joins texts that are close together, and mixes the lines of a row
        szPagina.remove(' ');
        std::sort(szPagina.begin(), szPagina.end());
        return szPagina;
    };
    // The resolution is that of Grabadora, and the PDF must have the same pages with the same
    // letters.
    corrida.informe.runReportToPdfWriter(carpeta.filePath("a.pdf"), 254);
    const QStringList aszPdf = TextoDelPdf(carpeta.filePath("a.pdf")).split(" | "), aszDibujadas = szTodo.split(" | ");
    QCOMPARE(aszPdf.size(), aszDibujadas.size());
    for (int n = 0; n < aszPdf.size(); n++)
        QVERIFY2(letras(aszPdf[n]) == letras(aszDibujadas[n]), qPrintable(aszPdf[n] + "\nin place of\n" + aszDibujadas[n]));

    corrida.informe.runReportToHTML(carpeta.filePath("a.html"));
    QVERIFY2(corrida.informe.reportDone(), qPrintable(corrida.informe.lastErrorMsg()));
    Celdas(caso, QString::fromUtf8(Contenido(carpeta.filePath("a.html"))), false);
    if (QTest::currentTestFailed())
        return;
    // A file that wasn't written is read as empty and fails in Celdas() by its number of rows.
    corrida.informe.runReportToExcelHtml(carpeta.filePath("a.xls"));
    Celdas(caso, QString::fromUtf8(Contenido(carpeta.filePath("a.xls"))), true);
}

// Several lists one after another, perhaps repeated for each record of a batch. Each list has the totals of its own
// rows, and each page the totals of all its rows.
void tst_InformeAzar::listas()
{
    QFETCH(quint32, semilla);
    std::mt19937 dado(semilla);
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    // true once in nDeCada times on average
    const auto si = [&Azar](int nDeCada) { return Azar(1, nDeCada) == 1; };
    // nLote = 0 means a single report. Otherwise the whole report is printed once for each of 1 to
    // 3 records.
    const int nListas = Azar(1, 3), nLote = si(2) ? Azar(1, 3) : 0;
    QString szFuentes, szDetalles, szVariables, szFinal, szPie;
    QStringList aszEsperados;
    bool bRepite[3] = {};
    for (int n = 0; n < nListas; n++) {
        const bool bGrupo = si(2);
        bRepite[n] = bGrupo && si(2);
        QString szFilas = "k,v,g";
        int nGrupo = 0, nDeGrupo = 0, nTodo = 0;
        const int nFilas = si(4) ? 0 : Azar(1, 40);
        for (int k = 0; k < nFilas; k++) {
            const int nValor = Azar(-50, 900);
            const bool bCambia = k > 0 && si(5);
            // The footer of the old group comes before the header of the new one. If the first
            // list has the rows 10 and 20 in group 0 and changes before k = 2, it expects "]0:30",
            // then "[0:1" and then the row.
            if (bGrupo && bCambia)
                aszEsperados += QString("]%1:%2").arg(n).arg(std::exchange(nDeGrupo, 0));
            // Grows without group bands too, since it is also the value of column g.
            nGrupo += bCambia;
            if (bGrupo && (k == 0 || bCambia))
                aszEsperados += QString("[%1:%2").arg(n).arg(nGrupo);
            aszEsperados += QString("%1:%2:%3").arg(n).arg(k).arg(nValor);
            szFilas += QString("\n%1,%2,%3").arg(k).arg(nValor).arg(nGrupo);
            nDeGrupo += nValor;
            nTodo += nValor;
        }
        // No change follows the last group, so it is closed here. A list without rows prints
        // neither header nor footer.
        if (bGrupo && nFilas)
            aszEsperados += QString("]%1:%2").arg(n).arg(nDeGrupo);
        szFinal += QString(":%1").arg(nTodo);
        szPie += QString(":$V{p%1}").arg(n);
        szFuentes += QString("<datasource id='s%1' type='txt' columnDelimiter='comma' hasColumnHeader='true'>%2</datasource>").arg(n).arg(szFilas);
        // Each text closes the id and adds the scope. List 0 so gets t0 for the report, p0 for the
        // page and g0 for the group, all of them sums of s0.v.
        for (char const *pszCual : {"t%1' scope='report'", "p%1' scope='page'", "g%1' scope='group'"})
            szVariables += "<variable funcType='sum' id='" + QString(pszCual).arg(n) + QString(">s%1.v</variable>").arg(n);
        // The random heights, page breaks and options below may move bands to other pages, but
        // must not change the sequence of the texts.
        const auto alto = [&Azar] { return QString("height='%1'").arg(Azar(8, 30)); };
        const QString szGrupo = Grupo("g", Banda("groupheader", QString("[%1:$D{s%1.g}").arg(n), alto() + (si(3) ? " notAlone='true'" : ""))
                                               + Banda("groupfooter", QString("]%1:$V{g%1}").arg(n), alto()),
                                      QString("resetVariables='g%1' startsOnNewPage='%2' reprintHeader='%3'").arg(n).arg(si(3)).arg(bRepite[n]));
        szDetalles += Detalle(Campo(QString("%1:$D{k}:$D{s%1.v}").arg(n)), bGrupo ? szGrupo : QString(),
                              alto() + QString(" id='D%1' datasource='s%1' startsOnNewPage='%2' autoHeight='%3'").arg(n).arg(si(3)).arg(si(3)));
    }
    // One sum for each list, also for a list without rows.
    aszEsperados += "F" + szFinal;
    // The source with the role sub drives the batch: "x" on nLote lines gives nLote reports. The
    // totals start again in each of them, so the expected texts are simply repeated.
    if (nLote > 0) {
        szFuentes += "<datasource id='lote' type='txt' openRole='sub'>" + QString("x\n").repeated(nLote).trimmed() + "</datasource>";
        const QStringList aszUno = aszEsperados;
        for (int n = 1; n < nLote; n++)
            aszEsperados += aszUno;
    }
    // The same places with the variables of the report: :$V{p0} becomes :$V{t0}.
    const QString szTotales = QString(szPie).replace("{p", "{t");
    const QString szInforme = Informe(Banda("pageheader", "H") + Banda("pagefooter", "P" + szPie) + Banda("reportfooter", "F" + szTotales), szDetalles,
                                      "<pagesize width='100' height='150'>CUSTOM</pagesize>" + QString(si(2) ? "<subReportOnNewPage>true</subReportOnNewPage>" : ""),
                                      szFuentes).replace("</variables>", szVariables + "</variables>");
    Corrida corrida(szInforme);
    QVERIFY2(!corrida.Corre().startsWith('!'), qPrintable(corrida.informe.lastErrorMsg()));

    QString szAbierto;                                  // heading of the group that continues on the next page
    for (QVector<Grabadora::Texto> const &pagina : corrida.pGrabadora->Paginas()) {
        QVERIFY(pagina.size() > 2);                     // no page is blank
        int anSumas[3] = {};
        for (int n = 1; n + 1 < pagina.size(); n++) {
            const QString szTexto = pagina[n].szTexto;
            // A repeated header isn't among the expected texts. It can only be the first text
            // after the page header, must equal the heading that is still open, and needs a list
            // that repeats its headers.
            if (n == 1 && szTexto == szAbierto && bRepite[szTexto.mid(1, 1).toInt()])
                continue;
            QVERIFY2(!aszEsperados.isEmpty(), qPrintable(szTexto));
            QCOMPARE(szTexto, aszEsperados.takeFirst());
            // A footer closes the group, so that no header may be repeated on the next page. A row
            // such as "1:4:250" adds 250 to list 1.
            if (szTexto.startsWith('[') || szTexto.startsWith(']'))
                szAbierto = szTexto.startsWith('[') ? szTexto : QString();
            else if (!szTexto.startsWith('F'))
                anSumas[szTexto.left(1).toInt()] += szTexto.section(':', 2).toInt();
        }
        QString szSumas = "P";
        for (int n = 0; n < nListas; n++)
            szSumas += QString(":%1").arg(anSumas[n]);
        QCOMPARE(pagina.last().szTexto, szSumas);
    }
    QVERIFY(aszEsperados.isEmpty());
}

// The detail lists parents with their lines, or only the lines. Each line is printed once, and counts
// once on its page and in its totals. The same holds for what each parent has paid, even if a second
// detail lists the returns of the same parents.
void tst_InformeAzar::padresConLineas()
{
    QFETCH(quint32, semilla);
    std::mt19937 dado(semilla);
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    // With bSoloLineas the first detail runs over the lines, so a parent without lines has no row
    // in it.
    const bool bSoloLineas = Azar(0, 1), bGrupo = Azar(0, 1), bVueltas = Azar(0, 1);
    QSqlQuery consulta(QSqlDatabase::database("azar"));
    for (char const *pszSql : {"drop table if exists lineas", "create table lineas (p text, n integer, v integer)",
                             "drop table if exists vueltas", "create table vueltas (p text, v integer)"})
        QVERIFY(consulta.exec(pszSql));
    QString szPadres = "k,pago";
    QStringList aszEsperados, aszVueltas;
    int nTodo = 0, nPagado = 0;
    for (int k = 1, nPadres = Azar(1, 15); k <= nPadres; k++) {
        // One parent in three has no lines, besides those for which 0 is drawn.
        const int nLineas = Azar(0, 2) ? Azar(0, 7) : 0, nPago = Azar(1, 99);
        int nSuma = 0;
        szPadres += QString("\n%1,%2").arg(k).arg(nPago);
        QStringList aszLineas;
        for (int n = 0; n < nLineas; n++) {
            const int nValor = Azar(-50, 900);
            QVERIFY(consulta.exec(QString("insert into lineas values ('%1', %2, %3)").arg(k).arg(n).arg(nValor)));
            aszLineas += QString("%1:%2").arg(k).arg(nValor);
            nSuma += nValor;
        }
        const int nVueltas = bVueltas ? Azar(0, 3) : 0;
        for (int n = 1; n <= nVueltas; n++) {
            QVERIFY(consulta.exec(QString("insert into vueltas values ('%1', %2)").arg(k).arg(n)));
            aszVueltas += QString("%1=%2").arg(k).arg(n);
        }
        const bool bSinLineas = aszLineas.isEmpty() && bSoloLineas;
        // The payment counts once if the parent appears in either detail. When only lines are
        // listed, a parent without lines but with two returns still adds its payment, and adds it
        // once.
        if (!bSinLineas || nVueltas > 0)
            nPagado += nPago;
        // Nothing is lost by leaving here: its returns are already in aszVueltas.
        if (bSinLineas)
            continue;
        nTodo += nSuma;
        // In the list of parents it has a row with an empty value, such as "3:".
        if (aszLineas.isEmpty())
            aszLineas += QString("%1:").arg(k);
        if (bGrupo)
            aszLineas = QStringList(QString("[%1").arg(k)) + aszLineas + QStringList(QString("]%1:%2").arg(k).arg(nSuma));
        aszEsperados += aszLineas;
    }
    // The second detail begins when the first has printed all its rows, so the returns of all
    // parents come at the end.
    aszEsperados += aszVueltas;
    aszEsperados += QString("F%1:%2").arg(nTodo).arg(nPagado);
    const auto alto = [&Azar] { return QString("height='%1'").arg(Azar(8, 30)); };
    const QString szGrupo = Grupo("p.k", Banda("groupheader", "[$D{p.k}", alto()) + Banda("groupfooter", "]$D{p.k}:$V{grupo}", alto()),
                                  QString("resetVariables='grupo' startsOnNewPage='%1'").arg(Azar(0, 3) == 0));
    // The key of the parent is part of the query, so each parent has its own result. fwOnly is
    // random and must not change the texts, and neither may doublePass below.
    const QString szLineas = QString("<datasource id='l' type='sql' connection='internal' connID='azar' openRole='child' parentID='p' fwOnly='%1'>"
                                     "select v from lineas where p = '$D{p.k}' order by n</datasource>").arg(Azar(0, 1))
        + "<datasource id='q' type='sql' connection='internal' connID='azar' openRole='child' parentID='p'>"
          "select v from vueltas where p = '$D{p.k}' order by v</datasource>";
    QString szInforme = Informe(Banda("pageheader", "H") + Banda("pagefooter", "P$V{pagina}") + Banda("reportfooter", "F$V{total}:$V{pagado}"),
                                Detalle(Campo("$D{p.k}:$D{l.v}"), bGrupo ? szGrupo : QString(),
                                        alto() + QString(" datasource='%1' autoHeight='%2'").arg(bSoloLineas ? "l" : "p").arg(Azar(0, 1)))
                                    + (bVueltas ? Detalle(Campo("$D{p.k}=$D{q.v}"), {}, alto() + " datasource='q'") : QString()),
                                QString("<pagesize width='100' height='150'>CUSTOM</pagesize><doublePass>%1</doublePass>").arg(Azar(0, 1) ? "true" : "false"),
                                "<datasource id='p' type='txt' columnDelimiter='comma' hasColumnHeader='true'>" + szPadres + "</datasource>" + szLineas);
    // The variables of Informe() name v without a source. They are tied to the lines here, because
    // the detail may run over p, which has no v, and q has one too.
    Corrida corrida(szInforme.replace(">v</variable>", ">l.v</variable>").replace("</variables>", "<variable id='pagado' funcType='sum'>p.pago</variable></variables>"));
    QVERIFY2(!corrida.Corre().startsWith('!'), qPrintable(corrida.informe.lastErrorMsg()));
    for (QVector<Grabadora::Texto> const &pagina : corrida.pGrabadora->Paginas()) {
        int nSuma = 0;
        for (int n = 1; n + 1 < pagina.size(); n++) {
            // A text too many is compared with an empty one, instead of reading past the end of
            // the list.
            QCOMPARE(pagina[n].szTexto, aszEsperados.isEmpty() ? QString() : aszEsperados.takeFirst());
            // Only rows begin with a digit. A return such as "3=2" has no colon and so adds 0 to
            // the sum of the lines.
            if (pagina[n].szTexto.at(0).isDigit())
                nSuma += pagina[n].szTexto.section(':', 1).toInt();
        }
        QCOMPARE(pagina.last().szTexto, QString("P%1").arg(nSuma));
    }
    QVERIFY(aszEsperados.isEmpty());
}

// Invoices (d) have lines (l), lines have batches (m), and invoices also have payments (q). The report has lists over them
// in any order, perhaps twice, or is repeated for each invoice. There may also be a list over a source with a single row
// (u), and no list uses the source t. Totals count a record once in the report, in each group and on each page, but not
// again on a page where its rows continue. COUNT counts rows.
void tst_InformeAzar::totales()
{
    QFETCH(quint32, semilla);
    std::mt19937 dado(semilla);
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    const bool bLote = Azar(0, 2) == 0;
    QSqlQuery consulta(QSqlDatabase::database("azar"));
    QVERIFY(consulta.exec("drop table if exists hijos") && consulta.exec("create table hijos (t text, p integer, k integer, v integer, c integer)"));

    // k comes from one counter for all sources, so it identifies a record among all of them. v is
    // the amount, and c, which is 0 or 1 in the random records, is a second column for grouping.
    struct Registro { int k = 0, v = 0, c = 0; };
    // The records in one row, by source. '*' and the capital letter are the record of the
    // list itself, '<' is the list's number.
    using Fila = std::map<char, Registro>;
    std::vector<std::vector<Fila>> lineas, pagos;       // for each invoice: rows with lines and batches; rows with payments
    // vd repeats v under a name that only the invoices have. The other sources have vl, vm, vq and
    // vu in the same way.
    QString szPadres = "k,v,c,vd";
    int nRegistro = 0;
    // Draws a record, stores it as a child of nPadre and returns it for the expected rows.
    const auto hijo = [&](char t, int nPadre) {
        const Registro r {++nRegistro, Azar(1, 900), Azar(0, 1)};
        consulta.exec(QString("insert into hijos values ('%1', %2, %3, %4, %5)").arg(t).arg(nPadre).arg(r.k).arg(r.v).arg(r.c));
        return r;
    };
    for (int n = Azar(1, 5); n > 0; n--) {
        const Registro d {++nRegistro, Azar(1, 900), Azar(0, 1)};
        szPadres += QString("\n%1,%2,%3,%2").arg(d.k).arg(d.v).arg(d.c);
        std::vector<Fila> conLineas, conPagos;
        // Joins invoice, lines and batches into rows. A line with two batches gives two rows with
        // the same d and l, and a line without batches gives one row without m.
        for (int nLineas = Azar(0, 3); nLineas > 0; nLineas--) {
            const Registro l = hijo('l', d.k);
            const int nLotes = Azar(0, 2);
            for (int i = 0; i < nLotes; i++)
                conLineas.push_back({{'d', d}, {'l', l}, {'m', hijo('m', l.k)}});
            if (nLotes == 0)
                conLineas.push_back({{'d', d}, {'l', l}});
        }
        for (int nPagos = Azar(0, 3); nPagos > 0; nPagos--)
            conPagos.push_back({{'d', d}, {'q', hijo('q', d.k)}});
        // An invoice without lines still has a row in its own list. Payments have no such row.
        if (conLineas.empty())
            conLineas.push_back({{'d', d}});
        lineas.push_back(conLineas);
        pagos.push_back(conPagos);
    }
    const Registro unico {++nRegistro, Azar(1, 900), 0};

    // In a batch the invoices already drive the reports, so only l and q are chosen there, which
    // are at 1 and 3 in szQuien.
    const QString szQuien = "dlmqu", szListas = [&] {
        QString sz;
        for (int n = Azar(1, 3); n > 0; n--)
            sz += szQuien[bLote ? 1 + 2 * Azar(0, 1) : Azar(0, 4)];
        return sz;
    }();
    std::map<QChar, QString> grupos;                    // "dk": grouped by the key of d
    const bool bRepite = Azar(0, 1);

    // An expression for variables, and how its value is predicted. Each combination of records
    // from the sources in de counts once, with the sum of their v plus nMas.
    struct Total {
        QString szExpresion;
        std::string de;                                 // sources whose records are added up; empty: each row counts
        int nMas = 0;                                   // number that is added for each record
        QChar cPropia {};                               // list with which the total restarts; none: the only list that adds to it
        size_t nDesde = 0;                              // first row that counts in the report
        // letters of the lists that have had rows in this report, each once
        QString szLasQueSuma {};
        char cSiHay = 0;                                // child source whose record is added if there is one
    };
    std::vector<Total> totales;
    // The same value as a plain column or as a script. The expected totals don't depend on which
    // is chosen.
    const auto guion = [&Azar](QString const &szColumna) { return Azar(0, 1) ? szColumna : QString("<% $D{%1} * 1 %>").arg(szColumna); };
    for (QChar de : szQuien) {
        // With k each record is a group of its own, while c joins neighbours that have the same
        // value. Every list except u may be grouped by its invoice instead.
        grupos[de] = QString(de != 'u' && Azar(0, 1) ? QChar('d') : de) + (Azar(0, 1) ? 'k' : 'c');
        // Whether the report moves through this source at all. Lists over d, l or m go through
        // these three, a list over q goes through q and d, and a batch always passes through d.
        const bool bPasa = de == 'q' || de == 'u' ? szListas.contains(de)
                                                  : (de == 'd' && bLote) || szListas.contains(QRegularExpression(de == 'd' ? "[dlmq]" : "[dlm]"));
        const char c = de.toLatin1();
        if (bPasa)
            totales.push_back({guion(QString("%1.v").arg(de)), {c}, 0, de});
        // Counts once for each pair of invoice and record; a row that lacks one of them doesn't
        // count. In a batch the total never restarts, since d isn't a list there.
        if (bPasa && c != 'd' && c != 'u' && Azar(0, 1))
            totales.push_back({QString("<% $D{d.v} + $D{%1.v} %>").arg(de), {'d', c}, 0, bLote ? QChar('d') : de});
        // A name without a source belongs only to the list's own records, hence the capital
        // letter: vl counts in a list over l, but not where a list over d passes through the
        // lines.
        if (szListas.contains(de) && Azar(0, 1))
            totales.push_back({guion(QString("v%1").arg(de)), {char(c - 'a' + 'A')}, 0, de});
        else if (szListas.contains(de))
            totales.push_back({QString("<% $D{v%1} + $D{u.v} %>").arg(de), {char(c - 'a' + 'A')}, unico.v, de});
    }
    // Several sources have a v, so without a source it means that of the list which is printing.
    totales.push_back({guion("v"), "*"});
    if (!bLote && szListas.contains('d'))
        totales.push_back({"<% $D{vd} + $D{l.v} %>", "Dl", 0, 'd'});
    // A row without a line counts here too, with the invoice alone. A row with a payment doesn't,
    // although it has an invoice.
    if (!bLote && szListas.contains(QRegularExpression("[dlm]")))
        totales.push_back({"<% $D{d.v} + ($D{l.v} || 0) %>", "d", 0, 'l', 0, {}, 'l'});
    // No list moves through t, so its first record, 7, holds for each row. The single record of u
    // is a constant in the same way.
    totales.push_back({guion("t.v"), "", 7, 't'});
    totales.push_back({"<% 3 + 4 %>", "", 7});
    totales.push_back({"<% $D{v} + $D{t.v} %>", "*", 7});
    totales.push_back({"<% $D{v} + $D{u.v} %>", "*", unico.v});
    for (Total &total : totales) {
        if (!total.szExpresion.contains(QRegularExpression("[.<]")) && Azar(0, 1))
            total.szExpresion = "$D{" + total.szExpresion + "} €";          // has a unit, but is still a column
    }
    // Gives the keys of the records that a total takes from a row; equal keys mean the same
    // records again. For a total without sources the keys are empty, and the row must have '*', so
    // that the row of a batch report without lists doesn't count.
    const auto registros = [](Total const &total, Fila const &fila) {       // returns nothing if the row doesn't count
        std::vector<int> claves;
        for (char de : total.de) {
            if (const auto r = fila.find(de); r != fila.end())
                claves.push_back(r->second.k);
        }
        if (claves.size() < total.de.size() || (claves.empty() && !fila.count('*')) || (total.cSiHay && fila.count('q')))
            return std::optional<std::vector<int>>();
        if (fila.count(total.cSiHay))
            claves.push_back(fila.at(total.cSiHay).k);
        return std::optional(claves);
    };
    // Writes sum, count and maximum of each total as ":s,c,m". bInforme applies the restarts of
    // the report's totals, and anterior is the last row of the previous page.
    const auto anota = [&](QString const &szSigno, std::vector<Fila> const &filas, bool bInforme = false, Fila const &anterior = {}) {
        QString sz = szSigno;
        for (Total const &total : totales) {
            // The records are the key, so a line of 50 with two batches gives the sum 50, the
            // count 2 and the maximum 50.
            std::map<std::vector<int>, int> valores;
            int nSuma = 0, nMayor = 0, nFilas = 0;
            for (size_t n = bInforme ? total.nDesde : 0; n < filas.size(); n++) {
                std::optional<std::vector<int>> claves = registros(total, filas[n]);
                if (!claves)
                    continue;
                // Counted before the check below: records that continue from the previous page in
                // the same list don't add their value again, but their row still counts. Without
                // records the row's number is the key, so that each row adds its value.
                nFilas++;
                if (claves->empty())
                    claves->push_back(nFilas);
                else if (anterior.count('<') && anterior.at('<').k == filas[n].at('<').k && claves == registros(total, anterior))
                    continue;
                int nValor = total.nMas;
                // An unused cSiHay is 0, a key that no row has, and adds nothing.
                for (char de : total.de + total.cSiHay)
                    nValor += filas[n].count(de) ? filas[n].at(de).v : 0;
                valores[*claves] = nValor;
            }
            for (auto const &[k, v] : valores) {
                nSuma += v;
                nMayor = qMax(nMayor, v);
            }
            sz += QString(":%1,%2,%3").arg(nSuma).arg(nFilas).arg(nMayor);
        }
        return sz;
    };

    // One expected text. fila is filled for rows, and for the footer of a batch report that has no
    // rows.
    struct Impreso {
        QString szTexto;
        Fila fila {};
        bool bSigue = false;                            // true: if a page ends here, the next one repeats the group's header
    };
    std::vector<Impreso> esperados;
    int nLista = 0;
    // A batch prints a report for each invoice, while a single report goes over all of them.
    for (size_t nInforme = 0; nInforme < (bLote ? lineas.size() : 1); nInforme++) {
        std::vector<Fila> delInforme;
        // Restarts belong to one report and must not reach the next.
        for (Total &total : totales) {
            total.nDesde = 0;
            total.szLasQueSuma.clear();
        }
        for (QChar lista : szListas) {
            std::vector<Fila> delGrupo;
            // Expects the footer with the totals of the collected rows and empties them for the
            // next group. Without rows there is no footer.
            const auto cierra = [&] {
                if (!delGrupo.empty())
                    esperados.push_back({anota("]", std::exchange(delGrupo, {}))});
            };
            const size_t nAntes = delInforme.size();
            // nLista grows through all reports, so each list has a number of its own. The
            // remainder is 0 for the first list of a report.
            const bool bPrimera = nLista++ % szListas.size() == 0;
            for (size_t n = 0; n < lineas.size(); n++) {
                if (bLote && n != nInforme)
                    continue;
                // The first argument is the number of copies, 1 for the first invoice and 0 for
                // the others, so that the row of u comes only once.
                const std::vector<Fila> unica(n == 0, {{'u', unico}});
                for (Fila fila : lista == 'u' ? unica : lista == 'q' ? pagos[n] : lineas[n]) {
                    const auto valor = [](Fila const &de, QString const &szGrupo) {
                        Registro const &r = de.at(szGrupo[0].toLatin1());
                        return szGrupo[1] == 'k' ? r.k : r.c;
                    };
                    // A list over lines skips invoices without lines, and one over batches skips
                    // lines without batches.
                    if (!fila.count(lista.toLatin1()))
                        continue;
                    // At the first row of a list a total restarts if that list is its own or, for
                    // a total without one, if no other list has had rows yet. With "ll" the second
                    // list starts the sum of v again. With "lql" the third goes on, if q had rows.
                    for (Total &total : totales) {
                        if (delInforme.size() == nAntes && (total.cPropia.isNull() ? total.szLasQueSuma == lista : total.cPropia == lista))
                            total.nDesde = delInforme.size();
                        if (!total.szLasQueSuma.contains(lista))
                            total.szLasQueSuma += lista;
                    }
                    // The list's own record is entered again under its two marks. The number of
                    // the list goes with it, so that the same record in a later list isn't taken
                    // for a continuation.
                    fila['*'] = fila[lista.toUpper().toLatin1()] = fila.at(lista.toLatin1());
                    fila['<'].k = nLista;
                    // The old group is closed before the row enters the new one, otherwise the row
                    // would count in both.
                    if (!delGrupo.empty() && valor(delGrupo.back(), grupos[lista]) != valor(fila, grupos[lista]))
                        cierra();
                    // The header comes before the first row of its group, with totals of zero. The
                    // very first header of a report isn't repeated if the page ends right after
                    // it.
                    if (delGrupo.empty())
                        esperados.push_back({anota("[", {}), {}, bRepite && !(bPrimera && delInforme.empty())});
                    delGrupo.push_back(fila);
                    delInforme.push_back(fila);
                    QString szTexto = lista;
                    // A missing record leaves its place empty: invoice 4 without lines is "d:4::".
                    for (QChar de : lista == 'u' ? QString("u") : lista == 'q' ? QString("dq") : QString("dlm"))
                        szTexto += fila.count(de.toLatin1()) ? QString(":%1").arg(fila.at(de.toLatin1()).k) : QString(":");
                    esperados.push_back({szTexto, fila, bRepite});
                }
            }
            cierra();
        }
        esperados.push_back({"F"});
        // A batch report without rows still has its invoice, so totals over d count it once. The
        // number -1 belongs to no list.
        if (bLote && delInforme.empty())
            delInforme.push_back(esperados.back().fila = {{'d', lineas[nInforme].front().at('d')}, {'<', {-1}}});
        // Written only now, when the restarts of all the report's lists are known.
        esperados.back().szTexto = anota("F", delInforme, true);
    }

    QString szVariables, szReinicia;
    for (size_t n = 0; n < totales.size(); n++) {
        for (char const *pszFuncion : {"sum", "count", "max"}) {
            for (char const *pszAmbito : {"report", "page", "group"}) {
                // The id is made of number, scope and function, as in 0reportsum. The ids with
                // group are also collected in szReinicia, by which each list's group resets them.
                szVariables += QString("<variable id='%1%2%3' scope='%2' funcType='%3'>%4</variable>")
                                   .arg(n).arg(pszAmbito, pszFuncion, totales[n].szExpresion.toHtmlEscaped());
            }
            szReinicia += QString("%1group%2,").arg(n).arg(pszFuncion);
        }
    }
    // Must keep the order and punctuation of anota(), with whose texts the printed ones are
    // compared.
    const auto impresos = [&totales](QString const &szSigno, char const *pszAmbito) {
        QString sz = szSigno;
        for (size_t n = 0; n < totales.size(); n++)
            sz += QString(":$V{%1%2sum},$V{%1%2count},$V{%1%2max}").arg(n).arg(pszAmbito);
        return sz;
    };
    // Adding 0 makes a number of the quoted key. An empty key becomes 0, which no record has,
    // since they begin at 1. In a batch l and q are no child sources but still select by the
    // current invoice; m stays a child of l.
    const auto fuente = [&](QChar de, char const *pszPadre) {
        const bool bHija = !bLote || de == 'm';
        return QString("<datasource id='%1' type='sql' connection='internal' connID='azar' %2>select k, v, c, v as v%1 from hijos where t = '%1' and p = 0 + '$D{%3.k}' order by k</datasource>")
            .arg(de).arg(bHija ? QString("openRole='child' parentID='%1'").arg(pszPadre) : QString(), pszPadre);
    };
    QString szDetalles;
    for (QChar lista : szListas) {
        // insert() turns "dk" into the column d.k. In about one list of four a condition also
        // breaks the page at keys divisible by 3.
        szDetalles += Detalle(Campo(QString(lista) + (lista == 'u' ? ":$D{u.k}" : lista == 'q' ? ":$D{d.k}:$D{q.k}" : ":$D{d.k}:$D{l.k}:$D{m.k}")),
                              Grupo(QString(grupos[lista]).insert(1, '.'), Banda("groupheader", impresos("[", "group")) + Banda("groupfooter", impresos("]", "group")),
                                    QString("reprintHeader='%1' resetVariables='%2'").arg(bRepite).arg(szReinicia)),
                              QString("height='%1' datasource='%2' startsOnNewPage='%3' pageBreakExp='%4'").arg(Azar(8, 20)).arg(lista).arg(Azar(0, 3) == 0)
                                  .arg(Azar(0, 3) ? QString() : QString("$D{%1.k} % 3 == 0").arg(lista)));
    }
    // The random height lets page breaks fall between different bands. The large width is for the
    // many totals in one text.
    const QString szInforme = Informe(Banda("pagefooter", impresos("P", "page")) + Banda("reportfooter", impresos("F", "report")), szDetalles,
                                      QString("<pagesize width='900' height='%1'>CUSTOM</pagesize>").arg(Azar(60, 200)),
                                      QString("<datasource id='d' type='txt' columnDelimiter='comma' hasColumnHeader='true' %1>").arg(bLote ? "openRole='sub'" : "") + szPadres
                                          + "</datasource>" + fuente('l', "d") + fuente('m', "l") + fuente('q', "d")
                                          + "<datasource id='t' type='txt' hasColumnHeader='true'>v\n7\n8</datasource>"
                                          + QString("<datasource id='u' type='txt' columnDelimiter='comma' hasColumnHeader='true'>k,v,c,vu\n%1,%2,0,%2</datasource>")
                                                .arg(unico.k).arg(unico.v));
    // The fields of Campo() are widened from 90 to 890 mm, because each text is compared as a
    // single item and must not wrap.
    Corrida corrida(QString(szInforme).replace("</variables>", szVariables + "</variables>").replace("width='90'", "width='890'"));
    QVERIFY2(!corrida.Corre().startsWith('!'), qPrintable(corrida.informe.lastErrorMsg()));
    if (qEnvironmentVariableIsSet("VER")) {
        for (Total const &total : totales)
            qInfo().noquote() << total.szExpresion;
        qInfo().noquote() << QString(corrida.pGrabadora->Todo()).replace(" | ", "\n\n").replace(" ", "\n");
    }
    // Page breaks aren't predicted. The pages are read against esperados, and the totals of each
    // page are worked out from the rows that were found on it.
    size_t nEsperado = 0;
    Fila anterior;                                      // last row of the previous page
    std::vector<Fila> delGrupo;                         // rows of the current group so far
    bool bSigue = false;
    for (QVector<Grabadora::Texto> const &pagina : corrida.pGrabadora->Paginas()) {
        std::vector<Fila> enPagina;
        // A page without rows hands on the last row of the page before it.
        Fila ultima = anterior;
        // A repeated header shows the totals of the group so far instead of zeros. It isn't in
        // esperados, so the loop below starts after it.
        if (bSigue)
            QCOMPARE(pagina.first().szTexto, anota("[", delGrupo));
        for (int n = bSigue; n + 1 < pagina.size(); n++) {
            QVERIFY2(nEsperado < esperados.size(), qPrintable(pagina[n].szTexto));
            Impreso const &impreso = esperados[nEsperado++];
            QCOMPARE(pagina[n].szTexto, impreso.szTexto);
            bSigue = impreso.bSigue;
            // Headers and footers have no row, and the rows collected for the group end at them.
            if (impreso.fila.empty()) {
                delGrupo.clear();
                continue;
            }
            ultima = impreso.fila;
            enPagina.push_back(impreso.fila);
            delGrupo.push_back(impreso.fila);
        }
        // With anterior, records that were already counted before the page break don't add their
        // value again.
        QCOMPARE(pagina.last().szTexto, anota("P", enPagina, false, anterior));
        anterior = ultima;
    }
    QCOMPARE(nEsperado, esperados.size());
}

// A label for each line of all parents, with the total so far. All sheets except the last
// are full, and each has its own total.
void tst_InformeAzar::etiquetas()
{
    QFETCH(quint32, semilla);
    std::mt19937 dado(semilla);
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    // At most 4 x 5 labels of 22 x 9 mm, which fit within the margins of the page of 100 x 90 mm.
    const int nColumnas = Azar(1, 4), nFilas = Azar(1, 5);
    QSqlQuery consulta(QSqlDatabase::database("azar"));
    for (char const *pszSql : {"drop table if exists lineas", "create table lineas (p text, n integer, v integer)"})
        QVERIFY(consulta.exec(pszSql));
    QString szPadres = "k";
    QStringList aszEsperados;
    int nSuma = 0, nHoja = 0, nEtiquetas = 0;
    for (int k = 1, nPadres = Azar(1, 15); k <= nPadres; k++) {
        szPadres += QString("\n%1").arg(k);
        // n falls and -n is stored, so that the query, ordered by n, returns the lines in the
        // sequence in which they are expected.
        for (int n = Azar(0, 2) ? Azar(0, 7) : 0; n > 0; n--) {
            if (nEtiquetas > 0 && nEtiquetas % (nColumnas * nFilas) == 0)
                aszEsperados += QString("P%1 |").arg(std::exchange(nHoja, 0));
            const int nValor = Azar(-50, 900);
            QVERIFY(consulta.exec(QString("insert into lineas values ('%1', %2, %3)").arg(k).arg(-n).arg(nValor)));
            // nSuma runs on through all sheets, unlike nHoja.
            nSuma += nValor;
            nHoja += nValor;
            nEtiquetas++;
            aszEsperados += QString("%1:%2:%3").arg(k).arg(nValor).arg(nSuma);
        }
    }
    const QString szHoja = QString("<pagesize width='100' height='90'>CUSTOM</pagesize><labelColumnCount>%1</labelColumnCount><labelRowCount>%2</labelRowCount>"
                                   "<labelWidth>22</labelWidth><labelHeight>9</labelHeight>");
    const QString szInforme = Informe(Banda("pagefooter", "P$V{pagina}"), Detalle(Campo("$D{p.k}:$D{l.v}:$V{total}"), {}, "height='9' datasource='l'"),
                                      szHoja.arg(nColumnas).arg(nFilas),
                                      "<datasource id='p' type='txt' hasColumnHeader='true'>" + szPadres + "</datasource>"
                                      "<datasource id='l' type='sql' connection='internal' connID='azar' openRole='child' parentID='p'>"
                                      "select v from lineas where p = '$D{p.k}' order by n</datasource>", "label");
    // The variables are tied to l.v, as in padresConLineas(). If the report fails, Corre() returns
    // "!" and the message, which makes the comparison fail and shows the reason.
    QCOMPARE(Corrida(QString(szInforme).replace(">v</variable>", ">l.v</variable>")).Corre(), aszEsperados.join(' '));
}

QTEST_MAIN(tst_InformeAzar)
#include "tst_informeazar.moc"
