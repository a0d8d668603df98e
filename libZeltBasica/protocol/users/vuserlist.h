#pragma once
#include <QList>
#include <QObject>

class QScriptEngine;
class VUser;

// The script class VUserList. Owns its users.
class VUserList : public QObject
{
    Q_OBJECT
public:
    VUserList() = default;
    ~VUserList() override;

    VUser *newUser();

public slots:
    int size() const { return m_usuarios.size(); }
    void append(VUser *pUserToAdd);          // appends a copy, unless it has no id or one that is already in the list
    void append(VUserList *pOtherUserList);
    QObject *getAt(int nIndex) const;
    void removeAt(int nIndex);
    void removeAll();
    void sortById();
    void sortByName();
    void sortByFullName();

private:
    QList<VUser *> m_usuarios;               // owned
};

bool casepUserIdMenorQue(VUser *pUno, VUser *pOtro);
bool casepUserNameMenorQue(VUser *pUno, VUser *pOtro);
bool casepUserFullNameMenorQue(VUser *pUno, VUser *pOtro);
void registerVUserListClass(QScriptEngine *pMotor);
