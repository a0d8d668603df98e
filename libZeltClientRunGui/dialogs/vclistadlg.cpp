/*
 * Fills a dialog with one list control and ties closing the window to the edit in that list. Init
 * has to succeed before the dialog is shown; reject ends the edit and lets go of the records
 * before the window closes.
 */
#include "vclistadlg.h"
#include "controls/vcpvcontrollista.h"
#include "processes/vcprocesadorlistaclient.h"
#include <QVBoxLayout>

VCListaDlg::VCListaDlg(VCPVControlLista *pControl, EAlActivar eAlActivar, QWidget *pParent)
    : VCPVCDlg(pParent)
{
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pControl);
    m_pPVC = pControl;
    if (eAlActivar == eAcepta)
        connect(pControl, &VCPVControl::activated, this, &QDialog::accept);
}

bool VCListaDlg::Init(VCProcesadorListaClient *pProcesador)
{
    // Reads the object while the processor is still at hand: the control's Init takes ownership of
    // it.
    PonMarco(pProcesador->m_pMOMain);
    if (!static_cast<VCPVControlLista *>(m_pPVC)->Init(pProcesador))
        return false;
    m_pPVC->setFocus();                                   // otherwise the list's toolbar would have the focus
    return true;
}

void VCListaDlg::reject()
{
    if (m_pPVC->TerminaEdicion(VCPVControl::ePregunta) == VCPVControl::eSigue)
        return;
    m_pPVC->SueltaFichas();
    VCPVCDlg::reject();
}
