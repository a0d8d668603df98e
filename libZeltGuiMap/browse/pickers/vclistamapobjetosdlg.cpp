/*
 * Shows a given list of objects and keeps the one that the user picks. The model is filled once,
 * in the constructor, and the base dialog passes the chosen row to OnObjetoSelected().
 */
#include "vclistamapobjetosdlg.h"
#include "shell/itemviews/vctreeview.h"
#include "vclistamapobjetosmodel.h"
#include <QHeaderView>

VCListaMapObjetosDlg::VCListaMapObjetosDlg(QList<VCMapObjeto const *> const &objetos, QWidget *pParent)
    : VCDlgElegirFila(new VCListaMapObjetosModel, pParent)
{
    setWindowTitle(tr("Objetos"));
    GetModel()->Init(objetos);
    m_pTreeView->setRootIsDecorated(false);
    m_pTreeView->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    resize(sizeHint().width() * 7 / 5, sizeHint().height() * 7 / 5);
}

VCListaMapObjetosModel *VCListaMapObjetosDlg::GetModel() const
{
    return static_cast<VCListaMapObjetosModel *>(m_pTreeView->model());
}

void VCListaMapObjetosDlg::OnObjetoSelected(QModelIndex const &index)
{
    // A row without an object leaves null here and the dialog open.
    m_pMapObjeto = GetModel()->getObjeto(index);
    if (m_pMapObjeto)
        QDialog::accept();
}
