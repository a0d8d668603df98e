#pragma once
#include "textorico.h"
#include <QBasicTimer>
#include <QProgressDialog>

// The progress of a long operation. A section text, when set, stands before every description. It hears only the mouse: what the
// user types meanwhile is for the windows, and reaches them when the operation has ended. If its time comes while that asks or
// tells the user something, it waits for that dialog, which it would cover.
class VCProgressModalDialog : public QProgressDialog
{
public:
    VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo, QWidget *pParent = nullptr,
                          Qt::WindowFlags flags = Qt::WindowFlags());

    void presentar();                                                // shows it at once
    void setDescripcion(QString const &szTexto);
    void setValue(int nValor);                                       // the windows are painted too, and its button heard
    void setLabelText(QString const &szTexto) { QProgressDialog::setLabelText(Compuesto(szTexto)); }
    void setVisible(bool bVisible) override;

    int m_nMaximo;                                                   // kept by whoever changes the maximum
    QString m_szSeccion;

protected:
    void timerEvent(QTimerEvent *pEvento) override;

private:
    int m_nBucle;                                                    // the event loops around the operation
    QBasicTimer m_despues;
};
