// Masters of a record, and the lists of its plural links.
#include "vcfichadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "records/vckeydirarray.h"
#include "records/clavesbusqueda.h"
#include "records/codecscampo.h"
#include "records/vcreglasregistro.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcaccesodatos.h"
#include "vccalculadordatos.h"
#include "vcentornodatos.h"

using EEnlace = EMITipoCampoPuntero;

// Gives null for an unknown field, for a field that isn't a pointer, for a pointer to a static
// table and for a linked table that the box doesn't have. The master is only created here; Tica()
// looks for its content.
VCFicha *VCFichaDatos::CrearFichaMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCMapObjeto const *pCampo = GetCampoByIDPrimario(GetMapTabla(), idCampo);
    if (!pCampo || GetTipoCampoPuntero(pCampo) == EEnlace::Ninguno || GetTipoCampoPuntero(pCampo) == EEnlace::Estatica
        || !m_pDatos->GetMapTabla(GetIDTablaEnlazada(pCampo)))
        return nullptr;
    return m_pEntorno->CreaFicha(GetIDTablaEnlazada(pCampo));
}

// --- Reading the master ------------------------------------------------------------------------------------------------

bool VCFichaDatos::LeeComo(unsigned int nPosicion, unsigned int const *pnTransaccion)
{
    // Position 0 returns false at once and leaves this record as it was. Callers must therefore go
    // by the result and not by the content of the master.
    return nPosicion && (pnTransaccion ? LockLeer(nPosicion, *pnTransaccion) : Leer(nPosicion));
}

VCFicha *VCFichaDatos::TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo)
{
    return Tica(idCampo, nModo, nullptr);
}

VCFicha *VCFichaDatos::LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion)
{
    // With nModo 0 the exact master is locked, and TicaDirecto() doesn't write anything back to
    // the pointer field.
    return Tica(idCampo, 0, &nTransaccion);
}

// Copies the new code of a record to its extension record, and keeps other changes of the extension record.
static void SigueCodigo(VCRegistro &extension, VCRegistro const &extendida)
{
    VCDato codigo;
    VCRegistro guardada(extension.GetMapTabla());
    // The new code goes into a copy of the extension's old buffer and not into the current one, so
    // the current changes aren't touched before PonSobre() combines both. If the extended record
    // has no code, the old buffer is passed on unchanged.
    guardada.SetBuffer(extension.GetBufferViejo());
    if (extendida.GetCampoCodigo(codigo))
        guardada.SetCampoCodigo(codigo);
    extension.PonSobre(guardada.GetBuffer());
}

// With a transaction the master is always read again, because it must be locked.
VCFicha *VCFichaDatos::Tica(VCIdentificadorPrimario const &idCampo, int nModo, unsigned int const *pnTransaccion)
{
    if (!m_pRegistro)
        return nullptr;
    auto *pMaestro = static_cast<VCFichaDatos *>(GetFichaMaestro(idCampo));
    const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    // Without a master the result is null. A master without a record is returned as it is, since
    // nothing can be read into it.
    if (!pMaestro || !pMaestro->m_pRegistro || nCampo < 0)
        return pMaestro;
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    // Saves a new search if the master already belongs to the current value of the field. With a
    // transaction it's false, so that the master gets read and locked.
    const auto yaLoTiene = [&] { return !pnTransaccion && EsFichaMaestroDelCampo(nCampo, pMaestro); };
    switch (eEnlace) {
    case EEnlace::Maestro:
        return TicaDirecto(nCampo, pMaestro, nModo, pnTransaccion);
    case EEnlace::IndirectoReal:
    case EEnlace::IndirectoVirtual: {
        QByteArray clave;
        // Tested before yaLoTiene(), so that an emptied field gives no master, whatever the master
        // object still holds.
        if (eEnlace == EEnlace::IndirectoReal && IsEmpty(nCampo))
            return nullptr;
        if (yaLoTiene())
            return pMaestro;
        // A real indirect pointer stores the key in the field, while the key of a virtual one has
        // to be calculated from the record and may not exist.
        if (eEnlace == EEnlace::IndirectoReal)
            GetCampoBuffer(nCampo, clave);
        else if (!CalcularCampoPunteroIndirecto(nCampo, clave))
            return nullptr;
        return TicaPorClave(nCampo, pMaestro, clave, pnTransaccion);
    }
    case EEnlace::SingularPorPosicion:
        // Singular links have no shortcut through yaLoTiene(): their target is searched again on
        // each call, as it depends on the plural list and on formulas.
        return pMaestro->LeeComo(BuscaPunteroSingularPluralPosicion(nCampo), pnTransaccion) ? pMaestro : nullptr;
    case EEnlace::SingularPorIndice:
        return pMaestro->LeeComo(BuscaPunteroSingularPluralIndice(nCampo), pnTransaccion) ? pMaestro : nullptr;
    case EEnlace::Hermano:
        return TicaHermano(nCampo, pMaestro, pnTransaccion);
    case EEnlace::MaestroExtension: {
        if (yaLoTiene())
            return pMaestro;
        VCMapObjeto const *pIndice = GetIndiceCodigo(pMaestro->GetMapTabla());
        char const *pClave = pIndice ? GetClaveCodigo() : nullptr;
        // The extension record is searched with this record's code key. Only the pointer is
        // passed, so the key must be at least as long as the code key of the master's table.
        const bool bCabe = pClave && GetKeylenCodigo() >= pMaestro->GetKeylenCodigo();
        const unsigned int nPosicion = bCabe ? pMaestro->m_pDatos->BusKey(pMaestro->m_idTabla, pIndice->GetIdentificador(), pClave) : 0;
        // A master that is already on the right record isn't read again unless it must be locked,
        // because reading would discard its unsaved changes. In that case only its code is brought
        // up to date.
        if (!nPosicion || nPosicion != pMaestro->GetDir() || pnTransaccion)
            return pMaestro->LeeComo(nPosicion, pnTransaccion) ? pMaestro : nullptr;
        SigueCodigo(*pMaestro->m_pRegistro, *m_pRegistro);
        return pMaestro;
    }
    default:
        return pMaestro;                                  // set by InitFichaMaestroExterna()
    }
}

VCFicha *VCFichaDatos::TicaDirecto(int nCampo, VCFichaDatos *pMaestro, int nModo, unsigned int const *pnTransaccion)
{
    // Only the exact search stops at an empty field. With another nModo the search goes on, so
    // that mode 5, for example, can find the first master for a field without a value.
    if (nModo == 0 && IsEmpty(nCampo)) {
        InitFichaMaestro(::GetCampo(GetMapTabla(), nCampo)->GetIdentificador());
        return nullptr;
    }
    if (!::GetCampoCodigo(pMaestro->GetMapTabla()) || (nModo == 0 && !pnTransaccion && EsFichaMaestroDelCampo(nCampo, pMaestro)))
        return pMaestro;
    // The code of the field goes into the master first, because both searches below take the key
    // from the master's own code field.
    CampoToFichaMaestro(nCampo);
    if (!(pnTransaccion ? pMaestro->BuscaLockLeeCodigo(*pnTransaccion) : pMaestro->BuscaLeeCodigo(nullptr, nModo)))
        return nullptr;
    // With these modes the master found can have another code. If the field holds A and mode 1
    // finds B, the field must become B, or field and master would no longer belong together.
    if (nModo != 0)
        FichaMaestroToCampo(nCampo);
    return pMaestro;
}

VCFicha *VCFichaDatos::TicaPorClave(int nCampo, VCFichaDatos *pMaestro, QByteArray const &clave, unsigned int const *pnTransaccion)
{
    const VCIdentificadorPrimario &idIndice = GetIDIndicePunteroIndirectoCampo(::GetCampo(GetMapTabla(), nCampo));
    // A key of 12 bytes for an index with keys of 20 gets 8 zero bytes at the end. A key that is
    // already long enough isn't cut.
    const QByteArray entera = clave.leftJustified(pMaestro->GetKeylen(idIndice), '\0');      // the index's keys may be longer
    const bool bHallada = pnTransaccion
        ? pMaestro->Bloqueado(pMaestro->m_pDatos->BusLockLee(*pnTransaccion, pMaestro->m_idTabla, idIndice, entera.constData(), pMaestro->m_pRegistro))
        : pMaestro->BuscaLeeKey(idIndice, entera.constData(), 0);
    return bHallada ? pMaestro : nullptr;
}

// Finds the neighbour of this record in one of its indices. The place nIndice is looked up in this
// record's table and then used for pMaestro too, so both must be of the same table.
VCFicha *VCFichaDatos::TicaHermano(int nCampo, VCFichaDatos *pMaestro, unsigned int const *pnTransaccion)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const VCIdentificadorPrimario &idIndice = GetIDIndiceHermanoCampo(pCampo);
    const int nIndice = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    if (nIndice < 0 || !m_pRegistro->CalcularClaves(nIndice))
        return nullptr;
    const QByteArray clave = m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0);
    const int nModo = GetDireccionHermanoCampo(pCampo) == EMIDireccionHermanoCampo::Anterior ? VCClavesGuardadas::Menor : VCClavesGuardadas::Mayor;
    if (!pMaestro->BuscaLeeKey(idIndice, clave.constData(), nModo))
        return nullptr;
    const int nComunes = GetNumeroPartesComunesHermanoCampo(pCampo);
    // The neighbour must share the first nComunes parts of the key. In an index by customer and
    // date with 1 common part, the next record of another customer is rejected. With 0 any
    // neighbour is accepted.
    if (nComunes > 0) {
        const int nBytes = GetParteLongitudClaveIndice(GetIndice(GetMapTabla(), nIndice), nComunes);
        if (!pMaestro->m_pRegistro->CalcularClaves(nIndice)
            || memcmp(pMaestro->m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData(), clave.constData(), size_t(nBytes)) != 0)
            return nullptr;
    }
    // The neighbour was found without a lock, so within a transaction it's read once more with
    // one. LockLeer() throws if that fails.
    return !pnTransaccion || pMaestro->LockLeer(pMaestro->GetDir(), *pnTransaccion) ? pMaestro : nullptr;
}

// --- Plural links ------------------------------------------------------------------------------------------------------

bool VCFichaDatos::CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool)
{
    VCIdentificadorPrimario idTabla, idIndice;
    VCAccesoDatos *pDatos = m_pDatos->GetInfoHistorico(m_idTabla, idHistorico, idTabla, idIndice);
    char const *pClave = pDatos ? GetClaveCodigo() : nullptr;
    // Collects the entries whose keys begin with this record's code, so only the length of the
    // code is compared. The linked table can belong to another data access than m_pDatos, hence
    // pDatos.
    return pClave && pDatos->BusTdParte(idTabla, idIndice, pClave, GetKeylenCodigo(), tabladir);
}

VCFichaDatos *VCFichaDatos::CrearFichaHistorico(VCIdentificadorPrimario const &idHistorico)
{
    VCIdentificadorPrimario idTabla, idIndice;
    VCAccesoDatos *pDatos = m_pDatos->GetInfoHistorico(m_idTabla, idHistorico, idTabla, idIndice);
    // The new record uses the data access that holds the linked table, which needn't be the one of
    // this record.
    return pDatos ? m_pEntorno->CreaFicha(pDatos, idTabla) : nullptr;
}

static VCIdentificadorPrimario GetHistoricoDeSingular(VCMapObjeto const *pCampo)
{
    return GetIDActualHistorico(pCampo->GetObjetoPadre(), GetIDHistoricoDeSingularCampo(pCampo), pCampo);
}

// The field's formula gives a position in the plural list, counted from 1. The result is the
// record number at this place, or 0 if there is no formula, the list is empty or the position lies
// outside it.
unsigned int VCFichaDatos::BuscaPunteroSingularPluralPosicion(int nCampo)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    VCTabladir tabladir;
    if (!TieneFormulaCampo(pCampo) || !CargarHistorico(GetHistoricoDeSingular(pCampo), tabladir, true) || !tabladir.GetCuenta())
        return 0;
    // A calculator of its own, so that the list size set for this formula doesn't remain in
    // m_pCalculador.
    const std::unique_ptr<VCCalculador> pCalculador(m_pEntorno->CreaCalculador(this));
    pCalculador->SetVariableSistema(VCCalculador::eListSize, tabladir.GetCuenta());
    // In a list of 5, the result 5 gives n = 4, the last entry, while 0 gives -1 and 6 gives 5,
    // which are both rejected. The 64-bit subtraction can't overflow, even for the smallest 32-bit
    // number.
    const qint64 n = pCalculador->Calcular(GetFormulaCampo(pCampo)).GetValor().toInt32() - qint64(1);
    return n >= 0 && n < tabladir.GetCuenta() ? tabladir.GetDir(unsigned(n)) : 0;
}

// Searches the index of the plural link directly, without loading the list. The key starts with
// this record's code, followed by the values of the resolution formulas. The result is 0 if no
// entry of this record fits.
unsigned int VCFichaDatos::BuscaPunteroSingularPluralIndice(int nCampo)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    auto *pMaestro = pCampo ? static_cast<VCFichaDatos *>(GetFichaMaestro(pCampo->GetIdentificador())) : nullptr;
    VCIdentificadorPrimario idTabla, idIndice;
    VCAccesoDatos *pDatos = pMaestro
        ? m_pDatos->GetInfoHistorico(m_idTabla, GetHistoricoDeSingular(pCampo), idTabla, idIndice) : nullptr;
    VCMapObjeto const *pIndice = pDatos ? pMaestro->GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
    char const *pClaveCodigo = pIndice ? GetClaveCodigo() : nullptr;
    if (!pClaveCodigo)
        return 0;
    const int nKeylen = pMaestro->GetKeylen(idIndice), nCodigo = GetKeylenCodigo();
    // Makes sure that the memcpy() below stays within the new key.
    if (nKeylen < nCodigo)
        return 0;

    using M = EMIModoBuscarCampo;
    const M eModo = GetModoBuscarCampo(pCampo);
    // The fill byte stands for the parts that get no value, including a record number at the end.
    // With \xFF, Mayor skips all entries with the given values and IgualOMenor includes them all.
    // With zeros, Menor stops before the first of them and IgualOMayor starts at it.
    QByteArray clave(nKeylen, eModo == M::IgualOMenor || eModo == M::Mayor || eModo == M::Ultimo ? '\xFF' : '\0');
    memcpy(clave.data(), pClaveCodigo, size_t(nCodigo));
    // For the first and last entry the formulas aren't needed: the code followed only by fill
    // bytes already marks the start or end of this record's entries.
    if (eModo != M::Primero && eModo != M::Ultimo) {
        VCListaFormulas const &formulas = GetFormulasDeResolucionCampo(pCampo);
        // The first formula belongs to the part after the code. If the code index has 1 part,
        // formula 0 fills part 1 of the linked index, at offset nCodigo.
        int nParte = NumeroPartesIndice(GetIndiceCodigo(GetMapTabla()));
        int nLugar = nCodigo;
        for (int i = 0; i < formulas.size() && nParte < NumeroPartesIndice(pIndice); i++, nParte++) {
            const VCFormaValor forma = GetFormaParte(GetParteIndice(pIndice, nParte));
            // A part that doesn't fit ends the loop, and the rest of the key keeps its fill bytes.
            if (nLugar + forma.nLongitud > nKeylen)
                break;
            EmpaquetaDato(m_pCalculador->Calcular(formulas.at(i)), forma, clave.data() + nLugar, true);
            nLugar += forma.nLongitud;
        }
    }

    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    if (eModo == M::Igual && eTipo == EMITipoIndice::ClaveUnica)
        return pDatos->BusKey(idTabla, idIndice, clave.constData());
    using C = VCClavesGuardadas;
    // Indexed with the value of eModo, so a change in the order of EMIModoBuscarCampo needs the
    // same change here.
    static constexpr C::EModo aeSelectores[] = {C::IgualOMayor, C::IgualOMayor, C::IgualOMenor, C::Mayor, C::Menor, C::IgualOMayor, C::IgualOMenor};    // by M
    QByteArray hallada;
    const unsigned int nPosicion = pDatos->BusKeyCual(aeSelectores[int(eModo)], idTabla, idIndice, clave.constData(), &hallada);
    // The entry must begin with this record's code. In an exact search the whole key must
    // match, except for the record number.
    const int nComunes = eModo == M::Igual ? nKeylen - 4 : nCodigo;
    // The search can run past this record's entries: if code 7 has no more, the hit may begin with
    // code 8 and must not be used. The size is tested first, so that memcmp() doesn't read beyond
    // the key that was found.
    const bool bSuya = nPosicion && hallada.size() >= nComunes && memcmp(hallada.constData(), clave.constData(), size_t(nComunes)) == 0;
    return bSuya ? nPosicion : 0;
}
