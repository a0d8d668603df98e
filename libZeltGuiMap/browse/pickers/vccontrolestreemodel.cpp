/*
 * Builds a tree of the controls in a form or frame, loaded on demand, and translates between rows
 * and dotted paths. The constructor creates the top rows: the object itself and, for other objects
 * than frames, the frame AUTOEXEC of its box. CargarNodo() chooses by tag which object a node
 * displays, and AddNodosHijoPVC() adds the children for that object's type. Paths are relative to
 * m_pNodoFormulario; a path through the separate frame starts with a dot. The status bar is a node
 * without an object, so code must look at the tag before it uses Objeto().
 */
#include "vccontrolestreemodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/frames/dock.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/views/multivista.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "model/vcmapobjeto.h"

using namespace FilasSelector;

VCControlesTreeModel::VCControlesTreeModel(VCMapObjeto const *pObjeto, bool bSoloContenedores, bool bColumnasRejilla, QObject *pParent)
    : VCTreeModel(pParent), m_bSoloContenedores(bSoloContenedores), m_bColumnasRejilla(bColumnasRejilla)
{
    headerLabels = Cabeceras() << tr("Tipo de control") << tr("Origen");
    root->loaded = true;
    if (pObjeto)
        CargaRaiz(pObjeto);
}

// --- Loading -----------------------------------------------------------------------------------------------------------

void VCControlesTreeModel::CargaRaiz(VCMapObjeto const *pObjeto)
{
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Marco) {
        // Both members point to the same node, so paths inside a frame that was passed in are
        // relative to it and have no leading dot.
        m_pNodoFormulario = m_pNodoMarco = Cuelga(root, pObjeto, eNodoMarco);
        return;
    }
    if (pObjeto->EsAparcable())
        m_pNodoFormulario = Cuelga(root, pObjeto, eNodoFormulario);
    VCMapCaja const *pCaja = pObjeto->GetCaja();
    // An object without a box gets no row for the frame.
    if (VCMapObjeto const *pMarco = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario("AUTOEXEC")) : nullptr)
        m_pNodoMarco = Cuelga(root, pMarco, eNodoMarco);
}

// Returns the last object of a data view, which is the one it shows. Empty if the view has none.
static VCIdentificadorTotal UltimoObjetoDeVista(VCMapObjeto const *pControl)
{
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosControl(pControl, ids);
    // For an empty list the position is -1, and value() then returns an empty identifier instead
    // of failing.
    return ids.value(ids.size() - 1);
}

void VCControlesTreeModel::CargarNodo(VCTreeItem *pItem) const
{
    // Grid columns and the status bar have no case below, so they are marked as loaded and remain
    // leaves.
    pItem->loaded = true;
    VCMapObjeto const *pObjeto = Objeto(pItem);
    switch (pItem->tag) {
    case eNodoFormulario:
    case eNodoObjeto:
        AddNodosHijoPVC(pItem, pObjeto);
        break;
    case eNodoControl:
        CargaControl(pItem);
        break;
    case eNodoSubcontrol:
        AddNodosHijoPVC(pItem, GetMapObjetoFormularioSubcontrol(pObjeto));
        break;
    case eNodoMarco:
        CargaMarco(pItem);
        break;
    case eNodoDock:
        // Only a dock with a form can be opened. Docks with other contents are leaves.
        if (GetIdObjetoDock(pObjeto).GetTipo() == EMITipoMapObjeto::Formulario)
            AddNodosHijoPVC(pItem, GetIdObjetoDock(pObjeto).GetMapObjeto());
        break;
    }
}

void VCControlesTreeModel::CargaControl(VCTreeItem *pItem) const
{
    VCMapObjeto const *pControl = Objeto(pItem);
    // A data view continues with the object it shows and a scroll area with its command object,
    // without a row in between. Other containers get one row for each subcontrol. If the object
    // can't be found, AddNodosHijoPVC() receives null and adds nothing.
    if (GetTipoControl(pControl) == EMITipoControl::VistaDeDatos) {
        AddNodosHijoPVC(pItem, UltimoObjetoDeVista(pControl).GetMapObjeto());
    } else if (GetTipoControl(pControl) == EMITipoControl::AreaDeScroll) {
        AddNodosHijoPVC(pItem, GetMapObjetoComandoControl(pControl));
    } else if (ContieneSubformulariosControl(pControl)) {
        for (VCMapObjeto const *pSubcontrol : Hijos(pControl, EMITipoMapObjeto::Subcontrol))
            Cuelga(pItem, pSubcontrol, eNodoSubcontrol);
    }
}

void VCControlesTreeModel::CargaMarco(VCTreeItem *pItem) const
{
    for (VCMapObjeto const *pDock : Hijos(Objeto(pItem), EMITipoMapObjeto::Dock)) {
        const EMITipoMapObjeto eContenido = GetIdObjetoDock(pDock).GetTipo();
        // With m_bSoloContenedores only docks with a form remain; otherwise all except those with
        // a Cesta.
        if (m_bSoloContenedores ? eContenido == EMITipoMapObjeto::Formulario : eContenido != EMITipoMapObjeto::Cesta)
            Cuelga(pItem, pDock, eNodoDock);
    }
    Cuelga(pItem, nullptr, eNodoBarraEstado);
}

void VCControlesTreeModel::CargaMultiVista(VCTreeItem *pItem, VCMapObjeto const *pMultiVista) const
{
    const auto yaEstaEnSenda = [&](VCMapObjeto const *pObjeto) {
        // Climbs through the unbroken chain of eNodoObjeto nodes above. Top rows never have this
        // tag, so the loop ends before the root. Example: a top row A contains B, and B contains
        // A. Below B the chain has only B, so A is added once more; below that A the chain is A,
        // B, and B is left out. So the tree ends.
        for (VCTreeItem const *p = pItem; p->tag == eNodoObjeto; p = p->parent) {
            if (Objeto(p) == pObjeto)
                return true;
        }
        // Needed when pItem isn't an eNodoObjeto, for example a data view: the chain is then
        // empty, but the multiple view still must not contain itself.
        return pObjeto == pMultiVista;
    };
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosMultiVista(pMultiVista, ids);
    for (VCIdentificadorTotal const &id : qAsConst(ids)) {
        VCMapObjeto const *pObjeto = id.GetMapObjeto();
        if (pObjeto && !yaEstaEnSenda(pObjeto))
            Cuelga(pItem, pObjeto, eNodoObjeto);
    }
}

void VCControlesTreeModel::AddNodosHijoPVC(VCTreeItem *pItem, VCMapObjeto const *pMostrado) const
{
    // Null counts as the type Ninguno and adds no children, so callers can pass the result of a
    // lookup unchecked.
    switch (pMostrado ? pMostrado->GetTipo() : EMITipoMapObjeto::Ninguno) {
    case EMITipoMapObjeto::Rejilla:
        // The flag is part of the loop condition: without m_bColumnasRejilla the loop doesn't run
        // and the grid stays a leaf.
        for (int n = 0; m_bColumnasRejilla && n < NumeroColumnasRejilla(pMostrado); n++)
            Cuelga(pItem, GetColumnaRejilla(pMostrado, n), eNodoColumna);
        break;
    case EMITipoMapObjeto::Formulario:
        for (VCMapObjeto const *pControl : Hijos(pMostrado, EMITipoMapObjeto::Control))
            AddNodoControl(pItem, pControl);
        break;
    case EMITipoMapObjeto::MultiVista:
        // In other modes the view gets no children.
        if (GetModoMultiVista(pMostrado) == EMIModoMultiVista::MultiObjeto)
            CargaMultiVista(pItem, pMostrado);
        break;
    case EMITipoMapObjeto::BlocFormularios:
        if (auto *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBlocFormularios(pMostrado)))
            Cuelga(pItem, pFormulario, eNodoObjeto);
        break;
    default:
        break;
    }
}

void VCControlesTreeModel::AddNodoControl(VCTreeItem *pItem, VCMapObjeto const *pControl) const
{
    const EMITipoControl eTipo = GetTipoControl(pControl);
    const bool bContenedor = ContieneSubformulariosControl(eTipo) || eTipo == EMITipoControl::VistaDeDatos
        || eTipo == EMITipoControl::AreaDeScroll;
    // Containers are shown in both modes, because users reach the inner controls through them.
    // Other controls appear only without m_bSoloContenedores, and layouts and spacers among them
    // are left out.
    if (bContenedor || (!m_bSoloContenedores && eTipo != EMITipoControl::Layout && eTipo != EMITipoControl::Espaciador))
        Cuelga(pItem, pControl, eNodoControl);
}

// --- Paths -------------------------------------------------------------------------------------------------------------

static QString ParteDeSendaControl(VCTreeItem const *pItem)
{
    return pItem->data ? Objeto(pItem)->GetIdentificador().GetTexto() : QStringLiteral("STATUS_BAR");
}

void VCControlesTreeModel::GetIDCompuesoAt(QModelIndex const &index, QString &szSenda) const
{
    QStringList partes;
    // Below the form the loop stops at its node, which adds no part, so the form itself gives an
    // empty path. Below the separate frame it runs up to the root, whose empty part makes the
    // leading dot: "", AUTOEXEC and DOCK become .AUTOEXEC.DOCK.
    for (VCTreeItem const *pItem = Nodo(index); pItem && pItem != m_pNodoFormulario; pItem = pItem->parent)
        partes.prepend(pItem == root ? QString() : ParteDeSendaControl(pItem));
    szSenda = partes.join(QLatin1Char('.'));
}

QModelIndex VCControlesTreeModel::GetIndexIDCompuesto(QString const &szSenda) const
{
    QStringList partes = szSenda.split(QLatin1Char('.'), Qt::SkipEmptyParts);
    VCTreeItem *pItem = m_pNodoFormulario;
    // A leading dot means that the first part must name the frame. takeFirst() also removes that
    // part, so .AUTOEXEC.DOCK leaves DOCK to be searched below m_pNodoMarco. The tests before it
    // keep it from running on an empty list. An empty path stays at the form's node.
    if (szSenda.startsWith(QLatin1Char('.')))
        pItem = m_pNodoMarco && !partes.isEmpty() && partes.takeFirst() == ParteDeSendaControl(m_pNodoMarco) ? m_pNodoMarco : nullptr;
    if (!pItem)
        return QModelIndex();
    bool bHallada = true;
    for (QString const &szParte : qAsConst(partes)) {
        // The user may not have opened this node yet, so its children must be loaded before they
        // can be compared.
        if (!pItem->loaded)
            CargarNodo(pItem);
        const auto itHijo = std::find_if(pItem->children.cbegin(), pItem->children.cend(),
                                         [&](VCTreeItem const *pHijo) { return ParteDeSendaControl(pHijo) == szParte; });
        bHallada = itHijo != pItem->children.cend();
        if (bHallada)
            pItem = *itHijo;
    }
    return bHallada ? GetIndexItem(pItem) : QModelIndex();
}

// --- Cells -------------------------------------------------------------------------------------------------------------

QIcon VCControlesTreeModel::GetIcono(VCTreeItem const *pItem)
{
    QString szRecurso;
    switch (pItem->tag) {
    case eNodoControl:
        GetMimeSourceIcosTipoControl(GetTipoControl(Objeto(pItem)), szRecurso);
        return Icono(szRecurso);
    // A dock shows the icon of its contents, not one of its own.
    case eNodoDock: return GetIconoTipo(GetIdObjetoDock(Objeto(pItem)).GetTipo());
    case eNodoBarraEstado: return GetIconoTipo(EMITipoMapObjeto::Toolbar);
    default: return GetIconoTipo(Objeto(pItem)->GetTipo());
    }
}

static QString DescripcionDeControl(VCMapObjeto const *pControl)
{
    const QString szTipo = GetDescripcionTipoControl(GetTipoControl(pControl));
    if (GetTipoControl(pControl) != EMITipoControl::VistaDeDatos)
        return szTipo;
    const VCIdentificadorTotal id = UltimoObjetoDeVista(pControl);
    // The text after the colon tells three cases apart: nothing if the view has no object, the
    // type if the object is found, and a question mark if the view names an object that can't be
    // found.
    return szTipo + QLatin1String(": ")
        + (id.IsEmpty() ? QString() : id.GetMapObjeto() ? GetNombreTipo(id.GetTipo()) : QStringLiteral("?"));
}

QString VCControlesTreeModel::GetTipo(VCTreeItem const *pItem)
{
    switch (pItem->tag) {
    case eNodoControl: return DescripcionDeControl(Objeto(pItem));
    case eNodoSubcontrol: return GetNombreTipo(EMITipoMapObjeto::Formulario);
    case eNodoDock: return GetNombreTipo(GetIdObjetoDock(Objeto(pItem)).GetTipo());
    case eNodoBarraEstado: return GetNombreTipo(EMITipoMapObjeto::Toolbar);
    // Columns leave the cell empty; the default branch would show the type of the object.
    case eNodoColumna: return QString();
    default: return GetNombreTipo(Objeto(pItem)->GetTipo());
    }
}

QString VCControlesTreeModel::GetOrigen(VCTreeItem const *pItem)
{
    VCMapObjeto const *pObjeto = nullptr;
    // Decides whose data source is shown: the main object for forms, objects and subcontrols, the
    // displayed object for data views. For other nodes pObjeto remains null and the cell is empty.
    if (pItem->tag == eNodoFormulario || pItem->tag == eNodoObjeto || pItem->tag == eNodoSubcontrol)
        pObjeto = Objeto(pItem)->GetObjetoPrincipal();
    else if (pItem->tag == eNodoControl && GetTipoControl(Objeto(pItem)) == EMITipoControl::VistaDeDatos)
        pObjeto = UltimoObjetoDeVista(Objeto(pItem)).GetMapObjeto();
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pObjeto ? pObjeto->GetOrigen(tabla) : EMIOrigenDeDatos::Ninguno;
    if (eOrigen == EMIOrigenDeDatos::Ninguno)
        return QString();
    return QStringLiteral("%1: %2").arg(GetDescripcionOrigenDeDatos(eOrigen), tabla.ObtenerIDLegible());
}

QVariant VCControlesTreeModel::data(QModelIndex const &index, int nRole) const
{
    // The order must match headerLabels in the constructor.
    enum { eIdentificador, eNombre, eTipo, eOrigen };
    VCTreeItem const *pItem = Nodo(index);
    if (!pItem)
        return QVariant();
    // Comes before the test for top rows, so their origin is italic and not bold.
    if (nRole == Qt::FontRole && index.column() == eOrigen) {
        QFont fuente;
        fuente.setItalic(true);
        return fuente;
    }
    if (nRole == Qt::FontRole && pItem->parent == root)
        return Fuente(true);
    if (nRole == Qt::DecorationRole && index.column() == eIdentificador)
        return GetIcono(pItem);
    if (nRole != Qt::DisplayRole)
        return QVariant();
    switch (index.column()) {
    case eIdentificador: return ParteDeSendaControl(pItem);
    // The status bar must be tested first, because it has no object to ask for a name.
    case eNombre: return pItem->tag == eNodoBarraEstado ? tr("Barra de estado") : Objeto(pItem)->GetNombre();
    case eTipo: return GetTipo(pItem);
    default: return GetOrigen(pItem);
    }
}
