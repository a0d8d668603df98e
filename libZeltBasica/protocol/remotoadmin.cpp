/*
 * Sends the administration commands for users, groups, passwords and solutions to a server. Each
 * function pairs a row of the table below with a VCLlamadaRemota, adds its parameters, and passes
 * up to two steps: one that writes the request and one that reads the reply. The order of
 * parameters and of reads is part of the protocol, so it can't be changed on this side alone.
 * Lists share one form of reply, a count followed by the elements, which Contados() reads.
 * RemotoAdminCheckUsuarioPassword() differs from the rest: it opens its own socket, because there
 * is no session yet.
 */
#include "remotoadmin.h"
#include "model/vcgestormensajes.h"
#include "protocol/codigos.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/users/vuser.h"
#include "protocol/users/vuserlist.h"
#include "script/admin/vusergroup.h"
#include "script/admin/vusergrouplist.h"
#include <QObject>

using Socket = VCKrtlBlockingSocket;

// Without eLlamadaAvisaRechazo: RemotoAdminDelUsuario() has its own messages for refusals.
static constexpr unsigned eFormaBorraUsuario = eLlamadaAvisaConexion | eLlamadaAvisaSocket;

// The names aren't mere labels: RemotoAdminDelUsuario() puts the one in its row into an error
// message. With eFormaCallada, the caller has to report a refusal.
static const VCFilaLlamada filaAddUsuario {"RemotoAdminAddUsuario", 'A', 4, eFormaAdmin};
static const VCFilaLlamada filaGetUsuario {"RemotoAdminGetUsuario", 'A', 5, eFormaAdmin};
static const VCFilaLlamada filaDelUsuario {"RemotoAdminDelUsuario", 'A', 6, eFormaBorraUsuario};
static const VCFilaLlamada filaModUsuario {"RemotoAdminModUsuario", 'A', 7, eFormaAdmin};
static const VCFilaLlamada filaLoadGrupos {"RemotoAdminLoadGruposUsuarios", 'A', 12, eFormaAdmin};
static const VCFilaLlamada filaAddGrupo {"RemotoAdminAddGrupoUsuarios", 'A', 13, eFormaAdmin};
static const VCFilaLlamada filaGetGrupo {"RemotoAdminGetGrupoUsuarios", 'A', 14, eFormaAdmin};
static const VCFilaLlamada filaDelGrupo {"RemotoAdminDelGrupoUsuarios", 'A', 15, eFormaAdmin};
static const VCFilaLlamada filaModGrupo {"RemotoAdminModGrupoUsuarios", 'A', 16, eFormaAdmin};
static const VCFilaLlamada filaChangePassword {"RemotoAdminChangePassword", 'A', 48, eFormaCallada};
static const VCFilaLlamada filaCheckEstado {"RemotoAdminCheckEstadoUser", 'A', 49, eFormaCallada};
static const VCFilaLlamada filaCheckPermiso {"RemotoAdminCheckPermisoSolucion", 'A', 52, eFormaCallada};
static const VCFilaLlamada filaUsuariosDelGrupo {"RemotoAdminGetUsuariosDelGrupo", 'A', 53, eFormaAdmin};
static const VCFilaLlamada filaAllUsuarios {"RemotoAdminGetAllUsuarios", 'A', 54, eFormaAdmin};
static const VCFilaLlamada filaCheckPassword {"RemotoAdminCheckUsuarioPassword", 'A', 55, 0, 30};
static const VCFilaLlamada filaAllSolutions {"RemotoAdminGetAllSolutions", 'A', 56, eFormaAdmin};

// Returns a function that reads a count, and then calls toma to read each element.
template <typename Toma> static VCLlamadaRemota::Paso Contados(Toma toma)
{
    // toma is captured by value, because the returned function outlives this call. A reply with
    // count 3 leads to three calls of toma, and one with count 0 reads nothing more.
    return [toma](Socket &socket) {
        unsigned int nCuantos = 0;
        socket.ReadResponse(nCuantos);
        for (int i = 0; i < int(nCuantos); i++)
            toma(socket);
    };
}

// --- users

bool RemotoAdminAddUsuario(QString const &url, QString const &key, VUser &user, unsigned short *code)
{
    VCLlamadaRemota llamada(filaAddUsuario, url, key);
    // The user goes out whole, and the reply brings the id that the server gave it, which is
    // stored in the same object.
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(user); }, [&](Socket &s) { s.ReadResponse(user.m_nID); });
}

bool RemotoAdminGetUsuario(QString const &url, QString const &key, QString const &user, bool byName, VUser &out, unsigned short *code)
{
    VCLlamadaRemota llamada(filaGetUsuario, url, key);
    // byName tells the server how to take the text in user: as a name or as an id. The empty step
    // means that there is nothing to send beyond the parameters.
    return llamada.Param(user).Param(byName).EjecutaConCodigo(code, {}, [&](Socket &s) { s.ReadResponse(out); });
}

bool RemotoAdminDelUsuario(QString const &url, QString const &key, QString const &user, unsigned short *code)
{
    VCLlamadaRemota llamada(filaDelUsuario, url, key);
    const bool bHecha = llamada.Param(user).EjecutaConCodigo(code);
    // Taken from the call and not from *code, so the messages below don't depend on the caller's
    // pointer.
    const unsigned short nError = llamada.GetError();
    // The two expected refusals get their own text, and other codes above eSinRespuesta a general
    // one. Lower codes get none here, since the flags in eFormaBorraUsuario leave connection and
    // socket failures to the call itself.
    if (nError == eNoExiste)
        SendMensajeError(QObject::tr("Usuario inexistente"), VCGestorMensajes::Aviso);
    else if (nError == eUsuarioConSesiones)
        SendMensajeError(QObject::tr("Usuario con enganches"), VCGestorMensajes::Aviso);
    else if (nError > eSinRespuesta)
        SendMensajeErrorKrtl(QString::fromLatin1(filaDelUsuario.pszNombre), nError, VCGestorMensajes::Aviso);
    return bHecha;
}

bool RemotoAdminDelUsuario(QString const &url, QString const &key, VCUsuariosEntry &entry, unsigned short *code)
{
    // The command takes the id as decimal text, so an entry with id 12 is deleted as "12".
    return RemotoAdminDelUsuario(url, key, QString::number(entry.m_nID), code);
}

bool RemotoAdminModUsuario(QString const &url, QString const &key, VUser const &user, unsigned short *code)
{
    VCLlamadaRemota llamada(filaModUsuario, url, key);
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(user); });
}

static bool LeeUsuarios(VCLlamadaRemota &llamada, VUserList *list, unsigned short *code)
{
    // Emptied before the call, so after a failure the list doesn't show old users, but it may hold
    // those read until then.
    list->removeAll();
    return llamada.EjecutaConCodigo(code, {}, Contados([list](Socket &s) { s.ReadResponse(*list->newUser()); }));
}

bool RemotoAdminGetUsuariosDelGrupo(QString const &url, QString const &key, unsigned int group, VUserList *list, unsigned short *code)
{
    VCLlamadaRemota llamada(filaUsuariosDelGrupo, url, key);
    // Param() returns the call itself, so LeeUsuarios() works on the same object that has just got
    // the group.
    return LeeUsuarios(llamada.Param(group, 10), list, code);
}

bool RemotoAdminGetAllUsuarios(QString const &url, QString const &key, VUserList *list, unsigned short *code)
{
    VCLlamadaRemota llamada(filaAllUsuarios, url, key);
    return LeeUsuarios(llamada, list, code);
}

// --- groups

bool RemotoAdminLoadGruposUsuarios(QString const &url, QString const &key, VUserGroupList &list, unsigned short *code)
{
    VCLlamadaRemota llamada(filaLoadGrupos, url, key);
    // As in LeeUsuarios(), the old groups are gone even if the server can't be reached.
    list.removeAll();
    return llamada.EjecutaConCodigo(code, {}, Contados([&list](Socket &s) { s.ReadResponse(*list.newUserGroup()); }));
}

bool RemotoAdminAddGrupoUsuarios(QString const &url, QString const &key, VUserGroup &group, unsigned short *code)
{
    VCLlamadaRemota llamada(filaAddGrupo, url, key);
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(group); }, [&](Socket &s) { s.ReadResponse(group.m_nID); });
}

bool RemotoAdminGetGrupoUsuarios(QString const &url, QString const &key, QString const &group, bool byName, VUserGroup &out,
                                 unsigned short *code)
{
    VCLlamadaRemota llamada(filaGetGrupo, url, key);
    return llamada.Param(group).Param(byName).EjecutaConCodigo(code, {}, [&](Socket &s) { s.ReadResponse(out); });
}

bool RemotoAdminDelGrupoUsuarios(QString const &url, QString const &key, QString const &group, unsigned short *code)
{
    VCLlamadaRemota llamada(filaDelGrupo, url, key);
    return llamada.Param(group).EjecutaConCodigo(code);
}

bool RemotoAdminDelGrupoUsuarios(QString const &url, QString const &key, VUserGroup const &group, unsigned short *code)
{
    return RemotoAdminDelGrupoUsuarios(url, key, QString::number(group.m_nID), code);
}

bool RemotoAdminModGrupoUsuarios(QString const &url, QString const &key, VUserGroup const &group, unsigned short *code)
{
    VCLlamadaRemota llamada(filaModGrupo, url, key);
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(group); });
}

// --- passwords

bool RemotoAdminChangePassword(QString const &url, QString const &key, QString const &oldPassword, QString const &newPassword)
{
    VCLlamadaRemota llamada(filaChangePassword, url, key);
    // The old password must come first. Both go through EncriptaPassword(), as in
    // RemotoAdminCheckUsuarioPassword(), so that the server can compare like with like.
    return llamada.Param(EncriptaPassword(oldPassword)).Param(EncriptaPassword(newPassword)).Ejecuta();
}

unsigned short RemotoAdminCheckEstadoUser(QString const &url, QString const &key)
{
    VCLlamadaRemota llamada(filaCheckEstado, url, key);
    const bool bBien = llamada.Ejecuta();
    // Without a connection the call fails with code 0, which would tell the caller that all is
    // well; it becomes 1. A refusal with code 7 is returned as 7.
    return !bBien && llamada.GetError() == 0 ? static_cast<unsigned short>(1) : llamada.GetError();
}

bool RemotoAdminCheckUsuarioPassword(QString const &url, QString const &userName, QString const &password, unsigned short *code)
{
    // Set first, so that it still holds when the connection fails or an exception ends the call.
    if (code)
        *code = 1;
    VCKrtlBlockingSocket socket;
    if (!socket.Conecta(QUrl(url), nullptr))
        return false;
    VCLlamadaRemota llamada(filaCheckPassword);
    try {
        // EjecutaEn() uses the socket opened above, so this function has to close it: with
        // Cierra() after a reply, with Cleanup() after a socket error. A refusal isn't an
        // exception: it returns false with the server's code.
        const bool bBien = llamada.Param(userName).Param(EncriptaPassword(password)).EjecutaEn(socket);
        if (code)
            *code = llamada.GetError();
        socket.Cierra();
        return bBien;
    } catch (VCSocketException const &) {
        socket.Cleanup();
        return false;
    }
}

// --- solutions

bool RemotoAdminCheckPermisoSolucion(QString const &url, QString const &key, QString const &solution, unsigned char flags)
{
    VCLlamadaRemota llamada(filaCheckPermiso, url, key);
    // The result is false both for a missing permission and for a failed call; the caller can't
    // tell them apart.
    return llamada.Param(solution).Param(flags, 16).Ejecuta();
}

bool RemotoAdminGetAllSolutions(QString const &url, QString const &key, QStringList &names, unsigned short *code)
{
    VCLlamadaRemota llamada(filaAllSolutions, url, key);
    names.clear();
    return llamada.EjecutaConCodigo(code, {}, Contados([&names](Socket &s) {
        // Read into a local first, so that a failure in the middle of a name doesn't leave an
        // empty entry in names.
        QString szNombre;
        s.ReadResponse(szNombre);
        names.append(szNombre);
    }));
}
