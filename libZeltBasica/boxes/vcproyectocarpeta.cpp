/*
 * Keeps the project tree of a box, in which folders own their entries and entries refer to objects
 * by kind and identifier. Additions go through Inserta(), which sets the parent pointer together
 * with the list. Deleting, moving and the depth check depend on the two agreeing. A search runs
 * depth first from the folder it is called on, and the parent of the entry found then changes its
 * own list. SaveBinary() and LoadBinary() recurse through the tree and must keep the same field
 * order.
 */
#include "vcproyectocarpeta.h"
#include <QCoreApplication>
#include <QDataStream>
#include <algorithm>

VCProyectoCarpeta &VCProyectoCarpeta::operator=(VCProyectoCarpeta const &otra)
{
    if (this == &otra)
        return *this;
    // The base assignment leaves the parent alone, so this folder keeps its place in its own tree.
    VCProyectoItem::operator=(otra);
    m_szTitulo = otra.m_szTitulo;
    m_nIcono = otra.m_nIcono;
    QList<VCProyectoItem *> copias;                                  // copied first: otra may be inside this folder
    // The copy constructor of a folder calls this operator again, which carries the copy down
    // through all levels.
    for (VCProyectoItem const *pItem : otra.m_items)
        copias.append(pItem->EsCarpeta() ? new VCProyectoCarpeta(*static_cast<VCProyectoCarpeta const *>(pItem))
                                         : new VCProyectoItem(*pItem));
    // If otra was inside this folder it is gone after this call, so nothing may be read from it
    // from here on.
    DeleteAllItems();
    for (VCProyectoItem *pItem : qAsConst(copias))
        Inserta(pItem, -1);
    return *this;
}

// --- Loading and saving -----------------------------------------------------------------------------------------------

bool VCProyectoCarpeta::LoadBinary(QDataStream &flujo)
{
    // Counts this folder and its ancestors: a root is level 1, level 500 is still accepted and 501
    // is refused before anything is read. This bounds the recursion when the data is damaged.
    int nNivel = 0;
    for (VCProyectoItem const *p = this; p; p = p->m_pParent)
        nNivel++;
    qint32 nItems = 0;
    if (nNivel > NivelesMaximos || !VCProyectoItem::LoadBinary(flujo))
        return false;
    flujo >> m_szTitulo >> m_nIcono >> nItems;
    DeleteAllItems();
    // The count comes from the stream. A negative one gives no entries, and one that is too large
    // ends as soon as the stream runs out.
    for (int i = 0; i < nItems && flujo.status() == QDataStream::Ok; i++) {
        qint8 bCarpeta = 0;
        flujo >> bCarpeta;
        // The new entry is put into the tree before it is read, because the depth check of a
        // subfolder needs its parent. After a failure, the entries read so far remain.
        if (!(bCarpeta ? NewCarpeta() : NewItem())->LoadBinary(flujo))
            return false;
    }
    return flujo.status() == QDataStream::Ok;
}

void VCProyectoCarpeta::SaveBinary(QDataStream &flujo) const
{
    VCProyectoItem::SaveBinary(flujo);
    flujo << m_szTitulo << m_nIcono << qint32(m_items.size());
    for (VCProyectoItem const *pItem : m_items) {
        // The flag precedes the entry because LoadBinary() must know which class to create before
        // it can read the rest.
        flujo << qint8(pItem->EsCarpeta());
        pItem->SaveBinary(flujo);
    }
}

// --- Finding ----------------------------------------------------------------------------------------------------------

VCProyectoCarpeta *VCProyectoCarpeta::GetCarpetaDelItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    // Gives the folder that directly holds the entry, which may lie several levels below this one.
    for (VCProyectoItem *pItem : qAsConst(m_items)) {
        if (!pItem->EsCarpeta()) {
            if (pItem->m_eTipo == eTipo && pItem->m_id == id)
                return this;
        } else if (auto *pCarpeta = static_cast<VCProyectoCarpeta *>(pItem)->GetCarpetaDelItem(eTipo, id)) {
            return pCarpeta;
        }
    }
    return nullptr;
}

VCProyectoItem *VCProyectoCarpeta::GetItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const
{
    for (VCProyectoItem *pItem : m_items) {
        // pItem is only a copy of the list's pointer and is reused for the result: the hit within
        // a subfolder, the entry itself, or null to go on. Folders themselves are never returned.
        if (pItem->EsCarpeta())
            pItem = static_cast<VCProyectoCarpeta *>(pItem)->GetItem(eTipo, id);
        else if (pItem->m_eTipo != eTipo || pItem->m_id != id)
            pItem = nullptr;
        if (pItem)
            return pItem;
    }
    return nullptr;
}

bool VCProyectoCarpeta::TienesObjetos() const
{
    // Subfolders count only if they contain an entry at some depth, so a tree of nothing but empty
    // folders gives false.
    return std::any_of(m_items.begin(), m_items.end(), [](VCProyectoItem const *pItem) {
        return !pItem->EsCarpeta() || static_cast<VCProyectoCarpeta const *>(pItem)->TienesObjetos();
    });
}

// --- Changing ---------------------------------------------------------------------------------------------------------

void VCProyectoCarpeta::Inserta(VCProyectoItem *pItem, int nPosicion)
{
    pItem->m_pParent = this;
    // A negative position or one past the end appends: with 3 entries, both -1 and 5 become 3. The
    // entry must not be in another list any more, as it isn't taken out of it here.
    m_items.insert(nPosicion < 0 || nPosicion > m_items.size() ? m_items.size() : nPosicion, pItem);
}

VCProyectoCarpeta *VCProyectoCarpeta::NewCarpeta()
{
    auto *pCarpeta = new VCProyectoCarpeta;
    Inserta(pCarpeta, -1);
    return pCarpeta;
}

VCProyectoItem *VCProyectoCarpeta::InsertNewItem(int nPosicion, EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    auto *pItem = new VCProyectoItem(eTipo, id);
    Inserta(pItem, nPosicion);
    return pItem;
}

void VCProyectoCarpeta::DeleteAllItems()
{
    // Each entry leaves the list before it is deleted, so the list holds no pointer to a destroyed
    // entry.
    while (!m_items.isEmpty())
        delete m_items.takeLast();
}

bool VCProyectoCarpeta::DeleteItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    VCProyectoItem *pItem = GetItem(eTipo, id);
    // The entry may be in a subfolder, so its index is looked up in its own parent's list and the
    // deletion is done there.
    return pItem && pItem->m_pParent->DeleteItem(pItem->m_pParent->m_items.indexOf(pItem));
}

bool VCProyectoCarpeta::DeleteItem(int nIndice)
{
    // nIndice must be between 0 and size - 1, as takeAt() requires a valid index.
    delete m_items.takeAt(nIndice);
    return true;
}

bool VCProyectoCarpeta::RemoveCarpeta(VCProyectoCarpeta *pCarpeta)
{
    // EresDescendienteDe() is also true for the folder itself, hence the separate test for this. A
    // folder outside this subtree is refused and stays where it is.
    if (pCarpeta == this || !pCarpeta->EresDescendienteDe(this))
        return false;
    pCarpeta->m_pParent->m_items.removeOne(pCarpeta);
    pCarpeta->m_pParent = nullptr;
    return true;
}

bool VCProyectoCarpeta::DeleteCarpeta(VCProyectoCarpeta *pCarpeta)
{
    if (!RemoveCarpeta(pCarpeta))
        return false;
    delete pCarpeta;
    return true;
}

void VCProyectoCarpeta::OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    // Only the first match is renamed, in place, so its position and colour stay. Without a match
    // nothing happens.
    if (VCProyectoItem *pItem = GetItem(eTipo, idAntes))
        pItem->m_id = idNuevo;
}

void VCProyectoCarpeta::MoveCarpetaTo(VCProyectoCarpeta *pCarpeta, VCProyectoCarpeta *pDestino, int nPosicion)
{
    if (!pDestino)
        pDestino = this;
    // A folder moved into itself or one of its subfolders would be cut off from the tree in a
    // circle of parents, so such a move is ignored.
    if (pDestino->EresDescendienteDe(pCarpeta))
        return;
    // Removal goes through the folder's own parent, so it may come from outside this folder.
    // nPosicion counts after the removal: moving A to 2 within A, B, C gives B, C, A.
    if (pCarpeta->m_pParent)
        pCarpeta->m_pParent->RemoveCarpeta(pCarpeta);
    pDestino->Inserta(pCarpeta, nPosicion);
}

// id is passed by value because DeleteItem() destroys the entry, and a reference might point to
// the identifier inside it.
void VCProyectoCarpeta::MoveItemTo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario id, VCProyectoCarpeta *pDestino, int nPosicion)
{
    DeleteItem(eTipo, id);
    (pDestino ? pDestino : this)->InsertNewItem(nPosicion, eTipo, id);
}

static QString Clave(VCProyectoItem const *pItem)
{
    return pItem->EsCarpeta() ? static_cast<VCProyectoCarpeta const *>(pItem)->m_szTitulo : pItem->m_id.GetTexto();
}

bool proyectoItemLessThan(VCProyectoItem const *pUno, VCProyectoItem const *pOtro)
{
    return Clave(pUno).compare(Clave(pOtro), Qt::CaseInsensitive) < 0;
}

bool proyectoItemLessThanCarpetasFirst(VCProyectoItem const *pUno, VCProyectoItem const *pOtro)
{
    // The folder wins if just one of the two is a folder; otherwise the title or identifier
    // decides.
    return pUno->EsCarpeta() != pOtro->EsCarpeta() ? pUno->EsCarpeta() : proyectoItemLessThan(pUno, pOtro);
}

void VCProyectoCarpeta::sort(bool bCarpetasPrimero)
{
    // Keys are compared without regard to case, and the stable sort leaves equal ones such as
    // Ventas and VENTAS in their previous order.
    std::stable_sort(m_items.begin(), m_items.end(), bCarpetasPrimero ? proyectoItemLessThanCarpetasFirst : proyectoItemLessThan);
}

// --- Icons ------------------------------------------------------------------------------------------------------------

void VCProyectoCarpeta::GetTituloIcono(unsigned short nIcono, QString &szTitulo)
{
    // The position is the icon number that SaveBinary() stores, so new titles belong at the end.
    // Number 38 gives the last title, while 39 has none and is shown as the number itself.
    static char const *const apszTitulos[] = {
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "General"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Varios"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Papelera"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Atención"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Dudosos"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Marcados"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Visuales"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Inicio"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Comunicaciones"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Utilidades"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Archivo"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Entrada"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Salida"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Recursos"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Procesos"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Búsquedas"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Lupas"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Localizadores"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Dibujos"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Menús"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Rejillas"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Casilleros"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Árboles"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Formularios"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Web"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Informes"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Marco"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Interfaz"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Acciones y menús"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 1"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 2"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 3"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 4"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 5"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 6"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 7"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 8"), QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 9"),
        QT_TRANSLATE_NOOP("VCProyectoCarpeta", "Objetos 10")};
    szTitulo = nIcono < std::size(apszTitulos) ? QCoreApplication::translate("VCProyectoCarpeta", apszTitulos[nIcono])
                                               : QString::number(nIcono);
}

void VCProyectoCarpeta::GetMimeSourceIcos(unsigned short nIcono, QString &szPath)
{
    szPath = QStringLiteral(":/Resources/cp_%1.png").arg(nIcono);
}
