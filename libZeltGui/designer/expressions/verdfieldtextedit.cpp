#include "verdfieldtextedit.h"
#include <QAbstractItemView>
#include <QKeyEvent>
#include <QScrollBar>

VERDFieldTextEdit::VERDFieldTextEdit(QWidget *parent) : QTextEdit(parent)
{
    setAcceptRichText(false);
    setTabChangesFocus(true);
}

void VERDFieldTextEdit::setCompleter(QCompleter *completer)
{
    m_completer = completer;
    if (!completer)
        return;
    completer->setWidget(this);
    completer->setCompletionMode(QCompleter::PopupCompletion);
    completer->setCaseSensitivity(Qt::CaseInsensitive);
    connect(completer, qOverload<QString const &>(&QCompleter::activated), this, &VERDFieldTextEdit::insertCompletion,
            Qt::UniqueConnection);
}

QString VERDFieldTextEdit::textUnderCursor() const
{
    QTextCursor cursor = textCursor();
    cursor.select(QTextCursor::WordUnderCursor);
    return cursor.selectedText();
}

void VERDFieldTextEdit::insertCompletion(QString const &completion)
{
    if (!m_completer || m_completer->widget() != this)
        return;
    QTextCursor cursor = textCursor();
    cursor.movePosition(QTextCursor::EndOfWord);
    cursor.setPosition(qMax(0, cursor.position() - m_completer->completionPrefix().size()), QTextCursor::KeepAnchor);
    cursor.insertText(completion);
    setTextCursor(cursor);
}

void VERDFieldTextEdit::focusInEvent(QFocusEvent *event)
{
    if (m_completer)
        m_completer->setWidget(this);
    QTextEdit::focusInEvent(event);
}

void VERDFieldTextEdit::keyPressEvent(QKeyEvent *event)
{
    static const QList<int> popupKeys = {Qt::Key_Escape, Qt::Key_Tab, Qt::Key_Backtab, Qt::Key_Return, Qt::Key_Enter};
    if (m_completer && m_completer->popup()->isVisible() && popupKeys.contains(event->key())) {
        event->ignore();
        return;
    }
    if (event->key() == Qt::Key_Return && event->modifiers() == Qt::ControlModifier) {
        emit ctrlEnter();
        return;
    }
    const bool requested = m_completer && event->key() == Qt::Key_Space && (event->modifiers() & Qt::ControlModifier);
    if (!requested)
        QTextEdit::keyPressEvent(event);
    const bool bareModifier = (event->modifiers() & (Qt::ControlModifier | Qt::ShiftModifier)) && event->text().isEmpty();
    if (m_completer && (requested || !bareModifier))
        offerCompletions(event, requested);
}

void VERDFieldTextEdit::offerCompletions(QKeyEvent const *event, bool requested)
{
    QAbstractItemView *popup = m_completer->popup();
    const QString prefix = textUnderCursor();
    const bool wordEnded = event->text().isEmpty() || prefix.isEmpty() || QStringLiteral("()+<>-=").contains(event->text().back());
    if (wordEnded && !requested) {
        popup->hide();
        return;
    }
    if (prefix != m_completer->completionPrefix()) {
        m_completer->setCompletionPrefix(prefix);
        popup->setCurrentIndex(m_completer->completionModel()->index(0, 0));
    }
    QRect place = cursorRect();
    place.setWidth(popup->sizeHintForColumn(0) + popup->verticalScrollBar()->sizeHint().width());
    m_completer->complete(place);
}
