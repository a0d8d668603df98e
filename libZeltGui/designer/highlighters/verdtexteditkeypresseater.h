#pragma once
#include <QObject>

class QPlainTextEdit;

// Event filter for an editor. Inserts a text instead of each Tab.
class VERDTextEditKeyPressEater : public QObject
{
    Q_OBJECT
public:
    VERDTextEditKeyPressEater(QPlainTextEdit *editor, QString const &text);     // owned by the editor

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    QPlainTextEdit *m_editor;
    QString m_text;
};
