/*
 * Completes the preview dialog once the base class has started it: adds the close button, connects
 * it and sets the first size.
 */
#include "vcprintpreviewdlg.h"

bool VCPrintPreviewDlg::Init(VCProcesadorListaClient *pProcesador)
{
    if (!VCListaDlg::Init(pProcesador))
        return false;
    auto *pVista = static_cast<VCPVControlPrintPreview *>(m_pPVC);
    pVista->PonCerrar();
    connect(pVista, &VCPVControlPrintPreview::cerrar, this, &QDialog::reject);
    constexpr int nAltoMinimo = 480;
    resize(sizeHint().width() + 16, qMax(sizeHint().height(), nAltoMinimo));
    return true;
}
