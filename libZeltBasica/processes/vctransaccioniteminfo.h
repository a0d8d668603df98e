#pragma once
#include "model/vcobjeto.h"

// An operation of a transaction. Only the server knows the meaning of its types and values.
class VCTransaccionItemInfo : public VCObjeto
{
public:
    VCTransaccionItemInfo() = default;
    VCTransaccionItemInfo(unsigned char nTipo, unsigned int nObjeto, unsigned int nValor)
        : m_nTipo(nTipo), m_nObjeto(nObjeto), m_nValor(nValor) {}
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    quint8 m_nTipo = 0;
    quint32 m_nObjeto = 0;
    quint32 m_nValor = 0;
};

QDataStream &operator<<(QDataStream &flujo, VCTransaccionItemInfo const &info);
QDataStream &operator>>(QDataStream &flujo, VCTransaccionItemInfo &info);
