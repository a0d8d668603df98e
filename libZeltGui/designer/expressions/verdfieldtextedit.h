#pragma once
#include <QCompleter>
#include <QPointer>
#include <QTextEdit>

// A plain-text editor that completes keywords as they are typed, or on Ctrl+Space.
class VERDFieldTextEdit : public QTextEdit
{
    Q_OBJECT
public:
    explicit VERDFieldTextEdit(QWidget *parent = nullptr);

    void setCompleter(QCompleter *completer);           // not owned; several editors can share it
    QCompleter *completer() const { return m_completer; }
    QString textUnderCursor() const;

public slots:
    void insertCompletion(QString const &completion);

signals:
    void ctrlEnter();

protected:
    void keyPressEvent(QKeyEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;

private:
    void offerCompletions(QKeyEvent const *event, bool requested);

    QPointer<QCompleter> m_completer;
};
