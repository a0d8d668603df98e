#pragma once
#include "campotecleado.h"

// A line of text whose editing operations are slots too, for scripts.
class VLineEdit : public VTextoTecleado<QLineEdit>
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText USER true)
    Q_PROPERTY(int maxLength READ maxLength WRITE setMaxLength)
public:
    using VTextoTecleado::VTextoTecleado;

    // Returns the maximum length for scripts, which includes the size of the record's field (SetCaben). Qt
    // isn't told that size: it would cut pasted text.
    int maxLength() const { return qMin(m_nCaben, QLineEdit::maxLength()); }
    void SetCaben(int nCaracteres) { m_nCaben = nCaracteres; }

    bool HaTecleado() const override { return isModified(); }

public slots:
    // A script may change the text while the user is typing: the cursor stays where it was.
    void setText(QString const &szTexto)
    {
        m_szDado = szTexto;
        const int nCursor = hasFocus() && cursorPosition() < text().size() ? cursorPosition() : -1;
        QLineEdit::setText(szTexto);
        if (nCursor >= 0)
            setCursorPosition(nCursor);
    }
    void backspace() { QLineEdit::backspace(); }
    void del() { QLineEdit::del(); }
    void deselect() { QLineEdit::deselect(); }
    void home(bool bMark) { QLineEdit::home(bMark); }
    void end(bool bMark) { QLineEdit::end(bMark); }
    void insert(QString szNewText) { QLineEdit::insert(szNewText); }

protected:
    QString GetTexto() const override { return text(); }
    void PonTexto(QString const &szTexto) override { setText(szTexto); }

private:
    int m_nCaben = INT_MAX;
};
