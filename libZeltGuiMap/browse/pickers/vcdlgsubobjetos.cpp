/*
 * Offers the sub-objects of one object that match a kind and four masks, and keeps the identifier
 * of the chosen one. The constructor hands these criteria to the model, and the base dialog passes
 * the user's row to OnSubObjetoSelected().
 */
#include "vcdlgsubobjetos.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include "shell/itemviews/vctreeview.h"
#include "vcsubobjetosmodel.h"

VCDlgSubObjetos::VCDlgSubObjetos(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, unsigned int nFiltrosON, unsigned int nFiltrosOFF,
                                 unsigned int nEstilosON, unsigned int nEstilosOFF, int nColumnas, QWidget *pParent)
    : VCDlgElegirFila(new VCSubObjetosModel(nColumnas), pParent), m_pPadre(pPadre)
{
    setWindowIcon(GetIconoTipo(pPadre->GetTipo()));
    SetTitulo(GetNombreTipos(eTipo), true);
    m_pTreeView->expand(GetModel()->setMapObjetoPadre(pPadre, eTipo, nFiltrosON, nFiltrosOFF, nEstilosON, nEstilosOFF, true));
    m_pTreeView->setHeaderHidden(true);
    // The width depends on the rows present, so this comes after the model is filled.
    m_pTreeView->resizeColumnToContents(0);
    const int nAncho = sizeHint().width();
    // Showing names as well needs a quarter more width: 400 becomes 500.
    resize(nColumnas == VCSubObjetosModel::eIdentificadorYNombre ? nAncho * 5 / 4 : nAncho, sizeHint().height() * 6 / 5);
}

VCSubObjetosModel *VCDlgSubObjetos::GetModel() const
{
    return static_cast<VCSubObjetosModel *>(m_pTreeView->model());
}

void VCDlgSubObjetos::SetTitulo(QString const &szTitulo, bool bConNombrePadre)
{
    PonTitulo(m_pPadre->GetNombre(), szTitulo, bConNombrePadre);
}

void VCDlgSubObjetos::OnSubObjetoSelected(QModelIndex const &index)
{
    // Top-level rows can't be chosen. An invalid index has no parent either, so it stops here too.
    if (!index.parent().isValid())
        return;
    m_idSubObjeto = GetModel()->getIdSubObjeto(index);
    QDialog::accept();
}
