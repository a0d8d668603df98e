/*
 * Decides whether an object passes a filter made of four masks. GetCategorias() turns a field's
 * type into bits, AdmiteCategorias() compares them with two of the masks, and Admite() adds the
 * test of the style bits.
 */
#include "vcfiltrosubobjetos.h"
#include "catalogue/dictionary/campo.h"
#include "model/vcmapobjeto.h"

unsigned int VCFiltroSubObjetos::GetCategorias(VCMapObjeto const *pObjeto)
{
    // With no categories, an object that isn't a field fails whenever nFiltrosON isn't 0.
    if (!pObjeto || pObjeto->GetTipo() != EMITipoMapObjeto::Campo)
        return 0;
    using ETipo = EMITipoCampo;
    using EEnlace = EMITipoCampoPuntero;
    const ETipo eTipo = GetTipoCampo(pObjeto);
    const EEnlace eEnlace = GetTipoCampoPuntero(pObjeto);
    const auto esObjeto = [&](EMITipoCampoObjeto e) { return eTipo == ETipo::Objeto && GetTipoCampoObjeto(pObjeto) == e; };
    // The tests are independent, so a field can collect several bits: a drawing gets Objeto and
    // Dibujo, 0x1 | 0x1000 = 0x1001.
    const std::pair<ECategoria, bool> aPruebas[] = {
        {Objeto, eTipo == ETipo::Objeto},
        {Alfabetico, EsCampoAlfabetico(eTipo)},
        {Numerico, eTipo == ETipo::Numerico || eTipo == ETipo::Booleano || eTipo == ETipo::FormulaNumerica},
        {Fecha, eTipo == ETipo::Fecha || eTipo == ETipo::FormulaFecha},
        {Hora, eTipo == ETipo::Hora},
        {Tiempo, eTipo == ETipo::Tiempo || eTipo == ETipo::FormulaTiempo},
        {Formula, EsCampoFormula(eTipo)},
        {Maestro, eEnlace == EEnlace::Maestro},
        {Indirecto, eEnlace == EEnlace::IndirectoReal || eEnlace == EEnlace::IndirectoVirtual},
        {MaestroExtension, eEnlace == EEnlace::MaestroExtension},
        {Dibujo, esObjeto(EMITipoCampoObjeto::Dibujo)},
        {Texto, esObjeto(EMITipoCampoObjeto::Texto)},
        {TextoEnriquecido, esObjeto(EMITipoCampoObjeto::TextoEnriquecido)},
    };
    unsigned int nCategorias = 0;
    for (auto const &[eCategoria, bCumple] : aPruebas) {
        if (bCumple)
            nCategorias |= eCategoria;
    }
    return nCategorias;
}

bool VCFiltroSubObjetos::AdmiteCategorias(unsigned int nCategorias) const
{
    // One shared bit is enough for ON, and OFF wins over it. Categories 0x1001 pass with ON 0x1,
    // but fail if OFF is 0x1000.
    return (!nFiltrosON || (nCategorias & nFiltrosON)) && !(nCategorias & nFiltrosOFF);
}

bool VCFiltroSubObjetos::Admite(VCMapObjeto const *pObjeto) const
{
    // pObjeto must not be null here, although GetCategorias() accepts null.
    const auto nEstilos = static_cast<unsigned int>(pObjeto->GetEstilos());
    return AdmiteCategorias(GetCategorias(pObjeto)) && (nEstilos & nEstilosON) == nEstilosON && !(nEstilos & nEstilosOFF);
}
