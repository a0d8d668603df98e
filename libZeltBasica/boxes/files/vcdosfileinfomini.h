#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>

class QFileInfo;

// The attributes of one file of the server's disk, without its name.
class VCDosFileInfoMini : public VCObjeto
{
public:
    VCDosFileInfoMini() = default;
    explicit VCDosFileInfoMini(QFileInfo const &info) { SetFileInfo(info); }

    void SetFileInfo(QFileInfo const &info);
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    qint64 m_nSize = 0;
    quint32 m_nAtributos = 0;                // EAtributoDos
    QDateTime m_dtCreado;
    QDateTime m_dtModificado;
    QDateTime m_dtLeido;
};
