// Compares the widget of the advanced grid with QTableView and its sorting model, with 30 columns.
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "medida.h"
#include <QApplication>
#include <QSortFilterProxyModel>
#include <QTableView>

namespace {
// Even columns contain texts, odd ones numbers.
class Filas : public QAbstractTableModel
{
public:
    explicit Filas(int nFilas) : m_nFilas(nFilas) {}
    int rowCount(QModelIndex const &) const override { return m_nFilas; }
    int columnCount(QModelIndex const &) const override { return 30; }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        // Scatters the rows in a repeatable way: the product wraps at 32 bits and the remainder is
        // 0 to 1000002. Row 1 gives 427799, so its cells are "Cliente 427799" and 4277.99.
        const unsigned int n = unsigned(index.row()) * 2654435761u % 1000003u;
        return nRole != Qt::DisplayRole ? QVariant() : index.column() % 2 ? QVariant(n / 100.0) : QVariant(QLatin1String("Cliente ") + QString::number(n));
    }

private:
    int m_nFilas;
};

// Creates the model and the grid anew on each call, so the time includes attaching the model. The
// model is declared first and so outlives the grid.
void PrimeraPagina(int nFilas)
{
    Filas modelo(nFilas);
    GridKit::Grid grid;
    grid.rootView()->setModel(&modelo);
    grid.rootView()->setFocusedRowIndex(0);
    grid.resize(1600, 900);
    grid.grab();
}
}

int main(int argc, char *argv[])
{
    QApplication app(argc, argv);
    // Before the widgets exist, because they take the default locale when they are created.
    QLocale::setDefault(QLocale(QLocale::Spanish));
    // A thousand times the rows may at most double the time.
    Muestra("first page of 1,000,000 rows / of 1,000", MideRazon([] { PrimeraPagina(1000000); }, [] { PrimeraPagina(1000); }), 2);

    Filas modelo(100000);
    GridKit::Grid grid;
    GridKit::GridViewBase *pVista = grid.rootView();
    pVista->setModel(&modelo);
    pVista->options().setGroupsHeader(false);
    pVista->options().setCellHeight(30);
    QTableView tabla;
    tabla.setModel(&modelo);
    for (QWidget *pWidget : std::initializer_list<QWidget *> {&grid, &tabla})
        pWidget->resize(1600, 900);
    Muestra("a page painted / QTableView", MideRazon([&] { grid.grab(); }, [&] { tabla.grab(); }, 21), 1.5);

    for (const int nColumna : {0, 1}) {
        const auto nuestro = [&] {
            // Dropping the rules first makes each round sort again instead of finding its order
            // already set.
            pVista->modelController()->setSortRules({});
            pVista->getColumn(nColumna)->setSortOrder(GridKit::Ascending);
            pVista->modelController()->runPendingPass();
        };
        const auto rival = [&] {
            // A new proxy in each round, because a kept one would still hold its sorted mapping.
            QSortFilterProxyModel ordenado;
            ordenado.setSortLocaleAware(true);
            ordenado.setSourceModel(&modelo);
            ordenado.sort(nColumna);
            // The proxy builds and sorts its mapping only when asked for rows; without this call
            // nothing would be sorted.
            ordenado.rowCount();
        };
        // At 0.3, the grid may take 30 ms where the proxy takes 100.
        Muestra(nColumna ? "100,000 amounts sorted / QSortFilterProxyModel" : "100,000 texts sorted / QSortFilterProxyModel", MideRazon(nuestro, rival), 0.3);
    }
}
