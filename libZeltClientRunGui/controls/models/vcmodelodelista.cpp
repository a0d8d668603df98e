/*
 * Serves the records of a list to Qt views by row and tells the views when that list changes. For
 * painting, GetFichaLeida() takes a record from the cache or requests it and remembers the row.
 * When the reader reports a range, onFichasLeidas() passes the remembered rows in it to
 * PintaPronto(), which collects them until a timer calls PintaFilas(). CambiaEntre() puts the
 * model's signals directly around a change and the processor's signals outside them. Commands that
 * ask the user first run their change and then reset or repaint the model.
 */
#include "vcmodelodelista.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcthreadlectorclientlista.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "shell/windows/vcmainwindow.h"
#include <QItemSelection>
#include <QScopedValueRollback>
#include <QSignalBlocker>
#include <vector>

VCModeloDeLista::VCModeloDeLista(QObject *pParent)
    : VCModel(pParent)
{
    constexpr int nEspera = 40;                           // milliseconds; painting a full screen takes half as long
    // PintaPronto() tells from isActive() whether a range is being collected, so the timer must
    // stop by itself after each painting.
    m_repintado.setSingleShot(true);
    m_repintado.setInterval(nEspera);
    connect(&m_repintado, &QTimer::timeout, this, [this] { PintaFilas(m_nRepintaDesde, m_nRepintaHasta); });
}

VCModeloDeLista::~VCModeloDeLista() = default;

// The list that the model already has may be passed again. It then keeps its reader and
// connections, and only prepara runs within the reset.
void VCModeloDeLista::TomaLista(VCProcesadorListaClient *pLista, std::function<void()> const &prepara)
{
    DejaFilas();
    beginResetModel();
    // Must be compared before reset(), because both pointers are equal afterwards.
    const bool bNueva = pLista != m_pLista.get();
    if (bNueva)
        m_pLista.reset(pLista);
    prepara();
    if (bNueva && pLista) {
        pLista->PrecargaPrimeraPagina();
        pLista->InitThreadLectorFichas();
        // The reader is connected after its initialisation and before its start, so that none of
        // its reports is missed.
        VCThreadLectorClientLista const *pLector = pLista->GetThreadLectorFichas();
        connect(pLector, &VCThreadLectorClientLista::fichasLeidas, this, &VCModeloDeLista::onFichasLeidas);
        connect(pLector, &VCThreadLectorClient::celdillaLeida, this, &VCModeloDeLista::PintaPronto);
        connect(pLista, &VCProcesador::fichaChanged, this, [this](unsigned int nDir) {
            // A record that isn't in the list gives -1, which PintaFilas() ignores.
            const int nFila = Localiza(nDir);
            PintaFilas(nFila, nFila);
        });
        pLista->StartThreadLectorFichas();
    }
    endResetModel();
}

// --- Records -----------------------------------------------------------------------------------------------------------

int VCModeloDeLista::GetCuenta() const { return m_pLista ? int(m_pLista->GetTabladir().GetCuenta()) : 0; }

unsigned int VCModeloDeLista::GetDir(QModelIndex const &index) const
{
    // The new row's place is behind the end, so it has no record: with 5 records, place 5 gives 0.
    // Without a list GetCuenta() is 0, and m_pLista isn't used.
    return index.isValid() && GetLugar(index) < GetCuenta() ? m_pLista->GetTabladir().GetDir(unsigned(GetLugar(index))) : 0;
}

int VCModeloDeLista::Localiza(unsigned int nDir) const
{
    return m_pLista ? int(m_pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir)) : -1;     // NoEsta becomes -1
}

// Marks the rows first and joins neighbours afterwards, so the order of tabladir doesn't matter.
// With rows 1, 2 and 4 of 5 marked, row 3 ends the range 1 to 2 and sets nPrimera to 4, and the
// extra element 5 ends the range 4 to 4.
QItemSelection VCModeloDeLista::GetFilasDe(VCTabladir const &tabladir) const
{
    std::vector<bool> elegidas(size_t(GetCuenta()) + 1);  // one more than rows, to end the last range
    for (const unsigned int nDir : tabladir) {
        if (const int nFila = Localiza(nDir); nFila >= 0)
            elegidas[size_t(nFila)] = true;
    }
    QItemSelection filas;
    for (int nFila = 0, nPrimera = 0; size_t(nFila) < elegidas.size(); nFila++) {
        if (elegidas[size_t(nFila)])
            continue;
        if (nPrimera < nFila)
            filas.select(index(nPrimera, 0), index(nFila - 1, columnCount() - 1));
        nPrimera = nFila + 1;
    }
    return filas;
}

// Doesn't use selectedRows(), which searches all ranges for each row.
bool VCModeloDeLista::GetFichasDe(QItemSelection const &filas, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    for (QItemSelectionRange const &rango : filas) {
        // Only ranges that begin in column 0 count. A row that is selected in two ranges, as
        // columns 0 to 1 and 2 to 3, is thus added once.
        for (int nFila = rango.top(); rango.left() == 0 && nFila <= rango.bottom(); nFila++) {
            if (const unsigned int nDir = GetDir(index(nFila, 0)))
                tabladir.Add(nDir);
        }
    }
    return tabladir.GetCuenta();
}

// The result is the processor's own record object. GetFichaLeida() fills the same one, so a call
// of either method replaces what the other has returned.
VCClientFicha *VCModeloDeLista::GetFichaAt(QModelIndex const &index) const
{
    const unsigned int nDir = GetDir(index);
    if (!nDir)
        return nullptr;
    if (!m_pLista->EstaLeida(unsigned(GetLugar(index)))) {        // callers usually need the next records, too
        // Applies only to reading ahead. The flag has its former value again when LeerFicha()
        // runs.
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
        m_pLista->OptimizaLecturas(unsigned(GetLugar(index)));
    }
    return m_pLista->LeerFicha(nDir) ? m_pLista->GetClientFicha() : nullptr;
}

VCClientFicha *VCModeloDeLista::GetFichaLeida(QModelIndex const &index, bool &bPendiente) const
{
    bPendiente = false;
    const unsigned int nDir = GetDir(index);
    if (!nDir)
        return nullptr;
    VCClientFicha *pFicha = m_pLista->GetClientFicha();
    if (pFicha->LeerFromCache(nDir))
        return pFicha;
    bPendiente = m_pLista->PideFila(unsigned(GetLugar(index)));
    if (!bPendiente)                                      // the record has just been read: fichasLeidas() won't be emitted again
        return pFicha->LeerFromCache(nDir) ? pFicha : nullptr;
    // A set keeps a row once, however often it is painted meanwhile, and lets onFichasLeidas()
    // find a range by order.
    m_pendientes.insert(GetLugar(index));
    return nullptr;
}

void VCModeloDeLista::RelanzaLector()
{
    if (!m_pLista)
        return;
    m_pLista->StopThreadLectorFichas();
    m_pLista->ResetThreadLectorFichas();
    m_pLista->StartThreadLectorFichas();
}

// --- Painting ----------------------------------------------------------------------------------------------------------

// The reader may report rows that don't exist any more.
void VCModeloDeLista::PintaFilas(int nPrimera, int nUltima)
{
    // Repinta() passes INT_MAX, which becomes the last row here. In an empty model it becomes -1,
    // and nothing is emitted.
    nUltima = qMin(nUltima, rowCount() - 1);
    if (nPrimera >= 0 && nPrimera <= nUltima && columnCount())
        emit dataChanged(index(nPrimera, 0), index(nUltima, columnCount() - 1));
}

// Paints only rows that were painted without their record. Most of the others aren't visible.
void VCModeloDeLista::onFichasLeidas(int nPrimera, int nUltima)
{
    // With rows 3, 7, 9 and 15 waiting and 5 to 9 reported, desde is at 7 and hasta at 15, so 7
    // and 9 are painted and forgotten.
    const auto desde = m_pendientes.lower_bound(nPrimera), hasta = m_pendientes.upper_bound(nUltima);
    for (auto it = desde; it != hasta; ++it)
        PintaPronto(*it);
    m_pendientes.erase(desde, hasta);
}

// Rows 12, 5 and 30 within one interval lead to a single painting of 5 to 30. A running timer
// isn't started again, otherwise a steady flow of records would put off the painting.
void VCModeloDeLista::PintaPronto(int nFila)
{
    const bool bEspera = m_repintado.isActive();
    m_nRepintaDesde = bEspera ? qMin(m_nRepintaDesde, nFila) : nFila;
    m_nRepintaHasta = bEspera ? qMax(m_nRepintaHasta, nFila) : nFila;
    if (!bEspera)
        m_repintado.start();
}

// --- Changes of the list -----------------------------------------------------------------------------------------------

void VCModeloDeLista::CambiaEntre(int nCambio, std::function<void()> const &antes, Cambio const &cambio,
                                  std::function<void()> const &despues)
{
    // There must be a list here. The change is made in the processor whose tabladir Localiza()
    // searches.
    VCProcesadorLista *pPropietario = m_pLista->GetPropietario();
    emit pPropietario->tabladirAboutToChange(nCambio);
    antes();
    {
        // The processor's own signals would reach handlers before despues() has informed the
        // views. The blocker ends with this block, so that tabladirChanged gets through.
        const QSignalBlocker calla(pPropietario);
        cambio(*pPropietario);
    }
    despues();
    emit pPropietario->tabladirChanged(nCambio);
}

// Resets the whole model, as the change may affect any number of rows. AddDir() and RemoveAt()
// announce just their single row instead.
void VCModeloDeLista::Cambia(int nCambio, Cambio const &cambio)
{
    if (!m_pLista)
        return;
    DejaFilas();
    CambiaEntre(nCambio, [this] { beginResetModel(); }, cambio, [this] { endResetModel(); });
}

void VCModeloDeLista::Reset()
{
    beginResetModel();
    endResetModel();
}

void VCModeloDeLista::SetTabladir(VCTabladir *pTabladir)
{
    // Frees the tabladir if Cambia() returns early because there is no list. release() runs only
    // within the change itself.
    std::unique_ptr<VCTabladir> pPropia(pTabladir);
    Cambia(VCProcesadorLista::eSet, [&](VCProcesadorLista &lista) { lista.SetTabladir(pPropia.release()); });
}

void VCModeloDeLista::CambiaConMismaFicha(int nCambio, Cambio const &cambio)
{
    // Without the leading colons the name would mean this method. Capturing by reference is
    // possible because the change runs before Cambia() returns.
    Cambia(nCambio, [&cambio](VCProcesadorLista &lista) { ::CambiaConMismaFicha(lista, [&] { cambio(lista); }); });
}

void VCModeloDeLista::AddTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(VCProcesadorLista::eAnadir, [&](VCProcesadorLista &lista) { lista.Anadir(*pTabladir, false); });
}

void VCModeloDeLista::RemoveTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(VCProcesadorLista::eQuitar, [&](VCProcesadorLista &lista) { lista.Quitar(*pTabladir); });
}

void VCModeloDeLista::cruzarTabladir(VCTabladir *pTabladir)
{
    CambiaConMismaFicha(VCProcesadorLista::eCruzar, [&](VCProcesadorLista &lista) { lista.Cruzar(*pTabladir); });
}

void VCModeloDeLista::ClearTabladir()
{
    Cambia(VCProcesadorLista::eClear, [](VCProcesadorLista &lista) { lista.ClearTabladir(); });
}

unsigned int VCModeloDeLista::AddDir(unsigned int nDir)
{
    if (!m_pLista || !nDir || Localiza(nDir) >= 0)
        return VCTabladir::NoEsta;
    VCTabladir const &tabladir = m_pLista->GetTabladir();
    // Qt wants the row before the insertion. A sorted list determines it by the record, any other
    // list appends.
    const int nFila = int(tabladir.EsOrdenada() ? tabladir.BuscarPosInsertSort(nDir) : tabladir.GetCuenta());
    const auto anade = [&](VCProcesadorLista &lista) {
        lista.AddDir(nDir);
        // Keeps the same record current: if row 4 is current and row 2 is inserted, it becomes 5.
        // The value -1, no current record, stays.
        if (lista.m_nDirActual >= nFila)
            lista.m_nDirActual++;
    };
    CambiaEntre(VCProcesadorLista::eAdd, [&] { beginInsertRows(QModelIndex(), nFila, nFila); }, anade, [this] { endInsertRows(); });
    return unsigned(nFila);
}

bool VCModeloDeLista::RemoveAt(unsigned int nPosicion)
{
    // Also covers a missing list, whose count is 0, and VCTabladir::NoEsta.
    if (nPosicion >= unsigned(GetCuenta()))
        return false;
    const int nFila = int(nPosicion);
    const auto quita = [&](VCProcesadorLista &lista) {
        lista.RemoveDirAt(nPosicion, 1);
        // If row 4 is current and row 2 is removed, the same record is now in row 3.
        if (lista.m_nDirActual > nFila)
            lista.m_nDirActual--;
    };
    CambiaEntre(VCProcesadorLista::eRemove, [&] { beginRemoveRows(QModelIndex(), nFila, nFila); }, quita, [this] { endRemoveRows(); });
    return true;
}

void VCModeloDeLista::Ordena(std::function<bool()> const &ordena, Qt::SortOrder eOrden)
{
    const auto reordena = [&](VCProcesadorLista &lista) {
        // Read after layoutAboutToBeChanged, on which views create persistent indexes for what
        // they must find again. Their records are noted before sorting, because the row numbers
        // mean other records afterwards.
        const QModelIndexList antes = persistentIndexList();
        std::vector<unsigned int> dirs;
        for (QModelIndex const &celda : antes)
            dirs.push_back(GetDir(celda));
        const unsigned int nActual = GetDir(index(lista.m_nDirActual, 0));
        // Descending order comes from inverting the sorted list. If the user cancels, nothing is
        // inverted, and the indexes are led back to their old rows.
        if (ordena() && eOrden == Qt::DescendingOrder)
            lista.InvertirOrden();
        QModelIndexList despues;
        for (int i = 0; i < antes.size(); i++)
            despues.append(index(Localiza(dirs[size_t(i)]), antes.at(i).column()));
        changePersistentIndexList(antes, despues);
        lista.m_nDirActual = nActual ? Localiza(nActual) : -1;
    };
    CambiaEntre(VCProcesadorLista::eOrdenar, [this] { emit layoutAboutToBeChanged(); }, reordena, [this] { emit layoutChanged(); });
}

// --- Commands ----------------------------------------------------------------------------------------------------------

// Resets the model only afterwards, because views are painted while the change shows its progress.
void VCModeloDeLista::Aplica(VCCambioLista const &cambio)
{
    // The order matters: submit() ends pending input only if there is a change to make, and the
    // change runs only if submit() succeeds.
    if (m_pLista && cambio && submit() && cambio(*m_pLista))
        Reset();
}

void VCModeloDeLista::onFiltrar()
{
    if (m_pLista)
        Aplica(PideFiltro(m_pLista->GetMapTabla(), GetMainWindow()));
}

void VCModeloDeLista::onOrdenar()
{
    if (m_pLista)
        Aplica(PideOrden(m_pLista->GetMapTabla()));
}

void VCModeloDeLista::ModificaCampo(bool bConCondicion)
{
    const VCCambioLista modifica = PideModificarCampo(GetLista(), bConCondicion, GetMainWindow());
    // A repaint is enough after changing field values, and unlike a reset it leaves the selection
    // of the views alone.
    if (modifica && submit() && modifica(*m_pLista))
        Repinta();
}
