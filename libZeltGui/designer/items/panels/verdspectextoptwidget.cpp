/*
 * Sets up the form and converts between an alignment and the index of the vertical combo box,
 * while the horizontal part bypasses the form.
 */
#include "verdspectextoptwidget.h"
#include "report/files/veradizoutils.h"

VERDSpecTextOptWidget::VERDSpecTextOptWidget(QWidget *parent) : QWidget(parent)
{
    setupUi(this);
}

void VERDSpecTextOptWidget::setLabelMode()
{
    for (QWidget *widget : QWidgetList {lblCharLength, spCharLength}) {
        formLayout->removeWidget(widget);               // QFormLayout keeps the space of a hidden row
        widget->hide();
    }
}

void VERDSpecTextOptWidget::setAlignment(Qt::Alignment alignment)
{
    comboVAlign->setCurrentIndex(VERadizoUtils::verticalAlignmentToIndex(alignment));
}

Qt::Alignment VERDSpecTextOptWidget::getAlignment(Qt::Alignment current) const
{
    const Qt::Alignment vertical = VERadizoUtils::indexToVerticalAlignment(comboVAlign->currentIndex());
    // AlignJustify isn't one of the three sides and is carried over by itself. For AlignJustify |
    // AlignBottom with top selected, `sided` is false and the result is AlignTop | AlignJustify,
    // with no side added.
    const bool sided = current & (Qt::AlignLeft | Qt::AlignHCenter | Qt::AlignRight);
    return vertical | (current & Qt::AlignJustify) | (sided ? VERadizoUtils::horizontalAlignment(current) : Qt::Alignment());
}
