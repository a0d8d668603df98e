#pragma once
#include "model/vcobjeto.h"
#include <QString>

// A folder that the server shares under a name; remote paths begin with that name.
class VCCarpetaCompartida : public VCObjeto
{
public:
    enum EAtributo : quint32 { eInstanciasDatos = 1u << 16, eDestinoCopias = 1u << 17, eTerceraClase = 1u << 28 };
    enum EFiltro : unsigned char { eFiltroNormales = 1, eFiltroInstancias = 2, eFiltroCopias = 4, eFiltroTercera = 16 };

    VCCarpetaCompartida() = default;
    VCCarpetaCompartida(VCCarpetaCompartida const &otra);
    VCCarpetaCompartida &operator=(VCCarpetaCompartida const &otra);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    bool EsCarpetaConAlgunoDeLosFiltros(unsigned char nFiltros) const;
    static void GetMimeSourceIcos(unsigned char nClase, QString &szSenda);

    QString m_szNombre;
    QString m_szPath;                        // on the server's disk
    quint32 m_nAtributos = 0;
};
