#pragma once
#include <QPlainTextEdit>

class VERDSqlTextEdit : public QPlainTextEdit
{
    Q_OBJECT
public:
    explicit VERDSqlTextEdit(QWidget *parent = nullptr);

    static QFont codeFont();                            // of all the designer's code editors
    virtual void installHighlighter();
    virtual void setAdjustedText(QString const &text);  // without its tabs
};
