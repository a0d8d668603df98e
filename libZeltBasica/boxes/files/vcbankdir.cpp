/*
 * Keeps a tree of folders and files inside a box, and copies, stores, searches and changes it or
 * exchanges it with the disk. A folder owns its items, and work on whole trees runs down by
 * recursion, with EsCarpeta() choosing the cast. The NewItem functions without a name just append
 * an item, for loading and copying. Those with a name look for a free one, check that the box may
 * be changed and report the change, as DeleteItem() and MoverItem() do.
 */
#include "vcbankdir.h"
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "vcbankfile.h"
#include <QDataStream>
#include <QDir>
#include <algorithm>

// Returns the item with its own type, so callers need no cast. The item's constructor has already
// set the parent; the append makes this folder the owner.
template <typename Item>
Item *VCBankDir::Inserta(Item *pItem)
{
    m_items.append(pItem);
    return pItem;
}

VCBankDir &VCBankDir::operator=(VCBankDir const &otra)
{
    // Without this test DeleteAllItems() would delete the very items to be copied. For the same
    // reason otra must not lie below this folder.
    if (this == &otra)
        return *this;
    // Copies name, date and flags. Parent and m_pCaja stay, so the copy still belongs to its own
    // box.
    VCBankItem::operator=(otra);
    DeleteAllItems();
    for (VCBankItem const *pItem : otra.m_items) {
        if (pItem->EsCarpeta())
            *NewItemDir() = *static_cast<VCBankDir const *>(pItem);
        else
            *NewItemFile() = *static_cast<VCBankFile const *>(pItem);
    }
    return *this;
}

// --- Loading and saving -----------------------------------------------------------------------------------------------

bool VCBankDir::LoadBinary(QDataStream &flujo)
{
    // Counts this folder, too: the root is level 1, and a folder at level 501 is refused. Loading
    // is recursive, and damaged data with endless nesting would exhaust the stack.
    int nNivel = 0;
    for (VCBankItem const *p = this; p; p = p->GetParent())
        nNivel++;
    const bool bCabecera = nNivel <= NivelesMaximos && VCBankItem::LoadBinary(flujo);
    // Runs even if the header was bad, so that a failed load doesn't leave the old items behind.
    DeleteAllItems();
    qint8 nVersion = -1;
    qint32 nItems = 0;
    if (!bCabecera)
        return false;
    flujo >> nVersion >> nItems;
    if (flujo.status() != QDataStream::Ok || nVersion != 0)
        return false;
    // A negative count gives an empty folder. A count that is too high ends with false at the
    // first item that the stream can't supply; the items read until then stay in the list.
    for (int i = 0; i < nItems; i++) {
        qint8 bCarpeta = 0;
        flujo >> bCarpeta;
        // The item needs its parent before it loads, as a folder counts its level through
        // GetParent().
        VCBankItem *pItem = bCarpeta ? static_cast<VCBankItem *>(NewItemDir()) : NewItemFile();
        if (!pItem->LoadBinary(flujo))
            return false;
    }
    return true;
}

void VCBankDir::SaveBinary(QDataStream &flujo) const
{
    VCBankItem::SaveBinary(flujo);
    flujo << qint8(0) << qint32(m_items.size());
    for (VCBankItem const *pItem : m_items) {
        // The loader must know the class before it can create the item, so this byte comes first.
        flujo << qint8(pItem->EsCarpeta());
        pItem->SaveBinary(flujo);
    }
}

// --- Finding ----------------------------------------------------------------------------------------------------------

bool VCBankDir::ExisteItemName(QString const &szNombre) const
{
    // Ignores case because "A.png" and "a.png" would be one file on a Windows disk. GetItem() does
    // distinguish them.
    return std::any_of(m_items.begin(), m_items.end(), [&](VCBankItem const *pItem) {
        return pItem->m_szNombre.compare(szNombre, Qt::CaseInsensitive) == 0;
    });
}

VCBankItem *VCBankDir::GetItem(QString const &szNombre) const
{
    for (VCBankItem *pItem : m_items)
        if (pItem->m_szNombre == szNombre)
            return pItem;
    return nullptr;
}

VCBankItem *VCBankDir::GetItemFromPath(QString const &szPath) const
{
    VCBankDir const *pDir = this;
    VCBankItem *pItem = nullptr;
    for (QString const &szNombre : szPath.split(QLatin1Char('/'))) {
        pItem = pDir ? pDir->GetItem(szNombre) : nullptr;
        if (!pItem)
            return nullptr;
        // A file leaves pDir null, so "a.png/b" ends with null at "b".
        pDir = pItem->EsCarpeta() ? static_cast<VCBankDir *>(pItem) : nullptr;
    }
    return pItem;
}

bool VCBankDir::EsDescendiente(VCBankDir const *pDir) const
{
    // Starts at the parent, so a folder isn't its own descendant.
    for (VCBankItem const *p = pDir->GetParent(); p; p = p->GetParent())
        if (p == this)
            return true;
    return false;
}

// --- Changing ---------------------------------------------------------------------------------------------------------

VCBankDir *VCBankDir::NewItemDir()
{
    return Inserta(new VCBankDir(this));
}

VCBankFile *VCBankDir::NewItemFile()
{
    return Inserta(new VCBankFile(this));
}

VCBankDir *VCBankDir::NewItemDir(QString const &szNombre)
{
    AseguraModificable();
    QString szLibre = szNombre;
    for (int n = 1; ExisteItemName(szLibre); n++)
        szLibre = szNombre + QStringLiteral(" %1").arg(n);
    VCBankDir *pDir = NewItemDir();
    pDir->m_szNombre = szLibre;
    pDir->SetModified();
    // The new folder has its own date; this call dates the folder that contains it.
    SetModified();
    return pDir;
}

VCBankFile *VCBankDir::NewItemFile(QString const &szNombre)
{
    AseguraModificable();
    const int nPunto = szNombre.lastIndexOf(QLatin1Char('.'));
    const QString szExtension = nPunto < 0 ? QString() : szNombre.mid(nPunto).toLower();     // with the dot
    QString szLibre = szNombre;
    // If "Foto.JPG" exists, the new name is "Foto1.jpg", with the extension in lower case. Without
    // a dot, left(-1) returns the whole name: "LEEME" becomes "LEEME1".
    for (int n = 1; ExisteItemName(szLibre); n++)
        szLibre = szNombre.left(nPunto) + QString::number(n) + szExtension;
    VCBankFile *pFile = NewItemFile();
    pFile->m_szNombre = szLibre;
    // The flag makes ExportToDisco() write these files even with bSoloMarcados.
    if (szExtension == QLatin1String(".qml"))
        pFile->m_nFlags |= EnDiscoCliente;
    pFile->SetModified();
    SetModified();
    return pFile;
}

void VCBankDir::DeleteAllItems()
{
    // Neither checks nor marks the box, as the destructor, loading and copying use it, too.
    while (!m_items.isEmpty())
        delete m_items.takeLast();
}

void VCBankDir::DeleteItem(unsigned int nIndice)
{
    AseguraModificable();
    // nIndice must be less than the number of items.
    delete m_items.takeAt(int(nIndice));
    SetModified();
}

bool VCBankDir::MoverItem(int nIndice, VCBankDir *pDestino)
{
    VCBankItem *pItem = m_items.at(nIndice);
    // A folder moved into itself or below itself would leave the tree and form a ring of parents,
    // in which GetItemRaiz() would not end.
    if (pDestino == this || pDestino == pItem
        || (pItem->EsCarpeta() && static_cast<VCBankDir *>(pItem)->EsDescendiente(pDestino)))
        return false;
    // Checks and reports the box of this folder, so pDestino should belong to the same box.
    AseguraModificable();
    m_items.removeAt(nIndice);
    pItem->m_pParent = pDestino;
    pDestino->m_items.append(pItem);
    SetModified();
    return true;
}

void VCBankDir::sort()
{
    std::stable_sort(m_items.begin(), m_items.end(), casepBankItemMenorQue);
    for (VCBankItem *pItem : qAsConst(m_items))
        if (pItem->EsCarpeta())
            static_cast<VCBankDir *>(pItem)->sort();
}

void VCBankDir::Migracion7_11_to_7_12_MarcarItemsSalvablesOnDiskClient()
{
    // Doesn't go into folders: ExportToDisco() writes everything below a marked folder.
    for (VCBankItem *pItem : qAsConst(m_items))
        pItem->m_nFlags |= EnDiscoCliente;
}

// --- Disk -------------------------------------------------------------------------------------------------------------

bool VCBankDir::ImportFileFromDisco(QString const &szPath)
{
    QFile fichero(szPath);
    // isFile() comes first, because opening a pipe can block.
    if (!QFileInfo(szPath).isFile() || !fichero.open(QIODevice::ReadOnly))
        return false;
    const QByteArray baContenido = fichero.readAll();
    if (fichero.error() != QFileDevice::NoError)         // don't import a part of the file
        return false;
    VCBankFile *pFile = NewItemFile(QFileInfo(szPath).fileName());
    pFile->m_baContenido = baContenido;
    // NewItemFile() has reported the item while it was still empty; this reports the content.
    pFile->SetModified();
    return true;
}

bool VCBankDir::ImportDirFromDisco(QDir dir, QStringList *pOmitidos)
{
    VCBankDir *pDir = NewItemDir(dir.dirName());
    bool bAlguno = false;
    for (QFileInfo const &info : dir.entryInfoList(QDir::Dirs | QDir::Files | QDir::System | QDir::NoDotAndDotDot)) {
        // isDir() follows links, and a link to a folder above would make the recursion endless. A
        // folder that can't be read takes the file branch, fails there and ends up in pOmitidos.
        const bool bCarpeta = info.isDir() && !info.isSymLink() && info.isReadable();
        const bool bImportado = bCarpeta ? pDir->ImportDirFromDisco(QDir(info.filePath()), pOmitidos)
                                         : !info.isSymLink() && pDir->ImportFileFromDisco(info.filePath());
        bAlguno = bAlguno || bImportado;
        if (!bImportado && !bCarpeta && pOmitidos)       // empty folders count as imported, too
            pOmitidos->append(info.filePath());
    }
    pDir->sort();
    SetModified();
    return bAlguno;
}

// False: the name isn't a plain file name, and could lead out of the target folder. Names come from the file of a
// box, which may be anybody's. Shows a message.
static bool AseguraNombre(VCBankItem const *pItem)
{
    if (EsNombrePlano(pItem->m_szNombre))
        return true;
    SendMensajeError(VCBankItem::tr("Nombre no válido en el banco de ficheros: %1").arg(pItem->GetFullPath()), VCGestorMensajes::Aviso);
    return false;
}

bool VCBankDir::ExportToDisco(QDir dirPadre, bool bSoloMarcados) const
{
    // dirPadre is a copy, so cd() doesn't move the caller's directory.
    if (!AseguraNombre(this) || (!dirPadre.exists(m_szNombre) && !dirPadre.mkdir(m_szNombre)) || !dirPadre.cd(m_szNombre))
        return false;
    bool bTodos = true;
    for (VCBankItem const *pItem : m_items) {
        const bool bMarcado = pItem->m_nFlags & EnDiscoCliente;
        if ((!pItem->EsCarpeta() && bSoloMarcados && !bMarcado) || !AseguraNombre(pItem))
            continue;
        // Below a marked folder bSoloMarcados becomes false, so its unmarked files are written,
        // too. Unmarked folders are still entered, as they may contain marked files. A failure
        // doesn't stop the loop.
        const bool bEscrito = pItem->EsCarpeta()
            ? static_cast<VCBankDir const *>(pItem)->ExportToDisco(dirPadre, bSoloMarcados && !bMarcado)
            : static_cast<VCBankFile const *>(pItem)->ExportToDisco(dirPadre.filePath(pItem->m_szNombre));
        bTodos = bTodos && bEscrito;
    }
    return bTodos;
}

// --- Contents ---------------------------------------------------------------------------------------------------------

bool VCBankDir::BuscarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas) const
{
    // hallados may already hold finds from other folders; the result speaks for this one alone.
    const int nAntes = hallados.size();
    for (VCBankItem const *pItem : m_items) {
        if (pItem->EsHistoria())
            continue;
        if (pItem->EsCarpeta())
            static_cast<VCBankDir const *>(pItem)->BuscarEnContenidoFiles(szTexto, hallados, eMayusculas);
        else if (VCFoundInFile *pHallado = static_cast<VCBankFile const *>(pItem)->BuscarEnContenido(szTexto, eMayusculas))
            hallados.append(pHallado);
    }
    return hallados.size() > nAntes;
}

bool VCBankDir::ReemplazarEnContenidoFiles(QString const &szTexto, QList<VCFoundInFile *> &hallados, Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    const int nAntes = hallados.size();
    for (VCBankItem *pItem : qAsConst(m_items)) {
        if (pItem->EsHistoria())
            continue;
        // SetTexto() checks and marks the box for each changed file, so nothing is marked here.
        if (pItem->EsCarpeta())
            static_cast<VCBankDir *>(pItem)->ReemplazarEnContenidoFiles(szTexto, hallados, eMayusculas, szNuevo);
        else if (VCFoundInFile *pHallado = static_cast<VCBankFile *>(pItem)->ReemplazarEnContenido(szTexto, eMayusculas, szNuevo))
            hallados.append(pHallado);
    }
    return hallados.size() > nAntes;
}
