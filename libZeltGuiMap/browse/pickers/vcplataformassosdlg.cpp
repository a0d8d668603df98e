/*
 * Lets the user choose a platform, a group or an operating system from a tree. The choice is
 * simply the current row: the setter looks for the row of a value, and the getter turns the
 * current row back into one.
 */
#include "vcplataformassosdlg.h"
#include "shell/itemviews/vctreeview.h"
#include "vcplataformassosmodel.h"
#include <QBoxLayout>

VCPlataformasSosDlg::VCPlataformasSosDlg(QWidget *pParent)
    : VCDialog(tr("Plataformas y sistemas operativos"), pParent, QStringLiteral("DlgPSOS"), Qt::Dialog | Qt::WindowTitleHint),
      m_pModel(new VCPlataformasSosModel(true, this)), m_pTreeView(new VCTreeView)
{
    m_pTreeView->setModel(m_pModel);
    m_pTreeView->setHeaderHidden(true);
    m_pTreeView->expandToDepth(0);
    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTreeView);
    AddBotonesAceptarCancelar();
    // Set before LoadSettings(), so that this default can't overwrite what is loaded.
    resize(380, 400);
    LoadSettings();
    setFocusProxy(m_pTreeView);
    m_pTreeView->setFocus();
    connect(m_pTreeView, &QAbstractItemView::activated, this, &QDialog::accept);    // the tree consumes the Return key
}

VSysInfo::ePlatformSO VCPlataformasSosDlg::GetPlatformSOSelect() const
{
    return m_pModel->GetPlatformSO(m_pTreeView->currentIndex());
}

void VCPlataformasSosDlg::SetPlatformSOSelect(VSysInfo::ePlatformSO eSO)
{
    // If no row has this value the index is invalid, and the tree is left without a current row.
    const QModelIndex index = m_pModel->GetIndexPlatformSO(eSO);
    m_pTreeView->scrollTo(index);
    m_pTreeView->setCurrentIndex(index);
}
