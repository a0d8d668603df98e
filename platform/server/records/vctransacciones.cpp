/*
 * Keeps the transactions, their record locks and the waits between them. Bloquea and EsperaA pass
 * Espera a function that names the transaction in the way; Espera repeats it until it returns
 * null, and Termina and Suelta wake the waiters. m_mutex guards this state, but is released for
 * database work, for m_cede and while steps are undone. Ended transactions stay in memory for a
 * while; after that, GetPorNumero answers from the database.
 */
#include "vctransacciones.h"
#include "runs/vcficheroscerrados.h"
#include "vcalmacen.h"
#include <QElapsedTimer>
#include <QScopedValueRollback>

static constexpr quint32 nReserva = 1000;

VCTransacciones::VCTransacciones(VCAlmacen &almacen)
    : m_almacen(almacen)
{
    const quint32 nReservadas = almacen.Valor(QStringLiteral("SELECT valor FROM contadores WHERE nombre = 'transaccion'")).toUInt();
    // Numbers up to the stored counter may have been used in an earlier run, so the first Inicia
    // reserves 1000 more. With a stored 5000 it writes 6000 and gives out 5001. Numbers left
    // unused at a restart are skipped.
    m_nSiguiente = m_nReservadas = m_nAnteriores = nReservadas;
}

VCTransacciones::~VCTransacciones()
{
    // Undoes just the steps kept in memory. Changes in the database stay in the undo log, from
    // which Recupera undoes them.
    for (VCTransaccionPtr const &pTransaccion : GetAbiertas(0))
        pTransaccion->DeshazPasos();
}

VCTransaccionPtr VCTransacciones::Inicia(quint32 nFamilia, bool bPropia)
{
    auto pTransaccion = std::make_shared<VCTransaccion>();
    pTransaccion->nFamilia = nFamilia;
    pTransaccion->bPropia = bPropia;
    QMutexLocker cierre(&m_mutex);
    while (m_nSiguiente == m_nReservadas) {
        cierre.unlock();
        quint32 nReservadas = 0;
        {
            VCEscritura escritura(m_almacen, true);
            nReservadas = m_almacen.Valor(QStringLiteral("SELECT valor FROM contadores WHERE nombre = 'transaccion'")).toUInt() + nReserva;
            m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO contadores VALUES ('transaccion', ?)"), {nReservadas});
            escritura.Confirma();
        }
        cierre.relock();
        if (m_nSiguiente == m_nReservadas) {             // false: another thread was faster, these numbers stay unused
            m_nSiguiente = nReservadas - nReserva;
            m_nReservadas = nReservadas;
        }
    }
    pTransaccion->nNumero = ++m_nSiguiente;
    // A transaction of a single command can't be found by its number or by GetAbiertas until
    // Promueve enters it here.
    if (!bPropia)
        m_transacciones.insert(pTransaccion->nNumero, pTransaccion);
    return pTransaccion;
}

void VCTransacciones::Promueve(VCTransaccionPtr const &pTransaccion)
{
    QMutexLocker cierre(&m_mutex);
    if (std::exchange(pTransaccion->bPropia, false))
        m_transacciones.insert(pTransaccion->nNumero, pTransaccion);
}

void VCTransaccion::Anade(VCIntento::Pasos nuevos)
{
    for (VCIntento::Paso &paso : nuevos)
        pasos.push_back({paso.szQue, std::move(paso.deshace), nullptr});     // without the mark, which belongs to the run
    // Counts one operation per call, however many steps it brings.
    if (!nuevos.empty())
        nOperaciones++;
}

void VCTransaccion::AcabaPasos()
{
    if (eFin != Finalizada && !bDejaPasos)
        DeshazPasos();
    pasos.clear();
}

// Server files stay protected, no matter which thread calls this: links may have changed since the paths were checked.
void VCTransaccion::DeshazPasos(int nDesde)
{
    // Example: with 5 steps and nDesde 3, steps 3 and 4 are undone and 0 to 2 stay.
    if (int(pasos.size()) <= nDesde)
        return;
    const QScopedValueRollback<bool> vigila(VCFicherosCerrados::EnCompartidas::s_bEs, true);
    VCIntento::Deshaz({pasos.begin() + nDesde, pasos.end()});
    pasos.resize(size_t(nDesde));
}

unsigned short VCTransaccion::GetCodigo() const
{
    switch (eFin) {
    case VCTransaccion::Abierta: return eBien;
    case VCTransaccion::DeshechaPorBloqueo: return eTransaccionDeshechaPorBloqueo;
    case VCTransaccion::Deshecha: return eTransaccionDeshecha;
    // Finalizada ends up here, so Busca reports a committed transaction as unknown.
    default: return eTransaccionDesconocida;
    }
}

unsigned short VCTransacciones::Busca(quint32 nNumero, quint32 nFamilia, VCTransaccionPtr &pTransaccion)
{
    pTransaccion = GetPorNumero(nNumero, nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    // Termina changes eFin under this mutex, perhaps at this moment in another thread.
    QMutexLocker cierre(&m_mutex);
    return pTransaccion->GetCodigo();
}

VCTransaccionPtr VCTransacciones::GetPorNumero(quint32 nNumero, quint32 nFamilia)
{
    QMutexLocker cierre(&m_mutex);
    if (const VCTransaccionPtr pTransaccion = m_transacciones.value(nNumero))
        return pTransaccion->nFamilia == nFamilia ? pTransaccion : nullptr;
    cierre.unlock();
    // A number above m_nAnteriores that isn't in the map has not been forgotten by Termina, so it
    // is unknown rather than rolled back.
    if (nNumero == 0 || nNumero > m_nAnteriores)
        return nullptr;
    // Not in memory: counts as rolled back, unless the database lists it as committed.
    auto pTransaccion = std::make_shared<VCTransaccion>();
    const QVariant familia = m_almacen.Valor(QStringLiteral("SELECT familia FROM terminadas WHERE transaccion = ?"), {nNumero});
    if (!familia.isNull() && familia.toUInt() != nFamilia)
        return nullptr;
    pTransaccion->nNumero = nNumero;
    pTransaccion->nFamilia = nFamilia;
    pTransaccion->eFin = familia.isNull() ? VCTransaccion::Deshecha : VCTransaccion::Finalizada;
    pTransaccion->bPerdida = familia.isNull();
    return pTransaccion;
}

// --- locks

bool VCTransacciones::HayCirculo(VCTransaccionPtr const &pTransaccion, VCTransaccionPtr const &pHasta) const
{
    // Follows the chain of waits from pHasta. If B waits for A and A now wants a record of B, the
    // chain from B reaches A, and neither could go on.
    for (VCTransaccionPtr p = pHasta; p; p = p->pEspera) {
        if (p == pTransaccion)
            return true;
    }
    return false;
}

// Returns how long to wait. The wait for a transaction of the same program is short: its
// form may be unable to continue meanwhile.
static int GetMilisegundosEspera(VCTransaccion const &transaccion, VCTransaccion const &otra)
{
    // Without bSigueSiOcupada, Ocupada rolls the transaction back, and the work of its earlier
    // operations would be lost. That justifies 10 seconds instead of 2.
    const bool bPierde = transaccion.bDosVeces || (!transaccion.bSigueSiOcupada && (transaccion.bDeRun || transaccion.nOperaciones > 0));
    return bPierde && transaccion.nFamilia != otra.nFamilia ? 10000 : 2000;
}

// quien() is called with the mutex locked. It returns the transaction to wait for, or null.
bool VCTransacciones::Espera(VCTransaccionPtr const &pTransaccion, std::function<VCTransaccionPtr()> const &quien)
{
    constexpr unsigned long nMilisegundosPaso = 100;
    QElapsedTimer reloj;
    reloj.start();
    QMutexLocker cierre(&m_mutex);
    while (const VCTransaccionPtr pOtra = quien()) {
        // The clock runs for the whole call, even if pOtra changes meanwhile.
        if (HayCirculo(pTransaccion, pOtra) || reloj.hasExpired(GetMilisegundosEspera(*pTransaccion, *pOtra)) || m_abandona(*pTransaccion))
            return false;
        cierre.unlock();
        // Called without the mutex, which Termina needs if m_cede ends pOtra.
        const bool bCede = m_cede && m_cede(pOtra);
        cierre.relock();
        // The state may have changed while the mutex was free. Asking quien() again does no harm
        // even if it takes the lock now, because Toma grants a record to its holder again.
        if (bCede || quien() != pOtra || HayCirculo(pTransaccion, pOtra))            // the other transaction may have begun to wait
            continue;
        pTransaccion->pEspera = pOtra;
        // Waits at most 100 ms at a time, so that the time limit, m_abandona and m_cede are
        // checked again even without a wake-up.
        m_terminada.wait(&m_mutex, nMilisegundosPaso);
        pTransaccion->pEspera.reset();
    }
    return true;
}

// Locks the record and returns null, or returns the transaction that has locked it. The mutex must be locked.
VCTransaccionPtr VCTransacciones::Toma(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    // operator[] creates a null entry for a free record, which is filled below at once.
    VCTransaccionPtr &pDuena = m_bloqueos[ficha];
    if (pDuena && pDuena != pTransaccion)
        return pDuena;
    pDuena = pTransaccion;
    pTransaccion->fichas.insert(ficha);
    return nullptr;
}

bool VCTransacciones::Bloquea(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    return Espera(pTransaccion, [&] { return Toma(pTransaccion, ficha); });
}

bool VCTransacciones::IntentaBloquear(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    QMutexLocker cierre(&m_mutex);
    return !Toma(pTransaccion, ficha);
}

bool VCTransacciones::EsperaA(VCTransaccionPtr const &pTransaccion, quint32 nOtra)
{
    // A number missing from the map counts as ended. A wait for itself fails at once, as
    // HayCirculo finds the transaction in its first step.
    return Espera(pTransaccion, [&]() -> VCTransaccionPtr {
        const VCTransaccionPtr pOtra = m_transacciones.value(nOtra);
        return pOtra && pOtra->eFin == VCTransaccion::Abierta ? pOtra : nullptr;
    });
}

void VCTransacciones::Anota(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    QMutexLocker cierre(&m_mutex);
    m_bloqueos.insert(ficha, pTransaccion);
    pTransaccion->fichas.insert(ficha);
    // Subtracting the old size and adding the new one keeps the total right if ficha was already
    // in the set.
    m_nInciertas -= pTransaccion->inciertas.size();
    pTransaccion->inciertas.insert(ficha);
    m_nInciertas += pTransaccion->inciertas.size();
}

bool VCTransacciones::HayInciertasDeOtras(VCTransaccion const &transaccion)
{
    QMutexLocker cierre(&m_mutex);
    // The total includes the transaction's own entries, so a greater total means that others have
    // some.
    return m_nInciertas > transaccion.inciertas.size();
}

quint32 VCTransacciones::GetQuienDecide(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    QMutexLocker cierre(&m_mutex);
    const VCTransaccionPtr pOtra = m_bloqueos.value(ficha);
    return pOtra && pOtra != pTransaccion && pOtra->inciertas.contains(ficha) ? pOtra->nNumero : 0;
}

bool VCTransacciones::Tiene(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    QMutexLocker cierre(&m_mutex);
    return pTransaccion->fichas.contains(ficha);
}

void VCTransacciones::Suelta(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha)
{
    QMutexLocker cierre(&m_mutex);
    // m_bloqueos is touched just if this transaction held the lock, so the lock of another one
    // stays.
    if (pTransaccion->fichas.remove(ficha))
        m_bloqueos.remove(ficha);
    m_terminada.wakeAll();
}

void VCTransacciones::Termina(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bPerdida)
{
    QMutexLocker cierre(&m_mutex);
    // Set first, as AcabaPasos reads it to decide whether to undo the steps. These run without the
    // mutex, so that other transactions aren't held up.
    pTransaccion->eFin = eFin;
    pTransaccion->bPerdida = bPerdida;
    cierre.unlock();
    if (!pTransaccion->bEnComando)
        pTransaccion->AcabaPasos();                      // before others can lock its records
    cierre.relock();
    for (VCFichaID const &ficha : qAsConst(pTransaccion->fichas))
        m_bloqueos.remove(ficha);
    pTransaccion->fichas.clear();
    m_nInciertas -= pTransaccion->inciertas.size();
    pTransaccion->inciertas.clear();
    m_terminada.wakeAll();
    if (m_transacciones.size() < 20000)
        return;
    // Forgets ended transactions. The database lists the committed ones that have written
    // something; all others count as rolled back.
    for (auto it = m_transacciones.begin(); it != m_transacciones.end();)
        it = it.value()->eFin != VCTransaccion::Abierta ? m_transacciones.erase(it) : ++it;
    // From now on GetPorNumero looks up missing numbers up to this one in the database, instead of
    // calling them unknown.
    m_nAnteriores = m_nSiguiente;
}

// Returns shared pointers, so the caller can go through them without the mutex. A transaction may
// end meanwhile, which is why AcabaRotas checks eFin again under uso.
QList<VCTransaccionPtr> VCTransacciones::GetAbiertas(quint32 nFamilia)
{
    QList<VCTransaccionPtr> abiertas;
    QMutexLocker cierre(&m_mutex);
    for (VCTransaccionPtr const &pTransaccion : qAsConst(m_transacciones)) {
        if (pTransaccion->eFin == VCTransaccion::Abierta && (nFamilia == 0 || pTransaccion->nFamilia == nFamilia))
            abiertas.append(pTransaccion);
    }
    return abiertas;
}
