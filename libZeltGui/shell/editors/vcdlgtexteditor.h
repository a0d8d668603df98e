/*
 * Declares a dialog that wraps one text editor and hands out its pointer.
 */
#pragma once
#include "shell/windows/vcdialog.h"
class VTextEdit;

class VCDlgTextEditor : public VCDialog
{
    Q_OBJECT
public:
    VCDlgTextEditor(QString const &szTitulo, QWidget *pParent);

    VTextEdit *GetEditor() const { return m_pEditor; }

private:
    VTextEdit *m_pEditor;
};
