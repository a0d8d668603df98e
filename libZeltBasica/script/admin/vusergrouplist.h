#pragma once
#include <QList>
#include <QObject>

class QScriptEngine;
class VUserGroup;

// The script class VUserGroupList: a list that owns its groups.
class VUserGroupList : public QObject
{
    Q_OBJECT
public:
    VUserGroupList() = default;
    ~VUserGroupList() override;

    VUserGroup *newUserGroup();

public slots:
    int size() const { return m_grupos.size(); }
    void append(VUserGroup *pUserGroupToAdd);    // appends a copy, unless the group has no id or is already in the list
    void append(VUserGroupList *pOtherUserGroupList);
    QObject *getAt(int nIndex) const;
    void removeAt(int nIndex);
    void removeAll();
    void sortById();
    void sortByName();

private:
    QList<VUserGroup *> m_grupos;                // owned
};

void registerVUserGroupListClass(QScriptEngine *pMotor);
