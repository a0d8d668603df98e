#pragma once
#include "campotecleado.h"
#include <optional>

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

    // For what holds no texts: how it reads one that is typed. If it can't, that stays in sight, with the focus.
    using Lectura = std::function<std::optional<QString>(QString const &szTexto)>;
    void SetLectura(Lectura const &lectura)
    {
        m_lectura = lectura;
        connect(this, &QLineEdit::textChanged, this, [this] { PonSinLeer(this, this, !SeEntiende()); });
    }
    bool SeEntiende() const { return GetLeido().has_value(); }
    QString GetContenido() const { return GetLeido().value_or(m_szDado); }       // while it can't be read, what was there before
    bool Termina() override
    {
        m_szDado = GetContenido();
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

protected:
    void focusInEvent(QFocusEvent *pEvento) override
    {
        Termina();                            // what was typed before, and taken
        QLineEdit::focusInEvent(pEvento);
    }

private:
    std::optional<QString> GetLeido() const { return m_lectura && isModified() ? m_lectura(text()) : text(); }      // what a script writes isn't judged

    int m_nCaben = INT_MAX;
    Lectura m_lectura;
    QString m_szDado;                         // what to go back to: the last text that wasn't typed, or was taken
};
