/*
 * Shows the items of a static table, adding a drawing column to the identifier and name of the
 * base model. Roles and columns not handled here go on to the base class.
 */
#include "vcmaptablaestaticamodel.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include "model/values/vcimagen.h"
#include <QIcon>
#include <QLineEdit>

VCMapTablaEstaticaModel::VCMapTablaEstaticaModel(QObject *pParent) : VCCeldasObjetoModel(pParent)
{
    headerLabels << tr("Dibujo");
}

QVariant VCMapTablaEstaticaModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pItem = GetSubObjeto(index);
    if (pItem && index.column() == eColDibujo && nRole == Qt::DisplayRole)
        return GetIDDibujoTablaEstaticaItem(pItem).ObtenerIDLegible();
    if (pItem && index.column() == eColIdentificador && nRole == Qt::DecorationRole) {
        // The drawing appears as the icon of the identifier; an item without an image falls
        // through to the base class.
        if (VCImagen const *pImagen = GetImagenDibujoTablaEstaticaItem(pItem))
            return QIcon(QPixmap::fromImage(pImagen->GetImage()));
    }
    return VCCeldasObjetoModel::data(index, nRole);
}

int VCMapTablaEstaticaModel::GetPropiedadMapInfo(QModelIndex const &index) const
{
    // The drawing is row 0 of the item's properties; -1 means that the cell has no such row.
    return GetSubObjeto(index) && index.column() == eColDibujo ? 0 : -1;
}

void VCMapTablaEstaticaModel::EditorCreado(QWidget *pEditor, QModelIndex const &index) const
{
    auto *pLinea = qobject_cast<QLineEdit *>(pEditor);
    // Limits just the identifier's editor; names keep their length.
    if (pLinea && GetPropiedadComun(index) == VCMapObjeto::Identificador)
        pLinea->setMaxLength(1);
}

VCMapObjeto *VCMapTablaEstaticaModel::newItem()
{
    // Both conditions are checked before creating, so a refusal leaves the table unchanged.
    const bool bCabe = PuedeModificarse(m_pMapObjeto) && m_pMapObjeto->Caben(EMITipoMapObjeto::TablaEstaticaItem, 1);
    return bCabe ? NewMapObjeto(EMITipoMapObjeto::TablaEstaticaItem) : nullptr;
}
