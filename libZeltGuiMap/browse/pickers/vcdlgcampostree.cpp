/*
 * Shows a table's fields as a tree and stores the identifier of the one the user picks. The
 * constructor fills the model and opens its first rows. The button and the activation of a row
 * both reach OnCampoSelected() through the base class, and callers read the public members once
 * the dialog has been accepted.
 */
#include "vcdlgcampostree.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include "shell/itemviews/vctreeview.h"
#include "vccampostreemodel.h"
#include <QCheckBox>
#include <QHBoxLayout>
#include <QHeaderView>

VCDlgCamposTree::VCDlgCamposTree(bool bConInvertirOrden, VCMapObjeto const *pTabla, bool bExpandirPunteros, bool bNinguno,
                                 unsigned int nFiltrosON, unsigned int nFiltrosOFF, unsigned int nEstilosON,
                                 unsigned int nEstilosOFF, QWidget *pParent)
    : VCDlgElegirFila(new VCCamposTreeModel, pParent), m_pMapTabla(pTabla)
{
    setWindowIcon(GetIconoTipo(EMITipoMapObjeto::Tabla));
    setWindowTitle(pTabla->GetNombre());
    // setMapTabla() returns the index of the row to open, so the tree must be filled before it can
    // be expanded.
    m_pTreeView->expand(GetModel()->setMapTabla(pTabla, bExpandirPunteros, bNinguno, nFiltrosON, nFiltrosOFF, nEstilosON,
                                                nEstilosOFF));
    m_pTreeView->setHeaderHidden(true);
    m_pTreeView->header()->setStretchLastSection(false);
    m_pTreeView->header()->setSectionResizeMode(QHeaderView::Stretch);
    if (bConInvertirOrden) {
        m_pInvertirOrden = new QCheckBox(tr("Invertir orden"));
        m_pLayoutBotones->insertWidget(0, m_pInvertirOrden);
        setTabOrder(m_pTreeView, m_pInvertirOrden);
    }
    resize(sizeHint().width() * 7 / 5, sizeHint().height() * 6 / 5);
}

VCCamposTreeModel *VCDlgCamposTree::GetModel() const
{
    return static_cast<VCCamposTreeModel *>(m_pTreeView->model());
}

void VCDlgCamposTree::SetTitulo(QString const &szTitulo, bool bConNombreTabla)
{
    PonTitulo(m_pMapTabla->GetNombre(), szTitulo, bConNombreTabla);
}

void VCDlgCamposTree::OnCampoSelected(QModelIndex const &index)
{
    VCMapObjeto const *pObjeto = GetModel()->getMapObjeto(index);
    // Only fields and static tables can be chosen. On other rows the dialog stays open and the
    // result members keep their values.
    if (!pObjeto || (pObjeto->GetTipo() != EMITipoMapObjeto::Campo && pObjeto->GetTipo() != EMITipoMapObjeto::TablaEstatica))
        return;
    m_szIdCampo = QString::fromLatin1(GetModel()->getIdCampo(index, false));
    m_bInvertirOrden = m_pInvertirOrden && m_pInvertirOrden->isChecked();
    // Names QDialog's version on purpose: the inherited accept() calls Elige(), which would lead
    // back here without end.
    QDialog::accept();
}
