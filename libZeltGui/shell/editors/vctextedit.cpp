/*
 * Gives a rich text editor its own document type and changes how it treats Tab, pasted HTML and
 * drags. event() sees each event first and either uses up a Tab to move the focus or hands the
 * event, sometimes altered, to QTextEdit.
 */
#include "vctextedit.h"
#include "textollano.h"
#include "textorico.h"
#include <QAbstractTextDocumentLayout>
#include <QKeyEvent>
#include <QMimeData>

void PonDocumentoRico(QTextEdit *pEditor)
{
    auto *pDocumento = new VCDocumentoRico(pEditor);
    pDocumento->setDefaultFont(pEditor->font());
    pDocumento->documentLayout()->setPaintDevice(pEditor->viewport());
    pEditor->setDocument(pDocumento);
}

void VCTextEdit::setTabChangesFocus(bool bCambia)
{
    m_bTabCambiaFoco = bCambia;
    // True isn't passed on to QTextEdit: event() moves the focus itself, so that Alt+Tab can still
    // insert a tab.
    if (!bCambia)
        QTextEdit::setTabChangesFocus(false);
}

QString VCTextEdit::GetTexto() const { return TextoLlano(document()); }

void VCTextEdit::insertFromMimeData(QMimeData const *pDatos)
{
    QMimeData completos;
    if (acceptRichText() && pDatos->hasHtml())
        completos.setHtml(ConSusDibujos(pDatos->html()));
    QTextEdit::insertFromMimeData(completos.hasHtml() ? &completos : pDatos);
}

bool VCTextEdit::event(QEvent *pEvento)
{
    if (m_bTabCambiaFoco && pEvento->type() == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (pTecla->key() == Qt::Key_Tab || pTecla->key() == Qt::Key_Backtab) {
            if (!(pTecla->modifiers() & Qt::AltModifier)) {
                const bool bAnterior = pTecla->key() == Qt::Key_Backtab || (pTecla->modifiers() & Qt::ShiftModifier);
                // Skips QTextEdit's version, which refuses to move the focus while its own
                // tabChangesFocus is false.
                QAbstractScrollArea::focusNextPrevChild(!bAnterior);
                pTecla->accept();
                return true;
            }
            // Without Alt, QTextEdit takes the key for a plain Tab and inserts it.
            pTecla->setModifiers(pTecla->modifiers() & ~Qt::AltModifier);
        }
    }
    // After a drag out of the box Qt misses the release of the mouse button: it would go on scrolling, and begin
    // the next drag. So the release is sent here.
    if (pEvento->type() == QEvent::Timer && !(QApplication::mouseButtons() & Qt::LeftButton)) {
        QMouseEvent suelta(QEvent::MouseButtonRelease, QPointF(), Qt::NoButton, {}, {});
        mouseReleaseEvent(&suelta);
    }
    return QTextEdit::event(pEvento);
}
