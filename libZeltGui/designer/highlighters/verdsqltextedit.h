#pragma once
#include <QPlainTextEdit>

class VERDSqlTextEdit : public QPlainTextEdit
{
    Q_OBJECT
public:
    explicit VERDSqlTextEdit(QWidget *parent = nullptr);

    static QFont codeFont();                            // the font of all code editors in the designer
    virtual void installHighlighter();
    virtual void setAdjustedText(QString const &text);  // removes tabs
};
