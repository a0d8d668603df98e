/*
 * Keeps the messages of this process in four lists and exchanges them with the server. A new
 * message waits in m_enviar until an exchange takes it along, and then moves to m_enviados; those
 * that arrive go to m_recibidos, and to m_leidos once read. VCIntercambioKurio takes its messages
 * when it is created, and must outlive the call whose steps use it.
 */
#include "vcgestorkurioclient.h"
#include "protocol/llamadaremota.h"
#include "protocol/mail/avisosservidor.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QScopeGuard>

static const VCFilaLlamada filaUsuarios {"RemotoAdminLoadUsersAndGroups", 'A', 3, eFormaAdmin};
static const VCFilaLlamada filaCorreo {"RemotoAdminSendReceiveKurio", 'A', 51, 0};

bool VCGestorKurioClient::m_bSendInmediato = false;

VCGestorKurioClient::~VCGestorKurioClient()
{
    // Pasa() moves pointers between the lists and doesn't copy the messages, so two lists don't
    // share one that would be deleted twice here.
    for (QList<VCKrtlMail *> const *pLista : {&m_enviar, &m_enviados, &m_recibidos, &m_leidos})
        qDeleteAll(*pLista);
}

// --- the lists

void VCGestorKurioClient::EnviarKurio(VCKrtlMail const &mail)
{
    QMutexLocker cierre(&m_mutex);
    m_enviar.append(new VCKrtlMail(mail));
}

void VCGestorKurioClient::Copia(QList<VCKrtlMail *> const &lista, QList<VCKrtlMail *> &mails) const
{
    QMutexLocker cierre(&m_mutex);
    mails += lista;
}

// Returns how many messages were really moved. One that is no longer in desde is skipped, so a
// repeated call moves nothing and SetKuriosEnviados() then emits no signal.
int VCGestorKurioClient::Pasa(QList<VCKrtlMail *> const &mails, QList<VCKrtlMail *> &desde, QList<VCKrtlMail *> &hasta)
{
    int nPasados = 0;
    QMutexLocker cierre(&m_mutex);
    for (VCKrtlMail *pMail : mails) {
        if (desde.removeOne(pMail)) {
            hasta.append(pMail);
            nPasados++;
        }
    }
    return nPasados;
}

void VCGestorKurioClient::SetKuriosEnviados(QList<VCKrtlMail *> const &mails)
{
    if (Pasa(mails, m_enviar, m_enviados) > 0)
        emit kurioSended();
}

void VCGestorKurioClient::SetKuriosLeidos(QList<VCKrtlMail *> const &mails)
{
    Pasa(mails, m_recibidos, m_leidos);
}

void VCGestorKurioClient::SetKuriosRecibidos(QList<VCKrtlMail *> const &mails)
{
    if (mails.isEmpty())
        return;
    for (VCKrtlMail *pMail : mails) {
        // Alerts are translated before they enter the list, while other threads can't yet find
        // them there.
        if (pMail->m_nTipo == VCKrtlMail::eAlerta)
            pMail->m_szTexto = TraduceAvisoServidor(pMail->m_szTexto);
    }
    {
        // This block ends before the signals: m_mutex isn't recursive, so a directly connected
        // slot that reads the lists would deadlock.
        QMutexLocker cierre(&m_mutex);
        m_recibidos += mails;
    }
    emit kurioReceived();
    for (VCKrtlMail *pMail : mails) {
        if (pMail->m_nTipo == VCKrtlMail::eAlerta)
            emit kurioAlertReceived(pMail);
    }
}

bool VCGestorKurioClient::RemotoAdminLoadUsersAndGroups(QString const &url, QString const &key)
{
    VCLlamadaRemota llamada(filaUsuarios, url, key);
    const auto lee = [this](VCKrtlBlockingSocket &socket) {
        m_usuarios.clear();
        socket.ReadResponse(m_usuarios);
    };
    if (!llamada.Ejecuta({}, lee))
        return false;
    m_bUsuariosCargados = true;
    return true;
}

// --- the exchange

VCIntercambioKurio::VCIntercambioKurio(bool bEnvia)
    : m_bMio(bEnvia && GetGestorKurioClient()->m_intercambio.tryLock())
{
    // Messages added after this copy stay in m_enviar for a later exchange, because Recibe() moves
    // just those in m_salen.
    if (m_bMio)
        GetGestorKurioClient()->GetKuriosEnviar(m_salen);
}

VCIntercambioKurio::~VCIntercambioKurio()
{
    if (m_bMio)
        GetGestorKurioClient()->m_intercambio.unlock();
}

void VCIntercambioKurio::Envia(VCKrtlBlockingSocket &socket)
{
    socket.AddToEnvio(m_salen);
}

void VCIntercambioKurio::Recibe(VCKrtlBlockingSocket &socket)
{
    // Comes before the reading, so that a failure there doesn't leave messages in m_enviar that
    // the server already has.
    GetGestorKurioClient()->SetKuriosEnviados(m_salen);
    QList<VCKrtlMail *> llegan;
    // Declared after llegan, so it runs while that list still exists, also when ReadResponse()
    // throws.
    const auto guarda = qScopeGuard([&llegan] { GetGestorKurioClient()->SetKuriosRecibidos(llegan); });
    socket.ReadResponse(llegan);
}

unsigned short RemotoAdminSendReceiveKurio(QString const &url, QString const &key)
{
    VCIntercambioKurio intercambio;
    VCLlamadaRemota llamada(filaCorreo, url, key);
    llamada.Ejecuta([&](VCKrtlBlockingSocket &socket) { intercambio.Envia(socket); },
                    [&](VCKrtlBlockingSocket &socket) { intercambio.Recibe(socket); });
    return llamada.GetError();
}
