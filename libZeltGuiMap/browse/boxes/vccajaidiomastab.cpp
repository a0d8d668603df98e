/*
 * Edits an ordered list of locales. The language combo fills the country combo through
 * CargaCountries, onAdd turns the two choices into a row, and the other buttons delete or move the
 * current row. Each row keeps its QLocale under Qt::UserRole, and that value, not the displayed
 * names, is what GetIdiomasToCaja hands to the box.
 */
#include "vccajaidiomastab.h"
#include "boxes/vcmapcaja.h"
#include "nombresidiomas.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QComboBox>
#include <QHeaderView>
#include <QLabel>
#include <QPushButton>
#include <QTreeWidget>

static constexpr int nUltimaLenguaOfrecida = 338;

static QTreeWidgetItem *NuevaFilaIdioma(QTreeWidget *pArbol, QLocale const &locale)
{
    auto *pItem = new QTreeWidgetItem(pArbol, {NombreIdioma(locale.language()), NombrePais(locale.country())});
    pItem->setData(0, Qt::UserRole, locale);
    return pItem;
}

VCCajaIdiomasTab::VCCajaIdiomasTab(QWidget *pParent) : VCCajaIdiomasTab(tr("Idiomas seleccionados:"), QString(), pParent)
{
}

VCCajaIdiomasTab::VCCajaIdiomasTab(QString const &szTitulo, QString const &szTituloNuevo, QWidget *pParent)
    : QWidget(pParent), m_pIdiomas(new QTreeWidget), m_pLenguas(new QComboBox), m_pPaises(new QComboBox)
{
    m_pIdiomas->setHeaderLabels({tr("Idioma"), tr("País")});
    m_pIdiomas->setRootIsDecorated(false);
    m_pIdiomas->header()->setSectionResizeMode(QHeaderView::Stretch);
    // QLocale::C has the value 1, so row 0 is language 1 and row 337 is language 338. Sorting the
    // combo or leaving out an entry would break the step of one between row and language that the
    // other methods count on.
    for (int n = QLocale::C; n <= nUltimaLenguaOfrecida; n++)
        m_pLenguas->addItem(NombreIdioma(QLocale::Language(n)));
    QList<QLocale> idiomas;
    VCMapCaja::GetIdiomasDefault(idiomas);
    // first() needs at least one default language. A default with the value 31 selects row 30.
    m_pLenguas->setCurrentIndex(idiomas.first().language() - QLocale::C);

    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch(1);
    const auto boton = [this, pBotones](VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, void (VCCajaIdiomasTab::*pSlot)()) {
        auto *pBoton = new QPushButton(GetGestorRecursos()->GetIcono(eIcono), szTexto);
        connect(pBoton, &QPushButton::clicked, this, pSlot);
        pBotones->addWidget(pBoton);
        return pBoton;
    };
    boton(VCGestorRecursos::tg_add, tr("&Añadir"), &VCCajaIdiomasTab::onAdd);
    m_pEliminar = boton(VCGestorRecursos::tg_delete, tr("&Eliminar"), &VCCajaIdiomasTab::onDel);
    m_pSubir = boton(VCGestorRecursos::tg_arrow_up, tr("&Subir"), &VCCajaIdiomasTab::onUp);
    m_pBajar = boton(VCGestorRecursos::tg_arrow_down, tr("&Bajar"), &VCCajaIdiomasTab::onDown);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(szTitulo));
    pLayout->addWidget(m_pIdiomas);
    if (!szTituloNuevo.isEmpty())
        pLayout->addWidget(new QLabel(szTituloNuevo));
    pLayout->addWidget(m_pLenguas);
    pLayout->addWidget(m_pPaises);
    pLayout->addLayout(pBotones);

    connect(m_pLenguas, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCCajaIdiomasTab::CargaCountries);
    connect(m_pIdiomas, &QTreeWidget::currentItemChanged, this, &VCCajaIdiomasTab::EnDisableControles);
    // The preset language was selected before the signal was connected, so its countries are
    // loaded by hand.
    CargaCountries(-1);
    EnDisableControles();
}

void VCCajaIdiomasTab::SetIdiomas(QList<QLocale> const &idiomas)
{
    m_pIdiomas->clear();
    for (QLocale const &locale : idiomas)
        NuevaFilaIdioma(m_pIdiomas, locale);
}

void VCCajaIdiomasTab::SetIdiomasDefault()
{
    QList<QLocale> idiomas;
    VCMapCaja::GetIdiomasDefault(idiomas);
    SetIdiomas(idiomas);
}

bool VCCajaIdiomasTab::GetIdiomasToCaja(VCMapCaja *pCaja) const
{
    pCaja->SetModified();
    // The old languages go first, so the box ends up with the rows of the list, added from top to
    // bottom.
    pCaja->m_aIdiomas.clear();
    for (int n = 0; n < m_pIdiomas->topLevelItemCount(); n++)
        pCaja->AddIdioma(m_pIdiomas->topLevelItem(n)->data(0, Qt::UserRole).toLocale());
    if (!pCaja->m_aIdiomas.isEmpty())
        return true;
    pCaja->AddIdiomasDefault();
    return false;
}

void VCCajaIdiomasTab::CargaCountries(int nLanguage)
{
    const auto eLengua = QLocale::Language((nLanguage < 0 ? m_pLenguas->currentIndex() : nLanguage) + 1);
    QList<QLocale::Country> paises;
    for (QLocale const &locale : QLocale::matchingLocales(eLengua, QLocale::AnyScript, QLocale::AnyCountry)) {
        if (!paises.contains(locale.country()))          // a country is repeated for each script
            paises.append(locale.country());
    }
    // If no matching locale brings AnyCountry, it goes to the front, where the refilled combo
    // selects it. A language without locales thus still has one entry.
    if (!paises.contains(QLocale::AnyCountry))
        paises.prepend(QLocale::AnyCountry);
    m_pPaises->clear();
    for (QLocale::Country ePais : qAsConst(paises))
        m_pPaises->addItem(NombrePais(ePais), int(ePais));
}

void VCCajaIdiomasTab::onAdd()
{
    if (m_pLenguas->currentIndex() < 0)
        return;
    // QLocale may settle on another country when the choice is AnyCountry or when it has no data
    // for the pair. The new row shows the names of the resulting locale, which can differ from
    // those in the combos.
    const QLocale locale(QLocale::Language(m_pLenguas->currentIndex() + 1), QLocale::Country(m_pPaises->currentData().toInt()));
    m_pIdiomas->setCurrentItem(NuevaFilaIdioma(m_pIdiomas, locale));
}

void VCCajaIdiomasTab::onDel()
{
    delete m_pIdiomas->currentItem();
    // The signal for the current item can arrive while the deleted row is still counted, so the
    // buttons are set again now. Deleting row 0 of two leaves a single row, which can go neither
    // up nor down.
    EnDisableControles();
}

void VCCajaIdiomasTab::Desplaza(int nPaso)
{
    const int nFila = m_pIdiomas->currentIndex().row();
    // topLevelItem() returns null outside the list, which keeps row 0 from going up and the last
    // row from going down.
    if (nFila < 0 || !m_pIdiomas->topLevelItem(nFila + nPaso))
        return;
    QTreeWidgetItem *pItem = m_pIdiomas->takeTopLevelItem(nFila);
    m_pIdiomas->insertTopLevelItem(nFila + nPaso, pItem);
    // Taking the item out made another row current or none. Selecting it again lets repeated
    // clicks move the same language, and the signal updates the buttons for its new place.
    m_pIdiomas->setCurrentItem(pItem);
}

void VCCajaIdiomasTab::EnDisableControles()
{
    const int nFila = m_pIdiomas->currentIndex().row();
    m_pEliminar->setEnabled(nFila >= 0);
    m_pSubir->setEnabled(nFila > 0);
    // With three rows, row 2 can't go down, as 2 < 2 is false. Without a current row nFila is -1
    // and all three buttons are off.
    m_pBajar->setEnabled(nFila >= 0 && nFila < m_pIdiomas->topLevelItemCount() - 1);
}
