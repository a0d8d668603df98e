/*
 * Edits a table as a tree with cells edited in place, and offers a toolbar to add, delete and
 * print. Commands that change the table begin with EmpiezaCambio() and give up when it returns
 * false. New sub-objects go through Crea(), which wraps the work in an undo step, selects the
 * result and opens its editor. Links take two stages: a button fills a popup list of tables, and
 * choosing an entry there creates the field. MuestraActual() matches the buttons to the current
 * row.
 */
#include "vcmaptablaeditview.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "browse/pickers/vcdlgenumselect.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "listadotabla.h"
#include "model/values/vcenumlist.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "vcceldastreeview.h"
#include "vcmaptablamodel.h"
#include <QMessageBox>
#include <QTreeWidget>

VCMapTablaEditView::VCMapTablaEditView(VCMapObjeto *pTabla, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoTreeEditView(pTabla, new VCCeldasTreeView, new VCMapTablaModel, pParent, flags)
{
    // Cell edits then land on the same stack as the commands of this view.
    GetModel()->m_pUndoStack = m_pUndoStack;
    m_pTreeView->setSelectionMode(QAbstractItemView::ExtendedSelection);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &VCMapTablaEditView::onItemActivado);
    // The action pointers have no initial value and MuestraActual() uses them, so they are set
    // before Reset() is called.
    createActionsAndToolbar();
    Reset();
    // Reset() adjusts the other columns each time, but the name column gets its width just here,
    // once the contents are loaded.
    GetCeldas()->AjustaColumna(VCMapTablaModel::eColNombre, 14);
}

// The casts here and in GetModel() hold because the constructor passes exactly these two types to
// the base class.
VCCeldasTreeView *VCMapTablaEditView::GetCeldas() const
{
    return static_cast<VCCeldasTreeView *>(m_pTreeView);
}

VCMapTablaModel *VCMapTablaEditView::GetModel() const
{
    return static_cast<VCMapTablaModel *>(m_pModeloObjetos);
}

void VCMapTablaEditView::createActionsAndToolbar()
{
    using R = VCGestorRecursos;
    using T = EMITipoMapObjeto;
    using V = VCMapTablaEditView;
    // Binds a button to a slot without arguments, so that each line below names just the icon, the
    // text and the slot.
    const auto anade = [this](QIcon const &icono, QString const &szTexto, void (V::*pSlot)()) {
        return AddAccion(icono, szTexto, [this, pSlot] { (this->*pSlot)(); });
    };
    const auto enlace = [](EMITipoCampoPuntero eEnlace) {
        QString szPath;
        GetMimeSourceIcosTipoCampoPuntero(eEnlace, szPath);
        return FilasSelector::Icono(szPath);
    };
    CreaToolbar(tr("Tablas"), "TbarTablas");
    m_pActNuevoCampo = anade(GetIconoTipo(T::Campo), tr("Nuevo campo"), &V::onNuevoCampo);
    // The scope includes child widgets, so the shortcut also works while a cell editor has the
    // focus.
    m_pActNuevoCampo->SetShortcut(QKeySequence::New, Qt::WidgetWithChildrenShortcut, true);
    m_pActEnlaceMaestro = anade(enlace(EMITipoCampoPuntero::Maestro), tr("Nuevo enlace a maestro"), &V::onNuevoEnlaceMaestro);
    m_pActEnlaceEstatica = anade(enlace(EMITipoCampoPuntero::Estatica), tr("Nuevo enlace a estatica"), &V::onNuevoEnlaceEstatica);
    m_pActNuevoIndice = anade(GetIconoTipo(T::Indice), tr("Nuevo índice"), &V::onNuevoIndice);
    m_pActIndiceDelCampo = anade(GetIconoTipo(T::Indice), tr("Nuevo índice del campo"), &V::onNuevoIndiceDelCampo);
    m_pActActualizacion = anade(GetIconoTipo(T::Actualizacion), tr("Nueva actualización"), &V::onNuevoActualizacion);
    m_pActActualizacion->setToolTip(tr("Nueva actualización de un total del maestro (elija antes el campo que enlaza con él)"));
    m_pActNuevoTrigger = anade(GetIconoTipo(T::Trigger), tr("Nuevo trigger"), &V::onNuevoTrigger);
    AddSeparador();
    m_pActBorrar = anade(GetGestorRecursos()->GetIcono(R::tg_delete), tr("Borrar subobjeto"), &V::onDeleteObjetoSelect);
    // The scope is the widget alone, so that Delete remains a text key inside a cell editor. While
    // that editor is untouched, VCCeldasTreeView finds this action by its shortcut and triggers
    // it.
    m_pActBorrar->SetShortcut(QKeySequence::Delete, Qt::WidgetShortcut, true);
    AddSeparador();
    anade(GetGestorRecursos()->GetIcono(R::tg_imprimir), tr("Imprimir"), &V::onPrint);
    anade(GetGestorRecursos()->GetIcono(R::tg_print_pdf), tr("Imprimir a fichero pdf"), &V::onExportToPDF);
    // Comes last because the popups need both the toolbar and their actions.
    CreaListaEnlaces(m_pActEnlaceMaestro, &V::onInsertaCampoPunteroMaestro);
    CreaListaEnlaces(m_pActEnlaceEstatica, &V::onInsertaCampoPunteroEstatica);
}

void VCMapTablaEditView::Reset()
{
    // The base class goes first, so that the widths are measured on the new contents. With digits
    // 8 pixels wide, the length column never gets less than 7 * 8 = 56 pixels.
    VCMapObjetoTreeEditView::Reset();
    GetCeldas()->AjustaColumna(VCMapTablaModel::eColIdentificador, 16);
    GetCeldas()->AjustaColumna(VCMapTablaModel::eColTipo, 15);
    GetCeldas()->AjustaColumna(VCMapTablaModel::eColLongitud, 7);
}

void VCMapTablaEditView::SetSoloLectura(bool bSoloLectura)
{
    // Takes away or restores the triggers that open cell editors; the buttons follow EsEditable()
    // in MuestraActual().
    GetCeldas()->SetSoloLectura(bSoloLectura);
    VCMapObjetoTreeEditView::SetSoloLectura(bSoloLectura);
}

// --- The current row -----------------------------------------------------------------------------------------------------

static bool EsCampoConIndicePosible(VCMapObjeto const *pObjeto)
{
    // The order counts: first null, then the kind, and GetTipoCampo() is asked just about a field.
    return pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Campo && EsCampoIndexable(GetTipoCampo(pObjeto));
}

static bool EsCampoConActualizacionPosible(VCMapObjeto const *pObjeto)
{
    if (!pObjeto || pObjeto->GetTipo() != EMITipoMapObjeto::Campo)
        return false;
    // An update needs a link it can follow to another record: to a master, an IndirectoReal one,
    // or a sibling in the direction Siguiente. A sibling link in another direction, a static link
    // or a plain field gives false.
    const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pObjeto);
    return eEnlace == EMITipoCampoPuntero::Maestro || eEnlace == EMITipoCampoPuntero::IndirectoReal
        || (eEnlace == EMITipoCampoPuntero::Hermano && GetDireccionHermanoCampo(pObjeto) == EMIDireccionHermanoCampo::Siguiente);
}

void VCMapTablaEditView::MuestraActual()
{
    VCMapObjeto const *pObjeto = GetObjetoActual();
    const bool bEditable = EsEditable();
    // These need no particular row, so they depend on EsEditable() alone.
    for (QAction *pAction : {m_pActNuevoCampo, m_pActEnlaceMaestro, m_pActEnlaceEstatica, m_pActNuevoIndice, m_pActNuevoTrigger})
        pAction->setEnabled(bEditable);
    m_pActIndiceDelCampo->setEnabled(bEditable && EsCampoConIndicePosible(pObjeto));
    // A field takes one update from here: once GetActualizacionDelCampo() finds one, the button is
    // off.
    m_pActActualizacion->setEnabled(bEditable && EsCampoConActualizacionPosible(pObjeto)
                                    && !GetActualizacionDelCampo(m_pMapObjeto, pObjeto));
    // The table itself can be the current object, but it is not deleted from its own editor;
    // neither are automatic sub-objects.
    m_pActBorrar->setEnabled(bEditable && pObjeto != m_pMapObjeto && !pObjeto->EsObjetoAuto());
}

void VCMapTablaEditView::onItemActivado(QModelIndex const &index)
{
    // Activating a folder or an ordinary sub-object does nothing; just the kinds that
    // EsSubObjetoVIP() accepts ask for their properties.
    VCMapObjeto *pObjeto = GetModel()->GetMapObjeto(index);
    if (pObjeto && pObjeto->EsSubObjetoVIP())
        emit objetoPropiedades(pObjeto);
}

// --- New sub-objects -----------------------------------------------------------------------------------------------------

// Creates a sub-object in an undo step with the action's text, selects it, and opens the editor of its cell.
VCMapObjeto *VCMapTablaEditView::Crea(QAction const *pAction, std::function<VCMapObjeto *()> const &crea)
{
    if (!EmpiezaCambio())
        return nullptr;
    // The step stays open until the function returns, so it covers whatever crea() does, including
    // index parts and renewed histories.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, pAction));
    VCMapObjeto *pNuevo = crea();
    // The selection comes first, because EditaActual() works on the current cell. When crea()
    // returns null, no editor opens.
    SelectMapObjeto(pNuevo);
    if (pNuevo)
        GetCeldas()->EditaActual();
    return pNuevo;
}

void VCMapTablaEditView::onNuevoCampo()
{
    Crea(m_pActNuevoCampo, [this] { return GetModel()->newCampo(EMITipoCampo::Alfa256); });
}

void VCMapTablaEditView::onNuevoIndice()
{
    Crea(m_pActNuevoIndice, [this] { return GetModel()->newIndice(EMITipoIndice::AceptaRepetidas); });
}

void VCMapTablaEditView::onNuevoIndiceDelCampo()
{
    Crea(m_pActIndiceDelCampo, [this]() -> VCMapObjeto * {
        // EmpiezaCambio() has already run by now, so the current row is read and checked afresh
        // instead of relying on the state of the button.
        VCMapObjeto const *pCampo = GetObjetoActual();
        if (!EsCampoConIndicePosible(pCampo))
            return nullptr;
        VCMapObjeto *pIndice = GetModel()->newIndice(EMITipoIndice::AceptaRepetidas);
        // The index takes over the field's identifier and names, and gets one part that covers the
        // whole field without conversion. The part refers to the field by its identifier.
        pIndice->SetIdentificadorOnly(pCampo->GetIdentificador(), true);
        pIndice->SetNombres(pCampo->GetNombres());
        SetCampoParte(CrearParteIndice(pIndice, EMIModoParteIndice::CampoCompleto, EMIConversionParteIndice::Ninguna),
                      pCampo->GetIdentificador());
        // Comes after the part is in place, so that the histories are renewed from a complete
        // index.
        if (EsCampoDeMaestro(pCampo))
            RenuevaHistoricos();
        return pIndice;
    });
}

void VCMapTablaEditView::onNuevoActualizacion()
{
    Crea(m_pActActualizacion, [this]() -> VCMapObjeto * {
        VCMapObjeto const *pCampo = GetObjetoActual();
        if (!EsCampoConActualizacionPosible(pCampo))
            return nullptr;
        // If the field already has an update, that one is returned, and Crea() selects it instead
        // of adding a second.
        VCMapObjeto *pActualizacion = GetActualizacionDelCampo(m_pMapObjeto, pCampo);
        return pActualizacion ? pActualizacion : GetModel()->newActualizacion(pCampo);
    });
}

void VCMapTablaEditView::onNuevoTrigger()
{
    // Asked before the dialog, so that nobody picks a type for a table that can't be changed.
    // Crea() asks again.
    if (!EmpiezaCambio())
        return;
    VCEnumList libres;
    // Just the types the table doesn't use yet are offered; with none left, a message takes the
    // place of the dialog.
    GetTriggersSinUsarTabla(m_pMapObjeto, libres);
    if (libres.m_aValores.isEmpty()) {
        QMessageBox::information(this, tr("Triggers"), tr("Esta tabla ya tiene definidos todos los tipos de trigger disponibles"));
        return;
    }
    VCDlgEnumSelect dlg(this, tr("Nuevo trigger"), tr("Seleccione el tipo de trigger:"), EMITipoMapObjeto::Trigger, false);
    dlg.SetEnumList(libres);
    if (dlg.exec() != QDialog::Accepted || dlg.GetSelectedEnum().isNull())
        return;
    const auto eTipo = EMITipoTrigger(dlg.GetSelectedEnum().toInt());
    // The signal goes out after Crea() has left its undo step, and not at all if no trigger was
    // created.
    if (VCMapObjeto *pTrigger = Crea(m_pActNuevoTrigger, [this, eTipo] { return GetModel()->newTrigger(eTipo); }))
        emit addedSubObjetoVIP(pTrigger);
}

// --- Links: their buttons open a list of tables --------------------------------------------------------------------------

void VCMapTablaEditView::CreaListaEnlaces(VCAction *pAction, void (VCMapTablaEditView::*pAlElegir)(QModelIndex const &))
{
    // The list starts empty and is filled at each opening. The action's popup holds it as its
    // editor, which is where MuestraListaEnlaces() finds it again.
    auto *pLista = new QTreeWidget;
    pLista->setRootIsDecorated(false);
    pLista->setHeaderHidden(true);
    pAction->SetWidgetPopup(pLista, m_pToolBar);
    pAction->GetEditorPopup()->resize(380, 260);
    connect(pLista, &QAbstractItemView::activated, this, pAlElegir);
}

void VCMapTablaEditView::MuestraListaEnlaces(VCAction const *pAction, EMITipoMapObjeto eTipo)
{
    if (!EmpiezaCambio())
        return;
    // The cast relies on CreaListaEnlaces() having put a QTreeWidget into this popup.
    auto *pLista = static_cast<QTreeWidget *>(pAction->GetEditorPopup()->GetEditor());
    // Filled anew each time, since tables may have been added, renamed or deleted since the last
    // opening.
    pLista->clear();
    QList<VCMapObjeto const *> tablas;
    m_pMapObjeto->GetCaja()->GetAllObjetos(eTipo, tablas);
    SortMapObjetosById(tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
        // Among ordinary tables just masters can be the target of such a link; static tables are
        // all listed.
        if (eTipo == EMITipoMapObjeto::Tabla && !EsTablaMaestra(pTabla))
            continue;
        QString szDescriptor;
        pTabla->GetFullDescriptor(szDescriptor);
        auto *pEntrada = new QTreeWidgetItem(pLista, {szDescriptor});
        pEntrada->setIcon(0, GetIconoTipo(eTipo));
        // The entry keeps the full identifier and not a pointer, so CierraListaEnlaces() looks the
        // table up again when it is chosen.
        pEntrada->setData(0, Qt::UserRole, QVariant::fromValue(pTabla->GetFullID()));
    }
    // With the first entry current, the keyboard can choose at once. An empty list gives null
    // here, which means no current entry.
    pLista->setCurrentItem(pLista->topLevelItem(0));
    pAction->GetEditorPopup()->show();
}

VCMapObjeto *VCMapTablaEditView::CierraListaEnlaces(VCAction const *pAction, EMITipoMapObjeto eTipo, QModelIndex const &entrada)
{
    // Hiding the popup leaves its entries alone until the next opening clears them, so the index
    // can still be read afterwards. Callers handle a null result by creating nothing.
    pAction->GetEditorPopup()->hide();
    return GetEstibador()->GetObjeto(eTipo, entrada.data(Qt::UserRole).value<VCIdentificadorRef>());
}

void VCMapTablaEditView::onNuevoEnlaceMaestro()
{
    MuestraListaEnlaces(m_pActEnlaceMaestro, EMITipoMapObjeto::Tabla);
}

void VCMapTablaEditView::onNuevoEnlaceEstatica()
{
    MuestraListaEnlaces(m_pActEnlaceEstatica, EMITipoMapObjeto::TablaEstatica);
}

void VCMapTablaEditView::onInsertaCampoPunteroMaestro(QModelIndex const &entrada)
{
    if (VCMapObjeto *pMaestro = CierraListaEnlaces(m_pActEnlaceMaestro, EMITipoMapObjeto::Tabla, entrada)) {
        Crea(m_pActEnlaceMaestro, [this, pMaestro] {
            // CrearEnlace() gets the two tables but not this view's model. The row appears with
            // the reset that follows, and that must happen before Crea() selects the field.
            VCMapObjeto *pCampo = CrearEnlace(pMaestro, m_pMapObjeto, false);
            RenuevaHistoricos();                         // resets the editors of both tables
            return pCampo;
        });
    }
}

void VCMapTablaEditView::onInsertaCampoPunteroEstatica(QModelIndex const &entrada)
{
    if (VCMapObjeto const *pEstatica = CierraListaEnlaces(m_pActEnlaceEstatica, EMITipoMapObjeto::TablaEstatica, entrada)) {
        Crea(m_pActEnlaceEstatica, [this, pEstatica] {
            VCMapObjeto *pCampo = CrearCampoPunteroEstatica(m_pMapObjeto, pEstatica);
            // Here too the new field was made without the model, so the tree is rebuilt before
            // Crea() looks for its row. No index is involved, so the histories stay as they are.
            Reset();
            return pCampo;
        });
    }
}

// --- Clipboard and deleting ----------------------------------------------------------------------------------------------

QList<VCMapObjeto *> VCMapTablaEditView::GetMOSeleccionadosParaCopiar() const
{
    // Copy and cut share this list, which leaves out triggers. With two fields and a trigger
    // selected, both commands take the two fields, and cut leaves the trigger in the table.
    QList<VCMapObjeto *> objetos = GetSeleccionados();
    const auto esTrigger = [](VCMapObjeto const *pObjeto) { return pObjeto->GetTipo() == EMITipoMapObjeto::Trigger; };
    objetos.erase(std::remove_if(objetos.begin(), objetos.end(), esTrigger), objetos.end());
    return objetos;
}

void VCMapTablaEditView::Copiar() const
{
    GetPortaPapeles()->CopiarFrom(GetMOSeleccionadosParaCopiar());
}

void VCMapTablaEditView::Cortar()
{
    // The order protects the data: objects are deleted just after they were copied successfully.
    // There is no question to the user, unlike in onDeleteObjetoSelect().
    if (EmpiezaCambio() && GetPortaPapeles()->CopiarFrom(GetMOSeleccionadosParaCopiar()))
        DeleteObjetos(GetMOSeleccionadosParaCopiar(), m_pActBorrar);
}

void VCMapTablaEditView::Pegar(bool bRenombrar)
{
    if (!EmpiezaCambio())
        return;
    // Opened before pasting, so that the pasted objects and the renewed histories are undone
    // together.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::ePegar));
    QList<VCMapObjeto *> pegados;
    GetPortaPapeles()->PegarTo(m_pMapObjeto, -1, &pegados, nullptr, nullptr, bRenombrar);
    RenuevaHistoricos();                                 // indexes may have been pasted; also resets this view
    // Must follow the reset, which rebuilds the rows that are to be selected.
    Select(pegados);
}

void VCMapTablaEditView::onDeleteObjetoSelect()
{
    // Works on the whole selection, triggers included, and asks first.
    if (EmpiezaCambio() && PreguntaBorrar(GetSeleccionados()))
        DeleteObjetos(GetSeleccionados(), m_pActBorrar);
}

// --- Listing -------------------------------------------------------------------------------------------------------------

void VCMapTablaEditView::onPrint()
{
    // Printing changes nothing, so it does without EmpiezaCambio() and also works on a read-only
    // table.
    if (m_pMapObjeto)
        GetListadoTabla(m_pMapObjeto).Imprime(this);
}

void VCMapTablaEditView::onExportToPDF()
{
    if (m_pMapObjeto)
        GetListadoTabla(m_pMapObjeto).ExportaPdf(this);
}
