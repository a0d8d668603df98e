/*
 * Lets the user choose an object from a tree and starts at the one remembered from last time.
 * Moving to another row updates both that memory and the OK button. The subclasses supply a title,
 * a model and a static memory of their own, so objects and tables are remembered separately; the
 * table dialog can also turn the choice into an identifier.
 */
#include "vcselectmapdlg.h"
#include "model/vcmapobjeto.h"
#include "shell/itemviews/vctreeview.h"
#include "vcselectmapmodel.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QHeaderView>

VCSelectMapDlg::VCSelectMapDlg(QString const &szTitulo, VCSelectMapModel *pModel, VCMapCaja const *pCaja, Memoria &ultimo,
                               QWidget *pParent)
    : VCDialog(szTitulo, pParent, QStringLiteral("DlgSelectMO")), m_pModel(pModel), m_pTreeView(new VCTreeView),
      m_pTipoMapObjeto(new QCheckBox(tr("Añadir tipo de objeto"))), m_ultimo(ultimo)
{
    pModel->setParent(this);
    pModel->SetCaja(pCaja);
    m_pTreeView->setModel(pModel);
    // Lets the view measure one row for the height of all, which matters with thousands of rows.
    m_pTreeView->setUniformRowHeights(true);
    m_pTreeView->header()->setResizeContentsPrecision(50);   // rows to measure: a folder may contain thousands
    m_pTreeView->header()->setSectionResizeMode(0, QHeaderView::ResizeToContents);
    m_pTreeView->expandToDepth(0);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &QDialog::accept);
    // Must follow setModel(), which creates the selection model that is connected here.
    connect(m_pTreeView->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCSelectMapDlg::onSelectChanged);

    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pTreeView);
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->insertWidget(0, m_pTipoMapObjeto);
    // Stays hidden unless the caller asks for it with ShowTipoMapObjeto().
    m_pTipoMapObjeto->hide();
    setFocusProxy(m_pTreeView);
    m_pTreeView->setFocus();
    resize(sizeHint() * 2);
    LoadSettings();
    // Comes after the buttons are added, because it enables or disables OK.
    SetMapObjetoSelect(m_ultimo);
}

void VCSelectMapDlg::SetMapObjetoSelect(VCMapObjeto const *pObjeto)
{
    const QModelIndex index = m_pModel->localizarObjeto(pObjeto);
    m_pTreeView->setCurrentIndex(index);
    m_pTreeView->scrollTo(index, QAbstractItemView::PositionAtCenter);
    // Called directly because currentChanged isn't emitted when the index is already current, for
    // example when nothing was current and the object isn't found. OK would then keep its old
    // state.
    onSelectChanged(index);
}

VCMapObjeto const *VCSelectMapDlg::GetMapObjetoSelect() const
{
    return m_pModel->GetObjeto(m_pTreeView->currentIndex());
}

void VCSelectMapDlg::onSelectChanged(QModelIndex const &indexCur)
{
    // The memory follows the current row and doesn't wait for acceptance. A row without an object
    // clears it and disables OK.
    m_ultimo = m_pModel->GetObjeto(indexCur);
    setEnabledBotonOK(!m_ultimo.isNull());
}

void VCSelectMapDlg::accept()
{
    // Activating a row also leads here, whatever the state of the OK button, so rows without an
    // object are refused again.
    if (GetMapObjetoSelect())
        QDialog::accept();
}

void VCSelectMapDlg::ShowTipoMapObjeto()
{
    m_pTipoMapObjeto->show();
}

bool VCSelectMapDlg::CheckedTipoMapObjeto() const
{
    return m_pTipoMapObjeto->isChecked();
}

void VCSelectMapDlg::setCheckedTipoMapObjeto(bool bChecked)
{
    m_pTipoMapObjeto->setChecked(bChecked);
}

// --- Objects -----------------------------------------------------------------------------------------------------------

VCSelectMapDlg::Memoria VCSelectMapObjetoDlg::m_pMOLastSelect;

// Sets the flag before the base constructor receives the model, since that constructor calls
// SetCaja() and expands the tree.
static VCSelectMapModel *NuevoModelConSubObjetos()
{
    auto *pModel = new VCSelectMapObjetoModel;
    pModel->m_bSubObjetos = true;
    return pModel;
}

VCSelectMapObjetoDlg::VCSelectMapObjetoDlg(VCMapCaja const *pCaja, bool, QWidget *pParent)
    : VCSelectMapDlg(tr("Objetos"), NuevoModelConSubObjetos(), pCaja, m_pMOLastSelect, pParent)
{
}

// --- Tables ------------------------------------------------------------------------------------------------------------

VCSelectMapDlg::Memoria VCSelectMapTablaDlg::m_pMOLastSelect;

VCSelectMapTablaDlg::VCSelectMapTablaDlg(VCMapCaja const *pCaja, QWidget *pParent)
    : VCSelectMapDlg(tr("Tablas"), new VCSelectMapTablaModel, pCaja, m_pMOLastSelect, pParent)
{
}

QString VCSelectMapTablaDlg::GetIdObjetoSelect() const
{
    // A row without an object gives an empty string.
    VCMapObjeto const *pObjeto = GetMapObjetoSelect();
    if (!pObjeto)
        return QString();
    // A field's identifier is requested by row, so it comes from the place in the tree where the
    // field was chosen.
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Campo)
        return static_cast<VCSelectMapTablaModel *>(m_pModel)->getIdCampo(m_pTreeView->currentIndex());
    // Other objects give their own identifier if they have a parent, and otherwise their reference
    // for JavaScript.
    return pObjeto->GetObjetoPadre() ? pObjeto->GetIdentificador().GetTexto() : pObjeto->GetIdRefForJavaScript();
}
