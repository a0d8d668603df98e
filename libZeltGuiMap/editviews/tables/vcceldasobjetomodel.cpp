/*
 * Table model that shows sub-objects of an object in rows and lets their cells be edited. A cell
 * holds either a common property, in the columns for identifier and name, or a property row of the
 * object; GetTipoDato() tells which, and data() and setData() follow that division. An edit runs
 * inside an undo step, is announced to the other views and finally refreshes the row.
 */
#include "vcceldasobjetomodel.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/vcundocommandmo.h"
#include "properties/sheet/valorpropiedad.h"
#include "shell/windows/vcview.h"

VCCeldasObjetoModel::VCCeldasObjetoModel(QObject *pParent) : VCMapObjetoModel(pParent)
{
    headerLabels = FilasSelector::Cabeceras();
}

// Gives null without a main object and also when the index leads to the main object itself, so
// only real sub-objects count as cells.
VCMapObjeto *VCCeldasObjetoModel::GetSubObjeto(QModelIndex const &index) const
{
    VCMapObjeto *pObjeto = GetMapObjeto(index);
    return m_pMapObjeto && pObjeto != m_pMapObjeto ? pObjeto : nullptr;
}

EPropiedadComun VCCeldasObjetoModel::GetPropiedadComun(QModelIndex const &index) const
{
    if (!GetSubObjeto(index) || index.column() > eColNombre)
        return VCMapObjeto::NingunaComun;
    return index.column() == eColNombre ? VCMapObjeto::Nombre : VCMapObjeto::Identificador;
}

int VCCeldasObjetoModel::GetTipoDato(QModelIndex const &index) const
{
    // The common property is tested first and therefore wins over a property row.
    if (GetPropiedadComun(index) != VCMapObjeto::NingunaComun)
        return ePropiedadComun;
    return GetPropiedadMapInfo(index) >= 0 ? ePropiedadMapInfo : eSinDato;
}

QVariant VCCeldasObjetoModel::data(QModelIndex const &index, int nRole) const
{
    const int nTipoDato = GetTipoDato(index);
    VCMapObjeto const *pObjeto = GetSubObjeto(index);
    if (nTipoDato == ePropiedadComun && nRole == Qt::DisplayRole)
        return FilasSelector::IdentificadorONombre(pObjeto, index.column());
    // Editors receive the typed value and not the displayed text; roles not handled here go to the
    // base class.
    if (nTipoDato == ePropiedadComun && nRole == Qt::EditRole)
        return GetValorComun(pObjeto, GetPropiedadComun(index));
    if (nTipoDato == ePropiedadMapInfo && nRole == Qt::EditRole)
        return GetValorPropiedad(pObjeto, GetPropiedadMapInfo(index));
    return VCMapObjetoModel::data(index, nRole);
}

// Makes the undo step and notifies the other views, so that the property grid shows the change.
bool VCCeldasObjetoModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    // Without an undo stack the model is read-only.
    if (nRole != Qt::EditRole || !m_pUndoStack || !flags(index).testFlag(Qt::ItemIsEditable))
        return false;
    VCMapObjeto *pObjeto = GetSubObjeto(index);
    const EPropiedadComun eComun = GetPropiedadComun(index);
    const int nFila = GetPropiedadMapInfo(index);
    // Changing a value can move or remove rows; a persistent index follows its cell or becomes
    // invalid.
    const QPersistentModelIndex celda = index;
    // Written with QObject:: because the parent(index) of the model hides it. The result is null
    // if the parent is not a VCView.
    auto *pVista = dynamic_cast<VCView *>(QObject::parent());
    // Created before the change and alive until the function returns, so that the change and its
    // notices fall within the step.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(pObjeto, VCUndoCommandMO::eModificar));
    if (eComun == VCMapObjeto::Identificador) {
        CambiaIdentificador(pVista, pObjeto, valor.value<VCIdentificadorPrimario>());
    } else {
        if (nFila >= 0)
            SetValorPropiedad(pObjeto, nFila, valor);
        else
            SetValorComun(pObjeto, eComun, valor);
        // A negative row means that eComun names the changed property.
        NotificaModificado(pVista, pObjeto, nFila, eComun);
    }
    if (celda.isValid()) {
        emit dataChanged(celda, celda);                  // a single cell: this updates an editor that is open in it
        emit dataChanged(celda.sibling(celda.row(), 0), celda.sibling(celda.row(), columnCount() - 1));
    }
    return true;
}
