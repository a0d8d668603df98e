/*
 * Feeds the word around the cursor to a completer and replaces that word with the chosen
 * completion. Each key press first edits the text, then offerCompletions() compares the new word
 * with the completer's prefix and shows or hides the popup. As editors can share a completer, the
 * one that gets the focus claims it through setWidget().
 */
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
    // Setting the same completer again must not connect it twice, or a completion would be
    // inserted twice.
    connect(completer, qOverload<QString const &>(&QCompleter::activated), this, &VERDFieldTextEdit::insertCompletion,
            Qt::UniqueConnection);
}

// Selects the keyword under the cursor. Not QTextCursor::WordUnderCursor: it would split "orders.#TOTAL" into three words.
static QTextCursor selectingKeyword(QTextCursor cursor)
{
    const auto isLetter = [document = cursor.document()](int position, QString const &others) {
        const QChar c = document->characterAt(position);
        return c.isLetterOrNumber() || others.contains(c);
    };
    // Dots and # count only to the left. In "orders.#TOTAL" a cursor after "TO" selects
    // everything, but one after "ord" selects just "orders". At either end of the document
    // characterAt() returns a null character, which stops the loops.
    int start = cursor.position();
    int end = start;
    while (isLetter(start - 1, QStringLiteral("_.#")))
        --start;
    while (isLetter(end, QStringLiteral("_")))
        ++end;
    cursor.setPosition(start);
    cursor.setPosition(end, QTextCursor::KeepAnchor);
    return cursor;
}

QString VERDFieldTextEdit::textUnderCursor() const
{
    return selectingKeyword(textCursor()).selectedText();
}

void VERDFieldTextEdit::insertCompletion(QString const &completion)
{
    // A shared completer signals all connected editors, but only its current widget may insert.
    if (!m_completer || m_completer->widget() != this)
        return;
    QTextCursor cursor = selectingKeyword(textCursor());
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
    // While the popup is open, these keys belong to the completer, for example Enter to choose an
    // entry.
    if (m_completer && m_completer->popup()->isVisible() && popupKeys.contains(event->key())) {
        event->ignore();
        return;
    }
    if (event->key() == Qt::Key_Return && event->modifiers() == Qt::ControlModifier) {
        emit ctrlEnter();
        return;
    }
    const bool requested = m_completer && event->key() == Qt::Key_Space && (event->modifiers() & Qt::ControlModifier);
    // The editor handles the key first, so that the word under the cursor includes the new
    // character. Ctrl+Space only requests completions and is not passed on.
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
    // The signs matter when a word follows the cursor: after "(" is typed before "sum", the prefix
    // is "sum", yet no popup should open.
    const bool wordEnded = event->text().isEmpty() || prefix.isEmpty() || QStringLiteral("()+<>-=").contains(event->text().back());
    if (wordEnded && !requested) {
        popup->hide();
        return;
    }
    if (prefix != m_completer->completionPrefix()) {
        m_completer->setCompletionPrefix(prefix);
        popup->setCurrentIndex(m_completer->completionModel()->index(0, 0));
    }
    if (!requested && m_completer->completionCount() == 1 && m_completer->currentCompletion() == prefix) {
        popup->hide();                                  // nothing to choose, and the popup would intercept the next click
        return;
    }
    QRect place = cursorRect();
    place.setWidth(popup->sizeHintForColumn(0) + popup->verticalScrollBar()->sizeHint().width());
    m_completer->complete(place);
}
