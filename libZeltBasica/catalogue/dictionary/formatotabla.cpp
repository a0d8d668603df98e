/*
 * Builds the compact format of a table's records and finds which fields depend on which. De()
 * makes the format from the properties of the fields at the first request and keeps it with the
 * table as its derived object. The dependencies take longer to find, so GetDependientes() computes
 * them once per format, when they are first needed.
 */
#include "formatotabla.h"
#include "boxes/vcmapcaja.h"

static VCFormatoTabla *CreaFormato(VCMapObjeto const *pTabla)
{
    static std::atomic<quint32> nUltimaSerie {0};
    auto pFormato = new VCFormatoTabla;
    // The counter is increased first, so the first format gets 1 and differs from the initial
    // value 0.
    pFormato->m_nSerie = ++nUltimaSerie;
    pFormato->m_nombre = pTabla->GetNombres();
    pFormato->m_szOrigen = pTabla->GetOrigen();
    pTabla->GetFullID(pFormato->m_idTabla);
    if (VCMapCaja const *pCaja = pTabla->GetCaja())
        pFormato->m_szCaja = pCaja->m_szID;
    VCContenedorMapObjetos::Sublista const *pCampos = pTabla->GetSublista(EMITipoMapObjeto::Campo);
    // A table without a list of fields keeps the length 1, for the byte that belongs to no field.
    if (!pCampos)
        return pFormato;
    pFormato->m_campos.reserve(pCampos->size());
    pFormato->m_nombres.reserve(pCampos->size());
    for (VCMapObjeto const *pCampo : *pCampos) {
        const quint16 nLongitud = quint16(GetLongitudCampo(pCampo));
        // The size before the append is the number of the new field, so this line must come before
        // the append to m_campos.
        pFormato->m_numeros.insert(pCampo->GetIdentificador(), pFormato->m_campos.size());
        // m_nLongitud is the offset of the next field. Lengths of 4, 0 and 10 give the positions
        // 1, 5 and 5 and a record of 15 bytes.
        pFormato->m_campos.append({pFormato->m_nLongitud, nLongitud, GetTipoCampo(pCampo), GetTipoCampoPuntero(pCampo),
                                   quint8(GetDecimalesCampo(pCampo)), GetSignoCampo(pCampo)});
        pFormato->m_nombres.append(pCampo->GetNombres());
        pFormato->m_origenes.append(pCampo->GetOrigen());
        pFormato->m_nLongitud += nLongitud;
    }
    return pFormato;
}

VCFormatoTabla const &VCFormatoTabla::De(VCMapObjeto const *pTabla)
{
    VCDerivado const *pFormato = pTabla->GetDerivado();
    // The cast requires that the derived object of a table is a VCFormatoTabla.
    return *static_cast<VCFormatoTabla const *>(pFormato ? pFormato : pTabla->PonDerivado(CreaFormato(pTabla)));
}

static bool DependeDelCampo(VCMapObjeto const *pCampo, VCMapObjeto const *pOtro)
{
    if (EsCampoFormula(GetTipoCampo(pCampo)))
        return GetFormulaCampo(pCampo).DependeDelCampo(pOtro->GetIdentificador());
    switch (GetTipoCampoPuntero(pCampo)) {
    case EMITipoCampoPuntero::IndirectoReal:
    case EMITipoCampoPuntero::IndirectoVirtual: return CampoPunteroIndirectoDependeDelCampo(pCampo, pOtro);
    case EMITipoCampoPuntero::SingularPorPosicion:
    case EMITipoCampoPuntero::SingularPorIndice: return CampoPunteroSingularDePluralDependeDelCampo(pCampo, pOtro);
    // The extension record has the same code as this one, so another code leads to another record.
    case EMITipoCampoPuntero::MaestroExtension: return EsCampoCodigo(pOtro);
    default: break;
    }
    if (TieneContenidoInicialCampo(pCampo))
        return GetContenidoInicialCampo(pCampo).DependeDelCampo(pOtro->GetIdentificador());
    // If the parent changes, the same code in the field refers to another sub-master record.
    return GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro && GetIDCampoPadre(pCampo) == pOtro->GetIdentificador();
}

// Contains direct dependencies only. If B uses A and C uses B, the list for A has B but not C. The
// lists are made from the table of the first call, so pTabla must be the table of this format. A
// number out of range gives an empty list.
QVector<int> VCFormatoTabla::GetDependientes(VCMapObjeto const *pTabla, int nCampo) const
{
    std::call_once(m_dependientesHechos, [this, pTabla] {
        VCContenedorMapObjetos::Sublista const *pCampos = pTabla->GetSublista(EMITipoMapObjeto::Campo);
        m_dependientes.resize(pCampos ? pCampos->size() : 0);
        for (int i = 0; i < m_dependientes.size(); i++) {
            for (int j = 0; j < m_dependientes.size(); j++) {
                if (i != j && DependeDelCampo(pCampos->at(j), pCampos->at(i)))
                    m_dependientes[i].append(j);
            }
        }
    });
    return m_dependientes.value(nCampo);
}
