#include "vfontprototype.h"
#include "vfontclass.h"
#include <QGuiApplication>

// False on the server, which has no window system and so no fonts.
static bool HayFuentesDelSistema() { return qobject_cast<QGuiApplication *>(QCoreApplication::instance()); }

QFont *VFontPrototype::thisFont() const { return VFontClass::FuenteDe(thisObject()); }
QString VFontPrototype::defaultFamily() const { return HayFuentesDelSistema() ? Lee(&QFont::defaultFamily) : QString(); }
bool VFontPrototype::exactMatch() const { return HayFuentesDelSistema() && Lee(&QFont::exactMatch); }

bool VFontPrototype::fromString(QString const &szDescrip)
{
    QFont *pFuente = thisFont();
    return pFuente && pFuente->fromString(szDescrip);
}

// Deprecated in Qt, but scripts still use them.
QT_WARNING_PUSH
QT_WARNING_DISABLE_DEPRECATED
bool VFontPrototype::rawMode() const { return Lee(&QFont::rawMode); }
void VFontPrototype::setRawMode(bool bEnable) { Pon(&QFont::setRawMode, bEnable); }
QString VFontPrototype::lastResortFamily() const { return Lee(&QFont::lastResortFamily); }
QString VFontPrototype::lastResortFont() const { return Lee(&QFont::lastResortFont); }
QT_WARNING_POP
