/*
 * Wraps a grid control in a list dialog, adds a close button on request, and takes the size of the
 * dialog from the grid's own measures after the list is set.
 */
#include "vcrejilladlg.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "vcpvcontrolrejilla.h"
#include <QPushButton>
#include <QVBoxLayout>

VCRejillaDlg::VCRejillaDlg(QWidget *pParent, bool bCerrar)
    : VCListaDlg(new VCPVControlRejilla, eAcepta, pParent)
{
    layout()->setContentsMargins(-1, -1, -1, -1);         // default margins of the style
    if (bCerrar) {
        auto *pCerrar = new QPushButton(tr("Cerrar"));
        // Otherwise Enter in the dialog could press this button.
        pCerrar->setAutoDefault(false);
        connect(pCerrar, &QPushButton::clicked, this, &QDialog::reject);
        static_cast<QVBoxLayout *>(layout())->addWidget(pCerrar, 0, Qt::AlignRight);
    }
}

bool VCRejillaDlg::Init(VCProcesadorListaClient *pProcesador)
{
    const bool bOK = VCListaDlg::Init(pProcesador);
    // Done also if the base Init has failed.
    resize(static_cast<VCPVControlRejilla *>(m_pPVC)->GetVista()->CalculaAnchoOriginalMap(), 2 * m_pPVC->sizeHint().height() + 4);
    return bOK;
}
