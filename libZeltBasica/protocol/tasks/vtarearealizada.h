#pragma once
#include "model/vcobjeto.h"
#include <QDateTime>

// A completed run of a scheduled task.
class VTareaRealizada : public VCObjeto
{
    Q_OBJECT
public:
    VTareaRealizada() = default;
    VTareaRealizada(VTareaRealizada const &otra);
    VTareaRealizada &operator=(VTareaRealizada const &otra);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    QString secsDuracionToString() const;
    QString msecsDuracionToString() const;               // with milliseconds if below one minute

    qint32 m_nTarea = 0;
    QDateTime m_dtInicio;
    QDateTime m_dtFin;
    qint16 m_nResultado = 0;
};
