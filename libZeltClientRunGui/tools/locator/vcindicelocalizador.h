#pragma once
#include "processes/data/vcindicebuscado.h"

class VCMainSucursalRun;

// An index as the locator asks it: by keys, which it also gets from records and compares. Values go by part, from the first on.
class VCIndiceLocalizador : public VCIndiceBuscado
{
public:
    VCIndiceLocalizador(VCMainSucursalRun &sucursal, VCMapObjeto const *pIndice);        // of a table, or a complex one

    int GetPartesDeClave() const;                         // of an index of several keys, those of one
    QByteArray GetPrefijo(QList<VCDato> const &valores) const;           // how the keys begin that have them
    QByteArray GetClave(QList<VCDato> const &valores) const;             // the lowest of these, whole
    unsigned int BuscaDesde(QByteArray const &clave) const;              // the first record from that key on; 0: none

private:
    VCMainSucursalRun &m_sucursal;
};
