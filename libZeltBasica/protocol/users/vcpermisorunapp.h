#pragma once
#include "model/values/vcidentificadorref.h"
#include "model/vcobjeto.h"

// A user group's right to run one application instance.
class VCPermisoRunApp : public VCObjeto
{
public:
    VCPermisoRunApp() = default;
    explicit VCPermisoRunApp(qint32 nInstancia) : m_nInstancia(nInstancia) {}
    VCPermisoRunApp(VCPermisoRunApp const &otro);
    VCPermisoRunApp &operator=(VCPermisoRunApp const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    qint32 m_nInstancia = 0;                 // number of the instance on the server
    qint32 m_nValor = 0;                     // unused, like m_id; read and written back unchanged
    VCIdentificadorRef m_id;
};
