/*
 * Wraps one record of a table and gives access to its fields, whether a value lies in the record
 * itself, in the content of an object field, or in a master that a pointer field leads to. The
 * SetCampo() overloads pass text for object fields on to CambiaCampoObjeto() and report what they
 * store with OnChangeCampo(). The questions about changes rest on the old and new values that the
 * record keeps; formula fields are judged by the fields they use. Fichas of masters are held in a
 * map beside the record and have to be reset when the record is replaced by other contents.
 */
#include "vcficha.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include <QImage>
#include <QPointer>
#include <QVariant>
#include <memory>

VCFicha::VCFicha(VCMapObjeto const *pTabla)
    : m_pRegistro(new VCRegistro(pTabla))
{
}

// The copy gets a new record of the same table, but not the values in it, nor the masters or the
// calculator. Use CopyFrom() for the values.
VCFicha::VCFicha(VCFicha const &otra)
    : VCObjeto()
    , m_pRegistro(otra.m_pRegistro ? new VCRegistro(otra.m_pRegistro->GetMapTabla()) : nullptr)
    , m_bPropagarCambios(otra.m_bPropagarCambios)
{
}

VCFicha::~VCFicha()
{
    delete m_pCalculador;
    // An external record belongs to whoever passed it to SetRegistroExterno().
    if (!m_bRegistroExterno)
        delete m_pRegistro;
    ClearAllFichasMaestros();
}

VCResultado VCFicha::Lee(unsigned int nPosicion)
{
    // The error to return if Leer() fails without setting another one. Haz() does the same with
    // its own default.
    m_resultado = eFichaNoExiste;
    return Leer(nPosicion) ? VCResultado() : m_resultado;
}

VCResultado VCFicha::Haz(Escritura escribe, unsigned int nTransaccion)
{
    m_resultado = eNegadaPorTrigger;
    return (this->*escribe)(nTransaccion) ? VCResultado() : m_resultado;
}

void VCFicha::CrearRegistro(VCMapObjeto const *pTabla)
{
    // SetRegistroExterno() frees the previous record if it was owned, but marks the new one as
    // external. The flag must be reset afterwards, or nobody would delete the new record.
    SetRegistroExterno(new VCRegistro(pTabla));
    m_bRegistroExterno = false;
}

void VCFicha::SetRegistroExterno(VCRegistro *pRegistro)
{
    // Passing the record that is already owned doesn't delete it; it only hands the ownership over
    // to the caller.
    if (!m_bRegistroExterno && m_pRegistro != pRegistro)
        delete m_pRegistro;
    m_pRegistro = pRegistro;
    m_bRegistroExterno = true;
}

void VCFicha::CopyFrom(VCFicha const *pOtra)
{
    *m_pRegistro = *pOtra->m_pRegistro;
}

// Includes the masters: one that another user has deleted since couldn't be read again.
std::function<void()> VCFicha::GuardaContenido()
{
    // The copies are shared so that the returned function can itself be copied. The QPointers
    // become null if a ficha is destroyed before that function is called; its copy is then
    // skipped. This ficha must be the first entry, because the function resets the masters through
    // it.
    QList<QPair<QPointer<VCFicha>, std::shared_ptr<VCRegistro>>> fichas {{this, std::make_shared<VCRegistro>(*m_pRegistro)}};
    for (auto it = m_mapFichasMaestros.cbegin(); it != m_mapFichasMaestros.cend(); ++it) {
        if (VCRegistro const *pMaestro = it.value()->m_pRegistro)
            fichas.append({it.value(), std::make_shared<VCRegistro>(*pMaestro)});
    }
    return [fichas] {
        // This must come before the copies are put back; afterwards it would discard the masters'
        // restored contents.
        if (fichas.first().first)
            fichas.first().first->InitAllFichasMaestros();
        for (auto const &[pFicha, pGuardado] : fichas) {
            if (pFicha && pFicha->m_pRegistro)
                *pFicha->m_pRegistro = *pGuardado;
        }
    };
}

void VCFicha::Init()
{
    m_bContenidosIniciados = false;
    if (!m_pRegistro)
        return;
    m_pRegistro->Init(true);
    InitAllFichasMaestros();
}

// --- Fields ------------------------------------------------------------------------------------------------------------

unsigned int VCFicha::GetDir() const { return m_pRegistro ? m_pRegistro->m_nDir : 0; }

VCMapObjeto const *VCFicha::GetMapCampo(int nCampo) const
{
    return m_pRegistro ? ::GetCampo(m_pRegistro->GetMapTabla(), nCampo) : nullptr;
}

int VCFicha::GetNumeroCampo(VCIdentificadorPrimario const &idCampo) const
{
    return m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
}

// Null also for an object field whose content isn't in memory. Callers then fall back on what the
// record's own field says.
VCCampoObjeto *VCFicha::GetCampoObjeto(int nCampo) const
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    return pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Objeto ? m_pRegistro->GetCampoObjeto(pCampo->GetIdentificador()) : nullptr;
}

bool VCFicha::EsCampoTextual(int nCampo) const
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo || GetTipoCampo(pCampo) != EMITipoCampo::Objeto)
        return false;
    const EMITipoCampoObjeto eTipo = GetTipoCampoObjeto(pCampo);
    return eTipo == EMITipoCampoObjeto::Texto || eTipo == EMITipoCampoObjeto::TextoEnriquecido || eTipo == EMITipoCampoObjeto::Formula;
}

// Without cambia this empties the content, even if it was never loaded.
void VCFicha::CambiaCampoObjeto(int nCampo, std::function<void(VCCampoObjeto &)> const &cambia)
{
    VCCampoObjeto *pObjeto = GetCampoObjeto(nCampo);
    // To empty a content that isn't loaded, an object is created only if the record says that the
    // field has one. The emptying is then held in that object. If the field is already empty,
    // there is nothing to do.
    if (!pObjeto && (cambia || !m_pRegistro->IsEmpty(nCampo)))
        pObjeto = m_pRegistro->NewCampoObjeto(GetMapCampo(nCampo)->GetIdentificador());
    if (pObjeto && cambia)
        cambia(*pObjeto);
    else if (pObjeto)
        pObjeto->SetContenido(VCBuffer());
    OnChangeCampo(nCampo);
}

void VCFicha::SetCampo(int nCampo, VCDato const &dato)
{
    if (EsCampoTextual(nCampo)) {
        SetCampo(nCampo, dato.GetTexto());
    } else if (m_pRegistro) {
        m_pRegistro->SetCampo(nCampo, dato);
        OnChangeCampo(nCampo);
    }
}

void VCFicha::SetCampo(int nCampo, QString const &szTexto)
{
    if (!m_pRegistro)
        return;
    if (!EsCampoTextual(nCampo)) {
        m_pRegistro->SetCampo(nCampo, szTexto);
        OnChangeCampo(nCampo);
    } else if (szTexto.isEmpty()) {
        CambiaCampoObjeto(nCampo, nullptr);
    } else {
        CambiaCampoObjeto(nCampo, [&szTexto](VCCampoObjeto &objeto) { objeto.SetTexto(szTexto); });
    }
}

void VCFicha::SetCampo(int nCampo, QVariant const &valor)
{
    if (EsCampoTextual(nCampo)) {
        SetCampo(nCampo, valor.toString());
    } else if (m_pRegistro) {
        m_pRegistro->SetCampo(nCampo, valor);
        OnChangeCampo(nCampo);
    }
}

void VCFicha::SetCampo(int nCampo, QImage const &imagen)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo || GetTipoCampo(pCampo) != EMITipoCampo::Objeto || GetTipoCampoObjeto(pCampo) != EMITipoCampoObjeto::Dibujo)
        return;
    if (imagen.isNull())
        CambiaCampoObjeto(nCampo, nullptr);
    else
        CambiaCampoObjeto(nCampo, [&imagen](VCCampoObjeto &objeto) { objeto.SetImage(imagen); });
}

bool VCFicha::IsEmpty(int nCampo) const
{
    // A content in memory decides, since it may have been changed after loading. Without a record,
    // each field counts as empty.
    VCCampoObjeto const *pObjeto = GetCampoObjeto(nCampo);
    return pObjeto ? pObjeto->IsEmpty() : !m_pRegistro || m_pRegistro->IsEmpty(nCampo);
}

bool VCFicha::HaCambiado(int nCampo) const
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo)
        return false;
    if (!EsCampoFormula(GetTipoCampo(pCampo))) {
        VCCampoObjeto const *pObjeto = GetCampoObjeto(nCampo);
        return pObjeto ? pObjeto->HaCambiado() : m_pRegistro->HaCambiado(nCampo);
    }
    // Stops endless recursion. If formula A uses B, and B uses A and the plain field C, then
    // asking for A asks B, which gets false for A here and goes on to C. So a change of C still
    // makes A count as changed.
    if (m_comprobando.contains(nCampo))                      // formulas that use each other
        return false;
    m_comprobando.append(nCampo);
    const QList<VCIdentificadorPrimario> campos = GetFormulaCampo(pCampo).GetCampos();
    const bool bCambiado = std::any_of(campos.begin(), campos.end(), [this](auto const &id) { return HaCambiado(GetNumeroCampo(id)); });
    // Nested calls have removed their own entries by now, so the last one is nCampo.
    m_comprobando.removeLast();
    return bCambiado;
}

void VCFicha::DejarComoEstaba(int nCampo)
{
    if (GetCampoObjeto(nCampo))                              // deletes it from memory only: it is loaded again when needed
        m_pRegistro->EliminarCampoObjeto(GetMapCampo(nCampo)->GetIdentificador());
    m_pRegistro->DejarComoEstaba(nCampo);
}

void VCFicha::GetCampoBuffer(int nCampo, QByteArray &bytes)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo || GetTipoCampo(pCampo) != EMITipoCampo::PunteroVirtual || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::IndirectoVirtual)
        m_pRegistro->GetCampoBuffer(nCampo, bytes);
    else if (!CalcularCampoPunteroIndirecto(nCampo, bytes))
        bytes.clear();
}

// All parts but the last name pointer fields, each looked up in the ficha reached so far. With
// three parts, the first leads to a master, the second to that master's master, and the third is
// read there. False means that a field wasn't found.
bool VCFicha::GetCampoBuffer(QString const &szRuta, QByteArray &bytes)
{
    QStringList partes;
    PartirIDCampo(szRuta, partes);
    if (partes.isEmpty())
        return false;
    VCFicha *pFicha = this;
    for (int i = 0; i < partes.size() - 1; i++) {
        const VCIdentificadorPrimario idCampo(partes.at(i));
        VCFicha *pMaestro = pFicha->TicarMaestro(idCampo);
        if (!pMaestro) {
            // A pointer field that leads to no master gives an empty value, not an error. The
            // remaining parts aren't checked then.
            bytes.clear();
            return pFicha->GetNumeroCampo(idCampo) >= 0;
        }
        pFicha = pMaestro;
    }
    const int nCampo = pFicha->GetNumeroCampo(VCIdentificadorPrimario(partes.last()));
    if (nCampo >= 0)
        pFicha->GetCampoBuffer(nCampo, bytes);
    return nCampo >= 0;
}

void VCFicha::GetCampo_DefaultLocaleFormat(int nCampo, QString &szTexto)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    // For an unknown field, any type that is neither date nor time will do: it leads to the last
    // branch.
    const EMITipoCampo eTipo = pCampo ? GetTipoCampo(pCampo) : EMITipoCampo::PunteroVirtual;
    if (eTipo == EMITipoCampo::Fecha || eTipo == EMITipoCampo::FormulaFecha) {
        QDate fecha;
        GetCampo(nCampo, fecha);
        szTexto = ConversionDato::Texto(fecha);
    } else if (eTipo == EMITipoCampo::Tiempo || eTipo == EMITipoCampo::FormulaTiempo) {
        QDateTime tiempo;
        GetCampo(nCampo, tiempo);
        szTexto = ConversionDato::Texto(tiempo);
    } else {
        GetCampo(nCampo, szTexto);
    }
}

// --- Keys and code -----------------------------------------------------------------------------------------------------

int VCFicha::GetKeylen(VCIdentificadorPrimario const &idIndice) const { return m_pRegistro->GetKeylenIndice(idIndice); }
int VCFicha::GetKeylen(int nIndice) const { return m_pRegistro->GetKeylenIndice(nIndice); }
int VCFicha::GetKeylenCodigo() const { return GetKeylen(GetNumeroIndiceCodigo(m_pRegistro->GetMapTabla())); }

// Null if the table has no code index or the record gives no key for it. The pointer leads into
// the record's key array, so use it before the keys are calculated again. Its length is
// GetKeylenCodigo().
char const *VCFicha::GetClaveCodigo()
{
    const int nIndice = GetNumeroIndiceCodigo(m_pRegistro->GetMapTabla());
    return nIndice >= 0 && m_pRegistro->CalcularClaves(nIndice) ? m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData() : nullptr;
}

bool VCFicha::HaCambiadoClave(int nIndice)
{
    const int nNuevas = m_pRegistro->CalcularClaves(nIndice), nViejas = m_pRegistro->CalcularVieClaves(nIndice);
    // Without a key on one side there is no entry to compare. A key that appears or disappears is
    // a change; none on both sides isn't.
    if (!nNuevas || !nViejas)
        return nNuevas || nViejas;
    return memcmp(m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData(),
                  m_pRegistro->GetVieKeydirArray(nIndice)->GetEntrada(0).constData(), size_t(GetKeylen(nIndice))) != 0;
}

bool VCFicha::EsCodigoAutomatico() const
{
    VCMapObjeto const *pTabla = m_pRegistro->GetMapTabla();
    VCMapObjeto const *pCodigo = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension ? nullptr : ::GetCampoCodigo(pTabla);
    return pCodigo && GetModoGenerarClave(pCodigo) != EMIModoGenerarClaves::No;
}

bool VCFicha::HaCambiadoCampoCodigo() const
{
    const int nCodigo = GetNumeroCampoCodigo(m_pRegistro->GetMapTabla());
    return nCodigo >= 0 && HaCambiado(nCodigo);
}

// The key of a sub-master also contains the code of its master. If record 5 moves from master A to
// master B, its code field is still 5, but its key changes, and only the check of the ascendants
// notices it.
bool VCFicha::HaCambiadoClaveCodigo() const
{
    return (GetTipoTabla(m_pRegistro->GetMapTabla()) == EMITipoTabla::SubMaestro && HaCambiadoAlgunAscendienteCodigoSubMaestro())
        || HaCambiadoCampoCodigo();
}

// The ascendants are fields of this same record, so their old and new values can be compared
// without reading a master.
bool VCFicha::HaCambiadoAlgunAscendienteCodigoSubMaestro() const
{
    VCMapObjeto const *pCodigo = ::GetCampoCodigo(m_pRegistro->GetMapTabla());
    QList<VCIdentificadorPrimario> ascendientes;
    return pCodigo && GetIDCamposAscendientes(pCodigo, ascendientes)
        && std::any_of(ascendientes.begin(), ascendientes.end(), [this](auto const &id) { return HaCambiado(GetNumeroCampo(id)); });
}
