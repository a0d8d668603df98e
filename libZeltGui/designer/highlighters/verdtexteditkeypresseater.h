#pragma once
#include <QObject>

class QPlainTextEdit;

// Installed as an editor's event filter, it types a text in place of each Tab.
class VERDTextEditKeyPressEater : public QObject
{
    Q_OBJECT
public:
    VERDTextEditKeyPressEater(QPlainTextEdit *editor, QString const &text);     // the editor owns it

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    QPlainTextEdit *m_editor;
    QString m_text;
};
