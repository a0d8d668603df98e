#pragma once
#include <QObject>

// Base of the objects through which a script builds projects. What they give are their children, and each dies with what it
// edits. A box that isn't open for editing refuses every change: false, or null.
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
        } catch (char const *) {                          // the box's refusal, before anything has changed
            return decltype(cambia())();
        }
    }
};
