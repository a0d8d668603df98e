/*
 * Shows the list, tree and table widgets working on small models that compute their contents
 * instead of storing them. ArbolClientes feeds both the tree and the combo box, while
 * SaldosClientes feeds the table and, through PieSaldos, the footer below it. The pager and the
 * table are connected in both directions, so each follows the other. Grupo wraps related widgets
 * in a titled box for the grid of the page.
 */
#include "galeria.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vcfootview.h"
#include "shell/itemviews/vclistboxcheckestilos.h"
#include "shell/itemviews/vclistboxfont.h"
#include "shell/itemviews/vclistboxtext.h"
#include "shell/widgets/vcpaginadortoolbar.h"
#include "shell/itemviews/vctableview.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/itemviews/vctreeview.h"
#include <QGridLayout>
#include <QGroupBox>
#include <QHeaderView>
#include <QLocale>

namespace {
// Regions with their customers.
class ArbolClientes : public VCTreeModel
{
public:
    explicit ArbolClientes(QObject *pParent) : VCTreeModel(pParent) { headerLabels << Texto("Nombre") << Texto("Saldo"); }

    // Creates the children of one node on demand. A node's number is stored in the data pointer
    // itself, which is never dereferenced: region 2 gives its customers 2 * 10 + n, that is 21, 22
    // and 23.
    void CargarNodo(VCTreeItem *pItem) const override
    {
        static const int aHijos[] = {4, 3, 0};                          // the root's, a region's, a customer's
        // Indexed by tag + 1, so tags must stay between -1 and 1: the root's -1 gives 4 regions, a
        // region's 0 gives 3 customers, and a customer's 1 gives none.
        for (int n = 1; n <= aHijos[pItem->tag + 1]; n++)
            pItem->AddChild(reinterpret_cast<void *>(quintptr(pItem->data) * 10 + quintptr(n)), pItem->tag + 1);
        // Set even when no child was added, so that a customer counts as loaded and not as still
        // pending.
        pItem->loaded = true;
    }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        // The index must be valid, because its internal pointer is used without a check.
        VCTreeItem const *pItem = static_cast<VCTreeItem *>(index.internalPointer());
        const int nNumero = int(quintptr(pItem->data));
        if (nRole == Qt::TextAlignmentRole && index.column() == 1)
            return int(Qt::AlignRight | Qt::AlignVCenter);
        if (nRole == Qt::DecorationRole && index.column() == 0)
            return QIcon(pItem->tag == 0 ? ":/Resources/tg_carpeta.png" : ":/Resources/mo_tabla.png");
        if (nRole != Qt::DisplayRole)
            return QVariant();
        // Regions show no balance. Customer 11 shows 11 * 1234.5 = 13579.5 in the format of the
        // default locale.
        if (index.column() == 1)
            return pItem->tag == 0 ? QString() : QLocale().toString(nNumero * 1234.5, 'f', 2);
        return (pItem->tag == 0 ? Texto("Zona %1") : Texto("Cliente %1")).arg(nNumero);
    }
};

class SaldosClientes : public VCModel
{
public:
    explicit SaldosClientes(QObject *pParent) : VCModel(pParent)
    {
        headerLabels << Texto("Código") << Texto("Nombre") << Texto("Saldo");
    }
    // The table is flat: rows exist only under the invalid root index, and a cell has no children.
    int rowCount(QModelIndex const &parent) const override { return parent.isValid() ? 0 : 6; }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        if (nRole == Qt::TextAlignmentRole && index.column() == 2)
            return int(Qt::AlignRight | Qt::AlignVCenter);
        if (nRole != Qt::DisplayRole)
            return QVariant();
        // Codes are returned as numbers, the other columns as text. Row 1 reads 1002, "Cliente 2"
        // and 2469 with two decimals.
        if (index.column() == 0)
            return 1001 + index.row();
        return index.column() == 1 ? Texto("Cliente %1").arg(index.row() + 1) : Importe((index.row() + 1) * 1234.5);
    }
    QVariant GetPieData(int nSeccion, int nRole) const override
    {
        // Repeats the alignment used in data(), so that the total stands under its column.
        if (nRole == Qt::TextAlignmentRole && nSeccion == 2)
            return int(Qt::AlignRight | Qt::AlignVCenter);
        if (nRole != Qt::DisplayRole)
            return QVariant();
        // 21 is 1 + 2 + ... + 6, the sum of the row factors, so it has to change together with the
        // 6 in rowCount().
        return nSeccion == 2 ? Importe(21 * 1234.5) : nSeccion == 1 ? Texto("Total") : QString();
    }
    static QString Importe(double dImporte) { return QLocale().toString(dImporte, 'f', 2); }
};

// What a grid gives its footer view: the footer texts as a header.
class PieSaldos : public SaldosClientes
{
public:
    using SaldosClientes::SaldosClientes;
    // A header view reads its texts from headerData(), so answering with the footer data is enough
    // to turn one into a footer.
    QVariant headerData(int nSeccion, Qt::Orientation, int nRole) const override { return GetPieData(nSeccion, nRole); }
};
}

static QGroupBox *Grupo(QString const &szTitulo, QList<QWidget *> const &widgets)
{
    QGroupBox *pGrupo = new QGroupBox(szTitulo);
    QVBoxLayout *pLayout = new QVBoxLayout(pGrupo);
    // No gap between the widgets, so that the footer touches the table above it.
    pLayout->setSpacing(0);
    for (QWidget *pWidget : widgets)
        pLayout->addWidget(pWidget);
    return pGrupo;
}

static QWidget *CreaPaginaListas()
{
    QWidget *pPagina = new QWidget;

    VCTreeView *pArbol = new VCTreeView;
    ArbolClientes *pClientes = new ArbolClientes(pArbol);
    pArbol->setModel(pClientes);
    pClientes->rowCount();                                              // loads the first level
    // Relies on the first level being loaded, or index(0, 0) would find no region to expand.
    pArbol->expandWhithChilds(pClientes->index(0, 0));
    pArbol->header()->setStretchLastSection(false);
    pArbol->header()->setSectionResizeMode(0, QHeaderView::Stretch);
    pArbol->header()->setSectionResizeMode(1, QHeaderView::ResizeToContents);
    // Second customer of the first region, that is "Cliente 12".
    pArbol->setCurrentIndex(pClientes->index(1, 0, pClientes->index(0, 0)));
    VCComboTree *pCombo = new VCComboTree;
    pCombo->setModel(new ArbolClientes(pCombo));
    pCombo->expandRootsOnly();
    // First customer of the second region, that is "Cliente 21".
    pCombo->onSeleccionado(pCombo->model()->index(0, 0, pCombo->model()->index(1, 0)));
    pCombo->expandRootsOnPopup = true;

    VCTableView *pTabla = new VCTableView;
    pTabla->setModel(new SaldosClientes(pTabla));
    pTabla->setSelectionBehavior(QAbstractItemView::SelectRows);
    pTabla->selectRow(2);
    VCFootView *pPie = new VCFootView(Qt::Horizontal);
    pPie->setModel(new PieSaldos(pPie));
    // Table and footer stretch their columns by the same rule, which keeps them aligned as the
    // page changes width.
    for (QHeaderView *pCabecera : {pTabla->horizontalHeader(), static_cast<QHeaderView *>(pPie)})
        pCabecera->setSectionResizeMode(QHeaderView::Stretch);
    // The row header and a vertical scroll bar would take width from the table but not from the
    // footer, and the columns would no longer line up.
    pTabla->verticalHeader()->hide();
    pTabla->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    pPie->setFixedHeight(28);
    // 6 matches rowCount(), and 3 is the row selected above plus one. That selection happened
    // before the connections below, so the pager has to be told here.
    VCPaginadorToolbar *pPaginador = new VCPaginadorToolbar(6, nullptr, 3);
    // Pages count from 1 and rows from 0, so page 3 selects row 2. The two connections do not loop
    // endlessly, since selecting the row that is already current sends no currentRowChanged.
    QObject::connect(pPaginador, &VCPaginadorToolbar::numPaginaChanged, pTabla,
                     [pTabla](quint32 nPagina) { pTabla->selectRow(int(nPagina) - 1); });
    // The selection model comes with setModel(), so the model must be set first; a new model would
    // bring another selection model without this connection. With no current row, row() is -1 and
    // the unsigned sum wraps to 0.
    QObject::connect(pTabla->selectionModel(), &QItemSelectionModel::currentRowChanged, pPaginador,
                     [pPaginador](QModelIndex const &index) { pPaginador->SetPaginaActual(unsigned(index.row()) + 1); });

    VCListBoxText *pTextos = new VCListBoxText;
    pTextos->AddStrings({Texto("Clientes"), Texto("Proveedores"), Texto("Artículos")});
    // Sorts what has been added so far, so it has to follow AddStrings.
    pTextos->list.sortItems();
    VCListBoxFont *pFonts = new VCListBoxFont;
    pFonts->addFont(pPagina->font());
    VCListBoxCheckEstilos *pEstilos = new VCListBoxCheckEstilos;
    pEstilos->setEstilos(5, {Texto("Negrita"), Texto("Cursiva"), Texto("Subrayado"), Texto("Tachado")}, 0xF);

    QGridLayout *pLayout = new QGridLayout(pPagina);
    pLayout->addWidget(Grupo(Texto("Árbol"), {pArbol, pCombo}), 0, 0);
    // Spans two columns, so that the table gets twice the width of the tree and the lower row has
    // room for three boxes.
    pLayout->addWidget(Grupo(Texto("Tabla con pie y navegador"), {pTabla, pPie, pPaginador}), 0, 1, 1, 2);
    pLayout->addWidget(Grupo(Texto("Textos"), {pTextos}), 1, 0);
    pLayout->addWidget(Grupo(Texto("Fuentes"), {pFonts}), 1, 1);
    pLayout->addWidget(Grupo(Texto("Estilos"), {pEstilos}), 1, 2);
    for (int nColumna : {0, 1, 2})
        pLayout->setColumnStretch(nColumna, 1);
    // Spare height is shared 3 to 2 between the upper and the lower row.
    pLayout->setRowStretch(0, 3);
    pLayout->setRowStretch(1, 2);
    return pPagina;
}

static const VCPaginaGaleria paginaListas(30, QT_TRANSLATE_NOOP("Galeria", "Listas y árboles"), CreaPaginaListas);
