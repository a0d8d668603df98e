/*
 * Builds the shared shortcuts from a table of key texts indexed by EKeyPreDef, and gives actions
 * their keys, context and tip.
 */
#include "vckeysequence.h"
#include <QAction>

static char const *const _apszKeysPreDef[] = {"F11", "Alt+Return", "Ctrl+Up", "Ctrl+Down", "Ctrl+Tab", "Ctrl+Shift+Tab"};
static_assert(std::size(_apszKeysPreDef) == VCKeySequence::eKeysPreDef, "one text a key");

VCKeySequence::VCKeySequence(EKeyPreDef eKey) : QKeySequence(QLatin1String(_apszKeysPreDef[eKey]), QKeySequence::NativeText)
{
}

void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip)
{
    pAction->setShortcut(teclas);
    pAction->setShortcutContext(contexto);
    // iconText() comes without the mnemonic's "&". Passing both texts to one arg() call keeps a
    // "%2" inside the action's text from being replaced.
    if (bToolTip)
        pAction->setToolTip(QStringLiteral("%1 (%2)").arg(pAction->iconText(), teclas.toString(QKeySequence::NativeText)));
}
