/*
 * Reads and writes global variables as rows of one table, found by instance, variable identifier
 * and element index. The constructor keeps the variable only if its box has it with persistence on
 * disk. The other methods use that pointer unchecked, so call them only after Existe() has
 * returned true. In both directions a value passes through an empty one of the variable's present
 * type.
 */
#include "vcvariableservidor.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/data/variable.h"
#include "processes/vcrunvariables.h"
#include "protocol/cargaskrtl.h"
#include "vcalmacen.h"
#include "vccatalogo.h"

VCVariableServidor::VCVariableServidor(VCAlmacen &almacen, VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &id)
    : m_almacen(almacen), m_nInstancia(instancia.nCodigo)
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja);
    VCMapObjeto const *pVariable = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Variable, id) : nullptr;
    if (pVariable && GetPersistenciaVariable(pVariable) == EMIPersistenciaVariable::Disco)
        m_pVariable = pVariable;
}

bool VCVariableServidor::EsArray() const
{
    return GetArrayVariable(m_pVariable);
}

int VCVariableServidor::GetCuenta() const
{
    // Without rows max() is NULL, which toInt() turns into 0. If only element 4 is stored, the
    // result is 5, although elements 0 to 3 have no row.
    return m_almacen.Valor(QStringLiteral("SELECT max(indice) + 1 FROM variables WHERE instancia = ? AND variable = ?"),
                           {m_nInstancia, m_pVariable->GetIdentificador().GetTexto()}).toInt();
}

VCDato VCVariableServidor::Lee(int nElemento) const
{
    VCDato dato = VCRunVariables::DatoVacio(m_pVariable);
    const QVariant guardado = m_almacen.Valor(QStringLiteral("SELECT dato FROM variables WHERE instancia = ? AND variable = ? AND indice = ?"),
                                              {m_nInstancia, m_pVariable->GetIdentificador().GetTexto(), nElemento});
    // A missing row or an unreadable image leaves the empty value in dato.
    VCDato valor;                            // has another type if the variable has changed since
    if (!guardado.isNull() && LeeImagenKrtl(guardado.toByteArray(), valor))
        dato.SetValorOnly(valor);
    return dato;
}

void VCVariableServidor::Guarda(int nElemento, VCDato const &dato) const
{
    VCDato valor = VCRunVariables::DatoVacio(m_pVariable);
    valor.SetValorOnly(dato);
    VCEscritura escritura(m_almacen);
    m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO variables VALUES (?, ?, ?, ?)"),
                  {m_nInstancia, m_pVariable->GetIdentificador().GetTexto(), nElemento, ImagenKrtl(valor)});
    escritura.Confirma();
}
