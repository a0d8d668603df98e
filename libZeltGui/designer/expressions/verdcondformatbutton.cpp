/*
 * Keeps the code in the button and replaces it after an accepted edit.
 */
#include "verdcondformatbutton.h"
#include "verdcodeeditdialog.h"

VERDCondFormatButton::VERDCondFormatButton(QWidget *parent) : QPushButton(tr("Conditional format..."), parent)
{
    // Otherwise Enter in a surrounding dialog could click this button.
    setAutoDefault(false);
    connect(this, &QPushButton::clicked, this, &VERDCondFormatButton::editCondFormatCode);
}

void VERDCondFormatButton::editCondFormatCode()
{
    m_code = VERDCodeEditDialog::edit(parentWidget(), m_code).value_or(m_code);
}
