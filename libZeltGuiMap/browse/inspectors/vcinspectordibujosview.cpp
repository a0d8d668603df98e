/*
 * Shows the thumbnails of VCInspectorDibujosModel in an icon list that fills the widget. The model
 * and the list are children of the widget and are deleted with it. Activating a picture goes
 * through onActivatedItem(), which turns the index into an object and emits objetoActivated().
 */
#include "vcinspectordibujosview.h"
#include "vcinspectordibujosmodel.h"
#include <QBoxLayout>
#include <QListView>

VCInspectorDibujosView::VCInspectorDibujosView(VCMapCaja *pCaja, bool bConHerencia, QWidget *pParent)
    : QWidget(pParent), m_pModel(new VCInspectorDibujosModel(pCaja, bConHerencia, this))
{
    // A cell is 128 + 16 = 144 pixels wide, and higher by one line of text for the identifier.
    constexpr int nLado = VCInspectorDibujosModel::LadoMiniatura, nCelda = nLado + 16;
    auto *pLista = new QListView;
    pLista->setModel(m_pModel);
    pLista->setViewMode(QListView::IconMode);
    pLista->setMovement(QListView::Static);
    pLista->setIconSize(QSize(nLado, nLado));
    pLista->setGridSize(QSize(nCelda, nCelda + pLista->fontMetrics().height()));
    pLista->setResizeMode(QListView::Adjust);
    pLista->setFrameShape(QFrame::NoFrame);
    connect(pLista, &QAbstractItemView::activated, this, &VCInspectorDibujosView::onActivatedItem);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pLista);
    setFocusProxy(pLista);
}

bool VCInspectorDibujosView::EsConHerencia() const
{
    return m_pModel->m_bConHerencia;
}

void VCInspectorDibujosView::SetCaja(VCMapCaja *pCaja)
{
    m_pModel->SetCaja(pCaja);
}

void VCInspectorDibujosView::onActivatedItem(QModelIndex const &index)
{
    // Null if the row no longer has an object; then nothing is emitted.
    if (VCMapObjeto *pDibujo = m_pModel->GetMapObjeto(index))
        emit objetoActivated(pDibujo);
}
