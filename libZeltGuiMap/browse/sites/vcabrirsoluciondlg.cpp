/*
 * Shows the solutions in a tree and closes with the chosen one in m_pSitio, or with the wish for a
 * new one. Each change of the current row stores its solution, and the accept button is enabled
 * only while there is one; group rows give null. Init() tells whether the tree has anything to
 * choose, so ask it before showing the dialog.
 */
#include "vcabrirsoluciondlg.h"
#include "services/sessions/vcsitio.h"
#include "shell/itemviews/vctreeview.h"
#include "vcsitiosmodel.h"
#include <QHeaderView>
#include <QPushButton>
#include <QVBoxLayout>

VCAbrirSolucionDlg::VCAbrirSolucionDlg(int nModo, QWidget *pParent, bool bNuevaSolucion)
    : QDialog(pParent), m_pTreeView(new VCTreeView), m_pModel(new VCSitiosModel(nModo, this)),
      m_pBotonAceptar(new QPushButton(tr("Aceptar")))
{
    QString szIcono;
    VCSitio::GetMimeSourceIcos(0, szIcono);
    setWindowIcon(QIcon(szIcono));
    setWindowTitle(tr("Abrir solución"));
    // Without arrows the user can't open the top groups with the mouse, hence expandAll() below.
    m_pTreeView->setRootIsDecorated(false);
    m_pTreeView->setModel(m_pModel);
    m_pTreeView->header()->setStretchLastSection(false);
    m_pTreeView->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    // Must follow the call for all columns, which would otherwise overwrite this one.
    m_pTreeView->header()->setSectionResizeMode(0, QHeaderView::Stretch);
    m_pTreeView->expandAll();
    connect(m_pTreeView, &QTreeView::activated, this, &VCAbrirSolucionDlg::OnItemActivated);
    // Connect after setModel(), because that gives the view a new selection model.
    connect(m_pTreeView->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCAbrirSolucionDlg::OnItemSelectChanged);

    auto *pBotones = new QHBoxLayout;
    if (bNuevaSolucion) {
        auto *pNueva = new QPushButton(tr("&Nueva solución..."));
        pNueva->setMinimumWidth(pNueva->sizeHint().width() + 14);
        connect(pNueva, &QPushButton::clicked, this, &VCAbrirSolucionDlg::onNuevaSolucion);
        pBotones->addWidget(pNueva);
    }
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    m_pBotonAceptar->setDefault(true);
    connect(m_pBotonAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    pBotones->addStretch();
    pBotones->addWidget(m_pBotonAceptar);
    pBotones->addWidget(pCancelar);
    // Nothing is chosen yet, so the button starts disabled.
    EndisableOK();

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pTreeView);
    pLayout->addSpacing(6);
    pLayout->addLayout(pBotones);
    resize(sizeHint().width() * 7 / 4, sizeHint().height() * 7 / 4);
}

bool VCAbrirSolucionDlg::Init() const
{
    return m_pModel->HaySoluciones();
}

void VCAbrirSolucionDlg::CapturaSitioSelect()
{
    m_pSitio = m_pModel->GetSitioAt(m_pTreeView->currentIndex());
}

void VCAbrirSolucionDlg::EndisableOK()
{
    m_pBotonAceptar->setEnabled(m_pSitio);
}

void VCAbrirSolucionDlg::accept()
{
    CapturaSitioSelect();
    QDialog::accept();
}

void VCAbrirSolucionDlg::OnItemSelectChanged(const QModelIndex &, const QModelIndex &)
{
    CapturaSitioSelect();
    EndisableOK();
}

void VCAbrirSolucionDlg::OnItemActivated(const QModelIndex &)
{
    CapturaSitioSelect();
    // Activating a group row leaves the dialog open.
    if (m_pSitio)
        QDialog::accept();
}

void VCAbrirSolucionDlg::onNuevaSolucion()
{
    // m_pSitio may still hold the last selected solution, so callers must test this flag first.
    m_bNuevaSolucion = true;
    QDialog::accept();
}
