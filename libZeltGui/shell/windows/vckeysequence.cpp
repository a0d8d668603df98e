#include "vckeysequence.h"
#include <iterator>

static char const *const _apszKeysPreDef[] = {"F11", "Alt+Return", "Ctrl+Up", "Ctrl+Down", "Ctrl+Tab", "Ctrl+Shift+Tab"};
static_assert(std::size(_apszKeysPreDef) == VCKeySequence::eKeysPreDef, "one text a key");

VCKeySequence::VCKeySequence(EKeyPreDef eKey) : QKeySequence(QLatin1String(_apszKeysPreDef[eKey]), QKeySequence::NativeText)
{
}
