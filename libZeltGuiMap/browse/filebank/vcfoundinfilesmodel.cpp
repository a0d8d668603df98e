/*
 * Searches or replaces a text in bank files and JavaScript handlers and shows the hits as a
 * two-level tree. Each search goes through Rehaz(), which rebuilds hits, origins and rows inside
 * one model reset. Row n of the root belongs to hit n of m_aHallados, and its child rows match the
 * hit's m_anLineas by position; every later change must keep these in step. m_origenes holds live
 * references, from which SigueNombre() refreshes a hit's names before they are used to look
 * anything up.
 */
#include "vcfoundinfilesmodel.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/files/vcfoundinfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/processes/eventoslot.h"
#include "editviews/base/edicion.h"
#include "formula/vcformula.h"
#include "shell/vcgestorrecursos.h"
#include "vcbankdirmodel.h"

VCFoundInFilesModel::VCFoundInFilesModel(QObject *pParent) : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Fichero"), tr("Línea")};
}

VCFoundInFilesModel::~VCFoundInFilesModel()
{
    // The rows and the keys of m_origenes only point to the hits; this list owns them.
    qDeleteAll(m_aHallados);
}

// --- Finding -----------------------------------------------------------------------------------------------------------

template <typename Busca>
bool VCFoundInFilesModel::Rehaz(QString const &szTexto, Qt::CaseSensitivity eMayusculas, Busca busca)
{
    beginResetModel();
    m_szTexto = szTexto;
    m_eMayusculas = eMayusculas;
    // Rows and origins go before the hits, because both point to them. The list is then empty, so
    // busca() can simply append.
    root->ReinitRoot(nullptr);
    m_origenes.clear();
    qDeleteAll(std::exchange(m_aHallados, {}));
    busca();
    // Origins are recorded after busca(), while the names in the hits still lead to the right
    // objects. After a replacement, baTexto therefore holds the new text, with which SigueTextos()
    // compares later edits.
    for (VCFoundInFile const *pHallado : qAsConst(m_aHallados))
        m_origenes[pHallado] = {GetManejador(pHallado), GetEstibador()->GetFileScript(pHallado->m_szPath), GetContenido(pHallado)};
    CargarNodo(root);
    endResetModel();
    return HayResultados();
}

// busca(handler, hit) fills the hit. It returns true if the hit is to be kept.
template <typename Busca>
void VCFoundInFilesModel::RecorreManejadores(VCMapCaja const *pCaja, Busca busca)
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        // Only object types that can own handlers are visited.
        if (!VCMapObjeto::EsSubObjetoDelObjeto(EMITipoMapObjeto(nTipo), EMITipoMapObjeto::EventoSlot))
            continue;
        for (VCMapObjeto const *pObjeto : FilasSelector::Hijos(pCaja, EMITipoMapObjeto(nTipo))) {
            VCMapObjeto::Subcaja const *pManejadores = pObjeto->GetSubcaja(EMITipoMapObjeto::EventoSlot);
            for (VCMapObjeto *pManejador : pManejadores ? pManejadores->values() : QList<VCMapObjeto *>()) {
                if (GetLenguajeEventoSlot(pManejador) != VCFormula::eJavaScript)
                    continue;
                // A hit made from IDs has an empty m_szPath, which is how the other methods tell a
                // handler from a file. The pointer deletes the hit if busca() rejects it;
                // otherwise release() hands it to m_aHallados.
                auto pHallado =
                    std::make_unique<VCFoundInFile>(pObjeto->GetTipo(), pObjeto->GetFullID(), pManejador->GetIdentificador());
                if (busca(pManejador, pHallado.get()))
                    m_aHallados.append(pHallado.release());
            }
        }
    }
}

void VCFoundInFilesModel::SetCaja(VCMapCaja const *pCaja)
{
    m_pCaja = pCaja;
    Limpiar();
}

void VCFoundInFilesModel::Limpiar()
{
    // A search that adds nothing: the reset alone removes the old rows and hits.
    Rehaz(QString(), Qt::CaseInsensitive, [] {});
}

void VCFoundInFilesModel::BuscarEnContenidoFilesDeLaCaja(VCMapCaja const *pCaja, QString const &szTexto,
                                                         Qt::CaseSensitivity eMayusculas)
{
    // The bank appends its hits directly to the list, so the files of a box come before its
    // handlers.
    pCaja->m_bankDir.BuscarEnContenidoFiles(szTexto, m_aHallados, eMayusculas);
    RecorreManejadores(pCaja, [&](VCMapObjeto const *pManejador, VCFoundInFile *pHallado) {
        return BuscarEnScriptText(GetFileScriptEventoSlot(pManejador), szTexto, eMayusculas, pHallado);
    });
}

bool VCFoundInFilesModel::BuscarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, bool bHeredadas)
{
    // Without a box, or once it was deleted, this returns false and leaves the earlier results
    // alone. mid(0, 1) keeps just the first box of the list, mid(0, -1) keeps them all.
    return m_pCaja && Rehaz(szTexto, eMayusculas, [&] {
        for (VCMapCaja const *pCaja : FilasSelector::CajaYHeredadas(m_pCaja).mid(0, bHeredadas ? -1 : 1))
            BuscarEnContenidoFilesDeLaCaja(pCaja, szTexto, eMayusculas);
    });
}

bool VCFoundInFilesModel::ReemplazarEnContenidoFiles(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    // If the box can't be modified, the earlier results stay. Otherwise the new text becomes the
    // one searched for, with exact case: after replacing "foo" by "Bar", SigueTextos() looks for
    // "Bar" and not for "bar".
    return PuedeModificarse(m_pCaja) && Rehaz(szNuevo, Qt::CaseSensitive, [&] {
        const_cast<VCBankDir &>(m_pCaja->m_bankDir).ReemplazarEnContenidoFiles(szTexto, m_aHallados, eMayusculas, szNuevo);
        RecorreManejadores(m_pCaja, [&](VCMapObjeto *pManejador, VCFoundInFile *pHallado) {
            // Works on a copy and writes it back only if something was replaced, so other handlers
            // aren't touched.
            QString szScript = GetFileScriptEventoSlot(pManejador);
            if (!ReemplazarEnScriptText(szScript, szTexto, eMayusculas, szNuevo, pHallado))
                return false;
            SetFileScriptEventoSlot(pManejador, szScript);
            return true;
        });
    });
}

bool VCFoundInFilesModel::HayMasDeUnResultado() const
{
    // One file with one place gives true. One file whose places have all been edited away still
    // has its row, but gives false.
    return m_aHallados.size() > 1 || (HayResultados() && !m_aHallados.first()->m_anLineas.isEmpty());
}

void VCFoundInFilesModel::onObjetoDeleted(VCMapObjeto const *pObjeto)
{
    // Runs backwards, so that removing row n doesn't shift the rows still to be checked.
    for (int n = m_aHallados.size() - 1; n >= 0; n--) {
        // A renamed handler would not be found by its old ID, and its row would stay.
        SigueNombre(m_aHallados.at(n));
        VCMapObjeto const *pManejador = GetManejador(m_aHallados.at(n));
        // The row goes if the handler itself or the object that owns it is being deleted.
        if (!pManejador || (pManejador != pObjeto && pManejador->GetObjetoPadre() != pObjeto))
            continue;
        beginRemoveRows(QModelIndex(), n, n);
        // Deleting a row item also takes it out of its parent's children. The row and the origin
        // go first, as both refer to the hit.
        delete root->children.at(n);
        m_origenes.erase(m_aHallados.at(n));
        delete m_aHallados.takeAt(n);
        endRemoveRows();
    }
}

// A file or handler that no longer contains the text keeps its row, because the text may be added again.
void VCFoundInFilesModel::SigueTextos()
{
    for (int n = 0; n < m_aHallados.size(); n++) {
        VCFoundInFile *pHallado = m_aHallados.at(n);
        SigueNombre(pHallado);
        const QByteArray baTexto = GetContenido(pHallado);
        // Null means that the file or handler was deleted; its row then stays as it is. Unchanged
        // text needs no new search.
        if (baTexto.isNull() || baTexto == m_origenes.at(pHallado).baTexto)
            continue;
        m_origenes.at(pHallado).baTexto = baTexto;
        VCFoundInFile ahora {QString()};
        BuscarEnScriptText(QString::fromUtf8(baTexto), m_szTexto, m_eMayusculas, &ahora);
        VCTreeItem *pFila = root->children.at(n);
        const int nAntes = pFila->children.size(), nAhora = ahora.m_anLineas.size();
        // The place rows of a hit are all alike, since data() takes their line from m_anLineas by
        // row number. So only their count is adjusted, at the end: going from 5 places to 3
        // removes rows 3 and 4.
        if (nAhora < nAntes) {
            beginRemoveRows(index(n, 0), nAhora, nAntes - 1);
            while (pFila->children.size() > nAhora)
                delete pFila->children.last();
            endRemoveRows();
        }
        // The lists are swapped after surplus rows are gone and before new ones appear. A view
        // that asks for data in between thus finds an entry for every row.
        pHallado->m_anLineas = ahora.m_anLineas;
        pHallado->m_anColumnas = ahora.m_anColumnas;
        if (nAhora > nAntes) {
            beginInsertRows(index(n, 0), nAntes, nAhora - 1);
            while (pFila->children.size() < nAhora)
                pFila->AddChild(pHallado, eNodoLugar);
            endInsertRows();
        }
    }
}

// --- Rows --------------------------------------------------------------------------------------------------------------

void VCFoundInFilesModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    // The root loads both levels at once, so the other nodes have nothing left to add.
    if (pItem != root)
        return;
    for (VCFoundInFile *pHallado : m_aHallados) {
        VCTreeItem *pFila = root->AddChild(pHallado, eNodoHallado);
        for (int n = 0; n < pHallado->m_anLineas.size(); n++)
            pFila->AddChild(pHallado, eNodoLugar);
    }
}

void VCFoundInFilesModel::SigueNombre(VCFoundInFile *pHallado) const
{
    // at() requires an origin for each hit, which Rehaz() provides. If the file or handler was
    // deleted, its reference is null and the hit keeps its last known names.
    Origen const &origen = m_origenes.at(pHallado);
    if (VCMapObjeto const *pManejador = origen.manejador) {
        pHallado->m_idObjeto = pManejador->GetObjetoPrincipal()->GetFullID();
        pHallado->m_idSubObjeto = pManejador->GetIdentificador();
    } else if (origen.fichero) {
        pHallado->m_szPath = origen.fichero->GetFullPath();
    }
}

VCFoundInFile *VCFoundInFilesModel::getFoundInFile(QModelIndex const &index) const
{
    if (!index.isValid())
        return nullptr;
    // Hit rows and place rows both carry the hit. It still belongs to the model and is deleted by
    // the next search.
    auto *pHallado = static_cast<VCFoundInFile *>(FilasSelector::Nodo(index)->data);
    SigueNombre(pHallado);
    return pHallado;
}

QModelIndex VCFoundInFilesModel::CalculaIndex(int nHallado, int nLugar) const
{
    const QModelIndex hallado = index(nHallado, 0);
    // An invalid parent would mean the root, and index() could then return a hit's row instead of
    // a place.
    return hallado.isValid() ? index(nLugar, 0, hallado) : QModelIndex();
}

VCMapObjeto *VCFoundInFilesModel::GetManejador(VCFoundInFile const *pHallado)
{
    // Looks the object up by ID each time, so a deleted one gives null and not a dangling pointer.
    VCMapObjeto const *pObjeto = pHallado->m_szPath.isEmpty() ? GetEstibador()->GetObjeto(pHallado->m_eTipo, pHallado->m_idObjeto)
                                                              : nullptr;
    return pObjeto ? pObjeto->GetObjeto(EMITipoMapObjeto::EventoSlot, pHallado->m_idSubObjeto) : nullptr;
}

QByteArray VCFoundInFilesModel::GetContenido(VCFoundInFile const *pHallado)
{
    if (VCMapObjeto const *pManejador = GetManejador(pHallado))
        return GetFileScriptEventoSlot(pManejador).toUtf8();
    // The cast gives null both for a missing item and for one that isn't a file.
    auto const *pFichero = qobject_cast<VCBankFile *>(GetEstibador()->GetFileScript(pHallado->m_szPath));
    return pFichero ? pFichero->m_baContenido : QByteArray();
}

// Returns the current text of the line, without its indentation.
QString VCFoundInFilesModel::GetLinea(VCFoundInFile const *pHallado, int nLinea)
{
    constexpr int nLargoMaximo = 500;                        // a minified script is a single long line
    const QByteArray baTexto = GetContenido(pHallado);
    if (baTexto.isNull())
        return QStringLiteral("?");
    int nInicio = 0;
    for (int n = 1; n < nLinea; n++) {
        nInicio = baTexto.indexOf('\n', nInicio) + 1;
        if (nInicio == 0)
            return QString();
    }
    char const *pszLinea = baTexto.constData() + nInicio;
    pszLinea += strspn(pszLinea, " \t");
    // Stopping at "\r" as well keeps Windows line ends out of the row. The maximum counts UTF-8
    // bytes, not characters.
    return QString::fromUtf8(pszLinea, qMin(int(strcspn(pszLinea, "\r\n")), nLargoMaximo));
}

static QString DescripcionDeManejadorHallado(VCMapObjeto const *pManejador)
{
    const auto linea = [](VCMapObjeto const *pObjeto) {
        return QStringLiteral("%1: %2").arg(GetNombreTipo(pObjeto->GetTipo()), pObjeto->GetIdentificador().GetTexto());
    };
    if (!pManejador)
        return QString();
    return QStringLiteral("%1\n%2\n   %3").arg(pManejador->GetCaja()->m_szNombre, linea(pManejador->GetObjetoPadre()),
                                               linea(pManejador));
}

QVariant VCFoundInFilesModel::GetDataHallado(VCFoundInFile const *pHallado, int nRole)
{
    const bool bFichero = !pHallado->m_szPath.isEmpty();
    switch (nRole) {
    case Qt::DisplayRole:
        // Drops the first part of the path: "A/b/c.js" is shown as "b/c.js".
        if (bFichero)
            return pHallado->m_szPath.section(QLatin1Char('/'), 1);
        // Keeps what follows the last "@" of the object's ID, or the whole ID if it has none.
        return QStringLiteral("%1/%2").arg(pHallado->m_idObjeto.GetTexto().section(QLatin1Char('@'), -1),
                                           pHallado->m_idSubObjeto.GetTexto());
    case Qt::DecorationRole:
        // A file that no longer exists falls through to the default icon below.
        if (VCBankItem const *pItem = bFichero ? GetEstibador()->GetFileScript(pHallado->m_szPath) : nullptr)
            return FilasSelector::Icono(VCBankDirModel::GetPathIconItem(pItem));
        return GetGestorRecursos()->GetIcono(bFichero ? VCGestorRecursos::sf_defecto : VCGestorRecursos::tg_carpeta);
    case Qt::ToolTipRole:
        return bFichero ? GetEstibador()->ObtenerPathLegibleFileScript(pHallado->m_szPath)
                        : DescripcionDeManejadorHallado(GetManejador(pHallado));
    default:
        return QVariant();
    }
}

QVariant VCFoundInFilesModel::data(QModelIndex const &index, int nRole) const
{
    // This also refreshes the hit's names, so a renamed file or handler shows its new name when
    // the view next asks.
    VCFoundInFile const *pHallado = getFoundInFile(index);
    if (!pHallado)
        return QVariant();
    const bool bLugar = FilasSelector::Nodo(index)->tag == eNodoLugar;
    if (nRole == Qt::FontRole)
        return FilasSelector::Fuente(!bLugar);
    if (nRole == Qt::TextAlignmentRole && index.column() == 1)
        return int(Qt::AlignRight | Qt::AlignVCenter);
    if (!bLugar)
        return index.column() == 0 ? GetDataHallado(pHallado, nRole) : QVariant();
    if (nRole != Qt::DisplayRole)
        return QVariant();
    // The stored number refers to the text last searched, while GetLinea() reads the current one,
    // so call SigueTextos() after an edit to bring them together.
    const int nLinea = pHallado->m_anLineas.at(index.row());
    return index.column() == 0 ? QVariant(GetLinea(pHallado, nLinea)) : nLinea;
}
