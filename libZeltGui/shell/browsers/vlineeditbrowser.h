/*
 * Makes a line edit with a browse button usable like a plain QLineEdit. The accessors and slots
 * defined here work directly on the inner editor and store nothing, so a change made through
 * getLineEdit() is seen here too. Changes come back as this class's own signals, which the
 * constructor ties to the editor's. The fields for fonts, menus, string lists and paths derive
 * from it and override onPressBrowser().
 */
#pragma once
#include "shell/editors/vlineedit.h"
#include "vnavegadortipado.h"

class VLineEditBrowser : public VNavegadorTipado<VLineEdit>
{
    Q_OBJECT
    Q_PROPERTY(QString inputMask READ inputMask WRITE setInputMask)
    Q_PROPERTY(QString text READ text WRITE setText)
    Q_PROPERTY(int maxLength READ maxLength WRITE setMaxLength)
    Q_PROPERTY(bool frame READ hasFrame WRITE setFrame)
    Q_PROPERTY(QLineEdit::EchoMode echoMode READ echoMode WRITE setEchoMode)
    Q_PROPERTY(QString displayText READ displayText)
    Q_PROPERTY(int cursorPosition READ cursorPosition WRITE setCursorPosition)
    Q_PROPERTY(Qt::Alignment alignment READ alignment WRITE setAlignment)
    Q_PROPERTY(bool modified READ isModified WRITE setModified)
    Q_PROPERTY(bool hasSelectedText READ hasSelectedText)
    Q_PROPERTY(QString selectedText READ selectedText)
    Q_PROPERTY(bool dragEnabled READ dragEnabled WRITE setDragEnabled)
    Q_PROPERTY(bool readOnly READ isReadOnly WRITE setReadOnly)
    Q_PROPERTY(bool undoAvailable READ isUndoAvailable)
    Q_PROPERTY(bool redoAvailable READ isRedoAvailable)
    Q_PROPERTY(bool acceptableInput READ hasAcceptableInput)
    Q_PROPERTY(QString placeholderText READ placeholderText WRITE setPlaceholderText)
    Q_PROPERTY(Qt::CursorMoveStyle cursorMoveStyle READ cursorMoveStyle WRITE setCursorMoveStyle)
    Q_PROPERTY(bool focus READ TieneFocoEditor)
public:
    /* The font, menu and string list fields pass true for bFocoEnBoton; the path field lets its
       caller choose. */
    explicit VLineEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false);

    /* Q_INVOKABLE lets it be called by name through Qt's meta-object system. */
    Q_INVOKABLE VLineEdit *getLineEdit() { return m_pEditor; }

    QString inputMask() const { return m_pEditor->inputMask(); }
    /* With a mask, text() leaves out the blanks that displayText() still shows. */
    void setInputMask(QString const &sz) { m_pEditor->setInputMask(sz); }
    QString text() const { return m_pEditor->text(); }
    /* In QLineEdit this clears the undo history and the modified flag and skips the validator;
       insert() keeps the history and validates. */
    void setText(QString const &sz) { m_pEditor->setText(sz); }
    int maxLength() const { return m_pEditor->maxLength(); }
    /* A text that is too long is cut: with a limit of 3, abcdef becomes abc. */
    void setMaxLength(int n) { m_pEditor->setMaxLength(n); }
    bool hasFrame() const { return m_pEditor->hasFrame(); }
    void setFrame(bool b) { m_pEditor->setFrame(b); }
    QLineEdit::EchoMode echoMode() const { return m_pEditor->echoMode(); }
    void setEchoMode(QLineEdit::EchoMode e) { m_pEditor->setEchoMode(e); }
    /* Depends on echoMode: in Password mode this gives the masking characters, while text() still
       gives the real text. */
    QString displayText() const { return m_pEditor->displayText(); }
    int cursorPosition() const { return m_pEditor->cursorPosition(); }
    void setCursorPosition(int n) { m_pEditor->setCursorPosition(n); }
    Qt::Alignment alignment() const { return m_pEditor->alignment(); }
    void setAlignment(Qt::Alignment a) { m_pEditor->setAlignment(a); }
    bool isModified() const { return m_pEditor->isModified(); }
    void setModified(bool b) { m_pEditor->setModified(b); }
    bool hasSelectedText() const { return m_pEditor->hasSelectedText(); }
    QString selectedText() const { return m_pEditor->selectedText(); }
    bool dragEnabled() const { return m_pEditor->dragEnabled(); }
    void setDragEnabled(bool b) { m_pEditor->setDragEnabled(b); }
    bool isUndoAvailable() const { return m_pEditor->isUndoAvailable(); }
    bool isRedoAvailable() const { return m_pEditor->isRedoAvailable(); }
    /* Checks the input mask and the validator; true if there is neither. */
    bool hasAcceptableInput() const { return m_pEditor->hasAcceptableInput(); }
    QString placeholderText() const { return m_pEditor->placeholderText(); }
    void setPlaceholderText(QString const &sz) { m_pEditor->setPlaceholderText(sz); }
    Qt::CursorMoveStyle cursorMoveStyle() const { return m_pEditor->cursorMoveStyle(); }
    void setCursorMoveStyle(Qt::CursorMoveStyle e) { m_pEditor->setCursorMoveStyle(e); }

public slots:
    void clear() { m_pEditor->clear(); }
    void selectAll() { m_pEditor->selectAll(); }
    /* With a selection, backspace() and del() both delete just the selected text. */
    void backspace() { m_pEditor->backspace(); }
    void del() { m_pEditor->del(); }
    void deselect() { m_pEditor->deselect(); }
    /* True extends the selection to the start of the line; false drops it and only moves the
       cursor. */
    void home(bool bMark) { m_pEditor->home(bMark); }
    void end(bool bMark) { m_pEditor->end(bMark); }
    /* Replaces the selection and keeps to the maximum length, mask and validator. The path field
       relies on this. */
    void insert(QString szNewText) { m_pEditor->insert(szNewText); }

signals:
    void cursorPositionChanged(int nOld, int nNuevo);
    /* Comes from the editor on Return or when it loses the focus; the string list field also emits
       it after its popup. */
    void editingFinished();
    void returnPressed();
    void selectionChanged();
    void textChanged(QString text);
    void textEdited(QString text);
};
