#include "zevidivadmin_client.h"
#include "processes/vcintento.h"
#include "protocol/remotoadmin.h"
#include "protocol/users/vuser.h"
#include "protocol/users/vuserlist.h"
#include "script/admin/vusergroup.h"
#include "script/admin/vusergrouplist.h"
#include "session/vcmainsucursalrun.h"

using AdminCliente = ZEvidivAdmin_Client;

// Errors that the server's codes mean for one command. Other codes mean that the connection has failed.
struct AdminCliente::Errores
{
    ErrorCodes eNoExiste = ErrorServerConnection;         // the server's code 9
    ErrorCodes eYaExiste = ErrorServerConnection;         // code 8
    ErrorCodes eSinPermiso = ErrorServerConnection;       // code 5
};

AdminCliente::ZEvidivAdmin_Client(VCMainSucursalRun *pSucursal)
    : ZEvidivAdmin(pSucursal)
    , m_pSucursal(pSucursal)
{
}

bool AdminCliente::Rechaza(ErrorCodes eError)
{
    setLastErrorCode(eError);
    return false;
}

// Sends a command and sets the last error. If the server can't be reached, nCodigo remains 0, which is a failure, too.
template <typename Llama>
bool AdminCliente::Pide(Errores const &errores, Llama llama)
{
    unsigned short nCodigo = 0;
    if (llama(m_pSucursal->m_szServidor, m_pSucursal->m_szClave, &nCodigo)) {
        setLastErrorCode(ErrorNone);
        return true;
    }
    return Rechaza(nCodigo == 9 ? errores.eNoExiste : nCodigo == 8 ? errores.eYaExiste : nCodigo == 5 ? errores.eSinPermiso : ErrorServerConnection);
}

// Registers a successful change as an effect that can't be undone. Repeating it would fail, so its process
// is never repeated without asking the user.
static bool Anota(QString const &szNombre, bool bHecho)
{
    if (bHecho)
        VCIntento::NoSeDeshace(szNombre);
    return bHecho;
}

// --- Users. If a script passes no object for the result, the command is sent all the same ------------------------------

bool AdminCliente::addUser(VUser *pUser)
{
    if (!pUser || pUser->id())
        return Rechaza(pUser ? ErrorUserAlreadyExist : ErrorUserNotFound);
    return Anota(pUser->name(), Pide({ErrorServerConnection, ErrorUserAlreadyExist},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminAddUsuario(url, clave, *pUser, pn); }));
}

bool AdminCliente::delUser(VUser *pUser)
{
    if (!pUser || !pUser->id())
        return Rechaza(ErrorUserNotFound);
    return Anota(pUser->name(), Pide({ErrorUserNotFound},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminDelUsuario(url, clave, QString::number(pUser->id()), pn); }));
}

bool AdminCliente::modUser(VUser *pUser)
{
    if (!pUser || !pUser->id())
        return Rechaza(ErrorUserNotFound);
    return Pide({ErrorUserNotFound, ErrorUserAlreadyExist},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminModUsuario(url, clave, *pUser, pn); });
}

bool AdminCliente::getUserById(uint nId, VUser *pUser)
{
    if (!nId)
        return Rechaza(ErrorUserNotFound);
    VUser otro;
    return Pide({ErrorUserNotFound}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminGetUsuario(url, clave, QString::number(nId), false, pUser ? *pUser : otro, pn);
    });
}

bool AdminCliente::getUserByName(QString const &szName, VUser *pUser)
{
    VUser otro;
    return Pide({ErrorUserNotFound},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminGetUsuario(url, clave, szName, true, pUser ? *pUser : otro, pn); });
}

bool AdminCliente::getAllUsers(VUserList *pUserList)
{
    VUserList otra;
    return Pide({}, [&](auto &url, auto &clave, auto *pn) { return RemotoAdminGetAllUsuarios(url, clave, pUserList ? pUserList : &otra, pn); });
}

bool AdminCliente::getUsersByGroup(VUserGroup *pUserGroup, VUserList *pUserList)
{
    if (!pUserGroup || !pUserGroup->id())
        return Rechaza(ErrorUserGroupNotFound);
    VUserList otra;
    return Pide({ErrorUserGroupNotFound}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminGetUsuariosDelGrupo(url, clave, pUserGroup->id(), pUserList ? pUserList : &otra, pn);
    });
}

bool AdminCliente::checkUserPassword(QString const &szUserName, QString const &szPassword)
{
    return Pide({ErrorUserNotFound, ErrorServerConnection, ErrorPermissions},
                [&](auto &url, auto &, auto *pn) { return RemotoAdminCheckUsuarioPassword(url, szUserName, szPassword, pn); });
}

// --- Groups and solutions ----------------------------------------------------------------------------------------------

bool AdminCliente::addUserGroup(VUserGroup *pUserGroup)
{
    if (!pUserGroup || pUserGroup->id())
        return Rechaza(pUserGroup ? ErrorUserGroupAlreadyExist : ErrorUserGroupNotFound);
    return Anota(pUserGroup->name(), Pide({ErrorServerConnection, ErrorUserGroupAlreadyExist},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminAddGrupoUsuarios(url, clave, *pUserGroup, pn); }));
}

bool AdminCliente::delUserGroup(VUserGroup *pUserGroup)
{
    if (!pUserGroup || !pUserGroup->id())
        return Rechaza(ErrorUserGroupNotFound);
    return Anota(pUserGroup->name(), Pide({ErrorUserGroupNotFound}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminDelGrupoUsuarios(url, clave, QString::number(pUserGroup->id()), pn);
    }));
}

bool AdminCliente::modUserGroup(VUserGroup *pUserGroup)
{
    if (!pUserGroup || !pUserGroup->id())
        return Rechaza(ErrorUserGroupNotFound);
    return Pide({ErrorUserGroupNotFound, ErrorUserGroupAlreadyExist},
                [&](auto &url, auto &clave, auto *pn) { return RemotoAdminModGrupoUsuarios(url, clave, *pUserGroup, pn); });
}

bool AdminCliente::getUserGroupById(uint nId, VUserGroup *pUserGroup)
{
    if (!nId)
        return Rechaza(ErrorUserGroupNotFound);
    VUserGroup otro;
    return Pide({ErrorUserGroupNotFound}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminGetGrupoUsuarios(url, clave, QString::number(nId), false, pUserGroup ? *pUserGroup : otro, pn);
    });
}

bool AdminCliente::getUserGroupByName(QString const &szName, VUserGroup *pUserGroup)
{
    VUserGroup otro;
    return Pide({ErrorUserGroupNotFound}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminGetGrupoUsuarios(url, clave, szName, true, pUserGroup ? *pUserGroup : otro, pn);
    });
}

bool AdminCliente::getAllUserGroups(VUserGroupList *pUserGroupList)
{
    VUserGroupList otra;
    return Pide({}, [&](auto &url, auto &clave, auto *pn) {
        return RemotoAdminLoadGruposUsuarios(url, clave, pUserGroupList ? *pUserGroupList : otra, pn);
    });
}

QStringList AdminCliente::getSolutions()
{
    QStringList nombres;
    return Pide({}, [&](auto &url, auto &clave, auto *pn) { return RemotoAdminGetAllSolutions(url, clave, nombres, pn); }) ? nombres : QStringList();
}
