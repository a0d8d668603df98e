#include "vusergrouplist.h"
#include "script/registraclase.h"
#include "script/admin/vusergroup.h"
#include <algorithm>

VUserGroupList::~VUserGroupList()
{
    qDeleteAll(m_grupos);
}

VUserGroup *VUserGroupList::newUserGroup()
{
    m_grupos.append(new VUserGroup);
    return m_grupos.last();
}

void VUserGroupList::append(VUserGroup *pUserGroupToAdd)
{
    if (!pUserGroupToAdd || pUserGroupToAdd->id() == 0)
        return;
    for (VUserGroup const *pGrupo : qAsConst(m_grupos)) {
        if (pGrupo->id() == pUserGroupToAdd->id())
            return;
    }
    m_grupos.append(new VUserGroup(*pUserGroupToAdd));
}

void VUserGroupList::append(VUserGroupList *pOtherUserGroupList)
{
    if (!pOtherUserGroupList)
        return;
    const QList<VUserGroup *> otros = pOtherUserGroupList->m_grupos;      // a copy: the other list may be this one
    for (VUserGroup *pGrupo : otros)
        append(pGrupo);
}

QObject *VUserGroupList::getAt(int nIndex) const
{
    return m_grupos.value(nIndex);
}

void VUserGroupList::removeAt(int nIndex)
{
    if (nIndex >= 0 && nIndex < m_grupos.size())
        delete m_grupos.takeAt(nIndex);
}

void VUserGroupList::removeAll()
{
    qDeleteAll(m_grupos);
    m_grupos.clear();
}

void VUserGroupList::sortById()
{
    std::sort(m_grupos.begin(), m_grupos.end(), [](VUserGroup *a, VUserGroup *b) { return a->id() < b->id(); });
}

void VUserGroupList::sortByName()
{
    std::sort(m_grupos.begin(), m_grupos.end(),
              [](VUserGroup *a, VUserGroup *b) { return a->name().toUpper() < b->name().toUpper(); });
}

void registerVUserGroupListClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VUserGroupList", VUserGroupList::staticMetaObject, ConstructorScript<VUserGroupList>);
}
