/*
 * Default behaviour for derived classes: assigning copies nothing, reading consumes nothing and
 * reports success, and saving writes nothing.
 */
#include "vcobjeto.h"

VCObjeto &VCObjeto::operator=(VCObjeto const &)
{
    return *this;
}

bool VCObjeto::LoadBinary(QDataStream &)
{
    return true;
}

void VCObjeto::SaveBinary(QDataStream &) const
{
}
