/*
 * Lists the pen styles in Qt's order, from Qt::NoPen at 0 to Qt::CustomDashLine at 6.
 */
#include "verdlinestylecombo.h"

VERDLineStyleCombo::VERDLineStyleCombo(QWidget *parent) : QComboBox(parent)
{
    addItems({tr("No pen"), tr("Solid"), tr("Dash"), tr("Dot"), tr("Dash dot"), tr("Dash dot dot"), tr("Custom dash")});
}
