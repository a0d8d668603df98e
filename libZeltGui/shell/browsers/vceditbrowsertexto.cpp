/*
 * Shows a text in a small box without scroll bars and edits it in a modal dialog. GetTexto()
 * supplies the text for the dialog and SetTexto() brings an accepted change back. A rich text is
 * read-only in the box, so the user changes it in the dialog.
 */
#include "vceditbrowsertexto.h"
#include "shell/editors/vcdlgtexteditor.h"
#include "shell/editors/vctextedit.h"
#include "shell/editors/vtextedit.h"
#include "textollano.h"
#include <QIcon>
#include <QKeyEvent>
#include <QSignalBlocker>

VCEditBrowserTexto::VCEditBrowserTexto(QWidget *pParent, bool bEnriquecido, Qt::Alignment alineacion)
    : VAbstractBrowser(pParent), m_pTexto(new VCTextEdit(this)), m_bEnriquecido(bEnriquecido)
{
    m_pTexto->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pTexto->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    m_pTexto->setReadOnly(bEnriquecido);
    m_pTexto->setAcceptRichText(bEnriquecido);
    m_pTexto->setTabChangesFocus(true);
    SetWidget(m_pTexto, bEnriquecido);
    SetAlignBoton(alineacion);
    SetIcono(QIcon(":/Resources/tc_textbox.png"));
    m_pTexto->installEventFilter(this);
    connect(m_pTexto, &QTextEdit::textChanged, this, &VCEditBrowserTexto::textChanged);
}

void VCEditBrowserTexto::SetTexto(QString const &szTexto)
{
    const QSignalBlocker bloqueo(m_pTexto);
    // In a rich editor the text decides: <b>a</b> is set as HTML, a < b as plain text. A text
    // equal to the current one isn't set again, as that would lose the cursor position and the
    // undo history.
    const bool bHtml = m_bEnriquecido && Qt::mightBeRichText(szTexto);
    if (bHtml && szTexto != m_pTexto->toHtml())
        m_pTexto->setHtml(szTexto);
    else if (!bHtml && szTexto != TextoLlano(m_pTexto->document()))
        m_pTexto->setPlainText(szTexto);
    m_pTexto->document()->setModified(false);
}

void VCEditBrowserTexto::SetLimites(std::function<void(QTextEdit *)> const &limites)
{
    // Kept because each dialog has a new editor that needs the same limits. The function is also
    // called at once, so it must not be empty.
    m_limites = limites;
    limites(m_pTexto);
}

void VCEditBrowserTexto::GetTexto(QString &szTexto) const
{
    // toHtml() returns markup even for an empty document, so emptiness is tested on the document
    // itself.
    if (!m_bEnriquecido)
        szTexto = TextoLlano(m_pTexto->document());
    else
        szTexto = m_pTexto->document()->isEmpty() ? QString() : m_pTexto->toHtml();
}

void VCEditBrowserTexto::onPressBrowser()
{
    QString szTexto;
    GetTexto(szTexto);
    const QPointer<VCEditBrowserTexto> pVivo(this);
    const QPointer<VCDlgTextEditor> pDialogo = new VCDlgTextEditor(
        m_bEnriquecido ? tr("Editor de texto enriquecido") : tr("Editor de texto"), this);
    VTextEdit *pEditor = pDialogo->GetEditor();
    pEditor->SetAceptaTextoEnriquecido(m_bEnriquecido);
    pEditor->SetText(szTexto);
    if (m_limites)
        m_limites(pEditor->GetTextEdit());
    PosicionaVentanaRespectoPadre(pDialogo);
    const bool bAceptado = pDialogo->exec() == QDialog::Accepted;
    if (!pVivo)                               // a cell editor may be deleted while its dialog is open
        return;
    // The flag and the text are read before the dialog is deleted, because pEditor comes from it.
    const bool bCambiado = bAceptado && pEditor->IsModified();
    szTexto = pEditor->GetText();
    delete pDialogo;
    if (!bCambiado)
        return;
    // SetTexto() clears the modified flag and blocks the signal, so both follow by hand.
    SetTexto(szTexto);
    m_pTexto->document()->setModified(true);
    emit textChanged();
}

bool VCEditBrowserTexto::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto == m_pTexto && pEvento->type() == QEvent::KeyPress && m_bTeclasControl) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        const bool bControl = pTecla->modifiers() & Qt::ControlModifier;
        const bool bEdita = bControl && !m_pTexto->isReadOnly();
        switch (pTecla->key()) {
        case Qt::Key_Return:
        case Qt::Key_Enter:
            // Return is consumed in every case, also without Ctrl or in a read-only box, so the
            // editor itself never gets it.
            if (bEdita)
                m_pTexto->textCursor().insertBlock();
            return true;
        case Qt::Key_Up:
        case Qt::Key_Down:
            // Without Ctrl the arrow keys go on to the base class's filter.
            if (bEdita) {
                m_pTexto->moveCursor(pTecla->key() == Qt::Key_Up ? QTextCursor::Up : QTextCursor::Down);
                return true;
            }
            break;
        default:
            break;
        }
    }
    return VAbstractBrowser::eventFilter(pObjeto, pEvento);
}
