#pragma once
#include "model/vcmapobjeto.h"

// A map object of a kind that works on one table: forms, grids, searches, processes, reports and others.
class VCMapObjDeTabla : public VCMapObjeto
{
public:
    VCMapObjDeTabla(VCContenedorMapObjetos *pParent, EMITipoMapObjeto eTipo);
    VCMapObjDeTabla(VCMapObjDeTabla const &);
    using VCMapObjeto::operator=;
    virtual VCMapObjDeTabla &operator=(VCMapObjDeTabla const &);
    using VCMapObjeto::SetIgualA_Especial;
    virtual VCMapObjDeTabla &SetIgualA_Especial(VCMapObjDeTabla const &);
    bool operator==(VCMapObjeto const &) const override;

    VCIdentificadorRef const &GetTablaAsociada() const { return m_tabla; }
    void SetTablaAsociada(VCIdentificadorRef const &);

    bool LoadBinary(QDataStream &) override;
    void SaveBinary(QDataStream &) const override;

private:
    VCIdentificadorRef m_tabla;                     // empty when none is set
};
