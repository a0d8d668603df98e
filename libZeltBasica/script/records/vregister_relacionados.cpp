/*
 * Gives scripts what is tied to a record: lists of related records, masters, extension records and
 * processes. A related list is replaced at each loadPlurals(), while the object for a master is
 * created once for each pointer field and refilled at later reads. Extension records use these
 * same objects, through the pointer field of their table. Masters cached in the VCFicha are
 * dropped after script writes or before an explicit read, unless they have unsaved changes.
 * Locking a record, and adding or deleting an extension, need an open transaction.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/historico.h"
#include "script/evaluacionscript.h"
#include "records/vcficha.h"
#include "script/procesosscript.h"
#include "records/vcregistro.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "vckorlanregisterlistobjectforscript.h"
#include "vregister.h"

void VRegister::LimpiarNavegante()
{
    // The list uses the processor, so it goes first.
    m_pPlural.reset();
    m_pProcesadorPlural.reset();
}

QObject *VRegister::loadPlurals(QString szHistorico)
{
    // The previous list is deleted even if no new one can be loaded, so a script can't keep using
    // it after this call.
    LimpiarNavegante();
    if (!m_pProcesador)
        return nullptr;
    const VCIdentificadorPrimario idHistorico
        = GetIDActualHistorico(GetMapTabla(), VCIdentificadorPrimario(szHistorico), m_pProcesador->GetProcesadorPrincipal()->m_pMOMain);
    std::unique_ptr<VCProcesador> pNuevo(m_pProcesador->CargarHistorico(idHistorico, true));
    if (!pNuevo) {
        VCMapObjeto const *pHistorico = GetMapTabla()->GetObjeto(EMITipoMapObjeto::Historico, idHistorico);
        // Nothing was loaded, but the related table is known, so the script gets a list of that
        // table instead of null.
        if (pHistorico)
            pNuevo.reset(m_pProcesador->CrearProcesadorLista(GetIDTablaHistorico(pHistorico)));
    }
    // Checked before release(): null or another kind of processor ends here, and pNuevo deletes
    // it.
    if (!qobject_cast<VCProcesadorLista *>(pNuevo.get()))
        return nullptr;
    m_pProcesadorPlural.reset(static_cast<VCProcesadorLista *>(pNuevo.release()));
    m_pProcesadorPlural->SetProcesadorPadre(m_pProcesador);
    // The list is both held by the pointer and a child of this object. Deleting it through the
    // pointer also removes it from the children, so Qt doesn't delete it again.
    m_pPlural = std::make_unique<VCKorlanRegisterListObjectForScript>(m_pProcesadorPlural.get(), this);
    return m_pPlural.get();
}

// --- Masters -----------------------------------------------------------------------------------------------------------

VRegister *VRegister::GetRegisterMaestro(VCIdentificadorPrimario const &idCampo)
{
    // The same object is returned until Suelta(), so references that a script holds stay valid and
    // see the refilled contents.
    const auto it = m_maestros.find(idCampo);
    if (it != m_maestros.end())
        return it->second.pRegister.get();
    VCFicha const *pFicha = GetFicha() ? GetFicha()->GetFichaMaestro(idCampo) : nullptr;
    std::unique_ptr<VCProcesador> pNuevo(pFicha ? m_pProcesador->CrearSubProcesadorFicha(pFicha) : nullptr);
    if (!qobject_cast<VCProcesadorFicha *>(pNuevo.get()))
        return nullptr;
    // The entry is made only once the processor is known to be right, so a failure leaves no entry
    // with null pointers for the next find().
    Maestro &maestro = m_maestros[idCampo];
    maestro.pProcesador.reset(static_cast<VCProcesadorFicha *>(pNuevo.release()));
    maestro.pRegister = std::make_unique<VRegister>(maestro.pProcesador.get(), this);
    return maestro.pRegister.get();
}

// Copies the master to the object that the script gets. Without a master the object becomes an empty record.
QObject *VRegister::LeeMaestro(QString const &szCampo, VCFicha *pMaestro)
{
    VRegister *pRegister = GetRegisterMaestro(VCIdentificadorPrimario(szCampo));
    // CopyFrom() separates the script's object from the cached master: changes to one don't go to
    // the other by themselves.
    if (pRegister && pMaestro)
        pRegister->GetFicha()->CopyFrom(pMaestro);
    else if (pRegister)
        pRegister->GetFicha()->Init();
    return pRegister;
}

// Resets a master that the record has cached, so that it is read again. A master with
// unsaved changes, as in a form, stays as it is.
void VRegister::OlvidaMaestro(VCIdentificadorPrimario const &idCampo) const
{
    // Only fields that already have a master are considered, as there is nothing to reset for the
    // others.
    VCFicha *pMaestro = GetFicha()->GetCamposConFichaMaestro().contains(idCampo) ? GetFicha()->GetFichaMaestro(idCampo) : nullptr;
    VCRegistro const *pRegistro = pMaestro ? pMaestro->m_pRegistro : nullptr;
    // The opposite of the test in isModified(), applied to the master.
    if (pRegistro && pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) && !pRegistro->IsModifiedAlgunCampoObjeto())
        GetFicha()->InitFichaMaestro(idCampo);
}

void VRegister::PreparaLectura() const
{
    // exchange() stores the new count and returns the old one. With 4 stored and a count of 5, 4
    // differs from 5 and the masters are checked; the next read compares 5 with 5 and returns at
    // once. Without a record the count isn't stored, so the check remains pending.
    if (!GetFicha() || std::exchange(m_nEscrituras, EscriturasDeScript()) == EscriturasDeScript())
        return;
    for (VCIdentificadorPrimario const &idCampo : GetFicha()->GetCamposConFichaMaestro())
        OlvidaMaestro(idCampo);
}

QObject *VRegister::readMaster(QString szCampo)
{
    const VCIdentificadorPrimario idCampo(szCampo);
    // Done whatever the write counter says, because the script asks explicitly for a fresh read.
    if (GetFicha())
        OlvidaMaestro(idCampo);
    return LeeMaestro(szCampo, GetFicha() ? GetFicha()->TicarMaestro(idCampo) : nullptr);
}

QObject *VRegister::readLockingMaster(QString szCampo)
{
    VCFicha *pMaestro = nullptr;
    // Without a transaction nothing is locked and pMaestro stays null, so LeeMaestro() empties the
    // object. The lambda returns the pointer, so that EnTransaccionDeScript() also learns whether
    // the lock was obtained.
    if (Transaccion())
        EnTransaccionDeScript(m_pProcesador, [&] { return pMaestro = GetFicha()->LockTicarMaestro(VCIdentificadorPrimario(szCampo), Transaccion()); });
    return LeeMaestro(szCampo, pMaestro);
}

// --- Extension tables --------------------------------------------------------------------------------------------------

// Calls hace(table), which returns the extension record, and copies that record into the script object of the pointer field
// for this extension. Returns this script object, or nullptr if there is no extension record.
template <typename Hace>
QObject *VRegister::EnExtension(QString const &szTabla, bool bConTransaccion, Hace hace)
{
    VCIdentificadorRef tabla;
    // Transaccion() is only required for operations that write or lock; a plain read works without
    // it.
    if (!GetFicha() || (bConTransaccion && !Transaccion()) || !GetEstibador()->ConvertStringToIdRef(szTabla, tabla))
        return nullptr;
    VCFicha *pExtension = nullptr;
    EnTransaccionDeScript(m_pProcesador, [&] { return pExtension = hace(tabla); });
    // The object is the one that readMaster() returns for this pointer field. Unlike there, a
    // missing record gives null and leaves the object as it was.
    return pExtension ? LeeMaestro(GetFicha()->GetIdCampoPunteroParaTablaExtension(tabla).GetTexto(), pExtension) : nullptr;
}

QObject *VRegister::addRegisterExtension(QString szTabla)
{
    return EnExtension(szTabla, true, [this](VCIdentificadorRef const &tabla) { return GetFicha()->AltaFichaExtensionParaTablaExtension(tabla, Transaccion()); });
}

QObject *VRegister::readRegisterExtension(QString szTabla)
{
    return EnExtension(szTabla, false, [this](VCIdentificadorRef const &tabla) {
        // Otherwise an extension cached earlier could be returned instead of the stored one.
        OlvidaMaestro(GetFicha()->GetIdCampoPunteroParaTablaExtension(tabla));
        return GetFicha()->GetFichaExtensionParaTablaExtension(tabla);
    });
}

QObject *VRegister::readLockingRegisterExtension(QString szTabla)
{
    return EnExtension(szTabla, true, [this](VCIdentificadorRef const &tabla) { return GetFicha()->GetLockFichaExtensionParaTablaExtension(tabla, Transaccion()); });
}

bool VRegister::deleteRegisterExtension(QString szTabla)
{
    VCIdentificadorRef tabla;
    // An open transaction implies a processor, so testing it first protects the use of GetFicha()
    // in the lambda.
    return Transaccion() && GetEstibador()->ConvertStringToIdRef(szTabla, tabla)
        && EnTransaccionDeScript(m_pProcesador, [&] { return GetFicha()->BajaFichaExtensionParaTablaExtension(tabla, Transaccion()); });
}

bool VRegister::runProcess(QString szIDProceso) { return EjecutaProcesoDesdeScript(m_pProcesador, szIDProceso); }
