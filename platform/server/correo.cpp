/*
 * Stores messages between users in the database and hands them to their running programs.
 * Reparte() writes a row for each recipient; IntercambiaCorreo() first stores what a program sends
 * and then replies with what waits for it. A message only counts as delivered in alEntregar, and
 * until then EnCamino keeps other requests of the same program from sending it again. The table
 * entregas records which program family got which message, and entregado whether any did.
 */
#include "correo.h"
#include "commands/comandos.h"
#include "protocol/mail/avisosservidor.h"
#include "protocol/mail/vckrtlmail.h"
#include "script/admin/vusergroup.h"
#include "services/sessions/vcengancheinfo.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QSet>

static QList<quint32> Destinatarios(VCCatalogo const &catalogo, QString const &szNombre)
{
    // A user's name takes precedence over a group with the same name. An unknown name gives an
    // empty list.
    if (VCUsuariosEntry const *pUsuario = catalogo.GetUsuario(szNombre))
        return {pUsuario->m_nID};
    QList<quint32> usuarios;
    for (auto const &pGrupo : catalogo.m_grupos) {
        if (pGrupo->m_szNombre != szNombre)
            continue;
        for (auto const &pUsuario : catalogo.m_usuarios) {
            if (pUsuario->PertenecesAlGrupo(pGrupo->m_nID))
                usuarios.append(pUsuario->m_nID);
        }
    }
    return usuarios;
}

static constexpr int nMaximoCorreo = 64 << 20;           // bytes in one reply; the rest follows in the next

static QString const szRemitenteServidor = QStringLiteral("Haldur");          // the server as a sender

// Distributes messages. Sends back those that have no recipient, except the server's own.
static void Reparte(VCServidor &servidor, QString const &szRemitente, QList<VCKrtlMail> const &mails, std::function<void()> const &conEllos = {})
{
    QList<VCKrtlMail> devueltos;
    VCAlmacen &almacen = servidor.m_almacen;
    // The shared pointer keeps this catalogue alive until the end, even if the server replaces it
    // meanwhile.
    const std::shared_ptr<VCCatalogo const> pCatalogo = servidor.GetCatalogo();
    const qint64 nAhora = VCSesiones::Ahora();
    // The state of the session counter is stored with each message. IntercambiaCorreo() compares
    // it with a program's family to tell whether the program was already there.
    const QVariant nFamilias = almacen.Valor(QStringLiteral("SELECT valor FROM contadores WHERE nombre = 'sesion'"));
    VCEscritura escritura(almacen);
    for (VCKrtlMail mail : mails) {
        mail.m_remitente.m_szUsuario = szRemitente;              // clients can't choose the sender
        // Made after the sender was set, so equal texts from two users remain different messages.
        // The query for repetitions runs before the rows for this message are inserted, so several
        // recipients don't count as repetitions.
        const QByteArray imagen = ImagenKrtl(mail);
        // An equal message with the same time: the client repeats it, because it has lost the reply.
        if (!almacen.Valor(QStringLiteral("SELECT id FROM correo WHERE imagen = ? AND hora > ?"), {imagen, nAhora - 3600}).isNull())
            continue;
        const QList<quint32> usuarios = Destinatarios(*pCatalogo, mail.m_destinatario.m_szUsuario);
        if (usuarios.isEmpty() && szRemitente != szRemitenteServidor) {
            // Must come before the next line, which overwrites the name that the notice mentions.
            mail.m_szTexto.prepend(GetAvisoServidor(EAvisoServidor::SinDestinatario).arg(mail.m_destinatario.m_szUsuario) + QLatin1String("\n\n"));
            mail.m_destinatario.m_szUsuario = szRemitente;
            mail.m_nTipo = VCKrtlMail::eAlerta;
            devueltos.append(mail);
        }
        for (quint32 nUsuario : usuarios)
            almacen.Haz(QStringLiteral("INSERT INTO correo (usuario, imagen, hora, familias) VALUES (?, ?, ?, ?)"),
                        {nUsuario, imagen, nAhora, nFamilias});
    }
    // Deletes delivered messages that are older than a day: all programs that were running have had time to get them.
    almacen.Haz(QStringLiteral("DELETE FROM correo WHERE entregado <> 0 AND hora < ?"), {nAhora - 86400});
    // After the deletion above, so that the delivery records of the messages just deleted go too.
    almacen.Haz(QStringLiteral("DELETE FROM entregas WHERE correo NOT IN (SELECT id FROM correo)"), {});
    // Runs before Confirma(), so its writes are committed with the messages, even if all of these
    // were repetitions.
    if (conEllos)
        conEllos();
    escritura.Confirma();
    // Goes no deeper than one level, because the server's own messages are never sent back.
    // conEllos isn't passed on and so runs only once.
    if (!devueltos.isEmpty())
        Reparte(servidor, szRemitenteServidor, devueltos);
}

void ReparteCorreo(VCServidor &servidor, quint32 nRemitente, QList<VCKrtlMail> const &mails, std::function<void()> const &conEllos)
{
    if (VCUsuariosEntry const *pRemitente = servidor.GetCatalogo()->GetUsuario(nRemitente))
        Reparte(servidor, pRemitente->m_szNombre, mails, conEllos);
}

void DevuelveCorreo(VCAlmacen &almacen, quint32 nFamilia, qint64 nFin)
{
    // The query and the update share this condition and so concern the same messages. hora is when
    // a message was stored, not when it was delivered: if the program ended at 5000, those from
    // 4940 on are meant.
    const QString szCuales = QStringLiteral(" WHERE entregado <> 0 AND hora >= ? AND id IN (SELECT correo FROM entregas WHERE familia = ?)");
    const QVariantList valores {nFin - 60, nFamilia};
    // Looks first, so that a program that ends without recent messages causes no write.
    if (almacen.Valor(QStringLiteral("SELECT id FROM correo") + szCuales, valores).isNull())
        return;
    VCEscritura escritura(almacen);
    // The rows in entregas stay. The ended family won't get the message again, but a program that
    // starts later will, because entregado is 0.
    almacen.Haz(QStringLiteral("UPDATE correo SET entregado = 0") + szCuales, valores);
    escritura.Confirma();
}

void AlertaADesarrolladores(VCServidor &servidor, QString const &szAsunto, QString const &szTexto, quint32 nSolo)
{
    // A set, because a user with several development sessions should get one alert.
    QSet<quint32> usuarios;
    for (VCSesionPtr const &pSesion : servidor.m_sesiones.GetTodas()) {
        if (pSesion->nTipo == VCEngancheInfo::eDesarrollo && VCSesiones::Ahora() - pSesion->nUso < VCSesiones::nSegundosOlvidada)
            usuarios.insert(pSesion->nUsuario);
    }
    if (nSolo != 0)
        usuarios &= nSolo;
    const std::shared_ptr<VCCatalogo const> pCatalogo = servidor.GetCatalogo();
    QList<VCKrtlMail> mails;
    for (quint32 nUsuario : qAsConst(usuarios)) {
        VCUsuariosEntry const *pUsuario = pCatalogo->GetUsuario(nUsuario);
        if (!pUsuario)
            continue;
        mails.append(VCKrtlMail());
        mails.last().m_destinatario.m_szUsuario = pUsuario->m_szNombre;
        mails.last().m_nTipo = VCKrtlMail::eAlerta;
        mails.last().m_szAsunto = szAsunto;
        mails.last().m_szTexto = szTexto;
    }
    Reparte(servidor, szRemitenteServidor, mails);
}

namespace {
// Messages that are being sent in a reply. If the program already sends the next request, they are skipped.
class EnCamino
{
public:
    explicit EnCamino(quint32 nFamilia) : m_nFamilia(nFamilia) {}
    // Releases the marks whether the reply was delivered or failed. After a failure the next
    // request can thus send the messages again.
    ~EnCamino()
    {
        QMutexLocker cierre(&s_mutex);
        for (qint64 nCorreo : qAsConst(m_correos))
            s_todos.remove({nCorreo, m_nFamilia});
    }
    // Marks a message for this family. The family is part of the mark because other programs of
    // the user may be receiving the same message at the same time.
    bool Toma(qint64 nCorreo)                // s_mutex must be locked, also during the query before
    {
        if (s_todos.contains({nCorreo, m_nFamilia}))
            return false;
        s_todos.insert({nCorreo, m_nFamilia});
        m_correos.append(nCorreo);
        return true;
    }
    QList<qint64> m_correos;
    const quint32 m_nFamilia;

    static QMutex s_mutex;

private:
    static QSet<QPair<qint64, quint32>> s_todos;
};
QMutex EnCamino::s_mutex;
QSet<QPair<qint64, quint32>> EnCamino::s_todos;
}

void IntercambiaCorreo(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    const quint32 nFamilia = peticion.pSesion->nFamilia;
    QList<VCKrtlMail> mails;
    for (int i = 0; i < peticion.cargas.size(); i++) {
        mails.append(VCKrtlMail());
        peticion.LeeCarga(i, mails.last());
    }
    // Stored before the query below, so a message that the user sends to himself can come back in
    // the same reply.
    if (!mails.isEmpty())
        ReparteCorreo(peticion.servidor, peticion.pSesion->nUsuario, mails);
    // Each running program of the user gets a message once. A program that starts later
    // only gets messages that no program has got.
    const auto pEnCamino = std::make_shared<EnCamino>(nFamilia);
    QList<QByteArray> imagenes;
    int nBytes = 0;
    {
        // Covers both the query and Toma(). Otherwise another request could record its delivery
        // and release its marks between the two, and this one would send the message again from an
        // outdated result.
        QMutexLocker cierre(&EnCamino::s_mutex);
        // If a message was stored when the counter stood at 40, program 38 gets it even after
        // another program did. Program 41 only gets it while entregado is 0. The rows in entregas
        // exclude what this family already has.
        VCConsulta fila(almacen, QStringLiteral("SELECT id, imagen FROM correo c WHERE usuario = ? AND (entregado = 0 OR familias >= ?)"
                                                " AND NOT EXISTS (SELECT 1 FROM entregas WHERE correo = c.id AND familia = ?) ORDER BY id"),
                        {peticion.pSesion->nUsuario, nFamilia, nFamilia});
        while (fila.next()) {
            const QByteArray imagen = fila.value(1).toByteArray();
            // The first message is taken whatever its size, because otherwise a very large one
            // would block the queue for good. With 40 and 30 MiB waiting, the second is left for
            // the next request. Stopping instead of skipping keeps the order.
            if (!imagenes.isEmpty() && nBytes + imagen.size() > nMaximoCorreo)
                break;
            if (!pEnCamino->Toma(fila.value(0).toLongLong()))
                continue;
            imagenes.append(imagen);
            nBytes += imagen.size();
        }
    }
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(imagenes.size()));
    for (QByteArray const &imagen : qAsConst(imagenes))
        peticion.conexion.AddToEnvio(imagen);
    if (imagenes.isEmpty())
        return;
    // The lambda shares pEnCamino, so the marks last at least until the delivery is recorded.
    // Without that, a request in between would find the messages neither marked nor delivered.
    peticion.alEntregar = [&almacen, pEnCamino] {
        VCEscritura escritura(almacen);
        for (qint64 nCorreo : qAsConst(pEnCamino->m_correos)) {
            almacen.Haz(QStringLiteral("UPDATE correo SET entregado = 1 WHERE id = ?"), {nCorreo});
            almacen.Haz(QStringLiteral("INSERT OR IGNORE INTO entregas VALUES (?, ?)"), {nCorreo, pEnCamino->m_nFamilia});
        }
        escritura.Confirma();
    };
}
