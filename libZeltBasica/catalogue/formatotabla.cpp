/*
 * Works out where the fields of a table lie in its record and keeps the result with the table as
 * derived data. VCFormatoTabla::De() returns the kept layout, or has CreaFormato() build it first.
 */
#include "formatotabla.h"
#include "boxes/vcmapcaja.h"

static VCFormatoTabla *CreaFormato(VCMapObjeto const *pTabla)
{
    // Atomic, so layouts built on different threads get different numbers, from 1 up.
    static std::atomic<quint32> nUltimaSerie {0};
    auto pFormato = new VCFormatoTabla;
    pFormato->m_nSerie = ++nUltimaSerie;
    pTabla->GetFullID(pFormato->m_idTabla);
    if (VCMapCaja const *pCaja = pTabla->GetCaja())
        pFormato->m_szCaja = pCaja->m_szID;
    VCContenedorMapObjetos::Sublista const *pCampos = pTabla->GetSublista(EMITipoMapObjeto::Campo);
    if (!pCampos)
        return pFormato;
    pFormato->m_campos.reserve(pCampos->size());
    for (VCMapObjeto const *pCampo : *pCampos) {
        const quint16 nLongitud = quint16(GetLongitudCampo(pCampo));
        pFormato->m_numeros.insert(pCampo->GetIdentificador(), pFormato->m_campos.size());
        // m_nLongitud still has the length before this field, which is the field's offset. Fields
        // of 4, 10 and 2 bytes start 0, 4 and 14 bytes after the initial length.
        pFormato->m_campos.append({pFormato->m_nLongitud, nLongitud, GetTipoCampo(pCampo), GetTipoCampoPuntero(pCampo),
                                   quint8(GetDecimalesCampo(pCampo)), GetSignoCampo(pCampo)});
        pFormato->m_nLongitud += nLongitud;
    }
    return pFormato;
}

VCFormatoTabla const &VCFormatoTabla::De(VCMapObjeto const *pTabla)
{
    VCDerivado const *pFormato = pTabla->GetDerivado();
    return *static_cast<VCFormatoTabla const *>(pFormato ? pFormato : pTabla->PonDerivado(CreaFormato(pTabla)));
}

VCFormatoCampo const &VCFormatoTabla::GetCampo(int nCampo) const
{
    static constexpr VCFormatoCampo ninguno {};
    return nCampo >= 0 && nCampo < m_campos.size() ? m_campos.at(nCampo) : ninguno;
}
