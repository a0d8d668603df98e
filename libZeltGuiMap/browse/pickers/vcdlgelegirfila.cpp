/*
 * Lays out a tree above two buttons and sends both ways of choosing to one virtual method. The
 * button goes through accept() with the current row, activation brings its own row, and Elige()
 * lets the subclass store its result and close the dialog.
 */
#include "vcdlgelegirfila.h"
#include "shell/itemviews/vctreeview.h"
#include <QPushButton>
#include <QVBoxLayout>

VCDlgElegirFila::VCDlgElegirFila(QAbstractItemModel *pModel, QWidget *pParent)
    : QDialog(pParent), m_pTreeView(new VCTreeView), m_pLayoutBotones(new QHBoxLayout)
{
    pModel->setParent(this);
    m_pTreeView->setModel(pModel);
    auto *pAceptar = new QPushButton(tr("Aceptar"));
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    pAceptar->setDefault(true);
    // The call is virtual, so the button runs the override below and not QDialog's own version.
    connect(pAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &VCDlgElegirFila::Elige);

    m_pLayoutBotones->addStretch(1);
    m_pLayoutBotones->addWidget(pAceptar);
    m_pLayoutBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pTreeView);
    pLayout->addSpacing(6);
    pLayout->addLayout(m_pLayoutBotones);
}

void VCDlgElegirFila::accept()
{
    // Without a current row the dialog stays open.
    if (m_pTreeView->currentIndex().isValid())
        Elige(m_pTreeView->currentIndex());
}

void VCDlgElegirFila::PonTitulo(QString const &szDe, QString const &szTitulo, bool bConDe)
{
    setWindowTitle(bConDe ? szDe + QLatin1String(": ") + szTitulo : szTitulo);
}
