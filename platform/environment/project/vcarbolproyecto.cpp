/*
 * Shows the current box as a tree of folders and turns what the user does with its rows into
 * changes to the box. The model class below adds editing in the row to VCProyectoModel, while
 * VCArbolProyecto translates between rows, objects and folders for its base class. Methods that
 * retitle, create, sort or move folders hold a VCUndoStacker with a new VCUndoCommandProyecto from
 * before the change until they return. Dragging and moving by steps both end in MueveSeleccion(),
 * which acts on the selected rows, so the selection must be right before it is called.
 */
#include "vcarbolproyecto.h"
#include "boxes/vcmapcaja.h"
#include "browse/projecttree/vcproyectomodel.h"
#include "editviews/base/edicion.h"
#include "editviews/base/vcundocommandproyecto.h"
#include "editviews/clipboard/vcmimedatamap.h"
#include "frame/vcsolucionabierta.h"
#include <QDrag>
#include <QDropEvent>
#include <QTimer>

namespace {
// Lets the user edit identifiers and titles of folders, and drop rows into folders and between rows.
class ModeloProyectoEditable : public VCProyectoModel
{
public:
    ModeloProyectoEditable(VCVentanaEntorno &ventana, QObject *pParent) : VCProyectoModel(pParent), m_ventana(ventana) {}

    Qt::ItemFlags flags(QModelIndex const &index) const override
    {
        VCProyectoItem const *pItem = GetItem(index);
        // An invalid index stands for the empty space, where a drop goes to the root.
        if (!pItem)
            return Qt::ItemIsDropEnabled;
        Qt::ItemFlags flags = VCProyectoModel::flags(index) | Qt::ItemIsDragEnabled;
        // If a row takes no drops, Qt places the drop above or below it. So an object dropped on
        // another object lands beside it.
        flags.setFlag(Qt::ItemIsDropEnabled, pItem->EsCarpeta());
        return flags.setFlag(Qt::ItemIsEditable, index.column() == eIdentificador && PuedeModificarse(GetCaja()));
    }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        // The editor starts with the text that the row shows, and setData() compares the input
        // with that same text.
        return VCProyectoModel::data(index, nRole == Qt::EditRole ? Qt::DisplayRole : nRole);
    }
    bool setData(QModelIndex const &index, QVariant const &valor, int) override
    {
        const QString szTexto = valor.toString().trimmed();
        // Empty input, or the old text with or without spaces around it, returns before an undo
        // step is made. The test of the flags also ensures that the row has an item, on which the
        // next statement relies.
        if (!flags(index).testFlag(Qt::ItemIsEditable) || szTexto.isEmpty() || szTexto == index.data().toString())
            return false;
        return GetItem(index)->EsCarpeta() ? Titula(GetCarpeta(index), szTexto)
                                           : Renombra(GetObjeto(index), VCIdentificadorPrimario(szTexto));
    }
    QStringList mimeTypes() const override { return VCMimeDataMap().formats(); }
    Qt::DropActions supportedDropActions() const override { return Qt::MoveAction; }

private:
    bool Titula(VCProyectoCarpeta *pCarpeta, QString const &szTitulo)
    {
        const VCUndoStacker paso(m_ventana.m_pUndoStackProyecto,
                                 new VCUndoCommandProyecto(GetCaja(), VCUndoCommandProyecto::eModificarCarpeta));
        pCarpeta->m_szTitulo = szTitulo;
        GetCaja()->SetModified();
        UpdateCarpeta(pCarpeta);
        return true;
    }
    bool Renombra(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id)
    {
        // Compared as identifiers here, as setData() has only compared the texts.
        if (!pObjeto || id == pObjeto->GetIdentificador())
            return false;
        if (CambiaIdentificador(nullptr, pObjeto, id))
            return true;
        m_ventana.Informa(VCArbolProyecto::tr("No se puede usar el identificador %1: ya existe o no es válido.").arg(id.GetTexto()));
        return false;
    }

    VCVentanaEntorno &m_ventana;
};
}

VCArbolProyecto::VCArbolProyecto(VCVentanaEntorno &ventana) : VCArbolCaja(ventana), m_pModel(new ModeloProyectoEditable(ventana, this))
{
    Init(m_pModel);
    setColumnWidth(VCProyectoModel::eNombre, 200);
    setColumnWidth(VCProyectoModel::eEntrada, 220);
    // With this mode Qt only accepts drags that began in this tree, so dropEvent() can take the
    // selected rows as the dragged ones.
    setDragDropMode(InternalMove);
    setAutoExpandDelay(700);
}

void VCArbolProyecto::SetCaja(VCMapCaja *pCaja)
{
    m_pModel->SetCaja(pCaja);
}

VCMapObjeto *VCArbolProyecto::GetObjeto(QModelIndex const &index) const
{
    return m_pModel->GetObjeto(index);
}

VCProyectoCarpeta *VCArbolProyecto::GetCarpetaDeFila(QModelIndex const &index) const
{
    // The cast gives null for the row of an object, and also if there is no item.
    return dynamic_cast<VCProyectoCarpeta *>(m_pModel->GetItem(index));
}

QModelIndex VCArbolProyecto::Localiza(VCMapObjeto *pObjeto) const
{
    return m_pModel->LocalizarObjeto(pObjeto->GetObjetoPrincipal());
}

void VCArbolProyecto::OnCreado(VCMapObjeto *pObjeto)
{
    m_pModel->AddObjeto(pObjeto);
}

void VCArbolProyecto::OnAntesBorrar(VCMapObjeto *pObjeto)
{
    m_pModel->DelObjeto(pObjeto);
}

void VCArbolProyecto::OnFilaActual()
{
    if (VCMapCaja *pCaja = m_pModel->GetCaja()) {
        pCaja->m_pItemProyectoActual = m_pModel->GetCarpeta(currentIndex());
        pCaja->m_bItemProyectoActualEsObjeto = false;
    }
}

// --- Folders -------------------------------------------------------------------------------------------------------------

void VCArbolProyecto::NuevaCarpeta(bool bDentro)
{
    VCMapCaja *pCaja = m_pModel->GetCaja();
    // NewSubCarpetaProyecto() gets no parent as an argument, so the folder has to be set in the
    // box before the call.
    pCaja->m_pItemProyectoActual = m_pModel->GetCarpeta(bDentro ? currentIndex() : currentIndex().parent());
    const VCUndoStacker paso(m_ventana.m_pUndoStackProyecto, new VCUndoCommandProyecto(pCaja, tr("Nueva carpeta")));
    VCProyectoCarpeta *pCarpeta = pCaja->NewSubCarpetaProyecto();
    pCarpeta->m_szTitulo = tr("Nueva carpeta");
    Elige(m_pModel->AddCarpeta(pCarpeta));
    m_ventana.MuestraDock(this);
    Renombra();
}

void VCArbolProyecto::Ordena()
{
    const VCUndoStacker paso(m_ventana.m_pUndoStackProyecto, new VCUndoCommandProyecto(m_pModel->GetCaja(), tr("Ordenar")));
    m_pModel->sortCarpeta(currentIndex(), true);
}

// Inserts each item before a marker that stays in place. Example: to move A and C before D in A B
// C D, the marker is D at 3. A comes from 0, so it goes to 3 - 1 = 2, which gives B C A D. C is
// now at 1 and also goes to 2, which gives B A C D.
void VCArbolProyecto::MueveSeleccion(VCProyectoCarpeta *pDestino, VCProyectoItem const *pAntesDe)
{
    VCMapCaja *pCaja = m_pModel->GetCaja();
    VCProyectoCarpeta &destino = pDestino ? *pDestino : pCaja->m_carpetaProyecto;
    const Seleccion seleccion = GetSeleccion();
    QList<VCProyectoItem *> items(seleccion.carpetas.begin(), seleccion.carpetas.end());
    for (VCMapObjeto const *pObjeto : seleccion.objetos)
        items.append(pCaja->m_carpetaProyecto.GetItem(pObjeto->GetTipo(), pObjeto->GetIdentificador()));
    // A folder can't go into one of its own descendants. Nothing is moved then, not even the other
    // selected rows.
    const auto loContiene = [&destino](VCProyectoCarpeta *pCarpeta) { return destino.EresDescendienteDe(pCarpeta); };
    if (items.isEmpty() || std::any_of(seleccion.carpetas.begin(), seleccion.carpetas.end(), loContiene))
        return;
    // Finds the first item from there on that isn't moved. The others are inserted before it.
    int nLugar = destino.GetItems().indexOf(const_cast<VCProyectoItem *>(pAntesDe));
    // Past the end value() returns null, which ends the loop. To move B and C before B in A B C,
    // nLugar goes from 1 to 3 and the marker is null. A null marker has index -1, which means the
    // end of the folder.
    while (nLugar >= 0 && items.contains(destino.GetItems().value(nLugar)))
        nLugar++;
    VCProyectoItem *pMarca = destino.GetItems().value(nLugar);

    const int nOperacion = seleccion.objetos.isEmpty() ? VCUndoCommandProyecto::eMoverCarpeta : VCUndoCommandProyecto::eMoverObjeto;
    const VCUndoStacker paso(m_ventana.m_pUndoStackProyecto, new VCUndoCommandProyecto(pCaja, nOperacion));
    // Each move may shift the rows moved earlier, so plain indexes would no longer fit.
    QList<QPersistentModelIndex> movidas;
    for (VCProyectoItem *pItem : qAsConst(items)) {
        // Looked up again for each item, as the move before has changed the positions.
        const int nMarca = destino.GetItems().indexOf(pMarca), nSuyo = destino.GetItems().indexOf(pItem);
        const int nPosicion = nSuyo >= 0 && nSuyo < nMarca ? nMarca - 1 : nMarca;
        movidas.append(pItem->EsCarpeta() ? m_pModel->MoveCarpetaTo(static_cast<VCProyectoCarpeta *>(pItem), &destino, nPosicion)
                                          : m_pModel->MoveItemTo(pItem->m_eTipo, pItem->m_id, &destino, nPosicion));
    }
    Elige(movidas.first());
    for (QPersistentModelIndex const &fila : qAsConst(movidas))
        selectionModel()->select(fila, QItemSelectionModel::Select | QItemSelectionModel::Rows);
}

void VCArbolProyecto::Desplaza(int nPaso)
{
    const QModelIndex fila = currentIndex().siblingAtColumn(0);
    // The first row can't go up nor the last one down.
    if (!fila.siblingAtRow(fila.row() + nPaso).isValid())
        return;
    Elige(fila);
    // Up means before the previous row. Down means before the row after the next one: in A B C D,
    // B goes from 1 to before row 3, which gives A C B D. If there is no such row, the item goes
    // to the end.
    MueveSeleccion(m_pModel->GetCarpeta(fila.parent()), m_pModel->GetItem(fila.siblingAtRow(fila.row() + (nPaso < 0 ? -1 : 2))));
}

// --- Dragging ------------------------------------------------------------------------------------------------------------

// Other widgets get a copy of the dragged objects. Only dropEvent() moves objects, within this tree.
void VCArbolProyecto::startDrag(Qt::DropActions)
{
    Seleccion seleccion = GetSeleccion();
    auto *pDatos = new VCMimeDataMap;
    pDatos->SetMapObjetos(seleccion.objetos);
    auto *pArrastre = new QDrag(this);
    pArrastre->setMimeData(pDatos);
    pArrastre->setPixmap(currentIndex().siblingAtColumn(0).data(Qt::DecorationRole).value<QIcon>().pixmap(16));
    // The result is ignored. The base class would remove the dragged rows after a move, but
    // dropEvent() has its own way of moving them.
    pArrastre->exec(Qt::MoveAction | Qt::CopyAction, Qt::MoveAction);
}

void VCArbolProyecto::dropEvent(QDropEvent *pEvento)
{
    const QModelIndex fila = indexAt(pEvento->pos()).siblingAtColumn(0);
    const DropIndicatorPosition eDonde = fila.isValid() ? dropIndicatorPosition() : OnViewport;
    const QPointer<VCProyectoItem> pDestino = m_pModel->GetCarpeta(eDonde == OnItem ? fila : fila.parent());
    // Below a row means before the next one. Below the last row, on a folder or in the empty space
    // there is no next one, so the rows go to the end.
    const QModelIndex siguiente = eDonde == AboveItem ? fila : eDonde == BelowItem ? fila.siblingAtRow(fila.row() + 1) : QModelIndex();
    const QPointer<VCProyectoItem> pAntesDe = m_pModel->GetItem(siguiente);
    const QPointer<VCProyectoItem> pArrastrado = m_pModel->GetItem(currentIndex());
    // The base class isn't called, so its clean-up after a drop is done here. The repaint erases
    // the drop indicator.
    stopAutoScroll();
    setState(NoState);
    viewport()->update();
    pEvento->accept();
    // After the drag has ended, as locking the box may ask the user or read the box again.
    QTimer::singleShot(0, this, [=] {
        // The pointer is tested after locking, as it turns null if the item has been deleted by
        // then.
        if (m_ventana.GetSolucion().Bloquea(m_pModel->GetCaja()) && pArrastrado)
            MueveSeleccion(static_cast<VCProyectoCarpeta *>(pDestino.data()), pAntesDe);
    });
}
