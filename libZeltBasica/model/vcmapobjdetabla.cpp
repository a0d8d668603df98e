/*
 * Extends a map object with the reference to its table and carries it through copying, comparison
 * and the binary format, after the base class has done its part.
 */
#include "vcmapobjdetabla.h"

VCMapObjDeTabla::VCMapObjDeTabla(VCContenedorMapObjetos *pParent, EMITipoMapObjeto eTipo) : VCMapObjeto(pParent, eTipo) {}

VCMapObjDeTabla::VCMapObjDeTabla(VCMapObjDeTabla const &otro) : VCMapObjeto(otro), m_tabla(otro.m_tabla) {}

VCMapObjDeTabla &VCMapObjDeTabla::operator=(VCMapObjDeTabla const &otro)
{
    VCMapObjeto::operator=(otro);
    m_tabla = otro.m_tabla;
    return *this;
}

VCMapObjDeTabla &VCMapObjDeTabla::SetIgualA_Especial(VCMapObjDeTabla const &otro)
{
    VCMapObjeto::SetIgualA_Especial(otro);
    m_tabla = otro.m_tabla;
    return *this;
}

bool VCMapObjDeTabla::operator==(VCMapObjeto const &otro) const
{
    auto pOtro = dynamic_cast<VCMapObjDeTabla const *>(&otro);
    // An object of another class has no table to compare; the base comparison then decides alone.
    return VCMapObjeto::operator==(otro) && (!pOtro || pOtro->m_tabla == m_tabla);
}

void VCMapObjDeTabla::SetTablaAsociada(VCIdentificadorRef const &tabla)
{
    if (tabla == m_tabla)
        return;
    // Must come before the change, since it throws if the object can't be modified.
    AseguraModificable();
    m_tabla = tabla;
    SetModified();
}

void VCMapObjDeTabla::SaveBinary(QDataStream &flujo) const
{
    VCMapObjeto::SaveBinary(flujo);
    flujo << m_tabla;
}

bool VCMapObjDeTabla::LoadBinary(QDataStream &flujo)
{
    if (!VCMapObjeto::LoadBinary(flujo))
        return false;
    flujo >> m_tabla;
    // A stream that ends early shows only in its status.
    return flujo.status() == QDataStream::Ok;
}
