/*
 * Shows the model of controls in a tree view and passes the choice on as a path. The model does
 * the translation between row and path; the dialog only reads or sets the current row.
 */
#include "vccontrolestreedlg.h"
#include "shell/itemviews/vctreeview.h"
#include "vccontrolestreemodel.h"
#include <QBoxLayout>
#include <QHeaderView>

VCControlesTreeDlg::VCControlesTreeDlg(VCMapObjeto const *pObjeto, bool bSoloContenedores, bool bColumnasRejilla, QWidget *pParent)
    : VCDialog(tr("Controles"), pParent, QStringLiteral("DlgCtrlTree")),
      m_pModel(new VCControlesTreeModel(pObjeto, bSoloContenedores, bColumnasRejilla, this)), m_pTreeView(new VCTreeView)
{
    m_pTreeView->setModel(m_pModel);
    // The header has no sections until the model is set, so setModel() must come first.
    m_pTreeView->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    m_pTreeView->header()->setSectionResizeMode(2, QHeaderView::ResizeToContents);
    m_pTreeView->setColumnWidth(1, 170);
    m_pTreeView->expandToDepth(0);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &QDialog::accept);
    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTreeView);
    AddBotonesAceptarCancelar();
    resize(820, 460);
    LoadSettings();
    setFocusProxy(m_pTreeView);
    m_pTreeView->setFocus();
}

QString VCControlesTreeDlg::GetControlSelect() const
{
    QString szSenda;
    m_pModel->GetIDCompuesoAt(m_pTreeView->currentIndex(), szSenda);
    return szSenda;
}

void VCControlesTreeDlg::SetControlSelect(QString const &szSenda)
{
    // A path that the model can't resolve gives an invalid index. Then no row is current, and
    // GetControlSelect() returns an empty path.
    const QModelIndex index = m_pModel->GetIndexIDCompuesto(szSenda);
    m_pTreeView->scrollTo(index);
    m_pTreeView->setCurrentIndex(index);
}
