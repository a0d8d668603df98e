/*
 * Holds one message with its sender, recipient, date, type and texts, as it is copied between
 * lists and streamed to and from the server.
 */
#pragma once
#include "protocol/mail/vcmaillumo.h"
#include <QDateTime>

// A message (kurio) from one user to another.
class VCKrtlMail : public VCObjeto
{
public:
    // These values travel in the stream as m_nTipo, so existing ones must keep their numbers.
    enum ETipo : qint8 { eNormal, eAtencion, eAlerta };

    VCKrtlMail() = default;
    VCKrtlMail(VCKrtlMail const &otro);
    VCKrtlMail &operator=(VCKrtlMail const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    VCMailLumo m_remitente;
    VCMailLumo m_destinatario;
    QDateTime m_dtFecha = QDateTime::currentDateTime();
    qint8 m_nTipo = eNormal;
    QString m_szAsunto;
    QString m_szTexto;
};

QDataStream &operator>>(QDataStream &flujo, VCKrtlMail &mail);
QDataStream &operator<<(QDataStream &flujo, VCKrtlMail const &mail);
