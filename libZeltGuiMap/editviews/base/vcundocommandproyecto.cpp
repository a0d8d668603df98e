/*
 * Undoes and redoes changes to a box's project tree, together with the creation or deletion of
 * main objects. The constructor copies the folders, and AddMOBorrados() or AddMOCreados() then
 * serialise the objects concerned. undo() first copies the present folders for a later redo().
 * Both leave the work to Aplica(), which deletes or restores the objects and then puts a folder
 * copy into the box. m_pCarpetaDespues also serves as the state: it is null while the change is in
 * effect.
 */
#include "vcundocommandproyecto.h"
#include "boxes/vcmapcajadatos.h"
#include "edicion.h"
#include "flujo.h"
#include "shell/windows/vcview.h"
#include <QAction>

// A copy of the box's folders with pointers to the objects in them, so that objects renamed since then keep their place.
class VCUndoCommandProyecto::Arbol
{
public:
    explicit Arbol(VCMapCaja const *pCaja) : m_raiz(pCaja->m_carpetaProyecto) { Enlaza(pCaja, m_raiz); }

    void PonEn(VCMapCaja *pCaja)
    {
        for (auto const &[pItem, pObjeto] : m_objetos) {
            // If the object no longer exists, the item keeps its old identifier, so that an object
            // restored under it returns to its folder.
            if (pObjeto)
                pItem->m_id = pObjeto->GetIdentificador();
        }
        pCaja->m_carpetaProyecto = m_raiz;
        // The assignment replaced the contents of the tree, so an earlier pointer to the current
        // item could dangle; the root itself stays where it is.
        pCaja->m_pItemProyectoActual = &pCaja->m_carpetaProyecto;
        pCaja->m_bItemProyectoActualEsObjeto = false;
        pCaja->AseguraAllObjetosEnProyecto();
        m_objetos.clear();
        Enlaza(pCaja, m_raiz);                           // also finds objects that were restored just now
    }

private:
    void Enlaza(VCMapCaja const *pCaja, VCProyectoCarpeta const &carpeta)
    {
        for (VCProyectoItem *pItem : carpeta.GetItems()) {
            if (pItem->EsCarpeta())
                Enlaza(pCaja, *static_cast<VCProyectoCarpeta *>(pItem));
            else
                m_objetos.emplace_back(pItem, pCaja->GetObjeto(pItem->m_eTipo, pItem->m_id));
        }
    }

    VCProyectoCarpeta m_raiz;
    std::vector<std::pair<VCProyectoItem *, QPointer<VCMapObjeto>>> m_objetos;
};

void VCUndoCommandProyecto::Objetos::Anota(QList<VCMapObjeto *> const &objetos)
{
    // Append lets several calls add to one byte array. The objects lie in it in the order of ids,
    // so Repone() must read them in that order.
    VCFlujo flujo(&baImagenes, QIODevice::Append);
    for (VCMapObjeto *pObjeto : objetos) {
        ids.append(GetIdTotal(pObjeto));
        vivos.append(pObjeto);
        GuardaConOrigenes(flujo, pObjeto);
        auto const *pDatos = pObjeto->GetTipo() == EMITipoMapObjeto::Tabla ? qobject_cast<VCMapCajaDatos const *>(pObjeto->GetCaja()) : nullptr;
        const QVariantMap nombres = pDatos ? pDatos->m_plurales : QVariantMap();
        for (auto it = nombres.begin(); it != nombres.end(); ++it) {
            if (it->toStringList().value(0) == pObjeto->GetIdentificador().GetTexto())
                plurales.insert(it.key(), *it);
        }
    }
}

QList<VCMapObjeto *> VCUndoCommandProyecto::Objetos::Busca(VCMapCaja const *pCaja) const
{
    QList<VCMapObjeto *> objetos;
    for (int i = 0; i < ids.size(); i++) {
        QString szCaja;
        VCIdentificadorPrimario id;
        ids.at(i).Partir(szCaja, id);
        // The pointer comes first because the object may have been renamed; the stored identifier
        // helps if it was destroyed and created anew. Objects found neither way are left out, so
        // the result can be shorter than ids.
        if (VCMapObjeto *pObjeto = vivos.at(i) ? vivos.at(i).data() : pCaja->GetObjeto(ids.at(i).GetTipo(), id))
            objetos.append(pObjeto);
    }
    return objetos;
}

void VCUndoCommandProyecto::Objetos::Repone(VCMapCaja *pCaja)
{
    VCFlujo flujo(baImagenes);
    for (int i = 0; i < ids.size(); i++) {
        vivos[i] = pCaja->LoadBinaryNewObjeto(ids.at(i).GetTipo(), flujo);
        // After a failed load the stream position can't be relied on for the next object, so the
        // rest isn't read.
        if (!vivos.at(i))
            break;
        LeeOrigenes(flujo, vivos.at(i));
    }
    for (auto it = plurales.cbegin(); it != plurales.cend(); ++it)
        static_cast<VCMapCajaDatos *>(pCaja)->m_plurales.insert(it.key(), *it);
}

static QString TextoOperacionProyecto(VCMapCaja const *pCaja, int nOperacion)
{
    // The order must match EOperacion, whose value is the index: eCortar is 5 and gives "Cortar en
    // %1". Numbers outside 0 to 6 give an empty text.
    static constexpr char const *apszTextos[] = {
        QT_TRANSLATE_NOOP("QObject", "Crear objeto(s) en %1"), QT_TRANSLATE_NOOP("QObject", "Borrar objeto(s) de %1"),
        QT_TRANSLATE_NOOP("QObject", "Mover objeto de %1"),    QT_TRANSLATE_NOOP("QObject", "Modificar carpeta de %1"),
        QT_TRANSLATE_NOOP("QObject", "Mover carpeta de %1"),   QT_TRANSLATE_NOOP("QObject", "Cortar en %1"),
        QT_TRANSLATE_NOOP("QObject", "Pegar en %1")};
    const bool bConTexto = nOperacion >= 0 && nOperacion < int(std::size(apszTextos));
    return bConTexto ? QObject::tr(apszTextos[nOperacion]).arg(pCaja->m_szNombre) : QString();
}

VCUndoCommandProyecto::VCUndoCommandProyecto(VCMapCaja *pCaja, QString const &szTexto, QUndoCommand *pParent)
    : QUndoCommand(szTexto, pParent), m_pCaja(pCaja), m_pCarpetaAntes(std::make_unique<Arbol>(pCaja))
{
}

VCUndoCommandProyecto::VCUndoCommandProyecto(VCMapCaja *pCaja, QAction const *pAction, QUndoCommand *pParent)
    : VCUndoCommandProyecto(pCaja, pAction->text(), pParent)
{
}

VCUndoCommandProyecto::VCUndoCommandProyecto(VCMapCaja *pCaja, int nOperacion, QUndoCommand *pParent)
    : VCUndoCommandProyecto(pCaja, TextoOperacionProyecto(pCaja, nOperacion), pParent)
{
}

VCUndoCommandProyecto::~VCUndoCommandProyecto() = default;

void VCUndoCommandProyecto::AddMOBorrados(QList<VCMapObjeto *> const &objetos)
{
    m_borrados.Anota(objetos);
}

void VCUndoCommandProyecto::AddMOCreados(QList<VCMapObjeto *> const &objetos)
{
    m_creados.Anota(objetos);
}

VCMapCaja *VCUndoCommandProyecto::GetCaja() const
{
    return m_pCaja;
}

void VCUndoCommandProyecto::undo()
{
    if (!PuedeModificarse(m_pCaja) || m_pCarpetaDespues)
        return;
    m_pCarpetaDespues = std::make_unique<Arbol>(m_pCaja);
    Aplica(*m_pCarpetaAntes, m_borrados.ids.isEmpty());
}

void VCUndoCommandProyecto::redo()
{
    // QUndoStack calls redo() when a command is pushed. The change is already made then and
    // m_pCarpetaDespues is null, so nothing happens.
    if (!PuedeModificarse(m_pCaja) || !m_pCarpetaDespues)
        return;
    // Moving the copy out makes the member null, which allows the next undo(), while the local
    // pointer keeps the copy alive during Aplica().
    const std::unique_ptr<Arbol> pDespues = std::move(m_pCarpetaDespues);
    Aplica(*pDespues, !m_borrados.ids.isEmpty());
}

bool VCUndoCommandProyecto::Quita(VCMapObjeto const *pObjeto) const
{
    return m_pCaja && m_borrados.ids.isEmpty() && m_creados.Busca(m_pCaja).contains(const_cast<VCMapObjeto *>(pObjeto));
}

void VCUndoCommandProyecto::SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    for (Objetos *pObjetos : {&m_borrados, &m_creados}) {
        QList<EMITipoMapObjeto> tipos;
        for (VCIdentificadorTotal const &id : qAsConst(pObjetos->ids))
            tipos.append(id.GetTipo());
        ::SigueRenombrado(pObjetos->baImagenes, tipos, m_pCaja, nullptr, pRenombrado, idAntes);
    }
}

// Saves objects again before it deletes them, so that changes since the last time aren't lost when they are restored.
void VCUndoCommandProyecto::Aplica(Arbol &arbol, bool bQuitar)
{
    // If both lists are empty, only the folders change: there is nothing to delete, and Repone()
    // reads nothing.
    Objetos &objetos = m_borrados.ids.isEmpty() ? m_creados : m_borrados;
    const QList<VCMapObjeto *> quitados = bQuitar ? objetos.Busca(m_pCaja) : QList<VCMapObjeto *>();
    if (bQuitar) {
        // Emptied first, because Anota() appends; quitados already holds the objects found through
        // the old list.
        objetos = Objetos();
        objetos.Anota(quitados);
    }
    const auto lista = [](Objetos &lista) { return lista.ids.isEmpty() ? nullptr : &lista.ids; };
    // Views are told while the objects to be deleted still exist. A null list means that there are
    // none of that kind.
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerProyecto, m_pCaja.data(), lista(m_borrados), lista(m_creados));
    for (VCMapObjeto *pObjeto : quitados)
        m_pCaja->DeleteObjeto(pObjeto);
    if (!bQuitar)
        objetos.Repone(m_pCaja);
    // Comes after deleting or restoring, because it looks up the box's present objects to link the
    // items to them.
    arbol.PonEn(m_pCaja);
    m_pCaja->SetModified();
    const auto esTabla = [](VCIdentificadorTotal const &id) { return id.GetTipo() == EMITipoMapObjeto::Tabla; };
    if (std::any_of(objetos.ids.cbegin(), objetos.ids.cend(), esTabla)) {
        if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(m_pCaja.data()))
            pDatos->ArreglaInfoTablas(false);            // adapts pointer fields to the current keys
        RenuevaHistoricos();
    }
    VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoProyecto, m_pCaja.data());
}
