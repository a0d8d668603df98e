#pragma once
#include "vceditforscript.h"
#include <QVariant>

class VCMapObjeto;

class VCEditObjectForScript : public VCEditForScript
{
    Q_OBJECT
public:
    VCEditObjectForScript(VCMapObjeto *pObjeto, QObject *pParent);

public slots:
    QObject *objectInfo() const;                          // of a table, its VTableInfo
    QObject *newSubObject(int nType);
    void setId(QString const &szId);                      // numbered when it is taken; who uses the object follows
    void setName(QString const &szName);                  // marks nothing
    void setComments(QString const &szComments);
    bool setTable(QString const &szIdProjectTable, QString const &szIdTable);

    // A reference is a box and an identifier, and a kind where the row needs one; a text may come with language and country.
    bool setProperty(int nProperty, QVariant const &param1, QVariant const &param2 = {}, QVariant const &param3 = {},
                     QVariant const &param4 = {});

private:
    VCMapObjeto *const m_pObjeto;
};
