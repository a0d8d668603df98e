#pragma once
#include "protocol/users/vcusuariosdir.h"
#include <QMutex>

class VCKrtlBlockingSocket;
class VCKrtlMail;

// The messages between users (kurios) in this process, for all threads. This object owns them until the
// process ends, so pointers to them stay valid.
class VCGestorKurioClient : public VCObjeto
{
    Q_OBJECT
public:
    VCGestorKurioClient() = default;
    ~VCGestorKurioClient() override;
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &) override { return false; }    // never stored
    void SaveBinary(QDataStream &) const override {}

    void EnviarKurio(VCKrtlMail const &mail);            // sends a copy at the next exchange
    // These append to the list.
    void GetKuriosEnviar(QList<VCKrtlMail *> &mails) const { Copia(m_enviar, mails); }
    void GetKuriosEnviados(QList<VCKrtlMail *> &mails) const { Copia(m_enviados, mails); }
    void GetKuriosRecibidos(QList<VCKrtlMail *> &mails) const { Copia(m_recibidos, mails); }
    void GetKuriosLeidos(QList<VCKrtlMail *> &mails) const { Copia(m_leidos, mails); }
    // SetKuriosEnviados() and SetKuriosLeidos() move messages to their list from the one before, and ignore others.
    // SetKuriosRecibidos() adds new messages and takes ownership.
    void SetKuriosEnviados(QList<VCKrtlMail *> const &mails);
    void SetKuriosRecibidos(QList<VCKrtlMail *> const &mails);
    void SetKuriosLeidos(QList<VCKrtlMail *> const &mails);

    bool RemotoAdminLoadUsersAndGroups(QString const &url, QString const &key);

    bool m_bUsuariosCargados = false;        // false: m_usuarios must still be loaded
    VCUsuariosDir m_usuarios;                // recipients to choose from
    static bool m_bSendInmediato;            // true: the dialogs send a new message at once

signals:
    void kurioSended();
    void kurioReceived();
    void kurioAlertReceived(VCKrtlMail *pKurio);

private:
    friend class VCIntercambioKurio;
    void Copia(QList<VCKrtlMail *> const &lista, QList<VCKrtlMail *> &mails) const;
    int Pasa(QList<VCKrtlMail *> const &mails, QList<VCKrtlMail *> &desde, QList<VCKrtlMail *> &hasta);

    mutable QMutex m_mutex;                  // protects the lists; unlocked to emit signals
    QMutex m_intercambio;                    // locked by the exchange that sends m_enviar
    QList<VCKrtlMail *> m_enviar;
    QList<VCKrtlMail *> m_enviados;
    QList<VCKrtlMail *> m_recibidos;
    QList<VCKrtlMail *> m_leidos;
};

// An exchange of messages with the server, created on the stack around its command. Another one at the same time
// sends no messages, so that none is sent twice.
class VCIntercambioKurio
{
public:
    explicit VCIntercambioKurio(bool bEnvia = true);     // false: only receives
    ~VCIntercambioKurio();
    VCIntercambioKurio(VCIntercambioKurio const &) = delete;
    VCIntercambioKurio &operator=(VCIntercambioKurio const &) = delete;

    void Envia(VCKrtlBlockingSocket &socket);
    // Call it when the server has accepted the command. If reading fails, the messages read so far are kept.
    void Recibe(VCKrtlBlockingSocket &socket);

private:
    bool m_bMio;
    QList<VCKrtlMail *> m_salen;
};

VCGestorKurioClient *GetGestorKurioClient();
// Sends and receives messages, without error messages. Returns the error code, which is also 0 if the server can't be
// reached; unsent messages are sent at the next exchange.
unsigned short RemotoAdminSendReceiveKurio(QString const &url, QString const &key);
