/*
 * Moves boxes between two lists, those inherited and those on offer. Double clicks and the two
 * buttons all end in Pasa, which takes an item out of one list and appends its box to the other.
 * Each item carries its box pointer under Qt::UserRole, so the lists are the only record of what
 * is inherited.
 */
#include "vccajaherenciatab.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QLabel>
#include <QListWidget>
#include <QPushButton>

VCCajaHerenciaTab::VCCajaHerenciaTab(QWidget *pParent)
    : QWidget(pParent), m_pHeredadas(new QListWidget), m_pHeredables(new QListWidget),
      m_pDesheredar(new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_arrow_right), QString())),
      m_pHeredar(new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_arrow_left), QString()))
{
    m_pDesheredar->setToolTip(tr("Dejar de heredar"));
    m_pHeredar->setToolTip(tr("Heredar"));
    auto *pBotones = new QVBoxLayout;
    pBotones->addStretch(1);
    // The inherited list is in column 0 and the other in column 2, so the right arrow takes a box
    // out of the inheritance and the left arrow brings it in.
    pBotones->addWidget(m_pDesheredar);
    pBotones->addWidget(m_pHeredar);
    pBotones->addStretch(1);
    auto *pLayout = new QGridLayout(this);
    pLayout->addWidget(new QLabel(tr("Proyectos heredados:")), 0, 0);
    pLayout->addWidget(m_pHeredadas, 1, 0);
    pLayout->addLayout(pBotones, 1, 1);
    pLayout->addWidget(new QLabel(tr("Proyectos heredables:")), 0, 2);
    pLayout->addWidget(m_pHeredables, 1, 2);

    connect(m_pHeredadas, &QListWidget::itemDoubleClicked, this, &VCCajaHerenciaTab::desheredar);
    connect(m_pHeredables, &QListWidget::itemDoubleClicked, this, &VCCajaHerenciaTab::heredar);
    connect(m_pDesheredar, &QPushButton::clicked, this, &VCCajaHerenciaTab::onClickedDesheredar);
    connect(m_pHeredar, &QPushButton::clicked, this, &VCCajaHerenciaTab::onClickedHeredar);
    for (QListWidget *pLista : {m_pHeredadas, m_pHeredables})
        connect(pLista, &QListWidget::currentRowChanged, this, &VCCajaHerenciaTab::EnDisableControles);
    EnDisableControles();
}

void VCCajaHerenciaTab::AddCaja(QListWidget *pLista, VCMapCaja *pCaja)
{
    // Giving pLista as parent appends the item to that list, so a box that is moved lands in the
    // last row. pCaja must not be null.
    auto *pItem = new QListWidgetItem(FilasSelector::IconoCaja(pCaja), pCaja->m_szNombre, pLista);
    pItem->setData(Qt::UserRole, QVariant::fromValue(pCaja));
}

VCMapCaja *VCCajaHerenciaTab::GetCaja(QListWidgetItem const *pItem)
{
    return pItem ? pItem->data(Qt::UserRole).value<VCMapCaja *>() : nullptr;
}

void VCCajaHerenciaTab::Pasa(QListWidgetItem *pItem, QListWidget *pDestino)
{
    VCMapCaja *pCaja = GetCaja(pItem);
    // With no current item, or with an item that holds no box, nothing moves.
    if (!pCaja)
        return;
    // Deleting the item also removes its row from its list, so pCaja has to be read before this.
    delete pItem;
    AddCaja(pDestino, pCaja);
    EnDisableControles();
}

void VCCajaHerenciaTab::onClickedHeredar()
{
    heredar(m_pHeredables->currentItem());
}

void VCCajaHerenciaTab::onClickedDesheredar()
{
    desheredar(m_pHeredadas->currentItem());
}

void VCCajaHerenciaTab::EnDisableControles()
{
    m_pDesheredar->setEnabled(m_pHeredadas->currentItem());
    m_pHeredar->setEnabled(m_pHeredables->currentItem());
}
