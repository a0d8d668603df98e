/*
 * Exercises accounts, groups, messages and permissions through remote calls to one running server.
 * The administrator's session from initTestCase serves all the tests, which must run in the order
 * declared: usuarios creates luis, passwords gives him the password "dos", and the mail tests log
 * in with it. Messages pass through a single client manager, so what one test receives is still in
 * its list during the next.
 */
#include "model/vcgestormensajes.h"
#include "platform/server/servidorprueba.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/remotoadmin.h"
#include "protocol/users/vuser.h"
#include "protocol/users/vuserlist.h"
#include "script/admin/vusergroup.h"
#include "script/admin/vusergrouplist.h"
#include "services/sessions/vcgestorenganchesclient.h"

// Accounts: what an administrator can do, and what other users can do with their own.
class tst_HaldurUsuarios : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void usuarios();
    void passwords();
    void grupos();
    void correo();
    void correoGrande();
    void permisos();

private:
    // Logs in and returns the session key. A failure does not stop the test here: its result stays
    // in m_nError, and the caller has to check the key or what is done with it.
    QString Entra(char const *pszUsuario, char const *pszPassword)
    {
        QString szClave;
        m_nError = m_gestor.RemotoAdminConectar(m_servidor.GetUrl(), pszUsuario, pszPassword, szClave, nullptr);
        return szClave;
    }
    ServidorPrueba m_servidor;
    QTemporaryDir m_dir;
    VCGestorEnganchesClient m_gestor;
    QString m_szUrl;
    QString m_szAdmin;
    int m_nError = 0;
    // Filled by the remote calls; after a refused one it holds the reason, which the tests
    // compare.
    unsigned short m_nCodigo = 0;
};

void tst_HaldurUsuarios::initTestCase()
{
    qputenv("HOME", m_dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    QVERIFY(m_servidor.Empieza());
    m_szUrl = m_servidor.GetUrl();
    m_szAdmin = Entra("ana", "");
    QVERIFY(!m_szAdmin.isEmpty());
}

void tst_HaldurUsuarios::usuarios()
{
    VUser luis;
    luis.setName("luis");
    luis.setFullName("Luis Gil");
    luis.changePassword("uno");
    QVERIFY(RemotoAdminAddUsuario(m_szUrl, m_szAdmin, luis, &m_nCodigo));
    // The call writes the new id into the object it was given.
    QVERIFY(luis.id() != 0);
    QVERIFY(!RemotoAdminAddUsuario(m_szUrl, m_szAdmin, luis, &m_nCodigo));
    QCOMPARE(int(m_nCodigo), 8);
    VUser leido;
    QVERIFY(RemotoAdminGetUsuario(m_szUrl, m_szAdmin, "luis", true, leido, &m_nCodigo));
    QCOMPARE(leido.fullName(), QString("Luis Gil"));
    QCOMPARE(leido.m_szPassword, QString(40, '0'));
    leido.setComments("Taller");
    // The account goes back as it was read, with only the comments changed. The login with "uno"
    // that follows proves that the password still works.
    QVERIFY(RemotoAdminModUsuario(m_szUrl, m_szAdmin, leido, &m_nCodigo));               // the password stays
    const QString szDeLuis = Entra("luis", "uno");
    QVERIFY(!szDeLuis.isEmpty());
    QVERIFY(!RemotoAdminModUsuario(m_szUrl, szDeLuis, leido, &m_nCodigo));               // luis is no administrator
    QCOMPARE(int(m_nCodigo), 11);
    // Refused while the session szDeLuis is still open; it is closed only after this.
    QVERIFY(!RemotoAdminDelUsuario(m_szUrl, m_szAdmin, leido, &m_nCodigo));
    QCOMPARE(int(m_nCodigo), 29);
    QCOMPARE(int(m_gestor.RemotoAdminDesconectar(m_szUrl, szDeLuis, false)), 0);

    VUser ana;
    QVERIFY(RemotoAdminGetUsuario(m_szUrl, m_szAdmin, "ana", true, ana, &m_nCodigo));
    ana.setAdministrator(false);
    QVERIFY(!RemotoAdminModUsuario(m_szUrl, m_szAdmin, ana, &m_nCodigo));                // the last administrator
    VUserList todos;
    QVERIFY(RemotoAdminGetAllUsuarios(m_szUrl, m_szAdmin, &todos, &m_nCodigo));
    // Just ana and luis: the refused second addition has left no duplicate.
    QCOMPARE(todos.size(), 2);
}

void tst_HaldurUsuarios::passwords()
{
    VUser luis;
    QVERIFY(RemotoAdminGetUsuario(m_szUrl, m_szAdmin, "luis", true, luis, &m_nCodigo));
    luis.setChangePasswordNextConnect(true);
    QVERIFY(RemotoAdminModUsuario(m_szUrl, m_szAdmin, luis, &m_nCodigo));
    // Two sessions are opened with the old password. The change is made through szClave, which
    // goes from state 5 to 0, while szOtra, which took no part in it, ends in state 10.
    const QString szOtra = Entra("luis", "uno");
    const QString szClave = Entra("luis", "uno");
    QCOMPARE(int(RemotoAdminCheckEstadoUser(m_szUrl, szClave)), 5);
    // The old password has to be given correctly, even in a session that is already open.
    QVERIFY(!RemotoAdminChangePassword(m_szUrl, szClave, "otro", "dos"));
    QVERIFY(RemotoAdminChangePassword(m_szUrl, szClave, "uno", "dos"));
    QCOMPARE(int(RemotoAdminCheckEstadoUser(m_szUrl, szClave)), 0);
    QCOMPARE(int(RemotoAdminCheckEstadoUser(m_szUrl, szOtra)), 10);                      // opened with the old password
    QVERIFY(!RemotoAdminCheckUsuarioPassword(m_szUrl, "luis", "uno", &m_nCodigo));
    QCOMPARE(int(m_nCodigo), 5);
    QVERIFY(RemotoAdminCheckUsuarioPassword(m_szUrl, "luis", "dos", &m_nCodigo));

    for (int i = 0; i < 10; i++)
        RemotoAdminCheckUsuarioPassword(m_szUrl, "luis", "nada", &m_nCodigo);
    // After ten wrong attempts even the right password is refused, with a code different from the
    // 5 of a wrong one.
    QVERIFY(!RemotoAdminCheckUsuarioPassword(m_szUrl, "luis", "dos", &m_nCodigo));
    QCOMPARE(int(m_nCodigo), 46);
    QCOMPARE(m_servidor.Verbo({"user"}), 0);
    // The list has a line for each account, so MultilineOption is needed for ^ and $ to match at
    // the line of luis alone. On failure the whole list is printed.
    QVERIFY2(QRegularExpression("^luis: locked until \\d\\d:\\d\\d, may nothing$", QRegularExpression::MultilineOption)
                 .match(m_servidor.m_szSalida).hasMatch(), qPrintable(m_servidor.m_szSalida));
    // This object was read before the password changed. Saving it must end the lock and still
    // leave "dos" valid, as the next check shows.
    luis.setChangePasswordNextConnect(false);
    // After this change, the password is accepted again.
    QVERIFY(RemotoAdminModUsuario(m_szUrl, m_szAdmin, luis, &m_nCodigo));
    QVERIFY(RemotoAdminCheckUsuarioPassword(m_szUrl, "luis", "dos", &m_nCodigo));
    // Nothing is expected to listen on port 1, so this is the state reported when the server
    // cannot be reached.
    QCOMPARE(int(RemotoAdminCheckEstadoUser("krtl://127.0.0.1:1", szClave)), 1);
}

void tst_HaldurUsuarios::grupos()
{
    VUserGroup grupo;
    grupo.setName("Taller");
    grupo.setCanCreateSolutions(true);
    QVERIFY(RemotoAdminAddGrupoUsuarios(m_szUrl, m_szAdmin, grupo, &m_nCodigo));
    VUser luis;
    QVERIFY(RemotoAdminGetUsuario(m_szUrl, m_szAdmin, "luis", true, luis, &m_nCodigo));
    // The id exists only after RemotoAdminAddGrupoUsuarios has filled it in. The membership is set
    // in the local copy and reaches the server with the next call.
    QVERIFY(luis.addGroup(grupo.id()));
    QVERIFY(RemotoAdminModUsuario(m_szUrl, m_szAdmin, luis, &m_nCodigo));
    VUserList miembros;
    QVERIFY(RemotoAdminGetUsuariosDelGrupo(m_szUrl, m_szAdmin, grupo.id(), &miembros, &m_nCodigo));
    QCOMPARE(miembros.size(), 1);
    grupo.addAuthorizedSharedFolder("F");
    QVERIFY(RemotoAdminModGrupoUsuarios(m_szUrl, m_szAdmin, grupo, &m_nCodigo));
    VUserGroupList todos;
    QVERIFY(RemotoAdminLoadGruposUsuarios(m_szUrl, m_szAdmin, todos, &m_nCodigo));
    QCOMPARE(todos.size(), 1);
    // The folder was added after the group had been created, so finding it in a freshly loaded
    // list proves that the change was stored.
    QVERIFY(qobject_cast<VUserGroup *>(todos.getAt(0))->isAuthorizedSharedFolder("F"));
    QVERIFY(RemotoAdminDelGrupoUsuarios(m_szUrl, m_szAdmin, grupo, &m_nCodigo));
    // Read again because the local copy still lists the group; deleting a group must also take it
    // away from its members.
    QVERIFY(RemotoAdminGetUsuario(m_szUrl, m_szAdmin, "luis", true, luis, &m_nCodigo));
    QCOMPARE(luis.groupCount(), 0);
    QVERIFY(!RemotoAdminGetGrupoUsuarios(m_szUrl, m_szAdmin, "Taller", true, grupo, &m_nCodigo));
    QCOMPARE(int(m_nCodigo), 9);
}

void tst_HaldurUsuarios::correo()
{
    // QSignalSpy can record the message pointer only if its type is registered, so this comes
    // before the spy.
    qRegisterMetaType<VCKrtlMail *>();
    VCGestorKurioClient *pGestor = GetGestorKurioClient();
    const QString szDeLuis = Entra("luis", "dos");
    VCKrtlMail mail;
    mail.m_remitente.m_szUsuario = "el jefe";            // the server sets the real sender
    mail.m_destinatario.m_szUsuario = "luis";
    mail.m_nTipo = VCKrtlMail::eAlerta;
    mail.m_szAsunto = "Taller";
    // Only puts the message in the queue; RemotoAdminSendReceiveKurio does the sending.
    pGestor->EnviarKurio(mail);
    QSignalSpy alertas(pGestor, &VCGestorKurioClient::kurioAlertReceived);
    QCOMPARE(int(RemotoAdminSendReceiveKurio("krtl://127.0.0.1:1", m_szAdmin)), 0);
    QList<VCKrtlMail *> esperan, llegados;
    pGestor->GetKuriosEnviar(esperan);
    // The exchange with an unreachable server returned 0 as well, so the waiting list is what
    // shows that the message was kept.
    QCOMPARE(esperan.size(), 1);
    QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, m_szAdmin)), 0);
    pGestor->EnviarKurio(*esperan.first());              // sent again, as after a lost reply
    QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, m_szAdmin)), 0);
    // The second exchange must bring nothing new: luis ends up with one message and one alert,
    // although it was sent twice and fetched twice.
    for (int i = 0; i < 2; i++)
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, szDeLuis)), 0);
    pGestor->GetKuriosRecibidos(llegados);
    QCOMPARE(llegados.size(), 1);
    QCOMPARE(llegados.first()->m_remitente.m_szUsuario, QString("ana"));
    QCOMPARE(alertas.size(), 1);
    QVERIFY(pGestor->RemotoAdminLoadUsersAndGroups(m_szUrl, szDeLuis));
    QCOMPARE(pGestor->m_usuarios.m_aUsuarios.size(), 2);

    mail.m_destinatario.m_szUsuario = "lius";            // unknown user: the message comes back
    mail.m_szTexto = "A las diez";
    pGestor->EnviarKurio(mail);
    for (int i = 0; i < 2; i++)
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, m_szAdmin)), 0);
    llegados.clear();
    pGestor->GetKuriosRecibidos(llegados);
    // One manager serves both sessions, so the list holds the message luis received and the one
    // that came back to ana.
    QCOMPARE(llegados.size(), 2);
    QVERIFY(llegados.last()->m_szTexto.contains("lius") && llegados.last()->m_szTexto.endsWith("A las diez"));
    // Emptied so that the last check counts only the alert of the new session.
    alertas.clear();

    // Luis has logged out right after the message came, and may not have seen it. So he gets it again.
    QCOMPARE(int(m_gestor.RemotoAdminDesconectar(m_szUrl, szDeLuis, false)), 0);
    const QString szOtroDia = Entra("luis", "dos");
    for (int i = 0; i < 2; i++)
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, szOtroDia)), 0);
    // Two exchanges, but one alert: the message is repeated for the new session only once.
    QCOMPARE(alertas.size(), 1);
}

// A reply contains at most 64 MB of messages. The rest comes with the next one.
void tst_HaldurUsuarios::correoGrande()
{
    VCGestorKurioClient *pGestor = GetGestorKurioClient();
    const QString szDeLuis = Entra("luis", "dos");
    QList<VCKrtlMail *> llegados;
    VCKrtlMail mail;
    mail.m_destinatario.m_szUsuario = "luis";
    for (int i = 0; i < 3; i++) {
        // 15 << 20 is 15,728,640 characters, or 30 MB at the two bytes a QString uses for each.
        // Two messages take 60 MB and fit in a reply; a third would make 90 MB.
        mail.m_szTexto = QString(15 << 20, QChar('a' + i));
        pGestor->EnviarKurio(mail);
        // Each message is sent in an exchange of its own, so the limit is met only when luis
        // fetches all three.
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, m_szAdmin)), 0);
    }
    pGestor->GetKuriosRecibidos(llegados);
    // The manager still holds messages from correo, so only the growth from this point counts.
    const int nAntes = llegados.size();
    // These are running totals: the first reply brings two messages, the second the remaining one,
    // and the third nothing.
    for (int nDebe : {2, 3, 3}) {
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_szUrl, szDeLuis)), 0);
        llegados.clear();
        pGestor->GetKuriosRecibidos(llegados);
        QCOMPARE(llegados.size() - nAntes, nDebe);
    }
}

void tst_HaldurUsuarios::permisos()
{
    QStringList soluciones;
    QVERIFY(RemotoAdminGetAllSolutions(m_szUrl, m_szAdmin, soluciones, &m_nCodigo));
    QVERIFY(soluciones.isEmpty());
    // Being an administrator is not enough: permission for a solution that the server does not
    // have is refused.
    QVERIFY(!RemotoAdminCheckPermisoSolucion(m_szUrl, m_szAdmin, "Nada", 1));
}

QTEST_GUILESS_MAIN(tst_HaldurUsuarios)
#include "tst_haldur_usuarios.moc"
