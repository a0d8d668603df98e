#pragma once
#include <QStringList>

class VCUsuariosEntry;
class VUser;
class VUserGroup;
class VUserGroupList;
class VUserList;

// Users, groups, passwords and solutions of a server. key: of any session with it. code: 0 success or no connection, 1
// socket failure, 2 reply to another command, otherwise the server's code. Failures are shown to the user or logged.
bool RemotoAdminAddUsuario(QString const &url, QString const &key, VUser &user, unsigned short *code);        // sets the user's id
bool RemotoAdminGetUsuario(QString const &url, QString const &key, QString const &user, bool byName, VUser &out, unsigned short *code);
bool RemotoAdminDelUsuario(QString const &url, QString const &key, QString const &user, unsigned short *code);
bool RemotoAdminDelUsuario(QString const &url, QString const &key, VCUsuariosEntry &entry, unsigned short *code);
bool RemotoAdminModUsuario(QString const &url, QString const &key, VUser const &user, unsigned short *code);
bool RemotoAdminLoadGruposUsuarios(QString const &url, QString const &key, VUserGroupList &list, unsigned short *code);
bool RemotoAdminAddGrupoUsuarios(QString const &url, QString const &key, VUserGroup &group, unsigned short *code);
bool RemotoAdminGetGrupoUsuarios(QString const &url, QString const &key, QString const &group, bool byName, VUserGroup &out,
                                 unsigned short *code);
bool RemotoAdminDelGrupoUsuarios(QString const &url, QString const &key, QString const &group, unsigned short *code);
bool RemotoAdminDelGrupoUsuarios(QString const &url, QString const &key, VUserGroup const &group, unsigned short *code);
bool RemotoAdminModGrupoUsuarios(QString const &url, QString const &key, VUserGroup const &group, unsigned short *code);
bool RemotoAdminGetUsuariosDelGrupo(QString const &url, QString const &key, unsigned int group, VUserList *list, unsigned short *code);
bool RemotoAdminGetAllUsuarios(QString const &url, QString const &key, VUserList *list, unsigned short *code);
bool RemotoAdminGetAllSolutions(QString const &url, QString const &key, QStringList &names, unsigned short *code);

// The next functions show no message if the server refuses: their caller must.
bool RemotoAdminChangePassword(QString const &url, QString const &key, QString const &oldPassword, QString const &newPassword);
// Returns 0, or the reason why the user must change the password now. 1: the server can't be reached.
unsigned short RemotoAdminCheckEstadoUser(QString const &url, QString const &key);
bool RemotoAdminCheckPermisoSolucion(QString const &url, QString const &key, QString const &solution, unsigned char flags);
// Needs no session. code is 1 until the server has replied.
bool RemotoAdminCheckUsuarioPassword(QString const &url, QString const &userName, QString const &password, unsigned short *code);
