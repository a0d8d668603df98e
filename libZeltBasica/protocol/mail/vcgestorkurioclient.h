#pragma once
#include "protocol/users/vcusuariosdir.h"
#include <QMutex>

class VCKrtlBlockingSocket;
class VCKrtlMail;

// The internal messages of this process, whichever thread writes, exchanges or reads them. It owns them until its end: the
// pointers it hands out stay good.
class VCGestorKurioClient : public VCObjeto
{
    Q_OBJECT
public:
    VCGestorKurioClient() = default;
    ~VCGestorKurioClient() override;
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &) override { return false; }    // never stored
    void SaveBinary(QDataStream &) const override {}

    void EnviarKurio(VCKrtlMail const &mail);            // a copy waits for the next exchange
    // Appended to the list.
    void GetKuriosEnviar(QList<VCKrtlMail *> &mails) const { Copia(m_enviar, mails); }
    void GetKuriosEnviados(QList<VCKrtlMail *> &mails) const { Copia(m_enviados, mails); }
    void GetKuriosRecibidos(QList<VCKrtlMail *> &mails) const { Copia(m_recibidos, mails); }
    void GetKuriosLeidos(QList<VCKrtlMail *> &mails) const { Copia(m_leidos, mails); }
    // What has happened to them. Those not on the list before are ignored, but arrived ones are taken over.
    void SetKuriosEnviados(QList<VCKrtlMail *> const &mails);
    void SetKuriosRecibidos(QList<VCKrtlMail *> const &mails);
    void SetKuriosLeidos(QList<VCKrtlMail *> const &mails);

    bool RemotoAdminLoadUsersAndGroups(QString const &url, QString const &key);

    bool m_bUsuariosCargados = false;        // false: the directory must still be loaded, once
    VCUsuariosDir m_usuarios;                // recipients to choose from
    static bool m_bSendInmediato;            // the dialogs send a new message at once

signals:
    void kurioSended();
    void kurioReceived();
    void kurioAlertReceived(VCKrtlMail *pKurio);

private:
    friend class VCIntercambioKurio;
    void Copia(QList<VCKrtlMail *> const &lista, QList<VCKrtlMail *> &mails) const;
    int Pasa(QList<VCKrtlMail *> const &mails, QList<VCKrtlMail *> &desde, QList<VCKrtlMail *> &hasta);

    mutable QMutex m_mutex;                  // the four lists; free while signals are emitted
    QMutex m_intercambio;                    // of whoever is sending what waits
    QList<VCKrtlMail *> m_enviar;
    QList<VCKrtlMail *> m_enviados;
    QList<VCKrtlMail *> m_recibidos;
    QList<VCKrtlMail *> m_leidos;
};

// One exchange with the server, on the stack around its command. While it runs another one sends an empty list: nothing
// travels twice.
class VCIntercambioKurio
{
public:
    explicit VCIntercambioKurio(bool bEnvia = true);     // false: only takes what has arrived
    ~VCIntercambioKurio();
    VCIntercambioKurio(VCIntercambioKurio const &) = delete;
    VCIntercambioKurio &operator=(VCIntercambioKurio const &) = delete;

    void Envia(VCKrtlBlockingSocket &socket);
    void Recibe(VCKrtlBlockingSocket &socket);           // once the server has accepted; whole messages outlive a failure

private:
    bool m_bMio;
    QList<VCKrtlMail *> m_salen;
};

VCGestorKurioClient *GetGestorKurioClient();
// Sends what waits and takes what has arrived. Silent; 0 also when the server can't be reached, then all waits on.
unsigned short RemotoAdminSendReceiveKurio(QString const &url, QString const &key);
