#include "vcrejilladlg.h"
#include "editviews/vcmaprejillatableview.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "vcpvcontrolrejilla.h"
#include <QIcon>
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
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    setWindowTitle(pObjeto->GetNombre());
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    SetStyleHints(pObjeto);
    const bool bOK = m_pRejilla->Init(pProcesador);
    resize(m_pRejilla->GetVista()->CalculaAnchoOriginalMap(), 2 * m_pRejilla->sizeHint().height() + 4);
    return bOK;
}
