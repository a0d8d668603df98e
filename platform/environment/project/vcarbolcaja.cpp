/*
 * Common part of the trees that show the current box. Derived classes supply the model and
 * translate between rows and objects; this one handles selection, focus, notices and the editing
 * commands. When the box changes, OnCaja() notes the new ID and hands the box over; as the model
 * resets, GuardaEstado() files the tree's state under the old ID and PonEstado() brings back that
 * of the new one. Commands start from GetSeleccion(), which reduces the selected rows to folders
 * and main objects without overlaps. Changes go through CreaObjetos() and BorraObjetos(), so that
 * they can be undone.
 */
#include "vcarbolcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "editviews/clipboard/vcmimedatamap.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "frame/mensajes.h"
#include "frame/vcsolucionabierta.h"
#include "objetosproyecto.h"
#include "vcdelegadonombre.h"
#include <QApplication>
#include <QClipboard>
#include <QContextMenuEvent>
#include <QHeaderView>
#include <QMessageBox>

void VCArbolCaja::Init(QAbstractItemModel *pModel)
{
    // Comes before the connections below: setModel() also creates the selection model that they
    // use.
    setModel(pModel);
    setFrameShape(QFrame::NoFrame);
    setUniformRowHeights(true);
    setSelectionMode(ExtendedSelection);
    setEditTriggers(NoEditTriggers);
    setItemDelegate(new VCDelegadoNombre(this));
    setColumnWidth(0, 200);
    header()->setHighlightSections(false);
    connect(pModel, &QAbstractItemModel::modelAboutToBeReset, this, &VCArbolCaja::GuardaEstado);
    // The view connected its own reset to this signal in setModel(), so it runs first. The other
    // way round it would wipe out what PonEstado() restores.
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCArbolCaja::PonEstado);
    // Keeps identifiers and not pointers, because an undo may replace the objects. A model reset
    // clears the selection without this signal, so m_elegidos still has the old one when
    // PonEstado() needs it.
    connect(selectionModel(), &QItemSelectionModel::selectionChanged, this, [this] {
        m_elegidos.clear();
        for (VCMapObjeto const *pObjeto : GetSeleccion().objetos)
            m_elegidos.append(GetIdTotal(pObjeto));
        m_ventana.ActualizaComandos();
    });
    connect(this, &QTreeView::activated, this, [this](QModelIndex const &index) { m_ventana.AbreObjeto(GetObjeto(index)); });
    connect(&m_ventana, &VCVentanaEntorno::cajaActualCambiada, this, &VCArbolCaja::OnCaja);
    connect(&m_ventana, &VCVentanaEntorno::localizarPedido, this, [this](VCMapObjeto *pObjeto) { Elige(Localiza(pObjeto)); });
}

void VCArbolCaja::OnCaja(VCMapCaja *pCaja)
{
    // m_szCaja keeps the old ID for now. On a change from A to B, GuardaEstado() still has to save
    // under A; PonEstado() then moves on to B.
    m_szCajaSiguiente = pCaja ? pCaja->m_szID : QString();
    SetCaja(pCaja);
}

void VCArbolCaja::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    // For other notices p1 isn't looked at, as it may be something else. Objects inside another
    // are skipped too: the trees are told of main objects only.
    VCMapObjeto *pObjeto = nHint == eHintInsertado || nHint == eHintAntesEliminar ? GetObjetoAviso(p1) : nullptr;
    if (!pObjeto || pObjeto->GetObjetoPadre())
        return;
    if (nHint == eHintInsertado)
        OnCreado(pObjeto);
    else
        OnAntesBorrar(pObjeto);
}

// --- The current row -----------------------------------------------------------------------------------------------------

void VCArbolCaja::Elige(QModelIndex const &index)
{
    // Comes up when this tree has no row for the object to be located. The current row then stays
    // as it is.
    if (!index.isValid())
        return;
    // Not the view's setCurrentIndex(): what it selects depends on the keys pressed.
    selectionModel()->setCurrentIndex(index, QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    scrollTo(index);
}

// Both trees move their row when an object is located, but only the one with the focus may change
// the window's current object. OnFilaActual() is called in either case.
void VCArbolCaja::AnunciaObjeto()
{
    OnFilaActual();
    if (m_ventana.TieneFoco(this) && currentIndex().isValid())
        m_ventana.SetObjetoActual(GetObjeto(currentIndex()));
}

void VCArbolCaja::currentChanged(QModelIndex const &actual, QModelIndex const &anterior)
{
    VCTreeView::currentChanged(actual, anterior);
    AnunciaObjeto();
}

// Makes the current row's object current, but not if a menu or a dialog returns the focus:
// another object may have become current meanwhile.
void VCArbolCaja::focusInEvent(QFocusEvent *pEvento)
{
    VCTreeView::focusInEvent(pEvento);
    if (pEvento->reason() != Qt::PopupFocusReason && pEvento->reason() != Qt::ActiveWindowFocusReason
        && pEvento->reason() != Qt::MenuBarFocusReason)
        AnunciaObjeto();
}

void VCArbolCaja::contextMenuEvent(QContextMenuEvent *pEvento)
{
    m_ventana.MuestraMenu(VCComando::eEnArbol, pEvento->globalPos());
}

// --- State of the tree ---------------------------------------------------------------------------------------------------

void VCArbolCaja::GuardaEstado()
{
    // Saving an empty tree would replace the state of the box, and there would be no open branches
    // left to restore.
    if (model()->rowCount() > 0)                         // otherwise it was emptied for an undo
        m_estados.insert(m_szCaja, GetEstado());
}

void VCArbolCaja::PonEstado()
{
    // With the same box, as after an undo, the selection is restored; with another one it is
    // dropped. The copy is needed because select() below changes m_elegidos through
    // selectionChanged while the loop runs.
    const QList<VCIdentificadorTotal> elegidos = m_szCaja == m_szCajaSiguiente ? m_elegidos : QList<VCIdentificadorTotal>();
    m_szCaja = m_szCajaSiguiente;
    // A box not seen before has no entry and gets a default state.
    SetEstado(m_estados.value(m_szCaja));
    for (VCIdentificadorTotal const &id : elegidos) {
        // Objects that no longer exist give null and are left out. Select without Clear adds each
        // row to the ones before.
        if (VCMapObjeto *pObjeto = id.GetMapObjeto())
            selectionModel()->select(Localiza(pObjeto), QItemSelectionModel::Select | QItemSelectionModel::Rows);
    }
}

// --- Commands ------------------------------------------------------------------------------------------------------------

VCArbolCaja::Seleccion VCArbolCaja::GetSeleccion() const
{
    QList<QModelIndex> filas;
    // Rows of one range share their parent, so the search for a selected folder above is done once
    // per range.
    for (QItemSelectionRange const &tramo : selectionModel()->selection()) {
        QModelIndex padre = tramo.parent();
        // Stops at the nearest ancestor that is a selected folder. Such a folder already brings
        // its contents, so the range is left out; BorraObjetos() doesn't accept an item inside
        // another. A selected ancestor that isn't a folder doesn't count.
        while (padre.isValid() && !(GetCarpetaDeFila(padre) && selectionModel()->isSelected(padre)))
            padre = padre.parent();
        // The last two conditions don't change in the loop: they discard the whole range. Only
        // ranges that start in column 0 count, so other columns don't add their rows again. Rows 2
        // to 4 give three entries.
        for (int n = tramo.top(); n <= tramo.bottom() && !padre.isValid() && tramo.left() == 0; n++)
            filas.append(model()->index(n, 0, tramo.parent()));
    }
    // Ranges come in the order they were selected. Sorting makes the result independent of that
    // and brings equal rows together, which std::unique() needs.
    std::stable_sort(filas.begin(), filas.end());
    filas.erase(std::unique(filas.begin(), filas.end()), filas.end());
    Seleccion seleccion;
    for (QModelIndex const &fila : qAsConst(filas)) {
        // A row that is neither a folder nor a main object, such as a heading or a part of an
        // object, is left out.
        if (VCProyectoCarpeta *pCarpeta = GetCarpetaDeFila(fila))
            seleccion.carpetas.append(pCarpeta);
        else if (VCMapObjeto *pObjeto = GetObjeto(fila); pObjeto && !pObjeto->GetObjetoPadre())
            seleccion.objetos.append(pObjeto);
    }
    return seleccion;
}

bool VCArbolCaja::PuedeRenombrar() const
{
    VCMapObjeto const *pObjeto = GetObjeto(currentIndex());
    // A folder can be renamed whenever it is the current row, an object only if its identifier
    // isn't disabled.
    return pObjeto ? !pObjeto->EsIdentificadorDisabled() : GetCarpetaDeFila(currentIndex()) != nullptr;
}

void VCArbolCaja::Renombra()
{
    setFocus();
    // The name is edited in column 0, whichever column is current. Init() turned off the edit
    // triggers, and AllEditTriggers starts the editor in spite of that.
    edit(currentIndex().siblingAtColumn(0), AllEditTriggers, nullptr);
}

QList<VCMapObjeto *> VCArbolCaja::GetElegidos(bool bConCarpetas) const
{
    // GetSeleccion() leaves out what lies inside a chosen folder, so adding the folders' contents
    // repeats nothing. With object a chosen, and a folder with b and c, the result is a, b, c, or
    // just a without folders.
    const Seleccion seleccion = GetSeleccion();
    QList<VCMapObjeto *> todos = seleccion.objetos;
    for (VCProyectoCarpeta *pCarpeta : bConCarpetas ? seleccion.carpetas : QList<VCProyectoCarpeta *>())
        m_ventana.GetCajaActual()->GetAllObjetosCarpetaProyecto(pCarpeta, todos);
    return todos;
}

void VCArbolCaja::Elimina()
{
    const Seleccion seleccion = GetSeleccion();
    VCMapCaja *pCaja = m_ventana.GetCajaActual();
    // This list is for the question, which counts the contents of folders too. BorraObjetos() gets
    // the selection instead, because it opens the folders itself.
    const QList<VCMapObjeto *> todos = GetElegidos();
    // Folders without objects are deleted without a question.
    if (!todos.isEmpty()) {
        const QString szPregunta = todos.size() > 1 ? tr("¿Desea eliminar %1 objetos?").arg(todos.size())
            : tr("¿Desea eliminar el objeto %1: %2?").arg(GetNombreTipo(todos.first()->GetTipo()),
                                                          todos.first()->GetIdentificador().GetTexto());
        if (QMessageBox::question(this, tr("Eliminar"), szPregunta + GetParrafoUsuarios(todos)) != QMessageBox::Yes)
            return;
    }
    if (!todos.isEmpty() || !seleccion.carpetas.isEmpty())
        BorraObjetos(m_ventana, pCaja, seleccion.objetos, seleccion.carpetas, VCUndoCommandProyecto::eBorrar);
    if (!selectionModel()->hasSelection())
        Elige(currentIndex());                               // selects the neighbour
}

bool VCArbolCaja::IsCopiarEnabled() const
{
    const Seleccion seleccion = GetSeleccion();
    return !seleccion.objetos.isEmpty() || !seleccion.carpetas.isEmpty();
}

static bool CopiaSeleccion(QList<VCMapObjeto *> const &objetos, QList<VCProyectoCarpeta *> const &carpetas, VCMapCaja *pCaja)
{
    if (GetPortaPapeles()->CopiarFrom(objetos, carpetas, pCaja))
        return true;
    Avisa(VCArbolCaja::tr("Son demasiados objetos para copiarlos de una vez."));
    return false;
}

void VCArbolCaja::Copiar()
{
    const Seleccion seleccion = GetSeleccion();
    CopiaSeleccion(seleccion.objetos, seleccion.carpetas, m_ventana.GetCajaActual());
}

void VCArbolCaja::Cortar()
{
    VCMapCaja *pCaja = m_ventana.GetCajaActual();
    // Cutting changes the box, so it must be locked, which Copiar() doesn't need.
    if (!m_ventana.GetSolucion().Bloquea(pCaja) || !IsCopiarEnabled())
        return;
    const Seleccion seleccion = GetSeleccion();
    // Includes the objects inside the chosen folders. The question appears only if something uses
    // them.
    const QString szUsuarios = GetParrafoUsuarios(GetElegidos());
    if (!szUsuarios.isEmpty()
        && QMessageBox::question(this, tr("Cortar"), tr("¿Desea cortar lo elegido? Quienes lo usan no encontrarán lo que se pegue en otro proyecto.")
                                                         + szUsuarios) != QMessageBox::Yes)
        return;
    // If the copy fails nothing is deleted, since the objects would then be neither in the box nor
    // on the clipboard.
    if (CopiaSeleccion(seleccion.objetos, seleccion.carpetas, pCaja))
        BorraObjetos(m_ventana, pCaja, seleccion.objetos, seleccion.carpetas, VCUndoCommandProyecto::eCortar);
}

// Also true if the box isn't locked: Pegar() locks it.
bool VCArbolCaja::IsPegarEnabled() const
{
    VCMapCaja *pCaja = m_ventana.GetCajaActual();
    const VCMimeDataMap datos(QApplication::clipboard()->mimeData());
    // Filled with the kinds of the copied objects. If there are none, the folder data decides: its
    // count alone takes 2 bytes, so a longer one has at least one folder.
    QList<EMITipoMapObjeto> tipos;
    // Without objects there may still be empty folders: then the data contains more than their number.
    if (!datos.GetTiposMapObjetos(tipos))
        return pCaja && datos.data(VCMimeDataMap::GetMimeType(VCMimeDataMap::eCarpetas)).size() > int(sizeof(quint16));
    // A single kind that the box can't hold, or that can't be created by hand, disables the
    // command for the whole clipboard.
    return pCaja && std::all_of(tipos.cbegin(), tipos.cend(), [pCaja](EMITipoMapObjeto eTipo) {
        return pCaja->EsTipoValidoParaContenerlo(eTipo) && !VCMapObjeto::ImpedirAltaManual(eTipo);
    });
}

void VCArbolCaja::Pegar(bool bRenombrar)
{
    VCMapCaja *pCaja = m_ventana.GetCajaActual();
    if (!m_ventana.GetSolucion().Bloquea(pCaja))
        return;
    OnFilaActual();
    // The target is the current folder or, if an object is current, the folder that holds it. With
    // no current item it is the root folder of the box.
    VCProyectoItem *pActual = pCaja->m_pItemProyectoActual ? pCaja->m_pItemProyectoActual.data() : &pCaja->m_carpetaProyecto;
    auto *pCarpeta = pActual->EsCarpeta() ? static_cast<VCProyectoCarpeta *>(pActual) : pActual->m_pParent;
    const QList<VCMapObjeto *> pegados = CreaObjetos(m_ventana, pCaja, [&] {
        QList<VCMapObjeto *> objetos;
        GetPortaPapeles()->PegarTo(pCaja, -1, &objetos, pCarpeta, nullptr, bRenombrar);
        return objetos;
    }, VCUndoCommandProyecto::ePegar);
    // Also the case when only folders were pasted: CreaObjetos() has already made the undo step
    // and told the trees, and there is no object to locate.
    if (pegados.isEmpty())
        return;
    m_ventana.Localiza(pegados.last());
    QStringList aszPerdidos;
    for (VCMapObjeto const *pPegado : pegados) {
        // Looks for scripts that the pasted objects use and this box can't see. It only prepares a
        // warning; the objects stay pasted.
        for (QString const &szScript : GetScriptsPerdidosEn(pPegado, pCaja)) {
            aszPerdidos.append(Drafton::tr("%1 usa %2, que no se ve desde el proyecto %3.")
                                   .arg(pPegado->GetIdentificador().GetTexto(), szScript, pCaja->m_szNombre));
        }
    }
    // Shows ten lines at most: of 25 lost scripts, the first ten are named.
    if (!aszPerdidos.isEmpty())
        Avisa(aszPerdidos.mid(0, 10).join(QLatin1Char('\n')));
}
