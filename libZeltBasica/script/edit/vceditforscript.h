#pragma once
#include <QObject>

// Base of the objects with which scripts create and edit projects. New edit objects are children of the one that has
// created them. Each is deleted together with the object that it edits. If the box isn't open for editing, changes have no
// effect, and functions return false or null.
class VCEditForScript : public QObject
{
protected:
    VCEditForScript(QObject *pEditado, QObject *pParent)
        : QObject(pParent)
    {
        connect(pEditado, &QObject::destroyed, this, [this] { delete this; });
    }

    template <typename Cambia>
    static auto SiSeDeja(Cambia cambia) -> decltype(cambia())
    {
        try {
            return cambia();
        } catch (char const *) {                          // the box can't be changed; nothing has changed yet
            return decltype(cambia())();
        }
    }
};
