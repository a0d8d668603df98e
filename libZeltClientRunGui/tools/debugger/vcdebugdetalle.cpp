/*
 * Shows the state of a process as rows of a tree. ResetProceso() empties the tree and rebuilds it:
 * first the origin of the data, then the table and size of a list or the fields of a record, and
 * on request the variables. Each row is created with the tree or another row as its parent, so the
 * tree owns it and the next reset deletes it. The rows hold copies of the values and don't follow
 * later changes in the process.
 */
#include "vcdebugdetalle.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/genericos.h"
#include "editviews/base/edicion.h"
#include "editviews/processes/vcdebugvariablesmodel.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QHeaderView>

VCDebugDetalle::VCDebugDetalle(QWidget *pParent) : QTreeWidget(pParent)
{
    setFrameShape(QFrame::NoFrame);
    setRootIsDecorated(false);
    setUniformRowHeights(true);
    setColumnCount(3);
    setHeaderHidden(true);
    header()->setStretchLastSection(false);
    // This call sets the mode of all columns, so the exception for column 0 has to come after it.
    header()->setSectionResizeMode(QHeaderView::Stretch);
    header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
}

QTreeWidgetItem *VCDebugDetalle::AddSeparador(QTreeWidget *pArbol)
{
    auto *pFila = new QTreeWidgetItem(pArbol);
    // Without flags the empty row can't be selected or focused.
    pFila->setFlags(Qt::NoItemFlags);
    return pFila;
}

void VCDebugDetalle::AddCabecera(QStringList const &aszTextos)
{
    AddSeparador(this);
    auto *pFila = new QTreeWidgetItem(this, aszTextos);
    QFont fuente = FilasSelector::Fuente(true);
    fuente.setUnderline(true);
    for (int n = 0; n < aszTextos.size(); n++)
        pFila->setFont(n, fuente);
}

void VCDebugDetalle::addItemTablaToProceso(VCMapObjeto const *pTabla)
{
    auto *pFila = new QTreeWidgetItem(this, {tr("Tabla"), pTabla ? pTabla->GetIdentificador().GetTexto() : QString()});
    pFila->setFont(1, FilasSelector::Fuente(true));
    pFila->setIcon(1, GetIconoTipo(EMITipoMapObjeto::Tabla));
}

// A null process just leaves the tree empty. The cast to a list is tried first, so a list shows
// its table and count whatever its origin is. A process that is neither a list nor at a record
// gets only its origin and, if asked for, its variables.
void VCDebugDetalle::ResetProceso(VCProcesador *pProcesador, bool bVariables)
{
    clear();
    if (!pProcesador)
        return;
    new QTreeWidgetItem(this, {tr("Origen"), GetDescripcionOrigenDeDatos(pProcesador->m_eOrigen)});
    if (auto const *pLista = qobject_cast<VCProcesadorLista *>(pProcesador))
        SetInfoLista(pLista->GetMapTabla(), pLista->GetTabladir().GetCuenta());
    else if (pProcesador->m_eOrigen == EMIOrigenDeDatos::Ficha)
        SetInfoFicha(pProcesador->GetFicha());
    if (bVariables)
        AddVariables(pProcesador->m_pRunVariables.get());
}

void VCDebugDetalle::SetInfoLista(VCMapObjeto const *pTabla, unsigned int nFichas)
{
    addItemTablaToProceso(pTabla);
    new QTreeWidgetItem(this, {tr("Número de fichas"), QString::number(nFichas)});
}

// Adds nothing if there is no record, so only the origin remains visible.
void VCDebugDetalle::SetInfoFicha(VCFicha *pFicha)
{
    VCRegistro const *pRegistro = pFicha ? pFicha->m_pRegistro : nullptr;
    if (!pRegistro)
        return;
    // The buffer and the object fields are checked separately, so a record in which only an object
    // field was changed also counts as modified.
    const bool bModificada = !pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) || pRegistro->IsModifiedAlgunCampoObjeto();
    addItemTablaToProceso(pRegistro->GetMapTabla());
    // Record number 0 means that the record hasn't been saved yet, and a text is shown in its
    // place.
    new QTreeWidgetItem(this, {tr("Dirección"), pRegistro->m_nDir ? QString::number(pRegistro->m_nDir) : tr("No está dada de alta")});
    new QTreeWidgetItem(this, {tr("Modificada"), bModificada ? tr("Sí") : tr("No")});
    AddCabecera({tr("Campos"), tr("Dato actual"), tr("Dato anterior")});
    for (int n = 0; n < NumeroCampos(pRegistro->GetMapTabla()); n++)
        AddCampo(pFicha, n);
}

// The old value is read only if the field has changed. A field that went from 5 to 8 shows a red 8
// and then 5, while an unchanged 5 shows 5 and a blank third column.
void VCDebugDetalle::AddCampo(VCFicha *pFicha, int nCampo)
{
    VCMapObjeto const *pCampo = GetCampo(pFicha->m_pRegistro->GetMapTabla(), nCampo);
    VCDato actual, anterior {QString()};
    pFicha->GetCampo(nCampo, actual);
    const bool bCambiado = pFicha->HaCambiado(nCampo);
    if (bCambiado)
        pFicha->m_pRegistro->GetOldCampo(nCampo, anterior);
    auto *pFila = new QTreeWidgetItem(this, {pCampo->GetIdentificador().GetTexto(), actual.GetTexto(), anterior.GetTexto()});
    QString szIcono;
    GetMimeSourceIcosTipoCampo(GetTipoCampo(pCampo), szIcono);
    pFila->setIcon(0, FilasSelector::Icono(szIcono));
    // Both value columns share the remaining width, so a long value may be cut off and the tooltip
    // shows all of it.
    for (const int nColumna : {1, 2})
        pFila->setToolTip(nColumna, pFila->text(nColumna));
    if (bCambiado)
        pFila->setForeground(1, Qt::red);
}

// Calls itself with each copied row as the new parent, so the tree gets the same nesting as the
// model, and stops where a row has no children. Children are asked for under the identifier
// column, and the value is read from its sibling in the same row.
static void CopiaFilasDeVariables(VCDebugVariablesModel const &variables, QModelIndex const &padre, QTreeWidgetItem *pPadre)
{
    for (int n = 0; n < variables.rowCount(padre); n++) {
        const QModelIndex fila = variables.index(n, VCDebugVariablesModel::eColIdentificador, padre);
        const QString szValor = fila.siblingAtColumn(VCDebugVariablesModel::eColValor).data().toString();
        auto *pFila = new QTreeWidgetItem(pPadre, {fila.data().toString(), szValor});
        pFila->setData(0, Qt::DecorationRole, fila.data(Qt::DecorationRole));
        CopiaFilasDeVariables(variables, fila, pFila);
    }
}

void VCDebugDetalle::AddVariables(VCRunVariables *pVariables)
{
    // The model lives only during this call, which is why its rows are copied into the tree.
    VCDebugVariablesModel variables;
    variables.setRunVariables(pVariables);
    if (variables.rowCount() > 0)
        AddCabecera({tr("Variables"), tr("Dato")});
    // The top level hangs from the invisible root, next to the rows of the process, so variables
    // and fields share the same three columns.
    CopiaFilasDeVariables(variables, QModelIndex(), invisibleRootItem());
    // Comes last, because it only opens rows that already exist. The top level has no expand
    // arrows, so nested variables would otherwise stay hidden.
    expandAll();
}
