/*
 * Runs a write to a table in memory so that it either takes effect as a whole or leaves the memory
 * as it was. Haz takes the lock, remembers how long the undo log is and passes the caller's
 * function to Intenta, which runs it on an EnMemoria. The rules of the write reach further tables
 * through GetEnlazada, which gives an EnMemoria or an EnServidor with the same transaction.
 * Changes in memory are logged in s_diario, and those on the server are counted there. Refusals of
 * linked records travel as exceptions up to Intenta, which turns most of them into codes, and Haz
 * then commits or undoes.
 */
#include "vcescrituramemoria.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "processes/vcintento.h"
#include "processes/vclatido.h"
#include "processes/vctransaccionexception.h"
#include "protocol/llamadaremota.h"
#include "records/vcenlacesregistro.h"
#include "records/vcescrituraregistro.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QScopeGuard>
#include <QScopedValueRollback>

namespace {
// Recursive, because a write can start another one in the same thread, and the inner Haz takes the
// lock again.
QRecursiveMutex mutexTurno;

// Thrown if the write of a linked record is refused: its new total or code mustn't get lost.
struct VCRechazoEnlazada {
    VCResultado resultado;
};

// The two exceptions have different effects in Intenta: VCTransaccionException generally counts as
// the end of the transaction, whereas VCRechazoEnlazada only hands on its code and leaves the
// decision about a rollback to Haz.
void ExigeEnlazada(VCResultado const &resultado)
{
    if (resultado.HaDeshecho())
        throw VCTransaccionException(resultado.GetCodigo());
    if (!resultado)
        throw VCRechazoEnlazada {resultado};
}
}

VCEscrituraMemoria::Turno::Turno()
{
    // Waits in slices, with a call of Late() after each slice that ends without the lock, so that
    // a long write in another thread doesn't block this one without a break.
    while (!mutexTurno.tryLock(VCLatido::nMilisegundos))
        VCLatido::Late();
}

VCEscrituraMemoria::Turno::~Turno()
{
    mutexTurno.unlock();
}

// Enough to put back one record number. If anterior has a null buffer, there was no record before,
// and putting it back removes the new one.
struct VCEscrituraMemoria::Apunte {
    VCRunTablaMemClient *pTabla;
    unsigned int nPosicion;
    VCRunTablaMemClient::Hueco anterior;
};

// Undo log of the running writes. They are nested, because a write can cause others.
struct VCEscrituraMemoria::Diario {
    // Goes from the newest entry to the oldest. If a record went from A to B to C, the log holds A
    // and B, and putting back B and then A ends with A. It calls the table's own Pon, so undoing
    // isn't logged itself. The record numbers stay used up, because the table doesn't shrink.
    void Retira(size_t nDesde)
    {
        for (; apuntes.size() > nDesde; apuntes.pop_back())
            apuntes.back().pTabla->Pon(apuntes.back().nPosicion, std::move(apuntes.back().anterior));
    }

    std::vector<Apunte> apuntes;
    // Depth of nesting; the log is emptied when it returns to 0.
    int nEscrituras = 0;
    unsigned int nEnServidor = 0;                         // number of changes on the server; never decreases
};
VCEscrituraMemoria::Diario VCEscrituraMemoria::s_diario;

// --- Tables that a write can change ------------------------------------------------------------------------------------

class VCEscrituraMemoria::Alcanzada : public VCTablaGuardada
{
public:
    Alcanzada(VCEscrituraMemoria &escritura, VCMainSucursalRunData &datos, VCMapObjeto const *pTabla)
        : m_escritura(escritura), m_datos(datos), m_pTabla(pTabla) {}

    VCMapObjeto const *GetMapTabla() const final { return m_pTabla; }
    Ptr GetEnlazada(VCIdentificadorRef const &idTabla) final;
    QList<Ptr> GetPlurales(VCIdentificadorRef const &idTabla) final
    {
        const Ptr pTabla = GetEnlazada(idTabla);
        return pTabla ? QList<Ptr> {pTabla} : QList<Ptr>();
    }
    // A failed search throws, since an empty list would look as if no records matched.
    QList<unsigned int> GetFichasParte(int nIndice, QByteArray const &comienzo) final
    {
        VCTabladir fichas;
        if (!m_datos.BusTdParte(m_pTabla->GetIdentificador(), GetIDIndice(nIndice), comienzo.constData(), comienzo.size(), fichas))
            ExigeEnlazada(eSinRespuesta);
        return QList<unsigned int>(fichas.begin(), fichas.end());
    }
    // Opens a transaction if there is none yet, so that what the trigger changes with this number
    // can be rolled back together with the write.
    VCAccesoDatos &PreparaTrigger(unsigned int &nTransaccion) final
    {
        nTransaccion = m_escritura.GetTransaccion();
        return m_datos;
    }

protected:
    VCIdentificadorPrimario const &GetIDIndice(int nIndice) const { return GetIndice(m_pTabla, nIndice)->GetIdentificador(); }

    VCEscrituraMemoria &m_escritura;
    VCMainSucursalRunData &m_datos;
    VCMapObjeto const *const m_pTabla;
};

class VCEscrituraMemoria::EnMemoria final : public Alcanzada
{
public:
    EnMemoria(VCEscrituraMemoria &escritura, VCRunTablaMemClient &tabla)
        : Alcanzada(escritura, *tabla.m_pSucursal, tabla.m_pTabla), m_tabla(tabla) {}

    bool EstaEnMemoria() const override { return true; }
    unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) override
    {
        return m_tabla.Busca(eModo, nIndice, clave, pHallada);
    }
    // The flag for locking is ignored: there are no record locks here, and the Turno keeps other
    // writers out.
    bool Lee(VCRegistro &registro, bool) override { return m_tabla.LeerRegistro(&registro); }
    // Starts the full rules of a write for the linked record, too. Its changes go to the same log,
    // so they are undone with the write that caused them.
    void Modifica(VCRegistro &registro) override { ExigeEnlazada(VCResultado(VCEscrituraRegistro(*this).Modifica(registro))); }
    void Traslada(VCRegistro &registro) override { ExigeEnlazada(VCResultado(VCEscrituraRegistro(*this).Traslada(registro))); }
    // The code eFichaConPlurales doesn't throw, so the write that asked for the deletion goes on.
    void Borra(unsigned int nPosicion, bool bActualiza) override
    {
        const VCResultado resultado(VCEscrituraRegistro(*this).Baja(nPosicion, bActualiza));
        if (resultado.GetCodigo() != eFichaConPlurales)
            ExigeEnlazada(resultado);
    }
    void Guarda(VCRegistro &registro) override
    {
        // The number must be set before CreaHueco, which computes the entries with it and looks up
        // the previous record under it. With three numbers in use, a new record gets 4.
        if (registro.m_nDir == 0)
            registro.m_nDir = m_tabla.GetSiguiente();
        Pon(registro.m_nDir, m_tabla.CreaHueco(registro));
    }
    // An empty Hueco has a null buffer and no entries, so the table's Pon also takes the old
    // entries out of the indexes.
    void Quita(VCRegistro const &registro) override { Pon(registro.m_nDir, {}); }
    void GuiaCodigo(VCRegistro &registro) override
    {
        if (VCRunTablaMemClient::Hueco const *pHueco = m_tabla.GetHueco(registro.m_nDir))
            Pon(registro.m_nDir, m_tabla.ConGuia(*pHueco, registro));
    }

private:
    void Pon(unsigned int nPosicion, VCRunTablaMemClient::Hueco hueco)
    {
        s_diario.apuntes.push_back({&m_tabla, nPosicion, m_tabla.Pon(nPosicion, std::move(hueco))});
    }

    VCRunTablaMemClient &m_tabla;
};

// A table on the server. The server applies the rules for writing itself, so that each change is a single request.
class VCEscrituraMemoria::EnServidor final : public Alcanzada
{
public:
    using Alcanzada::Alcanzada;

    unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) override
    {
        // The call passes only a pointer, so the key must have its full length: 3 bytes for a key
        // of 8 get 5 zeros.
        const QByteArray entera = clave.leftJustified(GetLongitudClaveIndice(GetIndice(m_pTabla, nIndice)), '\0');
        return m_datos.BusKeyCual(eModo, m_pTabla->GetIdentificador(), GetIDIndice(nIndice), entera.constData(), pHallada);
    }
    bool Lee(VCRegistro &registro, bool bBloquea) override
    {
        if (!bBloquea)
            return m_datos.LeerRegistro(&registro);
        // A refused lock throws VCTransaccionException whatever its code is, and so doesn't pass
        // through ExigeEnlazada.
        const VCResultado resultado = m_datos.LockLeerRegistro(m_escritura.GetTransaccion(), &registro);
        if (!resultado)
            throw VCTransaccionException(resultado.GetCodigo());
        return true;
    }
    void Modifica(VCRegistro &registro) override { Guarda(registro); }
    void Traslada(VCRegistro &registro) override { Guarda(registro); }
    void Guarda(VCRegistro &registro) override { Anota(m_datos.ModificarRegistro(m_escritura.GetTransaccion(), &registro)); }
    void Quita(VCRegistro const &registro) override { Borra(registro.m_nDir, true); }
    void Borra(unsigned int nPosicion, bool bActualiza) override
    {
        VCRegistro registro(m_pTabla);
        registro.m_nDir = nPosicion;
        const auto pBorra = bActualiza ? &VCAccesoDatos::BorrarRegistro : &VCAccesoDatos::BorrarRegistroSinDesactualizar;
        const VCResultado resultado = (m_datos.*pBorra)(m_escritura.GetTransaccion(), &registro);
        // If the record has details, it counts neither as a failure nor as a change.
        if (resultado.GetCodigo() != eFichaConPlurales)
            Anota(resultado);
    }
    void GuiaCodigo(VCRegistro &) override {}             // only tables in memory need this

private:
    // Counts accepted changes only. Haz compares the counter to find out whether the caller's
    // transaction contains changes of this write.
    static void Anota(VCResultado const &resultado)
    {
        ExigeEnlazada(resultado);
        s_diario.nEnServidor++;
    }
};

VCTablaGuardada::Ptr VCEscrituraMemoria::Alcanzada::GetEnlazada(VCIdentificadorRef const &ref)
{
    QString szCaja;
    VCIdentificadorPrimario idTabla;
    ref.Partir(szCaja, idTabla);
    // Without a branch in the reference, the table belongs to the same branch as this one. An
    // unknown branch or table gives null.
    VCMainSucursalRunData *pDatos = szCaja.isEmpty() ? &m_datos : m_datos.GetSucursalHistorica(szCaja);
    VCMapObjeto const *pTabla = pDatos ? pDatos->GetMapTabla(idTabla) : nullptr;
    if (!pTabla)
        return nullptr;
    if (VCRunTablaMemClient *pEnMemoria = pDatos->GetTablaEnMemoria(idTabla))
        return std::make_shared<EnMemoria>(m_escritura, *pEnMemoria);
    return std::make_shared<EnServidor>(m_escritura, *pDatos, pTabla);
}

// --- The write ---------------------------------------------------------------------------------------------------------

bool VCEscrituraMemoria::ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices)
{
    // Only checks, so it needs neither Haz nor the log.
    EnMemoria tabla(*this, m_tabla);
    return VCReglasRegistro(m_tabla.m_pTabla, tabla).ExisteEnIndicesClaveUnica(registro, indices);
}

unsigned int VCEscrituraMemoria::GetTransaccion()
{
    // Opened at the first need, so a write that stays in memory doesn't start one. m_bPropia tells
    // Haz that it must finish the transaction; the caller's own is left open after a success.
    if (!m_nTransaccion)
        m_bPropia = m_tabla.m_pSucursal->IniciarTransaccion(m_tabla.m_pTabla->GetNombre(), &m_nTransaccion);
    return m_nTransaccion;
}

// Shows no messages, because the server may have rolled back the transaction already.
void VCEscrituraMemoria::DeshaceTransaccion()
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    // The number is set to 0, so a second call does nothing.
    if (m_nTransaccion)
        m_tabla.m_pSucursal->AbortarTransaccion(std::exchange(m_nTransaccion, 0));
}

// Runs the write and turns exceptions into codes. m_bDeshecha is set where the transaction is
// lost, even if it is the caller's.
unsigned short VCEscrituraMemoria::Intenta(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe)
{
    try {
        EnMemoria tabla(*this, m_tabla);
        VCEscrituraRegistro escritura(tabla);
        return escribe(escritura);
    } catch (VCRechazoEnlazada const &rechazo) {
        return rechazo.resultado.GetCodigo();
    } catch (VCDetenidaException const &) {
        // This exception goes on to the caller, but the guard in Haz still undoes the memory and
        // rolls back the transaction.
        m_bDeshecha = true;
        throw;
    } catch (VCTransaccionException const &fin) {
        if (fin.m_nError == eFichaBloqueada && VCIntento::PuedeVolver(m_nTransaccion))
            throw;                                        // the run rolls back its own part
        m_bDeshecha = true;
        if (VCResultado(fin.m_nError).GetClase() != VCResultado::Ocupado)
            return eTransaccionDeshecha;
        // With its own transaction the caller has lost nothing and just sees a locked record.
        // Otherwise the code must say that the caller's transaction is gone.
        return m_bPropia ? static_cast<unsigned short>(eFichaBloqueada) : VCTransaccionException::FichasOcupadas;
    }
}

unsigned short VCEscrituraMemoria::Haz(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe)
{
    // Declared first and so destroyed last: the guard below undoes and empties the log while the
    // lock is still held.
    const Turno turno;
    // A nested write undoes only its own part: if the outer one has logged 3 changes, a refusal
    // here goes back to 3.
    const size_t nLugar = s_diario.apuntes.size();
    const unsigned int nEnServidor = s_diario.nEnServidor;
    bool bHecha = false;
    s_diario.nEscrituras++;
    // Also runs when an exception leaves Intenta.
    const auto acaba = qScopeGuard([&] {
        if (!bHecha) {
            s_diario.Retira(nLugar);
            if (m_bPropia || m_bDeshecha)
                DeshaceTransaccion();
        }
        // A nested write that succeeded keeps its entries, because the outer one can still fail
        // and must undo them, too.
        if (--s_diario.nEscrituras == 0)
            s_diario.apuntes.clear();
    });
    unsigned short nError = Intenta(escribe);
    if (nError == eBien) {
        // Committed before the write counts as done. If this fails, bHecha stays false and the
        // memory is undone. The number is already 0 then, so no rollback is sent.
        if (m_bPropia && !m_tabla.m_pSucursal->FinalizarTransaccion(std::exchange(m_nTransaccion, 0)))
            nError = eSinRespuesta;
    } else if (!m_bPropia && !m_bDeshecha && s_diario.nEnServidor != nEnServidor) {
        // For example, the counter was 7 at the start and is 9 now: two changes are in the
        // caller's transaction and can't be taken back singly. The flag makes the guard roll back
        // all of it.
        m_bDeshecha = true;
        nError = eTransaccionDeshecha;
    }
    bHecha = nError == eBien;
    return nError;
}
