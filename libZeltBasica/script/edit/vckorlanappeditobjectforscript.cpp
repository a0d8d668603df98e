#include "vckorlanappeditobjectforscript.h"
#include "boxes/vcmapcaja.h"
#include "script/info/vcinfoprojectforscript.h"

VCKorlanAppEditObjectForScript::VCKorlanAppEditObjectForScript(VCMapCaja *pCaja, QObject *pParent)
    : VCKorlanApplicationObjectForScript(pParent)
    , m_pCaja(pCaja)
{
}

VCKorlanAppEditObjectForScript::~VCKorlanAppEditObjectForScript() = default;
void VCKorlanAppEditObjectForScript::SetCaja(VCMapCaja *pCaja) { m_pCaja = pCaja; }
QObject *VCKorlanAppEditObjectForScript::mainProjectInfo() { return VCInfoProjectForScript::De(m_pCaja); }
