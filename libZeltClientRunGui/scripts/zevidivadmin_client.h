#pragma once
#include "script/admin/zevidivadmin.h"

class VCMainSucursalRun;

// The global object theServerAdmin for scripts in the client. It sends its commands to the server of the branch, with
// the branch's session. Any thread can use it.
class ZEvidivAdmin_Client : public ZEvidivAdmin
{
    Q_OBJECT
public:
    explicit ZEvidivAdmin_Client(VCMainSucursalRun *pSucursal);              // pSucursal becomes the parent

    bool addUser(VUser *pUser) override;
    bool delUser(VUser *pUser) override;
    bool modUser(VUser *pUser) override;
    bool getUserById(uint nId, VUser *pUser) override;
    bool getUserByName(QString const &szName, VUser *pUser) override;
    bool getAllUsers(VUserList *pUserList) override;
    bool getUsersByGroup(VUserGroup *pUserGroup, VUserList *pUserList) override;
    bool checkUserPassword(QString const &szUserName, QString const &szPassword) override;
    bool addUserGroup(VUserGroup *pUserGroup) override;
    bool delUserGroup(VUserGroup *pUserGroup) override;
    bool modUserGroup(VUserGroup *pUserGroup) override;
    bool getUserGroupById(uint nId, VUserGroup *pUserGroup) override;
    bool getUserGroupByName(QString const &szName, VUserGroup *pUserGroup) override;
    bool getAllUserGroups(VUserGroupList *pUserGroupList) override;
    QStringList getSolutions() override;

private:
    struct Errores;
    bool Rechaza(ErrorCodes eError);
    template <typename Llama> bool Pide(Errores const &errores, Llama llama);

    VCMainSucursalRun *const m_pSucursal;
};
