#include "vcprogressmodaldialog.h"

VCProgressModalDialog::VCProgressModalDialog(QString const &szTexto, QString const &szBotonCancelar, int nMaximo,
                                             QWidget *pParent, Qt::WindowFlags flags)
    : QProgressDialog(szTexto, szBotonCancelar, 0, nMaximo, pParent, flags), m_nMaximo(nMaximo)
{
    setWindowModality(Qt::WindowModal);
    resize(sizeHint().width() * 4 / 3, sizeHint().height());
}

void VCProgressModalDialog::presentar()
{
    setMinimumDuration(0);
    setAutoReset(false);
    forceShow();
}

void VCProgressModalDialog::setDescripcion(QString const &szTexto)
{
    setLabelText(m_szSeccion.isEmpty() ? szTexto : QStringLiteral("%1 -> %2").arg(m_szSeccion, szTexto));
}
