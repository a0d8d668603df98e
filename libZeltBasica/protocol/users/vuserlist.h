#pragma once
#include <QList>
#include <QObject>

class QScriptEngine;
class VUser;

// The script class VUserList: owns its users, each id once.
class VUserList : public QObject
{
    Q_OBJECT
public:
    VUserList() = default;
    ~VUserList() override;

    VUser *newUser();

public slots:
    int size() const { return m_usuarios.size(); }
    void append(VUser *pUserToAdd);          // a copy; one without id, or with an id already here, is left out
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
