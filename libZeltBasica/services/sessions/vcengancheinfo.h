#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <QHostAddress>
#include <QString>

// Description of a session, which a server sends to an administration program. Only m_nTipo is used here.
class VCEngancheInfo : public VCObjeto
{
public:
    enum ETipo : quint8 { eAdministracion, eDesarrollo, eEjecucion, eDisco };

    VCEngancheInfo() = default;
    VCEngancheInfo(VCEngancheInfo const &otro);
    VCEngancheInfo &operator=(VCEngancheInfo const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    static QString GetDescripcionTipoEnganche(unsigned char nTipo);
    static void GetMimeSourceIcos(unsigned char nTipo, QString &szSenda);

    quint8 m_nTipo = 0;
    qint32 m_nNumero = 0;
    QHostAddress m_direccion;
    QString m_szTexto1;
    QString m_szTexto2;
    QDateTime m_dtPrimera;
    QDateTime m_dtSegunda;
    qint8 m_nByte1 = 0;
    qint32 m_nNumero2 = 0;
    qint8 m_nByte2 = 0;
    bool m_bMarca = false;
};
