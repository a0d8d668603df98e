#pragma once
#include <QTextEdit>

// Into a new editor: its rich text reads only ordinary files.
void PonDocumentoRico(QTextEdit *pEditor);

// A text field where Tab may leave the field; with Alt it is written.
class VCTextEdit : public QTextEdit
{
    Q_OBJECT
public:
    explicit VCTextEdit(QWidget *pParent = nullptr) : QTextEdit(pParent) { PonDocumentoRico(this); }

    void setTabChangesFocus(bool bCambia);

protected:
    bool event(QEvent *pEvento) override;

private:
    bool m_bTabCambiaFoco = false;
};
