/*
 * Fills the inspection panels from the stopped processor and empties them when the stop ends.
 * LlenaPaneles() runs once for each stop, after onStopDebug() has set the processors; the methods
 * it calls only add rows, so they rely on VaciaPaneles() having emptied the lists at the end of
 * the stop before. Selecting a row, by the user or from code, runs the matching
 * onCurrent...Changed() method, which looks the data up again and fills the details. Global
 * variables take another path: they are read when their dock becomes visible.
 */
#include "vcdebuggerprocesos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "editviews/processes/vcdebugvariablesmodel.h"
#include "editviews/processes/vclineasprocesomodel.h"
#include "processes/procesadorclient.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vcprocesador.h"
#include "session/vcmainsucursalrun.h"
#include "session/vcrunvariablesglobalesclient.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "vcdebugdetalle.h"

// Type of the rows for baskets in the objects panel. onCurrentObjetoChanged() uses it to tell them
// from objects in memory.
static constexpr int nFilaDeCesta = QTreeWidgetItem::UserType;

void VCDebuggerProcesos::LlenaPaneles(bool bReset)
{
    // Must come before the lists are filled, since AddFilaConNombre() selects the row with the
    // remembered name. Names from another run would select a row the user never picked there. The
    // stack has no remembered row: it starts at the top each time.
    if (bReset)
        m_fichas.szElegida = m_objetos.szElegida = QString();
    m_pModeloVariablesLocales->setRunVariables(m_pProcesadorPrincipal->m_pRunVariables.get());
    m_pViewVariablesLocales->expandAll();
    ResetStackWindow();
    ResetTransaccionWindow();
    ResetFichasMemoria();
    ResetObjetosWindow();
}

void VCDebuggerProcesos::VaciaPaneles()
{
    for (Panel *pPanel : {&m_stack, &m_fichas, &m_objetos}) {
        // Clearing a list changes its selection, which would run the panel's handler in the middle
        // of the cleanup. The handler could fill the details again or overwrite szElegida, which
        // has to last until the next stop.
        const QSignalBlocker silencio(pPanel->pLista);
        pPanel->pLista->clear();
        pPanel->pDetalle->clear();
    }
    m_aStack.clear();
    m_pTreeTransaccion->clear();
    // The processor owns these variables, so the models let go of them before the process goes on.
    m_pModeloVariablesLocales->setRunVariables(nullptr);
    m_pModeloVariablesGlobales->setRunVariables(nullptr);
}

// Only called when the panel becomes visible, because each variable that the server stores needs a request.
void VCDebuggerProcesos::ResetVariablesGlobales()
{
    QList<VCRunVariables *> conjuntos;
    // The dock can also become visible outside a stop, for example while the settings are loaded.
    // The list of sets is then empty, and the model is emptied with it.
    if (VCMainSucursalRun *pSucursal = m_bParado && m_pProcesadorPrincipal ? ProcesadorClient_GetSucursal(m_pProcesadorPrincipal) : nullptr)
        pSucursal->GetRaiz()->GetAllRunVariables(conjuntos);
    // The cast isn't checked at run time: each set found under the root must be a
    // VCRunVariablesGlobalesClient. The values are read before the model gets the sets.
    for (VCRunVariables *pConjunto : qAsConst(conjuntos))
        static_cast<VCRunVariablesGlobalesClient *>(pConjunto)->LeeTodas();
    m_pModeloVariablesGlobales->setRunVariables(conjuntos);
    m_pViewVariablesGlobales->expandAll();
}

void VCDebuggerProcesos::ResetTransaccionWindow()
{
    const unsigned int nTransaccion = m_pProcesadorPrincipal->m_nTransaccion;
    // A number of 0 means that there is no transaction, and the panel stays empty.
    if (!nTransaccion)
        return;
    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(m_pProcesadorPrincipal);
    const unsigned int nOperaciones = pSucursal ? pSucursal->GetNumeroDataOperacionesTransaccion(nTransaccion) : 0;
    new QTreeWidgetItem(m_pTreeTransaccion, {tr("Número de Transacción"), QString::number(nTransaccion)});
    new QTreeWidgetItem(m_pTreeTransaccion, {tr("Descripción"), m_pProcesadorPrincipal->m_szTitulo});
    new QTreeWidgetItem(m_pTreeTransaccion, {tr("% realizado"), QString::number(m_pProcesadorPrincipal->m_nPorcentaje)});
    new QTreeWidgetItem(m_pTreeTransaccion, {tr("Operaciones"), QString::number(nOperaciones)});
}

// --- Stack -------------------------------------------------------------------------------------------------------------

void VCDebuggerProcesos::ResetStackWindow()
{
    // Goes from the stopped processor up through its callers, so the innermost one is in row 0.
    for (VCProcesador *pProcesador = m_pProcesador; pProcesador; pProcesador = pProcesador->m_pProcesadorPadre) {
        auto *pFila = new QTreeWidgetItem(m_stack.pLista);
        if (VCMapObjeto const *pInstr = pProcesador->m_pMOInstruccionActual) {
            pFila->setText(0, VCLineasProcesoModel::GetTextoLinea(pInstr));
            pFila->setIcon(0, VCLineasProcesoModel::GetIconoLinea(pInstr));
        }
        // Added even if the processor has no current instruction and its row is blank, because
        // onCurrentStackChanged() uses the row number as the index in this list.
        m_aStack.append(pProcesador);
    }
    if (VCProcesador *pSalida = m_pProcesadorPrincipal->m_pProcesadorSalida.get()) {
        using R = VCGestorRecursos;
        VCDebugDetalle::AddSeparador(m_stack.pLista)->setBackground(0, QColor(VCLineasProcesoModel::ColorMargen));
        auto *pFila = new QTreeWidgetItem(m_stack.pLista, {tr("Salida")});
        pFila->setIcon(0, GetGestorRecursos()->GetIcono(pSalida->m_eOrigen == EMIOrigenDeDatos::Ficha ? R::tg_fichasalida : R::tg_listasalida));
        // The null stands for the separator's row. With two processors and an output, the rows are
        // 0 and 1, the separator 2 and the output 3, and m_aStack has four entries in the same
        // order.
        m_aStack << nullptr << pSalida;
    }
    // This runs onCurrentStackChanged(), so it has to wait until m_aStack is complete.
    m_stack.pLista->setCurrentItem(m_stack.pLista->topLevelItem(0));
}

void VCDebuggerProcesos::onCurrentStackChanged()
{
    // value() gives null for row -1, when nothing is current, and for the separator. A processor
    // deleted during the stop is null too. ResetProceso() then just clears the details.
    m_stack.pDetalle->ResetProceso(m_aStack.value(m_stack.pLista->currentIndex().row()), false);
}

// --- Named objects of the process. Rows only have the names: an event can replace an object during the stop --------------

static void AddFilaConNombre(QTreeWidget *pLista, QStringList const &aszTextos, EMITipoMapObjeto eIcono, QString const &szElegida,
                             int nTipoFila = QTreeWidgetItem::Type)
{
    auto *pFila = new QTreeWidgetItem(pLista, aszTextos, nTipoFila);
    pFila->setIcon(0, GetIconoTipo(eIcono));
    // Selecting the row runs the panel's handler, which shows the details of the user's last pick
    // again. If no name matches, no row is selected here.
    if (aszTextos.first() == szElegida)
        pLista->setCurrentItem(pFila);
}

void VCDebuggerProcesos::ResetFichasMemoria()
{
    for (auto it = m_pProcesadorPrincipal->GetIteratorFichasMemoria(); it.hasNext();) {
        // next() has to come before key(): key() then gives the name of the entry just passed.
        const QString szTabla = it.next().value()->m_pRegistro->GetMapTabla()->GetIdentificador().GetTexto();
        AddFilaConNombre(m_fichas.pLista, {it.key(), szTabla}, EMITipoMapObjeto::Tabla, m_fichas.szElegida);
    }
}

void VCDebuggerProcesos::onCurrentFichaMemoriaChanged()
{
    QTreeWidgetItem const *pFila = m_fichas.pLista->currentItem();
    // There is no current row when the selection has been cleared, and the remembered name must
    // survive that.
    if (!pFila || !m_pProcesadorPrincipal)
        return;
    m_fichas.szElegida = pFila->text(0);
    // SetInfoFicha() only adds rows, so those of the previous record have to go first.
    m_fichas.pDetalle->clear();
    m_fichas.pDetalle->SetInfoFicha(m_pProcesadorPrincipal->GetFichaMemoria(m_fichas.szElegida));
}

// Shows the objects in memory and the local baskets.
void VCDebuggerProcesos::ResetObjetosWindow()
{
    const auto anade = [this](QString const &szNombre, EMITipoMapObjeto eTipo, QString const &szDe, int nTipoFila) {
        const QString szObjeto = QStringLiteral("%1 %2").arg(GetNombreTipo(eTipo), szDe);
        AddFilaConNombre(m_objetos.pLista, {szNombre, szObjeto}, eTipo, m_objetos.szElegida, nTipoFila);
    };
    for (auto it = m_pProcesadorPrincipal->GetIteratorObjetosMemoria(); it.hasNext();) {
        // An entry without a main object has no type or identifier to show, so it gets no row.
        if (VCMapObjeto const *pObjeto = it.next().value()->m_pMOMain)
            anade(it.key(), pObjeto->GetTipo(), pObjeto->GetIdentificador().GetTexto(), QTreeWidgetItem::Type);
    }
    for (QString const &szCesta : m_pProcesadorPrincipal->GetNombresCestasLocales()) {
        VCIdentificadorRef tabla;
        // Called for its second argument, which receives the identifier of the basket's table.
        m_pProcesadorPrincipal->GetCestaLocal(szCesta, tabla);
        anade(szCesta, EMITipoMapObjeto::Cesta, tabla.ObtenerIDLegible(), nFilaDeCesta);
    }
}

void VCDebuggerProcesos::onCurrentObjetoChanged()
{
    QTreeWidgetItem const *pFila = m_objetos.pLista->currentItem();
    if (!pFila || !m_pProcesadorPrincipal)
        return;
    m_objetos.szElegida = pFila->text(0);
    // The type of the row decides where the name is looked up: among the objects in memory or
    // among the local baskets. ResetProceso() clears the details itself, while the basket needs
    // the clear() below.
    if (pFila->type() != nFilaDeCesta)
        return m_objetos.pDetalle->ResetProceso(m_pProcesadorPrincipal->GetObjetoMemoria(m_objetos.szElegida), true);
    m_objetos.pDetalle->clear();
    VCIdentificadorRef tabla;
    // If the basket no longer exists, the details stay empty.
    if (VCTabladir const *pCesta = m_pProcesadorPrincipal->GetCestaLocal(m_objetos.szElegida, tabla))
        m_objetos.pDetalle->SetInfoLista(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla), pCesta->GetCuenta());
}
