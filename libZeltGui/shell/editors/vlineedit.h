#pragma once
#include <QLineEdit>

// A line of text whose editing operations are slots too, for scripts.
class VLineEdit : public QLineEdit
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText USER true)
public:
    using QLineEdit::QLineEdit;

public slots:
    // A handler may write what somebody is typing: he goes on where he was.
    void setText(QString const &szTexto)
    {
        const int nCursor = hasFocus() && cursorPosition() < text().size() ? cursorPosition() : -1;
        QLineEdit::setText(szTexto);
        if (nCursor >= 0)
            setCursorPosition(nCursor);
    }
    void backspace() { QLineEdit::backspace(); }
    void del() { QLineEdit::del(); }
    void deselect() { QLineEdit::deselect(); }
    void home(bool bMark) { QLineEdit::home(bMark); }
    void end(bool bMark) { QLineEdit::end(bMark); }
    void insert(QString szNewText) { QLineEdit::insert(szNewText); }
};
