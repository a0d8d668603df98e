#pragma once
#include "model/vcobjeto.h"
#include <QHostAddress>

// A subnet in the administration of a server.
class VCSubred : public VCObjeto
{
public:
    VCSubred() = default;
    explicit VCSubred(unsigned int nID) : m_nID(nID) {}
    VCSubred(VCSubred const &otra);
    VCSubred &operator=(VCSubred const &otra);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    quint32 m_nID = 0;                       // 0: not stored on the server yet
    QString m_szNombre;
    QHostAddress m_direccion;
    QHostAddress m_mascara;
};
