#include "vcrejilladlg.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "processes/vcprocesadorlistaclient.h"
#include "vcpvcontrolrejilla.h"
#include <QPushButton>
#include <QVBoxLayout>

VCRejillaDlg::VCRejillaDlg(QWidget *pParent, bool bCerrar)
    : VCPVCDlg(pParent)
    , m_pRejilla(new VCPVControlRejilla)
{
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pRejilla);
    connect(m_pRejilla, &VCPVControl::activated, this, &QDialog::accept);
    if (bCerrar) {
        auto *pCerrar = new QPushButton(tr("Cerrar"));
        pCerrar->setAutoDefault(false);
        connect(pCerrar, &QPushButton::clicked, this, &QDialog::reject);
        pLayout->addWidget(pCerrar, 0, Qt::AlignRight);
    }
    m_pPVC = m_pRejilla;
}

bool VCRejillaDlg::Init(VCProcesadorListaClient *pProcesador)
{
    PonMarco(pProcesador->m_pMOMain);
    const bool bOK = m_pRejilla->Init(pProcesador);
    resize(m_pRejilla->GetVista()->CalculaAnchoOriginalMap(), 2 * m_pRejilla->sizeHint().height() + 4);
    return bOK;
}
