#pragma once
#include <QList>
#include <QObject>

class QScriptEngine;
class VUserGroup;

// The script class VUserGroupList: owns its groups, each id once.
class VUserGroupList : public QObject
{
    Q_OBJECT
public:
    VUserGroupList() = default;
    ~VUserGroupList() override;

    VUserGroup *newUserGroup();

public slots:
    int size() const { return m_grupos.size(); }
    void append(VUserGroup *pUserGroupToAdd);    // a copy; one without id, or with an id already here, is left out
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
