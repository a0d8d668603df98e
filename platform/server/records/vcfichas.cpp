/*
 * Reads records, keys and changes from the SQLite store for the rest of the server. GetTabla turns
 * an instance and a table name into a cached description, whose number the reading methods put
 * into their queries. A deleted record keeps its row with a null buffer: the methods that deliver
 * contents filter it out, while RecorreNumeros and both GetCambios depend on it. The constructor
 * also continues the sequence of changes and tells the transactions when to give way or stop
 * waiting.
 */
#include "vcfichas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include "vccatalogo.h"
#include "vcorigenclaves.h"
#include "vcservidor.h"

// With 900 as the highest stored number and 905 as the highest marca, counting goes on from 905.
// If 901 were given again, a caller asking GetCambios for changes after 905 would miss it.
VCFichas::VCFichas(VCServidor &servidor)
    : m_transacciones(servidor.m_almacen), m_servidor(servidor), m_almacen(servidor.m_almacen)
{
    // marca can be higher than all stored numbers, because writes that were rolled back have numbers, too.
    m_nConfirmada = m_nSecuencia = qMax(m_almacen.Valor(QStringLiteral("SELECT max(secuencia) FROM fichas")).toUInt(),
                                        m_almacen.Valor(QStringLiteral("SELECT max(marca) FROM sesiones")).toUInt());
    // If a program was silent for a minute, it has probably crashed. Its transaction is then rolled
    // back as soon as another one needs its records.
    m_transacciones.m_cede = [this](VCTransaccionPtr const &pTransaccion) {
        // Returns whether the silent transaction has given way. One with bPropia set is left
        // alone.
        return !pTransaccion->bPropia && DeshaceCallada(pTransaccion, VCSesiones::nSegundosCallada);
    };
    m_transacciones.m_abandona = [this](VCTransaccion const &transaccion) {
        // Ends a wait whose result nobody could use any more.
        return m_servidor.EstaParando() || transaccion.bRevocada || VCEnCurso::SeHaIdo(transaccion.nCliente);
    };
}

// --- tables

void VCFichas::OlvidaTablas()
{
    m_servidor.m_complejos.Olvida();
    QWriteLocker cierre(&m_cerrojoTablas);
    // Writes in progress keep their description through their own VCTablaPtr; only later calls of
    // GetTabla build a new one.
    m_tablas.clear();
}

VCTablaPtr VCFichas::GetTabla(VCInstanciaServidor const &instancia, QString const &szTabla)
{
    const QPair<qint32, QString> clave(instancia.nCodigo, szTabla);
    {
        // The usual case needs just the read lock, which is released before the store is queried.
        // Two threads may therefore build the same description; the later one replaces the equal
        // earlier one.
        QReadLocker cierre(&m_cerrojoTablas);
        if (const VCTablaPtr pTabla = m_tablas.value(clave))
            return pTabla;
    }
    VCMapCaja const *pCaja = instancia.bAplicacion ? nullptr : GetEstibador()->GetCaja(instancia.szCaja);
    VCMapObjeto const *pObjeto = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szTabla)) : nullptr;
    // Tables in memory have no records in the store. A null result isn't cached, so the next call
    // looks again.
    if (!pObjeto || GetResidenciaTabla(pObjeto) == EMIResidenciaTabla::Memoria)
        return nullptr;
    auto pTabla = std::make_shared<VCTablaServidor>();
    pTabla->nTabla = m_almacen.Valor(QStringLiteral("SELECT numero FROM tablas WHERE instancia = ? AND nombre = ?"),
                                     {instancia.nCodigo, pObjeto->GetIdentificador().GetTexto()}).toUInt();
    // Table numbers start above 0; 0 means that the store has no row for this table.
    if (pTabla->nTabla == 0)
        return nullptr;
    pTabla->pTabla = pObjeto;
    pTabla->nInstancia = instancia.nCodigo;
    pTabla->bTriggers = pObjeto->GetNumeroObjetos(EMITipoMapObjeto::Trigger) > 0;
    // Entries follow the order of the dictionary, because callers use its index positions with
    // indices.at(). An index without a row gets number 0 instead of being skipped, which would
    // shift all that follow.
    for (int i = 0; i < NumeroIndices(pObjeto); i++) {
        VCMapObjeto const *pIndice = ::GetIndice(pObjeto, i);
        const VCOrigenClaves origen(pIndice);
        const QVariant numero = m_almacen.Valor(QStringLiteral("SELECT numero FROM indices WHERE tabla = ? AND nombre = ?"),
                                                {pTabla->nTabla, pIndice->GetIdentificador().GetTexto()});
        pTabla->indices.append({numero.toUInt(), origen.m_campos, !origen.m_formulas.isEmpty(), origen.EsInestable()});
    }
    QWriteLocker cierre(&m_cerrojoTablas);
    m_tablas.insert(clave, pTabla);
    return pTabla;
}

// --- reading

bool VCFichas::Lee(VCTablaServidor const &tabla, quint32 nFicha, QByteArray &buffer)
{
    VCConsulta fila(m_almacen, QStringLiteral("SELECT buffer FROM fichas WHERE tabla = ? AND numero = ? AND buffer IS NOT NULL"),
                    {tabla.nTabla, nFicha});
    // A deleted record and one that never existed look the same to the caller; buffer then stays
    // as it was.
    if (!fila.next())
        return false;
    buffer = fila.value(0).toByteArray();
    return true;
}

void VCFichas::LeeVarias(VCTablaServidor const &tabla, QVector<quint32> const &fichas, PorFicha const &toma)
{
    for (int i = 0; i < fichas.size();) {
        int nHasta = i + 1;                  // one query for each sequence of consecutive numbers
        // The numbers 3, 4, 5, 9 lead to two queries, 3 to 5 and 9 to 9. Unsorted numbers also
        // work, but need more queries. Records that don't exist are left out without a call of
        // toma.
        while (nHasta < fichas.size() && fichas.at(nHasta) == fichas.at(nHasta - 1) + 1)
            nHasta++;
        VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND numero BETWEEN ? AND ?"
                                                  " AND buffer IS NOT NULL ORDER BY numero"), {tabla.nTabla, fichas.at(i), fichas.at(nHasta - 1)});
        while (fila.next())
            toma(fila.value(0).toUInt(), fila.value(1).toByteArray());
        i = nHasta;
    }
}

void VCFichas::GetTiempos(VCTablaServidor const &tabla, qint32 &nCreada, qint32 &nModificada)
{
    nCreada = m_almacen.Valor(QStringLiteral("SELECT creada FROM tablas WHERE numero = ?"), {tabla.nTabla}).toInt();
    QMutexLocker cierre(&m_mutexModificadas);
    // A table without an entry counts as last modified when it was created.
    nModificada = m_modificadas.value(tabla.nTabla, nCreada);
}

void VCFichas::RecorreFichas(VCTablaServidor const &tabla, PorFicha const &toma)
{
    VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND buffer IS NOT NULL ORDER BY numero"),
                    {tabla.nTabla});
    // The statement stays open while toma runs, so a toma that writes records needs
    // RecorrePorVeces instead.
    while (fila.next())
        toma(fila.value(0).toUInt(), fila.value(1).toByteArray());
}

// Reads 1,000 records at a time: a statement that stays open might see records that are written meanwhile.
void VCFichas::RecorrePorVeces(quint32 nTabla, PorFicha const &toma)
{
    static constexpr int nPorVez = 1000;
    for (quint32 nDesde = 0;;) {
        QList<QPair<quint32, QByteArray>> fichas;
        {
            // The inner block closes the statement before the first call of toma.
            VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND numero > ?"
                                                      " AND buffer IS NOT NULL ORDER BY numero LIMIT ?"), {nTabla, nDesde, nPorVez});
            while (fila.next())
                fichas.append({fila.value(0).toUInt(), fila.value(1).toByteArray()});
        }
        for (auto const &ficha : qAsConst(fichas))
            toma(ficha.first, ficha.second);
        // A short batch is the last one: 2,500 records come as 1,000, 1,000 and 500. With exactly
        // 1,000 a further, empty query ends the loop.
        if (fichas.size() < nPorVez)
            return;
        // Goes on after the last number rather than by a count of rows, so records deleted by toma
        // don't shift the next batch.
        nDesde = fichas.last().first;
    }
}

void VCFichas::RecorreNumeros(VCTablaServidor const &tabla, std::function<void(quint32)> const &toma)
{
    // Reads the numbers of the deleted records, which keep a row without a buffer and are usually few. All other numbers
    // exist. One statement, so that the result is consistent.
    VCConsulta fila(m_almacen, QStringLiteral("SELECT numero FROM fichas INDEXED BY fichas_borradas WHERE tabla = ? AND buffer IS NULL"
                                              " UNION ALL SELECT siguiente FROM tablas WHERE numero = ? ORDER BY 1"),
                    {tabla.nTabla, tabla.nTabla});
    // siguiente comes last and closes the final range. With record 3 deleted and siguiente at 6
    // the rows are 3 and 6: the first gives 1 and 2, the outer step skips 3, and the second gives
    // 4 and 5.
    for (quint32 nFicha = 1; fila.next(); nFicha++) {
        for (const quint32 nHueco = fila.value(0).toUInt(); nFicha < nHueco; nFicha++)
            toma(nFicha);
    }
}

quint32 VCFichas::CuentaFichas(VCTablaServidor const &tabla)
{
    return m_almacen.Valor(QStringLiteral("SELECT cuenta FROM tablas WHERE numero = ?"), {tabla.nTabla}).toUInt();
}

quint32 VCFichas::GetSiguienteFicha(VCTablaServidor const &tabla)
{
    // Only reads the number. Whoever uses it must raise the column in the same SQL transaction, as
    // Guardada::Guarda does.
    return m_almacen.Valor(QStringLiteral("SELECT siguiente FROM tablas WHERE numero = ?"), {tabla.nTabla}).toUInt();
}

QMap<QString, QList<quint32>> VCFichas::GetCambios(qint32 nInstancia, quint32 nDesde)
{
    QMap<QString, QList<quint32>> cambios;
    // INDEXED BY: otherwise SQLite would read all records of the instance.
    VCConsulta fila(m_almacen, QStringLiteral("SELECT t.nombre, f.numero FROM fichas f INDEXED BY fichas_cambios CROSS JOIN tablas t"
                                              " WHERE f.secuencia > ? AND t.numero = f.tabla AND t.instancia = ?"
                                              " ORDER BY f.tabla, f.numero"), {nDesde, nInstancia});
    while (fila.next())
        cambios[fila.value(0).toString()].append(fila.value(1).toUInt());
    return cambios;
}

QSet<VCFichaID> VCFichas::GetCambios(QSet<quint32> const &tablas, quint32 nDesde)
{
    QSet<VCFichaID> cambios;
    VCConsulta fila(m_almacen, QStringLiteral("SELECT tabla, numero FROM fichas INDEXED BY fichas_cambios WHERE secuencia > ?"), {nDesde});
    while (fila.next()) {
        // Filtered here, as the set of tables can have any size; the query itself returns the
        // changes of all instances.
        if (tablas.contains(fila.value(0).toUInt()))
            cambios.insert({fila.value(0).toUInt(), fila.value(1).toUInt()});
    }
    return cambios;
}

void VCFichas::QuitaInstancia(VCAlmacen &almacen, qint32 nInstancia)
{
    // The order matters: keys are found through indices and tablas, the other rows through tablas,
    // so each table is emptied before those that its condition needs.
    static const char *const aBorrados[] = {
        "DELETE FROM claves WHERE indice IN (SELECT i.numero FROM indices i JOIN tablas t ON t.numero = i.tabla WHERE t.instancia = ?)",
        "DELETE FROM indices WHERE tabla IN (SELECT numero FROM tablas WHERE instancia = ?)",
        "DELETE FROM fichas WHERE tabla IN (SELECT numero FROM tablas WHERE instancia = ?)",
        "DELETE FROM deshacer WHERE tabla IN (SELECT numero FROM tablas WHERE instancia = ?)",
        "DELETE FROM tablas WHERE instancia = ?",
        "DELETE FROM contenidos WHERE instancia = ?",
        "DELETE FROM sueltos WHERE instancia = ?",
        "DELETE FROM variables WHERE instancia = ?",
    };
    // Opens no SQL transaction of its own; the caller decides whether the deletions take effect
    // together.
    for (const char *pszSQL : aBorrados)
        almacen.Ejecuta(QLatin1String(pszSQL), {nInstancia});
}
