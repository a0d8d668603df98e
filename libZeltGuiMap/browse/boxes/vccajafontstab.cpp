/*
 * Edits a list of fonts, one in each table row: a key the user can type over and a font chosen in
 * a dialog. The table is the store as well as the view, so the getters read its cells and the
 * dialog collects the result from them. Loading and adding both go through AddFontItem(). A bad
 * key brings a warning while editing but stays in the table; it is VCCajaDialog::accept() that
 * refuses it.
 */
#include "vccajafontstab.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QFontDialog>
#include <QHeaderView>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QTableWidget>

// The text is for the user; GetFontAt() reads the QFont from the item data, so the text needn't be
// parsed. Both have to change together.
static void PonFuenteEnCelda(QTableWidgetItem *pCelda, QFont const &font)
{
    pCelda->setText(font.toString());
    pCelda->setData(Qt::UserRole, font);
}

VCCajaFontsTab::VCCajaFontsTab(QWidget *pParent)
    : QWidget(pParent), m_pTabla(new QTableWidget(0, 2)), m_pMuestra(new QLabel(tr("AaBbYyZz"))),
      m_pEliminar(new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_delete), tr("&Eliminar Fuente")))
{
    m_pTabla->setHorizontalHeaderLabels({tr("Clave"), tr("Fuente")});
    m_pTabla->horizontalHeader()->setStretchLastSection(true);
    // One and a half times the default width: 100 pixels become 150.
    m_pTabla->horizontalHeader()->setDefaultSectionSize(m_pTabla->horizontalHeader()->defaultSectionSize() * 3 / 2);
    m_pTabla->verticalHeader()->hide();
    m_pTabla->setWordWrap(false);
    m_pTabla->setSelectionMode(QAbstractItemView::SingleSelection);
    m_pTabla->setSelectionBehavior(QAbstractItemView::SelectRows);
    m_pMuestra->setFrameStyle(QFrame::Panel | QFrame::Sunken);
    m_pMuestra->setAlignment(Qt::AlignCenter);
    // The limit comes from the sample in its initial font, so a large font selected later can't
    // take the table's space.
    m_pMuestra->setMaximumWidth(m_pMuestra->sizeHint().width() * 4);
    auto *pAnadir = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_add), tr("&Añadir Fuente"));
    auto *pFila = new QHBoxLayout;
    pFila->addWidget(m_pTabla, 7);
    pFila->addWidget(m_pMuestra, 3);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch(1);
    pBotones->addWidget(pAnadir);
    pBotones->addWidget(m_pEliminar);
    pBotones->addStretch(1);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pFila);
    pLayout->addLayout(pBotones);

    connect(pAnadir, &QPushButton::clicked, this, &VCCajaFontsTab::onAddFont);
    connect(m_pEliminar, &QPushButton::clicked, this, &VCCajaFontsTab::onDelFont);
    connect(m_pTabla, &QTableWidget::currentCellChanged, this, &VCCajaFontsTab::onFontSelChanged);
    connect(m_pTabla, &QTableWidget::itemChanged, this, &VCCajaFontsTab::onItemTextChanged);
    connect(m_pTabla, &QTableWidget::itemActivated, this, &VCCajaFontsTab::onItemActivated);
    EnDisableControles();
}

int VCCajaFontsTab::AddFontItem(QString const &szKey, QFont const &font)
{
    // Filling the cells reports changes, for which onItemTextChanged() mustn't warn. The old value
    // comes back when the function ends.
    const QScopedValueRollback<bool> llenando(m_bLlenando, true);
    auto *pClave = new QTableWidgetItem(szKey);
    auto *pFuente = new QTableWidgetItem;
    pClave->setFlags(Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled);
    // The font cell isn't editable as text; it is changed through onItemActivated().
    pFuente->setFlags(Qt::ItemIsSelectable | Qt::ItemIsEnabled);
    PonFuenteEnCelda(pFuente, font);
    const int nFila = m_pTabla->rowCount();
    m_pTabla->insertRow(nFila);
    m_pTabla->setItem(nFila, eClave, pClave);
    m_pTabla->setItem(nFila, eFuente, pFuente);
    // This comes after both cells are in place, because it calls onFontSelChanged(), which reads
    // the font of the row.
    m_pTabla->setCurrentItem(pClave);
    return nFila;
}

// Adds to the rows already there, starting at the iterator's position and leaving it at the end.
// The last font added becomes the current one.
void VCCajaFontsTab::SetFonts(QMapIterator<QString, QFont> &fuentes)
{
    while (fuentes.hasNext()) {
        fuentes.next();
        AddFontItem(fuentes.key(), fuentes.value());
    }
}

QString VCCajaFontsTab::GetFontKeyAt(int nFila) const
{
    return m_pTabla->model()->index(nFila, eClave).data().toString();
}

// A row of -1 gives an invalid index and so a default QFont; onFontSelChanged() relies on that
// when no cell is current.
QFont VCCajaFontsTab::GetFontAt(int nFila) const
{
    return m_pTabla->model()->index(nFila, eFuente).data(Qt::UserRole).value<QFont>();
}

QStringList VCCajaFontsTab::GetClaves() const
{
    QStringList aszClaves;
    for (int n = 0; n < m_pTabla->rowCount(); n++)
        aszClaves.append(GetFontKeyAt(n));
    return aszClaves;
}

// Case matters here: "Nueva" and "nueva" are different keys.
int VCCajaFontsTab::BuscaKey(QString const &szKey) const
{
    for (int n = 0; n < m_pTabla->rowCount(); n++) {
        if (GetFontKeyAt(n) == szKey)
            return n;
    }
    return -1;
}

void VCCajaFontsTab::EnDisableControles()
{
    m_pEliminar->setEnabled(m_pTabla->currentRow() >= 0);
}

void VCCajaFontsTab::onAddFont()
{
    bool bAceptada = false;
    const QFont font = QFontDialog::getFont(&bAceptada, this);
    if (!bAceptada)
        return;
    QString szKey = tr("Nueva");
    // Tries "Nueva", then "Nueva1", "Nueva2" and so on, until the key is free.
    for (int n = 1; BuscaKey(szKey) >= 0; n++)
        szKey = tr("Nueva") + QString::number(n);
    // Opens the editor on the new key, so that the user can replace the proposed name at once.
    m_pTabla->editItem(m_pTabla->item(AddFontItem(szKey, font), eClave));
}

// The button is enabled just while there is a current row. Once the last row has gone there is
// none, and the button has to be disabled.
void VCCajaFontsTab::onDelFont()
{
    m_pTabla->removeRow(m_pTabla->currentRow());
    EnDisableControles();
}

void VCCajaFontsTab::onFontSelChanged(int nRowCur, int, int, int)
{
    m_pMuestra->setFont(GetFontAt(nRowCur));
    EnDisableControles();
}

// Changes in the font column and those made by AddFontItem() are passed over.
void VCCajaFontsTab::onItemTextChanged(QTableWidgetItem *pItem)
{
    if (m_bLlenando || pItem->column() != eClave)
        return;
    int nIguales = 0;
    // The edited row counts itself, so a clash starts at 2: renaming "B" to "A" beside another "A"
    // gives 2.
    for (int n = 0; n < m_pTabla->rowCount(); n++)
        nIguales += GetFontKeyAt(n) == pItem->text();
    if (pItem->text().isEmpty())
        QMessageBox::warning(this, QString(), tr("La clave de la fuente está vacía"), QMessageBox::Ok);
    else if (nIguales > 1)
        QMessageBox::warning(this, QString(), tr("Ya existe otra fuente con esa clave"), QMessageBox::Ok);
}

void VCCajaFontsTab::onItemActivated(QTableWidgetItem *pItem)
{
    if (pItem->column() != eFuente)
        return;
    bool bAceptada = false;
    const QFont font = QFontDialog::getFont(&bAceptada, GetFontAt(pItem->row()), this);
    if (!bAceptada)
        return;
    PonFuenteEnCelda(pItem, font);
    // The current cell is still the same, so onFontSelChanged() isn't called and the sample has to
    // be updated here.
    m_pMuestra->setFont(font);
}
