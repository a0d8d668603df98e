/*
 * Passes the inner editor's signals on as the field's own, so that callers can connect to the
 * field alone.
 */
#include "vlineeditbrowser.h"

VLineEditBrowser::VLineEditBrowser(QWidget *pParent, bool bFocoEnBoton) : VNavegadorTipado(pParent, bFocoEnBoton)
{
    connect(m_pEditor, &QLineEdit::cursorPositionChanged, this, &VLineEditBrowser::cursorPositionChanged);
    connect(m_pEditor, &QLineEdit::editingFinished, this, &VLineEditBrowser::editingFinished);
    connect(m_pEditor, &QLineEdit::returnPressed, this, &VLineEditBrowser::returnPressed);
    connect(m_pEditor, &QLineEdit::selectionChanged, this, &VLineEditBrowser::selectionChanged);
    // setText() raises textChanged() but not textEdited(), which lets receivers tell the two kinds
    // of change apart.
    connect(m_pEditor, &QLineEdit::textChanged, this, &VLineEditBrowser::textChanged);
    connect(m_pEditor, &QLineEdit::textEdited, this, &VLineEditBrowser::textEdited);
}
