#pragma once
#include "model/values/vcidentificadortotal.h"
#include "model/vcobjeto.h"
#include <QDateTime>

class VCResultado;

// A process that the server runs, or has run, in the background.
class VTareaDinamica : public VCObjeto
{
    Q_OBJECT
public:
    VTareaDinamica() = default;
    VTareaDinamica(VTareaDinamica const &otra);
    VTareaDinamica &operator=(VTareaDinamica const &otra);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    // Messages for the user who started the process.
    static QString GetAvisoDeEspera(VCResultado const &fin);         // why it must wait
    QString GetAvisoDeFallo(bool bAMedias) const;        // bAMedias: part of its work is committed
    QString secsDuracionToString() const;
    QString msecsDuracionToString() const;

    QString m_szTexto;
    qint32 m_nNumero1 = 0;
    qint32 m_nNumero2 = 0;
    VCIdentificadorTotal m_proceso;
    QDateTime m_dtInicio;
    QDateTime m_dtFin;                       // null while it runs
    qint16 m_nError = 0;                     // an ECodigo
};
