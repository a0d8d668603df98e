#pragma once
#include "processes/data/vcindicebuscado.h"

class VCMainSucursalRun;

// An index that the locator searches by keys. valores contains the values of the first parts of a key.
class VCIndiceLocalizador : public VCIndiceBuscado
{
public:
    VCIndiceLocalizador(VCMainSucursalRun &sucursal, VCMapObjeto const *pIndice);        // index of a table, or a complex one

    int GetPartesDeClave() const;                         // number of parts; if the index has several keys: of one key
    QByteArray GetPrefijo(QList<VCDato> const &valores) const;           // common beginning of the keys with these values
    QByteArray GetClave(QList<VCDato> const &valores) const;             // lowest full key with these values
    unsigned int BuscaDesde(QByteArray const &clave) const;              // first record from this key on; 0: none

private:
    VCMainSucursalRun &m_sucursal;
};
