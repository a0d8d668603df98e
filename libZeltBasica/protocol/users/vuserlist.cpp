/*
 * Gives scripts a list of users that it owns. Users come in as new ones from newUser or as copies
 * through append, so the caller keeps what it passed. Removing a user deletes it, and pointers got
 * from getAt or newUser are then invalid.
 */
#include "vuserlist.h"
#include "protocol/users/vuser.h"
#include "script/registraclase.h"
#include <algorithm>

VUserList::~VUserList()
{
    qDeleteAll(m_usuarios);
}

VUser *VUserList::newUser()
{
    // Its id is 0, so several of them can be in the list: only append looks for duplicates.
    m_usuarios.append(new VUser);
    return m_usuarios.last();
}

void VUserList::append(VUser *pUserToAdd)
{
    if (!pUserToAdd || pUserToAdd->id() == 0)
        return;
    for (VUser const *pUser : qAsConst(m_usuarios)) {
        if (pUser->id() == pUserToAdd->id())
            return;
    }
    m_usuarios.append(new VUser(*pUserToAdd));
}

void VUserList::append(VUserList *pOtherUserList)
{
    if (!pOtherUserList)
        return;
    const QList<VUser *> otros = pOtherUserList->m_usuarios;     // a copy: it may be this list
    // Each user goes through the checks above, so a list appended to itself doesn't grow.
    for (VUser *pUser : otros)
        append(pUser);
}

QObject *VUserList::getAt(int nIndex) const
{
    // Null if nIndex is out of range.
    return m_usuarios.value(nIndex);
}

void VUserList::removeAt(int nIndex)
{
    if (nIndex >= 0 && nIndex < m_usuarios.size())
        delete m_usuarios.takeAt(nIndex);
}

void VUserList::removeAll()
{
    qDeleteAll(m_usuarios);
    m_usuarios.clear();
}

void VUserList::sortById()
{
    std::sort(m_usuarios.begin(), m_usuarios.end(), casepUserIdMenorQue);
}

void VUserList::sortByName()
{
    std::sort(m_usuarios.begin(), m_usuarios.end(), casepUserNameMenorQue);
}

void VUserList::sortByFullName()
{
    std::sort(m_usuarios.begin(), m_usuarios.end(), casepUserFullNameMenorQue);
}

bool casepUserIdMenorQue(VUser *pUno, VUser *pOtro)
{
    return pUno->id() < pOtro->id();
}

bool casepUserNameMenorQue(VUser *pUno, VUser *pOtro)
{
    // Capitals make the order independent of case: "ana" comes before "Zoe".
    return pUno->name().toUpper() < pOtro->name().toUpper();
}

bool casepUserFullNameMenorQue(VUser *pUno, VUser *pOtro)
{
    return pUno->fullName().toUpper() < pOtro->fullName().toUpper();
}

void registerVUserListClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VUserList", VUserList::staticMetaObject, ConstructorScript<VUserList>);
}
