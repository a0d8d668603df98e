#pragma once
#include <QObject>
#include <QStringList>

class VUser;
class VUserGroup;
class VUserGroupList;
class VUserList;

// The object theServerAdmin of scripts: administers the server's users and groups. The program that runs the scripts has a
// derived class, which sets an error code in each call.
class ZEvidivAdmin : public QObject
{
    Q_OBJECT
public:
    enum ErrorCodes {
        ErrorNone,
        ErrorServerConnection,
        ErrorUserNotFound,
        ErrorUserAlreadyExist,
        ErrorUserGroupNotFound,
        ErrorUserGroupAlreadyExist,
        ErrorPermissions
    };
    Q_ENUM(ErrorCodes)

    explicit ZEvidivAdmin(QObject *pPadre) : QObject(pPadre) {}
    void setLastErrorCode(int nCodigo);                  // for the calling thread

public slots:
    int getLastErrorCode();
    virtual bool addUser(VUser *pUser) = 0;
    virtual bool delUser(VUser *pUser) = 0;
    virtual bool modUser(VUser *pUser) = 0;
    virtual bool getUserById(uint nId, VUser *pUser) = 0;
    virtual bool getUserByName(QString const &szName, VUser *pUser) = 0;
    virtual bool getAllUsers(VUserList *pUserList) = 0;
    virtual bool getUsersByGroup(VUserGroup *pUserGroup, VUserList *pUserList) = 0;
    virtual bool checkUserPassword(QString const &szUserName, QString const &szPassword) = 0;
    virtual bool addUserGroup(VUserGroup *pUserGroup) = 0;
    virtual bool delUserGroup(VUserGroup *pUserGroup) = 0;
    virtual bool modUserGroup(VUserGroup *pUserGroup) = 0;
    virtual bool getUserGroupById(uint nId, VUserGroup *pUserGroup) = 0;
    virtual bool getUserGroupByName(QString const &szName, VUserGroup *pUserGroup) = 0;
    virtual bool getAllUserGroups(VUserGroupList *pUserGroupList) = 0;
    virtual QStringList getSolutions() = 0;
};

// The program's object theServerAdmin. Doesn't take ownership; null removes it.
void SetServerAdminForJavaScript(ZEvidivAdmin *pAdmin);
ZEvidivAdmin *GetServerAdminForJavaScript();
