#include "vccambioficha.h"
#include "vcfichas.h"
#include "vcservidor.h"
#include <QScopeGuard>

unsigned short VCFichas::Finaliza(VCTransaccionPtr const &pTransaccion)
{
    if (pTransaccion->bDeshaciendo) {        // the disk broke its undo off: half of its work is gone
        Deshace(pTransaccion, VCTransaccion::Deshecha);
        return eTransaccionNoFinalizada;
    }
    if (!pTransaccion->bPropia && pTransaccion->nOperaciones > 0) {
        VCEscritura escritura(m_almacen, true);
        m_almacen.Haz(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ?"), {pTransaccion->nNumero});
        OlvidaCedidas(pTransaccion->nNumero);
        m_almacen.Haz(QStringLiteral("INSERT INTO terminadas VALUES (?, ?)"), {pTransaccion->nNumero, pTransaccion->nFamilia});
        escritura.Confirma();
    }
    m_transacciones.Termina(pTransaccion, VCTransaccion::Finalizada);
    return eBien;
}

void VCFichas::OlvidaCedidas(quint32 nTransaccion)
{
    m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE cedida = ? AND cedida <> 0"), {nTransaccion});
}

// Gives the record and its keys back as that write found them. Others hear of it as of any change.
void VCFichas::DeshaceCambio(quint32 nTransaccion, VCCambioFicha const &cambio)
{
    // What a change put in may be what an earlier one gave up: it stays the transaction's until the end.
    for (VCCambioFicha::Clave const &clave : cambio.puestas)
        QuitaClave(clave.nIndice, clave.clave, cambio.nFicha, cambio.anterior.isEmpty() ? 0 : nTransaccion);
    for (VCCambioFicha::Clave const &clave : cambio.quitadas)
        PonClave(clave.nIndice, clave.clave, cambio.nFicha);
    PonFicha(cambio.nTabla, cambio.nFicha, cambio.anterior);
}

// Backwards, and in portions between which the others write: its records stay locked meanwhile.
void VCFichas::DeshaceEnBase(quint32 nTransaccion)
{
    static constexpr int nPorVez = 100;
    for (;; VCAlmacen::CedeTurno()) {
        VCEscritura escritura(m_almacen, false);
        int nHechos = 0;
        quint32 nUltimo = 0;
        {
            VCConsulta fila(m_almacen, QStringLiteral("SELECT tabla, ficha, buffer, quitadas, puestas, orden FROM deshacer"
                                                      " WHERE transaccion = ? ORDER BY orden DESC LIMIT ?"), {nTransaccion, nPorVez});
            for (; fila.next(); nHechos++) {
                DeshaceCambio(nTransaccion, {fila.value(0).toUInt(), fila.value(1).toUInt(), fila.value(2).toByteArray(),
                                             VCCambioFicha::Lee(fila.value(3).toByteArray()),
                                             VCCambioFicha::Lee(fila.value(4).toByteArray())});
                nUltimo = fila.value(5).toUInt();
            }
        }
        m_almacen.Haz(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ? AND orden >= ?"), {nTransaccion, nUltimo});
        if (nHechos < nPorVez)
            OlvidaCedidas(nTransaccion);
        Confirma(escritura);
        if (nHechos < nPorVez)
            return;
    }
}

void VCFichas::Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso)
{
    const bool bEscrita = pTransaccion->nOperaciones > 0;
    pTransaccion->bDeshaciendo = true;
    if (bEscrita && !pTransaccion->bPropia)
        DeshaceEnBase(pTransaccion->nNumero);
    pTransaccion->nOperaciones = 0;
    m_transacciones.Termina(pTransaccion, eFin, bEscrita || bSinAviso);
}

bool VCFichas::DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos)
{
    if (!pTransaccion->uso.tryLock())        // a command is working in it
        return false;
    const auto suelta = qScopeGuard([&] { pTransaccion->uso.unlock(); });
    if (pTransaccion->eFin == VCTransaccion::Abierta && m_servidor.m_sesiones.GetSilencio(pTransaccion->nFamilia) >= nSegundos)
        Deshace(pTransaccion, VCTransaccion::Deshecha);
    return pTransaccion->eFin != VCTransaccion::Abierta;
}

void VCFichas::Recupera()
{
    QList<quint32> abiertas;
    QSqlQuery fila = m_almacen.Ejecuta(QStringLiteral("SELECT transaccion FROM deshacer"
                                                      " UNION SELECT cedida FROM claves WHERE cedida <> 0 ORDER BY 1 DESC"));
    while (fila.next())
        abiertas.append(fila.value(0).toUInt());
    fila.finish();
    for (quint32 nTransaccion : qAsConst(abiertas))
        DeshaceEnBase(nTransaccion);
    // A commit comes again within minutes, or never.
    m_almacen.Ejecuta(QStringLiteral("DELETE FROM terminadas WHERE transaccion < (SELECT max(transaccion) - 100000 FROM terminadas)"));
}
