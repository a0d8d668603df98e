#include "vclistadlg.h"
#include "controls/preview/vcpvcontrolprintpreview.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include <QIcon>
#include <QVBoxLayout>

VCListaDlg::VCListaDlg(QWidget *pParent)
    : VCPVCDlg(pParent)
{
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
}

bool VCListaDlg::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    m_pPVC = VCPVControl::CrearPVC(pProcesador, false, nullptr, this);
    if (!m_pPVC)
        return false;
    layout()->addWidget(m_pPVC);
    connect(m_pPVC, &VCPVControl::activated, this, &QDialog::accept);
    setWindowTitle(pObjeto->GetNombre());
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    SetStyleHints(pObjeto);
    if (auto *pVista = qobject_cast<VCPVControlPrintPreview *>(m_pPVC)) {
        pVista->PonCerrar();
        connect(pVista, &VCPVControlPrintPreview::cerrar, this, &QDialog::reject);
        constexpr int nAltoMinimo = 480;
        resize(sizeHint().width() + 16, qMax(sizeHint().height(), nAltoMinimo));
    }
    return true;
}
