/*
 * Applies the user's choices to the text and shows the format at the caret in the buttons and
 * boxes. Character formats are built with a single property and go through
 * mergeFormatOnWordOrSelection(), while alignment and lists act on paragraphs. In the other
 * direction, currentCharFormatChanged() and cursorPositionChanged() bring the controls up to date.
 * They set states and indexes from code, which emits neither triggered nor textActivated, so
 * nothing is applied to the text again.
 */
#include "vtextedit.h"
#include "numeros.h"
#include "vctextedit.h"
#include <QAction>
#include <QColorDialog>
#include <QFontComboBox>
#include <QFontInfo>
#include <QTextBlock>
#include <QTextList>

// Formats the selection or, without one, the word under the cursor. Text typed next gets the same format.
void VTextEdit::mergeFormatOnWordOrSelection(QTextCharFormat const &formato)
{
    // textCursor() returns a copy, so selecting the word in it leaves the visible caret alone.
    QTextCursor cursor = m_pTexto->textCursor();
    if (!cursor.hasSelection())
        cursor.select(QTextCursor::WordUnderCursor);
    cursor.mergeCharFormat(formato);
    m_pTexto->mergeCurrentCharFormat(formato);
}

void VTextEdit::OnTextNegrita()
{
    QTextCharFormat formato;
    // The button has already changed when this slot runs, so isChecked() is the wanted state.
    formato.setFontWeight(m_pNegrita->isChecked() ? QFont::Bold : QFont::Normal);
    mergeFormatOnWordOrSelection(formato);
}

void VTextEdit::OnTextCursiva()
{
    QTextCharFormat formato;
    formato.setFontItalic(m_pCursiva->isChecked());
    mergeFormatOnWordOrSelection(formato);
}

void VTextEdit::OnTextSubrayado()
{
    QTextCharFormat formato;
    formato.setFontUnderline(m_pSubrayado->isChecked());
    mergeFormatOnWordOrSelection(formato);
}

void VTextEdit::OnTextFamily(QString f)
{
    QTextCharFormat formato;
    formato.setFontFamily(f);
    mergeFormatOnWordOrSelection(formato);
}

void VTextEdit::OnTextSize(QString p)
{
    double dTam = 0;
    // The box is editable, so the text may be no number, and Qt needs a point size above 0.
    if (!LeeNumero(p, QLocale(), dTam) || dTam <= 0)
        return;
    QTextCharFormat formato;
    formato.setFontPointSize(dTam);
    mergeFormatOnWordOrSelection(formato);
}

void VTextEdit::OnTextColor()
{
    const QColor color = QColorDialog::getColor(m_pTexto->textColor(), this);
    if (!color.isValid())
        return;
    QTextCharFormat formato;
    formato.setForeground(color);
    mergeFormatOnWordOrSelection(formato);
    MuestraColor(color);
}

void VTextEdit::OnTextAlign(QAction *pAction)
{
    m_pTexto->setAlignment(pAction == m_pIzquierda  ? Qt::AlignLeft
                           : pAction == m_pCentro   ? Qt::AlignHCenter
                           : pAction == m_pDerecha  ? Qt::AlignRight
                                                    : Qt::AlignJustify);
}

void VTextEdit::OnTextLista(QAction *)
{
    QTextCursor cursor = m_pTexto->textCursor();
    // The edit block makes the whole change a single undo step. Both ways out must end it.
    cursor.beginEditBlock();
    if (!m_pNumeracion->isChecked() && !m_pVinetas->isChecked()) {
        QTextBlock bloque = m_pTexto->document()->findBlock(cursor.selectionStart());
        // Covers each paragraph that the selection touches. With paragraphs starting at 0, 6 and
        // 12, a selection from 2 to 8 takes the first two, as 12 is beyond 8. Object index -1
        // takes a paragraph out of its list.
        for (; bloque.isValid() && bloque.position() <= cursor.selectionEnd(); bloque = bloque.next()) {
            QTextBlockFormat formato = bloque.blockFormat();
            formato.setObjectIndex(-1);
            QTextCursor(bloque).setBlockFormat(formato);
        }
        cursor.endEditBlock();
        return;
    }
    QTextListFormat lista;
    if (QTextList const *pLista = cursor.currentList()) {
        lista = pLista->format();
    } else {
        // The list takes over the indent and adds a level, so a paragraph at 1 gives a list at 2.
        // The paragraph itself then goes to 0, as the two indents would add up.
        lista.setIndent(cursor.blockFormat().indent() + 1);
        QTextBlockFormat sinSangria;
        sinSangria.setIndent(0);
        cursor.mergeBlockFormat(sinSangria);              // merges: selected paragraphs keep their alignment
    }
    lista.setStyle(m_pVinetas->isChecked() ? QTextListFormat::ListCircle : QTextListFormat::ListDecimal);
    cursor.createList(lista);
    cursor.endEditBlock();
}

void VTextEdit::currentCharFormatChanged(QTextCharFormat format)
{
    MuestraFuente(format.font());
    // Text without a color of its own has no brush, and the color of such a brush is black
    // whatever the palette says.
    MuestraColor(format.foreground().style() == Qt::NoBrush ? m_pTexto->palette().color(QPalette::Text)
                                                            : format.foreground().color());
}

void VTextEdit::cursorPositionChanged()
{
    MuestraAlineacion();
    QTextList const *pLista = m_pTexto->textCursor().currentList();
    const bool bNumeros = pLista && pLista->format().style() == QTextListFormat::ListDecimal;
    m_pNumeracion->setChecked(bNumeros);
    // A list in another style, such as disc bullets from loaded HTML, counts as bullets.
    m_pVinetas->setChecked(pLista && !bNumeros);
}

void VTextEdit::MuestraFuente(QFont const &fuente)
{
    const QFontInfo real(fuente);
    m_pFuente->setCurrentIndex(m_pFuente->findText(real.family()));
    m_pTam->setCurrentIndex(m_pTam->findText(QString::number(real.pointSize())));      // the font may be in pixels
    m_pNegrita->setChecked(fuente.bold());
    m_pCursiva->setChecked(fuente.italic());
    m_pSubrayado->setChecked(fuente.underline());
}

void VTextEdit::MuestraColor(QColor const &color)
{
    QPixmap muestra(16, 16);
    muestra.fill(color);
    m_pColor->setIcon(muestra);
}

void VTextEdit::MuestraAlineacion()
{
    const Qt::Alignment alineacion = m_pTexto->alignment();
    const QPair<Qt::AlignmentFlag, QAction *> aFilas[] = {{Qt::AlignLeft, m_pIzquierda}, {Qt::AlignHCenter, m_pCentro},
                                                          {Qt::AlignRight, m_pDerecha}, {Qt::AlignJustify, m_pJustificado}};
    bool bHecho = false;
    for (auto const &fila : aFilas) {
        // The alignment is a set of flags, so bHecho lets the first match win and at most one
        // button is on.
        fila.second->setChecked(!bHecho && (alineacion & fila.first));
        bHecho = bHecho || (alineacion & fila.first);
    }
}
