/*
 * Fills the list by position: "No fill" at 0 is Qt::NoBrush, "Linear gradient" at 15 is
 * Qt::LinearGradientPattern. "Texture" at 18 has no matching style.
 */
#include "verdfillpatterncombo.h"

VERDFillPatternCombo::VERDFillPatternCombo(QWidget *parent) : QComboBox(parent)
{
    addItems({tr("No fill"), tr("Solid"), tr("Dense1"), tr("Dense2"), tr("Dense3"), tr("Dense4"), tr("Dense5"), tr("Dense6"),
              tr("Dense7"), tr("Horizontal"), tr("Vertical"), tr("Cross"), tr("B.diagonal"), tr("F.diagonal"),
              tr("Diagonal cross"), tr("Linear gradient"), tr("Concial gradient"), tr("Radial gradient"), tr("Texture")});
}
