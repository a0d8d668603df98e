/*
 * Shows instructions as rows whose columns are the properties of the line, and stores edits back
 * into the objects. GetPropiedadMapInfo() turns a column into a property number, on which data(),
 * flags() and setData() rely. An edit runs from setData(), which opens the undo step, to
 * Escribe(), which changes the object, reloads the children if needed and then informs the views.
 */
#include "vcmapinstruccionesmodel.h"
#include "catalogue/processes/instruccion.h"
#include "editviews/base/vcundocommandmo.h"
#include "formula/vcformula.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/windows/vcview.h"
#include <QScopedValueRollback>
#include <optional>

VCMapInstruccionesModel::VCMapInstruccionesModel(QObject *pParent) : VCLineasProcesoModel(eColPunto, pParent)
{
    // The order must match the column enum. With eColPunto at 8, columns 2 to 7 are left for
    // parameters, so the last label fits only if MaxParametrosInstruccion is 6.
    headerLabels << tr("Descripcion") << tr("Comando");
    for (int n = 1; n <= MaxParametrosInstruccion; n++)
        headerLabels << tr("Parámetro %1").arg(n);
    headerLabels << QStringLiteral("*");
}

int VCMapInstruccionesModel::GetPropiedadMapInfo(QModelIndex const &index) const
{
    // Column 1 gives 0, the command, and column 4 gives parameter 3. The text, the breakpoint
    // column and an index without an instruction give -1.
    return index.column() >= eColComando && index.column() < eColPunto && GetInstruccion(index) ? index.column() - eColComando : -1;
}

Qt::ItemFlags VCMapInstruccionesModel::flags(QModelIndex const &index) const
{
    if (!index.isValid())
        return Qt::ItemIsEnabled;
    return QAbstractItemModel::flags(index).setFlag(Qt::ItemIsEditable, GetPropiedadMapInfo(index) >= 0);
}

QVariant VCMapInstruccionesModel::data(QModelIndex const &index, int nRole) const
{
    const int n = nRole == Qt::DisplayRole || nRole == Qt::EditRole ? GetPropiedadMapInfo(index) : -1;
    if (n < 0)
        return VCLineasProcesoModel::data(index, nRole);
    VCMapObjeto const *pInstr = GetInstruccion(index);
    // Editors get the stored values, the command as a number; the display below gets descriptions
    // and names.
    if (nRole == Qt::EditRole)
        return n == 0 ? QVariant(int(GetComandoInstruccion(pInstr))) : GetParamInstruccion(pInstr, n);
    if (n == 0)
        return GetDescripcionComandoInstruccion(pInstr);
    if (n > GetNumeroParametrosComandoInstruccion(pInstr))
        return QVariant();
    QString szTexto = GetParamInstruccion(pInstr, n);
    if (pInstr->ResuelveTipoDeDatoPropiedad(n) == EMITipoDeDato::Formula)
        VCFormula::CambiaIdCajaPorNombreCaja(GetParamInstruccion(pInstr, n), szTexto);
    return szTexto;
}

// --- Changes -------------------------------------------------------------------------------------------------------------

void VCMapInstruccionesModel::RecargaHijos(VCTreeItem *pItem)
{
    const QModelIndex index = GetIndexItem(pItem);
    if (!pItem->children.isEmpty()) {
        beginRemoveRows(index, 0, pItem->children.size() - 1);
        pItem->DeleteAllChilds();
        // Set before endRemoveRows(), whose listeners may query the model: an item marked as not
        // loaded could be filled then, ahead of beginInsertRows().
        pItem->loaded = true;
        endRemoveRows();
    }
    pItem->loaded = true;
    // Without lines nothing is announced, as 0 to -1 isn't a valid range of rows.
    if (const int nLineas = GetObjetoItem(pItem)->GetNumeroObjetos(EMITipoMapObjeto::Instruccion)) {
        beginInsertRows(index, 0, nLineas - 1);
        CargarNodo(pItem);
        endInsertRows();
    }
}

// Notifies the other views: the property grid also shows the line, and a variable that the parameter may have declared.
void VCMapInstruccionesModel::Escribe(QModelIndex const &index, QVariant const &valor)
{
    VCMapObjeto *pInstr = GetInstruccion(index);
    VCMapObjeto *pPrincipal = pInstr->GetObjetoPrincipal();
    // Counted before the write: if there are 3 variables now and 4 afterwards, the write declared
    // one, and it is looked up by the text of the value.
    const int n = GetPropiedadMapInfo(index), nVariables = pPrincipal->GetNumeroObjetos(EMITipoMapObjeto::Variable);
    if (n == 0) {
        SetComandoInstruccion(pInstr, EMIComandoInstruccion(valor.toInt()));
        // Done before dataChanged(), so that a slot that expands the line finds the new rows.
        RecargaHijos(ItemDeIndex(index));
    } else {
        SetParamInstruccion(pInstr, n, valor.toString());
    }
    VCMapObjeto *pDeclarada = pPrincipal->GetNumeroObjetos(EMITipoMapObjeto::Variable) > nVariables
        ? pPrincipal->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario(valor.toString())) : nullptr;
    emit dataChanged(index, index);
    emit dataChanged(index.siblingAtColumn(eColTexto), index.siblingAtColumn(eColTexto));
    // QObject::parent() is the owner of the model; parent() with an index would be the parent of a
    // row.
    auto *pVista = dynamic_cast<VCView *>(QObject::parent());
    if (pDeclarada)
        VCView::NotificaUpdate(pVista, VCView::eHintInsertado, pDeclarada);
    NotificaModificado(pVista, pInstr, n, VCMapObjeto::NingunaComun);
}

bool VCMapInstruccionesModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    VCMapObjeto *pInstr = GetInstruccion(index);
    if (nRole != Qt::EditRole || !m_pUndoStack || !PuedeModificarse(pInstr))
        return false;
    const int n = GetPropiedadMapInfo(index);
    if (n < 0)
        return true;
    // Only the outermost call opens a step. If a slot of dataChanged() calls setData() again,
    // m_bEnPaso is true and that change joins the open step.
    std::optional<VCUndoStacker> paso;
    if (!m_bEnPaso) {
        // Read before Escribe(), because a new command changes what its parameters are called.
        QString szQue = GetDescripcionParamInstruccion(GetComandoInstruccion(pInstr), n);
        if (n == 0)
            VCMapObjeto::GetNombrePropiedad(EMITipoMapObjeto::Instruccion, FilaInstruccion::Comando, szQue);
        paso.emplace(m_pUndoStack, new VCUndoCommandMO(pInstr, tr("Modificar %1").arg(szQue)));
    }
    const QScopedValueRollback<bool> enPaso(m_bEnPaso, true);
    Escribe(index, valor);
    return true;
}

VCMapObjeto *VCMapInstruccionesModel::NewInstruccionHermana(QModelIndex const &index, int nPosicion)
{
    return NewMapObjetoHermano(GetInstruccion(index), nPosicion);
}

bool VCMapInstruccionesModel::DeleteMapObjeto(QModelIndex const &index)
{
    if (!GetInstruccion(index))
        return false;
    if (VCLineasProcesoModel::DeleteMapObjeto(index.siblingAtColumn(eColTexto)))
        return true;
    // The line still exists but was emptied, so its rows must be rebuilt from the object.
    RecargaHijos(ItemDeIndex(index));
    return false;
}
