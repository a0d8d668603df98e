/*
 * Sets up the form and nothing else; no signal is connected here.
 */
#include "verditemsourceselector.h"
#include "ui_verditemsourceselector.h"

VERDItemSourceSelector::VERDItemSourceSelector(QWidget *parent) : QWidget(parent), ui(new Ui::VERDItemSourceSelector)
{
    ui->setupUi(this);
}

VERDItemSourceSelector::~VERDItemSourceSelector() = default;
