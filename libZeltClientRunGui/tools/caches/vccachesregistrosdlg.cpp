/*
 * Shows how much memory the record caches use, as a tree of data branches with the caches of their
 * tables below. A node holds an untyped pointer, and its tag tells the type, so the tag must be
 * tested before each cast. CargarNodo adds the children of a node, while data() reads the figures
 * from the cache whenever the view asks for a cell.
 */
#include "vccachesregistrosdlg.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include <QHeaderView>
#include <QPushButton>
#include <QStyle>
#include <QVBoxLayout>

VCCachesRegistrosModel::VCCachesRegistrosModel(QObject *pParent)
    : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Tabla"), tr("Nº de fichas"), tr("Memoria fichas"), tr("Nº objetos"), tr("Memoria Obj."), tr("Memoria total")};
}

void VCCachesRegistrosModel::CargarNodo(VCTreeItem *pItem) const
{
    if (pItem == root) {
        for (VCMainSucursalRunData *pSucursal : GetGestorSucursalesRun()->GetSucursalesDatos())
            pItem->AddChild(pSucursal, eSucursal);
    } else if (pItem->tag == eSucursal) {
        for (VCCacheRegistrosTabla *pCache : static_cast<VCMainSucursalRunData *>(pItem->data)->GetCachesRegistros())
            pItem->AddChild(pCache, eCache);
    }
    // Cache nodes get no children but are marked as well.
    pItem->loaded = true;
}

static QVariant CeldaDeCache(VCCacheRegistrosTabla const &cache, int nColumna)
{
    // Whole kilobytes, rounded down: 1023 bytes show as 0 KB and 2048 as 2 KB. %L1 adds the
    // locale's digit grouping.
    const auto enKB = [](qint64 nBytes) { return QStringLiteral("%L1 KB").arg(nBytes / 1024); };
    switch (nColumna) {
    case 0: return cache.GetMapTabla()->GetNombre();
    case 1: return QStringLiteral("%L1").arg(cache.GetCuenta());
    case 2: return enKB(cache.GetSizeMemoriaAreaRegistros());
    case 3: return cache.GetCuentaCamposObjeto();
    case 4: return enKB(cache.GetSizeMemoriaAreaObjetos());
    // The bytes are added before the division, so the total can exceed the sum of the two columns:
    // 1536 + 1536 bytes show as 1 KB and 1 KB, but 3 KB in total.
    default: return enKB(cache.GetSizeMemoriaAreaRegistros() + cache.GetSizeMemoriaAreaObjetos());
    }
}

QVariant VCCachesRegistrosModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return {};
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (nRole == Qt::DisplayRole && pItem->tag == eCache)
        return CeldaDeCache(*static_cast<VCCacheRegistrosTabla const *>(pItem->data), index.column());
    // The texts of the caches have been returned above, so in these columns only the alignment is
    // left, and branches stay blank.
    if (index.column() > 0)
        return nRole == Qt::TextAlignmentRole ? QVariant(int(Qt::AlignRight | Qt::AlignVCenter)) : QVariant();
    if (pItem->tag == eCache)
        return nRole == Qt::DecorationRole ? GetIconoTipo(EMITipoMapObjeto::Tabla) : QVariant();
    // Only branches get this far, which makes the cast valid.
    VCMapCaja const *pCaja = static_cast<VCMainSucursalRunData const *>(pItem->data)->GetCajaDatos();
    if (nRole == Qt::DecorationRole)
        return FilasSelector::IconoCaja(pCaja);
    return nRole == Qt::DisplayRole ? pCaja->m_szNombre : QVariant();
}

VCCachesRegistrosDlg::VCCachesRegistrosDlg(QWidget *pParent)
    : QDialog(pParent)
{
    setWindowTitle(tr("Caché de fichas en memoria"));
    setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tf_campos));
    auto *pVista = new VCTreeView(this);
    pVista->setModel(new VCCachesRegistrosModel(this));
    // Expanded before the columns are measured, so that the names of the tables count for the
    // width.
    pVista->expandAll();
    // A stretched last column would make the header as long as the view instead of its contents.
    pVista->header()->setStretchLastSection(false);
    pVista->header()->resizeSections(QHeaderView::ResizeToContents);
    const int nAncho = pVista->header()->length() + 4 * style()->pixelMetric(QStyle::PM_ScrollBarExtent);      // plus the margins
    // Set after the measurement for the same reason. From here on the first column takes up the
    // spare width.
    pVista->header()->setSectionResizeMode(0, QHeaderView::Stretch);
    auto *pCerrar = new QPushButton(tr("Cerrar"), this);
    // Otherwise Enter would press the button and close the dialog.
    pCerrar->setAutoDefault(false);
    connect(pCerrar, &QPushButton::clicked, this, &QDialog::reject);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pVista);
    pLayout->addWidget(pCerrar, 0, Qt::AlignRight);
    // With nAncho 600 and a hint of 256 x 192, the width is the larger of 600 and 537, and the
    // height the larger of 360 and 256: 600 x 360.
    resize(qMax(nAncho, sizeHint().width() * 21 / 10), qMax(nAncho * 3 / 5, sizeHint().height() * 4 / 3));
}
