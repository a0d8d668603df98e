// The records that pointer fields lead to, and the lists behind plural links.
#include "vcclientficha.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "model/records/vckeydirarray.h"
#include "processes/records/clavesbusqueda.h"
#include "processes/records/codecscampo.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "processes/vctransaccionexception.h"
#include "vcclientcalculador.h"
#include "session/vcmainsucursalrundata.h"

using EEnlace = EMITipoCampoPuntero;

// Makes a holder for the table that the pointer field leads to, in this record's own branch.
// Returns null for an unknown field, for one that is no pointer or a static one, and for a table
// that the branch doesn't know.
VCFicha *VCClientFicha::CrearFichaMaestro(VCIdentificadorPrimario const &idCampo)
{
    VCMapObjeto const *pCampo = GetCampoByIDPrimario(GetMapTabla(), idCampo);
    if (!pCampo || GetTipoCampoPuntero(pCampo) == EEnlace::Ninguno || GetTipoCampoPuntero(pCampo) == EEnlace::Estatica
        || !m_pSucursal->GetMapTabla(GetIDTablaEnlazada(pCampo)))
        return nullptr;
    return new VCClientFicha(m_pSucursal, GetIDTablaEnlazada(pCampo));
}

// --- Reading the master ------------------------------------------------------------------------------------------------

bool VCClientFicha::LeeComo(unsigned int nPosicion, unsigned int const *pnTransaccion)
{
    // Position 0 means that the search found nothing. It fails here before any read, so the holder
    // keeps its content, whereas Leer(0) would empty it.
    return nPosicion && (pnTransaccion ? LockLeer(nPosicion, *pnTransaccion) : Leer(nPosicion));
}

VCFicha *VCClientFicha::TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo)
{
    return Tica(idCampo, nModo, nullptr);
}

VCFicha *VCClientFicha::LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion)
{
    // The selector is fixed at 0, and TicaDirecto relies on it, since its locking search takes no
    // selector.
    return Tica(idCampo, 0, &nTransaccion);
}

// To hold a master it is read again, also when the holder has it already.
VCFicha *VCClientFicha::Tica(VCIdentificadorPrimario const &idCampo, int nModo, unsigned int const *pnTransaccion)
{
    auto *pMaestro = static_cast<VCClientFicha *>(GetFichaMaestro(idCampo));
    const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (!pMaestro || !pMaestro->m_pRegistro || nCampo < 0)
        return pMaestro;
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    const auto yaLoTiene = [&] { return !pnTransaccion && EsFichaMaestroDelCampo(nCampo, pMaestro); };
    switch (eEnlace) {
    case EEnlace::Maestro:
        return TicaDirecto(nCampo, pMaestro, nModo, pnTransaccion);
    case EEnlace::IndirectoReal:
    case EEnlace::IndirectoVirtual: {
        QByteArray clave;
        if (eEnlace == EEnlace::IndirectoReal && IsEmpty(nCampo))
            return nullptr;
        if (yaLoTiene())
            return pMaestro;
        if (eEnlace == EEnlace::IndirectoReal)
            GetCampoBuffer(nCampo, clave);
        else if (!CalcularCampoPunteroIndirecto(nCampo, clave))
            return nullptr;
        return TicaPorClave(nCampo, pMaestro, clave, pnTransaccion);
    }
    case EEnlace::SingularPorPosicion:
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
        // The extension is found by this record's own code. The key goes on as a bare pointer, so
        // it must be at least as long as the master's: a code of 6 bytes serves a master key of 4,
        // but with 4 against 6 the position stays 0 and the result is null.
        const bool bCabe = pClave && GetKeylenCodigo() >= pMaestro->GetKeylenCodigo();
        const unsigned int nPosicion = bCabe ? pMaestro->m_pSucursal->BusKey(pMaestro->m_idTabla, pIndice->GetIdentificador(), pClave) : 0;
        return pMaestro->LeeComo(nPosicion, pnTransaccion) ? pMaestro : nullptr;
    }
    default:
        return pMaestro;                                  // set from outside
    }
}

VCFicha *VCClientFicha::TicaDirecto(int nCampo, VCClientFicha *pMaestro, int nModo, unsigned int const *pnTransaccion)
{
    // An empty field has no master under selector 0, and the holder is reset so that it doesn't
    // keep the former one. Other selectors go on, as a search for the first or the next record may
    // start from an empty code.
    if (nModo == 0 && IsEmpty(nCampo)) {
        InitFichaMaestro(::GetCampo(GetMapTabla(), nCampo)->GetIdentificador());
        return nullptr;
    }
    if (!::GetCampoCodigo(pMaestro->GetMapTabla()) || (nModo == 0 && !pnTransaccion && EsFichaMaestroDelCampo(nCampo, pMaestro)))
        return pMaestro;
    // Puts the field's value into the master's code first, because the searches below take the
    // code from the master's record, hence the null argument.
    CampoToFichaMaestro(nCampo);
    if (!(pnTransaccion ? pMaestro->BuscaLockLeeCodigo(*pnTransaccion) : pMaestro->BuscaLeeCodigo(nullptr, nModo)))
        return nullptr;
    if (nModo != 0)
        FichaMaestroToCampo(nCampo);
    return pMaestro;
}

// The key of an indirect pointer may lack what the index adds to it.
static QByteArray ClaveEntera(QByteArray clave, int nKeylen)
{
    // The searches get the key as a pointer without a length, so it must be complete. With an
    // index key of 12 bytes and a key of 8, four zero bytes are added; a key that is long enough
    // stays as it is.
    if (clave.size() < nKeylen)
        clave.append(QByteArray(nKeylen - clave.size(), '\0'));
    return clave;
}

VCFicha *VCClientFicha::TicaPorClave(int nCampo, VCClientFicha *pMaestro, QByteArray const &clave, unsigned int const *pnTransaccion)
{
    const VCIdentificadorPrimario &idIndice = GetIDIndicePunteroIndirectoCampo(::GetCampo(GetMapTabla(), nCampo));
    const QByteArray entera = ClaveEntera(clave, pMaestro->GetKeylen(idIndice));
    const bool bHallada = pnTransaccion
        ? pMaestro->m_pSucursal->BusLockLee(*pnTransaccion, pMaestro->m_idTabla, idIndice, entera.constData(), pMaestro->m_pRegistro)
        : pMaestro->BuscaLeeKey(idIndice, entera.constData(), 0);
    return bHallada ? pMaestro : nullptr;
}

// Finds the neighbour of this record in an index of its own table. nIndice is looked up in this
// table's map and used on the master's record too, so both must be of the same table.
VCFicha *VCClientFicha::TicaHermano(int nCampo, VCClientFicha *pMaestro, unsigned int const *pnTransaccion)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const VCIdentificadorPrimario &idIndice = GetIDIndiceHermanoCampo(pCampo);
    const int nIndice = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    if (nIndice < 0 || !m_pRegistro->CalcularClaves(nIndice))
        return nullptr;
    const QByteArray clave = m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0);
    const int nModo = GetDireccionHermanoCampo(pCampo) == EMIDireccionHermanoCampo::Anterior ? 2 : 1;
    if (!pMaestro->BuscaLeeKey(idIndice, clave.constData(), nModo))
        return nullptr;
    const int nComunes = GetNumeroPartesComunesHermanoCampo(pCampo);
    // The search doesn't stop at the end of a group, so the leading parts are compared. In an
    // index by customer and date with one common part, the step after the last record of customer
    // 7 lands on customer 8; the bytes of the first part differ and the result is null, though the
    // holder has that record.
    if (nComunes > 0) {
        const int nBytes = GetParteLongitudClaveIndice(GetIndice(GetMapTabla(), nIndice), nComunes);
        if (!pMaestro->m_pRegistro->CalcularClaves(nIndice)
            || memcmp(pMaestro->m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData(), clave.constData(), size_t(nBytes)) != 0)
            return nullptr;
    }
    return !pnTransaccion || pMaestro->LockLeer(pMaestro->GetPosicion(), *pnTransaccion) ? pMaestro : nullptr;
}

// Some early returns below leave bHallada as the caller passed it, so it must have a value before
// the call. It is set only for a table in memory and once the holder has been compared with the
// field.
VCFicha *VCClientFicha::TicarMaestroFromCache(VCIdentificadorPrimario const &idCampo, QByteArray &clave, bool &bHallada)
{
    clave.clear();
    if (GetResidenciaTabla(GetMapTabla()) == EMIResidenciaTabla::Memoria) {
        bHallada = true;
        return TicarMaestro(idCampo);
    }
    auto *pMaestro = static_cast<VCClientFicha *>(GetFichaMaestro(idCampo));
    const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (!pMaestro || !pMaestro->m_pRegistro || nCampo < 0)
        return pMaestro;
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    const bool bPorCodigo = eEnlace == EEnlace::Maestro || eEnlace == EEnlace::MaestroExtension;
    // Siblings and singular links would need a search for a neighbour or a list with its formula,
    // so they yield null here; a field that is no pointer gives back its holder.
    if (!bPorCodigo && eEnlace != EEnlace::IndirectoReal && eEnlace != EEnlace::IndirectoVirtual)
        return eEnlace == EEnlace::Ninguno ? pMaestro : nullptr;
    // A pointer to an extension has no value of its own: the record's code leads there.
    if ((eEnlace == EEnlace::Maestro || eEnlace == EEnlace::IndirectoReal) && IsEmpty(nCampo)) {
        InitFichaMaestro(idCampo);
        return nullptr;
    }
    if (bPorCodigo && !::GetCampoCodigo(pMaestro->GetMapTabla())) {
        InitFichaMaestro(idCampo);
        return nullptr;
    }
    bHallada = EsFichaMaestroDelCampo(nCampo, pMaestro);
    if (bHallada)
        return pMaestro;
    if (eEnlace == EEnlace::MaestroExtension) {
        if (char const *pClave = GetClaveCodigo())
            clave = QByteArray(pClave, GetKeylenCodigo()).left(pMaestro->GetKeylenCodigo());
        VCMapObjeto const *pIndice = GetIndiceCodigo(pMaestro->GetMapTabla());
        bHallada = pIndice && pMaestro->BuscaLeeKeyFromCache(pIndice->GetIdentificador(), clave);
    } else if (bPorCodigo) {
        CampoToFichaMaestro(nCampo);
        bHallada = pMaestro->BuscaLeeCodigoFromCache(clave);
    } else {
        if (eEnlace == EEnlace::IndirectoReal)
            GetCampoBuffer(nCampo, clave);
        else if (!CalcularCampoPunteroIndirecto(nCampo, clave))
            return pMaestro;
        const VCIdentificadorPrimario &idIndice = GetIDIndicePunteroIndirectoCampo(pCampo);
        // The filled-up key goes back to the caller as well, who can thus ask for the same key as
        // was looked for in the cache.
        clave = ClaveEntera(clave, pMaestro->GetKeylen(idIndice));
        bHallada = pMaestro->BuscaLeeKeyFromCache(idIndice, clave);
    }
    return pMaestro;
}

// --- By a value of the master ------------------------------------------------------------------------------------------

VCFicha *VCClientFicha::TicarMaestroOC(VCIdentificadorPrimario const &idCampo, VCIdentificadorPrimario const &idCampoMaestro,
                                       QString const *pValor, int nModo, VCMapObjeto const *pIndice)
{
    auto *pMaestro = static_cast<VCClientFicha *>(GetFichaMaestro(idCampo));
    if (!pMaestro || !pMaestro->m_pRegistro)
        return nullptr;
    VCMapObjeto const *pTabla = pMaestro->GetMapTabla();
    const int nCampoMaestro = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampoMaestro);
    if (nCampoMaestro < 0)
        return pMaestro;
    // Without an index given, that of the master's field is used and the pointer field is set to
    // the record found. With one, the caller only gets the master and the field stays unchanged.
    const bool bIndicePropio = !pIndice;
    if (bIndicePropio && !(pIndice = GetIndiceDelCampo(pTabla, idCampoMaestro)))
        return nullptr;
    // Selectors 3 to 6 start from the value alone: what a former master left in the other parts of
    // the key would shift the start. Selectors 1 and 2 keep that content, since they step on from
    // the present record.
    if (bIndicePropio && nModo >= 3 && nModo <= 6)
        pMaestro->Init();
    if (pValor)
        pMaestro->m_pRegistro->SetCampo(nCampoMaestro, *pValor);
    const int nIndice = pTabla->LocalizaObjeto(pIndice);
    const bool bClave = nIndice >= 0 && pMaestro->m_pRegistro->CalcularClaves(nIndice);
    // Kept in a variable, as the search reads another record into the one that the key was
    // computed from.
    const QByteArray clave = bClave ? pMaestro->m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0) : QByteArray();
    if (!pMaestro->BuscaLeeKey(pIndice->GetIdentificador(), bClave ? clave.constData() : nullptr, nModo))
        return nullptr;
    pMaestro->CheckAllFichasMaestros();
    if (!bIndicePropio)
        return pMaestro;
    FichaMaestroToCampo(GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo));
    return GetFichaMaestro(idCampo);
}

VCFicha *VCClientFicha::TicarMaestroOC(QString const &szRuta, QString const *pValor, int nModo, VCMapObjeto const *pIndice)
{
    QStringList partes;
    PartirIDCampo(szRuta, partes);
    // The first part of the path is the pointer field and the second the field of its master.
    // Further parts are ignored, and a path with fewer than two gives null.
    return partes.size() < 2 ? nullptr
                             : TicarMaestroOC(VCIdentificadorPrimario(partes.at(0)), VCIdentificadorPrimario(partes.at(1)), pValor, nModo, pIndice);
}

// --- Plural links ------------------------------------------------------------------------------------------------------

VCMainSucursalRunData *VCClientFicha::GetInfoHistorico(VCIdentificadorPrimario const &idHistorico, VCIdentificadorPrimario &idTabla,
                                                       VCIdentificadorPrimario &idIndice) const
{
    return m_pSucursal->GetInfoHistorico(m_idTabla, idHistorico, idTabla, idIndice);
}

// Collects the records whose key in the link's index begins with this record's code. The mode
// argument isn't used. The result is also false when the link has no branch or the record no code.
bool VCClientFicha::CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool)
{
    VCIdentificadorPrimario idTabla, idIndice;
    VCMainSucursalRunData *pSucursal = GetInfoHistorico(idHistorico, idTabla, idIndice);
    char const *pClave = pSucursal ? GetClaveCodigo() : nullptr;
    return pClave && pSucursal->BusTdParte(idTabla, idIndice, pClave, GetKeylenCodigo(), tabladir);
}

VCClientFicha *VCClientFicha::CrearFichaHistorico(VCIdentificadorPrimario const &idHistorico)
{
    VCIdentificadorPrimario idTabla, idIndice;
    VCMainSucursalRunData *pSucursal = GetInfoHistorico(idHistorico, idTabla, idIndice);
    return pSucursal ? new VCClientFicha(pSucursal, idTabla) : nullptr;
}

unsigned int VCClientFicha::BuscaPunteroSingularPluralPosicion(int nCampo)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    VCTabladir tabladir;
    if (!TieneFormulaCampo(pCampo) || !CargarHistorico(GetIDHistoricoDeSingularCampo(pCampo), tabladir, true) || !tabladir.GetCuenta())
        return 0;
    VCClientCalculador calculador(this);
    calculador.SetVariableSistema(VCCalculador::eListSize, tabladir.GetCuenta());
    // The formula counts from 1. In a list of 5 a result of 5 gives index 4, the last record; 0
    // gives -1 and 6 gives 5, both out of range, so no record. The subtraction is done in 64 bits
    // so that the smallest int can't overflow.
    const qint64 n = calculador.Calcular(GetFormulaCampo(pCampo)).GetValor().toInt32() - qint64(1);
    return n >= 0 && n < tabladir.GetCuenta() ? tabladir.GetDir(unsigned(n)) : 0;
}

unsigned int VCClientFicha::BuscaPunteroSingularPluralIndice(int nCampo)
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    auto *pMaestro = pCampo ? static_cast<VCClientFicha *>(GetFichaMaestro(pCampo->GetIdentificador())) : nullptr;
    VCIdentificadorPrimario idTabla, idIndice;
    VCMainSucursalRunData *pSucursal = pMaestro ? GetInfoHistorico(GetIDHistoricoDeSingularCampo(pCampo), idTabla, idIndice) : nullptr;
    VCMapObjeto const *pIndice = pSucursal ? pMaestro->GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
    char const *pClaveCodigo = pIndice ? GetClaveCodigo() : nullptr;
    if (!pClaveCodigo)
        return 0;
    const int nKeylen = pMaestro->GetKeylen(idIndice), nCodigo = GetKeylenCodigo();
    if (nKeylen < nCodigo)
        return 0;

    using M = EMIModoBuscarCampo;
    const M eModo = GetModoBuscarCampo(pCampo);
    // The bytes that no formula fills decide on which side of the equal keys the search starts.
    // With FF it starts behind the keys with the same beginning, so that the last up to it is the
    // last of them and the first after it lies beyond them; with 00 it starts in front of them.
    QByteArray clave(nKeylen, eModo == M::IgualOMenor || eModo == M::Mayor || eModo == M::Ultimo ? '\xFF' : '\0');
    memcpy(clave.data(), pClaveCodigo, size_t(nCodigo));
    if (eModo != M::Primero && eModo != M::Ultimo) {
        VCListaFormulas const &formulas = GetFormulasDeResolucionCampo(pCampo);
        // The parts of the code index are already filled in. If the code has one part of 4 bytes,
        // the first formula goes to part 1, at byte 4.
        int nParte = NumeroPartesIndice(GetIndiceCodigo(GetMapTabla()));
        int nLugar = nCodigo;
        for (int i = 0; i < formulas.size() && nParte < NumeroPartesIndice(pIndice); i++, nParte++) {
            const VCFormaValor forma = GetFormaParte(GetParteIndice(pIndice, nParte));
            if (nLugar + forma.nLongitud > nKeylen)
                break;
            EmpaquetaDato(m_pCalculador->Calcular(formulas.at(i)), forma, clave.data() + nLugar, true);
            nLugar += forma.nLongitud;
        }
    }

    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    if (eModo == M::Igual && eTipo == EMITipoIndice::ClaveUnica)
        return pSucursal->BusKey(idTabla, idIndice, clave.constData());
    static constexpr int anSelectores[] = {3, 3, 4, 1, 2, 3, 4};             // by EMIModoBuscarCampo
    QByteArray hallada;
    const unsigned int nPosicion = pSucursal->BusKeyCual(anSelectores[int(eModo)], idTabla, idIndice, clave.constData(), &hallada);
    // It must belong to this record, and when looked for exactly, have the whole key but its position.
    const int nComunes = eModo == M::Igual ? nKeylen - 4 : nCodigo;
    // With an index key of 12 bytes and a code of 4, an exact search compares 8 bytes and the
    // others 4. A search past the last record of code 7 may find one of code 8, which differs in
    // the code and gives 0.
    const bool bSuya = nPosicion && hallada.size() >= nComunes && memcmp(hallada.constData(), clave.constData(), size_t(nComunes)) == 0;
    return bSuya ? nPosicion : 0;
}
