/*
 * Ends transactions, either by committing them or by undoing their changes from the undo log in
 * the table deshacer. Finaliza and Deshace do their database work first and call Termina last,
 * because Termina releases the record locks. DeshaceEnBase does the undoing in portions and can be
 * interrupted between them. bDeshaciendo and m_bHayRotas then stay set, and Finaliza,
 * DeshaceCallada or AcabaRotas complete the rollback later.
 */
#include "vccambioficha.h"
#include "vcfichas.h"
#include "vcservidor.h"
#include <QScopeGuard>

unsigned short VCFichas::Finaliza(VCTransaccionPtr const &pTransaccion, std::function<void()> const &conElla)
{
    if (pTransaccion->bDeshaciendo) {        // an earlier rollback was interrupted
        Deshace(pTransaccion, VCTransaccion::Deshecha);
        return eTransaccionNoFinalizada;
    }
    if (pTransaccion->bConDiario) {
        // The deletion of the undo log, conElla and the row in terminadas form one batch. Without
        // that row, GetPorNumero would report a committed transaction as rolled back once it has
        // left memory.
        m_almacen.PrometeEnTanda([&] {
            OlvidaDiario(pTransaccion->nNumero);
            if (conElla)
                conElla();
            m_almacen.Haz(QStringLiteral("INSERT INTO terminadas VALUES (?, ?)"), {pTransaccion->nNumero, pTransaccion->nFamilia});
        });
    }
    m_transacciones.Termina(pTransaccion, VCTransaccion::Finalizada);
    return eBien;
}

void VCFichas::OlvidaDiario(quint32 nTransaccion)
{
    m_almacen.Haz(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ?"), {nTransaccion});
    OlvidaCedidas(nTransaccion);
}

void VCFichas::OlvidaCedidas(quint32 nTransaccion)
{
    // Rows with cedida 0 aren't reserved for a transaction and stay, even if nTransaccion is 0.
    m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE cedida = ? AND cedida <> 0"), {nTransaccion});
}

// Restores the record and its keys to their state before the change. The record gets a new
// sequence number, so that clients reload it.
void VCFichas::DeshaceCambio(quint32 nTransaccion, VCCambioFicha const &cambio)
{
    // A key that this change has added may have been removed by an earlier change of the transaction. So it
    // stays reserved until the transaction ends.
    for (VCCambioFicha::Clave const &clave : cambio.puestas)
        QuitaClave(clave.nIndice, clave.clave, cambio.nFicha, cambio.anterior.isEmpty() ? 0 : nTransaccion);
    // Comes after the removal, so that a key found in both lists ends up stored.
    for (VCCambioFicha::Clave const &clave : cambio.quitadas)
        PonClave(clave.nIndice, clave.clave, cambio.nFicha);
    PonFicha(cambio.nTabla, cambio.nFicha, cambio.anterior);
}

// Undoes the last change first, in portions, so that other threads can write in between.
// The transaction keeps its locks meanwhile.
void VCFichas::DeshaceEnBase(quint32 nTransaccion, std::optional<quint32> nLugar)
{
    static constexpr int nPorVez = 100;
    auto rota = qScopeGuard([this] {
        m_bHayRotas = true;
        m_servidor.Despierta();
    });
    for (;; VCAlmacen::CedeTurno()) {
        VCEscritura escritura(m_almacen, false);
        int nHechos = 0;
        quint32 nUltimo = 0;
        {
            // Reads the newest remaining changes above nLugar. With 250 changes the portions are
            // 100, 100 and 50; with exactly 200, a third, empty portion ends the loop.
            VCConsulta fila(m_almacen, QStringLiteral("SELECT tabla, ficha, buffer, quitadas, puestas, orden FROM deshacer"
                                                      " WHERE transaccion = ? AND orden > ? ORDER BY orden DESC LIMIT ?"),
                            {nTransaccion, nLugar.value_or(0), nPorVez});
            for (; fila.next(); nHechos++) {
                DeshaceCambio(nTransaccion, {fila.value(0).toUInt(), fila.value(1).toUInt(), fila.value(2).toByteArray(),
                                             VCCambioFicha::Lee(fila.value(3).toByteArray()),
                                             VCCambioFicha::Lee(fila.value(4).toByteArray())});
                nUltimo = fila.value(5).toUInt();
            }
        }
        // nUltimo is the lowest orden of this portion. The rows go in the same commit as the
        // restored records, so a resumed rollback continues with the next older change.
        if (nHechos > 0)
            m_almacen.Haz(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ? AND orden >= ?"), {nTransaccion, nUltimo});
        // After a rollback to nLugar the transaction goes on and still needs its reserved keys.
        if (nHechos < nPorVez && !nLugar)
            OlvidaCedidas(nTransaccion);
        Confirma(escritura);
        if (nHechos < nPorVez)
            return rota.dismiss();
    }
}

// Undoes the changes whose orden is above nLugar and leaves the transaction open. No scope guard
// restores bDeshaciendo: if DeshaceEnBase throws, the flag stays set, and Finaliza then undoes the
// whole transaction instead of committing it.
void VCFichas::DeshaceHasta(VCTransaccion &transaccion, quint32 nLugar)
{
    const bool bAntes = std::exchange(transaccion.bDeshaciendo, true);
    if (transaccion.bConDiario)
        DeshaceEnBase(transaccion.nNumero, nLugar);
    transaccion.bDeshaciendo = bAntes;
}

void VCFichas::Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso)
{
    const bool bEscrita = pTransaccion->nOperaciones > 0;
    pTransaccion->bDeshaciendo = true;
    if (pTransaccion->bConDiario)
        DeshaceEnBase(pTransaccion->nNumero);
    pTransaccion->nOperaciones = 0;
    m_transacciones.Termina(pTransaccion, eFin, bEscrita || bSinAviso);
}

// Rolls back an open transaction whose family has been silent for nSegundos. Returns true if the
// transaction has ended, now or before, and false if it is in use or not yet due.
bool VCFichas::DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos)
{
    if (!pTransaccion->uso.tryLock())        // a command is working in it
        return false;
    const auto suelta = qScopeGuard([&] { pTransaccion->uso.unlock(); });
    const bool bSinNadie = pTransaccion->bDeshaciendo                    // an earlier rollback was interrupted
        || m_servidor.m_sesiones.GetSilencio(pTransaccion->nFamilia) >= nSegundos;
    if (pTransaccion->eFin == VCTransaccion::Abierta && bSinNadie)
        Deshace(pTransaccion, VCTransaccion::Deshecha);
    return pTransaccion->eFin != VCTransaccion::Abierta;
}

bool VCFichas::AcabaRotas(quint32 nFamilia)
{
    if (!m_bHayRotas || VCAlmacen::EstaEscribiendo())
        return true;
    bool bEnUso = false;
    try {
        // Cleared before the loop, so that an interruption during it isn't lost. For a single
        // family the flag stays, as other families may have interrupted rollbacks too.
        if (nFamilia == 0)
            m_bHayRotas = false;             // set again if another rollback is interrupted
        for (VCTransaccionPtr const &pTransaccion : m_transacciones.GetAbiertas(nFamilia)) {
            if (!pTransaccion->uso.tryLock()) {
                bEnUso = true;               // perhaps by the command whose rollback was interrupted
                continue;
            }
            const auto suelta = qScopeGuard([&] { pTransaccion->uso.unlock(); });
            if (pTransaccion->eFin == VCTransaccion::Abierta && pTransaccion->bDeshaciendo)
                Deshace(pTransaccion, VCTransaccion::Deshecha);
        }
    } catch (VCErrorAlmacen const &) {
        return false;
    }
    if (bEnUso)
        m_bHayRotas = true;
    return nFamilia != 0 || !bEnUso;
}

void VCFichas::Recupera()
{
    QList<quint32> abiertas;
    // What is still in the undo log wasn't committed, as Finaliza deletes those rows. The second
    // SELECT finds rollbacks interrupted after a last full portion: with exactly 100 changes the
    // log is then empty, but keys may still be reserved.
    QSqlQuery fila = m_almacen.Ejecuta(QStringLiteral("SELECT transaccion FROM deshacer"
                                                      " UNION SELECT cedida FROM claves WHERE cedida <> 0 ORDER BY 1 DESC"));
    while (fila.next())
        abiertas.append(fila.value(0).toUInt());
    fila.finish();
    for (quint32 nTransaccion : qAsConst(abiertas))
        DeshaceEnBase(nTransaccion);
}

// Clients repeat a commit within minutes or never, so older entries can be deleted.
void VCFichas::OlvidaTerminadas()
{
    constexpr qint64 nRecordadas = 100000, nPorVez = 10000;
    const qint64 nUltima = m_almacen.Valor(QStringLiteral("SELECT max(transaccion) FROM terminadas")).toLongLong();
    // Example: with 350000 as the highest number, nothing happens until the lowest is below
    // 240000; then the entries below 250000 go. An empty table gives 0 for both and returns here.
    if (m_almacen.Valor(QStringLiteral("SELECT min(transaccion) FROM terminadas")).toLongLong() >= nUltima - nRecordadas - nPorVez)
        return;
    VCEscritura escritura(m_almacen, false);
    m_almacen.Haz(QStringLiteral("DELETE FROM terminadas WHERE transaccion < ?"), {nUltima - nRecordadas});
    escritura.Confirma();
}
