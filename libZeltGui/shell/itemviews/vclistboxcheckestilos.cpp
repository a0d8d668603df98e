/*
 * Shows a set of bits as checkable entries and reads it back from their check marks. setEstilos()
 * also hides entries and limits the height to the last visible one.
 */
#include "vclistboxcheckestilos.h"
#include <QScrollBar>

static bool TieneBit(unsigned int nBits, int nBit)
{
    // Shifting by 32 or more is undefined, hence the first test. For bits 6 and position 1, 6 >> 1
    // is 3, and its lowest bit is set.
    return nBit < 32 && nBits >> nBit & 1u;
}

VCListBoxCheckEstilos::VCListBoxCheckEstilos(QWidget *pParent)
    : VCListBoxCheck(pParent)
{
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
}

void VCListBoxCheckEstilos::setEstilos(unsigned int nMarcados, QStringList const &nombres, unsigned int nMostrados)
{
    QListWidgetItem const *pUltimo = nullptr;
    for (int n = 0; n < nombres.size(); n++) {
        // Row n matches bit n if the list was empty before the call.
        QListWidgetItem *pItem = addItem(nombres.at(n), TieneBit(nMarcados, n), QVariant());
        pItem->setHidden(!TieneBit(nMostrados, n));
        if (!pItem->isHidden())
            pUltimo = pItem;
    }
    ajustaToContent(pUltimo);
}

unsigned int VCListBoxCheckEstilos::getEstilos() const
{
    unsigned int nEstilos = 0;
    for (int n = 0; n < qMin(count(), 32); n++) {
        if (item(n)->checkState() == Qt::Checked)
            nEstilos |= 1u << n;
    }
    return nEstilos;
}

void VCListBoxCheckEstilos::ajustaToContent(QListWidgetItem const *pUltimo)
{
    // Without a visible entry the maximum height is 0, and the list disappears.
    const int nAlto = pUltimo
        ? visualItemRect(pUltimo).bottom() + 1 + horizontalScrollBar()->sizeHint().height() + 1 + 4 * frameWidth()
        : 0;
    setMaximumHeight(nAlto);
}
