#pragma once
#include "campotecleado.h"
#include <QTextEdit>
#include <optional>

// Into a new editor: its rich text reads only ordinary files.
void PonDocumentoRico(QTextEdit *pEditor);

// A text field where Tab may leave the field; with Alt it is written.
class VCTextEdit : public QTextEdit, public VTecleable
{
    Q_OBJECT
public:
    explicit VCTextEdit(QWidget *pParent = nullptr) : QTextEdit(pParent) { PonDocumentoRico(this); }

    void setTabChangesFocus(bool bCambia);
    void setPlainText(QString const &szTexto)
    {
        m_szDado = szTexto;
        QTextEdit::setPlainText(szTexto);
    }

    // For what holds no texts, as in a VLineEdit.
    void SetLectura(std::function<std::optional<QString>(QString const &szTexto)> const &lectura);
    bool SeEntiende() const { return GetLeido().has_value(); }
    bool TieneLectura() const { return bool(m_lectura); }
    QString GetContenido() const { return GetLeido().value_or(m_szDado); }
    bool Termina() override;
    void Olvida() override;

protected:
    bool event(QEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override
    {
        Termina();                            // what was typed before, and taken
        QTextEdit::focusInEvent(pEvento);
    }

private:
    std::optional<QString> GetLeido() const;

    bool m_bTabCambiaFoco = false;
    std::function<std::optional<QString>(QString const &szTexto)> m_lectura;
    QString m_szDado;                         // what to go back to: the last text that wasn't typed, or was taken
};
