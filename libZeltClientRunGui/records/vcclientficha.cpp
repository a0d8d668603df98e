/*
 * Reads records for the client's views: again after a change, merged with what others have stored,
 * from the caches alone, or as the master that a pointer leads to. The contents are in
 * m_pRegistro, and several methods work on an empty copy of the record or on a loose VCRegistro,
 * so that a failed read doesn't cost the user his values. For masters, TicarMaestroFromCache()
 * works out the key and lets the master's own FromCache methods search for it, while
 * TicarMaestroOC() calculates a key from a typed value and searches with BuscaLeeKey().
 */
#include "vcclientficha.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "records/vckeydirarray.h"
#include "model/values/vcdato.h"
#include "records/vcreglasregistro.h"
#include "records/vcregistro.h"
#include "records/caches/vccacheregistrostabla.h"
#include "vcmainsucursalrundata.h"
#include <QTextDocumentFragment>

VCClientFicha::VCClientFicha(VCMainSucursalRun *pRama, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla)
    : VCFichaDatos(pRama, pDatos, idTabla)
{
}

VCClientFicha::VCClientFicha(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla)
    : VCClientFicha(pSucursal, pSucursal, idTabla)
{
}

static std::pair<VCAccesoDatos *, VCIdentificadorPrimario> LocalizaTabla(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
{
    VCIdentificadorPrimario idTabla;
    VCAccesoDatos *pDatos = pSucursal->GetDatos(tabla, idTabla);
    return {pDatos, idTabla};
}

VCClientFicha::VCClientFicha(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
    : VCClientFicha(pSucursal, LocalizaTabla(pSucursal, tabla))
{
}

VCClientFicha::VCClientFicha(VCClientFicha const &otra)
    : VCClientFicha(static_cast<VCMainSucursalRun *>(otra.m_pEntorno), otra.m_pDatos, otra.m_idTabla)
{
    // The delegated constructor sees only the branch, the data and the table, so this setting has
    // to be carried over separately.
    m_bPropagarCambios = otra.m_bPropagarCambios;
}

VCMainSucursalRunData *VCClientFicha::GetSucursal() const
{
    // Not checked: whoever passes a VCAccesoDatos to the public constructor must pass a
    // VCMainSucursalRunData.
    return static_cast<VCMainSucursalRunData *>(m_pDatos);
}

VCMainSucursalRunData *VCClientFicha::GetInfoHistorico(VCIdentificadorPrimario const &idHistorico, VCIdentificadorPrimario &idTabla,
                                                       VCIdentificadorPrimario &idIndice) const
{
    return static_cast<VCMainSucursalRunData *>(m_pDatos->GetInfoHistorico(m_idTabla, idHistorico, idTabla, idIndice));
}

// --- Reading again -----------------------------------------------------------------------------------------------------

bool VCClientFicha::LeerForRefresh(unsigned int nPosicion)
{
    // Taken before the number is overwritten. The signal depends on the number asked for: reading
    // 9 over 7 emits it, reading 7 again doesn't.
    const unsigned int nAntes = GetDir();
    m_pRegistro->Init(true);
    m_pRegistro->m_nDir = nPosicion;
    // Position 0 asks for nothing and leaves an initialised record with the number 0.
    const bool bLeida = nPosicion && GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Mostrar, m_pRegistro);
    if (!bLeida)
        m_pRegistro->m_nDir = 0;
    if (nPosicion != nAntes)
        emit dirChanged();
    return bLeida;
}

bool VCClientFicha::Refresh()
{
    const unsigned int nPosicion = GetDir();
    if (!nPosicion)
        return false;
    // Reads into a separate record. After a failure the form's own one would be empty and without a number,
    // and the form would save it as a new record.
    VCRegistro nuevo(GetMapTabla());
    nuevo.m_nDir = nPosicion;
    // A cached record that equals the form's ends the refresh with false. The other branch doesn't
    // compare, so whatever it reads counts as a change.
    if (GetSucursal()->LeerRegistroFromCache(&nuevo)) {
        if (nuevo == *m_pRegistro)
            return false;
    } else {
        // The failed lookup has left the number at 0, so it must be set again before the next
        // read.
        nuevo.m_nDir = nPosicion;
        if (!GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Mostrar, &nuevo)) {
            m_pRegistro->m_nError = nuevo.m_nError;
            return false;
        }
    }
    *m_pRegistro = nuevo;
    return true;
}

bool VCClientFicha::HaPasadoAOtro(VCRegistro const &antes) const
{
    QList<VCIdentificadorPrimario> ascendientes;
    // Without a code field the list stays empty and the result is false. Otherwise one ascendant
    // field whose text differs is enough.
    if (VCMapObjeto const *pCodigo = GetCampoCodigo(GetMapTabla()))
        GetIDCamposAscendientes(pCodigo, ascendientes);
    return std::any_of(ascendientes.cbegin(), ascendientes.cend(), [&](VCIdentificadorPrimario const &id) {
        const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id);
        QString szAntes, szAhora;
        antes.GetCampo(nCampo, szAntes);
        m_pRegistro->GetCampo(nCampo, szAhora);
        return szAntes != szAhora;
    });
}

// Returns the field's name and the beginning of its text. Pictures and files have no text: returns only the name.
static QString Resumen(VCMapObjeto const *pCampo, QString szTexto)
{
    constexpr int nMaximo = 200;
    if (GetTipoCampo(pCampo) == EMITipoCampo::Objeto) {
        const EMITipoCampoObjeto eTipo = GetTipoCampoObjeto(pCampo);
        if (eTipo == EMITipoCampoObjeto::Dibujo || eTipo == EMITipoCampoObjeto::Binario)
            return pCampo->GetNombre();
        // Converted before the length is measured, so that the limit counts visible text and no
        // tag is cut in two.
        if (eTipo == EMITipoCampoObjeto::TextoEnriquecido)
            szTexto = QTextDocumentFragment::fromHtml(szTexto).toPlainText();
    }
    // A text of 250 characters becomes its first 200 and the ellipsis; one of exactly 200 stays
    // whole.
    if (szTexto.size() > nMaximo)
        szTexto = szTexto.left(nMaximo) + QStringLiteral("…");
    return pCampo->GetNombre() + QLatin1String(": ") + szTexto;
}

// Returns true if the pointer still leads to the master that was selected here when the fields in deOtros get their stored
// values. Also true if it then leads nowhere because it is empty, or if it had no master before.
bool VCClientFicha::SigueElSubMaestro(int nPuntero, VCRegistro const &guardado, QSet<int> const &deOtros)
{
    // A trial merge: the values from here, with the stored ones of deOtros laid over them. The
    // user's own fields aren't touched by it.
    VCClientFicha junta(*this);
    junta.CopyFrom(this);
    for (const int nCampo : deOtros)
        junta.m_pRegistro->AtrapaCampoDeOtroRegistroMismaTabla(&guardado, nCampo);
    VCIdentificadorPrimario const &idPuntero = ::GetCampo(GetMapTabla(), nPuntero)->GetIdentificador();
    VCFicha const *pMio = TicarMaestro(idPuntero), *pJunto = junta.TicarMaestro(idPuntero);
    // If the pointer leads to record 12 here, the trial must lead to 12 as well; 15 or no master
    // at all gives false, unless the pointer has become empty.
    return junta.IsEmpty(nPuntero) || !pMio || (pJunto && pMio->GetDir() == pJunto->GetDir());
}

// Returns the fields that keep their values although the stored ones differ: those changed here, and those without which
// a pointer would lead to another sub-master.
QSet<int> VCClientFicha::GetCamposQueSeQuedan(VCClientFicha const &guardada)
{
    QSet<int> mios, deOtros;
    for (int i = 0; i < NumeroCampos(GetMapTabla()); i++) {
        QByteArray mio, suyo;
        m_pRegistro->GetCampoBuffer(i, mio);
        guardada.m_pRegistro->GetCampoBuffer(i, suyo);
        // Fields with the same bytes go into neither set, as there is nothing to decide about
        // them.
        if (mio != suyo)
            (HaCambiado(i) ? mios : deOtros).insert(i);
    }
    const QMap<int, QSet<int>> caminos = GetCaminosASubMaestros(GetMapTabla());
    // A field that joins mios can turn another path into a mixed one, so the passes go on until
    // one adds nothing. Starting at -1 forces a first pass even if mios is empty. If 1 field grows
    // to 3 in the first pass, the second one finds 3 again and ends the loop. It must end, because
    // mios only grows and the table's fields are limited.
    for (int nAntes = -1; nAntes != mios.size();) {
        nAntes = mios.size();
        for (auto it = caminos.begin(); it != caminos.end(); ++it) {
            const QSet<int> suyos = (it.value() & deOtros) - mios;
            // Only a path that mixes both sides needs the test. For the path {2, 5} with 2 changed
            // here and 5 by somebody else, suyos is {5}; if the stored 5 would lead to another
            // sub-master, 5 keeps its value from here, too.
            if (!suyos.isEmpty() && it.value().intersects(mios) && !SigueElSubMaestro(it.key(), *guardada.m_pRegistro, suyos))
                mios += suyos;
        }
    }
    return mios;
}

bool VCClientFicha::MezclaCambiosDeOtros(QString *pszConflictos)
{
    // The stored record is read into a copy, so that a failure returns before anything has been
    // altered here.
    VCClientFicha nueva(*this);
    if (!nueva.Leer(GetDir()))
        return false;
    // Three states are compared: antes has the values from before the user's changes, m_pRegistro
    // the present ones and nueva the stored ones. leido starts as the stored record and ends as
    // what this record takes for stored.
    VCRegistro antes(GetMapTabla()), leido(*nueva.m_pRegistro);
    antes.SetBuffer(m_pRegistro->GetBufferViejo());
    // Must come before the loop, which overwrites the very values that this decision compares.
    const QSet<int> mios = GetCamposQueSeQuedan(nueva);
    bool bCambios = false;
    for (int i = 0; i < NumeroCampos(GetMapTabla()); i++) {
        QByteArray mio, suyo, deAntes;
        m_pRegistro->GetCampoBuffer(i, mio);
        nueva.m_pRegistro->GetCampoBuffer(i, suyo);
        antes.GetCampoBuffer(i, deAntes);
        if (mio == suyo)
            continue;
        VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), i);
        if (mios.contains(i)) {
            VCDato dato;
            // Say the field was 10, is 12 here and 15 on the server. Without pszConflictos, leido
            // gets the 10 back, so it disagrees with the server and the save can't go through.
            // With it, leido keeps the 15, which is added to the text. If the server still had 10,
            // there would be no conflict to report.
            if (!pszConflictos)
                leido.AtrapaCampoDeOtroRegistroMismaTabla(&antes, i);
            else if (suyo != deAntes && nueva.GetCampo(pCampo->GetIdentificador().GetTexto(), dato))
                *pszConflictos += QLatin1Char('\n') + Resumen(pCampo, dato.GetTexto());
            continue;
        }
        // Loaded contents belong to the value that is about to be replaced. They are dropped
        // before the copy and loaded after it, so that they match the new value; contents that
        // weren't loaded stay that way.
        const bool bCargado = m_pRegistro->GetCampoObjeto(pCampo->GetIdentificador());
        if (bCargado)
            m_pRegistro->EliminarCampoObjeto(pCampo->GetIdentificador());
        m_pRegistro->AtrapaCampoDeOtroRegistroMismaTabla(nueva.m_pRegistro, i);
        if (bCargado)
            LoadCampoObjeto(pCampo->GetIdentificador());
        bCambios = true;
    }
    // Done even if bCambios is false, because the stored values of the fields that keep theirs
    // must be noted as well.
    m_pRegistro->SetBufferOnlyVie(leido.GetBuffer());
    return bCambios;
}

QString VCClientFicha::GetRepetidos()
{
    QString szRepetidos;
    for (int i = 0; i < NumeroIndices(GetMapTabla()); i++) {
        VCMapObjeto const *pIndice = GetIndice(GetMapTabla(), i);
        // CalcularClaves() has to run first, as it fills the key array that is read below. An
        // index for which it returns false is passed over.
        if (GetTipoIndice(pIndice) != EMITipoIndice::ClaveUnica || !m_pRegistro->CalcularClaves(i))
            continue;
        VCClientFicha otra(*this);
        const QByteArray clave = m_pRegistro->GetKeydirArray(i)->GetEntrada(0);
        // Finding itself is no repetition: record 7 ignores a hit on 7 and reports one on 9. A new
        // record has the number 0, so it can't be mistaken for the one found.
        if (!otra.BuscaLeeKey(pIndice->GetIdentificador(), clave.constData(), 0) || otra.GetDir() == GetDir())
            continue;
        // Each field of the index adds a line with this record's value, so an index on two fields
        // can give two lines. The text starts with a line break, ready to follow a heading.
        for (int n = 0; n < NumeroPartesIndice(pIndice); n++) {
            VCMapObjeto const *pCampo = GetMapTabla()->GetObjeto(EMITipoMapObjeto::Campo, GetCampoParte(GetParteIndice(pIndice, n)));
            VCDato dato;
            if (pCampo && GetCampo(pCampo->GetIdentificador().GetTexto(), dato))
                szRepetidos += QStringLiteral("\n%1: %2").arg(pCampo->GetNombre(), dato.GetTexto());
        }
    }
    return szRepetidos;
}

// --- Only from the cache -----------------------------------------------------------------------------------------------

bool VCClientFicha::LeerFromCache(unsigned int nPosicion)
{
    Init();
    m_pRegistro->m_nDir = nPosicion;
    const bool bLeida = GetSucursal()->LeerRegistroFromCache(m_pRegistro);
    // Emitted after a miss, too, because the record has been emptied by then and its former number
    // is gone.
    emit dirChanged();
    return bLeida;
}

bool VCClientFicha::BuscaLeeCodigoFromCache(QByteArray &clave)
{
    VCMapObjeto const *pIndice = GetIndiceCodigo(GetMapTabla());
    char const *pClave = pIndice ? GetClaveCodigo() : nullptr;
    // clave isn't assigned here. TicarMaestroFromCache() has cleared it before, so its caller sees
    // an empty key and has nothing to request.
    if (!pClave)
        return Vacia();
    // The length is given because a key can contain zero bytes. It is assigned before the search,
    // so that the caller still has it after a miss.
    clave = QByteArray(pClave, GetLongitudClaveIndice(pIndice));
    return BuscaLeeKeyFromCache(pIndice->GetIdentificador(), clave);
}

bool VCClientFicha::BuscaLeeKeyFromCache(VCIdentificadorPrimario const &idIndice, QByteArray const &clave)
{
    VCCacheRegistrosTabla const *pCache = GetSucursal()->GetCacheRegistros(m_idTabla);
    // A table without a cache and an index that isn't in this table count as a miss, just like a
    // key that isn't cached.
    const bool bHallada = pCache && GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, idIndice) && pCache->GetRegistro(idIndice, clave, *m_pRegistro);
    return bHallada || Vacia();
}

VCFicha *VCClientFicha::TicarMaestroFromCache(VCIdentificadorPrimario const &idCampo, QByteArray &clave, bool &bHallada)
{
    using EEnlace = EMITipoCampoPuntero;
    // bHallada isn't reset here and some early returns don't assign it, so the caller must pass it
    // in as false.
    clave.clear();
    auto *pMaestro = static_cast<VCClientFicha *>(GetFichaMaestro(idCampo));
    const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    if (!pMaestro || !pMaestro->m_pRegistro || nCampo < 0)
        return pMaestro;
    if (GetResidenciaTabla(pMaestro->GetMapTabla()) == EMIResidenciaTabla::Memoria) {    // read directly, never cached
        bHallada = true;
        return TicarMaestro(idCampo);
    }
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    const bool bPorCodigo = eEnlace == EEnlace::Maestro || eEnlace == EEnlace::MaestroExtension;
    // Two kinds search by the master's code and two by an index named in the pointer field. The
    // rest stop here, and only a field of the kind Ninguno gets its master back.
    if (!bPorCodigo && eEnlace != EEnlace::IndirectoReal && eEnlace != EEnlace::IndirectoVirtual)
        return eEnlace == EEnlace::Ninguno ? pMaestro : nullptr;
    // Only these two kinds of pointers have a value of their own. A pointer to an extension record uses the record's code.
    if ((eEnlace == EEnlace::Maestro || eEnlace == EEnlace::IndirectoReal) && IsEmpty(nCampo)) {
        // Emptied, so that the master doesn't go on showing the record of an earlier pointer
        // value.
        InitFichaMaestro(idCampo);
        return nullptr;
    }
    if (bPorCodigo && !::GetCampoCodigo(pMaestro->GetMapTabla())) {
        InitFichaMaestro(idCampo);
        return nullptr;
    }
    // If the master already holds the record that the field points to, no key is needed and clave
    // stays empty.
    bHallada = EsFichaMaestroDelCampo(nCampo, pMaestro);
    if (bHallada)
        return pMaestro;
    if (eEnlace == EEnlace::MaestroExtension) {
        // The extension is found by this record's own code, cut to the length of the master's: a
        // key of 6 bytes against a length of 4 gives the first 4.
        if (char const *pClave = GetClaveCodigo())
            clave = QByteArray(pClave, GetKeylenCodigo()).left(pMaestro->GetKeylenCodigo());
        VCMapObjeto const *pIndice = GetIndiceCodigo(pMaestro->GetMapTabla());
        bHallada = pIndice && pMaestro->BuscaLeeKeyFromCache(pIndice->GetIdentificador(), clave);
    } else if (bPorCodigo) {
        // The value must be in the master first, because BuscaLeeCodigoFromCache() builds the key
        // from the master's own fields.
        CampoToFichaMaestro(nCampo);
        bHallada = pMaestro->BuscaLeeCodigoFromCache(clave);
    } else {
        if (eEnlace == EEnlace::IndirectoReal)
            GetCampoBuffer(nCampo, clave);
        else if (!CalcularCampoPunteroIndirecto(nCampo, clave))
            return pMaestro;
        const VCIdentificadorPrimario &idIndice = GetIDIndicePunteroIndirectoCampo(pCampo);
        // The index is searched with keys of its whole length: 3 bytes for an index of 8 get 5
        // zero bytes. A longer value isn't cut.
        clave = clave.leftJustified(pMaestro->GetKeylen(idIndice), '\0');
        bHallada = pMaestro->BuscaLeeKeyFromCache(idIndice, clave);
    }
    return pMaestro;
}

// --- Masters by the value of a field -----------------------------------------------------------------------------------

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
    // Noted before pIndice is filled in, as afterwards nothing tells whether the caller gave an
    // index. The clearing of the master and the setting of the pointer field depend on it.
    const bool bIndicePropio = !pIndice;
    if (bIndicePropio && !(pIndice = GetIndiceDelCampo(pTabla, idCampoMaestro)))
        return nullptr;
    // In these modes the key must come from pValor and otherwise empty fields, not from what an
    // earlier search left in the master. With the caller's index the fields stay, so they can
    // supply other parts of its key.
    if (bIndicePropio && nModo >= 3 && nModo <= 6)
        pMaestro->Init();
    if (pValor)
        pMaestro->m_pRegistro->SetCampo(nCampoMaestro, *pValor);
    const int nIndice = pTabla->LocalizaObjeto(pIndice);
    const bool bClave = nIndice >= 0 && pMaestro->m_pRegistro->CalcularClaves(nIndice);
    // Kept in an array of its own, because the search reads into the same record from which the
    // key was calculated.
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
    // The route needs the pointer field and the master's field; with fewer parts there is no
    // master, and further parts are ignored.
    return partes.size() < 2 ? nullptr
                             : TicarMaestroOC(VCIdentificadorPrimario(partes.at(0)), VCIdentificadorPrimario(partes.at(1)), pValor, nModo, pIndice);
}
