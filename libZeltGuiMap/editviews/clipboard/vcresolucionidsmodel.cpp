/*
 * Shows unresolved identifiers as a tree of two levels and lets the user pick a replacement for
 * each in a combo box. Init() sorts the identifiers and builds the whole tree; its items point to
 * identifiers in m_aIds and in the caller's map of users. The delegate fills the combo box with
 * objects from the destination's box, and a choice goes through setModelData() and setData()
 * straight into the caller's map of replacements. data() reads that map each time, so the model
 * keeps no copy of the choices.
 */
#include "vcresolucionidsmodel.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "model/values/vcenumlist.h"
#include "shell/itemviews/vctreeitem.h"
#include <QApplication>
#include <QComboBox>
#include <QStyle>

VCResolucionIdsModel::VCResolucionIdsModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels << tr("Id sin resolver") << tr("Id resuelto");
}

void VCResolucionIdsModel::Init(VCMimeDataMap::Usuarios const *pUsuarios, VCMimeDataMap::Sustituciones *pSustituciones,
                                VCContenedorMapObjetos *pContenedor)
{
    beginResetModel();
    m_pUsuarios = pUsuarios;
    m_pSustituciones = pSustituciones;
    m_pContenedor = pContenedor;
    m_aIds = pUsuarios ? pUsuarios->keys() : QList<VCIdentificadorTotal>();
    // Sorts by kind and then by readable identifier. The key is compared as text, so kind 10 comes
    // before kind 2.
    const auto clave = [](VCIdentificadorTotal const &id) { return QString(QString::number(int(id.GetTipo())) + id.ObtenerIDLegible()); };
    std::stable_sort(m_aIds.begin(), m_aIds.end(), [&clave](auto const &uno, auto const &otro) { return clave(uno) < clave(otro); });
    root->ReinitRoot(nullptr);
    // The items get pointers to the elements of m_aIds, so the list must be complete and sorted by
    // now, and must stay unchanged until the next Init().
    CargarNodo(root);
    endResetModel();
}

void VCResolucionIdsModel::CargarNodo(VCTreeItem *pItem) const
{
    // Loading the root also adds the users, so other items have nothing left to load.
    pItem->loaded = true;
    if (pItem != root)
        return;
    for (VCIdentificadorTotal const &id : m_aIds) {
        // The item stores only the address, without const; GetIdTotal() puts the const back.
        // Nothing may write through this pointer, least of all to the keys of the map.
        VCTreeItem *pSinResolver = root->AddChild(const_cast<VCIdentificadorTotal *>(&id), eSinResolver);
        for (VCIdentificadorTotal const &usuario : *m_pUsuarios->constFind(id))
            pSinResolver->AddChild(const_cast<VCIdentificadorTotal *>(&usuario), eUsuario);
    }
}

VCIdentificadorTotal const *VCResolucionIdsModel::GetIdTotal(QModelIndex const &index) const
{
    return index.isValid() ? static_cast<VCIdentificadorTotal const *>(ItemDeIndex(index)->data) : nullptr;
}

VCMapCaja const *VCResolucionIdsModel::GetCaja() const
{
    return GetCajaDe(m_pContenedor);
}

bool VCResolucionIdsModel::EsSustitucion(QModelIndex const &index) const
{
    return index.isValid() && index.column() == 1 && ItemDeIndex(index)->tag == eSinResolver;
}

QVariant VCResolucionIdsModel::data(QModelIndex const &index, int nRole) const
{
    VCIdentificadorTotal const *pID = GetIdTotal(index);
    if (!pID || (index.column() > 0 && !EsSustitucion(index)))
        return QVariant();
    // Without an entry, value() gives an empty identifier. "Not chosen yet" and the choice of
    // "none" therefore look the same here, with the question icon; only Qt::EditRole tells them
    // apart, by contains().
    const VCIdentificadorRef mostrada = index.column() == 0 ? *pID : m_pSustituciones->value(*pID);
    switch (nRole) {
    case Qt::DisplayRole:
        return mostrada.ObtenerIDLegible();
    case Qt::DecorationRole:
        return mostrada.IsEmpty() ? QApplication::style()->standardIcon(QStyle::SP_MessageBoxQuestion) : GetIconoTipo(pID->GetTipo());
    case Qt::EditRole:
        return index.column() == 1 && m_pSustituciones->contains(*pID) ? QVariant::fromValue(mostrada) : QVariant();
    default:
        return QVariant();
    }
}

bool VCResolucionIdsModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    if (nRole != Qt::EditRole || !EsSustitucion(index))
        return false;
    m_pSustituciones->insert(*GetIdTotal(index), valor.value<VCIdentificadorRef>());
    emit dataChanged(index, index);
    return true;
}

Qt::ItemFlags VCResolucionIdsModel::flags(QModelIndex const &index) const
{
    return index.isValid() ? VCTreeModel::flags(index).setFlag(Qt::ItemIsEditable, EsSustitucion(index)) : Qt::ItemIsEnabled;
}

QModelIndex VCResolucionIdsModel::buddy(QModelIndex const &index) const
{
    // An edit that starts on the identifier in the first column opens the editor of its
    // replacement.
    return index.column() == 0 ? index.siblingAtColumn(1) : index;
}

// --- The delegate --------------------------------------------------------------------------------------------------------

QWidget *VCResolucionIdsDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    auto *pModel = qobject_cast<VCResolucionIdsModel const *>(index.model());
    if (!pModel || index.column() != 1)
        return nullptr;
    auto *pCombo = new QComboBox(pParent);
    VCEnumList opciones;
    // Without a box there is nothing to offer, and the combo box stays empty.
    if (pModel->GetCaja())
        pModel->GetCaja()->GetAllObjetos(pModel->GetIdTotal(index)->GetTipo(), opciones, true);
    opciones.Sort();
    for (int i = 0; i < opciones.m_aszTextos.size(); i++)
        pCombo->addItem(opciones.m_aszTextos.at(i), opciones.m_aValores.at(i));
    // Commits as soon as the user picks an item, not only when the editor closes. The slot is
    // connected without arguments, so it finds the combo box by sender().
    connect(pCombo, SIGNAL(activated(int)), this, SLOT(emitCommitData()));
    return pCombo;
}

// The combo box has no current item until a replacement is chosen: otherwise closing the editor would choose one.
void VCResolucionIdsDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    auto *pCombo = static_cast<QComboBox *>(pEditor);
    const QVariant elegida = index.data(Qt::EditRole);
    // Searches backwards, so that a failed search ends at -1 by itself. With three items and the
    // choice at 1, n goes from 2 to 1 and stops. A replacement that isn't on offer also gives -1,
    // and setModelData() then leaves it as it is.
    int n = elegida.isValid() ? pCombo->count() - 1 : -1;
    while (n >= 0 && pCombo->itemData(n).value<VCIdentificadorRef>() != elegida.value<VCIdentificadorRef>())
        n--;
    pCombo->setCurrentIndex(n);
}

void VCResolucionIdsDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    auto *pCombo = static_cast<QComboBox *>(pEditor);
    // Index -1 means that nothing was chosen. Writing then would insert an empty identifier, which
    // counts as the choice of "none".
    if (pCombo->currentIndex() >= 0)
        pModel->setData(index, pCombo->currentData(), Qt::EditRole);
}

void VCResolucionIdsDelegate::emitCommitData(QWidget *pEditor)
{
    if (QWidget *pWidget = pEditor ? pEditor : qobject_cast<QWidget *>(sender()))
        emit commitData(pWidget);
}
