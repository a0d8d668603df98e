/*
 * Keeps a flat list of sub-objects in step with an object tree that other views change too. Rows
 * are read from the tree whenever they are needed; m_filasAvisadas is a copy of the rows last
 * announced to the views, and a difference between the two means that a reset is due. Moves and
 * deletions made here are framed by notices before and after them. OnUpdateView() answers notices
 * with a reset or, if the rows are the same, with a repaint of the cells.
 */
#include "vcordenfisicomodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/parteindice.h"
#include "editviews/base/edicion.h"
#include <QItemSelection>
#include <set>

VCOrdenFisicoModel::VCOrdenFisicoModel(QObject *pParent) : VCModel(pParent)
{
    // Gives the empty model its default columns, so it has headings before an object is set.
    Reinicia();
}

void VCOrdenFisicoModel::SetMapObjeto(VCMapObjeto *pMapObjeto, EMITipoMapObjeto eTipo)
{
    beginResetModel();
    m_pMapObjeto = pMapObjeto;
    m_eTipo = eTipo;
    m_aColumnas = GetColumnasOrden(eTipo);
    headerLabels.clear();
    for (VCColumnaOrden const &columna : m_aColumnas)
        headerLabels.append(columna.szTitulo);
    // Needs the new object and kind, as GetFilas() reads both; the copy then matches what the
    // views see after the reset.
    m_filasAvisadas = GetFilas();
    endResetModel();
}

// --- Rows ----------------------------------------------------------------------------------------------------------------

QList<VCMapObjeto *> const *VCOrdenFisicoModel::GetSublista() const
{
    return m_pMapObjeto ? m_pMapObjeto->GetSublista(m_eTipo) : nullptr;
}

QList<VCMapObjeto *> VCOrdenFisicoModel::GetFilas() const
{
    // No rows also covers a null object, so m_pMapObjeto can be used below.
    if (rowCount() == 0)
        return {};
    return GetSublista() ? *GetSublista() : m_pMapObjeto->GetSubcaja(m_eTipo)->values();
}

int VCOrdenFisicoModel::rowCount(QModelIndex const &parent) const
{
    // Rows have no children: a valid parent gets 0, else a tree view would show the list again
    // below each row.
    return m_pMapObjeto && !parent.isValid() ? m_pMapObjeto->GetNumeroObjetos(m_eTipo) : 0;
}

VCMapObjeto *VCOrdenFisicoModel::GetSubobjeto(int nFila) const
{
    if (nFila < 0 || nFila >= rowCount())
        return nullptr;
    // Without a sublist the row is found by stepping through the box from its start, in the order
    // that GetFilas() returns.
    return GetSublista() ? GetSublista()->value(nFila) : *std::next(m_pMapObjeto->GetSubcaja(m_eTipo)->cbegin(), nFila);
}

void VCOrdenFisicoModel::PonAlDia()
{
    if (GetFilas() != m_filasAvisadas)
        Reinicia();
}

QModelIndex VCOrdenFisicoModel::GetIndex(VCMapObjeto const *pSubobjeto) const
{
    // An object that isn't listed gives row -1 and so an invalid index; Borra() relies on this.
    return index(GetFilas().indexOf(const_cast<VCMapObjeto *>(pSubobjeto)), 0);
}

QVariant VCOrdenFisicoModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pSubobjeto = GetSubobjeto(index);
    if (!pSubobjeto || index.column() >= columnCount())
        return QVariant();
    VCColumnaOrden const &columna = m_aColumnas[size_t(index.column())];
    if (nRole == Qt::DisplayRole)
        return columna.Texto(pSubobjeto);
    // The vertical flag is added because a horizontal one alone would put the text at the top of
    // the cell.
    if (nRole == Qt::TextAlignmentRole && columna.alineacion)
        return int(columna.alineacion | Qt::AlignVCenter);
    const QIcon icono = nRole == Qt::DecorationRole && columna.Icono ? columna.Icono(pSubobjeto) : QIcon();
    return icono.isNull() ? QVariant() : icono;
}

// --- Changes -------------------------------------------------------------------------------------------------------------

// Returns the fields of the first parts of an index, up to the first part from which no plural links are derived.
static QList<VCMapObjeto const *> CamposDeHistorico(QList<VCMapObjeto *> const &partes)
{
    QList<VCMapObjeto const *> campos;
    for (VCMapObjeto const *pParte : partes) {
        // For sub-objects that aren't parts of an index the list stays empty, so the comparison in
        // DesplazaSubobjetosEnLista() never finds a difference for them.
        if (pParte->GetTipo() != EMITipoMapObjeto::ParteIndice || !AfectaMapHistorico(pParte))
            break;
        campos.append(GetMapCampoParte(pParte));
    }
    return campos;
}

void VCOrdenFisicoModel::DesplazaSubobjetosEnLista(QList<QModelIndex> const &indices, int nDesplazamiento, QItemSelection &seleccion)
{
    if (!GetSublista() || nDesplazamiento == 0 || !PuedeModificarse(m_pMapObjeto))
        return;
    // With four rows and a shift of 1, row 3 would go to row 4, which doesn't exist, so it stays.
    const auto cabe = [this, nDesplazamiento](int nFila) { return GetSubobjeto(nFila) && GetSubobjeto(nFila + nDesplazamiento); };
    // A selection has one index per column; the set leaves each row once, in ascending order.
    std::set<int> filas;
    for (QModelIndex const &index : indices)
        filas.insert(index.row());
    QList<VCMapObjeto *> movidos;                            // in the order in which they must be moved to keep their distance
    for (const int nFila : filas) {
        // Moving down starts with the lowest row. With rows 1 and 2 and a shift of 1, row 2 goes
        // to 3 and then row 1 to 2. The other way round, the first move would push the second
        // object up to row 1, and its own move would restore the old order.
        if (cabe(nFila))
            movidos.insert(nDesplazamiento > 0 ? 0 : movidos.size(), GetSubobjeto(nFila));
    }
    if (movidos.isEmpty())
        return;
    const QList<VCMapObjeto const *> camposAntes = CamposDeHistorico(*GetSublista());

    NotificaUpdate(this, eHintAntesOrdenFisico, m_pMapObjeto.Get());
    beginResetModel();
    for (VCMapObjeto const *pMovido : qAsConst(movidos))
        m_pMapObjeto->MoverObjeto(pMovido, m_pMapObjeto->LocalizaObjeto(pMovido) + nDesplazamiento);
    endResetModel();
    // Only a change in the fields that count for plural links is signalled, not every new order of
    // the parts.
    if (CamposDeHistorico(*GetSublista()) != camposAntes)
        emit m_pMapObjeto->GetCaja()->signalMapHistoricoAfectado();
    NotificaUpdate(this, eHintOrdenFisico, m_pMapObjeto.Get());
    for (VCMapObjeto const *pMovido : qAsConst(movidos))     // only now: the notice may have reset this model
        seleccion.select(GetIndex(pMovido), GetIndex(pMovido).siblingAtColumn(columnCount() - 1));
}

bool VCOrdenFisicoModel::DeleteSubobjetosEnLista(QList<QModelIndex> const &indices)
{
    // Collected before anything is deleted, because each deletion shifts the rows and makes the
    // remaining indices stale.
    QList<QPointer<VCMapObjeto>> subobjetos;
    for (QModelIndex const &index : indices) {
        VCMapObjeto *pSubobjeto = GetSubobjeto(index);
        if (pSubobjeto && !pSubobjeto->EsObjetoAuto() && PuedeModificarse(pSubobjeto))
            subobjetos.append(pSubobjeto);
    }
    for (VCMapObjeto *pSubobjeto : qAsConst(subobjetos)) {
        if (pSubobjeto)                                      // may be in the list twice, or be deleted with another one
            Borra(pSubobjeto);
    }
    return !subobjetos.isEmpty();
}

void VCOrdenFisicoModel::Borra(VCMapObjeto *pSubobjeto)
{
    // Fetched now, as the object can no longer be asked when the last notice needs it.
    VCMapObjeto *pPrincipal = pSubobjeto->GetObjetoPrincipal();
    NotificaUpdate(this, eHintAntesEliminar, pSubobjeto);
    // Looked up after the notice, whose receivers may have changed the list. If the row is gone,
    // nothing is deleted here.
    const int nFila = GetIndex(pSubobjeto).row();
    if (nFila >= 0) {
        beginRemoveRows(QModelIndex(), nFila, nFila);
        pSubobjeto->GetParent()->DeleteObjeto(pSubobjeto);
        // Removes the row from the copy as well, so that PonAlDia() finds no difference after a
        // normal deletion and the views keep their state.
        m_filasAvisadas.removeAt(nFila);
        endRemoveRows();
    }
    PonAlDia();                                              // the kind may have refused the deletion
    NotificaUpdate(this, eHintEliminado, pPrincipal);
}

void VCOrdenFisicoModel::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    // Only for notices up to this one is p1 taken as an object; for later ones pObjeto stays null.
    VCMapObjeto const *pObjeto = nHint <= eHintDeshechoObjeto ? GetObjetoAviso(p1) : nullptr;
    const bool bDeLaFamilia = pObjeto && m_pMapObjeto && pObjeto->GetObjetoPrincipal() == m_pMapObjeto->GetObjetoPrincipal();
    switch (nHint) {
    case eHintAntesEliminar:
        // Lets go of the object before it, or an object that contains it, is deleted. The kind is
        // kept, and with it the columns.
        if (bDeLaFamilia && (pObjeto == m_pMapObjeto || m_pMapObjeto->EsDescendienteDe(pObjeto)))
            SetMapObjeto(nullptr, m_eTipo);
        break;
    case eHintModificado:                                    // pasting or a setter may have created or moved sub-objects
        if (GetFilas() != m_filasAvisadas)
            Reinicia();
        else if (rowCount() > 0)                             // cells also show data of other objects
            emit dataChanged(index(0, 0), index(rowCount() - 1, columnCount() - 1));
        break;
    case eHintInsertado:
    case eHintEliminado:
    case eHintOrdenFisico:
    case eHintDeshechoObjeto:
    case eHintDeshechoProyecto:
    case eHintHistoricos:
        // Notices from the same main object always reset the list, as cells or order may differ
        // though the rows look alike. Others do so only if the rows have changed, which spares the
        // selection.
        if (bDeLaFamilia || GetFilas() != m_filasAvisadas || (nHint == eHintHistoricos && m_eTipo == EMITipoMapObjeto::Historico))
            Reinicia();
        break;
    }
}

// --- Entries of menus and toolbars ---------------------------------------------------------------------------------------

VCOrdenFisicoLanzadoresActionModel::VCOrdenFisicoLanzadoresActionModel(QObject *pParent) : VCOrdenFisicoModel(pParent)
{
    SetMapObjeto(nullptr, EMITipoMapObjeto::LanzadorAction);
}

QVariant VCOrdenFisicoLanzadoresActionModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pLanzador = nRole == Qt::UserRole ? GetSubobjeto(index) : nullptr;
    return pLanzador ? QVariant::fromValue(pLanzador->GetIdentificador()) : VCOrdenFisicoModel::data(index, nRole);
}
