#include "vctextedit.h"
#include "textollano.h"
#include "textorico.h"
#include <QAbstractTextDocumentLayout>
#include <QKeyEvent>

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
    if (!bCambia)
        QTextEdit::setTabChangesFocus(false);
}

void VCTextEdit::SetLectura(std::function<std::optional<QString>(QString const &szTexto)> const &lectura)
{
    m_lectura = lectura;
    connect(this, &QTextEdit::textChanged, this, [this] { PonSinLeer(this, this, !SeEntiende()); });
}

std::optional<QString> VCTextEdit::GetLeido() const
{
    const QString szTexto = TextoLlano(document());
    return m_lectura && szTexto != m_szDado ? m_lectura(szTexto) : szTexto;
}

bool VCTextEdit::Termina()
{
    m_szDado = GetContenido();
    PonMarca(this, !SeEntiende());
    return SeEntiende();
}

void VCTextEdit::Olvida()
{
    if (!SeEntiende())
        setPlainText(m_szDado);
}

bool VCTextEdit::event(QEvent *pEvento)
{
    if (m_bTabCambiaFoco && pEvento->type() == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (pTecla->key() == Qt::Key_Tab || pTecla->key() == Qt::Key_Backtab) {
            if (!(pTecla->modifiers() & Qt::AltModifier)) {
                const bool bAnterior = pTecla->key() == Qt::Key_Backtab || (pTecla->modifiers() & Qt::ShiftModifier);
                QAbstractScrollArea::focusNextPrevChild(!bAnterior);
                pTecla->accept();
                return true;
            }
            pTecla->setModifiers(pTecla->modifiers() & ~Qt::AltModifier);
        }
    }
    return QTextEdit::event(pEvento);
}
