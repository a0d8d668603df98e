/*
 * Keeps a record as two byte buffers with the same layout, one with the present contents and one
 * with those from before the changes; comparing them field by field tells what has changed.
 * m_formato gives the place and length of each field, so the functions that replace both buffers
 * take over the table's layout first, and other buffers are cut or filled to its length. Init()
 * drops the keys and object contents that belonged to the former data. The AtrapaDeOtroRegistro()
 * functions start from an empty record and fill it field by field, through bytes, text, typed
 * values or formulas.
 */
#include "vcregistro.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "model/values/vccampoobjeto.h"
#include <algorithm>

VCRegistro::VCRegistro(VCMapObjeto const *pTabla)
    : m_pTabla(pTabla)
{
    Init(true);
}

// m_formato is still null when the assignment calls Init(false), so that path must not use the
// layout.
VCRegistro::VCRegistro(VCRegistro const &otro)
    : VCObjeto()
    , VCLectorRegistro(otro)
    , m_pTabla(otro.m_pTabla)
{
    *this = otro;
}

VCRegistro::~VCRegistro()
{
    Init(false);
}

VCRegistro &VCRegistro::operator=(VCRegistro const &otro)
{
    // Init(false) below deletes the object contents, so there would be nothing left to copy.
    if (this == &otro)
        return *this;
    Init(false);
    // Layout and buffers are taken together: the bytes only make sense with the layout they were
    // written for, which needn't be the table's present one.
    m_pTabla = otro.m_pTabla;
    m_formato = otro.m_formato;
    m_buffer = otro.m_buffer;
    m_bufferViejo = otro.m_bufferViejo;
    m_nDir = otro.m_nDir;
    m_nError = otro.m_nError;
    CopyCampoObjetosFrom(otro);
    return *this;
}

// --- Buffers -----------------------------------------------------------------------------------------------------------

// Takes over the table's present layout. Only for functions that replace the buffers: these must have the same layout.
void VCRegistro::PonFormato()
{
    VCFormatoTabla const &formato = VCFormatoTabla::De(m_pTabla);
    if (&formato != m_formato.data())
        m_formato = QExplicitlySharedDataPointer<VCFormatoTabla const>(&formato);
}

QByteArray VCRegistro::Ajustado(QByteArray const &buffer) const
{
    const int nLongitud = int(m_formato->m_nLongitud);
    // With a record length of 10, a buffer of 7 bytes gets 3 zeros and one of 12 loses its last 2.
    return buffer.size() < nLongitud ? buffer + QByteArray(nLongitud - buffer.size(), '\0') : buffer.left(nLongitud);
}

void VCRegistro::Init(bool bLimpiarBuffers)
{
    m_nDir = 0;
    if (bLimpiarBuffers) {
        // The layout comes first because it decides the length. The old buffer then gets the same
        // zeros, so no field counts as changed.
        PonFormato();
        m_buffer.fill('\0', int(m_formato->m_nLongitud));
        m_bufferViejo = m_buffer;
    }
    ClearClaves();
    ClearCampoObjetos();
    ClearCampoObjetosViejos();
}

bool VCRegistro::InitContenidos()
{
    Init(true);
    const int nCodigo = GetNumeroCampoCodigo(m_pTabla);
    VCCalculador calculador(this);
    // The code field and contents that depend on other fields are left out and stay empty. What is
    // set here goes to the new buffer only, so it counts as a change.
    for (int i = 0; VCMapObjeto const *pCampo = ::GetCampo(m_pTabla, i); i++) {
        if (i != nCodigo && TieneContenidoInicialCampo(pCampo) && !DependeDeOtrosCampos(pCampo))
            SetCampo(i, calculador.Calcular(GetContenidoInicialCampo(pCampo)));
    }
    return nCodigo >= 0 && GetModoGenerarClave(::GetCampo(m_pTabla, nCodigo)) != EMIModoGenerarClaves::No;
}

void VCRegistro::SetBuffer(QByteArray const &buffer)
{
    // Keys, object contents and m_nDir stay as they are; a caller that loads another record must
    // deal with them itself.
    PonFormato();
    SetBufferOnlyNew(buffer);
    IgualaBuffers();
}

// For cached records, which are read by the million: normally allocates no memory, and shares none with other threads.
void VCRegistro::CargaBytes(unsigned int nPosicion, char const *pBytes, int nBytes)
{
    if (!m_claves.isEmpty() || !m_clavesViejas.isEmpty() || !m_camposObjeto.isEmpty() || !m_camposObjetoViejos.isEmpty())
        Init(false);
    if (m_pTabla->GetDerivado() != m_formato.data())
        PonFormato();
    m_nDir = nPosicion;
    const int nLongitud = int(m_formato->m_nLongitud), nComunes = qMin(nBytes, nLongitud);
    for (QByteArray *pBuffer : {&m_buffer, &m_bufferViejo}) {       // copying twice is faster than counting references
        // A record that is reused for the same table already has this length and keeps its memory.
        if (pBuffer->size() != nLongitud)
            pBuffer->resize(nLongitud);
        char *p = pBuffer->data();
        memcpy(p, pBytes, size_t(nComunes));
        if (nComunes < nLongitud)
            memset(p + nComunes, 0, size_t(nLongitud - nComunes));
    }
}

void VCRegistro::SetBufferOnlyNew(QByteArray const &buffer)
{
    if (buffer.size() == int(m_formato->m_nLongitud))    // the usual case: runs for each record of a list
        m_buffer = buffer;
    else
        m_buffer = Ajustado(buffer);
}

void VCRegistro::SetBufferOnlyVie(QByteArray const &buffer) { m_bufferViejo = Ajustado(buffer); }

// Merges field by field. If A and B were both 1, A is now 2 here and B is 3 in the stored record,
// the result is A = 2 and B = 3. If both sides changed the same field, the value from here wins.
void VCRegistro::PonSobre(QByteArray const &guardado)
{
    const QByteArray ajustado = Ajustado(guardado);
    if (ajustado == m_bufferViejo)
        return;
    QByteArray mezcla = ajustado;
    for (VCFormatoCampo const &campo : m_formato->m_campos) {
        char const *pNuevo = m_buffer.constData() + campo.nPosicion;
        if (memcmp(pNuevo, m_bufferViejo.constData() + campo.nPosicion, campo.nLongitud) != 0)
            memcpy(mezcla.data() + campo.nPosicion, pNuevo, campo.nLongitud);
    }
    // The old buffer can be replaced only now, since the loop compares with it. Afterwards the
    // fields changed here still count as changed, unless the stored record has the same value.
    SetBufferOnlyNew(mezcla);
    m_bufferViejo = ajustado;
}

void VCRegistro::SetFinalLimites()
{
    m_nDir = 0xFFFFFFFF;
    m_buffer.fill('\xFF');
    // Keys computed from the former contents no longer match the buffer.
    ClearClaves();
    for (int i = 0; i < m_formato->m_campos.size(); i++) {
        if (Formato(i).eTipo == EMITipoCampo::Hora)
            SetCampo(i, QTime(23, 59, 59));
        else if (Formato(i).eTipo == EMITipoCampo::Fecha)
            SetCampo(i, QDate(8000, 12, 31));
    }
}

// --- Tests and changes -------------------------------------------------------------------------------------------------

int VCRegistro::ResuelvePuntero(int nCampo) const
{
    if (Formato(nCampo).eTipoPuntero != EMITipoCampoPuntero::MaestroExtension)
        return nCampo;
    static const VCIdentificadorPrimario idCodigo("ID");
    const int nCodigo = m_formato->GetNumeroCampo(idCodigo);
    // The code field may be a virtual pointer itself. Then -1 is returned, which reads as an empty
    // field, instead of a place that would need resolving again.
    return Formato(nCodigo).eTipo == EMITipoCampo::PunteroVirtual ? -1 : nCodigo;
}

// True for a length of 0, so a field without bytes counts as empty.
static bool SonCeros(char const *p, int n)
{
    return std::all_of(p, p + n, [](char c) { return !c; });
}

bool VCRegistro::IsEmpty() const
{
    if (!m_buffer.at(0) && !SonCeros(m_buffer.constData(), m_buffer.size()))
        return false;
    return !HayAlgunCampoObjetoConContenido();
}

bool VCRegistro::IsEmpty(int nCampo) const
{
    VCFormatoCampo const &formato = Formato(Resuelve(nCampo));
    return SonCeros(Hueco(formato), formato.nLongitud);
}

bool VCRegistro::HaCambiado(int nCampo) const
{
    nCampo = Resuelve(nCampo);
    // The content of an object field lives outside the buffer, so equal bytes don't prove that it
    // is unchanged.
    VCCampoObjeto const *pObjeto = GetCampoObjeto(nCampo);
    if (pObjeto && pObjeto->HaCambiado())
        return true;
    VCFormatoCampo const &formato = Formato(nCampo);
    return memcmp(Hueco(formato), m_bufferViejo.constData() + formato.nPosicion, formato.nLongitud) != 0;
}

void VCRegistro::DejarComoEstaba(int nCampo)
{
    // Only the bytes in the buffer go back; keys and object contents aren't touched.
    VCFormatoCampo const &formato = Formato(nCampo);
    memcpy(Hueco(formato), m_bufferViejo.constData() + formato.nPosicion, formato.nLongitud);
}

// --- From other records ------------------------------------------------------------------------------------------------

bool VCRegistro::SonMismoFormatoDato(int nCampo, VCRegistro const *pOtro, int nCampoOtro) const
{
    // Decimals and sign matter because they decide how the bytes of a number are read. Fields
    // without bytes never match.
    VCFormatoCampo const &a = Formato(nCampo), &b = pOtro->Formato(nCampoOtro);
    return EsCampoIndexable(a.eTipo) && a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nLongitud
        && (a.eTipo != EMITipoCampo::Numerico || (a.nDecimales == b.nDecimales && a.bSigno == b.bSigno));
}

// Copies a field: as bytes if both fields have the same format, as text if one of them is a text, or else as a typed value,
// since dates and numbers can change when converted to text.
static void CopiaCampo(VCRegistro &destino, int nDestino, VCRegistro const &origen, int nOrigen)
{
    const auto esTexto = [](VCRegistro const &registro, int nCampo) {
        const EMITipoCampo eTipo = GetTipoCampo(registro.GetMapTabla(), nCampo);
        return EsCampoAlfabetico(eTipo) || eTipo == EMITipoCampo::Objeto || eTipo == EMITipoCampo::FormulaAlfabetica;
    };
    if (destino.SonMismoFormatoDato(nDestino, &origen, nOrigen)) {
        QByteArray bytes;
        origen.GetCampoBuffer(nOrigen, bytes);
        destino.SetCampoFromBuffer(nDestino, bytes);
    } else if (EsCampoDeTiempo(GetTipoCampo(origen.GetMapTabla(), nOrigen)) && origen.IsEmpty(nOrigen)) {
        destino.ClearCampo(nDestino);                    // converted to text it would become midnight
    } else if (esTexto(destino, nDestino) || esTexto(origen, nOrigen)) {
        QString szTexto;
        origen.GetCampo(nOrigen, szTexto);
        destino.SetCampo(nDestino, szTexto);
    } else if (origen.IsEmpty(nOrigen) && !EsCampoFormula(GetTipoCampo(origen.GetMapTabla(), nOrigen))) {
        // An empty field stays empty instead of becoming a converted zero.
        destino.ClearCampo(nDestino);
    } else {
        // A formula gets here even if its own bytes are zeros, because they say nothing about its
        // result.
        VCDato dato;
        origen.GetCampo(nOrigen, dato);
        destino.SetCampo(nDestino, dato);
    }
}

void VCRegistro::AtrapaDeOtroRegistro(VCRegistro const *pOtro)
{
    // Init(true) would erase the source before it is read.
    if (pOtro == this)
        return;
    Init(true);
    for (auto it = m_formato->m_numeros.begin(); it != m_formato->m_numeros.end(); ++it) {
        const int nOtro = pOtro->m_formato->GetNumeroCampo(it.key());
        if (nOtro >= 0)
            CopiaCampo(*this, it.value(), *pOtro, nOtro);
    }
}

void VCRegistro::AtrapaDeOtroRegistro(VCRegistro const *pOtro, QList<int> const &campos, QList<bool> const &enBruto, QList<VCFormula *> const &formulas)
{
    if (pOtro == this)
        return;
    Init(true);
    const int nCampos = m_formato->m_campos.size();
    for (int i = 0; i < nCampos; i++) {
        // A list that is too short counts as having no source field, no raw copy and no formula
        // for the remaining places.
        const int nOtro = campos.value(i, -1);
        if (nOtro < 0 || formulas.value(i))
            continue;
        if (enBruto.value(i)) {
            QByteArray bytes;
            pOtro->GetCampoBuffer(nOtro, bytes);
            SetCampoFromBuffer(i, bytes);
        } else {
            CopiaCampo(*this, i, *pOtro, nOtro);
        }
    }
    // Formulas run in a second pass, so they can use all the copied fields, also those at later
    // places. Among themselves they run by place: the formula of field 5 finds the result of field
    // 2, not the other way round.
    VCCalculador calculador(this);
    for (int i = 0; i < nCampos; i++) {
        VCFormula const *pFormula = formulas.value(i);
        if (!pFormula)
            continue;
        if (campos.value(i, -1) >= 0) {
            VCDato dato;
            pOtro->GetCampo(campos.at(i), dato);
            calculador.SetVariableSistema(VCCalculador::eInterchangeDat, dato);
        }
        SetCampo(i, calculador.Calcular(*pFormula));
    }
}

void VCRegistro::AtrapaDeOtroRegistroBufferCompleto(VCRegistro const *pOtro)
{
    // Taken before Init(true), which would clear it if both records are the same object.
    const QByteArray buffer = pOtro->m_buffer;
    Init(true);
    m_buffer = Ajustado(buffer);
}

void VCRegistro::AtrapaCampoDeOtroRegistroMismaTabla(VCRegistro const *pOtro, int nCampo)
{
    QByteArray bytes;
    pOtro->GetCampoBuffer(nCampo, bytes);
    SetCampoFromBuffer(nCampo, bytes);
}

void VCRegistro::SetOldFrom(VCRegistro const *pOtro)
{
    m_buffer = Ajustado(pOtro->m_bufferViejo);
    CamposObjeto copias;
    // Each record deletes its own object contents, so the pointers can't be shared.
    for (auto it = pOtro->m_camposObjetoViejos.begin(); it != pOtro->m_camposObjetoViejos.end(); ++it)
        copias.insert(it.key(), new VCCampoObjeto(*it.value()));
    // Must come before the map is replaced, or the former contents would never be deleted.
    ClearCampoObjetos();
    m_camposObjeto = copias;
}
