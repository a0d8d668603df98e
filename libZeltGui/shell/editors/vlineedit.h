#pragma once
#include <QLineEdit>

// A line of text whose editing operations are slots too, for scripts.
class VLineEdit : public QLineEdit
{
    Q_OBJECT
public:
    using QLineEdit::QLineEdit;

public slots:
    void backspace() { QLineEdit::backspace(); }
    void del() { QLineEdit::del(); }
    void deselect() { QLineEdit::deselect(); }
    void home(bool bMark) { QLineEdit::home(bMark); }
    void end(bool bMark) { QLineEdit::end(bMark); }
    void insert(QString szNewText) { QLineEdit::insert(szNewText); }
};
