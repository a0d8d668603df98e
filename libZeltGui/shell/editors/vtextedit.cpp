/*
 * Joins the inner VCTextEdit to the toolbar and menu actions, and gives callers one widget for
 * loading, reading and editing text. The text, its modified flag and the read-only state are kept
 * in m_pTexto, so the methods ask it or pass calls on to it. Signals of the editor and the
 * clipboard come back to slots here, which enable or refresh the actions.
 */
#include "vtextedit.h"
#include "textollano.h"
#include "vctextedit.h"
#include <QAction>
#include <QClipboard>
#include <QCoreApplication>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QMimeData>
#include <QTextDocument>

VTextEdit::VTextEdit(QWidget *pParent) : QMainWindow(pParent), m_pTexto(new VCTextEdit(this))
{
    setWindowFlags(Qt::Widget);               // a main window would not stay inside its parent
    m_pTexto->installEventFilter(this);
    // The actions must exist first, as the menu and the toolbars add them. The Muestra...() calls
    // below also need the boxes made by CreaToolBars().
    CreaAcciones();
    CreaMenu();
    CreaToolBars();
    setCentralWidget(m_pTexto);
    m_pTexto->setFocus();

    // The editor's signals report changes only, so the initial state is shown by hand.
    MuestraFuente(m_pTexto->font());
    MuestraColor(m_pTexto->textColor());
    MuestraAlineacion();
    connect(m_pTexto, &QTextEdit::currentCharFormatChanged, this, &VTextEdit::currentCharFormatChanged);
    connect(m_pTexto, &QTextEdit::cursorPositionChanged, this, &VTextEdit::cursorPositionChanged);
    connect(m_pTexto, &QTextEdit::copyAvailable, this, &VTextEdit::onCopyAvailable);
    connect(m_pTexto, &QTextEdit::textChanged, this, &VTextEdit::textChanged);
    connect(m_pTexto, &QTextEdit::undoAvailable, m_pDeshacer, &QAction::setEnabled);
    connect(m_pTexto, &QTextEdit::redoAvailable, m_pRehacer, &QAction::setEnabled);
    connect(QGuiApplication::clipboard(), &QClipboard::dataChanged, this, &VTextEdit::clipboardDataChanged);
    m_pDeshacer->setEnabled(m_pTexto->document()->isUndoAvailable());
    m_pRehacer->setEnabled(m_pTexto->document()->isRedoAvailable());
    onCopyAvailable(false);
    clipboardDataChanged();
}

void VTextEdit::SetText(QString const &szTexto)
{
    // 0 stands for no focus as well as for a caret at the start. In both cases the caret stays at
    // the start after loading.
    const int nCursor = m_pTexto->hasFocus() ? m_pTexto->textCursor().position() : 0;
    if (AceptaTextoEnriquecido() && Qt::mightBeRichText(szTexto))       // as HTML a plain text would lose line breaks and "<"
        m_pTexto->setHtml(szTexto);
    else
        m_pTexto->setPlainText(szTexto);
    if (nCursor) {                                        // the user is typing there
        QTextCursor cursor = m_pTexto->textCursor();
        // characterCount() includes the final paragraph mark, so the last valid position is one
        // less. A caret at 10 in a new text of 4 characters goes to min(10, 5 - 1) = 4.
        cursor.setPosition(qMin(nCursor, m_pTexto->document()->characterCount() - 1));
        m_pTexto->setTextCursor(cursor);
    }
    SetModified(false);
}

QString VTextEdit::GetText() const
{
    if (!AceptaTextoEnriquecido())
        return TextoLlano(m_pTexto->document());
    // toHtml() writes a complete HTML frame even for an empty document, which a caller would take
    // for content.
    return m_pTexto->document()->isEmpty() ? QString() : m_pTexto->toHtml();
}

bool VTextEdit::AceptaTextoEnriquecido() const
{
    return m_pTexto->acceptRichText();
}

bool VTextEdit::IsReadOnly() const
{
    return m_pTexto->isReadOnly();
}

void VTextEdit::SetModified(bool bModificado)
{
    m_pTexto->document()->setModified(bModificado);
}

bool VTextEdit::IsModified() const
{
    return m_pTexto->document()->isModified();
}

bool VTextEdit::TieneFocoEditor() const
{
    return m_pTexto->hasFocus();
}

void VTextEdit::append(QString szText) { m_pTexto->append(szText); }
void VTextEdit::clear() { m_pTexto->clear(); }
void VTextEdit::selectAll() { m_pTexto->selectAll(); }
void VTextEdit::zoomIn(int nRange) { m_pTexto->zoomIn(nRange); }
void VTextEdit::zoomOut(int nRange) { m_pTexto->zoomOut(nRange); }
void VTextEdit::cut() { m_pTexto->cut(); }
void VTextEdit::copy() { m_pTexto->copy(); }
void VTextEdit::paste() { m_pTexto->paste(); }
void VTextEdit::redo() { m_pTexto->redo(); }
void VTextEdit::undo() { m_pTexto->undo(); }
bool VTextEdit::canPaste() { return m_pTexto->canPaste(); }

void VTextEdit::clipboardDataChanged()
{
    // Runs on clipboard changes and from SetReadOnly(), as both decide whether pasting is
    // possible.
    QMimeData const *pDatos = QGuiApplication::clipboard()->mimeData();
    m_pPegar->setEnabled(!IsReadOnly() && pDatos && pDatos->hasText());
}

void VTextEdit::onCopyAvailable(bool bAvail)
{
    m_pCopiar->setEnabled(bAvail);
    // A read-only text may be copied but not cut.
    m_pCortar->setEnabled(bAvail && !IsReadOnly());
}

void VTextEdit::focusInEvent(QFocusEvent *pEvento)
{
    QMainWindow::focusInEvent(pEvento);
    // Focus set on the outer widget goes on to the editor, with its reason kept.
    m_pTexto->setFocus(pEvento->reason());
}

// Return inserts a paragraph. Ctrl+Return is passed on as a plain Return, for a dialog to accept.
bool VTextEdit::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == m_pTexto && pEvento->type() == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if ((pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter)
            && (pTecla->modifiers() & Qt::ControlModifier)) {
            // The modifier is dropped because QDialog presses its default button only for a Return
            // without Ctrl. If this widget doesn't accept the event, it goes on to the parents.
            // The filter watches m_pTexto alone, so the new event isn't caught again.
            QKeyEvent retorno(QEvent::KeyPress, pTecla->key(), Qt::NoModifier);
            QCoreApplication::sendEvent(this, &retorno);
            return true;
        }
    }
    return QMainWindow::eventFilter(pObjeto, pEvento);
}
