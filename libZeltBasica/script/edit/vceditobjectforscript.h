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
    QObject *objectInfo() const;                          // a VTableInfo for tables, otherwise a VObjectInfo
    QObject *newSubObject(int nType);
    void setId(QString const &szId);                      // adds a number if the id is in use; updates references to the object
    void setName(QString const &szName);                  // doesn't mark the box as modified
    void setComments(QString const &szComments);
    bool setTable(QString const &szIdProjectTable, QString const &szIdTable);

    // The parameters depend on the type of the property. A reference needs the box and the identifier, and for some
    // properties the kind of object. A translatable text can be followed by language and country.
    bool setProperty(int nProperty, QVariant const &param1, QVariant const &param2 = {}, QVariant const &param3 = {},
                     QVariant const &param4 = {});

private:
    VCMapObjeto *const m_pObjeto;
};
