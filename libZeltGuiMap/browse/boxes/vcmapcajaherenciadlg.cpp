/*
 * Lets the user pick from a VCMapCajaHerenciaModel, which the constructors create and give to the
 * base class. Init loads the tree and opens its first row; a choice then goes through
 * SetInfoSelect, which turns the index into the public results.
 */
#include "vcmapcajaherenciadlg.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "shell/itemviews/vctreeview.h"
#include "vcmapcajaherenciamodel.h"

VCMapCajaHerenciaDlg::VCMapCajaHerenciaDlg(VCMapCaja const *pCaja, bool bSoloDirecta, bool bConCarpetas, QWidget *pParent)
    : VCDlgElegirFila(new VCMapCajaHerenciaModel(pCaja, bSoloDirecta, bConCarpetas, nullptr), pParent)
{
    Init(pCaja);
}

VCMapCajaHerenciaDlg::VCMapCajaHerenciaDlg(int nModo, VCMapCaja const *pCaja, QWidget *pParent)
    : VCDlgElegirFila(new VCMapCajaHerenciaModel(pCaja, true, true, nullptr), pParent)
{
    // The mode decides what the root loads, so it is set before Init calls Reinit.
    GetModel()->m_nModo = nModo;
    Init(pCaja);
}

VCMapCajaHerenciaModel *VCMapCajaHerenciaDlg::GetModel() const
{
    return static_cast<VCMapCajaHerenciaModel *>(m_pTreeView->model());
}

void VCMapCajaHerenciaDlg::Init(VCMapCaja const *pCaja)
{
    setWindowIcon(FilasSelector::IconoCaja(pCaja));
    setWindowTitle(pCaja->m_szNombre);
    m_pTreeView->setIconSize(QSize(32, 32));
    m_pTreeView->setHeaderHidden(true);
    // The rows must exist before index(0, 0) is asked for. In an empty tree that index is invalid
    // and no row becomes current.
    GetModel()->Reinit();
    m_pTreeView->setCurrentIndex(GetModel()->index(0, 0));
    m_pTreeView->expand(GetModel()->index(0, 0));
    resize(sizeHint().width() * 5 / 4, sizeHint().height() * 5 / 4);
}

void VCMapCajaHerenciaDlg::SetInfoSelect(QModelIndex const &index)
{
    // For a folder both results are set: the folder and the box it hangs from.
    m_pCajaSelect = GetModel()->GetCajaAt(index);
    m_pCarpetaSelect = GetModel()->GetCarpetaAt(index);
}

void VCMapCajaHerenciaDlg::OnItemSelected(QModelIndex const &index)
{
    if (!index.isValid())
        return;
    SetInfoSelect(index);
    // This calls the QDialog version because the override would read the current row again and
    // could replace the choice just made from index.
    QDialog::accept();
}

void VCMapCajaHerenciaDlg::accept()
{
    SetInfoSelect(m_pTreeView->currentIndex());
    QDialog::accept();
}
