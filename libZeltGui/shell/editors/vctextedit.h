#pragma once
#include "campotecleado.h"
#include <QTextEdit>

// Gives a new editor a VCDocumentoRico, which opens no devices or pipes.
void PonDocumentoRico(QTextEdit *pEditor);

// A text field that Tab may leave. Alt+Tab then inserts a tab.
class VCTextEdit : public VTextoTecleado<QTextEdit>
{
    Q_OBJECT
public:
    explicit VCTextEdit(QWidget *pParent = nullptr) : VTextoTecleado(pParent) { PonDocumentoRico(this); }

    void setTabChangesFocus(bool bCambia);
    void setPlainText(QString const &szTexto)
    {
        m_szDado = szTexto;
        QTextEdit::setPlainText(szTexto);
    }

    bool HaTecleado() const override { return document()->isModified(); }

protected:
    bool event(QEvent *pEvento) override;
    void insertFromMimeData(QMimeData const *pDatos) override;
    QString GetTexto() const override;
    void PonTexto(QString const &szTexto) override { setPlainText(szTexto); }

private:
    bool m_bTabCambiaFoco = false;
};
