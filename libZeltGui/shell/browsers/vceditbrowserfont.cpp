/*
 * Lets the user choose a font in Qt's own dialog and shows its description as read-only text.
 */
#include "vceditbrowserfont.h"
#include <QFontDialog>
#include <QIcon>

VCEditBrowserFont::VCEditBrowserFont(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(QIcon(":/Resources/tg_fuente.png"));
    m_pEditor->setReadOnly(true);
}

// Hides QWidget::setFont(): the font is kept as a value and the field's own look stays the same.
void VCEditBrowserFont::setFont(QFont const &fuente)
{
    m_fuente = fuente;
    setText(fuente.toString());
}

void VCEditBrowserFont::onPressBrowser()
{
    bool bAceptada = false;
    const QFont fuente = QFontDialog::getFont(&bAceptada, m_fuente, this, QString(), QFontDialog::DontUseNativeDialog);
    if (bAceptada)
        setFont(fuente);
}
