#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>
#include <QString>

// A transaction on the server, which defines the meaning of the texts, times and count.
class VCTransaccionInfo : public VCObjeto
{
public:
    enum EEstado : unsigned char { eNormal, eReiniciada, eFinalizada, eAbortada, eDeshaciendo };

    VCTransaccionInfo() = default;
    using VCObjeto::operator=;

    void SetInfo(unsigned int nNumero, QString const &szTexto1, QString const &szTexto2, QDateTime const &dtFecha1,
                 QDateTime const &dtFecha2, unsigned char nEstado, unsigned int nValor);
    static QString GetDescripcionEstado(unsigned char nEstado);             // empty for an unknown one
    static void GetMimeSourceIcos(unsigned char nEstado, QString &szIcono);

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    quint32 m_nNumero = 0;
    QString m_szTexto1;
    QString m_szTexto2;
    QDateTime m_dtFecha1;
    QDateTime m_dtFecha2;
    quint8 m_nEstado = eNormal;
    quint32 m_nValor = 0;
};
