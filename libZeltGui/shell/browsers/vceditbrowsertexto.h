#pragma once
#include "vabstractbrowser.h"
#include <functional>
class QTextEdit;

// A text in a compact box, edited there when it is plain, and in a dialog.
class VCEditBrowserTexto : public VAbstractBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserTexto(QWidget *pParent = nullptr, bool bEnriquecido = false,
                                Qt::Alignment alineacion = Qt::AlignRight);

    QTextEdit *GetTextEdit() const { return m_pTexto; }
    void SetTexto(QString const &szTexto);
    void SetLimites(std::function<void(QTextEdit *)> const &limites);         // gives them to its box and to that of its dialog
    void GetTexto(QString &szTexto) const;    // HTML, in rich mode; empty for an empty document
    void onPressBrowser() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    // In a grid: Return is the grid's, and with Ctrl a new paragraph; Ctrl+Up and Ctrl+Down move a line.
    bool m_bTeclasControl = false;

signals:
    void textChanged();                       // by the user, not by SetTexto

private:
    QTextEdit *m_pTexto;
    const bool m_bEnriquecido;
    std::function<void(QTextEdit *)> m_limites;
};
