#include "vcregistro.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "model/values/vccampoobjeto.h"
#include "records/vckeydirarray.h"
#include "records/clavesbusqueda.h"
#include "vcclavespalabras.h"
#include <QtEndian>

// Puts the record back to what it was before its changes, with keys and object fields. The destructor undoes this.
struct VCRegistro::Viejo
{
    explicit Viejo(VCRegistro &registro)
        : m_registro(registro)
        , m_buffer(registro.m_buffer)
    {
        m_registro.m_buffer = m_registro.m_bufferViejo;
        Cambia();
    }
    ~Viejo()
    {
        m_registro.m_buffer = m_buffer;
        Cambia();
    }

private:
    void Cambia()
    {
        m_registro.m_claves.swap(m_registro.m_clavesViejas);
        m_registro.m_camposObjeto.swap(m_registro.m_camposObjetoViejos);
    }
    VCRegistro &m_registro;
    QByteArray m_buffer;
};

VCKeydirArray *VCRegistro::GetClaves(Claves &claves, int nIndice)
{
    VCKeydirArray *&pClaves = claves[nIndice];
    if (!pClaves) {
        VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
        pClaves = pIndice ? new VCKeydirArray(pIndice) : new VCKeydirArray;
    }
    return pClaves;
}

VCKeydirArray *VCRegistro::GetKeydirArray(int nIndice) { return GetClaves(m_claves, nIndice); }
VCKeydirArray *VCRegistro::GetVieKeydirArray(int nIndice) { return GetClaves(m_clavesViejas, nIndice); }

// Deletes the keys. The list takes the index's present type and key length.
VCKeydirArray *VCRegistro::RenuevaClaves(int nIndice)
{
    VCKeydirArray *&pClaves = m_claves[nIndice];
    if (!pClaves)
        pClaves = new VCKeydirArray;
    if (VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice))
        pClaves->Renueva(pIndice);
    else
        pClaves->RemoveAll();
    return pClaves;
}

void VCRegistro::ClearClaves()
{
    if (m_claves.isEmpty() && m_clavesViejas.isEmpty())
        return;
    qDeleteAll(m_claves);
    qDeleteAll(m_clavesViejas);
    m_claves.clear();
    m_clavesViejas.clear();
}

int VCRegistro::GetKeylenIndice(VCIdentificadorPrimario const &idIndice) const
{
    VCMapObjeto const *pIndice = m_pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice);
    return pIndice ? GetLongitudClaveIndice(pIndice) : 0;
}

int VCRegistro::GetKeylenIndice(int nIndice) const
{
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    return pIndice ? GetLongitudClaveIndice(pIndice) : 0;
}

// --- Parts and their fields --------------------------------------------------------------------------------------------

int VCRegistro::LocalizaCampoParte(int nIndice, int nParte) const
{
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    VCMapObjeto const *pParte = pIndice ? GetParteIndice(pIndice, nParte) : nullptr;
    return pParte ? m_formato->GetNumeroCampo(::GetCampoParte(pParte)) : -1;
}

bool VCRegistro::IsEmptyCampoParte(int nIndice, int nParte) const
{
    const int nCampo = LocalizaCampoParte(nIndice, nParte);
    return nCampo < 0 || IsEmpty(nCampo);
}

bool VCRegistro::GetCampoParte(int nIndice, int nParte, QString &szTexto) const
{
    const int nCampo = LocalizaCampoParte(nIndice, nParte);
    if (nCampo < 0)
        return false;
    if (Formato(nCampo).eTipo != EMITipoCampo::Objeto) {
        GetCampo(nCampo, szTexto);
    } else if (VCCampoObjeto const *pObjeto = GetCampoObjeto(nCampo)) {
        switch (pObjeto->GetTipo()) {
        case EMITipoCampoObjeto::Texto:
        case EMITipoCampoObjeto::Formula: pObjeto->GetTexto(szTexto); break;
        case EMITipoCampoObjeto::TextoEnriquecido: pObjeto->GetTextoPlano(szTexto); break;
        default: GetCampo(nCampo, szTexto); break;
        }
    }
    return true;
}

bool VCRegistro::GetCampoParte(int nIndice, int nParte, VCDato &dato) const
{
    const int nCampo = LocalizaCampoParte(nIndice, nParte);
    if (nCampo < 0)
        return false;
    if (Formato(nCampo).eTipo != EMITipoCampo::Objeto) {
        GetCampo(nCampo, dato);
    } else if (GetCampoObjeto(nCampo)) {
        QString szTexto;
        GetCampoParte(nIndice, nParte, szTexto);
        dato = szTexto;
    }
    return true;
}

// Writes a part of a key with its real length. Returns true if the record has a value there.
bool VCRegistro::PonParteClave(VCMapObjeto const *pParte, char *pDestino, std::unique_ptr<VCCalculador> &pCalculador) const
{
    const VCFormaValor forma = GetFormaParte(pParte);
    const EMIConversionParteIndice eConversion = GetConversionParteIndice(pParte);
    if (GetModoParteIndice(pParte) == EMIModoParteIndice::Formula) {
        if (!pCalculador)
            pCalculador = std::make_unique<VCCalculador>(this);
        const VCDato dato = pCalculador->Calcular(GetFormulaParte(pParte));
        if (eConversion != EMIConversionParteIndice::Ninguna)
            EmpaquetaDato(dato, forma, pDestino, true);
        return !dato.IsEmpty();
    }
    const int nCampo = m_formato->GetNumeroCampo(::GetCampoParte(pParte));
    if (nCampo < 0)
        return false;
    VCFormatoCampo const &formato = Formato(nCampo);
    if (eConversion == EMIConversionParteIndice::Ninguna) {
        memcpy(pDestino, Hueco(formato), size_t(qMin<int>(forma.nLongitud, formato.nLongitud)));
    } else if (EsCampoAlfabetico(forma.eTipo)) {
        QString szTexto;
        GetCampo(nCampo, szTexto);
        EmpaquetaDato(szTexto, forma, pDestino, true);
    }
    return !IsEmpty(nCampo);
}

// --- Words -------------------------------------------------------------------------------------------------------------

int VCRegistro::CalcularClavesFromFrase(int nIndice, QString const &szFrase)
{
    VCKeydirArray *pClaves = RenuevaClaves(nIndice);
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    const EMITipoIndice eTipo = pClaves->GetTipoIndice();
    if (pIndice && (eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras))
        VCClavesPalabras(pIndice, *pClaves, m_nDir).Pon(szFrase);
    return pClaves->GetCuenta();
}

// --- Keys --------------------------------------------------------------------------------------------------------------

int VCRegistro::CalcularClaves(int nIndice)
{
    VCKeydirArray *pClaves = RenuevaClaves(nIndice);
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    if (!pIndice)
        return 0;
    const EMITipoIndice eTipo = pClaves->GetTipoIndice();
    const int nPartes = NumeroPartesIndice(pIndice), nKeylen = pClaves->GetKeylen();
    if (eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras) {
        VCClavesPalabras palabras(pIndice, *pClaves, m_nDir);
        for (int i = 0; i < nPartes; i++) {
            QString szTexto;
            GetCampoParte(nIndice, i, szTexto);
            palabras.Pon(szTexto);
        }
        return pClaves->GetCuenta();
    }
    if (eTipo > EMITipoIndice::TrozosDePalabras)
        return 0;

    // Creates a key for each alternative first part, or only one if the index has no alternatives.
    const bool bAlternativas = eTipo == EMITipoIndice::MultiplesClaves;
    const int nAlternativas = bAlternativas ? GetNumeroClavesIndice(pIndice) : 1;
    std::unique_ptr<VCCalculador> pCalculador;           // created when needed: few keys have formulas
    for (int k = 0; k < nAlternativas && (k < nPartes || !bAlternativas); k++) {
        char *pClave = pClaves->Add()->data();
        int nDesde = 0;
        bool bContenido = false;
        const auto ponParte = [&](int i) {
            VCMapObjeto const *pParte = GetParteIndice(pIndice, i);
            const bool bHay = PonParteClave(pParte, pClave + nDesde, pCalculador);
            nDesde += GetLongitudRealParte(pParte);
            return bHay;
        };
        if (bAlternativas)
            bContenido = ponParte(k);
        for (int i = bAlternativas ? nAlternativas : 0; i < nPartes; i++)
            bContenido = (ponParte(i) && !bAlternativas) || bContenido;
        if (!bContenido && eTipo != EMITipoIndice::AceptaRepetidas) {
            pClaves->RemoveAt(pClaves->GetCuenta() - 1);
            continue;
        }
        if (eTipo != EMITipoIndice::ClaveUnica)              // keys that may be equal also contain the record number
            qToBigEndian<quint32>(m_nDir, pClave + nDesde);
        qToBigEndian<quint32>(m_nDir, pClave + nKeylen);
    }
    return pClaves->GetCuenta();
}

int VCRegistro::CalcularVieClaves(int nIndice)
{
    const Viejo viejo(*this);
    return CalcularClaves(nIndice);
}

bool VCRegistro::CalcularModClaves(int nIndice, int *pnViejas, int *pnNuevas)
{
    CalcularVieClaves(nIndice);
    CalcularClaves(nIndice);
    VCKeydirArray *pViejas = GetVieKeydirArray(nIndice), *pNuevas = GetKeydirArray(nIndice);
    pViejas->QuitaComunes(*pNuevas);
    *pnViejas = pViejas->GetCuenta();
    *pnNuevas = pNuevas->GetCuenta();
    return *pnViejas || *pnNuevas;
}

bool VCRegistro::HayCondicionParaIndexar(int nIndice) const
{
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    return pIndice && ::HayCondicionParaIndexar(pIndice);
}

bool VCRegistro::CumpleCondicionParaIndexar(int nIndice, bool bViejo)
{
    if (bViejo) {
        const Viejo viejo(*this);
        return CumpleCondicionParaIndexar(nIndice, false);
    }
    VCMapObjeto const *pIndice = GetIndice(m_pTabla, nIndice);
    return pIndice && !VCCalculador(this).Calcular(GetCondicionParaIndexar(pIndice)).GetValor().IsZero();
}
