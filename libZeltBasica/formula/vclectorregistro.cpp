#include "vclectorregistro.h"
#include "vcvalorformula.h"

bool VCLectorRegistro::LeeNumero(int nCampo, VCDecimal &nValor) const
{
    VCValorFormula valor;
    if (!LeeCampo(nCampo, valor) || valor.GetTipo() != VCDato::eNumero)
        return false;
    nValor = valor.N();
    return true;
}

bool VCLectorRegistro::ComparaTexto(int nCampo, QString const &sz, int &nOrden) const
{
    VCValorFormula valor;
    if (!LeeCampo(nCampo, valor) || valor.GetTipo() != VCDato::eTexto)
        return false;
    nOrden = valor.T().compare(sz);
    return true;
}
