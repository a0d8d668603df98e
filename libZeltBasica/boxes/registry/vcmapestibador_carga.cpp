/*
 * Reads boxes from local files or from a server, and finds the boxes that they inherit from. Each
 * read goes through CargaCaja, which fetches the bytes, has CargaImagen turn them into contents,
 * and then sets the lock's user and the site. The functions that return a pointer first look in
 * the registry, and register what they had to read. Inheritance is resolved by recursion:
 * ResuelveHerencia calls Rastrea for each inherited ID, Rastrea tries sites through AbreEnSitio,
 * and that resolves the box it found in the same way. The set of finished boxes is passed along so
 * that the recursion ends.
 */
#include "ficheros.h"
#include "flujo.h"
#include "model/vcgestormensajes.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "vcmapestibador.h"
#include <QFile>
#include <QScopedValueRollback>
#include <memory>

static std::unique_ptr<VCMapCaja> CreaCaja(VCMapCaja::ECajaTipo eTipo)
{
    // Every type other than CajaDatos gives an application box.
    if (eTipo == VCMapCaja::CajaDatos)
        return std::make_unique<VCMapCajaDatos>();
    return std::make_unique<VCMapCajaAplicacion>();
}

// --- One box ----------------------------------------------------------------------------------------------------------------

static bool LeeFicheroCaja(VCSitio const *pSitio, QString const &szID, QByteArray &baImagen)
{
    // The ID is appended to the site's folder to form the path, so only a plain file name is
    // accepted.
    if (!pSitio->TieneCarpeta() || !EsNombrePlano(szID))
        return false;
    QString szPath;
    pSitio->GetPathLocal(szPath);
    QFile fichero(szPath + szID);
    if (!fichero.open(QIODevice::ReadOnly))
        return false;
    baImagen = fichero.readAll();
    return true;
}

static bool LeeImagen(QByteArray const &baImagen, VCMapCaja *pCaja)
{
    VCFlujo flujo(baImagen);
    return pCaja->LoadBinary(flujo);
}

static bool TieneObjetos(VCMapCaja const *pCaja)
{
    for (int i = 0; i < NumeroTiposMapObjeto; i++)
        if (pCaja->GetNumeroObjetos(EMITipoMapObjeto(i)) > 0)
            return true;
    return false;
}

// Reads a box from its saved data. If the box is in use, first reads the data into a temporary box: damaged
// data must not destroy the contents of the box.
bool VCMapEstibador::CargaImagen(QByteArray const &baImagen, VCMapCaja *pCaja)
{
    // The direct read is for a box with nothing to lose: no changes, no objects and not
    // registered. It sends no signals.
    if (!pCaja->IsModified() && !TieneObjetos(pCaja) && !GetAllCajas().contains(pCaja))
        return LeeImagen(baImagen, pCaja);
    // The trial box has the same type as pCaja and is deleted at the end of this condition. The
    // data is therefore read twice, and pCaja is untouched if the first read fails.
    if (!LeeImagen(baImagen, CreaCaja(pCaja->m_eTipoCaja).get()))
        return false;
    // Receivers must let go of the box's objects here, as the read replaces them. The second
    // signal follows even if the read fails, so the two come in pairs.
    emit signalAntesReleerCaja(pCaja);
    const bool bLeida = LeeImagen(baImagen, pCaja);
    emit signalCajaReleida(pCaja);
    return bLeida;
}

bool VCMapEstibador::CargaCaja(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCaja *pCaja, VCProgressModalDialog *pProgreso)
{
    if (!pSitio)
        return false;
    if (pProgreso) {
        pProgreso->setDescripcion((pCaja->m_eTipoCaja == VCMapCaja::CajaDatos ? tr("Cargando proyecto de datos: %1")
                                                                              : tr("Cargando proyecto de aplicación: %1")).arg(szNombre));
        pProgreso->setValue(0);
    }
    QByteArray baImagen;
    QString szUsuarioBloqueo;
    // For a local file the user stays empty. A failure here returns without a message of its own,
    // unlike damaged data below.
    if (!(pSitio->EsLocal() ? LeeFicheroCaja(pSitio, szID, baImagen) : RecibeCaja(pSitio, szID, baImagen, szUsuarioBloqueo, pProgreso)))
        return false;
    if (!CargaImagen(baImagen, pCaja)) {
        // Names the box by its ID, because several callers, such as Recarga and LeeGuardada, pass
        // an empty name.
        SendMensajeError(tr("No se puede leer el proyecto %1: está dañado o es de otra versión").arg(szID), VCGestorMensajes::Aviso);
        return false;
    }
    // The user and the site are set only after a successful read, so a failed load leaves the old
    // ones in place.
    pCaja->SetUsuarioBloqueo(szUsuarioBloqueo);
    pCaja->m_pSitio = pSitio;
    return true;
}

// Fills the caller's own box, which is neither looked up in the registry nor added to it. The
// overload that returns a pointer does both.
bool VCMapEstibador::LoadCajaDatosSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCajaDatos *pCaja, VCProgressModalDialog *pProgreso)
{
    return CargaCaja(pSitio, szID, szNombre, pCaja, pProgreso);
}

bool VCMapEstibador::LoadCajaAplicacionSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCajaAplicacion *pCaja, VCProgressModalDialog *pProgreso)
{
    return CargaCaja(pSitio, szID, szNombre, pCaja, pProgreso);
}

VCMapCajaDatos *VCMapEstibador::LoadCajaDatosSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    // A registered box is returned as it is, with any unsaved changes and whatever its site:
    // pSitio matters only if the box must be read.
    if (VCMapCajaDatos *pCaja = GetCajaDatos(szID))
        return pCaja;
    auto pCaja = std::make_unique<VCMapCajaDatos>();
    if (!CargaCaja(pSitio, szID, szNombre, pCaja.get(), pProgreso))
        return nullptr;
    // Registered only once it has been read; after a failure the unique_ptr deletes the box and
    // the registry never sees it. It is released afterwards so that it isn't deleted on return.
    Registra(pCaja.get());
    return pCaja.release();
}

VCMapCajaAplicacion *VCMapEstibador::LoadCajaAplicacionSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    if (VCMapCajaAplicacion *pCaja = GetCajaAplicacion(szID))
        return pCaja;
    auto pCaja = std::make_unique<VCMapCajaAplicacion>();
    if (!CargaCaja(pSitio, szID, szNombre, pCaja.get(), pProgreso))
        return nullptr;
    Registra(pCaja.get());
    return pCaja.release();
}

// Reads the saved state into a separate box that belongs to the caller, even if the same ID is
// open with changes. Returns null if it can't be read.
std::unique_ptr<VCMapCaja> VCMapEstibador::LeeGuardada(VCSitio const *pSitio, QString const &szID)
{
    if (VCMapCaja::GetTipoCajaFromID(szID) == VCMapCaja::CajaDatos) {
        auto pCaja = std::make_unique<VCMapCajaDatos>();
        if (LoadCajaDatosSinHerencia(pSitio, szID, QString(), pCaja.get(), nullptr))
            return pCaja;
    } else {
        auto pCaja = std::make_unique<VCMapCajaAplicacion>();
        if (LoadCajaAplicacionSinHerencia(pSitio, szID, QString(), pCaja.get(), nullptr))
            return pCaja;
    }
    return nullptr;
}

// Refuses a site on a server. pSitio must not be null here, as it is used before CargaCaja tests
// it.
bool VCMapEstibador::LoadCajaDatosSinHerenciaFromDiscoSinGuardar(VCSitio const *pSitio, QString const &szID, VCMapCajaDatos *pCaja)
{
    return pSitio->EsLocal() && CargaCaja(pSitio, szID, QString(), pCaja, nullptr);
}

bool VCMapEstibador::LoadCajaAplicacionSinHerenciaFromDiscoSinGuardar(VCSitio const *pSitio, QString const &szID, VCMapCajaAplicacion *pCaja)
{
    return pSitio->EsLocal() && CargaCaja(pSitio, szID, QString(), pCaja, nullptr);
}

// --- With its inherited boxes -------------------------------------------------------------------------------------------------

VCMapCajaDatos *VCMapEstibador::LoadCajaDatos(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    VCMapCajaDatos *pCaja = LoadCajaDatosSinHerencia(pSitio, szID, szNombre, pProgreso);
    if (pCaja) {
        // Also runs for a box that was already registered, so its inheritance is resolved again on
        // each call. DerivaHistoricos follows once the inherited boxes are in place.
        LoadCajasHeredadas(pCaja, pProgreso);
        DerivaHistoricos(pCaja);
    }
    return pCaja;
}

VCMapCajaAplicacion *VCMapEstibador::LoadCajaAplicacion(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    VCMapCajaAplicacion *pCaja = LoadCajaAplicacionSinHerencia(pSitio, szID, szNombre, pProgreso);
    if (pCaja)
        LoadCajasHeredadas(pCaja, pProgreso);
    return pCaja;
}

void VCMapEstibador::LoadCajasHeredadas(VCMapCaja *pCaja, VCProgressModalDialog *pProgreso)
{
    Hechas hechas;
    ResuelveHerencia(pCaja, pProgreso, hechas);
}

// Loads the boxes that pCaja inherits from, and theirs in turn. hechas: boxes that are already
// done, as the inheritance may contain cycles.
void VCMapEstibador::ResuelveHerencia(VCMapCaja *pCaja, VCProgressModalDialog *pProgreso, Hechas &hechas)
{
    if (hechas.contains(pCaja))
        return;
    // Inserted before the recursion, not after it. If registered boxes A and B inherit from each
    // other, resolving A opens B, and resolving B finds A in the set and takes it without going
    // deeper.
    hechas.insert(pCaja);
    QList<VCMapCaja *> heredadas;
    // A box that isn't found is added as null, so position i of the result still belongs to ID i.
    // A missing name gives an empty string, because value accepts an index past the end.
    for (int i = 0; i < pCaja->m_aIDCajasHeredadas.size(); i++)
        heredadas.append(Rastrea(pCaja->m_pSitio, pCaja->m_aIDCajasHeredadas.at(i), pCaja->m_aNombresCajasHeredadas.value(i), pProgreso, hechas));
    // Assigned in one step at the end: during the recursion the box keeps its previous list, not a
    // partial one.
    pCaja->m_aCajasHeredadas = heredadas;
}

VCMapCaja *VCMapEstibador::AbreEnSitio(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas)
{
    VCMapCaja *pCaja = nullptr;
    if (VCMapCaja::GetTipoCajaFromID(szID) == VCMapCaja::CajaDatos)
        pCaja = LoadCajaDatosSinHerencia(pSitio, szID, szNombre, pProgreso);
    else
        pCaja = LoadCajaAplicacionSinHerencia(pSitio, szID, szNombre, pProgreso);
    // A box already in the set may still be in the middle of its own resolution further up the
    // recursion, so it is returned without being touched.
    if (pCaja && !hechas.contains(pCaja)) {
        ResuelveHerencia(pCaja, pProgreso, hechas);
        DerivaHistoricos(pCaja);
    }
    return pCaja;
}

// Tries pSitio and then only local shared sites, and gives no message if the box isn't found. The
// boxes that it inherits from are still searched for with Rastrea, on all shared sites.
VCMapCaja *VCMapEstibador::RastreaCercanos(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas)
{
    if (VCMapCaja *pCaja = AbreEnSitio(pSitio, szID, szNombre, pProgreso, hechas))
        return pCaja;
    const QList<VCSitio *> sitios = m_sitios;
    for (VCSitio const *pOtro : sitios)
        if (pOtro != pSitio && pOtro->EsLocal() && pOtro->EsCompartida())
            if (VCMapCaja *pCaja = AbreEnSitio(pOtro, szID, szNombre, pProgreso, hechas))
                return pCaja;
    return nullptr;
}

// Looks for an inherited box in pSitio, then in shared solutions: first those on the same server, then local ones,
// then those on other servers. An installed or imported solution has its boxes in several places, and the
// application will use those on its own server.
VCMapCaja *VCMapEstibador::Rastrea(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas)
{
    if (VCMapCaja *pCaja = AbreEnSitio(pSitio, szID, szNombre, pProgreso, hechas))
        return pCaja;
    // With pSitio on server S, sites on T, local and on S get 2, 1 and 0, so they are tried as S,
    // local, T. The local test comes first, so a local site's server name is never compared. If
    // pSitio is null, every server site gets 2. The stable sort keeps the order of m_sitios among
    // equals.
    const auto lejania = [pSitio](VCSitio const *p) { return p->EsLocal() ? 1 : pSitio && p->m_szServidor == pSitio->m_szServidor ? 0 : 2; };
    QList<VCSitio *> sitios = m_sitios;
    std::stable_sort(sitios.begin(), sitios.end(), [&](VCSitio const *a, VCSitio const *b) { return lejania(a) < lejania(b); });
    for (VCSitio const *pOtro : qAsConst(sitios))
        if (pOtro != pSitio && pOtro->EsCompartida())
            if (VCMapCaja *pCaja = AbreEnSitio(pOtro, szID, szNombre, pProgreso, hechas))
                return pCaja;
    GetGestorMensajes()->Send(tr("No se localiza el proyecto heredado") + QLatin1String(": ") + szID + QLatin1String("\n\n")
                                  + tr("Revise el check Compartido de las soluciones compartidas"),
                              tr("Error"), VCGestorMensajes::Informacion, 0);
    return nullptr;
}

VCMapCaja *VCMapEstibador::LoadCajaConRastreo(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    // The set is valid for one search only; a kept one would stop later calls from resolving the
    // same boxes again.
    Hechas hechas;
    return Rastrea(pSitio, szID, szNombre, pProgreso, hechas);
}

VCMapCaja *VCMapEstibador::LoadCajaDelSitioOrSusShared(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso)
{
    Hechas hechas;
    return RastreaCercanos(pSitio, szID, szNombre, pProgreso, hechas);
}

// --- Reloading, and new boxes -------------------------------------------------------------------------------------------------

void VCMapEstibador::Recarga(VCSitio const *pSitio, VCMapCaja *pCaja)
{
    // The box counts as locked until this function returns, by whichever path, and then gets its
    // earlier value back.
    const QScopedValueRollback<bool> bloqueada(pCaja->m_bBloqueada, true);
    // A successful read discards the changes in memory, so the box then counts as unmodified.
    // After a failure that mark isn't changed here.
    if (CargaCaja(pSitio, pCaja->m_szID, QString(), pCaja, nullptr)) {
        RehazHistoricos(pCaja);
        pCaja->SetUnModified();
    }
}

void VCMapEstibador::ReloadCajaDatos(VCSitio const *pSitio, VCMapCajaDatos *pCaja)
{
    Recarga(pSitio, pCaja);
}

void VCMapEstibador::ReloadCajaAplicacion(VCSitio const *pSitio, VCMapCajaAplicacion *pCaja)
{
    Recarga(pSitio, pCaja);
}

void VCMapEstibador::ReloadCaja(VCMapCaja *pCaja)
{
    Recarga(pCaja->m_pSitio, pCaja);
    // Recarga reads the IDs of the inherited boxes but doesn't look for the boxes. RehazHistoricos
    // therefore runs again once they are resolved.
    LoadCajasHeredadas(pCaja, nullptr);
    RehazHistoricos(pCaja);
}

template <typename Caja>
static Caja *NuevaCaja(VCSitio const *pSitio)
{
    auto *pCaja = new Caja;
    // A new box starts out marked as locked without a call to BloquearCaja, so no server is asked.
    pCaja->m_bBloqueada = true;
    pCaja->AddIdiomasDefault();
    pCaja->m_pSitio = pSitio;
    return pCaja;
}

VCMapCajaDatos *VCMapEstibador::NewCajaDatos(VCSitio const *pSitio)
{
    auto *pCaja = NuevaCaja<VCMapCajaDatos>(pSitio);
    Registra(pCaja);
    return pCaja;
}

VCMapCajaAplicacion *VCMapEstibador::NewCajaAplicacion(VCSitio const *pSitio)
{
    auto *pCaja = NuevaCaja<VCMapCajaAplicacion>(pSitio);
    Registra(pCaja);
    return pCaja;
}
