/*
 * Makes it possible to take back a new record that is already stored but not yet accepted, with
 * everything that was added or changed along with it. The constructor copies the other records
 * that have changes, Anota() notes additions in all living objects, and Guardada() is called after
 * saving to note the record and the stored values. Acepta() withdraws a record from the objects
 * that may no longer delete it. Borra() then deletes what is noted, refuses if it meets anything
 * else, and finally restores the changed records.
 */
#include "vcaltasinaceptar.h"
#include "catalogue/data/trigger.h"
#include "catalogue/dictionary/tabla.h"
#include "processes/vcintento.h"
#include "protocol/codigos.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "services/memoria.h"
#include "session/vcmotivofallo.h"
#include "vcclientficha.h"
#include <QCoreApplication>

// Each object is in this list from its constructor to its destructor. Neither the list nor the
// counter has a lock, so objects must be created, used and deleted on the GUI thread.
static QList<VCAltaSinAceptar *> altasSinAceptar;
static unsigned int nUltima = 0;

VCAltaSinAceptar::VCAltaSinAceptar(QList<VCClientFicha *> const &otras)
    : m_nNumero(++nUltima)
{
    altasSinAceptar.append(this);
    for (VCClientFicha const *pOtra : otras) {
        VCRegistro const &registro = *pOtra->m_pRegistro;
        // Only stored records with changes can need restoring. The copy is made while the record
        // still has both its old and its new values; Repone() goes back to the old ones.
        if (!registro.m_nPosicion || (registro.EsIgualAlViejo(registro.GetBuffer()) && !registro.IsModifiedAlgunCampoObjeto()))
            continue;
        m_cambiadas.push_back(std::make_unique<VCClientFicha>(*pOtra));
        m_cambiadas.back()->CopyFrom(pOtra);
    }
}

VCAltaSinAceptar::~VCAltaSinAceptar() { altasSinAceptar.removeOne(this); }

// Of work in the background nobody can tell whether it is for that record.
void VCAltaSinAceptar::Anota(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, unsigned int nDir)
{
    if (!isGuiThread())
        return;
    // The mark is what ParteAlgunProceso() later reads as the number of the process; 0 means that
    // there was none.
    for (VCAltaSinAceptar *pAlta : qAsConst(altasSinAceptar))
        pAlta->m_altas.emplace(Alta(pSucursal, idTabla, nDir), VCIntento::GetMarca());
}

void VCAltaSinAceptar::Acepta(VCClientFicha &ficha, QSet<unsigned int> const &suyas, bool bRecienAgregada)
{
    if (bRecienAgregada && !suyas.isEmpty())
        AnotaLoDeSusTriggers(ficha);
    const Alta aceptada = GetAlta(ficha, ficha.m_pRegistro->m_nPosicion);
    for (VCAltaSinAceptar *pAlta : qAsConst(altasSinAceptar)) {
        // The objects in suyas may still delete the record. For the others it is now accepted
        // data: they don't restore it, and BorraPlurales() stops when it meets it.
        if (suyas.contains(pAlta->m_nNumero))
            continue;
        auto &cambiadas = pAlta->m_cambiadas;
        const auto esEsa = [&](auto const &pOtra) { return GetAlta(*pOtra, pOtra->m_pRegistro->m_nPosicion) == aceptada; };
        cambiadas.erase(std::remove_if(cambiadas.begin(), cambiadas.end(), esEsa), cambiadas.end());
        pAlta->m_altas.erase(aceptada);
    }
}

VCAltaSinAceptar::Alta VCAltaSinAceptar::GetAlta(VCClientFicha const &ficha, unsigned int nDir)
{
    return {ficha.GetSucursal(), ficha.GetMapTabla()->GetIdentificador(), nDir};
}

static QString TextoDeOtros() { return QCoreApplication::translate("VCAltaSinAceptar", "Tiene datos que no se han añadido desde aquí."); }

QString VCAltaSinAceptar::GetMotivoParaQuedar(VCClientFicha const &plural, unsigned int nDir) const
{
    const Alta alta = GetAlta(plural, nDir);
    // An empty result means that the record may be deleted. Anything that wasn't noted counts as
    // the work of others.
    if (!m_altas.count(alta))
        return TextoDeOtros();
    const bool bAbierta = std::any_of(altasSinAceptar.begin(), altasSinAceptar.end(), [&](VCAltaSinAceptar const *p) { return p->m_ficha == alta; });
    return bAbierta ? QCoreApplication::translate("VCAltaSinAceptar", "Una ficha nueva que le pertenece está abierta en otra vista.") : QString();
}

// Of all that point to the record, with a holder for each table; until toma says no.
template <typename Toma> static bool RecorrePlurales(VCClientFicha &ficha, Toma toma)
{
    QList<VCMapObjeto const *> enlaces;
    ficha.GetMapTabla()->GetObjetos(EMITipoMapObjeto::Historico, enlaces);
    for (VCMapObjeto const *pEnlace : qAsConst(enlaces)) {
        VCTabladir plurales;
        const std::unique_ptr<VCClientFicha> pPlural(ficha.CrearFichaHistorico(pEnlace->GetIdentificador()));
        // If no holder can be created, the list stays empty and the link is passed over. A failed
        // read ends the search with false, so that unread records aren't taken for none.
        if (pPlural && !ficha.CargarHistorico(pEnlace->GetIdentificador(), plurales, true))
            return false;
        if (!std::all_of(plurales.begin(), plurales.end(), [&](unsigned int nDir) { return toma(*pPlural, nDir); }))
            return false;
    }
    return true;
}

// As they are stored now: a picture or a note has its reference only then.
static void TomaGuardados(VCClientFicha &cambiada, VCRegistro const &guardado)
{
    for (int i = 0; i < NumeroCampos(cambiada.GetMapTabla()); i++) {
        // Repone() restores a field only if the server still has the value kept here. With the
        // value from before saving, the field would look as if somebody else had changed it, and
        // would stay.
        if (cambiada.HaCambiado(i))
            cambiada.m_pRegistro->AtrapaCampoDeOtroRegistroMismaTabla(&guardado, i);
    }
    cambiada.m_pRegistro->ClearCampoObjetos();
}

// Nobody else can have been so quick.
void VCAltaSinAceptar::AnotaLoDeSusTriggers(VCClientFicha &ficha)
{
    using Trigger = EMITipoTrigger;
    const auto triggers = {Trigger::AltaAnterior, Trigger::AltaInterno, Trigger::AltaPosterior};
    // Without a trigger for additions there is nothing to note, which saves reading all the
    // plurals.
    if (std::none_of(triggers.begin(), triggers.end(), [&](Trigger eTrigger) { return GetTriggerTabla(ficha.GetMapTabla(), eTrigger); }))
        return;
    // The result isn't needed. If a read fails, the records remain without a note, and
    // BorraPlurales() will refuse rather than delete too much.
    RecorrePlurales(ficha, [](VCClientFicha &plural, unsigned int nDir) {
        Anota(plural.GetSucursal(), plural.GetMapTabla()->GetIdentificador(), nDir);
        return true;
    });
}

void VCAltaSinAceptar::Guardada(VCClientFicha &ficha, QList<VCClientFicha *> const &otras)
{
    m_ficha = GetAlta(ficha, ficha.m_pRegistro->m_nPosicion);
    AnotaLoDeSusTriggers(ficha);
    for (VCClientFicha *pOtra : otras) {
        const Alta otra = GetAlta(*pOtra, pOtra->m_pRegistro->m_nPosicion);
        // Of the records saved together, only those added during the life of this object will be
        // deleted with it. The others can only be restored.
        if (m_altas.count(otra)) {
            m_conElla.emplace_back(std::make_unique<VCClientFicha>(*pOtra), pOtra->m_pRegistro->m_nPosicion);
            AnotaLoDeSusTriggers(*pOtra);
        }
        for (auto const &pCambiada : m_cambiadas) {
            if (GetAlta(*pCambiada, pCambiada->m_pRegistro->m_nPosicion) == otra)
                TomaGuardados(*pCambiada, *pOtra->m_pRegistro);
        }
    }
}

// None of others may be there, even if a trigger would delete them with the record.
bool VCAltaSinAceptar::BorraPlurales(VCClientFicha &ficha, unsigned int nTransaccion)
{
    return RecorrePlurales(ficha, [&](VCClientFicha &plural, unsigned int nDir) {
        if (m_borradas.count(GetAlta(plural, nDir)))      // they point to one another: the server may refuse
            return true;
        const QString szMotivo = GetMotivoParaQuedar(plural, nDir);
        if (!szMotivo.isEmpty()) {
            VCMotivoFallo::Anota(eFichaConPlurales, szMotivo);
            return false;
        }
        // Notes the record before going deeper. If A and B point to each other, the inner call
        // finds A here and returns, instead of going round forever.
        m_borradas.insert(GetAlta(plural, nDir));
        // Locks first, then deletes from the bottom up: what points to the plural goes before the
        // plural itself.
        return plural.LockLeer(nDir, nTransaccion) && BorraPlurales(plural, nTransaccion) && plural.Eliminar(nTransaccion);
    });
}

// What a process has added at one go isn't taken apart: its invoice would stay without the line that belongs to the record.
bool VCAltaSinAceptar::ParteAlgunProceso() const
{
    const auto queda = [this](Alta const &alta) {
        auto const &[pSucursal, idTabla, nDir] = alta;   // the user may have deleted it himself
        // Only a clear answer that the record isn't there counts as gone. After a failed read it
        // counts as remaining, and the deletion is refused.
        return !m_borradas.count(alta) && VCClientFicha(pSucursal, idTabla).Lee(nDir).GetClase() != VCResultado::NoHay;
    };
    std::set<unsigned int> procesos;                      // with something deleted
    for (auto const &[alta, nProceso] : m_altas) {
        if (nProceso && m_borradas.count(alta))
            procesos.insert(nProceso);
    }
    // Example: process 5 has added an invoice and a line. If the line is in m_borradas and the
    // invoice is still there, the result is true. Additions with mark 0 don't belong together and
    // are never compared.
    return std::any_of(m_altas.begin(), m_altas.end(), [&](auto const &alta) { return procesos.count(alta.second) && queda(alta.first); });
}

// What others have changed since stays.
bool VCAltaSinAceptar::Repone(VCClientFicha const &cambiada, unsigned int nTransaccion)
{
    VCClientFicha ahora(cambiada);
    const unsigned int nDir = cambiada.m_pRegistro->m_nPosicion;
    if (!ahora.Leer(nDir))
        return true;
    // Reads again with the lock, so that the values compared below are the ones that Modificar()
    // will replace.
    if (!ahora.LockLeer(nDir, nTransaccion))
        return false;
    // The same record, but with the values from before the user's change.
    VCRegistro antes(*cambiada.m_pRegistro);
    antes.SetBuffer(cambiada.m_pRegistro->GetBufferViejo());
    for (int i = 0; i < NumeroCampos(cambiada.GetMapTabla()); i++) {
        QByteArray suyo, guardado;
        cambiada.m_pRegistro->GetCampoBuffer(i, suyo);
        ahora.m_pRegistro->GetCampoBuffer(i, guardado);
        // Example: the field had A and was saved with B. If the server still has B, it goes back
        // to A; if somebody has since stored C, C stays.
        if (cambiada.HaCambiado(i) && suyo == guardado)
            ahora.m_pRegistro->AtrapaCampoDeOtroRegistroMismaTabla(&antes, i);
    }
    // If no field was restored, there is nothing to write.
    return ahora.m_pRegistro->EsIgualAlViejo(ahora.m_pRegistro->GetBuffer()) || ahora.Modificar(nTransaccion);
}

bool VCAltaSinAceptar::Borra(VCClientFicha const &ficha, unsigned int nTransaccion)
{
    // Entries from an earlier attempt that failed would make BorraPlurales() pass over records
    // that are still there.
    m_borradas.clear();
    const auto borra = [&](VCClientFicha &suya, unsigned int nDir) {
        if (!suya.LockLeer(nDir, nTransaccion))
            return false;
        if (!m_altas.count(GetAlta(suya, nDir))) {        // accepted elsewhere
            VCMotivoFallo::Anota(eFichaConPlurales, TextoDeOtros());
            return false;
        }
        m_borradas.insert(GetAlta(suya, nDir));
        return BorraPlurales(suya, nTransaccion) && suya.Eliminar(nTransaccion);
    };
    VCClientFicha suya(ficha);
    const bool bBorradas = borra(suya, ficha.m_pRegistro->m_nPosicion) && std::all_of(m_conElla.begin(), m_conElla.end(), [&](auto const &otra) {
        return !otra.first->Leer(otra.second) || borra(*otra.first, otra.second);                // or it went with the record
    });
    // Must come after all deletions, because it compares m_altas with the complete m_borradas.
    if (bBorradas && ParteAlgunProceso()) {
        VCMotivoFallo::Anota(eFichaConPlurales, QCoreApplication::translate("VCAltaSinAceptar", "Un proceso la ha usado en otras fichas."));
        return false;
    }
    // Restoring comes last and stops at the first failure. When the result is false, earlier steps
    // have already been carried out under nTransaccion and aren't undone here; that is left to the
    // caller.
    return bBorradas
        && std::all_of(m_cambiadas.begin(), m_cambiadas.end(), [nTransaccion](auto const &pCambiada) { return Repone(*pCambiada, nTransaccion); });
}
