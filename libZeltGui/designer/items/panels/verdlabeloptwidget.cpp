/*
 * Builds the form and, for labels, hides five widgets, which nothing here shows again.
 */
#include "verdlabeloptwidget.h"

VERDLabelOptWidget::VERDLabelOptWidget(QWidget *parent) : QWidget(parent)
{
    setupUi(this);
}

void VERDLabelOptWidget::setLabelMode()
{
    for (QWidget *widget : QWidgetList {lblDescr, lblArg, leDescription, argText, cbHideRepeated})
        widget->hide();
}
