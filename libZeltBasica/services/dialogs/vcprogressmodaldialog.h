#pragma once
#include "textorico.h"
#include <QBasicTimer>
#include <QProgressDialog>

// Shows the progress of a long operation. m_szSeccion, if set, is shown before each description. The dialog never gets the
// focus: what the user types meanwhile is delivered to the windows after the operation. While the operation shows another
// dialog, for example a message, the progress isn't opened, because it would cover it.
class VCProgressModalDialog : public QProgressDialog
{
public:
    VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo, QWidget *pParent = nullptr,
                          Qt::WindowFlags flags = Qt::WindowFlags());

    void presentar();                                                // opens the dialog at once
    void setDescripcion(QString const &szTexto);
    void setValue(int nValor);                                       // also repaints windows and handles clicks on its button
    void setLabelText(QString const &szTexto) { QProgressDialog::setLabelText(Compuesto(szTexto)); }
    void setVisible(bool bVisible) override;

    int m_nMaximo;                                                   // set by callers that change the maximum
    QString m_szSeccion;

protected:
    void timerEvent(QTimerEvent *pEvento) override;

private:
    int m_nBucle;                                                    // level of the event loop around the operation
    QBasicTimer m_despues;
};
