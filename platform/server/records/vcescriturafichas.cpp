/*
 * Carries out one write against the SQLite store, together with the changes it causes in other
 * records. Haz passes a table to the caller's function through Intenta; that function reads,
 * checks and stores through Guardada, whose objects share the state of one VCEscrituraFichas. SQL
 * transactions are opened by TomaTurno when first needed and end in ConfirmaTurno or
 * DescartaTurno. A conflict with another transaction travels as an Obstaculo exception: before the
 * first trigger Intenta restarts everything, afterwards Paso waits and repeats only its step.
 * Acaba makes a successful write final, Retira or DeshaceTodo undo a failed one.
 */
#include "vcescriturafichas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "processes/vctransaccionexception.h"
#include "records/vcenlacesregistro.h"
#include "records/vcescrituraregistro.h"
#include "records/vcregistro.h"
#include "runs/vcejecucion.h"
#include "vccatalogo.h"
#include "vcservidor.h"

// Holds no state of the write itself, only its table. Objects for linked tables made by Otra
// therefore work in the same turn and report their conflicts to the same m_escritura.
class VCEscrituraFichas::Guardada : public VCTablaGuardada
{
public:
    Guardada(VCEscrituraFichas &escritura, VCTablaPtr const &pTabla) : m_escritura(escritura), m_fichas(escritura.m_fichas), m_pTabla(pTabla) {}

    VCMapObjeto const *GetMapTabla() const override { return m_pTabla->pTabla; }
    unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) override;
    bool SiguienteContador(unsigned int &nNumero) override;
    bool Lee(VCRegistro &registro, bool bBloquea) override;
    QList<unsigned int> GetFichasParte(int nIndice, QByteArray const &comienzo) override;
    Ptr GetEnlazada(VCIdentificadorRef const &idTabla) override;
    QList<Ptr> GetPlurales(VCIdentificadorRef const &idTabla) override;

    // If a total or a code in another record can't be stored, the whole write is refused.
    void Modifica(VCRegistro &registro) override { Exige(VCEscrituraRegistro(*this).Modifica(registro)); }
    void Traslada(VCRegistro &registro) override { Exige(VCEscrituraRegistro(*this).Traslada(registro)); }
    void Borra(unsigned int nPosicion, bool bActualiza) override;
    void Guarda(VCRegistro &registro) override;
    void Quita(VCRegistro const &registro) override;
    void GuiaCodigo(VCRegistro &registro) override;
    VCAccesoDatos &PreparaTrigger(unsigned int &nTransaccion) override;
    unsigned short Paso(std::function<unsigned short()> const &paso) override { return m_escritura.Paso(paso); }

private:
    static void Exige(unsigned short nError);
    void ExigeMaestrosFirmes(VCRegistro const &registro);
    Ptr Otra(VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &idTabla) const;
    QString PartirTabla(VCIdentificadorRef const &ref, VCIdentificadorPrimario &idTabla) const;           // returns the box

    VCEscrituraFichas &m_escritura;
    VCFichas &m_fichas;
    const VCTablaPtr m_pTabla;
};

// --- the write as a whole

VCEscrituraFichas::VCEscrituraFichas(VCFichas &fichas, VCTransaccionPtr const &pTransaccion, VCEjecucion &ejecucion)
    : m_fichas(fichas), m_pTransaccion(pTransaccion), m_ejecucion(ejecucion), m_bSuelta(pTransaccion->bPropia),
      m_nLugar(fichas.GetSecuencia()), m_nOperaciones(pTransaccion->nOperaciones)
{
}

unsigned short VCEscrituraFichas::Haz(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe,
                                      VCFichas::Respuesta const &responde)
{
    const VCEjecucion::SinCeder sinCeder(m_ejecucion);
    // Promoted before the first attempt, because EmpiezaPasos would otherwise throw SinDiario at
    // the first trigger and everything done until then would have to be repeated.
    if (pTabla->bTriggers)
        m_fichas.m_transacciones.Promueve(m_pTransaccion);
    unsigned short nError = eBien;
    try {
        nError = Intenta(pTabla, escribe);
        if (nError == eBien) {
            Acaba(responde);
            return eBien;
        }
    } catch (VCTransaccionException const &fin) {
        // A client's transaction that continues when something is busy loses only this write,
        // through Retira below. In the other cases the whole transaction is rolled back here, and
        // Retira then finds it already ended.
        const bool bSigue = m_pTransaccion->bSigueSiOcupada && VCResultado(fin.m_nError).GetClase() == VCResultado::Ocupado;
        if (!bSigue)
            DeshaceTodo(fin.m_nError == eTransaccionDeshechaPorBloqueo ? VCTransaccion::DeshechaPorBloqueo : VCTransaccion::Deshecha);
        nError = bSigue ? static_cast<unsigned short>(eFichaBloqueada) : m_pTransaccion->GetCodigo();
    } catch (VCEjecucionDetenida const &) {
        m_pTransaccion->bRevocada ? Retira() : DeshaceTodo(VCTransaccion::Deshecha);         // bRevocada: rolled back by its owner
        throw;
    } catch (...) {
        // An unexpected exception undoes this write alone; the earlier writes of a client's
        // transaction are kept.
        Retira();
        throw;
    }
    // If a write outside of a client's transaction is refused, files stay as its triggers have
    // left them: one may have written the reason.
    m_pTransaccion->bDejaPasos |= m_bSuelta && VCResultado(nError).GetClase() == VCResultado::Rechazado;
    Retira();
    // A caller without a transaction knows nothing of the one this write got for itself, so a
    // rollback because of a lock is reported to it as a locked record.
    return m_bSuelta && nError == eTransaccionDeshechaPorBloqueo ? static_cast<unsigned short>(eFichaBloqueada) : nError;
}

unsigned short VCEscrituraFichas::Intenta(VCTablaPtr const &pTabla, std::function<unsigned short(VCTablaGuardada &)> const &escribe)
{
    // Each round starts with a new Guardada and calls escribe from its beginning, so escribe must
    // not rely on anything it has found in an earlier round.
    for (;;) {
        try {
            Guardada guardada(*this, pTabla);
            return escribe(guardada);
        } catch (ECodigo eRechazo) {         // refused because of another record
            return eRechazo;
        } catch (SinDiario const &) {
            // The changes made so far are in no undo log, so they are dropped. After the promotion
            // the next round logs its changes, and EmpiezaPasos lets it pass.
            DescartaTurno();
            m_fichas.m_transacciones.Promueve(m_pTransaccion);
        } catch (Obstaculo const &obstaculo) {
            // The SQL transaction must end before the wait: SQLite admits one writer at a time, so
            // the other transaction might otherwise be unable to finish.
            DescartaTurno();
            if (!Espera(obstaculo))
                return obstaculo.bDeMaestro ? static_cast<unsigned short>(eFichaBloqueada) : m_fichas.Ocupada(m_pTransaccion);
        }
    }
}

unsigned short VCEscrituraFichas::Paso(std::function<unsigned short()> const &paso)
{
    for (;;) {
        try {
            TomaTurno();
            // Reset in each round, as BusKeyCual only sets it. A transaction found in an earlier
            // round may have ended by now.
            m_nCedente = 0;
            const unsigned short nError = paso();
            // The error may hold only as long as the other transaction is open. Example: a check
            // finds a key that transaction 12 has removed but could still restore. Instead of
            // reporting the error, the step waits for 12 and then checks again.
            if (nError != eBien && m_nCedente != 0)
                throw Obstaculo {m_nCedente, {}};
            return nError;
        } catch (Obstaculo const &obstaculo) {
            // Before the first trigger Intenta handles the obstacle, since it can still roll back
            // everything and begin again.
            if (!m_bPorPasos)
                throw;
            // Committing releases the store during the wait, and the undo log keeps the changes
            // reversible. What the step itself has stored until now is committed as well, before
            // the step runs again from its start.
            ConfirmaTurno();
            if (Espera(obstaculo))
                continue;
            // Waiting in vain for a master refuses just this write: Intenta returns the code. The
            // exception below reaches Haz, which decides about the whole transaction.
            if (obstaculo.bDeMaestro)
                throw eFichaBloqueada;
            throw VCTransaccionException(eTransaccionDeshechaPorBloqueo);
        }
    }
}

void VCEscrituraFichas::EmpiezaPasos()
{
    // While bPropia is set, dropping the turn is the only way back. A commit here would make the
    // changes before the trigger irreversible, so the write begins again with a log.
    if (m_pTransaccion->bPropia)
        throw SinDiario();
    ExigeAbierta();
    m_bPorPasos = true;
    // The trigger must not run inside an SQL transaction, so everything before it is committed
    // now.
    ConfirmaTurno();
}

bool VCEscrituraFichas::Espera(Obstaculo const &obstaculo)
{
    // Number 0 comes from Lee, which knows the locked record but not who holds it. The wait then
    // aims at the lock on that record instead of at the end of a transaction.
    return obstaculo.nTransaccion != 0 ? m_fichas.m_transacciones.EsperaA(m_pTransaccion, obstaculo.nTransaccion)
                                       : m_fichas.m_transacciones.Bloquea(m_pTransaccion, obstaculo.ficha);
}

// Commits the last step. If the caller has no transaction, the reply can be stored together with it.
void VCEscrituraFichas::Acaba(VCFichas::Respuesta const &responde)
{
    const bool bPromovida = m_bSuelta && !m_pTransaccion->bPropia;
    ExigeAbierta();
    // A turn is opened even if the write has stored nothing, so that responde can store the reply
    // in the same commit as the changes.
    if (m_bSuelta) {
        TomaTurno();
        m_turno->Promete();
    }
    // The log is dropped in the commit that makes the last changes final. Dropped earlier, it
    // would be missing if that commit failed; dropped later, it could outlive a finished write.
    if (bPromovida)
        m_fichas.OlvidaDiario(m_pTransaccion->nNumero);
    if (responde)
        responde();
    ConfirmaTurno();
    m_pTransaccion->nOperaciones++;
    // Comes after the commit, so that transactions waiting for this one find its final data when
    // they go on.
    if (bPromovida)
        m_fichas.m_transacciones.Termina(m_pTransaccion, VCTransaccion::Finalizada);
}

void VCEscrituraFichas::DeshaceTodo(VCTransaccion::EFin eFin)
{
    // Changes without a commit vanish with the turn; Deshace is left with those that earlier steps
    // have committed. It is skipped if the transaction has already ended, for instance through a
    // trigger.
    DescartaTurno();
    if (m_pTransaccion->eFin == VCTransaccion::Abierta)
        m_fichas.Deshace(m_pTransaccion, eFin);
}

void VCEscrituraFichas::Retira()
{
    DescartaTurno();
    // With bPropia nothing has been committed before Acaba, so dropping the turn has undone
    // everything.
    if (m_pTransaccion->bPropia || m_pTransaccion->eFin != VCTransaccion::Abierta)
        return;
    if (m_bSuelta) {
        m_fichas.Deshace(m_pTransaccion, VCTransaccion::Deshecha);
    } else if (m_bPorPasos) {
        // Takes back the changes of this transaction numbered after m_nLugar. If that is 500,
        // those from 501 on go, and earlier writes of the client stay. The count of operations is
        // restored too, because writes by triggers in the same transaction may have raised it.
        m_fichas.DeshaceHasta(*m_pTransaccion, m_nLugar);
        m_pTransaccion->nOperaciones = m_nOperaciones;
    }
}

// --- SQL transactions

// A trigger may have ended the transaction without reporting it.
void VCEscrituraFichas::ExigeAbierta() const
{
    if (m_pTransaccion->eFin != VCTransaccion::Abierta || m_pTransaccion->bDeshaciendo)
        throw VCTransaccionException(eTransaccionDeshecha);
}

void VCEscrituraFichas::TomaTurno()
{
    // Steps that follow each other without a commit share one turn.
    if (m_turno)
        return;
    ExigeAbierta();
    m_turno.emplace(m_fichas.m_almacen, false);
}

void VCEscrituraFichas::ConfirmaTurno()
{
    if (!m_turno)
        return;
    // Noted before the commit makes the records visible. In the opposite order another write could
    // find a new master in between and take it for final.
    for (VCFichaID const &ficha : qAsConst(m_inciertas))
        m_fichas.m_transacciones.Anota(m_pTransaccion, ficha);
    m_fichas.Confirma(*m_turno);
    DescartaTurno();
}

void VCEscrituraFichas::DescartaTurno()
{
    // Also called after a commit, to make room for the next turn. The list belongs to a single
    // turn and must not reach the following one.
    m_turno.reset();
    m_inciertas.clear();
}

// --- storing

void VCEscrituraFichas::Guardada::Exige(unsigned short nError)
{
    // As an exception the code leaves all nested changes of other records at once; Intenta turns
    // it back into a return value.
    if (nError != eBien)
        throw ECodigo(nError);
}

// Waits if another open transaction has added or deleted one of the record's masters, or given it another code. Otherwise
// the record could be left without a master, and later get the next one with the same code.
void VCEscrituraFichas::Guardada::ExigeMaestrosFirmes(VCRegistro const &registro)
{
    VCTransacciones &transacciones = m_fichas.m_transacciones;
    // The second condition matters after a wait: the other transaction has then ended and may have
    // left nothing uncertain, but it may have deleted the master for good. The check must
    // therefore run once more.
    if (!transacciones.HayInciertasDeOtras(*m_escritura.m_pTransaccion) && m_escritura.m_esperado.first == 0)
        return;
    VCEnlacesRegistro enlaces(*this);
    for (int i = 0; i < NumeroCampos(m_pTabla->pTabla); i++) {
        if (GetTipoCampoPuntero(GetCampo(m_pTabla->pTabla, i)) != EMITipoCampoPuntero::Maestro || registro.IsEmpty(i) || !registro.HaCambiado(i))
            continue;
        const QPair<quint32, int> enlace(m_pTabla->nTabla, i);
        m_escritura.Paso([&]() -> unsigned short {
            Ptr pOtra;
            const auto pMaestro = enlaces.GetMaestro(registro, i, false, &pOtra);
            // If the master is found, another transaction may still have to decide whether it
            // stays. If not, the search has left in m_nCedente who removed its key.
            const quint32 nQuien = !pMaestro ? m_escritura.m_nCedente            // has removed the master's key
                : transacciones.GetQuienDecide(m_escritura.m_pTransaccion, {static_cast<Guardada &>(*pOtra).m_pTabla->nTabla, pMaestro->m_nDir});
            if (nQuien != 0) {
                // Remembered in m_escritura, because Guardada doesn't survive a restart by
                // Intenta.
                m_escritura.m_esperado = enlace;
                throw Obstaculo {nQuien, {}, true};
            }
            // Refused only if this write has already waited for the same field, say field 2 of
            // table 7, stored as (7, 2). A master that is missing without such a wait is not
            // refused here.
            if (!pMaestro && m_escritura.m_esperado == enlace)
                throw eFichaYaNoExiste;
            return eBien;
        });
    }
}

void VCEscrituraFichas::Guardada::Guarda(VCRegistro &registro)
{
    // Must come before any change, as it may wait: Intenta then restarts the write, or Paso
    // commits the turn.
    ExigeMaestrosFirmes(registro);
    m_escritura.TomaTurno();
    m_fichas.PonContenidos(*m_pTabla, registro, m_escritura.m_ejecucion);
    const bool bNueva = registro.m_nDir == 0;
    if (bNueva) {
        // The number is read and the column raised in the same turn, so no other write gets it.
        // With siguiente at 42 the record becomes 42 and the column 43.
        registro.m_nDir = m_fichas.GetSiguienteFicha(*m_pTabla);         // a rollback doesn't free the number
        m_fichas.m_almacen.Haz(QStringLiteral("UPDATE tablas SET siguiente = siguiente + 1 WHERE numero = ?"), {m_pTabla->nTabla});
    }
    const int nCodigo = GetNumeroCampoCodigo(m_pTabla->pTabla);
    // Details find their master by its code. A change of other fields can't break that link, so it
    // doesn't make the record uncertain for others.
    if (bNueva || (nCodigo >= 0 && registro.HaCambiado(nCodigo)))
        m_escritura.m_inciertas.append({m_pTabla->nTabla, registro.m_nDir});
    m_fichas.Guarda(*m_escritura.m_pTransaccion, *m_pTabla, registro.m_nDir, bNueva ? QByteArray() : registro.GetBufferViejo(),
                    registro.GetBuffer());
}

void VCEscrituraFichas::Guardada::Quita(VCRegistro const &registro)
{
    m_escritura.TomaTurno();
    if (GetNumeroCampoCodigo(m_pTabla->pTabla) >= 0)
        m_escritura.m_inciertas.append({m_pTabla->nTabla, registro.m_nDir});
    // The empty new buffer stands for the deletion, just as an empty old one stands for an added
    // record in Guarda.
    m_fichas.Guarda(*m_escritura.m_pTransaccion, *m_pTabla, registro.m_nDir, registro.GetBuffer(), QByteArray());
}

void VCEscrituraFichas::Guardada::Borra(unsigned int nPosicion, bool bActualiza)
{
    const unsigned short nError = VCEscrituraRegistro(*this).Baja(nPosicion, bActualiza);
    // This one code is swallowed and the write goes on; any other error ends it.
    if (nError != eFichaConPlurales)
        Exige(nError);
}

// Adds the key of the new code and writes it to the undo log. The record itself stays unchanged.
void VCEscrituraFichas::Guardada::GuiaCodigo(VCRegistro &registro)
{
    const int nIndice = GetNumeroIndiceCodigo(m_pTabla->pTabla);
    const QByteArray codigo = VCReglasRegistro(m_pTabla->pTabla, *this).GetClaveCodigo(registro);
    m_escritura.TomaTurno();
    QByteArray guardada;
    // Takes the stored buffer, because registro already contains the new code. As old and new
    // buffer are equal, the present keys remain, and both codes lead to the record until it is
    // stored itself.
    if (m_fichas.Lee(*m_pTabla, registro.m_nDir, guardada))
        m_fichas.Guarda(*m_escritura.m_pTransaccion, *m_pTabla, registro.m_nDir, guardada, guardada,
                        {{m_pTabla->indices.at(nIndice).nNumero, codigo}});
}

VCAccesoDatos &VCEscrituraFichas::Guardada::PreparaTrigger(unsigned int &nTransaccion)
{
    // Must come first: it may throw to restart the write, and the trigger must not have run by
    // then.
    m_escritura.EmpiezaPasos();
    nTransaccion = m_escritura.m_pTransaccion->nNumero;
    return m_escritura.m_ejecucion.PreparaTrigger(m_escritura.m_pTransaccion, m_pTabla->nInstancia);
}

bool VCEscrituraFichas::Guardada::SiguienteContador(unsigned int &nNumero)
{
    // Raises and reads in one statement, so two writes can't get the same number. Unlike
    // siguiente, the column holds the last number given: 7 becomes 8, and 8 is returned.
    nNumero = m_fichas.m_almacen.Valor(QStringLiteral("UPDATE tablas SET contador = contador + 1 WHERE numero = ? RETURNING contador"),
                                       {m_pTabla->nTabla}).toUInt();
    return true;
}

// --- reading during the write

unsigned int VCEscrituraFichas::Guardada::BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada)
{
    quint32 nCedente = 0;
    const quint32 nFicha = m_fichas.BuscaClaveTomada(*m_pTabla, nIndice, eModo, clave, pHallada, m_escritura.m_pTransaccion->nNumero, nCedente);
    // Only an exact match can collide with a key that another transaction may restore. Paso
    // evaluates this when the step fails.
    if (nCedente != 0 && eModo == Igual)
        m_escritura.m_nCedente = nCedente;
    return nFicha;
}

bool VCEscrituraFichas::Guardada::Lee(VCRegistro &registro, bool bBloquea)
{
    const VCFichaID ficha(m_pTabla->nTabla, registro.m_nDir);
    // Locked before it is read, so that the buffer can't become outdated during the write. Records
    // in m_inciertas were touched by this turn itself and need no lock.
    if (bBloquea && !m_escritura.m_inciertas.contains(ficha) && !m_fichas.m_transacciones.IntentaBloquear(m_escritura.m_pTransaccion, ficha))
        throw Obstaculo {0, ficha};
    QByteArray buffer;
    if (!m_fichas.Lee(*m_pTabla, registro.m_nDir, buffer))
        return false;
    registro.ClearCampoObjetos();
    registro.SetBuffer(buffer);
    return true;
}

// Also returns details that another open transaction has deleted or moved to another master: a rollback would restore them.
// They are still locked. If there are no others, the write waits for that transaction.
QList<unsigned int> VCEscrituraFichas::Guardada::GetFichasParte(int nIndice, QByteArray const &comienzo)
{
    QList<unsigned int> fichas;
    quint32 nCede = 0;
    bool bVivas = false;
    // cedida is 0 for a key in force, otherwise the number of the transaction that removed it;
    // keys removed by this transaction are left out. The plus sign keeps SQLite from using an
    // index for that condition. The upper limit covers every key with the prefix: 41 42 reaches up
    // to 41 42 FF FF and so on.
    VCConsulta fila(m_fichas.m_almacen, QStringLiteral("SELECT ficha, cedida FROM claves WHERE indice = ? AND +cedida <> ?"
                                                       " AND clave BETWEEN ? AND ? ORDER BY clave, ficha"),
                    {m_pTabla->indices.at(nIndice).nNumero, m_escritura.m_pTransaccion->nNumero, comienzo, QByteArray(comienzo + QByteArray(1024, '\xFF'))});
    while (fila.next()) {
        fichas.append(fila.value(0).toUInt());
        nCede = fila.value(1).toUInt();
        bVivas = bVivas || nCede == 0;
    }
    // Example: two keys, both removed by transaction 12, make the write wait for 12. If one of
    // them is still in force, both are returned without a wait.
    if (!bVivas && nCede != 0)
        throw Obstaculo {nCede, {}};
    return fichas;
}

QString VCEscrituraFichas::Guardada::PartirTabla(VCIdentificadorRef const &ref, VCIdentificadorPrimario &idTabla) const
{
    QString szCaja;
    ref.Partir(szCaja, idTabla);
    // A reference without a box means the box of this table's own instance.
    return szCaja.isEmpty() ? m_fichas.m_servidor.GetCatalogo()->m_instancias.value(m_pTabla->nInstancia).szCaja : szCaja;
}

VCTablaGuardada::Ptr VCEscrituraFichas::Guardada::Otra(VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &idTabla) const
{
    // Code 0 is that of an empty instance, which value() returns if the catalogue has no match.
    const VCTablaPtr pTabla = instancia.nCodigo != 0 ? m_fichas.GetTabla(instancia, idTabla.GetTexto()) : nullptr;
    return pTabla ? std::make_shared<Guardada>(m_escritura, pTabla) : nullptr;
}

VCTablaGuardada::Ptr VCEscrituraFichas::Guardada::GetEnlazada(VCIdentificadorRef const &ref)
{
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_fichas.m_servidor.GetCatalogo();
    const VCInstanciaServidor propia = pCatalogo->m_instancias.value(m_pTabla->nInstancia);
    VCIdentificadorPrimario idTabla;
    const QString szCaja = PartirTabla(ref, idTabla);
    // herencias leads from a box to the instance that this one inherits under that name. A box
    // that isn't there gives no instance, and so a null pointer.
    return Otra(szCaja == propia.szCaja ? propia : pCatalogo->m_instancias.value(qint32(propia.herencias.value(szCaja))), idTabla);
}

// Looks for the table in this instance and in those that inherit it.
QList<VCTablaGuardada::Ptr> VCEscrituraFichas::Guardada::GetPlurales(VCIdentificadorRef const &ref)
{
    QList<Ptr> tablas;
    VCIdentificadorPrimario idTabla;
    const QString szCaja = PartirTabla(ref, idTabla);
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_fichas.m_servidor.GetCatalogo();
    for (VCInstanciaServidor const &instancia : pCatalogo->m_instancias) {
        // The opposite direction of GetEnlazada, so there can be several results: if instances 5
        // and 8 inherit 3 and both have the box, a record of 3 can have details in both.
        const bool bConecta = instancia.nCodigo == m_pTabla->nInstancia || instancia.herencias.values().contains(quint32(m_pTabla->nInstancia));
        if (bConecta && instancia.szCaja == szCaja) {
            if (const Ptr pTabla = Otra(instancia, idTabla))
                tablas.append(pTabla);
        }
    }
    return tablas;
}
