#pragma once
#include "model/vcobjeto.h"
#include <QString>

// A short reference to an instance. Only sent and received: nothing here uses its values.
class VCInstanciaRef : public VCObjeto
{
public:
    VCInstanciaRef() = default;
    VCInstanciaRef(int nPeque, unsigned int nNumero, QString const &szTexto1, QString const &szTexto2)
        : m_nPeque(qint8(nPeque)), m_nNumero(nNumero), m_szTexto1(szTexto1), m_szTexto2(szTexto2) {}
    VCInstanciaRef(VCInstanciaRef const &otra) : VCObjeto(otra) { *this = otra; }
    VCInstanciaRef &operator=(VCInstanciaRef const &otra);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    qint8 m_nPeque = 0;
    quint32 m_nNumero = 0;
    QString m_szTexto1;
    QString m_szTexto2;
};
