/*
 * Edits a set of named palettes that live in the combo box: the item text is the name and the item
 * data the QPalette. The tree is a view of the current palette, rebuilt by onChangePaleta() when
 * the current index changes. A new colour is written to both the tree and the item data, while a
 * rename changes the item text. SetPaletas() loads the set and GetPaletas() writes it back, so
 * nothing reaches a VCGestorPaletas before that call.
 */
#include "vccajacolorestab.h"
#include "model/values/vcgestorpaletas.h"
#include "properties/values/vcdlgcolor.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QColorDialog>
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QTreeWidget>

// Stores the colour besides drawing it, because onColor() needs it as the starting value of the
// colour dialog.
static void PonColorDeRol(QTreeWidgetItem *pItem, QColor const &color)
{
    pItem->setIcon(0, GetIconoColor(color, 16));
    pItem->setData(0, Qt::UserRole, color);
}

// Returns an invalid colour if the user cancels, which the callers take as "change nothing".
static QColor PideColorDePaleta(QColor const &inicial, QWidget *pParent)
{
    return QColorDialog::getColor(inicial, pParent, QString(), QColorDialog::ShowAlphaChannel);
}

VCCajaColoresTab::VCCajaColoresTab(QWidget *pParent)
    : QWidget(pParent), m_pPaletas(new QComboBox), m_pColores(new QTreeWidget),
      m_pEliminar(new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete), tr("&Eliminar Paleta")))
{
    m_pPaletas->setEditable(true);
    // The edit field is there for renaming. With another policy, pressing Enter would add an item,
    // and a completer could turn a half-typed name into that of another palette.
    m_pPaletas->setInsertPolicy(QComboBox::NoInsert);
    m_pPaletas->setCompleter(nullptr);
    m_pColores->setHeaderLabel(tr("Colores de la paleta"));
    m_pColores->setRootIsDecorated(false);
    auto *pAnadir = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_add), tr("&Añadir Paleta"));
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch(1);
    pBotones->addWidget(pAnadir);
    pBotones->addWidget(m_pEliminar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Paleta:")));
    pLayout->addWidget(m_pPaletas);
    pLayout->addWidget(m_pColores);
    pLayout->addLayout(pBotones);

    connect(m_pPaletas, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCCajaColoresTab::onChangePaleta);
    connect(m_pPaletas, &QComboBox::editTextChanged, this, &VCCajaColoresTab::onChangePaletaName);
    connect(m_pColores, &QTreeWidget::itemActivated, this, &VCCajaColoresTab::onColor);
    connect(pAnadir, &QPushButton::clicked, this, &VCCajaColoresTab::onAddPaleta);
    connect(m_pEliminar, &QPushButton::clicked, this, &VCCajaColoresTab::onDelPaleta);
    EnDisableControles();
}

void VCCajaColoresTab::SetPaletas(VCGestorPaletas const *pGestor)
{
    m_pPaletas->clear();
    // This has to follow the clearing of the combo box: that reports index -1, and
    // onChangePaleta() then fills the tree from a default palette.
    m_pColores->clear();
    for (auto it = pGestor->m_mapPaletas.begin(); it != pGestor->m_mapPaletas.end(); ++it)
        m_pPaletas->addItem(it.key(), it.value());
}

// Equal and empty names are kept in the list, so that VCCajaDialog::accept() can find them.
QStringList VCCajaColoresTab::GetNombres() const
{
    QStringList aszNombres;
    for (int n = 0; n < m_pPaletas->count(); n++)
        aszNombres.append(m_pPaletas->itemText(n));
    return aszNombres;
}

void VCCajaColoresTab::GetPaletas(VCGestorPaletas *pGestor) const
{
    pGestor->m_mapPaletas.clear();
    for (int n = 0; n < m_pPaletas->count(); n++)
        pGestor->m_mapPaletas.insert(m_pPaletas->itemText(n), m_pPaletas->itemData(n).value<QPalette>());
}

void VCCajaColoresTab::onChangePaleta(int nIndex)
{
    m_pColores->clear();
    const auto paleta = m_pPaletas->itemData(nIndex).value<QPalette>();
    for (int nRol = 0; nRol <= QPalette::ToolTipText; nRol++) {
        const auto eRol = QPalette::ColorRole(nRol);
        // The role goes in as the item's type, from which onColor() gets it back.
        PonColorDeRol(new QTreeWidgetItem(m_pColores, {VCGestorPaletas::getDescripcionColorRole(eRol)}, nRol), paleta.color(eRol));
    }
    EnDisableControles();
}

// Selecting another palette also changes the edit text, but by then the text equals the item's and
// nothing is done. While typing, each change is stored at once: going from "Azul" to "Azules"
// renames the item twice.
void VCCajaColoresTab::onChangePaletaName(QString const &szText)
{
    if (m_pPaletas->currentIndex() < 0 || m_pPaletas->itemText(m_pPaletas->currentIndex()) == szText)
        return;
    const int nCursor = m_pPaletas->lineEdit()->cursorPosition();        // setItemText() moves the cursor to the end
    m_pPaletas->setItemText(m_pPaletas->currentIndex(), szText);
    m_pPaletas->lineEdit()->setCursorPosition(nCursor);
}

void VCCajaColoresTab::onAddPaleta()
{
    const QColor color = PideColorDePaleta(QColor(192, 192, 192), this);
    if (!color.isValid())
        return;
    // Takes the lowest free number: with "Paleta1" and "Paleta3" present, the new one is
    // "Paleta2".
    int nNumero = 1;
    while (m_pPaletas->findText(tr("Paleta%1").arg(nNumero)) >= 0)
        nNumero++;
    // QPalette works out the colours of the other roles from this single button colour.
    m_pPaletas->addItem(tr("Paleta%1").arg(nNumero), QPalette(color));
    m_pPaletas->setCurrentIndex(m_pPaletas->count() - 1);
}

void VCCajaColoresTab::onDelPaleta()
{
    m_pPaletas->removeItem(m_pPaletas->currentIndex());
    onChangePaleta(m_pPaletas->currentIndex());          // no signal if the next palette gets the same index
}

void VCCajaColoresTab::onColor(QTreeWidgetItem *pItem, int)
{
    const QColor color = PideColorDePaleta(pItem->data(0, Qt::UserRole).value<QColor>(), this);
    if (!color.isValid())
        return;
    PonColorDeRol(pItem, color);
    // This is a copy, so it has to go back into the item with setItemData(), or GetPaletas() would
    // return the old colour. QPalette::All sets the role for the active, inactive and disabled
    // states alike.
    auto paleta = m_pPaletas->currentData().value<QPalette>();
    paleta.setBrush(QPalette::All, QPalette::ColorRole(pItem->type()), color);
    m_pPaletas->setItemData(m_pPaletas->currentIndex(), paleta);
}

void VCCajaColoresTab::EnDisableControles()
{
    m_pEliminar->setEnabled(m_pPaletas->currentIndex() >= 0);
    m_pPaletas->setEnabled(m_pPaletas->currentIndex() >= 0);         // without palettes there is nothing to rename
}
