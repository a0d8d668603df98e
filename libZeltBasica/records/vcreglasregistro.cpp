#include "vcreglasregistro.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include <QCoreApplication>
#include <algorithm>

bool VCClavesGuardadas::SiguienteContador(unsigned int &)
{
    return false;
}

VCReglasRegistro::VCReglasRegistro(VCMapObjeto const *pTabla, VCClavesGuardadas &claves)
    : m_pTabla(pTabla), m_claves(claves), m_nCampoCodigo(::GetNumeroCampoCodigo(pTabla)),
      m_nIndiceCodigo(::GetNumeroIndiceCodigo(pTabla))
{
}

static bool SonTodos(QByteArray const &bytes, char cByte)
{
    return std::all_of(bytes.begin(), bytes.end(), [cByte](char c) { return c == cByte; });
}

// --- the two questions

unsigned short VCReglasRegistro::CompruebaAlta(VCRegistro &registro)
{
    unsigned short nError = eBien;
    if (m_nCampoCodigo >= 0) {
        const bool bSirve = EsCodigoCorrecto(registro);
        const bool bRepetido = bSirve && YaExisteCodigo(registro);
        if (!EsCodigoAutomatico())
            nError = !bSirve ? eCodigoNoValido : bRepetido ? eCodigoRepetido : eBien;
        else if ((!bSirve || bRepetido) && !InitClaveAutomatica(registro))
            nError = eCodigoNoValido;
    }
    QList<VCMapObjeto *> indices;
    if (ExisteEnIndicesClaveUnica(registro, indices))
        return eClaveRepetida;
    return nError;
}

unsigned short VCReglasRegistro::CompruebaModificacion(VCRegistro &registro, bool &bCambiaCodigo)
{
    unsigned short nError = eBien;
    bCambiaCodigo = false;
    if (m_nCampoCodigo >= 0) {
        const QList<int> ascendientes = GetAscendientes();
        const bool bOtroMaestro = std::any_of(ascendientes.begin(), ascendientes.end(),
                                              [&registro](int nCampo) { return registro.HaCambiado(nCampo); });
        bCambiaCodigo = bOtroMaestro || registro.HaCambiado(m_nCampoCodigo);
        if (bOtroMaestro)
            nError = RefreshClaveAutomaticaSubmaestros(registro) ? eBien : eCodigoNoValido;
        else if (bCambiaCodigo)
            nError = !EsCodigoCorrecto(registro) ? eCodigoNoValido : YaExisteCodigo(registro) ? eCodigoRepetido : eBien;
    }
    QList<VCMapObjeto *> indices;
    if (ExisteEnIndicesClaveUnica(registro, indices, true))
        return eClaveRepetida;
    return nError;
}

QMap<int, QSet<int>> GetCaminosASubMaestros(VCMapObjeto const *pTabla)
{
    QMap<int, QSet<int>> caminos;
    VCFormatoTabla const &formato = VCFormatoTabla::De(pTabla);
    for (int i = 0; i < formato.m_campos.size(); i++) {
        QList<VCIdentificadorPrimario> ids;
        if (formato.GetCampo(i).eTipoPuntero != EMITipoCampoPuntero::Maestro || !GetIDCamposAscendientes(::GetCampo(pTabla, i), ids) || ids.isEmpty())
            continue;
        caminos[i].insert(i);
        for (VCIdentificadorPrimario const &id : qAsConst(ids))
            caminos[i].insert(formato.GetNumeroCampo(id));
    }
    return caminos;
}

bool MezclaSubMaestros(VCRegistro const &registro, QByteArray const &guardado)
{
    VCFormatoTabla const &formato = VCFormatoTabla::De(registro.GetMapTabla());
    const auto bytes = [&](QByteArray const &buffer, int nCampo) {
        return buffer.mid(int(formato.GetCampo(nCampo).nPosicion), formato.GetCampo(nCampo).nLongitud);
    };
    const QMap<int, QSet<int>> caminos = GetCaminosASubMaestros(registro.GetMapTabla());
    for (auto it = caminos.begin(); it != caminos.end(); ++it) {
        bool bMio = false, bSuyo = false;
        for (const int nCampo : it.value()) {
            if (bytes(registro.GetBuffer(), nCampo) != bytes(guardado, nCampo))
                (registro.HaCambiado(nCampo) ? bMio : bSuyo) = true;
        }
        const bool bNombra = !SonTodos(bytes(registro.HaCambiado(it.key()) ? registro.GetBuffer() : guardado, it.key()), 0);
        if (bMio && bSuyo && bNombra)
            return true;
    }
    return false;
}

// --- codes

bool VCReglasRegistro::EsCodigoAutomatico() const
{
    return m_nCampoCodigo >= 0 && GetModoGenerarClave(::GetCampo(m_pTabla, m_nCampoCodigo)) != EMIModoGenerarClaves::No;
}

QList<int> VCReglasRegistro::GetAscendientes() const
{
    QList<int> campos;
    QList<VCIdentificadorPrimario> ids;
    if (GetTipoTabla(m_pTabla) != EMITipoTabla::SubMaestro || m_nCampoCodigo < 0)
        return campos;
    GetIDCamposAscendientes(::GetCampo(m_pTabla, m_nCampoCodigo), ids);
    for (VCIdentificadorPrimario const &id : qAsConst(ids)) {
        const int nCampo = VCFormatoTabla::De(m_pTabla).GetNumeroCampo(id);
        if (nCampo >= 0)
            campos.append(nCampo);
    }
    return campos;
}

bool VCReglasRegistro::EsCodigoCorrecto(VCRegistro const &registro) const
{
    if (m_nCampoCodigo < 0)
        return true;
    const QList<int> ascendientes = GetAscendientes();
    return !registro.IsEmpty(m_nCampoCodigo)
        && std::none_of(ascendientes.begin(), ascendientes.end(), [&registro](int nCampo) { return registro.IsEmpty(nCampo); });
}

QByteArray VCReglasRegistro::GetClaveCodigo(VCRegistro &registro) const
{
    if (m_nIndiceCodigo < 0 || registro.CalcularClaves(m_nIndiceCodigo) < 1)
        return QByteArray();
    return registro.GetKeydirArray(m_nIndiceCodigo)->GetEntrada(0).left(registro.GetKeylenIndice(m_nIndiceCodigo));
}

bool VCReglasRegistro::YaExisteCodigo(VCRegistro &registro)
{
    const QByteArray clave = GetClaveCodigo(registro);
    return !clave.isNull() && m_claves.BusKeyCual(VCClavesGuardadas::Igual, m_nIndiceCodigo, clave, nullptr) != 0;
}

void VCReglasRegistro::AvisaDesbordado(VCRegistro const &registro) const
{
    const QList<int> ascendientes = GetAscendientes();
    const QString szTabla = m_pTabla->GetNombre();
    QString szTexto;
    if (ascendientes.isEmpty() && m_claves.EstaEnMemoria()) {
        szTexto = QCoreApplication::translate("VCReglasRegistro", "Código desbordado en tabla en memoria: %1").arg(szTabla);
    } else if (ascendientes.isEmpty()) {
        szTexto = QCoreApplication::translate("VCReglasRegistro", "Código desbordado en tabla: %1").arg(szTabla);
    } else if (m_claves.EstaEnMemoria()) {
        QString szMaestro;
        registro.GetCampo(ascendientes.last(), szMaestro);
        szTexto = QCoreApplication::translate("VCReglasRegistro", "Código submaestro desbordado en tabla en memoria: Tabla=%1 Maestro=%2")
                      .arg(szTabla, szMaestro);
    } else {
        szTexto = QCoreApplication::translate("VCReglasRegistro", "Código submaestro desbordado en tabla: %1").arg(szTabla);
    }
    SendMensajeError(szTexto, VCGestorMensajes::Critico);
}

bool VCReglasRegistro::InitClaveAutomatica(VCRegistro &registro)
{
    if (GetTipoTabla(m_pTabla) == EMITipoTabla::SubMaestro)
        return RefreshClaveAutomaticaSubmaestros(registro);
    if (m_nCampoCodigo < 0 || m_nIndiceCodigo < 0)
        return false;
    if (GetModoGenerarClave(::GetCampo(m_pTabla, m_nCampoCodigo)) == EMIModoGenerarClaves::ContadorEnVariable) {
        unsigned int nNumero = 0;
        do {                                             // skips codes that are in use
            if (!m_claves.SiguienteContador(nNumero))
                return false;
            registro.SetCampo(m_nCampoCodigo, QString::number(nNumero));
        } while (YaExisteCodigo(registro) || m_claves.QuedanExtensiones(registro));
        return true;
    }
    QByteArray ultima;
    registro.ClearCampo(m_nCampoCodigo);
    if (m_claves.BusKeyCual(VCClavesGuardadas::Ultima, m_nIndiceCodigo, QByteArray(), &ultima) != 0) {
        if (SonTodos(ultima, '\xFF')) {
            AvisaDesbordado(registro);
            return false;
        }
        registro.SetCampoFromBuffer(m_nCampoCodigo, ultima);
    }
    return PasaAlSiguiente(registro);
}

bool VCReglasRegistro::PasaAlSiguiente(VCRegistro &registro)
{
    QByteArray anterior;
    do {
        anterior = registro.GetBuffer();
        registro.IncrementaCampo(m_nCampoCodigo);
    } while (registro.GetBuffer() != anterior && (YaExisteCodigo(registro) || m_claves.QuedanExtensiones(registro)));
    return !YaExisteCodigo(registro);                    // the highest code can't be incremented
}

bool VCReglasRegistro::RefreshClaveAutomaticaSubmaestros(VCRegistro &registro)
{
    const QList<int> ascendientes = GetAscendientes();
    int nPrefijo = 0;
    for (int nCampo : ascendientes) {
        if (registro.IsEmpty(nCampo))
            return false;
        nPrefijo += GetLongitudCampo(m_pTabla, nCampo);
    }
    if (nPrefijo == 0 || m_nIndiceCodigo < 0)
        return false;
    registro.ClearCampo(m_nCampoCodigo);
    registro.IncrementaCampo(m_nCampoCodigo);            // without a code there would be no key
    const QByteArray clave = GetClaveCodigo(registro);
    if (clave.isNull())
        return false;
    const QByteArray maestro = clave.left(nPrefijo);
    registro.ClearCampo(m_nCampoCodigo);
    QByteArray ultima;
    if (m_claves.BusKeyCual(VCClavesGuardadas::IgualOMenor, m_nIndiceCodigo, maestro.leftJustified(clave.size(), '\xFF'), &ultima) == 0
        || !ultima.startsWith(maestro))
        return PasaAlSiguiente(registro);
    const QByteArray codigo = ultima.mid(nPrefijo);
    if (SonTodos(codigo, '\xFF')) {
        AvisaDesbordado(registro);
        return false;
    }
    registro.SetCampoFromBuffer(m_nCampoCodigo, codigo);
    return PasaAlSiguiente(registro);
}

// --- unique keys

bool VCReglasRegistro::ExisteEnIndice(VCRegistro &registro, int nIndice)
{
    if (registro.CalcularClaves(nIndice) < 1)
        return false;
    const QByteArray clave = registro.GetKeydirArray(nIndice)->GetEntrada(0).left(registro.GetKeylenIndice(nIndice));
    const unsigned int nOtro = m_claves.BusKeyCual(VCClavesGuardadas::Igual, nIndice, clave, nullptr);
    return nOtro != 0 && nOtro != registro.m_nDir;
}

bool VCReglasRegistro::ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices, bool bSoloCambiadas)
{
    bool bExiste = false;
    for (int i = 0; i < NumeroIndices(m_pTabla); i++) {
        if (::GetTipoIndice(m_pTabla, i) != EMITipoIndice::ClaveUnica
            || (registro.HayCondicionParaIndexar(i) && !registro.CumpleCondicionParaIndexar(i, false)))
            continue;
        int nViejas = 0, nNuevas = 0;
        if (bSoloCambiadas && !registro.CalcularModClaves(i, &nViejas, &nNuevas))
            continue;
        if (ExisteEnIndice(registro, i)) {
            indices.append(::GetIndice(m_pTabla, i));
            bExiste = true;
        }
    }
    return bExiste;
}
