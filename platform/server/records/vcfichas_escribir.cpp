/*
 * Locks records for a transaction and writes them. Alta, Cambia and Baja hand VCEscrituraFichas a
 * function that does the write, and Guarda stores the record, its keys and a row in the undo log.
 * m_nSecuencia links the steps: PonFicha raises it, Guarda uses it as the order in the undo log,
 * and Confirma publishes it after the commit. A refused lock can roll back the whole transaction,
 * so callers must stop on an error from Bloquea.
 */
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "records/vcescrituraregistro.h"
#include "records/vcregistro.h"
#include "vccambioficha.h"
#include "vcescriturafichas.h"
#include "vcfichas.h"
#include "vcservidor.h"

// --- locks

unsigned short VCFichas::Ocupada(VCTransaccionPtr const &pTransaccion)
{
    if (!pTransaccion->bDeRun && VCEnCurso::SeHaIdo(pTransaccion->nCliente))
        pTransaccion->bSigueSiOcupada = true;            // the client has gone and wouldn't hear of a rollback
    if (pTransaccion->bPropia || pTransaccion->bSigueSiOcupada)
        return eFichaBloqueada;
    Deshace(pTransaccion, VCTransaccion::DeshechaPorBloqueo);
    return eTransaccionDeshechaPorBloqueo;
}

unsigned short VCFichas::Bloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, quint32 nFicha)
{
    return m_transacciones.Bloquea(pTransaccion, {tabla.nTabla, nFicha}) ? static_cast<unsigned short>(eBien) : Ocupada(pTransaccion);
}

unsigned short VCFichas::BloqueaYLee(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, quint32 nFicha, QByteArray &buffer)
{
    unsigned short nError = pTabla ? Bloquea(pTransaccion, *pTabla, nFicha) : static_cast<unsigned short>(eTablaDesconocida);
    if (nError == eBien && !Lee(*pTabla, nFicha, buffer))
        nError = eFichaYaNoExiste;
    // A refused lock alone may leave the transaction open. After eTransaccionDeshechaPorBloqueo it
    // has already ended, and the check of eFin keeps it from being rolled back twice.
    if (nError != eBien && nError != eFichaBloqueada && !pTransaccion->bPropia && pTransaccion->eFin == VCTransaccion::Abierta)
        Deshace(pTransaccion, VCTransaccion::Deshecha);
    return nError;
}

// Searches again after the record was locked: the transaction that had locked it before may have changed its key.
unsigned short VCFichas::BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, std::function<quint32()> const &busca,
                                       quint32 &nFicha, QByteArray &buffer)
{
    // Ends when a search finds a record that the transaction holds. Example: record 7 is found and
    // locked, but the next search finds 9; so 7 is released, 9 is locked, and the third search
    // finds 9 again. nTomada holds a record locked in this loop, so locks from earlier commands
    // aren't released.
    for (quint32 nTomada = 0;;) {
        nFicha = busca();
        if (nTomada != 0 && nTomada != nFicha)
            m_transacciones.Suelta(pTransaccion, {tabla.nTabla, nTomada});
        if (nFicha == 0)
            return eFichaNoExiste;
        if (m_transacciones.Tiene(pTransaccion, {tabla.nTabla, nFicha}))
            return Lee(tabla, nFicha, buffer) ? eBien : eFichaNoExiste;
        if (const unsigned short nError = Bloquea(pTransaccion, tabla, nFicha)) {
            pTransaccion->bPerdida = true;   // callers may take the locked record for a missing one
            return nError;
        }
        nTomada = nFicha;
    }
}

// Also finds and locks a record whose key another transaction has removed, but not committed.
unsigned short VCFichas::BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, int nIndice,
                                       VCClavesGuardadas::EModo eModo, QByteArray const &clave, quint32 &nFicha, QByteArray &buffer)
{
    quint32 nCedente = 0;
    const auto busca = [&] { return BuscaClaveTomada(tabla, nIndice, eModo, clave, nullptr, pTransaccion->nNumero, nCedente); };
    return BuscaYBloquea(pTransaccion, tabla, busca, nFicha, buffer);
}

// --- storing

void VCFichas::PonFicha(quint32 nTabla, quint32 nFicha, QByteArray const &buffer)
{
    // Also writes over an existing row. Each call takes a new sequence number, which Guarda then
    // reads from m_nSecuencia.
    m_almacen.Haz(QStringLiteral("INSERT INTO fichas VALUES (?, ?, ?, ?)"
                                 " ON CONFLICT DO UPDATE SET buffer = excluded.buffer, secuencia = excluded.secuencia"),
                  {nTabla, nFicha, VCCambioFicha::Columna(buffer), ++m_nSecuencia});
    QMutexLocker cierre(&m_mutexModificadas);
    m_modificadas.insert(nTabla, qint32(VCSesiones::Ahora()));
}

// Stores the record with its keys and the additional keys otras. Writes the old state to the undo log, unless
// the transaction belongs to a single command.
void VCFichas::Guarda(VCTransaccion &transaccion, VCTablaServidor const &tabla, quint32 nFicha, QByteArray const &anterior,
                      QByteArray const &buffer, QList<VCCambioFicha::Clave> const &otras)
{
    // puestas starts with otras, so that a rollback also removes these additional keys.
    VCCambioFicha cambio {tabla.nTabla, nFicha, anterior, {}, otras};
    PonClaves(transaccion, tabla, cambio, buffer);
    for (VCCambioFicha::Clave const &clave : otras)
        PonClave(clave.nIndice, clave.clave, nFicha);
    PonFicha(tabla.nTabla, nFicha, buffer);
    AnotaSueltos(tabla.nInstancia, GetReferencias(tabla.pTabla, anterior), GetReferencias(tabla.pTabla, buffer));
    if (transaccion.bPropia)
        return;
    // Tells Finaliza and Deshace that there are undo rows to handle.
    transaccion.bConDiario = true;
    // m_nSecuencia is the number that PonFicha has just given to the record. DeshaceEnBase undoes
    // changes in descending order of it, so this row must be written after PonFicha and before the
    // next record.
    m_almacen.Haz(QStringLiteral("INSERT INTO deshacer VALUES (?, ?, ?, ?, ?, ?, ?)"),
                  {transaccion.nNumero, m_nSecuencia, tabla.nTabla, nFicha, VCCambioFicha::Columna(anterior),
                   VCCambioFicha::Imagen(cambio.quitadas), VCCambioFicha::Imagen(cambio.puestas)});
}

void VCFichas::Confirma(VCEscritura &escritura)
{
    const quint32 nSecuencia = m_nSecuencia;             // read before the commit, after which others can write
    escritura.Confirma();
    // Raises m_nConfirmada to nSecuencia but never lowers it. Example: one thread commits 50 and
    // another 60; if 60 is stored first, the loop for 50 sees it and stops. A failed exchange
    // loads the current value into nVista.
    for (quint32 nVista = m_nConfirmada; nVista < nSecuencia && !m_nConfirmada.compare_exchange_weak(nVista, nSecuencia);) { }
}

// --- writes

unsigned short VCFichas::Alta(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde)
{
    const QByteArray pedido = registro.GetBuffer();
    const auto escribe = [&](VCTablaGuardada &guardada) {
        // Starts each run from the sent buffer, whatever an earlier run has left in registro.
        registro.SetBuffer(pedido);
        return VCEscrituraRegistro(guardada).Alta(registro);
    };
    return VCEscrituraFichas(*this, autor.pTransaccion, autor.ejecucion).Haz(pTabla, escribe, responde);
}

// Common part of Modifica and ModificaCambiados, which differ in pCambia. If the lock is refused,
// the error is returned without a call of responde here, and the transaction may already be rolled
// back.
unsigned short VCFichas::Cambia(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde,
                                unsigned short (VCEscrituraRegistro::*pCambia)(VCRegistro &))
{
    if (const unsigned short nError = Bloquea(autor.pTransaccion, *pTabla, registro.m_nDir))
        return nError;
    const QByteArray pedido = registro.GetBuffer(), leido = registro.GetBufferViejo();
    const auto escribe = [&](VCTablaGuardada &guardada) {
        registro.SetBufferOnlyNew(pedido);
        registro.SetBufferOnlyVie(leido);
        return (VCEscrituraRegistro(guardada).*pCambia)(registro);
    };
    return VCEscrituraFichas(*this, autor.pTransaccion, autor.ejecucion).Haz(pTabla, escribe, responde);
}

unsigned short VCFichas::Modifica(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde)
{
    return Cambia(autor, pTabla, registro, responde, &VCEscrituraRegistro::Modifica);
}

unsigned short VCFichas::ModificaCambiados(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde)
{
    return Cambia(autor, pTabla, registro, responde, &VCEscrituraRegistro::ModificaCambiados);
}

// Merges the client's changes field by field into a record that may have changed since the client
// read it. The lock is taken before the read and kept, so the record can't change between the
// comparison and Modifica, which gets the same lock again without waiting. A conflict returns
// eCampoModificado and leaves the transaction open.
unsigned short VCFichas::Mezcla(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde)
{
    if (const unsigned short nError = Bloquea(autor.pTransaccion, *pTabla, registro.m_nDir))
        return nError;
    QByteArray mezcla;
    if (!Lee(*pTabla, registro.m_nDir, mezcla))
        return eFichaNoExiste;
    VCRegistro guardado(pTabla->pTabla);
    guardado.SetBuffer(mezcla);
    // True: the stored content is the sent one, because the client repeats the request. Only its reference differs.
    const auto yaGuardado = [&](VCCampoObjeto const *pObjeto, int nCampo) {
        QString szReferencia;
        guardado.GetCampo(nCampo, szReferencia);
        return LeeContenido({pTabla->nInstancia}, szReferencia) == pObjeto->GetContenido().GetBytes();
    };
    VCFormatoTabla const &formato = VCFormatoTabla::De(pTabla->pTabla);
    for (int i = 0; i < formato.m_campos.size(); i++) {
        VCFormatoCampo const &campo = formato.GetCampo(i);
        const int nPosicion = int(campo.nPosicion);
        VCCampoObjeto const *pObjeto = nullptr;
        if (campo.eTipo == EMITipoCampo::Objeto)
            pObjeto = registro.GetCampoObjeto(::GetCampo(pTabla->pTabla, i)->GetIdentificador());
        // The record holds just a reference to the content, so a new content counts as a change
        // even if these bytes are equal.
        const bool bContenido = pObjeto && pObjeto->HaCambiado();
        const QByteArray nuevo = registro.GetBuffer().mid(nPosicion, campo.nLongitud);
        const QByteArray viejo = registro.GetBufferViejo().mid(nPosicion, campo.nLongitud);
        const QByteArray hay = mezcla.mid(nPosicion, campo.nLongitud);
        // Fields that the client left alone keep the stored value, even if another client has
        // changed it.
        if (nuevo == viejo && !bContenido)
            continue;
        // Example: the client read 5 and sends 7. A stored 5 becomes 7, a stored 7 is accepted as
        // already done, and a stored 6 is a conflict.
        if (hay != viejo && hay != nuevo && !(bContenido && yaGuardado(pObjeto, i)))
            return eCampoModificado;
        mezcla.replace(nPosicion, campo.nLongitud, nuevo);
    }
    if (MezclaSubMaestros(registro, guardado.GetBuffer()))
        return eCampoModificado;
    registro.SetBufferOnlyNew(mezcla);
    return Modifica(autor, pTabla, registro, responde);
}

unsigned short VCFichas::Baja(Autor const &autor, VCTablaPtr const &pTabla, quint32 nFicha, bool bActualiza, Respuesta const &responde)
{
    if (const unsigned short nError = Bloquea(autor.pTransaccion, *pTabla, nFicha))
        return nError;
    // There is no buffer to restore here, as a repeated run needs just nFicha and bActualiza.
    const auto escribe = [&](VCTablaGuardada &guardada) { return VCEscrituraRegistro(guardada).Baja(nFicha, bActualiza); };
    return VCEscrituraFichas(*this, autor.pTransaccion, autor.ejecucion).Haz(pTabla, escribe, responde);
}
