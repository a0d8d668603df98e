#include "verdtexteditkeypresseater.h"
#include <QKeyEvent>
#include <QPlainTextEdit>

VERDTextEditKeyPressEater::VERDTextEditKeyPressEater(QPlainTextEdit *editor, QString const &text)
    : QObject(editor), m_editor(editor), m_text(text)
{
}

bool VERDTextEditKeyPressEater::eventFilter(QObject *watched, QEvent *event)
{
    if (event->type() != QEvent::KeyPress || static_cast<QKeyEvent *>(event)->key() != Qt::Key_Tab || m_editor->tabChangesFocus())
        return QObject::eventFilter(watched, event);
    m_editor->textCursor().insertText(m_text);
    return true;
}
