/*
 * Gives a run access to the records, indexes and global variables of one instance. Reads go
 * through small blocks read ahead or directly to the server's record store, and locks and writes
 * go through the run's transactions. Searches fetch an index and return a record number or fill a
 * list. Reads and searches of tables tell the run what they depend on through Anota(). Most
 * failures with a record at hand pass through Resulta(), which stores the code in the record.
 */
#include "vcdatosservidor.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/indice.h"
#include "model/values/vccampoobjeto.h"
#include "processes/vcintento.h"
#include "processes/vcrunvariables.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcvariableservidor.h"
#include "vcejecucion.h"
#include "vcservidor.h"
#include <numeric>

VCDatosServidor::VCDatosServidor(VCEjecucion &ejecucion, VCInstanciaServidor const &instancia, VCMapCaja *pCaja)
    : m_instancia(instancia), m_ejecucion(ejecucion), m_fichas(ejecucion.m_servidor.m_fichas), m_pCaja(pCaja)
{
}

VCDatosServidor::~VCDatosServidor() = default;

VCEntornoDatos *VCDatosServidor::GetEntorno() { return &m_ejecucion; }
// A historical branch is another box, served by its own data object within the same run.
VCAccesoDatos *VCDatosServidor::GetSucursalHistorica(QString const &szCaja) { return m_ejecucion.GetDatos(szCaja); }
VCTablaPtr VCDatosServidor::GetTabla(Id const &idTabla) const { return m_fichas.GetTabla(m_instancia, idTabla.GetTexto()); }
VCTablaPtr VCDatosServidor::GetTabla(VCRegistro const *pRegistro) const { return GetTabla(pRegistro->GetMapTabla()->GetIdentificador()); }

// Tells the run's listener, if there is one, which record a result depends on. Number 0 stands for
// the whole table.
void VCDatosServidor::Anota(VCTablaServidor const &tabla, quint32 nFicha) const
{
    if (m_ejecucion.m_alLeer)
        m_ejecucion.m_alLeer(tabla.nTabla, nFicha);
}

// Stores the error in the record. Writes it to the log if no run reports it, because the process
// may continue. A missing record isn't logged.
VCResultado VCDatosServidor::Resulta(VCRegistro *pRegistro, VCResultado const &resultado) const
{
    // A success leaves m_nError as it was, so callers must go by the returned result.
    if (resultado)
        return resultado;
    const unsigned short nError = pRegistro->m_nError = resultado.GetCodigo();
    // VCIntento::Anota() comes first in the condition because it must see each failure, including
    // those that aren't logged here.
    if (!VCIntento::Anota(resultado, m_ejecucion.GetMensaje()) && resultado.GetClase() != VCResultado::NoHay && nError != eTransaccionDeshecha) {
        m_ejecucion.m_servidor.Avisa(QStringLiteral("%1, table %2: error %3, %4")
                                         .arg(m_instancia.szIdentificador, pRegistro->GetMapTabla()->GetIdentificador().GetTexto(),
                                              QString::number(nError), VCKrtlBlockingSocket::GetMensajeError(nError)));
    }
    return resultado;
}

// --- global variables

VCRunVariables &VCDatosServidor::GetEnMemoria()
{
    // Created when first needed. It holds the variables that have no stored counterpart, and they
    // last as long as this object.
    if (!m_pEnMemoria)
        m_pEnMemoria = std::make_unique<VCRunVariables>(m_pCaja);
    return *m_pEnMemoria;
}

std::optional<VCDato> VCDatosServidor::LeeVariable(Id const &id, std::optional<int> nElemento)
{
    const VCVariableServidor variable(m_ejecucion.m_servidor.m_almacen, m_instancia, id);
    // A stored variable takes precedence over the one in memory.
    if (!variable.Existe())
        return nElemento ? GetEnMemoria().CopiaDato(id, *nElemento) : GetEnMemoria().CopiaDato(id);
    // The kind of access must match: an array needs an element and a simple variable must have
    // none, otherwise there is no value. A simple variable is stored as element 0.
    return variable.EsArray() == nElemento.has_value() ? std::optional<VCDato>(variable.Lee(nElemento.value_or(0))) : std::nullopt;
}

int VCDatosServidor::MideVariable(Id const &id)
{
    const VCVariableServidor variable(m_ejecucion.m_servidor.m_almacen, m_instancia, id);
    // A stored variable that isn't an array has size 0, not 1.
    return !variable.Existe() ? GetEnMemoria().GetSizeArray(id) : variable.EsArray() ? variable.GetCuenta() : 0;
}

bool VCDatosServidor::GuardaVariable(Id const &id, std::optional<int> nElemento, VCDato const &dato)
{
    const VCVariableServidor variable(m_ejecucion.m_servidor.m_almacen, m_instancia, id);
    // Refuses a mismatch before anything is written, by the same rule as LeeVariable().
    if (variable.Existe() && variable.EsArray() != nElemento.has_value())
        return false;
    if (variable.Existe())
        variable.Guarda(nElemento.value_or(0), dato);
    else if (nElemento)
        return GetEnMemoria().SetDato(id, *nElemento, dato);
    else
        GetEnMemoria().SetDato(id, dato);
    return true;
}

// --- reading

static void CargaRegistro(VCRegistro *pRegistro, quint32 nFicha, QByteArray const &buffer)
{
    pRegistro->Init(false);
    pRegistro->SetBuffer(buffer);
    pRegistro->m_nDir = nFicha;
}

// Reads ahead if records are read one after the other: two records, then four, up to 64.
// After a write begins with one again.
bool VCDatosServidor::Lee(VCTablaPtr const &pTabla, quint32 nFicha, QByteArray &buffer)
{
    constexpr int nBloqueMayor = 64;
    // While this thread writes, the blocks are neither used nor filled.
    if (VCAlmacen::EstaEscribiendo())
        return m_fichas.Lee(*pTabla, nFicha, buffer);
    // Taken before the records are read: if another write changes them during the reading, the
    // block carries the old number and is discarded the next time.
    const quint32 nSecuencia = m_fichas.GetSecuencia();
    Adelantadas &leidas = m_adelantadas[pTabla->nTabla];
    // A block is also discarded if the table's object has been replaced.
    const bool bValen = leidas.pTabla == pTabla && leidas.nSecuencia == nSecuencia;
    // Unsigned on purpose, so one comparison covers both sides. With a block of 4 from record 10,
    // record 12 gives 2, inside; 14 gives 4, the next in sequence; 9 wraps to 4294967295, outside.
    const quint32 nLugar = nFicha - leidas.nPrimera, nLeidas = quint32(leidas.buffers.size());
    if (!bValen || nLugar >= nLeidas) {
        // Reading from record 1 on fetches 1, then 2 to 3, then 4 to 7. A jump elsewhere starts
        // with a single record again, so scattered reads don't fetch what nobody needs.
        const int nBloque = bValen && nLugar == nLeidas ? qMin(2 * leidas.buffers.size(), nBloqueMayor) : 1;
        QVector<quint32> numeros(nBloque);
        std::iota(numeros.begin(), numeros.end(), nFicha);
        QVector<QByteArray> buffers(nBloque);
        // A record that isn't delivered keeps its null buffer, which below means not found.
        m_fichas.LeeVarias(*pTabla, numeros, [&](quint32 n, QByteArray const &suyo) { buffers[int(n - nFicha)] = suyo; });
        leidas = {pTabla, nSecuencia, nFicha, buffers};
    }
    buffer = leidas.buffers.at(int(nFicha - leidas.nPrimera));
    // A record that wasn't found when it was read ahead may have been added meanwhile.
    return !buffer.isNull() || m_fichas.Lee(*pTabla, nFicha, buffer);
}

VCResultado VCDatosServidor::LeerRegistro(VCRegistro *pRegistro)
{
    const VCTablaPtr pTabla = GetTabla(pRegistro);
    if (!pTabla)
        return Resulta(pRegistro, eTablaDesconocida);
    // Noted before the read, because a result can also depend on the record being absent.
    Anota(*pTabla, pRegistro->m_nDir);
    QByteArray buffer;
    if (!Lee(pTabla, pRegistro->m_nDir, buffer))
        return Resulta(pRegistro, eFichaNoExiste);
    CargaRegistro(pRegistro, pRegistro->m_nDir, buffer);
    return eBien;
}

VCResultado VCDatosServidor::LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    // Goes past the blocks read ahead, as the record must be read together with its lock. The
    // lambda's code becomes the result, and the record is loaded only if the lock was obtained.
    return Resulta(pRegistro, VCResultado(m_ejecucion.EnTransaccion(nTransaccion, [&](VCTransaccionPtr const &pTransaccion) {
        QByteArray buffer;
        const unsigned short nError = m_fichas.BloqueaYLee(pTransaccion, GetTabla(pRegistro), pRegistro->m_nDir, buffer);
        if (nError == eBien)
            CargaRegistro(pRegistro, pRegistro->m_nDir, buffer);
        return nError;
    })));
}

VCResultado VCDatosServidor::LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo)
{
    const int nCampo = pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    // An unknown or empty field is an ordinary answer: it bypasses Resulta(), so the record gets
    // no error and nothing is logged.
    if (nCampo < 0 || pRegistro->IsEmpty(nCampo))
        return eElementoNoExiste;
    QString szReferencia;
    pRegistro->GetCampo(nCampo, szReferencia);
    // The field itself holds a reference, and the contents are stored apart. This instance is
    // searched first, then the others of the run.
    const QByteArray contenido = m_fichas.LeeContenido(QList<qint32> {m_instancia.nCodigo} + m_ejecucion.GetInstancias(), szReferencia);
    VCCampoObjeto *pObjeto = contenido.isNull() ? nullptr : pRegistro->NewCampoObjeto(idCampo);
    if (!pObjeto)
        return Resulta(pRegistro, eElementoNoExiste);
    pObjeto->SetContenido(VCBuffer(contenido));
    // Must follow SetContenido(). Contents just loaded aren't a change, and Escribe() would
    // otherwise write a record that nobody has modified.
    pObjeto->SetCambiado(false);
    return eBien;
}

// --- writing

// Writes a copy, so that a refusal leaves the process's record unchanged.
VCResultado VCDatosServidor::Escribe(Escritura escribe, unsigned int nTransaccion, VCRegistro *pRegistro)
{
    const VCTablaPtr pTabla = GetTabla(pRegistro);
    if (!pTabla)
        return Resulta(pRegistro, eTablaDesconocida);
    // An unchanged record succeeds without a transaction. New records are exempt, since they must
    // be written even if they equal their initial state.
    if (escribe != &VCFichas::Alta && pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) && !pRegistro->IsModifiedAlgunCampoObjeto())
        return eBien;
    VCRegistro escrito(*pRegistro);
    const VCResultado resultado(m_ejecucion.EnTransaccion(nTransaccion, [&](VCTransaccionPtr const &pTransaccion) {
        return (m_fichas.*escribe)({pTransaccion, m_ejecucion}, pTabla, escrito, {});
    }));
    if (resultado) {
        // Done before the copy is assigned, so that the process's record doesn't count its object
        // fields as modified any more.
        escrito.SetUnmodifiedAllCampoObjetos();
        *pRegistro = escrito;
    }
    return Resulta(pRegistro, resultado);
}

VCResultado VCDatosServidor::AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(&VCFichas::Alta, nTransaccion, pRegistro);
}

VCResultado VCDatosServidor::ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    return Escribe(&VCFichas::ModificaCambiados, nTransaccion, pRegistro);
}

// Has no transaction of the process, so it passes 0 as the number.
VCResultado VCDatosServidor::ModificarRegistroNoAsegurado(VCRegistro *pRegistro) { return Escribe(&VCFichas::Mezcla, 0, pRegistro); }

VCResultado VCDatosServidor::Borra(unsigned int nTransaccion, VCRegistro *pRegistro, bool bActualiza)
{
    const VCTablaPtr pTabla = GetTabla(pRegistro);
    if (!pTabla)
        return Resulta(pRegistro, eTablaDesconocida);
    return Resulta(pRegistro, VCResultado(m_ejecucion.EnTransaccion(nTransaccion, [&](VCTransaccionPtr const &pTransaccion) {
        return m_fichas.Baja({pTransaccion, m_ejecucion}, pTabla, pRegistro->m_nDir, bActualiza);
    })));
}

VCResultado VCDatosServidor::BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    const VCResultado resultado = Borra(nTransaccion, pRegistro, true);
    // After a deletion the record no longer refers to one in the table. If it fails, the number
    // stays and the process can try again.
    if (resultado)
        pRegistro->m_nDir = 0;
    return resultado;
}

VCResultado VCDatosServidor::BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro)
{
    // Unlike BorrarRegistro(), keeps the record's number after a success.
    return Borra(nTransaccion, pRegistro, false);
}

bool VCDatosServidor::ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices)
{
    const VCTablaPtr pTabla = GetTabla(pRegistro);
    // The result converts to false, the same answer as for no duplicates. The error stored in the
    // record tells them apart.
    if (!pTabla)
        return Resulta(pRegistro, eTablaDesconocida);
    const QList<VCMapObjeto *> repetidas = m_fichas.GetClavesRepetidas(pTabla, *pRegistro);
    // Appends, so indexes that are already in the caller's list stay.
    indices += repetidas;
    return !repetidas.isEmpty();
}

// --- one record by its key

VCDatosServidor::Indice VCDatosServidor::GetIndice(VCTablaPtr const &pTabla, Id const &idIndice) const
{
    // Accepts a null table, so callers can chain it to GetTabla() and test the index alone.
    const int nIndice = pTabla ? pTabla->pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice) : -1;
    return nIndice >= 0 ? m_fichas.GetIndice(*pTabla, nIndice) : nullptr;
}

// Keys are raw bytes, not terminated text: pClave must point to at least GetKeylen() bytes, and
// zeros among them belong to the key. A null pointer gives a key of that length filled with zero
// bytes.
static QByteArray ClaveDe(VCIndiceGuardado const &indice, char const *pClave)
{
    return pClave ? QByteArray(pClave, indice.GetKeylen()) : QByteArray(indice.GetKeylen(), '\0');
}

unsigned int VCDatosServidor::BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada)
{
    const VCTablaPtr pTabla = GetTabla(idTabla);
    const Indice pIndice = GetIndice(pTabla, idIndice);
    // The selector is a plain number from the caller, so its range is checked before the cast. 0
    // also means that nothing was found.
    if (!pIndice || nSelector < VCClavesGuardadas::Igual || nSelector > VCClavesGuardadas::Ultima)
        return 0;
    const quint32 nFicha = pIndice->Busca(VCClavesGuardadas::EModo(nSelector), ClaveDe(*pIndice, pClave), pHallada);
    // An exact search that finds record 57 notes 57. One that finds nothing notes 0, the whole
    // table, because a new record could change that answer. Other selectors depend on neighbouring
    // keys and note 0 too.
    Anota(*pTabla, nSelector == VCClavesGuardadas::Igual ? nFicha : 0);          // an exact match only depends on this record
    return nFicha;
}

unsigned int VCDatosServidor::BusKey(Id const &idTabla, Id const &idIndice, char const *pClave)
{
    return BusKeyCual(VCClavesGuardadas::Igual, idTabla, idIndice, pClave, nullptr);
}

VCResultado VCDatosServidor::BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    const quint32 nFicha = BusKeyCual(nSelector, idTabla, idIndice, pClave, nullptr);
    QByteArray buffer;
    // The record may have been deleted between the search and this read; both cases are reported
    // as not found. A number other than 0 also proves that the table exists.
    if (nFicha == 0 || !m_fichas.Lee(*GetTabla(idTabla), nFicha, buffer))
        return Resulta(pRegistro, eFichaNoExiste);
    CargaRegistro(pRegistro, nFicha, buffer);
    return eBien;
}

VCResultado VCDatosServidor::BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    return BusLeeCual(VCClavesGuardadas::Igual, idTabla, idIndice, pClave, pRegistro);
}

VCResultado VCDatosServidor::BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    const VCTablaPtr pTabla = GetTabla(idTabla);
    const Indice pIndice = GetIndice(pTabla, idIndice);
    // Without a table there is no index either, so the table is tested to choose the right code.
    if (!pIndice)
        return Resulta(pRegistro, pTabla ? eIndiceDesconocido : eTablaDesconocida);
    // Can't be negative here, as GetIndice() has already found this index.
    const int nIndice = pTabla->pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    return Resulta(pRegistro, VCResultado(m_ejecucion.EnTransaccion(nTransaccion, [&](VCTransaccionPtr const &pTransaccion) {
        quint32 nFicha = 0;
        QByteArray buffer;
        // Searches and locks in one call, unlike BusLeeCual(), which searches and reads in
        // separate steps. nFicha and buffer are used only on success.
        const unsigned short nError
            = m_fichas.BuscaYBloquea(pTransaccion, *pTabla, nIndice, VCClavesGuardadas::Igual, ClaveDe(*pIndice, pClave), nFicha, buffer);
        if (nError == eBien)
            CargaRegistro(pRegistro, nFicha, buffer);
        return nError;
    })));
}

// --- lists

// Returns the index for a search whose result depends on all records of the table.
VCDatosServidor::Indice VCDatosServidor::GetIndiceEntero(Id const &idTabla, Id const &idIndice) const
{
    const VCTablaPtr pTabla = GetTabla(idTabla);
    // Noted even if the index turns out to be unknown.
    if (pTabla)
        Anota(*pTabla, 0);
    return GetIndice(pTabla, idIndice);
}

// Complex indexes come from the server's own store, by instance and identifier, and not from a
// table. Null means unknown, as with GetIndice().
VCDatosServidor::Indice VCDatosServidor::GetComplejo(Id const &idIndice) const
{
    return m_ejecucion.m_servidor.m_complejos.Get(m_ejecucion, m_instancia.nCodigo, idIndice).pIndice;
}

static VCResultado EntreLimites(std::shared_ptr<VCIndiceGuardado const> const &pIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    // Emptied first, so that after an error the caller doesn't find the results of an earlier
    // search.
    tabladir.LiberarAllBloques();
    if (pIndice)
        pIndice->BuscaLimites(ClaveDe(*pIndice, pDesde), ClaveDe(*pIndice, pHasta), tabladir);
    return pIndice ? eBien : eIndiceDesconocido;
}

// Counterpart of EntreLimites() for searches by words, with the same handling of the list and of
// an unknown index.
static VCResultado ConFrase(std::shared_ptr<VCIndiceGuardado const> const &pIndice, QString const &szFrase, bool bTodas, VCTabladir &tabladir)
{
    tabladir.LiberarAllBloques();
    if (pIndice)
        pIndice->BuscaFrase(szFrase, bTodas, tabladir);
    return pIndice ? eBien : eIndiceDesconocido;
}

VCResultado VCDatosServidor::BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    // An unknown table also gives no index, so it is reported as eIndiceDesconocido.
    return EntreLimites(GetIndiceEntero(idTabla, idIndice), pDesde, pHasta, tabladir);
}

VCResultado VCDatosServidor::BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir)
{
    return ConFrase(GetIndiceEntero(idTabla, idIndice), szPalabras, bTodas, tabladir);
}

VCResultado VCDatosServidor::BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir)
{
    // The same search as BusTdPalabras() with bTodas fixed to true. The index and the text decide
    // what matches.
    return ConFrase(GetIndiceEntero(idTabla, idIndice), szTrozos, true, tabladir);
}

VCResultado VCDatosServidor::BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                               VCKeyArray &noHalladas)
{
    tabladir.LiberarAllBloques();
    const Indice pIndice = GetIndiceEntero(pRegistro->GetMapTabla()->GetIdentificador(), idIndice);
    // With an unknown index noHalladas stays untouched, so its contents mean something only after
    // a success.
    if (pIndice)
        pIndice->BuscaClaves(claves, tabladir, noHalladas);
    return pIndice ? eBien : eIndiceDesconocido;
}

VCResultado VCDatosServidor::BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    // Differs from BusTdLimites() in the source of the index alone; no table is noted as read
    // here.
    return EntreLimites(GetComplejo(idIndice), pDesde, pHasta, tabladir);
}

VCResultado VCDatosServidor::BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir)
{
    return ConFrase(GetComplejo(idIndice), szPalabras, bTodas, tabladir);
}

VCResultado VCDatosServidor::BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir)
{
    return ConFrase(GetComplejo(idIndice), szTrozos, true, tabladir);
}
