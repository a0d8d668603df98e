/*
 * Lays the pictures out as checkable buttons in an exclusive QButtonGroup and passes the clicked
 * button's id on as buttonClicked.
 */
#include "vcselectorimagenes.h"
#include <QGridLayout>
#include <QStyleOptionToolButton>

VCSelectorImagenes::VCSelectorImagenes(QList<QPixmap> const *pImagenes, int nFilas, int nColumnas, QWidget *pParent) : QWidget(pParent)
{
    // Rows come from the number of columns: 12 pictures in 4 columns give 3 rows, and picture 7
    // then goes to row 1, column 2.
    if (nFilas < 1)
        nFilas = nColumnas < 1 ? 1 : qMax(1, pImagenes->size() / nColumnas);
    auto *pRejilla = new QGridLayout(this);
    pRejilla->setContentsMargins({});
    pRejilla->setSpacing(0);
    for (int i = 0; i < pImagenes->size(); i++) {
        auto *pBoton = new QToolButton;
        pBoton->setCheckable(true);
        pBoton->setAutoRaise(true);
        pBoton->setIcon(pImagenes->at(i));
        pBoton->setIconSize(pImagenes->at(i).size());
        m_grupo.addButton(pBoton, i);
        pRejilla->addWidget(pBoton, i % nFilas, i / nFilas);
    }
    connect(&m_grupo, &QButtonGroup::idClicked, this, &VCSelectorImagenes::buttonClicked);
}

QSize VCToolButtonMenu::sizeHint() const
{
    const QStyleOptionToolButton opcion;
    // Takes off only the width that the style reserves for the arrow.
    return QToolButton::sizeHint() - QSize(style()->pixelMetric(QStyle::PM_MenuButtonIndicator, &opcion, this), 0);
}
