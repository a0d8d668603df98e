#pragma once
#include <QProgressDialog>

// The progress of a long operation. A section text, when set, stands before every description.
class VCProgressModalDialog : public QProgressDialog
{
public:
    VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo, QWidget *pParent = nullptr,
                          Qt::WindowFlags flags = Qt::WindowFlags());

    void presentar();                                                // shows it at once
    void setDescripcion(QString const &szTexto);

    int m_nMaximo;                                                   // kept by whoever changes the maximum
    QString m_szSeccion;
};
