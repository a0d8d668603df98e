#pragma once
#include <QTextEdit>

// A text field where Tab may leave the field; with Alt it is written.
class VCTextEdit : public QTextEdit
{
    Q_OBJECT
public:
    explicit VCTextEdit(QWidget *pParent = nullptr) : QTextEdit(pParent) {}

    void setTabChangesFocus(bool bCambia);

protected:
    bool event(QEvent *pEvento) override;

private:
    bool m_bTabCambiaFoco = false;
};
