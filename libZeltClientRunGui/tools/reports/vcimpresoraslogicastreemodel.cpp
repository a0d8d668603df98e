/*
 * Builds a tree of two levels, boxes and their logical printers, and turns choices in combo boxes
 * into changes of the manager's assignments. The model keeps no assignments itself: data() asks
 * the manager each time, and the setters change the manager and then emit dataChanged(). A tree
 * item carries a pointer whose real type follows from the tag that CargarNodo() gives it, so the
 * tag has to be checked before a cast. The delegate selects the current value by its displayed
 * text and passes the new one to setDataConexion() or setPaperSource(), not to setData().
 */
#include "vcimpresoraslogicastreemodel.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"
#include "shell/itemviews/vctreeitem.h"
#include "vcgestorimpresoraslogicas.h"
#include <QComboBox>

VCImpresorasLogicasTreeModel::VCImpresorasLogicasTreeModel(VCGestorImpresorasLogicas *pGestor, QObject *pParent)
    : VCTreeModel(pParent)
    , m_pGestor(pGestor)
{
    // In the order of EColumna.
    headerLabels = QStringList {tr("Impresora lógica"), tr("Conectada a"), tr("Origen del papel")};
}

void VCImpresorasLogicasTreeModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    if (pItem == root) {
        // GetCajas() has a box once for each server it is registered on, and GetCaja() can return
        // null; FindData() and the null test skip these cases.
        for (QString const &szCaja : m_pGestor->GetCajas())
            if (VCMapCaja *pCaja = GetEstibador()->GetCaja(szCaja); pCaja && !root->FindData(pCaja))      // once for all servers
                pItem->AddChild(pCaja, eCaja);
    } else if (pItem->tag == eCaja) {
        QList<VCMapObjeto const *> impresoras;
        static_cast<VCMapCaja const *>(pItem->data)->GetObjetos(EMITipoMapObjeto::ImpresoraLogica, impresoras);
        for (VCMapObjeto const *pImpresora : qAsConst(impresoras))
            pItem->AddChild(const_cast<VCMapObjeto *>(pImpresora), eImpresora);
    }
}

VCMapObjeto const *VCImpresorasLogicasTreeModel::GetImpresora(QModelIndex const &index) const
{
    auto const *pItem = static_cast<VCTreeItem const *>(index.internalPointer());
    // An invalid index has a null internal pointer, so it gives null like a project does.
    return pItem && pItem->tag == eImpresora ? static_cast<VCMapObjeto const *>(pItem->data) : nullptr;
}

QString VCImpresorasLogicasTreeModel::GetTextoSinConexion() { return tr("Sin conectar"); }

QStringList VCImpresorasLogicasTreeModel::GetTextosBandejas()
{
    // The position is the value of QPrinter::PaperSource, for example 3 for Manual. The editor
    // stores the position of the chosen text, so reordering or leaving out a text would change
    // which source is saved.
    return {tr("OnlyOne"), tr("Lower"), tr("Middle"), tr("Manual"), tr("Envelope"), tr("EnvelopeManual"), tr("Auto"), tr("Tractor"),
            tr("SmallFormat"), tr("LargeFormat"), tr("LargeCapacity"), tr("Cassette"), tr("FormSource"), tr("MaxPageSource")};
}

static QVariant DataCaja(VCMapCaja const &caja, int nRole)
{
    if (nRole == Qt::DisplayRole)
        return caja.m_szNombre;
    // The box's own image comes first; without one, the icon for its type is used.
    if (VCImagen const *pImagen = caja.GetMainIco(32))
        return QPixmap::fromImage(pImagen->GetImage());
    QString szIcono;
    caja.GetNameMimeSourceCajaTipo(szIcono, 0);
    return QIcon(szIcono);
}

QVariant VCImpresorasLogicasTreeModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid() || (nRole != Qt::DisplayRole && nRole != Qt::DecorationRole))
        return QVariant();
    VCMapObjeto const *pImpresora = GetImpresora(index);
    // Any valid index that isn't a printer is taken for a project and cast to VCMapCaja. Another
    // kind of node would need its own branch before this one.
    if (!pImpresora)
        return index.column() == eNombre ? DataCaja(*static_cast<VCMapCaja const *>(static_cast<VCTreeItem *>(index.internalPointer())->data), nRole) : QVariant();
    const QString szPrinter = m_pGestor->GetNombrePrinter(pImpresora->GetFullID());
    const bool bTexto = nRole == Qt::DisplayRole;
    switch (index.column()) {
    case eNombre: {
        if (bTexto)
            return pImpresora->GetNombre();
        QString szIcono;
        pImpresora->GetMapInfoMimeSourceIcos(szIcono, 0);
        return QIcon(szIcono);
    }
    case eConexion:
        if (bTexto)
            return szPrinter.isEmpty() ? GetTextoSinConexion() : szPrinter;
        return GetGestorRecursos()->GetIcono(szPrinter.isEmpty() ? VCGestorRecursos::tg_delete : VCGestorRecursos::tg_imprimir, 0);
    default: {
        const int nBandeja = m_pGestor->GetPaperSource(pImpresora->GetFullID());
        // A number without a text, such as 14, is shown as the number itself. An unconnected
        // printer has source 0 and so shows the first text.
        return bTexto ? GetTextosBandejas().value(nBandeja, QString::number(nBandeja)) : QVariant();
    }
    }
}

Qt::ItemFlags VCImpresorasLogicasTreeModel::flags(QModelIndex const &index) const
{
    const Qt::ItemFlags todos = VCTreeModel::flags(index);
    VCMapObjeto const *pImpresora = GetImpresora(index);
    // The paper source is part of the assignment, so it can only be edited once a printer is
    // assigned. The connection can be edited in either case.
    const bool bEditable = pImpresora && index.column() != eNombre
        && (index.column() == eConexion || !m_pGestor->GetNombrePrinter(pImpresora->GetFullID()).isEmpty());
    return bEditable ? todos | Qt::ItemIsEditable : todos;
}

QModelIndex VCImpresorasLogicasTreeModel::buddy(QModelIndex const &index) const
{
    return index.column() == eNombre ? index.sibling(index.row(), eConexion) : index;
}

void VCImpresorasLogicasTreeModel::setDataConexion(QModelIndex const &index, QString const &szPrinter)
{
    VCMapObjeto const *pImpresora = GetImpresora(index);
    // This test also protects the assignment of a printer that isn't installed at the moment:
    // closing the editor without a change passes the same name, which the search below wouldn't
    // find, and the assignment would be removed.
    if (!pImpresora || szPrinter == m_pGestor->GetNombrePrinter(pImpresora->GetFullID()))
        return;
    const VCIdentificadorRef id = pImpresora->GetFullID();
    QPrinterInfo info;
    // The new printer takes over the previous paper source, or 0 if there was no assignment.
    if (!szPrinter.isEmpty() && VCGestorImpresorasLogicas::SystemBuscarPrinter(szPrinter, info))
        m_pGestor->AddPrinter(id, info, m_pGestor->GetPaperSource(id));
    else
        m_pGestor->RemovePrinter(id);
    // The whole row is reported, because the icon, the paper source and whether it can be edited
    // depend on the connection too.
    emit dataChanged(index.sibling(index.row(), eNombre), index.sibling(index.row(), eBandeja));
}

void VCImpresorasLogicasTreeModel::setPaperSource(QModelIndex const &index, int nBandeja)
{
    VCMapObjeto const *pImpresora = GetImpresora(index);
    // Null also if the assigned printer isn't installed; the paper source then stays as it was.
    QPrinterInfo const *pInfo = pImpresora ? m_pGestor->GetPrinter(pImpresora->GetFullID()) : nullptr;
    if (!pInfo)
        return;
    // pInfo points into the entry that AddPrinter() replaces, so a copy is passed.
    m_pGestor->AddPrinter(pImpresora->GetFullID(), QPrinterInfo(*pInfo), QPrinter::PaperSource(nBandeja));
    emit dataChanged(index, index);
}

// --- Editors -----------------------------------------------------------------------------------------------------------

QWidget *VCImpresorasLogicasTreeDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    auto *pCombo = new QComboBox(pParent);
    if (index.column() == VCImpresorasLogicasTreeModel::eBandeja) {
        pCombo->addItems(VCImpresorasLogicasTreeModel::GetTextosBandejas());
        return pCombo;
    }
    // Must remain the first item: setModelData() recognizes it by index 0, not by its translated
    // text.
    pCombo->addItem(VCImpresorasLogicasTreeModel::GetTextoSinConexion());
    pCombo->addItems(QPrinterInfo::availablePrinterNames());
    if (pCombo->findText(index.data().toString()) < 0)
        pCombo->addItem(index.data().toString());         // keeps a printer that isn't installed at the moment
    return pCombo;
}

void VCImpresorasLogicasTreeDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    auto *pCombo = static_cast<QComboBox *>(pEditor);
    // findText() returns -1 for a text that isn't in the list, such as a source shown as a number,
    // and then nothing is selected.
    pCombo->setCurrentIndex(pCombo->findText(index.data().toString()));
}

void VCImpresorasLogicasTreeDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    auto const *pCombo = static_cast<QComboBox const *>(pEditor);
    // The cast requires a view that works directly on this model, without a proxy in between.
    auto *pImpresoras = static_cast<VCImpresorasLogicasTreeModel *>(pModel);
    // With nothing selected the index is -1: qMax() makes it source 0 here, and below it counts as
    // not connected, just like index 0.
    if (index.column() == VCImpresorasLogicasTreeModel::eBandeja)
        pImpresoras->setPaperSource(index, qMax(0, pCombo->currentIndex()));
    else
        pImpresoras->setDataConexion(index, pCombo->currentIndex() <= 0 ? QString() : pCombo->currentText());
}
