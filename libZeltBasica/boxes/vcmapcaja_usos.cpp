// Searches through all objects of the box, kind by kind and each kind by identifier.
#include "model/filaobjeto.h"
#include "model/vcfoundmapobjetos.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "model/vcmaperrorinfo.h"
#include "model/vcmapobjeto.h"
#include "usuarios.h"
#include "vcmapcaja.h"

// Calls f once for each entry of the box's object containers, with kinds in ascending order of
// their enum value. A kind for which GetSubcaja() gives null is skipped. The box is const, but f
// receives non-const pointers, and the OnChangeID methods below rely on that to change the
// objects.
template <typename F>
static void RecorreObjetos(VCMapCaja const &caja, F f)
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        if (VCMapCaja::Subcaja const *pObjetos = caja.GetSubcaja(EMITipoMapObjeto(nTipo))) {
            // The copy holds pointers, not objects. f may therefore alter the order of the
            // container during the loop, but it must not delete an object that is still to be
            // visited.
            const VCMapCaja::Subcaja objetos = *pObjetos;            // a copy: f may rename an object
            for (VCMapObjeto *pObjeto : objetos)
                f(pObjeto);
        }
    }
}

// Results are appended and the list is not cleared, so a caller can collect the users from several
// boxes in one list. The same holds for the GetObjetosQueLoUsan() variants.
void VCMapCaja::GetObjetosQueUsanElScript(QString const &szPath, QList<VCIdentificadorTotal> &usuarios) const
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        if (pObjeto->UsasElScript(szPath))
            usuarios.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()));
    });
}

void VCMapCaja::GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotal> &usuarios) const
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        if (pObjeto->UsasElObjeto(id))
            usuarios.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()));
    });
}

void VCMapCaja::GetObjetosQueLoUsan(VCMapObjeto const *pUsado, QList<VCIdentificadorTotal> &usuarios) const
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        if (pObjeto->UsasElObjeto(pUsado))
            usuarios.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()));
    });
}

void VCMapCaja::GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotalConUsos> &usuarios) const
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        // Created anew for each object, so that the uses of one don't carry over to the next.
        // Nothing here sets the identifier of the user, so UsasElObjeto() has to fill that in
        // along with the uses.
        VCIdentificadorTotalConUsos usos;
        if (pObjeto->UsasElObjeto(id, usos))
            usuarios.append(usos);
    });
}

void VCMapCaja::GetObjetosQueLoUsan(VCMapObjeto const *pUsado, QList<VCIdentificadorTotalConUsos> &usuarios) const
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        VCIdentificadorTotalConUsos usos;
        if (pObjeto->UsasElObjeto(pUsado, usos))
            usuarios.append(usos);
    });
}

// Tests each object of the registered boxes against the whole set in one pass, so an object that
// uses several of the identifiers is listed once for its box and not once for each use.
QList<VCIdentificadorTotal> GetObjetosQueUsanAlguno(QSet<VCIdentificadorTotal> const &usados)
{
    QList<VCIdentificadorTotal> usuarios;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        RecorreObjetos(*pCaja, [&](VCMapObjeto const *pObjeto) {
            if (UsaAlguno(pObjeto, usados))
                usuarios.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()));
        });
    }
    return usuarios;
}

// The caller takes over the VCMapErrorInfo objects in the list and has to delete them.
bool VCMapCaja::GetObjetosConErrores(QList<VCMapErrorInfo *> &errores)
{
    RecorreObjetos(*this, [&](VCMapObjeto *pObjeto) {
        // GetErrores() writes into an existing object, so one is allocated before it is known
        // whether there are errors. It goes into the list or is deleted at once.
        VCMapErrorInfo *pInfo = new VCMapErrorInfo(pObjeto->GetTipo(), pObjeto->GetIdentificador(), nullptr);
        if (pObjeto->GetErrores(pInfo))
            errores.append(pInfo);
        else
            delete pInfo;
    });
    // Judges the whole list, so entries that the caller had put there before the call count too.
    return !errores.isEmpty();
}

// Doesn't use RecorreObjetos(), because kinds with a physical order have to be searched in the
// order of their sublist and not by identifier.
void VCMapCaja::GetObjetosByContent(QString const &szTexto, VCFoundMapObjetos &hallados, Qt::CaseSensitivity eMayusculas) const
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        const auto eTipo = EMITipoMapObjeto(nTipo);
        // pLista is null for a kind without physical order and also for one whose sublist is
        // missing. Both cases fall through to the container sorted by identifier.
        if (Sublista const *pLista = VCMapObjeto::EsOrdenFisico(eTipo) ? GetSublista(eTipo) : nullptr) {
            for (VCMapObjeto const *pObjeto : *pLista)
                pObjeto->GetObjetosByContent(szTexto, hallados, eMayusculas);
        } else if (Subcaja const *pObjetos = GetSubcaja(eTipo)) {
            for (VCMapObjeto const *pObjeto : *pObjetos)
                pObjeto->GetObjetosByContent(szTexto, hallados, eMayusculas);
        }
    }
}

void VCMapCaja::GetAllObjetosByContent(QString const &szTexto, VCFoundMapObjetos &hallados, Qt::CaseSensitivity eMayusculas) const
{
    // This box comes first, so its hits precede those of the inherited boxes. The loop calls the
    // search for a single box and not this method, so only the boxes listed by
    // GetAllCajasHeredadas() are added.
    GetObjetosByContent(szTexto, hallados, eMayusculas);
    QList<VCMapCaja const *> cajas;
    GetAllCajasHeredadas(cajas);
    for (VCMapCaja const *pCaja : qAsConst(cajas))
        pCaja->GetObjetosByContent(szTexto, hallados, eMayusculas);
}

// --- Changed identifiers: every object updates its references ---

template <typename Cambia>
static bool CambiaObjetos(VCMapCaja const &caja, Cambia cambia)
{
    bool bCambia = false;
    // cambia() must stand on the left of the ||. The other way round, the first object that
    // changes would make the operator skip the call for the rest, and these would keep the old
    // identifier.
    RecorreObjetos(caja, [&](VCMapObjeto *pObjeto) { bCambia = cambia(pObjeto) || bCambia; });
    return bCambia;
}

bool VCMapCaja::OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &idAntes, VCIdentificadorRef const &idNuevo)
{
    const bool bCambia = CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDMapObjeto(eTipo, idAntes, idNuevo); });
    QString szCaja, szCajaNueva;
    VCIdentificadorPrimario idObjeto, idObjetoNuevo;
    idAntes.Partir(szCaja, idObjeto);
    idNuevo.Partir(szCajaNueva, idObjetoNuevo);
    // Entries of the project folder hold the identifier without the box, so both box parts are
    // compared first. In the box BASE, a change from BASE to BASE renames the entry, while one
    // from BASE to VENTAS only updates the references in the objects.
    if (szCaja == m_szID && szCajaNueva == m_szID)                  // not if the object moves to another box
        m_carpetaProyecto.OnChangeIDMapObjeto(eTipo, idObjeto, idObjetoNuevo);
    return bCambia;
}

bool VCMapCaja::OnChangeIDMapObjeto(VCMapObjeto *pCambiado, VCIdentificadorPrimario const &idNuevo)
{
    const bool bCambia = CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDMapObjeto(pCambiado, idNuevo); });
    // Only the box that directly contains the object has its entry to rename. The folder finds
    // that entry by the old identifier, so the object must still carry it at this point.
    if (pCambiado->GetParent() == this)
        m_carpetaProyecto.OnChangeIDMapObjeto(pCambiado->GetTipo(), pCambiado->GetIdentificador(), idNuevo);
    return bCambia;
}

// This method and the three after it only pass the change on to the objects and leave the project
// folder alone. They return true if at least one object reports a change.
bool VCMapCaja::OnChangeIDCampo(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDCampo(idAntes, idNuevo); });
}

bool VCMapCaja::OnChangeIDIndice(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDIndice(idAntes, idNuevo); });
}

bool VCMapCaja::OnChangeIDHistorico(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDHistorico(idAntes, idNuevo); });
}

bool VCMapCaja::OnChangeIDFuncionDll(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaObjetos(*this, [&](VCMapObjeto *pObjeto) { return pObjeto->OnChangeIDFuncionDll(idAntes, idNuevo); });
}
