#pragma once
#include "campotecleado.h"

// A line of text whose editing operations are slots too, for scripts.
class VLineEdit : public QLineEdit, public VTecleable
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText USER true)
    Q_PROPERTY(int maxLength READ maxLength WRITE setMaxLength)
public:
    using QLineEdit::QLineEdit;

    // As scripts read it: the room in its field, which Qt doesn't know, or it would cut what is pasted.
    int maxLength() const { return qMin(m_nCaben, QLineEdit::maxLength()); }
    void SetCaben(int nCaracteres) { m_nCaben = nCaracteres; }

    // For a field that holds no texts: whether it understands one that is typed. If not, that stays in sight, with the focus.
    void SetEntiende(std::function<bool(QString const &szTexto)> const &entiende)
    {
        m_entiende = entiende;
        connect(this, &QLineEdit::textChanged, this, [this] { PonSinLeer(this, this, !SeEntiende()); });
    }
    bool SeEntiende() const { return !m_entiende || !isModified() || m_entiende(text()); }
    QString const &GetDado() const { return m_szDado; }               // the last text that wasn't typed
    bool Termina() override
    {
        PonMarca(this, !SeEntiende());
        return SeEntiende();
    }
    void Olvida() override
    {
        if (!SeEntiende())
            setText(m_szDado);
    }

public slots:
    // A handler may write what somebody is typing: he goes on where he was.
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

private:
    int m_nCaben = INT_MAX;
    std::function<bool(QString const &szTexto)> m_entiende;
    QString m_szDado;
};
