#pragma once
#include "vabstractbrowser.h"
#include <functional>
class QTextEdit;

// A text in a small box. Plain text can be edited there, all texts in the dialog that the button opens.
class VCEditBrowserTexto : public VAbstractBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserTexto(QWidget *pParent = nullptr, bool bEnriquecido = false,
                                Qt::Alignment alineacion = Qt::AlignRight);

    QTextEdit *GetTextEdit() const { return m_pTexto; }
    void SetTexto(QString const &szTexto);
    void SetLimites(std::function<void(QTextEdit *)> const &limites);         // called for this editor, and for the one in the dialog
    void GetTexto(QString &szTexto) const;    // HTML if rich text is accepted; empty for an empty document
    void onPressBrowser() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    // True for an editor in a grid: Return inserts a paragraph only with Ctrl, and Ctrl+Up
    // and Ctrl+Down move the cursor by a line.
    bool m_bTeclasControl = false;

signals:
    void textChanged();                       // by the user, not by SetTexto

private:
    QTextEdit *m_pTexto;
    const bool m_bEnriquecido;
    std::function<void(QTextEdit *)> m_limites;
};
