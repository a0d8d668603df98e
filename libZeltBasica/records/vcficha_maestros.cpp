/*
 * Keeps one record object for each pointer field and keeps field and object in step. Objects are
 * created on first use and held in m_mapFichasMaestros; those listed in m_lstMaestrosExternos
 * belong to someone else and are neither deleted nor reset here. Values go from a master to the
 * fields with FichaMaestroToCampo() and back with CampoToFichaMaestro(), while
 * EsFichaMaestroDelCampo() tests whether both still agree. Indirect pointers are compared by index
 * keys that are computed from formulas. InducirMaestro() uses all this to link a field to a given
 * record.
 */
#include "vcficha.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vcformula.h"
#include "model/values/vcdato.h"
#include "records/vckeydirarray.h"
#include "records/clavesbusqueda.h"
#include "records/vcregistro.h"
#include <QScopedValueRollback>

using EEnlace = EMITipoCampoPuntero;

// --- Masters -----------------------------------------------------------------------------------------------------------

VCFicha *VCFicha::GetFichaMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCFicha *pMaestro = m_mapFichasMaestros.value(idCampo);
    // If no master can be created, nothing is inserted: the result is null and the next call tries
    // again. The other functions rely on the map holding no null for masters that it owns.
    if (!pMaestro && (pMaestro = CrearFichaMaestro(idCampo)))
        m_mapFichasMaestros.insert(idCampo, pMaestro);
    return pMaestro;
}

QList<VCIdentificadorPrimario> VCFicha::GetCamposConFichaMaestro() const
{
    QList<VCIdentificadorPrimario> campos = m_mapFichasMaestros.keys();
    for (VCIdentificadorPrimario const &idCampo : m_lstMaestrosExternos)
        campos.removeOne(idCampo);
    return campos;
}

void VCFicha::InitFichaMaestroExterna(VCIdentificadorPrimario const &idCampo, VCFicha *pFicha)
{
    // Deletes an owned predecessor, or takes an external one off the list, so that the list names
    // a field only once. pFicha has to outlive its entry in the map.
    ClearFichaMaestro(idCampo);
    m_mapFichasMaestros.insert(idCampo, pFicha);
    m_lstMaestrosExternos.append(idCampo);
}

void VCFicha::ClearFichaMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCFicha *pMaestro = m_mapFichasMaestros.take(idCampo);
    // removeOne() does two things: it takes the field off the list and tells whether the master
    // was external. Only an owned master is deleted.
    if (!m_lstMaestrosExternos.removeOne(idCampo))
        delete pMaestro;
}

void VCFicha::ClearAllFichasMaestros()
{
    // Works on a copy of the keys, because ClearFichaMaestro() removes entries from the map during
    // the loop.
    const QList<VCIdentificadorPrimario> campos = m_mapFichasMaestros.keys();
    for (VCIdentificadorPrimario const &idCampo : campos)
        ClearFichaMaestro(idCampo);
}

void VCFicha::InitFichaMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCFicha *pMaestro = m_lstMaestrosExternos.contains(idCampo) ? nullptr : m_mapFichasMaestros.value(idCampo);
    // A master that isn't stored is left as it is, unlike in InitAllFichasMaestros(), which resets
    // these too.
    if (pMaestro && pMaestro->GetDir())
        pMaestro->Init();
}

void VCFicha::InitAllFichasMaestros()
{
    for (auto it = m_mapFichasMaestros.cbegin(); it != m_mapFichasMaestros.cend(); ++it) {
        if (!m_lstMaestrosExternos.contains(it.key()))
            it.value()->Init();
    }
}

void VCFicha::CheckAllFichasMaestros()
{
    // Loops over a copy, because the comparison can evaluate formulas and create masters, which
    // changes the map.
    const auto maestros = m_mapFichasMaestros;
    for (auto it = maestros.cbegin(); it != maestros.cend(); ++it) {
        const int nCampo = GetNumeroCampo(it.key());
        // Keys that aren't fields of this table are skipped. Pointer types that
        // EsFichaMaestroDelCampo() doesn't compare give false, so their masters are reset each
        // time.
        if (nCampo >= 0 && !m_lstMaestrosExternos.contains(it.key()) && !EsFichaMaestroDelCampo(nCampo, it.value()))
            it.value()->Init();
    }
}

VCFicha *VCFicha::TicarMaestroOrInitContenidosMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCFicha *pMaestro = TicarMaestro(idCampo);
    if (!pMaestro)
        pMaestro = GetFichaMaestro(idCampo);
    // Stops at a master that is stored or already has its initial contents, so that a second call
    // doesn't overwrite values entered since the first.
    if (!pMaestro || !pMaestro->m_pRegistro || pMaestro->GetDir() || pMaestro->m_bContenidosIniciados)
        return pMaestro;
    pMaestro->InitContenidos();
    VCMapObjeto const *pCampo = GetMapCampo(GetNumeroCampo(idCampo));
    QString szCodigo;
    // An extension has the same code as the record it extends. It is set after InitContenidos(),
    // which could otherwise replace it.
    if (pCampo && GetTipoCampoPuntero(pCampo) == EEnlace::MaestroExtension && m_pRegistro->GetCampoCodigo(szCodigo))
        pMaestro->m_pRegistro->SetCampoCodigo(szCodigo);
    return pMaestro;
}

// --- Pointer fields and their masters ----------------------------------------------------------------------------------

// A sub-master is identified by its code and the masters above it. Returns the fields of this record
// that point to these masters, and the matching fields of the sub-master. False: pMaestro isn't a
// sub-master, or the fields don't match its index.
bool VCFicha::GetCamposSubMaestro(int nCampo, VCFicha const *pMaestro, QList<int> &propios, QList<int> &delMaestro) const
{
    VCMapObjeto const *pTabla = pMaestro->m_pRegistro->GetMapTabla();
    VCMapObjeto const *pCampo = GetMapCampo(nCampo), *pIndice = GetIndiceCodigo(pTabla);
    QList<VCIdentificadorPrimario> ascendientes;
    // The index of codes must have one part for each master above, in the same order, and a last
    // part for the code itself. With two ascendant fields it needs 3 parts: parts 0 and 1 are
    // matched to the fields, and part 2 is the code.
    if (GetTipoTabla(pTabla) != EMITipoTabla::SubMaestro || !pCampo || !pIndice || !GetIDCamposAscendientes(pCampo, ascendientes)
        || ascendientes.isEmpty() || ascendientes.size() + 1 != NumeroPartesIndice(pIndice))
        return false;
    for (int i = 0; i < ascendientes.size(); i++) {
        const int nPropio = GetNumeroCampo(ascendientes.at(i));
        const int nDelMaestro = pMaestro->GetNumeroCampo(GetCampoParte(GetParteIndice(pIndice, i)));
        // A pair is added whole or not at all, so that equal positions in both lists belong
        // together.
        if (nPropio >= 0 && nDelMaestro >= 0) {
            propios.append(nPropio);
            delMaestro.append(nDelMaestro);
        }
    }
    return true;
}

void VCFicha::CopiaEnFichaMaestro(int nCampo, VCFicha const *pFicha)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    VCFicha *pMaestro = pCampo ? GetFichaMaestro(pCampo->GetIdentificador()) : nullptr;
    // pFicha can be the field's own master, which needs no copy.
    if (pMaestro && pMaestro != pFicha)
        pMaestro->CopyFrom(pFicha);
}

// pFicha must not be null. If its table has no code, the field keeps its value, but the master's
// contents are still copied.
void VCFicha::SetMaestro(int nCampo, VCFicha *pFicha)
{
    FichaMaestroToCampo(nCampo, pFicha);
    CopiaEnFichaMaestro(nCampo, pFicha);
}

void VCFicha::RenuevaMaestro(int nCampo, VCFicha *pFicha)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (pCampo && GetTipoCampoPuntero(pCampo) == EEnlace::Maestro && !EsFichaMaestroDelCampo(nCampo, pFicha)) {
        // While this is set, OnChangeCampo() still updates formulas and indirect pointers, but
        // leaves the other dependent fields alone. Without it, a mere change of the master's code
        // would reset values that the user has entered.
        const QScopedValueRollback mismo(m_bMismoMaestro, true);
        FichaMaestroToCampo(nCampo, pFicha);
    }
    CopiaEnFichaMaestro(nCampo, pFicha);
}

void VCFicha::FichaMaestroToCampo(int nCampo)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (VCFicha *pMaestro = pCampo ? GetFichaMaestro(pCampo->GetIdentificador()) : nullptr)
        FichaMaestroToCampo(nCampo, pMaestro);
}

void VCFicha::FichaMaestroToCampo(int nCampo, VCFicha *pMaestro)
{
    VCDato codigo;
    if (!pMaestro->m_pRegistro->GetCampoCodigo(codigo))
        return;
    QList<int> propios, delMaestro;
    GetCamposSubMaestro(nCampo, pMaestro, propios, delMaestro);
    // The fields for the masters above go first: changing one can clear the pointers that depend
    // on it, so the code has to be written last. If field 5 points to a sub-master below the
    // masters in fields 2 and 3, the order is 2, 3, 5. For masters of other kinds the lists are
    // empty and only the code is set.
    for (int i = 0; i < propios.size(); i++) {
        VCDato dato, actual;
        pMaestro->GetCampo(delMaestro.at(i), dato);
        GetCampo(propios.at(i), actual);
        // Setting a field sets off updates of its dependents, so equal values are not written
        // again.
        if (dato != actual)
            SetCampo(propios.at(i), dato);
    }
    SetCampo(nCampo, codigo);
}

void VCFicha::CampoToFichaMaestro(int nCampo)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    VCFicha *pMaestro = pCampo ? GetFichaMaestro(pCampo->GetIdentificador()) : nullptr;
    if (!pMaestro)
        return;
    VCDato dato;
    GetCampo(nCampo, dato);
    // Writes straight to the master's VCRegistro, so OnChangeCampo() isn't called for the master
    // and its dependent fields stay as they are.
    pMaestro->m_pRegistro->SetCampoCodigo(dato);
    QList<int> propios, delMaestro;
    GetCamposSubMaestro(nCampo, pMaestro, propios, delMaestro);
    for (int i = 0; i < propios.size(); i++) {
        GetCampo(propios.at(i), dato);
        pMaestro->m_pRegistro->SetCampo(delMaestro.at(i), dato);
    }
}

// Compares contents, not addresses, in a way that depends on the type of pointer. If pMaestro is
// null, the field's own master is tested, and created if missing.
bool VCFicha::EsFichaMaestroDelCampo(int nCampo, VCFicha *pMaestro)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pMaestro && pCampo)
        pMaestro = GetFichaMaestro(pCampo->GetIdentificador());
    if (!pMaestro || !pCampo)
        return false;
    VCDato suyo, propio;
    QByteArray clave;
    switch (GetTipoCampoPuntero(pCampo)) {
    case EEnlace::Maestro: {
        GetCampo(nCampo, propio);
        if (!pMaestro->m_pRegistro->GetCampoCodigo(suyo) || suyo != propio)
            return false;
        // The code of a sub-master identifies it only together with the masters above: code 7
        // under master 1 isn't code 7 under master 2.
        QList<int> propios, delMaestro;
        GetCamposSubMaestro(nCampo, pMaestro, propios, delMaestro);
        for (int i = 0; i < propios.size(); i++) {
            GetCampo(propios.at(i), propio);
            pMaestro->GetCampo(delMaestro.at(i), suyo);
            if (suyo != propio)
                return false;
        }
        return true;
    }
    case EEnlace::IndirectoReal:
        // This type keeps the search key in the field itself; the virtual type below has to
        // compute it anew from the formulas.
        GetCampoBuffer(nCampo, clave);
        return ApuntaAlMismoRegistro(nCampo, pMaestro, clave);
    case EEnlace::IndirectoVirtual:
        return CalcularCampoPunteroIndirecto(nCampo, clave) && ApuntaAlMismoRegistro(nCampo, pMaestro, clave);
    case EEnlace::MaestroExtension: {
        const int nCodigo = GetNumeroCampoCodigo(m_pRegistro->GetMapTabla());
        if (nCodigo < 0 || !pMaestro->m_pRegistro->GetCampoCodigo(suyo))
            return false;
        GetCampo(nCodigo, propio);
        if (suyo != propio && GetDir())                      // a stored extension keeps the old code until the new one is stored
            m_pRegistro->GetOldCampo(nCodigo, propio);
        return suyo == propio;
    }
    default:
        return false;
    }
}

// True if the key finds this master. Keys that may be equal end with the record number, which a search key doesn't have.
bool VCFicha::ApuntaAlMismoRegistro(int nCampo, VCFicha *pMaestro, QByteArray const &clave)
{
    VCMapObjeto const *pTabla = pMaestro->m_pRegistro->GetMapTabla();
    // The key belongs to an index of the master's table, so the master's own keys for that index
    // are computed and compared with it.
    const int nIndice = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, GetIDIndicePunteroIndirectoCampo(GetMapCampo(nCampo)));
    if (nIndice < 0 || !pMaestro->m_pRegistro->CalcularClaves(nIndice))
        return false;
    const EMITipoIndice eTipo = GetTipoIndice(pTabla, nIndice);
    const bool bConPosicion = eTipo == EMITipoIndice::AceptaRepetidas || eTipo == EMITipoIndice::MultiplesClaves;
    // Compares only as many bytes as both keys have. If the master's key has 14 bytes including
    // the record number, at most 10 count; a search key of 6 bytes is compared over 6. An empty
    // key, which PonPunteroIndirecto() stores when none can be computed, gives 0 and so matches no
    // master.
    const int nBytes = qMin(clave.size(), pMaestro->GetKeylen(nIndice) - (bConPosicion ? 4 : 0));
    return nBytes > 0 && memcmp(clave.constData(), pMaestro->m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData(), size_t(nBytes)) == 0;
}

bool VCFicha::HaCambiadoFichaMaestro(int nCampo)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo)
        return false;
    switch (GetTipoCampoPuntero(pCampo)) {
    case EEnlace::Maestro: {
        if (HaCambiado(nCampo))
            return true;
        VCFicha const *pMaestro = GetFichaMaestro(pCampo->GetIdentificador());
        QList<VCIdentificadorPrimario> ascendientes;
        // A sub-master is also another one if a field for a master above it has changed, even when
        // its code is the same.
        return pMaestro && GetTipoTabla(pMaestro->m_pRegistro->GetMapTabla()) == EMITipoTabla::SubMaestro
            && GetIDCamposAscendientes(pCampo, ascendientes)
            && std::any_of(ascendientes.begin(), ascendientes.end(), [this](auto const &id) { return HaCambiado(GetNumeroCampo(id)); });
    }
    case EEnlace::IndirectoReal: return HaCambiado(nCampo);
    case EEnlace::IndirectoVirtual:
    case EEnlace::SingularPorPosicion:
    case EEnlace::SingularPorIndice:
    // These types are reported as changed without any comparison. As a result VuelveALoGuardado()
    // doesn't restore a dependent field that is determined by one of them.
    case EEnlace::Hermano: return true;
    case EEnlace::MaestroExtension: return HaCambiadoCampoCodigo();
    default: return false;
    }
}

void VCFicha::ClearCamposAscendientesSubmaestro(int nCampo)
{
    // At most as many steps as there are fields, in case the chain has a loop.
    for (int n = NumeroCampos(m_pRegistro->GetMapTabla()); n > 0; n--) {
        VCMapObjeto const *pCampo = GetMapCampo(nCampo);
        // Climbs from parent to parent. If field 5 has parent 3 and that has parent 2, fields 3
        // and 2 are cleared, and the loop ends at -1. The starting field isn't cleared here, but
        // OnChangeCampo() can do it if m_bLimpiarPunterosHijos is set.
        nCampo = pCampo && !GetIDCampoPadre(pCampo).IsEmpty() ? GetNumeroCampo(GetIDCampoPadre(pCampo)) : -1;
        if (nCampo < 0)
            return;
        m_pRegistro->ClearCampo(nCampo);
        OnChangeCampo(nCampo);
    }
}

void VCFicha::ClearCamposAscendientesSubmaestro(VCIdentificadorPrimario const &idCampo)
{
    ClearCamposAscendientesSubmaestro(GetNumeroCampo(idCampo));
}

// --- Indirect pointers -------------------------------------------------------------------------------------------------

VCMapObjeto const *VCFicha::GetIndicePuntero(int nCampo)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    VCFicha const *pMaestro = pCampo ? GetFichaMaestro(pCampo->GetIdentificador()) : nullptr;
    // The index is looked up in the table of the master's record, so asking for it can create the
    // master.
    return pMaestro ? pMaestro->m_pRegistro->GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, GetIDIndicePunteroIndirectoCampo(pCampo)) : nullptr;
}

bool VCFicha::CalcularCampoPunteroIndirecto(int nCampo, QByteArray &clave)
{
    VCMapObjeto const *pIndice = GetIndicePuntero(nCampo);
    if (!pIndice)
        return false;
    VCListaFormulas const &formulas = GetFormulasDeResolucionCampo(GetMapCampo(nCampo));
    QList<VCDato> valores;
    // Each formula gives the value for one part of the index, in order; surplus formulas are
    // ignored. Three formulas and two searchable parts give two values.
    for (int i = 0; i < qMin(formulas.size(), PartesRealesParaBuscarIndice(pIndice)); i++)
        valores.append(Calcula(formulas.at(i)));
    return CalcularBufferClave(pIndice->GetObjetoPadre(), pIndice->GetIdentificador(), valores, clave, eBusParcial) != unsigned(-1);
}

// --- Finding the field that points to a record -------------------------------------------------------------------------

bool VCFicha::InducirMaestro(VCFicha *pOtra)
{
    VCMapObjeto const *pTabla = pOtra->m_pRegistro->GetMapTabla();
    const VCIdentificadorRef idTabla = pTabla->GetFullID();
    const bool bEsExtension = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension;
    for (int i = 0; VCMapObjeto const *pCampo = GetMapCampo(i); i++) {
        const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
        if (eEnlace == EEnlace::Ninguno || eEnlace == EEnlace::Estatica)
            continue;
        // pOtra itself, the record that it extends, or its extension record.
        const VCIdentificadorRef idEnlazada = GetIDTablaEnlazada(pCampo);
        VCFicha *pCandidata = nullptr;
        if (idEnlazada == idTabla) {
            pCandidata = pOtra;
        } else if (VCMapObjeto const *pEnlazada = GetMapTablaEnlazada(pCampo)) {
            // pOtra is an extension and the field points to the table that it extends: takes the
            // extended record, through the field "ID" of pOtra.
            if (bEsExtension && idEnlazada == GetIDTablaDatosPadre(pTabla))
                pCandidata = pOtra->TicarMaestro(VCIdentificadorPrimario("ID"));
            // The opposite case: the field points to an extension table of pOtra's table. The
            // candidate can then be a record that isn't stored yet.
            if (!pCandidata && GetTipoTabla(pEnlazada) == EMITipoTabla::MaestroExtension && GetIDTablaDatosPadre(pEnlazada) == idTabla)
                pCandidata = pOtra->GetFichaExtensionParaTablaExtension(idEnlazada);
        }
        if (!pCandidata)
            continue;
        VCFicha const *pActual = TicarMaestro(pCampo->GetIdentificador());
        // Both records are from the same table, so equal record numbers mean the same record. If
        // the field already points to record 12 and the candidate is 12, SetMaestro() is skipped
        // and the dependent fields keep their values.
        if (!pActual || (pActual != pCandidata && pActual->GetDir() != pCandidata->GetDir()))
            SetMaestro(i, pCandidata);
        // Ends at the first field with a candidate, even if nothing had to be changed; later
        // fields that would also suit are not touched.
        return true;
    }
    return false;
}
