/*
 * Presents a picture as rows of a property sheet, where width, height and format can be edited.
 * The edits go to members of the model, while the number of colours and the size in bytes are read
 * from the picture and so don't follow them. The delegate edits the format with a combo box and
 * leaves the other rows to QItemDelegate.
 */
#include "vcpropertyimagemodel.h"
#include "shell/itemviews/vctreeitem.h"
#include <QComboBox>

// Reads the picture at once, so pImagen must not be null.
VCPropertyImageModel::VCPropertyImageModel(VCImagen const *pImagen, QObject *pParent)
    : VCPropertyModel(pParent), m_nAncho(pImagen->width()), m_nAlto(pImagen->height()), m_eFormato(pImagen->getFormato()), m_pImagen(pImagen)
{
}

void VCPropertyImageModel::setImage(VCImagen const *pImagen)
{
    // The reset makes the views read the rows again that depend on the picture.
    beginResetModel();
    m_pImagen = pImagen;
    endResetModel();
}

void VCPropertyImageModel::CargarNodo(VCTreeItem *pItem) const
{
    // Only the root gets children, one per row. The rows are leaves, and are just marked as
    // loaded.
    for (int n = 0; pItem == root && n < NumeroFilas; n++)
        pItem->AddChild(nullptr, ePropiedad);
    pItem->loaded = true;
}

int VCPropertyImageModel::GetNumeroColores(VCImagen const &imagen)
{
    // Without a palette the result is 16777216, whatever the format.
    return imagen.TienePaleta() ? imagen.GetPaleta().size() : 1 << 24;
}

QVariant VCPropertyImageModel::data(QModelIndex const &index, int nRol) const
{
    if (index.column() == eDescripcion && nRol == Qt::DisplayRole)
        return QStringList {tr("Ancho"), tr("Alto"), tr("Colores"), tr("Formato"), tr("Tamaño")}.at(index.row());
    if (index.column() != eValor || (nRol != Qt::DisplayRole && nRol != Qt::EditRole))
        return {};
    // The format is shown by name, but its edit value is the number, which the combo box needs as
    // an index.
    if (index.row() == eFormato && nRol == Qt::DisplayRole)
        return VCImagen::getNombreFormato(m_eFormato);
    // Must have the order of EFila, like the names above.
    const int anValores[NumeroFilas] = {m_nAncho, m_nAlto, GetNumeroColores(*m_pImagen), m_eFormato, m_pImagen->byteCount()};
    return anValores[index.row()];
}

bool VCPropertyImageModel::setData(QModelIndex const &index, QVariant const &valor, int nRol)
{
    if (index.column() != eValor || nRol != Qt::EditRole)
        return false;
    // Text that isn't a number gives 0, and a width or height of 0 or less keeps the old value.
    const int nValor = valor.toInt();
    if (index.row() == eFormato)
        m_eFormato = VCImagen::EFormatoImagen(nValor);
    else if (index.row() <= eAlto && nValor > 0)
        (index.row() == eAncho ? m_nAncho : m_nAlto) = nValor;
    emit dataChanged(index, index);
    return true;
}

Qt::ItemFlags VCPropertyImageModel::flags(QModelIndex const &index) const
{
    // Without flags these rows appear disabled and can't be edited, as their values result from
    // the picture.
    return index.row() == eColores || index.row() == eTamano ? Qt::NoItemFlags : VCPropertyModel::flags(index);
}

// --- Editors -------------------------------------------------------------------------------------------------------------

QWidget *VCPropertyImageDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    if (index.row() != VCPropertyImageModel::eFormato)
        return QItemDelegate::createEditor(pParent, opcion, index);
    auto *pFormatos = new QComboBox(pParent);
    // The position in the list serves as the enum value, so Monocromo must be 0 and the values up
    // to Argb32 must have no gaps.
    for (int n = VCImagen::Monocromo; n <= VCImagen::Argb32; n++)
        pFormatos->addItem(VCImagen::getNombreFormato(VCImagen::EFormatoImagen(n)));
    return pFormatos;
}

void VCPropertyImageDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    if (auto *pFormatos = qobject_cast<QComboBox *>(pEditor))
        pFormatos->setCurrentIndex(index.data(Qt::EditRole).toInt());
    else
        QItemDelegate::setEditorData(pEditor, index);
}

void VCPropertyImageDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    auto const *pFormatos = qobject_cast<QComboBox *>(pEditor);
    // Choosing the same format again writes nothing, so dataChanged() isn't emitted.
    if (!pFormatos)
        QItemDelegate::setModelData(pEditor, pModel, index);
    else if (pFormatos->currentIndex() != index.data(Qt::EditRole).toInt())
        pModel->setData(index, pFormatos->currentIndex(), Qt::EditRole);
}
